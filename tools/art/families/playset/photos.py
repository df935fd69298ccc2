"""Photos, and the stand that shows and prints them."""

from kit import *


def snapshot(x, y, size, colour=CREAM):
    """The sign for a photo: a card with a hill and a sun."""
    card = pillow(-24, -20, 24, 20, 6)
    window = pillow(-18, -14, 18, 14, 3, 0)
    return moved(scaled([flat(card, colour), flat(window, SKY), flat(window & ellipse(-4, 16, 22, 16), LEAF),
                         flat(circle(9, -5, 5), BUTTER)], size), x, y)


def camera_sign(x, y, size, colour, lens):
    body = pillow(-26, -15, 26, 20, 8) | pillow(-11, -24, 11, -8, 5)
    return moved(scaled([flat(body, colour), flat(ring(0, 2, 9.5, 5.5), lens)], size), x, y)


@drawing
def photo_print():
    """Its window is 1.3 by 1 around y 0.77."""
    yield solid(slab(66, -122, 0, 6, 0), CHINA, rim=(-2, -4))
    yield flat(slab(58, -114, -25, 1, 0), GLASS)
    yield flat(heart(0, -14, 7), ROSE), flat(pair(circle(20, -14, 3)), BUTTER)


@drawing
def photo_flash():
    rays = union(*(leaf((0, 0), polar(0, 0, 105 if angle % 60 == 0 else 70, angle), 24) for angle in range(0, 360, 30)))
    yield flat(circle(0, 0, 150), CHINA, 0.3)
    yield flat(circle(0, 0, 100), CHINA, 0.4)
    yield flat(rays | circle(0, 0, 36), CHINA)


@drawing
def souvenir_stand():
    """Its screen is 2.34 by 1.8 around y 3.6. The print button sits at y 1.75."""
    yield ground_shadow(190)
    yield solid(pair(ellipse(48, -12, 36, 16)) & above(0), PLUM)
    yield solid(tub(66, 82, -240, -16, 22), BUTTER, (rows(12, -44), CREAM))
    yield flat(circle(0, -157, 41), shade(BUTTER))
    yield flat(slab(64, -98, -72, 12), CREAM), flat(slab(56, -91, -80, 5), INK)
    for side in (-1, 1):
        yield flat(line(7, (side * 40, -420), (side * 62, -462)), SLATE), solid(circle(side * 64, -466, 14), CORAL)
    yield solid(slab(130, -430, -216, 34, 3), SEA, rim=(-6, -8))
    screen = slab(105, -405, -243, 3, 0)
    yield flat(rounded(screen.buffer(8), 10), CREAM), flat(screen, "#5E5A96")
    yield flat(pair(ellipse(36, -340, 11, 15)) | line(9, (-26, -300), (0, -284), (26, -300)), "#BDEDE4")
    yield flat(pair(ellipse(66, -306, 13, 9)), PINK)


@drawing(frames=2)
def print_button(pressed):
    yield flat(circle(0, -33, 36), shade(CORAL))
    yield flat(circle(0, -39 + 5 * pressed, 36), CORAL)
    yield snapshot(0, -39 + 5 * pressed, 0.95)
