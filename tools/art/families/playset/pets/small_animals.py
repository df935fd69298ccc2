"""The rabbit, the hamster, the seal pup, the chameleon and the fish."""

import math

from ._pet import *


def _on_haunches(pose, trunk, foot, paws, *patterns):
    """It hops: both hind feet go back, then forward."""
    if pose == LYING:
        trunk = scaled(trunk, 1.1, 0.82)
    kick = (0, 32, -16, 0)[pose]
    yield fur(turned(moved(paws, 12, 0), -kick, (paws.centroid.x + 12, -20)), MARKINGS, far=True)
    yield fur(rounded(trunk & above(-1), 5), COAT, *patterns)
    yield fur(turned(foot, kick, (foot.bounds[0], -12)), MARKINGS), fur(turned(paws, -kick, (paws.centroid.x, -20)), MARKINGS)


@pet
class Rabbit:
    face = Face(22, -68, 16.5, 0.68, Eyes(BROWN, lashes=1), cheeks=13)

    def body(pose):
        yield _on_haunches(pose, ellipse(-7, -27, 38, 31), ellipse(-17, -7, 19, 7.5), ellipse(17, -7, 9.5, 7.5), (ellipse(26, -24, 17, 22), MARKINGS))
        yield crease(line(3.2, (-26, -33), (-10, -32), (-4, -19)))

    def head():
        far_ear = rounded(taper(15, 23, (30, -90), (38, -126)) | taper(22, 15, (39, -129), (62, -119)), 3)
        yield fur(far_ear, far=True), flat(ellipse(35, -111, 4.5, 12, 12), behind(PINK))
        skull = blob((17, -98), (42, -90), (54, -68), (52, -48), (34, -38), (2, -38), (-17, -48), (-19, -68), (-7, -90))
        yield fur(rounded(skull | ellipse(0, -119, 14, 35, -11), 3), COAT, (ellipse(22, -46, 20, 16), MARKINGS), rim=(-2, -5))
        yield flat(ellipse(0, -120, 6.5, 23, -11), PINK)

    def tail():
        return fur(fluff(-48, -22, 15, 15, 7, 7), MARKINGS)

    def mouth(expression):
        return lips(expression, 22, -53, 7.5, teeth=True), button_nose(22, -59, 3.8)


@pet
class Hamster:
    face = Face(8, -50, 14.5, 0.54, Eyes(None), cheeks=12)

    def body(pose):
        yield _on_haunches(pose, ellipse(0, -23, 33, 27), ellipse(-14, -4.5, 9, 4.8), ellipse(8, -4.5, 8, 4.8), (ellipse(8, -16, 20, 22), MARKINGS))

    def head():
        yield fur(dots(11, (-17, -70), (25, -71)), TRIM), flat(dots(5.5, (-17, -71), (25, -72)), PINK)
        skull = rounded(ellipse(4, -51, 30, 25) | ellipse(-15, -38, 16, 14) | ellipse(25, -38, 15, 14), 5)
        yield fur(skull, COAT, (rounded(dots(17, (-11, -28), (25, -28)) | ellipse(8, -38, 9, 16), 3), MARKINGS), rim=(-1, -3))
        yield flat(pair(ellipse(-1, -18, 5.5, 3.8, 25), 8), PINK)

    def tail():
        return flat(ellipse(-34, -13, 7, 5, 20), PINK)

    def mouth(expression):
        return lips(expression, 8, -39, 6, teeth=expression == HAPPY), button_nose(8, -44, 3.2)


