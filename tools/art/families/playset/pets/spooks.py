"""The pets of the haunted house: a ghost puppy, and a snail of slime."""

from .._spooks import drips
from ._pet import *


@pet
class Ghostpup:
    face = Face(16, -76, 16, 0.72, Eyes(BLUE), cheeks=13)

    def body(pose):
        sway, drop = (0, 4, -4, 0)[pose], 10 if pose == LYING else 0
        hem = dots(11, *((x + sway, -20 + drop + (3 if index % 2 == pose % 2 else 0)) for index, x in enumerate((-30, -10, 10, 30))))
        yield fur(rounded(tub(32, 41, -66 + drop, -20 + drop, 2) | hem, 2) & above(0))
        yield fur(line(9, (-24, -48 + drop), (6, -41 + drop), (32, -48 + drop)), TRIM), flat(star(10, -34 + drop, 8), BUTTER)

    def head():
        yield fur(ellipse(8, -78, 41, 34), COAT, (circle(34, -80, 15), MARKINGS), rim=(-2, -4))
        yield fur(ellipse(-32, -80, 12, 25, 22) | ellipse(49, -86, 9, 20, -26), MARKINGS)

    def tail():
        return fur(taper(22, 6, (-30, -30), (-54, -38), (-58, -64)))

    def mouth(expression):
        return lips(expression, 17, -59, 8, tongue_out=True), button_nose(17, -66, 4.5, INK)


@pet
class Slimesnail:
    face = Face(30, -56, 14, 0.66, Eyes(GOLD), cheeks=12)

    def body(pose):
        stretch = (0, 5, -5, 0)[pose]
        yield fur(rounded(ellipse(0, -4, 54 + stretch, 24) & above(0) | ellipse(28, -22, 24, 22), 3))
        shell = circle(-22 - stretch / 2, -46, 33)
        yield fur(shell, MARKINGS, (ring(-22, -44, 17, 5) - pillow(-22, -44, 0, -20, 0, 0), TRIM), (drips(-52, 6, -78, (14, 4, 10), 13), COAT))

    def head():
        yield fur(pair(taper(9, 5, (18, -72), (10, -100)), 29)), fur(pair(circle(10, -102, 7), 29), TRIM), fur(ellipse(28, -54, 32, 27), rim=(-2, -4))

    def tail():
        return fur(taper(16, 7, (-44, -8), (-62, -6), (-70, -14)))

    def mouth(expression):
        return lips(expression, 31, -42, 8, split=False)
