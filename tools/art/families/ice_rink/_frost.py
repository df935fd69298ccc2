"""The rink's marks."""

from kit import *

SNOW, ICE = "#F7FAFF", "#BFE4F4"


def snowflake(x, y, radius):
    return union(*(line(radius * 0.22, (x, y), tip) | circle(*tip, radius * 0.2) for tip in around(x, y, radius * 0.85, 6)))


def snow_cap(left, right, y):
    """Snow that lies along an edge and hangs over it."""
    drips = (ellipse(x, y + 2 + 8 * (index % 2), 30, 17) for index, x in enumerate(range(left + 26, right - 10, 44)))
    return rounded(pillow(left, y - 24, right, y + 6, 14, 3) | union(*drips), 4)
