"""What is found in the forest, and what campers bring."""

from ._woods import *


@drawing
def acorn():
    return grounded(turned(fills_of(acorn_nut()), 16))


@drawing
def fir_cone():
    body = blob((0, -66), (19, -48), (26, -20), (14, -1), (-14, -1), (-26, -20), (-19, -48))
    yield solid(body, WALNUT), flat(union(*(line(4, (x - 6, y), (x, y + 5), (x + 6, y)) for x, y in ((0, -52), (-9, -39), (9, -39), (-14, -25), (1, -25), (15, -25), (-7, -13), (8, -13)))), BIRCH)


@drawing
def conker():
    yield solid(dots(5, *around(0, -27, 26, 12)) & above(0) | circle(0, -26, 26), PINE), flat(ellipse(0, -28, 19, 20), CREAM)
    yield solid(circle(0, -28, 16), "#A9553F"), shine(WALNUT, (-8, -31), (-3, -37), width=4)


@drawing
def chanterelle():
    yield solid(rounded(tub(8, 10, -30) | polygon((-32, -48), (32, -48), (0, -14)), 4), BUTTER), solid(puffs(0, -49, 34, 10, 7), AMBER, rim=(-1, -3))
    yield flat(pair(line(3, (14, -37), (5, -24))), shade(BUTTER))


@drawing
def penny_bun():
    yield solid(ellipse(0, -19, 18, 19), CREAM), solid(rounded(ellipse(0, -32, 31, 28) & above(-28), 6), WALNUT), shine(WALNUT, (-17, -42), (-7, -51))


@drawing(variants={"raspberry": ROSE, "blackberry": PLUM}, name="wild-{}")
def wild_berry(colour):
    yield solid(union(*(leaf((0, -42), tip, 13) for tip in ((-20, -52), (0, -60), (20, -52)))), LEAF)
    yield [solid(circle(x, y, 9.5), colour, rim=(-1, -3)) for x, y in ((0, -9), (-10, -18), (10, -18), (-15, -32), (15, -32), (0, -24), (0, -38))]
    yield flat(dots(2.4, (-3, -41), (-17, -35)), light(colour, 0.7))


@drawing
def wild_leek():
    yield solid(leaf((0, -20), (-20, -78), 22), PINE), solid(leaf((0, -20), (18, -84), 24), LEAF), solid(rounded(circle(0, -13, 13) | slab(6, -36, -10, 3), 3), CREAM)


@drawing(variants={"pink": PINK, "white": CHINA})
def marshmallow_stick(colour):
    yield grounded(turned([flat(line(6, (0, 0), (0, -116)), OAK), solid(slab(15, -108, -82, 8), colour), solid(slab(15, -80, -54, 8), light(colour, 0.5))], 24))


@drawing
def firewood():
    return log(44, -32, 0)


@drawing
def log_bench():
    yield solid(pair(pillow(84, -44, 132, 0, 12)), WALNUT), log(176, -92, -30), solid(puffs(-128, -88, 40, 12, 9), MOSS)


@drawing
def stump_stool():
    return stump(52, 78)


@drawing
def stump_table():
    yield stump(62, 112, WALNUT), solid(slab(140, -136, -110, 12), OAK), flat(slab(134, -138, -128, 5), HEARTWOOD)


@drawing
def ranger_binoculars():
    yield solid(slab(14, -38, -22, 4), SLATE), solid(pair(pillow(10, -58, 28, -40, 4)), SLATE), solid(pair(moved(tub(12, 16, -46, 0, 6), 19, 0)), SEA, (rows(7, -12), BUTTER))


@drawing(frames=4)
def ranger_compass(frame):
    needle = polygon((-7, -28), (0, -47), (7, -28), (0, -9), radius=1)
    yield flat(ring(0, -60, 7, 4), CRUST), solid(circle(0, -28, 28), BUTTER), flat(circle(0, -28, 21), CREAM)
    yield turned([flat(needle, SKY), flat(needle & above(-28), CHERRY)], 30 + 90 * frame, (0, -28))


@drawing
def trail_map():
    sheet = polygon((-42, -56), (-14, -62), (14, -56), (42, -62), (42, -6), (14, 0), (-14, -6), (-42, 0), radius=3)
    yield solid(sheet, DOUGH, (columns(28, 0), CREAM)), fir(-27, -22, 28, PINE), flat(dots(2.4, (-14, -16), (-4, -20), (3, -29), (12, -35)), WALNUT), flat(heart(27, -42, 9), CORAL)


