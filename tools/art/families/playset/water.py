"""What water does to things, and what lives and floats in it. Foam and splashes are 1 unit wide, with the pivot on the water."""

import math

from kit import *

FOAM = "#F4FCF8"
SPRAY = "#BFE9F0"


def _front_of_ring(x):
    return 5 * math.sqrt(max(0, 1 - (x / 56) ** 2))


def _foam(swell):
    """A band along the front of the ring, whose upper edge rises by `swell(x)`."""
    steps = range(-52, 53, 2)
    top = [(x, _front_of_ring(x) - 6.5 - swell(x)) for x in steps]
    bottom = [(x, _front_of_ring(x) * 1.3 + 0.5) for x in reversed(steps)]
    band = polygon(*top, *bottom, radius=2.5)
    yield flat(moved(band, 0, 3), SPRAY, 0.75)
    yield flat(band, FOAM)


@drawing(frames=16)
def water_line(frame):
    turn = math.tau * frame / 16
    yield _foam(lambda x: 1.8 + 1.8 * math.sin(x / 5.5 + turn) * math.cos(x / 40))


@drawing(frames=16)
def water_line_drag(frame):
    """For a thing that moves to the left: a bow wave piles up there."""
    turn = math.tau * frame / 16
    yield _foam(lambda x: 1.5 + 1.5 * math.sin(x / 5 - turn) + 6.5 * math.exp(-((x + 42) / 17) ** 2))


@drawing
def water_line_back():
    yield flat(ellipse(0, 0, 60, 12), SPRAY, 0.55)
    yield flat(ellipse(0, -1, 53, 7) - ellipse(0, 1, 49, 6), FOAM)


@drawing(frames=6)
def splash(frame):
    """A crown of water that shoots up and falls apart. It stands a little below its pivot."""
    height, spread = (14, 34, 42, 32, 16, 5)[frame], (0.7, 0.9, 1.05, 1.15, 1.25, 1.3)[frame]
    jets = [(x, x * 1.3 * spread, 15 - height * rise) for x, rise in ((-34, 0.75), (-17, 1), (0, 0.7), (17, 1), (34, 0.8))]
    crown = rounded(union(ellipse(0, 14, 46 * spread, 5),
                          *(taper(17, 7, (x * spread * 0.9, 10), (tip, min(y, 9))) for x, tip, y in jets)), 2)
    opacity = (1, 1, 1, 1, 0.85, 0.5)[frame]
    yield flat(crown, FOAM, opacity)
    yield flat(crown & moved(crown, 0, 6), SPRAY, opacity)
    if frame >= 2:
        lift = (50, 56, 46, 26)[frame - 2]
        yield flat(union(*(ellipse(tip * 1.1, 15 - lift * (0.8 + index % 2 * 0.3), 3.6, 2.8)
                           for index, (_, tip, _) in enumerate(jets))), FOAM)


@drawing
def speck_ripple():
    yield flat(ellipse(0, 0, 45, 8) - ellipse(0, -0.4, 41, 6), FOAM)


@drawing
def speck_glint():
    yield flat(line(4.5, (-22, 0), (10, 0)) | line(4.5, (19, 0), (24, 0)), FOAM, 0.8)


@drawing
def speck_spray():
    yield solid(circle(0, 0, 8), FOAM, rim=(-1, -3))


# ---- What lives in a pond. Each fits into the fishing jar.

def _eye(x, y, size=1.0):
    return [flat(ellipse(x, y, 3.6 * size, 4.4 * size), INK), flat(circle(x + size, y - 1.6 * size, 1.5 * size), CHINA)]


@drawing
def pond_fish():
    yield solid(leaf((-10, -19), (-27, -32), 14) | leaf((-10, -19), (-27, -7), 14), CORAL, rim=(-1, -2))
    yield flat(ellipse(2, -34, 10, 7, -15), CORAL)
    yield solid(ellipse(5, -17, 22, 17), ORANGE, (ellipse(12, -2, 18, 9), DOUGH), rim=(-1, -3))
    yield flat(leaf((3, -16), (-7, -11), 9), CORAL)
    yield _eye(15, -21)


