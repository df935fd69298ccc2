"""The robot cafe's waiter."""

from ..market._parts import *

TIN = "#F4B955"


@drawing(frames=3)
def crumpet_robot(frame):
    """Its arms go from spread to folded. Its head is apart."""
    x, y = ((98, -128), (82, -100), (50, -92))[frame]
    yield solid(circle(0, -26, 26), SLATE), flat(circle(0, -26, 11), STEEL)
    yield solid(slab(14, -170, -140, 4), behind(STEEL))
    yield solid(rounded(tub(44, 56, -152, -34, 0), 22), TIN, (pillow(-30, -110, 30, -46, 14), CREAM))
    yield flat(moved(pair(polygon((-3, 0), (22, -12), (22, 12), radius=4)) | circle(0, 0, 6), 0, -136), CORAL)
    yield flat(circle(0, -79, 22), CRUST), flat(circle(0, -80, 17), DOUGH), flat(dots(2.6, (0, -80), *around(0, -80, 10, 6)), CRUST)
    for side in (-1, 1):
        yield hose(15, STEEL, (side * 48, -126), (side * (72 + frame), -106 + 2 * frame), (side * x, y + 6))
        yield solid(circle(side * x, y, 15), CORAL)


@drawing
def crumpet_robot_head():
    """The pivot is its neck."""
    yield solid(pair(pillow(56, -62, 78, -26, 9)), CORAL)
    yield solid(slab(66, -92, 0, 26, 2), TIN), flat(slab(52, -74, -14, 18), SCREEN)


@drawing(frames=4)
def crumpet_robot_lid(frame):
    """From shut to open: two halves that swing out like ears."""
    half = rounded(ellipse(0, -88, 56, 32) & above(-88) & left_of(0), 4)
    yield solid(pair(turned(half, -40 * frame, (-52, -90))), CORAL), flat(pair(circle(54, -91, 7)), CREAM)


@drawing(frames=2)
def crumpet_robot_face(is_lit):
    """Asleep, and awake."""
    if is_lit:
        return scaled(led_face(NEUTRAL), 0.6)
    return flat(pair(line(5, (13, -6), (23, 1), (33, -6))) | ellipse(0, 14, 5, 4), LILAC)
