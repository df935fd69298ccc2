"""Furniture that lifts, unfolds, slides aside or hides something."""

from kit import *

from ._joinery import OPENING_FRAMES, hollow, knob, legs, lifting_lid

_GHOST = "#F2ECEE"
_EARTH = "#96604A"


@drawing
def bench_chest():
    yield flat(slab(108, -82, -12, 8), shade(SKY, 2))
    yield bench_chest_front()


@drawing
def bench_chest_front():
    yield legs(92, -22, WALNUT, 20, 4)
    yield solid(slab(114, -74, -10, 11), SKY)
    yield flat(pillow(-98, -61, -30, -26, 8) | pillow(28, -61, 96, -26, 8), shade(SKY, 0.5))
    yield flat(heart(-1, -43, 14), CREAM)


@drawing(frames=OPENING_FRAMES)
def bench_chest_lid(frame):
    return lifting_lid(119, -72, 70, BUTTER, frame)


@drawing
def salon_chair():
    """The foot of the chair."""
    yield ground_shadow(130)
    yield solid(slab(11, -84, -10, 4), STEEL)
    yield solid(slab(58, -16, 0, 8), SLATE)


@drawing
def salon_chair_seat():
    """Its pivot is the middle of the seat's top."""
    yield flat(slab(7, 10, 84, 3), shade(STEEL))
    yield solid(slab(58, -116, 4, 26, 3), behind(ROSE))
    yield flat(dots(4, (-22, -80), (22, -80), (0, -52)), shade(ROSE, 1.4))
    yield solid(slab(70, 0, 26, 13), ROSE)
    yield solid(pair(pillow(58, -34, 80, 16, 11)), PLUM)


@drawing(variants={"up": (LEAF, -1), "down": (CORAL, 1)})
def pedal(look):
    colour, way = look
    yield solid(slab(27, -46, 0, 14), colour)
    yield flat(polygon((-13, -25 - 8 * way), (13, -25 - 8 * way), (0, -25 + 11 * way), radius=3), CREAM)


@drawing
def make_up_case():
    yield ground_shadow(140)
    yield solid(slab(70, -62, 0, 13), PLUM, (rows(9, -48), BUTTER))
    yield flat(heart(0, -25, 12), PINK)


@drawing(frames=OPENING_FRAMES)
def make_up_case_lid(frame):
    return lifting_lid(73, -60, 60, ROSE, frame, thickness=18)


@drawing
def make_up_tray():
    """The struts reach down into the case."""
    yield flat(line(6, (-40, 0), (40, 52)) | line(6, (40, 0), (-40, 52)), BUTTER)
    yield flat(slab(80, -32, 0, 6), shade(PINK, 1.8))


@drawing
def make_up_tray_front():
    yield solid(slab(84, -24, 4, 9), PINK)
    yield flat(dots(4, (-40, -12), (0, -12), (40, -12)), CREAM)


@drawing
def ghost_chest():
    yield ground_shadow(160)
    yield solid(slab(80, -84, 0, 10), WALNUT, (columns(14, -50, 50), SLATE))
    yield solid(slab(13, -70, -38, 6), BUTTER)
    yield flat(circle(0, -58, 4) | line(4, (0, -58), (0, -48)), INK)


@drawing(frames=OPENING_FRAMES)
def ghost_chest_lid(frame):
    return lifting_lid(85, -82, 76, PLUM, frame)


@drawing
def chest_ghost():
    sheet = circle(0, -152, 42) | tub(42, 30, -152, -70, 4) | pair(taper(22, 16, (34, -122), (62, -146)))
    yield typed("Glow", solid(rounded(sheet, 4), _GHOST))
    yield flat(pair(ellipse(15, -158, 6, 8)) | ellipse(0, -136, 7, 9), INK)
    yield flat(pair(ellipse(28, -143, 7, 5)), PINK)


@drawing
def little_star():
    yield typed("Glow", solid(star(0, 0, 16), BUTTER))


