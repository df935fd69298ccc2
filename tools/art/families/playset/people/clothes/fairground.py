"""Clothes for a day at the fairground."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CHERRY, sleeves=CHINA, cuffs=MINT, trousers=SEA, shoes=COCOA)
def candy_waistcoat(shirt):
    yield shirt.cloth((columns(9, *range(-66, 80, 22)), CREAM), (shirt.vee(), CHINA))
    yield solid(moved(bow(), FRONT + 1, shirt.body.neck + 23), SEA, rim=(-1, -2.5))


@outfit(top=LEAF, cuffs=PINK, trousers=PLUM, shorts=True, shoes=ORANGE, back=hood(LEAF))
def dragon_hoodie(shirt):
    belly = ellipse(FRONT, shirt.level(0.68), 21, 34)
    yield shirt.cloth((belly, DOUGH), (belly & rows(3.5, *(shirt.level(0.68) + dy for dy in (-14, 0, 14))), AMBER))


def small_balloon(x, y):
    return ellipse(x, y - 3, 6, 7) | line(3, (x, y), (x + 1, y + 10))


@outfit(top=SEA, sleeve_length=SHORT, puffy=4, skirt=0.5, frills=CREAM, shoes=ROSE,
        on_lap=lambda lap: [(lap.scattered(small_balloon, 30), BUTTER)])
def balloon_dress(shirt):
    yield shirt.cloth((shirt.scattered(small_balloon, 30), BUTTER)), shirt.collar(CREAM)
