"""The outside of a building: roofs (the pivot is the ceiling), cut walls, beams, and the earth in front."""

from ._tiles import *

_RIDGE = -112


def _roof(width, colour, ridge_colour, *marks):
    return strip(width, paint(clipped(band(_RIDGE + 6, -10), flat(above(0), colour), marks),
                              solid(band(_RIDGE - 6, _RIDGE + 14), ridge_colour, rim=(0, -6))))


@drawing
def roof_scales():
    def row(y, start, colour):
        return solid(every(64, 64, ellipse(0, y, 33, 27), start) | above(y), colour, rim=(0, -7))

    return _roof(64, "#76ABC0", "#92C2CF", flat(below(-60), shade("#5E8FA8")), row(-47, 0, "#659AB2"), row(-81, 32, "#76ABC0"))


@drawing
def roof_pantiles():
    colour = "#E39279"
    return _roof(52, colour, "#EBA78C", flat(columns(12, 0), shade(colour, 0.9)),
                 [flat(ellipse(26, y, 22, 12) - ellipse(26, y - 6, 23, 12), shade(colour, 0.7)) for y in (-78, -52, -28)])


@drawing
def roof_slates():
    colour = "#9A8FBC"
    slates = courses(168, (-106, -76, -46, -14), [56], 4, 5)
    return strip(168, paint(flat(band(-106, -10), colour), flat(union(*slates[1::4]), light(colour, 0.14)),
                            flat(joints(168, -106, -10, slates), shade(colour))),
                 accent(solid(band(_RIDGE - 6, _RIDGE + 12) | every(56, 168, circle(0, _RIDGE - 10, 8)), "#B4AACF", rim=(0, -6))))


@drawing
def roof_thatch():
    colour = "#EBC67E"
    straws = union(*(line(4, (x, y - 12), (x - 2, y + 10)) for x, y in scattered(2, 240, -66, -36, 7)))
    cap = band(-124, -96) | every(60, 240, polygon((-30, -100), (30, -100), (0, -72), radius=4))
    return strip(240, paint(flat(band(-110, -10), colour), flat(straws | band(-26, -10), shade(colour, 0.55))),
                 accent(solid(cap, "#DDB06C", rim=(0, -6))))


@drawing
def roof_snow():
    snow = rounded(band(-122, -70) | every(340, 340, dots(30, (30, -76), (84, -68), (196, -78), (290, -64))
                                           | ellipse(142, -74, 40, 22)
                                         | ellipse(244, -74, 34, 20) | ellipse(200, -116, 120, 16)), 8)
    return strip(340, paint(flat(band(-100, -10), "#B98A72"),
                            flat(columns(4, *range(0, 340, 34)) & band(-100, -10), shade("#B98A72", 0.7))),
                 accent(flat(moved(snow, 0, 7), "#D5DFF0"), flat(snow, "#F8FAFB")))


@drawing
def roof_tin():
    colour = "#93BDB2"
    return _roof(60, colour, "#B2D2C6", flat(columns(7, 33), shade(colour, 0.7)), flat(columns(6, 27), light(colour, 0.3)))


@drawing
def roof_awning():
    def stripe(x, colour):
        return solid(pillow(x, -140, x + 70, -18, 30, 0) & below(_RIDGE), colour, rim=(0, -8))

    return strip(140, paint(flat(band(-52, -10), shade("#EE938C", 1.4)), stripe(0, "#EE938C")), accent(stripe(70, CREAM)),
                 paint(solid(band(_RIDGE - 8, _RIDGE + 8), "#EE938C", rim=(0, -5))))


@drawing
def roof_glass():
    glints = line(6, (30, -40), (58, -84)) | line(5, (54, -42), (66, -60))
    return strip(130, paint(flat(band(_RIDGE, -10), "#C4E6EA"), flat(glints, "#E8F6F4")),
                 accent(flat(columns(10, 0) & band(_RIDGE, -10), CREAM),
                        solid(band(_RIDGE - 6, _RIDGE + 10), CREAM, rim=(0, -5))))


@drawing
def roof_balustrade():
    """A flat roof: give it no hip."""
    colour = "#EBDCCB"
    baluster = rounded(union(ellipse(27, -52, 15, 20), columns(14, 27) & band(-100, -20)), 4)
    return strip(54, paint(solid(baluster, colour, rim=(-5, 0)), flat(band(-34, -10), behind(colour))),
                 accent(solid(band(-112, -92), CREAM, rim=(0, -6))))


