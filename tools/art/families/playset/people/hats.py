"""Hats."""

from kit import *

from ._bodies import CAST_SHADE
from ._head import HEAD
from ._headwear import FACE_HOLE, headwear
from ._outfit import COBALT, MIDNIGHT, NAVY

DOME = ellipse(2, -92, 82, 58)  # It covers hair that is pressed flat.


def brow(y, sag=7):
    """All above a line that runs round the forehead."""
    return above(y - sag) | ellipse(2, y - sag, 100, sag)


def band(y, height, sag=7):
    return brow(y + height / 2, sag) - brow(y - height / 2, sag)


def on_the_forehead(worn, shape):
    return flat((moved(shape, 1, 6) & HEAD) - shape, CAST_SHADE, 0.18) if worn else []


@headwear
def cap(worn):
    dome, peak = DOME & brow(-94), blob((18, -102), (70, -110), (114, -100), (112, -90), (66, -89), (26, -92))
    yield on_the_forehead(worn, dome)
    yield solid(circle(2, -150, 8), BUTTER, rim=(-1, -2))
    yield solid(rounded(dome, 4), CORAL, (ellipse(26, -100, 40, 42), CREAM))
    yield flat(star(26, -121, 12), CORAL)
    yield solid(peak, COBALT, rim=(-2, -4))


@headwear
def sun_hat(worn):
    brim = ellipse(2, -105, 116, 18)
    yield on_the_forehead(worn, brim)
    yield solid(brim, SAND, rim=(-2, -5))
    yield solid(rounded(ellipse(2, -108, 68, 54) & brow(-102), 4), SAND, (band(-111, 18), ROSE), rim=(-5, -2))
    yield solid(blossom(46, -116, 17), CHINA, rim=(-1, -2)), flat(circle(46, -117, 6), BUTTER)


@headwear
def top_hat(worn):
    brim = line(18, (-82, -112), (2, -104), (86, -112))
    yield on_the_forehead(worn, brim)
    yield solid(moved(tub(62, 55, -196, -106, radius=12), 2, 0), NAVY, (band(-122, 20, 5), CORAL), rim=(-7, -3))
    yield solid(brim, NAVY, rim=(-2, -5))
    yield shine(NAVY, (-40, -180), (-38, -146), width=7)


@headwear
def bobble_hat(worn):
    cuff = rounded(ellipse(2, -92, 86, 80) & band(-104, 26), 8)
    yield on_the_forehead(worn, cuff)
    yield solid(circle(2, -172, 15) | dots(9, *around(2, -172, 14, 8)), BUTTER)
    yield solid(ellipse(2, -100, 76, 60) & brow(-100), SEA,
                (dots(5, *((x, -134 + abs(x) * 0.06) for x in range(-42, 50, 22))), CREAM))
    yield solid(cuff, CREAM, (columns(4, *range(-62, 80, 16)) & cuff.buffer(-5), shade(CREAM, 0.5)), rim=(-2, -4))


@headwear
def party_hat(worn):
    cone = polygon((-36, -118), (40, -118), (2, -212), radius=5)
    yield solid(cone, PLUM, (turned(rows(11, -138, -162, -186), -16, about=(2, -160)), BUTTER), rim=(-5, -2))
    yield solid(dots(9, *((x, -117 - abs(x - 2) * 0.08) for x in range(-34, 40, 12))), PINK, rim=(-1, -3))
    yield solid(blossom(2, -206, 13, 6), PINK, rim=(-1, -2))


@headwear
def crown(worn):
    tips = ((-58, -166), (-27, -176), (2, -184), (31, -176), (62, -166))
    points = polygon((-52, -106), tips[0], (-38, -144), tips[1], (-13, -146), tips[2], (17, -146), tips[3], (42, -144), tips[4],
                     (56, -106), radius=2)
    yield solid(rounded(points & brow(-108, 20) | dots(7.5, *((x, y + 4) for x, y in tips)), 2), BUTTER,
                (band(-114, 13, 20), AMBER),
                rim=(-4, -3))
    yield solid(ellipse(4, -133, 8, 10), CHERRY, rim=(-1, -2)), solid(dots(6, (-27, -133), (34, -133)), SEA, rim=(-1, -2))


