"""What lies about in the haunted house and its attic."""

from ._spooks import *
from ._vessels import front, liquid_top, opening

# ---- Slime


@drawing(variants=SLIMES)
def slime(colour):
    body = blob((0, -50), (22, -40), (30, -18), (38, -5), (22, 1), (0, 0), (-24, 1), (-38, -6), (-29, -20), (-20, -42)) & above(0)
    yield glowing(solid(body, colour), shine(colour, (-20, -26), (-15, -36), (-8, -41)))
    yield googly(-4, -26, 8)
    yield googly(14, -27, 9)


@drawing(name="slime-{}-contained", variants=SLIMES)
def slime_contained(colour):
    yield glowing(solid(slab(33, -58, 0, 12) | ellipse(0, -62, 27, 20), colour),
                  flat(dots(4, (-18, -14), (16, -10)), light(colour, 0.7)))
    yield googly(-11, -34, 10, (0.1, -0.3))
    yield googly(12, -32, 8, (0, -0.3))


@drawing(name="slime-{}-smeared", variants=SLIMES)
def slime_smeared(colour):
    """It leaves the eyes and the mouth free."""
    splat = union(ellipse(8, -86, 56, 24), line(17, (9, -80), (10, -20)), line(15, (-50, -80), (-54, -14)),
                  line(13, (62, -76), (66, -34)), circle(11, -20, 13))
    yield glowing(solid(splat.buffer(7).buffer(-7), colour), shine(colour, (-30, -92), (-16, -99), (0, -101)))
    yield googly(20, -92, 9)
    yield googly(39, -88, 7, (-0.3, 0.2))


@drawing
def slime_jar():
    yield flat(slab(40, -70, 0, 16), GLASS, 0.75)
    yield slime_jar_front()


@drawing
def slime_jar_front():
    jar = slab(40, -70, 0, 16)
    yield flat(jar - jar.buffer(-5), GLASS)
    yield solid(slab(42, -76, -62, 6), BRASS)
    yield flat(line(4, (-29, -50), (-29, -26)), CHINA, 0.8)


def _slime_coat(colour, opacity):
    """Its middle is stretched to fit what it holds."""
    coat = union(slab(43, -88, -4, 24, 0), dots(11, (-35, -10), (36, -9)), circle(-28, -86, 9)).buffer(4).buffer(-4)
    yield flat(coat, colour, opacity)
    yield flat(coat - coat.buffer(-5), colour)
    yield flat(line(5, (-32, -68), (-29, -75), (-23, -78)), CHINA)


@drawing(variants=SLIMES)
def slime_coat(colour):
    return _slime_coat(colour, 0.85)


@drawing(name="slime-coat-{}-front", variants=SLIMES)
def slime_coat_front(colour):
    return _slime_coat(colour, 0.35)


@drawing
def speck_slime():
    return solid((circle(0, 4, 13) | circle(0, -18, 3)).convex_hull, TINTABLE)


@drawing
def speck_ghost():
    return ghost(0, 24, 18, "boo", TINTABLE, arms=0.6)


@drawing
def speck_bat():
    yield flat(bat_shape(26, 10), TINTABLE)
    yield flat(pair(circle(3.5, -1, 1.8)), INK)


# ---- The laboratory


@drawing(variants={"green": TEAL, "violet": VIOLET})
def bouncing_eye(colour):
    return googly(0, -25, 25, iris=colour)


@drawing(variants={"sock": "sock", "eyes": "eyes", "star": "star"})
def pickled(what):
    yield solid(slab(29, -68, 0, 13), GLASS, (below(-54), {"sock": "#CDEB9A", "eyes": "#F6C3DA", "star": DUSK}[what]))
    yield solid(slab(26, -80, -64, 5), {"sock": CORAL, "eyes": TEAL, "star": PUMPKIN}[what])
    yield {"sock": solid(line(15, (5, -46), (5, -20), (-10, -15)), CORAL, (rows(5, -42, -31), CREAM)),
           "eyes": [googly(-11, -19, 11), googly(12, -24, 10, (-0.3, 0)), googly(-3, -42, 10, (0, -0.3))],
           "star": glowing(flat(star(0, -29, 19), BUTTER), face(0, -30, 0.36, "sleep"))}[what]


