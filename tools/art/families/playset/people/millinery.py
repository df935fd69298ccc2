"""The hats, glasses and masks of the mall's fashion floor."""

from kit import *

from ._head import EYE_Y, EYES
from ._headwear import headwear
from ._outfit import DENIM, MIDNIGHT
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_HOLES, at_both_eyes, spectacles

GOLD, ORCHID = "#F7C548", "#C565B8"


def _alice_band(colour):
    return solid(line(12, (-66, -92), (-44, -122), (2, -135), (48, -122), (70, -92)), colour, rim=(-1, -3))


@headwear
def strawberry_beret(worn):
    felt = rounded(ellipse(-4, -126, 88, 34, -6) | DOME & band(-106, 20), 6)
    yield on_the_forehead(worn, felt)
    yield solid(felt, CHERRY, (union(*(ellipse(x, y, 3, 5) for x, y in ((-62, -120), (-36, -112), (-8, -122), (22, -114), (48, -126), (-40, -136)))), DOUGH))
    yield solid(union(line(8, (-4, -156), (2, -176)), *(leaf((-4, -157), (-4 + x, -157 + y), 18) for x, y in ((-38, 8), (-16, 22), (16, 20), (38, 2)))), PINE, rim=(-1, -2))


@headwear
def bee_feelers(_):
    yield flat(line(6, (-22, -130), (-28, -160), (-46, -178)) | line(6, (26, -130), (32, -160), (50, -178)), MIDNIGHT)
    yield solid(dots(16, (-48, -182), (52, -182)), BUTTER), _alice_band(MIDNIGHT)


@headwear
def feathered_hat(worn):
    brim = ellipse(2, -108, 118, 19, -5)
    yield on_the_forehead(worn, brim)
    for tip, bend, colour in (((-96, -196), (-42, -190), BUTTER), ((-36, -226), (-6, -186), PINK), ((-116, -152), (-62, -160), MINT)):
        yield solid(taper(10, 36, (10, -124), bend, tip), colour), flat(line(3, (10, -124), bend, tip), light(colour, 0.6))
    yield solid(brim, PLUM, rim=(-2, -5))
    yield solid(rounded(ellipse(6, -110, 64, 50) & brow(-104), 4), PLUM, (band(-114, 18), CORAL), rim=(-5, -2))
    yield solid(circle(-30, -118, 14), GOLD, (circle(-30, -118, 7), SEA), rim=(-1, -2))


@headwear
def fruit_hat(worn):
    wrap = rounded(ellipse(2, -98, 84, 46) & brow(-94), 6)
    yield on_the_forehead(worn, wrap)
    yield solid(union(*(leaf((4, -180), polar(4, -180, 48, angle), 16) for angle in (-36, 0, 36))), PINE, rim=(-1, -2))
    yield solid(ellipse(4, -162, 26, 33), BUTTER, (dots(3, (-6, -176), (12, -174), (3, -163), (-10, -156), (16, -156)), OAK))
    yield solid(taper(24, 11, (26, -138), (62, -150), (74, -182)), GOLD)
    yield solid(circle(-40, -148, 23), ORANGE), shine(ORANGE, (-52, -152), (-45, -161))
    yield solid(wrap, SEA, (line(7, (-70, -104), (0, -116), (50, -140)), MINT))
    yield [solid(circle(x, y, 10), PLUM, rim=(-1, -3)) for x, y in ((70, -100), (78, -116), (60, -116), (68, -132), (48, -131))]
    yield solid(dots(12, (-12, -134), (12, -136)), CHERRY, rim=(-1, -3))


@headwear
def daisy_bucket_hat(worn):
    brim = polygon((-72, -118), (76, -118), (98, -90), (-94, -90), radius=8)
    yield on_the_forehead(worn, brim)
    yield solid(moved(tub(58, 76, -162, -104, 20), 2, 0), DENIM, rim=(-5, -2)), solid(brim, light(DENIM, 0.2), rim=(-2, -5))
    for x, y in ((-36, -136), (4, -142), (44, -135)):
        yield flat(blossom(x, y, 13, 6), CHINA), flat(circle(x, y, 4.5), BUTTER)


