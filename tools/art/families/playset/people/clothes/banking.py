"""Clothes for the bank, on both sides of the law."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=SEA, sleeves=CHINA, cuffs=BUTTER, skirt=0.4, flare=5, skirt_colour=NAVY, trousers=LILAC, shoes=NAVY)
def tellers_suit(shirt):
    yield shirt.cloth((shirt.vee(), CHINA), (below(shirt.body.hip - 8), NAVY))
    yield shirt.buttons(BUTTER, x=FRONT + 3, top=0.56)
    yield solid(moved(bow(), FRONT + 1, shirt.body.neck + 23), BUTTER, rim=(-1, -2.5))


@outfit(top=PLUM, cuffs=CREAM, trousers=PLUM, shoes=COCOA)
def pinstripe_suit(shirt):
    y = shirt.level(0.7)
    yield shirt.cloth((columns(3, *range(-66, 80, 15)), LILAC), (shirt.vee(0.6, 24), CREAM))
    yield solid(moved(bow(), FRONT + 1, shirt.body.neck + 23), CHERRY, rim=(-1, -2.5))
    yield flat(line(3.5, (FRONT + 2, y), (FRONT + 13, y + 11), (FRONT + 24, y)) | circle(FRONT + 24, y, 6), BUTTER)


@outfit(top=COBALT, cuffs=BUTTER, trousers=NAVY, shoes=MIDNIGHT)
def guards_uniform(shirt):
    yield shirt.cloth((rows(11, shirt.level(0.88)), MIDNIGHT))
    yield shirt.collar(NAVY), shirt.buttons(BUTTER, x=FRONT - 6, count=2)
    yield flat(star(FRONT + 17, shirt.level(0.45), 9), BUTTER)


@outfit(top=CREAM, hoops=MIDNIGHT, trousers=MIDNIGHT, shoes=PLUM)
def burglars_stripes(shirt):
    yield shirt.cloth((shirt.stripes(), MIDNIGHT))