@drawing(variants={"bat": VIOLET, "swamp": LEAF, "moon": SKY})
def witchs_brew(colour):
    body = {VIOLET: circle(0, -29, 29), LEAF: tub(10, 33, -60, 0, 9), SKY: slab(22, -60, 0, 13)}[colour]
    yield solid(slab(8, -88, -72, 3), BIRCH)
    yield solid(rounded(body | slab(10, -76, -40, 2), 3), colour)
    yield solid(slab(14, -78, -69, 4), light(colour))
    yield flat({VIOLET: moved(bat_shape(18, 10), 0, -29),
                LEAF: dots(6, (-9, -16), (9, -22), (0, -36)),
                SKY: crescent(0, -30, 14)}[colour], CREAM)


@drawing(variants={"plum": VIOLET, "green": TEAL, "wine": WINE}, frames=3)
def biting_book(colour, frame):
    gap = (0, 12, 24)[frame]
    yield solid(slab(38, -12, 0, 4), colour)
    yield solid(pillow(-34, -22, 35, -10, 2), CREAM)
    yield flat(line(9, (10, -18), (38, -20), (48, -10 - gap / 3)), TONGUE)
    cover = [solid(slab(38, -34, -21, 4), colour),
             flat(dots(5, (0, -21), (14, -21), (28, -21)) & below(-22), CHINA),
             googly(2, -39, 9),
             googly(21, -39, 9)]
    yield turned(cover, -gap, (-36, -20))
    yield solid(pillow(-42, -34, -30, 0, 5), behind(colour))


@drawing(frames=3)
def snapping_plant(frame):
    gap = (10, 34, 0)[frame]
    yield solid(line(8, (0, -36), (-10, -62), (-8, -86)) | leaf((-4, -46), (30, -62), 16), PINE)
    yield solid(tub(28, 20, -40), PUMPKIN)
    yield solid(slab(31, -46, -33, 5), light(PUMPKIN, 0.2))
    lower_jaw = [solid(ellipse(12, -92, 30, 20) & below(-92), GOO),
                 flat(dots(4.5, (14, -93), (30, -93)), CHINA)]
    upper_jaw = [solid(ellipse(12, -92, 31, 28) & above(-92), GOO),
                 flat(dots(4.5, (22, -91), (37, -91)), CHINA),
                 googly(8, -112, 9)]
    yield turned(lower_jaw, gap / 2, (-14, -92))
    yield turned(upper_jaw, -gap / 2, (-14, -92))


@drawing(frames=3)
def helping_hand(frame):
    fingers = union(*(line(12, (x, -44), (x * 1.5 + (0, 7, -7)[frame], -74 + abs(x) * 0.6)) for x in (-15, -5, 5, 15)),
                    line(12, (-16, -30), (-34, -42)))
    yield solid(rounded(fingers | slab(22, -54, -12, 14), 1.5), MINT)
    yield solid(slab(24, -18, 0, 6), WINE)
    yield face(1, -40, 0.5, "laugh" if frame else "smile")


# ---- Lights


@drawing(variants={"orange": (PUMPKIN, 46), "white": (BONE, 36), "green": (MINT, 39)}, frames=2)
def pumpkin_lantern(look, frame):
    colour, radius = look
    cuts = pair(circle(17, -8, 8)) | rounded(ellipse(0, 6, 27, 21) & below(7) - pillow(3, 0, 13, 14, 2), 1.5)
    yield pumpkin(0, -radius * 0.8, radius, colour)
    flame = "#FFB648" if colour == BONE else "#FFF3A8"
    carved = moved(scaled(cuts, radius / 50), 0, -radius * 0.8)
    yield glowing_if(frame, flat(carved, flame if frame else shade(colour, 3)))


@drawing(frames=2)
def chamber_candle(frame):
    yield solid(ring(28, -18, 9, 5), BRASS)
    yield candle(0, -8, 44, frame, 12, PINK_GOO)
    yield solid(tub(30, 20, -12, 0, 4), BRASS)


@drawing(frames=2)
def seeing_ball(frame):
    vision = ghost(0, -28, 16, "cheeky", arms=1) if frame else shine(VIOLET_GOO, (-22, -56), (-17, -68), (-7, -74))
    yield glowing_if(frame, solid(circle(0, -50, 35), "#E8D4FF" if frame else VIOLET_GOO), vision)
    yield solid(tub(20, 30, -20, 0, 5), BRASS)


