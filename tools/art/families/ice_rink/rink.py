"""The goals, the gantry over the ice, the skate hut and the cocoa stand."""

from kit import *

from ._frost import *

TEAMS = {"red": CORAL, "blue": "#5F8FD9"}
GOAL_HEIGHT = 200
NEAR = (-80, 130)  # From the far post's foot to the near one's.
_SIDE = polygon((50, 0), (50, -GOAL_HEIGHT), (0, -GOAL_HEIGHT), (-70, 0), radius=8)


def _net(shape, colour, opacity):
    mesh = turned(columns(3, *range(-400, 401, 22)) | rows(3, *range(-400, 401, 22)), 45) & shape
    return [flat(shape, light(colour, 0.6), opacity), flat(mesh | (shape - shape.buffer(-4)), CHINA)]


def _post(colour):
    return solid(line(17, (50, 0), (50, -GOAL_HEIGHT)), colour, rim=(-4, -2))


@drawing(name="goal-{}-front", variants=TEAMS, frames=10)
def goal_front(colour, frame):
    """The near side of a goal that opens to the right. From frame to frame it sinks."""
    return clipped(above(9), moved([_net(_SIDE, colour, 0.35), _post(colour)], 0, frame / 9 * GOAL_HEIGHT))


@drawing(name="goal-{}-back", variants=TEAMS, frames=10)
def goal_back(colour, frame):
    """With the roof and the crossbar."""
    sunk = frame / 9 * GOAL_HEIGHT
    net = moved((_SIDE | moved(_SIDE, *NEAR)).convex_hull, 0, sunk)
    above_ice = polygon((62, 9), (62 + NEAR[0], 9 + NEAR[1]), (-300, 9 + NEAR[1]), (-300, -300), (62, -300), radius=0)
    crossbar = solid(line(17, (50, -GOAL_HEIGHT), (50 + NEAR[0], NEAR[1] - GOAL_HEIGHT)), colour)
    yield clipped(above_ice, _net(net, colour, 0.8), moved([_post(colour), crossbar], 0, sunk))


_PIT = polygon((62, -6), (-74, -6), (-74 + NEAR[0], 140), (62 + NEAR[0], 140), radius=12)


@drawing
def goal_pit():
    yield flat(_PIT.buffer(-3), "#6E8FC0")


@drawing
def goal_hatch():
    yield flat(_PIT, ICE), flat(_PIT - _PIT.buffer(-5), shade(ICE, 0.6)), flat(scaled(snowflake(-46, 66, 34), 1, 0.7, (0, 66)), CHINA)


@drawing(name="goal-button-{}", variants=TEAMS, frames=2)
def goal_button(colour, is_down):
    arrow = polygon((0, 22), (22, -4), (-22, -4), radius=3) | slab(8, -22, 0, 4)
    yield solid(line(14, (0, -6), (0, -190)), CREAM, (turned(rows(12, *range(-260, 60, 30)), 25), colour))
    yield solid(circle(0, -226, 54), CREAM), solid(circle(0, -227, 42), colour), flat(moved(turned(arrow, 180 * is_down), 0, -228), CHINA)


@drawing
def gantry():
    yield solid(pair(line(22, (420, -10), (420, -620))), CREAM, (turned(rows(20, *range(-1000, 400, 52)), 20), ROSE))
    beam = slab(452, -470, -420, 22) | slab(200, -640, -430, 44)
    yield solid(beam, PLUM, (rows(8, -432), BUTTER)), solid(snow_cap(-206, 206, -636), SNOW)
    yield solid(pair(circle(420, -636, 26)), BUTTER), flat(snowflake(0, -520, 30), CHINA)


@drawing(frames=2)
def festoon(is_on):
    """It hangs from the pivot to 700 further right."""
    places = [(x, 90 * (1 - (x / 350 - 1) ** 2)) for x in range(50, 700, 75)]
    yield flat(line(4, (0, 0), (350, 90), (700, 0)), PLUM)
    for index, (x, y) in enumerate(places):
        bulb = solid(star(x, y + 22, 17), light((CORAL, BUTTER, MINT, PINK)[index % 4], 0.45 * is_on))
        yield typed("Glow", bulb) if is_on else bulb


