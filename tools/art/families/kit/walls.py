"""Wallpapers and bare walls: tiles that repeat both ways. Paint is the wall, accent its pattern."""

from ._tiles import *


def _paper(width, height, colour, pattern, pattern_colour=None, *more):
    return tile(width, height, paint(flat(above(9999), colour), more), accent(flat(pattern, pattern_colour or deeper(colour))))


def _dropped(width, height, motif, other=None):
    """A motif twice to a tile, the second half a step on, as on wallpaper."""
    return moved(motif, width / 4, height / 4) | moved(motif if other is None else other, width * 3 / 4, height * 3 / 4)


def _masonry(width, height, colour, joint_colour, stones, odd):
    return tile(width, height, accent(flat(above(9999), joint_colour)),
                paint(flat(union(*stones), colour), flat(union(*(stones[index] for index in odd)), deeper(colour, 0.7))))


@drawing
def wall_plain():
    return paint(flat(box(0, 0, 900, 900), "#F7EBD2"))


@drawing
def wall_sprigs():
    return _paper(92, 140, "#DCEBDD", _dropped(92, 140, pair(leaf((0, 8), (9, -6), 8))), "#C8DFCD")


@drawing
def wall_stripes():
    return _paper(74, 900, "#F8DFC4", columns(30, 37))


@drawing
def wall_pinstripes():
    return _paper(96, 48, "#E2EAF4", columns(4, 18, 30) | circle(72, 24, 4.5), "#C9D6EA")


@drawing
def wall_dots():
    return _paper(110, 110, "#FAE0DD", _dropped(110, 110, circle(0, 0, 11)), "#FFF1E6")


@drawing
def wall_stars():
    return _paper(150, 156, "#E3DAF0", _dropped(150, 156, star(0, 0, 12), circle(0, 0, 4.5)), "#F6F0F6")


@drawing
def wall_bubbles():
    return _paper(144, 168, "#FBF0CF", _dropped(144, 168, ring(0, 0, 10, 4) | circle(20, -16, 4.5)), "#F3E1B4")


@drawing
def wall_daisies():
    stalk = pair(leaf((0, 34), (17, 22), 10))
    flower = blossom(0, 0, 18, 6) - circle(0, 0, 5.5)
    return _paper(170, 200, "#E4EDCB", _dropped(170, 200, flower), "#FDF8E6",
                  flat(_dropped(170, 200, stalk), deeper("#E4EDCB", 1.5)))


@drawing
def wall_hearts():
    return _paper(130, 140, "#FBE6E4", _dropped(130, 140, turned(heart(0, 0, 13), -12), turned(heart(0, 0, 9), 14)), "#F5CFD2")


@drawing
def wall_paws():
    paw = blob((0, -3), (12, 9), (8, 16), (0, 14), (-8, 16), (-12, 9)) | dots(4.8, (-15, -4), (-6, -13), (6, -13), (15, -4))
    return _paper(170, 190, "#FBE9C6", _dropped(170, 190, turned(paw, -20), turned(paw, 24)), "#F2D6A8")


@drawing
def wall_clouds():
    cloud = rounded((dots(15, (-24, 2), (25, 3)) | circle(0, -7, 22)) & above(15), 5)
    return _paper(260, 220, "#D5E9F3", _dropped(260, 220, cloud, scaled(cloud, 0.7)), "#F1F7F6")


@drawing
def wall_snowflakes():
    flake = union(*(line(4, (0, 0), tip) | circle(*tip, 3.6) for tip in around(0, 0, 15, 6)))
    return _paper(170, 180, "#D9E6F5", _dropped(170, 180, flake, dots(4, (0, 0), (34, -30))), "#F5F8FB")


@drawing
def wall_confetti():
    dashes = union(*(turned(line(7, (x - 9, y), (x + 9, y)), x * 7, (x, y))
                     for x, y in ((30, 40), (150, 96), (84, 170), (200, 200))))
    specks = dots(5.5, (112, 26), (54, 112), (204, 40), (146, 168), (16, 204))
    return _paper(230, 230, "#FDF1DC", dashes, "#F8CFC6", flat(specks, "#D3E8DC"))


@drawing
def wall_harlequin():
    return _paper(100, 160, "#EEDFF0", polygon((50, 0), (100, 80), (50, 160), (0, 80), radius=3), deeper("#EEDFF0", 0.9))


@drawing
def wall_trellis():
    laths = bent_line(4, (-60, -70), (180, 210)) | bent_line(4, (180, -70), (-60, 210))
    return _paper(120, 140, "#D7EBE4", laths | spread(blossom(0, 0, 11, 4), (60, 70), (0, 0)), "#F1F6EA")


