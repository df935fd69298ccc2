"""The cat and the garden's bird."""

from kit import *

from ._joinery import knob


def _cat_head(is_awake):
    ears = pair(polygon((5, -14), (23, -34), (25, -4), radius=0))
    patches = (ellipse(-20, -20, 21, 22), ORANGE), (ellipse(26, -26, 14, 18), SLATE)
    yield solid(rounded(ellipse(0, 0, 27, 21) | ears, 3), CREAM, *patches)
    yield flat(pair(polygon((13, -17), (21, -26), (21, -12), radius=1.5)), PINK)
    if is_awake:
        yield [flat(ellipse(x, -2, 4.5, 6), INK) for x in (-9, 13)]
        yield flat(dots(1.7, (-8, -4), (14, -4)), CHINA)
        yield flat(ellipse(2, 13, 4, 4), "#7A2B46")
    else:
        yield flat(union(*(line(3, (x - 5, -2), (x, 2), (x + 5, -2)) for x in (-10, 14))), INK)
    yield flat(heart(2, 6, 4), ROSE)


@drawing(frames=3)
def cat(frame):
    """Asleep; looking up; miaowing."""
    lift = (0, 8, 14)[frame]
    patches = (ellipse(-36, -42, 20, 19), ORANGE), (ellipse(-6, -52, 12, 13), SLATE)
    yield solid(rounded(ellipse(-8, -18, 44, 32) & above(0), 6), CREAM, *patches)
    yield solid(taper(15, 12, (-44, -14), (-30, -7), (-6, -7 - lift / 2)), ORANGE, (right_of(-12), SLATE))
    yield solid(ellipse(16, -6, 11, 6) | ellipse(40, -6, 11, 6), CREAM)
    yield moved(turned(_cat_head(frame == 2), 8 - lift), 26, -27 - lift)


@drawing
def cat_cushion():
    yield [knob(x, -12, BUTTER, 6) for x in (-56, 56)]
    yield solid(slab(55, -26, 0, 12, 4), PLUM, (rows(4, -13), LILAC))


@drawing(frames=2)
def bird(frame):
    """Still; singing."""
    yield flat(line(3.5, (-4, -12), (-4, -2)) | line(3.5, (6, -12), (6, -2)), WALNUT)
    yield solid(leaf((-10, -24), (-38, -38 - 6 * frame), 14), behind(SKY))
    yield flat(union(*(leaf((18, -37), (33, -37 + gap * frame), 8) for gap in (-6, 5))), ORANGE)
    yield solid(rounded(ellipse(0, -24, 22, 17) | circle(8, -37, 15), 3), SKY, (ellipse(14, -18, 15, 13), CREAM))
    yield solid(leaf((2, -27), (-20, -20 - 20 * frame), 15), behind(SKY))
    yield flat(circle(13, -40, 2.8), INK)
