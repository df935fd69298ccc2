"""The post office's walls, lamps and fixed furniture."""

from ..playset._joinery import board, hollow
from ..playset._trimmings import *
from ..kit._tiles import *  # Last, for its paint().

BRASS = "#F3B95A"


@drawing
def wall_letters():
    letter = slab(24, -16, 16, 4) - bent_line(3.4, (-22, -13), (0, 3), (22, -13))
    marks = moved(turned(letter, -12), 50, 45) | moved(turned(letter, 10), 150, 135) | heart(150, 45, 8) | heart(50, 135, 8)
    return tile(200, 180, paint(flat(above(999), "#CDE7D3")), accent(flat(marks, "#DFF1DF")))


@drawing
def airmail_border():
    stripe = polygon((8, 0), (44, 0), (32, 26), (-4, 26), radius=2)
    return strip(128, flat(band(0, 26), "#FFFBF0"), flat(stripe, "#F0A097"), flat(moved(stripe, 64, 0), "#A3C8E2"), flat(band(26, 30), INK, 0.08))


@drawing
def world_map():
    """Letters fly from land to land. The pivot is its middle."""
    sea = slab(196, -92, 92, 10)
    lands = union(blob((-170, -60), (-110, -72), (-84, -40), (-120, -10), (-156, -24)), blob((-118, 4), (-80, 8), (-86, 52), (-108, 74)),
                  blob((-24, -56), (40, -74), (150, -64), (140, -16), (84, -4), (40, -26)), blob((-20, -14), (34, -8), (36, 36), (10, 64), (-6, 24)),
                  ellipse(134, 46, 32, 20))
    yield solid(sea.buffer(13), BIRCH), flat(sea, "#BFE3EE"), solid(lands, "#B5D9A0", rim=(-1, -4))
    route = [(-128 + 18.5 * step, -42 + 6 * step - 44 * (1 - ((step - 7) / 7) ** 2)) for step in range(15)]
    yield flat(dots(3.2, *route), "#E99088"), flat(heart(-130, -42, 11) | heart(134, 44, 11), "#E99088")
    yield moved(turned(scaled(list(envelope(CHINA)), 0.6), 16), 8, -30), flat(pair(line(3.5, (-56, 58), (-48, 52), (-40, 58)), -40), CHINA)


@drawing(frames=2)
def horn_lamp(frame):
    """A post horn that hangs bell down. It meets the ceiling 2 above its pivot."""
    yield glow(frame, circle(0, -2, 19), BULB, CREAM)
    bell = rounded(polygon((-7, -84), (7, -84), (16, -42), (58, -8), (-58, -8), (-16, -42), radius=0), 3).buffer(12).buffer(-12)
    yield solid(line(5, (0, -176), (0, -130)) | ring(0, -106, 25, 11) | bell | slab(24, -182, -170, 5), BRASS, rim=(-2, -4))
    yield solid(slab(62, -16, -3, 6), CORAL, rim=(-1, -3)), ribbon_bow(0, -132, CORAL, 0.6)


@drawing
def counter():
    """Its top is at 2."""
    yield ground_shadow(500), solid(slab(240, -166, 0, 10), SEA, (below(-22), behind(SEA)), rim=(-7, -6))
    for x, colour, motif in ((-156, ROSE, heart(-156, -90, 22)), (156, PLUM, star(156, -90, 22))):
        yield flat(perforated(x - 46, -140, x + 46, -40, 15), CREAM), flat(pillow(x - 34, -128, x + 34, -52, 4), colour), flat(motif, CREAM)
    yield flat(circle(0, -90, 58), BUTTER), flat(moved(post_horn_shape(1.05), -1, -86), WALNUT), board(258, -180, OAK)


@drawing
def clerks_chair():
    """Behind the counter, on its pivot."""
    yield solid(pillow(-84, -286, 44, -120, 40, 3), BUTTER), flat(dots(4.5, (-46, -240), (4, -240), (-20, -208)), shade(BUTTER))


