"""The tailor's workroom: a sewing machine like a friendly horse, and a washing machine that is all mouth."""

from ..kit._tiles import *
from ..playset.devices._faces import MOUTH

GOLD, WASHER = BUTTER, "#7DB9E0"
DRUM_Y, DRUM = -178, 112
PATCHES = (ROSE, BUTTER, MINT, LILAC)


def _eye(x, y, size, look=(0, 0)):
    pupil = (x + look[0] * size * 0.4, y + look[1] * size * 0.4)
    return [flat(circle(x, y, size), CHINA), flat(circle(*pupil, size * 0.56), INK), flat(circle(pupil[0] + size * 0.2, pupil[1] - size * 0.2, size * 0.2), CHINA)]


@drawing
def sewing_table():
    """Its top is 2 high, its lower board 0.6."""
    yield ground_shadow(500)
    for side in (-1, 1):
        leg = line(14, (side * 214, -160), (side * 196, -104), (side * 220, -50), (side * 226, -6)) | ring(side * 176, -136, 17, 8)
        yield solid(leg, SLATE)
    yield solid(slab(216, -54, -40, 6, 0), behind(OAK)), solid(slab(262, -180, -156, 10), OAK)


@drawing
def sewing_machine():
    """The needle is 1.15 left of the pivot."""
    yield solid(line(7, (50, -230), (50, -296)), STEEL)
    yield solid(moved(slab(21, -280, -240, 4), 50, 0), SEA, (turned(rows(3, -268, -257), -6, about=(50, -260)), MINT))
    yield solid(moved(slab(28, -288, -278, 4) | slab(28, -244, -234, 4), 50, 0), BIRCH, rim=(-1, -3))
    yield flat(line(3, (30, -264), (-40, -262), (-96, -270)), SEA), solid(line(7, (-96, -244), (-96, -268)) | circle(-96, -270, 8), GOLD)
    body = rounded(pillow(44, -200, 132, -20, 14, 0) | pillow(-120, -236, 132, -150, 40, 4) | pillow(-162, -250, -46, -112, 46, 3), 22)
    yield solid(body, CORAL, (line(5, (-34, -168), (30, -170), (58, -146), (62, -50)), GOLD), rim=(-6, -8))
    yield shine(CORAL, (-146, -206), (-138, -226), (-120, -237), width=7)
    yield flat(blossom(0, -202, 17), CREAM), flat(circle(0, -202, 6), GOLD), flat(leaf((18, -202), (46, -208), 13), MINT)
    yield solid(circle(94, -84, 21), CREAM), flat(line(6, (94, -84), (102, -96)), PLUM)
    yield solid(slab(166, -28, 0, 12), SEA, (rows(5, -12), GOLD)), solid(pillow(-118, -120, -90, -98, 5), STEEL)


@drawing
def sewing_needle():
    yield solid(line(9, (0, -20), (0, 22)), STEEL, rim=(-2, 0)), flat(taper(5, 3, (0, 22), (0, 52)), SLATE), solid(slab(10, 14, 25, 4), GOLD, rim=(-1, -2))


