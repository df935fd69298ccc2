"""The toy house's sixteen odds and ends, the eight toys that are made of them, and its prizes."""

from kit import *


def _face(x, y, gap=9):
    return flat(dots(3.2, (x - gap, y), (x + gap, y)) | line(3, (x - 5, y + 8), (x, y + 11), (x + 5, y + 8)), INK)


def key():
    yield solid(line(10, (0, -5), (0, -40)) | pair(ring(16, -48, 11, 9)), BUTTER)


def cog():
    yield solid(rounded(circle(0, -29, 21) | dots(8, *around(0, -29, 22, 8)), 2) - circle(0, -29, 8), SEA)


def wheel():
    yield solid(circle(0, -28, 28), SLATE), flat(circle(0, -29, 16), CREAM), flat(circle(0, -29, 6), CORAL)


def block():
    yield solid(slab(32, -42, 0, 6), LEAF), flat(heart(0, -22, 12), CREAM)


def sail():
    yield solid(line(6, (-18, -3), (-18, -70)), OAK)
    yield solid(polygon((-15, -72), (32, -14), (-15, -14)), CHINA, (rows(10, -26, -48), CORAL))


def nutshell():
    yield solid(rounded(ellipse(0, -32, 36, 32) & below(-32), 4), OAK, (pair(ring(26, -36, 18, 3)), WALNUT))


def paper():
    yield solid(polygon((0, -66), (28, -38), (0, 2), (-28, -38)), ROSE,
                (right_of(0) & above(-38) | left_of(0) & below(-38), BUTTER))


def string():
    yield flat(line(4, (14, -14), (30, -6), (40, -16)), SKY)
    yield solid(slab(15, -50, -4, 3), SKY, (rows(3, -36, -26, -16), light(SKY)))
    yield solid(slab(22, -9, 0, 4) | slab(22, -56, -47, 4), BIRCH)


def sock():
    yield solid(line(25, (-8, -56), (-8, -16)) | line(25, (-8, -13), (18, -13)), ORANGE,
                (rows(8, -58, -42) | right_of(18), CREAM))


def button():
    yield solid(circle(0, -26, 26), PLUM), flat(ring(0, -27, 18, 3), LILAC), flat(dots(3.6, *around(0, -27, 8, 4, 45)), CREAM)


def wool():
    yield solid(circle(0, -27, 27), PINK, (union(*(ring(-30, -50, radius, 3.5) for radius in (26, 40, 54))), ROSE))


def needles():
    yield solid(pair(line(6, (-20, -4), (20, -62))), STEEL), solid(pair(circle(20, -64, 8)), CORAL)


def tin():
    yield solid(slab(25, -52, 0, 6), STEEL, (rows(30, -26), CHERRY)), flat(circle(0, -26, 9), BUTTER)


def spring():
    yield solid(bent_line(7, (-18, -4), (18, -12), (-18, -22), (18, -32), (-18, -42), (18, -52), (-18, -60)), MINT)


def cone():
    yield solid(polygon((0, -70), (27, 0), (-27, 0), radius=6), "#5F8FD9", (rows(9, -16, -36), CREAM))


def twinkle():
    yield solid(star(0, -27, 28), AMBER), _face(0, -30, 7)


PAIRS = {"bird": (key, cog), "wagon": (wheel, block), "boat": (sail, nutshell), "kite": (paper, string),
         "puppet": (sock, button), "octopus": (wool, needles), "jack": (tin, spring), "rocket": (cone, twinkle)}


@drawing(variants={part.__name__: part for pair_ in PAIRS.values() for part in pair_})
def oddment(part):
    return part()


def bird():
    yield moved(turned(scaled(key(), 0.75), -60), -22, -44), flat(pair(line(5, (7, -20), (9, -3), (16, -3))), ORANGE)
    yield solid(ellipse(0, -42, 33, 27) | circle(20, -70, 19), SEA), flat(leaf((35, -70), (53, -66), 11), ORANGE)
    yield moved(scaled(cog(), 0.5), -4, -27), flat(circle(-4, -42, 7), BUTTER), flat(circle(25, -74, 3.6), INK)


def wagon():
    yield moved(scaled(block(), 1.35, 1.05), 0, -18), solid(pillow(6, -88, 40, -58, 6), BUTTER), _face(23, -76, 7)
    yield [moved(scaled(wheel(), 0.6), x, 0) for x in (-26, 26)]


