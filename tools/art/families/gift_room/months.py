"""The lift's shelves: a landscape for each month behind the board, and its sign on the board's edge. The pivot is the top's middle."""

import math

from kit import *
from kit.paint import fills_of

from ..playset._trimmings import *

HALF = 570
PLACES = (-480, -290, -100, 100, 290, 480)


def snowman():
    return [solid(circle(0, -26, 28) | circle(0, -66, 20), CHINA), flat(line(7, (-16, -50), (16, -50)) | tub(12, 14, -100, -82, 3), SKY),
            flat(dots(2.6, (-6, -70), (7, -70)), INK), flat(leaf((0, -63), (18, -61), 7), ORANGE)]


def hearts():
    return [flat(line(3, (0, -50), (4, -24), (0, 0)), ROSE), solid(heart(0, -68, 30), ROSE)]


def kite():
    return [flat(line(3, (0, -38), (-12, -22), (2, -12), (-10, 0)), PLUM),
            solid(polygon((6, -104), (32, -72), (0, -34), (-26, -78), radius=3), BUTTER, (turned(left_of(3), 5, (3, -70)), CORAL))]


def umbrella():
    return [flat(line(5, (0, -60), (0, -30), (0, -10), (-8, -3), (-15, -11)), WALNUT),
            solid(rounded((circle(0, -54, 44) & above(-54)) - dots(13, (-28, -48), (0, -48), (28, -48)), 1.5), SKY, (ellipse(0, -50, 15, 50), CREAM))]


def blossoms():
    return [flat(line(5, (0, -50), (0, 0)) | pair(leaf((0, -8), (28, -34), 15)), LEAF), solid(blossom(0, -68, 31), PINK), flat(circle(0, -69, 10), BUTTER)]


def strawberry():
    return [solid(blob((0, -78), (34, -68), (28, -28), (0, -2), (-28, -28), (-34, -68)), CHERRY, (dots(3, (-14, -52), (12, -54), (0, -38), (-10, -26), (14, -32)), CREAM)),
            flat(union(*(leaf((0, -78), tip, 14) for tip in ((-28, -70), (0, -60), (28, -70), (4, -98)))), LEAF)]


def sailboat():
    return [solid(polygon((4, -104), (40, -34), (4, -34), radius=3) | polygon((-4, -88), (-4, -34), (-32, -34), radius=3), SKY, (rows(10, -54), CHINA)),
            solid(tub(44, 28, -28, -2), ORANGE)]


def sunflower():
    return [flat(line(6, (0, -50), (0, 0)) | pair(leaf((0, -8), (28, -26), 15)), LEAF), solid(blossom(0, -70, 35, 10), GOLD), flat(circle(0, -71, 16), WALNUT)]


def apple_tree():
    return [flat(line(12, (0, -40), (0, -4)), WALNUT), solid(dots(26, (-20, -54), (20, -54), (0, -78)), LEAF), flat(dots(7.5, (-22, -54), (4, -82), (18, -50)), CHERRY)]


def pumpkin():
    return [flat(line(9, (0, -60), (6, -78)), FIR), solid(pair(ellipse(18, -34, 28, 32)), ORANGE), flat(ellipse(0, -35, 19, 30), AMBER), small_face(0, -38, 0.9)]


def toadstool():
    return [solid(tub(11, 16, -48), CREAM), solid(rounded(ellipse(0, -42, 42, 44) & above(-42), 6), CORAL, (dots(7, (-20, -58), (4, -72), (22, -55)), CREAM))]


def fir():
    return [solid(polygon((-38, -2), (0, -64), (38, -2)) | polygon((-28, -40), (0, -92), (28, -40)), FIR), flat(dots(5, (-12, -16), (14, -22), (0, -52)), CORAL),
            flat(star(0, -94, 12), GOLD)]


def rainbow():
    return [flat(ring(0, -14, radius, 11.5) & above(-14), colour) for radius, colour in ((46, CORAL), (35, BUTTER), (24, MINT))]


# The sky, the ground, the board, and what stands in the landscape.
MONTHS = {
    "01": ("#CFE2F5", "#F4F7FF", SKY, snowman), "02": ("#FBE0E4", "#F6C9D4", ROSE, hearts), "03": ("#DDF0F2", "#CDE8BC", MINT, kite),
    "04": ("#DDE2F3", "#BFE0D0", "#7F9AD6", umbrella), "05": ("#FBEFD9", "#C8E5B0", PINK, blossoms), "06": ("#D6EFF5", "#B9DFA2", LEAF, strawberry),
    "07": ("#FBF0CE", "#A9DAE6", SEA, sailboat), "08": ("#D3EBF7", "#F5E2A4", GOLD, sunflower), "09": ("#FBE9CF", "#D5E0A0", CORAL, apple_tree),
    "10": ("#E6D9F0", "#F3CBA0", ORANGE, pumpkin), "11": ("#EFE2D6", "#DDC3A0", WALNUT, toadstool), "12": ("#C9CDEB", "#F4F7FF", CHERRY, fir),
    "neutral": ("#E0F0F4", "#F9E3E4", "#8FCFC4", rainbow),
}


def _paled(picture, sky):
    """What stands in the landscape must not look as if it could be taken."""
    return [flat(fill.shape, mix(fill.colour, sky, 0.62)) for fill in fills_of(picture)]


@drawing(variants=MONTHS)
def shelf(month):
    sky, ground, colour, motif = month
    panel = slab(HALF - 6, -160, 10, 40, 0)
    hills = polygon((-600, 20), *((x, -40 - 13 * math.sin(x / 62)) for x in range(-600, 601, 12)), (600, 20), radius=0)
    clouds = union(*(dots(13, (x - 17, y + 3), (x + 17, y + 3)) | circle(x, y - 3, 18) for x, y in ((-385, -118), (-195, -104), (0, -122), (195, -106), (385, -120))))
    yield flat(panel, sky), flat(clouds, light(sky, 0.7)), flat(hills & panel, ground)
    for index, x in enumerate(PLACES):
        yield _paled(moved(scaled(motif(), (1.12, 0.85)[index % 2]), x, -22), sky)
    yield solid(slab(HALF, 0, 30, 12, 0), colour, (dots(4, *((x, 12) for x in range(-520, 521, 40))), light(colour, 0.7)), rim=(-2, -7))
    for x in (-HALF + 44, HALF - 44):
        yield solid(circle(x, 20, 36), colour), flat(circle(x, 19, 30), sky), moved(scaled(motif(), 0.5), x, 44)
