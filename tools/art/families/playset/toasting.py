"""The toaster, its bread, and the cook's spatula."""

from kit import *

_SLOT_TOP = -72


@drawing
def toaster():
    yield flat(pair(pillow(20, -10, 36, 0, 3)), SLATE)
    yield solid(slab(50, _SLOT_TOP, -5, 20, 2), BUTTER, (above(_SLOT_TOP + 9), STEEL))
    yield flat(line(5, (-38, -38), (-36, -48), (-29, -53)), CREAM)
    yield flat(line(6, (35, -52), (35, -20)), shade(BUTTER, 1.6))
    yield flat(heart(-5, -32, 14), shade(BUTTER, 1.2))


@drawing
def toaster_lever():
    return solid(pillow(26, -58, 58, -45, 6), CORAL)


@drawing
def toaster_heart():
    """Lights up over the heart on the toaster's side."""
    return [flat(heart(-5, -32, 15), CHERRY), flat(heart(-5, -32, 8), LAMPLIGHT)]


@drawing
def toaster_heat():
    """Shimmers over the slot, which is its pivot."""
    yield flat(ellipse(0, 0, 44, 22) & above(0), ORANGE, 0.45)
    for x, top in ((-38, -34), (38, -34), (-14, -52), (14, -52)):
        yield flat(line(5, (x, top + 24), (x - 4, top + 16), (x + 4, top + 8), (x, top)), ORANGE)


@drawing
def toast():
    outline = rounded(slab(27, -52, 0, 6) | pair(ellipse(12, -50, 20, 15)), 3)
    yield solid(outline, CRUST)
    yield flat(moved(outline.buffer(-6), -0.5, -1), "#FCE9BE")
    yield flat(dots(2, (-9, -40), (8, -30), (-3, -19)), SAND)


@drawing
def bread_bin():
    loaf = ellipse(0, -25, 21, 11)
    yield solid(rounded(slab(40, -62, 40, 28, 2) & above(0), 4), SKY, (rows(4, -46), shade(SKY)))
    yield flat(loaf, DOUGH)
    yield flat(union(*(line(3, (x - 2, -25), (x + 2, -32)) for x in (-9, 0, 9))), CRUST)
    yield solid(slab(11, -57, -49, 4), CREAM)
    yield solid(slab(43, -9, 0, 4), OAK)


@drawing
def spatula():
    yield flat(line(6, (0, -30), (0, -56)), STEEL)
    yield solid(tub(19, 14, -90, -52, 6) - columns(4, -7, 0, 7) & rows(38, -71) | tub(19, 14, -90, -52, 6) - rows(18, -72), STEEL)
    yield solid(taper(10, 13, (0, -36), (0, -7)), CORAL)
