"""A duck and her ducklings. They swim to the left, or mirrored to the right."""

from ._harbour import *


def _swimmer(faces_right, size, colour, *dress):
    """The dress is pairs of a shape and its colour, on a duck that faces left."""
    turn = mirrored if faces_right else lambda subject: subject
    body = rounded(ellipse(4, -14, 56, 38) | taper(34, 8, (34, -30), (74, -58)) | taper(56, 48, (-20, -16), (-28, -70)), 8)
    wing = rounded(ellipse(16, -26, 30, 17) | taper(16, 6, (30, -30), (56, -40)), 4)
    parts = [(body | circle(-30, -76, 32), colour), (wing, light(colour, 0.3)), (ellipse(-66, -66, 19, 9), ORANGE), *dress]
    picture = [solid(turn(scaled(shape, size)), paint) for shape, paint in parts]
    face = [flat(ellipse(-42, -82, 6, 7.5), INK), flat(circle(-44, -85, 2.4), CHINA), flat(ellipse(-26, -66, 8, 6), "#F78F94")]
    yield clipped(above(0), picture, turn(scaled(face, size)))
    yield flat(ellipse(0, 0, 74 * size, 7), FOAM)


@drawing(frames=2)
def duck(faces_right):
    cap = rounded(ellipse(-26, -104, 32, 18) & above(-100), 4)
    return _swimmer(faces_right, 1, CHINA, (cap, NAVY), (pillow(-76, -108, -20, -97, 5), CORAL))


@drawing(frames=2)
def duckling(faces_right):
    return _swimmer(faces_right, 0.62, BUTTER)


@drawing(frames=2)
def last_duckling(faces_right):
    """It can't quite swim yet."""
    ring_float = rounded(ellipse(4, -16, 72, 17), 6)
    return _swimmer(faces_right, 0.52, BUTTER, (ring_float, CORAL), (ring_float & columns(16, -40, 4, 48), CREAM))
