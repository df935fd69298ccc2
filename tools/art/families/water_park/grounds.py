"""The park's horizon, wall, paving and lamps, and its bathing hut."""

from ..kit._tiles import *
from ._creatures import *

_WIDTH = 2880


def _far_slide(x, colour, roof):
    tube = line(34, (0, -430), (130, -410), (200, -350), (110, -310), (40, -340), (110, -370), (230, -300), (190, -230),
                (300, -170))
    legs = union(*(line(10, (at, top), (at, -150)) for at, top in ((-44, -430), (4, -430), (110, -310), (214, -280))))
    slide = [flat(legs, "#E9EEF0"), flat(tube, colour), flat(pillow(-66, -500, 26, -410, 12), "#FBF1DF"),
             flat(polygon((-88, -494), (48, -494), (-20, -566), radius=8), roof), lit_at_night(circle(-20, -458, 19), "#B5D6E4")]
    return moved(scaled(slide, 0.6, about=(0, -190)), x, 0)


def _far_palm(x, y):
    fronds = union(*(leaf((16, -120), tip, 30) for tip in ((-54, -104), (-28, -166), (52, -172), (88, -110))))
    return moved([flat(taper(15, 9, (0, 0), (2, -60), (16, -120)), "#D3B9A0"), flat(fronds, "#A5D3A8")], x, y)


@drawing
def land_lagoon():
    ripples = union(*(line(7, (x - 26, y), (x + 26, y)) for x, y in scattered(3, _WIDTH, -160, -110, 14)))
    isles = union(*(ellipse(x, -176, half_width, height) for x, half_width,
                    height in ((520, 380, 56), (1500, 200, 70), (2200, 360, 50))))
    return strip(_WIDTH, clipped(above(30), _far_slide(320, "#F5BDB4", "#A9CBE6"), _far_slide(2200, "#F6DCA0", "#D3B9E6"),
                                 [_far_palm(x, y) for x, y in ((220, -200), (700, -196), (1350, -210), (2460, -196))],
                                 flat(isles, "#F3E6C0"), flat(below(-184), "#9CD8E0"), flat(ripples, "#CDEEF0")))


@drawing
def wave_wall():
    top = wave(-92, -180, 540, 180, 13) & above(20)
    return strip(360, flat(top, "#FFF6E6"), flat(moved(top, 0, 15) & above(20), "#FBD9CB"),
                 flat(moved(top, 0, 72) & above(20), "#F7C6BC"),
                 flat(star(135, -58, 15), "#FFF0C8"), scallop(315, -42, 30, "#FFF6E6"))


@drawing
def paving():
    stones = union(*courses(360, (0, 44, 94, 150, 212, 278, 348), [120], gap=5, radius=10))
    return strip(360, flat(band(0, 348), "#EBD7BC"), flat(stones, "#FAEBD0"), flat(band(0, 7), "#E2C6B4"))


@drawing(variants={"deep": (1170, 216), "shallow": (630, 153)})
def pool_glow(size):
    """Lamps under the water. The pivot is the pool's back left corner."""
    width, depth = size
    yield typed("GlowNightOnly", flat(pillow(-20, -20 * depth / 216, width + 20, depth + 6, 44, 0), "#4FD2E6", 0.5),
                *(flat(union(*(ellipse(x, depth * 0.32, 13 * ring, depth * 0.032 * ring) for x in range(150, width, 300))), "#C8FAF4", 0.05)
                  for ring in range(10, 0, -1)))


def _globe(x, y, radius, is_on):
    return typed("Glow", flat(circle(x, y, radius), LAMPLIGHT),
                 flat(circle(x - 4, y - 5, radius * 0.6), BULB)) if is_on else solid(circle(x, y, radius), CHINA)


