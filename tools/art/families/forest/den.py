"""The bear's hill: his den and its door, the mushrooms that open it, and a grotto."""

from ..playset._woods import *
from .._faces import *
from .waterfall import cluster

EARTH, FUR = "#DDBFA6", "#B97A52"
CAPS = {"red": CHERRY, "yellow": BUTTER, "blue": SKY}
DEN = rounded(blob((0, -372), (180, -345), (258, -230), (268, 0), (0, 50), (-268, 0), (-258, -230), (-180, -345)) & above(-8), 14)


@drawing
def bear_hill():
    """Its pivot is the foot of the den's door."""
    yield fir(560, -560, 280, SPRUCE), fir(740, -480, 240, FERN)
    hill = blob((-900, 40), (-850, -290), (-640, -480), (-330, -620), (40, -680), (430, -630), (800, -500), (960, -200), (960, 40)) & above(8)
    turf = hill - moved(hill | below(0), 0, 64) | union(*(circle(x, (hill & columns(1, x)).bounds[1] + 52, 36) for x in range(-800, 900, 56)))
    yield solid(hill, EARTH), solid(rounded(turf & hill.buffer(6), 4), MOSS, rim=(-4, -10))
    yield [solid(ellipse(x, y, radius, radius * 0.62), light(EARTH, 0.4)) for x, y, radius in ((-400, -470, 34), (-800, -130, 30), (350, -440, 26), (-350, -150, 26))]
    grotto = rounded(blob((570, -385), (730, -360), (765, -220), (770, 30), (380, 30), (380, -220), (415, -360)) & above(0), 14)
    yield flat(grotto.buffer(18) & above(8), ROCK), flat(grotto, "#7C6A9C"), flat(grotto & moved(grotto, 14, 24), "#9483B4")
    yield flat(ellipse(575, -18, 150, 18), "#9ADCE4"), typed("Glow", cluster(425, -6, 84, PINK, GLIMMER), cluster(728, -6, 100, GLIMMER, "#D9C4FF"))
    yield flat(columns(8, -150, 150) & below(-770) & above(-340), ROPE)
    yield solid(pair(taper(46, 38, (306, -14), (302, -770))), BARK, rim=(-8, -6)), moved(log(350, -800, -748, BARK), 0, 0)
    yield [[solid(circle(x, -772, 34), BUTTER), flat(circle(x, -772, 10), WALNUT)] for x in (-150, 150)]
    yield flat(union(*(taper(20, 5, (x, y), (x - 8, y + 50), (x + 4, y + 104)) | taper(11, 4, (x - 5, y + 30), (x + 30, y + 66)) | taper(10, 4, (x - 6, y + 46), (x - 34, y + 78))
                       for x, y in ((420, -530),))), shade(EARTH, 0.8))
    yield flat(ellipse(592, -424, 36, 18), shade(EARTH, 2)), solid(line(25, (590, -428), (592, -456), (620, -474), (648, -462)), PINK, rim=(-2, -5))
    yield flat(dots(3.4, (641, -470), (654, -466)), INK), flat(line(3, (642, -458), (647, -455), (652, -456)), INK)
    yield fern(-870, 10), fern(850, 14), [tuft(x, 10) for x in (-310, 320, 362, 790)]


@drawing(variants={"long": (150, PINK), "middle": (120, MINT), "short": (92, BUTTER)})
def singing_stalactite(style):
    length, colour = style
    yield solid(rounded(taper(64, 14, (0, 6), (0, length - 7)) & below(-12), 9), mix(colour, ROCK, 0.3), (rows(9, length * 0.3, length * 0.55), CREAM), rim=(-7, -3))


@drawing
def mushroom_carving():
    """Three mushrooms under a finger each, and room for the hourglass."""
    yield solid(pillow(-215, -165, 215, 0, 40, 5), ROCK), flat(pillow(-198, -150, 194, -20, 30, 3), light(ROCK, 0.55))
    for x, colour in zip((-148, -68, 12), CAPS.values()):
        yield toadstool(x, -34, 1.12, colour, BIRCH), flat(union(*(line(5, polar(x, -80, 34, angle), polar(x, -80, 50, angle)) for angle in (-32, 0, 32))), PLUM)


