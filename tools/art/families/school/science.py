"""The rocket machine with its wires, the generator, the surprise dispenser and the bench."""

from shapely.geometry import LineString

from ..playset._joinery import hollow
from ._parts import *

WIRES = {"coral": CORAL, "butter": BUTTER, "leaf": LEAF, "sky": SKY, "lilac": LILAC}
SAUCER = ellipse(0, -66, 92, 34)
WINDOW = pillow(92, -436, 278, -128, 30)

# From each button to the machine, in the machine's units.
_ROUTES = {
    "coral": [(-950, -620), (-880, -578), (-760, -575), (-690, -625), (-560, -610), (-430, -560), (-340, -470), (-270, -400)],
    "butter": [(-700, -520), (-712, -440), (-690, -330), (-560, -300), (-420, -400), (-330, -390), (-280, -350)],
    "leaf": [(-400, -640), (-340, -640), (-296, -618), (-290, -580), (-322, -566), (-340, -600), (-306, -654), (-262, -650),
             (-246, -570), (-250, -490), (-240, -420)],
    "sky": [(-756, -74), (-660, -40), (-560, -90), (-470, -50), (-380, -110), (-280, -90)],
    "lilac": [(262, -660), (190, -682), (110, -640), (60, -560), (40, -480), (20, -420)],
}


@drawing(frames=3, variants={word: word for word in WIRES})
def wire(word, frame):
    """Beads of current run along it."""
    path = LineString(open_curve(_ROUTES[word]))
    beads = (path.interpolate(way).coords[0] for way in range(frame * 18, int(path.length), 54))
    return [flat(path.buffer(6), WIRES[word]), flat(dots(3.4, *beads), BULB)]


@drawing(frames=2, variants=WIRES)
def machine_button(colour, is_on):
    yield solid(circle(0, 0, 39), CREAM), flat(circle(0, 0, 30), shade(colour, 1.6))
    y = 1 if is_on else -5
    yield glowing_if(is_on, flat(circle(0, y, 28), light(colour, 0.3) if is_on else colour),
                     flat(polygon((5, y - 19), (-12, y + 4), (-2, y + 4), (-5, y + 19), (12, y - 4), (2, y - 4), radius=1),
                          BULB if is_on else shade(colour)))


@drawing
def machine():
    """Gauges at the height 2.85 and lamps at 3.62, 0.75 apart; the fan at (-1.3, 6.05); the launch pad at (1.72, 1.5)."""
    yield ground_shadow(580)
    yield solid(union(*(pillow(x - 26, -40, x + 26, 0, 10) for x in (-240, -20, 120, 250))), SLATE)
    yield solid(line(34, (30, -380), (90, -380)) | line(34, (30, -90), (90, -90)), STEEL)
    yield moved(solid(tub(34, 58, -470, -410), BUTTER, (rows(7, -432), AMBER)), -117, 0)
    yield solid(line(26, (-290, -180), (-322, -196), (-326, -262)) | pillow(-347, -286, -305, -258, 8), BUTTER)
    yield solid(circle(-117, -545, 106), CORAL), flat(circle(-117, -547, 88), DUSK)
    yield solid(pillow(-302, -424, 62, -22, 60, 4), SEA, (rows(16, -56), BUTTER), rim=(-7, -9))
    yield shine(SEA, (-280, -370), (-268, -394), (-244, -406), width=8)
    yield flat(dots(5, *((x, -392) for x in range(-204, 0, 42)), *((x, y) for x in (-274, 30) for y in (-180, -140, -100))), MINT)
    yield solid(pillow(-292, -304, 52, -208, 30), light(SEA, 0.4), rim=(0, -4))
    for index, colour in enumerate(WIRES.values()):
        x = -255 + 67.5 * index
        dial = circle(x, -262, 25)
        yield solid(circle(x, -260, 32), colour, rim=(-1, -3)), flat(dial, CHINA)
        yield flat(ring(x, -256, 23, 7) & dial & polygon((x, -256), polar(x, -256, 60, 35), polar(x, -256, 60, 85), radius=0),
                   LEAF)
        yield flat(dots(2, *(polar(x, -256, 23, angle) for angle in (-50, -28, -6, 16))), SLATE)
        yield solid(pillow(x - 15, -322, x + 15, -302, 4), STEEL)
    tower = rounded(pillow(70, -470, 300, -22, 26, 2) | (ellipse(185, -462, 113, 110) & above(-462)), 8)
    yield solid(line(10, (185, -560), (185, -596)), STEEL), solid(star(185, -606, 22), BUTTER)
    yield solid(tower, PLUM, (above(-466), CORAL), (rows(16, -56), BUTTER), rim=(-7, -9))
    yield shine(CORAL, (102, -494), (116, -524), (144, -545), width=8)
    yield flat(WINDOW.buffer(9), CREAM), flat(WINDOW, DUSK)
    yield flat(star(118, -404, 10) | star(250, -396, 13) | dots(3.5, (204, -416), (108, -330), (262, -340)), BULB)
    yield flat(WINDOW & below(-137), STEEL), flat(dots(7, (145, -92), (185, -92), (225, -92)), LILAC)


