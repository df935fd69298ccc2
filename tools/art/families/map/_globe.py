"""What the map's families share. They draw in the pixels of a 1080 high screen, where the map shows 54 to a world unit."""

from functools import wraps

from kit import *

UNIT = 54
HALF_DISTRICT = 20.6 * UNIT

GRASS = "#8CC774"
BRICK = "#C9705F"
ROOF_BLUE = "#5E8FA8"
PATH = "#F6E3B8"
WATER = "#6FBBD3"
PANE = "#A9D8EA"
SNOW = "#FBFAFF"
FIR = "#4E9A80"
FOLIAGE = "#7DB870"
LIT_WINDOW = "#FFD071"


def map_drawing(function=None, **options):
    """Like `drawing`, but enlarged to the map's scale. The function itself stays as it is, for others to draw with."""
    if function is None:
        return lambda function: map_drawing(function, **options)
    drawing(wraps(function)(lambda *values: scaled(function(*values), 90 / UNIT)), **options)
    return function


def box(left, top, right, bottom):
    return polygon((left, top), (right, top), (right, bottom), (left, bottom), radius=0)


def lit_at_night(shape):
    return typed("GlowNightOnly", flat(shape, LIT_WINDOW))


def window(x, y, half_width, half_height, radius=9):
    pane = pillow(x - half_width, y - half_height, x + half_width, y + half_height, radius)
    panes = pane - columns(4, x) - rows(4, y)
    return [solid(pane.buffer(6), CREAM, rim=(-1, -3)), flat(panes, PANE), lit_at_night(panes)]


def open_door(x, half_width, height, colour):
    """Only houses that can be entered have a door, and it always stands open."""
    way = pillow(x - half_width, -height, x + half_width, height, half_width) & above(0)
    hinge = x - half_width
    return [flat(way.buffer(8) & above(0), CREAM),
            typed("Glow", flat(way, LAMPLIGHT), flat(way.buffer(-11) | box(hinge + 11, -20, x + half_width - 11, 0), BULB)),
            solid(polygon((hinge + 3, -height + 24), (hinge - 36, -height + 6), (hinge - 36, 12), (hinge + 3, 0), radius=7),
                  colour),
            flat(circle(hinge - 26, -height * 0.42, 5), BUTTER)]


def stepping_stones(x):
    return flat(union(*(ellipse(x + shift, 24 + 20 * step, 27 + 3 * step, 7.5) for step, shift in enumerate((0, 7, -3)))), PATH)
