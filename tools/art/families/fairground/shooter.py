"""The water shooter's booth, and its clowns, whose plates turn over to show how they feel."""

from kit import *

from ._fair import *

WATER = "#7CCBF0"
SIDES = {"blue": "#5B9FDB", "yellow": "#F7C04A"}
TURN = (1, 0.7, 0.2, 0.2, 0.7, 1)  # A plate's width in each frame; the other face shows from the middle on.
SWELLING = (0.3, 0.25, 0.2, 0.15, 0.1, 0.1, 0.1, 0.05, 0.05)  # As WaterShooterLane.ScaleSteps.


@drawing
def shooter_booth():
    yield ground_shadow(530)
    waves = union(*(ring(x + (y // 80 % 2) * 40, y, 22, 6) & below(y + 4) for x in range(-240, 260, 80) for y in range(-640, -180, 80)))
    yield solid(slab(256, -720, -150, 6), "#E6DDF3", (waves, "#D5C8EA"))
    for x in (-236, 0, 236):
        yield flat(line(24, (x, -700), (x, -170)), CHINA), flat(line(13, (x, -700), (x, -170)), GLASS)
        yield flat(union(*(pillow(x - 16, y, x + 16, y + 14, 5) for y in (-640, -292))), GOLD)
    yield pennant(-190, -770, SIDES["blue"]), pennant(190, -770, SIDES["yellow"])
    yield awning(272, -764, -692, SEA), solid(slab(226, -778, -754, 11), CORAL), bulbs(row(-200, 200, -767, 9), 7)
    yield solid((circle(0, -790, 40) | circle(0, -852, 4)).convex_hull, WATER), small_face(1, -794, 1.15)
    yield solid(slab(256, -160, 0, 14), SIDES["blue"], (right_of(0), SIDES["yellow"]))
    yield flat(pair(star(170, -80, 34) | star(98, -52, 15)), CREAM), solid(slab(268, -171, -151, 9), CORAL)


@drawing(frames=2)
def shooter_button(frame):
    colour = light(MINT, 0.4) if frame else PINE
    yield solid(circle(0, 2, 56), CREAM), flat(circle(0, 3, 44), shade(colour, 1.4))
    yield flat(circle(0, 1 if frame else -4, 44), colour), flat(moved(polygon((-15, -26), (29, 0), (-15, 26)), 0, 1 if frame else -4), CREAM)


@drawing(variants={"blue": (SIDES["blue"], 1), "yellow": (SIDES["yellow"], -1)})
def water_gun(look):
    colour, side = look
    gun = [solid(slab(10, -84, -50, 5), CREAM), solid(slab(17, -92, -78, 6), CORAL), solid(slab(33, -60, 22, 26, 3), colour, (rows(9, -38), CREAM)),
           solid(circle(0, -6, 21), CHERRY), shine(CHERRY, (-11, -10), (-4, -18))]
    yield solid(tub(20, 38, -34, 0), SLATE)
    yield moved(turned(gun, 22 * side), 0, -42)


@drawing(frames=len(TURN))
def clown_plate(frame):
    return scaled([solid(blossom(0, 0, 96, 14) | circle(0, 0, 82), CORAL), flat(circle(0, -2, 76), CREAM)], TURN[frame], 1)


def clown(colour, mood):
    yield solid(pair(dots(19, (58, -26), (66, 0), (44, -48))), colour)
    yield solid(tub(9, 30, -104, -50, 5), PLUM, (rows(9, -74), CREAM))
    yield solid(circle(0, 2, 58), "#FDE3CF"), flat(pair(ellipse(38, 16, 11, 8)), PINK)
    if mood == "win":
        yield flat(pair(line(5, (12, -14), (22, -25), (32, -14))), INK)
        yield flat(ellipse(0, 20, 32, 32) & below(20), CHERRY), flat(ellipse(0, 24, 24, 21) & below(25), MOUTH)
    elif mood == "lose":
        yield flat(pair(bent_line(5, (32, -28), (14, -19), (32, -11))), INK), flat(line(7, (-22, 36), (-11, 30), (0, 37), (11, 30), (22, 36)), CHERRY)
        yield flat(union(*((circle(x, y, 9) | circle(x, y - 18, 2)).convex_hull for x, y in ((-46, 42), (48, 34), (0, -34), (26, 72), (-20, 76)))), WATER)
    else:
        yield eye(-21, -18, 1.3), eye(23, -18, 1.3), flat(circle(0, 32, 21), CHERRY), flat(circle(0, 32, 13), MOUTH)
    yield solid(circle(1, 2, 13), CHERRY)


def turning(before, after, colour, frame):
    return scaled(list(clown(colour, before if frame < len(TURN) / 2 else after)), TURN[frame], 1)


@drawing(name="clown-{}-to-win", variants=SIDES, frames=len(TURN))
def to_win(colour, frame):
    return turning("neutral", "win", colour, frame)


@drawing(name="clown-{}-to-lose", variants=SIDES, frames=len(TURN))
def to_lose(colour, frame):
    return turning("neutral", "lose", colour, frame)


@drawing(name="clown-{}-from-win", variants=SIDES, frames=len(TURN))
def from_win(colour, frame):
    return turning("win", "neutral", colour, frame)


@drawing(name="clown-{}-from-lose", variants=SIDES, frames=len(TURN))
def from_lose(colour, frame):
    return turning("lose", "neutral", colour, frame)


@drawing(variants=SIDES, frames=len(SWELLING) + 1)
def shooter_balloon(colour, frame):
    size = 1
    for step in SWELLING[:frame]:
        size *= 1 + step
    return scaled([solid((ellipse(0, -36, 29, 27) | circle(0, -4, 4)).convex_hull, colour), shine(colour, (-19, -40), (-15, -50), (-6, -55))], size)


@drawing(variants=SIDES, frames=6)
def shooter_pop(colour, frame):
    """The last frame is only the scrap that stays on the clown's hat."""
    yield flat(leaf((0, 68), (20, 50), 14) | leaf((0, 68), (-14, 48), 12), colour)
    if frame < 2:
        yield flat(star(0, 0, 60 + 30 * frame, 9), CHINA)
    if frame < 5:
        yield flat(union(*(leaf(polar(0, 0, 40 + 22 * frame, angle), polar(0, 0, 84 + 16 * frame, angle + 8), 26 - 4 * frame)
                           for angle in range(10, 360, 45))), colour)
