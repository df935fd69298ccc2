"""Hooks and what hangs on them, and fridge magnets."""

from kit import *

from ._joinery import OPENING_FRAMES, hollow, swinging_door


def _peg(x, y, colour):
    yield flat(line(9, (x, y - 12), (x + 1, y + 6)), shade(STEEL))
    yield solid(circle(x, y - 14, 11), colour)
    yield flat(circle(x - 3, y - 18, 2.8), light(colour, 0.6))


@drawing
def coat_rail():
    """The tips of its hooks are at x -1, 0 and 1, at y 0.1."""
    yield solid(slab(126, -46, -2, 14), BIRCH, rim=(-2, -7))
    yield flat(line(3.4, (-62, -32), (-32, -32)) | line(3.4, (30, -20), (56, -20)), shade(BIRCH, 0.7))
    for x, colour in ((-90, CORAL), (0, SEA), (90, BUTTER)):
        yield _peg(x, -10, colour)


@drawing
def wall_hook():
    yield solid(blossom(0, -26, 26, 6), BUTTER)
    yield _peg(0, -12, CORAL)


@drawing
def keys():
    def key(colour):
        blade = line(8, (0, -34), (0, -4)) | line(6, (0, -6), (9, -6)) | line(6, (0, -17), (7, -17))
        return solid((circle(0, -40, 11) | blade) - circle(0, -42, 4), colour, rim=(-1, -3))

    yield flat(ring(0, -55, 12, 4.5), STEEL)
    yield turned(key(STEEL), 26, about=(0, -46))
    yield turned([solid(heart(0, -20, 15), CORAL), flat(line(3.5, (0, -44), (0, -29)), STEEL)], -34, about=(0, -48))
    yield key(BUTTER)


@drawing
def shopping_bag():
    yield solid(line(7, (-20, -58), (-17, -88), (0, -100), (17, -88), (20, -58)), SEA, rim=(-1, -2))
    yield solid(tub(37, 42, -66, radius=10), ROSE, (rows(9, -56), CREAM))
    yield flat(blossom(-1, -28, 15), CREAM)
    yield flat(circle(-1, -28, 5.5), BUTTER)


@drawing
def magnet_heart():
    yield grounded(solid(heart(0, 0, 25), CORAL), shine(CORAL, (-16, -9), (-10, -14)))


@drawing
def magnet_star():
    smile = dots(2.3, (-7, -3), (6, -3)) | line(3, (-4, 4), (0, 6), (4, 4))
    yield grounded(solid(star(0, 0, 26), BUTTER), flat(smile, INK))


@drawing
def magnet_ladybird():
    spots = dots(4.2, (-13, -25), (-2, -13), (3, -30), (-18, -11))
    yield solid(circle(19, -17, 11), SLATE)
    yield solid(ellipse(-4, -20, 24, 20), CHERRY, (spots, INK))
    yield flat(circle(24, -19, 2.6), CREAM)


@drawing
def magnet_flower():
    yield grounded(solid(blossom(0, 0, 25, 6), PLUM), solid(circle(-1, -1, 9), BUTTER))


@drawing
def magnet_drawing():
    """A child's picture under a round magnet."""
    yield solid(slab(33, -64, 0, 4, 0), CHINA)
    yield flat(circle(15, -44, 8), BUTTER)
    yield flat(line(5, (-25, -12), (0, -16), (22, -12)), LEAF)
    yield flat(pillow(-20, -32, 2, -15, 2, 0), SKY)
    yield flat(polygon((-25, -30), (-9, -47), (7, -30), radius=2), CORAL)
    yield solid(circle(0, -63, 8), ORANGE)


LOCKER = SKY


@drawing
def locker():
    """Its hook's tip is at y 2.65, and its board at 3.05."""
    yield ground_shadow(150)
    yield flat(slab(62, -20, 0, 3, 0), shade(LOCKER, 2))
    yield solid(slab(72, -372, -10, 14, 1), LOCKER, rim=(-5, -7))
    yield hollow(slab(58, -356, -28, 8, 0), light(LOCKER, 0.5), -275, depth=0.6)
    yield _peg(0, -234, CORAL)


@drawing(frames=OPENING_FRAMES)
def locker_door(frame):
    vents = union(*(line(7, (-30, y), (26, y)) for y in (-330, -312, -294)))
    outside = [flat(vents, shade(LOCKER, 1.3)), solid(pillow(38, -214, 52, -156, 7), CREAM), solid(star(-6, -222, 24), BUTTER)]
    return swinging_door(slab(66, -364, -20, 10, 0), light(LOCKER, 0.12), -66, frame, outside)
