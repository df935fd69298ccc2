"""The city's houses."""

from ._house import *


@house(door=(0, 28, 78, PLUM))
def mall():
    """Three floors of shop windows, and a shopping bag on the roof."""
    yield ground_shadow(300)
    yield solid(ring(-40, -296, 18, 7), WALNUT)
    yield solid(moved(tub(34, 40, -298, -240, 5), -40, 0), BUTTER, (heart(-40, -270, 16), CORAL))
    yield solid(dots(20, (44, -256), (72, -264), (92, -252)), FOLIAGE)
    yield walls(slab(132, -240, 0, 8), ROSE)
    yield solid(slab(142, -250, -230, 9), CREAM)
    yield solid(slab(138, -172, -162, 5), CREAM)
    for x, colour in ((-82, SEA), (-2, BUTTER), (78, PLUM)):
        shirt = polygon((-8, -14), (8, -14), (22, -5), (17, 3), (11, 0), (12, 16), (-12, 16), (-11, 0), (-17, 3), (-22, -5),
                        radius=2)
        yield window(x, -200, 27, 14)
        yield shop_window(x - 27, -150, x + 27, -114, flat(moved(shirt, x, -132), colour))
    for x, colour in ((-92, CHERRY), (84, AMBER)):
        yield shop_window(x - 24, -68, x + 24, -22, flat(dots(11, (x - 11, -30), (x + 11, -30), (x, -46)), colour))
    yield awning(-142, 142, -106, -88, SEA, 11)


@house(door=(0, 29, 80, SKY))
def hospital():
    """A plaster is its sign."""
    yield ground_shadow(300)
    yield walls(slab(138, -160, 0, 6), "#EEF3F2", (rows(20, -10), MINT))
    yield solid(slab(146, -172, -152, 8), SEA)
    yield walls(slab(72, -252, 0, 6), CHINA)
    yield solid(slab(82, -264, -242, 9), SEA)
    yield typed("Glow", solid(rounded(ellipse(0, -264, 17, 26) & above(-262), 3), CHERRY))
    plaster = [solid(slab(34, -14, 14, 13), AMBER, (columns(26, 0), DOUGH)),
               flat(dots(2.2, (-5, -4), (5, -4), (-5, 4), (5, 4)), OAK)]
    yield solid(circle(-2, -186, 48), SKY)
    yield badge(-2, -187, 41, turned(plaster, -32))
    for x in (-106, 102):
        for y in (-118, -58):
            yield window(x, y, 15, 18, 6)
    yield solid(tub(48, 60, -116, -92), CORAL)


@house(door=(0, 26, 92, PLUM))
def town_hall():
    """A clock tower under a copper dome."""
    yield ground_shadow(310)
    yield walls(slab(138, -132, 0, 5), "#F3B98A", (rows(18, -9), BRICK))
    yield solid(tub(120, 150, -176, -124), PLUM)
    yield pennant(-116, -174, CORAL)
    yield pennant(112, -174, BUTTER)
    yield solid(rounded(ellipse(0, -266, 46, 52) & above(-262), 4) | taper(12, 5, (0, -312), (0, -330)), MINT)
    yield walls(slab(48, -264, 0, 5), DOUGH)
    yield solid(slab(58, -274, -258, 7), CREAM)
    yield solid(circle(-2, -214, 36), BUTTER)
    yield typed("Glow", flat(circle(-2, -215, 29), CHINA))
    yield flat(bent_line(5, (-2, -235), (-2, -215), (12, -207)), PLUM)
    yield window(-2, -144, 14, 18, 12)
    yield solid(slab(42, -126, -108, 4), CREAM, (columns(4, -24, -8, 8, 24), shade(CREAM)))
    for x in (-112, -74, 70, 108):
        yield window(x, -72, 10, 27, 9)


@house(door=(0, 22, 84, SEA))
def bank():
    """Columns, and a piggy bank in the gable."""
    yield ground_shadow(260)
    yield walls(slab(104, -130, 0, 4), "#8FB4DC")
    for x in (-92, -58, 58, 92):
        yield solid(pillow(x - 10, -126, x + 10, -10, 3) | pillow(x - 15, -126, x + 15, -112, 4), CREAM, rim=(-4, -1))
    yield solid(slab(122, -14, 2, 5), STONE)
    yield solid(polygon((-132, -124), (0, -196), (132, -124), radius=7), SKY, (rows(14, -130), CREAM))
    yield typed("Glow", solid(circle(-2, -208, 15), BUTTER))
    pig = ellipse(0, -168, 38, 29) | pillow(30, -176, 48, -158, 6) | polygon((10, -190), (26, -206), (30, -182))
    yield solid(pig | pair(line(13, (18, -150), (18, -138))), PINK)
    yield flat(circle(22, -175, 3.2) | line(4, (-12, -190), (4, -191)), INK)


@house(door=(0, 25, 74, BUTTER))
def theatre():
    """A stage's curtain, bulbs, and two masks."""
    yield ground_shadow(260)
    yield walls(slab(112, -150, 0, 6) | ellipse(0, -148, 84, 58), PLUM)
    yield flat(slab(92, -112, 0, 4), shade(PLUM, 2))
    curtain = pair(blob((4, -126), (110, -126), (104, 10), (66, 10), (74, -44), (36, -78))) & slab(94, -114, 0, 3)
    yield solid(curtain, CHERRY, (columns(4, -80, -58, -34, 34, 58, 80), shade(CHERRY)))
    yield flat(pair(line(7, (72, -44), (92, -40))), BUTTER)
    yield solid(slab(124, -134, -108, 11), BUTTER)
    yield typed("Glow", flat(dots(5.5, *((x, -122) for x in range(-105, 106, 30))), BULB))
    for x, turn, colour, mouth in ((26, 14, SKY, (16, 9, 16)), (-22, -12, CREAM, (9, 17, 9))):
        face = flat(dots(4.5, (-10, -7), (10, -7)) | line(5, *zip((-11, 0, 11), mouth)), PLUM)
        mask = blob((-25, -26), (0, -28), (25, -26), (22, 14), (0, 32), (-22, 14))
        yield moved(turned([solid(mask, colour), face], turn), x, -176)
