"""The shelf of characters: its button, its little street, the sign, and the figures of those who wait further along."""

from kit import *

from ..kit._tiles import WINDOW_LIGHT, every, strip

TILE = 1440
TOP = -464  # The shelf's upper edge, counted from the line on which people stand.
BOTTOM = 90
FAR_EDGE = -62  # Of the pavement.

AIR = "#E3F3F2"
FIGURE = "#BCABD2"


def _tile(*picture):
    """A little wider than its step, so that neighbours overlap."""
    one = strip(TILE, *picture)
    return clipped(left_of(TILE + 5), one, moved(one, TILE, 0))


def _across(top, bottom):
    return pillow(-60, top, TILE + 60, bottom, 1, 0)


def _house(x, half_width, height, wall, roof, is_gabled):
    top = FAR_EDGE - height
    cover = (polygon((-half_width - 14, top + 8), (0, top - 72), (half_width + 14, top + 8), radius=9) if is_gabled
             else tub(half_width - 22, half_width + 14, top - 50, top + 8, 10))
    panes = [pillow(side - 15, y, side + 15, y + 38, 9) for y in range(top + 30, FAR_EDGE - 80, 62)
             for side in (-half_width * 0.45, half_width * 0.45)]
    return moved([
        flat(pillow(half_width * 0.35, top - 70, half_width * 0.35 + 22, top, 5), shade(wall, 0.4)),
        flat(slab(half_width, top, FAR_EDGE + 20), wall),
        flat(slab(half_width, top, top + 17, 2, 0), shade(wall, 0.35)),
        flat(cover, roof),
        flat(union(*panes), "#FBF8EE"),
        typed("GlowNightOnly", flat(union(*panes[::3], panes[-1]), WINDOW_LIGHT)),
    ], x, 0)


def _tree(x, height, colour):
    y = FAR_EDGE - height
    crown = rounded(dots(44, (-26, y + 14), (26, y + 16)) | circle(0, y - 20, 48), 8)
    return moved([flat(slab(8, y, FAR_EDGE + 20, 4), "#DCC7B2"), flat(crown, shade(colour, 0.3)),
                  flat(crown & moved(crown, -4, -11), colour)], x, 0)


@drawing
def shelf_town():
    """Pale, so that the people stand out."""
    cloud = rounded(dots(20, (-34, 0), (36, 2)) | circle(0, -12, 30) | pillow(-40, 0, 42, 21), 5)
    yield _tile(
        flat(_across(TOP, BOTTOM), AIR),
        flat(union(*(moved(cloud, x, y) for x, y in ((300, -340), (790, -352), (1290, -330)))), "#F6FBF8"),
        _house(110, 78, 190, "#F7DFCB", "#EDB9AE", True),
        _tree(280, 140, "#C4E2BC"),
        _house(460, 92, 160, "#F8EDCF", "#B7CFE2", False),
        _house(640, 68, 215, "#E6DDF0", "#CDB9DF", True),
        _tree(810, 125, "#F6D8B0"),
        _house(990, 84, 170, "#D3E9DC", "#F0C6A8", True),
        _house(1172, 76, 205, "#F8DEE0", "#E3B3C2", False),
        _tree(1345, 135, "#B9DEC8"),
    )


@drawing
def shelf_street():
    """Its awning takes the colour of the sign."""
    hedge = every(60, TILE, circle(0, FAR_EDGE - 14, 38))
    scallop = circle(0, TOP + 36, 30) | pillow(-30, TOP + 4, 30, TOP + 36, 1, 0)
    joints = every(180, TILE, bent_line(5, (12, FAR_EDGE + 14), (-10, 18)), start=90)
    yield _tile(
        flat(hedge & above(0), "#B5DBA8"),
        flat(every(120, TILE, dots(5, (14, FAR_EDGE - 30), (70, FAR_EDGE - 18))), "#FBF3DC"),
        flat(_across(FAR_EDGE, BOTTOM), "#F3DFC2"),
        flat(_across(FAR_EDGE, FAR_EDGE + 7) | joints, "#E7CBAC"),
        flat(_across(28, BOTTOM), "#D9B6A6"),
        flat(_across(26, 38), CREAM),
        flat(every(60, TILE, moved(scallop, 0, 9)), INK, 0.1),
        flat(every(120, TILE, scallop), CREAM),
        typed("Paint", flat(every(120, TILE, scallop, start=60), TINTABLE)),
        flat(_across(TOP + 4, TOP + 25), shade(OAK)),
        flat(_across(TOP, TOP + 18), BIRCH),
    )


