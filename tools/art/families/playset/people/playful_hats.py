"""Hats for the ice rink and the toy house."""

from kit import *

from ._headwear import headwear
from .hats import band, brow, on_the_forehead


@headwear
def hockey_helmet(worn):
    shell = ellipse(2, -92, 85, 64) & brow(-96) | pillow(-86, -104, -62, -52, 11)
    yield on_the_forehead(worn, shell)
    yield solid(rounded(shell, 4), CORAL, (columns(18, 14), CHINA)), flat(union(*(line(6, (x, -128), (x, -114)) for x in (-44, -26, 50))), shade(CORAL, 2))


@headwear
def ear_muffs(_):
    yield solid(ring(2, -64, 80, 11) & above(-64), SEA)
    yield solid(union(*(dots(11, *around(x, -54, 15, 8)) | circle(x, -54, 18) for x in (-78, 82))), PINK)


@headwear
def wind_up_key_hat(_):
    yield solid(line(15, (2, -128), (2, -176)) | ring(-26, -190, 20, 14) | ring(30, -190, 20, 14), BUTTER)
    yield solid(rounded(ellipse(2, -112, 50, 32) & above(-110), 4), STEEL)


@headwear
def building_block_hat(_):
    yield solid(moved(slab(44, -176, -114, 8), 2, 0), CORAL), flat(star(2, -147, 17), CREAM), solid(polygon((-52, -172), (2, -226), (56, -172), radius=6), SEA)


@headwear
def cotton_reel_hat(_):
    yield solid(moved(slab(38, -190, -120, 4), 2, 0), ROSE, (rows(4, -172, -156, -140), PINK))
    yield solid(moved(slab(54, -128, -112, 7) | slab(54, -202, -186, 7), 2, 0), BIRCH)


@headwear
def spinning_top_hat(_):
    yield solid(line(11, (2, -170), (2, -206)) | circle(2, -210, 11), PLUM)
    yield solid(rounded(ellipse(2, -116, 66, 62) & above(-112), 4), BUTTER, (band(-134, 14, 4), SKY), (band(-160, 10, 3), CORAL))
