"""The studio's wigs and false faces."""

from kit import *

from ._head import NOSE
from ._headwear import headwear
from .hats import DOME, brow, on_the_forehead
from .masks import spectacles


@headwear
def rainbow_wig(worn):
    yield solid(ellipse(2, -116, 78, 46) & brow(-98), BUTTER)
    for turn, colour in zip(range(-96, 97, 32), (CHERRY, ORANGE, BUTTER, LEAF, SKY, LILAC, ROSE)):
        x, y = polar(2, -84, 72 if abs(turn) < 90 else 82, turn)
        yield solid(blossom(x, y, 36 if abs(turn) < 90 else 28, 6), colour)


@headwear
def ice_cream_wig(worn):
    yield on_the_forehead(worn, DOME & brow(-92))
    yield solid(circle(8, -232, 13), CHERRY), solid(ellipse(6, -200, 42, 25), CREAM), solid(ellipse(0, -166, 64, 30), MINT)
    yield solid(rounded(DOME & brow(-96) | dots(17, *((x, -106) for x in range(-42, 60, 30))) | dots(24, (-72, -84), (76, -84)), 2), PINK)


@headwear
def mop_wig(worn):
    cap = DOME & brow(-94)
    strands = union(*(line(17, (2 + side * (x - 26), -128), (2 + side * x, -92), (2 + side * (x + 2), end)) for side in (-1, 1) for x, end in ((72, -34), (88, -46))))
    yield on_the_forehead(worn, cap), solid(strands, behind(ORANGE))
    yield solid(cap | dots(10, *((x, -99) for x in range(-52, 60, 18))), ORANGE, (columns(3.5, *range(-43, 60, 18)) & below(-126), shade(ORANGE)))
    yield solid(moved(pair(polygon((0, 0), (32, -18), (32, 18), radius=6)) | circle(0, 0, 9), 2, -152), SEA)


@headwear
def nose_disguise(worn):
    x, y = NOSE
    yield spectacles(worn, circle(0, 0, 21), SLATE), solid(pair(leaf((x + 6, -74), (x + 52, -78), 16), x - 3), COCOA)
    yield solid(pair(leaf((x, y + 12), (x + 44, y + 18), 19), x), COCOA), solid(ellipse(x, y - 2, 16, 17), PINK)


@headwear
def false_trunk(worn):
    x, y = NOSE
    yield flat(line(4, (x, y), (-70, y - 6)) | line(4, (x, y), (72, y - 6)), PLUM) if worn else []
    yield solid(pair(taper(11, 5, (x + 14, y + 8), (x + 28, y + 20), (x + 40, y + 16)), x), CREAM)
    yield solid(taper(36, 19, (x, y + 2), (x + 4, y + 40), (x + 30, y + 54), (x + 46, y + 36)), LILAC, (rows(3.5, y + 14, y + 25), shade(LILAC)))


@headwear
def false_beak(worn):
    x, y = NOSE
    yield flat(line(4, (x, y + 6), (-70, y - 4)) | line(4, (x, y + 6), (72, y - 4)), PLUM) if worn else []
    yield solid(ellipse(x + 4, y + 24, 28, 13), ORANGE), solid(ellipse(x + 6, y + 13, 40, 12) | ellipse(x, y + 4, 18, 13), BUTTER)
    yield flat(dots(2.6, (x - 5, y + 2), (x + 7, y + 2)), shade(BUTTER, 2))
