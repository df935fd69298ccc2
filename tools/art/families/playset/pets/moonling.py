"""The visitors' pet: a round hopper with two lit feelers."""

from ._pet import *


@pet
class Moonling:
    face = Face(20, -58, 19, 0.85, Eyes(GOLD), cheeks=14)

    def body(pose):
        yield on_four_legs(pose, ellipse(-8, -28, 34, 20), Legs(-24, 10, 12, 15, 15), (dots(6, (-28, -36), (-14, -42)), MARKINGS))

    def head():
        yield fur(pair(line(6, (6, -84), (0, -102), (-10, -112)), 17))
        yield typed("Glow", flat(pair(star(-12, -116, 11), 17), LAMPLIGHT))
        yield fur(pair(ellipse(-22, -62, 17, 10, 25), 17), TRIM)
        yield fur(ellipse(17, -58, 40, 33), COAT, (ellipse(21, -36, 24, 12), MARKINGS), rim=(-2, -5))

    def tail():
        return fur(taper(12, 6, (-36, -28), (-54, -32), (-58, -50))), fur(circle(-58, -55, 10), TRIM)

    def mouth(expression):
        return lips(expression, 21, -43, 9, split=False)
