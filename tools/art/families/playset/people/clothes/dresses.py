"""Dresses."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CORAL, sleeve_length=SHORT, cuffs=CREAM, skirt=0.42, shoes=PLUM,
        on_lap=lambda lap: [(lap.scattered(polka_dot), DOUGH)])
def dotty_dress(shirt):
    yield shirt.cloth((shirt.scattered(polka_dot), DOUGH))
    yield shirt.collar(CREAM)


def apron_on(lap):
    return [(pillow(-lap.body.waist * 0.5, lap.body.hip - 60, lap.body.knee + 4, lap.body.hip + 6, radius=15), CREAM)]


@outfit(top=HEATHER, cuffs=CREAM, skirt=0.48, flare=12, shoes=SEA, on_lap=apron_on)
def apron_dress(shirt):
    waist, half_width = shirt.level(0.66), shirt.body.waist * 0.72
    skirt = pillow(FRONT - half_width, waist, FRONT + half_width + 3, shirt.hem - 13, radius=15, bulge=2)
    yield shirt.cloth((shirt.bib(0.3) & above(waist + 9) | skirt | rows(8, waist + 4), CREAM))
    yield flat(heart(FRONT, shirt.level(0.5), 9), ROSE)


def twinkle(x, y):
    return star(x, y, 5.5)


@outfit(top=MINT, sleeves=light(MINT, 0.6), sleeve_length=0.24, puffy=9, skirt=TO_THE_FLOOR, flare=38, frills=CREAM, shoes=MINT,
        on_lap=lambda lap: [(lap.scattered(twinkle, 34), BULB)])
def ball_gown(shirt):
    waist = shirt.level(0.7)
    yield shirt.cloth((above(waist), SEA), (whole_ones(shirt.scattered(twinkle, 34), below(waist + 14)), BULB),
                      (shirt.neckline(27), CREAM), (rows(10, waist), ROSE))
    yield solid(moved(bow(), FRONT + 4, waist), ROSE, rim=(-1, -2.5))
