"""The lost-property barn: its timbers, its fittings, and the animals that live in its walls."""

from ..kit._tiles import *

PLANK, TIMBER, PAINT, STRAW = "#F3DFC4", "#DDAE82", "#BFA6D8", "#F5D37E"


def _timber(*points, width=30):
    return solid(bent_line(width, *points), TIMBER, rim=(-4, -6))


def _stalks(left, right, top, bottom, count):
    return union(*(turned(line(3.5, (left + x - 11, y), (left + x + 11, y)), (x * 7) % 70 - 35, about=(left + x, y))
                   for x, y in scattered(count, right - left, top, bottom, count)))


@drawing
def wall():
    seams = columns(4, 2, 74, 138, 218, 290, 358) | box(74, 150, 138, 154) | box(290, 380, 358, 384)
    grain = union(line(3, (36, 60), (40, 100), (36, 140)), line(3, (180, 300), (176, 340), (180, 390)),
                  ellipse(254, 120, 5, 10), ellipse(394, 300, 5, 10), dots(3, (92, 138), (120, 138), (308, 396), (340, 396)))
    return tile(432, 480, paint(flat(above(999), PLANK), flat(box(138, 0, 218, 480) | box(290, 0, 358, 480), deeper(PLANK, 0.4))),
                accent(flat(seams | grain, deeper(PLANK, 1.6))))


@drawing
def truss():
    """Two posts and the tie beam between them, 8.8 apart; the pivot is on the floor."""
    for side in (-1, 1):
        yield _timber((side * 396, -620), (side * 270, -750), width=24)
        yield _timber((side * 330, -760), (side * 90, -880), width=24)
    for side in (-1, 1):
        yield solid(pillow(side * 396 - 19, -880, side * 396 + 19, 6, 4, 0), TIMBER, rim=(-7, 0))
        yield solid(pillow(side * 396 - 27, -34, side * 396 + 27, 10, 8), "#D9CBD6")


@drawing
def tie_beam():
    return strip(360, flat(band(-18, 18), TIMBER), flat(band(10, 18), shade(TIMBER)),
                 flat(line(3, (40, -4), (130, -6)) | line(3, (220, 1), (270, 0)), shade(TIMBER, 0.6)))


@drawing
def hay_heap():
    heap = blob((-350, 10), (-372, -200), (-290, -244), (-190, -196), (-110, -112), (40, -84), (170, -96), (240, -60), (270, 10)) & above(0)
    yield solid(heap, "#F0CB7C")
    yield flat(_stalks(-330, -200, -200, -110, 7) | _stalks(-100, 220, -66, -30, 9), light(STRAW, 0.7))


@drawing
def hayloft():
    """Its deck is 4.6 above the pivot."""
    yield solid(columns(11, 250, 322) & band(-470, 0) | union(*(pillow(250, y, 322, y + 11, 3, 0) for y in range(-350, -20, 62))), OAK, rim=(-2, -3))
    yield solid(bent_line(20, (-384, -276), (-270, -392)), behind(OAK))
    yield solid(pillow(-380, -414, 372, -384, 8, 0), OAK)
    yield flat(dots(4, *((x, -401) for x in range(-330, 360, 110))), shade(OAK))
    for x in (-300, -130, 60, 170):
        yield flat(union(*(line(4, (x + d, -414), (x + d * 1.5 + 3, -396), (x + d * 2, -374 + abs(d))) for d in (-9, 0, 8))), STRAW)


DRAWERS = (-252, -84, 84, 252)


@drawing
def counter():
    """Its top, seen from above, lies 1.4 to 2.7 over the pivot."""
    yield ground_shadow(700)
    yield solid(slab(342, -122, 0, 10, 0), PAINT, rim=(-7, -9))
    yield flat(union(*(pillow(x - 70, -100, x + 70, -26, 10) for x in DRAWERS)), shade(PAINT, 2))
    yield solid(slab(360, -132, -108, 9, 0), OAK)
    yield flat(tub(338, 360, -246, -124, 10), BIRCH)
    yield flat(tub(318, 336, -236, -134, 10), "#BFE0CF")
    yield flat(tub(306, 322, -229, -141, 8) - tub(303, 319, -226, -144, 7), CREAM)


