"""The far peaks, the hill with its piste and jump, and the frozen waterfall. Their pivot is that of the place."""

from shapely.geometry import Polygon

from kit import *

from ..kit._tiles import band, every, strip
from ..playset._snow import *
from ._mountain import *

ROCK, FACE, TRACK, EDGE = "#B9B2DA", "#DCE6F9", "#D3E1F6", "#BFCDF0"
TRACKS = (0.25, 0.4, 0.75, 0.9)


def _peak(x, top, half, colour, cap=2.0):
    body = polygon(at(x - half, -4.5), at(x - half * 0.36, top - 2.4), at(x, top + 0.3), at(x + half * 0.42, top - 2.9),
                   at(x + half, -4.5), radius=46)
    hem = above(at(0, top - cap)[1]) | dots(44, *(at(x + i * 0.85, top - cap - 0.2 * (i % 2)) for i in range(-8, 9)))
    lee = polygon(at(x, top + 1), at(x + 0.9, top - 3), at(x + 0.2, top - 5), at(x + 1.6, -5), at(x + half + 1, -5),
                  at(x + half, top))
    return [flat(body, colour), flat(body & lee, mix(colour, PLUM, 0.1)), flat(body & hem, "#F3F1FD"),
            flat(body & hem & lee, "#DFDEF6")]


@drawing
def peaks():
    yield _peak(8, 11.7, 9.5, "#D5D6F2", cap=5.6)  # The one with a face, which looks over the lift.
    yield [_peak(*peak, "#D5D6F2") for peak in ((21, 3.6, 8), (33, 4.6, 9), (48, 3.8, 8))]
    yield [_peak(*peak, "#C2C3EA") for peak in ((0.5, 6.2, 9), (15, 4.4, 9), (28.2, 2.4, 7), (40, 2, 7))]
    yield flat(blob(*path([(10, -4.5), (14, -1.2), (21, -0.9), (27, -1.9), (33, -1.5), (41, -2), (52, -1.4), (56, -4.5),
                           (30, -5)])), "#C9D6F4")
    for x, y, height in ((17.4, -1.2, 120), (19.3, -1.3, 150), (20.4, -1.1, 110), (25.4, -2.1, 150), (26.5, -2.3, 120),
                         (30.6, -2.2, 140), (31.8, -1.9, 110), (37.6, -2.2, 130), (50.4, -1.9, 140)):
        yield snowy_fir(x, y, height, "#A9CFCB")
    yield flat(blob(*path([(17, -4.5), (22, -2.7), (29, -2.9), (36, -2.7), (45, -3), (53, -2.8), (56, -4.5), (36, -5)])),
               "#D3DFF7")


def _boulder(x, y, width, height):
    shape = moved(blob((-width, 0), (-width * 0.7, -height * 0.8), (width * 0.1, -height), (width * 0.8, -height * 0.6),
                       (width, 0), (0, 8)),
                  *at(x, y))
    return [solid(shape, ROCK, rim=(-12, -6)), snow_on(shape, 20)]


def _band(points, depth):
    return Polygon(path(points) + path([(x, y - depth) for x, y in reversed(points)]))


@drawing
def hill():
    crest = [(-1, 2.7), (6.6, 2.7)] + [(x, y + 0.25) for x, y in PISTE[1:7]]
    valley = path([(18.4, -2.5), (22, -3.05), (26, -3.45), (32, -3.7), (32, -4.2)])
    foot = open_curve(path([(17, -3.7), (15.2, -3.95), (13.4, -3.75), (11.6, -4), (9, -4), (8.2, -4.6), (8.3, -5.3), (7.4, -5.8), (7, -6.6)]))
    body = rounded(Polygon(path(crest) + valley + foot + path([(-1, -6.6)])), 14)
    yield [snowy_fir(*fir) for fir in ((0.5, 2.6, 330), (8.2, 2.1, 250), (13.7, -1.1, 210))]
    yield flat(body, FACE)
    for x, y, width in ((2, -1.6, 260), (6.4, -2.6, 200), (2.6, -4.4, 300), (14, -3.5, 150)):
        drift = ellipse(*at(x, y), width, 60)
        yield flat((drift - moved(drift, 14, 26)) & body, "#EAF0FC")
    yield _boulder(1.2, -3.4, 90, 80), _boulder(4.6, -5, 60, 50), _boulder(13.9, -3.5, 50, 42)
    yield [snowy_fir(*fir) for fir in ((0.7, -1.5, 200), (5.2, -2.5, 170), (3, -4, 190))]
    yield flat(dots(6, *(at(2.6 + i * 0.3, 0.4 - i * 0.1 + 0.12 * (i % 2)) for i in range(9))), TRACK)

    landing = [(18, -2.45), (22, -3.05), (26, -3.45), (31, -3.62)]
    run_out = rounded(_band(landing, 1.55) | ellipse(*at(31, -4.4), 190, 70), 20)
    yield flat(moved(run_out, 4, 11), EDGE), flat(run_out, SNOW)
    yield [flat(line(5, *path([(x + 1, y - depth - 0.1) for x, y in LANDING])), TRACK) for depth in TRACKS]

    yield _fairy_lights(crest[2:7])
    yield solid(rounded(Polygon(path([(15.6, -3.65), (15.6, -2.6), (18.35, -2), (18.35, -3.65)])), 8), BIRCH,
                (columns(5, *range(1440, 1650, 38)), OAK))
    run = rounded(_band(crest + [(x, y + 0.22) for x, y in PISTE[7:]], 1.35).buffer(6), 16)
    lumps = dots(34, *(at(x, 1.35) for x in (0.2, 0.9, 2.2, 2.8, 4.1, 5.4, 6)))
    yield flat(moved(rounded(run | lumps, 12), 0, 13), EDGE), flat(rounded(moved(run, 3, 18) & right_of(1385), 8), CORAL)
    yield flat(rounded(run | lumps, 12), SNOW)
    yield [flat(line(5, *path([(x, y - depth) for x, y in PISTE[:5]])), TRACK) for depth in TRACKS]
    for x, y, turn in ((9.1, 1.02, 28), (10.1, 0.45, 30), (11.1, -0.18, 31), (12.1, -0.8, 31)):  # Runs start here.
        yield flat(moved(turned(bent_line(15, (-10, -28), (14, 0), (-10, 28)), turn), *at(x, y)), "#F59E8C")
    yield solid(line(9, at(18.25, -1.15), at(18.25, 0.3)), OAK)
    yield solid(polygon(at(18.25, 0.35), at(19.05, 0.05), at(18.25, -0.25), radius=5), BUTTER)


