"""Toys and clocks that do something when they are tapped. Frame 0 is at rest."""

from kit import *


@drawing(frames=3)
def duck(frame):
    squash = (1, 0.86, 0.72)[frame]
    gape = 11 * frame
    body = rounded(union(ellipse(-2, -17, 27, 17), circle(11, -40, 16), taper(20, 7, (-16, -20), (-30, -34))), 3)
    eye = line(3, (12, -43), (16, -46), (20, -43)) if frame else ellipse(16, -44, 2.8, 3.4)
    beak = [flat(turned(ellipse(28, -36, 9, 4), angle, about=(20, -36)), colour)
            for angle, colour in ((8 + gape, shade(ORANGE)), (-8 - gape, ORANGE))]
    wing = flat(line(3.5, (-15, -21), (-6, -14), (5, -19)), shade(BUTTER))
    cheek = flat(circle(9, -36, 3.6), AMBER)
    yield scaled([beak, solid(body, "#FBD550"), wing, flat(eye, INK), cheek], 1 / squash ** 0.6, squash)


def _jack(y):
    turns = [(11 * (-1) ** step, -46 + (y + 60) * step / 6) for step in range(7)]
    yield flat(bent_line(5, *turns), STEEL)
    yield solid(dots(7, *((x, y + 18) for x in (-15, -5, 5, 15))), BUTTER)
    yield solid(circle(0, y, 19), "#FBDCC6", rim=(-1, -3))
    yield solid(polygon((-17, y - 12), (17, y - 12), (5, y - 44), radius=3), SEA)
    yield flat(circle(2, y + 2, 4.5) | circle(5, y - 40, 5), CORAL)
    yield flat(dots(2.5, (-7, y - 3), (11, y - 3)) | line(2.6, (-5, y + 8), (2, y + 12), (9, y + 8)), INK)


@drawing(frames=5)
def jack_in_the_box(frame):
    if frame:
        yield _jack((-58, -124, -90, -104)[frame - 1])
    yield turned(solid(slab(30, -60, -50, 4), BUTTER), (0, -85, -135, -112, -120)[frame], about=(-27, -53))
    yield flat(bent_line(4.5, (26, -26), (37, -26), (37, -38), (43, -38)), SLATE)
    yield solid(circle(45, -38, 5.5), CORAL)
    yield solid(slab(28, -53, 0, 6), PLUM)
    yield flat(star(-1, -28, 14), BUTTER)


@drawing(frames=4)
def spinning_top(frame):
    """It leans while it rests; the other frames loop."""
    body = rounded(ellipse(0, -32, 33, 16) | polygon((-22, -26), (22, -26), (0, 3), radius=0), 3)
    spots = dots(3.6, *((x + 6 * frame, -33) for x in range(-54, 37, 18)))
    top = [solid(line(6, (0, -44), (0, -58)) | circle(0, -60, 7), CORAL),
           solid(body, SEA, (rows(13, -33), BUTTER), (spots, CORAL))]
    yield turned(top, (32, -5, 0, 5)[frame])


@drawing(frames=3)
def alarm_clock(frame):
    """It stands still, then rocks to either side."""
    clock = [flat(pair(line(6, (13, -12), (19, -3))) | line(4, (0, -52), (0, -62)) | line(5, (-4, -63), (4, -63)), SLATE),
             solid(pair(ellipse(18, -54, 12, 8, 35)), BUTTER), solid(circle(0, -30, 26), CORAL),
             flat(circle(-1, -31, 18.5), CREAM), flat(bent_line(3.5, (-1, -44), (-1, -31), (7, -26)), INK)]
    yield turned(clock, (0, -10, 10)[frame], about=((0, -19, 19)[frame], 0))
    if frame:
        yield flat(pair(line(3.5, (36, -52 - 4 * frame), (43, -56 - 5 * frame)) | line(3.5, (39, -44), (47, -44))), ORANGE)


@drawing(frames=4)
def cuckoo_clock(frame):
    """The bird comes out, and calls in the last frame."""
    swing = polar(0, -66, 54, 180 + (0, 14, 0, -14)[frame])
    yield flat(line(4.5, (0, -66), swing), WALNUT)
    yield solid(circle(*swing, 12), BUTTER)
    yield solid(polygon((-44, -54), (-44, -140), (0, -176), (44, -140), (44, -54), radius=9), BIRCH)
    yield solid(bent_line(16, (-54, -134), (0, -178), (54, -134)), CORAL)
    yield solid(circle(0, -93, 30), CREAM, rim=(-1, -3))
    yield flat(dots(2.4, *around(0, -94, 22, 4)), CORAL)
    yield flat(slab(13, -156, -128, 10), INK if frame else SEA)
    if frame:
        gape = 4 if frame == 3 else 0
        beak = polygon((10, -150), (24, -146 - gape), (15, -144), (23, -143 + gape), (10, -139), radius=0).buffer(1)
        bird = [flat(beak, ORANGE), solid(circle(0, -141, 14) | leaf((-8, -138), (-22, -148), 9), SKY),
                flat(circle(5, -146, 2.4), INK)]
        yield scaled(bird, (0.6, 1.1, 1.3)[frame - 1], about=(0, -141))


@drawing(frames=3)
def pinwheel(frame):
    """The frames loop: each turns the sails a third of the way to where they look the same again."""
    yield solid(line(6, (0, -3), (0, -72)), BIRCH)
    sail = rounded(circle(0, -90, 17) & right_of(0), 2)
    for index, colour in enumerate((CORAL, SEA, CORAL, SEA)):
        yield solid(turned(sail, 90 * index + 60 * frame, about=(0, -73)), colour)
    yield solid(circle(0, -73, 6), BUTTER)


@drawing(frames=3)
def piggy_bank(frame):
    """A coin drops in."""
    if frame:
        yield solid(circle(-4, (-74, -54)[frame - 1], 10), BUTTER)
    yield solid(pair(pillow(8, -14, 22, 0, 5)) | ring(-35, -34, 4.5, 3.4), behind(PINK))
    yield solid(ellipse(0, -29, 32, 24) | leaf((12, -44), (20, -59), 14), PINK)
    yield solid(pillow(25, -36, 40, -18, 6), ROSE)
    yield flat(ellipse(18, -35, 2.6, 3.2) | line(3.5, (-12, -46), (2, -47)), INK)
    yield flat(heart(-9, -28, 8), CREAM)
