"""Fruit and vegetables."""

from kit import *


@drawing(variants={"red": CHERRY, "green": "#9CC75E"})
def apple(colour):
    yield flat(line(5, (0, -40), (3, -56)), WALNUT)
    yield solid(leaf((6, -50), (24, -58), 13), PINE)
    yield solid(rounded(pair(ellipse(10, -23, 19, 23, 8)), 3), colour)
    yield shine(colour, (-20, -26), (-18, -33), (-13, -37))


@drawing
def pear():
    colour = "#C5CF62"
    yield flat(line(5, (1, -56), (-3, -70)), WALNUT)
    yield solid(leaf((3, -63), (21, -68), 12), PINE)
    yield solid(rounded(ellipse(0, -22, 25, 22) | ellipse(1, -44, 14, 17), 10), colour)
    yield shine(colour, (-16, -22), (-14, -29), (-10, -33))
    yield flat(dots(1.8, (9, -18), (15, -24), (8, -27)), shade(colour))


@drawing
def orange():
    colour = "#F59A3F"
    yield solid(ellipse(0, -25, 27, 25), colour)
    yield solid(leaf((1, -47), (20, -56), 13), PINE)
    yield shine(colour, (-18, -28), (-15, -36), (-9, -40))
    yield flat(dots(1.8, (8, -17), (15, -23), (7, -26)), shade(colour))


@drawing
def lemon():
    yield solid(rounded(ellipse(0, -20, 26, 20) | line(12, (-27, -18), (27, -22)), 4), "#FBD94F")
    yield flat(line(5, (-16, -25), (-11, -30), (-4, -32)), CREAM)


@drawing
def banana():
    peel = blob((-38, -30), (-20, -24), (4, -23), (22, -32), (31, -45), (39, -38), (33, -16), (8, -1), (-22, -6), (-38, -21))
    yield flat(line(8, (34, -41), (36, -52)) | circle(-39, -27, 4), WALNUT)
    yield solid(peel, BUTTER)
    yield flat(line(3, (-22, -17), (4, -15), (25, -25)), shade(BUTTER, 0.7))


@drawing
def strawberry():
    yield solid(blob((0, -42), (19, -38), (22, -22), (9, -4), (0, 0), (-9, -4), (-22, -22), (-19, -38)), CHERRY)
    yield flat(dots(2, (-11, -25), (1, -27), (12, -24), (-5, -15), (6, -15)), DOUGH)
    yield solid(line(5, (0, -42), (2, -52)) | pair(leaf((0, -43), (17, -38), 11)) | leaf((0, -44), (0, -34), 10), LEAF)


@drawing
def cherries():
    yield flat(line(4, (-15, -24), (-8, -42), (4, -54)) | line(4, (15, -24), (11, -42), (4, -54)), PINE)
    yield solid(leaf((5, -54), (26, -52), 13), LEAF)
    for x in (-16, 16):
        yield solid(circle(x, -14, 14), "#D9475A")
        yield flat(circle(x - 5, -19, 3), PINK)


@drawing
def grapes():
    yield flat(line(5, (0, -50), (-4, -66)), WALNUT)
    yield solid(leaf((1, -57), (24, -63), 16), LEAF)
    yield solid(dots(11, (0, -11), (-18, -44), (18, -44), (0, -34)), PLUM)
    for x, y in ((-10, -26), (10, -27), (0, -45)):
        yield solid(circle(x, y, 11), "#9872BF")
    yield flat(dots(2.6, (-4, -49), (-14, -30)), light(LILAC, 0.6))


@drawing
def watermelon():
    whole = rounded(circle(0, -44, 44) & below(-42), 4)
    yield solid(whole, PINE, (circle(0, -47, 38), CREAM), (circle(0, -48, 34), "#F0687A"))
    yield flat(union(*(ellipse(x, y, 2.4, 4, -x) for x, y in ((-17, -32), (0, -26), (17, -32)))), INK)


@drawing
def pineapple():
    yield solid(pair(leaf((2, -58), (24, -84), 14)), PINE)
    yield solid(pair(leaf((0, -58), (12, -94), 14)), LEAF)
    yield solid(slab(26, -64, 0, 23, 2), "#F6B94C")
    for x, y in ((-10, -48), (9, -48), (-15, -33), (0, -33), (15, -33), (-9, -18), (9, -18)):
        yield flat(bent_line(3.4, (x - 4, y - 2), (x, y + 2), (x + 4, y - 2)), OAK)


@drawing
def tomato():
    yield solid(ellipse(0, -22, 28, 22), CORAL)
    yield flat(scaled(star(0, -41, 15), 1, 0.55, about=(0, -41)) | line(5, (0, -42), (2, -51)), PINE)
    yield shine(CORAL, (-20, -23), (-18, -29), (-14, -32))


@drawing
def carrot():
    yield solid(union(leaf((20, -16), (44, -34), 12), leaf((20, -15), (51, -20), 12), leaf((20, -14), (46, -5), 11)), LEAF)
    yield solid(taper(9, 28, (-44, -6), (12, -14)), ORANGE)
    yield flat(line(3, (-20, -15), (-19, -10)) | line(3, (-6, -20), (-5, -14)) | line(3, (8, -25), (9, -17)), shade(ORANGE))


@drawing
def broccoli():
    yield solid(rounded(tub(9, 12, -30, radius=0) | pair(line(9, (2, -18), (14, -34))), 3), "#A9D186")
    yield solid(rounded(dots(15, (-18, -40), (18, -40), (-8, -53), (9, -52), (0, -42)), 2), PINE)
    yield flat(dots(2.6, (-17, -44), (-6, -56), (8, -47)), light(PINE))


@drawing
def pumpkin():
    yield solid(taper(13, 8, (0, -52), (2, -64), (9, -71)), PINE)
    yield solid(pair(ellipse(21, -29, 22, 28)), behind(ORANGE))
    yield solid(ellipse(0, -29, 21, 29), ORANGE)
    yield shine(ORANGE, (-11, -33), (-10, -41), (-6, -47))
