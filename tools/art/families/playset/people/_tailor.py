"""Cuts an outfit to each body: a shirt, two sleeves and two legs with their shoes, standing and sitting."""

from dataclasses import dataclass
from functools import partial, wraps
from typing import Callable

from shapely.geometry.base import BaseGeometry

from kit import *

from ._bodies import CAST_SHADE, LEFT, RIGHT, SIDES, WALKERS, Body, at_depth, chin_shadow, pelvis, trunk
from ._limbs import LIMB_RIM, arm, at_ankle, leg

SHORT, KNEE, LONG = 0.4, 0.5, 0.97  # How far down a limb the cloth goes.
OVER_BENT_KNEE = 0.6
FRONT = 7  # The x of the buttons: the body is turned a little to the right.

SHOE = blob((-15, -21), (-2, -25), (11, -21), (24, -18), (31, -9), (27, -0.5), (6, 0.5), (-13, -0.5), (-18, -9))


@dataclass(frozen=True)
class Outfit:
    top: str
    shoes: str
    trousers: str | None = None
    trouser_length: float = LONG
    sleeves: str | None = None  # The top's colour, unless given.
    sleeve_length: float = LONG
    cuffs: str | None = None
    hoops: str | None = None  # Stripes around the sleeves.
    socks: str | None = None
    sock_height: float = 20
    boots: bool = False
    skirt: float = 0  # The part of the legs that the top covers.
    flare: float = 18
    back: Callable | None = None  # Draws a hood or a cape for a body and a frame.


@dataclass(frozen=True)
class Shirt:
    """The top of an outfit on one body, for the outfit to decorate."""

    body: Body
    shape: BaseGeometry
    colour: str
    hem: float

    def cloth(self, *patterns):
        return solid(self.shape, self.colour, *patterns, rim=(-4, -7))

    def level(self, part):
        return self.body.level(part)

    def buttons(self, colour, x=FRONT, top=0.34, count=3):
        return flat(dots(3.8, *((x, self.level(top + (0.82 - top) * index / (count - 1))) for index in range(count))), colour)

    def neckline(self, depth=25):
        return ellipse(FRONT - 1, self.body.neck + 4, self.body.chest * 0.68, depth - 4)

    def collar(self, colour):
        wings = (ellipse(FRONT + side * 14, self.body.neck + 15, 16, 11, -side * 20) for side in (-1, 1))
        return [solid(wing, colour, rim=(-1, -3)) for wing in wings]

    def polka_dots(self, radius=4):
        """Whole ones only."""
        places = ((x + 12 * (row % 2), self.body.neck + 34 + row * 20) for row in range(12) for x in range(-89, 120, 24))
        return union(*(dot for dot in (circle(*place, radius) for place in places) if self.shape.contains(dot)))

    def stripes(self):
        heights = range(int(self.body.neck) + 28, int(self.hem) - 12, 22)
        return union(*(line(9, (-90, y - 3), (0, y + 4), (90, y - 3)) for y in heights))


def outfit(*, bodies=None, **design):
    """Marks a function that paints a Shirt as a set of clothes, and prints NAME-AGE-shirt and all its other pieces."""
    style = Outfit(**design)

    def print_pieces(paint_shirt):
        for age, body in (bodies or WALKERS).items():
            pieces = {"shirt": partial(_shirt, style, body, paint_shirt)}
            for word, side in SIDES.items():
                pieces[f"sleeve-{word}"] = partial(_sleeve, style, body, side)
                pieces[f"leg-{word}"] = partial(_leg, style, body, side)
            if style.back:
                pieces["back"] = partial(style.back, body)
            for piece, draw in pieces.items():
                drawing(wraps(paint_shirt)(draw), name=f"{paint_shirt.__name__.replace('_', '-')}-{age}-{piece}", frames=2)
        return paint_shirt

    return print_pieces


def _shirt(style, body, paint_shirt, sitting):
    shape, hem = _top(style, body, sitting)
    if not (style.skirt or sitting):
        yield flat(pelvis(body), style.trousers)
    yield paint_shirt(Shirt(body, shape, style.top, hem))
    yield chin_shadow(body, shape)
    if style.skirt and sitting:
        yield flat((shape - _over_knee(body, LEFT).buffer(0.5)).buffer(-1).buffer(1), CAST_SHADE, 0.13)


def _top(style, body, sitting):
    """Its shape, and the y of its hem."""
    if not style.skirt:
        hem = body.hip - (7 if sitting else 1)
        return trunk(body, hem), hem
    if sitting:
        return _over_knee(body, RIGHT), body.hip + body.leg_width / 2 + 9
    hem = body.hip * (1 - style.skirt)
    return trunk(body, hem, style.flare), hem


def _over_knee(body, side):
    """A skirt that lies on the lap as far as this knee, and hangs over it."""
    radius, knee = body.leg_width / 2 + 5, side * body.hip_x + body.thigh
    hem = body.hip + radius + 8
    lap = union(circle(-body.waist + 15, body.hip + 2, radius), circle(0, body.hip - 12, radius),
                circle(knee - 4, body.hip, radius), pillow(knee - 30, hem - 14, knee + radius + 3, hem + 2, radius=7)).convex_hull
    return (trunk(body, body.hip + 6, 3) | lap).buffer(10).buffer(-10)


def _sleeve(style, body, side, frame):
    limb, end = arm(body, side, frame), style.sleeve_length
    patterns = []
    if style.hoops:
        places = (0.2, 0.72) if frame else (0.2, 0.46, 0.72)  # None in a bent elbow.
        patterns.append((union(*(limb.band(place, place + 1 - limb.last(8)) for place in places)), style.hoops))
    if style.cuffs:
        patterns.append((limb.band(end - 1 + limb.last(8), 1), style.cuffs))
    return _cloth(limb.tube(end, ease=4 if end == LONG else 6), style.sleeves or style.top, side, patterns)


def _leg(style, body, side, frame):
    limb = leg(body, side, frame)
    if style.socks:
        yield _cloth(limb.shape(1.5) & limb.band(max(limb.last(style.sock_height), 0), 1), style.socks, side)
    if style.trousers:
        yield _trouser_leg(style, limb, side, frame)
    yield _shoe(style, body, side, frame, limb)


def _trouser_leg(style, limb, side, sitting):
    if style.trouser_length == LONG:
        return _cloth(limb.shape(3), style.trousers, side)
    return _cloth(limb.tube(OVER_BENT_KNEE if sitting else style.trouser_length, ease=7), style.trousers, side)


def _shoe(style, body, side, frame, limb):
    shape, sole = (at_ankle(body, side, frame, part) for part in (SHOE, SHOE.buffer(2) & below(-5.5)))
    if style.boots:
        shape = rounded(shape | limb.shape(7) & limb.band(limb.last(-body.hip * 0.27), 1), 3)
    return solid(shape, at_depth(style.shoes, side), (sole, at_depth(light(style.shoes, 0.75), side)), rim=(-2.5, -2))


def _cloth(shape, colour, side, patterns=()):
    return solid(shape, at_depth(colour, side), *((mark, at_depth(ink, side)) for mark, ink in patterns), rim=LIMB_RIM)
