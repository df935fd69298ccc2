"""Bare bodies of every age, in their underwear. Skin is drawn white, and gets its colour in play."""

from kit import *

from ._bodies import PEOPLE, SIDES, chin_shadow, pelvis, trunk
from ._limbs import bare_arm, bare_leg

FOOT = blob((-11, -17), (2, -20), (12, -14), (23, -11), (25, -4), (18, -1), (-8, -1), (-14, -6))


def limbs(limb):
    return {f"{age}-{limb}-{word}": (body, side) for age, body in PEOPLE.items() for word, side in SIDES.items()}


@drawing(name="{}-torso", variants=PEOPLE)
def torso(body):
    # Smaller than any clothes, so that no fringe of it shows around them.
    shape = (trunk(body, body.hip - 3) | pelvis(body) & above(body.hip + 8)).buffer(-2.5)
    yield typed("Skin", solid(shape, TINTABLE))
    yield solid(shape & below(body.level(0.24)) - ellipse(6, body.level(0.2), body.chest * 0.55, 12), CREAM, (below(body.hip - 14), SKY))
    yield chin_shadow(body, shape)


@drawing(name="{}", variants=limbs("arm"), frames=2)
def arms(limb, frame):
    return bare_arm(*limb, frame)


@drawing(name="{}", variants=limbs("leg"), frames=2)
def legs(limb, frame):
    return bare_leg(*limb, frame, FOOT)
