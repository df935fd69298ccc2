"""Planets, rocks and stars, for the crater's scenery and for its toys. All are drawn around (0, 0)."""

from kit import *

from ._trimmings import small_face

LIME, MOON, DUSK, VIOLET = "#A6D96A", "#E9E2F2", "#4B4488", "#8C69BE"


def twinkle(x, y, radius):
    tips, notches = around(x, y, radius * 1.2, 4), around(x, y, radius * 0.42, 4, 45)
    return polygon(*(corner for both in zip(tips, notches) for corner in both), radius=radius * 0.09)


def pits(radius):
    return union(*(circle(x * radius, y * radius, size * radius) for x, y, size in ((-0.5, -0.52, 0.2), (0.45, -0.62, 0.13), (0.62, 0.6, 0.22))))


def belts(radius):
    return union(*(line(radius * 0.24, (-radius, y * radius), (0, (y + 0.12) * radius), (radius, y * radius)) for y in (-0.72, 0.58)))


def lands(radius):
    return scaled(blob((-10, -7), (-4, -10), (1, -7), (-3, -4), (-8, -2)) | blob((3, 6), (9, 2), (11, 6), (4, 11)) | circle(7, -7, 2.6), radius / 10)


def planet(radius, colour, marks=None, mark_colour=None, hoop=None, face=True, asleep=False, tilt=-12):
    patterns = [(marks(radius), mark_colour or shade(colour, 0.6))] if marks else []
    ball = circle(0, 0, radius)
    picture = [solid(ball, colour, *patterns)]
    if face:
        picture.append(small_face(radius * 0.05, -radius * 0.18, radius / 36, asleep))
    if hoop:
        band = turned(ellipse(0, radius * 0.2, radius * 1.6, radius * 0.52) - ellipse(0, radius * 0.14, radius * 1.22, radius * 0.3), tilt)
        picture.append(flat(band - (ball & turned(above(radius * 0.2), tilt)), hoop))
    return picture


def rock(radius):
    return scaled(blob((-10, -2), (-7, -8), (1, -9.4), (8, -6), (10.4, 2), (6, 8), (-2, 8.6), (-8, 6)), radius / 10)


def shard(x, y, height, colour, turn=0):
    """A crystal that stands on (x, y)."""
    half = height * 0.2
    shape = polygon((-half * 0.8, 0), (-half, -height * 0.74), (0, -height), (half, -height * 0.74), (half * 0.8, 0), radius=height * 0.04)
    return moved(turned([flat(shape, colour), flat(shape & right_of(half * 0.2), shade(colour, 0.6))], turn), x, y)


def eyeball(x, y, radius, shut=False, lid=LIME):
    if shut:
        lashes = line(max(3, radius * 0.2), (x - radius * 0.55, y), (x, y + radius * 0.35), (x + radius * 0.55, y))
        return [solid(circle(x, y, radius), lid), flat(lashes, INK)]
    return [solid(circle(x, y, radius), CHINA, rim=(-1, -radius * 0.16)), flat(circle(x + radius * 0.15, y, radius * 0.5), INK),
            flat(circle(x + radius * 0.32, y - radius * 0.2, radius * 0.18), CHINA)]


def small_saucer(colour, lights=BUTTER):
    """100 wide."""
    return [solid(ellipse(0, -10, 26, 28) & above(0), GLASS), solid(ellipse(0, -12, 13, 15), LIME), eyeball(0, -16, 7),
            solid(ellipse(0, 4, 50, 16), colour), flat(dots(4.5, (-30, 2), (-10, 6), (10, 6), (30, 2)), lights)]


def small_rocket():
    """110 high."""
    return [solid(pair(polygon((14, 8), (36, 34), (34, 52), (10, 36))), SEA), solid(ellipse(0, -4, 24, 52) & above(40), CREAM, (above(-30), CORAL)),
            flat(circle(0, -6, 13), CORAL), flat(circle(0, -6, 9), SKY)]
