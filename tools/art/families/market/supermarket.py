"""The supermarket's furniture and its till."""

from ._parts import *

CHILLER, FUR = "#8CC3E2", CHINA


@drawing(frames=2)
def chiller_bear(is_laughing):
    """It looks over the chiller, and has that one's pivot."""
    yield [[solid(circle(x, -530, 27), FUR), flat(circle(x, -529, 14), PINK)] for x in (-66, 70)]
    yield solid(ellipse(2, -462, 102, 82), FUR, rim=(-6, -6))
    yield eye(-32, -478, 1, is_laughing), eye(48, -478, 1, is_laughing), flat(pair(ellipse(74, -450, 14, 10), 6), PINK)
    yield flat(ellipse(8, -446, 34, 26), "#F4E4DC"), flat(ellipse(8, -459, 14, 10), INK)
    yield laugh(8, -443, 15) if is_laughing else smile(8, -440, 13, 4)


@drawing
def chiller():
    """Boards at 0.5, 1.7 and 2.9."""
    yield ground_shadow(290)
    yield solid(slab(140, -408, 0, 24, 2), CHILLER, rim=(-7, -9))
    yield flat(slab(120, -384, -40, 12, 0), "#DDF1F6"), flat(slab(120, -384, -366, 6, 0), "#C4E2EE")
    yield [solid(slab(121, y, y + 11, 4, 0), CHINA) for y in (-45, -153, -261)]
    yield flat(rows(5, -24, -14) & slab(70, -30, 0, 0, 0), shade(CHILLER))
    for x in (-108, 112):
        yield solid(ellipse(x, -410, 30, 24), FUR), flat(columns(3, x - 8, x + 8) & rows(12, -398), shade(FUR))


@drawing(frames=4)
def chiller_door(frame):
    frame_shape = slab(126, -388, -34, 14, 0)
    door = [flat(frame_shape.buffer(-6), GLASS, 0.25), solid(frame_shape - frame_shape.buffer(-9), CHINA),
            flat(line(9, (-92, -290), (-52, -346)) | line(5, (-90, -262), (-28, -348)), CHINA, 0.6),
            solid(pillow(106, -250, 122, -170, 7), CORAL)]
    return scaled(door, (1, 0.7, 0.3, -0.28)[frame], 1, about=(-126, 0))


@drawing
def grocery_shelves():
    """Boards at 0.5, 1.8, 3.1 and 4.4."""
    yield ground_shadow(390)
    yield solid(rounded(slab(190, -540, 0, 16, 0) | ellipse(0, -545, 84, 62), 10), CORAL, rim=(-7, -9))
    yield flat(slab(172, -516, -40, 10, 0), "#FCE3CB")
    yield flat(dots(3, *((x, y) for x in range(-150, 151, 50) for y in range(-480, -60, 39))), "#F2CDB2")
    yield flat(ellipse(0, -558, 54, 34), CREAM)
    yield flat(line(5, (-34, -576), (-24, -576), (-16, -550), (22, -550)) | dots(5, (-11, -538), (17, -538)), SEA)
    yield solid(polygon((-23, -574), (32, -574), (24, -553), (-16, -553), radius=3), SEA)
    for row, y in enumerate((-45, -162, -279, -396)):
        yield flat(slab(172, y + 16, y + 26, 0, 0) & above(-40), INK, 0.08), solid(slab(184, y, y + 20, 6, 0), CREAM)
        for x in (-112, 0, 112):
            x += 22 * (row % 2) - 11
            yield flat(pillow(x - 17, y + 3, x + 17, y + 19, 4, 0), BUTTER), flat(dots(3.4, (x - 6, y + 11), (x + 6, y + 11)), CRUST)


STALL_TIERS = (-100, -235, -370)


