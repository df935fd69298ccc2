"""Each room's back wall and floor."""

from kit import *

from ._plan import *


def _room(width, *picture):
    shadows = band(width, CEILING, CEILING + 22) | band(width, 0, 9)
    return clipped(band(width, CEILING - 10, FLOOR_FRONT + 4), picture, flat(shadows, INK, 0.09))


def _wall_tiles(width, top, colour, joint_colour, rail_colour, tile_width, tile_height):
    joints = [rows(3, *range(top + tile_height, 0, tile_height)) & band(width, top, 0)]
    joints += [band(x + 3, y, min(y + tile_height, 0), x) for x, y in staggered(width, tile_width, top, 0, tile_height)]
    yield flat(band(width, top, 0), colour)
    yield flat(union(*joints), joint_colour)
    yield solid(band(width + 20, top - 18, top + 2, -20), rail_colour, rim=(0, -6))


def _skirting(width):
    return solid(band(width + 20, -34, 0, -20), CREAM, rim=(0, -7))


def _chequered_floor(width, colour, other_colour, tile_width):
    def spread(x, y):
        return width / 2 + (x - width / 2) * (1 + y * 0.0011), y

    tiles = union(*(band(x + tile_width, y, y + 53, x) for x, y in staggered(width, 2 * tile_width, 0, FLOOR_FRONT, 54)))
    return [flat(below(0), colour), flat(warped(tiles, spread), other_colour)]


def _board_floor(width, colour, joint_colour):
    edges = (0, 30, 66, 108, 160)
    ends = [line(3, (x, top), (x - 4, bottom))
            for row, (top, bottom) in enumerate(zip(edges, edges[1:])) for x in range(70 + row * 150 % 380, width, 380)]
    return [flat(below(0), colour), flat(union(rows(3, *edges[1:-1]), *ends) & below(0), joint_colour)]


@drawing
def kitchen():
    sprigs = [leaf((x, y + 8), (x + side * 9, y - 6), 8) for x, y in staggered(KITCHEN, 92, -664, -330, 70) for side in (-1, 1)]
    return _room(KITCHEN, flat(above(0), "#DCEBDD"), flat(union(*sprigs), "#C8DFCD"),
                 _wall_tiles(KITCHEN, -290, "#F7EBD2", "#EBDBC0", "#9CCBB4", 92, 73),
                 _chequered_floor(KITCHEN, "#F0D9BE", "#E4BFA0", 82))


@drawing
def living_room():
    return _room(LIVING_ROOM, flat(above(0), "#F8DFC4"), flat(columns(30, *range(52, LIVING_ROOM, 74)) & above(0), "#F5D5B6"),
                 _skirting(LIVING_ROOM), _board_floor(LIVING_ROOM, "#D9A06C", "#C58A5A"))


@drawing
def bedroom():
    spots = staggered(BEDROOM, 150, -650, -220, 78)
    pattern = union(*(star(x, y, 11) if (y + 650) // 78 % 2 == 0 else circle(x, y, 4.5) for x, y in spots))
    panels = [flat(below(-190), "#F6E6E2"), flat(columns(3, *range(30, BEDROOM, 54)) & below(-190), "#EBD5D6"),
              solid(band(BEDROOM + 20, -206, -188, -20), CREAM, rim=(0, -6))]
    return _room(BEDROOM, flat(above(0), "#E3DAF0"), flat(pattern, "#F3ECF4"), panels,
                 _skirting(BEDROOM), _board_floor(BEDROOM, "#EBC496", "#DBAE82"))


@drawing
def bathroom():
    bubbles = [ring(x, y, 10, 4) | circle(x + 20, y - 16, 4.5) for x, y in staggered(BATHROOM, 144, -640, -400, 84)]
    return _room(BATHROOM, flat(above(0), "#FBF0CF"), flat(union(*bubbles), "#F3E1B4"),
                 _wall_tiles(BATHROOM, -360, "#D5ECEC", "#C0DFE3", "#F4B9B4", 72, 72),
                 _chequered_floor(BATHROOM, "#F7EBDD", "#B9DAD8", 64))
