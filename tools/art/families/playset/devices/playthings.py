"""Toys that move, glow or talk by themselves."""

from kit import *

from ._faces import face

_PIPS = ([(0, 0)], [(-1, -1), (1, 1)], [(-1, -1), (0, 0), (1, 1)], [(-1, -1), (1, -1), (-1, 1), (1, 1)],
         [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)], [(x, y) for x in (-1, 1) for y in (-1.1, 0, 1.1)])


@drawing(variants={"yellow": BUTTER, "red": CORAL, "blue": SKY}, frames=3)
def walkie_talkie(colour, frame):
    """Quiet, and two of talking."""
    yield solid(line(8, (-11, -60), (-11, -88)) | circle(-11, -90, 6.5), SLATE)
    yield solid(pillow(5, -74, 18, -60, 3), PLUM)
    yield solid(slab(23, -67, 0, 11, 1.5), colour)
    screen = slab(16, -59, -33, 6)
    yield typed("Glow", flat(screen, "#D9F2B4")) if frame else flat(screen, CREAM)
    yield face(0.5, -49, 0.75, is_open=frame == 1)
    yield flat(line(3.4, (-10, -25), (9, -25)) | line(3.4, (-10, -19), (9, -19)) | line(3.4, (-6, -13), (5, -13)),
               shade(colour, 1.7))
    for radius in (15, 25)[:frame]:
        yield flat(pair(line(4, *(polar(-11, -90, radius, turn) for turn in (45, 75, 105))), -11), SEA)


@drawing
def rainbow_wand():
    yield solid(leaf((0, -62), (-20, -40), 10), ROSE)
    yield solid(leaf((0, -62), (19, -44), 10), SKY)
    yield solid(line(11, (0, -6), (0, -76)), PLUM, (turned(rows(6, -18, -34, -50), -25, (0, -30)), BUTTER))
    yield solid(star(0, -90, 33), BUTTER)


@drawing
def rainbow_wand_star():
    yield flat(star(-0.5, -91, 25), TINTABLE)
    yield face(0, -93, 0.7)


def _drone(spin=None):
    yield flat(pair(line(5, (12, -16), (22, -3)) | line(5, (16, -2.5), (30, -2.5))), SLATE)
    yield solid(line(7, (-46, -34), (0, -28), (46, -34)), behind(SEA))
    for x in (-46, 46):
        yield solid(pillow(x - 7, -50, x + 7, -28, 5), BUTTER)
        if spin is not None:
            yield flat(ellipse(x, -53, 30, 6), CORAL, 0.3)
        reach = (25, 11)[(spin or 0) % 2]
        yield flat(pair(ellipse(x + reach / 2, -53, reach / 2 + 1, 4), x), CORAL)
    yield solid(ellipse(0, -31, 29, 21), SEA)
    yield flat(pillow(-18, -42, 20, -20, 11), CREAM)
    yield face(1, -34, 0.75, is_open=spin is not None)


@drawing
def drone():
    return _drone()


@drawing(frames=6)
def drone_flying(frame):
    """It rises; the last two frames hover."""
    return moved(_drone(frame), 0, -(8, 24, 44, 58, 64, 64)[frame])


@drawing(frames=6)
def die(frame):
    yield solid(slab(30, -60, 0, 13, 1.5), CORAL)
    yield flat(dots(9 if frame == 0 else 5.4, *((x * 13 - 1, y * 13 - 33) for x, y in _PIPS[frame])), CREAM)


@drawing
def wobbly_jelly():
    yield solid(slab(52, -10, 0, 5), CREAM)
    lobes = union(*(taper(22, 30, (x * 0.7, -56), (x, -20)) for x in (-27, 0, 27)))
    yield solid(rounded(lobes & above(-8), 3), LEAF, (above(-44), light(LEAF, 0.4)))
    yield shine(LEAF, (-30, -36), (-33, -24))
    yield face(2, -32, 0.95)


@drawing
def wobbly_jelly_cherry():
    yield flat(line(3, (0, -14), (3, -24), (9, -28)), PINE)
    yield solid(circle(0, -7, 10), CHERRY)


@drawing
def toy_wheel():
    """The stand; the hub is at y -112."""
    yield solid(pair(taper(9, 12, (0, -112), (36, -10))), behind(SKY))
    yield solid(slab(54, -16, 0, 8), SKY, (dots(3.5, (-30, -9), (0, -9), (30, -9)), CREAM))


@drawing
def toy_wheel_rim():
    yield flat(union(*(line(4, (0, 0), tip) for tip in around(0, 0, 56, 8))), CREAM)
    yield flat(ring(0, 0, 58, 7), CORAL)
    yield flat(dots(5, *around(0, 0, 58, 4, 45)) | star(0, 0, 14), BUTTER)


@drawing(variants={"green": LEAF, "yellow": BUTTER, "purple": PLUM, "pink": PINK})
def toy_gondola(colour):
    """The pivot is where it hangs."""
    yield flat(pair(line(3, (10, 4), (12, 20))), SLATE)
    yield solid(rounded(ellipse(0, 7, 16, 12) & above(7), 2), colour)
    yield solid(rounded(ellipse(0, 17, 17, 16) & below(17), 3), colour)


@drawing(frames=3)
def leaf_blower(frame):
    """Off, and two of running. It blows to the right, from (92, -26)."""
    yield solid(ring(-22, -56, 22, 9) & above(-50), SLATE)
    yield solid(taper(26, 18, (0, -28), (82, -26)), SEA, (right_of(72), BUTTER))
    yield moved(solid(pillow(-56, -58, 18, 0, 24, 2), ORANGE, (below(-11), SLATE)), 0, (0, -1, 1)[frame])


@drawing
def leaf_blower_badge():
    yield flat(circle(0, 0, 16), CREAM)
    yield flat(line(5, (-6, -5), (-1, -9), (5, -5), (0, 2), (-6, 8)) | line(5, (-6, 8), (6, 8)), SEA)


@drawing
def speck_gust():
    yield flat(line(5, (-26, 6), (-4, 7), (14, 4), (20, -6), (12, -13), (5, -7)), TINTABLE)
