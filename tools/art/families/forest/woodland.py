"""The forest's land, ground, trees and lights."""

from ..kit._tiles import *
from ..playset._woods import *

WIDTH = 2160


@drawing
def land_deep_woods():
    def firs(seed, count, foot, low, high):
        return union(*(fill.shape for x, height in scattered(seed, WIDTH, low, high, count) for fill in fills_of(fir(x, foot, height, LIME))))

    birches = [(x, top) for x, top in scattered(5, WIDTH, -430, -330, 6)]
    bushes = union(*(puffs(x, y, 150, 80, 44, x) for x, y in scattered(8, WIDTH, -50, -10, 11)))
    return strip(WIDTH, clipped(
        above(30),
        flat(firs(1, 13, -170, 300, 430) | below(-330), "#BEE2D8"),
        flat(firs(2, 10, -40, 300, 440) | below(-110), "#9ED0BE"),
        [[flat(taper(26, 16, (x, 20), (x + 6, top)) | line(10, (x + 3, top + 130), (x + 46, top + 60)), "#F1EBDD"),
          flat(spread(line(5, (-6, 0), (3, 0)), (x + 3, -120), (x + 7, -170), (x + 2, -225)), "#BDB4C4"),
          flat(puffs(x + 8, top - 10, 112, 92, 42, x), ("#C4E0A2", "#F3D9A0", "#B4DAA4")[index % 3])] for index, (x, top) in enumerate(birches)],
        flat(bushes | below(-20), "#8AC4A2")))


@drawing
def ground_glade():
    path = union(*(ellipse(x, y, 210, 46) for x, y in scattered(3, WIDTH, 110, 140, 9)))
    fallen = union(*(turned(leaf((x - 11, y), (x + 11, y), 11), x * 7 % 70 - 35, (x, y)) for x, y in scattered(7, WIDTH, 30, 240, 9)))
    return strip(WIDTH, flat(band(0, 270) | every(120, WIDTH, ellipse(0, 4, 84, 22)), "#A3CF8E"), flat(path, "#B7D99A"),
                 [tuft(x, y, "#8CC084") for x, y in scattered(4, WIDTH, 20, 60, 7) + scattered(6, WIDTH, 220, 250, 8)],
                 flat(fallen, "#E9C98C"))


def _trunk(half_width, height, colour):
    roots = pair(taper(half_width * 0.8, 22, (half_width * 0.4, -110), (half_width * 0.95, -34), (half_width * 1.6, -6)))
    return rounded(tub(half_width * 0.8, half_width, -height, 0) | roots & above(6), 9)


@drawing
def grandmother_oak():
    """Her bough, to the left, is 4.6 up. Her face is a prop of its own."""
    yield foliage(-330, -800, 330, 130, SPRUCE, 1), foliage(260, -790, 230, 130, SPRUCE, 2)
    boughs = [taper(74, 34, (-60, -360), (-190, -394), (-470, -398)), taper(80, 40, (40, -540), (150, -640), (240, -760))]
    fork = union(_trunk(132, 800, BARK), taper(80, 40, (-40, -560), (-170, -680), (-300, -760))).buffer(34).buffer(-34)  # Up to the crown.
    yield ground_shadow(420), solid(union(fork, *boughs).buffer(14).buffer(-14), BARK, rim=(-16, -10))
    yield grain(BARK, ((-80, -60), (-70, -130)), ((84, -70), (76, -120)), ((-40, -440), (-44, -540)), ((40, -470), (36, -600)), ((-230, -396), (-330, -400)))
    yield flat(leaf((-470, -400), (-530, -440), 30) | leaf((-470, -398), (-536, -384), 28), MOSS)
    yield foliage(-40, -830, 330, 150, MOSS, 3), foliage(-520, -860, 220, 110, FERN, 4)
    yield fern(-190, 6, 0.9), toadstool(150, 8, 0.6, mix(CORAL, CREAM, 0.25))


@drawing(frames=3)
def oak_face(frame):
    """Dozing, woken, laughing."""
    yield flat(pair(ellipse(70, 34, 22, 14)), BLUSH, 0.8), flat(pair(line(12, (26, -42 - 6 * frame), (48, -50 - 6 * frame), (72, -40 - 6 * frame))), MOSS)
    yield (shut_eyes(0, -6, 48, 1.7), awake_eyes(0, -4, 48, 1.7), flat(pair(line(8, (30, 2), (48, -12), (66, 2))), INK))[frame]
    yield solid(ellipse(4, 24, 24, 20), light(BARK, 0.25))
    yield (flat(line(7, (-26, 66), (2, 78), (30, 66)), INK), flat(ellipse(2, 76, 13, 16), "#7A2B46"),
           [flat(rounded(ellipse(2, 62, 34, 38) & below(62), 5), "#7A2B46"), flat(ellipse(2, 88, 17, 9), ROSE)])[frame]


