"""What the pet shop sells."""

from kit import *

from ..pet_shop._paws import *

SACKS = {"dog": (CORAL, bone(0, -38, 21, -20)), "cat": (SKY, little_fish(0, -38, 21)),
         "bird": (LEAF, dots(6, (-11, -32), (0, -46), (11, -32), (0, -28)))}


@drawing(variants=SACKS)
def feed_sack(sack):
    colour, mark = sack
    yield solid(slab(35, -86, 0, 12, 3) | slab(38, -92, -76, 4), colour, (above(-78), CREAM))
    yield flat(circle(0, -38, 27), CREAM), flat(mark, shade(colour, 0.4))


@drawing
def kibble():
    yield [solid(heart(x, y, 15), colour) for x, y, colour in ((0, -30, WALNUT), (-14, -13, CRUST), (14, -13, OAK))]


@drawing
def fish_snack():
    yield solid(little_fish(0, -16, 29), PINK), flat(circle(17, -19, 3), INK)


@drawing
def seed_stick():
    yield flat(line(5, (0, -3), (0, -30)), OAK), solid(slab(14, -72, -18, 13), SAND, (dots(3.5, (-5, -60), (5, -50), (-4, -40), (5, -30)), WALNUT))


@drawing(frames=3)
def rubber_bone(frame):
    yield scaled(solid(bone(0, -20, 40), SEA, (columns(7, -8, 8), BUTTER)), 1 + 0.09 * frame, 1 - 0.16 * frame)


@drawing(frames=3)
def rubber_chicken(frame):
    neck = -66 - 12 * frame
    yield flat(pair(line(5, (8, -20), (12, -3), (20, -3))), ORANGE), solid(dots(7, (2, neck - 15), (12, neck - 16)), CHERRY)
    yield solid(ellipse(-4, -32, 26 - 3 * frame, 19) | line(14, (8, -36), (8, neck)) | circle(8, neck, 13), BUTTER)
    yield flat(leaf((18, neck), (35, neck - 4 * frame), 9) | leaf((18, neck + 2), (33, neck + 2 + 5 * frame), 8), ORANGE), flat(circle(11, neck - 3, 3), INK)


@drawing
def tug_rope():
    rope = line(13, (-34, -16), (0, -10), (34, -16)) | dots(14, (-28, -15), (28, -15)) | pair(polygon((36, -15), (54, -28), (54, -2)))
    yield solid(rope, ROSE, (turned(columns(7, *range(-60, 61, 16)), 30), CREAM))


@drawing
def felt_mouse():
    yield flat(line(4, (-22, -8), (-40, -14), (-44, -32)), PINK)
    yield solid(blob((-26, -4), (-20, -28), (8, -30), (34, -6), (6, 0)), LILAC), solid(circle(8, -31, 10), PINK), flat(dots(3, (19, -15), (34, -7)), INK)


@drawing
def feather_wand():
    yield solid(line(7, (-54, -4), (10, -16)), PLUM)
    yield [solid(leaf((6, -16), polar(6, -16, 50, turn), 19), colour) for turn, colour in ((40, ROSE), (100, SKY), (70, BUTTER))]


@drawing
def fetch_ball():
    yield solid(circle(0, -24, 24), "#C6DC5E", (pair(ring(32, -24, 21, 4)), CHINA))


@drawing
def flying_disc():
    yield solid(ellipse(0, -15, 42, 15), ORANGE), flat(scaled(paw(0, 0, 15), 1.2, 0.55, about=(0, -40)), CREAM)


@drawing(variants={"red": CHERRY, "blue": SKY, "violet": PLUM})
def lead(colour):
    yield solid(ring(0, -96, 11, 6) | line(6, (0, -84), (-9, -62), (6, -48), (0, -36)), colour)
    yield solid(ellipse(0, -24, 24, 15) - ellipse(0, -27, 17, 8), colour), solid(circle(0, -8, 8), BUTTER)


