"""The ground of a district and what lies far behind it, drawn flat: the game bends it. The horizon is at y = 0."""

from ._globe import *

EDGE = HALF_DISTRICT + 1  # Neighbours overlap, so that no seam opens.
BOTTOM = 17 * UNIT
FAR_SNOW = "#F1F3FD"


def _at(*points):
    """From the world units of content/templates/map/roads.quarn."""
    return [(x * UNIT, -y * UNIT) for x, y in points]


RING = _at((-13.5, -3.4), (13.5, -3.4), (13.5, -10.2), (-13.5, -10.2), (-13.5, -3.4))


@map_drawing
def grass():
    """The game colours it, and the rim."""
    return flat(box(-EDGE, 0, EDGE, BOTTOM), TINTABLE)


@map_drawing
def grass_rim():
    return flat(box(-EDGE, 11, EDGE, 25), TINTABLE)


@map_drawing
def patches():
    """Lighter spots, on ground of any colour."""
    spots = ((-860, 340, 60), (-560, 300, 60), (-180, 300, 56), (190, 440, 60), (560, 330, 60), (880, 460, 60), (0, 680, 90))
    return flat(union(*(ellipse(x, y, size, size * 0.3) for x, y, size in spots)), CHINA, 0.16)


@map_drawing
def island():
    """A region of the flat map, which colours it."""
    return solid(slab(11.4 * UNIT, -4 * UNIT, 6.3 * UNIT, 190, 16), TINTABLE, rim=(-6, -20))


def _water(shape, bank, *ripples):
    yield flat(shape.buffer(11) & below(0), bank)
    yield flat(shape & below(0), WATER)
    yield flat(shape.buffer(-16) & below(0), mix(WATER, SNOW, 0.18))
    yield flat(union(*(line(4, (x - 13, y), (x, y + 4), (x + 13, y)) for x, y in ripples)), CHINA)


