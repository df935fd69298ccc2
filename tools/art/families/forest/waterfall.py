"""The stone giant whose beard is the waterfall, his cave, and the three stones that stop the water."""

from ..playset._woods import *
from ..playset.garden import shell
from ..playset.toys import feather

SANDSTONE = "#F0D9B4"
WATER, DEEP, FOAM = "#8FDCE4", "#6CC4DC", "#EFFCFB"
MOUTH = rounded(blob((0, -440), (190, -415), (272, -290), (282, 0), (0, 60), (-282, 0), (-272, -290), (-190, -415)) & above(-14) & columns(574, 0), 16)
SPRING = -440  # Where the water comes out, under the moustache.


def crystal(x, y, height, lean, colour):
    half = height * 0.2
    shape = polygon((-half * 0.75, 0), (-half, -height * 0.72), (0, -height), (half, -height * 0.72), (half * 0.75, 0), radius=min(5, half / 3))
    return moved(turned([flat(shape, colour), flat(shape & right_of(half * 0.3), shade(colour, 0.7)),
                         flat(shape.buffer(-half * 0.2) & left_of(-half * 0.35), light(colour, 0.6))], lean), x, y)


def cluster(x, y, height, *colours):
    return [crystal(x + across * height, y, height * size, lean, colours[index % len(colours)])
            for index, (across, size, lean) in enumerate(((-0.16, 0.62, -26), (0.16, 0.7, 24), (0, 1, 0)))]


@drawing
def giant_cliff():
    for x, y, height in ((-420, -470, 190),):
        yield fir(x, y, height, SPRUCE)
    for side in (-1, 1):
        shoulder = rounded(blob((side * 250, -520), (side * 400, -490), (side * 490, -440), (side * 530, -300), (side * 560, -200), (side * 575, 30), (side * 250, 40)) & above(8), 14)
        yield solid(shoulder, behind(ROCK), (puffs(side * 420, -480, 170, 80, 34, 3), MOSS), rim=(-12, -10))
    head = rounded(blob((0, -775), (230, -735), (345, -580), (385, -300), (400, 30), (0, 60), (-400, 30), (-385, -300), (-345, -580), (-230, -735)) & above(8), 14)
    yield solid(pair(ellipse(362, -560, 44, 62, 10)), ROCK), flat(pair(ellipse(370, -560, 18, 32, 10)), shade(ROCK))
    yield solid(head, ROCK, rim=(-16, -10))
    yield grain(ROCK, ((-352, -300), (-320, -270), (-330, -220)), ((330, -180), (350, -130)), ((-500, -200), (-450, -180)), ((450, -330), (480, -290)))
    yield flat(pair(ellipse(226, -540, 50, 30)), BLUSH, 0.7)
    yield solid(puffs(0, -770, 290, 62, 40, 5), MOSS, rim=(-6, -12))
    yield [flat(blossom(x, y, 15), colour) for x, y, colour in ((-190, -770, CREAM), (-60, -752, PINK), (90, -780, CREAM), (205, -756, BUTTER))]
    yield [solid(ellipse(x, -22, radius, 34), light(ROCK, 0.2)) for x, radius in ((-350, 62), (356, 56), (-440, 44))], fern(-530, 10), fern(440, 10, 0.8)


@drawing(frames=2)
def giant_cave(is_lit):
    wall, ledge = ("#9C7FD0", "#D9C4F4") if is_lit else (HOLLOW, "#7C6A9C")
    teeth = union(*(polygon((x - 30, -450), (x + 30, -450), (x, -450 + length), radius=7) for x, length in ((-200, 170), (-130, 130), (120, 140), (195, 180))))
    picture = [flat(MOUTH, shade(wall)), flat(MOUTH & moved(scaled(MOUTH, 0.88), 0, 0), wall), flat(MOUTH & ellipse(0, -150, 130, 170), light(wall, 0.18 if is_lit else 0.04)),
               flat(teeth & MOUTH, shade(wall, 1.4)), flat(MOUTH & below(-52), ledge)]
    for side in (-1, 1):
        picture.append(solid(rounded(ellipse(side * 192, -186, 92, 40) & below(-186) & MOUTH.buffer(4), 6), ledge))
        picture.append(cluster(side * 246, -50, 66, *((PINK, GLIMMER) if is_lit else (ledge,))))
    if is_lit:
        picture.append(flat(union(*(star(x, y, 9, 4) for x, y in ((-90, -330), (70, -350), (-130, -110), (140, -120), (100, -270), (-240, -250)))), BULB))
    return lit(is_lit, picture)


