"""What floats over a house or stands around it, and the map's buttons."""

from ._globe import *
from .houses import city, countryside, forest, mountains, seaside, suburb
from .plants import fir, palm, tree


@map_drawing
def come_in():
    """Floats over a house and looks like the start screen's play button. Its pivot is its tip."""
    yield solid(rounded(circle(0, -62, 47) | polygon((-26, -30), (26, -30), (0, 6), radius=5), 3), CREAM)
    yield solid(circle(0, -64, 38), ORANGE, rim=(0, -5))
    yield flat(polygon((-13, -89), (26, -66), (-13, -43), radius=6), CREAM)


def _present():
    return [solid(pair(ellipse(13, -27, 14, 8, -25)), BUTTER), solid(slab(24, -14, 24, 5), CORAL, (columns(9, 0), BUTTER)),
            solid(slab(28, -22, -8, 5), ROSE, (columns(9, 0), BUTTER))]


@map_drawing
def tooltip_bubble():
    """Its pivot is its tip. The text's room is 3.4 units wide, about (0.7, 1.35)."""
    yield solid(rounded(slab(150, -122, -22, 40, 3) | polygon((-24, -30), (24, -30), (0, 6)), 4), CREAM, rim=(-1, -7))
    yield moved(_present(), -104, -70)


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
    """80 units wide and 4 high, about its pivot; it goes on below."""
    yield flat(box(-40 * UNIT, -2 * UNIT - 6, 40 * UNIT, 0), INK, 0.12)
    yield flat(box(-40 * UNIT, -2 * UNIT, 40 * UNIT, 3 * UNIT), "#F6E0BC")
    yield flat(slab(2.12 * UNIT, -2 * UNIT, 3 * UNIT, 2, 0), BUTTER)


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
    """Unfolds to the left of its pivot: three faces that could be made."""
    yield solid(polygon((30, -42), (-270, -42), (-244, 0), (-270, 42), (30, 42), radius=7), ROSE)
    for x, skin, hair in ((-196, "#FBDCC6", BUTTER), (-126, "#94593D", INK), (-56, "#F6C29C", SEA)):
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
