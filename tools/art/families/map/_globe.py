"""What the map's families share. They draw in the pixels of a 1080 high screen, where the map shows 54 to a world unit."""

from dataclasses import replace
from functools import wraps

from kit import *
from kit.paint import fills_of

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
STONE = "#E9DDEB"
HAZE = "#F4F0F2"


def map_drawing(function=None, **options):
    """Like `drawing`, but enlarged to the map's scale. The function itself stays as it is, for others to draw with."""
    if function is None:
        return lambda function: map_drawing(function, **options)
    drawing(wraps(function)(lambda *values: scaled(function(*values), 90 / UNIT)), **options)
    return function


def pale(picture, amount=0.42):
    """How all buildings look that cannot be entered. Their windows still light up."""
    return [fill if fill.user_type == "GlowNightOnly" or fill.opacity < 1
            else replace(fill, colour=mix(fill.colour, HAZE, amount)) for fill in fills_of(picture)]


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
    return [flat(way.buffer(7) & above(0), CREAM),
            typed("Glow", flat(way, LAMPLIGHT), flat(way.buffer(-9) | box(hinge + 9, -20, x + half_width - 9, 0), BULB)),
            solid(polygon((hinge + 3, -height + 20), (hinge - half_width, -height + 6), (hinge - half_width, 9), (hinge + 3, 0),
                          radius=7), colour),
            flat(circle(hinge - half_width * 0.7, -height * 0.42, 4), BUTTER)]
