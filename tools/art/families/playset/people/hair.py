"""Haircuts: a piece in front of the head, and for most a piece behind it. Fringes stay above the brows."""

from kit import *

from ._hairdresser import *

PARTED = ((-82, -42), (-68, -44), (-62, -52), (-36, -88), (12, -108), (50, -90), (68, -56), (72, -48), (84, -46))


@drawing
def hair_tousled():
    fringe = cap((-82, -46), (-68, -46), (-62, -50), (-57, -70), (-48, -90), (-36, -88), (-22, -86), (-14, -93), (-10, -102),
                 (4, -92), (22, -88), (26, -95), (28, -103), (42, -93), (58, -88), (66, -72), (70, -54), (76, -52), (84, -52))
    tufts = taper(30, 9, (-6, -124), (10, -146), (34, -150)) | taper(24, 8, (-26, -122), (-22, -140), (-8, -152))
    return front(soft(fringe | tufts))


@drawing
def hair_crop():
    short = cap((-80, -48), (-68, -48), (-63, -52), (-58, -76), (-46, -98), (-6, -96), (26, -106), (44, -99), (57, -96),
                (66, -76), (70, -54), (75, -52), (82, -52), volume=6)
    flicks = (taper(26, 9, (x - 12, y + 16), (x, y)) for x, y in ((-8, -144), (20, -146), (46, -136)))
    return front(soft(union(short, *flicks)), strokes(((27, -108), (30, -116), (29, -126))))


@drawing
def hair_quiff():
    sides = cap((-82, -46), (-68, -46), (-62, -50), (-58, -74), (-46, -94), (6, -100), (54, -92), (65, -76), (70, -54),
                (75, -52), (84, -52))
    wave = blob((-52, -104), (-36, -136), (8, -152), (50, -156), (72, -140), (68, -112), (44, -96), (0, -95))
    return front(soft(sides | wave), strokes(((-6, -108), (28, -114), (52, -132))),
                 sheen=line(7, (-44, -110), (-26, -131), (2, -140)) | circle(17, -142, 3.7))


@drawing
def hair_bob():
    bell = blob((0, -138), (58, -121), (84, -70), (86, -18), (70, 2), (0, -20), (-68, 2), (-87, -18), (-85, -70), (-57, -121))
    face = pillow(-57, -90, 67, 40, radius=26, bulge=3) | polygon((-22, -86), (-16, -108), (-9, -86), radius=0)
    return front(soft(bell - face, 5), strokes(((-74, -58), (-75, -34), (-68, -12))))


@drawing
def hair_bob_back():
    return back(pillow(-80, -90, 80, 16, radius=32))


@drawing
def hair_long():
    return front(soft(cap((-84, -40), (-70, -42), (-64, -48), (-30, -84), (26, -108), (54, -88), (68, -54), (74, -46), (86, -44),
                          volume=9)), strokes(((18, -120), (-10, -102), (-40, -88))))


@drawing
def hair_long_back():
    fall = blob((0, -136), (62, -116), (86, -60), (86, -4), (94, 38), (72, 66), (36, 58), (0, 56), (-40, 60), (-74, 68),
                (-96, 40), (-87, -4), (-87, -60), (-62, -116))
    return back(fall, strokes(((-72, -6), (-78, 26), (-72, 52)), ((72, -6), (77, 24), (70, 50))))


CURLS = ((-74, -66, 16), (-72, -90, 22), (-52, -114, 26), (-22, -130, 27), (14, -132, 27), (47, -118, 26),
         (70, -94, 22), (76, -68, 14))


@drawing
def hair_curls():
    hairline = dots(17, (-46, -98), (-20, -107), (9, -110), (37, -106), (56, -98))
    coils = strokes(((22, -128), (32, -132), (38, -122)), ((-8, -112), (1, -116), (8, -108)), ((56, -104), (65, -106), (69, -96)))
    return front(soft(union(hairline, *(circle(*curl) for curl in CURLS))), coils,
                 sheen=line(7, (-62, -104), (-50, -122), (-28, -134)) | circle(-13, -139, 3.7))


@drawing
def hair_curls_back():
    halo = [circle(x * 1.14, y * 1.05, radius + 4) for x, y, radius in CURLS]
    return back(soft(union(*halo, circle(-80, -38, 20), circle(82, -42, 18), ellipse(0, -80, 70, 50))))


@drawing
def hair_parted():
    """Also the front of the buns, braids and bunches."""
    return front(soft(cap(*PARTED)), strokes(((12, -110), (11, -122), (8, -132))))


@drawing
def hair_buns_back():
    yield back(soft(puff(-64, -130, 33) | puff(68, -127, 30)))
    ties = line(12, (-68, -106), (-55, -119), (-39, -127)) | line(12, (44, -126), (58, -117), (70, -104))
    yield solid(ties, ORANGE, rim=(-1, -2))


