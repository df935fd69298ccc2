"""The school's walls, fence, lamps and bell. It is all made of stationery."""

from ..kit._tiles import *
from ._parts import *

WALL = above(9999)


def _pale(colour, amount=0.42):
    return mix(colour, CREAM, amount)


@drawing
def wall_splats():
    colour = "#FCEBD9"
    hand = ellipse(0, 4, 13, 12) | union(*(line(7, (0, 2), polar(0, 2, reach, angle))
                                           for angle, reach in ((-78, 19), (-30, 24), (-4, 26), (22, 25), (48, 21))))
    marks = ((splat(50, 50, 24), PINK), (turned(moved(hand, 200, 80), 15, (200, 80)), MINT), (splat(280, 190, 20, 40), BUTTER),
             (turned(moved(hand, 90, 210), -20, (90, 210)), LILAC), (dots(6, (140, 140), (290, 30), (190, 250)), SKY))
    return tile(320, 280, flat(WALL, colour), [flat(shape, mix(colour, tint, 0.24)) for shape, tint in marks])


@drawing
def wall_lined():
    return tile(180, 104, flat(WALL, "#FBF2CF"), flat(rows(3, 26, 78), "#E3E4CF"))


@drawing
def wall_squared():
    return tile(180, 180, flat(WALL, "#DDEBF3"), flat(rows(3, 30, 90, 150) | columns(3, 30, 90, 150), "#CEDFEE"))


@drawing
def wall_cutlery():
    spoon = line(6, (0, 26), (0, -6)) | ellipse(0, -16, 9, 13)
    fork = line(6, (0, 26), (0, -6)) | (ellipse(0, -16, 11, 13) & below(-16)) | union(*(line(4.5, (x, -14), (x, -28))
                                                                                       for x in (-8.7, 0, 8.7)))
    return tile(200, 200, flat(WALL, "#E3F0DA"),
                flat(moved(turned(spoon, 25), 50, 50) | moved(turned(fork, -25), 150, 150), "#CFE4C6"))


@drawing
def wainscot_crayons():
    def crayon(x, top, colour):
        body = pillow(x - 21, top + 40, x + 21, 300, 4, 0)
        tip = polygon((x - 5, top), (x + 5, top), (x + 16, top + 44), (x - 16, top + 44))
        return [flat(tip, deeper(colour)), flat(body, colour), flat(body & rows(7, top + 62, top + 76), light(colour, 0.6))]

    return strip(308, flat(band(60, 300), "#EFCDB4"),
                 [crayon(22 + 44 * index, 14 * (index % 2), _pale(colour, 0.55)) for index, colour in enumerate(RAINBOW)])


@drawing
def wainscot_ruler():
    ticks = every(20, 200, line(3, (0, 2), (0, 9)), 10) | every(100, 200, line(3, (0, 2), (0, 19)), 10)
    return strip(200, flat(band(20, 330), "#BFDCC2"), flat(every(100, 200, pillow(12, 58, 88, 190, 10)), "#B2D3B8"),
                 flat(band(0, 34), "#F3D08A"), flat(band(30, 39), "#DDB27F"), flat(ticks & below(0), "#C9966A"))


@drawing
def fence_pencils():
    pencils = [upright_pencil(24 + 48 * index, 18, -170 + 20 * (index % 2), 0, mix(colour, "#EAF3E4", 0.58), "#F7ECD2")
               for index, colour in enumerate(RAINBOW)]
    return strip(336, flat(rows(12, -80, -32), "#EBDDBC"), pencils)


@drawing
def ground_track():
    return strip(180, flat(band(0, FLOOR_END), "#9FD083"), flat(band(26, FLOOR_END), "#F1C3A8"),
                 flat(rows(4, 28, 66, 110), "#FBE3CB"))


@drawing
def finish_line():
    """Across the track, from its back edge."""
    squares = union(*(polygon((x + y * 0.2, y), (x + 18 + y * 0.2, y), (x + 18 + (y + 16) * 0.2, y + 16),
                              (x + (y + 16) * 0.2, y + 16), radius=0)
                      for row, y in enumerate(range(30, 160, 16)) for x in [18 * (row % 2)]))
    return flat(squares, "#FBE3CB")


