"""Dishes, pots and cutlery."""

from kit import *

from ._vessels import front, glass, liquid_body, liquid_top, opening, porthole

DISH_COLOURS = {"red": CORAL, "blue": SKY, "yellow": BUTTER, "green": SEA}


@drawing(variants=DISH_COLOURS)
def cup(colour):
    yield solid(ring(29, -38, 16, 9), behind(colour))
    yield solid(rounded(slab(31, -130, 0, 22, 3) & below(-64), 2), colour)
    yield opening(30.5, -64, colour)
    yield flat(dots(4.6, (-14, -37), (3, -42), (-2, -24)), CREAM)


@drawing(variants=DISH_COLOURS, name="cup-{}-front")
def cup_front(colour):
    return front(cup(colour), 30.5, -64)


@drawing
def cup_liquid():
    return liquid_top(30.5, -64)


@drawing(variants=DISH_COLOURS)
def plate(colour):
    yield flat(tub(44, 28, -12, radius=3), shade(colour))
    yield solid(ellipse(0, -15, 54, 11), colour, rim=(-1, -3))
    yield flat(ellipse(0, -16.5, 41, 6.5), CHINA)


@drawing(variants=DISH_COLOURS)
def bowl(colour):
    yield flat(slab(17, -8, 0, 3, 0), shade(colour))
    scallops = dots(8, *((x, -38) for x in range(-32, 33, 16)))
    yield solid(rounded(ellipse(0, -40, 40, 36) & below(-40), 3), colour, (scallops, CREAM))


@drawing
def bowl_liquid():
    """The bowl is seen from the side, so what fills it brims over."""
    brim = ellipse(0, -41, 38, 8) & above(-39) | line(7, (-19, -41), (-19, -27)) | line(6, (-9, -41), (-9, -33))
    yield solid(rounded(brim, 1.5), shade(TINTABLE, 0.35))
    yield flat(ellipse(-2, -44.5, 28, 3), TINTABLE)


@drawing
def fruit_bowl():
    yield flat(ellipse(0, -44, 62, 9), shade(SKY, 1.8))
    yield fruit_bowl_front()


@drawing
def fruit_bowl_front():
    yield solid(tub(18, 30, -16, radius=4), behind(SKY))
    yield solid(rounded((ellipse(0, -44, 65, 35) & below(-45)) - ellipse(0, -47, 60, 8), 2), SKY)
    yield flat(dots(4, (-28, -29), (0, -26), (28, -29)), CREAM)


@drawing
def tray():
    yield solid(pair(ring(68, -20, 9, 6)), behind(OAK))
    yield flat(slab(66, -24, -4, 4), shade(OAK))
    yield solid(tub(74, 66, -14, radius=5), BIRCH)


@drawing
def tumbler():
    return glass(tub(23, 18, -60, radius=6), -60, 23)


@drawing
def tumbler_liquid():
    return liquid_body(tub(18.5, 14, -46, -7, 4), -46, 18.5, (-9, -34), (-8, -20))


@drawing
def drinking_straw():
    yield flat(bent_line(5, (5, -47), (11, -72), (23, -77)), CORAL)


JUG = rounded(polygon((-37, -81), (25, -81), (21, -58), (0, -40), (-21, -60), radius=0) | slab(32, -62, 0, 22, 2), 4)


@drawing
def jug():
    yield solid(line(9, (20, -66), (43, -62), (43, -32), (24, -22)), SKY)
    yield solid(JUG, GLASS)
    yield solid(JUG & above(-72), SKY, rim=(-1, -3))


@drawing
def jug_liquid():
    return liquid_body(JUG.buffer(-5) & below(-58), -58, 17, (-17, -40), (-18, -24))


@drawing
def teapot():
    yield solid(ring(36, -34, 16, 9) | taper(18, 9, (-26, -22), (-44, -32), (-53, -54)), behind(ROSE))
    yield solid(circle(0, -70, 7), BUTTER)
    yield solid(ellipse(0, -56, 21, 11), CREAM)
    yield solid(rounded(ellipse(0, -28, 37, 31) & rows(55, -27.5), 4), ROSE)
    yield flat(blossom(-2, -29, 21, 7), CREAM)
    yield flat(circle(-2, -29, 12), GLASS)


@drawing
def teapot_liquid():
    yield solid(circle(-2, -29, 12), TINTABLE)


@drawing
def kettle():
    yield solid(line(8, (-22, -52), (-15, -76), (2, -84), (19, -76), (26, -50)), SLATE)
    yield solid(taper(19, 11, (-26, -26), (-48, -52)), behind(SEA))
    yield solid(circle(0, -64, 7), CORAL)
    yield solid(rounded(ellipse(0, -14, 40, 46) & above(0), 9), SEA, (above(-50), CREAM))
    yield shine(SEA, (-29, -20), (-27, -30), (-22, -38))
    yield porthole(4, -26, 14)


@drawing
def kettle_liquid():
    yield solid(circle(4, -26, 14), TINTABLE)


@drawing(variants={"red": CORAL, "blue": SKY})
def pot(colour):
    yield solid(line(12, (-44, -42), (44, -42)), shade(colour))
    yield solid(tub(38, 35, -54, radius=11), colour)
    yield flat(dots(4, (-18, -24), (-1, -22), (16, -24)), CREAM)
    yield opening(41, -53, colour)


@drawing(variants={"red": CORAL, "blue": SKY}, name="pot-{}-front")
def pot_front(colour):
    return front(pot(colour), 41, -53)


@drawing
def pot_liquid():
    return liquid_top(41, -53)


@drawing
def saucepan_lid():
    yield solid(circle(0, -25, 8), CREAM)
    yield solid(rounded(ellipse(0, 0, 41, 20) & above(0), 3), STEEL)
    yield shine(STEEL, (-25, -10), (-13, -14), width=4)


@drawing
def pan():
    yield solid(taper(9, 13, (16, -18), (54, -25)), OAK)
    yield moved([solid(tub(40, 33, -22), SLATE), solid(slab(42, -26, -18), light(SLATE, 0.25))], -18, 0)


def _cutlery(head, colour):
    return [solid(head, STEEL), solid(taper(9, 12, (0, -28), (0, -6)), colour)]


@drawing
def spoon():
    yield _cutlery(rounded(ellipse(0, -52, 12, 15) | line(7, (0, -40), (0, -24)), 2), CORAL)
    yield shine(STEEL, (-5, -52), (-3, -58), width=4)


@drawing
def fork():
    gaps = pair(line(4, (4.4, -72), (4.4, -53)))
    return _cutlery(rounded((slab(12, -80, -38, 11, 0) & below(-67) | line(7, (0, -40), (0, -24))) - gaps, 1.8), SKY)


@drawing
def rolling_pin():
    yield solid(line(11, (-48, -13), (48, -13)), CORAL)
    yield solid(slab(34, -26, 0, 8), BIRCH)
    yield flat(line(3, (-22, -17), (-2, -17)), shade(BIRCH, 0.7))


@drawing
def baby_bottle():
    yield solid(rounded(ellipse(0, -54, 11, 9) | line(8, (0, -58), (0, -67)), 2), AMBER)
    yield solid(slab(17, -48, 0), GLASS)
    yield solid(slab(17, -54, -43, 4), ROSE)
    yield flat(heart(-1, -20, 7), PINK)


@drawing
def baby_bottle_liquid():
    yield solid((slab(17, -48, 0).buffer(-3) & below(-37)) - heart(-1, -20, 7), TINTABLE)
