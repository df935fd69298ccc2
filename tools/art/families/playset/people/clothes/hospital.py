"""What is worn in the hospital."""

from kit import *

from ....hospital._parts import plaster, tooth_shape
from .._outfit import *
from .._tailor import outfit


@outfit(top=SEA, sleeve_length=SHORT, cuffs=BUTTER, trousers=SEA, shoes=PINK)
def scrubs(shirt):
    yield shirt.cloth((shirt.vee(0.36, 26), BUTTER))
    yield moved(shirt.emblem(plaster(0, 0, 0.62)), 0, 10)


@outfit(top=PINK, sleeve_length=SHORT, cuffs=CHINA, trousers=CHINA, shoes=MINT)
def dentists_tunic(shirt):
    yield shirt.cloth()
    yield shirt.emblem(flat(tooth_shape(0, 6, 0.66), CHINA))
    yield shirt.collar(CHINA)


@outfit(top=light(SKY), sleeve_length=SHORT, cuffs=CREAM, skirt=0.4, flare=10, shoes=BUTTER)
def patients_gown(shirt):
    yield shirt.cloth((shirt.scattered(lambda x, y: heart(x, y, 6), 28), CHINA), (shirt.neckline(), CREAM))
