"""The square before the town hall: its statue, fountain, tower and houses."""

from ._parts import *
from ..kit._tiles import *

_APRICOT, _BRICK = "#F6C9A0", "#E9A58C"
_WATER = "#8ADAE4"


@drawing
def pedestal():
    yield ground_shadow(390)
    yield solid(slab(168, -270, -10, 8), MARBLE)
    yield solid(slab(194, -30, 0, 9), behind(MARBLE)), solid(slab(190, -286, -260, 10), CREAM)
    niche = slab(126, -178, -34, 16)
    yield flat(niche.buffer(8), shade(MARBLE)), flat(niche, PLUM), flat(niche - moved(niche, 8, 12), shade(PLUM))
    yield flat(union(star(-84, -140, 10), star(0, -152, 12), star(84, -140, 10)), LILAC), flat(niche & below(-46), ROSE)


@drawing(frames=7)
def pedestal_doors(frame):
    """They slide into the stone."""
    for side in (-1, 1):
        door = pillow(min(0, side * 128), -180, max(0, side * 128), -32, 6, 0)
        picture = [solid(door, VERDIGRIS), flat(door.buffer(-12) - door.buffer(-17), light(VERDIGRIS)),
                   flat(circle(0, -106, 44) & door, GOLD), flat(scaled(leaf((8, -98), (92, -128), 34), side, 1), GOLD),
                   flat(scaled(leaf((8, -94), (84, -90), 22), side, 1), GOLD), flat(heart(0, -104, 26) & door, CORAL)]
        yield clipped(slab(128, -180, -32, 16, 0), moved(picture, side * (0, 5, 20, 48, 80, 104, 114)[frame], 0))


@drawing(frames=4)
def pedestal_medals(lit):
    """The hint: one, two, three. Each lights when its pigeons have been tapped."""
    for index, x in enumerate((-108, 0, 108)):
        medal = pillow(x - 42, -254, x + 42, -194, 26)
        spots = (((0, 11),), ((-15, 11), (16, 11)), ((-17, 21), (17, 21), (0, -3)))[index]
        birds = [placed(pigeon(), x + across, -224 + down, (0.62, 0.5, 0.42)[index]) for across, down in spots]
        picture = [flat(medal.buffer(3), shade(GOLD) if index < lit else shade(MARBLE)),
                   flat(medal, LAMPLIGHT if index < lit else CHINA), birds]
        yield typed("Glow", picture) if index < lit else picture
    yield flat(union(*(bent_line(5, (x - 3, -231), (x + 3, -224), (x - 3, -217)) for x in (-54, 54))), CORAL)


@drawing(frames=3)
def statue(mood):
    """The bear who founded the town. He wakes up when his shelf opens. The pivot is between his feet."""
    pale, dark = light(VERDIGRIS, 0.45), shade(VERDIGRIS, 3)
    yield solid(taper(50, 40, (60, -180), (112, -176), (136, -214)), behind(VERDIGRIS))
    yield solid(line(15, (110, -228), (296, -228)) | ring(104, -228, 20, 13) | pillow(250, -228, 264, -196, 4)
                | pillow(276, -228, 292, -190, 4), GOLD)
    yield solid(circle(142, -216, 21), VERDIGRIS)
    for x in (-42, 44):
        yield solid(rounded(pillow(x - 30, -80, x + 30, 0, 16) | ellipse(x + 10, -15, 38, 16), 4), behind(VERDIGRIS))
    yield solid(ellipse(0, -128, 94, 96), VERDIGRIS, (ellipse(10, -104, 56, 58), pale))
    yield solid(taper(52, 40, (-62, -180), (-112, -146), (-160, -164)), VERDIGRIS)
    yield solid(pillow(-238, -202, -108, -176, 7), SEA, (pillow(-244, -195, -120, -184, 3), CREAM))
    yield flat(dots(8, *((6 + x, -152 - (x / 60) ** 2 * 44) for x in range(-60, 61, 15))), GOLD)
    yield solid(circle(6, -134, 19), GOLD), flat(star(6, -135, 11), CREAM)
    yield moved(bear_head(VERDIGRIS, pale), 2, -256)
    yield solid(tub(42, 38, -362, -312, 10) | line(14, (-56, -312), (56, -312)), SEA, (rows(11, -326), GOLD))
    yield (shut_eyes(6, -268, 34, 11, 5, dark), open_eyes(6, -270, 34, 9), shut_eyes(6, -266, 34, 11, -7, dark))[mood]
    yield grin(8, -230, 13) if mood == 2 else smile(8, -229, 12, dark)
    yield blush(6, -244, 52, VERDIGRIS) if mood else []


