"""What is carried about in the theatre: the props of its plays, make-up, and things for dancers."""

from kit import *

VELVET = "#D9505F"


@drawing
def stage_throne():
    yield solid(pair(taper(20, 14, (52, -70), (58, -6))), behind(BUTTER))
    yield solid(rounded(slab(62, -214, -70, 30) | dots(15, (-52, -220), (0, -236), (52, -220)) | circle(0, -200, 36), 5), BUTTER)
    yield solid(slab(46, -200, -80, 26), VELVET), flat(heart(0, -160, 17), CREAM)
    yield solid(slab(72, -72, -50, 8), BUTTER), solid(slab(68, -92, -66, 12), VELVET)


@drawing
def wooden_sword():
    yield solid(polygon((-11, -34), (-11, -104), (0, -122), (11, -104), (11, -34)), STEEL, rim=(-5, 0))
    yield solid(slab(6, -34, -6, 3) | circle(0, -8, 8), WALNUT, rim=(-2, -2)), solid(slab(25, -42, -29, 6), BUTTER, rim=(-1, -3))


@drawing
def painted_shield():
    shield = blob((-34, -80), (0, -84), (34, -80), (35, -36), (0, 0), (-35, -36))
    yield solid(shield, BUTTER), solid(shield.buffer(-7), SKY, (right_of(0), CORAL), rim=(-1, -2)), flat(star(0, -48, 15), CREAM)


@drawing
def stage_stump():
    yield solid(rounded(tub(56, 62, -84, 0) | pair(ellipse(58, -8, 20, 9)), 5), WALNUT)
    yield flat(line(4, (-26, -58), (-29, -22)) | line(4, (20, -48), (22, -16)), shade(WALNUT))
    yield solid(ellipse(0, -84, 58, 13), BIRCH, rim=(0, -3)), flat(ellipse(0, -85, 30, 6) - ellipse(0, -85, 22, 3), OAK)
    yield solid(leaf((56, -50), (84, -76), 20), LEAF)


@drawing
def frog_prince():
    yield solid(pair(ellipse(24, -12, 16, 12)), behind(LEAF))
    yield solid(ellipse(0, -26, 30, 26) | pair(circle(16, -50, 12)), LEAF, (ellipse(0, -8, 17, 14), DOUGH))
    yield flat(pair(circle(16, -51, 7.5)), CREAM), flat(dots(4, (-15, -51), (17, -51))
                                                        | line(3.5, (-12, -34), (1, -28), (14, -34)), INK)
    yield solid(polygon((-10, -58), (-13, -78), (-5, -70), (0, -81), (5, -70), (13, -78), (10, -58), radius=1), BUTTER,
                rim=(-1, -2))


@drawing
def grannys_basket():
    yield solid(ring(0, -42, 28, 7) & above(-36), WALNUT, rim=(-1, -2))
    yield solid(tub(38, 29, -42, 0, 10), OAK, (rows(4, -26, -14), BIRCH))
    yield solid(rounded(ellipse(0, -42, 38, 12) | polygon((-24, -42), (24, -42), (0, -18)), 3), CORAL,
                (dots(3.5, (-18, -44), (0, -46), (18, -44), (0, -31)), CREAM))


@drawing
def clam_seat():
    yield solid(union(*(taper(24, 52, (0, -70), polar(0, -76, 92, turn)) for turn in range(-48, 49, 24))), PINK)
    yield flat(union(*(line(4, polar(0, -70, 36, turn), polar(0, -76, 94, turn)) for turn in (-36, -12, 12, 36))), ROSE)
    yield solid(tub(30, 48, -30, 0), behind(PINK)), solid(rounded(ellipse(0, -72, 80, 54) & below(-72), 6), PINK)
    yield solid(slab(66, -88, -64, 12), CREAM)


@drawing
def trident():
    prongs = line(8, (-21, -142), (-17, -112), (0, -104), (17, -112), (21, -142)) | line(8, (0, -4), (0, -150))
    tips = union(*(polygon((x - 9, y), (x, y - 20), (x + 9, y), radius=2) for x, y in ((-21, -136), (0, -146), (21, -136))))
    yield solid(prongs | tips, BUTTER, rim=(-2, -2)), solid(circle(0, -98, 9), SEA, rim=(-1, -2))


@drawing
def crab_puppet():
    yield flat(pair(line(6, (16, -14), (32, -12), (36, -3)) | line(6, (20, -26), (36, -34), (38, -46))), shade(CORAL))
    yield solid(pair(circle(38, -54, 13) - polygon((38, -54), (30, -72), (46, -72), radius=0)), CORAL, rim=(-1, -3))
    yield solid(ellipse(0, -22, 29, 20), CORAL), flat(pair(circle(10, -44, 8)), CREAM)
    yield flat(dots(4, (-9, -44), (11, -44)) | line(3.5, (-8, -24), (0, -19), (8, -24)), INK)


