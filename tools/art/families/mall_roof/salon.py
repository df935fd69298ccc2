"""The mermaid's salon: a jellyfish that cuts hair, a whale that washes it, and a mirror in a clam."""

from kit import *

from ..playset.people import beards, hair
from ..playset.people._head import HEAD
from ._parts import *

RIM = -194  # The dome's lower edge. Its pivot lies far below, where the machine expects it.


@drawing
def haircut_machine():
    """The pole with its chair, and to the left the tower of the wheel."""
    yield ground_shadow(250), moved(ground_shadow(190), -288, 0)
    yield solid(line(22, (-220, -120), (-160, -70), (-100, -52), (-40, -50)), behind(LILAC))
    stripes = union(*(turned(rows(24, y), -28, (0, y)) for y in range(-760, -200, 64)))
    yield solid(slab(25, -700, -150, 6, 0), CREAM, (stripes, CORAL), rim=(-8, 0))
    yield solid(slab(40, -722, -688, 12), GOLD)
    yield scallop(0, -104, 178, PINK, spread=128)
    yield solid(tub(50, 92, -80, 0, 16), SEA, (rows(12, -24), AQUA))
    yield solid(slab(108, -112, -66, 23, 2), ROSE)
    yield pearl(-104, -126, 22), pearl(104, -126, 22)
    yield moved(_tower(), -288, 0)


def _tower():
    yield solid(slab(88, -40, 0, 16), PLUM)
    body = rounded(slab(76, -630, -26, 70, 2) | circle(0, -324, 108), 30)
    yield solid(body, SEA, rim=(-8, -8))
    yield flat(dots(7, (-56, -118), (58, -524), (-56, -530)) | dots(5, (60, -124), (-64, -100), (62, -545)), AQUA)
    for y in (-190, -458):
        yield flat(circle(0, y, 60), AQUA), flat(circle(0, y, 53), "#D9F1EC")
    yield solid(circle(0, -324, 92), GOLD), flat(circle(0, -324, 78), CHINA)
    yield flat(dots(4, *around(0, -324, 85, 12)), CREAM)
    yield solid(polygon((86, -350), (128, -324), (86, -298), radius=7), GOLD)
    yield solid(turned(star(0, -660, 46), 12, (0, -660)), ORANGE), face(0, -660, 0.36)


@drawing(variants={"up": -1, "down": 1}, frames=2)
def wheel_button(way, pressed):
    return cushion(43, BUTTER, pressed, flat(polygon((-25, -12 * way), (25, -12 * way), (0, 24 * way), radius=6), PLUM))


@drawing(frames=2)
def dome(works):
    bell = rounded(ellipse(0, RIM - 30, 146, 168) & above(RIM - 14), 18)
    spots = ellipse(-72, RIM - 132, 20, 14, -40) | ellipse(58, RIM - 158, 15, 10, 25) | ellipse(104, RIM - 106, 11, 8, 55)
    yield solid(bell, LILAC, (spots, "#CDB6E4"), rim=(-8, -6))
    yield shine(LILAC, (-40, RIM - 168), (-20, RIM - 178), (4, RIM - 180), width=9)
    yield face(4, RIM - 88, 1.15, "happy" if works else "smile")
    yield solid(dots(22, *((x, RIM - 18) for x in range(-136, 137, 34))) | slab(150, RIM - 40, RIM - 16, 10, 0), ROSE)
    for index, x in enumerate(range(-136, 137, 34)):
        lamp = circle(x, RIM - 20, 8)
        yield glowing(flat(lamp.buffer(2), (BULB, LAMPLIGHT)[index % 2])) if works else flat(lamp, CREAM)


def _scissors(gape):
    for side in (-1, 1):
        yield turned([solid(taper(15, 5, (0, 6), (0, -54)), STEEL), flat(ring(0, 28, 11, 7) | line(7, (0, 4), (0, 16)), CORAL)], side * gape)
    yield flat(circle(0, 0, 4), SLATE)


def _comb():
    return solid(pillow(-16, -58, -2, 34, 6) | union(*(line(5, (-8, y), (16, y)) for y in range(-54, -4, 10))), BUTTER, rim=(-2, -2))


@drawing(frames=5)
def dome_tools(frame):
    """The arms, which lie behind the dome. In frame 0 they rest."""
    for side, tool in ((-1, _comb()), (1, list(_scissors((16, 26, 5, 26, 5)[frame])))):
        beat = (0, 1, 2, 3, 2)[frame] if side > 0 else (0, 3, 2, 1, 2)[frame]
        hand = (side * (166, 156, 168, 160)[beat], RIM + (112, 58, 86, 116)[beat])
        curl = (0, 14, -10, 18)[beat]
        yield solid(taper(22, 9, (side * 132, RIM - 30), (side * 176, RIM - 26), (side * 196, RIM - 60 - curl),
                          (side * 180, RIM - 86 - curl)), behind(LILAC))
        elbow = (side * 128, RIM + 74) if beat == 0 else (side * 190, RIM + 26 + beat * 14)
        yield solid(taper(30, 15, (side * 112, RIM - 20), elbow, hand), "#BFA4DC")
        yield moved(turned(scaled(moved(tool, 0, -14), 1.25), side * (8, -58, -80, -64)[beat]), *hand)
        yield solid(circle(*hand, 11), "#BFA4DC")


