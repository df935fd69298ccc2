"""Clothes from the studio."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CREAM, sleeve_length=SHORT, cuffs=BUTTER, trousers=ORANGE, shoes=SEA, boots=True)
def inventors_overalls(shirt):
    yield shirt.cloth((shirt.bib(0.36) | below(shirt.level(0.8)), ORANGE))
    yield shirt.emblem(flat(blossom(0, 6, 14, 8), SEA), flat(circle(0, 6, 5), CREAM))


@outfit(top=BUTTER, sleeves=ROSE, cuffs=CREAM, trousers=SEA, shoes=PLUM)
def muddled_suit(shirt):
    middle = shirt.level(0.58)
    yield shirt.cloth((left_of(FRONT) & above(middle), LILAC), (right_of(FRONT) & below(middle), CORAL))
    yield shirt.collar(CREAM), shirt.buttons(CREAM)
