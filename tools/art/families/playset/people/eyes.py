"""Pairs of eyes, in all seven expressions."""

from dataclasses import dataclass

from kit import *

from ._bodies import CAST_SHADE
from ._head import *

BROWN, HONEY, GREEN, BLUE, GOLD, VIOLET = "#B56D3C", "#DB9A52", "#5FA37A", "#5FA3C9", "#F2C14E", "#B58BE0"


@dataclass(frozen=True)
class Eyes:
    iris: str | None
    width: float = 11.5
    height: float = 14.5
    lashes: int = 0
    tilt: float = 0  # The outer corners go up.
    lid: float = 0  # The part of the eye that the lid covers at rest.
    cheek: float = 0  # The part of the eye that a smiling cheek covers from below.
    glance: float = 0  # The eye has a white, and looks this far to the right in it.
    shut: tuple = ()  # The sides that smile with a shut eye at rest.


STYLES = {
    "brown": Eyes(BROWN),
    "honey": Eyes(HONEY),
    "green": Eyes(GREEN),
    "lashes": Eyes(HONEY, lashes=2),
    "lashes-blue": Eyes(BLUE, lashes=2),
    "almond": Eyes(BROWN, 13, 12, lashes=1, tilt=10),
    "button": Eyes(BROWN, 8.5, 11),
    "calm": Eyes(HONEY, 12, 13, lid=0.24),
    "dreamy": Eyes(HONEY, 12, 14.5, lashes=1, lid=0.14),
    "beads": Eyes(None, 7, 9.5),
    "smiling": Eyes(HONEY, 12, 15, cheek=0.17),
    "smiling-lashes": Eyes(GREEN, 11.5, 14.5, lashes=2, cheek=0.17),
    "glance": Eyes(BROWN, 8.5, 10.5, glance=4),
    "merry": Eyes(BROWN, 10, 12, shut=(-1, 1)),
    "wink": Eyes(BLUE, shut=(1,)),
    "big": Eyes(BROWN, 13.5, 16),
    "big-blue": Eyes(BLUE, 13.5, 16),
    "golden": Eyes(GOLD, 14, 17),
    "starry": Eyes(VIOLET, 14, 17, lashes=2),
}


@drawing(variants=STYLES, frames=EXPRESSIONS)
def eyes(style, expression):
    for side, x in EYES:
        yield moved(eye(style, side, expression), x, EYE_Y)


def eye(style, side, expression):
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
    return _at_rest(style, side)


def _at_rest(style, side):
    if side in style.shut:
        return _shut(style, side, corners=4, middle=-5)
    if style.lid:
        return _lidded(style, side, style.lid, slant=4)
    if style.glance:
        return [flat(ellipse(0, 0, style.width + 5, style.height + 3.5), EYE_WHITE), moved(_open(style, side), style.glance, 0)]
    if style.cheek:
        cheek = ellipse(0, style.height * (1 - 2 * style.cheek) + 14, 20, 14)
        return clipped(_ball(style, side).buffer(12) - cheek, _open(style, side))
    return _open(style, side)


def _ball(style, side):
    return ellipse(0, 0, style.width, style.height, -side * style.tilt)


def _eyeball(style, side, glint_y):
    ball, size = _ball(style, side), (style.width + style.height) / 26
    yield flat(ball, INK)
    if style.iris:
        yield flat(ball.buffer(-2) & ellipse(0, style.height * 0.98, style.width * 1.1, style.height * 0.88), style.iris)
        yield flat(circle(-4 * size, style.height * 0.48, 2 * size), light(style.iris, 0.7))
    yield flat(ellipse(3.6 * size, glint_y, 4.3 * size, 4.7 * size), GLINT)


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
    lid = line(4.6, (-reach, edge + 1.5), (0, edge - 1), (reach, edge + 1.5))
    if style.lashes:
        lid |= taper(4.6, 3, (side * reach, edge + 1), (side * (reach + 6), edge - 3))
    yield flat(turned(lid, side * slant, about=(0, edge)), INK)


def _shut(style, side, corners, middle):
    reach = max(style.width, 10.5)
    lid = line(5.2, (-reach, corners), (0, middle), (reach, corners))
    if style.lashes:
        lid |= taper(4.6, 3, (side * reach, corners), (side * (reach + 6), corners - 3))
    return flat(lid, INK)
