"""Toys that keep still."""

from kit import *


def _wheel(x, radius=11):
    return [flat(circle(x, -radius, radius), INK), flat(circle(x, -radius, radius * 0.42), CREAM)]


def _face(x, y, spread=9):
    eyes = ellipse(x - spread, y, 2.6, 3.2) | ellipse(x + spread, y, 2.6, 3.2)
    return [flat(dots(3.6, (x - spread - 5, y + 7), (x + spread + 5, y + 7)), PINK), flat(eyes, INK)]


def _sitting_animal(colour):
    yield solid(pair(line(13, (14, -34), (25, -24))), behind(colour))
    yield solid(ellipse(0, -21, 19, 20), colour)
    yield flat(ellipse(0, -19, 10, 11), light(colour, 0.6))
    yield solid(pair(circle(18, -10, 10)), colour)
    yield flat(pair(circle(18, -11, 5)), light(colour, 0.6))
    yield solid(ellipse(0, -52, 25, 20), colour, rim=(-2, -4))
    yield _face(2, -55, 10)


@drawing
def teddy():
    yield solid(pair(circle(19, -68, 10)), OAK)
    yield flat(pair(circle(19, -69, 5)), DOUGH)
    yield _sitting_animal(OAK)
    yield flat(ellipse(2, -46, 9, 7), DOUGH)
    yield flat(ellipse(2, -49, 4, 2.8), INK)
    yield flat(pair(polygon((-2, -32), (12, -39), (12, -25), radius=2)), CORAL)


@drawing
def bunny():
    fur = "#F7E3D6"
    yield solid(ellipse(-11, -82, 8, 21, -8) | ellipse(14, -81, 8, 21, 16), fur)
    yield flat(ellipse(-12, -84, 3.5, 13, -8) | ellipse(14, -83, 3.5, 13, 16), PINK)
    yield _sitting_animal(fur)
    yield flat(heart(2, -49, 4), ROSE)
    yield flat(line(6, (-12, -33), (0, -30), (12, -33)), SEA)


@drawing
def doll():
    skin, hair = "#C38155", "#43304F"
    yield solid(pair(line(9, (7, -20), (8, -6)) | line(8, (10, -42), (23, -30))), skin)
    yield flat(pair(ellipse(9, -4.5, 7, 4.5)), CORAL)
    yield solid(tub(9, 24, -50, -14, 5), BUTTER, (rows(5, -24), CORAL))
    yield solid(pair(circle(21, -77, 9)) | ellipse(0, -67, 22, 19), hair)
    yield solid(rounded(ellipse(0, -62, 20, 17) - pair(ellipse(13, -79, 17, 11, 20)), 1), skin, rim=(-1, -3))
    yield _face(1, -60, 8)
    yield flat(line(2.6, (-2, -54), (1, -52.5), (4, -54)), INK)


@drawing
def dinosaur():
    body = union(ellipse(-4, -27, 27, 19), taper(22, 17, (10, -30), (20, -60)), ellipse(27, -65, 18, 13),
                 taper(22, 7, (-22, -25), (-40, -23), (-51, -36)), line(14, (-17, -20), (-17, -7)), line(14, (10, -20), (10, -7)))
    yield solid(dots(7, (-27, -41), (-15, -47), (-2, -48), (7, -60), (12, -73)), ORANGE)
    yield solid(rounded(body, 3), LEAF)
    yield flat(dots(3.4, (-14, -32), (-3, -35), (-5, -25)), light(LEAF))
    yield flat(ellipse(27, -69, 2.6, 3.2) | line(2.6, (31, -61), (36, -60), (40, -62)), INK)


@drawing
def robot():
    yield flat(line(4, (0, -72), (0, -84)) | pair(line(9, (9, -18), (9, -6)) | line(8, (18, -40), (28, -34), (30, -25))), SLATE)
    yield solid(circle(0, -86, 5) | pair(circle(30, -22, 6) | pillow(2, -9, 20, 0, 4)), CORAL)
    yield solid(slab(20, -47, -14, 7), SKY)
    yield solid(slab(24, -76, -46, 9), SKY)
    yield flat(slab(17, -70, -54, 7), CREAM)
    yield flat(dots(3, (-7, -62), (9, -62)), INK)
    yield flat(heart(0, -32, 8), BUTTER)


@drawing(variants={"red": (CORAL, heart), "blue": (SKY, star), "yellow": (BUTTER, blossom), "green": (LEAF, circle)})
def block(style):
    colour, emblem = style
    yield solid(slab(23, -45, 0, 7), colour)
    yield flat(emblem(-1, -25, 11), CREAM)


@drawing
def block_roof():
    yield solid(polygon((-34, 0), (0, -42), (34, 0), radius=5), PLUM)
    yield flat(circle(-1, -17, 6), CREAM)


@drawing(variants={"red": CORAL, "blue": SKY})
def ball(colour):
    stripe = line(17, (-30, -8), (-4, -26), (12, -62))
    yield solid(circle(0, -29, 29), colour, (stripe, CREAM), (star(13, -24, 8), BUTTER))
    yield shine(colour, (-20, -36), (-17, -43), (-11, -48))