@drawing
def paw_prints():
    """The hamster has walked through the paint. They lie on the floor."""
    paw = ellipse(0, 0, 7, 4.5) | dots(2.6, (9, -4), (12, 0), (9, 4))
    return [flat(moved(paw, 38 * index, -9 * index + 9 * (index % 2)), mix(SKY, "#EBC496", index * 0.06)) for index in range(10)]


@drawing
def number_cards():
    """Strung between two nails, 4 apart."""
    yield flat(line(3, (-185, 0), (0, 14), (185, 0)), OAK), flat(dots(5, (-185, 0), (185, 0)), WALNUT)
    for number, colour in zip(range(1, 6), (CORAL, AMBER, LEAF, SKY, LILAC)):
        x = 68 * (number - 3)
        y = 14 - 14 * (x / 185) ** 2
        card = [solid(pillow(x - 27, y - 3, x + 27, y + 63, 8), _pale(colour, 0.2), rim=(-1, -4)),
                flat(digit(number, x, y + 28), CREAM)]
        yield turned(card, -x / 30, (x, y))


@drawing
def doodle():
    """What the class has drawn on the wall behind the screen: their teacher."""
    ink = "#B9A3CF"
    yield flat(ring(0, -20, 52, 5) | ring(-20, -28, 15, 4) | ring(20, -28, 15, 4) | dots(4, (-20, -28), (20, -28)), ink)
    yield flat(line(5, (-30, 0), (-16, 6), (0, -2), (16, 6), (30, 0)) | line(4, (-12, 14), (0, 21), (12, 14)), ink)
    yield flat(union(*(line(5, polar(0, -20, 54, angle), polar(0, -20, 76, angle + 8)) for angle in (-75, -55, 50, 72))), ink)
    yield flat(pair(polygon((0, 48), (30, 34), (30, 62))), _pale(CORAL))
    yield flat(heart(-112, -40, 20) | heart(108, 16, 15), _pale(ROSE)), flat(star(104, -62, 18) | star(-98, 36, 13), BUTTER)


@drawing
def menu():
    """Today's lunch."""
    yield flat(bent_line(3, (-40, -170), (0, -198), (40, -170)), OAK)
    yield solid(slab(62, -174, 0, 12), BIRCH), flat(slab(51, -163, -14, 7), "#7FA99A")
    yield small_apple(-22, -132, 15, _pale(CHERRY, 0.2))
    yield flat(leaf((-42, -88), (-8, -88), 20) | polygon((-12, -88), (2, -98), (2, -78), radius=2), _pale(SKY))
    yield flat(dots(7.5, (-32, -38), (-16, -38), (-24, -51)), _pale(LEAF, 0.2))
    yield flat(union(*(line(4, (12, y), (21, y - 4), (30, y + 2), (39, y - 2)) for y in (-132, -87, -42))), CREAM)


@drawing
def yard_posts():
    """Two giant pencils 8.2 apart, with bunting between them. The pivot is the foot of the left one."""
    def sag(x):
        return -590 + 70 * (1 - ((x - 369) / 369) ** 2)

    yield flat(line(4, *((x, sag(x)) for x in range(0, 739, 123))), PLUM)
    for index, x in enumerate(range(170, 640, 62)):
        flag = polygon((x - 24, sag(x - 24)), (x + 24, sag(x + 24)), (x, sag(x) + 52))
        yield solid(flag, _pale(RAINBOW[index % 7], 0.15), rim=(-2, -3))
    for x, colour in ((0, SEA), (738, LILAC)):
        yield moved(ground_shadow(70), x, 0), upright_pencil(x, 22, -790, 0, colour)


@drawing
def bell_house():
    """On the roof. The bell hangs 1.05 above its pivot."""
    yield solid(slab(74, -118, 0, 6), "#F7DDBE")
    yield flat(slab(48, -104, 30, 46, 0) & above(-10), "#A98296")
    yield solid(polygon((-104, -104), (0, -152), (104, -104), (96, -92), (0, -130), (-96, -92), radius=5), SEA, rim=(-1, -5))
    yield solid(slab(84, -14, 2, 6), CREAM)