@drawing
def pond_frog():
    yield solid(pair(ellipse(-18, -9, 9, 9)), behind(LEAF), rim=(-1, -2))
    body = rounded(ellipse(0, -19, 22, 18) | dots(9, (-10, -36), (12, -36)), 2)
    yield solid(body, LEAF, (ellipse(2, -5, 13, 10), DOUGH), rim=(-1, -3))
    yield flat(pair(ellipse(-13, -3, 8, 3)), PINE)
    yield _eye(-9, -36), _eye(13, -36)
    yield flat(line(3, (-6, -24), (2, -20), (10, -24)), INK)
    yield flat(dots(3.2, (-14, -23), (17, -23)), PINK)


@drawing
def pond_tadpole():
    yield flat(taper(22, 5, (2, -16), (-12, -19), (-20, -27), (-25, -38)), LILAC)
    yield solid(ellipse(9, -16, 18, 16) | taper(12, 3, (0, -16), (-12, -19), (-20, -27), (-23, -34)), PLUM, rim=(-1, -3))
    yield flat(dots(5.6, (6, -20), (19, -20)), CREAM)
    yield _eye(7, -20, 0.85), _eye(20, -20, 0.85)
    yield flat(line(3, (9, -10), (13, -8), (17, -10)), INK)


# ---- What floats and carries.

@drawing
def log_raft():
    for y, half, colour in ((-66, 168, behind(OAK)), (-50, 178, OAK), (-34, 174, mix(OAK, BIRCH, 0.4))):
        yield solid(slab(half, y, y + 34, 16, 2), colour)
        yield flat(ellipse(half - 13, y + 15, 8, 11), DOUGH)
    for x in (-118, 112):
        yield solid(line(9, (x + 4, -64), (x - 3, -34), (x - 2, -5)) | line(9, (x + 14, -64), (x + 7, -34), (x + 8, -5)), SAND)
    yield flat(line(4, (-60, -24), (-10, -24)) | line(4, (30, -42), (70, -42)), shade(OAK, 0.7))


@drawing
def raft_sail():
    yield solid(line(11, (0, -56), (0, -330)), WALNUT)
    sail = polygon((8, -316), (60, -270), (98, -206), (112, -140), (8, -132), radius=7)
    yield solid(sail, CREAM, (rows(24, -160, -214, -268), CORAL))
    yield solid(polygon((-3, -338), (-50, -320), (-3, -302)), BUTTER)


@drawing
def air_bed():
    ribs = union(*(pillow(x - 27, -72, x + 27, -30, 16, 1) for x in range(-146, 131, 46)))
    yield solid(ribs, ROSE, (columns(46, -100, -8, 84), CREAM), rim=(-4, -3))
    yield solid(pillow(112, -98, 176, -30, 26, 2), BUTTER)
    yield shine(BUTTER, (124, -70), (127, -82), (138, -87))
    yield solid(slab(182, -46, 0, 22, 2), ROSE)
    yield shine(ROSE, (-158, -34), (-110, -35))


def _swim_ring():
    return pillow(-96, -74, 96, 0, 36, 3)


@drawing
def swim_ring():
    yield solid(ellipse(0, -62, 90, 28), behind(BUTTER), (columns(34, -48, 48), behind(CORAL)))
    yield flat(ellipse(0, -64, 56, 13), shade(BUTTER, 1.6))
    yield swim_ring_front()


@drawing
def swim_ring_front():
    yield solid(_swim_ring() - ellipse(0, -76, 70, 20), BUTTER, (pair(turned(columns(38, -52), 8)), CORAL))
    yield shine(BUTTER, (-20, -44), (0, -42), (18, -44))


@drawing
def lily_pad():
    pad = rounded(ellipse(0, -17, 72, 17) - polygon((8, -18), (80, -10), (60, 4), radius=0), 3)
    yield solid(pad, LEAF, rim=(-2, -6))
    yield flat(line(3, (-6, -21), (-44, -24)) | line(3, (-4, -17), (-30, -11)), light(LEAF))
    petals = (((-76, -42), ROSE), ((-36, -42), ROSE), ((-67, -54), PINK), ((-45, -54), PINK), ((-56, -58), light(PINK)))
    for tip, colour in petals:
        yield flat(leaf((-56, -24), tip, 15), colour)
