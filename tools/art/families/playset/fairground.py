"""What is eaten, won and driven at the fairground."""

from kit import *

from ._trimmings import GOLD, MOUTH, small_face


def cone(colour, top=-52, half_width=21):
    stripes = union(*(line(7, (-30, y + 8), (30, y - 8)) for y in range(top + 10, 0, 18)))
    return solid(polygon((-half_width, top), (half_width, top), (0, 6), radius=3), CREAM, (stripes, colour))


@drawing(variants={"pink": "#F9A4C4", "blue": "#98D0F0", "lemon": "#FBDD84"})
def fair_floss(colour):
    yield cone(ROSE, -62, 13)
    yield solid(dots(20, (-17, -72), (17, -74), (-15, -98), (16, -100), (0, -114), (0, -66)) | circle(0, -86, 24), colour)
    yield flat(line(4, (-20, -92), (-6, -100), (8, -96)) | line(4, (-2, -76), (10, -74), (20, -82)), light(colour, 0.6))


@drawing
def fair_churros():
    for x, top in ((-17, -92), (17, -96), (0, -108)):
        yield solid(line(16, (x / 3, -50), (x, top)), CRUST, (line(3, (x / 3, -50), (x, top)), WALNUT))
    yield cone(SEA, -64, 27)


@drawing
def fair_snow_cone():
    yield solid(circle(0, -72, 29), BUTTER, (left_of(-10), ROSE), (right_of(10), SKY)), cone(LILAC, -62, 27)


@drawing(variants={"rose": PINK, "mint": MINT})
def fair_gingerbread(colour):
    yield flat(line(4, (-18, -60), (-10, -88), (0, -100), (10, -88), (18, -60)), CHERRY)
    yield solid(heart(0, -35, 39), WALNUT), flat(heart(0, -36, 32) - heart(0, -36, 25), colour), flat(blossom(0, -36, 10), CREAM)


@drawing
def fair_cone_holder():
    yield solid(pair(pillow(88, -40, 98, 0, 4)) | slab(100, -10, 0, 4), behind(SEA))
    yield solid(slab(102, -46, -28, 8), SEA), flat(dots(4, (-67, -39), (0, -39), (67, -39)), CREAM)


@drawing(variants={"coral": CORAL, "yellow": "#F7C04A", "green": LEAF, "blue": SKY, "violet": LILAC})
def fair_capsule(colour):
    yield solid(ellipse(0, -37, 31, 37), colour, (below(-30), CREAM)), flat(slab(32, -35, -27, 4), shade(colour)), flat(star(0, -53, 11), CREAM)


@drawing
def fair_plush_crab():
    yield solid(pair(line(8, (20, -14), (34, -4)) | line(8, (26, -30), (42, -46))), behind(CORAL))
    yield solid(pair(circle(43, -56, 14) - polygon((43, -54), (36, -76), (52, -76), radius=0)), CORAL)
    yield solid(ellipse(0, -27, 35, 25), CORAL), small_face(1, -32, 0.9)


@drawing
def fair_plush_star():
    return grounded(solid(rounded(star(0, 0, 44), 8), BUTTER), small_face(1, -2, 0.85, asleep=True))


@drawing
def fair_plush_dragon():
    yield solid(pair(leaf((14, -30), (46, -50), 22)), PINK), flat(pair(taper(10, 5, (14, -76), (20, -92))), BUTTER)
    yield solid(ellipse(0, -22, 24, 22) | ellipse(0, -58, 30, 25) | pair(ellipse(17, -6, 12, 6)) | taper(16, 6, (-16, -12), (-42, -14)), LEAF,
                (ellipse(1, -19, 13, 14), DOUGH))
    yield small_face(2, -61, 0.9)


@drawing
def fair_plush_cloud():
    for radius, colour in ((34, CORAL), (27, BUTTER), (20, MINT)):
        yield flat(ring(0, -44, radius, 8) & above(-36), colour)
    yield solid(dots(20, (-27, -21), (27, -21), (-10, -34), (12, -32)) | slab(30, -20, 0), "#CDE8F7"), small_face(1, -26, 0.9)


@drawing
def fair_plush_jellyfish():
    yield solid(union(*(line(10, (x, -36), (x + 4, -24), (x - 3, -14), (x + 2, -5)) for x in (-24, -8, 8, 24))), PINK)
    yield solid(rounded(ellipse(0, -40, 38, 42) & above(-30), 8), LILAC), small_face(1, -55, 0.9)


