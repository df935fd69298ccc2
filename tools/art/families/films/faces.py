"""Eyes and mouths that all the films' players share, and the iris that opens and closes a film."""

from kit import *

from ._stage import FRAME, MOUTH, TONGUE

_SPREAD = 17


def _open_eyes(look_x, look_y, size=13, pupil=7.5):
    for x in (-_SPREAD, _SPREAD):
        yield flat(ellipse(x, 0, size, size * 1.15), CHINA)
        yield flat(ellipse(x + look_x, look_y, pupil, pupil * 1.15), INK)
        yield flat(circle(x + look_x + pupil * 0.35, look_y - pupil * 0.45, max(pupil * 0.3, 1.6)), CHINA)


@drawing(name="eyes", variants={"ahead": (0, 1), "left": (-5, 1), "right": (5, 1), "up": (2, -6), "down": (4, 5)})
def looking_eyes(look):
    return _open_eyes(*look)


@drawing
def eyes_wide():
    return _open_eyes(0, 0, size=17, pupil=4.5)


@drawing
def eyes_crossed():
    for side in (-1, 1):
        yield flat(ellipse(side * _SPREAD, 0, 14, 16), CHINA)
        yield flat(ellipse(side * (_SPREAD - 6), side * 4, 6.5, 7.5), INK)


@drawing(variants={"left": -4, "right": 4})
def eyes_sly(look):
    yield clipped(below(-3), _open_eyes(look, 3))
    yield flat(pair(line(4.5, (_SPREAD - 13, -3), (_SPREAD + 13, -4))), INK)


@drawing
def eyes_happy():
    yield flat(pair(line(5, (_SPREAD - 10, 4), (_SPREAD, -5), (_SPREAD + 10, 4))), INK)


@drawing
def eyes_shut():
    yield flat(pair(line(5, (_SPREAD - 10, 0), (_SPREAD, 5), (_SPREAD + 10, 0))), INK)


@drawing
def eyes_squeezed():
    yield flat(pair(bent_line(5, (_SPREAD + 9, -8), (_SPREAD - 8, 0), (_SPREAD + 9, 7))), INK)


@drawing
def mouth_smile():
    yield flat(line(4.5, (-13, -2), (0, 5), (13, -2)), INK)


@drawing
def mouth_flat():
    yield flat(line(4.5, (-10, 3), (-3, 1), (4, 3), (10, 1)), INK)


@drawing
def mouth_o():
    yield flat(ellipse(0, 4, 8, 10), MOUTH)


@drawing
def mouth_grin():
    opening = rounded(ellipse(0, -3, 18, 21) & below(-3), 3)
    yield flat(opening, MOUTH)
    yield flat(opening & ellipse(0, 17, 12, 9), TONGUE)


@drawing
def mouth_tongue():
    yield flat(line(11, (7, 3), (13, -4)), TONGUE)
    yield flat(line(4.5, (-12, -1), (0, 5), (10, 3)), INK)


@drawing
def iris():
    """A hole of radius 1 in a sheet that still covers the picture at an eighth of its size."""
    yield flat(pillow(-2800, -2800, 2800, 2800, 1, 0) - circle(0, 0, 90), INK)


@drawing
def iris_shut():
    yield flat(scaled(FRAME, 13), INK)


@drawing
def burst():
    """Strokes that fly apart from a bump."""
    yield flat(union(*(taper(5, 9, polar(0, 0, 52, angle), polar(0, 0, 72, angle)) for angle in range(-80, 81, 32))), BUTTER)
