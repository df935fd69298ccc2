"""Hats of the food factory."""

from kit import *

from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead


@headwear
def factory_bonnet(worn):
    puff = (DOME | ellipse(2, -122, 90, 44)) & brow(-92)
    yield on_the_forehead(worn, puff)
    yield solid(rounded(puff, 4), CHINA, (band(-99, 15), SEA), (dots(6, (-50, -132), (-16, -148), (22, -130), (56, -140)), MINT))


@headwear
def jam_lid_hat(worn):
    cloth = rounded((DOME | slab(70, -154, -110, 22)) & brow(-100) | dots(14, *((x, -101) for x in range(-73, 80, 25))), 3)
    checks = columns(20, *range(-58, 80, 40)), rows(18, -140, -104)
    yield on_the_forehead(worn, cloth)
    yield solid(cloth, CHINA, (checks[0] | checks[1], light(CORAL, 0.45)), (checks[0] & checks[1], CORAL), (band(-120, 7), BUTTER))