@drawing(frames=11)
def stone_hourglass(frame):
    glass = rounded(pair(polygon((0, -50), (34, -50), (32, -22), (5, 0), (32, 22), (34, 50), (0, 50), radius=0)), 3)
    inside = glass.buffer(-3)
    sand = inside & below(-42 + 4.2 * frame) & above(0) | inside & below(47 - 3.2 * frame)
    yield flat(glass, SKY), flat(inside, GLASS), typed("Glow", flat(sand | (line(4, (0, 0), (0, 44)) if frame < 10 else sand), AMBER))
    yield solid(slab(42, -60, -46, 6) | slab(42, 46, 60, 6), WALNUT)


@drawing(frames=2)
def paw_stone(is_pressed):
    y = -70 if is_pressed else -80
    paw = ellipse(0, y + 12, 21, 17) | dots(9, (-26, y - 8), (-10, y - 22), (10, y - 22), (26, y - 8))
    yield ground_shadow(150), solid(rounded(ellipse(0, -56, 76, 86) & above(0), 12), ROCK), flat(circle(0, -70, 54), shade(ROCK, 2))
    yield solid(circle(0, y, 50), light(ORANGE, 0.3) if is_pressed else ORANGE), typed("Glow", flat(paw, BULB)), tuft(60, 0)


@drawing
def hollow_stump():
    yield ground_shadow(160), flat(ellipse(0, -108, 68, 14), HEARTWOOD), flat(ellipse(0, -108, 60, 9), COCOA)


@drawing
def hollow_stump_front():
    yield clipped(below(-108) - ellipse(0, -108, 63, 10), stump(70, 108, BARK))


@drawing(variants=CAPS, frames=2)
def shy_mushroom(colour, is_tapped):
    """In its stump, only the top of its cap shows."""
    squash = 10 if is_tapped else 0
    yield solid(tub(28, 34, -84 + squash, 0, 14), CREAM, rim=(-5, -4)), flat(pair(ellipse(22, -42, 7, 5)), BLUSH)
    yield shut_eyes(0, -56, 13, 0.6) if is_tapped else awake_eyes(0, -54, 13, 0.5), flat(line(3.5, (-6, -41), (0, -37), (6, -41)), INK)
    cap = rounded(ellipse(0, -74 + squash, 58 + squash / 2, 56) & above(-70 + squash), 10)
    yield solid(cap, colour, (moved(dots(10, (-28, -94), (6, -114)) | circle(30, -90, 8), 0, squash), CREAM))


@drawing
def mushroom_light():
    return typed("Glow", flat(star(0, -52, 30), LAMPLIGHT), flat(star(0, -52, 16), BULB))


@drawing
def den_door():
    door = DEN.buffer(16) & above(2)
    yield solid(pair(circle(222, -350, 66)), ROCK), flat(pair(circle(228, -358, 36)), shade(ROCK))
    yield solid(rounded(door, 16), ROCK, rim=(-14, -16)), solid(pair(ring(150, -366, 16, 9)), BUTTER)
    yield shut_eyes(0, -226, 104, 3, HOLLOW), flat(pair(ellipse(176, -150, 40, 24)), BLUSH, 0.7), solid(ellipse(0, -128, 92, 72), light(ROCK, 0.55))
    yield flat(rounded(ellipse(0, -166, 36, 30) & below(-182), 8) | line(8, (0, -150), (0, -116)) | pair(line(8, (0, -118), (22, -102), (44, -116))), HOLLOW)
    yield solid(puffs(-10, -378, 96, 26, 18, 4), MOSS), grain(ROCK, ((-230, -70), (-196, -50)), ((200, -60), (226, -84)))


@drawing
def den_room():
    wall = "#C98F6E"
    yield flat(DEN, shade(wall, 1.3)), flat(scaled(DEN, 0.93), wall), flat(DEN & below(-44), "#E3B98C")
    yield flat(line(9, (-70, -350), (-60, -318), (-78, -290)) | line(8, (30, -356), (40, -322)), shade(wall, 1.3))
    yield solid(pillow(96, -232, 250, -214, 7), HEARTWOOD), flat(line(9, (130, -214), (150, -190)) | line(9, (220, -214), (236, -196)), HEARTWOOD)
    yield solid(circle(-160, -262, 40), BUTTER), flat(circle(-160, -262, 30), CREAM), flat(leaf((-180, -262), (-146, -262), 22) | polygon((-152, -262), (-136, -274), (-136, -250), radius=2), SKY)


