"""The boutique's walls, rails, mirror and lamps."""

from ..kit._tiles import *
from ..playset.devices._faces import face

GOLD = BUTTER
MIRROR_GLASS = slab(118, -400, -34, 16, 0) | circle(0, -400, 118)


@drawing
def wall_fans():
    fan = (circle(0, 0, 54) & above(0)) - union(*(polygon((0, 4), polar(0, 0, 70, angle - 3), polar(0, 0, 70, angle + 3), radius=0) for angle in (-54, -18, 18, 54)))
    return tile(240, 260, paint(flat(above(999), "#FCE6DE")), accent(flat(spread(fan, (60, 90), (180, 220)), "#F9D9D3")))


@drawing
def wall_stitches():
    seams = union(*(line(4, (at + 6, 0), (at + 22, 0)) | line(4, (0, at + 6), (0, at + 22)) for at in range(0, 240, 30)))
    button = circle(0, 0, 17) - dots(3.4, *around(0, 0, 7.5, 4, 45))
    return tile(240, 240, paint(flat(above(999), "#E3F0E6"), flat(box(0, 0, 120, 120) | box(120, 120, 240, 240), "#D9EBE1")),
                accent(flat(spread(seams, (0, 0), (120, 0), (0, 120)) & box(-9, -9, 249, 249) | spread(button, (60, 60), (180, 180)), "#C3DED4")))


@drawing
def ceiling_ribbon():
    swag = ellipse(90, 14, 92, 46)
    return strip(180, clipped(below(0), flat(swag, "#F4B9BE"), flat(swag - moved(swag, 0, -8), "#FBE3B0"), solid(above(24), CREAM, rim=(0, -6)),
                              solid(circle(0, 30, 10) | tub(4, 9, 34, 62, 3), "#F6D48A")))


@drawing
def clothes_rails():
    """Rails at 5.3 and 2.95, a board for shoes at 0.3, and the top at 6.1."""
    colour = "#F2A79A"
    yield ground_shadow(600)
    yield solid(slab(296, -540, 0, 10, 0), colour, rim=(-5, -6))
    inside = slab(274, -516, -26, 40, 0) | box(-274, -200, 274, -26)
    yield flat(inside, shade(CREAM, 0.6)), flat(inside & moved(inside, 9, 12), CREAM)
    yield flat(columns(26, *range(-216, 217, 108)) & inside & moved(inside, 9, 12), "#FBE6CB")
    for y in (-481, -270):
        yield solid(line(10, (-270, y), (270, y)), GOLD, rim=(0, -3)), solid(pair(pillow(262, y - 15, 280, y + 15, 6)), AMBER)
    yield solid(dots(18, *((x, -530) for x in range(-288, 289, 36))), SEA, rim=(-1, -4)), solid(slab(312, -550, -528, 10), SEA)
    yield typed("Glow", flat(dots(7, *((x, -528) for x in range(-288, 289, 36))), BULB))


@drawing
def handbag_shelves():
    """A handbag as high as a door, with boards at 0.45, 1.75, 3.05 and 4.35."""
    yield ground_shadow(420)
    yield solid(dots(11, *(polar(0, -520, 128, angle) for angle in range(-90, 91, 9))), LILAC, rim=(-2, -4))
    yield solid(dots(19, (-17, -548), (17, -548)), GOLD), solid(pair(slab(20, -14, 3, 6) | pillow(130, -14, 170, 3, 6)), GOLD)
    bag = tub(178, 212, -530, -8, 52)
    yield solid(bag, SEA, (above(-506), GOLD), rim=(-6, -8))
    inside = bag.buffer(-20) & band(-492, -40)
    yield flat(rounded(inside, 16), "#BFE0D6"), flat(rounded(inside, 16) & moved(inside, 9, 10), "#DDF0E6")
    for y in (-157, -274, -391):
        yield solid(band(y, y + 14) & bag.buffer(-12), GOLD, rim=(0, -4))


@drawing
def fitting_room():
    """A striped tent, 3.2 wide. Its floor is 0.25 high."""
    yield ground_shadow(300)
    yield flat(slab(128, -510, -10, 4, 0), "#E9DAF2"), flat(union(*(heart(x, y, 12) for x, y in ((-60, -130), (30, -200), (-40, -290), (70, -90), (60, -440), (-70, -420)))), "#DCC6EA")
    yield solid(circle(-50, -340, 9), GOLD), solid(slab(146, -26, 2, 9), LILAC)


@drawing(frames=5)
def fitting_room_curtain(frame):
    """From shut to open."""
    top, tie, hem = ((-126, -126, -126), (-70, -84, -100), (-10, 0, -36), (40, 66, 36), (66, 104, 84))[frame]
    edge = line(2, (top, -510), ((top + tie) / 2 - 4 * bool(frame), -330), (tie, -210), (hem, -26))
    cloth = rounded(union(*(moved(edge, step, 0) for step in range(0, 260, 1))) & left_of(130), 5)
    folds = union(*(line(5, *((x + (130 - x) * part, y) for x, y in ((top, -500), ((top + tie) / 2, -330), (tie, -210), (hem, -40)))) for part in (0.25, 0.5, 0.75)))
    yield solid(cloth, ROSE, (folds, shade(ROSE, 0.7)), (below(-48), GOLD))
    if frame == 4:
        yield solid(line(13, (100, -214), (130, -206)), GOLD)