@drawing
def pigeonholes():
    """A dovecote for letters. Its boards are at 0.16 and 1.16."""
    yield solid(slab(282, -196, 0, 10), BIRCH)
    for row, top in enumerate((-178, -88)):
        for column in range(5):
            x = -216 + 108 * column
            cell = pillow(x - 47, top, x + 47, top + 110, 30, 0) & above(top + 74)
            yield hollow(cell, ("#F9DEDC", "#DCEBDD", "#FBEFCF", "#D9E6F5")[(column + 2 * row) % 4], depth=0.5)
    roof = polygon((-306, -192), (-262, -246), (262, -246), (306, -192), radius=8) | dots(19, *((x, -198) for x in range(-285, 286, 38)))
    yield solid(rounded(roof, 2), CORAL, (columns(38, *range(-247, 286, 76)) & below(-214), CREAM), rim=(-2, -5))


@drawing(frames=3)
def dove(frame):
    """It flaps when it is tapped."""
    lift = 9 * frame
    bird = [solid(leaf((-14, -20), (-54, -34), 22), behind(CHINA)), solid(rounded(ellipse(0, -23, 30, 22) | circle(19, -46, 17), 5), CHINA),
            flat(polygon((33, -51), (48, -45), (33, -39), radius=1.5), ORANGE), flat(circle(23, -49, 3.2), INK), flat(ellipse(17, -40, 4.5, 3), PINK),
            solid(turned(leaf((6, -28), (-30, -20), 24), 38 * frame, (6, -28)), "#DCD6EC")]
    yield flat(line(4, (-4, -6 - lift), (-4, -1 - lift)) | line(4, (8, -6 - lift), (8, -1 - lift)), ORANGE), moved(bird, 0, -lift - 3)


@drawing
def stamp_board():
    """Stamps stick to it in two rows, at 0.5 and 1.25."""
    yield solid(slab(116, -158, 0, 12), SEA), flat(slab(104, -146, -14, 7), "#E6F1EA")
    yield flat(union(*(pillow(x - 19, y - 21, x + 19, y + 21, 4) for x in (-68, 0, 68) for y in (-112, -45))), "#CFE3DA")


def _door(frame, sign):
    way = rounded(circle(0, -370, 112) | pillow(-112, -370, 112, 4, 2, 0), 2) & above(0)
    yield solid(way.buffer(17) & above(0), CHINA), flat(way, LAMPLIGHT)
    yield clipped(way, scaled(sign(way), (1, 0.8, 0.55)[frame], 1, about=(-112, 0)))


@drawing(frames=3)
def gift_door(frame):
    """The way to the gift room, wrapped like a present."""
    def leaf_of(way):
        spots = dots(9, *((x + 24 * (row % 2), -30 - 52 * row) for row in range(9) for x in range(-108, 120, 48)))
        return [solid(way, LILAC, (spots, light(LILAC, 0.5)), (columns(36, 0) | rows(36, -290), BUTTER), rim=(-6, -5)),
                ribbon_bow(0, -288, CORAL, 2.3, tails=True), solid(circle(82, -180, 13), GOLD)]
    return _door(frame, leaf_of)


@drawing(frames=3)
def post_door(frame):
    """The way back, with a letter on it."""
    def leaf_of(way):
        return [solid(way, SKY, (pillow(-74, -130, 74, -36, 12), behind(SKY)), rim=(-6, -5)), moved(list(envelope(CHINA, CORAL, 72, 100)), 0, -270),
                solid(slab(44, -216, -190, 8), GOLD), flat(line(7, (-28, -204), (28, -204)), INK), solid(circle(82, -180, 13), GOLD)]
    return _door(frame, leaf_of)


@drawing
def dove_perch():
    yield solid(line(9, (-70, 5), (40, 5)) | line(7, (-66, 44), (-14, 8)), OAK, rim=(-1, -3))
