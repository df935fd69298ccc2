"""What can be carried out of the hospital: instruments, comforts, snacks, samples and the wheelchair."""

from kit import *

from ..hospital._parts import plaster, tooth_shape, twinkle
from .devices._faces import face
from .health import DISEASES

_WOOLLY_GERMS = {name: DISEASES[name][0] for name in ("spots", "wind", "dizzy", "hiccups")}


@drawing
def stethoscope():
    yield flat(line(5, (-30, -74), (-38, -56), (-20, -34), (-2, -56), (-10, -74)), STEEL), flat(dots(5, (-28, -76), (-12, -76)), PLUM)
    yield flat(line(8, (-34, -46), (-20, -34), (-6, -46)) | line(8, (-20, -34), (-16, -10), (6, -5), (22, -22)), CORAL)
    yield solid(circle(26, -32, 18), BUTTER), flat(heart(25, -33, 10), CORAL)


@drawing(frames=4)
def fever_thermometer(frame):
    yield solid(slab(13, -84, -14, 12) | circle(0, -17, 17), CHINA)
    yield flat(line(8, (-1, -18), (-1, -38 - frame * 11)) | circle(-1, -18, 11), CORAL), flat(rows(3, -50, -61, -72) & pillow(5, -80, 11, -40, 1), SKY)


@drawing
def reflex_hammer():
    yield solid(taper(13, 8, (0, -7), (0, -56)), SKY), solid(slab(29, -78, -50, 13), ORANGE, (columns(12, 0), CREAM))


@drawing(frames=2)
def friendly_syringe(is_pressed):
    top = -80 if is_pressed else -94
    yield solid(line(8, (0, -60), (0, top)) | slab(14, top - 5, top + 4, 4), PLUM), solid(taper(12, 7, (0, -20), (0, -4)), PLUM)
    yield solid(slab(17, -68, -14, 9), GLASS, (below(-28 if is_pressed else -54), PINK)), solid(slab(24, -72, -63, 4), PLUM), face(0, -42, 0.7)


@drawing
def dental_mirror():
    yield solid(taper(12, 7, (0, -6), (0, -50)), MINT), solid(circle(0, -60, 18), STEEL), flat(circle(-1, -61, 12), GLASS)
    yield shine(GLASS, (-7, -60), (-1, -67), width=4)


@drawing
def bandage_roll():
    yield solid(pillow(-10, -13, 40, 0, 5), CREAM), solid(circle(-10, -25, 25), CHINA)
    yield flat(ring(-11, -26, 15, 3), shade(CREAM)), flat(circle(-11, -26, 7), SKY)


@drawing
def plaster_tin():
    yield plaster(-10, -56, 0.6, 75, MINT), plaster(10, -56, 0.6, 105, PINK)
    yield solid(slab(31, -52, 0, 8), CORAL), flat(slab(23, -44, -11, 8), CREAM), plaster(0, -28, 0.58)


@drawing
def doctors_bag():
    yield flat(ring(0, -62, 21, 8) & above(-56), WALNUT)
    yield solid(tub(44, 52, -62, 0, 14), CORAL, (above(-50), shade(CORAL, 0.7))), flat(circle(0, -27, 17), CREAM), flat(heart(0, -27, 11), CORAL)


@drawing
def patient_chart():
    yield solid(slab(29, -74, 0, 6), SKY), flat(slab(22, -65, -9, 3), CHINA), solid(slab(12, -80, -63, 5), BUTTER)
    yield flat(bent_line(4, (-16, -42), (-8, -42), (-3, -54), (4, -32), (8, -42), (16, -42)), CORAL), flat(line(3, (-14, -20), (14, -20)), STEEL)


@drawing
def hot_water_bottle():
    yield solid(slab(13, -80, -68, 5), CREAM)
    yield solid(rounded(slab(29, -60, 0, 16, 2) | slab(9, -70, -50, 2), 3), ROSE, (rows(7, -12), CREAM)), face(0, -38, 0.95)


@drawing
def tissue_box():
    yield solid(blob((-12, -34), (-20, -58), (-2, -54), (14, -66), (14, -34)), CHINA)
    yield solid(slab(34, -38, 0, 7), MINT), flat(dots(5, (-18, -22), (0, -16), (17, -23)), CREAM)


