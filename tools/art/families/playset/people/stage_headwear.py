"""Hats and masks from the theatre."""

from kit import *

from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_HOLES, at_both_eyes


@headwear
def plumed_helmet(worn):
    dome = rounded(DOME & brow(-92), 4)
    yield on_the_forehead(worn, dome)
    yield solid(taper(16, 30, (2, -150), (-10, -184), (-48, -186), (-66, -160)), CORAL)
    yield solid(dome, STEEL), solid(pillow(-46, -134, 76, -98, 16), shade(STEEL, 0.7))
    yield flat(union(*(line(5, (x, -124), (x, -110)) for x in (-6, 14, 34, 54))), SLATE), flat(circle(-32, -116, 7), BUTTER)


@headwear
def jesters_cap(worn):
    yield on_the_forehead(worn, DOME & brow(-94))
    for colour, points in ((SEA, ((2, -120), (4, -166), (14, -196))), (CORAL, ((-34, -116), (-76, -158), (-104, -132))),
                           (PLUM, ((38, -116), (80, -158), (108, -132)))):
        yield solid(taper(66, 12, *points) & brow(-100), colour), solid(circle(*points[-1], 11), BUTTER, rim=(-1, -3))
    yield solid(rounded(ellipse(2, -92, 84, 80) & band(-104, 22), 6), BUTTER, rim=(-2, -4))


@headwear
def princess_cone(worn):
    yield solid(taper(8, 34, (-4, -214), (-52, -190), (-74, -132)), light(PINK, 0.6))
    yield solid(polygon((-48, -112), (52, -112), (-4, -226), radius=5), PINK, rim=(-6, -2)), flat(star(2, -152, 13), CREAM)
    yield solid(line(16, (-50, -116), (2, -110), (54, -116)), BUTTER, rim=(-1, -4))


@headwear
def martian_feelers(worn):
    yield flat(pair(line(6, (28, -130), (36, -160), (52, -178)), 2), PLUM), solid(pair(circle(54, -182, 15), 2), LEAF)
    yield solid(line(12, (-58, -106), (2, -134), (62, -106)), PLUM, rim=(-1, -3))


@headwear
def disco_headphones(worn):
    yield solid(line(13, (-78, -70), (-56, -122), (2, -140), (60, -122), (82, -70)), SEA, rim=(-1, -3))
    yield solid(pair(pillow(68, -88, 98, -24, 14), 2), BUTTER), flat(pair(circle(85, -58, 6), 2), CORAL)


def _eye_mask(colour):
    return solid(rounded(at_both_eyes(ellipse(0, -2, 33, 27)), 4) - EYE_HOLES, colour, rim=(-1, -3))


@headwear
def sunny_mask(_):
    yield solid(union(*(leaf((11, -56), polar(11, -50, 78, turn), 22) for turn in range(-75, 76, 25))) - EYE_HOLES, ORANGE,
                rim=(-1, -2))
    yield _eye_mask(BUTTER)


@headwear
def stormy_mask(_):
    yield solid(dots(20, (-30, -76), (0, -86), (28, -86), (54, -74)) - EYE_HOLES, behind(SKY)), _eye_mask(SKY)
    yield flat(polygon((18, -112), (0, -82), (10, -82), (4, -60), (26, -90), (15, -90), radius=0).buffer(2), BUTTER)


@headwear
def moony_mask(_):
    yield _eye_mask(PLUM)
    yield solid(rounded(circle(11, -90, 22) - circle(22, -97, 17), 1.5), LAMPLIGHT, rim=(-1, -2))
    yield flat(star(-44, -66, 9) | star(66, -66, 9), LAMPLIGHT)


@drawing(frames=3)
def propeller_whirl(frame):
    """The blur that covers the blades of a worn propeller cap."""
    x = (-38, 4, 38)[frame]
    yield flat(ellipse(0, -76, 58, 14), CREAM)
    yield flat(ellipse(x, -79, 16, 6), CORAL), flat(ellipse(-x, -72, 16, 6), SEA), flat(circle(0, -76, 6), BUTTER)