@drawing
def school_bell():
    """Its pivot is where it hangs."""
    yield solid(circle(0, 68, 9), WALNUT)
    yield solid(rounded(ellipse(0, 42, 26, 38) & above(56) | slab(36, 52, 66, 7) | slab(6, -6, 10, 3), 4), BUTTER)
    yield shine(BUTTER, (-16, 36), (-13, 22), (-6, 14))


def _cord(length):
    return [flat(line(4, (0, -length), (0, -50)), INK), solid(rounded(ellipse(0, -length, 18, 13) & below(-length), 2), CREAM)]


@drawing(frames=2, variants={"sea": (SEA, BUTTER), "plum": (PLUM, PINK)})
def bucket_lamp(colours, is_on):
    """An upturned pot of paint. It meets the ceiling 1.3 above its pivot, as the other hanging lamps do."""
    pot, paint_colour = colours
    drips = union(*(line(11, (x, -24), (x, -24 + length)) for x, length in ((-36, 16), (-20, 7), (30, 21))))
    yield _cord(117), glowing_if(is_on, flat(circle(0, -19, 20), LAMPLIGHT if is_on else GLASS))
    yield solid(tub(32, 43, -82, -24, 7), pot, (rows(16, -58), CREAM))
    yield solid(rounded(slab(47, -32, -20, 6) | drips, 2), paint_colour, rim=(-1, -3))


@drawing(frames=2, variants={"red": CHERRY, "green": LEAF})
def apple_lamp(colour, is_on):
    apple = rounded(dots(40, (-13, -44), (13, -44)) & above(-20), 4)
    yield _cord(117), glowing_if(is_on, flat(circle(0, -19, 19), LAMPLIGHT if is_on else GLASS))
    yield solid(leaf((0, -82), (32, -102), 19), PINE), solid(apple, colour), shine(colour, (-40, -50), (-33, -65), (-20, -72))


@drawing(frames=2, variants={"ringed": (AMBER, PINK), "blue": (SKY, None)})
def planet_lamp(colours, is_on):
    colour, belt_colour = colours
    colour = light(colour, 0.4) if is_on else colour
    belt = turned(ellipse(0, -38, 68, 17) - ellipse(0, -40, 48, 8), -14, (0, -38))
    lands = blob((-26, -58), (-4, -62), (-6, -42), (-20, -30)) | blob((8, -34), (28, -42), (26, -18), (12, -10))
    yield _cord(117)
    if belt_colour:
        yield glowing_if(is_on, flat(belt, belt_colour), solid(circle(0, -38, 38), colour),
                         flat(belt & turned(below(-38), -14, (0, -38)), belt_colour))
    else:
        yield glowing_if(is_on, solid(circle(0, -38, 38), colour, (lands, light(LEAF, 0.3) if is_on else LEAF)))


@drawing(frames=2, variants={"rose": ROSE, "amber": AMBER})
def jelly_lamp(colour, is_on):
    mould = rounded((dots(22, (-28, -40), (28, -40), (0, -44)) | dots(16, (-14, -68), (14, -68)) | slab(50, -42, -20, 5))
                    & above(-20), 3)
    yield _cord(117), glowing_if(is_on, flat(circle(0, -19, 19), LAMPLIGHT if is_on else GLASS))
    yield solid(mould, colour, (pair(line(4, (16, -50), (18, -24))), light(colour))), solid(circle(0, -88, 9), CHERRY)


@drawing(frames=2)
def post_lamp(is_on):
    """A lantern on an arm, whose pivot is on the post at its right."""
    yield flat(line(7, (0, 0), (-30, -22), (-62, -14), (-66, 8)), SLATE), solid(slab(27, -10, 10, 5), SLATE)
    yield glowing_if(is_on, solid(circle(-66, 42, 25), LAMPLIGHT if is_on else GLASS))
    yield solid(rounded(ellipse(-66, 30, 36, 28) & above(30), 4), BUTTER)
