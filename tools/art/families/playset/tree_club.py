"""What the tree house club owns, the carpenter's tools, and the squirrel's household."""

from ._vessels import front, liquid_top, opening
from ._woods import *

GOLD = "#F7C548"


@drawing
def club_spyglass():
    tubes = [solid(pillow(-44, -8, -10, 8, 4), BUTTER),
             solid(pillow(-20, -12, 14, 12, 4), SEA),
             solid(pillow(8, -16, 44, 16, 5), CORAL),
             flat(ellipse(42, 0, 5, 13), GLASS)]
    yield grounded(turned(tubes, -12))


@drawing
def club_pennant():
    yield flat(line(6, (-24, -3), (-24, -104)), WALNUT)
    yield solid(polygon((-22, -104), (52, -78), (-22, -50)), PLUM)
    yield moved(scaled(fills_of(acorn_nut(BUTTER, CREAM)), 0.5), -2, -62)


@drawing(variants={"red": CORAL, "blue": SKY}, frames=3)
def tin_can_phone(colour, frame):
    yield flat(line(3.5, (-22, -22), (-36, -30), (-40, -12), (-30, -3)), CREAM)
    yield solid(slab(24, -42, 0, 6), STEEL, (columns(26, -2), colour))
    yield flat(ellipse(22, -21, 6, 18), SLATE)
    yield [flat(line(4, (32 + 9 * wave, -34 - 3 * wave), (37 + 9 * wave, -21), (32 + 9 * wave, -8 + 3 * wave)), colour)
           for wave in range(frame)]


@drawing(variants={"rocket": (SKY, star(2, -34, 15)), "heart": (BUTTER, heart(2, -34, 16))})
def club_comic(style):
    colour, emblem = style
    yield solid(slab(26, -66, 0, 4), colour, (above(-55), CORAL))
    yield flat(emblem, CREAM if colour == SKY else ROSE)


@drawing(variants={"blue": (MINT, SEA), "pink": (PINK, ROSE), "cream": (DOUGH, OAK)})
def speckled_egg(colours):
    colour, speck = colours
    return solid(blob((0, -54), (17, -40), (21, -16), (0, 0), (-21, -16), (-17, -40)), colour,
                 (dots(3.4, (-7, -38), (9, -28), (-9, -19), (4, -12)), speck))


@drawing
def little_nest():
    yield flat(ellipse(0, -32, 56, 11), WALNUT)
    yield little_nest_front()


@drawing
def little_nest_front():
    yield solid(rounded(ellipse(0, -30, 60, 30) & below(-30), 5), CRUST)
    yield flat(line(4, (-42, -21), (-22, -16), (-2, -21)) | line(4, (6, -14), (22, -12), (38, -19)), DOUGH)


@drawing(variants={"red": (CREAM, CORAL), "blue": (BUTTER, SKY), "bare": (BIRCH, OAK)})
def nesting_box(colours):
    wall, roof = colours
    yield flat(ring(0, -90, 7, 4), COCOA)
    yield solid(polygon((-28, 0), (-33, -50), (0, -78), (33, -50), (28, 0)), wall)
    yield solid(bent_line(13, (-38, -50), (0, -79), (38, -50)), roof)
    yield flat(circle(0, -42, 12), COCOA)
    yield flat(line(5, (-9, -19), (9, -19)), roof)


@drawing
def carpenter_mallet():
    mallet = [solid(line(10, (0, 0), (0, -60)), BIRCH),
              solid(slab(25, -78, -48, 8), CORAL, (pair(right_of(17)), CREAM))]
    return grounded(turned(mallet, 18))


@drawing
def carpenter_saw():
    teeth = dots(4.5, *((x, -5 - (x + 12) * 0.08) for x in range(-12, 56, 9)))
    yield solid(polygon((-20, -40), (58, -26), (58, -10), (-20, -4)) | teeth, STEEL)
    yield solid(pillow(-52, -44, -16, 0, 12) - pillow(-42, -33, -29, -12, 6), ORANGE)


@drawing
def short_plank():
    yield solid(slab(52, -20, 0, 5), BIRCH)
    yield flat(line(3, (-36, -12), (-6, -12)) | circle(28, -11, 3), OAK)


@drawing
def carpenter_trestle():
    yield solid(pair(taper(20, 15, (112, -124), (140, -7)) | taper(20, 15, (112, -124), (86, -7))), WALNUT)
    yield solid(slab(158, -140, -112, 9), BIRCH)
    yield flat(line(5, (-90, -126), (-20, -126)), OAK)


@drawing
def carpenter_tool_box():
    yield solid(pair(polygon((38, -40), (52, -40), (46, -82), (40, -82))), behind(SEA))
    yield solid(line(9, (-44, -74), (44, -74)), BIRCH)
    yield carpenter_tool_box_front()


@drawing
def carpenter_tool_box_front():
    yield solid(slab(54, -42, 0, 6), SEA)
    yield flat(pair(circle(40, -22, 4)), CREAM)


