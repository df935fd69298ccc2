"""Taps, bottles of potion, and other things that give, hold or heat a liquid."""

from kit import *

from ._joinery import knob
from ._vessels import glass, liquid_body, liquid_top, opening

STONE = "#C9BBD0"


def _swan_neck(height, reach):
    """A tap whose mouth is `reach` to the right of its foot, and `height` above it."""
    top = -height - 26
    yield solid(line(12, (0, -4), (0, top + 22), (reach * 0.35, top), (reach * 0.85, top + 4), (reach, -height - 6)), STEEL)
    yield solid(pillow(reach - 9, -height - 9, reach + 9, -height, 3), shade(STEEL))
    yield shine(STEEL, (-1, top + 44), (-1, top + 24), width=3.5)
    yield [[flat(line(7, (x, -2), (x, -16)), shade(STEEL)), knob(x, -21, colour)] for x, colour in ((-24, CORAL), (24, SKY))]


@drawing
def kitchen_tap():
    return _swan_neck(94, 52)


@drawing
def basin_tap():
    return _swan_neck(52, 34)


@drawing
def shower():
    """The pivot is the foot of its pipe."""
    yield solid(line(11, (0, -4), (0, -330), (4, -372), (36, -392), (68, -378), (72, -356)), STEEL)
    yield [solid(slab(10, y - 6, y + 6, 4), shade(STEEL)) for y in (-60, -290)]
    yield solid(rounded(ellipse(72, -330, 42, 30) & above(-330), 5), BUTTER)
    yield solid(pillow(28, -335, 116, -324, 5), shade(BUTTER))
    yield shine(BUTTER, (46, -344), (58, -352))
    yield solid(circle(0, -170, 22), CREAM)
    yield solid(blossom(0, -170, 17), SEA)
    yield flat(circle(0, -170, 5), CREAM)


@drawing
def wall_fountain():
    """A frog that spouts. The pivot is its mouth."""
    yield solid(blossom(0, -14, 62, 9), STONE)
    yield solid(pair(circle(21, -43, 16)) | ellipse(0, -14, 43, 32), LEAF)
    yield flat(pair(circle(21, -44, 10)), CREAM)
    yield flat(dots(6, (-19, -43), (23, -43)), INK)
    yield flat(pair(ellipse(29, -12, 7, 5)), PINK)
    yield flat(ellipse(0, -2, 12, 9), "#7A2B46")


@drawing
def bird_bath():
    yield ground_shadow(90)
    yield solid(rounded(tub(13, 20, -96, radius=0) | slab(40, -18, 0) | ellipse(0, -56, 22, 11), 6), behind(STONE))
    yield solid(ellipse(0, -126, 72, 40) & below(-126), STONE)
    yield flat(dots(4, (-30, -105), (0, -101), (30, -105)), CREAM)
    yield opening(72, -126, STONE)


@drawing
def bird_bath_liquid():
    return liquid_top(72, -126)


POTIONS = {
    "round": rounded(circle(0, -29, 30) | slab(10, -80, -40, 2), 3) & above(0),
    "cone": rounded(tub(9, 36, -58, radius=0) | slab(10, -80, -50, 2), 6),
    "tall": rounded(slab(19, -56, 0, 12) | slab(10, -80, -50, 2), 4),
}


@drawing(variants=POTIONS)
def potion(shape):
    return glass(shape, -80, 13)


@drawing(variants=POTIONS, name="potion-{}-liquid")
def potion_liquid(shape):
    inside = shape.buffer(-4.5) & below(-42)
    return liquid_body(inside, -42, (inside & above(-40)).bounds[2], (-8, -29), (-10, -18))


FISHING_JAR = rounded(slab(36, -68, 0, 18, 3) | slab(27, -80, -60, 3), 3)


@drawing
def fishing_jar():
    yield flat(ring(0, -74, 29, 5) & above(-74), OAK)
    yield solid(FISHING_JAR, GLASS)


@drawing
def fishing_jar_liquid():
    yield flat(FISHING_JAR.buffer(-4) & below(-58), TINTABLE, 0.4)


@drawing
def fishing_jar_front():
    yield solid(slab(31, -83, -70, 5), CORAL, (columns(6, -18, 0, 18), CREAM))
    yield flat(line(5, (-27, -48), (-28, -28)), CHINA)


@drawing
def camp_fire():
    yield ground_shadow(170)
    for x in (-1, 1):
        yield solid(line(22, (-46 * x, -34), (50 * x, -14)), WALNUT if x < 0 else OAK)
        yield flat(ellipse(52 * x, -14, 7, 9), DOUGH)
    yield [solid(ellipse(x, -11, 19, 12), STONE if i % 2 else behind(STONE)) for i, x in enumerate((-70, -36, 0, 36, 70))]


@drawing(frames=3)
def camp_fire_flames(frame):
    lean = (-8, 3, 9)[frame]

    def flame(size):
        tongues = [leaf((x * size * 0.6, -30), (x * size + lean * size, -30 - height * size), width * size)
                   for x, height, width in ((-34, 70 + 2 * lean, 36), (0, 116 - abs(lean), 52), (34, 76 - 2 * lean, 36))]
        return rounded(union(*tongues, ellipse(0, -30 - 20 * size, 38 * size, 24 * size)), 3)

    yield typed("Glow", flat(flame(1), CORAL), flat(flame(0.76), AMBER), flat(flame(0.46), LAMPLIGHT))


@drawing
def steak():
    meat = blob((-42, -18), (-30, -42), (2, -46), (36, -36), (42, -14), (18, -1), (-6, -7), (-28, 0))
    yield solid(meat, "#FBD9CE")
    yield flat(moved(meat, -1, -2).buffer(-6), "#F08078")
    yield flat(circle(16, -25, 7), CREAM)
    yield flat(line(3.5, (-24, -20), (-12, -30)) | line(3.5, (-12, -19), (-1, -28)), "#FBB5A8")


@drawing
def paint_mat():
    yield solid(slab(190, -72, 0, 18, 2), CHINA, rim=(-2, -5))
    yield flat(slab(178, -64, -11, 13, 2) - slab(174, -61, -14, 11, 2), LILAC)
    yield [flat(ellipse(x, y, 13, 6), colour) for x, y, colour in ((-150, -48, CORAL), (-140, -27, BUTTER), (148, -40, SKY))]


@drawing
def speck_drop():
    yield flat(line(11, (0, -9), (0, 9)), TINTABLE)


@drawing
def speck_suds():
    yield solid(circle(0, 0, 14), TINTABLE, rim=(-1, -3))
