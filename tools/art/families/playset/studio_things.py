"""What lies about in the studio, and its furniture."""

from kit import *

from ._joinery import board, legs
from ._make_believe import *


def _jar(lid, *contents):
    return [solid(slab(31, -72, 0, 14), GLASS), contents, shine(GLASS, (-23, -56), (-24, -42), width=4), solid(slab(27, -84, -68, 5), lid)]


@drawing
def jar_of_eyes():
    return _jar(SEA, eye(-12, -18, 13, (-0.3, 0)), eye(14, -21, 12, (0.1, -0.3), SEA), eye(0, -45, 14, (0.3, 0.2), WALNUT))


@drawing
def jar_of_noses():
    return _jar(CORAL, solid(ellipse(-8, -18, 18, 13), PINK), flat(dots(3.4, (-14, -18), (-2, -18)), GAPE), solid(circle(11, -39, 13), CHERRY),
                solid(taper(14, 5, (-14, -40), (-2, -62)), ORANGE))


@drawing
def jar_of_smiles():
    return _jar(PLUM, laugh(-8, -24, 15), turned(laugh(8, -54, 14), 20, (8, -54)), flat(heart(18, -22, 7), ROSE))


@drawing(frames=4)
def mood_die(frame):
    yield solid(slab(30, -60, 0, 14, 2), (BUTTER, PINK, MOSS, LILAC)[frame])
    yield face(0, -37, 0.95, ("smiling", "laughing", "amazed", "asleep")[frame])


@drawing(variants={"horned": (MOSS, 1), "eared": (ORANGE, 2), "stalked": (LILAC, 3)}, frames=3)
def clay_friend(kind, frame):
    """It is squeezed flat, frame by frame."""
    colour, eyes = kind
    top = {1: solid(pair(taper(12, 4, (15, -58), (24, -78))), CORAL), 2: solid(pair(ellipse(20, -68, 10, 18, 18)), behind(colour)),
           3: solid(union(*(line(6, (x * 0.5, -54), (x, -78)) for x in (-22, 0, 22))), behind(colour))}[eyes]
    places = {1: [(0, -44, 13)], 2: [(-11, -43, 9), (12, -43, 9)], 3: [(x, -80, 9) for x in (-22, 0, 22)]}[eyes]
    body = solid(blob((0, -66), (27, -52), (33, -16), (20, -3), (-20, -3), (-33, -16), (-27, -52)) | pair(ellipse(17, -6, 12, 6)), colour)
    mouth = laugh(0, -27, 11) if frame else smile(0, -26, 9)
    return scaled([top, body, [eye(*place) for place in places], mouth], 1 + 0.12 * frame, 1 - 0.12 * frame)


@drawing(frames=3)
def jointed_doll(pose):
    arms = ((((-24, -66), (-18, -50)), ((26, -92), (30, -112))), (((-26, -92), (-36, -108)), ((26, -92), (36, -108))),
            (((-28, -82), (-46, -82)), ((24, -68), (12, -56))))[pose]
    leg = (((10, -30), (10, -12)), ((22, -32), (30, -18)), ((26, -50), (46, -54)))[pose]
    limbs = [((0, -80), *arm) for arm in arms] + [((4, -50), *leg), ((-5, -50), (-8, -30), (-8, -12))]
    yield solid(slab(26, -10, 0, 5), WALNUT), solid(union(*(bent_line(9, *limb) for limb in limbs)), OAK, rim=(-1, -2))
    yield flat(dots(5.5, *(limb[1] for limb in limbs)), BIRCH), solid(taper(24, 17, (0, -76), (0, -54)), BIRCH)
    yield solid(circle(0, -103, 16), BIRCH), face(1, -105, 0.5)


@drawing(variants={f"{person}-{name}": (person, part) for person in ("robot", "monster") for part, name in enumerate(("head", "body", "legs"))})
def people_block(which):
    yield solid(slab(38, -62, 0, 8), BUTTER if which[0] == "robot" else PLUM)
    yield moved(scaled(part_of(*which), 0.4, 0.46), 0, -4)


@drawing(variants={"milk": SKINS[0], "honey": SKINS[1], "cocoa": SKINS[3], "moss": MOSS})
def pot_of_complexion(colour):
    drips = rows(14, -46) | line(9, (-14, -46), (-14, -33)) | line(8, (16, -46), (16, -37))
    yield solid(tub(29, 25, -50, radius=6), SKY, (drips, colour)), solid(circle(0, -20, 14), colour), face(0, -23, 0.45)


@drawing
def smiling_spanner():
    jaw = circle(30, -20, 20) - turned(pillow(30, -28, 60, -12, 3), -20, (30, -20))
    yield solid(rounded(line(16, (-36, -10), (22, -18)) | jaw, 2), BRASS), solid(line(19, (-36, -10), (-10, -13)), CORAL)


@drawing
def beaked_oil_can():
    yield solid(ring(-26, -28, 13, 6), SLATE), solid(taper(11, 5, (14, -30), (34, -48), (52, -50)), BUTTER)
    yield solid(ellipse(0, -8, 28, 44) & above(0), CHERRY), eye(8, -32, 8), solid(slab(8, -60, -48, 3), BUTTER)


@drawing
def daisy_hand_mirror():
    yield solid(taper(11, 15, (0, -40), (0, -8)), LEAF), solid(blossom(0, -66, 34, 9), ROSE)
    yield flat(circle(0, -67, 20), GLASS), flat(line(4, (-11, -68), (-3, -78)), CHINA)


@drawing
def bunny_powder_puff():
    yield solid(pair(ellipse(10, -54, 7, 16, 12)), PINK), solid(blossom(0, -27, 27, 9), light(PINK)), face(0, -29, 0.7, "asleep")


