"""The sheep of the sky, their rainbow, and the cock who calls the sun."""

from kit import *

from .._faces import ASLEEP, HAPPY, cheeks, eyes, smile

FLEECE, FACE = "#FFFDF8", "#F3CFC0"


def _cloud_sheep(size, frame, beat):
    """A cloud with a sheep's face. Asleep in frame 0; in the others it paddles with its feet."""
    is_awake = frame > 0
    wool = mix(FLEECE, SKY, 0.15 if is_awake else 0)
    swing = (0, 14, 0, -14)[(frame + beat) % 4] if is_awake else 0
    feet = union(*(line(20, (x, -30), (x + swing * side, 26 - abs(swing) / 2)) for x, side in ((-100, 1), (-58, -1), (30, 1), (72, -1))))
    fleece = dots(58, (-130, -66), (-72, -112), (6, -130), (78, -100)) | dots(50, (-84, -44), (-10, -46), (62, -44), (122, -60)) | circle(-20, -80, 70)
    head = (122, -104 + (swing / 3))
    face = [solid(ellipse(-62, -2, 28, 14, -20), shade(FACE, 0.6)), solid(ellipse(62, -2, 28, 14, 20), shade(FACE, 0.6)), solid(ellipse(0, 6, 50, 52), FACE),
            eyes(2, -2, 46, 0.85, HAPPY if is_awake else ASLEEP), cheeks(2, 18, 66, FACE, 0.8), smile(2, 24, 12, is_awake),
            solid(dots(23, (-34, -44), (-4, -56), (28, -46)), wool)]
    picture = [solid(feet, shade(FACE, 0.8)), solid(circle(-186, -84 + swing / 2, 25), wool), solid(rounded(fleece, 6), wool, rim=(-6, -12)),
               flat(line(9, (-96, -92), (-76, -74), (-52, -86)) | line(9, (-26, -112), (-6, -94), (18, -106)), shade(wool, 0.6)), moved(face, *head)]
    return scaled(picture, size)


@drawing(frames=5)
def cloud_sheep(frame):
    """A ewe between her two lambs, who float beside her."""
    yield moved(_cloud_sheep(0.62, frame, 1), -392, -34 - (0, 8, 0, -8, 0)[frame])
    yield moved(_cloud_sheep(0.54, frame, 2), 400, -70 + (0, 8, 0, -8, 0)[frame])
    yield _cloud_sheep(1.3, frame, 0)


@drawing
def rainbow():
    """It ends behind the hills."""
    for index, colour in enumerate(("#F2A39B", "#F7C79A", "#FBE5A2", "#B9DDAE", "#A9CCE6", "#C9B4DD")):
        yield flat(ellipse(0, 0, 690 - 30 * index, 740 - 30 * index) - ellipse(0, 0, 659 - 30 * index, 709 - 30 * index) & above(0), colour, 0.85)


@drawing(frames=5)
def cock(frame):
    """He stands on a ridge. Frame 0 dozes, 1 draws breath, and 2 to 4 crow."""
    crows = frame >= 2
    flap = (0, -8, 34, 12, 34)[frame]
    tail = [solid(taper(26, 34, (-40, -84), (-84 - reach / 3, -176 + reach * 0.2), (-118 - reach / 2, -196 + reach * 1.2)), colour)
            for reach, colour in ((-30, BUTTER), (8, SEA), (46, PLUM), (84, CORAL))]
    yield solid(line(12, (-14, -34), (-16, -4)) | line(12, (22, -34), (22, -4)) | line(10, (-16, -4), (2, -3)) | line(10, (22, -4), (40, -3)), AMBER)
    yield tail
    neck = ((46, -176), (34, -182), (54, -202), (62, -212), (50, -206))[frame]
    body = blob((-70, -106), (-40, -48), (14, -28), (58, -52), (68, -100), (30, -116), (-24, -102))
    yield solid(rounded(body | taper(90, 62, (24, -92), neck), 8), AMBER, (below(-74), light(AMBER, 0.3)), rim=(-6, -9))
    yield solid(turned(leaf((26, -92), (-62, -70), 58), flap, (26, -92)), CORAL)
    x, y = neck
    comb = solid(dots(15, (x - 22, y - 34), (x - 2, y - 44), (x + 18, y - 36)), CHERRY)
    beak = [solid(polygon((x + 22, y - 22), (x + 70, y - 40), (x + 28, y + 2), radius=4), BUTTER),
            solid(polygon((x + 22, y - 4), (x + 58, y + 18), (x + 16, y + 16), radius=4), BUTTER)] if crows else [
                solid(polygon((x + 24, y - 14), (x + 60, y + 2), (x + 24, y + 12), radius=4), BUTTER)]
    yield comb, flat(circle(x, y, 34), AMBER), beak, solid(ellipse(x + 24, y + 28, 11, 18), CHERRY)
    yield eyes(x + 4, y - 8, 0.01, 0.85, HAPPY if crows else ASLEEP if frame == 0 else 0)[:1]
