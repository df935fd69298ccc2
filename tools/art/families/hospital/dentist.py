"""The dentist's: the hippo with the big mouth, the chair, and the giraffe that takes x-rays."""

from ._parts import *

HIPPO, GUM, GIRAFFE, PATCH, DARK = "#A58FD8", "#F49DB0", "#F9C95C", "#E0904A", "#3E3868"
_CAVITY = slab(222, -470, -150, 84, 6)


@drawing
def hippo():
    """Its upper teeth hang from y -452, and its lower ones stand on y -168."""
    yield ground_shadow(520)
    yield solid(ellipse(0, -120, 226, 150) & above(-4), behind(HIPPO))
    for x in (-168, 168):
        yield solid(pillow(x - 68, -96, x + 68, 0, 40, 2), HIPPO), flat(dots(17, *((x + toe, -14) for toe in (-36, 0, 36))) & above(-3), CREAM)
        yield solid(ellipse(x, -622, 34, 42, x / 6), HIPPO), flat(ellipse(x, -622, 18, 25, x / 6), GUM)
    yield solid(rounded(ellipse(0, -110, 104, 92) | dots(15, *(polar(0, -112, 94, turn) for turn in range(105, 256, 15))), 2), MINT)
    yield solid(tooth_shape(0, -60, 0.95), CHINA)
    yield solid(rounded(ellipse(0, -520, 190, 112) | pair(circle(84, -612, 58)), 10), HIPPO)
    muzzle = light(HIPPO, 0.2)
    yield solid(rounded(slab(252, -470, -106, 112, 8) | slab(272, -566, -420, 72, 8), 10), muzzle, rim=(-8, -12))
    yield flat(_CAVITY, MOUTH), flat(ellipse(0, -320, 120, 96), shade(MOUTH)), flat(taper(34, 26, (0, -420), (0, -352)), MOUTH)
    yield flat(_CAVITY & (above(-440) | below(-180)), GUM)
    yield flat(pair(ellipse(92, -524, 20, 14, 20)), shade(muzzle, 1.6)), cheeks(0, -490, 440, muzzle, 2)
    yield shine(muzzle, (-232, -520), (-206, -540), (-164, -548), width=9)


@drawing(frames=2)
def hippo_eyes(is_happy):
    """About the point between them."""
    if not is_happy:
        yield flat(pair(ellipse(84, 0, 35, 38)), CHINA)
    yield eyes(0, 5, 156, 1.9 if is_happy else 1.6, HAPPY if is_happy else OPEN)


@drawing(frames=6)
def hippo_tongue(frame):
    """It rises with a star on it, and wags in the last three frames."""
    top, lean = (-274, -300, -336, -350, -346, -346)[frame], (0, 0, 0, 0, -16, 16)[frame]
    tongue = rounded((circle(lean - 50, top + 72, 72) | circle(lean + 50, top + 72, 72) | slab(150, -220, -170)).convex_hull, 8)
    yield clipped(above(-179), solid(tongue, TONGUE))
    if frame < 2:
        yield flat(line(6, (0, top + 4), (0, top + 36)), shade(TONGUE))
    else:
        yield solid(star(lean, top + 50, 30), BUTTER)


_TOOTH = slab(40, -42, 42, 22, 2)
_BITS = {
    "sweet": lambda: turned([flat(pair(polygon((6, 0), (29, -13), (29, 13))), LILAC), solid(circle(0, 0, 16), PLUM, (columns(7, 0), PINK))], -30),
    "leaf": lambda: [solid(leaf((-18, 16), (18, -18), 26), LEAF), flat(line(3, (-18, 16), (6, -6)), PINE)],
    "cocoa": lambda: [flat(blob((-20, -8), (-4, -20), (16, -12), (18, 8), (0, 8), (-14, 12)), WALNUT), flat(circle(12, 21, 5), WALNUT)],
    "germ": lambda: [flat(blossom(0, 0, 25, 8), "#72C255"), flat(dots(6, (-7, -4), (7, -4)), CHINA), flat(dots(3, (-6, -3), (8, -3)), INK),
                     flat(line(3, (-6, 8), (0, 11), (6, 8)), INK)],
}


@drawing(variants=_BITS)
def hippo_tooth(bit):
    return solid(_TOOTH, "#F5DF9E"), bit()


@drawing
def tooth_foam():
    """A clean tooth, which covers the dirty one."""
    yield solid(_TOOTH.buffer(0.8), CHINA), flat(twinkle(-10, -12, 21), "#9FD8EE")
    for x, y, radius in ((-30, 32, 13), (-10, 37, 11), (30, 14, 10), (13, 33, 15), (32, 32, 12)):
        yield solid(circle(x, y, radius), "#DDF3F8", rim=(-1, -3))


@drawing
def dentist_chair():
    yield ground_shadow(190)
    yield solid(slab(18, -70, -8, 3) | slab(80, -22, 0, 11), STEEL, (rows(5, -34, -46), shade(STEEL)))
    yield solid(turned(pillow(-104, -270, -44, -70, 28, 2), -8, (-70, -80)), CORAL)
    yield solid(turned(tooth_shape(-74, -288, 1.7), -8, (-70, -80)), CHINA)
    yield solid(rounded(pillow(-92, -104, 80, -58, 22, 2) | line(30, (66, -82), (104, -44)), 6), CORAL, (rows(8, -68), CREAM))


