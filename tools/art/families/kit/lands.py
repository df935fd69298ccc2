"""Landscapes, 24 wide: the horizon of a place, and made small the view from a window. Paint is the near land, accent the far.

A window shows about 4.5 of one, so every such stretch has something of its own. The pivot is the foot.
"""

from ._tiles import *

_WIDTH = 2160
_ROOFS = ("#EBA395", "#9DBFD6", "#F0C58A", "#C2A9D6")
_PLASTER, _GLAZING, _SNOW = "#FBEBD3", "#B5C4DA", "#F6F9FB"


def _land(*picture):
    return strip(_WIDTH, clipped(above(30), picture))


def _hills(colour, level, *humps):
    """Each hump is its middle, its half width and its height."""
    return flat(union(below(level), *(ellipse(x, 0, half_width, height) for x, half_width, height in humps)), colour)


def _house(x, y, roof_colour, size=1.0):
    house = [flat(slab(38, -58, 30, 4), _PLASTER), flat(polygon((-52, -54), (52, -54), (0, -100)), roof_colour),
             lit_at_night(pair(pillow(-25, -42, -8, -20, 4, 0)), _GLAZING)]
    return moved(scaled(house, size), x, y)


def _trees(colour, *feet):
    return [flat(spread(line(10, (0, 10), (0, -40)), *feet), "#C9AA8E"),
            flat(spread(rounded(dots(26, (-20, -52), (20, -52)) | circle(0, -78, 30), 5), *feet), colour)]


def _pines(size, *feet):
    pine = union(*(polygon((-half, y), (half, y), (0, y - 78), radius=5) for half, y in ((50, 10), (40, -30), (29, -68))))
    return spread(scaled(pine, size), *feet)


def _peaks(colour, *peaks):
    for x, half_width, height in peaks:
        peak = polygon((x - half_width, 40), (x + half_width, 40), (x, -height), radius=26)
        cap = above(-height + 120) | dots(26, *((x + step, -height + 120) for step in (-66, -8, 52)))
        flank = polygon((x, -height), (x + half_width * 0.3, 40), (x + half_width + 9, 40), (x + 9, -height), radius=0)
        yield [accent(flat(peak, colour), flat(peak & flank, deeper(colour, 0.5))), flat(peak & cap, _SNOW),
               flat(peak & cap & flank, "#E2E8F4")]


def _sea():
    ripples = union(*(line(7, (x - 26, y), (x + 26, y)) for x, y in scattered(6, _WIDTH, -170, -20, 16)))
    return paint(flat(below(-200), "#9CD3DE"), flat(below(-130) | every(120, _WIDTH, ellipse(0, -128, 64, 12)), "#8CCBD9"),
                 flat(ripples, "#C8EAEC"))


def _boat(x, y, colour):
    sails = polygon((4, -128), (58, -34), (4, -34)) | polygon((-4, -108), (-4, -34), (-44, -34))
    return moved([flat(sails, CHINA), flat(tub(58, 38, -28, 0, 6), colour)], x, y)


def _lighthouse(x, y):
    tower = tub(20, 32, -150, 10, 4)
    return moved([flat(tower, CHINA), flat(tower & rows(30, -36, -104), "#EE9F94"),
                  lit_at_night(slab(15, -180, -150, 3, 0), "#FBE7B0"),
                  flat(polygon((-28, -176), (28, -176), (0, -206)) | line(8, (-25, -150), (25, -150)), "#EE9F94")], x, y)


def _windmill(x, y):
    sails = union(*(turned(pillow(-3, -196, 21, -126, 4, 0) | line(6, (0, -112), (0, -190)), angle, (0, -112))
                    for angle in (35, 125, 215, 305)))
    return moved([flat(tub(22, 38, -120, 20, 10), "#EBB9A4"), lit_at_night(slab(9, -56, -28, 8, 0), _GLAZING),
                  flat(sails, CHINA)], x, y)


