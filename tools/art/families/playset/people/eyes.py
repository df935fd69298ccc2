"""Pairs of eyes, in all seven expressions."""

from dataclasses import dataclass

from kit import *

from ._bodies import CAST_SHADE
from ._head import *

BROWN, HONEY, GREEN, BLUE, GOLD, VIOLET = "#B56D3C", "#DB9A52", "#5FA37A", "#5FA3C9", "#F2C14E", "#B58BE0"


@dataclass(frozen=True)
class Eyes:
    iris: str
    width: float = 11.5
    height: float = 14.5
    lashes: int = 0
    tilt: float = 0  # The outer corners go up.
    lid: float = 0  # The part of the eye that the lid covers at rest.


STYLES = {
    "brown": Eyes(BROWN),
    "honey": Eyes(HONEY),
    "green": Eyes(GREEN),
    "lashes": Eyes(HONEY, lashes=2),
    "lashes-blue": Eyes(BLUE, lashes=2),
    "almond": Eyes(BROWN, 13, 12, lashes=1, tilt=10),
    "button": Eyes(BROWN, 8.5, 11),
    "calm": Eyes(HONEY, 12, 14, lid=0.2),
    "big": Eyes(BROWN, 13.5, 16),
    "big-blue": Eyes(BLUE, 13.5, 16),
    "golden": Eyes(GOLD, 14, 17),
    "starry": Eyes(VIOLET, 14, 17, lashes=2),
}


@drawing(variants=STYLES, frames=EXPRESSIONS)
def eyes(style, expression):
    for side, x in EYES:
        yield moved(_eye(style, side, expression), x, EYE_Y)


def _eye(style, side, expression):
    if expression == BLINK:
        return _shut(style, side, corners=2, middle=8)
    if expression == HAPPY:
        return _shut(style, side, corners=5, middle=-7)
    if expression == SLEEPY:  # It is the face of sleep too, so the eyes are shut, under heavy lids.
        return [flat(ellipse(0, 2, style.width + 1, 10), CAST_SHADE, 0.16), _shut(style, side, corners=5, middle=12)]
    if expression == SURPRISED:
        return [flat(_ball(style, side).buffer(4.5), EYE_WHITE), _open(style, side, lashes_out=3.5)]
    if expression == SICK:
        return _lidded(style, side, 0.42, slant=12)
    if expression == ANGRY:
        return _lidded(style, side, 0.26, slant=-20)
    return _lidded(style, side, style.lid, slant=4) if style.lid else _open(style, side)


def _ball(style, side):
    return ellipse(0, 0, style.width, style.height, -side * style.tilt)


def _eyeball(style, side, glint_y):
    ball, size = _ball(style, side), (style.width + style.height) / 26
    yield flat(ball, INK)
    yield flat(ball.buffer(-2) & ellipse(0, style.height * 0.98, style.width * 1.1, style.height * 0.88), style.iris)
    yield flat(ellipse(3.6 * size, glint_y, 4.3 * size, 4.7 * size), GLINT)
    yield flat(circle(-4 * size, style.height * 0.48, 2 * size), light(style.iris, 0.7))


def _open(style, side, lashes_out=0):
    for angle in (58, 84)[:style.lashes]:
        x, y = polar(0, 0, 1, side * angle)
        x, y = x * (style.width + lashes_out - 1), y * (style.height + lashes_out - 1)
        yield flat(taper(4.6, 3, (x, y), polar(x, y, 7.5, side * (angle - 4))), INK)
    yield _eyeball(style, side, glint_y=-style.height * 0.36)


def _lidded(style, side, covered, slant):
    edge = style.height * (2 * covered - 1)
    seen = turned(below(edge), side * slant, about=(0, edge))
    yield clipped(seen, _eyeball(style, side, glint_y=edge + 6))
    reach = style.width + 1
    yield flat(turned(line(4.6, (-reach, edge + 0.5), (0, edge - 1), (reach, edge + 0.5)), side * slant, about=(0, edge)), INK)


def _shut(style, side, corners, middle):
    reach = max(style.width, 10.5)
    lid = line(5.2, (-reach, corners), (0, middle), (reach, corners))
    if style.lashes:
        lid |= taper(4.6, 3, (side * reach, corners), (side * (reach + 6), corners - 3))
    return flat(lid, INK)
