"""Jumbo, the elephant who cooks. Its pivot is on the floor between its feet."""

from shapely.geometry import LineString

from kit import *

from ._works import *

PLATFORM, BOWL = -440, (486, -556)
TRUNK = ((4, -588), (-10, -530), (-84, -504), (-190, -540), (-290, -616), (-386, -612), (-436, -530), (PLATFORM, -420))
HEAD = blob((0, -722), (112, -694), (152, -600), (132, -506), (0, -462), (-132, -506), (-152, -600), (-112, -694))
HAT_LAMPS = [(x, -724 - 9 * (1 - (x / 88) ** 2)) for x in range(-88, 89, 44)]
LAMP_COLOURS = (STOP, AMBER, LAMPLIGHT, GO, "#8FE3F0")
PLATFORM_WINDOW = pillow(PLATFORM - 132, -98, PLATFORM + 132, -30, 30)


@drawing
def jumbo_base():
    """All that does not shake: the platform, the feet, and the pipe to the bowl."""
    yield ground_shadow(520), moved(ground_shadow(340), PLATFORM, 0)
    yield solid(line(40, (-300, -66), (-200, -66)), COPPER), solid(pillow(-268, -96, -248, -36, 7), BUTTER)
    yield solid(moved(tub(166, 150, -122, 0, 18), PLATFORM, 0), TEAL)
    yield solid(moved(slab(180, -137, -111, 12), PLATFORM, 0), BUTTER)
    yield flat(PLATFORM_WINDOW.buffer(6), shade(TEAL, 1.4)), flat(PLATFORM_WINDOW, NIGHT)
    yield flat(union(*(turned(moved(arrow(17), PLATFORM + x, -62), -90, (PLATFORM + x, -62)) for x in (-70, 0, 70))), "#7A6CA8")
    for x in (-132, 132):
        yield solid(moved(tub(72, 84, -110, 0, 24), x, 0), behind(JUMBO)), solid(dots(19, *((x + toe, -6) for toe in (-44, 0, 44))) & above(0), CREAM)
    yield solid(pipe(46, (60, -690), (200, -690), (200, -790), (486, -790), (486, -690), bend=24), COPPER)
    yield solid(pillow(404, -822, 424, -758, 7) | pillow(168, -752, 232, -734, 7), BUTTER)
    yield solid(circle(312, -790, 54), TEAL), flat(circle(312, -792, 42), CHINA)
    for turn, colour in ((-62, LEAF), (0, BUTTER), (62, CORAL)):
        yield flat(line(11, *(polar(312, -788, 31, turn + step) for step in (-20, 0, 20))), colour)


@drawing(variants={"green": True, "red": False})
def platform_light(is_good):
    colour = GO if is_good else STOP
    marks = [bent_line(11, (x - 17, -64), (x - 4, -50), (x + 19, -78)) if is_good else
             line(11, (x - 14, -78), (x + 14, -50)) | line(11, (x + 14, -78), (x - 14, -50)) for x in (PLATFORM - 76, PLATFORM, PLATFORM + 76)]
    yield glowing(flat(PLATFORM_WINDOW | moved(slab(172, -137, -126, 5), PLATFORM, 0), colour), flat(union(*marks), CHINA))


@drawing
def needle():
    yield flat(taper(10, 5, (0, 0), (0, -32)) | circle(0, 0, 8), INK)


@drawing
def jumbo_body():
    yield solid(taper(84, 70, (190, -410), (290, -404), (352, -470)), JUMBO), solid(taper(84, 66, (-190, -410), (-250, -330), (-236, -250)), behind(JUMBO))
    yield solid(dots(11, (-262, -236), (-246, -220)), CREAM)
    yield solid(slab(238, -500, -34, 120, 8), JUMBO, rim=(-10, -12))
    yield solid(pair(line(26, (150, -430), (128, -486))), CORAL)
    yield solid(slab(216, -446, -52, 62, 4), CORAL, rim=(-7, -10))
    yield flat(dots(5, *((x, -64 - abs(x) ** 3 / 500000) for x in range(-140, 141, 35))), light(CORAL, 0.6))
    yield solid(slab(108, -436, -250, 30), CREAM), flat(pair(circle(160, -342, 45)), shade(CORAL, 1.3))
    yield flat(moved(arrow(17), 160, -342) | moved(arrow(17, -1), -160, -342), shade(CORAL, 0.5))
    yield solid(pillow(-202, -236, 58, -82, 28), CREAM), flat(line(8, (-81, -172), (-63, -172)) | line(8, (-72, -181), (-72, -163)), PLUM)
    yield flat(circle(134, -158, 68), shade(CORAL, 1.3))


MAIN_SCREEN, SMALL_SCREEN = slab(96, -80, 80, 22), slab(52, -52, 52, 18)


