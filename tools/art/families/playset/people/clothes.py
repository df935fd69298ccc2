"""Clothes for kids, adults and old people. Each function paints the top; the tailor cuts all the rest."""

from kit import *

from ._tailor import FRONT, KNEE, SHORT, outfit

NAVY, DENIM, COBALT, TWEED, HEATHER = "#54548C", "#5F86BA", "#4E8FC7", "#8A6450", "#9A70B8"


def pocket(x, y, colour, half_width=13):
    return flat(pillow(x - half_width, y - 14, x + half_width, y + 11, radius=9) & below(y - 8), colour)


def opening(shirt, half_width):
    """Where an open jacket shows what is under it."""
    over_belly = (FRONT + 2 + shirt.body.belly * 0.4, shirt.body.middle)
    return line(2 * half_width, (FRONT - 2, shirt.body.neck), over_belly, (FRONT, shirt.hem + 9))


def bib(shirt, top):
    """The front of dungarees or an apron, with its straps."""
    half_width, y = shirt.body.chest * 0.56, shirt.level(top)
    straps = (line(8, (FRONT + side * (half_width - 5), y + 6), (FRONT + side * half_width, shirt.body.neck)) for side in (-1, 1))
    return union(pillow(FRONT - half_width, y, FRONT + half_width, shirt.body.hip, radius=6), *straps)


def hood(colour):
    return lambda body, _: solid(ellipse(-6, body.neck + 8, body.chest + 20, 24, -6), behind(colour))


def cape(body, sitting):
    hem = body.hip + 12 if sitting else body.hip * 0.34
    top, middle, side = body.neck + 10, body.middle + 10, body.waist
    return solid(blob((-body.chest, top), (-side - 26, middle), (-side - 46, hem - 8), (-side, hem), (0, hem - 5),
                      (side + 22, hem - 4), (side + 14, middle), (body.chest, top)), behind(CORAL))


@outfit(top=BUTTER, sleeve_length=SHORT, trousers=SEA, shoes=CORAL)
def dungarees(shirt):
    spread = shirt.body.chest * 0.56 - 7
    yield shirt.cloth((rounded(bib(shirt, 0.34) | below(shirt.level(0.68)), 3), SEA))
    yield flat(dots(4, *((FRONT + side * spread, shirt.level(0.34) + 8) for side in (-1, 1))), BUTTER)
    yield pocket(FRONT, shirt.level(0.64), light(SEA, 0.28))


@outfit(top=COBALT, hoops=CREAM, trousers=PLUM, trouser_length=KNEE, socks=CREAM, shoes=BUTTER)
def sailor_stripes(shirt):
    yield shirt.cloth((shirt.stripes(), CREAM))


@outfit(top=CORAL, sleeve_length=SHORT, cuffs=CREAM, skirt=0.42, shoes=PLUM)
def dotty_dress(shirt):
    yield shirt.cloth((shirt.polka_dots(), DOUGH))
    yield shirt.collar(CREAM)


@outfit(top=LEAF, cuffs=PINE, trousers=NAVY, shoes=AMBER)
def cardigan(shirt):
    yield shirt.cloth((below(shirt.hem - 13), PINE), (opening(shirt, 13), CREAM))
    yield shirt.buttons(BUTTER, x=FRONT + 23 + shirt.body.belly * 0.3, top=0.36)


@outfit(top=HEATHER, cuffs=CREAM, skirt=0.48, flare=12, shoes=SEA)
def apron_dress(shirt):
    waist, half_width = shirt.level(0.66), shirt.body.waist * 0.72
    skirt = pillow(FRONT - half_width, waist, FRONT + half_width + 3, shirt.hem - 13, radius=15, bulge=2)
    yield shirt.cloth((bib(shirt, 0.3) & above(waist + 9) | skirt | rows(8, waist + 4), CREAM))
    yield flat(heart(FRONT + 1, (waist + shirt.hem) / 2 - 4, 12), ROSE)


@outfit(top=SEA, cuffs=BUTTER, trousers=NAVY, shoes=CORAL)
def star_jumper(shirt):
    yield shirt.cloth((shirt.neckline() | below(shirt.hem - 12), BUTTER))
    yield flat(star(FRONT + 1, shirt.level(0.54), shirt.body.chest * 0.56), BUTTER)


@outfit(top=ORANGE, cuffs=AMBER, trousers=DENIM, shoes=CREAM, back=hood(ORANGE))
def hoodie(shirt):
    y = shirt.body.neck
    yield shirt.cloth((shirt.neckline(27), AMBER))
    yield flat(moved(tub(17, 25, shirt.hem - 40, shirt.hem - 15, radius=6), FRONT, 0), AMBER)
    yield flat(line(4, (FRONT - 9, y + 22), (FRONT - 11, y + 46)) | line(4, (FRONT + 10, y + 22), (FRONT + 12, y + 42)), CREAM)


