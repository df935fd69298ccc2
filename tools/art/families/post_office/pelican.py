"""The gift machine: a pelican with a screen in its belly. Presents shoot down a glass tube, rise in its neck and leave by its beak."""

from kit import *

from ..playset._trimmings import *

BRASS = "#F3B95A"
HULL = "#62A6D8"
TUBE = ((-420, -570), (-405, -490), (-340, -452), (-250, -462), (-165, -505), (-135, -580), (-175, -645), (-245, -645),
        (-285, -585), (-262, -505), (-190, -440), (-120, -385), (-80, -310))
NECK = ((100, -320), (112, -400), (84, -470), (72, -530))
GLOBE = circle(-420, -612, 84)
SCREEN = pillow(-58, -282, 172, -132, 26, 3)
CONSOLE = -468


def _collar(x, y, angle, half=39):
    return solid(moved(turned(slab(half, -10, 10, 7), angle), x, y), BRASS, rim=(-1, -4))


@drawing
def pelican_tubes():
    """The far side of all that is glass."""
    yield flat(line(9, (CONSOLE + 60, -30), (-350, -6), (-290, -34), (-240, -10), (-140, -120)), PLUM)
    yield solid(pillow(-450, -735, -390, -680, 4), BRASS), flat(GLOBE | line(62, *TUBE) | line(86, *NECK), "#96CCE6")
    yield flat(line(48, *TUBE) | line(70, *NECK) | GLOBE.buffer(-8), "#D9F0FA")


@drawing
def pelican_waiting_presents():
    for x, y, angle, colour, ribbon in ((-420, -606, 6, GOLD, PLUM), (-454, -556, 16, CORAL, BUTTER), (-388, -554, -14, SEA, PINK)):
        yield moved(turned(scaled(list(wrapped_box(36, 62, colour, ribbon)), 0.74), angle), x, y)


@drawing
def pelican_glass():
    """The near side."""
    yield flat(line(62, *TUBE) | line(86, *NECK) | GLOBE, CHINA, 0.16)
    yield flat(line(7, (-482, -628), (-468, -660), (-444, -676)) | line(6, (-262, -642), (-236, -662), (-200, -665)) | line(7, (82, -392), (76, -420), (64, -446)), CHINA)
    yield _collar(-420, -696, 0, 50), _collar(-417, -528, -8, 42), _collar(-312, -452, 88), _collar(-137, -570, 6), _collar(-140, -400, -50)
    yield flat(ellipse(0, 0, 230, 13), INK, 0.16)


@drawing
def pelican_body():
    for x, colour in ((78, behind(ORANGE)), (-62, ORANGE)):
        yield solid(rounded(line(26, (x, -70), (x, -20)) | polygon((x - 26, -30), (x + 16, -34), (x + 84, 0), (x - 34, 0), radius=8), 4), colour)
        yield flat(line(4, (x + 8, -18), (x + 18, -7)) | line(4, (x + 26, -18), (x + 44, -7)), shade(colour))
    for tip, colour in (((-300, -250), CORAL), ((-292, -318), BUTTER), ((-244, -366), MINT)):
        yield solid(taper(34, 46, (-170, -220), tip), colour), flat(circle(*tip, 13), shade(colour, 2))

    hull = blob((-226, -230), (-150, -338), (0, -362), (140, -350), (222, -240), (190, -104), (30, -48), (-150, -90))
    yield solid(hull, HULL, (ellipse(110, -190, 215, 210), CHINA), (line(20, (-230, -150), (-120, -92), (30, -74), (220, -120)), BRASS), rim=(-9, -12))
    yield flat(dots(4.5, (-130, -100), (-70, -83), (-10, -76), (50, -76), (110, -86)), CREAM), shine(HULL, (-186, -272), (-160, -308), (-122, -328), width=10)
    yield solid(SCREEN.buffer(16), CORAL, rim=(-3, -6)), flat(SCREEN, "#4A4470"), flat(line(7, (-36, -236), (-30, -254), (-12, -262)), "#6B6490")
    yield solid(pillow(46, -366, 164, -334, 14), BRASS), ribbon_bow(106, -336, CORAL, 1.25)


@drawing
def pelican_screen():
    yield flat(SCREEN, INK)


@drawing(frames=2)
def pelican_lamps(frame):
    for index, (x, y) in enumerate(((-62, -322), (-24, -330), (14, -332))):
        colour = (CHERRY, BUTTER, LEAF)[index]
        yield flat(circle(x, y, 15), BRASS), glow(frame, circle(x, y, 11), light(colour, 0.25), mix(colour, SLATE, 0.4))


@drawing
def pelican_wing():
    """Its pivot is the shoulder."""
    for tip, colour in (((-128, 62), behind(SEA)), ((-104, 112), SEA), ((-52, 140), MINT)):
        yield solid(taper(62, 40, (-6, 14), tip), colour)
    yield solid(ellipse(-16, 20, 52, 58, 30), CHINA)


