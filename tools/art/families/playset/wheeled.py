"""Things on wheels that carry somebody. All face right, and their frames loop."""

from kit import *


def _wheel(x, radius, frame, hub=CREAM):
    spokes = dots(radius * 0.09, *around(x, -radius, radius * 0.36, 4, frame * 30))
    return [solid(circle(x, -radius, radius), SLATE), flat(circle(x, -radius, radius * 0.58), hub), flat(spokes, SLATE)]


def _castor(x, frame):
    return [solid(circle(x, -17, 17), SLATE), flat(circle(*polar(x, -17, 7, frame * 120), 4.5), STEEL)]


@drawing(frames=3)
def office_chair(frame):
    """Its seat is 1.35 high."""
    yield solid(line(16, (0, -110), (0, -170)), STEEL)
    yield solid(slab(74, -290, -150, 46, 3), behind(SEA), (rows(5, -250, -220, -190), light(SEA, 0.3)))
    yield solid(line(18, (0, -104), (0, -48)) | line(15, (-72, -32), (0, -50), (72, -32)), STEEL)
    for x in (-72, 0, 72):
        yield _castor(x, frame)
    yield solid(pair(bent_line(11, (74, -112), (92, -122), (92, -164))), STEEL)
    yield solid(pair(pillow(76, -178, 112, -158, 9)), SLATE)
    yield solid(slab(86, -130, -96, 16, 2), SEA)


@drawing(variants={"red": CORAL, "blue": SKY}, frames=3)
def motorbike(colour, frame):
    """Its seat is at (-0.3, 1.6)."""
    yield _wheel(-128, 58, frame)
    yield _wheel(142, 58, frame)
    yield moved([
        solid(line(15, (142, -58), (92, -214)) | line(13, (92, -214), (58, -228)), STEEL),
        solid(line(19, (62, -227), (36, -230)), COCOA),
        solid(pillow(-50, -112, 62, -44, 22), STEEL, (rows(5, -88, -72), SLATE)),
        solid(taper(14, 26, (10, -48), (-90, -50), (-190, -66)), light(STEEL, 0.5)),
        solid(ring(142, -58, 70, 19) & above(-88), colour),
        solid(rounded(ring(-128, -58, 72, 24) & above(-76) | pillow(-140, -134, 40, -98, 14) | ellipse(52, -138, 58, 38, -14), 6), colour),
        shine(colour, (32, -156), (66, -164), width=8), flat(star(56, -132, 15), CREAM),
        solid(pillow(-124, -154, 6, -126, 13), COCOA),
        solid(circle(122, -184, 25), colour), flat(ellipse(135, -184, 13, 20), LAMPLIGHT),
    ], 0, -2 * (frame % 2))


@drawing
def motorbike_beam():
    """Shines to the right from the headlamp's glass."""
    for length, opacity in ((250, 0.3), (170, 0.35), (95, 0.45)):
        yield flat(polygon((0, -17), (300, -52), (300, 112), (0, 17)) & circle(0, 0, length), "#FFF3B0", opacity=opacity)
    yield flat(ellipse(0, 0, 13, 20), "#FFFBF0")


@drawing(variants={"red": CORAL, "blue": SKY})
def bike_helmet_worn(colour):
    yield solid(rounded(ellipse(0, 0, 96, 88) & above(0), 8), colour, (columns(30, 0), CREAM))
    yield solid(slab(100, -16, 2, 9, 2), shade(colour, 1.4))
    yield shine(colour, (-70, -38), (-58, -55), (-40, -67), width=8)


@drawing(variants={"red": CORAL, "blue": SKY})
def bike_helmet(colour):
    return scaled(list(bike_helmet_worn(colour)), 0.7)


@drawing(frames=3)
def gurney(frame):
    """Its mattress is 1.75 high, with the pillow on the left."""
    yield solid(line(13, (-150, -34), (150, -122)) | line(13, (150, -34), (-150, -122)) | line(13, (-170, -36), (170, -36)), STEEL)
    yield _castor(-165, frame)
    yield _castor(165, frame)
    yield solid(bent_line(13, (-256, -214), (-232, -214), (-232, -122), (232, -122), (232, -176)), STEEL)
    yield solid(slab(220, -160, -124, 15), MINT)
    yield solid(pillow(-214, -190, -84, -154, 17, 3), CHINA)
    yield solid(circle(0, -112, 27), CHINA)
    yield flat(heart(0, -112, 16), CORAL)
