"""What lies about at the crater: planets, stones from the sky, space food and the visitors' belongings."""

from kit import *

from ._planets import *

PLANETS = {
    "pebble": (26, "#C9A9A0", pits), "peach": (30, AMBER, belts, BUTTER), "home": (32, SKY, lands, LEAF), "rusty": (28, CORAL, pits),
    "giant": (39, BIRCH, belts, ORANGE), "ringed": (30, BUTTER, None, None, ROSE), "minty": (32, MINT, belts, CREAM), "violet": (31, VIOLET, belts, PINK),
}


@drawing(variants=PLANETS)
def toy_planet(look):
    return grounded(planet(*look))


@drawing(variants={"lilac": (LILAC, BUTTER), "rust": (WALNUT, ORANGE), "slate": ("#7A76A4", LIME)})
def meteorite(colours):
    stone, vein = colours
    return grounded(solid(rock(32), stone, (pits(30), shade(stone))), typed("Glow", flat(twinkle(-6, 4, 11) | twinkle(13, -4, 6), vein)))


@drawing(variants={"rose": ROSE, "sea": "#56C2C0", "gold": BUTTER}, frames=2)
def geode(colour, is_open):
    stone = moved(rock(33), 0, -28)
    crack = polygon((-60, -30), (-22, -24), (-10, -36), (4, -24), (18, -36), (60, -26), (60, 20), (-60, 20), radius=0)
    if is_open:
        yield solid(turned(stone - crack, -62, (-32, -26)), behind("#A793B8"))
        yield typed("Glow", shard(-13, -18, 36, colour, -20), shard(17, -18, 34, colour, 22), shard(2, -18, 52, light(colour)))
        yield solid(stone & crack, "#A793B8")
    else:
        yield solid(stone, "#A793B8"), flat(crack.boundary.buffer(2.2) & stone, colour)


@drawing(variants={"berry": ROSE, "pea": LEAF, "carrot": ORANGE})
def food_tube(colour):
    yield solid(slab(11, -14, 0, 4), CREAM)
    yield solid(tub(25, 15, -70, -11, 5), colour, (rows(8, -66), CREAM))
    yield flat(star(0, -38, 12), CREAM)


@drawing
def crescent_cheese():
    moon = rounded(circle(0, 0, 34) - circle(19, -13, 26), 3)
    return grounded(solid(moon, BUTTER, (dots(5.5, (-21, -4), (-6, 21)) | circle(14, 23, 3.5), AMBER)))


@drawing
def iced_star():
    return grounded(solid(star(0, 0, 31), CRUST), flat(star(0, -1, 22), PINK), flat(dots(2.6, (-6, -3), (6, -5), (1, 6)), CHINA))


@drawing
def orbit_lolly():
    yield solid(line(7, (0, -4), (0, -44)), CREAM)
    yield moved(planet(21, VIOLET, belts, PINK, BUTTER, face=False), 0, -58)


@drawing
def wobble_pudding():
    yield solid(rounded(dots(15, (-14, -34), (0, -42), (14, -34)) | tub(28, 33, -34, -6), 4), LIME)
    yield flat(dots(4, (-14, -24), (4, -36), (15, -20)), VIOLET), solid(slab(40, -9, 0, 4), PLUM)


@drawing(frames=3)
def moon_rover(frame):
    nod = (0, -14, 14)[frame]
    yield turned([flat(line(6, (18, -36), (22, -66)), SLATE), solid(pillow(4, -86, 44, -60, 10), CREAM), eyeball(27, -73, 9)], nod, (18, -36))
    yield solid(turned(pillow(-50, -58, -8, -48, 4), 14, (-28, -52)) | line(5, (-26, -50), (-24, -36)), SKY)
    yield solid(slab(42, -42, -14, 10), ORANGE)
    for x in (-30, 0, 30):
        yield solid(circle(x, -13, 13), SLATE), flat(circle(x, -13, 5), BUTTER)


@drawing
def toy_satellite():
    panels = pair(pillow(22, -48, 58, -12, 4))
    yield flat(line(6, (-30, -30), (30, -30)) | line(4, (0, -50), (0, -68)), SLATE), solid(circle(0, -70, 6), CORAL)
    yield solid(panels, SKY, (columns(3, -40, 40) | rows(3, -30), GLASS))
    yield solid(slab(18, -54, 0, 12), BUTTER), small_face(0, -32, 0.55)


@drawing(variants={"rose": ROSE, "sea": SEA})
def toy_saucer(colour):
    return grounded(small_saucer(colour))


