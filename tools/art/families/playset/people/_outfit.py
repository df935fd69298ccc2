"""What an outfit says about itself, and the shapes that its painter works with."""

from dataclasses import dataclass
from typing import Callable

from shapely.geometry.base import BaseGeometry

from kit import *

from ._bodies import Body

SHORT, LONG = 0.36, 0.97  # How far down an arm the sleeve goes.
FRONT = 7  # The x of the buttons: the body is turned a little to the right.
TO_THE_FLOOR = 0.96

NAVY, DENIM, COBALT, TWEED, HEATHER = "#54548C", "#5F86BA", "#4E8FC7", "#8A6450", "#9A70B8"
MIDNIGHT, GLOWING = "#453A68", "#D9F7C0"


@dataclass(frozen=True)
class Outfit:
    top: str
    shoes: str
    trousers: str | None = None
    shorts: bool = False
    sleeves: str | None = None  # The top's colour, unless given.
    sleeve_length: float = LONG
    puffy: float = 0  # How much wider the sleeves are.
    cuffs: str | None = None
    hoops: str | None = None  # Stripes around the sleeves.
    socks: str | None = None
    sock_height: float = 20
    boots: bool = False
    skates: bool = False
    skirt: float = 0  # The part of the legs that the top covers.
    flare: float = 18
    skirt_colour: str | None = None  # On the lap. The top's colour, unless given.
    trim: str | None = None  # A band along the hem of the skirt.
    frills: str | None = None  # Scallops under the hem.
    on_lap: Callable | None = None  # Gives the patterns of a Lap.
    on_limb: Callable | None = None  # Paints over a long sleeve or trouser leg, given its Limb.
    back: Callable | None = None  # Draws a hood, a cape or a tail for a body, standing or sitting.


@dataclass(frozen=True)
class Shirt:
    """The top of an outfit on one body, for the outfit to decorate. A sitter's ends at the lap, above its `hem`."""

    body: Body
    shape: BaseGeometry
    colour: str
    hem: float

    def cloth(self, *patterns):
        return solid(self.shape, self.colour, *patterns, rim=(-4, -7))

    def mark(self, shape, colour):
        """A mark that is left out where it would reach over the edge."""
        return flat(whole_ones(shape, self.shape), colour)

    def level(self, part):
        return self.body.level(part)

    def emblem(self, *picture):
        """A picture drawn around (0, 0), put on the chest in a size that suits it."""
        return moved(scaled(picture, self.body.chest / 36), FRONT + self.body.belly * 0.25, self.level(0.52))

    def buttons(self, colour, x=FRONT, top=0.34, count=3):
        return flat(dots(3.8, *((x, self.level(top + (0.82 - top) * index / (count - 1))) for index in range(count))), colour)

    def neckline(self, depth=25):
        return ellipse(FRONT - 1, self.body.neck + 4, self.body.chest * 0.68, depth - 4)

    def vee(self, part=0.5, half_width=30):
        y = self.body.neck - 4
        return polygon((FRONT - half_width, y), (FRONT + half_width, y), (FRONT + 2, self.level(part)))

    def opening(self, half_width):
        """Where an open jacket shows what is under it."""
        over_belly = (FRONT + 2 + self.body.belly * 0.4, self.body.middle)
        return line(2 * half_width, (FRONT - 2, self.body.neck), over_belly, (FRONT, self.hem + 9))

    def bib(self, top):
        """The front of dungarees or an apron, with its straps."""
        half, y = self.body.chest * 0.56, self.level(top)
        straps = (line(8, (FRONT + side * (half - 5), y + 6), (FRONT + side * half, self.body.neck)) for side in (-1, 1))
        return union(pillow(FRONT - half, y, FRONT + half, self.body.hip, radius=6), *straps)

    def collar(self, colour):
        wings = (ellipse(FRONT + side * 14, self.body.neck + 15, 16, 11, -side * 20) for side in (-1, 1))
        return [solid(wing, colour, rim=(-1, -3)) for wing in wings]

    def scattered(self, motif, step=24):
        return scattered(motif, self.shape, self.body.neck + 34, step)

    def stripes(self):
        heights = range(int(self.body.neck) + 28, int(self.hem) - 12, 22)
        return union(*(line(9, (-90, y - 3), (0, y + 4), (90, y - 3)) for y in heights))


@dataclass(frozen=True)
class Lap:
    """The skirt of a sitter."""

    body: Body
    shape: BaseGeometry

    def scattered(self, motif, step=24):
        return scattered(motif, self.shape, self.body.hip - 14, step)


def scattered(motif, cloth, top, step):
    """`motif(x, y)` in staggered rows all over the cloth."""
    places = ((x + step / 2 * (row % 2), top + row * step * 0.84) for row in range(14) for x in range(-89, 130, step))
    return union(*(shape for shape in (motif(*place) for place in places) if cloth.contains(shape)))


def whole_ones(shape, cloth):
    return union(*(part for part in getattr(shape, "geoms", [shape]) if cloth.contains(part)))


def polka_dot(x, y):
    return circle(x, y, 4)


def pocket(x, y, half_width=13):
    return pillow(x - half_width, y - 14, x + half_width, y + 11, radius=9) & below(y - 8)


def bow():
    return pair(polygon((-3, 0), (19, -12), (19, 12), radius=3.5)) | circle(0, 0, 5)


def hood(colour):
    return lambda body, _: solid(ellipse(-6, body.neck + 8, body.chest + 20, 24, -6), behind(colour))
