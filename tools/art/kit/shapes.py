"""Soft shapes, as shapely geometry: join them with |, cut with -, and keep what two share with &.

90 units are one world unit, y grows downwards, and angles are degrees, clockwise.
"""

import math

from shapely import affinity
from shapely.geometry import LineString, Point, Polygon, box
from shapely.ops import unary_union

_FAR = 10_000
_STEPS_PER_CURVE = 16


def union(*shapes):
    return unary_union(shapes)


def rounded(shape, radius):
    """The shape with its outer and inner corners rounded. Parts thinner than twice the radius vanish."""
    return shape.buffer(-radius).buffer(2 * radius).buffer(-radius) if radius else shape


def ellipse(x, y, radius_x, radius_y=None, turn=0):
    stretched = affinity.scale(Point(x, y).buffer(1, 32), radius_x, radius_y or radius_x)
    return affinity.rotate(stretched, turn)


def circle(x, y, radius):
    return ellipse(x, y, radius)


def ring(x, y, radius, width):
    return circle(x, y, radius + width / 2) - circle(x, y, radius - width / 2)


def dots(radius, *centres):
    return union(*(circle(x, y, radius) for x, y in centres))


def polygon(*corners, radius=4):
    return rounded(Polygon(corners).buffer(0), radius)


def pillow(left, top, right, bottom, radius=10, bulge=1):
    """A rounded box whose sides bulge outwards, as far as the given edges."""
    left, top, right, bottom = left + bulge, top + bulge, right - bulge, bottom - bulge
    x, y = (left + right) / 2, (top + bottom) / 2
    outline = (_parabola((left, top), (x, top - bulge), (right, top))
               + _parabola((right, top), (right + bulge, y), (right, bottom))
               + _parabola((right, bottom), (x, bottom + bulge), (left, bottom))
               + _parabola((left, bottom), (left - bulge, y), (left, top)))
    radius = min(radius, (right - left) / 2 - 0.1, (bottom - top) / 2 - 0.1)
    return Polygon(outline).buffer(-radius).buffer(radius)


def slab(half_width, top, bottom, radius=10, bulge=1):
    """A pillow that is centred on the pivot."""
    return pillow(-half_width, top, half_width, bottom, radius, bulge)


def tub(top_half_width, bottom_half_width, top, bottom=0, radius=8):
    """A centred shape with slanting sides: a bucket, a flower pot, a lampshade."""
    return polygon((-top_half_width, top), (top_half_width, top), (bottom_half_width, bottom), (-bottom_half_width, bottom),
                   radius=radius)


def blob(*points):
    """A smooth closed shape through the points."""
    return Polygon(_spline([points[-1], *points, *points[:2]])).buffer(0)


def line(width, *points):
    """A smooth stroke with round ends through the points."""
    return LineString(open_curve(points)).buffer(width / 2)


def bent_line(width, *points):
    """A stroke that runs straight from point to point."""
    return LineString(points).buffer(width / 2)


def taper(start_width, end_width, *points):
    """A smooth stroke whose width changes along the way: a leg, a tail, a spout."""
    path = open_curve(points)
    growth = (end_width - start_width) / (len(path) - 1)
    discs = [Point(point).buffer((start_width + growth * index) / 2) for index, point in enumerate(path)]
    return union(*((disc | following).convex_hull for disc, following in zip(discs, discs[1:])))


def leaf(stalk, tip, width):
    """A leaf or petal, pointed softly at both ends."""
    length = math.dist(stalk, tip)
    x, y = (stalk[0] + tip[0]) / 2, (stalk[1] + tip[1]) / 2
    out_x, out_y = (tip[1] - stalk[1]) / length * (width / 2 - 2), (stalk[0] - tip[0]) / length * (width / 2 - 2)
    return Polygon(_parabola(stalk, (x + out_x, y + out_y), tip) + _parabola(tip, (x - out_x, y - out_y), stalk)).buffer(2)


def polar(x, y, distance, angle):
    """The point at a distance from (x, y); angle 0 is straight up."""
    return x + distance * math.sin(math.radians(angle)), y - distance * math.cos(math.radians(angle))


def around(x, y, distance, count, turn=0):
    """Points spread evenly on a circle, the first on top."""
    return [polar(x, y, distance, turn + 360 * index / count) for index in range(count)]


def star(x, y, radius, points=5):
    tips, notches = around(x, y, radius * 1.15, points), around(x, y, radius * 0.58, points, 180 / points)
    return polygon(*(corner for pair in zip(tips, notches) for corner in pair), radius=radius * 0.14)


def heart(x, y, radius):
    tip = circle(x, y + radius * 0.7, radius * 0.2)
    return union(*((circle(x + side * radius * 0.46, y - radius * 0.3, radius * 0.55) | tip).convex_hull for side in (-1, 1)))


def blossom(x, y, radius, petals=5):
    return dots(radius * 2.1 / petals, *around(x, y, radius * (1 - 2.1 / petals), petals)) | circle(x, y, radius * 0.65)


def above(y):
    return box(-_FAR, -_FAR, _FAR, y)


def below(y):
    return box(-_FAR, y, _FAR, _FAR)


def left_of(x):
    return box(-_FAR, -_FAR, x, _FAR)


def right_of(x):
    return box(x, -_FAR, _FAR, _FAR)


def rows(height, *middles):
    """Endless level stripes, to be cut to a shape."""
    return union(*(box(-_FAR, y - height / 2, _FAR, y + height / 2) for y in middles))


def columns(width, *middles):
    """Endless upright stripes, to be cut to a shape."""
    return union(*(box(x - width / 2, -_FAR, x + width / 2, _FAR) for x in middles))


def open_curve(points):
    if len(points) == 2:
        return list(points)
    if len(points) == 3:
        return _parabola(*points)
    return _spline([points[0], *points, points[-1]]) + [points[-1]]


def _parabola(start, middle, end):
    steps = [index / _STEPS_PER_CURVE for index in range(_STEPS_PER_CURVE + 1)]
    return [tuple(a + (c - a) * t + (b - (a + c) / 2) * 4 * t * (1 - t) for a, b, c in zip(start, middle, end)) for t in steps]


def _spline(points):
    """A Catmull-Rom curve from the second point to the last but one."""
    def between(a, b, c, d, t):
        return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))

    return [tuple(between(*values, step / _STEPS_PER_CURVE) for values in zip(*points[index:index + 4]))
            for index in range(len(points) - 3) for step in range(_STEPS_PER_CURVE)]
