"""What hangs on the studio's walls."""

from kit import *

from ..kit._tiles import *
from ..playset._make_believe import BRASS, face


@drawing
def wall_doodles():
    colour = "#FBEBD2"
    head = ring(0, 0, 22, 4) | pair(circle(8, -3, 3)) | line(3.5, (-7, 7), (0, 11), (7, 7))
    marks = spread(head | pair(ring(20, -22, 8, 4)), (55, 55)) | spread(head | pair(line(4, (7, -22), (13, -36))), (165, 165))
    return tile(220, 220, paint(flat(above(999), colour)), accent(flat(marks | spread(star(0, 0, 7, 4), (165, 55), (55, 165)), deeper(colour, 1.5))))


@drawing
def wall_moustaches():
    colour = "#FADFDF"
    moustache = pair(taper(15, 4, (7, 0), (22, 5), (33, -5)))
    glasses = pair(ring(15, 0, 11, 4)) | line(4, (-4, -2), (4, -2))
    marks = spread(moustache, (50, 45), (150, 135)) | spread(glasses, (150, 45), (50, 135))
    return tile(200, 180, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.4))))


@drawing
def paper_people():
    """A chain of cut-outs, 12 wide, that hangs by its ends at the height of the pivot."""
    person = circle(0, -22, 15) | line(10, (-32, 0), (32, 0)) | tub(10, 20, -8, 30, 3) | pair(line(10, (9, 26), (12, 44)))
    for index, x in enumerate(range(-512, 513, 64)):
        sag = 40 * (1 - (x / 512) ** 2)
        doll = [flat(person, ("#F4B0A8", "#FBD98A", "#A9D8C4", "#C5B4E2")[index % 4]), flat(pair(circle(5.5, -23, 2.2)), PLUM)]
        yield moved(turned(doll, -x / 58), x, sag)


@drawing(variants={"coral": CORAL, "sea": MINT, "plum": LILAC}, frames=2)
def hatted_lamp(colour, is_on):
    """A bulb in a bowler, which sleeps while it is off. Its cord ends 1.6 above the pivot."""
    bulb = [flat(circle(0, 0, 33), BULB if is_on else shade(CREAM, 0.3)), face(0, 4, 0.9, "smiling" if is_on else "asleep")]
    yield flat(line(4, (0, -146), (0, -50)), SLATE), typed("Glow", bulb) if is_on else bulb
    yield solid(ellipse(0, -22, 36, 42) & above(-16), colour, (rows(9, -30), CREAM)), solid(line(12, (-50, -20), (0, -16), (50, -20)), colour)


_GLASS = ellipse(0, -150, 128, 140)


@drawing
def bear_mirror():
    yield solid(pair(circle(104, -282, 44)), BRASS), flat(pair(circle(106, -284, 24)), PINK)
    yield solid(_GLASS.buffer(24) - _GLASS.buffer(-2), BRASS, rim=(-3, -6))
    rim = _GLASS.buffer(11).exterior
    yield typed("Glow", flat(dots(7, *(rim.interpolate(index / 20, normalized=True).coords[0] for index in range(20))), BULB))


@drawing
def bear_mirror_glass():
    return flat(_GLASS, GLASS)


@drawing
def bear_mirror_gleam():
    yield flat(_GLASS, GLASS, 0.25), flat(line(13, (-88, -190), (-46, -244)) | line(6, (-88, -156), (-22, -240)), CHINA, 0.7)


@drawing
def comb_rail():
    """Its hooks are 0.1 above the pivot, 1.2 apart."""
    teeth = union(*(line(9, (x, -50), (x, -26)) for x in range(-189, 190, 18)))
    yield solid(slab(200, -76, -44, 15) | teeth, SEA), solid(union(*(line(9, (x, -44), (x, -10)) | circle(x, -9, 8) for x in (-162, -54, 54, 162))), BRASS)


