"""The sea and what is seen on it: far islands, the jetty, a buoy, a sea serpent, and the lighthouse on its islet."""

from ..kit._tiles import band, courses, every, lit_at_night, scattered, spread, strip
from ._harbour import *

_WIDTH, _HORIZON = 2160, -215


def _swell(y, step, height):
    return below(y) - every(step, _WIDTH, ellipse(0, y, step / 2 + 1, height)) & above(250)


def _sail(x, y, colour):
    return moved([flat(polygon((3, -18), (3, -92), (44, -18)) | polygon((-4, -18), (-4, -70), (-30, -18)), CHINA),
                  flat(tub(42, 30, -14, 2, 4), colour), typed("GlowNightOnly", flat(circle(2, -96, 6), LAMPLIGHT))], x, y)


def _cottage(x, y, colour):
    return moved([flat(slab(24, -36, 30, 3), "#FBEBD3"), flat(polygon((-33, -33), (33, -33), (0, -64), radius=3), colour),
                  lit_at_night(pair(pillow(5, -26, 16, -12, 3, 0)), "#B5C4DA")], x, y)


@drawing
def open_sea():
    """From the horizon to the lower edge of the view; the pivot is at y -3.5."""
    wavelet = line(5, (-26, 0), (-13, 6), (0, 0)) | line(5, (0, 0), (13, 6), (26, 0))
    return strip(
        _WIDTH, flat(ellipse(1750, _HORIZON, 300, 130) & above(-200), "#BDE3DC"),
        _cottage(1500, -286, "#EBA395"), _cottage(1580, -298, "#C2A9D6"), _cottage(1664, -284, "#F0C58A"),
        flat((ellipse(1570, _HORIZON, 220, 84) | ellipse(520, _HORIZON, 130, 40)) & above(-200), "#B3D8B0"),
        flat(below(_HORIZON) & above(250), "#9AD6E0"), flat(_swell(-160, 90, 7), "#8ACCDC"), flat(_swell(-90, 135, 10), "#7AC3D8"),
        flat(_swell(-10, 180, 13), "#6DBBD4"), flat(_swell(60, 216, 14), WATER), flat(_swell(160, 270, 16), "#58A9CA"),
        flat(spread(scaled(wavelet, 0.7), *scattered(3, _WIDTH, -190, -100, 12))
             | spread(wavelet, *scattered(5, _WIDTH, -60, 210, 16)), "#B9E4EC"),
        typed("GlowNightOnly", flat(spread(line(4, (-14, 0), (14, 0)), *scattered(9, _WIDTH, -205, 120, 34)), "#FFE9A8", 0.55)),
        _sail(900, -196, "#EBA395"), _sail(2050, -186, "#C2A9D6"))


@drawing
def jetty():
    """The pivot is the middle of the deck's front edge; it is 4.6 to either end, and 0.8 deep."""
    for x in (-290, -70, 150, 370):
        yield solid(pillow(x - 15, -150, x + 15, -40, 10), behind(OAK))
    yield [flat(line(7, (x, -130), (x + 110, -102), (x + 220, -130)), ROPE) for x in (-290, -70, 150)]
    yield [flat(line(13, (x, 30), (x + 220, 96)) | line(13, (x, 96), (x + 220, 30)), shade(WALNUT)) for x in (-290, 150)]
    for x in (-290, -70, 150, 370):
        yield flat(pillow(x - 20, 100, x + 20, 190, 16), shade(WATER, 0.5))
        yield solid(pillow(x - 20, 0, x + 20, 122, 6), WALNUT, (below(92) | dots(9, (x - 10, 92), (x + 8, 88)), PINE))
        yield flat(dots(5, (x - 7, 66), (x + 6, 74)), CREAM), flat(ellipse(x, 122, 36, 7), FOAM)
    deck = pillow(-420, -84, 420, 8, 12, 0)
    yield flat(deck, "#E9BE8B"), flat(deck & turned(columns(4, *range(-400, 420, 56)), 8), "#D5A070")
    yield solid(pillow(-426, 2, 426, 30, 9, 0), OAK), flat(dots(4, *((x, 14) for x in (-290, -70, 150, 370))), WALNUT)


