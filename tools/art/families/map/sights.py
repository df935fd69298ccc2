"""What stands and lies between the houses. None of it has a door."""

from ._globe import *


def _pool(colour, bank):
    return [flat(ellipse(0, -44, 156, 56), bank), flat(ellipse(0, -46, 141, 46), colour),
            flat(ellipse(-5, -50, 120, 34), mix(colour, SNOW, 0.22))]


@map_drawing
def pond():
    yield _pool(WATER, PATH)
    yield flat(union(*(line(4, (x - 14, y), (x, y + 4), (x + 14, y)) for x, y in ((-84, -40), (70, -66), (40, -24)))), CHINA)
    for x, height in ((122, 62), (136, 78), (150, 56)):
        yield flat(line(4, (x, -24), (x, -24 - height)), PINE)
        yield flat(line(9, (x, -12 - height), (x, -28 - height)), WALNUT)


@map_drawing
def ice_rink():
    yield _pool("#B5DFF0", SNOW)
    yield flat(line(4, (-96, -46), (-40, -28), (30, -34)) | line(4, (20, -70), (66, -66), (98, -50)), SNOW)


@map_drawing
def sailing_boat():
    yield solid(line(6, (0, -20), (0, -124)), WALNUT)
    yield solid(polygon((6, -126), (58, -36), (6, -36)), CREAM)
    yield solid(polygon((-6, -112), (-6, -36), (-44, -36)), AMBER)
    yield solid(polygon((-54, -28), (58, -28), (38, 0), (-36, 0), radius=6), CORAL, (rows(5, -19), CREAM))


@map_drawing
def windmill():
    yield ground_shadow(190)
    yield solid(tub(50, 80, -220), "#F7E6CE", (rows(16, -60, -130), "#F3CDB5"), rim=(-9, -2))
    yield solid(rounded(ellipse(0, -212, 64, 68) & above(-208), 7), "#EBB5A8")
    yield window(0, -96, 12, 15)


@map_drawing
def windmill_sails():
    """Its pivot is the hub."""
    for angle in range(0, 360, 90):
        yield turned([flat(pillow(0, -150, 42, -38, 7), CHINA), flat(rows(3, -122, -94, -66) & box(0, -150, 42, 0), BIRCH),
                      flat(line(8, (0, 0), (0, -152)), OAK)], angle)
    yield flat(circle(0, 0, 14), WALNUT)


@map_drawing
def haystack():
    yield ground_shadow(130)
    yield solid(rounded(ellipse(0, 0, 66, 104) & above(0), 8), SAND)
    yield flat(line(4, (-28, -56), (-34, -34)) | line(4, (6, -80), (8, -60)) | line(4, (26, -42), (30, -22)), shade(SAND))


@map_drawing
def fountain():
    yield ground_shadow(200)
    yield solid(slab(11, -100, -30, 4) | rounded(ellipse(0, -104, 50, 26) & below(-104), 4), STONE)
    yield flat(ellipse(0, -42, 92, 14), WATER)
    yield solid(tub(104, 90, -40), STONE, (dots(7, (-56, -21), (0, -21), (56, -21)), LILAC))


@map_drawing(frames=3)
def fountain_water(frame):
    jet = line(9, (0, -106), (0, -150 - 4 * frame)) | pair(line(7, (0, -140), (30, -166 - 3 * frame), (58, -128)))
    yield flat(jet | pair(dots(5, (64 + frame, -112 + 10 * frame), (69 + frame, -82 + 10 * frame))), light(WATER))


@map_drawing
def ice_cream_cart():
    yield ground_shadow(140)
    yield flat(line(6, (0, -70), (0, -150)), CREAM)
    shade_cloth = (ellipse(0, -140, 80, 48) & above(-140)) | dots(16, *((x, -141) for x in range(-64, 65, 32)))
    yield solid(shade_cloth, CREAM, (columns(32, -64, 0, 64), ROSE))
    yield solid(slab(60, -82, -16), MINT)
    yield flat(polygon((-11, -52), (11, -52), (0, -24), radius=2), DOUGH)
    yield flat(circle(0, -58, 13), PINK)
    yield flat(pair(circle(36, -14, 15)), SLATE)
    yield flat(pair(circle(36, -14, 6)), CREAM)


