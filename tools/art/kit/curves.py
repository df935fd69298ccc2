"""Turns an outline of many points into a few lines and cubic curves, which people can edit and which stay smooth up close.

Points are complex numbers here: x + yj. The fit is by least squares, cutting at the worst point until it is close enough.
"""

import cmath
import math
from itertools import accumulate

TOLERANCE = 0.13
_CORNER_ANGLE = math.radians(24)
_LONGEST_STEP = 5
_REFINEMENTS = 5


def fit_outline(points):
    """The start and the segments of a closed outline. A segment is (end,) or (handle, handle, end)."""
    corners = [index for index in range(len(points)) if _is_corner(points, index)]
    first = corners[0] if corners else 0
    loop = points[first:] + points[:first + 1]
    cuts = [corner - first for corner in corners or [0]] + [len(points)]
    segments = []
    for start, end in zip(cuts, cuts[1:]):
        run = _densified(loop[start:end + 1])
        leaving, arriving = _unit(run[1] - run[0]), _unit(run[-1] - run[-2])
        if not corners:
            leaving = arriving = _unit(leaving + arriving)
        segments += _fit_run(run, leaving, arriving)
    return loop[0], segments


def _fit_run(run, leaving, arriving):
    chord = run[-1] - run[0]
    if abs(chord) > TOLERANCE and all(abs(((point - run[0]) / _unit(chord)).imag) < TOLERANCE / 2 for point in run):
        return [(run[-1],)]
    if len(run) < 3:
        return []
    distances = [0, *accumulate(abs(b - a) for a, b in zip(run, run[1:]))]
    times = [distance / distances[-1] for distance in distances]
    for _ in range(_REFINEMENTS):
        curve = _best_curve(run, times, leaving, arriving, distances[-1])
        misses = [_point_at(curve, time) - point for time, point in zip(times, run)]
        worst = max(range(1, len(run) - 1), key=lambda index: abs(misses[index]))
        if abs(misses[worst]) < TOLERANCE:
            return [curve[1:]]
        if abs(misses[worst]) > 20 * TOLERANCE:
            break
        times = [_nearer_time(curve, time, miss) for time, miss in zip(times, misses)]
    before, after = run[worst] - run[worst - 1], run[worst + 1] - run[worst]
    through = _unit(_unit(before) * abs(after) + _unit(after) * abs(before))
    return _fit_run(run[:worst + 1], leaving, through) + _fit_run(run[worst:], through, arriving)


def _best_curve(run, times, leaving, arriving, length):
    """Solves for the lengths of the two handles, whose directions are given."""
    start, end = run[0], run[-1]
    aa = ab = bb = a_rest = b_rest = 0
    for point, t in zip(run, times):
        a, b = leaving * 3 * t * (1 - t) ** 2, -arriving * 3 * t * t * (1 - t)
        rest = point - _point_at((start, start, end, end), t)
        aa, ab, bb = aa + _dot(a, a), ab + _dot(a, b), bb + _dot(b, b)
        a_rest, b_rest = a_rest + _dot(a, rest), b_rest + _dot(b, rest)
    determinant = aa * bb - ab * ab
    first = second = 0
    if determinant > 1e-9:
        first, second = (a_rest * bb - b_rest * ab) / determinant, (b_rest * aa - a_rest * ab) / determinant
    if not (0 < first < length and 0 < second < length):
        first = second = length / 3
    return start, start + leaving * first, end - arriving * second, end


def _nearer_time(curve, t, miss):
    a, b, c, d = curve
    speed = 3 * ((b - a) * (1 - t) ** 2 + (c - b) * 2 * t * (1 - t) + (d - c) * t * t)
    return min(max(t - _dot(miss, speed) / (_dot(speed, speed) or 1), 0), 1)


def _point_at(curve, t):
    a, b, c, d = curve
    s = 1 - t
    return a * s * s * s + b * 3 * s * s * t + c * 3 * s * t * t + d * t * t * t


def _is_corner(points, index):
    before, after = points[index] - points[index - 1], points[(index + 1) % len(points)] - points[index]
    return abs(cmath.phase(after * before.conjugate())) > _CORNER_ANGLE


def _densified(run):
    """Long edges get points along them, or a curve could swing out between their ends unnoticed."""
    dense = [run[0]]
    for start, end in zip(run, run[1:]):
        steps = math.ceil(abs(end - start) / _LONGEST_STEP)
        dense += [start + (end - start) * step / steps for step in range(1, steps + 1)]
    return dense


def _unit(vector):
    return vector / abs(vector)


def _dot(a, b):
    return a.real * b.real + a.imag * b.imag
