"""Creatures from the pond: a pear of a body without a neck. Their fur is skin, and takes any colour."""

from kit import *

from ._bodies import SIDES, Body
from ._hairdresser import haircut
from ._limbs import ARM_POSES, bare_arm

CREATURE = Body(-112, -36, 29, 70, 80, 0, arm=44, grip=(36, 28), hug=(36, 20), arm_width=27, leg_width=0, knee=0)
NECK = (4, CREATURE.neck)
PEAR = blob((4, -236), (54, -221), (77, -176), (78, -124), (84, -70), (66, -27), (4, -15), (-60, -27), (-80, -70), (-73, -124),
            (-70, -176), (-47, -221))
PAW = blob((-16, 14), (2, 8), (20, 14), (30, 27), (23, 36), (-13, 36), (-21, 27))
MARKINGS = shade(TINTABLE)
INNER_EAR = "#F2A7A0"


def fur(shape, colour=TINTABLE, *patterns, rim=None):
    return typed("Skin", solid(shape, colour, *patterns, rim=rim))


def pear():
    return fur(PEAR, rim=(-5, -10))


@drawing
def head_creature():
    # Head and body are cut from one picture, and overlap widely, so that no seam shows when the head tilts.
    return moved(clipped(above(-124) | circle(*NECK, 30), pear()), -NECK[0], -NECK[1])


@drawing
def creature_torso():
    yield clipped(below(-118) | ellipse(2, -118, 76.5, 62) | right_of(0) & below(-140), pear())
    yield flat(ellipse(12, -60, 42, 33), CREAM, 0.8)
    for reach, y in ((16, -74), (23, -61), (16, -47)):
        yield flat(line(3.8, (12 - reach, y), (12, y + 4), (12 + reach, y)), CREAM)


@drawing
def creature_tail():
    tail = taper(36, 17, (-50, -46), (-100, -42), (-124, -82), (-108, -116), (-90, -104))
    stripes = union(*(ellipse(x, y, 7.5, 28, turn) for x, y, turn in ((-90, -42, 8), (-116, -62, 58), (-124, -96, 100))))
    return fur(tail, TINTABLE, (stripes, MARKINGS))


@drawing
def creature_wings():
    for side in SIDES.values():
        wing = rounded(ellipse(side * 108, -140, 50, 33, -side * 38) | ellipse(side * 100, -84, 36, 23, side * 22), 3)
        yield solid(wing, light(PINK, 0.5), (dots(11, (side * 122, -152)) | circle(side * 114, -80, 7), BUTTER))


@drawing(name="creature-arm", variants=SIDES, frames=ARM_POSES)
def arms(side, frame):
    return bare_arm(CREATURE, side, frame, tone=shade(TINTABLE, 0.28))  # Shaded, or the arm could not be told from the body.


@drawing(name="creature-leg", variants=SIDES, frames=2)
def legs(side, frame):
    """They are all paw, and turn about a hip inside the body. Sitting shows their soles."""
    colour = shade(TINTABLE, 0.4)
    if frame == 0:
        toes = line(3, (10, 27), (11, 34)) | line(3, (19, 25), (21, 33))
        return fur(PAW, colour), typed("Skin", flat(toes, shade(colour, 1.3)))
    sole = [fur(ellipse(0, 0, 21, 26), colour), flat(ellipse(0, 7, 10, 9) | dots(4.2, (-10, -9), (0, -14), (10, -9)), INNER_EAR)]
    return moved(turned(sole, side * 20), side * 20 + 6, 0)


@drawing
def ears_leaf():
    ear = blob((0, 6), (-20, -26), (-17, -66), (4, -92), (23, -60), (19, -18))
    for side, colour in ((-1, TINTABLE), (1, behind(TINTABLE))):
        placed = moved(turned(scaled(ear, -side, 1), side * 44), side * 50, -88)
        yield fur(placed, colour)
        yield flat(placed.buffer(-10).buffer(1), INNER_EAR)


@drawing
def ears_mouse():
    for x, colour in ((-56, TINTABLE), (58, behind(TINTABLE))):
        yield fur(circle(x, -108, 28), colour)
        yield flat(circle(x, -109, 16), INNER_EAR)


def lantern(x, y, radius):
    glint = circle(x - radius / 3, y - radius / 3, radius * 0.28)
    return typed("Glow", solid(circle(x, y, radius), LAMPLIGHT), flat(glint, BULB))


@haircut(hides=True)
def hair_lantern():
    stalk = line(6.5, (0, -118), (0, -146), (18, -162)) | leaf((0, -132), (-24, -146), 14)
    yield typed("Hair", solid(stalk, TINTABLE, rim=(-1.5, -2)))
    yield lantern(26, -166, 15)


@haircut(hides=True)
def hair_feelers():
    for side in SIDES.values():
        yield typed("Hair", flat(line(5.5, (side * 12, -118), (side * 15, -142), (side * 28, -158)), TINTABLE))
        yield lantern(side * 31, -161, 9.5)
