"""The pictures on the buttons of the categories. Each fits a circle of radius 44."""

from kit import *

SKIN = "#EDB28C"
DEEP = mix(SKIN, COCOA, 0.55)
HAIR = "#8A5240"


def _face(y=4, size=1.0):
    return solid(ellipse(0, y, 28 * size, 25 * size) | pair(circle(28 * size, y + 3, 6 * size)), SKIN)


def _eyes(y=4):
    return flat(pair(ellipse(11, y, 3.2, 4.2)), INK)


def _smile(y=15):
    return flat(line(3.2, (-6, y), (0, y + 3), (6, y)), INK)


def _person(x, height, colour):
    top = 34 - height
    yield flat(pair(line(7, (x + 5, 20), (x + 5, 31)), x), SLATE)
    yield solid(moved(tub(9, 13, top + 22, 23, 6), x, 0), colour)
    yield solid(circle(x, top + 13, 13), SKIN)
    yield flat(circle(x, top + 13, 14) & above(top + 8), HAIR)


@drawing
def icon_ages():
    yield from _person(-13, 70, SEA)
    yield from _person(17, 50, CORAL)


@drawing
def icon_arm():
    fingers = union(*(line(9.5, (0, 0), polar(0, 0, length, angle)) for angle, length in ((-72, 25), (-26, 31), (0, 34), (25, 31), (50, 25))))
    yield solid(rounded(fingers | circle(0, 2, 17) | pillow(-10, 0, 10, 28, 3), 1.5), SKIN)
    yield solid(pillow(-14, 22, 14, 36, 5), SKY)


@drawing
def icon_leg():
    yield solid(pillow(-22, -34, 2, 12, 6), SKY)
    yield solid(blob((-25, 8), (2, 8), (26, 14), (31, 29), (0, 30), (-25, 29)), CORAL, (below(24), CHINA))


@drawing
def icon_short_hair():
    yield _face(8)
    yield solid(blob((-30, 6), (-27, -18), (-4, -28), (10, -36), (12, -27), (28, -16), (30, 6), (19, -7), (0, -4), (-18, -8)), HAIR)
    yield _eyes(10)
    yield _smile(20)


@drawing
def icon_long_hair():
    yield solid(blob((-32, 32), (-33, -8), (-18, -31), (18, -31), (33, -8), (32, 32), (0, 28)), "#E0793F")
    yield solid(ellipse(0, 2, 23, 22), SKIN)
    yield flat(blob((-25, 0), (-18, -22), (18, -22), (25, 0), (12, -9), (2, -15), (-10, -7)), "#E0793F")
    yield _eyes(3)
    yield _smile(13)


@drawing
def icon_crazy_hair():
    yield solid(rounded(union(*(leaf((0, 10), polar(0, 6, 46, angle), 24) for angle in (-64, -32, 0, 32, 64))), 1.5), ROSE)
    yield _face(13, 0.85)
    yield _eyes(12)
    yield _smile(22)


@drawing
def icon_beard():
    yield _face(-8)
    yield solid(blob((-28, -6), (-14, 2), (0, -1), (14, 2), (28, -6), (25, 20), (0, 37), (-25, 20)), HAIR)
    yield _eyes(-12)
    yield flat(line(4, (-7, 11), (0, 14), (7, 11)), CREAM)


@drawing
def icon_eye():
    yield flat(ellipse(0, 0, 36, 27), DEEP)
    yield flat(ellipse(0, 2, 33, 24), CHINA)
    yield solid(ellipse(0, 1, 17, 21), INK, (ellipse(0, 13, 11, 8), SEA))
    yield flat(circle(6, -8, 6), CHINA)


@drawing
def icon_brow():
    yield flat(pair(taper(12, 6, (8, -12), (20, -18), (34, -9))), HAIR)
    yield flat(pair(ellipse(19, 12, 7, 9)), INK)
    yield flat(dots(2.6, (-17, 9), (21, 9)), CHINA)


@drawing
def icon_mouth():
    mouth = rounded(ellipse(0, -12, 34, 38) & below(-14), 5)
    yield flat(mouth, "#8A3450")
    yield flat(mouth & ellipse(0, 24, 20, 15), ROSE)
    yield flat(mouth.buffer(-3) & above(-2), CHINA)


@drawing
def icon_nose():
    yield solid(rounded(taper(14, 28, (0, -26), (0, 12)) | pair(circle(17, 17, 11)), 3), SKIN)
    yield flat(pair(ellipse(11, 21, 5, 3.4)), DEEP)


@drawing
def icon_ear():
    yield solid(blob((-18, -12), (-4, -32), (20, -26), (24, -2), (10, 16), (2, 32), (-14, 26)), SKIN)
    yield flat(line(5, (-6, -10), (4, -20), (13, -9), (1, 8)), DEEP)


