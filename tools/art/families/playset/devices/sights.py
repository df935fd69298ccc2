"""Signs, lights and landmarks that move by themselves."""

import math

from kit import *

from ._faces import face

ROCK, WATER, FOAM = "#A99BBE", "#7FC4EA", "#EAF7FB"
GHOST_HANDS = ((58, -84), (62, -96), (62, -110), (58, -122))


@drawing
def inn_sign_bracket():
    """The pivot is where the board hangs."""
    yield flat(line(6, (-88, -44), (-52, -36), (-36, -6)) | ring(-68, -22, 9, 5), SLATE)
    yield solid(line(10, (-90, -4), (66, -4)) | circle(70, -4, 9), SLATE)
    yield solid(pillow(-102, -60, -84, 22, 7), WALNUT)


@drawing
def inn_sign():
    yield flat(pair(line(5, (0, -2), (38, 36))), SLATE)
    yield solid(slab(62, 30, 130, 24, 3), OAK)
    yield flat(slab(50, 40, 116, 17, 2), CREAM)
    yield solid(ellipse(6, 80, 30, 21) | polygon((-14, 80), (-42, 60), (-42, 100), radius=4), CORAL, (columns(6, -10, 2), BUTTER))
    yield flat(circle(22, 75, 3.6), INK)


@drawing
def lighthouse():
    """Its lamp is at y -372."""
    yield solid(tub(42, 66, -334, -20), CREAM, (turned(rows(52, -100, -204, -308), -10, (0, -180)), CORAL), rim=(-9, -4))
    yield solid(rounded(slab(20, -76, -20, 0) | circle(0, -76, 20), 3), SEA)
    yield [[flat(circle(0, y, 14), SEA), typed("Glow", flat(circle(0, y, 9), LAMPLIGHT))] for y in (-152, -256)]
    yield [solid(ellipse(x, 0, width, height) & above(0), ROCK)
           for x, width, height in ((-62, 44, 40), (66, 40, 32), (10, 50, 22))]
    yield typed("Glow", flat(slab(34, -404, -340, 6), LAMPLIGHT), flat(circle(0, -372, 17), BULB))
    yield flat(pair(line(6, (33, -402), (33, -344))), SEA)
    yield solid(slab(58, -346, -326, 8), SEA)
    yield solid(rounded(ellipse(0, -398, 48, 42) & above(-398), 5) | circle(0, -444, 9), CORAL)


def _neon_tubes():
    scoop = blossom(0, -26, 42, 7) & above(-2)
    cone = polygon((-30, 8), (30, 8), (0, 72), radius=5)
    return [(rounded(scoop, 4).exterior.buffer(4), "#FF9CC4"), (cone.exterior.buffer(4) | line(6, (-8, 22), (9, 34)), "#FFE08A"),
            (star(-52, 44, 10) | star(54, 30, 8), "#9CF0E4")]


@drawing
def neon_sign():
    yield solid(slab(80, -92, 96, 30, 3), SLATE)
    yield [flat(tube, mix(SLATE, colour, 0.3)) for tube, colour in _neon_tubes()]


@drawing
def neon_sign_lit():
    for tube, colour in _neon_tubes():
        yield typed("Glow", flat(tube.buffer(6), colour, 0.25), flat(tube, colour))


@drawing(frames=2)
def disco_lamp(frame):
    """It meets the ceiling 90 above its pivot."""
    yield flat(line(6, (0, -86), (0, -30)), SLATE)
    yield solid(slab(24, -92, -78, 6), PLUM)
    yield solid(circle(0, 0, 42), PLUM)
    for (x, y), colour in zip([(0, 0), *around(0, -1, 26, 6)], (CREAM, CORAL, BUTTER, LEAF, SKY, PINK, AMBER)):
        lens = circle(x - 1, y - 1, 9.5)
        yield typed("Glow", flat(lens, light(colour))) if frame else flat(lens, mix(colour, PLUM, 0.45))


@drawing
def disco_lamp_beams():
    beam = polygon((-5, 44), (5, 44), (40, 330), (-40, 330), radius=4)
    yield typed("Glow", [flat(turned(beam, angle), TINTABLE, 0.3) for angle in (-52, -26, 0, 26, 52)])


@drawing
def asteroid():
    rock = blob((-52, -10), (-34, -42), (6, -48), (44, -32), (54, 8), (30, 42), (-10, 44), (-40, 28))
    yield solid(rock, LILAC)
    for x, y, radius in ((-22, -16, 13), (24, 10, 10), (14, -28, 6), (-10, 22, 6)):
        yield [flat(circle(x, y, radius), shade(LILAC, 1.3)), flat(circle(x + 1, y + 2, radius - 3), shade(LILAC, 0.6))]


@drawing(frames=len(GHOST_HANDS))
def lantern_ghost(frame):
    """It lifts its hand; the lantern is a drawing of its own."""
    hem = dots(15, *((x, -18 + 4 * math.sin(x + 1.6 * frame)) for x in (-39, -13, 13, 39)))
    body = rounded(ellipse(0, -112, 50, 52) | tub(50, 54, -112, -20, 0) | hem, 5)
    hand_x, hand_y = GHOST_HANDS[frame]
    yield solid(rounded(body | taper(26, 19, (36, -80), (hand_x + 22, hand_y)) | taper(24, 17, (-40, -80), (-62, -62)), 4),
                "#F4EEFB")
    yield flat(dots(8, (-24, -100), (34, -100)), PINK)
    yield face(5, -116, 1.8, is_open=frame == 3)


