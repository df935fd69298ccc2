"""The elephant whose sneeze blows a sheep's wool off."""

from kit import *

from ._stage import FRAME, cheeks, cloud

_HIDE = "#9DB2DD"
_SHORN = "#F7B9BC"
_FACE = "#C99A86"
_TRUNKS = {"down": ((0, 0), (22, 9), (35, 34), (54, 42)), "up": ((0, 0), (30, 0), (46, -26), (38, -58)),
           "out": ((0, 0), (30, 5), (62, 4), (92, 2))}


@drawing
def meadow():
    yield flat(FRAME, "#FBE3B8")
    yield flat(circle(-176, -98, 24), BUTTER)
    yield [cloud(-30, -104, 0.8)]
    yield flat(FRAME & ellipse(120, 90, 220, 62), "#B7DA8E")
    yield flat(FRAME & ellipse(-60, 150, 380, 88), "#8CC774")


@drawing
def tree_trunk():
    boughs = taper(12, 7, (0, -84), (-18, -108), (-26, -132)) | taper(12, 7, (0, -96), (16, -116), (24, -138))
    yield solid(taper(24, 14, (0, 0), (2, -60), (0, -104)) | boughs, OAK)


@drawing
def tree_crown():
    yield solid(dots(30, *around(0, 0, 28, 6)) | circle(0, 0, 30), PINE)
    yield flat(dots(6, (-24, -14), (16, -28), (22, 16)), CORAL)


@drawing
def flower():
    yield flat(line(4, (0, 0), (2, -18), (0, -36)) | leaf((1, -6), (18, -20), 10), PINE)
    yield solid(blossom(0, -44, 18), ROSE)
    yield flat(circle(0, -44, 6.5), BUTTER)


@drawing
def elephant_body():
    yield flat(line(5, (-56, -66), (-70, -52), (-72, -34)) | ellipse(-72, -30, 6, 9), behind(_HIDE))
    yield solid(pillow(-28, -40, -2, -3, 9) | pillow(30, -40, 54, -3, 9), behind(_HIDE))
    yield solid(rounded(ellipse(-2, -62, 60, 46) | pillow(-52, -50, -22, 0, 10) | pillow(10, -50, 40, 0, 10), 4), _HIDE)
    yield flat(dots(4, (-44, -6), (-33, -6), (18, -6), (29, -6)), CREAM)


@drawing
def elephant_head():
    yield solid(circle(0, 0, 46), _HIDE)
    yield solid(blob((-22, -24), (-52, -42), (-74, -10), (-58, 32), (-26, 22)), behind(_HIDE),
                (ellipse(-50, -4, 15, 23), PINK))
    yield flat(ellipse(-6, 16, 10, 7), mix(_HIDE, "#EE5A56", 0.4))


@drawing(variants=_TRUNKS)
def trunk(path):
    yield solid(taper(32, 19, *path) | circle(*path[-1], 12), _HIDE, rim=(0, -5))
    yield flat(circle(*path[-1], 5.5), shade(_HIDE, 2))


@drawing
def gust():
    for y, reach in ((-34, 120), (0, 170), (34, 130)):
        yield flat(taper(4, 11, (0, y * 0.2), (reach * 0.6, y * 0.8), (reach, y)) | circle(reach + 4, y - 6, 14), CHINA)


@drawing
def sheep_shorn():
    """Thin under its wool, and in spotted pants."""
    yield flat(pair(line(7, (10, -26), (12, -4)) | ellipse(14, -3, 8, 5)), COCOA)
    yield solid(pair(taper(8, 7, (14, -66), (26, -52), (14, -42))), behind(_SHORN))
    yield solid(ellipse(0, -52, 18, 28), _SHORN)
    pants = rounded(tub(22, 27, -46, -20, 3) - polygon((0, -30), (6, -17), (-6, -17), radius=0), 2)
    yield solid(pants, CORAL, (dots(3.6, (-14, -35), (0, -37), (14, -35), (-17, -25), (16, -25)), CREAM), (above(-42), CREAM))


@drawing
def wool():
    """Its pivot is its middle."""
    yield solid(scaled(dots(19, *around(0, 0, 34, 9)) | circle(0, 0, 36), 1, 0.8), CHINA)
    yield flat(union(*(line(3, (x - 6, y), (x, y + 5), (x + 6, y)) for x, y in ((-22, 2), (4, 16), (24, -2)))), shade(CHINA))


@drawing
def sheep_head():
    yield solid(pair(leaf((18, -8), (46, 2), 17)), behind(_FACE))
    yield solid(ellipse(0, 0, 26, 27), _FACE)
    yield solid(dots(10, (-13, -25), (0, -29), (13, -25)), CHINA)


@drawing
def blush():
    return cheeks(18, 0, CORAL, 8)
