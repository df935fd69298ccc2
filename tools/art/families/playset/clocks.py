"""Wall clocks. Each pivot is the middle of the dial."""

from kit import *

_GLASS = "#4A3A62"


def _dial(colour, marks):
    return [flat(circle(0, 0, 50), colour), flat(dots(3, *around(0, 0, 41, 12)) | dots(5, *around(0, 0, 41, 4)), marks)]


@drawing
def wall_clock():
    yield solid(circle(0, 0, 62), CORAL), _dial(CHINA, SEA)


@drawing
def spooky_clock():
    wing = blob((50, -20), (90, -46), (128, -22), (122, 14), (106, 0), (90, 22), (74, 6), (52, 22))
    yield solid(pair(wing), behind(PLUM))
    yield solid(rounded(circle(0, 0, 62) | pair(polygon((14, -56), (48, -92), (52, -30), radius=0)), 4), PLUM)
    yield typed("Glow", _dial("#D9F7C0", PLUM)), flat(pair(polygon((8, 54), (24, 50), (18, 74), radius=2)), CHINA)


@drawing(variants={"day": SEA, "spooky": PLUM})
def digital_clock(colour):
    """Around six digits, at x -1.25, -0.81, -0.22, 0.22, 0.81 and 1.25."""
    yield solid(slab(154, -54, 56, 28), colour), flat(slab(140, -40, 40, 18), _GLASS)
    yield typed("Glow", flat(dots(3.6, (-46, -11), (-46, 11), (46, -11), (46, 11)), LAMPLIGHT))
