"""The big aquarium, and the whale on top of it that feeds the fish."""

from kit import *

from ._paws import *

WATER, CABINET = "#8FDCE6", "#F2A35C"
TANK = slab(318, -486, -124, 36, 2)
FOODS = {"star": (star(0, 0, 15), BUTTER), "flower": (blossom(0, 0, 16), ROSE),
         "moon": (rounded(circle(0, 0, 16) - circle(9, -6, 13), 1.5), LILAC)}


@drawing
def aquarium():
    yield ground_shadow(640)
    yield solid(pair(taper(34, 24, (262, -40), (270, -10))), behind(CABINET))
    waves = union(*(circle(x, -112, 38) for x in range(-304, 305, 76)))
    yield solid(slab(322, -126, -26, 16), CABINET, (waves, light(CABINET, 0.45)))
    yield flat(TANK, light(WATER, 0.6))
    far = [flat(below(-452), WATER), flat(below(-300), mix(WATER, SKY, 0.3))]
    far += [flat(union(*(polygon((x, -452), (x + 46, -452), (x - 34, -150), (x - 110, -150)) for x in (-170, 10, 190))), CHINA, 0.13)]
    castle = pillow(150, -280, 250, -130, 8) | pillow(128, -336, 176, -130, 8) | pillow(232, -316, 276, -130, 8)
    far += [solid(castle, light(LILAC)), solid(polygon((120, -332), (152, -392), (184, -332)) | polygon((224, -312), (254, -366), (284, -312)), PINK)]
    far += [flat(pillow(182, -214, 222, -130, 20) | dots(8, (152, -296), (254, -276)), shade(LILAC))]
    coral = union(line(17, (-236, -140), (-240, -260)), line(14, (-238, -200), (-276, -226), (-280, -262)),
                  line(14, (-238, -186), (-200, -206), (-194, -240)))
    far += [solid(coral, light(CORAL, 0.2)), solid(blob((-340, -110), (-300, -166), (-120, -156), (40, -170), (240, -158), (340, -110)), SAND)]
    far += [flat(dots(7, (-170, -146), (-20, -150), (110, -146), (270, -142)), PINK)]
    yield typed("Glow", clipped(TANK, far))


@drawing
def aquarium_front():
    yield flat(TANK & below(-452), WATER, 0.14)
    yield flat(line(12, (-284, -330), (-286, -400), (-262, -430)) | circle(-282, -300, 6), CHINA, 0.7)
    yield solid(TANK.buffer(9) - TANK.buffer(-5), SEA), solid(slab(336, -506, -474, 14), SEA)


@drawing
def weed():
    yield solid(taper(22, 8, (0, 0), (-16, -50), (12, -104), (-6, -168)), PINE), solid(taper(18, 7, (10, 0), (34, -44), (26, -104)), LEAF)


@drawing(frames=3)
def clam(frame):
    ribs = union(*(line(3, (0, -10), polar(0, -10, 46, turn)) for turn in (-50, -18, 18, 50)))
    lid = ellipse(0, -14, 46, (24, 40, 54)[frame]) & above(-14)
    yield solid(lid, behind(PINK), (ribs, ROSE)) if frame else []
    yield solid(circle(0, -24, 14), CHINA) if frame else solid(lid, PINK, (ribs, ROSE))
    yield solid(rounded(ellipse(0, -14, 48, 18) & below(-16), 3), PINK)


@drawing
def whale():
    body = blob((-176, -58), (-140, -142), (-20, -172), (96, -130), (150, -70), (110, 0), (-130, 0))
    tail = taper(70, 26, (110, -50), (184, -74), (204, -128)) | leaf((204, -122), (166, -178), 40) | leaf((204, -122), (256, -160), 40)
    yield solid(rounded(body | tail, 6) & above(0), SKY, (below(-26), CREAM))
    yield shine(SKY, (-140, -118), (-104, -146), width=9), eye(-118, -88, 13), flat(ellipse(-98, -60, 15, 10), PINK)
    yield flat(line(6, (-172, -56), (-146, -46), (-122, -54)), INK)
    yield solid(leaf((-44, -168), (-70, -204), 16) | leaf((-40, -170), (-36, -212), 16) | leaf((-34, -168), (-6, -200), 16), GLASS)


@drawing(variants=FOODS)
def feeder_button(food):
    mark, colour = food
    yield flat(circle(0, 0, 35), CREAM), solid(circle(0, 0, 30), colour), flat(scaled(mark, 1.15), CHINA)


@drawing(variants=FOODS)
def fish_food(food):
    yield flat(*food)
