"""Cats and dogs."""

from ._pet import *

CAT_SKULL = blob((20, -110), (48, -102), (62, -80), (62, -60), (44, -46), (20, -43), (-6, -46), (-23, -60), (-22, -80), (-8, -102))
CAT_TRUNK = blob((-14, -60), (16, -58), (36, -40), (28, -17), (-8, -13), (-38, -17), (-45, -38), (-36, -55))
DOG_SKULL = blob((26, -124), (52, -116), (65, -94), (66, -70), (50, -54), (26, -50), (0, -54), (-14, -70), (-13, -94), (0, -116))
DOG_TRUNK = blob((-16, -66), (18, -66), (40, -46), (32, -21), (-6, -18), (-40, -21), (-49, -42), (-40, -61))


def _cat_head(*patterns):
    ears = pair(polygon((-21, -84), (-21, -132), (14, -106), radius=0), 20)
    yield fur(rounded(CAT_SKULL | ears, 4.5), COAT, *patterns, rim=(-2, -5))
    yield flat(pair(polygon((-14.5, -97), (-15, -120), (2, -106), radius=2.5), 20), PINK)
    whiskers = line(2.6, (-18, -71), (-30, -74)) | line(2.6, (-18, -65), (-29, -64))
    yield crease(pair(whiskers, 21), steps=2)


def _collar(x, y, colour):
    yield solid(line(8, (x - 24, y - 8), (x - 2, y + 1), (x + 16, y - 6)), colour, rim=(-1, -2))
    yield solid(circle(x, y + 7, 6), BUTTER, rim=(-1, -2))


@pet
class Tabby:
    face = Face(25, -77, 18, 0.74, Eyes(GREEN))

    def body(pose):
        stripes = union(*(taper(10, 4, (x, -64), (x - 2, -42 + lift)) for x, lift in ((-37, 3), (-22, 0))))
        return on_four_legs(pose, CAT_TRUNK, Legs(-31, 10, 20, socks=((11, MARKINGS),)), (stripes, TRIM), (ellipse(28, -36, 17, 19), MARKINGS))

    def head():
        stripes = union(*(taper(7.5, 3.5, (x, -112), (x + lean, y)) for x, lean, y in ((11, 2, -98), (23, 1, -94), (35, 0, -98))))
        return _cat_head((stripes, TRIM), (ellipse(25, -52, 23, 17), MARKINGS))

    def tail():
        return fur(taper(13, 16, (-36, -44), (-54, -54), (-58, -74), (-52, -92)), COAT, (turned(rows(7, -58, -73), -14, (-56, -66)), TRIM), (above(-85), MARKINGS))

    def mouth(expression):
        return lips(expression, 25, -60, 8), button_nose(25, -66, 4)


@pet
class Tuxedo(Tabby):
    face = Face(25, -77, 18, 0.78, Eyes(GOLD))

    def body(pose):
        return on_four_legs(pose, CAT_TRUNK, Legs(-31, 10, 20, socks=((14, MARKINGS),)), (ellipse(26, -34, 20, 24), MARKINGS))

    def head():
        blaze = rounded(polygon((25, -100), (35, -68), (15, -68), radius=0) | ellipse(25, -52, 33, 18), 2)
        yield _collar(23, -43, CORAL)
        yield _cat_head((blaze, MARKINGS))

    def tail():
        return fur(taper(12, 15, (-36, -42), (-56, -50), (-58, -72), (-54, -88), (-66, -96)), COAT, (above(-86), MARKINGS))


@pet
class Calico(Tabby):
    face = Face(25, -77, 18, 0.74, Eyes(HONEY, lashes=1))

    def body(pose):
        return on_four_legs(pose, CAT_TRUNK, Legs(-31, 10, 20), (ellipse(-40, -46, 18, 20), MARKINGS), (ellipse(-14, -58, 13, 16), TRIM))

    def head():
        return _cat_head((ellipse(-8, -100, 27, 38, 12), MARKINGS), (ellipse(60, -122, 24, 28), TRIM))

    def tail():
        return fur(taper(13, 23, (-36, -44), (-54, -54), (-58, -72), (-55, -86)), MARKINGS, (circle(-54, -100, 22), TRIM))


def _dog_muzzle(expression, x=33, y=-68):
    return lips(expression, x, y, 10, tongue_out=True), button_nose(x, y - 8, 6.4, INK)


@pet
class Beagle:
    face = Face(31, -91, 18, 0.7, cheeks=16)
    mouth = _dog_muzzle

    def body(pose):
        patterns = (ellipse(-22, -66, 24, 26), TRIM), (ellipse(32, -38, 19, 26), MARKINGS)
        return on_four_legs(pose, DOG_TRUNK, Legs(-34, 13, 24, 21, 20, socks=((15, MARKINGS),)), *patterns)

    def head():
        blaze = rounded(taper(8, 15, (30, -126), (32, -84)) | ellipse(33, -64, 25, 21), 3)
        yield _collar(28, -49, SEA)
        yield fur(blob((52, -118), (68, -112), (79, -88), (76, -70), (64, -74), (56, -96)), TRIM, far=True)
        yield fur(DOG_SKULL, COAT, (blaze, MARKINGS), rim=(-2, -5))
        yield fur(blob((2, -120), (5, -108), (-3, -88), (-8, -66), (-22, -62), (-29, -78), (-22, -102), (-11, -117)), TRIM)

    def tail():
        return fur(taper(14, 10, (-40, -50), (-57, -62), (-60, -84)), COAT, (above(-73), MARKINGS))


