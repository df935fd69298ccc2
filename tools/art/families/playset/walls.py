"""What hangs on a wall: the window, its curtains, and pictures."""

from kit import *

from ._joinery import knob

_PANE = slab(72, -236, -26, 38, 3)


def _view(skies, hill, trees, walls, roof, house_windows, *in_the_sky):
    yield [flat(below(top), colour) for top, colour in zip((-240, -152, -100), skies)]
    yield in_the_sky
    yield flat(ellipse(-34, -30, 90, 56) | ellipse(60, -24, 70, 46), hill)
    yield flat(dots(17, (30, -66), (48, -72), (64, -64)), trees)
    yield flat(pillow(-54, -102, -16, -70, 3, 0), walls)
    yield flat(polygon((-63, -99), (-7, -99), (-35, -124), radius=3), roof)
    yield flat(pair(pillow(-47, -93, -38, -82, 3, 0), -35), house_windows)


@drawing
def window():
    """The night's view lies over the day's, and shows only at night."""
    cloud = ellipse(-42, -176, 24, 11) | ellipse(-34, -185, 17, 14) | ellipse(-22, -175, 20, 10)
    stars = dots(2.8, (-44, -204), (-22, -178), (-52, -160), (18, -216), (54, -150))
    moon = rounded(circle(36, -186, 22) - circle(24, -193, 19), 1)
    day = _view(("#AADDEB", "#BFE6EE", "#D6EFEF"), "#9CC77E", "#6FA86B", "#F7DDB9", CORAL, "#7A86A8",
                flat(circle(36, -188, 22), "#FFD66B"), flat(cloud, "#FFFFFF"))
    night = _view(("#2A2F6B", "#343A7C", "#45488A"), "#3D5456", "#2C4649", "#615D7E", "#5B2B3F", "#FFD071",
                  flat(stars | moon, "#FFE9A8"))
    yield clipped(_PANE.buffer(3), day)
    yield typed("GlowNightOnly", clipped(_PANE.buffer(3), night))
    yield solid(_PANE.buffer(15) - (_PANE - columns(10, 0) - rows(10, -134)), CREAM, rim=(-2, -4))
    yield solid(slab(100, -20, 0), CREAM)


@drawing(variants={"orange": AMBER, "pink": ROSE, "blue": SKY}, frames=5)
def curtains(colour, frame):
    """They share the window's pivot, and slide from closed to open."""
    openness = (0, 0.25, 0.55, 0.85, 1)[frame]
    top_edge, hem_edge = -2 + 40 * openness, -2 + 66 * openness
    top_width, hem_width = (104 - top_edge) / 3, (106 - hem_edge) / 3
    for side in (1, -1):
        # From right to left, so that each fold's shade lies on its neighbour.
        for index in (0, 1, 2)[::-side]:
            top_x, hem_x = side * (top_edge + top_width * (index + 0.5)), side * (hem_edge + hem_width * (index + 0.5))
            fold = taper(top_width + 5, hem_width + 6, (top_x, -262), (hem_x, -140), (hem_x, -42)) & below(-266)
            yield solid(fold, light(colour, 0.18) if index == 1 else colour, rim=(-3, -7))
    yield solid(line(13, (-114, -266), (114, -266)), WALNUT)
    yield [knob(x, -266, BIRCH, 11) for x in (-118, 118)]


def _framed(half_width, height, frame_colour, paper, *picture):
    canvas = slab(half_width - 13, -height + 12, -14, 5, 0)
    return [solid(slab(half_width, -height, 0), frame_colour, rim=(-3, -5)), flat(canvas, paper), clipped(canvas, picture)]


@drawing
def picture_boat():
    waves = below(-36) | dots(12, *((x, -34) for x in range(-60, 61, 20)))
    sails = polygon((2, -92), (26, -62), (2, -62), radius=2) | polygon((-2, -86), (-2, -62), (-20, -62), radius=2)
    boat = moved([flat(tub(28, 17, -59, -38, 3), CORAL), flat(sails, CHINA)], -10, 0)
    return _framed(72, 108, OAK, "#BFE6EE", flat(circle(38, -76, 10), BUTTER), boat, flat(waves, SKY))


@drawing
def picture_cat():
    head = rounded(ellipse(0, -60, 26, 21) | pair(polygon((6, -74), (25, -94), (26, -62), radius=0)), 3)
    eyes = pair(line(3, (6, -62), (11, -66), (16, -62)))
    return _framed(50, 118, SEA, CREAM, flat(ellipse(0, -18, 22, 30), behind(AMBER)), solid(head, AMBER), flat(eyes, INK),
                   flat(heart(0, -55, 4.5) | line(5, (-13, -38), (0, -35), (13, -38)), ROSE))


@drawing
def picture_rainbow():
    bows = [flat(ring(0, -22, 40 - 9 * index, 9.6), colour) for index, colour in enumerate((CORAL, BUTTER, SEA))]
    return _framed(62, 88, LILAC, CREAM, bows, flat(pair(dots(11, (24, -20), (36, -24), (46, -18))), CHINA))


@drawing
def bunting():
    def sag(x):
        return -40 - 36 * (x / 170) ** 2

    yield flat(line(4, (-170, sag(170)), (0, sag(0)), (170, sag(170))), WALNUT)
    for x, colour in zip(range(-138, 139, 46), (CORAL, BUTTER, SEA, ROSE, SKY, ORANGE, LEAF)):
        yield solid(polygon((x - 21, sag(x - 21) - 2), (x + 21, sag(x + 21) - 2), (x, sag(x) + 44), radius=3), colour)
