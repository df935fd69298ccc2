"""The stalls, the lamps and the paddock."""

from kit import *

from .._faces import HAPPY, OPEN, eyes, smile
from ..kit._tiles import *
from ._marks import apple, carrot, horseshoe

TIMBER = "#DDA878"
STALLS = {"apple": (MINT, lambda: apple(0, -596, 22)), "star": (AMBER, lambda: solid(star(0, -598, 24), BUTTER)),
          "carrot": (PINK, lambda: carrot(0, -594, 48, 50))}


@drawing
def wall_horseshoes():
    colour = "#F9E6CC"
    marks = horseshoe(50, 55, 18) | horseshoe(150, 165, 18) | blossom(150, 55, 9, 4) | blossom(50, 165, 9, 4)
    return tile(200, 220, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.4))))


@drawing(variants=STALLS)
def stall(style):
    colour, emblem = style
    arch = slab(240, -580, 200, 200, 0) & above(0)
    pale = light(colour, 0.6)
    yield flat(arch, pale), flat(columns(4, *range(-192, 200, 64)) & arch, deeper(pale, 1.4))
    yield flat(arch & below(-200), light(colour, 0.3)), flat(arch & rows(14, -200), CREAM)
    yield solid(arch.buffer(22) - arch & above(0), TIMBER)
    yield solid(circle(0, -598, 46), colour), flat(circle(0, -600, 36), CREAM), emblem()


@drawing
def tack_rack():
    """Boards at heights 1.1, 2.6 and 4.1."""
    yield ground_shadow(330)
    yield solid(slab(164, -500, 0, 16), behind(OAK)), flat(slab(146, -482, -18, 8), "#F4D3A6")
    yield solid(slab(172, -500, 0, 4, 0) & rows(17, -91, -226, -361), OAK)
    yield solid(horseshoe(0, -528, 52), BUTTER)


@drawing(frames=2)
def coach_lamp(is_on):
    """It hangs from the ceiling, 130 above the pivot."""
    yield flat(line(4, (0, -130), (0, -84)), SLATE)
    glass = tub(34, 23, -66, -8)
    yield typed("Glow", flat(glass, LAMPLIGHT), flat(ellipse(0, -34, 10, 16), BULB)) if is_on else flat(glass, GLASS)
    yield solid(tub(10, 44, -92, -62) | slab(26, -12, 0, 5), CORAL)


@drawing
def apple_tree():
    yield ground_shadow(200)
    yield solid(taper(74, 40, (0, -20), (-8, -220), (6, -400)) & above(0) | taper(30, 16, (0, -270), (110, -390)), OAK)
    yield solid(dots(120, (-130, -470), (130, -480), (0, -570), (0, -460)), LEAF, rim=(-10, -20))


@drawing
def tree_swing():
    """Its ropes end in the leaves at the pivot, and its seat is 3.85 below."""
    yield solid(pair(line(7, (62, 0), (62, 356))), BIRCH)
    yield solid(slab(84, 346, 374, 11), CORAL), solid(dots(13, (-62, 360), (62, 360)), BUTTER)


@drawing(frames=2)
def paddock_lamp(is_on):
    yield solid(line(16, (0, -8), (0, -470)) | line(12, (0, -456), (-70, -456)), WALNUT)
    yield moved(clipped(below(-104), coach_lamp(is_on)), -62, -352)


@drawing
def wallow():
    """Wide enough for a horse."""
    mud = "#8A573D"
    yield solid(blob((-236, -34), (-150, -72), (0, -66), (160, -74), (238, -36), (150, -2), (-10, 2), (-160, -2)), mud)
    yield flat(union(line(5, (-170, -46), (-110, -56)), line(5, (90, -20), (160, -26)), ring(20, -40, 9, 4)), light(mud, 0.25))


@drawing
def horseshoe_game():
    """A board with three pegs at y -104, under a clover."""
    yield solid(slab(170, -196, 0, 26, 2), PINE), flat(slab(154, -180, -16, 16), light(PINE, 0.3))
    yield flat(union(*(moved(turned(horseshoe(0, 0, 30), 180), x, -74) for x in (-99, 0, 99))), light(PINE, 0.12))
    yield solid(dots(9, *((x, -106) for x in (-99, 0, 99))), OAK)


@drawing(frames=2)
def horseshoe_star(is_on):
    yield typed("Glow", solid(star(0, 0, 22), LAMPLIGHT)) if is_on else solid(star(0, 0, 22), shade(PINE, 0.5))


@drawing(frames=2)
def clover(is_laughing):
    """It laughs when all three horseshoes hang."""
    yield flat(line(11, (0, 0), (10, 50)), PINE)
    leaves = union(*(turned(heart(0, -36, 36), turn) for turn in (45, 135, 225, 315)))
    yield solid(leaves, LEAF), flat(circle(0, 0, 32), light(LEAF, 0.3))
    yield eyes(0, -6, 30, 0.6, HAPPY if is_laughing else OPEN), smile(0, 8, 11, is_open=is_laughing)
