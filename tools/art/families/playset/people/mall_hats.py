"""Hats of the mall's ground floor."""

from kit import *

from ._headwear import headwear
from ._outfit import MIDNIGHT, NAVY
from .hats import DOME, band, brow, on_the_forehead


@headwear
def mall_guards_cap(worn):
    crown = rounded(DOME & brow(-96) | ellipse(6, -142, 90, 24), 6)
    yield on_the_forehead(worn, crown)
    yield solid(crown, NAVY, (band(-106, 18), SKY)), solid(star(24, -137, 15), BUTTER)
    yield solid(blob((-14, -100), (50, -106), (102, -98), (98, -88), (50, -86), (0, -91)), MIDNIGHT, rim=(-2, -3))


@headwear
def aerial_cap(worn):
    dome = rounded(DOME & brow(-96), 4)
    yield on_the_forehead(worn, dome)
    yield flat(bent_line(5, (2, -146), (-7, -156), (11, -164), (-5, -172), (2, -180)), SLATE), solid(circle(2, -186, 11), CORAL)
    yield solid(dome, MINT, (band(-106, 18), CREAM)), flat(dots(5, (-40, -108), (-8, -105), (24, -105), (56, -109)), CORAL)
