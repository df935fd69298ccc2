"""The ground of a district and what lies far behind it, drawn flat: the game bends it. The horizon is at y = 0."""

from ._globe import *

EDGE = HALF_DISTRICT + 1  # Neighbours overlap, so that no seam opens.
BOTTOM = 13 * UNIT
ROAD = 4.1 * UNIT
FAR_SNOW = "#E9EDFB"  # Darker than the snow on the firs that stand before it.


def _band(top, bottom):
    return box(-EDGE, top, EDGE, bottom)


def _hills(*tops):
    """Begins and ends below the horizon, so that any two districts fit together."""
    return blob((-EDGE, 30), *tops, (EDGE, 30), (0, 60)) & above(12)


@map_drawing
def grass():
    """The game colours it, and the rim."""
    return flat(_band(0, BOTTOM), TINTABLE)


@map_drawing
def grass_rim():
    return flat(_band(12, 27), TINTABLE)


@map_drawing
def road():
    yield flat(_band(ROAD - 46, ROAD + 46), PATH)
    yield flat(_band(ROAD - 38, ROAD + 38), "#8E86A8")
    middles = (HALF_DISTRICT * (2 * dash + 1 - 30) / 30 for dash in range(30))
    yield flat(union(*(line(5, (x - 17, ROAD), (x + 17, ROAD)) for x in middles)), PATH)


@map_drawing
def patches():
    """Lighter spots, on ground of any colour."""
    spots = ((-760, 340, 80), (-520, 110, 60), (-210, 330, 70), (-190, 500, 84), (200, 480, 70), (240, 120, 54), (590, 350, 84))
    return flat(union(*(ellipse(x, y, size, size * 0.3) for x, y, size in spots)), CHINA, 0.16)


def _far_house(x, foot, wall, roof):
    windows = pair(pillow(7, -44, 25, -22, 5))
    return moved([solid(slab(42, -62, 30, 5), wall, rim=(-5, -1)), solid(tub(26, 56, -102, -54), roof, rim=(-2, -5)),
                  flat(windows, "#C4E2EE"), lit_at_night(windows)], x, foot)


@map_drawing
def far_suburb():
    yield flat(_hills((-860, -90), (-560, -150), (-260, -100), (0, -130), (330, -170), (640, -110), (900, -90)), "#C4E5C6")
    for house in ((-880, -50, "#F9E6D4", "#EDB0A4"), (-680, -76, "#F7EFD8", "#A9CBDA"), (-570, -80, "#F6DEDC", "#C5B2D8"),
                  (330, -82, "#F6DEDC", "#EDB0A4"), (620, -70, "#F9E6D4", "#C5B2D8"),
                  (742, -56, "#F7EFD8", "#EDB0A4"), (950, -20, "#F6DEDC", "#A9CBDA")):
        yield _far_house(*house)
    yield flat(_hills((-900, -40), (-620, -76), (-330, -40), (0, -56), (300, -76), (620, -50), (900, -30)), "#ADD9A4")


@map_drawing
def far_countryside():
    yield flat(_hills((-820, -110), (-480, -190), (-120, -110), (260, -150), (600, -200), (900, -90)), "#CFE6BC")
    for hill, colour in ((ellipse(-480, 70, 480, 190), "#F3E2A6"), (ellipse(560, 70, 460, 200), "#D9CBE6"),
                         (ellipse(40, 70, 420, 150), "#B9DC9A")):
        yield flat(hill & above(12), colour)
        yield flat((hill.buffer(-26) - hill.buffer(-34) | hill.buffer(-60) - hill.buffer(-68)) & above(12), shade(colour, 0.3))


@map_drawing
def far_mountains():
    for x, height, colour in ((-560, 330, "#D3DAF1"), (500, 350, "#D3DAF1"), (-830, 210, "#C3CDEB"), (-250, 270, "#C3CDEB"),
                              (260, 240, "#C3CDEB"), (810, 230, "#C3CDEB")):
        mountain = polygon((x - 290, 40), (x, -height), (x + 290, 40), radius=30) & above(12)
        snow_line = -height * 0.62
        yield flat(mountain, colour)
        yield flat(mountain & (above(snow_line) | dots(30, *((x + step, snow_line) for step in range(-112, 113, 56)))), FAR_SNOW)


@map_drawing
def far_city():
    yield flat(union(*(pillow(x - 62, -height, x + 62, 30, 16) for x, height in (
        (-810, 190), (-620, 280), (-400, 250), (-190, 330), (170, 300), (400, 340), (610, 240), (820, 190))))
        & above(12), "#DAD8EE")
    colours = ("#F2CFCB", "#BFD8E8", "#F6E3BF", "#CFC3E4", "#C3E0D6")
    for index, (x, storeys) in enumerate(((-900, 2), (-730, 3), (-590, 4), (-330, 5), (-210, 3), (215, 3), (335, 5), (590, 4),
                                          (720, 3), (890, 2))):
        yield moved(_far_tower(storeys, colours[index % len(colours)]), x, 0)
    yield flat(dots(34, *((x, 6 + x % 3 * 5) for x in range(-1000, 1001, 50))) & above(12), "#A9D3A8")


def _far_tower(storeys, colour):
    top = -44 * storeys - 40
    panes = [pillow(x - 9, y, x + 9, y + 23, 5, 0) for y in range(top + 26, -40, 44) for x in (-30, -2, 26)]
    yield solid(slab(54, top, 12, 6), colour, rim=(-7, -1))
    yield flat(slab(61, top - 8, top + 9, 7), shade(colour, 0.5))
    yield flat(union(*panes), light(colour, 0.75))
    yield lit_at_night(union(*(pane for index, pane in enumerate(panes) if index % 4 != 1)))