@drawing
def icon_cheeks():
    yield _face(0, 1.2)
    yield flat(pair(circle(20, 9, 8.5)), CORAL)
    yield _eyes(-5)
    yield _smile(12)


@drawing
def icon_freckles():
    yield _face(0, 1.2)
    yield flat(pair(dots(2.7, (14, 6), (23, 4), (20, 13))), COCOA)
    yield _eyes(-7)
    yield _smile(14)


@drawing
def icon_wrinkles():
    yield _face(0, 1.2)
    yield flat(line(3, (-14, -19), (0, -22), (14, -19)) | line(3, (-11, -11), (0, -14), (11, -11))
               | pair(line(3, (13, 9), (17, 14), (16, 20))), DEEP)
    yield _eyes(0)
    yield _smile(14)


@drawing
def icon_plaster():
    yield turned(solid(pillow(-37, -14, 37, 14, 13), AMBER, (columns(24, 0), DOUGH)), -35)


@drawing
def icon_shirt():
    shirt = polygon((-14, -28), (14, -28), (38, -12), (29, 3), (20, -2), (20, 30), (-20, 30), (-20, -2), (-29, 3), (-38, -12))
    yield solid(shirt - ellipse(0, -30, 11, 9), SKY, (star(0, 6, 11), BUTTER))


@drawing
def icon_dress():
    dress = tub(17, 12, -32, -4, 3) | tub(11, 33, -8, 30, 5) | pair(circle(19, -24, 9))
    yield solid(dress - ellipse(0, -33, 9, 8), ROSE, (rows(7, -5) | dots(3.5, (-14, 18), (0, 11), (14, 18)), CREAM))


@drawing
def icon_coat():
    yield solid(pair(line(14, (18, -14), (31, 16))), behind(LEAF)), solid(circle(0, -22, 16) | tub(19, 22, -22, 34, 8), LEAF)
    yield flat(ellipse(0, -22, 10, 9), CREAM), flat(dots(3, (0, -2), (0, 9), (0, 20)), BUTTER)


@drawing
def icon_apron():
    yield flat(ring(0, -22, 12, 4.5) | line(4.5, (-35, 4), (0, -2), (35, 4)), COCOA)
    yield solid(tub(14, 17, -22, 0, 3) | slab(25, -4, 34, 8), ORANGE, (slab(13, 8, 23, 5), CREAM))


@drawing
def icon_cape():
    yield solid(polygon((-14, -28), (14, -28), (37, 28), (0, 20), (-37, 28)), CHERRY), solid(tub(17, 13, -26, 30, 7), PLUM)
    yield flat(star(0, -6, 12), BUTTER)


@drawing
def icon_cap():
    yield solid(ellipse(-7, 14, 30, 38) & above(15), CORAL, (star(0, -2, 9), CREAM)), solid(line(11, (0, 14), (36, 13)), SKY)


@drawing
def icon_helmet():
    yield solid(ellipse(0, 14, 30, 38) & above(15) | slab(7, -29, 0, 4), AMBER, (columns(12, 0), BUTTER)), solid(slab(38, 11, 23, 6), AMBER)


@drawing
def icon_crown():
    yield solid(polygon((-32, -18), (-15, -2), (0, -26), (15, -2), (32, -18), (26, 24), (-26, 24), radius=2), AMBER)
    yield flat(dots(5.5, (-31, -19), (0, -27), (31, -19), (0, 10)), ROSE)


@drawing
def icon_mask():
    fox = polygon((-32, -32), (-10, -16), (10, -16), (32, -32), (35, 6), (0, 31), (-35, 6), radius=3)
    yield solid(fox, ORANGE, (pair(ellipse(22, 20, 19, 13)), CHINA)), flat(pair(ellipse(14, -1, 6, 5)) | circle(0, 25, 5), INK)


@drawing
def icon_glasses():
    yield flat(pair(circle(20, 0, 16)), GLASS)
    yield flat(pair(ring(20, 0, 16, 6)) | line(5, (-6, -3), (0, -6), (6, -3)), CORAL)


@drawing
def icon_finery():
    beads = around(0, -8, 27, 12, 15)
    yield [solid(circle(x, y, 7.5), colour, rim=(-1, -2)) for (x, y), colour in zip(beads, (CORAL, BUTTER, SEA) * 4)]
    yield solid(star(0, 24, 15), AMBER)


@drawing
def icon_colour():
    """A drop of paint, which takes the chosen colour."""
    drop = (circle(0, 10, 25) | circle(0, -32, 3)).convex_hull
    yield flat(drop.buffer(3), INK, 0.22)
    yield typed("Background", solid(drop, TINTABLE))
    yield flat(line(5, (-15, 10), (-13, 0), (-8, -8)), CHINA, 0.6)
