"""The quay with its fish stall and boathouses, and the inside of the inn."""

from ._harbour import *
from ..kit._tiles import accent, paint, tile

ICE = "#DDF3FA"


@drawing
def wall_anchors():
    return tile(240, 240, paint(flat(above(999), "#FBE9CF")), accent(
        flat(rows(3, 0, 60, 120, 180, 240), "#F3DABA"), flat(moved(scaled(anchor_shape(), 0.55), 60, 90), "#EFCFAE"),
        flat(moved(fish_shape(20, 11), 184, 210), "#EFCFAE")))


@drawing
def inn_net():
    """Hangs from the ceiling, with what has got caught in it."""
    net = ellipse(-260, 0, 300, 130) | ellipse(250, 0, 310, 110)
    net &= below(0)
    mesh = union(*(turned(columns(3.5, *range(-900, 900, 40)), turn) for turn in (45, -45)))
    yield flat(net & mesh | (net - moved(net, 0, -7)), "#D8B48A")
    yield [[solid(circle(x, y, 19), colour), shine(colour, (x - 9, y - 3), (x - 3, y - 10))]
           for x, y, colour in ((-470, 92, MINT), (-130, 116, PINK), (90, 92, "#9DBFD6"), (440, 88, MINT))]
    yield solid(star(-300, 74, 28), "#F2B08A"), solid(star(250, 60, 22), "#EBA395")


@drawing(variants={"rose": ("#F3C3BC", "#C9A6C8"), "mint": ("#C4E2D2", "#EBA395"), "butter": ("#F8E2AC", "#9DBFD6")})
def boathouse(colours):
    wall, roof = colours
    yield solid(polygon((-150, 0), (-150, -470), (0, -630), (150, -470), (150, 0), radius=8), wall,
                (columns(4, *range(-120, 150, 40)), shade(wall, 0.3)))
    yield solid(bent_line(30, (-166, -462), (0, -638), (166, -462)), roof)
    for shape in (circle(0, -510, 28), pillow(-104, -420, -36, -330, 10), pillow(36, -420, 104, -330, 10)):
        yield flat(shape.buffer(8), "#FFF6E6"), flat(shape, "#B5CFE0"), typed("GlowNightOnly", flat(shape, "#FFD071"))
    yield flat(columns(5, -70, 70) & below(-422) & above(-328) | rows(5, -376) & pair(pillow(34, -400, 106, -350)), "#FFF6E6")


@drawing
def fish_stall():
    """The ice is at y -150, the shelf at -315, and the hooks at -420."""
    yield solid(slab(232, -470, -120, 8), "#F6E9D6", (columns(4, *range(-200, 230, 50)), "#EBD5BE"))
    yield [solid(line(20, (x, -10), (x, -480)), OAK) for x in (-232, 232)]
    yield solid(pillow(20, -315, 226, -299, 6), OAK), solid(line(10, (-224, -428), (-10, -428)), WALNUT)
    yield [flat(line(5, (x, -428), (x + 4, -406), (x - 3, -397), (x - 11, -404)), SLATE) for x in (-180, -115, -50)]
    yield solid(slab(246, -176, -130, 14) | dots(15, *((x, -174) for x in range(-222, 230, 34))), ICE)
    yield solid(slab(250, -140, 0, 16, 2), SEA, (below(-56) - dots(36, *((x, -66) for x in range(-245, 260, 70))), MINT))
    yield solid(slab(262, -150, -126, 10), CREAM)
    yield [flat(moved(fish_shape(24, 12), x, -84), CREAM) for x in (-130, 10, 150)]
    awning = rounded(tub(226, 280, -560, -474) | dots(31, *((x, -478) for x in range(-248, 249, 62))), 3)
    stripes = union(*(polygon((x * 0.8 - 25, -570), (x * 0.8 + 25, -570), (x + 31, -478), (x + 31, -430), (x - 31, -430),
                              (x - 31, -478), radius=0)
                      for x in range(-248, 249, 124)))
    yield solid(awning, CREAM, (stripes, CORAL))
    yield [solid(line(12, (x, -556), (x, -600)), SLATE) for x in (-50, 60)]


