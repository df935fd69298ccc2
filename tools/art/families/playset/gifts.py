"""The gifts of the post office that are things. Pets, hats and clothes are with their kind."""

import math

from kit import *

from ._joinery import lifting_lid
from ._trimmings import *


def _casket(name, half_width, height, colour, lid_colour, marks):
    """Prints a box with its "-front" and its "-lid"."""
    def front():
        return [solid(slab(half_width, -height, 0, 7), colour), marks]

    drawing(lambda: [flat(slab(half_width - 3, -height - 7, -8, 5), shade(colour, 2)), front()], name=name)
    drawing(front, name=f"{name}-front")
    drawing(lambda frame: lifting_lid(half_width + 3, -height - 2, half_width * 0.85, lid_colour, frame, height * 0.45),
            name=f"{name}-lid", frames=5)


_casket("gift-macaron-box", 62, 40, MINT, PINK, [
    flat(union(*(circle(x, -36, 8) for x in range(-48, 49, 16))) & below(-38), CHINA), flat(heart(0, -16, 9) | pair(circle(30, -16, 3.5)), ROSE)])
_casket("gift-treasure-chest", 66, 54, PLUM, LILAC, [
    solid(slab(66, -54, 0, 7) & (columns(13, -44, 44) | rows(10, -50)), GOLD, rim=(-1, -2)),
    solid(star(0, -28, 16), GOLD), flat(circle(0, -28, 5), CORAL)])
_casket("gift-jewel-case", 30, 30, CORAL, ROSE, [flat(heart(0, -16, 8) | pair(circle(19, -16, 3)), BUTTER)])


@drawing(variants={"pink": PINK, "green": "#A5D68F", "lilac": LILAC})
def gift_macaron(colour):
    yield solid(slab(21, -16, 0, 8, 2), colour), flat(slab(21, -24, -14, 4), CHINA)
    yield solid(rounded(ellipse(0, -24, 23, 18) & above(-22), 4), colour), shine(colour, (-12, -32), (-4, -36), width=4)


@drawing
def gift_ring():
    yield solid(ring(0, -17, 13.5, 7), GOLD, rim=(-1, -2))
    yield solid(heart(0, -39, 14), ROSE), flat(circle(-6, -44, 2.8), CHINA)


@drawing
def gift_sapphire():
    yield solid(polygon((-15, -42), (15, -42), (26, -27), (0, 2), (-26, -27), radius=3), SKY,
                (polygon((-10, -27), (10, -27), (0, 0), radius=0.5), GLASS), (above(-28), light(SKY, 0.45)))
    yield flat(star(-11, -35, 5, 4), CHINA)


@drawing(frames=2)
def gift_gingerbread_house(frame):
    yield solid(pillow(16, -112, 32, -76, 4), CHERRY, (rows(6, -100), CHINA))
    yield solid(polygon((-44, 0), (-44, -56), (0, -100), (44, -56), (44, 0), radius=6), "#C9803F")
    icing = bent_line(15, (-48, -54), (0, -102), (48, -54)) | pair(dots(7.5, (40, -52), (27, -65), (14, -78)))
    yield solid(rounded(icing, 2), CHINA, rim=(-1, -3))
    yield flat(pair(circle(32, -71, 4)), CHERRY), flat(pair(circle(16, -87, 4)), LEAF), flat(circle(0, -106, 7), PINK)
    yield glow(frame, pair(pillow(18, -40, 35, -20, 4)) | heart(0, -60, 10), LAMPLIGHT, COCOA)
    yield flat(pillow(-11, -34, 11, 12, 10) & above(-4), CHERRY), solid(slab(50, -9, 0, 4), CHINA, rim=(-1, -2))


@drawing(frames=2)
def gift_moon_lamp(frame):
    moon = rounded(circle(0, -66, 48) - circle(26, -84, 36), 3)
    yield flat(line(3, (2, -110), (24, -106), (28, -92)), OAK), glow(frame, star(28, -82, 11), BULB, PINK)
    yield typed("Glow", solid(moon, LAMPLIGHT)) if frame else solid(moon, SAND)
    yield small_face(-17, -52, 0.78, asleep=not frame)
    yield solid(rounded(dots(15, (-30, -15), (30, -15)) | dots(13, (-10, -15), (11, -14)) | slab(32, -14, 0), 2), LILAC)


