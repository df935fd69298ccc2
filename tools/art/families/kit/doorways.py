"""Partitions with a way through, and doors. A partition's cut edge stands on the pivot, and it runs back to the right."""

from ._tiles import *

_FACE = "#FAEBD6"
_DEPTH, _RUN = 300, 116  # A partition is drawn flat and this wide, and then takes up so much of the picture.
_NEAR, _FAR, _LINTEL = 60, 258, -490
_LEAF = 210


def _seen(along, y):
    """Where a point of a flat partition lies in the picture. Its top stays level, under the ceiling."""
    return along / _DEPTH * _RUN, y + (1 - along / _DEPTH) * FLOOR_FRONT * max(0, 1 - y / CEILING)


def _bent(picture, move_point):
    """Only for moves that keep upright and level lines straight."""
    return warped([replace(fill, shape=fill.shape.buffer(0)) for fill in fills_of(picture)], move_point)


def _doorway(opening, colour, trim, *marks, border=24):
    wall = box(0, -900, _DEPTH, 0)
    reveal = opening - moved(opening, -26, 5)
    face = [paint(flat(wall - opening, colour), flat(band(-34, 0) & wall - opening, light(colour, 0.4))),
            accent(flat(opening.buffer(border) & wall - opening, trim), flat(reveal & wall, shade(trim))), clipped(wall, marks)]
    yield flat(polygon((0, -900), (_RUN + 10, -900), (_RUN + 10, 0), (14, FLOOR_FRONT + 8), (0, FLOOR_FRONT), radius=0), INK,
               0.09)
    passage = _bent(flat(opening.buffer(3) & wall, INK), _seen)[0].shape
    yield paint(flat(passage, shade(colour, 1.25)), flat(passage & below(0), shade(colour, 0.7)))
    yield _bent(face, _seen)
    yield paint(solid(box(-13, -900, 13, FLOOR_END), light(colour, 0.7), rim=(-7, 0)))


def _square():
    return pillow(_NEAR, _LINTEL, _FAR, 60, 8, 0)


def _round():
    """Flat, because the partition is seen at a slant, which makes it steep."""
    return box(_NEAR, -460, _FAR, 60) | ellipse((_NEAR + _FAR) / 2, -460, (_FAR - _NEAR) / 2, 48)


@drawing
def doorway_square():
    """The one that takes a door."""
    return _doorway(_square(), _FACE, "#DDB088", accent(solid(pillow(26, -530, 292, -496, 8, 0), "#DDB088", rim=(0, -8))))


@drawing
def doorway_arch():
    return _doorway(_round(), _FACE, "#DDA57E", accent(solid(pair(pillow(24, -452, _NEAR + 8, -432, 5, 0), 159), "#DDA57E",
                                                             rim=(0, -6))))


@drawing
def doorway_pointed():
    opening = box(_NEAR, -380, _FAR, 60) | ellipse(_NEAR, -380, 194, 220) & ellipse(_FAR, -380, 194, 220)
    return _doorway(opening, "#D5CCE2", "#A898C4")


@drawing
def doorway_stone():
    colour = "#C5BBD0"
    joints = rows(5, *range(-420, 0, 70)) | union(*(line(9, (159, -460), polar(159, -460, 200, angle))
                                                    for angle in (-68, -28, 28, 68)))
    return _doorway(_round(), "#DDD6E2", colour, accent(flat(joints & _round().buffer(40) - _round(), shade(colour))), border=40)


@drawing
def doorway_timber():
    opening = polygon((_NEAR, 60), (_NEAR, -440), (_NEAR + 56, -510), (_FAR - 56, -510), (_FAR, -440), (_FAR, 60), radius=2)
    braces = band(-560, -510) | rows(26, -680) | columns(34, 159) & band(-680, -560)
    return _doorway(opening, "#F3E2C4", "#C8966C", accent(flat(braces, "#C8966C")), border=34)


