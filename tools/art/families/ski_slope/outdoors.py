"""The animals, machines and lamps in the snow."""

from kit import *

from ..playset._snow import *
from ..playset._trimmings import glow, small_face
from ._mountain import fir_tiers

FUR, WATER = "#B9785A", "#5C8FD0"


def _eye(x, y, is_open):
    return [flat(ellipse(x, y, 7, 9), INK), flat(circle(x + 2, y - 3, 2.6), CHINA)] if is_open else flat(
        line(4, (x - 9, y), (x, y + 6), (x + 9, y)), INK)


@drawing(frames=4)
def mammoth(frame):
    """Asleep in its cave; then it wakes, lifts its trunk and trumpets."""
    cave = blob((-190, 0), (-180, -150), (-100, -262), (10, -250), (130, -170), (196, -70), (196, 0), (0, 6)) & above(0)
    yield solid(cave.buffer(20) & above(4), "#B9B2DA", rim=(-8, -2)), flat(cave, "#7F78B8"), snow_on(cave.buffer(20), 20)
    yield icicles(-238, (-112, 40), (-84, 24)), icicles(-196, (92, 26))
    yield solid(rounded(ellipse(-60, -62, 104, 78) & above(-14) | dots(19, *((x, -18) for x in range(-140, 30, 28))), 5),
                behind(FUR))
    blanket = ellipse(-60, -62, 108, 83) & ellipse(-74, -136, 74, 84)
    yield solid(rounded(blanket, 6), SEA, (ellipse(-74, -136, 66, 75) - ellipse(-74, -136, 60, 68) | flake(-80, -104, 20), CREAM))
    yield solid(line(44, (10, -22), (56, -22)), FUR), flat(dots(7, (68, -28), (70, -13)), CREAM)
    lift = (0, 10, 20, 22)[frame]
    trunk = (((84, -84), (122, -56), (132, -22), (164, -16)), ((84, -84), (126, -62), (154, -46), (172, -60)),
             ((84, -84), (130, -72), (156, -98), (150, -132)), ((84, -84), (132, -76), (160, -108), (168, -146)))[frame]
    head = [solid(circle(44, -108, 62) | dots(17, (20, -168), (44, -174), (66, -166)) | taper(46, 24, *trunk), FUR),
            solid(ellipse(-16, -106, 32, 44, 10), behind(FUR)), flat(ellipse(-14, -104, 18, 28, 10), PINK),
            flat(ellipse(32, -92, 13, 9), "#E8897A"), _eye(44, -118, frame), _eye(84, -120, frame),
            solid(taper(17, 8, (60, -72), (80, -48), (106, -52)), CREAM)]
    yield moved(head, 0, -lift)


@drawing(frames=4)
def marmot(frame):
    """From peeping out of its burrow to whistling."""
    rise = (0, 30, 58, 62)[frame]
    yield snow(ellipse(0, -18, 84, 30)), flat(ellipse(0, -28, 50, 14), "#7F78B8")
    animal = [solid(dots(10, (-26, -84), (26, -84)), behind(AMBER)),
              solid(slab(37, -88, 50, 34, 3), AMBER, (ellipse(0, 14, 22, 34), CREAM)),
              flat(ellipse(0, -48, 14, 10), CREAM), small_face(0, -62, 1.1, singing=frame == 3),
              solid(line(12, (-32, -28), (0, -22), (32, -28)), CHERRY)]
    yield clipped(above(-28) | ellipse(0, -28, 50, 14), moved(animal, 0, -rise))


@drawing(frames=4)
def echo_peak(frame):
    """The face of an old mountain, in the snow of its top. It wakes and yodels."""
    yield flat(ellipse(-58, -42, 17, 12) | ellipse(66, -42, 17, 12), PINK, 0.9)
    brow = 0 if frame == 0 else 12
    yield flat(moved(dots(13, (-48, -92), (-32, -100), (-16, -96)) | dots(13, (24, -96), (40, -100), (56, -92)), 0, -brow), "#C2C3EA")
    if frame == 0:
        yield flat(line(6, (-44, -70), (-31, -62), (-18, -70)) | line(6, (26, -70), (39, -62), (52, -70)), INK)
    else:
        yield flat(ellipse(-31, -72, 10, 13) | ellipse(39, -72, 10, 13), INK), flat(dots(4, (-27, -77), (43, -77)), CHINA)
    if frame > 1:
        yield flat(ellipse(4, -4, 19, 13 + 9 * (frame == 3)), "#7A2B46"), flat(ellipse(4, 4 + 6 * (frame == 3), 11, 6), "#F0787A")
    else:
        yield flat(line(5, (-10, -12), (4, -6), (18, -12)) if frame == 0 else ellipse(4, -6, 8, 8), INK)
    yield flat(rounded(dots(15, (-36, -20), (-20, -26), (-4, -28), (12, -28), (28, -26), (44, -20)), 3), "#C2C3EA")
    yield flat(ellipse(4, -46, 16, 12), "#AFAEE0")


