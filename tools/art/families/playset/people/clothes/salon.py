"""Clothes from the mall's top floor."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CREAM, sleeve_length=SHORT, trousers=PLUM, shoes=CORAL)
def stylists_apron(shirt):
    yield shirt.cloth((shirt.bib(0.36) | below(shirt.level(0.72)), CORAL))
    yield shirt.emblem(flat(pair(ring(7, 13, 4.5, 3.4) | line(3.6, (5, 8), (-8, -11))), CREAM))


@outfit(top=LILAC, puffy=5, skirt=0.4, flare=16, trousers=TWEED, shoes=COCOA, trim=CREAM, on_lap=lambda lap: [(lap.scattered(polka_dot, 30), CREAM)])
def salon_cape(shirt):
    yield shirt.cloth((shirt.scattered(polka_dot, 30), CREAM), (shirt.neckline(22), CREAM))


@outfit(top=SEA, sleeves=BUTTER, cuffs=SEA, trousers=NAVY, shorts=True, shoes=CHERRY, socks=CREAM)
def arcade_jacket(shirt):
    yield shirt.cloth((below(shirt.hem - 12), BUTTER), (shirt.neckline(18), BUTTER))
    yield shirt.emblem(flat(polygon((6, -17), (-11, 3), (-1, 3), (-5, 18), (12, -3), (2, -3), radius=1), CREAM))
