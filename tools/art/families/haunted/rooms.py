"""The fixed furniture of the hall, the parlour and the cellar, and those who live in it."""

from ..playset._spooks import *

SILVER = "#C9BDF0"  # Steel would turn grey by lamplight.


def gilt(shape, canvas, *picture):
    inside = shape.buffer(-15)
    return [solid(shape, BRASS), flat(inside.buffer(4), shade(BRASS)), flat(inside, canvas), clipped(inside, picture)]


@drawing(frames=3)
def portrait_count(frame):
    sitter = [solid(polygon((-62, -104), (0, -70), (62, -104), (40, -40), (-40, -40)), CHERRY), solid(ellipse(0, -10, 62, 52), DUSK),
              solid(ellipse(0, -100, 43, 42), "#DDE9F2", (above(-124) | polygon((-20, -126), (20, -126), (0, -110), radius=0), DUSK)),
              face(1, -98, 1.15, ("smile", "boo", "cheeky")[frame], fangs=True), solid(pair(polygon((-2, -50), (20, -62), (20, -38))), BUTTER)]
    return gilt(ellipse(0, -92, 78, 92), "#A8CFC4", sitter)


@drawing(frames=3)
def portrait_mummy(frame):
    wraps = union(*(line(3, (-50, y), (50, y + tilt)) for y, tilt in ((-132, 12), (-112, -10), (-66, -6), (-44, 14), (-24, -10))))
    sitter = [solid(ellipse(0, -8, 54, 54) | circle(0, -98, 43), BONE, (wraps, shade(BONE))), face(1, -98, 1.15, ("sleep", "boo", "laugh")[frame]),
              moved(turned(solid(pair(polygon((-3, 0), (26, -15), (26, 15))), ROSE), 20 + frame * 14), 22, -136 - frame * 5)]
    return gilt(slab(74, -178, 0, 14), VIOLET_GOO, sitter)


@drawing(frames=4)
def armour(frame):
    """A kitten lives in the helmet."""
    lift = (0, 16, 40, 44)[frame]
    yield ground_shadow(150), solid(line(9, (78, -4), (78, -340)), WALNUT), solid(ellipse(78, -366, 25, 42) | dots(16, (60, -366), (96, -366), (78, -400)), PINK_GOO)
    yield solid(pair(line(36, (26, -130), (28, -30))), behind(SILVER)), solid(pair(circle(28, -78, 22)), SILVER)
    yield solid(pair(rounded(ellipse(38, 0, 38, 32) & above(0), 4)), PINK), flat(dots(3.5, (-52, -16), (-38, -16), (38, -16), (52, -16)), INK)
    yield solid(line(28, (48, -226), (72, -180)) | line(28, (-48, -226), (-76, -176 - lift), (-70 - lift / 2, -140 - lift * 3)), behind(SILVER))
    yield solid(tub(46, 60, -150, -112), behind(SILVER)), solid(slab(54, -250, -140, 36, 4), SILVER), flat(heart(2, -196, 22), WINE), solid(pair(circle(54, -232, 24)), SILVER)
    yield solid(circle(78, -176, 17), SILVER), solid(taper(12, 32, (0, -346), (-16, -378), (-48, -368)), PUMPKIN)
    yield solid(slab(52, -352, -246, 44, 3), SILVER), flat(slab(40, -322, -264, 22), DUSK)
    yield (solid(rounded(ellipse(0, -286, 33, 24) | pair(polygon((8, -304), (30, -322), (32, -292))), 2), AMBER), face(1, -290, 0.8, "laugh" if frame == 3 else "smile")) if frame else []
    visor = slab(50, -326 - lift, -260 - lift * 1.35, 22, 2)
    yield solid(visor, light(SILVER)), flat(visor.buffer(-13) & columns(7, -24, -8, 8, 24), DUSK)


