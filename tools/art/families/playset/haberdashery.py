"""Bags, shoes and dummies' heads, and what a tailor and a laundry need."""

from kit import *

from .devices._faces import face
from .people._head import HEAD


@drawing(variants={"mint": (MINT, ROSE), "lilac": (LILAC, BUTTER), "apricot": (AMBER, SEA)})
def hat_dummy(colours):
    """A head as large as anybody's, whose neck is 0.55 above the pivot."""
    colour, ribbon = colours
    skin = light(colour, 0.45)
    yield solid(tub(17, 22, -54, -10, 4), behind(skin)), solid(slab(50, -18, 0, 9), colour)
    yield solid(moved(HEAD, -2, -50), skin)
    yield flat(union(*(line(4.5, (x - 10, -98), (x, -91), (x + 10, -98)) for x in (-20, 38))) | line(4, (2, -65), (11, -60), (20, -65)), shade(colour, 2))
    yield flat(dots(10, (-36, -74), (50, -74)), mix(skin, ROSE, 0.4))
    yield solid(pair(polygon((0, -28), (26, -42), (26, -14), radius=4)) | circle(0, -28, 7), ribbon, rim=(-1, -3))


def _handle(colour):
    return solid(ring(0, -56, 26, 7) & above(-48), colour, rim=(-1, -2))


@drawing
def cat_handbag():
    yield _handle(BUTTER)
    yield solid(slab(42, -54, 0, 22, 2) | pair(polygon((20, -50), (40, -68), (42, -36))), PLUM)
    yield flat(pair(ellipse(15, -30, 6, 7)), BUTTER), flat(pair(ellipse(15, -30, 2.4, 5)), INK), flat(heart(0, -19, 5), PINK)


@drawing
def melon_handbag():
    rind = rounded(ellipse(0, -52, 48, 52) & below(-52), 4)
    yield _handle(PINE)
    yield solid(rind, PINE, (ellipse(0, -52, 41, 44), CREAM), (ellipse(0, -52, 36, 39), CORAL))
    yield flat(union(*(ellipse(x, y, 2.6, 4) for x, y in ((-18, -39), (0, -29), (18, -39)))), INK)


@drawing
def boutique_bag():
    yield _handle(PLUM)
    yield solid(tub(36, 41, -58, 0, 5), PINK, (columns(10, -28, 28), CREAM))
    yield flat(heart(0, -28, 13), PLUM)


@drawing(variants={"striped": (SEA, 52), "dotty": (CORAL, 44)})
def hatbox(style):
    colour, half = style
    pattern = columns(10, *range(-44, 45, 22)) if colour == SEA else dots(5, (-26, -26), (0, -28), (26, -26), (-13, -13), (13, -13))
    yield solid(slab(half, -46, 0, 7), colour, (pattern, CREAM)), solid(slab(half + 5, -56, -39, 6), light(colour, 0.2))


@drawing
def ruby_shoe():
    yield solid(taper(13, 8, (-24, -26), (-24, -4)), behind(CHERRY))
    yield solid(blob((-31, -48), (-18, -42), (2, -22), (22, -22), (38, -8), (30, 0), (0, -1), (-16, -20), (-32, -28)), CHERRY)
    yield solid(blossom(16, -22, 9), BUTTER, rim=(-1, -2))


@drawing
def rainbow_sneaker():
    shoe = blob((-34, -44), (-10, -46), (2, -32), (30, -24), (38, -6), (0, 0), (-36, -4))
    yield solid(shoe & above(0), SKY, (circle(38, -8, 18) | below(-10), CREAM))
    yield [flat(ring(-14, -12, radius, 4) & above(-12), colour) for radius, colour in ((14, CORAL), (10, BUTTER), (6, LEAF))]


@drawing
def duck_welly():
    yield solid(ellipse(28, -10, 16, 8), ORANGE)
    yield solid(rounded(pillow(-28, -66, 6, 0, 6) | ellipse(2, -17, 28, 17), 4), BUTTER, (above(-55), SEA))
    yield flat(circle(14, -21, 3.4), INK)


