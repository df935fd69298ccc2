"""Static, the fish programme, the jumping game and what a microscope shows."""

import random

from kit import *

from ._stage import FRAME, cheeks, cloud

_SEA = "#5DB6CF"


@drawing(frames=3)
def static(frame):
    random.seed(frame)
    yield flat(FRAME, "#9C93B8")
    for colour in (SLATE, "#E4DDF0"):
        starts = ((x + random.uniform(-16, 16), y) for y in range(-130, 140, 13) for x in range(-220, 240, 44))
        yield flat(union(*(pillow(x, y - 4, x + random.uniform(9, 24), y + 4, 1, 0) for x, y in starts if random.random() < 0.6)),
                   colour)


@drawing
def static_band():
    yield flat(FRAME & rows(30, 0), CHINA, 0.25)


@drawing
def sea_bed():
    yield flat(FRAME, _SEA)
    rays = union(*(polygon((x, -160), (x + 36, -160), (x - 10, 120), (x - 70, 120), radius=0) for x in (-110, 20, 150)))
    yield flat(FRAME & rays, light(_SEA, 0.15))
    yield solid(ellipse(150, 104, 44, 30) | ellipse(104, 112, 26, 18), LILAC)
    yield flat(FRAME & (ellipse(-110, 150, 220, 50) | ellipse(140, 152, 180, 42)), SAND)
    yield solid(star(-96, 118, 13), CORAL)


@drawing
def seaweed():
    yield solid(taper(14, 7, (0, 0), (-9, -34), (7, -68), (-3, -104)) | taper(12, 6, (14, 0), (25, -30), (17, -62)), PINE)


@drawing(variants={"orange": ORANGE, "rose": ROSE})
def fish(colour):
    yield solid(polygon((-20, 0), (-52, -20), (-52, 20), radius=5) | leaf((6, -16), (-16, -32), 16), behind(colour))
    yield solid(ellipse(0, 0, 34, 23), colour, (columns(8, -14, 2), CREAM))
    yield [flat(circle(18, -5, 7), CHINA), flat(circle(20, -5, 4), INK), flat(line(3, (22, 9), (26, 10), (29, 7)), INK)]


@drawing(frames=2)
def puffer(frame):
    """Frame 1 is puffed up."""
    radius = (30, 56)[frame]
    if frame:
        yield flat(union(*(taper(14, 6, polar(0, 0, 50, a), polar(0, 0, 68, a)) for a in range(0, 360, 30))), AMBER)
    yield solid(pair(leaf((radius - 6, 4), (radius + 17, -6), 17)), ORANGE)
    yield solid(ellipse(0, 0, radius + 2, radius), BUTTER, (ellipse(0, radius * 0.8, radius * 0.8, radius * 0.5), CREAM))
    yield cheeks(radius * 0.66, radius * 0.2, BUTTER, radius * 0.2)


@drawing
def crab():
    yield flat(pair(line(5, (14, -10), (28, -8), (32, 0)) | line(5, (18, -20), (32, -26), (34, -38))), behind(CORAL))
    yield solid(pair(circle(34, -44, 10) - polygon((34, -44), (28, -60), (42, -58), radius=0)), CORAL)
    yield solid(ellipse(0, -16, 25, 15), CORAL)
    yield [flat(pair(circle(8, -31, 7)), CHINA), flat(pair(circle(8, -31, 3.6)) | line(3, (-6, -16), (0, -13), (6, -16)), INK)]


@drawing
def bubbles():
    yield flat(ring(0, 0, 8, 3) | ring(13, -24, 5, 3) | ring(-4, -46, 6.5, 3), GLASS)


@drawing
def game_level():
    yield flat(FRAME, "#C9B8EC")
    yield [cloud(-150, -84, 0.8), cloud(150, -50, 0.6)]
    yield flat(FRAME & (ellipse(-120, 100, 70, 74) | ellipse(170, 100, 56, 52)), "#B3A0E0")
    for x in range(-240, 240, 48):
        yield solid(pillow(x + 1, 92, x + 47, 150, 7), OAK, (above(106), LEAF))


@drawing(variants={"red": CORAL, "blue": SKY})
def game_hero(colour):
    yield solid(pair(ellipse(15, -5, 13, 7)), PLUM)
    yield flat(line(4, (0, -56), (4, -72)), PLUM)
    yield solid(circle(5, -75, 7), BUTTER)
    yield solid(slab(31, -60, -6, 22, 3), colour)


@drawing
def game_box():
    yield solid(slab(25, -25, 25, 8), AMBER)
    yield flat(star(0, -2, 12), CREAM)


@drawing
def game_star():
    yield solid(star(0, 0, 28), BUTTER)
    yield flat(pair(circle(7, -2, 3)) | line(3, (-5, 6), (0, 9), (5, 6)), INK)


@drawing
def lens():
    yield flat(FRAME, PLUM)
    yield flat(circle(0, 0, 126), "#DDF0D2")
    yield flat(union(*(ring(x, y, 9, 3) for x, y in around(0, 0, 96, 7))), "#BFDDB4")


@drawing
def cell():
    yield solid(blob((-44, -8), (-24, -38), (18, -40), (46, -10), (32, 32), (-18, 38)), PINK)
    yield cheeks(27, 10, PINK, 7)


@drawing
def germ():
    yield flat(union(*(line(6, (0, 0), tip) | circle(*tip, 7) for tip in around(0, 0, 52, 9))), PINE)
    yield solid(circle(0, 0, 39), LEAF)