@drawing(frames=3, variants={"heart": (CORAL, heart), "star": (SEA, star), "flower": (ORANGE, blossom), "button": (SKY, circle)})
def counter_drawer(look, frame):
    """It sinks by 0.45 as it comes out."""
    colour, knob = look
    out = frame * 20
    yield solid(slab(73 + frame * 2, -103 + out, -23 + out, 10), light(colour, 0.15)), solid(knob(0, -64 + out, 21), CREAM)


@drawing
def sign():
    """A teddy and a heart: lost friends are found here. It hangs from its pivot."""
    yield flat(pair(line(5, (84, 0), (84, 40))), WALNUT)
    yield solid(slab(128, 28, 150, 34, 3), PLUM)
    yield flat(slab(117, 38, 136, 27, 3), CREAM)
    yield solid(dots(14, (-27, 62), (27, 62)), OAK), flat(dots(6, (-28, 61), (28, 61)), DOUGH)
    yield solid(ellipse(0, 92, 38, 35), OAK, (ellipse(2, 103, 16, 12), DOUGH))
    yield flat(dots(4, (-13, 86), (17, 86)) | ellipse(2, 98, 6, 4) | line(3, (-4, 107), (2, 109), (8, 107)), INK)
    yield solid(heart(-76, 88, 21), CORAL), solid(heart(76, 88, 21), CORAL)


@drawing(frames=2)
def garland(is_on):
    """8.8 wide, in two swags."""
    def sag(x):
        return 34 - 46 * (abs(x) / 198 - 1) ** 2

    yield flat(bent_line(4, *((x, sag(x) - 20) for x in range(-396, 397, 22))), WALNUT)
    for index, x in enumerate(range(-363, 364, 66)):
        colour = (BUTTER, PINK, MINT, AMBER)[index % 4]
        bulb = solid(ellipse(x, sag(x), 12, 15), light(colour, 0.3) if is_on else behind(colour))
        yield typed("Glow", bulb) if is_on else bulb
        yield flat(pillow(x - 6, sag(x) - 22, x + 6, sag(x) - 12, 3), WALNUT)


@drawing
def pigeonholes():
    """Boards at 0.2, 1.45 and 2.7."""
    yield ground_shadow(400)
    yield solid(slab(196, -243, 0, 10, 0), MINT, rim=(-5, -6))
    for top in (-226, -114):
        for x in (-124, 0, 124):
            yield flat(pillow(x - 56, top, x + 56, top + 96, 7, 0), shade(MINT, 1.2))
            yield flat(pillow(x - 48, top + 10, x + 56, top + 96, 6, 0), mix(MINT, CREAM, 0.55))
            yield flat(pillow(x - 14, top + 99, x + 14, top + 108, 3, 0), CREAM)


@drawing
def hat_shelves():
    """Boards at 0.3 and 1.8, and three pegs at -0.35."""
    yield solid(columns(14, -140, 140) & slab(200, -200, 50), behind(SEA))
    for top in (-27, -162):
        yield solid(slab(185, top, top + 17, 7, 0), SEA)
    yield solid(slab(170, 20, 46, 8, 0), BIRCH)
    yield solid(dots(8, (-112, 32), (0, 32), (112, 32)), CORAL, rim=(-1, -3))


@drawing
def gateway():
    """The frame of the gate, 5.4 wide and 6.6 high, and the rail on which its door slides."""
    for side in (-1, 1):
        yield _timber((side * 248, -490), (side * 160, -588), width=22)
    yield solid(slab(274, -624, 6, 6, 0) - box(-240, -590, 240, 20), TIMBER, rim=(-5, -6))
    yield solid(line(10, (-270, -618), (420, -618)), light(SLATE), rim=(-1, -3))


