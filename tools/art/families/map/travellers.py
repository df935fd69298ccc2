"""What drives, flies and grazes. All look to the right."""

from ._globe import *


def _wheels(*places):
    centres = [(x, -11) for x in places]
    return [flat(dots(14, *centres), INK), flat(dots(6, *centres), DOUGH)]


@map_drawing(variants={"coral": CORAL, "sky": SKY, "plum": LILAC})
def car(colour):
    yield ground_shadow(112)
    yield solid(rounded(pillow(-38, -68, 34, -20, 24) | slab(58, -42, -10, 14, 2), 4), colour)
    yield flat(pillow(-28, -60, 24, -40, 9) - columns(6, -2), GLASS)
    yield typed("Glow", flat(ellipse(52, -29, 5, 6), LAMPLIGHT))
    yield _wheels(-31, 31)


@map_drawing
def bus():
    windows = union(*(pillow(x - 13, -72, x + 13, -48, 6) for x in (-62, -30, 2, 34, 66)))
    yield ground_shadow(170)
    yield solid(slab(88, -84, -10, 18, 2), BUTTER, (rows(7, -36), ORANGE))
    yield flat(windows, GLASS)
    yield lit_at_night(windows)
    yield _wheels(-52, 52)


@map_drawing(variants={"coral": CORAL, "sea": SEA})
def balloon(colour):
    yield flat(pair(line(3, (17, -48), (11, -20))), WALNUT)
    envelope = blob((0, -176), (50, -150), (56, -100), (22, -46), (-22, -46), (-56, -100), (-50, -150))
    yield solid(envelope, colour, (ellipse(0, -110, 21, 72), CREAM))
    yield solid(slab(17, -24, 0, 7), OAK)


@map_drawing(frames=2)
def bird(frame):
    yield solid(leaf((-12, 0), (-42, -10), 14), behind(SKY))
    yield flat(polygon((24, -16), (42, -9), (24, -3), radius=1.5), AMBER)
    yield solid(rounded(ellipse(0, 0, 23, 15) | circle(15, -9, 14), 3), SKY)
    yield solid(leaf((2, -2), (-12, 26 if frame else -34), 19), light(SKY))
    yield flat(circle(19, -12, 3), INK)


@map_drawing
def aeroplane():
    yield solid(leaf((-52, -4), (-72, -40), 24), ROSE)
    yield solid(taper(22, 46, (-58, -6), (36, 0)), CREAM, (right_of(42), ROSE))
    yield flat(dots(5.5, (-16, -7), (3, -7), (22, -7)), SKY)
    yield solid(leaf((10, 6), (-24, 36), 24), ROSE)
    yield flat(ellipse(64, 0, 4, 24), LILAC)


@map_drawing
def sheep():
    yield ground_shadow(74)
    yield flat(pair(line(8, (15, -20), (15, -4))), SLATE)
    yield solid(dots(17, (-22, -32), (-8, -44), (12, -43), (20, -30), (0, -26)), CHINA)
    yield solid(ellipse(36, -42, 14, 16) | ellipse(22, -50, 10, 5, -30), "#7D6A88")
    yield flat(dots(8, (30, -57), (40, -57)), CHINA)
    yield flat(dots(2.4, (35, -43), (44, -43)), CHINA)


@map_drawing
def duck():
    yield flat(ellipse(33, -31, 9, 4.5), ORANGE)
    yield solid(rounded((ellipse(0, -10, 25, 17) | leaf((-10, -12), (-32, -26), 14) | circle(16, -33, 14)) & above(2), 2), BUTTER)
    yield flat(circle(20, -36, 2.8), INK)


@map_drawing
def penguin():
    yield flat(pair(ellipse(12, -3, 11, 5)), ORANGE)
    yield solid(ellipse(0, -40, 27, 37) | pair(leaf((20, -50), (42, -28), 14)), SLATE, (ellipse(4, -34, 19, 28), CHINA))
    yield flat(dots(2.8, (-3, -51), (12, -51)), INK)
    yield flat(ellipse(5, -43, 6, 4), ORANGE)


@map_drawing
def tractor():
    yield ground_shadow(120)
    yield solid(line(7, (36, -50), (36, -72)), SLATE)
    yield solid(pillow(-44, -88, 10, -24, 10) | pillow(-10, -54, 58, -18, 11), SEA)
    yield flat(pillow(-34, -78, 1, -54, 6), GLASS)
    yield solid(pillow(-52, -94, 18, -83, 5), CREAM)
    yield flat(circle(56, -40, 5), BUTTER)
    yield flat(circle(-28, -26, 26) | circle(38, -15, 15), INK)
    yield flat(circle(-28, -26, 13) | circle(38, -15, 7), BUTTER)
