"""What the children have built: the zip line, the basket lift, the solar sunflower, the nest and the bird bath."""

from ..playset._woods import *

STRAW = "#E2B36E"
MOUTH = "#7A2B46"


@drawing
def zip_cable():
    """From where the seat starts. The template's curve has the same heights."""
    heights = ((-140, -16), (0, 0), (263, 47), (526, 72), (790, 72), (1053, 54), (1215, 30))
    yield typed("Glow", flat(line(8, *heights), "#C98BB8"))
    yield flat(dots(11, heights[0], heights[-1]), BUTTER)


@drawing(frames=2)
def zip_bee(frame):
    """It runs on the cable, which passes through its pivot."""
    yield flat(line(10, (0, -14), (0, 30)), SLATE)
    yield solid(circle(0, -20, 21), CORAL)
    yield flat(dots(4, *around(0, -20, 12, 3, frame * 60)), CREAM)
    yield solid(turned(ellipse(-46, 6, 34, 18, 24), -14 * frame, (-20, 24)), GLASS)
    yield solid(turned(ellipse(42, 4, 30, 16, -30), 14 * frame, (20, 24)), GLASS)
    yield solid(rounded(ellipse(0, 52, 66, 38) | polygon((-60, 40), (-88, 54), (-60, 66)), 3), BUTTER,
                (columns(16, -40, -8) | left_of(-68), INK))


@drawing(frames=2)
def zip_bee_face(is_laughing):
    """Around its eyes."""
    yield flat(ellipse(-22, 14, 7, 5), BLUSH)
    if is_laughing:
        yield flat(pair(line(4, (7, 3), (13, -4), (19, 3))), INK)
        yield flat(ellipse(1, 17, 8, 7), MOUTH)
    else:
        yield awake_eyes(0, 0, 13, 0.6)
        yield flat(line(4, (-8, 15), (1, 20), (10, 15)), INK)


@drawing
def zip_swing():
    """It hangs from its pivot, and its seat is 4 below."""
    yield flat(pair(bent_line(7, (0, 0), (84, 50), (84, 362))), ROPE)
    yield solid(line(16, (-94, 50), (94, 50)), CORAL)
    yield flat(pair(circle(84, 250, 10)), CORAL)
    yield solid(slab(66, 280, 370, 34, 3), behind(LEAF))
    yield solid(leaf((-116, 360), (124, 360), 30) | ellipse(0, 366, 92, 24) & below(358), LEAF)


@drawing(variants={"right": 1, "left": -1}, frames=2)
def zip_button(side, is_on):
    arrow = polygon(*((side * x, y) for x, y in ((-22, -9), (0, -9), (0, -23), (27, 0), (0, 23), (0, 9), (-22, 9))), radius=3)
    yield solid(circle(0, 0, 54), BUTTER, (turned(columns(16, -36, 0, 36), 35), INK))
    yield solid(circle(0, 0, 42), ORANGE if is_on else CHERRY)
    yield flat(arrow, CREAM)


@drawing
def lift_rope():
    yield flat(pair(line(5, (20, -690), (20, -110))) | line(5, (-20, -110), (0, -90), (20, -110)), ROPE)
    yield solid(circle(0, -690, 28), SEA)
    yield flat(circle(0, -690, 8), CREAM)


@drawing
def lift_basket():
    yield flat(pair(line(6, (56, -70), (0, -150))), WALNUT)
    yield solid(circle(0, -150, 12), CORAL)
    yield flat(ellipse(0, -70, 62, 11), COCOA)
    yield lift_basket_front()


@drawing
def lift_basket_front():
    yield solid(tub(64, 50, -66, 0, 14), STRAW)
    yield solid(slab(68, -74, -60, 7), CORAL)
    yield flat(pair(polygon((8, -26), (34, -26), (21, -48), radius=2)) & right_of(0)
               | polygon((-34, -46), (-8, -46), (-21, -24), radius=2), CREAM)


@drawing
def solar_sunflower():
    yield flat(line(6, (-30, -30), (30, -12), (70, -30)), CORAL)
    yield flat(line(15, (-50, -60), (-60, -180), (-50, -290)), PINE)
    for side in (-1, 1):
        inner, outer = -50 + side * 12, -50 + side * 82
        panel = pillow(min(inner, outer), -170, max(inner, outer), -122, 9)
        bars = columns(4, -50 + side * 35, -50 + side * 58) | rows(4, -146)
        panel, bars = (turned(shape, -side * 20, (-50, -146)) for shape in (panel, bars))
        yield solid(panel, LEAF)
        yield flat(panel.buffer(-6) - bars, "#4E6FB7")
    yield solid(moved(tub(46, 34, -66), -50, 0), CORAL)
    yield solid(pillow(44, -50, 132, 0, 10), SEA)
    yield flat(star(88, -26, 13), BUTTER)


