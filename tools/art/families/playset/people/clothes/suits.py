"""Clothes for a feast."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=DENIM, sleeves=CREAM, cuffs=DOUGH, trousers=TWEED, shoes=NAVY)
def waistcoat(shirt):
    yield shirt.cloth((shirt.vee(), CREAM))
    yield shirt.buttons(BUTTER, x=FRONT + 3, top=0.56)
    yield solid(moved(bow(), FRONT + 1, shirt.body.neck + 23), CORAL, rim=(-1, -2.5))


@outfit(top=SLATE, cuffs=CREAM, trousers=SLATE, shoes=WALNUT)
def smart_suit(shirt):
    y = shirt.body.neck
    tie = taper(7, 13, (FRONT + 1, y + 20), (FRONT + 2, shirt.level(0.52))) | circle(FRONT + 1, y + 18, 6)
    yield shirt.cloth((shirt.vee(0.86, 36), light(SLATE, 0.18)), (shirt.vee(0.74, 24), CREAM))
    yield solid(tie, CORAL, rim=(-1.5, -2))
    yield flat(blossom(FRONT + 24, shirt.level(0.42), 8), PINK)


@outfit(top=AMBER, cuffs=PLUM, skirt=0.34, flare=6, trim=PLUM, trousers=CREAM, shoes=PLUM)
def festive_tunic(shirt):
    yoke = shirt.neckline() | line(17, (FRONT, shirt.body.neck), (FRONT + 1, shirt.level(0.56)))
    yield shirt.cloth((whole_ones(shirt.scattered(lambda x, y: blossom(x, y, 5.5, 4), 28), shirt.shape - yoke.buffer(2)), DOUGH),
                      (yoke, PLUM))
    yield flat(dots(3, *((FRONT + 0.5, shirt.level(part)) for part in (0.3, 0.42, 0.54))), BUTTER)
