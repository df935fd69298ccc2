"""What is worn on the head at the crater."""

from kit import *

from .._planets import LIME, VIOLET, eyeball, twinkle
from ._headwear import FACE_HOLE, headwear
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_Y, at_both_eyes


@headwear
def eye_stalks(worn):
    for x, y in ((-44, -172), (48, -172), (2, -196)):
        yield solid(line(11, (x * 0.4, -120), (x * 0.6, -150), (x, y)), LIME), eyeball(x, y, 18)
    yield solid(rounded(ellipse(2, -108, 52, 26) & brow(-106), 4), VIOLET)


@headwear
def ringed_hat(worn):
    yield on_the_forehead(worn, DOME & brow(-96))
    yield solid(ellipse(2, -104, 112, 17, -6), BUTTER)
    yield solid(rounded(ellipse(2, -112, 66, 66) & turned(brow(-104), -6, (2, -104)), 4), ORANGE, (turned(band(-146, 14), -6, (2, -146)), CREAM))


@headwear
def comet_helmet(worn):
    shell = ellipse(2, -62, 94, 86) & above(16)
    yield solid(blob((20, -140), (-20, -176), (-86, -180), (-66, -160), (-104, -140), (-60, -118)), BUTTER)
    yield solid(rounded(shell - FACE_HOLE, 3), CORAL, (FACE_HOLE.buffer(9), CREAM), rim=(-4, -5))
    yield flat(FACE_HOLE, GLASS, 0.2 if worn else 1), flat(twinkle(14, -127, 12), CREAM)


@headwear
def moon_goggles(worn):
    yield solid(at_both_eyes(circle(0, 0, 29)) - at_both_eyes(circle(0, 0, 21)), SEA, rim=(-1, -3))
    yield flat(at_both_eyes(circle(0, 0, 21)), LIME, 0.3 if worn else 1)
    yield flat(line(5, (11, EYE_Y - 16), (11, EYE_Y - 46)), SEA), solid(star(11, EYE_Y - 52, 11), BUTTER)
