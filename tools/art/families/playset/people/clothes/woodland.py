"""Clothes for the forest and the tree house."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=PINE, cuffs=SAND, trousers=TWEED, shoes=COCOA, boots=True)
def rangers_jacket(shirt):
    yield shirt.cloth((rows(11, shirt.level(0.88)), COCOA))
    yield shirt.collar(SAND), shirt.buttons(BUTTER, x=FRONT - 6, count=2)
    yield flat(leaf((FRONT + 12, shirt.level(0.55)), (FRONT + 24, shirt.level(0.36)), 13), BUTTER)


@outfit(top=SAND, sleeve_length=SHORT, trousers=SEA, shorts=True, socks=CORAL, shoes=COCOA)
def scouts_shirt(shirt):
    yield shirt.cloth((shirt.vee(0.42, 34), CORAL))
    yield flat(pair(leaf((FRONT, shirt.level(0.4)), (FRONT + 9, shirt.level(0.72)), 11), FRONT), CORAL), flat(circle(FRONT, shirt.level(0.42), 6), WALNUT)


@outfit(top=CORAL, cuffs=CREAM, trousers=DENIM, shoes=OAK, boots=True)
def carpenters_overalls(shirt):
    yield shirt.cloth((shirt.stripes(), CREAM), (shirt.bib(0.42), DENIM))
    yield flat(line(6, (FRONT + 6, shirt.level(0.5)), (FRONT + 4, shirt.level(0.7))), BUTTER)
    yield flat(pillow(FRONT - 14, shirt.level(0.62), FRONT + 14, shirt.level(0.82), 5), OAK)


@outfit(top=ORANGE, cuffs=LEAF, trousers=PINE, shorts=True, socks=BUTTER, shoes=PLUM)
def acorn_jumper(shirt):
    yield shirt.cloth((shirt.neckline(), LEAF))
    yield shirt.emblem(flat(ellipse(0, 4, 11, 14), CREAM), flat(ellipse(0, -2, 15, 12) & above(0) | line(4, (0, -12), (2, -18)), COCOA))
