"""The squirrel's room in the trunk, and the three shutters that open it."""

from ..playset._woods import *

ROOM = rounded(pillow(-240, -350, 240, 140, 150, 4) & above(-4), 10)


def _bird():
    return [solid(ellipse(0, 18, 36, 44), SKY, (ellipse(0, 46, 24, 24), CREAM)), awake_eyes(0, 2, 15, 0.6), flat(polygon((-9, 12), (9, 12), (0, 26), radius=2), AMBER)]


def _mouse():
    return [solid(pair(circle(27, -14, 18)), ROCK), flat(pair(circle(27, -14, 10)), PINK), solid(ellipse(0, 22, 34, 36), ROCK), awake_eyes(0, 12, 13, 0.55), flat(circle(0, 26, 5), ROSE)]


def _caterpillar():
    return [flat(pair(line(4, (9, -12), (18, -32)) | circle(18, -32, 5)), CORAL), solid(circle(0, 50, 26), PINE), solid(circle(0, 10, 29), LIME), awake_eyes(0, 4, 12, 0.55),
            flat(line(4, (-8, 19), (0, 24), (8, 19)), INK)]


WINDOWS = {"bird": (CORAL, _bird), "mouse": (BUTTER, _mouse), "caterpillar": (SEA, _caterpillar)}


def _window(colour, lodger, opening):
    """From 0, shut, to 1."""
    pane = circle(0, 0, 54)
    yield solid(circle(0, 0, 66), HEARTWOOD), typed("Glow", flat(pane, LAMPLIGHT)) if opening else [], clipped(pane, lodger)
    for side in (-1, 1):
        half = circle(0, 0, 57) & (left_of(1) if side < 0 else right_of(-1))
        swing = 1 - 1.6 * opening
        yield solid(scaled(half, swing, 1, (side * 57, 0)), colour if swing > 0 else behind(colour))
    if not opening:
        yield flat(pair(circle(12, 4, 5)), CREAM), flat(pair(line(4, (32, -28), (32, 28))), shade(colour))


@drawing(variants=WINDOWS, frames=4)
def lodger_window(style, frame):
    colour, lodger = style
    return _window(colour, lodger(), (0, 0.3, 0.8, 1)[frame])


@drawing
def lodger_light():
    """Around a window that is as the carving shows it."""
    yield typed("Glow", flat(ring(0, 0, 66, 9), LAMPLIGHT), flat(dots(6, *around(0, 0, 66, 12)), BULB))


@drawing
def shutter_carving():
    """Open, shut, open, in the windows' own colours."""
    yield solid(slab(190, -100, 0, 26, 3), HEARTWOOD)
    for x, (colour, lodger), opening in zip((-120, 0, 120), WINDOWS.values(), (1, 0, 1)):
        yield moved(scaled([flat(fill.shape, fill.colour) for fill in fills_of(_window(colour, lodger(), opening))], 0.6), x, -52)


@drawing
def squirrel_room():
    wall = "#F8D9B4"
    yield solid(ROOM.buffer(18) & above(2), WALNUT)
    yield typed("Glow", flat(ROOM, shade(wall, 0.7)), flat(ROOM & moved(ROOM, 10, 14), wall), flat(ROOM & below(-40), BIRCH),
                flat(union(*(heart(x, y, 9) for x, y in ((-180, -120), (-60, -130), (70, -120), (180, -130), (-90, -300), (110, -300)))), "#F3BFA0"),
                flat(line(4, (0, -348), (0, -316)), COCOA), moved(acorn_nut(BULB), 0, -264))
    yield solid(pair(line(15, (70, -178), (224, -178))), OAK)


@drawing(frames=5)
def squirrel_door(frame):
    swing = (1, 0.72, 0.36, -0.1, -0.2)[frame]
    for side in (-1, 1):
        half = ROOM.buffer(4) & above(0) & (left_of(1) if side < 0 else right_of(-1))
        hinge = (side * 244, 0)
        picture = [solid(half, PLUM if swing > 0 else behind(PLUM), (columns(5, side * 84, side * 164), shade(PLUM)))]
        if swing > 0:
            picture += [clipped(half, flat(circle(0, -180, 104), light(PLUM)), moved(scaled(fills_of(acorn_nut(BUTTER)), 2.8), 0, -100)),
                        flat(union(*(line(18, (side * 226, y), (side * 170, y)) for y in (-70, -220))), BUTTER)]
        yield scaled(picture, swing, 1, hinge)
