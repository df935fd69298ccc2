"""Moves, turns and scales. Each function takes a shape or a whole picture, and gives back the same kind."""

from dataclasses import replace

from shapely import affinity, ops
from shapely.geometry.base import BaseGeometry

from .paint import fills_of


def moved(subject, x, y):
    return _changed(subject, lambda shape: affinity.translate(shape, x, y))


def turned(subject, angle, about=(0, 0)):
    return _changed(subject, lambda shape: affinity.rotate(shape, angle, origin=about))


def scaled(subject, factor_x, factor_y=None, about=(0, 0)):
    return _changed(subject, lambda shape: affinity.scale(shape, factor_x, factor_y or factor_x, origin=about))


def mirrored(subject, x=0):
    """Mirror shapes before they are painted, or their shade falls to the wrong side."""
    return scaled(subject, -1, 1, about=(x, 0))


def warped(subject, move_point):
    """Every point is put where `move_point(x, y)` says."""
    return _changed(subject, lambda shape: shape if shape.is_empty else ops.transform(move_point, shape).buffer(0))


def pair(shape, x=0):
    """A shape together with its mirror image."""
    return shape | mirrored(shape, x)


def bounds_of(picture):
    """Left, top, right, bottom."""
    lefts, tops, rights, bottoms = zip(*(fill.shape.bounds for fill in fills_of(picture) if not fill.shape.is_empty))
    return min(lefts), min(tops), max(rights), max(bottoms)


def grounded(*picture):
    """The picture with the middle of its foot on the pivot."""
    fills = fills_of(picture)
    left, _, right, bottom = bounds_of(fills)
    return moved(fills, -(left + right) / 2, -bottom)


def _changed(subject, change):
    if isinstance(subject, BaseGeometry):
        return change(subject)
    return [replace(fill, shape=change(fill.shape)) for fill in fills_of(subject)]
