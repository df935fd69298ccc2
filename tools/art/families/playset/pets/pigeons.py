"""The square's pigeons."""

from ._pet import *


@pet
class Pigeon:
    face = Face(17, -68, 11, 0.48, Eyes(HONEY), cheeks=9)

    def body(pose):
        wing = rounded(union(*(taper(22, 10, (-4, -36), tip) for tip in ((-32, -32), (-28, -22)))), 1.5)
        return on_two_legs(pose, ellipse(0, -32, 34, 25) | ellipse(13, -42, 22, 22), (wing, (-4, -36)), feet=CORAL, height=8,
                           spread=8)

    def head():
        yield fur(ellipse(13, -51, 22, 10), TRIM), fur(ellipse(13, -68, 23, 20), rim=(-2, -3))

    def tail():
        return fur(polygon((-20, -20), (-56, -30), (-52, -48), (-20, -40), radius=5), COAT, (left_of(-46), MARKINGS))

    def mouth(expression):
        return beak(expression, 19, -60, polygon((-10, -2), (0, -8), (12, -2), (2, 7), radius=2.5), AMBER, 0.7)
