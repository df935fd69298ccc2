"""Beds, with the pillow at the left. The sleeper lies between a bed and its blanket."""

from dataclasses import dataclass
from typing import Callable

from kit import *


@dataclass(frozen=True)
class BedStyle:
    half_length: int
    wood: str
    cloth: str
    emblem: Callable


BEDS = {
    "big": BedStyle(252, OAK, SEA, blossom),
    "blue": BedStyle(207, BIRCH, SKY, star),
    "pink": BedStyle(207, "#F6DFC0", ROSE, heart),
}


@drawing(variants=BEDS)
def bed(style):
    end = style.half_length
    yield solid(pillow(-end + 14, -99, end - 14, -50, 18, 2), CHINA)
    yield solid(turned(pillow(-end + 26, -172, -end + 176, -88, 34, 6), 8, about=(-end + 90, -120)), CREAM)
    yield flat(line(4, (-end + 52, -138), (-end + 56, -148), (-end + 68, -153)), shade(CREAM, 0.7))
    yield solid(slab(end - 10, -62, -26), behind(style.wood))
    yield _post(-end + 15, -196, style)
    yield _post(end - 15, -136, style)


@drawing(name="bed-{}-blanket", variants=BEDS)
def bed_blanket(style):
    left, right = -style.half_length + 176, style.half_length - 24
    humps = ellipse(left + 84, -134, 150, 72) & right_of(left) & left_of(right) | ellipse(right - 60, -142, 62, 67)
    hem = dots(20, *((x, -58) for x in range(left + 50, right - 10, 34)))
    duvet = rounded(humps | pillow(left, -192, right, -54, 30), 34) | hem
    yield solid(duvet, style.cloth)
    spots = range(left + 76, right - 24, 42)
    yield flat(union(*(style.emblem(x, -150 + 52 * (index % 2), 13) for index, x in enumerate(spots))), light(style.cloth, 0.7))
    yield solid(pillow(left - 8, -202, left + 42, -40, 22, 3), CREAM)
    yield _post(style.half_length - 15, -136, style)


def _post(x, top, style):
    return [solid(circle(x, top - 10, 15), style.cloth), solid(taper(30, 22, (x, top + 12), (x, -11)), style.wood, rim=(-5, -5))]


@drawing
def cot():
    yield flat(slab(118, -160, -60, 6) & columns(9, *range(-90, 91, 36)) | slab(120, -168, -156), shade(BIRCH))
    yield solid(slab(120, -81, -48, 14), CHINA)
    yield solid(pillow(-116, -118, -30, -74, 20, 3), CREAM)
    yield cot_front()


@drawing
def cot_blanket():
    yield solid(pillow(-6, -164, 118, -54, 28, 3), BUTTER)
    yield flat(dots(5, (48, -136), (70, -112), (90, -138)), CREAM)
    yield solid(pillow(-12, -166, 22, -54, 16, 2), CREAM)


@drawing
def cot_front():
    yield flat(slab(118, -80, -50, 0) & columns(10, *range(-90, 91, 36)), behind(BIRCH))
    yield solid(slab(124, -88, -75) | slab(124, -58, -32), BIRCH)
    yield solid(dots(13, (-126, -186), (126, -186)), MINT)
    yield solid(pair(taper(22, 17, (126, -168), (126, -8.5))), BIRCH, rim=(-4, -4))
    yield flat(star(0, -47, 8), CREAM)


@drawing
def pet_bed():
    yield solid(slab(72, -62, -6, 30, 3), behind(PLUM))
    yield solid(slab(60, -36, -8, 14, 2), PINK)
    yield pet_bed_front()


@drawing
def pet_bed_front():
    yield solid(rounded(slab(81, -52, 0, 24, 2) - ellipse(0, -56, 56, 32), 8), PLUM)
    yield flat(ellipse(0, -12, 5.5, 4) | dots(2.2, (-7, -17), (0, -20), (7, -17)), CREAM)


@drawing
def loft():
    """A gallery with room for one bed below and one on top."""
    rungs = union(*(line(9, (196, y), (240, y)) for y in range(-44, -280, -52)))
    yield ground_shadow(470)
    yield solid(rungs, behind(BIRCH))
    yield solid(union(*(line(17, (x, -8), (x, -290)) for x in (-238, 196, 240))), BIRCH, rim=(-5, -3))
    for x, colour in zip(range(-204, 180, 52), (CORAL, BUTTER, SEA, ROSE, SKY, ORANGE, LEAF, LILAC)):
        yield solid(ellipse(x, -284, 24, 24) & below(-284), colour)
    yield solid(slab(254, -306, -280, 11), OAK)
