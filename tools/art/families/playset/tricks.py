"""A magician's hat and a burner, which answer what is put into or onto them."""

from kit import *

FELT = "#4F4070"


@drawing
def magic_hat():
    yield solid(ellipse(0, -94, 82, 15), light(FELT, 0.12), rim=(-1, -3))
    yield flat(ellipse(0, -95, 57, 9), INK)
    yield magic_hat_front()


@drawing
def magic_hat_front():
    yield solid(tub(55, 58, -88, radius=14), FELT, (rows(16, -68), CORAL))
    yield solid((ellipse(0, -94, 82, 15) - ellipse(0, -95, 57, 9)) & below(-94), light(FELT, 0.12), rim=(-1, -3))
    yield shine(FELT, (-43, -48), (-44, -24), width=6)
    yield flat(star(3, -32, 14), BUTTER)


@drawing
def magic_cloth():
    """It lies over the hat. Its pivot is the middle of the hat's opening."""
    cloth = blob((-58, 2), (-40, -13), (-13, -25), (0, -42), (16, -25), (43, -13), (59, 2), (46, 11), (32, 34), (8, 15), (-30, 13))
    yield solid(cloth, ROSE, (star(-25, -2, 8) | star(3, -17, 6.5) | star(31, 6, 8), BUTTER))


@drawing(frames=3)
def burner(frame):
    """Out, low and high. Its stand carries things at 1.15."""
    yield solid(pair(taper(9, 7, (34, -98), (45, -4))), behind(STEEL), rim=(-2, -2))
    if frame:
        tip = (-72, -94)[frame - 1]
        flame = (circle(0, -55, 7 + 3 * frame) | circle(1, tip, 2)).convex_hull
        yield typed("Glow", flat(flame, ORANGE), flat(scaled(flame, 0.55, about=(0, -47)), LAMPLIGHT))
    yield solid(slab(9, -46, -26, 3), STEEL)
    yield solid(ellipse(0, -8, 29, 26) & above(0), SEA)
    yield solid(circle(0, -15, 8), BUTTER)
    yield flat(line(3, (0, -15), polar(0, -15, 5, (-60, 0, 60)[frame])), INK)
    yield solid(slab(47, -104, -93, 5), SLATE, rim=(-1, -3))


@drawing(frames=2)
def folding_stand(frame):
    """Up and folded. It carries things at 1.1 and 0.45."""
    top, spread = ((-99, 36), (-40, 50))[frame]
    for side in (1, -1):
        yield solid(line(10, (side * spread, -5), (-side * spread * 0.8, top + 14)), (behind(BIRCH), BIRCH)[side < 0], rim=(-1, -2))
    yield flat(circle(0, -5 + (top + 19) / 1.8, 4), SLATE)
    yield solid(slab(52, top, top + 17, 7, 1), SEA, (columns(9, -30, 30), CREAM), rim=(-1, -3))
