"""The pier, the bay behind it, and the strings of lights above."""

from kit import *

from ..kit._tiles import *
from ..playset._trimmings import small_face
from ._fair import *

WAVES = "#A9DCE4"


def far_tent(x, colour, size):
    canvas = polygon((-104, -84), (104, -84), (0, -170)) | slab(90, -86, 10, 3, 0)
    stripes = union(*(polygon((0, -180), (dx - 14, -86), (dx - 14, 40), (dx + 14, 40), (dx + 14, -86), radius=0)
                      for dx in (-58, 0, 58)))
    tent = [flat(polygon((0, -160), (0, -206), (36, -190), radius=2) | canvas, colour), flat(canvas & stripes, CHINA),
            lit_at_night(ellipse(0, 0, 22, 56) & above(8), deeper(colour))]
    return moved(scaled(tent, size), x, -232)


@drawing
def land_bay():
    ripples = union(*(line(6, (x, y), (x + 46, y)) for x, y in scattered(3, 2340, -205, -120, 18)))
    boat = [flat(polygon((0, -14), (0, -90), (52, -14), radius=3), CHINA), flat(moved(tub(42, 28, -10, 10), 14, 0), "#EBA395")]
    return strip(2340, flat(ellipse(420, -215, 400, 62) | ellipse(1640, -215, 330, 50), "#CDE6C6"),
                 far_tent(330, "#F0B7AE", 0.8), far_tent(540, "#C9BBDD", 0.55), far_tent(1650, "#F3CF9C", 0.7),
                 flat(band(-228, 20) & right_of(0) & left_of(2340), WAVES), flat(ripples, "#D3EFF0"), moved(boat, 1100, -205))


@drawing
def fence_pier():
    rails = rows(9, -104, -24) & right_of(0) & left_of(240)
    hoops = union(*(ring(x, -64, 26, 6) for x in (60, 120, 180)))
    return strip(240, flat(rails | hoops, "#FFF8EA"), solid(slab(11, -124, 6, 6) | circle(0, -130, 15), "#F5BDB6"),
                 typed("GlowNightOnly", flat(circle(0, -130, 15), WINDOW_LIGHT)))


@drawing
def pier_edge():
    whole = right_of(0) & left_of(240)
    swell = every(60, 240, circle(0, 84, 36)) & above(90)
    return strip(240, flat(band(4, 90) & whole, "#5FA9BE"), flat(pillow(100, 14, 140, 90, 0, 0), shade(OAK)),
                 flat(swell, "#8CCFDC"), flat(band(2, 28) & whole, "#E9A9A0"),
                 bulbs(row(30, 210, 15, 4), 5))


@drawing(frames=2)
def festoon(frame):
    def sag(x):
        return 74 * (1 - (x / 378) ** 2)

    yield flat(line(5, (-378, 0), (0, sag(0)), (378, 0)), PLUM)
    for index, x in enumerate(range(-315, 316, 63)):
        y, colour = sag(x), PAINTS[index // 2 % len(PAINTS)]
        if index % 2:
            yield solid(turned(polygon((x - 22, y), (x + 22, y), (x, y + 50), radius=3), -x / 18, (x, y)), colour)
            continue
        yield flat(pillow(x - 7, y - 2, x + 7, y + 14, 3), PLUM)
        glass = circle(x, y + 26, 16)
        yield typed("Glow", flat(glass.buffer(20), LAMPLIGHT, 0.12), flat(glass.buffer(9), LAMPLIGHT, 0.22),
                    flat(glass, LAMPLIGHT), flat(circle(x, y + 27, 9), BULB)) if frame else solid(glass, GLASS)


@drawing(frames=3)
def sky_balloon(frame):
    """A rabbit flies it, and waves while the burner roars. Its foot is under the basket."""
    skin = (circle(0, -178, 78) | slab(22, -92, -80, 4)).convex_hull
    gores = ellipse(0, -178, 17, 92) | (ellipse(0, -178, 62, 92) - ellipse(0, -178, 40, 92))
    yield flat(pair(line(3, (20, -86), (25, -40))), WALNUT)
    ears = union(leaf((-7, -60), (-14, -88), 11), leaf((7, -60), (12, -88), 11))
    paw = line(8, (14, -42), (30, -58 - 5 * frame)) if frame else line(8, (14, -42), (18, -36))
    yield solid(ears | circle(0, -52, 17), CHINA), small_face(1, -54, 0.55), solid(paw, CHINA)
    yield solid(skin, CORAL, (gores, CREAM), (rows(12, -176), BUTTER))
    yield typed("GlowNightOnly", *(flat(circle(0, -156, radius), LAMPLIGHT, 0.35) for radius in (66, 48, 28)))
    if frame:
        yield typed("Glow", *(flat(circle(0, -150, 12 * frame + radius) & skin, BULB, 0.3) for radius in (50, 34, 18)))
    yield solid(tub(30, 24, -40, 0, 6), OAK, (rows(4, -14, -26), shade(OAK))), solid(slab(33, -45, -35, 5), WALNUT)
