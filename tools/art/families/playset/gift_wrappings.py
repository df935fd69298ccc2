"""What the post office's gifts come in, and the bubble that tells of them."""

from kit import *

from ._trimmings import *


@drawing
def wrapping_hatbox():
    yield solid(slab(48, -62, 0, 10, 2), PINK, (columns(11, -33, -11, 11, 33), CHINA))
    yield solid(slab(54, -78, -54, 9, 2), ROSE, rim=(-2, -5))
    yield flat(dots(3.2, *((x, -68) for x in range(-40, 41, 16))), CREAM), ribbon_bow(0, -80, MINT, 1.05)


@drawing
def wrapping_tower():
    yield solid(slab(46, -52, 0, 6), SKY, (dots(5, (-30, -36), (-20, -16), (28, -38), (32, -16)), CHINA), (columns(13, 0), CORAL))
    yield moved(list(wrapped_box(28, 44, BUTTER, CORAL)), 0, -51)


@drawing
def wrapping_pouch():
    yield solid(blob((-10, -70), (-34, -98), (-14, -100), (0, -110), (14, -100), (34, -98), (10, -70)), behind(LEAF))
    flowers = union(*(blossom(x, y, 9) for x, y in ((-28, -22), (4, -16), (32, -30), (-8, -44))))
    yield solid(blob((0, -78), (36, -60), (52, -26), (36, -1), (-36, -1), (-52, -26), (-36, -60)), LEAF, (flowers, CREAM))
    yield ribbon_bow(0, -72, ORANGE, 0.85, tails=True)


def _gem(x, y, size, colour):
    shape = polygon((-10, -9), (10, -9), (16, -1), (0, 16), (-16, -1), radius=2)
    return moved(scaled([solid(shape, colour, (polygon((-6, -1), (6, -1), (0, 14), radius=0.5), light(colour, 0.5)))], size), x, y)


@drawing
def wrapping_golden():
    yield wrapped_box(46, 84, GOLD, PLUM, (union(star(-27, -42, 9), star(28, -22, 9), star(-24, -17, 6), star(27, -47, 6)), BULB))
    yield _gem(0, -36, 0.9, MINT)


@drawing
def wrapping_starry():
    sky = union(star(-28, -44, 8), star(27, -20, 9), dots(2.6, (-30, -18), (-18, -28), (22, -46), (35, -40)))
    yield solid(slab(46, -72, 0, 7), NAVY, (sky, BUTTER), (columns(15, 0), GOLD))
    yield solid(slab(51, -80, -60, 6), light(NAVY, 0.15), (columns(15, 0), GOLD), rim=(-2, -4))
    yield solid(star(0, -98, 24), BUTTER), small_face(0, -98, 0.5)


@drawing
def wrapping_holly():
    yield solid(slab(45, -70, 0, 6), CHERRY, (turned(columns(10, *range(-110, 111, 26)), 35), CHINA), (columns(15, 0), FIR))
    yield solid(slab(50, -80, -60, 6), FIR, rim=(-2, -4))
    yield solid(pair(leaf((3, -82), (38, -100), 22)), LEAF), solid(dots(7.5, (-7, -85), (7, -85), (0, -96)), CHERRY)


@drawing
def wrapping_snowy():
    firs = union(*(polygon((x - 12, -12), (x + 12, -12), (x, -42), radius=2) for x in (-27, 27)))
    yield solid(slab(46, -74, 0, 6), FIR, (firs, CREAM), (columns(15, 0), CHERRY))
    yield solid(rounded(slab(51, -84, -64, 9) | dots(10, (-38, -62), (-17, -65), (20, -61), (40, -64)), 3), SNOW, rim=(-1, -4))
    yield ribbon_bow(0, -86, CHERRY, 1.05)


def _peeping(y, colour):
    yield flat(slab(30, y - 15, y + 15, 14, 0), shade(colour, 2.6))
    yield flat(pair(ellipse(11, y, 7.5, 8.5)), CREAM), flat(dots(4.4, (-9, y + 1), (13, y + 1)), INK)


@drawing(variants={"common": (MINT, ROSE, heart), "legendary": (GOLD, PLUM, star), "christmas": (CHERRY, SNOW, star)})
def wrapping_kennel(look):
    """A little house, out of which somebody looks."""
    walls, roof, mark = look
    yield solid(polygon((-50, 0), (-50, -70), (0, -108), (50, -70), (50, 0), radius=7), walls, (pair(mark(30, -20, 9)) | mark(0, -18, 9), CREAM))
    yield solid(bent_line(19, (-56, -68), (0, -110), (56, -68)), roof, rim=(-1, -5))
    yield _peeping(-56, walls), ribbon_bow(0, -120, FIR if roof == SNOW else BUTTER, 0.8)


_EGG = blob((0, -124), (32, -104), (49, -52), (36, -9), (0, 0), (-36, -9), (-49, -52), (-32, -104))
_SPOTS = circle(-18, -92, 10) | circle(24, -80, 7) | circle(-28, -24, 8) | circle(18, -20, 11)


@drawing
def wrapping_egg():
    yield solid(_EGG, LILAC, (_SPOTS, "#9FE0D2"), (line(13, (-60, -58), (0, -48), (60, -58)), GOLD))
    yield shine(LILAC, (-33, -76), (-28, -94), (-16, -108)), ribbon_bow(6, -48, GOLD, 0.9, tails=True)


@drawing
def wrapping_eggshell():
    edge = polygon((-60, 9), (-60, -40), (-34, -62), (-18, -40), (0, -64), (16, -40), (34, -60), (60, -36), (60, 9), radius=2)
    yield scaled(solid(rounded(_EGG & edge, 2), LILAC, (_SPOTS, "#9FE0D2")), 0.72)


@drawing(variants={"pink": (PINK, MINT), "blue": (SKY, CORAL), "gold": (GOLD, PLUM), "red": (CHERRY, FIR)})
def wrapping_scrap(look):
    paper, ribbon = look
    yield solid(polygon((-32, 1), (-28, -24), (-14, -20), (-4, -40), (8, -26), (26, -34), (24, -14), (34, 1), radius=3), paper,
                (dots(4, (-18, -10), (-2, -22), (16, -10)), CREAM))
    yield flat(line(5, (-6, -4), (10, -20), (24, -18), (22, -6), (42, -6)), ribbon)


@drawing
def gift_bubble():
    """Its pivot is its tip. It is stretched between x 0.45 and 0.9; the present keeps within its left end."""
    yield solid(rounded(pillow(-70, -128, 130, -26, 40, 0) | polygon((-22, -34), (22, -34), (0, 6)), 4), CHINA, rim=(-1, -7))
    yield moved(turned(scaled(list(wrapped_box(34, 56, CORAL, BUTTER)), 0.9), -10), -32, -112)


@drawing
def gift_icon():
    yield wrapped_box(38, 62, SEA, BUTTER)