@drawing
def fair_prize_banana():
    yield flat(line(13, (22, -168), (30, -190)), WALNUT)
    yield solid(blob((20, -176), (-22, -146), (-42, -84), (-26, -26), (22, 0), (44, -8), (26, -48), (24, -104), (36, -150)), BUTTER)
    yield small_face(-4, -118, 1.1)


@drawing
def fair_prize_panda():
    yield solid(pair(dots(15, (33, -104), (38, -42)) | ellipse(30, -14, 19, 14)), PLUM)
    yield solid(ellipse(0, -32, 33, 31), CHINA, (heart(0, -28, 12), PINK)), solid(ellipse(0, -80, 43, 34), CHINA)
    yield flat(pair(ellipse(15, -82, 10, 12, -20)), LILAC), small_face(0, -82, 1.2)


@drawing
def fair_prize_strawberry():
    yield solid(blob((0, -94), (42, -86), (48, -50), (22, -8), (0, 0), (-22, -8), (-48, -50), (-42, -86)), CHERRY,
                (dots(3, (-30, -72), (30, -72), (-14, -24), (14, -24), (0, -13)), BUTTER))
    yield solid(union(*(leaf((0, -94), tip, 18) for tip in ((-36, -88), (36, -88), (-18, -114), (18, -114)))), LEAF), small_face(1, -56, 1.1)


@drawing
def fair_prize_snake():
    yield flat(line(4, (84, -48), (100, -44)), CHERRY)
    yield solid(taper(12, 28, (-88, -22), (-58, -12), (-28, -32), (4, -14), (38, -18), (54, -52)) | ellipse(64, -56, 25, 20), MINT,
                (columns(11, -60, -30, 0, 28), PLUM))
    yield small_face(67, -60, 0.7)


@drawing
def fair_mallet():
    yield solid(slab(7, -60, 0, 6), BUTTER), solid(slab(38, -98, -54, 14), CORAL, (columns(9, -24, 24), CREAM), (star(0, -78, 11), CREAM))


@drawing(variants={"pink": PINK, "mint": MINT})
def fair_duck(colour):
    yield flat(ring(12, -66, 7, 4), GOLD), flat(ellipse(33, -40, 11, 5), ORANGE)
    yield solid(ellipse(-2, -17, 30, 17) | circle(12, -43, 18) | leaf((-14, -14), (-38, -36), 18), colour)
    yield flat(circle(18, -47, 3.2), INK), flat(leaf((6, -18), (-18, -20), 13), light(colour, 0.5))


@drawing(variants={"coral": CORAL, "green": SEA})
def fair_ticket(colour):
    yield solid(slab(34, -38, 0, 4) - pair(circle(35, -19, 7)), colour), flat(star(-6, -20, 11) | dots(2, (16, -30), (16, -20), (16, -10)), CREAM)


@drawing(variants={"red": CHERRY, "blue": SKY, "yellow": "#F7C04A"})
def fair_can(colour):
    yield solid(slab(24, -60, 0, 4), colour, (star(0, -31, 13), CREAM)), solid(slab(26, -62, -54, 4) | slab(26, -8, 0, 4), STEEL)


@drawing
def fair_ball():
    yield solid(circle(0, -24, 24), ORANGE, (ellipse(0, -24, 10, 26, 25), CREAM))


@drawing
def fair_fireworks():
    """A box of three tubes, which shoot stars."""
    for x, top, colour in ((-30, -82, CORAL), (30, -82, MINT), (0, -94, BUTTER)):
        yield solid(pillow(x - 14, top, x + 14, -30, 4), colour, (rows(7, top + 22), CREAM)), flat(ellipse(x, top + 3, 9, 3.5), INK)
    yield solid(slab(52, -56, 0, 8), PLUM, (dots(4, (-36, -12), (36, -14), (-38, -44), (37, -44)), GOLD)), small_face(0, -32, 1.1)


@drawing
def fair_ticket_roll():
    yield solid(slab(26, -7, 0, 3), behind(GOLD)), solid(slab(13, -28, -3, 3), CORAL, (star(0, -14, 6), CREAM))
    yield solid(circle(0, -37, 28), CORAL, (ring(0, -37, 38, 4), CREAM)), solid(circle(0, -37, 13), BUTTER), small_face(0, -39, 0.45)