@drawing(variants={
    "buns": ("#B5774D", "#5A4568", pair(circle(34, -40, 17)), "#CFE6EE"),
    "quiff": ("#F7CAB2", "#E9955E", leaf((0, -24), (22, -62), 30), "#E2EFD2"),
    "feelers": ("#8FD6B2", "#B49AD6", pair(line(5, (12, -28), (24, -52)) | circle(25, -55, 8)), "#FBE6BE"),
})
def portrait(look):
    skin, hair, hairdo, paper = look
    sheet = pillow(-62, -76, 62, 76, 8, 0)
    yield solid(sheet.buffer(11), BIRCH)
    yield flat(sheet, paper)
    yield flat(ellipse(0, 78, 42, 44) & sheet, light(hair))
    yield flat(hairdo, hair)
    yield solid(ellipse(0, 4, 40, 36) | pair(circle(40, 9, 8)), skin)
    yield flat(ellipse(0, 2, 42, 38) - ellipse(0, 24, 48, 38) & above(4), hair)
    yield flat(pair(ellipse(15, 7, 4, 5.5)) | line(4, (-9, 21), (0, 26), (9, 21)), INK)


def _sky(cloth):
    for index, colour in enumerate(("#F4B0A8", "#FBDF9C", "#BFE0B4", "#C5B4E2")):
        yield flat(ring(0, -220, 236 - 30 * index, 31) & above(-220), colour)
    yield flat(pair(dots(46, (150, -212), (206, -232), (246, -206)) & above(-180)), CHINA)
    yield flat(union(star(-226, -506, 22), star(214, -520, 27), star(130, -548, 13)), BULB)
    yield flat(cloth & (ellipse(-150, 20, 280, 110) | ellipse(190, 20, 240, 86)), "#BFE0B4")


def _painted_fish(x, y, size, colour):
    yield moved(scaled([solid(polygon((-30, 0), (-66, -28), (-66, 28), radius=8), behind(colour)), solid(ellipse(0, 0, 46, 32), colour),
                        flat(circle(20, -6, 7), INK), flat(circle(22, -9, 2.5), CHINA)], size), x, y)


def _sea(cloth):
    yield flat(cloth & (ellipse(-170, 30, 260, 130) | ellipse(180, 20, 260, 100)), "#F3DDB0")
    yield flat(cloth & union(*(line(26, (x, -40), (x + 24, -150), (x - 14, top)) for x, top in ((-262, -330), (-224, -260), (258, -300)))), "#7DBFA5")
    yield flat(union(*(ring(x, y, radius, 6) for x, y, radius in ((-40, -520, 20), (4, -462, 13), (236, -420, 17), (-250, -440, 14)))), CHINA)
    yield _painted_fish(-130, -450, 1.3, AMBER), _painted_fish(128, -520, 0.9, PINK), _painted_fish(120, -370, 1.5, "#F3CF6A")


def _space(cloth):
    yield flat(cloth & (ellipse(-120, 70, 330, 160) | circle(210, 60, 150)), "#CFC3E6")
    yield flat(union(*(star(x, y, radius) for x, y, radius in ((-238, -520, 18), (-60, -540, 13), (30, -430, 16), (250, -380, 18), (-200, -300, 13)))), BULB)
    yield solid(circle(-130, -420, 62), AMBER), flat(ellipse(-130, -420, 112, 24, 14) - ellipse(-130, -430, 92, 18, 14), PINK)
    yield solid(circle(160, -490, 50) - circle(186, -506, 42), BUTTER)


@drawing(frames=3)
def photo_screen(frame):
    """A painted cloth on a roll, to pose before: the sky, the sea or the stars. The pivot is at its foot."""
    cloth = pillow(-300, -590, 300, 0, 4, 0)
    yield solid(cloth, ("#FBE3C8", "#A9DCE3", "#7F78B8")[frame], rim=(-8, 0))
    yield (_sky, _sea, _space)[frame](cloth)
    yield flat(pair(line(5, (250, -600), (250, -720))), "#B9A6B8")
    yield solid(pillow(-320, -612, 320, -580, 14), BIRCH)
