"""The creator's room: wallpaper, floor, the little theatre, and the holes from which the characters rise."""

from kit import *

BOARDS = "#DDA36B"
PODIUM = "#BC6A5C"
GOLD = "#F9CF63"


@drawing
def floople():
    face = ellipse(0, 0, 40, 34) | pair(circle(40, 4, 9)) | leaf((0, -28), (12, -52), 13)
    yield flat(face - pair(ellipse(14, -2, 4.5, 6)) - line(5, (-11, 13), (0, 19), (11, 13)), "#FBE4C6")


@drawing
def wallpaper():
    """Stripes from the floor up. The pivot is where they meet it."""
    stripes = union(*(left_of(x + 60) & right_of(x) for x in range(-1290, 1290, 120)))
    yield flat(stripes & below(-900) & above(0), "#F6CFA6")


@drawing
def floor():
    """The pivot is where the floor meets the wall."""
    width = left_of(1300) & right_of(-1300)
    yield flat(width & below(0) & above(460), BOARDS)
    yield flat(width & rows(3, 62, 140, 236, 350), mix(BOARDS, WALNUT, 0.35))
    yield flat(width & below(-34) & above(2), CREAM)
    yield flat(width & below(-6) & above(3), shade(CREAM))


@drawing
def theatre():
    """The pivot is where the figure's feet stand."""
    back = pillow(-280, -740, 280, -10, 6, 0)
    rays = union(*(polygon((0, -300), polar(0, -300, 900, a), polar(0, -300, 900, a + 12), radius=0.5) for a in range(-6, 354, 24)))
    yield flat(back, "#CDE8DF")
    yield flat(back & rays, "#DCF3E6")

    for side in (1, -1):
        cloth = blob((312, -740), (150, -740), (172, -600), (226, -440), (256, -320), (252, -170), (264, -10), (292, 14),
                     (316, -20), (314, -320), (318, -600))
        folds = line(6, (222, -730), (236, -560), (274, -340)) | line(6, (280, -730), (284, -540), (294, -340)) \
            | line(6, (284, -290), (282, -170), (290, -50))
        yield solid(scaled(cloth, side, 1), CORAL, (scaled(folds, side, 1), mix(CORAL, "#A83A48", 0.5)), rim=(-6, -4))
        yield solid(scaled(pillow(244, -332, 328, -306, 12), side, 1), GOLD)

    for index in range(9):
        x = -280 + 70 * index
        yield solid(circle(x, -712, 35) | pillow(x - 35, -760, x + 35, -712, 2, 0), AMBER if index % 2 == 0 else CHERRY)
    yield solid(pillow(-330, -772, 330, -738, 14), OAK)

    yield flat(ellipse(0, 52, 284, 44), INK, 0.14)
    yield flat((ellipse(0, 0, 262, 44) | ellipse(0, 36, 262, 44)).convex_hull, PODIUM)
    yield flat(dots(7, *((x, 19 + 44 * (1 - (x / 262) ** 2) ** 0.5) for x in (-236, -186, -102, 0, 102, 186, 236))), CREAM)
    yield flat(ellipse(0, 0, 262, 44), GOLD)
    yield flat(ellipse(0, -2, 222, 32), light(GOLD))
    yield flat(ellipse(0, 2, 104, 13), INK, 0.14)


@drawing
def hole():
    yield flat(ellipse(0, 8, 172, 52), INK, 0.12)
    yield flat(ellipse(0, 0, 166, 48), CREAM)
    yield flat(ellipse(0, -2, 142, 34), "#6B4468")
    yield flat(ellipse(0, -2, 142, 34) & ellipse(0, 14, 142, 34), "#4E3157")


@drawing
def hole_front():
    """Lies over the line at which a sunk figure is cut off."""
    rim = ellipse(0, 0, 166, 48)
    yield flat((moved(rim, 0, 7) - rim) & below(0), shade(CREAM))
    yield flat((rim - ellipse(0, -2, 142, 34)) & below(0), CREAM)


@drawing
def platform():
    yield flat(ellipse(0, -2, 143, 35), GOLD)
    yield flat(ellipse(0, -3, 116, 25), light(GOLD))


@drawing
def outline():
    """Where nobody stands yet."""
    body = union(ellipse(0, -318, 112, 96), pair(circle(112, -304, 20)), tub(52, 66, -236, -90, 24),
                 pair(line(38, (50, -204), (92, -118))), pair(line(46, (30, -100), (32, -22))))
    body = rounded(body, 6)
    yield flat(body.buffer(5), "#E9BC92")
    yield flat(body, "#FDEBD2")
