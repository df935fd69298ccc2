"""The carousel and its four animals, whose pivot is the saddle."""

from kit import *

from ._fair import *

DECK_Y, HEM_Y = -62, -668


@drawing
def carousel():
    yield flat(ellipse(0, -4, 490, 22), INK, 0.16)
    yield flat(ellipse(0, HEM_Y - 6, 440, 52), shade(ROSE, 1.3))
    yield bulbs([(x, HEM_Y + 34 - (x / 100) ** 2 * 1.6) for x in range(-360, 361, 80)], 6, PINK)
    side = (ellipse(0, DECK_Y, 455, 40) | ellipse(0, DECK_Y + 34, 455, 40)).convex_hull
    yield solid(side, ROSE)
    yield flat(ellipse(0, DECK_Y, 455, 40), GOLD), flat(ellipse(0, DECK_Y - 2, 438, 34), CREAM)
    yield flat(ellipse(0, DECK_Y - 2, 312, 24) - ellipse(0, DECK_Y - 3, 290, 20), "#F3D9BE")
    yield bulbs([(x, DECK_Y + 15 + 40 * (1 - (x / 455) ** 2) ** 0.5) for x in range(-420, 421, 60)], 6)


@drawing
def carousel_drum():
    yield solid(slab(92, HEM_Y - 30, DECK_Y + 8, 14), MINT)
    yield solid(slab(62, -440, -190, 58), GOLD), flat(slab(51, -430, -202, 50), shade(SEA, 1.3))
    for x, top in ((-34, -340), (-17, -372), (0, -400), (17, -372), (34, -340)):
        yield flat(pillow(x - 7, top, x + 7, -226, 6, 0.1), BUTTER), flat(ellipse(x, -256, 4, 6), shade(OAK))
    yield solid(slab(104, -168, DECK_Y + 12, 14), SEA, (star(0, -112, 26) | dots(8, (-62, -112), (62, -112)), BUTTER))
    yield solid(slab(100, -634, -612, 9), GOLD)
    yield bulbs([(x, y) for x in (-77, 75) for y in range(-580, -190, 62)], 6)


@drawing(frames=2)
def carousel_lantern(frame):
    picture = [solid(star(0, 0, 62), BUTTER if frame else DOUGH), small_face(1, -2, 1.15, asleep=frame == 0)]
    return typed("Glow", picture) if frame else picture


@drawing
def carousel_canopy():
    yield pennant(0, -826, SEA, 38)
    roof = blob((0, -836), (130, -794), (300, -762), (452, -736), (300, -716), (-300, -716), (-452, -736), (-300, -762), (-130, -794))
    gores = union(*(polygon((0, -850), (x - 50, -716), (x + 50, -716), radius=0) for x in range(-600, 601, 200)))
    yield solid(roof, CREAM, (gores, CORAL))
    yield solid(circle(0, -832, 15), GOLD)
    for index, x in enumerate(range(-420, 421, 84)):
        yield solid(circle(x, HEM_Y - 22, 42) & below(HEM_Y - 30), (CORAL, CREAM)[index % 2])
    yield solid(slab(472, -742, HEM_Y - 20, 20, 3), SEA)
    for x in (-336, -168, 0, 168, 336):
        yield solid(circle(x, -722, 38), GOLD), flat(circle(x - 1, -724, 28), CREAM)
        yield flat(heart(x, -723, 18), ROSE) if x % 336 else flat(star(x, -723, 19), LILAC)
    yield bulbs([(x + dx, -717) for x in range(-420, 421, 168) for dx in (-22, 22)])


@drawing
def carousel_pole():
    yield flat(ellipse(0, 36, 24, 7), GOLD)
    yield candy_pole(0, -618, 36, GOLD, 7)


def saddle(colour):
    yield solid(rounded(ellipse(-6, 0, 52, 56) & below(-4), 6), GOLD), flat(ellipse(-6, 0, 42, 44) & below(-2), colour)
    yield solid(line(15, (-56, -20), (-36, 0), (10, 3), (38, -6)), shade(colour))


def legs(colour, paw):
    for paint, shift in ((behind(colour), 20), (colour, 0)):
        for points in (((48, 50), (92, 66), (86, 100)), ((-68, 48), (-86, 82), (-120, 94))):
            path = [(x + shift, y - shift / 4) for x, y in points]
            yield solid(taper(36, 22, *path), paint, (circle(*path[-1], 17), paw))


@drawing
def carousel_unicorn():
    yield solid(taper(22, 40, (-88, 16), (-122, 8), (-134, 46)), LILAC), solid(taper(14, 22, (-90, 18), (-114, 24), (-116, 56)), PINK)
    yield legs(CHINA, GOLD)
    yield solid(dots(22, (52, -18), (58, -50), (74, -78)), LILAC)
    yield solid(taper(18, 6, (118, -88), (134, -134)), GOLD)
    yield solid(ellipse(-6, 36, 92, 42) | taper(62, 48, (56, 24), (98, -52)) | ellipse(116, -58, 46, 33, 22) | leaf((92, -76), (86, -114), 22),
                CHINA, (circle(156, -40, 26), PINK))
    yield solid(ellipse(106, -88, 20, 12, 20), PINK), eye(118, -62, 1.1), flat(ellipse(110, -45, 9, 6), PINK)
    yield saddle(ROSE)


@drawing
def carousel_lion():
    yield flat(line(11, (-88, 24), (-120, 12), (-124, -22)), AMBER), solid(circle(-124, -30, 16), CORAL)
    yield legs(BUTTER, AMBER)
    yield solid(ellipse(-6, 36, 92, 42), BUTTER)
    yield solid(blossom(104, -22, 70, 10) | circle(104, -22, 52), ORANGE)
    yield solid(circle(108, -22, 44) | dots(13, (78, -58), (136, -58)), BUTTER)
    yield small_face(111, -26, 1.45), flat(ellipse(111, -19, 6, 4.5), CORAL)
    yield saddle(SEA)


@drawing
def carousel_swan():
    yield solid(blob((-132, -26), (-70, 4), (40, 0), (98, 28), (76, 86), (-10, 98), (-94, 66))
                | taper(50, 32, (70, 40), (100, -4), (92, -60), (104, -88)) | ellipse(112, -92, 31, 26), PINK)
    yield solid(leaf((134, -90), (170, -76), 22), ORANGE), eye(118, -96), flat(ellipse(108, -80, 8, 5), ROSE)
    yield solid(polygon((94, -112), (90, -140), (102, -128), (111, -144), (119, -128), (131, -138), (126, -112), radius=2), GOLD)
    yield solid(union(*(leaf((10, 58), tip, 38) for tip in ((-116, 8), (-112, 42), (-84, 74)))), light(PINK, 0.55))
    yield saddle(PLUM)


@drawing
def carousel_fish():
    yield solid(leaf((-80, 40), (-148, -26), 50) | leaf((-80, 40), (-146, 92), 46) | leaf((0, 84), (-34, 124), 30), LILAC)
    yield solid(blob((-100, 40), (-40, 0), (50, -22), (116, -6), (140, 40), (100, 88), (10, 98), (-56, 76)), SKY,
                (ellipse(60, 110, 120, 42), GLASS))
    yield flat(union(*(ring(x, y, 11, 4) & left_of(x) for x, y in ((-62, 46), (62, 22), (58, 52)))), GLASS)
    yield eye(102, 20, 1.5), flat(ellipse(92, 44, 11, 7), PINK), flat(line(4.5, (112, 48), (124, 52), (136, 44)), INK)
    yield saddle(CORAL)
