"""The harbour's colours, and parts that several of its drawings have."""

import math

from kit import *

from ..playset._trimmings import GOLD, MOUTH, NAVY, small_face

WATER, FOAM, ROPE, STONE = "#62B4D0", "#EAF7FB", "#EBCB94", "#CDBFD3"


def pennants(start, middle, end, count, size=34):
    """A sagging string of flags."""
    path = open_curve([start, middle, end])
    yield flat(line(4, start, middle, end), ROPE)
    for index in range(count):
        step = round((index + 0.7) * (len(path) - 1) / (count + 0.4))
        (x, y), (next_x, next_y) = path[step], path[step + 1]
        flag = polygon((x - size / 2, y), (x + size / 2, y), (x, y + size * 1.3), radius=3)
        yield solid(turned(flag, math.degrees(math.atan2(next_y - y, next_x - x)), (x, y)),
                    (CORAL, BUTTER, SEA, CREAM, ROSE)[index % 5])


def anchor_shape():
    """Around (0, 0), 80 high."""
    flukes = pair(line(8, (0, 36), (20, 29), (31, 10)) | polygon((21, 14), (35, -4), (40, 19), radius=2))
    return rounded(ring(0, -33, 8, 6) | line(9, (0, -24), (0, 36)) | line(8, (-16, -14), (16, -14)) | flukes, 1)


def fish_shape(half_length, half_height):
    """Around (0, 0), heading right."""
    tail = polygon((-half_length * 0.6, 0), (-half_length * 1.5, -half_height * 0.95), (-half_length * 1.32, 0),
                   (-half_length * 1.5, half_height * 0.95), radius=half_height * 0.12)
    return ellipse(0, 0, half_length, half_height) | tail


def bright_eye(x, y, radius):
    return [flat(circle(x, y, radius * 1.45), CHINA), flat(ellipse(x + radius * 0.15, y, radius * 0.9, radius), INK),
            flat(circle(x + radius * 0.45, y - radius * 0.4, radius * 0.36), CHINA)]


def ships_lantern(x, y, is_on, size=1.0):
    glass = ellipse(0, 0, 25, 30)
    light_in = typed("Glow", flat(glass, LAMPLIGHT), flat(ellipse(0, 2, 10, 15), BULB)) if is_on else solid(glass, GLASS)
    return moved(scaled([flat(ring(0, -47, 8, 5), GOLD), light_in, flat(pair(line(3.5, (9, -27), (16, 0), (9, 27))), CRUST),
                         solid(tub(12, 26, -43, -23, 5), GOLD), solid(slab(22, 23, 35, 5), GOLD)], size), x, y)


def boulder(x, y, half_width, height, colour=STONE):
    return solid(moved(blob((-half_width, -6), (-half_width * 0.7, -height * 0.75), (half_width * 0.1, -height),
                            (half_width * 0.8, -height * 0.6), (half_width, -4), (0, 6)), x, y), colour)
