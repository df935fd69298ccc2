"""The lower part of a wall. The pivot is the top, and each reaches 5 down. Paint is the body, accent the rail."""

from ._tiles import *

_DEPTH = 450


def _wainscot(width, colour, rail_colour, *marks):
    return strip(width, paint(clipped(band(10, _DEPTH), flat(above(9999), colour), marks)),
                 accent(solid(band(0, 20), rail_colour, rim=(0, -6))))


@drawing
def wainscot_plain():
    return _wainscot(900, "#BFDDD6", CREAM)


@drawing
def wainscot_tiles():
    colour = "#F7EBD2"
    ends = union(*(box(row % 2 * 46 + 20, y, row % 2 * 46 + 23, y + 73) for row, y in enumerate(range(18, _DEPTH, 73))))
    return _wainscot(92, colour, "#9CCBB4", flat(rows(3, *range(91, _DEPTH, 73)) | ends, "#EBDBC0"))


@drawing
def wainscot_squares():
    return _wainscot(72, "#D5ECEC", "#F4B9B4", flat(columns(3, 36) | rows(3, *range(90, _DEPTH, 72)), "#C0DFE3"))


@drawing
def wainscot_boards():
    return _wainscot(54, "#F6E6E2", CREAM, flat(columns(3, 27), "#EBD5D6"))


@drawing
def wainscot_panels():
    colour = "#D9AE86"
    panels = pillow(18, 42, 132, 170, 10, 0) | pillow(18, 196, 132, 330, 10, 0)
    return _wainscot(150, colour, "#C8966C", flat(panels, shade(colour, 0.6)),
                     flat(panels & moved(panels, 4, 7), light(colour, 0.16)))


@drawing
def wainscot_bricks():
    bricks = courses(240, range(20, 470, 40), [80], 5, 6)
    return _wainscot(240, "#E3A892", CREAM, flat(union(*bricks[1::5]), "#DB9884"),
                     flat(joints(240, 0, _DEPTH, bricks), "#F0CDB8"))


@drawing
def wainscot_stones():
    stones = courses(300, (20, 86, 140, 210, 266, 336, 390, 452), [120, 80, 100], 7, 18)
    return _wainscot(300, "#D5CEDC", "#E6E0E8", flat(union(*stones[2::5]), "#CBC3D6"),
                     flat(joints(300, 0, _DEPTH, stones), "#BFB6CC"))


@drawing
def wainscot_chequers():
    colour = "#FBF1DF"
    squares = union(*(box(row % 2 * 30, 34 + row * 30, row % 2 * 30 + 30, 64 + row * 30) for row in range(3)))
    return [_wainscot(60, colour, "#EE9F9A"), accent(flat(squares, "#EE9F9A"))]


@drawing
def wainscot_quilted():
    colour = "#DDA3B4"
    crossings = [(x, y) for y in range(20, 520, 100) for x in (0, 100)]
    seams = spread(bent_line(3.5, (-50, -50), (50, 50)) | bent_line(3.5, (50, -50), (-50, 50)), *crossings)
    buttons = dots(6, *crossings, *((50, y + 50) for _, y in crossings))
    return _wainscot(100, colour, "#F3D596", flat(seams, shade(colour, 0.4)), flat(buttons, shade(colour, 0.8)))


@drawing
def wainscot_steel():
    colour = "#C5CFDF"
    warning = every(60, 180, polygon((0, 20), (28, 20), (8, 50), (-20, 50), radius=0))
    return [_wainscot(180, colour, "#F3D98E", flat(columns(4, 0) | dots(4.5, (18, 76), (162, 76), (18, 170), (162, 170)),
                                                   deeper(colour))),
            strip(180, accent(flat(band(20, 50), "#F3D98E")), flat(warning, "#9A94B4"))]


@drawing
def wainscot_waves():
    def sea(top, start):
        return box(0, top, 180, _DEPTH) - every(90, 180, ellipse(0, top - 6, 46, 34), start)

    return strip(180, accent(flat(sea(0, 0), "#CBE9EA")), paint(flat(sea(46, 45), "#A9D8E0"), flat(sea(130, 0), "#9BCFDC")))


@drawing
def wainscot_meadow():
    """Hills and flowers, painted on the wall."""
    flowers = ((50, 110), (190, 84), (310, 130), (430, 96))
    return strip(480, paint(flat(band(80, _DEPTH) | ellipse(130, 90, 190, 90), "#D3E7B8"),
                            flat(band(110, _DEPTH) | ellipse(370, 130, 190, 84), "#BFDDA8")),
                 accent(flat(spread(blossom(0, 0, 15) - circle(0, 0, 4.5), *flowers), "#FFF6E0")))


@drawing
def skirting():
    """Its pivot is the foot of the wall, and it throws a shadow on the floor."""
    return strip(900, paint(solid(band(-34, 0), CREAM, rim=(0, -7))), flat(band(0, 9), INK, 0.09))


@drawing
def skirting_shadow():
    """For a wall that needs no board."""
    return strip(900, flat(band(0, 9), INK, 0.09))
