"""Clothes for sport and dance."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=PINE, sleeve_length=SHORT, cuffs=CREAM, trousers=CREAM, shorts=True, socks=PINE, sock_height=26, shoes=ORANGE)
def football_kit(shirt):
    patches = (polygon(*around(0, 0, 7, 5), radius=1) | dots(4.5, *around(0, 0, 15, 5))) & circle(0, 0, 14.5)
    yield shirt.cloth((shirt.neckline(), CREAM), (rows(16, shirt.level(0.52)), CREAM))
    yield shirt.emblem(flat(circle(0, 0, 19), PINE), flat(circle(0, 0, 15.5), CREAM), flat(patches, NAVY))


@outfit(top=ROSE, sleeve_length=0.26, puffy=4, sleeves=PINK, skirt=0.2, flare=28, skirt_colour=PINK, frills=light(PINK, 0.55),
        trousers=CREAM, shoes=ROSE)
def tutu(shirt):
    waist = shirt.level(0.74)
    yield shirt.cloth((below(waist), PINK), (rows(9, waist), CREAM))
    yield flat(heart(FRONT, shirt.level(0.44), 12), CREAM)


@outfit(top=COBALT, cuffs=CREAM, trousers=NAVY, shoes=CHINA, boots=True, skates=True)
def skating_suit(shirt):
    flake = union(*(line(4, (0, 0), tip) | circle(*tip, 3.4) for tip in around(0, 0, 15, 6)))
    yield shirt.cloth((shirt.neckline(27) | below(shirt.hem - 13), CREAM))
    yield shirt.emblem(flat(flake, CHINA))