@headwear
def chefs_hat(worn):
    cuff = rounded(slab(70, -140, -90) & band(-113, 30), 6)
    yield on_the_forehead(worn, moved(cuff, 2, 0))
    yield solid(dots(34, (-50, -162), (-16, -180), (24, -180), (56, -160)) | slab(62, -160, -116), CHINA, rim=(-6, -6))
    yield flat(union(*(line(4, (x, -134), (x * 1.2, -156)) for x in (-28, 3, 32))), shade(CHINA, 0.6))
    yield solid(moved(cuff, 2, 0), CHINA, rim=(-3, -5))


@headwear
def fire_helmet(worn):
    brim = line(15, (-98, -88), (-60, -101), (10, -100), (92, -105))
    yield on_the_forehead(worn, brim)
    yield solid(ellipse(0, -146, 18, 18), behind(CHERRY))
    yield solid(ellipse(2, -98, 78, 58) & above(-100), CHERRY, rim=(-6, -3))
    yield solid(brim, CHERRY, rim=(-2, -5))
    yield solid(blob((20, -150), (40, -142), (38, -120), (20, -109), (2, -120), (0, -142)), BUTTER, rim=(-2, -3))
    yield flat(blob((20, -142), (28, -130), (26, -121), (20, -119), (13, -122), (12, -130), (17, -132)), CHERRY)
    yield shine(CHERRY, (-56, -118), (-44, -134), (-26, -143), width=7)


@headwear
def wizard_hat(worn):
    brim = ellipse(2, -105, 104, 16)
    cone = blob((-62, -108), (-36, -160), (-6, -208), (30, -226), (60, -204), (32, -200), (38, -160), (66, -108), (2, -101))
    yield on_the_forehead(worn, brim)
    yield solid(brim, PLUM, rim=(-2, -5))
    yield solid(cone, PLUM, (band(-110, 17), SEA), rim=(-6, -2))
    yield typed("Glow", flat(star(-8, -146, 12) | star(12, -178, 8) | star(30, -134, 7) | star(62, -198, 10), BUTTER))


@headwear
def pirate_hat(worn):
    felt = blob((-104, -118), (-66, -136), (-38, -168), (4, -178), (44, -168), (70, -136), (108, -118), (76, -98), (2, -98),
                (-72, -98))
    yield on_the_forehead(worn, felt)
    yield solid(leaf((40, -150), (88, -192), 26), CORAL)
    yield solid(felt, MIDNIGHT, (felt - moved(felt, 0, 9) & above(-116), BUTTER))
    yield flat(ellipse(8, -140, 17, 14) | pillow(-1, -134, 17, -119, radius=4), CREAM)
    yield flat(dots(4, (2, -139), (15, -139)), MIDNIGHT)


@headwear
def flower_wreath(worn):
    places = [(x, -113 + (x - 2) ** 2 * 0.0022) for x in (-62, -31, 2, 35, 66)]
    yield solid(union(*(leaf((x, y), (x + way * 24, y - 21), 15) for x, y in places for way in (-1, 1))), LEAF, rim=(-1, -2))
    for (x, y), colour in zip(places, (CHINA, ROSE, BUTTER, LILAC, CHINA)):
        yield solid(blossom(x, y, 17), colour, rim=(-1, -2.5)), flat(circle(x, y - 1, 5.5), AMBER if colour != BUTTER else CORAL)


@headwear
def frog_hood(worn):
    cloth = blob((2, -144), (62, -126), (92, -72), (92, -24), (58, 10), (6, 22), (-50, 10), (-90, -24), (-90, -72), (-60, -126))
    if not worn:
        yield flat(FACE_HOLE.buffer(2), shade(LEAF, 2))
    yield on_the_forehead(worn, cloth - FACE_HOLE)
    yield solid(rounded(cloth | dots(25, (-32, -140), (46, -140)), 4) - FACE_HOLE, LEAF, (FACE_HOLE.buffer(7), light(LEAF, 0.5)),
                rim=(-3, -5))
    yield flat(dots(16, (-31, -141), (47, -141)), CHINA)
    yield flat(dots(8, (-28, -140), (50, -140)), INK)
    yield flat(dots(2.8, (-25, -143), (53, -143)), CHINA)