# ---- Tea


@drawing
def ghost_cupcake():
    yield ghost(0, -20, 19, "boo", arms=0.6)
    yield solid(tub(26, 19, -28, 0, 4), VIOLET, (columns(5, -12, 0, 12), light(VIOLET)))


@drawing
def spider_doughnut():
    yield solid(ellipse(0, -17, 34, 17), CRUST, (ellipse(0, -26, 34, 14), PINK_GOO))
    yield spider(0, -38, 15, COCOA)


@drawing
def staring_jelly():
    yield solid(rounded(tub(22, 34, -50, -6, 10) | dots(11, (-12, -48), (12, -48)), 2), GOO)
    yield googly(0, -30, 14, iris=VIOLET)
    yield solid(slab(40, -9, 0, 4), CREAM)


@drawing
def bat_biscuit():
    return grounded(solid(bat_shape(32, 14).buffer(4), CRUST), flat(bat_shape(32, 14), COCOA),
                    flat(pair(circle(4.5, -1, 2.6)), CHINA))


@drawing
def mummy_roll():
    wraps = union(*(line(8, (x, -34), (x + lean, 4)) for x, lean in ((-28, 6), (-12, -5), (-2, 7), (34, -3))))
    yield solid(line(28, (-26, -14), (26, -14)), CORAL, (wraps, DOUGH))
    yield googly(14, -19, 5.5)
    yield googly(25, -19, 5.5)


@drawing
def worm_noodles():
    for x, top, colour in ((-18, -50, PINK), (18, -46, BUTTER), (0, -62, GOO)):
        yield solid(line(12, (x, -20), (x - 5, top + 14), (x + 5, top)), colour)
        yield flat(dots(1.8, (x + 3, top - 1), (x + 8, top)), INK)
    yield solid(rounded(ellipse(0, -28, 38, 28) & below(-28), 3), DUSK, (rows(6, -18), PUMPKIN))


@drawing
def monster_cake():
    yield solid(pair(taper(15, 5, (24, -62), (36, -88))), CREAM)
    yield candle(0, -66, 22, True, 6, CORAL)
    yield solid(slab(44, -70, -6, 14, 2), VIOLET_GOO, (drips(-48, 48, -66, (14, 4, 0, 0, 6, 16), 14), GOO))
    yield googly(0, -46, 13)
    yield grin(0, -28, 15, fangs=True)
    yield solid(slab(52, -9, 0, 4), CREAM)


@drawing(variants={"orange": PUMPKIN, "green": GOO})
def trick_sweet(colour):
    yield solid(pair(polygon((10, -16), (32, -30), (32, -2), radius=3)), VIOLET)
    yield solid(ellipse(0, -16, 19, 16), colour, (columns(5, -7, 6), CREAM))


@drawing
def ghost_teapot():
    yield solid(ring(38, -36, 16, 8) | taper(20, 10, (-26, -24), (-46, -36), (-54, -58)), behind(SHEET))
    yield solid(sheet(35, 70, arms=None), SHEET)
    yield opening(20, -62, VIOLET)
    yield face(0, -36, 0.85, "boo")


@drawing
def ghost_teapot_liquid():
    return liquid_top(20, -62)


@drawing(variants={"orange": PUMPKIN, "violet": VIOLET})
def fanged_cup(colour):
    yield solid(ring(29, -28, 12, 7), behind(colour))
    yield solid(tub(28, 21, -52, 0, 10), colour)
    yield opening(28, -52, colour)
    yield face(0, -27, 0.7, fangs=True)


@drawing(variants={"orange": PUMPKIN, "violet": VIOLET}, name="fanged-cup-{}-front")
def fanged_cup_front(colour):
    return front(fanged_cup(colour), 28, -52)


@drawing
def fanged_cup_liquid():
    return liquid_top(28, -52)


@drawing
def treat_bucket():
    yield flat(ring(0, -52, 36, 6) & above(-50), DUSK)
    yield solid(rounded(ellipse(0, -32, 46, 36) & below(-58) & above(0), 4), PUMPKIN)
    yield face(0, -34, 1, "laugh")