@drawing
def butterfly_net():
    yield grounded(turned([flat(blob((0, -128), (44, -118), (62, -92), (30, -78), (0, -76)), CHINA, 0.85), flat(line(7, (0, 0), (0, -76)), OAK),
                           flat(ellipse(0, -102, 17, 30) - ellipse(0, -102, 11, 24), CORAL)], 14))


@drawing(frames=2)
def firefly_jar(is_on):
    yield lit(is_on, solid(slab(27, -62, 0, 14), "#E9F5B0" if is_on else GLASS))
    for x, y in ((-11, -20), (10, -32), (-6, -45)):
        yield lit(is_on, flat(circle(x, y, 6), "#FFC94A" if is_on else LIME), flat(circle(x + 6, y - 2, 3.4), INK))
    yield solid(slab(23, -74, -59, 5), CORAL, (columns(7, -12, 2, 16), CREAM))


@drawing
def pan_pipes():
    yield [solid(pillow(x - 6.5, -62, x + 6.5, -length, 5, 0), BIRCH if index % 2 else SAND, rim=(-2, -2)) for index, (x, length) in enumerate(zip(range(-26, 27, 13), (0, 8, 16, 24, 30)))]
    yield flat(slab(34, -52, -43, 4), CORAL)


@drawing
def forager_basket():
    yield flat(ring(0, -46, 42, 8) & above(-44), WALNUT), flat(ellipse(0, -46, 52, 10), COCOA), forager_basket_front()


@drawing
def forager_basket_front():
    yield solid(tub(54, 42, -44, 0, 14), BIRCH, (rows(4, -28, -15) | columns(4, -26, 0, 26), OAK)), solid(slab(57, -50, -38, 6), LEAF)


@drawing
def bark_boat():
    """Its sail leaves room for a small passenger."""
    yield flat(line(6, (-44, -20), (-44, -128)), COCOA), solid(leaf((-40, -42), (-34, -132), 64), ORANGE), flat(line(3.5, (-40, -48), (-36, -116)), BUTTER)
    yield flat(ellipse(0, -32, 76, 9), COCOA), bark_boat_front()


@drawing
def bark_boat_front():
    yield solid(rounded(ellipse(0, -30, 78, 31) & below(-28), 5), WALNUT), flat(line(4, (-34, -14), (-8, -11)) | line(4, (16, -16), (40, -19)), OAK)


@drawing
def ranger_rucksack():
    yield flat(ring(0, -84, 11, 6), COCOA), solid(slab(42, -80, 0, 18, 2), PINE), solid(slab(43, -82, -48, 14), LEAF)
    yield flat(columns(8, -20, 20) & below(-70) & above(-34), COCOA), flat(dots(5, (-20, -40), (20, -40)), BUTTER), solid(slab(18, -28, -8, 6), AMBER)


@drawing(variants={"big": (40, ROCK), "middle": (33, MINT), "small": (26, PINK)})
def river_pebble(style):
    radius, colour = style
    yield solid(slab(radius, -28, 0, 14, 2), colour), shine(colour, (12 - radius, -18), (22 - radius, -21), width=4)


@drawing
def water_lily():
    yield solid(ellipse(0, -7, 38, 8), LEAF)
    yield [solid(leaf((0, -8), polar(0, -8, 42, angle), 22), colour) for angle, colour in ((-62, ROSE), (62, ROSE), (-30, PINK), (30, PINK), (0, light(PINK)))]


@drawing
def bear_honey():
    drips = slab(28, -62, -48, 6) | line(11, (-12, -52), (-12, -36)) | line(10, (10, -52), (10, -42))
    yield solid(ellipse(0, -27, 33, 27), SKY), solid(drips, BUTTER), flat(ellipse(0, -16, 7, 6) | dots(3.2, (-9, -24), (0, -28), (9, -24)), CREAM)


@drawing(variants={"rose": "#FF9FC4", "mint": "#8FF0DC"}, frames=2)
def moon_crystal(colour, is_on):
    colour = light(colour, 0.4) if is_on else shade(colour, 0.5)
    for lean, height in ((-28, 46), (26, 52), (0, 74)):
        shard = polygon((-9, -4), (-14, 16 - height), (0, -height), (14, 16 - height), (9, -4), radius=3)
        yield lit(is_on, turned([flat(shard, colour), flat(shard & right_of(4), shade(colour, 0.7))], lean))
    yield solid(slab(24, -13, 0, 6), ROCK)


@drawing
def moonflower_wand():
    yield flat(line(6, (0, -3), (-3, -40), (0, -76)) | leaf((-2, -30), (22, -46), 14), SEA)
    yield typed("Glow", solid(blossom(0, -88, 28, 6), "#D9C4FF"), flat(rounded(circle(0, -88, 12) - circle(6, -92, 9), 1), BUTTER))
