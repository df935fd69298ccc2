"""What lies about in the school."""

from ..school._parts import *
from ._vessels import glass, liquid_body


def _frame(colour):
    return [flat(bent_line(3.5, (-30, -122), (0, -146), (30, -122)), WALNUT), solid(slab(84, -126, 0, 8), colour),
            flat(slab(72, -114, -14, 2, 0), shade(colour, 1.3)),
            flat(dots(3.2, *((x, y) for x in (-78, 78) for y in (-120, -9))), CREAM)]


@drawing
def art_frame():
    """Its window is 1.56 by 1.08, around the height 0.71."""
    return _frame(BUTTER)


@drawing
def picture_nail():
    return [flat(circle(1, -8, 8), INK, 0.16), solid(circle(0, -11, 8), CORAL)]


@drawing
def rainbow_painting():
    paper = slab(70, -112, -15, 2, 0)
    bows = [flat(ring(0, -26, 58 - 11 * index, 10) & above(-30), colour)
            for index, colour in enumerate((CORAL, BUTTER, LEAF, SKY))]
    return [_frame(PLUM), flat(paper, CHINA),
            clipped(paper, bows, flat(dots(12, (-52, -30), (-34, -28), (36, -28), (54, -31)), GLASS))]


@drawing
def whale_sponge():
    body = rounded(pillow(-44, -58, 36, 0, 24, 2) | taper(26, 10, (24, -16), (48, -24), (52, -44))
                   | dots(10, (43, -52), (61, -50)), 3)
    return [solid(body, MINT, (dots(4.5, (14, -44), (24, -30), (6, -14)), SEA)), mood(-16, -36, 0.5)]


@drawing(variants={"red": CORAL, "blue": SKY, "yellow": BUTTER})
def paint_tube(colour):
    yield solid(slab(10, -14, 0, 3), colour), solid(tub(21, 14, -66, -11, 5), CHINA, (rows(26, -36), colour))
    yield flat(slab(22, -70, -62, 3), STEEL), flat(splat(0, -37, 8), CHINA)


@drawing(variants={"green": LEAF, "pink": ROSE})
def paintbrush(colour):
    yield solid(taper(7, 11, (0, -4), (0, -58)), CORAL if colour == LEAF else PLUM, rim=(-2, 0))
    yield solid(blob((0, -62), (10, -76), (6, -90), (-2, -104), (-10, -80)), DOUGH, (above(-80), colour))
    yield solid(slab(8, -68, -54, 3), STEEL)


@drawing
def craft_scissors():
    yield solid(taper(12, 4, (-6, -28), (14, -72)), behind(STEEL)), solid(taper(12, 4, (6, -28), (-14, -72)), STEEL)
    yield solid(pair(ring(15, -15, 11, 8)), ORANGE, rim=(-1, -2)), flat(circle(0, -41, 3), SLATE)


@drawing
def glue_bottle():
    yield solid(tub(4, 10, -72, -46, 3), ORANGE), solid(slab(19, -50, 0, 10), CHINA, (rows(22, -24), LILAC))
    yield flat((circle(0, -21, 5.5) | circle(0, -31, 1)).convex_hull, CHINA)


@drawing
def clay_hedgehog():
    spines = union(*(line(9, (-4, -14), polar(-4, -14, 32, angle)) for angle in range(-95, 45, 23)))
    yield solid(rounded(spines & above(0), 2), WALNUT)
    yield solid(rounded(ellipse(0, -12, 28, 20) & above(0) | leaf((10, -14), (42, -10), 20), 2), CRUST)
    yield flat(dots(3.4, (21, -18), (41, -11)), INK)


@drawing(variants={"green": LEAF, "pink": ROSE})
def paint_dabber(colour):
    """A round sponge on a wooden knob, soaked in paint."""
    yield solid(taper(9, 7, (0, -28), (0, -58)) | circle(0, -66, 13), OAK)
    yield solid(rounded(slab(27, -38, 0, 9) | dots(8, (-20, -6), (0, -4), (20, -6)), 2), SAND, (below(-24), colour))
    yield flat(union(ellipse(-14, -31, 3.5, 2.5), ellipse(9, -32, 4, 2.8)), shade(SAND)), flat(ellipse(-6, -13, 4, 3), light(colour, 0.4))


