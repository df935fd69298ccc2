"""What the mall's fashion floor sells, and what its tailor wears."""

from kit import *

from .._outfit import *
from .._tailor import outfit

LEMON, GOLD, ORCHID = "#FBE06E", "#F7C548", "#C565B8"


def seed(x, y):
    return ellipse(x, y + 8, 2.6, 4.2)


def leafy_collar(shirt):
    top = (FRONT - 2, shirt.body.neck + 2)
    return solid(union(*(leaf(top, polar(*top, 40, angle), 20) for angle in (118, 150, 182, 214, 244))), PINE, rim=(-1, -3))


@outfit(top=CHERRY, sleeves=PINK, sleeve_length=0.24, puffy=7, skirt=0.4, flare=24, frills=CREAM, socks=CREAM, shoes=PINE,
        on_lap=lambda lap: [(lap.scattered(seed), DOUGH)])
def strawberry_dress(shirt):
    yield shirt.cloth((shirt.scattered(seed), DOUGH))
    yield leafy_collar(shirt)


def lemon(x, y):
    return turned(ellipse(x, y + 6, 8, 6) | line(4, (x - 8, y + 6), (x + 8, y + 6)), -25, about=(x, y + 6))


@outfit(top=SKY, sleeve_length=0.2, cuffs=CREAM, skirt=0.55, flare=20, trim=CREAM, shoes=BUTTER,
        on_lap=lambda lap: [(lap.scattered(lemon, 30), LEMON)])
def lemon_sundress(shirt):
    waist = rows(9, shirt.level(0.72))
    yield shirt.cloth((whole_ones(shirt.scattered(lemon, 30), shirt.shape - waist), LEMON), (waist | shirt.neckline(), CREAM))


def bee_wings(body, _):
    for side in (-1, 1):
        yield solid(ellipse(side * (body.chest + 24), body.neck + 22, 38, 21, -side * 24)
                    | ellipse(side * (body.chest + 18), body.neck + 54, 28, 15, side * 18), GLASS)


@outfit(top=BUTTER, sleeves=MIDNIGHT, cuffs=BUTTER, trousers=MIDNIGHT, shoes=BUTTER, back=bee_wings)
def bumblebee_suit(shirt):
    hoops = (line(15, (-90, y - 5), (0, y + 4), (90, y - 5)) for y in map(shirt.level, (0.46, 0.74)))
    yield shirt.cloth((union(*hoops), MIDNIGHT))
    yield solid(dots(10, *((FRONT + x, shirt.body.neck + 19 - abs(x) * 0.25) for x in range(-28, 29, 14))), CREAM, rim=(-1, -3))


def butterfly_wings(body, _):
    for side in (-1, 1):
        upper, lower = (side * (body.chest + 34), body.neck + 22), (side * (body.chest + 26), body.neck + 80)
        wing = rounded(ellipse(*upper, 50, 34, -side * 32) | ellipse(*lower, 36, 26, side * 30), 3)
        yield solid(wing, ORANGE, (wing.buffer(-8), BUTTER), (circle(upper[0] + side * 18, upper[1] - 11, 11), ROSE),
                    (circle(lower[0] + side * 12, lower[1] + 7, 7), SEA))


@outfit(top=PLUM, sleeve_length=0.22, sleeves=LILAC, puffy=4, skirt=0.34, flare=22, skirt_colour=LILAC, frills=PINK, trousers=PLUM,
        shoes=ORANGE, back=butterfly_wings)
def butterfly_dress(shirt):
    waist = shirt.level(0.74)
    yield shirt.cloth((below(waist), LILAC), (rows(8, waist), BUTTER))
    yield shirt.emblem(flat(blossom(0, -6, 13), PINK), flat(circle(0, -6, 4.5), BUTTER))


def fish_scale(x, y):
    return line(3.5, (x - 9, y), (x, y + 8), (x + 9, y))


@outfit(top=SEA, sleeves=PINK, sleeve_length=0.18, puffy=3, skirt=TO_THE_FLOOR, flare=8, frills=LILAC, shoes=SEA,
        on_lap=lambda lap: [(lap.scattered(fish_scale), light(MINT))])