@drawing
def quay_steps():
    """The quay's end, and the way up to the jetty. The pivot is on the quay's back edge."""
    yield flat(line(16, (24, 4), (40, 90), (34, 240)), FOAM)
    yield [solid(pillow(-50, y, 26, y + 52, 12), "#DCCFCB") for y in range(-4, 240, 48)]
    yield [solid(pillow(x, y, 30, 14, 8), "#E6DAD2") for x, y in ((-130, -22), (-84, -50))][::-1]


@drawing
def quay_wall():
    """The quay's front edge, along the lower edge of the view."""
    return strip(360, flat(band(0, 100), shade("#DCCFCB", 0.9)),
                 flat(union(*courses(360, (22, 56, 90), [90])), shade("#DCCFCB", 0.45)),
                 [solid(pillow(x + 1, -2, x + 119, 24, 8, 0), "#EDE2DA") for x in (0, 120, 240)])


@drawing
def bell_buoy():
    yield solid(pair(line(10, (34, -40), (24, -130), (0, -160))), CORAL)
    yield solid(rounded(ellipse(0, -92, 19, 36) & above(-88) | slab(24, -94, -84, 4), 2) | circle(0, -82, 7), GOLD)
    yield typed("Glow", flat(circle(0, -172, 15), LAMPLIGHT))
    yield solid(rounded(ellipse(0, 0, 62, 66) & above(0), 5), CORAL, (rows(30, -28), CREAM)), small_face(0, -33, 1.1)
    yield flat(ellipse(0, 0, 76, 8), FOAM)


@drawing(frames=4)
def shoal(frame):
    for index, (x, y) in enumerate(((-46, -8), (34, -22), (20, 16))):
        sway = (0, 4, 7, 4)[(frame + index) % 4]
        yield flat(moved(turned(fish_shape(22, 10), sway - 4), x + sway, y), mix(ORANGE, WATER, 0.3))
        yield flat(circle(x + sway + 12, y - 2, 2.5), NAVY)
    yield flat(dots(4, (70, -34 - 3 * frame), (-12, -26 - 2 * frame)), FOAM)


@drawing(frames=6)
def sea_serpent(frame):
    """Only its eyes and humps show, until it rises."""
    y = -(12, 60, 130, 190, 214, 214)[frame]
    humps = [[solid(dots(13, *(polar(x, 8, size + 20, turn) for turn in (-40, 0, 40))), BUTTER), solid(ring(x, 8, size, 38), LILAC)]
             for x, size in ((130, 46), (270, 30))]
    head = [solid(dots(14, (34, y - 40), (52, y - 14), (6, y - 54)), BUTTER),
            solid(taper(52, 60, (0, y), (22, y / 2), (10, 30)), LILAC),
            solid(rounded(ellipse(0, y, 52, 46) | ellipse(-36, y + 16, 46, 28), 6), LILAC),
            small_face(-16, y - 8, 1.5, singing=frame == 5)]
    yield clipped(above(0), humps, head, solid(taper(26, 8, (340, 10), (362, -26), (352, -56 - 3 * frame)), LILAC))
    yield flat(union(*(ellipse(x, 0, width, 6) for x, width in ((0, 66), (86, 30), (176, 30), (240, 28), (300, 28), (344, 24)))),
               FOAM)


@drawing(frames=5)
def whale_island(frame):
    """An islet with a palm, until it rises: it grows on a whale's back."""
    rise, sway = (0, 34, 96, 118, 108)[frame], (0, -5, 5, -4, 4)[frame]
    whale, belly = "#6F8FD0", "#D5E2FA"
    fluke = leaf((-196, 70), (-236, 4), 34) | leaf((-196, 70), (-168, -2), 34) | taper(30, 54, (-196, 70), (-170, 120), (-110, 130))
    body = rounded(ellipse(0, 92, 152, 100) | ellipse(70, 104, 112, 84), 8)
    trunk = taper(15, 9, (-24, -22), (-14, -70), (-26, -122))
    crown = union(*(leaf((-26, -120), polar(-26, -108, 66, turn), 24) for turn in (-104, -62, -14, 32, 78, 112)))
    palm = turned([solid(trunk, OAK), solid(crown, LEAF), solid(dots(9, (-36, -110), (-18, -108)), WALNUT)], sway, (-24, -22))
    island = [solid(rounded(ellipse(-4, 6, 104, 26) & above(14), 5), "#F6E3B4"), palm,
              solid(rounded(ellipse(-10, 0, 84, 28) & above(2), 5), LEAF), solid(ellipse(44, -10, 20, 14), STONE)]
    face = [small_face(78, 50, 2.1, asleep=frame == 1, singing=frame > 2), flat(ellipse(60, 176, 110, 62) & body, belly)]
    yield clipped(above(0), moved([solid(moved(fluke, 0, 14), whale), solid(body, whale), face, island], 0, -rise))
    yield flat(ellipse(0, 0, (118, 160, 186, 190, 188)[frame], 7), FOAM)


