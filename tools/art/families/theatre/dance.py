"""The dance studio and the disco."""

from ._parts import *

SHEET = box(-290, 0, 290, 560)  # A backdrop hangs from its pivot.


def _sheet(skies, *scenery):
    yield clipped(SHEET, [flat(below(top), colour) for top, colour in zip((0, 170, 290), skies)], scenery)
    yield solid(slab(300, 552, 570, 8, 0), BIRCH)


def _swan():
    yield solid(taper(30, 17, (44, -14), (62, -60), (44, -110), (62, -134)) | circle(68, -130, 18)
                | blob((-84, -50), (-30, -36), (50, -40), (56, 4), (-40, 8)), CHINA)
    yield solid(leaf((24, -16), (-56, -62), 44), "#FBE9EC"), flat(polygon((82, -138), (108, -124), (80, -120), radius=2), AMBER)
    yield flat(circle(72, -134, 3.2), INK)


@drawing
def backdrop_lake():
    reeds = union(*(line(5, (x, 560), (x + 6, top)) | ellipse(x + 6, top, 7, 22)
                    for x, top in ((-262, 380), (-236, 420), (256, 400))))
    return _sheet(("#D5C6EA", "#E7CFE6", "#F8DCE0"), flat(circle(150, 130, 58), BULB),
                  flat(stars(10, (-200, 70), (-60, 130), (30, 60)), CHINA),
                  flat(ellipse(-190, 370, 220, 110) | ellipse(220, 370, 190, 80), "#BDB4DE"), flat(below(350), "#B5DCE8"),
                  flat(union(*(line(5, (x, y), (x + 60, y)) for x, y in ((110, 380), (140, 404), (-40, 500), (120, 520)))),
                       "#DDF0F0"),
                  moved(list(_swan()), -128, 420), moved(scaled(list(_swan()), -0.6, 0.6), 190, 470), flat(reeds, "#8DBFA6"))


@drawing
def backdrop_street():
    houses = [(-300, 230, "#F1B3A6"), (-180, 150, "#A9C6E4"), (-60, 260, "#F5D596"), (60, 120, "#C4B0DE"), (180, 210, "#A5D3C0")]
    return _sheet(("#F9C9B0", "#FBDAB4", "#FDE9C2"), flat(circle(-10, 190, 70), "#FFF4C8"), flat(puff(-200, 80, 0.7), CHINA),
                  [[solid(pillow(x, top, x + 122, 600, 10), colour, rim=(-9, 0)),
                    flat(union(*(pillow(x + dx, y, x + dx + 26, y + 34, 5) for dx in (22, 66)
                                 for y in range(top + 26, 400, 58))), BULB)]
                   for x, top, colour in houses],
                  flat(below(430), "#E5A08F"), flat(rows(14, 434), "#F5D0BC"),
                  flat(star(-180, 500, 36), BUTTER), flat(heart(190, 498, 32), "#FBE0DE"),
                  flat(note(-50, 498, 1.5) | note(70, 494, 1.3), "#FBE0DE"))


def _palm(x, lean):
    top = (x + lean, 190)
    yield solid(taper(34, 18, (x, 540), (x + lean * 0.2, 350), top), "#CFA078", rim=(-6, 0))
    yield [solid(leaf(top, polar(*top, 128, turn), 46), "#86C492") for turn in (-118, 118, -66, 66, -18, 24)]
    yield solid(dots(13, (top[0] - 12, 204), (top[0] + 13, 206)), "#B5825F")


@drawing
def backdrop_beach():
    return _sheet(("#AEDFEE", "#C5E8EF", "#DDF2EC"), flat(blossom(0, 110, 66, 12), "#FBD58E"),
                  flat(circle(0, 110, 46), LAMPLIGHT),
                  face(0, 108, 0.7, shut=True), flat(waves(330, 70, 12), "#8ED2D6"), flat(waves(380), "#A9E0DC"),
                  flat(ellipse(0, 560, 460, 120), "#F8E4B4"), list(_palm(-240, 50)), list(_palm(244, -40)),
                  flat(blossom(-170, 520, 22) | blossom(186, 514, 18), PINK), flat(dots(6, (-170, 520), (186, 514)), BULB))


@drawing
def backdrop_slit():
    """Where a backdrop may show."""
    return flat(box(-310, 0, 310, 600), TINTABLE)


@drawing
def backdrop_roller():
    yield solid(pair(pillow(300, -34, 330, 22, 10)), GOLD), solid(slab(312, -28, 16, 20), ROSE, rim=(0, -9))
    yield flat(dots(5, *((x, -9) for x in range(-270, 271, 45))), CREAM)


