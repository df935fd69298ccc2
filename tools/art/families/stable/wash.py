"""The wash place, and the octopus who scrubs horses in it."""

from kit import *

from .._faces import HAPPY, OPEN, cheeks, eyes, smile
from ._marks import horseshoe

OCTOPUS = "#F58E86"


@drawing
def horse_shower():
    """A watering can on a post. Its rose hangs over (2.45, 5.5)."""
    yield solid(line(30, (0, -14), (0, -570)) | slab(44, -24, 0, 8), OAK)
    yield solid(circle(0, -210, 44), CORAL), solid(blossom(0, -210, 30), CREAM), flat(circle(0, -211, 9), BUTTER)
    can = [solid(ring(-86, -10, 46, 17), behind(SEA)), solid(taper(42, 26, (60, 24), (132, -22), (180, -24), (194, 0)), SEA)]
    can += [solid(slab(88, -78, 74, 26), SEA, (rows(14, -52, 52), MINT)), flat(horseshoe(0, 2, 30), CREAM)]
    yield moved(turned(can, 16), 36, -612)
    yield solid(moved(tub(24, 66, -552, -496), 220, 0), BUTTER), flat(dots(5, *((220 + x, -507) for x in range(-44, 45, 22))), shade(BUTTER, 2))


@drawing
def wash_wall():
    """A grotto under the sea."""
    arch = slab(350, -650, 200, 190, 0) & above(0)
    water = "#D3EEEF"
    waves = union(*(circle(x, -250, 48) for x in range(-384, 385, 64))) | below(-236)
    weeds = union(*(taper(26, 8, (x, 0), (x - 16, -height / 3), (x + 14, -height * 0.7), (x - 4, -height))
                    for x, height in ((-316, 210), (-276, 130), (250, 120), (300, 230))))
    fish = union(*(ellipse(x, y, 34, 21) | polygon((x - 26 * side, y), (x - 58 * side, y - 22), (x - 58 * side, y + 22)) for x, y, side in ((-190, -330, 1), (196, -150, -1))))
    yield solid(arch.buffer(20) & above(0), "#F7D3B4"), flat(arch, water)
    yield flat(waves & arch, "#BDE3E6"), flat((moved(waves, 32, 92)) & arch, "#ACD9DF")
    yield flat(weeds & arch, "#9BD0C6"), flat(fish, "#F6C9BE"), flat(dots(4.5, (-176, -335), (182, -155)), shade(water, 3))
    yield flat(union(*(ring(x, y, radius, 5) for x, y, radius in ((-250, -400, 22), (-214, -450, 12), (276, -300, 26), (246, -356, 13), (-120, -120, 18), (90, -90, 13)))) & arch, CHINA)


@drawing
def wash_mat():
    yield solid(slab(218, -24, 0, 11), SKY, (columns(6, *range(-180, 181, 40)), light(SKY)))
    yield solid(dots(17, (-206, -24), (-182, -20), (200, -24)), CHINA)


def _arm(*points, width=44):
    """From the head to the hand, with suckers on its inner side."""
    path = open_curve(points)
    suckers = dots(5, *path[10::8])
    return solid(taper(width, 25, *points), OCTOPUS), flat(suckers, light(OCTOPUS, 0.6))


def _brush(x, y, turn, colour):
    brush = [flat(slab(46, 6, 34, 3) & columns(9, *range(-40, 41, 13)), CREAM), solid(slab(52, -20, 14, 15), colour), flat(heart(0, -4, 10), CREAM)]
    return moved(turned(brush, turn), x, y)


@drawing(frames=5)
def octopus(frame):
    """It hangs over the mat with its head 6 above the pivot, its right hand short of the whirly brush. Frames 1 to 4 scrub."""
    swing_x, swing_y = ((0, 0), (30, -26), (26, 34), (-26, 26), (-24, -34))[frame]
    bob = (0, -6, 0, 6, 0)[frame]
    head_y = -540 + bob
    yield _arm((-40, head_y + 70), (-58, -420), (-34, -372), (-8, -396), width=36), _arm((40, head_y + 70), (66, -424), (48, -376), (20, -392), width=36)
    yield _arm((-60, head_y + 40), (-120, head_y + 20), (-150, -570), (-186, -590))
    left, right = (-272 + swing_x, -250 + swing_y), (100 - swing_x, -282 + swing_y)
    yield _arm((-66, head_y + 62), (-180, -442), (-270, -372 + swing_y / 2), left), _brush(*left, -74, SEA)
    yield _arm((66, head_y + 62), (122, -452), (144, -376 + swing_y / 2), right), _brush(*right, 74, BUTTER)
    duck = (198 - swing_x / 2, -590 + swing_y / 2)
    yield _arm((60, head_y + 34), (124, head_y + 34), (176, -520), duck)
    yield moved([solid(rounded(ellipse(0, -18, 40, 25) | leaf((-26, -22), (-54, -46), 22), 3) | circle(20, -52, 24), BUTTER),
                 solid(ellipse(46, -47, 14, 8), ORANGE), flat(circle(26, -58, 4), INK)], *duck)
    head = ellipse(0, head_y, 120, 98) | ellipse(0, head_y + 50, 98, 58)
    yield solid(head, OCTOPUS, (dots(11, (-88, head_y + 2), (-72, head_y + 26), (96, head_y - 4)), light(OCTOPUS, 0.4)), rim=(-7, -10))
    yield eyes(4, head_y + 20, 84, 1.5, HAPPY if frame else OPEN), cheeks(4, head_y + 54, 150, OCTOPUS, 1.25), smile(4, head_y + 58, 22, is_open=frame > 0)
    cap = rounded(ellipse(0, head_y - 34, 126, 84) & above(head_y - 30), 6)
    yield solid(cap, SKY, (dots(11, *((x, head_y - y) for x, y in ((-80, 56), (-30, 84), (-26, 48), (24, 68), (72, 48), (60, 90)))), CHINA))
    yield solid(dots(17, *((x, head_y - 30 + abs(x) / 14) for x in range(-120, 121, 24))), CHINA)
    if frame:
        foam = ((-316, -180), (-236, -320), (122, -212), (72, -350))
        yield flat(dots(20, *((x + swing_x / 2, y + swing_y / 2) for x, y in foam)) | dots(13, *((x + 24, y - 10) for x, y in foam)), CHINA)


@drawing(frames=4)
def whirly_brush(frame):
    """Frame 0 hangs limp."""
    half = 66 if frame else 46
    yield ground_shadow(120), solid(line(14, (0, -10), (0, -420)) | slab(44, -26, 0, 10), STEEL)
    for row, colour in enumerate((ROSE, BUTTER, MINT, LILAC, ROSE)):
        y = -110 - 62 * row
        tufts = dots(19, *((x, y + 26) for x in range(-half + 16, half, 24)))
        stripes = turned(columns(9, *range(-120 + frame * 12, 121, 36)), 16, (0, y))
        yield solid(slab(half, y - 34, y + 30, 24) | tufts, colour, (stripes, light(colour, 0.6)))
    yield solid(circle(0, -428, 22), CORAL)
