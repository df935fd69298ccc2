"""The elevator: a shaft, the cabin that slides in it, its gate, and the front that hides the cabin's way."""

from ..playset._spooks import *

OPENING = slab(190, -474, 60, 46, 0)


@drawing
def lift_shaft():
    bricks = union(*(pillow(x, y, x + 70, y + 30, 8) for x, y in ((-170, -420), (60, -350), (-130, -250), (90, -170), (-60, -90), (-180, -130))))
    yield flat(slab(210, -500, 4, 2, 0), DUSK), flat(bricks, light(DUSK, 0.14)), flat(pair(pillow(155, -500, 165, 0, 2, 0)), STEEL)
    yield glowing(ghost(0, -150, 62, "cheeky", arms=1))


@drawing
def lift_cabin():
    wall = slab(200, -490, 0, 14, 0)
    quilt = union(*(bent_line(4, (x, -190), (x + side * 150, -40)) for x in range(-375, 376, 75) for side in (-1, 1)))
    yield flat(wall, "#F6CFA8"), flat(wall & columns(26, *range(-180, 200, 60)), "#F2BF96")
    yield flat(wall & below(-190), WINE), flat(wall & quilt & below(-190) & above(-44), shade(WINE, 0.7)), solid(slab(200, -200, -184, 3, 0), BRASS)
    yield flat(wall & below(-46), VIOLET), flat(ellipse(20, -22, 120, 15), light(VIOLET, 0.3)), solid(slab(200, -4, 10, 3, 0), BRASS)
    yield flat(web(192, -470, 130, 180, 270), CHINA), solid(ellipse(-56, -290, 50, 64), BRASS), flat(ellipse(-56, -292, 39, 53), GLASS), ghost(-56, -252, 24, "laugh", arms=1)
    yield flat(line(5, (10, -490), (10, -450)), DUSK), glowing(pumpkin(10, -424, 34, "#FFB648"), face(11, -426, 0.7))
    yield solid(pair(taper(18, 11, (60, -110), (50, -30)), 78), WALNUT), solid(pillow(16, -130, 140, -96, 16, 2), PUMPKIN)


@drawing(frames=8)
def lift_gate(frame):
    width = 380 - 330 * (0, 0.08, 0.24, 0.44, 0.64, 0.82, 0.95, 1)[frame]
    xs = [-190 + width * index / 5 for index in range(6)]
    lattice = union(*(bent_line(6, (a, y), (b, y + 84)) for y in (-190, -106) for pair_ in zip(xs, xs[1:]) for a, b in (pair_, pair_[::-1])))
    crown = union(*(bent_line(6, (a, -466), (b, -412)) for pair_ in zip(xs, xs[1:]) for a, b in (pair_, pair_[::-1])))
    yield flat(lattice | crown, shade(BRASS)), flat(union(*(line(7, (x, -474), (x, -4)) for x in xs)), BRASS)
    yield flat(dots(7, *((x, y) for x in xs for y in (-412, -190, -106, -22))), light(BRASS))
    yield solid(line(13, (xs[-1], -474), (xs[-1], -6)), BRASS), solid(circle(xs[-1] - 4, -240, 19), PUMPKIN)


def portal():
    yield solid(slab(292, -560, 4, 20, 0) - OPENING, TEAL, rim=(-5, -7))
    yield flat(OPENING.buffer(11) - OPENING & above(0), BRASS)
    yield solid(pair(pillow(196, -44, 302, 6, 10)), VIOLET)
    yield glowing(flat(union(*(star(-246, y, 13) for y in (-400, -140))) | star(246, -420, 13) | star(246, -110, 13) | crescent(-246, -270, 26), BUTTER))
    yield solid(pair(moved(bat_wing(215, 4), 74, -566)), VIOLET)
    ears = pair(polygon((20, -660), (92, -730), (92, -610), radius=9))
    yield solid(rounded(ellipse(0, -584, 112, 96) | ears, 5), VIOLET), flat(ears.buffer(-14) & above(-668), PINK)
    yield glowing(solid(rounded(ellipse(0, -596, 90, 88) & below(-604), 10), "#FBDFA4"), flat(pair(polygon((16, -606), (40, -606), (28, -580))), CHINA))
    yield glowing(pumpkin(-54, -566, 21), flat(crescent(56, -568, 20), PLUM))


@drawing(frames=2)
def lift_eyes(are_shut):
    """The bat's eyes, around the pivot."""
    eyes = [googly(-34, 0, 21), googly(34, 0, 21)]
    yield glowing(*eyes) if not are_shut else [solid(pair(circle(34, 0, 21)), light(VIOLET, 0.2)), flat(pair(line(5, (20, 3), (34, 10), (48, 3))), INK)]


@drawing
def lift_front_hall():
    """A turret goes up through the roof."""
    tower = slab(262, -900, -540, 2, 0)
    yield flat(tower, "#B9A2D8"), flat(tower & rows(5, *range(-880, -540, 46)), "#A78ECB"), flat(tower - columns(490, 0), "#9C82C2")
    yield solid(slab(286, -752, -728), CREAM), glowing(flat(pair(rounded(circle(170, -826, 30) | pillow(140, -826, 200, -776, 2, 0), 3)), "#FFD071"))
    yield portal()


@drawing
def lift_front_attic():
    """A starry landing lies before it, and the shaft goes on below."""
    landing = tub(236, 262, 0, 142, 3)
    yield flat(slab(262, 130, 240, 2, 0), "#9C82C2"), flat(slab(262, 130, 240, 2, 0) & rows(5, 186), "#8A70B4")
    yield flat(landing, "#BDA9D6"), flat(union(*(star(x, y, 11) for x, y in ((-170, 46), (-60, 92), (50, 44), (170, 90)))), "#DCCDEB")
    yield solid(slab(272, 136, 160), CREAM), flat(slab(236, 0, 10, 2, 0), BRASS)
    for x in (-190, 190):
        yield flat(line(6, (x * 1.22, -680), (x * 1.22, -540)), SAND), solid(ring(x, -680, 40, 14) | circle(x, -680, 11), BRASS)
        yield flat(union(*(line(6, (x, -680), point) for point in around(x, -680, 36, 5))), shade(BRASS))
    yield portal()


@drawing
def lift_needle():
    """It hangs from the pivot, as the bat's tongue."""
    return solid(taper(22, 12, (0, 0), (0, 40)), TONGUE)


@drawing(variants={"hall": "hall", "attic": "attic"}, frames=3)
def lift_button(floor, frame):
    yield solid(circle(0, 0, 46), BRASS), flat(circle(0, -2, 37), (CREAM, LAMPLIGHT, PINK)[frame])
    yield pumpkin(0, 2, 27) if floor == "hall" else flat(crescent(2, -2, 26) | star(13, -9, 8), PLUM)
