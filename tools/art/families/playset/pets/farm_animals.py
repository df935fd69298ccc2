"""The pig, the lamb, horses and the pony."""

from dataclasses import replace

from ._pet import *

HOOF = "#7A5568"


@pet
class Pig:
    face = Face(33, -77, 19, 0.66, cheeks=15)

    def body(pose):
        legs = Legs(-36, 12, 18, 22, 16, socks=((8, TRIM),), hoofed=True)
        return on_four_legs(pose, ellipse(-8, -46, 50, 35), legs, (ellipse(-38, -64, 15, 13) | circle(-20, -48, 5), MARKINGS))

    def head():
        yield fur(polygon((44, -104), (76, -120), (72, -82), radius=6), MARKINGS, far=True)
        yield fur(ellipse(27, -71, 42, 37), rim=(-2, -5))
        yield fur(polygon((14, -104), (-20, -124), (-16, -80), radius=7), MARKINGS)

    def tail():
        return fur(line(6, (-54, -52), (-66, -54), (-73, -63), (-68, -70), (-63, -63), (-70, -55), (-80, -57)), MARKINGS, rim=(-1, -2))

    def mouth(expression):
        yield lips(expression, 35, -48, 7.5, split=False)
        yield solid(pillow(20, -71, 50, -51, 10, 1.5), "#F0869B", rim=(-1, -3)), flat(pair(ellipse(30, -62, 2.6, 4), 35.5), THROAT)


@pet
class Sheep:
    face = Face(37, -82, 14.5, 0.62, Eyes(HONEY, lashes=1), cheeks=13)

    def body(pose):
        legs = Legs(-32, 12, 26, 14, 12, socks=((8, TRIM),), paint=MARKINGS, hoofed=True)
        curls = crease(union(*(line(3.2, (x - 6, y), (x, y + 5), (x + 6, y)) for x, y in ((-36, -60), (-16, -44), (-14, -72)))))
        return on_four_legs(pose, fluff(-7, -56, 53, 38, 12, 14), legs, over=curls)

    def head():
        yield fur(ellipse(70, -88, 17, 9, 24), MARKINGS, far=True), fur(ellipse(-4, -86, 19, 10, -24), MARKINGS)
        yield flat(ellipse(-6, -85.5, 11, 4.2, -24), PINK)
        yield fur(blob((33, -110), (58, -98), (64, -74), (54, -54), (35, -49), (14, -55), (3, -74), (9, -98)), MARKINGS, rim=(-2, -4))
        yield fur(fluff(33, -111, 31, 17, 8, 9.5, 20))

    def tail():
        return fur(fluff(-62, -62, 13, 13, 5, 7))

    def mouth(expression):
        return lips(expression, 37, -63, 7), button_nose(37, -69, 3.8)


def _horse_head(*patterns, forelock):
    """The middle of a bridle is at (92, -236)."""
    yield fur(leaf((112, -280), (130, -324), 24), far=True)
    skull = rounded(ellipse(88, -252, 50, 46) | ellipse(108, -208, 43, 33, 8), 14)
    yield fur(rounded(skull | leaf((62, -278), (46, -326), 27), 3), COAT, *patterns, (ellipse(112, -198, 48, 31, 6), MARKINGS), rim=(-3, -6))
    yield flat(leaf((58, -291), (49, -316), 11), PINK)
    yield fur(forelock, TRIM), crease(ellipse(103, -211, 3.5, 5, -15) | ellipse(131, -210, 3.2, 5, 15), MARKINGS, 2.4)


def _horse_body(pose, trunk, neck, mane, legs, *patterns):
    drop = 5 - trunk.bounds[3] if pose == LYING else 0
    yield fur(moved(mane, 0, drop), TRIM)
    yield on_four_legs(pose, rounded(trunk | neck, 16), legs, *patterns)


HORSE_TRUNK = blob((-72, -171), (-20, -166), (40, -172), (82, -140), (70, -90), (-12, -70), (-84, -84), (-108, -132))
HORSE_NECK = taper(86, 64, (40, -142), (72, -232))
HORSE_MANE = rounded(union(*(ellipse(x, y, 27, 18, -28) for x, y in ((46, -276), (29, -250), (17, -221), (7, -192)))), 2)
HORSE_LEGS = Legs(-74, 30, 94, 40, 27, socks=((14, HOOF),), hoofed=True, stride=24, blend=12)
SWEPT_FORELOCK = blob((70, -300), (92, -308), (114, -298), (120, -278), (104, -283), (92, -274), (80, -283), (64, -280))


@pet
class Horse:
    face = Face(97, -253, 23, 0.86, Eyes(BROWN, lashes=1), cheeks=18)

    def body(pose):
        return _horse_body(pose, HORSE_TRUNK, HORSE_NECK, HORSE_MANE, replace(HORSE_LEGS, socks=((40, MARKINGS), (14, HOOF))))

    def head():
        return _horse_head((taper(9, 20, (96, -280), (104, -226)), MARKINGS), forelock=SWEPT_FORELOCK)

    def tail():
        hair = blob((-86, -154), (-114, -174), (-144, -152), (-150, -108), (-160, -68), (-130, -62), (-110, -92), (-102, -130))
        return fur(hair, TRIM), crease(line(4, (-128, -146), (-131, -112), (-138, -84)), TRIM)

    def mouth(expression):
        return lips(expression, 116, -195, 12, split=False)


@pet
class Dapple(Horse):
    face = Face(97, -253, 23, 0.86, Eyes(BLUE, lashes=2), cheeks=18)

    def body(pose):
        spots = union(*(circle(*spot) for spot in ((-78, -146, 10), (-56, -128, 7), (-86, -120, 7), (-68, -104, 5), (46, -128, 7), (58, -148, 5))))
        return _horse_body(pose, HORSE_TRUNK, HORSE_NECK, HORSE_MANE, HORSE_LEGS, (spots, MARKINGS))

    def head():
        return _horse_head(forelock=fluff(91, -292, 31, 18, 6, 11, 30))


def _as_pony(picture):
    """A horse's head, a little smaller and much lower."""
    return moved(scaled(picture, 0.88, about=(92, -236)), -20, 66)


@pet
class Pony:
    face = Face(76, -185, 20, 0.82, Eyes(GREEN, lashes=2), cheeks=16)

    def body(pose):
        trunk = blob((-58, -122), (-14, -118), (30, -122), (64, -94), (54, -48), (-10, -32), (-66, -46), (-82, -88))
        mane = rounded(union(*(ellipse(x, y, 28, 18, -35) for x, y in ((30, -202), (15, -176), (5, -148)))), 2)
        legs = Legs(-54, 20, 54, 32, 27, socks=((13, HOOF),), hoofed=True, stride=26, blend=8)
        return _horse_body(pose, trunk, taper(74, 58, (26, -102), (54, -164)), mane, legs, (heart(-54, -84, 15), MARKINGS))

    def head():
        fringe = rounded(ellipse(90, -294, 34, 17) | dots(13, (66, -284), (88, -280), (111, -284)), 2)
        return _as_pony([_horse_head(forelock=fringe), solid(blossom(62, -292, 14), ROSE), flat(circle(62, -292, 4.5), BUTTER)])

    def tail():
        hair = blob((-62, -106), (-92, -126), (-116, -102), (-118, -66), (-126, -34), (-98, -32), (-82, -58), (-76, -88))
        return fur(hair, TRIM), crease(line(4, (-101, -98), (-101, -72), (-107, -48)), TRIM)

    def mouth(expression):
        return _as_pony(Horse.mouth(expression))
