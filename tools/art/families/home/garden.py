"""What stands in the garden. The pivots are the feet."""

from kit import *

BARK = "#BD8A66"


@drawing
def tree():
    """The bough at the right is level, 5.4 above the foot, and carries the swing."""
    trunk = taper(104, 62, (0, 20), (6, -240), (-4, -560)) | taper(40, 24, (0, -400), (-80, -480), (-130, -590))
    bough = taper(46, 26, (10, -410), (70, -458), (180, -470), (400, -473))
    crown = dots(125, (-190, -660), (190, -715), (-60, -770), (80, -790)) | dots(96, (-50, -630), (70, -670), (330, -720))
    yield ground_shadow(170)
    yield solid(rounded(dots(100, (-270, -640), (250, -680), (400, -730)), 12), "#7DB884", rim=(-6, -16))
    yield solid(rounded((trunk | bough | ellipse(0, 0, 76, 26)) & above(4), 8), BARK, rim=(-12, -7))
    yield flat(line(5, (-16, -90), (-13, -150)) | line(5, (12, -190), (14, -230)), shade(BARK, 0.7))
    yield [solid(leaf((400, -473), tip, 24), "#8FC77E") for tip in ((452, -500), (450, -452))]
    yield solid(rounded(crown, 14), "#94CB80", rim=(-10, -22))
    for x, y in ((-220, -690), (-90, -620), (-60, -770), (90, -700), (220, -770), (330, -700)):
        yield flat(leaf((x, y), (x - 20, y - 22), 15) | leaf((x + 6, y), (x + 24, y - 26), 15), "#B2DB96")


@drawing(frames=2)
def fairy_lights(is_on):
    """Strung from the tree's bough to the pole, whose foot is the pivot."""
    def sag(x):
        return -430 - (x + 300) ** 2 * 0.00095

    yield flat(line(4, *((x, sag(x)) for x in range(-520, 1, 130))), PLUM)
    for x, colour in zip(range(-470, -20, 70), (CORAL, BUTTER, MINT, PINK, SKY, AMBER, LILAC)):
        lampion = ellipse(x, sag(x) + 25, 21, 19)
        middle = ellipse(x, sag(x) + 25, 8, 19), BULB if is_on else light(colour)
        paper = solid(lampion, light(colour, 0.15) if is_on else colour, middle)
        yield [flat(line(12, (x - 2, sag(x) + 4), (x + 2, sag(x) + 4)), PLUM), typed("Glow", paper) if is_on else paper]


@drawing
def pole():
    return [solid(taper(18, 12, (0, -6), (0, -530)), BARK, rim=(-4, 0)), solid(circle(0, -536, 13), BUTTER)]


@drawing
def swing_knots():
    """The pivot is on the ground. Knots and ropes are scenery, so that they stay behind whoever sits on the swing or the bough."""
    yield ground_shadow(110)
    yield solid(pair(pillow(47, -496, 65, -456, 7)), DOUGH)


@drawing
def swing_ropes():
    """The pivot is between the knots, like the swing's."""
    yield flat(pair(line(6, (56, 0), (56, 393))), DOUGH)


@drawing
def swing():
    yield solid(pair(circle(56, 409, 8)), DOUGH)
    yield solid(slab(72, 385, 405, 9), CORAL)


@drawing
def sandpit():
    def frame(inset):
        return polygon((-238 + inset, -122 + inset * 0.7), (238 - inset, -122 + inset * 0.7),
                       (270 - inset, -14), (-270 + inset, -14), radius=8)

    yield solid(frame(0), BIRCH)
    yield flat(frame(20), shade(SAND, 0.5))
    yield flat(frame(20) & below(-98) | ellipse(-110, -92, 84, 30) & above(-80) | ellipse(130, -92, 60, 20), "#FCEBC0")
    yield flat(dots(3, (-190, -50), (-176, -58), (-60, -76), (40, -44), (54, -50), (190, -68), (-110, -106)), "#E6BE80")
    yield solid(slab(276, -24, 2, 9), OAK, (dots(3.5, (-256, -13), (256, -13)), WALNUT))
