"""The riding hall: the animals in the stands, the unicorn's castle, and the winners' corner."""

from kit import *

from .._faces import HAPPY, OPEN, cheeks, eyes, smile
from ..kit._tiles import *
from ._marks import horseshoe

RAINBOW = (CORAL, AMBER, BUTTER, LEAF, SKY, LILAC)
SNOUT, HORN = "#FBD9D6", "#F7C548"


def _leaping_horse(x, y, size):
    """A shape for patterns."""
    horse = ellipse(0, 0, 34, 17, -14) | taper(20, 13, (22, -8), (40, -34)) | ellipse(50, -36, 17, 9, 24) | leaf((38, -40), (36, -58), 9)
    legs = (((24, 6), (44, 12), (40, 26)), ((18, 10), (34, 22), (26, 32)), ((-26, 10), (-44, 20), (-58, 14)), ((-22, 14), (-38, 30), (-54, 28)))
    tail = taper(6, 13, (-30, 2), (-48, -12), (-62, -2))
    return moved(scaled(horse | tail | union(*(taper(11, 6, *leg) for leg in legs)), size), x, y)


@drawing
def wall_arena():
    colour = "#E3EDF1"
    marks = _leaping_horse(90, 80, 0.8) | mirrored(_leaping_horse(-250, 240, 0.8)) | star(250, 76, 11) | star(90, 236, 11)
    return tile(320, 320, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.6))))


@drawing
def stands():
    """The animals' box, under an awning."""
    box = slab(370, -640, -200, 4, 0)
    yield flat(box, "#F9DFD2"), flat(box & columns(37, *range(-333, 371, 74)), "#F6CFC4")
    yield solid(pair(line(18, (368, -150), (368, -640))), "#DDA878")
    width = 748 / 9
    scallops = union(*(circle(-374 + width * (index + 0.5), -612, width / 2) for index in range(9)))
    yield solid(tub(350, 374, -690, -606) | scallops, CORAL, (columns(width, *(width * (2 * index - 3.0) for index in range(4))), CREAM))


def _cow():
    yield solid(pair(taper(20, 8, (34, -96), (60, -128))), SAND), solid(pair(ellipse(76, -78, 30, 15, 14)), shade(CHINA, 0.5))
    yield solid(ellipse(0, -60, 64, 60), CHINA, (ellipse(38, -86, 36, 34), WALNUT)), solid(ellipse(0, -32, 46, 27), PINK)
    yield flat(pair(ellipse(17, -40, 4.5, 6)), shade(PINK, 2))


def _pig():
    yield solid(pair(polygon((22, -104), (62, -126), (60, -78), radius=8)), behind(PINK)), solid(ellipse(0, -58, 66, 58), PINK)
    yield solid(ellipse(0, -46, 23, 16), light(ROSE, 0.1)), flat(pair(ellipse(8, -46, 4, 6)), shade(ROSE, 2))


def _sheep():
    yield solid(pair(ellipse(68, -66, 27, 13, 26)), BIRCH), solid(dots(24, *around(0, -62, 50, 10)) | circle(0, -62, 52), CHINA)
    yield solid(ellipse(0, -50, 46, 44), BIRCH), solid(dots(17, (-24, -96), (0, -102), (24, -96)), CHINA)


def _frog():
    yield solid(ellipse(0, -48, 70, 50) | pair(circle(34, -96, 26)), LEAF), flat(ellipse(0, -22, 44, 20), light(LEAF, 0.45))


def _fox():
    yield solid(pair(polygon((16, -100), (62, -138), (62, -62), radius=9)), ORANGE), flat(pair(polygon((36, -100), (54, -118), (54, -84), radius=4)), COCOA)
    yield solid(ellipse(0, -56, 66, 54), ORANGE, (pair(ellipse(40, -26, 40, 34)), CHINA)), flat(ellipse(0, -42, 10, 7), INK)


# Each with its paws' colour, its eyes' height and distance, and its mouth's height.
CROWD = ((_cow, CHINA, -72, 54, -26), (_frog, LEAF, -98, 68, -42), (_pig, PINK, -72, 62, -26), (_fox, ORANGE, -66, 58, -30), (_sheep, BIRCH, -58, 42, -34))
WAVE = 7  # The frame in which all jump up together; 1 to 6 are the wave, and 0 is rest.


