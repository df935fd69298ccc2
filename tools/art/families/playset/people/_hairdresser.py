"""What all haircuts and beards are made with. Hair is drawn white, and gets its colour in play."""

from functools import partial, wraps

from shapely.geometry import Polygon

from kit import *

from ._bodies import CAST_SHADE
from ._head import HEAD

SHEEN = "#FFE3CC"
USUAL_SHEEN = line(7, (-56, -92), (-42, -112), (-18, -124)) | circle(-2, -127, 3.7)
FITS_UNDER_A_HAT = moved(HEAD.buffer(7), 0, -3) | ellipse(0, -10, 112, 112) & below(-96) | below(-30)


def haircut(draw=None, *, sinks=0, hides=False):
    """Marks a piece of a haircut. Its second frame, under a hat, is pressed flat, tied lower (`sinks`) or unseen (`hides`)."""
    if draw is None:
        return partial(haircut, sinks=sinks, hides=hides)

    @wraps(draw)
    def piece(under_a_hat):
        if not under_a_hat:
            return draw()
        if hides:
            return flat(circle(0, -120, 2), TINTABLE, 0.01)  # A frame can't be empty.
        return moved(draw(), 0, sinks) if sinks else clipped(FITS_UNDER_A_HAT, draw())

    drawing(piece, frames=2)
    return draw


def cap(*locks, volume=7):
    """The hair on top of the head, down to a hairline that runs from left to right. Each lock is a curve of three points."""
    def curve(start, middle, end):
        return [[a + (c - a) * t + (b - (a + c) / 2) * 4 * t * (1 - t) for a, b, c in zip(start, middle, end)]
                for t in (index / 12 for index in range(13))]

    points = [point for index in range(0, len(locks) - 2, 2) for point in curve(*locks[index:index + 3])]
    over_hairline = Polygon([(-200, points[0][1]), *points, (200, points[-1][1]), (200, -300), (-200, -300)]).buffer(0)
    return moved(HEAD.buffer(volume), 0, -3) & over_hairline


def soft(shape, radius=4):
    return shape.buffer(-radius).buffer(radius + 1.5).buffer(-1.5)


def puff(x, y, radius, curls=8):
    """A ball of curls."""
    return circle(x, y, radius * 0.75) | dots(radius * 0.4, *around(x, y, radius * 0.66, curls, 10))


def front(shape, strands=None, sheen=USUAL_SHEEN):
    yield flat((moved(shape, 1, 6) & HEAD) - shape.buffer(-1), CAST_SHADE, 0.2)
    yield _lock(shape, TINTABLE, strands)
    if sheen:
        yield flat(sheen & shape.buffer(-3), SHEEN, 0.3)


def back(shape, strands=None):
    return _lock(shape, behind(TINTABLE), strands)


def strokes(*curves):
    return union(*(line(3.8, *points) for points in curves))


def _lock(shape, colour, strands):
    marks = [flat(strands & shape.buffer(-2), shade(colour))] if strands else []
    return typed("Hair", solid(shape, colour, rim=(-2, -5.5)), marks)
