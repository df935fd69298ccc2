"""The shapes of stains. They are painted into one texture, tinted, and squeezed flat onto the floor."""

from kit import *

# For each: the reach of its lobes, going round; and the directions of its stray drops.
SPLATS = {
    "1": ((62, 44, 70, 48, 58, 42, 72, 50), (24, 196, 300)),
    "2": ((70, 52, 56, 68, 44, 64, 50), (100, 212, 338)),
    "3": ((54, 72, 46, 60, 70, 44, 66, 48, 58), (8, 130, 252)),
    "4": ((66, 58, 46, 72, 54, 62), (64, 140, 280)),
}


@drawing(variants=SPLATS)
def splat(measures):
    reaches, strays = measures
    lobes = [taper(60, 44, (0, 0), polar(0, 0, reach - 14, 360 * i / len(reaches))) for i, reach in enumerate(reaches)]
    yield flat(rounded(union(circle(0, 0, 56), *lobes), 8), TINTABLE)
    yield flat(union(*(circle(*polar(0, 0, 80, angle), 10 - 2 * i) for i, angle in enumerate(strays))), TINTABLE)