@drawing(variants={"yellow": BUTTER, "pink": PINK})
def feeding_bowl(colour):
    yield solid(tub(40, 50, -34, 0), colour), flat(paw(0, -18, 11), shade(colour, 1.5))


@drawing
def pet_carrier():
    yield solid(slab(26, -168, -130, 12) - slab(17, -159, -120, 6), SLATE)
    yield solid(slab(88, -142, 0, 40), MINT), flat(slab(72, -126, -16, 30), shade(MINT, 1.8))
    yield pet_carrier_front()


@drawing
def pet_carrier_front():
    yield solid(slab(90, -42, 0, 14), SEA), flat(paw(0, -22, 13), CREAM)


@drawing
def bird_cage():
    yield flat(_cage_dome() - _cage_dome().buffer(-5) | columns(4, -20, 20) & _cage_dome(), behind(BUTTER))
    yield bird_cage_front()


def _cage_dome():
    return slab(60, -160, 40, 58) & above(-10)


@drawing
def bird_cage_front():
    yield flat(_cage_dome() - _cage_dome().buffer(-5) | columns(4, -42, 42) & _cage_dome() | ring(0, -170, 11, 5), BUTTER)
    yield solid(slab(64, -26, 0, 9), ROSE)


@drawing
def pet_shampoo():
    yield solid(slab(9, -80, -56, 4) | line(8, (0, -78), (18, -76)), CREAM), solid(slab(23, -60, 0, 13), PINK), flat(paw(0, -30, 14), CHINA)


@drawing
def fur_comb():
    yield flat(columns(4, *range(-36, 5, 8)) & slab(44, -26, 0, 1), STEEL), solid(line(14, (-36, -28), (44, -28)), PLUM)


@drawing
def litter_scoop():
    yield solid(line(10, (0, -40), (0, -78)) | tub(18, 24, -46, 0), ORANGE, (columns(4, -10, 0, 10) & rows(24, -22), CREAM))


@drawing
def aquarium_net():
    yield solid(line(6, (0, -50), (0, -112)), LEAF), flat(circle(0, -27, 25), GLASS, 0.8)
    yield flat(turned(columns(2, *range(-24, 25, 9)) | rows(2, *range(-51, 0, 9)), 45, (0, -27)) & circle(0, -27, 25), SKY), solid(ring(0, -27, 25, 6), LEAF)


@drawing
def toy_diver():
    yield solid(pair(line(13, (9, -26), (11, -7))) | slab(19, -50, -20, 9) | pair(line(10, (18, -44), (28, -30))), CORAL)
    yield solid(circle(0, -64, 21), BUTTER), flat(circle(2, -64, 12), GLASS), flat(dots(2.5, (-2, -65), (7, -65)), INK)


@drawing
def doughnut_bed():
    yield solid(ellipse(0, -30, 84, 30), behind(PINK)), flat(ellipse(0, -32, 58, 16), CREAM)
    yield doughnut_bed_front()


@drawing
def doughnut_bed_front():
    yield solid(rounded(slab(86, -38, 0, 19, 2) - ellipse(0, -44, 60, 20), 5), CRUST, (ellipse(0, -44, 110, 32), PINK))
    yield flat(union(*(line(4, (x, y), (x + 7, y + 3)) for x, y in ((-72, -28), (-34, -21), (14, -20), (62, -28)))), CHINA)


@drawing
def pet_toilet():
    yield solid(pillow(-78, -122, -34, -40, 12), LILAC), solid(circle(-56, -128, 8), BUTTER), flat(paw(-56, -92, 13), CREAM)
    yield pet_toilet_front()


@drawing
def pet_toilet_front():
    yield solid(rounded(ellipse(8, -48, 66, 36) & below(-48) | moved(tub(26, 38, -30, 0), 4, 0), 5), LILAC), solid(line(12, (-56, -50), (72, -50)), BUTTER)


@drawing
def grooming_table():
    yield solid(line(16, (0, -10), (0, -110)) | slab(60, -16, 0, 8), STEEL), solid(slab(118, -128, -104, 12), ROSE, (above(-120), PINK))