@drawing
def doorway_curtain():
    cloth = "#DD8FA0"
    half = blob((_NEAR - 14, -520), (150, -520), (140, -400), (_NEAR + 22, -250), (_NEAR + 40, -20), (_NEAR - 10, -20),
                (_NEAR - 16, -260))
    ties = pair(line(14, (_NEAR - 12, -250), (_NEAR + 24, -244)), 159)
    return _doorway(_square(), _FACE, cloth, accent(solid(pair(half, 159), cloth, rim=(-12, -6)),
                    solid(pillow(30, -545, 288, -485, 20), cloth, rim=(0, -10))), flat(ties, "#F3D596"), border=4)


@drawing
def doorway_hatch():
    opening = pillow(_NEAR, -500, _FAR, 90, 70, 0)
    rivets = union(*(ellipse(x, y, 9, 4.5) for x in (_NEAR - 16, _FAR + 16) for y in range(-400, -20, 70)))
    return _doorway(opening, "#D5DDE9", "#F0D492", accent(flat(rivets, shade("#F0D492"))), border=34)


@drawing
def doorway_cave():
    opening = blob((70, 40), (56, -150), (76, -300), (70, -430), (160, -540), (246, -450), (240, -320), (262, -160), (250, 40))
    return _doorway(opening, "#B0A4C4", "#C4BAD4", paint(flat(ellipse(110, -640, 50, 16) | ellipse(210, -600, 30, 10),
                                                              "#A194B9")))


def _leaf(colour, marks, knob_colour=BUTTER):
    """Flat, with its hinges at x 0."""
    board = pillow(0, -486, _LEAF, 0, 6, 0)
    return [paint(solid(board, colour, rim=(-4, -6))), clipped(board, marks),
            accent(solid(circle(_LEAF - 26, -230, 13), knob_colour))]


def _sunk(shape, colour):
    return paint(flat(shape, shade(colour, 0.7)), flat(shape & moved(shape, 4, 6), light(colour, 0.14)))


def _glazed(shape, colour):
    glint = line(9, (80, -340), (124, -400))
    return [paint(flat(shape.buffer(9), light(colour, 0.5))), flat(shape, GLASS), flat(glint & shape, "#EDF8F6")]


_LEAVES = {
    "panelled": _leaf("#8FC4BC", [_sunk(pillow(34, -450, 166, -270, 12, 0) | pillow(34, -196, 166, -40, 12, 0), "#8FC4BC")]),
    "planks": _leaf(OAK, [paint(flat(columns(4, 52, 105, 158), shade(OAK, 0.8))),
                          accent(flat(line(20, (0, -400), (130, -400)) | line(20, (0, -90), (130, -90)), "#7F7599"))], "#7F7599"),
    "glazed": _leaf("#EE9A8C", [_glazed(pillow(40, -446, 160, -200, 30, 0), "#EE9A8C"),
                                _sunk(pillow(34, -150, 166, -40, 12, 0), "#EE9A8C")]),
    "porthole": _leaf("#8FB4D9", [_glazed(circle(102, -370, 50), "#8FB4D9"),
                                  paint(flat(band(-90, -30), light("#8FB4D9", 0.45)))]),
}


def _swung(leaf, hinge, edge):
    """The leaf between two points of the floor. Its top rises less than its foot sinks, as the partition's does."""
    def place(x, y):
        foot_x, foot_y = (start + (end - start) * x / _LEAF for start, end in zip(hinge, edge))
        return foot_x, y + foot_y * (1 - y / CEILING)

    return _bent(leaf, place)


@drawing(variants=_LEAVES, frames=4)
def side_door(leaf, frame):
    """For the square doorway, with the same pivot: from shut to open."""
    return _swung(leaf, _seen(_FAR, 0), (_seen(_NEAR, 0), (128, 116), (200, 74), (240, 26))[frame])


@drawing(variants=_LEAVES, frames=4)
def door(leaf, frame):
    """In the back wall, from shut to open. The pivot is the middle of its foot."""
    opening = slab(_LEAF / 2, -486, 0, 6, 0)
    yield solid(slab(_LEAF / 2 + 20, -508, 2, 10, 0), CREAM, rim=(-4, 0))
    yield [flat(opening, "#8A739E"), flat(opening & below(-70), "#A58AA6"), flat(opening - moved(opening, 12, 16), "#76608E")]
    yield _swung(leaf, (-_LEAF / 2, 0), ((_LEAF / 2, 0), (60, 26), (-50, 44), (-190, 34))[frame])
