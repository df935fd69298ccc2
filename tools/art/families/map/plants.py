"""Trees, bushes, flowers and crops."""

from ._globe import *


@map_drawing(variants={"green": (FOLIAGE, light(FOLIAGE)), "apple": (PINE, CHERRY), "pink": (PINK, CREAM)})
def tree(colours):
    crown, spots = colours
    yield ground_shadow(70)
    yield solid(taper(19, 14, (0, -6), (0, -70)), WALNUT)
    yield solid(rounded(dots(35, (-25, -80), (24, -76)) | circle(0, -114, 38), 5), crown, rim=(-5, -9))
    yield flat(dots(5.5, (-26, -90), (7, -124), (21, -82)), spots)


@map_drawing
def tree_round():
    yield ground_shadow(64)
    yield solid(taper(17, 13, (0, -5), (0, -60)), WALNUT)
    yield solid(ellipse(0, -90, 44, 47), AMBER, rim=(-5, -9))
    yield flat(dots(5.5, (-15, -104), (15, -88), (-9, -74)), CORAL)


@map_drawing(variants={"green": False, "snowy": True})
def fir(is_snowy):
    yield ground_shadow(60)
    yield solid(taper(16, 14, (0, -5), (0, -40)), WALNUT)
    for half_width, foot, tip in ((54, -26, -112), (43, -66, -142), (31, -104, -176)):
        tier = polygon((-half_width, foot), (0, tip), (half_width, foot), radius=10)
        snow = above(foot - 30) | dots(12, (-20, foot - 30), (0, foot - 28), (20, foot - 30))
        yield solid(tier, FIR, *([(snow, SNOW)] if is_snowy else []), rim=(-4, -7))


@map_drawing
def palm():
    yield ground_shadow(70)
    yield solid(taper(20, 12, (0, -6), (2, -70), (16, -130)), OAK, (rows(4, -30, -58, -86, -112), WALNUT))
    for tip, colour in (((-22, -178), PINE), ((58, -176), PINE), ((-52, -136), FOLIAGE), ((84, -134), FOLIAGE),
                        ((-32, -96), PINE), ((66, -94), PINE)):
        yield solid(leaf((16, -136), tip, 26), colour)
    yield solid(dots(9, (8, -126), (25, -124)), COCOA)


@map_drawing(variants={"green": FOLIAGE, "dark": PINE})
def bush(colour):
    yield ground_shadow(124)
    yield solid(rounded((dots(28, (-32, -18), (34, -16)) | circle(0, -32, 34)) & above(2), 6), colour)
    yield flat(dots(5, (-30, -24), (2, -46), (24, -20)), CREAM if colour == PINE else PINK)


@map_drawing(variants={"pink": PINK, "butter": BUTTER, "cream": CHINA, "coral": CORAL})
def flowers(colour):
    heads = ((-10, -24), (11, -16))
    yield flat(union(*(line(3.5, (x, 0), (x, y)) for x, y in heads)), PINE)
    yield flat(union(*(blossom(x, y, 10) for x, y in heads)), colour)
    yield flat(dots(3.2, *heads), ORANGE if colour == BUTTER else BUTTER)


@map_drawing
def sunflowers():
    yield flat(ellipse(0, -2, 116, 15), "#B98A5E")
    for x, height in ((-78, 104), (-26, 146), (28, 118), (78, 138)):
        yield solid(line(7, (x, -4), (x, -height)) | leaf((x, -34), (x + 30, -58), 17) | leaf((x, -52), (x - 28, -74), 16), PINE)
        yield solid(blossom(x, -height, 31, 9), BUTTER)
        yield solid(circle(x, -height, 14), WALNUT)


@map_drawing
def vegetable_patch():
    yield solid(slab(128, -66, 6, 30, 4), "#B98A5E")
    for x in (-88, -44, 0, 44, 88):
        yield flat(union(*(leaf((x, -50), polar(x, -50, 32, angle), 11) for angle in (-32, 0, 32))), PINE)
        yield solid(rounded(ellipse(x, -44, 12, 13) & above(-40), 2), ORANGE)
    for x in (-66, 0, 66):
        yield solid(ellipse(x, -18, 24, 18), AMBER if x == 0 else "#A9DA8C")
        yield flat(pair(line(3, (x + 7, -30), (x + 11, -19), (x + 7, -8)), x), ORANGE if x == 0 else LEAF)


@map_drawing
def fence():
    yield solid(slab(104, -30, -20, 4, 0), behind(CREAM))
    yield solid(union(*(pillow(x - 7, -46, x + 7, 0, 7, 0) for x in range(-92, 93, 23))), CREAM)
