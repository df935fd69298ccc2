"""The yard behind the pet shop."""

from kit import *

from ..kit._tiles import *
from ._paws import bone, paw


@drawing
def fence_cats():
    """Each picket has a cat's ears and a sleeping face."""
    def picket(x, top, colour):
        ears = pair(polygon((-30, top + 24), (-28, top - 22), (-2, top + 4), radius=4))
        face = pair(line(3, (8, top + 26), (14, top + 30), (20, top + 26))) | ellipse(0, top + 38, 4, 3)
        return moved([solid(slab(30, top, 20, 12, 0) | ears, colour, rim=(-5, 0)), flat(face, deeper(colour, 4))], x, 0)
    return strip(240, flat(rows(16, -96, -40), "#E3CBB0"),
                 picket(40, -168, "#FBE3C8"), picket(120, -148, "#F6D3D0"), picket(200, -160, "#E4DAEE"))


@drawing
def bird_tree():
    """A tree in blossom. Its bough, for the nesting box, ends at (-2.9, 6.3)."""
    crown, bark = "#F8CBD6", "#C9A083"
    yield moved(ground_shadow(150), 0, 14)
    yield solid(taper(76, 42, (0, 0), (8, -300), (0, -600)) | taper(30, 14, (0, -470), (-110, -550), (-270, -570)), bark)
    yield solid(rounded(dots(104, (-110, -690), (130, -610), (20, -650)) | circle(40, -750, 120), 14), crown, rim=(-10, -22))
    yield flat(spread(blossom(0, 0, 17), (-140, -700), (-30, -760), (20, -620), (130, -640), (90, -760)), CHINA)
    yield solid(leaf((-266, -570), (-316, -596), 24) | leaf((-200, -566), (-226, -612), 22), LEAF)


@drawing(frames=3)
def nesting_box(frame):
    """It hangs from its pivot. A chick looks out, and calls in the last frame."""
    yield flat(line(4, (0, 0), (0, 40)), "#EBCB98")
    yield solid(polygon((-46, 160), (-54, 82), (0, 38), (54, 82), (46, 160), radius=8), BUTTER)
    yield solid(bent_line(17, (-64, 86), (0, 36), (64, 86)), SEA), flat(circle(0, 106, 25), COCOA), solid(line(8, (-22, 144), (22, 144)), OAK)
    if frame:
        size = 14 + 6 * frame
        yield solid(circle(0, 108, size), SKY), flat(dots(3.5, (-size * 0.45, 101), (size * 0.45, 101)), INK)
        yield flat(polygon((-8, 110), (0, 104), (8, 110), (0, 110 + 7 * frame), radius=1), ORANGE)


@drawing
def jumping_hoop():
    """On two legs. A pet stands in it at height 1.75."""
    yield ground_shadow(240)
    yield solid(pair(line(13, (84, -190), (104, -8)) | pillow(80, -14, 130, 0, 6)), SEA)
    yield solid(ring(0, -240, 96, 18), PLUM, (union(*(line(16, (0, -240), polar(0, -240, 130, turn)) for turn in range(0, 360, 30))), PINK))
    yield solid(slab(62, -158, -140, 8), BUTTER)
    yield flat(line(4, (0, -346), (0, -400)), PLUM), solid(polygon((2, -402), (52, -386), (2, -368)), BUTTER)


@drawing
def paw_prints():
    """Muddy, from right to left across a floor."""
    mark = scaled(turned(paw(0, 0, 17), -90), 1, 0.6)
    yield flat(union(*(moved(mark, -58 * step, -16 * (step % 2)) for step in range(11))), "#9A6A4C", 0.45)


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
    yield solid(tub(160, 194, -326, -282), LEAF), flat(dots(6, *((x, -302) for x in range(-120, 121, 60))), light(LEAF))


@drawing(frames=2)
def yard_lamp(is_on):
    """A lantern with a paw on its glass."""
    yield solid(line(13, (0, -6), (0, -470)) | slab(26, -16, 0, 6) | slab(16, -130, -112, 6), PLUM)
    glass = tub(54, 40, -570, -476, 12)
    yield typed("Glow", flat(glass, LAMPLIGHT), flat(paw(0, -526, 30), AMBER)) if is_on else [flat(glass, CREAM), flat(paw(0, -526, 30), SAND)]
    yield solid(slab(46, -482, -464, 8) | polygon((-72, -564), (0, -616), (72, -564), radius=8) | circle(0, -620, 11), PLUM)