@drawing(frames=2)
def seahorse_lamp(is_on):
    yield ground_shadow(80)
    yield solid(slab(9, -330, 0, 4), CREAM, (turned(rows(18, *range(-400, 40, 44)), 25, (0, -160)), CORAL))
    yield solid(slab(32, -24, 0, 10), CORAL)
    yield solid(leaf((-20, -410), (-66, -420), 40), CORAL), solid(dots(11, (-26, -506), (-8, -520), (-34, -484)), CORAL)
    horse = taper(62, 14, (4, -420), (-4, -366), (8, -322), (34, -318), (36, -342)) | circle(0, -480, 35)
    horse = horse | line(36, (0, -470), (0, -420)) | line(22, (10, -474), (54, -482))
    yield solid(rounded(horse, 4), AMBER, (ellipse(34, -408, 22, 42), CREAM)), eye(8, -488, 7), _globe(62, -526, 38, is_on)


@drawing(frames=2)
def pearl_lantern(is_on):
    """It hangs from its pivot."""
    yield flat(line(6, (0, 0), (0, 40)), CREAM)
    yield _globe(0, 84, 40, is_on)
    yield solid(rounded(ellipse(0, 62, 42, 30) & above(60), 4), SEA)


@drawing(frames=2)
def fish_lanterns(is_on):
    """8 wide, between two poles that stand on y 560."""
    yield solid(pair(line(12, (-360, -16), (-360, 560))), CREAM)
    yield solid(pair(circle(-360, -20, 14)), CORAL)
    yield flat(line(4, (-360, 0), (0, 70), (360, 0)), CREAM)
    for x, colour in zip(range(-270, 271, 135), (ROSE, BUTTER, MINT, ORANGE, LILAC)):
        y = 106 - 70 * (x / 360) ** 2
        fish = rounded(ellipse(x, y, 38, 30) | polygon((x - 24, y), (x - 62, y - 24), (x - 62, y + 24)), 3)
        yield flat(line(4, (x, y - 36), (x, y - 20)), CREAM)
        yield typed("Glow", solid(fish, light(colour, 0.3),
                                  (ellipse(x + 2, y, 22, 18), light(colour, 0.8)))) if is_on else solid(fish, colour)
        yield eye(x + 19, y - 6, 5)


@drawing
def bathing_hut():
    yield ground_shadow(400)
    yield solid(slab(190, -470, 0, 14), CHINA, (columns(38, *range(-152, 153, 76)), "#8FCFE0"), rim=(-7, -9))
    yield solid(polygon((-196, -450), (196, -450), (0, -610), radius=8), CREAM)
    yield solid(bent_line(40, (-214, -456), (0, -622), (214, -456)), CORAL)
    yield flat(slab(160, -424, -20, 22), "#F3D6BC")
    yield flat(slab(160, -424, -20, 22) - moved(slab(160, -424, 20, 22), 8, 14), "#DDB3A6")
    yield solid(line(12, (-150, -270), (150, -270)), OAK), solid(dots(10, (-104, -268), (0, -268), (104, -268)), BUTTER)
    yield solid(slab(162, -322, -304, 6), OAK), solid(slab(162, -100, -82, 6), OAK), solid(slab(196, -22, 0, 8), OAK)


@drawing
def whale_kite():
    """The pivot is where its string is tied."""
    yield flat(line(3, (0, 0), (40, -260), (130, -470)), CREAM)
    whale = rounded(ellipse(0, 0, 84, 50) | taper(60, 22, (-50, 8), (-104, 0), (-124, -34)) | leaf((-124, -34), (-164, -52), 28)
                    | leaf((-124, -34), (-102, -74), 28), 5)
    yield moved(turned([solid(whale, LILAC, (ellipse(20, 52, 76, 32), CREAM)), face(34, -6, 28)], -12), 130, -510)


@drawing
def dune():
    """Where the sand meets the paving."""
    yield flat(blob((-120, -14), (20, -30), (150, 10), (120, 110), (190, 200), (130, 340), (-60, 340), (-90, 160)), "#F8E4B4")
