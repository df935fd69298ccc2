"""Hats for riders, their horses, and farmers."""

from kit import *

from ._headwear import headwear
from ._outfit import NAVY
from .hats import band, brow, on_the_forehead


def _riding_helmet(worn, colour):
    dome = ellipse(2, -96, 84, 66) & brow(-94)
    yield on_the_forehead(worn, dome)
    yield solid(circle(2, -164, 9), BUTTER), solid(rounded(dome, 4), colour, (band(-104, 9), CREAM))
    yield solid(blob((30, -102), (70, -108), (102, -98), (98, -90), (62, -89), (34, -93)), behind(colour), rim=(-2, -4))
    yield shine(colour, (-52, -126), (-30, -146), width=7)


@headwear
def navy_riding_helmet(worn):
    return _riding_helmet(worn, NAVY)


@headwear
def rose_riding_helmet(worn):
    return _riding_helmet(worn, ROSE)


@headwear
def show_plume(_):
    for turn, colour in ((-30, ROSE), (30, SKY), (0, BUTTER)):
        yield solid(leaf((2, -126), polar(2, -126, 130, turn), 46), colour)
    yield solid(slab(30, -140, -112, 12), PLUM), flat(circle(0, -127, 7), BUTTER)


def _horn(base, stripes):
    """Between two flowers."""
    horn = polygon((-22, -116), (26, -116), (2, -250), radius=5)
    bands = [(turned(rows(17, -132 - 26 * index), -14, (2, -132 - 26 * index)) & horn, colour) for index, colour in enumerate(stripes)]
    yield solid(horn, base, *bands, rim=(-4, -3))
    yield solid(blossom(-30, -116, 22), ROSE), solid(blossom(34, -116, 22), SKY), flat(dots(6, (-30, -117), (34, -117)), BUTTER)


@headwear
def rainbow_horn(_):
    return _horn(CHINA, (CORAL, AMBER, BUTTER, LEAF, SKY))


@headwear
def moon_horn(_):
    return _horn(BUTTER, (PLUM, LILAC, PLUM, LILAC, PLUM))


@headwear
def farmers_hat(worn):
    brim = ellipse(2, -104, 112, 19) | union(*(line(5, (2 + side * 104, -104), (2 + side * 122, y)) for side in (-1, 1) for y in (-112, -98)))
    yield on_the_forehead(worn, brim)
    yield solid(brim, BUTTER, rim=(-2, -5))
    yield solid(moved(tub(46, 64, -172, -104, 20), 2, 0), BUTTER, (band(-116, 18, 4), CHERRY), rim=(-6, -2))
    yield flat(line(4, (40, -122), (66, -176)), OAK), solid(leaf((62, -168), (80, -206), 15), SAND)