@drawing
def web_table():
    yield solid(pair(taper(22, 13, (120, -110), (150, -56), (136, -7))), DUSK)
    yield solid(slab(190, -146, -126, 9), DUSK)
    cloth = slab(176, -148, -70, 6) - dots(36, *((x, -56) for x in range(-140, 141, 70)))
    yield solid(rounded(cloth, 3), VIOLET, (web(0, -150, 190, 90, 270), light(VIOLET, 0.6)))


@drawing(variants={"teal": TEAL, "orange": PUMPKIN})
def bat_chair(colour):
    yield solid(pair(taper(15, 10, (40, -80), (50, -5)) | line(10, (26, -80), (22, -160))), DUSK)
    yield bat(0, -176, 36, colour, 20, "sleep", 1.3)
    yield solid(slab(60, -96, -70, 12), colour)


# ---- Toys


@drawing(variants={"violet": VIOLET, "gold": BUTTER}, frames=3)
def plush_bat(colour, frame):
    return bat(0, -23, 24, colour, (6, 36, -8)[frame], "laugh" if frame else "smile", 1.5)


@drawing(frames=3)
def plush_spider(frame):
    return spider(0, -27 - frame * 3, 24, PUMPKIN, frame * 7, "laugh" if frame else "smile")


@drawing
def mummy_teddy():
    bear = rounded(union(circle(0, -58, 24), pair(circle(20, -78, 10)), ellipse(0, -24, 21, 22),
                         pair(ellipse(20, -8, 13, 8) | line(13, (16, -36), (31, -28)))), 1.5)
    bandages = union(*(line(3, (-40, y), (40, y + tilt)) for y, tilt in ((-78, 8), (-40, -6), (-32, 10), (-12, -6))))
    yield solid(bear, BONE, (bandages, shade(BONE)), (rows(17, -59) & columns(40, 0), OAK))
    yield face(0, -60, 0.6)


@drawing
def funny_bone():
    yield solid(bone(17, (-28, -19), (28, -19)), BONE)
    yield face(0, -22, 0.42, "laugh")


@drawing
def witchs_broom():
    yield solid(line(9, (0, -50), (-5, -120), (6, -170), (-4, -192)), WALNUT)
    yield solid(tub(13, 36, -66, 0, 6), SAND, (union(*(line(3, (x * 0.4, -44), (x, -6)) for x in (-20, 0, 20))), shade(SAND)))
    yield solid(slab(17, -68, -54, 5), VIOLET)
    yield flat(star(0, -61, 11), GOO)


@drawing(variants={"dotty": (CORAL, "dots"), "striped": (SKY, "stripes"), "pink": (PINK, None)}, frames=3)
def washed_ghost(look, frame):
    colour, pattern = look
    marks = {"dots": dots(5, (-20, -28), (0, -18), (20, -30), (-14, -78), (16, -76)),
             "stripes": rows(7, -16, -30),
             None: above(0)}[pattern]
    return ghost(0, 0, 32, "laugh" if frame else "sleep", SHEET, (marks, colour), arms=frame / 2, wave=frame * 2)


@drawing(variants={"grey": STEEL, "lilac": LILAC, "sand": SAND}, frames=3)
def dust_bunny(colour, frame):
    fluff = rounded(dots(10, *around(0, -26, 18, 10)) | circle(0, -26, 20), 1)
    ears = pair(turned(ellipse(9, -60, 7, 18), (8, 34, -4)[frame], (6, -44)))
    yield solid(ears | fluff, colour)
    yield flat(ears.buffer(-4) & above(-54), PINK)
    yield face(1, -29, 0.62, ("smile", "boo", "laugh")[frame])


# ---- The attic

_SITTERS = {
    "round": (TEAL, lambda: [pumpkin(0, 6, 36), face(0, 4, 0.75, "laugh")]),
    "heart": (DUSK, lambda: ghost(0, 40, 25, "cheeky", arms=0.7)),
    "diamond": (PINK, lambda: bat(0, 4, 23, span=1.3)),
    "square": (VIOLET_GOO, lambda: [solid(ellipse(0, 26, 34, 40), GOO), googly(-13, -14, 13), googly(13, -14, 13),
                                    grin(0, 10, 15)]),
    "star": (SKY, lambda: spider(0, 4, 22, mood="laugh")),
}


