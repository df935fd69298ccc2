"""The mountains' houses."""

from ._house import *


@house(door=(-72, 20, 60, CORAL))
def ski_slope():
    """Its cable runs from (-2.5, 3.3) to (0.1, 6.2), in world units."""
    low, high = (-2.5 * UNIT, -3.3 * UNIT), (0.1 * UNIT, -6.2 * UNIT)
    mountain = polygon((-176, 2), (-70, -150), (-36, -150), (44, -300), (190, 2), radius=20)
    snow = above(-200) | dots(22, (4, -200), (44, -194), (84, -202)) | taper(30, 56, (52, -200), (74, -110), (128, 0))
    yield solid(bent_line(9, (high[0] + 36, -250), (high[0] + 36, high[1]), high)
                | bent_line(9, (low[0] - 30, -4), (low[0] - 30, low[1]), low), PLUM)
    yield solid(mountain, "#7F8FD6", (snow, SNOW), rim=(-14, -2))
    yield flat(line(3.5, low, high), SLATE)
    yield solid(dots(9, low, high), BUTTER)
    yield moved(scaled(pennant(0, 0, CORAL), 0.8), 46, -86)
    yield moved([walls(gabled(62, -66, -112), OAK, (rows(4, -18, -36, -54, -72), WALNUT)), gable_roof(74, -60, -114, CORAL, 16),
                 gable_roof(74, -71, -125, SNOW, 15), window(32, -40, 11, 13, 5)], -54, 0)


@moving_part
def cable_car():
    """Hangs from its pivot."""
    yield flat(line(4, (0, 0), (0, 18)), SLATE)
    yield solid(slab(21, 14, 52, 11, 2), CORAL)
    yield flat(slab(14, 21, 34, 4) - columns(3, 0), GLASS)


@moving_part(frames=6)
def cable_car_turning(frame):
    return scaled(cable_car(), (0.85, 0.6, 0.35, 0.35, 0.6, 0.85)[frame], 1)


@house(door=(0, 28, 80, CORAL))
def ice_hall():
    """An igloo's dome with a skate on top."""
    yield ground_shadow(300)
    dome = rounded(ellipse(0, 0, 142, 178) & above(0), 6)
    joints = rows(4, -44, -88, -132) | union(*(line(4, (x, y), (x, y - 44)) for y, xs in (
        (0, (-100, 100)), (-44, (-64, 64)), (-88, (-90, -30, 30, 90))) for x in xs))
    yield solid(dome, "#7CC6E6", (joints, "#C4E8F5"), (above(-146) | dots(17, *((x, -146) for x in range(-75, 76, 30))), SNOW),
                rim=(-10, -1))
    yield solid(pillow(-52, -106, 52, 60, 50) & above(0), SEA)
    for x in (-98, 94):
        yield window(x, -66, 13, 13, 12)
    yield solid(line(7, (-44, -182), (30, -182), (56, -194)) | pair(line(7, (24, -182), (24, -202)), -2), STEEL)
    yield solid(rounded(pillow(-42, -278, 6, -200, 8) | pillow(-42, -236, 50, -198, 18), 6), CORAL, (rows(16, -272), CREAM))
    yield flat(union(*(line(4, (x, y), (x + 13, y - 4)) for x, y in ((-12, -250), (-8, -238), (2, -226)))), CREAM)
    for side in (-1, 1):
        yield pennant(side * 112, -106, BUTTER if side < 0 else ROSE)


@house(door=(-62, 22, 66, ORANGE))
def crater():
    """An observatory on a crater's rim. The saucer rises from behind the rim, at x 1.1."""
    yield ground_shadow(320)
    cone = polygon((-60, 0), (-6, -128), (124, -128), (168, 0), radius=12) - ellipse(59, -136, 54, 16)
    hollows = ellipse(100, -44, 20, 12) | ellipse(48, -78, 13, 8) | ellipse(44, -26, 11, 7)
    yield solid(cone, "#A583C9", (hollows, shade("#A583C9")), rim=(-10, -2))
    telescope = [solid(tub(19, 13, -104, 0, 4), BUTTER, (rows(10, -70), ORANGE)), solid(slab(23, -114, -100, 6), SKY)]
    yield moved(turned(telescope, -32), -66, -160)
    yield solid(rounded(ellipse(-66, -118, 72, 84) & above(-116), 4), SEA, (star(-42, -156, 16), BUTTER))
    yield walls(pillow(-134, -118, 2, 0, 5), CREAM)
    yield solid(pillow(-144, -126, 12, -108, 8), ORANGE)
    yield window(-112, -84, 8, 8, 7)
    yield window(-22, -84, 8, 8, 7)


@moving_part
def saucer():
    yield flat(ellipse(0, -30, 28, 32) & above(-22), GLASS)
    yield solid(circle(0, -36, 14) | pair(line(3, (5, -46), (10, -55))), LEAF)
    yield flat(dots(2.6, (-4, -39), (7, -39)), INK)
    yield solid(ellipse(0, -15, 50, 15), CORAL)
    yield typed("Glow", flat(dots(4.5, (-28, -16), (0, -13), (28, -16)), LAMPLIGHT))
