"""Glasses and masks."""

from kit import *

from ._head import EYE_Y, EYES, GLINT, MOUTH
from ._headwear import FACE_HOLE, headwear
from ._outfit import COBALT


def at_both_eyes(shape):
    return union(*(moved(scaled(shape, side, 1), x, EYE_Y + 1) for side, x in EYES))


def spectacles(worn, lens, colour, glass=GLINT, tint=0.08, rim=2.4):
    lenses = at_both_eyes(lens)
    frame = lenses.buffer(rim) | line(4.5, (2, EYE_Y - 2), (11, EYE_Y - 5), (20, EYE_Y - 2))
    if worn:
        frame |= line(4.5, (-39, EYE_Y - 3), (-70, EYE_Y - 1)) | line(4.5, (61, EYE_Y - 3), (72, EYE_Y - 3))
    yield flat(lenses, glass, tint) if worn or tint > 0.5 else flat(lenses, GLASS, 0.7)
    yield flat(frame - lenses.buffer(-2.2), colour)


@headwear
def round_glasses(worn):
    return spectacles(worn, circle(0, 0, 21), PLUM)


@headwear
def square_glasses(worn):
    return spectacles(worn, pillow(-22, -19, 22, 19, radius=11), SEA)


@headwear
def star_shades(worn):
    yield spectacles(worn, rounded(star(0, 0, 24) | circle(0, 0, 18), 2), ROSE, glass=PLUM, tint=0.82, rim=3.4)
    yield flat(union(*(line(4, (x - 8, EYE_Y), (x - 1, EYE_Y - 8)) for _, x in EYES)), LILAC)


EYE_HOLES = at_both_eyes(ellipse(0, -1, 15.5, 17.5))


@headwear
def hero_mask(worn):
    cloth = rounded(at_both_eyes(blob((-30, -12), (-4, -26), (34, -28), (28, 6), (4, 25), (-18, 18), (-30, 8))), 3)
    if worn:
        yield flat(line(9, (-40, EYE_Y - 4), (-71, EYE_Y - 2)), behind(CORAL))
    yield solid(cloth - EYE_HOLES, CORAL, rim=(-1, -3))


@headwear
def fox_mask(_):
    """Its cheeks lie where the ears were."""
    face = blob((8, -98), (58, -92), (78, -62), (98, -36), (70, -20), (40, -26), (15, -17), (-12, -26), (-52, -18), (-94, -34),
                (-74, -62), (-48, -92))
    ears = polygon((-62, -76), (-58, -142), (-12, -94), radius=6) | polygon((30, -94), (72, -140), (74, -74), radius=6)
    cheeks = ellipse(-58, -22, 50, 24, -8) | ellipse(72, -24, 44, 22, 8)
    yield solid(rounded(face | ears, 3) - EYE_HOLES, ORANGE, (cheeks, CREAM), (above(-120), COCOA), rim=(-2, -4))
    yield flat(ears.buffer(-9) & above(-96) & below(-120), CREAM)
    yield flat(ellipse(15, -25, 9, 6.5), INK)


@headwear
def swimming_cap(worn):
    """With goggles. The hair is tucked into it."""
    rubber = ellipse(2, -78, 79, 70) - ellipse(8, -36, 70, 58) & above(-52)
    if not worn:
        yield flat(ellipse(4, -70, 70, 28), shade(COBALT, 2))
    yield solid(rounded(rubber, 3), COBALT, (line(10, (-70, -104), (-34, -120), (0, -112), (34, -124), (70, -108)), CREAM),
                rim=(-3, -4))
    yield spectacles(True, ellipse(0, 0, 21, 18), BUTTER, glass=SKY, tint=0.25 if worn else 0.8, rim=4)


@headwear
def lion_head(worn):
    mane = dots(27, *around(4, -58, 76, 13)) | circle(4, -58, 80)
    if not worn:
        yield flat(FACE_HOLE.buffer(2), shade(AMBER, 2.4))
    yield solid(rounded(mane, 3) - FACE_HOLE, ORANGE, rim=(-4, -7))
    yield solid((FACE_HOLE.buffer(13) | dots(18, (-44, -108), (58, -108))) - FACE_HOLE, BUTTER, rim=(-2, -3))
    yield flat(dots(9, (-46, -111), (60, -111)), AMBER)


@headwear
def robot_head(worn):
    box, window = pillow(-82, -150, 86, 14, radius=26, bulge=3), pillow(-50, -92, 70, -1, radius=24)
    yield solid(pillow(-96, -76, 100, -32, radius=11) - window, CORAL)
    yield flat(window.buffer(2), GLASS, 0.2) if worn else flat(window.buffer(2), SLATE)
    yield solid(box - window, STEEL, (window.buffer(6), SEA), rim=(-6, -7))
    for x, colour in ((-16, CORAL), (10, BUTTER), (36, LEAF)):
        yield typed("Glow", solid(circle(x, -123, 8.5), colour, rim=(-1, -2)))
    yield shine(STEEL, (-68, -108), (-65, -128), (-50, -137), width=7)


@headwear
def dummy(_):
    x, y = MOUTH
    yield solid(rounded(dots(14, (x - 9, y), (x + 9, y)), 3), SKY, rim=(-1, -3))
    yield solid(ring(x, y + 12, 11, 5.5) | circle(x, y, 7.5), BUTTER, rim=(-1, -2))
