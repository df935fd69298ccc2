"""What the sweet recipes make."""

from kit import *

from ._cookery import BERRY, CHOCOLATE, JAM, ROAST, bowl_of, mound, platter, swirl, waves


def _cherry(x, y, radius=7):
    return [flat(line(3, (x, y - radius), (x + 4, y - radius - 8)), PINE), solid(circle(x, y, radius), CHERRY)]


def _strawberry(x, y):
    berry = blob((x, y - 20), (x + 10, y - 4), (x, y + 2), (x - 10, y - 4))
    return [solid(berry, CHERRY), flat(dots(1.6, (x - 3, y - 6), (x + 3, y - 7), (x, y - 13)), CREAM)]


def _pie_dish(colour):
    return [solid(tub(42, 33, -20, radius=5), colour), solid(dots(7, *((x, -22) for x in range(-39, 40, 11))), CRUST)]


@drawing
def apple_pie():
    yield mound(38, -24, -50, CRUST)
    yield flat(circle(-1, -36, 7) | circle(4, -36, 7), CHERRY)
    yield flat(leaf((1, -42), (10, -48), 5), LEAF)
    yield _pie_dish(LEAF)


@drawing
def cherry_pie():
    yield mound(38, -24, -48, JAM, (columns(6, -24, -8, 8, 24) | rows(5, -37), DOUGH))
    yield _cherry(0, -52)
    yield _pie_dish(SKY)


@drawing
def pumpkin_pie():
    yield mound(38, -24, -38, ORANGE)
    yield swirl(0, -36, 14, CHINA)
    yield _pie_dish(PLUM)


def _tart_case():
    return solid(tub(36, 28, -22, radius=5), CRUST, (columns(3, -20, -7, 7, 20), shade(CRUST, 0.7)))


@drawing
def strawberry_tart():
    yield flat(ellipse(0, -23, 33, 7), CHINA)
    yield [_strawberry(x, y) for x, y in ((0, -34), (-19, -24), (19, -24), (0, -21))]
    yield _tart_case()


@drawing
def lemon_tart():
    yield solid(circle(8, -36, 16), "#F0C93F")
    yield flat(blossom(7, -37, 11.5, 6), "#FBF0B8")
    yield solid(ellipse(0, -24, 34, 9), "#FBE07A")
    yield swirl(-17, -26, 11, CHINA)
    yield _tart_case()


@drawing
def blueberry_muffin():
    yield solid(tub(25, 18, -30, radius=4), LILAC, (columns(4, -11, 0, 11), light(LILAC)))
    yield solid(dots(16, (-15, -38), (15, -38), (0, -47)), BIRCH)
    yield flat(dots(4.2, (-17, -39), (-2, -53), (3, -37), (18, -42)), BERRY)


@drawing
def chocolate_biscuits():
    for x, y in ((-3, 0), (3, -17), (-2, -34)):
        yield solid(moved(slab(29, -18, 0, 9), x, y), CHOCOLATE)
        yield flat(line(4, (x - 24, y - 9), (x + 24, y - 9)), CREAM)


@drawing
def cinnamon_bun():
    yield solid(ellipse(0, -27, 34, 27), CRUST)
    yield flat(line(4.5, *(polar(0, -29, 1 + step * 1.25, step * 42) for step in range(17))), WALNUT)
    yield flat(dots(2.4, (-24, -32), (8, -40), (24, -22), (-6, -16)), CHINA)


@drawing
def pancakes():
    yield platter(SEA)
    yield [solid(moved(slab(35, -12, 0, 6), x, y), BIRCH) for x, y in ((0, -9), (2, -19), (-2, -29), (1, -39))]
    yield solid(slab(24, -53, -45, 4) | line(7, (-14, -48), (-14, -30)) | line(6, (12, -48), (12, -37)), ROAST)
    yield solid(slab(9, -62, -51, 3), BUTTER)


def _cake(sponge, icing):
    drips = above(-42) | dots(7, *((x, -42) for x in range(-35, 36, 14)))
    return [platter(), solid(slab(36, -52, -9, 7), sponge, (rows(6, -23), icing), (drips, icing))]


@drawing
def carrot_cake():
    yield _cake(ROAST, CHINA)
    yield flat(leaf((14, -60), (28, -70), 7) | leaf((14, -60), (30, -58), 7), LEAF)
    yield solid(taper(5, 14, (-20, -54), (10, -59)), ORANGE)


@drawing
def cream_cake():
    yield _cake(DOUGH, PINK)
    yield [swirl(x, -51, 10, CHINA) for x in (-23, 23, 0)]


