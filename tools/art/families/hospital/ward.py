"""The ward and the babies' room: beds that are animals, the pelican that takes the laundry, and the stork."""

from ._parts import *

BEDS = {"bear": (OAK, SKY), "cat": (ORANGE, MINT)}


def _bedstead(colour):
    yield ground_shadow(310)
    yield solid(slab(140, -440, -60, 70, 3), colour, rim=(-7, -9))
    yield solid(slab(128, -250, -110, 20), shade(CHINA, 0.3))
    yield solid(pillow(-118, -404, 118, -226, 44, 7), CHINA, rim=(-6, -10))


@drawing(name="bed-{}", variants={name: name for name in BEDS}, frames=2)
def animal_bed(name, is_awake):
    """The animal looks over the headboard. Its night light shines while it is awake."""
    fur = BEDS[name][0]
    for side in (-1, 1):
        if name == "bear":
            yield solid(circle(side * 72, -566, 32), fur), flat(circle(side * 72, -566, 17), DOUGH)
        else:
            ear = polygon((side * 24, -566), (side * 92, -616), (side * 94, -520), radius=10)
            yield solid(ear, fur), flat(ear.buffer(-13), PINK)
    yield _bedstead(light(fur, 0.3))
    yield solid(ellipse(0, -504, 100, 82), fur, rim=(-6, -9))
    yield eyes(0, -510, 88, 1.05, OPEN if is_awake else ASLEEP), cheeks(0, -480, 138, fur)
    yield flat(ellipse(0, -474, 36, 29), DOUGH), flat(ellipse(0, -488, 12, 8), INK if name == "bear" else ROSE)
    yield smile(0, -470, 13, is_open=is_awake)
    yield solid(pair(ellipse(108, -428, 30, 25, 20)), fur), flat(pair(line(3, (100, -420), (98, -408)) | line(3, (114, -416), (112, -405))), shade(fur))
    yield glowing_if(is_awake, solid(star(0, -560, 19), LAMPLIGHT if is_awake else shade(fur, 0.6)))


def _blanket(colour, wood, motif):
    quilt = rounded(polygon((-132, -184), (132, -184), (152, -30), (-152, -30), radius=22) | ellipse(0, -170, 110, 24), 6)
    yield solid(quilt, colour, (union(*(motif(x, y) for x, y in ((-92, -130), (-30, -122), (32, -130), (94, -122)))), CREAM),
                (above(-164) | ellipse(0, -172, 120, 14), CHINA), rim=(-6, -9))
    yield solid(rounded(slab(140, -80, -4, 14) | ellipse(0, -70, 120, 28), 6), wood)
    yield solid(pair(line(24, (142, -100), (142, -12)) | circle(142, -110, 17)), wood), flat(heart(0, -54, 20), CREAM)


@drawing(name="bed-{}-blanket", variants=BEDS)
def animal_blanket(colours):
    return _blanket(colours[1], light(colours[0], 0.15), lambda x, y: blossom(x, y, 13))


@drawing
def bed_moon():
    """Its moon never wakes."""
    yield _bedstead(LILAC)
    yield typed("Glow", solid(circle(0, -506, 80), "#FFE9A8"), eyes(0, -506, 66, 0.95, ASLEEP), cheeks(0, -480, 104, "#FFE9A8"), smile(0, -478, 11))
    yield solid(rounded(circle(0, -506, 84) & turned(above(-548), -14, (0, -548)) | taper(60, 16, (-10, -572), (-70, -580), (-104, -536)), 4), SKY)
    yield solid(circle(-106, -526, 15), CHINA)
    yield [solid(rounded(dots(28, (x - 30, -426), (x + 30, -426)) | circle(x, -440, 34), 3), CHINA) for x in (-88, 88)]


@drawing
def bed_moon_blanket():
    return _blanket(BUTTER, LILAC, lambda x, y: star(x, y, 12))


@drawing
def bedside_locker():
    yield ground_shadow(140)
    yield solid(slab(62, -150, 0, 16, 2), ROSE, rim=(-6, -9))
    niche = slab(50, -128, -22, 12)
    yield flat(niche, shade(ROSE, 2)), flat(niche & moved(niche, 3, 10), shade(ROSE)), solid(slab(74, -164, -142, 10), CREAM)


