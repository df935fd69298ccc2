"""Bows and ears from the pet shop, for pets and people alike."""

from kit import *

from ._headwear import headwear


def _bow(colour, spots):
    loops = pair(blob((0, -136), (40, -172), (76, -166), (78, -112), (40, -106)))
    return [solid(loops, colour, (dots(7, (-52, -150), (-58, -124), (52, -150), (58, -124)), spots)), solid(circle(0, -136, 17), behind(colour))]


@headwear
def pink_pet_bow(_):
    return _bow(ROSE, CREAM)


@headwear
def blue_pet_bow(_):
    return _bow(SKY, BUTTER)


@headwear
def rabbit_ears(_):
    for side in (-1, 1):
        ear = ellipse(side * 36, -180, 22, 58, side * 12)
        yield solid(ear, CHINA), flat(ear.buffer(-10), PINK)
    yield solid(line(11, (-64, -104), (2, -130), (68, -104)), ROSE)
