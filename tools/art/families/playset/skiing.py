"""What slides down a hill, what is made of snow, and what is found in a mountain lodge."""

from kit import *

from ._snow import *
from ._trimmings import small_face
from ._vessels import front, liquid_top, opening

SNOW_WHITE = "#E2F1FF"  # Bluer than the ground, to be seen on it.


def _skis(colour, pole):
    def ski(y, x):
        return moved(line(15, (-118, -8), (-40, -8), (50, -8), (96, -12), (122, -36)), x, y)

    yield solid(ski(-15, 12), behind(colour), (columns(12, 84, 106), behind(BUTTER)))
    yield pole
    yield solid(ski(0, 0), colour, (columns(12, 72, 94), BUTTER))
    yield solid(pillow(-44, -24, 44, -12, 5), SLATE)


@drawing(variants={"red": CHERRY, "violet": PLUM})
def skis(colour):
    yield _skis(colour, (
        flat(line(6, (-84, -22), (-72, -118)) | ellipse(-82, -38, 14, 4), SLATE),
        solid(line(13, (-74, -104), (-71, -126)), BUTTER)))


@drawing(variants={"red": CHERRY, "violet": PLUM})
def carried_skis(colour):
    """With the pole along them."""
    yield _skis(colour, (
        flat(line(6, (-96, -38), (60, -38)) | ellipse(-80, -38, 4, 14), SLATE),
        solid(line(13, (46, -38), (68, -38)), BUTTER)))


@drawing
def snowboard():
    board = ellipse(0, -17, 60, 17) | pair(ellipse(72, -20, 48, 18, -10))
    yield solid(rounded(board, 6), SEA, (pair(scaled(star(86, -24, 20), 1, 0.55, about=(0, -24))), BUTTER),
                (columns(70, 0), ORANGE))


@drawing
def wooden_sledge():
    runner = line(12, (-100, -6), (-20, -6), (60, -6), (104, -22), (110, -62), (86, -76), (76, -58))
    yield solid(moved(runner, -12, -9), behind(CHERRY))
    yield solid(line(13, (-62, -8), (-54, -56)) | line(13, (42, -8), (34, -56)), WALNUT)
    yield solid(line(13, (-86, -60), (-102, -128)) | line(17, (-104, -124), (-72, -112)), OAK)
    yield solid(pillow(-98, -68, 78, -48, 9), BIRCH, (columns(4, -44, 10), OAK))
    yield solid(runner, CHERRY), solid(circle(112, -34, 11), GOLD), flat(line(3, (108, -30), (116, -30)), WALNUT)


def _tube():
    return solid(slab(100, -62, 0, 31, 3), PINK, (pair(ellipse(60, -30, 13, 50)) | columns(24, 0), CREAM))


@drawing
def snow_tube():
    yield _tube(), flat(ellipse(0, -53, 58, 8), shade(ROSE)), shine(PINK, (-88, -34), (-82, -46), (-74, -50))


@drawing
def snow_tube_front():
    """Before whoever sits in it."""
    yield clipped(below(-53) - ellipse(0, -53, 58, 8), _tube())


@drawing(frames=4)
def rocket_sledge(frame):
    """Frame 0 is off; on the others it burns."""
    if frame:
        reach = (0, 54, 76, 64)[frame]
        yield typed("Glow", flat(leaf((-96, -46), (-112 - reach, -44 - frame * 2), 44), ORANGE),
                    flat(leaf((-96, -46), (-106 - reach * 0.6, -46), 24), LAMPLIGHT))
    yield solid(line(10, (-88, -5), (0, -5), (76, -5), (108, -22)) | line(9, (-50, -6), (-44, -30))
                | line(9, (46, -6), (40, -30)), SLATE)
    yield solid(polygon((-112, -68), (-84, -58), (-84, -32), (-112, -22)), STEEL)
    yield solid(polygon((-100, -122), (-72, -116), (-40, -64), (-88, -60), radius=8), CHERRY)
    hull = blob((-92, -46), (-76, -70), (0, -72), (70, -72), (122, -48), (74, -22), (0, -18), (-76, -22))
    yield solid(hull, BUTTER, (circle(134, -48, 54), CHERRY))
    yield flat(circle(-58, -47, 15), CREAM), flat(circle(-58, -47, 10), LEAF if frame else CORAL)
    yield flat(star(44, -47, 12), CHERRY)


@drawing(variants={"red": CORAL, "blue": SKY})
def slalom_flag(colour):
    yield solid(polygon((0, -130), (62, -106), (0, -80), radius=5), colour, (circle(20, -105, 8), CREAM))
    yield solid(line(9, (0, -6), (0, -132)), CREAM, (rows(12, -28, -56), colour), rim=(-2, -1)), snow(ellipse(0, -7, 22, 8), 4)


