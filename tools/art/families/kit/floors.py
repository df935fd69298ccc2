"""Floors, from the foot of the wall forward. Rows grow deeper as they come nearer."""

from ._tiles import *

_ROWS = (0, 30, 66, 108, 160, FLOOR_END)
_TILE_ROWS = (0, 48, 102, 164, FLOOR_END)


def _floor(width, colour, *marks):
    return strip(width, clipped(band(0, FLOOR_END), paint(flat(above(9999), colour)), marks))


def _between(edges):
    return list(enumerate(zip(edges, edges[1:])))


@drawing
def floor_chequers():
    squares = union(*(box(row % 2 * 82, top, row % 2 * 82 + 82, bottom) for row, (top, bottom) in _between(_TILE_ROWS)))
    return _floor(164, "#F0D9BE", accent(flat(squares, "#E4BFA0")))


@drawing
def floor_boards():
    colour = "#D9A06C"
    ends = [columns(3, 70 + row * 150 % 380) & band(top, bottom) for row, (top, bottom) in _between(_ROWS)]
    return _floor(380, colour, paint(flat(union(rows(3, *_ROWS[1:-1]), *ends), "#C58A5A")))


@drawing
def floor_planks():
    """They run towards the viewer, as on a stage or a jetty."""
    colour = "#DDB083"
    nails = dots(3, *((x + side, y) for x, y in ((35, 40), (105, 118), (175, 70)) for side in (-14, 14)))
    return _floor(210, colour, paint(flat(columns(70, 105), deeper(colour, 0.3)),
                                     flat(columns(4, 0, 70, 140) | nails, shade(colour, 0.6))))


@drawing
def floor_parquet():
    colour = "#E2B184"
    slats = union(*(polygon((0, y), (60, y + 26), (60, y + 50), (0, y + 24), radius=0)
                    | polygon((60, y + 2), (120, y - 24), (120, y), (60, y + 26), radius=0) for y in range(-48, 300, 48)))
    return _floor(120, colour, paint(flat(slats, deeper(colour, 0.35))))


@drawing
def floor_tiles():
    studs = spread(polygon((0, -9), (15, 0), (0, 9), (-15, 0), radius=2), *((60, y) for y in _TILE_ROWS[1:]))
    return _floor(120, "#F1E6DA", paint(flat(rows(3, *_TILE_ROWS[1:-1]) | columns(3, 60), "#E2D2C8")),
                  accent(flat(studs, "#A9C6CC")))


@drawing
def floor_diamonds():
    diamonds = union(*(polygon((65, top), (130, (top + bottom) / 2), (65, bottom), (0, (top + bottom) / 2), radius=1)
                       for _, (top, bottom) in _between(_TILE_ROWS)))
    return _floor(130, "#F3E9E2", accent(flat(diamonds, "#C9BBDA")))


@drawing
def floor_flagstones():
    stones = courses(390, (0, 42, 94, 158, FLOOR_END), [160, 100, 130], 6, 14)
    return strip(390, accent(flat(band(0, FLOOR_END), "#B5AAC2")),
                 paint(flat(union(*stones), "#CFC6D6"), flat(union(*stones[1::4]), "#C5BBD0")))


@drawing
def floor_carpet():
    motifs = spread(scaled(star(0, 0, 15, 4), 1.3, 0.6), (35, 62), (105, 106), (35, 156), (105, 210))
    return _floor(140, "#CF8F9C", accent(flat(rows(5, 22, 33) | motifs, "#E8B9AE")))


@drawing
def floor_terrazzo():
    def chips(seed, size):
        return union(*(ellipse(x, y, size + x % 4, size * 0.5, x % 40 - 20) for x, y in scattered(seed, 360, 16, 225, 11)))

    return _floor(360, "#E6EAE0", paint(flat(chips(1, 8), "#D2DAD2")), accent(flat(chips(2, 6), "#EFC0B0")))


@drawing
def floor_plates():
    colour = "#BFC8D9"
    treads = union(*(ellipse(x + row % 2 * 25, y, 11, 3.5, 24 - row % 2 * 48) for row, y in enumerate((20, 46, 100, 134, 200))
                     for x in (35, 85, 135)))
    return _floor(200, colour, paint(flat(rows(4, 72, 166) | columns(4, 0), deeper(colour)), flat(treads, light(colour, 0.35))))


@drawing
def floor_straw():
    def stalks(seed):
        return union(*(turned(line(4, (x - 17, y), (x + 17, y)), x * 13 % 50 - 25, (x, y))
                       for x, y in scattered(seed, 420, 14, 226, 13)))

    return _floor(420, "#D8B48A", paint(flat(stalks(4), "#C9A078")), accent(flat(stalks(5), "#F3DA9C")))
