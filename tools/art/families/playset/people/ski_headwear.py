"""What is worn on the head in the mountains."""

from kit import *

from .._snow import flake, frost_crown
from ._headwear import headwear
from .hats import DOME, band, brow, on_the_forehead
from .masks import EYE_Y


@headwear
def frost_hat(_):
    return frost_crown()


@headwear
def ski_helmet(worn):
    shell = rounded(ellipse(2, -92, 86, 66) & (brow(-96) | left_of(-56) & above(-52)), 8)
    yield on_the_forehead(worn, shell)
    yield solid(dots(19, (-48, -146), (50, -146)), BUTTER), flat(dots(9, (-50, -149), (52, -149)), ORANGE)
    yield solid(shell, BUTTER, (band(-116, 16), PLUM))
    yield solid(pillow(-24, -138, 64, -102, 16), PLUM), flat(pillow(-17, -132, 57, -109, 11), MINT)
    yield shine(MINT, (-6, -116), (2, -125))


@headwear
def earflap_hat(worn):
    flaps = line(28, (-72, -96), (-76, -58)) | line(20, (78, -96), (80, -62))
    yield on_the_forehead(worn, DOME & brow(-94))
    yield solid(circle(2, -166, 13) | dots(8, *around(2, -166, 12, 8)), CHINA), solid(flaps, PLUM)
    yield solid(rounded(DOME & brow(-96), 4), PLUM, (union(*(flake(x, -128, 11) for x in (-34, 2, 38))), CREAM))
    yield solid(dots(12, *((x, -98 - abs(x) * 0.06) for x in range(-68, 80, 20))), CHINA, rim=(-1, -4))


@headwear
def ski_goggles(worn):
    visor = rounded(pillow(-46, EYE_Y - 25, 68, EYE_Y + 22, 20) - ellipse(13, EYE_Y + 26, 13, 18), 5)
    if worn:
        yield flat(line(16, (-48, EYE_Y - 4), (-70, EYE_Y - 3)), SEA)
    yield flat(visor, ORANGE, 0.3 if worn else 0.8), flat(visor.buffer(3) - visor.buffer(-4), CHERRY)
