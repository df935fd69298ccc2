"""X-ray pictures, three of each kind of patient: the head, the teeth and the tummy. They are drawn about their middle."""

from ._parts import *

DARK, BODY, BONE, GOLD = "#3E3868", "#5A78B4", "#E4F8F6", "#FFD866"
_GLASS = slab(125, -107, 105, 22, 2)


def _teeth(xs, y, half_width, height):
    return union(*(pillow(x - half_width, y, x + half_width, y + height, half_width * 0.6, 0) for x in xs))


def _head(kind):
    size = {"baby": 0.85, "kid": 0.94}.get(kind, 1)
    outline = ellipse(0, 0, 86, 80) | pair(circle(86, 6, 15)) | slab(24, 60, 140)
    outline |= {"teddy": pair(circle(62, -66, 30)), "fantasy": pair(leaf((70, 0), (122, -50), 44)),
                "baby": line(8, (0, -78), (8, -98), (-8, -104))}.get(kind, outline)
    picture = [flat(outline, BODY)]
    if kind == "teddy":
        picture += [flat(blossom(0, 0, 66, 9), light(BODY, 0.25)), flat(pair(ring(28, -10, 10, 9)) | ellipse(0, 16, 13, 9), BONE),
                    flat(line(5, (-18, 34), (0, 43), (18, 34)), BONE)]
        return picture
    grin = rounded(ellipse(0, 22, 32, 28) - ellipse(0, 14, 44, 12) & below(18), 2)
    xs = {"baby": (0,), "kid": (-6, 6), "fantasy": (-14, 14)}.get(kind, (-18, -6, 6, 18))
    picture += [flat(rounded(ellipse(0, -6, 72, 62) | ellipse(0, 34, 54, 32), 8) | _teeth((0,), 72, 14, 14) | _teeth((0,), 90, 14, 14), BONE),
                flat(pair(ellipse(30, -10, 13, 16)) | ellipse(0, 10, 5, 4) | grin, DARK), flat(grin & circle(0, 56, 16), ROSE),
                flat(dots(5.5, (-26, -16), (34, -16)) | dots(2.5, (-34, -3), (26, -3)) | _teeth(xs, 20, 5.5, 15), BONE),
                flat(pair(ellipse(50, 16, 12, 9)), PINK)]
    if kind == "old":
        picture += [flat(pair(ring(28, -11, 24, 5)) | _teeth((6,), 25, 5.5, 11), GOLD)]
    if kind == "fantasy":
        picture += [flat(pair(line(6, (24, -60), (30, -78), (44, -88)) | circle(48, -90, 9)), BONE)]
    return moved(scaled(picture, size), 0, 2)


def _tooth(x, y, size, colour=BONE, mood=OPEN):
    return flat(tooth_shape(x, y, size), colour), eyes(x, y - 9 * size, 19 * size, 0.27 * size, mood), \
        flat(line(3, (x - 4 * size, y - 2 * size), (x, y + size), (x + 4 * size, y - 2 * size)), INK)


def _jaw(kind):
    yield flat(ellipse(0, 110, 190, 116), BODY)
    if kind == "teddy":
        yield flat(line(7, (-90, -20), (0, 30), (90, -20)) | union(*(line(6, (x, y - 14), (x, y + 14))
                                                                  for x, y in ((-60, 6), (-20, 27), (20, 27), (60, 6)))), BONE)
    elif kind == "baby":
        yield _tooth(0, -8, 1.5), _tooth(-72, 56, 0.85, mood=ASLEEP), _tooth(72, 56, 0.85, mood=ASLEEP)
    elif kind == "kid":
        yield _tooth(-76, 0, 1.25), _tooth(76, 0, 1.25), turned(_tooth(0, -50, 1.1, mood=HAPPY), 18, (0, -50)), _tooth(0, 54, 1.35)
    elif kind == "fantasy":
        yield flat(pair(taper(46, 10, (74, 40), (84, -20), (66, -74))), BONE), flat(star(0, -12, 38), GOLD), eyes(0, -14, 22, 0.4, HAPPY)
    else:
        yield _tooth(-80, 6, 1.4), _tooth(0, -6, 1.5, GOLD if kind == "old" else BONE, HAPPY), _tooth(80, 6, 1.4)
    yield flat(twinkle(-96, -76, 15) | twinkle(100, -70, 11), BONE)


def _swallowed(kind):
    if kind == "adult":
        return flat(rounded(ellipse(-4, 0, 24, 15) | polygon((12, 0), (36, -16), (36, 16)), 2), AMBER), flat(circle(-16, -3, 3), DARK)
    if kind == "kid":
        return flat(circle(0, 0, 16) | pair(polygon((8, 0), (36, -14), (36, 14))), PINK), flat(line(4, (-5, -8), (5, 8)), BONE)
    if kind == "baby":
        return flat(rounded(slab(14, -14, 22, 6) | circle(0, -20, 7), 2), BONE), flat(rows(7, -11) & slab(16, -30, 0), PINK)
    if kind == "old":
        return flat(ellipse(0, -12, 24, 32) & below(-12) | ring(25, -1, 8, 5), GOLD)
    return flat(circle(0, 0, 17) | turned(ellipse(0, 0, 36, 10) - ellipse(0, -1, 27, 5), -18), GOLD)


def _tummy(kind):
    yield flat(slab(78, -96, 150, 50) | pair(line(34, (66, -72), (104, -10), (106, 50))) | slab(22, -130, -80), BODY)
    if kind == "teddy":
        yield flat(blossom(0, 10, 64, 9), light(BODY, 0.25)), flat(heart(0, 10, 38), PINK)
        return
    ribs = union(*(line(11, (-reach, y + 12), (0, y), (reach, y + 12)) for y, reach in ((-72, 46), (-48, 56), (-24, 50))))
    yield flat(ribs | line(13, (0, -110), (0, -8)) | pair(line(10, (72, -64), (96, -22)) | line(10, (103, -4), (106, 44))), BONE)
    yield flat(heart(26, -48, 20), ROSE), flat(ellipse(0, 52, 54, 42), DARK), moved(_swallowed(kind), 0, 52)


@drawing(variants={kind: kind for kind in ("teddy", "adult", "kid", "baby", "old", "fantasy")}, frames=3)
def xray(kind, frame):
    """The first picture that is taken shows frame 1."""
    return typed("Glow", flat(_GLASS, DARK), clipped(_GLASS, (_tummy, _head, _jaw)[frame](kind)))
