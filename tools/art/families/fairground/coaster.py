"""The dragon coaster. Its rails follow the knots in its template."""

import json
import math
import re
from pathlib import Path

from shapely.geometry import LineString, Polygon

from kit import *

from ._fair import *

TEMPLATE = Path(__file__).parents[4] / "content/templates/fairground/coaster.quarn"
SCALES, BELLY = "#93CFA4", "#E4EFC0"
CARS = {"ladybird": CHERRY, "bee": "#F7C04A", "frog": SKY}


def spline(knots):
    points = []
    for start, end in zip(knots, knots[1:]):
        (x0, y0, dx0, dy0), (x1, y1, dx1, dy1) = (start + [0])[:4], (end + [0])[:4]
        for t in (step / 24 for step in range(25)):
            weights = ((1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3)
            points.append((90 * sum(w * x for w, x in zip(weights, (x0, x0 + dx0, x1 - dx1, x1))),
                           -90 * sum(w * y for w, y in zip(weights, (y0, y0 + dy0, y1 - dy1, y1)))))
    return LineString(points)


FRONT_RAIL, BACK_RAIL = (spline(json.loads(knots)) for knots in re.findall(r"Knots: (\[.*\])", TEMPLATE.read_text()))


def along(rail, step):
    count = round(rail.length / step)
    return [rail.interpolate(index / count, normalized=True).coords[0] for index in range(count + 1)]


def under(rail):
    return Polygon([*rail.coords, (rail.coords[-1][0], 0), (rail.coords[0][0], 0)]).buffer(0)


def track(rail, colour):
    low = moved(rail, 0, 32)
    yield flat(union(*(line(7, (x, y + 6), (x, y + 32)) for x, y in along(rail, 42))), CREAM)
    yield flat(low.buffer(6), shade(colour))
    yield solid(moved(rail, 0, 6).buffer(11), colour)
    yield bulbs([(x, y + 5) for x, y in along(rail, 84)], 5.5)


@drawing
def back_rail():
    return track(BACK_RAIL, PLUM)


@drawing
def front_rail():
    room = under(moved(FRONT_RAIL, 0, 30)) & above(0)
    posts = range(-990, 991, 110)
    braces = union(*(bent_line(6, (x, y), (x + 110, y - 110)) | bent_line(6, (x + 110, y), (x, y - 110))
                     for x in posts[:-1] for y in (0, -110)))
    yield flat(braces & room, "#F5B5A4"), solid(columns(17, *posts) & room, "#F09A88", rim=(-5, 0))
    yield flat(union(*(pillow(x - 19, -13, x + 19, 2, 5) for x in posts)), shade(CORAL))
    for (x, near), (_, far), side in ((FRONT_RAIL.coords[0], BACK_RAIL.coords[-1], -1), (FRONT_RAIL.coords[-1], BACK_RAIL.coords[0], 1)):
        yield solid(line(22, (x, near + 6), (x + side * 28, (near + far) / 2 + 6), (x, far + 6)), CORAL)
    yield track(FRONT_RAIL, CORAL)


@drawing
def dragon():
    """Lies under the back rail, with its neck on the right."""
    neck = taper(250, 150, (870, -90), (900, -330), (860, -520), (780, -610))
    yield solid(dots(36, (1000, -300), (985, -400), (960, -495), (915, -580)), PINK)
    body = rounded(under(moved(BACK_RAIL, 0, 22)) | neck, 20) & pillow(-985, -900, 1050, -4, 90, 0)
    scales = union(*(ring(x + dx, y + dy, 22, 7) & below(y + dy + 2)
                     for x, y in along(BACK_RAIL, 190)[2:-1] for dx, dy in ((-26, 96), (26, 96), (0, 126))))
    belly = under(moved(scaled(BACK_RAIL, 1, 0.55), 0, 50)) | taper(90, 60, (800, -70), (810, -260), (790, -450), (740, -560))
    yield solid(body, SCALES, (scales, light(SCALES, 0.5)), (belly, BELLY))
    ribs = [(-256, -150), (-226, -40), (-138, 18), (-44, 18)]
    skin = polygon((0, -190), *ribs, radius=0) - union(
        *(circle((x0 + x1) / 2 + dx, (y0 + y1) / 2 + dy, 62) for (x0, y0), (x1, y1), (dx, dy) in zip(ribs, ribs[1:], ((-34, 10), (-26, 34), (4, 44)))))
    wing = rounded(skin | union(*(line(26, (0, -180), tip) for tip in ribs)), 9)
    yield moved([solid(wing, "#F6B9C4"), flat(union(*(line(9, (0, -176), tip) for tip in ribs)), ROSE)], 420, -250)


@drawing(frames=3)
def dragon_tail(frame):
    """Comes out from behind the back rail, which covers its lower end."""
    way = (((0, 24), (-50, -92), (-26, -186), (38, -256)), ((0, 24), (-62, -92), (-74, -186), (-44, -268)),
           ((0, 24), (-32, -92), (24, -182), (110, -216)))[frame]
    (x0, y0), (x, y) = way[2:]
    spade = turned(heart(0, 30, 42), math.degrees(math.atan2(x0 - x, y - y0)), (0, 0))
    yield solid(moved(spade, x, y), PINK), clipped(above(18), solid(taper(90, 28, *way), SCALES))


@drawing(frames=3)
def dragon_head(frame):
    gape = (0, 8, 24)[frame]
    for x in (6, 72):
        yield solid(taper(34, 12, (x, -86), (x + 10, -130), (x + 32, -160)), BUTTER)
    yield solid(leaf((96, -40), (168, -84), 48), PINK)
    yield solid(turned(pillow(-150, 20, 70, 92, 40), -gape, (60, 40)), BELLY)
    yield flat(polygon((50, 40), (-140, 30), (-128, 44 + gape * 3), radius=0), MOUTH)
    yield solid(ellipse(20, -12, 108, 96) - (below(52) & left_of(40)) | pillow(-176, -44, 40, 54, 46, 4), "#78C290")
    yield flat(union(*(polygon((x - 11, 50), (x + 11, 50), (x, 74), radius=3) for x in (-112, -62))), CHINA)
    yield flat(dots(8, (-142, -12), (-104, -16)), shade(PINE)), flat(ellipse(56, 16, 24, 16), PINK)
    for x in (-26, 44):
        yield flat(line(7, (x - 17, -42), (x, -56), (x + 17, -42)), INK) if frame else [flat(ellipse(x, -50, 23, 28), CHINA), eye(x - 5, -46, 2.5)]


@drawing
def coaster_wheels():
    yield solid(slab(120, -38, -18, 9), SLATE)
    for x in (-112, 112):
        yield solid(circle(x, -22, 22), SLATE), flat(circle(x, -23, 9), BUTTER)


@drawing(name="coaster-{}-back", variants=CARS)
def coaster_back(colour):
    yield solid(slab(92, -134, -40, 40), shade(colour))
    if colour == SKY:
        for x in (-98, 98):
            yield solid(circle(x, -108, 27), colour), flat(circle(x, -110, 17), CHINA), eye(x + 2, -109, 1.5)
    else:
        yield flat(pair(line(6, (100, -80), (108, -116), (126, -134))), INK), solid(pair(circle(128, -136, 12)), colour)


@drawing(variants=CARS)
def coaster(colour):
    marks = {CHERRY: (pair(dots(15, (92, -62), (70, -24))), INK), SKY: (ellipse(0, 6, 96, 28), GLASS)}
    body = rounded(ellipse(0, -62, 128, 68) & below(-98), 14) - ellipse(0, -106, 84, 24)
    yield solid(rounded(body, 6), colour, marks.get(colour, (columns(20, -102, -64, 64, 102), COCOA)))
    yield small_face(2, -52, 1.55)