@drawing(frames=4)
def gift_music_box(frame):
    """A mouse in a tutu, who turns while it plays."""
    arms = line(6, (-20, -104), (-12, -88), (0, -84), (14, -86), (26, -80 if frame else -72))
    dancer = [flat(line(6, (0, -64), (0, -40)) | line(6, (2, -62), (18, -56), (6, -50)) | arms, "#C4BED2"),
              solid(ellipse(0, -78, 9, 13), ROSE), solid(rounded(ellipse(0, -66, 26, 7) | dots(6, (-18, -62), (-6, -60), (6, -60), (18, -62)), 1), PINK),
              solid(dots(10, (-12, -116), (14, -117)) | ellipse(2, -102, 16, 14), "#C4BED2"), flat(dots(5.5, (-13, -117), (15, -118)), PINK),
              flat(dots(2.3, (-2, -103), (10, -103)), INK), flat(circle(5, -97, 2.6), ROSE)]
    yield scaled(dancer, (1, 0.85, -0.95, -0.6)[frame], 1)
    yield flat(line(5, (36, -20), (48, -20)) | scaled(dots(6.5, (50, -27), (50, -13)), 1, (1, 0.6, 1, 0.6)[frame], (50, -20)), GOLD)
    yield solid(slab(38, -38, 0, 9), SEA, (heart(0, -19, 9) | pair(circle(22, -19, 3.5)), CREAM)), solid(slab(42, -44, -34, 5), GOLD, rim=(-1, -3))


@drawing(frames=3)
def gift_whale(frame):
    tail = taper(34, 12, (-20, -22), (-48, -32), (-52, -54)) | leaf((-52, -50), (-70, -68), 16) | leaf((-52, -50), (-36, -70), 16)
    if frame:
        top = -84 - 16 * frame
        yield flat(pair(taper(5, 11, (12, -60), (14, top + 8), (24 + 5 * frame, top), (34 + 6 * frame, top + 12)), 12), "#A9DDF0")
    yield solid(rounded(ellipse(10, -32, 46, 36 - frame) & above(0) | tail, 4), SKY, (ellipse(22, 4, 44, 20), CHINA))
    yield solid(leaf((-4, -22), (-18, -6), 15), behind(SKY)), small_face(26, -38, 0.85, singing=frame > 0)


@drawing(frames=4)
def gift_lava_lamp(frame):
    """A rocket with a belly of glass."""
    hull = blob((0, -136), (22, -104), (29, -62), (21, -18), (-21, -18), (-29, -62), (-22, -104))
    yield solid(pair(blob((18, -52), (38, -32), (42, -2), (32, -4), (16, -22))), CORAL)
    yield solid(hull, STEEL, (above(-106), CORAL))
    window = hull.buffer(-4) & below(-101) & above(-34)
    lava = ellipse(0, -34, 24, 9) | circle(-8, (-44, -54, -70, -86)[frame], 10) | circle(10, (-38, -84, -54, -68)[frame], 7)
    yield glow(frame, window, "#B779E0", PLUM), glow(frame, rounded(lava, 2) & window, "#FFC27A", ROSE)


@drawing(frames=3)
def gift_harp(frame):
    sway = (0, 4, -4)[frame]
    for x, top, bottom in ((-18, -104, -24), (-3, -96, -38), (12, -88, -56)):
        yield flat(line(3, (x, top), (x + sway, (top + bottom) / 2), (x, bottom)), ROSE)
    frame_shape = line(13, (-34, -10), (-36, -112)) | line(13, (-36, -108), (-14, -112), (12, -92), (38, -96)) | taper(20, 12, (-24, -12), (38, -92))
    yield solid(rounded(frame_shape, 2), GOLD, rim=(-2, -3)), solid(pillow(-46, -14, 6, 0, 6), PLUM)
    yield solid(star(-36, -120, 13), BUTTER), flat(circle(39, -97, 5), MINT)


