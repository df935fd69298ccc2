"""Clothes for work."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CHINA, skirt=0.3, flare=7, trousers=MINT, shoes=SKY)
def doctors_coat(shirt):
    y, low = shirt.body.neck, shirt.level(0.5)
    yield shirt.cloth((shirt.opening(10), MINT))
    yield shirt.mark(pocket(FRONT + 26, shirt.level(0.95), half_width=10), GLASS)
    yield flat(line(4.5, (FRONT - 19, y + 8), (FRONT - 17, y + 32), (FRONT, y + 42), (FRONT + 18, y + 32), (FRONT + 20, y + 8))
               | line(4.5, (FRONT, y + 42), (FRONT + 3, low + 5), (FRONT + 17, low + 9)), SLATE)
    yield solid(circle(FRONT + 20, low + 8, 7.5), CORAL, rim=(-1, -2))


@outfit(top=NAVY, cuffs=BUTTER, puffy=2, trousers=NAVY, shoes=BUTTER, boots=True)
def fire_suit(shirt):
    bands = (shirt.level(0.62), shirt.level(0.84))
    flame = blob((0, -12), (8, -1), (6, 8), (0, 10), (-7, 7), (-8, -1), (-3, -3))
    yield shirt.cloth((rows(12, *bands), BUTTER), (rows(4, *bands), CHINA), (shirt.opening(2), MIDNIGHT))
    yield flat(moved(flame, FRONT + 17, shirt.level(0.4)), ORANGE)
    yield shirt.collar(CHERRY)


@outfit(top=CREAM, sleeve_length=LONG, cuffs=CORAL, trousers=SLATE, shoes=CORAL)
def chefs_jacket(shirt):
    y = shirt.body.neck
    yield shirt.cloth((below(shirt.level(0.76)), CORAL), (below(shirt.level(0.76)) & columns(6, *range(-57, 70, 16)), CREAM))
    yield flat(dots(3.6, *((FRONT + x, shirt.level(part)) for x in (-13, 15) for part in (0.46, 0.62))), SLATE)
    yield solid(line(12, (FRONT - 24, y + 10), (FRONT, y + 18), (FRONT + 22, y + 10))
                | leaf((FRONT, y + 18), (FRONT - 8, y + 37), 12)
                | leaf((FRONT, y + 18), (FRONT + 11, y + 36), 12), CORAL, rim=(-1, -2))
