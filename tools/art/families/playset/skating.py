"""What belongs on the ice, and beside it."""

from kit import *

from ..ice_rink._frost import *


@drawing(frames=2)
def resurfacer(frame):
    """A walrus on wheels that drives to the right. The seat is at (-0.9, 1.75)."""
    yield solid(union(*(line(9, (x + 5 * frame, -30), (x - 8, -5)) for x in range(-206, -140, 14))), BUTTER), solid(pillow(-222, -62, -130, -24, 10), PLUM)
    yield solid(pillow(-150, -250, -122, -140, 12), CORAL)
    yield solid(pillow(-160, -156, 60, -26, 30) | ellipse(96, -124, 100, 100), LILAC, (rows(14, -54), CREAM))
    yield solid(line(8, (-6, -150), (-24, -208)) | line(11, (-44, -202), (-4, -218)), SLATE)
    yield solid(union(taper(20, 6, (112, -96), (108, -36)), taper(20, 6, (160, -96), (164, -36))), CHINA)
    yield solid(dots(33, (110, -108), (162, -108)), light(LILAC, 0.6)), flat(ellipse(137, -136, 17, 11), INK)
    yield flat(dots(9, (96, -170), (158, -170)) | dots(2.6, (100, -108), (116, -100), (156, -100), (172, -108)), INK)
    yield solid(moved(slab(17, -244, -216, 12), 96, 0), ORANGE)
    for x in (-86, 34):
        yield solid(circle(x, -32, 32), SLATE), flat(circle(x, -33, 15), CREAM), flat(dots(3.5, *around(x, -33, 8, 3, 60 * frame)), CORAL)


@drawing
def polar_bear_bin():
    yield solid(pair(circle(54, -120, 19)), behind(SNOW)), flat(pair(circle(55, -122, 9)), PINK)
    yield flat(ellipse(0, -108, 62, 14), ICE), flat(ellipse(0, -108, 53, 9), SLATE)


@drawing
def polar_bear_bin_front():
    yield solid(rounded(tub(66, 54, -110, -4, 20) - ellipse(0, -112, 58, 12), 3), SNOW, (rows(18, -30), SEA))
    yield solid(pair(ellipse(34, -8, 22, 10)), ICE), flat(ellipse(0, -60, 21, 15), ICE)
    yield flat(dots(5.5, (-27, -78), (27, -78)) | ellipse(0, -66, 9, 6) | line(3, (-7, -54), (0, -51), (7, -54)), INK)
    yield flat(dots(8, (-42, -62), (42, -62)), PINK)


@drawing(variants={"red": CORAL, "blue": "#5F8FD9"})
def team_stick(colour):
    yield solid(bent_line(13, (-46, -150), (0, -8)) | line(16, (0, -8), (50, -10)), colour, (columns(7, 22, 36) | above(-124), CHINA))


@drawing(variants={"red": CORAL, "yellow": BUTTER})
def curling_stone(colour):
    yield solid(line(9, (-14, -36), (-12, -52), (22, -52)) | slab(22, -42, -30, 5), colour), solid(slab(38, -34, 0, 16), STEEL, (rows(7, -16), SLATE))


@drawing
def star_puck():
    yield solid(slab(27, -24, 0, 9), ORANGE), flat(ellipse(0, -18, 23, 6), light(ORANGE)), flat(scaled(star(0, -18, 9), 1, 0.5, (0, -18)), CHINA)


@drawing
def skating_seal():
    """A seat on runners, for those who can't skate yet."""
    yield solid(line(9, (-84, -5), (70, -5), (88, -18)), STEEL), solid(line(10, (-72, -60), (-92, -160)) | line(13, (-108, -160), (-76, -164)), BUTTER)
    yield solid(slab(78, -66, -10, 26) | ellipse(60, -84, 40, 42), SKY), solid(leaf((22, -40), (-22, -16), 22), behind(SKY))
    yield flat(dots(11, (62, -76), (80, -76)), CREAM), flat(dots(5, (52, -98), (84, -98)) | ellipse(71, -85, 7, 5), INK)


@drawing
def packed_snowball():
    yield solid(circle(0, -24, 24), mix(SNOW, ICE, 0.6)), flat(dots(4, (-8, -32), (7, -22)), CHINA)


@drawing
def snowball_pail_heap():
    yield [solid(circle(x, y, 19), mix(SNOW, ICE, 0.6)) for x, y in ((0, -78), (-19, -60), (19, -60))]


@drawing
def snowball_pail():
    yield solid(tub(42, 33, -58), SEA), flat(snowflake(0, -29, 16), CHINA)


@drawing(variants={"gold": "#F7C548", "silver": STEEL, "bronze": OAK})
def skating_medal(colour):
    yield solid(bent_line(9, (0, -36), (-15, -80), (0, -92), (15, -80), (0, -36)), SKY), solid(circle(0, -22, 22), colour), flat(snowflake(0, -23, 13), CHINA)


@drawing
def foam_hand():
    yield solid(slab(26, -56, -10, 14) | line(17, (-12, -50), (-12, -96)) | line(15, (-22, -30), (-38, -46)) | slab(19, -16, 0, 4), BUTTER), flat(star(2, -33, 12), CORAL)


@drawing(variants={"red": CORAL, "blue": "#5F8FD9"})
def fan_pennant(colour):
    yield solid(line(7, (0, -4), (0, -96)), BIRCH), solid(polygon((2, -98), (70, -74), (2, -48)), colour), flat(snowflake(22, -74, 12), CHINA)


@drawing
def snowflake_biscuit():
    yield solid(blossom(0, -27, 27, 6), CRUST), flat(snowflake(0, -28, 18), CHINA)


@drawing
def roast_chestnuts():
    yield [solid(circle(x, y, 12), WALNUT) for x, y in ((-12, -56), (12, -56), (0, -68))]
    yield solid(polygon((-28, -56), (28, -56), (0, 4), radius=5), CREAM, (columns(8, -12, 4, 20), CORAL))


@drawing
def seal_ball():
    yield solid(circle(0, -30, 30), BUTTER, (rows(18, -30), CORAL)), flat(star(0, -31, 8), CHINA)


@drawing
def rink_bench():
    yield solid(pair(line(14, (128, -84), (134, -7))), CORAL), solid(slab(166, -92, -66, 10), BIRCH, (columns(34, -102, -34, 34, 102), SEA))
