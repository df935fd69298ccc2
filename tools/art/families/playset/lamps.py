"""Lamps: frame 0 is off, frame 1 is on."""

from kit import *


def _glowing_if(is_on, *picture):
    return typed("Glow", picture) if is_on else picture


def _lampshade(shape, colour, spots, is_on):
    cloth = mix(colour, "#FFEC9E", 0.86) if is_on else colour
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


@drawing(frames=2, variants={"rose": ROSE, "sea": SEA})
def wall_lamp(colour, is_on):
    """Its pivot is the middle of its plate on the wall."""
    yield solid(ellipse(0, 0, 13, 20), OAK, rim=(-2, -4))
    yield flat(line(7, (0, 2), (0, -34)) | circle(0, 2, 6), WALNUT)
    shade_shape = rounded(tub(20, 36, -84, -38, 7) | dots(9, (-27, -36), (-9, -36), (9, -36), (27, -36)), 2)
    yield _lampshade(shade_shape, colour, dots(3.6, (-14, -50), (0, -66), (13, -50)), is_on)


@drawing(frames=2)
def star_lights(is_on):
    """A chain 5 wide. Its pivot is between its two nails."""
    def sag(x):
        return 40 * (1 - (x / 225) ** 2)

    yield flat(line(3.5, *((x, sag(x)) for x in range(-225, 226, 75))) | dots(6, (-225, 0), (225, 0)), PLUM)
    for index, x in enumerate(range(-180, 181, 60)):
        colour, y = (BUTTER, PINK, MINT)[index % 3], sag(x) + 24 + index % 2 * 12
        shape = turned(star(0, 0, 21), (-12, 9)[index % 2])
        yield flat(line(3, (x, sag(x)), (x, y)), PLUM)
        lit = [flat(shape, mix(colour, LAMPLIGHT, 0.55)), flat(circle(0, 0, 7), BULB)]
        yield moved(typed("Glow", lit) if is_on else solid(shape, colour), x, y)


@drawing(frames=8)
def neon_tube(frame):
    """It stutters on: frame 0 is off, the last is on. Its pivot is its middle."""
    is_on = frame in (1, 4, 6, 7)
    yield solid(slab(112, -24, -6, 6), STEEL)
    yield _glowing_if(is_on, flat(line(18, (-92, 2), (92, 2)), "#E9FFF8" if is_on else shade(GLASS, 0.4)))
    yield solid(pair(pillow(92, -14, 108, 14, 5)), SEA)


@drawing(frames=2)
def floodlight(is_on):
    yield solid(slab(28, -10, 0, 5) | line(8, (0, -8), (0, -24)), SLATE)
    yield _glowing_if(is_on, flat(ellipse(0, -58, 25, 11), BULB if is_on else GLASS))
    yield solid(tub(31, 19, -57, -20, 7), SEA, (rows(8, -53), CREAM))


@drawing(frames=2)
def master_switch(is_pressed):
    """One big button with a bulb on it. Its pivot is its foot."""
    y = -48 + 5 * is_pressed
    yield solid(slab(42, -86, 0, 14), CREAM)
    yield [flat(circle(0, -42, 30), shade(CORAL)), flat(circle(0, y, 30), CORAL)]
    yield typed("Glow", flat(rounded(circle(0, y - 5, 14) | slab(7, y, y + 12, 2), 2), LAMPLIGHT))
    yield flat(slab(7, y + 14, y + 20, 3), CREAM)


@drawing(frames=2)
def balloon_lamp(is_on):
    """A paper lampshade in the shape of a hot-air balloon."""
    envelope = rounded(circle(0, -112, 56) | tub(44, 16, -80, -40), 8)
    yield flat(line(4, (0, -212), (0, -160)), PLUM)
    yield solid(rounded(ellipse(0, -216, 20, 13) & below(-216), 2), PLUM)
    yield flat(pair(line(3, (13, -44), (13, -20))), WALNUT)
    yield solid(tub(20, 16, -24, 0, 5), OAK)
    paper, gores = (mix(ROSE, LAMPLIGHT, 0.5), BULB) if is_on else (ROSE, CREAM)
    yield _glowing_if(is_on, solid(envelope, paper, (ellipse(0, -106, 38, 68) - ellipse(0, -106, 14, 70), gores)))
    yield solid(slab(19, -48, -37, 5), PLUM)


@drawing(frames=2)
def jellyfish_lamp(is_on):
    bell = rounded(ellipse(0, -62, 56, 52) & above(-62) | dots(14, *((x, -62) for x in range(-42, 43, 28))), 3)
    yield flat(line(4, (0, -150), (0, -110)), SEA)
    yield solid(rounded(ellipse(0, -153, 20, 13) & below(-153), 2), SEA)
    for x, length, colour in ((-33, 40, PINK), (-11, 54, LILAC), (11, 48, PINK), (33, 38, LILAC)):
        yield flat(taper(9, 6, (x, -56), (x - 5, -56 + length * 0.4), (x + 4, -56 + length * 0.75), (x, -56 + length)), colour)
    yield _lampshade(bell, MINT, dots(4.5, (-26, -94), (-10, -103)), is_on)
    yield flat(pair(line(3.5, (10, -78), (16, -83), (22, -78)), 2) | line(3.5, (-4, -69), (2, -65), (8, -69)), WALNUT)
