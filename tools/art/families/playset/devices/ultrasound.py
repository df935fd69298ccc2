"""The ultrasound chair, and what its screen finds in a tummy."""

from kit import *

from ._faces import face

DARK, FAN, PALE, MARK = "#43396B", "#5A6FA5", "#DDF3F4", "#8FC3DA"


@drawing
def ultrasound():
    """The pivot is under the seat; the middle of the screen is at (235, -305)."""
    yield moved(ground_shadow(150), 235, 0)
    yield ground_shadow(150)
    yield solid(slab(13, -60, -8, 3) | slab(62, -18, 0, 9), behind(STEEL))
    yield solid(turned(pillow(-98, -262, -46, -70, 24, 2), -7, (-70, -80)), MINT)
    yield solid(turned(pillow(-104, -292, -42, -236, 24, 2), -7, (-70, -80)), CREAM)
    yield solid(pillow(-88, -96, 76, -52, 20, 2), MINT, (rows(8, -62), CREAM))
    yield flat(line(6, (176, -116), (146, -70), (120, -92), (124, -150)), PLUM)
    yield flat(line(9, (128, -160), (170, -160)), behind(STEEL))
    yield solid(rounded(pillow(114, -186, 134, -140, 7) | ellipse(124, -190, 19, 12), 4), BUTTER)
    yield [solid(circle(x, -13, 13), SLATE) for x in (186, 284)]
    yield solid(pillow(223, -220, 247, -150, 3), behind(STEEL))
    yield solid(pillow(166, -160, 304, -20, 18, 2), CREAM, rim=(-6, -9))
    yield solid(pillow(154, -180, 316, -146, 13), ROSE)
    yield solid(pillow(120, -396, 350, -208, 28, 3), ROSE, rim=(-6, -9))


@drawing(frames=2)
def ultrasound_heart(is_beating):
    """The pivot is its middle."""
    yield solid(heart(0, 0, 58 if is_beating else 48), CHERRY if is_beating else CORAL)


@drawing(frames=2)
def ultrasound_heart_face(is_asleep):
    if not is_asleep:
        return face(0, -6, 1.5)
    return flat(pair(line(4, (9, -6), (15, -1), (21, -6))) | circle(0, 9, 3.5), INK)


def _baby(is_waving=False, is_asleep=False):
    """Curled up, about 90 across."""
    hand = (-50, -14) if is_waving else (-36, 6)
    yield flat(line(13, (22, 22), (44, 6), (50, 16)) | line(12, (-14, 20), (-40, 10), hand), MARK)
    yield flat(ellipse(6, 20, 30, 20, 10) | line(14, (20, 26), (38, 22), (40, 36)), PALE)
    yield flat(circle(-14, -12, 30), FAN)
    yield flat(circle(-14, -13, 27) | line(4, (-16, -38), (-12, -47), (-5, -45)), PALE)
    yield flat(line(10, (6, 20), (0, 32), (-14, 30)), MARK)
    if is_asleep:
        yield flat(union(*(line(3, (x - 4, -12), (x, -8), (x + 4, -12)) for x in (-22, -2))), DARK)
    else:
        yield face(-12, -13, 0.95, is_open=is_waving)
    if is_waving:
        yield flat(circle(-53, -19, 8), PALE)


def _butterfly(colour):
    yield flat(pair(ellipse(11, -7, 12, 9, -35) | ellipse(9, 8, 8, 7)), colour)
    yield flat(line(5, (0, -10), (0, 11)), PALE)


def _carrot():
    yield flat(union(*(leaf((0, -20), polar(0, -20, 24, turn), 9) for turn in (-35, 0, 35))), MINT)
    yield flat(taper(24, 7, (0, -12), (0, 30)), AMBER)
    yield flat(line(3, (-8, -8), (-1, -8)) | line(3, (1, 5), (6, 5)), ORANGE)


def _planet():
    belt = turned(ellipse(0, 0, 48, 13) - ellipse(0, -1, 38, 7), -18)
    yield flat(belt, MARK)
    yield flat(circle(0, 0, 25), PALE)
    yield face(1, -8, 0.8)
    yield flat(belt & turned(below(0), -18), MARK)
    yield flat(star(-46, 28, 8) | star(34, -34, 7) | star(42, 30, 6), LAMPLIGHT)


def _duck():
    yield flat(leaf((26, -14), (46, -10), 13), AMBER)
    yield flat(rounded(ellipse(-4, 18, 34, 21) | circle(13, -14, 19) | polygon((-44, -6), (-14, 6), (-32, 26), radius=0), 3),
               LAMPLIGHT)
    yield flat(circle(19, -18, 3.4), DARK)
    yield flat(line(4, (-18, 14), (-6, 25), (10, 17)), AMBER)


_FINDINGS = (
    lambda: flat(line(5, (-44, 0), (44, 0)), MARK),
    lambda: _baby(is_asleep=True),
    lambda: moved(_baby(is_waving=True), 6, 4),
    lambda: [moved(scaled(_baby(), -0.62, 0.62), -34, 14), moved(scaled(_baby(is_asleep=True), 0.62), 34, 14)],
    lambda: turned(_baby(), 165),
    lambda: [scaled(_baby(), -1, 1), flat(heart(-34, -22, 11), PINK)],
    _planet,
    _duck,
    lambda: [moved(turned(_carrot(), -30), -30, 20), moved(turned(_butterfly(MARK), 20), 16, -22),
             moved(turned(_butterfly(PINK), -15), 40, 24)],
)


@drawing(frames=len(_FINDINGS))
def ultrasound_screen(frame):
    """Nobody; five of babies; a planet; a rubber duck; a carrot and butterflies."""
    fan = rounded(polygon((0, -108), (150, 100), (-150, 100), radius=0) & circle(0, -70, 134) & below(-64) & slab(90, -80, 80), 8)
    yield typed("Glow", flat(slab(99, -77, 75, 18, 2), DARK), flat(fan, FAN), moved(_FINDINGS[frame](), 0, 4))
