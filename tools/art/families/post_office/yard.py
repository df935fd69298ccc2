"""The post van, the pillar box and the lamp in the yard."""

from kit import *

from ..playset._joinery import hollow
from ..playset._trimmings import *

VAN = "#F7C548"
HOLD = pillow(-268, -308, -36, -96, 14, 0)


@drawing
def van():
    """It faces right. The driver sits at 1.4; the hold has boards at 1.07 and 2.25, and the roof is at 3.85."""
    yield solid(pillow(-16, -236, 30, -110, 18), CORAL), solid(pillow(0, -128, 130, -96, 12), CORAL)
    yield flat(line(9, (190, -160), (160, -206)), SLATE), flat(line(11, (146, -194), (172, -222)), INK)
    yield flat(polygon((204, -170), (190, -286), (214, -286), (262, -170), radius=8), GLASS, 0.75), solid(line(11, (204, -172), (190, -286)), STEEL, rim=(-2, -1))
    shell = rounded(pillow(-300, -346, -4, -44, 34, 2) | pillow(-40, -104, 200, -44, 6, 0) | pillow(150, -184, 322, -44, 52, 2), 10)
    yield solid(shell, VAN, (rows(16, -76), CORAL), rim=(-7, -9)), hollow(HOLD, DOUGH, -202, shelf_colour=OAK)
    yield solid(pillow(-316, -62, -270, -38, 10) | pillow(280, -62, 338, -38, 10), STEEL)
    yield flat(ellipse(280, -136, 23, 26), CHINA), flat(ellipse(286, -134, 12, 15), INK), flat(circle(290, -140, 4.5), CHINA)
    yield flat(line(6, (270, -98), (294, -88), (316, -98)), INK), flat(ellipse(244, -108, 14, 9), "#F78F94")
    for x in (-190, 196):
        yield flat(circle(x, -46, 46), INK), solid(circle(x, -46, 24), CREAM), flat(circle(x, -47, 9), CORAL)


@drawing(frames=5)
def van_door(frame):
    """A shutter, which rolls up."""
    lift = (0, 50, 110, 165, 190)[frame]
    shutter = [flat(HOLD.buffer(3), SKY), flat(rows(3, *range(-282, -100, 27)), behind(SKY)), moved(list(envelope(CHINA, CORAL, 66, 92)), -152, -164),
               flat(line(9, (-176, -108), (-128, -108)), CREAM)]
    yield clipped(HOLD.buffer(3) & above(-93 - lift), moved(shutter, 0, -lift))


def _pillar_front():
    body = slab(66, -226, -20, 14)
    yield solid(body - slab(48, -74, 0, 16), CHERRY, rim=(-8, -3)), solid(pair(pillow(46, -26, 78, 0, 7)), NAVY)
    yield small_face(2, -176, 1.7), flat(moved(post_horn_shape(0.62), 0, -112), BUTTER)
    yield solid(slab(72, -234, -218, 7), GOLD, rim=(-1, -4))


@drawing
def pillar_box():
    """What is posted under its hat, at 2.6, drops out between its feet."""
    yield ground_shadow(160), flat(slab(60, -280, -6, 8), shade(CHERRY, 3)), solid(pair(pillow(52, -280, 66, -220, 3)), CHERRY, rim=(-2, -1))
    yield solid(rounded(ellipse(0, -278, 84, 50) & above(-272), 7) | circle(0, -332, 11), CHERRY), shine(CHERRY, (-52, -298), (-36, -311), (-16, -316), width=7)
    yield _pillar_front()


@drawing
def pillar_box_front():
    return _pillar_front()


@drawing(frames=2)
def yard_lamp(frame):
    """Its light is at 5.1, with a basket of flowers under it."""
    yield ground_shadow(80), solid(line(15, (0, -10), (0, -420)) | tub(14, 28, -70) | line(8, (0, -350), (56, -350)), SEA, rim=(-4, -2))
    yield glow(frame, tub(40, 26, -496, -424), LAMPLIGHT, GLASS), glow(frame, circle(0, -456, 15), BULB, CHINA)
    yield solid(polygon((-54, -490), (0, -532), (54, -490), radius=6) | circle(0, -534, 9) | slab(32, -430, -416, 6), SEA)
    yield flat(bent_line(3, (30, -300), (52, -348), (74, -300)), SLATE), solid(dots(14, (34, -304), (70, -304), (52, -310)), LEAF)
    yield flat(blossom(38, -310, 10) | blossom(66, -314, 10), PINK), solid(ellipse(52, -298, 30, 26) & below(-298), OAK)


@drawing
def airship():
    """It brings a parcel. The pivot is the middle of its hull."""
    yield flat(bent_line(3, (-44, 40), (-6, 96), (40, 40)), SLATE)
    yield solid(slab(26, 92, 132, 5), BIRCH, (columns(4, -6) | rows(4, 112), CREAM))
    yield solid(polygon((-96, 0), (-158, -54), (-146, 0), (-158, 54), radius=8), SKY)
    yield solid(ellipse(0, 0, 132, 58), CORAL, (ellipse(0, 0, 140, 34), CREAM))
    yield small_face(70, -6, 1.2), flat(moved(post_horn_shape(0.6), -40, 3), SKY)
