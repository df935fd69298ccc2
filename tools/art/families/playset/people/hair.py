"""Haircuts: a piece in front of the head, and for most a piece behind it. Fringes stay above the brows."""

from kit import *

from ._hairdresser import *

PARTED = ((-82, -42), (-68, -44), (-62, -52), (-36, -88), (12, -108), (50, -90), (68, -56), (72, -48), (84, -46))


@haircut
def hair_tousled():
    fringe = cap((-82, -46), (-68, -46), (-62, -50), (-57, -70), (-48, -90), (-36, -88), (-22, -86), (-14, -93), (-10, -102),
                 (4, -92), (22, -88), (26, -95), (28, -103), (42, -93), (58, -88), (66, -72), (70, -54), (76, -52), (84, -52))
    tufts = taper(30, 9, (-6, -124), (10, -146), (34, -150)) | taper(24, 8, (-26, -122), (-22, -140), (-8, -152))
    return front(soft(fringe | tufts))


@haircut
def hair_crop():
    short = cap((-80, -48), (-68, -48), (-63, -52), (-58, -76), (-46, -98), (-6, -96), (26, -106), (44, -99), (57, -96),
                (66, -76), (70, -54), (75, -52), (82, -52), volume=6)
    flicks = (taper(26, 9, (x - 12, y + 16), (x, y)) for x, y in ((-8, -144), (20, -146), (46, -136)))
    return front(soft(union(short, *flicks)), strokes(((27, -108), (30, -116), (29, -126))))


@haircut
def hair_quiff():
    sides = cap((-82, -46), (-68, -46), (-62, -50), (-58, -74), (-46, -94), (6, -100), (54, -92), (65, -76), (70, -54),
                (75, -52), (84, -52))
    wave = blob((-52, -104), (-36, -136), (8, -152), (50, -156), (72, -140), (68, -112), (44, -96), (0, -95))
    return front(soft(sides | wave), strokes(((-6, -108), (28, -114), (52, -132))),
                 sheen=line(7, (-44, -110), (-26, -131), (2, -140)) | circle(17, -142, 3.7))


@haircut
def hair_bob():
    bell = blob((0, -138), (58, -121), (84, -70), (86, -18), (70, 2), (0, -20), (-68, 2), (-87, -18), (-85, -70), (-57, -121))
    face = pillow(-57, -90, 67, 40, radius=26, bulge=3) | polygon((-22, -86), (-16, -108), (-9, -86), radius=0)
    return front(soft(bell - face, 5), strokes(((-74, -58), (-75, -34), (-68, -12))))


@haircut
def hair_bob_back():
    return back(pillow(-80, -90, 80, 16, radius=32))


@haircut
def hair_long():
    return front(soft(cap((-84, -40), (-70, -42), (-64, -48), (-30, -84), (26, -108), (54, -88), (68, -54), (74, -46), (86, -44),
                          volume=9)), strokes(((18, -120), (-10, -102), (-40, -88))))


@haircut
def hair_long_back():
    fall = blob((0, -136), (62, -116), (86, -60), (86, -4), (94, 38), (72, 66), (36, 58), (0, 56), (-40, 60), (-74, 68),
                (-96, 40), (-87, -4), (-87, -60), (-62, -116))
    return back(fall, strokes(((-72, -6), (-78, 26), (-72, 52)), ((72, -6), (77, 24), (70, 50))))


CURLS = ((-74, -66, 16), (-72, -90, 22), (-52, -114, 26), (-22, -130, 27), (14, -132, 27), (47, -118, 26),
         (70, -94, 22), (76, -68, 14))


@haircut
def hair_curls():
    hairline = dots(17, (-46, -98), (-20, -107), (9, -110), (37, -106), (56, -98))
    coils = strokes(((22, -128), (32, -132), (38, -122)), ((-8, -112), (1, -116), (8, -108)), ((56, -104), (65, -106), (69, -96)))
    return front(soft(union(hairline, *(circle(*curl) for curl in CURLS))), coils,
                 sheen=line(7, (-62, -104), (-50, -122), (-28, -134)) | circle(-13, -139, 3.7))


@haircut
def hair_curls_back():
    halo = [circle(x * 1.14, y * 1.05, radius + 4) for x, y, radius in CURLS]
    return back(soft(union(*halo, circle(-80, -38, 20), circle(82, -42, 18), ellipse(0, -80, 70, 50))))


@haircut
def hair_parted():
    """Also the front of the buns, braids and bunches."""
    return front(soft(cap(*PARTED)), strokes(((12, -110), (11, -122), (8, -132))))


