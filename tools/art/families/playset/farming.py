"""The farm's tools and what it sells."""

from kit import *


def _hoe():
    return [solid(line(9, (0, -24), (0, -150)), BIRCH), solid(polygon((-6, -34), (30, -30), (34, 0), (-4, -8)), CORAL)]


def _shovel():
    return [solid(line(9, (0, -50), (0, -132)) | ring(0, -142, 11, 7), BIRCH), solid(slab(23, -60, 0, 16), SKY)]


def _shears():
    blades = pair(leaf((-6, -52), (16, 0), 15))
    return [solid(blades, STEEL), solid(pair(line(11, (2, -54), (20, -98))), ORANGE), flat(circle(0, -48, 5), PLUM)]


def _trowel():
    return [solid(leaf((0, -50), (0, 0), 30), STEEL), solid(line(13, (0, -52), (0, -86)), LEAF)]


TOOLS = {"hoe": _hoe, "shovel": _shovel, "shears": _shears, "trowel": _trowel}


@drawing(variants=TOOLS)
def farm(tool):
    return tool()


@drawing
def milk_churn():
    yield solid(pair(ring(32, -76, 10, 6)), behind(STEEL))
    yield solid(slab(34, -74, 0, 10) | tub(20, 34, -96, -66) | slab(25, -108, -92, 6), STEEL, (rows(24, -40), SKY)), flat(blossom(0, -40, 9), CHINA)


@drawing(variants={"oak": OAK, "green": LEAF})
def produce_crate(colour):
    yield solid(slab(62, -58, 0, 5), shade(colour, 1.4)), produce_crate_front(colour)


@drawing(name="produce-crate-{}-front", variants={"oak": OAK, "green": LEAF})
def produce_crate_front(colour):
    yield [solid(slab(66, y - 19, y, 5), colour) for y in (0, -22)]
    yield solid(pair(pillow(52, -46, 68, 0, 4)), light(colour, 0.25))


@drawing
def egg_box():
    yield solid(slab(48, -62, -20, 9), behind(MINT)), egg_box_front()


@drawing
def egg_box_front():
    yield solid(slab(52, -28, -14, 5) | union(*(moved(slab(16, -20, 0, 8), x, 0) for x in (-33, 0, 33))), MINT)


@drawing
def leek():
    yield solid(leaf((0, -40), (-24, -100), 20) | leaf((0, -40), (22, -104), 20) | leaf((0, -40), (0, -110), 18), PINE)
    yield solid(line(21, (0, -11), (0, -54)), CHINA, (above(-42), light(LEAF)))


@drawing
def beetroot():
    yield solid(leaf((0, -44), (-22, -84), 20) | leaf((0, -44), (20, -88), 20), LEAF)
    yield solid(circle(0, -29, 24) | taper(14, 5, (0, -12), (4, -2)), "#B04A7C"), shine("#B04A7C", (-14, -34), (-7, -43))


@drawing
def cabbage():
    yield solid(pair(ellipse(20, -22, 24, 21, -30)), PINE), solid(circle(0, -32, 28), light(LEAF, 0.3), (ring(22, -24, 26, 4), LEAF))


@drawing
def turnip():
    yield solid(leaf((0, -42), (-16, -80), 16) | leaf((0, -42), (18, -78), 16), LEAF)
    yield solid(ellipse(0, -27, 27, 22) | taper(14, 5, (0, -12), (0, -2)), CREAM, (above(-32), LILAC))


@drawing
def prize_marrow():
    yield solid(line(11, (70, -44), (90, -56)), WALNUT)
    yield solid(ellipse(0, -40, 78, 40), PINE, (union(*(line(6, (-70, -40), (0, -40 + bend), (70, -40)) for bend in (-26, 0, 24))), light(LEAF)))
    yield solid(dots(6, *around(-26, -46, 13, 8)) | line(7, (-30, -36), (-34, -14)) | line(7, (-22, -36), (-16, -14)), CHERRY), flat(circle(-26, -47, 9), BUTTER)


@drawing
def feed_pail_heap():
    yield solid(dots(13, (-18, -54), (0, -60), (18, -54)), BUTTER)


@drawing
def feed_pail():
    yield flat(ring(0, -52, 32, 4) & above(-52), SLATE)
    yield solid(tub(36, 28, -54), ORANGE), flat(ellipse(0, -26, 10, 13), CHINA)


@drawing
def trough():
    yield solid(slab(96, -62, -30, 6), shade(OAK, 1.4)), trough_front()


@drawing
def trough_front():
    yield solid(pair(line(15, (66, -24), (78, -7))), WALNUT), solid(tub(104, 88, -50, -14), OAK), flat(heart(0, -32, 10), CREAM)


@drawing
def fleece_bundle():
    yield solid(dots(17, *around(0, -30, 17, 7)), CHINA), flat(line(5, (-30, -30), (0, -25), (30, -30)), ROSE)
