"""Clothes that fit babies only."""

from kit import *

from ._bodies import BABY
from ._tailor import FRONT, KNEE, outfit

BABIES = {"baby": BABY}


@outfit(bodies=BABIES, top=BUTTER, cuffs=CREAM, trousers=BUTTER, shoes=CREAM)
def dotty_romper(shirt):
    yield shirt.cloth((dots(4, (-16, -70), (7, -72), (28, -69), (-26, -54), (-4, -55), (19, -54)), CREAM))


@outfit(bodies=BABIES, top=MINT, sleeve_length=KNEE, trousers=MINT, shoes=CORAL)
def bib_romper(shirt):
    yield shirt.cloth()
    yield solid(ellipse(FRONT - 1, shirt.body.neck + 20, 24, 25) & below(shirt.body.neck), CREAM, rim=(-1, -3))
    yield flat(heart(FRONT - 1, shirt.body.neck + 29, 8), CORAL)


@outfit(bodies=BABIES, top=ROSE, cuffs=CREAM, trousers=LILAC, shoes=BUTTER)
def striped_romper(shirt):
    yield shirt.cloth((rows(7, -73, -57), CREAM))
