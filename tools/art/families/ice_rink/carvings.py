"""What has been carved from ice or built of snow."""

from kit import *

from ._frost import *

CLEAR, DEEP = "#86CFF0", "#5FAFDD"
_JEWELS = (CORAL, BUTTER, MINT, PINK, ORANGE, LILAC)
_ROOT = (0, -122)


def _crystal(angle, length, colour):
    """A spine from the middle of the hedgehog, blunt and half in the light."""
    def turned_to_place(shape):
        return turned(moved(shape, *_ROOT), angle, _ROOT)

    whole = polygon((-17, -30), (-29, 44 - length), (0, -length), (29, 44 - length), (17, -30), radius=8)
    yield solid(turned_to_place(whole), colour), flat(turned_to_place(whole.buffer(-5) & left_of(-2)), light(colour, 0.4))


@drawing(frames=5)
def ice_hedgehog(frame):
    """Its crystals glow at night. From frame to frame it draws them in."""
    grown = (1, 0.88, 0.74, 0.62, 0.56)[frame]
    for row, (count, length) in enumerate(((10, 292), (9, 238), (8, 186))):
        for index in range(count):
            crystal = list(_crystal((index - (count - 1) / 2) * 22.5, length * grown, _JEWELS[(index + 2 * row) % 6]))
            yield crystal
            if (index + row) % 2:
                yield typed("GlowNightOnly", *crystal)
    yield solid(slab(190, -46, 4, 14), SEA, (rows(9, -33), BUTTER)), flat(dots(7, (-140, -14), (-70, -14), (0, -14), (70, -14), (140, -14)), CHINA)
    yield solid(ellipse(0, -112, 116, 84), DEEP), solid(pair(circle(82, -170, 24)), DEEP), flat(pair(circle(81, -168, 12)), PINK)
    yield solid(ellipse(2, -106, 88, 66), "#D6F1FB"), solid(pair(ellipse(44, -46, 30, 15)), DEEP)
    if frame == 0:
        yield flat(ellipse(-30, -126, 11, 14) | ellipse(44, -126, 11, 14), INK), flat(dots(4.3, (-26, -131), (48, -131)), CHINA)
    else:
        yield flat(line(6, (-42, -124), (-30, -132), (-18, -124)) | line(6, (32, -124), (44, -132), (56, -124)), INK)
    yield flat(ellipse(-50, -98, 15, 10) | ellipse(64, -98, 14, 10), PINK), solid(ellipse(8, -104, 19, 14), CORAL)
    yield flat(line(5, (-8, -82), (8, -74), (24, -82)), INK)


def _bunny(hop, colour):
    ears = turned(leaf((-16, -150), (-26, -232), 30), -14 * hop, (-16, -150)) | turned(leaf((16, -150), (28, -228), 30), 14 * hop, (16, -150))
    yield solid(ears, SNOW), flat(rounded(ears.buffer(-9), 2), PINK)
    yield solid(ellipse(0, -50, 62, 54), SNOW), solid(ellipse(0, -122, 47, 43), SNOW), solid(pair(ellipse(30, -6, 24, 12)), SNOW)
    yield solid(rounded(line(19, (-38, -90), (0, -78), (38, -90)), 3) | turned(pillow(16, -86, 34, -44, 4), -10, (24, -80)), colour)
    yield flat(dots(6.5, (-14, -128), (20, -128)), INK), solid(ellipse(3, -114, 9, 6), ORANGE)
    yield flat(ellipse(-26, -112, 9, 6) | ellipse(32, -112, 8, 6), PINK), flat(dots(4.5, (0, -58), (0, -36)), SLATE)


@drawing(frames=3)
def snow_bunnies(frame):
    """Three that somebody has built. They hop by turns."""
    yield ground_shadow(330)
    for index, (x, size, colour) in enumerate(((-98, 1.25, SEA), (24, 0.95, CORAL), (118, 0.68, BUTTER))):
        hop = frame == 1 + index % 2
        yield moved(scaled(list(_bunny(hop, colour)), size), x, -24 * hop)


@drawing(frames=3)
def ice_penguin(frame):
    """It flaps. A lamp in its block of ice shines through it at night."""
    yield ground_shadow(190)
    yield solid(slab(84, -66, 0, 10), SEA, (rows(9, -50), BUTTER)), flat(snowflake(0, -26, 17), CHINA)
    yield solid(pair(turned(leaf((46, -196), (92, -108), 34), -32 * frame, (46, -196))), behind(DEEP))
    yield solid(ellipse(0, -162, 68, 104), DEEP, (ellipse(0, -134, 44, 66), "#C4EBF9"))
    yield solid(pair(ellipse(24, -66, 25, 12)), ORANGE)
    yield flat(ellipse(-20, -212, 7, 9) | ellipse(24, -212, 7, 9), INK), flat(dots(2.6, (-17, -215), (27, -215)), CHINA)
    yield solid(polygon((-12, -200), (16, -200), (2, -180 + 4 * frame)), ORANGE), flat(pair(ellipse(36, -192, 9, 7), 2), PINK)
    crown = polygon((-34, -254), (-40, -292), (-18, -274), (0, -300), (18, -274), (40, -292), (34, -254), radius=4)
    yield solid(crown, BUTTER), typed("Glow", flat(dots(6, (-20, -264), (0, -266), (20, -264)), CORAL))
    yield flat(line(7, (-48, -190), (-44, -214), (-32, -234)), light(DEEP, 0.6))
