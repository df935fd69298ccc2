"""The mall's elevator. Its doorway is 4.6 wide and 5.6 high, between two pillars that hide the open doors."""

import math

from ..kit._tiles import *

HOUSING, GOLD, DOOR, PANELLING = "#58B0AA", BUTTER, "#F58F7C", "#FBDDB6"
DIAL_Y = -558


def _market():
    yield solid(ellipse(-7, 4, 16, 20) | ellipse(7, 4, 16, 20), CHERRY, rim=(-2, -4))
    yield flat(line(4, (0, -14), (-2, -24)), WALNUT), flat(leaf((2, -18), (18, -25), 11), PINE), shine(CHERRY, (-14, -4), (-15, 4), width=4)


def _fashion():
    dress = polygon((-12, -23), (-4, -23), (0, -16), (4, -23), (12, -23), (10, -3), (25, 23), (-25, 23), (-10, -3), radius=2.5)
    yield solid(dress, PLUM, (rows(6, -3), BUTTER), (dots(3, (-9, 14), (0, 7), (9, 14)), PINK), rim=(-2, -3))


def _roof():
    yield flat(line(5, (0, 0), (0, 25)) | leaf((0, 22), (18, 11), 10) | leaf((0, 22), (-18, 11), 10), PINE)
    yield solid(blossom(0, -8, 19), ORANGE, rim=(-1, -3)), flat(circle(0, -8, 7), BUTTER)


FLOORS = {"ground": _market, "fashion": _fashion, "roof": _roof}


@drawing
def cabin():
    back = box(-178, -480, 178, -52)
    yield flat(box(-215, -515, 215, -4), shade(PANELLING, 0.7))
    yield flat(back, PANELLING)
    rays = union(*(polygon((0, -215), polar(0, -215, 420, angle - 7), polar(0, -215, 420, angle + 7), radius=0) for angle in range(-84, 85, 28)))
    yield flat(rays & back & above(-215), light(PANELLING, 0.7))
    yield flat(circle(0, -215, 62) & above(-215), LAMPLIGHT)
    yield flat(back & below(-215), "#F3BFA6"), flat(union(*(pillow(x - 48, -186, x + 48, -72, 12) for x in (-114, 0, 114))), "#F8D2BA")
    yield solid(bent_line(12, (-212, -200), (-178, -215), (178, -215), (212, -200)), GOLD, rim=(-1, -4))
    yield flat(polygon((-215, 0), (-215, -12), (-178, -54), (178, -54), (215, -12), (215, 0), radius=0), "#B99AD0")
    yield flat(ellipse(30, -27, 120, 17), "#CDB3DE"), flat(scaled(star(30, -27, 34), 1.5, 0.36, about=(30, -27)), DOUGH)
    yield typed("Glow", flat(ellipse(0, -482, 56, 30) & below(-482), BULB))
    yield solid(slab(66, -492, -476, 7), GOLD)
    yield flat(ellipse(-101, -38, 56, 8), INK, 0.16)
    yield solid(taper(13, 9, (-135, -100), (-141, -42)) | taper(13, 9, (-67, -100), (-61, -42)), GOLD)
    yield solid(pillow(-161, -130, -41, -88, 19, 3), ROSE), flat(dots(3.5, (-129, -110), (-101, -110), (-73, -110)), shade(ROSE))


def _door(left, right, window, colour):
    panel = box(left, -510, right, -6)
    yield flat(window & panel, GLASS, 0.3)
    yield flat(panel - window, colour)
    yield flat(window.buffer(8) - window & panel, GOLD)
    yield flat(panel & (rows(12, -128) | rows(6, -108)), CREAM), flat(panel & below(-40), shade(colour))


def _inner_door(side):
    """The two share one tall window, and a heart that parts when they open."""
    left, right = sorted((0, side * 110))
    window = pillow(-88, -470, 88, -160, 70, 0)
    yield _door(left, right, window, DOOR)
    yield flat((line(9, (-52, -390), (-22, -432)) | line(5, (-52, -362), (-6, -426))) & box(left, -510, right, 0), CHINA, 0.5)
    yield flat(heart(0, -82, 36) & box(left, -510, right, 0), CREAM)
    yield flat(box(min(0, side * 3), -510, max(0, side * 3), -6), shade(GOLD if side < 0 else DOOR))


