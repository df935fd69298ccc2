"""What is worn in the harbour."""

from kit import *

from ....harbour._harbour import GOLD, anchor_shape, fish_shape
from .._outfit import *
from .._tailor import outfit


@outfit(top=NAVY, cuffs=GOLD, trousers=CREAM, shoes=CORAL, boots=True)
def skippers_jacket(shirt):
    yield shirt.cloth((shirt.neckline(30), CREAM))
    yield [shirt.buttons(GOLD, x=FRONT + side * 13, top=0.42) for side in (-1, 1)]


@outfit(top=ORANGE, sleeves=CHINA, hoops=SEA, trousers=SEA, shoes=BUTTER, boots=True, puffy=2)
def life_jacket(shirt):
    yield shirt.cloth((shirt.vee(0.3, 18), CHINA), (rows(7, shirt.level(0.86)), NAVY))
    yield shirt.emblem(flat(scaled(anchor_shape(), 0.45), CHINA))


@outfit(top=CHINA, hoops=CORAL, trousers=NAVY, shoes=LEAF, boots=True)
def fishmongers_apron(shirt):
    yield shirt.cloth((shirt.stripes(), CORAL), (shirt.bib(0.3) | below(shirt.level(0.74)), SEA))
    yield shirt.emblem(flat(moved(fish_shape(13, 8), 3, 2), BUTTER))
