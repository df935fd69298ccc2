"""Eyes, cheeks and smiles, for animals and whatever else has a face."""

from kit import *

MOUTH, TONGUE = "#7A2B46", "#F0787A"
OPEN, HAPPY, ASLEEP = range(3)


def eye(x, y, size=1.0, mood=OPEN):
    if mood == OPEN:
        picture = [flat(ellipse(0, 0, 11.5, 14.5), INK), flat(ellipse(0, 0, 9.5, 12.5) & below(4), "#B56D3C"),
                   flat(circle(4, -5.5, 4.4), CHINA)]
    else:
        bend = -8 if mood == HAPPY else 8
        picture = flat(line(5.5, (-12, -bend / 4), (0, bend), (12, -bend / 4)), INK)
    return moved(scaled(picture, size), x, y)


def eyes(x, y, apart, size=1.0, mood=OPEN):
    return [eye(x + side * apart / 2, y, size, mood) for side in (-1, 1)]


def cheeks(x, y, apart, skin, size=1.0):
    return flat(pair(ellipse(x + apart / 2, y, 13 * size, 10 * size), x), mix(skin, "#EE5A56", 0.45))


def smile(x, y, half_width, is_open=False):
    if not is_open:
        return flat(line(5, (x - half_width, y), (x, y + half_width * 0.5), (x + half_width, y)), INK)
    mouth = rounded(ellipse(x, y - 2, half_width * 1.15, half_width * 1.3) & below(y - 2), 3)
    return [flat(mouth, MOUTH), flat(mouth & circle(x, y + half_width * 1.3, half_width * 0.8), TONGUE)]
