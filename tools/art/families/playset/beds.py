"""Beds, with the pillow at the left. The sleeper lies between a bed and its blanket."""

import math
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
    yield _post(-end + 15, -246, style)
    yield solid(pillow(-end + 26, -122, end - 20, -60, 18, 2), shade(CHINA, 0.3))
    yield _pillow(-end + 22, -104, 170, 106, mix(style.cloth, CHINA, 0.55))
    yield _bedstead(style)


@drawing(name="bed-{}-blanket", variants=BEDS, frames=2)
def bed_blanket(style, slept_in):
    """With the side of the bed, behind which pigtails and tails stay."""
    left, right = -style.half_length + 186, style.half_length - 24
    yield _bedstead(style)
    hem = dots(20, *((x, -56) for x in range(left + 44, right - 10, 34)))
    duvet = _duvet(left, right, -130, -52, 82 if slept_in else 0)
    yield solid(duvet | hem, style.cloth, (left_of(left + 34), CREAM))
    heights = (-152, -92) if slept_in else (-106, -74)
    spots = range(left + 66, right - 24, 42)
    yield flat(union(*(style.emblem(x, heights[index % 2], 13) for index, x in enumerate(spots))), light(style.cloth, 0.7))
    yield _post(style.half_length - 15, -146, style)


def _bedstead(style):
    end = style.half_length
    yield solid(pillow(-end + 26, -99, end - 14, -50, 14, 1), CHINA)
    yield solid(slab(end - 10, -62, -24), behind(style.wood))
    yield solid(taper(27, 22, (-end + 15, -70), (-end + 15, -11)), style.wood, rim=(-5, -5)), flat(circle(-end + 14, -72, 11), style.wood)


def _pillow(left, bottom, width, height, colour):
    """It leans against the head of the bed."""
    cushion = pillow(left, bottom - height, left + width, bottom + 14, height * 0.3, 7)
    yield clipped(right_of(left - 4), solid(turned(cushion, 12, about=(left + width / 2, bottom - height / 2)), colour))
    yield flat(line(4, (left + 24, bottom - height * 0.72), (left + 30, bottom - height * 0.86), (left + 46, bottom - height * 0.92)),
               shade(colour, 0.7))


def _duvet(left, right, top, bottom, hump):
    """Flat, or over a chest and two feet."""
    shape = pillow(left, top, right, bottom, 16)
    if not hump:
        return shape
    length = right - left
    chest = pillow(left, top - hump, left + length * 0.5, bottom, hump * 0.56, 5)
    legs = (chest | ellipse(left + length * 0.66, top - hump * 0.2, length * 0.14, hump * 0.42)).convex_hull
    feet = ellipse(right - hump * 0.56, top - hump * 0.2, hump * 0.46, hump * 0.66, 8)
    return union(shape, legs, feet).buffer(14).buffer(-14)


def _post(x, top, style):
    return [solid(circle(x, top - 10, 15), style.cloth), solid(taper(30, 22, (x, top + 12), (x, -11)), style.wood, rim=(-5, -5))]


@drawing
def cot():
    yield flat(slab(118, -160, -60, 6) & columns(9, *range(-90, 91, 36)) | slab(120, -168, -156), shade(BIRCH))
    yield _pillow(-116, -84, 112, 66, light(MINT, 0.6))
    yield solid(slab(120, -81, -48, 14), CHINA)
    yield cot_front()


@drawing(frames=2)
def cot_blanket(slept_in):
    yield solid(slab(120, -81, -48, 14), CHINA)
    yield solid(_duvet(20, 118, -104, -54, 52 if slept_in else 0), BUTTER, (left_of(42), CREAM))
    yield flat(dots(5, *(((58, -128), (78, -104), (98, -118)) if slept_in else ((62, -95), (94, -95)))), CREAM)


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


SLEEPING_BAGS = {"stars": (PLUM, star), "flowers": (ORANGE, blossom)}
BAG_END = 205


@drawing(variants=SLEEPING_BAGS, frames=2)
def sleeping_bag(style, spread):
    """Rolled up with a loop to hang it by, and spread out."""
    cloth, emblem = style
    if spread:
        yield solid(slab(BAG_END, -44, 0, 20, 2), behind(cloth))
        yield _pillow(-BAG_END + 8, -36, 150, 78, mix(cloth, CHINA, 0.6))
        return
    yield solid(ring(0, -98, 14, 7), OAK)
    yield solid(slab(35, -92, -4, 20, 2), cloth, (rows(9, -74, -40), OAK))
    yield flat(union(emblem(-16, -57, 9), emblem(12, -57, 9)), light(cloth, 0.7))
    yield flat(ellipse(0, -16, 33, 16), CREAM)
    turns = [(0.6 * step, 2 + 1.25 * step) for step in range(20)]
    yield flat(line(4, *((reach * math.cos(angle), -16 + 0.45 * reach * math.sin(angle)) for angle, reach in turns)), cloth)


@drawing(name="sleeping-bag-{}-blanket", variants=SLEEPING_BAGS, frames=2)
def sleeping_bag_blanket(style, slept_in):
    cloth, emblem = style
    left, right = -BAG_END + 160, BAG_END
    yield solid(slab(BAG_END, -30, 0, 14, 1), behind(cloth))
    yield solid(_duvet(left, right, -62, -4, 82 if slept_in else 0), cloth, (left_of(left + 34), CREAM))
    heights = (-84, -40) if slept_in else (-42, -26)
    spots = range(left + 66, right - 24, 42)
    yield flat(union(*(emblem(x, heights[index % 2], 12) for index, x in enumerate(spots))), light(cloth, 0.7))