@drawing
def boo_chest():
    yield ground_shadow(230), solid(slab(112, -116, 0, 14, 2), TEAL, (columns(22, -74, 74), BRASS))
    yield solid(slab(116, -122, -104, 8), BRASS), solid(slab(22, -110, -58, 12), BRASS), flat(circle(0, -88, 7) | tub(3, 6, -88, -70, 2), INK)


@drawing(frames=5)
def boo_chest_lid(frame):
    top = (-178, -186, -206, -232, -250)[frame]
    lid = rounded(slab(116, top, -60, 52, 2) & above(-116), 5)
    yield solid(lid, TEAL, (columns(22, -74, 74), BRASS))
    yield flat(lid.buffer(-13) & below(top + (70, 48, 38, 22, 0)[frame]) | slab(100, -124, -118, 2, 0), DUSK if frame < 3 else WINE)
    yield [googly(-20, -132, 11), googly(20, -132, 11)] if frame < 3 else []


@drawing
def boo_ghost():
    """It has been sleeping in its underpants."""
    pants = below(-58) & above(-20)
    yield glowing(ghost(0, 0, 62, "laugh", SHEET, (pants, CHERRY), (pants & dots(7, *((x, -46 + x % 3 * 7) for x in range(-52, 60, 26))), CHINA), arms=1))
    yield solid(rounded(taper(70, 14, (-2, -160), (-24, -200), (-70, -190)) & above(-150), 4), SKY), solid(circle(-74, -184, 14) | line(16, (-40, -150), (0, -158), (38, -152)), BUTTER)


@drawing
def secret_room():
    arch = slab(134, -310, 0, 2, 0) | ellipse(0, -310, 134, 122)
    yield solid(arch.buffer(9) & above(0), WALNUT), glowing(flat(arch, "#FBDFA4"), flat(arch & columns(22, *range(-110, 120, 55)), "#F8D28E"))
    yield flat(line(3, (-116, -368), (0, -346), (116, -368)), WALNUT), glowing([flat(star(x, -346 - abs(x) * 0.14, 11), colour) for x, colour in ((-84, CORAL), (-28, TEAL), (28, VIOLET), (84, ROSE))])
    yield solid(pillow(22, -228, 132, -214, 5), WALNUT), solid(pillow(-124, -200, 10, -80, 36, 3), WINE), flat(dots(5, (-80, -160), (-34, -160)), shade(WINE))
    yield solid(slab(132, -70, 0, 6), WALNUT), solid(slab(132, -96, -62, 15), PUMPKIN)


@drawing
def secret_bookcase():
    case = slab(148, -320, 0, 8, 0) | ellipse(0, -320, 148, 134)
    yield solid(pair(circle(110, -8, 14)), BRASS), solid(case & above(-8), DUSK), flat(case.buffer(-16) & above(-30), shade(DUSK, 1.6))
    colours = (CORAL, TEAL, BUTTER, VIOLET, PUMPKIN, ROSE, LEAF, SKY)
    for row, foot in enumerate((-32, -128, -224, -320)):
        for index in range(8):
            x, height = -126 + 32 * index, 58 + (index * 7 + row * 11) % 20
            if (row, index) not in ((2, 2), (2, 3), (2, 4)) and not (row == 3 and index in (0, 7)):
                yield solid(pillow(x, foot - height, x + 28, foot, 4), colours[(index * 3 + row * 2) % 8], (rows(6, foot - height + 15), CREAM))
        yield solid(slab(138, foot, foot + 12, 3, 0), VIOLET)
    yield glowing(googly(-32, -258, 15, (0.4, 0)), googly(2, -258, 15, (0.4, 0)))
    yield solid(circle(126, -176, 30), BRASS), flat(polygon((112, -182), (128, -182), (128, -194), (147, -177), (128, -160), (128, -171), (112, -171), radius=2), DUSK)


