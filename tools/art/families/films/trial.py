"""The courtroom's films: the scales, the gavel, and a puppy's two verdicts."""

from ..town_hall._parts import *
from ._stage import FRAME


@drawing(variants={"lilac": "#CDB9E4", "gold": "#F9DDA4", "red": "#F4A49A", "blue": "#A5D2F2"})
def trial_rays(colour):
    """Large enough to turn."""
    yield flat(circle(0, 0, 300), colour)
    yield flat(union(*(polygon((0, 0), polar(0, 0, 300, angle), polar(0, 0, 300, angle + 15), radius=0)
                       for angle in range(0, 360, 30))),
               light(colour, 0.3))


@drawing
def trial_table():
    yield flat(FRAME & below(96), OAK), flat(FRAME & rows(10, 98), BIRCH)


@drawing
def trial_post():
    yield solid(rounded(tub(8, 12, 0, 170, 0) | slab(50, 156, 178, 8), 3), shade(GOLD, 0.5))


@drawing
def trial_beam():
    yield solid(line(13, (-108, 0), (108, 0)), GOLD), solid(circle(0, 0, 17), CORAL)


@drawing(variants={"duck": duck, "frog": frog})
def trial_pan(sitter):
    yield flat(bent_line(4, (-44, 96), (0, 0), (44, 96)), shade(GOLD)), placed(sitter(), 0, 100, 0.85)
    yield solid(rounded(ellipse(0, 94, 54, 24) & below(94), 3), GOLD)


@drawing
def trial_gavel():
    return scaled(gavel(), 2.4)


@drawing
def trial_block():
    yield solid(slab(62, -24, 0, 9), WALNUT)


@drawing
def trial_puppy():
    """It sits on the pivot. Its eyes belong at y 1.4, and its mouth at 0.98."""
    yield solid(taper(16, 10, (36, -20), (66, -36), (72, -62)), COCOA), solid(ellipse(0, -38, 46, 42), OAK,
                                                                              (ellipse(0, -30, 24, 34), CREAM))
    yield solid(pair(ellipse(24, -8, 19, 11)), CREAM)
    yield solid(ellipse(0, -116, 58, 50), OAK, (ellipse(0, -92, 32, 26), CREAM))
    yield solid(ellipse(-58, -112, 17, 36, 14), COCOA), solid(ellipse(58, -112, 17, 36, -14),
                                                              COCOA), flat(ellipse(0, -103, 10, 7), INK)


@drawing
def trial_cloud():
    return scaled(rain_cloud(LILAC, SKY), 2)


@drawing
def trial_broom():
    yield solid(line(9, (0, -150), (0, -40)), WALNUT), solid(tub(14, 32, -48, 0), BUTTER, (rows(8, -38), CORAL))


@drawing
def trial_heart():
    yield solid(heart(0, 0, 26), ROSE)