@headwear
def unicorn_band(_):
    for x, tip in ((-44, -62), (48, 66)):
        yield solid(leaf((x, -116), (tip, -168), 32), CHINA), flat(leaf((x, -124), (tip - (tip - x) * 0.25, -156), 13), PINK)
    yield solid(polygon((-17, -130), (21, -130), (2, -214), radius=4), GOLD, (turned(rows(7, -152, -172, -191), -18, about=(2, -170)), CREAM), rim=(-3, -2))
    yield _alice_band(LILAC)
    for x, y, colour in ((-26, -128, MINT), (30, -128, SKY), (2, -133, ROSE)):
        yield solid(blossom(x, y, 16), colour, rim=(-1, -2)), flat(circle(x, y, 5), CREAM)


@headwear
def teacup_hat(worn):
    saucer = ellipse(2, -116, 84, 15)
    yield on_the_forehead(worn, saucer)
    yield solid(saucer, CREAM, rim=(-2, -5)), solid(ring(60, -158, 17, 10), behind(MINT))
    yield solid(rounded(ellipse(2, -180, 56, 66) & below(-186), 6), MINT, (rows(8, -176), GOLD))
    yield flat(blossom(2, -148, 15), ROSE), flat(circle(2, -148, 5), CREAM)


@headwear
def giant_bow(_):
    yield _alice_band(ROSE)
    loops = pair(blob((8, -146), (48, -182), (76, -172), (78, -130), (52, -118)), 4)
    yield solid(loops, ROSE, (pair(dots(6, (52, -164), (64, -140), (36, -143)), 4), CREAM)), solid(ellipse(4, -144, 16, 19), CORAL)


@headwear
def flamingo_hat(worn):
    body = rounded(ellipse(0, -110, 80, 42) & brow(-96) | polygon((-50, -140), (-106, -152), (-74, -104)), 6)
    yield on_the_forehead(worn, body)
    yield solid(taper(17, 6, (66, -208), (90, -202), (96, -184)), BUTTER, (below(-194), MIDNIGHT), rim=(-1, -2))
    yield solid(rounded(body | taper(28, 17, (48, -124), (56, -152), (36, -182), (46, -208)) | circle(56, -208, 19), 4), PINK)
    yield solid(leaf((22, -122), (-54, -130), 34), ROSE), flat(circle(60, -211, 4), INK)


@headwear
def glitter_tiara(_):
    jewels = ((-48, -146, 11, MINT), (-25, -162, 13, PINK), (29, -162, 13, PINK), (52, -146, 11, MINT), (2, -182, 20, ORCHID))
    yield flat(union(*(line(6, (x * 0.8, -124), (x, y)) for x, y, _, _ in jewels)), shade(GOLD, 0.5))
    yield solid(line(16, (-56, -112), (2, -128), (60, -112)), GOLD, (dots(4, (-34, -123), (2, -129), (38, -123)), CHINA), rim=(-1, -3))
    for x, y, size, colour in jewels:
        yield typed("Glow", solid(star(x, y, size + 4), GOLD, rim=(-1, -2)), flat(star(x, y, size * 0.7), colour))


def _gleams(colour):
    return flat(union(*(line(4, (x - 9, EYE_Y - 1), (x - 3, EYE_Y - 8)) for _, x in EYES)), colour)


@headwear
def heart_shades(worn):
    yield spectacles(worn, heart(0, 0, 25), CHERRY, glass=ROSE, tint=0.62, rim=3.4), _gleams(CREAM)


