"""Clothes with skates."""

from kit import *

from ....ice_rink._frost import snowflake
from .._outfit import *
from .._tailor import outfit


def _jersey(shirt):
    yield shirt.cloth((rows(9, shirt.level(0.84)) | shirt.vee(0.24, 22), CHINA))
    yield shirt.emblem(flat(snowflake(0, 0, 15), CHINA))


@outfit(top=CORAL, hoops=CHINA, puffy=4, trousers=NAVY, shoes=MIDNIGHT, skates=True)
def red_hockey_kit(shirt):
    return _jersey(shirt)


@outfit(top=COBALT, hoops=BUTTER, puffy=4, trousers=NAVY, shoes=MIDNIGHT, skates=True)
def blue_hockey_kit(shirt):
    return _jersey(shirt)


@outfit(top=LILAC, cuffs=CHINA, skirt=0.3, flare=26, frills=CHINA, trousers=PINK, shoes=CHINA, skates=True)
def ice_dancers_dress(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: star(x, y, 4.5, 4), 20), CHINA), (shirt.neckline(), CHINA))
