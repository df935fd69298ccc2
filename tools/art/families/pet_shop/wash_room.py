"""The wash room: its shower, its dryer and its walls."""

from kit import *

from ._paws import eye, paw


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


def _lion(frame):
    yield solid(dots(40, *around(0, 0, 84, 10, frame * 12)) | circle(0, 0, 90), ORANGE)
    yield solid(dots(20, (-50, -54), (50, -54)) | ellipse(0, 0, 76 + 6 * bool(frame), 70), BUTTER)
    shut = flat(pair(line(6, (18, -16), (30, -26), (42, -16))), INK)
    yield moved(shut, -8, 0) if frame else [eye(-38, -20, 10), eye(22, -20, 10)]
    yield flat(dots(13 + 5 * bool(frame), (-56, 16), (42, 16)), PINK), flat(polygon((-22, -4), (4, -4), (-9, 12)), COCOA)
    yield flat(ellipse(-12, 36, 13 + frame, 12 + frame) if frame else line(5, (-28, 28), (-9, 38), (10, 28)), "#7A2B46")


@drawing(frames=4)
def lion_dryer(frame):
    """Frame 0 rests. In the others the fan and the mane turn, and the lion blows from (1.9, 4.8)."""
    hose = line(40, (0, -200), (-14, -330), (10, -470), (90, -520), (170, -480))
    ribs = rows(6, *range(-230, -430, -26)) | columns(6, 40, 66, 92)
    yield ground_shadow(170)
    yield solid(hose, LILAC, (ribs, shade(LILAC)))
    yield flat(line(9, (-52, -70), (-88, -84), (-92, -140)), shade(AMBER)), solid(ellipse(-92, -152, 15, 22), ORANGE)
    yield solid(pair(pillow(14, -34, 66, 0, 15)), BUTTER)
    yield solid(slab(34, -226, -190, 10), BUTTER), solid(slab(64, -206, -20, 34), AMBER, (below(-48), ORANGE))
    yield solid(circle(0, -124, 50), CREAM), flat(circle(0, -124, 41), PLUM)
    blades = union(*(leaf((0, 0), polar(0, 0, 38, turn + frame * 30), 22) for turn in range(0, 360, 90)))
    yield moved([flat(blades, BUTTER), flat(circle(0, 0, 8), CORAL)], 0, -124)
    yield moved(list(_lion(frame)), 180, -468)


@drawing
def wash_poster():
    """A muddy dog, a shower of drops, and a clean dog."""
    def dog(x, coat):
        return [solid(ellipse(x, 2, 29, 26), coat), solid(union(ellipse(x - 28, 0, 10, 20, 14), ellipse(x + 28, 0, 10, 20, -14)), behind(OAK)),
                flat(dots(3.5, (x - 11, -4), (x + 11, -4)) | ellipse(x, 8, 6, 4.5), INK)]
    yield solid(slab(140, -56, 56, 14), MINT), flat(slab(130, -46, 46, 9), CHINA)
    yield dog(-82, CREAM), flat(dots(7, (-90, -17), (-66, 18), (-96, 19)), COCOA)
    yield flat(union(*(leaf((x, y + 13), (x, y - 11), 13) for x, y in ((-14, -18), (14, -14), (0, 16)))), SKY)
    yield dog(82, CREAM), flat(star(116, -30, 9) | star(50, -32, 7), BUTTER)


@drawing(frames=3)
def cat_flap(frame):
    """Somebody peeps out when the flap is up."""
    yield solid(slab(44, -92, 0, 20), MINT), flat(slab(32, -80, -6, 14), shade(MINT, 2.4))
    yield [flat(dots(8, (-14, -44), (14, -44)), LAMPLIGHT), flat(union(ellipse(-14, -44, 2.5, 6), ellipse(14, -44, 2.5, 6)), INK)] if frame == 2 else []
    yield solid(slab(32, -80, (-6, -34, -64)[frame], 8), BUTTER), flat(paw(0, -44, 15), CORAL) if frame == 0 else []