@drawing
def board_duster():
    return [solid(slab(37, -18, 0, 5), SLATE), solid(slab(40, -44, -14, 11), AMBER), mood(0, -33, 0.42)]


@drawing(frames=2)
def slide_clicker(is_pressed):
    yield solid(line(5, (8, -52), (12, -70)), STEEL), flat(circle(12, -72, 6), LAMPLIGHT if is_pressed else CORAL)
    yield solid(slab(21, -56, 0, 11), PLUM), flat(circle(0, -32, 14), LAMPLIGHT if is_pressed else BUTTER)
    yield flat(polygon((-5, -41), (9, -32), (-5, -23), radius=1.5), PLUM)


@drawing(variants={"red": CORAL, "blue": SKY})
def fat_pencil(colour):
    return upright_pencil(0, 9, -80, 0, colour)


@drawing
def school_ruler():
    return [solid(slab(50, -24, 0, 4), BUTTER),
            flat(union(*(line(3, (x, -22), (x, -16 + 4 * (x % 24 == 0))) for x in range(-36, 40, 12))), WALNUT)]


@drawing(frames=3)
def counting_frame(frame):
    yield flat(rows(3, -62, -44, -26) & slab(40, -80, 0), SLATE)
    yield solid(slab(47, -80, -6, 8) - slab(39, -73, -15, 3), OAK, rim=(-1, -2))
    yield solid(pair(pillow(28, -10, 50, 0, 4)), WALNUT)
    for row, colour in enumerate((CORAL, LEAF, SKY)):
        moved_over = (row + frame) % 3 + 1
        yield solid(union(*(ellipse(-32 + 12 * bead + (28 if bead >= moved_over else 0), -62 + 18 * row, 6, 8)
                            for bead in range(4))), colour, rim=(0, -2))


@drawing(variants={"coral": CORAL, "sky": SKY})
def satchel(colour):
    yield flat(ring(0, -72, 17, 7) & above(-66), WALNUT), solid(slab(42, -70, 0, 14), colour)
    yield solid(rounded(slab(44, -100, -32, 16) & below(-72), 4), light(colour, 0.25))
    yield solid(pair(pillow(16, -44, 29, -22, 4)), BUTTER)


@drawing
def paper_plane():
    yield flat(polygon((46, -36), (-26, 0), (-20, -22), radius=2), shade(PINK))
    yield flat(polygon((48, -37), (-44, -46), (-24, -22), radius=2), PINK)
    yield flat(polygon((48, -37), (-20, -19), (-6, -4), radius=2), light(PINK))


@drawing(variants={"green": (LEAF, 1), "lilac": (LILAC, 2)})
def exercise_book(look):
    colour, number = look
    yield solid(slab(26, -66, 0, 5), colour, (left_of(-18), shade(colour))), flat(pillow(-11, -54, 19, -22, 5), CREAM)
    yield flat(digit(number, 4, -38, 0.55, 7), PLUM)


@drawing
def pointing_stick():
    hand = pillow(-10, -124, 13, -102, 8) | line(8, (-5, -120), (-5, -142)) | line(7, (-8, -110), (-16, -118))
    return [solid(line(7, (0, -4), (0, -100)), WALNUT, rim=(-2, 0)), solid(rounded(hand, 1), BUTTER),
            solid(slab(11, -105, -97, 3), CORAL)]


@drawing(frames=6)
def spinning_globe(frame):
    lands = (blob((-26, -96), (-4, -102), (0, -84), (-12, -72), (-6, -50), (-20, -58), (-28, -78))
             | blob((16, -92), (42, -98), (52, -78), (34, -70), (26, -46), (14, -68)) | ellipse(68, -56, 11, 8))
    yield solid(slab(26, -12, 0, 6) | slab(5, -30, -6, 2), WALNUT)
    yield solid(ring(0, -74, 47, 7) & turned(right_of(-4), 20, (0, -74)), BUTTER, rim=(-1, -2))
    yield solid(circle(0, -74, 39), SKY, (union(*(moved(lands, frame * 20 + shift, 0) for shift in (-120, 0))), LEAF))


