"""The top floor's own wallpapers, and the roofs of the town that are seen from it."""

from ..kit._tiles import *

_HAZE = "#CFE6EE"


@drawing
def wall_pixels():
    def sprite(x, y, *lines):
        return union(*(box(x + 10 * column, y + 10 * row, x + 10 * column + 10, y + 10 * row + 10)
                       for row, text in enumerate(lines) for column, mark in enumerate(text) if mark == "#"))

    marks = sprite(20, 24, " # # ", "#####", "#####", " ### ", "  #  ") | sprite(124, 130, " # ", "###", " # ")
    return tile(190, 200, paint(flat(above(9999), "#CFC4EC")), accent(flat(rounded(marks, 2), "#DFD6F4")))


@drawing
def wall_sparkles():
    def sparkle(x, y, radius):
        return leaf((x, y - radius), (x, y + radius), radius * 0.5) | leaf((x - radius, y), (x + radius, y), radius * 0.5)

    return tile(170, 190, paint(flat(above(9999), "#D9E9F5")),
                accent(flat(sparkle(42, 48, 20) | sparkle(128, 142, 13) | dots(4, (120, 40), (40, 150)), "#F3F8FA")))


@drawing
def ledge():
    """The top of the storey below."""
    colour = "#E3C3B2"
    return strip(120, flat(band(6, 100), colour), flat(band(6, 40), shade(colour, 0.6)),
                 solid(band(2, 24) | pillow(16, 10, 44, 50, 6, 0) | pillow(76, 10, 104, 50, 6, 0), CREAM, rim=(0, -6)))


@drawing
def land_roofs():
    """24 wide, like every land."""
    chance = Random(7)
    far = union(*(pillow(x, -chance.randint(300, 470), x + chance.randint(110, 150), 40, 12, 0) for x in range(0, 2160, 180)))
    picture = [flat(far | band(-220, 40), "#C3DDE8")]
    for index, x in enumerate(range(0, 2160, 216)):
        wall, roof = (("#F3D5C4", "#E3A79C"), ("#DDD3EA", "#AFA3CE"), ("#F6E6BE", "#9CC6C2"))[index % 3]
        wall, roof = mix(wall, _HAZE, 0.45), mix(roof, _HAZE, 0.35)
        eaves = -chance.randint(190, 290)
        if index % 5 == 2:
            top = circle(x + 100, eaves, 84) & above(eaves) | line(9, (x + 100, eaves - 80), (x + 100, eaves - 122))
        else:
            top = polygon((x - 4, eaves), (x + 204, eaves), (x + 160 - index % 2 * 58, eaves - 84), (x + 40 + index % 2 * 58, eaves - 84), radius=6) \
                | pillow(x + 140, eaves - 96, x + 168, eaves - 20, 4, 0)
        panes = union(*(pillow(a, b, a + 28, b + 38, 8, 0) for a in (x + 32, x + 86, x + 140) for b in (eaves + 24, eaves + 90)))
        picture += [solid(box(x + 8, eaves - 2, x + 192, 40), wall, rim=(-10, 0)), solid(top, roof), flat(panes, "#BFD6E6"),
                    typed("GlowNightOnly", flat(union(*chance.sample(list(panes.geoms), 3)), WINDOW_LIGHT))]
    return strip(2160, picture)


@drawing
def parapet():
    colour = "#F6E9DA"
    baluster = rounded(union(ellipse(30, -44, 16, 24), columns(15, 30) & band(-110, 0)), 4)
    return strip(60, solid(baluster, colour, rim=(-5, 0)), flat(band(-16, 20), behind(colour)), solid(band(-126, -102), CREAM, rim=(0, -6)))