@drawing
def throne():
    back = rounded(slab(92, -330, -90, 10) | circle(0, -340, 100) | pair(polygon((30, -420), (100, -478), (98, -370), radius=8)), 6)
    yield ground_shadow(270), solid(back, BRASS), solid(back.buffer(-16), WINE), flat(dots(6, *((x, y) for x in (-36, 36) for y in (-290, -220, -150))), shade(WINE))
    yield solid(pair(taper(32, 24, (92, -70), (104, -14)) | ellipse(108, -10, 26, 11)), BRASS), solid(slab(116, -90, -44, 14), BRASS), flat(dots(9, (-56, -64), (0, -62), (56, -64)), TEAL)
    yield solid(slab(104, -116, -80, 17, 3), ROSE), solid(pair(line(24, (112, -90), (118, -160))), BRASS), pumpkin(-118, -176, 29), pumpkin(118, -176, 29)


@drawing(frames=5)
def throne_wings(frame):
    return solid(pair(moved(bat_wing((96, 116, 150, 186, 176)[frame], (-58, -34, -4, 24, 16)[frame]), 70, -330)), VIOLET)


@drawing(frames=5)
def throne_face(frame):
    yield face(0, -386, 1.4, ("sleep", "sleep", "boo", "boo", "laugh")[frame], fangs=True, ink=CREAM)
    crown = polygon((-34, 0), (-44, -48), (-18, -28), (0, -56), (18, -28), (44, -48), (34, 0), radius=3)
    yield glowing_if(frame == 4, moved(turned([solid(crown, BUTTER), flat(circle(0, -16, 7), TEAL)], (24, 16, 0, -8, 0)[frame]), (10, 6, 0, 0, 0)[frame], -432 - (0, 8, 30, 40, 12)[frame]))


PIPES = (CORAL, PUMPKIN, BUTTER, GOO, VIOLET_GOO)


@drawing
def organ():
    yield ground_shadow(370), solid(pair(taper(40, 26, (140, -110), (150, -13))), behind(DUSK)), solid(slab(128, -130, -26, 14), behind(DUSK))
    yield solid(union(*(pillow(x - 17, -34, x + 17, -10, 8) for x in (-50, 0, 50))), BRASS), solid(slab(180, -262, -110, 30, 3), DUSK)
    yield flat(moved(bat_shape(44, 6), 0, -222), VIOLET), flat(pair(star(120, -224, 13)), BUTTER), solid(slab(190, -130, -104, 12), VIOLET)
    yield [solid(pillow(x - 16, -184, x + 16, -124, 7), BONE) for x in range(-153, 154, 34)]
    yield flat(union(*(pillow(x - 9, -186, x + 9, -152, 4) for x in (-136, -102, -34, 0, 34, 102, 136))), INK)


@drawing(variants={str(index + 1): index for index in range(5)}, frames=3)
def organ_pipe(index, frame):
    """It stands on the pivot, and a ghost looks out when it sings."""
    height = (150, 200, 250, 200, 150)[index] + (0, 10, 4)[frame]
    yield glowing(ghost(0, -height + (0, 26, 2)[frame], 23, "boo", arms=frame - 1)) if frame else []
    yield solid(slab(31, -height, 6, 10), PIPES[index]), solid(slab(35, -height - 4, -height + 14, 7), BRASS), face(0, -height + 58, 0.95, "boo" if frame else "sleep")
    yield flat(rounded(ellipse(0, -24, 16, 26) & above(-24), 2), shade(PIPES[index], 2))


_NIGHT_PICTURE = slab(170, -236, 0, 22, 3)


@drawing
def picnic_picture():
    """By day nobody has come to the picnic."""
    scene = [flat(ellipse(-60, 0, 220, 84) | ellipse(130, 0, 150, 104), "#8FC49A"), flat(tub(44, 64, -62, -30, 3), CORAL), flat(slab(16, -76, -50, 4), CREAM),
             flat(taper(20, 8, (130, -80), (124, -150), (140, -200)) | taper(10, 5, (126, -140), (92, -176)), WALNUT)]
    return gilt(_NIGHT_PICTURE, "#8D8FCB", scene)


