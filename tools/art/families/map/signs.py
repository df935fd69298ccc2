"""What floats over a house or stands around it, and the map's buttons."""

from ..playset._trimmings import wrapped_box
from ._globe import *
from .houses import city, countryside, forest, mountains, seaside, suburb
from .plants import fir, palm, tree


@map_drawing
def come_in():
    """An open door, which floats over a house and leans with it. Its pivot is its tip."""
    yield solid(rounded(circle(0, -62, 47) | polygon((-26, -30), (26, -30), (0, 6), radius=5), 3), CREAM)
    yield solid(circle(0, -64, 38), ORANGE, rim=(0, -5))
    yield flat(pillow(-21, -96, 21, -10, 21) & above(-38), CREAM)
    yield flat(polygon((-21, -84), (1, -74), (1, -28), (-21, -38), radius=3), PLUM), flat(circle(-5, -53, 3.5), BUTTER)


@map_drawing
def post_pelican():
    """Stands on the post office's roof while gifts can arrive."""
    yield _pelican(flat(circle(10, -74, 4), INK))
    yield flat(line(3, (58, -62), (58, -44)), CORAL), moved(scaled(list(wrapped_box(34, 56, CORAL, BUTTER)), 0.55), 58, -4)


@map_drawing
def post_pelican_asleep():
    return _pelican(flat(line(3, (4, -75), (10, -71), (16, -75)), INK))


def _pelican(eye):
    return [flat(pair(line(5, (-4, -16), (-2, -2)), -10), ORANGE), solid(blob((14, -66), (62, -62), (44, -46), (20, -48)), BUTTER),
            solid(ellipse(-12, -30, 30, 20) | line(16, (2, -36), (4, -66)) | circle(4, -70, 17), CHINA), flat(taper(9, 5, (16, -67), (66, -63)), ORANGE),
            solid(leaf((-2, -34), (-44, -26), 22), SKY), eye]


_ICONS = {
    "suburb": ("#AADDEB", GRASS, lambda: [moved(tree((FOLIAGE, CREAM)), -170, 10), suburb.home(), open_door(2, 30, 112, SEA)]),
    "city": ("#D9D3F0", "#A9CDB0", lambda: [city.town_hall(), open_door(0, 26, 92, PLUM)]),
    "countryside": ("#F6F0CE", "#B3CF6E", lambda: [countryside.farm(), open_door(-20, 34, 100, CREAM)]),
    "forest": ("#CDEBDD", "#62A877", lambda: [moved(fir(False), -150, 10), moved(fir(False), 156, 10), forest.tree_house()]),
    "mountains": ("#B9DDF0", SNOW, lambda: mountains.ski_slope()),
    "seaside": ("#FBE3C4", WATER, lambda: [moved(scaled(palm(), 1.3), 130, 10), scaled(seaside.harbour(), 1.3)]),
}


@map_drawing(variants=_ICONS)
def district(icon):
    """A round picture 3.4 units across, about its pivot."""
    sky, ground, sights = icon
    view = circle(0, 0, 80)
    yield solid(circle(0, 2, 92), CREAM, rim=(0, -6))
    yield flat(view, sky)
    yield flat(view & circle(0, 190, 160), ground)
    yield clipped(view, moved(scaled([replace(fill, user_type=None) for fill in fills_of(sights())
                                      if fill.user_type != "GlowNightOnly"], 0.34), 0, 44))


@map_drawing(frames=4)
def street_sign(frame):
    """Its pivot is the foot of its post. The two arrows fold in behind the board, 3 units up."""
    reach = 1.14 - frame * 0.17
    yield solid(line(16, (0, 40), (0, -150)), OAK)
    for side, y, colour in ((1, -176, CORAL), (-1, -146, SEA)):
        arrow = polygon((0, y - 19), (side * 88 * reach, y - 19), (side * 112 * reach, y), (side * 88 * reach, y + 19), (0, y + 19))
        yield solid(arrow, colour)
    yield solid(circle(0, -162, 66), BIRCH)
    yield flat(bent_line(12, (-22, -172), (0, -150), (22, -172)), CREAM)


@map_drawing(frames=4)
def street_sign_closing(frame):
    return street_sign(3 - frame)


@map_drawing
def navigation_bar():
    """80 units wide and 4 high, about its pivot; it goes on below. A road joins the districts."""
    width = 40 * UNIT
    yield flat(box(-width, -2 * UNIT - 6, width, 0), INK, 0.12)
    yield flat(box(-width, -2 * UNIT, width, 3 * UNIT), "#F6E0BC"), flat(box(-width, -2 * UNIT, width, -2 * UNIT + 8), CREAM)
    yield flat(box(-width, -46, width, 46), CREAM), flat(box(-width, -36, width, 36), "#DDCBCB")
    yield flat(slab(2.1 * UNIT, -1.88 * UNIT, 1.9 * UNIT, 52), BUTTER)


def _face(skin, hair):
    return [solid(circle(0, -3, 27) | circle(0, -31, 11), hair), solid(ellipse(1, 5, 22, 20), skin),
            flat(dots(3, (-6, 2), (11, 2)) | line(3, (-3, 12), (3, 15), (9, 12)), INK)]


@drawing
def creator_button():
    yield solid(circle(0, 4, 58), CREAM, rim=(0, -9))
    yield moved(scaled(_face("#E6A673", PLUM), 1.15), -3, 4)
    yield solid(circle(36, 34, 19), LEAF, (line(6, (27, 33), (45, 33)) | line(6, (36, 24), (36, 42)), CREAM))


@drawing
def creator_banner():
    """Three faces that could be made. Its right end goes under the button."""
    yield solid(polygon((147, -42), (-153, -42), (-127, 0), (-153, 42), (147, 42), radius=7), ROSE)
    for x, skin, hair in ((-79, "#FBDCC6", BUTTER), (-9, "#94593D", INK), (61, "#F6C29C", SEA)):
        yield moved(scaled(_face(skin, hair), 0.92), x, 3)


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