_BOULDERS = ((-88, -380, 54, 50), (92, -374, 52, 54), (116, -280, 62, 58), (-112, -286, 64, 60), (-104, -190, 60, 52),
             (104, -186, 54, 50), (-140, -96, 72, 64), (140, -92, 74, 62))


@drawing
def waterfall():
    """The water leaves the lip at y -400."""
    yield flat(tub(110, 160, -400, -30, 30), shade(ROCK, 1.5))
    for index, (x, y, width, height) in enumerate(_BOULDERS):
        boulder = rounded(ellipse(x, y, width, height).buffer(6) & pillow(x - width, y - height, x + width, y + height, 20, 5), 8)
        yield solid(turned(boulder, (-7, 5, 9, -4)[index % 4], (x, y)), (ROCK, behind(ROCK), light(ROCK, 0.15))[index % 3],
                    rim=(-6, -9))
        yield flat(line(5, (x - width * 0.55, y - height * 0.3), (x - width * 0.3, y - height * 0.58)), light(ROCK, 0.4))
    yield flat(slab(70, -414, -20, 22, 0), WATER)
    yield flat(slab(70, -414, -20, 22, 0) & (columns(14, -38, 30) | above(-398)), light(WATER, 0.3))
    yield [solid(rounded(dots(20, (x - 26, y + 6), (x, y), (x + 26, y + 8)), 4), LEAF)
           for x, y in ((-104, -424), (108, -420), (-160, -160), (160, -226))]
    yield solid(slab(196, -50, 0, 25, 2), WATER)
    yield flat(line(5, (-140, -28), (-104, -28)) | line(5, (96, -22), (140, -22)), FOAM)
    yield [solid(ellipse(x, 0, 36, height) & above(0), ROCK) for x, height in ((-186, 48), (190, 38))]


@drawing
def speck_streak():
    yield flat(line(7, (0, -20), (0, 20)), TINTABLE)


@drawing(frames=10)
def leaping_fish(frame):
    share = frame / 9
    fish = [solid(ellipse(0, 0, 24, 15) | polygon((-14, 0), (-38, -16), (-38, 16), radius=3), ORANGE, (columns(7, -6), CREAM)),
            flat(circle(13, -3, 3), INK)]
    x, y = 200 * share - 100, 8 - 560 * share * (1 - share)
    yield clipped(above(0), moved(turned(fish, 140 * share - 70), x, y))
    if abs(share - 0.5) > 0.25:
        yield flat(dots(6, *(polar(math.copysign(96, x), 0, 32, turn) for turn in (-65, -25, 25, 65))), FOAM)


@drawing
def stalactite():
    """It hangs from its pivot; the longest tip is at y 150."""
    spikes = [taper(width, 12, (x, 0), (x, length)) for x, width, length in ((-52, 44, 70), (0, 62, 144), (50, 42, 92))]
    yield solid(rounded(union(*spikes) & below(0), 3), ROCK, (rows(7, 44, 92), light(ROCK, 0.25)))


@drawing(frames=2)
def crystal(frame):
    colour = light("#7FD6D8", 0.3) if frame else "#62B5C4"
    for x, angle, height in ((-22, -24, 84), (24, 22, 72), (0, 0, 122)):
        shard = polygon((-17, 0), (-20, 26 - height), (0, -height), (20, 26 - height), (17, 0), radius=3)
        facets = [flat(shard, colour), flat(shard & right_of(4), shade(colour, 0.7)),
                  shine(colour, (-9, 34 - height), (-8, 54 - height))]
        yield moved(turned(typed("Glow", facets) if frame else facets, angle), x, -12)
    yield solid(rounded(ellipse(0, 0, 58, 30) & above(0), 4), ROCK)


@drawing
def pool_shower():
    """The water leaves at (84, -372)."""
    yield ground_shadow(90)
    yield solid(line(18, (0, -10), (0, -370), (8, -416), (44, -434), (78, -420), (84, -398)), SEA,
                (rows(26, -70, -130, -270, -330), CREAM))
    yield solid(slab(36, -18, 0, 8), SEA)
    yield solid(moved(scaled(blossom(0, 0, 52, 7), 1, 0.5), 84, -392), PINK)
    yield solid(ellipse(84, -384, 30, 13), BUTTER, (dots(3, (70, -384), (84, -381), (98, -384)), shade(BUTTER, 1.5)))


@drawing(frames=2)
def pool_shower_button(frame):
    yield flat(circle(0, 4, 29), shade(SKY, 1.2))
    drop = (circle(0, 4, 11) | circle(0, -15, 2)).convex_hull
    yield moved([flat(circle(0, -1, 28), SKY), flat(drop, CREAM)], 0, 4 * frame)


@drawing
def stone_fish():
    """Its mouth is at (40, -176)."""
    stone = "#9CC4BC"
    yield ground_shadow(120)
    yield solid(tub(34, 44, -56) | slab(56, -20, 0, 7) | slab(48, -66, -48, 7), "#C9BBD0")
    yield solid(leaf((-22, -84), (-66, -112), 28) | leaf((-22, -84), (-66, -70), 24) | leaf((-8, -146), (-40, -158), 26),
                behind(stone))
    yield solid(ellipse(8, -120, 60, 42, -55), stone)
    yield flat(union(*(line(4, (x - 8, y - 3), (x - 3, y + 5), (x + 7, y + 4))
                       for x, y in ((-8, -112), (14, -102), (-6, -90)))), shade(stone))
    yield solid(ellipse(38, -170, 17, 12, 35), light(stone))
    yield flat(ellipse(39, -172, 9, 5, 35), shade(stone, 2))
    yield [flat(circle(10, -148, 10), CREAM), flat(circle(12, -149, 5), INK)]
