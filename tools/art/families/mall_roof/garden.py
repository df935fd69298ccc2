"""The roof garden."""

from kit import *

from ._parts import *


@drawing
def pergola():
    """6.4 wide, and its beam 6.3 high."""
    wood = "#EBD3B4"
    yield solid(pair(pillow(250, -570, 276, 0, 6, 0) | line(14, (262, -470), (180, -560))), wood)
    yield solid(slab(316, -586, -558, 12), wood)
    yield flat(line(8, (256, 0), (276, -90), (250, -180), (278, -280), (250, -390), (272, -500)), PINE)
    yield solid(union(*(leaf((262, y), (262 + side * 46, y - 26), 24) for y, side in ((-80, 1), (-170, -1), (-270, 1), (-370, -1), (-460, 1)))), "#8CC774")
    for x, length in ((-290, 4), (-214, 3), (-60, 2), (60, 3), (214, 4), (296, 3)):
        yield solid(union(*(dots(15 - row * 2, (x - 11 + row * 3, -552 + row * 21), (x + 11 - row * 3, -548 + row * 21)) for row in range(length))), "#C4A8E0")
    yield solid(union(*(ellipse(x, -596 + (x * 7) % 13, 48, 28) for x in range(-290, 300, 58))), "#8CC774")


@drawing(frames=2)
def paper_lanterns(on):
    """They hang from the pergola's beam, which is their pivot."""
    for x, drop, colour in ((-136, 70, CORAL), (0, 52, BUTTER), (136, 76, ROSE)):
        ball = ellipse(x, drop + 30, 36, 32)
        ribs = (ellipse(x, drop + 30, 18, 33) - ellipse(x, drop + 30, 14, 33))
        yield flat(line(4, (x, 0), (x, drop)) | moved(slab(13, -6, 66, 4), x, drop), SLATE)
        yield glowing(flat(ball, light(colour, 0.45)), flat(ribs & ball, colour)) if on else solid(ball, colour, (ribs, shade(colour, 0.6)))


@drawing
def raised_bed():
    """Its soil is 1.1 high."""
    yield ground_shadow(280)
    yield flat(slab(132, -108, -70, 14), COCOA)


@drawing
def raised_bed_front():
    yield solid(slab(140, -92, -6, 10), SEA, (rows(4, -50), shade(SEA)))
    yield solid(pair(pillow(126, -106, 150, 0, 8)), MINT)
    yield flat(blossom(0, -50, 22), CREAM), flat(circle(0, -50, 8), BUTTER)


@drawing(frames=4)
def beehive(frame):
    """In frames 1 to 3 its bees fly round it."""
    yield ground_shadow(130)
    yield solid(pair(line(14, (40, -80), (54, -7))), WALNUT), solid(slab(74, -96, -76, 8), OAK)
    for y, half in ((-116, 66), (-150, 64), (-182, 54), (-208, 36)):
        yield solid(slab(half, y - 21, y + 21, 20), BUTTER)
    yield flat(rounded(circle(0, -116, 20) & above(-98), 4), COCOA)
    for x, y in ([(34, -168)] if frame == 0 else [polar(0, -170, 96, frame * 40 + turn) for turn in (0, 120, 240)]):
        body = ellipse(x, y, 17, 12)
        yield flat(ellipse(x - 5, y - 14, 7, 10, -20) | ellipse(x + 5, y - 14, 7, 10, 20), CHINA)
        yield flat(body, AMBER), flat(body & columns(5, x - 8, x + 1) | circle(x + 10, y - 2, 2.5), INK)


@drawing
def sky_balloon():
    bag = rounded(circle(0, -124, 62) | polygon((-50, -88), (50, -88), (14, -40), (-14, -40)), 6)
    yield flat(pair(line(3, (13, -44), (12, -20))), WALNUT), solid(tub(19, 15, -24, 0, 6), OAK)
    yield solid(bag, CORAL, (ellipse(0, -114, 40, 80), CREAM), (ellipse(0, -114, 15, 80), SEA))


@drawing(frames=4)
def weathercock(frame):
    """It turns round on its pole."""
    yield flat(line(7, (0, 0), (0, -50)), SLATE), solid(circle(0, -20, 10), GOLD)
    tail = union(*(leaf((-14, -70), polar(-14, -70, 52, angle), 18) for angle in (-20, -50, -80)))
    cock = [flat(dots(7, (20, -116), (29, -117)) | circle(33, -86, 6), CORAL), flat(polygon((34, -106), (52, -98), (34, -92), radius=2), ORANGE),
            solid(tail, SEA), solid(ellipse(0, -68, 28, 21) | taper(26, 24, (14, -72), (24, -100)), GOLD), flat(circle(27, -102, 3.2), INK)]
    yield scaled(cock, (1, 0.4, -1, -0.4)[frame], 1)
