"""The farm's buildings, and what stands between them."""

from kit import *

BARN_RED = "#E07A68"


@drawing
def shed():
    """Open at the front. Tools hang at height 5.2, the seed board is at 1.9, and the hay loft's floor at 6.56."""
    walls = polygon((-470, 0), (-470, -620), (-380, -750), (0, -830), (380, -750), (470, -620), (470, 0), radius=6)
    inside = polygon((-430, 0), (-430, -552), (430, -552), (430, 0), radius=10) | slab(430, -40, 0, 0, 0)
    loft = polygon((-404, -580), (-404, -616), (-344, -704), (0, -782), (344, -704), (404, -616), (404, -580), radius=10)
    yield solid(walls, BARN_RED, (columns(4, *range(-420, 421, 60)), shade(BARN_RED, 0.5)))
    yield flat(inside, "#F6DDB8"), flat(inside & rows(4, *range(-60, -540, -72)), "#EACB9E")
    yield flat(inside & below(-150), "#EFCFA2"), flat(inside & below(-150) & columns(4, *range(-400, 430, 66)), "#E2BC8C")
    yield flat(loft.buffer(13), CREAM), flat(loft, "#BFDDE2"), flat(loft & rows(5, -640, -700, -760), "#AFD1D8")
    yield clipped(loft, solid(union(*(ellipse(x, -578, 46, 30 + x % 17) for x in range(-400, 401, 50))), SAND))
    yield solid(slab(440, -592, -560, 8), OAK), solid(inside.buffer(14) - inside & above(0) & below(-540), CREAM)
    yield solid(bent_line(40, (-524, -560), (-392, -752), (0, -838), (392, -752), (524, -560)), SLATE)


@drawing
def potting_bench():
    yield ground_shadow(420)
    yield solid(pair(line(20, (186, -140), (192, -10))), behind(MINT)), solid(slab(196, -46, -28, 7), behind(MINT))
    yield solid(slab(214, -170, -140, 10), MINT)


@drawing
def furrows():
    """The field under the six patches."""
    edge = union(*(ellipse(x, y, 62, 26) for x in range(-690, 691, 92) for y in (-62, 22)))
    ridges = union(*(line(6, (x - 34, y + 5), (x, y - 4), (x + 34, y + 5)) for x in range(-672, 690, 112) for y in (-54, 14)))
    yield solid(slab(760, -66, 26, 44) | edge, "#C99362", (ridges, "#B57F52"))


def _crow(x, y, dances):
    body = [solid(ellipse(0, -20, 27, 21) | circle(18, -42, 16), SLATE), solid(leaf((-6, -22), (-40, -48 if dances else -10), 22), behind(SLATE)),
            solid(polygon((30, -50), (56, -40), (30, -34), radius=3), AMBER), flat(circle(22, -46, 4.5), CHINA), flat(circle(23, -46, 2.4), INK)]
    return moved(turned(body, -16 if dances else 0), x, y)


