"""Hats and a mask from the water park."""

from kit import *

from ...water_park._creatures import GOLD, scallop, striped_hat
from ._head import EYE_Y
from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead


@headwear
def striped_sun_hat(worn):
    yield on_the_forehead(worn, slab(90, -130, -86)), striped_hat()


@headwear
def petal_cap(worn):
    cap = rounded(DOME & brow(-90), 5)
    yield on_the_forehead(worn, cap), solid(cap, MINT)
    for x, y, colour in ((-54, -112, PINK), (-20, -140, CHINA), (26, -140, PINK), (60, -112, CHINA), (2, -110, BUTTER)):
        yield solid(blossom(x, y, 20), colour), flat(circle(x, y, 5.5), ORANGE)


@headwear
def sun_visor(worn):
    strap, peak = rounded(DOME & band(-106, 24), 4), blob((10, -104), (70, -112), (122, -100), (118, -89), (66, -88), (20, -93))
    yield on_the_forehead(worn, strap), solid(strap, CHINA), solid(peak, CHERRY, rim=(-2, -4))


@headwear
def shark_fin_cap(worn):
    cap = rounded(DOME & brow(-94), 5)
    yield on_the_forehead(worn, cap), solid(blob((-34, -140), (-26, -176), (-38, -208), (14, -186), (40, -140)), behind(SKY))
    yield solid(union(*(polygon((x - 11, -102), (x + 11, -102), (x, -82), radius=2) for x in range(-44, 60, 24))), CHINA)
    yield solid(cap, SKY)
    yield flat(dots(6, (-22, -122), (44, -122)), INK)


@headwear
def pearl_crown(worn):
    hoop = rounded(DOME & band(-112, 20), 5)
    yield on_the_forehead(worn, hoop), scallop(-46, -116, 40, LILAC), scallop(50, -116, 40, LILAC), scallop(2, -114, 66, PINK)
    yield solid(hoop, GOLD), solid(dots(9, *((x, -112 - abs(x) * 0.04) for x in range(-54, 60, 28))) | circle(2, -138, 13), CHINA)


@headwear
def snorkel_mask(worn):
    pane = rounded(pillow(-42, EYE_Y - 25, 64, EYE_Y + 21, 20) - circle(13, EYE_Y + 26, 15), 3)
    yield solid(line(12, (-46, -8), (-76, -20), (-88, -70), (-86, -140)), BUTTER, (above(-122), CORAL))
    yield flat(line(10, (-44, EYE_Y - 3), (-80, EYE_Y - 3)), behind(SEA))
    yield flat(pane, GLASS, 0.25 if worn else 0.85), solid(pane.buffer(6) - pane, SEA, rim=(-1, -2))
