"""What goes into recipes, and the slices that food is cut into. A slice lies flat, and is seen from its edge."""

from kit import *

from ._cookery import BERRY, CHOCOLATE, JAM, LETTUCE, ROAST, RICE, bowl_of, mound, swirl, waves


@drawing
def dough():
    yield solid(blob((-36, -8), (-30, -32), (-4, -45), (26, -36), (37, -10), (20, 0), (-20, 0)), DOUGH)
    yield flat(line(3.5, (-12, -30), (0, -35), (12, -29)), shade(DOUGH, 0.8))
    yield flat(dots(2.6, (-20, -20), (18, -18), (8, -14)), CHINA)


@drawing
def cream():
    yield swirl(0, -32, 25, CHINA)
    yield solid(tub(26, 20, -34, radius=6), PINK, (rows(8, -17), CREAM))


@drawing
def pasta():
    yield solid(union(*(line(7, (x * 1.5, -74), (x * 0.6, -38), (x * 1.4, -4)) for x in (-14, -7, 0, 7, 14))), BUTTER)
    yield flat(union(*(line(2.5, (x * 1.5, -70), (x * 0.8, -48)) for x in (-7, 7))), shade(BUTTER))
    yield solid(slab(16, -45, -31, 4), CORAL)


@drawing
def rice():
    yield mound(30, -28, -52, RICE)
    yield flat(union(*(line(3, (x, y), (x + 4, y - 2)) for x, y in ((-14, -38), (-1, -44), (10, -36)))), shade(RICE, 0.6))
    yield bowl_of(PLUM, 33, -30)


@drawing
def potato():
    yield solid(blob((-33, -18), (-22, -38), (6, -43), (30, -32), (32, -10), (8, 0), (-20, -2)), "#D9A866")
    yield flat(dots(2.6, (-14, -26), (10, -31), (14, -16)), WALNUT)


@drawing
def corn():
    cob = taper(32, 24, (0, -20), (0, -62))
    yield solid(cob, BUTTER, (dots(3, *((x, y) for x in (-7, 1, 9) for y in (-62, -52, -42, -32))), light(BUTTER, 0.7)))
    yield solid(leaf((3, 0), (-23, -48), 20), LEAF)
    yield solid(leaf((-3, 0), (23, -44), 20), PINE)


@drawing
def chocolate():
    yield solid(slab(22, -68, 0, 5), CHOCOLATE, (rows(3, -52) | columns(3, 0), shade(CHOCOLATE)))
    yield solid(slab(24, -38, 0, 4), PLUM, (above(-31), STEEL))
    yield flat(heart(-1, -17, 8), CREAM)


@drawing
def blueberries():
    yield solid(leaf((2, -36), (22, -52), 13), LEAF)
    for x, y in ((0, -33), (-15, -14), (15, -14)):
        yield solid(circle(x, y, 14.5), BERRY)
        yield flat(star(x - 1, y - 5, 4.5), light(BERRY))


@drawing
def sugar():
    for x, y in ((-15, 0), (15, 0), (0, -26)):
        yield solid(moved(slab(14, -27, 0, 5), x, y), CHINA)
    yield flat(dots(2.2, (-19, -17), (11, -18), (-3, -44)), PINK)


@drawing
def lettuce():
    yield solid(blossom(0, -29, 31, 8), behind(LETTUCE))
    yield solid(circle(0, -25, 22), light(LETTUCE))
    yield solid(ellipse(-13, -19, 17, 20, -20), LETTUCE)
    yield solid(ellipse(13, -17, 17, 18, 20), LETTUCE)
    yield flat(line(3, (4, -6), (14, -16), (19, -25)), light(LETTUCE, 0.6))


@drawing
def cucumber():
    yield solid(line(23, (-32, -20), (0, -12), (32, -22)), PINE)
    yield flat(line(3.5, (-26, -23), (0, -17), (22, -23)), LETTUCE)


@drawing
def chicken():
    yield solid(line(9, (8, -22), (30, -36)) | dots(7, (31, -43), (37, -34)), CHINA)
    yield solid(taper(44, 20, (-17, -22), (10, -25)), "#F4B48E")
    yield flat(dots(2.2, (-24, -28), (-14, -32), (-15, -22)), shade("#F4B48E"))


@drawing
def burger_bun():
    yield bun_bottom()
    yield moved(list(bun_top()), 0, -17)


@drawing
def hot_dog_bun():
    yield solid(line(22, (-30, -23), (30, -23)), behind(CRUST))
    yield flat(line(10, (-31, -21), (31, -21)), DOUGH)
    yield solid(line(20, (-32, -10), (32, -10)), CRUST)