@drawing(variants={"one": 1, "two": 2, "three": 3}, frames=2)
def perched_pigeons(count, flaps):
    for index in range(count):
        yield moved(pigeon(flaps), (index - (count - 1) / 2) * 66, -flaps * (12 + index % 2 * 9))


def _pool():
    yield solid(slab(268, -96, 0, 18), MARBLE, (union(*(blossom(x, -34, 17) for x in range(-200, 201, 100))), CREAM),
                (dots(6, *((x, -34) for x in range(-200, 201, 100))), ROSE))
    yield solid(slab(286, -142, -62, 36), CREAM)
    water = slab(262, -130, -82, 24)
    yield flat(water, _WATER), flat(water - moved(water, 0, 9), shade(_WATER, 0.6))


@drawing
def fountain_front():
    """With the near half of the water, which covers a bather's lap."""
    yield clipped(below(-104), _pool())


@drawing
def fountain():
    yield ground_shadow(540)
    yield _pool()
    for x in (-176, 176):
        yield flat(ellipse(x, -116, 34, 7), light(_WATER, 0.6))
        yield solid(rounded(taper(30, 20, (x, -128), (x, -210)) | ellipse(x, -166, 22, 10), 4), behind(MARBLE))
    yield flat(ellipse(0, -116, 64, 8), light(_WATER, 0.6))
    yield solid(rounded(tub(22, 40, -300, -116) | ellipse(0, -210, 42, 16), 6), MARBLE)
    yield solid(rounded(dots(27, (-66, -312), (-24, -300), (24, -300), (66, -312)), 3), GLASS)


@drawing
def fountain_whale():
    """It lies on the pivot, and its blowhole is 150 above that."""
    tail = taper(70, 24, (-40, -46), (-104, -56), (-122, -108)) | leaf((-122, -104), (-164, -140), 32) | leaf((-122, -104),
                                                                                                              (-92, -150), 32)
    yield solid(tub(13, 9, -152, -126, 4), GOLD)
    yield solid(rounded(ellipse(8, -66, 98, 70) | tail, 5), SKY, (ellipse(40, 6, 92, 46), CREAM))
    yield solid(leaf((-8, -44), (-46, -8), 30), behind(SKY))
    yield open_eyes(46, -80, 27, 9), blush(46, -60, 43, SKY, 9), grin(48, -64, 12), shine(SKY, (-52, -96), (-36, -114),
                                                                                          (-16, -122), width=8)


@drawing
def shell_bowl():
    yield solid(rounded(ellipse(0, -44, 70, 46) & below(-44), 4), ROSE,
                (union(*(line(5, (x * 0.3, 0), (x, -40)) for x in (-44, -15, 15, 44))), PINK))
    yield flat(ellipse(0, -45, 70, 12), PINK), flat(ellipse(0, -45, 61, 8), shade(ROSE))


@drawing
def shell_bowl_liquid():
    yield flat(ellipse(0, -45, 61, 8), TINTABLE)


@drawing
def stopcock():
    """Carries the fountain's lever, 1.3 above its foot."""
    yield ground_shadow(80)
    yield solid(line(20, (0, -46), (-70, -46)), behind(SEA))
    yield solid(rounded(slab(22, -110, 0, 6) | slab(36, -18, 0, 6) | slab(30, -56, -38, 6), 3), SEA)


