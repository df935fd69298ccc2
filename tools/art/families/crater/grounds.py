"""The crater's own land, and what grows, drifts and bubbles there."""

from kit import *

from ..kit._tiles import band, scattered, strip
from ..playset._planets import *

STONE, CRYSTALS = "#CDB2D2", ("#A8E4DE", "#F8BCD0", "#FBE3A0")


@drawing
def rim_rocks():
    boulders = ((60, 70, 54), (170, 46, 30), (420, 84, 72), (530, 50, 36), (760, 60, 44), (980, 78, 60), (1080, 44, 28))
    crystals = [shard(x + dx, 6, height, CRYSTALS[index % 3], dx * 0.7)
                for index, x in enumerate((270, 650, 880)) for dx, height in ((-26, 70), (28, 60), (0, 108))]
    stones = [solid(ellipse(x, 0, half, height), STONE, (ellipse(x - half * 0.3, -height * 0.55, half * 0.24, height * 0.14), shade(STONE, 0.6)))
              for x, half, height in boulders]
    return strip(1200, clipped(above(20), crystals, typed("GlowNightOnly", crystals), stones))


@drawing
def crystal_earth():
    lip = band(0, 14) | union(*(ellipse(x, 12, 34, 13) for x in range(0, 481, 60)))
    finds = [flat(twinkle(x, y, 10), CRYSTALS[index % 3]) for index, (x, y) in enumerate(scattered(4, 480, 40, 58, 4))]
    return strip(480, flat(band(4, 100), "#A688B8"), flat(lip, "#C9AAC8"), typed("Glow", finds))


@drawing(frames=4)
def far_giant(frame):
    """Asleep; then it whirls its hoop."""
    return planet(130, "#F8D2C0", belts, "#FBE6D2", "#D9C2F0", asleep=frame == 0, tilt=(-12, 8, 22, -24)[frame])


@drawing
def far_moons():
    return planet(44, "#B9CAF8", pits, "#ABBDF2", face=False), moved(planet(22, "#C4CDF8", pits, "#B4C0F2", face=False), 100, 60)


@drawing(variants={"peach": AMBER, "mint": MINT, "rose": PINK})
def asteroid(colour):
    return solid(rock(62), colour, (pits(58), shade(colour))), small_face(0, -4, 1.3)


@drawing(variants={"rose": PINK, "gold": BUTTER, "mint": "#9BE0CF"}, frames=2)
def planet_lamp(colour, is_on):
    """Its globe is 4.4 up."""
    yield ground_shadow(70)
    yield solid(taper(18, 10, (0, -10), (0, -360)) | ellipse(0, 0, 36, 24) & above(0) | ellipse(0, -356, 22, 9), PLUM)
    globe = moved(planet(40, light(colour, 0.5) if is_on else colour, hoop=VIOLET, asleep=not is_on), 0, -396)
    yield typed("Glow", globe) if is_on else globe


@drawing(frames=4)
def peeper_hole(frame):
    """Somebody lives in it. At rest only the eyes show."""
    y = (14, -22, -58, -66)[frame]
    dweller = [flat(pair(line(8, (12, y - 10), (20, y - 52))), LIME), eyeball(-20, y - 58, 14, frame == 3), eyeball(20, y - 58, 14, frame == 3),
               solid(slab(34, y - 30, y + 80, 32), LIME), flat(ellipse(0, y - 6, 13, 15) & below(y - 6), "#7A2B46")]
    yield solid(ellipse(0, -33, 58, 17), behind("#BE94C0")), flat(ellipse(0, -32, 50, 12), shade(STONE, 2.6)), clipped(above(-20), dweller)
    yield solid(rounded((ellipse(0, -6, 86, 20) | ellipse(0, -22, 62, 20)) - ellipse(0, -36, 50, 13), 3), "#BE94C0", (dots(6, (-52, -8), (38, -6)), "#A87CB0"))


@drawing(frames=4)
def listening_dish(frame):
    bowl = [flat(pair(line(5, (-62, -26), (0, -96))), SLATE), solid(ellipse(0, -34, 104, 62) & below(-34), CREAM, (rows(12, -28), CORAL)),
            solid(circle(0, -98, 13), CORAL), small_face(0, -2, 0.9, singing=frame > 0)]
    waves = [flat(ring(0, -98, 8 + 24 * step, 7) & tub(90, 1, -200, -98, 0), BUTTER) for step in range(1, frame + 1)]
    yield ground_shadow(130)
    yield solid(tub(16, 58, -230, 0, 10), SEA, (rows(14, -60, -130), MINT))
    yield moved(turned([bowl, typed("Glow", waves)], (18, 4, -10, -22)[frame]), 0, -246)


@drawing(frames=3)
def snack_robot(frame):
    """A vending machine on one wheel: it waits, gives, or is empty."""
    yield ground_shadow(170)
    yield solid(pair(ellipse(46, -14, 34, 16)), PLUM), flat(line(7, (0, -330), (0, -366)), SLATE), typed("Glow", flat(star(0, -376, 17), BUTTER))
    yield solid(slab(92, -336, -18, 56, 4), ORANGE, rim=(-7, -9))
    yield typed("Glow", flat(slab(66, -304, -226, 28), DUSK), flat(pair(ellipse(26, -272, 9, (12, 4, 3)[frame])) | line(6, (-14, -250), (0, -243), (14, -250)), "#BDEDE4"))
    yield flat(slab(66, -210, -120, 16), CREAM)
    for x in (-38, 0, 38) if frame < 2 else ():
        yield flat(line(5, (x, -130), (x, -166)), BIRCH), moved(planet(13, VIOLET, hoop=BUTTER, face=False), x, -176)
    yield flat(slab(46, -98, -52, 20), shade(ORANGE, 2.4))
