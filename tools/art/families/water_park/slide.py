"""The sea serpent whose tail is the slide, and what stands around the pools."""

from kit import *

from ._creatures import *

SERPENT, BELLY = "#7FCB86", "#F3F0B8"

# The flume's MovementCurve, in templates/water-park/pools.quarn, runs through the same points.
FLUME = [(630 * x, -50 - 310 * y) for x, y in ((0, 1), (0.14, 0.93), (0.38, 0.55), (0.56, 0.45), (0.82, 0.1), (1, 0))]


@drawing
def serpent():
    """The pivot is on the ground, below the top of the flume."""
    back = polygon(*open_curve([(-330, -300), (-200, -352), *FLUME]), (610, -10), (430, 8), (-330, 8), radius=14)
    neck = taper(190, 118, (-290, -110), (-352, -260), (-362, -400), (-330, -510))
    body = rounded(back | neck | ellipse(-250, -120, 178, 130), 30) & above(8)
    yield flat(ellipse(-40, 6, 420, 16), INK, 0.14)
    yield solid(dots(27, (-420, -500), (-432, -440), (-434, -378), (-432, -316)), ORANGE)
    spots = dots(30, (-60, -230), (110, -196)) | dots(19, (10, -262), (22, -176), (196, -132), (300, -124))
    spots |= dots(12, (-110, -268), (170, -186))
    yield solid(body, SERPENT, (spots, mix(SERPENT, SEA, 0.4)), (ellipse(-60, 40, 520, 130), BELLY), rim=(-7, -12))
    for x in (-330, 30):
        flipper = blob((x, -110), (x + 62, -104), (x + 120, -40), (x + 150, 8), (x + 80, 18), (x + 4, -22))
        yield solid(flipper, mix(SERPENT, SEA, 0.25))
        yield flat(line(5, (x + 84, -20), (x + 98, 4)) | line(5, (x + 56, -14), (x + 68, 4)), shade(SERPENT, 1.3))
    yield solid(turned(pillow(-448, -372, -272, -312, 30, 4), 4, (-360, -340)), CORAL, (columns(34, -412, -344, -280), CREAM))

    yield solid(union(*(line(15, (-216 + step * 5, -60 - step * 56), (-134 + step * 5, -60 - step * 56)) for step in range(5))),
                CREAM)
    yield solid(line(17, (-222, 4), (-190, -340)) | line(17, (-140, 4), (-108, -340)), ORANGE)
    yield solid(union(*(line(11, (x, -360), (x, -450)) for x in (-226, -160, -94, -28))), CREAM)
    yield solid(line(17, (-232, -452), (-22, -452)), ORANGE)

    yield solid(line(62, *((x, y - 16) for x, y in FLUME)), behind(ORANGE))
    yield flat(line(34, *((x, y - 8) for x, y in FLUME)), WATER)
    yield solid(line(38, *((x, y + 22) for x, y in FLUME)), BUTTER, rim=(-2, -9))
    yield flat(dots(6, *((x, y + 20) for x, y in open_curve(FLUME)[8::8])), CORAL)
    yield solid(pillow(-250, -364, 24, -322, 16), BUTTER, rim=(-3, -10))


@drawing(frames=3)
def flume_water(frame):
    path = open_curve(FLUME)
    yield flat(union(*(line(7, *((x, y - 11) for x, y in path[i:i + 3])) for i in range(2 + frame * 3, len(path) - 3, 9))), FOAM)
    yield flat(taper(36, 54, (640, -56), (684, -26), (704, 62)), WATER)
    yield flat(line(6, (676 + frame * 8, -34 + frame * 24), (686 + frame * 6, -14 + frame * 26)), FOAM)
    yield flat(union(*(circle(704 + dx, 76 - abs(dx) * 0.05, 15 + 5 * ((frame + i) % 3)) for i,
                       dx in enumerate((-44, -16, 16, 44)))), FOAM)


@drawing(frames=3)
def serpent_head(frame):
    """It smiles, takes a breath, and blows."""
    yield solid(line(15, (-34, -130), (-44, -176)) | line(15, (22, -134), (28, -180)), behind(SERPENT))
    yield solid(dots(16, (-45, -180), (29, -184)), ORANGE)
    yield solid(rounded(ellipse(-6, -72, 96, 78) | ellipse(66, -42, 92 + 4 * frame, 52), 26), SERPENT,
                (ellipse(70, 16, 100, 34), BELLY))
    yield flat(ellipse(-34, -42, 22 + 8 * (frame == 1), 15 + 7 * (frame == 1)), BLUSH, 0.85)
    yield flat(dots(6, (108, -66), (134, -60)), shade(SERPENT, 2))
    yield flat(line(15, (-96, -94), (-30, -98)), ROSE)
    yield flat(dots(36, (-8, -98), (56, -102)), ROSE)
    yield flat(dots(28, (-8, -98), (56, -102)), FOAM)
    yield eye(-4, -97, 17, frame == 2), eye(59, -101, 17, frame == 2)
    yield flat(ellipse(112, -24, 20, 15), MOUTH) if frame == 2 else flat(line(7, (14, -38), (62, -18), (120, -24)), INK)


