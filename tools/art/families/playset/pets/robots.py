"""The robot dog."""

from ._pet import *


@pet
class Robodog:
    face = Face(28, -92, 18, 0.76, Eyes(BLUE))

    def body(pose):
        lamp = [flat(circle(-12, -43, 11), CREAM), typed("Glow", flat(heart(-12, -43, 7), ROSE))]
        return on_four_legs(pose, pillow(-48, -64, 38, -20, 14), Legs(-32, 12, 22, 14, 18, socks=((13, TRIM),), paint=MARKINGS),
                            (columns(5, -32, 8), MARKINGS), over=lamp)

    def head():
        yield flat(line(4, (26, -120), (26, -136)), SLATE), typed("Glow", flat(circle(26, -139, 7), LAMPLIGHT))
        yield fur(pillow(58, -118, 76, -78, 8), TRIM, far=True)
        yield fur(pillow(-12, -122, 66, -52, 20), COAT, (pillow(8, -79, 52, -50, 11), MARKINGS), rim=(-2, -5))
        yield fur(pillow(-24, -118, -4, -74, 9), TRIM), flat(circle(-14, -108, 3.5), CREAM)

    def tail():
        return flat(bent_line(4, (-44, -50), (-56, -54), (-50, -62), (-62, -66), (-56, -74)), SLATE), fur(circle(-60, -80, 8), TRIM)

    def mouth(expression):
        return lips(expression, 30, -66, 8), button_nose(30, -73, 4.5, INK)
