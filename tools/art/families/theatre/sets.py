"""Five painted sets. Each has a backcloth, a piece that swings on a string, and a figure that answers a tap.

A backcloth's pivot is the middle of the line where it meets the stage; its floor cloth lies below that.
"""

from ._parts import *

CLOTH = box(-475, -720, 475, 102)


def _backcloth(skies, floor, *scenery):
    """The skies are bands from the top down."""
    sky = [flat(below(top) & above(4), colour) for top, colour in zip((-720, -330, -190), skies)]
    return clipped(CLOTH, sky, clipped(above(2), scenery), flat(below(0), floor), flat(band(0, 9), INK, 0.1))


def _hanging(length, *picture):
    return [flat(line(3.5, (0, 0), (0, length)), CREAM), moved(picture, 0, length)]


def _tower(x, top, half):
    wall = "#F7E3DA"
    yield solid(pillow(x - half, top, x + half, 20, 6), wall, rim=(-10, 0))
    yield flat(line(4, (x, top - 90), (x, top - 128)), WALNUT)
    yield flat(polygon((x, top - 130), (x + 38, top - 119), (x, top - 106), radius=2), BUTTER)
    yield solid(polygon((x - half - 14, top + 6), (x, top - 104), (x + half + 14, top + 6), radius=6), PINK, rim=(-10, -5))
    yield flat(pillow(x - 13, top + 34, x + 13, top + 80, 12), LILAC)


@drawing
def set_castle():
    wall = pillow(-330, -190, -10, 20, 4) | union(*(pillow(x, -216, x + 30, -180, 4) for x in range(-320, -20, 48)))
    gate = pillow(-222, -140, -118, 60, 50)
    yield _backcloth(("#B5E0EE", "#CBE9EF", "#E4F2E6"), "#E9D3C4",
                     [flat(ring(250, 40, radius, 24), colour)
                      for radius, colour in ((400, "#F6B9BE"), (377, "#FAE3A8"), (354, "#BFE3BC"))],
                     flat(puff(420, -300, 1.1) | puff(20, -400, 0.8), CHINA),
                     flat(ellipse(300, 30, 330, 170), "#B5D99B"), flat(ellipse(-200, 40, 420, 130), "#9DCD8B"),
                     list(_tower(-170, -320, 56)), solid(wall, "#EFD2CF", rim=(-6, 0)), list(_tower(-350, -270, 46)),
                     list(_tower(0, -240, 42)), flat(gate.buffer(12), CREAM), flat(gate, "#CE9A72"),
                     flat(columns(4, -196, -170, -144) & gate, "#B98160"),
                     solid(puff(-430, -14, 0.9) | puff(440, -14, 1), "#86BF85"),
                     flat(dots(7, (-440, -40), (-400, -20), (420, -44)), PINK))
    yield flat(union(*(pillow(x, y, x + 66, y + 22, 10) for y, start in ((22, -440), (62, -390))
                       for x in range(start, 400, 118))),
               "#DFC3B7")


@drawing
def set_castle_hanger():
    return _hanging(280, solid(blossom(0, 40, 62, 12), AMBER), solid(circle(0, 40, 44), BUTTER), face(0, 38, 0.7))


@drawing(frames=3)
def set_castle_figure(frame):
    """A dragon, who breathes paper flames."""
    yield solid(taper(60, 14, (30, -40), (104, -30), (134, -80), (122, -120)), behind(LEAF))
    yield solid(turned(blob((20, -150), (70, -240), (126, -222), (112, -190), (124, -160), (92, -148), (84, -116)), -8 * frame,
                       (20, -140)), ORANGE)
    yield solid(dots(15, (34, -280), (52, -246), (50, -206)), ORANGE)
    yield solid(blob((-30, -190), (34, -190), (72, -90), (58, -6), (-54, -6), (-66, -90)) | pair(ellipse(40, -12, 30, 14)), LEAF,
                (ellipse(-14, -72, 38, 62), BUTTER))
    if frame:
        reach = 70 + 55 * frame
        flame = blob((-84, -216), (-80 - reach * 0.6, -256), (-84 - reach * 0.7, -232), (-90 - reach, -226),
                     (-84 - reach * 0.72, -202),
                     (-80 - reach * 0.7, -176))
        yield solid(flame, CORAL), flat(scaled(flame, 0.6, about=(-88, -216)), BUTTER)
    yield solid(taper(16, 7, (-26, -280), (-32, -312)) | taper(16, 7, (12, -282), (20, -314)), CREAM)
    yield solid(rounded(ellipse(-4, -238, 56, 52) | ellipse(-48, -218, 46, 32), 10), LEAF)
    yield face(-8, -250, 0.85, None, shut=frame == 2), flat(dots(3.5, (-78, -230), (-62, -232)), shade(LEAF, 2))
    yield flat(ellipse(-70, -208, 14, 9), "#7A2B46") if frame else flat(line(4.5, (-76, -208), (-50, -201), (-26, -210)), INK)


