"""The country behind the farm. It is so wide that nothing in it comes twice."""

from ..kit._tiles import *

_WIDTH = 5220
_BARK, _TREE, _STRAW = "#C9AA8E", "#A9D3A0", "#E6BE78"


def _hills(colour, level, *humps):
    """Each hump is its middle, its half width and its height."""
    return flat(union(below(level), *(ellipse(x, 0, half_width, height) for x, half_width, height in humps)), colour)


def _trees(colour, *feet):
    return [flat(spread(line(10, (0, 10), (0, -40)), *feet), _BARK), flat(spread(dots(26, (-20, -52), (20, -52)) | circle(0, -78, 30), *feet), colour)]


def _poplars(*feet):
    return [flat(spread(line(9, (0, 10), (0, -30)), *feet), _BARK), flat(spread(leaf((0, -10), (0, -170), 54), *feet), "#9CCB9A")]


def _barn():
    return [flat(pillow(70, -140, 116, 30, 22), "#D5DCE8"), flat(polygon((-62, 30), (-62, -64), (-40, -104), (0, -122), (40, -104), (62, -64), (62, 30)), "#E89C90"),
            flat(slab(24, -56, 30, 3, 0), CHINA), lit_at_night(circle(0, -84, 11), "#B5C4DA")]


def _farmhouse():
    walls, chimney = slab(84, -78, 40, 4), pillow(34, -160, 58, -90, 4)
    return [flat(chimney, "#E0B09A"), flat(walls, "#FBEBD3"), flat(polygon((-104, -72), (-62, -134), (62, -134), (104, -72)), "#9DBFD6"),
            lit_at_night(pair(pillow(-58, -54, -30, -22, 4, 0)), "#B5C4DA"), flat(slab(13, -42, 40, 5), "#EBA395")]


def _chapel():
    return [flat(slab(60, -60, 40, 4), "#F5DFCB"), flat(polygon((-72, -54), (72, -54), (0, -108)), "#C2A9D6"), flat(slab(24, -150, 40, 4), "#FBEBD3"),
            flat(polygon((-32, -146), (32, -146), (0, -216)), "#C2A9D6"), lit_at_night(circle(0, -112, 11), "#B5C4DA")]


def _cow(x, y, patches):
    body = slab(30, -42, -12, 14) | pair(line(8, (20, -16), (20, 4))) | ellipse(38, -44, 15, 13)
    return moved([flat(body, CHINA), flat(body & dots(11, (-14, -34), (10, -22), (38, -50)), patches)], x, y)


def _train(x, y):
    """On its way to the factory, with milk and pumpkins."""
    wagons = [flat(pillow(left, -34, left + 78, 0, 8), colour) for left, colour in ((-190, "#F0C58A"), (-100, "#A9CCE6"), (-10, "#EBA395"))]
    engine = flat(pillow(82, -30, 170, 0, 10) | pillow(82, -62, 122, 0, 8) | pillow(146, -56, 160, -20, 4), "#8FBFB4")
    load = flat(dots(15, (-170, -38), (-145, -42), (-126, -38)), "#F2B582"), flat(dots(13, (-78, -38), (-54, -40), (-38, -38)), CHINA)
    smoke = flat(dots(15, (146, -84), (124, -104)) | dots(21, (92, -122), (56, -132)), CHINA, 0.8)
    return moved([smoke, load, wagons, engine, flat(dots(9, *((left, 2) for left in (-172, -130, -82, -40, 8, 50, 100, 152))), "#A99BBB")], x, y)


@drawing
def horizon():
    tulips = [flat(line(15, (x - 300, -34 - row * 26), (x, -62 - row * 26), (x + 300, -34 - row * 26)), colour)
              for x in (2300,) for row, colour in enumerate(("#F2B8BE", "#F8DFA0", "#D5C2E6", "#F4C6A4"))]
    rails = flat(line(10, (3130, -214), (3560, -232), (3990, -214)), "#B9A8B4")
    pond = flat(ellipse(1290, -96, 190, 30), "#A8DAE4"), flat(line(5, (1190, -100), (1250, -100)) | line(5, (1310, -88), (1400, -88)), "#D3EEF2")
    ducks = flat(spread(ellipse(0, -8, 16, 9) | circle(13, -20, 8), (1230, -100), (1290, -92), (1345, -102)), CHINA)
    stacks = flat(spread(ellipse(0, 0, 36, 46) & above(6), (420, -150), (520, -166), (4360, -128), (4470, -136)), _STRAW)
    furrows = union(*(line(9, (x, -230), (x + (x % 700 - 350) * 0.4, 30)) for x in [*range(120, 800, 90), *range(4100, 4800, 90)]))
    near = _hills("#F1DFA0", -60, (470, 560, 176), (4440, 600, 150))
    meadow = _hills("#BCE0A8", -50, (1340, 560, 132), (2300, 620, 170), (3400, 620, 140), (5100, 420, 120))
    yield strip(_WIDTH, clipped(above(30), [
        moved(_barn(), 900, -252), moved(_chapel(), 1960, -262), _poplars((2620, -250), (2700, -262), (2780, -262), (2860, -250)),
        moved(_farmhouse(), 4900, -220),
        _hills("#C8E5B4", -170, (900, 640, 280), (2000, 560, 290), (2800, 480, 270), (3600, 700, 236), (4800, 640, 250)),
        rails, _train(3520, -238), _trees(_TREE, (1180, -232), (1620, -206), (4180, -196), (4640, -236), (5120, -214)),
        near, flat(furrows & near.shape, "#E9D08C"), meadow, [replace(row, shape=row.shape & meadow.shape) for row in tulips], pond, ducks, stacks,
        _cow(3300, -110, "#C9A9A0"), mirrored(_cow(-3620, -104, "#A99BBB")), _cow(1640, -70, "#C9A9A0"),
        _trees("#F4C48E", (1090, -118), (2980, -106)), _trees("#F0B7B7", (3960, -92), (5000, -104))]))
