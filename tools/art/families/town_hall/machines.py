"""The bag check and the office."""

from ._parts import *

_SCAN = "#9CF0B4"
_BELLY = slab(112, -338, -110, 46)


def _owl_eyes(look, pupil):
    for x in (-58, 58):
        yield flat(circle(x, -404, 40), CHINA), flat(circle(x + look[0], -404 + look[1], pupil), INK)
        yield flat(circle(x + look[0] + pupil * 0.35, -404 + look[1] - pupil * 0.4, pupil * 0.33), CHINA)


@drawing
def bag_check():
    """The belt's top is at 1.35."""
    yield ground_shadow(700)
    yield solid(union(*(pillow(x - 13, -90, x + 13, 0, 6) for x in (-310, -210, 210, 310))), behind(STEEL))
    yield solid(slab(140, -100, 0, 14), behind(PLUM)), solid(pair(dots(17, (44, -10), (70, -8), (96, -10)) & above(4)), AMBER)
    yield typed("Glow", flat(_BELLY.buffer(8), NIGHT_TEAL),
                flat(_BELLY & (rows(3, *range(-310, -110, 40)) | columns(3, *range(-80, 81, 40))), light(NIGHT_TEAL, 0.14)))


@drawing(frames=4)
def bag_check_belt(frame):
    band = slab(360, -123, -72, 25, 0)
    yield flat(band, SLATE), flat(band.buffer(-9), STEEL)
    yield flat((band - band.buffer(-9)) & columns(9, *range(-360 + frame * 8, 360, 32)), light(SLATE, 0.25))
    for x in range(-334, 335, 74):
        yield flat(circle(x, -97, 13), BUTTER), flat(circle(*polar(x, -97, 6, frame * 90), 4), OAK)


@drawing
def bag_check_owl():
    """The scanner, in front of the belt."""
    yield typed("Glow", flat(_BELLY, "#58D0C8", 0.3),
                flat(line(9, (-84, -262), (-46, -308)) | line(6, (-82, -228), (-68, -246)), CHINA, 0.4))
    for side in (-1, 1):
        yield solid(union(*(taper(46, 26, (side * 138, -340), (side * x, y)) for x,
                            y in ((200, -262), (182, -226), (156, -206)))), LILAC)
    yield solid(slab(30, -540, -470, 28), shade(CORAL, 0.7)), solid(slab(42, -490, -466, 7), STEEL)
    body = rounded(slab(152, -474, -58, 60) | pair(polygon((70, -466), (156, -520), (150, -400))), 8)
    yield solid(body - _BELLY, PLUM, (_BELLY.buffer(11), BUTTER), (dots(54, (-58, -404), (58, -404)), LILAC), rim=(-4, -6))
    yield _owl_eyes((-12, 6), 20)
    yield solid(polygon((-22, -384), (0, -398), (22, -384), (0, -342), radius=6), AMBER)
    yield [flat(circle(x, -79, 9), colour) for x, colour in ((-34, CORAL), (0, BUTTER), (34, MINT))]


@drawing
def bag_check_alarm():
    """Blinks over the owl."""
    rays = union(*(taper(7, 13, polar(0, -514, 48, angle), polar(0, -514, 78, angle)) for angle in (-75, -38, 0, 38, 75)))
    yield typed("Glow", flat(_BELLY, _SCAN, 0.35), flat(_BELLY & rows(7, *range(-310, -110, 40)), "#E6FFE0", 0.6),
                flat(slab(30, -540, -470, 28) & above(-490), "#FF7A66"), flat(ellipse(0, -512, 12, 15), BULB), flat(rays, BUTTER),
                flat(dots(46, (-58, -404), (58, -404)), _SCAN), _owl_eyes((0, 20), 13))


@drawing
def copier():
    """Asleep. The glass is at 2.35."""
    yield ground_shadow(290)
    yield solid(pair(circle(100, -14, 15)), SLATE)
    yield solid(slab(138, -204, -14, 26), SKY, (below(-66), CREAM))
    yield flat(line(7, (-30, -42), (30, -42)), STEEL), flat(slab(106, -180, -84, 22), light(SKY, 0.55))
    yield solid(slab(146, -213, -190, 9), CREAM), flat(slab(126, -213, -203, 4), GLASS)
    yield shut_eyes(-26, -140, 36, 13), smile(-26, -114, 9), solid(circle(66, -132, 27), STEEL)


