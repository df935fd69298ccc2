"""Plants that grow, their seeds, and the soil that they grow in. A plant's pivot is where it leaves the soil."""

from kit import *

FRAMES = 18
SOIL = "#8A5A44"


def _grown(frame):
    return (frame + 1) / FRAMES


def _leaves(grown, height, pairs, length, width, colour):
    """Leaves open one after the other, as the stem's tip passes them."""
    for share, side, rise in pairs:
        size = min(1, (grown - share * 0.8) * 4)
        if size > 0.3:
            y = -height * min(share, grown)
            tip = (side * length * size, y - rise * size)
            yield solid(leaf((0, y), tip, width * size), colour if side < 0 else behind(colour))


@drawing(frames=FRAMES)
def tomato_plant(frame):
    grown = _grown(frame)
    top = -170 * grown
    yield solid(taper(10, 6, (0, 0), (4 * grown, top / 2), (-2, top)), PINE)
    pairs = [(0.05, -1, 14), (0.05, 1, 14), (0.28, -1, 22), (0.36, 1, 20), (0.55, -1, 26), (0.64, 1, 22), (0.9, -1, 34), (0.95, 1, 32)]
    yield list(_leaves(grown, 170, pairs, 56, 30, LEAF))
    if 0.6 < grown < 1:
        yield [flat(blossom(x, y, 9), BUTTER) for x, y in ((-38, -62), (38, -86), (-24, -112)) if -y < 170 * grown]


@drawing(frames=FRAMES)
def corn_plant(frame):
    grown = _grown(frame)
    top = -230 * grown
    yield solid(taper(13, 7, (0, 0), (0, top)), LEAF)
    pairs = [(0.04, -1, 26), (0.04, 1, 26), (0.24, -1, 44), (0.34, 1, 44), (0.54, -1, 52), (0.66, 1, 52), (0.84, -1, 44)]
    yield list(_leaves(grown, 230, pairs, 66, 20, LEAF))
    if grown > 0.8:
        yield solid(union(*(line(6, (0, top), (x, top - 26 + abs(x))) for x in (-12, 0, 12))), SAND)


@drawing(frames=FRAMES)
def potato_plant(frame):
    size = 0.25 + 0.75 * _grown(frame)
    for angle, length in ((-62, 62), (62, 62), (-32, 80), (32, 80), (0, 90)):
        yield solid(leaf((0, 0), polar(0, 0, length * size, angle), 32 * size), behind(PINE) if abs(angle) > 40 else PINE)
    if frame >= FRAMES - 4:
        for x, y in ((-34, -58), (2, -84), (36, -56)):
            yield flat(blossom(x, y, 6 + 2 * (frame - FRAMES + 4)), LILAC)
            yield flat(circle(x, y, 3.5), BUTTER)
    if frame == FRAMES - 1:
        yield [solid(ellipse(x, 0, 15, 9), "#D9A866") for x in (-30, 30)]


@drawing(frames=2)
def soil(is_open):
    yield solid(rounded(ellipse(0, 6, 50, 22) & above(8), 3), SOIL)
    if is_open:
        yield flat(ellipse(0, -4, 28, 8), shade(SOIL, 3))
        yield solid(pair(ellipse(36, -12, 12, 7)), light(SOIL, 0.15))


@drawing
def sown_seeds():
    """They look out of the closed soil."""
    yield solid(union(*(ellipse(x, y, 5, 7, x / 2) for x, y in ((-24, -8), (1, -13), (25, -8)))), BUTTER, rim=(-1, -2))


@drawing
def planter():
    yield solid(tub(54, 40, -66, radius=9), ORANGE)
    yield flat(heart(-1, -26, 12), CREAM)


@drawing
def planter_front():
    yield solid(slab(60, -72, -50), AMBER)


@drawing
def field_patch():
    yield solid(blob((-88, -8), (-60, -26), (0, -30), (62, -26), (88, -8), (50, 2), (-50, 2)), behind(SOIL))


SEEDS = {"tomato": CHERRY, "corn": BUTTER, "potato": "#D9A866"}


@drawing(variants=SEEDS, name="{}-seed")
def seed(colour):
    yield solid(leaf((0, -30), (14, -50), 12) | leaf((0, -30), (-11, -45), 9), LEAF)
    yield solid(blob((0, -36), (15, -18), (10, -2), (-10, -2), (-15, -18)), colour)
    yield shine(colour, (-7, -14), (-4, -22), width=3.5)


def _packet(colour):
    return [solid(slab(31, -84, 0, 6), colour, (above(-70), CREAM)), flat(circle(-1, -36, 22), CREAM)]


@drawing
def tomato_seeds():
    return [_packet(LEAF), solid(ellipse(-1, -34, 15, 13), CHERRY), flat(star(-1, -46, 7), PINE)]


@drawing
def corn_seeds():
    husks = leaf((0, -19), (-14, -38), 9) | leaf((-2, -19), (12, -38), 9)
    return [_packet(SKY), solid(line(13, (-1, -28), (-1, -48)), BUTTER), flat(husks, LEAF)]


@drawing
def potato_seeds():
    return [_packet(PLUM), solid(ellipse(-1, -36, 17, 12, -15), "#D9A866"), flat(dots(2, (-7, -37), (5, -40)), WALNUT)]


@drawing
def fertiliser_sack():
    yield solid(rounded(slab(36, -72, 0, 20, 3) | tub(24, 12, -92, -66, 2), 3), BIRCH)
    yield flat(line(7, (-15, -72), (15, -72)), CORAL)
    yield flat(star(-1, -34, 18), SEA)


@drawing
def fertiliser():
    yield [solid(circle(x, y, 12), SEA) for x, y in ((0, -30), (-12, -12), (12, -12))]
    yield flat(star(-1, -31, 6), CREAM)


@drawing
def harvest_basket():
    yield solid(ring(0, -56, 56, 9) & above(-52), behind(OAK))
    yield flat(ellipse(0, -56, 64, 9), shade(OAK, 2))
    yield harvest_basket_front()


@drawing
def harvest_basket_front():
    yield solid(tub(66, 52, -54, radius=12), BIRCH, (rows(3, -18, -34) | columns(3, -30, 0, 30), shade(BIRCH)))
    yield solid(slab(71, -60, -46), LEAF)
