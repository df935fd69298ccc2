"""The title with the little world in its first letter, and the play button."""

from kit import *

from ..intro import world
from ..map import plants, sights, travellers, vehicles

GLOBE_RADIUS = 128
Q_X = -288
STROKE = 48


@drawing
def title():
    """The game's name. The globe turns behind the hole of its Q. Its pivot is its middle."""
    letters = _letters()
    word = union(*(shape for shape, _ in letters[1:]))
    backing = rounded(word.buffer(36).buffer(-21) | letters[0][0].buffer(9), 4)
    yield flat(moved(backing, 3, 13) - circle(Q_X, 0, GLOBE_RADIUS), "#D9A7B0")
    yield flat(backing, CHINA)
    for shape, colour in letters:
        yield solid(shape, colour, rim=(-5, -9))
    yield flat(line(9, *(polar(Q_X, 0, 99, angle) for angle in range(-70, -19, 10))), light(CORAL, 0.7))
    for x, (_, colour) in zip((-118, 50, 196, 312), letters[1:]):
        top = 0 if x == 50 else -32
        yield flat(line(9, (x - 20 * (x == 50) - 6, top - 8), (x - 26 * (x == 50) - 6, top + 12)), light(colour, 0.7))


def _letters():
    def arc(x, y, radius, first, last):
        return [polar(x, y, radius, angle) for angle in range(first, last + 1, 15)]

    def stroke(*points):
        return bent_line(STROKE, *points)

    q = (circle(Q_X, 0, 118) - circle(Q_X, 0, 76)) | line(44, (Q_X + 62, 66), (Q_X + 92, 104), (Q_X + 134, 116))
    u = stroke((-118, -36), *reversed(arc(-78, 32, 40, 90, 270)), (-38, -36)) | stroke((-38, -36), (-38, 72))
    a = (circle(76, 18, 76) - circle(74, 18, 25)) | stroke((124, -36), (124, 72))
    r = stroke((196, -36), (196, 72)) | line(STROKE - 2, (198, 16), (216, -22), (250, -34))
    n = stroke((312, -36), (312, 72)) | stroke((312, 72), *arc(352, 4, 40, -90, 90), (392, 72))
    return [(rounded(q, 3), CORAL), (moved(u, 0, -4), AMBER), (moved(a, 0, 4), SEA), (moved(r, 0, -4), PLUM), (moved(n, 0, 4), ROSE)]


@drawing
def globe():
    """All of it that turns. Its pivot is its middle."""
    dwellers = ((world.cottage(), 0.46), (plants.tree((PINK, CREAM)), 0.62), (travellers.sheep(), 0.8), (plants.fir(False), 0.6),
                (sights.snowman(), 0.55), (plants.tree_round(), 0.66), (vehicles.car(CORAL, vehicles.SIDE), 0.68),
                (plants.tree((world.GRASS, CORAL)), 0.62))
    for index, (dweller, size) in enumerate(dwellers):
        yield turned(moved(scaled(dweller, size), 0, 4 - GLOBE_RADIUS), 360 * index / len(dwellers))
    yield flat(circle(0, 0, GLOBE_RADIUS), world.GRASS)
    yield flat(union(*(turned(ellipse(0, -103, 19, 10), angle) for angle in (20, 95, 160, 230, 305))), "#A9DA8C")


@drawing
def globe_door():
    """The globe's open door, which stays upright."""
    way = slab(38, -62, 120, 38) & above(62)
    yield solid(rounded(way.buffer(11) & above(66), 4), WALNUT, rim=(-3, -2))
    yield flat(way, LAMPLIGHT)
    yield flat(way.buffer(-13) | slab(25, 30, 62, 1, 0), BULB)
    yield solid(polygon((-36, -34), (-86, -54), (-86, 76), (-36, 62), radius=9), CORAL)
    yield flat(heart(-62, -14, 13), CREAM)
    yield flat(circle(-75, 24, 6), BUTTER)


@drawing
def app_icon():
    """The game's icon on a desktop, from which tools/art/icon makes the systems' own files: the title's Q, with a cottage on it."""
    tile = pillow(-256, -256, 256, 256, 112, bulge=6)
    yield flat(tile, "#8FD0E4")
    yield flat(circle(0, 60, 250) & tile, "#DAF1EC")
    shine = flat(line(9, *(polar(Q_X, 0, 99, angle) for angle in range(-70, -19, 10))), light(CORAL, 0.7))
    letter = [flat(circle(Q_X, 0, 90), world.GRASS), solid(_letters()[0][0], CORAL, rim=(-5, -9)), shine]
    yield moved(scaled(world.cottage(), 0.78), -8, -68)
    yield moved(scaled(moved(letter, -Q_X, 0), 1.28), -8, 54)
    yield moved(scaled(globe_door(), 0.95), 0, 54)


@drawing
def play_button():
    """Its pivot is the middle of its face."""
    return scaled([
        flat(circle(0, 30, 134), INK, 0.16),
        flat((circle(0, 0, 132) | circle(0, 20, 132)).convex_hull, shade(ORANGE)),
        flat(circle(0, 0, 132), ORANGE),
        flat(line(9, *(polar(0, 0, 112, angle) for angle in range(-80, -9, 14))), light(ORANGE, 0.7)),
        flat(polygon((-44, -70), (78, 0), (-44, 70), radius=17), CREAM),
    ], 0.78)
