"""What furnishes the director's office."""

from kit import *

from ..playset._joinery import OPENING_FRAMES, board, hollow, legs, sliding_drawer
from ._bank import BANK_GREEN, BRASS, GOLD, MARBLE, coin, pig_face


@drawing
def sideboard():
    yield ground_shadow(300)
    yield legs(112, -34, BRASS, 22)
    yield solid(slab(140, -190, -24, 14), WALNUT)
    yield flat(pair(line(7, (116, -164), (116, -46))), BRASS)
    yield hollow(slab(85, -170, -110, 7), WALNUT)
    yield hollow(slab(85, -98, -38, 7), WALNUT)
    yield board(150, -198, MARBLE, 20)


@drawing(variants={"top": -174, "bottom": -102}, frames=OPENING_FRAMES)
def sideboard_drawer(top, frame):
    return sliding_drawer(slab(90, top, top + 68), BANK_GREEN, frame, [coin(x, top + 31, 13) for x in (-44, 44)])


@drawing
def founders_family():
    """Three oval portraits, which the founder's covers when it is slid aside."""
    for x, y, size, colour in ((-62, -212, 46, MINT), (66, -186, 40, SKY), (-6, -84, 34, BUTTER)):
        yield solid(ellipse(x, y, size + 10, size * 1.2 + 10) | circle(x, y - size * 1.2 - 12, 8), light(BRASS, 0.2))
        yield flat(ellipse(x, y, size, size * 1.2), light(colour, 0.55)), pig_face(x, y + 5, size * 0.72, light(PINK, 0.2))


@drawing
def office_carpet():
    def piece(inset):
        return polygon((-430 + inset * 2, -118 + inset), (430 - inset * 2, -118 + inset), (480 - inset * 3, -inset),
                       (-480 + inset * 3, -inset), radius=10)

    green = light(BANK_GREEN, 0.35)
    yield flat(piece(0), green), flat(piece(9) - piece(14), light(GOLD, 0.4))
    yield flat(union(*(scaled(star(x, -58, 26), 1, 0.6, about=(x, -58)) for x in range(-330, 331, 110))), light(green, 0.35))
