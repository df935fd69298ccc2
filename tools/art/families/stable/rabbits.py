"""A family of rabbits, and the hedge that they hide behind."""

from kit import *

from ..playset._trimmings import small_face


@drawing(variants={"big": ("#C99A78", 1), "middle": ("#EBCDB0", 0.88), "small": ("#B9A6C4", 0.74)})
def peeping_rabbit(look):
    """Down to its chest. Hidden, only its ears show."""
    colour, size = look
    ears = taper(17, 20, (-13, -66), (-19, -112)) | taper(17, 20, (13, -66), (21, -110))
    picture = [solid(ears, colour), flat(taper(6, 8, (-14, -76), (-18, -106)) | taper(6, 8, (14, -76), (20, -104)), PINK),
               solid(slab(22, -34, 0, 8), behind(colour)), solid(ellipse(0, -48, 33, 28), colour),
               small_face(2, -54, 1.05), flat(ellipse(2, -47, 4.5, 3.2), ROSE), flat(slab(5, -41, -33, 2), CHINA)]
    return scaled(picture, size)


@drawing
def hedge():
    tufts = dots(27, *((x, -50 - 6 * (index % 2)) for index, x in enumerate(range(-84, 85, 28))))
    yield ground_shadow(240)
    yield solid(rounded(tufts | slab(112, -54, 0, 18), 6), PINE, rim=(-5, -9))
    for x, y, colour in ((-78, -42, ROSE), (-26, -24, BUTTER), (28, -48, ROSE), (82, -28, BUTTER)):
        yield flat(blossom(x, y, 9), colour), flat(circle(x, y, 3), CREAM)
