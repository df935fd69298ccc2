"""The comet in its crater, the space that it flies to, and the saucer on its arm."""

from kit import *

from ..playset._planets import *

RIM, FIRE = "#C79AC4", "#FFB35C"
ARM = 261  # From the hub to the saucer.


@drawing
def crater_back():
    yield solid(ellipse(0, -140, 312, 52), behind(RIM)), flat(ellipse(0, -134, 284, 38), shade(RIM, 2.6))
    yield typed("Glow", flat(ellipse(0, -116, 262, 30), ORANGE))


@drawing
def crater_front():
    mound = blob((-392, 0), (-350, -52), (-318, -138), (-290, -146), (0, -150), (290, -146), (318, -138), (350, -52), (392, 0), (0, 12)) & above(2)
    bowl = ellipse(0, -152, 290, 44)
    lip = union(*(ellipse(x, -116 - 30 * (x / 300) ** 4, 42, 20, -x / 14) for x in range(-288, 289, 64)))
    yield flat(ellipse(0, 0, 410, 14), INK, 0.16)
    yield solid(rounded(mound - bowl, 6), RIM, rim=(-8, -12)), solid(lip, light(RIM, 0.3))
    for x, y, size in ((-230, -52, 30), (-70, -40, 20), (110, -58, 26), (262, -38, 18)):
        yield flat(ellipse(x, y, size, size * 0.5), shade(RIM, 1.2)), flat(ellipse(x + 2, y + 4, size * 0.8, size * 0.32), shade(RIM, 0.5))
    yield typed("Glow", shard(-350, -4, 62, "#8FE0D8", -18), shard(-322, -2, 42, "#8FE0D8", 14), shard(334, -2, 56, PINK, 16))


@drawing
def crater_glow():
    flames = union(*(leaf((x, 40), (x * 1.1, -96 + abs(x) * 0.05 + x % 3 * 8), 74) for x in range(-245, 246, 49)))
    yield typed("Glow", flat(flames & above(0), FIRE), flat(scaled(flames, 0.96, 0.62) & above(0), LAMPLIGHT))


@drawing
def comet_sofa():
    """Its seat is 2.55 above the comet's foot."""
    tufts = union(*(leaf(polar(0, -120, 120, turn), polar(0, -130, 292, turn), 96) for turn in (-84, -62, 62, 84)))
    yield solid(tufts, ORANGE), flat(scaled(tufts, 0.88, about=(0, -130)), FIRE)
    yield solid(rounded(union(*(pillow(x - 98, -372, x + 98, -200, 62, 4) for x in (-92, 92))), 6), ROSE)
    yield flat(star(-92, -312, 24) | star(92, -312, 24), light(ROSE, 0.6))


@drawing
def comet():
    ball = ellipse(0, -118, 222, 118)
    yield solid(ball, BUTTER, (dots(22, (-166, -132), (172, -96)) | dots(12, (-176, -84), (150, -150)), AMBER), rim=(-8, -14))
    yield solid(slab(192, -236, -196, 19, 2), light(ROSE, 0.2)), solid(pair(pillow(172, -290, 220, -192, 23)), ROSE)
    yield flat(pair(ellipse(98, -84, 26, 16)), "#F78F94")
    yield flat(pair(ellipse(50, -122, 17, 22)), INK), flat(dots(6.5, (-44, -130), (56, -130)), CHINA)
    yield flat(line(9, (-24, -86), (0, -72), (24, -86)), INK)


@drawing
def comet_cheer():
    """Covers the calm face during a flight."""
    mouth = rounded(ellipse(0, -96, 38, 46) & below(-98), 5)
    yield flat(slab(72, -150, -62, 12), BUTTER)
    yield flat(pair(line(10, (30, -118), (50, -136), (70, -118))), INK), flat(mouth, "#7A2B46"), flat(mouth & circle(0, -48, 24), "#F0787A")


@drawing
def comet_tail():
    """It hangs 5 below its pivot."""
    def flame(half, length):
        return union(*(taper(half * width, 14, (x * half, 0), (x * half * 1.05, length * reach * 0.5), (x * half * 0.8, length * reach))
                       for x, width, reach in ((-0.6, 0.8, 0.68), (0, 1.3, 1), (0.6, 0.8, 0.76)))) & below(-20)
    yield typed("Glow", flat(flame(180, 440), ORANGE), flat(flame(135, 340), FIRE), flat(flame(84, 220), BULB))


@drawing
def flying_rock():
    return solid(rock(24), RIM, (pits(22), shade(RIM)))


