"""What is on the school's easel and blackboard at first. Each fills its surface, so that it is not stretched."""

from shapely.geometry import box

from ..school._parts import *


def _outline(shape, width=5):
    return shape.boundary.buffer(width / 2)


@drawing
def hamster():
    """Half coloured in."""
    body = rounded(ellipse(10, 46, 92, 86) | ellipse(10, -22, 70, 62), 20)
    ears = dots(22, (-42, -76), (62, -76)) - body
    paws = ellipse(-36, 130, 24, 12) | ellipse(56, 130, 24, 12)
    sun = circle(-168, -102, 30)
    yield flat(box(-234, -162, 234, 162), "#FFF8EA")
    yield flat(bent_line(24, (-40, -50), (20, -68), (-52, -10), (50, -50), (-64, 34), (-20, 14), (-66, 74)) & body.buffer(4),
               AMBER)
    yield flat(ears & left_of(0), PINK), flat(_outline(body - paws) | _outline(ears) | _outline(paws), WALNUT)
    yield mood(10, -26, 1.15, apart=24), flat(ellipse(10, -16, 6, 4), ROSE)
    yield flat(line(5, (-20, 44), (-4, 56)) | line(5, (40, 44), (24, 56)), WALNUT)
    yield flat(sun | union(*(line(7, polar(-168, -102, 40, angle), polar(-168, -102, 52, angle))
                             for angle in range(0, 360, 45))), BUTTER)
    yield flat(bent_line(9, *((x, 148 - 20 * (index % 2)) for index, x in enumerate(range(-220, -90, 14)))), LEAF)
    yield flat(_outline(blossom(174, 40, 34), 4) | _outline(circle(174, 40, 10), 4), ROSE)
    yield flat(line(5, (174, 72), (170, 146)), LEAF)


@drawing
def sums():
    chalk = "#F4F0DC"
    yield flat(box(-207, -130, 207, 130), BOARD_GREEN)
    yield flat(digit(2, -140, -66, 1.7, 4) | digit(1, -20, -66, 1.7, 4), chalk)
    yield flat(line(6, (-94, -66), (-62, -66)) | line(6, (-78, -82), (-78, -50)), BUTTER)
    yield flat(line(6, (24, -75), (56, -75)) | line(6, (24, -57), (56, -57)), BUTTER)
    yield flat(_outline(pillow(86, -104, 162, -28, 12), 4), chalk)
    for x in (-164, -118, -20):
        yield flat(_outline(dots(16, (x - 4, 8), (x + 4, 8)), 4.5), PINK), flat(leaf((x, -10), (x + 13, -24), 9), "#B2DB96")
