"""Dye that stays comes in a bottle, and chalk washes out."""

from kit import *

from ._hairdresser import soft

COLOURS = {"rose": "#E67C98", "sea": "#3E9D9B", "violet": "#8C69BE", "honey": "#E9B04F"}


def lock_of_hair(x, y, colour):
    return flat(moved(soft(ellipse(0, -2, 11, 11) | slab(11, -2, 10, radius=3), 2) - ellipse(1, 5, 6, 8), x, y), colour)


@drawing(variants=COLOURS)
def hair_dye(colour):
    yield solid(taper(12, 6, (0, -62), (0, -82)), CREAM, rim=(-1.5, -1))
    yield solid(slab(12, -66, -52, 4), BUTTER)
    yield solid(slab(22, -56, 0, 13, 2), colour)
    yield flat(circle(-1, -29, 15), CREAM), lock_of_hair(-1, -29, colour)


@drawing(variants=COLOURS)
def hair_chalk(colour):
    yield solid(polygon((-13, -20), (13, -20), (13, -56), (-13, -68), radius=6), colour, rim=(-4, -2))
    yield solid(slab(17, -38, 0, 7), CREAM)
    yield lock_of_hair(-1, -21, colour)
