"""Beards. The back piece lies on the face under the mouth, the moustache over it."""

from kit import *

from ._hairdresser import soft, strokes
from ._head import HEAD, MOUTH

CHEEKS_AND_UP = blob((-66, -64), (-59, -34), (-40, -15), (-14, -20), (13, -24), (40, -20), (58, -17), (68, -36), (72, -66),
                     (60, -200), (-60, -200)) | above(-54)
AROUND_MOUTH = ellipse(MOUTH[0], MOUTH[1] + 1, 25, 15)


def whiskers(shape, strands=None):
    return typed("Hair", solid(shape, TINTABLE, rim=(-2, -4)), [flat(strands, shade(TINTABLE))] if strands else [])


@drawing
def beard_full():
    return whiskers(soft((HEAD.buffer(2) | ellipse(10, -8, 48, 32)) - CHEEKS_AND_UP - AROUND_MOUTH, 1.5))


@drawing
def beard_woolly():
    wool = dots(17, (-50, -14), (-26, -2), (-8, 18), (10, 30), (22, 16), (38, -2), (58, -14)) | ellipse(8, 0, 30, 26)
    return whiskers(soft((HEAD.buffer(2) | wool) - CHEEKS_AND_UP - AROUND_MOUTH, 1.5),
                    strokes(((0, 20), (8, 27), (18, 22))))


@drawing
def beard_goatee():
    return whiskers(blob((-3, 4), (12, 4), (28, 3), (24, 17), (12, 23), (1, 17)))


@drawing
def beard_stubble():
    return typed("Hair", flat(soft(HEAD - CHEEKS_AND_UP, 2), TINTABLE, 0.2))


@drawing
def beard_moustache():
    half = blob((0, -12), (12, -14), (23, -8), (32, -9), (27, 1), (13, 1), (1, -4))
    return whiskers(moved(soft(pair(half), 1.5), MOUTH[0] + 1, MOUTH[1] - 2))
