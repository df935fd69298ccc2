"""Pools, ponds and rinks of any width: a tile for the middle, and a left end that is mirrored for the right.

The pivot is the back left corner of the patch in which things float or slide; its front is at PATCH.
"""

from kit import *

from ._tiles import *

PATCH = 216
_TILE = 360
_END = 130  # The end covers the tile up to here.


def _basin(radius, grow=0):
    """The water as it is drawn: a little larger than the patch, so that foam stays inside it."""
    return pillow(-22, -22, 2000, PATCH + 8, radius, 0).buffer(grow)


def _middle(*picture):
    return clipped(right_of(0) & left_of(_TILE), moved(fills_of(picture), -2 * _TILE, 0))


def _end(*picture):
    return clipped(left_of(_END), picture)


def _along(step, shape, start=0):
    return every(step, 4 * _TILE, shape, start)


def _wavy(y, step=120, height=5):
    """All below a gently waving line."""
    return below(y) - _along(step, ellipse(0, y, step / 4 + 1, height)) | _along(step, ellipse(step / 2, y, step / 4 + 1, height))


def _water(shape, colour):
    """Deeper towards the back, in two soft steps."""
    return paint(flat(shape, colour), flat(shape - _wavy(62, 180), deeper(colour, 0.3)),
                 flat(shape - _wavy(6, 120, 4), deeper(colour, 0.7)), flat(shape & _wavy(176, 180), mix(colour, CHINA, 0.14)))


def _glints(colour):
    strokes = union(*(line(5, (x - 26, y), (x - 13, y + 5), (x, y)) | line(5, (x, y), (x + 13, y + 5), (x + 26, y))
                      for x, y in ((60, 40), (250, 92), (165, 140), (310, 190))))
    return paint(flat(_along(_TILE, strokes) & right_of(_TILE), mix(colour, CHINA, 0.4)))


def _pool():
    water, rim = "#68C7DB", "#FBEFD6"
    opening = pillow(-22, -46, 2000, PATCH + 8, 46, 0)
    coping = pillow(-52, -64, 2100, PATCH + 36, 66, 0)
    yield flat(moved(coping, 0, 6), INK, 0.1)
    yield accent(flat(coping - moved(coping, 0, -9), shade(rim, 0.55)), flat(coping & moved(coping, 0, -7), rim),
                 flat(coping & _along(90, columns(3.5, 0)) & right_of(60), shade(rim, 0.4)))
    opening -= _basin(46, -3)
    yield paint(flat(opening, mix(water, CHINA, 0.55)), flat(opening & _along(60, columns(30, 15)), mix(water, CHINA, 0.3)),
                flat(opening & above(-40), shade(mix(water, CHINA, 0.4), 0.6)))
    yield _water(_basin(46), water)
    yield paint(flat(_basin(46) - moved(_basin(46), 3, 5), mix(water, CHINA, 0.7)))
    yield _glints(water)


@drawing
def pool():
    return _middle(_pool())


@drawing
def pool_end():
    return _end(_pool())


def _pond():
    water, bank = "#7BC5C2", "#EAD6A4"
    shore = _basin(120, 22) | moved(_basin(120, 22), 0, -10)
    yield accent(flat(shore, bank))
    yield accent(flat(moved(_basin(120), 0, -11), deeper(bank, 1.6)))
    yield _water(_basin(120), water)
    yield paint(flat(_basin(120) - moved(_basin(120), 2, -6), mix(water, CHINA, 0.6)))
    yield _glints(water)


def _stone(x, y, size):
    return solid(pillow(x - size, y - size * 1.2, x + size, y, size * 0.58, 2), "#C9C2D4")


def _reeds(x, y, *heights):
    for index, height in enumerate(heights):
        lean = (index - len(heights) / 2) * 14
        foot = x + index * 9
        yield flat(taper(9, 4, (foot, y), (foot + lean * 0.4, y - height / 2), (foot + lean, y - height)),
                   ("#6FAE78", "#86BE7E")[index % 2])
        if index % 2:
            tip = foot + lean
            yield solid(line(13, (tip - lean * 0.2, y - height + 34), (tip, y - height + 8)), "#B98563")


@drawing
def pond():
    return _middle(_pond()), _stone(196, -26, 17), _stone(224, -24, 11), _stone(300, PATCH + 32, 12)


@drawing
def pond_end():
    return (_end(_pond()), _reeds(-8, 14, 84, 132, 104, 150, 92), _stone(-22, 44, 25), _stone(20, 8, 15),
            _stone(-4, PATCH - 4, 19), _stone(28, PATCH + 16, 12))


def _quay():
    water, stone = "#6FB9D2", "#DCCFCB"
    opening = pillow(-22, -74, 2000, 600, 20, 0) & above(330)
    yield accent(flat(opening.buffer(26) & above(330) & below(-92), stone), flat(opening, shade(stone, 0.9)))
    yield accent(flat(opening & union(*courses(4 * _TILE, (-72, -46, -18), [90])), shade(stone, 0.45)))
    yield flat(opening & _wavy(-32, 60, 3), "#8DB59A")
    yield _water(opening & below(-22), water)
    yield paint(flat(opening & below(-24) - _wavy(-16, 60, 2), mix(water, CHINA, 0.7)))
    yield _glints(water)


@drawing
def quay():
    return _middle(_quay())


@drawing
def quay_end():
    return _end(_quay())


def _rink():
    ice, boards = "#CDEAF5", "#E98A80"
    sheet = _basin(96)
    outside = pillow(-42, -34, 2100, PATCH + 24, 112, 0)
    wall = union(*(moved(outside, 0, -lift) for lift in range(0, 61, 4))) & above(70)
    yield flat(moved(outside, 0, 7), INK, 0.1)
    whole = (wall | outside).convex_hull
    yield flat(whole, CHINA)
    yield flat(wall & _along(180, columns(4, 0)) & right_of(100), shade(CHINA, 0.35))
    yield accent(flat((whole - whole.buffer(-13)) & above(120), boards),
                 flat(outside, shade(boards, 0.7)), flat(outside & moved(outside, 0, -6), boards))
    yield paint(flat(sheet, ice), flat(sheet - moved(sheet, 4, 16), deeper(ice, 1.2)))
    gleam = line(12, (230, 34), (190, 104)) | line(6, (252, 44), (226, 90)) | line(8, (330, 150), (306, 192))
    yield paint(flat(_along(_TILE, gleam) & right_of(_TILE), mix(ice, TINTABLE, 0.55)))
    tracks = line(3, (150, 160), (210, 176), (280, 160)) | line(3, (160, 172), (200, 184), (244, 182))
    yield paint(flat(_along(_TILE, tracks) & right_of(_TILE), deeper(ice, 1.3)))


@drawing
def rink():
    return _middle(_rink())


@drawing
def rink_end():
    return _end(_rink())


@drawing
def pool_ladder():
    """Hangs over a pool's back edge, with its pivot on the water."""
    rail = line(9, (-26, 0), (-26, -96), (-26, -116), (-36, -128), (-46, -116), (-46, -46))
    yield flat(ellipse(0, 0, 48, 7), CHINA, 0.6)
    yield solid(line(8, (-26, -20), (26, -20)) | line(8, (-26, -46), (26, -46)), behind(STEEL))
    yield solid(rail | moved(rail, 52, 0), STEEL)