@drawing
def main_screen_lit():
    rays = union(*(polygon((0, 0), polar(0, 0, 200, turn), polar(0, 0, 200, turn + 15), radius=0) for turn in range(0, 360, 30)))
    yield glowing(flat(MAIN_SCREEN, "#D3F1EE"), flat(rays & MAIN_SCREEN, "#EBFAF2"), flat(circle(90, -72, 25), PLUM))


@drawing
def main_screen_cover():
    yield flat(MAIN_SCREEN, "#8D86AE"), jumbo_face(0, -8, 62, "#A9A0C6"), flat(line(7, (-76, -36), (-70, -56), (-52, -64)), "#B9B2D2")


@drawing
def small_screen():
    yield glowing(flat(SMALL_SCREEN, "#D3F1EE"))


@drawing
def small_screen_cover():
    yield glowing(flat(SMALL_SCREEN, "#BDB2DC", 0.55))


@drawing(variants={"grey": "#B9B2CC", "yellow": "#FFC93C", "green": "#6CCB52"})
def screen_lamp(colour):
    yield glowing(flat(line(17, (-26, 0), (26, 0)), colour), flat(line(4, (-24, -3), (-10, -3)), light(colour, 0.7)))


@drawing(variants={"next": 1, "back": -1})
def paging_button(side):
    return glowing(cushion(38, BUTTER, flat(arrow(20, side), PLUM)))


@drawing
def paging_light():
    yield glowing(flat(ring(0, 3, 44, 11), CHINA))


@drawing(frames=2)
def make_button(is_lit):
    if is_lit:
        return glowing(moved(cushion(60, "#6CCB52", flat(arrow(32), CHINA), flat(line(6, (-44, -16), (-34, -34), (-16, -44)), "#C4F0A8")), 0, -7))
    return [flat(circle(0, 2, 58), "#A598B8"), flat(moved(arrow(30), 0, 2), "#C5BBD2")]


@drawing(variants={"left": -1, "right": 1})
def jumbo_ear(side):
    """It flaps about the pivot."""
    ear = blob((-10, -50), (60, -104), (150, -92), (186, -16), (160, 78), (96, 128), (36, 96), (-10, 40))
    inner = ear.buffer(-26)
    yield solid(scaled(ear, side, 1), behind(JUMBO), (scaled(inner, side, 1), PINK))


@drawing
def jumbo_head():
    yield solid(HEAD, JUMBO, rim=(-8, -12))
    yield flat(ellipse(104, -568, 27, 19) | ellipse(-100, -584, 25, 17), mix(JUMBO, "#FF7C93", 0.7))
    yield solid(rounded(ellipse(58, -532, 42, 42) & turned(below(-532), -14, (58, -532)), 6), "#7A2B46", (ellipse(62, -490, 26, 20), "#F0787A"), rim=(0.1, 0.1))
    yield solid(taper(22, 11, (104, -532), (134, -514), (166, -530)), CREAM)
    puff = dots(56, (-92, -792), (92, -792), (-36, -806), (36, -806)) | slab(108, -790, -720)
    yield solid(puff, CHINA, rim=(-8, -12)), flat(union(*(line(6, (x, -764), (x * 1.15, -796)) for x in (-62, 0, 62))), shade(CHINA, 0.6))
    yield solid(line(52, (-104, -720), (0, -732), (104, -720)), TEAL), flat(dots(15, *HAT_LAMPS), shade(TEAL, 1.6))


@drawing(frames=5)
def hat_lamp(index):
    x, y = HAT_LAMPS[index]
    yield glowing(flat(circle(x, y, 27), LAMP_COLOURS[index], 0.35), flat(circle(x, y, 16), LAMP_COLOURS[index]), flat(circle(x - 4, y - 5, 5), CHINA))


EYES = ((-58, -632), (66, -632))


def _brows(lift):
    return flat(union(*(line(8, (x - 17, y - 38 - lift), (x, y - 45 - lift), (x + 17, y - 38 - lift)) for x, y in EYES)), shade(JUMBO, 1.6))


@drawing(frames=2)
def jumbo_eyes(blinks):
    yield _brows(0)
    for x, y in EYES:
        if blinks:
            yield flat(line(8, (x - 20, y), (x, y + 11), (x + 20, y)), INK)
        else:
            yield flat(ellipse(x, y, 21, 26), INK), flat(ellipse(x, y, 17, 22) & below(y + 3), "#DB9A52")
            yield flat(ellipse(x, y - 1, 11, 14), INK), flat(circle(x + 7, y - 11, 8) | circle(x - 8, y + 9, 3.5), "#FFFFFF")


