"""Instruments, the radio and the television."""

from kit import *

from ._joinery import knob


@drawing(frames=3)
def drum(frame):
    """At rest, struck, and springing back."""
    squash = (1, 0.86, 1.06)[frame]
    cords = bent_line(3.5, *((x, -40 if index % 2 else -10) for index, x in enumerate(range(-30, 31, 12))))
    body = [solid(slab(34, -48, -2, 8, 2), CORAL), flat(cords, CREAM), solid(slab(37, -11, 0) | slab(37, -50, -38), BUTTER),
            flat(ellipse(0, -50, 33, 6), CREAM)]
    yield scaled(body, 2 - squash, squash)
    stick = [flat(line(5, (-4, -56), (42, -53)), OAK), solid(circle(-6, -57, 7), SEA)]
    yield turned(stick, (0, -8, 28)[frame], about=(42, -53))


@drawing
def guitar():
    yield flat(dots(3.6, (-12, -122), (12, -122), (-12, -112), (12, -112)), CREAM)
    yield solid(rounded(ellipse(0, -26, 31, 26) | ellipse(0, -58, 23, 19), 7), ORANGE)
    yield solid(slab(6, -112, -56, 2, 0) | slab(10, -130, -105, 5), WALNUT)
    yield flat(circle(0, -47, 12), DOUGH)
    yield flat(circle(0, -47, 8.5), INK)
    yield flat(slab(12, -25, -18, 3, 0), WALNUT)
    yield flat(rows(3, -72, -83, -94) & columns(9, -1), DOUGH)


@drawing
def xylophone():
    yield solid(line(9, (-44, -15), (44, -22)) | line(9, (-44, -42), (44, -35)), OAK)
    for index, colour in enumerate((CORAL, ORANGE, BUTTER, LEAF, SKY)):
        x = -34 + 17 * index
        yield solid(pillow(x - 8, -57 + 3 * index, x + 8, -3 * index, 5), colour)
    yield flat(dots(2.2, *((-35 + 17 * index, -46 + 2 * index) for index in range(5))), CREAM)


@drawing
def trumpet():
    yield solid(slab(22, -26, 0, 13, 0) - slab(15, -19, -7, 6, 0), behind(BUTTER))
    yield flat(columns(5, -12, -1, 10) & rows(18, -33), shade(BUTTER))
    yield flat(dots(4, (-12, -43), (-1, -43), (10, -43)), CORAL)
    bell = polygon((12, -28), (28, -34), (42, -48), (42, -2), (28, -16), (12, -22), radius=0)
    yield solid(rounded(line(9, (-42, -25), (20, -25)) | bell | ellipse(-43, -25, 4, 8), 3), BUTTER)
    yield flat(ellipse(42, -25, 6, 22), shade(BUTTER))


@drawing
def maraca():
    yield solid(taper(10, 7, (0, -5), (0, -34)), BIRCH)
    zigzag = bent_line(4, *((x, -52 if index % 2 else -45) for index, x in enumerate(range(-21, 22, 7))))
    yield solid(ellipse(0, -48, 18, 21), LEAF, (rows(17, -48), CREAM), (zigzag, CORAL))


@drawing
def toy_piano():
    yield solid(pair(taper(12, 9, (32, -22), (35, -4.5))), behind(PLUM))
    yield solid(slab(42, -68, -18, 10), PLUM)
    yield flat(star(-1, -54, 8), BUTTER)
    yield solid(slab(45, -40, -16, 5), CREAM)
    yield flat(union(*(pillow(x - 3.5, -40, x + 3.5, -27, 2, 0) for x in (-30, -18, 4, 16, 28))), INK)


def _note(x, y, colour):
    return flat(ellipse(x, y, 6, 4.6, -20) | bent_line(3.4, (x + 4, y), (x + 4, y - 17), (x + 11, y - 13)), colour)


@drawing(frames=4)
def radio(frame):
    """Frame 0 is silent; the others loop while it plays."""
    stretch = (1, 1.05, 0.95, 1.01)[frame]
    dial = flat(pillow(6, -49, 37, -35, 5), LAMPLIGHT if frame else CREAM)
    body = [flat(line(7, (-26, -56), (-20, -72), (20, -72), (26, -56)), WALNUT), solid(slab(47, -60, 0, 15, 2), CORAL),
            flat(circle(-20, -32, 19), CREAM), flat(ring(-20, -32, 11 + frame % 2 * 2, 3.4) | circle(-20, -32, 4), shade(CORAL)),
            typed("Glow", dial) if frame else dial, flat(line(3, (17, -46), (17, -38)), INK),
            knob(13, -21, BUTTER, 6), knob(30, -21, BUTTER, 6)]
    yield scaled(body, 2 - stretch, stretch)
    if frame:
        yield _note(38 + 4 * frame, -64 - 9 * frame, PLUM)
        yield _note(-46 - 3 * (frame % 3), -72 - 9 * (frame % 3), SEA)


def _fish_programme(frame):
    x, y = -24 + (0, 7, 2)[frame], -74 + (0, -3, 3)[frame]
    yield flat(slab(95, -140, 0), "#8FD0DE")
    yield flat(ellipse(-30, -22, 90, 22), SAND)
    yield flat(line(6, (22, -36), (18 + 2 * frame, -50), (24, -64)), PINE)
    yield solid(ellipse(x, y, 25, 17) | polygon((x - 16, y), (x - 44, y - 17), (x - 44, y + 17)), ORANGE)
    yield flat(circle(x + 12, y - 4, 3.6), INK)
    yield flat(dots(3.6, (12, -88 - 6 * frame), (20, -100 - 5 * frame)), CHINA)


@drawing(frames=4)
def tv(frame):
    """Frame 0 is off; the others loop while it is on."""
    screen = pillow(-81, -130, 50, -22, 24, 3)
    yield flat(line(5, (-5, -140), (-32, -182)) | line(5, (5, -140), (28, -176)) | pair(pillow(48, -12, 72, 0, 5)), INK)
    yield [knob(-32, -184, CORAL, 7), knob(28, -178, CORAL, 7)]
    yield solid(slab(95, -144, -6, 28, 3), OAK)
    if frame:
        yield typed("Glow", clipped(screen, _fish_programme(frame - 1)))
    else:
        yield flat(screen, SLATE)
        yield flat(line(8, (-66, -88), (-61, -106), (-44, -115)), light(SLATE, 0.25))
    yield [knob(70, -110, CREAM, 9), knob(70, -83, BUTTER, 9)]
    yield flat(union(*(line(4, (62, y), (78, y)) for y in (-58, -49, -40))), shade(OAK, 2))
