"""Letters, parcels and the tools of the post office."""

from kit import *

from ._trimmings import *

PAPER = "#D39C62"
STRING = CREAM


@drawing(variants={"pink": (PINK, CHERRY), "yellow": (BUTTER, SEA), "green": (MINT, CORAL), "lilac": (LILAC, BUTTER)})
def post_letter(look):
    return envelope(*look)


@drawing
def post_airmail():
    card = slab(36, -46, 0, 4)
    edge = card - card.buffer(-6)
    yield solid(card, CHINA, *((edge & turned(columns(9, *range(start, 70, 32)), 30), colour) for start, colour in ((-80, CORAL), (-64, SKY))), rim=(-1, -2))
    yield flat(pillow(12, -36, 26, -21, 2), LEAF), flat(line(3, (-22, -24), (2, -24)) | line(3, (-22, -15), (12, -15)), LILAC)


_VIEWS = {
    "beach": lambda: [flat(above(9), "#AADDEB"), flat(below(-22), SEA), flat(ellipse(-22, -2, 36, 14), SAND), flat(circle(15, -33, 7), BUTTER)],
    "peaks": lambda: [flat(above(9), PINK), solid(polygon((-44, 0), (-12, -42), (6, -18), (18, -32), (44, 0), radius=2), PLUM, (above(-28), CHINA))],
    "moon": lambda: [flat(above(9), NAVY), flat(circle(-8, -25, 13) - circle(-1, -29, 11), BUTTER), flat(star(17, -30, 6) | circle(12, -14, 2.4), CREAM)],
}


@drawing(variants=_VIEWS)
def post_card(view):
    yield solid(slab(35, -50, 0, 4), CHINA, rim=(-1, -2)), clipped(slab(30, -45, -6, 3), view())


_MOTIFS = {
    "heart": (ROSE, heart(0, -25, 11)), "star": (PLUM, star(0, -25, 11)), "flower": (LEAF, blossom(0, -25, 12) - circle(0, -25, 3.5)),
    "fish": (SKY, ellipse(3, -25, 9, 7) | polygon((-2, -25), (-13, -33), (-13, -17), radius=1)), "sun": (ORANGE, star(0, -25, 11, 9)),
}


@drawing(variants=_MOTIFS)
def post_stamp(look):
    colour, motif = look
    yield solid(perforated(-23, -50, 23, 0), CHINA, rim=(-1, -2)), flat(slab(17, -43, -7, 3), colour), flat(motif, CREAM)


@drawing(frames=3, variants={"red": (CORAL, heart), "blue": (SKY, star)})
def post_rubber_stamp(look, frame):
    colour, mark = look
    sunk = (0, 7, 14)[frame]
    yield solid(moved(taper(20, 10, (0, -48), (0, -32)) | circle(0, -54, 15), 0, sunk), colour), flat(slab(21 + frame * 2, -7, 0, 3), PLUM)
    yield solid(slab(25, -29, -5, 5), BIRCH), flat(mark(0, -18, 7), colour)


@drawing(variants={"big": (56, 76, PAPER, SKY), "flat": (48, 38, light(PAPER, 0.3), ROSE), "small": (32, 48, OAK, LEAF)})
def post_parcel(look):
    half, height, colour, stamp = look
    yield solid(slab(half, -height, 0, 6), colour, (columns(4.5, -half * 0.3) | rows(4.5, -height * 0.42), STRING))
    yield flat(moved(pair(ring(7, -3, 5, 3)), -half * 0.3, -height * 0.42), STRING)
    yield flat(perforated(half - 26, 5 - height, half - 8, 22 - height, 6), CHINA), flat(pillow(half - 22, 9 - height, half - 12, 18 - height, 2, 0), stamp)


_GIRAFFE = rounded(ellipse(-8, -48, 30, 19) | taper(22, 15, (10, -54), (20, -118)) | ellipse(28, -124, 22, 14, 12)
                   | union(*(line(12, (x, -44), (x, -6)) for x in (-27, 10))) | line(6, (14, -130), (11, -146)) | line(6, (25, -132), (25, -147)), 2)
_FISH = rounded(ellipse(10, -27, 38, 27) | polygon((-16, -27), (-54, -54), (-54, 0), radius=5) | leaf((14, -44), (-10, -62), 20), 2)
_KEY = rounded(circle(-34, -28, 28) | pillow(-20, -38, 60, -19, 6) | pillow(22, -24, 35, 0, 4) | pillow(45, -24, 58, -4, 4), 2)


