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


def _grandmother(colour):
    return [solid(dots(27, (-66, -84), (-34, -108), (0, -116), (34, -108), (66, -84)), "#C4BED2"), pig_face(0, 0, 100, colour),
            flat(pair(ring(-40, -20, 25, 7)) | line(7, (-15, -22), (0, -27), (15, -22)), BANK_GREEN)]


def _captain(colour):
    return [pig_face(0, 0, 100, colour), solid(tub(84, 66, -150, -84, 14) | slab(82, -88, -68, 9), SLATE, (rows(14, -90), CREAM)), coin(0, -118, 17)]


def _baby(colour):
    return [pig_face(0, 0, 100, colour), solid(leaf((0, -98), (-52, -122), 44) | leaf((0, -98), (52, -122), 44) | circle(0, -98, 13), CORAL),
            solid(circle(0, 66, 24), BUTTER), solid(circle(0, 66, 11), SEA)]


@drawing(frames=3)
def founders_family(frame):
    """Three oval portraits, which the founder's covers when it is slid aside. In frames 1 and 2 they nod to a song."""
    sitters = (-62, -212, 46, MINT, _grandmother), (66, -186, 40, SKY, _captain), (-6, -84, 34, BUTTER, _baby)
    for index, (x, y, size, colour, draw) in enumerate(sitters):
        canvas, nod = ellipse(x, y, size, size * 1.2), (0, 13, -13)[frame] * (-1) ** index
        yield solid(ellipse(x, y, size + 10, size * 1.2 + 10) | circle(x, y - size * 1.2 - 12, 8), light(BRASS, 0.2)), flat(canvas, light(colour, 0.55))
        yield clipped(canvas, moved(turned(scaled(draw(light(PINK, 0.2)), size * 0.0066), nod), x, y + 8))


@drawing
def office_carpet():
    def piece(inset):
        return polygon((-430 + inset * 2, -118 + inset), (430 - inset * 2, -118 + inset), (480 - inset * 3, -inset),
                       (-480 + inset * 3, -inset), radius=10)

    green = light(BANK_GREEN, 0.35)
    yield flat(piece(0), green), flat(piece(9) - piece(14), light(GOLD, 0.4))
    yield flat(union(*(scaled(star(x, -58, 26), 1, 0.6, about=(x, -58)) for x in range(-330, 331, 110))), light(green, 0.35))