@drawing
def perfume_bottle():
    yield flat(line(4, (0, -50), (16, -52), (24, -44)), BUTTER), solid(ellipse(28, -38, 10, 12), ROSE)
    yield solid(slab(7, -58, -34, 3), BUTTER), solid(heart(0, -22, 24), LILAC), shine(LILAC, (-15, -27), (-10, -34), width=4)


@drawing(variants={"red": CORAL, "green": LEAF, "blue": SKY, "yellow": BUTTER})
def cotton_reel(colour):
    yield solid(slab(19, -46, -6, 4), colour, (turned(rows(3, -34, -24, -14), -8), shade(colour, 0.7)))
    yield solid(slab(26, -54, -44, 4) | slab(26, -10, 0, 4), BIRCH, rim=(-1, -3))


@drawing(frames=3)
def tailors_shears(frame):
    for side, colour in ((1, behind(STEEL)), (-1, STEEL)):
        half = [solid(taper(13, 5, (0, -34), (0, -78)), colour, rim=(-2, -1)), solid(ring(0, -12, 10, 7) | line(7, (0, -24), (0, -34)), ORANGE, rim=(-1, -2))]
        yield turned(half, side * (22, 13, 5)[frame], about=(0, -38))
    yield flat(circle(0, -38, 4), BUTTER)


@drawing
def hedgehog_pincushion():
    for angle, colour in ((-52, SKY), (-22, CORAL), (8, BUTTER), (36, LEAF)):
        tip = polar(-6, -12, 42, angle)
        yield flat(line(3, (-6, -12), tip), STEEL), solid(circle(*tip, 6), colour, rim=(-1, -2))
    yield solid(blob((10, -26), (40, -12), (30, -1), (6, 0)), DOUGH), solid(rounded(ellipse(-6, -6, 28, 30) & above(0), 4), ROSE)
    yield flat(circle(40, -12, 4) | circle(27, -14, 2.6), INK)


@drawing
def tape_measure():
    tape = line(12, (-6, -6), (20, -7), (34, -14), (48, -7))
    yield solid(tape, BUTTER, (columns(3, 18, 27, 36, 45) & moved(tape, 0, -6), WALNUT), rim=(0, -2))
    yield solid(circle(-14, -25, 25), SEA, (circle(-14, -25, 15), CREAM)), flat(circle(-14, -25, 6), CORAL)


@drawing(variants={"starry": (PLUM, star), "flowery": (CORAL, blossom), "hearts": (MINT, heart)})
def cloth_bolt(style):
    colour, motif = style
    yield solid(slab(56, -36, 0, 14), colour, (union(*(motif(x, -20, 8) for x in (-36, -10, 16))), CREAM))
    yield flat(ellipse(44, -18, 11, 17), light(colour)), flat(ellipse(44, -18, 4, 8), shade(colour, 1.5))


@drawing(frames=3)
def steam_iron(frame):
    """A little whale, who spouts."""
    body = rounded(ellipse(-10, -6, 52, 50) & above(-6) & right_of(-40), 8)
    yield solid(body - line(11, (-24, -39), (6, -37)), MINT), solid(slab(43, -10, 0, 4), STEEL), face(12, -23, 0.8, frame > 0)
    if frame:
        yield solid(dots(6 + frame * 3, (26, -52 - frame * 8), (38, -58 - frame * 10), (16, -62 - frame * 11)), CHINA)


@drawing
def soap_flakes():
    yield solid(dots(10, (-12, -68), (4, -72), (17, -66)), CHINA), solid(slab(28, -66, 0, 6), ORANGE, (circle(0, -32, 20), CREAM))
    yield flat(dots(8, (-4, -29)) | dots(5, (8, -39)) | dots(3.4, (10, -25)), SKY)


@drawing
def button_pouf():
    """Its seat is 1 high."""
    yield solid(pair(taper(13, 9, (46, -30), (54, -4))), BUTTER)
    yield solid(slab(74, -92, -24, 30, 3), LILAC, (columns(4, -38, 0, 38) & below(-66), shade(LILAC, 0.7)), (rows(8, -66), CREAM))
