"""What lies about in a hairdresser's."""

from kit import *

from ..mall_roof._parts import GOLD, face
from .people._hairdresser import soft
from .people.hair_dyes import hair_dye


@drawing(frames=2)
def hair_scissors(shut):
    halves = [turned([solid(taper(15, 5, (0, 8), (0, -46)), STEEL), solid(ring(0, 30, 11, 7) | line(8, (0, 6), (0, 17)), CORAL, rim=(-1, -2))],
                     side * (14 if shut else 26)) for side in (-1, 1)]
    return moved([halves, flat(circle(0, 0, 4), SLATE)], 0, -42)


@drawing
def shaver():
    yield solid(slab(19, -76, -56, 8), STEEL), flat(columns(3, -10, 0, 10) & slab(19, -72, -63, 1), SLATE)
    yield solid(tub(22, 15, -62, 0, 12), SEA)
    yield flat(circle(0, -42, 6), BUTTER), flat(pair(leaf((0, -24), (13, -20), 8)), CREAM)


@drawing
def wide_comb():
    return solid(pillow(-38, -34, 38, -20, 7) | union(*(line(6, (x, -24), (x, -3)) for x in range(-33, 34, 11))), BUTTER, rim=(-1, -2))


@drawing
def hand_mirror():
    yield solid(circle(0, -58, 29) | taper(11, 15, (0, -34), (0, -8)), LILAC)
    yield flat(circle(-1, -59, 21), GLASS), flat(line(4, (-12, -60), (-2, -72)), CHINA)


@drawing
def mist_bottle():
    yield solid(pillow(-10, -80, 26, -64, 6) | line(6, (10, -66), (17, -52)), ROSE)
    yield solid(rounded(ellipse(0, -22, 24, 24) & above(0) | slab(9, -66, -30, 3), 4), SKY, (rows(10, -24), CREAM))


@drawing(frames=3)
def shell_dryer(frame):
    """A snail shell that blows to the right."""
    yield solid(line(18, (-12, -40), (-18, -9)), PLUM)
    yield solid(circle(-14, -54, 29) | polygon((-10, -80), (44, -68), (44, -42), (-10, -30), radius=5), PINK, (right_of(34), CREAM))
    yield flat(turned(line(4.5, (-14, -54), (-7, -58), (-12, -66), (-25, -60), (-22, -43), (-4, -42)), frame * 120, (-14, -54)), CREAM)


@drawing
def bubble_shampoo():
    yield solid(slab(9, -72, -54, 4), GOLD)
    yield solid(ellipse(0, -32, 22, 28) | polygon((0, -24), (21, 0), (-21, 0), radius=4), MINT)
    yield flat(dots(3.4, (-8, -42), (8, -42)) | line(3, (-5, -33), (0, -30), (5, -33)), INK)


@drawing(variants={"rose": (ROSE, "#6A4036"), "sky": (SKY, BUTTER)})
def hair_magazine(look):
    cover, hair = look
    yield solid(slab(29, -74, 0, 5, 0), cover)
    yield flat(dots(11, (-12, -42), (0, -48), (12, -42), (-15, -28), (15, -28)), hair), flat(circle(0, -28, 14), "#F6C29C")
    yield flat(dots(2.2, (-4, -29), (6, -29)), INK), flat(line(5, (-17, -66), (17, -66)), CREAM)


@drawing(name="hair-dye-{}", variants={"night": "#43304F", "ginger": "#DD7440", "snow": "#E4DCE6", "brown": "#6A4036"})
def natural_dye(colour):
    return hair_dye(colour)


@drawing
def salon_trolley():
    """Its trays are 0.75 and 2 high."""
    yield flat(pair(circle(58, -12, 12)), SLATE), flat(pair(circle(58, -12, 4)), CREAM)
    yield solid(pair(line(9, (66, -26), (66, -176))), GOLD)
    for top in (-68, -180):
        yield solid(slab(84, top, top + 16, 7) | dots(12, *((x, top + 15) for x in range(-66, 67, 22))), LILAC)


@drawing
def clam_bin():
    return flat(ellipse(0, -84, 58, 12), shade(SEA, 2))


@drawing
def clam_bin_front():
    body = tub(60, 44, -84, 0, 12) - ellipse(0, -86, 56, 12)
    yield solid(soft(body, 1), SEA, (union(*(line(5, (x, -66), (x * 0.74, -12)) for x in (-36, -12, 12, 36))), MINT))


@drawing(frames=3)
def salon_crab(frame):
    """It snips with its claws."""
    return scaled(_crab(frame), 0.72)


def _crab(frame):
    gape = (16, 34, 2)[frame]
    for side in (-1, 1):
        yield flat(union(*(line(8, (side * 30, -26), (side * x, -24), (side * (x + 6), -4)) for x in (46, 62))), shade(ORANGE))
        x, y = side * 72, -86 - 8 * (frame == 1)
        claw = circle(x, y, 25) - polygon((x, y + 4), polar(x, y, 60, side * 10 - gape), polar(x, y, 60, side * 10 + gape), radius=0)
        yield solid(rounded(claw, 2) | line(10, (side * 40, -42), (side * 66, -50), (x, y + 18)), ORANGE)
    yield solid(ellipse(0, -38, 52, 34), ORANGE)
    yield face(0, -44, 0.6, "happy" if frame else "smile", CORAL)


@drawing
def speck_lock():
    return flat(taper(9, 4, (-11, -9), (3, -2), (-3, 7), (9, 13)), TINTABLE)
