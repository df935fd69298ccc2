"""The harbour's gull."""

from ._pet import *


@pet
class Gull:
    face = Face(18, -80, 13, 0.52, cheeks=10)

    def body(pose):
        wing = rounded(taper(28, 8, (-2, -44), (-42, -36)), 1.5)
        return on_two_legs(pose, ellipse(-2, -39, 34, 25) | ellipse(12, -56, 19, 22), (wing, (-2, -46)), height=15, spread=8,
                           wing_tip=left_of(-28))

    def head():
        return fur(rounded(ellipse(13, -78, 27, 23) | taper(8, 5, (8, -98), (2, -106)), 1.2), rim=(-2, -3))

    def tail():
        return fur(polygon((-24, -26), (-54, -54), (-20, -50), radius=4))

    def mouth(expression):
        return beak(expression, 24, -70, polygon((-10, -5), (14, -6), (24, 3), (-8, 4), radius=3), AMBER, 0.9)
