"""Writes pictures as SVG: one path to a line, in the drawing's own space, with the pivot at (0, 0)."""

import math

from shapely.geometry import Polygon

from .curves import fit_outline
from .placing import bounds_of

_MARGIN = 2
_SMALLEST_AREA = 1.5
_THINNEST_HALF_WIDTH = 0.2


def svg_files(name, pictures):
    """The (file name, text) of a still drawing, or of each of its frames. Frames share one viewBox."""
    view_box = _view_box(pictures)
    for frame, fills in enumerate(pictures):
        paths = "".join(_path(fill) for fill in fills)
        file_name = f"{name}.svg" if len(pictures) == 1 else f"{name}.{frame}.svg"
        yield file_name, f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{view_box}">\n{paths}</svg>\n'


def _view_box(pictures):
    left, top, right, bottom = bounds_of(pictures)
    left, top = math.floor(left) - _MARGIN, math.floor(top) - _MARGIN
    return f"{left} {top} {math.ceil(right) + _MARGIN - left} {math.ceil(bottom) + _MARGIN - top}"


def _path(fill):
    areas = _areas(_without_slivers(fill.shape))
    if not areas:
        return ""
    holes = [hole for area in areas for hole in area.interiors if Polygon(hole).area >= _SMALLEST_AREA]
    attributes = {
        "data-type": fill.user_type,
        "fill": fill.colour,
        "fill-opacity": f"{fill.opacity:.2g}" if fill.opacity < 1 else None,
        "fill-rule": "evenodd" if holes else None,
        "d": "".join(_outline(ring) for ring in [area.exterior for area in areas] + holes),
    }
    return "  <path " + " ".join(f'{key}="{value}"' for key, value in attributes.items() if value) + "/>\n"


def _without_slivers(shape):
    """Hair-thin leftovers of cutting can't be seen, and would cross themselves once they are rounded."""
    return shape.buffer(-_THINNEST_HALF_WIDTH, join_style=2).buffer(_THINNEST_HALF_WIDTH, join_style=2, mitre_limit=2)


def _areas(shape):
    return [part for part in getattr(shape, "geoms", [shape]) if part.area >= _SMALLEST_AREA]


def _outline(ring):
    start, segments = fit_outline([complex(*point) for point in ring.simplify(0.01).coords[:-1]])
    steps = "".join(("L" if len(segment) == 1 else "C") + " ".join(map(_point, segment)) for segment in segments)
    return f"M{_point(start)}{steps}Z".replace(" -", "-")


def _point(point):
    return " ".join(f"{round(value, 1) + 0.0:g}" for value in (point.real, point.imag))  # Adding zero turns -0 into 0.
