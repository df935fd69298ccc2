"""What is worn at the post office and in the gift room, and the two suits that come as gifts."""

from kit import *

from ..._trimmings import envelope, ribbon_bow
from .._outfit import *
from .._tailor import outfit


@outfit(top=SKY, cuffs=CORAL, trousers=NAVY, shoes=CORAL)
def post_uniform(shirt):
    yield shirt.cloth((shirt.vee(0.45, 24), CHINA), (rows(10, shirt.hem - 12), NAVY))
    yield shirt.buttons(BUTTER, top=0.55, count=2), shirt.collar(CORAL)
    yield moved(scaled(list(envelope(CHINA)), 0.36), FRONT + 21, shirt.level(0.62))


@outfit(top=BUTTER, sleeve_length=SHORT, trousers=NAVY, shorts=True, socks=CORAL, shoes=SKY)
def courier_shorts(shirt):
    strap = line(11, (FRONT + 26, shirt.body.neck), (FRONT - 44, shirt.hem))
    yield shirt.cloth((rows(12, shirt.level(0.5)), CORAL), (strap, WALNUT)), shirt.collar(SKY)


@outfit(top=MINT, cuffs=CORAL, trousers=PLUM, shoes=BUTTER)
def ribbon_jumper(shirt):
    """Its wearer looks like a present."""
    yield shirt.cloth((shirt.scattered(polka_dot), CREAM), (columns(14, FRONT) | rows(14, shirt.level(0.56)), CORAL))
    yield ribbon_bow(FRONT, shirt.level(0.56), BUTTER, 0.8, tails=True)


def air_tanks(body, _):
    return solid(pillow(-body.chest - 30, body.neck + 14, -6, body.middle + 30, 16), STEEL, (rows(10, body.neck + 40), ORANGE))


@outfit(top=CHINA, cuffs=ORANGE, puffy=4, trousers=CHINA, shoes=SKY, boots=True, back=air_tanks)
def gift_space_suit(shirt):
    yield shirt.cloth((shirt.neckline(), ORANGE), (rows(11, shirt.hem - 12), SKY))
    yield shirt.emblem(flat(slab(22, -14, 16, 6), NAVY), flat(star(-8, 1, 9), BUTTER), flat(circle(11, -4, 4), CORAL), flat(circle(11, 7, 4), MINT))


def dragonfly_wings(body, _):
    y = body.neck + 50
    wings = leaf((0, y), (-body.chest - 84, y - 40), 44) | leaf((0, y), (-body.chest - 68, y + 30), 36)
    return solid(pair(wings), LILAC, (pair(wings).buffer(-6), GLASS))


@outfit(top=SEA, cuffs=PINK, trousers=PLUM, shoes=PINK, back=dragonfly_wings)
def gift_dragonfly_suit(shirt):
    yield shirt.cloth((rows(14, *(shirt.level(part) for part in (0.42, 0.66, 0.9))), "#9FE0D2"))
    yield solid(dots(10, *((FRONT + x, shirt.body.neck + 17 - abs(x) * 0.25) for x in range(-24, 25, 12))), CREAM, rim=(-1, -3))
