"""What the school's drawings share: faces, pencils and handwritten digits."""

from kit import *

from ..playset.devices._faces import MOUTH

RAINBOW = (CORAL, ORANGE, BUTTER, LEAF, SKY, LILAC, PINK)
BOARD_GREEN = "#4C7F72"
WOOD_TIP = "#F6DDB0"
DUSK = "#565C97"

_DIGITS = {
    1: [[(-7, -10), (2, -18)], [(2, -18), (2, 18)]],
    2: [[(-10, -10), (-2, -18), (8, -15), (8, -4), (-10, 18)], [(-10, 18), (11, 18)]],
    3: [[(-9, -13), (0, -18), (8, -12), (5, -3), (-2, -1)], [(-2, -1), (8, 2), (9, 13), (0, 18), (-10, 13)]],
    4: [[(2, -18), (-11, 7)], [(-11, 7), (12, 7)], [(5, -6), (5, 18)]],
    5: [[(9, -18), (-7, -18)], [(-7, -18), (-8, -3)], [(-8, -3), (4, -5), (10, 6), (3, 18), (-9, 14)]],
}


def digit(number, x, y, size=1.0, width=6):
    return moved(scaled(union(*(line(width, *stroke) for stroke in _DIGITS[number])), size), x, y)


def mood(x, y, size, look="awake", mouth="smile", apart=22, cheeks=PINK):
    """A face. `look` is awake, asleep or happy; `mouth` is smile, open, round or None."""
    if look == "awake":
        eyes = [flat(pair(ellipse(apart, 0, 8.5, 10.5)), INK), flat(dots(3.2, (2.5 - apart, -4), (2.5 + apart, -4)), CHINA)]
    else:
        bend = 6 if look == "asleep" else -6
        eyes = flat(pair(line(4, (apart - 8, 1), (apart, 1 + bend), (apart + 8, 1))), INK)
    laugh = rounded(ellipse(0, 12, 13, 16) & below(12), 2)
    mouths = {
        "smile": flat(line(4, (-9, 14), (0, 19), (9, 14)), INK),
        "open": [flat(laugh, MOUTH), flat(laugh & ellipse(0, 28, 9, 7), "#F0787A")],
        "round": flat(ellipse(0, 18, 5.5, 7), MOUTH),
        None: [],
    }
    return moved(scaled([flat(pair(ellipse(apart + 13, 14, 8, 5.5)), cheeks), eyes, mouths[mouth]], size), x, y)


def upright_pencil(x, half_width, top, bottom, colour, wood=WOOD_TIP):
    """A coloured pencil that points up."""
    shoulder = top + half_width * 2.5
    tip = polygon((x, top - 3), (x + half_width, shoulder + 1), (x + half_width, shoulder + 12), (x - half_width, shoulder + 12),
                  (x - half_width, shoulder + 1), radius=half_width * 0.14)
    third = half_width / 3
    shaft = (pillow(x - half_width, shoulder + third, x + half_width, bottom, 2, 0)
             | dots(third, *((x + step * third, shoulder + third) for step in (-2, 0, 2))))
    return [flat(tip, wood), flat(tip & above(top + half_width), colour), flat(shaft, colour),
            flat(shaft & right_of(x + third), shade(colour, 0.6)), flat(shaft & left_of(x - third), light(colour, 0.22))]


def lying_pencil(half_length, half_width, y, colour):
    """A pencil that points to the right."""
    return moved(turned(upright_pencil(0, half_width, -half_length, half_length, colour), 90), 0, y)


def splat(x, y, radius, turn=0):
    arms = (taper(radius * 0.45, radius * size, (x, y), polar(x, y, radius * reach, turn + angle))
            for angle, reach, size in ((0, 1, 0.42), (62, 0.8, 0.34), (130, 1.05, 0.5), (195, 0.78, 0.36), (250, 0.95, 0.44),
                                       (305, 0.7, 0.3)))
    return rounded(union(circle(x, y, radius * 0.58), *arms), radius * 0.1)


def cog(x, y, radius, turn=0, teeth=8):
    return rounded(circle(x, y, radius * 0.8) | dots(radius * 0.22, *around(x, y, radius * 0.82, teeth, turn)), radius * 0.06)


def small_apple(x, y, radius, colour=CHERRY):
    return [flat(leaf((x, y - radius * 0.8), (x + radius * 0.7, y - radius * 1.4), radius * 0.55), LEAF),
            solid(dots(radius * 0.85, (x - radius * 0.25, y), (x + radius * 0.25, y)), colour)]


def glowing_if(is_on, *picture):
    return typed("Glow", picture) if is_on else list(picture)