@drawing(frames=6)
def scarecrow(frame):
    """He dozes on his pole; in frames 1 to 5 he dances on it, and the crows with him."""
    lean, hop, left, right = ((0, 0, 0, 0), (-7, 0, 38, 30), (7, 0, -30, -38), (-4, -34, 50, -50), (9, 0, 30, 52), (-9, 0, -52, -30))[frame]
    wrists = [polar(side * 34, -246, 104, side * 90 + angle) for side, angle in ((-1, left), (1, right))]
    arms = union(*(line(38, (side * 24, -244), wrist) for side, wrist in zip((-1, 1), wrists)))
    straw = union(*(leaf(wrist, polar(*wrist, 52, side * 90 + angle + fan), 13) for side, angle, wrist in zip((-1, 1), (left, right), wrists)
                    for fan in (-34, 0, 34)))
    kick = 0 if frame == 0 else 30 if frame % 2 else -30
    legs = [taper(34, 26, (side * 20, -136), (side * 24 + (kick if side * kick > 0 else 0), -72)) for side in (-1, 1)]
    feet = [leaf((side * 24 + (kick if side * kick > 0 else 0), -82), (side * 34 + (kick * 1.5 if side * kick > 0 else 0), -34), 26) for side in (-1, 1)]
    yield ground_shadow(90), solid(line(16, (0, -8), (0, -200)), OAK)
    picture = [solid(straw | union(*feet), BUTTER), solid(union(*legs), SKY), solid(arms | tub(44, 56, -270, -130, 14), PLUM, (pillow(8, -190, 40, -158, 4), CORAL))]
    eyes = dots(8, (-20, -336), (26, -336)) if frame == 0 else union(*(line(6, (x - 11, -332), (x, -344), (x + 11, -332)) for x in (-20, 26)))
    mouth = line(6, (-24, -310), (2, -298), (28, -310)) if frame == 0 else ellipse(3, -308, 22, 20) & below(-312)
    picture += [solid(ellipse(0, -326, 66, 58), ORANGE, (pair(ring(70, -326, 46, 4)), shade(ORANGE, 0.5))), flat(dots(10, (-42, -314), (46, -314)), CORAL),
                flat(eyes | mouth, INK)]
    hat = solid(ellipse(0, -376, 92, 15) | tub(30, 48, -430, -376, 12), SEA, (rows(14, -394), BUTTER))
    picture += moved(turned(hat, -lean, (0, -380)), 0, -26 if frame == 3 else 0)
    crows = [_crow(wrist[0] * 0.8, wrist[1] * 0.8 + -246 * 0.2 - 14 - (24 if frame == 3 else 0), frame > 0) for wrist in wrists[1:]]
    yield moved(turned([*picture, crows], lean, (0, -130)), 0, hop)


@drawing(frames=3)
def windmill(frame):
    """Its sails turn about (0, 6). The miller, a mouse, looks out of the window."""
    window = circle(0, -130, 58)
    yield ground_shadow(320)
    yield solid(tub(96, 150, -520, 0, 14), CREAM, (rows(30, -250, -400) | below(-34), PINK))
    yield solid(rounded(ellipse(0, -512, 122, 110) & above(-506), 8), CORAL)
    yield solid(window.buffer(11), SEA), flat(window, SLATE), typed("GlowNightOnly", flat(window, LAMPLIGHT))
    mouse = [solid(dots(21, (-32, -34), (32, -34)), LILAC), flat(dots(11, (-32, -34), (32, -34)), PINK), solid(ellipse(0, 0, 38, 34), LILAC)]
    mouse += [flat(dots(4.5, (-13, -4), (13, -4)), INK), flat(circle(0, 9, 6), ROSE), solid(dots(12, (-10, -42), (0, -48), (10, -42)), CHINA)]
    yield clipped(window, moved(mouse, 0, (-42, -84, -112)[frame]))


@drawing
def sails():
    for turn, colour in zip(range(0, 360, 90), (SKY, BUTTER, ROSE, LEAF)):
        sail = pillow(6, -270, 78, -70, 14)
        yield turned([flat(sail, colour), flat(rows(5, -220, -170, -120) & sail, CREAM), flat(line(14, (0, 0), (0, -280)), WALNUT)], turn)
    yield flat(circle(0, 0, 28), BUTTER), flat(circle(0, 0, 11), WALNUT)


@drawing
def pump():
    """Its spout ends over (0.85, 1.65)."""
    yield ground_shadow(120)
    yield solid(line(13, (-10, -236), (-70, -226), (-92, -130)), PLUM), solid(circle(-92, -124, 15), BUTTER)
    yield solid(line(26, (10, -196), (66, -192), (76, -160)), SEA)
    yield solid(slab(30, -250, 0, 12) | slab(44, -24, 0, 8) | circle(0, -262, 17), SEA, (rows(10, -222, -60), MINT))


@drawing
def hen_house():
    """Nests at heights 1.45 and 3.15."""
    walls = polygon((-200, -100), (-200, -430), (0, -540), (200, -430), (200, -100), radius=8)
    yield ground_shadow(400), solid(pair(line(24, (166, -110), (172, -12))), WALNUT)
    yield solid(walls, BUTTER, (columns(4, *range(-150, 151, 50)), shade(BUTTER, 0.5)))
    for y in (-120, -274):
        yield flat(pair(pillow(14, y - 138, 176, y, 40)), shade(BUTTER, 2.2))
        yield solid(pair(union(*(ellipse(x, y - 6, 28, 14) for x in range(40, 160, 28)))), SAND)
    yield solid(bent_line(36, (-236, -414), (0, -550), (236, -414)), CORAL)
    yield solid(ellipse(0, -470, 20, 26), CHINA)


