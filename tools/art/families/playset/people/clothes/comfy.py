"""Clothes for a day at home."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=BUTTER, sleeve_length=SHORT, trousers=SEA, shoes=CORAL)
def dungarees(shirt):
    spread = shirt.body.chest * 0.56 - 7
    yield shirt.cloth((rounded(shirt.bib(0.34) | below(shirt.level(0.68)), 3), SEA))
    yield flat(dots(4, *((FRONT + side * spread, shirt.level(0.34) + 8) for side in (-1, 1))), BUTTER)
    yield flat(pocket(FRONT, shirt.level(0.64)), light(SEA, 0.28))


@outfit(top=ORANGE, cuffs=AMBER, trousers=DENIM, shoes=CREAM, back=hood(ORANGE))
def hoodie(shirt):
    y = shirt.body.neck
    yield shirt.cloth((shirt.neckline(27), AMBER))
    yield flat(moved(tub(17, 25, shirt.hem - 40, shirt.hem - 15, radius=6), FRONT, 0), AMBER)
    yield flat(line(4, (FRONT - 9, y + 22), (FRONT - 11, y + 46)) | line(4, (FRONT + 10, y + 22), (FRONT + 12, y + 42)), CREAM)


@outfit(top=LILAC, cuffs=CREAM, trousers=LILAC, shoes=PINK)
def pyjamas(shirt):
    yield shirt.cloth()
    yield shirt.emblem(flat(rounded(circle(-2, 5, 18) - circle(8, -1, 14), 1.5) | star(15, -4, 7), BULB))
    yield shirt.collar(CREAM)
