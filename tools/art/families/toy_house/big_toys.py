"""The big toys in the rooms of the toy house's friends."""

from kit import *

from ..playset._trimmings import ribbon_bow, small_face


@drawing(frames=4)
def tin_giant(frame):
    """A wind-up robot that marches on the spot."""
    swing = (0, 1, 0, -1)[frame]
    key = turned(solid(line(16, (0, 0), (0, -70)) | pair(ring(24, -84, 17, 13)), BUTTER), -90)
    yield ground_shadow(240), moved(scaled(key, 1, (1, 0.6, 0.2, 0.6)[frame]), -70, -290)
    for side in (-1, 1):
        lift = -22 * max(side * swing, 0)
        yield solid(pillow(side * 42 - 24, -140, side * 42 + 24, lift - 20, 8), STEEL,
                    (rows(6, *range(lift - 110, lift - 30, 22)), LILAC))
        yield solid(pillow(side * 50 - 44, lift - 42, side * 50 + 44, lift, 20), CORAL, (below(lift - 11), CREAM))
        elbow, hand = (side * 126, -226), (side * (122 + 22 * side * swing), -170 - 60 * max(side * swing, 0))
        yield solid(line(27, (side * 84, -272), elbow, hand), STEEL)
        yield solid(circle(*hand, 27) - circle(hand[0], hand[1] + 17, 14), CORAL)
    yield solid(slab(34, -326, -290, 6), STEEL), solid(slab(92, -304, -118, 40, 4), ORANGE, (rows(20, -146), BUTTER))
    yield solid(pair(circle(88, -274, 22)), BUTTER), solid(circle(0, -228, 54), BUTTER), flat(circle(-1, -230, 43), CREAM)
    yield flat(heart(0, -229, 26 + 5 * abs(swing)), CORAL), flat(dots(5, *((x, -146) for x in range(-60, 61, 30))), OAK)
    yield solid(line(8, (0, -430), (12 * swing, -470)), STEEL), solid(star(14 * swing, -480, 22), BUTTER)
    yield solid(pair(pillow(70, -396, 100, -348, 12)), CORAL), solid(slab(82, -436, -314, 42, 4), SEA)
    yield flat(slab(64, -416, -334, 30), CREAM)
    yield small_face(3 * swing, -382, 2.2, singing=swing != 0), shine(SEA, (-62, -418), (-44, -427))


@drawing
def clockwork():
    """The plate behind three cogs, whose axles are at (-1.3, 1), (0.3, 1.35) and (1.6, 0.75)."""
    yield flat(line(46, (-117, -90), (27, -122), (144, -68)), "#B5D6C0")


@drawing(variants={"large": (82, CORAL, 10), "middle": (70, BUTTER, 9), "small": (56, PLUM, 7)})
def toy_cog(kind):
    radius, colour, teeth = kind
    wheel = circle(0, 0, radius - 16) | union(*(turned(slab(11, -radius, 0, 5), 360 * tooth / teeth) for tooth in range(teeth)))
    yield solid(rounded(wheel, 3), colour), flat(circle(0, -2, radius - 28), CREAM), small_face(0, -5, radius / 55)


@drawing
def block_castle():
    """Its towers end at heights 2.8 (x -1.75) and 1.4 (x 1.75). The throne between them seats at 1."""
    yield ground_shadow(470), solid(slab(92, -300, -60, 14), BIRCH), flat(slab(62, -262, -60, 62), "#F9DC94")
    yield solid(line(6, (0, -400), (0, -480)), OAK), solid(polygon((2, -482), (62, -462), (2, -440)), ROSE)
    yield solid(polygon((-112, -296), (0, -420), (112, -296), radius=12), CORAL)
    yield solid(slab(94, -90, 0, 14) - slab(40, -56, 60, 40), PLUM), solid(slab(84, -100, -76, 12), ROSE)
    for x, y, colour, mark in ((-158, 0, BUTTER, heart), (-158, -126, SEA, star), (158, 0, LEAF, blossom)):
        yield solid(pillow(x - 63, y - 126, x + 63, y, 14), colour), flat(pillow(x - 46, y - 112, x + 42, y - 22, 12), CREAM)
        yield flat(mark(x - 2, y - 67, 30), colour)


@drawing(frames=3)
def castle_face(frame):
    return small_face(0, 0, 1.5, asleep=frame == 1, singing=frame == 2)


@drawing
def patchwork_teddy():
    """Its lap seats at height 0.95."""
    fur, patch = CRUST, DOUGH
    yield ground_shadow(300), solid(pair(line(52, (72, -180), (120, -130), (122, -98))), behind(fur))
    yield solid(ellipse(0, -108, 98, 108), fur, (ellipse(0, -96, 62, 70), patch))
    yield solid(pair(circle(62, -312, 30)), fur), flat(circle(-62, -314, 16), MINT), flat(circle(62, -314, 16), ROSE)
    yield solid(ellipse(0, -256, 86, 70), fur, (turned(pillow(-62, -330, -6, -292, 6), -18, (-34, -310)), MINT))
    yield flat(ellipse(0, -236, 34, 26), patch)
    yield flat(dots(9, (-36, -268), (36, -268)) | ellipse(0, -248, 12, 8) | line(5, (-14, -230), (0, -223), (14, -230)), INK)
    yield flat(dots(3, (-33, -271), (39, -271)), CHINA), flat(pair(ellipse(58, -240, 13, 9)), PINK), ribbon_bow(0, -182, SEA, 1.3)
    yield solid(slab(84, -88, -4, 30, 5), ROSE), flat(heart(0, -46, 20), CREAM)
    yield solid(pair(ellipse(98, -46, 42, 46)), fur), flat(ellipse(-98, -46, 25, 27), MINT)
    yield flat(ellipse(97, -46, 25, 27), BUTTER)