@drawing
def saucer_seat():
    yield solid(pair(line(9, (36, -50), (56, -6)) | ellipse(58, -5, 15, 5)), STEEL, rim=(-2, -2))
    yield flat(line(4, (0, -170), (0, -196)), STEEL), solid(circle(0, -200, 9), CORAL, rim=(-1, -2))
    yield solid(ellipse(0, -92, 58, 82) & above(-70), GLASS), shine(GLASS, (-38, -120), (-22, -150), width=7)
    yield solid(ellipse(0, -64, 86, 26), MINT), flat(dots(7, (-54, -62), (-19, -56), (19, -56), (54, -62)), BUTTER)


@drawing
def bubble_blaster():
    yield solid(turned(pillow(-30, -36, -10, 0, 7), 12, (-20, -20)), PLUM)
    yield solid(line(8, (10, -42), (38, -42)) | circle(42, -42, 9), BUTTER)
    yield solid(ellipse(-10, -42, 30, 19), CORAL), flat(line(5, (22, -54), (22, -30)), SEA), flat(star(-12, -43, 9), CREAM)


@drawing
def moon_cheese():
    yield solid(blob((-32, -8), (-28, -40), (0, -54), (30, -40), (33, -8), (0, 0)), LILAC)
    yield flat(circle(-12, -34, 8) | circle(15, -22, 6) | circle(-8, -14, 4), shade(LILAC))


@drawing
def pirates_barrel():
    barrel = pillow(-56, -92, 56, 0, 12, 7)
    yield solid(barrel, OAK, (columns(3.5, -26, 0, 26), WALNUT), (rows(11, -70, -22), SLATE)), solid(slab(52, -96, -84, 5), BIRCH)


@drawing
def spyglass():
    yield solid(pillow(-46, -21, -10, -7, 4), BUTTER), solid(pillow(-20, -25, 18, -3, 4), SEA)
    yield solid(pillow(12, -28, 46, 0, 5), WALNUT, (right_of(36), BUTTER))


@drawing
def pirates_map():
    yield solid(slab(36, -58, -2, 4), DOUGH), solid(pair(pillow(30, -62, 42, 0, 6)), SAND, rim=(-2, -2))
    yield flat(blob((-22, -20), (-14, -44), (14, -48), (24, -24), (4, -12)), LEAF)
    yield flat(line(4, (4, -38), (14, -28)) | line(4, (14, -38), (4, -28)), CHERRY)
    yield flat(dots(2, (-14, -22), (-8, -27), (-2, -30)), CREAM)


@drawing
def conjurers_table():
    yield solid(line(10, (0, -100), (0, -20)) | pair(line(9, (0, -28), (22, -16), (36, -5))), BUTTER, rim=(-2, -2))
    yield solid(slab(68, -112, -84, 8) | dots(17, *((x, -84) for x in (-51, -17, 17, 51))), SEA)
    yield flat(union(*(star(x, -88, 8) for x in (-50, -17, 17, 50))), BUTTER)


@drawing
def velvet_seat():
    yield solid(pair(pillow(44, -70, 62, 0, 6)), behind(PLUM)), solid(slab(62, -196, -70, 40), VELVET)
    yield flat(union(*(line(4, (x, -164), (x, -108)) for x in (-24, 0, 24))), shade(VELVET))
    yield solid(slab(66, -92, -56, 14), light(VELVET, 0.12)), solid(pair(pillow(58, -122, 80, -52, 10)), BUTTER)


@drawing
def opera_glasses():
    yield solid(line(6, (30, -36), (34, -3)), BUTTER, rim=(-1, -1)), solid(slab(12, -48, -38, 3), BUTTER)
    yield solid(pair(circle(18, -42, 16)), PLUM), flat(pair(circle(18, -43, 10)), GLASS)


@drawing
def theatre_ticket():
    yield solid(slab(32, -38, 0, 5) - pair(circle(33, -19, 7)), AMBER), flat(star(-6, -20, 11), CREAM)
    yield flat(dots(2, (16, -30), (16, -20), (16, -10)), CREAM)


@drawing
def bravo_bouquet():
    yield solid(pair(leaf((6, -50), (38, -68), 18)), LEAF), solid(polygon((-28, -58), (28, -58), (5, 0), (-5, 0)), CREAM)
    for x, y, colour in ((0, -82, ROSE), (-17, -66, CHERRY), (17, -66, CHERRY)):
        yield solid(blossom(x, y, 16, 6), colour, rim=(-1, -3)), flat(ring(x, y - 1, 5, 3), shade(colour))
    yield solid(pair(ellipse(10, -24, 10, 6, -20)), SEA, rim=(-1, -2))


