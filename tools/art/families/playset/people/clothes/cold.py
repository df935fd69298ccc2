"""Clothes for rain and snow. Each function paints the top; the tailor cuts all the rest."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=BUTTER, skirt=0.26, flare=12, trousers=NAVY, shoes=CORAL, boots=True, back=hood(BUTTER))
def raincoat(shirt):
    yield shirt.cloth((shirt.opening(1.8), shade(BUTTER)))
    yield shirt.mark(union(*(line(6, (FRONT - 5, y), (FRONT + 11, y)) for y in map(shirt.level, (0.38, 0.58, 0.78)))), SEA)
    yield shirt.collar(light(BUTTER))


@outfit(top=SKY, puffy=5, cuffs=CORAL, hoops=shade(SKY, 0.5), trousers=SKY, shoes=CORAL, boots=True, back=hood(CREAM))
def snowsuit(shirt):
    seams = union(*(line(3.5, (-70, y - 4), (0, y + 3), (70, y - 4)) for y in map(shirt.level, (0.56, 0.76))))
    yield shirt.cloth((seams, shade(SKY)), (rows(15, shirt.level(0.36)), CORAL), (shirt.opening(2.5), CREAM))
    yield solid(dots(11, *((FRONT - 1 + x, shirt.body.neck + 17 - abs(x) * 0.3) for x in (-28, -14, 0, 14, 28))), CREAM,
                rim=(-1, -3))


@outfit(top=CHERRY, cuffs=CREAM, skirt=0.3, flare=13, trim=CREAM, trousers=PLUM, shoes=TWEED, boots=True)
def winter_coat(shirt):
    y = shirt.body.neck
    yield shirt.cloth()
    yield shirt.mark(dots(4, *((FRONT + x, shirt.level(part)) for x in (-3, 17) for part in (0.55, 0.76))), BUTTER)
    yield solid(line(17, (FRONT - 20, y + 20), (FRONT - 23, shirt.level(0.62))), PINE,
                (rows(6, shirt.level(0.44), shirt.level(0.57)), CREAM), rim=(-2, -3))
    yield solid(line(19, (FRONT - 32, y + 9), (FRONT - 2, y + 19), (FRONT + 25, y + 9)), PINE, rim=(-1, -4))
