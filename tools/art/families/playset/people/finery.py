"""Small things worn over everything else: on brows, nose and chest, and round arms and legs."""

import math

from kit import *

from ._bodies import PEOPLE, at_depth, limbs_called
from ._head import *
from ._limbs import *
from ._outfit import FRONT

BETWEEN_EYES = sum(x for _, x in EYES) / 2
_GOLD = "#F7C548"
_FACE_PAINT = "#9B6BC9"  # It shows on every skin.


# On the face

@drawing
def brow_gems():
    yield [solid(circle(BETWEEN_EYES + x, y, radius), colour, rim=(-1, -1.5))
           for x, y, radius, colour in ((0, -72, 6, CORAL), (-12, -78, 3.6, _GOLD), (12, -78, 3.6, _GOLD), (0, -60, 3.2, _GOLD))]


@drawing
def brow_stars():
    """Painted beside both eyes."""
    yield flat(union(*(star(x, -67, 8.5) for x in (-47, 62))), _FACE_PAINT)
    yield flat(dots(3, (-58, -55), (-55, -79), (66, -52)), SEA)


@drawing
def brow_ring():
    yield solid(ring(53, -73, 7, 3.6), _GOLD, rim=(-0.8, -1.2)), solid(circle(53, -66, 3.4), SEA, rim=(-0.6, -1))


@drawing
def nose_ring():
    x, y = NOSE
    yield solid(ring(x + 5, y + 7, 6.5, 3.4) & below(y + 3), _GOLD, rim=(-0.8, -1.2))


@drawing
def nose_sun_cream():
    """A thick stripe from cheek to cheek."""
    x, y = NOSE
    yield solid(taper(9, 11, (x - 21, y), (x, y - 5), (x + 20, y + 1)), CHINA, (right_of(x + 9), SKY), (left_of(x - 9), ROSE), rim=(-1, -2))


@drawing
def nose_whiskers():
    """A kitten's face, painted on."""
    x, y = NOSE
    yield flat(polygon((x - 9, y - 6), (x + 9, y - 6), (x, y + 5), radius=3), _FACE_PAINT)
    for side, cheek in ((-1, x - 41), (1, x + 31)):
        yield flat(union(*(line(3.4, (cheek, y + 7 + rise * 0.4), (cheek + side * 19, y + 7 + rise)) for rise in (-8, 1, 10))), _FACE_PAINT)


# On the chest, which is turned a little to the right

@drawing(name="{}-bow-tie", variants=PEOPLE)
def bow_tie(body):
    x, y, size = FRONT, body.neck + 21, 1 if body is not PEOPLE["baby"] else 0.82
    wing = polygon((0, -4), (22, -13), (22, 13), (0, 4), radius=3)
    bow = moved(scaled(wing | scaled(wing, -1, 1), size), x, y)
    yield solid(bow, CORAL, (dots(2.6, *((x + dx * size, y + dy * size) for dx, dy in ((-16, -5), (-13, 5), (13, -5), (16, 5)))), CHINA), rim=(-1.5, -2.5))
    yield solid(ellipse(x, y, 6 * size, 7 * size), CORAL, rim=(-1, -2))


@drawing(name="{}-star-badge", variants=PEOPLE)
def star_badge(body):
    x, y = FRONT + body.chest * 0.45, body.level(0.38)
    yield solid(star(x, y, 15), _GOLD, rim=(-1.5, -2.5)), flat(circle(x, y, 4.4), CORAL)


@drawing(name="{}-flower-chain", variants=PEOPLE)
def flower_chain(body):
    """It hangs round the neck."""
    drop = (body.hip - body.neck) * 0.42
    width = body.chest * 0.52
    for step, colour in zip(range(9), (ROSE, AMBER, CHINA) * 3):
        across = step / 4 - 1
        x, y = FRONT + width * across, body.neck + 12 + drop * (1 - across * across)
        yield solid(blossom(x, y, 8), colour, rim=(-1, -1.5)), flat(circle(x, y, 2.5), ORANGE)


