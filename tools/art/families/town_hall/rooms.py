"""The town hall's walls, and what hangs on them."""

from ._parts import *
from ..kit._tiles import *


def _paper(width, height, colour, pattern):
    return tile(width, height, paint(flat(above(999), colour)), accent(flat(pattern, deeper(colour, 1.3))))


@drawing
def wall_keys():
    key = ring(0, -18, 10, 6) | line(6, (0, -8), (0, 26)) | line(6, (0, 14), (10, 14)) | line(6, (0, 25), (10, 25))
    return _paper(200, 200, "#FBE3CB", moved(turned(key, 30), 50, 50) | moved(turned(key, -30), 150, 150)
                  | dots(5, (150, 50), (50, 150)))


@drawing
def wall_paper_clips():
    clip = line(4, (4, -10), (4, 14), (-2, 22), (-9, 14), (-9, -18), (0, -28), (11, -18), (11, 12))
    return _paper(180, 180, "#DCEEE4", moved(turned(clip, 35), 45, 45) | moved(turned(clip, -50), 135, 135))


@drawing
def wall_laurels():
    sprig = union(*(pair(leaf((0, y), (20, y - 18), 11)) for y in (0, 18, 36)), leaf((0, -4), (0, -30), 11))
    return _paper(170, 220, "#E9DFF0", spread(sprig, (42, 50), (127, 160)))


@drawing
def pilaster():
    """From the floor to the ceiling."""
    yield solid(slab(34, -700, 0, 3, 0), "#FFF6E6", (columns(5, -16, 0, 16) & band(-620, -70), "#F0DCC8"), rim=(-6, 0))
    yield solid(slab(46, -44, 0, 7) | slab(48, -700, -660, 6) | dots(19, (-42, -650), (42, -650)), CREAM)
    yield flat(pair(ring(42, -650, 8, 4)), "#E9C79A")


@drawing
def town_banner():
    """It hangs from its pivot."""
    cloth = polygon((-58, 0), (58, 0), (58, 210), (0, 172), (-58, 210), radius=6)
    yield solid(cloth, "#B79AD2", (cloth.buffer(-8) - cloth.buffer(-13), "#F6DDA0"))
    yield flat(circle(0, 88, 38), CREAM), placed(pigeon(True, "#F0C878", "#E9A58C"), 2, 114, 0.85)
    yield solid(line(11, (-70, 2), (70, 2)), "#F0C878")


@drawing
def x_ray_poster():
    """What the owl has found in a suitcase."""
    yield solid(slab(92, -140, 0, 14), CREAM), flat(slab(80, -128, -14, 8), NIGHT_TEAL)
    case = slab(64, -100, -26, 12)
    ribs = union(*(line(4, (x, -62 - reach), (x, -62 + reach)) for x, reach in ((-16, 11), (-4, 15), (8, 17))))
    bones = ribs | line(4, (-30, -62), (20, -62)) | polygon((-26, -62), (-48, -77), (-48, -47)) | ellipse(22, -62, 26,
                                                                                                          17) & right_of(20)
    yield typed("Glow", flat(case - case.buffer(-4) | line(4, (-18, -100), (-14, -114), (14, -114), (18, -100)), MINT),
                flat(bones - circle(32, -66, 4), "#D9F7C0"))


@drawing(frames=2)
def chandelier(is_on):
    """It meets the ceiling 1.6 above its pivot."""
    yield solid(line(6, (0, -144), (0, -10)) | slab(22, -146, -132, 5) | ellipse(0, -12, 15, 18)
                | pair(line(7, (0, -18), (30, 0), (58, -10), (64, -34))), GOLD)
    for x, y in ((-64, -54), (0, -62), (64, -54)):
        globe = flat(circle(x, y, 22), LAMPLIGHT if is_on else CREAM), flat(circle(x - 4, y - 4, 11), BULB)
        yield typed("Glow", globe) if is_on else globe
        yield solid(pillow(x - 14, y + 16, x + 14, y + 27, 4), GOLD)
    yield flat(union(*(leaf((x, 6), (x, 32), 13) for x in (-34, 0, 34))), PINK)