@drawing
def gingerbread():
    body = union(circle(0, -60, 16), line(15, (-26, -40), (26, -40)), slab(13, -48, -20), pair(line(15, (6, -24), (15, -8))))
    yield solid(rounded(body, 3), ROAST)
    yield flat(dots(2.4, (-5, -64), (6, -64)) | line(3, (-5, -56), (1, -53), (7, -56)), CHINA)
    yield flat(pair(line(3, (23, -45), (23, -36)) | line(3, (9, -9), (18, -14))), CHINA)
    yield flat(dots(3.2, (0, -38), (0, -28)), CHERRY)


def _sundae_glass():
    return solid(rounded(ellipse(0, -46, 25, 28) & below(-46) | slab(4, -22, -2, 0) | slab(16, -7, 0, 3), 2), GLASS)


@drawing
def strawberry_sundae():
    yield swirl(0, -46, 21, CHINA)
    yield [_strawberry(x, -46) for x in (-16, 16)]
    yield _sundae_glass()
    yield flat(ellipse(0, -44, 19, 20) & below(-41), PINK)


@drawing
def cherry_sundae():
    yield flat(line(6, (10, -56), (26, -82)), BIRCH)
    yield [solid(circle(x, y, 14), colour) for x, y, colour in ((-11, -52, ROSE), (11, -52, CREAM), (0, -65, PINK))]
    yield _cherry(0, -82, 6)
    yield _sundae_glass()


@drawing
def banana_split():
    yield solid(taper(10, 10, (-44, -38), (-28, -22), (28, -22), (44, -38)), BUTTER)
    yield [solid(circle(x, -32, 14), colour) for x, colour in ((-23, PINK), (23, CHOCOLATE), (0, CHINA))]
    yield _cherry(0, -50, 6)
    yield solid(rounded(ellipse(0, -24, 47, 20) & below(-24) | slab(18, -6, 0, 2), 2), GLASS)


@drawing
def chocolate_ice_cream():
    yield solid(polygon((-18, -40), (18, -40), (0, 7)), BIRCH, (rows(3, -28, -16), shade(BIRCH)))
    yield swirl(0, -38, 23, CHOCOLATE)
    yield flat(dots(2.2, (-10, -45), (8, -55), (-3, -63)), PINK)


@drawing
def ice_lolly():
    yield solid(line(9, (0, -4), (0, -30)), BIRCH)
    yield solid(slab(20, -80, -24, 17) | slab(20, -50, -24, 5), BERRY, (rows(14, -52), LILAC), (below(-38), CHINA))
    yield shine(BERRY, (-11, -62), (-7, -71), width=4)


@drawing
def pudding():
    yield platter(SKY, 40)
    yield solid(tub(21, 29, -48, -9), "#FBDC6E", (above(-38) | dots(6, (-14, -38), (2, -36), (16, -38)), ROAST))
    yield _cherry(0, -53, 6)


@drawing
def jelly():
    yield platter(CHINA, 40)
    yield solid(rounded(slab(31, -30, -9, 8) | slab(24, -46, -24, 9) | slab(15, -58, -40, 8), 2), ORANGE,
                (columns(3.5, -12, 0, 12), AMBER))
    yield shine(ORANGE, (-24, -18), (-22, -24), width=4)


@drawing
def fruit_salad():
    for x, y, colour in ((-22, -38, CHERRY), (22, -39, LEAF), (-10, -50, BUTTER), (10, -51, CHERRY), (0, -37, CREAM)):
        yield solid(circle(x, y, 12), colour)
    yield flat(dots(2, (-2, -40), (3, -40), (-10, -52)), WALNUT)
    yield bowl_of(SKY)


@drawing
def popcorn():
    for x, y in ((-18, -54), (18, -54), (-9, -67), (10, -68), (0, -54)):
        yield solid(blossom(x, y, 13, 4), CREAM if x else "#FBE7A8")
    yield solid(tub(28, 20, -50, radius=4), CHINA, (columns(8, -16, 0, 16), CORAL))


@drawing
def toffee_apple():
    yield solid(line(7, (0, -44), (0, -78)), BIRCH)
    yield solid(rounded(pair(ellipse(9, -27, 19, 23)) | slab(24, -7, 0, 3), 3), JAM)
    yield shine(JAM, (-18, -30), (-11, -41))
    yield flat(pair(leaf((0, -60), (15, -66), 10)), SEA)


@drawing
def chocolate_banana():
    yield solid(line(7, (-6, -4), (-5, -28)), BIRCH)
    yield solid(taper(24, 18, (-6, -32), (-4, -56), (10, -76)), CREAM, (above(-38) | waves(20, -38, 7), CHOCOLATE))
    yield flat(dots(2.2, (-9, -50), (5, -73)), PINK)
    yield flat(dots(2.2, (1, -57), (-4, -65)), MINT)
