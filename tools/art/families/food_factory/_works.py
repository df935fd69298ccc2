"""What the factory's drawings share."""

from kit import *

from ..playset._cookery import JAM
from ..playset._trimmings import small_face
from ..playset.factory_goods import JUMBO, fitted, jumbo_face

COPPER, TEAL, NIGHT = "#F0A868", "#4FB0A5", "#4A3E72"
GO, STOP = "#8FDC6E", "#FF6B62"


def pipe(width, *corners, bend=40):
    """A pipe that runs straight from corner to corner, with round bends."""
    inner = bent_line(width, *corners)
    return inner.buffer(bend).buffer(-bend)


def cog_shape(radius, teeth):
    tooth = pillow(-radius * 0.17, -radius, radius * 0.17, 0, radius * 0.08)
    return rounded(union(circle(0, 0, radius * 0.78), *(turned(tooth, 360 * index / teeth) for index in range(teeth))), 2)


def cushion(radius, colour, *icon):
    """A round button about the pivot."""
    return [flat(circle(0, radius * 0.14, radius), shade(colour)), flat(circle(0, 0, radius), colour), *icon]


def arrow(size, side=1):
    return polygon((-0.6 * size * side, -size), (size * side, 0), (-0.6 * size * side, size), radius=size * 0.22)


def glowing(*picture):
    return typed("Glow", *picture)