@drawing
def descant_recorder():
    yield solid(tub(6, 8, -84, -8, 3) | slab(11, -12, 0, 4) | slab(9, -74, -60, 4), DOUGH)
    yield flat(dots(2.6, (0, -48), (0, -37), (0, -26)), WALNUT)


@drawing(frames=4)
def model_volcano(frame):
    """Asleep, smoking, brimming, erupting. Its crater is at 1.25."""
    cone = rounded(blob((-26, -112), (26, -112), (44, -62), (76, -12), (0, -2), (-76, -12), (-44, -62)) & below(-112), 5)
    runs = union(*(line(13, (x * 0.6, -110), (x, -110 + length * frame / 3))
                   for x, length in ((-32, 44), (-6, 20), (20, 30), (40, 62))))
    yield solid(cone, WALNUT), flat(ellipse(0, -110, 24, 6), shade(WALNUT, 2))
    yield mood(0, -54, 0.72, ("asleep", "awake", "awake", "happy")[frame], ("smile", "smile", "round", "open")[frame],
               cheeks=CORAL)
    if frame > 1:
        yield typed("Glow", solid(rounded(runs | ellipse(0, -112, 29, 5 * frame - 2), 2), ORANGE, (above(-113), BUTTER)))
    yield solid(slab(84, -16, 0, 8), LEAF)


_FLASK = rounded(circle(0, -34, 36) & above(0) | slab(14, -92, -50, 2, 0), 4)
_BEAKER = tub(27, 25, -62, 0, 8)


@drawing
def boiling_flask():
    return glass(_FLASK, -92, 16)


@drawing
def boiling_flask_liquid():
    return liquid_body(_FLASK.buffer(-4) & below(-48), -48, 28, (-22, -36), (-20, -22))


@drawing
def lab_beaker():
    return [glass(_BEAKER, -62, 28), flat(rows(3, -46, -34, -22) & columns(10, 16), SKY)]


@drawing
def lab_beaker_liquid():
    return liquid_body(_BEAKER.buffer(-4) & below(-44), -44, 22, (-14, -34), (-14, -16))


@drawing
def horseshoe_magnet():
    shoe = ring(0, -30, 21, 18) & above(-30) | pair(pillow(12, -32, 30, 0, 2, 0))
    return solid(shoe, CHERRY, (below(-15), STEEL), rim=(-2, -3))


@drawing
def school_crystal():
    def spike(length, width, angle, colour):
        shape = polygon((0, -length), (width, 14 - length), (width * 0.7, -4), (-width * 0.7, -4), (-width, 14 - length),
                        radius=2)
        return turned([flat(shape, colour), flat(shape & right_of(2), shade(colour, 0.6))], angle, (0, -4))

    return [spike(46, 10, -34, PINK), spike(48, 10, 32, PINK), spike(64, 13, 0, LILAC), solid(slab(24, -13, 0, 6), SLATE)]


@drawing
def ammonite():
    whorl = line(3.5, *(polar(0, -27, 2 + step * 1.5, step * 50) for step in range(14)))
    return [solid(circle(0, -27, 27) | pillow(0, -22, 33, 0, 6), SAND), flat(whorl, OAK)]


@drawing
def pet_rock():
    yield solid(blob((-30, -6), (-24, -36), (6, -46), (30, -26), (26, -2), (0, 0)), STEEL)
    yield flat(dots(9, (-9, -28), (12, -29)), CHINA)
    yield flat(dots(4.5, (-7, -25), (10, -31)) | line(3, (-4, -14), (2, -11), (8, -14)), INK)


@drawing
def molecule():
    yield flat(bent_line(6, (-22, -13), (0, -40), (24, -13)) | line(6, (0, -40), (14, -62)), STEEL)
    yield solid(circle(0, -40, 16), CORAL), solid(dots(13, (-22, -13), (24, -13)), SKY), solid(circle(15, -64, 10), BUTTER)