@headwear
def cat_eye_glasses(worn):
    yield spectacles(worn, blob((-21, -8), (0, -19), (29, -24), (22, 6), (2, 19), (-16, 13)), ORANGE, rim=3.6)
    yield flat(at_both_eyes(circle(28, -23, 3.5)), CREAM)


@headwear
def daisy_glasses(worn):
    yield solid(at_both_eyes(dots(8.5, *around(0, 0, 24, 10)) - circle(0, 0, 19)), CHINA, rim=(-1, -2))
    yield spectacles(worn, circle(0, 0, 19), BUTTER)


@headwear
def melon_shades(worn):
    yield spectacles(worn, rounded(circle(0, -8, 26) & below(-16), 4), PINE, glass=CORAL, tint=0.85, rim=3.6)
    yield flat(at_both_eyes(union(*(ellipse(x, y, 2.2, 3.4) for x, y in ((-11, -4), (0, 5), (11, -4))))), INK)


@headwear
def glitter_goggles(worn):
    yield spectacles(worn, pillow(-23, -19, 23, 19, 13), GOLD, glass=ORCHID, tint=0.7, rim=5)
    yield typed("Glow", flat(at_both_eyes(star(24, -21, 11, 4)) | union(*(star(x - 8, EYE_Y - 5, 7, 4) for _, x in EYES)), CHINA))


@headwear
def butterfly_mask(_):
    wings = rounded(at_both_eyes(ellipse(12, -16, 44, 31, -34) | ellipse(12, 17, 29, 18, 24)), 3)
    yield solid(wings - EYE_HOLES, PLUM, (wings.buffer(-6), SKY), (at_both_eyes(dots(7, (32, -31)) | dots(4.5, (26, 21))), BUTTER), rim=(-1, -3))
    yield flat(line(11, (11, -68), (11, -40)) | pair(line(3.5, (12, -68), (16, -88), (25, -96)) | circle(25, -96, 4.5), 11), MIDNIGHT)


def _animal_face():
    return blob((8, -104), (60, -96), (82, -62), (84, -30), (50, -20), (15, -18), (-26, -20), (-76, -28), (-78, -64), (-50, -96))


@headwear
def tiger_mask(_):
    stripes = union(*(taper(12, 4, (x, -106), (x, y)) for x, y in ((-10, -86), (10, -76), (30, -86))),
                    *(taper(12, 4, (x, y), (tip, y + 2)) for x, tip in ((-82, -48), (88, 68)) for y in (-62, -42)))
    yield solid(dots(21, (-50, -100), (60, -100)), ORANGE, (dots(11, (-51, -102), (61, -102)), PINK))
    yield solid(_animal_face() - EYE_HOLES, ORANGE, (stripes, COCOA), (dots(17, (0, -20), (28, -20)), CREAM), rim=(-2, -4))
    yield flat(heart(14, -31, 9), ROSE)


@headwear
def panda_mask(_):
    yield solid(dots(22, (-50, -100), (60, -100)), MIDNIGHT)
    yield solid(_animal_face() - EYE_HOLES, CHINA, (at_both_eyes(ellipse(2, 0, 22, 27, -20)), MIDNIGHT), (at_both_eyes(circle(0, -1, 18)), LILAC), rim=(-2, -4))
    yield flat(ellipse(13, -26, 9, 6), MIDNIGHT)


@headwear
def owl_mask(_):
    tufts = polygon((-70, -70), (-72, -128), (-16, -98), radius=5) | polygon((34, -98), (82, -128), (80, -70), radius=5)
    yield solid(rounded(_animal_face() | tufts, 4) - EYE_HOLES, WALNUT, (at_both_eyes(dots(10, *around(0, -1, 22, 9)) | circle(0, -1, 24)), DOUGH),
                (dots(3.5, (-2, -92), (11, -86), (24, -92)), DOUGH), rim=(-2, -4))
    yield solid(polygon((0, -42), (24, -42), (12, -14), radius=4), ORANGE, rim=(-1, -2))