@drawing(frames=2)
def giant_face(is_awake):
    rise = 16 if is_awake else 0
    for side in (-1, 1):
        yield solid(turned(puffs(side * 140, -672 - rise, 82, 26, 18, 2), side * 8, (side * 140, -672)), FERN)
    if is_awake:
        iris = pair(ellipse(132, -606, 29, 36)) & below(-598)
        yield awake_eyes(0, -606, 132, 3.8), typed("Glow", flat(iris, MINT), flat(dots(13, (-121, -621), (143, -621)), CHINA))
        yield flat(pair(ellipse(132, -606, 16, 20)) & below(-600), INK)
    else:
        yield shut_eyes(0, -612, 136, 3.4, HOLLOW)
    for side in (1, -1):
        half = blob((0, -505), (side * 130, -520), (side * 260, -470), (side * 345, -440), (side * 318, -376), (side * 200, -384), (side * 80, -412), (0, -440))
        yield solid(rounded(half | dots(30, *((side * x, y) for x, y in ((300, -384), (248, -380), (194, -388), (140, -402), (86, -420)))), 5), MOSS, rim=(-5, -12))
        yield flat(line(7, (side * 110, -478), (side * 180, -466), (side * 240, -436)), light(MOSS))


@drawing
def giant_nose():
    yield solid(rounded(ellipse(0, -50, 56, 58) | pair(circle(52, -22, 28)), 6), light(ROCK, 0.2), rim=(-6, -12)), shine(ROCK, (-26, -66), (-14, -84), width=10)


def _stream(left, right, top, bottom, phase):
    """A stretch of the beard, whose waves and streaks travel down as the phase goes from 0 to 1."""
    def edge(x):
        """A lock of the beard: it waves, and spreads as it falls."""
        return [(x * (1 + 0.1 * ((y - top) / 460) ** 2) + 7 * math.sin((y / 220 - phase) * math.tau + x), y) for y in range(top, round(bottom) + 20, 20)]

    body = polygon(*edge(left), *reversed(edge(right)), radius=6)
    yield flat(body, WATER), flat(body & union(*(polygon(*edge(x), *reversed(edge(x + 42)), radius=0) for x in range(-270, 290, 100))), DEEP)
    streaks = [taper(6, 14, (x, y), (x, y + 40 + x % 3 * 14)) for index, x in enumerate(range(-272, 290, 49))
               for y in range(-900 + index * 83 % 220 + round(phase * 220), 60, 220)]
    yield flat(union(*streaks) & body.buffer(-3), FOAM)


def _foam(left, right, frame, size=1.0):
    beads = [circle(x * 1.06, 4 - 9 * math.sin(x * 0.9 + frame * math.pi / 3), size * (34 + 6 * math.cos(x + frame * math.pi / 3))) for x in range(left, right + 1, 50 if size == 1 else 20)]
    yield flat(moved(union(*beads), 0, 8), "#C4EEF0"), flat(union(*beads), FOAM)


@drawing(frames=6)
def beard_running(frame):
    return typed("Glow", _stream(-300, 300, SPRING, 20, frame / 6), _foam(-300, 300, frame))


@drawing(frames=12)
def beard_stopping(frame):
    """It parts like a curtain, until two trickles are left."""
    inner = (8, 22, 44, 74, 108, 144, 180, 212, 240, 260, 272, 278)[frame]
    step, size = (50, 1) if frame < 8 else (20, 0.5)
    foam = 300 - (300 - inner) // step * step
    return typed("Glow", _stream(-300, -inner, SPRING, 20, frame / 6), _stream(inner, 300, SPRING, 20, frame / 6),
                 _foam(-300, -foam, frame, size), _foam(foam, 300, frame, size))


@drawing(frames=6)
def beard_starting(frame):
    return typed("Glow", beard_stopping(11), _stream(-300, 300, SPRING, SPRING + 90 + 14 * frame * (frame + 0.3), frame / 6))


@drawing(frames=2)
def heart_crystal(is_on):
    colours = ("#FFB3D4", "#FFE08A", GLIMMER) if is_on else (ROSE, LILAC, "#6FC9CF")
    yield typed("Glow", cluster(0, -14, 210, *colours), flat(heart(0, -110, 20), ROSE if is_on else CREAM))
    yield solid(puffs(0, -14, 72, 22, 16, 1), ROCK)


_CARVINGS = {"acorn": acorn_nut, "feather": lambda: turned(fills_of(feather()), -24), "shell": shell}


def _carving(draw, size):
    picture = grounded(draw())
    left, top, right, _ = bounds_of(picture)
    return moved(scaled(moved(picture, 0, -top / 2), size / max(right - left, -top)), 0, -70)


@drawing(variants=_CARVINGS)
def offering_stone(draw):
    """Its top is 1.6 up."""
    yield ground_shadow(140), solid(tub(56, 68, -134, 0, 20), SANDSTONE), solid(slab(68, -146, -122, 11), MOSS)
    yield flat(circle(0, -68, 47), shade(SANDSTONE, 2.4)), [flat(fill.shape, mix(fill.colour, CREAM, 0.3)) for fill in _carving(draw, 68)], tuft(-54, 0)


@drawing(variants=_CARVINGS)
def offering_light(draw):
    return typed("Glow", flat(dots(6, *around(0, -68, 55, 12)), LAMPLIGHT), flat(circle(0, -68, 47), BULB), _carving(draw, 72))
