"""Jumps, prizes and grooming things."""

from kit import *

from ..stable._marks import *


@drawing
def carrot_jump():
    yield [solid(line(19, (-115, y), (115, y)), CREAM, (columns(38, -75, 0, 75), LEAF)) for y in (-58, -115)]
    yield carrot(-132, -95, 188), carrot(132, -95, 188)


@drawing
def rainbow_jump():
    for index, colour in enumerate((CORAL, BUTTER, LEAF, SKY)):
        yield flat(ring(0, -18, 132 - 18 * index, 18.5) & above(-18), colour)
    yield solid(pair(dots(32, (88, -32), (130, -32), (110, -60))), CHINA)


@drawing
def castle_jump():
    bricks = union(*(pillow(x - 21, y - 12, x + 21, y + 12, 5) for x, y in ((-50, -78), (30, -42), (55, -88))))
    yield solid(slab(110, -115, 0, 7) | columns(35, -55, 0, 55) & slab(110, -140, 0, 5), LILAC, (bricks, light(LILAC)))
    yield solid(pair(pillow(98, -170, 158, 0, 10)), PLUM), solid(pair(polygon((88, -165), (128, -238), (168, -165))), ROSE)


@drawing(variants={"gold": BUTTER, "blue": SKY, "red": CORAL, "violet": LILAC})
def rosette(colour):
    yield solid(pair(polygon((2, -46), (18, -48), (26, -2), (14, -10), (6, 0), radius=2)), behind(colour))
    yield solid(dots(9, *around(0, -58, 22, 10)) | circle(0, -58, 24), colour), flat(circle(0, -59, 15), CREAM), flat(horseshoe(0, -59, 10), shade(colour))


@drawing(variants={"gold": "#F7C548", "silver": STEEL})
def riding_cup(colour):
    yield solid(pair(ring(36, -96, 14, 8)), behind(colour)), solid(slab(29, -22, 0, 6), WALNUT)
    yield solid(rounded(ellipse(0, -125, 39, 70) & below(-128), 4) | line(15, (0, -60), (0, -26)), colour), flat(horseshoe(0, -97, 16), CREAM)


@drawing(variants={"steel": STEEL, "lucky": "#F7C548"})
def loose_horseshoe(colour):
    yield solid(horseshoe(0, -29, 29), colour), flat(dots(2.4, *(polar(0, -29, 23, turn) for turn in (70, 125, 180, 235, 290))), shade(colour, 2))


@drawing
def dandy_brush():
    yield flat(slab(36, -22, 0, 3) & columns(6, *range(-30, 31, 10)), SAND), solid(slab(40, -40, -18, 10), CORAL), flat(horseshoe(0, -30, 7), CREAM)


@drawing
def mane_comb():
    yield flat(slab(30, -28, 0, 2) & columns(5, *range(-25, 26, 10)), SEA), solid(rounded(ellipse(0, -24, 32, 24) & above(-22), 3), SEA), flat(heart(0, -35, 7), CREAM)


@drawing
def oat_sack():
    yield solid(slab(38, -88, 0, 16, 4) | dots(9, (-34, -88), (34, -88)), SAND)
    yield flat(union(line(3, (0, -18), (0, -62)), *(leaf((0, y), (side * 16, y - 16), 9) for y in (-30, -42, -54) for side in (-1, 1))), OAK)


@drawing
def oat_cake():
    yield solid(horseshoe(0, -25, 25), CRUST), flat(dots(2.6, (-19, -26), (0, -7), (19, -26)), DOUGH)


@drawing
def sugar_lumps():
    yield [solid(pillow(x - 13, y - 24, x + 13, y, 5), colour) for x, y, colour in ((-13, 0, CHINA), (14, 0, PINK), (0, -23, CHINA))]


@drawing
def hay_fork():
    yield solid(line(9, (0, -50), (0, -190)) | ring(0, -202, 12, 7), OAK)
    yield solid(pair(line(7, (0, -56), (19, -46), (22, -4))) | line(7, (0, -56), (0, -4)), STEEL)


@drawing(frames=3)
def hobby_horse(frame):
    head = [solid(dots(13, (-22, -150), (-26, -130), (-14, -168)), BUTTER), solid(leaf((-2, -166), (-8, -194), 15), behind(ROSE))]
    head += [solid(ellipse(0, -146, 24, 28) | ellipse(24, -138, 24, 16, 18), ROSE, (right_of(30), CREAM)), flat(circle(8, -154, 4), INK)]
    yield solid(line(9, (0, -12), (0, -124)), BIRCH), solid(circle(0, -14, 14), SEA), turned(head, -12 * frame, (0, -122))


@drawing
def mounting_block():
    yield solid(pillow(-70, -46, 70, 0, 8) | pillow(-70, -92, 44, 0, 8), CORAL, (rows(10, -87), CREAM)), flat(horseshoe(-12, -42, 20), CREAM)


@drawing(variants={"green": PINE, "rose": ROSE})
def horse_blanket(colour):
    yield solid(slab(46, -30, 0, 12), colour, (columns(7, -26, 0, 26) | rows(6, -16), light(colour, 0.6)))
