"""What the water park's drawings share: eyes, drops, the eel, and the three things that the octopus wants."""

import math

from kit import *

GOLD, NAVY, MOUTH, TONGUE = "#F7C548", "#54548C", "#7A2B46", "#F0787A"
WATER, FOAM, BLUSH = "#6FD0E2", "#E6F9FB", "#F7868C"


def eye(x, y, size, shut=False):
    if shut:
        return flat(line(size * 0.42, (x - size, y + size * 0.3), (x, y - size * 0.45), (x + size, y + size * 0.3)), INK)
    return [flat(ellipse(x, y, size * 0.82, size), INK), flat(circle(x + size * 0.26, y - size * 0.36, size * 0.3), CHINA)]


def eyes(x, y, apart, size, shut=False):
    return [eye(x - apart, y, size, shut), eye(x + apart, y, size, shut)]


def smile(x, y, half_width, laughing=False):
    if not laughing:
        return flat(line(max(3, half_width * 0.26), (x - half_width, y), (x, y + half_width * 0.5), (x + half_width, y)), INK)
    mouth = rounded(ellipse(x, y - 2, half_width, half_width * 1.05) & below(y - 2), half_width * 0.12)
    return [flat(mouth, MOUTH), flat(mouth & circle(x, y + half_width * 1.15, half_width * 0.7), TONGUE)]


def face(x, y, size, happy=False):
    """`size` is about half of its width."""
    return [flat(pair(ellipse(x - size * 0.85, y + size * 0.36, size * 0.22, size * 0.15), x), BLUSH, 0.8),
            eyes(x, y, size * 0.5, max(4, size * 0.19), happy), smile(x, y + size * 0.32, size * 0.22, happy)]


def drop(x, y, size):
    return (circle(x, y, size) | circle(x, y - size * 1.7, size * 0.2)).convex_hull


def bolt(x, y, size):
    corners = ((4, -20), (-12, 4), (-2, 4), (-5, 21), (12, -5), (2, -5), (9, -20))
    return moved(scaled(polygon(*corners, radius=0.8), size / 20), x, y)


def wave(y, left, right, step=60, height=6):
    """All below a waving line."""
    crest = [(x, y + height * math.sin((x - left) * math.tau / step)) for x in range(left, right + 1, 5)]
    return polygon(*crest, (right, y + 2000), (left, y + 2000), radius=0)


def scallop(x, y, size, colour):
    """A shell that stands on (x, y)."""
    tips = [polar(0, -6, 34, angle) for angle in (-58, -29, 0, 29, 58)]
    fan = union(*((circle(*tip, 11) | circle(0, -8, 6)).convex_hull for tip in tips), slab(14, -11, 0, 4))
    ribs = union(*(line(2.4, polar(0, -6, 14, angle), polar(0, -6, 34, angle)) for angle in (-43, -14, 14, 43)))
    return moved(scaled([solid(fan, colour), flat(ribs, shade(colour, 0.7))], size / 50), x, y)


def eel(colour, fin):
    body = taper(40, 12, (44, -52), (24, -26), (-4, -22), (-26, -42), (-50, -38), (-66, -16)) | ellipse(50, -56, 29, 25)
    yield solid(moved(body, -5, -9) & left_of(40) & right_of(-70), fin)
    yield solid(body, colour, (union(bolt(10, -22, 11), bolt(-24, -40, 9)), fin))
    yield face(54, -60, 19)


def starry_ring():
    yield solid(ring(0, -44, 31, 26), PLUM, (union(*(star(x, y, 9) for x, y in around(0, -44, 31, 5))), BUTTER))


def striped_hat():
    """As it is worn, on a head whose crown is at y -128."""
    yield solid(pillow(-68, -186, 72, -100, 44), "#4E8FC7", (rows(14, -160, -130), CHINA))
    yield solid(rounded(moved(tub(76, 116, -116, -86, 6), 2, 0), 8), "#4E8FC7")
    yield solid(blossom(46, -126, 24), CHERRY), flat(circle(46, -126, 7), BUTTER)


def golden_spade():
    yield solid(line(12, (0, -84), (0, -36)) | pillow(-18, -110, 18, -80, 11) - pillow(-9, -101, 9, -89, 4), CHERRY)
    yield solid(rounded(ellipse(0, -30, 26, 30) | slab(26, -50, -28), 5), GOLD)
    yield flat(star(0, -28, 11), CHINA)
