"""What the food factory makes, and the tools of those who work there."""

from kit import *

from ._cookery import CHOCOLATE, JAM
from ._trimmings import small_face
from .fruit import strawberry, tomato

JUMBO = "#B79AE0"


def jumbo_face(x, y, radius, colour=JUMBO):
    """The factory's emblem."""
    face = [solid(pair(ellipse(92, -8, 52, 66, 12)), behind(colour)), flat(pair(ellipse(100, -8, 28, 40, 12)), PINK),
            solid(ellipse(0, 0, 78, 72), colour), solid(taper(46, 30, (0, 10), (2, 70), (20, 104), (50, 98)), colour),
            flat(pair(ellipse(38, -14, 10, 13)), INK)]
    return moved(scaled(face, radius / 140), x, y)


def fitted(picture, x, y, size):
    """Any picture with its middle at (x, y), and its longer side this long."""
    picture = grounded(picture)
    left, top, right, _ = bounds_of(picture)
    zoom = size / max(right - left, -top)
    return moved(scaled(picture, zoom), x, y - top * zoom / 2)


JAR = pillow(-30, -66, 30, 0, 17, 2)


def _jar_of(colour, cloth, label):
    frill = rounded(tub(27, 37, -82, -62, 6) | dots(7.5, *((x, -62) for x in range(-30, 31, 15))), 2)
    return [solid(JAR, colour), flat(circle(0, -29, 21), CREAM), fitted(label, 0, -29, 31),
            solid(frill, cloth, (dots(3.6, (-20, -64), (0, -64), (20, -64), (-11, -76), (11, -76)), CHINA))]


@drawing
def tomato_jam():
    return _jar_of("#EE6545", LEAF, tomato())


@drawing
def strawberry_jam():
    return _jar_of(JAM, BUTTER, strawberry())


@drawing
def smiling_pizza():
    yield solid(ellipse(0, -42, 50, 42), CRUST)
    yield flat(ellipse(0, -44, 41, 33), CHERRY), flat(scaled(blossom(0, -44, 38, 8), 1, 0.8, (0, -44)), BUTTER)
    yield flat(dots(9, (-15, -53), (15, -53)), CHERRY), flat(dots(4.2, (-14, -53), (16, -53)), INK)
    yield flat(line(6.5, (-18, -35), (0, -26), (18, -35)), PINE)


@drawing
def plaited_loaf():
    for x, height in ((42, 19), (22, 25), (0, 28), (-22, 25), (-42, 19)):
        yield solid(ellipse(x, -height, 18, height, 18), CRUST), flat(line(4.5, (x - 4, -height * 1.15), (x + 2, -height * 1.6)), DOUGH)


@drawing
def waxed_cheese():
    yield solid(pillow(-48, -46, 48, 0, 16, 3), CHERRY)
    yield flat(ellipse(0, -43, 46, 14), light(CHERRY, 0.25))
    cut = polygon((-2, -46), (38, -35), (38, -3), (-2, -10), (-22, 0), (-22, -30), radius=2)
    yield solid(cut, BUTTER, (left_of(-2), behind(BUTTER))), flat(dots(5.5, (12, -28), (27, -16)) | circle(-13, -20, 3.5), AMBER)


@drawing
def jumbo_cocoa():
    yield solid(ring(33, -34, 15, 9), behind(SEA))
    yield solid(line(7, (12, -62), (24, -92)), CORAL, (rows(6, -72, -85), CHINA))
    yield solid(dots(14, (-15, -62), (14, -62), (-1, -72)), CHINA), flat(dots(3, (-12, -68), (3, -77), (12, -66)), CHOCOLATE)
    yield solid(tub(32, 27, -60, 0, 10), SEA, (rows(8, -56), CHOCOLATE)), jumbo_face(0, -32, 22)


@drawing
def popcorn_bucket():
    for x, y in ((-12, -82), (14, -80), (-28, -64), (28, -64), (0, -66)):
        yield solid(blossom(x, y, 16, 4), CHINA if x % 4 == 0 and x else DOUGH)
    yield solid(tub(42, 31, -58), PLUM, (columns(11, -24, 0, 24), BUTTER), (rows(10, -53), PLUM))
    yield flat(star(0, -26, 15), CHINA)


@drawing
def curly_fries():
    for x, y, turn in ((-20, -72, 40), (20, -76, -40), (0, -60, 0)):
        curl = [polar(x, y, 3 + step * 1.25, turn + step * 45) for step in range(11)]
        yield solid(line(8, *curl, (x * 0.6, -36)), BUTTER if x else AMBER)
    yield solid(tub(36, 25, -52) - ellipse(0, -56, 26, 15), CORAL), small_face(0, -25, 0.75)


