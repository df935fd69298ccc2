"""The picture puzzle with the kitchen that it opens, and the guard's room with its card reader."""

from ._parts import *

ROW = 78  # A figure is four rows high, and stands on (0, 0).
SHUTTER = "#E9B3C8"


def _robot():
    yield flat(line(6, (0, -236), (0, -280)), SLATE), solid(star(0, -286, 17), BUTTER), solid(ellipse(0, -232, 26, 17), CORAL)
    yield solid(pair(pillow(10, -82, 26, -14, 6)), STEEL, (rows(4, -62, -46, -30), shade(STEEL))), solid(pair(pillow(5, -24, 44, -4, 9)), CORAL)
    yield solid(pair(line(10, (30, -140), (50, -124), (52, -102))), STEEL), flat(dots(8, (-52, -98), (52, -98)), CORAL)
    yield solid(slab(36, -158, -74, 14), MINT), flat(circle(0, -118, 21), CREAM), flat(bolt(0, -118, 15), ORANGE)
    yield solid(slab(44, -230, -158, 18), MINT), flat(slab(35, -220, -170, 12), SCREEN), moved(scaled(led_face(NEUTRAL), 0.42), 0, -195)


def _penguin():
    yield solid(pair(pillow(8, -60, 20, -12, 4) | ellipse(24, -13, 21, 9)), ORANGE)
    yield solid(rounded(ellipse(0, -112, 44, 66) | circle(0, -194, 41) | pair(leaf((36, -146), (56, -92), 20)), 5), SLATE,
                (ellipse(0, -108, 29, 48) | dots(20, (-13, -190), (13, -190)), CHINA))
    yield eye(-14, -194, 0.55), eye(14, -194, 0.55), flat(ellipse(0, -180, 10, 6), ORANGE)
    yield solid(circle(0, -288, 12), CHINA), solid(ellipse(0, -232, 36, 48) & above(-232), SKY, (rows(12, -240), CHINA))


def _clown():
    yield solid(pair(pillow(4, -82, 30, -22, 8)), PLUM, (rows(8, -64, -44), CHINA)), solid(pair(ellipse(28, -16, 26, 13)), CHERRY)
    yield solid(slab(38, -158, -74, 24) | pair(line(16, (30, -138), (52, -108))), BUTTER), flat(dots(7, (0, -130), (0, -110), (0, -90)), CHERRY)
    yield solid(pair(dots(15, (38, -212), (44, -192))), ORANGE), solid(circle(0, -194, 37), "#FBDCC6")
    yield eye(-15, -203, 0.5), eye(15, -203, 0.5), smile(0, -178, 14, 4), flat(circle(0, -190, 8), CHERRY)
    yield solid(tub(2, 28, -296, -230, 4), ROSE, (rows(8, -250, -270), CHINA)), flat(circle(0, -292, 9), BUTTER)


def _rabbit():
    yield solid(pair(ellipse(17, -262, 13, 42, 8)), LILAC), flat(pair(ellipse(18, -266, 6, 26, 8)), PINK)
    yield solid(pair(ellipse(19, -56, 19, 34) | ellipse(27, -17, 24, 12)), LILAC), flat(pair(circle(36, -17, 6)), PINK)
    yield solid(ellipse(0, -114, 41, 48), LILAC, (ellipse(0, -108, 25, 32), CHINA))
    yield flat(leaf((8, -130), (20, -148), 11), LEAF), solid(taper(20, 6, (6, -124), (-10, -90)), ORANGE)
    yield solid(ellipse(0, -194, 43, 37), LILAC), face(0, -198, 0.7)


@drawing(name="puzzle-{}", variants={f"{name}-{row}": (figure, row) for row in range(4) for name, figure in
                                    (("robot", _robot), ("penguin", _penguin), ("clown", _clown), ("rabbit", _rabbit))}, frames=2)
def puzzle_tile(piece, is_turning):
    """One row of a figure, counted from the top. The pivot is its middle."""
    figure, row = piece
    card = slab(66, -ROW / 2 + 1.5, ROW / 2 - 1.5, 8, 0)
    return scaled([flat(card, CREAM), clipped(card, moved(list(figure()), 0, ROW * (3.5 - row)))], 1, 0.45 if is_turning else 1)


@drawing
def puzzle_frame():
    yield solid(pair(pillow(30, -70, 46, 0, 6)), behind(PLUM))
    yield solid(slab(84, -396, -48, 22, 1), PLUM), flat(slab(70, -382, -64, 10, 0), shade(PLUM, 2))
    yield flat(dots(5, *((x, -106 - ROW * row) for x in (-77, 76) for row in range(4))), BUTTER)


