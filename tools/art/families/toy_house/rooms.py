"""The toy house: its walls, the posters, the stand, and a big toy for each room."""

from kit import *

from ..kit._tiles import *
from ..playset.toy_making import PAIRS

FRIENDS = {"bird": MINT, "wagon": MINT, "boat": SKY, "kite": SKY, "puppet": PINK, "octopus": PINK, "jack": LILAC, "rocket": LILAC}


@drawing
def wall_jigsaw():
    colour = "#FBEFD0"
    cuts = (rows(4, 0, 110) | columns(4, 0, 110)) - dots(17, (55, 0), (165, 110), (0, 165), (110, 55))
    knobs = (ring(55, 8, 18, 4) & below(0)) | (ring(165, 118, 18, 4) & below(110)) | (ring(8, 165, 18, 4) & right_of(0)) | (ring(118, 55, 18, 4) & right_of(110))
    return tile(220, 220, paint(flat(above(999), colour)), accent(flat(cuts | knobs, deeper(colour, 1.5))))


@drawing(variants={toy: (parts, FRIENDS[toy]) for toy, parts in PAIRS.items()})
def poster(recipe):
    """Two hands, each with its thing."""
    parts, colour = recipe
    yield solid(slab(118, -148, 0, 18), colour), flat(slab(106, -136, -12, 12), CHINA)
    yield flat(line(9, (-12, -82), (12, -82)) | line(9, (0, -94), (0, -70)), shade(colour))
    for x, part in zip((-60, 60), parts):
        yield solid(ellipse(x, -30, 27, 13) | line(12, (x * 1.3, -32), (x * 1.5, -46)), colour), moved(scaled(part(), 1.15), x, -42)


@drawing
def toy_stand():
    """Four star marks at height 1.3, and four at 3."""
    yield ground_shadow(600), solid(line(44, (0, -100), (0, -420)), CREAM, (turned(rows(20, *range(-520, 0, 50)), 22), CORAL))
    yield solid(star(0, -462, 58), BUTTER), flat(dots(6, (-15, -468), (15, -468)) | line(5, (-10, -450), (0, -444), (10, -450)), INK)
    for top, bottom, colour in ((-117, 0, PLUM), (-270, -204, SEA)):
        yield solid(slab(292, top, bottom, 20), colour, (above(top + 14), BUTTER))
        yield flat(union(*(star(x, top + 40, 19) for x in (-213, -71, 71, 213))), CREAM)


@drawing(frames=2)
def prize_cloud(is_tapped):
    cloud = dots(84, (-190, 0), (-70, -40), (70, -44), (190, 0)) | slab(230, -10, 76, 40)
    yield [moved(solid(turned(slab(28, -28, 28, 7), x / 8), colour, (columns(9, 0), CREAM)), x, y)
           for x, y, colour in ((-140, -92, CORAL), (0, -124, SEA), (140, -96, BUTTER))]
    yield solid(cloud, CHINA), flat(pair(ellipse(74, 26, 22, 14)), PINK)
    yield flat(pair(line(7, (26, 0), (40, -12 if is_tapped else 10), (54, 0))) | line(7, (-16, 30), (0, 40 + 8 * is_tapped), (16, 30)), INK)


