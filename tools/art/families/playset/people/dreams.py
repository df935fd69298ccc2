"""What floats above a sleeper now and then."""

from kit import *


@drawing()
def dream():
    cloud = union(dots(27, (-30, -62), (34, -60)), dots(30, (-10, -82), (18, -80)), ellipse(2, -56, 44, 24))
    yield solid(rounded(cloud, 4), CHINA)
    yield solid(union(circle(-8, -20, 8), circle(-16, -3, 5)), CHINA)
    yield solid(rounded(circle(-8, -70, 22) - circle(4, -77, 18), 2), BUTTER)
    yield flat(union(star(24, -80, 10), star(34, -58, 7)), LILAC)