# ---- Those who wait.

def _figure(neck, hip, half_width, head_size, *hair):
    """The hair is given around the neck, for a head of the usual size."""
    head = union(ellipse(2, -59, 74, 69), ellipse(-73, -36, 14, 16), ellipse(75, -38, 11, 14), *hair)
    arms = pair(taper(30, 26, (half_width - 8, 26 - neck), (half_width + 24, -hip + 4)))
    legs = [line(33, (x, -hip), (x, -17)) | pillow(x - 17, -22, x + 32, 0, 10) for x in (-25, 25)]
    torso = slab(half_width, -neck, -hip + 14, 26, 2)
    return rounded(union(moved(scaled(head, head_size), 0, -neck), arms, torso, *legs), 3)


_CURLS = dots(27, *around(2, -66, 68, 13)) & above(-20)
_BUNCHES = dots(30, (-72, -112), (76, -112))
_BUN = circle(0, -140, 28)
_HAT = ellipse(2, -104, 104, 17) | slab(54, -158, -100, 30)
_TUFT = leaf((0, -120), (-26, -156), 22) | leaf((4, -120), (26, -160), 24)
_BOB = slab(84, -136, -4, 56)


def _creature(*features):
    body = blob((0, -244), (66, -214), (80, -130), (86, -56), (54, -18), (-54, -18), (-86, -56), (-80, -130), (-66, -214))
    limbs = pair(ellipse(36, -16, 27, 16) | taper(28, 24, (70, -104), (104, -62)))
    return rounded(union(body, limbs, *features), 4)


@drawing(variants={
    "adult-1": _figure(280, 132, 42, 1, _CURLS),
    "adult-2": _figure(280, 132, 42, 1, _BOB),
    "adult-3": _figure(280, 132, 42, 1, _TUFT),
    "old-1": _figure(254, 114, 47, 1, _BUN),
    "old-2": _figure(254, 114, 47, 1, _HAT),
    "kid-1": _figure(188, 84, 37, 1, _BUNCHES),
    "kid-2": _figure(188, 84, 37, 1, _TUFT),
    "kid-3": _figure(188, 84, 37, 1, _CURLS),
    "baby-1": _figure(96, 40, 36, 0.86, line(11, (0, -124), (-6, -146), (10, -156), (18, -144))),
    "baby-2": _figure(96, 40, 36, 0.86, _TUFT),
    "creature-1": _creature(pair(leaf((44, -206), (112, -284), 50))),
    "creature-2": _creature(pair(line(9, (24, -236), (38, -284)) | circle(40, -290, 15))),
})
def shelf_figure(shape):
    yield ground_shadow(130)
    yield solid(shape, FIGURE)


# ---- The button and the sign. Their pivots are their middles.

def _friend(x, y, size):
    return moved(scaled(circle(0, -14, 13) | (ellipse(0, 25, 18, 23) & above(27)), size), x, y)


@drawing(frames=2)
def shelf_button(frame):
    """Frame 1 is for the open shelf."""
    face = (CREAM, BUTTER)[frame]
    yield flat(circle(0, 15, 56), INK, 0.16)
    yield flat(circle(0, 8, 56), shade(face))
    yield flat(circle(0, 0, 56), face)
    front = _friend(0, -2, 1.18)
    yield flat(rounded(pair(_friend(27, 3, 0.82)) - front.buffer(4), 2), LILAC if frame == 0 else light(PLUM, 0.15))
    yield flat(rounded(front, 2), PLUM)


@drawing
def shelf_pole():
    yield flat(ellipse(0, 0, 30, 6), INK, 0.16)
    yield solid(slab(9, -440, -4, 4, 0), WALNUT, rim=(-5, 0))
    yield solid(tub(13, 21, -24, 0, 6), WALNUT)


@drawing
def shelf_board():
    yield flat(circle(0, 19, 92), INK, 0.16)
    yield typed("Paint", flat(circle(0, 10, 92), shade(TINTABLE)), flat(circle(0, 0, 92), TINTABLE))
    yield flat(circle(0, 0, 75), CREAM)
    yield flat(line(5, *(polar(0, 0, 83.5, angle) for angle in (-72, -45, -18))), "#FFF9E8", 0.6)