_ICONS = {
    "lake": (LILAC, lambda: moved(scaled(list(_swan()), 0.28), -2, 17)),
    "street": (ORANGE, lambda: [flat(pillow(-22, -8, -2, 20, 3) | pillow(1, -23, 22, 20, 3), CREAM),
                                flat(dots(3.2, (-12, 2), (11.5, -12), (11.5, 1)), ORANGE)]),
    "beach": (SEA, lambda: flat(union(line(7, (-3, 22), (2, -8)), *(leaf((2, -8), polar(2, -8, 22, turn), 10)
                                                                   for turn in (-110, -50, 10, 60, 115))), CREAM)),
}


@drawing(variants=_ICONS, frames=2)
def backdrop_button(design, frame):
    return push_button(design[0], design[1](), frame)


@drawing
def studio_mural():
    """Seen while the backdrop is rolled up. The pivot is where wall and floor meet."""
    for shift, colour in ((0, "#F6C9D2"), (34, "#FAE2B0"), (68, "#C3E0DC")):
        yield flat(taper(8, 22, (-270, -330 + shift), (-150, -440 + shift), (0, -360 + shift), (140, -470 + shift),
                         (260, -420 + shift)),
                   colour)
    yield flat(note(-200, -490, 1.6) | note(10, -480, 1.3) | note(220, -270, 1.6) | note(-90, -260, 1.3), "#C4B0DE")


@drawing
def barre():
    """Three hooks, 2 apart and 1.75 high."""
    yield ground_shadow(500)
    yield solid(pair(pillow(236, -170, 250, -4, 5) | pillow(214, -12, 272, 0, 5)), CREAM, rim=(-3, -3))
    yield solid(slab(274, -172, -156, 8, 0), OAK, rim=(0, -5)), solid(slab(246, -96, -84, 6, 0), OAK, rim=(0, -4))


@drawing(frames=3)
def upright_piano(frame):
    yield ground_shadow(260)
    yield [solid(slab(122, -236, -10, 18), SKY), solid(slab(132, -250, -228, 9), behind(SKY)),
           flat(slab(96, -84, -28, 12), shade(SKY, 0.6)), face(0, -192, 1.05, "laugh" if frame else "smile", shut=frame > 0),
            solid(pair(taper(24, 14, (116, -104), (118, -8))), behind(SKY)), solid(slab(138, -142, -96, 10), behind(SKY)),
            flat(slab(126, -142, -108, 5, 0), CHINA),
            flat(columns(20, *((), (-63, 42), (-21, 84))[frame]) & band(-142, -108), BUTTER),
            flat(union(*(pillow(x - 6, -142, x + 6, -121, 3, 0) for x in (-105, -84, -42, -21, 0, 42, 63, 105))), INK),
            flat(dots(7, (-18, -10), (18, -10)), GOLD)]


@drawing
def wall_disco():
    return tile(180, 180, paint(flat(above(9999), "#8E7CC4")),
                accent(flat(ring(45, 45, 24, 8) | circle(135, 135, 12) | stars(11, (135, 45), (45, 135)), "#9C8BCE")))


@drawing
def disco_arch():
    """A rainbow of lamps behind the dance floor. The pivot is where wall and floor meet."""
    yield flat(circle(0, -150, 330) & above(0) | slab(330, -150, 0, 0, 0), "#6F60AC")
    for radius, colour in ((350, "#F4A0BC"), (318, "#FAD58C"), (286, "#8FD8CC")):
        yield glowing(flat(ring(0, -150, radius, 18) & above(-150) | pair(box(radius - 9, -151, radius + 9, 0)), colour))


@drawing(frames=4)
def equaliser(frame):
    """Columns of lamps inside the rainbow."""
    heights = ((3, 5, 7, 9, 6, 4, 2), (5, 3, 8, 5, 8, 6, 4), (2, 6, 4, 8, 5, 7, 5), (4, 7, 6, 4, 9, 3, 3))[frame]
    for rows_lit, colour in ((range(0, 3), "#7FC9C8"), (range(3, 6), "#B9A2E4"), (range(6, 9), "#F0A2C4")):
        yield glowing(flat(union(*(pillow(x - 26, -46 - row * 38, x + 26, -18 - row * 38, 9, 0)
                                   for x, height in zip(range(-198, 199, 66), heights) for row in rows_lit if row < height)),
                           colour))


def _tile(row, column):
    top, bottom = (0, 36, 80, 132)[row:row + 2]
    left, right = 72 * (column - 4.5), 72 * (column - 3.5)
    corners = ((left, top), (right, top), (right, bottom), (left, bottom))
    return rounded(polygon(*((x * (0.92 + y / 480), y) for x, y in corners), radius=0).buffer(-2.5), 4)


@drawing
def dance_floor():
    """Three rows of nine tiles. The pivot is the middle of its back edge."""
    yield flat(tub(302, 400, -5, 137, 10), "#8676BC")
    for parity, colour in enumerate(("#D9CDF0", "#B9AAE0")):
        yield flat(union(*(_tile(row, column) for column in range(9) for row in range(3) if (column + row) % 2 == parity)),
                   colour)


