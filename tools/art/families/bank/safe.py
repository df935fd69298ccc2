"""The safe in the director's wall, and the two paintings that belong to it."""

from kit import *

from ._bank import *

STEEL_GREEN = "#5FA596"
DOOR = pillow(-112, -282, 112, -122, 14)
_STROKES = {
    0: [[(0, -20), (11, -12), (12, 8), (0, 20), (-12, 8), (-11, -12), (0, -20)]],
    1: [[(-8, -12), (3, -20)], [(3, -20), (3, 20)]],
    2: [[(-11, -12), (0, -20), (11, -10), (2, 6), (-11, 20)], [(-11, 20), (12, 20)]],
    3: [[(-10, -16), (2, -20), (10, -11), (0, -2)], [(0, -2), (12, 8), (2, 20), (-11, 15)]],
    4: [[(5, -20), (-13, 8)], [(-13, 8), (14, 8)], [(6, -20), (6, 20)]],
    5: [[(10, -20), (-8, -20)], [(-8, -20), (-10, -2)], [(-10, -2), (4, -4), (12, 8), (2, 20), (-11, 16)]],
    6: [[(7, -20), (-8, -8), (-11, 10), (0, 20), (11, 10), (3, -2), (-10, 4)]],
    7: [[(-12, -20), (12, -20)], [(12, -20), (-3, 20)]],
    8: [[(0, -2), (10, -11), (0, -20), (-10, -11), (0, -2), (12, 9), (0, 20), (-12, 9), (0, -2)]],
    9: [[(-7, 20), (8, 8), (11, -10), (0, -20), (-11, -10), (-3, 2), (10, -4)]],
}


def _fish():
    yield solid(ellipse(-4, 0, 21, 14) | polygon((10, 0), (29, -14), (29, 14), radius=3), CHERRY)
    yield flat(circle(-14, -3, 3.2), CHINA)


def _book():
    yield solid(slab(11, -23, 23, 4), "#6DB4EC", (rows(4, -13, 12), CREAM))


def _cup():
    yield solid(ring(17, -1, 9, 6) | tub(17, 12, -16, 16, 6), GOLD)


@drawing
def safe():
    yield solid(slab(140, -300, 0, 18), behind(STEEL_GREEN))
    yield flat(DOOR.buffer(-6), "#5B4A86"), flat(DOOR.buffer(-6) & below(-140), CHERRY)
    yield flat(slab(130, -116, -8, 12), CREAM)
    for x, mark in ((-86, _fish), (0, _book), (86, _cup)):
        yield moved(scaled(mark(), 0.72), x, -97)


def _door(wheel_turn, bolts):
    yield solid(DOOR, STEEL_GREEN)
    yield solid(union(*(line(14, (84, y), (96 + 34 * bolts, y)) for y in (-246, -158))), BRASS)
    spokes = around(0, -202, 44, 4, wheel_turn)
    yield solid(ring(0, -202, 32, 9) | dots(10, *spokes) | union(*(line(8, (0, -202), tip) for tip in spokes)), GOLD)
    yield solid(circle(0, -202, 12), CHERRY if bolts else LEAF)


@drawing(frames=10)
def safe_lock(frame):
    """Frame 0 has the bolts drawn."""
    return _door(frame * 20, frame / 9)


@drawing(frames=5)
def safe_door(frame):
    """It swings on its left edge."""
    width = (1, 0.75, 0.4, -0.15, -0.42)[frame]
    if width > 0:
        return scaled(_door(0, 0), width, 1 + 0.03 * frame, about=(-112, -202))
    return solid(pillow(-112 + 224 * width, -290, -108, -114, 10), STEEL_GREEN)


def _digit(number, is_pressed, face, ink):
    glyph = union(*(line(7, *stroke) for stroke in _STROKES[number]))
    return scaled([solid(slab(36, -33, 33, 12), face), flat(moved(glyph, 0, -2), ink)], 0.88 if is_pressed else 1)


@drawing(variants={str(number): number for number in range(10)}, frames=2)
def digit(number, is_pressed):
    return _digit(number, is_pressed, SLATE, CREAM)


@drawing(variants={str(number): number for number in (1, 2, 4)}, frames=2)
def right_digit(number, is_pressed):
    return typed("Glow", _digit(number, is_pressed, LEAF, CHINA))


@drawing
def digit_light():
    """Around a digit that is right."""
    key = slab(36, -33, 33, 12)
    yield typed("Glow", flat(key.buffer(6) - key, LEAF))


@drawing
def still_life():
    """Two fish, four books and a cup: the safe's code."""
    bowl = circle(-104, -104, 54) & below(-146)
    picture = [flat(below(-62), PINK), flat(columns(16, *range(-176, 180, 32)) & below(-62), CREAM), flat(bowl, CHINA), flat(bowl & below(-134), "#A9DCEA")]
    picture += [moved(_fish(), -110, -113), moved(mirrored(_fish()), -98, -78)]
    picture += [moved(scaled(_book(), 1.15, 1.6), x, -88) for x in (-18, 12, 42, 72)]
    picture += [moved(scaled(_cup(), 1.25), 118, -71)]
    yield framed(178, 190, PLUM, picture)


@drawing
def founder():
    """The portrait before the safe. Its knob shows which way it slides."""
    hat = slab(42, -292, -226, 8) | line(13, (-64, -226), (64, -226))
    picture = [flat(ellipse(0, -160, 108, 128), light(SKY, 0.6)), solid(ellipse(0, -10, 104, 84), PLUM, (tub(34, 4, -96, -20), CREAM))]
    picture += [pig_face(0, -150, 76), solid(hat, SLATE, (rows(14, -242), CHERRY)), flat(ring(30, -165, 20, 5), GOLD)]
    picture += [solid(pair(polygon((0, -72), (30, -88), (30, -56), radius=4)) | circle(0, -72, 8), CHERRY)]
    yield moved(framed(152, 322, light(SKY, 0.25), picture), 0, 10)
    yield solid(circle(150, -150, 21), CORAL), flat(polygon((143, -162), (163, -151), (143, -140), radius=2), CHINA)


@drawing
def picture_rail():
    yield solid(pillow(-170, -326, 470, -310, 7, 0) | pillow(-170, 6, 470, 22, 7, 0), light(BRASS, 0.3))
