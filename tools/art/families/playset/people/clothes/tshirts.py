"""Shirts with short sleeves."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CREAM, sleeves=CORAL, sleeve_length=SHORT, trousers=DENIM, shoes=BUTTER)
def rainbow_shirt(shirt):
    yield shirt.cloth((shirt.neckline(), CORAL))
    yield shirt.emblem(*(flat(rounded(ring(0, 13, radius, 6.5) & above(14), 2), colour)
                         for radius, colour in ((21, CORAL), (15, BUTTER), (9, SEA))))


@outfit(top=PINK, sleeve_length=SHORT, cuffs=PLUM, trousers=PLUM, shorts=True, socks=CREAM, shoes=SEA)
def cat_shirt(shirt):
    head = ellipse(0, 4, 20, 16) | pair(polygon((5, -8), (19, -20), (20, 2), radius=2.5))
    yield shirt.cloth((shirt.neckline(), PLUM))
    yield shirt.emblem(flat(head, CREAM), flat(dots(2.6, (-8, 2), (8, 2)), INK), flat(heart(0, 8, 3.6), CORAL))


@outfit(top=SEA, sleeve_length=SHORT, trousers=SAND, shorts=True, shoes=CORAL)
def flower_shirt(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: blossom(x, y + 6, 9), 28), PINK),
                      (whole_ones(shirt.scattered(lambda x, y: circle(x, y + 6, 9), 28), shirt.shape).buffer(-6), BUTTER))
    yield shirt.collar(MINT)
