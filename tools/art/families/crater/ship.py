"""The visitors' ship, which sleeps until its three levers are up."""

from kit import *

from ..playset._planets import *

HULL = "#F6A0B4"
POWERS = {"coral": (CORAL, -96), "gold": (BUTTER, 0), "sea": ("#56C2C0", 96)}  # The colour, and the x of its lamp.
HOLD = circle(0, -250, 156)
LAMPS, EYES = -452, -562


@drawing
def ship():
    hull = blob((0, -730), (120, -660), (214, -470), (250, -260), (190, -84), (0, -50), (-190, -84), (-250, -260), (-214, -470), (-120, -660))
    yield ground_shadow(560)
    yield flat(line(9, (0, -720), (4, -756), (26, -776)), PLUM), solid(circle(32, -782, 17), BUTTER)
    yield solid(tub(70, 100, -70, -14, 12), SLATE)
    yield solid(pair(blob((200, -330), (290, -220), (312, -10), (262, -6), (232, -90), (170, -120))), VIOLET)
    yield solid(hull, HULL, (above(-650), VIOLET), (rows(14, -646), CREAM), rim=(-10, -14)), shine(HULL, (-196, -380), (-180, -452), (-160, -500), width=13)
    yield flat(HOLD.buffer(22), CREAM), flat(dots(5, *around(0, -250, 167, 16)), LILAC), flat(HOLD, DUSK)
    yield flat(union(*(twinkle(x, y, 9) for x, y in ((-90, -330), (10, -376), (96, -320), (110, -220)))), LILAC)
    yield solid(HOLD & below(-144), MINT), solid(HOLD & rows(13, -282), MINT)
    for colour, x in POWERS.values():
        yield flat(circle(x, LAMPS - 14 + abs(x) * 0.2, 30), CREAM), flat(circle(x, LAMPS - 14 + abs(x) * 0.2, 22), shade(colour, 1.8))


@drawing
def ship_face():
    """Asleep."""
    yield flat(pair(line(9, (34, EYES), (58, EYES + 16), (82, EYES))), INK), flat(pair(ellipse(112, EYES + 34, 22, 14)), ROSE)
    yield flat(ellipse(0, EYES + 38, 9, 11), "#7A2B46")


@drawing
def ship_awake():
    yield eyeball(-58, EYES, 36), eyeball(58, EYES, 36), flat(rounded(ellipse(0, EYES + 24, 24, 30) & below(EYES + 26), 3), "#7A2B46")
    yield typed("Glow", flat(circle(32, -782, 19) | dots(7, *around(0, -250, 167, 16)), LAMPLIGHT))


@drawing(variants=POWERS)
def ship_lamp(power):
    colour, x = power
    y = LAMPS - 14 + abs(x) * 0.2
    return typed("Glow", flat(circle(x, y, 24), light(colour, 0.2)), flat(twinkle(x, y, 15), CHINA))


@drawing(frames=8)
def ship_hatch(frame):
    """An iris."""
    opening = 152 * (frame / 7) ** 1.3
    plate = HOLD.buffer(2) - circle(0, -250, opening + 0.1)
    seams = union(*(line(6, polar(0, -250, opening, turn), polar(0, -250, 90 + opening / 2, turn + 34), polar(0, -250, 170, turn + 48)) for turn in range(0, 360, 60)))
    yield flat(plate, LILAC), flat(seams & plate, VIOLET)
    if frame == 0:
        yield solid(circle(0, -250, 52), CREAM), flat(ellipse(0, -238, 20, 16) | dots(9, (-25, -262), (0, -276), (25, -262)), VIOLET)


@drawing(variants=POWERS, frames=5)
def power_lever(power, frame):
    colour = power[0]
    y = -50 - 24 * frame
    crystal = shard(0, -176, 84, light(colour, 0.3) if frame == 4 else shade(colour, 1.5))
    yield ground_shadow(110), typed("Glow", crystal) if frame == 4 else crystal
    yield solid(tub(46, 56, -186, 0, 20), CREAM, (below(-22) | above(-172), PLUM)), flat(line(16, (0, -50), (0, -146)), DUSK)
    yield solid(line(32, (-22, y), (22, y)), colour), shine(colour, (-22, y - 7), (-6, y - 7))


@drawing
def power_cables():
    """From the first lever, at the pivot, to the ship."""
    for index, (colour, _) in enumerate(POWERS.values()):
        x, y = index * 135, -150 + index * 44
        yield solid(line(12, (x, y), (x + 70, y + 26), (420, y - 10), (470, y - 60), (560, y - 110)), light(colour, 0.15))
