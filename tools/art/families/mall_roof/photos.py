"""The photo booth in the shape of a camera, the board with holes for faces, and the camera that watches it."""

from kit import *

from ..playset.photos import camera_sign, snapshot
from ._parts import *

OPENING = pillow(-311, -452, 104, -20, 46, 0)
PANEL = 223  # The x of the screen and the buttons.
HOLES = ((-108, -318), (112, -306))


@drawing
def booth():
    yield ground_shadow(660)
    yield solid(pillow(-326, -590, -216, -500, 22), PLUM)
    yield flat(pillow(-312, -576, -230, -534, 12), BULB), flat(columns(4, -290, -271, -252) & pillow(-312, -570, -230, -540, 2), LAMPLIGHT)
    hump = moved(tub(92, 140, -648, -500, 34), -60, 0)
    yield solid(rounded(slab(344, -526, 0, 50, 3) | hump, 14), CORAL, (above(-474), CREAM), rim=(-8, -8))
    yield face(-58, -580, 1.25)
    yield flat(OPENING.buffer(17) & above(-8), SLATE)
    yield glowing(flat(dots(6, *((x, -461) for x in range(-260, 60, 52)), *((x, y) for x in (-320, 113) for y in range(-400, -40, 56))), LAMPLIGHT))
    screen = pillow(PANEL - 88, -444, PANEL + 88, -308, 2, 0)
    yield flat(rounded(screen.buffer(8), 8), CREAM), flat(screen, DEEP), snapshot(PANEL, -376, 1.7, "#8F86C4")


@drawing
def booth_slot():
    yield flat(slab(78, -28, 0, 13), CREAM), flat(slab(68, -20, -9, 5), INK)


@drawing
def booth_out_of_photos():
    """A blank photo, which stands on the booth's roof when the last one is printed."""
    yield solid(slab(66, -122, 0, 6, 0), CHINA, rim=(-2, -4)), flat(slab(56, -112, -25, 4, 0), LILAC)
    yield face(0, -78, 0.75, "oh")


@drawing(frames=3)
def booth_backdrop(frame):
    """A rainbow, a beach, and the stars. The pivot is the booth's."""
    x = -104
    if frame == 0:
        bands = [flat(ring(x, -130, radius, 27), colour) for radius, colour in ((250, "#F4A6A0"), (224, "#FBDD8C"), (198, "#A9D9A4"), (172, "#B9A6DC"))]
        view = [flat(OPENING, "#BFE6EE"), bands, flat(dots(52, (-290, -140), (-220, -110), (80, -140), (14, -110)) | below(-110), CHINA)]
    elif frame == 1:
        fronds = union(*(leaf((-262, -372), polar(-262, -372, 104, angle), 38) for angle in (-70, -10, 45, 90, 130)))
        view = [flat(OPENING, "#FFE2B0"), flat(circle(20, -360, 48), ORANGE), flat(below(-250), "#7FC9D2"),
                flat(union(*(line(6, (a, b), (a + 50, b)) for a, b in ((-10, -226), (-150, -210)))), CHINA), flat(ellipse(x, -60, 330, 124), SAND),
                flat(taper(30, 18, (-290, -130), (-286, -260), (-262, -372)), OAK), flat(fronds, LEAF)]
    else:
        stars = union(*(star(a, b, size) for a, b, size in ((-260, -380, 20), (-110, -400, 13), (-104, -250, 15), (-280, -220, 12), (70, -220, 17))))
        view = [flat(OPENING, "#5E5AA6"), flat(stars, LAMPLIGHT), flat(circle(24, -372, 34), PINK),
                flat(ellipse(24, -372, 62, 15, -18) - ellipse(24, -374, 48, 8, -18) - (circle(24, -372, 34) & above(-374)), BUTTER),
                flat(ellipse(x, -30, 300, 110), "#B9A6DC")]
    return clipped(OPENING, view)


@drawing
def booth_bench():
    """With the curtains. Its seat is 1 high."""
    for side in (-1, 1):
        cloth = blob((104, -470), (170, -470), (196, -330), (200, -210), (184, -20), (240, -20), (240, -470))
        yield clipped(OPENING, solid(moved(scaled(cloth, side, 1), -104, 0), PLUM), flat(moved(line(9, (side * 194, -216), (side * 210, -216)), -104, 0), GOLD))
    yield solid(pillow(-270, -70, 62, -16, 10), shade(SEA))
    yield solid(pillow(-288, -94, 80, -56, 18), SEA)


