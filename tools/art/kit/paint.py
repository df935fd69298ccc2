"""Gives shapes their colour. A picture is a Fill, or any nesting of lists and generators of them, from back to front."""

from dataclasses import dataclass, replace

from shapely import affinity
from shapely.geometry.base import BaseGeometry

from .palette import INK, light, shade
from .shapes import ellipse, line

USER_TYPES = ("Skin", "Hair", "Freckle", "Tattoo", "Scar", "Blush", "Wrinkle", "Nose", "Background",
              "GlowNightOnly", "Glow", "NightOnly", "Paint", "Accent")


@dataclass(frozen=True)
class Fill:
    """One shape in one colour."""

    shape: BaseGeometry
    colour: str
    opacity: float = 1.0
    user_type: str | None = None


def fills_of(picture):
    return [picture] if isinstance(picture, Fill) else [fill for part in picture for fill in fills_of(part)]


def flat(shape, colour, opacity=1.0):
    """A mark without shade."""
    return Fill(shape, colour, opacity)


def solid(shape, colour, *patterns, rim=None):
    """A body with its crescent of shade, which is the shape minus itself moved by `rim`, towards the light.

    Patterns are (shape, colour) pairs: they are cut to the body and share its shade.
    """
    lit = shape & affinity.translate(shape, *(rim or _rim_for(shape)))
    crescent = (shape - lit).buffer(-0.2).buffer(0.2)
    # The shade reaches a little under the lit part, so that no seam opens between them and no fringe shows around them.
    shaded = crescent.buffer(1.5) & shape
    fills = [Fill(shaded, shade(colour)), Fill(lit, colour)]
    for pattern, pattern_colour in patterns:
        fills += [Fill(shaded & pattern, shade(pattern_colour)), Fill(lit & pattern, pattern_colour)]
    return fills


def shine(colour, *points, width=5):
    """The short light stroke on fruit, glass and metal of this colour."""
    return Fill(line(width, *points), light(colour, 0.55))


def ground_shadow(width):
    """The contact shadow under something this wide. Only fixed things have it in their drawing."""
    return Fill(ellipse(0, 0, width * 0.55, min(width / 15, 12)), INK, 0.16)


def typed(user_type, *picture):
    """Says what the shapes are, so that the game can tint them, or let them glow."""
    if user_type not in USER_TYPES:
        raise ValueError(f"'{user_type}' is not one of the user types {USER_TYPES}")
    return [replace(fill, user_type=user_type) for fill in fills_of(picture)]


def clipped(window, *picture):
    """What is seen of the picture through a shape."""
    return [replace(fill, shape=fill.shape & window) for fill in fills_of(picture)]


def _rim_for(shape):
    """Thin things get a thin rim; big boxes get one that also shows at their side."""
    thickness = 2 * shape.area / shape.length
    return -min(max(thickness * 0.11, 1.5), 7), -min(max(thickness * 0.28, 3), 9)
