"""Bare bodies of every age, in their underwear. Skin is drawn white, and gets its colour in play."""

from kit import *

from ._bodies import PEOPLE, at_depth, chin_shadow, limbs_called, pelvis, trunk
from ._limbs import ARM_POSES, LEG_POSES, LIMB_RIM, at_ankle, bare_arm, leg

FOOT = blob((-11, -17), (2, -20), (12, -14), (23, -11), (25, -4), (18, -1), (-8, -1), (-14, -6))


@drawing(name="{}-torso", variants=PEOPLE)
def torso(body):
    # Smaller than any clothes, so that no fringe of it shows around them.
    shape = (trunk(body, body.hip - 3) | pelvis(body) & above(body.hip + 8)).buffer(-2.5)
    yield typed("Skin", solid(shape, TINTABLE))
    yield solid(shape - ellipse(6, body.neck + 4, body.chest * 0.6, 22), CREAM, (below(body.hip - 17), SKY))
    yield chin_shadow(body, shape)


@drawing(name="{}", variants=limbs_called("arm"), frames=ARM_POSES)
def arms(limb, frame):
    return bare_arm(*limb, frame)


@drawing(name="{}", variants=limbs_called("leg"), frames=LEG_POSES)
def legs(limb, frame):
    body, side = limb
    shape = leg(body, side, frame)
    whole = (shape.shape() | at_ankle(body, side, frame, FOOT)).buffer(3).buffer(-3)
    yield typed("Skin", solid(whole, at_depth(TINTABLE, side), rim=LIMB_RIM))
    yield solid(shape.tube(0.2, ease=0.8), at_depth(SKY, side), rim=LIMB_RIM)
