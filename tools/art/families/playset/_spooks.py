"""What the haunted house's drawings share: its colours, and its ghosts, bats, pumpkins, webs and slime."""

import math

from kit import *

DUSK, VIOLET, WINE, TEAL = "#5B4A86", "#9168C0", "#C9537E", "#45A89F"
GOO, PINK_GOO, VIOLET_GOO = "#9BDB4D", "#F78FC0", "#B78CF0"
PUMPKIN, BRASS, SHEET, BONE = "#F58B3C", "#EDBB55", "#FAF6FF", "#FFF3DC"
THROAT, TONGUE, BLUSH = "#7A2B46", "#F0787A", "#F78F94"
SLIMES = {"green": GOO, "pink": PINK_GOO, "violet": VIOLET_GOO}


def glowing(*picture):
    return typed("Glow", picture)


def glowing_if(is_on, *picture):
    return glowing(picture) if is_on else picture


def googly(x, y, radius, look=(0.2, 0.1), iris=INK):
    pupil_x, pupil_y = x + look[0] * radius, y + look[1] * radius
    return [solid(circle(x, y, radius), CHINA, rim=(-1, -radius / 7)), flat(circle(pupil_x, pupil_y, radius * 0.54), iris),
            flat(circle(pupil_x, pupil_y, radius * 0.33), INK), flat(circle(pupil_x + radius * 0.18, pupil_y - radius * 0.2, radius * 0.16), CHINA)]


def grin(x, y, half_width, fangs=False):
    mouth = rounded(ellipse(x, y, half_width, half_width * 0.95) & below(y), half_width * 0.12)
    teeth = [flat(pair(ellipse(x + half_width * 0.52, y, half_width * 0.2, half_width * 0.42), x) & mouth, CHINA)] if fangs else []
    return [flat(mouth, THROAT), flat(mouth & circle(x, y + half_width * 1.05, half_width * 0.6), TONGUE), teeth]


def face(x, y, size=1.0, mood="smile", fangs=False, ink=INK):
    """Moods: smile, laugh, boo, sleep, cheeky."""
    open_eye = [flat(ellipse(0, 0, 4.6, 6), ink), flat(circle(1.4, -2.2, 1.8), CHINA if ink == INK else INK)]
    happy_eye, shut_eye = (flat(line(3, (-5, 1 - bend / 2), (0, 1 + bend), (5, 1 - bend / 2)), ink) for bend in (-3, 3))
    left, right = {"laugh": (happy_eye, happy_eye), "sleep": (shut_eye, shut_eye), "cheeky": (open_eye, happy_eye)}.get(mood, (open_eye, open_eye))
    smile = flat(line(2.8, (-7, 9), (0, 12.5), (7, 9)), ink)
    teeth = flat(pair(polygon((1.6, 11.5), (7.4, 9.5), (5, 18), radius=0.8)), CHINA) if fangs else []
    mouth = {"laugh": grin(0, 8, 9, fangs), "boo": flat(ellipse(0, 13, 5, 6.5), THROAT),
             "cheeky": [flat(pillow(-3, 10, 7, 23, 4.8, 0.1), TONGUE), smile]}.get(mood, [teeth, smile])
    return moved(scaled([flat(pair(ellipse(22, 9, 6, 4)), BLUSH, 0.85), moved(left, -13, 0), moved(right, 13, 0), mouth], size), x, y)


def sheet(half_width, height, wave=0.0, arms=0):
    """The shape of a ghost that stands on the pivot. `arms` is how high it lifts them, from 0 to 1, or None."""
    lobe = half_width / 3.6
    hem = dots(lobe, *((step * (half_width * 1.08 - lobe) / 1.5, -lobe * (1.25 + 0.25 * math.sin(step * 2.2 + wave))) for step in (-1.5, -0.5, 0.5, 1.5)))
    shape = circle(0, half_width - height, half_width) | tub(half_width, half_width * 1.08, half_width - height, -lobe * 1.4, 0) | hem
    if arms is not None:
        shape |= pair(taper(half_width * 0.55, half_width * 0.4, (half_width * 0.7, -height * 0.48), (half_width * 1.35, -height * (0.38 + 0.36 * arms))))
    return rounded(shape, half_width / 14)


def ghost(x, y, half_width, mood="smile", colour=SHEET, *patterns, arms=0, wave=0.0):
    height = half_width * 2.7
    return moved([solid(sheet(half_width, height, wave, arms), colour, *patterns), face(half_width * 0.08, -height * 0.64, half_width / 34, mood)], x, y)


def bat_wing(span, lift=0):
    """The right one, with its shoulder on the pivot."""
    wing = blob((-4, -6), (26, -34), (64, -42), (102, -10), (104, 30), (50, 34), (-4, 26)) - dots(21, (84, 32), (48, 36)) - circle(14, 42, 20)
    return turned(scaled(rounded(wing, 2), span / 100), -lift)


