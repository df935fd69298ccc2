"""The blackboard, the projector with its slides, desks and lockers."""

from ..playset._joinery import OPENING_FRAMES, board, hollow, knob, legs, sliding_drawer, swinging_door
from ._parts import *


@drawing
def blackboard():
    """Its slate is 4.6 by 2.9, around the height 1.85. Its ledge is at 0.22."""
    yield solid(slab(224, -314, -12, 16), OAK), flat(slab(210, -300, -33, 4, 0), shade(OAK, 1.3))
    yield solid(slab(232, -20, 2, 9), WALNUT, rim=(-2, -6))
    yield flat(dots(4, (-215, -305), (215, -305)), BUTTER)


@drawing
def screen_roller():
    return [solid(slab(186, -14, 14, 14, 0), CORAL), [knob(x, 0, BUTTER, 14) for x in (-186, 186)]]


@drawing
def screen_sheet():
    """Its pivot is the middle of its lower bar."""
    yield flat(slab(172, -270, 0, 2, 0), CHINA), solid(slab(178, -6, 8, 7, 0), CORAL)
    yield flat(line(4, (0, 8), (0, 20)) | ring(0, 31, 10, 6), SEA)


@drawing
def screen_slit():
    return flat(slab(200, 0, 330, 1, 0), INK)


def _space():
    belt = turned(ellipse(20, 0, 96, 22) - ellipse(20, -3, 68, 11), -14, (20, 0))
    return [flat(above(999), DUSK), flat(belt, PINK), solid(circle(20, 0, 54), AMBER, (rows(10, -26), BUTTER)),
            flat(belt & turned(below(0), -14, (20, 0)), PINK), mood(20, -14, 0.8),
            solid(circle(-106, 52, 22), MINT), flat(star(-108, -58, 13) | star(122, 62, 11) | star(112, -70, 8), BULB)]


def _dinosaur():
    body = ellipse(-16, 26, 62, 38) | taper(40, 24, (20, 20), (52, -14), (60, -56)) | ellipse(74, -60, 30, 20)
    body |= taper(40, 8, (-60, 28), (-104, 26), (-130, -4)) | line(24, (-46, 40), (-46, 76)) | line(24, (16, 40), (16, 76))
    return [flat(above(999), "#FBE0B0"), flat(polygon((-160, 70), (-96, -64), (-70, -64), (10, 70)), "#E9B39C"),
            flat(below(66), "#B2DB96"), solid(rounded(body, 5), SEA, (dots(8, (-36, 8), (-8, 4), (-20, 26)), MINT)),
            flat(circle(76, -65, 4.5) | line(3.5, (80, -52), (90, -51), (97, -55)), INK),
            solid(leaf((100, -56), (128, -30), 18), LEAF)]


def _butterfly():
    wings = pair(ellipse(44, -26, 42, 32, -30)), pair(ellipse(32, 30, 28, 24, 30))
    return [flat(above(999), "#C6E6EE"), flat(below(78), "#B2DB96"),
            moved([solid(wings[1], LILAC), solid(wings[0], ROSE, (pair(circle(50, -30, 14)), BUTTER)),
                   flat(line(14, (0, -30), (0, 42)) | pair(line(4, (2, -34), (8, -56), (20, -64))), PLUM)], 52, -10),
            [solid(circle(-124 + 19 * index, 68 - 12 * (index % 2), 13), LEAF) for index in range(4)],
            solid(circle(-50, 54, 16), AMBER), flat(circle(-45, 51, 3), INK)]


def _whale():
    body = ellipse(14, 22, 86, 52) | taper(56, 16, (-40, 34), (-92, 26), (-108, -10))
    flukes = leaf((-108, -8), (-138, -36), 24) | leaf((-108, -8), (-84, -42), 24)
    return [flat(above(999), "#D6EFEF"), flat(below(-8), "#8FCFE0"), solid(rounded(body | flukes, 4), PLUM, (below(50), CREAM)),
            mood(50, 12, 0.8), flat(line(7, (24, -36), (20, -66), (-2, -74)) | line(7, (26, -36), (34, -68), (56, -72)), SKY)]


@drawing(frames=4)
def slide(frame):
    return clipped(slab(154, -104, 104, 16), (_space, _dinosaur, _butterfly, _whale)[frame]())