@drawing
def tortilla():
    yield solid(ellipse(0, -28, 34, 28), SAND)
    yield flat(dots(3.4, (-15, -34), (8, -40), (12, -22), (-6, -18)), CRUST)


@drawing
def bun_bottom():
    return solid(tub(39, 35, -19, radius=8), CRUST, (above(-14), DOUGH))


@drawing
def bun_top():
    yield solid(rounded(ellipse(0, -4, 41, 29) & above(0), 5), CRUST)
    yield flat(union(*(line(3, (x, y), (x + 4, y - 1)) for x, y in ((-20, -17), (-4, -25), (14, -19)))), CREAM)


ROUND_SLICES = {  # Rind, flesh, and pips.
    "tomato": (CHERRY, "#F58C76", BUTTER), "cucumber": (PINE, "#D5E8B0", LEAF), "apple": (CHERRY, CREAM, COCOA),
    "pear": ("#B5C75A", CREAM, COCOA), "orange": (ORANGE, "#F9BE5C", CREAM), "lemon": ("#F0C93F", "#FBEA9A", CREAM),
    "pineapple": ("#E5B23F", "#FBE07A", CREAM), "pumpkin": ("#D96F3C", AMBER, CREAM), "watermelon": (PINE, "#EE6B76", INK),
    "potato": ("#D9A866", DOUGH, SAND), "leek": (LEAF, "#EAF3D0", LEAF), "beetroot": ("#8F3A66", "#B04A7C", PINK),
    "turnip": (LILAC, CREAM, LILAC), "aubergine": ("#8659A8", CREAM, SAND), "avocado": (PINE, "#D5E48C", WALNUT),
    "peach": ("#F58F7C", "#F9C79A", WALNUT),
}


@drawing(variants=ROUND_SLICES, name="{}-slice")
def round_slice(colours):
    rind, flesh, pips = colours
    yield solid(slab(36, -17, 0, 8), rind)
    yield flat(ellipse(0, -15, 36, 7), rind)
    yield flat(ellipse(0, -15, 30, 4.8), flesh)
    yield flat(union(*(ellipse(x, -15, 3, 1.7) for x in (-15, 0, 15))), pips)


SMALL_PIECES = {
    "banana": (CREAM, BUTTER), "carrot": (ORANGE, AMBER), "strawberry": (CHERRY, PINK), "cherry": ("#C93F52", ROSE),
    "grape": (PLUM, LILAC), "blueberry": (BERRY, SKY), "broccoli": (PINE, LETTUCE), "sausage": ("#D9745A", PINK),
    "corn": (BUTTER, CREAM), "red-pepper": (CHERRY, "#8E3A4A"), "yellow-pepper": (BUTTER, WALNUT),
    "chanterelle": (AMBER, BUTTER), "penny-bun": (WALNUT, CREAM),
}


@drawing(variants=SMALL_PIECES, name="{}-slice")
def row_of_pieces(colours):
    outside, inside = colours
    for x in (-24, 24, 0):
        yield solid(ellipse(x, -10.5, 13.5, 10.5), outside)
        yield flat(ellipse(x - 1, -12, 6.5, 4.2), inside)


SPREADS = {
    "cream": CHINA, "jam": JAM, "honey": "#F4B13F", "chocolate": CHOCOLATE, "sugar": "#FBE3EA", "rice": RICE, "pasta": BUTTER,
    "lettuce": LETTUCE, "berry-yoghurt": ROSE, "plum-yoghurt": LILAC, "butter": "#FCE38A",
}


@drawing(variants=SPREADS, name="{}-slice")
def spread(colour):
    yield solid(waves(39, -10, 13), colour)
    yield shine(colour, (-27, -13), (-17, -14), width=3)


SLABS = {  # The body, and its stripe.
    "bread": (CRUST, DOUGH), "steak": ("#E87A70", "#FBD9CE"), "chicken": ("#F4B48E", ROAST), "fish": ("#F9A58C", CREAM),
    "dough": (DOUGH, CREAM), "tortilla": (SAND, CRUST),
}


@drawing(variants=SLABS, name="{}-slice")
def slab_slice(colours):
    body, stripe = colours
    yield solid(slab(39, -21, 0, 9), body)
    yield flat(slab(32, -17, -10, 3.4, 0), stripe)


@drawing
def cheese_slice():
    yield solid(rounded(slab(39, -17, -7, 3, 0) | polygon((-12, -10), (26, -10), (8, 3), radius=0), 3), BUTTER)
    yield flat(ellipse(-22, -13, 4, 2.2) | circle(8, -9, 3), shade(BUTTER, 0.8))
