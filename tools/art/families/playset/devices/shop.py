"""A shop's checkout, scanner and gate."""

from kit import *

from ._faces import face

BELT = pillow(-243, -162, 100, -126, 18, 0)


def _bars(x, y, height):
    return union(*(pillow(x + left, y, x + left + width, y + height, 1.4, 0)
                   for left, width in ((-19, 4), (-12, 8), (-1, 3), (5, 6), (15, 4))))


@drawing
def checkout():
    yield ground_shadow(470)
    yield solid(slab(214, -24, 0, 6), shade(SEA, 1.4))
    yield solid(slab(232, -140, -14, 16, 2), SEA, (rows(14, -44), BUTTER), rim=(-7, -9))
    for x in (-150, -60, 30, 150):
        yield flat(circle(x, -88, 27), CREAM)
    yield solid(ellipse(-150, -85, 17, 15), CORAL)
    yield flat(leaf((-150, -99), (-138, -107), 8), LEAF)
    yield solid(turned(taper(18, 5, (-60, -98), (-60, -70)), 30, (-60, -88)), ORANGE)
    yield flat(leaf((-52, -103), (-43, -106), 7) | leaf((-52, -103), (-52, -110), 7), LEAF)
    yield solid(ellipse(26, -88, 15, 11) | polygon((34, -88), (51, -100), (51, -76), radius=2), SKY)
    yield flat(circle(19, -90, 2.4), INK)
    yield flat(_bars(150, -100, 24), SLATE)
    yield solid(pillow(70, -162, 243, -128, 10), STEEL)
    yield shine(STEEL, (124, -152), (170, -152), width=4)
    yield solid(pillow(226, -190, 243, -140, 8), BUTTER)


@drawing(frames=4)
def checkout_belt(frame):
    """At 12 frames a second its ribs move one world unit a second."""
    ribs = columns(7, *(x + 7.5 * frame for x in range(-270, 120, 30)))
    yield flat(BELT, SLATE)
    yield flat(BELT & ribs & above(-153), light(SLATE, 0.3))
    yield flat(BELT & mirrored(ribs) & below(-135), light(SLATE, 0.12))
    yield flat(BELT.buffer(-8), STEEL)
    for x in (-225, -148, -71, 6, 82):
        yield flat(circle(x, -144, 11), BUTTER)
        yield flat(turned(line(4, (x - 6, -144), (x + 6, -144)), 45 * frame, (x, -144)), shade(BUTTER))


@drawing(frames=2)
def checkout_till(frame):
    """Waiting; reading. The pivot is the foot of its post."""
    yield solid(slab(9, -130, 4, 4), behind(STEEL))
    yield solid(slab(54, -196, -114, 18, 2), CORAL)
    screen = slab(42, -185, -131, 11)
    yield typed("Glow", flat(screen, "#D9F2B4")) if frame else flat(screen, GLASS)
    yield face(2, -163, 1.5, is_open=frame == 1)
    yield flat(dots(5, (-25, -149), (29, -149)), PINK)
    if frame:
        yield typed("Glow", [flat(line(6, polar(0, -150, 70, angle), polar(0, -150, 86, angle)), BUTTER)
                             for angle in (-35, 0, 35)])


@drawing(frames=2)
def hand_scanner(frame):
    yield solid(line(7, (4, -44), (11, -34), (7, -26)), BUTTER)
    yield solid(rounded(taper(22, 24, (-6, -52), (-14, -12)) | pillow(-30, -12, 4, 0, 5), 4), PLUM, (below(-11), LILAC))
    yield solid(polygon((-30, -72), (34, -80), (34, -40), (-30, -46), radius=12), ORANGE, (right_of(20), CREAM))
    yield typed("Glow", flat(pillow(30, -73, 39, -47, 4), CHERRY))
    yield typed("Glow", flat(circle(-12, -61, 6), "#B8F08C" if frame else shade(ORANGE, 1.5)))
    yield shine(ORANGE, (0, -68), (11, -69), width=4)


@drawing
def hand_scanner_beam():
    yield typed("Glow", flat(polygon((0, -9), (86, -36), (86, 36), (0, 9), radius=3), CHERRY, 0.3),
                flat(line(4, (84, -32), (84, 32)), CHERRY))


@drawing(frames=3)
def shop_gate(frame):
    """Quiet; the left lamp flashes; the right one."""
    for number, x in ((1, -130), (2, 130)):
        yield moved(_gate_post(frame == number), x, 0)


def _gate_post(is_lit):
    yield ground_shadow(84)
    if is_lit:
        yield typed("Glow", [flat(line(7, polar(0, -284, 40, turn), polar(0, -284, 58, turn)), CORAL)
                             for turn in (-70, -25, 25, 70)])
    dome = rounded(ellipse(0, -272, 22, 36) & above(-268), 3)
    yield typed("Glow", flat(dome, "#FF8A70"), flat(circle(0, -286, 10), BULB)) if is_lit else solid(dome, CORAL)
    yield solid(slab(34, -274, -14, 24, 2), SKY)
    yield flat(slab(21, -250, -84, 16), GLASS)
    yield flat(union(*(ring(0, -140, radius, 6) for radius in (20, 46, 72)) ) & slab(21, -250, -152, 0), CHINA)
    yield flat(circle(0, -136, 8), CHINA)
    yield flat(dots(5, (-11, -58), (11, -58)), BUTTER)
    yield solid(slab(42, -24, 0, 10), CREAM)


@drawing
def weighing_scales():
    """The middle of the dial is at (112, -196)."""
    yield ground_shadow(250)
    yield solid(pillow(103, -170, 121, -10, 4), behind(STEEL))
    yield solid(pillow(-104, -26, 132, 0, 11), ORANGE)
    yield solid(slab(94, -40, -20, 9), CREAM, (columns(8, -60, -30, 0, 30, 60), DOUGH))
    yield solid(circle(112, -196, 54), ORANGE)
    yield flat(circle(111, -198, 42), CREAM)
    for turn, colour, size in zip((-100, -50, 0, 50, 100), (SKY, SEA, LEAF, BUTTER, CORAL), (3.5, 4.5, 5.5, 6.5, 7.5)):
        yield flat(circle(*polar(111, -198, 31, turn), size), colour)


@drawing(frames=3)
def weighing_scales_needle(frame):
    """At rest, and two of trembling under a load."""
    yield flat(turned(taper(8, 4, (0, 0), (0, -28)), (-100, 44, 52)[frame]) | circle(0, 0, 7), PLUM)
