"""What the studio's drawings share: its faces, and the people who come in three parts."""

from kit import *

BRASS, MOSS, GAPE = "#F3B95A", "#8FD6B2", "#7A2B46"
SKINS = ("#FBDCC6", "#E6A673", "#C38155", "#94593D")


def eye(x, y, radius, look=(0.2, 0.1), iris=INK):
    """A round eye; `look` moves the pupil by parts of the radius."""
    pupil_x, pupil_y = x + look[0] * radius, y + look[1] * radius
    return [solid(circle(x, y, radius), CHINA, rim=(-1, -radius / 7)), flat(circle(pupil_x, pupil_y, radius * 0.55), iris),
            flat(circle(pupil_x + radius * 0.2, pupil_y - radius * 0.2, radius * 0.18), CHINA)]


def shut_eye(x, y, radius):
    return flat(line(max(radius * 0.26, 3), (x - radius * 0.8, y), (x, y + radius * 0.5), (x + radius * 0.8, y)), INK)


def smile(x, y, half_width):
    return flat(line(max(half_width * 0.26, 3), (x - half_width, y), (x, y + half_width * 0.45), (x + half_width, y)), INK)


def laugh(x, y, half_width):
    mouth = rounded(ellipse(x, y, half_width, half_width * 0.95) & below(y), 2)
    return [flat(mouth, GAPE), flat(mouth & circle(x, y + half_width, half_width * 0.6), "#F0787A")]


def face(x, y, size=1.0, mood="smiling"):
    """About 50 wide, with its eyes at y. It may also be laughing, amazed or asleep."""
    eyes = [shut_eye(side * 12, 0, 6) for side in (-1, 1)] if mood == "asleep" else [
        flat(pair(ellipse(12, 0, 3.8, 5)), INK), flat(dots(1.5, (-10.8, -1.8), (13.2, -1.8)), CHINA)]
    mouth = {"laughing": laugh(0, 8, 8), "amazed": flat(ellipse(0, 12, 4.5, 5.5), GAPE)}.get(mood, smile(0, 9, 6))
    return moved(scaled([flat(pair(ellipse(21, 8, 5.5, 3.8)), "#F78F94", 0.8), eyes, mouth], size), x, y)


def _robot():
    head = [flat(line(5, (0, -300), (0, -340)), SLATE), flat(circle(0, -342, 9), CHERRY), solid(slab(62, -292, -266, 8), CORAL),
            solid(slab(52, -324, -238, 16), STEEL), eye(-22, -290, 15), eye(22, -290, 15),
            solid(slab(26, -266, -250, 5), CREAM, (columns(3, -12, 0, 12), SLATE))]
    body = [solid(pair(line(15, (44, -212), (74, -190), (76, -160))), SLATE), solid(pair(ring(76, -146, 11, 9) & above(-139)), CORAL),
            solid(slab(48, -240, -120, 14), SKY, (slab(30, -216, -160, 8), CREAM)), flat(heart(0, -187, 17), CHERRY)]
    legs = [solid(pair(pillow(14, -116, 38, -26, 4)), STEEL, (rows(6, -90, -72, -54), SLATE)), solid(slab(44, -122, -98, 8), SLATE),
            solid(pair(pillow(6, -38, 62, -10, 12)), CORAL)]
    return head, body, legs


def _dancer():
    head = [solid(pair(circle(46, -324, 23)) | ellipse(0, -290, 56, 48), "#5A4568"), flat(slab(12, -250, -236, 2), shade(SKINS[2])),
            solid(ellipse(0, -277, 47, 37), SKINS[2]), face(0, -280, 1.35), flat(star(34, -312, 10), BUTTER)]
    body = [solid(pair(taper(19, 15, (28, -222), (64, -202), (86, -222))), SKINS[2]), solid(tub(36, 42, -240, -120, 12), ROSE),
            flat(ellipse(0, -240, 18, 14) & below(-240), SKINS[2]), flat(star(0, -182, 20), BUTTER)]
    legs = [solid(taper(22, 15, (-14, -90), (-12, -28)) | taper(22, 14, (16, -90), (52, -62), (14, -46)), SKINS[2]),
            solid(ellipse(-12, -22, 10, 15) | ellipse(12, -46, 14, 9), ROSE),
            solid(tub(40, 70, -121, -92, 3) | dots(14, *((x, -92) for x in range(-60, 61, 24))), PINK)]
    return head, body, legs


def _monster():
    head = [solid(pair(taper(20, 6, (34, -308), (54, -324), (52, -346))), BUTTER), solid(ellipse(0, -278, 62, 46) & above(-238), MOSS),
            eye(0, -292, 22), laugh(0, -262, 20), flat(dots(5, (-9, -260), (9, -260)) & below(-262), CHINA)]
    body = [solid(pair(taper(28, 22, (44, -212), (78, -186), (84, -158))), behind(MOSS)),
            solid(ellipse(0, -172, 64, 78) & below(-240) & above(-120), MOSS, (ellipse(0, -166, 36, 44), CREAM))]
    legs = [solid(taper(30, 8, (30, -100), (78, -78), (88, -108)), LILAC), solid(ellipse(0, -122, 50, 36) & below(-121)
            | pair(taper(38, 32, (26, -100), (30, -34)) | ellipse(38, -26, 30, 16)), MOSS), flat(pair(dots(5.5, (32, -16), (46, -17), (59, -21))), CREAM)]
    return head, body, legs


def _sailor():
    head = [solid(ellipse(0, -262, 52, 26) & above(-238), ORANGE), solid(ellipse(0, -284, 44, 32), SKINS[0]), face(0, -288, 1.25),
            solid(pair(leaf((0, -268), (36, -262), 15)), ORANGE), solid(ellipse(0, -324, 54, 18) | slab(42, -322, -304, 4), SKY), flat(circle(0, -343, 9), CHERRY)]
    body = [solid(pair(taper(24, 19, (34, -220), (70, -190), (50, -156))), SKINS[0]),
            solid(slab(46, -240, -120, 18), CHINA, (rows(11, -204, -180, -156, -132), SEA)), solid(polygon((-32, -241), (32, -241), (0, -204)), CHERRY)]
    legs = [solid(leaf((22, -36), (78, -62), 30) | leaf((22, -36), (72, -12), 30), MINT),
            solid(taper(88, 18, (0, -122), (-14, -62), (26, -36)) & below(-121), SEA, (dots(7, (-22, -98), (4, -100), (-12, -74), (14, -80)), MINT))]
    return head, body, legs


# Head, body and legs of each, 120 high apiece. Any three of them fit together.
PEOPLE_IN_PARTS = {"robot": _robot, "dancer": _dancer, "monster": _monster, "sailor": _sailor}


def part_of(person, part):
    """Part 0, 1 or 2 (head, body, legs), standing on the pivot."""
    return moved(PEOPLE_IN_PARTS[person]()[part], 0, 120 * (2 - part))