# In the order of the machine's HairAssets. Each is the piece behind the head, the one under the mouth, and the one in front.
STYLES = (
    (hair.hair_pompoms_back, None, hair.hair_parted), (None, None, hair.hair_mohawk), (hair.hair_long_back, None, hair.hair_long),
    (None, None, hair.hair_quiff), (hair.hair_cloud_back, None, hair.hair_curls), (hair.hair_braids_back, None, hair.hair_parted),
    (None, None, hair.hair_spikes), (hair.hair_bob_back, None, hair.hair_bob), (None, None, hair.hair_beehive),
    (hair.hair_locs_back, None, hair.hair_locs), (None, None, hair.hair_tousled), (hair.hair_buns_back, None, hair.hair_parted),
    (None, None, hair.hair_flat_top), (hair.hair_waves_back, None, hair.hair_waves), (None, None, hair.hair_kitten),
    (hair.hair_curls_back, None, hair.hair_curls), (hair.hair_ponytail_back, None, hair.hair_ponytail), (None, None, hair.hair_bowl),
    (hair.hair_beads_back, None, hair.hair_beads), (hair.hair_bunches_back, None, hair.hair_parted), (None, None, None),
    (None, None, beards.beard_moustache), (None, beards.beard_full, None), (None, beards.beard_woolly, beards.beard_moustache),
)


@drawing(frames=len(STYLES) + 1)
def haircut(index):
    """A style on a dummy's head, around the pivot. The game dyes the hair. The last picture stands for everybody's own hair."""
    if index == len(STYLES):
        return own_hair()
    back, beard, front = (fills_of(piece()) if piece else [] for piece in STYLES[index])
    head = [solid(HEAD | ellipse(-72, -38, 14, 16) | ellipse(74, -38, 11, 14), "#F6C9A6"), beard,
            flat(pair(ellipse(40, -50, 8, 10), 11) | line(5, (3, -16), (12, -10), (21, -16)), INK)]
    picture = [back, head, front]
    _, top, _, bottom = bounds_of(picture)
    return scaled(moved(picture, 0, -(top + bottom) / 2), 0.57)


def own_hair():
    """A smile in a hand mirror with a heart."""
    yield solid(taper(18, 14, (0, 30), (0, 55)), ROSE)
    yield solid(circle(0, -14, 50), ROSE), flat(circle(0, -14, 40), "#D9F1EC")
    yield solid(heart(0, -13, 30), CORAL), face(-2, -15, 0.34)


@drawing
def barber_chair():
    yield ground_shadow(140)
    yield solid(slab(15, -84, -10, 5), GOLD)
    yield solid(rounded(ellipse(0, 0, 66, 34) & above(0), 6), SEA)


@drawing
def barber_chair_seat():
    """Its pivot is the middle of the seat's top."""
    yield flat(slab(9, 10, 84, 3), shade(STEEL))
    yield scallop(0, 4, 150, AQUA, ribs=5, spread=76)
    yield solid(slab(84, -2, 32, 16), SEA)
    yield solid(pair(taper(26, 20, (76, 16), (88, -14), (82, -36))), CORAL), pearl(-82, -42, 14), pearl(82, -42, 14)


@drawing
def whale_basin():
    """Its rim is 1.75 high."""
    yield ground_shadow(300)
    tail = taper(84, 30, (-90, -70), (-150, -120), (-160, -186)) | leaf((-160, -178), (-206, -240), 44) | leaf((-160, -178), (-118, -244), 44)
    body = rounded(union(blob((-128, -150), (0, -160), (128, -156), (166, -96), (140, -20), (20, 0), (-100, -18), (-138, -80)) & above(0), tail), 6)
    belly = ellipse(70, 14, 150, 66)
    yield solid(body, SKY, (belly, "#DDF0F2"), (belly & union(*(line(4, (x, -60), (x - 16, 4)) for x in range(10, 150, 30))), "#B5D8E6"))
    yield solid(leaf((-20, -84), (-72, -34), 40), behind(SKY))
    yield face(84, -104, 0.72)
    yield solid(dots(17, (-34, -174), (-8, -182), (46, -180), (68, -174)) | circle(20, -186, 22), "#E8F6F4")
    yield solid(pillow(-122, -172, 146, -146, 13), CREAM)
    yield solid(rounded(dots(15, (-6, -164), (20, -166), (44, -164)) | line(17, (14, -160), (14, -132)) | line(14, (38, -160), (38, -144)), 2), "#E8F6F4")


