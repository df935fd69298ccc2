"""The cafe's counter, its waffle crocodile and its dishwashing whale."""

from ._parts import *

CROCODILE, WHALE = "#7DBE6E", "#62A5DC"
HINGE = (82, -50)


@drawing
def cafe_counter():
    yield ground_shadow(390)
    yield solid(slab(178, -24, 0, 6), shade(LILAC, 1.5))
    yield solid(slab(190, -166, -14, 14), LILAC, rim=(-7, -9))
    yield flat(slab(168, -146, -34, 12, 0), shade(LILAC, 1.3)), solid(slab(172, -44, -32, 4, 0), light(LILAC))
    yield solid(slab(200, -180, -158, 9), CREAM)


@drawing
def waffle_crocodile():
    """Its lower jaw, and the post of the batter jug."""
    yield solid(line(11, (-100, -20), (-124, -60), (-124, -170), (-104, -200)), behind(STEEL))
    yield solid(taper(36, 10, (80, -26), (116, -34), (126, -74)), behind(CROCODILE))
    yield solid(dots(17, (-70, -10), (62, -10)) & above(0), behind(CROCODILE))
    yield flat(pillow(-92, -60, 70, -40, 8), SLATE), flat(columns(5, *range(-74, 60, 18)) & rows(7, -56), STEEL)
    yield solid(pillow(-108, -52, 100, -8, 20), CROCODILE, (below(-22), "#D9E8A0"))


@drawing(frames=6)
def waffle_lid(frame):
    """From open to shut."""
    snout = rounded(pillow(-110, -106, 100, -46, 26) | circle(52, -112, 32) | circle(-82, -106, 15), 7)
    teeth = union(*(polygon((x - 10, -52), (x + 10, -52), (x, -32), radius=3) for x in (-88, -56, -24, 8, 40)))
    lid = [solid(circle(20, -118, 24), behind(CROCODILE)), solid(teeth, CHINA), solid(snout, CROCODILE),
           flat(ellipse(-84, -106, 5, 6), shade(CROCODILE, 2)), flat(dots(5, (-40, -90), (-20, -84), (-4, -93)), shade(CROCODILE)),
           flat(ellipse(70, -74, 13, 9), "#F78F94")]
    lid += [eye(50, -112, 1.3, is_shut=True)] if frame == 5 else [flat(circle(51, -114, 21), CHINA), eye(47, -114, 1.1)]
    yield turned(lid, 62 * (1 - frame / 5), HINGE)
    yield solid(circle(*HINGE, 12), BUTTER)


@drawing(frames=6)
def waffle_batter(frame):
    """The jug rests, tips, pours for three frames, and rests again over the full iron."""
    if 2 <= frame <= 4:
        yield flat(taper(12, 8 + frame, (-50, -196), (-38, -150), (-36, -60)), DOUGH)
    if frame >= 2:
        yield solid(ellipse(-28, -59, 14 * min(frame, 4), 4 + min(frame, 4) * 1.5) & above(-52), DOUGH)
    jug = rounded(pillow(-122, -238, -66, -176, 16) | polygon((-80, -238), (-52, -240), (-70, -214), radius=0), 3)
    yield turned([solid(jug, ROSE, (above(-228), DOUGH)), flat(heart(-95, -203, 12), CREAM)], (0, 28, 56, 60, 56, 0)[frame], (-94, -204))


@drawing(frames=3)
def waffle_button(frame):
    """Ready; pressed; out of batter. The pivot is its middle."""
    yield flat(circle(0, 1, 23), CREAM), button(CORAL if frame < 2 else STEEL, 17, is_pressed=frame == 1)


@drawing
def dishwasher():
    """The tub and the rails of the hood. The rack is at 1.55."""
    yield ground_shadow(290)
    yield solid(pair(pillow(104, -470, 118, -100, 7, 0)), behind(STEEL))
    yield flat(columns(5, *range(-90, 91, 30)) & slab(104, -178, -130, 0, 0) | line(6, (-104, -178), (104, -178)), STEEL)
    yield solid(pair(pillow(80, -20, 116, 0, 6)), SLATE)
    waves = below(-66) | dots(24, *((x, -66) for x in range(-120, 121, 48)))
    yield solid(slab(138, -128, -12, 20, 2), GLASS, (waves, MINT), rim=(-7, -9))
    yield flat(ring(-70, -44, 8, 4) | ring(84, -50, 10, 4) | circle(58, -36, 5), CHINA)
    yield solid(ellipse(-2, -50, 20, 13) | polygon((10, -50), (34, -64), (34, -36), radius=3), ORANGE), flat(circle(-12, -53, 3), INK)
    yield solid(slab(144, -140, -120, 9), CREAM)


@drawing(frames=4)
def dishwasher_hood(frame):
    """At rest, and three of washing. The pivot is the middle of its lower edge."""
    window = pillow(-40, -138, 112, -26, 40, 2)
    yield flat(window, GLASS, 0.35)
    if frame:
        foam = dots(17, *((x, -42 + 9 * ((i + frame) % 3 - 1)) for i, x in enumerate(range(-30, 120, 24))))
        bubbles = union(*(ring(x, -72 - (20 * frame + 27 * i) % 60, 7, 3.5) for i, x in enumerate((-14, 20, 54, 88))))
        yield clipped(window, flat(below(-100 + 6 * frame), SKY, 0.4), flat(foam | below(-36) | bubbles, CHINA, 0.92))
    flukes = leaf((120, -216), (84, -262), 30) | leaf((120, -216), (154, -258), 30)
    yield solid(rounded(taper(62, 22, (96, -150), (124, -186), (120, -222)) | turned(flukes, (0, -10, 0, 10)[frame], (120, -216)), 4) - window, behind(WHALE))
    body = rounded(pillow(-142, -216, 142, 0, 86, 2) | slab(142, -90, 0, 12, 0), 6)
    yield solid(body - window, WHALE, (below(-18), CREAM), rim=(-5, -6))
    yield solid(window.buffer(8) - window, CREAM), flat(line(6, (-18, -96), (-10, -112), (6, -120)), CHINA, 0.8)
    yield solid(pillow(-58, -226, -18, -208, 7), BUTTER), shine(WHALE, (-112, -160), (-98, -182), (-76, -196), width=9)
    yield eye(-84, -118, 1.25, is_shut=frame > 0), flat(ellipse(-68, -88, 13, 9), "#F78F94")
    yield flat(line(6, (-138, -72), (-112, -56), (-84, -66)), INK)
