"""The hospital's walls, floor and roof sign."""

from ..kit._tiles import *
from ._parts import glowing_if, plaster, tooth_shape, twinkle


def _wall(colour, motif_colour, *motifs):
    return tile(220, 190, paint(flat(above(999), colour)), accent(flat(union(*motifs), motif_colour)))


@drawing
def wall_plasters():
    one = slab(26, -11, 11, 10) - dots(2.4, (-5, -4), (5, -4), (-5, 4), (5, 4)) - columns(3, -12, 12)
    return _wall("#F9E0C4", "#FBEBD3", moved(turned(one, -32), 55, 48), moved(turned(one, 32), 165, 143),
                 dots(4, (165, 48), (55, 143)))


@drawing
def wall_teeth():
    return _wall("#D4EDE6", "#E8F7EF", turned(tooth_shape(55, 48, 0.8), -12, (55, 48)),
                 turned(tooth_shape(165, 143, 0.8), 12, (165, 143)), twinkle(165, 48, 15), twinkle(55, 143, 15))


@drawing
def wall_moons():
    moon = rounded(circle(0, 0, 20) - circle(11, -7, 17), 2)
    return _wall("#E2DDF3", "#F0EBF8", moved(moon, 55, 48), moved(moon, 165, 143), star(165, 48, 9), star(55, 143, 9))


@drawing
def wall_footprints():
    foot = ellipse(0, 4, 8, 13) | dots(3, (-7, -13), (0, -16)) | circle(8, -13, 4)
    feet = moved(turned(foot, -12), -13, 6) | moved(turned(mirrored(foot), 12), 13, -6)
    return _wall("#FBE5E0", "#F7D3D2", moved(feet, 55, 48), moved(feet, 165, 143), heart(165, 48, 8), heart(55, 143, 8))


@drawing
def wall_molecules():
    molecule = union(circle(0, 0, 11), *(line(4, (0, 0), tip) | circle(*tip, 7) for tip in around(0, 0, 27, 3)))
    return _wall("#D9EAF5", "#C8DFF0", moved(molecule, 55, 52), moved(turned(molecule, 60), 165, 140),
                 ring(165, 48, 7, 3.5), ring(55, 143, 7, 3.5))


@drawing
def wainscot_heartbeat():
    beat = bent_line(7, (-10, 96), (110, 96), (128, 64), (152, 128), (170, 96), (236, 96)) | line(7, (304, 96), (370, 96))
    return strip(360, paint(flat(band(10, 450), "#BFE0DA"), flat(beat | heart(270, 96, 20), "#DDF0E8")),
                 accent(solid(band(0, 24), "#F3B9A4", rim=(0, -7))))


@drawing
def floor_lino():
    """With the coloured lines that lead through a hospital."""
    def guide(y, colour):
        return flat(line(8, *((x, y + (5 if x % 480 else -5)) for x in range(-480, 1000, 240))) & box(0, 0, 480, 300), colour)

    flecks = union(*(ellipse(x, y, 9, 3.5) for x, y in ((60, 26), (250, 40), (400, 20), (150, 146), (360, 150))))
    return strip(480, paint(flat(band(0, FLOOR_END), "#EFDFCB"), flat(flecks, "#E3CDB9")),
                 guide(68, "#F2BDB0"), guide(90, "#F6E6AE"), guide(114, "#B4D6D2"))


@drawing
def roof_sign():
    yield solid(circle(0, 0, 66), CORAL), typed("Glow", flat(circle(-1, -3, 53), CHINA), plaster(-1, -3, 1.3))


@drawing(frames=2)
def plaster_garland(is_on):
    """Five wide, hanging from its ends. Its hearts are lamps."""
    yield flat(line(4, (-225, 0), (0, 52), (225, 0)), LILAC)
    for x, colour in zip(range(-180, 181, 60), (PINK, None, MINT, None, SKY, None, AMBER)):
        y = 52 * (1 - (x / 225) ** 2) + 24
        if x % 120:
            yield plaster(x, y + 4, 0.85, 90 - x / 16, colour)
        else:
            yield glowing_if(is_on, solid(heart(x, y - 6, 23), LAMPLIGHT if is_on else ROSE))
