"""The bathroom's fittings and small things."""

from kit import *

from ._joinery import knob

BATH_COLOUR = "#8FC6DC"


BATH_WATER = "#8ADAE4"
BATH_RIM = slab(196, -184, -98, 40, 2)
BATH_OPENING = slab(178, -174, -113, 28, 1)


def _suds(*balls):
    return solid(rounded(union(*(circle(*ball) for ball in balls)), 2), CHINA, rim=(-1, -4))


@drawing
def bath():
    yield ground_shadow(350)
    yield flat(BATH_RIM, CHINA)
    yield flat(BATH_OPENING, shade(CHINA, 0.5))
    yield flat(BATH_OPENING & below(-163), BATH_WATER)
    yield flat(BATH_OPENING & rows(4, -163), light(BATH_WATER, 0.6))
    yield _suds((-160, -162, 15), (-142, -172, 17), (-122, -164, 13), (-146, -154, 11))
    yield bath_front()


@drawing
def bath_front():
    """With the near half of the water, which covers a sitter's lap."""
    waves = union(*(ellipse(x, -142, 15, 6) for x in range(-168, 169, 28)))
    yield flat(BATH_OPENING & (below(-141) | waves), light(BATH_WATER, 0.45))
    yield flat(BATH_OPENING & moved(below(-141) | waves, 0, 5), BATH_WATER)
    yield solid(pair(taper(30, 17, (112, -34), (122, -16), (134, -8.5))), BUTTER)
    yield solid(slab(180, -260, -20, 76, 3) & below(-128) - BATH_RIM.buffer(-3), BATH_COLOUR, rim=(-7, -10))
    yield flat(ring(-112, -72, 10, 4) | ring(-88, -54, 6, 3.5) | circle(-84, -78, 4), CREAM)
    yield clipped(below(-150) - BATH_OPENING, solid(BATH_RIM, CHINA, rim=(-2, -6)))
    yield _suds((-178, -128, 14), (-162, -116, 13), (-176, -106, 10))


@drawing
def toilet():
    """Seen from the side, facing right like the chairs."""
    yield ground_shadow(130)
    yield solid(pillow(-66, -206, -38, -192, 5), STEEL)
    yield solid(pillow(-80, -188, -24, -76, 14), CHINA, (rows(9, -160), BATH_COLOUR))
    yield solid(pillow(-85, -197, -19, -179), BATH_COLOUR)
    bowl = ellipse(2, -80, 66, 50) & below(-82) | moved(tub(30, 44, -50, radius=0), -8, 0) | pillow(-72, -82, 0, -58)
    yield solid(rounded(bowl, 7), CHINA)
    yield solid(pillow(-30, -90, 72, -77), BATH_COLOUR)


@drawing(frames=5)
def toilet_lid(frame):
    return solid(turned(pillow(-24, -102, 72, -88, 7, 2), (0, -24, -52, -78, -90)[frame], about=(-17, -95)), SKY)


@drawing
def basin():
    yield ground_shadow(90)
    yield solid(rounded(tub(19, 25, -120, radius=0) | slab(38, -16, 0), 6), shade(CHINA, 0.25))
    yield solid(ellipse(0, -152, 70, 54) & below(-152), BATH_COLOUR)
    yield solid(slab(86, -162, -142), CHINA)


@drawing
def potty():
    """A duck, whose head and tail show on both sides of a baby."""
    body = union(ellipse(0, -32, 66, 30), slab(46, -14, 0), taper(34, 12, (-46, -38), (-70, -52), (-80, -74)),
                 taper(32, 26, (54, -36), (80, -60), (82, -92)), circle(84, -104, 22))
    yield solid(ellipse(108, -99, 15, 7.5), ORANGE, rim=(-1, -2))
    yield solid(rounded(body, 5), BUTTER)
    yield solid(ellipse(-4, -55, 46, 9), SKY, rim=(-1, -3))
    yield flat(leaf((8, -24), (-38, -32), 22), AMBER)
    yield flat(ellipse(89, -109, 3.6, 4.6), INK)


