"""The stable's marks."""

from kit import *


def horseshoe(x, y, radius):
    shoe = (ring(0, 0, 78, 42) - polygon((0, 0), (-62, -120), (62, -120), radius=0)) | pair(ellipse(46, -66, 26, 17, 20))
    return moved(scaled(rounded(shoe, 8), radius / 100), x, y)


def carrot(x, y, length, turn=0):
    picture = [solid(leaf((0, -34), (-16, -66), 16) | leaf((0, -34), (14, -68), 16), LEAF), solid(taper(32, 9, (0, -26), (0, 46)), ORANGE)]
    return moved(turned(scaled(picture, length / 100), turn), x, y)


def apple(x, y, radius):
    return [solid(dots(radius * 0.8, (x - radius * 0.3, y), (x + radius * 0.3, y)), CHERRY),
            solid(leaf((x, y - radius * 0.6), (x + radius * 0.7, y - radius * 1.3), radius * 0.5), LEAF)]
