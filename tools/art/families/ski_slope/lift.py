"""The chair lift. The pivot of its towers and cables is that of the place."""

from kit import *

from ..playset._snow import *
from ..playset._trimmings import small_face
from ._mountain import *


def _cable(at_wheels, on_pylons):
    valley, *pylons, summit = path(CABLE)
    lifted = [(valley, at_wheels), *((pylon, on_pylons) for pylon in pylons), (summit, at_wheels)]
    return flat(bent_line(7, *((x, y - lift) for (x, y), lift in lifted)), SLATE)


def _station(x, y, ground):
    """A timber tower with a roof over the wheel. (x, y) is the wheel's lowest point."""
    foot = 90 * (y - ground)
    gable = polygon((-128, 10), (-128, -150), (0, -236), (128, -150), (128, 10), radius=14)
    roof = bent_line(30, (-160, -138), (0, -244), (160, -138))
    braces = union(*(line(13, (-side * (70 + level * 0.07), level), (side * (79 + level * 0.07), level + 130))
                     for side in (-1, 1) for level in range(30, int(foot) - 130, 150)))
    parts = [solid(braces, behind(BIRCH)), solid(pair(taper(30, 38, (70, 0), (74 + foot * 0.07, foot - 10))), OAK),
             solid(gable, "#F6DDB4", (columns(4, *range(-96, 100, 48)), "#EBC896")), solid(slab(140, 4, 30, 10), CORAL),
             icicles(28, (-120, 36), (-98, 22), (104, 30), (124, 44)), solid(roof, CORAL), snow_on(roof, 20),
             snow(pair(ellipse(74 + foot * 0.07, foot, 50, 20)))]
    return moved(parts, *at(x, y))


def _pylon(x, y, ground):
    foot = 90 * (y - ground)
    parts = [solid(taper(26, 44, (0, -RETURN - 10), (0, foot - 10)), MINT, (rows(26, foot - 70, foot - 122), CORAL),
                   rim=(-9, -2))]
    for level in (0, -RETURN):
        arm = turned(slab(62, level + 10, level + 26, 8), 12, about=(0, level))
        parts += [solid(arm, SEA)]
        parts += [[solid(circle(side * 40, level + 14 + side * 9, 15), BUTTER),
                   flat(circle(side * 40, level + 13 + side * 9, 5), CORAL)]
                  for side in (-1, 1)]
    return moved([parts, snow(ellipse(0, foot, 54, 18))], *at(x, y))


@drawing
def lift_towers():
    yield _station(*CABLE[0], -3.55), _station(*CABLE[3], 2.55)
    yield _pylon(*CABLE[1], -3.2), _pylon(*CABLE[2], 1.7)
    yield _cable(0, 0), _cable(2 * WHEEL, RETURN)


@drawing(frames=8)
def lift_wheel(frame):
    """Played backwards, it turns clockwise."""
    turn = -frame * 90 / 8
    yield flat(circle(0, 0, WHEEL + 4), SLATE), flat(circle(0, 0, WHEEL - 3), CHERRY), flat(circle(0, 0, WHEEL - 14), CREAM)
    yield [flat(turned(polygon((0, 0), (-28, -70), (28, -70), radius=0), turn + 90 * i) & circle(0, 0, WHEEL - 14), SEA)
           for i in range(4)]
    yield typed("Glow", solid(circle(0, 0, 39), BUTTER), small_face(0, -6, 1.15))


@drawing(variants={"red": CHERRY, "yellow": GOLD, "violet": LILAC})
def lift_chair(colour):
    """It hangs from its pivot; the seat is 3.6 lower."""
    yield solid(line(11, (0, 0), (-10, 30), (-76, 62), (-92, 130), (-90, 230), (-84, 326)), SLATE, rim=(-2, -2))
    yield solid(circle(0, 0, 14), colour), flat(circle(0, -1, 5), CREAM)
    yield solid(slab(80, 226, 330, 30, 3), behind(colour)), flat(flake(0, 272, 27), CREAM)
    yield solid(slab(94, 320, 348, 14), colour), icicles(348, (-62, 20), (-44, 12), (66, 16))


@drawing(frames=3)
def lift_lever(frame):
    """From stopped to running."""
    angle = (-38, 0, 38)[frame]
    yield ground_shadow(110)
    yield solid(line(13, (0, -120), polar(0, -120, 84, angle)), SLATE), solid(circle(*polar(0, -120, 92, angle), 23), CHERRY)
    yield solid(rounded(slab(52, -120, 0, 12) | circle(0, -112, 46), 6), SEA), solid(circle(0, -118, 15), GOLD)
    yield flat(slab(40, -80, -34, 16), CREAM)
    yield flat(pillow(-30, -68, -8, -46, 4), CORAL if frame == 0 else "#E8D3C6")
    yield flat(polygon((8, -72), (34, -57), (8, -42), radius=3), PINE if frame == 2 else "#E8D3C6")
    yield snow(ellipse(-30, -2, 36, 12))
