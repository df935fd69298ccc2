"""The cat clock and the stopwatch."""

from kit import *

_SEGMENTS = {"a": ((-9, -22), (9, -22)), "b": ((11, -20), (11, -2)), "c": ((11, 2), (11, 20)), "d": ((-9, 22), (9, 22)),
             "e": ((-11, 2), (-11, 20)), "f": ((-11, -20), (-11, -2)), "g": ((-9, 0), (9, 0))}
_DIGITS = "abcdef bc abged abgcd fgbc afgcd afgecd abc abcdefg abfgcd".split()
WINDOW = "#4A3A62"


@drawing
def cat_clock():
    """The pivot is where the tail hangs. The dial's middle is at y -50, the eyes' at -132."""
    yield solid(pair(ellipse(26, -2, 17, 11)), CREAM)
    yield solid(ellipse(0, -52, 48, 54), PLUM)
    yield solid(circle(0, -50, 35), CREAM, rim=(-1, -3))
    yield flat(dots(2.8, *around(0, -50, 27, 12)), LILAC)
    ears = pair(polygon((14, -160), (46, -192), (52, -138), radius=0))
    yield solid(rounded(ellipse(0, -130, 56, 42) | ears, 5), PLUM, (ellipse(0, -103, 27, 18), CREAM))
    yield flat(pair(polygon((29, -163), (42, -178), (44, -154), radius=2)), PINK)
    yield flat(pair(line(3, (38, -114), (66, -118)) | line(3, (36, -107), (62, -102))), CREAM)
    yield typed("Glow", flat(pair(ellipse(21, -135, 17, 18)), "#FFF0B4"))
    yield flat(heart(0, -113, 6), ROSE)
    yield flat(pair(line(3, (0, -107), (6, -102), (13, -106))), INK)
    yield solid(rounded(pair(polygon((0, -86), (22, -96), (22, -75), radius=0)) | circle(0, -86, 6), 2), CORAL)


@drawing
def cat_clock_eyes():
    yield flat(pair(ellipse(21, 0, 7, 11)), INK)
    yield flat(dots(2.6, (-19, -5), (23, -5)), CHINA)


@drawing
def cat_clock_tail():
    yield solid(line(15, (0, 0), (0, 40), (6, 72), (26, 78), (32, 60)), behind(PLUM), (circle(34, 58, 17), CREAM))


@drawing(variants={"hour": (16, 6, INK), "minute": (24, 4, CORAL)}, name="clock-hand-{}")
def clock_hand(style):
    length, width, colour = style
    yield flat(line(width, (0, 0), (0, -length)) | circle(0, 0, 4), colour)


@drawing(frames=10)
def led_digit(frame):
    yield flat(union(*(line(7, *ends) for ends in _SEGMENTS.values())), light(WINDOW, 0.07))
    yield typed("Glow", flat(rounded(union(*(line(8, *_SEGMENTS[name]) for name in _DIGITS[frame])), 1), LAMPLIGHT))


def _window():
    """Around four digits, at x -66, -26, 26 and 66."""
    return [flat(slab(98, -39, 39, 16), WINDOW), typed("Glow", flat(circle(0, 22, 4.5), LAMPLIGHT))]


@drawing
def stopwatch():
    """The pivot is its middle."""
    yield solid(ring(0, -166, 21, 11) | slab(13, -150, -120, 3), STEEL)
    yield solid(circle(0, 0, 136), CORAL, rim=(-6, -10))
    yield flat(circle(-1, -2, 114), CREAM)
    yield [flat(line(6, polar(-1, -2, 94, turn), polar(-1, -2, 104, turn)), SKY)
           for turn in (-50, -25, 0, 25, 50, 130, 155, 180, 205, 230)]
    yield _window()
    yield solid(star(0, -66, 17), BUTTER)
    yield flat(line(5, (-18, 60), (0, 70), (18, 60)), CORAL)
    yield shine(CORAL, polar(0, 0, 125, -80), polar(0, 0, 125, -70), polar(0, 0, 125, -60), width=7)


@drawing
def time_board():
    yield solid(slab(116, -56, 58, 24, 2), SEA)
    yield _window()


_ICONS = {
    "start": (LEAF, polygon((-10, -18), (19, 0), (-10, 18), radius=4)),
    "stop": (ORANGE, pair(pillow(3, -14, 13, 14, 4, 0))),
    "reset": (SKY, (ring(0, 1, 13, 7) - polygon((0, 0), (-30, -4), (-6, -30), radius=0))
              | polygon((-13, -11), (3, -23), (3, 0), radius=2)),
}


@drawing(variants=_ICONS, frames=2)
def stopwatch_button(style, frame):
    """Up; pressed."""
    colour, icon = style
    yield flat(circle(0, 5, 36), shade(colour, 1.2))
    yield moved([flat(circle(0, -1, 35), colour), flat(icon, CREAM)], 0, 5 * frame)
