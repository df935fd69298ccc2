"""What the supermarket sells, what it is carried in, and what it is paid with."""

from kit import *

LIME, AUBERGINE = "#9CC75E", "#8659A8"


def _tomato():
    return [flat(ellipse(0, 1, 11, 9.5), CHERRY), flat(star(0, -7, 5), PINE)]


def _peas():
    return [flat(leaf((-14, 4), (14, -4), 13), PINE), flat(dots(3.2, (-6, 1.7), (0, 0), (6, -1.7)), LIME)]


def _fish():
    return [flat(ellipse(-3, 0, 10, 7) | polygon((3, 0), (15, -8), (15, 8), radius=1.5), SKY), flat(circle(-7, -1, 1.8), INK)]


@drawing(variants={"tomatoes": (CORAL, _tomato), "peas": (LEAF, _peas), "fish": (SKY, _fish)})
def shop_tin(label):
    colour, picture = label
    yield solid(slab(25, -54, 0, 5), STEEL, (rows(38, -27), colour))
    yield flat(ellipse(-1, -27, 18, 15), CREAM), moved(picture(), -1, -27)


@drawing(variants={"orange": (ORANGE, BUTTER), "purple": (PLUM, PINK)})
def shop_crisps(colours):
    colour, trim = colours
    bag = rounded(slab(28, -70, -6, 8, 3) | slab(31, -78, -66, 3, 0) | slab(31, -10, 0, 3, 0), 2)
    yield solid(bag, colour, (above(-68) | below(-8), trim))
    yield flat(circle(0, -38, 19), CREAM), solid(ellipse(-4, -40, 12, 8, -25), BUTTER), solid(ellipse(5, -33, 11, 7, 20), AMBER)


@drawing(variants={"berry": ROSE, "plum": LILAC})
def shop_yoghurt(colour):
    yield solid(tub(24, 18, -44, radius=5), CHINA, (rows(20, -21), colour)), flat(heart(0, -21, 7), CHINA)
    yield solid(slab(27, -50, -41, 4) | leaf((20, -47), (33, -55), 8), colour)


@drawing(variants={"lemon": "#FBD94F", "cherry": ROSE, "lime": LIME})
def shop_fizz(colour):
    yield solid(rounded(slab(19, -58, 0, 10) | slab(8, -80, -50, 2), 7), colour, (rows(22, -28), CREAM))
    yield flat(circle(-3, -27, 6) | circle(7, -32, 3), colour), solid(slab(10, -88, -77, 3), SEA), shine(colour, (-11, -46), (-9, -52), width=4)


@drawing
def shop_lion_flakes():
    yield solid(slab(33, -92, 0, 6), SKY, (above(-78), CREAM))
    yield solid(blossom(0, -42, 27, 9), ORANGE), flat(circle(0, -43, 17), BUTTER)
    yield flat(dots(2.6, (-6, -47), (7, -47)) | ellipse(1, -41, 3.4, 2.4) | line(2.6, (-4, -36), (1, -33), (6, -36)), INK)


@drawing
def shop_biscuits():
    yield solid(slab(36, -56, 0, 7), SEA, (below(-12), BUTTER))
    yield solid(circle(0, -33, 17), CRUST), flat(dots(3, (-6, -38), (7, -35), (-1, -27)), COCOA)


@drawing
def shop_eggs_heap():
    yield [solid(ellipse(x, -32, 12, 16), colour) for x, colour in ((-25, CHINA), (0, BIRCH), (25, CHINA))]


@drawing
def shop_eggs():
    yield solid(rounded(union(*(moved(tub(16, 11, -24, radius=0), x, 0) for x in (-25, 0, 25))) | slab(43, -29, -20, 3), 3), MINT)


@drawing
def shop_flour():
    yield solid(rounded(slab(28, -62, 0, 10, 2) | tub(27, 20, -76, -56, 0), 3), CREAM, (rows(7, -60), SKY), (below(-12), SKY))
    yield flat(line(3, (0, -18), (0, -44)) | union(*(pair(leaf((0, y), (9, y - 9), 7)) for y in (-24, -33, -42))), CRUST)


@drawing
def shop_butter():
    yield solid(slab(30, -32, 0, 6), "#FCE38A", (left_of(8), SKY)), flat(blossom(-11, -17, 9), CHINA), flat(circle(-11, -17, 3), BUTTER)


@drawing
def shop_ice_tub():
    yield solid(tub(33, 27, -46, radius=7), PINK, (above(-24) | dots(8, *((x, -24) for x in range(-24, 25, 16))), CREAM))
    yield solid(slab(36, -56, -43, 5), COCOA), flat(circle(0, -30, 7), CHERRY)


@drawing
def shop_baguette():
    yield solid(line(26, (-46, -13), (46, -13)), CRUST)
    yield flat(union(*(line(5, (x - 5, -12), (x + 5, -20)) for x in (-30, -10, 10, 30))), DOUGH)