@drawing
def fitting_room_front():
    yield solid(pair(line(16, (134, -500), (134, -22))), CREAM, rim=(-4, 0))
    roof = rounded(polygon((-158, -512), (-60, -566), (0, -628), (60, -566), (158, -512), radius=0) | dots(26, *((x, -508) for x in range(-130, 131, 52))), 5)
    stripes = union(*(polygon((0, -640), (x - 26, -508), (x - 26, -470), (x + 26, -470), (x + 26, -508), radius=0) for x in (-130, -26, 78)))
    yield solid(roof, CREAM, (stripes, PLUM)), solid(heart(0, -636, 17), CORAL)


@drawing
def mirror():
    frame = MIRROR_GLASS.buffer(24)
    yield solid(pair(taper(22, 14, (96, -20), (116, 0))), AMBER)
    yield solid(frame - MIRROR_GLASS.buffer(-2), "#F3C76E", rim=(-3, -5))
    rim = MIRROR_GLASS.buffer(11).exterior
    yield typed("Glow", flat(dots(8, *(rim.interpolate(index / 26, normalized=True).coords[0] for index in range(26))), BULB))
    yield solid(pair(blob((4, -532), (34, -560), (54, -548), (50, -516), (30, -514))), CORAL), solid(circle(0, -532, 12), ROSE)


@drawing
def mirror_glass():
    return flat(MIRROR_GLASS, GLASS)


@drawing
def mirror_gleam():
    yield flat(MIRROR_GLASS, GLASS, 0.25), flat(line(13, (-84, -404), (-40, -466)) | line(6, (-84, -368), (-16, -462)), CHINA, 0.7)


@drawing(variants={"rose": ROSE, "sea": SEA, "plum": LILAC}, frames=2)
def frock_lamp(colour, is_on):
    """A little dress on a hanger, whose cord ends 2.6 above the pivot."""
    yield flat(line(4, (0, -236), (0, -108)) | bent_line(5, (-26, -92), (0, -108), (26, -92)), WALNUT)
    yield typed("Glow", flat(circle(0, -4, 19), BULB)) if is_on else flat(circle(0, -4, 19), shade(CREAM, 0.5))
    yield solid(dots(11, *((x, -14) for x in range(-48, 49, 16))), CREAM, rim=(-1, -3))
    dress = rounded(tub(23, 16, -98, -60, 3) - circle(0, -102, 12) | ellipse(0, -14, 58, 56) & above(-15), 3)
    yield solid(dress, light(colour, 0.2) if is_on else colour, (rows(8, -66) | dots(4.5, (-28, -32), (0, -40), (28, -32)), CREAM))


def _neon_tubes():
    hanger = bent_line(7, (0, -34), (-84, 14), (84, 14), (0, -34)) | line(7, (0, -34), (0, -46), (13, -58), (2, -72), (-12, -62))
    return [(hanger, "#FF8FB1"), (heart(-128, -26, 26) - heart(-128, -26, 26).buffer(-7), "#FFC95C"), (star(128, -26, 27) - star(128, -26, 27).buffer(-7), "#6FE0CE")]


@drawing
def neon_hanger():
    yield solid(slab(176, -92, 36, 56, 3), "#6F5A9C"), [flat(tube, mix(colour, "#6F5A9C", 0.6)) for tube, colour in _neon_tubes()]


@drawing
def neon_hanger_lit():
    return typed("Glow", *([flat(tube.buffer(6), colour, 0.3), flat(tube, light(colour))] for tube, colour in _neon_tubes()))


@drawing(frames=3)
def moth(frame):
    """A moth in a scarf of her own knitting, who rests on the wall."""
    spread_out = (1, 0.55, 0.25)[frame]
    wings = scaled(pair(ellipse(32, -14, 32, 22, -28) | ellipse(24, 18, 22, 15, 30)), spread_out, 1)
    yield solid(wings, AMBER, (scaled(pair(circle(40, -18, 9)), spread_out, 1), CREAM))
    yield flat(pair(line(3, (5, -32), (10, -46), (20, -50))), WALNUT), solid(ellipse(0, 8, 11, 25) | circle(0, -20, 17), DOUGH), face(0, -23, 0.65, frame > 0)
    yield solid(line(9, (-12, -3), (12, -3)) | line(8, (8, -2), (13, 16)), SEA, rim=(-1, -2))


@drawing
def catwalk():
    """A runner, 6 long."""
    carpet = tub(258, 276, -72, 0, 12)
    yield solid(carpet, CORAL, (carpet.buffer(-8) - carpet.buffer(-12), GOLD), rim=(0, -4))
    yield flat(union(*(scaled(star(x, -38, 24), 1.2, 0.62, about=(x, -38)) for x in range(-184, 185, 92))), light(CORAL, 0.5))
