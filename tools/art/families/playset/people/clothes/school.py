"""Clothes for school."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=SKY, cuffs=CREAM, puffy=2, skirt=0.3, flare=12, trousers=PLUM, shoes=CORAL)
def painting_smock(shirt):
    blots = ((-16, 0.55, CORAL), (22, 0.7, BUTTER), (-4, 0.95, LEAF), (26, 1.02, PINK))
    yield shirt.cloth(*((blossom(FRONT + x, shirt.level(part), 9, 6), colour) for x, part, colour in blots))
    yield shirt.collar(CREAM)
    yield solid(moved(scaled(bow(), 0.8), FRONT, shirt.body.neck + 24), CORAL, rim=(-1, -2))


@outfit(top=LEAF, sleeves=CREAM, cuffs=CREAM, trousers=TWEED, shoes=WALNUT)
def teachers_vest(shirt):
    y = shirt.level(0.66)
    diamonds = union(*(polygon((x, y - 17), (x + 11, y), (x, y + 17), (x - 11, y), radius=2) for x in range(FRONT - 66, 90, 22)))
    yield shirt.cloth((diamonds, BUTTER), (shirt.vee(0.45, 26), CREAM), (below(shirt.hem - 13), PINE))
    yield solid(moved(bow(), FRONT, shirt.body.neck + 20), CORAL, rim=(-1, -2))


@outfit(top=ORANGE, cuffs=CREAM, trousers=SEA, shorts=True, socks=CREAM, shoes=BUTTER)
def sports_day_kit(shirt):
    yield shirt.cloth((shirt.neckline(), CREAM))
    yield shirt.emblem(flat(slab(19, -14, 20, 5), CREAM), flat(bent_line(5, (-7, -5), (7, -5), (-2, 12)), SEA))


@outfit(top=CHINA, cuffs=LILAC, skirt=0.45, flare=8, trousers=PLUM, shoes=LEAF, boots=True)
def lab_coat(shirt):
    flask = polygon((-4, -12), (4, -12), (4, -3), (12, 11), (-12, 11), (-4, -3), radius=2)
    yield shirt.cloth((shirt.vee(0.4, 18), LILAC))
    yield shirt.buttons(LILAC, top=0.5)
    yield flat(moved(flask, FRONT + 20, shirt.level(0.62)), LEAF)