def _face(skin, y=6, smile=True):
    yield solid(ellipse(0, y, 44, 41) | pair(ellipse(44, y + 6, 9, 10)), skin, rim=(-2, -5))
    yield flat(dots(8, (-26, y + 16), (30, y + 16)), mix(skin, "#EE5A56", 0.4))
    yield _eyes(y + 2)
    if smile:
        yield flat(line(4, (-7, y + 19), (3, y + 25), (13, y + 19)), INK)


def _eyes(y):
    return [flat(ellipse(-14, y, 6, 7.5) | ellipse(19, y, 6, 7.5), INK), flat(dots(2.3, (-12, y - 3), (21, y - 3)), CHINA)]


def _fringe(y, *points):
    return rounded(ellipse(0, y - 2, 47, 44) & polygon((-60, -90), (60, -90), *points, radius=1), 3)


@drawing
def shelf_sign_everybody():
    yield solid(heart(0, 4, 56), CORAL)
    yield shine(CORAL, (-38, -14), (-33, -26), (-22, -30), width=7)


@drawing
def shelf_sign_made():
    yield moved([*_face("#F6C29C"), solid(_fringe(6, (60, 4), (26, -18), (-20, -14), (-60, 6)), PLUM, rim=(-2, -4))], -8, -4)
    yield solid(taper(9, 14, (28, 62), (48, 16)), OAK)
    yield solid(leaf((46, 22), (62, -22), 25), SEA)
    yield flat(star(30, -46, 15), BUTTER)


@drawing
def shelf_sign_adults():
    yield solid(slab(44, 40, 90, 24) & circle(0, 0, 75), SKY)
    yield solid(dots(17, *around(0, -12, 39, 11)) & above(4), "#43304F")
    yield from _face("#C38155", -2, smile=False)
    yield flat(rounded((ellipse(0, 8, 45, 42) & below(12)) - ellipse(2, 5, 33, 15), 3), "#43304F")
    yield flat(_fringe(-2, (60, -14), (20, -26), (-20, -26), (-60, -14)), "#43304F")
    yield flat(ellipse(3, 25, 11, 9) & below(25), CHINA)


@drawing
def shelf_sign_old():
    yield solid(circle(0, -46, 19), "#C4BED2")
    yield from _face("#FBDCC6", 12)
    yield solid(_fringe(12, (60, 20), (30, -8), (2, -18), (-28, -8), (-60, 20)), "#C4BED2", rim=(-2, -4))
    yield flat(ring(-15, 14, 14, 4) | ring(20, 14, 14, 4), PLUM)


@drawing
def shelf_sign_kids():
    yield solid(dots(19, (-45, -26), (45, -26)), "#DD7440")
    yield from _face("#F6C29C", 8, smile=False)
    yield solid(_fringe(8, (60, 12), (28, -10), (10, -6), (0, -16), (-26, -6), (-60, 12)), "#DD7440", rim=(-2, -4))
    yield flat(rounded(ellipse(3, 25, 12, 14) & below(25), 2), "#7A2B46")


@drawing
def shelf_sign_babies():
    yield from _face("#E6A673", 6, smile=False)
    yield flat(line(7, (0, -32), (-7, -47), (4, -57), (14, -49), (7, -43)), "#6A4036")
    yield solid(ellipse(3, 29, 18, 12), SKY)
    yield flat(ring(3, 41, 10, 5) | circle(3, 29, 6), CHINA)


@drawing
def shelf_sign_creatures():
    yield solid(pair(line(6, (12, -26), (22, -48))), shade(MINT, 0.5))
    yield solid(dots(9, (-23, -52), (23, -52)), BUTTER)
    yield solid(ellipse(0, 12, 45, 42) | pair(leaf((30, 6), (70, -20), 28)), MINT, rim=(-2, -5))
    yield _eyes(8)
    yield flat(rounded(ellipse(3, 24, 19, 17) & below(24), 2), "#7A2B46")
    yield flat(pillow(-8, 23, 0, 32, 2, 0) | pillow(6, 23, 14, 32, 2, 0), CHINA)
