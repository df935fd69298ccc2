"""Books, and things to draw with."""

from kit import *

COVERS = {"red": (CORAL, heart), "blue": (SKY, star), "green": (SEA, blossom)}
_PAGE_WIDTH = 50


def _page(reach, lift=0):
    """A page that reaches from the spine at x = 0 to either side."""
    return polygon((0, -62), (reach, -66 - lift), (reach, -6 + lift / 2), (0, -3), radius=2.5)


@drawing(variants=COVERS, frames=4)
def book(cover, frame):
    """It opens, and stays centred on the pivot."""
    colour, emblem = cover
    reach = _PAGE_WIDTH * (1, 0.5, -0.5, -1)[frame]
    layers = [solid(pillow(-3, -68, _PAGE_WIDTH + 3, 0, 5), behind(colour)), flat(_page(_PAGE_WIDTH - 3, -2), CHINA)]
    if frame:
        layers += [flat(ellipse(25, -20, 17, 8), LEAF), flat(emblem(25, -42, 11), colour)]
    if reach > 0:
        front = [solid(pillow(-3, -68, _PAGE_WIDTH, 0, 5), colour, (left_of(6), shade(colour))), flat(emblem(27, -41, 13), CREAM),
                 flat(line(4, (18, -18), (36, -18)), BUTTER)]
        layers.append(scaled(front, reach / _PAGE_WIDTH, 1))
    else:
        text = union(*(line(3.4, (reach * 0.76, y), (reach * 0.22, y + 1)) for y in (-48, -36, -24)))
        layers += [solid(pillow(reach - 3, -68, 1, 0, 5), behind(colour)), flat(_page(reach + 3, -2), CREAM), flat(text, STEEL)]
    return grounded(layers)


@drawing(variants={"purple": (PLUM, 68), "yellow": (BUTTER, 74), "orange": (ORANGE, 60), "green": (LEAF, 66)})
def book_spine(style):
    colour, height = style
    yield solid(slab(13, -height, 0, 4), colour, (rows(5, -height + 12, -13), CREAM), rim=(-4, -3))
    yield flat(circle(-1.5, -height / 2, 4.5), CREAM)


@drawing
def book_pile():
    for level, (x, colour) in enumerate(((0, SEA), (4, CORAL), (-3, BUTTER))):
        half_width, bottom = 38 - 3 * level, -17 * level
        yield solid(pillow(x - half_width, bottom - 18, x + half_width, bottom, 6, 0), colour, rim=(-1, -3))
        yield flat(pillow(x - half_width + 9, bottom - 14, x + half_width - 1, bottom - 5, 3, 0), CREAM)


@drawing
def story_stand():
    """Books stand 0.18 high on it, 1.05 wide."""
    yield solid(slab(56, -18, 0, 6), OAK), solid(pair(pillow(48, -60, 64, 0, 7)), SEA), flat(pair(heart(56, -41, 5)), CREAM)


@drawing
def crayons():
    for x, top, colour in ((-15, -60, CORAL), (-5, -68, SKY), (5, -62, LEAF), (15, -66, PLUM)):
        yield solid(polygon((x - 5, -20), (x - 5, top + 11), (x, top - 2), (x + 5, top + 11), (x + 5, -20), radius=2), colour)
    yield solid(slab(24, -38, 0, 5), BUTTER)
    yield flat(line(4, (-14, -16), (-7, -25), (-1, -15), (6, -25), (12, -17)), CORAL)


@drawing
def paint_palette():
    yield solid(rounded(ellipse(0, -27, 38, 27) - circle(30, -6, 13), 4) - circle(13, -22, 5), BIRCH)
    for x, y, colour in ((-22, -22, CORAL), (-17, -38, BUTTER), (1, -43, SEA), (19, -39, PLUM)):
        yield flat(circle(x, y, 6.5), colour)
