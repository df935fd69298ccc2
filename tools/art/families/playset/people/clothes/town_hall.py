"""What is worn in the town hall and on its square."""

from kit import *

from .._outfit import *
from .._tailor import outfit

_GOLD = "#F6C04F"


@outfit(top=MIDNIGHT, cuffs=CHERRY, puffy=5, skirt=0.7, flare=14, trim=CHERRY, trousers=MIDNIGHT, shoes=CHERRY)
def judges_robe(shirt):
    y = shirt.body.neck
    yield shirt.cloth((shirt.opening(17), CHERRY))
    yield [solid(taper(9, 15, (FRONT, y + 14), (FRONT + side * 8, y + 46)), CHINA, rim=(-1, -2)) for side in (-1, 1)]


@outfit(top=SEA, cuffs=_GOLD, trousers=NAVY, shoes=MIDNIGHT)
def doorkeepers_jacket(shirt):
    yield shirt.cloth((shirt.vee(0.4, 22), CREAM), (rows(12, shirt.level(0.88)), NAVY))
    yield shirt.buttons(_GOLD, top=0.46), flat(star(FRONT + 23, shirt.level(0.42), 9), _GOLD)


@outfit(top=ORANGE, sleeves=CREAM, hoops=ORANGE, trousers=DENIM, shoes=LEAF, boots=True)
def pigeon_jumper(shirt):
    bird = ellipse(-2, 5, 16, 11) | circle(8, -8, 8) | polygon((-10, 0), (-25, -6), (-16, 10), radius=2)
    yield shirt.cloth((shirt.neckline(), CREAM))
    yield shirt.emblem(flat(polygon((13, -12), (23, -7), (13, -4), radius=1), BUTTER), flat(bird, CHINA),
                       flat(circle(10, -9, 2), INK))


def _feathers(body, sitting):
    hem, side = body.hip + 8 if sitting else body.hip * 0.42, body.waist + 40
    cloth = polygon((-body.chest, body.neck + 8), (body.chest, body.neck + 8), (side, hem), (-side - 8, hem), radius=8)
    tips = dots(15, *((-side + 4 + index * (side - 8) / 3, hem - 4) for index in range(7)))
    return [solid(tips, behind(CREAM)), solid(cloth, behind(_GOLD))]


@outfit(top=_GOLD, sleeves=CREAM, cuffs=_GOLD, trousers=SEA, shoes=_GOLD, boots=True, back=_feathers)
def golden_cape(shirt):
    wings = pair(leaf((3, 4), (26, -12), 13) | leaf((3, 6), (23, 6), 9))
    yield shirt.cloth((shirt.neckline(30), CORAL))
    yield shirt.emblem(flat(wings, CHINA), flat(heart(0, 5, 10), CORAL))
