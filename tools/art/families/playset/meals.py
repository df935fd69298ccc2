"""What the savoury recipes make."""

from kit import *

from ._cookery import CHOCOLATE, JAM, LETTUCE, RICE, ROAST, bowl_of, mound, platter, waves
from .ingredients import bun_bottom, bun_top

HAM = "#F29C9C"
NORI = "#3F6B5C"
SALMON = "#F98F6C"


def _pizza(*toppings):
    yield solid(ellipse(0, -30, 47, 30), CRUST)
    yield flat(ellipse(0, -32, 40, 23), CHERRY)
    yield flat(scaled(blossom(0, -32, 37, 9), 1, 0.56, about=(0, -32)), BUTTER)
    for i, (x, y) in enumerate(((-22, -34), (-4, -43), (19, -39), (20, -26), (-2, -30), (-14, -22))):
        shape, colour = toppings[i % len(toppings)]
        yield flat(moved(shape, x, y), colour)


@drawing
def tomato_pizza():
    return _pizza((ellipse(0, 0, 7, 5), CHERRY), (ellipse(0, 0, 7, 5), CHERRY), (leaf((-6, 2), (6, -2), 7), PINE))


@drawing
def pineapple_pizza():
    return _pizza((polygon((-7, -4), (7, -4), (0, 6), radius=2), CREAM), (slab(6, -4, 4, 2), HAM))


BURGERS = {"beef": (CHOCOLATE, BUTTER), "chicken": (AMBER, CHERRY), "fish": (SAND, CHINA)}


@drawing(variants=BURGERS, name="{}-burger")
def burger(filling):
    patty, topping = filling
    yield bun_bottom()
    if patty == SAND:
        yield solid(polygon((30, -24), (54, -38), (50, -24), (54, -10)), SKY)
    yield solid(slab(41, -33, -15, 9), patty)
    yield solid(slab(38, -38, -30, 3, 0) | polygon((-14, -33), (16, -33), (1, -19), radius=2), topping)
    yield solid(waves(43, -40, 9), LETTUCE)
    yield moved(list(bun_top()), 0, -42)


@drawing
def hot_dog():
    yield solid(line(20, (-30, -31), (30, -31)), behind(CRUST))
    yield solid(line(17, (-42, -29), (0, -26), (42, -29)), "#D9745A")
    yield flat(line(3.6, *((x, -30 + 3 * (-1) ** i) for i, x in enumerate(range(-30, 31, 10)))), BUTTER)
    yield solid(line(22, (-31, -11), (31, -11)), CRUST)


def _toast():
    slice_of_bread = rounded(slab(29, -50, 0, 6) | slab(35, -66, -40, 13), 3)
    return [solid(slice_of_bread, CRUST), flat(slice_of_bread.buffer(-6), DOUGH)]


def _smear(colour):
    return [solid(blob((-20, -20), (-21, -44), (0, -53), (21, -45), (19, -20), (8, -12), (-6, -17)), colour),
            shine(colour, (-13, -38), (-6, -45), width=4)]


@drawing
def jam_toast():
    return [_toast(), _smear(JAM), flat(heart(3, -31, 7), PINK)]


@drawing
def honey_toast():
    return [_toast(), _smear("#F4B13F"), flat(taper(7, 10, (10, -20), (10, -5)), "#F4B13F"), solid(slab(8, -38, -26, 3), CREAM)]


@drawing
def egg_on_toast():
    return [_toast(), _smear(CHINA), solid(circle(1, -34, 11), "#F9B83C")]


@drawing
def cheese_toastie():
    for x, y, colour in ((12, -6, behind(CRUST)), (-8, 0, CRUST)):
        half = polygon((x - 38, y - 12), (x + 38, y - 12), (x, y - 58), radius=6)
        yield solid(moved(half, 0, 12), colour)
        yield flat(moved(half, 0, 5) | dots(5, (x - 12, y - 6), (x + 14, y - 5)), BUTTER)
        yield solid(moved(half, 0, -2), colour)
    yield flat(line(3.5, (-26, -22), (-12, -40)) | line(3.5, (-13, -22), (-4, -33)) | line(3.5, (0, -22), (4, -27)), WALNUT)