@drawing(frames=5)
def sewing_works(frame):
    """Face, wheel and patchwork. Frame 0 is at rest; the others go round."""
    shift = max(frame - 1, 0)
    spine = [(-20 - step * 10, -35) for step in range(16)] + [polar(-170, 19, 54, -angle) for angle in range(0, 91, 10)] + [(-224, 29 + step * 10) for step in range(9)]
    cloth = bent_line(20, *spine)
    yield flat(cloth, PATCHES[0])
    for index in range(len(spine) - 1):
        (x, y), (next_x, next_y) = spine[index], spine[index + 1]
        across = (next_y - y) * 2, (x - next_x) * 2
        piece = polygon((x + across[0], y + across[1]), (next_x + across[0], next_y + across[1]), (next_x - across[0], next_y - across[1]), (x - across[0], y - across[1]), radius=0)
        yield flat(piece.buffer(1.5) & cloth, PATCHES[(index - shift * 3) // 3 % 4])
    yield flat(bent_line(3, *spine[8:]) & union(*(circle(*point, 4) for point in spine[8 + shift % 2::2])), CREAM)
    spokes = union(*(line(7, (150, -186), point) for point in around(150, -186, 42, 4, shift * 22.5)))
    yield solid(ring(150, -186, 46, 15) | spokes, GOLD, rim=(-2, -3)), solid(circle(150, -186, 12), PLUM)
    if frame == 0:
        yield _eye(-126, -192, 17, (0.2, 0.2)), _eye(-84, -192, 17, (0.2, 0.2)), flat(line(5, (-118, -156), (-105, -147), (-92, -156)), INK)
    else:
        yield flat(union(*(line(6, (x - 12, -188), (x, -199), (x + 12, -188)) for x in (-126, -84))), INK)
        yield flat(rounded(ellipse(-105, -162, 17, 17 + shift % 2 * 5) & below(-162), 3), MOUTH)
    yield flat(dots(9, (-143, -163), (-66, -163)), PINK)


@drawing
def washer():
    """The inside of the drum."""
    yield flat(circle(0, DRUM_Y, DRUM + 8), shade(STEEL, 1.4)), flat(circle(6, DRUM_Y + 6, DRUM - 22), STEEL)
    yield flat(dots(5, *around(6, DRUM_Y + 6, 66, 12), *around(6, DRUM_Y + 6, 34, 6)), shade(STEEL))


@drawing
def washer_front():
    yield solid(pair(pillow(84, -30, 148, 2, 14)), PLUM)
    yield solid(line(34, (96, -400), (96, -452)), behind(GOLD)), solid(pillow(66, -476, 126, -448, 11), GOLD)
    yield solid(dots(17, (82, -484), (108, -488)) | circle(96, -504, 12), CHINA)
    yield solid(pillow(-110, -440, -30, -410, 12), CORAL)
    housing = slab(172, -424, -16, 64, 4)
    hole = circle(0, DRUM_Y, DRUM)
    yield solid(housing - hole, WASHER, (below(-44), CREAM), rim=(-6, -8))
    yield solid(hole.buffer(16) - hole, CREAM, rim=(-2, -4)), shine(WASHER, (-150, -350), (-142, -384), (-116, -404), width=9)
    yield flat(pair(ellipse(130, -292, 20, 15)), PINK)


def _suds(turn):
    centre = (0, DRUM_Y)
    water = turned(below(DRUM_Y - 26), (-14, 0, 14, 0)[turn % 4], about=centre)
    yield flat(circle(*centre, DRUM), GLASS), flat(water, SKY)
    for index, colour in enumerate((CORAL, BUTTER, PLUM)):
        angle = index * 120 + turn * 45
        yield solid(taper(14, 38, *(polar(*centre, 56, angle + step) for step in (0, 32, 64))), colour)
    yield solid(turned(dots(19, *((x, DRUM_Y - 42 - (x + turn * 26) % 3 * 7) for x in range(-104, 105, 26))), (-14, 0, 14, 0)[turn % 4], about=centre), CHINA)
    yield flat(union(*(ring(*polar(*centre, 24 + index * 20, index * 100 - turn * 45), 7, 3) for index in range(4))), CHINA)


def _washer_door(width, inside=()):
    """The door turns on a hinge at the left: at width 1 it is shut, below 0 it stands open."""
    glass, hinge = circle(0, DRUM_Y, DRUM - 12), (-DRUM - 14, DRUM_Y)
    yield clipped(glass, inside)
    yield flat(scaled(glass, width, 1, about=hinge), GLASS, 0.2 if inside else 0.6)
    yield solid(scaled(ring(0, DRUM_Y, DRUM, 28), width, 1, about=hinge), CORAL, rim=(-2, -5))
    yield flat(scaled(line(9, *(polar(0, DRUM_Y, 80, angle) for angle in (-70, -50, -30))), width, 1, about=hinge), CHINA, 0.8)
    yield solid(scaled(line(16, (DRUM, DRUM_Y - 22), (DRUM, DRUM_Y + 22)), width, 1, about=hinge), GOLD)
    yield solid(pillow(-DRUM - 26, DRUM_Y - 26, -DRUM - 4, DRUM_Y + 26, 8), GOLD)


def _washer_eyes(look):
    return [_eye(x, -354, 31, look) for x in (-52, 52)]


@drawing(frames=5)
def washer_door(frame):
    yield _washer_eyes((0, 0.6)), _washer_door((-0.42, -0.2, 0.3, 0.72, 1)[frame])


@drawing(frames=8)
def washer_washing(turn):
    yield _washer_eyes(polar(0, 0, 1, turn * 45)), _washer_door(1, list(_suds(turn)))


@drawing
def washer_shadow():
    return ground_shadow(350)


def _sag(x):
    return -30 * (x / 330) ** 2


@drawing
def drying_line():
    """Its five pegs are 1.25 apart."""
    yield flat(line(4, *((x, _sag(x) - 6) for x in range(-330, 331, 66))), WALNUT), solid(pair(circle(330, -36, 9)), GOLD)
    for index, colour in enumerate((CORAL, SEA, BUTTER, PLUM, ROSE)):
        x = (index - 2) * 112.5
        yield solid(pillow(x - 6, _sag(x) - 24, x + 6, _sag(x) + 10, 4), colour, rim=(-2, -2))


@drawing
def ruler_shelf():
    """A yardstick, 4.6 long, whose upper edge is 0.3 above the pivot."""
    yield solid(pair(polygon((140, -6), (176, -6), (176, 34), radius=5)), SEA)
    yield solid(slab(207, -27, 0, 6, 0), BUTTER, (columns(3, *range(-190, 191, 19)) & above(-19) | columns(3, *range(-190, 191, 95)) & above(-12), WALNUT))


@drawing
def dress_sketches():
    """Three designs, pinned to the wall."""
    shapes = ((-88, 4, -6, ROSE, tub(10, 26, -8, 32, 3) | tub(15, 10, -28, -6, 3)),
              (0, -8, 3, SEA, slab(17, -24, 22, 4) | pair(line(11, (14, -19), (27, 6)))),
              (88, 6, 7, PLUM, slab(30, 8, 16, 4) | slab(17, -22, 10, 6)))
    for x, y, turn, colour, sketch in shapes:
        yield moved(turned([solid(slab(38, -48, 46, 4, 0), CHINA, rim=(-2, -3)), flat(sketch, light(colour)), flat(circle(0, -42, 5), CORAL)], turn), x, y)


@drawing(frames=3)
def thimble_mouse(frame):
    """She lives in a reel of cotton, and looks out at a tap."""
    mouse = [solid(dots(12, (-17, -36), (17, -36)), STEEL), flat(dots(7, (-17, -37), (17, -37)), PINK), solid(ellipse(0, -12, 19, 24), STEEL),
             flat(dots(2.8, (-6, -23), (8, -23)), INK), flat(circle(1, -14, 4), ROSE), solid(tub(7, 10, -52, -33, 3), GOLD)]
    yield moved(mouse, 0, (-56, -74, -88)[frame])
    yield solid(slab(36, -76, -8, 5), ORANGE, (turned(rows(3, -58, -44, -30), -7), shade(ORANGE, 0.7))), solid(slab(46, -86, -72, 6) | slab(46, -14, 0, 6), BIRCH)
    yield flat(rounded(ellipse(0, -14, 14, 30) & above(-14), 2), MOUTH)
