"""Arms and legs. Each hangs down from its pivot at (0, 0); frame 0 is straight, frame 1 holds or sits."""

import math
from dataclasses import dataclass

from shapely.geometry import LineString
from shapely.ops import substring

from kit import *

from ._bodies import at_depth

LIMB_RIM = (-3.5, -3.5)
_ANKLE_HEIGHT = 15
_SHORTEST_SHIN = 26
_SAMPLES = 24


@dataclass(frozen=True)
class Limb:
    """A middle line and a width that tapers along it. Places on it run from 0 at the pivot to 1 at the wrist or ankle."""

    path: LineString
    top_width: float
    end_width: float

    def point(self, place):
        return self.path.interpolate(place, normalized=True).coords[0]

    def width(self, place):
        return self.top_width + (self.end_width - self.top_width) * place

    def shape(self, ease=0, end=1):
        places = [end * index / _SAMPLES for index in range(_SAMPLES + 1)]
        discs = [circle(*self.point(place), (self.width(place) + ease) / 2) for place in places]
        return union(*((disc | following).convex_hull for disc, following in zip(discs, discs[1:])))

    def tube(self, end, ease=4):
        """A sleeve or trouser leg, cut off straight."""
        (before_x, before_y), (x, y) = self.point(end - 0.01), self.point(end)
        radius = (self.width(end) + ease) / 2 + 1.5
        step = radius / math.dist((before_x, before_y), (x, y))
        beyond = LineString([(x, y), (x + (x - before_x) * step, y + (y - before_y) * step)]).buffer(radius, cap_style=2)
        return (self.shape(ease, end) - beyond).buffer(-4).buffer(4)

    def band(self, start, end):
        """A stripe across it, to be cut to what it lies on."""
        return substring(self.path, start, end, normalized=True).buffer(self.width(start) / 2 + 6, cap_style=2)

    def last(self, length):
        """The place that lies this far before the end."""
        return 1 - length / self.path.length


def arm(body, side, frame):
    # The straight arm is the same on both sides of its line, so that it stays in its sleeve when it is flipped.
    grip_x, grip_y = body.grip
    path = _bent((0, 0), (side, grip_y + 8), (side * (grip_x - 11), grip_y + 2)) if frame else LineString([(0, 0), (0, body.arm)])
    return Limb(path, body.arm_width, body.arm_width * 0.76)


def leg(body, side, frame):
    length = -body.hip - _ANKLE_HEIGHT * body.foot
    if frame == 0:
        path = LineString([(0, 0), (side * 2, length)])
    else:
        path = _bent((0, 0), (body.thigh + 3, -1), (body.thigh, max(length * 0.73, _SHORTEST_SHIN)))
    return Limb(path, body.leg_width + 2, body.leg_width * 0.76)


def at_ankle(body, side, frame, shape):
    """A shape that was drawn standing on (0, 0), put on the end of a leg."""
    foot = scaled(moved(shape, 0, _ANKLE_HEIGHT), body.foot)
    return moved(foot, *leg(body, side, frame).point(1))


def bare_arm(body, side, frame, tone=TINTABLE):
    colour = at_depth(tone, side)
    hand, creases = _fist(body, side) if frame else _open_hand(body, side)
    whole = (arm(body, side, frame).shape() | hand).buffer(1.5).buffer(-1.5)
    return typed("Skin", solid(whole, colour, rim=LIMB_RIM), flat(creases & hand, shade(colour, 1.3)))


def _open_hand(body, side):
    hand = ellipse(0, 11, 13.5, 15.5) | line(10.5, (-side * 5, 4), (-side * 15, 12))
    creases = union(*(line(2.8, (side * x, 19), (side * x, 27)) for x in (-3.5, 4)))
    return (moved(scaled(shape, body.arm_width / 27), 0, body.arm) for shape in (hand, creases))


def _fist(body, side):
    fist = ellipse(0, 0, 15, 14) | line(10.5, (-side * 4, -8), (side * 3, -14))
    creases = union(*(line(2.8, (side * 7, y), (side * 15, y)) for y in (-3, 4.5)))
    return (moved(scaled(shape, body.arm_width / 27), side * body.grip[0], body.grip[1]) for shape in (fist, creases))


def _bent(start, corner, end):
    """Two straight stretches with a soft elbow or knee between them."""
    radius = min(math.dist(start, corner), math.dist(corner, end)) * 0.5

    def towards(point):
        part = radius / math.dist(corner, point)
        return [a + (b - a) * part for a, b in zip(corner, point)]

    curve = [[a * (1 - t) ** 2 + b * 2 * t * (1 - t) + c * t ** 2 for a, b, c in zip(towards(start), corner, towards(end))]
             for t in (index / 10 for index in range(11))]
    return LineString([start, *curve, end])
