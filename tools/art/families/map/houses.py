"""The houses that lead to locations. Nothing else on the map is as saturated, or has a door."""

from ._globe import *
from .plants import bush


@map_drawing
def home():
    yield ground_shadow(350)
    yield stepping_stones(0)
    yield solid(pillow(59, -362, 101, -250, 5), BRICK)
    yield solid(pillow(52, -376, 108, -356, 7), CREAM)
    bricks = union(*(line(8, (x, y), (x + 17, y)) for x, y in (
        (-140, -166), (-122, -150), (-62, -164), (44, -166), (112, -160), (122, -22), (62, -16), (-136, -18))))
    yield solid(slab(152, -200, 20, 12, 2) & above(0), "#DB7A62", (bricks, "#C4614F"), rim=(-9, -1))
    yield flat(box(-150, -196, 150, -176), shade("#DB7A62"))
    yield from _scalloped_roof()
    yield solid(circle(0, -262, 33), CREAM)
    yield flat(heart(0, -262, 21), ROSE)
    for x in (-108, 100):
        yield window(x, -104, 24, 30)
        yield flat(dots(8, (x - 20, -70), (x, -73), (x + 20, -70)), ROSE if x < 0 else LILAC)
        yield solid(pillow(x - 35, -68, x + 35, -50, 6), BIRCH)
    yield open_door(2, 36, 136, SEA)
    yield solid(slab(54, -4, 11, 6), CREAM)
    yield moved(scaled(bush(FOLIAGE), 0.62), 160, 6)


def _scalloped_roof():
    roof = polygon((-192, -188), (-118, -326), (118, -326), (192, -188), radius=14)
    for row, colour in enumerate((ROOF_BLUE, "#6A9DB8", "#78AAC4")):
        y, reach = -204 - 42 * row, 162 - 22 * row
        count = 9 - row
        tiles = dots(23, *((-reach + 2 * reach * index / (count - 1), y) for index in range(count)))
        yield solid(rounded(tiles | (roof & above(y)), 2), colour, rim=(-1, -7))
    yield solid(slab(128, -336, -314, 11), "#8CBFCF")


@map_drawing
def workshop():
    yield ground_shadow(250)
    yield stepping_stones(-26)
    walls = polygon((-108, 0), (-108, -142), (0, -218), (108, -142), (108, 0), radius=5)
    yield solid(walls, BUTTER, (columns(4, -78, -40, 0, 40, 78), mix(BUTTER, ORANGE, 0.35)), rim=(-8, -1))
    yield solid(bent_line(28, (-126, -134), (0, -224), (126, -134)), PLUM)
    yield solid(circle(0, -160, 29), CREAM)
    hammer = [flat(line(8, (0, -170), (0, -141)), WALNUT), flat(pillow(-15, -180, 15, -165, 5), SLATE)]
    yield turned(hammer, 35, about=(0, -160))
    yield window(60, -72, 20, 22)
    yield open_door(-26, 33, 108, CORAL)
    yield solid(pillow(92, -44, 140, 4, 6), OAK, (rows(4, -30, -14), shade(OAK)))
    yield solid(circle(116, -60, 18), CORAL, (rows(9, -61), CREAM))


@map_drawing
def come_in():
    """Floats over a house and looks like the start screen's play button. Its pivot is its tip."""
    yield solid(rounded(circle(0, -62, 47) | polygon((-26, -30), (26, -30), (0, 6), radius=5), 3), CREAM)
    yield solid(circle(0, -64, 38), ORANGE, rim=(0, -5))
    yield flat(polygon((-13, -89), (26, -66), (-13, -43), radius=6), CREAM)


_SCAFFOLD_STOREYS = (1, 2, 3, 3, 3, 3, 3, 3, 3, 3, 3, 2, 1)


@map_drawing(frames=len(_SCAFFOLD_STOREYS))
def scaffold(frame):
    """Goes up storey by storey and comes down again, in dust that never rests."""
    storeys = _SCAFFOLD_STOREYS[frame]
    yield solid(union(*(line(13, (x, 0), (x, -100 * storeys - 26)) for x in (-190, -120, 120, 190))), OAK)
    for storey in range(1, storeys + 1):
        yield solid(pair(line(8, (122, -100 * storey + 92), (188, -100 * storey + 8))), BIRCH)
        yield solid(slab(212, -100 * storey - 9, -100 * storey + 9, 8), BUTTER, (columns(24, *range(-168, 169, 56)), CORAL))
    for index, x in enumerate(range(-180, 181, 72)):
        yield solid(circle(x, -14, 30 + 8 * ((index + frame) % 3)), CHINA)
