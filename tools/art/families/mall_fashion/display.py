"""The show window. Its stage rises, dummies and all, from before a niche; the faces on their shirts are those of the buttons."""

from ..kit._tiles import *
from ..playset.devices._faces import MOUTH

CASE, GOLD, VELVET = "#8E6BB8", BUTTER, "#5B4486"
WINDOW = slab(268, -600, -160, 8, 0) | ellipse(0, -600, 268, 190)
FACES = {"laughing": BUTTER, "loving": PINK, "sleepy": SKY, "amazed": LEAF}


def _emoji(mood):
    yield solid(circle(0, 0, 46), FACES[mood], rim=(-2, -5))
    if mood == "laughing":
        grin = rounded(ellipse(0, 4, 24, 24) & below(4), 3)
        yield flat(pair(line(5, (8, -11), (17, -19), (26, -11))), INK), flat(grin, MOUTH), flat(grin & ellipse(0, 28, 14, 11), ROSE)
    elif mood == "loving":
        yield flat(pair(heart(18, -10, 14)), "#D63F55"), flat(line(5, (-13, 16), (0, 24), (13, 16)), INK)
    elif mood == "sleepy":
        yield flat(pair(line(5, (8, -5), (17, 2), (26, -5))) | line(5, (-5, 20), (5, 20)), INK), flat(circle(24, 19, 10), CHINA, 0.85)
    else:
        yield flat(pair(circle(17, -11, 13)), CHINA), flat(pair(circle(16, -10, 6)), INK), flat(ellipse(0, 20, 9, 12), MOUTH)


@drawing(variants={mood: mood for mood in FACES}, frames=2)
def face_button(mood, is_down):
    yield flat(circle(0, 4, 52), BULB if is_down else shade(CASE, 1.3)), flat(circle(0, 4, 46), shade(FACES[mood], 1.6))
    yield moved(list(_emoji(mood)), 0, 3 if is_down else -4)


@drawing(frames=2)
def reset_button(is_down):
    y = 3 if is_down else -3
    yield flat(circle(0, 4, 32), shade(CREAM)), flat(circle(0, y, 32), CREAM)
    yield flat(moved(polygon((-19, 0), (19, 0), (0, 21), radius=3) | slab(7, -19, 4, 3), 0, y), PLUM)


@drawing(variants={"sleepy": ("sleepy", CORAL), "laughing": ("laughing", SEA), "loving": ("loving", ORANGE)})
def dummy(style):
    mood, colour = style
    yield flat(slab(7, -40, 0, 2) | slab(30, -8, 2, 4), WALNUT)
    yield solid(tub(44, 66, -70, -24, 9), colour, (columns(4, -26, 0, 26), shade(colour, 0.7)))
    yield solid(pair(taper(19, 15, (62, -140), (72, -110), (70, -84))), BIRCH)
    yield solid(slab(11, -196, -170, 3), behind(BIRCH)), solid(ellipse(0, -216, 31, 32), BIRCH)
    yield solid(rounded(slab(55, -178, -60, 16, 2) | pair(taper(32, 30, (46, -162), (64, -140))), 4), CHINA, (ellipse(0, -180, 20, 9), colour))
    yield moved(list(_emoji(mood)), 0, -119)
    hats = {"sleepy": ellipse(-4, -240, 38, 15, -10) | circle(-6, -256, 5), "laughing": slab(44, -240, -230, 5) | slab(25, -264, -232, 8),
            "loving": pair(polygon((0, -246), (32, -266), (32, -228), radius=5)) | circle(0, -246, 9)}
    yield solid(hats[mood], colour)


@drawing
def stage():
    """The dummies stand 2.45 above the pivot, 1.9 apart."""
    for x in (-178, 178, 0):
        shell = circle(x, -420, 92) | box(x - 92, -420, x + 92, -200)
        rays = union(*(line(5, (x, -300), polar(x, -300, 240, angle)) for angle in range(-36, 37, 12)))
        yield flat(shell, "#EBB9CB"), flat(shell.buffer(-7), "#FADCE0"), flat(rays & shell.buffer(-16), "#F5CBD6")
    yield solid(slab(272, -222, -150, 6, 0), CORAL, (rows(12, -216), CREAM), rim=(0, -8))
    for x in (-171, 0, 171):
        yield flat(star(x, -187, 19), shade(CORAL, 1.4))
    yield flat(union(*(bent_line(6, (x - 6, -197), (x + 5, -187), (x - 6, -177)) for x in (-96, -76, 76, 96))), CREAM)


@drawing
def step_star():
    return typed("Glow", flat(circle(0, 0, 29), BULB, 0.55), flat(star(0, 0, 22), "#FFE45C"))


@drawing
def display():
    """What is behind the stage."""
    yield flat(WINDOW.buffer(8), "#D9C8EE")
    yield flat(union(*(polygon((0, -400), polar(0, -400, 500, angle - 6), polar(0, -400, 500, angle + 6), radius=0)
                       for angle in range(-72, 73, 24))) & WINDOW, "#E6D9F5")
    for x, y, size, colour in ((-190, -590, 22, GOLD), (-112, -640, 16, CHINA), (112, -640, 16, CHINA), (190, -590, 22, GOLD)):
        yield flat(line(3, (x, -800), (x, y)) & WINDOW, LILAC), solid(star(x, y, size), colour, rim=(-1, -3))
    ball = circle(0, -630, 52)
    yield flat(line(4, (0, -790), (0, -670)), LILAC)
    yield solid(ball, GLASS, (rows(3, -660, -640, -620, -600) | columns(3, -30, -10, 10, 30), SKY), (box(-29, -659, -11, -641) | box(11, -639, 29, -621), CHINA))
    niche = box(-270, -410, 270, -160)
    yield flat(niche, VELVET)
    yield typed("Glow", flat(union(*(polygon((x - 14, -410), (x + 14, -410), (x + 78, -176), (x - 78, -176), radius=0) for x in (-170, 0, 170))), "#B98FD6"),
                flat(union(*(star(x, y, 9, 4) for x, y in ((-240, -330), (-86, -350), (-90, -290), (88, -340), (92, -280), (242, -320)))), BULB))
    yield solid(pair(pillow(104, -222, 236, -150, 22, 3)), ROSE, (rows(7, -190), GOLD)), flat(box(-270, -178, 270, -150), GOLD)


@drawing
def display_front():
    case = rounded(WINDOW.buffer(36) & above(-100) | slab(304, -170, 0, 10, 0), 6)
    swag = (ellipse(-190, -790, 210, 100, -24) | ellipse(190, -790, 210, 100, 24)) & WINDOW.buffer(4)
    yield ground_shadow(620)
    yield solid(swag, ROSE, (swag - moved(swag, 0, -10), GOLD))
    yield solid(case - WINDOW, CASE, (WINDOW.buffer(6), GOLD), rim=(-4, -7))
    rim = WINDOW.buffer(21).exterior
    bulbs = [rim.interpolate(index / 46, normalized=True).coords[0] for index in range(46)]
    yield typed("Glow", flat(dots(7.5, *((x, y) for x, y in bulbs if y < -185)), BULB))
    yield solid(slab(316, -166, -142, 11), CREAM), solid(slab(312, -20, 3, 8), GOLD)
    yield solid(star(0, -808, 38), GOLD), flat(star(0, -809, 18), CORAL)
