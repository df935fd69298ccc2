"""Plants, garden tools and sand toys."""

from kit import *

from ._vessels import front, liquid_top, opening, porthole

TERRACOTTA = "#E8865A"


def _pot(half_width, height, colour):
    return [solid(tub(half_width - 3, half_width * 0.68, -height + 4, radius=half_width / 4), colour),
            solid(slab(half_width, -height, -height * 0.72, 7), light(colour, 0.2))]


def _flower(x, y, radius, colour, heart_colour=BUTTER):
    return [solid(blossom(x, y, radius), colour), flat(circle(x, y - 1, radius * 0.32), heart_colour)]


@drawing
def big_plant():
    for angle, length, colour in ((-50, 100, PINE), (48, 104, PINE), (-25, 130, LEAF), (24, 136, LEAF), (-2, 158, "#8AC47C")):
        yield solid(rounded(leaf((angle * 0.1, -62), polar(0, -66, length + 8, angle), 48), 7), colour)
        yield flat(line(3.4, polar(0, -66, 24, angle), polar(0, -66, length * 0.72, angle)), shade(colour))
    yield _pot(44, 76, TERRACOTTA)


@drawing
def small_plant():
    for angle, length, colour in ((-52, 40, PINE), (50, 42, PINE), (-22, 50, LEAF), (18, 54, LEAF)):
        yield solid(leaf((0, -30), polar(0, -34, length, angle), 20), colour)
    yield _pot(23, 38, PLUM)


@drawing
def cactus():
    arms = line(12, (-8, -46), (-21, -49), (-24, -62)) | line(12, (8, -52), (20, -55), (23, -68))
    yield solid(rounded(line(25, (0, -30), (0, -70)) | arms, 2), PINE)
    yield flat(line(3, (-5, -70), (-5, -64)) | line(3, (3, -58), (3, -52)) | line(3, (-5, -48), (-5, -42)), light(PINE, 0.5))
    yield _flower(4, -83, 9, ROSE)
    yield _pot(22, 34, BUTTER)


@drawing
def sunflower():
    yield solid(line(7, (0, -40), (-3, -80), (0, -124)) | leaf((0, -64), (30, -86), 18) | leaf((-3, -76), (-30, -96), 17), PINE)
    yield solid(union(*(ellipse(*polar(0, -132, 23, turn), 8, 13, turn) for turn in range(0, 360, 36))), BUTTER)
    yield solid(circle(0, -132, 17), WALNUT)
    yield flat(dots(2.4, (-6, -138), (5, -137), (-1, -129)), BIRCH)
    yield _pot(28, 46, SKY)


@drawing
def vase():
    blooms = ((-22, -76, ROSE), (22, -80, CREAM), (0, -94, CORAL))
    yield flat(union(*(line(4, (0, -40), (x * 0.4, -62), (x, y)) for x, y, _ in blooms)), PINE)
    yield [_flower(x, y, 14, colour) for x, y, colour in blooms]
    yield solid(rounded(ellipse(0, -20, 22, 22) & above(0) | tub(15, 7, -54, -34, 0), 3), SEA, (rows(7, -22), CREAM))


@drawing(variants={"red": CORAL, "yellow": BUTTER})
def tulip(colour):
    yield solid(line(5, (0, -2.5), (0, -46)) | leaf((1, -8), (18, -34), 12) | leaf((-1, -6), (-16, -28), 11), PINE)
    yield solid(ellipse(0, -62, 8, 13), behind(colour))
    yield solid(rounded(ellipse(0, -58, 16, 18) - polygon((-14, -78), (14, -78), (0, -60), radius=0), 2), colour)


@drawing
def flower_pot():
    return _pot(28, 48, TERRACOTTA)


@drawing
def watering_can():
    yield solid(ring(-26, -36, 19, 8) | taper(13, 8, (20, -16), (50, -52)), behind(SEA))
    yield solid(ellipse(53, -56, 13, 7, 42), BUTTER)
    yield solid(tub(24, 30, -58), SEA)
    yield solid(slab(27, -62, -53), MINT)
    yield porthole(-1, -28, 13)


@drawing
def watering_can_liquid():
    yield solid(circle(-1, -28, 13), TINTABLE)


@drawing(variants={"red": CORAL, "blue": SKY})
def bucket(colour):
    yield flat(ring(0, -48, 26, 5) & above(-46), BUTTER)
    yield solid(tub(28, 21, -48, radius=6), colour)
    yield flat(star(-1, -20, 11), CREAM)
    yield opening(31, -48, colour)


@drawing(variants={"red": CORAL, "blue": SKY}, name="bucket-{}-front")
def bucket_front(colour):
    return front(bucket(colour), 31, -48)


@drawing
def bucket_liquid():
    return liquid_top(31, -48)


def _toy_handle(colour):
    return solid(line(8, (0, -24), (0, -58)) | (slab(13, -78, -56, 9) - slab(6.5, -72, -62, 4, 0)), colour)


