"""The pattern of mud on a pet. It is scaled to the pet, with its foot on the pet's."""

import random

from kit import *

MUD, WET_MUD = "#7C4C3A", "#94603F"


def _splash(x, y, size):
    turn = random.uniform(0, 360)
    lobes = (circle(*polar(x, y, size * random.uniform(0.55, 0.95), turn + angle), size * random.uniform(0.38, 0.55)) for angle in range(0, 360, 72))
    return rounded(union(circle(x, y, size * 0.75), *lobes), 3)


@drawing
def mud():
    fingers = (taper(34, 22, (x, -20), (x, -random.uniform(48, 104))) for x in range(-198, 200, 36))
    boots = rounded(union(pillow(-220, -44, 220, 20), *fingers), 5)
    splashes = ((-170, -150, 22), (-96, -140, 25), (-20, -160, 18), (52, -128, 22), (136, -160, 20), (-130, -230, 18),
                (-44, -246, 24), (40, -216, 14), (120, -290, 23), (20, -310, 17), (190, -230, 18))
    drops = dots(7.5, (-134, -124), (-58, -122), (12, -122), (96, -140), (-78, -196), (-4, -208), (84, -326), (160, -196), (-12, -282))
    yield flat(union(boots, drops, *(_splash(*splash) for splash in splashes)), MUD)
    yield flat(union(*(circle(x - size * 0.2, y - size * 0.25, size * 0.36) for x, y, size in splashes)), WET_MUD)