@drawing
def land_hills():
    return _land(_house(130, -290, _ROOFS[0]), _house(240, -296, _ROOFS[1], 0.9), _windmill(1400, -270),
                 accent(_hills("#C8E5C4", -150, (260, 560, 310), (1400, 620, 280))),
                 _trees("#A9D3A6", (560, -250), (1130, -240), (1720, -226)),
                 paint(_hills("#B7DCB0", -100, (860, 560, 250), (1900, 420, 220))), _house(900, -216, _ROOFS[2]),
                 _trees("#9CCB9A", (780, -200), (1960, -190), (330, -80)), _trees("#F4C48E", (1030, -180), (1500, -90)))


@drawing
def land_village():
    tower = [flat(slab(34, -190, 30, 4), "#F5DFCB"), flat(polygon((-46, -184), (46, -184), (0, -270)), _ROOFS[3]),
             lit_at_night(circle(0, -146, 18), CHINA), flat(bent_line(4, (0, -158), (0, -146), (9, -141)), "#9A8AB0")]
    return _land(accent(_hills("#C8E5C4", -200, (500, 600, 300), (1650, 520, 280))),
                 _trees("#A9D3A6", (420, -280), (1560, -264), (1800, -250)),
                 moved(tower, 1000, -150),
                 [_house(x, y, _ROOFS[index % 4], 1.35) for index, (x, y) in enumerate(
                     ((110, -170), (290, -196), (620, -180), (830, -160), (1180, -184), (1400, -160), (1700, -176),
                      (1960, -190)))],
                 paint(_hills("#B7DCB0", -140, (240, 420, 176), (1250, 400, 156), (1900, 300, 166))),
                 _trees("#9CCB9A", (460, -130), (1290, -120), (1840, -130)),
                 _trees("#F4C48E", (730, -116), (1550, -120), (2090, -130)))


