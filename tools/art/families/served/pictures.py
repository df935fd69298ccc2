"""Pictures that the stand-in server hands out, for pages, the promotion tile and the news button. The build paints them as PNG."""

from kit import *

from ..intro import world
from ..map import plants, travellers
from ..map.houses.suburb import home

FRAME = pillow(-576, -198, 576, 198, 44, 0)
MOONLIGHT = "#FFE9A8"
NIGHT_SKY = ("#4C5388", "#5C649B", "#7A78AC")
DAY_SKY = ("#AADDEB", "#BFE6EE", "#D6EFEF")


def _put(picture, x, y, size=1.0):
    return moved(scaled(picture, size), x, y)


def _land(sky, far, near):
    for colour, radius in zip(sky, (900, 520, 340)):
        yield flat(circle(0, 190, radius), colour)
    yield flat(ellipse(-380, 190, 420, 140) | ellipse(400, 190, 400, 160), far)
    yield flat(ellipse(0, 330, 900, 220), near)


def _meadow():
    return list(_land(DAY_SKY, "#B5DDB0", world.GRASS))


def _sun(x, y, size):
    return _put([world.sun_rays(), world.sun()], x, y, size)


def _moon(x, y, radius):
    return flat(rounded(circle(x, y, radius) - circle(x - radius * 0.52, y - radius * 0.3, radius * 0.86), 2), MOONLIGHT)


def _at_night(picture):
    return [flat(fill.shape, multiply(fill.colour, "#8087C4"), fill.opacity) for fill in fills_of(picture)]


def _lit_cottage():
    return [flat(fill.shape, LAMPLIGHT if fill.colour == SKY else multiply(fill.colour, "#BDB4DE"), fill.opacity)
            for fill in fills_of(world.cottage())]


def _open_door():
    """On the map a house's door is a drawing of its own."""
    way = slab(28, -108, 40, 28, 0) & above(0)
    yield solid(way.buffer(8) & above(0), CREAM)
    yield flat(way, LAMPLIGHT)
    yield solid(polygon((-24, -86), (-56, -100), (-56, 12), (-24, 0), radius=6), SEA)
    yield flat(circle(-47, -40, 4), BUTTER)
    yield solid(slab(44, -3, 9, 5), CREAM)


def _envelope():
    paper = slab(92, -62, 62, 14, 2)
    yield solid(paper, CHINA)
    yield flat(bent_line(6, (-78, -48), (0, 12), (78, -48)), shade(CREAM))
    yield solid(heart(0, 10, 27), CORAL)


def _parcel(half_width, height, ribbon):
    return solid(slab(half_width, -height, 0, 7), BIRCH, (columns(14, 0), ribbon))


@drawing
def for_parents():
    yield clipped(
        FRAME, _meadow(), _sun(-440, -100, 0.5), _put(world.cloud(), 330, -110, 0.6), _put(world.cloud(), -210, -120, 0.4),
        _put(travellers.balloon(CORAL), 490, -40, 0.5), _put(plants.tree((PINE, CORAL)), -250, 140, 0.95),
        _put(plants.tree((PINK, CREAM)), 250, 136, 0.85), _put(plants.fir(False), -390, 152, 0.7),
        _put(plants.tree_round(), -490, 172, 0.8), _put(world.cottage(), 0, 140, 1.35),
        _put(travellers.sheep(), 400, 172, 0.95), _put(plants.flowers(BUTTER), -160, 178), _put(plants.flowers(CORAL), 160, 182))


@drawing
def moving_in():
    yield clipped(
        FRAME, _meadow(), _sun(450, -100, 0.5), _put(world.cloud(), -400, -110, 0.6), _put(world.cloud(), 260, -130, 0.35),
        _put(plants.tree_round(), -470, 160, 0.9), _put(plants.tree((PINK, CREAM)), 470, 168, 0.8),
        _put(home(), 0, 138, 0.98), _put(_open_door(), 0, 138), _put(travellers.sheep(), -290, 174, 0.95),
        _put(_parcel(46, 70, SEA), 230, 170), _put(_parcel(32, 50, ROSE), 222, 102), _put(_parcel(34, 46, BUTTER), 322, 178))


@drawing
def night():
    stars = union(*(star(x, y, size) for x, y, size in (
        (-500, -130, 13), (-330, -60, 10), (-220, -150, 15), (170, -140, 11), (250, -50, 9), (520, -30, 12), (-440, -20, 8))))
    yield clipped(
        FRAME, list(_land(NIGHT_SKY, "#566F93", "#4E7A78")), flat(stars, MOONLIGHT), _moon(390, -96, 62),
        _at_night([_put(plants.fir(False), -400, 156, 0.8), _put(plants.tree_round(), -270, 140, 0.8),
                   _put(plants.tree((PINK, CREAM)), 300, 146, 0.7), _put(travellers.sheep(), 450, 176, 0.9)]),
        flat(ellipse(0, 152, 230, 36), LAMPLIGHT, 0.22), flat(ellipse(0, 150, 160, 24), LAMPLIGHT, 0.25),
        _put(_lit_cottage(), 0, 140, 1.35))


@drawing
def night_tile():
    yield flat(slab(48, -48, 48, 28, 1), NIGHT_SKY[0])
    yield _moon(4, 4, 29)
    yield flat(star(-22, -16, 9) | dots(3, (-4, -33), (-32, 14)), MOONLIGHT)


@drawing
def unavailable():
    yield clipped(FRAME, _meadow(), _put(world.cloud(), 0, -60, 1.1), _put(travellers.sheep(), 0, 150, 1.3),
                  flat(union(*(line(8, (x, y), (x - 6, y + 20)) for x, y in ((-70, -6), (-24, 4), (24, -6), (70, 4)))), SKY))


@drawing
def news_button():
    """A letter that hangs from a branch. The branch grows out of the screen's upper left corner."""
    yield flat(line(5, (150, 96), (146, 214)), CORAL)
    yield moved(turned(list(_envelope()), -7), 150, 268)
    yield clipped(
        right_of(0) & below(0),
        solid(taper(36, 13, (-20, 128), (120, 104), (262, 92)) | taper(18, 9, (30, 116), (60, 70), (76, 40)), WALNUT),
        solid(dots(46, (-4, 30), (52, 8), (104, -14)) | circle(0, 84, 30), PINE),
        solid(leaf((256, 92), (298, 58), 26) | leaf((232, 98), (268, 134), 24) | leaf((50, 124), (34, 172), 26), LEAF))
    yield _put(travellers.bird(0), 186, 62, 0.9)
    yield flat(circle(150, 396, 1), CREAM, 0.01)  # Makes the picture as high as the button, so that the letter stays small.
