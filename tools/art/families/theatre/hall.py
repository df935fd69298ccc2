"""The seats before the stage, and the room behind it."""

from ._parts import *


@drawing
def wall_fans():
    colour = "#F3CFC6"
    fan = rounded(circle(0, 20, 34) & polygon((0, 22), (-60, -24), (60, -24), radius=0), 3) - union(
        *(line(3.5, (0, 20), polar(0, 20, 50, turn)) for turn in (-18, 18)))
    return tile(130, 150, paint(flat(above(9999), colour)), accent(flat(spread(fan, (32, 37), (97, 112)), "#EBBDB6")))


@drawing
def loge():
    """A box on the wall. The pivot is the middle of its parapet's lower edge."""
    arch = pillow(-180, -440, 180, 200, 150) & above(-20)
    yield solid(arch.buffer(16) & above(-20), GOLD), flat(arch, "#B67C9E")
    yield flat(stars(10, (0, -350), (-50, -300), (54, -290)), "#D5A5B8")
    drape = blob((-10, -446), (-200, -446), (-200, -60), (-150, -60), (-160, -190), (-84, -300)) & arch
    yield solid(drape, VELVET), solid(mirrored(drape), VELVET), flat(pair(line(10, (-182, -184), (-156, -192))), GOLD)
    yield solid(pair(pillow(24, -190, 150, -30, 36)), PLUM), flat(pair(dots(5, (66, -146), (108, -146))), GOLD)


@drawing
def loge_front():
    yield solid(rounded(ellipse(0, 20, 150, 50) | circle(0, 74, 14), 6), GOLD)
    yield solid(tub(206, 186, -84, 32, 24), "#FBE6C4")
    yield flat(scallops(-192, 192, -76, 34) - scallops(-192, 192, -86, 34), GOLD)
    yield flat(stars(10, (-112, -10), (0, -10), (112, -10)), ROSE)
    yield solid(slab(214, -100, -74, 12), VELVET)


@drawing(frames=2)
def chandelier(frame):
    """It meets the ceiling 2.2 above its pivot."""
    arms = pair(line(8, (0, -30), (44, -10), (84, -50)) | line(8, (0, -40), (22, -32), (38, -66)))
    yield flat(line(6, (0, -260), (0, -90)), shade(GOLD))
    yield solid(arms | taper(12, 26, (0, -110), (0, -30)) | circle(0, -8, 9), GOLD, rim=(-1.5, -3))
    for x, y in ((-84, -54), (-38, -70), (38, -70), (84, -54)):
        yield flat(pillow(x - 7, y - 32, x + 7, y, 4), CREAM), solid(ellipse(x, y, 16, 7), GOLD, rim=(-1, -2))
        yield flat(leaf((x, y - 33), (x, y - 60), 16), (STEEL, LAMPLIGHT)[frame])
    yield flat(pair(leaf((46, -4), (46, 22), 13) | leaf((80, -26), (80, 0), 13)) | leaf((0, 4), (0, 32), 15), "#A9DCE4")


@drawing
def popcorn_cart_heap():
    for y, colour, start in ((-216, DOUGH, -44), (-196, CHINA, -54), (-174, DOUGH, -46)):
        yield clipped(above(-166), solid(union(*(blossom(x, y + x % 7, 17, 4) for x in range(start, 60, 27))), colour, rim=(-2, -3)))


@drawing
def popcorn_cart():
    yield ground_shadow(190)
    yield solid(pillow(50, -60, 66, 0, 6), behind(GOLD))
    yield flat(slab(74, -290, -150, 8), "#E4F1EC")
    yield flat(line(7, (-50, -266), (-58, -240)), CHINA), solid(pair(pillow(68, -296, 82, -150, 5)), GOLD, rim=(-3, 0))
    roof = rounded(ellipse(0, -296, 100, 56) & above(-296) | scallops(-100, 100, -296, 18), 3)
    yield solid(circle(0, -358, 13), GOLD), solid(roof, CORAL, (columns(33, -50, 17, 84), CREAM))
    yield solid(slab(86, -156, -40, 16), CORAL), solid(slab(94, -166, -146, 8), GOLD), face(14, -108, 0.85, "laugh")
    yield solid(ring(-48, -40, 34, 12) | union(*(line(6, (-48, -40), end) for end in around(-48, -40, 32, 6))), GOLD,
                rim=(-1, -3))


@drawing
def costume_rail():
    """Six hooks, 1.2 apart and 3.2 high, under a board for hats."""
    yield ground_shadow(660)
    yield solid(pair(pillow(338, -340, 354, -14, 6) | pillow(316, -26, 376, -12, 6)), WALNUT, rim=(-3, -4))
    yield flat(pair(dots(9, (324, -8), (368, -8))), INK), solid(slab(346, -306, -294, 5, 0), GOLD, rim=(0, -4))
    yield solid(slab(366, -352, -332, 8), OAK), solid(slab(346, -62, -46, 6, 0), OAK)