@drawing
def wall_gingham():
    colour = "#FDF0D6"
    return tile(96, 96, paint(flat(above(9999), colour)),
                accent(flat(rows(48, 48) | columns(48, 48), deeper(colour)), flat(box(24, 24, 72, 72), deeper(colour, 2))))


@drawing
def wall_waves():
    return _paper(120, 84, "#D3ECEF", line(7, *((x, 42 + (9 if x // 60 % 2 else -9))
                                                for x in range(-120, 241, 60))) & band(0, 84))


@drawing
def wall_zigzag():
    return _paper(110, 120, "#FCE6CC", bent_line(20, (-55, 80), (0, 40), (55, 80), (110, 40), (165, 80)))


@drawing
def wall_scallops():
    arc = ring(0, 0, 45, 4) & below(0)
    return _paper(90, 90, "#F7DEDC", spread(arc, (0, 0), (45, 45)), "#FDF0E6")


@drawing
def wall_honeycomb():
    cell = polygon(*around(0, 0, 50, 6), radius=8)
    return _paper(92, 160, "#FBEDC8", spread(cell - cell.buffer(-4), (0, 40), (46, 120)))


@drawing
def wall_vines():
    stem = line(4, *((70 + (10 if y // 80 % 2 else -10), y) for y in range(-160, 321, 80))) & band(-1, 161)
    leaves = leaf((62, 14), (30, -6), 17) | leaf((78, 94), (110, 74), 17)
    return _paper(140, 160, "#E9F0D8", stem | leaves | dots(4.5, (98, 30), (42, 110)), "#CFE2BE")


@drawing
def wall_damask():
    lily = leaf((0, 8), (0, -38), 20) | pair(taper(5, 12, (4, 14), (16, -10), (29, -4)) | leaf((3, 24), (14, 38), 8))
    lily |= line(6, (-11, 19), (11, 19))
    return _paper(170, 220, "#C4B8DA", _dropped(170, 220, lily, star(0, 0, 9, 4)), "#B4A6CF")


@drawing
def wall_drapes():
    colour = "#D98C9A"
    return _paper(130, 900, colour, columns(9, 84), light(colour, 0.2),
                  flat(columns(34, 20) | columns(8, 52), shade(colour, 0.45)))


@drawing
def wall_bricks():
    return _masonry(360, 168, "#F0C7B1", "#F8E2CE", courses(360, range(0, 169, 42), [90], 5, 6), (1, 7, 8, 14))


@drawing
def wall_stones():
    return _masonry(420, 300, "#E0DAE4", "#CFC6D9", courses(420, (0, 84, 150, 236, 300), [170, 110, 140], 7, 20), (1, 6, 11))


@drawing
def wall_tiles():
    squares = [pillow(x + 2, y + 2, x + 78, y + 78, 7, 0) for x in range(0, 320, 80) for y in range(0, 240, 80)]
    return _masonry(320, 240, "#E0F0EC", "#F8F8EE", squares, (1, 9))


@drawing
def wall_planks():
    colour = "#EDCFA8"
    grain = line(4, (30, 60), (33, 130)) | line(4, (200, 250), (197, 340)) | line(4, (290, 30), (292, 80)) | ellipse(118, 200, 5,
                                                                                                                     10)
    return _paper(320, 420, colour, columns(4, 0, 80, 160, 240) | grain, deeper(colour, 1.3),
                  flat(columns(80, 200), deeper(colour, 0.35)))


@drawing
def wall_logs():
    colour = "#E6BC90"
    grain = line(4, (40, 26), (130, 28)) | line(4, (250, 98), (370, 96)) | ellipse(300, 34, 11, 5) | line(4, (110, 110),
                                                                                                          (150, 110))
    return _paper(440, 144, colour, rows(4, 2, 74) | grain, shade(colour, 0.75), flat(rows(14, 65, 137), shade(colour, 0.35)))


@drawing
def wall_plates():
    colour = "#DCE3EC"
    rivets = dots(4.5, *((x, y) for x in (18, 202) for y in (18, 90, 162)))
    return _paper(220, 180, colour, rows(4, 0) | columns(4, 0) | rivets, deeper(colour, 1.5))


@drawing
def wall_rock():
    colour = "#BDB2CE"
    boulders = union(blob((40, 70), (130, 30), (220, 70), (190, 130), (70, 130)),
                     blob((330, 180), (420, 150), (500, 200), (440, 260), (350, 245)),
                     blob((100, 290), (170, 260), (240, 300), (200, 345), (120, 340)))
    chips = ellipse(330, 50, 24, 13) | ellipse(366, 72, 11, 7) | ellipse(30, 215, 18, 10) | ellipse(400, 350, 20, 11)
    return _paper(520, 400, colour, chips, deeper(colour, 0.6), flat(moved(boulders, 3, 9), deeper(colour, 0.6)),
                  flat(boulders, light(colour, 0.13)))
