"""The hanging sign with the little world between day and night, and the play button."""

from kit import *

from ..intro import world
from ..map import plants, sights, travellers, vehicles

GLOBE_RADIUS = 128


@drawing
def sign():
    """Its pivot is its middle."""
    board = slab(372, -168, 168, 130, 8)
    yield solid(pair(line(13, (236, -160), (236, -520))), BIRCH)
    yield solid(board.buffer(23), WALNUT, rim=(-4, -11))
    yield flat(board.buffer(7), CREAM)
    for side, far, near in ((left_of(0), "#A9DDE8", "#C6E9EC"), (right_of(0), "#54568F", "#6C6AA6")):
        yield flat(board & side, far)
        yield flat(board & side & circle(0, 0, 250), near)
    yield moved(scaled([world.sun_rays(), world.sun()], 0.5), -282, -44)
    yield moved(scaled(world.cloud(), 0.46), -270, 112)
    yield flat(rounded(circle(288, -44, 42) - circle(266, -57, 36), 2), "#FFE9A8")
    stars = star(214, -122, 12) | star(326, 44, 11) | star(256, 108, 13) | dots(4, (284, -118), (346, -12), (272, 40))
    yield flat(stars, "#FFE9A8")


@drawing
def globe():
    """All of it that turns. Its pivot is its middle."""
    dwellers = ((world.cottage(), 0.54), (plants.tree((PINK, CREAM)), 0.62), (travellers.sheep(), 0.8), (plants.fir(False), 0.56),
                (sights.clock_tower(), 0.33), (plants.tree_round(), 0.66), (mirrored(vehicles.car(CORAL, vehicles.SIDE)), 0.68),
                (plants.tree((world.GRASS, CORAL)), 0.62))
    for index, (dweller, size) in enumerate(dwellers):
        yield turned(moved(scaled(dweller, size), 0, 4 - GLOBE_RADIUS), 360 * index / len(dwellers))
    yield flat(circle(0, 0, GLOBE_RADIUS), world.GRASS)
    yield flat(union(*(turned(ellipse(0, -103, 19, 10), angle) for angle in (20, 95, 160, 230, 305))), "#A9DA8C")


@drawing
def globe_door():
    """The globe's shade and its open door, which stay upright."""
    ball = circle(0, 0, GLOBE_RADIUS)
    way = slab(38, -62, 120, 38) & above(62)
    yield flat(ball - moved(ball, -6, -13), "#7B3F78", 0.2)
    yield solid(rounded(way.buffer(11) & above(66), 4), WALNUT, rim=(-3, -2))
    yield flat(way, LAMPLIGHT)
    yield flat(way.buffer(-13) | slab(25, 30, 62, 1, 0), BULB)
    yield solid(polygon((-36, -34), (-86, -54), (-86, 76), (-36, 62), radius=9), CORAL)
    yield flat(heart(-62, -14, 13), CREAM)
    yield flat(circle(-75, 24, 6), BUTTER)


@drawing
def play_button():
    """Its pivot is the middle of its face."""
    yield flat(circle(0, 30, 134), INK, 0.16)
    yield flat((circle(0, 0, 132) | circle(0, 20, 132)).convex_hull, shade(ORANGE))
    yield flat(circle(0, 0, 132), ORANGE)
    yield flat(line(9, *(polar(0, 0, 112, angle) for angle in range(-80, -9, 14))), light(ORANGE, 0.7))
    yield flat(polygon((-44, -70), (78, 0), (-44, 70), radius=17), CREAM)
