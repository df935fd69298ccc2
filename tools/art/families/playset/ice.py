"""What is played with on a rink, and what makes things bob."""

from kit import *

from .devices._faces import face

SNOW = "#FBFCF8"


@drawing
def puck():
    yield solid(slab(29, -22, 0, 10, 1), PLUM)
    yield flat(ellipse(0, -21, 28, 9), LILAC)
    yield flat(scaled(star(0, -21, 13), 1, 0.45, about=(0, -21)), CREAM)


@drawing
def hockey_stick():
    shaft = rounded(line(14, (-46, -170), (-8, -12)) | line(20, (-6, -10), (44, -11)), 3)
    yield solid(shaft, BIRCH, (rows(40, -160), CORAL), (columns(9, 14, 30), CREAM))


@drawing
def ice_cone():
    yield solid(tub(7, 24, -72, -6, 5), ORANGE, (rows(14, -38), CREAM))
    yield solid(slab(33, -11, 0, 5), ORANGE)


@drawing(frames=4)
def snowman(frame):
    """On an island of snow. He ducks, and throws up his arms and his hat: a robin lives under it."""
    sinks, hop = (0, 9, -5, -5)[frame], (0, 0, 32, 54)[frame]
    yield solid(ellipse(0, -16, 92, 26), SNOW, rim=(-3, -9))
    left, right = ((-72, -146), (-86, -176)), ((74, -136), (96, -160))
    if hop:
        left, right = ((-76, -158), (-70, -204)), ((78, -156), (82, -202))
    yield moved(flat(line(7, (-40, -128), *left) | line(7, (40, -128), *right), WALNUT), 0, sinks)
    yield solid(ellipse(0, -64, 58, 48), SNOW)
    yield moved([solid(ellipse(0, -124, 45, 36), SNOW), flat(dots(5, (8, -122), (10, -100), (11, -68)), SLATE)], 0, sinks / 2)
    yield moved(list(_snowmans_head(frame, hop)), 0, sinks)


def _snowmans_head(frame, hop):
    if hop:
        robin = [solid(circle(0, -226, 24), OAK), flat(ellipse(3, -219, 17, 15), CORAL), flat(dots(3.5, (-6, -232), (12, -232)), INK)]
        yield moved([*robin, flat(polygon((-4, -229), (10, -229), (3, -218), radius=1), BUTTER)], 0, 18 - hop / 2)
    yield solid(ellipse(2, -186, 40, 36), SNOW)
    yield solid(rounded(line(15, (-32, -156), (2, -149), (36, -156)) | line(16, (-20, -150), (-28, -112)), 2), CORAL)
    if frame == 0:
        yield flat(ellipse(-8, -191, 4, 5) | ellipse(20, -191, 4, 5) | line(3, (-4, -172), (6, -167), (16, -172)), INK)
    else:
        yield flat(line(3.5, (-14, -188), (-8, -194), (-2, -188)) | line(3.5, (14, -188), (20, -194), (26, -188)), INK)
        yield flat(ellipse(6, -170, 10, 9) & below(-171), "#7A2B46")
    yield flat(dots(6, (-19, -178), (31, -176)), PINK, 0.7)
    yield solid(taper(11, 4, (9, -182), (38, -184)), ORANGE)
    hat = [solid(ellipse(0, -210, 33, 30) & above(-208), SEA), solid(slab(38, -217, -203, 7), CREAM), solid(circle(0, -244, 10), CREAM)]
    yield moved(turned(hat, (0, 0, -10, 8)[frame], (0, -210)), 0, -hop)


@drawing
def speck_chip():
    yield solid(polygon((-9, 5), (0, -10), (10, 0), (2, 9), radius=2), SNOW, rim=(-1, -3))


@drawing
def trampoline():
    yield solid(pair(line(11, (84, -60), (92, -6))), behind(STEEL))
    yield solid(pair(line(12, (140, -60), (152, -6))), STEEL)
    yield solid(slab(172, -104, -46, 29, 3), SEA, (pair(columns(36, 40, 116)), MINT))
    yield flat(ellipse(0, -83, 146, 14), SLATE)
    yield flat(scaled(star(0, -83, 34), 1, 0.3, about=(0, -83)), BUTTER)


@drawing(frames=2)
def rag_star(frame):
    """A soft toy. On frame 1 it throws up its arms and cheers."""
    cheers = frame == 1
    arm = taper(34, 18, (12, -50), (46, -82) if cheers else (46, -42))
    leg = taper(34, 20, (10, -34), (36, -11) if cheers else (22, -10))
    body = rounded(union(circle(0, -48, 28), taper(38, 18, (0, -58), (0, -92)), pair(arm), pair(leg)), 4)
    yield solid(body, BUTTER)
    yield flat(dots(4.5, (-18, -45), (18, -45)), PINK, 0.8)
    yield face(0, -54, is_open=cheers)


_TANK = slab(132, -236, -74, 16, 2)


@drawing
def fish_tank():
    yield ground_shadow(270)
    yield solid(pair(taper(24, 16, (104, -60), (112, -8))), WALNUT)
    yield flat(_TANK, GLASS)
    yield flat(_TANK.buffer(-6) & below(-206), "#8FD4DE")
    for x, height, colour in ((-96, 80, PINE), (-80, 56, LEAF), (92, 66, LEAF), (106, 92, PINE)):
        yield flat(taper(13, 6, (x, -84), (x - 7, -84 - height / 3), (x + 6, -84 - height * 2 / 3), (x, -84 - height)), colour)
    yield flat(_TANK.buffer(-6) & (below(-92) | ellipse(-40, -90, 70, 10) | ellipse(70, -90, 50, 7)), SAND)
    yield solid(slab(142, -80, -54, 10), OAK)


@drawing
def fish_tank_front():
    yield flat(_TANK.buffer(-6) & below(-206), "#6CC6D8", 0.3)
    yield flat(_TANK.buffer(-6) & rows(5, -206), CHINA, 0.9)
    yield flat(line(6, (-114, -186), (-114, -146)), CHINA, 0.7)
    yield solid(slab(138, -244, -229, 7), SEA)