@drawing(frames=2)
def flying_gull(frame):
    tip = (-40, 30)[frame]
    yield solid(leaf((6, 2), (8, tip * 0.9), 20), behind(CHINA))
    yield flat(polygon((28, -8), (46, -2), (28, 3), radius=1), ORANGE)
    yield solid(ellipse(0, 4, 28, 12) | circle(22, -3, 12) | polygon((-20, 0), (-42, -2), (-36, 12), radius=2), CHINA)
    yield solid(leaf((6, 2), (-30, tip), 26), STEEL), flat(circle(25, -5, 2.5), INK)


@drawing
def islet():
    """The pivot is at its left shore, at y -3.5."""
    land = blob((0, 60), (50, -10), (300, -40), (700, -50), (1000, -30), (1000, 300), (300, 310), (10, 270), (-10, 160))
    yield boulder(150, -14, 90, 110), boulder(260, -20, 70, 70, light(STONE)), boulder(790, -30, 110, 170)
    yield flat(land.buffer(30), light(WATER, 0.3)), flat(land.buffer(12), FOAM), flat(land, "#E6CB9C")
    yield flat(moved(land, 26, -4) & land, "#F6E3B4")
    yield flat(spread(dots(3.5, (0, 0), (16, 6), (7, -9)), *scattered(4, 800, 30, 200, 9)) & land.buffer(-30), "#E6CB9C")
    yield [flat(union(*(leaf((x, -20), (x + lean, -84), 12) for lean in (-26, 0, 24))), "#9CCB9A") for x in (320, 700)]


@drawing(frames=2)
def lighthouse(frame):
    """Its lamp is at y -690."""
    yield solid(tub(86, 138, -620, 0, 14), CREAM, (turned(rows(104, -250, -470), -9, (0, -360)), CORAL), rim=(-16, -4))
    yield solid(slab(146, -34, 2, 12), STONE), small_face(4, -372, 2.5, asleep=not frame)
    yield [[solid(circle(0, -548, 30), SEA), flat(circle(0, -549, 20), GLASS),
            typed("GlowNightOnly", flat(circle(0, -549, 20), LAMPLIGHT))]]
    room = slab(66, -750, -620, 10, 3)
    yield typed("Glow", flat(room, LAMPLIGHT), flat(circle(0, -692, 34), BULB)) if frame else [
        flat(room, GLASS), solid(circle(0, -692, 30), CHINA)]
    yield flat(pair(line(9, (64, -748), (66, -624))), SEA)
    yield solid(union(*(line(7, (x, -620), (x, -656)) for x in range(-105, 106, 42))) | line(8, (-108, -658), (108, -658)), SEA)
    yield solid(slab(122, -628, -600, 12), SEA)
    yield solid(rounded(ellipse(0, -742, 88, 70) & above(-742), 8), CORAL), solid(circle(0, -820, 13), GOLD)


def _doorway(grow=0):
    return (slab(62, -200, 80, 60, 0) & above(0)).buffer(grow) & above(0)


@drawing
def lighthouse_store():
    yield solid(_doorway(13), STONE), flat(_doorway(), PLUM), flat(_doorway() & rows(10, -5, -100), OAK)


@drawing(frames=3)
def lighthouse_store_door(frame):
    door = [solid(_doorway(), SEA, (columns(4, -22, 22), shade(SEA, 0.6))), solid(circle(0, -136, 26), GOLD),
            flat(circle(-1, -138, 17), GLASS), solid(circle(40, -80, 8), GOLD)]
    return scaled(door, (1, 0.5, -0.35)[frame], 1, about=(-62, 0))
