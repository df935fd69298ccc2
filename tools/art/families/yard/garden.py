"""The trying yard: strips of one screen's width that join at their ends, and what stands behind its fence."""

from kit import *

HALF = 960
GRASS = "#A9D78E"
FENCE = "#F7E6C8"


def _band(top, bottom):
    return polygon((-HALF - 9, top), (HALF + 9, top), (HALF + 9, bottom), (-HALF - 9, bottom), radius=1)


@drawing
def sky():
    """Its pivot is the middle of the view."""
    for top, colour in ((-620, "#9BD6E8"), (-370, "#AADDEB"), (-200, "#BFE6EE"), (-30, "#D6EFEF")):
        yield flat(_band(top, 400), colour)
    for colour, hills in (("#C4E3C0", {-480: 250, 420: 330}), ("#B5DBAE", {-HALF: 220, 0: 190, HALF: 220})):
        yield flat(union(*(ellipse(x, 330, 520, height) for x, height in hills.items())) & _band(-620, 400), colour)


@drawing
def lawn():
    """Its pivot is the foot of the fence."""
    yield flat(_band(-150, -128) | _band(-62, -40), behind(FENCE))
    for x in range(-HALF + 40, HALF, 80):
        yield solid(moved(slab(28, -196 - x // 80 % 2 * 14, 20, 26), x, 0), FENCE)
    tufts = union(*(ellipse(x, 4, 46, 22) for x in range(-HALF, HALF + 1, 64)))
    yield flat(tufts & _band(-40, 40) | _band(0, 260), GRASS)
    for x, y in ((-830, 70), (-560, 150), (-310, 58), (-40, 128), (230, 76), (500, 160), (760, 96)):
        yield flat(line(5, (x - 12, y - 12), (x - 5, y), (x, y - 16), (x + 5, y), (x + 12, y - 12)), "#93C77C")


@drawing(variants={"green": "#9CCB8E", "amber": "#F4C48E"})
def tree(colour):
    yield solid(taper(70, 44, (0, 0), (0, -380)), "#CFA382")
    yield solid(rounded(dots(130, (-120, -420), (125, -430)) | circle(0, -540, 160), 14), colour, rim=(-10, -22))


@drawing
def cloud():
    yield flat(rounded((dots(46, (-70, -30), (84, -26)) | circle(4, -52, 66) | slab(80, -40, 10)) & above(6), 14), "#FFFFFF")


@drawing
def steps():
    both = pillow(-104, -99, 2, 0, 8, 0) | pillow(-104, -50, 104, 0, 8, 0)
    yield solid(rounded(both, 6), "#D9A994", (rows(4, -48) & left_of(-8), "#C4907F"))


@drawing
def shed():
    """A wall for shelves."""
    yield solid(slab(250, -560, 0), "#F8DFC4", (columns(5, -170, -85, 0, 85, 170), "#EBCDB0"), rim=(-7, -9))
    yield solid(polygon((-296, -530), (-190, -680), (190, -680), (296, -530), radius=16), "#E9A592", rim=(-5, -12))


@drawing
def workshop():
    """A wall for the props, with its eaves at the top of the view."""
    boards, skirting = (columns(5, *range(-880, 900, 110)), "#EBDCBE"), (below(-70), "#EBCDB0")
    yield solid(slab(975, -860, 0), "#F7EBD2", boards, skirting, rim=(-7, -9))
    for x in (-975, 975):
        yield solid(moved(slab(15, -860, 6, 6), x, 0), "#E5B07A")
    yield solid(slab(1030, -920, -826, 16), "#E9A592", rim=(-5, -12))


@drawing
def bracket():
    """Holds up a prop that is fixed to the wall. Its pivot is the middle of its top."""
    yield solid(polygon((-22, 6), (22, 6), (6, 40), (-6, 40), radius=4), behind("#E5B07A"))
    yield solid(slab(45, 0, 15, 6), "#E5B07A", rim=(-2, -5))


@drawing
def hedge():
    yield solid(rounded(dots(62, (-62, -62), (62, -62)) | circle(0, -104, 66) | slab(110, -60, 0), 10), "#7FBF7A")
    yield flat(dots(7, (-66, -78), (-8, -128), (20, -62), (74, -84)), PINK)


@drawing
def slide():
    """Its pivot is the middle of its lower end. It is seen a little from above, so that things have lanes side by side."""
    run = ((-450, -270), (-360, -236), (-270, -160), (-180, -76), (-90, -20), (0, 0))
    yield flat(columns(14, -440, -372) & below(-250) & above(20), behind(STEEL))
    yield flat(rows(10, -150, -95, -40) & right_of(-440) & left_of(-372), behind(STEEL))
    yield solid(union(*(moved(line(30, *run), 0, lane) for lane in range(-54, 55, 6))), "#F3B27E")
    yield flat(union(*(moved(line(16, *run), 0, lane) for lane in range(-46, 47, 4))), "#FBDDA6")


@drawing
def bank():
    yield solid(polygon((-225, 10), (-225, -180), (-200, -180), (225, -10), (225, 10), radius=12), "#EEF6FA")


@drawing
def podium():
    yield solid(slab(90, -90, 0), "#D7C3E8")
    yield flat(star(0, -45, 26), CREAM)
