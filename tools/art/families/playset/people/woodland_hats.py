"""Hats from the forest and the tree house."""

from kit import *

from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead


@headwear
def ranger_hat(worn):
    brim = ellipse(2, -103, 114, 15)
    yield on_the_forehead(worn, brim)
    yield solid(rounded(moved(tub(50, 76, -172, -100, 24), 2, 0) - ellipse(2, -176, 20, 12), 5), BIRCH, (rows(18, -122), PINE)), solid(brim, OAK)
    yield flat(leaf((40, -122), (72, -160), 20), ORANGE)


@headwear
def bear_nightcap(worn):
    cap = (DOME | taper(84, 22, (0, -124), (-50, -160), (-104, -128))) & brow(-94)
    yield on_the_forehead(worn, DOME & brow(-94))
    yield solid(rounded(cap, 5), SKY, (turned(columns(16, -110, -74, -38, -2, 34), 24, (0, -130)), CREAM), (band(-103, 20) & DOME, CORAL)), solid(circle(-110, -116, 17), BUTTER)


@headwear
def moonflower_crown(worn):
    yield solid(band(-104, 13) & DOME, MINT)
    yield typed("Glow", [[solid(leaf((x, -104), (x * 1.2, -104 - height), 30), colour), flat(circle(x * 1.2, -108 - height, 7), LAMPLIGHT)]
                         for x, height, colour in ((-58, 38, "#D9C4FF"), (62, 38, "#D9C4FF"), (-28, 54, "#FFB3D4"), (32, 54, "#FFB3D4"), (2, 68, "#BFFBF2"))])


@headwear
def acorn_cap(worn):
    cap = rounded(DOME.buffer(5) & brow(-94), 8)
    yield on_the_forehead(worn, cap), solid(taper(16, 11, (2, -150), (6, -172), (20, -182)), COCOA), solid(cap, WALNUT)
    yield flat(union(*(line(4, (x - 10, y), (x, y + 8), (x + 10, y)) for x, y in ((-52, -116), (-18, -112), (18, -112), (54, -116), (-32, -136), (2, -134), (36, -136)))), BIRCH)


@headwear
def ladybird_helmet(worn):
    shell = rounded(DOME.buffer(6) & brow(-94), 6)
    yield on_the_forehead(worn, shell)
    yield solid(shell, CHERRY, (dots(12, (-48, -120), (-8, -138), (14, -112)) | right_of(54), INK)), flat(dots(6, (66, -116), (80, -110)), CREAM)
