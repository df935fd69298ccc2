"""Gear for boats, and what stands about in a harbour and its inn."""

from kit import *

from ..harbour._harbour import GOLD, NAVY, ROPE, fish_shape


@drawing
def lifebuoy():
    return solid(ring(0, -55, 42, 26), CHINA, (turned(columns(30, 0) | rows(30, -55), 45, (0, -55)), CORAL))


@drawing
def rope_coil():
    yield [solid(ellipse(0, y, half, 19) - ellipse(0, y - 3, half - 15, 6), colour, rim=(-1, -4))
           for half, y, colour in ((46, -19, SEA), (43, -30, MINT), (40, -41, SEA))]
    yield solid(line(11, (22, -34), (44, -22), (50, -7), (66, -6)), MINT)


@drawing(variants={"blue": SKY, "orange": ORANGE})
def fish_box(colour):
    yield flat(slab(66, -58, -10, 6), shade(colour, 1.6))


@drawing(name="fish-box-{}-front", variants={"blue": SKY, "orange": ORANGE})
def fish_box_front(colour):
    yield solid(tub(72, 64, -46), colour), solid(slab(76, -52, -40, 5), light(colour, 0.2))
    yield flat(moved(fish_shape(18, 9), 4, -22), CREAM)


@drawing
def bait_pail():
    yield flat(ring(0, -58, 34, 5) & above(-58), STEEL), solid(tub(40, 31, -60), BUTTER), solid(slab(44, -66, -54, 5), GOLD)
    yield flat(line(7, (-18, -24), (-8, -33), (4, -22), (17, -32)), ROSE)


@drawing
def ship_in_a_bottle():
    yield solid(pillow(52, -42, 70, -24, 3), OAK), solid(rounded(pillow(-58, -62, 34, -6, 22) | pillow(20, -44, 58, -22, 4), 3),
                                                         GLASS, (below(-20), SKY))
    yield flat(moved(tub(24, 16, -27, -16, 2), -12, 0),
               CORAL), flat(moved(pair(polygon((2, -29), (2, -56), (21, -29), radius=1)), -12, 0), CHINA)
    yield solid(moved(pair(pillow(16, -10, 32, 0, 3)), -12, 0), WALNUT)


@drawing(frames=4)
def ships_compass(frame):
    yield flat(ring(0, -64, 7, 5), GOLD), solid(circle(0, -30, 30), GOLD), flat(circle(0, -31, 22), CREAM)
    yield turned([flat(polygon((-7, -31), (0, -53), (7, -31), radius=1), CORAL),
                  flat(polygon((-7, -31), (0, -9), (7, -31), radius=1), NAVY)],
                 20 + 90 * frame, (0, -31))


@drawing(variants={"green": MINT, "rose": PINK})
def glass_float(colour):
    net = union(*(turned(columns(3.5, -18, 0, 18), turn, (0, -28)) for turn in (45, -45)))
    yield flat(ring(0, -61, 7, 4), ROPE), solid(circle(0, -28, 28), colour, (net, ROPE))


@drawing
def folded_boat():
    yield solid(polygon((-24, -22), (0, -58), (24, -22)), DOUGH)
    yield solid(polygon((-48, -34), (0, -24), (48, -34), (28, 0), (-28, 0)), CHINA, (rows(6, -12), CORAL))


@drawing
def chowder_bowl():
    yield solid(ellipse(0, -36, 36, 11), DOUGH), flat(moved(turned(fish_shape(11, 7), -20), 4, -44), ORANGE)
    yield solid(rounded(ellipse(0, -36, 42, 34) & below(-36) | slab(20, -8, 0, 3), 2), NAVY,
                (dots(4, (-20, -24), (0, -20), (20, -24)), CREAM))


@drawing
def ships_biscuit():
    yield solid(moved(fish_shape(24, 18), 6, -18), CRUST), flat(dots(2.8, (18, -22), (0, -14), (-4, -24)), COCOA)


def _cask(half_width, height):
    return solid(slab(half_width, -height, 0, 14, half_width * 0.12), OAK,
                 (columns(3.5, -half_width * 0.36, half_width * 0.36), WALNUT),
                 (rows(10, -height * 0.22, -height * 0.76), SLATE))


@drawing
def cask_table():
    yield _cask(58, 134), solid(slab(104, -146, -126, 9), BIRCH)


@drawing(variants={"red": CORAL, "green": SEA})
def keg_stool(colour):
    yield _cask(42, 76), solid(slab(50, -92, -68, 12, 2), colour)
