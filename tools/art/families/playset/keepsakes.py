"""What comes from the mall's top floor: photo props, arcade prizes, and pots from the roof garden."""

from kit import *


def _eyes(x, y, gap=10, size=4):
    return [flat(pair(ellipse(x + gap, y, size, size * 1.25), x), INK), flat(dots(size * 0.38, (x - gap + 1, y - 2), (x + gap + 1, y - 2)), CHINA)]


@drawing(variants={"heart": (heart(0, -72, 32), ROSE), "star": (star(0, -72, 31), BUTTER)})
def photo_paddle(look):
    shape, colour = look
    yield flat(line(7, (0, -60), (0, -4)), BIRCH), solid(shape, colour)
    yield _eyes(0, -76, 9, 3.2), flat(line(3, (-5, -67), (0, -64), (5, -67)), INK)


@drawing(variants={"cat": 0, "dog": 1})
def pet_snapshot(is_dog):
    window = slab(46, -96, -24, 2, 0)
    fur, ground = ((AMBER, MINT), (CREAM, LILAC))[is_dog]
    ears = pair(ellipse(29, -54, 10, 20, -15)) if is_dog else pair(polygon((8, -74), (28, -90), (28, -58)))
    yield solid(slab(54, -104, 0, 6, 0), CHINA, rim=(-2, -4)), flat(window, ground)
    yield clipped(window, flat(ellipse(0, -20, 24, 18) | ellipse(0, -56, 29, 24), fur), flat(ears, WALNUT if is_dog else fur),
                  flat(polygon((-10, -76), (10, -76), (2, -96), radius=2), CORAL))
    yield _eyes(0, -58, 12, 3.4), flat(ellipse(0, -50, 4.5, 3), INK), flat(ellipse(0, -42, 4, 5), ROSE)


@drawing(variants={"green": (LEAF, 1), "orange": (ORANGE, 2), "blue": (SKY, 3)})
def plush_monster(look):
    colour, horns = look
    tops = {1: (0,), 2: (-18, 18), 3: (-22, 0, 22)}[horns]
    yield solid(union(*(taper(14, 8, (x, -60), (x * 1.2, -82)) for x in tops)), BUTTER)
    yield solid(rounded(slab(33, -70, -8, 24, 2) | dots(11, (-20, -11), (20, -11), (-35, -34), (35, -34)), 2), colour)
    yield _eyes(1, -46, 13, 5), flat(rounded(ellipse(1, -33, 12, 12) & below(-33), 2), "#7A2B46"), flat(slab(4, -33, -27, 2, 0), CHINA)


@drawing(variants={"pink": PINK, "mint": MINT, "lilac": LILAC})
def pocket_blob(colour):
    yield flat(line(4, (0, -36), (4, -50)), shade(colour)), flat(star(5, -53, 8), BUTTER)
    yield solid(rounded(ellipse(0, -12, 26, 28) & above(0), 7), colour)
    yield _eyes(1, -22, 9, 3.4), flat(line(3, (-3, -13), (1, -10), (5, -13)), INK)


@drawing
def toy_capsule():
    yield solid(circle(0, -34, 34), CORAL, (above(-34), CHINA))
    yield flat(line(6, (-33, -34), (33, -34)), BUTTER), flat(star(0, -17, 9), CREAM)


@drawing
def popcorn_tub():
    yield solid(dots(12, (-17, -56), (0, -60), (17, -56), (-8, -70), (10, -72)), DOUGH)
    yield solid(tub(28, 20, -52, 0, 5), CREAM, (union(*(line(8, (x, -56), (x * 0.7, 4)) for x in (-18, 0, 18))), CHERRY))


@drawing
def honey_pot():
    yield solid(slab(25, -48, 0, 16, 2), AMBER), solid(slab(22, -58, -44, 6), CREAM)
    yield flat(polygon(*around(0, -23, 13, 6), radius=2), BUTTER)


@drawing(variants={"basil": 0, "lavender": 1, "strawberry": 2})
def herb_pot(kind):
    if kind == 1:
        tips = ((-20, -84), (0, -96), (20, -86))
        yield flat(union(*(line(4, (x / 4, -36), (x, y)) for x, y in tips)), PINE), solid(union(*(ellipse(x, y + 6, 7, 17, x / 2) for x, y in tips)), LILAC)
    else:
        yield solid(union(*(leaf((0, -36), polar(0, -36, 46, angle), 22) for angle in (-58, -22, 18, 56))), (LEAF, None, PINE)[kind])
    yield solid(tub(24, 17, -36, 0, 5) | slab(28, -42, -28, 5), (CORAL, BUTTER, SKY)[kind])
    if kind == 2:
        yield flat(blossom(-2, -68, 9), CHINA)


@drawing
def herb_pot_strawberry_heap():
    yield solid(heart(-22, -44, 11) | heart(20, -54, 11), CHERRY)


@drawing
def star_carpet():
    rug = polygon((-290, -76), (290, -76), (316, 0), (-316, 0), radius=12)
    yield solid(rug, BUTTER, (rug.buffer(-8), "#D9566A"), rim=(0, -4))
    yield flat(union(*(scaled(star(x, -40, 34), 1, 0.55, (x, -40)) for x in (-200, 0, 200))), BUTTER)


@drawing
def bistro_table():
    """Its top is 1.6 high."""
    yield solid(pair(line(9, (44, -5), (12, -40), (8, -90), (30, -130))), PLUM)
    yield solid(slab(92, -144, -126, 8) | dots(11, *((x, -127) for x in range(-77, 78, 22))), CREAM, (columns(22, -55, -11, 33, 77), ROSE))


@drawing
def bistro_chair():
    """Its seat is 1 high."""
    yield solid(pair(line(9, (36, -80), (44, -5))) | pair(line(9, (42, -86), (46, -160), (30, -196), (0, -206))), PLUM)
    yield solid(heart(0, -146, 27) | line(7, (-42, -146), (42, -146)), ROSE)
    yield solid(slab(56, -92, -70, 11), BUTTER)