@pet
class Seal:
    face = Face(31, -76, 18, 0.8, Eyes(BLUE), cheeks=15)

    def body(pose):
        spots = circle(-30, -34, 4.5) | circle(-17, -41, 3.5) | circle(-41, -24, 3.2)
        if pose == LYING:
            yield fur(rounded(blob((-62, -14), (-30, -42), (14, -48), (46, -24), (30, 4), (-36, 4)) & above(0), 4), COAT, (moved(spots, 0, 5), MARKINGS))
            yield fur(taper(13, 17, (-4, -16), (-24, -9)), MARKINGS)
            return
        swing = (0, 26, -26)[pose]
        yield fur(turned(taper(14, 17, (34, -22), (48, -8)), -swing, (34, -22)), MARKINGS, far=True)
        yield fur(rounded(blob((-62, -16), (-32, -42), (0, -62), (38, -62), (48, -28), (28, 2), (-34, 3)) & above(0), 4), COAT, (spots, MARKINGS))
        yield fur(turned(taper(14, 18, (8, -24), (-3, -9)), swing, (8, -24)), MARKINGS)

    def head():
        yield fur(rounded(ellipse(25, -74, 42, 36) | taper(7, 5, (22, -108), (18, -116)) | taper(7, 5, (27, -108), (30, -115)), 1.5), rim=(-2, -5))
        yield crease(ellipse(14, -95, 4.5, 3) | ellipse(48, -95, 4.5, 3), MARKINGS, 0.3)

    def tail():
        return fur(rounded(taper(12, 19, (-54, -15), (-70, -36)) | taper(12, 18, (-54, -14), (-78, -17)), 2), MARKINGS)

    def mouth(expression):
        return lips(expression, 32, -58, 9), button_nose(32, -65, 5, INK)


@pet
class Chameleon:
    face = Face(33, -68, 17, 0.66, Eyes(HONEY), cheeks=19)

    def body(pose):
        trunk = blob((-12, -64), (16, -56), (30, -34), (18, -16), (-14, -14), (-38, -22), (-36, -48))
        drop = 5 - trunk.bounds[3] if pose == LYING else 0
        yield fur(moved(dots(7, (-38, -46), (-30, -57), (-18, -64), (-4, -64)), 0, drop), MARKINGS)
        stripes = union(*(taper(9, 5, (x, -54), (x + 1, -33)) for x in (-26, -11, 4)))
        yield on_four_legs(pose, trunk, Legs(-25, 8, 18, 12, 12), (stripes & trunk.buffer(-6), MARKINGS))

    def head():
        yield fur(blob((2, -74), (0, -102), (12, -107), (36, -88)), MARKINGS)
        skull = rounded(ellipse(31, -58, 37, 27) | dots(17, (16, -70), (50, -70)), 4)
        yield fur(skull, COAT, (ellipse(34, -29, 30, 10), MARKINGS), rim=(-2, -4))
        yield fur(dots(13.5, (16, -68), (50, -68)), MARKINGS, rim=(-1, -2))

    def tail():
        coil = [(-55 + radius * math.cos(turn), -32 + radius * math.sin(turn))
                for turn, radius in ((-0.1 - step * 0.7, 24 - step * 1.55) for step in range(14))]
        return fur(taper(15, 6, *coil), COAT, (turned(rows(6, -32) | columns(6, -55), 35, (-55, -32)) - circle(-55, -32, 13), MARKINGS), rim=(-1, -3))

    def mouth(expression):
        return lips(expression, 35, -49, 12, split=False), flat(dots(1.5, (31, -56), (38, -56)), INK)


@pet
class Fish:
    """It is all head; its body is its fins."""

    face = Face(16, -42, 14, 0.62, Eyes(BLUE), cheeks=12)

    def body(pose):
        flap = (0, 22, -22, 40)[pose]
        yield fur(blob((-20, -56), (-20, -76), (0, -82), (20, -64)), TRIM)
        yield fur(turned(taper(9, 17, (28, -16), (46, -12)), -flap, (28, -16)), TRIM, far=True)

    def head():
        yield fur(ellipse(4, -35, 40, 35), COAT, (ellipse(12, -2, 36, 17), MARKINGS))
        yield crease(union(*(line(3, (x, y - 5), (x - 4, y), (x, y + 5)) for x, y in ((-16, -50), (-24, -40)))))
        yield fur(taper(9, 17, (-8, -22), (-22, -15)), TRIM)

    def tail():
        return fur(rounded(taper(10, 26, (-30, -36), (-53, -53)) | taper(10, 24, (-30, -34), (-53, -19)), 2), TRIM)

    def mouth(expression):
        return lips(expression, 17, -28, 7, split=False)
