"""Hats from the fairground."""

from kit import *

from ._headwear import headwear
from .hats import band, on_the_forehead


@headwear
def fair_boater(worn):
    brim = ellipse(2, -104, 106, 13)
    yield on_the_forehead(worn, brim)
    yield solid(pillow(-68, -160, 72, -100, 12), DOUGH, (band(-122, 20, 3), ROSE)), solid(brim, DOUGH)


@headwear
def heart_boppers(worn):
    for side, colour in ((-1, CHERRY), (1, PINK)):
        yield flat(line(5, (2 + side * 28, -134), (2 + side * 34, -160), (2 + side * 48, -178)), PLUM)
        yield solid(heart(2 + side * 52, -188, 23), colour)
    yield solid(line(11, (-70, -90), (-44, -128), (2, -141), (48, -128), (74, -90)), PLUM)


@headwear
def big_top_hat(worn):
    tent = polygon((-84, -104), (88, -104), (2, -186), radius=5) | dots(14, *((x, -110) for x in range(-68, 80, 28)))
    yield on_the_forehead(worn, tent)
    yield flat(polygon((0, -180), (0, -212), (34, -200), radius=2), SEA)
    yield solid(tent, CREAM, (union(*(polygon((2, -190), (x - 16, -94), (x + 16, -94), radius=0) for x in (-62, 2, 66))), CORAL))