def _outer_door(side):
    left, right = sorted((side * 104, side * 212))
    yield _door(left, right, pillow(side * 158 - 32, -450, side * 158 + 32, -160, 32, 0), light(DOOR, 0.2))
    yield flat(columns(4, side * 106) & band(-510, -6), shade(DOOR))


drawing(_inner_door, name="door-inner", variants={"left": -1, "right": 1})
drawing(_outer_door, name="door-outer", variants={"left": -1, "right": 1})


@drawing
def housing():
    doorway = pillow(-207, -504, 207, 80, 44, 0)
    crown = ellipse(0, DIAL_Y, 200, 164) & above(DIAL_Y + 10) | slab(262, -606, -500, 34, 0)
    front = rounded(slab(324, -566, 0, 26, 0) | box(-324, -60, 324, 0) | crown, 10) - doorway
    yield flat(pair(ellipse(265, 0, 76, 10)), INK, 0.16)
    yield solid(slab(212, -9, 3, 4, 0), STEEL, rim=(0, -4))
    yield solid(front, HOUSING, (doorway.buffer(11), GOLD), rim=(-4, -6))
    for side in (-1, 1):
        x = side * 266
        yield flat(union(*(line(7, (x + step, -500), (x + step, -70)) for step in (-24, 0, 24))), light(HOUSING, 0.28))
        yield solid(pillow(x - 64, -50, x + 64, 4, 10), CREAM, (rows(7, -32), GOLD)), solid(pillow(x - 62, -548, x + 62, -522, 11), CREAM)
        yield solid(pillow(x - 14, -572, x + 14, -546, 5), GOLD), typed("Glow", solid(circle(x, -594, 28), BULB, rim=(-2, -4)))
    yield solid(pillow(212, -434, 320, -110, 52, 0), shade(HOUSING, 0.9), rim=(0, 4))
    yield flat(circle(-266, -268, 53), shade(HOUSING, 0.9))

    dial = ellipse(0, DIAL_Y, 166, 132) & above(DIAL_Y + 22)
    yield solid(rounded(dial.buffer(9), 10), GOLD), flat(rounded(dial, 10), CREAM)
    for angle, icon in zip((-56, 0, 56), FLOORS.values()):
        x, y = polar(0, DIAL_Y, 96 if angle == 0 else 122, angle)
        yield moved(scaled(icon(), 1.08), x, y + (0 if angle == 0 else 8))
    yield flat(dots(5, *(polar(0, DIAL_Y, 100, angle) for angle in (-29, 29))), AMBER)
    yield typed("Glow", flat(dots(6.5, *((186 * math.sin(turn), DIAL_Y - 151 * math.cos(turn)) for turn in (step * 0.27 for step in range(-5, 6)))), BULB))


@drawing
def needle():
    yield solid(polygon((-10, 0), (0, -74), (10, 0), radius=3) | circle(0, 0, 16), CORAL, rim=(-2, -2)), flat(circle(0, 0, 6), GOLD)


def _cushion(face, rim, is_down):
    yield flat(circle(0, 4, 46), rim), flat(circle(0, 2 if is_down else -3, 44), face)


@drawing(variants=FLOORS, frames=3)
def button(icon, frame):
    if frame == 1:
        yield flat(circle(0, 3, 54), BULB, 0.75)
    yield _cushion(*((CREAM, shade(CREAM)), (LAMPLIGHT, AMBER), (PINK, CHERRY))[frame], is_down=frame > 0)
    yield moved(scaled(icon(), 1.2), 0, 2 if frame else -3)


@drawing(frames=2)
def door_button(is_open):
    """Its arrows show what a tap will do."""
    tip, base = (5, 31) if is_open else (33, 7)
    yield _cushion(CREAM, shade(CREAM), is_down=False)
    yield flat(pair(polygon((tip, -3), (base, -22), (base, 16), radius=3)), PLUM)