@drawing
def spade():
    yield _toy_handle(SEA)
    yield solid(rounded(ellipse(0, -26, 19, 26) & below(-35), 4), BUTTER)
    yield flat(line(4, (0, -31), (0, -17)), shade(BUTTER))


@drawing
def rake():
    yield _toy_handle(ORANGE)
    yield solid(union(slab(22, -29, -16, 6), *(line(7, (x, -20), (x, -3.5)) for x in (-18, -6, 6, 18))), LEAF)


@drawing
def sieve():
    yield solid(pair(line(9, (24, -28), (33, -28))) | circle(0, -28, 28), PLUM)
    yield flat(circle(-1, -29, 20), LILAC)
    yield flat(dots(2.8, (-1, -29), *around(-1, -29, 12, 7)), shade(PLUM))


@drawing
def star_mould():
    yield grounded(solid(star(0, 0, 29), ORANGE), flat(star(-1, -2, 15), light(ORANGE)))


@drawing
def sandcastle():
    yield flat(line(3.5, (0, -70), (0, -100)), WALNUT)
    yield solid(polygon((1, -103), (27, -93), (1, -83), radius=2), CORAL)
    yield solid(rounded(tub(19, 24, -76, radius=0) - (columns(7, -7, 7) & above(-66)), 2), behind(SAND))
    towers = pair(moved(tub(14, 18, -52, radius=0) - (columns(7, 0) & above(-43)), 32, 0))
    yield solid(rounded(towers | slab(32, -34, 0, 2, 0), 2.5), SAND)
    yield flat(slab(10, -24, 20) & above(0) | slab(4, -58, -45), shade(SAND, 2))


@drawing
def shell():
    ribs = [polar(0, -6, 31, angle) for angle in (-48, -24, 0, 24, 48)]
    yield solid(slab(13, -12, 0, 4), behind(PINK))
    yield solid(union(*(taper(8, 18, (0, -6), tip) for tip in ribs)), PINK)
    yield flat(union(*(line(3, polar(0, -6, 13, angle), polar(0, -6, 30, angle)) for angle in (-30, 0, 30))), CREAM)


@drawing
def dump_truck():
    yield solid(ellipse(-16, -48, 24, 13), SAND)
    yield flat(slab(44, -22, -12, 4), SLATE)
    yield solid(polygon((-50, -50), (10, -50), (8, -20), (-42, -20)), BUTTER)
    yield solid(polygon((12, -56), (36, -56), (47, -34), (47, -14), (12, -14), radius=6), CORAL)
    yield flat(polygon((19, -50), (33, -50), (40, -35), (19, -35), radius=3), GLASS)
    yield flat(dots(12, (-25, -12), (27, -12)), INK)
    yield flat(dots(5, (-25, -12), (27, -12)), CREAM)


@drawing
def rubber_boots():
    boot = rounded(pillow(-26, -56, 2, 0, 4) | pillow(-26, -24, 20, 0, 11), 3)
    for x, colour in ((14, behind(BUTTER)), (-4, BUTTER)):
        yield solid(moved(boot, x, 0), colour, (below(-7) | above(-48), CORAL), rim=(-3, -2))


@drawing
def gnome():
    yield flat(pair(ellipse(11, -5, 11, 5)), WALNUT)
    yield solid(slab(22, -46, -6, 16, 2), SKY)
    yield solid(blob((-18, -52), (18, -52), (15, -32), (1, -18), (-14, -32)), CHINA)
    yield flat(ellipse(0, -53, 16, 10), "#F6C29C")
    yield flat(dots(2.2, (-6, -53), (9, -53)), INK)
    yield flat(ellipse(2, -46, 5.5, 4.5), ROSE)
    yield solid(polygon((-23, -57), (23, -57), (6, -106)), CORAL)


@drawing
def snail():
    yield flat(line(3.4, (22, -30), (19, -45)) | line(3.4, (28, -30), (33, -44)) | dots(3.4, (19, -46), (33, -45)), shade(DOUGH))
    yield solid(rounded(taper(7, 15, (-32, -3.5), (20, -7.5)) | line(18, (22, -9), (25, -26)), 3), DOUGH)
    yield solid(circle(-6, -27, 21), ORANGE)
    yield flat(line(3.4, *(polar(-7, -28, 1 + step, step * 42) for step in range(14))), shade(ORANGE, 1.4))
    yield flat(circle(28, -26, 2.3), INK)


@drawing
def wheelbarrow():
    yield flat(pillow(-66, -106, 80, -70), shade(CORAL, 2))
    yield wheelbarrow_front()


@drawing
def wheelbarrow_front():
    yield solid(line(11, (-116, -86), (-40, -44), (66, -26)) | line(11, (-40, -44), (-50, -5.5)), OAK)
    yield flat(circle(66, -26, 26), INK)
    yield solid(circle(66, -26, 13), BUTTER)
    yield solid(polygon((-70, -92), (86, -92), (42, -36), (-50, -40), radius=10), CORAL)
    yield solid(pillow(-76, -98, 92, -84), light(CORAL, 0.3))