@drawing
def picnic_picture_paint():
    paint = "#D9FBC0"
    yield ghost(-96, -44, 32, "laugh", paint, arms=1), ghost(72, -52, 27, "cheeky", paint, arms=0.5), ghost(-8, -108, 21, "boo", paint, arms=1)
    yield flat(crescent(-118, -186, 21) | star(-56, -192, 9) | star(40, -196, 11) | star(76, -164, 7), "#FFF3A8")


@drawing(frames=4)
def bathing_skeleton(frame):
    sway = (0, 1, -1, 1)[frame]
    hand = (-122 + sway * 8, -246 - sway * 14)
    yield ground_shadow(380), solid(line(14, (170, -130), (170, -330), (160, -366), (120, -372), (104, -350)), BRASS), solid(moved(tub(12, 34, -356, -328), 102, 0), BRASS)
    yield solid(bone(11, (70, -120), (108, -206 - sway * 12)) | ellipse(122, -218 - sway * 12, 24, 11, -30), BONE)
    yield solid(line(9, hand, (hand[0] + 12, hand[1] - 56)), WALNUT), solid(ellipse(hand[0] + 16, hand[1] - 70, 15, 26, 16), BUTTER)
    yield solid(bone(10, (-58, -190), (-108, -186)) | bone(10, (-108, -186), hand) | bone(10, (8, -190), (44, -156)), BONE)
    yield solid(line(11, (-24, -220), (-24, -130)) | union(*(line(10, (-56, y + 4), (-24, y - 3), (8, y + 4)) for y in (-194, -174, -154))), BONE)
    skull = [solid(rounded(ellipse(0, -8, 48, 42) | slab(28, 10, 46, 12), 4), BONE), face(2, -4, 1.35, "laugh" if frame else "smile"),
             solid((ellipse(0, -34, 52, 30) & above(-30) | dots(9, *((x, -30) for x in range(-45, 50, 15)))), PINK_GOO, (dots(5, (-22, -48), (4, -54), (26, -44)), CHINA))]
    yield moved(turned(skull, sway * 8), -20, -258)
    yield solid(dots(27, *((x, -134 - x * 7 % 15) for x in range(-140, 150, 40))), "#E9F8D2")
    yield solid(pair(taper(34, 22, (112, -36), (130, -12))), BRASS), solid(rounded(slab(176, -190, -20, 84) & below(-126), 4), TEAL), solid(slab(190, -136, -112, 12), CREAM)
    yield flat(moved(bat_shape(40, 8), 0, -66), light(TEAL))


@drawing
def ghost_line():
    return flat(line(4, (-250, -44), (0, -8), (250, -44)), CREAM), solid(pair(circle(250, -44, 10)), BRASS), [
        solid(pillow(x - 5, y - 14, x + 5, y + 12, 3), CORAL) for x, y in ((-180, -26), (-60, -10), (60, -10), (180, -26))]


@drawing
def cellar_growth():
    """Roots and cobwebs, from x 65.2 to 77.5. The pivot is at the left, on the floor."""
    yield flat(web(0, -700, 190) | web(1106, -700, 150, 180, 270), CHINA, 0.8)
    for x, length in ((24, 400), (1078, 300), (690, 150)):
        stem = [(x + 14 * math.sin(y / 38), -700 + y) for y in range(0, length, 30)]
        yield flat(line(6, *stem), "#8DB58A"), flat(union(*(leaf(point, (point[0] + 34 * (-1) ** index, point[1] + 20), 20) for index, point in enumerate(stem[1:]))), "#A3C99A")
    yield glowing(flat(dots(5, (90, -300), (150, -360), (250, -270), (210, -210), (640, -250), (730, -150)), "#F2FFB8"))


@drawing
def cellar_rack():
    yield ground_shadow(270), solid(pair(pillow(112, -330, 130, 0, 5)), WALNUT), flat(web(-112, -304, 84), CHINA)
    yield [solid(slab(138, y, y + 17, 6), OAK) for y in (-324, -212, -104)]
    for x in (-54, 54):
        yield solid(circle(x, -43, 43), WALNUT), flat(circle(x, -45, 33), BIRCH), face(x, -48, 0.8, "sleep")


