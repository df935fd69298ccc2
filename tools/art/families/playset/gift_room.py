"""What lies about in the gift room: ribbons, bags, cards, crackers and sweets."""

from kit import *
from kit.paint import fills_of

from ._trimmings import *
from .music import guitar
from .oddments import patched_elephant
from .toys import dinosaur


@drawing(variants={"red": CORAL, "green": MINT, "violet": LILAC})
def ribbon_spool(colour):
    yield flat(line(7, (14, -26), (32, -22), (30, -8), (46, -5)), behind(colour)), solid(slab(19, -44, -6, 3), colour, (rows(3, -32, -20), light(colour)))
    yield solid(slab(26, -50, -41, 4), BIRCH, rim=(-1, -2)), solid(slab(26, -9, 0, 4), BIRCH, rim=(-1, -2))


@drawing(variants={"hearts": (ROSE, heart), "stars": (SEA, star)})
def paper_gift_bag(look):
    colour, mark = look
    yield flat(ring(0, -70, 21, 5) & above(-60), GOLD)
    yield solid(tub(36, 40, -66, radius=5), colour, (mark(0, -32, 16) | pair(dots(3.5, (26, -50), (27, -14))), CREAM))


@drawing(variants={"dots": (CORAL, dots(4, *((6 * (-1) ** row, -12 - 16 * row) for row in range(7)))), "stripes": (SKY, turned(rows(8, *range(-130, 20, 20)), -30))})
def gift_paper_roll(look):
    colour, pattern = look
    yield solid(slab(15, -118, 0, 6), colour, (pattern, CREAM), rim=(-4, -2)), flat(ellipse(0, -116, 15, 6), light(colour)), flat(ellipse(0, -116, 7, 3), shade(colour, 2))


@drawing(frames=3, variants={"red": CORAL, "blue": SKY})
def party_blower(colour, frame):
    end, curl = ((6, 16), (36, 11), (70, 0))[frame]
    yield solid(line(14, (-14, -8), (end, -8)) | circle(end, -1 - curl, max(curl, 1)), colour, (columns(6, *range(-4, 80, 16)), BUTTER), rim=(-1, -2))
    yield flat(circle(end, -1 - curl, curl * 0.35), shade(colour)) if curl else flat(pair(leaf((76, -8), (92, -18), 9), 76) & right_of(74), PINK)
    yield solid(taper(9, 15, (-38, -8), (-16, -8)), CHINA, rim=(-1, -2))


@drawing(variants={"gold": (GOLD, ROSE), "green": (LEAF, CREAM)})
def party_cracker(look):
    colour, trim = look
    yield solid(pair(polygon((24, -17), (50, -36), (45, -17), (50, 2), radius=2)), behind(colour))
    yield solid(slab(27, -34, 0, 8), colour, (star(0, -18, 10), trim)), flat(pair(line(6, (29, -25), (29, -9))), trim)


@drawing(frames=3, variants={"sun": (SKY, BUTTER, lambda x: star(x, -32, 14, 9)), "heart": (BUTTER, CORAL, lambda x: heart(x, -32, 13)),
                             "flower": (LILAC, CHINA, lambda x: blossom(x, -32, 14))})
def greeting_card(look, frame):
    """It opens, and its picture jumps out."""
    colour, ink, motif = look
    yield solid(slab(23, -62, 0, 4), CHINA if frame else colour, rim=(-1, -3))
    if frame:
        yield solid(polygon((-22, -62), (-22, 0), (-22 - 17 * frame, -3), (-22 - 17 * frame, -68), radius=3), behind(colour))
        picture = moved(scaled(motif(0), 1 + 0.35 * frame, about=(0, -32)), -8, -10 * frame)
        yield solid(picture, ROSE if ink == CHINA else ink), small_face(-8, -34 - 10 * frame, 0.24 * frame)
    else:
        yield flat(motif(0), ink)


@drawing(variants={"red": CORAL, "green": LEAF, "violet": LILAC})
def wrapped_sweet(colour):
    yield solid(pair(polygon((10, -15), (31, -30), (31, 0), radius=2)), light(colour), rim=(-1, -2))
    yield solid(ellipse(0, -15, 18, 15), colour, (turned(columns(5, -7, 6), 25, (0, -15)), CREAM))


@drawing(variants={"big": (52, 56, LILAC), "middle": (41, 46, MINT), "small": (30, 38, BUTTER)})
def band_box(look):
    half, height, colour = look
    yield solid(slab(half, 6 - height, 0, 8), colour, (dots(4, *((x, -height * 0.36) for x in range(12 - half, half, 19))), CHINA))
    yield solid(slab(half + 4, -height, 15 - height, 6), light(colour, 0.25), rim=(-1, -4))


@drawing(variants={"star": (GOLD, star(0, -112, 34)), "heart": (ROSE, heart(0, -112, 34))})
def foil_balloon(look):
    colour, shape = look
    yield flat(line(3, (0, -90), (5, -62), (-4, -38), (0, -14)), PLUM), solid(shape, colour), small_face(0, -116, 0.65)
    yield scaled(list(wrapped_box(34, 50, SKY, CREAM)), 0.42)


@drawing
def party_duster():
    yield solid(line(8, (0, -5), (0, -52)), OAK, rim=(-2, -1))
    for angle, colour in ((-34, SKY), (34, BUTTER), (0, PINK)):
        yield solid(leaf((0, -46), polar(0, -46, 52, angle), 26), colour)


@drawing
def party_jelly_beans():
    """A cone of sweets."""
    for x, y, colour in ((-12, -52, CORAL), (11, -53, LEAF), (0, -62, BUTTER)):
        yield solid(ellipse(x, y, 11, 8, x * 2), colour)
    yield solid(tub(25, 16, -48, radius=4), CHINA, (columns(7, -14, 0, 14), ROSE))


@drawing(variants={"red": (CORAL, BUTTER), "blue": (SKY, PINK)})
def present_pouffe(look):
    """Its seat is at 0.95."""
    colour, ribbon = look
    yield solid(slab(60, -70, 0, 16, 3), colour, (columns(20, 0), ribbon)), solid(slab(66, -88, -58, 15, 3), light(colour, 0.2), (columns(20, 0), ribbon))
    yield ribbon_bow(0, -48, ribbon, 0.95, tails=True)


_SPOTS = dots(5, *((12 * (row % 2) + x, -8 - 17 * row) for row in range(8) for x in range(-60, 61, 24)))


@drawing(variants={"guitar": (guitar, ROSE, (_SPOTS, PINK), MINT, (0, -76)), "dinosaur": (dinosaur, SKY, (_SPOTS, CREAM), CORAL, (10, -40)),
                   "elephant": (patched_elephant, BUTTER, (turned(columns(8, *range(-110, 111, 24)), 35), ORANGE), PLUM, (-14, -54))})
def telling_present(look):
    """Its paper hides nothing."""
    toy, paper, pattern, ribbon, (x, y) = look
    shape = rounded(union(*(fill.shape for fill in fills_of(toy()))).buffer(4), 1) & above(0)
    yield solid(shape, paper, pattern, (columns(8, x), ribbon)), ribbon_bow(x, y, ribbon, 0.6, tails=True)
