"""Things that do something when they are put on or eaten."""

from kit import *


@drawing
def clown_nose():
    return solid(circle(0, -20, 20), CHERRY), shine(CHERRY, (-11, -25), (-5, -32))


@drawing
def clown_nose_worn():
    """The middle of the face is at (0, -30)."""
    return moved(scaled(clown_nose(), 0.8), 12, -4)


@drawing(frames=3)
def hand_bell(frame):
    """Still, and swung to either side."""
    swing = (0, 16, -16)[frame]
    bell = rounded(ellipse(0, -26, 19, 24) & above(-12) | slab(26, -17, -7, 5), 3)
    yield solid(taper(14, 9, (0, -74), (0, -48)), CORAL), flat(circle(-swing * 0.5, -6, 6), WALNUT)
    yield turned([solid(bell, BUTTER), shine(BUTTER, (-11, -28), (-6, -39))], swing, (0, -48))


@drawing
def raisins():
    yield [solid(ellipse(x, y, 8, 6, turn), PLUM) for x, y, turn in ((-11, -46, 20), (10, -47, -30), (0, -53, 60))]
    yield solid(slab(22, -46, 0, 5), CORAL), flat(circle(-1, -25, 14), CREAM), flat(dots(4.4, (-6, -29), (4, -29), (-1, -20)), PLUM)


@drawing
def leaf_platter():
    yield solid(rounded(ellipse(0, -20, 72, 20) & below(-20) | leaf((50, -14), (86, -32), 16), 3), LEAF)
    yield flat(line(3.5, (-46, -13), (0, -9), (56, -15)), light(LEAF))
