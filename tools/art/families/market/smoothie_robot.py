"""The smoothie robot. It stands behind the cafe's belt, which hides it up to 1.8."""

from ._parts import *

SHELL = "#F0869B"
JUG = tub(44, 31, -128, -8, 12)


@drawing
def smoothie_robot():
    for side in (-1, 1):
        yield hose(30, STEEL, (side * 105, -380), (side * 155, -352), (side * 180, -398))
    yield solid(slab(34, -470, -420, 6), behind(STEEL))
    yield solid(slab(126, -440, -60, 54, 3), SHELL, (rows(16, -322), CREAM), rim=(-8, -9))
    yield rivets(SHELL, (-100, -280), (-100, -220), (96, -280), (96, -220))
    yield solid(slab(62, -306, -150, 26), CREAM), flat(slab(49, -294, -150, 18, 0), shade(PLUM, 1.6))
    yield solid(pillow(-104, -424, -8, -338, 24), CREAM), flat(pillow(-96, -417, -16, -347, 18), SCREEN)
    yield flat(circle(56, -380, 44), CREAM), moved(list(button(behind(LEAF), 36, is_pressed=True)), 56, -383)


@drawing
def smoothie_robot_head():
    """The pivot is its neck."""
    yield solid(bent_line(15, (30, -150), (42, -212), (84, -226)), CHINA, (turned(rows(10, *range(-250, -130, 24)), -35, (50, -200)), SEA))
    yield solid(rounded(dots(30, (-52, -160), (-14, -170), (26, -164), (56, -156)) | circle(-10, -192, 24), 6), CREAM)
    yield flat(line(4, (-14, -226), (-8, -244), (2, -250)), PINE), solid(circle(-16, -220, 16), CHERRY)
    yield solid(pair(pillow(100, -112, 132, -48, 13)), BUTTER)
    yield solid(slab(114, -160, -4, 50, 3), SHELL, rim=(-7, -9))
    yield flat(slab(94, -140, -26, 36, 2), CREAM), flat(slab(87, -133, -33, 30, 2), SCREEN)


@drawing(frames=7)
def smoothie_robot_face(expression):
    return led_face(expression)


@drawing
def smoothie_robot_empty():
    """Covers the flavour: a glass with nothing in it."""
    glass = tub(22, 15, -22, 24, 5)
    yield flat(slab(39, -34, 34, 18), SCREEN), glow(flat(glass - moved(glass.buffer(-5), 0, 0) - slab(16, -30, -14, 0, 0), LED_PINK))


@drawing(frames=4)
def smoothie_flavour(kind):
    return glow(fruit(kind))


@drawing
def smoothie_button():
    yield button(LEAF, 36)
    yield flat(polygon((-11, -19), (21, 0), (-11, 19), radius=4), CREAM)


@drawing(frames=4)
def smoothie_door(frame):
    door = slab(50, -295, -170, 18, 0) & above(-170 - 38 * frame)
    yield solid(door, BUTTER, (rows(4, *range(-190 - 38 * frame, -300, -22)), shade(BUTTER)))


@drawing
def blender():
    """The pivot is the middle of its base."""
    yield flat(JUG, GLASS)
    yield solid(tub(34, 42, -14, 26, 10), SEA), flat(dots(5, (-16, 6), (0, 6), (16, 6)), BUTTER)
    yield solid(slab(12, -158, -136, 6), BUTTER), solid(slab(50, -142, -122, 9), SEA)


@drawing(frames=4)
def blender_juice(frame):
    """White, for the flavour to tint: still, and three of whirling."""
    inside = JUG.buffer(-5) & above(-16)
    if frame == 0:
        yield solid(inside & below(-74), TINTABLE), flat(dots(8, (-14, -56), (12, -38)) | circle(14, -62, 5), shade(TINTABLE))
        return
    lean = (0, -12, 0, 12)[frame]
    yield solid(inside - ellipse(lean, -126, 27, 52), TINTABLE)
    yield flat(union(*(line(5, (-20 + lean / 2, y), (lean / 2, y + 7), (20 + lean / 2, y)) for y in (-62 + 4 * frame, -42 + 3 * frame))),
               shade(TINTABLE))
    yield flat(dots(6, (-lean, -104), (lean / 2, -88)), TINTABLE)
