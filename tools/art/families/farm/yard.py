"""The farm's buildings, and what stands between them."""

from kit import *

BARN_RED = "#E07A68"


@drawing
def shed():
    """Open at the front. Tools hang at height 5.2; the seed board is at 1.9."""
    walls = polygon((-470, 0), (-470, -600), (0, -790), (470, -600), (470, 0), radius=6)
    inside = polygon((-430, 0), (-430, -570), (430, -570), (430, 0), radius=10) | slab(430, -40, 0, 0, 0)
    yield solid(walls, BARN_RED, (columns(4, *range(-420, 421, 60)), shade(BARN_RED, 0.5)))
    yield flat(inside, "#F6DDB8"), flat(inside & rows(4, *range(-60, -560, -72)), "#EACB9E")
    yield solid(inside.buffer(14) - inside & above(0), CREAM)
    yield solid(bent_line(44, (-520, -584), (0, -800), (520, -584)), SLATE)
    yield solid(circle(0, -672, 52), CREAM), flat(circle(0, -673, 40), shade(BARN_RED, 2)), flat(heart(0, -670, 20), BUTTER)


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


@drawing(frames=3)
def scarecrow(frame):
    """It waves."""
    arms = turned(line(38, (-120, -246), (120, -246)), (0, 14, -14)[frame], (0, -246))
    straw = turned(pair(union(*(leaf((126, -246), polar(126, -246, 46, turn), 12) for turn in (60, 90, 120)))), (0, 14, -14)[frame], (0, -246))
    yield ground_shadow(90), solid(line(16, (0, -8), (0, -200)), OAK)
    yield solid(straw | union(*(leaf((x, -140), (x * 1.4, -92), 14) for x in (-30, -10, 10, 30))), BUTTER)
    yield solid(arms | tub(44, 58, -270, -130, 14), PLUM, (pillow(8, -190, 40, -158, 4), CORAL))
    yield solid(ellipse(0, -326, 66, 58), ORANGE, (pair(ring(70, -326, 46, 4)), shade(ORANGE, 0.5)))
    yield flat(dots(8, (-22, -336), (22, -336)) | line(6, (-26, -308), (0, -296 + 4 * frame), (26, -308)), INK), flat(dots(10, (-42, -314), (42, -314)), CORAL)
    yield solid(ellipse(0, -376, 92, 15) | tub(30, 48, -430, -376, 12), SEA, (rows(14, -394), BUTTER))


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
    yield solid(dots(22, (-26, -578), (0, -592), (26, -578)), CHERRY), solid(ellipse(0, -470, 20, 26), CHINA)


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
