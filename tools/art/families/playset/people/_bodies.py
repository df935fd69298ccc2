"""The builds, and the shapes that skin and clothes are both cut from. The templates in ages.quarn have the same pivots."""

from dataclasses import dataclass

from kit import *

LEFT, RIGHT = -1, 1  # The viewer's. The left limbs are the near ones.
SIDES = {"left": LEFT, "right": RIGHT}
CAST_SHADE = "#7B3F78"  # Laid thinly over whatever colour is below.


@dataclass(frozen=True)
class Body:
    """Heights are y values from the soles; widths of the trunk are half widths."""

    neck: float
    hip: float
    hip_x: float
    chest: float
    waist: float
    belly: float
    arm: float  # From the shoulder to the wrist.
    grip: tuple  # The fist that holds something out: outwards and down from the shoulder.
    hug: tuple  # The fist before the chest: inwards and down from the shoulder.
    arm_width: float
    leg_width: float
    knee: float  # The x of the near knee when sitting.
    foot: float = 1

    @property
    def middle(self):
        return self.level(0.55)

    def level(self, part):
        """The y that lies a part of the way from the neck down to the hip."""
        return self.neck + (self.hip - self.neck) * part


BABY = Body(-96, -40, 18, 31, 39, 2, arm=38, grip=(32, 24), hug=(27, 18), arm_width=24, leg_width=29, knee=24, foot=0.8)
KID = Body(-188, -84, 18, 34, 39, 1, arm=72, grip=(44, 42), hug=(41, 42), arm_width=25, leg_width=30, knee=44, foot=0.92)
ADULT = Body(-280, -132, 21, 41, 45, 2, arm=108, grip=(56, 62), hug=(50, 60), arm_width=29, leg_width=35, knee=54)
OLD = Body(-254, -114, 23, 43, 51, 11, arm=98, grip=(54, 56), hug=(50, 54), arm_width=29, leg_width=35, knee=60)

WALKERS = {"kid": KID, "adult": ADULT, "old": OLD}
PEOPLE = {"baby": BABY, **WALKERS}


def limbs_called(name):
    """The variants of a limb: one for each age and side."""
    return {f"{age}-{name}-{word}": (body, side) for age, body in PEOPLE.items() for word, side in SIDES.items()}


def at_depth(colour, side):
    return colour if side == LEFT else shade(colour, 0.42)


def trunk(body, hem, flare=0):
    """From under the chin down to the hem."""
    foot = body.waist + flare
    left, right = body.chest * 1.05 + body.belly * 0.3 + flare * 0.1, body.chest * 1.08 + body.belly + flare * 0.1
    return blob((-body.chest * 0.4, body.neck - 2), (-body.chest * 0.95, body.neck + 17), (-left, body.middle),
                (-foot, hem - 11), (-foot * 0.62, hem + 1), (foot * 0.62, hem + 1), (foot + body.belly * 0.4, hem - 11),
                (right, body.middle), (body.chest * 0.95, body.neck + 17), (body.chest * 0.4, body.neck - 2))


def pelvis(body):
    """Covers the tops of both legs, however they swing."""
    half_width = body.hip_x + body.leg_width / 2 + 2
    return slab(half_width, body.hip - 26, body.hip + 15, radius=17, bulge=2)


def chin_shadow(body, shape):
    return flat(shape & ellipse(6, body.neck + 3, 50, 16), CAST_SHADE, 0.2)