@drawing(frames=2)
def floodlight(is_on):
    """Clamped to a pole at the pivot. It looks down to the right."""
    def tilted(picture):
        return moved(turned(picture, 35), 62, 4)

    yield solid(line(10, (0, 0), (50, 0)) | slab(15, -16, 16, 7), PLUM)
    yield tilted(solid(polygon((-34, -20), (36, -42), (36, 42), (-34, 20), radius=14), SEA, (columns(8, -6), MINT)))
    lens = tilted(solid(ellipse(36, 0, 17, 40), LAMPLIGHT if is_on else CREAM))
    yield typed("Glow", lens) if is_on else lens


@drawing(frames=2)
def star_lantern(is_on):
    yield solid(line(12, (0, -8), (0, -290)) | slab(24, -18, 0, 8) | slab(17, -286, -272, 6), PLUM)
    lantern = solid(rounded(star(0, -328, 56), 6), LAMPLIGHT if is_on else BUTTER)
    yield typed("Glow", lantern) if is_on else lantern
    yield flat(dots(4, (-11, -332), (11, -332)) | line(3, (-7, -320), (0, -316), (7, -320)), INK)


@drawing
def markings():
    """The lines in the ice, about the rink's middle."""
    far, near = -116, 116
    yield flat(ellipse(0, 0, 250, 92), CHINA, 0.55), flat(ellipse(0, 0, 250, 92) - ellipse(0, 0, 241, 86), light(CORAL, 0.4))
    yield flat(slab(6, far, near, 2), light(CORAL, 0.4))
    yield flat(pair(polygon((392, far), (408, far), (470, near), (450, near), radius=1)), light(TEAMS["blue"], 0.4))
    yield flat(pair(ellipse(680, 4, 120, 56) - ellipse(680, 4, 112, 51) | ellipse(680, 4, 20, 10)), CHINA)


def _fan(colour, is_up):
    wings = pair(turned(leaf((26, -70), (48, -24), 20), -105 * is_up, (26, -70)))
    face = dots(17, (-12, -88), (12, -88)) | ellipse(0, -40, 25, 36)
    return [
        solid(wings, behind(SLATE)), solid(ellipse(0, -58, 36, 60), SLATE, (face, CHINA)),
        flat(dots(4, (-12, -91), (12, -91)), INK), flat(polygon((-8, -84), (8, -84), (0, -73), radius=2), ORANGE),
        solid(slab(35, -70, -57, 6) | pillow(10, -64, 24, -32, 4), colour),
        solid(ellipse(0, -106, 27, 24) & above(-104) | circle(0, -133, 8), colour, (rows(7, -108), CHINA)),
    ]


@drawing(name="fans-{}", variants=TEAMS, frames=3)
def fans(colour, frame):
    """Three penguins in a stand behind the boards. In frames 1 and 2 they jump by turns."""
    for index, (x, size) in enumerate(((-84, 1), (84, 0.9), (0, 1.2))):
        is_up = frame == 1 + index // 2
        yield moved(scaled(_fan(colour, is_up), size), x, -30 - 22 * is_up)
    yield solid(slab(134, -52, 0, 8, 0), colour, (union(*(snowflake(x, -24, 15) for x in (-84, 0, 84))), CHINA))
    yield solid(slab(140, -60, -47, 6), CREAM)


@drawing
def lamp_pole():
    yield solid(line(15, (0, -8), (0, -620)), PLUM), solid(circle(0, -630, 19), BUTTER)


