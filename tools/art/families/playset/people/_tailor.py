"""Cuts an outfit to each body in each pose: a shirt, two sleeves, and two legs with their shoes."""

from functools import partial, wraps

from kit import *

from ._bodies import BABY, CAST_SHADE, KID, LEFT, RIGHT, SIDES, WALKERS, at_depth, chin_shadow, pelvis, trunk
from ._limbs import *
from ._outfit import *

TUCKED_IN = 2  # The shirt's third pose: under a blanket, without its skirt.
FOLDED, HELD, ON_A_HANGER = range(3)

SHOE = blob((-15, -21), (-2, -25), (11, -21), (24, -18), (31, -9), (27, -0.5), (6, 0.5), (-13, -0.5), (-18, -9))
BLADE_HEIGHT = 10  # The game lifts a skater by as much.


def outfit(*, for_babies=False, **design):
    """Marks a function that paints a Shirt as a set of clothes. Prints NAME, the thing, and NAME-AGE-PIECE for its wearers."""
    style = Outfit(**design)

    def print_pieces(paint):
        def piece(name, frames, draw, *given):
            drawing(wraps(paint)(partial(draw, *given)), name=paint.__name__.replace("_", "-") + name, frames=frames)

        piece("", 3, _as_a_thing, style, BABY if for_babies else KID, paint)
        for age, body in ({"baby": BABY} if for_babies else WALKERS).items():
            piece(f"-{age}-shirt", 3 if style.skirt else 2, _shirt, style, body, paint)
            if style.back:
                piece(f"-{age}-back", LEG_POSES, style.back, body)
            for word, side in SIDES.items():
                piece(f"-{age}-sleeve-{word}", ARM_POSES if side == LEFT else ON_THE_LAP, _sleeve, style, body, side)
                if style.sleeve_length > SHORT:
                    piece(f"-{age}-sleeve-{word}-rolled", None, _rolled_sleeve, style, body, side)
                if style.skirt < TO_THE_FLOOR:
                    piece(f"-{age}-leg-{word}", LEG_POSES, _leg, style, body, side)
                if style.trousers:
                    piece(f"-{age}-leg-{word}-rolled", LEG_POSES, _shorts, style, body, side)
        return paint

    return print_pieces


def _shirt(style, body, paint, pose):
    hem = body.hip * (1 - style.skirt) if style.skirt else body.hip - (1 if pose == STANDING else 8)
    if not style.skirt:
        shape, patterns = trunk(body, hem), []
        if pose == STANDING:
            yield flat(pelvis(body), style.trousers)
    elif pose == STANDING:
        shape = trunk(body, hem, style.flare)
        edge = shape - moved(shape, 0, -13) & below(hem - 22)
        patterns = [(edge, style.trim)] if style.trim else []
        yield _frills(style, shape, *shape.bounds[::2])
    else:
        shape, patterns = trunk(body, body.hip - 13, -2), []
        if pose == SITTING:
            yield _lap(style, body)
    yield paint(Shirt(body, shape, style.top, hem))
    for pattern, colour in patterns:
        yield clipped(pattern, solid(shape, colour, rim=(-4, -5)))
    yield chin_shadow(body, shape)


def _lap(style, body):
    """A coat ends on the thighs, a dress lies over both knees, and a gown falls from them to the feet."""
    radius = body.leg_width / 2 + 5
    rump = circle(-body.waist + radius - 3, body.hip - 2, radius + 1)
    if style.trousers and not style.frills:
        x, y = knee_of(body, LEFT)
        hem = ellipse(x - 20, y - 3, 18, radius + 5, 22)
        shape = (rump | hem).convex_hull
        trim = [(shape - moved(shape, -9, -4) & right_of(x - 34), style.trim)] if style.trim else []
        yield _cloth(shape, style.top, LEFT, trim)
        return

    for side in (RIGHT, LEFT):
        x, y = knee_of(body, side)
        drop = radius + (-body.hip * 0.66 if style.skirt >= TO_THE_FLOOR else 1)
        knee = circle(x - 1, y, radius)
        fall = pillow(x - 34 - drop * 0.2, y + drop - 16, x + radius + drop * 0.14, y + drop, radius=7)
        shape = ((rump | knee).convex_hull | (knee | fall).convex_hull).buffer(14).buffer(-14)
        yield _frills(style, shape, fall.bounds[0] if drop > 40 or side == RIGHT else -body.waist + 8, shape.bounds[2], side)
        yield _cloth(shape, style.skirt_colour or style.top, side, style.on_lap(Lap(body, shape)) if style.on_lap else [])


def _frills(style, skirt, left, right, side=LEFT):
    if not style.frills:
        return []
    count = max(round((right - left) / 22), 2)
    places = (left + 9 + (right - left - 18) * index / (count - 1) for index in range(count))
    return solid(dots(12, *((x, (skirt & columns(1, x)).bounds[3] - 2) for x in places)), at_depth(style.frills, side),
                 rim=(-1, -4))


def _sleeve(style, body, side, pose):
    limb, end = arm(body, side, pose), style.sleeve_length
    if end <= SHORT:  # It ends above the elbow, however the arm is bent.
        limb = arm(body, side, HANGING)
    patterns = []
    if style.hoops:
        places = (0.2, 0.46, 0.72) if pose == HANGING else (0.2, 0.74)  # None in a bent elbow.
        patterns.append((union(*(limb.band(place, place + 1 - limb.last(8)) for place in places)), style.hoops))
    if style.cuffs:
        patterns.append((limb.band(end - 1 + limb.last(8), 1), style.cuffs))
    shape = limb.tube(end, ease=(4 if end == LONG else 6) + style.puffy)
    if pose in (HUGGING, ON_THE_LAP) and end == LONG:
        # A rim of shade, or the sleeve would be lost against a shirt of its colour.
        inwards = left_of(-8) if side == RIGHT else right_of(8)
        yield flat(limb.tube(0.9, ease=10 + style.puffy) & inwards & below(12), CAST_SHADE, 0.16)
    yield _cloth(shape, style.sleeves or style.top, side if pose == HANGING else LEFT, patterns)
    if style.on_limb and end == LONG:
        yield style.on_limb(limb)


