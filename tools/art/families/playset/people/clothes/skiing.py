"""Clothes for the ski slope."""

from kit import *

from ..._snow import flake
from .._outfit import *
from .._tailor import outfit


@outfit(top=ORANGE, puffy=3, cuffs=BUTTER, hoops=BUTTER, trousers=PLUM, shoes=SEA, boots=True)
def ski_racer(shirt):
    yield shirt.cloth((shirt.bib(0.3), CHINA))
    yield shirt.emblem(flat(bent_line(6, (-9, -12), (9, -12), (-2, 13)), PLUM))


@outfit(top=SEA, cuffs=CREAM, hoops=CREAM, trousers=CHERRY, shoes=TWEED, boots=True)
def snowflake_knit(shirt):
    yield shirt.cloth((rows(6, shirt.level(0.27), shirt.level(0.8)), CREAM))
    yield shirt.emblem(flat(flake(0, 0, 19), CREAM))
    yield solid(line(17, (FRONT - 24, shirt.body.neck + 9), (FRONT - 2, shirt.body.neck + 15),
                     (FRONT + 20, shirt.body.neck + 9)), CREAM)


@outfit(top=ROSE, puffy=6, cuffs=CHINA, hoops=shade(ROSE, 0.5), trousers=MINT, shoes=CHINA, boots=True, back=hood(CHINA))
def puffer_jacket(shirt):
    seams = union(*(line(3.5, (-70, y - 4), (0, y + 3), (70, y - 4)) for y in map(shirt.level, (0.36, 0.56, 0.76))))
    yield shirt.cloth((seams, shade(ROSE)), (shirt.opening(2.5), BUTTER))