@drawing(frames=5)
def machine_door(frame):
    """Glass, which rolls up."""
    edge = -128 - 72 * frame
    pane = WINDOW & above(edge)
    yield flat(pane, GLASS, 0.33), flat(pane & (line(12, (112, -350), (166, -416)) | line(6, (112, -318), (190, -414))), CHINA,
                                        0.6)
    yield solid(pillow(86, edge - 12, 284, edge + 4, 8), BUTTER, rim=(-1, -4))


@drawing(frames=5)
def machine_face(frame):
    """It sleeps until its door opens."""
    look, mouth = (("asleep", "round"), ("asleep", "smile"), ("awake", "smile"), ("awake", "round"), ("awake", "open"))[frame]
    return mood(-120, -152, 2.1, look, mouth, apart=30, cheeks=MINT)


@drawing
def machine_fan():
    blades = union(*(turned(ellipse(10, -46, 24, 37, 18), angle) for angle in range(0, 360, 90)))
    return [flat(blades, BUTTER), flat(blades - circle(0, 0, 66), CREAM), flat(circle(0, 0, 18), CORAL)]


@drawing
def needle():
    return flat(taper(6, 3, (0, 0), (0, -23)) | circle(0, 0, 5.5), INK)


@drawing(frames=2, variants=WIRES)
def machine_lamp(colour, is_on):
    bulb = circle(0, -20, 21) | slab(11, -8, 4, 3)
    rays = [flat(line(4, polar(0, -20, 27, angle), polar(0, -20, 35, angle)), BULB) for angle in range(-60, 61, 30) if is_on]
    return glowing_if(is_on, rays, solid(rounded(bulb, 4), light(colour, 0.15) if is_on else mix(colour, SLATE, 0.3)),
                      flat(circle(-5, -25, 9 if is_on else 4), BULB if is_on else colour))


@drawing(frames=4)
def machine_lights(frame):
    """Round the tower's cap. All are out in frame 0."""
    yield flat(line(4, (72, -470), (185, -452), (298, -470)), INK)
    for index, x in enumerate(range(86, 290, 33)):
        is_lit = frame > 0 and index % 3 == frame - 1
        y = -452 - 18 * ((x - 185) / 113) ** 2
        yield glowing_if(is_lit, flat(circle(x, y, 13 if is_lit else 9), BULB if is_lit else RAINBOW[(index + 2) % 7]))


@drawing(frames=3)
def machine_lever(frame):
    """Down in frame 0."""
    y = (34, 0, -34)[frame]
    return [solid(slab(17, -40, 40, 12), STEEL), flat(line(8, (0, -26), (0, 26)), SLATE), solid(circle(0, y, 19), CHERRY),
            flat(circle(-6, y - 7, 4), light(CHERRY, 0.6))]


