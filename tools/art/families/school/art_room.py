"""The giraffe easel with its pots and buttons, the framer, and the art room's furniture."""

from ..playset._joinery import board, legs
from ._parts import *

HIDE, SPOT = "#F7C65C", "#E19A4E"


@drawing
def easel():
    """Its paper is 5.2 by 3.6, around the height 4.25. Pots stand at 1.5."""
    yield ground_shadow(520)
    for x, colour in ((120, behind(HIDE)), (205, HIDE)):
        spots = pair(ellipse(x + 18, -92, 12, 15) | ellipse(x + 10, -54, 10, 11))
        yield solid(pair(taper(50, 34, (x, -210), (x + 24, -16))) & above(0), colour, (spots, SPOT), (below(-26), COCOA))
    yield solid(taper(14, 10, (250, -190), (300, -150), (322, -96)), HIDE), solid(leaf((318, -108), (332, -52), 28), COCOA)
    yield solid(slab(350, -556, -196, 52, 3), SEA, rim=(-6, -9))
    spots = union(*(ellipse(x, y, 22, 15) for x, y in ((-190, -562), (-90, -566), (110, -564), (210, -560), (-258, -470),
                                                       (258, -400), (-256, -300), (258, -260), (-130, -180), (150, -172))))
    yield solid(slab(254, -566, -140, 22, 2), HIDE, (spots, SPOT))
    yield flat(slab(238, -548, -215, 5, 0), shade(HIDE, 1.2))
    yield solid(slab(318, -137, -108, 13), CORAL, rim=(-2, -8))
    yield flat(line(11, (-210, -112), (-210, -92)) | line(9, (-192, -112), (-192, -102)), SKY)
    yield flat(line(11, (60, -112), (60, -88)), LEAF)


@drawing
def easel_hooves():
    """They hold the paper's upper edge."""
    return solid(pair(pillow(140, -574, 196, -530, 16)), HIDE, (below(-548), COCOA))


@drawing(frames=3)
def easel_head(frame):
    """Its pivot is the foot of its neck."""
    yield flat(tub(30, 40, -40, 8, 3), HIDE)
    yield solid(pair(leaf((36, -84), (104, -104), 36)), HIDE, (pair(leaf((50, -88), (92, -101), 14)), PINK))
    yield solid(pair(line(11, (22, -100), (28, -128))), SPOT), solid(pair(circle(28, -132, 11)), COCOA)
    yield solid(ellipse(0, -66, 56, 50), HIDE, (ellipse(0, -110, 15, 14) | pair(ellipse(52, -88, 12, 10)), SPOT))
    yield mood(0, -72, 1.05, ("awake", "happy", "happy")[frame], None, apart=24, cheeks=AMBER)
    yield solid(ellipse(0, -22, 50, 32), "#FFE6B8"), flat(pair(ellipse(15, -36, 4, 5.5)), SPOT)
    if frame == 2:
        yield solid(line(20, (4, -14), (10, 2), (22, 12)), LILAC)
    yield flat(line(4.5, (-20, -19), (0, -10 + frame * 2), (20, -19)), INK)


@drawing(frames=2)
def paint_pot(is_chosen):
    """The chosen pot has a brush in it, and a star."""
    if is_chosen:
        yield solid(taper(9, 7, (4, -50), (17, -92)), WALNUT, rim=(-2, 0))
    yield solid(tub(31, 26, -56, 0, 9), CHINA)
    if is_chosen:
        yield flat(star(0, -17, 11), AMBER)


@drawing
def paint_pot_paint():
    drips = line(13, (-19, -52), (-19, -34)) | line(11, (-3, -52), (-3, -42)) | line(13, (19, -52), (19, -30))
    return solid(rounded(ellipse(0, -55, 33, 13) | drips, 2.5), TINTABLE, rim=(-1, -3))


def _cushion(is_chosen):
    radius = 40 if is_chosen else 35
    return [flat(circle(0, 5, radius), shade(SEA, 1.4)), solid(circle(0, 0, radius), BUTTER if is_chosen else CREAM, rim=(0, -4))]


def _finger():
    hand = pillow(-13, -2, 19, 26, 11) | line(11, (-7, 4), (-7, -18)) | line(10, (-10, 16), (-20, 6))
    return solid(rounded(hand, 1.5), "#E6A673", rim=(-1, -3))


def _roller():
    return [flat(bent_line(4, (18, -13), (24, -13), (24, 2), (0, 4), (0, 12)), SLATE), solid(slab(5, 8, 28, 4), PLUM)]


def _spray_can():
    return [solid(pillow(-20, -8, 4, 26, 6), SLATE, (rows(9, 9), STEEL)), flat(pillow(-13, -19, -3, -6, 3), STEEL)]


def _brush():
    return [solid(taper(9, 6, (4, -6), (21, -23)), WALNUT, rim=(-1, -1)), flat(line(11, (0, -2), (4, -6)), STEEL)]


