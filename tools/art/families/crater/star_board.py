"""The observatory's painted sky: its constellations, and the board that lights them."""

from kit import *

from ..playset._planets import *
from ..playset._trimmings import MOUTH, small_face

WALL = "#AE9CDC"


def _constellation(is_lit, colour, animal, stars, *face):
    """Faint stars, until the animal that they stand for lights up between them."""
    sky = [flat(union(*(star(*at, 12) for at in stars)), BULB)]
    if is_lit:
        return typed("Glow", flat(animal, colour), flat(animal.boundary.buffer(3), BULB), face, sky)
    return flat(bent_line(4, *stars), light(WALL, 0.5)), typed("Glow", sky)


@drawing(frames=2)
def stars_bear(is_lit):
    legs = union(*(pillow(x, 0, x + 34, 84, 14) for x in (-100, -56, 26, 70)))
    bear = rounded(ellipse(-26, -12, 84, 50) | ellipse(48, -14, 62, 44) | legs | circle(-108, -22, 17) | circle(92, -56, 48) | dots(20, (54, -100), (128, -100)), 8)
    stars = (-112, -20), (-62, -46), (4, -56), (54, -100), (120, -100), (138, -46), (86, 78), (-82, 78), (-62, -46)
    snout = [flat(ellipse(98, -40, 21, 15), CREAM), flat(ellipse(98, -48, 7, 5), INK)]
    return _constellation(is_lit, PINK, bear, stars, small_face(94, -58, 1.5), snout)


@drawing(frames=2)
def stars_whale(is_lit):
    tail = leaf((104, -14), (150, -74), 34) | leaf((104, -14), (92, -80), 30)
    whale = rounded(ellipse(-16, 10, 108, 56) | taper(50, 22, (50, 16), (112, -22)) | tail, 8)
    spout = line(6, (-40, -56), (-44, -84), (-66, -88)), line(6, (-28, -56), (-24, -84), (-2, -88))
    stars = (-122, 20), (-70, -40), (10, -46), (92, -76), (108, -18), (150, -72), (108, -18), (50, 52), (-60, 62), (-122, 20)
    return _constellation(is_lit, SKY, whale, stars, small_face(-66, 4, 1.3), flat(union(*spout), BULB))


@drawing(frames=2)
def stars_duck(is_lit):
    duck = rounded(ellipse(-6, 26, 62, 34) | taper(26, 8, (-46, 16), (-74, -10)) | circle(30, -24, 30), 6)
    beak = flat(ellipse(64, -16, 15, 8), ORANGE)
    stars = (-74, -12), (-20, -4), (14, -50), (58, -34), (52, 34), (-10, 60), (-74, -12)
    return _constellation(is_lit, BUTTER, duck, stars, beak, small_face(34, -28, 0.9))


@drawing(frames=3)
def sleepy_moon(frame):
    """It yawns, and wakes. Its wires lead to three stars, which stand 92 apart."""
    is_awake = frame == 2
    yield solid(slab(152, -96, 8, 44), PLUM, rim=(-6, -8)), flat(slab(138, -84, -8, 34), DUSK)
    wires = flat(line(7, (0, -100), (0, -44)) | bent_line(7, (-92, -44), (-92, -70), (92, -70), (92, -44)), BULB if is_awake else LILAC)
    yield typed("Glow", wires) if is_awake else wires
    colour = LAMPLIGHT if is_awake else MOON
    moon = [solid(circle(0, -138, 50), colour, (moved(pits(46), 0, -138), shade(colour))), small_face(2, -132, 1.5, asleep=not is_awake)]
    if frame == 1:
        moon.append(flat(ellipse(4, -115, 9, 12), MOUTH))
    yield typed("Glow", moon) if is_awake else moon
    cap = blob((-54, -158), (-4, -172), (46, -170), (28, -206), (-28, -220), (-72, -196), (-84, -172), (-66, -180))
    yield solid(cap, ROSE), solid(line(17, (-52, -156), (-4, -174), (44, -168)), CREAM), solid(circle(-82, -173, 13), CREAM)


@drawing(variants={"rose": PINK, "sky": SKY, "gold": BUTTER}, frames=2)
def star_key(colour, is_awake):
    shape, face = rounded(star(0, -50, 43).buffer(5), 7), small_face(1, -51, 1, asleep=not is_awake)
    yield typed("Glow", solid(shape, light(colour, 0.15)), face) if is_awake else [solid(shape, shade(colour)), face]
