"""The measures that all of the home's scenery shares.

A drawing's pivot is its left end, on the line where wall and floor meet: y -3.5 in the scene.
"""

from shapely.geometry import box

UNIT = 90

VIEW_TOP, CEILING, FLOOR_FRONT, VIEW_BOTTOM = -880, -705, 156, 250

KITCHEN, LIVING_ROOM, BEDROOM, BATHROOM = (round(width * UNIT) for width in (13.2, 13.2, 20.4, 9.6))
HOUSE = KITCHEN + LIVING_ROOM + BEDROOM + BATHROOM
GARDEN = 19 * UNIT

GRASS = "#A5D489"


def band(width, top, bottom, left=0):
    return box(left, top, width, bottom)


def staggered(width, step_x, top, bottom, step_y):
    """Points in rows, every other row shifted by half a step, as on wallpaper."""
    return [(x + row % 2 * step_x // 2, y)
            for row, y in enumerate(range(top, bottom, step_y)) for x in range(step_x // 2 - step_x, width + step_x, step_x)]
