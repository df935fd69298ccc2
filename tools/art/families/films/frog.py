"""The frog who catches a balloon instead of a fly."""

from kit import *

from ._stage import FRAME, TONGUE, cheeks, cloud

_SKIN = "#7CC263"
_WATER = "#62B4CC"


def _reed(x, top, lean):
    yield flat(line(5, (x, 80), (x + lean * 0.4, (80 + top) / 2), (x + lean, top)), PINE)
    yield solid(line(13, (x + lean * 0.8, top + 34), (x + lean * 0.97, top + 8)), WALNUT)


@drawing
def pond():
    yield flat(FRAME, "#BFE6EE")
    yield [cloud(-140, -92), cloud(120, -66, 0.75)]
    yield flat(FRAME & (ellipse(-130, 70, 170, 48) | ellipse(150, 72, 150, 38)), "#A5D48C")
    yield [_reed(-198, -22, -6), _reed(-178, 2, 7), _reed(196, -8, 6)]
    yield flat(FRAME & below(62), light(_WATER, 0.2))
    yield flat(line(4, (60, 76), (100, 76)) | line(4, (-190, 84), (-160, 84)), light(_WATER, 0.6))


@drawing
def pond_front():
    """The near water, which hides what dives."""
    yield flat(pillow(-300, 112, 300, 170, 1, 0) | dots(20, *((x, 124) for x in range(-288, 300, 32))), _WATER)


@drawing
def lily_pad():
    yield solid(ellipse(0, 0, 74, 15) - polygon((30, 2), (80, 4), (62, 16), radius=0), SEA)


@drawing
def water_lily():
    yield solid(union(*(leaf((0, -2), polar(0, -2, 30, angle), 17) for angle in (-72, -36, 36, 72))), ROSE)
    yield solid(leaf((0, 0), (0, -34), 19), PINK)


@drawing
def frog():
    yield solid(pair(ellipse(42, -18, 20, 22, 25) | ellipse(52, -2, 21, 7)), behind(_SKIN))
    body = ellipse(0, -30, 38, 32) | ellipse(0, -60, 50, 31) | pair(circle(20, -88, 21))
    yield solid(rounded(body, 4), _SKIN, (ellipse(0, -16, 25, 21), CREAM))
    yield solid(pair(taper(11, 10, (24, -30), (21, -4)) | ellipse(20, -2, 12, 5.5)), _SKIN)
    yield cheeks(35, -58, PINK, 8)


@drawing
def frog_blown_up():
    """Its pivot is the middle of the ball."""
    limbs = pair(taper(13, 11, (58, 10), (82, 2)) | circle(85, 1, 9) | taper(14, 11, (34, 52), (46, 74)) | ellipse(52, 77, 14, 7))
    yield solid(limbs, behind(_SKIN))
    yield solid(rounded(circle(0, 0, 68) | pair(circle(20, -62, 21)), 4), _SKIN, (ellipse(0, 30, 50, 42), CREAM))
    yield cheeks(38, -26, PINK, 13)
    yield shine(_SKIN, (-56, -12), (-54, -24), (-48, -36), width=6)


@drawing
def frog_tongue():
    """One unit long, from the pivot to the right."""
    yield flat(line(9, (0, 0), (90, 0)), TONGUE)


@drawing(frames=2)
def fly(frame):
    yield flat(ellipse(-3, -15 + 4 * frame, 7, 13, -25 - 35 * frame) | ellipse(9, -15 + 4 * frame, 7, 13, 25 + 35 * frame), CHINA)
    yield solid(ellipse(3, 0, 15, 11), PLUM, (columns(4, 8, 15), LILAC))
    yield [flat(dots(5.5, (-10, -3), (-1, -4)), CHINA), flat(dots(2.8, (-11, -2), (-2, -3)), INK)]


@drawing
def balloon():
    yield flat(line(3, (0, 36), (5, 52), (-4, 66), (2, 82)), CREAM)
    yield solid(ellipse(0, 0, 28, 33) | polygon((0, 26), (8, 41), (-8, 41), radius=2), CORAL)
    yield shine(CORAL, (-17, -6), (-14, -16), (-7, -22))


@drawing
def splash():
    spouts = (taper(8, 20, (side * 8, 0), (side * 22, -height * 0.6), (side * 40, -height))
              for side, height in ((-1.5, 42), (-0.7, 72), (0.1, 90), (0.8, 68), (1.5, 40)))
    yield solid(union(*spouts), "#DDF4F8", rim=(-2, -2))
    yield flat(dots(7, (-56, -78), (-16, -108), (30, -104), (62, -72)), CHINA)
