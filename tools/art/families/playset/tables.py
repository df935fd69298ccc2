"""Tables and open shelves."""

from kit import *

from ._joinery import board, hollow, knob, legs


@drawing
def kitchen_table():
    yield legs(94, -126, OAK, 25)
    yield flat(slab(96, -128, -106, 6), shade(OAK))
    yield board(126, -144, OAK, 26)


@drawing
def coffee_table():
    yield flat(slab(70, -36, -26, 4), shade(WALNUT))
    yield legs(64, -68, WALNUT, 19, 12)
    yield board(99, -81, CORAL)


@drawing
def play_table():
    yield legs(54, -84, BIRCH, 22)
    yield solid(slab(81, -99, -75, 12), LEAF)
    yield flat(dots(3.5, (-22, -89), (0, -89), (22, -89)), CREAM)


@drawing
def garden_table():
    yield legs(84, -126, BIRCH, 21, 20)
    yield flat(slab(96, -56, -43, 5), shade(BIRCH))
    cloth = rounded(slab(126, -144, -108, 12) | dots(18, *((x, -110) for x in range(-108, 109, 36))), 2)
    yield solid(cloth, CREAM, (columns(18, *range(-108, 109, 36)), CORAL), rim=(-2, -6))


@drawing
def bedside_table():
    yield legs(34, -26, WALNUT, 15, 4)
    yield solid(slab(52, -108, -16, 12), BIRCH)
    yield hollow(slab(39, -90, -30, 8), BIRCH)
    yield solid(slab(59, -117, -99), OAK)


@drawing(variants={"short": 90, "long": 153})
def wall_shelf(half_width):
    yield solid(pair(ring(half_width - 38, -19, 15, 8) & below(-24)), WALNUT)
    yield board(half_width, -36, OAK, 18)


@drawing
def bookcase():
    yield legs(74, -20, WALNUT, 20, 2)
    yield solid(slab(99, -318, -12, 14), WALNUT)
    yield hollow(slab(83, -304, -30, 8), DOUGH, -126, -216, shelf_colour=WALNUT)
    yield board(107, -324, OAK, 20)


@drawing
def tv_stand():
    yield legs(88, -24, WALNUT, 16, 8)
    yield solid(slab(117, -108, -16, 14), BIRCH)
    for left, right in ((-103, -6), (6, 101)):
        yield hollow(pillow(left, -94, right, -32, 9), BIRCH)


@drawing
def towel_rail():
    yield solid(line(10, (-62, -10), (62, -10)), STEEL)
    yield [knob(x, -11, SEA, 11) for x in (-64, 64)]
