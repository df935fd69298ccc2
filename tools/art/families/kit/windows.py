"""Windows: for each shape a frame and its pane, the sky behind, and what hangs in front. The pivot is under the sill."""

from ._tiles import *

_FOOT, _TOP = -26, -236
_NARROW, _WIDE = 72, 150


def _arched(half_width, top):
    return slab(half_width, top + half_width, _FOOT, 3, 0) | circle(0, top + half_width, half_width)


_POINTED = slab(_NARROW, -140, _FOOT, 3, 0) | circle(-30, -138, 102) & circle(30, -138, 102) & above(-138)
_LEADS = union(*(bent_line(4, (x, 0), (x + side * 200, -300)) for x in range(-288, 289, 72) for side in (-1, 1)))

# The pane, which has no dents, and the bars across it.
_SHAPES = {
    "cottage": (slab(_NARROW, _TOP, _FOOT, 38, 3), columns(10, 0) | rows(10, -134)),
    "sash": (slab(_NARROW, _TOP, _FOOT, 5, 0), rows(12, -124) | columns(6, -24, 24) & below(-124)),
    "arched": (_arched(_NARROW, _TOP), rows(8, -128) | columns(8, 0) & below(-128)),
    "pointed": (_POINTED, _LEADS & below(-120) | rows(8, -120)),
    "round": (circle(0, -116, 90), ring(0, -116, 91, 10)),
    "gable": (polygon((-136, _FOOT), (136, _FOOT), (0, -250), radius=14), columns(9, 0)),
    "wide": (slab(_WIDE, _TOP, _FOOT, 14, 1), columns(10, -52, 52)),
    "shop": (slab(220, -336, _FOOT, 26, 1), rows(10, -100) | columns(8, -110, 0, 110) & below(-100)),
}


@drawing(variants=_SHAPES)
def window(shape):
    pane, bars = shape
    yield paint(solid(pane.buffer(15) - (pane - bars), CREAM, rim=(-2, -4)))
    yield accent(solid(slab(pane.bounds[2] + 28, -20, 0), CREAM))


@drawing(name="window-{}-pane", variants=_SHAPES)
def pane(shape):
    return flat(shape[0].buffer(4).simplify(1), GLASS)


_PORT = circle(0, 0, 48)


@drawing
def sun_window():
    yield paint(solid(_PORT.buffer(14) - _PORT, CREAM, rim=(-2, -4)))


@drawing
def sun_window_pane():
    return flat(_PORT.buffer(4).simplify(1), GLASS)


@drawing
def window_clouds():
    """What is in the sky behind a window: clouds, and stars at night."""
    cloud = rounded((dots(12, (-17, 0), (18, 1)) | circle(0, -7, 16)) & above(10), 4)
    stars = dots(2.4, *scattered(3, 420, -230, -140, 12), *scattered(4, 420, -330, -240, 8))
    return [flat(spread(cloud, (70, -186), (215, -290), (290, -204)), "#FFFFFF"), typed("GlowNightOnly", flat(stars, "#FFE9A8"))]


_SIZES = {"narrow": _NARROW, "wide": _WIDE}
_OPENNESS = (0, 0.25, 0.55, 0.85, 1)


def _rod(half_width):
    return accent(solid(line(13, (-half_width - 42, -266), (half_width + 42, -266)), WALNUT),
                  solid(pair(circle(half_width + 46, -266, 11)), light(WALNUT, 0.45)))


@drawing(variants=_SIZES, frames=5)
def curtains(half_width, frame):
    """From closed to open, as all hangings."""
    outer, openness = half_width + 33, _OPENNESS[frame]
    folds = round(half_width / 28)
    top_edge, hem_edge = -2 + (half_width - 20) * openness, -2 + (half_width - 6) * openness
    top_width, hem_width = (outer - top_edge) / folds, (outer - hem_edge) / folds
    for side in (1, -1):
        # From right to left, so that each fold's shade lies on its neighbour.
        for index in range(folds)[::-side]:
            top_x, hem_x = side * (top_edge + top_width * (index + 0.5)), side * (hem_edge + hem_width * (index + 0.5))
            fold = taper(top_width + 5, hem_width + 6, (top_x, -262), (hem_x, -140), (hem_x, -42)) & below(-266)
            yield paint(solid(fold, light(ROSE, 0.18) if index % 2 else ROSE, rim=(-3, -7)))
    yield _rod(half_width)


@drawing(variants=_SIZES, frames=5)
def drapes(half_width, frame):
    """Tied back, under a frill."""
    outer, openness = half_width + 30, _OPENNESS[frame]
    top, waist, hem = (-2 + (half_width - short) * openness for short in (34, -10, 4))
    half = polygon((top, -262), (outer, -262), (outer, -24), (hem, -24), (waist, -104), ((top + waist) / 2 - 8 * openness, -160),
                   radius=7)
    crease = line(4, ((top + outer) / 2, -230), ((top + waist) / 4 + outer / 2, -170), ((waist + outer) / 2, -120))
    yield paint([solid(side, SEA, (pair(crease), shade(SEA, 0.6)), rim=(-3, -7)) for side in (half, mirrored(half))])
    if frame == len(_OPENNESS) - 1:
        yield accent(flat(pair(line(10, (waist, -106), (outer, -100))), BUTTER))
    step = (outer + 6) / round(outer / 20)
    frill = slab(outer + 6, -278, -250, 8, 0) | pair(dots(step / 2 + 1,
                                                          *((step * (index + 0.5), -250) for index in range(round(outer / 20)))))
    yield accent(solid(frill, BUTTER, rim=(0, -5)))


@drawing(variants=_SIZES, frames=5)
def blind(half_width, frame):
    hem = -30 - 200 * _OPENNESS[frame]
    yield paint(solid(slab(half_width + 14, -262, hem, 5, 0), AMBER,
                      (rows(12, *range(round(hem) - 22, -262, -34)), light(AMBER, 0.6)), rim=(-3, -6)))
    yield accent(flat(line(3.5, (-half_width / 2, hem), (-half_width / 2, hem + 10)) | ring(-half_width / 2, hem + 17, 7, 4),
                      WALNUT),
                 solid(slab(half_width + 22, -274, -252, 10, 0), WALNUT))
