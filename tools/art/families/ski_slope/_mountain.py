"""The lie of the land. These points are in world units, as in the scene, and must agree with it."""

from kit import *

from ..playset._snow import SNOW

PISTE = [(7, 2.4), (8.2, 2), (10, 1), (12.5, -0.55), (14.6, -1.65), (16, -2.1), (16.8, -2.12), (17.5, -1.85), (18.4, -1.28)]
LANDING = [(18.5, -2.75), (22, -3.3), (26, -3.7), (32, -3.86)]
CABLE = [(35, 1.3), (23.8, 3.5), (9.2, 5.75), (2.8, 7.8)]  # The way up.
WHEEL = 81
RETURN = 45  # How much higher the way down is on the pylons. Any higher, and the view would cut off the riders' heads.


def at(x, y):
    return 90 * x, -90 * y


def path(points):
    return [at(*point) for point in points]


def fir_tiers(height):
    return [rounded(polygon((0, -height * top - 12), (height * half, -height * hem), (-height * half, -height * hem), radius=0)
                    | ellipse(0, -height * hem, height * half * 0.9, height * 0.04), height * 0.035)
            for top, hem, half in ((0.62, 0.14, 0.36), (0.82, 0.38, 0.28), (1.04, 0.62, 0.2))]


def snowy_fir(x, y, height, colour="#8FC2B4"):
    """Far or near, by its height. (x, y) is its foot, in world units."""
    parts = [flat(slab(height * 0.045, -height * 0.2, 0, 3), "#BFA0A0")]
    for tier in fir_tiers(height):
        hem, step = tier.bounds[3] - height * 0.19, height * 0.12
        parts += [flat(tier, colour), flat(tier & (above(hem) | dots(step / 2, *((step * i, hem) for i in range(-3, 4)))), SNOW)]
    return moved(parts, *at(x, y))