@drawing(frames=2)
def shutter_button(pressed):
    return cushion(50, LEAF, pressed, camera_sign(0, 1, 1.15, CREAM, LEAF))


FILTERS = ((SKY, LEAF, BUTTER), ("#B9B4C4", "#7E788E", "#E6E2EA"), ("#E0B284", "#A9653F", "#F9DDA4"), ("#A9653F", "#8C4A8F", "#1F3A9C"),
           ("#8FF0EA", "#F78C94", CHINA), ("#F28CF0", "#24336B", "#EDED66"), ("#FFFFFF", "#7E788E", INK))


@drawing(frames=7)
def filter_button(frame):
    """The same little landscape through each filter."""
    sky, hill, sun = FILTERS[frame]
    window = circle(0, 0, 33)
    return cushion(41, CREAM, 0, flat(window, sky), flat(window & (ellipse(-12, 26, 30, 24) | ellipse(24, 28, 24, 16)), hill), flat(circle(12, -12, 9), sun))


@drawing(frames=7)
def face_button(frame):
    """Neutral, blinking, happy, surprised, sleepy, sick and angry."""
    def both(shape):
        return pair(moved(shape, 14, -7))

    dot, smile = both(ellipse(0, 0, 4.5, 6)), line(4.5, (-10, 13), (0, 19), (10, 13))
    marks = (dot | smile, both(line(4, (-7, -1), (0, 4), (7, -1))) | smile,
             both(line(4, (-7, 2), (0, -5), (7, 2))) | rounded(ellipse(0, 7, 16, 18) & below(7), 2), both(circle(0, -2, 7)) | ellipse(0, 18, 7, 9),
             both(ellipse(0, 0, 7, 6) & below(0)) | ellipse(0, 17, 5, 5), dot | line(4, (-15, 18), (-7, 13), (0, 18), (7, 13), (15, 18)),
             dot | both(line(4, (-8, -6), (8, -14))) | line(4.5, (-10, 20), (0, 13), (10, 20)))
    return cushion(41, {5: "#B5D37E", 6: AMBER}.get(frame, BUTTER), 0, flat(marks[frame], INK))


def _holes():
    return union(*(ellipse(x, y, 60, 62) for x, y in HOLES))


@drawing
def cutout_board():
    """What is seen through the empty holes."""
    yield ground_shadow(470)
    yield flat(_holes().buffer(8), "#D9BFD0")


def _astronaut(x, y):
    suit = union(pillow(-62, 60, 62, 200, 40), line(46, (-30, 190), (-38, 256)), line(46, (30, 190), (44, 250)),
                 line(38, (-56, 96), (-96, 70), (-104, 24)), line(38, (56, 100), (92, 140)))
    return moved([solid(suit, CHINA, (rows(16, 186), CORAL)), solid(dots(23, (-104, 12), (100, 148)) | ellipse(-42, 268, 34, 20) | ellipse(54, 262, 34, 20), CORAL),
                  flat(pillow(-32, 108, 32, 154, 10), SKY), flat(circle(-13, 131, 8), BUTTER), flat(circle(13, 131, 8), CREAM),
                  flat(line(6, (48, -70), (66, -112)), STEEL), flat(circle(68, -116, 11), CORAL),
                  solid(circle(0, 0, 90), CHINA), flat(ellipse(0, 0, 70, 72), GOLD)], x, y)


def _alien(x, y):
    skin = "#8CCB74"
    legs = union(*(taper(40, 18, (a * 0.5, 170), (a, 232), (a * 1.45, 236 - abs(a) * 0.2)) for a in (-62, -22, 22, 62)))
    stalks = pair(line(13, (30, -70), (40, -104), (54, -122)))
    arms = taper(32, 20, (-50, 110), (-86, 140), (-112, 140)) | taper(32, 20, (50, 110), (92, 96), (104, 52))
    return moved([solid(union(circle(0, 0, 84), ellipse(0, 126, 66, 76), legs, stalks, arms), skin, (ellipse(0, 138, 38, 44), "#D9F0B0")),
                  flat(pair(circle(56, -128, 21)), CHINA), flat(dots(10, (-52, -127), (60, -127)), INK), flat(heart(0, 136, 17), ROSE)], x, y)


