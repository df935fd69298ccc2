"""Hats and masks from the haunted house."""

from kit import *

from .._spooks import BLUSH, BRASS, DUSK, GOO, PUMPKIN, SHEET, THROAT, VIOLET, drips, glowing, googly, spider
from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_HOLES, EYE_Y, at_both_eyes


@headwear
def witchs_hat(worn):
    brim = ellipse(2, -106, 112, 17)
    yield on_the_forehead(worn, brim), solid(brim, DUSK)
    cone = polygon((-62, -108), (66, -108), (22, -200), (-18, -200)) | taper(42, 12, (2, -196), (-14, -228), (-56, -222))
    yield solid(rounded(cone, 4), DUSK, (rows(20, -124), PUMPKIN)), flat(star(18, -125, 15), BUTTER)
    yield flat(line(3, (-58, -220), (-70, -180)), CHINA), spider(-70, -170, 12, VIOLET)


@headwear
def bat_ears(worn):
    ears = pair(polygon((20, -130), (82, -196), (78, -104), radius=7), 2)
    yield on_the_forehead(worn, DOME & brow(-100)), solid(rounded(DOME & brow(-100) | ears, 4), DUSK), flat(ears.buffer(-11) & above(-134), PINK)


@headwear
def pumpkin_cap(worn):
    yield on_the_forehead(worn, DOME & brow(-98)), solid(taper(18, 11, (2, -144), (4, -166), (18, -176)) | leaf((2, -152), (-40, -166), 20), PINE)
    yield solid(rounded(DOME & brow(-98), 5), PUMPKIN, (ellipse(2, -92, 44, 60) - ellipse(2, -92, 40, 62), shade(PUMPKIN)))


@headwear
def hypno_goggles(worn):
    """Pushed up on the forehead."""
    yield solid(rounded(ellipse(2, -84, 78, 62) & band(-108, 15), 4), DUSK) if worn else []
    for x in (-16, 40):
        yield solid(circle(x, -116, 27), BRASS), flat(circle(x, -117, 19), GOO), flat(ring(x, -117, 11, 4) | circle(x, -117, 4), CHINA)


@headwear
def googly_glasses(worn):
    yield flat(line(6, (-70, EYE_Y), (72, EYE_Y)), VIOLET) if worn else []
    yield flat(at_both_eyes(circle(0, 0, 30)), VIOLET), googly(-18, EYE_Y, 25, (-0.3, 0.3)), googly(40, EYE_Y, 25, (0.25, -0.35))


@headwear
def ghost_hood(worn):
    cloth = rounded(ellipse(2, -66, 88, 80) | tub(88, 92, -66, 8, 0).union(dots(19, *((x, 8) for x in range(-72, 80, 37)))) | taper(30, 8, (0, -136), (10, -158), (30, -160)), 4)
    yield glowing(solid(cloth - EYE_HOLES.buffer(2) if worn else cloth, SHEET, rim=(-3, -4))), [] if worn else flat(EYE_HOLES, INK)
    yield flat(ellipse(-42, -18, 14, 9) | ellipse(64, -18, 12, 9), BLUSH), flat(ellipse(12, -12, 10, 13), THROAT)


@headwear
def slime_mask(worn):
    goo = union(ellipse(2, -84, 84, 60) & above(-36), drips(-82, 86, -44, (44, 16, 2, 12, 2, 18, 36), 20), pair(taper(22, 12, (-26, -130), (-40, -170)), 4))
    goo = goo.buffer(5).buffer(-5)
    yield glowing(solid(goo - EYE_HOLES.buffer(1), shade(GOO, 0.3), (dots(8, (-52, -96), (56, -104), (8, -92)), light(GOO, 0.5))), shine(GOO, (-44, -118), (-28, -128), (-8, -132), width=7))
    yield googly(-42, -176, 19, (0.3, 0.2)), googly(50, -176, 19, (-0.3, 0.1))
