"""The films on the gift machine's screen."""

from kit import *

from ..playset._trimmings import *
from ._stage import FRAME, cloud


@drawing
def gift_sky():
    yield flat(FRAME, "#AADDEB"), flat(FRAME & (ellipse(-110, 170, 220, 80) | ellipse(150, 180, 200, 80)), "#8CC774")


@drawing
def gift_cloud():
    return cloud(0, 0, 1.3)


@drawing(frames=2)
def gift_stork(frame):
    """The pelican on its way, with a present."""
    yield flat(line(3, (96, 4), (96, 34)), CORAL), moved(scaled(list(wrapped_box(34, 56, CORAL, BUTTER)), 0.8), 96, 90)
    yield solid(ellipse(-24, 4, 56, 32) | leaf((-60, 0), (-104, -10), 26) | circle(32, -22, 28), CHINA), solid(blob((46, -14), (116, -8), (90, 16), (58, 12)), BUTTER)
    yield flat(taper(14, 7, (48, -18), (120, -10)), ORANGE), flat(circle(36, -28, 5), INK), solid(moved(tub(26, 21, -62, -44, 5), 28, 0), NAVY)
    yield solid(leaf((-14, -4), (-56, (-80, 62)[frame]), 44), SKY)


@drawing(variants={"common": ("#9FE0D2", "#C4EEE2"), "legendary": (PLUM, "#9A78C4"), "christmas": (NAVY, "#5E6AAA")})
def gift_rays(look):
    """Larger than the picture, so that it can turn."""
    ground, rays = look
    yield flat(circle(0, 0, 300), ground)
    yield flat(union(*(polygon((0, 0), polar(0, 0, 300, angle), polar(0, 0, 300, angle + 15), radius=0) for angle in range(0, 360, 30))), rays)


@drawing(variants={"common": (CORAL, BUTTER), "legendary": (GOLD, ROSE), "christmas": (CHERRY, LEAF)})
def gift_star(look):
    """The present that plays the lead."""
    colour, ribbon = look
    yield solid(slab(70, -104, 0, 12), colour), solid(slab(79, -128, -96, 10), light(colour, 0.2), (columns(26, 0), ribbon)), ribbon_bow(0, -130, ribbon, 1.6)


@drawing(variants={"common": (heart, PINK), "legendary": (star, BUTTER), "christmas": (lambda x, y, size: star(x, y, size, 6), SNOW)})
def gift_burst(look):
    mark, colour = look
    yield flat(union(*(mark(*point, 17) for point in around(0, 0, 130, 10)), *(circle(*point, 6) for point in around(0, 0, 96, 10, 18))), colour)