SOUPS = {"tomato": (CHERRY, SKY), "pumpkin": (AMBER, PLUM), "broccoli": (LETTUCE, CORAL)}


@drawing(variants=SOUPS, name="{}-soup")
def soup(colours):
    broth, china = colours
    yield solid(line(7, (14, -38), (36, -62)), STEEL)
    yield bowl_of(china, 40, -37)
    yield flat(ellipse(0, -37, 40, 11), light(china))
    yield flat(ellipse(0, -37, 35, 8), broth)
    yield flat(line(3, (-16, -37), (-6, -41), (6, -38), (-2, -35)), CREAM)
    yield flat(leaf((10, -36), (22, -40), 6), PINE)


def _noodles():
    yield platter(SKY)
    yield mound(38, -12, -44, BUTTER)
    yield flat(union(line(3, (-30, -14), (-24, -26), (-14, -32)), line(3, (-16, -13), (-10, -22), (2, -24)),
                     line(3, (6, -13), (18, -18), (22, -28))), shade(BUTTER))


@drawing
def spaghetti():
    yield _noodles()
    yield solid(blob((-22, -34), (-10, -48), (12, -48), (23, -34), (10, -28), (0, -32), (-10, -27)), CHERRY)
    yield flat(leaf((0, -46), (14, -56), 9) | leaf((0, -46), (-10, -55), 7), PINE)


@drawing
def meatballs():
    yield _noodles()
    yield flat(ellipse(0, -36, 25, 9), CHERRY)
    yield [solid(circle(x, y, 11), CHOCOLATE) for x, y in ((0, -52), (-14, -40), (14, -40))]


@drawing
def macaroni_cheese():
    yield mound(34, -32, -52, AMBER)
    for x, y, turn in ((-20, -38, -20), (0, -50, 10), (20, -39, 30), (0, -35, 180)):
        yield solid(turned(line(8, (x - 8, y + 3), (x, y - 3), (x + 8, y + 3)), turn, about=(x, y)), BUTTER)
    yield bowl_of(SEA)


@drawing
def sushi():
    yield solid(slab(46, -14, -5, 4) | pair(pillow(22, -8, 34, 0, 2)), BIRCH)
    for x in (-21, 21):
        yield solid(moved(slab(18, -33, -13, 9), x, 0), RICE)
        yield solid(line(12, (x - 15, -31), (x, -37), (x + 15, -31)), SALMON, (columns(2.5, x - 9, x + 10), CREAM))
        yield flat(moved(slab(4, -44, -13, 2, 0), x, 0), NORI)


@drawing
def maki_rolls():
    for x, y in ((-18, -18), (18, -18), (0, -47)):
        yield solid(circle(x, y, 18), NORI)
        yield flat(circle(x - 1, y - 1, 13), RICE)
        yield flat(circle(x - 1, y - 1, 5.5), LETTUCE)


@drawing
def curry():
    yield platter(PLUM)
    yield moved(mound(24, -12, -44, RICE), -16, 0)
    yield moved(mound(27, -12, -32, "#E8A23C"), 14, 0)
    yield [solid(moved(slab(6, -5, 5, 3), x, y), ROAST) for x, y in ((4, -21), (18, -27), (28, -17))]
    yield flat(leaf((-18, -42), (-6, -50), 8), PINE)


@drawing
def fried_rice():
    yield flat(line(4, (10, -40), (38, -72)) | line(4, (16, -38), (46, -64)), OAK)
    yield mound(34, -32, -58, DOUGH)
    yield flat(dots(3.2, (-18, -40), (4, -50), (16, -39)), PINE)
    yield flat(dots(3.4, (-8, -47), (0, -39), (22, -44)), ORANGE)
    yield bowl_of(CORAL)


