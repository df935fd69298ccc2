"""Levers, buttons and counters, and what they work."""

from kit import *

from ._joinery import knob

_PANEL = "#4A3A62"


@drawing
def lever():
    """It turns about its pivot, the middle of its round plate."""
    yield [flat(circle(0, 0, 36), shade(SEA)), flat(circle(0, 0, 30), SEA)]
    yield solid(line(12, (0, 0), (0, -74)), STEEL, rim=(-3, 0))
    yield flat(circle(0, 0, 13), BUTTER)
    yield [solid(circle(0, -82, 21), CORAL), shine(CORAL, (-11, -86), (-8, -92), (-2, -95))]


@drawing(frames=3)
def big_button(frame):
    """Off, asleep and on."""
    yield solid(slab(36, -72, 0, 16), PLUM)
    yield flat(circle(0, -35, 26), shade((LEAF, STEEL, BUTTER)[frame]))
    face = flat(circle(0, -36 if frame == 2 else -40, 25), (LEAF, STEEL, LAMPLIGHT)[frame])
    yield typed("Glow", face) if frame == 2 else face
    yield flat(star(0, -36 if frame == 2 else -40, 11), ORANGE if frame == 2 else CREAM)


@drawing
def battery_socket():
    yield solid(slab(48, -96, 0, 18), SKY)
    yield flat(heart(0, -50, 33), shade(SKY, 2))
    yield flat(pair(circle(11, -54, 5)), BUTTER)


@drawing
def heart_battery():
    yield solid(heart(0, -28, 31), ROSE)
    yield flat(polygon((4, -47), (-10, -27), (-1, -27), (-4, -13), (10, -34), (1, -34), radius=1), BUTTER)


@drawing(frames=2)
def desk_bell(frame):
    """Frame 1 rings."""
    yield solid(line(6, (0, -40), (0, -50 + 6 * frame)) | ellipse(0, -53 + 6 * frame, 10, 5), STEEL)
    yield solid(ellipse(0, -10, 31 + 2 * frame, 33 - 2 * frame) & above(-9), BUTTER)
    yield shine(BUTTER, (-19, -22), (-15, -30), (-8, -35))
    yield solid(slab(37, -12, 0, 6), WALNUT)
    if frame:
        yield flat(pair(line(4, (36, -38), (46, -46)) | line(4, (42, -24), (54, -27))), BUTTER)


@drawing
def barrier_post():
    yield ground_shadow(70)
    yield solid(slab(20, -128, 0, 10) | slab(32, -16, 0, 7), SEA)


@drawing
def barrier_bar():
    """It turns about its pivot."""
    yield solid(pillow(-52, -19, -18, 19, 8), SLATE)
    yield solid(line(22, (-20, 0), (250, 0)), CREAM, (columns(32, 56, 120, 184, 248), CORAL))
    yield knob(0, 0, BUTTER, 14)


@drawing
def scoreboard():
    """The digits are at (-24, -100) and (24, -100), the buttons at (-42, -28) and (42, -28)."""
    yield solid(slab(84, -160, 0, 22, 2), SKY)
    yield flat(slab(60, -144, -60, 14), _PANEL)
    yield [solid(circle(-42, -30, 21), CORAL), solid(circle(42, -30, 21), LEAF)]
    yield flat(polygon((-54, -38), (-30, -38), (-42, -19), radius=3) | polygon((54, -25), (30, -25), (42, -44), radius=3), CREAM)


@drawing(frames=4)
def team_flag(frame):
    colour, badge = ((CORAL, star(0, -58, 19)), (SEA, heart(0, -58, 19)), (PLUM, circle(0, -58, 18) - circle(9, -63, 15)),
                     (AMBER, blossom(0, -58, 19)))[frame]
    yield solid(polygon((-38, -100), (38, -100), (38, -24), (0, 2), (-38, -24), radius=5), colour, (badge, CREAM))
    yield solid(line(9, (-46, -100), (46, -100)), OAK)


@drawing(frames=3)
def wall_fan(frame):
    yield solid(slab(16, -50, 0, 8), behind(SEA))
    yield flat(circle(0, -92, 56), GLASS)
    yield solid(union(*(leaf((0, -92), polar(0, -92, 49, turn + 40 * frame), 36) for turn in (0, 120, 240))), SKY)
    yield solid(ring(0, -92, 58, 9), SEA)
    yield knob(0, -92, BUTTER, 11)


@drawing
def pull_cord():
    yield flat(line(4, (0, 0), (0, 70)), WALNUT)
    yield solid(tub(8, 15, 66, 100, 7), CORAL)


_RECORDS = {"star": (BUTTER, star), "heart": (ROSE, heart), "flower": (MINT, blossom)}


@drawing(variants=_RECORDS, frames=2)
def jukebox(record, frame):
    """The badge in its window tells which tune comes next. The two frames dance."""
    colour, badge = record
    arch = circle(0, -170, 82) | slab(82, -170, -8, 12, 0)
    cabinet = [solid(pair(pillow(42, -14, 70, 0, 5)), behind(PLUM)), solid(arch, PLUM),
               typed("Glow", flat((arch.buffer(-10) - arch.buffer(-22)) & above(-34), (colour, CREAM)[frame])),
               flat(circle(0, -168, 46), _PANEL), typed("Glow", flat(turned(badge(0, -168, 27), 16 * frame, (0, -168)), colour)),
               flat(dots(7, (-28, -108), (0, -108), (28, -108)), CREAM), flat(slab(44, -88, -28, 14), shade(PLUM, 1.6)),
               flat(union(*(line(5, (x, -76), (x, -40)) for x in (-26, -9, 9, 26))), BUTTER)]
    yield ground_shadow(164)
    yield scaled(cabinet, 1 + 0.03 * frame, 1 - 0.03 * frame)


@drawing
def parcel_scales():
    yield solid(tub(50, 64, -80, 0, 14), SEA)
    yield flat(circle(0, -42, 28), CREAM)
    yield flat(dots(3, *(polar(0, -42, 21, turn) for turn in (-70, -35, 0, 35, 70))), SKY)


@drawing(frames=4)
def parcel_scales_needle(frame):
    yield flat(taper(7, 4, (0, -42), polar(0, -42, 19, (-70, -10, 70, 40)[frame])) | circle(0, -42, 5), CORAL)


@drawing
def parcel_scales_pan():
    """Its pivot is the middle of its top."""
    yield flat(slab(8, 6, 60, 3), shade(STEEL))
    yield solid(slab(100, 0, 14, 7), STEEL)


@drawing
def microscope():
    """Things lie at a height of 42, under the lens."""
    yield solid(line(20, (52, -14), (72, -80), (58, -146), (14, -164)), MINT)
    yield solid(slab(15, -196, -122, 6) | slab(20, -208, -190, 6), PLUM, (rows(10, -140), BUTTER))
    yield solid(pillow(-52, -18, 80, 0, 9), PLUM)
    yield solid(pillow(-50, -42, 62, -29, 6), STEEL)
    yield knob(70, -92, CORAL, 14)