@drawing
def roof_battlements():
    """A flat roof: give it no hip."""
    colour = "#C9C0D6"
    marks = pillow(14, -56, 54, -40, 6, 0) | pillow(84, -42, 116, -28, 6, 0) | pillow(44, -98, 74, -84, 6, 0)
    return strip(140, paint(solid(band(-70, -4) | pillow(20, -120, 104, -40, 8), colour, rim=(-5, 0)),
                            flat(marks, shade(colour, 0.5))))


@drawing
def roof_leaves():
    def crown(y, start, colour):
        return solid(every(110, 220, ellipse(0, y, 68, 44), start) | band(-200, y), colour, rim=(0, -10))

    sprigs = spread(pair(leaf((2, 0), (18, -20), 13)), (50, -84), (160, -112))
    return strip(220, clipped(band(-190, 0), accent(crown(-48, 0, "#7DB884")),
                              paint(crown(-92, 55, "#94CB80"), flat(sprigs, "#B2DB96"))))


@drawing
def roof_storey():
    """The floor above, up to the top of the view: for a room inside a tall building. Give it no hip."""
    colour = "#E3C3B2"
    return strip(300, paint(flat(band(-190, -10), colour),
                            flat(union(*courses(300, range(-190, -20, 42), [100], 6, 6)[::2]), deeper(colour, 0.5))),
                 accent(solid(band(-48, -10), "#D3A894", rim=(0, -6))))


def _cut_wall(height, colour, marks):
    return paint(clipped(box(-17, 0, 17, height), flat(above(9999), colour), flat(marks, shade(colour, 0.8))))


@drawing
def side_bricks():
    return _cut_wall(88, "#C9705F", pillow(-24, 16, 2, 27, 4, 0) | pillow(-2, 60, 24, 71, 4, 0))


@drawing
def side_stones():
    return _cut_wall(110, "#BDB3CC", above(110) - pillow(-19, 2, 14, 62, 10) - pillow(-14, 66, 19, 108, 10))


@drawing
def side_logs():
    return _cut_wall(36, "#D9A878", above(36) - circle(0, 18, 18) | ring(0, 18, 8, 3))


@drawing
def side_plaster():
    return _cut_wall(900, "#F1DFC8", right_of(9))


@drawing
def side_steel():
    return _cut_wall(70, "#A9B5CC", right_of(11) | circle(-2, 35, 4.5))


@drawing
def beam():
    """A cornice or a plinth. Its pivot is the middle of its height."""
    return strip(900, paint(solid(band(-13, 13), CREAM, rim=(0, -9))))


@drawing
def beam_end():
    return paint(solid(slab(30, -13, 13, 12, 0), CREAM, rim=(0, -9)))


def _earth(colour, stone_colour, top):
    """The pivot is the front edge of the floor."""
    stones = union(*(ellipse(x, y, 8 + x % 9, 5.5) for x, y in scattered(7, 864, 46, 60, 5)))
    return strip(864, paint(flat(band(14, 100), colour), flat(stones, stone_colour)), accent(top))


def _lip(colour, step):
    return flat(band(6, 28) | every(step, 864, ellipse(0, 26, step * 0.56, 11)), colour)


@drawing
def earth_turf():
    return _earth("#A9734F", "#C9956B", _lip("#8CC774", 54))


@drawing
def earth_snow():
    return _earth("#A9A6C8", "#C4C2DC", _lip("#F4F8FB", 96))


@drawing
def earth_sand():
    return _earth("#E0B87E", "#F1D6A2", _lip("#F6DFAA", 144))


@drawing
def earth_street():
    kerb = solid(union(*courses(240, (4, 32), [120], 4, 5)), "#E6DCD6", rim=(0, -7))
    return strip(240, paint(flat(band(6, 100), "#8E86A8")), flat(line(8, (60, 58), (160, 58)), "#F6E3B8"), accent(kerb))


@drawing
def earth_water():
    water = box(0, 26, 240, 100) - every(80, 240, ellipse(0, 20, 41, 20))
    return strip(240, accent(flat(band(4, 50), "#B98F70"), flat(band(22, 50), shade("#B98F70"))),
                 paint(flat(water, "#7FC3D2"), flat(line(5, (50, 56), (100, 56)), "#B5E0E4")))


@drawing
def chimney():
    """Stands behind a roof. Its pivot is the ceiling."""
    colour = "#C9705F"
    return paint(solid(slab(44, -175, -60, 6), colour, rim=(-8, 0)),
                 flat(pillow(-30, -145, -6, -135, 4, 0) | pillow(2, -133, 26, -123, 4, 0), shade(colour, 0.8)))