@drawing
def shop_aubergine():
    yield solid(taper(38, 22, (-10, -19), (8, -26), (19, -42)), AUBERGINE), shine(AUBERGINE, (-20, -22), (-15, -29), (-7, -32))
    yield solid(star(21, -46, 13) | line(6, (22, -48), (28, -58)), PINE)


@drawing(variants={"red": CHERRY, "yellow": BUTTER})
def shop_pepper(colour):
    yield flat(line(7, (0, -44), (2, -54), (9, -58)), PINE)
    yield solid(pair(ellipse(12, -24, 14, 23, 6)), behind(colour)), solid(ellipse(0, -23, 14, 23), colour), shine(colour, (-6, -26), (-5, -35), width=4)


@drawing
def shop_peach():
    colour = "#F9B07A"
    yield solid(circle(0, -25, 25), colour, (circle(16, -20, 20), "#F58F7C")), flat(line(3, (0, -47), (6, -32), (4, -16)), shade(colour))
    yield solid(leaf((0, -48), (-20, -56), 12), PINE)


@drawing
def shop_avocado():
    half = rounded(circle(0, -22, 22) | circle(0, -42, 15), 10)
    yield solid(half, PINE), flat(half.buffer(-4), "#D5E48C"), solid(circle(0, -22, 11), WALNUT)


@drawing
def shop_basket():
    yield flat(line(7, (-44, -50), (-30, -98), (30, -98), (44, -50)), SLATE), flat(slab(56, -60, -40, 6), shade(CORAL, 1.6))


@drawing
def shop_basket_front():
    yield solid(tub(58, 47, -50, radius=8), CORAL), solid(slab(62, -55, -42, 6), light(CORAL, 0.2))
    yield flat(union(*(line(7, (x, -32), (x * 0.9, -14)) for x in range(-36, 37, 18))), shade(CORAL, 1.6))


TROLLEY = polygon((-92, -160), (104, -150), (86, -62), (-72, -62), radius=10)


@drawing
def shop_trolley():
    """The basket's rim is at 1.7."""
    yield flat(bent_line(9, (-126, -186), (-98, -176), (-68, -30), (84, -30)), STEEL), solid(line(17, (-136, -190), (-116, -183)), CORAL)
    yield flat(TROLLEY, shade(SKY), 0.35)
    yield [[solid(circle(x, -16, 16), SLATE), flat(circle(x, -17, 6), BUTTER)] for x in (-58, 70)]


@drawing
def shop_trolley_front():
    wires = columns(5, *range(-66, 100, 26)) | rows(5, -94, -122)
    yield flat(TROLLEY & wires | TROLLEY - TROLLEY.buffer(-8), SKY), solid(line(13, (-92, -158), (102, -149)), SKY)
    yield solid(circle(8, -106, 24), CREAM), moved(scaled(_tomato(), 1.4), 7, -107)


@drawing
def shop_purse():
    yield flat(dots(6, (-5, -50), (5, -50)), BUTTER)
    yield solid(blob((0, -44), (24, -42), (33, -12), (20, 0), (-20, 0), (-33, -12), (-24, -42)), ROSE, (dots(4, (-14, -20), (2, -13), (16, -24)), CREAM))
    yield solid(line(7, (-24, -40), (0, -45), (24, -40)), BUTTER)


@drawing(variants={"gold": BUTTER, "silver": STEEL})
def shop_coin(colour):
    yield solid(circle(0, -23, 23), colour), flat(ring(-0.5, -24, 16, 3), shade(colour)), flat(blossom(-0.5, -24, 10), light(colour, 0.7))


@drawing(variants={"green": LEAF, "lilac": LILAC})
def shop_banknote(colour):
    yield solid(slab(38, -42, 0, 4, 2), colour), flat(slab(31, -36, -8, 4), light(colour, 0.5))
    yield flat(circle(0, -22, 12) | dots(3.5, (-22, -22), (22, -22)), colour), flat(blossom(0, -22, 8), CREAM)


@drawing
def shop_bank_card():
    yield solid(slab(34, -46, 0, 7, 0), CORAL, (rows(9, -34), SLATE)), flat(pillow(-26, -23, -11, -11, 3, 0), BUTTER)
    yield flat(dots(2.6, (0, -15), (8, -15), (16, -15), (24, -15)), CREAM)


@drawing
def shop_star_card():
    yield solid(slab(34, -48, 0, 7, 0), SKY), flat(slab(29, -43, -7, 4, 0), light(SKY, 0.25)), solid(star(0, -25, 15), BUTTER)


@drawing
def shop_slippery_sign():
    yield solid(pair(line(10, (16, -90), (40, -5))), behind(BUTTER))
    yield solid(tub(22, 36, -108, -14, 9) - line(7, (-8, -96), (8, -96)), BUTTER)
    yield flat(blob((0, -78), (13, -52), (9, -38), (-9, -38), (-13, -52)), SKY), flat(ellipse(0, -29, 22, 4), SKY)
