"""What is over the globe, by day and at night."""

import random

from ..intro import world
from ._globe import *


@map_drawing
def halo():
    """Pale rings around the globe. Its pivot is the globe's top."""
    for near, far, opacity in ((-200, 110, 0.42), (110, 230, 0.28), (230, 370, 0.16), (370, 520, 0.07)):
        yield flat((circle(0, 1300, 1300 + far) - circle(0, 1300, 1300 + near)) & above(700), "#FFFFFF", opacity)


@map_drawing
def cloud():
    return scaled(world.cloud(), 0.8)


@map_drawing
def sun():
    return scaled(world.sun(), 0.9)


@map_drawing
def sun_rays():
    return scaled(world.sun_rays(), 0.85)


@map_drawing
def moon():
    yield flat(circle(0, 0, 92), "#FFE9A8", 0.12)
    yield solid(circle(0, 0, 62), "#FFE9A8", (dots(9, (-28, -32), (30, -38)), "#F6D78F"))
    yield flat(pair(line(5, (12, -4), (22, 3), (32, -4))) | line(5, (-9, 22), (0, 27), (9, 22)), INK)


@map_drawing
def stars():
    chance = random.Random(4)
    places = [(x + chance.uniform(-55, 55), y + chance.uniform(-50, 50))
              for x in range(-1200, 1201, 150) for y in range(-540, 400, 135)]
    return flat(union(*(star(x, y, 11) if chance.random() < 0.3 else circle(x, y, 3.5) for x, y in places)), "#FFF3C8")


@map_drawing
def aurora():
    for y, width, colour in ((0, 90, "#8FF0C8"), (-26, 40, "#C8FFE0"), (-96, 50, "#E5A8F0")):
        wave = [(x, y + 46 * (-1) ** index + abs(x) * 0.1) for index, x in enumerate(range(-1300, 1301, 325))]
        yield flat(line(width, *wave), colour, 0.25)
