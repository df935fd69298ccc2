"""The small face that friendly devices and toys share."""

from kit import *

MOUTH = "#7A2B46"


def face(x, y, size=1.0, is_open=False):
    """Two eyes and a smile. The eyes are 20 apart at size 1."""
    eyes = [flat(pair(ellipse(10, 0, 3.4, 4.4)), INK), flat(dots(1.3, (-9, -1.5), (11, -1.5)), CHINA)]
    mouth = flat(ellipse(0, 10, 4.5, 5), MOUTH) if is_open else flat(line(3, (-4.5, 7), (0, 10), (4.5, 7)), INK)
    return moved(scaled([eyes, mouth], size), x, y)
