"""The land behind the start screen's title, wide enough for the widest window. (0, 0) is near the middle of the screen."""

from kit import *

from ..intro import world
from ..map import buildings, plants, sights, travellers

CLOUD_TILE = 2700


@drawing
def sky():
    for radius, colour in ((900, "#AEDFEA"), (700, "#C3E8EC"), (520, "#DAF1EC")):
        yield flat(ellipse(0, 20, radius * 1.15, radius), colour)


@drawing
def clouds():
    """Two equal tiles, each 30 units wide."""
    for x, y, size in ((-700, -320, 0.9), (-520, -90, 0.5), (560, -110, 0.55), (730, -350, 0.8),
                       (1150, -170, 0.65), (-1130, -210, 0.6)):
        for tile in (0, 1):
            yield moved(scaled(world.cloud(), size), x + tile * CLOUD_TILE, y)


@drawing
def far_hills():
    yield flat(_land((-1250, 120), (-760, 70), (-340, 150), (20, 110), (420, 160), (760, 70), (1250, 130)), "#B5DDB0")
    yield moved(scaled(world.cottage(), 0.62), -790, 188)
    yield moved(scaled(buildings.cottage(("#F6C9C4", LEAF)), 0.55), 300, 186)
    yield moved(scaled(sights.windmill(), 0.6), 612, 190)


@drawing
def windmill_sails():
    return scaled(sights.windmill_sails(), 0.6)


@drawing
def meadow():
    yield flat(_land((-1250, 230), (-660, 170), (-200, 236), (240, 196), (680, 168), (1250, 230)), world.GRASS)
    road = pillow(-1500, 376, 1500, 500, 10, 0)
    yield flat(moved(road, 0, 14), "#E3BF90")
    yield flat(road, "#F6DDAE")
    for x, y, size, plant in ((-1090, 270, 1.2, plants.fir(False)), (-910, 268, 1.4, plants.tree((plants.FOLIAGE, CREAM))),
                              (-672, 220, 0.7, plants.fir(False)), (700, 266, 0.7, plants.fir(False)),
                              (820, 250, 1.15, plants.tree_round()), (985, 270, 1.4, plants.tree((PINK, CREAM))),
                              (1140, 270, 1.2, plants.fir(False)), (-770, 276, 0.9, travellers.sheep()),
                              (205, 258, 0.65, plants.bush(PINE))):
        yield moved(scaled(plant, size), x, y)
    for index, x in enumerate(range(-1100, 1101, 275)):
        yield moved(scaled(plants.flowers((PINK, BUTTER, CHINA)[index % 3]), 0.9), x, 596)


@drawing(frames=2)
def bird(frame):
    return travellers.bird(frame)


@drawing
def balloon():
    return scaled(travellers.balloon(CORAL), 0.8)


def _land(*skyline):
    return blob((-1500, 300), *skyline, (1500, 300), (1300, 800), (-1300, 800)) & above(640)