@drawing
def robot_poster():
    yield solid(slab(74, -256, 0, 8), CHINA), flat(slab(65, -247, -11, 5, 0), "#FCE6B4")
    yield flat(union(*(polygon((0, -130), polar(0, -130, 200, a - 10), polar(0, -130, 200, a + 10), radius=0) for a in range(0, 360, 45)))
               & slab(65, -247, -11, 5, 0), "#F9D88E")
    yield moved(scaled(list(_robot()), 0.74), 0, -14)
    yield flat(dots(6, (-62, -246), (62, -246)), CORAL)


@drawing
def secret_kitchen():
    """Its floor is at 0.15, its counter at 1.7 and its shelf at 3.5."""
    wall = "#F7D9A8"
    yield solid(slab(228, -560, 0, 30, 0) | slab(228, -60, 0, 4, 0), PLUM, rim=(-7, 0))
    yield rivets(LILAC, *((x, y) for x in (-214, 212) for y in range(-500, -20, 76)))
    room = slab(200, -520, 0, 0, 0)
    yield flat(room, wall), flat(room & (columns(4, *range(-150, 200, 50)) | rows(4, *range(-470, -40, 50))), "#F0C992")
    yield flat(room & below(-34), "#D9A0A8"), flat(room & above(-492), shade(wall, 0.7))
    yield hose(20, MINT, (70, -520), (84, -440), (150, -420), (180, -330)), solid(circle(150, -300, 36), SEA)
    yield flat(circle(149, -302, 27), CREAM), flat(line(5, (149, -302), (162, -318)), CORAL)
    yield solid(cog(104, -226, 28) - circle(104, -226, 7), ROSE), solid(cog(146, -204, 20, 7) - circle(146, -204, 5), BUTTER)
    yield solid(pillow(-192, -140, 10, -14, 16), CORAL), solid(pillow(-198, -153, 18, -134, 8), CREAM)
    yield solid(pillow(-194, -315, 50, -299, 6), SEA), flat(union(*(line(7, (x, -298), (x, -280)) for x in (-160, 16))), shade(SEA))
    yield solid(ellipse(112, -22, 78, 15), MINT), flat(ellipse(112, -25, 56, 8), LED)


@drawing(frames=2)
def secret_stove(is_on):
    """The face of the kitchen's stove, with the kitchen's pivot."""
    coil = line(6, *((x, -62 + 9 * (i % 2 * 2 - 1)) for i, x in enumerate(range(-140, -40, 16))))
    yield flat(pillow(-160, -92, -22, -34, 18), SCREEN)
    yield glow(flat(coil, AMBER)) if is_on else flat(coil, PLUM)
    yield [[flat(circle(x, -112, 14), CHINA), eye(x + 2, -112, 0.7, is_shut=is_on)] for x in (-122, -60)]
    rings = pair(pillow(-178, -155, -102, -147, 4, 0), -90)
    yield glow(flat(rings, ORANGE)) if is_on else flat(rings, SLATE)


@drawing(frames=7)
def secret_shutter(frame):
    """It rolls up. A paw is painted on it, and shows who waits behind."""
    lift = 78 * frame
    paw = rounded(ellipse(0, -226, 52, 40), 4) | union(*(ellipse(*polar(0, -236, 78, a), 19, 25, a) for a in (-56, -19, 19, 56)))
    shutter = [flat(slab(202, -530, 0, 0, 0), SHUTTER), flat(rows(5, *range(-490, -40, 44)) & slab(202, -530, 0, 0, 0), behind(SHUTTER)),
               flat(cog(0, -260, 150, 12), "#FBDDD6"), flat(paw, PLUM),
               flat(slab(64, -486, -440, 22), SCREEN), glow(flat(pair(pillow(16, -477, 34, -449, 9)), LED)),
               solid(slab(202, -38, 0, 3, 0), BUTTER, (turned(columns(20, *range(-260, 261, 46)), 35), PLUM))]
    yield clipped(below(-522), moved(shutter, 0, -lift))
    yield solid(slab(216, -548, -508, 16), LILAC)


@drawing(frames=2)
def secret_lock(is_shut):
    """The pivot is its middle."""
    shackle = ring(0, -18, 19, 10) & above(-16) | pair(pillow(14, -18, 24, 0, 0, 0))
    yield solid(shackle if is_shut else moved(shackle, 36, -10), STEEL)
    yield glow(solid(slab(34, -10, 42, 12), CORAL if is_shut else LIME), flat(circle(0, 10, 7) | tub(3, 6, 10, 28, 2), SCREEN))