@drawing
def lab_shelves():
    yield solid(slab(128, -330, 0, 30, 2), DUSK), flat(slab(114, -316, -14, 20, 0), "#B7A6D6"), flat(web(114, -316, 80, 180, 270), CHINA)
    yield [solid(slab(134, y, y + 15, 6), BRASS) for y in (-224, -118, -14)], glowing(solid(drips(-120, -56, -4, (16, 40, 8), 15), GOO))


@drawing
def potion_imp():
    """It spouts into its bowl. The pivot is its mouth."""
    yield solid(rounded(slab(56, -104, 100, 26), 4), LILAC)
    yield solid(pair(taper(22, 7, (28, -72), (52, -108))), BRASS)
    yield solid(pair(ellipse(56, -40, 16, 21)) | ellipse(0, -34, 56, 48), WINE)
    yield googly(-26, -46, 15, (0.15, 0.35)), googly(26, -46, 15, (-0.15, 0.35)), googly(0, -64, 13, (0, 0.4))
    yield flat(pair(ellipse(37, -22, 7, 5)), BLUSH), solid(ellipse(0, -2, 19, 14), BRASS), flat(ellipse(0, -1, 12, 9), THROAT)
    yield solid(tub(34, 62, 70, 112, 16), DUSK, (dots(7, (-30, 92), (0, 98), (30, 92)), light(DUSK, 0.25)))
    yield solid(pillow(-68, 62, 68, 80, 9), BRASS)


@drawing(frames=4)
def hanging_bat(frame):
    """Its feet are the pivot."""
    yield flat(pair(line(5, (8, 0), (10, 24))), PUMPKIN)
    yield turned(bat(0, -50, 32, VIOLET, (4, -10, 34, -4)[frame], ("sleep", "boo", "laugh", "laugh")[frame], (1.45, 1.8, 2.1, 2.1)[frame]), 180)


@drawing(frames=4)
def knitting_spider(frame):
    """Its thread begins at the pivot."""
    y = (96, 130, 176, 166)[frame]
    yield flat(line(3, (0, 0), (0, y)), CHINA), solid(line(17, (4, y + 36), (4, y + 68), (-12, y + 76)), CORAL, (rows(6, y + 46, y + 60), CREAM))
    yield spider(0, y, 31, kick=(0, 8, -4, 10)[frame], mood="laugh" if frame else "smile"), flat(line(4, (-26, y + 40), (28, y + 24)) | line(4, (30, y + 40), (-22, y + 24)), BUTTER)


@drawing
def monster_bin():
    yield solid(slab(58, -150, -60, 34), PUMPKIN), flat(ellipse(0, -98, 48, 30), THROAT), flat(pair(pillow(6, -128, 26, -108, 5)), CHINA), googly(-24, -152, 18), googly(24, -152, 18)
    yield monster_bin_front()


@drawing
def monster_bin_front():
    yield solid(pair(ellipse(34, -8, 26, 9)), behind(PUMPKIN)), solid(tub(62, 50, -96, -6, 16) - ellipse(0, -102, 48, 18), PUMPKIN, (ellipse(0, -34, 32, 26), BUTTER))


@drawing(frames=3)
def shy_hole(frame):
    """Those who live in it look out only while it is dark."""
    arch = rounded(ellipse(0, -44, 42, 40) | slab(42, -44, 0, 0), 3)
    yield solid(arch.buffer(7) & above(0), "#9168C0"), flat(arch, "#3F2F5E")
    for x, y, radius, colour in ((-12, -56, 11, "#D9FBC0"), (16, -33, 9, "#FFE89A"), (-19, -16, 8, "#F9D3EA")):
        if frame:
            lids = ellipse(0, 0, radius, radius * (0.45 if frame == 1 else 1))
            yield typed("Glow", flat(moved(pair(moved(lids, radius * 1.15, 0)), x, y), colour))
            yield flat(dots(radius * 0.42, (x - radius * 1.05, y), (x + radius * 1.25, y)), INK)
