"""The post's cap, the hats of the gift room, and the hats and the mask that come as gifts."""

from kit import *

from .._trimmings import *
from ._headwear import FACE_HOLE, headwear
from ._outfit import COBALT
from .hats import band, brow, on_the_forehead

HAIRBAND = (ellipse(2, -80, 80, 58) - ellipse(2, -72, 76, 56)) & above(-88)


@headwear
def post_cap(worn):
    crown = rounded(polygon((-70, -94), (-82, -146), (0, -160), (90, -154), (76, -94), radius=16) & brow(-95), 4)
    yield on_the_forehead(worn, crown)
    yield solid(crown, SKY, (band(-104, 20), CORAL))
    yield solid(blob((6, -100), (66, -108), (108, -98), (102, -88), (60, -87), (18, -91)), NAVY, rim=(-2, -4))
    yield flat(moved(post_horn_shape(0.5), 22, -133), BUTTER)


@headwear
def big_bow(worn):
    yield solid(rounded(HAIRBAND, 2), BUTTER, rim=(-1, -2)), ribbon_bow(6, -138, ROSE, 1.9)


def _paper_crown(worn, colour):
    points = [(x, -156 if index % 2 == 0 else -128) for index, x in enumerate(range(-70, 75, 24))]
    crown = polygon((-64, -98), *points, (68, -98), radius=3) & brow(-102)
    return [on_the_forehead(worn, crown), solid(crown, colour, (dots(5, *((x, -116) for x in range(-46, 51, 24))), CREAM))]


@headwear
def green_paper_crown(worn):
    return _paper_crown(worn, MINT)


@headwear
def orange_paper_crown(worn):
    return _paper_crown(worn, ORANGE)


@headwear
def gift_unicorn_horn(worn):
    ears = pair(leaf((-44, -116), (-66, -166), 32), 4)
    yield solid(ears, CHINA), flat(ears.buffer(-8), PINK), solid(rounded(HAIRBAND, 2), LILAC, rim=(-1, -2))
    yield solid(taper(34, 8, (8, -134), (14, -206)), GOLD, (turned(rows(6, -150, -168, -186), -18, (10, -168)), CHINA))
    for x, colour in ((-22, PINK), (38, SKY), (8, ROSE)):
        yield solid(blossom(x, -128, 17), colour, rim=(-1, -2)), flat(circle(x, -129, 5), BULB)


@headwear
def gift_strawberry_hat(worn):
    berry = rounded(blob((2, -182), (54, -158), (86, -104), (60, -80), (-56, -80), (-82, -104), (-50, -158)) & brow(-92), 5)
    seeds = union(*(ellipse(x, y, 3.4, 5.4) for x, y in ((-52, -112), (-16, -108), (22, -108), (58, -112), (-34, -134), (3, -130), (40, -134))))
    yield on_the_forehead(worn, berry), solid(berry, CHERRY, (seeds, DOUGH))
    yield solid(union(*(leaf((2, -178), tip, 20) for tip in ((-44, -156), (-14, -146), (20, -146), (48, -156)))) | line(10, (2, -178), (4, -194), (14, -202)), LEAF, rim=(-1, -3))


@headwear
def gift_antlers(worn):
    antler = line(15, (-30, -128), (-46, -164), (-42, -200)) | line(13, (-42, -154), (-66, -160), (-78, -180)) | line(12, (-45, -172), (-24, -186))
    yield solid(rounded(pair(antler, 2), 2), OAK, rim=(-2, -3)), solid(rounded(HAIRBAND, 2), CHERRY, rim=(-1, -2))
    yield solid(pair(leaf((-56, -112), (-100, -128), 26), 2), WALNUT), solid(pair(circle(-66, -146, 9), 2), GOLD)
    yield solid(pair(leaf((2, -134), (28, -146), 15), 2), FIR), flat(dots(6, (-3, -133), (8, -133)), CHERRY)


@headwear
def gift_space_helmet(worn):
    shell = ellipse(2, -62, 96, 88) & above(16)
    yield flat(line(5, (-58, -124), (-76, -166)), STEEL), solid(circle(-77, -169, 10), CORAL)
    yield solid(rounded(shell - FACE_HOLE, 3), CHINA, (FACE_HOLE.buffer(9), ORANGE), (columns(22, 8) & above(-112), SKY), rim=(-4, -5))
    yield flat(FACE_HOLE, GLASS, 0.22) if worn else flat(FACE_HOLE, NAVY)
    yield flat(line(6, (-42, -56), (-34, -76), (-16, -87)), CHINA, 0.8), solid(pillow(-104, -76, -78, -26, 12), SKY)


@headwear
def gift_peacock_mask(worn):
    for angle in (-56, 56, -28, 28, 0):
        x, y = polar(11, -60, 78, angle)
        yield solid(taper(14, 40, (11, -60), (x, y)), MINT, rim=(-1, -3)), flat(circle(x, y, 13), GOLD), flat(circle(x, y + 1, 8), COBALT)
    visor = rounded(pair(ellipse(-22, -49, 36, 29) | leaf((-40, -56), (-76, -78), 24), 11), 3) & above(-20)
    yield solid(visor - (ellipse(-18, -47, 17, 18) | ellipse(40, -47, 17, 18)), COBALT, (visor - visor.buffer(-5), GOLD), rim=(-1, -3))
    yield solid(polygon((1, -52), (21, -52), (12, -22), radius=3), ORANGE)
