"""Wallpapers, trims and views, and the lamps of all rooms."""

from ..kit._tiles import *
from ..playset._spooks import *


@drawing
def wall_bats():
    colour = "#E2D4EE"
    marks = spread(bat_shape(34, 8), (55, 50), (165, 150)) | spread(crescent(0, 0, 12), (165, 48)) | spread(star(0, 0, 8), (55, 150))
    return tile(220, 200, flat(above(999), colour), flat(marks, deeper(colour, 1.7)))


@drawing
def wall_ghosts():
    colour = "#F8D9D2"
    spook = sheet(20, 54) - dots(3.2, (-6, -35), (8, -35))
    return tile(200, 220, flat(above(999), colour), flat(columns(44, 0, 100, 200), deeper(colour, 0.9)), flat(spread(spook, (50, 84), (150, 194)), "#FDEEE6"))


@drawing
def wall_moths():
    colour = "#F0D7B6"
    moth = pair(ellipse(11, -5, 12, 8, -30) | ellipse(8, 8, 8, 6, 30))
    return tile(240, 260, flat(above(999), colour), flat(columns(4, 0, 80, 160, 240), deeper(colour, 2)),
                flat(spread(moth, (40, 60), (200, 190)) | ellipse(120, 130, 5, 11), deeper(colour, 1.5)))


@drawing
def ceiling_slime():
    return strip(520, solid(line(26, (-40, 30), (560, 30)), "#B9A8D2"), flat(spread(slab(9, 12, 48, 4), (100, 0), (360, 0)), "#A08BC0"),
                 flat(drips(-10, 530, 2, (10, 52, 18, 6, 30, 84, 22, 8, 14, 60, 26, 6, 38, 10), 22), "#BFE68A"))


@drawing
def ceiling_pennants():
    flags = [(60 + 80 * index, 26 + 26 * math.sin(math.pi * (index + 0.75) / 4.5)) for index in range(4)]
    return strip(360, flat(band(0, 14), "#E4B9BE"), flat(line(4, (0, 14), (180, 46), (360, 14)), "#A98BCB"),
                 [ghost(x, y + 44, 17, arms=None) if index % 2 else pumpkin(x, y + 16, 22, "#F7AC6C") for index, (x, y) in enumerate(flags)])


@drawing
def earth_shingles():
    return strip(120, flat(band(0, 100), "#8A70B4"), [solid(every(60, 120, circle(0, y, 31), start) & below(0), colour)
                                                      for y, start, colour in ((44, 30, "#9C82C2"), (12, 0, "#AE96D0"))])


@drawing
def roof_dormer():
    """Somebody looks out at night."""
    pane = rounded(circle(0, -62, 32) | slab(32, -62, -20, 2, 0), 3)
    yield flat(slab(56, -96, 0, 2, 0), "#B9A2D8"), solid(polygon((-78, -84), (-22, -122), (6, -150), (26, -120), (78, -84), radius=5), DUSK)
    yield flat(pane.buffer(6), CREAM), glowing(flat(pane, WINDOW_LIGHT)), typed("GlowNightOnly", clipped(pane, ghost(0, -10, 22, "boo", arms=1)))


@drawing
def roof_crooked_chimney():
    yield solid(bent_line(44, (0, 0), (10, -56), (-8, -96)) & above(0), "#D99A8C"), solid(turned(slab(36, -122, -100), -14, (0, -110)), CREAM)
    yield flat(moved(bat_shape(34, 16), 104, -112) | moved(bat_shape(24, -8), 180, -128), DUSK)


@drawing
def attic_gable():
    """The roof's underside and beams, from x 7.4 to 37.5 of the attic. The pivot is at its left, on the floor."""
    peaks = ((-10, -470), (170, -705), (690, -705), (850, -560), (1010, -705), (2330, -705), (2710, -330))
    roof = polygon((-618, -712), (-618, -470), *peaks, (2710, -712), radius=0)
    yield flat(roof, "#C9A9C6"), flat(roof & rows(4, *range(-680, -320, 44)), "#B796B8")
    yield solid(bent_line(30, *peaks) & left_of(2710), "#C99468"), solid(pillow(834, -570, 866, 0, 3), "#C99468")
    yield flat(dots(5, *peaks[1:-1]), "#A9653F")
    yield flat(web(836, -540, 130, 180, 305) | web(2340, -680, 150, 135, 270) | web(176, -690, 120, 90, 215), CHINA)


