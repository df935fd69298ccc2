"""The sun, the moon and a cloud. The bodies have their pivot in the middle."""

from kit import *

_SUN, _MOON = "#FFD66B", "#FFE9A8"


def _eyes():
    centres = ((-22, -6), (24, -6))
    return [flat(union(*(ellipse(x, y, 7, 9) for x, y in centres)), INK),
            flat(dots(2.7, *((x + 2, y - 3.5) for x, y in centres)), "#FFFFFF")]


def _shut_eyes():
    return flat(pair(line(5, (13, -6), (22, 1), (31, -6)), 1), INK)


def _cheeks(colour):
    return flat(pair(ellipse(40, 14, 11, 8), 1), mix(colour, "#EE5A56", 0.35))


def _eyelids(colour):
    return [flat(dots(12, (-22, -6), (24, -6)), colour), _shut_eyes()]


@drawing
def sun_face():
    yield solid(circle(0, 0, 64), _SUN, rim=(-3, -8))
    yield shine(_SUN, (-46, -22), (-38, -37), (-24, -47), width=7)
    yield [_cheeks(_SUN), _eyes(), flat(line(5, (-11, 16), (1, 25), (13, 16)), INK)]


@drawing
def sun_eyelids():
    return _eyelids(_SUN)


@drawing
def sun_long_rays():
    return flat(union(*(taper(19, 12, polar(0, 0, 84, turn), polar(0, 0, 106, turn)) for turn in range(0, 360, 40))), _SUN)


@drawing
def sun_short_rays():
    return flat(blossom(0, 0, 80, 12) | circle(0, 0, 64), "#FFE9A8")


@drawing
def moon_face():
    yield flat(circle(0, 0, 62), "#F0CF9C")
    yield flat(circle(0, 0, 62) & circle(-3, -7, 62), _MOON)
    yield flat(circle(-28, -36, 9) | circle(26, -42, 6) | circle(43, -26, 4), "#F6D78F")
    yield [_cheeks(_MOON), _eyes(), flat(line(4.5, (-7, 18), (1, 23), (9, 18)), INK)]


@drawing
def moon_eyelids():
    return _eyelids(_MOON)


@drawing
def moon_long_rays():
    return flat(union(*(star(x, y, 9, 4) for x, y in around(0, 0, 100, 5))), "#FFF3C8")


@drawing
def moon_short_rays():
    return flat(dots(3, *around(0, 0, 82, 7, 20)), "#FFF3C8")


@drawing
def cloud():
    puffs = rounded(slab(112, -58, 0, 29) | circle(-34, -62, 50) | circle(38, -54, 38), 6)
    return [flat(puffs, "#E9E6F6"), flat(puffs & moved(puffs, -2, -9), "#FFFFFF")]
