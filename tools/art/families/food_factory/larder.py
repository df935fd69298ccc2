"""The larder: its silos, the hen, the cow and the mice."""

from kit import *

from ._works import *
from ..kit._tiles import *
from ..playset import factory_goods as goods
from ..playset.food import egg, milk
from ..playset.fruit import strawberry, tomato
from ..playset.groceries import shop_flour
from ..playset.ingredients import chocolate, corn, potato, sugar

SILOS = {"tomato": (tomato, CORAL), "corn": (corn, LEAF), "potato": (potato, OAK), "strawberry": (strawberry, ROSE),
         "flour": (shop_flour, SKY), "sugar": (sugar, MINT), "chocolate": (chocolate, PLUM)}


@drawing
def wall_wheat():
    colour = "#E4EFD9"
    ear = line(4, (0, 30), (0, -14)) | leaf((0, -12), (0, -36), 11) | union(*(pair(leaf((2, y), (16, y - 16), 10)) for y in (-2, 14)))
    return tile(170, 200, paint(flat(above(999), colour)), accent(flat(spread(ear, (42, 50), (127, 150)), deeper(colour, 1.4))))


@drawing(variants=SILOS, frames=4)
def silo(look, frame):
    """Frame 0 is full. What it offers stands on the pivot."""
    food, colour = look
    glass = pillow(-54, -372, 54, -150, 26, 2)
    yield solid(line(22, (0, -380), (0, -408)), behind(colour))
    yield solid(slab(50, -130, 0, 16), mix(CREAM, colour, 0.12) if food is not sugar else light(colour)), solid(slab(58, 0, 17, 8), colour)
    yield solid(glass, "#D5ECEE")
    places = ((-20, -184), (22, -200), (-18, -244), (20, -268), (-16, -312), (22, -334))
    yield [turned(fitted(food(), x, y, 56), x * 0.6, (x, y)) for x, y in places[:6 - 2 * frame]]
    yield flat(line(7, (-42, -300), (-42, -344)), "#FFFFFF", 0.8)
    yield solid(rounded(ellipse(0, -364, 58, 40) & above(-358), 6), colour), solid(tub(60, 36, -160, -104, 9), colour)
    yield flat(circle(0, -135, 21), CREAM), fitted(food(), 0, -135, 30)


@drawing
def silo_pipe():
    yield solid(line(30, (-440, 0), (440, 0)), COPPER), solid(union(*(pillow(x - 20, -21, x + 20, 21, 8) for x in range(-378, 379, 126))), BUTTER)


@drawing
def larder_counter():
    yield ground_shadow(860), solid(slab(430, -140, 0, 10), BIRCH)
    yield flat(union(*(pillow(x - 128, -114, x + 128, -18, 14) for x in (-280, 0, 280))), shade(BIRCH, 1.5))
    yield solid(slab(444, -153, -129, 10), TEAL)


@drawing(frames=2)
def laying_hen(clucks):
    """On a nest box. Her egg stands on the pivot."""
    yield solid(slab(62, -110, 0, 14), OAK), flat(slab(44, -92, 0, 30) | slab(44, -40, 0, 2), shade(OAK, 1.8)), solid(slab(72, 0, 17, 8), WALNUT)
    hen = [solid(union(*(leaf((-40, -150), polar(-40, -150, 66, turn), 28) for turn in (-70, -42, -14))), behind(CHINA)),
           solid(dots(12, (22, -240), (38, -246), (52, -237)) | ellipse(58, -182, 8, 13), CHERRY),
           solid(rounded(ellipse(0, -146, 62, 46) | ellipse(36, -200, 29, 36), 14), CHINA),
           solid(turned(leaf((18, -156), (-44, -140), 44), 50 * clucks, (18, -156)), DOUGH),
           solid(polygon((60, -214), (86, -205 - 8 * clucks), (60, -194), radius=2), AMBER),
           flat(ellipse(46, -210, 4.5, 6), INK), flat(ellipse(36, -194, 8, 5), PINK)]
    yield moved(hen, 0, -14 * clucks)
    yield solid(line(24, (-62, -112), (0, -106), (62, -112)) | pair(leaf((50, -112), (86, -126), 12)), BUTTER)