@drawing(frames=2)
def square_lamp(is_on):
    yield ground_shadow(60)
    yield solid(rounded(tub(7, 10, -470, 0, 0) | tub(14, 26, -70, 0, 5) | ellipse(0, -250, 16, 9) | slab(22, -474, -460, 5), 3),
                PLUM)
    glass = flat(tub(38, 25, -548, -472), LAMPLIGHT if is_on else GLASS), flat(ellipse(0, -506, 11, 16), BULB)
    yield typed("Glow", glass) if is_on else glass
    yield solid(rounded(ellipse(0, -544, 48, 34) & above(-544), 4) | circle(0, -584, 9), PLUM)


_GABLES = {
    "steps": ("#F7D9CC", union(*(slab(165 - 38 * step, -400 - 44 * step, 0, 6, 0) for step in range(4)))),
    "bell": ("#D8EBDD", slab(165, -390, 0, 6, 0) | ellipse(0, -400, 120, 70) | circle(0, -470, 62)),
    "point": ("#FAEBC4", polygon((-165, 0), (-165, -390), (0, -540), (165, -390), (165, 0), radius=8)),
    "dome": ("#E2D8EE", slab(165, -380, 0, 6, 0) | ellipse(0, -380, 140, 110)),
}


@drawing(variants=_GABLES)
def gabled_house(gable):
    """For small windows at x -1.1, 0 and 1.1, y 3.4, and at y 1.9 beside the door."""
    colour, shape = gable
    shape = rounded(shape, 5)
    yield flat(shape.buffer(7) & above(0), CHINA), flat(shape, colour), flat(shape - moved(shape, -12, 0), shade(colour, 0.35))
    yield flat(shape & (rows(8, -240, -372) | below(-26)), deeper(colour, 1.3))
    yield flat(circle(0, -430, 24), CHINA), lit_at_night(circle(0, -430, 17), "#BFE0EC")
    yield flat(slab(36, -150, 20, 34) & above(0), deeper(colour, 2.4))


@drawing
def autumn_tree():
    trunk = taper(58, 34, (0, 0), (6, -250), (-4, -480)) | rounded(ellipse(0, 0, 62, 30) | taper(58, 56, (0, 0), (1, -60)), 8)
    boughs = taper(26, 16, (4, -340), (-70, -420), (-96, -500)) | taper(24, 14, (4, -380), (70, -450), (90, -520))
    yield solid((trunk | boughs) & above(0), "#DDBFA6")
    yield solid(rounded(dots(92, (-120, -560), (110, -590), (0, -690)), 10), "#EFA072")
    yield solid(rounded(dots(78, (-140, -620), (-50, -700), (60, -680), (110, -560), (-10, -550)) | circle(-20, -620, 90), 10),
                "#F6BE74")
    yield flat(union(*(leaf((x, y), (x + 22, y - 22), 15) for x,
                       y in ((-150, -610), (-60, -690), (50, -660), (100, -540), (-40, -550)))),
               "#EFA072")


@drawing
def clock_tower():
    """The dial's middle is 5.45 above its foot, and the bell hangs from 8.85."""
    yield solid(rounded(ellipse(0, -812, 140, 120) & above(-812), 4), MINT, (columns(6, -70, 0, 70), light(MINT)))
    yield solid(slab(128, -815, -650, 4), DOUGH), solid(slab(150, -828, -804, 9), CREAM)
    arch = slab(76, -796, -560, 70)
    yield flat(arch.buffer(9), CREAM), flat(arch, "#8A739E")
    quoins = pair(union(*(pillow(176 + index % 2 * 14, y, 222, y + 38, 6) for index, y in enumerate(range(-624, -40, 46)))))
    yield solid(slab(216, -650, 4, 4, 0), _APRICOT, (quoins, DOUGH), (below(-40), _BRICK))
    yield solid(slab(236, -672, -640, 11), CREAM), flat(dots(8, *((x, -634) for x in range(-200, 201, 40))), CREAM)
    for x, colour in ((-196, CORAL), (196, BUTTER)):
        yield flat(polygon((x, -790), (x + 58, -770), (x, -748)), colour), flat(line(7, (x, -672), (x, -792)), PLUM)


