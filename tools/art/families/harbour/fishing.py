"""The rod on the jetty, the board of lures, and the rings that they make on the water."""

from ..playset.sea_life import CATCHES, LURES
from ._harbour import *

# Tip and hook of each pose, in world units. The rod's template has a mark at each hook.
_REST, _SUNK = (2.3, 2.3), (2.3, -1.3)
_POSES = [
    ((2.3, 4.3), _REST), ((1.7, 4.8), (2.1, 2.7)), ((0.9, 5.1), (1.4, 3.1)), ((0.6, 5.1), (0.3, 3.3)),  # The cast,
    ((1.6, 4.8), (1.2, 3.7)), ((2.4, 4.1), (3.2, 3.6)), ((2.7, 3.6), (3.2, 2.0)), ((2.6, 3.7), (2.9, 0.6)),
    ((2.4, 4.0), (2.5, -0.7)), ((2.3, 4.1), _SUNK),
    ((2.4, 3.4), _SUNK), ((2.4, 2.6), _SUNK),  # the tugs of a fish,
    ((2.4, 3.0), (2.3, -0.6)), ((2.4, 3.5), (2.3, 0.3)), ((2.3, 4.0), (2.3, 1.3)), ((2.2, 4.5), (2.3, 2.6)),  # and reeling in.
]
_TUGS = (10, 11)


@drawing(frames=len(_POSES))
def rod(frame):
    (tip_x, tip_y), (x, y) = ((across * 90, -up * 90) for across, up in _POSES[frame])
    bend = (tip_x * 0.36, -290 + (tip_y + 390) * 0.12)
    path = open_curve([(0, -110), bend, (tip_x, tip_y)])
    yield flat(line(4, (tip_x, tip_y), (x, y - 20)), CHINA)
    yield solid(taper(20, 8, (0, -110), bend, (tip_x, tip_y)), CORAL, (dots(11, *path[5:15:4]), CREAM))
    yield solid(circle(tip_x, tip_y, 9), GOLD)
    yield flat(line(6, (x, y - 24), (x + 6, y - 6), (x, y + 5), (x - 11, y + 1), (x - 13, y - 9)), SLATE)
    float_y = y - 46 + (8 * (frame - 9) if frame in _TUGS else 0)
    yield solid(circle(x, float_y, 19) | line(7, (x, float_y), (x, float_y - 30)), CHINA, (above(float_y), CHERRY))
    crank = polar(14, -150, 26, frame * 75)
    yield solid(circle(14, -150, 38), GOLD), flat(circle(13, -152, 27), SEA), flat(line(8, (13, -152), crank), CREAM)
    yield solid(circle(*crank, 11), CORAL)


@drawing
def rod_stand():
    """A bollard that holds the rod."""
    yield ground_shadow(110)
    yield solid(rounded(tub(36, 46, -100) | slab(52, -120, -86, 16), 5), NAVY)
    yield [solid(line(11, (-44, y), (0, y + 4), (44, y)), ROPE) for y in (-14, -24)]
    yield flat(ellipse(0, -58, 31, 22), CREAM), small_face(0, -62, 0.95)


def _fitted(picture, x, y, size):
    left, top, right, bottom = bounds_of(picture)
    return moved(scaled(moved(picture, -(left + right) / 2, -(top + bottom) / 2), size / max(right - left, bottom - top)), x, y)


def _arrow(x, y):
    return flat(polygon((x - 15, y + 8), (x, y - 11), (x + 15, y + 8), radius=3), CORAL)


@drawing
def lure_board():
    """Each catch is painted over the peg of its lure. The pegs are at y -250, and the magnet's is empty."""
    yield [solid(line(20, (x, -6), (x, -200)), WALNUT) for x in (-150, 150)]
    yield solid(slab(232, -450, -146, 26, 3), SEA)
    yield solid(polygon((-256, -436), (0, -516), (256, -436), radius=12),
                CORAL), flat(moved(scaled(anchor_shape(), 0.55), 0, -470), CREAM)
    for x, lure, catch in zip((-165, -55, 55, 165), LURES, CATCHES):
        yield flat(pillow(x - 49, -422, x + 49, -164, 20), CREAM)
        yield _fitted(fills_of(catch()), x, -362, 88), _arrow(x, -290)
        yield [flat(fill.shape, "#F3DDBF") for fill in moved(fills_of(lure()), x, -180)]
        yield solid(circle(x, -252, 9), WALNUT)


@drawing
def treasure_sign():
    yield solid(line(14, (0, -4), (0, -110)), WALNUT), solid(slab(104, -196, -96, 16, 2), OAK), flat(slab(94, -187, -109, 10),
                                                                                                     CREAM)
    yield _fitted(fills_of(LURES[3]()), -58, -148, 58), turned(_arrow(-10, -148), 90, (-10, -148))
    yield _fitted(fills_of(CATCHES[3]()), 48, -148, 68)


@drawing(frames=8)
def ripple(frame):
    """The first and last frames are all but invisible, so that it can rest on either."""
    radius, strength = 26 + 10 * frame, (0.01, 0.9, 0.9, 0.8, 0.6, 0.45, 0.25, 0.01)[frame]
    yield flat(ellipse(0, 0, radius, radius * 0.22) - ellipse(0, -1, radius - 9, radius * 0.22 - 4), FOAM, strength)


@drawing(frames=7)
def creel_splash(frame):
    spread, height = 40 + 13 * frame, 190 * frame / 6 * (1 - frame / 6.6)
    drops = [(spread * share, -height * (1.5 - abs(share))) for share in (-1, -0.6, -0.2, 0.25, 0.65, 1)]
    yield flat(dots(12 - frame, *drops), FOAM, 1 if 0 < frame < 6 else 0.01)