@drawing
def cutout_board_front():
    """An astronaut meets an alien."""
    board = slab(244, -500, 0, 36, 0)
    inner = board.buffer(-12)
    stars = union(*(star(x, y, size) for x, y, size in ((-196, -440, 17), (-90, -458, 10), (4, -420, 15), (2, -250, 11), (208, -380, 10), (-214, -170, 10))))
    picture = [solid(board, BUTTER), flat(inner, "#5E5AA6"), flat(stars, LAMPLIGHT), flat(inner & ellipse(0, 20, 330, 126), "#C9BBDA"),
               flat(ellipse(-10, -46, 30, 10) | ellipse(196, -36, 20, 8) | ellipse(-200, -34, 18, 7), "#AC9BC6"), _astronaut(*HOLES[0]), _alien(*HOLES[1])]
    return clipped(board - _holes(), picture)


@drawing
def tripod():
    """With the screen on the wall above it, which is 2.34 by 1.8 around y 6."""
    yield ground_shadow(190)
    yield flat(line(6, (40, -340), (66, -390), (20, -420), (0, -450)), SLATE)
    screen = slab(105, -621, -459, 2, 0)
    yield solid(rounded(screen.buffer(18), 16), SEA), flat(screen.buffer(5), CREAM), flat(screen, DEEP), snapshot(0, -540, 2, "#8F86C4")
    yield solid(line(15, (0, -200), (0, -12)), behind(OAK))
    yield solid(pair(taper(20, 14, (18, -200), (84, -8))), OAK)
    yield solid(slab(74, -222, -128, 22), PLUM), flat(circle(0, -178, 30), shade(PLUM))
    yield flat(slab(58, -138, -118, 9), CREAM), flat(slab(50, -132, -124, 4), INK)


@drawing(frames=3)
def birdie_camera(frame):
    """It looks to the left. A bird on a spring jumps out of it."""
    lift = (0, 34, 62)[frame]
    yield flat(bent_line(5, *((22 + (-9, 9)[turn % 2], -100 - (lift + 14) * turn / 5) for turn in range(6))), SLATE)
    bird = [solid(ellipse(0, 0, 24, 21) | leaf((14, 4), (44, -14), 18), BUTTER), flat(polygon((-20, -9), (-40, -1), (-20, 5), radius=2), ORANGE),
            flat(circle(-10, -5, 4), INK), flat(leaf((2, 4), (20, 2 - 26 * (frame == 2)), 14), AMBER)]
    yield moved(bird, 22, -126 - lift)
    yield solid(polygon((-20, -104), (-78, -84), (-78, -26), (-20, -6), radius=6), SLATE, (columns(6, -36, -54), "#7C78A0"))
    yield solid(pillow(-102, -92, -72, -18, 12), GOLD), flat(ellipse(-101, -55, 8, 28), GLASS)
    yield solid(pillow(-28, -112, 84, 0, 20), CORAL)
    yield moved(cushion(38, LEAF, frame > 0, camera_sign(0, 1, 0.9, CREAM, LEAF)), 27, -62)


@drawing
def photo_line():
    """Its pegs are at x -2.4, -0.8, 0.8 and 2.4, and y 0."""
    yield flat(line(4, (-290, -44), (-216, -10), (0, -2), (216, -10), (290, -44)), WALNUT), flat(pair(circle(290, -44, 8)), GOLD)
    for x, colour in zip((-216, -72, 72, 216), (CORAL, SEA, BUTTER, PLUM)):
        yield solid(moved(slab(7, -26, 12, 4), x, 0), colour)


@drawing
def prop_stand():
    """Its boards are 1.3, 2.6, 3.9 and 5.2 high."""
    yield ground_shadow(200)
    yield solid(pair(line(14, (92, -7), (82, -470))), behind(BIRCH))
    for height, colour in zip((-117, -234, -351, -468), (SEA, BUTTER, ROSE, SKY)):
        yield solid(slab(110, height, height + 18, 8) | dots(12, *((x, height + 17) for x in range(-88, 89, 22))), colour)


@drawing(frames=2)
def star_lamp(on):
    """It meets the ceiling 1.2 above its pivot."""
    yield flat(line(4, (0, -108), (0, -40)), SLATE)
    yield glowing(flat(star(0, 0, 50), LAMPLIGHT), flat(star(0, 0, 28), BULB)) if on else solid(star(0, 0, 50), BUTTER)