def mermaid_gown(shirt):
    waist = shirt.level(0.7)
    yield shirt.cloth((above(waist), PINK), (whole_ones(shirt.scattered(fish_scale), below(waist + 8)), light(MINT)))
    yield flat(dots(5.5, *((x, waist + 3 - x * x * 0.003) for x in range(-44, 56, 11))) & shirt.shape, CHINA)
    fan = union(*(taper(5, 10, (0, 6), polar(0, 6, 19, angle)) for angle in range(-50, 51, 25)))
    yield shirt.emblem(solid(moved(fan, 0, -8), CREAM, rim=(-1, -2)))


@outfit(top=AMBER, cuffs=CREAM, trousers=SEA, shoes=CHERRY)
def checked_blazer(shirt):
    across = rows(7, *range(int(shirt.body.neck) + 30, 0, 26))
    down = columns(7, *range(-70, 90, 26))
    yield shirt.cloth((across | down, ORANGE), (across & down, CHERRY), (shirt.vee(0.74, 36), SEA), (shirt.vee(0.6, 23), CREAM))
    yield solid(moved(scaled(bow(), 1.15), FRONT + 1, shirt.body.neck + 24), PLUM, rim=(-1, -2.5))


@outfit(top=DENIM, cuffs=light(DENIM), trousers=ROSE, shoes=CREAM, boots=True)
def badge_jacket(shirt):
    yield shirt.cloth((shirt.opening(10), BUTTER), (below(shirt.hem - 12) - shirt.opening(10), light(DENIM)))
    yield flat(heart(FRONT - 25, shirt.level(0.48), 9), CORAL), flat(star(FRONT + 22, shirt.level(0.44), 7), CREAM)
    yield flat(blossom(FRONT - 26, shirt.level(0.72), 8), MINT)
    yield shirt.collar(CREAM)


def tiger_tail(body, sitting):
    x, y = -body.waist, body.hip - (6 if sitting else 0)
    tail = line(17, (x + 14, y - 6), (x - 26, y + 6), (x - 48, y - 18), (x - 44, y - 52))
    yield solid(tail, behind(ORANGE), (rows(8, y - 24, y - 42) & left_of(x - 20) | columns(8, x - 16), COCOA))


@outfit(top=ORANGE, puffy=3, hoops=COCOA, cuffs=CREAM, trousers=ORANGE, shoes=CREAM, back=tiger_tail)
def tiger_onesie(shirt):
    reach = shirt.body.waist + 16
    marks = (taper(13, 4, (side * reach, y - 3), (FRONT + side * 20, y + 3))
             for side in (-1, 1) for y in map(shirt.level, (0.34, 0.56, 0.78)))
    yield shirt.cloth((union(*marks), COCOA), (ellipse(FRONT, shirt.level(0.6), 17, -shirt.body.neck * 0.17), CREAM))


def patches(top):
    def patch(column, row):
        return pillow(-92 + column * 33, top + row * 36, -59 + column * 33, top + 36 + row * 36, 3, 0)

    return [(union(*(patch(column, row) for column in range(6) for row in range(7) if (column + row * 2) % 5 == turn)), colour)
            for turn, colour in enumerate((BUTTER, ROSE, SKY, LILAC))]


@outfit(top=LEAF, sleeves=ROSE, cuffs=BUTTER, skirt=0.36, flare=10, trim=PLUM, trousers=NAVY, shoes=CORAL, boots=True)
def patchwork_coat(shirt):
    yield shirt.cloth(*patches(shirt.body.neck + 6), (shirt.opening(5), PLUM))
    yield shirt.collar(PLUM)


def paisley(x, y):
    return circle(x, y + 4, 3.6)


@outfit(top=ORCHID, sleeves=SEA, sleeve_length=SHORT, cuffs=GOLD, skirt=TO_THE_FLOOR, flare=14, trim=GOLD, shoes=GOLD,
        on_lap=lambda lap: [(lap.scattered(paisley, 28), GOLD)])
