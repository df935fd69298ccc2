"""Who is about by day or at night, and what glows in the dark."""

from ._spooks import *


@drawing(frames=6)
def owl(frame):
    """Frames 0 and 1: asleep, breathing. 2 to 5: awake, looking ahead, left, right, and blinking."""
    top = -112 - 3 * (frame == 1)
    body = rounded(ellipse(0, top / 2 - 3, 43, -top / 2 - 1) | pair(polygon((14, top + 8), (40, top - 10), (38, top + 34))), 5)
    yield solid(body, WALNUT, (ellipse(2, -26, 26, 27), DOUGH))
    yield solid(pair(leaf((40, -62), (33, -12), 22)), COCOA)
    yield flat(pair(line(3, (5, -32), (10, -27), (15, -32)), 2) | line(3, (-3, -20), (2, -15), (7, -20)), CRUST)
    eyes = ((-15, -76), (20, -76))
    yield flat(dots(21, *eyes), DOUGH)
    if frame in (2, 3, 4):
        look = {2: 0, 3: -5, 4: 5}[frame]
        yield typed("Glow", flat(dots(15, *eyes), BUTTER), flat(moved(dots(9, *eyes), look, 0), INK),
                    flat(moved(dots(3, *eyes), look + 3, -4), "#FFFFFF"))
    else:
        yield flat(union(*(line(4, (x - 10, y), (x, y + 7), (x + 10, y)) for x, y in eyes)), INK)
    yield solid(polygon((-5, -66), (10, -66), (2.5, -51), radius=2) | pair(ellipse(14, -4, 11, 5)), ORANGE, rim=(-1, -2))


@drawing(frames=2)
def butterfly(is_folded):
    """Its pivot is its middle."""
    wings = pair(ellipse(16, -10, 17, 13, -35) | ellipse(12, 11, 12, 9, 35))
    spots = pair(circle(19, -12, 5) | circle(13, 12, 3))
    width = 0.5 if is_folded else 1
    yield [solid(scaled(wings, width, 1), ROSE, rim=(-1, -3)), flat(scaled(spots, width, 1), CREAM)]
    yield flat(line(6, (0, -10), (0, 13)) | pair(line(3, (0, -10), (3, -19), (7, -23))), PLUM)


@drawing
def sleeping_bat():
    """Its feet are the pivot."""
    yield flat(pair(line(5, (8, 0), (10, 22))), PUMPKIN)
    yield turned(bat(0, -46, 29, VIOLET, -4, "sleep", 1.3), 180)


@drawing(frames=2)
def flying_bat(is_down):
    """Its pivot is its middle."""
    return bat(0, 0, 30, light(VIOLET, 0.25), -26 if is_down else 30, "smile", 1.7)


@drawing
def moonflower():
    """Its bud and its bloom are at (4, -112)."""
    yield solid(line(8, (0, -2), (-5, -58), (4, -112)), PINE)
    yield solid(leaf((-2, -14), (-40, -52), 25) | leaf((-4, -34), (36, -70), 25), LEAF)


@drawing
def moonflower_bud():
    yield solid(leaf((0, 8), (3, -34), 23), LILAC, (leaf((5, 2), (5, -30), 8), CHINA)), solid(leaf((-9, -2), (0, 10), 12) | leaf((9, -2), (0, 10), 12), PINE)


@drawing
def moonflower_bloom():
    yield flat(circle(0, -8, 46), "#FFFFFF", 0.14), solid(blossom(0, -8, 33), "#EFE6FF"), flat(star(0, -8, 17), BUTTER)


@drawing
def speck_firefly():
    return [flat(circle(0, 0, radius), "#FFFFFF", opacity) for radius, opacity in ((17, 0.1), (10, 0.22), (4.5, 0.99))]


@drawing
def glow_picture():
    """Its pivot is its foot."""
    return [solid(slab(66, -156, 0, 12), OAK), flat(slab(53, -143, -16, 7), "#4C5388")]


@drawing
def glow_picture_paint():
    """A friendly ghost, in the paint that glows."""
    hem = dots(10, (-20, -48), (0, -46), (20, -48))
    yield flat(rounded(circle(0, -92, 30) | slab(30, -92, -48, 2) | hem | pair(line(11, (26, -78), (39, -86))), 2), "#C8F7C5")
    yield flat(ellipse(-8, -96, 4, 6) | ellipse(13, -96, 4, 6) | line(3, (-2, -83), (3, -79), (8, -83)), INK)
    yield flat(star(-36, -127, 8) | star(37, -124, 6) | star(36, -31, 6), BUTTER)


@drawing
def lit_pane():
    """What a small window shows when its light is on. Its pivot is its middle."""
    return flat(slab(26, -32, 32, 9) - columns(5, 0) - rows(5, 0), "#FFD071")


@drawing
def small_window():
    yield solid(slab(33, -39, 41, 13), CREAM, rim=(-1, -3))
    yield flat(slab(26, -32, 32, 9) - columns(5, 0) - rows(5, 0), "#A9D8EA")


@drawing
def town_house():
    """A house across the street, for four small windows at x -0.75 and 0.75, y 1.3 and 3."""
    yield solid(slab(140, -370, 0, 8), "#F6D9B8", (rows(9, -192, -26), "#EFC2A2"), rim=(-9, -1))
    yield solid(slab(18, -490, -400, 5, 0), "#D9A08F")
    yield solid(polygon((-172, -352), (-96, -456), (96, -456), (172, -352), radius=12), "#B79BCF")