@drawing
def snowball():
    yield solid(circle(0, -24, 24), SNOW_WHITE, rim=(-4, -7)), flat(dots(3, (-9, -32), (6, -22)), SNOW_SHADE)


@drawing
def snowball_tub_heap():
    for x, y in ((-46, 0), (0, 0), (46, 0), (-23, -38), (23, -38), (0, -76)):
        yield moved(snowball(), x, y - 20)


@drawing
def snowball_tub():
    yield solid(tub(82, 70, -36, radius=8), SEA, (rows(7, -20), MINT))


def _snow_body(radius_x, radius_y):
    return solid(ellipse(0, -radius_y, radius_x, radius_y), SNOW_WHITE, rim=(-7, -10))


@drawing
def snowman_base():
    yield _snow_body(62, 52), flat(dots(6.5, (10, -70), (12, -44)), SLATE)


@drawing
def snowman_chest():
    yield flat(pair(line(7, (36, -44), (66, -58), (78, -84)) | line(6, (64, -57), (86, -58))), WALNUT)
    yield _snow_body(48, 40), flat(dots(5.5, (9, -46), (10, -24)), SLATE)
    yield solid(line(16, (-30, -70), (0, -64), (30, -70)) | line(16, (-20, -64), (-26, -30)), PLUM, (rows(6, -48, -36), BUTTER))


@drawing
def snowman_head():
    yield _snow_body(42, 38), small_face(4, -44, 1.25), solid(taper(12, 4, (8, -39), (44, -42)), ORANGE)


@drawing
def snow_shovel():
    yield solid(line(9, (0, -40), (0, -122)), BIRCH), solid(ring(0, -134, 13, 8), CHERRY)
    yield solid(tub(26, 36, -54, radius=9), CHERRY)
    yield flat(line(4, (-11, -38), (-13, -16)) | line(4, (11, -38), (13, -16)), shade(CHERRY))


@drawing
def snowshoe():
    frame = ellipse(8, -19, 42, 19) | taper(20, 9, (-20, -19), (-54, -19))
    yield solid(frame, OAK), flat(frame.buffer(-7), DOUGH)
    yield flat(frame.buffer(-7) & (columns(3, -14, 2, 18, 34) | rows(3, -19)), OAK)
    yield solid(pillow(0, -42, 18, 0, 7), SEA)


@drawing
def icicle():
    yield solid(taper(28, 7, (0, -15), (0, -90)), DEEP_ICE, rim=(-6, -3)), flat(line(4, (-5, -20), (-3, -46)), CHINA)


@drawing
def ice_fishing_rod():
    yield flat(line(3, (52, -108), (54, -50)), SLATE), solid(circle(54, -46, 10), CHERRY, (below(-46), CREAM))
    yield solid(taper(9, 5, (-24, -6), (4, -76), (52, -108)), OAK), solid(line(13, (-24, -7), (-17, -30)), SEA)
    yield solid(circle(-4, -38, 10), GOLD)


@drawing(name="fish-crate", variants={name: name for name in CRATES})
def fish_crate(name):
    return crate(*CRATES[name])


@drawing
def bubbly_ice():
    """It is stretched around a thing, so all marks keep within 22 of the corners."""
    yield solid(slab(45, -90, 0, 21, 0), "#BDEDE6", rim=(-4, -6))


@drawing
def bubbly_ice_front():
    yield flat(slab(45, -90, 0, 21, 0), GLASS, 0.3)
    yield flat(ring(-31, -76, 5, 3) | ring(31, -15, 4, 3) | circle(-31, -14, 3) | flake(31, -77, 8), CHINA)


@drawing
def speck_flake():
    yield flat(flake(0, 0, 13), TINTABLE)


@drawing
def mountain_flask():
    yield solid(slab(21, -70, 0, 9), CHERRY, (columns(6, -9, 9) | rows(6, -18, -42), PINE))
    yield solid(tub(16, 21, -92, -66, 6), CREAM)


@drawing
def cowbell():
    yield solid(ring(0, -64, 13, 9), CHERRY), solid(circle(4, -8, 8), WALNUT)
    yield solid(tub(19, 30, -56, -10, 9), GOLD, (blossom(0, -34, 11), CREAM))


@drawing
def ski_trophy():
    yield solid(pair(ring(29, -66, 12, 6)), behind(GOLD))
    yield solid(ellipse(0, -84, 30, 48) & below(-84) | slab(6, -40, -14, 3), GOLD)
    yield flat(flake(0, -63, 12), CREAM), solid(slab(24, -18, 0, 5), PLUM)


