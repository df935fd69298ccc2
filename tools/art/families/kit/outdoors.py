"""Under the open sky: grounds, what stands along their back edge, and single trees. Pivots are on that edge."""

from ._tiles import *

_WIDTH = 992
_BARK = "#C4987A"


def _ground(colour, edge, *marks):
    return strip(_WIDTH, paint(flat(band(0, FLOOR_END) | edge & above(20), colour)), marks)


def _bumps(step, height):
    return every(step, _WIDTH, ellipse(0, 2, step * 0.7, height))


def _strewn(seed, shape, count):
    return spread(shape, *scattered(seed, _WIDTH, 24, 210, count))


def _patches(seed, count, half_width=60):
    return union(*(ellipse(x, y, half_width + x % 30, 9 + y / 30) for x, y in scattered(seed, _WIDTH, 34, 200, count)))


_TUFT = line(4.5, (-12, -10), (-5, 0), (0, -14), (5, 0), (12, -10))


@drawing
def ground_lawn():
    return _ground("#A5D489", _bumps(62, 20), paint(flat(_strewn(1, _TUFT, 6), "#8FC578")),
                   accent(flat(_strewn(2, blossom(0, 0, 9), 6), CHINA)), flat(_strewn(2, circle(0, 0, 3.2), 6), BUTTER))


@drawing
def ground_meadow():
    blades = every(62, _WIDTH, leaf((0, 10), (-12, -34), 16) | leaf((14, 10), (22, -24), 14) | leaf((36, 10), (40, -18), 14))
    return _ground("#B9D98A", blades, paint(flat(_patches(3, 4), "#ADD282"), flat(_strewn(4, _TUFT, 9), "#98C474")),
                   accent(flat(_strewn(5, blossom(0, 0, 10), 8), "#F4A9B4")), flat(_strewn(5, circle(0, 0, 3.4), 8), CHINA),
                   flat(_strewn(6, dots(4, (0, 0), (10, 5), (1, 11)), 5), "#FBE7A0"))


@drawing
def ground_forest():
    fallen = union(*(turned(leaf((x - 12, y), (x + 12, y), 12), x * 7 % 70 - 35, (x, y))
                     for x, y in scattered(7, _WIDTH, 24, 210, 9)))
    return _ground("#93C08A", _bumps(124, 24), paint(flat(_patches(8, 5), "#84B482"), flat(_strewn(9, _TUFT, 5), "#76A878")),
                   accent(flat(fallen, "#E6BC80")))


@drawing
def ground_sand():
    ripple = line(4, (-34, 0), (-12, -5), (12, 2), (34, -3))
    shell = rounded(circle(0, 0, 11) & above(3) | slab(4, 0, 8, 2, 0), 1.5)
    return _ground("#F8E4B4", _bumps(248, 16), paint(flat(_strewn(10, ripple, 6) | _strewn(11, dots(3, (0, 0), (13, 5)), 7),
                                                          "#EBCF98")),
                   accent(flat(_strewn(12, shell, 3), "#F6C4BA")))


@drawing
def ground_snow():
    return _ground("#F4F8FB", _bumps(248, 26), paint(flat(_patches(13, 6) - moved(_patches(13, 6), -8, -8), "#DCE6F4")),
                   accent(flat(_strewn(14, star(0, 0, 7, 4), 6), "#CFE2F2")))


@drawing
def ground_ice():
    tracks = union(*(line(3.5, (x - 70, y), (x, y + 12), (x + 80, y - 8)) for x, y in scattered(15, _WIDTH, 30, 200, 4)))
    gleams = every(496, _WIDTH, polygon((120, 0), (190, 0), (90, FLOOR_END), (0, FLOOR_END), radius=0)
                   | polygon((210, 0), (228, 0), (140, FLOOR_END), (116, FLOOR_END), radius=0))
    return _ground("#D0EAF2", _bumps(992, 1), paint(flat(gleams, "#DEF1F6")), accent(flat(tracks, "#F6FBFB")))


@drawing
def ground_soil():
    furrows = union(*(line(6 + y / 30, (x - 90, y), (x, y - 3), (x + 90, y)) for row, y in enumerate((36, 80, 134, 200))
                      for x in range(row % 2 * 124, _WIDTH, 248)))
    return _ground("#CFA67E", _bumps(124, 12), paint(flat(furrows, "#BF9470")),
                   accent(flat(_strewn(16, ellipse(0, 0, 9, 5), 6), "#E2C49E")))


@drawing
def ground_cobbles():
    stones = [ellipse(x + row % 2 * 31, y, 27, 5 + y / 20) for row, y in enumerate((12, 30, 51, 75, 102, 132, 166, 204))
              for x in range(0, 310, 62)]
    return strip(310, paint(flat(band(0, FLOOR_END), "#DDCFC9"), flat(union(*stones), "#E8DDD4")),
                 accent(flat(union(*stones[2::7]), "#D2C0C0")))


