"""The stalls, the wash place and the riding hall."""

from kit import *

from ..kit._tiles import *
from ._marks import apple, carrot, horseshoe

TIMBER = "#DDA878"
STALLS = {"apple": (MINT, lambda: apple(0, -596, 22)), "star": (AMBER, lambda: solid(star(0, -598, 24), BUTTER)),
          "carrot": (PINK, lambda: carrot(0, -594, 48, 50))}


@drawing
def wall_horseshoes():
    colour = "#F9E6CC"
    marks = horseshoe(50, 55, 18) | horseshoe(150, 165, 18) | blossom(150, 55, 9, 4) | blossom(50, 165, 9, 4)
    return tile(200, 220, paint(flat(above(999), colour)), accent(flat(marks, deeper(colour, 1.4))))


@drawing(variants=STALLS)
def stall(style):
    colour, emblem = style
    arch = slab(240, -580, 200, 200, 0) & above(0)
    pale = light(colour, 0.6)
    yield flat(arch, pale), flat(columns(4, *range(-192, 200, 64)) & arch, deeper(pale, 1.4))
    yield flat(arch & below(-200), light(colour, 0.3)), flat(arch & rows(14, -200), CREAM)
    yield solid(arch.buffer(22) - arch & above(0), TIMBER)
    yield solid(circle(0, -598, 46), colour), flat(circle(0, -600, 36), CREAM), emblem()


@drawing
def tack_rack():
    """Boards at heights 1.1, 2.6 and 4.1."""
    yield ground_shadow(330)
    yield solid(slab(164, -500, 0, 16), behind(OAK)), flat(slab(146, -482, -18, 8), "#F4D3A6")
    yield solid(slab(172, -500, 0, 4, 0) & rows(17, -91, -226, -361), OAK)
    yield solid(horseshoe(0, -528, 52), BUTTER)


@drawing
def horse_shower():
    """A watering can on a post. Its rose hangs over (3.2, 5.5)."""
    yield solid(line(30, (0, -14), (0, -570)) | slab(44, -24, 0, 8), OAK)
    yield solid(circle(0, -210, 44), CORAL), solid(blossom(0, -210, 30), CREAM), flat(circle(0, -211, 9), BUTTER)
    can = [solid(ring(-86, -10, 46, 17), behind(SEA)), solid(taper(42, 26, (60, 24), (200, -26), (256, -24), (266, 0)), SEA)]
    can += [solid(slab(88, -78, 74, 26), SEA, (rows(14, -52, 52), MINT)), flat(horseshoe(0, 2, 30), CREAM)]
    yield moved(turned(can, 16), 36, -612)
    yield solid(moved(tub(24, 66, -552, -496), 288, 0), BUTTER), flat(dots(5, *((288 + x, -507) for x in range(-44, 45, 22))), shade(BUTTER, 2))


@drawing
def wash_wall():
    panel = slab(250, -470, 0, 40, 0) | slab(250, -100, 0, 0, 0)
    yield solid(panel.buffer(10) & above(0), light(MINT, 0.2)), flat(panel, "#D9F0EE")
    yield flat((rows(4, *range(-67, -470, -67)) | columns(4, *range(-201, 202, 67))) & panel, "#C2E4E2")
    yield flat(union(*(ring(x, y, radius, 5) for x, y, radius in ((-150, -330, 30), (-104, -392, 16), (160, -250, 36), (196, -330, 15), (-170, -140, 18)))), CHINA)


@drawing(variants={"bay": (OAK, COCOA, SKY), "grey": (CHINA, LILAC, PINK)})
def champion(look):
    """A portrait of a horse that once won."""
    coat, mane, ground = look
    oval = ellipse(0, -90, 64, 78)
    head = taper(70, 50, (-22, 0), (-6, -100)) | ellipse(6, -110, 32, 30) | ellipse(34, -88, 26, 19, 30) | leaf((-8, -128), (-16, -164), 16)
    picture = [flat(oval, light(ground, 0.4)), solid(dots(19, (-30, -122), (-42, -92), (-52, -60)), mane), solid(head, coat), flat(circle(14, -114, 4.5), INK)]
    yield solid(oval.buffer(13), BUTTER), clipped(oval, picture)


@drawing
def wash_mat():
    yield solid(slab(218, -24, 0, 11), SKY, (columns(6, *range(-180, 181, 40)), light(SKY)))
    yield solid(dots(17, (-206, -24), (-182, -20), (200, -24)), CHINA)


@drawing(frames=4)
def whirly_brush(frame):
    """Frame 0 hangs limp."""
    half = 66 if frame else 46
    yield ground_shadow(120), solid(line(14, (0, -10), (0, -420)) | slab(44, -26, 0, 10), STEEL)
    for row, colour in enumerate((ROSE, BUTTER, MINT, LILAC, ROSE)):
        y = -110 - 62 * row
        tufts = dots(19, *((x, y + 26) for x in range(-half + 16, half, 24)))
        stripes = turned(columns(9, *range(-120 + frame * 12, 121, 36)), 16, (0, y))
        yield solid(slab(half, y - 34, y + 30, 24) | tufts, colour, (stripes, light(colour, 0.6)))
    yield solid(circle(0, -428, 22), CORAL)


