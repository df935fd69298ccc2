"""What is kept in a bank, and what its people work with."""

import math

from kit import *

from ..bank._bank import *
from ._vessels import front, liquid_top, opening

NOTE = "#8FCB8F"


@drawing
def gold_bar():
    yield solid(tub(32, 42, -30, 0, 5), GOLD)
    yield shine(GOLD, (-22, -22), (2, -22)), flat(star(18, -15, 6), shade(GOLD))


@drawing(variants={"ruby": CHERRY, "emerald": "#45B88A", "sapphire": "#5C93E0", "diamond": "#BDEBF5"})
def gem(colour):
    stone = polygon((-18, -50), (18, -50), (31, -32), (0, 2), (-31, -32), radius=3)
    yield solid(stone, colour, (above(-32), light(colour)), (polygon((10, -32), (34, -32), (0, 4), radius=0), shade(colour, 0.6)))
    yield flat(star(-11, -40, 7, 4), CHINA)


@drawing
def goblet():
    cup = ellipse(0, -72, 29, 40) & below(-74)
    yield solid(rounded(cup, 3) | line(10, (0, -36), (0, -8)) | rounded(ellipse(0, 0, 24, 13) & above(0), 3), GOLD)
    yield opening(28, -74, GOLD), solid(circle(0, -50, 8), CHERRY), flat(dots(4, (-16, -54), (16, -54)), SEA)


@drawing
def goblet_front():
    return front(goblet(), 28, -74)


@drawing
def goblet_liquid():
    return liquid_top(28, -74)


@drawing
def pearls():
    yield solid(dots(7.5, *((24 * math.sin(step * math.tau / 14), -52 - 30 * math.cos(step * math.tau / 14)) for step in range(14))), CHINA)
    yield solid(heart(0, -13, 15), ROSE)


def _piggy(colour, squeeze):
    body = [flat(line(4, (-44, -44), (-54, -50), (-50, -60), (-44, -54)), shade(colour))]
    body += [solid(union(*(line(15, (x, -20), (x, -7)) for x in (-22, 20))), behind(colour))]
    body += [solid(polygon((12, -64), (24, -86), (36, -58), radius=4), behind(colour)), solid(ellipse(0, -41, 46, 33), colour)]
    body += [solid(ellipse(45, -38, 11, 13), shade(colour, 0.5)), flat(circle(27, -49, 4), INK)]
    body += [flat(line(5, (-16, -68), (2, -69)), shade(colour, 2)), flat(star(-10, -40, 11), light(colour, 0.8))]
    return scaled(body, 1 + squeeze, 1 - squeeze)


@drawing(variants={"gold": GOLD, "mint": MINT, "sky": SKY}, frames=3)
def savings_pig(colour, frame):
    if frame:
        yield coin(-7, -70 - 16 * frame, 12)
    yield _piggy(colour, (0, 0.08, -0.05)[frame])


@drawing(variants={"linen": SAND, "swag": LILAC})
def money_bag(colour):
    yield solid(rounded(ellipse(0, -34, 44, 36) & above(0) | tub(32, 16, -84, -56), 5), colour)
    yield solid(line(8, (-20, -63), (0, -60), (20, -63)), WALNUT), coin(0, -31, 16)


@drawing
def note_bundle():
    yield solid(slab(38, -28, 0, 4), NOTE, (rows(3, -18, -9), light(NOTE, 0.6)), (columns(18, 0), CREAM))


@drawing
def coin_stack():
    for level, x in enumerate((0, 3, -2, 2, -1)):
        yield solid(moved(slab(23, -11, 0, 5), x, -10 * level), GOLD, rim=(-2, -3))


@drawing
def cash_box():
    yield solid(slab(52, -78, -36, 8), behind(CHERRY)), flat(slab(43, -70, -40, 5), PINK)
    yield cash_box_front()


@drawing
def cash_box_front():
    yield solid(slab(55, -42, 0, 8), CHERRY), solid(slab(9, -36, -16, 4), GOLD)


@drawing
def bankers_case():
    yield solid(slab(20, -84, -56, 9) - slab(12, -76, -50, 4), COCOA)
    yield solid(slab(52, -64, 0, 10), WALNUT, (rows(4, -38), shade(WALNUT))), solid(pair(pillow(22, -46, 34, -30, 3)), GOLD)


@drawing(frames=3)
def abacus(frame):
    yield solid(slab(42, -74, 0, 7) - slab(33, -65, -11, 3), OAK)
    for row, colour in enumerate((CORAL, BUTTER, SEA)):
        y, kept = -55 + 17 * row, (row + frame) % 3 + 1
        yield flat(line(3, (-33, y), (33, y)), WALNUT)
        yield solid(dots(7, *((-26 + 13 * bead + (13 if bead >= kept else 0), y) for bead in range(4))), colour)


@drawing(frames=3)
def adding_machine(frame):
    yield solid(slab(17, -62 - 13 * frame, -40, 3), CHINA, (rows(3, *range(-55, -62 - 13 * frame + 4, -9)), LILAC))
    yield solid(line(6, (34, -22), polar(34, -22, 32, 15 + 35 * frame)), STEEL), solid(circle(*polar(34, -22, 32, 15 + 35 * frame), 8), CORAL)
    yield solid(tub(30, 38, -48, 0), SKY), flat(dots(5, *((x, y) for x in (-16, 0, 16) for y in (-32, -18))), CREAM)


