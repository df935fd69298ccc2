"""The octopus with its buckets and chest, the walrus that makes ice cream, and the coconut palm."""

from kit import *

from ..playset._cookery import swirl
from ._creatures import *

OCTOPUS, SUCKER = "#F07F92", "#FFD9CF"
WALRUS = "#D69A6C"
FLAVOURS = (PINK, DOUGH, MINT)


def _arm(colour, *points):
    path = open_curve(points)
    suckers = union(*(circle(x, y + 16 - 12 * i / len(path), 13 - 7 * i / len(path)) for i,
                      (x, y) in enumerate(path) if i % 7 == 5))
    return solid(taper(92, 26, *points), colour, (suckers, SUCKER))


@drawing
def octopus_arms():
    far = behind(OCTOPUS)
    yield flat(ellipse(-10, 12, 490, 26), INK, 0.14), flat(slab(150, -300, -10, 60), shade(OCTOPUS, 1.3))
    yield _arm(far, (-110, -330), (-270, -330), (-384, -430), (-380, -570), (-420, -640), (-462, -612))
    yield _arm(far, (90, -320), (230, -270), (380, -290), (500, -330), (528, -390))
    yield _arm(far, (-80, -290), (-240, -230), (-400, -190), (-470, -90), (-430, -36), (-396, -66))
    yield _arm(far, (60, -290), (220, -200), (370, -160), (450, -80), (420, -28), (384, -54))
    for side in (-1, 1):
        path = ((70, -310), (140, -210), (160, -70), (230, -12), (350, -14), (372, -60))
        yield _arm(OCTOPUS, *((side * x - 20, y) for x, y in path))
    yield _arm(OCTOPUS, (-50, -300), (-84, -190), (-124, -80), (-96, -10), (-40, -6))
    yield _arm(OCTOPUS, (10, -300), (48, -190), (86, -80), (62, -12), (16, -6))


@drawing(frames=2)
def octopus_head(is_glad):
    """The pivot is under its chin."""
    head = rounded(ellipse(0, -232, 212, 196) | ellipse(0, -70, 168, 88), 40)
    yield solid(head, OCTOPUS, (dots(26, (96, -360)) | dots(15, (148, -312), (42, -392)), light(OCTOPUS)), rim=(-8, -12))
    yield shine(OCTOPUS, (-166, -290), (-136, -346), (-86, -380), width=16)
    yield flat(pair(ellipse(-124, -118, 34, 23)), "#E4566E")
    if not is_glad:
        yield flat(pair(ellipse(-72, -190, 50, 56)), CHINA)
    yield eyes(0 if is_glad else 2, -182, 68, 36, is_glad), smile(0, -104, 52 if is_glad else 42, is_glad)
    yield turned(solid(star(-150, -392, 48), BUTTER, (dots(5, *around(-150, -392, 24, 5)), ORANGE)), -14, (-150, -392))


@drawing(variants={"ring": (SEA, starry_ring, 0.92), "hat": (ORANGE, striped_hat, 0.5), "spade": (PLUM, golden_spade, 0.82)})
def wishing_bucket(wish):
    colour, thing, size = wish
    picture = scaled(grounded(thing()), size)
    yield solid(tub(92, 74, -142, 0, 16), colour), solid(slab(100, -158, -132, 12), light(colour))
    yield flat(ellipse(0, -68, 62, 56), CREAM), moved(picture, 0, -68 - bounds_of(picture)[1] / 2)


@drawing
def granted_wish():
    """The shining rim of a wishing bucket's picture."""
    yield flat(ellipse(0, -68, 78, 72) - ellipse(0, -68, 59, 53), LAMPLIGHT, 0.35), flat(ellipse(0, -68, 69, 63) - ellipse(0, -68, 59, 53), LAMPLIGHT)
    yield [solid(star(x, y, 19), GOLD) for x, y in ((-56, -112), (56, -112), (0, -8))]


@drawing(frames=4)
def pearl_chest(frame):
    """Its lid, from shut to open."""
    top = (-156, -150, -196, -236)[frame]
    lid = rounded(slab(150, top, -40, 56) & above(-66), 6)
    if frame < 2:
        yield solid(lid, SEA, (pair(columns(26, -104)), GOLD)), scallop(0, -82, 54, CHINA)
        yield flat(slab(140, -78, -66, 4), LAMPLIGHT) if frame else []
    else:
        yield solid(lid, GOLD), typed("Glow", flat(lid.buffer(-13) | slab(137, -90, -60), "#9A6FC0"))
        yield solid(dots(15, *((x, -72 - x % 3 * 3) for x in range(-122, 130, 27))), CHINA)


@drawing
def pearl_chest_front():
    yield solid(slab(150, -70, 22, 16), SEA, (pair(columns(26, -104)), GOLD)), solid(slab(156, -74, -54, 8), GOLD)
    yield solid(circle(0, -34, 25), GOLD), solid(circle(0, -35, 15), CHINA)


@drawing
def walrus():
    yield ground_shadow(400)
    yield solid(pair(blob((-90, -30), (-150, -54), (-216, -20), (-206, 4), (-110, 4))), behind(WALRUS))
    yield solid(rounded(ellipse(0, -150, 186, 190) | ellipse(0, -372, 142, 132), 50) & above(0), WALRUS, rim=(-8, -10))
    yield solid(slab(128, -262, -20, 50), CREAM, (columns(30, -90, -30, 30, 90) & below(-110), PINK))
    yield flat(slab(112, -270, -118, 30), light(MINT, 0.3))
    yield solid(slab(150, -126, -100, 12), MINT), solid(pair(leaf((-166, -240), (-140, -100), 66)), behind(WALRUS))
    yield eyes(0, -428, 64, 19), flat(pair(ellipse(-112, -392, 19, 13)), BLUSH, 0.8)
    yield solid(tub(74, 62, -548, -484, 8), BIRCH, (turned(rows(5, *range(-620, -400, 26)), 40, (0, -510)), shade(BIRCH)))
    yield swirl(0, -550, 76, light(PINK, 0.3)), solid(circle(44, -640, 19), CHERRY)


@drawing(frames=len(FLAVOURS))
def walrus_tusk(frame):
    """The cheek shows the flavour, and the ice comes out of the tusk."""
    yield solid(tub(26, 10, -50, 14, 8), CHINA), solid(ellipse(0, -78, 58, 45), FLAVOURS[frame])
    yield flat(dots(4.5, (-22, -78), (0, -66), (22, -78)), shade(FLAVOURS[frame], 1.6))


@drawing
def walrus_nose():
    yield solid(circle(0, 0, 36), CHINA)
    yield [solid(circle(x, y, 14), colour) for (x, y), colour in zip(around(0, -1, 16, 3), (ROSE, BUTTER, SEA))]


@drawing
def coconut_palm():
    crown = (40, -640)
    yield ground_shadow(150)
    yield solid(taper(66, 40, (0, -24), (-22, -330), crown) & above(0), BIRCH, (rows(16, *range(-590, -20, 62)), OAK))
    for colour, tips in ((behind(LEAF), ((-110, -760), (190, -750), (150, -500))),
                         (LEAF, ((-180, -620), (40, -790), (250, -620), (-110, -490)))):
        for x, y in tips:
            middle = ((x + crown[0]) / 2 + (x - 40) * 0.08, (y + crown[1]) / 2 - 36)
            yield solid(taper(24, 74, crown, middle) | taper(74, 14, middle, (x, y)), colour)


@drawing
def hanging_coconut():
    yield solid(circle(0, 0, 29), WALNUT)
