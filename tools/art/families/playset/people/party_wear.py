"""Things for the head from the salon and the photo booth."""

from kit import *

from ._head import EYE_Y
from ._headwear import headwear
from .masks import spectacles


def _headband(colour):
    return solid(line(10, (-62, -104), (2, -138), (66, -104)), colour, rim=(-1, -3))


@headwear
def hair_bow(worn):
    wings = pair(blob((6, -140), (34, -168), (60, -160), (60, -122), (34, -116)), 2)
    yield solid(wings, CHERRY, (dots(5, (-42, -150), (-28, -132), (46, -150), (32, -132)), CREAM))
    yield solid(circle(2, -140, 13), CORAL)


@headwear
def shell_tiara(worn):
    for x, y, size, colour in ((-40, -118, 0.7, MINT), (44, -118, 0.7, MINT), (2, -128, 1, PINK)):
        fan = union(*(taper(8, 20, (0, 0), polar(0, 0, 36, angle)) for angle in (-48, -16, 16, 48)))
        yield solid(moved(turned(scaled(fan, size), (x - 2) / 2), x, y), colour)
    yield solid(dots(8, *((2 + x, -126 + x * x / 170) for x in range(-56, 57, 14))), CHINA, rim=(-1, -2))


@headwear
def curlers(worn):
    for angle, colour in ((-44, PINK), (-15, SKY), (15, BUTTER), (44, MINT)):
        x, y = polar(2, -52, 88, angle) if worn else {-44: (-36, -115), -15: (2, -115), 15: (-16, -148), 44: (40, -115)}[angle]
        yield solid(circle(x, y, 20), colour), flat(circle(x, y, 8), shade(colour, 2))


@headwear
def bunny_ears(worn):
    for x, lean in ((-26, -12), (30, 14)):
        yield solid(ellipse(x + lean, -176, 20, 48, lean), CHINA), flat(ellipse(x + lean, -174, 9, 32, lean), PINK)
    yield _headband(PINK)


@headwear
def star_boppers(worn):
    for x, tip, colour in ((-22, -44, BUTTER), (26, 50, SKY)):
        yield flat(line(6, (x, -132), ((x + tip) / 2 - 4, -160), (tip, -186)), PLUM), solid(star(tip, -196, 24), colour)
    yield _headband(PLUM)


@headwear
def daisy_shades(worn):
    yield spectacles(worn, blossom(0, 0, 27, 8), ORANGE, glass=BUTTER, tint=0.55, rim=3.2)


@headwear
def funny_nose(worn):
    yield spectacles(worn, circle(0, 0, 20), INK, rim=3)
    yield solid(pair(taper(16, 9, (28, EYE_Y - 25), (44, EYE_Y - 32), (62, EYE_Y - 22)), 11), COCOA)
    yield solid(pair(taper(16, 6, (16, -20), (36, -14), (54, -26)), 12), COCOA), solid(ellipse(13, -32, 15, 14), "#F29A86")
