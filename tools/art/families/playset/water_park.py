"""What is played with in the water park, and what the octopus keeps in its chest."""

from kit import *

from ..water_park import _creatures as park
from ..water_park._creatures import FOAM, GOLD, NAVY, WATER, bolt, eye, face, scallop, wave
from ._vessels import liquid_top, opening


@drawing
def starry_ring():
    return park.starry_ring()


@drawing
def golden_spade():
    return park.golden_spade()


@drawing(variants={"green": (LEAF, BUTTER), "violet": (LILAC, "#FFE27A")})
def electric_eel(colours):
    return grounded(park.eel(*colours))


@drawing(frames=5)
def eel_sparks(frame):
    if frame in (0, 4):
        yield flat(circle(0, -30, 2), BUTTER, 0.01)  # A frame can't be empty.
        return
    for angle in range(frame * 40, frame * 40 + 360, 72):
        x, y = polar(0, 0, 1, angle)
        yield typed("Glow", flat(moved(turned(bolt(0, 0, 20), angle), x * 92, y * 62 - 40),
                                 ("#FFE45E", "#FFF6D0")[angle // 72 % 2]))


@drawing
def packed_raft():
    yield solid(ring(0, -62, 17, 8), NAVY), solid(slab(52, -62, 0, 26, 2), ORANGE, (pair(columns(11, -32)), NAVY))
    yield flat(circle(0, -32, 21), CREAM)
    yield flat(line(11, (-10, -31), (10, -31)), ORANGE)
    yield flat(line(3.5, (-12, -21), (-4, -23), (4, -20), (12, -22)), SKY)


@drawing
def open_raft():
    yield solid(line(7, (0, -60), (0, -220)), CREAM), solid(polygon((4, -222), (66, -198), (4, -174), radius=4), SEA)
    yield solid(slab(176, -92, -30, 30), behind(ORANGE)), flat(slab(146, -76, -40, 16), shade(ORANGE, 1.8))


@drawing
def open_raft_front():
    hull = line(58, (-166, -48), (-120, -30), (0, -29), (120, -30), (168, -54))
    yield solid(hull, ORANGE, (pair(columns(26, -110)), BUTTER)), face(0, -36, 30)
    yield flat(pair(line(5, (-150, -40), (-110, -20), (-56, -38))), CREAM)


@drawing
def flamingo_float():
    yield solid(leaf((-60, -44), (-112, -92), 40), ROSE)
    yield solid(slab(84, -66, -14, 26), behind(PINK))
    yield flat(ellipse(0, -50, 54, 11), shade(PINK, 1.8))
    yield solid(taper(38, 26, (72, -40), (104, -92), (92, -146), (108, -178)) | circle(116, -182, 26), PINK)
    yield solid(taper(24, 9, (136, -182), (156, -172), (158, -152)), CREAM, (below(-166), INK)), eye(120, -188, 5.5)


@drawing
def flamingo_float_front():
    yield solid(line(44, (-66, -30), (0, -22), (66, -30)), PINK), solid(leaf((20, -28), (-48, -30), 28), ROSE)


@drawing
def crocodile_float():
    yield solid(dots(13, *((x, -52) for x in range(-130, 70, 32))), PINE)
    body = slab(130, -54, 0, 24) | taper(48, 14, (-110, -26), (-160, -34), (-182, -70))
    body = body | pillow(100, -50, 196, -2, 20) | dots(21, (104, -62), (134, -62))
    yield solid(rounded(body, 4), LEAF, (below(-15), BUTTER))
    yield flat(dots(13, (104, -64), (134, -64)), CHINA)
    yield eye(107, -64, 7)
    yield eye(137, -64, 7)
    yield flat(line(4, (116, -30), (140, -21), (188, -24)), INK), flat(dots(3.5, (180, -40)), shade(LEAF, 2))


@drawing
def doughnut_ring():
    yield solid(slab(78, -62, -10, 26), behind(PINK)), flat(ellipse(0, -47, 50, 10), shade(CRUST, 1.8))


@drawing
def doughnut_ring_front():
    yield solid(line(44, (-58, -30), (0, -22), (58, -30)), CRUST, (above(100) - wave(-22, -90, 90, 36, 5), PINK))
    yield [flat(line(5, (x, y), (x + 8, y + 3 * (-1) ** x)), colour) for x, y,
           colour in ((-57, -38, CHINA), (-24, -33, SEA), (11, -35, BUTTER), (46, -39, CHINA))]


@drawing(variants={"red": CHERRY, "yellow": BUTTER, "green": PINE})
def diving_ring(colour):
    yield solid(ring(0, -30, 23, 14), colour, (columns(12, 0), CREAM))


@drawing(variants={"rose": ROSE, "yellow": BUTTER})
def kickboard(colour):
    yield solid(rounded((ellipse(0, -46, 40, 62) | slab(38, -40, 0)) & above(0) - ellipse(0, 4, 24, 18), 6), colour,
                (columns(20, 0), CHINA))
    yield solid(star(0, -62, 19), SEA)


@drawing(variants={"green": "#9AD66E", "violet": LILAC})
def pool_noodle(colour):
    yield solid(line(24, (-84, -14), (-30, -28), (30, -14), (84, -26)), colour), flat(ellipse(88, -27, 4, 6), shade(colour, 2))


@drawing(variants={"pirate": BUTTER, "queen": PINK, "diver": MINT}, frames=3)
def bath_duck(colour, frame):
    duck = [solid(rounded(ellipse(-2, -22, 34, 22) | polygon((-44, -46), (-14, -30), (-30, -14)) | circle(14, -52, 20), 3), colour),
            solid(ellipse(37, -48, 12, 6 + frame * 2), ORANGE), flat(leaf((6, -24), (-22, -24), 16), shade(colour, 0.7))]
    extra = {BUTTER: [solid(rounded(ellipse(14, -66, 27, 19) & above(-64), 3), NAVY), flat(circle(14, -74, 4.5), CHINA)],
             PINK: [solid(polygon((2, -68), (-1, -88), (9, -79), (14, -91), (19, -79), (29, -88), (26, -68), radius=1), GOLD)],
             MINT: [flat(line(6, (2, -44), (-8, -54), (-8, -84)), CORAL), flat(circle(20, -55, 12), CORAL),
                    flat(circle(20, -55, 8), FOAM)]}[colour]
    return scaled([duck, extra, eye(21, -55, 4.5)], 1 + (0, 0.06, 0.12)[frame], 1 - (0, 0.08, 0.16)[frame])


@drawing(frames=3)
def paddling_turtle(frame):
    yield solid(union(*(turned(leaf((x, -16), (x - 14, 0), 16), frame * 26, (x, -16)) for x in (-18, 26))), LEAF)
    yield solid(circle(42, -30, 17), LEAF)
    yield solid(rounded(ellipse(0, -14, 38, 40) & above(-12), 4), SEA, (dots(8, (-16, -28), (2, -42), (17, -27)), BUTTER))
    yield eye(47, -34, 4.5)


@drawing
def toy_submarine():
    yield solid(bent_line(7, (4, -56), (4, -76), (16, -76)) | polygon((-36, -24), (-58, -44), (-58, -4)), CORAL)
    yield solid(slab(16, -62, -36, 6) | ellipse(0, -24, 48, 24), BUTTER)
    yield flat(dots(10, (-16, -25), (14, -25)), CORAL), flat(dots(6.5, (-16, -25), (14, -25)), FOAM)


@drawing(variants={"green": LEAF, "orange": ORANGE})
def fish_squirter(colour):
    yield solid(line(17, (-8, -30), (-16, -8)), PLUM), solid(line(11, (30, -42), (50, -42)), PLUM)
    yield solid(rounded(ellipse(4, -42, 36, 21) | polygon((-22, -42), (-52, -62), (-52, -22)), 3), colour, (columns(10, -6), CREAM))
    yield eye(23, -47, 4.5)


@drawing
def elephant_can():
    yield solid(ring(-38, -38, 17, 8), behind(SKY))
    yield solid(taper(20, 12, (26, -26), (52, -34), (62, -62)), SKY)
    yield solid(slab(35, -62, 0, 18), SKY)
    yield opening(30, -60, SKY), solid(ellipse(-10, -28, 15, 18), PINK), eye(20, -34, 4.5)


@drawing
def elephant_can_liquid():
    return liquid_top(30, -60)


@drawing
def arm_bands():
    for x in (-22, 22):
        yield solid(pillow(x - 21, -48, x + 21, 0, 15, 2), ORANGE, (rows(10, -25), CREAM))


@drawing
def sun_cream():
    yield solid(slab(11, -76, -56, 4), ORANGE)
    yield solid(slab(22, -60, 0, 11), CHINA)
    yield flat(star(0, -30, 17, 9), ORANGE)
    yield flat(circle(0, -30, 10), BUTTER)


@drawing
def flip_flops():
    for x, turn in ((-17, -8), (17, 8)):
        sole = blob((0, -66), (15, -54), (12, -26), (10, -4), (-10, -4), (-12, -26), (-15, -54))
        yield moved(turned([solid(sole, SEA), flat(bent_line(5, (-11, -30), (0, -50), (11, -30)), BUTTER),
                            flat(circle(0, -50, 6), ROSE)], turn), x, 0)


@drawing
def beach_bag():
    yield solid(ring(0, -72, 26, 7), BIRCH)
    yield solid(tub(54, 44, -72, 0, 12), CHINA, (rows(12, -58, -34, -10), CORAL))
    yield solid(star(0, -36, 18), BUTTER)


@drawing(variants={"rose": ROSE, "sea": SEA})
def deckchair(colour):
    yield solid(pair(line(12, (-76, -6), (-62, -214))), OAK), solid(slab(58, -222, -70, 14), colour, (columns(23, -23, 23), CREAM))
    yield solid(line(13, (-68, -216), (68, -216)), OAK), solid(slab(74, -86, -58, 12), colour, (columns(26, -26, 26), CREAM))


@drawing
def coconut_shake():
    yield flat(bent_line(5, (6, -40), (14, -76), (28, -80)), ROSE)
    yield solid(rounded(circle(0, -30, 31) & below(-46), 3), WALNUT)
    yield flat(ellipse(0, -45, 26, 7), CHINA)
    yield solid(blossom(-22, -50, 15), PINK), flat(circle(-22, -50, 4.5), BUTTER)


@drawing
def rocket_lolly():
    yield solid(line(9, (0, -5), (0, -30)), BIRCH)
    yield solid(tub(10, 22, -88, -24, 9), BUTTER, (above(-46), ORANGE), (above(-66), CHERRY))


@drawing
def melon_lolly():
    yield solid(line(9, (0, -5), (0, -30)), BIRCH)
    yield solid(polygon((0, -92), (30, -24), (-30, -24), radius=8), CHERRY, (below(-40), CREAM), (below(-34), PINE))
    yield flat(dots(2.8, (-7, -50), (8, -52), (0, -66)), INK)


@drawing
def smiling_starfish():
    return grounded(solid(star(0, 0, 36), ORANGE), face(0, -1, 15))


@drawing
def singing_conch():
    yield solid(rounded(polygon((-46, -44), (10, -56), (38, -30), (20, 0), (-10, -6)) | dots(7, (-14, -52), (8, -58)), 4), LILAC,
                (turned(columns(5, -26, -10), 16, (0, -30)), CREAM))
    yield solid(ellipse(18, -25, 15, 22, 14), PINK)


@drawing(frames=3)
def clacking_crab(frame):
    lift = frame * 7
    yield flat(pair(line(6, (-20, -14), (-36, -12), (-40, -3)) | line(6, (-14, -10), (-24, -3))
                    | line(6, (-24, -28), (-42, -42 - lift))), behind(CHERRY))
    yield solid(pair(circle(-44, -52 - lift, 14) - polygon((-44, -52 - lift), (-56 + frame * 4, -72 - lift),
                                                           (-32 - frame * 4, -72 - lift), radius=0)), CHERRY)
    yield solid(ellipse(0, -26, 31, 21), CHERRY), face(0, -30, 19, frame > 0)


@drawing
def turret_castle():
    def turret(x, half_width, top):
        return moved(tub(half_width, half_width + 6, top, 0,
                         3) - (columns(9, -half_width * 0.4, half_width * 0.4) & above(top + 11)), x, 0)

    yield flat(line(4, (0, -116), (0, -160)), OAK)
    yield solid(polygon((2, -162), (34, -150), (2, -138), radius=2), CORAL)
    yield solid(turret(0, 30, -122), behind(SAND))
    yield solid(union(turret(-52, 24, -84), turret(52, 24, -84), slab(50, -54, 0, 3)), "#EEC474")
    yield flat(slab(14, -36, 10, 14) & above(0), shade(SAND, 2))
    yield scallop(-52, -34, 20, PINK), scallop(52, -34, 20, CHINA)


@drawing
def eel_tub():
    yield solid(ellipse(0, -62, 92, 16), light(SKY)), flat(ellipse(0, -61, 80, 10), WATER)


@drawing
def eel_tub_front():
    yield solid(tub(92, 76, -62, 0, 14) - ellipse(0, -64, 84, 11), SKY), flat(bolt(0, -28, 18), BUTTER)


@drawing
def hippo_bin():
    yield solid(pair(circle(-44, -196, 14)), behind(LILAC))
    yield solid(slab(64, -196, -90, 40), LILAC)
    yield flat(slab(48, -150, -90, 22), park.MOUTH)
    yield park.eyes(0, -172, 24, 7), flat(pair(pillow(-36, -152, -20, -134, 5)), CHINA)


@drawing
def hippo_bin_front():
    yield solid(tub(68, 56, -108, 0, 18), LILAC, (ellipse(0, -30, 38, 44), light(LILAC, 0.6)))
    yield flat(pair(pillow(-44, -120, -28, -102, 5)), CHINA)


@drawing(frames=2)
def moon_pearl(is_on):
    yield scallop(0, -2, 62, PINK)
    yield typed("Glow", flat(circle(0, -34, 25), BULB)) if is_on else solid(circle(0, -34, 25), CHINA)
    yield flat(circle(-8, -43, 6), TINTABLE), solid(rounded(ellipse(0, -16, 42, 16) & below(-16), 3), ROSE)


@drawing(frames=3)
def baby_octopus(frame):
    arms = union(*(taper(17, 9, (x * 0.5, -30), (x, -9), (x * 1.35, -12 - frame * 9 * abs(x) / 30)) for x in (-30, -11, 11, 30)))
    yield solid(rounded(arms | ellipse(0, -52, 31, 29), 2), "#F07F92")
    yield face(0, -50, 21, frame > 0)
    yield solid(dots(5, *((x, -27 - abs(x) * 0.2) for x in range(-18, 19, 9))), CHINA)
