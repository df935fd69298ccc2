"""What drives and sails. The three frames show it from behind, from the front, and going to the left."""

from ._globe import *

BACK, FRONT, SIDE = range(3)


def _wheels(*places):
    centres = [(x, -11) for x in places]
    return [flat(dots(14, *centres), INK), flat(dots(6, *centres), DOUGH)]


def _end_on(frame, body, colour, pane, half_width):
    lamps = pair(circle(half_width - 11, -27, 6))
    return [ground_shadow(2 * half_width), flat(pair(pillow(half_width - 20, -20, half_width - 3, 3, 6)), INK), solid(body, colour),
            flat(pane, GLASS), typed("Glow", flat(lamps, LAMPLIGHT if frame == FRONT else CHERRY)),
            flat(line(6, (7 - half_width, -13), (half_width - 7, -13)), CREAM)]


@map_drawing(variants={"coral": CORAL, "sky": SKY, "plum": LILAC, "butter": BUTTER, "sea": SEA}, frames=3)
def car(colour, frame):
    if frame != SIDE:
        return _end_on(frame, rounded(slab(28, -68, -20, 18) | slab(35, -42, -10, 12), 3), colour, slab(20, -60, -41, 8), 35)
    return [ground_shadow(112), solid(rounded(pillow(-34, -68, 38, -20, 24) | slab(58, -42, -10, 14, 2), 4), colour),
            flat(pillow(-24, -60, 28, -40, 9) - columns(6, 2), GLASS), typed("Glow", flat(ellipse(-52, -29, 5, 6), LAMPLIGHT)),
            _wheels(-31, 31)]


@map_drawing(variants={"butter": (BUTTER, ORANGE), "coral": (CORAL, CREAM)}, frames=3)
def bus(colours, frame):
    colour, stripe = colours
    if frame != SIDE:
        return _end_on(frame, slab(38, -84, -10, 16), colour, slab(29, -73, -44, 8), 38)
    windows = union(*(pillow(x - 13, -72, x + 13, -48, 6) for x in (-66, -34, -2, 30, 62)))
    return [ground_shadow(170), solid(slab(88, -84, -10, 18, 2), colour, (rows(7, -36), stripe)), flat(windows, GLASS),
            lit_at_night(windows), _wheels(-52, 52)]


@map_drawing(frames=3)
def camper(frame):
    if frame != SIDE:
        return _end_on(frame, slab(36, -78, -10, 18), MINT, slab(27, -68, -44, 8), 36)
    windows = union(*(pillow(x - 14, -68, x + 14, -47, 7) for x in (-42, -6, 30)))
    return [ground_shadow(130), solid(ellipse(0, -78, 56, 14) & above(-76), ORANGE),
            solid(slab(66, -78, -10, 22, 2), CREAM, (below(-40), MINT)), flat(windows, PANE), lit_at_night(windows),
            _wheels(-36, 36)]


@map_drawing(variants={"sea": SEA, "orange": ORANGE}, frames=3)
def tractor(colour, frame):
    if frame != SIDE:
        return [flat(pair(pillow(22, -48, 44, 2, 9)), INK),
                _end_on(frame, slab(27, -88, -12, 9), colour, slab(19, -78, -54, 6), 29),
                solid(slab(35, -94, -83, 5), CREAM)]
    return [ground_shadow(120), solid(line(7, (-36, -50), (-36, -72)), SLATE),
            solid(pillow(-10, -88, 44, -24, 10) | pillow(-58, -54, 10, -18, 11), colour), flat(pillow(-1, -78, 34, -54, 6), GLASS),
            solid(pillow(-18, -94, 52, -83, 5), CREAM), typed("Glow", flat(circle(-56, -40, 5), LAMPLIGHT)),
            flat(circle(28, -26, 26) | circle(-38, -15, 15), INK), flat(circle(28, -26, 13) | circle(-38, -15, 7), BUTTER)]


@map_drawing(variants={"coral": CORAL, "butter": BUTTER}, frames=3)
def boat(colour, frame):
    half = 66 if frame == SIDE else 38
    portholes = dots(8, *((x, -50) for x in ((-10, 16) if frame == SIDE else (0,))))
    yield flat(ellipse(0, 0, half + 6, 9), CHINA, 0.6)
    yield solid(pillow(-2, -96, 18, -60, 4), SLATE, (rows(7, -84), CREAM))
    yield solid(pillow(-half * 0.5, -70, half * 0.58, -24, 9), CREAM)
    yield flat(portholes, SKY)
    yield lit_at_night(portholes)
    yield solid(tub(half, half - 18, -34, 2, 9), colour, (rows(6, -24), CREAM))


@map_drawing(frames=3)
def exhaust(frame):
    """Behind a vehicle that goes to the left."""
    return flat(dots(5 + frame, (64 + 6 * frame, -16 - 2 * frame)) | dots(8 - 2 * frame, (84 + 6 * frame, -23 - 3 * frame)), CHINA)
