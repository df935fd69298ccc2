"""The slime machine: a monster with dials for eyes, a tank for a belly, and a vat at its side. All parts share its pivot."""

from ..playset._spooks import *

KNOBS = {"coral": CORAL, "butter": BUTTER, "sky": SKY, "pink": PINK_GOO}
SOLUTION = (True, False, True, True)  # Up or down, as in the template.
WINDOW = slab(128, -446, -208, 58, 3)
VAT_X = 315
PORTHOLE = circle(VAT_X, -118, 72)


def hose(width, colour, *points):
    path = open_curve(points)
    return solid(line(width, *points), colour, (union(*(circle(*point, width * 0.56) - circle(*after, width * 0.6) for point, after in
                                                        zip(path[2::5], path[3::5]))), light(colour, 0.4)))


def monster_foot(x):
    return [solid(ellipse(x, 0, 58, 44) & above(0), behind(VIOLET)), flat(dots(12, (x - 30, -4), (x, -4), (x + 30, -4)) & above(0), CREAM)]


@drawing
def slime_machine():
    yield moved(ground_shadow(900), -25, 0)
    yield hose(40, TEAL, (-140, -400), (-186, -384), (-196, -320))
    yield hose(36, TEAL, (130, -110), (170, -96), (210, -110))
    yield solid(pillow(378, -640, 414, -550, 6), behind(BRASS)), solid(moved(tub(34, 22, -672, -630), 396, 0), BRASS)
    yield solid(line(30, (VAT_X, -562), (396, -562)), behind(BRASS))
    yield hose(44, TEAL, (160, -540), (230, -584), (300, -570), (VAT_X, -500))
    niche = moved(slab(96, -470, -200, 40, 0), VAT_X, 0)
    yield solid(niche, TEAL), flat(niche.buffer(-12), DUSK), flat(union(*(star(VAT_X + x, y, 7) for x, y in ((-66, -390), (68, -350), (-64, -280)))), BUTTER)
    yield solid(moved(tub(30, 70, -512, -448, 12), VAT_X, 0), PUMPKIN), solid(pillow(VAT_X - 78, -458, VAT_X + 78, -436), BRASS)
    yield glowing(solid(drips(VAT_X - 52, VAT_X + 52, -434, (8, 30, 4, 16), 16), GOO))

    yield solid(pillow(-470, -30, -430, 0, 8) | pillow(-226, -30, -186, 0, 8), DUSK)
    yield solid(pillow(-490, -322, -166, -18, 30, 3), TEAL), solid(pillow(-498, -332, -158, -308, 11), BRASS)
    yield flat(pillow(-478, -296, -178, -104, 22), shade(TEAL)), flat(pillow(-474, -292, -182, -112, 20), CREAM)
    for index, colour in enumerate(KNOBS.values()):
        x = -439 + 74 * index
        yield flat(line(16, (x, -254), (x, -150)), DUSK), solid(circle(x, -64, 19), BRASS), flat(circle(x, -66, 12), shade(colour, 1.5))

    yield monster_foot(-92), monster_foot(92)
    yield solid(slab(146, -210, -24, 44, 3), VIOLET, (dots(11, (-112, -84), (-98, -130), (110, -70), (106, -120)), light(VIOLET, 0.3)))
    yield solid(circle(0, -104, 70), BRASS), flat(circle(0, -106, 58), DUSK)
    yield solid(slab(164, -480, -176, 84, 4), VIOLET), solid(WINDOW.buffer(16), BRASS)
    yield flat(dots(4.5, *((side * 137, y) for side in (-1, 1) for y in (-380, -328, -276))), shade(BRASS))

    for side in (-1, 1):
        yield solid(taper(36, 16, (side * 130, -630), (side * 186, -696)), BRASS)
        yield solid(union(*(ellipse(side * x, y, reach, 8, side * 40) for x, y, reach in ((158, -663, 30), (172, -680, 23)))), PUMPKIN)
        yield solid(circle(side * 194, -706, 21), SKY), flat(circle(side * 194 - 7, -713, 6), CHINA)
    yield solid(slab(50, -672, -640, 10), BRASS)
    yield solid(rounded(slab(186, -656, -452, 88, 4) | pair(circle(186, -540, 30)), 6), VIOLET, rim=(-7, -12))
    yield flat(pair(ellipse(142, -504, 24, 15)), PINK)
    yield solid(pair(circle(78, -578, 66)), BRASS)
    yield flat(PORTHOLE.buffer(6), DUSK)


