"""The reception: the caterpillar that carries germs and medicines, the desk, the bench and the snack machine."""

from ..playset.health import DISEASES, RED, SPOTS, germ_apple, medicine
from ..playset.hospital import fruit_pouch, heart_biscuit, pudding_pot
from ._parts import *

GREEN, BARK = "#8FCB72", "#D9B08C"
SNACKS = {"pouch": (fruit_pouch, LEAF), "biscuit": (heart_biscuit, ORANGE), "pudding": (pudding_pot, ROSE)}


@drawing(name="caterpillar-{}", variants=DISEASES)
def caterpillar_ring(disease):
    """About its middle. A medicine stands in the niche at y 44, and a germ food on the plate at y -84."""
    colour = light(disease[0], 0.1)
    for x in (-24, 22):
        yield flat(line(11, (x, 60), (x, 100)), shade(colour)), solid(pillow(x - 11, 92, x + 21, 110, 9), PLUM)
    yield solid(ellipse(0, 0, 70, 80), colour, rim=(-6, -9))
    niche = slab(39, -48, 48, 24, 3)
    yield flat(niche.buffer(4), CREAM), flat(niche, shade(SLATE)), flat(niche & moved(niche, 3, 7), SLATE)
    yield shine(colour, (-55, -14), (-50, -38), (-38, -55), width=7)
    yield solid(tub(44, 30, -86, -72, 5), CHINA)


@drawing(frames=2)
def caterpillar_head(is_laughing):
    """About its middle."""
    for side in (-1, 1):
        yield flat(line(9, (side * 40, -84), (side * 62, -130), (side * 92, -146)), PINE), solid(circle(side * 96, -148, 16), ROSE)
    yield solid(ellipse(0, 0, 108, 100), GREEN, rim=(-7, -10))
    yield solid(turned(tub(58, 48, -128, -76, 12), 4), CHINA, (turned(rows(9, -86), 4), ROSE)), flat(heart(7, -108, 14), CORAL)
    yield eyes(6, -8, 76, 1.5, HAPPY if is_laughing else OPEN), cheeks(6, 28, 130, PINK, 1.3)
    yield smile(6, 34, 24, is_open=True) if is_laughing else smile(6, 34, 22)


@drawing
def caterpillar_hand():
    """It holds out a spoon, whose bowl is the pivot."""
    yield flat(line(14, (-130, -14), (-104, 24), (-72, 18)), shade(GREEN))
    yield solid(line(11, (-92, 18), (-34, 6)) | rounded(ellipse(0, -2, 46, 26) & below(-2), 4), BUTTER)
    yield solid(circle(-70, 15, 16), GREEN)


@drawing
def caterpillar_bough():
    """It grows out of the left wall; the rings stand on its upper edge, at y 0."""
    for x, turn, colour in ((70, 150, 0), (250, 205, 1), (400, 140, 0), (850, 205, 1), (1010, 150, 0), (1130, 110, 1), (1135, 60, 0)):
        tip = polar(x, 12, 84, turn)
        green = ("#B5D9A0", "#9DCDA4")[colour]
        yield solid(leaf((x, 12), tip, 42), green), flat(line(3, (x, 12), polar(x, 12, 60, turn)), shade(green, 0.6))
    yield solid(taper(44, 20, (-10, 22), (400, 17), (800, 14), (1140, 10)) & right_of(0), BARK)
    yield flat(union(*(line(4, (x, 14), (x + 50, 13)) for x in (130, 520, 900))), shade(BARK, 0.6))
    yield solid(rounded(dots(40, (92, -70)) | circle(54, -100, 28) | circle(38, -138, 18), 3), GREEN)


@drawing(frames=2)
def bellflower_lights(is_on):
    """A vine along the ceiling, 10 wide."""
    yield flat(line(6, *((x, 8 + (8 if x % 180 else 0)) for x in range(-450, 451, 90))), PINE)
    for x in range(-434, 435, 124):
        yield flat(leaf((x + 40, 12), (x + 84, 24), 18), LEAF)
        yield glowing_if(is_on, flat(circle(x, 52, 12), BULB if is_on else GLASS))
        bell = rounded(ellipse(x, 44, 21, 32) & above(44) | dots(8, (x - 15, 44), (x, 46), (x + 15, 44)), 2)
        yield glowing_if(is_on, solid(bell, LAMPLIGHT if is_on else BUTTER))


