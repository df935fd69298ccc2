"""Lures, and all that comes out of the sea. Fish head right, and hang by their mouths."""

from kit import *

from ..harbour._harbour import GOLD, NAVY, anchor_shape, bright_eye, fish_shape, small_face


def _eyelet():
    """Every lure hangs by this, at y -72."""
    return flat(ring(0, -70, 6, 4.5), STEEL)


@drawing
def worm_lure():
    worm = line(17, (2, -54), (-13, -40), (11, -26), (-4, -10), (-18, -9))
    yield _eyelet(), solid(worm | circle(2, -53, 14), ROSE, (rows(4, -33, -20), PINK)), small_face(2, -56, 0.46)


@drawing
def star_lure():
    yield _eyelet(), solid(leaf((0, -24), (-10, -1), 12) | leaf((0, -24), (10, -1), 12), ORANGE)
    yield solid(star(0, -41, 25), BUTTER), small_face(0, -43, 0.46)


@drawing
def feather_lure():
    yield _eyelet(), [solid(leaf((0, -46), tip, 18), colour)
                      for tip, colour in (((-20, -6), MINT), ((20, -6), MINT), ((0, -1), SEA))]
    yield solid(circle(0, -51, 15), PLUM), bright_eye(1, -52, 5)


@drawing
def magnet_lure():
    horseshoe = ring(0, -38, 19, 17) & above(-38) | pair(pillow(10.5, -40, 27.5, 0, 2, 0))
    yield _eyelet(), solid(rounded(horseshoe, 2), CHERRY, (below(-15), CHINA))


def _fish(half_length, half_height, colour, fins, *patterns):
    fin = blob((-half_length * 0.4, -half_height * 0.6), (-half_length * 0.25, -half_height - 10),
               (half_length * 0.3, -half_height * 0.8))
    eye = half_length * 0.6
    return grounded(solid(fin, fins), solid(fish_shape(half_length, half_height), colour, (below(half_height * 0.35), CREAM),
                                            (left_of(-half_length * 0.95), fins), *patterns),
                    solid(leaf((8, 3), (-10, 11), 12), fins), bright_eye(eye, -half_height * 0.2, 4.6),
                    flat(line(3, (eye + 2, 7), (eye + 8, 8.5), (eye + 12, 5)), INK))


@drawing
def mackerel():
    return _fish(50, 22, SEA, NAVY, (turned(columns(6, -32, -16, 0, 16), 14) & above(-3), NAVY))


@drawing
def red_snapper():
    return _fish(42, 26, CORAL, ORANGE, (dots(3.5, (-20, -8), (-6, -14), (4, -5)), BUTTER))


@drawing
def sardine():
    return _fish(34, 15, SKY, LILAC)


@drawing
def plaice():
    body = fish_shape(40, 25)
    return grounded(solid(ellipse(-2, 0, 38, 34), SAND), solid(body, OAK, (dots(5, (-20, -6), (-4, 10), (-2, -12)), ORANGE)),
                    bright_eye(16, -9, 4), bright_eye(27, -4, 4), flat(line(3, (18, 8), (25, 11), (31, 7)), INK))


@drawing(frames=3)
def puffer_fish(frame):
    radius = 34 + 8 * frame
    spikes = union(*(taper(13, 5, polar(0, 0, radius - 4, turn), polar(0, 0, radius + 5 + 3 * frame, turn))
                     for turn in range(0, 360, 30)))
    return moved([solid(spikes | polygon((-radius + 8, 0), (-radius - 24, -17), (-radius - 24, 17)), ORANGE),
                  solid(circle(0, 0, radius), BUTTER, (below(radius * 0.4), CREAM)),
                  small_face(8, -6, 1 + 0.15 * frame, singing=frame > 0)], 0, -radius - 6)


@drawing(frames=3)
def little_octopus(frame):
    lift = 9 * frame
    arms = [pair(taper(18, 9, (12, -36), (26, -14), (44, -14 - lift), (48, -28 - 1.6 * lift))),
            pair(taper(18, 10, (6, -36), (9, -12), (22, -5)))]
    yield solid(arms[0], behind(LILAC)), solid(rounded(arms[1] | ellipse(0, -60, 36, 35), 2), LILAC)
    yield flat(dots(4, (-16, -80), (-4, -86)), light(LILAC, 0.5)), small_face(2, -58, 1.05, singing=frame == 2)


@drawing(frames=2)
def sunken_treasure(frame):
    if frame:
        yield solid(slab(44, -98, -44, 16), shade(PLUM), (pair(columns(10, 28)), GOLD))
        yield typed("Glow", flat(dots(14, (-26, -46), (-8, -56), (12, -52), (28, -46)), LAMPLIGHT),
                    flat(dots(7, (-14, -60), (20, -58)), CHINA),
                    flat(heart(2, -66, 11), ROSE))
    else:
        yield flat(ring(0, -76, 8, 5), GOLD), solid(slab(48, -72, -30, 20), PLUM, (pair(columns(10, 28)), GOLD))
    yield solid(slab(48, -42, 0, 7), PLUM, (pair(columns(10, 28)) | rows(8, -39), GOLD)), solid(star(0, -24, 12), GOLD)


LURES = (worm_lure, star_lure, feather_lure, magnet_lure)
CATCHES = (mackerel, lambda: puffer_fish(0), lambda: little_octopus(0), lambda: sunken_treasure(0))