@drawing
def hair_braids_back():
    for side in (-1, 1):
        links = [(side * (74 + index * 3.5) + 1, -20 + index * 17) for index in range(4)]
        x, y = links[-1]
        yield back(soft(blob((x, y + 6), (x + 11, y + 26), (x + side * 4, y + 36), (x - 11, y + 26))))
        for index, link in reversed(list(enumerate(links))):
            yield back(ellipse(*link, 16 - index * 1.3, 13, side * (14 if index % 2 else -14)))
        yield solid(line(9, (x - 7, y + 13), (x + 7, y + 13)), SEA, rim=(-1, -2))


@drawing
def hair_bunches_back():
    bunch = blob((66, -92), (90, -106), (114, -88), (119, -52), (106, -24), (101, -44), (88, -62))
    yield back(soft(pair(bunch, 1), 3), pair(strokes(((94, -92), (107, -76), (109, -54))), 1))
    yield solid(pair(ellipse(77, -92, 9, 14, -24), 1), ROSE, rim=(-1, -3))


@drawing
def hair_ponytail():
    swept = cap((-82, -42), (-68, -44), (-62, -50), (-24, -86), (34, -106), (57, -86), (69, -56), (74, -50), (84, -48))
    return front(soft(swept))


@drawing
def hair_ponytail_back():
    tail = blob((-50, -122), (-76, -146), (-110, -134), (-122, -90), (-116, -48), (-128, -18), (-100, -24),
                (-86, -60), (-80, -100))
    yield back(soft(tail), strokes(((-88, -130), (-105, -100), (-103, -52))))
    yield solid(ellipse(-60, -119, 10, 17, 40), BUTTER, rim=(-1, -3))


@drawing
def hair_topknot():
    waves = cap((-84, -44), (-70, -44), (-63, -50), (-58, -66), (-46, -76), (-28, -95), (10, -101), (44, -94), (60, -78),
                (67, -68), (70, -52), (76, -48), (86, -48), volume=9)
    return front(soft(waves), strokes(((12, -104), (16, -118), (12, -132)), ((48, -100), (46, -112), (36, -124))))


@drawing
def hair_topknot_back():
    yield solid(line(6, (-36, -168), (42, -146)) | circle(-38, -169, 7), CORAL, rim=(-1, -2))
    yield back(ellipse(2, -148, 32, 26), strokes(((-16, -152), (0, -163), (18, -155))))


@drawing
def hair_locs():
    ends = ((-78, -52), (78, -58), (-60, -76), (63, -82), (-38, -93), (42, -97), (-13, -100), (15, -101))
    locs = [taper(23, 19, (x * 0.3 + 2, -134 + abs(x) * 0.08), (x * 0.8, (y - 134) / 2 - abs(x) * 0.13), (x, y)) for x, y in ends]
    yield front(soft(union(*locs, ellipse(2, -116, 48, 16))), sheen=None)
    yield [typed("Hair", solid(loc, TINTABLE, rim=(-3, -3))) for loc in locs]
    yield flat(line(6, (-46, -104), (-36, -118), (-20, -127)) | circle(-6, -130, 3.4), SHEEN, 0.3)


@drawing
def hair_locs_back():
    yield back(ellipse(0, -66, 76, 62))
    for x, y in ((-58, 24), (60, 22), (-78, 12), (80, 8), (-94, -14), (95, -20)):
        yield back(taper(23, 22, (x * 0.6, -108), (x * 0.96, -52), (x, y)))
    yield solid(line(8, (-86, 2), (-71, 2)) | line(8, (73, -3), (88, -3)), BUTTER, rim=(-1, -2))


@drawing
def hair_scarf():
    cloth = blob((0, -140), (60, -122), (86, -68), (79, -20), (50, 9), (6, 25), (-44, 8), (-78, -22), (-86, -68), (-59, -122))
    face = blob((10, -102), (50, -90), (68, -56), (64, -20), (40, 0), (8, 7), (-28, -1), (-53, -22), (-55, -58), (-33, -90))
    yield flat(face.buffer(1) & above(-96) | (face - moved(face, 0, 9)) & above(-70), CREAM)
    yield front(cloth - face, strokes(((-70, -52), (-62, -18), (-36, 2))))


@drawing
def hair_scarf_back():
    drape = blob((-72, -40), (-78, 4), (-74, 44), (-40, 48), (40, 40), (66, 26), (70, -10), (72, -40))
    return back(soft(drape), strokes(((-62, 2), (-66, 20), (-62, 36))))


@drawing
def hair_wreath():
    """What is left around a bald head."""
    yield flat(line(7, (-42, -98), (-30, -110), (-14, -116)), SHEEN, 0.45)
    yield front(soft(dots(13, (-72, -78), (-80, -64), (-70, -58)) | dots(11, (73, -80), (81, -67), (74, -60))), sheen=None)


@drawing
def hair_curl():
    return front(taper(19, 7, (-2, -116), (-7, -136), (6, -152), (23, -147), (21, -135), (12, -136))
                 | taper(13, 6, (-10, -117), (-22, -128), (-26, -140)), sheen=None)


@drawing
def hair_fluff():
    fluff = dots(14, (-38, -114), (-20, -126), (2, -130), (24, -126), (42, -114), (-12, -112), (14, -112))
    return front(soft(fluff | dots(6, (2, -100))), sheen=line(6, (-36, -119), (-24, -128), (-10, -132)))
