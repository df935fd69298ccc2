"""The lodge: its fireplace, its cocoa bar and its tree."""

from kit import *

from ..kit._tiles import courses
from ..playset._snow import *
from ..playset._trimmings import glow, ribbon_bow, small_face
from ._mountain import fir_tiers

STONE, MORTAR = "#CFC3D9", "#B5A6C6"
BULBS = (LAMPLIGHT, "#FF9C94", "#9FE6F5", "#F5B4F0")


@drawing
def chimney_breast():
    """Its mantel is 3.1 high."""
    body = rounded(slab(190, -280, 10, 0, 0) | tub(116, 160, -705, -270, 0), 8)
    stones = union(*courses(480, range(-720, 40, 54), [96, 70, 84], 7, 16))
    yield flat(body, MORTAR), flat(moved(stones, -230, 0) & body.buffer(-3), STONE)
    mouth = slab(118, -216, 80, 84, 2) & above(10)
    yield solid(mouth.buffer(20) & above(10), "#E6DCE6"), flat(mouth, "#5E4468")


@drawing
def mantel():
    yield solid(pair(polygon((150, -4), (184, -4), (184, 48), radius=6)), WALNUT), solid(slab(208, -20, 6, 10), OAK)
    yield solid(union(*(circle(x, 14 + 16 * (1 - (abs(x) - 70) ** 2 / 4900), 15) for x in range(-140, 141, 20))), FIR)
    yield flat(dots(6, (-100, 28), (-44, 28), (44, 28), (100, 28)), CHERRY), ribbon_bow(0, 14, CHERRY, 0.8, tails=True)


@drawing
def hearth():
    yield solid(line(28, (-66, -22), (60, -40)), behind(WALNUT)), solid(line(28, (-56, -42), (68, -20)), WALNUT)
    yield flat(ellipse(70, -20, 10, 12), BIRCH)
    yield solid(line(9, (-88, -8), (88, -8)) | pair(line(9, (84, -6), (88, -44)) | circle(88, -50, 9)), SLATE)


@drawing(frames=3)
def hearth_flames(frame):
    def flame(size):
        tongues = (leaf((x * size * 0.7, -30),
                        (x * size + (frame - 1) * 9 * size, -30 - (height + 14 * ((frame + i) % 3)) * size), 52 * size)
                   for i, (x, height) in enumerate(((-52, 70), (-16, 120), (22, 104), (56, 62))))
        return rounded(union(*tongues, ellipse(0, -34 - 18 * size, 60 * size, 26 * size)), 3)

    yield typed("Glow", flat(flame(1), CORAL), flat(flame(0.76), AMBER), flat(flame(0.46), LAMPLIGHT))


@drawing(frames=3)
def knitted_moose(frame):
    """A toy's head on a plaque, which sings. The pivot is its middle."""
    antler = rounded(taper(16, 34, (26, -40), (70, -62), (112, -66)) | union(*(line(17, (x, -66), (x + 8, y)) for x, y in
                                                                               ((62, -98), (90, -106), (116, -98)))), 4)
    yield solid(circle(0, 6, 74), PINE, (ring(0, 6, 62, 5), CREAM))
    head = [solid(pair(antler), DOUGH), solid(pair(leaf((34, -26), (82, -20), 28)), behind(OAK)),
            solid(ellipse(0, -10, 43, 48), OAK),
            flat(ellipse(0, 54 + 5 * frame, 18, 4 + 6 * frame), "#7A2B46"), solid(ellipse(0, 26, 52, 32), BIRCH),
            flat(pair(ellipse(19, 20, 5, 7)), WALNUT),
            flat(pair(line(4, (10, -20), (18, -27), (26, -20)) if frame else ellipse(18, -22, 6, 8)), INK)]
    yield turned(head, (0, -8, 8)[frame])


