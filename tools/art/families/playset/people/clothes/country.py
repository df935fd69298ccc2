"""Clothes for the stable and the farm."""

from kit import *

from ....stable._marks import horseshoe
from .._outfit import *
from .._tailor import outfit


@outfit(top=CHERRY, cuffs=NAVY, trousers=CREAM, shoes=COCOA, boots=True)
def riding_jacket(shirt):
    yield shirt.cloth((shirt.vee(0.45, 22), CHINA))
    yield shirt.buttons(BUTTER, top=0.52, count=2), shirt.collar(NAVY)


@outfit(top=PINE, sleeves=DOUGH, trousers=TWEED, shoes=COCOA, boots=True)
def grooms_waistcoat(shirt):
    yield shirt.cloth((rows(3, *(shirt.level(part) for part in (0.3, 0.5, 0.7, 0.9))), shade(PINE, 0.7)), (shirt.vee(0.36, 22), DOUGH))
    yield shirt.emblem(flat(horseshoe(14, 4, 9), BUTTER))


@outfit(top=CORAL, hoops=CREAM, trousers=PINE, shoes=BUTTER, boots=True)
def farmers_overalls(shirt):
    checks = columns(6, *range(-60, 80, 18)) | rows(6, *range(int(shirt.body.neck), int(shirt.hem), 18))
    yield shirt.cloth((checks, light(CORAL, 0.5)), (shirt.bib(0.38) | below(shirt.level(0.8)), PINE))
    yield shirt.emblem(moved([flat(blossom(0, 0, 10, 8), BUTTER), flat(circle(0, 0, 4), WALNUT)], 0, 10))


@outfit(top=BUTTER, sleeve_length=SHORT, skirt=0.42, trim=LEAF, shoes=CHERRY, boots=True)
def cherry_smock(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: dots(3.6, (x - 4, y), (x + 4, y + 2)), 26), CHERRY)), shirt.collar(CHINA)
