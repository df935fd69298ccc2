"""The two great trees, the cabin and the decks, and the autumn woods behind them."""

from ..kit._tiles import *
from ..playset._woods import *

WIDTH = 2160
GOLDEN, RUSSET, PLANK = "#F4C870", "#EE9F6A", "#E8B887"


@drawing
def land_autumn_woods():
    def crowns(seed, count, low, high, radius):
        return [(x, y, puffs(x, y, radius, radius * 0.8, radius * 0.36, x)) for x, y in scattered(seed, WIDTH, low, high, count)]

    return strip(WIDTH, clipped(
        above(30),
        flat(union(*(ellipse(x, -120, 480, height) for x, height in ((300, 330), (1050, 260), (1750, 360)))), "#DDD6EA"),
        flat(union(*(crown for _, _, crown in crowns(1, 12, -270, -200, 130))) | below(-220), "#CFE3C8"),
        [[flat(taper(22, 12, (x, 20), (x, y)), "#D6B49C"), flat(crown, ("#F3C6A6", "#D8E0A4", "#F6D592")[index % 3]),
          flat(line(9, (x, y + 100), (x, y + 10)) | line(7, (x, y + 60), (x + 30, y + 26)), "#D6B49C")]
         for index, (x, y, crown) in enumerate(crowns(2, 9, -210, -150, 96))],
        flat(union(*(crown for _, _, crown in crowns(3, 14, -10, 20, 90))) | below(-10), "#BFD49A")))


@drawing
def ground_fallen_leaves():
    def fallen(seed, colour):
        return flat(union(*(turned(leaf((x - 13, y), (x + 13, y), 13), x * 7 % 70 - 35, (x, y)) for x, y in scattered(seed, WIDTH, 20, 215, 11))), colour)

    return strip(WIDTH, flat(band(0, 240) | every(180, WIDTH, ellipse(0, 4, 120, 16)), "#C4D68E"),
                 flat(union(*(ellipse(x, y, 130, 24) for x, y in scattered(5, WIDTH, 60, 190, 6))), "#D3DE9C"), fallen(1, "#EBC684"), fallen(2, "#E8B490"))


def _deck(left, right, top):
    """Things stand on the strip from `top` to 26 below it."""
    yield flat(pillow(left + 8, top - 14, right - 8, top + 34, 8, 0), "#DDA36E")
    yield flat(union(*(line(3, (x, top - 11), (x, top + 30)) for x in range(left + 63, right - 20, 64))), "#C98C5C")
    yield [solid(pillow(x, top + 30, min(x + 62, right), top + 62, 9), (OAK, "#D2935E")[index % 2], rim=(-2, -7)) for index, x in enumerate(range(left, right - 20, 64))]