@drawing
def pelican_cog():
    teeth = union(*(turned(pillow(-7, -38, 7, 0, 4, 0), 45 * tooth) for tooth in range(8)))
    yield solid(rounded(teeth | circle(0, 0, 29), 2), BRASS, rim=(-1, -2)), flat(circle(0, 0, 10), CORAL)


# The head and its parts have their pivot at the top of the neck.

@drawing
def pelican_head():
    yield solid(union(*(leaf((-60, -44), tip, 30) for tip in ((-128, -78), (-134, -42), (-118, -8)))), behind(CHINA))
    yield solid(pillow(-54, 16, 54, 46, 12), BRASS), solid(ellipse(2, -50, 94, 86), CHINA, rim=(-6, -9))
    yield flat(ellipse(-40, -14, 20, 13), "#F9A6A0")
    beak = rounded(taper(50, 24, (56, -14), (220, -12), (392, 4)) | taper(26, 12, (388, 2), (404, 14), (400, 32)), 3)
    yield solid(beak, ORANGE, (right_of(372), CORAL), rim=(-2, -7)), shine(ORANGE, (130, -23), (230, -19), width=7), flat(ellipse(96, -22, 9, 4), shade(ORANGE, 2))
    cap = [solid(polygon((-72, 0), (-88, -52), (0, -68), (92, -60), (76, 0), radius=16), NAVY, (below(-20), CORAL)),
           solid(blob((0, -8), (70, -14), (122, 0), (112, 11), (60, 10), (12, 4)), shade(NAVY, 0.7)), flat(moved(post_horn_shape(0.55), 16, -41), BUTTER)]
    yield moved(turned(cap, -8), -4, -116)


@drawing
def pelican_pouch():
    """Its pivot is the hinge of the jaw."""
    pouch = blob((-14, -4), (150, 0), (322, 14), (286, 58), (196, 120), (90, 128), (10, 72))
    yield solid(pouch, BUTTER, (line(26, (-14, 2), (150, 6), (330, 20)), AMBER), rim=(-6, -10))
    yield flat(line(5, (52, 62), (110, 92), (180, 84)) | line(5, (104, 56), (150, 62), (196, 52)), shade(BUTTER, 0.7))


@drawing(variants={mood: mood for mood in ("asleep", "awake", "excited")})
def pelican_eyes(mood):
    for x in (-8, 56):
        if mood == "asleep":
            yield flat(line(7, (x - 18, -62), (x, -50), (x + 18, -62)), INK)
        elif mood == "awake":
            yield flat(ellipse(x, -62, 19, 24), INK), flat((ellipse(x, -62, 16, 21) & below(-60)) - circle(x, -66, 14), "#4F9C8F"), flat(circle(x + 7, -72, 7), "#FFFFFF")
        else:
            yield flat(ellipse(x, -64, 28, 31), shade(CHINA, 0.6)), flat(ellipse(x, -65, 25, 28), "#FFFFFF")
            yield flat(ellipse(x + 4, -62, 17, 20), INK), flat(star(x + 5, -63, 11), BUTTER)


# The stand of the button, on a pivot of its own.

@drawing
def pelican_console():
    yield ground_shadow(170), solid(tub(52, 70, -140, -14), HULL, rim=(-7, -5)), solid(slab(82, -24, 0, 10), PLUM)
    yield flat(circle(0, -76, 38), CREAM), moved(scaled(list(wrapped_box(36, 56, CORAL, BUTTER)), 0.62), 0, -53)
    yield solid(slab(92, -160, -130, 13), BRASS)


@drawing(frames=2)
def pelican_button(frame):
    height = (56, 30)[frame]
    yield solid(rounded(ellipse(0, -12, 54 + 4 * frame, height) & above(-10), 5), CHERRY), flat(slab(64, -14, 0, 6), CREAM)
    yield flat(moved(scaled(star(0, 0, 15), 1, 1 - 0.4 * frame), 0, -12 - height * 0.5), BULB)


@drawing
def pelican_lid():
    """A glass bell. Its pivot is the hinge at its right end."""
    bell = rounded(ellipse(-82, -4, 80, 100) & above(0), 3)
    yield flat(bell, CHINA, 0.22), flat(bell - bell.buffer(-5), "#9CCFE0"), flat(line(8, (-140, -44), (-128, -70), (-108, -86)), CHINA)
    yield solid(pillow(-168, -11, 4, 2, 6), SEA, rim=(-1, -3)), ribbon_bow(-82, -104, BUTTER, 1.05), solid(circle(0, -4, 11), BRASS)


@drawing
def delivery_mat():
    """A stamp on the floor. It lies from its pivot back to 1.1."""
    def flatten(x, y):
        return x * (1 + y / 1100), y

    yield warped([solid(perforated(-205, -100, 205, 0, 25), CHINA, rim=(-1, -4)), flat(slab(186, -87, -16, 6, 0), CORAL),
                  flat(scaled(heart(0, -110, 52) | pair(star(120, -110, 36)), 1, 0.47), light(CORAL, 0.45))], flatten)
