"""The fishing boat, whose deck is at y -50 and water line at 72, and the creel hauler on its stern."""

from ._harbour import *

ROPE_FRAMES = 16


@drawing
def boat_rigging():
    yield pennants((-372, -130), (-320, -410), (-232, -680), 5)
    yield pennants((-228, -700), (-70, -596), (90, -560), 6)
    yield solid(taper(22, 13, (-230, -50), (-230, -710)), OAK), solid(circle(-230, -720, 14), GOLD)
    yield solid(blob((-222, -708), (-180, -760), (-130, -750), (-150, -728), (-128, -710), (-176, -714)), ROSE)
    yield flat(line(7, (-230, -610), (-190, -602), (-174, -588)), WALNUT)
    posts = union(*(line(9, (x, -50), (x, -122)) for x in range(-290, 310, 66)))
    yield solid(posts | line(11, (-350, -124), (306, -124)), behind(CREAM))


@drawing
def boat_cabin():
    yield solid(turned(moved(tub(40, 34, -545, -390, 10), 104, 0), 5, (104, -400)), BUTTER, (rows(34, -492), CORAL))
    yield solid(turned(pillow(58, -560, 150, -532, 12), 5, (104, -400)), NAVY)
    yield solid(pillow(-66, -400, 184, -40, 30, 5), CREAM, (below(-150), SEA), (rows(12, -150), GOLD))
    yield flat(pillow(-42, -366, 158, -186, 36, 3), SEA)
    pane = pillow(-32, -356, 148, -196, 28, 3)
    yield flat(pane, GLASS), typed("GlowNightOnly", flat(pane, "#FFD071"))
    yield flat(line(7, (-16, -312), (-12, -330), (4, -340)), CHINA)
    yield solid(pillow(-92, -420, 208, -384, 17, 2), CORAL)
    yield flat(moved(scaled(anchor_shape(), 0.8), 60, -102), CREAM)


@drawing(frames=3)
def boat_wheel(frame):
    tips = around(0, 0, 62, 8, frame * 15)
    yield solid(union(*(line(8, (0, 0), tip) for tip in tips)) | dots(8, *tips), WALNUT)
    yield solid(ring(0, 0, 42, 14), OAK), solid(circle(0, 0, 14), GOLD)


@drawing(frames=2)
def boat_horn(frame):
    yield solid(line(12, (14, 0), (14, -36)), SLATE)
    horn = polygon((40, -48), (-10, -52), (-44, -76), (-44, -8), (-10, -32), (40, -36), radius=3)
    yield scaled([solid(circle(48, -42, 19 - 5 * frame), CORAL), solid(horn, GOLD), solid(ellipse(-44, -42, 10, 36), CRUST)],
                 1 + 0.2 * frame, about=(14, -42))


@drawing(frames=2)
def boat_lantern(frame):
    return ships_lantern(0, 0, frame)


@drawing
def boat_hull():
    hull = polygon((-392, -128), (-330, -104), (-280, -52), (326, -52), (318, 50), (270, 132), (-250, 132), (-340, 40), radius=18)
    yield solid(hull, CORAL, (below(52), NAVY), (rows(9, 50), CREAM))
    yield solid(bent_line(24, (-390, -126), (-332, -100), (-282, -42), (324, -42)), CREAM)
    yield [[solid(circle(x, 6, 26), GOLD), flat(circle(x - 1, 4, 17), GLASS),
            typed("GlowNightOnly", flat(circle(x - 1, 4, 17), "#FFD071"))] for x in (-50, 50, 150)]
    yield [[flat(ellipse(x, -2, 22, 25), CHINA), flat(ellipse(x - 5, 0, 13, 16), INK), flat(circle(x - 1, -7, 5), CHINA)]
           for x in (-282, -178)]
    yield flat(ellipse(-138, 24, 19, 11), PINK), flat(rounded(ellipse(-232, 14, 23, 24) & below(14), 3), MOUTH)
    yield flat(ellipse(-232, 31, 11, 6), "#F0787A")
    yield flat(line(5, (252, -44), (252, -10)), ROPE), solid(ring(252, 12, 21, 17), SLATE)


@drawing(frames=4)
def boat_foam(frame):
    yield flat(rounded(line(9, (-330, 2), (320, 2)) | union(
        *(ellipse(x, 0, 26, 7 + 2.2 * abs((index + frame) % 4 - 2)) for index, x in enumerate(range(-326, 330, 40)))), 3), FOAM)


@drawing
def hauler():
    """The pulley is at (171, -350)."""
    yield solid(taper(30, 20, (0, -100), (4, -250), (50, -350), (120, -378), (171, -366)), SEA,
                (turned(rows(14, -200, -240), -14, (0, -220)), CREAM))
    yield flat(line(5, (26, -130), (60, -290), (150, -366)), ROPE)
    yield solid(circle(152, -352, 25), GOLD), typed("Glow", flat(circle(151, -353, 9), BULB))
    yield solid(slab(58, -152, 2, 30, 4), BUTTER, (below(-24), SEA))
    yield small_face(0, -124, 1.25)


@drawing(frames=3)
def hauler_button(frame):
    """Ready, busy and empty."""
    colour = (LEAF, ORANGE, STEEL)[frame]
    yield flat(circle(0, 2, 36), CREAM), solid(circle(0, 0, 30), colour)
    arrow = polygon((-13, -4), (0, -21), (13, -4), radius=2)
    yield flat([arrow | scaled(arrow, 1, -1, (0, -1)), dots(5, (-14, -1), (0, -1), (14, -1)),
                line(6, (-13, -4), (0, 3), (13, -4))][frame], CHINA)


@drawing(frames=ROPE_FRAMES)
def hauler_rope(frame):
    """The creel sinks by 22.5 a frame."""
    end = -215 + 22.5 * frame
    yield flat(line(7, (171, -350), (171, end)), ROPE)
    yield flat(dots(4, *around(151, -353, 16, 3, frame * 40)), CRUST)
    yield solid(ellipse(171, end - 20, 13, 16), CORAL, (rows(8, end - 20), CHINA))


def _creel_arch(grow=0):
    return (pillow(-82, -126, 82, 80, 66, 0) & above(0)).buffer(grow)


@drawing
def creel():
    yield flat(_creel_arch(-3), CREAM, 0.4)
    yield flat(_creel_arch(-3) & union(*(turned(columns(3, *range(-200, 200, 30)), turn) for turn in (45, -45))), OAK)


@drawing
def creel_front():
    yield solid(_creel_arch() - _creel_arch(-11) | ring(0, -131, 8, 6), OAK)
    yield solid(slab(90, -14, 4, 8), WALNUT, (columns(7, -56, 0, 56), ROPE))