@drawing(variants={"pink": (PINK, "laughing"), "mint": (MOSS, "smiling"), "lemon": (BUTTER, "amazed")})
def face_biscuit(look):
    yield solid(blossom(0, -28, 28, 11), CRUST), flat(circle(0, -29, 21), look[0]), face(0, -32, 0.68, look[1])


@drawing
def welcome_cake():
    icing = above(-52) | dots(10, *((x, -52) for x in range(-45, 46, 18)))
    yield solid(slab(5, -102, -64, 3), SKY), typed("Glow", flat(leaf((0, -102), (0, -124), 14), LAMPLIGHT))
    yield solid(slab(50, -70, 0, 12), BUTTER, (icing, ROSE)), face(0, -29, 1, "laughing")


@drawing(variants={"merry": (ORANGE, "laughing"), "sleepy": (LILAC, "asleep")})
def mood_cushion(look):
    yield solid(dots(7, *((x, y) for x in (-36, 36) for y in (-62, -7))), BUTTER), solid(slab(38, -66, -2, 14, 4), look[0]), face(0, -40, 1.15, look[1])


def _pencil(start, tip, width, colour):
    """Level, from x `start` to x `tip`."""
    cone = tip - (width * 1.3 if tip > start else -width * 1.3)
    point = polygon((cone, -width / 2), (tip, 0), (cone, width / 2), radius=1.5)
    shaft = pillow(min(start, cone), -width / 2, max(start, cone), width / 2, 3, 0)
    return [solid(point, DOUGH, (circle(tip, 0, width * 0.55), colour), rim=(0, -3)),
            solid(shaft, colour, (columns(44, start), STEEL), (columns(26, start), PINK), rim=(0, -width / 4))]


@drawing(variants={"coral": CORAL, "sea": SEA, "butter": BUTTER})
def pencil_shelf(colour):
    yield solid(pair(polygon((90, -10), (124, -10), (107, 26), radius=5)), WALNUT), moved(_pencil(-170, 190, 28, colour), 0, -14)


@drawing
def pencil_bench():
    yield solid(slab(128, -56, -42, 5), behind(BIRCH))
    for x, colour in ((-132, CORAL), (132, SEA)):
        yield moved(turned(_pencil(-160, 2, 30, colour), 90), x, 0)
    yield board(170, -172, BIRCH, 26), flat(line(9, (-70, -170), (-70, -146)) | line(12, (-96, -166), (-52, -166)), LILAC)


@drawing
def mitten_chair():
    fingers = union(*(line(33, (x * 0.62, -120), (x, top)) for x, top in ((-72, -200), (-26, -232), (24, -236), (72, -208))))
    yield solid(tub(34, 48, -60, radius=8), SEA, (rows(10, -30), CREAM)), solid(rounded(fingers | slab(64, -160, -70, 20), 2), BUTTER)
    yield solid(slab(72, -96, -48, 24, 2) | taper(40, 30, (-56, -76), (-88, -112)), light(BUTTER, 0.3))


@drawing
def monster_sofa():
    yield legs(150, -40, PLUM, 26), solid(pair(taper(40, 10, (120, -196), (150, -232), (142, -268))), BUTTER)
    yield solid(slab(176, -216, -60, 70, 4), CORAL, rim=(-7, -9)), eye(-34, -196, 30, (0.15, 0.3)), eye(34, -196, 30, (-0.15, 0.3))
    yield laugh(0, -152, 34), flat(dots(8, (-15, -150), (15, -150)) & below(-152), CHINA), flat(pair(ellipse(84, -156, 20, 12)), PINK)
    yield solid(slab(184, -100, -26, 26, 2), light(CORAL, 0.2)), monster_sofa_front()


@drawing
def monster_sofa_front():
    yield solid(pair(pillow(164, -140, 218, -22, 26, 2)), CORAL), flat(pair(dots(7, (176, -30), (191, -27), (206, -30))), CREAM)


@drawing
def bow_dressing_table():
    skirt = tub(128, 142, -128, -14, 4) | dots(16, *((x, -16) for x in range(-126, 127, 28)))
    yield solid(skirt, LILAC, (columns(5, *range(-112, 113, 28)), shade(LILAC, 0.6))), board(146, -144, CREAM, 24)
    yield solid(pair(polygon((0, -108), (40, -130), (40, -86), radius=7)) | circle(0, -108, 11), ROSE)


@drawing
def party_table():
    cloth = slab(150, -146, -96, 10) | dots(19, *((x, -98) for x in range(-128, 129, 32)))
    yield legs(108, -110, OAK, 24), solid(cloth, MINT, (dots(7, *((x, -112) for x in range(-128, 129, 64))), CREAM))


@drawing
def gobbling_bin():
    yield solid(pair(line(9, (22, -90), (28, -120))), behind(PLUM)), eye(-28, -124, 15, (0.2, 0.3)), eye(28, -124, 15, (-0.2, 0.3))
    yield solid(ellipse(0, -92, 58, 26), PLUM), flat(ellipse(0, -90, 48, 17), GAPE), flat(dots(7, (-18, -103), (0, -105), (18, -103)) & ellipse(0, -90, 48, 17), CHINA)
    yield gobbling_bin_front()


@drawing
def gobbling_bin_front():
    yield solid(tub(58, 44, -92, -6, 12) - ellipse(0, -94, 50, 17), PLUM, (dots(8, (-26, -52), (22, -32), (30, -60)), LILAC))
    yield solid(pair(ellipse(28, -8, 20, 8)), BUTTER)
