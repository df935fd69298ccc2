"""What all pets are made of. A pet looks to the right, and all its parts are drawn where they are when it stands.

Fur is white, and gets its colours in the game: COAT, MARKINGS and TRIM are the template's three.
"""

from dataclasses import dataclass

from kit import *

from ..people._head import ANGRY, BLINK, EXPRESSIONS, HAPPY, NEUTRAL, SICK, SLEEPY, SURPRISED
from ..people.eyes import BLUE, BROWN, GOLD, GREEN, HONEY, Eyes, eye
from ..people.mouths import THROAT, TONGUE

COAT, MARKINGS, TRIM = "Skin", "Hair", "Paint"
STANDING, FIRST_STEP, SECOND_STEP, LYING = range(4)  # The frames of a body.
CHEEK = "#F78F94"


def fur(shape, slot=COAT, *patterns, far=False, rim=None):
    """A solid in one of the pet's colours. Patterns are (shape, slot) pairs; a colour may stand for any slot."""
    pieces = [(slot, shape), *((paint, shape & pattern) for pattern, paint in patterns)]
    for paint, piece in pieces:
        colour = paint if paint.startswith("#") else TINTABLE
        fills = clipped(piece, solid(shape, behind(colour) if far else colour, rim=rim))
        yield fills if paint.startswith("#") else typed(paint, fills)


def crease(shape, slot=COAT, steps=1):
    """A mark in the shade of one of the pet's colours."""
    return typed(slot, flat(shape, shade(TINTABLE, steps)))


def fluff(x, y, radius_x, radius_y, count, size, turn=0):
    """A cloud of wool."""
    rim = dots(size, *((x + across * (radius_x - size), y + up * (radius_y - size)) for across, up in around(0, 0, 1, count, turn)))
    return rounded(rim | ellipse(x, y, radius_x - size * 0.7, radius_y - size * 0.7), 1.5)


@dataclass(frozen=True)
class Legs:
    """Four legs under a trunk."""

    hind: float
    fore: float
    length: float
    width: float = 19
    foot: float = 19
    socks: tuple = ()  # (height, slot or colour) pairs, the highest first.
    paint: str = COAT
    hoofed: bool = False
    stride: float = 28
    far_shift: float = 0.72  # How far the far legs stand to the right, in widths.
    blend: float = 4  # The radius with which the legs grow out of the trunk.

    def leg(self, x, swing):
        """Its shape, and the patterns of its socks."""
        shape = taper(self.width, self.foot, (x, -self.length - 6), (x, -self.foot / 2 + 3))
        half = self.foot / 2
        shape |= pillow(x - half - 1, -13, x + half + 2, 0, 4) if self.hoofed else ellipse(x + 2, -6, half + 2, 7.5)
        shape, hip = rounded(shape & above(0), 2), (x, -self.length - 6)
        socks = [(turned(shape.buffer(1) & below(-height), swing, hip), paint) for height, paint in self.socks]
        return turned(shape, swing, hip), socks

    def pair(self, swing, shift):
        (hind, hind_socks), (fore, fore_socks) = self.leg(self.hind + shift, swing), self.leg(self.fore + shift, -swing)
        return hind | fore, hind_socks + fore_socks


def on_four_legs(pose, trunk, legs, *patterns, over=()):
    """A trunk that stands, trots or lies. `over` is a picture that goes with the trunk, such as wool or a collar."""
    if pose == LYING:
        drop = 5 - trunk.bounds[3]
        yield fur(rounded(moved(trunk, 0, drop) & above(0), 5), COAT, *((moved(shape, 0, drop), paint) for shape, paint in patterns))
        yield clipped(above(0), moved(over, 0, drop))
        reach = max(legs.foot * 0.75, legs.length * 0.42)
        for x in (legs.hind + 6, legs.fore + 10):
            paw = pillow(x - reach, -legs.foot * 0.72, x + reach, 0, 9)
            yield fur(paw, legs.paint, *((right_of(x + reach - height), paint) for height, paint in legs.socks))
        return

    swing = (0, legs.stride, -legs.stride)[pose]
    far, far_socks = legs.pair(-swing, legs.width * legs.far_shift)
    yield fur(far, legs.paint, *far_socks, far=True, rim=(-2, -3))
    near, socks = legs.pair(swing, 0)
    if legs.paint == COAT:
        yield fur((trunk | near).buffer(legs.blend).buffer(-legs.blend), COAT, *patterns, *socks, rim=(-3, -5))
    else:
        yield fur(near, legs.paint, *socks, rim=(-2, -3)), fur(trunk, COAT, *patterns)
    yield over


def on_two_legs(pose, trunk, wing, *patterns, height=10, spread=9, feet=ORANGE, wing_paint=MARKINGS, wing_tip=None):
    """A bird. Its wing is a shape with its shoulder: (shape, (x, y))."""
    drop = height + 2 if pose == LYING else 0
    if pose != LYING:
        for side in (1, -1):
            swing = side * (0, 26, -26)[pose]
            x = side * spread
            leg = line(5.5, (x, -height - 8), (x, -4)) | pillow(x - 5, -7, x + 12, 0, 3.5, 0.5)
            yield flat(turned(rounded(leg, 1), swing, (x, -height - 8)), feet if side < 0 else behind(feet))
    yield fur(rounded(moved(trunk, 0, drop) & above(0), 4), COAT, *((moved(shape, 0, drop), paint) for shape, paint in patterns))
    shape, shoulder = wing

    def flapped(part):
        return moved(turned(part, (0, 48, 14, -6)[pose], shoulder), 0, drop)

    yield fur(flapped(shape) & above(-1), wing_paint, *([(flapped(wing_tip), TRIM)] if wing_tip else []), far=wing_paint == COAT)