@drawing
def bank_stamp():
    yield solid(taper(24, 12, (0, -46), (0, -20)), CHERRY), solid(slab(24, -20, 0, 5), OAK, (below(-6), PLUM))


@drawing
def rose_quill():
    yield solid(leaf((2, -26), (26, -92), 24), ROSE), flat(line(3, (0, -20), (20, -76)), CREAM)
    yield solid(slab(19, -24, 0, 8) | slab(10, -31, -20, 3), PLUM)


@drawing(variants={"green": BANK_GREEN, "rose": ROSE})
def savings_book(colour):
    yield solid(slab(25, -62, 0, 5), colour, (left_of(-17), shade(colour))), pig_face(4, -31, 14, GOLD)


@drawing
def vault_key():
    yield solid(ring(-28, -19, 14, 10) | line(9, (-12, -19), (42, -19)) | line(8, (26, -19), (26, -4)) | line(8, (41, -19), (41, -4)), GOLD)


@drawing(frames=2)
def bankers_lamp(is_on):
    yield solid(line(8, (0, -8), (0, -64)) | slab(26, -12, 0, 6), BRASS)
    yield typed("Glow", flat(ellipse(0, -62, 26, 11), BULB)) if is_on else []
    yield solid(rounded(ellipse(0, -62, 44, 32) & above(-62), 5), light(BANK_GREEN, 0.3 * is_on))


@drawing
def money_tree_heap():
    yield [coin(x, y, 12) for x, y in ((-38, -138), (6, -182), (34, -136))]


@drawing
def money_tree():
    yield solid(line(10, (0, -50), (2, -130)), WALNUT), solid(dots(38, (-30, -140), (30, -142), (0, -176)), PINE)
    yield solid(tub(38, 28, -58), MARBLE, (rows(10, -44), BRASS))


@drawing
def money_cactus_heap():
    """Its flowers are coins."""
    yield [coin(x, y, radius) for x, y, radius in ((2, -204, 17), (66, -164, 13), (-64, -142, 12))]


@drawing
def money_cactus():
    plant = slab(36, -196, -50, 34, 3) | line(30, (0, -104), (62, -108), (64, -150)) | line(28, (0, -84), (-58, -90), (-62, -128))
    yield solid(plant, LEAF, (columns(4, -18, 20) & above(-150), shade(LEAF, 0.6)))
    yield flat(dots(5, (-11, -136), (17, -136)) | line(4.5, (-6, -122), (3, -116), (12, -122)), INK), flat(dots(7, (-23, -124), (28, -124)), AMBER)
    yield solid(tub(50, 38, -62), CORAL, (rows(11, -46), CREAM))


@drawing
def chocolate_coin():
    """Half unwrapped."""
    body = circle(0, -30, 30)
    yield solid(body, "#8A5440"), flat(star(0, -31, 13), light("#8A5440", 0.25))
    foil = body.buffer(2) & union(left_of(-6), dots(9, (-6, -54), (-4, -38), (-8, -22), (-4, -8)))
    yield solid(foil, GOLD), shine(GOLD, (-22, -34), (-16, -46), width=5)


@drawing
def hat_bin():
    """The founder's second best hat, upside down."""
    yield flat(ellipse(0, -88, 46, 10), shade(SLATE, 2)), solid(rounded(dots(13, (-18, -96), (-4, -101), (-11, -88)), 2), CREAM), hat_bin_front()


@drawing
def hat_bin_front():
    yield solid(tub(47, 42, -84, 0, 9), SLATE, (rows(17, -64), CORAL)), solid(line(12, (-68, -92), (-40, -84), (0, -81), (40, -84), (68, -92)), SLATE)


@drawing
def directors_desk():
    yield solid(pair(taper(26, 16, (118, -120), (126, -8))), behind(WALNUT))
    yield solid(slab(140, -134, -88, 10), WALNUT, (rows(5, -104), BRASS)), solid(slab(158, -148, -128, 9), WALNUT, (above(-141), BANK_GREEN))


def _buttoned_chair(colour, top):
    buttons = dots(5, *((x, top + y) for x in (-28, 28) for y in (46, 98)))
    yield solid(pair(taper(18, 12, (52, -70), (60, -6))), WALNUT)
    yield solid(slab(68, top, -70, 44, 4), behind(colour)), flat(buttons, GOLD)
    yield solid(slab(76, -96, -56, 16), colour)


@drawing
def directors_chair():
    return _buttoned_chair(CHERRY, -262)


@drawing
def savers_chair():
    return _buttoned_chair(PLUM, -218)


@drawing
def velvet_bench():
    yield solid(pair(taper(16, 11, (128, -60), (136, -6))), BRASS)
    yield solid(slab(158, -92, -50, 20, 2), PLUM), flat(dots(5, *((x, -74) for x in range(-105, 106, 70))), GOLD)
