"""The television with its disc player, discs and game controllers, and a plain screen for the wall."""

from kit import *

from ._joinery import knob

_TV_GLASS = pillow(-114, -222, 114, -79, 20, 2)
_MONITOR_GLASS = pillow(-96, -132, 96, -12, 12, 1)


def _dark(glass):
    left, top, _, _ = glass.bounds
    glint = line(8, (left + 18, top + 48), (left + 23, top + 28), (left + 42, top + 18))
    return [flat(glass, SLATE), flat(glint, light(SLATE, 0.25))]


@drawing
def television():
    """The disc lies at (0, -38), and the button at (88, -40)."""
    yield flat(line(5, (-5, -234), (-34, -274)) | line(5, (5, -234), (30, -268)) | pair(pillow(70, -12, 98, 0, 5)), INK)
    yield [knob(-34, -276, BUTTER, 7), knob(30, -270, BUTTER, 7)]
    yield solid(slab(130, -238, -5, 30, 3), CORAL, (below(-70), CREAM), rim=(-4, -6))
    yield flat(_TV_GLASS.buffer(4), shade(CORAL))
    yield _dark(_TV_GLASS)
    yield flat(circle(0, -38, 29), shade(CREAM))
    yield flat(ring(0, -38, 17, 3) | circle(0, -38, 6), shade(CREAM, 2))
    yield flat(union(*(line(5, (-106, y), (-56, y)) for y in (-52, -40, -28))), shade(CREAM))


@drawing
def television_glass():
    yield flat(_TV_GLASS, SLATE)


@drawing(frames=2)
def television_button(frame):
    """Frame 1 is on."""
    yield flat(circle(0, 3, 21), shade(SEA))
    face = [flat(circle(0, 2 * frame - 1, 20), LAMPLIGHT if frame else SEA),
            flat(moved(polygon((-7, -11), (12, 0), (-7, 11), radius=3), 0, 2 * frame - 1), ORANGE if frame else CREAM)]
    yield typed("Glow", face) if frame else face


@drawing
def monitor():
    yield solid(slab(107, -143, 0, 20, 2), SEA)
    yield _dark(_MONITOR_GLASS)


@drawing
def monitor_glass():
    yield flat(_MONITOR_GLASS, SLATE)


def _eyes(spread, y):
    return flat(pair(circle(spread, y, 2.6)), INK)


def _cat():
    yield flat(ellipse(0, -27, 16, 13) | pair(polygon((5, -37), (17, -48), (16, -28), radius=2)), LILAC)
    yield [_eyes(7, -29), flat(ellipse(0, -23, 3, 2.2), ROSE)]


def _frog():
    yield flat(ellipse(0, -25, 18, 11) | pair(circle(8, -36, 7.5)), LEAF)
    yield [_eyes(8, -36), flat(line(3, (-7, -25), (0, -22), (7, -25)), INK)]


def _elephant():
    yield flat(pair(ellipse(13, -32, 8, 11)), behind(SKY))
    yield flat(circle(0, -32, 12) | taper(9, 6, (0, -26), (0, -16), (7, -13)), SKY)
    yield _eyes(5.5, -34)


@drawing(variants={"cat": (ORANGE, _cat), "frog": (ROSE, _frog), "elephant": (BUTTER, _elephant)})
def disc(look):
    colour, portrait = look
    yield solid(circle(0, -30, 30), colour, rim=(-2, -3))
    yield flat(circle(0, -30.5, 22.5), CREAM)
    yield portrait()


@drawing(variants={"red": CORAL, "blue": SKY})
def game_controller(colour):
    yield solid(rounded(slab(34, -44, -12, 14) | pair(ellipse(27, -17, 13, 18, -15)), 4), colour)
    yield flat(line(5.5, (-27, -28), (-13, -28)) | line(5.5, (-20, -35), (-20, -21)), CREAM)
    yield [flat(circle(14, -24, 4.6), BUTTER), flat(circle(24, -32, 4.6), CREAM)]