def _rolled_sleeve(style, body, side):
    """For an arm that wants to be seen."""
    limb = arm(body, side, HANGING)
    colour = style.sleeves or style.top
    return _cloth(limb.tube(SHORT, ease=6), colour, side,
                  [(limb.band(SHORT - 1 + limb.last(9), 1), style.cuffs or light(colour))])


def _leg(style, body, side, pose):
    limb = leg(body, side, pose)
    if style.socks:
        yield _cloth(limb.shape(1.5) & limb.band(max(limb.last(style.sock_height), 0), 1), style.socks, side)
    if style.shorts:
        yield _shorts(style, body, side, pose)
    elif style.trousers:
        yield _cloth(limb.shape(3 + style.puffy) - at_ankle(body, side, pose, below(0)), style.trousers, side)
        if style.on_limb:
            yield style.on_limb(limb)
    yield _shoe(style, body, side, pose, limb)


def _shorts(style, body, side, pose):
    return _cloth(leg(body, side, pose).tube(below_knee(body, side, pose), ease=7), style.trousers, side)


def _shoe(style, body, side, pose, limb):
    shape, sole = (at_ankle(body, side, pose, part) for part in (SHOE, SHOE.buffer(2) & below(-5.5)))
    if style.boots:
        shape = rounded(shape | limb.shape(7 + style.puffy) & limb.band(limb.last(-body.hip * 0.24), 1), 3)
    if style.skates:
        y = BLADE_HEIGHT / body.foot - 2.5
        blade = line(5, (-19, y), (10, y), (30, y), (36, y - 6)) | line(5, (-8, -2), (-8, y)) | line(5, (19, -2), (19, y))
        yield flat(at_ankle(body, side, pose, blade), at_depth(shade(STEEL, 0.5), side))
    yield solid(shape, at_depth(style.shoes, side), (sole, at_depth(light(style.shoes, 0.75), side)), rim=(-2.5, -2))


def _cloth(shape, colour, side, patterns=()):
    return solid(shape, at_depth(colour, side), *((mark, at_depth(ink, side)) for mark, ink in patterns), rim=LIMB_RIM)


def _as_a_thing(style, body, paint, pose):
    if pose == FOLDED:
        return scaled(_folded(style, body, paint), 1 if body == KID else 0.8)  # Or babies' would look as if they fitted anybody.
    size = 0.74 if body == KID else 0.9
    hanger = [flat(line(4.5, (0, -52), (0, -60), (8, -66), (3, -74), (-6, -71)), SLATE),
              solid(line(9, (-32, -38), (0, -53), (32, -38)), OAK, rim=(-1, -2))]
    unfolded = _unfolded(style, body, paint, spread=38 if pose == HELD else 14)
    return [hanger if pose == ON_A_HANGER else [], moved(scaled(moved(unfolded, 0, -body.neck), size), 0, -50)]


def _unfolded(style, body, paint, spread):
    """The outfit with nobody in it."""
    if style.back:
        yield style.back(body, STANDING)
    for side in (RIGHT, LEFT):
        if style.trousers:
            limb = leg(body, side, STANDING)
            trouser_leg = _cloth(limb.tube(0.48 if style.shorts else 0.86, ease=4), style.trousers, side)
            whole = _leg(style, body, side, STANDING) if style.skates else trouser_leg
            yield moved(turned(whole, -side * 4), side * body.hip_x, body.hip)
        yield moved(turned(_sleeve(style, body, side, HANGING), -side * spread), side * (body.chest - 6), body.neck + 24)
    yield _shirt(style, body, paint, STANDING)
    yield flat(ellipse(FRONT - 4, body.neck + 4, 15, 6), shade(style.top, 1.8))


def _folded(style, body, paint):
    """The top lies on its trousers or its skirt, with the chest showing and the sleeves folded short."""
    chest = polygon((-13, -62), (13, -62), (30, -55), (29, -8), (-29, -8), (-30, -55), radius=6)
    under = style.trousers or style.skirt_colour or shade(style.top, 0.5)
    yield solid(slab(40, -17, 0, radius=8), under, (rows(3, -8) & right_of(-30), shade(under)), rim=(-2, -4))
    for side in (RIGHT, LEFT):
        sleeve = polygon((side * 20, -60), (side * 36, -52), (side * 48, -32), (side * 33, -23), (side * 20, -36), radius=4)
        cuff = [(sleeve - moved(sleeve, -side * 3.6, -6) & below(-38), style.cuffs)] if style.cuffs else []
        yield solid(sleeve, shade(style.sleeves or style.top, 0.3), *((shape, shade(ink, 0.3)) for shape, ink in cuff),
                    rim=(-1, -2))
    yield solid(chest, style.top, rim=(-2, -4))
    painted = paint(Shirt(body, slab(56, body.neck, body.neck + 120), style.top, body.neck + 120))
    size = 0.6 if body == KID else 0.85
    yield clipped(chest & moved(chest, -2, -4), moved(scaled(moved(painted, -FRONT, -body.neck), size), 0, -66))
    yield flat(ellipse(0, -62, 11, 6.5) & chest, shade(style.top, 1.8))