@map_drawing
def river():
    """Runs along a district's right edge, and hides the line where the ground changes colour."""
    course = ((0, -30), (6, 90), (-16, 260), (18, 450), (-14, 660), (0, BOTTOM))
    yield _water(taper(70, 190, *course), PATH, (4, 110), (-18, 230), (24, 480), (-10, 590), (-20, 720))
    yield solid(pillow(-104, 322, 104, 372, 12, 5), BIRCH, (columns(4, *range(-78, 79, 26)), OAK))
    for y in (322, 366):
        yield solid(line(8, (-98, y - 16), (0, y - 30), (98, y - 16))
                    | union(*(line(8, (x, y - 28 + abs(x) // 9), (x, y)) for x in (-96, -34, 34, 96))), CREAM)


def _roads(*courses, colour="#8E86A8", kerb=PATH, dashes=PATH, more=None, less=None):
    surface = union(*(bent_line(76, *course) for course in courses), *([more] if more else []))
    surface = rounded(surface - less if less else surface, 14)
    yield flat(surface.buffer(8), kerb)
    yield flat(surface, colour)
    for course in courses if dashes else ():
        for (x0, y0), (x1, y1) in zip(course, course[1:]):
            count = round(max(abs(x1 - x0), abs(y1 - y0)) / 66)
            for dash in range(1, count):
                ends = [(x0 + (x1 - x0) * share / count, y0 + (y1 - y0) * share / count) for share in (dash - 0.22, dash + 0.22)]
                yield flat(line(5, *ends), dashes)


@map_drawing
def roads_suburb():
    return _roads(RING)


@map_drawing
def roads_city():
    yield _roads(RING, _at((0, -3.4), (0, -10.2)), colour="#7F789E", kerb=CREAM)
    yield flat(union(*(pillow(x - 4, 236, x + 4, 266, 3, 0) for x in range(-28, 29, 14))), CREAM)


@map_drawing
def roads_countryside():
    return _roads(RING, _at((0, -3.4), (0, -7)), colour="#DDB583", kerb="#EBD39C", dashes="#CDA273",
                  more=ellipse(0, 7 * UNIT, 66, 46))


@map_drawing
def roads_forest():
    course = ((0, 40), (0, 180), (26, 320), (-16, 440), (0, 560), (0, BOTTOM))
    yield _water(taper(80, 116, *course), "#B9D596", (22, 300), (-12, 400), (0, 470), (6, 650))
    narrows = union(*(ellipse(0, 3.4 * UNIT + side * 54, 190, 34) for side in (-1, 1)))
    yield _roads(RING, colour="#C9A27C", kerb="#DCC497", dashes=None, less=narrows)
    for y, half in ((3.4 * UNIT, 29), (10.2 * UNIT, 47)):
        yield solid(slab(84, y - half, y + half, 7), BIRCH, (columns(4, *range(-63, 64, 21)), OAK))


@map_drawing
def bridge_rail():
    return solid(line(8, (-80, -20), (0, -30), (80, -20))
                 | union(*(line(8, (x, -30 + abs(x) // 10), (x, 0)) for x in (-78, -27, 27, 78))), WALNUT)


@map_drawing
def roads_mountains():
    return _roads(RING, colour="#A5A6CE", kerb=SNOW, dashes=SNOW)


@map_drawing
def roads_seaside():
    bay = blob(*_at((-15, -14), (-13, -7), (-9, -6.4), (-7.6, -8.1), (-3.6, -8.3), (-2, -6), (4, -5.5), (12, -5.9), (15, -14),
                    (0, -18)))
    yield _water(bay, CHINA, *_at((1, -6.6), (4.6, -8.6), (8, -6.6), (-1.4, -9), (-5, -10.6), (2, -11), (11, -9), (-10.6, -8.4)))
    yield _roads(_at((-14.5, -3.4), (14.5, -3.4)), colour="#A79BBB", kerb=CREAM, dashes=CREAM,
                 more=pair(ellipse(14.5 * UNIT, 3.4 * UNIT, 74, 56)))


def _behind_the_horizon(picture):
    return clipped(above(14), picture)


def _far_house(x, height, wall, roof):
    windows = pair(pillow(7, 16 - height, 23, 36 - height, 5))
    return moved([flat(slab(38, -height, 30, 5), wall), flat(tub(22, 50, -height - 38, 4 - height), roof),
                  flat(windows, light(wall, 0.7)), lit_at_night(windows)], x, 0)


@map_drawing
def far_suburb():
    yield _behind_the_horizon(flat(dots(44, *((x, -8 - x % 3 * 9) for x in range(-880, 881, 80))), "#BFE2C4"))
    for x, height, wall, roof in ((-590, 64, "#EDE9DC", "#E6BDB8"), (590, 66, "#F1E0E2", "#B5CFDE")):
        yield _behind_the_horizon(_far_house(x, height, wall, roof))


@map_drawing
def far_countryside():
    for hill, colour in ((ellipse(-330, 70, 380, 170), "#F3E6B4"), (ellipse(360, 70, 380, 170), "#DCD3E8"),
                         (ellipse(0, 70, 330, 130), "#C8E2AC")):
        yield flat(hill & above(12), colour)
        yield flat((hill.buffer(-26) - hill.buffer(-33) | hill.buffer(-58) - hill.buffer(-65)) & above(12), shade(colour, 0.25))


@map_drawing
def far_forest():
    for shift, height, colour in ((0, 170, "#B4D8CC"), (48, 112, "#98C9B0")):
        firs = (polygon((x - 56, 40), (x, -height * (1 - abs(x) / 1900) - x % 5 * 7), (x + 56, 40), radius=9)
                for x in range(shift - 912, 913, 96))
        yield flat(union(*firs) & above(12), colour)


@map_drawing
def far_mountains():
    for x, height, colour in ((-230, 250, "#D3DEF4"), (240, 230, "#D3DEF4"), (-520, 150, "#BAC6EA"), (530, 160, "#BAC6EA")):
        mountain = polygon((x - 230, 40), (x, -height), (x + 230, 40), radius=26) & above(12)
        snow_line = -height * 0.6
        yield flat(mountain, colour)
        yield flat(mountain & (above(snow_line) | dots(24, *((x + step, snow_line) for step in range(-88, 89, 44)))), FAR_SNOW)


@map_drawing
def far_seaside():
    yield flat(ellipse(0, 30, 1000, 84) & above(12), "#9DD6E2")
    for x in (-600, 590):
        sail = polygon((0, -62), (28, -12), (0, -12), radius=2) | polygon((-5, -50), (-5, -12), (-22, -12), radius=2)
        yield moved(flat(sail | tub(27, 18, -8, 2, 2), CHINA), x, -30)


@map_drawing
def far_city():
    colours = ("#E9D3DC", "#C9D8EC", "#EEE0D2", "#D5CDE9")
    for index, (x, storeys) in enumerate(((-880, 1), (-600, 3), (-290, 4), (-190, 5), (190, 4), (290, 5), (600, 3), (880, 1))):
        yield _behind_the_horizon(moved(_far_tower(storeys, colours[index % len(colours)]), x, 0))


def _far_tower(storeys, colour):
    top = -38 * storeys - 36
    panes = [pillow(x - 7, y, x + 7, y + 19, 4, 0) for y in range(top + 22, -26, 38) for x in (-22, 0, 22)]
    yield flat(slab(42, top, 30, 6), colour)
    yield flat(slab(47, top - 6, top + 7, 6), shade(colour, 0.35))
    yield flat(union(*panes), light(colour, 0.7))
    yield lit_at_night(union(*(pane for index, pane in enumerate(panes) if index % 4 != 1)))