@drawing(frames=8)
def crowd(frame):
    """Five animals behind a rail. Their feet would be at the stands' pivot."""
    for index, (head, fur, eyes_y, apart, mouth_y) in enumerate(CROWD):
        lift = 1 if frame == WAVE else max(0, 1 - abs(frame - 1 - index) * 0.55) if frame else 0
        is_up = lift > 0.4
        picture = [solid(slab(50, -24, 130, 30), (SEA, CORAL, SKY, PLUM, BUTTER)[index])]
        if is_up:
            picture.append(solid(pair(taper(24, 19, (46, 20), (76, -20), (74, -86)) | circle(74, -94, 16)), behind(fur)))
        picture += [head(), eyes(0, eyes_y, apart, 0.85, HAPPY if is_up else OPEN), cheeks(0, eyes_y + 26, apart + 40, ROSE if fur == PINK else PINK, 0.8)]
        picture.append(smile(0, mouth_y, 14, is_open=True) if is_up else smile(0, mouth_y, 10))
        yield moved(scaled(picture, 1.04), (index - 2) * 142, -330 - 74 * lift)


@drawing
def stands_front():
    """The rail, and a bench at height 1.6."""
    drape = dots(29, *((x, -262) for x in range(-348, 349, 58)))
    yield solid(slab(378, -290, -140, 18), ROSE, (drape, light(ROSE, 0.45))), flat(union(*(heart(x, -196, 15) for x in range(-290, 291, 116))), light(ROSE, 0.25))
    yield solid(slab(386, -298, -274, 12), BUTTER)
    yield solid(slab(372, -150, 0, 10), light(LILAC, 0.2)), solid(slab(386, -158, -134, 10), BIRCH)
    yield flat(union(*(horseshoe(x, -68, 36) for x in (-270, 0, 270)), *(star(x, -66, 22) for x in (-135, 135))), CREAM)


@drawing(frames=3)
def fanfare(frame):
    """Two trumpets on a shield."""
    for side in (-1, 1):
        bell = 30 + 8 * frame
        horn = taper(12, 16, (0, 0), (side * 84, -50)) | polygon((side * 74, -44), *(polar(side * 122, -72, bell, side * 59 + turn) for turn in (-90, 90)), radius=4)
        yield solid(horn, BUTTER)
    yield solid(rounded(ellipse(0, -14, 50, 70) & below(-42), 8), PLUM), solid(horseshoe(0, 0, 26), CREAM)


@drawing
def unicorn_castle():
    """The unicorn looks out between the towers, over the wall."""
    yield ground_shadow(520)
    yield flat(slab(190, -470, 0, 4, 0), "#F3DDEB")
    for side in (-1, 1):
        x = side * 214
        yield solid(moved(slab(46, -470, 0, 8, 2), x, 0), light(MINT, 0.45), rim=(-6, -9))
        yield solid(moved(polygon((-66, -462), (0, -606), (66, -462), radius=10), x, 0), ROSE), solid(star(x, -616, 22), BUTTER)
        yield flat(moved(slab(17, -400, -340, 16), x, 0), shade(PLUM, 0.5)), typed("Glow", flat(moved(slab(9, -392, -346, 9), x, 0), LAMPLIGHT))
        yield flat(union(*(pillow(x - 34 + shift, y, x - 6 + shift, y + 15, 5) for shift, y in ((0, -290), (38, -250), (4, -130)))), light(MINT, 0.1))


def _horse_head(coat, snout, mane, happy):
    """The pivot is the root of the neck."""
    curls = ((-56, 0), (-78, -56), (-84, -116), (-76, -176), (-52, -228), (-16, -262))
    yield [solid(ellipse(x, y, 46, 33, -24), mane[index % len(mane)]) for index, (x, y) in enumerate(curls)]
    yield solid(leaf((78, -240), (104, -318), 46), behind(coat))
    yield solid(taper(170, 126, (-6, 40), (12, -130)), coat)
    skull = rounded(ellipse(22, -168, 96, 84) | ellipse(48, -98, 76, 58, 6), 20)
    yield solid(rounded(skull | leaf((-24, -224), (-44, -312), 50), 4), coat, (ellipse(56, -84, 82, 52, 6), snout), rim=(-7, -10))
    yield flat(leaf((-28, -246), (-40, -296), 22), PINK)
    yield eyes(30, -168, 92, 1.6, HAPPY if happy else OPEN), cheeks(34, -126, 162, coat, 1.2)
    yield flat(ellipse(34, -104, 6, 8, -12) | ellipse(82, -102, 6, 8, 12), shade(snout, 2))
    yield smile(58, -82, 26, is_open=True) if happy else smile(58, -80, 22)