@drawing
def whale_shower():
    """Its pivot is on the basin's rim. Water leaves it at (1.1, 3.4)."""
    yield solid(line(16, (0, 0), (0, -200), (2, -330), (50, -388), (99, -352)), GOLD)
    yield solid(slab(20, -22, 0, 8), GOLD)
    yield turned(scallop(0, 0, 62, PINK, ribs=5, spread=110), 180, (49.5, -182))
    yield solid(star(0, -150, 34), CORAL), pearl(0, -150, 10)


def _glass():
    return rounded(ellipse(0, -190, 168, 190) & above(-26), 24)


@drawing
def clam_mirror():
    lobes = dots(46, *((x * 172 / 190, y) for x, y in (polar(0, -190, 196, angle) for angle in range(-120, 121, 20))))
    yield solid(rounded(lobes | _glass().buffer(26), 4) - _glass().buffer(4), "#F3A6B4")
    yield flat(_glass().buffer(9) - _glass().buffer(-2), GOLD)
    for x, y in (polar(0, -190, 215, angle) for angle in range(-120, 121, 20)):
        yield glowing(flat(circle(x * 0.9, y, 11), BULB))
    yield scallop(0, 6, 50, GOLD, ribs=5)


@drawing
def clam_mirror_glass():
    return flat(_glass(), GLASS)


@drawing
def clam_mirror_gleam():
    return flat(line(12, (-124, -236), (-60, -326)) | line(6, (-124, -200), (-100, -234)), CHINA, 0.55)


@drawing
def dye_cabinet():
    """Its boards are 1.2, 2.5 and 3.8 high, and its top 5.1."""
    yield ground_shadow(240)
    yield solid(pair(pillow(84, -24, 110, 0, 7)), GOLD)
    yield solid(slab(128, -459, -14, 22, 2), CORAL, rim=(-6, -7))
    for board in (-108, -225, -342):
        yield flat(slab(112, board - 100, board, 10, 0), "#FBE3D6"), flat(slab(112, board - 100, board, 10, 0) & above(board - 86), "#EFC5BE")
        yield flat(slab(120, board, board + 11, 5, 0), CREAM)
    yield solid(slab(140, -462, -444, 8) | dots(15, *((x, -446) for x in range(-125, 126, 25))), CREAM)
    yield scallop(0, -30, 58, PINK, ribs=5), pearl(-72, -54, 12), pearl(72, -54, 12)


@drawing(frames=2)
def pearl_lamp(on):
    """It meets the ceiling 1.4 above its pivot."""
    yield flat(line(5, (0, -126), (0, -60)), GOLD), solid(slab(24, -128, -114, 6), GOLD)
    yield glowing(flat(circle(0, 2, 27), BULB)) if on else pearl(0, 2, 27)
    yield turned(scallop(0, 0, 78, AQUA, spread=124), 180, (0, -40))


@drawing(frames=3)
def puffer(frame):
    """A fish on the wall, around the pivot. It blows itself up."""
    radius = (40, 52, 62)[frame]
    spines = union(*(taper(20, 8, (0, 0), polar(0, 0, radius + 6 + frame * 7, angle)) for angle in range(-45, 226, 30)))
    yield solid(polygon((-radius + 10, 0), (-radius - 34, -26), (-radius - 34, 26), radius=7), CORAL), flat(spines, AMBER)
    yield solid(ellipse(0, 0, radius + 6 - frame * 3, radius), BUTTER, (below(radius * 0.42), CREAM))
    yield face(8, -8, 0.56, "oh" if frame else "smile")


@drawing
def seaweed():
    """Painted on the wall."""
    for x, height, colour in ((-34, 250, "#BFE0D2"), (6, 360, "#A9D6C8"), (44, 200, "#BFE0D2")):
        yield flat(taper(30, 9, *((x + (13, -13)[step % 2], -height * step / 5) for step in range(6))) & above(0), colour)


@drawing
def painted_fish():
    """Three fish with fine haircuts, painted on the wall."""
    for x, y, colour, hairdo in ((-104, 10, "#F6C48E", dots(13, (-2, -30), (16, -32), (30, -22), (-16, -22))),
                                 (10, -34, "#A9D0E6", union(*(taper(16, 5, (x, -18), (x - 6, -50)) for x in (-10, 6, 22)))),
                                 (112, 18, "#F3AFBB", ellipse(14, -34, 20, 24) | circle(14, -62, 9))):
        yield moved([flat(hairdo, "#B79CCF"), flat(ellipse(4, 0, 38, 25) | polygon((-24, 0), (-58, -22), (-58, 22), radius=5), colour),
                     flat(circle(23, -4, 4.5) | line(3.5, (24, 9), (30, 11), (35, 7)), "#8A6F9E")], x, y)
    yield flat(ring(170, -18, 9, 4) | circle(184, -46, 5) | ring(-40, -50, 7, 4), CHINA)
