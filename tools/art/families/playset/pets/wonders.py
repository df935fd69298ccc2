"""The pets that come as gifts: a dragon, an axolotl, a penguin and a fox with stars in its fur."""

from ._pet import *


@pet
class Dragon:
    face = Face(27, -80, 17, 0.78, Eyes(GOLD), cheeks=15)

    def body(pose):
        wing = rounded(polygon((-4, -46), (-20, -100), (-62, -78)) - dots(13, (-50, -62), (-30, -50)), 2)
        yield fur(moved(turned(wing, (0, 14, -10, -22)[pose], (-6, -48)), 0, 14 if pose == LYING else 0), TRIM)
        yield on_four_legs(pose, ellipse(-6, -36, 38, 24), Legs(-26, 12, 20), (ellipse(22, -28, 18, 22), MARKINGS))

    def head():
        yield solid(pair(taper(14, 7, (4, -104), (-4, -118), (-2, -130)), 23), CREAM)
        yield fur(pair(leaf((-6, -84), (-30, -98), 20), 22) | dots(7, (23, -112)), TRIM)
        yield fur(rounded(ellipse(22, -80, 40, 31) | ellipse(32, -62, 30, 17), 5), COAT, (ellipse(32, -56, 24, 13), MARKINGS), rim=(-2, -5))
        yield crease(dots(2.2, (27, -66), (39, -66)), steps=2)

    def tail():
        return fur(heart(-72, -52, 12), TRIM), fur(taper(24, 9, (-36, -32), (-60, -28), (-71, -44)))

    def mouth(expression):
        return lips(expression, 32, -59, 9, split=False)


@pet
class Axolotl:
    face = Face(24, -52, 20, 0.62, Eyes(None), cheeks=11)

    def body(pose):
        yield on_four_legs(pose, ellipse(-10, -24, 36, 17), Legs(-26, 10, 12, 13, 13), (ellipse(0, -10, 30, 9), MARKINGS))

    def head():
        gills = union(*(leaf((0, -52), tip, 15) for tip in ((-22, -88), (-36, -66), (-34, -42))))
        yield fur(pair(gills, 21), TRIM), fur(ellipse(21, -50, 40, 28), rim=(-2, -5))
        yield crease(dots(2.6, (14, -70), (23, -73), (30, -68)))

    def tail():
        return fur(leaf((-34, -22), (-80, -40), 30), TRIM), fur(taper(22, 5, (-36, -24), (-56, -27), (-72, -36)))

    def mouth(expression):
        return lips(expression, 24, -42, 10, split=False)


@pet
class Penguin:
    face = Face(9, -72, 14, 0.62, Eyes(BROWN), cheeks=12)

    def body(pose):
        yield on_two_legs(pose, ellipse(0, -36, 34, 31), (leaf((-22, -52), (-38, -16), 18), (-22, -50)), (ellipse(10, -30, 22, 25), MARKINGS),
                          height=6, spread=12, wing_paint=COAT)

    def head():
        yield fur(ellipse(4, -74, 34, 29) | taper(8, 4, (2, -100), (8, -110)), COAT, (dots(16, (-5, -72), (22, -72)) | ellipse(9, -60, 26, 14), MARKINGS))
        yield fur(line(11, (-22, -50), (4, -44), (30, -50)) | taper(11, 13, (22, -46), (28, -26)), TRIM, (rows(4, -32), MARKINGS))

    def tail():
        return fur(leaf((-22, -18), (-44, -8), 15))

    def mouth(expression):
        return beak(expression, 10, -62, ellipse(0, 0, 8, 5))


@pet
class Moonfox:
    face = Face(28, -77, 17, 0.72, Eyes(BLUE, lashes=1), cheeks=13)

    def body(pose):
        yield on_four_legs(pose, ellipse(-8, -38, 36, 21), Legs(-27, 12, 24, 16, 15, socks=((13, MARKINGS),)),
                           (ellipse(24, -38, 15, 20), MARKINGS), (star(-20, -44, 7) | star(-2, -36, 5), TRIM))

    def head():
        ears = pair(polygon((-10, -84), (-12, -132), (22, -102), radius=5), 24)
        yield fur(ears), fur(ears.buffer(-7), MARKINGS)
        skull = rounded(ellipse(24, -78, 36, 29) | pair(polygon((-22, -64), (0, -84), (14, -50), radius=3), 24), 3)
        yield fur(skull, COAT, (pair(ellipse(2, -56, 30, 15, 14), 27), MARKINGS), rim=(-2, -4))
        yield fur(rounded(circle(27, -97, 8) - circle(31, -100, 6.5), 0.6), TRIM)

    def tail():
        return fur(blob((-36, -38), (-64, -36), (-82, -62), (-72, -100), (-48, -78)), COAT, (circle(-76, -98, 24), MARKINGS), (star(-63, -55, 8), TRIM))

    def mouth(expression):
        return lips(expression, 29, -60, 7.5), button_nose(29, -66, 4, INK)
