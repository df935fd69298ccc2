"""The studio's machine for making people: the booth, its sign, the mixer and the tank that feed it."""

from kit import *

from ..playset._make_believe import *


@drawing(frames=3)
def booth(frame):
    """Its curtains part, frame by frame."""
    doorway = rounded(circle(0, -330, 128) | pillow(-128, -330, 128, -20, 2, 0), 3)
    yield solid(circle(0, -330, 196) | pillow(-196, -330, 196, 0, 14, 0), SEA, (doorway.buffer(22), BRASS), rim=(-12, -8))
    yield flat(dots(8, *(polar(0, -330, 173, angle) for angle in range(-90, 91, 30)), *((x, y) for x in (-173, 173) for y in (-240, -150, -60))), MINT)
    yield flat(doorway, BULB)
    yield flat(doorway & dots(1, (0, 0)).union(union(star(0, -300, 34), star(-30, -190, 20), star(28, -110, 24))), BUTTER)

    gap = (4, 44, 86)[frame]
    cloth = blob((gap * 0.2, -480), (gap * 0.5, -380), (gap, -240), (gap * 1.1, -120), (gap, -10), (150, -10), (160, -240), (150, -480))
    folds = union(*(line(5, (x + gap * 0.1, -440), (x + gap * 0.45, -240), (x + gap * 0.5, -40)) for x in (42, 84)))
    for side in (1, -1):
        yield solid(scaled(cloth, side, 1) & doorway, CORAL, (scaled(folds, side, 1), mix(CORAL, "#A83A48", 0.5)), rim=(-5, -3))
    yield solid(slab(216, -26, 0, 10), PLUM)

    # A face with a plus says what the booth is for.
    yield solid(circle(0, -452, 62), CREAM)
    yield solid(ellipse(-6, -448, 38, 34) | pair(circle(32, -444, 8), -6), "#EDB28C")
    yield flat(blob((-45, -452), (-36, -480), (-4, -490), (26, -480), (33, -452), (14, -466), (-14, -464)), "#8A5240")
    yield flat(pair(ellipse(8, -448, 4, 5.5), -6) | line(4, (-15, -433), (-6, -428), (3, -433)), INK)
    yield solid(circle(44, -412, 27), LEAF, (bent_line(9, (31, -412), (57, -412)) | bent_line(9, (44, -425), (44, -399)), CREAM))


@drawing(frames=2)
def marquee(frame):
    """A fan of stars over the booth. The pivot is the middle of the booth's arch."""
    for index, angle in enumerate(range(-60, 61, 24)):
        x, y = polar(0, 0, 262, angle)
        yield flat(line(7, polar(0, 0, 194, angle), (x, y)), SLATE)
        colour = (BUTTER, PINK, "#9FE0D2")[index % 3]
        if frame == 0:
            yield solid(turned(star(x, y, 30), angle, (x, y)), mix(colour, STEEL, 0.2))
        else:
            yield typed("Glow", flat(turned(star(x, y, 36), angle, (x, y)), colour), flat(circle(x, y, 9), BULB))


def _cog(x, y, radius, turn, colour):
    teeth = union(*(turned(pillow(-radius * 0.2, -radius * 1.25, radius * 0.2, 0, 4, 0), turn + 45 * tooth) for tooth in range(8)))
    yield solid(moved(rounded(teeth | circle(0, 0, radius), 2), x, y), colour)
    yield flat(circle(x, y, radius * 0.32), CREAM)


def _eyes(frame, x, y, radius):
    """Shut while the machine is off; then they roll."""
    if frame == 0:
        return [shut_eye(side * x, y, radius * 0.8) for side in (-1, 1)]
    return [eye(side * x, y, radius, polar(0, 0, 0.34, 120 * frame * side)) for side in (-1, 1)]


@drawing(frames=4)
def mixer(frame):
    """Frame 0 is asleep; in the others it juggles spare features over its funnel."""
    hop = (0, -6, 0, -3)[frame]
    yield ground_shadow(220), solid(pair(ellipse(62, -14, 38, 16)), CORAL)
    spares = (eye(0, 0, 16), solid(circle(0, 0, 15), CHERRY), laugh(0, -8, 19))
    places = ((-40, -408), (0, -414), (40, -408)) if frame == 0 else ((-54, -440), (0, -486), (54, -440))
    yield [moved(spare, *places[(index + frame) % 3]) for index, spare in enumerate(spares)]
    turn = 15 * max(frame - 1, 0)
    yield moved([
        solid(pair(taper(24, 18, (100, -210), (130, -190), (134, -150 - 30 * (frame % 2) * 2))), behind(LILAC)),
        solid(tub(78, 24, -404, -330, 10), BRASS, (rows(14, -390), CORAL)), solid(slab(110, -340, -20, 60, 3), LILAC, rim=(-10, -8)),
        shine(LILAC, (-88, -270), (-78, -302), (-52, -318), width=8), _eyes(frame, 40, -272, 26), flat(pair(ellipse(74, -236, 17, 10)), PINK),
        laugh(0, -240, 22) if frame else smile(0, -236, 16), solid(slab(86, -206, -82, 34), BRASS), flat(slab(76, -197, -93, 28), "#5E4680"),
        _cog(-26, -146, 33, turn, BUTTER), _cog(36, -136, 22, 20 - turn, CORAL)], 0, hop)
    for index, colour in enumerate((CHERRY, BUTTER, LEAF)):
        lamp = circle(-44 + 44 * index, -54 + hop, 13)
        yield flat(lamp.buffer(4), CREAM), typed("Glow", flat(lamp, light(colour))) if frame == index + 1 else flat(lamp, colour)


