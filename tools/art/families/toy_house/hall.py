"""The toy house's hall: the stand under its rainbow, the cloud of prizes, and two bandsmen."""

from kit import *

from ..playset._trimmings import small_face, wrapped_box
from ..playset.toy_making import TOYS

STAR_MARKS = (-216, -72, 72, 216)


def _rainbow(inset, width):
    outer, inner = (ellipse(0, -300, 322 - edge, 236 - edge) for edge in (inset, inset + width))
    return (outer - inner) & above(-296)


def _outline(toy):
    return union(*(fill.shape for fill in fills_of(toy()))).buffer(1)


@drawing
def toy_stand():
    """Tiers at heights 1.3 and 3. Above each star mark is the shadow of a toy."""
    yield ground_shadow(680), flat(ellipse(0, -300, 300, 214) & above(-300) | slab(300, -302, -20, 2, 0), "#FBDDD2")
    for index, toy in enumerate(TOYS):
        yield flat(moved(scaled(_outline(toy), 0.72), STAR_MARKS[index % 4], -117 if index < 4 else -270), "#EFBFBC")
    yield [flat(_rainbow(22 * index, 23), colour) for index, colour in enumerate((ROSE, AMBER, MINT))]
    for side in (-1, 1):
        yield solid(line(34, (side * 302, -20), (side * 302, -296)), CREAM,
                    (turned(rows(18, *range(-700, 400, 44)), 24 * side), CORAL))
        yield solid(dots(27, (side * 274, -306), (side * 304, -318), (side * 326, -300)), CHINA)
    frill = dots(24, *((x, -228) for x in range(-264, 265, 48)))
    yield solid(frill, MINT), solid(slab(292, -270, -222, 14), SEA, (above(-259), BUTTER))
    harlequin = union(*(polygon((x, -56), (x + 24, -28), (x, 0), (x - 24, -28)) for x in range(-288, 289, 48)))
    yield solid(slab(326, -117, 0, 20), PLUM, (harlequin, LILAC), (above(-105), BUTTER))
    yield flat(union(*(star(x, y, 20) for x in STAR_MARKS for y in (-79, -238))), CREAM)


@drawing(variants={"dark": False, "lit": True})
def star_lamp(is_lit):
    if is_lit:
        yield typed("Glow", flat(circle(0, 0, 40), BULB, 0.5), solid(star(0, 0, 33), "#FFD84D"), small_face(0, -2, 0.62))
    else:
        yield solid(star(0, 0, 29), LILAC), small_face(0, -2, 0.55, asleep=True)


@drawing(frames=3)
def prize_cloud(frame):
    """Asleep, awake, and laughing. Presents peep out of it."""
    cloud = dots(62, (-250, 14), (250, 14)) | dots(74, (-160, -6), (160, -6)) | dots(80, (-56, -22), (56, -22)) | slab(260, -10,
                                                                                                                       76, 40)
    for x, y, colour in ((-226, -24, PLUM), (-128, -56, CORAL), (128, -56, SEA), (226, -24, BUTTER)):
        yield moved(turned(wrapped_box(30, 54, colour, CREAM), x / 12), x, y - 7 * frame)
    yield solid(scaled(cloud, 1 + 0.015 * frame, 1 - 0.02 * frame), CHINA), small_face(0, -8, 3.2, frame == 0, frame == 2)


def _bandsman(coat, hop):
    yield ground_shadow(150)
    body = [solid(pair(pillow(4, -130, 40, -20, 8)), CREAM), solid(pair(pillow(2, -34, 52, 0, 12)), SLATE)]
    body += [solid(slab(50, -246, -118, 22), coat, (rows(14, -140), BUTTER)), flat(dots(6, (0, -220), (0, -196)), BUTTER)]
    body += [solid(pair(ellipse(50, -236, 21, 11)), BUTTER), solid(circle(0, -288, 50), DOUGH),
             small_face(0, -286, 1.55, singing=hop > 0)]
    body += [solid(circle(0, -416, 21), coat), solid(tub(48, 44, -404, -316, 16), PLUM, (rows(14, -328), BUTTER))]
    yield moved(body + [flat(star(0, -368, 18), CREAM)], 0, -hop)


@drawing(frames=3)
def drummer(frame):
    """At rest, and with either stick up."""
    yield _bandsman(CORAL, 4 * (frame > 0))
    yield solid(slab(56, -164, -84, 10), SKY, (bent_line(6, *((x, (-150, -98)[x // 28 % 2]) for x in range(-56, 57, 28))), CREAM))
    yield solid(slab(60, -172, -156, 7) | slab(60, -92, -76, 7), CHERRY)
    for side, is_up in ((-1, frame == 1), (1, frame == 2)):
        hand, tip = ((side * 80, -226), (side * 70, -292)) if is_up else ((side * 72, -190), (side * 18, -180))
        yield solid(line(7, hand, tip) | circle(*tip, 9), BIRCH), solid(line(22, (side * 50, -226), hand), CORAL)
        yield solid(circle(*hand, 13), DOUGH)


@drawing(frames=3)
def cymbalist(frame):
    """At rest, wide open, and clashing."""
    yield _bandsman(SEA, 10 * (frame == 2))
    for side in (-1, 1):
        x, width = side * (48, 76, 12)[frame], (36, 20, 13)[frame]
        yield solid(line(22, (side * 52, -224), (x + side * 14, -180)), SEA), solid(ellipse(x, -174, width, 42), "#F7C548")
        yield flat(moved(scaled(ring(0, 0, 26, 5), width / 42, 1), x, -176), AMBER), solid(circle(x + side * 6, -176, 13), DOUGH)
    if frame == 2:
        yield flat(union(*(star(x, y, 13) for x, y in ((-74, -270), (78, -256), (-84, -150), (80, -136)))), BUTTER)