@drawing(frames=4)
def tin_giant(frame):
    """A wind-up robot that marches on the spot."""
    swing = (0, 1, 0, -1)[frame]
    yield ground_shadow(220), moved(scaled(turned(solid(line(16, (0, 0), (0, -50)) | pair(ring(24, -64, 17, 13)), BUTTER), -90), 1, (1, 0.6, 0.2, 0.6)[frame]), -84, -230)
    for side in (-1, 1):
        lift = -22 * max(side * swing, 0)
        yield solid(pillow(side * 42 - 26, -140, side * 42 + 26, lift - 20, 8), STEEL), solid(pillow(side * 46 - 40, lift - 34, side * 46 + 40, lift, 14), CORAL)
        hand = polar(side * 92, -270, 110, side * 158 - swing * 26)
        yield solid(line(30, (side * 88, -270), hand), STEEL), solid(circle(*hand, 23), CORAL)
    yield solid(slab(88, -304, -124, 24), SEA), flat(slab(56, -270, -190, 14), CREAM), flat(heart(0, -230, 24 + 4 * abs(swing)), CORAL)
    yield flat(dots(10, (-40, -158), (0, -158), (40, -158)), BUTTER), solid(line(8, (0, -410), (12 * swing, -452)) | circle(12 * swing, -460, 14), CORAL)
    yield solid(slab(72, -414, -306, 28), MINT), flat(dots(19, (-28, -370), (28, -370)), CHINA), flat(dots(9, (-26 + 5 * swing, -369), (30 + 5 * swing, -369)), INK)
    yield flat(line(7, (-22, -334), (0, -325), (22, -334)), INK)


@drawing(frames=5)
def big_jack(frame):
    """A giraffe in a box."""
    neck = (0, 60, 170, 260, 230)[frame]
    yield ground_shadow(220)
    if frame:
        coils = [((-26, 26)[index % 2], -170 - neck * index / 8) for index in range(9)]
        head = [solid(pair(line(11, (20, -50), (26, -92)) | circle(26, -96, 11)), OAK), solid(pair(leaf((44, -36), (96, -58), 26)), AMBER)]
        head += [solid(ellipse(0, -14, 54, 54), BUTTER), solid(ellipse(0, 16, 46, 28), DOUGH)]
        head += [flat(dots(7, (-22, -26), (22, -26)) | line(5, (-18, 18), (0, 28), (18, 18)), INK)]
        yield solid(bent_line(13, *coils), STEEL), moved(head, 0, -190 - neck)
    yield solid(slab(100, -190, 0, 16), CORAL), flat(circle(0, -95, 62), CREAM), flat(star(0, -97, 44), SKY)
    yield solid(turned(slab(108, -214, -186, 10), (0, -70, -110, -120, -116)[frame], (-100, -196)), BUTTER)


@drawing
def dolls_house():
    """Floors at heights 0.25, 1.75 and 3.25."""
    house = polygon((-170, 0), (-170, -400), (0, -500), (170, -400), (170, 0), radius=8)
    yield ground_shadow(350), solid(house, ROSE), flat(house.buffer(-16), "#FDE6E0")
    yield flat(house.buffer(-16) & rows(130, -224), "#E2F1E6"), solid(rows(15, -15, -150, -285) & house.buffer(-6), BIRCH)
    yield flat(circle(0, -410, 24), SKY), solid(bent_line(32, (-194, -392), (0, -510), (194, -392)), PLUM)


@drawing
def block_shelves():
    """Tops at heights 1.4 (left), 2.8 (middle) and 1.4 (right)."""
    yield ground_shadow(400)
    for x, y, colour, mark in ((-128, 0, BUTTER, heart), (0, 0, SEA, blossom), (128, 0, CORAL, star), (0, -126, SKY, star)):
        yield solid(pillow(x - 63, y - 126, x + 63, y, 14), colour), flat(mark(x, y - 66, 32), CREAM)


@drawing
def ruler_shelf():
    yield solid(slab(170, -30, 0, 7), BUTTER), flat(columns(4, *range(-150, 151, 25)) & rows(12, -23), OAK)


@drawing(variants={"coral": CORAL, "sea": SEA, "butter": BUTTER}, frames=2)
def yo_yo_lamp(colour, is_on):
    """It hangs from the ceiling, 120 above the pivot."""
    lamp = [solid(circle(0, -36, 38), light(colour, 0.4 * is_on)), flat(star(0, -38, 20), BULB if is_on else CREAM)]
    yield flat(line(4, (0, -120), (0, -70)), SLATE), typed("Glow", lamp) if is_on else lamp
