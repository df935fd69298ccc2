"""What runs along the top of a wall. The pivot is the ceiling."""

from ._tiles import *


def _ceiling(width, *picture):
    return strip(width, clipped(below(0), flat(above(22), INK, 0.09), picture))


def _swag(width, top, sag):
    return line(4, (0, top), (width / 2, top + sag), (width, top))


def _spikes(colour, *spikes):
    return solid(rounded(union(above(18), *(taper(width, 9, (x, 0), (x + 2, length)) for x, width, length in spikes)), 4),
                 colour, rim=(-5, -4))


@drawing
def ceiling_plain():
    return _ceiling(900)


@drawing
def ceiling_beams():
    return _ceiling(220, paint(solid(above(24), "#CF9F78", rim=(0, -6)),
                               solid(pillow(84, -20, 136, 58, 9), "#DDB088", rim=(-5, -8))))


@drawing
def ceiling_scallops():
    return _ceiling(120, paint(flat(above(20) | circle(30, 20, 30), "#F3B9B4")),
                    accent(flat(circle(90, 20, 30) | box(60, 0, 120, 20), CREAM)))


@drawing
def ceiling_dentils():
    return _ceiling(48, paint(solid(pillow(10, 10, 38, 50, 5, 0), CREAM), solid(above(28), CREAM, rim=(0, -6))))


@drawing
def ceiling_pipes():
    clamps = spread(slab(9, -10, 62, 4, 0), (120, 0), (400, 0))
    return _ceiling(560, paint(solid(band(26, 54), STEEL, rim=(0, -8)), solid(clamps, behind(STEEL))),
                    accent(solid(band(70, 84), "#E9B79A", rim=(0, -4)), solid(pillow(250, 64, 274, 90, 4, 0), "#E9B79A")))


@drawing
def ceiling_bulbs():
    bulbs = dots(10, (50, 52), (130, 66), (210, 52))
    return _ceiling(260, paint(flat(_swag(260, 14, 40), "#A592B8")), typed("Glow", flat(bulbs, LAMPLIGHT)))


@drawing
def ceiling_bunting():
    def flags(*middles):
        return union(*(turned(polygon((x - 24, y), (x + 24, y), (x, y + 50), radius=3), (160 - x) / 8, (x, y))
                       for x, y in middles))

    return _ceiling(320, flat(_swag(320, 14, 40), "#CFA382"), paint(solid(flags((44, 33), (160, 54), (276, 33)), "#F2A9A4")),
                    accent(solid(flags((101, 48), (219, 48)), "#A6D3CE")))


@drawing
def ceiling_swags():
    cloth = ellipse(120, 0, 132, 78)
    folds = union(*(ellipse(120, 0, 132 - inset, 78 - inset) - ellipse(120, -5, 132 - inset, 78 - inset) for inset in (24, 48)))
    return _ceiling(240, accent(flat(ellipse(120, 9, 132, 78), "#F3D596")),
                    paint(flat(cloth, "#D97F90"), flat(folds, shade("#D97F90", 0.7))),
                    accent(solid(circle(0, 36, 12) | tub(5, 11, 44, 84, 4), "#F3D596")))


@drawing
def ceiling_vines():
    def leaves(*tips):
        return union(*(leaf((x - lean, y - 38), (x, y), 24) for x, y, lean in tips))

    trail = line(4, (210, 0), (216, 60), (208, 120)) | leaves((190, 96, -24), (236, 122, 24), (204, 156, -4))
    return _ceiling(360, accent(flat(leaves((20, 62, 12), (100, 70, -14), (160, 56, 10), (280, 72, 16), (330, 54, -12)) | trail,
                                     "#8FC08E")),
                    paint(flat(every(40, 360, ellipse(0, 6, 28, 22)) | leaves((60, 56, -10), (130, 48, 12), (250, 52, -12)),
                               "#A9D39A")))


@drawing
def ceiling_stalactites():
    return _ceiling(620, paint(_spikes("#A99CC0", (50, 70, 110), (120, 54, 60), (280, 84, 150), (350, 46, 70), (500, 64, 90))))


@drawing
def ceiling_icicles():
    return _ceiling(340, paint(_spikes("#EAF5FA", (30, 30, 70), (66, 24, 44), (150, 34, 96), (190, 22, 50), (280, 28, 62))))


@drawing
def ceiling_cobwebs():
    spokes = union(*(line(3, (200, 0), polar(200, 0, 124, angle)) for angle in (112, 146, 180, 214, 248)))
    threads = union(*(bent_line(3, *(polar(200, 0, reach * (1 - step % 2 * 0.1), 78 + step * 17) for step in range(13)))
                      for reach in (40, 74, 108)))
    return _ceiling(760, paint(flat(spokes | threads, "#EFE9F2")))