@drawing
def milk_cow():
    yield ground_shadow(230), flat(slab(86, -320, -100, 6), light(SKY, 0.2)), solid(pair(taper(44, 30, (76, -320), (98, -16)) & above(0)), CHINA, (below(-34), PLUM)), solid(slab(122, -110, -90, 9), SKY)


@drawing
def milk_cow_udder():
    """The milk falls from the pivot."""
    yield solid(ellipse(0, -44, 54, 32) | union(*(line(15, (x, -36), (x * 1.15, y)) for x, y in ((-30, -14), (0, -4), (30, -14)))), PINK)


@drawing
def milk_cow_tank():
    patches = union(blob((-130, -420), (-70, -430), (-52, -380), (-96, -340), (-130, -350)), blob((130, -400), (80, -384), (62, -330), (110, -300)), circle(-10, -318, 22))
    yield solid(slab(120, -500, -296, 64, 5), CHINA, (patches, PLUM))
    yield solid(pair(taper(20, 9, (44, -580), (66, -604), (62, -630))), BUTTER), solid(pair(leaf((56, -556), (128, -560), 42)), PLUM), flat(pair(leaf((76, -557), (116, -560), 18)), PINK)
    yield solid(slab(70, -600, -450, 54, 3), CHINA, (circle(52, -572, 48), LILAC))
    yield solid(ellipse(0, -470, 76, 46), PINK), flat(pair(ellipse(26, -482, 7, 9)), shade(PINK, 1.6)), flat(line(5, (-22, -456), (0, -448), (22, -456)), INK)
    yield flat(pair(ellipse(30, -540, 9, 12)), INK), flat(dots(3.5, (-27, -545), (33, -545)), CHINA)
    yield solid(rounded(tub(13, 24, -424, -384, 6), 3) | circle(0, -382, 7), BUTTER)


@drawing
def bottle_shelf():
    """A bottle stands on the pivot."""
    yield solid(slab(46, -190, 0, 22), behind(SKY)), solid(slab(56, 0, 17, 8), SKY)
    yield solid(slab(52, -200, -108, 24), SKY), flat(circle(0, -156, 32), CREAM), fitted(milk(), 0, -156, 46)


@drawing(frames=3)
def mouse_hole(frame):
    hole = rounded(ellipse(0, -34, 40, 44) & above(0) | slab(40, -34, 0, 1), 1)
    yield solid(hole.buffer(9) & above(0), CORAL), flat(hole, NIGHT)
    mouse = moved(goods.larder_mouse(0), -4, (44, 20, 2)[frame])
    yield clipped(hole, mouse)


@drawing
def flour_tracks():
    yield flat(blob((-250, 0), (-200, -13), (-130, -8), (-110, 6), (-170, 16), (-230, 13)), CHINA)
    yield flat(union(*(ellipse(x, -2 - (x + 90) * 0.16 + 7 * (index % 2), 7, 4) for index, x in enumerate(range(-86, 130, 26)))), CHINA)


@drawing
def recipe_poster():
    """Its pivot is its middle."""
    recipes = (((tomato,), goods.tomato_jam), ((tomato, shop_flour), goods.smiling_pizza), ((milk,), goods.waxed_cheese),
               ((milk, chocolate), goods.jumbo_cocoa), ((egg, shop_flour), goods.jumbo_cake), ((egg, chocolate), goods.chocolate_egg))
    yield solid(slab(186, -88, 88, 14), WALNUT), flat(slab(176, -78, 75, 8), "#FFF8E6"), flat(line(3, (0, -66), (0, 64)), BIRCH)
    for index, (foods, product) in enumerate(recipes):
        row = [fitted(food(), x, 0, 34) for food, x in zip(foods, (-62, -12) if len(foods) == 2 else (-37,))]
        if len(foods) == 2:
            row += [flat(line(3, (-41, 0), (-33, 0)) | line(3, (-37, -4), (-37, 4)), PLUM)]
        yield moved([row, flat(moved(arrow(8), 18, 0), LEAF), fitted(product(), 55, 0, 43)], 176 * (index // 3) - 86, 49 * (index % 3) - 50)
