"""Bread, sweets and groceries."""

from kit import *


@drawing
def bread():
    yield solid(blob((-54, -18), (-44, -44), (0, -54), (46, -44), (54, -18), (40, -2), (-40, -2)), CRUST)
    yield flat(union(*(line(7, (x - 6, -42), (x + 5, -29)) for x in (-25, 0, 25))), DOUGH)


@drawing
def croissant():
    yield solid(pair(taper(24, 10, (22, -21), (34, -14), (35, -5))), behind(CRUST))
    yield solid(pair(ellipse(18, -23, 13, 17, 25)), CRUST)
    yield solid(ellipse(0, -26, 14, 19), light(CRUST, 0.2))
    yield shine(CRUST, (-5, -31), (-2, -38), width=4)


@drawing
def sandwich():
    yield solid(slab(38, -14, 0, 6), CRUST)
    yield solid(pair(pillow(1, -22, 35, -12)), CHERRY)
    yield flat(slab(39, -27, -21, 2, 0) | polygon((-4, -24), (26, -24), (11, -11), radius=2), BUTTER)
    yield solid(dots(7, *((x, -30) for x in range(-35, 36, 10))), LEAF)
    yield solid(slab(38, -48, -31, 8), CRUST)
    yield flat(line(4, (-26, -42), (-6, -43)), DOUGH)


@drawing
def cheese():
    yield flat(polygon((-36, -28), (14, -52), (36, -36), (30, -20)), light(BUTTER))
    yield solid(polygon((-36, -30), (36, -38), (36, 0), (-36, 0)) - circle(-37, -15, 7), BUTTER)
    yield flat(circle(-13, -19, 5) | circle(17, -24, 6.5) | circle(3, -12, 3), shade(BUTTER, 0.8))


@drawing
def egg():
    yield solid(blob((0, -52), (15, -41), (21, -19), (12, -3), (0, 0), (-12, -3), (-21, -19), (-15, -41)), "#F7CFA0")
    yield flat(dots(2.2, (7, -30), (11, -21), (2, -19)), CRUST), flat(line(4, (-11, -29), (-6, -40)), CREAM)


@drawing
def fried_egg():
    yield solid(blob((-34, -8), (-20, -19), (6, -20), (30, -15), (33, -5), (8, 0), (-20, -1)), CHINA)
    yield solid(rounded(ellipse(-1, -14, 15, 14) & above(-8), 4), "#F9B83C")
    yield flat(circle(-6, -21, 2.6), CREAM)


@drawing
def sausage():
    yield flat(pair(polygon((30, -22), (37, -37), (45, -27), radius=2)), shade("#D9745A"))
    yield solid(line(21, (-26, -18), (0, -10.5), (26, -18)), "#D9745A")
    yield flat(line(3.5, (-20, -19), (-10, -12), (0, -17), (10, -12), (20, -19)), BUTTER)


@drawing
def fish():
    yield solid(polygon((-16, -20), (-46, -38), (-41, -20), (-46, -2)) | ellipse(2, -38, 14, 8, 15), behind(SKY))
    yield solid(ellipse(9, -20, 33, 20), SKY, (ellipse(12, 0, 34, 14), GLASS))
    yield flat(leaf((10, -19), (-4, -22), 9), shade(SKY))
    yield flat(ellipse(27, -24, 3, 3.6), INK)


@drawing
def pizza():
    yield solid(polygon((-27, -54), (27, -54), (0, 5), radius=5), BUTTER)
    yield flat(dots(5.5, (-9, -42), (2, -23), (10, -39)), CHERRY)
    yield solid(line(13, (-25, -54), (0, -59), (25, -54)), CRUST)


@drawing
def milk():
    yield flat(slab(20, -81, -70, 3, 0), shade(SKY))
    yield solid(slab(24, -60, 0, 5), CHINA, (below(-16), SKY))
    yield solid(tub(20, 25, -74, -54, 3), SKY)
    yield flat(rounded(circle(-1, -31, 9) | polygon((-9, -35), (-1, -51), (7, -35), radius=0), 1.5), SKY)


@drawing
def cereal():
    yield solid(slab(29, -81, 0, 5), ORANGE)
    yield flat(line(7, (-16, -68), (13, -68)), CREAM)
    yield flat(union(*(ring(x, y, 5, 4) for x, y in ((-12, -41), (9, -41), (-2, -50)))), BUTTER)
    yield solid(rounded(ellipse(-1, -37, 21, 22) & below(-37), 2), CREAM)


