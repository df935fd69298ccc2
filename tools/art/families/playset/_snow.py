"""What the winter's drawings share: snow that lies on things, icicles, flakes, and the ice hole's three crates."""

from kit import *

SNOW, SNOW_SHADE = "#FBFCFF", "#D9E0F4"
ICE, DEEP_ICE = "#BFE6F5", "#8FCBE8"
FIR, GOLD = "#4E9A80", "#F6BE4A"


def snow(shape, depth=7):
    """Its shade is blue, where that of all else is mauve."""
    return [flat(shape, SNOW_SHADE), flat(shape & moved(shape, -depth / 3, -depth), SNOW)]


def snow_on(shape, depth=18):
    """A cap on all of the shape that faces the sky."""
    return snow(rounded((shape - moved(shape, 0, depth)).buffer(depth * 0.3), depth * 0.3), depth * 0.35)


def icicles(y, *hanging):
    """Each is an x and a length."""
    return [solid(taper(length * 0.28 + 5, 4, (x, y), (x, y + length)), ICE, rim=(-3, -1)) for x, length in hanging]


def flake(x, y, radius):
    arm = line(radius * 0.2, (0, 0), (0, -radius)) | bent_line(radius * 0.17, (-radius * 0.26, -radius * 0.8),
                                                               (0, -radius * 0.52),
                                                              (radius * 0.26, -radius * 0.8))
    return moved(union(*(turned(arm, turn) for turn in range(0, 360, 60))), x, y)


def fish_shape(x, y, size):
    return moved(scaled(ellipse(4, 0, 17, 11) | polygon((-8, 0), (-25, -12), (-25, 12), radius=2), size), x, y)


CRATES = {"red": (CHERRY, fish_shape(2, -33, 1) - circle(13, -35, 2.6)), "green": (PINE, flake(0, -33, 18)),
          "yellow": (GOLD, star(0, -32, 18))}


def crate(colour, mark):
    yield solid(slab(44, -66, 0, 6), colour)
    yield flat(slab(34, -57, -11, 4, 0), shade(colour, 0.7)), flat(mark, CREAM)
    yield flat(dots(2.4, *((x, y) for x in (-38, 38) for y in (-60, -9))), CREAM)


def frost_crown():
    """As worn on a head whose crown is at y -128."""
    for x, top in ((-58, -170), (62, -170), (-30, -198), (34, -198), (2, -222)):
        shard = polygon((x - 20, -112), (x - 22, top + 34), (x * 1.12, top), (x + 22, top + 34), (x + 20, -112), radius=5)
        yield solid(shard, DEEP_ICE if abs(x) in (30, 34) else ICE, rim=(-9, -2))
    yield snow(union(*(circle(x, -108 - (80 - abs(x - 2)) * -0.06, 17) for x in range(-70, 80, 24))), 6)
    yield typed("Glow", flat(flake(2, -154, 22), CHINA))
