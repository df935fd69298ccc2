"""The desk beside a ride: a lever between a tortoise and a hare, and buttons to start and stop."""

from kit import *

SLOT_X, SLOT_MIDDLE, SLOT_LENGTH = -28, -206, 135


def tortoise():
    yield flat(pillow(-17, -6, -7, 5, 4) | pillow(5, -6, 15, 5, 4) | circle(24, -11, 9) | line(9, (12, -4), (23, -9)), LEAF)
    yield solid(rounded(ellipse(0, -2, 22, 24) & above(-1), 3), PINE, (dots(4.5, (-9, -10), (1, -17), (9, -9)), BUTTER))
    yield flat(circle(26, -13, 2.2), INK)


def hare():
    yield flat(line(7, (-8, 3), (-22, 12)) | line(6, (10, 2), (24, 8)), shade(AMBER))
    yield flat(circle(-21, -8, 6), PINK)
    yield solid(ellipse(-2, -3, 19, 11, -12) | ellipse(16, -14, 11, 9) | ellipse(5, -29, 4.5, 13, -35) | ellipse(14, -31, 4, 12, -10), ORANGE)
    yield flat(circle(19, -16, 2.2), INK)


@drawing(variants={"coral": CORAL, "sea": SEA, "plum": PLUM})
def ride_desk(colour):
    yield ground_shadow(176)
    yield solid(slab(86, -22, 0, 9), shade(colour))
    yield solid(star(0, -338, 24), BUTTER)
    yield solid(slab(82, -318, -14, 40, 3), colour)
    yield solid(slab(67, -302, -112, 28, 2), CREAM, rim=(2, 5))
    top, bottom = SLOT_MIDDLE - SLOT_LENGTH / 2, SLOT_MIDDLE + SLOT_LENGTH / 2
    yield flat(line(17, (SLOT_X, top), (SLOT_X, bottom)), shade(PLUM, 1.6))
    for y, radius, paint in ((-186, 4.5, LEAF), (-207, 6, BUTTER), (-231, 7.5, CORAL)):
        yield flat(circle(32, y, radius), paint)
    yield moved(list(tortoise()), 27, -136)
    yield moved(list(hare()), 31, -259)
    yield typed("GlowNightOnly", flat(star(0, -338, 24) & above(-319), LAMPLIGHT))


@drawing
def ride_lever_knob():
    yield flat(circle(2, 7, 28), INK, 0.16)
    yield solid(circle(0, 0, 28), CHERRY)
    yield shine(CHERRY, (-17, -5), (-13, -14), (-4, -18), width=6)


def button(colour, sign, is_down):
    sunk = 5 if is_down else 0
    yield flat(circle(0, 2, 36), CREAM)
    yield flat(circle(0, 3, 31), shade(colour, 1.4))
    yield typed("Glow", flat(circle(0, sunk - 4, 31), light(colour, 0.2) if is_down else colour))
    yield typed("Glow", flat(moved(sign, 0, sunk - 4), CREAM))


PLAY = polygon((-11, -19), (21, 0), (-11, 19), radius=4)
PAUSE = pair(pillow(4, -15, 14, 15, 4, 0.1))


@drawing(frames=2)
def ride_play(frame):
    return button(PINE, PLAY, frame == 1)


@drawing(frames=2)
def ride_pause(frame):
    return button(ORANGE, PAUSE, frame == 1)


@drawing(frames=2)
def ride_switch(frame):
    """Shows what a tap will do."""
    return scaled(list(button(ORANGE, PAUSE, True) if frame == 1 else button(PINE, PLAY, False)), 1.15)
