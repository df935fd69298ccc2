"""A bread oven with a face."""

from kit import *

from .._faces import ASLEEP, cheeks, eyes

MOUTH_OF_OVEN = rounded(ellipse(0, -106, 66, 52) | slab(66, -106, -54, 4, 0), 5)
SHUT = 4


@drawing
def bread_oven():
    yield ground_shadow(236)
    yield solid(slab(30, -318, -220, 8), behind(ORANGE)), solid(slab(38, -330, -308, 8), CREAM)
    dome = rounded(ellipse(0, -128, 112, 128) & above(-30), 10)
    yield solid(dome, ORANGE, rim=(-6, -9)), shine(ORANGE, (-88, -150), (-78, -186), (-54, -216), width=9)
    yield solid(MOUTH_OF_OVEN.buffer(12), CREAM), flat(MOUTH_OF_OVEN, "#6A3A4A")
    yield flat(MOUTH_OF_OVEN & ellipse(0, -40, 70, 46), "#C9684A"), flat(MOUTH_OF_OVEN & ellipse(0, -36, 52, 28), AMBER)
    yield solid(slab(118, -46, 0, 12), SEA, rim=(-5, -8)), solid(slab(126, -54, -34, 8), CREAM)


@drawing(frames=SHUT + 1)
def bread_oven_lid(frame):
    """From open to shut: the shutter comes down, and the oven closes its eyes to bake."""
    yield eyes(6, -196, 62, 0.9, ASLEEP) if frame == SHUT else eyes(6, -196, 62, 0.9)
    yield cheeks(6, -172, 118, ORANGE, 0.9)
    edge = -146 + 92 * frame / SHUT
    shutter = MOUTH_OF_OVEN & above(edge)
    yield clipped(shutter, flat(shutter, SEA), flat(rows(4, *(edge - 20 * step for step in range(1, 6))), shade(SEA)))
    yield solid(slab(24, edge - 12, edge + 1, 5), BUTTER)
