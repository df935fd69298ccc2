"""The seaside's houses."""

from ._house import *

HUB = 3.7 * UNIT
WHEEL = 2.15 * UNIT


@house(door=(22, 22, 68, CORAL))
def harbour():
    """A lighthouse and a boathouse with a fish, on a jetty."""
    yield solid(union(*(line(11, (x, 0), (x, 34)) for x in (-100, -36, 36, 104))), WALNUT)
    yield solid(slab(124, -6, 14, 6), BIRCH, (columns(4, *range(-96, 100, 32)), OAK))
    yield moved([walls(tub(24, 38, -156, -2, 4), CHINA, (rows(30, -36, -96, -156), CHERRY)),
                 typed("Glow", flat(slab(18, -192, -156, 3), LAMPLIGHT)), flat(columns(4, 0) & slab(18, -192, -156), CHERRY),
                 solid(slab(34, -164, -152, 5), SLATE), solid(polygon((-30, -188), (0, -222), (30, -188)), CHERRY)], -76, 0)
    fish = ellipse(-3, 0, 15, 9) | polygon((6, 0), (21, -10), (21, 10), radius=2)
    yield moved([walls(gabled(66, -92, -146), SKY, (rows(4, -22, -44, -66, -88), ROOF_BLUE)), gable_roof(78, -86, -150, SEA, 18),
                 badge(0, -104, 24, flat(fish, ORANGE), flat(circle(-10, -2, 2), INK))], 42, -2)
    yield solid(ring(80, -40, 13, 10), CHINA, (columns(9, 80) | rows(9, -40), CHERRY))


@house(door=(-88, 21, 66, SEA))
def water_park():
    """A slide winds down from a tower into a pool."""
    yield ground_shadow(300)
    yield moved([walls(slab(44, -196, 0, 5), BUTTER, (rows(24, -110, -158), AMBER)),
                 solid(pair(line(7, (36, -196), (36, -246))), CREAM),
                 solid(slab(54, -204, -190, 6), CREAM), window(-2, -134, 13, 13, 12),
                 solid(polygon((-62, -240), (0, -292), (62, -240), radius=6), CREAM, (columns(24, -48, 0, 48), CORAL))], -88, 0)
    yield solid(line(9, (96, -160), (96, -30)) | line(9, (14, -190), (14, -30)), CREAM)
    course = ((-44, -208), (40, -196), (112, -160), (84, -122), (4, -108), (-4, -76), (52, -46))
    yield solid(line(32, *course), ROSE, (moved(line(10, *course), 0, -6), "#A9E1F0"))
    yield solid(pillow(-30, -44, 150, 4, 14), SEA, (dots(6, *((x, -16) for x in range(-4, 140, 32))), CREAM))
    yield flat(ellipse(60, -42, 84, 11), WATER)
    yield solid(dots(11, (56, -50), (74, -58), (90, -48)) | dots(5, (96, -76), (110, -62), (72, -82)), CHINA)


@house(door=(0, 21, 62, PLUM))
def fairground():
    """The big wheel's stand, with a striped tent at its foot."""
    yield ground_shadow(290)
    yield solid(pair(taper(13, 18, (0, -HUB), (84, -8))), PLUM)
    yield solid(star(0, -HUB, 23), BUTTER)
    yield walls(tub(62, 70, -72), CREAM, (columns(20, -60, -20, 20, 60), CORAL))
    yield pennant(0, -116, SEA)
    yield solid(polygon((-82, -74), (0, -124), (82, -74)) | dots(11, *((x, -76) for x in range(-66, 67, 22))), CORAL)
    for x, y, colour in ((118, -66, SKY), (140, -52, ROSE), (-126, -58, BUTTER)):
        yield flat(line(3, (x, y), (124 if x > 0 else -120, 0)), CREAM)
        yield solid(ellipse(x, y, 14, 17), colour)


@moving_part
def wheel():
    """Its pivot is the hub; the gondolas hang 2.15 units from it."""
    yield flat(ring(0, 0, 60, 5) | union(*(line(6, (0, 0), end) for end in around(0, 0, WHEEL, 8))), CREAM)
    yield flat(ring(0, 0, WHEEL, 11), ROSE)
    yield lit_at_night(dots(6, *around(0, 0, WHEEL, 8, 22.5), *around(0, 0, 60, 8)))


def _gondola(colour):
    return [solid(blob((-22, 3), (0, -11), (22, 3), (17, 30), (-17, 30)), colour), flat(slab(13, 3, 15, 5), CHINA)]


@moving_part
def gondola_sea():
    return _gondola(SEA)


@moving_part
def gondola_butter():
    return _gondola(BUTTER)


@moving_part
def gondola_coral():
    return _gondola(CORAL)


@moving_part
def fairground_cable():
    """Runs from (-3.1, 1.75) to (3.1, 1.75) behind the wheel's stand, in world units."""
    yield flat(line(3, (-3.1 * UNIT, -1.75 * UNIT), (3.1 * UNIT, -1.75 * UNIT)), SLATE)
    yield solid(pair(line(7, (3.1 * UNIT, -2), (3.1 * UNIT, -1.75 * UNIT)) | circle(3.1 * UNIT, -1.8 * UNIT, 8)), SKY)


@house(door=(0, 26, 72, CORAL))
def toy_house():
    """Built of blocks, with a key to wind it up."""
    yield ground_shadow(290)
    yield solid(line(11, (80, -140), (118, -140)) | ring(132, -156, 13, 9) | ring(132, -124, 13, 9), BUTTER)
    for left, top, right, bottom, colour in ((-132, -92, -46, 0, LEAF), (46, -92, 132, 0, SKY), (-46, -92, 46, 0, BUTTER),
                                             (-92, -182, 0, -92, CORAL), (0, -182, 92, -92, LILAC)):
        yield solid(pillow(left, top, right, bottom, 9), colour, rim=(-6, -6))
    yield flat(star(-94, -48, 21) | heart(86, -48, 21), CREAM)
    yield window(-48, -140, 19, 19, 18)
    yield window(43, -140, 19, 19, 6)
    yield solid(polygon((-106, -180), (0, -270), (106, -180), radius=8), SEA, (dots(8, (-36, -200), (0, -230), (36, -200)), CREAM))
    yield solid(circle(0, -280, 20), ROSE, (rows(10, -281), CREAM))
    yield solid(polygon((-136, -90), (-113, -132), (-92, -90)), ORANGE)