def _tree(x, half, colour):
    return solid(taper(half * 2.4, half * 1.7, (x, 20), (x + 8, -200), (x, -560)) | taper(26, 14, (x, -280), (x - x / 5, -380)),
                 colour,
                 rim=(-12, 0))


@drawing
def set_forest():
    pines = union(*(polygon((x, top), (x + 78, 10), (x - 78, 10), radius=8) for x, top in ((-290, -300), (-40, -340), (90, -260),
                                                                                          (230, -330), (330, -250))))
    crowns = union(*(puff(x, y, 1.9) for x, y in ((-420, -440), (-240, -490), (0, -520), (250, -490), (430, -430)))) | above(-500)
    yield _backcloth(("#CFE8C8", "#E1F0CB", "#F4F3CF"), "#A9D28C", flat(pines, "#B4D9B4"),
                     flat(ellipse(0, 30, 560, 90), "#9CCB95"),
                     solid(pillow(-216, -130, -64, 0, 8), "#F8E3C0"),
                     solid(polygon((-238, -116), (-140, -222), (-42, -116), radius=10), "#EE9A8C",
                           (dots(10, (-140, -180), (-180, -140), (-104, -142)), CREAM)),
                     flat(pillow(-196, -88, -150, 30, 22), "#C9966E"), flat(circle(-106, -72, 19), LAMPLIGHT),
                     _tree(-400, 34, "#BE9070"), _tree(410, 36, "#BE9070"), solid(crowns, "#7FBA86"),
                     flat(dots(11, (-380, -440), (-250, -470), (280, -470), (420, -410)), "#F29A8E"),
                     solid(puff(-330, -16, 1) | puff(330, -12, 0.9), "#7FBA86"))
    yield flat(union(*(blossom(x, y, 9) for x, y in scattered(3, 880, 24, 84, 11))).buffer(0) & CLOTH, CREAM)
    yield flat(union(*(blossom(-x, y, 9) for x, y in scattered(5, 440, 24, 84, 5))), BUTTER)


@drawing
def set_forest_hanger():
    wing = ellipse(26, 6, 26, 22, -30) | ellipse(20, 38, 17, 15, 30)
    return _hanging(340, solid(pair(wing), ROSE), flat(pair(circle(30, 4, 8)), CREAM), solid(ellipse(0, 20, 8, 28), PLUM))


@drawing(frames=3)
def set_forest_figure(frame):
    """A wolf, who rises from his bush to howl."""
    fur = "#9A93BD"
    ears = polygon((-56, -26), (-52, -96), (-10, -48), radius=6) | polygon((14, -48), (54, -96), (58, -26), radius=6)
    head = [solid(ears | ellipse(0, 0, 62, 54) | pair(polygon((40, -14), (82, 16), (36, 40), radius=4)), fur,
                  (ellipse(0, 32, 34, 28), CREAM)), flat(ears.buffer(-11) & above(-48), PINK),
            face(0, -8, 1, None, shut=frame > 0), flat(ellipse(0, 12, 11, 8), INK),
            flat(ellipse(0, 36, 9, 11), "#7A2B46") if frame else flat(line(4, (-13, 28), (0, 35), (13, 28)), INK)]
    y = (-148, -190, -226)[frame]
    yield solid(pillow(-46, y + 20, 46, -30, 30), fur, (ellipse(0, y + 100, 26, 56), CREAM))
    yield moved(turned(head, -7 * frame), 0, y)
    yield solid(puff(0, -48, 1.6), PINE), flat(dots(8, (-70, -50), (-14, -84), (30, -40), (78, -58)), CORAL)


def _weed(x, height, colour):
    return solid(taper(30, 12, (x, 10), (x - 16, -height * 0.3), (x + 16, -height * 0.65), (x - 6, -height)), colour, rim=(-5, 0))


def _coral(x, colour):
    return solid(rounded(union(line(26, (x, 10), (x, -150)), line(22, (x, -40), (x - 44, -62), (x - 52, -116)),
                               line(22, (x, -66), (x + 40, -88), (x + 46, -132))), 5), colour)