@drawing
def cocoa_bar():
    """Its top is 1.9 high."""
    yield ground_shadow(360), solid(slab(172, -156, 0, 12), SEA, (columns(4, *range(-129, 130, 43)), shade(SEA, 0.7)))
    yield solid(circle(0, -74, 46), CREAM), flat(ring(22, -66, 10, 6) | pillow(-22, -82, 20, -48, 9), CHERRY)
    yield flat(union(*(line(4, (x, -90), (x + 4, -97), (x, -106)) for x in (-10, 5))), OAK)
    yield flat(pair(heart(110, -76, 19)), CREAM)
    yield solid(dots(17, *((x, -150) for x in range(-160, 161, 32))), CHERRY), solid(slab(186, -171, -147, 10), BIRCH)


@drawing
def cocoa_bear():
    """An urn, whose spout is at 1.05 across and 1.1 up."""
    yield solid(line(17, (30, -116), (82, -122), (95, -104)), GOLD), solid(pillow(64, -148, 92, -136, 5), CHERRY)
    yield flat(line(6, (78, -138), (78, -124)), GOLD), solid(pair(ellipse(32, -13, 24, 14)), behind(WALNUT))
    yield solid(ellipse(0, -72, 58, 66), WALNUT), flat(circle(0, -66, 35), CREAM), flat(circle(0, -66, 29), GLASS)
    yield flat(circle(0, -66, 29) & below(-76), COCOA), flat(pillow(-16, -86, -2, -73, 4), PINK)
    yield flat(pillow(3, -84, 16, -72, 4), CHINA)
    yield solid(pair(circle(38, -198, 17)), WALNUT), flat(pair(circle(38, -199, 8)), PINK), solid(ellipse(0, -164, 52, 44), OAK)
    yield flat(ellipse(0, -152, 17, 13), CREAM), small_face(0, -168, 1.45), flat(ellipse(0, -160, 6, 4.5), INK)
    yield solid(line(14, (-38, -124), (0, -116), (38, -124)), CHERRY, (columns(7, -24, 0, 24), CREAM))


@drawing
def lodge_shelf():
    yield solid(pair(polygon((96, 0), (128, 0), (128, 44), radius=6)), WALNUT), solid(slab(156, -18, 2, 8), OAK)


@drawing(frames=2)
def wheel_lamp(frame):
    """A cartwheel with candles. It meets the ceiling 1.3 above its pivot."""
    yield flat(pair(line(4, (0, -116), (76, -6))), SLATE)
    for x in (-84, -30, 30, 84):
        yield solid(pillow(x - 9, -44, x + 9, -4, 4), CREAM), glow(frame, leaf((x, -44), (x, -74), 18), LAMPLIGHT, STEEL)
    yield solid(slab(104, -10, 10, 9), WALNUT), flat(dots(4, (-60, -1), (0, -1), (60, -1)), GOLD)


_HEIGHT = 560
_SWAGS = [[(-168, -128), (-20, -112), (132, -176)], [(-122, -258), (0, -246), (96, -306)], [(-78, -388), (0, -380), (56, -424)]]
_BULBS = [point for swag in _SWAGS for point in open_curve(swag)[1::3]]


@drawing(frames=10)
def xmas_tree(frame):
    """From bare to dressed: the garlands wind up it, and then the star pops out."""
    yield ground_shadow(260), solid(slab(22, -110, -40), WALNUT)
    yield solid(tub(66, 52, -62, radius=10), CHERRY, (rows(12, -36), CREAM))
    stretch = 1 + 0.025 * (0, -1, 1, -1, 1, -1, 1, -1, 1, 0)[frame]
    parts = []
    for tier in fir_tiers(_HEIGHT):
        left, _, right, bottom = tier.bounds
        tips = [left + 30 + (right - left - 60) * i / round((right - left) / 62) for i in range(round((right - left) / 62) + 1)]
        parts.append(solid(rounded(tier | dots(30, *((x, bottom - 16 - abs(x) * 0.07) for x in tips)), 5), FIR, rim=(-8, -14)))
        parts.append(flat(union(*(line(5, (x * 0.7 - 12, bottom - 62), (x * 0.7, bottom - 52), (x * 0.7 + 12, bottom - 62))
                                  for x in tips[1:-1:2])), light(FIR, 0.2)))
    for index, swag in enumerate(_SWAGS):
        if (shown := min(max(frame - 2 * index, 0), 2)):
            parts.append(solid(dots(12, *open_curve(swag)[:8 * shown + 1]), CREAM, rim=(-1, -4)))
    if frame >= 7:
        size = (24, 54, 44)[frame - 7]
        parts += [solid(star(0, -_HEIGHT - 6, size), GOLD), small_face(0, -_HEIGHT - 8, size / 52)]
    yield scaled(parts, 1 / stretch, stretch, about=(0, -60))