@drawing(frames=3)
def alphorn_goat(frame):
    puff = (0, 5, 9)[frame]
    wool = "#F6E8D8"
    yield ground_shadow(200)
    yield solid(line(17, (-76, -50), (-78, -8)) | line(17, (-40, -50), (-38, -8)), wool, (below(-16), COCOA))
    yield solid(ellipse(-58, -88, 42, 52), wool, (below(-84), PINE), (columns(8, -74, -42) & above(-84), PINE))
    yield solid(taper(17, 6, (-66, -182), (-84, -216), (-112, -206)) | taper(17, 6, (-42, -184), (-52, -222), (-76, -228)), OAK)
    yield solid(leaf((-82, -166), (-126, -152), 26), behind(wool)), solid(taper(20, 6, (-34, -128), (-36, -102)), CHINA)
    yield solid(ellipse(-52, -158, 40, 35) | ellipse(-26, -146, 27, 19), wool), _eye(-56, -166, not frame)
    yield _eye(-28, -168, not frame)
    yield flat(circle(-58, -143, 8 + puff), PINK), flat(ellipse(-5, -152, 5, 4), ROSE)
    horn = taper(9, 30, (-8, -138), (44, -70), (84, -22)) | taper(30, 46 + puff, (84, -22), (108, -22), (124, -46 - puff))
    yield solid(horn, OAK, (turned(rows(9, -70, -34), -38, about=(50, -60)), CHERRY))
    yield flat(ellipse(128, -54 - puff, 21 + puff / 2, 11, 28), COCOA)
    yield solid(line(15, (-50, -108), (-16, -94), (14, -108)), wool), flat(circle(16, -109, 9), COCOA)


@drawing(frames=4)
def snow_cannon(frame):
    """A whale of a blower. Frame 0 is asleep."""
    yield solid(line(15, (0, -90), (-48, -10)) | line(15, (0, -90), (48, -10)) | line(13, (-70, -8), (70, -8)), SLATE)
    swell = (0, 3, 7, 3)[frame]
    barrel = pillow(-84, -62 - swell, 78, 62 + swell, 44, 5)
    fan = union(*(leaf((0, 0), polar(0, 0, 46, 30 * frame + 90 * i), 30) for i in range(4)))
    parts = [solid(polygon((-70, 0), (-124, -44), (-112, 0), (-124, 44), radius=9), ORANGE),
             solid(barrel, BUTTER, (columns(16, 44), ORANGE)),
             solid(ellipse(76, 0, 36, 66 + swell), ORANGE), flat(ellipse(80, 0, 26, 53), SLATE),
             flat(moved(scaled(fan, 0.5, 1), 80, 0), ICE),
             small_face(-20, -8, 1.6, asleep=not frame, singing=bool(frame))]
    yield moved(turned(parts, -32), 0, -140), snow(ellipse(0, 0, 92, 14))


@drawing
def start_bell():
    yield solid(line(16, (0, 0), (0, -250)) | line(14, (0, -240), (62, -240)), OAK), snow(line(13, (-4, -252), (60, -250)), 4)
    yield solid(circle(48, -150, 10), WALNUT), flat(line(6, (48, -236), (48, -214)), CHERRY)
    yield solid(rounded(ellipse(48, -170, 30, 50) & above(-164) | pillow(10, -172, 86, -154, 8), 4), GOLD)
    yield shine(GOLD, (32, -186), (38, -204))
    yield snow(ellipse(0, 0, 36, 12))


@drawing
def laden_fir():
    yield ground_shadow(200), solid(slab(24, -110, 0), WALNUT)
    for tier in fir_tiers(470):
        hem = tier.bounds[3] - 110
        yield solid(tier, FIR, rim=(-10, -12))
        yield snow(tier.buffer(5) & (above(hem) | dots(28, *((54 * i, hem) for i in range(-3, 4)))), 9)
    robin = [solid(leaf((-10, -14), (-40, -26), 16), WALNUT), solid(circle(0, -20, 21), OAK, (circle(12, -10, 17), CORAL)),
             flat(circle(8, -27, 3.2), INK), flat(polygon((18, -29), (32, -24), (18, -19), radius=1), GOLD)]
    yield moved(robin, 76, -216)


@drawing(variants={"tall": 250, "short": 80}, frames=2)
def piste_lantern(post, frame):
    yield solid(taper(20, 13, (0, -6), (0, -post)), CHERRY, (turned(rows(15, *range(-250, 0, 38)), -24), CREAM), rim=(-3, -1))
    cap = polygon((-50, -70), (0, -108), (50, -70), radius=7)
    lantern = [solid(tub(36, 26, -76, 4, 9), PLUM), glow(frame, tub(27, 19, -66, -8, 6), LAMPLIGHT, GLASS), solid(cap, PLUM),
               snow_on(cap, 14)]
    yield moved(lantern, 0, -post), snow(ellipse(0, 0, 36, 12))


@drawing
def ice_hole():
    yield flat(ellipse(0, -52, 226, 62), SNOW_SHADE), flat(ellipse(0, -56, 220, 56), "#D5F0FA")
    for x in range(-150, 151, 60):
        yield moved(solid(slab(31, -34, 0, 9), ICE), x, -94 + x * x / 900)
    yield flat(ellipse(0, -66, 166, 36), shade(WATER)), flat(ellipse(0, -60, 160, 29), WATER)
    yield flat(line(4, (-110, -66), (-70, -70)) | line(4, (60, -72), (110, -66)), ICE)


@drawing
def ice_hole_front():
    yield flat(ellipse(0, -60, 160, 29) & below(-52), WATER, 0.75)
    for x in (-180, 180, -124, 124, -62, 62, 0):
        yield moved([solid(slab(32, -40, 0, 10), ICE), flat(line(4, (-20, -28), (-8, -31)), CHINA)], x, -2 - x * x / 900)


@drawing
def ice_throne():
    yield ground_shadow(230)
    for x, top in ((-84, -250), (84, -250), (-44, -320), (44, -320), (0, -372)):
        yield solid(polygon((x - 30, -60), (x - 32, top + 46), (x * 1.1, top), (x + 32, top + 46), (x + 30, -60), radius=8),
                    "#9C8AD0" if abs(x) == 44 else DEEP_ICE, rim=(-12, -2))
    yield flat(flake(0, -296, 21), CHINA), solid(slab(104, -80, 0, 14), DEEP_ICE), solid(slab(98, -98, -70, 14), LILAC)
    yield icicles(-66, (-66, 34), (-40, 20), (48, 26), (72, 40))
