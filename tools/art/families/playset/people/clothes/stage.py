"""Costumes from the theatre."""

from kit import *

from .._outfit import *
from .._tailor import outfit

VELVET = "#D9505F"


def cloak(colour):
    def draw(body, sitting):
        hem = body.hip + 12 if sitting else body.hip * 0.3
        top, side = body.neck + 10, body.waist
        return solid(blob((-body.chest, top), (-side - 22, body.middle), (-side - 34, hem - 4), (0, hem), (side + 28, hem - 4),
                          (side + 18, body.middle), (body.chest, top)), behind(colour))
    return draw


@outfit(top=NAVY, cuffs=CREAM, trousers=NAVY, shoes=CORAL, back=cloak(VELVET))
def conjurers_tailcoat(shirt):
    yield shirt.cloth((shirt.vee(0.9, 36), BUTTER), (shirt.vee(0.8, 26), CREAM), (rows(13, shirt.hem - 12), VELVET))
    yield solid(moved(bow(), FRONT + 1, shirt.body.neck + 23), VELVET, rim=(-1, -2.5))


@outfit(top=STEEL, cuffs=SLATE, hoops=shade(STEEL, 0.6), trousers=STEEL, shoes=SLATE, boots=True)
def tin_armour(shirt):
    yield shirt.cloth((shirt.opening(21), COBALT), (rows(10, shirt.hem - 14), WALNUT))
    yield shirt.emblem(flat(star(0, -4, 14), BUTTER))


@outfit(top=VELVET, cuffs=CHINA, puffy=5, skirt=0.7, flare=24, trim=CHINA, shoes=BUTTER, back=cloak(PLUM))
def royal_robe(shirt):
    fur = shirt.opening(11) | shirt.neckline(34)
    yield shirt.cloth((fur, CHINA))
    yield shirt.buttons(INK, x=FRONT + 2, top=0.4)


@outfit(top=CORAL, cuffs=BUTTER, skirt=0.3, flare=10, trousers=NAVY, shoes=COCOA, boots=True)
def buccaneers_coat(shirt):
    yield shirt.cloth((shirt.opening(17), CREAM), (shirt.opening(17) & shirt.stripes(), NAVY),
                      (rows(12, shirt.level(0.84)), COCOA))
    yield flat(moved(slab(9, -8, 8, 3), FRONT + 2, shirt.level(0.84)), BUTTER)


@outfit(top=MINT, cuffs=PLUM, hoops=light(MINT, 0.5), puffy=4, trousers=MINT, shoes=PLUM, boots=True)
def martian_suit(shirt):
    yield shirt.cloth((shirt.neckline(30), PLUM), (rows(10, shirt.hem - 13), PLUM))
    yield shirt.emblem(flat(circle(0, 2, 12), BUTTER), flat(line(4, (-19, 9), (0, 4), (19, -5)), CORAL))


def fish_scale(x, y):
    return ring(x, y, 7, 3) & below(y)


def fin(body, sitting):
    x, y = -body.waist - 8, body.hip + 10 if sitting else -22
    return solid(leaf((x + 20, y), (x - 46, y - 40), 32) | leaf((x + 20, y), (x - 50, y + 12), 28), behind(MINT))


@outfit(top=SEA, sleeves=PINK, sleeve_length=0.24, puffy=6, skirt=TO_THE_FLOOR, flare=2, frills=MINT, shoes=SEA, back=fin,
        on_lap=lambda lap: [(lap.scattered(fish_scale), MINT)])
def mermaid_costume(shirt):
    waist = shirt.level(0.68)
    yield shirt.cloth((above(waist), PINK), (whole_ones(shirt.scattered(fish_scale), below(waist + 6)), MINT),
                      (rows(8, waist), CREAM))
    yield shirt.emblem(flat(star(0, -8, 11), CREAM))


def diamond(x, y):
    return polygon((x, y - 10), (x + 7, y), (x, y + 10), (x - 7, y), radius=1)


@outfit(top=BUTTER, sleeves=CORAL, cuffs=CREAM, puffy=7, trousers=SEA, shoes=CORAL)
def harlequin_suit(shirt):
    yield shirt.cloth((shirt.scattered(diamond), PLUM))
    yield solid(dots(11, *((FRONT + x, shirt.body.neck + 20 - abs(x) * 0.25) for x in range(-30, 31, 15))), CREAM, rim=(-1, -3))


def wings(body, _):
    feathers = union(*(leaf((20, body.neck + 46), (body.chest + reach, body.neck + drop), 26)
                       for reach, drop in ((52, 4), (54, 34), (40, 62))))
    return solid(pair(feathers), behind(CHINA))


@outfit(top=LILAC, sleeve_length=0.24, puffy=5, skirt=0.24, flare=36, frills=CHINA, trousers=CHINA, shoes=ROSE, back=wings)
def swan_costume(shirt):
    yield shirt.cloth((shirt.neckline(), CHINA), (rows(8, shirt.level(0.8)), CHINA))
    yield shirt.emblem(flat(heart(0, -2, 10), CHINA))
