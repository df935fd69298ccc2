"""Buildings and playthings that fill plots or stand between them. None of them has a door."""

from ._globe import *


@map_drawing
def barn():
    yield ground_shadow(290)
    yield moved(_silo(), 112, 0)
    eaves = ((-116, -104), (-84, -178), (-14, -214), (56, -178), (88, -104))
    yield solid(polygon((-112, 0), *eaves, (84, 0), radius=5), "#D9705F", (columns(4, *range(-86, 80, 36)), "#C9604F"),
                rim=(-8, -1))
    yield solid(bent_line(17, *eaves), CREAM)
    yield flat(circle(-14, -148, 27), CREAM)
    yield flat(circle(-14, -148, 20), COCOA)
    yield flat(circle(-14, -148, 20) & below(-146), BUTTER)
    yield _stable_window(-14, -72)
    yield solid(pillow(-134, -36, -74, 6, 9), SAND, (columns(4, -116, -92), shade(SAND)))


def _silo():
    yield solid(slab(36, -190, 0, 6), "#D9D3E6", (rows(6, -50, -100, -150), "#BDB3D4"), rim=(-7, -1))
    yield solid(rounded(ellipse(0, -186, 42, 42) & above(-184), 5), ROOF_BLUE)


def _stable_window(x, y):
    """A cow looks out of it."""
    frame = [flat(slab(46, -36, 30, 12), CREAM), flat(slab(38, -28, 22, 8), COCOA)]
    cow = [solid(pair(ellipse(27, -10, 11, 7)), PINK), flat(pair(line(6, (12, -18), (16, -28))), BUTTER),
           solid(ellipse(0, 4, 23, 26), CHINA, (circle(-15, -10, 14), SLATE)), solid(ellipse(2, 23, 22, 14), PINK),
           flat(dots(3.2, (-5, 3), (12, 3)) | dots(2.4, (-4, 22), (9, 22)), INK)]
    return moved(frame + cow, x, y)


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
    yield solid(line(15, (-30, -122), (6, -120), (44, -122)), SNOW)


@map_drawing
def campfire():
    yield ground_shadow(80)
    yield flat(blob((0, -74), (22, -38), (18, -14), (-18, -14), (-23, -38)), CORAL)
    yield typed("Glow", flat(blob((1, -52), (12, -28), (0, -14), (-12, -28)), BUTTER))
    yield solid(pair(line(13, (-30, -6), (26, -17))), WALNUT)


@map_drawing
def market_stall():
    yield ground_shadow(210)
    yield solid(pair(line(8, (80, -40), (80, -130))), CREAM)
    for x, colour in ((-52, CHERRY), (0, BUTTER), (52, LILAC)):
        yield solid(dots(11, (x - 11, -58), (x + 11, -58), (x, -73)), colour)
    yield solid(slab(90, -52, 0, 7), BIRCH, (columns(4, -28, 28), shade(BIRCH)))
    yield solid(slab(98, -58, -44, 6), OAK)
    awning = tub(84, 105, -158, -118) | dots(15, *((x, -118) for x in range(-90, 91, 30)))
    yield solid(awning, CREAM, (columns(30, -90, -30, 30, 90), SEA))


@map_drawing
def slide():
    yield ground_shadow(190)
    yield solid(union(*(line(7, (-78, y), (-44, y)) for y in (-24, -48, -72))), CREAM)
    yield solid(line(9, (-80, -4), (-78, -124)) | line(9, (-42, -4), (-44, -124)), PLUM)
    yield solid(line(17, (-42, -96), (-8, -82), (36, -24), (84, -12)) | line(15, (-80, -96), (-42, -96)), BUTTER)
    yield solid(polygon((-98, -120), (-61, -158), (-24, -120), radius=7), CORAL)
