"""Noses, cheeks, freckles, wrinkles and scars. All but the cheeks are drawn in shade, and tinted with the skin's colour."""

from kit import *

from ._head import *

QUEASY = "#9CCB7A"
FLUSH = {HAPPY: 0.12, ANGRY: 0.4}
ON_FACE = HEAD.buffer(-1)

NOSES = {
    "button": ellipse(0, 0, 7.5, 5.4),
    "tiny": ellipse(0, 1, 5, 3.8),
    "round": ellipse(1, -1, 10.5, 8.2),
    "broad": rounded(ellipse(0, -1, 8, 6.5) | pair(circle(8, 1.5, 4.6)), 1.5),
    "long": taper(8, 13, (-1, -9), (2, -1)),
    "curve": line(4.2, (-6, -1), (1, 3.5), (8, -2)),
    "snout": polygon((-10, -5), (10, -5), (0, 8), radius=3.5),
}


@drawing(variants=NOSES)
def nose(shape):
    return typed("Nose", flat(moved(shape, *NOSE), shade(TINTABLE, 1.15)))


@drawing(variants={"round": (12.5, 9.5, 0.36), "rosy": (15, 12, 0.5), "faint": (12, 7, 0.2), "painted": (12, 9, 0.9)},
         frames=EXPRESSIONS)
def cheeks(style, expression):
    width, height, strength = style
    y = -26 if expression == HAPPY else -23
    both = (ellipse(-33, y, width, height) | ellipse(54, y - 1, width * 0.85, height)) & ON_FACE
    if expression == SICK:
        return flat(both, QUEASY, 0.7)
    return typed("Blush", flat(both, TINTABLE, strength + (1 - strength) * FLUSH.get(expression, 0)))


@drawing(variants={
    "cheeks": dots(2.1, (-39, -27), (-29, -25), (-36, -18), (49, -27), (58, -25), (52, -19)),
    "nose": dots(1.9, (-22, -27), (-12, -25), (-5, -31), (6, -39), (18, -40), (30, -30), (37, -25), (47, -28)),
    "mole": circle(42, -14, 2.8),
})
def freckles(spots):
    return typed("Freckle", flat(spots, shade(TINTABLE, 2.4)))


CROWS_FEET = pair(line(3, (-36, -47), (-41, -49)) | line(3, (-35, -41), (-40, -39)), x=11)


@drawing(variants={
    "laugh": CROWS_FEET | pair(line(3, (-8, -22), (-12, -18), (-12, -12)), x=13),
    "brow": CROWS_FEET | line(3.2, (-12, -95), (10, -98), (32, -95)) | line(3.2, (-3, -105), (10, -107), (23, -105)),
})
def wrinkles(lines):
    return typed("Wrinkle", flat(lines, shade(TINTABLE, 0.8)))


@drawing
def wrinkles_wise():
    """Deep enough to be seen in a small picture."""
    brow = line(3.6, (-14, -90), (10, -94), (34, -90)) | line(3.6, (-4, -100), (10, -103), (24, -100))
    beside = pair(line(3.2, (-36, -50), (-42, -53)) | line(3.2, (-36, -43), (-42, -41))
                  | line(3.2, (-28, -31), (-19, -27), (-10, -30)), x=11)
    around_mouth = pair(line(3.6, (-4, -24), (-11, -16), (-10, -6)), x=13) | line(3.2, (7, 2), (13, 4), (19, 2))
    return typed("Wrinkle", flat((brow | beside | around_mouth) & ON_FACE, shade(TINTABLE, 1.2)))


@drawing
def scar_cheek():
    return typed("Scar", flat(line(3, (-54, -40), (-45, -29)) | line(3, (-53, -32), (-46, -38)), shade(TINTABLE, 1.6)))


@drawing
def scar_plaster():
    plaster = [solid(pillow(-15, -6, 15, 6, radius=5), DOUGH, rim=(-1, -2)), flat(pillow(-5, -4, 5, 3, radius=2), CRUST)]
    return moved(turned(plaster, 24), -43, -22)