def silk_sari(shirt):
    reach = shirt.body.chest + 20
    drape = line(30, (-reach + 30, shirt.body.neck), (FRONT + 4, shirt.level(0.62)), (reach + 14, shirt.level(1.1)))
    yield shirt.cloth((above(shirt.level(0.62)), SEA), (whole_ones(shirt.scattered(paisley, 28), below(shirt.level(0.8))), GOLD),
                      (drape.buffer(6), GOLD), (drape, light(ORCHID, 0.2)))


@outfit(top=CREAM, sleeves=CORAL, hoops=CREAM, trousers=DENIM, shoes=SEA)
def zigzag_jumper(shirt):
    def zigzag(y):
        return bent_line(9, *((x, y + (5 if index % 2 else -5)) for index, x in enumerate(range(-77, 92, 14))))

    yield shirt.cloth(*((zigzag(shirt.level(part)), colour) for part, colour in ((0.36, SEA), (0.56, BUTTER), (0.76, CORAL))),
                      (shirt.neckline(), CORAL))


@outfit(top=PINK, cuffs=CREAM, skirt=0.3, flare=6, skirt_colour=NAVY, trousers=PLUM, shoes=BUTTER)
def tailors_smock(shirt):
    waist, neck = shirt.level(0.7), shirt.body.neck
    yield shirt.cloth((shirt.bib(0.36) | below(waist), NAVY))
    yield flat(ring(FRONT - 6, waist + 9, 5, 3) | ring(FRONT + 7, waist + 8, 5, 3), CREAM), flat(pocket(FRONT, waist + 24, 19), ROSE)
    for side, length in ((-1, 0.82), (1, 0.6)):
        x = FRONT + side * 24
        tape = line(11, (x - side * 6, neck + 4), (x, shirt.level(0.3)), (x + side, shirt.level(length)))
        yield solid(tape, BUTTER, (rows(3, *range(int(neck) + 24, 0, 11)) & tape & moved(tape, -5, 0), WALNUT), rim=(-1, -1))


def glint(x, y):
    return star(x, y + 4, 7, 4)


def glitter_cape(body, sitting):
    hem = body.hip + 12 if sitting else -14
    side = body.waist + (26 if sitting else 58)
    cloth = polygon((-body.chest, body.neck + 8), (body.chest, body.neck + 8), (side, hem), (-side, hem), radius=12)
    yield solid(cloth, ORCHID), typed("Glow", flat(scattered(glint, cloth, body.neck + 50, 30), BULB))


@outfit(top=GOLD, sleeves=ORCHID, sleeve_length=0.26, puffy=10, skirt=0.5, flare=30, frills=ORCHID, trousers=LILAC, shoes=GOLD,
        boots=True, back=glitter_cape, on_lap=lambda lap: [(lap.scattered(glint), CHINA)])
def glitter_outfit(shirt):
    waist = shirt.level(0.76)
    yield shirt.cloth((shirt.neckline(26) | rows(11, waist), ORCHID))
    yield typed("Glow", flat(whole_ones(shirt.scattered(glint, 22), shirt.shape - rows(11, waist)), CHINA))
    yield solid(star(FRONT, waist, 12), MINT, rim=(-1, -2))


@outfit(for_babies=True, top=LEMON, puffy=3, trousers=LEMON, shoes=ORANGE)
def duckling_romper(shirt):
    yield shirt.cloth()
    yield flat(dots(2.8, (FRONT - 11, -70), (FRONT + 11, -70)), INK), solid(ellipse(FRONT, -60, 11, 6), ORANGE, rim=(-1, -2))


@outfit(for_babies=True, top=ROSE, sleeves=LEAF, sleeve_length=0.2, puffy=3, skirt=0.3, flare=12, frills=LEAF, shoes=PINE)
def melon_frock(shirt):
    yield shirt.cloth((union(*(seed(x, y) for x, y in ((-18, -76), (6, -78), (28, -76), (-6, -62), (18, -62), (-28, -58)))), INK))
