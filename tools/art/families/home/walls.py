"""What hangs on the home's walls. The pivot is the middle of the lower edge."""

from kit import *

_MIRROR_GLASS = rounded(slab(114, -250, -14, 26, 0) & below(-160) | ellipse(0, -160, 114, 92), 22)


@drawing
def mirror():
    """The frame, and the gleam on the glass."""
    rim = _MIRROR_GLASS.buffer(9).exterior
    beads = dots(10, *(rim.interpolate(index / 42, normalized=True).coords[0] for index in range(42)))
    yield solid((_MIRROR_GLASS.buffer(12) | beads) - _MIRROR_GLASS.buffer(-2), BUTTER, rim=(-2, -4))
    yield solid(blossom(0, -266, 21, 6), ROSE)
    yield flat(circle(0, -267, 7), CREAM)


@drawing
def mirror_glass():
    return flat(_MIRROR_GLASS, GLASS)


@drawing
def mirror_gleam():
    """Lies over the reflection."""
    yield flat(_MIRROR_GLASS, GLASS, 0.28)
    yield flat(line(13, (-78, -168), (-36, -220)) | line(6, (-76, -138), (-16, -212)), CHINA, 0.7)


def _portrait(frame, frame_colour, paper, skin, shirt, hair, fringe):
    """A head and shoulders in a frame around (0, 0)."""
    canvas = frame.buffer(-8)
    sitter = [hair, flat(ellipse(0, 34, 22, 20), shirt), flat(ellipse(0, 0, 17, 16), skin), fringe,
              flat(dots(2.2, (-4, 0), (9, 0)) | line(2.4, (-1, 7), (3, 9), (7, 7)), INK)]
    return [solid(frame, frame_colour, rim=(-2, -4)), flat(canvas, paper), clipped(canvas, sitter)]


@drawing
def family_portraits():
    night, ginger, silver = "#43304F", "#DD7440", "#C4BED2"
    fringe = ellipse(0, -2, 18, 17) & above(-8)
    yield moved(_portrait(ellipse(0, 0, 36, 44), BUTTER, "#DCEBDD", "#E6A673", PLUM,
                          flat(circle(0, -22, 8), silver), flat(fringe, silver)), -92, -50)
    yield moved(_portrait(slab(40, -46, 40, 8), SEA, CREAM, "#94593D", BUTTER,
                          flat(dots(9, (-17, -15), (17, -15)), night), flat(fringe, night)), 0, -58)
    yield moved(_portrait(circle(0, 0, 38), CORAL, "#BFE6EE", "#FBDCC6", SKY,
                          flat(leaf((0, -14), (9, -27), 10), ginger), flat(fringe, ginger)), 92, -44)


@drawing
def herbs():
    """Bunches that dry on a string, 3 wide."""
    def sag(x):
        return -72 - 22 * (x / 130) ** 2

    yield flat(line(3.5, (-130, sag(130)), (0, sag(0)), (130, sag(130))) | pair(circle(130, sag(130), 5)), "#C9A583")
    for x, colour in zip(range(-88, 89, 44), ("#9CC79A", "#C3AEDB", "#8DBFA6", "#F0CF8E", "#9CC79A")):
        tie = (x, sag(x) + 10)
        yield flat(line(4, (x, sag(x) - 5), tie), shade(colour))
        yield [solid(leaf(tie, polar(*tie, length, angle), 16), colour) for angle, length in ((158, 44), (202, 44), (180, 56))]
        yield flat(line(5, (x - 4, tie[1]), (x + 4, tie[1])), "#EBA0A0")


@drawing
def fish_stickers():
    for x, y, size, colour in ((-50, -26, 1, "#F6B892"), (22, -58, 0.8, "#F3AFC0"), (62, -14, 0.65, "#A9D3E3")):
        fish = rounded(ellipse(0, 0, 26, 18) | polygon((-14, 0), (-42, -18), (-42, 18), radius=0), 3)
        yield moved(scaled([solid(fish, colour, (columns(7, -4), CREAM)), flat(circle(14, -4, 3), PLUM)], size), x, y)
