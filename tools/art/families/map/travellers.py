"""What flies, swims and grazes. All look to the right."""

from ._globe import *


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
def fox():
    yield ground_shadow(70)
    yield solid(leaf((-10, -10), (-58, -48), 26), ORANGE, (circle(-58, -48, 20), CREAM))
    yield solid(blob((-22, 0), (-14, -36), (8, -44), (20, 0)), ORANGE, (ellipse(10, -22, 9, 16), CREAM))
    head = ellipse(8, -52, 21, 17) | polygon((-12, -56), (-10, -82), (6, -66)) | polygon((10, -66), (26, -82), (28, -54))
    yield solid(head | leaf((10, -48), (38, -46), 14), ORANGE, (ellipse(16, -38, 26, 9), CREAM))
    yield flat(dots(2.8, (5, -54), (20, -54)) | circle(37, -47, 3.5), INK)


@map_drawing
def crab():
    yield flat(pair(line(4, (12, -8), (26, -2)) | line(4, (14, -16), (27, -24)) | line(3, (6, -20), (7, -32))), CORAL)
    yield solid(ellipse(0, -13, 20, 13) | pair(circle(29, -30, 9) - leaf((29, -30), (32, -46), 7)), CORAL)
    yield flat(pair(circle(7, -33, 3.2)), INK)


@map_drawing
def skier():
    yield flat(line(4, (-24, -4), (14, 6), (28, 3)), BUTTER)
    yield solid(bent_line(11, (-2, -4), (4, -14), (-4, -22), (4, -34)), SEA)
    yield solid(circle(8, -44, 10), "#F6C29C", (above(-46), CORAL))
    yield flat(line(3, (8, -28), (-22, -18)), SLATE)
