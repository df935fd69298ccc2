"""The stage, its frame, curtain, ropes and lights. The pivot of the big pieces is the middle of the apron's foot."""

from ._parts import *

OPENING, PILLAR = 459, 549  # Half the widths, inside and outside the pillars.
EDGE, BACK, TOP = -81, -189, -900
HEM = 1053  # Below the curtain's pivot.


@drawing
def stage_wall():
    """Behind the bare stage: a night sky for the conjurer."""
    wall = box(-OPENING - 20, TOP, OPENING + 20, BACK + 4)
    rays = union(*(polygon((0, BACK), polar(0, BACK, 900, turn - 6), polar(0, BACK, 900, turn + 6), radius=0)
                   for turn in range(-72, 73, 24)))
    yield flat(wall, "#8578BE"), flat(rays & wall, "#9185C8")
    yield flat(circle(0, BACK, 250) & wall, "#A094D2"), flat(circle(0, BACK, 170) & wall, "#B0A4DB")
    yield flat(stars(17, (-380, -560), (-120, -590), (70, -520), (400, -390), (-410, -330), (170, -330)), LAMPLIGHT)
    yield flat(stars(9, (-260, -610), (-20, -450), (130, -610), (410, -590), (330, -280), (-300, -440)), BULB)
    yield flat(puff(-400, BACK - 24, 1.3) | puff(400, BACK - 24, 1.4) | puff(270, BACK - 14, 0.9), "#C5BAE4")


@drawing
def stage_moon():
    """Hangs from its pivot."""
    yield flat(line(4, (0, 0), (0, 230)), "#C5BAE4")
    moon = crescent(0, 300, 84)
    yield solid(moon, LAMPLIGHT)
    yield flat(line(4.5, (-58, 296), (-49, 303), (-40, 296)) | line(4.5, (-40, 334), (-28, 341), (-16, 338)), INK)
    yield flat(ellipse(-56, 320, 10, 7), "#EE5A56", 0.35)


@drawing
def stage_deck():
    deck = box(-PILLAR, BACK, PILLAR, EDGE)
    yield flat(deck, "#E3B27E")
    yield flat(union(*(line(3, (x, BACK), (x * 1.16, EDGE)) for x in range(-455, 456, 70))) & deck, "#D29C68")
    yield flat(band(BACK, BACK + 10) & deck, INK, 0.12)
    yield flat(slab(PILLAR + 14, -6, 14, 8, 0), INK, 0.14)
    yield flat(box(-PILLAR, EDGE, PILLAR, 0), "#9B5C8F")
    yield flat(union(*(pillow(x - 58, -56, x + 58, -12, 12, 0) for x in (-385, -255, -125, 125, 255, 385))), "#875080")
    yield flat(stars(12, *((x, -33) for x in (-385, -255, -125, 125, 255, 385))), GOLD)
    yield solid(slab(PILLAR, EDGE - 3, EDGE + 15, 6, 0), GOLD, rim=(0, -6))


def _pillar(x):
    yield solid(pillow(x - 45, TOP, x + 45, 0, 4, 0), "#FBE6C4", (columns(8, x - 24, x + 24) & band(-640, -130), "#EFCFA4"),
                rim=(-9, 0))
    yield solid(pillow(x - 52, -100, x + 52, 2, 10), "#9B5C8F"), flat(heart(x, -46, 19), GOLD)
    yield solid(pillow(x - 56, -118, x + 56, -92, 10), GOLD)
    yield solid(pillow(x - 52, -690, x + 52, -664, 10) | dots(21, (x - 42, -700), (x + 42, -700))
                | pillow(x - 50, -722, x + 50, -690),
                GOLD), flat(dots(7, (x - 42, -701), (x + 42, -701)), shade(GOLD))


@drawing
def proscenium():
    yield _pillar(-504), _pillar(504)
    swags = [ellipse(x, -812, 122, 66) for x in range(-440, 441, 220)]
    yield flat(moved(union(*swags), 0, 12) & box(-OPENING, TOP, OPENING, 0), INK, 0.2)
    for swag in (swags[0], swags[4], swags[1], swags[3], swags[2]):
        x = swag.centroid.x
        folds = union(*(ellipse(x, -818, 110 - inset, 52 - inset) - ellipse(x, -824, 112 - inset, 51 - inset)
                        for inset in (6, 24)))
        yield clipped(below(-812), flat(swag, GOLD), flat(moved(swag, 0, -10) & swag, "#B8445E"), flat(folds, shade("#B8445E")))
    yield solid(slab(PILLAR + 22, TOP, -800, 14, 0), "#9B5C8F", (rows(12, -808), GOLD), rim=(0, -5))
    yield solid(rounded(ellipse(0, -812, 112, 66) | pair(circle(112, -812, 26)), 8), GOLD)
    yield moved(scaled(list(drama_masks()), 0.92), 0, -816)


@drawing(frames=2)
def marquee(frame):
    """The bulbs of the frame, lit by turns."""
    places = [(x, -846) for x in range(168, 560, 54)] + [(504, y) for y in range(-630, -140, 54)]
    for parity in (0, 1):
        bulbs = pair(dots(10, *places[parity::2]))
        yield flat(bulbs.buffer(3.5), shade(GOLD))
        yield glowing(flat(bulbs, BULB)) if parity == frame else flat(bulbs, AMBER)


