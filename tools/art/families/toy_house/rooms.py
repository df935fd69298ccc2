"""The toy house's walls, lamps and shelves, and the posters of its friends."""

from kit import *

from ..kit._tiles import *
from ..playset.toy_making import PAIRS

FRIENDS = {"bird": MINT, "wagon": MINT, "boat": SKY, "kite": SKY, "puppet": PINK, "octopus": PINK, "jack": LILAC, "rocket": LILAC}


@drawing
def wall_jigsaw():
    colour = "#FBEFD0"
    cuts = (rows(4, 0, 110) | columns(4, 0, 110)) - dots(17, (55, 0), (165, 110), (0, 165), (110, 55))
    knobs = ring(55, 8, 18, 4) & below(0) | ring(165, 118, 18, 4) & below(110)
    knobs = knobs | ring(8, 165, 18, 4) & right_of(0) | ring(118, 55, 18, 4) & right_of(110)
    return tile(220, 220, paint(flat(above(999), colour)), accent(flat(cuts | knobs, deeper(colour, 1.5))))


@drawing(variants={toy: (parts, FRIENDS[toy]) for toy, parts in PAIRS.items()})
def poster(recipe):
    """Two hands, each with its thing."""
    parts, colour = recipe
    yield solid(slab(118, -148, 0, 18), colour), flat(slab(106, -136, -12, 12), CHINA)
    yield flat(line(9, (-12, -82), (12, -82)) | line(9, (0, -94), (0, -70)), shade(colour))
    for side, part in zip((-1, 1), parts):
        hand = line(24, (104, -16), (84, -30)) | line(19, (84, -32), (34, -35)) | line(13, (90, -34), (94, -54))
        yield solid(scaled(hand, side, 1) & above(-8), colour), moved(scaled(part(), 1.1), side * 60, -44)
    yield solid(circle(0, -144, 10), CORAL)


@drawing
def ruler_shelf():
    yield solid(slab(170, -30, 0, 7), BUTTER), flat(columns(4, *range(-150, 151, 25)) & rows(12, -23), OAK)


@drawing(variants={"coral": CORAL, "sea": SEA, "butter": BUTTER}, frames=2)
def yo_yo_lamp(colour, is_on):
    """It hangs from the ceiling, 120 above the pivot."""
    lamp = [solid(circle(0, -36, 38), light(colour, 0.4 * is_on)), flat(star(0, -38, 20), BULB if is_on else CREAM)]
    yield flat(line(4, (0, -120), (0, -70)), SLATE), typed("Glow", lamp) if is_on else lamp
