"""The shell of the doll's house: roof, cut walls, and the ground under it."""

from kit import *

from ._plan import *

BRICK = "#C9705F"
EAVES = 44


def _chimney(x):
    yield solid(pillow(x - 44, VIEW_TOP, x + 44, -790, 6), BRICK, rim=(-8, 0))
    yield flat(pillow(x - 30, -850, x - 6, -840, 4, 0) | pillow(x + 2, -838, x + 26, -828, 4, 0), shade(BRICK, 0.8))


@drawing
def roof():
    outline = polygon((-EAVES, CEILING - 12), (20, -816), (HOUSE - 20, -816), (HOUSE + EAVES, CEILING - 12), radius=6)
    yield [_chimney(x) for x in (1560, 3900)]
    yield flat(outline, shade("#5E8FA8"))
    for row, (y, colour) in enumerate(((-752, "#659AB2"), (-786, "#76ABC0"))):
        scales = union(*(ellipse(x, y, 33, 27) for x in range(-64 + row * 32, HOUSE + 96, 64))) | band(HOUSE + 99, y - 40, y, -99)
        yield clipped(outline, solid(scales, colour, rim=(-2, -7)))
    yield solid(pillow(8, -824, HOUSE - 8, -804, 10, 0), "#92C2CF", rim=(0, -6))
    yield solid(pillow(-EAVES - 10, CEILING - 20, HOUSE + EAVES + 10, CEILING + 6, 12, 0), CREAM, rim=(0, -9))


@drawing
def brick_end():
    """Its pivot is its middle."""
    bricks = union(*(pillow(-20 + row % 2 * 18, y, 2 + row % 2 * 18, y + 11, 4, 0) for row, y in enumerate(range(-670, 150, 44))))
    wall = band(17, CEILING, FLOOR_FRONT + 6, -17)
    return [flat(wall, BRICK), flat(bricks & wall, shade(BRICK, 0.8))]


@drawing
def partition():
    """Between two rooms: a post, and a threshold across the floor. Its pivot is its middle."""
    yield solid(tub(11, 15, 0, FLOOR_FRONT + 6, 0), BIRCH, rim=(-5, 0))
    brackets = slab(46, CEILING - 20, CEILING + 46, 0, 0) - pair(circle(52, CEILING + 46, 40))
    yield solid(band(12, CEILING, 0, -12) | brackets | slab(18, -40, 6, 5), CREAM, rim=(-7, -4))


@drawing
def ground():
    left, right = -80, HOUSE + GARDEN + 40
    turf = band(right, FLOOR_FRONT + 6, 184, left) | union(*(ellipse(x, 182, 30, 11) for x in range(left, right, 54)))
    pebbles = union(*(ellipse(x, 204 + index * 37 % 11, 8 + index * 7 % 9, 5.5) for index, x in enumerate(range(20, right, 173))))
    yield flat(band(right, 170, VIEW_BOTTOM, left), "#A9734F")
    yield flat(pebbles, "#C9956B")
    yield flat(turf, "#8CC774")
    yield solid(pillow(-28, FLOOR_FRONT - 4, HOUSE + 28, FLOOR_FRONT + 20, 10, 0), CREAM, rim=(0, -9))
