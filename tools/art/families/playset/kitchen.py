"""The fitted kitchen. It stays where it is, so what stands on the floor has its shadow in the drawing."""

from kit import *

from ._joinery import OPENING_FRAMES, hollow, knob, sliding_drawer, swinging_door

CABINET_COLOUR = "#E9A98A"
DOOR_COLOUR = light(CABINET_COLOUR, 0.25)
STOVE_COLOUR = "#F5D9A8"


@drawing
def fridge():
    yield ground_shadow(180)
    yield flat(pair(pillow(40, -16, 70, 2, 6)), INK)
    yield solid(slab(90, -405, -10, 30, 2), shade(MINT, 0.4))
    yield hollow(slab(73, -386, -36, 18), "#E4FFFF", -126, -216, -306, shelf_colour=CHINA, depth=0.3)
    yield flat(ellipse(0, -384, 18, 11) & below(-386), LAMPLIGHT)


@drawing(frames=OPENING_FRAMES)
def fridge_door(frame):
    outside = [flat(line(14, (-66, -366), (-66, -300)), light(MINT)), flat(line(5, (-82, -262), (79, -262)), shade(MINT, 0.8)),
               solid(pillow(52, -240, 68, -150, 8), CREAM)]
    racks = union(*(slab(58, y, y + 26) for y in (-310, -200, -90)))
    inside = [flat(slab(72, -386, -34, 18), CHINA), solid(racks, GLASS)]
    return swinging_door(slab(88, -403, -18, 28, 2), MINT, -88, frame, outside, inside)


def _cabinet(half_width):
    yield ground_shadow(half_width * 2)
    yield flat(slab(half_width - 12, -20, 0, 3, 0), shade(CABINET_COLOUR, 2))
    yield solid(slab(half_width - 5, -170, -12, 7, 0), CABINET_COLOUR, rim=(-5, -4))
    yield solid(slab(half_width, -180, -158), CREAM)


def _double_doors(half_width, top, bottom, knob_y, frame):
    for side in (-1, 1):
        door = pillow(min(0, side * half_width), top, max(0, side * half_width), bottom, 8, 0)
        panel = flat(moved(door.buffer(-24).buffer(8), -1, -2), light(DOOR_COLOUR, 0.25))
        yield swinging_door(door, DOOR_COLOUR, side * half_width, frame, [panel, knob(side * 17, knob_y)])


@drawing
def sink_counter():
    yield _cabinet(117)
    yield solid(pillow(-68, -183, 52, -166, 7), STEEL)
    yield hollow(slab(94, -146, -30, 6), CABINET_COLOUR)
    yield solid(line(13, (0, -139), (0, -116), (14, -104), (28, -116), (44, -124), (87, -124)), shade(STEEL))


@drawing(frames=OPENING_FRAMES)
def sink_counter_door(frame):
    return _double_doors(99, -150, -25, -122, frame)


@drawing
def counter():
    yield _cabinet(81)
    yield hollow(slab(61, -148, -93, 6), CABINET_COLOUR)
    yield hollow(slab(61, -82, -27, 6), CABINET_COLOUR)


@drawing(variants={"top": -152, "bottom": -86}, frames=OPENING_FRAMES)
def counter_drawer(top, frame):
    return sliding_drawer(slab(66, top, top + 63), DOOR_COLOUR, frame, solid(slab(20, top + 22, top + 34), BUTTER))


@drawing
def wall_cupboard():
    yield solid(slab(104, -188, 0, 12), CABINET_COLOUR)
    yield hollow(slab(88, -172, -16, 6), CABINET_COLOUR, -99)
    yield solid(slab(110, -198, -180), CREAM)


@drawing(frames=OPENING_FRAMES)
def wall_cupboard_door(frame):
    return _double_doors(93, -176, -11, -44, frame)


@drawing
def stove():
    yield ground_shadow(170)
    yield flat(pair(pillow(44, -14, 70, 1, 5)), INK)
    yield solid(slab(83, -170, -8, 14), STOVE_COLOUR)
    yield hollow(slab(60, -112, -30), "#7A6A92")
    yield flat(line(5, (-55, -36), (55, -36)), STEEL)
    yield [knob(x, -141, CORAL, 9) for x in (-54, -18, 18, 54)]
    yield flat(pair(pillow(12, -180, 68, -168, 4)), INK)
    yield solid(slab(86, -174, -156), SLATE)


@drawing(frames=3)
def stove_flames(frame):
    for ring_x in (-40, 40):
        for i, x in enumerate((-22, -11, 0, 11, 22)):
            height = (17, 23, 20)[(i + frame) % 3]
            foot, tip = (ring_x + x, -174), (ring_x + x * 1.45, -174 - height)
            core = (ring_x + x * 1.25, -174 - height * 0.6)
            yield typed("Glow", flat(leaf(foot, tip, 12), ORANGE), flat(leaf(foot, core, 7), LAMPLIGHT))
    yield typed("Glow", flat(dots(5, *((x, -141) for x in (-54, -18, 18, 54))), LAMPLIGHT))


@drawing
def oven_glow():
    yield typed("Glow", flat(slab(56, -106, -39, 8), AMBER), flat(line(5, (-44, -98), (44, -98)), LAMPLIGHT))


@drawing(frames=OPENING_FRAMES)
def stove_door(frame):
    """It is hinged at the bottom, and folds down towards the viewer."""
    height = (1, 0.8, 0.45, 0.14, -0.26)[frame]
    door = [solid(slab(68, -120, -22, 14), CORAL if height > 0 else behind(CORAL)), flat(slab(50, -92, -42, 13), SLATE),
            flat(line(6, (-34, -62), (-22, -78)) | line(4, (-18, -62), (-12, -70)), light(SLATE))]
    yield warped(door, lambda x, y: (x * (1 + (-22 - y) / 98 * 0.04 * frame), -22 + (y + 22) * height))
    handle_y = -22 - 85 * height
    yield solid(slab(50 + 2 * frame, handle_y - 6, handle_y + 6), CREAM)


@drawing(frames=2)
def cooker_hood(is_on):
    lamps = flat(pair(ellipse(42, -2, 17, 10)), LAMPLIGHT if is_on else GLASS)
    yield typed("Glow", lamps) if is_on else lamps
    yield solid(slab(28, -300, -50, 2, 0), STOVE_COLOUR, (rows(12, -294, -190), shade(STOVE_COLOUR, 0.5)))
    yield solid(tub(40, 84, -70, -10), STOVE_COLOUR)
    yield solid(slab(86, -20, 0), CORAL)
