"""Furniture and baskets that hold things. Contents lie between NAME and its front, door or drawer."""

from kit import *

from ._joinery import OPENING_FRAMES, board, hollow, knob, legs, lifting_lid, sliding_drawer, swinging_door

WARDROBE_COLOUR = "#8FB4DC"
CARDBOARD = "#DDA56C"
WICKER = "#E3AE62"


@drawing
def wardrobe():
    yield legs(88, -26, WALNUT, 26, 4)
    yield solid(slab(117, -420, -18, 18, 2), WARDROBE_COLOUR)
    yield hollow(slab(98, -392, -42), DOUGH, -144, -297, shelf_colour=CREAM)
    yield flat(line(7, (-95, -274), (95, -274)), WALNUT)
    yield solid(slab(127, -432, -406, 12), CREAM)


@drawing(frames=OPENING_FRAMES)
def wardrobe_door(frame):
    colour = "#A5CBEC"
    for side in (-1, 1):
        x = side * 52
        panels = pillow(x - 30, -372, x + 30, -238, 28) | pillow(x - 30, -186, x + 30, -66, 12)
        outside = [flat(panels, WARDROBE_COLOUR), flat(heart(x, -318, 14), CREAM), knob(side * 18, -212)]
        yield swinging_door(pillow(x - 52, -398, x + 52, -36, 10, 0), colour, side * 104, frame, outside)


@drawing
def chest_of_drawers():
    yield legs(76, -34, WALNUT, 21)
    yield solid(slab(104, -190, -24, 14), BIRCH)
    yield hollow(slab(85, -170, -110, 7), OAK)
    yield hollow(slab(85, -98, -38, 7), OAK)
    yield board(112, -198, OAK, 20)


@drawing(name="chest-of-drawers-drawer", variants={"top": (-174, CORAL), "bottom": (-102, BUTTER)}, frames=OPENING_FRAMES)
def chest_drawer(style, frame):
    top, colour = style
    return sliding_drawer(slab(90, top, top + 68), colour, frame, [knob(x, top + 31, CREAM, 9) for x in (-44, 44)])


@drawing
def toy_box():
    yield flat(slab(84, -112, -12, 8), shade(SEA, 2))
    yield toy_box_front()


@drawing
def toy_box_front():
    yield solid(dots(13, (-62, -13), (62, -13)), behind(WALNUT))
    yield solid(slab(90, -102, -10, 13, 2), SEA)
    yield flat(star(-2, -58, 25), BUTTER)
    yield flat(star(-55, -50, 11) | star(51, -68, 11), CREAM)


@drawing(frames=OPENING_FRAMES)
def toy_box_lid(frame):
    return lifting_lid(96, -104, 84, CORAL, frame)


@drawing
def cardboard_box():
    yield solid(pair(polygon((56, -88), (66, -96), (94, -116), (98, -100), (64, -74), radius=3)), behind(CARDBOARD))
    yield flat(slab(62, -98, -6, 6), shade(CARDBOARD, 1.8))
    yield cardboard_box_front()


@drawing
def cardboard_box_front():
    yield solid(slab(66, -84, 0, 7), CARDBOARD)
    yield solid(tub(66, 73, -86, -56, 5), light(CARDBOARD, 0.25), (columns(20, 0), DOUGH))
    yield flat(line(9, (-14, -38), (14, -38)), shade(CARDBOARD, 1.8))


def _woven(shape, colour, *heights):
    stitches = (line(5, (x + 12 * (row % 2), y), (x + 12 * (row % 2) + 10, y))
                for row, y in enumerate(heights) for x in range(-77, 72, 24))
    inner = shape.buffer(-5)
    return [solid(shape, colour), flat(union(*(stitch for stitch in stitches if inner.contains(stitch))), shade(colour, 0.8))]


@drawing
def picnic_basket():
    yield solid(line(10, (-48, -66), (-36, -112), (0, -128), (36, -112), (48, -66)), OAK)
    yield flat(tub(60, 50, -77, -30), shade(WICKER, 2))
    yield picnic_basket_front()


@drawing
def picnic_basket_front():
    yield _woven(tub(62, 50, -62, radius=14), WICKER, -42, -30, -18)
    yield solid(slab(67, -68, -52), OAK)
    cloth = polygon((-46, -69), (22, -69), (-12, -26))
    yield solid(cloth, CORAL)
    yield flat(dots(3.6, (-26, -60), (0, -60), (-13, -47)), CREAM)


@drawing
def laundry_basket():
    yield flat(tub(54, 46, -126, -60), shade(BIRCH, 2))
    yield laundry_basket_front()


@drawing
def laundry_basket_front():
    yield _woven(tub(56, 44, -110, radius=14), BIRCH, -74, -57, -40, -23)
    yield solid(rounded(slab(60, -116, -96) | dots(12, *((x, -98) for x in range(-48, 49, 24))), 2), LILAC)


@drawing
def pedal_bin():
    yield flat(slab(38, -108, -40, 6), shade(LEAF, 2))
    yield pedal_bin_front()


@drawing
def pedal_bin_front():
    yield solid(tub(43, 37, -100, -4, 9), LEAF)
    yield shine(LEAF, (-28, -84), (-26, -52), width=7)
    yield solid(slab(40, -16, -2), SLATE)
    yield solid(slab(15, -13, 0), STEEL)


@drawing(frames=OPENING_FRAMES)
def pedal_bin_lid(frame):
    return lifting_lid(47, -101, 58, STEEL, frame, 20)
