"""Clothes from the haunted house."""

from kit import *

from ..._spooks import BONE, DUSK, GOO, PUMPKIN, SHEET, VIOLET, WINE, bat_shape, bat_wing, drips
from .._outfit import *
from .._tailor import outfit


def high_cape(body, sitting):
    hem = body.hip + 12 if sitting else body.hip * 0.3
    cloth = tub(body.chest + 4, body.waist + 44, body.neck + 8, hem) - dots(20, *((x, hem + 10) for x in range(-76, 80, 38)))
    yield solid(rounded(cloth, 2), WINE)
    yield solid(pair(polygon((0, body.neck + 22), (92, body.neck - 44), (58, body.neck + 24))), WINE)


@outfit(top=DUSK, cuffs=CHINA, trousers=DUSK, shoes=WINE, back=high_cape)
def counts_tailcoat(shirt):
    yield shirt.cloth((shirt.opening(17), CHINA), (shirt.opening(17) & below(shirt.level(0.55)), WINE))
    yield solid(moved(bat_shape(20, 8), FRONT, shirt.body.neck + 26), PUMPKIN, rim=(-1, -2))


@outfit(top=CHINA, cuffs=GOO, skirt=0.36, flare=8, trousers=VIOLET, shoes=GOO, boots=True)
def slimy_coat(shirt):
    yield shirt.cloth((drips(-70, 80, shirt.body.neck + 10, (20, 44, 16, 30, 62, 20, 36), 15), GOO),
                      (dots(8, (-14, shirt.level(0.9))), GOO))
    yield flat(pocket(FRONT + 14, shirt.level(0.86)), VIOLET)


def wings(body, sitting):
    return solid(pair(moved(bat_wing(96, 2), body.chest - 10, body.neck + 44)), behind(VIOLET))


@outfit(top=DUSK, cuffs=VIOLET, trousers=DUSK, shoes=VIOLET, back=wings)
def bat_suit(shirt):
    height = (shirt.level(1) - shirt.level(0)) * 0.32
    yield shirt.cloth((ellipse(FRONT, shirt.level(0.62), shirt.body.chest * 0.66, height), LILAC))
    yield shirt.emblem(flat(moved(star(0, 0, 11), 0, 8), BUTTER))


@outfit(top=PUMPKIN, sleeves=LEAF, skirt=0.3, flare=20, trousers=LEAF, shoes=PINE)
def pumpkin_suit(shirt):
    yield shirt.cloth((shirt.neckline(), LEAF))
    yield shirt.emblem(flat(pair(circle(12, -4, 6)) | rounded(ellipse(0, 9, 20, 16) & below(9), 2), DUSK))


@outfit(top=BONE, hoops=shade(BONE), trousers=BONE, shoes=BONE)
def mummy_wraps(shirt):
    heights = range(int(shirt.body.neck) + 24, int(shirt.hem), 17)
    seams = (line(3.5, (-70, y + 7 * (-1) ** row), (70, y - 7 * (-1) ** row)) for row, y in enumerate(heights))
    yield shirt.cloth((union(*seams), shade(BONE)))


@outfit(top=SHEET, puffy=9, skirt=TO_THE_FLOOR, flare=30, frills=SHEET, shoes=SHEET)
def ghost_costume(shirt):
    yield shirt.cloth()
    yield solid(turned(pillow(-22, shirt.level(0.8), 2, shirt.level(0.8) + 24, 4), 12, (-10, shirt.level(0.8))), MINT)