@drawing(variants={"red": CHERRY, "green": PINE, "blue": SKY})
def lodge_mug(colour):
    yield solid(ring(29, -36, 16, 9), behind(colour)), solid(rounded(slab(31, -130, 0, 14, 2) & below(-64), 2), colour)
    yield opening(30.5, -64, colour), flat(flake(-1, -31, 15), CREAM)


@drawing(variants={"red": CHERRY, "green": PINE, "blue": SKY}, name="lodge-mug-{}-front")
def lodge_mug_front(colour):
    return front(lodge_mug(colour), 30.5, -64)


@drawing
def lodge_mug_liquid():
    return liquid_top(30.5, -64)


@drawing
def marshmallow_stick():
    yield solid(line(6, (0, -4), (0, -104)), OAK, rim=(-2, -1))
    yield [solid(slab(16, y - 24, y, 8), colour) for y, colour in ((-42, PINK), (-68, CHINA))]


@drawing
def cheese_wheel():
    wheel = circle(0, -38, 38) - polygon((2, -38), (50, -76), (56, -30), radius=0)
    yield solid(rounded(wheel, 3), ORANGE), flat(rounded(wheel & circle(0, -39, 30), 2), BUTTER)
    yield flat(dots(5, (-13, -50), (-12, -28), (9, -21)), shade(BUTTER))


@drawing
def fondue_pot():
    yield flat(line(4, (-8, -56), (-30, -98)) | line(4, (10, -56), (28, -100)), STEEL), flat(circle(-30, -98, 6), SEA)
    yield flat(circle(28, -100, 6), PLUM)
    yield solid(pair(line(6, (22, -24), (32, -3))), SLATE), solid(line(11, (30, -48), (62, -54)), WALNUT)
    yield solid(slab(40, -62, -18, 16), CHERRY, (heart(0, -36, 10), CREAM))
    yield solid(rounded(ellipse(0, -62, 38, 9) | line(11, (-22, -60), (-22, -46)), 2), BUTTER)


@drawing
def apple_strudel():
    yield solid(slab(42, -36, 0, 17), CRUST, (turned(columns(6, -20, 0, 20), 14) & above(-14), CHERRY))
    yield flat(dots(3, (-26, -28), (-6, -30), (14, -29), (31, -25)), CHINA)


@drawing
def lodge_log():
    yield solid(slab(46, -34, 0, 14), WALNUT), flat(line(3, (-32, -22), (0, -23)) | line(3, (-18, -12), (12, -12)), shade(WALNUT))
    yield flat(ellipse(34, -17, 13, 16), BIRCH), flat(ellipse(34, -17, 7, 9) - ellipse(34, -17, 4, 6), OAK)


@drawing(variants={"red": (CHERRY, star), "gold": (GOLD, heart), "violet": (LILAC, flake), "pink": (PINK, blossom)})
def tree_bauble(look):
    colour, mark = look
    yield flat(ring(0, -62, 6, 3.5), GOLD), solid(slab(8, -57, -44, 3), GOLD)
    yield solid(circle(0, -25, 25), colour), flat(mark(0, -26, 12), CREAM)


@drawing
def sugar_cane():
    cane = line(14, (10, -7), (10, -36), (9, -60), (-4, -72), (-17, -62), (-18, -52))
    yield solid(cane, CHINA, (turned(rows(8, *range(-90, 10, 17)), -24), CHERRY))


@drawing
def log_stool():
    yield solid(slab(58, -88, 0, 14), WALNUT)
    yield flat(line(4, (-30, -58), (-32, -24)) | line(4, (22, -48), (23, -18)), shade(WALNUT))
    yield solid(slab(64, -98, -72, 13), CHERRY, (columns(10, -40, -14, 14, 40), CREAM))


@drawing
def lodge_rug():
    rug = ellipse(0, -36, 190, 36)
    yield solid(rug, CHERRY, (rug.buffer(-9) - rug.buffer(-15), CREAM), rim=(-2, -4))
    yield flat(union(*(scaled(flake(x, -37, 26), 1, 0.5, about=(0, -37)) for x in (-96, 0, 96))), CREAM)


@drawing
def lodge_barrel():
    yield flat(ellipse(0, -104, 58, 12), BIRCH), flat(ellipse(0, -104, 50, 8), mix(COCOA, INK, 0.5))


@drawing
def lodge_barrel_front():
    staves = slab(64, -150, 0, 14, 7) & below(-104) - ellipse(0, -106, 56, 10)
    yield solid(staves, OAK, (columns(3, -32, 0, 32), WALNUT), (rows(11, -82, -22), SEA))
    yield flat(line(5, (-22, -52), (20, -52)) | union(*(line(4, (x, -62), (x - 3, -52), (x, -42)) for x in (-9, 1))), CREAM)
    yield flat(polygon((10, -64), (32, -52), (10, -40)) | polygon((-18, -52), (-32, -63), (-32, -41), radius=2), CREAM)
