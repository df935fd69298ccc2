"""What hangs round a neck or is held to the eyes, as it is worn: drawn on a head. How it lies about is drawn with its place's things."""

import math

from kit import *

from ._head import EYES
from ...ice_rink._frost import snowflake
from ...school._parts import digit

_GOLD = "#F7C548"


def _ribbon(colour):
    return flat(bent_line(9, (-20, 4), (6, 52), (32, 4)), colour)


@drawing(variants={"gold": _GOLD, "silver": STEEL, "bronze": OAK})
def skating_medal_worn(colour):
    yield _ribbon(SKY), solid(circle(6, 64, 21), colour), flat(snowflake(6, 63, 13), CHINA)


@drawing
def sports_medal_worn():
    yield _ribbon(CORAL), solid(circle(6, 64, 20), BUTTER), flat(digit(1, 6, 63, 0.6, 7), WALNUT)


@drawing
def bravery_medal_worn():
    """Pinned to the chest."""
    yield flat(polygon((6, 26), (38, 26), (22, 58), radius=3) - polygon((16, 32), (28, 32), (22, 44), radius=0), CORAL)
    yield solid(blossom(22, 64, 19, 10), BUTTER), flat(star(22, 63, 9), ORANGE)


@drawing
def pearls_worn():
    yield solid(dots(7.5, *((6 + 27 * math.cos(step * math.pi / 8), 8 + 34 * math.sin(step * math.pi / 8)) for step in range(9))), CHINA)
    yield solid(heart(6, 55, 15), ROSE)


@drawing
def opera_glasses_worn():
    yield solid(line(8, (60, -34), (68, 12)), BUTTER), solid(slab(14, -58, -42, 4), BUTTER)
    yield [solid(circle(x, -46, 27), PLUM) for _, x in EYES], [flat(circle(x, -47, 18), GLASS) for _, x in EYES]
