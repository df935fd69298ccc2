"""What the machines of the mall's ground floor share: faces, rivets, buttons and fruit."""

from kit import *

SCREEN, LED, LED_PINK, LIME = "#453A68", "#9FF0DC", "#FF9DB5", "#9CC75E"
MOUTH = "#7A2B46"
NEUTRAL, BLINK, HAPPY, SURPRISED, SLEEPY, SICK, ANGRY = range(7)


def glow(*picture):
    return typed("Glow", picture)


def eye(x, y, size=1.0, is_shut=False):
    """A half-moon eye, 22 wide at size 1. Shut, it laughs."""
    if is_shut:
        return moved(scaled(flat(line(5, (-10, 3), (0, -6), (10, 3)), INK), size), x, y)
    return moved(scaled([flat(ellipse(0, 0, 11, 13.5), INK), flat(ellipse(0, 0, 9, 11.5) & below(3), "#B56D3C"),
                         flat(circle(4, -5, 4.2), CHINA)], size), x, y)


def smile(x, y, half_width, width=5, colour=INK):
    return flat(line(width, (x - half_width, y), (x, y + half_width * 0.5), (x + half_width, y)), colour)


def laugh(x, y, half_width):
    opening = rounded(ellipse(x, y, half_width, half_width * 1.1) & below(y), 2)
    return [flat(opening, MOUTH), flat(opening & circle(x, y + half_width * 1.2, half_width * 0.7), "#F0787A")]


def face(x, y, size=1.0, is_laughing=False):
    """Eyes 48 apart at size 1, cheeks and a mouth."""
    parts = [eye(-24, 0, 0.8, is_laughing), eye(24, 0, 0.8, is_laughing), flat(pair(ellipse(40, 15, 9, 6.5)), "#F78F94", 0.85),
             laugh(0, 11, 11) if is_laughing else smile(0, 12, 9, 4)]
    return moved(scaled(parts, size), x, y)


def led_face(expression):
    """A face of lights around (0, 0), 140 wide."""
    eyes = {
        BLINK: line(8, (24, -8), (52, -8)),
        HAPPY: line(10, (23, -4), (38, -22), (53, -4)),
        SURPRISED: ring(38, -12, 17, 9),
        SLEEPY: pillow(23, -30, 53, 10, 14) & below(-8),
    }.get(expression, pillow(23, -32, 53, 10, 15))
    mouth = {
        HAPPY: rounded(ellipse(0, 14, 22, 24) & below(14), 3),
        SURPRISED: ellipse(0, 25, 10, 12),
    }.get(expression, line(8, (-16, 20), (0, 29), (16, 20)))
    gleam = [flat(dots(5.5, (43, -20), (-33, -20)), CHINA)] if expression not in (BLINK, HAPPY, SURPRISED, SLEEPY) else []
    return glow(flat(pair(eyes) | mouth, LED), gleam, flat(pair(ellipse(60, 22, 11, 7)), LED_PINK))


def rivets(colour, *centres):
    return flat(dots(4.5, *centres), shade(colour))


def hose(width, colour, *points):
    """A ribbed arm or pipe."""
    ribs = union(*(ring(*points[0], radius, 4) for radius in range(16, 240, 18)))
    return solid(line(width, *points), colour, (ribs, shade(colour)))


def button(colour, radius, is_pressed=False):
    """A round cushion on its rim, around (0, 0)."""
    sunk = radius * 0.14 if is_pressed else 0
    yield flat(circle(0, radius * 0.16, radius), shade(colour, 1.4))
    yield flat(circle(0, sunk, radius), colour)
    yield shine(colour, *(polar(0, sunk, radius * 0.8, angle) for angle in (-75, -52, -30)), width=4)


def cog(x, y, radius, teeth=8, turn=0):
    tooth = pillow(-radius * 0.2, -radius, radius * 0.2, 0, radius * 0.08, 0)
    return moved(union(circle(0, 0, radius * 0.76), *(turned(tooth, turn + 360 * i / teeth) for i in range(teeth))), x, y)


def bolt(x, y, size):
    """A flash of lightning."""
    corners = ((0.3, -1), (-0.62, 0.18), (-0.08, 0.18), (-0.3, 1), (0.62, -0.22), (0.08, -0.22))
    return polygon(*((x + across * size, y + up * size) for across, up in corners), radius=0).buffer(size * 0.07)


def fruit(kind):
    """Strawberry, banana, kiwi or blueberries, 60 wide, around (0, 0)."""
    if kind == 0:
        return [solid(blob((0, -20), (23, -15), (21, 8), (0, 28), (-21, 8), (-23, -15)), CHERRY),
                flat(dots(2.4, (-10, -3), (3, 1), (13, -5), (-3, 13), (9, 11)), BUTTER),
                flat(union(*(leaf((0, -22), tip, 10) for tip in ((-18, -15), (0, -9), (18, -15), (3, -32)))), PINE)]
    if kind == 1:
        return [solid(rounded(circle(0, -4, 29) - circle(-9, -17, 29), 2), BUTTER), flat(circle(20, -25, 4), WALNUT)]
    if kind == 2:
        return [solid(circle(0, 0, 27), OAK), flat(circle(0, -1, 22), LIME), flat(circle(0, -1, 8), CREAM),
                flat(dots(2.2, *around(0, -1, 14, 8)), INK)]
    return [[solid(circle(x, y, 15), "#7F78C8"), flat(star(x + 2, y - 4, 5), SCREEN)] for x, y in ((0, -12), (-14, 11), (15, 11))]