@drawing(variants={name: name for name in FRAMES})
def family_portrait(name):
    frame, (canvas, sitter) = FRAMES[name], _SITTERS[name]
    inside = frame.buffer(-12)
    portrait = [solid(frame, BRASS), flat(inside.buffer(3), shade(BRASS)), flat(inside, canvas), clipped(inside, sitter())]
    return moved(portrait, 0, -round(frame.bounds[3]))


@drawing
def spirit_pointer():
    yield solid(heart(0, -38, 42), ROSE)
    yield solid(circle(0, -42, 19), BRASS)
    yield glowing(flat(circle(0, -43, 13), "#D9FBF0"))
    yield flat(circle(-4, -47, 4), CHINA)


@drawing(variants={"moon": "moon", "ghost": "ghost", "cat": "cat"})
def fortune_card(what):
    yield solid(slab(24, -66, 0, 6), CREAM)
    yield flat(slab(19, -61, -8, 3, 0), {"moon": DUSK, "ghost": TEAL, "cat": PUMPKIN}[what])
    yield {"moon": flat(crescent(0, -35, 14), BUTTER),
           "ghost": ghost(0, -18, 12),
           "cat": [flat(ellipse(0, -31, 14, 12) | pair(polygon((2, -40), (14, -53), (14, -33), radius=1.5)), DUSK),
                   flat(pair(circle(6, -32, 3)), BUTTER)]}[what]


@drawing(variants={"wine": (WINE, 52), "teal": (TEAL, 44)})
def hat_box(look):
    colour, half_width = look
    yield solid(slab(half_width - 3, -50, 0, 7), colour, (columns(9, *range(-36, 40, 24)), CREAM))
    yield solid(slab(half_width, -58, -42, 6), colour)


@drawing(frames=3)
def sand_glass(frame):
    glass = rounded(pair(polygon((0, -70), (22, -70), (20, -52), (3, -38), (20, -24), (22, -6), (0, -6), radius=0)), 2)
    yield solid(glass, GLASS, (below((-60, -52, -44)[frame]) & above(-38) | below((-12, -20, -28)[frame]), GOO))
    yield solid(slab(28, -78, -68, 4) | slab(28, -10, 0, 4), WALNUT)


@drawing
def cobweb_yarn():
    yield flat(line(4, (-24, -62), (8, -20)) | line(4, (28, -60), (-4, -20)), BRASS)
    yield solid(circle(0, -25, 25), SHEET, (web(-18, -44, 60, 90, 180), LILAC))
    yield flat(line(3, (18, -8), (32, -3), (42, -8)), SHEET)


@drawing
def cobweb():
    """It covers a thing of about one unit."""
    yield flat(web(-38, -74, 88, 84, 184), SHEET)


@drawing
def moth_umbrella():
    holes = dots(15, (-34, -62), (0, -60), (34, -62)) | dots(6, (-20, -94), (22, -88))
    canopy = rounded((ellipse(0, -74, 52, 40) & above(-70)) - holes, 1.5)
    yield flat(line(6, (0, -120), (0, -16), (-4, -4), (-16, -6)), WALNUT)
    yield solid(canopy, VIOLET)


@drawing
def attic_trunk():
    yield solid(rounded(slab(92, -166, -20, 40) & above(-80), 4), WINE, (columns(16, -58, 58), BRASS))
    yield flat(slab(78, -150, -70, 26), shade(WINE, 2))
    yield attic_trunk_front()


@drawing
def attic_trunk_front():
    yield solid(slab(94, -84, 0, 10), WINE, (columns(16, -58, 58), BRASS))
    yield solid(slab(98, -90, -76, 6), BRASS)
    yield flat(crescent(0, -40, 19), BUTTER)


@drawing
def moon_pouffe():
    return solid(slab(62, -84, 0, 34, 4), TEAL, (columns(4, -34, 34) | crescent(0, -42, 17), BUTTER))


@drawing
def spirit_table():
    yield solid(pair(taper(17, 12, (34, -70), (50, -8))), behind(TEAL))
    yield solid(slab(74, -66, -44, 9), TEAL, (dots(5, (-44, -54), (0, -54), (44, -54)), BUTTER))
    yield solid(slab(86, -82, -62, 10), BUTTER)