@drawing
def pocket_telescope():
    return grounded(solid(pillow(-46, -9, -14, 9, 4), BUTTER), solid(pillow(-22, -13, 14, 13, 4), VIOLET),
                    solid(pillow(6, -18, 46, 18, 6), PLUM, (columns(8, 40), BUTTER)), flat(star(21, -1, 8), CREAM))


@drawing
def star_map():
    stars = ((-22, -20), (-10, -40), (8, -30), (22, -48))
    yield solid(slab(36, -64, -4, 4), DUSK), solid(pair(pillow(30, -68, 42, 0, 5)), CREAM)
    yield flat(bent_line(3, *stars), LILAC), flat(union(*(star(*at, 6) for at in stars)), BUTTER)


@drawing(frames=2)
def star_jar(is_on):
    yield solid(slab(27, -60, 0, 14), light(BUTTER, 0.6) if is_on else GLASS), solid(slab(21, -72, -57, 5), PLUM)
    pet = [flat(star(0, -28, 21), BUTTER), small_face(0, -30, 0.45, asleep=not is_on)]
    yield typed("Glow", pet) if is_on else pet


@drawing(variants={"lime": (LIME, CORAL), "pink": (PINK, SEA)}, frames=3)
def peeper_pot(colours, frame):
    green, pot = colours
    lean = (0, -9, 9)[frame]
    for x, y in ((-20, -68), (22, -74), (0, -94)):
        yield flat(line(7, (x * 0.3, -30), (x * 0.8, (y - 30) / 2), (x + lean, y)), green), eyeball(x + lean, y, 12, frame == 1, green)
    yield solid(tub(27, 19, -36), pot), flat(twinkle(0, -19, 9), CREAM)


@drawing(frames=3)
def cuddly_visitor(frame):
    body = [solid(pair(ellipse(13, -7, 12, 8) | ellipse(29, -32, 13, 7, -30) | line(6, (9, -58), (16, -74)) | circle(17, -76, 7)), behind(MINT)),
            solid(ellipse(0, -35, 27, 31), MINT), eyeball(1, -43, 12, frame == 2, MINT), flat(line(3, (-7, -22), (1, -18), (9, -22)), INK)]
    return scaled(body, 1 + frame * 0.06, 1 - frame * 0.08)


@drawing
def space_spanner():
    jaw = circle(30, 0, 18) - pillow(28, -7, 56, 7, 3)
    return grounded(solid(rounded(line(14, (-36, 0), (20, 0)) | jaw, 2), STEEL, (left_of(0), VIOLET)), flat(star(-26, 0, 5), BUTTER))


@drawing
def fallen_star():
    yield solid(line(8, (0, -4), (0, -56)), VIOLET)
    yield typed("Glow", solid(star(0, -70, 27), BUTTER), small_face(0, -72, 0.5))


@drawing
def crater_bin():
    yield flat(ellipse(0, -92, 58, 13) | tub(56, 30, -92, -10) | pair(ellipse(32, -7, 16, 7)), shade(SEA, 2))
    for x in (-30, 30):
        yield flat(line(7, (x, -96), (x * 1.2, -126)), SEA), eyeball(x * 1.2, -130, 14)


@drawing
def crater_bin_front():
    yield solid(pair(ellipse(32, -7, 20, 9)), PLUM)
    yield solid(rounded(tub(62, 46, -94, -8, 16) - ellipse(0, -98, 56, 14), 3), SEA), flat(dots(8, (-22, -52), (20, -36), (26, -62)), MINT)


@drawing
def moon_table():
    yield solid(tub(22, 44, -110, 0, 10), LILAC)
    yield solid(slab(150, -128, -100, 14, 2), MOON, (union(*(ellipse(x, -113, 15, 5) for x in (-100, -20, 80))), shade(MOON)))


@drawing(variants={"rose": ROSE, "sea": SEA})
def planet_pouffe(colour):
    yield solid(slab(62, -80, 0, 36, 3), colour), flat(ellipse(0, -38, 78, 17) - ellipse(0, -47, 63, 14) - slab(61, -80, -46), BUTTER)


@drawing
def stargazers_desk():
    yield solid(pair(taper(20, 12, (118, -130), (130, -6))), behind(VIOLET))
    yield solid(slab(132, -134, -92, 10), VIOLET), flat(union(*(star(x, -112, 10) for x in (-70, 0, 70))), BUTTER)
    yield solid(slab(156, -146, -126, 9), BIRCH)