@drawing
def crutch():
    yield solid(pair(line(9, (18, -166), (16, -104), (0, -56))) | line(9, (0, -60), (0, -10)), BUTTER)
    yield solid(line(17, (-24, -172), (0, -167), (24, -172)) | line(12, (-14, -112), (14, -112)) | slab(9, -16, 0, 5), SEA)


@drawing
def drip_stand():
    yield solid(line(9, (0, -20), (0, -330)) | line(8, (0, -330), (14, -348), (34, -334)) | line(10, (-36, -20), (36, -20)), STEEL)
    yield solid(pair(circle(34, -10, 10)), PLUM), flat(line(4, (36, -250), (44, -200), (22, -176), (34, -140)), SKY)
    yield solid(pillow(10, -332, 62, -250, 16, 2), GLASS, (below(-310), SKY)), face(35, -288, 0.9)


@drawing
def poorly_teddy():
    fur = BIRCH
    yield solid(pair(circle(21, -80, 11)), fur), solid(ellipse(0, -25, 23, 24) | pair(line(15, (18, -38), (30, -24))), fur)
    yield solid(pair(ellipse(21, -10, 14, 10)), fur, (right_of(10), CHINA))
    yield solid(ellipse(0, -62, 28, 24), fur, (turned(rows(11, -76), 14, (0, -76)), CHINA))
    yield flat(ellipse(0, -53, 11, 8), CREAM), flat(dots(3, (-11, -62), (11, -62)) | ellipse(0, -56, 4, 3), INK), plaster(0, -26, 0.42, -25, CORAL)


@drawing
def get_well_card():
    yield solid(polygon((-20, -56), (32, -62), (32, -4), (-20, 0)), shade(CREAM, 0.5))
    yield solid(polygon((-28, -60), (20, -54), (20, 0), (-28, 0)), BUTTER), flat(heart(-5, -29, 16), CORAL)


@drawing
def get_well_tulips():
    for x, y, colour in ((-22, -76, ROSE), (22, -78, BUTTER), (0, -92, CORAL)):
        yield flat(line(4, (0, -30), (x, y)), PINE)
        yield solid(rounded(ellipse(x, y - 6, 13, 18) - polygon((x - 7, y - 26), (x + 7, y - 26), (x, y - 10), radius=0), 2), colour)
    yield solid(rounded(ellipse(0, -21, 22, 21) | slab(12, -50, -30, 4), 3), SKY, (rows(7, -22), CREAM))


@drawing
def bravery_medal():
    yield flat(polygon((-20, -78), (20, -78), (0, -36), radius=3) - polygon((-7, -70), (7, -70), (0, -54), radius=0), CORAL)
    yield solid(blossom(0, -25, 25, 10), BUTTER), flat(star(0, -26, 12), ORANGE)


@drawing
def tummy_photo():
    yield solid(slab(30, -56, 0, 5), CHINA), flat(slab(24, -50, -14, 4), "#5A6FA5")
    yield flat(circle(-7, -34, 10) | ellipse(7, -27, 12, 8) | line(4, (12, -30), (17, -39)), "#DDF3F4")


def _toothbrush(colour, length, width):
    yield solid(pillow(2, -length + 4, width * 1.9, -length + width * 2.9, 5), CHINA, (rows(width * 0.5, -length + width * 1.5), SKY))
    yield solid(taper(width * 1.5, width * 0.8, (0, -width * 0.75), (-2, -length * 0.62)) | line(width, (-2, -length * 0.6), (-2, -length + width / 2)), colour)


@drawing
def giant_toothbrush():
    """It stands 2.6 high."""
    yield _toothbrush(CORAL, 234, 25), flat(star(0, -62, 11) | circle(0, -92, 5) | circle(0, -32, 5), CREAM)
    yield solid(line(15, (52, -220), (57, -204), (51, -188), (56, -172)), MINT)


@drawing
def electric_toothbrush():
    yield _toothbrush(CHINA, 112, 11), solid(slab(16, -64, 0, 13), ORANGE), face(0, -42, 0.65), flat(circle(0, -18, 6), CREAM)


@drawing
def giant_toothpaste():
    yield solid(slab(19, -18, 0, 5), CORAL), solid(tub(32, 21, -104, -16, 7), CHINA, (above(-92) | below(-34), MINT))
    yield flat(tooth_shape(0, -62, 0.66), SKY)


