"""The room where the factory's goods are tasted."""

from kit import *

from ._works import *
from ..kit._tiles import *
from ..playset.fruit import strawberry


@drawing
def wall_berries():
    colour = "#FCE3DF"
    berry = heart(0, 2, 17) | union(*(leaf((0, -13), (x, -25), 9) for x in (-11, 0, 11)))
    return tile(180, 190, paint(flat(above(999), colour)), accent(flat(spread(berry, (45, 50), (135, 145)) | dots(4, (135, 50), (45, 145)), deeper(colour, 1.3))))


@drawing
def giant_jar():
    """On a stand. Its tap is a drawing of its own, and runs onto the tray at -100."""
    yield ground_shadow(330), solid(pair(line(26, (120, -250), (136, -13))), behind(TEAL)), solid(slab(150, -100, -80, 9), TEAL)
    yield solid(slab(156, -262, -236, 11), TEAL)
    yield solid(slab(142, -580, -258, 64, 7), JAM, (above(-528) - dots(22, *((x, -528) for x in range(-132, 133, 44))), "#F6E9EC"), rim=(-10, -12))
    yield shine(JAM, (-112, -350), (-116, -410), (-110, -470), width=12)
    yield solid(blossom(0, -412, 92, 14) | circle(0, -412, 80), CREAM), fitted(strawberry(), 0, -416, 122), small_face(0, -410, 1.15)
    cloth = rounded(tub(126, 168, -646, -570, 22) | dots(24, *((x, -572) for x in range(-144, 145, 48))), 6)
    checks = columns(30, *range(-150, 151, 60)), rows(26, -622, -570)
    yield solid(cloth, CHINA, (checks[0] | checks[1], light(CORAL, 0.45)), (checks[0] & checks[1], CORAL)), solid(line(11, (-140, -604), (0, -596), (140, -604)), BUTTER)


@drawing
def jar_tap():
    """The syrup falls from the pivot."""
    yield solid(line(26, (0, -60), (0, -10)) | circle(0, -62, 26), BUTTER), solid(slab(19, -14, 0, 5), AMBER)
    yield solid(blossom(0, -66, 22, 4), SEA), flat(circle(0, -67, 6), CREAM)


@drawing
def goods_dresser():
    yield ground_shadow(350), solid(slab(176, -480, 0, 14), TEAL), flat(slab(158, -460, -22, 8), "#FFF3DC")
    yield solid(union(*(slab(166, y, y + 15, 5) for y in (-36, -171, -306))), TEAL)
    awning = tub(170, 200, -520, -452, 8) | dots(25, *((x, -452) for x in range(-175, 176, 50)))
    yield solid(awning, CHINA, (columns(50, *range(-175, 176, 100)), CORAL))
    yield solid(circle(0, -560, 66), BUTTER), jumbo_face(0, -570, 54)


@drawing
def tasting_table():
    yield solid(line(24, (0, -130), (0, -14)) | slab(60, -16, 0, 8), WALNUT)
    cloth = rounded(slab(134, -144, -108, 12) | dots(17, *((x, -108) for x in range(-117, 118, 39))), 3)
    yield solid(cloth, BUTTER, (dots(6, *((x, -112) for x in range(-117, 118, 39))), CHINA))


@drawing(frames=2)
def jar_lamp(is_on):
    jar = pillow(-34, -74, 34, 0, 20, 2)
    yield flat(line(5, (0, -80), (0, -172)), WALNUT)
    yield glowing(flat(jar, LAMPLIGHT), flat(heart(0, -32, 16), BULB)) if is_on else [solid(jar, GLASS), flat(heart(0, -32, 16), CHINA)]
    yield solid(slab(32, -88, -68, 7), CHINA, (columns(11, -22, 0, 22), CORAL))
