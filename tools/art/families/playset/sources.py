"""Jars, boxes and machines that hand things out, and what they give."""

from kit import *

from ._cookery import CHOCOLATE, swirl

COOKIES = ((-12, -17), (12, -18), (0, -32), (-12, -44), (12, -46))


def _cookie_jar(count):
    yield solid(slab(31, -64, 0, 16, 2), GLASS)
    for x, y in COOKIES[:count]:
        yield solid(circle(x, y, 12), CRUST)
        yield flat(dots(2.2, (x - 5, y - 3), (x + 4, y - 5), (x + 1, y + 3)), COCOA)
    yield solid(slab(26, -71, -59) | circle(0, -74, 7), CORAL)


@drawing(frames=len(COOKIES))
def cookie_jar(frame):
    return _cookie_jar(frame + 1)


@drawing
def cookie_jar_empty():
    return [_cookie_jar(0), flat(dots(2.2, (-10, -11), (2, -9), (11, -12)), CRUST)]


@drawing
def cereal_rings():
    for x, y in ((-18, -11), (18, -11), (0, -12), (-10, -26), (10, -27), (0, -38)):
        yield solid(ring(x, y, 7.5, 7), BUTTER if x else AMBER, rim=(-1, -2))


@drawing(frames=4)
def coconut(frame):
    """Each tap lengthens the crack."""
    yield solid(ellipse(0, -36, 38, 36), WALNUT)
    yield flat(dots(4, (-10, -52), (4, -55), (-2, -43)), COCOA)
    crack = ((-35, -26), (-22, -20), (-12, -31), (0, -20), (11, -31), (22, -21), (35, -29))
    if frame > 0:
        yield flat(bent_line(2.5 + frame, *crack[:1 + 2 * frame]), CREAM)


@drawing
def coconut_half():
    yield solid(ellipse(0, -30, 33, 30) & below(-30), WALNUT)
    yield flat(ellipse(0, -30, 33, 10), COCOA)
    yield flat(ellipse(0, -30, 28, 7.5), CHINA)


@drawing
def lucky_dip():
    parcels = ((-26, -78, ROSE), (24, -82, SKY), (0, -72, BUTTER))
    yield [solid(moved(slab(17, -40, 0, 5), x, y), colour) for x, y, colour in parcels]
    yield solid(tub(58, 48, -88, radius=12), PLUM, (columns(14, -32, 0, 32), LILAC))
    yield solid(slab(63, -98, -80), BUTTER)
    yield solid(circle(0, -42, 23), CREAM)
    yield flat(star(-1, -43, 16), CORAL)


@drawing
def ball_machine():
    yield ground_shadow(170)
    yield solid(tub(62, 24, -300, -250), BUTTER)
    yield solid(pillow(40, -78, 112, -30, 14), behind(CORAL))
    yield solid(tub(52, 72, -124, radius=14), CORAL)
    yield solid(circle(0, -184, 76), GLASS)
    yield solid(slab(62, -132, -110), BUTTER)
    yield flat(line(7, (-54, -196), (-44, -222), (-26, -238)), CHINA)
    yield solid(circle(0, -62, 26), CREAM)
    yield solid(turned(slab(19, -68, -56, 5), 30, about=(0, -62)), SEA)


BALLS = {"red": CORAL, "yellow": BUTTER, "green": LEAF}


@drawing(variants=BALLS)
def bouncy_ball(colour):
    yield solid(circle(0, -24, 24), colour, (star(-2, -25, 14), CREAM))


FLAVOURS = {"strawberry": PINK, "vanilla": DOUGH, "mint": MINT}


@drawing(variants=FLAVOURS)
def soft_ice(colour):
    yield solid(polygon((-17, -38), (17, -38), (0, 7)), BIRCH, (rows(3, -27, -15), shade(BIRCH)))
    yield swirl(0, -36, 22, colour)


@drawing
def ice_cream_machine():
    yield ground_shadow(230)
    yield moved(scaled(swirl(0, 0, 22, CHINA), 2), 0, -312)
    yield solid(slab(112, -316, 0, 26, 2), MINT, rim=(-7, -9))
    yield flat(slab(92, -206, -96, 14), shade(MINT, 1.4))
    yield solid(slab(120, -104, -84), CREAM)
    yield flat(dots(7, (-56, -46), (0, -46), (56, -46)), CREAM)


@drawing(frames=len(FLAVOURS))
def ice_cream_outlet(frame):
    """The window shows the flavour."""
    yield solid(tub(15, 8, -22, radius=3), STEEL)
    yield solid(circle(0, -50, 33), CREAM)
    yield solid(circle(0, -50, 24), list(FLAVOURS.values())[frame] if frame < 2 else SEA)


@drawing
def flavour_button():
    yield solid(circle(0, -20, 20), CORAL)
    yield flat(dots(4.5, *around(-1, -21, 8, 3)), CREAM)


@drawing(frames=2)
def paper_cup(is_stacked):
    """In a stack only its rim shows."""
    yield solid(tub(24, 17, -56, radius=5), CHINA, (rows(12, -26), SKY if not is_stacked else light(SKY)))
    yield flat(ellipse(0, -55, 26, 8), CREAM)
    yield flat(ellipse(0, -55, 21, 5), shade(CREAM, 1.6))


@drawing
def paper_cup_front():
    """Ends above the stripe, whose colour differs in a stack."""
    return clipped((below(-55) & above(-33)) - ellipse(0, -55, 21, 5), paper_cup(False))


@drawing
def paper_cup_liquid():
    yield flat(ellipse(0, -55, 21, 5), TINTABLE)


@drawing(frames=5)
def cup_tube(frame):
    """From full to empty. The pivot is its lower end."""
    yield solid(slab(33, -170, 0, 12), GLASS)
    yield [solid(tub(24, 22, -44 - 28 * i, -18 - 28 * i, 4), CHINA) for i in reversed(range(4 - frame))]
    yield solid(slab(37, -180, -160), CORAL)
    yield solid(slab(37, -24, 0), CORAL)


@drawing
def doughnut_chute():
    yield solid(slab(54, -150, -6, 20), PINK)
    yield solid(ring(0, -92, 24, 20), CRUST)
    yield flat(ring(0, -94, 24, 14), CHOCOLATE)
    yield solid(tub(46, 38, -26, radius=6), STEEL)


def _straw(x, y, turn):
    return turned(line(4, (x - 12, y), (x + 12, y)), turn, about=(x, y))


@drawing
def hay_pile():
    heap = rounded(ellipse(0, 0, 92, 122) & above(0) | dots(18, (-60, -84), (-22, -112), (26, -110), (62, -80)), 6)
    yield solid(heap, SAND)
    yield flat(_straw(-44, -72, 60) | _straw(4, -92, -20) | _straw(44, -64, -55) | _straw(-8, -52, 25), CRUST)


@drawing
def hay_rack():
    """It stands before the pile, which sinks behind it."""
    yield solid(slab(104, -128, 0, 12), OAK, (rows(4, -44, -86), shade(OAK)))
    yield [solid(moved(slab(10, -138, 0, 6), x, 0), WALNUT) for x in (-96, 96)]


@drawing
def hay():
    stalks = [line(9, (x * 1.3 - 34 * side, -8 - abs(x)), (x + 34 * side, -34 + x)) for x in (-8, 0, 8) for side in (-1, 1)]
    yield solid(union(*stalks), SAND)
    yield solid(slab(6, -36, -8, 3), CORAL)
