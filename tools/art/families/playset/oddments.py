"""What people have lost: odd shoes and socks, luggage, hats and old toys."""

from kit import *

from .people._headwear import headwear
from .people.hats import DOME, band, brow, on_the_forehead


def _boot(height):
    return rounded(pillow(-26, -height, 8, 0, 5) | (ellipse(8, -8, 30, 20) & above(0)), 4)


def _eyes(*centres):
    return flat(dots(2.8, *centres), INK)


@drawing
def frog_boot():
    yield solid(_boot(68), LEAF, (below(-8), BUTTER), (above(-58), BUTTER))
    yield solid(dots(7, (12, -29), (26, -26)), CHINA, rim=(-1, -1)), _eyes((13, -29), (27, -26))
    yield flat(line(3, (14, -16), (23, -13), (32, -16)), INK)


@drawing
def cowboy_boot():
    boot = rounded(_boot(74) - ellipse(-4, 2, 9, 9) - circle(-9, -80, 12), 2)
    yield solid(boot, WALNUT, (above(-34), CORAL)), flat(star(-9, -50, 9), CREAM)


@drawing
def roller_skate():
    yield solid(moved(_boot(54), 0, -16), ROSE, (below(-24), CREAM))
    yield flat(union(*(line(3, (-3, y), (7, y)) for y in (-60, -52, -44))), CREAM)
    yield solid(dots(10, (-14, -10), (22, -10)), SEA), flat(dots(3.5, (-14, -11), (22, -11)), CREAM)


@drawing
def flipper():
    yield solid(polygon((-13, 0), (13, 0), (16, -30), (30, -78), (0, -70), (-30, -78), (-16, -30), radius=5), ORANGE)
    yield flat(ellipse(0, -18, 8, 11), shade(ORANGE, 2)), flat(pair(line(3, (6, -40), (13, -62))), light(ORANGE))


@drawing
def glass_slipper():
    yield solid(taper(11, 6, (-26, -28), (-26, -3)), behind(SKY))
    yield solid(blob((-32, -50), (-16, -38), (4, -22), (22, -22), (38, -6), (26, 0), (0, -2), (-16, -20), (-33, -28)), SKY)
    yield solid(blossom(17, -23, 10), PINK, rim=(-1, -2)), shine(SKY, (-25, -38), (-12, -26), width=4)


@drawing
def clown_shoe():
    yield solid(rounded(pillow(-42, -40, -12, 0) | pillow(-30, -22, 20, 0) | circle(22, -21, 23) & above(0), 4), CHERRY,
                (left_of(-6), BUTTER), (below(-7), CREAM))
    yield shine(CHERRY, (10, -30), (20, -36))


SOCKS = {"striped": (CORAL, rows(7, -52, -38, -24)), "dotty": (SEA, dots(4, (-12, -50), (0, -40), (-11, -29), (4, -16))),
         "starry": (PLUM, star(-5, -40, 10)), "hearty": (AMBER, heart(-5, -41, 9))}


@drawing(variants=SOCKS)
def odd_sock(look):
    colour, pattern = look
    yield solid(rounded(bent_line(29, (-6, -80), (-6, -22), (16, -14)) & below(-72), 3), colour,
                (pattern | above(-62), CREAM), (circle(32, -10, 15), BUTTER))


@drawing
def mitten():
    yield solid(ellipse(0, -25, 20, 25) | line(15, (10, -36), (25, -24)), SKY, (star(-2, -25, 9, 6), CREAM))
    yield solid(slab(18, -62, -44, 6), CREAM)