@drawing
def cuddly_tooth():
    yield solid(tooth_shape(0, -38, 1.4), CHINA), face(0, -50, 1.05), flat(pair(circle(21, -41, 5)), PINK), flat(twinkle(26, -70, 13), BUTTER)


@drawing(variants=_WOOLLY_GERMS)
def woolly_germ(colour):
    knobs = union(*(line(9, (0, -36), tip) | circle(*tip, 7.5) for tip in around(0, -36, 32, 8, 22.5)))
    yield solid(rounded(circle(0, -36, 26) | knobs, 2), colour), flat(dots(9, (-9, -41), (10, -41)), CHINA)
    yield flat(dots(4.5, (-7, -40), (12, -40)) | line(3.5, (-7, -27), (1, -23), (9, -27)), INK)


@drawing(variants={name: DISEASES[name][0] for name in ("sniffles", "chills", "fever")})
def germ_dish(colour):
    for x, y, radius in ((-14, -24, 14), (13, -27, 17)):
        yield solid(blossom(x, y, radius, 8), colour), flat(dots(2.4, (x - 4, y - 4), (x + 5, y - 4)), INK)
    yield solid(slab(36, -19, 0, 7), GLASS, (rows(6, -9), light(colour)))


@drawing(variants={"pink": ROSE, "green": LEAF, "blue": SKY})
def sample_tube(colour):
    yield solid(slab(12, -72, -2, 11), GLASS, (below(-48), colour)), solid(slab(16, -78, -68, 4), CHINA), solid(tub(15, 22, -16, 0, 4), PLUM)
    yield flat(dots(3, (-3, -38), (3, -27)), CREAM)


@drawing
def fruit_pouch():
    yield solid(slab(10, -70, -54, 4), CORAL), solid(rounded(tub(21, 27, -58, 0, 10), 3), LEAF)
    yield flat(circle(-1, -28, 16), CREAM), flat(ellipse(-1, -26, 10, 9), CHERRY), flat(leaf((-1, -35), (7, -41), 6), PINE)


@drawing
def heart_biscuit():
    yield solid(heart(0, -30, 32), CRUST), flat(heart(-1, -32, 21), BUTTER), flat(dots(3, (-10, -38), (8, -39), (-1, -26)), CORAL)


@drawing
def pudding_pot():
    yield solid(dots(11, (-11, -44), (11, -44)) | circle(0, -52, 12), CREAM), solid(circle(2, -65, 6), CHERRY)
    yield solid(tub(27, 20, -42, 0, 6), ROSE), flat(heart(-1, -22, 10), CREAM)


@drawing
def laundry_cart():
    yield flat(ellipse(0, -92, 62, 12), shade(SKY, 2))


@drawing
def laundry_cart_front():
    yield solid(pair(circle(40, -10, 10)), PLUM), solid(tub(64, 54, -88, -16, 12), SKY, (columns(12, -36, 0, 36), light(SKY)))
    yield solid(slab(69, -94, -78, 8), CREAM)


@drawing
def wheelchair():
    """Its seat is at y -104, and the axle of its big wheel at (-36, -62)."""
    yield flat(line(4, (-84, -190), (-104, -318)), PLUM), solid(polygon((-103, -320), (-154, -292), (-97, -278)), PLUM)
    yield solid(bent_line(11, (-122, -204), (-84, -204), (-70, -84), (52, -84), (70, -26), (104, -26)) | line(9, (56, -70), (52, -16)), STEEL)
    yield solid(line(17, (-134, -204), (-108, -204)), PLUM), solid(circle(52, -15, 15), PLUM), flat(circle(52, -15, 6), BUTTER)
    yield solid(turned(pillow(-80, -212, -46, -92, 15), -6, (-62, -92)) | pillow(-72, -108, 62, -82, 12), SEA)


@drawing
def wheelchair_wheel():
    """About its axle."""
    yield flat(circle(0, 0, 62), PLUM), flat(circle(0, 0, 52), CREAM)
    yield [flat(leaf((0, 0), tip, 25), colour) for tip, colour in zip(around(0, 0, 46, 6), (CORAL, AMBER, BUTTER, LEAF, SKY, LILAC))]
    yield flat(circle(0, 0, 11), PLUM)