@drawing
def ground_pavement():
    slabs = [warped(flag, lambda x, y: (x - y * 0.8, y)) for flag in courses(450, (0, 30, 68, 114, 170, FLOOR_END), [150], 4, 4)]
    return strip(450, accent(flat(band(0, FLOOR_END), "#D5C8C8")),
                 paint(flat(union(*slabs), "#EBE1D8"), flat(union(*slabs[1::5]), "#E4D8D2")))


@drawing
def ground_dust():
    pits = _patches(17, 5, 26)
    return _ground("#DCC4CC", _bumps(248, 14), paint(flat(pits.buffer(5), "#E8D4D6"), flat(pits, "#C9AEC0")),
                   accent(flat(_strewn(18, ellipse(0, 0, 8, 5), 8), "#BBA2BE")))


_WHITEWASH = "#FBEFD6"


@drawing
def fence_pickets():
    return strip(136, paint(flat(rows(18, -128, -52), behind(_WHITEWASH)),
                            solid(pillow(11, -170, 57, 20, 22) | pillow(79, -184, 125, 20, 22), _WHITEWASH, rim=(-5, 0))))


@drawing
def fence_rails():
    colour = "#DDB78E"
    return strip(250, paint(solid(rows(24, -130, -66), behind(colour), rim=(0, -6)),
                            solid(pillow(108, -170, 142, 20, 10), colour, rim=(-7, 0)),
                            flat(dots(3.5, (122, -130), (122, -66)), shade(colour))))


@drawing
def fence_hedge():
    hedge = band(-140, 20) | every(80, 400, circle(0, -136, 46))
    leaves = spread(pair(leaf((2, 0), (14, -16), 11)), *scattered(1, 400, -130, -40, 5))
    return strip(400, paint(flat(hedge, "#9CCB94"), flat(band(-26, 20) | every(80, 400, ellipse(0, -22, 44, 18), 40), "#8BBD8C"),
                            flat(leaves, "#B4DAA4")),
                 accent(flat(spread(blossom(0, 0, 10), (90, -146), (300, -84)), "#FBE0DC")))


@drawing
def fence_bushes():
    def bush(x, size):
        return moved(scaled(rounded(dots(52, (-66, -30), (70, -26)) | circle(0, -62, 66), 8), size), x, 0) & above(20)

    return strip(900, accent(flat(bush(330, 1.25) | bush(800, 1.0) | band(-20, 20), "#8FC096")),
                 paint(solid(bush(150, 0.95) | bush(560, 0.8), "#A5D198", rim=(-8, 0))),
                 flat(dots(6, (120, -70), (170, -90), (200, -40), (540, -60), (590, -40)), "#F6B9B4"))


@drawing
def fence_wall():
    stones = courses(300, (-124, -76, -30, 20), [120, 80, 100], 6, 16)
    return strip(300, paint(flat(band(-124, 20), "#E2D8D6"), flat(union(*stones[1::4]), "#D8CCCE"),
                            flat(joints(300, -124, 20, stones), "#C9BCC4")),
                 accent(solid(union(*courses(300, (-150, -118), [100], 2, 9)), "#EFE6DC", rim=(0, -7))))


@drawing
def fence_iron():
    colour = "#8F86AC"
    bars = union(*(line(7, (x, 10), (x, top)) | leaf((x, top + 6), (x, top - 28), 17)
                   for x, top in ((50, -160), (100, -176), (150, -184), (200, -176), (250, -160))))
    curls = spread(ring(0, -112, 15, 5), (75, 0), (125, 0), (175, 0), (225, 0))
    return strip(300, paint(flat(bars | rows(8, -134, -90, -24) | curls, colour)),
                 accent(solid(slab(22, -190, 20, 5) | slab(30, -204, -184, 6) | circle(0, -220, 19), "#D5CCDC", rim=(-6, 0))))


@drawing
def fence_rope():
    ropes = union(*(line(9, (0, y), (140, y + 34), (280, y)) for y in (-120, -68)))
    return strip(280, accent(flat(ropes, "#F1DDB0")), paint(solid(slab(20, -150, 20, 12), "#C9A280", rim=(-7, 0))),
                 accent(flat(line(9, (-19, -120), (19, -120)) | line(9, (-19, -68), (19, -68)), "#F1DDB0")))


@drawing
def fence_boards():
    """Round a rink or a riding hall."""
    return strip(240, paint(flat(band(-120, 20), "#F6F2EC"), flat(columns(4, 0) & band(-120, 20), "#E0DCE4")),
                 accent(solid(band(-136, -116), "#8FB4D9", rim=(0, -6)), flat(band(-26, 20) | star(120, -70, 20), "#8FB4D9")))