@drawing
def pigsty():
    hut = ellipse(0, 0, 190, 260) & above(0)
    yield ground_shadow(380)
    yield solid(hut, PINK, (columns(5, *range(-160, 161, 40)), shade(PINK, 0.5)))
    yield flat(ellipse(0, 0, 128, 190) & above(0), shade(PINK, 2.6)), solid(union(*(ellipse(x, -8, 34, 16) for x in range(-96, 97, 38))) & above(0), BUTTER)
    yield solid(ellipse(0, -226, 28, 19), CREAM), flat(pair(ellipse(10, -227, 4, 7)), ROSE)


@drawing
def farm_stall():
    yield ground_shadow(440)
    yield solid(pair(line(14, (200, -140), (200, -470))), BIRCH)
    scallops = union(*(circle(x, -456, 38) for x in range(-190, 191, 76)))
    yield solid(tub(190, 230, -548, -452) | scallops, LEAF, (columns(76, -114, 38, 190), CREAM))
    yield solid(slab(206, -318, -300, 7), BIRCH)
    yield solid(slab(210, -130, 0, 10), OAK, (rows(5, -44, -86), shade(OAK, 0.6))), solid(slab(228, -148, -122, 10), BIRCH)


@drawing
def compost():
    yield ground_shadow(220)
    yield solid(blob((-86, -100), (-50, -146), (10, -160), (62, -140), (88, -100)), COCOA)
    yield solid(line(13, (34, -146), (40, -182), (58, -190)), PINK), flat(circle(60, -193, 2.6), INK), solid(leaf((-40, -140), (-64, -176), 16), LEAF)
    yield compost_front()


@drawing
def compost_front():
    yield [solid(slab(104, y - 32, y, 7), OAK) for y in (-4, -42, -80)]
    yield solid(pair(line(20, (96, -122), (96, -10))), WALNUT), flat(circle(0, -58, 27), CREAM), flat(leaf((-12, -44), (14, -74), 20), LEAF)


@drawing(frames=3)
def beehive(frame):
    yield ground_shadow(150), solid(slab(70, -104, -84, 7) | pair(line(15, (48, -90), (54, -8))), OAK)
    yield [solid(slab(half, y - 36, y, 18), BUTTER) for half, y in ((64, -102), (58, -132), (44, -162), (24, -188))]
    yield flat(ellipse(0, -104, 17, 26) & above(-104), COCOA)
    for x, y in ((), ((-50, -210), (64, -190)), ((-86, -250), (30, -266), (96, -216)))[frame]:
        yield flat(ellipse(x, y - 12, 9, 7), CHINA), solid(ellipse(x, y, 15, 11), BUTTER, (columns(5, x - 5, x + 5), INK))


@drawing(frames=2)
def sunflower_lamp(is_on):
    yield solid(line(12, (0, -6), (-12, -220), (0, -440)) | leaf((-8, -170), (-84, -230), 40) | leaf((-10, -260), (66, -326), 40), PINE)
    petals = union(*(leaf((0, -470), tip, 30) for tip in around(0, -470, 78, 12)))
    face = [solid(petals, BUTTER), flat(circle(0, -470, 38), BULB if is_on else BIRCH),
            flat(dots(4.5, (-11, -476), (15, -476)) | line(4, (-8, -460), (2, -455), (12, -460)), COCOA), flat(dots(6, (-23, -463), (26, -463)), PINK)]
    yield typed("Glow", face) if is_on else face


def _lamp_face(x, y):
    return [flat(dots(4.5, (x - 11, y - 4), (x + 15, y - 4)) | line(4, (x - 8, y + 9), (x + 2, y + 14), (x + 12, y + 9)), COCOA),
            flat(dots(6, (x - 23, y + 6), (x + 26, y + 6)), PINK)]


