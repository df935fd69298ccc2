"""The camp: a tent like a fox, the fire, and a raccoon who takes the rubbish."""

from ..playset._woods import *

CANVAS = "#F29A62"


@drawing
def fox_tent():
    ears = pair(polygon((40, -470), (190, -400), (170, -590), radius=16))
    body = rounded(blob((0, -500), (190, -430), (300, -220), (335, 30), (0, 60), (-335, 30), (-300, -220), (-190, -430)) & above(0), 14)
    door = rounded(blob((0, -285), (150, -240), (232, -110), (250, 30), (-250, 30), (-232, -110), (-150, -240)) & above(0), 6)
    yield flat(pair(line(5, (270, -280), (390, -6))), ROPE), solid(pair(line(12, (388, 0), (396, -34))), WALNUT)
    yield ground_shadow(680), solid(ears, CANVAS, (above(-535), COCOA)), flat(ears.buffer(-26) & below(-520), CREAM)
    yield solid(body, CANVAS, (pair(ellipse(190, -250, 200, 112, -14)), CREAM), rim=(-14, -8))
    yield flat(door.buffer(12) & above(0), CORAL), flat(door, "#B0687E"), flat(door & below(-50), "#C98A8E")
    stars = union(*(star(x, y, 13) for x, y in ((-120, -170), (-40, -225), (60, -190), (140, -150), (-180, -100))))
    yield flat(stars, "#E3A9A6"), typed("GlowNightOnly", flat(stars, LAMPLIGHT))
    yield solid(pair(taper(20, 52, (186, -214), (236, -120), (254, -28))), CANVAS), flat(pair(line(10, (214, -112), (262, -124))), BUTTER)


@drawing(frames=3)
def fox_face(frame):
    """Asleep, awake, laughing. The pivot is its nose."""
    yield (shut_eyes(0, -62, 96, 2.1), awake_eyes(0, -62, 96, 2.2), flat(pair(line(10, (72, -54), (96, -74), (120, -54))), INK))[frame]
    yield flat(ellipse(0, 24, 13, 17), ROSE) if frame == 2 else []
    yield flat(pair(ellipse(168, 8, 26, 16)), BLUSH), solid(rounded(ellipse(0, 0, 32, 26) & below(-16), 8), INK)


@drawing
def stone_hearth():
    yield ground_shadow(230)
    for side, colour in ((-1, WALNUT), (1, OAK)):
        yield solid(line(28, (-58 * side, -56), (66 * side, -24)), colour), flat(ellipse(68 * side, -24, 9, 12), HEARTWOOD)
    yield [solid(ellipse(x, -15, 26, 17), ROCK if index % 2 else behind(ROCK)) for index, x in enumerate((-92, -46, 0, 46, 92))]


@drawing(frames=4)
def stone_hearth_flames(frame):
    lean = (-12, -2, 12, 3)[frame]

    def flame(size):
        tongues = [leaf((x * size * 0.6, -44), (x * size + lean * size, -44 - height * size), width * size)
                   for x, height, width in ((-52, 104 + 2 * lean, 54), (0, 176 - abs(lean), 80), (52, 112 - 2 * lean, 54))]
        return rounded(union(*tongues, ellipse(0, -40 - 32 * size, 60 * size, 38 * size)), 4)

    yield typed("Glow", flat(flame(1), CORAL), flat(flame(0.78), AMBER), flat(flame(0.5), LAMPLIGHT))


@drawing(frames=2)
def camp_garland(is_on):
    """13.3 wide, from its pivot to the right."""
    def sag(x):
        return 85 * (1 - (x / 600 - 1) ** 2) - x * 0.135

    yield flat(line(5, *((x, sag(x)) for x in range(0, 1201, 100))) | dots(9, (0, sag(0)), (1200, sag(1200))), WALNUT)
    for index, x in enumerate(range(70, 1060, 96)):
        colour = (CORAL, BUTTER, MINT, PINK, AMBER)[index % 5]
        if index % 2:
            yield solid(leaf((x, sag(x)), (x + 3, sag(x) + 62), 38), (LEAF, ORANGE)[index // 2 % 2])
        else:
            colour = light(colour, 0.3) if is_on else colour
            yield lit(is_on, solid(ellipse(x, sag(x) + 36, 29, 27), colour), flat(ellipse(x, sag(x) + 35, 12, 21), BULB if is_on else light(colour)))
            yield flat(pillow(x - 12, sag(x), x + 12, sag(x) + 13, 4), WALNUT)


@drawing
def raccoon_bin():
    yield solid(taper(30, 44, (50, -30), (96, -50), (100, -110)), STEEL, (rows(16, -62, -98), SLATE))
    yield solid(pair(polygon((14, -190), (56, -168), (52, -216), radius=7)), SLATE)
    mask = pair(ellipse(27, -158, 27, 17, 14))
    yield solid(ellipse(0, -156, 60, 44), STEEL, (mask, SLATE), (ellipse(0, -134, 24, 17), CREAM))
    yield flat(pair(circle(25, -160, 10)), CREAM), awake_eyes(0, -160, 25, 0.65), flat(ellipse(0, -143, 7, 5), INK)
    yield flat(ellipse(0, -108, 62, 15), HEARTWOOD), flat(ellipse(0, -108, 52, 10), COCOA), raccoon_bin_front()


@drawing
def raccoon_bin_front():
    yield solid(rounded(tub(62, 66, -108, 0) - ellipse(0, -108, 56, 11), 3), OAK), flat(pair(ellipse(48, -104, 13, 10)), SLATE)
    core = rounded(slab(17, -72, -26, 8) - pair(circle(25, -49, 18)), 2)
    yield flat(core | line(4, (0, -70), (4, -82)), HEARTWOOD)
