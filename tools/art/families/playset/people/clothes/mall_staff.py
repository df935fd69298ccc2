"""Clothes of the mall's ground floor."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=CREAM, sleeve_length=SHORT, trousers=DENIM, shoes=CORAL)
def grocers_apron(shirt):
    yield shirt.cloth((shirt.bib(0.32) | below(shirt.level(0.7)), LEAF))
    yield shirt.emblem(flat(rounded(pair(ellipse(4.5, 2, 9, 11, 8)), 2), CHERRY), flat(leaf((1, -10), (11, -15), 6), CREAM))
    yield shirt.collar(CORAL)


@outfit(top=SKY, cuffs=NAVY, trousers=NAVY, shoes=MIDNIGHT)
def mall_guards_uniform(shirt):
    tie = taper(7, 13, (FRONT, shirt.body.neck + 20), (FRONT + 2, shirt.level(0.62)))
    yield shirt.cloth((rows(10, shirt.level(0.88)), NAVY), (tie, NAVY))
    yield flat(star(FRONT - 22, shirt.level(0.46), 10), BUTTER)
    yield shirt.collar(CHINA)


@outfit(top=ORANGE, sleeve_length=SHORT, trousers=SEA, shorts=True, shoes=PLUM, socks=CREAM)
def robot_shirt(shirt):
    yield shirt.cloth()
    yield shirt.emblem(flat(pillow(-17, -9, 17, 17, 7) | line(3, (0, -9), (0, -16)) | circle(0, -18, 4), CREAM),
                       flat(dots(3.4, (-7, 1), (7, 1)) | line(3, (-5, 10), (5, 10)), PLUM))