def _little_face(x, is_sick):
    skin = mix("#F6C29C", RED, 0.35 if is_sick else 0)
    yield solid(circle(x, 0, 29), skin), eyes(x, -4, 22, 0.4, OPEN if is_sick else HAPPY)
    if is_sick:
        yield flat(dots(4, (x - 17, 10), (x + 18, 8), (x + 2, -19), (x - 14, -17)), shade(RED))
        yield flat(line(3.5, (x - 7, 15), (x, 10), (x + 7, 15)), INK)
    else:
        yield smile(x, 8, 10, is_open=True)


@drawing
def reception_desk():
    """Its front tells the story: germ, spots, medicine, well."""
    yield ground_shadow(400)
    yield solid(slab(196, -160, 0, 22, 2), SEA, rim=(-7, -9)), solid(slab(210, -172, -150, 11), BIRCH)
    yield flat(slab(182, -128, -30, 26), CREAM)
    story = [moved(scaled(germ_apple(), 0.8), -146, 30), _little_face(-46, True),
             moved(scaled(medicine((RED, SPOTS)), 0.82), 46, 33), _little_face(140, False),
             [flat(polygon((x - 7, -11), (x + 9, 0), (x - 7, 11), radius=2), SEA) for x in (-94, 3, 90)]]
    yield moved(story, 0, -79)


@drawing
def waiting_bench():
    """A giant plaster to sit on."""
    yield ground_shadow(320)
    yield solid(pair(line(15, (112, -170), (116, -70), (130, -8))), STEEL)
    yield solid(slab(168, -214, -116, 46, 2), AMBER, (columns(110, 0), DOUGH), rim=(-6, -9))
    yield flat(dots(5, *((x, y) for x in (-28, 0, 28) for y in (-182, -154))), CRUST)
    yield solid(slab(164, -92, -58, 16), CORAL)


@drawing
def snack_machine():
    """A koala. Its three tubes are at x -72, 0 and 72, and its tray at y -62."""
    yield ground_shadow(250)
    yield [(solid(circle(x, -492, 46), SKY), flat(circle(x, -492, 27), PINK)) for x in (-98, 98)]
    yield solid(pair(pillow(56, -24, 112, 0, 10)), PLUM)
    yield solid(slab(126, -500, -12, 50, 3), SKY, rim=(-7, -9))
    yield eyes(0, -446, 100, 1.05), cheeks(0, -418, 160, PINK), solid(ellipse(0, -438, 20, 27), PLUM), smile(0, -404, 13)
    yield flat(slab(113, -382, -166, 20), CREAM)
    hatch = slab(110, -146, -50, 20)
    yield flat(hatch, shade(SKY, 2)), flat(hatch & moved(hatch, 3, 12), shade(SKY))
    yield solid(slab(118, -64, -44, 9), BUTTER)


def _tube(snack, colour, frame):
    glass = slab(31, -200, -58, 12)
    yield flat(glass, GLASS)
    sunk = (0, -6, 14, 34, 54)[frame]
    yield clipped(glass, [moved(scaled(snack, 0.72), 0, y + sunk) for y in (-66, -128, -190)[:3 if frame > 1 else 2]])
    yield flat(line(5, (-22, -186), (-22, -160)), CHINA, 0.7)
    yield flat(circle(0, -27, 24), shade(colour)), glowing_if(frame > 0, flat(circle(0, -28 if frame else -32, 23), light(colour) if frame else colour))
    yield flat(moved(polygon((-11, -7), (11, -7), (0, 10), radius=2), 0, -27 if frame else -31), CREAM)



@drawing(variants=SNACKS, frames=5)
def snack_tube(kind, frame):
    snack, colour = kind
    return _tube(list(snack()), colour, frame)


@drawing(name="snack-tube-{}-empty", variants=SNACKS)
def empty_snack_tube(_):
    return _tube([], STEEL, 0)


@drawing(frames=2)
def capsule_lamp(is_on):
    """It meets the ceiling 1.2 above its pivot."""
    yield flat(pair(line(4, (44, -110), (44, -40))), PLUM)
    yield glowing_if(is_on, solid(slab(84, -54, 0, 27, 0), BULB if is_on else CREAM, (left_of(0), light(CORAL, 0.25) if is_on else CORAL)))
    yield shine(CORAL, (-62, -36), (-24, -40), width=6)
