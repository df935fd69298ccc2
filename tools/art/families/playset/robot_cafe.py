"""What the robot cafe serves, what its guests sit on, and the guard's belongings."""

from kit import *

from ..market._parts import LED, LIME, SCREEN, bolt, cog, face, fruit


@drawing(variants={"strawberry": (0, "#F47C96"), "banana": (1, "#FBDD75"), "kiwi": (2, "#A5D06A"), "blueberry": (3, "#9486D8")})
def cafe_smoothie(flavour):
    kind, colour = flavour
    yield flat(bent_line(6, (4, -66), (9, -86), (22, -90)), SEA)
    yield solid(rounded(dots(12, (-13, -60), (13, -60)) | circle(0, -66, 13), 2), CREAM)
    yield solid(tub(26, 19, -58, radius=6), colour), flat(circle(-0.5, -29, 16), CREAM), moved(scaled(fruit(kind), 0.42), -0.5, -29)


@drawing
def cafe_waffle():
    yield solid(tub(40, 48, -44, radius=11), AMBER)
    yield flat(rounded(tub(34, 41, -38, -9, 4) - columns(6, -20, 0, 20) - rows(5, -24), 2), OAK)
    yield solid(ellipse(2, -39, 15, 8), CREAM), flat(circle(3, -46, 6), CHERRY)


@drawing
def cafe_crumpet():
    yield solid(circle(0, -30, 30), CRUST), flat(circle(-1, -32, 24), DOUGH)
    yield flat(dots(3.2, (-13, -42), (1, -48), (13, -40), (-16, -27), (14, -24), (-4, -17)), CRUST), solid(turned(slab(8, -40, -26, 3), 15, (0, -33)), BUTTER)


@drawing
def cafe_chips():
    yield [solid(line(10, (x / 2, -36), (x, -68 + abs(x) / 2)), BUTTER) for x in (-20, 20, -7, 8)]
    yield solid(tub(25, 17, -44, radius=5) - ellipse(0, -47, 15, 9), CORAL), flat(cog(0, -20, 11) - circle(0, -20, 3), CREAM)


@drawing(variants={"mint": MINT, "rose": PINK})
def cafe_plate(colour):
    yield solid(rounded(tub(50, 30, -17, radius=0) | union(*(pillow(x - 7, -22, x + 7, -12, 2, 0) for x in range(-44, 45, 22))), 2), colour)


@drawing
def cafe_robot_cake():
    yield flat(line(4, (0, -52), (0, -66)), SLATE), solid(circle(0, -69, 7), CHERRY)
    yield solid(slab(25, -56, -22, 11), MINT), face(0, -42, 0.45), solid(tub(27, 20, -26, radius=4), PLUM, (columns(4, -12, 0, 12), LILAC))


@drawing
def cafe_cog_biscuit():
    yield solid(cog(0, -27, 27), CRUST), flat(circle(-0.5, -28, 15), PINK), flat(circle(-0.5, -28, 6), CHERRY)


@drawing
def cafe_rice_ball():
    yield solid(tub(3, 38, -66, radius=15), CHINA), flat(slab(12, -15, 0, 3), PINE), face(0, -28, 0.4)


@drawing
def cafe_syrup():
    yield solid(rounded(slab(21, -54, 0, 12) | tub(3, 10, -80, -50, 0), 2), OAK, (above(-56), CORAL))
    yield flat(circle(-1, -27, 13), CREAM), flat(heart(-1, -27, 8), OAK)


@drawing
def cafe_battery():
    yield solid(slab(10, -80, -66, 3), STEEL), solid(slab(26, -72, 0, 9), LIME, (above(-54), BUTTER))
    yield typed("Glow", flat(bolt(0, -28, 19), CREAM))


@drawing
def cafe_battery_cake():
    yield typed("Glow", flat(bolt(0, -90, 19), ORANGE))
    yield solid(slab(28, -74, -36, 9), PLUM, (above(-64) | dots(6, (-18, -63), (0, -62), (18, -63)), LED))
    yield solid(slab(44, -42, 0, 10), ROSE, (above(-32) | dots(7, *((x, -31) for x in range(-33, 34, 22))), CREAM))
    yield flat(union(*(cog(x, -14, 8, 6) for x in (-24, 0, 24))), BUTTER)


@drawing
def cafe_bolt_bone():
    ends = pair(polygon(*around(26, -18, 19, 6, 30), radius=3))
    yield solid(line(15, (-26, -18), (26, -18)), STEEL, (columns(3, -7, 0, 7), shade(STEEL))), solid(ends, SKY), flat(pair(circle(26, -19, 6)), CREAM)


@drawing
def cafe_oil_can():
    yield solid(ring(27, -26, 12, 7), behind(SEA)), solid(taper(12, 5, (-4, -40), (-14, -60), (-34, -70)), BUTTER)
    yield solid(rounded(ellipse(0, -4, 27, 42) & above(0), 4), SEA), flat(blob((0, -32), (8, -16), (0, -9), (-8, -16)), CREAM)


@drawing(variants={"coral": CORAL, "butter": BUTTER})
def cafe_stool(colour):
    """It stands on a spring."""
    yield flat(bent_line(8, *((16 * (i % 2 * 2 - 1), -16 - 11 * i) for i in range(7))), STEEL)
    yield solid(rounded(ellipse(0, 0, 42, 20) & above(0), 3), PLUM), solid(slab(52, -104, -78, 13, 2), colour)


@drawing
def cafe_table():
    yield solid(slab(10, -86, -10, 4), STEEL), solid(rounded(ellipse(0, 0, 52, 22) & above(0), 3), PLUM)
    yield solid(slab(96, -99, -80, 9) | union(*(pillow(x - 10, -84, x + 10, -70, 4, 0) for x in range(-72, 73, 36))), MINT)


@drawing
def guards_chair():
    yield flat(line(11, (0, -70), (0, -22)) | line(9, (-40, -14), (0, -24), (40, -14)) | line(9, (-30, -76), (-54, -84), (-56, -130)), behind(STEEL))
    yield flat(dots(9, (-42, -9), (42, -9)), SLATE), solid(pillow(-72, -206, -42, -110, 14), CORAL), solid(slab(56, -92, -66, 12), CORAL)


@drawing
def guards_whistle():
    yield flat(ring(22, -40, 10, 4), CORAL)
    yield solid(rounded(circle(10, -19, 19) | pillow(-34, -38, 10, -22, 3), 2), BUTTER), flat(circle(10, -19, 7) | pillow(-10, -38, -2, -32, 1, 0), CRUST)