@drawing(frames=3)
def launch_button(frame):
    """A rocket that points up, with a big button for a porthole. Frame 2 is pressed."""
    yield ground_shadow(170)
    yield solid(pair(polygon((40, -130), (98, -50), (92, 0), (36, -40), radius=12)), PLUM)
    yield solid(ellipse(0, -160, 76, 176) & above(-14), CREAM, (above(-256), SEA), (rows(18, -44), SEA), rim=(-7, -9))
    yield flat(circle(0, -160, 62), PLUM), flat(circle(0, -156, 52), shade(CORAL))
    y = -165 + 4 * frame
    button = [flat(circle(0, y, 52), light(CORAL, 0.15 * frame)), flat(polygon((0, y - 36), (30, y), (-30, y), radius=5) | slab(12, y - 8, y + 30, 6), CHINA)]
    lamps = flat(dots(9, (-30, -78), (0, -74), (30, -78)), LAMPLIGHT if frame else LILAC)
    yield button, typed("Glow", lamps) if frame else lamps


@drawing
def space():
    """What the comet's photo has behind it. The sky shows through."""
    view = slab(480, -380, 380, 0, 0)
    for radius in (1330, 1390, 1470, 1570):
        yield flat(view - circle(0, 1500, radius), "#352C86", 0.3)
    land = union(*(ellipse(x, y, size, size * 0.3, x / 24) for x, y, size in ((-330, 300, 110), (-190, 250, 60), (260, 280, 120))))
    yield clipped(view, flat(circle(0, 1500, 1290), SKY), flat(land & circle(0, 1500, 1290), LEAF))
    yield flat(union(*(twinkle(x, y, size) for x, y, size in (
        (-390, -60, 16), (-200, -270, 13), (10, -290, 17), (190, -250, 11), (390, -20, 18), (-290, 130, 12), (300, 150, 13), (250, -70, 9)))), BULB)
    yield moved(planet(56, AMBER, belts, CREAM, PINK), -310, -190), moved(planet(50, MOON, pits), 316, -206)
    yield moved(turned(small_saucer(MINT), 14), 336, 70), moved(turned(scaled(small_rocket(), 0.8), 30), -350, 50)


@drawing
def saucer_tower():
    """Its hub is 5.5 up."""
    yield ground_shadow(440)
    yield flat(ring(0, -495, ARM, 12), light(LILAC, 0.3))
    for index, at in enumerate(around(0, -495, ARM, 16)):
        yield typed("Glow", flat(star(*at, 17), (BUTTER, PINK)[index % 2]))
    yield solid(union(*(line(16, (-half, y), (half, y)) for half, y in ((56, -340), (104, -210)))), behind(VIOLET))
    yield solid(pair(taper(36, 52, (0, -495), (170, -30))), VIOLET, (rows(16, -400, -280, -160), light(VIOLET, 0.4)))
    yield solid(pair(ellipse(174, 0, 62, 44)) & above(0), PLUM)


@drawing
def saucer_arm():
    """It hangs straight down when it is turned by 45 degrees."""
    arm = [flat(taper(46, 30, (0, 0), (0, ARM)) | line(30, (0, 0), (0, -130)), ORANGE), flat(dots(7, (0, 96), (0, 140), (0, 184)), CREAM),
           moved(planet(56, MOON, pits, asleep=True), 0, -150)]
    return turned(arm, 45)


@drawing
def saucer_hub():
    yield flat(star(0, 0, 70, 8), AMBER), flat(circle(0, 0, 44), BUTTER), flat(star(0, 0, 26), CHINA)


_DOME = ellipse(0, 130, 256, 336) & above(170)


@drawing
def saucer_glass():
    """The dome's rim, before whoever sits in it. Their faces stay clear."""
    yield flat(_DOME - _DOME.buffer(-9), "#B4E6E0", 0.9), flat(line(12, (-219, 18), (-193, -56), (-150, -118)), CHINA, 0.9)


@drawing
def saucer_dome():
    """The pivot is where the arm holds it, 1.8 above the seat."""
    yield flat(line(8, (0, -192), (0, -222)), SEA), typed("Glow", flat(circle(0, -230, 14), CORAL))
    yield flat(_DOME, "#D9F6F0", 0.62)
    yield solid(circle(0, 0, 20), ORANGE), solid(union(*(pillow(x - 86, 56, x + 86, 180, 44, 3) for x in (-86, 86))), PLUM)


@drawing
def saucer_hull():
    yield solid(ellipse(0, 232, 112, 42), PLUM), typed("Glow", flat(ellipse(0, 260, 62, 13), "#D8FFB0"))
    yield solid(rounded(ellipse(0, 196, 262, 54) | slab(196, 156, 190, 14), 8), MINT, (above(172), SEA), rim=(-6, -12))
    for x in range(-200, 201, 80):
        y = 212 - 14 * (x / 200) ** 2
        yield flat(circle(x, y, 18), SEA), typed("Glow", flat(circle(x, y, 13), LAMPLIGHT))


@drawing
def beam_ring():
    return flat(ellipse(0, 0, 60, 13) - ellipse(0, -1, 49, 7), "#D8FFB0")