@drawing(frames=4)
def moon_rocket(frame):
    """It hovers on its flame in the frames after 0."""
    hull = rounded(ellipse(0, -92, 36, 92) & above(-26), 5)
    ship = [solid(tub(14, 20, -32, -14, 3), SLATE), solid(pair(blob((24, -78), (48, -46), (48, -2), (36, -18), (20, -34))), PLUM),
            solid(hull, BUTTER, (above(-142), CORAL), (rows(10, -44), CORAL)), solid(circle(0, -104, 22), CREAM),
            flat(circle(0, -105, 16), DUSK), flat(circle(0, -99, 12) & circle(0, -105, 16), LEAF),
            flat(dots(2.4, (-4, -103), (5, -103)), INK),
            flat(star(0, -66, 10), CREAM)]
    lift = (0, 40, 46, 43)[frame]
    if frame:
        flame = (circle(0, -14 - lift, 15) | circle(0, -4 - 5 * (frame % 2), 3)).convex_hull
        yield typed("Glow", flat(flame, ORANGE), flat(scaled(flame, 0.55, about=(0, -20 - lift)), BULB))
    yield moved(ship, 0, -lift)


@drawing(variants={"mint": MINT, "amber": AMBER})
def lunch_tray(colour):
    return [solid(tub(72, 62, -16, 0, 5), colour), flat(slab(74, -18, -11, 3), light(colour))]


@drawing
def heap_of_peas():
    peas = [(x, -24) for x in (-21, -7, 7, 21)] + [(x, -35) for x in (-14, 0, 14)] + [(-7, -46), (7, -46)]
    return [[solid(circle(x, y, 8), LEAF, rim=(-1, -3)) for x, y in reversed(peas)],
            solid(tub(35, 22, -22, 0, 6), CHINA, (rows(4, -14), SKY))]


@drawing
def fish_fingers():
    sticks = ((-36, -18, 30), (-28, -34, 38))
    return [[solid(pillow(left, top, right, top + 18, 6), AMBER,
                   (dots(2, (left + 14, top + 7), (left + 34, top + 6), (left + 52, top + 8)), CRUST))
             for left, top, right in sticks], solid(rounded(circle(0, -34, 14) & above(-34), 2), BUTTER)]


@drawing
def pink_custard():
    swirl = rounded(ellipse(0, -28, 26, 12) | ellipse(0, -40, 17, 10) | circle(2, -50, 7), 2)
    return [solid(swirl, PINK), solid(tub(32, 20, -26, 0, 8), SKY, (dots(3, (-14, -15), (0, -13), (14, -15)), CREAM))]


@drawing
def lunch_box():
    yield flat(slab(18, -68, -46, 8) - slab(11, -62, -40, 4), CORAL), solid(slab(40, -52, 0, 11), SKY, (rows(4, -38), shade(SKY)))
    yield small_apple(0, -17, 11)


@drawing
def canteen_mop():
    strands = union(*(line(10, (x * 0.4, -40), (x * 0.85, -24), (x, -5)) for x in range(-36, 37, 12)))
    return [solid(line(8, (0, -40), (0, -210)), SEA, rim=(-2, 0)), solid(strands, CREAM), solid(slab(19, -52, -36, 6), CORAL)]


@drawing
def skipping_rope():
    yield flat(line(5, (-30, -30), (-34, -58), (0, -70), (22, -50), (0, -36), (-12, -54), (14, -68), (36, -54), (30, -30)), ROSE)
    yield solid(pair(taper(11, 15, (30, -32), (30, -8))), SEA)


@drawing
def sports_whistle():
    yield flat(ring(-24, -38, 11, 4), SKY), solid(rounded(circle(-4, -19, 19) | pillow(-4, -38, 34, -23, 3), 2), ORANGE)
    yield flat(circle(-4, -19, 7), CREAM), flat(pillow(6, -39, 14, -32, 2), INK)


@drawing
def sports_medal():
    return [flat(bent_line(8, (0, -30), (-15, -70), (0, -78), (15, -70), (0, -30)), CORAL), solid(circle(0, -21, 21), BUTTER),
            flat(digit(1, 0, -22, 0.6, 7), WALNUT)]


@drawing
def basketball():
    seams = line(3, (0, -64), (0, 0)) | line(3, (-32, -32), (32, -32)) | pair(line(3, (24, -56), (13, -32), (24, -8)))
    return solid(circle(0, -32, 32), ORANGE, (seams, WALNUT))
