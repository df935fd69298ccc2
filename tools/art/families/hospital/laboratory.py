"""The laboratory: its bench, the owl that shows what the microscope sees, and the penguin's cold store."""

from ..playset.health import DISEASES
from ._parts import *

NAVY, ICE = "#5C68A8", "#D5F0F6"
_OWL_GLASS = slab(142, -206, -28, 26, 2)
_DOORWAY = slab(108, -360, -22, 44, 0)


@drawing
def lab_bench():
    yield ground_shadow(480)
    yield solid(slab(232, -150, 0, 18, 2), MINT, rim=(-7, -9))
    for left, right in ((-214, -8), (8, 212)):
        niche = pillow(left, -126, right, -22, 14)
        yield flat(niche, shade(MINT, 2)), flat(niche & moved(niche, 3, 10), shade(MINT))
    yield solid(slab(246, -166, -142, 11), PLUM)


@drawing
def owl_screen():
    yield flat(line(7, (-90, -10), (-112, 30), (-96, 70), (-128, 112)), PLUM)
    yield solid(leaf((96, 8), (150, 40), 28), LEAF), solid(line(16, (-104, 4), (0, 12), (110, 4)), BIRCH)
    yield solid(pair(leaf((140, -220), (176, -40), 60)), shade(WALNUT, 0.4))
    yield solid(rounded(slab(160, -280, -8, 56, 3) | pair(polygon((60, -270), (150, -322), (150, -230), radius=0)), 8), OAK, rim=(-7, -9))
    yield flat(pair(circle(44, -252, 38)), CREAM), flat(pair(ring(44, -252, 38, 7)), PLUM), eyes(0, -250, 84, 1.2)
    yield solid(polygon((-14, -236), (14, -236), (0, -208), radius=4), BUTTER)
    yield flat(_OWL_GLASS, SLATE), solid(pair(dots(10, (46, -6), (62, -4), (78, -6))), BUTTER)


@drawing
def owl_screen_glass():
    yield flat(_OWL_GLASS, SLATE)


@drawing
def cold_store():
    """Its boards are at y -30, -140 and -250."""
    yield ground_shadow(290)
    yield solid(pair(leaf((122, -370), (168, -190), 56)), behind(NAVY))
    yield solid(rounded(slab(136, -400, -6, 40, 3) | ellipse(0, -400, 130, 128), 10), NAVY, rim=(-7, -9))
    yield flat(rounded(pair(circle(42, -440, 52)) | ellipse(0, -408, 96, 36), 4), CHINA), eyes(0, -444, 84, 1.15), cheeks(0, -412, 136, PINK)
    yield solid(rounded(ellipse(0, -418, 24, 12) | polygon((-18, -416), (18, -416), (0, -392)), 2), AMBER)
    yield solid(pair(ellipse(76, -8, 52, 16) & above(0)), AMBER)
    yield flat(_DOORWAY, "#9FCBE4"), flat(_DOORWAY & moved(_DOORWAY, 5, 12), "#BBE0F0")
    yield flat(rows(10, -27, -135, -245) & _DOORWAY, CHINA)


@drawing(frames=7)
def cold_store_door(frame):
    """Two halves slide apart."""
    gap = (0, 8, 26, 52, 78, 94, 100)[frame]
    flake = moved(scaled(DISEASES["chills"][1], 2.2), 0, -130)
    door = [solid(_DOORWAY, CHINA), flat(flake, SKY), flat(circle(0, -262, 58), STEEL), flat(circle(0, -262, 48), ICE),
            flat(blossom(0, -240, 34, 9) & circle(0, -262, 48), "#72C255"), flat(dots(8, (-12, -248), (12, -248)), CHINA),
            flat(dots(4, (-11, -249), (11, -249)), INK), flat(columns(7, 0) & _DOORWAY, STEEL)]
    return clipped(_DOORWAY, moved(clipped(left_of(0), door), -gap, 0), moved(clipped(right_of(0), door), gap, 0))


@drawing(frames=2)
def door_button(is_on):
    yield solid(slab(34, -68, 0, 18), NAVY), flat(circle(0, -33, 25), shade(LEAF))
    y = -34 if is_on else -38
    yield glowing_if(is_on, flat(circle(0, y, 24), LAMPLIGHT if is_on else LEAF))
    yield flat(pair(polygon((4, y - 11), (19, y), (4, y + 11), radius=2)), ORANGE if is_on else CREAM)


@drawing
def door_wires():
    """From the cold store's pivot to its two buttons."""
    yield flat(line(6, (-196, -400), (-194, -450), (-160, -466), (-110, -450)) | line(6, (186, -130), (184, -84), (160, -70), (120, -76)), LEAF)


@drawing(frames=2)
def germ_lamps(is_on):
    """Glass pipes under the ceiling, 5 wide, with a germ that glows in each flask."""
    pipe = bent_line(16, (-220, -10), (-220, 46), (220, 46), (220, -10)).buffer(6).buffer(-6) & below(0)
    yield flat(pipe, CHINA), flat(pipe.buffer(-4), "#BFE3C4")
    for x, name in ((-130, "hiccups"), (0, "sniffles"), (130, "dizzy")):
        colour = DISEASES[name][0]
        yield solid(circle(x, 84, 40) | pillow(x - 13, 36, x + 13, 60, 4), CHINA)
        yield glowing_if(is_on, flat(circle(x - 1, 83, 32) & below(62), BULB if is_on else GLASS), flat(blossom(x, 86, 22, 8), colour),
                         eyes(x, 83, 15, 0.28, OPEN if is_on else ASLEEP), flat(line(3, (x - 4, 92), (x, 95), (x + 4, 92)), INK))