@drawing
def skate_hut():
    """Open at the front. Pegs are at height 4.7, the board at 1.9."""
    walls = polygon((-410, 0), (-410, -520), (0, -690), (410, -520), (410, 0), radius=6)
    inside = slab(366, -496, 20, 30, 0) & above(0)
    yield solid(walls, OAK, (rows(5, *range(-50, -700, -56)), shade(OAK, 0.6)))
    yield flat(inside, "#FBE3C0"), flat(inside & columns(4, *range(-300, 301, 75)), "#F0D0A4")
    yield flat(inside & below(-140), "#BFE0DA"), flat(union(*(snowflake(x, -68, 30) for x in range(-300, 301, 100))), CHINA)
    yield solid(slab(340, -438, -408, 10), BIRCH), solid(slab(350, -172, -152, 8), BIRCH)
    roof = bent_line(56, (-456, -506), (0, -700), (456, -506))
    drips = union(*(circle(x, -690 + abs(x) * 0.425, 27) for x in range(-420, 421, 70)))
    yield solid(roof, CORAL), solid(rounded(moved(roof, 0, -24) | drips, 6), SNOW)
    boot = pillow(-30, -618, 6, -556, 10) | pillow(-30, -582, 40, -552, 14)
    blade = line(6, (-34, -540), (38, -540), (48, -548)) | columns(5, -18, 24) & slab(40, -552, -540, 0)
    yield solid(boot, CHINA), flat(blade, STEEL)


_HEARTS = [(x + 40 * (row % 2), -340 + 60 * row) for row in range(3) for x in range(-160, 140, 80)]


@drawing
def cocoa_stand():
    """A mug with a hatch in it. The counter is at height 1.8."""
    yield ground_shadow(520), solid(ring(262, -270, 104, 50), behind(ROSE))
    cream = dots(70, (-150, -520), (-50, -560), (60, -556), (156, -516), (0, -620)) | slab(160, -560, -500)
    yield solid(cream | taper(60, 14, (0, -660), (26, -716)), CHINA)
    for x, y in ((-110, -560), (30, -610), (120, -550)):
        yield solid(turned(pillow(x - 22, y - 18, x + 22, y + 18, 9), x / 4, (x, y)), PINK)
    yield solid(tub(250, 226, -510, 0, 40), ROSE, (rows(30, -480), COCOA), (union(*(snowflake(x, -76, 34) for x in (-140, 0, 140))), CHINA))
    yield flat(slab(196, -436, -160, 40), "#FBE3C0"), flat(union(*(heart(x, y, 15) for x, y in _HEARTS)), "#F6C9B0")
    awning = slab(216, -452, -408, 14, 0) | dots(27, *((x, -408) for x in range(-189, 190, 54)))
    yield solid(awning, CREAM, (columns(54, *range(-189, 190, 108)), SEA)), solid(slab(232, -164, -138, 11), BIRCH)


@drawing
def cocoa_urn():
    """Its spout ends over (-0.65, 1.05)."""
    yield solid(line(15, (-20, -128), (-54, -126), (-58, -100)), STEEL), solid(slab(14, -50, 0, 4) | slab(36, -12, 0, 5), STEEL)
    yield solid(slab(46, -196, -44, 30) | circle(0, -204, 13), ORANGE)
    yield flat(dots(6, (-16, -138), (16, -138)) | line(4, (-12, -118), (0, -111), (12, -118)), INK)
    yield flat(dots(8, (-30, -122), (30, -122)), CORAL)


@drawing
def igloo():
    dome = ellipse(0, 0, 230, 270) & above(0)
    feet = ((x + 40 * (row % 2), -60 * row) for row in range(4) for x in range(-200, 200, 80))
    joints = rows(4, -60, -120, -180, -240) | union(*(line(4, (x, y), (x, y - 60)) for x, y in feet))
    yield ground_shadow(470), solid(dome, SNOW, (joints, ICE))
    door = ellipse(0, 0, 116, 170) & above(0)
    yield solid(door.buffer(18) & above(0), ICE), flat(door, "#6E8FC0"), solid(slab(106, -20, 0, 9), ROSE)


@drawing(frames=3)
def ice_penguin(frame):
    """A carving that flaps."""
    yield solid(slab(74, -70, 0, 10), ICE)
    yield solid(pair(turned(leaf((44, -190), (84, -110), 30), -32 * frame, (44, -190))), behind(ICE))
    yield solid(ellipse(0, -160, 62, 96), ICE, (ellipse(0, -134, 40, 62), SNOW))
    yield flat(dots(6, (-18, -208), (18, -208)), SLATE), solid(polygon((-12, -196), (12, -196), (0, -176 + 3 * frame)), ORANGE)
    yield shine(ICE, (-44, -190), (-32, -226))
