"""Arms and legs. Each hangs down from its pivot at (0, 0); a frame is a pose."""

import math
from dataclasses import dataclass

from shapely.geometry import LineString
from shapely.ops import substring

from kit import *

from ._bodies import RIGHT, at_depth

HANGING, HOLDING_OUT, HUGGING, ON_THE_LAP = range(4)
ARM_POSES = 4
STANDING, SITTING = range(2)
LEG_POSES = 2
LIMB_RIM = (-3.5, -3.5)
_ANKLE_HEIGHT = 15
_SHORTEST_SHIN = 26
_BETWEEN_KNEES = 23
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
    path = LineString([(0, 0), (0, body.arm)])
    if frame != HANGING:
        x, y = fist_of(body, side, frame)
        path = _bent((0, 0), (0, body.grip[1] + 5), (x - math.copysign(11, x), y + (-5 if frame == ON_THE_LAP else 1)))
    return Limb(path, body.arm_width, body.arm_width * 0.76)


def fist_of(body, side, frame):
    if frame == ON_THE_LAP:
        return -side * (body.hug[0] + 4), body.arm * 0.9
    return (side * body.grip[0], body.grip[1]) if frame == HOLDING_OUT else (-side * body.hug[0], body.hug[1])


def knee_of(body, side):
    """Where the knee of a sitter is, in the body's space. The far one shows above and before the near one."""
    return (body.knee + _BETWEEN_KNEES, body.hip - 7) if side == RIGHT else (body.knee, body.hip - 1)


def leg(body, side, frame):
    length = -body.hip - _ANKLE_HEIGHT * body.foot
    path = LineString([(0, 0), (side * 2, length)])
    if frame == SITTING:
        x, y = knee_of(body, side)
        x, y = x - side * body.hip_x, y - body.hip
        path = _bent((0, 0), (x + 3, y), (x - 1 + side * 2, y + max(length * 0.76, _SHORTEST_SHIN)), roundness=0.32)
    return Limb(path, body.leg_width + 2, body.leg_width * 0.76)


def below_knee(body, side, frame):
    """The place on a leg where shorts end."""
    if frame == STANDING:
        return 0.48
    return (knee_of(body, side)[0] - side * body.hip_x - 12) / leg(body, side, frame).path.length


def at_ankle(body, side, frame, shape):
    """A shape that was drawn standing on (0, 0), put on the end of a leg."""
    foot = scaled(moved(shape, 0, _ANKLE_HEIGHT), body.foot)
    return moved(foot, *leg(body, side, frame).point(1))


def bare_arm(body, side, frame, tone=TINTABLE):
    colour = arm_colour(tone, side, frame)
    shape, creases = hand(body, side, frame)
    whole = (arm(body, side, frame).shape() | shape).buffer(1.5).buffer(-1.5)
    return typed("Skin", solid(whole, colour, rim=LIMB_RIM), flat(creases & shape, shade(colour, 1.3)))


def arm_colour(colour, side, frame):
    """The far arm is in shade only while it hangs behind the body."""
    return at_depth(colour, side) if frame == HANGING else colour


def hand(body, side, frame):
    """Its shape, and the creases between its fingers."""
    if frame == HANGING:
        place = (0, body.arm)
        shape = ellipse(0, 11, 13.5, 15.5) | line(10.5, (-side * 5, 4), (-side * 15, 12))
        creases = union(*(line(2.8, (side * x, 19), (side * x, 27)) for x in (-3.5, 4)))
    elif frame == ON_THE_LAP:
        place = fist_of(body, side, frame)
        shape, creases = (turned(part, side * 68) for part in (ellipse(0, 2, 13, 16), pair(line(2.8, (3.8, 10), (3.8, 18)))))
        shape |= line(10, (0, -4), (-side * 9, -11))
    else:
        place = fist_of(body, side, frame)
        way = math.copysign(1, place[0])
        shape = ellipse(0, 0, 15, 13.5) | line(10.5, (-way * 4, -8), (way * 3, -14))
        creases = union(*(line(2.8, (way * 7, y), (way * 15, y)) for y in (-3, 4.5)))
    return [moved(scaled(part, body.arm_width / 27), *place) for part in (shape, creases)]


def _bent(start, corner, end, roundness=0.5):
    """Two straight stretches with a soft elbow or knee between them."""
    radius = min(math.dist(start, corner), math.dist(corner, end)) * roundness

    def towards(point):
        part = radius / math.dist(corner, point)
        return [a + (b - a) * part for a, b in zip(corner, point)]

    curve = [[a * (1 - t) ** 2 + b * 2 * t * (1 - t) + c * t ** 2 for a, b, c in zip(towards(start), corner, towards(end))]
             for t in (index / 10 for index in range(11))]
    return LineString([start, *curve, end])
