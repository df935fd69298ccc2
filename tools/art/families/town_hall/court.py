"""The courtroom's furniture."""

from ._parts import *

_RED, _BLUE = "#F0605A", "#4F9CE6"
_VERDICTS = {"red": (_RED, lambda: rain_cloud(CHINA, CHINA)), "blue": (_BLUE, lambda: flat(heart(0, 2, 28), CHINA))}


@drawing
def judges_bench():
    """The chair behind it, whose seat is at 2.1."""
    yield ground_shadow(470)
    back = rounded(slab(104, -440, -100, 40) | circle(0, -420, 86), 8)
    yield solid(back | dots(17, (-100, -446), (100, -446)), GOLD), solid(back.buffer(-13), SEA)
    yield flat(dots(5, *((x, y) for x in (-56, 0, 56) for y in (-400, -340, -280))), light(SEA))


@drawing
def judges_bench_front():
    """Its top is at 2.35."""
    yield solid(slab(218, -200, -8, 10), OAK), solid(slab(232, -26, 0, 8), WALNUT)
    yield flat(pair(pillow(72, -174, 198, -42, 14)), shade(OAK))
    cloth = polygon((-50, -196), (50, -196), (50, -76), (0, -46), (-50, -76), radius=6)
    yield solid(cloth, PLUM, (cloth - cloth.buffer(-7), GOLD)), placed(balance(), 0, -92, 0.72)
    yield solid(slab(238, -212, -188, 10), BIRCH)


@drawing(variants=_VERDICTS, frames=2)
def verdict_button(verdict, is_pressed):
    """The pivot is its middle."""
    colour, sign = verdict
    yield solid(circle(0, 2, 56), CREAM), flat(circle(0, 5, 46), shade(colour, 1.4))
    yield moved([flat(circle(0, 0, 46), colour), sign()], 0, 4 if is_pressed else -4)


@drawing(variants=_VERDICTS, frames=2)
def verdict_lamp(verdict, is_on):
    """The globe's middle is 0.9 above the pivot."""
    colour, sign = verdict
    yield solid(blossom(0, -81, 70, 12) | circle(0, -81, 60), GOLD)
    globe = [solid(circle(0, -81, 50), colour if is_on else mix(colour, "#E9DFF0", 0.5)), moved(sign(), 0, -83)]
    rays = union(*(taper(8, 15, polar(0, -81, 82, angle), polar(0, -81, 108, angle)) for angle in range(0, 360, 30)))
    yield typed("Glow", globe, flat(rays, colour)) if is_on else globe


@drawing(variants={"red": _RED, "blue": _BLUE})
def verdict_beam(colour):
    """From the ceiling onto the dock, which is at the pivot."""
    for half_width in (190, 140):
        yield typed("Glow", flat(tub(half_width * 0.2, half_width, -724, 0, 0) | ellipse(0, 0, half_width, 30), colour, 0.2))


@drawing
def dock():
    """Its floor is at 1.2."""
    yield ground_shadow(220)
    yield solid(union(*(line(10, (x, -200), (x, -100)) | ellipse(x, -150, 10, 16) for x in range(-80, 81, 40))), behind(BIRCH))
    yield solid(line(16, (-96, -204), (96, -204)) | dots(14, (-98, -210), (98, -210)), OAK)
    yield solid(slab(100, -96, 0, 8), OAK), flat(slab(78, -74, -22, 10), shade(OAK)), flat(paw(0, -46, 1.1), BIRCH)
    yield solid(slab(112, -108, -88, 9), ROSE)


@drawing
def evidence_stand():
    """Its top is at 1.5."""
    yield solid(rounded(tub(9, 13, -120, 0, 0) | slab(42, -14, 0, 6) | ellipse(0, -56, 20, 12), 3), WALNUT)
    yield solid(rounded(slab(80, -135, -106, 6) | dots(13, *((x, -106) for x in range(-66, 67, 22))), 2), MINT)


@drawing
def jury_bench():
    """Its seat is at 1.05, and the ledge behind at 2.2."""
    yield ground_shadow(350)
    yield solid(slab(166, -190, -10, 10), OAK), solid(slab(178, -198, -180, 8), BIRCH)
    yield [solid(pillow(x - 48, -170, x + 48, -90, 18), PLUM) for x in (-104, 0, 104)]
    yield solid(slab(172, -70, 0, 8), WALNUT), solid(slab(178, -96, -62, 15), LILAC)


@drawing
def court_screen():
    yield solid(slab(176, -236, 0, 16), GOLD), flat(slab(160, -218, -18, 10), "#453A68")


@drawing
def court_screen_glass():
    yield flat(slab(160, -218, -18, 10), TINTABLE)


@drawing(frames=5)
def court_screen_curtain(frame):
    """From shut to open."""
    edge = (0, 44, 96, 136, 154)[frame]
    half = pillow(edge - 2, -236, 188, 8, 10)
    folds = columns(6, *(edge + (188 - edge) * share for share in (0.3, 0.65)))
    yield solid(half, ROSE, (folds, shade(ROSE, 0.7))), solid(mirrored(half), ROSE, (mirrored(folds), shade(ROSE, 0.7)))
    yield solid(rounded(slab(194, -262, -234, 8) | dots(19, *((x, -236) for x in range(-175, 176, 35))), 2), CORAL,
                (above(-252), GOLD))
