"""What stands in the shop itself."""

from kit import *

from ..kit._tiles import *
from ._paws import bone, eye, little_fish, paw

ROPE = "#EBCB98"


@drawing
def wall_bones():
    colour = "#FBEBC8"
    marks = bone(50, 45, 26, -25) | little_fish(150, 135, 24) | paw(150, 45, 13) | paw(50, 135, 13)
    return tile(200, 180, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.5))))


@drawing
def cat_tree():
    """Platforms at heights 2.2, 3.7 and 5.3, and a den at the foot."""
    yield ground_shadow(300)
    for x, top in ((-78, -470), (84, -320)):
        yield solid(pillow(x - 19, top, x + 19, -10, 6, 0), ROPE, (rows(4, *range(-40, top, -20)), shade(ROPE, 0.5)), rim=(-6, 0))
    ears = pair(polygon((-104, -150), (-112, -236), (-40, -180), radius=8))
    yield solid(slab(150, -22, 0, 10), behind(LILAC))
    yield solid(slab(118, -198, -14, 34) | ears, LILAC)
    yield flat(slab(84, -150, -20, 50), shade(LILAC, 2)), solid(slab(80, -36, -16, 10), PINK)
    yield solid(pillow(4, -333, 176, -303, 14), MINT), solid(pillow(-172, -477, 16, -447, 14), ROSE)


@drawing
def toy_on_a_string():
    yield flat(line(3, (0, 0), (0, 76)), PLUM)
    yield moved(turned([solid(little_fish(0, 0, 30), ORANGE), flat(circle(17, -4, 3.5), INK)], -90), 0, 100)


@drawing
def counter():
    yield ground_shadow(440)
    planks = columns(5, *range(-180, 181, 60))
    yield solid(slab(214, -150, 0, 12), LEAF, (planks, shade(LEAF, 0.5)))
    yield solid(bone(0, -76, 104), CREAM), flat(paw(0, -80, 22), CORAL)
    yield solid(slab(232, -166, -140, 12), BIRCH)


@drawing
def parrot_ring():
    """It hangs from the ceiling; the perch is at the pivot."""
    yield flat(line(5, (0, -170), (0, -330)), ROPE)
    yield solid(ring(0, -76, 92, 11) & above(8), CORAL, (turned(columns(18, *range(-144, 145, 48)), 40), BUTTER))
    yield solid(line(15, (-68, 7), (68, 7)), OAK)


@drawing
def dog_sign():
    yield flat(line(4, (-30, -20), (-30, -170)) | line(4, (46, -20), (46, -170)), ROPE)
    yield solid(slab(78, -30, 50, 34) | pair(line(24, (48, 30), (48, 72))), OAK)
    yield solid(circle(-84, -34, 44) | ellipse(-122, -20, 30, 20), OAK), solid(ellipse(-58, -22, 17, 38, -14), COCOA)
    yield eye(-98, -44, 7), flat(circle(-148, -26, 9), INK), solid(ellipse(-120, 6, 9, 14), ROSE), flat(ellipse(26, 0, 26, 18), CREAM)


@drawing
def dog_sign_tail():
    yield solid(taper(20, 11, (0, 0), (10, -34), (2, -66)), OAK, (above(-50), CREAM))


@drawing
def shelves():
    """Shaped like a house. Boards at heights 0.3, 1.75, 3.2 and 4.65."""
    house = polygon((-206, 0), (-206, -520), (0, -650), (206, -520), (206, 0), radius=12)
    yield ground_shadow(420)
    yield solid(house, BIRCH), flat(house.buffer(-18), "#F9D9C0")
    yield solid(rows(16, -19, -150, -280, -410) & house.buffer(-8), OAK)
    yield solid(bent_line(36, (-232, -512), (0, -660), (232, -512)), CORAL), flat(paw(0, -572, 34), light(CORAL, 0.3))


@drawing
def jungle_tree():
    """Boughs at (-1.3, 2.3), (1.2, 3.7) and (-1.2, 5.2)."""
    yield ground_shadow(220)
    leaves = [((10, -560), (-90, -650)), ((10, -560), (30, -690)), ((10, -560), (130, -630)), ((170, -320), (250, -380)),
              ((-196, -196), (-262, -250)), ((-190, -456), (-250, -520)), ((10, -430), (100, -490))]
    yield solid(union(*(leaf(*ends, 56) for ends in leaves)), PINE)
    yield flat(union(*(line(4, *ends) for ends in leaves)) & union(*(leaf(*ends, 56) for ends in leaves)).buffer(-9), LEAF)
    boughs = union(*(taper(28, 17, (0, y + 40), (x * 0.35, y + 10), (x * 0.7, y + 9), (x, y + 8)) for x, y in ((-204, -207), (190, -333), (-196, -468))))
    yield solid(taper(52, 28, (0, -70), (-10, -260), (14, -420), (8, -560)) | boughs, OAK)
    yield solid(tub(92, 70, -96, 0, 12), SEA, (rows(12, -72), CREAM))


@drawing(frames=7)
def treat_machine(frame):
    """Its rainbows tumble while the handle turns. The last frame is empty."""
    globe = circle(0, -262, 92)
    colours = (CORAL, BUTTER, LEAF, SKY)
    rainbow = [flat(ring(0, 10, 26 - 6 * index, 6.5) & above(10), colour) for index, colour in enumerate(colours)]
    places = around(0, -256, 54, 5, 20 + frame * 24) + [(0, -256)] if frame < 6 else []
    yield ground_shadow(190)
    yield flat(globe, GLASS), [moved(turned(rainbow, index * 60 + frame * 50), *place) for index, place in enumerate(places)]
    yield flat(line(9, (-66, -290), (-50, -318), (-24, -334)), CHINA, 0.8)
    yield solid(rounded(ellipse(0, -342, 54, 28) & above(-338), 4) | circle(0, -374, 13), ROSE)
    yield solid(tub(66, 90, -188, 0, 16), ROSE), flat(slab(44, -78, -22, 22), shade(ROSE, 2))
    yield solid(circle(0, -132, 36), CREAM), solid(bone(0, -132, 32, frame * 36), BUTTER)


def _shade(is_on, shape, colour):
    return [typed("Glow", flat(circle(0, -14, 20), BULB)) if is_on else flat(circle(0, -14, 17), CREAM), solid(shape, light(colour, 0.3 * is_on))]


@drawing(variants={"coral": CORAL, "sea": SEA}, frames=2)
def bowl_lamp(colour, is_on):
    """A feeding bowl, upside down, that hangs from the ceiling 120 above the pivot."""
    yield flat(line(4, (0, -120), (0, -60)), SLATE)
    yield _shade(is_on, tub(58, 44, -68, -18, 10), colour), flat(bone(0, -45, 22), CREAM)
