"""The suburb's houses."""

from ..plants import bush
from ._house import *


@house(door=(2, 30, 112, SEA))
def home():
    return scaled(_home(), 0.82)


def _home():
    yield ground_shadow(340)
    yield solid(pillow(59, -362, 101, -250, 5), BRICK)
    yield solid(pillow(52, -376, 108, -356, 7), CREAM)
    bricks = union(*(line(8, (x, y), (x + 17, y)) for x, y in (
        (-140, -166), (-122, -150), (-62, -164), (44, -166), (112, -160), (122, -22), (62, -16), (-136, -18))))
    yield walls(slab(152, -200, 20, 12, 2) & above(0), "#DB7A62", (bricks, "#C4614F"))
    yield flat(box(-150, -196, 150, -176), shade("#DB7A62"))
    roof = polygon((-192, -188), (-118, -326), (118, -326), (192, -188), radius=14)
    for row, colour in enumerate((ROOF_BLUE, "#6A9DB8", "#78AAC4")):
        y, reach, count = -204 - 42 * row, 162 - 22 * row, 9 - row
        tiles = dots(23, *((-reach + 2 * reach * index / (count - 1), y) for index in range(count)))
        yield solid(rounded(tiles | (roof & above(y)), 2), colour, rim=(-1, -7))
    yield solid(slab(128, -336, -314, 11), "#8CBFCF")
    yield badge(0, -262, 33, flat(heart(0, 0, 21), ROSE))
    for x in (-108, 100):
        yield window(x, -104, 24, 30)
        yield flat(dots(8, (x - 20, -70), (x, -73), (x + 20, -70)), ROSE if x < 0 else LILAC)
        yield solid(pillow(x - 35, -68, x + 35, -50, 6), BIRCH)
    yield moved(scaled(bush(FOLIAGE), 0.62), 160, 6)


@house(door=(0, 27, 88, CORAL))
def school():
    """A bell tower, and a pencil for a chimney."""
    yield ground_shadow(300)
    pencil = [solid(polygon((-15, -70), (0, -106), (15, -70), radius=2), DOUGH, (above(-92), SLATE)),
              solid(slab(15, -72, 0, 2), ROSE, (columns(8, 0), PINK))]
    yield moved(turned(pencil, 10), 86, -168)
    yield walls(slab(134, -140, 0, 5), "#F8C777", (rows(22, -10), AMBER))
    yield solid(tub(112, 150, -190, -130), SEA)
    yield walls(slab(46, -262, 0, 5), "#FBD894")
    yield solid(polygon((-64, -252), (0, -318), (64, -252), radius=7), SEA)
    yield flat(pillow(-27, -246, 27, -160, 26) & above(-186), PLUM)
    yield solid(rounded(circle(0, -220, 14) | tub(14, 22, -220, -197, 2), 2) | circle(0, -195, 6), BUTTER)
    yield badge(0, -138, 29, solid(pair(polygon((2, -11), (20, -15), (20, 10), (2, 14), radius=3)), CORAL))
    for x in (-94, 88):
        yield window(x, -78, 24, 27)


@house(door=(58, 25, 88, PLUM))
def pet_shop():
    """A kennel's roof with a cat's ears, and a bone."""
    yield ground_shadow(250)
    yield solid(pair(polygon((34, -184), (88, -218), (96, -140), radius=8)), ORANGE,
                (pair(polygon((58, -182), (81, -198), (84, -164))), PINK))
    yield walls(rounded((ellipse(0, -116, 112, 84) | slab(110, -120, 10)) & above(0), 5), MINT, (above(-128), ORANGE))
    yield badge(0, -166, 29, flat(ellipse(0, 7, 12, 9) | dots(5.5, (-15, -4), (-6, -13), (6, -13), (15, -4)), WALNUT))
    puppy = [solid(ellipse(-46, -24, 22, 22) | circle(-46, -56, 22), CHINA), solid(pair(ellipse(-24, -54, 8, 17, -15), -46), OAK),
             flat(dots(3, (-53, -60), (-37, -60)) | ellipse(-45, -50, 5, 3.5), INK)]
    yield shop_window(-92, -96, -2, -26, puppy)
    yield awning(-120, 120, -136, -110, SEA, 9)
    yield solid(line(9, (-104, 2), (-70, 2)) | dots(7, (-107, -3), (-107, 7), (-67, -3), (-67, 7)), CREAM)


@house(door=(-52, 27, 92, SKY))
def post_office():
    """Its gable is an envelope; a letterbox and parcels stand before it."""
    yield ground_shadow(290)
    yield walls(slab(120, -160, 0, 5), BUTTER, (rows(20, -10), AMBER))
    yield solid(slab(96, -282, -160, 12), CHINA)
    yield flat(bent_line(6, (-86, -272), (0, -208), (86, -272)) | pair(line(5, (86, -178), (34, -232))), shade(CHINA))
    yield solid(heart(0, -212, 22), CORAL)
    yield solid(slab(136, -176, -142, 12), CREAM, (turned(columns(20, -120, -40, 40, 120), 25, (0, -159)), CORAL),
                (turned(columns(20, -80, 0, 80), 25, (0, -159)), SKY))
    yield window(44, -92, 36, 24)
    yield solid(pillow(96, -92, 142, 30, 22) & above(8), CORAL)
    yield flat(line(6, (108, -62), (128, -62)), INK)
    yield solid(pillow(20, -34, 72, 8, 5), BIRCH, (columns(8, 46) | rows(7, -14), ROSE))


@house(door=(0, 26, 78, SEA))
def studio():
    """A face under a painter's beret."""
    yield ground_shadow(240)
    brush = [solid(taper(9, 14, (0, 0), (0, -130)), OAK), solid(slab(10, -146, -126, 3), STEEL),
             solid(leaf((0, -142), (4, -192), 28), SEA)]
    yield moved(turned(brush, 7), 104, 0)
    splashes = [(circle(x, y, size), colour) for x, y, size, colour in (
        (-82, -24, 17, BUTTER), (-66, -6, 11, SKY), (70, -16, 15, LILAC))]
    yield walls(slab(100, -176, 40, 46, 4) & above(0), PINK, *splashes)
    for x in (-46, 42):
        yield shop_window(x - 17, -130, x + 17, -94, flat(circle(x + 3, -109, 10), PLUM))
    yield flat(pair(ellipse(70, -76, 14, 10), -2), ROSE)
    yield solid(ellipse(-8, -178, 112, 34, -6) | line(11, (-14, -206), (-10, -222)), PLUM)
    yield flat(star(-56, -176, 15), BUTTER)