@drawing(frames=3)
def gift_rain_cloud(frame):
    for radius, colour in ((40, CORAL), (32, BUTTER), (24, MINT)):
        yield flat(ring(14, -44, radius + 4 * frame, 8.5) & above(-36), colour)
    puffs = dots(21, (-36, -21), (36, -21)) | circle(-14, -40, 26) | circle(18, -34, 21) | slab(38, -24, 0)
    yield solid(rounded(puffs, 3), "#E3EEFB"), small_face(0, -26, 0.9, asleep=frame == 0, singing=frame == 2)


@drawing(frames=4)
def gift_dancing_cactus(frame):
    lean, (left, right) = (0, -11, 0, 11)[frame], ((-76, -84), (-92, -48), (-88, -92), (-46, -94))[frame]
    arms = line(15, (-10, -60), (-32, -64), (-35, left)) | line(15, (10, -64), (32, -68), (35, right))
    plant = [solid(rounded(slab(20, -112, -24, 20) | arms, 3), LEAF), solid(blossom(11, -112, 12), ROSE), flat(circle(11, -112, 4), BUTTER),
             small_face(1, -86, 0.62, singing=frame > 0)]
    yield turned(plant, lean, (0, -30))
    yield solid(tub(28, 21, -34), ORANGE, (bent_line(4, *((x, -13 - 6 * (x // 9 % 2)) for x in range(-27, 28, 9))), CREAM)), solid(slab(32, -40, -27, 5), CORAL)


@drawing(frames=5)
def gift_crystal_ball(frame):
    visions = ([flat(line(5, (-18, -52), (-8, -74), (14, -72), (14, -54), (0, -56)), LILAC)],
               [flat(heart(0, -62, 20), PINK)], [flat(star(0, -62, 21), BUTTER)],
               [flat(ellipse(4, -62, 18, 12) | polygon((-8, -62), (-26, -75), (-26, -49), radius=2), AMBER), flat(circle(12, -64, 2.6), INK)],
               [flat(blossom(0, -62, 21), "#9FE0D2"), flat(circle(0, -62, 7), BUTTER)])
    yield solid(circle(0, -60, 40), PLUM), typed("Glow", visions[frame]), shine(LILAC, (-29, -68), (-24, -82), (-12, -90))
    yield solid(rounded(tub(24, 36, -24) | dots(8, (-22, -26), (0, -22), (22, -26)), 2), GOLD), flat(circle(0, -11, 5), MINT)


@drawing
def gift_sloth():
    """It hangs by its clasped hands."""
    fur = "#B98A68"
    yield solid(ellipse(0, -78, 36, 42) - ellipse(0, -80, 22, 29), behind(fur)), flat(ellipse(0, -114, 11, 6), CREAM)
    yield solid(ellipse(0, -28, 30, 28), fur, (ellipse(2, -24, 17, 18), DOUGH)), solid(pair(ellipse(26, -10, 14, 10)), behind(fur))
    yield solid(ellipse(0, -66, 30, 26), fur, (ellipse(2, -63, 23, 18), CREAM))
    yield flat(pair(ellipse(-11, -64, 10, 5.5, -24), 2), WALNUT), flat(dots(2.6, (-8, -66), (12, -66)) | ellipse(2, -60, 4, 3), INK)
    yield flat(line(2.8, (-4, -54), (2, -51), (8, -54)), INK)


@drawing(frames=2)
def gift_little_fir(frame):
    yield solid(tub(22, 17, -24), CHERRY, (rows(6, -13), CREAM))
    for half, top, bottom in ((50, -76, -20), (40, -100, -50), (28, -122, -80)):
        yield solid(polygon((-half, bottom), (0, top), (half, bottom), radius=6), FIR)
    for colour, places in ((PINK, ((-24, -32), (12, -62))), (LAMPLIGHT, ((2, -34), (-16, -62), (4, -90))), ("#A9DDF0", ((26, -32),))):
        yield glow(frame, dots(6, *places), light(colour, 0.3), behind(colour))
    yield glow(frame, star(0, -122, 15), BULB, GOLD)


@drawing
def gift_rainbow_cake():
    layers = [(rows(12, y), colour) for y, colour in ((-6, LILAC), (-18, SKY), (-30, LEAF), (-42, BUTTER), (-54, CORAL))]
    yield solid(slab(42, -64, 0, 7), CHINA, *layers)
    yield solid(rounded(slab(45, -72, -58, 7) | dots(8, (-32, -57), (-10, -54), (14, -58), (34, -55)), 2), CHINA, rim=(-1, -3))
    yield solid(pair(circle(26, -76, 8)), PINK), solid(star(0, -86, 15), BUTTER)


@drawing(frames=4)
def gift_carousel(frame):
    yield flat(line(9, (0, -80), (0, -12)), GOLD)
    for index, colour in enumerate((CHINA, SKY, PINK)):
        turn = math.radians(120 * index + 40 * max(frame - 1, 0) + 50)
        x, y = 34 * math.sin(turn), -42 + 6 * math.cos(2 * turn)
        pony = ellipse(0, 0, 13, 8) | line(8, (8, -2), (11, -14), (17, -12)) | line(4.5, (-8, 2), (-12, 13)) | line(4.5, (7, 2), (12, 12))
        yield flat(line(3.4, (x, -80), (x, -12)), SAND), solid(moved(scaled(pony, 1 if math.cos(turn) > 0 else -1, 1), x, y), colour, rim=(-1, -2))
    yield flat(line(3, (0, -118), (0, -138)), OAK), flat(polygon((0, -139), (20, -132), (0, -124), radius=1), BUTTER)
    stripes = union(*(polygon((0, -124), (x - 11, -70), (x + 11, -70), radius=0) for x in (-44, 0, 44)))
    yield solid(rounded(polygon((-56, -82), (0, -122), (56, -82)) | dots(11, *((x, -82) for x in range(-44, 45, 22))), 1.5), CREAM, (stripes, CORAL))
    yield solid(slab(54, -18, 0, 7), SEA, (dots(3.4, *((x, -10) for x in range(-40, 41, 20))), BUTTER))


@drawing(frames=4)
def gift_pearl_clam(frame):
    height = (22, 44, 66, 76)[frame]
    lid = rounded(ellipse(0, -22, 44, height - 6) & above(-20) | dots(11, *((36 * math.sin(a), -22 - (height - 12) * math.cos(a)) for a in (-1.1, -0.55, 0, 0.55, 1.1))), 1.5)
    yield solid(lid, LILAC), flat(lid.buffer(-7), PINK) if frame else []
    yield flat(union(*(line(3, (x * 0.3, -26), (x, -18 - height * 0.7)) for x in (-20, 0, 20))), ROSE if frame else PLUM)
    if frame > 1:
        yield typed("Glow", solid(circle(0, -40, 20), CHINA), small_face(0, -43, 0.55))
    yield solid(rounded(ellipse(0, -26, 48, 26) & below(-26), 4), LILAC, (union(*(line(3, (x, -22), (x * 0.5, -6)) for x in (-26, 0, 26))), PLUM))


@drawing
def gift_stocking():
    yield flat(ring(-22, -96, 9, 4), GOLD)
    yield solid(rounded(pillow(-28, -80, 26, -6, 16) | pillow(-28, -40, 54, 0, 20), 6), CHERRY, (circle(54, -16, 20) | circle(-30, -2, 20), FIR), (star(0, -44, 11), CREAM))
    yield solid(pillow(-35, -90, 33, -64, 10, 2), SNOW)


@drawing
def gift_candy_cane():
    yield solid(line(12, (-8, -6), (-8, -30), (-8, -50), (3, -63), (16, -54), (16, -44)), CHINA, (turned(rows(7, *range(-80, 20, 15)), -25), CHERRY), rim=(-2, -2))


@drawing
def gift_star_biscuit():
    yield solid(star(0, -24, 27), CRUST), flat(star(0, -25, 19), CHINA), small_face(0, -26, 0.42)
