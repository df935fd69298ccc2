"""The head, its ears, and earrings."""

from kit import *

from ._head import HEAD

LOBES = (((-77, -21), (80, -24)), ((-92, -104), (92, -104)), ((-80, -94), (82, -94)))  # Of round, leaf and mouse ears.


@drawing
def head_round():
    return typed("Skin", solid(HEAD, TINTABLE, rim=(-3, -7)))


@drawing(variants={"round": 1, "big": 1.28})
def ears(size):
    for x, y, width, turn in ((-73 - size * 2, -37, 14, -10), (75 + size * 2, -39, 11, 10)):
        yield typed("Skin", solid(ellipse(x, y, width * size, 15.5 * size, turn), TINTABLE, rim=(-2, -4)),
                    flat(ellipse(x, y, width * size * 0.48, 8 * size, turn), shade(TINTABLE, 1.2)))


@drawing(frames=len(LOBES))
def earrings_hoops(ears):
    return [solid(ring(x, y + 7, 8.5, 4.5), BUTTER, rim=(-1, -1.5)) for x, y in LOBES[ears]]


@drawing(frames=len(LOBES))
def earrings_pearls(ears):
    return [solid(circle(x, y + 1, 6), CHINA, rim=(-1, -2.5)) for x, y in LOBES[ears]]