@dataclass(frozen=True)
class Face:
    """Where the features are. The middle is between the eyes."""

    x: float
    y: float
    gap: float = 17
    size: float = 0.7
    style: Eyes = Eyes(BROWN)
    cheeks: float = 14  # How far below the eyes.

    def eyes(self, expression):
        for side in (-1, 1):
            x = self.x + side * self.gap
            cheek = ellipse(x + side * 9 * self.size, self.y + self.cheeks, (10 if side < 0 else 8) * self.size, 6.5 * self.size)
            yield flat(cheek, "#9DBB6A" if expression == SICK else CHEEK, 0.8)
            yield moved(scaled(eye(self.style, side, expression), self.size), x, self.y)


def gape(x, y, half_width, depth):
    """An open mouth whose upper edge is at y."""
    opening = rounded(ellipse(x, y, half_width, depth) & below(y), 1.5)
    return [flat(opening, THROAT), flat(opening.buffer(-1) & ellipse(x + 0.5, y + depth, half_width * 0.8, depth * 0.55), TONGUE)]


def lips(expression, x, y, width=9, split=True, tongue_out=False, teeth=False):
    """A mouth in each expression. A split one hangs from a nose, as a cat's does."""
    stem = line(2.8, (x, y - 4), (x, y)) if split else circle(x, y, 0)
    if expression in (SURPRISED, SLEEPY):
        size = 1 if expression == SURPRISED else 0.62
        yield flat(stem, INK), flat(ellipse(x, y + 5 * size, 4.8 * size + 0.5, 6 * size), THROAT)
        if expression == SURPRISED:
            yield flat(ellipse(x, y + 8, 3.2, 2.2), TONGUE)
    elif expression == SICK:
        yield flat(stem | line(2.8, *((x + width * step / 2, y + (4 if step % 2 == 0 else 1.5)) for step in range(-2, 3))), INK)
    elif expression == ANGRY:
        yield flat(stem | line(3, (x - width * 0.8, y + 5), (x, y + 0.5), (x + width * 0.8, y + 5)), INK)
    else:
        if expression == HAPPY:
            yield gape(x, y + (1.5 if split else -1), width * (0.85 if split else 1.1), width * 1.35)
        elif tongue_out and expression == NEUTRAL:
            yield flat(pillow(x - 4.5, y + 1, x + 4.5, y + 12, 4.4, 0.2), TONGUE)
        if teeth:
            yield flat(pillow(x - 3.8, y + 1, x + 3.8, y + 8.5, 2, 0.1), CHINA)
        if split:
            yield flat(stem | pair(line(2.9, (x, y - 0.5), (x + width / 2, y + 3.2), (x + width, y - 0.5)), x), INK)
        elif expression != HAPPY:
            yield flat(line(3.2, (x - width, y - 1), (x, y + 3.5), (x + width, y - 1)), INK)


def beak(expression, x, y, upper, colour=ORANGE, size=1):
    """The upper half is a shape around (0, 0); the lower half drops to open it."""
    gap = {HAPPY: 8, SURPRISED: 6, SLEEPY: 2, SICK: 3}.get(expression, 0)
    width = (upper.bounds[2] - upper.bounds[0]) * 0.36
    parts = [flat(ellipse(0, 3 + gap, width, 5), shade(colour))]
    if gap > 2:
        parts.append(flat(ellipse(0, gap * 0.55 + 1, width - 1, gap * 0.5 + 1), THROAT))
    parts.append(solid(upper, colour, rim=(-1, -2)))
    return moved(scaled(turned(parts, {SICK: 12, ANGRY: 8}.get(expression, 0)), size), x, y)


def button_nose(x, y, size=5, colour=ROSE):
    shape = polygon((x - size * 1.45, y - size * 0.7), (x + size * 1.45, y - size * 0.7), (x, y + size * 1.1), radius=size * 0.45)
    return [flat(shape, colour), flat(ellipse(x - size * 0.25, y - size * 0.28, size * 0.36, size * 0.2), light(colour, 0.6))]


def pet(cls):
    """Prints a class's drawings: NAME (the body), NAME-head, NAME-tail, NAME-eyes and NAME-mouth."""
    name = cls.__name__.lower()

    def register(draw, suffix, frames=None):
        def picture(*frame):
            return draw(*frame)

        picture.__module__ = cls.__module__
        drawing(picture, name=f"pet-{name}{suffix}", frames=frames)

    register(cls.body, "", 4)
    register(cls.head, "-head")
    register(cls.tail, "-tail")
    register(cls.face.eyes, "-eyes", EXPRESSIONS)
    register(cls.mouth, "-mouth", EXPRESSIONS)
    return cls