@drawing
def sugar_cloud():
    yield solid(polygon((-10, -46), (10, -46), (3, 0), (-3, 0), radius=2), CHINA, (turned(rows(7, -32, -16), -20), SKY))
    yield solid(dots(21, (-18, -58), (18, -58), (-14, -80), (15, -82), (0, -54)), PINK), small_face(0, -68, 0.8, asleep=True)


@drawing
def jumbo_cake():
    yield solid(tub(54, 42, -10, radius=4), SKY)
    icing = above(-40) | dots(8, *((x, -39) for x in range(-36, 37, 18)))
    yield solid(slab(44, -56, -9, 12), DOUGH, (rows(7, -21), JAM), (icing, CHINA))
    yield jumbo_face(0, -78, 42)


@drawing
def chocolate_egg():
    egg = blob((0, -80), (23, -62), (31, -28), (18, -3), (0, 0), (-18, -3), (-31, -28), (-23, -62))
    foil = below(-26) | bent_line(12, *((x, -28 - 9 * (index % 2)) for index, x in enumerate(range(-36, 37, 12))))
    yield solid(egg, CHOCOLATE, (foil, BUTTER), (dots(4.5, (-16, -17), (0, -13), (16, -17)), ROSE))
    yield shine(CHOCOLATE, (-16, -52), (-12, -62), (-5, -68))


@drawing
def strawberry_lolly():
    yield solid(line(11, (0, -30), (0, -5)), BIRCH)
    yield solid(pillow(-23, -94, 23, -24, 20) | slab(23, -50, -24, 7), PINK, (above(-72) | dots(7, (-14, -72), (1, -69), (15, -72)), JAM))
    yield flat(dots(2.6, (-9, -82), (4, -86), (11, -78)), CREAM), small_face(0, -47, 0.72)


# ---- The larder.

BOTTLE = rounded(slab(21, -52, 0, 12) | tub(12, 20, -68, -46, 3) | slab(12, -78, -60, 3), 4)


@drawing
def milk_bottle():
    yield solid(BOTTLE, GLASS), solid(slab(16, -84, -74, 4), SKY)


@drawing
def milk_bottle_liquid():
    yield solid(BOTTLE.buffer(-3.5) & below(-62), TINTABLE)


@drawing
def preserving_jar():
    yield solid(JAR, GLASS), solid(slab(26, -74, -62, 5), AMBER), shine(GLASS, (-19, -26), (-19, -46))


@drawing
def preserving_jar_liquid():
    yield solid(JAR.buffer(-4) & below(-55), TINTABLE)


@drawing
def flour_scoop():
    yield solid(line(13, (16, -18), (50, -26)), CORAL)
    yield solid(dots(14, (-26, -28), (-8, -30)), CHINA), solid(polygon((-48, -28), (20, -32), (20, 0), (-30, 0), radius=8), STEEL)


@drawing
def giant_whisk():
    loops = union(*(ellipse(0, -32, width, 32) - ellipse(0, -32, width - 4.5, 27.5) for width in (22, 11)))
    yield solid(loops, STEEL), solid(line(14, (0, -64), (0, -92)) | ring(0, -103, 6, 4), SEA)


@drawing
def jam_ladle():
    yield solid(line(9, (12, -22), (14, -92)) | ring(14, -101, 6, 4), BUTTER)
    yield solid(ellipse(-6, -24, 21, 8), JAM), solid(rounded(circle(-6, -25, 25) & below(-25), 3), BUTTER)


@drawing
def garlic_string():
    yield flat(line(5, (0, -20), (0, -96)) | ring(0, -103, 6, 4), OAK)
    for x, y in ((9, -72), (-10, -54), (10, -35), (-6, -15)):
        yield solid(ellipse(x, y, 17, 15) | leaf((x, y), (x * 0.4, y - 24), 12), CHINA), flat(line(3, (x + 3, y - 7), (x + 4, y + 7)), LILAC)


@drawing
def potato_sack():
    sack = rounded(blob((-40, -66), (0, -64), (40, -66), (50, -26), (40, 0), (0, 2), (-40, 0), (-50, -26)) & above(0), 5)
    yield solid(sack, BIRCH, (rows(7, -20, -34), CORAL)), solid(slab(47, -76, -58, 9), light(BIRCH))


@drawing
def cheese_crumb():
    yield solid(polygon((-26, 0), (26, 0), (24, -30), (-2, -26), radius=4) - dots(7, (26, -14), (-12, -20)), BUTTER)
    yield flat(circle(6, -13, 4.5), AMBER)


