"""The pets that the forest and the tree house keep hidden, and a hedgehog."""

from ._pet import *


def _sitting(pose, half_width, height, *patterns):
    """An upright trunk with two feet and two small arms."""
    sink = height * 0.25 if pose == LYING else 0
    step = (0, 5, -5, 0)[pose]
    belly = ellipse(4, -height * 0.42 + sink / 2, half_width * 0.6, height * 0.32 - sink / 3)
    yield fur(ellipse(0, -height / 2 + sink / 2 - 2, half_width + sink / 3, height / 2 - sink / 2), COAT, (belly, MARKINGS), *patterns)
    yield fur(ellipse(-half_width * 0.5 + step, -6, half_width * 0.45, 7) | ellipse(half_width * 0.6 - step, -6, half_width * 0.45, 7), far=True)
    yield fur(pair(ellipse(half_width * 0.8, -height * 0.55 + sink, 7, 12, -24 - 4 * step), 2), far=True)


@pet
class Fairy:
    face = Face(6, -72, 15, 0.72, Eyes(GREEN, lashes=1), cheeks=12)

    def body(pose):
        sink, flap = (12 if pose == LYING else 0), (0, 12, -10, 20)[pose]
        wings = pair(turned(ellipse(40, -58, 28, 16, -36) | ellipse(34, -30, 19, 11, 20), flap, (8, -42)))
        yield typed("Glow", moved([flat(wings, "#BFF3F2"), flat(wings.buffer(-6), "#F0FFFB")], 0, sink - 2))
        yield fur(pair(line(8, (8, -20), (9, -4))) | pair(line(8, (12, -42 + sink), (25, -30 + sink))))
        yield fur(union(*(leaf((0, -52 + sink), (x, -11), 20) for x in (-20, 0, 20))), TRIM)

    def head():
        yield fur(fluff(2, -76, 42, 36, 10, 13), MARKINGS), fur(pair(leaf((-22, -68), (-44, -80), 15), 3)), fur(ellipse(3, -72, 32, 27), rim=(-2, -3))
        yield fur(fluff(2, -96, 30, 12, 7, 8), MARKINGS), flat(line(4, (2, -116), (5, -126), (14, -128)), LEAF)
        yield fur(union(*(leaf((2, -120), (x, -100), 17) for x in (-20, 2, 24))), TRIM)

    def tail():
        return typed("Glow", flat(star(-34, -12, 6, 4), LAMPLIGHT))

    def mouth(expression):
        return lips(expression, 7, -58, 5.5, split=False)


@pet
class Cub:
    face = Face(10, -80, 18, 0.68, cheeks=14)

    def body(pose):
        return _sitting(pose, 34, 62)

    def head():
        yield fur(pair(circle(-23, -106, 14), 6)), fur(pair(circle(-23, -106, 7), 6), MARKINGS)
        yield fur(ellipse(6, -78, 41, 33), COAT, (ellipse(11, -63, 17, 13), MARKINGS), rim=(-2, -4))

    def tail():
        return fur(circle(-35, -16, 10), far=True)

    def mouth(expression):
        return lips(expression, 11, -62, 7), button_nose(11, -68, 4.5, INK)


@pet
class Squirrel:
    face = Face(14, -70, 15, 0.68, cheeks=12)

    def body(pose):
        return _sitting(pose, 24, 54)

    def head():
        ears = pair(leaf((-6, -84), (-16, -122), 20), 10)
        yield fur(ears, COAT, (above(-110), TRIM)), fur(rounded(ellipse(10, -70, 31, 26) | ellipse(11, -60, 35, 16), 3), COAT, (ellipse(14, -53, 24, 11), MARKINGS), rim=(-2, -3))

    def tail():
        plume = taper(22, 46, (-20, -16), (-46, -36), (-48, -80)) | circle(-62, -88, 24)
        return fur(rounded(plume, 4), TRIM), fur(line(6, (-42, -44), (-44, -86), (-62, -96), (-70, -84)), MARKINGS)

    def mouth(expression):
        return lips(expression, 15, -56, 6, teeth=True), button_nose(15, -61, 3.4, INK)


@pet
class Hedgehog:
    face = Face(26, -36, 12, 0.55, cheeks=10)

    def body(pose):
        step = (0, 5, -5, 0)[pose]
        spines = rounded(star(-8, -28, 44, 13) | circle(-8, -28, 38), 2) & above(-4)
        yield fur(ellipse(-22 + step, -5, 10, 5) | ellipse(16 - step, -5, 10, 5), MARKINGS, far=True), fur(moved(spines, 0, 4 if pose == LYING else 0))
        yield crease(union(*(line(3.5, (x, y), (x - 8, y - 6)) for x, y in ((-24, -24), (-12, -46), (-28, -42)))))

    def head():
        yield fur(dots(7, (6, -54), (42, -55)), MARKINGS, far=True), fur(ellipse(24, -31, 28, 24), MARKINGS, rim=(-2, -3))

    def tail():
        return fur(circle(-46, -12, 5), MARKINGS)

    def mouth(expression):
        return lips(expression, 28, -20, 5), button_nose(28, -26, 3.8, INK)