def _claw(x, y, opening):
    return circle(x, y, 14) - polygon((x, y + 2), (x - opening, y - 20), (x + opening, y - 20), radius=0)


@drawing(frames=3)
def shore_crab(frame):
    y = -46 - 8 * frame
    yield solid(pair(line(6, (20, -16), (36, -14), (42, -3)) | line(6, (14, -12), (26, -3))), behind(CORAL))
    yield solid(pair(line(7, (22, -26), (36, -32), (38, y)) | _claw(38, y - 4, 9 - 3.5 * frame)), CORAL)
    yield solid(ellipse(0, -25, 31, 20), CORAL), small_face(0, -28, 0.8)


@drawing(frames=3)
def blue_lobster(frame):
    y = -62 - 5 * frame
    yield flat(pair(line(3, (5, -62), (8, -84), (20, -92))),
               NAVY), solid(pair(leaf((0, -16), (22, -2), 15)) | ellipse(0, -8, 8, 8), behind(SKY))
    yield solid(pair(line(7, (12, -38), (30, -42), (35, y)) | _claw(35, y - 4, 9 - 3.5 * frame)), SKY)
    yield solid(taper(40, 22, (0, -48), (0, -20)), SKY, (rows(3.5, -28, -19), NAVY)), small_face(0, -51, 0.65)


@drawing
def cushion_star():
    return grounded(solid(star(0, 0, 36), ORANGE), flat(dots(3, *around(0, 0, 25, 5)), CREAM), small_face(0, -2, 0.6))


@drawing
def seahorse():
    body = taper(30, 8, (0, -52), (4, -32), (-4, -12), (-16, -6), (-21, -16), (-13, -20))
    yield solid(leaf((-8, -44), (-30, -50), 20) | dots(6, (-14, -84), (-4, -91), (-19, -73)), ORANGE)
    yield solid(rounded(body | circle(0, -72, 17) | line(11, (8, -68), (28, -64)), 2), BUTTER,
                (rows(3.5, -48, -40, -32) & right_of(3), CREAM))
    yield bright_eye(4, -75, 4)


@drawing
def hermit_crab():
    yield solid(line(6, (4, -12), (0, -3)) | line(6, (16, -12), (16, -3)) | ellipse(20, -22, 19, 15) | circle(38, -10, 9), ORANGE)
    yield solid(circle(-12, -34, 26) | taper(30, 8, (-16, -42), (-34, -66)), PINK, (ring(-14, -36, 12, 4), ROSE)), small_face(23, -25, 0.5)


@drawing
def old_sea_boot():
    yield flat(line(6, (-10, -66), (-18, -80), (-10, -90)), LEAF), solid(ellipse(6, -72, 13, 13), ORANGE), bright_eye(9, -75, 3.5)
    yield solid(rounded(pillow(-28, -68, 18, 0, 6) | pillow(-28, -32, 44, 0, 15), 4), PINE, (below(-9), COCOA),
                (rows(9, -62), LEAF))
    yield flat(star(-6, -36, 10), BUTTER)


@drawing
def message_bottle():
    yield solid(slab(8, -90, -72, 3), OAK), solid(rounded(slab(23, -56, 0, 12) | slab(10, -78, -40, 3), 3), MINT)
    yield solid(turned(slab(9, -50, -9, 4), 12, (0, -30)), CREAM), flat(heart(0, -29, 7), CORAL), shine(MINT, (-16, -42),
                                                                                                        (-16, -26), width=4)


@drawing(frames=2)
def oyster(frame):
    shell = ellipse(0, -16, 36, 24) & above(-16) | dots(8, *(polar(0, -8, 27, turn) for turn in (-54, -20, 20, 54)))
    yield solid(turned(shell, -48 * frame, (-32, -16)), LILAC)
    if frame:
        yield solid(circle(6, -24, 12), CHINA)
    yield solid(rounded(ellipse(0, -17, 37, 17) & below(-17), 2), PLUM)


@drawing
def king_prawn():
    body = taper(28, 12, (20, -22), (4, -36), (-18, -28), (-20, -12))
    yield solid(leaf((-20, -12), (-2, -4), 13) | leaf((-20, -12), (-32, -2), 12),
                CORAL), flat(line(3, (28, -28), (38, -44), (28, -54)), CORAL)
    yield solid(body, PINK, (turned(columns(4, -10, 2), -12, (0, -30)), CORAL)), flat(circle(23, -25, 3.2), INK)


@drawing
def mussel_pot():
    yield [solid(leaf((x * 0.5, -26), (x, y), 22), NAVY, (circle(x * 0.85, y + 12, 5), AMBER))
           for x, y in ((-28, -56), (28, -56), (0, -66))]
    yield solid(tub(36, 28, -34), CHINA, (rows(8, -24), SKY))


@drawing
def conch_shell():
    whorls = ((-42, -46, 7, 8), (-31, -41, 10, 15), (-15, -35, 14, 23), (10, -29, 26, 29))
    yield [solid(ellipse(x, y, width, height, 18), colour) for (x, y, width, height), colour in zip(whorls, (ROSE, PINK) * 2)]
    yield solid(leaf((16, -52), (50, -2), 32), CREAM), flat(leaf((22, -42), (45, -9), 16), ROSE)


@drawing
def little_anchor():
    return grounded(solid(scaled(anchor_shape(), 1.25), NAVY))