@drawing(variants={"red": CORAL, "blue": SKY})
def toothbrush(colour):
    yield solid(pillow(0, -64, 16, -43, 3), CHINA, (rows(3, -57, -50), MINT))
    yield solid(taper(12, 7, (0, -6), (-1, -36), (-1, -63)), colour)
    yield flat(line(3.4, (-1, -12), (-1, -22)), CREAM)


@drawing
def toothpaste():
    yield solid(tub(19, 11, -62, -10, 4), CHINA, (line(13, (-20, -26), (0, -37), (20, -40)), SEA), (above(-55), MINT))
    yield solid(slab(11, -13, 0, 3), CORAL)


@drawing
def soap():
    yield solid(slab(27, -27, 0, 12, 2), PINK)
    yield flat(line(4, (-13, -17), (10, -17)), light(PINK, 0.6))
    yield solid(circle(12, -31, 9) | circle(-1, -29, 6) | circle(23, -43, 4.5), CHINA)


@drawing
def shampoo():
    yield solid(line(6, (0, -54), (0, -68)) | bent_line(7, (6, -69), (-12, -69), (-16, -65)) | slab(9, -59, -48, 3), CREAM)
    yield solid(slab(20, -52, 0, 13, 2), LILAC)
    yield flat(blossom(-1, -27, 11), CREAM)
    yield flat(circle(-1, -27, 3.6), BUTTER)


@drawing
def sponge():
    yield solid(rounded(pair(ellipse(13, -18, 18, 18)), 8), BUTTER)
    yield flat(circle(-15, -22, 4.4) | circle(3, -16, 3) | circle(15, -24, 3.6), shade(BUTTER))


@drawing
def toilet_roll():
    yield solid(line(46, (-10, -23), (10, -23)) | pillow(-6, -9, 42, 0, 3), PINK)
    yield flat(ellipse(-13, -23, 20, 23), CHINA)
    yield flat(ellipse(-13, -23, 7, 8.5), OAK)
    yield flat(dots(2.6, (15, -35), (23, -26), (15, -18)), CREAM)


@drawing
def hairbrush():
    """It lies on its back."""
    tips = [(x, -30) for x in range(-30, 3, 8)]
    yield flat(union(*(line(4, (x * 0.9 - 1, -12), (x, y)) for x, y in tips)), shade(CREAM, 0.6))
    yield flat(dots(3.2, *tips), ROSE)
    yield solid(ellipse(-14, -14, 21, 7), CREAM)
    yield solid(rounded(pillow(-38, -15, 10, 0, 7) | taper(9, 13, (6, -7), (34, -7)), 2), SEA)


@drawing(variants={"pink": ROSE, "green": MINT})
def towel(colour):
    """Folded, so that towels stack."""
    yield solid(slab(38, -30, 0, 13), colour, (columns(5, -22, -12), CREAM))
    yield flat(line(3.4, (2, -16), (36, -15)), shade(colour))


@drawing(name="towel-{}-hung", variants={"pink": ROSE, "green": MINT})
def hung_towel(colour):
    """Over a rail at height 1.05."""
    yield solid(slab(24, -98, 0, 5), colour, (rows(5, -24, -14), CREAM))
    yield flat(line(3.4, (-21, -84), (21, -84)), shade(colour))


@drawing(frames=3)
def hair_dryer(frame):
    """It blows to the right."""
    yield solid(taper(15, 13, (-10, -34), (-16, -6.5)) | pillow(22, -55, 36, -31, 4), PLUM)
    yield solid(taper(36, 20, (-14, -43), (18, -43)), ROSE)
    yield flat(circle(-15, -44, 9), CREAM)
    yield flat(union(*(circle(*polar(-15, -44, 4.5, frame * 40 + blade), 2.6) for blade in (0, 120, 240))), PLUM)
