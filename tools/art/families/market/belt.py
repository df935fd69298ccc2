"""The cafe's belt, with its panel and what hangs over it. Things ride right, float up a tube, and ride back high up."""

from ._parts import *

COUNTER = "#6FC0B6"
LOW, HIGH, TUBE_X = -180, -549, 630
RIB_STEP = 7.1  # A frame's way: 1.42 units a second at 18 frames.
TUBE = rounded(pillow(TUBE_X - 76, -690, TUBE_X + 76, LOW + 4, 0, 0) | pillow(520, -690, TUBE_X, HIGH + 22, 0, 0), 8) \
    - (right_of(TUBE_X) & above(-614) - circle(TUBE_X, -614, 76))


@drawing
def cafe_belt():
    yield flat(pillow(-740, -10, 722, 12, 10), INK, 0.16)
    yield flat(TUBE, "#E6F6F6")
    yield flat(union(*(bent_line(8, (TUBE_X - 20, y + 14), (TUBE_X, y), (TUBE_X + 20, y + 14)) for y in range(-560, -240, 70))), "#C4E4E8")
    yield [flat(line(7, (x, -730), (x, HIGH + 10)), behind(STEEL)) for x in (40, 470)]
    yield solid(pillow(-712, -24, 694, 0, 6, 0), shade(COUNTER, 1.6))
    yield solid(pillow(-729, -156, 711, -14, 18, 0), COUNTER, (rows(10, -32), CREAM), rim=(-7, -9))
    yield solid(pillow(-640, -136, -296, -26, 30), CREAM)
    yield flat(line(7, (-296, -84), (-262, -70), (-230, -100), (-196, -84), (-60, -84), (180, -84)), CORAL)
    for x, radius, colour in ((330, 40, BUTTER), (392, 26, CORAL), (500, 34, CREAM)):
        yield solid(cog(x, -88, radius) - circle(x, -88, radius * 0.25), colour)
    yield solid(circle(TUBE_X, -86, 50), CREAM), flat(circle(TUBE_X, -88, 41), SCREEN)