@drawing(frames=4)
def tank(frame):
    """Frame 0 is asleep; in the others its colours slosh and bubble."""
    glass = slab(80, -352, -120, 56, 3)
    swell = (0, 9, -9, 3)[frame]
    layers = [(line(200, (-110, y + 100), (-40, y + 100 + swell), (40, y + 100 - swell), (110, y + 100)), colour)
              for y, colour in zip(range(-314, -130, 36), (PINK, SKINS[1], SKINS[3], MOSS, LILAC))]
    yield ground_shadow(200), solid(pair(ellipse(56, -14, 34, 16)), PLUM), solid(glass, GLASS, *layers)
    if frame > 0:
        lift = 26 * (frame - 1)
        bubbles = union(*(circle(x, y - lift - 78 * row, size) for row in range(4) for x, y, size in ((-30, -76, 9), (8, -104, 13), (40, -66, 7))))
        yield flat(bubbles & glass, CHINA, 0.75)
    yield shine(GLASS, (-52, -316), (-62, -280), (-62, -220), width=8), solid(slab(54, -376, -342, 12), BRASS)
    yield solid(slab(100, -150, -18, 40, 3), ORANGE, (rows(16, -142), BRASS)), _eyes(frame, 36, -96, 22), flat(pair(ellipse(68, -66, 15, 9)), PINK)
    yield laugh(0, -66, 20) if frame else smile(0, -62, 14)


@drawing
def muddler():
    """The frame of three drums, whose feet are 0.7, 2.2 and 3.7 above the pivot."""
    yield ground_shadow(300), solid(pair(ellipse(90, -14, 44, 16)), PLUM)
    yield solid(pair(dots(20, *((146, y) for y in (-130, -265, -400)))), BRASS), solid(star(0, -548, 34), BUTTER)
    yield solid(slab(138, -500, -20, 36, 2) | ellipse(0, -490, 90, 40), ROSE, rim=(-8, -9)), flat(slab(116, -474, -57, 14, 0), shade(ROSE, 2))
    yield typed("GlowNightOnly", flat(dots(7, *((x, y) for x in range(-80, 81, 40) for y in (-42, -488))), BULB))


@drawing(variants={"head": 0, "body": 1, "legs": 2}, frames=12)
def drum(part, frame):
    """Every third frame shows one person's part; between them the drum rolls on to the next."""
    window = slab(112, -135, 0, 6, 0)
    people, shift = list(PEOPLE_IN_PARTS), -75 * (frame % 3)
    yield flat(window, CREAM)
    for step in range(2 if shift else 1):
        person = people[(frame // 3 + step) % len(people)]
        yield clipped(window, moved(scaled(part_of(person, part), 1.125), shift + 225 * step, 0))
    yield flat(window - slab(98, -200, 50, 2, 0), PLUM, 0.14)


@drawing(frames=2)
def bellows_camera(is_flashing):
    """It looks to the left."""
    yield ground_shadow(170), solid(union(*(taper(15, 10, (0, -200), (x, -6)) for x in (-66, 4, 66))), WALNUT)
    yield flat(line(7, (34, -310), (34, -370)), SLATE), solid(circle(34, -384, 34), BRASS)
    yield typed("Glow", flat(star(34, -384, 50, 8), BULB)) if is_flashing else flat(circle(32, -386, 22), GLASS)
    yield solid(polygon((-76, -292), (0, -316), (0, -204), (-76, -228)), PLUM, (columns(7, -58, -38, -18), LILAC))
    yield solid(pillow(-8, -326, 84, -194, 18), CORAL), face(38, -272, 1.3, "laughing" if is_flashing else "smiling")
    yield solid(pillow(-104, -298, -70, -222, 12), BRASS), flat(ellipse(-98, -260, 9, 28), GLASS)


@drawing
def pipes():
    """Behind the machines. The pivot is the booth's."""
    for side in (1, -1):
        run = line(30, (372, -340), (368, -420), (320, -446), (250, -420), (170, -380))
        yield solid(scaled(run, side, 1), "#C9D2E4", (scaled(columns(14, 300), side, 1), "#F3D9A6"))