@outfit(top=BUTTER, skirt=0.26, flare=12, trousers=NAVY, shoes=CORAL, boots=True, back=hood(BUTTER))
def raincoat(shirt):
    yield shirt.cloth((opening(shirt, 1.8), shade(BUTTER)))
    yield flat(union(*(line(6, (FRONT - 5, y), (FRONT + 11, y)) for y in map(shirt.level, (0.38, 0.6, 0.82)))), SEA)
    yield shirt.collar(light(BUTTER))


@outfit(top=PINE, sleeve_length=SHORT, cuffs=CREAM, trousers=CREAM, trouser_length=0.42, socks=PINE, sock_height=26, shoes=ORANGE)
def football_kit(shirt):
    x, y = FRONT + 1, shirt.level(0.56)
    yield shirt.cloth((shirt.neckline(), CREAM), (rows(16, y), CREAM))
    yield flat(circle(x, y, 19), PINE)
    yield flat(circle(x, y, 15.5), CREAM)
    yield flat((polygon(*around(x, y, 7, 5), radius=1) | dots(4.5, *around(x, y, 15, 5))) & circle(x, y, 14.5), NAVY)


@outfit(top=ROSE, sleeve_length=0.3, sleeves=PINK, skirt=0.24, flare=26, trousers=CREAM, shoes=ROSE)
def tutu(shirt):
    waist = shirt.level(0.74)
    left, _, right, _ = shirt.shape.bounds
    places = [left + 9 + (right - left - 18) * index / 5 for index in range(6)]
    frills = [(x, (shirt.shape & columns(1, x)).bounds[3] - 1) for x in places]
    yield solid(dots(13, *frills), light(PINK, 0.55), rim=(-1, -4))
    yield shirt.cloth((below(waist), PINK), (rows(9, waist), CREAM))
    yield flat(heart(FRONT, shirt.level(0.44), 12), CREAM)


@outfit(top=DENIM, sleeves=CREAM, cuffs=DOUGH, trousers=TWEED, shoes=NAVY)
def waistcoat(shirt):
    y = shirt.body.neck
    yield shirt.cloth((polygon((FRONT - 30, y - 4), (FRONT + 30, y - 4), (FRONT + 2, shirt.level(0.5))), CREAM))
    yield shirt.buttons(BUTTER, x=FRONT + 3, top=0.56)
    bow = pair(polygon((-3, 0), (19, -12), (19, 12), radius=3.5)) | circle(0, 0, 5)
    yield solid(moved(bow, FRONT + 1, y + 23), CORAL, rim=(-1, -2.5))


@outfit(top=PLUM, cuffs=BUTTER, trousers=PLUM, shoes=CORAL, boots=True, back=cape)
def hero_suit(shirt):
    flash = polygon((7, -23), (-15, 4), (-3, 5), (-7, 23), (15, -5), (3, -6), radius=1).buffer(1.5)
    yield shirt.cloth((shirt.neckline(), CORAL), (rows(11, shirt.hem - 13), BUTTER))
    yield flat(moved(scaled(flash, shirt.body.chest / 38), FRONT + 1, shirt.level(0.52)), BUTTER)


@outfit(top=CHINA, skirt=0.3, flare=7, trousers=MINT, shoes=SKY)
def doctors_coat(shirt):
    y, low = shirt.body.neck, shirt.level(0.5)
    yield shirt.cloth((opening(shirt, 10), MINT))
    yield pocket(FRONT + 26, shirt.level(0.86), GLASS, half_width=10)
    yield flat(line(4.5, (FRONT - 19, y + 8), (FRONT - 17, y + 32), (FRONT, y + 42), (FRONT + 18, y + 32), (FRONT + 20, y + 8))
               | line(4.5, (FRONT, y + 42), (FRONT + 3, low + 5), (FRONT + 17, low + 9)), SLATE)
    yield solid(circle(FRONT + 20, low + 8, 7.5), CORAL, rim=(-1, -2))


@outfit(top=SKY, cuffs=CREAM, trousers=SKY, shoes=PINK)
def pyjamas(shirt):
    x, y = FRONT, shirt.level(0.58)
    yield shirt.cloth()
    yield flat(rounded(circle(x - 2, y, 19) - circle(x + 8, y - 6, 15), 1.5) | star(x + 15, y - 9, 7), BULB)
    yield shirt.collar(CREAM)