@drawing(variants={"jam": "#D9475A", "honey": "#F4B13F"}, name="{}-jar")
def jar(colour):
    yield solid(slab(23, -48, 0, 12, 2), colour)
    yield flat(ellipse(-1, -23, 13, 11), CREAM)
    yield flat(heart(-1, -23, 6.5), colour)
    yield solid(slab(20, -58, -46, 4) | dots(5.5, *((x, -45) for x in range(-20, 21, 10))), CREAM, (columns(6, -12, 0, 12), SEA))


@drawing
def cookie():
    yield solid(rounded(circle(0, -24, 24) - dots(8, (20, -40), (11, -46)), 1.5), CRUST)
    yield flat(dots(3.6, (-10, -32), (7, -25), (-7, -16)), COCOA)


@drawing
def doughnut():
    yield solid(ellipse(0, -26, 30, 26) - ellipse(0, -29, 8, 6), CRUST)
    yield solid(rounded(scaled(blossom(0, -30, 26, 8), 1.05, 0.85, about=(0, -30)), 3) - ellipse(0, -29, 11, 9), PINK)
    yield flat(line(3.4, (-19, -33), (-16, -38)) | line(3.4, (8, -44), (13, -41)), CREAM)
    yield flat(line(3.4, (-7, -44), (-3, -45)) | line(3.4, (17, -31), (18, -27)), SEA)


@drawing
def cupcake():
    yield solid(tub(23, 16, -26, radius=4), SEA, (columns(4, -10, 0, 10), MINT))
    yield solid(rounded(slab(27, -38, -22) | slab(19, -49, -32), 2), PINK)
    yield solid(circle(0, -53, 7.5), CHERRY)


@drawing
def ice_cream():
    yield solid(polygon((-18, -40), (18, -40), (0, 7)), BIRCH)
    yield flat(line(3, (-8, -28), (3, -20)) | line(3, (6, -30), (-3, -19)), shade(BIRCH))
    yield solid(circle(0, -68, 16), MINT)
    yield solid(ellipse(0, -48, 20, 14) | dots(7, (-15, -39), (0, -37), (15, -39)), PINK)
    yield flat(circle(-6, -74, 3.4), CREAM)


@drawing
def lollipop():
    swirl = line(4.5, *(polar(0, -50, 1 + step * 0.95, step * 40) for step in range(15)))
    yield solid(line(6, (0, -3), (0, -36)), CREAM)
    yield solid(circle(0, -50, 20), ROSE, (swirl, CREAM))


def _sponge(left, right):
    """Cake from one cut to the next, seen from the side."""
    body = pillow(left, -54, right, 0, 5)
    drips = above(-44) | dots(8, *((x, -44) for x in range(-40, 41, 16)))
    return solid(body, DOUGH, (rows(8, -23), ROSE), (drips, PINK))


@drawing(frames=5)
def cake(frame):
    """It loses a slice with each frame, until crumbs are left on its biscuit base."""
    slices = 4 - frame
    if slices:
        yield moved(_sponge(-42, -42 + 21 * slices), 0, -9)
    for index in range(slices):
        yield solid(circle(-31.5 + 21 * index, -68, 8), CHERRY)
    if frame:
        yield flat(dots(3.2, *((x, -12) for x in (36, 28, 10, -16)[:frame + 1])), DOUGH)
    yield solid(slab(50, -13, 0, 5), CRUST, (dots(2.4, *((x, -6) for x in range(-36, 37, 18))), shade(CRUST)))


@drawing
def cake_slice():
    yield scaled(_sponge(-24, 24), 1, 0.8)
    yield solid(circle(0, -48, 8), CHERRY)


@drawing
def pie():
    yield solid(ellipse(0, -24, 40, 21), CRUST)
    yield flat(union(*(line(4.5, (x, -38), (x * 1.3, -32)) for x in (-13, 0, 13))), "#B8455A")
    yield solid(tub(44, 35, -22, radius=5), SEA)
    yield solid(dots(6.5, *((x, -22) for x in range(-40, 41, 10))), DOUGH)


@drawing
def juice_box():
    yield flat(bent_line(4.5, (7, -48), (8, -63), (19, -66)), CORAL)
    yield solid(slab(19, -52, 0, 4), LEAF)
    yield flat(circle(-1, -26, 11), CREAM)
    yield flat(circle(-1, -26, 7.5), ORANGE)


@drawing
def flask():
    yield solid(slab(18, -64, 0, 8), CORAL, (rows(6, -42, -22), CREAM))
    yield solid(ring(17, -69, 6, 4.5) | tub(14, 19, -82, -59, 5), CREAM)
