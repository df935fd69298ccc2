"""What the pieces of the kit for buildings share. A place's own family may use it too: `from ..kit._tiles import *`."""

from dataclasses import replace
from random import Random

from shapely.geometry import box

from kit import *

CEILING = -705  # Counted from the line where wall and floor meet.
FLOOR_FRONT = 156
FLOOR_END = 240  # Below the lower edge of the view.
WINDOW_LIGHT = "#FFD071"


def paint(*picture):
    """Shapes that take the first of an author's colours. The commonest colour among them, hidden parts too, becomes that one."""
    return typed("Paint", picture)


def accent(*picture):
    """Shapes that take the second."""
    return typed("Accent", picture)


def deeper(colour, amount=1.0):
    """The same colour a little darker and richer: a pattern, tone on tone."""
    return mix(colour, multiply(colour, colour), 0.4 * amount)


def band(top, bottom):
    return below(top) & above(bottom)


def strip(width, *picture):
    """A tile that repeats sideways. What sticks out at one end comes in at the other."""
    return _wrapped(picture, [(x, 0) for x in (-width, 0, width)], right_of(0) & left_of(width))


def tile(width, height, *picture):
    """A tile that repeats sideways and upwards, from (0, 0) to (width, height)."""
    return _wrapped(picture, [(x, y) for x in (-width, 0, width) for y in (-height, 0, height)], box(0, 0, width, height))


def every(step, width, shape, start=0):
    """A shape again and again along a strip, and a little beyond its ends."""
    return union(*(moved(shape, x, 0) for x in range(start - step, width + step + 1, step)))


def scattered(seed, width, top, bottom, count):
    """Points spread loosely along a strip, the same at every printing."""
    chance = Random(seed)
    return [(round((index + chance.uniform(0.2, 0.8)) * width / count), chance.randint(top, bottom)) for index in range(count)]


def spread(shape, *points):
    return union(*(moved(shape, x, y) for x, y in points))


def courses(width, edges, lengths, gap=4, radius=5):
    """Bricks or stones in rows between the edges. The lengths take turns and add up to the width, or to a part of it."""
    stones = []
    for row, (top, bottom) in enumerate(zip(edges, edges[1:])):
        x, turn = -(row % 2) * lengths[0] // 2, row
        end = x + width
        while x < end:
            length = lengths[turn % len(lengths)]
            stones.append(pillow(x + gap / 2, top + gap / 2, x + length - gap / 2, bottom - gap / 2, radius, radius / 10))
            x, turn = x + length, turn + 1
    return stones


def joints(width, top, bottom, stones):
    """What is left of a tile between its stones."""
    return box(0, top, width, bottom) - spread(union(*stones), (0, 0), (width, 0))


def lit_at_night(shape, colour):
    """Windows and lamps far away."""
    return [flat(shape, colour), typed("GlowNightOnly", flat(shape, WINDOW_LIGHT))]


def _wrapped(picture, offsets, window):
    return [replace(fill, shape=spread(fill.shape, *offsets) & window) for fill in fills_of(picture)]
