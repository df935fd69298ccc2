"""The munching beast of the forest, and the bundles in which it gives food back."""

from ._pet import *

BUNDLES = {"fruit": CORAL, "greens": LEAF, "sweets": LILAC}


@pet
class Beast:
    face = Face(18, -246, 44, 1.35, Eyes(GOLD), cheeks=32)

    def body(pose):
        wave = (0, 14, -14, 0)[pose]
        belly = ellipse(16, -74, 84, 66)
        yield fur(turned(taper(46, 36, (104, -150), (142, -92)), -wave, (104, -150)), far=True)
        yield fur(rounded(fluff(0, -100, 142, 112, 16, 34) & above(-4), 6), COAT, (belly, MARKINGS))
        yield crease(union(*(line(5, (16 - half, y), (16, y + 9), (16 + half, y)) for half, y in ((36, -104), (46, -78), (36, -52)))), MARKINGS)
        for x in (-70, 78):
            yield fur(pillow(x - 44, -44, x + 44, 0, 21, 2), far=True), flat(union(*(ellipse(x + toe, -10, 8, 9) for toe in (-14, 7, 27))), CREAM)
        yield fur(turned(taper(48, 38, (-98, -146), (-88, -104), (-56, -88)), wave, (-98, -146)), far=True)

    def head():
        horns = pair(taper(32, 13, (-62, -286), (-92, -318), (-86, -354)), 6)
        yield solid(horns, CREAM, (rows(8, -312, -334), BIRCH))
        yield fur(pair(ellipse(-118, -250, 32, 19, 20), 6), far=True), flat(pair(ellipse(-122, -251, 18, 9, 20), 6), PINK)
        yield fur(rounded(ellipse(6, -226, 116, 84) | pair(dots(26, (-92, -192), (-72, -170)), 6), 5))
        yield fur(fluff(6, -304, 62, 22, 10, 14), TRIM)
        yield solid(slab(6, -340, -312, 4), CREAM), solid(rounded(ellipse(0, -334, 24, 22) & above(-334), 4), CORAL)
        yield flat(dots(3.6, (-9, -343), (6, -348), (13, -340)), CREAM)

    def tail():
        return fur(line(20, (-120, -50), (-160, -60), (-172, -100))), fur(fluff(-172, -116, 26, 28, 7, 12), TRIM)

    def mouth(expression):
        if expression in (NEUTRAL, BLINK, HAPPY):
            yield gape(20, -200, 46, 46) if expression == HAPPY else []
            yield flat(pair(pillow(-12, -199, 2, -180, 6, 0.5), 20), CHINA)
            yield [] if expression == HAPPY else flat(line(6, (-28, -206), (20, -193), (68, -206)), INK)
        else:
            yield scaled(lips(expression, 20, -200, split=False), 2.6, about=(20, -200))
        yield button_nose(20, -222, 11, PLUM)


@drawing(variants=BUNDLES)
def leaf_bundle(colour):
    yield solid(union(*(leaf((0, -58), tip, 18) for tip in ((-26, -84), (0, -94), (26, -84)))), behind(colour))
    yield solid(blob((0, -66), (30, -50), (42, -22), (26, -1), (-26, -1), (-42, -22), (-30, -50)), colour)
    yield flat(pair(line(3.5, (8, -54), (20, -32), (16, -12))), light(colour)), solid(slab(17, -68, -58, 5), BUTTER)