def _chips(spread):
    return [solid(line(9, (x * 0.5, -20), (x * spread, -60 - 9 * (i % 2))), BUTTER) for i, x in enumerate((-20, -10, 20, 10, 0))]


@drawing
def chips():
    yield _chips(1.1)
    yield solid(tub(28, 21, -42, radius=5) - ellipse(0, -46, 20, 10), CORAL)
    yield flat(star(-1, -20, 10), CREAM)
    yield solid(ellipse(2, -62, 10, 7), CHERRY)


@drawing
def fish_and_chips():
    yield moved(turned(_chips(1), 12), 14, 6)
    yield platter(SEA)
    yield solid(ellipse(-2, -22, 28, 14) | polygon((-20, -22), (-46, -36), (-44, -10)), CRUST)
    yield flat(dots(2.2, (-12, -24), (-2, -28), (0, -19)), DOUGH)
    yield flat(circle(15, -25, 2.8), INK)


@drawing
def mashed_potato():
    yield solid(dots(17, (-17, -38), (17, -38), (0, -47)), DOUGH)
    yield solid(moved(slab(8, -5, 5, 3), 0, -63), BUTTER)
    yield flat(dots(2.2, (-14, -45), (10, -50), (18, -41)), PINE)
    yield bowl_of(LEAF)


@drawing
def baked_potato():
    yield solid(ellipse(0, -22, 41, 22), OAK)
    yield flat(ellipse(0, -33, 29, 10), DOUGH)
    yield solid(dots(10, (-12, -39), (2, -44), (13, -38)) | line(7, (8, -34), (8, -20)), BUTTER)
    yield flat(dots(2.2, (-10, -42), (2, -48), (11, -41)), PINE)


@drawing
def omelette():
    yield platter(CORAL)
    yield flat(waves(36, -14, 8), AMBER)
    yield mound(38, -19, -46, "#FBDC6E")
    yield flat(union(*(line(3, (x, y), (x + 5, y - 2)) for x, y in ((-18, -28), (-2, -37), (12, -28)))), PINE)


@drawing
def salad():
    yield [solid(blossom(x, y, 18, 6), colour) for x, y, colour in ((-19, -40, LEAF), (19, -40, LEAF), (0, -48, LETTUCE))]
    for x, y in ((-11, -38), (14, -42)):
        yield flat(circle(x, y, 9), PINE)
        yield flat(circle(x, y, 6.4), "#D5E8B0")
    yield bowl_of(BIRCH)


@drawing
def taco():
    yield solid(ellipse(0, -4, 38, 46) & above(-2), behind(BUTTER))
    for angle, colour in zip(range(-66, 67, 22), (LETTUCE, CHOCOLATE, CHERRY, LETTUCE, CHOCOLATE, CHERRY, LETTUCE)):
        yield solid(circle(*polar(0, -10, 35, angle), 10), colour)
    yield solid(rounded(ellipse(0, 0, 43, 41) & above(0), 4), BUTTER)
    yield flat(dots(2.4, (-18, -16), (2, -27), (16, -14)), CRUST)


@drawing
def sausage_roll():
    yield solid(line(20, (-36, -19), (36, -19)), "#D9745A")
    yield solid(slab(32, -38, 0, 14), CRUST)
    yield flat(union(*(line(4.5, (x + 5, -30), (x - 4, -14)) for x in (-16, 0, 16))), DOUGH)


@drawing
def pretzel():
    dough = line(11, (-20, -8), (0, -28), (12, -48), (28, -50), (35, -32), (22, -10), (0, -6))
    yield solid(pair(dough), ROAST)
    yield flat(dots(2.4, (-27, -51), (-34, -32), (16, -51), (34, -35), (0, -29), (0, -7)), BUTTER)