@drawing
def land_town():
    chance = Random(5)
    far = union(*(pillow(x - 62, y, x + 62, 40, 8, 0) for x, y in scattered(1, _WIDTH, -440, -300, 13)))
    fronts = []
    for index, x in enumerate(range(90, _WIDTH, 180)):
        top, colour = -chance.randint(230, 330), ("#F3CDBE", "#F8E6C0", "#CBE2DA", "#DDD0E8", "#F6D9C0")[index % 5]
        roof = (polygon((x - 88, top + 4), (x + 88, top + 4), (x, top - 62)), pillow(x - 88, top - 14, x + 88, top + 6, 6, 0),
                ellipse(x, top + 4, 60, 54) & above(top + 4))[index % 3]
        panes = [pillow(x + dx - 13, y, x + dx + 13, y + 34, 6, 0) for y in range(top + 30, -70, 62) for dx in (-46, 0, 46)]
        fronts += [flat(pillow(x - 82, top, x + 82, 40, 4, 0), colour), flat(roof, _ROOFS[index % 4]),
                   flat(union(*panes), _GLAZING),
                   typed("GlowNightOnly", flat(union(*chance.sample(panes, len(panes) // 2)), WINDOW_LIGHT))]
    return _land(accent(flat(far | below(-200), "#C9DCEA")), fronts,
                 paint(flat(below(-30) | every(360, _WIDTH, dots(44, (-30, -40), (26, -56))), "#A9D3A6")))


@drawing
def land_forest():
    crowns = union(*(circle(x, y, 96) for x, y in scattered(2, _WIDTH, -290, -220, 15)))
    trunks = union(*(taper(26, 16, (x, 20), (x + 4, -220)) for x in (300, 820, 1330, 1880)))
    leaves = spread(rounded(dots(56, (-50, -230), (54, -236)) | circle(0, -290, 70), 8), (300, 0), (1330, 20))
    return _land(accent(flat(rounded(crowns | below(-240), 30), "#BFE0C4")),
                 paint(flat(_pines(1.9, *scattered(3, _WIDTH, -130, -50, 11)) | below(-110), "#9FCFAE")),
                 flat(trunks, "#C2A48E"), flat(leaves, "#B4D996"), flat(moved(leaves, 535, 14), "#F0CB94"),
                 paint(flat(below(-40) | union(*(ellipse(x, y, 90, 50) for x, y in scattered(4, _WIDTH, -60, -30, 10))),
                            "#8FC49E")))


@drawing
def land_fields():
    near = _hills("#F1DFA0", -110, (500, 640, 210), (1700, 480, 180))
    furrows = union(*(line(9, (x, -230), (x + (x % 1100 - 500) * 0.5, 30)) for x in range(60, _WIDTH, 90)))
    barn = [flat(polygon((-62, 30), (-62, -64), (-40, -104), (0, -122), (40, -104), (62, -64), (62, 30)), "#E89C90"),
            flat(slab(24, -56, 10, 3, 0), CHINA), lit_at_night(circle(0, -84, 11), _GLAZING),
            flat(pillow(70, -140, 116, 30, 22), "#D5DCE8")]
    return _land(_windmill(180, -240), moved(barn, 1080, -268),
                 accent(_hills("#C8E5B4", -190, (1100, 620, 280), (100, 420, 250))),
                 _trees("#A9D3A0", (820, -230), (1420, -220), (1900, -190)), paint(near, flat(furrows & near.shape, "#E9D08C")),
                 flat(spread(ellipse(0, 0, 36, 46) & above(6), (520, -200), (610, -186), (1680, -170)), "#E6BE78"))


@drawing
def land_mountains():
    return _land(_peaks("#C5CBE6", (620, 400, 440), (1560, 440, 470), (200, 360, 380), (1080, 380, 360), (1940, 320, 350)),
                 paint(_hills("#B7DCB8", -90, (400, 520, 170), (1500, 560, 150))), _house(1440, -130, _ROOFS[0]),
                 paint(flat(_pines(0.9, (160, -120), (250, -140), (700, -110), (980, -70), (1700, -110), (1790, -96)),
                            "#93C6A6")))


@drawing
def land_snow():
    feet = (120, -150), (220, -176), (760, -110), (1010, -90), (1100, -110), (1760, -140), (1860, -116)
    pines = _pines(1.0, *feet)
    return _land(_peaks("#D3DCF0", (420, 460, 430), (1380, 480, 460), (900, 360, 350), (1900, 380, 370)),
                 paint(_hills("#E4EDF7", -110, (300, 520, 190), (1600, 560, 176))), _house(500, -150, _SNOW, 1.1),
                 _house(1440, -150, _SNOW),
                 flat(pines, "#9CC4BC"), flat(pines - moved(pines, 0, 20), _SNOW),
                 paint(_hills("#F1F6FA", -50, (900, 500, 96), (1950, 320, 84))))


@drawing
def land_sea():
    palm = [flat(taper(14, 9, (0, 0), (8, -50), (24, -96)), "#C9AA8E"),
            flat(union(*(leaf((24, -96), tip, 24) for tip in ((-36, -84), (-14, -134), (56, -136), (84, -86)))), "#9CCB9A")]
    return _land(_lighthouse(260, -240), moved(palm, 1340, -226),
                 accent(flat(ellipse(260, -190, 190, 62) | ellipse(440, -190, 90, 34), "#BFDDB4")),
                 flat(ellipse(1360, -190, 130, 42), "#F6E3B4"), _sea(), _boat(820, -160, "#EBA395"), _boat(1830, -140, "#F0C58A"))


@drawing
def land_harbour():
    houses = [_house(x, y, _ROOFS[index % 4], 1.1) for index,
              (x, y) in enumerate(((160, -262), (290, -296), (430, -290), (560, -250)))]
    steamer = [flat(slab(50, -74, -30, 8), CHINA), flat(pillow(0, -112, 28, -72, 4, 0), "#F0C58A"),
               flat(tub(100, 76, -40, 0, 8), "#9DAFD6"),
               lit_at_night(dots(8, (-26, -55), (0, -55), (26, -55)), _GLAZING)]
    return _land(houses, _lighthouse(1500, -226), accent(flat(ellipse(360, -180, 400, 104), "#BFDDB4")),
                 flat(pillow(1180, -232, 1580, -180, 14), "#D5CCDC"), _sea(), moved(steamer, 940, -150),
                 _boat(1900, -150, "#EBA395"),
                 _boat(420, -90, "#F0C58A"))


@drawing
def land_craters():
    hollows = union(*(ellipse(x, y, 50 + x % 40, 15) for x, y in scattered(8, _WIDTH, -90, -40, 7)))
    dome = [flat(circle(0, -50, 62) | slab(62, -50, 30, 3, 0), "#F1EAF2"),
            flat(line(22, (20, -84), (66, -128)) | line(8, (-62, -44), (62, -44)), "#A9B5D6"),
            lit_at_night(dots(9, (-26, -18), (0, -18), (26, -18)), _GLAZING)]
    mesas = union(*(moved(tub(top, top + 130, -height, 40, 22), x, 0)
                    for x, top, height in ((200, 90, 300), (800, 60, 250), (1300, 120, 270), (1850, 50, 340))))
    return _land(moved(dome, 1300, -268), accent(flat(mesas | below(-150), "#DCC8E2"),
                                                 flat(ellipse(200, -284, 62, 9) | ellipse(1850, -324, 32, 7), "#C8B0D6")),
                 paint(_hills("#E9CFCB", -120, (600, 400, 170), (1650, 380, 160)), flat(hollows, "#DAB9BE")))


@drawing
def land_moor():
    bare = union(taper(22, 8, (0, 10), (-6, -70), (8, -150)), taper(12, 6, (-4, -60), (-44, -90), (-54, -130)),
                 taper(11, 6, (0, -90), (40, -104), (58, -140)))
    towers = ((-70, -130, 26), (0, -190, 32), (66, -110, 24))
    castle = [flat(union(slab(80, -70, 30), *(pillow(x - half, top, x + half, 20, 3, 0)
                                               | polygon((x - half - 12, top + 4), (x + half + 12, top + 4), (x + 6, top - 70))
                                              for x, top, half in towers)), "#A99CC6"),
              lit_at_night(union(*(pillow(x - 8, top + 22, x + 8, top + 50, 7, 0) for x, top, _ in towers)), "#D5CCE6")]
    return _land(moved(castle, 1000, -230), accent(_hills("#C9C2E0", -160, (1000, 420, 250), (1900, 460, 230))),
                 flat(spread(bare, (240, -170), (620, -150), (1480, -150), (1900, -210)), "#9E90B8"),
                 paint(_hills("#B5C4C6", -100, (300, 480, 180), (1500, 420, 160))),
                 flat(union(*(line(26, (x - 90, y), (x + 90, y)) for x, y in scattered(9, _WIDTH, -150, -60, 5))), "#E6E4F0"))


@drawing
def land_fair():
    def tent(x, colour):
        canvas = polygon((-96, -90), (96, -90), (0, -176)) | slab(84, -92, 30, 3, 0)
        stripes = union(*(polygon((0, -180), (dx - 14, -90), (dx - 14, 40), (dx + 14, 40), (dx + 14, -90), radius=0)
                          for dx in (-56, 0, 56)))
        return moved([flat(polygon((0, -170), (0, -210), (34, -194), radius=2) | canvas, colour), flat(canvas & stripes, CHINA)],
                     x, -130)

    cabins = around(0, -290, 140, 10)
    wheel = [flat(union(ring(0, -290, 140, 8), bent_line(12, (-80, -60), (0, -290), (80, -60)),
                        *(line(5, (0, -290), tip) for tip in cabins)), "#C9BBDD"),
             typed("GlowNightOnly", flat(ring(0, -290, 142, 4), "#F3B9B0")),
             lit_at_night(spread(slab(18, 0, 30, 10), *cabins), "#F3B9B0")]
    track = line(10, (1250, -150), (1400, -340), (1560, -220), (1680, -290), (1820, -150))
    posts = columns(6, *range(1290, 1800, 52)) & blob((1250, -150), (1400, -336), (1560, -218), (1680, -286), (1820, -150),
                                                      (1540, -100))
    return _land(accent(_hills("#C8E5C4", -190, (200, 500, 250), (1200, 500, 230))), moved(wheel, 640, 0), flat(posts, CHINA),
                 flat(track, "#EBA395"),
                 tent(200, "#EBA395"), tent(1040, "#9DBFD6"), tent(1980, "#F0C58A"), paint(_hills("#B7DCB0", -130)))