@map_drawing
def street_lamp():
    yield ground_shadow(44)
    yield solid(taper(11, 7, (0, -4), (0, -112)), PLUM)
    yield flat(circle(0, -126, 17), CREAM)
    yield typed("GlowNightOnly", flat(circle(0, -126, 34), LAMPLIGHT, 0.25), flat(circle(0, -126, 17), LAMPLIGHT))
    yield solid(rounded(ellipse(0, -134, 21, 16) & above(-134), 3), PLUM)


@map_drawing
def snowman():
    yield ground_shadow(120)
    yield flat(pair(line(5, (36, -84), (78, -112)) | line(4, (64, -102), (82, -98))), WALNUT)
    yield solid(rounded(ellipse(0, -46, 54, 48) | circle(0, -116, 37), 4), SNOW, rim=(-6, -8))
    yield solid(line(14, (-28, -88), (0, -82), (28, -88)) | line(13, (-20, -84), (-26, -52)), CORAL)
    yield solid(tub(22, 25, -182, -146) | slab(38, -152, -141, 5), PLUM)
    yield flat(dots(4.2, (-8, -124), (17, -124), (6, -58), (6, -36)) | line(3, (-6, -105), (4, -100), (14, -105)), INK)
    yield flat(taper(10, 4, (6, -114), (32, -111)), ORANGE)


@map_drawing
def sledge():
    yield flat(line(6, (-52, -3), (20, -3), (52, -8), (56, -28)) | pair(line(6, (26, -4), (26, -26))), WALNUT)
    yield solid(slab(50, -36, -22, 6), CORAL)


@map_drawing
def toadstools():
    yield ground_shadow(110)
    for x, size, colour in ((26, 0.65, AMBER), (-16, 1, CHERRY)):
        cap = rounded(ellipse(0, -34, 36, 34) & above(-32), 6)
        yield moved(scaled([solid(tub(9, 13, -38), CREAM), solid(cap, colour, (dots(6, (-16, -46), (4, -57), (18, -43)), CREAM))],
                           size), x, 0)


@map_drawing
def boulders():
    yield ground_shadow(110)
    yield solid(blob((-50, 0), (-42, -36), (-8, -50), (20, -26), (18, 2)), "#BDB3D4")
    yield solid(blob((6, 4), (16, -22), (44, -24), (54, 2)), "#D3CBE2")


@map_drawing
def parasol():
    yield solid(polygon((-34, -14), (52, -14), (62, 10), (-44, 10), radius=5), CREAM, (columns(14, -20, 10, 40), SKY), rim=(0, -3))
    canopy = (ellipse(0, -78, 60, 36) & above(-78)) | dots(12, *((x, -79) for x in range(-48, 49, 24)))
    yield turned([flat(line(5, (0, 0), (0, -84)), WALNUT), solid(canopy, CREAM, (columns(24, -48, 0, 48), CORAL))], -8)


@map_drawing
def sandcastle():
    yield ground_shadow(90)
    yield flat(line(3, (0, -50), (0, -78)), WALNUT)
    yield flat(polygon((0, -80), (22, -71), (0, -62), radius=2), CORAL)
    yield solid(tub(13, 17, -54, radius=3) | pair(moved(tub(10, 13, -36, radius=3), 28, 0)) | slab(30, -22, 0, 3), BIRCH)


@map_drawing
def buoy():
    yield flat(ellipse(0, 0, 26, 7), CHINA, 0.6)
    yield solid(tub(7, 17, -40, radius=4), CORAL, (rows(10, -20), CREAM))
    yield typed("Glow", flat(circle(0, -44, 7), LAMPLIGHT))


@map_drawing
def traffic_light():
    yield ground_shadow(36)
    yield solid(line(7, (0, -3), (0, -50)) | slab(13, -104, -46, 9), PLUM)
    for y, colour in ((-91, CORAL), (-75, BUTTER), (-59, LEAF)):
        yield typed("Glow", flat(circle(0, y, 6), colour))


def clock_tower():
    """For the start screen."""
    yield ground_shadow(150)
    yield solid(slab(48, -250, 0, 6), "#F6D9B8", (rows(9, -172, -30), "#EFC2A2"), rim=(-8, -1))
    yield solid(polygon((-68, -242), (0, -340), (68, -242), radius=9), "#B79BCF")
    yield typed("Glow", flat(circle(-2, -208, 27), CHINA))
    yield flat(bent_line(5, (-2, -225), (-2, -208), (10, -201)), PLUM)
    yield window(-2, -112, 12, 24)
