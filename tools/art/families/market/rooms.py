"""Walls, pillars, lamps and signs."""

from ..kit._tiles import accent, deeper, paint as painted, tile
from ._parts import *


@drawing
def wall_orchard():
    apple = rounded(pair(ellipse(5, 0, 11, 13, 8)), 2) | leaf((1, -15), (12, -21), 7)
    pear = rounded(circle(0, 5, 12) | circle(0, -8, 7), 5) | leaf((1, -17), (11, -22), 6)
    return tile(180, 170, painted(flat(above(999), "#F3F2D2")), accent(flat(moved(apple, 45, 42) | moved(pear, 135, 127), "#E2E8B8")))


@drawing
def wall_circuits():
    wires = bent_line(5, (30, 40), (80, 40), (110, 70), (150, 70)) | bent_line(5, (150, 190), (190, 190), (215, 165), (215, 130))
    pads = union(*(ring(x, y, 8, 5) for x, y in ((21, 40), (159, 70), (141, 190), (215, 121))))
    wheels = cog(62, 150, 26) - circle(62, 150, 8)
    return tile(250, 220, painted(flat(above(999), "#DCE6F6")), accent(flat(wires | pads | wheels, "#CBD8F0")))


@drawing
def pillar():
    """Its pivot is on the line where wall and floor meet."""
    stone, trim = "#FBEBD8", "#F0B7A4"
    yield flat(slab(32, -705, 0, 0, 0) | moved(slab(32, -705, 0, 0, 0), 9, 0), INK, 0.08)
    yield solid(slab(30, -720, 10, 4, 0), stone, (columns(5, -12, 10), deeper(stone, 1.5)), rim=(-8, 0))
    yield solid(slab(42, -52, 20, 10), trim), solid(slab(46, -720, -660, 14), trim)
    yield flat(blossom(0, -684, 14), CREAM)


@drawing
def belt_pipes():
    """They lead from the belt's upper hatch into the ceiling, and down again to its lower one."""
    colour = "#F5DCA8"
    for x, bottom in ((-662, -280), (-117, -640)):
        yield solid(pillow(x - 40, -730, x + 40, bottom, 4, 0), colour, rim=(-9, 0))
        yield [solid(pillow(x - 47, y, x + 47, y + 20, 8), "#F0C896") for y in range(-720, bottom - 30, 130)]


def _lamp_light(is_on, y, radius):
    return glow(flat(circle(0, y, radius), BULB)) if is_on else flat(circle(0, y, radius), STEEL)


@drawing(variants={"lemon": ("#FBD94F", CREAM), "melon": (CORAL, LEAF), "lime": (LIME, CREAM)}, frames=2)
def fruit_lamp(colours, is_on):
    """Half a fruit. It meets the ceiling 1.2 above its pivot."""
    flesh, peel = colours
    yield flat(line(5, (0, -110), (0, -50)), SLATE)
    yield _lamp_light(is_on, -2, 18)
    dome = rounded(ellipse(0, -6, 62, 58) & above(-6), 4)
    segments = union(*(line(4, (0, -6), polar(0, -6, 60, angle)) for angle in (-54, -18, 18, 54)))
    shade_of_lamp = [solid(dome, flesh if peel == CREAM else peel), flat(ellipse(0, -8, 52, 48) & above(-10), CREAM),
                     flat((ellipse(0, -8, 47, 43) & above(-13)) - segments, light(flesh, 0.2))]
    yield glow(shade_of_lamp) if is_on else shade_of_lamp
    yield solid(leaf((2, -64), (30, -78), 15), PINE)


@drawing(frames=2)
def saucer_lamp(is_on):
    """It meets the ceiling 0.9 above its pivot."""
    yield flat(line(6, (0, -84), (0, -40)), SLATE)
    yield _lamp_light(is_on, -4, 19)
    yield solid(ellipse(0, -32, 26, 24), GLASS), solid(ellipse(0, -20, 62, 16), PLUM)
    lights = dots(5, (-38, -22), (-13, -19), (13, -19), (38, -22))
    yield glow(flat(lights, LAMPLIGHT)) if is_on else flat(lights, LILAC)


def _sign(colour, *picture):
    """It hangs from its pivot."""
    yield flat(line(4, (-30, 52), (0, 0)) | line(4, (30, 52), (0, 0)), OAK)
    yield solid(blossom(0, 98, 60, 12), colour), flat(circle(0, 96, 45), CREAM)
    yield moved(picture, 0, 96)


@drawing
def sign_cheese():
    wedge = polygon((-32, -2), (18, -26), (33, -4), (33, 22), (-32, 22), radius=4)
    return _sign(SKY, solid(wedge, BUTTER, (above(-2), light(BUTTER))), flat(dots(5, (-15, 9), (17, 11)) | circle(2, 5, 3), CRUST))


@drawing
def sign_berry():
    return _sign(LEAF, scaled(fruit(0), 1.15))
