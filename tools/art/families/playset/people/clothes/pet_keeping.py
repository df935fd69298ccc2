"""Clothes for those who look after pets."""

from kit import *

from ....pet_shop._paws import paw
from .._outfit import *
from .._tailor import outfit


@outfit(top=BUTTER, sleeve_length=SHORT, trousers=DENIM, shoes=CORAL)
def pet_shop_apron(shirt):
    yield shirt.cloth((shirt.bib(0.3) | below(shirt.level(0.78)), PINE))
    yield shirt.emblem(flat(paw(0, 4, 13), CREAM))


@outfit(top=PINK, cuffs=ROSE, trousers=SEA, shorts=True, shoes=BUTTER, boots=True)
def paw_jumper(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: paw(x, y, 8), 26), PLUM))