@drawing
def fair_drum_table():
    points = union(*(polygon((x - 36, 0), (x + 36, 0), (x, -96), radius=0) for x in (-72, 0, 72)))
    yield solid(tub(96, 108, -104, -6), PLUM, (points, CREAM)), solid(slab(112, -113, -95, 8) | slab(114, -16, 0, 7), GOLD)


@drawing
def fair_bench():
    yield solid(pair(taper(16, 12, (124, -80), (134, -6)) | line(12, (124, -80), (124, -150))), behind(SEA))
    yield solid(slab(150, -164, -116, 22), ROSE, (union(*(heart(x, -141, 13) for x in (-80, 0, 80))), CREAM)), solid(slab(158, -90, -68, 10), BUTTER)


@drawing
def fair_bin():
    for x in (-36, 36):
        yield solid(circle(x, -134, 20), ORANGE), flat(circle(x, -136, 13), CHINA), flat(circle(x + 2, -135, 7), INK)
    yield solid(ellipse(0, -108, 62, 28), ORANGE), flat(ellipse(0, -106, 52, 18), MOUTH)


@drawing
def fair_bin_front():
    yield solid(tub(62, 48, -108, 0, 10) - ellipse(0, -110, 53, 14), ORANGE, (ellipse(0, -36, 30, 34), DOUGH))
    yield flat(pair(pillow(14, -104, 28, -92, 4)), CHINA)


HEADS = {
    "bunny": (PINK, pair(ellipse(19, -208, 13, 32, 10))),
    "frog": (LEAF, pair(circle(26, -186, 17))),
    "bear": (ORANGE, pair(circle(35, -182, 16))),
    "cat": (LILAC, pair(polygon((12, -184), (44, -210), (46, -162), radius=5))),
    "chick": (BUTTER, leaf((0, -184), (-12, -212), 14) | leaf((0, -184), (14, -210), 14)),
}


@drawing(variants=HEADS)
def fair_balloon(head):
    colour, ears = head
    yield flat(line(3.5, (0, -104), (5, -70), (-4, -36), (0, -2)), PLUM)
    yield solid(ellipse(0, -150, 48, 43) | ears | tub(3, 8, -110, -98, 2), colour)
    yield shine(colour, (-36, -158), (-30, -173), (-17, -181)), small_face(3, -149, 1.25)


@drawing(variants={"pink": ROSE, "blue": SKY})
def fair_balloon_dog(colour):
    for paint, parts in ((behind(colour), (((-26, -36), (-14, -2)), ((20, -36), (34, -2)), ((26, -66), (28, -100)))),
                         (colour, (((-26, -36), (-36, -1)), ((20, -36), (12, -1)), ((-28, -38), (22, -38)), ((-26, -38), (-46, -68)),
                                   ((20, -36), (27, -68)), ((26, -66), (10, -98)), ((24, -67), (62, -66))))):
        for start, end in parts:
            yield solid(rounded(leaf(start, end, 21), 6), paint)


BUMPERS = {"red": CHERRY, "blue": "#5B9FDB"}


@drawing(variants=BUMPERS)
def fair_bumper(colour):
    yield flat(line(7, (-112, -70), (-117, -250)), STEEL), solid(star(-117, -260, 18), GOLD)
    yield solid(pillow(-112, -150, -56, -50, 24), shade(colour)), solid(slab(110, -84, 0, 10), shade(colour))


@drawing(name="fair-bumper-{}-front", variants=BUMPERS)
def fair_bumper_front(colour):
    yield flat(line(8, (70, -96), (54, -124)) | line(10, (42, -114), (64, -138)), SLATE)
    yield solid(blob((-122, -30), (-120, -104), (-80, -100), (-30, -82), (30, -88), (74, -108), (116, -84), (126, -30), (0, -16)), colour,
                (star(-44, -56, 17), CREAM))
    yield typed("Glow", flat(ellipse(98, -70, 13, 16), BULB)), flat(ellipse(101, -69, 6, 8), INK)
    yield solid(slab(136, -34, 0, 17), SLATE), flat(rows(5, -20) & slab(122, -34, 0), GOLD)