@drawing
def fence_reeds():
    feet = scattered(2, 520, -190, -110, 7)
    blades = union(*(leaf((x + side * 8, 30), (x + side * 34, y * 0.7), 17) for x, y in feet for side in (-1, 1)))
    return strip(520, paint(flat(blades & above(20) | band(-8, 20) | union(*(line(5, (x, 10), (x + 4, y)) for x, y in feet)),
                                 "#9CC690")),
                 accent(flat(union(*(line(16, (x + 3, y + 34), (x + 4, y + 4)) for x, y in feet[::2])), "#C49A7C")))


@drawing
def tree_round():
    yield moved(ground_shadow(150), 0, 14)
    yield accent(solid(taper(70, 44, (0, 0), (0, -380)) | taper(30, 20, (0, -250), (-80, -360)), _BARK))
    yield paint(solid(rounded(dots(130, (-120, -420), (125, -430)) | circle(0, -540, 160), 14), "#9CCB8E", rim=(-10, -22)),
                flat(spread(pair(leaf((3, 0), (22, -24), 15)), (-130, -430), (10, -580), (110, -420)), light("#9CCB8E", 0.3)))


@drawing
def tree_bearing():
    """Bright, because a tap shakes down what hangs in it."""
    yield moved(ground_shadow(150), 0, 14)
    yield solid(taper(74, 46, (0, 0), (0, -380)) | taper(32, 22, (0, -250), (-84, -370)), OAK)
    crown = rounded(dots(128, (-134, -440), (136, -446), (-54, -570), (70, -566)) | circle(0, -430, 120), 14)
    yield solid(crown, LEAF, rim=(-10, -22))
    yield flat(spread(pair(leaf((3, 0), (22, -24), 15)), (-176, -540), (20, -640), (160, -560), (0, -400)), light(LEAF, 0.3))


def _pine_tiers():
    return [polygon((-half, y), (half, y), (0, y - 270), radius=18) for half, y in ((210, -90), (170, -250), (124, -400))]


@drawing
def tree_pine():
    return [moved(ground_shadow(150), 0, 10), accent(solid(slab(28, -120, 10), _BARK)),
            paint([solid(tier, "#86BC9C", rim=(-10, -18)) for tier in _pine_tiers()])]


@drawing
def tree_snowy():
    yield moved(ground_shadow(150), 0, 14)
    yield accent(solid(slab(28, -120, 10), _BARK))
    for tier in _pine_tiers():
        hem = tier.bounds[3] - 66
        yield [paint(solid(tier, "#8FBCB0", rim=(-10, -14))),
               flat(tier.buffer(4) & (above(hem) | every(64, 500, circle(-256, hem, 32))), "#F6F9FB")]


@drawing
def tree_birch():
    yield moved(ground_shadow(150), 0, 14)
    marks = union(*(line(7, (side * 22, y), (side * 4, y + 2)) for side, y in ((-1, -60), (1, -130), (-1, -210), (1, -290))))
    yield accent(solid(taper(44, 26, (0, 0), (6, -200), (0, -420)), "#F8F0E2", (marks, "#B5A6B8")))
    yield paint(solid(rounded(ellipse(0, -540, 116, 170) | dots(76, (-84, -420), (88, -440)), 14), "#F2D08C", rim=(-10, -20)))


@drawing
def tree_palm():
    yield moved(ground_shadow(150), 0, 14)
    yield accent(solid(taper(56, 32, (0, 0), (20, -260), (80, -500)), "#D5AE88", (rows(6, *range(-450, 0, 56)), "#C49A7A")))
    frond = rounded(ellipse(115, 0, 120, 74) - ellipse(112, 44, 128, 56), 6) & above(16)
    for side, angle in ((-1, 28), (1, 26), (-1, -14), (1, -18), (-1, -56), (1, -60)):
        yield paint(solid(moved(scaled(turned(frond, angle), side, 1), 80, -500), "#94C892", rim=(-3, -10)))
    yield solid(dots(22, (60, -486), (102, -482)), "#B98A6C")


@drawing
def tree_bare():
    limbs = (taper(84, 22, (0, 0), (-20, -200), (20, -400), (-10, -580)),
             taper(40, 12, (-14, -240), (-130, -330), (-170, -460), (-130, -490)),
             taper(36, 12, (14, -340), (130, -390), (190, -510)), taper(20, 10, (120, -386), (200, -380), (236, -410)))
    return [moved(ground_shadow(150), 0, 10), paint(solid(rounded(union(*limbs) & above(10), 4), "#A090B4", rim=(-9, -5))),
            accent(flat(ellipse(-16, -170, 15, 24), "#7F6F9C"))]


@drawing
def boulder():
    return paint(solid(blob((-110, 6), (-96, -70), (-20, -120), (70, -92), (112, 6), (0, 14)), "#CBC2D4", rim=(-12, -12)),
                 solid(ellipse(118, -10, 44, 28), "#D8D0DC"))
