"""Things to sit on. Chairs are seen from the side and face right, as people do."""

from kit import *

from ._joinery import legs

SOFA_COLOUR = "#5FA5A8"
ARMCHAIR_COLOUR = "#F0B455"


@drawing(variants={"red": CORAL, "green": SOFA_COLOUR, "yellow": BUTTER})
def chair(colour):
    yield flat(slab(36, -42, -33, 4), shade(colour))
    yield legs(33, -78, colour, 17)
    yield solid(taper(17, 16, (-35, -80), (-39, -130), (-46, -180)), behind(colour))
    yield solid(turned(pillow(-59, -207, -27, -128, 15, 2), -6, about=(-43, -165)), colour)
    yield solid(slab(49, -90, -66, 11), colour)
    yield flat(heart(-43, -174, 7), CREAM)


@drawing
def high_chair():
    yield flat(slab(44, -56, -46, 4), shade(BIRCH))
    yield legs(28, -126, BIRCH, 17, 24)
    yield solid(turned(pillow(-52, -232, -22, -124, 14, 2), -5, about=(-36, -130)), ROSE)
    yield solid(slab(46, -135, -113), ROSE)


@drawing
def high_chair_front():
    yield solid(line(11, (34, -124), (40, -162)) | line(11, (-36, -160), (40, -162)), BIRCH)
    yield solid(pillow(18, -176, 96, -158, 8), CREAM)


@drawing(variants={"blue": SKY, "orange": ORANGE})
def stool(colour):
    yield flat(slab(32, -36, -27, 4), shade(BIRCH))
    yield legs(25, -66, BIRCH, 16, 11)
    yield solid(slab(45, -81, -53, 14, 2), colour)


@drawing
def toadstool():
    yield solid(tub(20, 29, -44, radius=11), CREAM)
    cap = blob((-54, -42), (-38, -66), (0, -73), (38, -66), (54, -42), (0, -34))
    yield solid(cap, CORAL, (ellipse(-27, -56, 10, 7) | ellipse(6, -62, 8, 5) | ellipse(30, -50, 9, 6), CREAM))


@drawing
def pouffe():
    yield solid(slab(58, -68, 0, 30, 3), PLUM)
    yield flat(pair(line(4, (24, -56), (32, -36), (26, -16))) | line(4, (0, -55), (0, -16)), light(PLUM, 0.25))


def _upholstered(half_width, colour, cushion_edges, back_top):
    yield legs(half_width - 42, -22, WALNUT, 24, 3)
    yield solid(slab(half_width - 24, back_top, -40, 48, 4), shade(colour, 0.35))
    for left, right in zip(cushion_edges, cushion_edges[1:]):
        middle = (left + right) / 2
        yield flat(dots(5, (middle - 26, back_top + 54), (middle + 26, back_top + 54)), shade(colour, 1.6))
        yield solid(pillow(left, -108, right, -58, 18, 3), light(colour, 0.16))
    yield solid(slab(half_width - 30, -64, -14, 12), colour)
    yield _arms(half_width, colour)


def _arms(half_width, colour):
    arm = rounded(circle(half_width - 29, -119, 29) | pillow(half_width - 56, -120, half_width - 5, -12, 18), 8)
    yield solid(pair(arm), colour, rim=(-6, -9))
    yield flat(pair(ring(half_width - 29, -120, 11, 4)), shade(colour, 0.7))


@drawing
def sofa():
    return _upholstered(189, SOFA_COLOUR, (-142, 0, 142), -216)


@drawing
def sofa_front():
    return _arms(189, SOFA_COLOUR)


@drawing
def armchair():
    return _upholstered(117, ARMCHAIR_COLOUR, (-70, 70), -234)


@drawing
def armchair_front():
    return _arms(117, ARMCHAIR_COLOUR)


@drawing
def bench():
    yield solid(pair(line(16, (108, -90), (112, -180))), behind(SEA))
    yield legs(112, -76, SEA, 20)
    yield solid(rounded(slab(146, -190, -156, 14) | ellipse(0, -180, 56, 24), 8) - heart(0, -179, 11), BIRCH)
    yield solid(slab(146, -144, -114, 13), BIRCH)
    yield solid(slab(153, -90, -65, 12), OAK)


@drawing(variants={"red": (CORAL, heart), "yellow": (BUTTER, blossom), "purple": (LILAC, star)})
def cushion(style):
    colour, emblem = style
    yield solid(rounded(slab(36, -66, -2, 14, 3) | pair(dots(8, (31, -60), (31, -8))), 6), colour)
    yield flat(emblem(-1, -36, 15), CREAM)


@drawing(variants={"pink": (ROSE, 270), "blue": (SKY, 180)})
def rug(style):
    colour, half_width = style
    yield solid(ellipse(0, -36, half_width, 36), colour, rim=(0, -4))
    yield flat(ellipse(0, -38, half_width * 0.86, 27), "#FBD9B8")
    yield flat(ellipse(0, -38, half_width * 0.72, 21), colour)
    lying_star = scaled(star(0, 0, 18), 1.3, 0.55)
    yield flat(union(*(moved(lying_star, x * half_width, -38) for x in (-0.4, 0, 0.4))), CREAM)


@drawing
def bath_mat():
    yield flat(pair(union(*(line(5, (80, y), (96 + (y + 30) / 3, y)) for y in (-30, -22, -14, -6)))), CREAM)
    yield solid(tub(82, 94, -36), MINT, (columns(14, -56, -28, 0, 28, 56), light(MINT, 0.5)), rim=(0, -4))


@drawing
def picnic_blanket():
    def lying(x, y):
        return x * (1 + y / 420), y

    down, across = columns(40, *range(-160, 161, 80)), rows(14, -7, -35, -63)
    checks = (down | across, light(CORAL, 0.5)), (down & across, CORAL)
    yield warped(solid(slab(180, -70, 0, 8, 0), CREAM, *checks, rim=(0, -4)), lying)


@drawing
def picnic_roll():
    """The blanket as it is carried, by a strap with a handle."""
    yield flat(line(6, (-17, -40), (-13, -60), (13, -60), (17, -40)), OAK)
    yield solid(slab(52, -46, 0, 20), CREAM, (columns(13, -39, -13, 13, 39), light(CORAL, 0.5)), (rows(11, -23), CORAL))
    yield flat(pair(line(7, (17, -44), (17, -3))), OAK)


@drawing
def fleece():
    tufts = union(*(ellipse(x * 0.96, -30 + y * 0.17, 22, 12) for x, y in around(0, 0, 100, 14)))
    yield solid(rounded(tufts | ellipse(0, -30, 100, 18), 3), CREAM, rim=(-2, -5))
    yield flat(union(*(line(3, (x - 9, y), (x, y + 4), (x + 9, y)) for x, y in ((-72, -34), (58, -40), (78, -26)))), shade(CREAM))