@drawing(variants={"giraffe": (_GIRAFFE, (-8, -48)), "fish": (_FISH, (6, -28)), "key": (_KEY, (-34, -28))})
def post_shaped_parcel(look):
    """The paper hides nothing of what is in it."""
    shape, (x, y) = look
    yield solid(shape.buffer(5).buffer(-2) & above(0), PAPER, (columns(4.5, x) | rows(4.5, y, y - 48), STRING))
    yield ribbon_bow(x, y, CORAL, 0.5, tails=True)


@drawing
def post_toy_giraffe():
    spots = dots(5.5, (-22, -52), (-4, -44), (8, -62), (17, -82), (14, -100))
    yield flat(line(4, (-36, -52), (-44, -36)), WALNUT), solid(_GIRAFFE, BUTTER, (spots | below(-9) | above(-141), ORANGE), (circle(48, -118, 13), CREAM))
    yield flat(circle(27, -127, 3.4), INK), flat(ellipse(25, -118, 4.5, 3), PINK)


@drawing
def post_toy_fish():
    yield solid(_FISH, ORANGE, (columns(10, -6, 14), CREAM), (left_of(-36), CORAL)), flat(circle(32, -33, 4), INK), flat(line(3, (34, -20), (39, -18), (43, -21)), INK)


@drawing
def post_big_key():
    yield solid(_KEY - heart(-34, -28, 13), GOLD), shine(GOLD, (-54, -34), (-50, -44), (-42, -50))


@drawing
def post_tape():
    yield solid(pillow(0, -7, 40, 0, 2) | circle(0, -24, 24) - circle(0, -24, 11), CORAL), flat(ring(0, -24, 12, 4), CREAM)


@drawing
def post_twine():
    yield flat(line(3.6, (10, -6), (30, -3), (38, -12), (46, -4)), SAND)
    yield solid(circle(0, -24, 24), SAND, (turned(rows(3, -38, -28, -18, -8), -30, (0, -24)), CRUST))


@drawing
def post_scissors():
    yield solid(pair(taper(10, 4, (-6, -22), (13, -64))), STEEL, rim=(-1, -1)), solid(pair(ring(12, -12, 9, 6.5)), SEA, rim=(-1, -2))
    yield flat(circle(0, -35, 3), SLATE)


@drawing
def post_quill():
    yield solid(leaf((2, -36), (26, -92), 24), ROSE), flat(line(3, (0, -24), (20, -78)), CREAM)
    yield solid(slab(21, -26, 0, 9) | slab(11, -34, -20, 3), NAVY), flat(slab(10, -18, -8, 3), CREAM)


@drawing(frames=3)
def post_horn(frame):
    horn = solid(moved(post_horn_shape(1.1), 0, -30), GOLD, rim=(-1, -3))
    yield scaled(horn, 1 + 0.06 * frame, 1 + 0.09 * frame), flat(line(8, (-13, -42), (3, -42)), CORAL)


@drawing
def post_paper_plane():
    yield flat(polygon((-22, 0), (-20, -22), (44, -36), radius=1.5), shade(SKY))
    yield solid(polygon((-46, -38), (46, -38), (-24, -18), radius=1.5) | polygon((-14, -14), (46, -38), (10, -2), radius=1.5), light(SKY, 0.4), rim=(-1, -2))


def _sack_front():
    yield solid(rounded(blob((-54, -92), (0, -84), (54, -92), (66, -40), (54, -2), (-54, -2), (-66, -40)), 4), "#E9D3AC", (rows(9, -58), CORAL), (rows(9, -24), SKY))
    yield solid(line(19, (-54, -90), (0, -82), (54, -90)), CREAM, rim=(-1, -4)), flat(moved(post_horn_shape(0.36), 0, -40), WALNUT)


@drawing
def post_sack():
    yield flat(ellipse(0, -92, 58, 14), shade("#E9D3AC", 2)), _sack_front()


@drawing
def post_sack_front():
    return _sack_front()


@drawing
def post_satchel():
    yield flat(line(7, (-36, -50), (-24, -96), (0, -108), (24, -96), (36, -50)), WALNUT)
    yield solid(slab(44, -62, 0, 12), CORAL), solid(pillow(-46, -66, 46, -26, 14), light(CORAL, 0.15), rim=(-1, -4))
    yield flat(moved(post_horn_shape(0.42), 0, -46), BUTTER)


@drawing
def post_trolley():
    """Its deck is at 0.55."""
    yield solid(bent_line(11, (-96, -40), (-100, -150), (-122, -166)), STEEL, rim=(-2, -2)), flat(line(15, (-110, -157), (-126, -169)), CORAL)
    yield solid(slab(104, -50, -28, 9), SEA), flat(pair(circle(66, -18, 18)), INK), flat(pair(circle(66, -18, 8)), BUTTER)
