"""Buildings and playthings between the houses. They have no door, and what has a roof is pale."""

from ._globe import *


@map_drawing
def scarecrow():
    yield ground_shadow(70)
    yield solid(line(9, (0, -4), (0, -70)), WALNUT)
    yield flat(pair(union(*(line(5, (46, -84), (64, y)) for y in (-94, -84, -74)))), SAND)
    yield solid(line(19, (-44, -84), (44, -84)) | tub(19, 26, -92, -38), SKY, (pillow(3, -64, 18, -49, 3), CORAL))
    yield solid(circle(0, -112, 22), DOUGH)
    yield flat(dots(3, (-5, -113), (11, -113)) | line(3, (-4, -104), (3, -101), (10, -104)), INK)
    yield solid(tub(13, 20, -152, -126) | slab(36, -132, -122, 5), OAK, (rows(6, -136), CORAL))


@map_drawing
def chalet():
    return pale(_chalet())


def _chalet():
    yield ground_shadow(250)
    yield solid(pillow(44, -214, 76, -130, 4), BRICK)
    yield solid(pillow(38, -224, 82, -206, 8), SNOW)
    walls = polygon((-98, 0), (-98, -104), (0, -186), (98, -104), (98, 0), radius=5)
    yield solid(walls, OAK, (rows(4, *range(-150, 0, 22)), shade(OAK, 0.6)), rim=(-8, -1))
    yield solid(bent_line(20, (-118, -92), (0, -190), (118, -92)), WALNUT)
    yield solid(bent_line(24, (-120, -106), (0, -205), (120, -106)), SNOW)
    yield window(-2, -126, 14, 14, 12)
    for x in (-48, 42):
        yield solid(pillow(x - 39, -80, x + 39, -36, 6), SEA)
        yield window(x, -58, 17, 20)
    yield flat(blob((-124, 8), (-84, -14), (-20, -4), (70, -14), (124, 8), (0, 16)), SNOW)


@map_drawing
def tent():
    yield ground_shadow(200)
    yield solid(polygon((-34, -122), (44, -122), (108, 0), (-34, 0), radius=8), ORANGE)
    yield solid(polygon((-100, 0), (-34, -130), (34, 0), radius=8), AMBER)
    yield flat(line(4, (-34, -108), (-34, -10)), ORANGE)
    yield solid(line(15, (-30, -122), (6, -120), (44, -122)), BUTTER)


@map_drawing
def campfire():
    yield ground_shadow(80)
    yield flat(blob((0, -74), (22, -38), (18, -14), (-18, -14), (-23, -38)), CORAL)
    yield typed("Glow", flat(blob((1, -52), (12, -28), (0, -14), (-12, -28)), BUTTER))
    yield solid(pair(line(13, (-30, -6), (26, -17))), WALNUT)


@map_drawing(variants={"pink": ("#F6C9C4", LEAF), "butter": (DOUGH, CORAL), "mint": ("#C5E3D2", PLUM)})
def cottage(colours):
    wall, roof = colours
    return pale([ground_shadow(170), solid(pillow(30, -168, 52, -110, 3), BRICK), solid(slab(68, -100, 0, 5), wall, rim=(-6, -1)),
                 solid(tub(46, 86, -152, -90), roof), window(-31, -50, 14, 17, 7), window(27, -50, 14, 17, 7)], 0.36)


@map_drawing(variants={"rose": ROSE, "sky": SKY})
def town_house(colour):
    gable = slab(60, -160, 0, 5) | slab(40, -184, -100, 5) | circle(0, -186, 22)
    return pale([ground_shadow(150), solid(gable, colour, rim=(-6, -1)),
                 [window(x, y, 11, 16, 6) for x in (-27, 23) for y in (-122, -56)]], 0.5)


@map_drawing(variants={"coral": CORAL, "sea": SEA})
def beach_hut(colour):
    walls = polygon((-48, 0), (-48, -88), (0, -122), (48, -88), (48, 0))
    return pale([ground_shadow(120), solid(walls, CREAM, (columns(16, -32, 0, 32), colour), rim=(-5, -1)),
                 solid(bent_line(14, (-58, -84), (0, -126), (58, -84)), colour), window(0, -62, 13, 13, 12)], 0.36)
