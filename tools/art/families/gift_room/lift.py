"""The housing of the lift of shelves: a present as high as the room. The pivot is the middle board's top, 0.05 below the view's middle."""

from kit import *

from ..playset._trimmings import *

BOX = "#B79AD8"


@drawing
def lift_back():
    yield flat(slab(590, -420, 300, 4, 0), "#8E78B8")
    yield flat(union(*(star(x + 60 * (row % 2), -340 + 104 * row, 10) for row in range(7) for x in range(-540, 560, 120))), "#A590CB")
    yield flat(pair(dots(7, *((545, y) for y in range(-400, 290, 17)))), GOLD)


@drawing
def lift_front():
    """Its lid hides the top board, and its plinth and carpet the bottom one."""
    yield solid(polygon((-626, 322), (716, 322), (790, 580), (-700, 580), radius=2), "#EFA9B4", rim=(0, -1))
    yield flat(polygon((-596, 352), (686, 352), (722, 486), (-632, 486), radius=10) - polygon((-584, 360), (674, 360), (706, 477), (-616, 477), radius=8), "#FBE3D0")
    yield flat(union(*(scaled(star(x, 420, 30), 1, 0.5, (x, 420)) for x in range(-460, 600, 200))), "#F6C4C6")

    spots = dots(7, *((-598, y) for y in range(-330, 250, 58)))
    yield solid(pillow(-622, -400, -574, 300, 6, 0) | pillow(574, -400, 722, 300, 6, 0), BOX, (spots, CREAM), rim=(-6, -2))
    yield flat(pillow(592, -130, 702, 180, 50), shade(BOX))
    yield solid(pillow(-632, 250, 732, 330, 12, 0), BOX, (columns(90, 0), BUTTER), (union(*(heart(x, 284, 13) for x in range(-560, 700, 80))), CREAM))
    yield solid(pillow(-620, 314, 720, 338, 10, 0), PLUM)

    edge = dots(28, *((x, -376) for x in range(-616, 730, 56)))
    yield solid(edge, CREAM, rim=(-1, -5)), solid(pillow(-650, -580, 750, -374, 18, 0), CORAL, (dots(6, *((x, -404) for x in range(-616, 730, 56))), CREAM), (columns(90, 0), BUTTER), rim=(-6, -12))


@drawing(frames=3)
def lift_bow(frame):
    """The bow on the lid, with a face on its knot. The pivot is the knot."""
    yield scaled(ribbon_bow(0, 6, BUTTER, 4, tails=True), 1 + 0.07 * frame, 0.9 - 0.04 * frame)
    yield solid(pillow(-48, -46, 48, 40, 34, 2), GOLD), small_face(0, -8, 1.45, singing=frame > 0)


@drawing(frames=2, variants={"up": (LEAF, 0), "down": (ORANGE, 180)})
def lift_button(look, frame):
    """The pivot is its middle."""
    colour, angle = look
    arrow = polygon((0, -32), (28, 2), (11, 2), (11, 26), (-11, 26), (-11, 2), (-28, 2), radius=3)
    yield flat(circle(0, 4, 58), CREAM), flat(circle(0, 7, 50), shade(colour))
    yield moved([flat(circle(0, 0, 50), light(colour, 0.3 * frame)), flat(turned(arrow, angle), CHINA)], 0, 7 * frame - 1)


@drawing
def lift_cog():
    teeth = union(*(turned(pillow(-10, -58, 10, 0, 5, 0), 45 * tooth) for tooth in range(8)))
    yield solid(rounded(teeth | circle(0, 0, 45), 2), GOLD, rim=(-1, -3)), flat(dots(8, *around(0, 0, 27, 4)), shade(GOLD, 1.5)), flat(circle(0, 0, 10), CORAL)


@drawing
def lift_sign():
    """Tells a newcomer where gifts come from: the pelican, an arrow, a present. The pivot is on its upper edge."""
    yield solid(slab(136, -4, 92, 22), CHINA)
    bird = [solid(blob((4, 4), (66, 8), (44, 30), (14, 28)), BUTTER), solid(circle(-10, 0, 27), "#E3EEFB"), flat(taper(13, 7, (6, 2), (70, 6)), ORANGE),
            flat(circle(-4, -6, 4.5), INK), solid(tub(28, 23, -38, -20, 5), NAVY)]
    yield moved(bird, -84, 48), flat(bent_line(7, (4, 44), (40, 44)) | bent_line(7, (27, 30), (41, 44), (27, 58)), LILAC)
    yield moved(scaled(list(wrapped_box(36, 58, CORAL, BUTTER)), 0.8), 90, 76)
