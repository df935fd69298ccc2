"""What hangs on a wall: pictures and bunting."""

from kit import *


def _framed(half_width, height, frame_colour, paper, *picture):
    canvas = slab(half_width - 13, -height + 12, -14, 5, 0)
    return [solid(slab(half_width, -height, 0), frame_colour, rim=(-3, -5)), flat(canvas, paper), clipped(canvas, picture)]


@drawing
def picture_cat():
    head = rounded(ellipse(0, -60, 26, 21) | pair(polygon((6, -74), (25, -94), (26, -62), radius=0)), 3)
    eyes = pair(line(3, (6, -62), (11, -66), (16, -62)))
    return _framed(50, 118, SEA, CREAM, flat(ellipse(0, -18, 22, 30), behind(AMBER)), solid(head, AMBER), flat(eyes, INK),
                   flat(heart(0, -55, 4.5) | line(5, (-13, -38), (0, -35), (13, -38)), ROSE))


@drawing
def picture_rainbow():
    bows = [flat(ring(0, -22, 40 - 9 * index, 9.6), colour) for index, colour in enumerate((CORAL, BUTTER, SEA))]
    return _framed(62, 88, LILAC, CREAM, bows, flat(pair(dots(11, (24, -20), (36, -24), (46, -18))), CHINA))


@drawing
def bunting():
    def sag(x):
        return -40 - 36 * (x / 170) ** 2

    yield flat(line(4, (-170, sag(170)), (0, sag(0)), (170, sag(170))), WALNUT)
    for x, colour in zip(range(-138, 139, 46), (CORAL, BUTTER, SEA, ROSE, SKY, ORANGE, LEAF)):
        yield solid(polygon((x - 21, sag(x - 21) - 2), (x + 21, sag(x + 21) - 2), (x, sag(x) + 44), radius=3), colour)
