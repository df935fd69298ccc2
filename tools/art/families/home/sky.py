"""The sky, only where the house leaves it to be seen. The night's lies over the day's, and shows only at night."""

from random import Random

from kit import *

from ._plan import *

_SEEN = band(HOUSE + GARDEN + 40, VIEW_TOP, 170, -80) - band(HOUSE - 20, -800, 200, 20) - band(HOUSE + GARDEN + 99, 0, 200, 20)
_BAND_TOPS = (VIEW_TOP, -690, -520, -370)
_SUN = (HOUSE + 1490, -690)


def _bands(*colours):
    bottoms = (*(top + 1 for top in _BAND_TOPS[1:]), 200)
    return [flat(_SEEN & below(top) & above(bottom), colour) for top, bottom, colour in zip(_BAND_TOPS, bottoms, colours)]


def _cloud(x, y, size):
    puffs = rounded((dots(46, (-70, -30), (84, -26)) | circle(4, -52, 66)) & above(6), 14)
    return flat(moved(scaled(puffs, size), x, y), "#FFFFFF")


def _day():
    yield _bands("#9BD6E8", "#AADDEB", "#BFE6EE", "#D6EFEF")
    yield flat(union(*(line(12, polar(*_SUN, 84, turn), polar(*_SUN, 104, turn)) for turn in range(0, 360, 36))), "#FFE49A")
    yield flat(circle(*_SUN, 62), "#FFD66B")
    yield [_cloud(HOUSE + 1300, -570, 0.7), _cloud(HOUSE + 190, -770, 0.55)]


def _night():
    chance = Random(3)
    over_the_roof = [(x + chance.randint(-30, 30), chance.randint(-850, -830)) for x in range(0, HOUSE, 105)]
    over_the_garden = [(HOUSE + x + chance.randint(-45, 45), y + chance.randint(-36, 36))
                       for x, y in staggered(GARDEN, 170, -810, -330, 100) if x > 60]
    clear_of_the_moon = [(x, y) for x, y in over_the_garden if abs(x - _SUN[0]) + abs(y - _SUN[1]) > 130]
    yield _bands("#252A66", "#2A2F6B", "#343A7C", "#45488A")
    yield flat(union(*(circle(x, y, chance.uniform(1.8, 3.6)) for x, y in over_the_roof)), "#FFF3C8")
    yield flat(union(*(star(x, y, 9) if chance.random() < 0.3 else circle(x, y, 3) for x, y in clear_of_the_moon)), "#FFF3C8")
    yield flat(rounded(circle(*_SUN, 62) - circle(_SUN[0] - 34, _SUN[1] - 20, 54), 3), "#FFE9A8")


@drawing
def sky():
    """Its pivot is the house's."""
    return [_day(), typed("GlowNightOnly", _night())]