@drawing(frames=3)
def slime_mouth(frame):
    """Grinning, about to burp, and burping."""
    yield (grin(0, 0, 42), flat(line(9, (-20, 16), (0, 10), (20, 16)), THROAT), [flat(ellipse(0, 16, 40, 30), THROAT), flat(ellipse(0, 34, 22, 11), TONGUE)])[frame]
    yield flat(pair(pillow(5, -1 - 11 * (frame // 2), 27, 18 - 11 * (frame // 2), 5)), CHINA) if frame != 1 else []


@drawing(variants={"slime": GOO, "spark": BUTTER})
def slime_dial(colour):
    """Around its own middle."""
    yield flat(circle(0, 0, 55), CHINA)
    yield flat(dots(5, *(polar(0, 0, 43, angle) for angle in (-80, -52, -24))), STEEL), flat(dots(6.5, *(polar(0, 0, 43, angle) for angle in (4, 32))), colour)
    yield flat(dots(8, *(polar(0, 0, 42, angle) for angle in (58, 84))), CORAL)


@drawing
def slime_needle():
    """The needle carries the pupil, so the machine rolls its eyes."""
    return flat(taper(12, 5, (0, 0), (0, -46)), CORAL), flat(circle(0, -8, 24), INK), flat(circle(7, -16, 7) | circle(-9, 2, 3), CHINA)


@drawing(frames=2)
def slime_tank(frame):
    colour = "#DDF7A8" if frame else "#7FB59A"
    weeds = union(*(taper(15, 7, (x, -220), (x + 9, -220 - height / 2), (x - 5, -220 - height)) for x, height in ((-100, 100), (-78, 64), (98, 120))))
    return glowing_if(frame, flat(WINDOW, colour), flat(weeds & WINDOW, shade(colour, 0.7)),
                      flat(ring(-70, -380, 13, 4) | ring(66, -396, 9, 4) | ring(84, -364, 6, 3), light(colour, 0.6)))


@drawing
def slime_tank_front():
    pool = (below(-228) | dots(20, *((x, -222 + x % 7) for x in range(-120, 130, 34)))).buffer(8).buffer(-8)
    yield glowing(flat(pool & WINDOW, GOO), flat(drips(-130, 130, -444, (60, 18, 32, 8, 14, 36, 12, 52), 20) & WINDOW, GOO))
    yield flat(dots(5, (-66, -224), (20, -220), (78, -226)), light(GOO, 0.7))


@drawing
def slime_vat():
    body = moved(slab(122, -226, -16, 50, 5), VAT_X, 0)
    yield solid(moved(pair(pillow(56, -34, 98, 0, 9)), VAT_X, 0), DUSK)
    yield clipped(above(99) - PORTHOLE, solid(body, PUMPKIN)), solid(PORTHOLE.buffer(13) - PORTHOLE, BRASS)
    yield flat(PORTHOLE, GOO, 0.3), flat(line(7, *(polar(VAT_X, -118, 56, angle) for angle in (-70, -48, -26))), CHINA, 0.8)
    yield solid(pillow(VAT_X - 132, -238, VAT_X + 132, -208, 14), BRASS)
    yield glowing(solid(drips(VAT_X + 40, VAT_X + 128, -234, (14, 36, 70), 20) | drips(VAT_X - 126, VAT_X - 74, -234, (48, 16), 20), GOO))


@drawing
def slime_platform():
    """Its top is the pivot."""
    return solid(slab(14, 0, 48, 3), STEEL), solid(slab(66, -4, 16, 9), WINE)


@drawing(frames=2)
def slime_warning_lamp(frame):
    dome = rounded(ellipse(0, -672, 38, 54) & above(-670), 4)
    return glowing_if(frame, solid(dome, "#FFD95A" if frame else WINE), flat(line(7, (-20, -690), (-15, -704), (-6, -712)), CHINA, 0.8))


@drawing(frames=5)
def slime_sparks(frame):
    """The last frame is at rest."""
    if frame == 4:
        return flat(pair(circle(194, -706, 4)), light(SKY))
    points = [(-176 + 44 * step, -712 - 46 * math.sin(step * math.pi / 8) + (0 < step < 8) * 17 * (-1) ** (step + frame) * (1 + frame % 3 / 3)) for step in range(9)]
    flashes = pair(turned(star(194, -706, 30 + 8 * (frame % 2), 6), frame * 17, (194, -706)))
    return glowing(flat(bent_line(15, *points) | flashes, BUTTER), flat(bent_line(6, *points) | flashes.buffer(-9), CHINA))


@drawing(variants=KNOBS, frames=4)
def slime_knob(colour, frame):
    """Around the middle of its slot: down, and then up."""
    y = (52, 20, -20, -52)[frame]
    return solid(line(13, (0, 0), (0, y)) | circle(0, 0, 13), STEEL), solid(circle(0, y, 30), colour), googly(0, y - 2, 17, (0, y / 170))


@drawing(variants=KNOBS)
def slime_knob_light(colour):
    """Lit while the knob is right, around its own middle."""
    return glowing(flat(circle(0, 0, 26), light(colour, 0.6)), flat(circle(0, 0, 17), colour), flat(circle(-5, -6, 5), CHINA))


@drawing(frames=2)
def slime_button(frame):
    """It stands on the pivot."""
    y = -48 + 4 * frame
    drop = (circle(0, y + 6, 17) | circle(0, y - 24, 3)).convex_hull
    return flat(circle(0, -44, 46), shade(CHERRY, 1.5)), solid(circle(0, y, 44 - frame * 2), GOO if frame else CHERRY), flat(drop, CHINA)


@drawing(frames=5)
def slime_hatch(frame):
    """Two jaws, around their middle."""
    teeth = above(0) - dots(11, (-22, 0), (22, 0)) | dots(11, (-44, 0), (0, 0), (44, 0))
    opening, gap = circle(0, 0, 60), (0, 12, 30, 48, 64)[frame]
    yield flat(moved(below(-30) - teeth, 0, gap) & opening, CREAM), flat(moved(teeth, 0, -gap) & opening, PUMPKIN)
    yield flat(ring(0, 0, 61, 5), shade(BRASS))


@drawing
def slime_blueprint():
    yield solid(slab(138, -186, 0, 8, 2), "#5C8FD6"), flat(slab(126, -174, -14, 4, 0) - slab(123, -171, -17, 3, 0), GLASS)
    for index, (colour, is_up) in enumerate(zip(KNOBS.values(), SOLUTION)):
        x, y = -87 + 58 * index, -136 if is_up else -52
        yield flat(line(6, (x, -136), (x, -52)) | circle(x, -94, 8) | circle(x, y, 25), CHINA), flat(circle(x, y, 21), colour), googly(x, y, 11, (0, -0.3 if is_up else 0.3))
    yield solid(drips(-144, -92, -186, (22, 6), 16) | drips(96, 144, -186, (5, 14), 16), GOO)


@drawing
def slime_tub():
    """What wells up in it, around the middle of its rim."""
    heap = (dots(34, (-72, -4), (68, -6)) | circle(-6, 4, 44)).buffer(10).buffer(-10) & above(24)
    return glowing(solid(heap, shade(GOO, 0.35)), flat(dots(7, (-80, -22), (58, -26)), light(GOO, 0.7)))


@drawing
def slime_tub_front():
    yield ground_shadow(220), solid(pair(taper(34, 22, (74, -30), (92, -11))), behind(DUSK)), solid(pair(ring(126, -88, 17, 9)), BRASS)
    yield solid(rounded(ellipse(0, -80, 124, 72) & below(-128), 6), DUSK), solid(slab(128, -140, -114, 13), VIOLET)
    yield face(2, -74, 1.7, "laugh", ink=CREAM), glowing(solid(drips(-122, -44, -136, (18, 52, 12), 20) | drips(56, 116, -136, (14, 38), 20), GOO))
