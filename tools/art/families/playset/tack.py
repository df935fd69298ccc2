"""Saddles and bridles, for a horse that looks to the right."""

from kit import *

# The leather, the cloth, and the feathers of a winged saddle.
STYLES = {"red": (WALNUT, CORAL, ()), "blue": (PLUM, SKY, ()), "winged": ("#F2B544", PINK, (CHINA, light(PINK, 0.5), light(SKY, 0.5)))}
FEATHERS = ((-96, -150, 56), (-122, -112, 50), (-112, -72, 42))  # Their tips and widths.


@drawing(variants=STYLES)
def saddle(colours):
    """The horse's back is at y -44."""
    leather, cloth, feathers = colours
    yield [solid(leaf((-8, -44), (x, y), width), colour) for (x, y, width), colour in zip(FEATHERS, feathers)]
    yield solid(slab(42, -48, 0, 14, 2), cloth, (rows(6, -12), CREAM))
    seat = line(17, (-38, -60), (-16, -48), (14, -48), (34, -58))
    yield solid(rounded(seat | ellipse(2, -38, 23, 24), 4), leather, rim=(-2, -4))
    yield flat(star(1, -34, 8), BUTTER)


@drawing(name="saddle-{}-strap", variants=STYLES, frames=2)
def saddle_strap(colours, buckled):
    """Rolled up, or round the belly. It hangs from its pivot."""
    length = 46 if buckled else 12
    yield solid(slab(7, 0, length, 4), behind(colours[0]), rim=(-2, -2))
    if buckled:
        yield flat(pillow(-10, 27, 10, 41, radius=4) - pillow(-5, 31, 5, 37, radius=1, bulge=0), BUTTER)


@drawing(variants=STYLES, frames=2)
def bridle(colours, worn):
    """Coiled, or on a head whose middle is at y -30."""
    colour = colours[1]
    if not worn:
        yield solid(ellipse(0, -22, 27, 22) - ellipse(0, -22, 19, 14) | line(8, (-10, -42), (6, -22), (24, -6)), colour, rim=(-1, -2))
        yield solid(ring(24, -9, 7, 4.5), BUTTER, rim=(-1, -1)), solid(blossom(-12, -42, 10, 6), BUTTER, rim=(-1, -2))
        return
    yield flat(line(5, (-26, 2), (-52, 32), (-88, 34)), colours[0])
    straps = line(8, (-42, -66), (-42, -30), (-26, 0)) | line(8, (-26, 0), (-2, -19), (28, -23), (50, -17)) | line(8, (-26, 0), (-20, 16))
    yield solid(straps, colour, rim=(-1, -2))
    yield solid(ring(-26, 0, 7, 4.5), BUTTER, rim=(-1, -1)), solid(blossom(-43, -60, 11, 6), BUTTER, rim=(-1, -2))
