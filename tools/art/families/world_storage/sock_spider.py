"""The big spider over the counter, who has lost half of her socks. All her parts have the middle of her body for a pivot."""

from kit import *

from ..playset.oddments import SOCKS

FUR, SILK = "#B48FD8", "#FFFBF0"

# From the innermost leg to the outermost: its sock, the y of its hip and its knee, and its ankle.
LEGS = (("hearty", 62, 44, (171, 180)), ("starry", 26, -14, (234, 162)), ("dotty", -10, -72, (297, 144)), ("striped", -46, -130, (360, 117)))


@drawing
def cobweb():
    """Its dew glows at night."""
    angles = range(-105, 106, 30)
    spokes = union(*(line(4, (0, 0), polar(0, 0, 520, angle)) for angle in angles))
    threads = union(*(line(4, polar(0, 0, radius, angle), polar(0, 0, radius * 0.92, angle + 15), polar(0, 0, radius, angle + 30))
                      for radius in (180, 255, 330, 405) for angle in angles[:-1]))
    between_the_posts = box(-380, -156, 380, 200)
    yield flat((spokes | threads) & between_the_posts, SILK)
    dew = dots(7, *(polar(0, 0, radius, angle) for radius in (180, 255, 330) for angle in angles))
    yield typed("GlowNightOnly", flat(dew & between_the_posts, BULB))


@drawing(frames=4)
def sock_spider(frame):
    """Calm, blinking, and laughing twice."""
    yield flat(line(5, (-78, -168), (64, -104)) | line(5, (82, -170), (-60, -104)), SEA)
    yield solid(dots(10, (-78, -168), (82, -170)), SEA), solid(circle(2, -130, 42), ROSE)
    yield flat(line(4, (-26, -146), (0, -158), (28, -148)) | line(4, (-32, -128), (0, -140), (34, -130)), light(ROSE))
    fluff = union(*(circle(x * 1.2, y, 24) for x, y in around(0, 0, 94, 20)))
    yield solid(rounded(ellipse(0, 0, 124, 104) | fluff, 5), FUR, (ellipse(6, 18, 100, 78), light(FUR, 0.45)), rim=(-6, -10))
    yield flat(ellipse(-70, 38, 19, 14) | ellipse(84, 38, 17, 14), PINK)
    for x in (-36, 52):
        yield flat(circle(x, -12, 35), CHINA)
        if frame == 0:
            yield flat(ellipse(x + 3, -9, 18, 22), INK), flat(ellipse(x + 3, -9, 15, 19) & below(-4), SEA)
            yield flat(circle(x + 10, -19, 6.5) | circle(x - 4, 2, 3), CHINA)
        else:
            yield flat(line(7, (x - 17, -7), (x, 3 if frame == 1 else -22), (x + 17, -7)), INK)
        yield flat(line(7, (x - 17, -60), (x, -67), (x + 17, -60)), shade(FUR, 1.5))
    yield solid(ring(-36, -12, 37, 8) | ring(52, -12, 37, 8), AMBER, rim=(-1, -2))
    if frame < 2:
        yield flat(line(6, (-16, 48), (8, 61), (32, 48)), "#7A2B46")
    else:
        mouth = rounded(ellipse(8, 42, 31, 28 + 9 * (frame - 2)) & below(42), 4)
        yield flat(mouth, "#7A2B46"), flat(mouth & ellipse(8, 76, 19, 17), "#F0787A")


def _leg_warmer(sock, x, bottom):
    """It has the colour and the pattern of the sock that belongs under it."""
    middle = bottom - 40
    pattern = {"striped": rows(9, middle - 20, middle, middle + 20), "starry": star(x, middle, 16), "hearty": heart(x, middle, 15),
               "dotty": dots(5.5, (x - 9, middle - 21), (x + 9, middle - 8), (x - 9, middle + 6), (x + 9, middle + 20))}[sock]
    return solid(pillow(x - 24, bottom - 78, x + 24, bottom, 14, 3), SOCKS[sock][0], (pattern, CREAM))


@drawing(variants={f"{name}-{leg[0]}": (side, leg) for name, side in (("left", -1), ("right", 1)) for leg in LEGS})
def spider_leg(which):
    """The bare foot is small enough to vanish in a sock."""
    side, (sock, hip, knee, (reach, ankle)) = which
    x = side * reach
    foot = bent_line(19, (x, ankle - 9), (x, ankle + 48), (x + 17, ankle + 55))
    yield solid(foot | dots(5, (x + 28, ankle + 53), (x + 27, ankle + 61), (x + 22, ankle + 47)), light(FUR, 0.45))
    arch = line(27, (side * 80, hip), (side * (reach + 80) / 2, knee - 2), (x - side * 14, knee + 22), (x, knee + 78))
    yield solid(arch | line(27, (x, knee + 78), (x, ankle - 22)), behind(FUR))
    yield _leg_warmer(sock, x, ankle - 4)


@drawing
def warm_foot_bow():
    """It is tied over a leg warmer once the right sock is on."""
    yield typed("Glow", solid(pair(polygon((0, 0), (31, -19), (31, 19), radius=6)), BUTTER), solid(circle(0, 0, 9), ORANGE))


@drawing
def wool_basket():
    """It hangs under her, and its rim is 2.7 below the pivot."""
    yield flat(pair(line(4, (30, 96), (76, 246))), SILK)
    yield solid(rounded(ellipse(0, 243, 82, 34) & below(243), 5), BIRCH, (columns(5, -50, -25, 0, 25, 50), OAK))
    yield solid(slab(86, 241, 255, 7), CORAL)


@drawing(frames=6)
def ball_of_wool(frame):
    """It unwinds until only a crumb is left. Its pivot is on the basket's rim."""
    radius, x = (70, 62, 50, 36, 22, 11)[frame], (0, 0, 8, 24, 50, 70)[frame]
    y = -radius * 0.62
    strands = union(*(ring(x - radius * 1.1, y - radius * 0.9, radius * part, 3 + radius / 30) for part in (0.9, 1.25, 1.6, 1.95)))
    yield solid(circle(x, y, radius) & above(2), MINT, (turned(strands, frame * 70, about=(x, y)), SEA))
    if frame == 0:
        yield solid(heart(0, y, 27), CREAM), flat(star(0, y - 1, 12), AMBER)
