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


@drawing(frames=5)
def gable_owl(frame):
    """In the skate hut's gable, 6.5 above the pivot. The shutters open, and she calls."""
    hole = circle(0, -584, 56)
    yield solid(hole.buffer(10), BIRCH), flat(hole, "#5F4A93")
    rise, calls = (90, 62, 14, 6, 10)[frame], frame == 3
    owl = [solid(ellipse(0, -562, 42, 52), SNOW, (dots(4, (-12, -540), (4, -532), (18, -542)), "#B9C6E4"))]
    wings = pair(turned(leaf((34, -588), (46, -530), 24), -50 * calls, (34, -588)))
    owl += [solid(wings, behind(SNOW)), solid(pair(circle(16, -588, 18)), CHINA)]
    owl += [flat(pair(line(4, (8, -588), (16, -594), (24, -588))), INK)] if calls else [flat(pair(circle(16, -588, 10)), BUTTER), flat(pair(circle(16, -588, 6)), INK)]
    owl += [solid(polygon((-8, -580), (8, -580), (0, -562 + 6 * calls), radius=3), ORANGE), solid(line(13, (-30, -552), (0, -544), (30, -552)), CORAL)]
    yield clipped(hole, moved(owl, 0, rise))
    for side in (-1, 1):
        width = (56, 34, 12, 12, 12)[frame]
        shutter = hole & (right_of(0) if side > 0 else left_of(0))
        if frame:
            shutter = moved(scaled(shutter, width / 56, 1, (side * 56, -584)), side * (0, 10, 14, 14, 14)[frame], 0)
        yield solid(shutter, SEA)
    if frame == 0:
        yield flat(line(3, (0, -636), (0, -532)), shade(SEA)), flat(snowflake(0, -584, 30), CHINA)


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


@drawing(frames=2)
def igloo(is_lit):
    """Lined with blankets. The bed lies on its floor, a board is at height 1.45."""
    dome = ellipse(0, 0, 282, 336) & above(0)
    feet = ((x + 40 * (row % 2), -60 * row) for row in range(6) for x in range(-280, 280, 80))
    joints = rows(5, -60, -120, -180, -240, -300) | union(*(line(5, (x, y), (x, y - 60)) for x, y in feet))
    yield ground_shadow(570), solid(dome, SNOW, (joints, "#A9D8EE")), solid(snow_cap(-84, 84, -318), SNOW)
    door = ellipse(0, 0, 186, 256) & above(0)
    hearts = union(*(heart(x + 30 * (row % 2), -220 + 52 * row, 9) for row in range(4) for x in range(-180, 181, 60)))
    yield solid(door.buffer(20) & above(0), "#86CFF0"), flat(door, "#F7C99A"), flat(door & hearts, "#F0B585")
    yield flat(door & below(-34), "#D98A66"), solid(pillow(-158, -130, -16, -116, 5), OAK)
    yield solid(line(16, (114, -110), (114, -196)) & door, SLATE), solid(pillow(76, -116, 152, -22, 14), CHERRY)
    yield solid(pillow(68, -124, 160, -108, 7), behind(CHERRY))
    yield flat(line(4, (0, -252), (0, -214)), PLUM)
    fire, lamp = flat(heart(114, -68, 23), LAMPLIGHT if is_lit else COCOA), solid(ellipse(0, -198, 27, 24), LAMPLIGHT if is_lit else CREAM)
    yield typed("Glow", fire, lamp) if is_lit else [fire, lamp]
    yield solid(slab(11, -224, -215, 4), CORAL), flat(dots(3.2, (-8, -200), (8, -200)) | line(3, (-5, -191), (0, -188), (5, -191)), INK)
    yield solid(slab(126, -20, 2, 10), ROSE, (columns(15, *range(-112, 113, 37)), CREAM))


@drawing
def sleeping_mountain():
    """A white bear, as big as a mountain and far away, asleep."""
    coat, dim = "#E3EAF7", "#BECAE6"
    back = blob((-560, 40), (-470, -130), (-300, -250), (-110, -270), (60, -210), (190, -150), (330, -120), (420, -50), (450, 40))
    yield flat(back, dim), flat(rounded(back & moved(back, -14, 30), 4), dim), flat(back & moved(back, -26, -12), coat)
    yield flat(dots(34, (176, -196), (304, -196)), dim), flat(dots(30, (172, -200), (300, -200)), coat)
    yield flat(ellipse(240, -106, 136, 108), dim), flat(ellipse(234, -112, 130, 100), coat)


@drawing(frames=4)
def mountain_face(frame):
    """The bear's. It snores, and peeps at whoever has woken it."""
    ink, puff = "#8E9AC4", (0, 7, 0, 0)[frame]
    yield flat(ellipse(0, 20 - puff / 2, 56 + puff, 38 + puff), "#F7FAFF"), flat(ellipse(2, 0, 19, 12), ink)
    yield flat(line(7, (-94, -32), (-76, -21), (-58, -32)), ink)
    yield flat(ellipse(38, -30, 10, 13), ink) if frame > 1 else flat(line(7, (20, -32), (38, -21), (56, -32)), ink)
    yield flat(ellipse(2, 32, 10, 9 + puff), ink) if frame in (1, 3) else flat(line(6, (-16, 24), (2, 32), (20, 24)), ink)
    yield flat(ellipse(-102, 2, 20, 13) | ellipse(72, 2, 18, 13), "#F3D3DF")


@drawing
def toboggan_hill():
    """Far away: a village on a hill, and a run that winds down from it."""
    hill = blob((-520, 40), (-360, -120), (-170, -250), (20, -282), (200, -214), (380, -100), (520, 40))
    yield flat(hill, "#D5DEF1"), flat(hill & moved(hill, -20, 16), "#EDF2FB")
    run = taper(20, 54, (30, -244), (-150, -190), (60, -130), (-120, -60), (60, 40))
    yield flat(run & hill, "#BFDDF0")
    for x, y, colour in ((-70, -252, "#E7A9A4"), (60, -262, "#B9B2DA"), (140, -226, "#9CCBD0"), (-190, -196, "#EBCB95"), (230, -158, "#E7A9A4")):
        yield flat(pillow(x - 28, y - 44, x + 28, y + 6, 4), colour)
        yield flat(polygon((x - 42, y - 38), (x, y - 78), (x + 42, y - 38), radius=5), "#FBFDFF")
        yield typed("Glow", flat(pillow(x - 9, y - 28, x + 9, y - 8, 3), "#FFE6A8"))
    for x, y in ((-300, -110), (-256, -130), (290, -84), (332, -60), (-20, -160)):
        yield flat(polygon((x - 24, y + 40), (x, y - 46), (x + 24, y + 40), radius=6), "#9CC3C4")
