"""What stands beside each age in the palette. The pivot is at the foot."""

from kit import *


@drawing
def sign_rattle():
    rattle = [solid(ring(0, -12, 10, 7) | line(8, (0, -22), (0, -50)), SKY), solid(circle(0, -62, 22), ROSE, (rows(10, -62), CREAM))]
    return turned(rattle, 12)


@drawing
def sign_ball():
    return solid(circle(0, -32, 32), CORAL, (star(0, -33, 17), CREAM))


@drawing
def sign_case():
    yield solid(ring(0, -56, 13, 7), COCOA), solid(slab(38, -56, 0, 9), OAK, (above(-32), WALNUT)), solid(slab(7, -39, -24, 3), BUTTER)


@drawing
def sign_stick():
    yield solid(line(12, (14, -8), (14, -116)) | ring(-6, -116, 20, 12) & above(-116) | line(12, (-26, -116), (-26, -108)), WALNUT)
    yield solid(pillow(5, -14, 23, 0, 4), PLUM)