def _railing(left, right, top):
    posts = range(left, right + 1, (right - left) // round((right - left) / 70))
    yield flat(union(*(line(11, (x, top), (x, top - 92)) for x in posts)), behind(PLANK)), solid(line(15, (left - 10, top - 92), (right + 10, top - 92)), PLANK)


@drawing
def cabin_tree():
    """Its deck is 2.7 up, and the cabin's open front reaches from -3.9 to 4.9."""
    yield foliage(-200, -830, 400, 170, "#E8876A", 1), foliage(370, -850, 330, 150, RUSSET, 2)
    roots = pair(taper(110, 24, (80, -100), (160, -34), (250, -8)))
    boughs = [taper(90, 40, (side * 110, -150), (side * 300, -190), (side * 560, -212)) for side in (-1, 1)] + [taper(90, 50, (-300, -520), (-420, -620), (-480, -740))]
    yield ground_shadow(640), solid(union(tub(200, 160, -300, 0), roots & above(6), *boughs).buffer(16).buffer(-16), BARK, rim=(-14, -12))
    yield grain(BARK, ((-100, -40), (-90, -130)), ((110, -50), (98, -120)), ((-220, -162), (-300, -178)), ((210, -160), (290, -176)))
    yield foliage(-590, -810, 290, 140, GOLDEN, 3)
    yield _railing(-640, -380, -250), _cabin(), _deck(-660, 756, -246)
    yield solid(taper(34, 28, (478, -250), (482, -800)), WALNUT), fern(-700, 10), toadstool(-160, 10, 0.7, mix(CORAL, CREAM, 0.2))


def _cabin():
    wall = polygon((-350, -246), (-350, -680), (45, -830), (440, -680), (440, -246), radius=0)
    yield flat(wall, "#FBE6C0"), flat(wall & columns(66, *range(-317, 440, 132)), "#F6DAAE"), flat(wall & below(-340), "#B5D9C6"), flat(wall & rows(10, -340), CREAM)
    drawings = [(-250, -468, -6, flat(star(0, 0, 18), AMBER)), (-130, -472, 5, fir(0, 22, 44, LEAF))]
    yield [moved(turned([flat(pillow(-29, -34, 29, 34, 4), CHINA), picture, flat(circle(0, -30, 4), CORAL)], angle), x, y) for x, y, angle, picture in drawings]
    yield solid(pair(taper(36, 32, (440, -250), (440, -680)), 45), OAK, rim=(-8, -4))
    for side in (-1, 1):
        eave = line(52, (45, -828), (45 + side * 440, -664))
        shingles = dots(27, *((45 + side * 440 * step / 9, -806 + 164 * step / 9) for step in range(10)))
        yield solid(shingles, behind(SEA)), solid(eave, SEA, rim=(-3, -9))
    yield solid(circle(45, -812, 40), BUTTER), moved(acorn_nut(), 45, -784)


@drawing
def squirrel_tree():
    """Its deck, to the left, is 2.2 up."""
    yield foliage(-900, -880, 300, 130, RUSSET, 4), foliage(430, -800, 260, 150, RUSSET, 5), foliage(-424, -819, 344, 152, "#E8876A", 6)
    yield solid(union(*(taper(34, 26, (x, 0), (x, -170)) | line(16, (x, -70), (x + 80, -165)) for x in (-1190, -760))), WALNUT)
    roots = pair(taper(170, 30, (220, -170), (330, -56), (450, -8)))
    boughs = [taper(96, 44, (-240, -600), (-480, -700), (-760, -740), (-960, -735)), taper(80, 40, (-280, -110), (-420, -140), (-600, -160)), taper(90, 46, (240, -640), (380, -720), (470, -800))]
    yield ground_shadow(980), solid(union(tub(300, 335, -900, 0), roots & above(6), *boughs).buffer(18).buffer(-18), BARK, rim=(-20, -12))
    yield grain(BARK, ((-290, -250), (-280, -380)), ((284, -280), (276, -420)), ((-500, -706), (-640, -730)), ((-250, -440), (-246, -490)))
    yield foliage(520, -850, 200, 110, "#E8876A", 8), foliage(-20, -860, 400, 140, GOLDEN, 7), _railing(-880, -480, -205), _deck(-1233, -450, -201), fern(500, 10)
    yield solid(taper(32, 28, (-955, -205), (-955, -745)), WALNUT), flat(rows(8, -726, -714, -702) & columns(40, -955), ROPE)


@drawing(frames=2)
def acorn_lantern(is_on):
    """It hangs from 1.6 above its pivot."""
    nut = moved(scaled(fills_of(acorn_nut(LAMPLIGHT if is_on else AMBER)), 1.6), 0, 40)
    yield flat(line(5, (3, -144), (3, -40)), COCOA), lit(is_on, nut), lit(is_on, flat(ellipse(0, 10, 13, 15), BULB if is_on else light(AMBER)))


@drawing(frames=2)
def berry_lights(is_on):
    """6.4 wide, under the edge of a deck."""
    yield flat(union(*(line(4, (x, 0), (x + 48, 22), (x + 96, 0)) for x in range(-288, 288, 96))), COCOA)
    for index, x in enumerate(range(-240, 288, 96)):
        colour = (PINK, BUTTER, MINT)[index % 3]
        yield lit(is_on, solid(circle(x, 38, 15), light(colour, 0.45) if is_on else colour)), flat(pair(leaf((x, 22), (x + 16, 26), 9), x), LEAF)


@drawing
def rope_ladder():
    """It hangs from its pivot."""
    yield flat(pair(line(8, (44, 0), (46, 250))), ROPE), [solid(line(14, (-54, y), (54, y + 3)), (CORAL, BUTTER, SEA, LILAC)[index]) for index, y in enumerate(range(56, 240, 56))]


@drawing
def branch_shelf():
    yield flat(pair(line(9, (80, -8), (60, 34))), WALNUT), solid(line(17, (-122, -8), (122, -8)), OAK), flat(leaf((124, -10), (152, -34), 18), LEAF)


@drawing
def hanging_shelf():
    yield flat(line(5, (-100, -8), (-100, -180)) | line(5, (100, -8), (100, -140)), ROPE), solid(line(17, (-122, -8), (122, -8)), OAK)


@drawing
def birds_tree():
    """Its pivot is on the bough, whose twigs are at x -150, 0 and 150. The ground is 4.2 below."""
    yield moved(ground_shadow(90), 0, 378), foliage(0, -120, 190, 96, GOLDEN, 9), foliage(-92, -70, 90, 56, RUSSET, 10)
    yield solid(taper(40, 24, (0, 378), (10, 200), (0, 0)) | taper(20, 14, (0, 60), (-80, 14), (-190, 4)) | taper(20, 14, (4, 60), (80, 14), (190, 4)) | line(16, (-190, 4), (190, 4)), BARK)
    yield flat(union(*(line(5, (x, 6), (x, 20)) for x in (-150, 0, 150))), COCOA), solid(leaf((186, 2), (216, -22), 18) | leaf((-186, 2), (-216, -20), 18), GOLDEN)


@drawing(variants={"red": CORAL, "yellow": BUTTER, "blue": SKY}, frames=4)
def visiting_bird(colour, frame):
    """Frame 0 is its empty nest, into which it comes down."""
    lift, is_flying = ((0, False), (-70, True), (-26, True), (0, False))[frame]
    picture = [solid(pair(leaf((20, -34), (78, -58), 26)), behind(colour)) if is_flying else [], flat(pair(line(4, (9, -2), (9, 3))), COCOA), solid(leaf((-18, -22), (-58, -10), 18), behind(colour))]
    picture += [solid(rounded(ellipse(0, -30, 32, 28) | circle(12, -54, 25), 6), colour, (ellipse(12, -22, 20, 18), CREAM))]
    picture += [awake_eyes(16, -58, 11, 0.55), flat(polygon((12, -50), (26, -50), (19, -38), radius=2), ORANGE)]
    yield moved(picture, 0, lift - 8) if frame else []
    yield solid(rounded(ellipse(0, -22, 42, 26) & below(-22), 5), "#E2B36E"), flat(line(4, (-24, -14), (-4, -9)) | line(4, (6, -11), (26, -15)), OAK)


@drawing(frames=3)
def badger_door(frame):
    arch = rounded(ellipse(0, -30, 58, 104) & above(0), 5)
    head = ellipse(0, -52, 42, 38)
    yield flat(arch.buffer(9) & above(0), WALNUT), typed("Glow", flat(arch, LAMPLIGHT)) if frame else []
    yield clipped(arch, solid(ellipse(0, 0, 40, 30), SLATE), solid(dots(12, (-30, -84), (30, -84)), SLATE), solid(head, CREAM, (pair(ellipse(20, -62, 11, 36, 12)), SLATE)),
                  flat(pair(circle(18, -56, 8)), CREAM), awake_eyes(0, -56, 18, 0.5), flat(ellipse(0, -33, 8, 6), INK))
    yield scaled([solid(arch, CORAL), flat(circle(34, -50, 6), BUTTER), flat(heart(0, -88, 14), CREAM)], (1, 0.5, -0.45)[frame], 1, (-58, 0))
