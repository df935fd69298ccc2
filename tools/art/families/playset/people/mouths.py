"""Mouths, in all seven expressions."""

from dataclasses import dataclass, field

from shapely.geometry.base import BaseGeometry

from kit import *

from ._head import *

THROAT, TONGUE, LIPSTICK = "#7A2B46", "#F0787A", "#C8405E"
LIPS = blob((-13, -3), (-5, -4), (0, -2.8), (5, -4), (13, -3.5), (9, 4), (0, 7), (-9, 4))


@dataclass(frozen=True)
class Mouth:
    """Shapes are drawn around the middle of the mouth."""

    rest: BaseGeometry
    rests_open: bool = False
    teeth: BaseGeometry | None = field(default_factory=lambda: ellipse(0, -9, 22, 8.2))
    shows_teeth_at_rest: bool = False
    tongue: BaseGeometry | None = None  # It sticks out at rest.
    has_lips: bool = False
    width: float = 16


def _bowl(half_width, depth):
    """An open smile, with its corners turned up."""
    return (ellipse(0, -8, half_width + 1.5, depth + 1) - ellipse(0, -12, half_width + 3, 7) - above(-9)).buffer(-2).buffer(2)


STYLES = {
    "smile": Mouth(line(4.4, (-11, -2), (0, 4), (11, -2.5))),
    "wide": Mouth(line(4.6, (-17, -4), (0, 5), (17, -4.5)), width=19),
    "smirk": Mouth(line(4.4, (-9, 1), (3, 3.5), (13, -3)) | line(3.4, (11, -6), (16.5, -2)), width=15),
    "grin": Mouth(_bowl(14, 16), rests_open=True, width=18),
    "gap": Mouth(_bowl(15, 16), rests_open=True, teeth=ellipse(0, -9, 22, 8.6) - columns(4.5, 4), width=17),
    "lips": Mouth(line(3.2, (-14, -4), (0, 1.5), (14, -4.5)), has_lips=True, width=15),
    "kitten": Mouth(line(4, (-12, -2), (-6, 3), (0, -1)) | line(4, (0, -1), (6, 3), (12, -2)), width=13),
    "milk-tooth": Mouth(_bowl(11.5, 14.5), rests_open=True, teeth=pillow(-3, -9, 3, -1, radius=2, bulge=0.2), width=14),
    "laugh": Mouth(_bowl(17, 20), rests_open=True, width=20),
    "small": Mouth(line(4.2, (-6, 0), (1, 3.5), (8, -0.5)), width=13),
    "ooh": Mouth(ellipse(2, 2, 6, 6.5), rests_open=True, teeth=None, width=14),
    "cheeky": Mouth(line(4.4, (-13, -2), (0, 3), (14, -4)), tongue=ellipse(6, 5, 6, 8, -16), width=16),
    "fangs": Mouth(line(4.6, (-17, -4), (0, 4), (17, -4)), teeth=pair(ellipse(9.5, -3, 3.6, 5.5)),
                   shows_teeth_at_rest=True, width=20),
}


@drawing(variants=STYLES, frames=EXPRESSIONS)
def mouth(style, expression):
    return moved(_mouth(style, expression), *MOUTH)


def _mouth(style, expression):
    if expression == HAPPY:
        return _opened(_bowl(style.width, 20), style.teeth)
    if expression == SURPRISED:
        return _opened(ellipse(0, 3, style.width * 0.48, 9.5))
    if expression == SLEEPY:
        return _opened(ellipse(0, 2, style.width * 0.36, 5.5))
    if expression == SICK:
        return flat(line(4.2, (-13, 4), (-6.5, 0), (0, 4), (6.5, 0), (13, 4)), INK)
    if expression == ANGRY:
        return flat(line(4.8, (-style.width * 0.65, 5), (0, -0.5), (style.width * 0.65, 5)), INK)
    return _opened(style.rest, style.teeth) if style.rests_open else _closed(style)


def _closed(style):
    if style.shows_teeth_at_rest:
        yield flat(moved(style.teeth, 0, 7) - style.rest.convex_hull, EYE_WHITE)
    if style.tongue:
        yield flat(style.tongue - style.rest.convex_hull - above(0), TONGUE)
    if style.has_lips:
        yield flat(LIPS, LIPSTICK, 0.85)
    yield flat(style.rest, INK)


def _opened(opening, teeth=None):
    _, top, right, bottom = opening.bounds
    yield flat(opening, THROAT)
    yield flat(opening.buffer(-1.2) & ellipse(1, bottom, right * 0.66, (bottom - top) * 0.42), TONGUE)
    if teeth:
        yield flat(opening.buffer(-1.2) & teeth, EYE_WHITE)