@drawing
def dolls_house():
    """Floors at heights 0.25, 1.75 and 3.25."""
    house = polygon((-176, 0), (-176, -400), (0, -500), (176, -400), (176, 0), radius=8)
    inside = house.buffer(-16)
    yield ground_shadow(360), solid(pillow(84, -524, 128, -420, 6), CORAL, (above(-506), CREAM)), solid(house, ROSE)
    yield flat(inside, "#E9DFF4"), flat(inside & union(*(star(x, y, 8) for x,
                                                         y in ((-110, -380), (110, -380), (-56, -410), (56, -410)))), CHINA)
    yield flat(inside & rows(134, -218), "#D8EEDF")
    yield flat(inside & rows(134, -218) & columns(12, *range(-150, 151, 30)), "#C6E4D0")
    yield flat(inside & below(-150), "#FCE9C0"), flat(inside & below(-62), "#F7D3A4")
    for x, y, radius in ((0, -426, 26), (0, -236, 28), (104, -98, 28), (-104, -98, 28)):
        yield flat(circle(x, y, radius + 7), CHINA)
        yield typed("Glow", flat(circle(x, y, radius) - columns(5, x) - rows(5, y), "#A9D8F0"))
    yield solid(rows(15, -15, -150, -285) & house.buffer(-6), BIRCH)
    eaves = union(*(circle(side * step * 28, -492 + step * 17, 17) for side in (-1, 1) for step in range(7)))
    yield solid(eaves, CREAM), solid(bent_line(32, (-194, -396), (0, -514), (194, -396)), PLUM), solid(heart(0, -540, 22), ROSE)


@drawing(frames=4)
def humming_top(frame):
    """Frame 0 stands still. In the others it leans, and its pattern goes round."""
    body = rounded(ellipse(0, -150, 142, 62) | polygon((-116, -120), (0, -6), (116, -120)) | ellipse(0, -186, 92, 60), 6)
    spots = union(*(star(x + 24 * frame, -150, 17) for x in range(-252, 181, 72)))
    top = [solid(line(15, (0, -230), (0, -296)), STEEL), solid(ellipse(0, -306, 34, 22), CORAL)]
    top += [solid(body, BUTTER, (rows(52, -150), SEA), (spots, CREAM), (below(-124), CORAL), (rows(16, -84), CREAM))]
    top += [small_face(0, -214, 1.7, asleep=frame == 0, singing=frame > 0)]
    yield ground_shadow(200), solid(slab(62, -22, 0, 10), PLUM), turned(top, (0, -4, 0, 4)[frame], (0, -10))
    if frame:
        yield flat(pair(line(6, (156, -186 + 8 * frame), (166, -160 + 4 * frame), (156, -128))), LILAC)


@drawing(frames=5)
def big_jack(frame):
    """A giraffe in a box."""
    neck = (0, 60, 170, 260, 230)[frame]
    yield ground_shadow(220), solid(bent_line(11, (90, -100), (122, -100), (122, -100 + 44 * (-1) ** frame)), STEEL)
    yield solid(circle(128, -100 + 46 * (-1) ** frame, 15), BUTTER)
    if frame:
        coils = [solid(ellipse(0, -184 - neck * index / 7, 34, 22), (BUTTER, AMBER)[index % 2]) for index in range(7)]
        head = [solid(pair(line(11, (20, -50), (26, -92)) | circle(26, -96, 12)), OAK),
                solid(pair(leaf((44, -36), (100, -60), 30)), AMBER)]
        head += [solid(ellipse(0, -14, 58, 56), BUTTER, (dots(13, (-34, -56), (14, -66), (48, -44)), AMBER)),
                 solid(ellipse(0, 22, 50, 30), DOUGH)]
        head += [flat(pair(ellipse(24, -22, 8, 10)) | line(5, (-18, 24), (0, 34), (18, 24)), INK),
                 flat(dots(3, (-21, -26), (27, -26)), CHINA)]
        head += [flat(pair(circle(13, 8, 4)), OAK), flat(pair(ellipse(44, -2, 10, 7)), PINK)]
        yield coils, ribbon_bow(0, -128 - neck, ROSE, 1.4), moved(head, 0, -190 - neck)
    yield solid(slab(100, -190, 0, 16), CORAL, (rows(16, -20, -170), BUTTER)), flat(circle(0, -95, 56), CREAM)
    yield flat(star(0, -97, 40), SKY)
    yield solid(turned(slab(104, -212, -186, 10), (0, -60, -96, -104, -100)[frame], (-96, -196)), SEA)