@drawing(frames=3)
def larder_mouse(frame):
    fur = "#C9A48F"
    mouse = [flat(line(4, (-18, -8), (-38, -12), (-42, -30), (-32, -36)), PINK), solid(ellipse(0, -22, 22, 22), fur, (ellipse(8, -17, 11, 14), CREAM)),
             solid(dots(13, (-13, -64), (17, -66)), fur), flat(dots(7.5, (-13, -65), (17, -67)), PINK),
             solid(blob((-15, -48), (2, -62), (20, -54), (31, -44), (8, -34)), fur), flat(circle(31, -45, 4), ROSE),
             flat(dots(3, (4, -50), (17, -52)), INK), solid(polygon((-12, -38), (18, -35), (2, -22), radius=3), CORAL)]
    return scaled(mouse, 1 + 0.05 * frame, 1 - 0.07 * frame)


# ---- The hall.

@drawing
def jumbo_spanner():
    jaws = dots(17, (-36, -17), (36, -17)) - line(13, (-60, -17), (-40, -17)) - circle(36, -17, 7)
    yield solid(rounded(jaws | line(15, (-22, -17), (22, -17)), 1.5), STEEL, (columns(34, 0), CORAL))


@drawing
def checking_board():
    yield solid(slab(29, -76, 0, 6), OAK), flat(slab(23, -68, -8, 3), CHINA), solid(slab(12, -82, -66, 4), SEA)
    for y, colour in ((-53, CHERRY), (-36, BUTTER), (-19, CHOCOLATE)):
        yield flat(circle(-11, y, 6), colour), flat(bent_line(3.6, (3, y), (8, y + 5), (16, y - 5)), LEAF)


@drawing
def roll_of_labels():
    yield solid(pillow(-10, -9, 46, 0, 3), CREAM), flat(dots(3.2, (22, -5), (36, -5)), CORAL)
    yield solid(ring(-12, -26, 17, 18), CREAM), flat(dots(4.5, *around(-12, -27, 17, 6)), CORAL)


@drawing(variants={"butter": BUTTER, "mint": MINT})
def factory_carton(colour):
    yield solid(pair(polygon((50, -56), (74, -78), (80, -68), (58, -48), radius=3)), behind(colour)), flat(slab(56, -64, -10, 4), shade(colour, 1.5))


@drawing(variants={"butter": BUTTER, "mint": MINT}, name="factory-carton-{}-front")
def factory_carton_front(colour):
    yield solid(slab(60, -54, 0, 7), colour), jumbo_face(0, -33, 28)


@drawing
def goods_barrow():
    yield solid(bent_line(11, (-92, -40), (-92, -170), (-118, -184)), SEA), solid(line(16, (-108, -179), (-126, -189)), CORAL)
    yield solid(slab(100, -50, -28, 9), CORAL)
    for x in (-62, 62):
        yield solid(circle(x, -19, 19), SLATE), flat(circle(x, -20, 7), BUTTER)


@drawing
def sticky_bucket():
    yield solid(tub(38, 29, -58), MINT, (above(-46) | line(11, (-16, -50), (-16, -30)) | line(10, (10, -50), (10, -38)), JAM))


# ---- The tasting room.

@drawing
def tasting_spoon():
    yield solid(line(8, (-10, -10), (44, -14)) | ellipse(-24, -11, 19, 11), SKY), solid(ellipse(-24, -18, 13, 8), JAM)


@drawing
def jam_rosette():
    yield solid(pair(polygon((2, -36), (16, -40), (26, -2), (16, -8), (10, 0), radius=2)), SEA)
    yield solid(blossom(0, -48, 28, 10), BUTTER), flat(circle(0, -49, 17), CHINA), fitted(strawberry(), 0, -49, 25)


@drawing(frames=3)
def cuddly_jumbo(frame):
    toy = [solid(ellipse(0, -28, 27, 26), JUMBO, (ellipse(0, -22, 15, 15), CREAM)), solid(dots(13, (-24, -13), (24, -13)), JUMBO),
           flat(dots(6.5, (-24, -14), (24, -14)), PINK), jumbo_face(0, -64, 50)]
    return scaled(toy, 1 + 0.05 * frame, 1 - 0.07 * frame)


@drawing
def jam_scone():
    yield solid(slab(27, -18, 0, 8), CRUST), solid(line(9, (-24, -20), (24, -20)) | line(7, (12, -20), (12, -9)), JAM)
    yield solid(line(9, (-21, -27), (21, -27)), CHINA), solid(rounded(ellipse(0, -29, 28, 21) & above(-29), 4), CRUST)


@drawing(variants={"red": CHERRY, "plum": PLUM})
def jar_stool(colour):
    yield solid(slab(46, -76, 0, 20, 3), colour), flat(heart(0, -30, 15), CREAM)
    cloth = rounded(tub(46, 58, -92, -64, 10) | dots(10, *((x, -64) for x in range(-48, 49, 24))), 3)
    yield solid(cloth, CHINA, (columns(13, -39, -13, 13, 39), light(colour)))
