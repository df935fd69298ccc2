"""What is worn on the head in the harbour."""

from kit import *

from ...harbour._harbour import GOLD, NAVY, anchor_shape, bright_eye, fish_shape
from ._headwear import headwear


@headwear
def skippers_cap(worn):
    yield solid(rounded(ellipse(0, -138, 88, 28, -4) | pillow(-70, -134, 74, -94, 4), 5), CHINA, (below(-114), NAVY))
    yield solid(blob((0, -98), (60, -104), (104, -96), (96, -85), (40, -86)), NAVY, rim=(-2, -4))
    yield flat(moved(scaled(anchor_shape(), 0.42), 22, -136), GOLD)


@headwear
def souwester(worn):
    yield solid(ellipse(2, -106, 70, 56) & above(-100), BUTTER, (rows(10, -116), ORANGE))
    yield solid(blob((-102, -70), (-72, -106), (2, -112), (74, -112), (98, -100), (70, -92), (0, -92), (-60, -86)), BUTTER)


@headwear
def fish_bonnet(worn):
    yield solid(blob((-30, -150), (-14, -184), (30, -176), (40, -150)), ORANGE)
    yield solid(moved(fish_shape(74, 36), 8, -126), SKY, (below(-108), CREAM), (left_of(-66), ORANGE)), bright_eye(52, -134, 8)
    yield solid(leaf((14, -122), (-18, -110), 20), ORANGE)
