"""Knitted things."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=COBALT, hoops=CREAM, trousers=PLUM, shorts=True, socks=CREAM, shoes=BUTTER)
def sailor_stripes(shirt):
    yield shirt.cloth((shirt.stripes(), CREAM))


@outfit(top=LEAF, cuffs=PINE, trousers=NAVY, shoes=AMBER)
def cardigan(shirt):
    yield shirt.cloth((below(shirt.hem - 13), PINE), (shirt.opening(13), CREAM))
    yield shirt.buttons(BUTTER, x=FRONT + 21 + shirt.body.belly * 0.3, top=0.36)


@outfit(top=SEA, cuffs=BUTTER, trousers=NAVY, shoes=CORAL)
def star_jumper(shirt):
    yield shirt.cloth((shirt.neckline() | below(shirt.hem - 12), BUTTER))
    yield shirt.emblem(flat(star(0, 2, 20), BUTTER))