# Round the limbs, over sleeves and trousers

def _on_arm(name):
    return drawing(name="{}", variants=limbs_called(name), frames=ARM_POSES)


def _on_leg(name):
    return drawing(name="{}", variants=limbs_called(name), frames=LEG_POSES)


def _around(limb, start, end, ease):
    return (limb.shape(ease) & limb.band(start, end).buffer(6, cap_style=2)).buffer(-2.5).buffer(2.5)


@_on_arm("water-wings")
def water_wings(which, pose):
    body, side = which
    limb = arm(body, side, pose)
    blown_up = substring(limb.path, 0.3, 0.38, normalized=True).buffer(limb.width(0.3) / 2 + 7)
    yield solid(blown_up, arm_colour(ORANGE, side, pose), (limb.band(0.3, 0.38), arm_colour(BUTTER, side, pose)), rim=LIMB_RIM)


@_on_arm("bead-bracelet")
def bead_bracelet(which, pose):
    body, side = which
    limb = arm(body, side, pose)
    band = limb.shape(7) & limb.band(limb.last(10), limb.last(2))
    (x, y), half = band.centroid.coords[0], limb.width(0.9) / 2 + 1
    (x0, y0), (x1, y1) = limb.point(0.88), limb.point(0.98)
    length = math.hypot(x1 - x0, y1 - y0)
    across = (-(y1 - y0) / length, (x1 - x0) / length)
    for part, colour in ((-1, CORAL), (-0.34, BUTTER), (0.34, SEA), (1, ROSE)):
        yield solid(circle(x + across[0] * half * part, y + across[1] * half * part, 5), arm_colour(colour, side, pose), rim=(-0.8, -1.5))


@_on_arm("star-watch")
def star_watch(which, pose):
    body, side = which
    limb = arm(body, side, pose)
    band = limb.shape(7) & limb.band(limb.last(13), limb.last(3))
    x, y = band.centroid.coords[0]
    yield solid(band, arm_colour(PLUM, side, pose), rim=(-1, -2))
    yield solid(circle(x, y, 9.5), arm_colour(_GOLD, side, pose), rim=(-1, -2)), flat(star(x, y, 6), arm_colour(CHINA, side, pose))


@_on_leg("knee-pads")
def knee_pads(which, pose):
    body, side = which
    limb = leg(body, side, pose)
    place = 0.5 if pose == STANDING else below_knee(body, side, pose)
    x, y = limb.point(place)
    size = body.leg_width / 35
    yield solid(_around(limb, place - 0.03, place + 0.03, 7), at_depth(SLATE, side), rim=(-1, -2))
    yield solid(ellipse(x + 3, y, 15 * size, 17 * size), at_depth(SEA, side), rim=(-2, -3)), flat(star(x + 4, y - 1, 8 * size), at_depth(BUTTER, side))


@_on_leg("leg-warmers")
def leg_warmers(which, pose):
    body, side = which
    limb, knee = leg(body, side, pose), below_knee(body, side, pose)
    start, end = knee + (1 - knee) * 0.3, limb.last(4)
    shape = _around(limb, start, end, 11)
    step = (end - start) / 4
    stripes = union(*(limb.band(start + step * index, start + step * (index + 0.55)) for index in (0.6, 1.75, 2.9)))
    yield solid(shape, at_depth(ROSE, side), (stripes, at_depth(CHINA, side)), rim=LIMB_RIM)


@_on_leg("ankle-bells")
def ankle_bells(which, pose):
    body, side = which
    limb = leg(body, side, pose)
    band = limb.shape(9) & limb.band(limb.last(13), limb.last(6))
    x, y = band.centroid.coords[0]
    half = limb.width(0.95) / 2
    yield solid(band, at_depth(CORAL, side), rim=(-1, -1.5))
    for part in (-0.9, 0, 0.9):
        yield solid(circle(x + half * part, y + 6, 5.4), at_depth(_GOLD, side), rim=(-1, -1.8))
