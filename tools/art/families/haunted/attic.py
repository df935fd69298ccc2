"""The attic's spirit board, and its wardrobe."""

from ..playset._spooks import *

BOARD_Y = -310


def board_pictures():
    sock = line(17, (4, -16), (4, 10), (-12, 16))
    key = ring(0, -12, 10, 7) | line(7, (0, 0), (0, 24)) | line(6, (0, 18), (10, 18))
    cat = ellipse(0, 4, 20, 17) | pair(polygon((4, -10), (20, -24), (20, 0), radius=2))
    return ((star(0, 0, 20), BUTTER), (sock, CORAL), (bat_shape(22, 10), VIOLET), (key, PUMPKIN), (sheet(16, 42, arms=None), SKY),
            (cat, WINE), (blossom(0, 0, 21), ROSE), (crescent(0, 0, 20), TEAL))


@drawing(frames=5)
def spirit_board(frame):
    """On its table. In frames 1 to 4 it is awake, and a light runs round its pictures."""
    cloth = rounded(tub(176, 196, -140, -24, 10) | dots(24, *((x, -30) for x in range(-172, 180, 49))), 3)
    yield ground_shadow(390), solid(pair(line(20, (60, -140), (40, -200))), BRASS)
    yield solid(blossom(0, BOARD_Y, 178, 20) | circle(0, BOARD_Y, 162), BRASS), flat(circle(0, BOARD_Y, 152), DUSK), glowing_if(frame, flat(circle(0, BOARD_Y, 84), "#FCE9B4"))
    for index, ((shape, colour), (x, y)) in enumerate(zip(board_pictures(), around(0, BOARD_Y, 118, 8))):
        is_lit = frame > 0 and index % 4 == frame - 1
        yield glowing_if(is_lit, flat(circle(x, y, 33 if is_lit else 29), "#F2FFB8" if is_lit else CREAM), flat(moved(shape, x, y + (20 if index == 4 else 0)), colour))
    mark = heart(0, BOARD_Y + 30, 42)
    yield face(0, BOARD_Y - 50, 1.15, "boo" if frame else "sleep"), flat(mark, WINE), flat(mark.buffer(-4), "#F9D3C4"), flat(ring(0, BOARD_Y + 26, 14, 4), WINE)
    yield solid(cloth, WINE, (union(*(star(x, -76 + x % 4 * 6, 12) for x in (-141, -70, 1, 74, 143))), BUTTER)), solid(slab(186, -148, -126, 10), ROSE)


@drawing
def spirit_cloud():
    """Its top is the pivot."""
    cloud = (dots(26, (-74, 16), (72, 18)) | dots(34, (-28, 20), (26, 22))).buffer(6).buffer(-6)
    return glowing(solid(cloud, "#E4DAFA"), flat(star(-58, 74, 9) | star(4, 84, 7) | star(56, 72, 10), BUTTER))


@drawing
def moon_wardrobe():
    body = rounded(slab(150, -420, -20, 12) | ellipse(0, -416, 150, 78), 6)
    yield ground_shadow(320), solid(pair(taper(40, 24, (112, -30), (126, -12))), behind(TEAL)), solid(body, TEAL), solid(slab(160, -44, -18, 10), BRASS)
    yield glowing(flat(slab(126, -396, -50, 12, 0), "#4E4488"), flat(union(*(star(x, y, 8) for x, y in ((-92, -350), (96, -300), (-80, -130), (88, -110), (-100, -240)))), BUTTER))
    yield solid(line(8, (-120, -232), (120, -232)) | slab(126, -268, -256, 3, 0), BRASS)
    yield [[flat(moved(scaled(frame, 0.29), x, -436 + abs(x) * 0.16), BUTTER)] for x, frame in zip(range(-96, 97, 48), FRAMES.values())]


@drawing(frames=5)
def moon_wardrobe_doors(frame):
    reach = (134, 104, 52, -30, -66)[frame]
    for side in (-1, 1):
        left, right = sorted((side * 130, side * (130 - reach)))
        door = pillow(left, -400, right, -46, 9, 0)
        yield solid(door, light(TEAL, 0.2) if reach > 0 else behind(TEAL)), flat(door.buffer(-14), VIOLET if reach > 0 else WINE)
    if frame == 0:
        yield glowing(ghost(0, -130, 66, "sleep", "#E4DAFA")), flat(line(3, (0, -398), (0, -48)), shade(TEAL)), solid(pair(circle(20, -104, 11)), BRASS)


@drawing
def costume_rail():
    yield ground_shadow(250), solid(pair(line(12, (118, -290), (118, -8)) | line(12, (96, -6), (140, -6))), WALNUT), solid(line(11, (-126, -270), (126, -270)), BRASS)
    yield solid(slab(122, -60, -46, 5), OAK), pumpkin(-118, -302, 20), pumpkin(118, -302, 20)


@drawing
def rafter_shelf():
    return solid(pair(polygon((56, 0), (96, 0), (96, 40), radius=5)), WALNUT), solid(slab(118, -16, 2, 6), OAK)


@drawing(frames=3)
def mouse_hole(frame):
    hole = rounded(ellipse(0, 0, 44, 72) & above(0), 2)
    yield solid(hole.buffer(7) & above(0), WALNUT), flat(hole, DUSK)
    mouse = [solid(pair(circle(22, -60, 15)), STEEL), flat(pair(circle(22, -60, 8)), PINK), ghost(0, 0, 22, ("smile", "boo", "laugh")[frame], arms=frame / 2)]
    yield clipped(above(0), moved(mouse, 0, (24, 4, -6)[frame]))


@drawing(frames=2)
def dolls_house(is_lit):
    """Open at the front. Its floors are at heights 0.16 and 1.17."""
    roof = polygon((-146, -186), (-96, -238), (-30, -262), (52, -250), (104, -222), (146, -186), radius=8)
    yield ground_shadow(280), solid(pillow(66, -270, 94, -204, 4), WINE), solid(slab(130, -200, 0, 8), TEAL)
    rooms = slab(118, -186, -14, 6, 0) - columns(10, 0) - rows(10, -100)
    yield flat(rooms, "#F8DDA6" if is_lit else "#7A69AE")
    papers = union(*(star(x, y, 7) for x in (-94, -62, -30, 32, 64, 96) for y in (-166, -74)))
    yield flat(papers & rooms, "#F2C98C" if is_lit else "#8A79BC")
    yield solid(roof, VIOLET, (rows(4, -206, -226, -246), shade(VIOLET)))
    window = circle(0, -220, 21)
    pane = [flat(window, LAMPLIGHT if is_lit else DUSK)]
    yield solid(window.buffer(7), BRASS), typed("Glow", *pane) if is_lit else pane
    yield clipped(window, ghost(0, -196, 15, "boo" if is_lit else "sleep"))