@drawing(frames=3)
def curtain(frame):
    """It hangs from its pivot, high above the stage. The later frames swing."""
    swing = (0, 14, -10)[frame]

    def fold(x, width):
        return taper(width * 0.7, width, (x, 200), (x + swing * 0.2, 700), (x + swing, HEM - width / 2))

    xs = range(-432, 433, 72)
    cloth = box(-OPENING - 12, 220, OPENING + 12, HEM - 34) | union(*(fold(x, 74) for x in xs))
    hem = cloth - moved(cloth, 0, -20) & below(HEM - 70)
    yield flat(cloth, shade(VELVET))
    yield flat(union(*(fold(x - 4, 54) for x in xs)) & cloth, VELVET)
    yield flat(union(*(line(9, (x - 14, 380 + x % 90), (x - 14 + swing * 0.6, HEM - 110)) for x in xs[::2])), light(VELVET, 0.16))
    yield flat(hem, GOLD), flat(stars(11, *((x + swing - 3, HEM - 52) for x in xs)), GOLD)
    yield solid(star(swing * 0.3, 690, 104), GOLD), face(swing * 0.3, 692, 1.05, shut=True)


_BADGES = {
    "stars": (DUSK, lambda: [flat(crescent(-4, 2, 23), LAMPLIGHT), flat(star(14, -6, 10), CREAM)]),
    "castle": (ROSE, lambda: [flat(rounded(slab(24, -20, 22, 3, 0) - (columns(8, -9, 9) & above(-10)), 1.5), CREAM),
                              flat(slab(8, 2, 40, 8, 0) & above(22), ROSE)]),
    "forest": (PINE, lambda: [flat(polygon((0, -30), (18, -4), (9, -4), (25, 16), (-25, 16), (-9, -4), (-18, -4), radius=2)
                                   | slab(5, 10, 27, 2, 0), CREAM)]),
    "sea": (SKY, lambda: [flat(ellipse(5, 0, 21, 15) | polygon((-8, 0), (-28, -15), (-28, 15), radius=2), CREAM),
                          flat(circle(14, -3, 3.5), INK)]),
    "space": (SLATE, lambda: [flat(circle(0, 0, 18), AMBER), flat(line(6, (-27, 9), (0, 3), (27, -9)), CREAM)]),
    "ship": (SEA, lambda: [flat(polygon((-27, 10), (27, 10), (17, 24), (-17, 24), radius=2)
                                | polygon((-12, -28), (20, 4), (-12, 4), radius=2), CREAM)]),
}


def _rope(length, badge):
    colour, icon = badge
    yield flat(line(8, (0, -20), (0, length)), ROPE)
    yield flat(union(*(line(3, (-2.5, y + 2), (2.5, y - 2)) for y in range(0, length - 50, 24))), shade(ROPE))
    tassel = tub(8, 17, length + 48, length + 84, 5)
    yield solid(tassel, VELVET, rim=(-3, -3)), solid(circle(0, length + 50, 10), GOLD, rim=(-1, -3))
    yield solid(circle(0, length, 46), GOLD, rim=(-2, -4)), flat(circle(0, length - 1, 38), colour), moved(icon(), 0, length - 1)


@drawing(variants={word: (length, _BADGES[word]) for word, length in zip(_BADGES, (440, 660) * 3)})
def rope(design):
    """Its pivot is its top. The picture on the handle is that of its set."""
    return _rope(*design)


@drawing
def rope_board():
    """On the wall behind the ropes. The pivot is the middle of its foot."""
    yield solid(slab(188, -600, -140, 26), "#E9C9A0", rim=(-5, -8)), flat(slab(172, -584, -160, 18), "#F4DDBA")
    stars = ((-128, -545, 15), (-98, -214, 13), (-20, -545, 11), (0, -372, 17), (32, -205, 16), (86, -548, 15), (136, -352, 11))
    yield flat(union(*(star(*place) for place in stars)), "#E9CDA6")
    yield solid(slab(200, -770, -746, 10), OAK)
    for x in range(-130, 131, 52):
        yield solid(circle(x, -758, 22), GOLD, rim=(-2, -4)), flat(circle(x, -759, 7), WALNUT)


@drawing(frames=2)
def spotlight(frame):
    """It points down, and turns about its pivot."""
    yield solid(slab(17, -34, -10, 8), behind(SEA)), solid(rounded(tub(26, 36, -22, 40, 12), 8), SEA)
    yield shine(SEA, (-15, -8), (-19, 16))
    yield solid(slab(42, 32, 48, 7), GOLD, rim=(-2, -4))
    yield flat(ellipse(0, 48, 31, 13) & below(47), (STEEL, BULB)[frame])


@drawing
def spotlight_beam():
    for near, far, opacity in ((30, 122, 0.2), (20, 84, 0.2)):
        cone = polygon((-near, 48), (near, 48), (far, 640), (-far, 640), radius=0)
        yield flat(cone | ellipse(0, 640, far, far * 0.26), TINTABLE, opacity)


@drawing(frames=2)
def spotlight_button(frame):
    icon = [flat(polygon((-6, -8), (6, -8), (20, 22), (-20, 22), radius=2), (light(SEA), LAMPLIGHT)[frame]),
            flat(tub(8, 12, -24, -8, 3), CREAM)]
    return push_button(SEA, icon, frame)


@drawing(frames=2)
def trapdoor_button(frame):
    arrows = polygon((0, -22), (15, -4), (-15, -4), radius=2) | polygon((0, 22), (15, 4), (-15, 4), radius=2)
    return push_button(CORAL, flat(arrows, CREAM), frame, 35)


@drawing
def trapdoor():
    """The hole, around its pivot."""
    yield flat(ellipse(0, 0, 164, 35), shade(GOLD)), flat(ellipse(0, -2, 162, 33), GOLD)
    yield flat(ellipse(0, -1, 151, 27), shade(DUSK, 2.6))


@drawing
def trapdoor_platform():
    top = ellipse(0, -1, 149, 26)
    yield flat(top, CORAL), flat(moved(scaled(star(0, 0, 96), 1, 0.22), 0, 0), CREAM)