@drawing
def directors_megaphone():
    yield solid(pillow(-20, -26, -6, 0, 5), PLUM), solid(polygon((-38, -44), (30, -66), (30, -4), (-38, -26)), BUTTER,
                                                         (columns(12, 4), CORAL))
    yield solid(ellipse(31, -35, 9, 32), CORAL, rim=(-2, -2))


@drawing
def golden_microphone():
    yield solid(tub(9, 6, -48, 0, 5), PLUM, rim=(-3, -2)), solid(circle(0, -58, 18), BUTTER, (rows(5, -52), AMBER))
    yield shine(BUTTER, (-9, -64), (-4, -69), width=4)


@drawing
def star_award():
    yield solid(tub(5, 9, -40, -14, 2) | star(0, -56, 26), BUTTER), solid(slab(22, -18, 0, 5), PLUM)
    yield flat(dots(2.4, (-6, -58), (7, -58)) | line(2.5, (-3, -51), (1, -48), (5, -51)), INK)


@drawing(variants={"red": CORAL, "blue": SKY})
def juggling_club(colour):
    yield solid(taper(7, 26, (0, -78), (0, -26)) | taper(26, 14, (0, -26), (0, -7)) | circle(0, -82, 7), CREAM,
                (rows(20, -28), colour),
                (above(-74), colour), rim=(-3, -2))


@drawing
def trick_cards():
    for turn, colour in ((-24, SKY), (0, LILAC), (24, CREAM)):
        yield turned(solid(slab(17, -56, -6, 5), colour, rim=(-1, -2)), turn, (0, -4))
    yield turned(flat(heart(0, -32, 9), CHERRY), 24, (0, -4))


@drawing
def stage_lipstick():
    yield solid(polygon((-8, -28), (-8, -46), (8, -56), (8, -28), radius=3), CHERRY, rim=(-2, 0))
    yield solid(slab(13, -30, 0, 4), PLUM, (above(-20), BUTTER), rim=(-3, -2))


@drawing
def powder_puff():
    yield solid(dots(12, (-15, -28), (0, -34), (15, -28)), PINK), solid(slab(26, -24, 0, 8), LILAC, (rows(5, -20), BUTTER))


@drawing
def scent_bottle():
    yield solid(ellipse(22, -48, 12, 9) | line(4, (0, -47), (14, -48)), ROSE, rim=(-1, -2)), solid(slab(7, -54, -36, 3), BUTTER)
    yield solid(ellipse(0, -20, 22, 20), MINT), shine(MINT, (-12, -22), (-7, -30), width=4)


@drawing
def ballet_shoes():
    yield flat(line(4, (-14, -34), (-10, -62), (0, -76)) | line(4, (14, -40), (10, -62), (0, -76)) | ring(0, -78, 5, 3.5), ROSE)
    for x, y, turn in ((-13, -25, 8), (13, -29, -8)):
        yield solid(ellipse(x, y, 12, 25, turn), PINK), flat(ellipse(x, y - 7, 6.5, 13, turn), CREAM)


@drawing(variants={"pink": ROSE, "yellow": BUTTER})
def dance_ribbon(colour):
    yield solid(taper(7, 13, (0, -84), (24, -96), (42, -78), (24, -58), (42, -38), (28, -18)), colour, rim=(-1, -3))
    yield solid(line(6, (0, -3), (0, -84)), PLUM, rim=(-1, -1))


@drawing
def jingle_tambourine():
    yield solid(circle(0, -33, 30), CORAL), flat(circle(0, -34, 21), CREAM), flat(blossom(0, -34, 10), SEA)
    yield solid(dots(7, *around(0, -34, 27, 5)), BUTTER, rim=(-1, -2))


@drawing(variants={"green": "#9CE88C", "pink": "#FF9CCB"})
def glow_stick(colour):
    yield typed("Glow", flat(line(15, (0, -8), (0, -56)), colour), flat(line(5, (-2, -18), (-2, -48)), BULB))
    yield solid(slab(9, -68, -56, 4), PLUM, rim=(-1, -2))


@drawing(variants={"red": CORAL, "blue": SKY})
def dance_record(colour):
    yield flat(circle(0, -32, 32), INK), flat(circle(0, -32, 13), colour), flat(circle(0, -32, 3), INK)
    yield flat(line(3.5, (-22, -38), (-16, -49), (-6, -55)), LILAC)
