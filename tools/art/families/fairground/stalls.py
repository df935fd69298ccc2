"""The claw machine, the wheel of fortune, the sweet stall and the balloon cart."""

from kit import *

from ._fair import *

CASE = LILAC


@drawing
def claw_machine():
    yield ground_shadow(420)
    yield solid(taper(26, 22, (-190, -50), (-262, -58), (-284, -110)), behind(CASE))
    yield solid(union(*(line(42, (-284, -130), polar(-284, -130, 70, angle)) for angle in range(-60, 61, 30))), light(PINK, 0.4))
    yield solid(rounded(ellipse(-284, -136, 80, 40) & below(-136), 6), ROSE)
    yield typed("Glow", flat(slab(186, -610, -200, 10), "#D5EEF0"))
    weed = union(*(taper(20, 8, (x, -210), (x + 14, -270), (x - 10, -320), (x + 6, top)) for x, top in ((-130, -390), (-92, -350), (136, -380))))
    yield typed("Glow", flat(weed, "#B2DDCB"), flat(union(ring(90, -450, 14, 5), ring(120, -500, 9, 4), ring(-110, -490, 11, 4)), CHINA))


@drawing
def claw_crab():
    """It sits on the machine's roof."""
    for side in (-1, 1):
        yield solid(taper(20, 20, (side * 90, -690), (side * 150, -700), (side * 168, -736)), behind(CORAL))
        yield solid(rounded(circle(side * 170, -762, 38) - polygon((side * 170, -758), (side * 150, -810), (side * 196, -810), radius=0), 4), CORAL)
        yield flat(line(13, (side * 36, -730), (side * 40, -768)), CORAL), flat(circle(side * 40, -780, 22), CHINA), eye(side * 40 + 3, -777, 1.9)
    yield solid(ellipse(0, -686, 112, 68), CORAL), flat(line(6, (-22, -712), (0, -698), (22, -712)), INK), flat(pair(ellipse(58, -708, 15, 9)), PINK)


@drawing
def claw_machine_front():
    yield flat(line(14, (-150, -500), (-100, -560)) | line(7, (-150, -462), (-70, -558)), CHINA, 0.55)
    yield solid(pillow(172, -610, 196, -210, 6), BUTTER)
    # Above this short post the left side is open, so that the claw can swing out.
    yield solid(pillow(-196, -330, -172, -210, 6), BUTTER)
    yield solid(slab(208, -668, -594, 26, 2), CASE), bulbs(row(-172, 172, -634, 9), 9)
    yield solid(pair(pillow(130, -20, 180, 0, 7)), shade(CASE))
    yield solid(slab(202, -226, -12, 22, 2), CASE), solid(slab(210, -234, -208, 11), BUTTER)
    yield solid(slab(180, -184, -62, 40), CREAM, rim=(2, 5)), bulbs(row(-150, 150, -40, 7), 6)


@drawing
def claw_cable():
    yield flat(columns(9, 0) & below(0) & above(90), SLATE)


@drawing
def claw_arm():
    yield solid(line(18, (0, 0), (0, 76)), STEEL), solid(circle(0, 0, 19), SEA), flat(circle(0, -1, 7), CREAM)


@drawing(variants={"left": -1, "right": 1})
def claw_jaw(side):
    yield solid(taper(20, 10, (side * 6, 4), (side * 40, 30), (side * 38, 68), (side * 14, 88)), CORAL)


@drawing
def claw_knuckle():
    yield solid(ellipse(0, 0, 28, 22), GOLD), small_face(1, -4, 0.75)


ARROW = polygon((-14, -24), (26, 0), (-14, 24), radius=4)


@drawing(frames=2, variants={"left": (SEA, mirrored(ARROW), 44), "right": (SEA, ARROW, 44),
                             "grab": (CHERRY, line(10, (-10, 24), (-22, 4), (0, -12), (22, 4), (10, 24)) | line(10, (0, -12), (0, -28)), 50)})
def claw_button(look, frame):
    colour, sign, radius = look
    y = 3 if frame else -4
    yield flat(circle(0, 4, radius), shade(colour, 1.4))
    yield typed("Glow", flat(circle(0, y, radius), light(colour, 0.3) if frame else colour), flat(moved(sign, 0, y), CREAM))


@drawing
def prize_rack():
    yield ground_shadow(350)
    yield solid(pair(line(22, (110, -430), (0, -608))), GOLD)
    yield solid(slab(168, -446, 0, 20, 2), SEA)
    yield flat(slab(150, -424, -30, 10), "#FBE6D0"), flat(slab(150, -424, -30, 10) & columns(30, *range(-120, 121, 60)), "#F7D6C0")
    for y in (-301, -166, -31):
        yield solid(slab(160, y, y + 15, 6), BUTTER)


