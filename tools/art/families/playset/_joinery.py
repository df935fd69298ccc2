"""What pieces of furniture have in common: legs, knobs, hollows, and doors, drawers and lids that open."""

import math

from kit import *

OPENING_FRAMES = 5
_DOOR_ANGLES = (0, 38, 68, 106, 124)
_OPENNESS = (0, 0.25, 0.6, 0.88, 1)


def legs(x, top, colour, width=20, splay=7):
    """Two tapering legs, at -x and x."""
    foot_width = width * 0.68
    return solid(pair(taper(width, foot_width, (x, top), (x + splay, -foot_width / 2))), behind(colour), rim=(-3, -3))


def knob(x, y, colour=BUTTER, radius=8):
    return solid(circle(x, y, radius), colour)


def board(half_width, top, colour, thickness=22):
    """A top to stand things on, with two strokes of grain."""
    y = top + thickness * 0.36
    grain = union(*(line(3.4, (half_width * start, y), (half_width * end, y)) for start, end in ((-0.7, -0.25), (0.3, 0.6))))
    return [solid(slab(half_width, top, top + thickness, 11), colour, rim=(-2, -7)), flat(grain, shade(colour, 0.7))]


def hollow(shape, colour, *shelf_tops, shelf_colour=None, depth=1.0):
    """The inside of a cupboard, darker under its roof and under each shelf."""
    overhang = (shape - moved(shape, 5, 10)) | (shape & rows(16, *(y + 10 for y in shelf_tops)))
    shelves = shape.buffer(3) & rows(11, *(y + 5.5 for y in shelf_tops))
    return [flat(shape, shade(colour, depth)), flat(overhang, shade(colour, depth + 0.7)),
            flat(shelves, shelf_colour or light(colour, 0.2))]


def swinging_door(shape, colour, hinge_x, frame, outside=(), inside=()):
    """A door that turns towards the viewer. Past the right angle it shows its inner side."""
    if frame == 0:
        return [solid(shape, colour, rim=(-4, -7)), outside]
    left, top, right, bottom = shape.bounds
    angle = math.radians(_DOOR_ANGLES[frame])
    middle = (top + bottom) / 2
    flare = 0.2 * math.sin(angle) / (bottom - top)

    def swing(x, y):
        return hinge_x + (x - hinge_x) * math.cos(angle), middle + (y - middle) * (1 + flare * abs(x - hinge_x))

    face = warped(shape, swing)
    free_side = 1 if hinge_x < (left + right) / 2 else -1
    shows_outside = math.cos(angle) > 0
    edge = moved(face, 8 * (free_side if shows_outside else -free_side), 0)
    lining = inside or flat(shape.buffer(-14), shade(colour, 0.4))
    marks = warped(outside if shows_outside else lining, swing)
    return [flat((face | edge).convex_hull, shade(colour)), flat(face, colour), marks]


def sliding_drawer(shape, colour, frame, marks):
    """A drawer's front, which sinks and grows as it comes towards the viewer, and so uncovers its slot."""
    left, top, right, bottom = shape.bounds
    drop, growth = (bottom - top) * 0.62 * _OPENNESS[frame], 1 + 0.1 * _OPENNESS[frame]
    front = [solid(shape, colour, rim=(-3, -7)), marks]
    if frame > 0:
        side = polygon((right - 12, top + 3), (right - 3, top + 3), (right * growth - 2, top + drop + 14),
                       (right - 12, top + drop + 14), radius=2)
        yield flat(pair(side), shade(colour, 0.6))
    yield moved(scaled(front, growth, about=(0, top)), 0, drop)


def lifting_lid(half_width, hinge_y, depth, colour, frame, thickness=22):
    """A lid hinged at the back: its edge rises, and its underside comes into view."""
    edge_y = hinge_y - depth * _OPENNESS[frame]
    if frame > 0:
        underside = tub(half_width - 3, half_width - 10, edge_y - 8, hinge_y + 4, 5)
        yield flat(underside, shade(colour))
        yield flat(underside.buffer(-12), shade(colour, 1.6))
    yield solid(slab(half_width, edge_y - thickness + 4, edge_y + 4), colour)
    yield solid(slab(10, edge_y - 12, edge_y + 2, 5), CREAM)
