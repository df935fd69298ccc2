"""The vegetables who sing in the hay loft, and the mole who conducts them."""

from kit import *

from .._faces import HAPPY, MOUTH, OPEN, TONGUE, cheeks, eyes

AUBERGINE, PEA = "#8A63A8", "#8CC06A"


def _face(y, apart, skin, frame, size=0.8):
    """Frame 0 hums with a shut mouth, and 2 sings at the top of its voice."""
    yield eyes(3, y, apart, size, HAPPY if frame == 2 else OPEN), cheeks(3, y + 17, apart * 1.5, skin, 0.7)
    if frame == 0:
        yield flat(line(5, (-7, y + 19), (3, y + 24), (13, y + 19)), INK)
    else:
        mouth = ellipse(3, y + 26, 9 + 4 * frame, 7 + 7 * frame)
        yield flat(mouth, MOUTH), flat(mouth & ellipse(3, y + 33 + 7 * frame, 11 + 3 * frame, 11), TONGUE)


def _singer(frame, *picture):
    """It stretches for its note."""
    return scaled(picture, *((1, 1), (0.97, 1.05), (0.94, 1.1))[frame])


@drawing(frames=3)
def singing_aubergine(frame):
    body = blob((-56, -40), (-50, -84), (-22, -112), (22, -112), (50, -84), (56, -40), (38, -4), (-38, -4))
    cap = union(*(leaf((0, -120), tip, 26) for tip in ((-44, -92), (-16, -84), (18, -84), (46, -94)))) | line(13, (0, -112), (8, -138))
    yield _singer(frame, solid(body, AUBERGINE), solid(cap, LEAF), _face(-62, 46, AUBERGINE, frame))


@drawing(frames=3)
def singing_carrot(frame):
    body = blob((-46, -128), (0, -142), (46, -128), (50, -86), (34, -34), (0, -2), (-34, -34), (-50, -86))
    tuft = union(*(leaf((0, -132), tip, 26) for tip in ((-34, -174), (0, -186), (34, -174))))
    yield _singer(frame, solid(tuft, LEAF), solid(body, ORANGE), flat(line(5, (-40, -52), (-26, -50)) | line(5, (34, -44), (22, -42)), shade(ORANGE)),
                  _face(-104, 44, ORANGE, frame))


@drawing(frames=3)
def singing_corn(frame):
    """The tallest of them."""
    body = pillow(-48, -192, 48, -4, 46, 3)
    seams = union(*(line(3.5, (x, -190), (x, -10)) for x in (-30, -10, 10, 30))) | rows(3.5, *range(-176, 0, 20))
    husks = pair(leaf((16, -2), (70, -112), 52) | leaf((4, 0), (40, -84), 46))
    yield _singer(frame, solid(body, BUTTER, (seams, shade(BUTTER, 0.55))), flat(ellipse(3, -126, 42, 42), BUTTER), solid(husks, LEAF),
                  _face(-142, 44, BUTTER, frame))


@drawing(frames=3)
def singing_radish(frame):
    body = rounded(ellipse(0, -70, 60, 56) | leaf((0, -30), (0, 2), 30), 5)
    tuft = leaf((0, -118), (-40, -164), 34) | leaf((0, -118), (6, -176), 32) | leaf((0, -118), (46, -158), 34)
    yield _singer(frame, solid(tuft, PINE), solid(body, ROSE, (below(-30), CREAM)), _face(-84, 48, ROSE, frame))


@drawing(frames=3)
def singing_broccoli(frame):
    stalk, florets = "#B7D88E", "#5FA65F"
    head = dots(30, (-52, -108), (-26, -134), (12, -142), (46, -122), (62, -98)) | dots(26, (-30, -98), (36, -100)) | circle(4, -112, 24)
    yield _singer(frame, solid(rounded(tub(34, 44, -110, 0, 14) | line(20, (-30, -66), (-46, -92)) | line(20, (32, -66), (50, -90)), 5), stalk),
                  solid(head, florets), flat(line(6, (-46, -122), (-36, -132)) | line(6, (2, -136), (16, -138)), light(florets, 0.4)),
                  _face(-58, 40, stalk, frame, 0.74))


@drawing(frames=4)
def mole_conductor(frame):
    """He stands on a crate that hangs 3.6 high. Frames 1 to 3 beat time."""
    fur, coat = "#8A7398", SLATE
    near, far = (((-78, -92), (74, -104)), ((-96, -176), (92, -132)), ((-92, -108), (98, -180)), ((-88, -188), (88, -188)))[frame]
    lift = (0, -4, -4, -10)[frame]
    yield flat(pair(line(6, (66, -30), (66, -326))), BIRCH)
    yield solid(slab(74, -50, 0, 7), OAK, (rows(4, -25), shade(OAK)), (circle(0, -25, 16), CREAM)), flat(heart(0, -25, 9), CORAL)
    yield solid(pair(leaf((20, -70), (50, -36), 34)), behind(coat)), solid(dots(13, (-20, -52), (24, -52)), PINK)
    yield moved([
        solid(taper(24, 18, (38, -116), far), coat), solid(ellipse(0, -98, 50, 50), coat), solid(leaf((2, -58), (2, -140), 54), CREAM),
        solid(ellipse(0, -166, 54, 46), fur), solid(dots(11, (-42, -202), (42, -202)), fur),
        solid(ellipse(4, -154, 32, 22), light(fur, 0.5)), solid(ellipse(4, -168, 15, 11), ROSE),
        eyes(3, -186, 48, 0.72, HAPPY if frame else OPEN), flat(ellipse(4, -145, 11, 9) if frame == 3 else line(4.5, (-7, -148), (4, -142), (15, -148)), MOUTH),
        solid(union(leaf((4, -124), (-26, -132), 22), leaf((4, -124), (34, -132), 22), circle(4, -124, 7)), CORAL),
        flat(line(6, near, (near[0] - 22, near[1] - 48)), CREAM), solid(taper(24, 18, (-38, -116), near), coat),
        solid(dots(14, near, far), PINK)], 0, lift)
