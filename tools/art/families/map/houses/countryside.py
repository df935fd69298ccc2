"""The countryside's houses."""

from ._house import *


@house(door=(-20, 34, 100, CREAM))
def farm():
    """A red barn with a silo and a hen."""
    yield ground_shadow(310)
    yield moved([walls(slab(38, -236, 0, 6), "#CFC6E2", (rows(6, -60, -120, -180), "#ADA1CB")),
                 solid(rounded(ellipse(0, -232, 45, 46) & above(-230), 5), ROOF_BLUE)], 112, 0)
    eaves = ((-134, -124), (-98, -208), (-20, -250), (58, -208), (94, -124))
    yield walls(polygon((-128, 0), *eaves, (88, 0), radius=5), "#DB5549", (columns(4, *range(-100, 80, 32)), "#C4463F"))
    yield solid(bent_line(18, *eaves), CREAM)
    yield flat(circle(-20, -172, 32), CREAM)
    yield flat(circle(-20, -172, 24), COCOA)
    yield flat(circle(-20, -172, 24) & dots(15, (-36, -158), (-18, -162), (-2, -156)), BUTTER)
    yield window(52, -70, 14, 17, 6)
    yield solid(pillow(-150, -36, -94, 6, 9), SAND, (columns(4, -134, -110), shade(SAND)))
    yield flat(dots(5, (-98, -262), (-91, -264)), CHERRY)
    yield flat(polygon((-106, -254), (-118, -249), (-106, -244), radius=1), AMBER)
    yield solid(ellipse(-84, -234, 21, 15) | circle(-96, -250, 11) | leaf((-76, -234), (-58, -256), 16), CHINA)
    yield flat(circle(-98, -252, 2.2), INK)


@house(door=(66, 27, 92, LEAF))
def stable():
    """A horse looks out under a horseshoe."""
    yield ground_shadow(300)
    yield solid(slab(22, -262, -200, 3), CREAM, (rows(4, -246, -236), shade(CREAM)))
    yield solid(polygon((-36, -256), (0, -290), (36, -256), radius=5), PINE)
    yield walls(gabled(130, -128, -216), OAK, (columns(4, *range(-104, 120, 26)), shade(OAK, 0.6)))
    yield gable_roof(144, -122, -222, PINE, 26)
    yield badge(0, -166, 28, solid(ring(0, -1, 14, 9) - polygon((0, 2), (-13, -26), (13, -26), radius=0), AMBER))
    yield flat(pillow(-106, -122, -14, 0, 8), CREAM)
    yield flat(pillow(-98, -114, -22, -52, 6), COCOA)
    yield solid(pillow(-98, -50, -22, -4, 3), LEAF, (line(6, (-98, -50), (-22, -4)) | line(6, (-98, -4), (-22, -50)), CREAM))
    head = taper(42, 30, (-64, -94), (-42, -56)) | leaf((-74, -104), (-80, -134), 13) | leaf((-56, -106), (-52, -134), 13)
    yield solid(head, CHINA, (circle(-36, -46, 22), PINK))
    yield solid(dots(10, (-66, -114), (-82, -104), (-88, -88), (-88, -72)), AMBER)
    yield flat(circle(-58, -90, 3.6) | dots(2.4, (-44, -52), (-33, -57)), INK)


@house(door=(-70, 26, 86, CORAL))
def food_factory():
    """A saw-tooth roof, and a jar of jam for a tank."""
    yield ground_shadow(300)
    yield solid(moved(tub(17, 23, -286, -130, 4), -98, 0), CREAM, (rows(22, -260, -216), CORAL))
    yield solid(pillow(34, -262, 128, -130, 22), CHERRY, (rows(50, -208), CHINA))
    yield solid(pillow(38, -286, 124, -256, 8), CREAM, (columns(14, 53, 81, 109), ROSE))
    yield solid(blob((81, -192), (66, -212), (81, -220), (96, -212)), CHERRY)
    yield flat(pair(leaf((81, -220), (92, -227), 8), 81), PINE)
    teeth = [(-134, -134), (-134, -186), (-52, -148), (-52, -186), (30, -148), (134, -148)]
    yield walls(polygon((-134, 0), *teeth, (134, 0), radius=3), SKY, (rows(18, -9), ROOF_BLUE))
    yield solid(union(*(bent_line(13, *part) for part in (teeth[1:3], teeth[3:]))), CREAM)
    goods = [flat(rows(9, -44), SLATE), solid(ellipse(6, -58, 20, 12), CRUST),
             solid(polygon((38, -48), (72, -48), (72, -76)), BUTTER), solid(pillow(84, -76, 106, -48, 6), CHERRY)]
    yield shop_window(-22, -112, 112, -36, goods)


@house(door=(-34, 28, 88, SEA))
def lost_property():
    """A barn so full that things stick out of it."""
    yield ground_shadow(250)
    umbrella = [flat(line(5, (0, 0), (0, -70)), WALNUT),
                solid(rounded(ellipse(0, -56, 42, 32) & above(-56), 3), CORAL, (ellipse(0, -56, 15, 34), CREAM))]
    yield moved(turned(umbrella, 28), 52, -140)
    yield walls(rounded(ellipse(0, -70, 108, 122) & above(0), 5), LILAC, (columns(4, *range(-81, 90, 27)), shade(LILAC, 0.5)))
    yield solid(rounded((ellipse(0, -70, 120, 134) - ellipse(0, -66, 100, 116)) & above(-62), 6), BUTTER)
    teddy = [solid(dots(8, (-15, -152), (15, -152)) | circle(0, -137, 19), OAK, (ellipse(2, -130, 8, 6), DOUGH)),
             flat(dots(2.4, (-6, -140), (9, -140), (2, -132)), INK)]
    yield shop_window(-28, -166, 28, -118, teddy)
    yield solid(pillow(26, -42, 112, 4, 7), WALNUT, (columns(7, 46, 92), DOUGH))
    yield solid(pillow(36, -76, 88, -42, 6), SEA, (columns(7, 62), CREAM))
    yield solid(circle(100, -56, 15), CORAL, (rows(8, -57), CREAM))
