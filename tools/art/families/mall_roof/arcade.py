"""The arcade corner."""

from kit import *

from ._parts import *


def _rocket(x, y, angle, flame):
    return moved(turned([flat(leaf((0, 16), (0, 30 + flame), 14), BUTTER) if flame else [], flat(polygon((0, -6), (20, 24), (-20, 24), radius=3), CORAL),
                         flat(ellipse(0, -2, 12, 26), CHINA), flat(circle(0, -6, 6), SKY)], angle), x, y)


@drawing(frames=9)
def rocket_game(frame):
    """Frame 0 waits for a player. In the others the rocket swerves after falling stars."""
    yield ground_shadow(220)
    yield solid(pair(taper(40, 22, (76, -440), (104, -486))), BUTTER)
    yield solid(slab(104, -230, 0, 18), SKY, (polygon((14, -150), (-34, -76), (-4, -76), (-16, -24), (36, -100), (6, -100), radius=3), BUTTER))
    yield solid(slab(116, -478, -200, 40, 2), SKY, rim=(-7, -7))
    yield face(0, -446, 0.66, "happy" if frame else "smile")
    screen = slab(88, -408, -250, 20, 2)
    sway = (0, 0, 30, 46, 30, 0, -30, -46, -30)[frame]
    stars = union(*(star(x, -420 + (start + frame * 22) % 176, 11) for x, start in ((46, 50), (-46, 138), (0, 6))))
    yield flat(screen.buffer(7), CREAM)
    yield glowing(clipped(screen, flat(screen, DEEP), flat(stars, LAMPLIGHT), flat(circle(-62, -388, 14), PINK),
                          flat(ellipse(0, -236, 110, 26), LILAC) if frame == 0 else [], _rocket(sway, -290, sway / 3, frame and 10 + frame % 2 * 12)))
    yield flat(line(8, (-56, -216), (-56 + sway / 3, -246)), SLATE), solid(circle(-56 + sway / 3, -250, 16), CHERRY)
    for x, colour, beat in ((30, LEAF, 1), (74, BUTTER, 3)):
        yield solid(moved(slab(17, -236 + 7 * (frame % 4 == beat), -210, 8), x, 0), colour)
    yield solid(tub(120, 130, -222, -180, 14), PLUM)


@drawing
def mole_game():
    yield ground_shadow(280)
    hedge = rounded(slab(132, -290, -150, 20) | dots(54, (-84, -290), (0, -312), (84, -290)), 6)
    yield solid(hedge, LEAF)
    for x, y, colour in ((-86, -298, PINK), (0, -322, CREAM), (86, -298, PINK)):
        yield glowing(flat(blossom(x, y, 22), colour), flat(circle(x, y, 8), BUTTER))


@drawing
def mole_game_front():
    yield solid(pair(pillow(92, -40, 124, 0, 9)), PLUM)
    yield solid(slab(144, -160, -26, 22), ORANGE, (columns(26, -104, -52, 0, 52, 104) & below(-136), AMBER))
    yield solid(dots(20, *((x, -150) for x in range(-130, 131, 26))) & above(-130) | slab(150, -156, -130, 10), WALNUT)


@drawing(frames=2)
def mole_game_button(frame):
    """Its pivot is its middle."""
    yield cushion(36, CREAM, frame == 1, flat(star(0, 1, 24), CORAL))


@drawing(frames=4)
def game_mole(frame):
    """It is bopped, and ducks. Its pivot is hidden behind the front."""
    fur = "#9A7A9E"
    mole = [solid(slab(38, -104, 30, 37), fur), face(0, -70, 0.48, "happy" if frame else "smile"), flat(ellipse(0, -64, 8, 6), ROSE),
            flat(pair(ellipse(24, -30, 12, 9)), PINK)]
    yield clipped(above(6), moved(mole, 0, (0, 22, 54, 84)[frame]))
    if frame:
        yield glowing(flat(union(*(star(*polar(0, -60, 40 + frame * 16, angle), 11) for angle in (-40, 0, 40))), LAMPLIGHT))


@drawing(frames=5)
def capsule_machine(frame):
    """Its handle turns, and the capsules jump. The last frame is empty."""
    yield ground_shadow(150)
    globe = circle(0, -262, 82)
    yield solid(globe, GLASS)
    places = ((-42, -218), (2, -206), (44, -220), (-22, -254), (24, -250), (-52, -276), (54, -270), (2, -290))
    for index, (x, y) in enumerate(places if frame < 4 else ()):
        y -= (0, 14, 4, 10)[(frame + index) % 4] * (frame > 0)
        ball = circle(x, y, 21)
        yield clipped(globe.buffer(-3), solid(ball, (CORAL, BUTTER, LEAF, PLUM, ROSE)[index % 5], (turned(above(y), index * 50, (x, y)), CHINA)))
    yield shine(GLASS, (-58, -300), (-44, -318), (-26, -328), width=8)
    yield solid(slab(40, -356, -334, 10) | circle(0, -360, 12), ROSE)
    yield solid(tub(60, 78, -196, 0, 18), ROSE, (rows(12, -182), CREAM))
    yield solid(circle(0, -128, 34), CREAM), flat(turned(slab(27, -136, -120, 8), frame * 45, (0, -128)), PLUM)
    yield flat(rounded(circle(0, -48, 30) | slab(30, -48, -20, 2, 0), 4), shade(ROSE, 2.4))


@drawing
def capsule_counter():
    """Its digit stands at (27, -40)."""
    board = slab(60, -76, -5, 22, 2)
    yield solid(board.buffer(5), ROSE), flat(board, DEEP)
    yield typed("Glow", solid(circle(-26, -40, 20), LEAF, (turned(above(-40), 25, (-26, -40)), CHINA)))


NEON = {
    "comet": ((star(70, -70, 52).boundary.buffer(5), "#FFE870"), (line(9, (0, -96), (-60, -104), (-130, -84)) | line(9, (6, -44), (-50, -42), (-110, -14)), "#FF8FC4"),
              (line(9, (-8, -70), (-80, -72), (-150, -46)), "#7FF0E4")),
    "cherries": ((ring(-30, -34, 26, 9) | ring(34, -28, 26, 9), "#FF8FA8"), (line(8, (-26, -60), (-10, -100), (16, -126)) | line(8, (30, -54), (26, -96), (16, -126))
                                                                          | leaf((16, -126), (66, -124), 26).boundary.buffer(4), "#9CF59A")),
}


@drawing(variants=NEON)
def neon(tubes):
    board = pillow(*union(*(tube for tube, _ in tubes)).buffer(16).bounds, 44, 3)
    return [solid(board.buffer(5), PLUM), flat(board, DEEP), [flat(tube, mix(colour, DEEP, 0.6)) for tube, colour in tubes]]


@drawing(name="neon-{}-lit", variants=NEON)
def neon_lit(tubes):
    return glowing([flat(tube.buffer(6), colour, 0.25) for tube, colour in tubes], [flat(tube, colour) for tube, colour in tubes])


@drawing
def prize_shelf():
    yield solid(slab(146, 0, 20, 9), BUTTER)
    yield glowing(flat(dots(5, *((x, 9) for x in range(-120, 121, 40))), CHINA))
