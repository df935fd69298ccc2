"""Clothes of the food factory."""

from kit import *

from ...factory_goods import jumbo_face
from .._outfit import *
from .._tailor import outfit


@outfit(top=CREAM, cuffs=SEA, trousers=SEA, shoes=BUTTER)
def factory_overalls(shirt):
    yield shirt.cloth((shirt.bib(0.3) | below(shirt.level(0.72)), SEA))
    yield shirt.emblem(jumbo_face(0, 2, 21))


@outfit(top=CHINA, cuffs=PLUM, trousers=PLUM, shoes=WALNUT)
def tasters_coat(shirt):
    yield shirt.cloth((shirt.vee(0.62, 28), ROSE))
    yield shirt.buttons(PLUM, top=0.7, count=2)
    yield shirt.collar(PLUM)


@outfit(top=BUTTER, sleeve_length=SHORT, trousers=SKY, shorts=True, shoes=CORAL, socks=CREAM)
def jam_stained_shirt(shirt):
    splats = blossom(FRONT + 6, shirt.level(0.5), 15, 6) | dots(5, (FRONT - 18, shirt.level(0.72)), (FRONT + 14, shirt.level(0.82)))
    yield shirt.cloth((splats, "#D9475A"))