def boat():
    yield moved(sail(), 6, -30), scaled(nutshell(), 1.3, 1.1), _face(0, -22)


def kite():
    yield flat(line(4, (0, -26), (-14, -14), (8, -4), (30, -10)), SKY), flat(dots(6, (-13, -14), (18, -5)), CORAL)
    yield moved(scaled(paper(), 1.25), 0, -24), _face(0, -72)


def puppet():
    yield solid(line(36, (-8, -18), (-8, -70)) | line(22, (-4, -76), (32, -80)) | line(16, (-4, -54), (26, -52)), ORANGE,
                (rows(9, -10, -28), CREAM))
    yield flat(line(7, (8, -64), (34, -62)), ROSE), [moved(scaled(button(), 0.42), x, -82) for x in (-14, 10)]


def octopus():
    yield solid(union(*(line(12, (x * 0.5, -34), (x, -8), (x * 1.25, -14)) for x in (-34, -12, 12, 34))), ROSE)
    yield moved(scaled(wool(), 1.2), 0, -22), _face(2, -52, 11)


def jack():
    yield moved(scaled(spring(), 0.7, 0.55), 0, -38), scaled(tin(), 1.1, 0.8)
    yield solid(circle(0, -86, 20), DOUGH), solid(polygon((-17, -98), (0, -128), (17, -98)), PLUM), _face(0, -89, 8)


def rocket():
    yield flat(leaf((0, -22), (0, 0), 20), ORANGE), solid(pair(polygon((16, -50), (40, -12), (14, -20))), CORAL)
    yield solid(slab(23, -68, -16, 10), CREAM), moved(scaled(cone(), 0.92, 0.7), 0, -64), moved(scaled(twinkle(), 0.58), 0, -26)


TOYS = (bird, wagon, boat, kite, puppet, octopus, jack, rocket)


@drawing(variants={toy.__name__: toy for toy in TOYS})
def made(toy):
    return toy()


@drawing(frames=3)
def golden_bear(frame):
    gold = "#F7C548"
    yield solid(pair(line(17, (18, -48), polar(18, -48, 26, 120 - 40 * frame)) | ellipse(20, -10, 15, 11)), behind(gold))
    yield solid(ellipse(0, -34, 26, 30), gold), solid(dots(11, (-22, -98), (22, -98)) | ellipse(0, -78, 30, 26), gold)
    yield flat(ellipse(0, -70, 12, 9), CREAM), _face(0, -82, 11), flat(heart(0, -34, 10), ROSE)


@drawing(frames=3)
def rainbow_coil(frame):
    for index, colour in enumerate((CORAL, ORANGE, BUTTER, LEAF, SKY, LILAC)):
        yield solid(moved(slab(28, -13, 0, 6), 3 * frame * (index % 2), -(10 + 5 * frame) * index), colour)


@drawing
def pocket_castle():
    yield solid(slab(34, -50, 0, 4) | pair(pillow(22, -72, 46, 0, 4)), PINK)
    yield solid(pair(polygon((16, -70), (34, -104), (52, -70))), PLUM)
    yield flat(slab(11, -30, 6, 11) & above(0), BUTTER)


@drawing
def giant_lolly():
    yield flat(line(7, (0, -4), (0, -50)), CREAM)
    yield solid(circle(0, -76, 34), ROSE, (ring(0, -76, 22, 7), BUTTER), (circle(0, -76, 9), SKY))


@drawing(frames=3)
def music_carousel(frame):
    yield flat(columns(4, -24, 0, 24) & slab(30, -66, -14, 1), BUTTER), solid(slab(38, -18, 0, 7), SEA)
    yield [solid(ellipse(x, -40 + 7 * ((frame + index) % 3 - 1), 11, 8), colour) for index,
           (x, colour) in enumerate(((-24, PINK), (0, CHINA), (24, LILAC)))]
    yield solid(polygon((-44, -62), (0, -98), (44, -62), radius=5), CORAL, (columns(12, -22, 0, 22), CREAM))


@drawing(variants={"red": CORAL, "yellow": BUTTER, "violet": LILAC})
def toy_skittle(colour):
    yield solid(ellipse(0, -26, 17, 27) | circle(0, -60, 14), CHINA, (rows(10, -40) | below(-10), colour)), _face(0, -63, 5)
