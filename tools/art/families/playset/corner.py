"""Icons and small pictures for the grown-ups' corner: its buttons, gates and settings. Their pivots are their middles."""

from kit import *

from ..intro import world
from ..map import plants

SKIN = "#E6A673"


def _grown_up_and_child():
    def figure(x, head, top, half_width):
        return circle(x, top - head - 3, head) | moved(slab(half_width, top, 60, half_width - 1, 0), x, 0) & above(29)

    child = figure(18, 9.5, 9, 13)
    return rounded(figure(-11, 13, -3, 20) - child.buffer(4), 2.5) | rounded(child, 2.5)


def _round_arrow(radius, width, head):
    """Runs against the clock, and ends at the top."""
    bow = line(width, *(polar(0, 0, radius, angle) for angle in range(0, 276, 15)))
    return bow | turned(polygon((-head * 1.15, -radius), (4, -radius - head), (4, -radius + head), radius=head / 5), 4)


@drawing(variants={
    "parents": _grown_up_and_child(),
    "reset": moved(_round_arrow(23, 12, 17), 0, 3),
    "delete": polygon((-35, 0), (-13, -22), (30, -22), (30, 22), (-13, 22), radius=6)
    - bent_line(7, (-3, -9), (15, 9)) - bent_line(7, (-3, 9), (15, -9)),
})
def corner_icon(shape):
    yield flat(shape, TINTABLE)


@drawing
def corner_update_tab():
    """Its pivot is its left end. It runs on beyond the screen's edge."""
    face = line(96, (48, 0), (800, 0))
    yield flat(moved(face, 0, 15), INK, 0.16)
    yield flat(moved(face, 0, 8), shade(SEA))
    yield flat(face, SEA)
    yield flat(polygon((43, 25), (20, -2), (66, -2), radius=4) | pillow(35, -23, 51, 4, 5, 0), BUTTER)


@drawing
def corner_offline():
    cloud = rounded(dots(21, (-27, 8), (28, 8)) | circle(-3, -8, 29) | pillow(-30, 0, 30, 29, 1, 0), 4)
    yield solid(cloud, STEEL)
    yield flat(bent_line(9, (-12, -8), (10, 14)) | bent_line(9, (-12, 14), (10, -8)), CREAM)


@drawing
def corner_loader():
    for index, centre in enumerate(around(0, 0, 30, 6)):
        yield flat(circle(*centre, 5 + index), mix(CREAM, PLUM, 0.4 + index * 0.12))


@drawing
def corner_padlock():
    yield solid(line(15, (-26, 0), (-26, -30), (-17, -50), (0, -57), (17, -50), (26, -30), (26, 0)), STEEL)
    yield solid(slab(48, -16, 58, 18, 2), BUTTER)
    yield flat(heart(0, 18, 19), CORAL)
    yield shine(BUTTER, (-36, 12), (-35, 1), (-27, -5))


@drawing
def corner_two_fingers():
    yield flat(circle(0, 0, 118), "#C6E9EC")
    yield flat(dots(27, (-27, -66), (11, -76)), CHINA)
    hand = union(line(32, (-26, -64), (-18, 16)), line(32, (10, -74), (10, 16)), pillow(-36, -10, 62, 84, 34, 2),
                 line(28, (36, -12), (36, 20)), line(25, (56, 2), (50, 30)), line(29, (-64, 16), (-26, 56)),
                 pillow(-22, 50, 44, 130, 4, 0))
    creases = line(4, (-7, -52), (-4, -6)) | line(4, (25, -14), (25, 10)) | line(4, (47, -4), (45, 16))
    yield clipped(circle(0, 0, 118), solid(rounded(hand, 3), SKIN), flat(creases, shade(SKIN)),
                  solid(pillow(-34, 84, 56, 140, 10), CORAL))


@drawing
def corner_mouse():
    """Both of its buttons are marked."""
    body = slab(31, -45, 45, 29, 2)
    yield solid(body, PLUM)
    yield flat(rounded((body.buffer(-5) & above(-3)) - columns(5, 0), 2), BUTTER)


@drawing
def corner_switch_track():
    hollow = line(74, (-34, 0), (34, 0))
    yield flat(hollow & above(0), shade(TINTABLE))
    yield flat(hollow & moved(hollow, 0, 6), TINTABLE)


@drawing
def corner_switch_knob():
    yield flat(circle(0, 5, 31), shade(CREAM))
    yield flat(circle(0, 0, 31), CHINA)


@drawing
def corner_new_world():
    """The little globe, with an arrow that turns it back."""
    for angle, dweller, size in ((0, world.cottage(), 0.26), (-62, plants.tree((PINK, CREAM)), 0.27), (62, plants.fir(False), 0.25)):
        yield moved(turned(moved(scaled(dweller, size), 0, -62), angle), 0, 26)
    yield solid(circle(0, 26, 66), world.GRASS)
    yield flat(moved(_round_arrow(29, 14, 20), 0, 28), CREAM)
    yield flat(star(-160, 30, 17) | star(150, -62, 13), BUTTER)
    yield flat(star(166, 44, 12) | star(-138, -70, 10), PINK)
