"""Pairs of eyebrows, in all seven expressions. They take the colour of the hair, a little darker."""

from kit import *

from ._head import *

BROW_Y = -75

# How far the brows rise, and how far their inner ends turn up.
MOVES = {NEUTRAL: (0, 0), BLINK: (-1, 0), HAPPY: (2, 4), SURPRISED: (7, 6), SLEEPY: (-3, 10), SICK: (-2, 22), ANGRY: (-7, -26)}

# The right brow, with its inner end at the left.
STYLES = {
    "arched": line(5.4, (-9, 1), (0, -2.5), (9, 1)),
    "fine": taper(4.4, 3, (-9, 0), (1, -3), (11, 2)),
    "straight": line(7, (-9, -0.5), (0, -1.2), (9, 0.5)),
    "bold": taper(9, 5, (-8, 0), (2, -2.5), (12, 1.5)),
    "bushy": rounded(dots(6, (-8, 0), (0, -2.5), (8, -1)) | circle(14, 3, 4.5), 1),
    "dots": ellipse(-1, -1, 6.5, 4.2, 8),
}


@drawing(variants=STYLES, frames=EXPRESSIONS)
def brows(brow, expression):
    rise, slant = MOVES[expression]
    both = union(*(moved(scaled(turned(brow, slant), side, 1), x, BROW_Y - rise) for side, x in EYES))
    return typed("Hair", flat(both, shade(TINTABLE, 0.8)))
