"""The studio's machine for making people: the booth, its sign, the mixer and the tank that feed it."""

from kit import *

BRASS = "#F3B95A"


@drawing(frames=3)
def booth(frame):
    """Its curtains part, frame by frame."""
    doorway = rounded(circle(0, -330, 128) | pillow(-128, -330, 128, -20, 2, 0), 3)
    yield solid(circle(0, -330, 196) | pillow(-196, -330, 196, 0, 14, 0), SEA, (doorway.buffer(22), BRASS), rim=(-12, -8))
    yield flat(dots(8, *(polar(0, -330, 173, angle) for angle in range(-90, 91, 30)), *((x, y) for x in (-173, 173) for y in (-240, -150, -60))), MINT)
    yield flat(doorway, BULB)
    yield flat(doorway & dots(1, (0, 0)).union(union(star(0, -300, 34), star(-30, -190, 20), star(28, -110, 24))), BUTTER)

    gap = (4, 44, 86)[frame]
    cloth = blob((gap * 0.2, -480), (gap * 0.5, -380), (gap, -240), (gap * 1.1, -120), (gap, -10), (150, -10), (160, -240), (150, -480))
    folds = union(*(line(5, (x + gap * 0.1, -440), (x + gap * 0.45, -240), (x + gap * 0.5, -40)) for x in (42, 84)))
    for side in (1, -1):
        yield solid(scaled(cloth, side, 1) & doorway, CORAL, (scaled(folds, side, 1), mix(CORAL, "#A83A48", 0.5)), rim=(-5, -3))
    yield solid(slab(216, -26, 0, 10), PLUM)

    # A face with a plus says what the booth is for.
    yield solid(circle(0, -452, 62), CREAM)
    yield solid(ellipse(-6, -448, 38, 34) | pair(circle(32, -444, 8), -6), "#EDB28C")
    yield flat(blob((-45, -452), (-36, -480), (-4, -490), (26, -480), (33, -452), (14, -466), (-14, -464)), "#8A5240")
    yield flat(pair(ellipse(8, -448, 4, 5.5), -6) | line(4, (-15, -433), (-6, -428), (3, -433)), INK)
    yield solid(circle(44, -412, 27), LEAF, (bent_line(9, (31, -412), (57, -412)) | bent_line(9, (44, -425), (44, -399)), CREAM))


@drawing(frames=2)
def marquee(frame):
    """A fan of stars over the booth. The pivot is the middle of the booth's arch."""
    for index, angle in enumerate(range(-60, 61, 24)):
        x, y = polar(0, 0, 262, angle)
        yield flat(line(7, polar(0, 0, 194, angle), (x, y)), SLATE)
        colour = (BUTTER, PINK, "#9FE0D2")[index % 3]
        if frame == 0:
            yield solid(turned(star(x, y, 30), angle, (x, y)), mix(colour, STEEL, 0.6))
        else:
            yield typed("Glow", flat(turned(star(x, y, 36), angle, (x, y)), colour), flat(circle(x, y, 9), BULB))


def _cog(x, y, radius, turn, colour):
    teeth = union(*(turned(pillow(-radius * 0.2, -radius * 1.25, radius * 0.2, 0, 4, 0), turn + 45 * tooth) for tooth in range(8)))
    yield solid(moved(rounded(teeth | circle(0, 0, radius), 2), x, y), colour)
    yield flat(circle(x, y, radius * 0.32), CREAM)


@drawing(frames=4)
def mixer(frame):
    """Frame 0 is off; the others go round."""
    yield flat(pair(pillow(56, -24, 88, 0, 6)), SLATE)
    yield solid(tub(74, 22, -372, -290, 10), BRASS, (rows(14, -358), CORAL))
    yield solid(slab(108, -300, -16, 26, 2), LILAC, rim=(-10, -8))
    yield flat(pillow(-84, -276, 84, -122, 20), "#5E4680")
    turn = 15 * max(frame - 1, 0)
    yield from _cog(-28, -206, 40, turn, BUTTER)
    yield from _cog(44, -176, 26, 20 - turn, CORAL)
    for index, colour in enumerate((CHERRY, BUTTER, LEAF)):
        lamp = circle(-54 + 54 * index, -72, 18)
        yield flat(lamp.buffer(5), CREAM)
        yield typed("Glow", flat(lamp, colour)) if frame == index + 1 else flat(lamp, mix(colour, SLATE, 0.55))


@drawing(frames=4)
def tank(frame):
    """Frame 0 is off; in the others bubbles rise."""
    glass = slab(74, -340, -70, 40, 2)
    yield solid(glass, GLASS, (below(-296), PINK), (below(-222), BUTTER), (below(-148), MINT))
    if frame > 0:
        lift = 26 * (frame - 1)
        bubbles = union(*(circle(x, y - lift - 78 * row, size) for row in range(3) for x, y, size in ((-30, -76, 9), (8, -104, 13), (40, -66, 7))))
        yield flat(bubbles & glass & below(-296), CHINA, 0.75)
    yield shine(GLASS, (-52, -290), (-54, -240), (-54, -190), width=8)
    yield solid(slab(54, -366, -332, 12), BRASS)
    yield solid(slab(92, -86, 0, 16), SKY, (circle(0, -44, 22), CREAM))
    yield flat(line(6, (0, -44), polar(0, -44, 14, (-60, 30, 55, 40)[frame])), CORAL)


@drawing
def pipes():
    """Behind the machines. The pivot is the booth's."""
    for side in (1, -1):
        run = line(30, (372, -340), (368, -420), (320, -446), (250, -420), (170, -380))
        yield solid(scaled(run, side, 1), "#C9D2E4", (scaled(columns(14, 300), side, 1), "#F3D9A6"))