@haircut(sinks=72)
def hair_buns_back():
    yield back(soft(puff(-64, -130, 33) | puff(68, -127, 30)))
    ties = line(12, (-68, -106), (-55, -119), (-39, -127)) | line(12, (44, -126), (58, -117), (70, -104))
    yield solid(ties, ORANGE, rim=(-1, -2))


@haircut
def hair_braids_back():
    for side in (-1, 1):
        links = [(side * (74 + index * 3.5) + 1, -20 + index * 17) for index in range(4)]
        x, y = links[-1]
        yield back(soft(blob((x, y + 6), (x + 11, y + 26), (x + side * 4, y + 36), (x - 11, y + 26))))
        for index, link in reversed(list(enumerate(links))):
            yield back(ellipse(*link, 16 - index * 1.3, 13, side * (14 if index % 2 else -14)))
        yield solid(line(9, (x - 7, y + 13), (x + 7, y + 13)), SEA, rim=(-1, -2))


@haircut(sinks=26)
def hair_bunches_back():
    bunch = blob((66, -92), (90, -106), (114, -88), (119, -52), (106, -24), (101, -44), (88, -62))
    yield back(soft(pair(bunch, 1), 3), pair(strokes(((94, -92), (107, -76), (109, -54))), 1))
    yield solid(pair(ellipse(77, -92, 9, 14, -24), 1), ROSE, rim=(-1, -3))


@haircut
def hair_ponytail():
    swept = cap((-82, -42), (-68, -44), (-62, -50), (-24, -86), (34, -106), (57, -86), (69, -56), (74, -50), (84, -48))
    return front(soft(swept))


@haircut(sinks=62)
def hair_ponytail_back():
    tail = blob((-50, -122), (-76, -146), (-110, -134), (-122, -90), (-116, -48), (-128, -18), (-100, -24),
                (-86, -60), (-80, -100))
    yield back(soft(tail), strokes(((-88, -130), (-105, -100), (-103, -52))))
    yield solid(ellipse(-60, -119, 10, 17, 40), BUTTER, rim=(-1, -3))


@haircut
def hair_topknot():
    waves = cap((-84, -44), (-70, -44), (-63, -50), (-58, -66), (-46, -76), (-28, -95), (10, -101), (44, -94), (60, -78),
                (67, -68), (70, -52), (76, -48), (86, -48), volume=9)
    return front(soft(waves), strokes(((12, -104), (16, -118), (12, -132)), ((48, -100), (46, -112), (36, -124))))


@haircut(sinks=70)
def hair_topknot_back():
    yield solid(line(6, (-36, -168), (42, -146)) | circle(-38, -169, 7), CORAL, rim=(-1, -2))
    yield back(ellipse(2, -148, 32, 26), strokes(((-16, -152), (0, -163), (18, -155))))


@haircut
def hair_locs():
    ends = ((-78, -52), (78, -58), (-60, -76), (63, -82), (-38, -93), (42, -97), (-13, -100), (15, -101))
    locs = [taper(23, 19, (x * 0.3 + 2, -134 + abs(x) * 0.08), (x * 0.8, (y - 134) / 2 - abs(x) * 0.13), (x, y)) for x, y in ends]
    yield front(soft(union(*locs, ellipse(2, -116, 48, 16))), sheen=None)
    yield [typed("Hair", solid(loc, TINTABLE, rim=(-3, -3))) for loc in locs]
    yield flat(line(6, (-46, -104), (-36, -118), (-20, -127)) | circle(-6, -130, 3.4), SHEEN, 0.3)


@haircut
def hair_locs_back():
    yield back(ellipse(0, -66, 76, 62))
    for x, y in ((-58, 24), (60, 22), (-78, 12), (80, 8), (-94, -14), (95, -20)):
        yield back(taper(23, 22, (x * 0.6, -108), (x * 0.96, -52), (x, y)))
    yield solid(line(8, (-86, 2), (-71, 2)) | line(8, (73, -3), (88, -3)), BUTTER, rim=(-1, -2))


@haircut
def hair_scarf():
    cloth = blob((0, -140), (60, -122), (86, -68), (79, -20), (50, 9), (6, 25), (-44, 8), (-78, -22), (-86, -68), (-59, -122))
    face = blob((10, -102), (50, -90), (68, -56), (64, -20), (40, 0), (8, 7), (-28, -1), (-53, -22), (-55, -58), (-33, -90))
    yield flat(face.buffer(1) & above(-96) | (face - moved(face, 0, 9)) & above(-70), CREAM)
    yield front(cloth - face, strokes(((-70, -52), (-62, -18), (-36, 2))))


