"""The bank's walls, the counter, the cash machine and the alarm."""

from ..kit._tiles import *
from ._bank import BANK_GREEN, BRASS, GOLD, MARBLE, coin, framed, pig_face

SHUTTER = "#9AA5CC"


@drawing
def wall_coins():
    colour, places = "#DDEEE2", ((45, 45), (135, 135))
    marks = spread(ring(0, 0, 20, 4) | star(0, 0, 9), *places) | spread(star(0, 0, 6, 4), (135, 45), (45, 135))
    return tile(180, 180, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.5))))


@drawing
def wall_fans():
    colour = "#F8E0C6"
    fan = union(*(leaf((0, 26), polar(0, 26, 58, turn), 14) for turn in (-56, -28, 0, 28, 56)))
    return tile(170, 200, paint(flat(above(999), colour)), accent(flat(spread(fan, (42, 50), (127, 150)), deeper(colour, 1.2))))


@drawing
def pillar():
    yield solid(slab(30, -660, -20, 4, 0), MARBLE, (columns(6, -14, 0, 14), shade(MARBLE, 0.4)), rim=(-7, 0))
    yield solid(slab(44, -34, 0, 8) | slab(37, -52, -30, 8), MARBLE)
    yield solid(slab(48, -705, -676, 8) | dots(20, (-34, -664), (34, -664)) | slab(34, -680, -646, 6), light(BRASS, 0.45))
    yield flat(pair(ring(34, -665, 9, 4)), BRASS)


@drawing
def pipes():
    """Air tubes that run over the vault room's wall."""
    colour = "#C5CDE6"
    tube = rounded(bent_line(26, (-250, -705), (-250, -560), (240, -560), (240, -150), (120, -150), (120, -20)), 12)
    yield solid(tube, colour)
    yield solid(union(*(pillow(x - 9, -580, x + 9, -540, 5) for x in (-140, 130)), pillow(220, -350, 260, -332, 5)), light(BRASS, 0.4))


@drawing
def counter():
    yield ground_shadow(560)
    yield solid(pair(line(15, (-262, -170), (-262, -560))), BRASS, rim=(-5, 0))
    crest = (ellipse(0, -600, 170, 128) & above(-600)) | slab(290, -622, -556, 18)
    yield solid(crest, BANK_GREEN, (rows(8, -570), BRASS))
    yield coin(-215, -598, 19), coin(215, -598, 19)
    yield solid(slab(272, -160, 0, 10), BANK_GREEN, (below(-20), shade(BANK_GREEN)))
    yield flat(union(*(pillow(x - 66, -132, x + 66, -42, 12) - pillow(x - 60, -126, x + 60, -48, 8) for x in (-178, 178))), BRASS)
    yield solid(circle(0, -86, 58), BRASS), pig_face(0, -82, 38)
    yield solid(slab(292, -176, -150, 12), MARBLE)


def _slats(half_width, top, bottom):
    yield solid(slab(half_width, top, bottom, 4, 0), SHUTTER, (rows(5, *range(int(bottom) - 44, int(top), -34)), shade(SHUTTER, 0.7)))
    stripes = union(*(polygon((x, bottom), (x + 22, bottom), (x + 46, bottom - 26), (x + 24, bottom - 26), radius=0)
                      for x in range(-half_width - 44, half_width, 44)))
    yield solid(slab(half_width + 3, bottom - 24, bottom, 6, 0), BUTTER, (stripes, CORAL))


@drawing(frames=12)
def counter_shutter(frame):
    return _slats(252, -560, -534 + 358 * (frame / 11) ** 1.5)


@drawing
def shutter_box():
    yield solid(slab(114, -22, 22, 16), BANK_GREEN, (columns(8, -92, 92), BRASS))
    yield coin(0, -2, 13)


@drawing
def shutter():
    """It hangs from the pivot."""
    return _slats(100, 0, 290)


@drawing
def shutter_slit():
    """Where a shutter can be seen: below its box."""
    yield flat(slab(120, 0, 380, 1, 0), INK)


@drawing(frames=2)
def lockdown_button(is_pressed):
    stripes = turned(columns(17, *range(-102, 103, 34)), 45)
    yield solid(slab(58, -58, 58, 16), BUTTER, (stripes, SLATE))
    cap = [solid(circle(0, 0, 42), CHERRY), flat(slab(20, -20, 20, 3, 0) & rows(7, -14, -1, 12), CHINA)]
    yield flat(circle(0, 0, 48), CREAM), scaled(cap, 0.85 if is_pressed else 1)


@drawing(frames=2)
def alarm(is_on):
    """It hangs from the ceiling; the pivot is in its bulb."""
    dome = rounded(ellipse(0, -14, 36, 56) & below(-30), 4)
    yield solid(slab(46, -52, -26, 8), SLATE)
    yield typed("Glow", solid(dome, "#FF7468")) if is_on else solid(dome, behind(CHERRY))
    yield shine(CHERRY, (-20, -14), (-16, 14), width=6)


@drawing
def alarm_glow():
    yield typed("Glow", flat(circle(0, 0, 66), "#FF7468", 0.22), flat(circle(0, 0, 46), "#FF9A80", 0.25))


