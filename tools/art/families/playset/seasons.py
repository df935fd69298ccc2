"""What decorates a place in a season, and the seasons' buttons: frame 0 while the decorations are away, 1 while they show."""

from kit import *


def _cushion(is_on):
    face = BUTTER if is_on else CREAM
    return [flat(circle(0, 15, 56), INK, 0.16), flat(circle(0, 8, 56), shade(face)), flat(circle(0, 0, 56), face)]


def _paper_lantern(x, y, colour, cap=WALNUT):
    """It hangs from (x, y)."""
    paper = ellipse(x, y + 36, 30, 27)
    ribs = (ellipse(x, y + 36, 17, 30) - ellipse(x, y + 36, 13, 30)) & paper
    return [flat(line(4, (x, y), (x, y + 10)) | line(5, (x, y + 62), (x, y + 76)), cap),
            flat(pillow(x - 12, y + 6, x + 12, y + 14, 3) | pillow(x - 10, y + 58, x + 10, y + 67, 3), cap),
            typed("Glow", solid(paper, colour, rim=(-2, -5)), flat(ellipse(x, y + 35, 9, 17), light(colour, 0.7)),
                  flat(ribs, light(colour, 0.35)))]


def _snowflake(x, y, size):
    arms = union(*(line(7, (0, 0), polar(0, 0, 34, turn)) | line(6, polar(0, 0, 27, turn - 24), polar(0, 0, 18, turn))
                   | line(6, polar(0, 0, 27, turn + 24), polar(0, 0, 18, turn)) for turn in range(30, 390, 60)))
    return moved(scaled(arms, size), x, y)


def _sag(x):
    return 52 * (1 - (x / 270) ** 2)


def _string():
    return flat(line(4, *((x, _sag(x)) for x in range(-270, 271, 90))) | dots(7, (-270, 0), (270, 0)), WALNUT)


@drawing(frames=2)
def lantern_season_button(is_on):
    return [_cushion(is_on), _paper_lantern(0, -40, CORAL if is_on else LILAC, PLUM)]


@drawing(frames=2)
def winter_season_button(is_on):
    return [_cushion(is_on), flat(_snowflake(0, 0, 1), SEA if is_on else LILAC)]


@drawing
def lantern_garland():
    """6 wide. Its pivot is between its two nails."""
    yield _string()
    for x, colour in zip(range(-200, 201, 100), (CORAL, BUTTER, ROSE, AMBER, MINT)):
        yield _paper_lantern(x, _sag(x), colour)


@drawing
def snowflake_garland():
    """6 wide. Its pivot is between its two nails."""
    yield _string()
    for index, x in enumerate(range(-200, 201, 100)):
        yield flat(line(3, (x, _sag(x)), (x, _sag(x) + 16)), WALNUT)
        yield flat(_snowflake(x, _sag(x) + 42, 0.85), (SKY, CHINA)[index % 2])