@drawing
def gateway_door():
    door = slab(250, -598, 0, 6, 0)
    yield solid(door, LILAC, (columns(4, *range(-200, 201, 50)), deeper(LILAC)), rim=(-5, -6))
    cross = pair(bent_line(18, (-228, -290), (228, -22)))
    yield solid(door - box(-228, -576, 228, -310) - box(-228, -288, 228, -22) | cross, CREAM, rim=(-2, -3))
    yield flat(heart(0, -450, 62), CREAM), solid(heart(0, -448, 48), CORAL)
    yield solid(pillow(-208, -410, -190, -330, 8), BUTTER)
    yield solid(pair(circle(190, -616, 15) | pillow(183, -616, 197, -570, 4)), SLATE), flat(pair(circle(190, -617, 5)), CREAM)


@drawing
def horseshoe():
    yield solid(rounded(ring(0, 0, 24, 15) - box(-13, -40, 13, 0) - above(-24), 3), SKY)
    yield flat(dots(2.6, *(polar(0, 0, 24, angle) for angle in (70, 125, 180, 235, 290))), CREAM)


@drawing
def cowbell():
    """It hangs from its pivot."""
    yield solid(line(12, (0, 0), (0, 52)), CORAL), solid(circle(0, 112, 9), WALNUT)
    yield solid(tub(19, 31, 48, 108, 10), BUTTER, (rows(7, 94), AMBER)), shine(BUTTER, (-11, 60), (-15, 80))


@drawing(frames=2)
def lantern(is_on):
    """Its chain ends 1.9 above the pivot."""
    yield flat(line(4, (0, -171), (0, -96)) | ring(0, -88, 10, 4), WALNUT)
    glass = flat(slab(29, -62, -6, 18, 4), LAMPLIGHT if is_on else GLASS)
    yield typed("Glow", glass, flat(leaf((0, -16), (0, -46), 16), ORANGE)) if is_on else glass
    yield solid(tub(12, 42, -80, -56, 5) | slab(30, -12, 2, 5), CORAL)


@drawing(frames=3)
def mouse_hole(frame):
    """A mouse comes out, wearing somebody's thimble."""
    arch = (ellipse(0, -22, 32, 34) | box(-32, -22, 32, 0)) & above(0)
    yield solid(arch.buffer(7) & above(0), CORAL), flat(arch, "#6A4A63")
    mouse = [solid(ellipse(0, 8, 17, 24), STEEL), solid(dots(12, (-18, -36), (18, -36)), STEEL), flat(dots(7, (-18, -37), (18, -37)), PINK),
             solid(ellipse(0, -20, 19, 16), STEEL), flat(dots(2.8, (-6, -23), (8, -23)), INK), flat(circle(1, -14, 4), ROSE),
             solid(tub(6, 9, -50, -33, 3), BUTTER)]
    yield clipped(above(0), moved(mouse, 0, (10, -4, -16)[frame]))


@drawing(frames=3)
def nest(frame):
    """Swallow chicks, who beg when they are tapped."""
    for index, x in enumerate((-28, 0, 28)):
        begs = frame > 0 and index % 2 == frame % 2
        y = -62 if begs else -46
        yield solid(ellipse(x, y + 6, 15, 21), SKY, (ellipse(x, y + 20, 10, 12), CREAM))
        yield flat(dots(2.5, (x - 6, y - 5), (x + 6, y - 5)), INK)
        yield flat(ellipse(x, y + 3, 6, 7 if begs else 3.5), BUTTER)
        if begs:
            yield flat(ellipse(x, y + 3, 3, 4), CHERRY)
    yield solid(rounded(ellipse(0, -36, 54, 36) & below(-36), 5), WALNUT), flat(_stalks(-38, 38, -27, -14, 4), STRAW)


@drawing(frames=4)
def spider(frame):
    """She lets herself down from her pivot."""
    y = (56, 90, 130, 160)[frame]
    yield flat(line(3, (0, 0), (0, y)), CHINA)
    yield flat(pair(union(*(line(4, (10, y + d), (26, y + d * 2 - 7), (34, y + d * 2 + 5)) for d in (-7, 0, 7)))), shade(PLUM))
    yield solid(circle(0, y, 20), PLUM), flat(dots(6, (-7, y - 4), (7, y - 4)), CHINA), flat(dots(3, (-6, y - 3), (8, y - 3)), INK)
    yield flat(line(3, (-5, y + 7), (0, y + 10), (5, y + 7)), PINK)
