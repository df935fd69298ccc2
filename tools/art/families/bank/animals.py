"""The animals on the bank's staff: the giraffe who sells chocolate coins, and the hamster who keeps the office lit."""

from kit import *

from .._faces import ASLEEP, HAPPY, OPEN, cheeks, eyes, smile
from ._bank import BANK_GREEN, BRASS, GOLD, coin

FUR, SPOTS, HAMSTER = "#F8D27A", "#E59A55", "#EDB97E"


@drawing(frames=9)
def giraffe(frame):
    """Frame 0 rests. In 1 to 5 a coin goes down the neck, 6 holds it in the belly, 7 hands it out, and 8 has none left."""
    yield ground_shadow(210)
    yield solid(slab(94, -214, 0, 20), SKY, (below(-22), shade(SKY)))
    bump = (None, None, -470, -400, -330, -260, None, None, None)[frame]
    neck = slab(36, -560, -196, 20, 0) | (ellipse(0, bump, 58, 42) if bump else slab(36, -260, -200, 10, 0))
    spots = union(*(ellipse(x, y, 15, 19, 18) for x, y in ((-24, -300), (20, -340), (-18, -386), (26, -430), (-26, -468), (14, -250))))
    yield solid(rounded(neck, 4), FUR, (spots, SPOTS))
    yield solid(leaf((0, -212), (-52, -236), 38) | leaf((0, -212), (52, -236), 38) | circle(0, -212, 12), CORAL)
    tilt = (0, -6, 5, -5, 5, -5, 0, 0, 0)[frame]
    mood, gulps = (HAPPY if frame in (1, 6, 7) else OPEN), frame == 1
    head = [solid(pair(line(12, (17, -620), (22, -656))), SPOTS), solid(pair(circle(22, -660, 12)), WALNUT), solid(pair(leaf((36, -602), (86, -626), 34)), behind(FUR)),
            solid(ellipse(0, -578, 54, 60), FUR, (ellipse(-34, -614, 15, 12), SPOTS)), solid(ellipse(2, -536, 50, 34), CREAM),
            eyes(2, -584, 58, 0.95, mood), cheeks(2, -556, 84, FUR, 0.8), flat(dots(4, (-10, -548), (14, -548)), shade(SPOTS, 1.5))]
    head += [coin(2, -520, 24)] if gulps else [smile(2, -532, 15, frame == 7)]
    head += [solid(rounded(ellipse(0, -606, 62, 34) & above(-606), 4) | slab(68, -614, -600, 6), BANK_GREEN)]
    yield turned(head, tilt, (0, -520))
    porthole = circle(0, -138, 42)
    yield solid(porthole.buffer(9), BRASS), flat(porthole, light(SKY, 0.7))
    if frame < 8:
        yield clipped(porthole, [coin(x, y, 19) for x, y in ((-26, -106), (8, -102), (34, -112), (-8, -126))], coin(0, -152, 24) if frame == 6 else [])
    reach = 16 if frame == 7 else 0
    yield solid(slab(58 + reach / 4, -72 + reach, -28 + reach, 9), BRASS, (slab(18, -56 + reach, -46 + reach, 4), GOLD))


@drawing(frames=5)
def hamster_wheel(frame):
    """Frame 0 sleeps. In 1 to 4 he runs, and the bulb on top shines."""
    runs, wheel = frame > 0, (0, -124)
    yield ground_shadow(210), solid(pair(line(18, (30, -120), (88, -12))), behind(BANK_GREEN))
    bulb = circle(0, -262, 24) | slab(12, -244, -226, 3, 0)
    yield typed("Glow", flat(bulb, BULB)) if runs else solid(bulb, GLASS)
    yield solid(slab(20, -240, -218, 6), BRASS), flat(circle(*wheel, 92), light(ROSE, 0.72))
    rungs = union(*(line(7, polar(*wheel, 20, turn), polar(*wheel, 90, turn)) for turn in range(frame * 11, 360 + frame * 11, 45)))
    yield flat(rungs, light(ROSE, 0.35)), solid(ring(*wheel, 94, 17), ROSE, rim=(-2, -5))
    step = (0, 12, -4, -12, 4)[frame]
    body = [solid(line(13, (-24, -8), (-26 - step, 10)) | line(13, (26, -8), (28 + step, 10)), PINK), solid(circle(-46, -26, 9), PINK),
            solid(ellipse(-6, -30, 44, 29), HAMSTER, (below(-18), CREAM)), solid(dots(11, (14, -74), (44, -72)), behind(HAMSTER)),
            solid(ellipse(30, -46, 33, 29), HAMSTER), flat(ellipse(36, -36, 21, 14), CREAM), eyes(34, -52, 30, 0.62, OPEN if runs else ASLEEP),
            flat(ellipse(37, -42, 5, 3.5), ROSE), smile(37, -36, 6, runs)]
    if runs:
        body += [solid(rounded(ellipse(30, -66, 33, 13) & above(-62), 2), CORAL)]
    yield moved(body, -6, -54 - (4 if frame % 2 else 0))
    yield solid(slab(104, -20, 0, 8), BANK_GREEN)
