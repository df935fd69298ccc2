"""What pets sleep in, roll in, are washed with and are given."""

from kit import *

MUD = "#8A573D"
RAINBOW = (CHERRY, ORANGE, BUTTER, LEAF, SKY, LILAC)


def _paw(x, y, size):
    return scaled(ellipse(x, y + 3, 6.5, 5) | dots(2.7, (x - 8, y - 3), (x - 3, y - 7), (x + 3, y - 7), (x + 8, y - 3)), size, about=(x, y))


@drawing
def dog_bed():
    yield solid(slab(92, -60, -8, 26, 3), behind(SEA))
    yield solid(slab(78, -34, -8, 12, 2), BUTTER)
    yield dog_bed_front()


@drawing
def dog_bed_front():
    yield solid(rounded(slab(102, -46, 0, 21, 2) - slab(78, -80, -20, 20), 7), SEA)
    yield flat(union(*(_paw(x, -11, 0.7) for x in (-44, 0, 44))), CREAM)


@drawing
def straw_bed():
    tufts = union(*(taper(9, 4, (x, -14), (x + lean, -38)) for x, lean in ((-150, -16), (-136, 2), (-70, -8), (96, 8), (140, -4), (154, 16))))
    yield solid(rounded(ellipse(0, -6, 200, 30) & above(0) | tufts, 1.5), BUTTER)
    yield flat(union(*(line(3.5, (x, y), (x + 24, y - 4)) for x, y in ((-120, -12), (-40, -16), (30, -11), (100, -13)))), shade(BUTTER))


@drawing
def hurdle():
    for x in (-78, 78):
        yield solid(moved(slab(24, -13, 0, 6), x, 0), behind(SEA))
        yield solid(moved(slab(9, -100, -6, 6), x, 0), CREAM), solid(circle(x, -104, 13), BUTTER)
    for y, colour in ((-78, CORAL), (-42, SEA)):
        stripes = union(*(moved(slab(11, y - 12, y + 12, 0.1, 0), x, 0) for x in (-44, 0, 44)))
        yield solid(slab(98, y - 9, y + 9, 8), colour, (stripes, CREAM))


@drawing
def litter_tray():
    yield solid(slab(68, -44, -10, 10), behind(MINT)), solid(ellipse(0, -28, 60, 11), SAND)
    yield litter_tray_front()


@drawing
def litter_tray_front():
    yield solid(tub(70, 62, -24), MINT), solid(slab(74, -29, -19, 5), light(MINT))
    yield flat(_paw(0, -9, 0.62), CREAM)


@drawing
def pet_dropping():
    yield solid(slab(29, -19, 0, 9), MUD), solid(slab(21, -33, -13, 9), MUD)
    yield solid(rounded(slab(12, -45, -28, 8) | taper(7, 2, (3, -44), (9, -56)), 2), MUD)
    yield flat(line(4, (-19, -11), (-6, -11)) | line(4, (-12, -25), (-3, -25)), light(MUD, 0.25))


@drawing
def mud_puddle():
    pool = blob((-160, -30), (-120, -62), (-40, -66), (30, -74), (120, -62), (162, -36), (118, -8), (30, -2), (-50, -8), (-124, -6))
    yield flat(union(pool, ellipse(-178, -10, 15, 6), ellipse(172, -66, 12, 5)), shade(MUD)), flat(moved(pool.buffer(-6), 0, 2), MUD)
    yield flat(line(5, (-116, -44), (-92, -51), (-60, -52)) | line(5, (58, -20), (84, -20), (104, -26)), light(MUD, 0.25))
    yield [solid(circle(x, y, size) & above(y + size * 0.3), light(MUD, 0.15), rim=(-2, -2)) for x, y, size in ((84, -46, 13), (106, -42, 7), (-70, -22, 9))]


@drawing
def pet_tub():
    foam = dots(19, (-62, -62), (-34, -70), (0, -64), (36, -72), (64, -62))
    yield solid(rounded(foam, 3), CHINA), [solid(circle(x, y, size), GLASS) for x, y, size in ((-76, -96, 8), (78, -100, 10), (62, -118, 5))]
    yield pet_tub_front()


@drawing
def pet_tub_front():
    yield solid(tub(90, 74, -54, radius=16), SKY), solid(slab(97, -60, -45, 7), light(SKY))
    yield solid(rounded(dots(13, (-84, -62), (-64, -60), (82, -62)) | taper(16, 11, (-72, -56), (-72, -36)), 2), CHINA)
    yield flat(_paw(0, -24, 1.35), CREAM)


@drawing
def shower_tray():
    yield solid(slab(104, -20, 0, 9), BUTTER), solid(slab(92, -25, -14, 5), GLASS)


@drawing
def pet_brush():
    yield solid(rounded(slab(36, -20, 0, 4) - (columns(3.5, -22, -8, 6, 20) & below(-13)), 1), CREAM)
    yield solid(ellipse(0, -36, 24, 17) - ellipse(0, -34, 15, 9), ROSE), solid(slab(42, -35, -16, 9), OAK)
    yield flat(heart(0, -27, 6), CREAM)


@drawing
def dog_biscuit():
    yield turned(solid(rounded(slab(22, -24, -8, 2) | pair(dots(9.5, (24, -23), (24, -9.5))), 2), CRUST), -4, (0, -16))
    yield flat(dots(2, (-9, -17), (0, -17.5), (9, -18)), shade(CRUST))


@drawing
def rainbow_treat():
    bands = ((circle(0, -12, 40 - 5.2 * index), colour) for index, colour in enumerate(RAINBOW))
    yield solid((circle(0, -12, 40) - circle(0, -12, 9)) & above(-8), CHERRY, *bands, rim=(-1, -2))
    yield [solid(dots(10, (x - 10, -10), (x + 9, -10), (x, -16)), CHINA) for x in (-25, 25)]
