"""Colours and shapes that ingredients and dishes share."""

from kit import *

BERRY = "#5F6FC0"
CHOCOLATE = "#8A5440"
JAM = "#D9475A"
LETTUCE = "#9CCB62"
RICE = "#FFF8EA"
ROAST = "#C9773F"


def waves(half_width, y, thickness):
    """A wavy layer: lettuce, or something spread."""
    bumps = 5
    step = 2 * (half_width - thickness / 2) / (2 * bumps - 2)
    return line(thickness, *((thickness / 2 - half_width + i * step, y + (2.5 if i % 2 else -2.5)) for i in range(2 * bumps - 1)))


def mound(half_width, bottom, top, colour, *patterns):
    return solid(rounded(ellipse(0, bottom, half_width, bottom - top) & above(bottom + 4), 3), colour, *patterns)


def swirl(x, bottom, half_width, colour):
    """Whipped cream, as high as it is wide."""
    w = half_width
    tiers = [ellipse(x, bottom - w * y, w * width, w * 0.34) for y, width in ((0.2, 1), (0.62, 0.74), (1, 0.46))]
    tip = leaf((x - w * 0.1, bottom - w), (x + w * 0.2, bottom - w * 1.7), w * 0.5)
    return [solid(shape, colour) for shape in (*tiers, tip)]


def bowl_of(colour, half_width=38, top=-34):
    """The front of a bowl. Draw its contents first."""
    body = rounded(ellipse(0, top, half_width, -top - 3) & below(top), 3)
    return [flat(slab(half_width * 0.42, -8, 0, 3, 0), shade(colour)), solid(body, colour),
            flat(dots(3.2, *((x * half_width, top + 13) for x in (-0.45, 0, 0.45))), CREAM)]


def platter(colour=CHINA, half_width=46):
    return solid(tub(half_width, half_width - 12, -10, radius=4), colour)
