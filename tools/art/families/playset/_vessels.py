"""What cups, pots and bottles share: an opening or a window, and the liquid that shows in it, white for the game to tint."""

from kit import *

OPENING_HEIGHT = 11


def opening(half_width, y, colour):
    """The rim of a vessel, seen a little from above."""
    hollow = mix(shade(colour, 2), INK, 0.45)
    return [flat(ellipse(0, y, half_width, OPENING_HEIGHT), light(colour)), flat(_inside(half_width, y), hollow)]


def liquid_top(half_width, y):
    """What fills an `opening` of the same measures."""
    inside = _inside(half_width, y)
    return [flat(inside, shade(TINTABLE, 0.6)), flat(inside & moved(inside, 1, 3), TINTABLE)]


def front(vessel, half_width, y):
    """The part of a vessel that covers what stands in its `opening`."""
    return clipped(below(y) - _inside(half_width, y), vessel)


def porthole(x, y, radius):
    """A window in a vessel whose opening cannot be seen into."""
    return [flat(circle(x, y, radius + 4), CREAM), flat(circle(x, y, radius), GLASS)]


def glass(shape, rim_y, rim_half_width):
    return [solid(shape, GLASS), flat(slab(rim_half_width + 1, rim_y - 2, rim_y + 5, 3), light(GLASS, 0.7))]


def liquid_body(shape, top_y, top_half_width, *gleam):
    """Liquid behind glass. The gleam is cut out, so that it shows the glass whatever the tint."""
    body = shape - line(4, *gleam)
    return [solid(body, shade(TINTABLE, 0.25)), flat(ellipse(0, top_y + 1, top_half_width, 3.5), TINTABLE)]


def _inside(half_width, y):
    return ellipse(0, y, half_width - 4.5, OPENING_HEIGHT - 3.5)