@drawing(frames=4)
def generator(frame):
    """Its hair stands on end while it runs. The needle turns at the height 0.85."""
    yield ground_shadow(160)
    for index, angle in enumerate(range(-72, 73, 36)):
        if frame:
            jolt = 9 if (index + frame) % 2 else -9
            points = [polar(0, -282, reach, angle + side)
                      for reach, side in ((56, 0), (74, jolt), (84, -jolt), (96 + 4 * frame, 0))]
            yield typed("Glow", flat(bent_line(6, *points), LAMPLIGHT if index % 2 else PINK))
    yield solid(slab(19, -240, -140, 6), GLASS, (rows(8, *range(-232 + 7 * (frame % 3), -140, 21)), AMBER))
    yield solid(circle(0, -282, 60), light(STEEL, 0.3)), shine(STEEL, (-44, -296), (-35, -318), (-16, -330), width=7)
    yield mood(0, -282, 0.95, "awake" if frame else "asleep", "open" if frame else "smile")
    yield solid(tub(64, 80, -156, 0, 20), ORANGE, (rows(9, -22), BUTTER))
    dial = circle(0, -90, 42)
    yield flat(dial.buffer(6), CREAM), flat(dial, CHINA)
    for start, colour in ((-70, LEAF), (-22, BUTTER), (26, CORAL)):
        wedge = polygon((0, -77), polar(0, -77, 90, start), polar(0, -77, 90, start + 44), radius=0)
        yield flat(ring(0, -84, 33, 10) & wedge, colour)


@drawing
def generator_needle():
    return flat(taper(7, 4, (0, 0), (0, -40)) | circle(0, 0, 8), INK)


@drawing(frames=4)
def surprise_dispenser(frame):
    """A flying saucer on the wall, full of finds. They tumble out of its hatch."""
    dome = ellipse(0, -96, 62, 78) & above(-86)
    yield solid(rounded(dome, 3), GLASS)
    yield shine(GLASS, (-48, -122), (-40, -146), (-24, -160)), solid(circle(0, -178, 9), CORAL)
    yield solid(tub(26, 38, -44, 0, 7), SLATE), flat(ellipse(0, -6, 28, 5), LAMPLIGHT if frame else INK)
    yield solid(SAUCER, LEAF), mood(0, -72, 0.7, "happy" if frame else "awake", cheeks=light(LEAF))
    yield [flat(circle(x, -68, 7), BULB if (index + frame) % 2 else AMBER) for index, x in enumerate((-72, -50, 50, 72))]


@drawing(frames=5)
def surprise_capsule(number):
    """The frames are the five capsules, where they lie under the dome."""
    x, y, colour = ((-34, -112, ROSE), (34, -112, BUTTER), (0, -116, SKY), (-15, -144, LEAF), (19, -143, LILAC))[number]
    return clipped(above(0) - SAUCER, solid(circle(x, y, 17), colour, (above(y - 3), CREAM)))


@drawing
def lab_bench():
    """Its top is at 2, and the boards of its two open ends at 0.35."""
    yield ground_shadow(450)
    for x in (-156, 156):
        yield solid(pillow(x - 70, -166, x + 70, 0, 12), SKY)
        yield hollow(pillow(x - 56, -146, x + 56, -30, 8), light(SKY, 0.4), depth=0.7)
    yield solid(slab(238, -180, -156, 11), CHINA, rim=(-2, -7))
    yield flat(line(11, (-52, -172), (-52, -148)) | line(9, (-38, -172), (-38, -158)) | ellipse(-46, -175, 22, 5), LEAF)


@drawing
def lab_shelf():
    """Its board is at 0.22."""
    return [solid(pair(ring(84, 2, 15, 7)), STEEL), solid(slab(120, -20, -2, 8), PLUM, rim=(-1, -5))]