@drawing
def xray_giraffe():
    """Its pivot is between its legs. The neck bends to the left, over the big screen, whose middle is at (-100, -392)."""
    yield moved(ground_shadow(300), -10, 0)
    for x, colour in ((-70, behind(GIRAFFE)), (96, behind(GIRAFFE)), (-110, GIRAFFE), (56, GIRAFFE)):
        yield solid(pillow(x - 19, -100, x + 19, 0, 10), colour, (below(-24), WALNUT))
    yield flat(line(7, (-140, -170), (-166, -150), (-170, -112)), PATCH), solid(leaf((-170, -122), (-172, -84), 22), WALNUT)
    path = (84, -190), (100, -400), (84, -540), (-10, -612), (-170, -618), (-316, -584)
    yield flat(moved(line(62, *path), 10, -11) & above(-226), PATCH)
    patches = union(*(blossom(x, y, 19, 5) for x, y in ((100, -280), (84, -356), (112, -430), (84, -508), (40, -592), (-52, -612),
                                                       (-136, -630), (-216, -606), (120, -110), (-136, -200))))
    yield flat(line(18, (-100, -290), (-100, -210)), STEEL)
    yield solid(rounded(taper(76, 58, *path) | pillow(-150, -232, 132, -70, 56, 3), 12), GIRAFFE, (patches, PATCH), rim=(-6, -9))
    yield solid(pillow(-244, -518, 44, -266, 34, 3), SEA, rim=(-6, -9))
    yield solid(pillow(-118, -206, 2, -98, 20, 1), SEA)


@drawing(frames=3)
def giraffe_head(frame):
    """About its middle. It wears a lamp on its brow, and winks as it flashes."""
    for side in (-1, 1):
        yield flat(line(12, (side * 20, -40), (side * 27, -78)), PATCH), solid(circle(side * 28, -82, 12), WALNUT)
        yield solid(leaf((side * 44, -26), (side * 104, -46), 36), GIRAFFE), flat(leaf((side * 60, -32), (side * 92, -43), 15), PINK)
    yield solid(ellipse(0, 0, 62, 60), GIRAFFE, (rows(13, -38), PLUM)), solid(ellipse(0, 44, 58, 38), DOUGH)
    yield eye(-27, -4, 0.95, HAPPY if frame else OPEN), eye(27, -4, 0.95, HAPPY if frame == 2 else OPEN)
    yield flat(pair(ellipse(16, 30, 4, 5)), PATCH), smile(0, 50, 17, is_open=frame > 0)
    yield solid(circle(0, -42, 20), STEEL), glowing_if(frame == 1, flat(circle(0, -43, 13), BULB if frame == 1 else GLASS))
    if frame == 1:
        yield typed("Glow", flat(polygon((-12, -40), (12, -40), (60, 330), (-190, 330), radius=8), "#D5FBFF", 0.5),
                    flat(twinkle(0, -43, 52), BULB))


@drawing
def xray_dark():
    """A screen that is off: a tooth asleep."""
    yield flat(slab(125.5, -107.5, 105.5, 22, 2), DARK), flat(tooth_shape(0, 4, 2), SLATE), eyes(0, -10, 40, 0.7, ASLEEP)


def _button(colour, sunk=0):
    return flat(circle(0, 5, 42), shade(colour)), flat(circle(0, sunk - 2, 41), colour), flat(tooth_shape(0, sunk - 2, 1), CHINA)


@drawing
def xray_button():
    return _button(STEEL)


@drawing
def xray_button_light():
    return typed("Glow", flat(ring(0, 1, 49, 7), BULB), _button(CORAL))


@drawing(frames=2)
def tooth_lamp(is_on):
    """It meets the ceiling 1.7 above its pivot."""
    yield flat(line(4, (0, -154), (0, -70)), PLUM), solid(slab(20, -156, -142, 6), SEA)
    yield glowing_if(is_on, solid(tooth_shape(0, -42, 1.6), BULB if is_on else CHINA))
    yield eyes(0, -56, 32, 0.45, OPEN if is_on else ASLEEP), smile(0, -44, 7), cheeks(0, -44, 54, PINK, 0.45)


@drawing
def dentist_cabinet():
    yield ground_shadow(190)
    yield solid(slab(84, -150, 0, 18, 2), SKY, rim=(-6, -9))
    niche = slab(70, -126, -22, 12)
    yield flat(niche, shade(SKY, 2)), flat(niche & moved(niche, 3, 10), shade(SKY))
    yield solid(slab(96, -166, -142, 11), CHINA), flat(ellipse(-22, -160, 44, 5), GLASS)


@drawing
def brushing_poster():
    brush = turned([solid(line(11, (-50, 10), (30, 10)), CORAL), solid(pillow(-52, 14, -16, 30, 4), CHINA)], -14)
    return frame_with(66, 150, CORAL, "#BFE6EE", solid(tooth_shape(0, 18, 1.5), CHINA), eyes(0, 8, 30, 0.45, HAPPY),
                      smile(0, 17, 8, is_open=True), moved(brush, 18, -54), flat(twinkle(-38, -32, 13) | twinkle(40, 36, 11), BUTTER))