def _fish(colour):
    return [solid(polygon((-20, 0), (-64, -26), (-64, 26), radius=5), behind(colour)),
            solid(ellipse(0, 0, 44, 30), colour, (columns(11, -14, 6), CREAM)), flat(circle(26, -6, 4.5), INK)]


@drawing
def set_sea():
    shafts = union(*(polygon((x, -720), (x + 70, -720), (x - 60, 0), (x - 190, 0), radius=0) for x in (-200, 90, 380)))
    yield _backcloth(("#8FD0E0", "#7FC3DC", "#74B4D6"), "#F3DDAE", flat(shafts, CHINA, 0.14),
                     flat(ellipse(-260, 30, 260, 150) | ellipse(300, 30, 250, 110), "#6CA3CC"),
                     _weed(-430, 380, "#6DBBA2"), _weed(-385, 270, "#8BCBA6"), _weed(435, 400, "#6DBBA2"),
                     _weed(390, 290, "#8BCBA6"),
                     _coral(-290, "#F4A3AE"), moved(scaled(_coral(0, "#F8C58C"), 0.7), -110, 0), _coral(310, "#C3A5DC"),
                     [moved(scaled(_fish("#FAD98A"), 0.5), x, y)
                      for x, y in ((-250, -380), (-170, -410), (-160, -350), (-80, -384))],
                     flat(union(*(ring(x, y, r, 4) for x, y,
                                  r in ((-330, -260, 11), (-312, -310, 15), (-30, -260, 10), (250, -400, 14),
                                                                  (226, -440, 9)))), "#D5F0F2"))
    yield flat(union(*(line(4, (x - 460, y), (x - 440, y - 5), (x - 420, y)) for x, y in scattered(8, 880, 26, 86, 10))),
               "#E4C592")


@drawing
def set_sea_hanger():
    return _hanging(320, moved(_fish(ORANGE), 0, 24))


@drawing(frames=3)
def set_sea_figure(frame):
    """An octopus, who waves."""
    lift = 46 * frame
    outer = taper(34, 14, (30, -100), (84, -70 - lift * 0.6), (126, -84 - lift * 1.2), (124, -126 - lift * 1.3))
    inner = taper(36, 16, (14, -90), (36, -30), (76, -12), (100, -36 - lift * 0.3))
    yield solid(pair(outer), behind(ROSE)), solid(pair(inner) | taper(34, 18, (0, -90), (-4, -40), (6, -10)), ROSE)
    yield solid(blob((0, -262), (68, -226), (72, -140), (40, -88), (-40, -88), (-72, -140), (-68, -226)), ROSE)
    yield flat(dots(8, (-30, -228), (-48, -204)), PINK), face(4, -156, 1.1, ("smile", "ooh", "laugh")[frame], shut=frame == 2)
    yield solid(polygon((-24, -256), (-30, -294), (-12, -278), (2, -302), (16, -278), (34, -294), (28, -256), radius=2), BUTTER)


@drawing
def set_space():
    ground = "#CFC6E2"
    yield _backcloth(("#55508F", "#635B9F", "#7668AC"), ground,
                     flat(stars(13, (-420, -420), (-100, -430), (30, -330), (420, -260), (-400, -200), (200, -440)), LAMPLIGHT),
                     flat(dots(4, *((x - 460, y) for x, y in scattered(2, 920, -470, -120, 26))), BULB),
                     solid(circle(-250, -330, 74), "#8CC6E4", (puff(-282, -356, 0.55) | puff(-212, -296, 0.5), "#A5D69A")),
                     flat(taper(3, 16, (-130, -230), (-30, -200)), "#9F92CE"), flat(star(-24, -198, 15), BULB),
                     flat(rounded(polygon((-480, 10), (-390, -130), (-320, -120), (-230, -30), (200, -40), (330, -150),
                                          (400, -140),
                                          (490, 10)), 14), "#A99CCB"), flat(ellipse(0, 20, 600, 56), "#BDB2D8"))
    for x, y, size in ((-380, 60, 52), (-190, 34, 32), (190, 74, 40), (390, 36, 36)):
        yield flat(ellipse(x, y, size, size * 0.3), "#E0D9EC"), flat(ellipse(x, y - 1, size - 9, size * 0.3 - 5), "#B3A7D0")


@drawing
def set_space_hanger():
    hoop = turned(ellipse(0, 44, 84, 24) - ellipse(0, 42, 64, 13), -14, (0, 44))
    return _hanging(290, flat(hoop, CREAM), solid(circle(0, 44, 46), AMBER, (turned(rows(9, 22, 44), -14, (0, 44)), ORANGE)),
                    flat(hoop & turned(below(46), -14, (0, 44)), CREAM))


