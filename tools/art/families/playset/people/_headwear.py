"""Hats and masks are drawn on the head, and printed standing on their lowest point: their templates say where that was."""

from functools import wraps

from kit import *

FACE_HOLE = blob((10, -100), (50, -89), (68, -56), (65, -20), (41, 1), (8, 8), (-28, 0), (-54, -22), (-56, -58), (-34, -89))


def headwear(draw):
    """Frame 0 lies about, and frame 1 is worn. `draw(worn)` may leave out what the head takes the place of."""
    @wraps(draw)
    def standing(worn):
        return moved(draw(worn), -2, -round(bounds_of(draw(False))[3]))

    return drawing(standing, frames=2)