@drawing(variants={"back": 0, "middle": 1, "front": 2}, frames=9)
def dance_tile(row, column):
    """Each lies in its place on the dance floor."""
    return flat(_tile(row, column), TINTABLE)


@drawing(frames=12)
def mirror_ball(frame):
    """It meets the ceiling 1.7 above its middle."""
    ball = circle(0, 0, 72)
    yield flat(line(6, (0, -153), (0, -70)), STEEL), solid(slab(26, -156, -142, 6) | slab(13, -82, -66, 4), GOLD)
    yield flat(ball, "#9C9BCB")
    tints = (CHINA, GLASS, "#F8C9DA", "#D5D2F0", GLASS, "#FBE9B4")
    facets = {tint: [] for tint in tints}
    for row, latitude in enumerate(range(-75, 75, 25)):
        for column in range(-8, 7):
            west = column * 30 + frame * 15
            sides = [max(-90, min(90, (west + 180) % 360 - 180 + edge)) for edge in (0, 30)]
            if sides[0] == sides[1]:
                continue
            corners = [(polar(0, 0, -polar(0, 0, 74, north)[1], east)[0], polar(0, 0, 74, north)[0])
                       for east, north in ((sides[0], latitude), (sides[1], latitude), (sides[1], latitude + 25),
                                           (sides[0], latitude + 25))]
            facets[tints[(column + row * 2) % 6]].append(polygon(*corners, radius=0).buffer(-2.6).buffer(1))
    yield [flat(union(*shapes) & ball, tint) for tint, shapes in facets.items()]
    yield flat(star(*((-38, -36), (40, -20), (-10, 34))[frame // 4], (12, 20, 16, 8)[frame % 4], 4), TINTABLE)


@drawing(frames=12)
def ball_spots(frame):
    """The ball's specks of light, which wander along the wall and shrink away at its ends."""
    for row, y in enumerate((-50, 50, 160, 280, 400)):
        places = (x + (frame / 12 + row * 0.4) % 1 * 200 for x in range(-600, 600, 200))
        yield flat(union(*(circle(x, y + (x / 500) ** 2 * y * 0.25, min(9 + row, (610 - abs(x)) / 9)) for x in places)), BULB,
                   0.4)


@drawing(frames=2)
def speaker(frame):
    """Asleep, and awake. Its mouth is a part of its own, and the fader runs from x -0.75 to 0.75."""
    yield ground_shadow(250)
    yield solid(pair(pillow(64, -22, 104, 0, 7)), SLATE), solid(pair(taper(44, 30, (84, -380), (104, -428))), behind(ORANGE))
    yield solid(slab(124, -400, -12, 36, 3), ORANGE), shine(ORANGE, (-102, -340), (-92, -372), width=8)
    for x in (-50, 50):
        yield solid(circle(x, -326, 40), CREAM)
        yield ([flat(circle(x + 3, -324, 22), INK), flat(circle(x + 11, -333, 7), CHINA)] if frame else
               flat(line(6, (x - 20, -326), (x, -312), (x + 20, -326)), INK))
    yield flat(pair(ellipse(92, -274, 15, 10)), CORAL), flat(circle(0, -200, 80), shade(ORANGE))
    yield flat(slab(104, -104, -30, 20), CREAM), flat(polygon((-74, -66), (78, -90), (78, -44), radius=2), MINT)
    yield flat(line(7, (-70, -67), (70, -67)), SLATE)


@drawing
def speaker_cone():
    yield solid(circle(0, 0, 70), PLUM), flat(ring(0, -1, 46, 7), LILAC), solid(circle(0, -1, 25), BUTTER)


@drawing
def fader_knob():
    yield solid(slab(22, -34, 34, 12), SEA), flat(line(5, (0, -18), (0, 14)), CREAM)


@drawing(frames=3)
def turntables(frame):
    yield ground_shadow(220)
    yield solid(tub(108, 92, -126, 0, 14), SEA), solid(slab(118, -140, -118, 9), PLUM)
    for x, colour in ((-48, ROSE), (48, BUTTER)):
        yield flat(circle(x, -62, 40), INK), flat(circle(x, -62, 15), colour), flat(circle(x, -62, 3.5), INK)
        yield moved(flat(turned(pair(line(4, (27, -10), (29, 0), (27, 10))), 60 * frame + x), LILAC), x, -62)


def _neon(lit):
    tubes = ((note(-46, -60, 2.3).buffer(3), "#8FE8DC"), (star(50, -92, 36), "#FFE08A"), (heart(52, -22, 24), "#FFA6CC"))
    for shape, colour in tubes:
        tube = shape.exterior.buffer(4)
        yield ([glowing(flat(tube.buffer(6), colour, 0.3), flat(tube, colour))] if lit else flat(tube, "#A99BD4"))


@drawing
def neon_note():
    return _neon(False)


@drawing
def neon_note_lit():
    return _neon(True)
