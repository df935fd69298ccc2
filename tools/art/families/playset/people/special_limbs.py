"""Arms and legs that are made, mended or painted. Sleeves and trouser legs are rolled up over them."""

import math

from kit import *

from ._bodies import at_depth, limbs_called
from ._limbs import *
from ._tailor import SHOE

PLASTER = CHINA


def stretch(limb, start, end=1, ease=0):
    return (limb.shape(ease) & limb.band(start, end)).buffer(-3).buffer(3)


def special_arm(name):
    return drawing(name="{}", variants=limbs_called(f"{name}-arm"), frames=ARM_POSES)


def special_leg(name):
    return drawing(name="{}", variants=limbs_called(f"{name}-leg"), frames=LEG_POSES)


def skin(shape, colour):
    return typed("Skin", solid(shape, colour, rim=LIMB_RIM))


@special_arm("bionic")
def bionic_arm(which, pose):
    body, side = which
    limb, (fingers, creases) = arm(body, side, pose), hand(body, side, pose)
    steel, shell = (arm_colour(colour, side, pose) for colour in (STEEL, ORANGE))
    yield skin(limb.shape(end=0.5), arm_colour(TINTABLE, side, pose))
    yield solid(fingers | stretch(limb, 0.8, ease=-6), steel, rim=(-2, -3)), flat(creases & fingers, SLATE)
    yield solid(stretch(limb, 0.46, 0.93, ease=2), shell, rim=LIMB_RIM)
    yield flat(circle(*limb.point(0.62), 5.5), BUTTER)


@special_arm("plaster")
def plaster_arm(which, pose):
    body, side = which
    limb = arm(body, side, pose)
    yield bare_arm(body, side, pose)
    yield solid(stretch(limb, 0.48, ease=8), arm_colour(PLASTER, side, pose), rim=LIMB_RIM)
    yield flat(heart(*limb.point(0.78), 7), CORAL)


@special_arm("painted")
def painted_arm(which, pose):
    body, side = which
    limb = arm(body, side, pose)
    yield bare_arm(body, side, pose)
    yield typed("Tattoo", flat(star(*limb.point(0.52), 7), PLUM), flat(blossom(*limb.point(0.7), 6), ROSE))
    for place, colour in ((limb.last(14), BUTTER), (limb.last(7), SEA)):
        yield flat(limb.shape(4) & limb.band(place, place + 1 - limb.last(6)), colour)


def spots(limb, start):
    (x, y), (next_x, next_y) = limb.point(start), limb.point(start + 0.14)
    return (circle(x - 4, y, 4.5) | circle(next_x + 4, next_y, 3.5)) & limb.shape()


@special_arm("monster")
def monster_arm(which, pose):
    body, side = which
    limb, (fist, creases), colour = arm(body, side, pose), hand(body, side, pose), arm_colour(TINTABLE, side, pose)

    # The claws grow where the fingers point.
    middle, tips = fist.centroid, creases.centroid
    reach = math.dist((middle.x, middle.y), (tips.x, tips.y))
    ahead = ((tips.x - middle.x) / reach, (tips.y - middle.y) / reach)
    size = body.arm_width / 27

    def place(forward, aside):
        return (middle.x + (ahead[0] * forward - ahead[1] * aside) * size, middle.y + (ahead[1] * forward + ahead[0] * aside) * size)

    yield solid(union(*(leaf(place(12, aside), place(27, aside * 1.25), 9 * size) for aside in (-10, 0, 10))),
                arm_colour(CREAM, side, pose), rim=(-1.5, -1.5))
    paw = rounded(fist.buffer(4 * size) | limb.shape(3), 3)
    yield typed("Skin", solid(paw, colour, rim=LIMB_RIM), flat(spots(limb, 0.6), shade(colour, 1.3)))


def thigh(body, side, pose, end):
    return skin(leg(body, side, pose).shape(end=end), at_depth(TINTABLE, side))


@special_leg("bionic")
def bionic_leg(which, pose):
    body, side = which
    limb, knee = leg(body, side, pose), below_knee(body, side, pose)
    yield solid(stretch(limb, knee, ease=-15), at_depth(STEEL, side), rim=(-2, -2))
    yield thigh(body, side, pose, knee)
    yield solid(stretch(limb, knee - 0.05, knee + (1 - knee) * 0.5, ease=2), at_depth(PLUM, side), rim=LIMB_RIM)
    yield flat(circle(*limb.point(knee + (1 - knee) * 0.26), 5), BUTTER)
    sole = at_ankle(body, side, pose, SHOE.buffer(2) & below(-5.5))
    yield solid(at_ankle(body, side, pose, SHOE), at_depth(SEA, side), (sole, at_depth(CREAM, side)), rim=(-2.5, -2))


@special_leg("blade")
def blade_leg(which, pose):
    body, side = which
    limb, knee = leg(body, side, pose), below_knee(body, side, pose)
    socket_end = knee + (1 - knee) * 0.4
    (x, y), (foot_x, foot_y) = limb.point(socket_end), limb.point(1)
    floor = foot_y + 15 * body.foot - 5
    yield solid(line(10, (x, y - 6), (foot_x - 15, (y + floor) / 2 + 4), (foot_x - 2, floor - 2), (foot_x + 26, floor)),
                at_depth(SLATE, side), (right_of(foot_x + 6) & below(floor - 9), at_depth(CORAL, side)), rim=(-1.5, -2))
    yield thigh(body, side, pose, knee)
    yield solid(limb.shape(2, end=socket_end - 0.06) & limb.band(knee - 0.05, 1), at_depth(CORAL, side), rim=LIMB_RIM)


@special_leg("plaster")
def plaster_leg(which, pose):
    body, side = which
    limb, knee = leg(body, side, pose), below_knee(body, side, pose)
    yield thigh(body, side, pose, 0.8)
    yield skin(at_ankle(body, side, pose, dots(6, (29, -7), (26, -13))), at_depth(TINTABLE, side))
    cast = rounded(stretch(limb, knee + (1 - knee) * 0.22, ease=7) | at_ankle(body, side, pose, SHOE & left_of(25)), 3)
    yield solid(cast, at_depth(PLASTER, side), rim=LIMB_RIM)
    yield flat(star(*limb.point(knee + (1 - knee) * 0.7), 7.5), SKY)


@special_leg("monster")
def monster_leg(which, pose):
    body, side = which
    limb, colour = leg(body, side, pose), at_depth(TINTABLE, side)
    paw = at_ankle(body, side, pose, ellipse(7, -12, 25, 12.5))
    yield typed("Skin", solid(rounded(limb.shape() | paw, 3), colour, rim=LIMB_RIM), flat(spots(limb, 0.76), shade(colour, 1.3)))
    claws = union(*(leaf((x - 4, -9), (x + 6, -0.5), 8) for x in (8, 19, 29)))
    yield solid(at_ankle(body, side, pose, claws), at_depth(CREAM, side), rim=(-1.5, -1.5))
