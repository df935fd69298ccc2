"""Clothes for the water."""

from kit import *

from .._outfit import *
from .._tailor import outfit

BARE = 0.14  # Hardly a sleeve.


@outfit(top=BUTTER, sleeve_length=SHORT, cuffs=CHERRY, trousers=CHERRY, shorts=True, shoes=CHERRY)
def lifeguards_kit(shirt):
    yield shirt.cloth((shirt.neckline(), CHERRY))
    yield shirt.emblem(solid(ring(0, 0, 14, 10), CHINA, (turned(columns(10, 0) | rows(10, 0), 45), CHERRY), rim=(-1, -2)))


@outfit(top=CHINA, sleeve_length=BARE, trousers=CORAL, shorts=True, shoes=BUTTER)
def bathing_stripes(shirt):
    yield shirt.cloth((shirt.stripes(), CORAL))


@outfit(top=ORANGE, sleeves=SEA, sleeve_length=SHORT, trousers=SEA, shorts=True, shoes=BUTTER)
def clownfish_swimsuit(shirt):
    yield shirt.cloth((union(*(line(15, (-90, y - 4), (0, y + 5), (90, y - 4)) for y in (shirt.level(0.36), shirt.level(0.74)))),
                       CHINA))


@outfit(top=ROSE, sleeve_length=BARE, skirt=0.16, flare=20, frills=CREAM, shoes=MINT)
def frilly_swimsuit(shirt):
    yield shirt.cloth((shirt.scattered(polka_dot), CREAM))


def shark_fin(body, _):
    x, y = -body.chest, body.level(0.45)
    return solid(polygon((x + 20, y - 30), (x - 56, y - 34), (x + 14, y + 40), radius=6), behind(SKY))


@outfit(top=SKY, cuffs=CHINA, trousers=SKY, shoes=NAVY, back=shark_fin)
def shark_wetsuit(shirt):
    yield shirt.cloth((ellipse(FRONT, shirt.level(0.7), shirt.body.chest * 0.66, (shirt.body.hip - shirt.body.neck) * 0.44), CHINA))