_TOOLS = {"finger": _finger, "roller": _roller, "spray": _spray_can, "brush": _brush}
_TIPS = {
    "finger": circle(-7, -20, 8.5),
    "roller": pillow(-21, -22, 19, -4, 6),
    "spray": dots(3.6, (6, -15), (14, -22), (15, -11), (23, -16), (22, -4)),
    "brush": (circle(-7, 4, 9) | circle(-22, 8, 2)).convex_hull | (circle(-14, 25, 4.5) | circle(-14, 16, 1)).convex_hull,
}


@drawing(frames=2, variants=_TOOLS)
def tool(icon, is_chosen):
    return [_cushion(is_chosen), icon()]


@drawing(name="tool-{}-paint", variants=_TIPS)
def tool_paint(shape):
    return flat(shape, TINTABLE)


@drawing(frames=2, variants={"small": 6, "medium": 13, "large": 22})
def size(radius, is_chosen):
    return [_cushion(is_chosen), flat(circle(0, -1, radius), PLUM)]


@drawing(frames=6)
def framer(frame):
    """It looks at the easel on its left, flashes, turns its cogs, and pushes a frame out of its mouth."""
    colour, nod = ROSE, (0, -6, -6, 3, -3, 0)[frame]
    yield ground_shadow(210), legs(62, -50, colour, 30, 8)
    yield solid(line(15, (30, -280), (44, -330), (10, -372 + nod)), STEEL)
    camera = [solid(tub(30, 20, -40, 0, 5), SLATE), solid(slab(33, -48, -36, 6), BUTTER)]
    yield moved(turned(camera, -90), -40, -378 + nod), solid(pillow(-46, -414 + nod, 42, -344 + nod, 20), PLUM)
    yield flat(circle(0, -381 + nod, 19), CREAM), flat(circle(-6, -381 + nod, 11), INK), flat(circle(-3, -386 + nod, 4), CHINA)
    if frame == 1:
        yield typed("Glow", flat(star(-104, -384, 46, 8), LAMPLIGHT), flat(circle(-104, -384, 22), BULB))
    yield solid(cog(-52, -292, 36, frame * 14), BUTTER), solid(cog(84, -272, 27, -frame * 18), MINT)
    yield solid(slab(106, -290, -36, 40, 4), colour, rim=(-7, -9)), shine(colour, (-88, -232), (-82, -260), (-62, -274), width=7)
    yield solid(slab(54, -268, -196, 7), BUTTER), flat(slab(43, -258, -208, 3), GLASS)
    yield clipped(slab(43, -258, -208, 3), flat(ellipse(-14, -202, 44, 22), LEAF), flat(circle(22, -242, 9), AMBER))
    yield mood(0, -164, 1.3, "awake" if frame in (0, 5) else "happy", None, apart=30, cheeks=light(colour))
    yield flat(slab(84, -128, -92 if frame > 2 else -106, 11), MOUTH)
    if frame > 3:
        yield clipped(below(-116), solid(slab(76, -180, -140 + frame * 16, 6), BUTTER,
                                         (slab(63, -180, -153 + frame * 16), CHINA)))
    yield [flat(circle(x, -62, 7), BULB if frame and (frame + index) % 3 == 0 else shade(colour))
           for index, x in enumerate((-24, 0, 24))] if frame < 4 else []


@drawing
def palette_shelf():
    """Its board is at 0.25."""
    yield solid(pair(polygon((50, -8), (78, -8), (72, 26), radius=6)), behind(BIRCH))
    yield board(98, -23, BIRCH, 20)
    yield [flat(line(9, (x, -10), (x, length)), colour) for x, length, colour in ((-30, 12, PINK), (-16, 2, PINK), (34, 8, MINT))]


@drawing
def model_stand():
    """A pedestal with a cloth, 1.9 high."""
    yield solid(slab(22, -160, -10, 4), CREAM, (columns(4, -9, 7), shade(CREAM, 0.5))), solid(slab(46, -20, 0, 7), CREAM)
    yield solid(rounded(slab(58, -171, -146, 8) | dots(15, *((x, -144) for x in (-43, -14, 14, 43))), 2), PLUM)


@drawing
def hungry_bin():
    """Its rim is at 1.15."""
    yield flat(ellipse(0, -104, 58, 13), light(SKY)), flat(ellipse(0, -104, 52, 9), shade(SKY, 2.4))
    yield solid(blossom(-16, -110, 19, 7), CHINA), solid(blossom(20, -106, 15, 7), PINK)


@drawing
def hungry_bin_front():
    yield solid(tub(58, 47, -104, 0, 12) - ellipse(0, -106, 54, 10), SKY, (rows(9, -14), CREAM))
    yield mood(0, -64, 0.85, mouth="open")
