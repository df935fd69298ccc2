"""The glass pool in which eels power a party, its sign and its power bar."""

from kit import *

from ._creatures import *

FRAME, DEEP = "#A98BD6", "#62C6DE"
PARTY = ("#FF8FB0", "#FFD45E", "#7BE8B0", "#8FC8FF", "#C79BFF")
GLASS_PANE = slab(400, -450, -50, 24, 0)
SURFACE = -420


@drawing
def eel_tank():
    yield ground_shadow(860)
    fan = union(*((circle(x, -440 + (y + 440) * 0.68, 78) | circle(0, -420, 40)).convex_hull for x,
                  y in (polar(0, -440, 362, a) for a in range(-78, 79, 26))))
    ribs = union(*(line(8, polar(0, -420, 90, a), (polar(0, 0, 385, a)[0], -440 + polar(0, 0, 385, a)[1] * 0.72))
                   for a in range(-65, 66, 26)))
    yield solid(rounded(fan, 8), "#F6CFE0", (ribs, "#EBB4D2"), rim=(-6, -9))
    yield flat(GLASS_PANE, "#D5F1F4")
    yield typed("Glow", clipped(GLASS_PANE, flat(wave(SURFACE, -420, 420, 105, 5), mix(DEEP, FOAM, 0.3)),
                                flat(wave(-310, -420, 420, 280, 12), DEEP),
                                flat(wave(-180, -420, 420, 210, 12), mix(DEEP, "#4E8FC7", 0.35))))
    weed = union(*(taper(26, 9, (x, -60), (x + 14, -60 - h * 0.35), (x - 12, -60 - h * 0.7), (x + 6, -60 - h)) for x,
                   h in ((-350, 210), (-312, 130), (300, 150), (344, 230), (60, 90))))
    yield typed("Glow", flat(weed, "#52B5AE"), flat(wave(-76, -420, 420, 170, 7) & GLASS_PANE, "#D9DDB8"))


@drawing
def eel_tank_art():
    """Fish and stars on the back wall, and bulbs on the shell, which glow during the party."""
    for (x, y, side), colour in zip(((-250, -330, 1), (-190, -290, 1), (240, -310, -1), (170, -160, -1), (-130, -150, 1)), PARTY):
        fish = rounded(ellipse(0, 0, 26, 17) | polygon((-16, 0), (-44, -17), (-44, 17)), 2) - circle(12, -3, 4)
        yield flat(moved(scaled(fish, side, 1), x, y), colour)
    for index, angle in enumerate(range(-52, 53, 26)):
        x, y = polar(0, 0, 392, angle)
        yield solid(circle(x, -440 + y * 0.72, 19), PARTY[index % 5])


@drawing
def eel_tank_front():
    yield flat(wave(SURFACE, -420, 420, 105, 5) & GLASS_PANE, DEEP, 0.05)  # Faces behind it keep their colours.
    yield typed("Glow", flat(wave(SURFACE, -420, 420, 105, 5) - wave(SURFACE + 9, -420, 420, 105, 5) & GLASS_PANE, FOAM))
    yield flat(line(16, (-350, -260), (-290, -380)) | line(8, (-340, -216), (-316, -264)), CHINA, 0.4)
    yield solid(pair(pillow(-432, -462, -392, -30, 18)), FRAME), solid(pair(circle(-412, -478, 30)), CHINA)
    yield solid(slab(446, -58, 0, 20), FRAME, (dots(9, *((x, -31) for x in range(-385, 400, 70))), CREAM), rim=(-4, -10))


@drawing(frames=4)
def party_beams(frame):
    """The pivot is the mirror ball's middle."""
    for index, angle in enumerate((-64, -38, -13, 13, 38, 64)):
        aim = 180 + angle + (-5, 0, 5, 0)[frame] * (1 if index % 2 else -1)
        length = 620 - abs(angle) * 2.2
        yield flat(polygon((0, 0), polar(0, 0, length, aim - 6), polar(0, 0, length, aim + 6), radius=8),
                   PARTY[(index + frame) % 5], 0.42)


@drawing(frames=4)
def puffer_ball(frame):
    """A pufferfish of mirrors, on a line long enough to leave the picture."""
    ball = circle(0, 0, 70)
    yield flat(line(6, (0, -60), (0, -230)), CREAM)
    yield solid(union(*(taper(24, 7, polar(0, 0, 60, a), polar(0, 0, 90, a)) for a in range(15, 360, 30))), BUTTER)
    tiles = [flat(pillow(x, y, x + 24, y + 24, 4, 0) & ball, light(PARTY[(x // 28 + 2 * (y // 28) + frame) % 5], 0.35))
             for x in range(-82, 70, 28) for y in range(-82, 70, 28)]
    yield flat(ball, CHINA), tiles, flat(ellipse(0, 8, 46, 32), CHINA), face(0, 2, 38, True)


@drawing
def power_panel():
    yield ground_shadow(200), solid(line(16, (-60, -110), (-110, -80), (-130, -130), (-170, -110)), CORAL)
    yield solid(slab(34, -560, -520, 10), STEEL), solid(slab(92, -530, 0, 40, 3), BUTTER, (below(-40), ORANGE), rim=(-7, -9))
    yield flat(slab(66, -420, -62, 20), NAVY)
    yield flat(union(*(moved(slab(54, -48, 0, 10, 0), 0, -72 - 58 * i) for i in range(6))), "#6C6AA4")
    yield face(0, -478, 52), solid(bolt(4, -596, 54), ORANGE)


@drawing(variants=dict(zip("123456", ("#FF7A70", "#FFA35C", "#FFD95E", "#B6E86B", "#6FE3B0", "#8FE6FF"))))
def power_bar(colour):
    yield typed("Glow", flat(slab(54, -48, 0, 10, 0), colour), flat(line(6, (-40, -35), (-8, -35)), light(colour, 0.8)))


@drawing
def eel_sign():
    """Eel plus pool makes party."""
    yield ground_shadow(110)
    yield solid(slab(11, -240, 0, 6), OAK)
    yield solid(slab(112, -672, -200, 34, 3), SEA, rim=(-5, -8))
    yield flat(slab(96, -656, -218, 24), CREAM)
    yield moved(scaled(list(eel(LEAF, BUTTER)), 1.05), -4, -552)
    yield flat(line(10, (-16, -522), (16, -522)) | line(10, (0, -538), (0, -506)), CORAL)
    yield flat(slab(66, -484, -420, 8) & wave(-474, -80, 80, 40, 4), DEEP)
    yield solid(bent_line(12, (-70, -486), (-70, -418), (70, -418), (70, -486)), FRAME)
    yield flat(line(9, (-18, -388), (18, -388)) | line(9, (-18, -370), (18, -370)), CORAL)
    yield moved(scaled(clipped(below(-92), puffer_ball(0)), 0.62), 0, -288)
    for x, colour in ((-76, ROSE), (66, PLUM)):
        yield flat(ellipse(x, -250, 10, 8) | bent_line(5, (x + 8, -252), (x + 8, -284), (x + 19, -276)), colour)