@drawing
def laundry_pelican():
    """Its pouch opens at y -410 and goes on as a see-through pipe, which ends at y -190."""
    yield ground_shadow(250)
    yield moved(solid(slab(24, -176, 0, 8), BIRCH, (rows(7, -140, -128), CREAM)), 92, 0)
    yield flat(line(9, (78, -220), (78, -180), (62, -178)) | line(9, (104, -220), (104, -180), (90, -178)), ORANGE)
    body = ellipse(84, -272, 66, 68) | taper(66, 46, (70, -300), (100, -400), (78, -490)) | circle(66, -506, 50)
    yield solid(rounded(body | leaf((74, -544), (112, -574), 22) | leaf((62, -548), (72, -588), 22), 4), PINK, rim=(-6, -9))
    yield solid(rounded(dots(17, (84, -240), (106, -236), (126, -248)) | ellipse(106, -280, 38, 44), 3), ROSE)
    yield flat(polygon((-106, -408), (-96, -424), (40, -486), (52, -404), radius=6), MOUTH)
    yield solid(taper(40, 20, (34, -492), (-40, -520), (-108, -528)) | taper(20, 9, (-108, -528), (-122, -510)), AMBER)
    yield flat(circle(70, -514, 21), CHINA), eye(66, -513, 0.95), cheeks(92, -482, 0, PINK)
    yield flat(pillow(-66, -350, 26, -196, 6), shade(GLASS, 0.5))


@drawing
def laundry_pelican_front():
    yield flat(pillow(-66, -350, 26, -196, 6), GLASS, 0.4), flat(line(6, (-52, -300), (-52, -230)), CHINA, 0.8)
    yield solid(pillow(-74, -208, 34, -184, 10), SEA)
    pouch = blob((-112, -416), (-40, -412), (18, -428), (48, -474), (66, -430), (46, -350), (-20, -318), (-88, -352))
    yield solid(pouch, BUTTER, (line(30, (-120, -420), (-40, -414), (14, -432), (46, -484)), AMBER))
    shirt = rounded(slab(14, -14, 18, 3) | pair(line(13, (10, -9), (22, 0))), 1.5) - circle(0, -17, 6)
    yield flat(moved(shirt, -18, -362), CHINA)


@drawing
def stork_mural():
    """It flies to the right with a bundle, through clouds."""
    for x, y, size in ((-190, 50, 1.2), (200, -10, 0.9)):
        yield flat(moved(scaled(rounded(dots(26, (-36, 0), (36, 0), (0, 2)) | circle(-6, -20, 32), 3), size), x, y), CHINA)
    yield flat(line(6, (-50, 14), (-150, 20)) | line(6, (-50, 22), (-140, 42)), light(CORAL))
    yield solid(leaf((10, -4), (20, -92), 50), shade(CHINA, 0.5))
    yield solid(taper(15, 5, (104, -34), (172, -24)), light(CORAL))
    yield solid(rounded(ellipse(-10, 4, 62, 30) | line(22, (36, 0), (66, -14), (86, -36)) | circle(90, -38, 22), 4), CHINA, (left_of(-52), LILAC))
    yield solid(leaf((4, 4), (-66, -84), 58), CHINA, (above(-56), LILAC)), eye(94, -42, 0.4)
    yield solid(circle(128, 38, 19), "#E6A673"), eyes(126, 34, 15, 0.28, ASLEEP)
    yield solid(rounded(ellipse(146, 46, 40, 32) & below(44) | polygon((146, -24), (150, -24), (186, 48), (150, 48), radius=0), 1.5), light(SKY))


@drawing(frames=2)
def cloud_lamp(is_on):
    """It meets the ceiling 1.5 above its pivot, and rains hearts."""
    yield flat(line(4, (0, -136), (0, -60)) | union(*(line(3, (x, -10), (x, y)) for x, y in ((-44, 30), (0, 52), (44, 24)))), LILAC)
    yield [solid(heart(x, y, 14), colour) for x, y, colour in ((-44, 36, ROSE), (0, 58, BUTTER), (44, 30, MINT))]
    yield glowing_if(is_on, solid(rounded(dots(28, (-46, -26), (46, -26), (0, -24)) | dots(34, (-14, -50), (20, -44)), 3), BULB if is_on else CHINA))
    yield eyes(0, -36, 36, 0.45, OPEN if is_on else ASLEEP), smile(0, -26, 7), cheeks(0, -24, 64, PINK, 0.55)


@drawing
def thank_you_pictures():
    """Children's drawings on a line."""
    yield flat(line(3, (-150, -6), (0, 14), (150, -6)), LILAC)
    sun = flat(circle(0, 0, 14) | union(*(line(4, polar(0, 0, 20, a), polar(0, 0, 27, a)) for a in range(0, 360, 45))), AMBER)
    rainbow = [flat(ring(0, 14, radius, 6) & above(14), colour) for radius, colour in ((26, CORAL), (19, BUTTER), (12, SKY))]
    for x, y, turn, picture in ((-96, 44, 7, sun), (0, 54, -4, [flat(heart(0, 0, 25), ROSE), plaster(2, -2, 0.4)]), (96, 44, -8, rainbow)):
        yield moved(turned([solid(slab(38, -40, 40, 5), CHINA), picture, flat(slab(5, -50, -30, 3), BIRCH)], turn), x, y)
