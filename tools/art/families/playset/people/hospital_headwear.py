"""Caps, bandages and plasters."""

from kit import *

from ...hospital._parts import plaster
from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead


@headwear
def scrub_cap(worn):
    dome = DOME & brow(-92)
    yield on_the_forehead(worn, dome)
    yield solid(leaf((-72, -100), (-104, -116), 18) | leaf((-72, -98), (-100, -84), 18), BUTTER)
    yield solid(rounded(dome, 4), SEA, (band(-99, 15), BUTTER), (union(heart(-32, -122, 9), heart(4, -132, 9), heart(40, -121, 9)), CREAM))


@headwear
def head_bandage(worn):
    dome = DOME & brow(-90)
    yield on_the_forehead(worn, dome)
    yield solid(leaf((70, -112), (92, -144), 20) | leaf((70, -112), (108, -112), 20), CHINA)
    yield solid(rounded(dome, 4), CHINA, (line(3, (-80, -100), (0, -116), (60, -140)) | line(3, (-50, -140), (10, -112), (84, -102)), shade(CREAM, 0.6)))
    yield plaster(-30, -108, 0.55, 15, CORAL)


@headwear
def ice_bag(worn):
    yield solid(tub(20, 11, -186, -160, 5), CREAM)
    yield solid(blob((-50, -120), (-40, -152), (2, -168), (44, -152), (54, -120), (2, -122)), SKY)
    yield flat(union(*(line(4, polar(2, -143, 13, turn), polar(2, -143, 13, turn + 180)) for turn in (0, 60, 120))), CHINA)


@headwear
def face_mask(worn):
    if worn:
        yield flat(line(3, (-28, -26), (-70, -42)) | line(3, (-26, -2), (-66, -24)) | line(3, (54, -26), (73, -40)), CHINA)
    yield solid(pillow(-32, -33, 58, 11, 17, 3), MINT), flat(line(4, (-2, -16), (13, -7), (28, -16)), CHINA)


@headwear
def nose_plaster(worn):
    return plaster(14, -27, 0.78, -10, AMBER)