@drawing
def alarm_cones():
    yield typed("Glow", flat(pair(polygon((0, 0), (250, -62), (250, 62), radius=6) & circle(0, 0, 240)), "#FF7468", 0.3))


@drawing(frames=8)
def cash_pig(frame):
    """Frame 0 rests, in 1 to 5 its eyes roll like reels, 6 draws breath and 7 spits."""
    yield ground_shadow(250)
    yield solid(slab(104, -190, 0, 18), PLUM, (below(-20), shade(PLUM)))
    for index, colour in enumerate((CORAL, BUTTER, SKY)):
        is_lit = 1 <= frame <= 5 and frame % 3 == index
        key = circle(-52 + 52 * index, -78, 22 if is_lit else 18)
        yield typed("Glow", flat(key, light(colour, 0.6))) if is_lit else solid(key, colour)
    flap = (0, 14, -8, 14, -8, 14, -16, 22)[frame]
    ears = pair(turned(polygon((-112, -340), (-116, -440), (-36, -400), radius=12), -flap, about=(-70, -370)))
    head = [solid(ears, behind(PINK)), coin(0, -418 - (14 if frame % 2 else 0), 32), solid(ellipse(0, -282, 132, 122), PINK)]
    head += [shine(PINK, (-100, -330), (-74, -366), width=9), flat(pair(ellipse(-92, -250, 22, 16)), ROSE)]
    for x in (-54, 54):
        window = ellipse(x, -316, 27, 31)
        reel = [coin(x, -316 + offset + (frame * 19 + x) % 52 - 26, 20) for offset in (-52, 0, 52)]
        pupil = [flat(ellipse(x + 3, -314, 15, 19), INK), flat(circle(x + 8, -322, 6), CHINA)]
        shut = flat(line(7, (x - 20, -310), (x, -326), (x + 20, -310)), INK)
        head += [shut] if frame >= 6 else [flat(window, CHINA), clipped(window, reel if frame else pupil)]
    head += [solid(ellipse(0, -258, 48, 34), ROSE), flat(pair(ellipse(-17, -260, 8, 12)), shade(ROSE, 2))]
    head += [flat(ellipse(0, -196, 44, 20) if frame == 7 else line(10, (-52, -216), (0, -190), (52, -216)), "#7A2B46")]
    yield scaled(head, *{6: (1.08, 0.94), 7: (0.96, 1.06)}.get(frame, (1, 1)), about=(0, -160))
    yield solid(slab(124, -142, -120, 10), BRASS)


def _lit(is_on, shape, colour):
    return typed("Glow", flat(shape, BULB)) if is_on else solid(shape, colour)


@drawing(frames=2)
def globe_lamp(is_on):
    """Three globes that hang from the ceiling, 140 above the pivot."""
    yield solid(slab(26, -140, -126, 6) | line(7, (0, -130), (0, -50)), BRASS)
    yield solid(line(7, (-62, -52), (-40, -86), (0, -72), (40, -86), (62, -52)), BRASS)
    yield _lit(is_on, dots(25, (-62, -34), (0, -25), (62, -34)), light(MINT, 0.6))


@drawing(frames=2)
def caged_lamp(is_on):
    yield solid(slab(30, -14, 0, 6) | slab(30, -96, -82, 6), SLATE)
    yield _lit(is_on, ellipse(0, -48, 31, 40), light(SKY, 0.6))
    yield flat((rows(4, -62, -34) | columns(4, -11, 11)) & ellipse(0, -48, 32, 41), SLATE)


@drawing(frames=2)
def shell_lamp(is_on):
    ribs = [polar(0, -14, 56, turn) for turn in range(-60, 61, 30)]
    yield _lit(is_on, union(*(taper(10, 32, (0, -14), tip) for tip in ribs)), light(ORANGE, 0.6))
    yield flat(union(*(line(3, (0, -14), polar(0, -14, 60, turn)) for turn in range(-45, 46, 30))), light(BRASS))
    yield solid(tub(26, 10, -24, 8), BRASS)


@drawing(frames=2)
def hood_lamp(is_on):
    """A wide green shade on two rods. It meets the ceiling 60 above the pivot."""
    yield solid(pair(line(6, (36, -56), (36, -30))) | slab(50, -62, -52, 4), BRASS)
    yield _lit(is_on, dots(14, (-40, -4), (0, -2), (40, -4)), light(BUTTER, 0.6))
    yield solid(rounded(ellipse(0, -6, 76, 34) & above(-6), 4), BANK_GREEN, (below(-13), BRASS))


@drawing
def growth_chart():
    """Heaps of coins that grow from left to right, into a tree."""
    heaps = [solid(slab(19, -46 - 15 * level, -32 - 15 * level, 6), GOLD) for level in range(5)]
    picture = [moved(heaps[:count], x, 0) for x, count in ((-60, 1), (-8, 3), (44, 5))]
    picture += [solid(leaf((44, -106), (22, -138), 18) | leaf((44, -106), (70, -142), 20), LEAF)]
    yield framed(102, 172, GLASS, flat(below(-34), light(LEAF)), picture)