@drawing
def stands():
    """Two rows of seats behind the hall's boards."""
    yield flat(slab(322, -600, -200, 4, 0), light(PINK, 0.6)), flat(slab(322, -600, -200, 4, 0) & columns(30, *range(-258, 260, 86)), light(PINK, 0.42))
    yield solid(slab(330, -330, -200, 24), ROSE), flat(dots(6, *((x, -282) for x in range(-258, 260, 86))), BUTTER)
    yield solid(slab(330, -210, 0, 10), light(LILAC, 0.2))
    yield solid(slab(344, -224, -198, 10), BIRCH)
    yield solid(union(*(line(16, (x, -330), (x, -600)) for x in (-322, 322))), TIMBER)
    scallops = union(*(circle(x, -590, 43) for x in range(-301, 302, 86)))
    yield solid((tub(300, 346, -680, -586) | scallops), CORAL, (columns(86, *range(-215, 302, 172)), CREAM))
    yield flat(union(*(horseshoe(x, -104, 40) for x in (-200, 0, 200))), CREAM)


@drawing
def rosette_board():
    yield solid(slab(200, -210, 0, 22), BIRCH), flat(slab(184, -194, -16, 14), light(PINE, 0.25))
    yield flat(dots(7, *((x, -160) for x in (-135, -45, 45, 135))), BUTTER)


@drawing
def podium():
    for x, top, colour, stars in ((-150, -74, SKY, 2), (150, -48, ROSE, 1), (0, -110, BUTTER, 3)):
        yield solid(pillow(x - 78, top, x + 78, 0, 10), colour)
        yield flat(union(*(star(x + 34 * (index - (stars - 1) / 2), top / 2 - 2, 13) for index in range(stars))), CREAM)


@drawing(frames=3)
def winner_stars(frame):
    """Two laurel branches behind the podium's top step, whose stars twinkle in turn. The pivot is the podium's."""
    joints = [polar(0, -232, 136, angle) for angle in range(158, 50, -21)]
    leaves = [leaf(joint, polar(*joint, 46, 68 - 21 * index + turn), 20) for index, joint in enumerate(joints[1:], 1) for turn in (-34, 34)]
    branch = solid(union(line(7, *joints), *leaves), LEAF)
    stars = [flat(star(*polar(0, -232, 190, angle), 21 if index == frame else 13), AMBER if index == frame else BUTTER)
             for index, angle in enumerate((112, 88, 64))]
    yield branch, mirrored(branch), typed("Glow", stars, mirrored(stars))


@drawing(frames=3)
def fanfare(frame):
    """Two trumpets on a shield."""
    for side in (-1, 1):
        bell = 30 + 8 * frame
        horn = taper(12, 16, (0, 0), (side * 84, -50)) | polygon((side * 74, -44), *(polar(side * 122, -72, bell, side * 59 + turn) for turn in (-90, 90)), radius=4)
        yield solid(horn, BUTTER)
    yield solid(rounded(ellipse(0, -14, 50, 70) & below(-42), 8), PLUM), solid(horseshoe(0, 0, 26), CREAM)


@drawing(frames=2)
def coach_lamp(is_on):
    """It hangs from the ceiling, 130 above the pivot."""
    yield flat(line(4, (0, -130), (0, -84)), SLATE)
    glass = tub(34, 23, -66, -8)
    yield typed("Glow", flat(glass, LAMPLIGHT), flat(ellipse(0, -34, 10, 16), BULB)) if is_on else flat(glass, GLASS)
    yield solid(tub(10, 44, -92, -62) | slab(26, -12, 0, 5), CORAL)


@drawing
def apple_tree():
    yield ground_shadow(200)
    yield solid(taper(74, 40, (0, -20), (-8, -220), (6, -400)) & above(0) | taper(30, 16, (0, -270), (110, -390)), OAK)
    yield solid(dots(120, (-130, -470), (130, -480), (0, -570), (0, -460)), LEAF, rim=(-10, -20))
    yield [apple(x, y, 21) for x, y in ((-150, -450), (-40, -580), (70, -500), (170, -440), (-40, -430), (90, -610))]


@drawing(frames=2)
def paddock_lamp(is_on):
    yield solid(line(16, (0, -8), (0, -470)) | line(12, (0, -456), (-70, -456)), WALNUT)
    yield moved(clipped(below(-104), coach_lamp(is_on)), -62, -352)


@drawing
def wallow():
    """Wide enough for a horse."""
    mud = "#8A573D"
    yield solid(blob((-236, -34), (-150, -72), (0, -66), (160, -74), (238, -36), (150, -2), (-10, 2), (-160, -2)), mud)
    yield flat(union(line(5, (-170, -46), (-110, -56)), line(5, (90, -20), (160, -26)), ring(20, -40, 9, 4)), light(mud, 0.25))
