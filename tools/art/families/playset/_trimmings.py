"""What presents and their places have in common: bows, boxes, envelopes and small faces."""

from kit import *

GOLD = "#F6BE4A"
NAVY = "#4A5490"
FIR = "#4E9A80"
SNOW = "#F4F7FF"
MOUTH = "#7A2B46"


def ribbon_bow(x, y, colour, size=1.0, tails=False):
    """Its knot is at (x, y)."""
    loop = blob((2, 0), (12, -17), (30, -23), (36, -10), (24, 2))
    parts = [solid(pair(polygon((2, 0), (10, -4), (27, 22), (18, 20), (14, 28), radius=1.5)), behind(colour))] if tails else []
    parts += [solid(pair(loop), colour, rim=(-1, -3)), flat(pair(leaf((8, -3), (25, -13), 8)), shade(colour)),
              solid(pillow(-7.5, -10, 7.5, 5, 6), light(colour, 0.2), rim=(-1, -2))]
    return moved(scaled(parts, size), x, y)


def wrapped_box(half_width, height, colour, ribbon, *patterns):
    """A present with a lid and a bow, standing on the pivot."""
    band = (columns(half_width * 0.34, 0), ribbon)
    yield solid(slab(half_width, -height + 8, 0, 6), colour, *patterns, band)
    yield solid(slab(half_width + 5, -height, -height * 0.76, 5), light(colour, 0.2), band, rim=(-2, -4))
    yield ribbon_bow(0, -height - 2, ribbon, half_width / 44)


def small_face(x, y, size=1.0, asleep=False, singing=False):
    eyes = [flat(pair(line(3, (-17, 0), (-12, 3.5), (-7, 0))), INK)] if asleep else [
        flat(pair(ellipse(12, 0, 3.8, 4.8)), INK), flat(dots(1.5, (-10.8, -1.8), (13.2, -1.8)), CHINA)]
    mouth = flat(ellipse(0, 10, 4.5, 5.5), MOUTH) if singing else flat(line(3, (-5, 8), (0, 11), (5, 8)), INK)
    return moved(scaled([flat(pair(ellipse(21, 8, 5.5, 3.8)), "#F78F94", 0.85), eyes, mouth], size), x, y)


def envelope(colour, seal=CORAL, half_width=32, height=44):
    yield solid(slab(half_width, -height, 0, 4), colour, rim=(-2, -3))
    yield flat(bent_line(3, (5 - half_width, 5 - height), (0, -height * 0.42), (half_width - 5, 5 - height)), shade(colour))
    yield flat(heart(0, -height * 0.44, height * 0.2), seal)


def perforated(left, top, right, bottom, step=10):
    """The shape of a stamp."""
    across, down = round((right - left) / step), round((bottom - top) / step)
    holes = [(left + (right - left) * (i + 0.5) / across, y) for i in range(across) for y in (top, bottom)]
    holes += [(x, top + (bottom - top) * (i + 0.5) / down) for i in range(down) for x in (left, right)]
    return pillow(left, top, right, bottom, 2, 0) - dots(step * 0.27, *holes)


def post_horn_shape(size=1.0):
    """Around (0, 0), with its bell to the right."""
    bell = polygon((8, -14), (30, -22), (42, -36), (44, 2), (30, -6), (8, -6), radius=2)
    return scaled(ring(-4, 6, 17, 7) | line(7, (-40, -16), (-22, -11), (10, -10)) | bell | ellipse(-41, -16, 3.5, 7), size)


def glow(is_on, shape, lit, unlit):
    return typed("Glow", flat(shape, lit)) if is_on else flat(shape, unlit)
