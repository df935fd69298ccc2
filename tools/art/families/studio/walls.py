"""What hangs on the studio's walls."""

from kit import *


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


@drawing
def photo_screen():
    """A painted sky on a roll, to pose before. The pivot is at its foot."""
    cloth = pillow(-300, -590, 300, 0, 4, 0)
    yield solid(cloth, "#CFE6F2", rim=(-8, 0))
    for index, colour in enumerate(("#F4B0A8", "#FBDF9C", "#BFE0B4", "#C5B4E2")):
        yield flat(ring(0, -220, 236 - 30 * index, 31) & above(-220), colour)
    yield flat(pair(dots(46, (150, -212), (206, -232), (246, -206)) & above(-180)), CHINA)
    yield flat(union(star(-226, -506, 22), star(214, -520, 27), star(130, -548, 13)), BULB)
    yield flat(cloth & (ellipse(-150, 20, 280, 110) | ellipse(190, 20, 240, 86)), "#BFE0B4")
    yield flat(pair(line(5, (250, -600), (250, -720))), "#B9A6B8")
    yield solid(pillow(-320, -612, 320, -580, 14), BIRCH)
