"""What the rides and stalls share: bulbs, striped canvas and candy poles."""

from kit import *

from ..playset._trimmings import GOLD, MOUTH, small_face

PAINTS = (CORAL, BUTTER, MINT, LILAC, ORANGE, SKY)


def bulbs(points, radius=8, colour=CHINA):
    """Pale by day; at night they shine, each in a soft ring."""
    points = list(points)
    return [flat(dots(radius, *points), colour),
            typed("GlowNightOnly", flat(dots(radius * 1.9, *points), LAMPLIGHT, 0.3), flat(dots(radius, *points), BULB))]


def row(left, right, y, count):
    return [(left + (right - left) * index / (count - 1), y) for index in range(count)]


def candy_pole(x, top, bottom, colour, half_width=11, ground=CREAM):
    twists = union(*(line(half_width * 1.3, (x - 30, y + 22), (x + 30, y - 22)) for y in range(top, bottom + 40, half_width * 4)))
    return solid(pillow(x - half_width, top, x + half_width, bottom, 6, 0.1), ground, (twists, colour), rim=(-4, -2))


def awning(half_width, top, bottom, colour, stripes=9, narrowing=0.8):
    """Striped canvas with a scalloped hem, which hangs below `bottom`."""
    step = 2 * half_width / stripes
    edges = [-half_width + step * index for index in range(stripes + 1)]
    panels = [polygon((left * narrowing, top), (right * narrowing, top), (right, bottom), (left, bottom), radius=0)
              | (circle((left + right) / 2, bottom, step / 2) & below(bottom - 1)) for left, right in zip(edges, edges[1:])]
    return solid(union(*(panel.buffer(0.4) for panel in panels)), CREAM, (union(*panels[::2]), colour), rim=(-2, -8))


def pennant(x, y, colour, height=56):
    """On a stick whose foot is at (x, y)."""
    return [flat(line(6, (x, y), (x, y - height)), GOLD),
            solid(polygon((x + 2, y - height - 4), (x + 54, y - height + 12), (x + 2, y - height + 28), radius=3), colour)]


def eye(x, y, size=1.0):
    return [flat(ellipse(x, y, 5.5 * size, 7 * size), INK), flat(circle(x + 1.8 * size, y - 2.6 * size, 2.2 * size), CHINA)]
