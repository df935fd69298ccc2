"""What is screwed to a wall and does something: switches, a bell, a chute, a cabinet with a sliding door."""

from kit import *


@drawing(frames=2)
def light_switch(frame):
    """Off, on."""
    yield solid(slab(25, -62, 0, 11), CREAM)
    yield flat(slab(9, -50, -12, 8), shade(CREAM, 1.6))
    yield solid(circle(0, (-21, -41)[frame], 11), (CORAL, LEAF)[frame])


@drawing(frames=2)
def doorbell(frame):
    """At rest, pressed."""
    yield solid(circle(0, -30, 30), BUTTER)
    yield flat(circle(0, -30, 20), shade(BUTTER))
    yield solid(circle(0, (-32, -29)[frame], (17, 14)[frame]), CORAL)
    if frame:
        yield flat(pair(line(4, (38, -46), (47, -52)) | line(4, (41, -30), (52, -30)) | line(4, (38, -14), (47, -8))), ORANGE)


def _funnel():
    return rounded(union(polygon((-72, -170), (72, -170), (42, -105), (-42, -105)), slab(42, -120, 0)), 6)


@drawing()
def chute_front():
    yield solid(_funnel(), SKY, (rows(12, -88, -22), CREAM))
    yield flat(bent_line(8, (-14, -62), (0, -47), (14, -62)), CREAM)


@drawing()
def chute():
    yield flat(ellipse(0, -170, 68, 12), shade(SKY, 2))
    yield solid(_funnel(), SKY)


@drawing()
def sliding_cabinet():
    yield solid(slab(117, -126, 0, 10), BIRCH)
    yield flat(slab(102, -112, -16, 6), shade(BIRCH, 1.8))


@drawing()
def sliding_cabinet_door():
    """Covers half of the cabinet, and is drawn around its own middle."""
    yield solid(slab(55, -116, -12, 7), MINT)
    yield flat(blossom(0, -64, 22), CREAM)
    yield flat(circle(0, -64, 7), BUTTER)
