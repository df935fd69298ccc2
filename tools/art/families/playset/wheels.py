"""The tractor with its tools, which face right, and the skateboard."""

from kit import *

HITCH_Y = -54


def _wheel(x, radius, turn, hub=BUTTER):
    y = -radius
    lugs = dots(radius * 0.13, *around(x, y, radius * 0.87, 14, turn))
    yield solid(rounded(circle(x, y, radius * 0.92) | lugs, 1.5), SLATE)
    yield solid(circle(x, y, radius * 0.56), hub)
    yield flat(dots(max(radius * 0.055, 2), *around(x, y, radius * 0.33, 5, turn * 2.8)), shade(hub, 1.3))
    yield flat(circle(x, y, radius * 0.14), CREAM)


@drawing(frames=3)
def tractor(frame):
    """The frames loop. Its seat is at (-0.95, 2.05), and its hitch at (-2.2, 0.6)."""
    turn = frame * 360 / 14 / 3
    yield solid(line(13, (-196, HITCH_Y), (-120, HITCH_Y)) | line(11, (-198, HITCH_Y), (-198, HITCH_Y - 16)), STEEL)
    body = [
        solid(line(15, (112, -160), (112, -232), (104, -246)), STEEL), solid(pillow(99, -222, 125, -184, 8), SLATE),
        flat(line(9, (34, -160), (12, -208)), SLATE), solid(line(12, (-10, -200), (32, -222)), SLATE),
        solid(pillow(-146, -256, -120, -168, 12) | pillow(-142, -186, -44, -162, 11), BUTTER),
        solid(pillow(-70, -104, 160, -58, 12), SLATE),
        solid(rounded(pillow(14, -172, 182, -80, 30, 3) | pillow(-110, -122, 60, -80, 10), 10), CORAL, rim=(-6, -9)),
        flat(line(6, (112, -140), (112, -112)) | line(6, (128, -140), (128, -112)) | line(6, (144, -140), (144, -112)), shade(CORAL, 1.4)),
        shine(CORAL, (38, -152), (84, -156), width=8), flat(star(62, -120, 15), CREAM),
        solid(pillow(170, -156, 192, -124, 9), BUTTER),
    ]
    yield moved(body, 0, -2 * (frame % 2))
    yield flat(circle(-88, -78, 82) & above(-96), shade(CORAL, 2))
    yield solid(ring(-88, -78, 85, 19) & above(-96), CORAL, rim=(-2, -5))
    yield _wheel(-88, 78, turn)
    yield _wheel(122, 48, turn * 2)


def _drawbar():
    """It ends in an eye at (1.25, 0.6)."""
    return solid(line(11, (50, HITCH_Y), (104, HITCH_Y)) | ring(112, HITCH_Y, 8, 6), STEEL, rim=(-1, -3))


@drawing(frames=3)
def plough(frame):
    yield _drawbar()
    for index, x in enumerate((-72, -20, 32)):
        share = blob((x - 18, -44), (x - 2, -36), (x + 10, -16), (x + 28, -2), (x + 4, -1), (x - 14, -14))
        blade = [flat(line(10, (x - 8, -72), (x - 8, -34)), behind(SEA)), solid(share, STEEL), shine(STEEL, (x - 9, -30), (x - 3, -17), width=4)]
        yield turned(blade, 7 * ((frame + index) % 3 - 1) if frame else 0, about=(x - 8, -72))
    yield solid(bent_line(22, (-92, -76), (44, -76), (66, HITCH_Y)), SEA)
    yield flat(dots(4, (-80, -78), (-28, -78), (24, -78)), BUTTER)


@drawing(frames=3)
def sower(frame):
    yield _drawbar()
    yield flat(union(*(line(9, (x, -56), (x - 10, -16)) for x in (-58, -34))), STEEL)
    if frame:
        yield flat(dots(3.6, (-71, -12 + 4 * frame), (-46, -3 - 3 * frame)), CRUST)
    yield solid(moved(tub(76, 54, -132, -46, 12), -8, 0), LEAF)
    yield solid(pillow(-88, -138, 72, -121, 8), light(LEAF, 0.25), rim=(-2, -4))
    yield flat(line(4.5, (-30, -66), (-30, -88)) | leaf((-30, -84), (-52, -104), 16) | leaf((-30, -86), (-9, -108), 16), CREAM)
    yield _wheel(24, 32, frame * 360 / 14 / 3, CORAL)


@drawing
def sower_heap():
    """Its seeds, until the last is sown."""
    yield solid(ellipse(-8, -132, 56, 20), SAND, (dots(3.2, (-34, -141), (-12, -145), (10, -141), (26, -143)), CRUST))


@drawing(frames=3)
def harvester(frame):
    """A reel at the back sweeps the crop into its box."""
    yield _drawbar()
    yield solid(pillow(-38, -122, 70, -40, 14), ORANGE)
    yield solid(pillow(-44, -130, 76, -113, 8), light(ORANGE, 0.25), rim=(-2, -4))
    ears = union(*(ellipse(36 + side * 7, y, 7, 4, -side * 40) for y in (-78, -88) for side in (-1, 1)))
    yield flat(ears | line(3.5, (36, -66), (36, -92)) | ellipse(36, -98, 4, 7), CREAM)
    tips = around(-62, -50, 42, 6, 20 * frame)
    yield flat(ring(-62, -50, 29, 5) | union(*(line(6, (-62, -50), tip) for tip in tips)), STEEL)
    yield [solid(circle(*tip, 8), BUTTER) for tip in tips]
    yield solid(line(14, (-62, -50), (-18, -76)), shade(ORANGE, 0.5))
    yield flat(circle(-62, -50, 4), CREAM)
    yield _wheel(14, 28, frame * 360 / 14 / 3)


@drawing(frames=2)
def skateboard(frame):
    """Frame 0 lies on its edge and shows its painted side; frame 1 stands on its wheels, with its deck at 0.4."""
    if frame == 1:
        yield flat(pair(moved(tub(13, 6, -28, -12, 3), 46, 0)), STEEL)
        yield solid(line(12, (-84, -42), (-68, -31), (-40, -30), (40, -30), (68, -31), (84, -42)), SEA, rim=(-1, -4))
        yield [[solid(circle(x, -11.5, 11.5), ORANGE), flat(circle(x, -12, 3.8), CREAM)] for x in (-46, 46)]
        return
    yield solid(line(46, (-66, -26), (66, -26)), SEA, (columns(8, -72, 72), BUTTER))
    yield flat(star(0, -27, 15), BUTTER)
    yield flat(pair(line(8, (46, -42), (46, -10))), STEEL)
    yield [solid(pillow(x - 11, y - 7, x + 11, y + 7, 5), ORANGE) for x in (-46, 46) for y in (-45, -7)]