@headwear
def woolly_scarf(worn):
    if worn:
        yield flat(union(*(line(4, (x, 70), (x, 86)) for x in (-15, -7, 1))), BUTTER)
        yield solid(line(25, (-6, 16), (-7, 62)), behind(ROSE), (rows(9, 38, 58), behind(CREAM)))
        yield solid(line(25, (-26, 7), (6, 18), (38, 7)), ROSE, (columns(10, -22, -3, 16, 35), CREAM))
        return
    yield solid(line(21, (2, -104), (14, -80), (17, -32)), behind(ROSE), (rows(9, -76, -56, -36), behind(CREAM)))
    yield flat(union(*(line(4, (x, -16), (x, -2)) for x in (-20, -13, -6))), BUTTER)
    yield solid(line(23, (0, -106), (-11, -80), (-13, -22)), ROSE, (rows(9, -88, -68, -48, -28), CREAM))


@drawing(frames=4, variants={"ladybird": (CHERRY, INK), "sunny": (BUTTER, ORANGE), "dotty": (SEA, CREAM)})
def brolly(colours, frame):
    """From furled to open."""
    cloth, spots = colours
    reach, hem = ((15, -34), (34, -48), (58, -68), (70, -82))[frame]
    yield flat(line(6, (0, -136), (0, -14), (-3, -5), (-11, -3), (-17, -11)), COCOA)
    scallops = union(*(ellipse(reach * x, hem + 2, reach * 0.23, 7) for x in (-0.75, -0.25, 0.25, 0.75)))
    pattern = dots(4 + frame, *((reach * x, hem - (128 + hem) * y) for x, y in ((-0.55, 0.35), (0.05, 0.45), (0.6, 0.3), (-0.2, 0.75), (0.35, 0.72))))
    yield solid(rounded((ellipse(0, hem, reach, 128 + hem) & above(hem)) - scallops, 2), cloth, (pattern, spots))


CASES = {"red": CORAL, "blue": SKY, "brown": WALNUT}


@drawing(variants=CASES)
def suitcase(colour):
    yield flat(slab(72, -66, -10, 6), shade(colour, 2))


def _suitcase_front(colour):
    yield solid(slab(78, -58, 0, 10), colour, (columns(11, -50, 50), DOUGH))
    yield flat(line(6, (-16, -50), (-13, -36), (13, -36), (16, -50)), COCOA)
    yield flat(star(-28, -22, 9), BUTTER), flat(circle(28, -21, 9), MINT)


def _suitcase_lid(colour, frame):
    top = (-81, -104, -132, -146)[frame]
    yield solid(slab(79, top, -56, 10), colour, *([] if frame else [(columns(11, -50, 50), DOUGH)]))
    if frame:
        yield solid(slab(68, top + 10, -60, 7), DOUGH, (columns(8, *range(-54, 60, 18)), PINK))


def _suitcase_carried(colour):
    """On end, and as high as the shut case is where things stand on it."""
    yield flat(line(7, (-18, -78), (-14, -100), (14, -100), (18, -78)), COCOA)
    yield solid(slab(79, -84, 0, 12), colour, (columns(11, -50, 50), DOUGH))
    yield flat(star(-24, -50, 13), BUTTER), flat(circle(22, -30, 13), MINT)


for _name, _colour in CASES.items():
    drawing(lambda colour=_colour: _suitcase_carried(colour), name=f"suitcase-{_name}-carried")
    drawing(lambda colour=_colour: _suitcase_front(colour), name=f"suitcase-{_name}-front")
    drawing(lambda frame, colour=_colour: _suitcase_lid(colour, frame), name=f"suitcase-{_name}-lid", frames=4)


@drawing
def umbrella_barrel():
    yield solid(slab(50, -84, 0, 12, 6), OAK, (columns(3, -24, 0, 24), WALNUT), (rows(9, -66, -20), SLATE))


@drawing
def straw_bale():
    yield solid(slab(80, -86, 0, 16, 3), BUTTER, (columns(6, -40, 40), CORAL))
    yield flat(union(*(line(3, (x - 9, y), (x + 9, y - 2)) for x, y in ((-62, -60), (-10, -66), (12, -44), (-14, -26), (60, -32)))), CRUST)


