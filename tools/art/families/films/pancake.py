"""The cat who tosses a pancake too high."""

from kit import *

from ._stage import FRAME, cheeks, cloud

_FUR = LILAC
_MOUSE = "#C99A86"
_CAKE = "#F2BE6B"


@drawing
def kitchen():
    yield flat(FRAME, "#BFE3D8")
    yield flat(FRAME & columns(26, *range(-208, 240, 52)), "#B2DCD0")
    pane = pillow(112, -112, 192, -30, 14)
    yield flat(pane.buffer(7), CREAM)
    yield clipped(pane, flat(pane, "#9AD4E8"), cloud(160, -76, 0.6))
    yield flat(line(7, (-214, -62), (-150, -62)), OAK)
    yield [solid(pillow(-206, -98, -184, -66, 6), CORAL), solid(pillow(-178, -90, -156, -66, 6), PLUM)]


@drawing
def worktop():
    yield flat(FRAME & below(108), ROSE)
    yield flat(dots(5, *((x, 127) for x in range(-210, 240, 35))), CREAM)
    yield solid(pillow(-250, 96, 250, 114, 6, 0), CREAM)
    yield solid(pillow(44, 86, 132, 99, 5), SLATE)


@drawing
def stove_flames():
    yield flat(union(*(leaf((x, 2), (x, -15), 12) for x in (-26, -9, 9, 26))), ORANGE)
    yield flat(union(*(leaf((x, 2), (x, -6), 6) for x in (-26, -9, 9, 26))), BUTTER)


@drawing
def cat_tail():
    yield solid(taper(17, 20, (0, 0), (-30, -8), (-42, -36), (-34, -60)), behind(_FUR), (above(-46), CREAM))


@drawing
def cat_body():
    yield solid(ellipse(0, -44, 52, 66), _FUR, (pillow(-30, -78, 34, 30, 16), CREAM))
    yield solid(taper(22, 19, (-40, -78), (-56, -58), (-38, -46)), _FUR)
    yield solid(polygon((-26, -96), (30, -96), (4, -68), radius=5), SEA)


@drawing
def cat_head():
    """Its pivot is the neck."""
    ears = pair(polygon((22, -76), (56, -102), (58, -52), radius=6))
    yield solid(ears, _FUR, (pair(polygon((36, -74), (51, -88), (52, -62), radius=3)), PINK))
    yield solid(ellipse(0, -40, 60, 47), _FUR, (ellipse(4, -15, 30, 19), CREAM))
    yield cheeks(41, -26, _FUR)
    yield flat(polygon((-3, -32), (11, -32), (4, -23), radius=2.5), ROSE)
    yield flat(pair(line(3, (52, -30), (74, -35)) | line(3, (52, -21), (73, -17))), PLUM)


@drawing
def chef_hat():
    yield solid(dots(19, (-22, -34), (0, -43), (22, -34)) | slab(26, -34, -8), CHINA)
    yield solid(slab(28, -15, 2, 5), CREAM)


@drawing
def pan_arm():
    """Its pivot is the shoulder; the pan's middle is 118 to the right."""
    yield flat(line(9, (40, 10), (82, 10)), WALNUT)
    yield solid(moved(tub(46, 36, 2, 22, 7), 118, 0), CORAL)
    yield solid(taper(23, 19, (0, 0), (20, 12), (40, 10)) | circle(44, 10, 12), _FUR)


@drawing
def pancake():
    yield solid(ellipse(0, 0, 40, 12), _CAKE, (ellipse(-2, -3, 27, 6), CRUST))


@drawing
def pancake_draped():
    """Over the cat's head, whose pivot it shares."""
    hem = dots(15, (-58, -34), (-31, -36), (-2, -42), (28, -36), (57, -32))
    yield solid(rounded((ellipse(0, -44, 72, 54) & above(-40)) | hem, 5), _CAKE, (ellipse(-4, -82, 40, 12), CRUST))


@drawing
def butter():
    yield solid(slab(15, -17, 0, 4), BUTTER)
    yield shine(BUTTER, (-8, -11), (1, -12), width=3.5)


@drawing
def mouse():
    yield flat(line(3.5, (12, -6), (28, -8), (32, -24)), PINK)
    yield solid(ellipse(0, -14, 15, 16), _MOUSE)
    yield solid(pair(circle(17, -54, 13)), _MOUSE, (pair(circle(17, -54, 7.5)), PINK))
    yield solid(ellipse(0, -38, 20, 17), _MOUSE)
    yield flat(circle(-2, -31, 3.4), ROSE)