@drawing(frames=3)
def stall_fish(frame):
    """The sign on the stall's roof, which flaps and gulps."""
    tail = turned(polygon((-80, 0), (-190, -66), (-166, 0), (-190, 66), radius=10), (0, -16, 14)[frame], (-90, 0))
    yield solid(tail | blob((-50, -50), (-30, -100), (30, -96), (50, -56)), ORANGE)
    scales = union(*(line(5, (x, y - 14), (x - 10, y), (x, y + 14)) for x, y in ((-60, -12), (-26, -28), (-26, 4), (8, -14))))
    yield solid(ellipse(10, 0, 128, 70), GOLD, (below(30), CREAM), (scales, ORANGE))
    yield bright_eye(84, -18, 13), flat(ellipse(70, 14, 14, 9), PINK)
    yield flat(ellipse(116, 14, 9, 12), MOUTH) if frame else flat(line(5, (100, 14), (112, 21), (126, 13)), INK)
    yield solid(turned(leaf((26, 24), (-24, 50), 28), 14 * frame, (26, 24)), ORANGE)


@drawing(frames=2)
def harbour_lamp(frame):
    """Its lantern is at (70, -470)."""
    yield solid(taper(20, 13, (0, -40), (0, -480)) | line(13, (0, -480), (10, -548), (48, -566), (70, -530)) | tub(14, 28, -70),
                NAVY)
    yield [solid(line(9, (-14, y), (14, y + 3)), ROPE) for y in (-200, -210, -220)]
    yield ships_lantern(70, -470, frame, 1.25)


@drawing(frames=2)
def inn_lantern(frame):
    """It meets the ceiling 170 above its pivot."""
    yield flat(line(6, (0, -170), (0, -60)), WALNUT), ships_lantern(0, 0, frame, 1.25)


@drawing
def dinghy_counter():
    """A rowing boat on trestles; its top is at y -170."""
    yield [solid(moved(tub(14, 28, -70), x, 0), WALNUT) for x in (-100, 100)]
    hull = polygon((-186, -166), (200, -166), (150, -60), (110, -40), (-150, -40), (-176, -80), radius=16)
    yield solid(hull, SKY, (rows(5, -124, -84), shade(SKY, 0.6)), (below(-62), CORAL))
    yield solid(pillow(-194, -172, 210, -150, 10), CREAM), flat(moved(fish_shape(34, 17), 8, -104),
                                                                CREAM), flat(circle(28, -108, 4), NAVY)


@drawing
def oar_shelf():
    yield flat(union(*(line(5, (x, -8), (x, -80)) for x in (-120, 80))), ROPE), flat(dots(7, (-120, -80), (80, -80)), WALNUT)
    yield solid(rounded(line(16, (-160, -8), (100, -8)) | pillow(70, -16, 170, 22, 16), 3), OAK, (columns(12, 126, 148), CORAL))


@drawing
def ships_bell():
    yield solid(circle(0, 0, 20), WALNUT), flat(line(6, (0, 70), (3, 124)), ROPE), solid(circle(3, 128, 9), CORAL)
    yield solid(circle(0, 86, 10), CRUST), solid(rounded(ellipse(0, 70, 34, 62) & above(72) | slab(44, 66, 82, 7), 3), GOLD)
    yield shine(GOLD, (-18, 52), (-16, 36), (-8, 24))


@drawing
def fish_barrel():
    yield flat(ellipse(0, -122, 64, 13), shade(SEA, 2))


@drawing
def fish_barrel_front():
    yield solid(slab(72, -122, 0, 18, 7) - ellipse(0, -126, 62, 12), SEA, (rows(11, -98, -20), STEEL))
    bones = line(5, (-26, 0), (16, 0)) | union(*(line(4, (x, -11), (x, 11)) for x in (-14, -4, 6))) | pair(
        polygon((24, 0), (40, -13), (40, 13), radius=2)) & left_of(0) | (ellipse(16, 0, 22, 15) & right_of(16)) - circle(25, -3, 3)
    yield flat(moved(bones, 0, -60), CREAM)
