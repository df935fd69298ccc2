"""What the roof's machines share."""

from kit import *

GOLD = "#F3B95A"
AQUA = "#8FD6CF"
DEEP = "#453A78"
MOUTH_INSIDE = "#7A2B46"


def face(x, y, size=1.0, mood="smile", cheek=PINK):
    """Half-moon eyes, cheeks and a mouth. The moods are smile, happy and oh."""
    if mood == "happy":
        eyes = [flat(pair(line(6, (-41, 3), (-30, -8), (-19, 3))), INK)]
    else:
        eyes = [flat(pair(ellipse(30, 0, 11, 14)), INK), flat(pair(ellipse(30, 0, 8.5, 11.5) & below(3)), "#6FB9C9"),
                flat(dots(4.2, (-26, -6), (34, -6)), "#FFFFFF")]
    mouth = {
        "smile": [flat(line(5, (-11, 20), (0, 27), (11, 20)), INK)],
        "happy": [flat(rounded(ellipse(0, 16, 15, 18) & below(16), 3), MOUTH_INSIDE), flat(ellipse(0, 29, 8, 4.5), "#F0787A")],
        "oh": [flat(ellipse(0, 25, 8, 10), MOUTH_INSIDE)],
    }[mood]
    return moved(scaled([flat(pair(ellipse(52, 19, 13, 9)), cheek), eyes, mouth], size), x, y)


def scallop(x, y, radius, colour, ribs=7, spread=150):
    """A shell that fans upwards from (x, y)."""
    angles = [spread * (rib / (ribs - 1) - 0.5) for rib in range(ribs)]
    lobe = radius * spread / ribs / 78
    body = union(*(taper(lobe * 0.6, lobe * 2, (x, y), polar(x, y, radius - lobe, angle)) for angle in angles))
    grooves = union(*(line(max(3, radius / 34), polar(x, y, radius * 0.3, (a + b) / 2), polar(x, y, radius - lobe * 1.1, (a + b) / 2))
                      for a, b in zip(angles, angles[1:])))
    return solid(rounded(body, 1.5), colour, (grooves, shade(colour, 0.7)))


def pearl(x, y, radius):
    return [solid(circle(x, y, radius), CHINA, rim=(-radius / 7, -radius / 4))]


def cushion(radius, colour, pressed, *icon):
    """A round button around the pivot. Its icon sinks with it."""
    sunk = radius * 0.12 * pressed
    return [flat(circle(0, radius * 0.15, radius), shade(colour)), moved([flat(circle(0, 0, radius), colour), icon], 0, sunk)]


def glowing(*picture):
    return typed("Glow", picture)