@drawing
def leaf_rake():
    yield solid(line(9, (0, -40), (0, -170)), OAK)
    yield solid(union(line(10, (-62, -34), (62, -34)), *(line(8, (x, -34), (x, -4)) for x in range(-60, 61, 24))), SEA)
    yield solid(slab(9, -182, -150, 6) | slab(10, -56, -32, 5), CORAL)


@drawing(frames=3)
def molehill(frame):
    """The mole comes up."""
    if frame:
        mole = [solid(ellipse(0, -30, 20, 34), SLATE), flat(ellipse(1, -44, 7, 5), PINK),
                flat(pair(line(3, (5, -53), (9, -55), (13, -53))), CREAM), solid(pair(ellipse(19, -30, 8, 6)), PINK)]
        yield clipped(above(-4), moved(mole, 0, (0, 16, -4)[frame]))
    yield solid(rounded(ellipse(0, 0, 42, (38, 28, 24)[frame]) & above(0), 4), _EARTH)
    yield flat(dots(3.5, (-20, -12), (4, -15), (22, -9)), light(_EARTH, 0.25))


@drawing
def rake_outline():
    """Painted on the wall where the rake hangs."""
    yield flat(union(*(fill.shape for fill in fills_of(leaf_rake()))).buffer(3), PLUM, 0.25)


@drawing
def screen_roller():
    yield solid(slab(152, -13, 13, 13, 0), SEA)
    yield [knob(x, 0, BUTTER, 12) for x in (-152, 152)]


@drawing
def screen_sheet():
    """Its pivot is the middle of its lower bar."""
    yield flat(slab(138, -200, 0, 2, 0), CHINA)
    yield solid(slab(144, -6, 8, 7, 0), SEA)
    yield flat(line(4, (0, 8), (0, 24)) | ring(0, 36, 11, 6), CORAL)


@drawing
def screen_slit():
    """Where the sheet can be seen: below the roller."""
    yield flat(slab(160, 0, 260, 1, 0), INK)


@drawing
def planet_slide():
    sky = slab(118, -76, 76, 14)
    belt = turned(ellipse(0, 0, 76, 18) - ellipse(0, -2, 54, 9), -14)
    yield typed("Glow", flat(sky, "#5C649B"), flat(belt, PINK), solid(circle(0, 0, 42), AMBER),
                flat(belt & turned(below(0), -14), PINK), flat(star(-84, -42, 10) | star(88, 40, 9) | star(72, -50, 6), BULB))


@drawing
def wall_niche():
    yield solid(slab(58, -116, 0, 12), STEEL)
    yield hollow(slab(48, -106, -12, 8), STEEL, depth=1.5)


@drawing
def niche_picture():
    yield solid(slab(68, -128, 10, 9), BUTTER)
    canvas = slab(54, -114, -6, 5)
    yield clipped(canvas, flat(canvas, "#BFE6EE"), flat(circle(26, -88, 12), ORANGE),
                  flat(polygon((-70, 0), (-16, -90), (40, 0), radius=6), LILAC), flat(ellipse(30, 0, 70, 32), LEAF))


@drawing
def alcove():
    yield hollow(circle(0, -320, 100) | slab(100, -320, 0, 2, 0), LILAC)
    yield flat(star(-40, -350, 11) | star(44, -320, 8), BUTTER)
    yield solid(slab(100, -92, 0, 8), ROSE, (below(-64), OAK))


@drawing
def sliding_bookcase():
    yield solid(slab(112, -432, 0, 12), WALNUT)
    yield hollow(slab(96, -414, -22, 7), WALNUT, -318, -220, -122)
    spines = (CORAL, SEA, BUTTER, PLUM, SKY, ROSE, LEAF)
    for row, foot in enumerate((-318, -220, -122, -22)):
        for index in range(6 - row % 2):
            x = -86 + 28 * index + 30 * (row % 2)
            top = foot - 60 - 9 * ((index + row) % 3)
            yield solid(pillow(x, top, x + 26, foot, 4, 0), spines[(index + 2 * row) % 7], (rows(6, top + 14), CREAM))