@drawing
def tower_dial():
    """The pivot is its middle."""
    yield solid(blossom(0, 0, 142, 12) | circle(0, 0, 128), GOLD)
    marks = [flat(circle(*polar(0, 0, 94, hour * 30), 6 if hour % 3 else 11), (CORAL, SEA, SKY)[hour % 3]) for hour in range(12)]
    yield typed("Glow", flat(circle(0, 0, 114), CHINA), flat(circle(0, 0, 72), CREAM), marks,
                shut_eyes(0, -20, 32, 10, -6, OAK), smile(0, 28, 20, OAK), blush(0, 8, 48, CREAM))


@drawing(variants={"hour": (58, 13, PLUM), "minute": (88, 9, SEA), "second": (96, 4, CORAL)})
def tower_hand(hand):
    length, width, colour = hand
    tip = heart(0, 0, width * 1.25)
    yield flat(line(width, (0, 12), (0, 10 - length)) | circle(0, 0, width + 3) | moved(turned(tip, 180), 0, 8 - length), colour)


@drawing
def tower_bell():
    """It hangs from its pivot."""
    yield solid(circle(0, 104, 13), WALNUT)
    yield solid(rounded(ellipse(0, 58, 38, 44) & above(60) | tub(38, 54, 56, 100, 0) | slab(8, 0, 20, 2), 4), GOLD,
                (rows(8, 84), CREAM))
    yield shut_eyes(0, 50, 15, 6, 3), smile(0, 62, 7, width=3.5)


@drawing
def kiosk():
    """A counter at 1.15, and a shelf at 2.3."""
    yield ground_shadow(330)
    yield solid(slab(152, -330, -20, 8), SEA), flat(slab(136, -320, -100, 6), light(MINT, 0.6))
    yield solid(slab(140, -207, -195, 4), CREAM)
    yield solid(slab(158, -92, 0, 8), SEA, (union(*(heart(x, -46, 17) for x in (-90, 0, 90))), light(MINT, 0.5)))
    yield solid(slab(172, -104, -86, 7), BIRCH)
    awning = rounded(tub(150, 182, -362, -318, 0) | dots(23, *((x, -318) for x in range(-159, 160, 45))), 3)
    yield solid(awning, CORAL, (columns(45, -114, -24, 66, 156), CREAM))


@drawing(frames=2)
def leaf_heap(is_gone):
    if is_gone:
        yield flat(leaf((-8, 6), (16, -4), 10), CORAL)
        return
    yield solid(rounded(dots(34, (-36, -6), (36, -6), (0, -26)), 4) & above(12), ORANGE)
    yield flat(leaf((-44, -10), (-22, -32), 14) | leaf((14, -20), (40, -8), 14), BUTTER), flat(leaf((-6, -30), (12, -52), 14),
                                                                                               CORAL)


@drawing
def leaf_heap_front():
    yield ground_shadow(170)
    yield solid(rounded(dots(30, (-62, 0), (62, 0), (-24, -22), (26, -24)) | slab(60, -20, 10), 3) & above(4), AMBER)
    yield flat(leaf((-70, -8), (-44, -22), 14) | leaf((20, -36), (44, -18), 14), CORAL), flat(leaf((-22, -12), (4, -28), 14),
                                                                                              BUTTER)


@drawing
def leaf_heap_rest():
    yield flat(leaf((-52, 2), (-22, -6), 12), AMBER), flat(leaf((34, 4), (60, -4), 11), BUTTER)


@drawing
def winter_fir():
    yield solid(slab(14, -50, 0, 4), WALNUT)
    for half_width, top, bottom in ((104, -190, -40), (82, -250, -124), (58, -310, -200)):
        bough = polygon((-half_width, bottom), (0, top), (half_width, bottom), radius=10)
        yield solid(bough, PINE, (dots(16, *((x, bottom) for x in range(-96, 97, 24))), CHINA))
    yield typed("Glow", flat(star(0, -310, 24), LAMPLIGHT), flat(dots(9, (-40, -82), (22, -162), (-8, -240)), PINK),
                flat(dots(9, (44, -78), (-26, -158), (2, -104)), LAMPLIGHT))
