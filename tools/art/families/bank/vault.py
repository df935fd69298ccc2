"""The vault. Its pivot is on the floor under the middle of the opening."""

from kit import *

from ._bank import *

MIDDLE, OPENING_RADIUS = -300, 268
OPENING = circle(0, MIDDLE, OPENING_RADIUS)
FLOOR, BOARDS = -120, (-268, -416)
DOOR_WAY = 600
DOOR_STEEL, FRAME_STEEL = "#F8CE74", "#9470BC"
KNOBS = {"coral": CORAL, "sea": SEA, "plum": PLUM}
KNOB_PLACES = ((-108, -372), (108, -372), (0, -248))
LASER = "#FF7F9A"


@drawing
def vault():
    rail = pillow(-250, -652, DOOR_WAY + 230, -630, 10, 0)
    yield solid(union(*(pillow(x - 14, -690, x + 14, -640, 6) for x in (-220, 300, DOOR_WAY + 200))), behind(FRAME_STEEL))
    yield solid(rail, FRAME_STEEL)
    yield solid(rounded(circle(0, MIDDLE, 314) & above(0) | slab(250, -60, 0), 12), FRAME_STEEL)
    yield flat(dots(9, *around(0, MIDDLE, 292, 24)) & above(-40), light(FRAME_STEEL, 0.5))
    yield flat(OPENING, "#5B4A86")
    lockers = [(x, y) for x in range(-222, 223, 74) for y in range(-528, -100, 74)]
    yield flat(union(*(pillow(x - 32, y - 32, x + 32, y + 32, 8) for x, y in lockers)) & OPENING, "#6A5896")
    yield flat(dots(5, *lockers) & OPENING, "#8C79B0")
    yield flat(OPENING - moved(OPENING, 10, 22), INK, 0.22)
    yield solid(OPENING & below(FLOOR), CHERRY, (rows(12, FLOOR + 6), GOLD))
    yield solid(OPENING & rows(15, *(y + 7 for y in BOARDS)), BRASS)


@drawing
def vault_door():
    """A face: the knobs are its eyes and its nose."""
    for x in (-130, 130):
        yield solid(line(24, (x, -520), (x, -650)), FRAME_STEEL)
        yield solid(circle(x, -664, 27), BRASS), flat(circle(x, -664, 9), shade(BRASS))
    yield solid(union(*(line(38, polar(0, MIDDLE, 250, turn), polar(0, MIDDLE, 286, turn)) for turn in range(30, 360, 60))), STEEL)
    yield solid(circle(0, MIDDLE, 280), behind(DOOR_STEEL), rim=(-8, -12))
    yield flat(dots(8, *around(0, MIDDLE, 258, 20)), light(DOOR_STEEL, 0.7))
    yield solid(circle(0, MIDDLE, 236), DOOR_STEEL, rim=(-8, -12))
    yield shine(DOOR_STEEL, (-196, -396), (-160, -452), (-104, -494), width=12)
    yield flat(pair(ellipse(-150, -232, 38, 26)), mix(DOOR_STEEL, ROSE, 0.6))
    yield flat(line(15, (-84, -160), (0, -122), (84, -160)), INK)
    yield flat(dots(76, *KNOB_PLACES), shade(DOOR_STEEL, 1.6))


@drawing(variants=KNOBS)
def knob(colour):
    """It turns, so it has no shade of its own."""
    yield flat(circle(0, 0, 56) | dots(11, *around(0, 0, 53, 12, 15)), shade(colour, 0.7))
    yield flat(circle(0, 0, 50), colour)
    yield flat(polygon((0, -44), (32, -4), (-32, -4), radius=5) | slab(11, -10, 36, 6), CHINA)


@drawing
def knob_light():
    yield typed("Glow", flat(ring(0, 0, 70, 15), "#B6F58E"), flat(dots(4.5, *around(0, 0, 70, 8)), CHINA))


@drawing(frames=10)
def vault_bars(frame):
    """They draw back up and down from the middle."""
    gap = 252 * (frame / 9) ** 1.4
    bars = columns(15, *range(-210, 211, 60)) & OPENING
    tips = dots(13, *((x, MIDDLE + side * (gap + 9)) for x in range(-210, 211, 60) for side in (-1, 1))) & OPENING
    yield solid(bars - rows(2 * gap + 12, MIDDLE) | tips, GOLD, rim=(-4, -2))


