"""The forest's houses."""

from ..plants import fir
from ..sights import toadstools
from ._house import *

ROCK = "#9E94C0"


@house(door=(-78, 26, 78, WALNUT))
def waterfall():
    """A rock with a cave. Its water feeds the district's stream."""
    yield ground_shadow(320)
    yield moved(scaled(fir(False), 0.62), 76, -176)
    yield moved(scaled(fir(False), 0.5), -62, -206)
    rock = rounded(blob((-152, 20), (-138, -110), (-92, -204), (0, -232), (92, -190), (136, -100), (152, 20)) & above(2), 6)
    moss = above(-186) | dots(22, (-96, -176), (-60, -182), (62, -176), (98, -160))
    yield solid(rock, ROCK, (line(5, (-118, -124), (-84, -132)) | line(5, (70, -110), (110, -100)), shade(ROCK)), (moss, FOLIAGE),
                rim=(-12, -2))
    yield solid(tub(24, 34, -236, 6, 12), WATER, (line(5, (-10, -206), (-13, -140)) | line(5, (9, -160), (12, -90))
                                                  | line(5, (-12, -90), (-15, -40)), CHINA), rim=(-4, -1))
    yield solid(dots(17, (-30, 2), (-10, -6), (12, -4), (32, 3)), CHINA)
    yield moved(scaled(toadstools(), 0.9), 106, 8)


@house(door=(0, 20, 66, CORAL))
def tree_house():
    yield ground_shadow(240)
    yield solid(rounded(dots(62, (-86, -196), (86, -200), (-46, -252), (46, -256)) | circle(0, -200, 70), 8), FOLIAGE,
                rim=(-7, -12))
    yield flat(dots(7, (-112, -204), (-62, -280), (70, -278), (118, -196)), light(FOLIAGE))
    yield walls(rounded(tub(36, 50, -130) | tub(40, 72, -22) | pair(line(20, (20, -84), (78, -126))), 6), WALNUT)
    yield moved([walls(gabled(58, -72, -112), BUTTER, (rows(4, -22, -44, -66), AMBER)), gable_roof(70, -68, -118, CORAL, 18),
                 window(-2, -56, 17, 17, 16)], 0, -130)
    yield solid(slab(102, -138, -122, 6) | line(6, (-96, -160), (96, -160))
                | union(*(line(6, (x, -160), (x, -130)) for x in range(-96, 97, 32))), BIRCH)
    yield flat(union(line(4, (72, -124), (76, -6)), line(4, (98, -124), (102, -6)),
                     *(line(5, (74, y), (100, y)) for y in range(-104, -10, 21))), CREAM)


@house(door=(-26, 26, 90, SEA))
def haunted_house():
    """Crooked, with a friendly ghost."""
    yield ground_shadow(280)
    tower = [walls(slab(38, -222, 0, 5), LILAC), solid(blob((-54, -214), (-16, -268), (18, -318), (18, -268), (54, -214)), SLATE),
             window(-2, -176, 13, 19, 12), window(-2, -84, 13, 19, 12)]
    yield clipped(above(0), moved(turned(tower, 4), 74, 3))
    yield walls(polygon((-104, 0), (-118, -156), (50, -162), (44, 0)), "#8C69BE", (rows(4, -30, -62, -94, -126), PLUM))
    yield solid(polygon((-138, -146), (-92, -232), (14, -242), (66, -152), radius=8), SLATE)
    yield window(-38, -192, 15, 15, 14)
    ghost = (circle(0, 0, 26) | box(-26, 0, 26, 30) | dots(8.7, (-17, 30), (0, 30), (17, 30)) | pair(leaf((18, 10), (42, -4), 13)))
    face = flat(pair(ellipse(9, -3, 3.6, 5), 2) | (ellipse(2, 7, 6, 7) & below(7)), INK)
    yield moved(turned([typed("Glow", solid(ghost, CHINA)), face], -12), -118, -238)
    yield solid(ellipse(44, -14, 27, 21), ORANGE, (pair(line(3, (50, -32), (56, -14), (50, 4)), 44), shade(ORANGE)))
    yield flat(line(6, (44, -34), (48, -43)), PINE)
