"""Costumes."""

from kit import *

from .._outfit import *
from .._tailor import outfit


def cape(body, sitting):
    hem = body.hip + 12 if sitting else body.hip * 0.34
    top, middle, side = body.neck + 10, body.middle + 10, body.waist
    return solid(blob((-body.chest, top), (-side - 26, middle), (-side - 46, hem - 8), (-side, hem), (0, hem - 5),
                      (side + 22, hem - 4), (side + 14, middle), (body.chest, top)), behind(CORAL))


@outfit(top=PLUM, cuffs=BUTTER, trousers=PLUM, shoes=CORAL, boots=True, back=cape)
def hero_suit(shirt):
    flash = polygon((7, -22), (-14, 4), (-3, 5), (-7, 22), (14, -5), (3, -6), radius=1).buffer(1.5)
    yield shirt.cloth((shirt.neckline(), CORAL), (rows(11, shirt.hem - 13), BUTTER))
    yield shirt.emblem(flat(flash, BUTTER))


def glowing(shape):
    return [typed("GlowNightOnly", flat(shape.buffer(4.5), "#9CF08C", 0.4)), flat(shape, GLOWING)]


def bones(limb):
    def bone(start, end):
        top, middle, bottom = map(limb.point, (start, (start + end) / 2, end))
        return line(7, top, middle, bottom) | dots(5.5, top, bottom)

    return glowing(bone(0.2, 0.38) | bone(0.62, 0.8))


@outfit(top=MIDNIGHT, trousers=MIDNIGHT, shoes=PLUM, on_limb=bones)
def skeleton_suit(shirt):
    ribs = (line(6, (-reach, y - 3), (0, y + 2), (reach, y - 3)) for reach, y in ((19, -16), (21, -4), (16, 8)))
    yield shirt.cloth()
    yield shirt.emblem(glowing(union(line(6, (0, -24), (0, 24)), *ribs, pair(ellipse(9, 27, 10, 6, -20)))))


def dragon_tail(body, sitting):
    x, y = -body.waist, body.hip - (6 if sitting else 0)
    drop = 4 if sitting else 34
    spine = ((x + 20, y - 12), (x - 24, y + drop * 0.6), (x - 58, y + drop * 0.5), (x - 74, y + drop - 44))
    yield solid(dots(10, (x - 14, y + drop * 0.45 - 19), (x - 38, y + drop * 0.65 - 16)), behind(ORANGE), rim=(-1, -2))
    yield solid(taper(44, 12, *spine), behind(LEAF))
    yield solid(turned(heart(*spine[-1], 14), 165, about=spine[-1]), ORANGE, rim=(-1, -2))


@outfit(top=LEAF, cuffs=ORANGE, trousers=LEAF, shoes=ORANGE, back=dragon_tail)
def dragon_suit(shirt):
    belly = ellipse(FRONT + shirt.body.belly * 0.3, shirt.level(0.6), shirt.body.chest * 0.68,
                    (shirt.level(1) - shirt.level(0)) * 0.36)
    plates = union(*(line(3.5, (FRONT - 40, y - 5), (FRONT, y + 2), (FRONT + 40, y - 5))
                     for y in map(shirt.level, (0.44, 0.6, 0.76))))
    yield shirt.cloth((belly, BUTTER), (plates & belly, AMBER))
