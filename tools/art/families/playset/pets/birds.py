"""Birds. Their heads lie over their round bodies, so that they can be tucked in."""

from ._pet import *

SEED_BEAK = polygon((-10, -2), (0, -8), (12, -2), (2, 7), radius=2.5)


def _wing(x, y, size):
    """Three feathers, hanging back from the shoulder."""
    feathers = union(*(taper(22, 10, (0, 0), tip) for tip in ((-24, -1), (-22, 8), (-14, 15))))
    return moved(scaled(rounded(feathers, 1.5), size), x, y), (x, y)


def _plumes(root, tips, width):
    return rounded(union(*(taper(width * 0.55, width, root, tip) for tip in tips)), 1.5)


@pet
class Bluebird:
    face = Face(10, -54, 12.5, 0.52, cheeks=10)

    def body(pose):
        return on_two_legs(pose, ellipse(0, -33, 30, 26), _wing(-10, -33, 0.8), (ellipse(14, -22, 20, 20), MARKINGS), height=7, spread=7, wing_paint=TRIM)

    def head():
        crest = _plumes((6, -72), ((-5, -83), (6, -87)), 8)
        return fur(rounded(ellipse(5, -53, 27, 24) & above(-38) | ellipse(5, -51, 27, 17) | crest, 1.5), rim=(-2, -0.01))

    def tail():
        return fur(_plumes((-20, -26), ((-45, -44), (-48, -32)), 13), TRIM)

    def mouth(expression):
        return beak(expression, 11, -46, SEED_BEAK, AMBER, 0.72)


@pet
class Duckling:
    face = Face(14, -63, 14, 0.56, cheeks=11)

    def body(pose):
        return on_two_legs(pose, ellipse(-3, -28, 31, 22), _wing(-4, -29, 0.72), height=6, spread=8)

    def head():
        return fur(rounded(ellipse(9, -61, 29, 26) | _plumes((8, -82), ((0, -93), (10, -96), (18, -91)), 6.5), 1.2), rim=(-2, -4))

    def tail():
        return fur(polygon((-20, -16), (-46, -50), (-16, -42), radius=4))

    def mouth(expression):
        return beak(expression, 17, -53, rounded(ellipse(1, 0, 15, 5) | ellipse(-1, -3, 7, 5.5), 2), ORANGE, 0.9)


@pet
class Parrot:
    face = Face(13, -89, 16, 0.58, Eyes(HONEY), cheeks=13)

    def body(pose):
        wing = rounded(union(*(taper(25, 10, (-11, -54), tip) for tip in ((-34, -26), (-25, -19), (-14, -20)))), 1.5)
        return on_two_legs(pose, ellipse(0, -43, 28, 35, 8), (wing, (-10, -56)), feet=SLATE, height=8, spread=7, wing_tip=turned(below(-42), 18, (-16, -42)))

    def head():
        yield fur(_plumes((6, -108), ((-15, -124), (-3, -134), (11, -133)), 12), MARKINGS)
        yield fur(ellipse(8, -88, 32, 29), COAT, (ellipse(-3, -87, 13, 16) | ellipse(29, -87, 12, 16), CREAM), rim=(-2, -4))

    def tail():
        yield fur(taper(14, 12, (-14, -26), (-52, -9)), TRIM), fur(taper(14, 12, (-14, -32), (-58, -22)))

    def mouth(expression):
        return beak(expression, 14, -76, blob((-9, -5), (0, -13), (10, -7), (9, 4), (3, 12), (-1, 4), (-8, 1)), BUTTER)


@pet
class Hen:
    face = Face(24, -85, 13, 0.54, Eyes(HONEY, lashes=1), cheeks=11)

    def body(pose):
        specks = union(*(ellipse(x, y, 2.8, 4) for x, y in ((22, -42), (32, -48), (29, -33))))
        return on_two_legs(pose, blob((-42, -60), (-8, -62), (22, -72), (43, -50), (32, -20), (0, -11), (-32, -22)), _wing(0, -44, 1.15), (specks, MARKINGS), feet=AMBER)

    def head():
        yield solid(rounded(dots(9.5, (7, -111), (20, -118), (33, -112)) | ellipse(20, -106, 14, 8), 1.5), CHERRY)
        ruff = dots(9, (1, -63), (14, -58), (28, -58), (40, -64))
        yield fur(rounded(ellipse(20, -82, 28, 27) | ruff, 2), MARKINGS, rim=(-2, -4))

    def tail():
        return fur(_plumes((-30, -48), ((-56, -56), (-54, -74), (-40, -84)), 20), TRIM)

    def mouth(expression):
        return solid(ellipse(22, -64, 4.5, 7) | ellipse(29, -64, 4.5, 7), CHERRY), beak(expression, 25, -76, SEED_BEAK, AMBER, 0.8)


@pet
class Owl:
    face = Face(6, -66, 17, 0.8, Eyes(GOLD), cheeks=15)

    def body(pose):
        wing = taper(22, 11, (-25, -44), (-31, -20))
        yield on_two_legs(pose, ellipse(0, -35, 35, 30), (wing, (-22, -48)), (ellipse(7, -25, 22, 22), MARKINGS), feet=AMBER, height=4, spread=10, wing_paint=TRIM)
        drop = 6 if pose == LYING else 0
        yield crease(union(*(line(3, (x - 4, y + drop), (x, y + 3.5 + drop), (x + 4, y + drop)) for x, y in ((0, -28), (14, -28), (7, -19)))), MARKINGS, 1.4)

    def head():
        tufts = pair(polygon((-34, -74), (-40, -108), (-6, -92), radius=0), 2)
        yield fur(rounded(ellipse(2, -67, 40, 30) | tufts, 4), COAT, (rounded(dots(19.5, (-10, -65), (21, -65)), 2), MARKINGS), rim=(-2, -4))

    def tail():
        return fur(_plumes((-20, -20), ((-42, -12), (-44, -21)), 11), TRIM, far=True)

    def mouth(expression):
        return beak(expression, 6, -55, polygon((-9, -4), (0, -10), (9, -4), (0, 9), radius=3), AMBER, 0.8)