@pet
class Dalmatian(Beagle):
    face = Face(31, -91, 18, 0.7, Eyes(BLUE), cheeks=16)

    def body(pose):
        spots = union(circle(-34, -50, 7.5), circle(-13, -41, 6), circle(-35, -26, 5), circle(-14, -62, 6), circle(12, -28, 5))
        return on_four_legs(pose, DOG_TRUNK, Legs(-34, 13, 24, 21, 20), (spots, TRIM))

    def head():
        yield _collar(28, -49, CORAL)
        yield fur(polygon((46, -124), (74, -122), (80, -88), (58, -96), radius=9), TRIM, far=True)
        yield fur(DOG_SKULL, COAT, (ellipse(52, -94, 17, 19), MARKINGS), (circle(22, -114, 4.5) | circle(-5, -72, 4), TRIM), rim=(-2, -5))
        yield fur(polygon((10, -126), (-22, -124), (-30, -80), (-2, -96), radius=10), TRIM)

    def tail():
        return fur(taper(13, 8, (-40, -50), (-59, -60), (-66, -82)), COAT, (circle(-58, -58, 5) | above(-77), TRIM))


@pet
class Corgi:
    face = Face(33, -79, 18, 0.7, cheeks=15)

    def body(pose):
        trunk = pillow(-56, -58, 42, -10, 22, 3)
        return on_four_legs(pose, trunk, Legs(-40, 16, 14, 20, 19, socks=((12, MARKINGS),)), (ellipse(34, -30, 24, 28) | ellipse(-10, -6, 36, 14), MARKINGS))

    def head():
        ears = pair(blob((-10, -84), (-19, -112), (-15, -138), (4, -127), (19, -102)), 28)
        blaze = rounded(taper(6, 14, (32, -104), (34, -74)) | ellipse(34, -50, 36, 21), 3)
        yield fur(rounded(scaled(moved(DOG_SKULL, 2, 11), 1.05, 0.95, (28, -39)) | ears, 3), COAT, (blaze, MARKINGS), rim=(-2, -5))
        yield flat(pair(blob((-7, -100), (-12, -114), (-10, -128), (0, -120), (6, -108)), 28), PINK)

    def tail():
        return fur(fluff(-58, -53, 15, 14, 6, 7), MARKINGS)

    def mouth(expression):
        return _dog_muzzle(expression, 35, -57)


@pet
class Dachshund:
    face = Face(50, -79, 15, 0.66, Eyes(HONEY), cheeks=15)

    def body(pose):
        trunk = pillow(-72, -52, 56, -11, 20, 2)
        jumper = solid(trunk.buffer(2) & columns(62, 2), SEA, (columns(8, -18, 2, 22), CREAM))
        return on_four_legs(pose, trunk, Legs(-57, 36, 14, 17, 16, socks=((11, MARKINGS),)), over=jumper)

    def head():
        muzzle = ellipse(62, -56, 26, 16, 6)
        yield fur(ellipse(72, -80, 11, 25, -18), TRIM, far=True)
        yield fur(rounded(ellipse(44, -76, 35, 34) | muzzle, 6), COAT, (muzzle.buffer(1) | dots(3.6, (35, -96), (64, -96)), MARKINGS), rim=(-2, -4))
        yield fur(blob((24, -106), (25, -88), (22, -62), (12, -46), (-1, -54), (1, -80), (11, -101)), TRIM)

    def tail():
        return fur(taper(13, 6, (-64, -40), (-82, -48), (-88, -68)))

    def mouth(expression):
        return lips(expression, 66, -55, 9), button_nose(68, -63, 6.4, INK)


@pet
class Poodle:
    face = Face(30, -97, 14.5, 0.64, Eyes(BROWN, lashes=2))

    def body(pose):
        trunk = pillow(-44, -66, 30, -30, 17, 2)
        wool = fur(fluff(14, -52, 30, 26, 9, 10), MARKINGS), fur(fluff(-32, -50, 20, 20, 7, 8), MARKINGS)
        return on_four_legs(pose, trunk, Legs(-32, 10, 32, 13, 18, socks=((16, MARKINGS),)), over=wool)

    def head():
        yield fur(fluff(62, -88, 14, 23, 7, 8), MARKINGS, far=True)
        yield fur(rounded(ellipse(26, -94, 32, 30) | ellipse(33, -76, 19, 14), 4), rim=(-2, -4))
        yield fur(fluff(-8, -86, 17, 25, 8, 9), MARKINGS), fur(fluff(25, -129, 30, 19, 8, 10, 20), MARKINGS)
        yield solid(rounded(pair(polygon((2, -138), (-13, -149), (-13, -127), radius=0), 0) | circle(0, -138, 5), 2.5), SEA, rim=(-1, -2))

    def tail():
        return fur(line(7, (-42, -56), (-56, -66), (-58, -80))), fur(fluff(-58, -86, 14, 14, 6, 7), MARKINGS)

    def mouth(expression):
        return lips(expression, 33, -76, 8), button_nose(33, -83, 5, INK)
