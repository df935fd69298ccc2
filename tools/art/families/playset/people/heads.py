"""The head, its ears, and what is worn on ears and nose."""

from kit import *

from ._head import EYE_Y, EYES, GLINT, HEAD

LOBES = ((-77, -21), (80, -24))


@drawing
def head_round():
    return typed("Skin", solid(HEAD, TINTABLE, rim=(-3, -7)))


@drawing(variants={"round": 1, "big": 1.28})
def ears(size):
    for x, y, width, turn in ((-73 - size * 2, -37, 14, -10), (75 + size * 2, -39, 11, 10)):
        yield typed("Skin", solid(ellipse(x, y, width * size, 15.5 * size, turn), TINTABLE, rim=(-2, -4)),
                    flat(ellipse(x, y, width * size * 0.48, 8 * size, turn), shade(TINTABLE, 1.2)))


@drawing
def earrings_hoops():
    return [solid(ring(x, y + 7, 8.5, 4.5), BUTTER, rim=(-1, -1.5)) for x, y in LOBES]


@drawing
def earrings_pearls():
    return [solid(circle(x, y + 1, 6), CHINA, rim=(-1, -2.5)) for x, y in LOBES]


@drawing(variants={
    "round": (circle(0, 0, 21), PLUM),
    "square": (pillow(-22, -19, 22, 19, radius=11), SEA),
    "winged": (blob((-20, -9), (0, -19), (25, -20), (21, 6), (2, 20), (-16, 13)), CORAL),
})
def glasses(style):
    lens, colour = style
    lenses = union(*(moved(scaled(lens, side, 1), x, EYE_Y + 1) for side, x in EYES))
    bridge = line(4.5, (2, EYE_Y - 2), (11, EYE_Y - 5), (20, EYE_Y - 2))
    temples = line(4.5, (-39, EYE_Y - 3), (-70, EYE_Y - 1)) | line(4.5, (61, EYE_Y - 3), (72, EYE_Y - 3))
    yield flat(lenses, GLINT, 0.08)
    yield flat((lenses.buffer(2.4) | bridge | temples) - lenses.buffer(-2.2), colour)
