"""What is worn on the head, and round the neck, in the town hall."""

from kit import *

from ._headwear import headwear
from ._outfit import NAVY

_GOLD = "#F6C04F"


@headwear
def judges_wig(worn):
    yield solid(rounded(ellipse(2, -96, 82, 54) & above(-98), 6), CHINA)
    for x, y in ((-78, -22), (84, -22), (-80, -50), (85, -50), (-76, -78), (81, -78), (-62, -104), (68, -104)):
        yield solid(circle(x, y, 18), CHINA), flat(ring(x - 1, y - 2, 7, 3.5), shade(CHINA, 0.8))
    yield flat(union(*(line(3.5, (x, -106), (x * 0.9, -124), (x * 0.6, -140)) for x in (-26, 4, 34))), shade(CHINA, 0.7))


@headwear
def doorkeepers_cap(worn):
    yield solid(rounded(ellipse(2, -134, 86, 26) | pillow(-70, -134, 74, -94, 4), 5), SEA, (below(-112), NAVY))
    yield solid(blob((0, -98), (60, -104), (104, -96), (96, -85), (40, -86)), NAVY, rim=(-2, -4)), flat(star(24, -130, 15), _GOLD)


@headwear
def mayors_hat(worn):
    yield solid(dots(14, *((2 + x, -168 + (x / 60) ** 2 * 34) for x in range(-60, 61, 20))), CHINA)
    hat = blob((-94, -104), (-56, -130), (2, -166), (60, -130), (98, -104), (60, -96), (2, -99), (-56, -96))
    yield solid(hat, PLUM, (hat - hat.buffer(-7), _GOLD)), solid(blossom(14, -128, 18, 8), CORAL), flat(circle(14, -129, 7),
                                                                                                        _GOLD)


@headwear
def traffic_cone(worn):
    yield solid(moved(tub(11, 50, -222, -116), 2, 0), ORANGE,
                (rows(20, -150, -190), CHINA)), solid(pillow(-66, -124, 70, -106, 7), ORANGE)


@headwear
def chain_of_office(worn):
    links = [(6 + x, 40 - (x / 27) ** 2 * 30) for x in range(-27, 28, 9)]
    yield [] if worn else flat(line(6, (-36, 10), (6, -12), (48, 10)), CORAL)
    yield [solid(circle(x, y, 7), _GOLD) for x, y in links]
    yield solid(blossom(6, 60, 22, 8), _GOLD), flat(circle(6, 59, 11), SEA), flat(circle(3, 56, 3.5), CHINA)