@drawing(frames=2)
def office_lamp(is_on):
    """It meets the ceiling 1.4 above its pivot."""
    yield flat(line(5, (0, -126), (0, -50)) | slab(18, -128, -116, 4), shade(GOLD))
    bulb = flat(ellipse(0, -8, 22, 19), BULB if is_on else CREAM)
    yield typed("Glow", bulb) if is_on else bulb
    yield solid(rounded(ellipse(0, -10, 58, 48) & above(-10), 5), PINE, (rows(9, -14), GOLD)), shine(PINE, (-36, -32), (-26, -43),
                                                                                                     (-14, -48))


@drawing
def founders_portrait():
    """The hint for the desk: duck, frog, frog, bell."""
    yield solid(slab(186, -306, 0, 18) | dots(22, (-172, -292), (172, -292), (-172, -14), (172, -14)), GOLD)
    canvas = slab(166, -286, -20, 8)
    yield flat(canvas, "#BFE0EC")
    yield clipped(canvas, flat(pair(ellipse(176, -300, 76, 150)), ROSE),
                  solid(ellipse(0, -100, 92, 62), CORAL, (columns(34, 4), CREAM)),
                  placed([bear_head(OAK, DOUGH), open_eyes(6, -12, 34, 9), smile(6, 27, 12), blush(6, 12, 54, OAK)], 0, -200,
                         0.8),
                  solid(tub(32, 29, -282, -246, 8) | line(11, (-44, -246), (44, -246)), SEA, (rows(8, -257), GOLD)),
                  flat(dots(6, *((4 + x, -122 - (x / 48) ** 2 * 22) for x in range(-48, 49, 12))), GOLD),
                  flat(below(-112), CREAM))
    for x, picture in zip((-123, -41, 41, 123), (duck, frog, frog, bell)):
        yield placed(picture(), x, -36, 0.78)
    yield flat(union(*(bent_line(4, (x - 2, -70), (x + 3, -64), (x - 2, -58)) for x in (-82, 0, 82))), PLUM)


@drawing
def pigeonholes():
    """Boards at 0.15 and 1.35."""
    yield solid(slab(160, -122, 0, 9), OAK)
    yield flat(union(*(pillow(x - 46, -110, x + 46, -14, 6) for x in (-102, 0, 102))), shade(BIRCH))


@drawing
def trial_board():
    """The case of the bitten cake."""
    yield solid(slab(150, -190, 0, 12), OAK), flat(slab(138, -178, -14, 7), "#EBC9A0")
    yield flat(bent_line(3.5, (-86, -150), (-4, -96), (84, -156)), CHERRY)
    cake = slab(24, -12, 18, 5) - dots(11, (24, -10), (14, -16))
    pictures = ([solid(cake, PINK, (rows(6, 4), CREAM)), flat(circle(-8, -17, 6), CHERRY)], flat(paw(0, 2, 1.3), COCOA),
                flat(line(9, (-16, 8), (16, -6)) | dots(8, (-20, 3), (-15, 15), (15, -13), (20, -1)), SKY))
    for (x, y, lean), picture in zip(((-86, -116, -7), (-2, -60, 4), (86, -120, 8)), pictures):
        yield moved(turned([solid(slab(38, -38, 38, 4), CHINA), picture, flat(circle(0, -35, 6), CHERRY)], lean), x, y)


@drawing
def paw_prints():
    """Across the floor."""
    yield flat(union(*(scaled(moved(turned(paw(0, 0, 1.15), -90), index * 56, index % 2 * 44), 1, 0.7) for index in range(6))),
               "#F9C4CF")


@drawing
def court_crest():
    yield flat(circle(0, 0, 66), "#F0C878"), flat(circle(0, 0, 57), "#B79AD2"), placed(balance(), 0, 42, 0.88)
    yield flat(pair(union(*(leaf(polar(0, 0, 74, angle), polar(0, 0, 104, angle - 20), 17) for angle in range(80, 170, 20)))),
               "#A9D39A")
