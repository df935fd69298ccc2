"""What the forest, the tree house and their things share: leaves, bark, stone and mushrooms."""

import math
from random import Random

from kit import *

MOSS, FERN, SPRUCE, LIME = "#8CC774", "#6FB27A", "#4E9A80", "#B4D996"
BARK, HEARTWOOD = "#BC8A66", "#F3D3A0"
ROCK, HOLLOW = "#C9BEDA", "#54426F"
ROPE = "#EBCB94"
GLIMMER = "#BFFBF2"
BLUSH = "#F2A0A4"


def puffs(x, y, radius_x, radius_y, size, seed=0):
    """A cloud of leaves or of foam."""
    chance = Random(seed)
    count = max(5, round(math.pi * (radius_x + radius_y - 2 * size) / (size * 1.35)))
    rim = [circle(x + across * (radius_x - size), y + up * (radius_y - size), size * chance.uniform(0.85, 1.12))
           for across, up in around(0, 0, 1, count, chance.uniform(0, 40))]
    return rounded(union(*rim, ellipse(x, y, radius_x - size * 0.8, radius_y - size * 0.8)), 4)


def foliage(x, y, radius_x, radius_y, colour, seed=0):
    """A crown or a bush, with a few light leaves."""
    chance = Random(seed)
    yield solid(puffs(x, y, radius_x, radius_y, min(62, radius_y * 0.55), seed), colour, rim=(-8, -16))
    count = max(2, round(radius_x / 60))
    for index in range(count):
        across = (index + 0.5) / count * 1.4 - 0.7
        sprig = pair(leaf((3, 0), (19, -19), 14))
        yield flat(moved(sprig, x + across * radius_x, y + radius_y * (0.3 if index % 2 else -0.15) + chance.randint(-8, 8)), light(colour))


def fir(x, y, height, colour):
    tiers = [polygon((x - height * spread, y - height * foot), (x + height * spread, y - height * foot), (x, y - height * top), radius=height / 32)
             for spread, foot, top in ((0.36, 0.1, 0.62), (0.29, 0.36, 0.82), (0.21, 0.6, 1.04))]
    return [flat(line(height / 11, (x, y), (x, y - height * 0.2)), BARK), [solid(tier, colour) for tier in tiers]]


def fern(x, y, size=1.0, colour=FERN):
    def frond(angle, length):
        leaflets = [pair(leaf((0, -along), (24 - along * 15 / length, -along - 14), 12)) for along in range(18, length, 16)]
        return turned(union(line(5, (0, 0), (0, -length - 6)), *leaflets), angle)

    return moved(scaled([flat(frond(-48, 84) | frond(50, 80), behind(colour)), flat(frond(-16, 110) | frond(20, 100), colour)], size), x, y)


def tuft(x, y, colour=MOSS):
    return flat(union(*(leaf((x + lean * 0.3, y + 4), (x + lean, y - height), 12) for lean, height in ((-20, 26), (0, 38), (20, 28)))), colour)


def toadstool(x, y, size, colour, stem=CREAM):
    """About 60 high at size 1."""
    cap = rounded(ellipse(0, -30, 32, 30) & above(-27), 6)
    spots = dots(5, (-15, -41), (3, -51)) | circle(16, -38, 4)
    return moved(scaled([solid(tub(9, 13, -32, 0, 7), stem, rim=(-3, -3)), solid(cap, colour, (spots, CREAM), rim=(-2, -4))], size), x, y)


def acorn_nut(colour=AMBER, cap=WALNUT):
    """58 high, on its tip."""
    yield solid(rounded(ellipse(0, -26, 20, 23) | circle(0, -4, 4), 2), colour), shine(colour, (-11, -26), (-9, -17), width=4)
    yield flat(line(6, (0, -48), (4, -58)), shade(cap)), solid(rounded(ellipse(0, -33, 25, 19) & above(-30), 4), cap, rim=(-2, -3))
    yield flat(dots(2.2, (-12, -39), (0, -44), (11, -39)), light(cap))


def grain(colour, *strokes):
    return flat(union(*(line(6, *stroke) for stroke in strokes)), shade(colour, 0.7))


def log(half_length, top, bottom, colour=OAK):
    """Lying, with its cut end to the right."""
    radius, y = (bottom - top) / 2, (top + bottom) / 2
    yield solid(slab(half_length, top, bottom, radius * 0.7), colour)
    yield flat(line(4, (-half_length * 0.7, y - radius * 0.3), (-half_length * 0.1, y - radius * 0.3)), shade(colour))
    end = half_length - radius * 0.6
    yield flat(ellipse(end, y, radius * 0.66, radius), HEARTWOOD)
    yield flat(ellipse(end, y, radius * 0.4, radius * 0.6) - ellipse(end, y, radius * 0.4 - 3, radius * 0.6 - 3), BIRCH)


def stump(half_width, height, colour=OAK, top=HEARTWOOD):
    roots = pair(taper(half_width * 0.5, 14, (half_width * 0.6, -height * 0.4), (half_width + 12, -7)))
    yield solid(rounded(tub(half_width - 4, half_width, -height, 0) | roots & above(0), 5), colour)
    yield grain(colour, ((-half_width * 0.45, -height * 0.68), (-half_width * 0.5, -height * 0.3)), ((half_width * 0.35, -height * 0.5), (half_width * 0.4, -height * 0.22)))
    yield flat(ellipse(0, -height, half_width - 2, 12), top)


def awake_eyes(x, y, gap, size=1.0):
    eyes = [flat(pair(ellipse(gap, 0, 9 * size, 11.5 * size)), INK), flat(dots(3.4 * size, (3 * size - gap, -4 * size), (gap + 3 * size, -4 * size)), CHINA)]
    return moved(eyes, x, y)


def shut_eyes(x, y, gap, size=1.0, colour=INK):
    return flat(moved(pair(line(5 * size, (gap - 11 * size, 0), (gap, 7 * size), (gap + 11 * size, 0))), x, y), colour)


def lit(is_on, *picture):
    return typed("Glow", picture) if is_on else list(picture)
