"""What is seen on the way from one place to another."""

from kit import *


@drawing
def back_button():
    """Its pivot is the middle of its face."""
    yield flat(circle(0, 15, 56), INK, 0.16)
    yield flat(circle(0, 8, 56), shade(CREAM))
    yield flat(circle(0, 0, 56), CREAM)
    yield flat(rounded(polygon((-36, 0), (2, -33), (2, 33), radius=5) | pillow(-8, -12, 31, 12, 8), 2), PLUM)


@drawing
def loading_cushion():
    """Its pivot is its middle."""
    face = circle(0, 0, 232)
    yield flat(circle(0, 34, 232), INK, 0.12)
    yield flat(circle(0, 20, 232), shade(CREAM))
    yield flat(face, CREAM)
    yield flat(face & ellipse(0, 330, 380, 236), "#A9DA8C")
    for x, y, colour in ((-112, 158, CREAM), (104, 166, PINK), (-8, 196, BUTTER)):
        yield flat(blossom(x, y, 13), colour)


@drawing
def loading_wreath():
    for place, (x, y) in enumerate(around(0, 0, 318, 12)):
        colour = (CORAL, BUTTER, SEA, ROSE, ORANGE, PLUM)[place // 2]
        yield flat(circle(x, y, 9), CREAM) if place % 2 else flat(turned(star(x, y, 27), place * 30, (x, y)), colour)


@drawing
def record_button():
    yield flat(circle(0, 15, 56), INK, 0.16)
    yield flat(circle(0, 8, 56), shade(CREAM))
    yield flat(circle(0, 0, 56), CREAM)
    yield flat(pillow(-32, -20, 14, 20, 9) | polygon((6, 0), (34, -19), (34, 19), radius=4), CORAL)