@drawing(frames=4)
def sleeping_bear(frame):
    """Breathing out, breathing in, peeping, yawning."""
    swell = (0, 9, 4, 12)[frame]
    yield solid(puffs(0, -20, 172, 24, 16, 2), MOSS), solid(ellipse(-112, -54, 62, 34, -10), CREAM)
    yield solid(ellipse(146, -66, 26, 36, 12), FUR), flat(ellipse(148, -60, 13, 17, 12) | dots(5, (140, -88), (154, -88)), DOUGH)
    quilt = rounded(ellipse(40, -40, 112, 112 + swell) & above(-18), 12)
    yield solid(quilt, SEA, (union(*(star(x, y - swell / 2, 14) for x, y in ((30, -116), (84, -86), (40, -56), (116, -48)))), BUTTER), (left_of(-14), CREAM))
    head = [solid(dots(23, (-146, -160), (-48, -166)), FUR), flat(dots(11, (-146, -160), (-48, -166)), DOUGH), solid(ellipse(-94, -112, 72, 62), FUR),
            flat(pair(ellipse(-142, -98, 13, 9), -92), BLUSH), solid(ellipse(-90, -92, 31, 25), DOUGH, rim=(-2, -3)), flat(ellipse(-90, -104, 11, 8), INK),
            awake_eyes(-92, -126, 31, 0.85) if frame == 2 else shut_eyes(-92, -128, 31),
            flat(ellipse(-90, -82, *((4, 4), (6, 7), (8, 3), (15, 16))[frame]), "#7A2B46")]
    yield turned(head, -8 + swell / 3, (-94, -70)), solid(ellipse(-14, -66 - swell / 2, 36, 22, -24), FUR)


@drawing(frames=4)
def mole_door(frame):
    """Shut; then the mole who lives above the bear looks out, hushes whoever knocked, and waves."""
    hole = circle(0, 0, 70)
    yield solid(circle(0, 0, 84), BARK)
    if frame == 0:
        planks = columns(4, -36, 0, 36)
        pane = heart(0, -20, 22)
        yield solid(hole, SEA, (planks, shade(SEA)), rim=(-5, -9)), flat(pane, HOLLOW), typed("GlowNightOnly", flat(pane, LAMPLIGHT)), solid(circle(40, 16, 9), BUTTER)
        return

    fur = "#8E7BA6"
    head = [solid(ellipse(0, 0, 50, 46), fur, rim=(-4, -7)), flat(pair(ellipse(34, 8, 9, 7)), BLUSH),
            eyes(0, -14, 46, 0.62, HAPPY if frame == 3 else OPEN), solid(ellipse(0, 8, 22, 14), PINK, rim=(-2, -4)), flat(ellipse(0, 1, 9, 6), ROSE)]
    head.append(smile(0, 24, 8, is_open=True) if frame == 3 else flat(ellipse(0, 28, 5, 6 if frame == 1 else 4), MOUTH))
    cap = rounded(blob((-40, -30), (-30, -58), (4, -66), (44, -52), (58, -22), (46, -20), (36, -34), (0, -36)), 4)
    head += [solid(cap, SKY, rim=(-3, -5)), solid(line(11, (-40, -28), (0, -37), (38, -30)), CREAM), solid(circle(54, -16, 10), CREAM)]
    yield flat(hole, "#B9736A"), typed("Glow", flat(circle(-10, -10, 52) & hole, "#E9A877"))
    yield clipped(hole, solid(ellipse(0, 74, 56, 50), fur), moved(turned(head, (0, -5, 0, 6)[frame]), 0, 6))
    paw = {1: (-34, 56), 2: (0, 50), 3: (46, 26)}[frame]
    claws = [taper(9, 7, paw, polar(*paw, 24, angle)) for angle in ((0,) if frame == 2 else (-24, 0, 24))]
    yield solid(ellipse(*paw, 15, 13) | union(*claws), PINK, rim=(-2, -4))
    yield solid(ellipse(-88, 4, 15, 72), SEA), flat(circle(-92, 16, 6), BUTTER)
