"""The little round world of the intro, and who lives in it."""

from kit import *

GRASS = "#8CC774"
FUR = "#56B5A2"
DOORWAY = pillow(-74, -206, 74, 70, 74) & above(0)


@drawing(variants={"outer": (900, "#C3E8EC"), "middle": (680, "#DAF1EC"), "inner": (480, "#EEF8EE")})
def sky_ring(look):
    radius, colour = look
    return flat(ellipse(0, 0, radius * 1.1, radius), colour)


@drawing
def globe():
    """Its pivot is its middle."""
    patches = union(ellipse(-150, -70, 34, 21, -35), ellipse(150, 96, 36, 21, -35),
                    ellipse(-140, 112, 24, 15, 35), ellipse(140, -84, 22, 13, 35))
    yield solid(circle(0, 0, 230), GRASS, (patches, "#A9DA8C"), (tub(60, 104, 110, 250), SAND), rim=(-9, -20))
    yield solid(moved(rounded(DOORWAY.buffer(17) & above(6), 6), 0, 112), WALNUT, rim=(-4, -3))
    yield flat(moved(DOORWAY, 0, 112), LAMPLIGHT)
    yield flat(moved(DOORWAY.buffer(-22) | slab(52, -40, 0, 2, 0), 0, 112), BULB)
    yield solid(slab(106, 108, 132), BIRCH)


@drawing
def door():
    """Its pivot is the foot of its hinge."""
    yield moved([solid(DOORWAY.buffer(2), CORAL, rim=(-5, -6)),
                 flat(heart(0, -134, 30), CREAM),
                 flat(columns(4, -26, 26) & slab(60, -84, -24), shade(CORAL)),
                 solid(circle(49, -84, 12), BUTTER)], 76, 0)


@drawing
def cottage():
    yield solid(moved(slab(13, -208, -140, 5), 48, 0), "#C9705C")
    yield solid(slab(76, -112, 24, 8), "#FBD5A2", rim=(-7, -4))
    yield solid(polygon((-98, -96), (-52, -184), (52, -184), (98, -96), radius=12), CORAL)
    for x, y in ((-22, -160), (22, -160), (-44, -132), (0, -132), (44, -132)):
        yield flat(line(4, (x - 13, y), (x, y + 8), (x + 13, y)), shade(CORAL))
    yield solid(pillow(-52, -72, -6, 24, 20), SEA)
    yield flat(circle(-17, -30, 4), BUTTER)
    yield flat(pillow(14, -74, 54, -32, 9) - columns(4, 34), SKY)


@drawing(variants={"green": "#7DB870", "amber": AMBER})
def tree(colour):
    yield solid(taper(26, 18, (0, 20), (0, -90)), WALNUT)
    yield solid(rounded(dots(44, (-32, -100), (34, -104)) | circle(0, -140, 50), 6), colour, rim=(-5, -10))
    yield flat(dots(7, (-34, -104), (6, -150), (28, -110)), CORAL if colour == AMBER else light(colour))


@drawing
def fir():
    yield solid(taper(22, 18, (0, 20), (0, -50)), WALNUT)
    yield solid(blob((0, -176), (30, -128), (46, -62), (0, -38), (-46, -62), (-30, -128)), "#4E9A80", rim=(-5, -10))


@drawing(variants={"rose": ROSE, "sky": SKY, "plum": LILAC})
def flower(colour):
    yield solid(line(7, (0, 12), (0, -44)) | leaf((0, -6), (26, -28), 15), PINE)
    yield solid(blossom(0, -56, 26), colour)
    yield flat(circle(0, -57, 9), BUTTER)


@drawing
def sun():
    yield solid(circle(0, 0, 72), "#FFD66B", rim=(-4, -9))
    yield flat(pair(line(6, (14, -4), (25, -14), (36, -4))) | line(6, (-14, 18), (0, 27), (14, 18)), INK)
    yield flat(pair(ellipse(44, 16, 12, 9)), mix("#FFD66B", "#EE5A56", 0.4))


@drawing
def sun_rays():
    return flat(union(*(taper(20, 13, polar(0, 0, 96, turn), polar(0, 0, 122, turn)) for turn in range(0, 360, 36))), "#FFD66B")


@drawing
def cloud():
    return solid(rounded(slab(112, -58, 0, 29) | circle(-34, -62, 50) | circle(38, -54, 38), 6), "#FFFFFF", rim=(-2, -9))


@drawing(variants={"butter": BUTTER, "rose": ROSE, "plum": LILAC})
def spark(colour):
    return solid(star(0, 0, 30), colour)


@drawing
def friend():
    for side in (-1, 1):
        yield solid(leaf((side * 30, -126), (side * 96, -206), 50), behind(FUR))
        yield flat(leaf((side * 46, -146), (side * 86, -194), 22), PINK)
    yield flat(line(6, (2, -150), (4, -178), (20, -192)), shade(FUR))
    yield solid(circle(27, -196, 13), BUTTER)
    yield solid(pair(ellipse(32, -8, 26, 12)) | line(22, (48, -66), (68, -40)), behind(FUR))
    body = blob((0, -160), (50, -138), (60, -84), (62, -34), (0, -4), (-62, -34), (-60, -84), (-50, -138))
    yield solid(body, FUR, (ellipse(6, -26, 36, 32), "#CDEBC4"))
    yield flat(ellipse(-36, -88, 12, 9) | ellipse(45, -88, 10, 9), mix(FUR, "#FF8A86", 0.75))
    for x in (-18, 28):
        yield flat(ellipse(x, -110, 11.5, 14.5), INK)
        yield flat(ellipse(x, -110, 9.5, 12.5) & below(-108), "#DB9A52")
        yield flat(ellipse(x + 3.5, -115, 4.3, 4.8), "#FFFFFF")
    mouth = rounded(ellipse(6, -89, 16, 20) & below(-88), 3)
    yield flat(mouth, "#7A2B46")
    yield flat(mouth & ellipse(6, -70, 11, 9), "#F0787A")


@drawing
def friend_arm():
    """Its pivot is the shoulder."""
    fingers = union(*(line(11, (0, -46), polar(0, -46, 19, angle)) for angle in (-48, -12, 24, 74)))
    return solid(rounded(taper(25, 21, (0, 0), (0, -46)) | fingers, 2), FUR)
