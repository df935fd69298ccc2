"""Colours and motifs that the theatre's drawings share."""

from ..kit._tiles import *

VELVET, GOLD, DUSK = "#D9505F", "#F5C560", "#6C5FA8"
ROPE = "#D9B07C"


def face(x, y, size=1, mouth="smile", shut=False):
    """Eyes, cheeks and a mouth, about 90 wide."""
    eyes = (flat(pair(line(4.5, (13, 0), (22, -7), (31, 0))), INK) if shut else
            [flat(pair(ellipse(22, -2, 8, 10.5)), INK), flat(dots(3.2, (-19, -6), (25, -6)), CHINA)])
    lips = {"smile": flat(line(4.5, (-10, 15), (0, 22), (10, 15)), INK),
            "sad": flat(line(4.5, (-10, 24), (0, 17), (10, 24)), INK),
            "ooh": flat(ellipse(0, 22, 8, 10), "#7A2B46"),
            "laugh": [flat(ellipse(0, 13, 14, 17) & below(13), "#7A2B46"), flat(ellipse(0, 25, 7, 4.5), "#F0787A")],
            None: []}[mouth]
    return moved(scaled([flat(pair(ellipse(38, 15, 9, 6.5)), "#EE5A56", 0.35), eyes, lips], size), x, y)


def scallops(left, right, y, radius):
    """Half discs that hang side by side from a line."""
    count = round((right - left) / radius / 2)
    step = (right - left) / count
    return union(*(ellipse(left + step * (index + 0.5), y, step / 2 + 1, radius) for index in range(count))) & below(y - 1)


def waves(y, step=90, height=22):
    """All below a wavy line."""
    return rounded(box(-900, y, 900, 900) - union(*(ellipse(x, y, step / 2 - 3, height) for x in range(-900, 901, step))), 3)


def puff(x, y, size=1):
    """A cloud, or a bush."""
    return moved(scaled(rounded(dots(30, (-46, 0), (48, 2)) | dots(42, (-10, -16), (20, -6)) | slab(50, -10, 30), 6) & above(30),
                        size), x, y)


def crescent(x, y, radius):
    return rounded(circle(x, y, radius) - circle(x + radius * 0.52, y - radius * 0.24, radius * 0.78), radius * 0.06)


def stars(radius, *centres):
    return union(*(turned(star(x, y, radius), x * 7 % 50 - 25, (x, y)) for x, y in centres))


def note(x, y, size=1):
    return moved(scaled(ellipse(-7, 14, 11, 8.5, -20) | bent_line(5, (1.5, 12), (1.5, -20))
                        | line(6, (2, -19), (12, -12), (15, -1)),
                        size), x, y)


def glowing(*picture):
    return typed("Glow", picture)


def drama_masks():
    """The laughing and the crying mask, about 170 wide."""
    shield = blob((-40, -40), (0, -46), (40, -40), (40, 6), (20, 42), (0, 50), (-20, 42), (-40, 6))
    for colour, mouth, x, turn in ((SKY, "sad", 40, 14), (CREAM, "laugh", -36, -12)):
        yield moved(turned([solid(shield, colour), face(0, -6, 0.8, mouth, shut=mouth == "laugh")], turn), x, 0)


def push_button(colour, icon, frame, radius=38):
    """A round button around (0, -radius). Frame 1 is pressed."""
    y = -radius - 3 + 5 * frame
    yield solid(circle(0, -radius, radius + 6), GOLD, rim=(-2, -4))
    yield flat(circle(0, -radius + 2, radius - 3), shade(colour, 1.4)), flat(circle(0, y, radius - 4), colour)
    yield moved(icon, 0, y)