@drawing
def beach_ball():
    def wedge(angle):
        return polygon((-8, -52), polar(-8, -52, 120, angle), polar(-8, -52, 120, angle + 60), radius=0)

    yield solid(circle(0, -40, 40), CREAM, (wedge(10), CORAL), (wedge(130), SEA), (wedge(250), BUTTER))
    yield flat(circle(-8, -52, 8), CHINA)


@drawing(variants={"red": CORAL, "blue": SKY})
def toy_car(colour):
    yield solid(rounded(slab(41, -32, -8, 11) | pillow(-28, -54, 20, -20, 18), 4), colour)
    yield flat(rounded((pillow(-22, -48, 14, -14, 13) & above(-32)) - columns(5, -4), 2), GLASS)
    yield flat(ellipse(36, -23, 4, 5), BUTTER)
    yield [_wheel(x) for x in (-22, 22)]


@drawing
def toy_train():
    yield solid(moved(tub(11, 6, -62, -36, 3), 25, 0), BUTTER)
    yield solid(pillow(-14, -44, 44, -12, 14), SEA, (columns(5, 8), BUTTER))
    yield solid(pillow(-44, -62, -6, -12, 5), CORAL)
    yield flat(pillow(-35, -54, -16, -37, 5), GLASS)
    yield solid(pillow(-49, -69, -1, -58), PLUM)
    yield [_wheel(-25, 14), _wheel(8, 9), _wheel(30, 9)]


@drawing
def toy_boat():
    yield flat(line(5, (0, -20), (0, -80)), WALNUT)
    yield solid(polygon((5, -80), (40, -29), (5, -29), radius=3), CREAM, (rows(8, -46), CORAL))
    yield solid(polygon((-5, -68), (-5, -29), (-30, -29), radius=3), BUTTER)
    yield solid(tub(44, 28, -24, radius=6), SKY)
    yield flat(dots(3.4, (-16, -14), (0, -14), (16, -14)), CREAM)


@drawing
def rocket():
    yield solid(pair(blob((12, -40), (28, -24), (30, -2), (22, -4), (10, -14))) | tub(9, 12, -16, -5, 3), CORAL)
    yield solid(blob((0, -92), (16, -70), (20, -40), (13, -14), (-13, -14), (-20, -40), (-16, -70)), CREAM, (above(-70), CORAL))
    yield flat(circle(0, -49, 11), SEA)
    yield flat(circle(0, -49, 7), GLASS)


@drawing
def ring_tower():
    yield solid(circle(0, -62, 10), CORAL)
    for level, colour in enumerate((PLUM, SKY, LEAF, BUTTER)):
        yield solid(slab(33 - 6 * level, -15 - 13.5 * level, -13.5 * level), colour)


@drawing
def rattle():
    yield solid(ring(0, -10, 7.5, 5) | line(7, (0, -19), (0, -34)), SEA)
    yield solid(circle(0, -46, 17), PINK, (rows(9, -46), CREAM))
    yield flat(dots(2.4, (-9, -46), (0, -46), (9, -46)), SEA)


@drawing(variants={"red": CORAL, "yellow": BUTTER, "blue": SKY})
def balloon(colour):
    yield flat(line(3, (0, -66), (-5, -46), (5, -22), (0, -1.5)), shade(CREAM, 1.5))
    yield flat(tub(3, 9, -74, -61, 2), shade(colour))
    yield solid(blob((0, -154), (28, -143), (36, -114), (22, -83), (0, -70), (-22, -83), (-36, -114), (-28, -143)), colour)
    yield shine(colour, (-24, -120), (-21, -132), (-12, -141), width=7)


@drawing
def feather():
    notches = line(3, (-4, -50), (-16, -59)) | line(3, (6, -32), (17, -41))
    vane = rounded(blob((3, -74), (14, -54), (13, -28), (0, -14), (-12, -30), (-11, -56)) - notches, 1)
    yield grounded(turned([solid(vane, PINK, (above(-58), ROSE)), flat(taper(4, 3, (2, 0), (0, -28), (2, -58)), CREAM)], 62))


@drawing
def rocking_horse():
    """Long enough for its head and its tail to show on both sides of a rider."""
    yield solid(pair(taper(28, 17, (50, -84), (74, -21))), behind(CREAM))
    yield solid(line(16, (-126, -40), (0, -8), (126, -40)), CORAL)
    yield solid(taper(26, 10, (-76, -112), (-108, -104), (-114, -66)) | dots(16, (60, -146), (68, -170), (84, -192)), CORAL)
    body = union(slab(84, -128, -66, 30), taper(46, 38, (60, -106), (92, -168)), taper(48, 36, (96, -172), (132, -152)),
                 leaf((92, -186), (92, -214), 18))
    yield solid(rounded(body, 4), CREAM, (right_of(128) & above(-120), PINK))
    yield solid(pillow(-56, -132, 14, -86, 17), SEA)
    yield flat(ellipse(108, -175, 4.2, 5.4), INK)
    yield flat(dots(5, (-68, -96), (40, -88), (56, -100)), PINK)