@drawing(frames=3)
def wooden_robin(frame):
    yield solid(slab(18, -10, 0, 4), BIRCH)
    yield flat(line(5, (0, -8), (0, -20)), BIRCH)
    bird = [solid(leaf((-12, -32), (-40, -52), 16), COCOA),
            flat(polygon((18, -50), (34, -44 - 3 * frame), (18, -38), radius=1), BUTTER),
            solid(ellipse(0, -38, 23, 22), WALNUT, (circle(16, -28, 17), ORANGE)),
            flat(circle(10, -47, 3), INK)]
    yield turned(bird, -8 * frame, (0, -18))


@drawing
def seed_ball():
    yield flat(ring(0, -60, 8, 4) | line(4, (0, -52), (0, -44)), CORAL)
    yield solid(circle(0, -24, 24), SAND, (dots(3.2, *around(0, -25, 14, 7), (0, -25)), WALNUT))


@drawing
def hazelnut():
    yield solid(rounded(circle(0, -24, 23) | circle(0, -47, 4), 3), OAK)
    yield solid(union(*(leaf((0, -3), (x, y), 18) for x, y in ((-26, -22), (-9, -25), (9, -25), (26, -22)))), LEAF)
    yield shine(OAK, (-11, -34), (-5, -39), width=4)


@drawing
def whole_walnut():
    yield solid(ellipse(0, -24, 25, 24), BIRCH)
    yield flat(line(4, (0, -45), (0, -5)) | pair(line(3, (9, -36), (15, -29), (10, -21), (14, -14))), OAK)


@drawing
def conker_pony():
    yield flat(pair(line(5, (10, -26), (17, -3))) | line(5, (10, -34), (22, -54)) | line(4, (-18, -36), (-30, -46)), DOUGH)
    yield solid(ellipse(0, -32, 21, 17) | ellipse(26, -58, 15, 11) | leaf((18, -62), (14, -78), 9), "#A9553F")
    yield flat(circle(28, -61, 3), CREAM)
    yield shine(WALNUT, (-11, -37), (-4, -42), width=4)


@drawing(variants={"red": CORAL, "gold": BUTTER})
def leaf_cushion(colour):
    yield solid(puffs(0, -24, 52, 24, 15, 3), colour)
    side_veins = (bent_line(3.5, (x + 10, -34), (x, -25), (x + 10, -16)) for x in (-18, 8))
    yield flat(line(4, (-36, -25), (36, -25)) | union(*side_veins), CREAM)


@drawing(variants={"amber": AMBER, "green": LEAF})
def acorn_cup(colour):
    yield flat(ring(28, -30, 11, 7), WALNUT)
    yield solid(slab(27, -50, 0, 20), colour, (below(-20), WALNUT))
    yield solid(slab(27, -52, -30, 3), colour, rim=(-3, 0))
    yield opening(27, -52, colour)


@drawing(variants={"amber": AMBER, "green": LEAF}, name="acorn-cup-{}-front")
def acorn_cup_front(colour):
    return front(acorn_cup(colour), 27, -52)


@drawing
def acorn_cup_liquid():
    return liquid_top(27, -52)


@drawing
def elder_cordial():
    yield solid(slab(8, -86, -72, 3), OAK)
    yield solid(rounded(slab(22, -50, 0, 12) | slab(10, -74, -40, 3), 4), PINK)
    yield flat(blossom(0, -26, 13), CREAM)
    yield flat(circle(0, -26, 4), BUTTER)


@drawing
def toadstool_table():
    yield solid(tub(24, 36, -100, 0, 14), CREAM)
    yield solid(rounded(slab(122, -132, -88, 30, 1), 6), CHERRY,
                (dots(11, (-84, -106), (-28, -116), (30, -104), (84, -114)), CREAM))


@drawing
def golden_acorn():
    yield typed("Glow", scaled(fills_of(acorn_nut(LAMPLIGHT, GOLD)), 1.4), flat(star(22, -62, 9, 4), BULB))


@drawing
def walnut_cradle():
    yield solid(rounded(circle(-36, -58, 56) & left_of(-20), 5), behind(OAK))
    yield solid(ellipse(4, -45, 74, 18), PINK)
    yield walnut_cradle_front()


@drawing
def walnut_cradle_front():
    yield solid(rounded(ellipse(0, -42, 92, 42) & below(-40), 4), OAK)
    yield flat(line(5, (-58, -26), (-29, -17), (0, -26), (29, -17), (58, -26)), BIRCH)


@drawing
def squirrel_portrait():
    yield solid(ellipse(0, -36, 30, 36), GOLD)
    yield flat(ellipse(0, -37, 23, 28), MINT)
    yield flat(circle(0, -33, 15) | pair(leaf((7, -40), (13, -62), 11)), ORANGE)
    yield flat(dots(2.4, (-6, -35), (6, -35), (0, -29)), INK)