@drawing
def copier_display():
    """Its face while it is awake."""
    sheets = [flat(pillow(54, -148, 72, -124, 3), light(LEAF, 0.6)), flat(pillow(61, -141, 79, -117, 3), CHINA)]
    yield typed("Glow", flat(slab(106, -180, -84, 22), "#E2F6F0"), flat(slab(126, -213, -203, 4), "#B8F4E4"),
                open_eyes(-26, -142, 36, 12),
                blush(-26, -118, 56, "#E2F6F0"), smile(-26, -116, 15), solid(circle(66, -132, 29), LEAF), sheets)


@drawing(frames=4)
def copier_lid(frame):
    top = (-234, -275, -335, -362)[frame]
    yield solid(slab(144, top, -208, 12), SKY)
    yield flat(slab(124, top + 18, -216, 8), CHINA) if frame else []
    yield solid(slab(38, top - 12, top + 8, 8), BUTTER)


@drawing(frames=10)
def copier_chute(frame):
    """On the copier's pivot. From frame 1 on, the light sweeps over the glass and a sheet slides out."""
    if frame > 5:
        yield moved(turned(solid(slab(36, -8, 4, 3), CHINA), 24), 128 + (frame - 5) * 19, -132 + (frame - 5) * 8.5)
    yield solid(taper(20, 15, (140, -112), (204, -84)) | pillow(130, -156, 150, -100, 8), BUTTER)
    if frame:
        x = (-104, -52, 0, 52, 104, 52, 0, -52, -104)[frame - 1]
        yield typed("Glow", flat(polygon((x - 12, -208), (x - 44, -350), (x + 44, -350), (x + 12, -208), radius=8), _SCAN, 0.45),
                    flat(pillow(x - 20, -217, x + 20, -200, 7), "#F4FFE8"), flat(pillow(-96, -170, 32, -92, 10), "#E2F6F0"),
                    shut_eyes(-26, -138, 36, 13, -8), grin(-26, -120, 14 + frame % 2 * 4))


@drawing
def shredder():
    """A monster that looks up with its mouth open. The rim is at 1.75."""
    yield ground_shadow(170)
    for x in (-42, 42):
        yield solid(line(15, (x * 0.8, -170), (x, -214)) | circle(x, -226, 25), ORANGE)
        yield flat(circle(x, -227, 17), CHINA), flat(circle(x + 2, -231, 9), INK), flat(circle(x + 5, -235, 3), CHINA)
    yield solid(slab(84, -200, -130, 30), ORANGE), flat(slab(70, -188, -140, 20), THROAT)
    yield flat(union(*(polygon((x - 13, -190), (x + 13, -190), (x, -166), radius=3) for x in (-42, -14, 14, 42))), CHINA)


@drawing
def shredder_front():
    yield solid(pair(ellipse(46, -10, 27, 12)), behind(ORANGE))
    yield flat(union(*(polygon((x - 12, -146), (x + 12, -146), (x, -170), radius=3) for x in (-54, -27, 0, 27, 54))), CHINA)
    yield solid(tub(86, 70, -152, -10, 20), ORANGE)
    window = slab(52, -112, -32, 18)
    yield flat(window.buffer(6), BUTTER), flat(window, shade(GLASS))
    for x, colour in zip(range(-40, 41, 16), (CHINA, PINK, CHINA, BUTTER, CHINA, MINT)):
        yield flat(line(7, (x, -116), (x + 5, -92), (x - 4, -70), (x + 3, -44 - x % 13)) & window, colour)


@drawing
def clerks_desk():
    """Its top is at 1.6."""
    yield ground_shadow(390)
    yield solid(taper(20, 13, (-170, -130), (-178, -6)) | taper(20, 13, (170, -130), (178, -6))
                | line(9, (-172, -48), (172, -48)), behind(BIRCH))
    yield solid(slab(200, -144, -120, 9), BIRCH)