def _fairy_lights(edge):
    """A rope with bulbs, on stakes along the far side of the piste."""
    tops = [at(x, y + 0.95) for x, y in edge]
    for index, (left, right) in enumerate(zip(tops, tops[1:])):
        rope = [left, ((left[0] + right[0]) / 2, (left[1] + right[1]) / 2 + 26), right]
        yield flat(line(4, *rope), "#9A94C4")
        for turn, (x, y) in enumerate(open_curve(rope)[3:14:5]):
            colour, bulb = ("#F9CF63", "#F59E8C", "#8FD9C8")[(index + turn) % 3], ellipse(x, y + 12, 9, 12)
            yield flat(bulb, colour), typed("GlowNightOnly", flat(bulb.buffer(9), colour, 0.3), flat(bulb, light(colour)))
    yield [solid(line(11, (x, y), (x, y + 96)), "#E9B9A0") for x, y in tops]


@drawing
def frozen_fall():
    """Its pivot is the middle of its foot. The frieze in its ice tells the secret of the hole."""
    cliff = blob((-400, 10), (-370, -260), (-290, -520), (-120, -620), (110, -600), (300, -500), (380, -240), (410, 10), (0, 30))
    yield solid(cliff & above(10), ROCK, rim=(-22, -4))
    yield flat(line(7, (-340, -190), (-290, -206)) | line(7, (300, -330), (338, -310)) | line(7, (310, -120), (360, -130)),
               shade(ROCK, 0.7))
    for x, top, colour in ((-210, -520, DEEP_ICE), (210, -510, DEEP_ICE), (-140, -570, ICE), (140, -560, ICE),
                           (-70, -590, "#A9DAF0"), (70, -580, "#A9DAF0"), (0, -590, ICE)):
        yield flat(taper(80, 104, (x * 0.9, top), (x * 1.12, -30)) & above(12), colour)
        yield flat(line(8, (x - 14, -130), (x * 1.05 - 14, -60)), SNOW, 0.7)
    yield snow(dots(38, *((x, 6 - x % 3 * 7) for x in range(-270, 280, 49))) & above(14), 5)
    cap = cliff - moved(cliff, 0, 66) & above(-400)
    drifts = dots(40, (-310, -420), (-262, -490), (-190, -540), (-100, -566), (0, -566), (100, -552), (190, -524), (270, -480),
                  (322, -410))
    yield [icicles(y, (x, length))
           for x, y, length in ((-322, -400, 110), (-286, -440, 90), (-140, -546, 50), (-50, -550, 56), (50, -546, 44),
                                (296, -440, 100), (330, -390, 80))]
    yield snow(rounded(cap.buffer(10) | drifts, 14), 12)

    tablet = slab(246, -470, -190, 44, 5)
    yield solid(tablet.buffer(12), "#7DB9DE"), flat(tablet, "#EAF7FC")
    for level, look in enumerate(CRATES.values()):
        yield moved(scaled(list(crate(*look)), 1.1), -160, -218 - 74 * level)
    yield flat(ellipse(-4, -250, 64, 22), ICE), flat(ellipse(-4, -250, 52, 15), "#5C8FD0")
    yield flat(line(10, (-92, -380), (-44, -376), (-22, -310)) | polygon((-46, -312), (2, -320), (-16, -276)), CORAL)
    yield flat(line(10, (20, -286), (38, -326), (66, -344)) | polygon((52, -368), (94, -352), (66, -320)), CORAL)
    yield flat(circle(160, -330, 76), "#9C8AD0"), moved(scaled(list(frost_crown()), 0.72), 159, -222)


@drawing
def frieze_light():
    """Around one of the frieze's crates."""
    crate_box = slab(51, -73, 1, 6)
    yield typed("Glow", flat(crate_box.buffer(8) - crate_box, BUTTER))


@drawing
def wall_knit():
    """A strip for the lodge's wall, like the pattern of a jumper."""
    return strip(120, flat(band(-34, 34), "#D98A7C"), flat(rows(5, -26, 26), CREAM),
                 flat(every(120, 120, flake(30, 0, 16) | heart(90, 0, 12)), CREAM))


@drawing
def ground():
    """A little blue, so that the piste and the snowmen stand out."""
    drifts = union(*(ellipse(x, y, 90, 16) - ellipse(x + 8, y + 9, 92, 16)
                     for x, y in ((120, 70), (420, 150), (640, 50), (820, 190))))
    return strip(900, flat(band(0, 240) | every(300, 900, ellipse(150, 6, 170, 20)), "#E4ECFB"), flat(drifts, "#F4F8FF"),
                 flat(union(*(star(x, y, 8, 4) for x, y in ((260, 190), (330, 50), (560, 120), (760, 100), (40, 170)))), SNOW))