_BEAMS = (((-250, -390), (252, -210)), ((-252, -210), (250, -390)), ((-170, -505), (170, -505)))


@drawing(frames=2)
def laser(is_on):
    if is_on:
        yield typed("Glow", flat(union(*(line(4, *ends) for ends in _BEAMS)), LASER, 0.8))
    yield solid(dots(13, *(end for ends in _BEAMS for end in ends)), CHERRY)


@drawing(frames=2)
def laser_flash(flashes):
    if flashes:
        yield typed("Glow", flat(OPENING, LASER, 0.25), flat(union(*(line(13, *ends) for ends in _BEAMS)), "#FFE1E8"))
    yield flat(dots(5, *(end for ends in _BEAMS for end in ends)), CHINA)


@drawing
def arrow_painting():
    """The door, with its knobs as they must stand."""
    face = [vault_door()]
    for place, colour, turn in zip(KNOB_PLACES, KNOBS.values(), (90, 270, 180)):
        face += [moved(scaled([knob_light(), turned(knob(colour), turn)], 1.12), *place)]
    yield framed(108, 220, light(LILAC), moved(scaled(clipped(circle(0, MIDDLE, 240), face), 0.37), 0, 0))


@drawing
def crooked_picture():
    """It hangs from the pivot."""
    key = ring(-22, -62, 15, 9) | line(9, (-6, -62), (40, -62)) | line(7, (26, -62), (26, -47)) | line(7, (39, -62), (39, -47))
    yield flat(bent_line(4, (-34, 34), (0, 0), (34, 34)), WALNUT), solid(circle(0, 0, 7), BRASS)
    yield moved(framed(68, 122, MINT, solid(key, GOLD)), 0, 150)


@drawing(frames=2)
def shut_button(is_pressed):
    yield solid(slab(50, -50, 50, 18), FRAME_STEEL)
    size = 0.86 if is_pressed else 1
    lock = slab(17, -5, 22, 6) | (ring(0, -8, 11, 6) & above(0))
    yield scaled([solid(circle(0, 0, 39), ORANGE), flat(lock, CHINA), flat(circle(0, 8, 4), ORANGE)], size)


@drawing(frames=6)
def power_lever(frame):
    """Frame 0 is off, with the handle down."""
    tip = 50 - 20 * frame
    bolt = polygon((6, -22), (-13, 4), (-1, 4), (-6, 22), (13, -5), (1, -5), radius=1.5)
    yield solid(slab(48, -120, 72, 14), BUTTER)
    yield solid(circle(0, -88, 25), SLATE), typed("Glow", flat(moved(bolt, 0, -89), LAMPLIGHT if frame == 5 else LILAC))
    yield flat(pair(line(9, (-20, -48), (-20, 48))), shade(BUTTER, 1.6))
    yield solid(pair(line(9, (-20, 0), (-20, tip + 0.1))), STEEL)
    yield solid(line(24, (-30, tip), (30, tip)), CHERRY)


@drawing
def coin_heap():
    """It sinks into the cart, which must hide it."""
    heap = blob((-100, 6), (-72, -42), (-30, -88), (14, -98), (60, -54), (100, 6))
    yield solid(heap & above(0), behind(GOLD))
    for x, y in ((4, -82), (-34, -67), (36, -60), (-4, -49), (-64, -38), (60, -33), (-32, -25), (26, -21), (-76, -13), (76, -11)):
        yield solid(ellipse(x, y, 21, 14, x * 0.3), GOLD), flat(ellipse(x - 2, y - 3, 10, 5, x * 0.3), light(GOLD, 0.7))


@drawing
def coin_cart():
    yield ground_shadow(250)
    yield solid(tub(130, 112, -142, -26, 14), BANK_GREEN, (rows(16, -132), BRASS))
    yield coin(0, -80, 27)
    for x in (-78, 78):
        yield solid(circle(x, -25, 25), SLATE), flat(circle(x, -26, 9), BRASS)
