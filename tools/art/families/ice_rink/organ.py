"""The bear's organ: six icicles that sing, and the bear who plays them in a shell."""

from kit import *

from ._frost import *

PIPES = {"coral": (CORAL, 214), "orange": (ORANGE, 262), "butter": (BUTTER, 312), "leaf": (LEAF, 312), "rose": (ROSE, 262), "plum": (LILAC, 214)}
FUR = "#FFF8EE"


@drawing
def organ_shell():
    """Behind the bear, with a row of bulbs round its edge."""
    arch = (ellipse(0, -232, 196, 214) | slab(196, -232, 0, 0, 0)) & above(0)
    inner = (ellipse(0, -222, 164, 180) | slab(164, -222, 0, 0, 0)) & above(0)
    rays = union(*(polygon((0, -120), polar(0, -120, 420, angle - 8), polar(0, -120, 420, angle + 8), radius=0)
                   for angle in range(-96, 97, 32)))
    yield solid(arch, PLUM), flat(inner, "#5F4A93"), flat(inner & rays, "#6E58A4")
    bulbs = [polar(0, -226, 180, angle) for angle in range(-90, 91, 20)] + [(-180, -170), (180, -170)]
    yield typed("Glow", solid(dots(9, *((x, y * 1.04 + 9) for x, y in bulbs)), LAMPLIGHT))
    yield solid(snow_cap(-74, 74, -434), SNOW)


def _sung(height, frame):
    """How high the icicle stands in each frame, and how far its hat flies."""
    return (height, height - 16, height + 20)[frame], (0, 0, 26)[frame]


@drawing(name="organ-pipe-{}", variants=PIPES, frames=3)
def organ_pipe(look, frame):
    """It holds its breath, then sings."""
    colour, height = look
    top, hop = _sung(height, frame)
    width = (24, 27, 22)[frame]
    yield solid(pillow(-width, -top, width, 0, 20, 2), "#86CFF0", (columns(8, 13), "#A9E0F6"))
    yield flat(line(6, (-14, 90 - top), (-14, 130 - top)), CHINA)
    y = 62 - top
    if frame == 2:
        yield flat(line(4, (-14, y), (-8, y - 5), (-2, y)) | line(4, (8, y), (14, y - 5), (20, y)), INK)
        yield flat(ellipse(3, y + 24, 9, 13), "#7A2B46"), flat(ellipse(3, y + 31, 6, 5), "#F0787A")
    else:
        yield flat(ellipse(-8, y, 5, 6.5) | ellipse(14, y, 5, 6.5), INK)
        yield flat(line(4, (-4, y + 16), (3, y + 20), (10, y + 16)) if frame == 0 else ellipse(3, y + 17, 4, 3), INK)
    yield flat(pair(ellipse(19, y + 13, 5, 4), 3) & slab(width, -500, 0, 0, 0), PINK)
    hat = rounded(ellipse(0, 0, width + 3, 30) & above(0), 4)
    yield moved([solid(hat, colour), solid(pillow(-width - 6, -7, width + 6, 8, 7), CREAM), solid(circle(0, -32, 11), CREAM)],
                0, 4 - top - hop)


def _paw(side, is_up):
    """From the shoulder to the keys, or in the air."""
    hand = (side * 126, -262) if is_up else (side * 64, -112)
    elbow = (side * 142, -186) if is_up else (side * 118, -138)
    return solid(taper(52, 42, (side * 74, -196), elbow, hand) | circle(*hand, 25), FUR), flat(dots(5, (hand[0] - 9, hand[1] - 9), (
        hand[0] + 2, hand[1] - 13), (hand[0] + 12, hand[1] - 8)), PINK)


def _face(frame):
    head = ellipse(0, -300, 96, 80)
    yield solid(pair(circle(66, -364, 27)), FUR), flat(pair(circle(65, -362, 14)), PINK)
    yield solid(head, FUR)
    if frame in (3, 4, 5):
        yield flat(pair(line(6, (28, -312), (42, -321), (56, -312)), 6), INK)
    else:
        for x in (-32, 44):
            yield flat(ellipse(x, -316, 11, 14), INK), flat(ellipse(x, -311, 7, 6), "#4F9C8F"), flat(circle(x + 3, -322, 4.4), CHINA)
    yield flat(pair(ellipse(66, -284, 15, 11), 6), PINK)
    if frame == 3:  # Cheeks full of snow.
        yield solid(pair(circle(44, -270, 30), 6), light(FUR, 0.2)), flat(pair(ellipse(50, -272, 15, 12), 6), PINK)
    yield solid(ellipse(6, -276, 42, 31), CHINA)
    if frame in (4, 5):
        yield flat(ellipse(6, -262, 19 + 3 * (frame == 5), 21), "#7A2B46"), flat(ellipse(6, -251, 12, 8), "#F0787A")
    elif frame == 3:
        yield flat(ellipse(6, -261, 6, 5), INK)
    elif frame in (1, 2):
        yield flat(ellipse(6, -270, 19, 17) & below(-270), "#7A2B46")
    else:
        yield flat(line(5, (-9, -268), (6, -259), (21, -268)), INK)
    yield flat(ellipse(6, -291, 16, 11), INK), flat(ellipse(1, -295, 5, 3), "#8A7396")
    band = line(14, (-98, -312), (-72, -376), (0, -398), (72, -376), (98, -312)) - head.buffer(-6)
    yield solid(band, SEA), solid(pair(ellipse(99, -300, 25, 33)), CORAL), flat(pair(ellipse(97, -306, 9, 13)), light(CORAL))


@drawing(frames=6)
def organ_bear(frame):
    """Rest, left paw, right paw, a deep breath, and two frames of blowing snow."""
    yield solid(ellipse(0, -120, 104 + 8 * (frame == 3), 116), FUR)
    tilt = (0, -8, 8, 0, 0, 0)[frame]
    rise = (0, 0, 0, 14, -4, 0)[frame]
    yield moved(turned(list(_face(frame)), tilt, (0, -220)), 0, -rise)
    scarf = rounded(line(34, (-74, -212), (0, -192), (74, -212)), 5)
    yield solid(scarf, ROSE, (columns(14, *range(-80, 81, 32)), CREAM))
    yield solid(turned(pillow(34, -206, 64, -130, 7), -8, (48, -200)), ROSE, (rows(12, -146, -176), CREAM))
    left_up, right_up = frame in (1, 4, 5), frame in (2, 4, 5)
    yield _paw(-1, left_up), _paw(1, right_up)
    yield solid(slab(272, -104, 4, 14), SEA, (rows(10, -12), BUTTER))
    yield solid(slab(282, -116, -96, 9), BUTTER)
    keys = slab(132, -88, -42, 8)
    yield solid(keys, CREAM), flat(keys & columns(4, *range(-110, 111, 22)), shade(CREAM))
    yield flat(union(*(pillow(x - 6, -88, x + 6, -64, 3) for x in (-88, -66, -22, 0, 22, 66, 88))), PLUM)
    yield flat(pair(snowflake(204, -58, 30)), CHINA)
    if not left_up:
        yield solid(ellipse(-62, -100, 27, 20), FUR), flat(line(3, (-70, -92), (-70, -84)) | line(3, (-58, -92), (-58, -84)), shade(FUR, 2))
    if not right_up:
        yield solid(ellipse(62, -100, 27, 20), FUR), flat(line(3, (54, -92), (54, -84)) | line(3, (66, -92), (66, -84)), shade(FUR, 2))
