"""Germ foods, medicines and the signs of diseases. A disease's colour and sign are on its food and on its medicine."""

import math

from kit import *

RED, VIOLET, YELLOW, BLUE, MAGENTA, GREEN, TANGERINE = "#E8574F", "#9B6FD6", "#F5D33F", "#5FB4F0", "#F58FC8", "#72C255", "#F7943A"

# The signs are about 40 wide, around their pivot.
SPOTS = dots(8.5, (-10, -8), (11, -4), (-2, 12))
SWIRL = line(6, *((radius * math.cos(radius * 0.62), radius * math.sin(radius * 0.62)) for radius in range(1, 20)))
DRIP = (circle(0, 6, 13) | circle(0, -18, 2)).convex_hull
FLAKE = union(*(line(5.5, polar(0, 0, 16, angle), polar(0, 0, 16, angle + 180)) for angle in (0, 60, 120)), dots(4.6, *around(0, 0, 16, 6)))
BUBBLES = ring(-4, 4, 12, 5.5) | circle(13, -13, 6)
CLOUD = rounded(dots(10, (-11, 4), (11, 4), (0, 6)) | circle(0, -5, 12), 1.5)
FLAME = rounded(blob((1, -22), (8, -8), (15, 5), (10, 17), (-8, 17), (-15, 5), (-11, -9), (-5, -4)), 1.5)

DISEASES = {
    "spots": (RED, SPOTS), "dizzy": (VIOLET, SWIRL), "sniffles": (YELLOW, DRIP), "chills": (BLUE, FLAKE),
    "hiccups": (MAGENTA, BUBBLES), "wind": (GREEN, CLOUD), "fever": (TANGERINE, FLAME),
}


def _germ(x, y, colour):
    """A cheeky little germ."""
    knobs = union(*(line(4.5, (x, y), tip) | circle(*tip, 3.8) for tip in around(x, y, 17, 7, 12)))
    yield solid(circle(x, y, 13.5) | knobs, shade(colour, 0.8), rim=(-1, -2))
    yield flat(dots(4.4, (x - 4, y - 3), (x + 6, y - 3)), CHINA), flat(dots(2.2, (x - 3, y - 2.5), (x + 7, y - 2.5)), INK)
    yield flat(line(2.6, (x - 3, y + 5), (x + 1.5, y + 7.5), (x + 6, y + 4.5)), INK)


def _spoilt(name, food, sign_at, germ_at):
    colour, sign = DISEASES[name]
    return _germ(*germ_at, colour), food, flat(moved(scaled(sign, 0.56), *sign_at), CREAM if colour != YELLOW else shade(colour, 1.6))


@drawing
def germ_apple():
    apple = rounded(ellipse(-11, -26, 20, 26) | ellipse(11, -26, 20, 26), 4)
    return _spoilt("spots", [flat(line(5, (0, -46), (-5, -60)), COCOA), solid(apple, RED)], (-2, -27), (22, -57))


@drawing
def germ_toadstool():
    food = solid(slab(13, -30, 0, 8), CREAM), solid(rounded(ellipse(0, -22, 36, 38) & above(-22), 7), VIOLET)
    return _spoilt("dizzy", food, (-2, -42), (25, -62))


@drawing
def germ_cheese():
    wedge = polygon((-36, 0), (36, 0), (36, -50), (-36, -26), radius=6) - dots(7, (-36, -13), (22, 1))
    return _spoilt("sniffles", [solid(wedge, YELLOW)], (10, -23), (-10, -47))


@drawing
def germ_lolly():
    food = solid(slab(5, -24, 0, 4), BIRCH), solid(rounded(slab(21, -74, -18, 16) | line(8, (-12, -24), (-12, -11)), 2), BLUE)
    return _spoilt("chills", food, (-1, -47), (27, -67))


@drawing
def germ_jelly():
    jelly = rounded(union(*(taper(26, 20, (x, -13), (x * 0.6, -40)) for x in (-21, 0, 21))), 2)
    return _spoilt("hiccups", [solid(jelly, MAGENTA)], (-1, -27), (17, -59))


@drawing
def germ_beans():
    pod = rounded(dots(19, (-22, -21), (0, -19), (22, -23)) | taper(16, 5, (-30, -24), (-48, -38)), 3)
    return _spoilt("wind", [solid(pod, GREEN)], (0, -23), (20, -51))


@drawing
def germ_pepper():
    food = solid(line(7, (-22, -38), (-28, -52), (-38, -54)), PINE), solid(taper(40, 9, (-18, -26), (6, -17), (42, -22)), TANGERINE)
    return _spoilt("fever", food, (-14, -26), (12, -44))


def _bottle(colour, *patterns):
    yield solid(rounded(slab(27, -56, 0, 15, 2) | slab(12, -68, -40, 2), 3), colour, *patterns)
    yield solid(slab(16, -80, -65, 5), CREAM), flat(circle(-1, -30, 19.5), CHINA)


@drawing(variants=DISEASES)
def medicine(disease):
    colour, sign = disease
    return _bottle(colour), flat(moved(scaled(sign, 0.7), -1, -30), shade(colour, 0.5))


@drawing
def cure_all():
    colours = (RED, TANGERINE, YELLOW, GREEN, BLUE, VIOLET, MAGENTA)
    picture = _bottle(RED, *((below(-58 + 8.2 * index), colour) for index, colour in enumerate(colours))), solid(heart(-1, -30, 14), ROSE)
    return scaled(picture, 1.15)


@drawing(name="speck-{}", variants={name: DISEASES[name] for name in ("dizzy", "sniffles", "chills", "hiccups", "fever")})
def speck(disease):
    """With a pale edge, to be seen on skin of the same colour."""
    colour, sign = disease
    return flat(sign.buffer(2.6), CHINA), flat(sign, shade(colour, 0.3))


@drawing
def speck_spot():
    return flat(circle(0, 0, 10), light(PINK, 0.6)), flat(circle(0, 0, 7), shade(RED))
