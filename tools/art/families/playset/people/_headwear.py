"""Hats and masks are drawn on the head, and printed standing on their lowest point: their templates say where that was."""

from functools import partial, wraps

from kit import *

WIDEST_LYING, SMALLEST_LYING = 80, 0.6  # Heads are so big that their hats would fit on no shelf.
FACE_HOLE = blob((10, -100), (50, -89), (68, -56), (65, -20), (41, 1), (8, 8), (-28, 0), (-54, -22), (-56, -58), (-34, -89))


def headwear(draw):
    """Prints NAME, which lies about, and NAME-worn. `draw(worn)` may leave out what the head takes the place of."""
    def standing(worn):
        picture = moved(draw(worn), -2, -round(bounds_of(draw(False))[3]))
        left, _, right, _ = bounds_of(picture)
        return picture if worn else scaled(picture, max(min(WIDEST_LYING / (right - left), 1), SMALLEST_LYING))

    name = draw.__name__.replace("_", "-")
    drawing(wraps(draw)(partial(standing, False)), name=name)
    drawing(wraps(draw)(partial(standing, True)), name=f"{name}-worn")
    return draw