@drawing(frames=4)
def jumbo_eyes_rolling(frame):
    yield _brows(5)
    for side, (x, y) in zip((1, -1), EYES):
        yield flat(circle(x, y, 31), CHINA), flat(circle(*polar(x, y, 13, side * 90 * frame + 45), 15), INK)


@drawing
def jumbo_eyes_happy():
    yield _brows(4), flat(union(*(line(10, (x - 22, y + 8), (x, y - 12), (x + 22, y + 8)) for x, y in EYES)), INK)


@drawing(frames=11)
def jumbo_trunk(frame):
    """Frames 1 and 2 draw breath, and from 3 on a mouthful travels up."""
    path = LineString(open_curve(TRUNK))
    trunk = taper(80, 70, *TRUNK)
    if frame >= 3:
        lump = path.interpolate(0.97 - (frame - 3) * 0.125, normalized=True)
        trunk = (trunk | circle(lump.x, lump.y, 68)).buffer(24).buffer(-24)
    if frame in (1, 2):
        winds = [line(6, (PLATFORM + x * 1.5, y + 62), (PLATFORM + x * 1.12, y + 32), (PLATFORM + x, y))
                 for x, y in (((-72, -262), (-24, -312), (30, -250), (66, -312)), ((-60, -314), (-26, -246), (20, -314), (76, -256)))[frame - 1]]
        yield flat(union(*winds), SKY)
    yield flat(trunk.buffer(6) & below(-596) & HEAD, shade(JUMBO, 0.7)), solid(trunk, light(JUMBO, 0.14), rim=(-4, -11))
    for share in (0.2, 0.29, 0.38, 0.47, 0.56, 0.65, 0.74, 0.83):
        here, ahead = path.interpolate(share, normalized=True), path.interpolate(share + 0.01, normalized=True)
        x, y = ((ahead.x - here.x) / here.distance(ahead), (ahead.y - here.y) / here.distance(ahead))
        yield flat(line(5, (here.x - y * 30, here.y + x * 30), (here.x - y * 14 + x * 4, here.y + x * 14 + y * 4), (here.x + x * 4, here.y + y * 4)), shade(JUMBO, 0.7))
    flare = 12 if frame in (1, 2) else 0
    funnel = rounded(moved(tub(44, 80 + flare, -452, -340, 6), PLATFORM, 0), 8)
    yield solid(funnel, BUTTER), solid(moved(slab(92 + flare, -352, -326, 12) | slab(52, -464, -440, 10), PLATFORM, 0), CORAL)
    yield flat(circle(PLATFORM, -394, 33), shade(BUTTER, 1.2))


@drawing
def bowl_back():
    x, y = BOWL
    yield flat(circle(x, y, 118), "#E6F5F1")


@drawing(frames=4)
def mixture(frame):
    """It grows from the bottom of the bowl, which is its pivot."""
    tilt = (16, 0, -16, 0)[frame]
    waves = dots(24, *((x + frame * 12, -158 + x * tilt / 100) for x in range(-168, 121, 48))) | turned(below(-156), tilt * 0.57, (0, -156))
    yield solid(circle(0, -110, 110) & waves, TINTABLE)
    yield flat(dots(9, *around(0, -84, 50, 3, frame * 30)) | dots(5, *around(0, -84, 66, 3, 60 + frame * 30)), shade(TINTABLE, 0.7))


@drawing
def whisk():
    loops = union(*(ellipse(0, 118, width, 66) - ellipse(0, 118, width - 8, 58) for width in (54, 26)))
    yield solid(loops | line(16, (0, 0), (0, 56)), STEEL)


@drawing
def bowl_front():
    x, y = BOWL
    yield solid(ring(x, y, 116, 11), "#A9DCE2"), flat(line(10, polar(x, y, 94, -78), polar(x, y, 94, -58), polar(x, y, 94, -38)), "#FFFFFF", 0.9)
    yield solid(rounded(ellipse(x, -652, 84, 62) & above(-648), 8), CORAL), solid(moved(slab(92, -664, -640, 11), x, 0), BUTTER)
    yield flat(dots(7, (x - 36, -684), (x, -690), (x + 36, -684)), CREAM)
    yield solid(moved(slab(66, -462, -432, 12), x, 0), BUTTER)
    yield solid(circle(364, -490, 44), JUMBO), solid(dots(11, (388, -516), (399, -492), (392, -467)), CREAM)


@drawing
def piping_bag():
    """It hangs from the pivot."""
    bag = blob((-54, -4), (0, -6), (54, -4), (70, 40), (44, 100), (18, 140), (-18, 140), (-44, 100), (-70, 40))
    yield solid(tub(24, 11, 128, 168, 4), BUTTER)
    yield solid(bag, CHINA, (turned(rows(19, -8, 34, 76, 118, 160), -20), ROSE))