@drawing
def fortune_wheel():
    yield flat(circle(0, 0, 166), GOLD)
    signs = (star(0, -104, 23), heart(0, -104, 23), blossom(0, -104, 24), circle(0, -104, 22) - circle(12, -111, 18))
    for index, colour in enumerate((CORAL, SEA, ORANGE, PLUM, ROSE, LEAF, LILAC, SKY)):
        wedge = polygon((0, 0), polar(0, 0, 200, -22.5), polar(0, 0, 200, 22.5), radius=0) & circle(0, 0, 144)
        yield turned([flat(wedge, colour), flat(signs[index % 4], CREAM)], 45 * index)
    yield bulbs(around(0, 0, 155, 16, 22.5), 6.5)


@drawing
def fortune_pointer():
    yield solid(circle(0, 0, 44), CREAM), small_face(1, -5, 1.25)
    yield solid((circle(0, -186, 24) | circle(0, -136, 4)).convex_hull, CHERRY), flat(circle(0, -187, 8), CREAM)


@drawing
def sweet_stall_back():
    wall = slab(252, -560, -150, 6)
    yield solid(wall, "#FCE4E2", (union(*(circle(x + (y // 70 % 2) * 35, y, 9) for x in range(-245, 260, 70) for y in range(-490, -160, 70))), "#F7CDD2"))


@drawing
def sweet_cloud():
    """Candy floss, on the stall's roof."""
    yield solid(dots(44, (-56, -722), (56, -722), (-26, -760), (30, -758), (0, -714)), "#F9B4CE"), small_face(2, -736, 1.7)


@drawing
def sweet_stall():
    yield candy_pole(-256, -560, -160, MINT), candy_pole(256, -560, -160, MINT)
    yield flat(union(*(line(5, (x, -540), (x, -502)) | circle(x, -500, 6) for x in (-198, -112, 189))), GOLD)
    yield solid(polygon((-30, -700), (30, -700), (0, -630)), CREAM)
    yield awning(284, -660, -572, ROSE), solid(slab(236, -674, -650, 11), MINT), bulbs(row(-210, 210, -663, 9), 7)
    yield solid(slab(258, -160, 0, 14), MINT, (columns(28, *range(-224, 225, 64)), light(MINT, 0.4)))
    icing = slab(262, -162, -128, 4) | union(*(line(34, (x, -140), (x, -126 + (x * 7) % 30)) for x in range(-244, 245, 44)))
    yield solid(rounded(icing, 5), PINK), solid(slab(276, -171, -151, 9), CREAM)


@drawing(frames=12)
def floss_machine(frame):
    """A sheep in a tub, whose fleece grows as it spins."""
    size = 30 + 2.6 * frame
    y = -72 - size * 0.5
    yield solid(dots(size * 0.45, *around(0, y, size * 0.8, 8, frame * 17)) | circle(0, y, size), "#F9B4CE")
    x = (0, 16, 0, -16)[frame % 4]
    yield solid(ellipse(x, y, 23, 20) | moved(pair(ellipse(28, -6, 12, 6, 20)), x, y), CREAM), small_face(x + 1, y - 3, 0.7, singing=frame > 6)
    yield solid(slab(42, -30, 0, 8), PLUM), solid(tub(68, 52, -68, -22, 12), LILAC), solid(slab(72, -74, -60, 7), CREAM)
    yield flat(circle(0, -42, 11), BUTTER if frame % 2 else CHERRY)


@drawing
def balloon_cart():
    yield ground_shadow(230)
    hooks = ((0, -477), (-50, -396), (50, -396), (-45, -261), (45, -261))
    yield flat(union(*(line(7, (0, y + 26), (x * 0.7, y + 18), (x, y)) for x, y in hooks[1:])), GOLD)
    yield candy_pole(0, -477, -130, SKY, 8), flat(dots(8, *hooks), GOLD)
    yield solid(line(13, (-84, -50), (-92, -4)), shade(OAK))
    yield solid(tub(116, 102, -134, -40, 14), BUTTER, (union(*(star(x, -86, 17) for x in (-72, -20))), CORAL))
    yield solid(slab(126, -144, -126, 8), CORAL)
    yield flat(union(*(line(6, (56, -46), tip) for tip in around(56, -46, 40, 8))), CREAM), solid(ring(56, -46, 41, 11), SEA), flat(circle(56, -46, 10), SEA)
