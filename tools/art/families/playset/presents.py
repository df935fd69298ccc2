"""Presents, the table that wraps them, and the ice that freezes things in."""

from kit import *

from ._joinery import board, legs

DOTS = dots(5, *((x + 11 * (row % 2), -10 - 19 * row) for row in range(4) for x in range(-44, 45, 22)))
STRIPES = turned(columns(9, *range(-110, 111, 22)), 35)
STARS = union(*(star(x, y, 7.5) for x, y in ((-24, -16), (24, -22), (-22, -44), (25, -48))))
PAPERS = {"dots": (CORAL, DOTS, SEA), "stripes": (SEA, STRIPES, CORAL), "stars": (PLUM, STARS, BUTTER)}


def _bow(y, colour):
    loop = ellipse(18, y - 11, 18, 11, -28) - ellipse(18, y - 11, 9, 3.6, -28)
    yield solid(pair(loop), colour, rim=(-1, -3))
    yield solid(circle(0, y - 3, 8), light(colour, 0.2))


@drawing(variants={name: name for name in PAPERS})
def present(paper):
    colour, pattern, ribbon = PAPERS[paper]
    yield solid(slab(40, -66, 0, 6), colour, (pattern, light(colour, 0.75)), (columns(14, 0), ribbon))
    yield flat(slab(39, -62, -54, 1, 0), INK, 0.14)
    yield solid(slab(45, -78, -59, 6), light(colour, 0.18), (columns(14, 0), ribbon), rim=(-2, -4))
    yield _bow(-78, ribbon)


@drawing(variants={name: name for name in PAPERS})
def paper_scrap(paper):
    colour, pattern, ribbon = PAPERS[paper]
    crumple = polygon((-30, 1), (-33, -18), (-20, -22), (-16, -39), (0, -29), (14, -41), (20, -22), (33, -16), (28, 1), radius=3)
    yield solid(crumple, colour, (moved(pattern, 6, 0), light(colour, 0.75)))
    yield flat(bent_line(3, (-15, -30), (-8, -16), (4, -20)), shade(colour))
    yield flat(line(5, (6, -8), (20, -15), (31, -5), (41, -10)), ribbon)


@drawing
def pet_carton():
    """Somebody looks out through the air holes."""
    yield solid(slab(26, -126, -92, 10) - slab(14, -116, -107, 4), behind(BIRCH))
    yield solid(tub(40, 58, -102, -72, 5), light(BIRCH, 0.25), rim=(-2, -4))
    yield solid(slab(57, -78, 0, 7), BIRCH)
    yield flat(slab(31, -64, -36, 14, 0) | dots(4.5, (-44, -50), (42, -50), (-22, -88), (0, -88), (22, -88)), shade(WALNUT, 2))
    yield flat(pair(ellipse(11, -50, 7, 8)), CREAM)
    yield flat(dots(4.2, (-9, -49), (13, -49)), INK)
    yield flat(ellipse(0, -16, 8, 6) | dots(3.3, (-10, -24), (-4, -29), (4, -29), (10, -24)), WALNUT)
    yield moved(turned(scaled(list(_bow(0, ROSE)), 0.8), 24), 43, -80)


@drawing
def wrapping_table():
    """Its top is at 1.6. Three rolls hang on a stand behind it, and a sheet lies ready."""
    yield solid(pair(line(13, (128, -140), (128, -372))), behind(WALNUT), rim=(-3, -3))
    yield solid(pair(circle(128, -376, 11)), BUTTER)
    for y, (colour, pattern, _) in zip((-346, -298, -250), PAPERS.values()):
        marks = union(*(moved(pattern & slab(44, -80, 0, 0.1, 0), x, y + 34) for x in (-88, 0, 88)))
        yield flat(line(7, (-128, y), (128, y)), STEEL)
        yield solid(slab(108, y - 18, y + 18, 8), colour, (marks, light(colour, 0.75)), rim=(-2, -7))
    yield legs(126, -130, OAK, 24)
    yield solid(slab(132, -128, -98, 6), behind(OAK), rim=(-3, -4))
    yield board(158, -144, OAK)
    edge = union(*(circle(x, -92, 9) for x in range(-56, 57, 16)))
    yield solid(slab(65, -147, -90, 4, 0) | edge, CORAL, (moved(DOTS | moved(DOTS, 44, 0) | moved(DOTS, -44, 0), 0, -86), light(CORAL, 0.75)))
    yield flat(line(5, (104, -108), (98, -84), (110, -68), (101, -50)), BUTTER)
    yield solid(circle(104, -112, 13), BUTTER)
    yield flat(circle(104, -113, 4.5), WALNUT)
    yield flat(line(5, (-110, -104), (-98, -66)) | line(5, (-98, -104), (-110, -66)), STEEL)
    yield flat(ring(-113, -111, 6.5, 4.5) | ring(-95, -111, 6.5, 4.5), SEA)


ICE = "#A9DDF0"


@drawing
def ice_block():
    """It is stretched around a thing, so all marks keep within 22 of the corners."""
    yield solid(slab(45, -90, 0, 13, 0), ICE, rim=(-4, -6))


@drawing
def ice_block_front():
    yield flat(slab(45, -90, 0, 13, 0), GLASS, 0.3)
    yield flat(line(5, (-36, -69), (-34, -78), (-25, -81)) | circle(33, -15, 3.2) | circle(26, -11, 2), CHINA)


@drawing
def frost_plate():
    """A stump of ice that freezes what is put on it. Its top is at 1.1."""
    icicles = union(*(polygon((x - 11, -86), (x + 11, -86), (x, tip), radius=2)
                      for x, tip in ((-66, -50), (-42, -62), (44, -58), (66, -44))))
    flake = union(*(line(4.5, (0, -42), polar(0, -42, 21, turn)) | circle(*polar(0, -42, 21, turn), 4) for turn in range(0, 360, 60)))
    yield solid(tub(70, 80, -90, radius=14), SKY)
    yield flat(flake, CHINA)
    yield solid(icicles, GLASS, rim=(-2, -2))
    yield solid(slab(88, -100, -78, 11), CHINA, rim=(-2, -6))
