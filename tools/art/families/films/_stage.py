"""What all films share. A film's picture is 432 by 270 around (0, 0); backgrounds reach a little further."""

from kit import *

FRAME = pillow(-236, -155, 236, 155, 1, 0)
MOUTH = "#7A2B46"
TONGUE = "#F0787A"


def cloud(x, y, size=1.0):
    puffs = dots(17, (-24, 2), (22, 3)) | circle(-2, -8, 23) | pillow(-40, 2, 38, 20, 9, 0)
    return flat(moved(scaled(puffs, size), x, y), CHINA)


def cheeks(spread, y, colour, radius=9):
    return flat(pair(ellipse(spread, y, radius, radius * 0.72)), mix(colour, "#EE5A56", 0.45))
