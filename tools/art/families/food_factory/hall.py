"""The belt with its bridge, and all else in the factory's hall."""

from shapely.geometry import LineString

from kit import *

from ..playset.factory_goods import tomato_jam
from ._works import *
from ..kit._tiles import *

LOW, HIGH = -135, -450
TRACK = ((20, LOW), (630, LOW), (900, HIGH), (1350, HIGH), (1620, LOW), (1960, LOW))
RAMPS = (TRACK[1:3], TRACK[3:5])
RAIL = LineString([(x, y + 17) for x, y in TRACK])


@drawing
def wall_factory():
    colour = "#FCEFCF"
    bricks = union(pillow(20, 30, 100, 62, 8), pillow(66, 70, 146, 102, 8), pillow(210, 170, 290, 202, 8), pillow(250, 20, 300, 52, 8))
    return tile(340, 260, paint(flat(above(999), colour)), accent(flat(bricks, deeper(colour, 1.3))))


@drawing
def roof_truss():
    """A strip under the top of the view."""
    struts = bent_line(11, (-90, 70), (0, 6), (90, 70), (180, 6), (270, 70))
    return strip(180, flat(right_of(0) & left_of(180) & band(-20, 72), "#F6DFB4"), flat(struts, "#A9D3CB"), flat(band(62, 80) & right_of(0) & left_of(180), "#94C7BF"),
                 flat(dots(4, (90, 71), (0, 71)), "#DDF0E8"))


@drawing
def wall_pipes():
    """Far behind the belt."""
    pale, joint = "#F7CDB4", "#F2B9A2"
    yield solid(pipe(40, (130, 0), (130, -850)) | pipe(40, (1070, -850), (1070, 0)), pale)
    yield solid(union(pillow(100, -700, 160, -680, 6), pillow(1040, -560, 1100, -540, 6), pillow(1040, -330, 1100, -310, 6)), joint)


def _tube(ramp):
    (x, y), (to_x, to_y) = ramp
    lean = -46 if to_y < y else 46
    return LineString([(x + lean, y - 44), (to_x + lean, to_y - 44)]).buffer(70, cap_style=2)


@drawing
def line_frame():
    for x in (918, 1332):
        yield moved(ground_shadow(70), x, 0), solid(moved(slab(15, HIGH + 20, 0, 6) | slab(34, -20, 0, 8), x, 0), TEAL)
    for left, right in ((0, 650), (1600, 1980)):
        yield moved(ground_shadow(right - left), (left + right) / 2, 0), solid(pillow(left, LOW + 20, right, 0, 14), TEAL)
    yield solid(pillow(176, -98, 490, -8, 34), CREAM)
    yield [jumbo_face(x, -60, 44) for x in (1700, 1880)], flat(heart(1790, -52, 17), CREAM), flat(dots(6, (40, -54), (80, -54), (120, -54)), light(TEAL, 0.5))
    for ramp in RAMPS:
        yield flat(_tube(ramp), "#DDF3F1", 0.75)
    yield flat(RAIL.buffer(18), SLATE)


@drawing(frames=4)
def line_tread(frame):
    step = 28.4
    ribs = [RAIL.interpolate(along * step + frame * step / 4) for along in range(int(RAIL.length / step))]
    yield flat(dots(5.5, *((rib.x, rib.y) for rib in ribs)), BUTTER)


@drawing
def line_front():
    for ramp in RAMPS:
        tube = _tube(ramp)
        (x, y), (to_x, to_y) = ramp
        lean = -46 if to_y < y else 46
        hoops = [LineString([(x + lean + (to_x - x) * share, y - 44 + (to_y - y) * share),
                             (x + lean + (to_x - x) * (share + 0.015), y - 44 + (to_y - y) * (share + 0.015))]).buffer(72, cap_style=2).buffer(6)
                 for share in ((0.16, 0.57, 0.98) if to_y < y else (0.01, 0.42, 0.83))]
        yield flat(tube - tube.buffer(-6), "#B5E0E2"), solid(union(*hoops), CORAL)
    for left, mouth in ((-10, 150), (1830, 1830)):
        yield solid(pillow(left, -272, left + 160, -108, 46) | pillow(left, -170, left + 160, -108, 10), PLUM)
        yield solid(pillow(mouth - 12, -266, mouth + 12, -130, 10), CORAL, (rows(5, -232, -198, -164), shade(CORAL)))
        yield flat(blossom(left + 80, -192, 44, 10) | circle(left + 80, -192, 36), CREAM), fitted(tomato_jam(), left + 80, -193, 56)


@drawing(frames=4, variants={"faster": 1, "slower": -1})
def line_button(side, speed):
    return cushion(36, SKY, [flat(moved(arrow(12, side), side * (index - 1) * 17, 0), LAMPLIGHT if index < speed else NIGHT) for index in range(3)])


@drawing(frames=2)
def line_stop(stands):
    return moved(cushion(36, CORAL, flat(slab(14, -14, 14, 5), LAMPLIGHT if stands else CHINA)), 0, 3 * stands)