@drawing
def card_reader():
    """The slot's rim is at 0.75."""
    yield solid(slab(54, -210, -30, 22), behind(SKY)), flat(slab(42, -198, -128, 14), SCREEN)


@drawing
def card_reader_front():
    yield solid(slab(58, -68, 0, 14), SKY), flat(slab(44, -66, -60, 3, 0), shade(SKY, 2))
    yield solid(star(0, -30, 21), BUTTER)


@drawing(variants={"yes": True, "no": False})
def card_reader_screen(is_open):
    if is_open:
        return glow(flat(slab(42, -198, -128, 14), LIME), flat(bent_line(11, (-20, -162), (-6, -148), (21, -180)), CHINA))
    card = slab(29, -183, -143, 7)
    return glow(flat(card - card.buffer(-4), LED_PINK), flat(star(0, -162, 12), BUTTER))


@drawing(frames=3)
def card_reader_flap(frame):
    """From shut over the slot to folded down under the reader's front."""
    flap = slab(50, -124, -64, 12)
    if frame == 2:
        return solid(slab(40, -2, 24, 9), GLASS), flat(line(6, (-12, 14), (12, 14)), CORAL)
    return scaled([flat(flap, GLASS, 0.6), flat(flap - flap.buffer(-5), CHINA), flat(line(6, (-12, -116), (12, -116)), CORAL)],
                  1, 1 - 0.6 * frame, about=(0, -64))


@drawing
def guards_desk():
    yield ground_shadow(330)
    yield solid(pillow(-150, -140, -132, 0, 6), behind(SKY)), solid(pillow(30, -140, 156, 0, 12), SKY)
    yield solid(star(93, -72, 32), BUTTER), solid(slab(168, -153, -130, 9), BIRCH)


def _cheese_thief():
    yield flat(below(44), "#9FD0C0"), solid(polygon((4, 44), (70, 44), (70, 4), radius=4), BUTTER), flat(dots(5, (52, 32), (60, 20)), CRUST)
    yield flat(line(4, (-56, 34), (-78, 26), (-80, 4)), PINK), solid(ellipse(-32, 24, 28, 21) | taper(30, 8, (-18, 10), (8, 16)), LILAC)
    yield solid(circle(-26, -10, 15), LILAC), flat(circle(-26, -10, 8) | circle(11, 16, 4), PINK), flat(line(9, (-22, 7), (-4, 7)), INK)
    yield flat(circle(-10, 7, 3), CHINA)


def _dancing_vegetables():
    yield flat(below(48), "#9FD0C0"), flat(pair(line(4, (36, 24), (30, 48)) | line(4, (44, 24), (60, 42))) | line(4, (-24, 0), (0, -12), (18, 0)), INK)
    yield flat(leaf((-46, -30), (-60, -54), 12) | leaf((-46, -30), (-40, -56), 12), LEAF), solid(taper(38, 14, (-46, -18), (-38, 24)), ORANGE)
    yield solid(circle(42, 0, 29), CHERRY), flat(star(42, -27, 12), LEAF), face(-45, -16, 0.36, True), face(42, -2, 0.46, True)


def _racing_penguin():
    yield flat(below(50), "#9FD0C0"), flat(rows(4, -14, 6, 26) & slab(18, -20, 30, 0, 0), CHINA), moved(scaled(list(_penguin()), 0.3), 14, 34)
    yield solid(polygon((-34, 2), (58, 2), (46, 36), (-24, 36), radius=5), CORAL), flat(dots(8, (-14, 44), (38, 44)), SLATE)
    yield flat(union(*(line(4, (-84, y), (-52, y)) for y in (-6, 12, 30))), CHINA)


@drawing(frames=3)
def guards_monitor(frame):
    """What goes on in the shop when nobody looks."""
    glass = slab(118, -186, -36, 18)
    yield flat(pair(line(6, (14, -200), (50, -246))), SLATE), flat(dots(9, (-50, -246), (50, -246)), CORAL)
    yield solid(slab(134, -202, 0, 26, 2), SLATE)
    scene = moved(scaled(list((_cheese_thief, _dancing_vegetables, _racing_penguin)[frame]()), 1.25), 0, -114)
    yield glow(flat(glass, "#CDEEE2"), clipped(glass, scene), flat(circle(-98, -168, 7), CHERRY))
    yield [flat(circle(x, -20, 7), LAMPLIGHT if i == frame else LILAC) for i, x in enumerate((-26, 0, 26))]
