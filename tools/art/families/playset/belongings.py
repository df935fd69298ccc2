"""What people leave lying about the house."""

from kit import *


@drawing(frames=3)
def backpack(pose):
    """Slumped with its mouth open, carried with its flap down, and hanging with its straps loose."""
    is_slumped = pose == 0
    half_width, top = (40, -66) if is_slumped else (35, -80)
    if pose == 2:
        yield flat(pair(line(7, (26, -60), (45, -20), (34, 14), (18, -4))), ORANGE)
    if not is_slumped:
        yield flat(ring(0, -82, 11, 5), ORANGE)
    yield flat(pair(pillow(22, -38, half_width + 7, -8, 7)), shade(SEA))
    yield solid(slab(half_width, top, 0, 14 if is_slumped else 20, 2), SEA)
    yield solid(slab(23, -32, -8, 8), BUTTER)
    yield flat(line(3, (-14, -25), (13, -25)), shade(BUTTER))
    yield solid(slab(half_width + 2, top - 2, top + (13 if is_slumped else 36), 16), CORAL)
    yield flat(star(-1, -43 if is_slumped else -62, 8), CREAM)


@drawing
def camera():
    yield flat(pillow(-26, -51, -13, -40, 3), CORAL)
    yield solid(rounded(slab(34, -45, 0, 9) | slab(12, -53, -40, 4), 2), SEA, (above(-33), CREAM))
    yield solid(circle(1, -23, 16), STEEL)
    yield flat(circle(0.5, -24, 10), INK)
    yield flat(circle(-3, -27, 3) | pillow(19, -41, 28, -35, 2, 0), BUTTER)


@drawing
def telephone():
    yield solid(tub(18, 33, -42, radius=9), CORAL)
    yield solid(rounded(line(12, (-28, -48), (0, -54), (28, -48)) | pair(ellipse(29, -43, 11, 9, 20)), 2), CORAL)
    yield flat(circle(-1, -21, 14), CREAM)
    yield flat(dots(2.4, *around(-1, -21, 8.5, 7)), shade(CORAL))


@drawing
def wool():
    yield flat(line(3.5, (10, -5), (26, -2), (34, -9), (44, -3)), ROSE)
    yield solid(circle(0, -24, 24), ROSE)
    strands = union(*(line(3, (-24, y), (-2, y - 7), (14, y - 20)) for y in (-24, -14)), line(3, (6, -26), (13, -17), (14, -4)))
    yield flat(strands & circle(0, -24, 22), light(ROSE))


@drawing(frames=4)
def umbrella(frame):
    """From furled to open."""
    reach, hem = ((15, -34), (34, -48), (58, -68), (70, -82))[frame]
    yield flat(line(6, (0, -136), (0, -14), (-3, -5), (-11, -3), (-17, -11)), WALNUT)
    scallops = union(*(ellipse(reach * x, hem + 2, reach * 0.31, 8) for x in (-2 / 3, 0, 2 / 3)))
    canopy = rounded((ellipse(0, hem, reach, 128 + hem) & above(hem)) - scallops, 2)
    strap = [] if frame else [(rows(8, -62), CORAL)]
    yield solid(canopy, PLUM, (ellipse(0, hem, reach / 3, 129 + hem), BUTTER), *strap)


@drawing
def broom():
    yield solid(line(8, (0, -50), (0, -186)), OAK)
    yield solid(tub(12, 32, -56, radius=6), BUTTER)
    yield flat(pair(line(3, (9, -30), (14, -10))) | line(3, (0, -28), (0, -10)), shade(BUTTER))
    yield solid(slab(17, -54, -42), CORAL)


@drawing
def slippers():
    """A pair of rabbits, seen from the toes."""
    for x in (-19, 19):
        yield solid(pair(ellipse(x + 8, -33, 5.5, 12, 12), x), behind(PINK))
        yield solid(rounded(ellipse(x, -11, 20, 18) & above(0), 4), PINK)
        yield flat(dots(2.2, (x - 7, -17), (x + 7, -17)), INK)
        yield flat(circle(x, -11, 4), CREAM)


@drawing
def pet_bowl_heap():
    yield solid(dots(7, (-16, -26), (-5, -30), (7, -30), (17, -26)), WALNUT)


@drawing
def pet_bowl():
    yield solid(tub(28, 36, -26, radius=6), SKY)
    yield flat(ellipse(2, -15, 9, 5.5) | polygon((-4, -15), (-15, -22), (-15, -8), radius=1.5), CREAM)


@drawing
def goldfish_bowl():
    bowl = rounded(circle(0, -33, 37) & rows(64, -32), 3)
    yield solid(bowl, GLASS, (below(-50), "#8FD0DE"), (below(-13), SAND))
    yield solid(slab(26, -69, -60), GLASS)
    yield solid(ellipse(4, -32, 13, 9) | polygon((-4, -32), (-20, -42), (-20, -22), radius=2), ORANGE)
    yield flat(circle(10, -34, 2), INK)
    yield flat(line(4, (-29, -32), (-28, -41), (-23, -49)), CHINA)
