"""The creator's own buttons and frames. Pills are white, and get their colour from the menu."""

from kit import *

DIAL_FRAMES = 25


@drawing(variants={"group": 74, "drawer": 66, "colours": 60})
def pill(radius):
    """Nine-sliced: only its very middle stretches."""
    yield flat(line(2 * radius, (-9, 0), (9, 0)), TINTABLE)


@drawing
def frame():
    """What a picture in the palette is cut to."""
    yield flat(pillow(-108, -79, 108, 79, 30, 0), TINTABLE)


@drawing
def reset():
    sign = ring(0, 0, 44, 13) | line(13, (-30, 30), (30, -30))
    yield solid(rounded(sign, 2), CORAL)


@drawing
def tick():
    """With an edge, so that it shows on every colour."""
    mark = bent_line(11, (-16, 1), (-5, 13), (17, -13))
    yield flat(mark.buffer(3.5), INK, 0.3)
    yield flat(mark, CHINA)


@drawing
def chosen():
    yield flat(circle(0, 0, 28), CREAM), solid(circle(0, 0, 23), LEAF)
    yield flat(bent_line(7, (-11, 0), (-3, 8), (11, -9)), CHINA)


@drawing
def die():
    pips = dots(3.4, (-9, -9), (9, -9), (0, 0), (-9, 9), (9, 9))
    yield turned(solid(pillow(-20, -20, 20, 20, 8), CHINA, (pips, CORAL)), 14)


@drawing(name="bin")
def waste_bin():
    yield flat(tub(21, 17, -12, 30, 6) - union(*(line(4.5, (x, -2), (x * 0.85, 20)) for x in (-9, 0, 9))), CREAM)
    yield flat(pillow(-27, -25, 27, -16, 4, 0) | pillow(-9, -33, 9, -22, 4, 0), CREAM)


@drawing(frames=DIAL_FRAMES)
def dial(frame):
    track = ring(0, 0, 66, 14)
    yield flat(track, INK, 0.18)
    if frame > 0:
        angle = 360 * frame / (DIAL_FRAMES - 1)
        yield flat(bent_line(14, *(polar(0, 0, 66, angle * step / 48) for step in range(49))), BUTTER)