@drawing
def lifeguard_chair():
    yield solid(line(9, (96, -250), (96, -640)), CREAM)
    yield solid(polygon((100, -640), (200, -606), (100, -572), radius=5), CHERRY, (below(-606), BUTTER))
    yield solid(slab(84, -372, -240, 28), behind(CORAL), (columns(28, -56, 0, 56), behind(CREAM)))
    yield solid(union(*(line(13, (-84 + step * 7, -50 - step * 62), (84 - step * 7, -50 - step * 62)) for step in range(3))), BIRCH)
    yield solid(pair(line(20, (-94, -8), (-66, -230))), CHINA), solid(slab(108, -252, -220, 14), CORAL)
    yield solid(ring(0, -122, 42, 28), CHINA, (turned(columns(30, 0) | rows(30, -122), 45, (0, -122)), CHERRY))


@drawing(frames=3)
def gull(frame):
    yield flat(pair(line(5, (-9, -26), (-9, -2), (-15, -2))), ORANGE)
    yield solid(rounded(ellipse(-4, -44, 38, 26) | circle(20, -76, 22) | polygon((-62, -66), (-20, -56), (-30, -32)), 5), CHINA)
    yield solid(turned(leaf((8, -52), (-50, -44), 30), frame * 28, (8, -52)), STEEL)
    yield solid(leaf((36, -76), (64, -76 - frame * 6), 13) | leaf((36, -72), (58, -72 + frame * 7), 9), AMBER), eye(27, -82, 5)


@drawing
def jellyfish_shower():
    yield ground_shadow(120)
    yield solid(line(20, (-90, -10), (-90, -470), (-70, -560), (0, -590), (0, -560)), SEA)
    yield solid(pillow(-132, -26, -48, 0, 10), SEA)
    for x, length in ((-58, 84), (-22, 56), (22, 70), (58, 50)):
        yield solid(line(13, (x, -450), (x + 8, -450 + length * 0.4), (x - 6, -450 + length * 0.75), (x + 3, -450 + length)), LILAC)
    yield solid(dots(21, *((x, -452) for x in range(-85, 86, 34))), light(PINK))
    yield solid(rounded(ellipse(0, -456, 106, 112) & above(-452), 10), PINK,
                (dots(13, (-56, -530), (50, -540)) | dots(8, (-24, -550), (82, -500)), light(PINK, 0.6)))
    yield face(4, -498, 54)


@drawing(frames=3)
def drop_button(frame):
    yield solid(circle(0, 0, 44), CREAM), solid(circle(0, (0, 4, 2)[frame], (34, 29, 32)[frame]), SKY), flat(drop(0, 6, 12), CHINA)


@drawing
def tipping_frame():
    """A coral arch over the paddling pool, from which the bucket hangs at y -560."""
    arch = pair(line(40, (-226, 0), (-236, -260), (-206, -500), (-120, -560)))
    twigs = pair(line(28, (-234, -180), (-286, -216), (-298, -280)) | line(26, (-226, -400), (-274, -446), (-276, -500))
                 | line(24, (-232, -290), (-186, -324), (-176, -366)))
    yield solid(line(16, (-130, -560), (130, -560)), CREAM)
    yield solid(rounded(arch | twigs, 8) & above(0), "#F59A8E",
                (pair(dots(7, (-232, -110), (-240, -250), (-222, -440), (-168, -536))), CREAM))
    yield solid(pair(ellipse(-226, 0, 58, 40)) & above(8), LILAC)


@drawing(frames=6)
def tipping_bucket(frame):
    """The pivot is its axle."""
    pail = [solid(line(18, (-92, -66), (92, -66)) | dots(17, (-50, -80), (-16, -84), (22, -82), (56, -78)),
                  WATER)] if frame < 3 else []
    pail += [solid(tub(104, 78, -70, 112, 22), BUTTER, (wave(84, -120, 120, 48), ORANGE)),
             solid(slab(114, -78, -48, 14), ORANGE), face(0, 8, 62, frame > 1)]
    return turned(pail, (0, -12, 30, 85, 140, 165)[frame])


@drawing(frames=3)
def spouting_fish(frame):
    body = rounded(ellipse(0, -62, 58, 60) | polygon((-40, -40), (-104, -86), (-92, -40), (-106, -2)), 8)
    yield scaled([solid(body, ORANGE, (columns(20, -30), CREAM)), solid(ellipse(8, -122, 22, 12), ROSE),
                  flat(ellipse(8, -124, 12, 5), MOUTH),
                  solid(leaf((-6, -44), (-34, -20), 22), BUTTER), face(20, -72, 28, frame > 0)],
                 1 + (0, 0.1, -0.06)[frame], 1 - (0, 0.12, -0.1)[frame])
