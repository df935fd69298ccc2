"""What stands in the pet shop, its wash room and its yard."""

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
    yield flat(line(4, (-30, -20), (-30, -184)) | line(4, (46, -20), (46, -184)), ROPE)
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


@drawing(frames=6)
def treat_machine(frame):
    """Its rainbows tumble while the handle turns."""
    globe = circle(0, -262, 92)
    colours = (CORAL, BUTTER, LEAF, SKY)
    rainbow = [flat(ring(0, 10, 26 - 6 * index, 6.5) & above(10), colour) for index, colour in enumerate(colours)]
    places = around(0, -256, 54, 5, 20 + frame * 24) + [(0, -256)]
    yield ground_shadow(190)
    yield flat(globe, GLASS), [moved(turned(rainbow, index * 60 + frame * 50), *place) for index, place in enumerate(places)]
    yield flat(line(9, (-66, -290), (-50, -318), (-24, -334)), CHINA, 0.8)
    yield solid(rounded(ellipse(0, -342, 54, 28) & above(-338), 4) | circle(0, -374, 13), ROSE)
    yield solid(tub(66, 90, -188, 0, 16), ROSE), flat(slab(44, -78, -22, 22), shade(ROSE, 2))
    yield solid(circle(0, -132, 36), CREAM), solid(bone(0, -132, 32, frame * 36), BUTTER)


@drawing
def elephant_shower():
    """Its trunk ends over (2.4, 4.3)."""
    hide = "#9FB4E6"
    yield solid(union(*(line(58, (x, -110), (x, -30)) for x in (-170, -60))), behind(hide))
    yield flat(line(7, (-206, -200), (-232, -160), (-228, -120)), shade(hide)), solid(ellipse(-106, -180, 112, 104), hide)
    yield solid(union(*(line(62, (x, -110), (x, -31)) for x in (-138, -28))), hide)
    yield flat(dots(8, *((x + offset, -10) for x in (-138, -28) for offset in (-17, 0, 17))), CREAM)
    yield solid(pillow(-176, -286, -60, -186, 26), BUTTER, (below(-206), CORAL))
    trunk = taper(66, 38, (30, -320), (84, -380), (110, -470), (176, -500), (214, -452), (216, -424))
    yield solid(circle(-16, -310, 86) | trunk, hide), solid(ellipse(-88, -316, 58, 80, 12), behind(hide)), flat(ellipse(-86, -314, 36, 56, 12), PINK)
    yield eye(8, -330, 13), flat(ellipse(6, -288, 18, 12), PINK), flat(line(6, (26, -266), (44, -268), (56, -284)), INK)
    yield solid(moved(tub(22, 52, -428, -388), 216, 0), BUTTER), flat(dots(4, *((216 + x, -396) for x in (-32, -16, 0, 16, 32))), shade(BUTTER, 2))


@drawing
def shower_tray():
    yield solid(slab(140, -30, 0, 13), CHINA, (above(-20), "#A9DCEA")), solid(dots(16, (-126, -30), (-104, -26), (120, -28)), CHINA)


@drawing(frames=4)
def lion_dryer(frame):
    """Frame 0 rests. In the others it blows to the left, and its mane turns."""
    yield solid(dots(40, *around(0, 0, 84, 10, frame * 12)) | circle(0, 0, 90), ORANGE)
    yield solid(dots(20, (-50, -54), (50, -54)) | ellipse(0, 0, 76 + 6 * bool(frame), 70), BUTTER)
    shut = flat(pair(line(6, (18, -16), (30, -26), (42, -16))), INK)
    yield moved(shut, -8, 0) if frame else [eye(-38, -20, 10), eye(22, -20, 10)]
    yield flat(dots(13 + 5 * bool(frame), (-56, 16), (42, 16)), PINK), flat(polygon((-22, -4), (4, -4), (-9, 12)), COCOA)
    yield flat(ellipse(-12, 36, 13 + frame, 12 + frame) if frame else line(5, (-28, 28), (-9, 38), (10, 28)), "#7A2B46")


@drawing
def paw_prints():
    """Muddy, from right to left across a floor."""
    mark = scaled(turned(paw(0, 0, 17), -90), 1, 0.6)
    yield flat(union(*(moved(mark, -58 * step, -16 * (step % 2)) for step in range(13))), "#9A6A4C", 0.45)


@drawing
def kennel():
    walls = polygon((-150, 0), (-150, -210), (0, -320), (150, -210), (150, 0), radius=8)
    yield ground_shadow(320)
    yield solid(walls, SKY, (rows(4, *range(-40, -300, -44)), shade(SKY, 0.5)))
    yield flat(slab(98, -190, 60, 84) & above(0), shade(SKY, 2.6)), solid(slab(94, -22, 0, 10), BUTTER)
    yield solid(bent_line(38, (-182, -196), (0, -330), (182, -196)), CORAL), solid(bone(0, -232, 44), CREAM)


@drawing
def hutch():
    yield ground_shadow(340)
    yield solid(pair(line(20, (140, -110), (146, -10))), behind(OAK))
    yield solid(slab(166, -290, -92, 10), BIRCH), flat(slab(144, -268, -114, 14), shade(BIRCH, 1.6))
    yield solid(union(*(ellipse(x, -116, 34, 18) for x in range(-112, 113, 45))) & above(-108), BUTTER)
    yield solid(tub(160, 194, -326, -282), LEAF), moved(turned([solid(taper(22, 6, (0, -14), (0, 26)), ORANGE), solid(leaf((0, -20), (0, -44), 16), PINE)], -70), 0, -304)


def _shade(is_on, shape, colour):
    return [typed("Glow", flat(circle(0, -14, 20), BULB)) if is_on else flat(circle(0, -14, 17), CREAM), solid(shape, light(colour, 0.3 * is_on))]


@drawing(variants={"coral": CORAL, "sea": SEA}, frames=2)
def bowl_lamp(colour, is_on):
    """A feeding bowl, upside down, that hangs from the ceiling 120 above the pivot."""
    yield flat(line(4, (0, -120), (0, -60)), SLATE)
    yield _shade(is_on, tub(58, 44, -68, -18, 10), colour), flat(bone(0, -45, 22), CREAM)


@drawing(frames=2)
def yard_lamp(is_on):
    yield solid(line(13, (0, -6), (0, -470)) | slab(26, -16, 0, 6), PLUM)
    glass = paw(0, -520, 62)
    yield solid(circle(0, -526, 70), PLUM), typed("Glow", flat(glass, LAMPLIGHT)) if is_on else flat(glass, CREAM)


@drawing(frames=3)
def cat_flap(frame):
    """Somebody peeps out when the flap is up."""
    yield solid(slab(44, -92, 0, 20), MINT), flat(slab(32, -80, -6, 14), shade(MINT, 2.4))
    yield [flat(dots(8, (-14, -44), (14, -44)), LAMPLIGHT), flat(union(ellipse(-14, -44, 2.5, 6), ellipse(14, -44, 2.5, 6)), INK)] if frame == 2 else []
    yield solid(slab(32, -80, (-6, -34, -64)[frame], 8), BUTTER), flat(paw(0, -44, 15), CORAL) if frame == 0 else []
