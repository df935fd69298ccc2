"""Clothes that fit babies only."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(for_babies=True, top=BUTTER, cuffs=CREAM, trousers=BUTTER, shoes=CREAM)
def dotty_romper(shirt):
    yield shirt.cloth((dots(4, (-16, -70), (7, -72), (28, -69), (-26, -54), (-4, -55), (19, -54)), CREAM))


@outfit(for_babies=True, top=MINT, sleeve_length=SHORT, trousers=MINT, shoes=CORAL)
def bib_romper(shirt):
    yield shirt.cloth()
    yield solid(ellipse(FRONT - 1, shirt.body.neck + 20, 24, 25) & below(shirt.body.neck), CREAM, rim=(-1, -3))
    yield flat(heart(FRONT - 1, shirt.body.neck + 29, 8), CORAL)


@outfit(for_babies=True, top=ROSE, cuffs=CREAM, trousers=LILAC, shoes=BUTTER)
def striped_romper(shirt):
    yield shirt.cloth((rows(7, -73, -57), CREAM))


def bobtail(body, _):
    return solid(circle(-body.waist - 5, body.hip + 6, 13), CREAM)


@outfit(for_babies=True, top=OAK, puffy=3, cuffs=DOUGH, trousers=OAK, shoes=DOUGH, back=bobtail)
def bear_suit(shirt):
    yield shirt.cloth((ellipse(FRONT, -62, 22, 17), DOUGH))
    yield flat(ellipse(FRONT, -59, 6, 4.5) | dots(2.4, (FRONT - 7, -66), (FRONT, -69), (FRONT + 7, -66)), WALNUT)


def ladybird_wings(body, _):
    for side in (-1, 1):
        yield solid(ellipse(side * 44, body.neck + 22, 26, 15, -side * 24), GLASS)


@outfit(for_babies=True, top=CHERRY, sleeves=MIDNIGHT, trousers=MIDNIGHT, shoes=CHERRY, back=ladybird_wings)
def ladybird_suit(shirt):
    yield shirt.cloth((shirt.opening(1.6) | dots(5.5, (-10, -71), (-20, -55), (23, -70), (27, -54)), MIDNIGHT))


@outfit(for_babies=True, top=SKY, sleeve_length=0.2, puffy=3, skirt=0.3, flare=10, frills=CREAM, socks=CREAM, sock_height=10,
        shoes=CORAL)
def baby_frock(shirt):
    yield shirt.cloth()
    yield flat(blossom(FRONT, -62, 10), CREAM)
    yield flat(circle(FRONT, -62, 3.6), BUTTER)
    yield shirt.collar(CREAM)
