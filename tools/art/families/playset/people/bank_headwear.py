"""Hats and a mask from the bank."""

from kit import *

from ._headwear import headwear
from ._outfit import COBALT, MIDNIGHT
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_HOLES, EYE_Y, at_both_eyes

GOLD = "#F7C548"


@headwear
def royal_crown(worn):
    fur = rounded(ellipse(2, -100, 84, 60) & band(-106, 28), 9)
    yield on_the_forehead(worn, fur)
    yield solid(star(2, -208, 17) | circle(2, -186, 10), GOLD)
    yield solid(dots(44, (-30, -144), (34, -144)) & above(-110), CHERRY)
    yield solid(line(13, (-66, -116), (-72, -158), (-34, -186), (2, -176), (38, -186), (76, -158), (70, -116)) | line(15, (2, -176), (2, -112)), GOLD)
    yield solid(circle(2, -142, 12), SEA)
    yield solid(fur, CHINA, (dots(4, *((x, -104 - abs(x) * 0.06) for x in range(-54, 60, 28))), PLUM))


@headwear
def guards_cap(worn):
    peak = blob((8, -102), (64, -108), (104, -98), (100, -88), (60, -87), (18, -92))
    yield on_the_forehead(worn, DOME & brow(-96))
    yield solid(rounded(DOME & brow(-96) | ellipse(4, -140, 90, 22), 5), COBALT, (band(-105, 18), MIDNIGHT))
    yield flat(star(30, -134, 13), GOLD), solid(peak, MIDNIGHT, rim=(-2, -4))


@headwear
def burglars_mask(worn):
    cloth = rounded(at_both_eyes(ellipse(0, 0, 33, 26)), 3)
    if worn:
        yield flat(line(11, (-40, EYE_Y - 4), (-71, EYE_Y - 2)) | leaf((-72, EYE_Y), (-104, EYE_Y - 20), 16), MIDNIGHT)
    yield solid(cloth - EYE_HOLES, MIDNIGHT, rim=(-1, -3))
