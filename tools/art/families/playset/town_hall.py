"""What can be carried away from the town hall and its square."""

from ..town_hall._parts import *

_TONER = "#8C86B0"


def _hand():
    fingers = (line(8, (0, 8), tip) for tip in ((-22, 2), (-15, -20), (-4, -27), (8, -25), (18, -15)))
    return flat(rounded(union(circle(0, 10, 15), *fingers), 1), _TONER)


def _shapes():
    return flat(star(-11, -17, 14) | ring(14, 0, 10, 6) | polygon((-24, 28), (-10, 4), (4, 28)), _TONER)


def _squashed_face():
    yield flat(ellipse(0, 0, 30, 31), _TONER), flat(ellipse(0, 4, 27, 24), light(_TONER, 0.7))
    yield flat(pair(bent_line(3.5, (18, -9), (9, -5), (18, -1))) | ellipse(0, 4, 8, 5.5)
               | line(3.5, (-11, 14), (0, 18), (11, 14)), SLATE)
    yield flat(line(8, (3, 19), (4, 25)), PINK)


def _squashed_pet():
    yield flat(rounded(ellipse(0, -8, 25, 19) | pair(polygon((6, -22), (24, -36), (25, -10), radius=0)), 2), _TONER)
    yield shut_eyes(0, -12, 11, 5, -3, CHINA), flat(ellipse(0, -4, 5, 3.5), PINK), flat(paw(-16, 25, 0.68) | paw(16, 25, 0.68),
                                                                                        SLATE)


_SHEETS = {"blank": list, "hand": _hand, "shapes": _shapes, "face": _squashed_face, "pet": _squashed_pet, **PAGES}


@drawing(variants=_SHEETS, frames=3)
def office_sheet(picture, folds):
    """Flat, half folded, and a paper plane."""
    if folds == 2:
        yield solid(polygon((-30, -2), (44, -34), (-18, -26), radius=2), shade(GLASS))
        yield solid(polygon((-46, -56), (46, -34), (-22, -24), radius=2), CHINA), flat(star(-14, -38, 6), CORAL)
        return
    sheet = polygon((-37, 0), (-37, -50), (0, -92), (37, -50), (37, 0)) if folds else slab(37, -92, 0, 5)
    yield flat(sheet.buffer(2), STEEL), solid(sheet, CHINA, rim=(-2, -3))
    yield flat(bent_line(3, (-34, -50), (0, -50), (0, -88), (0, -50), (34, -50)), STEEL) if folds else moved(picture(), 0, -47)


@drawing(variants={"red": CORAL, "yellow": BUTTER, "green": SEA})
def ring_binder(colour):
    yield solid(slab(22, -84, 0, 5), colour), flat(slab(12, -74, -40, 3), CHINA), flat(ring(0, -21, 7, 4), CREAM)


@drawing
def rubber_stamp():
    yield solid(rounded(circle(0, -48, 15) | tub(6, 9, -40, -18, 0), 2), CORAL), flat(slab(23, -8, 0, 3),
                                                                                      PLUM), solid(slab(27, -22, -6, 5), BIRCH)


@drawing(frames=2)
def stapler(bites):
    yield solid(slab(38, -12, 0, 5) | pillow(-38, -26, -20, 0, 5), SLATE)
    yield turned([flat(pillow(18, -18, 32, -8, 2), CHINA), solid(slab(38, -36, -14, 11), LEAF), flat(circle(16, -27, 3.5), INK)],
                 0 if bites else -20, (-32, -12))


@drawing
def quill():
    yield solid(leaf((2, -30), (30, -92), 24), PINK), flat(line(3, (0, -24), (24, -78)), ROSE)
    yield solid(rounded(slab(23, -28, 0, 9) | slab(11, -38, -20, 2), 2), PLUM), shine(PLUM, (-14, -12), (-13, -19))


@drawing
def town_scroll():
    yield solid(slab(40, -30, -4, 9), DOUGH), flat(ellipse(36, -17, 6, 12), shade(DOUGH)), flat(slab(6, -31, -3, 2), CORAL)
    yield solid(blossom(0, -13, 13, 7), CHERRY)


@drawing
def town_key():
    yield solid(rounded(ring(0, -68, 16, 11) | line(11, (0, -50), (0, -6)) | pillow(0, -32, 20, -22, 3)
                        | pillow(0, -16, 24, -5, 3), 1), GOLD)
    yield solid(heart(0, -47, 10), CORAL)


@drawing(name="gavel")
def judges_gavel():
    return gavel()


@drawing(frames=3)
def scales_of_justice(frame):
    return balance((0, 12, -12)[frame])


@drawing(frames=4)
def hourglass(frame):
    glass = rounded(polygon((-22, -70), (22, -70), (20, -52), (4, -38), (20, -24), (22, -6), (-22, -6), (-20, -24), (-4, -38),
                            (-20, -52),
                            radius=0), 3)
    sand = below((-26, -10, -16, -22)[frame])
    if frame:
        sand |= below(-67 + 7 * frame) & (above(-38) | columns(3, 0))
    yield flat(glass, GLASS), flat(glass.buffer(-2) & sand, ROSE), solid(slab(28, -78, -67, 4), OAK), solid(slab(28, -10, 0, 4),
                                                                                                            OAK)