@drawing
def attic_wallpaper():
    """The chimney breast, with the pale marks of five frames. Each mark's nail is 0.62 above its middle."""
    paper = slab(500, -690, 0, 4, 0)
    sprigs = union(*(star(x + 40 * (row % 2), -660 + 64 * row, 7, 4) for row in range(9) for x in range(-460, 470, 80)))
    yield flat(paper, "#A8CFC4"), flat(paper & columns(30, *range(-480, 500, 80)), "#9CC6BB"), flat(sprigs & paper, "#C4E0D4")
    yield flat(paper & below(-130), "#D9AE84"), flat(paper & below(-130) & columns(4, *range(-450, 500, 75)), "#C99468"), solid(slab(504, -142, -124, 5), "#E8C59C")
    for index, frame in enumerate(FRAMES.values()):
        x, y = -378 + 189 * index, -405 if index % 2 else -315
        yield flat(moved(frame.buffer(9), x, y), "#86B3AA"), flat(moved(frame.buffer(3), x, y), "#F4F8E6")
        yield typed("GlowNightOnly", flat(moved(frame.buffer(3), x, y), "#C9EBC8")), solid(circle(x, y - 56, 7), BRASS)


@drawing(frames=2)
def ghost_lamp(frame):
    """It meets the ceiling 1.9 above its pivot."""
    yield flat(line(5, (0, -171), (0, -100)), DUSK), solid(slab(18, -174, -162, 5), DUSK)
    yield glowing_if(frame, ghost(0, 0, 40, "laugh" if frame else "sleep", "#FFF2B8" if frame else SHEET, arms=frame))


@drawing(frames=2)
def bat_sconce(frame):
    yield candle(0, -40, 52, frame, 12), solid(slab(26, -46, -34, 5), BRASS), bat(0, -8, 22, mood="smile" if frame else "sleep", lift=14 * frame - 8)


@drawing(frames=2)
def puzzle_candle(frame):
    yield solid(line(8, (0, -10), (0, 10)) | circle(0, 14, 9), shade(BRASS)), candle(0, -12, 62, frame, 19)
    yield face(0, -42, 0.6, "laugh" if frame else "sleep"), solid(rounded(ellipse(0, -16, 38, 16) & below(-16), 2), BRASS)


@drawing(frames=2)
def spider_chandelier(frame):
    """It meets the ceiling 1.5 above its pivot."""
    yield flat(line(5, (0, -135), (0, -40)), CHINA)
    for x, y in ((70, -34), (116, -12), (160, 8)):
        yield flat(pair(line(9, (20, -10), (x * 0.7, y + 34), (x, y))), DUSK)
        yield [[candle(side * x, y - 4, 34, frame, 9), solid(pillow(side * x - 16, y - 8, side * x + 16, y + 2, 4), BRASS)] for side in (-1, 1)]
    yield solid(ellipse(0, -18, 46, 42), VIOLET), googly(-16, -26, 15, (0.1, 0.3)), googly(16, -26, 15, (0.1, 0.3)), grin(0, -4, 13, fangs=True)


@drawing(frames=2)
def flask_lamp(frame):
    """It meets the ceiling 1.6 above its pivot."""
    glass = rounded(circle(0, -36, 36) | slab(13, -92, -50, 2), 5)
    yield flat(line(5, (0, -144), (0, -96)), DUSK), glowing_if(frame, solid(glass, GLASS, (below(-46), "#E4FA8C" if frame else LEAF)))
    yield solid(slab(18, -104, -86, 5), BRASS), flat(dots(4, (-10, -26), (12, -18), (6, -34)), CHINA)


@drawing(frames=2)
def toadstool_lamp(frame):
    for x, size, colour in ((-44, 0.7, PINK_GOO), (46, 0.58, SKY), (0, 1, VIOLET_GOO)):
        cap = rounded(ellipse(0, -84, 56, 56) & above(-84), 8)
        yield glowing_if(frame, moved(scaled([solid(tub(15, 21, -90), CREAM), face(0, -56, 0.5, "smile" if frame else "sleep"),
                                              solid(cap, light(colour, 0.25) if frame else behind(colour), (dots(9, (-26, -106), (4, -122), (28, -100)), CHINA))], size), x, 0))