@drawing
def lever_box():
    yield ground_shadow(110), solid(rounded(ellipse(0, -70, 56, 60) | slab(56, -70, 0, 10), 6), PLUM)
    yield flat(union(*(turned(line(7, (x - 4, -34), (x + 4, -22)), x * 3, (x, -28)) for x in (-28, 0, 28))), BUTTER)


@drawing
def sprinkle_lever():
    yield solid(line(15, (0, 0), (0, -100)), STEEL), solid(circle(0, -112, 28), CHERRY), shine(CHERRY, (-15, -116), (-11, -125), (-3, -129))
    yield solid(circle(0, 0, 21), BUTTER)


@drawing
def shaker():
    """Upside down. It hangs from the pivot."""
    jar = pillow(-64, 40, 64, 170, 34, 4)
    yield solid(line(14, (0, -70), (0, 50)), STEEL), solid(jar, GLASS)
    for index, (x, y) in enumerate(((-40, 150), (-18, 140), (6, 152), (28, 140), (44, 152), (-44, 124), (44, 122))):
        yield flat(turned(line(8, (x - 6, y), (x + 6, y)), index * 50, (x, y)), (CORAL, SKY, BUTTER, LEAF, PLUM)[index % 5])
    yield small_face(0, 90, 1.6), solid(rounded(ellipse(0, 170, 66, 42) & below(164), 6), ROSE), flat(dots(5, (-30, 184), (0, 192), (30, 184)), shade(ROSE, 2))


@drawing(frames=2)
def inspector(approves):
    """An owl on a bracket, who looks down at the belt."""
    yield solid(line(14, (-74, 0), (74, 0)) | pair(line(8, (66, 0), (66, -290))), STEEL)
    yield solid(pair(ellipse(50, -58, 16, 36, -40 if approves else -8)), behind(ORANGE))
    yield solid(ellipse(0, -66, 52, 62) | pair(polygon((18, -116), (50, -146), (48, -96), radius=5)), ORANGE, (ellipse(0, -30, 32, 30), CREAM))
    yield flat(pair(circle(23, -86, 22)), CHINA), flat(pair(ring(23, -86, 22, 5)), PLUM)
    yield flat(pair(line(5, (13, -82), (23, -92), (33, -82)) if approves else circle(22, -78, 9)), INK)
    yield solid(polygon((-9, -68), (9, -68), (0, -50), radius=2) | pair(ellipse(18, -5, 12, 7)), BUTTER)
    yield glowing(flat(circle(0, -30, 13), GO)) if approves else flat(circle(0, -30, 13), shade(CREAM))


@drawing(frames=3)
def steam_whistle(frame):
    yield solid(line(24, (0, 0), (0, -60)), COPPER), solid(line(5, (30, -52), (62, -60 + 10 * frame), (62, 10 + 10 * frame)) | ring(62, 24 + 10 * frame, 12, 7), CORAL)
    body = [solid(slab(42, -160, -44, 24, 3), BUTTER), solid(slab(48, -176, -150, 12) | circle(0, -184, 13), CORAL), small_face(0, -112, 1.25, singing=frame > 0)]
    yield scaled(body, 1 - 0.05 * frame, 1 + 0.07 * frame, (0, -44))


@drawing(variants={"big": (84, 10, CORAL), "small": (52, 7, TEAL)})
def wall_cog(look):
    """It turns, so it has no shade of its own."""
    radius, teeth, colour = look
    yield flat(cog_shape(radius, teeth) - dots(radius * 0.13, *around(0, 0, radius * 0.48, 5)), light(colour, 0.3)), flat(circle(0, 0, radius * 0.2), CREAM)


@drawing(frames=2)
def funnel_lamp(is_on):
    yield flat(line(5, (0, -60), (0, -330)), SLATE)
    yield glowing(flat(circle(0, -6, 20), BULB)) if is_on else flat(circle(0, -6, 20), CREAM)
    yield solid(rounded(tub(12, 60, -62, -12, 4) | slab(11, -88, -50, 4), 4), TEAL), solid(slab(66, -20, -6, 6), BUTTER)


@drawing
def packing_table():
    yield solid(pair(line(18, (138, -130), (146, -9))), behind(OAK)), solid(slab(150, -50, -36, 5), OAK)
    yield solid(slab(168, -144, -120, 10), CORAL, (columns(20, *range(-140, 141, 56)), CREAM))


@drawing
def tool_rail():
    yield solid(slab(120, -16, 16, 12), TEAL)
    yield solid(union(*(line(9, (x, 0), (x, 26), (x + 10, 34), (x + 18, 24)) for x in (-88, -8, 72))), BUTTER)


@drawing
def peel_bin():
    yield flat(ellipse(0, -112, 56, 13), shade(LEAF, 2))


@drawing
def peel_bin_front():
    yield solid(tub(58, 46, -108, 0, 12), LEAF), solid(slab(64, -114, -96, 8), light(LEAF, 0.2))
    core = rounded(ellipse(0, -52, 22, 27) - pair(circle(27, -52, 19)), 2)
    yield flat(core | line(4, (0, -76), (4, -87)), CREAM)
