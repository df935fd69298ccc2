"""The big wheel: a flower that turns, with tulips to sit in."""

from kit import *

from ._fair import *

HUB_Y, RIM, SLOTS = -428, 398, 270
BASKETS = {"rose": ROSE, "yellow": "#F7C04A", "coral": ORANGE, "lilac": LILAC}


@drawing
def wheel_stand():
    yield ground_shadow(640)
    yield solid(pair(taper(30, 48, (0, HUB_Y), (236, -30))), PINE)
    for side in (-1, 1):
        yield solid(leaf((side * 226, -40), (side * 400, -120), 84), LEAF, (line(6, (side * 240, -46), (side * 360, -102)), PINE))
    yield solid(slab(310, -44, 0, 18), SEA)
    yield bulbs(row(-275, 275, -25, 11), 7)


@drawing
def wheel_frame():
    petal = blob((0, -70), (52, -170), (88, -290), (58, -366), (0, -386), (-58, -366), (-88, -290), (-52, -170))
    yield flat(ring(0, 0, SLOTS, 12), CREAM)
    for index in range(8):
        colour = (MINT, PINK)[index % 2]
        yield typed("Glow", flat(turned(petal, 45 * index), light(colour, 0.62)))
        yield flat(turned(petal.buffer(7) - petal.buffer(-7), 45 * index), colour)
    yield flat(union(*(line(9, (0, 0), tip) for tip in around(0, 0, RIM, 8))), CHINA)
    yield flat(ring(0, 0, RIM, 32), shade(CORAL)), flat(ring(0, 0, RIM + 2, 26), CORAL)
    yield flat(dots(22, *around(0, 0, RIM, 8, 22.5)), GOLD)
    yield bulbs(around(0, 0, RIM + 1, 32))
    yield bulbs([point for distance in (160, 215, 325) for point in around(0, 0, distance, 8)], 7, GOLD)


@drawing(frames=2)
def wheel_hub(frame):
    yield solid(blossom(0, 0, 112, 12) | circle(0, 0, 92), ORANGE)
    face = [solid(circle(0, 0, 80), BUTTER), small_face(4, -8, 2.4, asleep=frame == 0)]
    yield typed("Glow", face) if frame else face


@drawing(name="basket-{}-back", variants=BASKETS)
def basket_back(colour):
    yield flat(line(10, (-92, 76), (-62, 18), (0, 0), (62, 18), (92, 76)), GOLD)
    yield solid(pair(ellipse(40, 84, 50, 46)), shade(colour))
    yield solid(circle(0, 0, 17), GOLD), flat(circle(0, -1, 7), CREAM)


@drawing(variants=BASKETS)
def basket(colour):
    side = blob((-112, 52), (-72, 66), (-20, 110), (0, 160), (-60, 154), (-102, 116))
    yield solid(pair(side), behind(colour))
    yield solid(blob((0, 80), (46, 88), (72, 116), (54, 154), (0, 162), (-54, 154), (-72, 116), (-46, 88)), colour)
    yield solid(pair(leaf((0, 160), (84, 140), 26)), LEAF)
    yield small_face(2, 114, 1.35)
