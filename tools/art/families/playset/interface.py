"""Buttons, panels and icons for views. All are white, and get their colour in content/templates/views."""

from kit import *

RIM = shade(TINTABLE)
GLEAM = "#FFF9E8"


def _rim_of(face, depth):
    """A little narrower than the face, so that no fringe of it shows at the sides."""
    return moved(face.buffer(-1), 0, depth + 1)


@drawing
def ui_cushion():
    yield flat(circle(0, 0, 56), TINTABLE)


@drawing
def ui_cushion_rim():
    yield flat(circle(0, 15, 56), INK, 0.16)
    yield flat(circle(0, 8.4, 56), RIM)


@drawing
def ui_cushion_gleam():
    yield flat(line(4.5, *(polar(0, 0, 47, angle) for angle in (-72, -45, -18))), GLEAM, 0.55)


@drawing
def ui_panel():
    """Nine-sliced: all that lies more than 70 from its edges stretches."""
    face = pillow(-180, -180, 180, 180, 60, 3)
    yield flat(moved(face, 0, 22), INK, 0.16)
    yield flat(_rim_of(face, 11), RIM)
    yield flat(face, TINTABLE)


@drawing
def ui_cell():
    """Nine-sliced: all that lies more than 36 from its edges stretches."""
    face = pillow(-72, -72, 72, 72, 30, 1.5)
    yield flat(_rim_of(face, 6), RIM)
    yield flat(face, TINTABLE)


@drawing
def ui_groove():
    """A hollow, so its shade lies at the top. Nine-sliced: all that lies more than 18 from its edges stretches."""
    hollow = pillow(-45, -45, 45, 45, 18, 0)
    yield flat(hollow & above(0), RIM)
    yield flat(hollow & moved(hollow, 0, 6), TINTABLE)


@drawing(variants={"left": (-200, -155), "middle": (-45, 45), "right": (155, 200)})
def ui_pill(cut):
    """The three parts of a button around a text, each with its pivot at its left end."""
    face = line(90, (-155, 0), (155, 0))
    layers = flat(moved(face, 0, 14), INK, 0.16), flat(moved(face, 0, 8), RIM), flat(face, TINTABLE)
    yield moved(clipped(right_of(cut[0]) & left_of(cut[1]), layers), -cut[0], 0)


def _gear():
    teeth = union(*(turned(pillow(-7, -33, 7, 0, 4, 0), 45 * tooth) for tooth in range(8)))
    return rounded(teeth | circle(0, 0, 24), 2) - circle(0, 0, 10)


def _dice():
    return turned(pillow(-27, -27, 27, 27, 11, 1) - dots(5.2, (-13, -13), (13, -13), (0, 0), (-13, 13), (13, 13)), 12)


_PLUS = rounded(bent_line(15, (-23, 0), (23, 0)) | bent_line(15, (0, -23), (0, 23)), 2)
_ARROW = rounded(polygon((-36, 0), (2, -33), (2, 33), radius=5) | pillow(-8, -12, 31, 12, 8), 2)


@drawing(variants={
    "tick": bent_line(15, (-22, 2), (-7, 17), (23, -17)),
    "close": turned(_PLUS, 45),
    "plus": _PLUS,
    "minus": bent_line(15, (-23, 0), (23, 0)),
    "left": _ARROW,
    "right": mirrored(_ARROW),
    "gear": _gear(),
    "dice": _dice(),
    "heart": heart(0, 2, 31),
    "star": star(0, 2, 33),
})
def ui_icon(shape):
    yield flat(shape, TINTABLE)