@drawing(frames=4)
def xmas_bulbs(frame):
    for index, (x, y) in enumerate(_BULBS):
        colour = BULBS[(index + frame) % 4]
        yield typed("Glow", flat(circle(x, y + 16, 19), colour, 0.3), flat(ellipse(x, y + 16, 9, 12), colour))


@drawing(frames=4)
def xmas_glow(frame):
    rays = (line(7, polar(0, 0, 60, turn), polar(0, 0, 70 + 7 * ((i + frame) % 4), turn))
            for i, turn in enumerate(range(-108, 109, 36)))
    yield moved(typed("Glow", flat(union(*rays), LAMPLIGHT), solid(star(0, 0, 44), LAMPLIGHT), small_face(0, -2, 0.85)), 0,
                -_HEIGHT - 6)


@drawing(frames=2)
def xmas_button(frame):
    """On a post, with a flex that runs to the tree."""
    yield flat(line(6, (10, -10), (60, -4), (110, -14), (190, -8)), PINE), ground_shadow(90)
    yield solid(slab(13, -130, -6, 6), CHINA, (turned(rows(13, *range(-140, 0, 32)), -24), CHERRY))
    yield solid(slab(38, -16, 0, 7), PINE)
    yield solid(circle(0, -160, 52), GOLD), solid(circle(0, -164 + 4 * frame, 41), CHERRY)
    yield glow(frame, moved(union(*fir_tiers(56)), 0, -131 + 4 * frame), LAMPLIGHT, CREAM)


@drawing
def weather_house():
    """One comes out when the other goes in. The pivot is the middle of the foot, and the doors are 28 to each side."""
    yield solid(slab(72, -6, 10, 6), WALNUT)
    yield solid(slab(58, -84, 0, 6), OAK, (rows(6, -70), BIRCH))
    yield flat(pair(pillow(12, -62, 46, 20, 17, 0)) & above(-4), "#7A4A3A")
    yield solid(polygon((-82, -74), (0, -142), (82, -74), radius=8), CORAL), flat(union(*(circle(x, -76, 11) for x in range(-70, 71, 20))), "#F4F7FF")
    yield flat(heart(0, -98, 13), BUTTER), solid(taper(9, 7, (0, -62), (0, -2)), BIRCH)


def _weather_doll(dress, hair, is_out):
    """Small and in the shade behind the door, or large in front of it."""
    head = [solid(circle(0, -47, 15), "#F6C29C"), solid(circle(0, -49, 16) & above(-50), hair), flat(pair(circle(6, -45, 2.2)), INK),
            flat(line(2.5, (-4, -39), (0, -37), (4, -39)), INK)]
    doll = [solid(tub(9, 19, -34, 0, 5), dress), head]
    return doll if is_out else [moved(scaled(doll, 0.72), 0, -5), flat(pillow(-17, -62, 17, 20, 17, 0) & above(-4), "#5B3350", 0.45)]


@drawing(frames=2)
def weather_sun(frame):
    """She holds a sunflower. The pivot is the foot of her door."""
    yield _weather_doll(BUTTER, "#DD7440", frame == 1)
    if frame == 1:
        yield flat(line(4, (20, -6), (21, -40)), LEAF), solid(blossom(21, -46, 12), ORANGE), flat(circle(21, -46, 5), COCOA)


@drawing(frames=2)
def weather_rain(frame):
    """He holds an umbrella. The pivot is the foot of his door."""
    yield _weather_doll(SKY, "#6A4036", frame == 1)
    if frame == 1:
        yield flat(line(4, (-21, -8), (-21, -70)), WALNUT)
        yield solid(ellipse(-14, -66, 34, 26) & above(-64), PLUM), flat(dots(5, (-36, -64), (-14, -64), (8, -64)), shade(PLUM))