@drawing(frames=2)
def mirror_bulbs(frame):
    """The frame of the dressing mirror."""
    yield solid(_GLASS.buffer(30) - _GLASS.buffer(-2), ROSE, rim=(-3, -6))
    rim = _GLASS.buffer(14).exterior
    bulbs = dots(10, *(rim.interpolate(index / 18, normalized=True).coords[0] for index in range(18)))
    yield flat(bulbs, (shade(CREAM, 0.6), BULB)[frame])


_GLASS = pillow(-140, -270, 140, -30, 70)


@drawing
def dressing_mirror():
    yield solid(star(0, -322, 34), GOLD)


@drawing
def dressing_mirror_glass():
    return flat(_GLASS, GLASS)


@drawing
def dressing_mirror_gleam():
    yield flat(_GLASS, GLASS, 0.28)
    yield flat(line(13, (-106, -186), (-62, -240)) | line(6, (-104, -154), (-40, -234)), CHINA, 0.7)


@drawing
def dressing_table():
    yield ground_shadow(380)
    skirt = slab(184, -140, -22, 10) | scallops(-184, 184, -24, 23)
    yield solid(skirt, MINT, (columns(6, *range(-138, 140, 46)) & band(-110, -22), shade(MINT, 0.6)))
    yield solid(scallops(-188, 188, -136, 30), CREAM, rim=(-2, -4)), solid(slab(198, -153, -133, 8), BIRCH)


def _poster(paper, turn, *picture):
    sheet = slab(58, -80, 80, 6)
    return turned([solid(sheet, CREAM, rim=(-2, -4)), flat(sheet.buffer(-8), paper), clipped(sheet.buffer(-8), picture),
                   flat(circle(0, -76, 6), CORAL)], turn)


@drawing
def playbills():
    """Posters of the plays, around the pivot."""
    yield moved(_poster("#F4B8C0", -5, flat(rounded(slab(34, -24, 80, 3, 0) - (columns(13, -12, 12) & above(-8)), 2), CREAM),
                        flat(slab(12, 30, 90, 12), "#D895AE"), flat(star(26, -50, 11), BULB)), -150, 4)
    yield moved(_poster("#B7ABDD", 3, moved(scaled(list(drama_masks()), 0.56), 0, -6),
                        flat(line(6, (-30, 50), (30, 50)), CREAM)), 0, -8)
    yield moved(_poster("#FCE0B6", -3, flat(polygon((-40, 20), (40, 20), (26, 48), (-26, 48)), "#C9966E"),
                        flat(polygon((-18, -54), (32, 12), (-18, 12)), CHINA), flat(waves(40, 36, 9), "#94CFD6")), 150, 6)


@drawing(frames=9)
def peacock(frame):
    """Its tail opens in five frames, and shivers in the other four."""
    spread_by = (3, 9, 15, 21, 25, 27, 23, 27, 25)[frame]
    shiver = (0, 0, 0, 0, 0, 4, -4, 3, 0)[frame]
    yield ground_shadow(110)
    for index in (-3, 3, -2, 2, -1, 1, 0):
        feather = [solid(taper(12, 50, (0, -100), (0, -226)), SEA if index % 2 else LEAF), flat(ellipse(0, -226, 15, 18), BUTTER),
                   flat(ellipse(0, -224, 8, 10), PLUM)]
        yield turned(feather, index * spread_by * 0.9 + shiver, (0, -96))
    yield solid(tub(36, 50, -30, 0), ROSE), flat(pair(line(7, (11, -60), (13, -30))), AMBER)
    yield flat(union(*(line(3.5, (4, -186), (x, -210)) | circle(x, -212, 5) for x in (-10, 4, 18))), GOLD)
    yield solid(rounded(ellipse(0, -88, 38, 40) | taper(40, 30, (2, -100), (4, -160)) | circle(4, -166, 27), 8), "#4E8FC7")
    yield face(5, -170, 0.5, None, shut=frame >= 4), flat(polygon((-3, -163), (15, -163), (6, -148), radius=1.5), AMBER)


@drawing(frames=3)
def thunder_sheet(frame):
    """A tin cloud to rattle. It hangs from its pivot."""
    yield flat(pair(line(4, (34, 2), (40, 150))), ROPE)
    if frame:
        yield solid(moved(polygon((4, 0), (-26, 60), (-4, 60), (-14, 112), (30, 44), (8, 44), (26, 0), radius=2),
                          34 * frame - 54, 186),
                    BUTTER)
    yield turned([solid(puff(0, 176, 1.05), "#8FA2CC"), face(2, 170, 0.7, "ooh" if frame else "smile", shut=not frame)],
                 (0, 5, -5)[frame], (0, 150))
