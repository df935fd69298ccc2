"""Faces, animals and pictures that the town hall's scenery, things and films share."""

from kit import *

MARBLE, VERDIGRIS, GOLD = "#EBC7AE", "#6DBBA8", "#F6C04F"
PIGEON, NIGHT_TEAL, TONGUE, THROAT = "#9C9CCB", "#2F5568", "#F0787A", "#7A2B46"


def open_eyes(x, y, spread, size=11, look=(0, 0)):
    for side in (-1, 1):
        across, down = x + side * spread + look[0], y + look[1]
        yield flat(ellipse(across, down, size, size * 1.22), INK)
        yield flat(circle(across + size * 0.32, down - size * 0.45, size * 0.36), CHINA)


def shut_eyes(x, y, spread, size=11, bend=5, colour=INK):
    """A negative bend makes them happy."""
    return flat(pair(line(max(size * 0.42, 3), (x + spread - size, y), (x + spread, y + bend), (x + spread + size, y)), x),
                colour)


def smile(x, y, half_width=13, colour=INK, width=4.5):
    return flat(line(width, (x - half_width, y), (x, y + half_width * 0.45), (x + half_width, y)), colour)


def grin(x, y, half_width=16):
    mouth = rounded(ellipse(x, y, half_width, half_width * 1.1) & below(y), 3)
    return [flat(mouth, THROAT), flat(mouth & circle(x, y + half_width * 1.2, half_width * 0.7), TONGUE)]


def blush(x, y, spread, colour, size=11):
    return flat(pair(ellipse(x + spread, y, size, size * 0.7), x), mix(colour, "#EE5A56", 0.45))


def placed(picture, x, y, size=1.0):
    return moved(scaled(picture, size), x, y)


def pigeon(flaps=False, colour=PIGEON, neck=SEA):
    """It stands on (0, 0), 56 high, and looks to the right."""
    body = rounded(ellipse(0, -24, 25, 19) | circle(12, -43, 14) | polygon((-14, -34), (-40, -36), (-36, -22), (-12, -12)), 2)
    yield flat(line(4, (-4, -8), (-4, -2), (1, -2)) | line(4, (8, -8), (8, -2), (13, -2)), CORAL)
    yield flat(polygon((22, -48), (35, -42), (22, -37), radius=1.5), AMBER)
    yield solid(body, colour, (ellipse(13, -30, 17, 5), neck))
    yield solid(leaf((0, -28), (-20, -64), 22) if flaps else leaf((6, -24), (-26, -22), 17), light(colour, 0.45), rim=(-1, -3))
    yield flat(circle(16, -46, 3.6), INK), flat(circle(17, -47.5, 1.3), CHINA)


def duck(speaks=False):
    yield solid(ellipse(34, -50, 15, 6, -14 * speaks) | ellipse(32, -46, 12, 5, 22 * speaks), ORANGE)
    yield solid(rounded(ellipse(-2, -22, 33, 22) | circle(10, -54, 20) | polygon((-20, -36), (-42, -48), (-32, -14)), 2), BUTTER)
    yield flat(leaf((8, -22), (-22, -26), 16), AMBER), flat(ellipse(16, -58, 4, 5), INK)


def frog(speaks=False):
    yield solid(pair(ellipse(27, -12, 14, 12)), behind(LEAF))
    yield solid(rounded(ellipse(0, -28, 33, 28) | dots(14, (-16, -56), (16, -56)), 2), LEAF, (ellipse(0, -6, 19, 16), DOUGH))
    yield flat(dots(9, (-16, -57), (16, -57)), CHINA), flat(dots(5, (-15, -57), (17, -57)), INK)
    yield grin(0, -39, 14) if speaks else smile(0, -38, 15, width=3.5)


def bell(speaks=False):
    dome = rounded(ellipse(0, -30, 25, 32) & above(-24) | tub(25, 35, -30, -8, 0) | circle(0, -66, 8), 3)
    yield turned([solid(circle(0, -8, 8), WALNUT), solid(dome, CORAL, (rows(8, -18), CREAM)),
                  shine(CORAL, (-15, -36), (-12, -47), (-6, -52))], 16 * speaks, (0, -60))


def bear_head(fur, muzzle):
    """Around (0, 0), without eyes and mouth."""
    for x in (-56, 58):
        yield solid(circle(x, -48, 24), fur), flat(circle(x, -48, 12), muzzle)
    yield solid(ellipse(0, 0, 80, 66), fur, (ellipse(6, 24, 34, 27), muzzle))
    yield flat(ellipse(6, 10, 12, 8.5), shade(fur, 3))


def paw(x, y, size):
    return placed(ellipse(0, 6, 13, 10) | dots(5.2, (-15, -5), (-6, -13), (6, -13), (15, -5)), x, y, size)


def balance(tilt=0):
    """Scales that stand on (0, 0), 90 high."""
    yield solid(rounded(tub(5, 7, -78, 0, 0) | slab(24, -12, 0, 5), 2), GOLD)
    for side in (-1, 1):
        x, y = side * 36, -72 + side * tilt
        yield flat(bent_line(3, (x - 15, y + 36), (x, y), (x + 15, y + 36)), shade(GOLD))
        yield solid(rounded(ellipse(x, y + 34, 20, 13) & below(y + 34), 2), GOLD)
    yield flat(line(7, (-38, -72 - tilt), (38, -72 + tilt)), GOLD), solid(circle(0, -78, 9), CORAL)


def gavel():
    """Upright; the end of its handle is at (0, 0)."""
    yield solid(taper(13, 9, (0, -6), (0, -56)), OAK)
    yield solid(pillow(-30, -80, 30, -48, 9), WALNUT, (columns(7, -16, 16), GOLD))


def rain_cloud(colour, drops):
    yield flat(rounded(dots(13, (-16, -2), (16, -2)) | circle(0, -11, 16) | slab(22, -4, 11, 6), 2), colour)
    yield flat(union(*(line(5, (x, 18), (x - 3, 26)) for x in (-12, 2, 16))), drops)


def _rainbow():
    for radius, colour in ((30, CORAL), (22, BUTTER), (14, SKY)):
        yield flat(ring(0, 14, radius - 3, 8) & above(14), colour)
    yield flat(dots(7, (-26, 16), (-16, 17), (26, 16), (16, 17)), GLASS)


def _cottage():
    yield flat(slab(21, -4, 28, 3), BUTTER), flat(polygon((-31, -1), (0, -30), (31, -1)), CORAL)
    yield flat(pillow(-14, 8, -2, 28, 3), SEA), flat(circle(10, 11, 5), SKY)


def _rosette():
    yield flat(pair(polygon((2, 0), (16, -2), (22, 30), (13, 25), (6, 33), radius=1.5)), SKY)
    yield flat(blossom(0, -9, 25, 9), ROSE), flat(circle(0, -9, 15), CREAM), flat(star(0, -9, 10), GOLD)


PAGES = {"rainbow": _rainbow, "cottage": _cottage, "rosette": _rosette}  # What the computer can print, around (0, 0).