@haircut
def hair_scarf_back():
    drape = blob((-72, -40), (-78, 4), (-74, 44), (-40, 48), (40, 40), (66, 26), (70, -10), (72, -40))
    return back(soft(drape), strokes(((-62, 2), (-66, 20), (-62, 36))))


@haircut
def hair_wreath():
    """What is left around a bald head."""
    yield flat(line(7, (-42, -98), (-30, -110), (-14, -116)), SHEEN, 0.45)
    yield front(soft(dots(13, (-72, -78), (-80, -64), (-70, -58)) | dots(11, (73, -80), (81, -67), (74, -60))), sheen=None)


@haircut(sinks=20)
def hair_curl():
    return front(taper(19, 7, (-2, -116), (-7, -136), (6, -152), (23, -147), (21, -135), (12, -136))
                 | taper(13, 6, (-10, -117), (-22, -128), (-26, -140)), sheen=None)


@haircut
def hair_fluff():
    fluff = dots(14, (-38, -114), (-20, -126), (2, -130), (24, -126), (42, -114), (-12, -112), (14, -112))
    return front(soft(fluff | dots(6, (2, -100))), sheen=line(6, (-36, -119), (-24, -128), (-10, -132)))


@haircut
def hair_bald():
    return flat(line(7, (-42, -98), (-30, -110), (-14, -116)), SHEEN, 0.45)


SHAVED = cap((-80, -50), (-68, -50), (-63, -54), (-58, -78), (-44, -96), (6, -102), (52, -95), (65, -78), (70, -56), (75, -54),
             (82, -54), volume=0) & HEAD


def shaved():
    return typed("Hair", flat(soft(SHAVED), TINTABLE, 0.5))


@haircut
def hair_stubble():
    return shaved(), hair_bald()


@haircut
def hair_side_parting():
    combed = cap((-82, -46), (-68, -46), (-62, -50), (-56, -78), (-36, -104), (6, -90), (54, -88), (65, -74), (70, -54),
                 (75, -52), (84, -52), volume=8)
    parting = strokes(((-36, -106), (-37, -116), (-33, -126)), ((-8, -112), (22, -105), (50, -106)))
    return front(soft(combed | ellipse(18, -118, 56, 27, 8)), parting, sheen=line(7, (-16, -130), (8, -135), (30, -131)))


@haircut
def hair_bowl():
    bowl = ellipse(1, -76, 86, 66) & above(-52)
    return front(soft(bowl - pillow(-58, -88, 68, 0, radius=20, bulge=2), 5),
                 strokes(((-14, -106), (-17, -97), (-17, -88)), ((32, -106), (36, -97), (36, -88))))


@haircut
def hair_flat_top():
    yield shaved()
    block = moved(tub(66, 60, -168, -92, radius=20), 3, 0) - ellipse(6, -70, 72, 28)
    yield front(soft(block), strokes(((16, -146), (25, -150), (31, -142)), ((34, -120), (43, -124), (48, -115))),
                sheen=line(7, (-46, -128), (-46, -146), (-34, -154)) | circle(-19, -155, 3.7))


@haircut
def hair_waves_back():
    curls = [circle(side * x + 1, y, 25) for side in (-1, 1)
             for x, y in ((48, -118), (70, -88), (80, -52), (84, -16), (80, 20), (60, 44))]
    return back(soft(union(ellipse(0, -44, 78, 98), *curls)),
                pair(strokes(((84, -26), (92, -14), (84, -2)), ((76, 16), (83, 29), (72, 38))), 1))


@haircut
def hair_waves():
    locks = dots(17, (-66, -66), (-52, -90), (-26, -105), (44, -104), (64, -82))
    return front(soft(cap(*PARTED, volume=11) | locks), strokes(((12, -112), (13, -124), (9, -136))))


@haircut
def hair_plait():
    """Swept to one side, and plaited over the shoulder."""
    links = [(-66 + index * 2, -22 + index * 18) for index in range(5)]
    x, y = links[-1]
    yield front(soft(blob((x, y + 8), (x + 12, y + 28), (x + 2, y + 42), (x - 12, y + 28))), sheen=None)
    for index, link in reversed(list(enumerate(links))):
        yield typed("Hair", solid(ellipse(*link, 18 - index * 1.4, 14, 16 if index % 2 else -16), TINTABLE, rim=(-2, -4)))
    yield solid(line(10, (x - 8, y + 14), (x + 8, y + 14)), CORAL, rim=(-1, -2))
    yield front(soft(cap((-86, -22), (-66, -24), (-58, -34), (-32, -82), (30, -106), (56, -88), (69, -56), (74, -50), (84, -48),
                         volume=9)), strokes(((20, -118), (-18, -102), (-52, -72))))


