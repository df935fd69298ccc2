"""What the hospital's drawings share: the plaster that is its sign, teeth and twinkles."""

from kit import *

from .._faces import *


def plaster(x, y, size=1.0, turn=-32, colour=AMBER):
    picture = [solid(slab(34, -14, 14, 13), colour, (columns(26, 0), light(colour, 0.6))),
               flat(dots(2.2, (-5, -4), (5, -4), (-5, 4), (5, 4)), shade(colour))]
    return moved(scaled(turned(picture, turn), size), x, y)


def tooth_shape(x, y, size=1.0):
    """A molar about 50 across."""
    crown = dots(15, (-11, -10), (11, -10)) | taper(26, 10, (-11, -6), (-12, 22)) | taper(26, 10, (11, -6), (12, 22))
    return moved(scaled(rounded(crown, 3), size), x, y)


def twinkle(x, y, radius):
    return rounded(circle(x, y, radius) - dots(radius * 0.92, *around(x, y, radius * 1.42, 4, 45)), 1)


def glowing_if(is_on, *picture):
    return typed("Glow", picture) if is_on else list(picture)


def frame_with(half_width, height, colour, paper, *picture):
    """A picture on the wall. What it shows is drawn about its middle."""
    yield solid(slab(half_width, -height, 0, 16, 2), colour)
    window = slab(half_width - 13, 12 - height, -16, 9, 1)
    yield flat(window, paper), clipped(window, moved(picture, 0, -height / 2))