def bat_shape(span, lift=0):
    ears = pair(polygon((4, -22), (27, -48), (28, -8), radius=3))
    return pair(moved(bat_wing(span, lift), span * 0.2, 0)) | scaled(ellipse(0, 0, 32, 30) | ears, span / 100)


def bat(x, y, radius, colour=VIOLET, lift=0, mood="smile", span=2.0):
    ears = pair(polygon((4, -22), (29, -54), (30, -6), radius=4))
    parts = [solid(pair(moved(bat_wing(32 * span, lift), 24, 2)), behind(colour)), solid(rounded(ellipse(0, 0, 34, 31) | ears, 2), colour),
             flat(ears.buffer(-5) & above(-27), PINK), face(1, -4, 0.95, mood, fangs=True)]
    return moved(scaled(parts, radius / 32), x, y)


def pumpkin(x, y, radius, colour=PUMPKIN):
    """Around (x, y)."""
    parts = [solid(taper(13, 9, (0, -34), (2, -48), (10, -54)), PINE), solid(pair(ellipse(22, 0, 28, 37)), behind(colour)),
             solid(ellipse(0, 0, 33, 40), colour)]
    return moved(scaled(parts, radius / 50), x, y)


def web(x, y, radius, first=90, last=180, width=3):
    """A fan of threads between two angles."""
    count = max(3, round((last - first) / 30))
    angles = [first + (last - first) * index / count for index in range(count + 1)]
    spokes = (line(width, (x, y), polar(x, y, radius, angle)) for angle in angles)
    arcs = (line(width, polar(x, y, radius * part, a), polar(x, y, radius * part * 0.87, (a + b) / 2), polar(x, y, radius * part, b))
            for part in (0.36, 0.64, 0.92) for a, b in zip(angles, angles[1:]))
    return union(*spokes, *arcs)


def drips(left, right, y, lengths, width=18):
    """Slime that hangs from a line."""
    step = (right - left - width) / (len(lengths) - 1)
    runs = (line(width, (left + width / 2 + index * step, y), (left + width / 2 + index * step, y + length)) for index, length in enumerate(lengths))
    return union(line(width, (left + width / 2, y), (right - width / 2, y)), *runs).buffer(width / 4).buffer(-width / 4)


def flame(x, y, size=1.0):
    """Its foot is at (x, y)."""
    shape = (circle(0, -10, 10) | circle(2, -31, 2)).convex_hull
    return glowing(moved(scaled([flat(shape, "#FFB648"), flat(scaled(shape, 0.55, about=(0, -3)), BULB)], size), x, y))


def candle(x, y, height, is_lit, half_width=10, colour=CREAM):
    return [flat(line(3, (x, y - height), (x + 1, y - height - 7)), INK),
            glowing_if(is_lit, solid(pillow(x - half_width, y - height, x + half_width, y, 4), colour,
                                     (drips(x - half_width - 1, x + half_width + 1, y - height + 2, (12, 4, 8), half_width * 0.62), CHINA))),
            flame(x + 1, y - height - 3, half_width / 11) if is_lit else []]


def crescent(x, y, radius):
    return rounded(circle(x, y, radius) - circle(x + radius * 0.52, y - radius * 0.3, radius * 0.82), radius / 16)


def bone(width, start, end):
    length = math.dist(start, end)
    out_x, out_y = (end[1] - start[1]) / length * width * 0.45, (start[0] - end[0]) / length * width * 0.45
    return line(width, start, end) | dots(width * 0.66, *((x + side * out_x, y + side * out_y) for x, y in (start, end) for side in (-1, 1)))


def spider(x, y, radius, colour=DUSK, kick=0, mood="smile"):
    legs = union(*(line(5, (18, 4 + step * 5), (38, -8 + step * 13 - kick), (50 - step * 3, 6 + step * 13 - kick * 1.6)) for step in range(3)))
    parts = [flat(pair(legs), behind(colour)), solid(ellipse(0, 0, 30, 27), colour), googly(-11, -6, 10), googly(11, -6, 10),
             grin(0, 9, 8) if mood == "laugh" else flat(line(3, (-6, 10), (0, 13), (6, 10)), CHINA)]
    return moved(scaled(parts, radius / 30), x, y)


# The five frames of the attic's portraits, each around (0, 0). The wallpaper has a pale mark of each.
FRAMES = {
    "round": circle(0, 0, 58),
    "heart": rounded(heart(0, 6, 66), 3),
    "diamond": polygon((0, -80), (70, 0), (0, 80), (-70, 0), radius=14),
    "square": slab(54, -54, 54, 8, 0),
    "star": rounded(star(0, 6, 66) | circle(0, 6, 46), 4),
}
