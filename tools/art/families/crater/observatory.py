"""The observatory, cut open, and its instruments."""

from kit import *

from ..playset._planets import *

SHELL, INSIDE, BRASS = "#F6EEF2", "#AE9CDC", "#F3C05C"


@drawing
def dome():
    """The pivot is in the middle, where wall and floor meet. The telescope looks out through the gap on the right."""
    outer = ellipse(0, -300, 810, 540) & above(-300) | slab(810, -304, 0, 0, 0)
    inner = outer.buffer(-38) | slab(772, -100, 0, 0, 0)
    gap = turned(pillow(176, -1300, 436, -440, 90, 0), 47, (306, -353))
    ribs = union(*(ellipse(0, -300, half, 510).boundary.buffer(5) for half in (270, 560))) & above(-190)
    yield flat(inner - gap, INSIDE), flat((ribs & inner) - gap, shade(INSIDE, 0.35))
    yield flat(inner & below(-190), "#EBD9E6"), flat(inner & rows(18, -190), "#F6DFA8")
    for index, x in enumerate(range(-700, 701, 140)):
        phase = circle(x, -104, 30)
        yield flat(phase, "#DCC5DE"), flat(phase - moved(phase, (index - 5) * -12 + (66 if index > 5 else -66), 0), "#FBF0D2")
    yield flat(gap.buffer(14) - gap & inner, "#F6DFA8")
    yield solid(rounded(outer - inner - gap, 6), SHELL, (rows(22, -300), CORAL), rim=(-5, -8))
    floor = polygon((-810, -4), (810, -4), (850, 170), (-850, 170), radius=4)
    yield flat(floor, "#F1DDC0"), flat(floor & rows(14, 0), "#D9BBB4")
    yield flat((ellipse(0, 84, 640, 54) - ellipse(0, 84, 600, 44)) | union(*(scaled(star(x, 84, 44), 1, 0.45) for x in (-380, 0, 380))), "#E6C8A8")


@drawing(variants={"planet": 0, "moon": 1, "saucer": 2, "cat": 3, "comet": 4, "rocket": 5}, frames=4)
def sight(index, frame):
    """What the telescope finds, 150 across. Each goes round: swings, winks or flickers."""
    sway = (0, 1, 0, -1)[frame]
    cat = ((-40, 30), (-44, -40), (-16, -18), (16, -18), (44, -40), (40, 30), (0, 46), (-40, 30))
    stars = union(*(star(*at, 12 if (number + frame) % 4 == 0 else 8) for number, at in enumerate(cat[:-1])))
    cats_eyes = pair(line(4, (9, 8), (23, 8))) if frame == 3 else dots(5, (-16, 8), (16, 8))
    tail = taper(60, 8, (-14, 14), (54 + 4 * sway, -50 + 4 * sway))
    flame = leaf((0, 50), (0, 74 + 5 * sway), 22)
    return typed("Glow", moved((
        turned(planet(42, AMBER, belts, CREAM, PINK, asleep=frame == 3), 3 * sway),
        scaled(planet(56, MOON, pits, asleep=True), 1, 1 + 0.03 * sway),
        turned(scaled(small_saucer(ROSE), 1.3), -12 + 9 * sway),
        [flat(bent_line(3, *cat), LILAC), flat(stars | cats_eyes, BUTTER)],
        [flat(tail, ORANGE), moved(planet(36, BUTTER), -16, 16)],
        turned(scaled([flat(flame, BUTTER), small_rocket()], 1.05), 35),
    )[index], 0, 2 * sway))


@drawing(frames=6)
def great_telescope(frame):
    """Each frame looks a little elsewhere. What is there is seen on its round screen, 182 up."""
    tube = [solid(pillow(-206, -16, -140, 16, 8), BRASS), solid(pillow(-160, -42, -20, 42, 16), PLUM),
            solid(pillow(-60, -60, 370, 60, 20, 3), CORAL, (columns(20, 80, 290), CREAM)), flat(star(185, -3, 30), BUTTER),
            solid(pillow(350, -76, 416, 76, 20), BRASS), solid(ellipse(418, 0, 20, 64), GLASS),
            solid(pillow(40, -102, 170, -74, 10) | columns(12, 70, 140) & rows(24, -68), SEA)]
    yield ground_shadow(300)
    yield moved(turned(tube, (-43, -37, -48, -40, -46, -35)[frame]), 0, -380)
    yield solid(tub(44, 100, -380, -20, 20), SEA), solid(slab(140, -36, 0, 14), PLUM)
    yield solid(circle(0, -380, 46) | dots(11, *around(0, -380, 46, 10, frame * 18)), BRASS), flat(circle(0, -381, 16), CORAL)
    yield solid(circle(0, -180, 118), BRASS), flat(dots(5, *around(0, -181, 106, 12)), BULB)
    yield typed("Glow", flat(circle(0, -182, 94), DUSK), flat(dots(3.5, *around(0, -182, 80, 7, frame * 25)), BULB))


@drawing(frames=2)
def orrery_sun(is_on):
    """The pivot is its middle."""
    yield flat(line(6, (0, 0), (0, -232)) | ring(0, 0, 92, 4) | ring(0, 0, 140, 4), BULB)
    sun = [flat(star(0, 0, 58, 10), ORANGE), planet(44, LAMPLIGHT if is_on else AMBER, asleep=not is_on)]
    yield typed("Glow", sun) if is_on else sun


@drawing
def orrery_inner():
    return moved(planet(19, SKY, lands, LEAF, face=False), 92, 0), moved(planet(14, CORAL, pits, face=False), -80, 46)


@drawing
def orrery_outer():
    return moved(planet(21, BUTTER, hoop=ROSE, face=False), -99, -99), moved(planet(20, SEA, belts, MINT, face=False), 70, 121)


@drawing
def planet_rack():
    """Its boards are 1.5 and 2.9 up."""
    yield ground_shadow(400)
    yield solid(rounded(slab(206, -330, 0, 16) | ellipse(0, -330, 206, 90), 8), PLUM, rim=(-7, -9))
    yield flat(rounded(slab(188, -330, -22, 8) | ellipse(0, -330, 188, 72), 8), DUSK)
    yield flat(union(*(twinkle(x, y, 8) for x, y in ((-90, -364), (20, -380), (110, -356), (-140, -232), (60, -236), (-40, -104), (150, -100)))), LILAC)
    yield solid(union(*(slab(196, y, y + 16, 6) for y in (-261, -135, -24))), BRASS)


@drawing
def suit_pegs():
    yield solid(slab(122, -34, 4, 18), SEA)
    for x in (-66, 66):
        yield solid(star(x, -12, 17), BUTTER)
