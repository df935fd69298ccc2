"""The gift room's wall, lamps and fixed toys."""

from ..playset._trimmings import *
from ..kit._tiles import *  # Last, for its paint().


@drawing
def wall_bows():
    bow = pair(leaf((0, 0), (26, -12), 18) | line(5, (0, 0), (13, 20))) | circle(0, 0, 6)
    return tile(180, 170, paint(flat(above(999), "#FBEBD2")), accent(flat(spread(bow, (45, 40), (135, 125)) | dots(4, (135, 40), (45, 125)), "#F6D9B8")))


@drawing(frames=2, variants={"rose": PINK, "gold": BUTTER, "blue": "#9CCFE8"})
def present_lamp(colour, frame):
    """A paper lantern like a present. It hangs from a cord that reaches 3.6 above its pivot."""
    box = list(wrapped_box(44, 84, light(colour, 0.45 * frame), CORAL))
    yield flat(line(4, (0, -324), (0, -90)), PLUM), typed("Glow", box) if frame else box
    yield flat(line(4, (0, 0), (0, 12)) | tub(4, 9, 10, 32, 3), GOLD)


@drawing
def pinata():
    """A llama. The pivot is its cord's upper end, 5 above its feet."""
    body = rounded(pillow(-66, -100, 52, -36, 22) | pillow(18, -166, 58, -60, 16) | pillow(18, -178, 88, -134, 18) | pillow(-60, -50, -32, 0, 8)
                   | pillow(18, -50, 46, 0, 8) | leaf((28, -170), (20, -208), 18) | leaf((48, -170), (50, -208), 18), 3)
    frills = [(below(y) | dots(8, *((x, y) for x in range(-72, 96, 15))), colour)
              for y, colour in ((-128, BUTTER), (-104, MINT), (-80, CORAL), (-56, SKY), (-30, LILAC))]
    tail = union(*(leaf((-62, -88), tip, 13) for tip in ((-94, -96), (-96, -72), (-84, -52))))
    face = flat(ellipse(76, -152, 12, 13), CREAM), flat(circle(52, -160, 4.6) | line(3, (72, -148), (78, -145), (83, -149)), INK)
    yield moved([flat(line(4, (-8, -450), (-8, -98)), PLUM), solid(tail, ORANGE), solid(body, PINK, *frills), face], 8, 450)


@drawing(frames=5)
def surprise_box(frame):
    """A present as big as a child, out of which a bear pops."""
    rise = (0, 50, 128, 150, 136)[frame]
    if frame:
        bear = [flat(bent_line(7, *((14 * (-1) ** step, 40 + 16 * step) for step in range(8))), PLUM),
                solid(pair(line(20, (20, 34), (62, 14 - frame * 5))) | ellipse(0, 36, 30, 22), OAK), solid(pair(circle(34, -46, 17)) | ellipse(0, -12, 48, 42), OAK),
                flat(pair(circle(35, -48, 8)), PINK), flat(ellipse(0, 2, 19, 15), DOUGH), small_face(0, -14, 1.4, singing=True), ribbon_bow(0, 34, CORAL, 0.7)]
        yield clipped(above(-100), moved(bear, 0, -80 - rise))
    yield ground_shadow(170), solid(slab(78, -136, 0, 10), SEA, (union(*(star(x, y, 13) for x in (-46, 46) for y in (-88, -36))), MINT), (columns(28, 0), BUTTER))
    lid = [solid(slab(86, -152, -122, 9), light(SEA, 0.18), (columns(28, 0), BUTTER)), ribbon_bow(0, -154, BUTTER, 1.5)]
    yield moved(turned(lid, (0, -4, 6, -6, 3)[frame], (0, -136)), 0, (0, -50, -128, -150, -136)[frame] - (6 if frame else 0))


@drawing
def year_wheel():
    """The four seasons. The pivot is its middle."""
    seasons = (("#C8E5B0", blossom(0, -56, 20), PINK), ("#FBE7A8", star(0, -56, 19, 9), ORANGE),
                   ("#F3CBA0", leaf((-14, -40), (14, -74), 26), CORAL), ("#CFE2F5", star(0, -56, 19, 6), CHINA))
    yield solid(circle(0, 0, 104), PLUM, rim=(-1, -2))
    for index, (ground, motif, colour) in enumerate(seasons):
        yield turned([flat(circle(0, 0, 92) & polygon((0, 0), (-120, -120), (120, -120), radius=0), ground), flat(motif, colour)], 90 * index)
    yield flat(dots(3.5, *around(0, 0, 98, 12, 15)), BUTTER), flat(circle(0, 0, 15), GOLD)


@drawing
def year_wheel_pointer():
    yield solid(polygon((-17, -122), (17, -122), (0, -84), radius=4), CORAL)


@drawing
def party_table():
    """Its top is at 1.6."""
    yield solid(pair(taper(20, 14, (128, -100), (134, -7))), behind(OAK), rim=(-3, -3))
    cloth = rounded(slab(170, -146, -98, 10) | dots(21, *((x, -98) for x in range(-147, 148, 42))), 2)
    yield solid(cloth, CHINA, (union(*(heart(x, -104, 8) for x in range(-147, 148, 42))), ROSE), (above(-130), PINK), rim=(-3, -5))


WRAPPINGS = ((92, 160, CORAL, CREAM), (78, 136, SEA, BUTTER), (65, 114, LILAC, CREAM), (53, 94, ORANGE, SEA))


def _petals(layers):
    """Opened papers, which lie around what they held."""
    for width, _, colour, _ in WRAPPINGS[:layers]:
        reach = width * 1.28
        yield solid(pair(leaf((0, 0), (reach, -16), 26)) | ellipse(0, -4, reach * 0.8, 11), colour, rim=(-1, -3))


@drawing(frames=len(WRAPPINGS) + 1)
def nested_present(opened):
    """A present in a present in a present. In the last frame all papers lie open."""
    yield list(_petals(opened))
    if opened < len(WRAPPINGS):
        yield moved(list(wrapped_box(*WRAPPINGS[opened])), 0, -4 if opened else 0)


@drawing
def nested_present_bow():
    """Wraps it all up again."""
    yield ground_shadow(52), ribbon_bow(0, -18, CORAL, 1.25, tails=True)