@drawing
def law_book():
    yield solid(slab(32, -78, 0, 6), PLUM, (left_of(-22), GOLD)), placed(balance(), 5, -20, 0.42)


@drawing
def bitten_cake():
    yield solid(slab(44, -52, 0, 10) - dots(17, (44, -46), (26, -56), (46, -24)), DOUGH,
                (above(-38) | dots(8, *((x, -38) for x in range(-36, 40, 16))), PINK), (rows(7, -17), ROSE))
    yield solid(circle(-16, -59, 10), CHERRY)


@drawing
def paw_cast():
    yield solid(ellipse(0, -28, 31, 28), MINT), flat(paw(0, -28, 1.05), shade(MINT, 2))


@drawing
def slingshot():
    yield flat(line(4, (-20, -62), (0, -46), (20, -62)), CORAL)
    yield solid(line(12, (0, -6), (0, -30)) | line(11, (-21, -68), (-15, -40), (0, -30), (15, -40), (21, -68)), OAK)


@drawing
def whoopee_cushion():
    yield solid(rounded(ellipse(-6, -22, 33, 22) | polygon((18, -20), (46, -32), (46, -8), radius=0), 3), ROSE)
    yield shut_eyes(-8, -27, 11, 5, -3), smile(-8, -18, 7, width=3)


@drawing
def stink_cheese():
    yield flat(union(*(line(4, (x, -46), (x + 5, -55), (x - 3, -64), (x + 2, -72)) for x in (-14, 2, 18))), LEAF)
    yield solid(polygon((-36, 0), (-36, -20), (26, -44), (36, -30), (36, 0)), BUTTER,
                (dots(6, (-16, -13), (8, -24), (20, -11)), LEAF))


@drawing
def bag_tray():
    yield solid(tub(64, 56, -36, -6), shade(SKY))


@drawing
def bag_tray_front():
    yield solid(tub(68, 58, -30, 0), SKY, (above(-23), light(SKY)))


@drawing
def briefcase():
    yield flat(line(7, (-15, -54), (-12, -70), (12, -70), (15, -54)), COCOA)
    yield solid(slab(44, -58, 0, 9), WALNUT, (slab(48, -70, -28, 12), OAK)), solid(slab(8, -36, -20, 3), GOLD)


@drawing(variants={"red": CORAL, "yellow": BUTTER, "orange": ORANGE})
def autumn_leaf(colour):
    lobes = (leaf((0, -16), tip, 21) for tip in ((-28, -26), (-20, -48), (0, -58), (20, -48), (28, -26)))
    yield solid(rounded(union(*lobes), 1), colour), flat(line(4, (3, -2), (0, -14), (0, -40)), shade(colour, 1.6))


@drawing
def pigeon_feed():
    yield solid(rounded(tub(24, 30, -58, 0) | dots(8, (-18, -58), (-6, -62), (6, -62), (18, -58)), 2), BIRCH)
    yield flat(circle(0, -27, 20), CREAM), placed(pigeon(), 1, -13, 0.48)


@drawing
def pigeon_seeds():
    yield [solid(ellipse(x, y, 11, 7, lean), colour) for x, y, lean, colour in (
        (0, -24, 60, BUTTER), (-9, -15, -30, AMBER), (10, -16, 30, CRUST), (-17, -7, 10, BUTTER), (0, -7, -10, CRUST),
                                                                                (18, -7, 0, BUTTER))]


@drawing
def souvenir_bear():
    yield solid(slab(24, -14, 0, 4), MARBLE), solid(ellipse(0, -30, 20, 19), VERDIGRIS), flat(circle(1, -30, 5), GOLD)
    yield placed([bear_head(VERDIGRIS, light(VERDIGRIS, 0.5)), flat(dots(9, (-26, -10), (36, -10)), INK)], 0, -58, 0.3)


@drawing
def souvenir_tower():
    yield solid(ellipse(0, -62, 17, 20), MINT), solid(slab(21, -62, 0, 4), AMBER), flat(circle(0, -41, 13), CHINA)
    yield flat(bent_line(3, (0, -49), (0, -41), (6, -38)), PLUM), flat(slab(7, -19, 0, 5), SEA)


@drawing
def whale_postcard():
    yield solid(slab(36, -52, 0, 4), CHINA), flat(slab(30, -46, -8, 3), LAMPLIGHT)
    yield flat(ellipse(4, -19, 17, 10) | taper(9, 6, (-8, -17), (-21, -27)),
               SKY), flat(pair(line(3.5, (5, -31), (10, -40), (17, -37)), 5), ROSE)


@drawing
def paper_boat():
    yield solid(polygon((-22, -20), (0, -56), (22, -20)), CREAM), solid(tub(44, 26, -27, 0, 4), CORAL)