def _band(left, right, top, shift, frame):
    band = pillow(left, top, right, top + 32, 16, 0)
    ribs = columns(8, *(left + RIB_STEP * (4 * i + shift * frame) for i in range(-1, int((right - left) / RIB_STEP / 4) + 2)))
    yield flat(band, SLATE), flat(band & ribs & above(top + 8), light(SLATE, 0.35)), flat(band.buffer(-8), STEEL)
    for x in range(left + 17, right, (right - left - 34) // ((right - left) // 110)):
        yield flat(circle(x, top + 16, 11), BUTTER)
        yield flat(turned(line(4, (x - 6, top + 16), (x + 6, top + 16)), 45 * shift * frame, (x, top + 16)), shade(BUTTER, 1.4))


@drawing(frames=4)
def cafe_belt_tread(frame):
    yield _band(-722, 706, LOW, 1, frame), _band(-176, 556, HIGH, -1, frame)
    yield flat(union(*(leaf((TUBE_X, -88), tip, 20) for tip in around(TUBE_X, -88, 35, 4, 22.5 * frame))), LED)
    yield flat(circle(TUBE_X, -88, 8), CORAL)


def _hatch(x, floor, colour):
    """A little monster whose mouth, at the right, the belt runs through."""
    yield solid(rounded(pillow(x - 70, floor - 146, x + 70, floor + 34, 36, 2) | pillow(x - 70, floor - 20, x + 70, floor + 34, 8), 4),
                colour, rim=(-6, -8))
    yield solid(pillow(x + 56, floor - 122, x + 78, floor + 2, 10), CORAL, (rows(4, *range(floor - 98, floor, 24)), shade(CORAL)))
    yield face(x - 4, floor - 76, 1.05)
    yield rivets(colour, (x - 48, floor + 12), (x, floor + 12), (x + 48, floor + 12))


@drawing
def cafe_belt_front():
    yield flat(TUBE & above(LOW - 118), GLASS, 0.3)
    yield flat(line(9, (TUBE_X - 52, -500), (TUBE_X - 52, -440)) | line(9, (TUBE_X - 52, -400), (TUBE_X - 52, -330)), CHINA, 0.8)
    yield solid((TUBE - TUBE.buffer(-7)) & above(LOW - 118) & right_of(530) | pillow(TUBE_X + 69, -300, TUBE_X + 76, LOW + 4, 0, 0), "#A5D6E0")
    yield solid(pillow(TUBE_X - 84, LOW - 134, TUBE_X + 84, LOW - 114, 9), CORAL), solid(pillow(514, -698, 534, HIGH + 30, 9), CORAL)
    yield _hatch(-662, LOW, BUTTER), _hatch(-117, HIGH, BUTTER)


def _speed_button(direction, speed):
    yield button(SKY, 42)
    for i, x in enumerate((-19, 0, 19)):
        arrow = scaled(polygon((x - 9, -17), (x + 14, 0), (x - 9, 17), radius=3), direction, 1)
        yield glow(flat(arrow, LAMPLIGHT)) if i < speed else flat(arrow, shade(SKY, 1.7))


@drawing(variants={"faster": 1, "slower": -1}, frames=4)
def belt_button(direction, speed):
    return _speed_button(direction, speed)


@drawing(frames=2)
def belt_stop(is_pressed):
    yield button(CORAL, 42, is_pressed)
    square = slab(16, -16 + 6 * is_pressed, 16 + 6 * is_pressed, 6)
    yield glow(flat(square, LAMPLIGHT)) if is_pressed else flat(square, CREAM)


@drawing
def cafe_socket():
    """Around (0, 0)."""
    yield solid(slab(44, -54, 54, 16), PLUM), flat(slab(31, -44, 42, 10), SCREEN), flat(bolt(0, 0, 24), LILAC)


@drawing(frames=2)
def power_screen(frame):
    yield solid(slab(56, -42, 42, 18), CREAM), flat(slab(47, -34, 31, 12), SCREEN)
    yield scaled(led_face((NEUTRAL, HAPPY)[frame]), 0.52)


def _wants_battery(half_width, half_height):
    """Covers a screen: an empty battery."""
    cell = slab(17, -22, 26, 6)
    yield flat(slab(half_width, -half_height, half_height - 1, 12), SCREEN)
    yield glow(flat(cell - cell.buffer(-4) | slab(7, -28, -21, 2, 0) | slab(10, 12, 19, 2, 0), LED_PINK))


@drawing
def power_screen_off():
    return _wants_battery(47, 33)


@drawing(frames=3)
def menu_screen(frame):
    """A smoothie, a waffle and chips take turns. The pivot is the middle of its glass."""
    yield flat(pair(line(7, (50, -110), (50, -60))), behind(STEEL))
    yield solid(slab(92, -68, 72, 24, 2), PLUM), glow(flat(slab(80, -57, 57, 15), (light(PINK, 0.6), GLASS, "#D9F2B4")[frame]))
    waffle = turned(slab(34, -34, 34, 10), 12)
    yield glow((
        [flat(bent_line(6, (4, -20), (10, -42), (24, -46)), SEA), solid(tub(27, 19, -22, 44, 7), ROSE, (rows(16, 12), CHINA))],
        [solid(waffle, AMBER), flat(turned(slab(27, -27, 25, 0, 0) - columns(6, -10, 10) - rows(6, -10, 9), 12), OAK)],
        [[solid(line(11, (x / 2, 0), (x, -36 + abs(x) / 3)), BUTTER) for x in (-24, 24, -9, 9)], solid(tub(29, 19, -8, 44, 6), CORAL)],
    )[frame])
    yield glow(flat(star(-56, -26, 10) | star(56, 24, 12) | star(52, -32, 7), CHINA))


@drawing
def menu_screen_off():
    yield flat(slab(81, -58, 58, 15), SCREEN), scaled(list(_wants_battery(40, 30)), 1.6)


@drawing(frames=5)
def cafe_radio(channel):
    """Four channels, and off. The pivot is its middle."""
    yield solid(slab(66, -44, 44, 20, 2), CORAL)
    yield flat(circle(-27, -2, 30), CREAM), flat(dots(4, (-27, -2), *around(-27, -2, 16, 7)), shade(CORAL, 1.5))
    for i, x in enumerate((14, 26, 38, 50)):
        lamp = circle(x, -26, 4.5)
        yield glow(flat(lamp, LAMPLIGHT)) if i == channel else flat(lamp, shade(CORAL, 1.6))
    yield solid(circle(32, 8, 20), BUTTER), flat(line(6, (32, 7), polar(32, 7, 12, (-45, -15, 15, 45, 180)[channel])), PLUM)


@drawing
def soda_cloud():
    """The pivot is its nozzle."""
    for radius, colour in ((88, CORAL), (74, BUTTER), (60, LEAF), (46, SKY)):
        yield flat(ring(0, -76, radius, 15) & above(-70), colour)
    yield solid(tub(19, 11, -34, 0, 4), PLUM)
    yield solid(rounded(dots(27, (-74, -58), (74, -58)) | dots(36, (-34, -62), (36, -62)) | circle(0, -76, 40), 5), CHINA)
    yield face(2, -68, 0.9)


@drawing
def chip_chute():
    """A potato in a cook's hat. The pivot is the end of its chute."""
    yield solid(tub(46, 32, -44, 0, 6), STEEL), solid(slab(38, -12, 4, 6), CORAL)
    yield solid(blob((-8, -132), (44, -122), (68, -80), (50, -38), (-4, -30), (-54, -42), (-68, -88), (-48, -122)), "#E2AE72")
    yield flat(dots(3, (-48, -96), (46, -104), (34, -48)), OAK), face(2, -86, 0.9, is_laughing=True)
    yield solid(rounded(dots(17, (-24, -152), (-2, -160), (20, -152)) | slab(27, -150, -122, 4), 2), CHINA, (rows(8, -128), CORAL))