@drawing
def acorn_twig():
    yield flat(line(9, (0, -150), (-6, -90), (0, -60)) | line(7, (-4, -100), (-44, -70)) | line(7, (-4, -100), (44, -76)), WALNUT)
    yield solid(puffs(-50, -122, 42, 22, 12, 1) | puffs(46, -128, 42, 22, 12, 2), LEAF)


@drawing
def acorn_twig_heap():
    yield [moved(acorn_nut(), x, y) for x, y in ((-48, -16), (46, -22), (0, 0))]


@drawing(variants={"maple": ("#F2B872", "#EE9F6A"), "beech": (MOSS, SPRUCE)})
def tall_tree(colours):
    near, far = colours
    yield foliage(-250, -770, 250, 120, far, 5), foliage(270, -760, 250, 120, far, 6)
    boughs = [taper(52, 26, (0, -480), (-130, -600), (-250, -720)), taper(52, 26, (0, -540), (140, -630), (260, -720))]
    yield solid(union(_trunk(62, 800, BARK), *boughs).buffer(12).buffer(-12), light(BARK, 0.2), rim=(-12, -8))
    yield grain(light(BARK, 0.2), ((-20, -120), (-16, -210)), ((14, -300), (12, -400)))
    yield foliage(0, -820, 330, 140, near, 7), fern(96, 8, 0.8)


@drawing
def tall_fir():
    for foot, spread, height in ((-60, 250, 330), (-240, 205, 290), (-410, 160, 250), (-560, 112, 220)):
        hem = dots(spread / 4, *((spread * step / 8 * 3, foot - 14) for step in range(-2, 3)))
        yield solid(rounded(polygon((-spread, foot - 20), (spread, foot - 20), (0, foot - height)) | hem, 14), "#74B79A", rim=(-10, -18))


@drawing(variants={"rose": ("#F58FB0", "#FFC4D6"), "amber": ("#F5A85C", "#FFD79A"), "violet": ("#A98BDB", "#D9C4FF")}, frames=2)
def glowcap(colours, is_on):
    """Three mushrooms that are a lamp."""
    colour = mix(*colours, 0.45) if is_on else shade(colours[0], 0.5)
    yield ground_shadow(130)
    for x, y, radius in ((46, -128, 40), (-4, -226, 68), (-46, -74, 32)):
        yield solid(taper(radius * 0.42, radius * 0.3, (x * 0.4, -10), (x * 0.5 + 8, y / 2), (x, y)), CREAM, rim=(-4, -3))
        cap = rounded(ellipse(x, y, radius, radius * 0.92) & above(y + 4), 9)
        spots = union(*(circle(x + across * radius, y - up * radius, radius * size) for across, up, size in ((-0.5, 0.3, 0.15), (0.02, 0.62, 0.17), (0.52, 0.26, 0.12))))
        yield lit(is_on, flat(ellipse(x, y + 4, radius * 0.8, radius * 0.2), LAMPLIGHT if is_on else DOUGH), solid(cap, colour, (spots, BULB)))
    yield tuft(-30, 0), tuft(34, 0, FERN)


@drawing(frames=2)
def lantern_vine(is_on):
    """It hangs from 3.4 above its pivot."""
    yield flat(line(7, (0, -310), (-14, -210), (10, -120), (0, -50)), SPRUCE)
    yield flat(union(*(leaf((x, y), (x + side * 40, y - 14), 20) for x, y, side in ((-10, -240, 1), (-10, -190, -1), (8, -130, 1), (6, -90, -1)))), LEAF)
    husk = blob((0, -56), (34, -40), (40, -4), (20, 30), (0, 48), (-20, 30), (-40, -4), (-34, -40))
    colour = "#FFC46B" if is_on else ORANGE
    yield lit(is_on, solid(husk, colour), flat(ellipse(0, -6, 17, 30), BULB if is_on else light(colour)))
    yield solid(union(*(leaf((0, -58), tip, 18) for tip in ((-32, -40), (0, -30), (32, -40)))), LEAF)


@drawing
def berry_bush():
    yield ground_shadow(220), foliage(0, -98, 122, 98, SPRUCE, 9)


@drawing
def berry_bush_heap():
    for index, (x, y) in enumerate(((-72, -92), (-30, -146), (38, -140), (76, -84), (6, -92), (-36, -46), (44, -42))):
        yield [solid(circle(x + across, y + down, 7), ROSE if index % 2 else LILAC, rim=(-1, -2)) for across, down in ((0, 13), (-6, 4), (6, 4), (-10, -6), (10, -6), (0, -7))]


@drawing
def speck_mist():
    for size in (1, 0.72):
        yield flat(scaled(rounded(leaf((-150, 6), (150, 6), 34) | dots(26, (-40, -8), (6, -16), (48, -4)), 8), size), TINTABLE, 0.075)
