"""Lamps: frame 0 is off, frame 1 is on."""

from kit import *


def _glowing_if(is_on, *picture):
    return typed("Glow", picture) if is_on else picture


def _lampshade(shape, colour, spots, is_on):
    cloth = mix(colour, LAMPLIGHT, 0.75) if is_on else colour
    body = [flat(shape, mix(cloth, AMBER, 0.5)), flat(shape & moved(shape, -4, -8), cloth)] if is_on else solid(shape, cloth)
    return _glowing_if(is_on, body, flat(spots, BULB if is_on else light(colour, 0.6)))


@drawing(frames=2)
def floor_lamp(is_on):
    yield solid(line(10, (0, -10), (0, -260)) | ellipse(0, -130, 9, 12), WALNUT, rim=(-3, -2))
    yield solid(rounded(ellipse(0, 0, 40, 20) & above(0), 4), WALNUT)
    yield flat(line(3, (30, -246), (30, -214)) | circle(30, -210, 6), CORAL)
    yield _glowing_if(is_on, flat(circle(0, -246, 16), BULB if is_on else shade(CREAM, 0.5)))
    yield _lampshade(tub(38, 66, -333, -242, 11), "#F2B655", dots(5, (-28, -270), (0, -294), (26, -270)), is_on)


@drawing(frames=2)
def table_lamp(is_on):
    yield flat(line(7, (0, -36), (0, -62)), WALNUT)
    yield solid(rounded(ellipse(0, -20, 22, 23) & above(0), 3), SEA)
    yield shine(SEA, (-14, -21), (-12, -28), (-7, -33))
    yield _lampshade(tub(22, 40, -104, -52, 7), ROSE, dots(3.6, (-16, -70), (0, -85), (14, -70)), is_on)


@drawing(frames=2)
def ceiling_lamp(is_on):
    yield flat(line(5, (0, -212), (0, -60)), INK)
    yield solid(rounded(ellipse(0, -216, 22, 16) & below(-216), 2), CORAL)
    yield _glowing_if(is_on, flat(circle(0, -19, 19), LAMPLIGHT if is_on else GLASS))
    yield solid(rounded(ellipse(0, -18, 62, 52) & above(-18) | slab(11, -82, -60), 5), CORAL, (below(-30), CREAM))
    yield shine(CORAL, (-42, -42), (-33, -53), (-20, -59), width=6)


@drawing(frames=2)
def night_light(is_on):
    moon = rounded(circle(0, -42, 32) - circle(19, -53, 24), 3)
    yield _lampshade(moon, "#E9C878", star(11, -66, 9), is_on)
    yield _glowing_if(is_on, flat(line(3, (-23, -40), (-19, -36), (-14, -39)), WALNUT), flat(circle(-13, -28, 4), PINK))
    yield solid(slab(24, -14, 0), PLUM)


@drawing(frames=2)
def lantern(is_on):
    yield flat(ring(0, -72, 11, 4.5), shade(SEA))
    yield _glowing_if(is_on, flat(slab(21, -58, -8, 12, 3), LAMPLIGHT if is_on else GLASS), flat(slab(7, -28, -8, 3), CHINA))
    if is_on:
        yield typed("Glow", flat(leaf((0, -31), (0, -47), 11), ORANGE))
    yield solid(tub(10, 28, -70, -53, 4) | slab(25, -13, 0, 5), SEA)


@drawing(frames=2)
def torch(is_on):
    yield _glowing_if(is_on, flat(ellipse(29, -19, 8, 15), BULB if is_on else GLASS))
    yield flat(pillow(-16, -35, -2, -26, 3), CORAL)
    yield solid(pillow(-36, -30, 14, -8, 8), SKY)
    yield solid(polygon((6, -30), (30, -39), (30, 1), (6, -8)), BUTTER)