@drawing(frames=8)
def solar_works(frame):
    """The petals turn, and a wooden woodpecker drums."""
    yield [solid(leaf((-50, -300), polar(-50, -300, 100, angle + frame * 7.5), 44), AMBER if angle % 60 else BUTTER)
           for angle in (*range(30, 360, 60), *range(0, 360, 60))]
    yield solid(pillow(112, -170, 132, -46, 8), BIRCH)
    yield flat(line(6, (70, -48), (70, -90)), SLATE)
    bird = [solid(leaf((66, -96), (44, -62), 18), PLUM),
            solid(ellipse(70, -112, 18, 26), CREAM, (left_of(66), PLUM)),
            flat(polygon((84, -150), (106, -140), (84, -134), radius=1), AMBER),
            solid(circle(72, -143, 16), CREAM, (above(-150), CHERRY)),
            flat(circle(77, -143, 3), INK)]
    yield turned(bird, (-16, -6, 8, -4)[frame % 4], (70, -90))


@drawing(frames=2)
def solar_face(has_power):
    yield solid(circle(0, 0, 48), LAMPLIGHT if has_power else BIRCH)
    yield flat(pair(ellipse(30, 12, 9, 6)), BLUSH)
    if has_power:
        yield awake_eyes(0, -6, 17, 0.7)
        yield flat(rounded(ellipse(0, 10, 14, 16) & below(10), 2), MOUTH)
    else:
        yield shut_eyes(0, -6, 17, 0.8)
        yield flat(circle(0, 18, 4.5), MOUTH)


def _nest_front():
    bowl = rounded(ellipse(0, -84, 212, 86) & below(-84), 12)
    yield solid(bowl | union(*(line(9, (side * 190, y), (side * 228, y - 16)) for side in (-1, 1) for y in (-76, -52))), STRAW)
    straws = ((-180, -68), (-70, -66), (50, -70), (-130, -42), (0, -38), (100, -50))
    yield flat(union(*(line(6, (x, y), (x + 36, y + 9), (x + 76, y)) for x, y in straws)), OAK)


@drawing
def sleeping_nest():
    yield solid(ellipse(0, -100, 206, 46), behind(STRAW))
    yield solid(puffs(-118, -146, 80, 52, 22, 1), CREAM)
    yield _nest_front()


@drawing(frames=2)
def sleeping_nest_blanket(slept_in):
    top = -206 if slept_in else -136
    blanket = blob((-22, -70), (-24, top + 30), (20, top), (110, top + (34 if slept_in else 4)),
                   (180, top + (60 if slept_in else 14)), (200, -80), (100, -56))
    middle = (top - 76) / 2
    side_veins = (line(5, (x, middle + 5), (x + 24, middle - 14)) for x in (20, 70, 116))
    veins = line(6, (-10, middle), (90, middle + 8), (176, -100)) | union(*side_veins)
    yield solid(blanket, CORAL)
    yield flat(veins & blanket.buffer(-5), BUTTER)
    yield _nest_front()


@drawing
def flower_bird_bath():
    yield ground_shadow(130)
    yield solid(rounded(tub(16, 20, -120) | ellipse(0, 0, 56, 30) & above(0), 8), MINT)
    yield solid(pair(leaf((10, -40), (62, -84), 26)), LEAF)
    yield [solid(leaf((0, -104), (x, y), 56), colour) for x, y, colour in ((-108, -156, LILAC), (108, -156, LILAC))]
    yield solid(ellipse(0, -150, 94, 48) & below(-150), LILAC, (columns(5, -44, 0, 44), light(LILAC)))
    yield flat(ellipse(0, -150, 94, 19), light(LILAC, 0.5))
    yield flat(ellipse(0, -150, 83, 13), shade(LILAC))


@drawing
def flower_bird_bath_liquid():
    return flat(ellipse(0, -150, 83, 13), TINTABLE)


@drawing
def rain_barrel():
    yield ground_shadow(130)
    yield solid(pair(line(14, (40, -8), (34, -50))), WALNUT)
    yield solid(slab(58, -170, -44, 22, 6), SKY, (rows(10, -144, -70), CREAM))
    yield flat(rounded(circle(0, -100, 13) | polygon((-11, -107), (11, -107), (0, -128), radius=1), 1), CREAM)
    yield solid(bent_line(16, (56, -136), (98, -136), (98, -118)), BUTTER)
    yield solid(line(9, (70, -158), (98, -158)) | line(7, (84, -158), (84, -142)), CORAL)


@drawing
def frog_bin():
    yield solid(pair(circle(36, -132, 21)), LEAF)
    yield flat(pair(circle(36, -134, 13)), CREAM)
    yield awake_eyes(0, -134, 36, 0.75)
    yield solid(ellipse(0, -98, 70, 32), LEAF)
    yield flat(ellipse(0, -94, 58, 19), MOUTH)
    yield frog_bin_front()


@drawing
def frog_bin_front():
    yield solid(rounded(slab(68, -96, 0, 30, 3) - ellipse(0, -98, 58, 20) | pair(ellipse(56, -9, 26, 10)), 3), LEAF,
                (ellipse(0, -30, 40, 34), DOUGH))
    yield flat(rounded(slab(13, -48, -14, 6) - pair(circle(19, -31, 13)), 1.5) | line(3, (0, -46), (3, -55)), OAK)