@drawing
def fruit_stall():
    """Crates at 1.1, 2.6 and 4.1."""
    yield ground_shadow(410)
    yield solid(pair(pillow(180, -560, 198, 0, 6, 0)), OAK)
    yield solid(slab(190, -96, -6, 10), LEAF, (columns(26, *range(-156, 157, 52)), light(LEAF, 0.3)))
    for y in STALL_TIERS:
        yield [flat(pillow(x - 61, y - 46, x + 61, y, 6, 0), shade(BIRCH, 1.2)) for x in (-126, 0, 126)]
        yield solid(slab(200, y + 6, y + 22, 6, 0), OAK)
    stripes = range(-189, 190, 54)
    awning = rounded(tub(176, 218, -612, -536, 0) | dots(27, *((x, -536) for x in stripes)), 3)
    red = union(*(polygon(((x - 27) * 0.8, -620), ((x + 27) * 0.8, -620), (x + 27, -536), (x + 27, -500), (x - 27, -500),
                          (x - 27, -536), radius=0) for x in stripes[::2]))
    yield solid(awning, CREAM, (red, LEAF), rim=(-2, -7))


@drawing
def fruit_stall_front():
    for y in STALL_TIERS:
        for x in (-126, 0, 126):
            yield solid(pillow(x - 62, y - 12, x + 62, y + 12, 5, 0), BIRCH), rivets(BIRCH, (x - 50, y - 1), (x + 50, y - 1))


@drawing
def cashiers_chair():
    """What shows of it over the checkout. The pivot is its seat."""
    yield flat(line(10, (-40, 20), (-50, -70)), behind(STEEL)), solid(pillow(-78, -138, -4, -44, 24), BUTTER)


@drawing
def cash_desk():
    yield ground_shadow(220)
    yield solid(slab(92, -24, 0, 6), shade(SEA, 1.4))
    yield solid(slab(106, -146, -14, 16, 2), SEA, (rows(14, -44), BUTTER), rim=(-7, -9))
    yield solid(slab(114, -162, -138, 9), CREAM)


@drawing
def lucky_till():
    """A cat that waves for money. Its mouth is the slot."""
    yield [[solid(ear, ORANGE), flat(ear.buffer(-9), PINK)]
           for ear in (polygon((side * 72, -170), (side * 68, -236), (side * 14, -196), radius=6) for side in (-1, 1))]
    yield solid(tub(70, 88, -112, -36, 14), ORANGE)
    for column, colour in enumerate((CREAM, CREAM, CREAM, LIME)):
        yield [solid(circle(-45 + 30 * column, y, 10), colour if row or column < 3 else CORAL) for row, y in enumerate((-84, -60))]
    yield solid(slab(80, -208, -102, 42, 3), ORANGE, (columns(8, -18, 0, 18) & above(-188), CRUST), (ellipse(3, -118, 44, 34), CREAM))
    yield eye(-32, -162, 0.9), eye(38, -162, 0.9), flat(pair(ellipse(58, -140, 11, 8), 2), CORAL)
    yield flat(ellipse(3, -146, 7, 5), ROSE), flat(pillow(-21, -134, 27, -121, 6), MOUTH)
    yield solid(slab(94, -46, 0, 10), shade(ORANGE)), flat(slab(82, -38, -4, 6, 0), shade(ORANGE, 2.2))


@drawing(frames=4)
def lucky_till_drawer(frame):
    y = -42 + 40 * frame / 3
    yield solid(slab(86 + 2 * frame, y, y + 40, 8), BUTTER)
    yield solid(line(10, (-20, y + 18), (20, y + 18)), CORAL)


@drawing(frames=3)
def lucky_till_paw(frame):
    """At rest; two of waving a coin."""
    arm = [solid(taper(30, 34, (74, -76), (100, -122)), ORANGE, (circle(102, -128, 22), CREAM)), flat(circle(101, -122, 7), PINK)]
    if frame:
        yield turned(glow(flat(circle(112, -156, 18), BUTTER), flat(star(112, -156, 10), CREAM)), (0, 22, -6)[frame], (74, -76))
    yield turned(arm, (0, 22, -6)[frame], (74, -76))