@drawing(frames=2)
def bluebell_lamp(is_on):
    """A bent stalk with three bells. The large one hangs 3.5 above the pivot, and the foot is 1.2 to the left."""
    stalk = line(13, (-122, -6), (-138, -250), (-92, -440), (-8, -420), (0, -360)) | line(9, (-136, -250), (-196, -300), (-208, -262))
    yield solid(stalk | leaf((-126, -40), (-208, -190), 44) | leaf((-118, -40), (-42, -150), 42), PINE)
    for x, y, size, colour in ((-208, -262, 0.56, LILAC), (-92, -424, 0.5, LILAC), (0, -366, 1, SKY)):
        clapper = ellipse(0, 84, 26, 22)
        bell = rounded(tub(24, 56, 0, 66) | dots(22, (-40, 66), (0, 72), (40, 66)) | circle(0, 14, 30), 4)
        light_in_it = typed("Glow", flat(clapper, BULB)) if is_on else flat(clapper, CREAM)
        yield moved(scaled([light_in_it, solid(bell, colour), _lamp_face(0, 40) if size == 1 else []], size), x, y)


@drawing(frames=2)
def tulip_lamp(is_on):
    """A fat tulip, which opens when it is lit."""
    yield solid(line(15, (0, -6), (8, -170), (0, -300)) | leaf((0, -20), (-92, -210), 52) | leaf((4, -20), (82, -260), 50), PINE)
    if is_on:
        yield solid(pair(leaf((10, -330), (92, -440), 66)) | leaf((0, -330), (0, -456), 70), behind(ROSE))
        yield typed("Glow", flat(ellipse(0, -400, 44, 40), BULB))
        yield solid(rounded(ellipse(0, -348, 84, 60) & below(-372) | dots(29, (-54, -374), (0, -374), (54, -374)), 3), ROSE)
    else:
        yield solid(rounded(ellipse(0, -350, 72, 62) | union(*(leaf((x / 2, -320), (x, -438), 64) for x in (-56, 0, 56))), 5), ROSE)
    yield _lamp_face(0, -342)


@drawing(frames=2)
def dandelion_lamp(is_on):
    """A dandelion clock: a ball of little parasols."""
    yield solid(line(12, (0, -6), (14, -250), (0, -470)) | leaf((0, -14), (-96, -120), 44) | leaf((0, -14), (92, -90), 42), PINE)
    tips = around(0, -480, 88, 14) + around(0, -480, 58, 9, 20)
    spokes = union(*(line(3.5, (0, -480), tip) for tip in tips))
    puff = dots(17, *tips)
    ball = [flat(circle(0, -480, 92), CREAM, 0.55), flat(spokes, SAND), flat(puff, BULB if is_on else CHINA), solid(circle(0, -480, 38), BIRCH if not is_on else BUTTER),
            _lamp_face(0, -482)]
    yield typed("Glow", ball) if is_on else ball


@drawing(frames=3)
def flying_hen(frame):
    """A hen in a hot-air balloon. She flaps, and her burner flares."""
    envelope = rounded(circle(0, -238, 104) | polygon((-88, -184), (88, -184), (24, -112), (-24, -112)), 12)
    yield flat(pair(line(4, (24, -116), (42, -40))), WALNUT)
    yield solid(envelope, CORAL, (ellipse(0, -228, 68, 116), CREAM), (ellipse(0, -228, 28, 116), SEA), (below(-128), BUTTER), rim=(-7, -8))
    yield typed("Glow", flat(leaf((0, -100), (0, (-124, -160, -146)[frame]), (14, 30, 24)[frame]), ORANGE))
    yield solid(dots(7, (-4, -86), (6, -88), (15, -84)), CHERRY), solid(ellipse(0, -42, 31, 22) | circle(7, -66, 18), CHINA)
    yield solid(leaf((-14, -48), polar(-14, -48, 46, (-80, -35, -65)[frame]), 22), CREAM)
    yield flat(polygon((22, -71), (38, -64), (22, -58), radius=2), AMBER), flat(circle(13, -69, 3.5), INK)
    yield solid(tub(46, 36, -40, 0), OAK, (rows(4, -24, -12), WALNUT)), solid(slab(50, -46, -34, 6), BIRCH)


@drawing(frames=2)
def shed_bulb(is_on):
    yield flat(line(4, (0, -90), (0, -40)), SLATE)
    yield typed("Glow", flat(circle(0, -16, 18), BULB)) if is_on else flat(circle(0, -16, 16), CREAM)
    yield solid(tub(10, 44, -50, -22), PINE)