@headwear
def bowler_hat(worn):
    brim = line(15, (-84, -112), (-60, -103), (2, -101), (64, -103), (88, -112))
    yield on_the_forehead(worn, brim)
    yield solid(ellipse(2, -108, 68, 66) & brow(-100), PLUM, (band(-116, 16), BUTTER), rim=(-6, -2)), solid(brim, PLUM, rim=(-2, -4))
    yield shine(PLUM, (-42, -144), (-22, -160), width=7)


@headwear
def horned_helmet(worn):
    yield on_the_forehead(worn, DOME & brow(-92))
    yield solid(pair(taper(30, 7, (62, -122), (92, -140), (92, -178)), 2), CREAM)
    yield solid(rounded(DOME & brow(-92), 4), STEEL, (band(-102, 20) | columns(16, 2), AMBER))
    yield flat(dots(3.5, *((x, -104) for x in (-50, -24, 2, 28, 54))), CREAM)


@headwear
def propeller_cap(worn):
    yield on_the_forehead(worn, DOME & brow(-94))
    yield flat(line(6, (2, -146), (2, -168)), COCOA)
    yield solid(leaf((2, -170), (-48, -174), 16), CORAL), solid(leaf((2, -170), (52, -166), 16), SEA), flat(circle(2, -170, 6), BUTTER)
    yield solid(rounded(DOME & brow(-94), 4), SKY, (ellipse(2, -92, 54, 59), BUTTER), (ellipse(2, -92, 22, 59), CORAL))


@headwear
def spider_hat(worn):
    """Knitted, with a sock on each of its legs."""
    for side in (-1, 1):
        for index, colour in enumerate((AMBER, PLUM, SEA, CORAL)):
            x, y = 2 + side * (72 + index * 9), -96 - index * 21
            yield solid(line(9, (side * 30, y - 14), (x - side * 14, y - 22), (x, y - 8)), behind(LILAC)), solid(ellipse(x, y - 3, 9, 11), colour)
    yield on_the_forehead(worn, DOME & brow(-94))
    yield solid(circle(2, -172, 15), ROSE), solid(rounded(ellipse(2, -96, 74, 68) & brow(-94), 5), LILAC, (band(-102, 17), MINT))
    yield flat(dots(14, (-12, -134), (26, -134)), CHINA), flat(dots(7, (-10, -133), (28, -133)), INK)


@drawing
def patched_elephant():
    yield solid(pillow(-40, -52, 16, -10, 18) | pillow(-38, -24, -18, 0, 6) | pillow(-8, -24, 12, 0, 6), LILAC, (pillow(-33, -42, -17, -26, 3), BUTTER))
    yield solid(circle(16, -52, 22) | taper(17, 10, (28, -48), (44, -38), (52, -54)), LILAC)
    yield solid(ellipse(-2, -53, 13, 18), PINK), _eyes((23, -57))


@drawing
def lost_kite():
    yield flat(line(3, (0, -36), (-7, -20), (5, -2)), COCOA), flat(dots(6, (-6, -22), (3, -7)), ROSE)
    yield solid(polygon((0, -118), (36, -86), (0, -30), (-36, -86)), CORAL, (left_of(0) & above(-86) | right_of(0) & below(-86), BUTTER))


@drawing
def bicycle_horn():
    yield solid(polygon((-14, -26), (14, -28), (38, -44), (38, 0), (14, -16), (-14, -18), radius=3), BUTTER)
    yield solid(ellipse(-26, -22, 19, 17), CHERRY), shine(CHERRY, (-35, -27), (-28, -32), width=4)


@drawing
def clockwork_mouse():
    yield flat(line(4, (-26, -8), (-38, -12), (-42, -26)), ROSE)
    yield solid(line(5, (-8, -30), (-8, -44)) | ring(-16, -48, 6, 5) | ring(0, -48, 6, 5), AMBER, rim=(-1, -1))
    yield solid(blob((-30, -4), (-22, -30), (6, -32), (36, -8), (10, 0)), STEEL), solid(circle(12, -32, 10), PINK)
    yield _eyes((21, -16)), flat(circle(36, -8, 4), ROSE)


