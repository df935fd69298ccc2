"""What lies about in the toy house: clockwork animals, blocks, dolls' furniture, roly-polies, and a train to ride."""

from kit import *

from ._trimmings import small_face


def _key(x, y, frame):
    return solid(moved(scaled(line(6, (0, 0), (0, -16)) | pair(ring(9, -22, 6, 5)), (1, 0.5, 0.8)[frame], 1), x, y), BUTTER)


@drawing(frames=3)
def clockwork_chick(frame):
    chick = [turned(_key(0, -24, frame), -80, (-2, -28)), flat(pair(line(5, (8, -14), (10, -3), (17, -3))), ORANGE)]
    chick += [solid(circle(0, -38, 27) | leaf((0, -60), (6, -78), 10), BUTTER), small_face(4, -44, 0.8),
              flat(leaf((0, -35), (14, -35), 10), ORANGE)]
    return moved(chick, 0, -9 * frame)


@drawing(frames=3)
def clockwork_snail(frame):
    yield _key(-12, -56, frame)
    yield solid(line(17, (-36, -9), (20, -9), (32, -30 - 6 * frame)) | circle(33, -36 - 6 * frame, 14), LEAF)
    yield solid(circle(-10, -36, 25), CORAL, (ring(-10, -36, 13, 6), CREAM)), small_face(34, -39 - 6 * frame, 0.55)


@drawing
def arch_block():
    yield solid(slab(44, -45, 0, 5) - circle(0, 2, 22), ORANGE), small_face(0, -36, 0.6)


@drawing
def pillar_block():
    yield solid(slab(23, -63, 0, 6), PLUM, (rows(7, -12), LILAC)), small_face(0, -44, 0.7)


@drawing
def dome_block():
    yield solid(rounded(circle(0, 0, 36) & above(0), 4) | circle(0, -40, 7), ROSE), small_face(0, -20, 0.7)


@drawing
def dolls_bed():
    """Its mattress is at height 0.35."""
    yield solid(pillow(-56, -58, -44, 0, 6) | pillow(44, -42, 56, 0, 6) | slab(50, -22, -10, 3), OAK)
    yield solid(ellipse(-28, -34, 16, 10), CHINA)
    yield solid(pillow(-16, -36, 46, -14, 7), SKY, (dots(4, (0, -27), (16, -25), (32, -27)), CREAM))


@drawing
def dolls_table():
    """Its top is at height 0.45."""
    yield solid(pair(line(8, (22, -34), (26, -4))), OAK)
    yield solid(slab(38, -41, -28, 5) | dots(8, *((x, -28) for x in range(-28, 29, 14))), CORAL)


@drawing
def dolls_bath():
    yield solid(dots(12, (-20, -40), (0, -46), (18, -40)), CHINA)
    yield solid(pair(circle(24, -6, 6)) | line(5, (34, -36), (34, -54), (24, -54)), BUTTER)
    yield solid(tub(40, 30, -36, -6, 12) | slab(44, -40, -31, 4), SEA)


@drawing(frames=3)
def patchwork_elephant(frame):
    yield solid(slab(30, -54, 0, 16) - slab(7, -16, 10, 6), MINT, (pillow(-26, -46, -6, -26, 3), BUTTER))
    yield solid(circle(26, -50, 22) | line(12, (40, -46), (54, -36 - 8 * frame), (60, -26 - 20 * frame)), MINT)
    yield solid(ellipse(10, -52, 13, 18), ROSE), flat(circle(33, -56, 3.4), INK)


@drawing(variants={"large": (1.3, CORAL), "middle": (1.0, SEA), "small": (0.76, AMBER)})
def roly_poly(kind):
    size, colour = kind
    doll = [solid(circle(0, -26, 26) | circle(0, -56, 19), colour, (ellipse(0, -22, 16, 15), CREAM)),
            flat(blossom(0, -23, 10), colour)]
    return scaled(doll + [flat(circle(0, -56, 14), DOUGH), small_face(0, -58, 0.5)], size)


@drawing(variants={"coral": CORAL, "sea": SEA})
def yo_yo(colour):
    yield flat(line(4, (10, -14), (36, -4), (48, -10)) | ring(54, -14, 7, 4), PLUM), solid(circle(10, -26, 25), behind(colour))
    yield flat(circle(3, -26, 24), CREAM), solid(circle(-3, -25, 25), colour), flat(star(-4, -26, 14), BUTTER)


@drawing
def ride_on_train():
    """Its seat is at height 0.85, 0.6 behind the middle."""
    yield solid(pillow(-124, -150, -102, -40, 9), BUTTER)
    yield solid(moved(tub(25, 14, -176, -110), 66, 0), PLUM, (rows(12, -164), BUTTER))
    yield solid(pillow(-124, -78, 110, -30, 10), SEA)
    yield solid(pillow(6, -128, 112, -46, 36), CORAL, (columns(9, 30), BUTTER)), solid(circle(92, -88, 36), CREAM)
    yield small_face(94, -92, 1.15)
    for x, radius in ((-78, 34), (10, 24), (72, 24)):
        yield solid(circle(x, -radius, radius), SLATE), flat(circle(x, -radius - 1, radius * 0.55), BUTTER)


@drawing(frames=2)
def jumping_jack_limbs(is_held):
    knee, foot, elbow, hand = ((36, -36), (56, -42), (38, -78), (52, -98)) if is_held else ((15, -26), (17, -8), (30, -62), (32, -46))
    side = [solid(line(13, (10, -46), knee, foot), PLUM), solid(ellipse(foot[0] + 4, foot[1], 12, 8, -50 if is_held else 0), BUTTER),
            solid(line(12, (16, -74), elbow, hand), SEA), solid(circle(*hand, 8), CREAM)]
    yield side, mirrored(side)


@drawing(frames=2)
def jumping_jack(is_held):
    yield solid(pillow(-21, -84, 21, -38, 12), CORAL), flat(dots(3.5, (0, -64), (0, -51)), CREAM)
    yield solid(ellipse(0, -80, 22, 7), BUTTER), solid(circle(0, -101, 23), CREAM)
    yield flat(pair(ellipse(9, -103, 3, 4)), INK), flat(pair(circle(15, -95, 4)), PINK)
    yield flat(ellipse(0, -94, 7, 9) & below(-95), CHERRY) if is_held else flat(line(3, (-5, -94), (0, -91), (5, -94)), INK)
    yield solid(polygon((-20, -114), (0, -146), (20, -114), radius=3), SEA), solid(circle(0, -143, 7), CORAL)