@drawing(frames=3)
def projector(frame):
    """It looks up at the screen. A slide pops out of its drum when it moves on."""
    yield solid(pair(line(10, (34, -14), (38, -5))), SLATE)
    yield solid(pillow(8, -96 - 14 * frame, 38, -66, 4), CREAM, (pillow(14, -90 - 14 * frame, 32, -76 - 14 * frame, 2), AMBER))
    yield solid(pillow(-6, -82, 54, -60, 8), BUTTER, (columns(3, *range(4 + 3 * frame, 54, 10)), AMBER))
    yield turned([solid(pillow(-44, -96, -10, -50, 5), SLATE), typed("Glow", flat(ellipse(-27, -96, 21, 8), LAMPLIGHT))], -22,
                 (-27, -56))
    yield solid(slab(58, -66, -10, 18), PLUM), mood(0, -44, 0.7, "happy" if frame else "awake")


@drawing
def teachers_desk():
    """Its top is at 2."""
    yield ground_shadow(300), legs(118, -60, OAK, 24, 4), solid(slab(138, -166, -44, 12), OAK, rim=(-6, -8))
    yield flat(slab(66, -146, -88, 7), shade(OAK, 2)), solid(pair(star(104, -112, 18)), BUTTER)
    yield board(154, -180, BIRCH)


@drawing(frames=OPENING_FRAMES)
def teachers_drawer(frame):
    return sliding_drawer(slab(70, -150, -84, 9), BIRCH, frame, knob(0, -120, SEA, 10))


@drawing(variants={"sky": SKY, "coral": CORAL})
def pupils_desk(colour):
    """It stands on two pencils. Its top is at 1.45."""
    yield [moved(turned(upright_pencil(0, 10, 0, 104, BUTTER), 180), x, 0) for x in (-52, 52)]
    yield solid(slab(66, -116, -80, 8), colour), flat(slab(44, -104, -92, 5), shade(colour, 1.6)), board(78, -131, BIRCH, 18)


@drawing(variants={"sea": SEA, "amber": AMBER})
def pupils_chair(colour):
    """Its seat is at 0.8."""
    yield legs(30, -62, STEEL, 11, 6), solid(line(10, (-36, -66), (-43, -140)), behind(STEEL), rim=(-2, 0))
    yield solid(turned(pillow(-55, -172, -29, -108, 12), -5, (-42, -140)), colour), solid(slab(47, -73, -54, 9), colour)


LOCKERS = {"cat": AMBER, "frog": LEAF}


@drawing(variants=LOCKERS)
def locker(colour):
    """It has the measures of the plain locker."""
    yield ground_shadow(150), flat(slab(62, -20, 0, 3, 0), shade(colour, 2))
    yield solid(slab(72, -372, -10, 14, 1), colour, rim=(-5, -7))
    yield hollow(slab(58, -356, -28, 8, 0), light(colour, 0.5), -275, depth=0.6), knob(0, -236, CORAL, 7)


@drawing(name="locker-{}-door", frames=OPENING_FRAMES, variants={word: word for word in LOCKERS})
def locker_door(animal, frame):
    colour = LOCKERS[animal]
    if animal == "cat":
        marks = [flat(pair(polygon((14, -316), (46, -352), (52, -300))), CREAM), flat(ellipse(0, -286, 52, 42), CREAM),
                 mood(0, -292, 0.85), flat(ellipse(0, -283, 5, 3.5), ROSE)]
    else:
        marks = [flat(pair(circle(26, -318, 20)) | ellipse(0, -286, 54, 36), "#CDE8A8"),
                 mood(0, -318, 0.85, mouth=None, apart=30, cheeks="#CDE8A8"),
                 flat(line(4, (-28, -286), (0, -272), (28, -286)), INK)]
    vents = union(*(line(7, (-30, y), (26, y)) for y in (-92, -74, -56)))
    outside = [marks, flat(vents, shade(colour, 1.2)), solid(pillow(38, -214, 52, -156, 7), CREAM),
               flat(digit(1 if animal == "cat" else 2, -8, -184, 1.1), CREAM)]
    return swinging_door(slab(66, -364, -20, 10, 0), light(colour, 0.12), -66, frame, outside)