@drawing(frames=len(PAGES) + 1)
def computer(page):
    yield solid(tub(18, 34, -50, -8), behind(LILAC)), solid(pair(polygon((40, -180), (78, -212), (86, -170), radius=6)), LILAC)
    yield solid(slab(96, -188, -40, 24), LILAC)
    face = [open_eyes(0, -124, 28, 10), blush(0, -102, 48, GLASS), smile(0, -102, 12)]
    sheet = [flat(slab(46, -166, -66, 6), CHINA), placed([*PAGES.values()][page - 1](), 0, -116, 1.25),
             flat(bent_line(5, (60, -125), (68, -116), (60, -107)), SEA)]
    yield typed("Glow", flat(slab(80, -173, -59, 14), GLASS), sheet if page else face)
    yield solid(tub(66, 78, -22, 0, 6), CREAM), flat(union(*(pillow(x - 7, -17, x + 7, -9, 2) for x in range(-50, 51, 20))), PLUM)


@drawing(frames=7)
def printer(frame):
    """From frame 1 on it sticks out a sheet, like a tongue."""
    yield solid(slab(42, -146 + frame * 8, -80, 4), CHINA)
    yield solid(slab(70, -96, 0, 22), ROSE, (above(-80), PINK))
    yield shut_eyes(0, -56, 28, 9, -6) if frame else open_eyes(0, -58, 28, 8)
    yield flat(line(12, (-42, -28), (42, -28)), THROAT)
    if frame:
        yield solid(slab(35, -28, frame * 14 - 22, 3), CHINA), flat(circle(frame % 2 * 16 - 8, -84, 6), LAMPLIGHT)


@drawing(frames=2)
def print_button(is_pressed):
    """It stands on its pivot."""
    yield solid(slab(33, -16, 0, 6), STEEL)
    yield moved([solid(slab(28, -62, -14 - 8 * is_pressed, 22), LEAF),
                 flat(line(7, (0, -52), (0, -36)) | polygon((-14, -40), (14, -40), (0, -22), radius=2), CHINA)], 0,
                8 * is_pressed)


@drawing
def mayors_desk():
    """Its top is at 2. The drawers are at x -1.45 and 1.45."""
    yield ground_shadow(430)
    yield solid(slab(70, -164, -40, 8), behind(WALNUT))
    for x in (-130, 130):
        yield solid(dots(15, (x - 52, -12), (x + 52, -12)), GOLD), solid(pillow(x - 78, -166, x + 78, -14, 10), WALNUT)
        yield flat(pillow(x - 64, -146, x + 64, -86, 6), shade(WALNUT, 2)), flat(blossom(x, -48, 19), OAK)
    yield solid(slab(220, -180, -156, 10), OAK, (above(-173), SEA))


@drawing(frames=5)
def mayors_drawer(frame):
    sunk = frame * 10
    yield moved([solid(slab(68 + frame, -148, -84, 8), CORAL), solid(circle(0, -117, 17), GOLD),
                 flat(circle(0, -121, 5) | tub(2.5, 5, -120, -107, 1), THROAT)], 0, sunk)


@drawing(frames=5)
def desk_gems(lit):
    for index, x in enumerate((-36, -12, 12, 36)):
        gem = flat(circle(x, -136, 10), (BUTTER, _SCAN, _SCAN, "#FF9A88")[index] if index < lit else shade(WALNUT, 2))
        yield typed("Glow", gem) if index < lit else gem


@drawing(frames=2)
def desk_knob(is_pressed):
    """The pivot is its middle."""
    yield solid(circle(0, 0, 28 - 3 * is_pressed), GOLD)
    yield flat(ring(0, -1, 12, 6) - polygon((0, 0), (4, -30), (30, -10), radius=0)
               | polygon((-4, -23), (12, -13), (-4, -3), radius=1), WALNUT)


@drawing(variants={"duck": duck, "frog": frog, "bell": bell}, frames=2)
def desk_ornament(ornament, speaks):
    yield solid(slab(40, -14, 0, 6), GOLD), moved(ornament(speaks), 0, -11 - 6 * speaks)


@drawing
def speck_shred():
    yield flat(line(6, (-3, -18), (4, -6), (-4, 6), (3, 18)), TINTABLE)
