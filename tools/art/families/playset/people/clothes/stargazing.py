"""Clothes for looking at the stars, and for going there."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=NAVY, cuffs=BUTTER, skirt=0.6, flare=12, trim=BUTTER, trousers=LILAC, shoes=CORAL)
def stargazers_coat(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: star(x, y, 6.5), 30), BUTTER))
    yield shirt.collar(CREAM)


@outfit(top=ORANGE, puffy=4, cuffs=CREAM, trousers=ORANGE, boots=True, shoes=CREAM)
def comet_suit(shirt):
    yield shirt.cloth((shirt.neckline(), CREAM), (rows(11, shirt.level(0.9)), PLUM))
    yield shirt.emblem(solid(slab(19, -12, 14, 6), CREAM), flat(circle(-8, 0, 5), SEA), flat(circle(8, 0, 5), CORAL))


@outfit(top=STEEL, puffy=3, hoops=MINT, trousers=STEEL, boots=True, shoes=PLUM)
def saucer_suit(shirt):
    yield shirt.cloth((shirt.vee(0.75, 44), PLUM))
    yield shirt.emblem(flat(star(0, -6, 11), BUTTER))
