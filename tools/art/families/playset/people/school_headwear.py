"""Hats and goggles for school."""

from kit import *

from ._headwear import headwear
from ._outfit import NAVY
from .hats import DOME, band, brow, on_the_forehead
from .masks import spectacles


@headwear
def painters_beret(worn):
    rim = DOME & band(-104, 18)
    yield on_the_forehead(worn, rim), solid(rounded(rim, 4), shade(CHERRY, 0.6))
    yield solid(line(9, (-8, -150), (-4, -168)), CHERRY), solid(ellipse(-8, -130, 90, 29, -7), CHERRY)
    yield flat(blossom(34, -136, 10, 6), BUTTER)


@headwear
def mortarboard(worn):
    cap = DOME & brow(-98)
    yield on_the_forehead(worn, cap), solid(rounded(cap, 4), behind(NAVY))
    yield solid(polygon((-108, -146), (2, -172), (112, -146), (2, -122), radius=5), NAVY, rim=(0, -5))
    yield flat(bent_line(4, (2, -148), (78, -140), (80, -112)) | circle(2, -148, 6) | taper(7, 14, (80, -112), (80, -96)), BUTTER)


@headwear
def colander_helmet(worn):
    bowl = DOME & brow(-98)
    holes = dots(4, *((x, y) for y, xs in ((-134, range(-26, 40, 19)), (-118, range(-54, 66, 19))) for x in xs))
    yield on_the_forehead(worn, bowl), flat(ring(-88, -104, 11, 6) | ring(92, -104, 11, 6), CORAL)
    yield solid(moved(slab(26, -160, -144, 5), 2, 0), STEEL), solid(rounded(bowl, 4), STEEL, (holes, SLATE))
    yield solid(rounded(DOME.buffer(4) & band(-100, 11), 3), light(STEEL))


@headwear
def lab_goggles(worn):
    return spectacles(worn, pillow(-25, -21, 25, 21, radius=16), LEAF, tint=0.2, rim=6)
