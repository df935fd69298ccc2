"""The lunch robot and its counter; the seesaw."""

from shapely.geometry import LineString

from ..playset._joinery import legs
from ._parts import *


@drawing(frames=4)
def lunch_robot(frame):
    """A stew pot that dozes in frame 0, and boils over in the others. It stands on a pole behind the counter."""
    lift = (0, 12, 24, 16)[frame]
    yield solid(slab(26, -290, 0, 6), STEEL, (rows(7, *range(-270, 0, 22)), SLATE))
    yield solid(pair(ring(128, -382, 24, 14)), SLATE)
    if frame:
        yield solid(dots(26, *((x, -462 - 7 * ((index + frame) % 2)) for index, x in enumerate(range(-84, 85, 42)))), AMBER)
    yield solid(rounded(pillow(-124, -500, 124, -262, 70, 5) & below(-452), 6), CORAL, (rows(13, -286), CREAM), rim=(-7, -9))
    yield solid(slab(136, -464, -440, 12), light(CORAL, 0.25)), shine(CORAL, (-102, -416), (-104, -380), width=8)
    yield mood(0, -384, 2, ("asleep", "awake", "happy", "awake")[frame], "open" if frame else "smile", apart=25)
    hat = [solid(rounded(dots(40, (-50, -566), (0, -586), (50, -566)) | slab(60, -560, -496, 6), 5), CHINA),
           flat(pair(line(4, (24, -546), (22, -520))), shade(CHINA, 0.6)),
           solid(rounded(ellipse(0, -464, 130, 42) & above(-464), 5), STEEL)]
    yield turned(moved(hat, 0, -lift), (0, -4, 3, 5)[frame], (0, -470))


@drawing(frames=3, variants={"left": -1, "right": 1})
def lunch_arm(side, frame):
    """At rest, wound back, and flung. Its pivot is the robot's."""
    hand, angle = (((262, -330), 38), ((270, -300), 78), ((244, -368), -8))[frame]
    bowl = polar(*hand, 104, angle)

    def sided(shape):
        return scaled(shape, side, 1)

    path = LineString(open_curve([(112, -330), (170, -296), (224, -300), hand]))
    ribs = (path.interpolate(way).coords[0] for way in range(14, int(path.length), 26))
    yield solid(sided(path.buffer(12)), STEEL, (sided(dots(5, *ribs)), SLATE))
    yield solid(sided(line(12, polar(*hand, -34, angle), bowl) | ellipse(*bowl, 27, 38, angle)), BIRCH,
                (sided(ellipse(*bowl, 18, 28, angle)), OAK))
    yield solid(sided(circle(*hand, 24) | circle(*polar(*hand, 22, angle - 70), 11)), BUTTER)


@drawing
def lunch_counter():
    """Its top is at 1.9."""
    yield ground_shadow(540), flat(slab(256, -20, 0, 3), shade(SEA, 2))
    body = slab(270, -156, -12, 14)
    yield solid(body, SEA, rim=(-6, -8))
    awning = dots(27, *((x, -136) for x in range(-243, 244, 54))) | slab(270, -160, -136, 0, 0)
    yield solid(awning, CREAM, (columns(54, *range(-243, 244, 108)), BUTTER), rim=(0, -4))
    yield solid(slab(284, -171, -149, 11), BIRCH, rim=(-2, -7))


@drawing
def lunch_table():
    """Its top is at 1.35."""
    yield legs(84, -106, STEEL, 16, 12)
    yield solid(slab(128, -122, -100, 11), ROSE, (dots(4, *((x, -113) for x in range(-105, 110, 30))), CREAM), rim=(-2, -6))


@drawing(variants={"tomato": CHERRY, "lime": LEAF})
def lunch_stool(colour):
    """Its seat is at 0.85."""
    yield legs(24, -56, STEEL, 11, 9), solid(slab(44, -77, -48, 14, 2), colour)
    yield flat(dots(3, (-20, -66), (0, -63), (20, -66)), CREAM)


@drawing
def seesaw():
    """An eraser, on which the plank turns at the height 1.3."""
    yield ground_shadow(170)
    yield solid(polygon((-44, -124), (44, -124), (84, 0), (-84, 0), radius=20), PINK, (below(-30), SKY), (rows(7, -32), CREAM))
    yield mood(0, -70, 0.8, cheeks=ROSE)


@drawing
def seesaw_plank():
    """A pencil. Its seats are 2.25 from its pivot."""
    for x in (-128, 128):
        yield solid(line(8, (x, -10), (x, -50)), SLATE), solid(circle(x, -56, 12), CORAL)
    yield moved(lying_pencil(262, 18, 0, BUTTER), 26, 0)
    yield solid(pillow(-282, -18, -236, 18, 12), ROSE), solid(pillow(-250, -20, -226, 20, 4), STEEL)
    yield solid(circle(0, 0, 12), CORAL)


@drawing(variants={"sea": SEA, "plum": PLUM})
def seesaw_seat(colour):
    """Its pivot is its top."""
    return solid(slab(50, 0, 20, 10, 2), colour, rim=(-2, -6))
