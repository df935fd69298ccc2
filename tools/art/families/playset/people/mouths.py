"""Mouths, in all seven expressions."""

from dataclasses import dataclass, field

from shapely.geometry.base import BaseGeometry

from kit import *

from ._head import *

THROAT, TONGUE, LIPSTICK = "#7A2B46", "#F0787A", "#C8405E"


@dataclass(frozen=True)
class Mouth:
    """Shapes are drawn around the middle of the mouth."""

    rest: BaseGeometry
    rests_open: bool = False
    teeth: BaseGeometry = field(default_factory=lambda: above(-1.5))
    shows_teeth_at_rest: bool = False
    lips: str | None = None
    width: float = 16


def _bowl(half_width, depth):
    return (ellipse(0, -6, half_width, depth) - ellipse(0, -9, half_width * 1.5, 4) - above(-7)).buffer(-2.5).buffer(2.5)


STYLES = {
    "smile": Mouth(line(4.4, (-11, -2), (0, 4), (11, -2.5))),
    "wide": Mouth(line(4.6, (-17, -4), (0, 5), (17, -4.5)), width=19),
    "smirk": Mouth(line(4.4, (-9, 1), (3, 3.5), (13, -3)) | line(3.4, (11, -6), (16.5, -2)), width=15),
    "grin": Mouth(_bowl(15, 14), rests_open=True, width=18),
    "gap": Mouth(_bowl(14, 14), rests_open=True, teeth=above(0) - columns(5.5, 3), width=17),
    "lips": Mouth(blob((-13, -3), (-4, -3.5), (0, -2), (4, -3.5), (13, -3.5), (8, 5), (0, 7.5), (-8, 5)), lips=LIPSTICK, width=15),
    "kitten": Mouth(line(4, (-12, -2), (-6, 3), (0, -1)) | line(4, (0, -1), (6, 3), (12, -2)), width=13),
    "milk-tooth": Mouth(_bowl(10.5, 13), rests_open=True, teeth=pillow(-3.5, -9, 3.5, 0.5, radius=2, bulge=0.2), width=14),
    "fangs": Mouth(line(4.6, (-17, -4), (0, 4), (17, -4)), teeth=pair(ellipse(9.5, -3, 4, 6)), shows_teeth_at_rest=True, width=20),
}


@drawing(variants=STYLES, frames=EXPRESSIONS)
def mouth(style, expression):
    return moved(_mouth(style, expression), *MOUTH)


def _mouth(style, expression):
    ink = style.lips or INK
    if expression == HAPPY:
        return _opened(style, _bowl(style.width, 20), style.teeth)
    if expression == SURPRISED:
        return _opened(style, ellipse(0, 3, style.width * 0.48, 9.5))
    if expression == SLEEPY:
        return _opened(style, ellipse(0, 2, style.width * 0.36, 5.5))
    if expression == SICK:
        return flat(line(4.2, (-13, 4), (-6.5, 0), (0, 4), (6.5, 0), (13, 4)), ink)
    if expression == ANGRY:
        return flat(line(4.8, (-style.width * 0.65, 5), (0, -0.5), (style.width * 0.65, 5)), ink)
    return _opened(style, style.rest, style.teeth) if style.rests_open else _closed(style, ink)


def _closed(style, ink):
    if style.shows_teeth_at_rest:
        yield flat(moved(style.teeth, 0, 7) - style.rest.convex_hull, EYE_WHITE)
    yield flat(style.rest, ink)
    if style.lips:
        yield flat(line(2.8, (-12, -2.5), (0, 2), (12, -3)), THROAT)


def _opened(style, opening, teeth=None):
    _, top, right, bottom = opening.bounds
    if style.lips:
        yield flat(opening.buffer(2.6), style.lips)
    yield flat(opening, THROAT)
    yield flat(opening.buffer(-1.2) & ellipse(1, bottom, right * 0.66, (bottom - top) * 0.42), TONGUE)
    if teeth:
        yield flat(opening.buffer(-0.8) & teeth, EYE_WHITE)