BEADED = ((-92, 6), (-76, 24), (-58, 34), (94, 2), (78, 20), (60, 32))


@haircut
def hair_beads():
    rows_of_hair = strokes(*(((x, y), (x * 0.86 + 1, (y - 134) / 2 - 4), (x * 0.45 + 2, -134)) for x, y in
                             ((-56, -72), (-32, -94), (-6, -102), (22, -102), (48, -92), (66, -72))))
    return front(soft(cap((-82, -44), (-68, -46), (-62, -52), (-42, -88), (8, -100), (52, -88), (68, -56), (72, -48), (84, -46))),
                 rows_of_hair, sheen=None)


@haircut
def hair_beads_back():
    yield back(ellipse(1, -60, 84, 66))
    for (x, y), colour in zip(reversed(BEADED), (SEA, BUTTER, CORAL) * 2):
        yield back(taper(17, 13, (x * 0.66, -96), (x * 0.95, -44), (x, y)))
        yield solid(dots(8, (x, y + 2), (x, y + 15)), colour, rim=(-1, -2.5))


@haircut
def hair_fringe():
    curtain = blob((0, -139), (58, -122), (83, -72), (84, -10), (80, 40), (62, 44), (0, -20), (-60, 44), (-80, 40), (-85, -10),
                   (-84, -72), (-57, -122))
    return front(soft(curtain - pillow(-58, -88, 67, 90, radius=18, bulge=3), 5),
                 strokes(((-73, -48), (-74, -8), (-70, 26)), ((4, -108), (4, -98), (4, -89)), ((32, -106), (35, -97), (35, -89))))


@haircut
def hair_fringe_back():
    return back(pillow(-80, -90, 80, 58, radius=22))


@haircut
def hair_mohawk():
    yield shaved()
    crest = (taper(30, 9, (x * 0.3 + 4, -112), (x, y)) for x, y in ((-40, -160), (-16, -180), (12, -184), (38, -170), (54, -146)))
    yield front(soft(union(ellipse(6, -112, 24, 19), *crest)), sheen=line(6, (-8, -130), (-12, -146), (-14, -160)))


@haircut
def hair_spikes():
    spikes = (taper(40, 9, polar(2, -66, 56, angle), polar(2, -66, 112, angle)) for angle in range(-84, 85, 24))
    fringe = (taper(26, 8, (x, -112), (x + 4, -92)) for x in (-30, -2, 26))
    return front(soft(union(SHAVED.buffer(5), union(*spikes) - HEAD.buffer(-4), *fringe)))


@haircut
def hair_beehive():
    rolls = union(*(ellipse(2, y, width, 26) for y, width in ((-128, 68), (-158, 56), (-186, 40))))
    yield front(soft(cap(*PARTED) | rolls), strokes(((-46, -140), (2, -134), (52, -142)), ((-32, -170), (2, -165), (38, -172))),
                sheen=line(6, (-24, -188), (-14, -198), (0, -201)))
    yield solid(blossom(50, -146, 15), BUTTER, rim=(-1, -2)), flat(circle(50, -147, 5), CORAL)


@haircut
def hair_kitten():
    """Two cones of hair, like a cat's ears."""
    ears = pair(polygon((-76, -92), (-72, -174), (-12, -126), radius=9), 2)
    fringe = cap((-84, -44), (-68, -46), (-62, -52), (-54, -78), (-36, -92), (-12, -92), (10, -84), (30, -93), (50, -90),
                 (64, -74), (70, -54), (76, -50), (86, -50))
    yield front(soft(fringe | ears), sheen=line(7, (-22, -120), (0, -126), (22, -123)))
    yield flat(ears.buffer(-11).buffer(1) & above(-122), PINK)


@haircut
def hair_pompoms_back():
    for x, y, radius in ((-92, -74, 27), (96, -74, 25), (-60, -132, 29), (64, -130, 28), (2, -158, 30)):
        yield back(soft(puff(x, y, radius)))
        yield solid(circle(x * 0.78, (y + 66) * 0.76 - 66, 10), SEA, rim=(-1, -2))


@haircut
def hair_cloud_back():
    cloud = ellipse(2, -92, 100, 84) | dots(30, *(polar(2, -88, 88, angle) for angle in range(-120, 121, 24)))
    yield back(soft(cloud), strokes(((-84, -122), (-78, -136), (-64, -136)), ((62, -146), (76, -144), (80, -130))))
    yield flat(star(-22, -174, 11) | star(44, -170, 7), BUTTER)
