"""The odd ground of the trying yard, and the brackets of its props."""

from kit import *


@drawing
def steps():
    both = pillow(-104, -99, 2, 0, 8, 0) | pillow(-104, -50, 104, 0, 8, 0)
    yield solid(rounded(both, 6), "#D9A994", (rows(4, -48) & left_of(-8), "#C4907F"))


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