def _unicorn_head(frame):
    yield _horse_head(CHINA, SNOUT, RAINBOW, frame > 0)
    horn = solid(polygon((8, -246), (56, -246), (46, -372), radius=6), RAINBOW[frame * 2 % 6] if frame else HORN,
                 (turned(rows(11, -270, -300, -330, -356), -16, (34, -300)), CREAM))
    yield typed("Glow", horn) if frame else horn
    yield solid(dots(27, (2, -246), (34, -252), (66, -242)), PINK), solid(dots(17, (-14, -228), (84, -226)), LILAC)


@drawing(frames=5)
def unicorn(frame):
    """It nods in frames 1 to 4, while a rainbow grows behind it. The pivot is the castle's."""
    if frame:
        arch = [flat(ring(0, -400, 240 - 17 * index, 17.5) & above(-400), colour) for index, colour in enumerate(RAINBOW)]
        fan = polygon((0, -400), *(polar(0, -400, 600, -100 + 50 * step) for step in range(frame + 1)), radius=0)
        yield typed("Glow", clipped(fan, arch))
    yield moved(turned(scaled(list(_unicorn_head(frame)), 1.16), (0, -7, 5, -5, 7)[frame]), -14, -212)


@drawing
def castle_wall():
    """In front of the unicorn's neck."""
    wall = slab(184, -200, 0, 4, 0) | (columns(46, -161, -80, 0, 80, 161) & slab(184, -236, 0, 4, 0))
    bricks = union(*(pillow(x - 24, y - 11, x + 24, y + 11, 5) for x, y in ((-130, -165), (120, -170), (60, -150), (-60, -120), (140, -90), (-140, -70))))
    yield solid(wall, MINT, (bricks, light(MINT, 0.3)), rim=(-6, -9))
    yield solid(heart(0, -150, 32), BUTTER)


@drawing
def rosette_board():
    yield solid(slab(214, -144, 0, 22), BIRCH), flat(slab(198, -128, -16, 14), light(PINE, 0.25))
    yield flat(dots(7, *((x, -112) for x in (-150, -50, 50, 150))), BUTTER)


@drawing
def podium():
    for x, top, colour, stars in ((-184, -108, SKY, 2), (184, -72, ROSE, 1), (0, -162, BUTTER, 3)):
        yield solid(pillow(x - 94, top, x + 94, 0, 12), colour, (pillow(x - 94, top, x + 94, top + 17, 8), light(colour, 0.5)))
        yield flat(union(*(star(x + 40 * (index - (stars - 1) / 2), top / 2 + 4, 16) for index in range(stars))), CREAM)


@drawing(frames=3)
def winner_stars(frame):
    """A golden horseshoe with bulbs behind the podium's top step, between two laurel branches. The pivot is the podium's."""
    joints = [polar(0, -250, 228, angle) for angle in range(152, 50, -17)]
    leaves = [leaf(joint, polar(*joint, 52, 60 - 17 * index + turn), 23) for index, joint in enumerate(joints[1:], 1) for turn in (-34, 34)]
    branch = solid(union(line(8, *joints), *leaves), LEAF)
    steps = above(-104) | above(-68) & right_of(0)
    yield clipped(steps, branch, mirrored(branch)), solid(turned(horseshoe(0, -290, 205), 180, (0, -290)), HORN)
    for index, angle in enumerate(range(-120, 121, 24)):
        is_lit = index % 3 == frame
        yield typed("Glow", flat(circle(*polar(0, -290, 168, angle), 15 if is_lit else 11), BULB if is_lit else AMBER))


@drawing(variants={"bay": (OAK, DOUGH, COCOA, SKY), "grey": ("#D3CCE3", CHINA, PLUM, PINK)}, frames=2)
def champion(look, is_laughing):
    """A portrait of a horse that once won."""
    coat, snout, mane, ground = look
    oval = ellipse(0, -108, 84, 100)
    sitter = moved(scaled(list(_horse_head(coat, snout, (mane,), is_laughing)) + [solid(dots(26, (-2, -246), (30, -254), (62, -244)), mane)], 0.5), -8, -30)
    yield solid(oval.buffer(15), HORN), flat(oval, light(ground, 0.4)), clipped(oval, sitter)
    yield solid(pair(polygon((2, -10), (20, -12), (26, 26), (14, 18), (6, 26), radius=2)), behind(CORAL)), solid(blossom(0, -8, 25, 9), CORAL), flat(star(0, -9, 10), CREAM)