@drawing(frames=3)
def set_space_figure(frame):
    """A rocket with a passenger. It hops."""
    lift = 44 * frame
    if frame:
        flame = blob((-28, -40 - lift), (28, -40 - lift), (20, -lift * 0.5), (0, 0), (-20, -lift * 0.5))
        yield solid(flame, ORANGE), flat(scaled(flame, 0.55, about=(0, -40 - lift)), BUTTER)
    hull = blob((0, -310), (50, -240), (62, -140), (42, -40), (-42, -40), (-62, -140), (-50, -240))
    yield moved([solid(pair(blob((44, -130), (92, -76), (94, 0), (70, -30), (36, -50))), CORAL),
                 solid(tub(26, 34, -50, -24), SLATE),
                 solid(hull, CREAM, (above(-246), CORAL), (rows(14, -78), SKY)), solid(circle(0, -172, 44), SEA),
                 flat(circle(0, -173, 34), GLASS), clipped(circle(0, -173, 34), flat(ellipse(0, -160, 30, 34), LEAF)),
                 face(0, -172, 0.5, "laugh" if frame else "smile")], 0, -lift)


@drawing
def set_ship():
    sail = blob((-370, -430), (-250, -436), (-130, -430), (-112, -320), (-130, -220), (-250, -236), (-370, -220), (-352, -320))
    rail = rows(18, -96) | columns(15, *range(-450, 460, 60)) & below(-96)
    yield _backcloth(("#FBD3B0", "#FCE0B6", "#FDEBC4"), "#D6A578", flat(circle(120, -190, 80), "#FFF4C8"),
                     flat(puff(-20, -390, 0.8) | puff(420, -420, 0.9), CHINA),
                     flat(taper(16, 9, (350, -170), (356, -250), (376, -300)), "#C79A72"),
                     flat(union(*(leaf((376, -300), polar(376, -300, 74, turn), 26) for turn in (-110, -55, 0, 60, 115))),
                          "#8CC48E"),
                     flat(ellipse(350, -150, 110, 44), "#F3D9A0"), flat(waves(-166, 70, 14), "#94CFD6"),
                     flat(waves(-118), "#74BAC9"),
                     solid(pillow(-264, -720, -236, 20), "#BE8B66", rim=(-7, 0)),
                     solid(sail, CREAM, (columns(40, -330, -250, -170), "#F3A59C")),
                     solid(pillow(-392, -446, -108, -426), "#BE8B66"),
                     flat(line(4, (-385, -430), (-470, -100)) | line(4, (-115, -430), (-40, -100)), ROPE),
                     solid(rail & box(-500, -200, 500, 20), "#C9966E", rim=(-3, -5)), solid(box(-500, -34, 500, 20), "#BE8B66"))
    yield flat(rows(3, 34, 68) & CLOTH, "#C28F62")


@drawing
def set_ship_hanger():
    return _hanging(300, solid(pair(taper(18, 7, (0, 16), (32, -8), (70, 8))), CHINA), solid(ellipse(0, 20, 24, 17), CHINA),
                    flat(polygon((18, 12), (40, 20), (18, 26), radius=1.5), AMBER), flat(circle(11, 14, 3.2), INK))


@drawing(frames=3)
def set_ship_figure(frame):
    """A cannon that shoots flowers."""
    kick = (0, 16, 6)[frame]
    barrel = [solid(circle(92, 0, 14) | taper(62, 88, (-70, 0), (44, 0)), SLATE, (columns(12, -20, 30), GOLD)),
              solid(pillow(-104, -40, -76, 40, 12), GOLD), shine(SLATE, (-58, -17), (-36, -20))]
    if frame:
        x, y = (-120, -190) if frame == 1 else (-150, -236)
        yield solid(puff(x, y, 0.5 + 0.3 * frame), CHINA)
        for colour, place in zip((ROSE, BUTTER, SKY, CORAL), around(x, y - 10, 36 * frame, 4, 30)):
            yield solid(blossom(*place, 17), colour), flat(circle(*place, 5), CREAM)
    yield moved([moved(turned(barrel, 34), 0, -104),
                 solid(polygon((-30, -84), (40, -84), (104, -4), (-30, -24), radius=8), WALNUT),
                 solid(ring(0, -46, 38, 16) | union(*(line(8, (0, -46), end) for end in around(0, -46, 36, 6, kick))), CORAL),
                 flat(circle(0, -46, 11), GOLD)], kick, 0)
