"""What the bank's drawings share: its brass, its pig and its picture frames."""

from kit import *

GOLD, BRASS = "#F7C548", "#E3B15C"
BANK_GREEN, MARBLE = "#3F8F7A", "#F6EEDF"


def pig_face(x, y, radius, colour=PINK):
    """The bank's emblem."""
    ears = pair(polygon((-98, -40), (-96, -118), (-26, -88), radius=10))
    face = [solid(ears, behind(colour)), solid(ellipse(0, 0, 104, 94), colour),
            flat(pair(ellipse(-66, 24, 18, 13)), mix(colour, CORAL, 0.45)), flat(pair(ellipse(-40, -20, 10, 13)), INK),
            solid(ellipse(0, 24, 38, 28), shade(colour, 0.5)), flat(pair(ellipse(-13, 22, 6, 9)), shade(colour, 2))]
    return moved(scaled(face, radius / 100), x, y)


def coin(x, y, radius):
    return [solid(circle(x, y, radius), GOLD), flat(star(x, y - radius * 0.04, radius * 0.48), light(GOLD, 0.7))]


def framed(half_width, height, canvas, *picture):
    """A painting in a gilt frame, standing on the pivot."""
    inside = slab(half_width - 17, -height + 17, -17, 6, 0)
    corners = dots(15, *((x, y) for x in (-half_width + 10, half_width - 10) for y in (-10, -height + 10)))
    return [solid(slab(half_width, -height, 0, 10) | corners, BRASS), flat(inside.buffer(4), shade(BRASS)), flat(inside, canvas),
            clipped(inside, picture)]
