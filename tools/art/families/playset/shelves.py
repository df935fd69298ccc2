"""Shelves with a shape of their own. The pivot is the middle of the lower edge."""

from kit import *

from ._joinery import hollow


@drawing
def cloud_shelf():
    puffs = dots(19, (-84, -33), (84, -33)) | dots(25, (-50, -28), (48, -29)) | circle(-2, -30, 30) | slab(90, -50, -28)
    yield solid(rounded(puffs & below(-50), 4), CHINA)
    yield flat(pair(line(3, (10, -30), (16, -25), (22, -30)), -2), PLUM)
    yield flat(pair(ellipse(32, -21, 6, 4), -2), PINK)


@drawing
def wave_shelf():
    yield solid(rounded(dots(18, *((x, -19) for x in range(-128, 129, 32))) & below(-26), 2), SKY, rim=(-1, -5))
    yield flat(dots(3.5, *((x, -13) for x in range(-128, 129, 64))), CREAM)
    yield solid(slab(153, -36, -21, 7), CHINA, rim=(-2, -4))


@drawing
def cup_rack():
    crest = rounded(slab(74, -238, -10, 10, 0) | ellipse(0, -238, 44, 24), 8)
    yield solid(crest - heart(0, -240, 11), MINT, rim=(-3, -5))
    yield hollow(slab(64, -222, -26, 6, 0), "#FFFFF0", depth=0.25)
    yield solid(dots(12, *((x, -13) for x in range(-60, 61, 24))), MINT, rim=(-1, -4))
    yield [solid(slab(78, top, top + 13, 6), CREAM, rim=(-2, -4)) for top in (-27, -148.5)]