@drawing(frames=3)
def snow_globe(frame):
    yield solid(circle(0, -42, 30), GLASS, (below(-26), CHINA)), flat(polygon((0, -60), (14, -26), (-14, -26), radius=2), PINE)
    if frame:
        yield flat(dots(3, *around(0, -44, 14 + frame * 4, 7, frame * 25)), CHINA)
    yield solid(tub(21, 27, -16, radius=4), CORAL), shine(GLASS, (-20, -50), (-12, -61), width=4)


@drawing(frames=3)
def chattering_teeth(frame):
    yield solid(pair(ellipse(13, -5, 11, 5)), ORANGE)
    yield solid(slab(26, -28, -8, 7), ROSE, (above(-20), CHINA), (columns(3, -13, 0, 13) & above(-20), PINK))
    upper = [solid(slab(27, -52, -29, 8), ROSE, (below(-39), CHINA), (columns(3, -13, 0, 13) & below(-39), PINK), rim=(-1, -2)),
             flat(dots(8, (-9, -56), (9, -56)), CHINA), _eyes((-7, -56), (11, -56))]
    yield turned(upper, -14 * frame, about=(-24, -28))


@drawing(frames=3)
def concertina(frame):
    half = (20, 28, 36)[frame]
    yield solid(slab(half, -48, -6, 3), CREAM, (columns(half / 5, *(half * x for x in (-0.6, -0.2, 0.2, 0.6))), CORAL))
    yield solid(pair(pillow(half - 2, -54, half + 14, 0, 6)), SEA), flat(pair(dots(2.6, *((half + 6, y) for y in (-40, -29, -18)))), CREAM)


@headwear
def magnifier(worn):
    """Held before an eye, it makes that eye huge."""
    if worn:
        yield solid(line(13, (64, -14), (88, 22)), CORAL), solid(circle(42, -47, 41), AMBER), flat(circle(42, -48, 33), GLASS)
        yield flat(ellipse(43, -48, 22, 27), INK), flat(ellipse(43, -48, 18, 23) & below(-44), OAK)
        yield flat(circle(51, -60, 8) | circle(34, -35, 4), CHINA)
        return
    yield solid(line(11, (0, -5), (0, -34)), CORAL), solid(circle(0, -54, 25), AMBER), flat(circle(0, -55, 18), GLASS)
    yield flat(line(4, (-10, -58), (-4, -66)), CHINA)


@drawing
def racket():
    head = ellipse(0, -80, 29, 36)
    yield flat(head & (columns(3, -14, 0, 14) | rows(3, -101, -87, -73, -59)), CHINA)
    yield solid((head - head.buffer(-7)) | line(9, (0, -46), (0, -10)), SEA, rim=(-1, -2)), solid(slab(7, -30, 0, 4), ORANGE)


@drawing
def old_trophy():
    yield solid(pair(ring(25, -54, 11, 5)), AMBER, rim=(-1, -1))
    yield solid(rounded(ellipse(0, -70, 26, 40) & below(-70), 3) | slab(6, -36, -10, 2), BUTTER), flat(star(0, -54, 9), CREAM)
    yield solid(slab(20, -15, 0, 4), PLUM)


@drawing(frames=4)
def gramophone(frame):
    horn = [solid(taper(10, 22, (-26, -44), (-34, -76), (-12, -100)) | polygon((-24, -104), (22, -150), (46, -84), (-14, -84)), BUTTER),
            solid(ellipse(34, -117, 17, 39, -20), AMBER), flat(ellipse(33, -116, 8, 21, -20), WALNUT)]
    yield scaled(horn, (1, 1.04, 1, 1.08)[frame], about=(-26, -44))
    yield flat(slab(34, -48, -40, 3, 0), INK), flat(circle((0, -18, 4, 20)[frame], -45, 3), CREAM)
    yield solid(slab(44, -41, 0, 7), CORAL), flat(heart(0, -23, 10), CREAM)
