"""What the houses share. One behind the road may be 300 wide and 330 high; one before it 250 by 225."""

from .._globe import *


def house(door):
    """Prints the house with its open door, and as NAME-site: pale, boarded up and in scaffolding.

    door: its x, half width, height and colour.
    """
    def register(function):
        @wraps(function)
        def standing():
            return [function(), open_door(*door)]

        @wraps(function)
        def site():
            unlit = [replace(fill, user_type=None) for fill in fills_of(function()) if fill.user_type != "GlowNightOnly"]
            return [pale(unlit), _boards(*door[:3]), _scaffolding(unlit, door[0])]

        map_drawing(standing)
        map_drawing(site, name=function.__name__.replace("_", "-") + "-site")
        return function
    return register


def moving_part(function=None, frames=None):
    """Prints a part that moves on a house, and NAME-site for its building site."""
    if function is None:
        return lambda function: moving_part(function, frames)
    map_drawing(function, frames=frames)
    map_drawing(wraps(function)(lambda *values: pale(function(*values))),
                name=function.__name__.replace("_", "-") + "-site", frames=frames)
    return function


def walls(shape, colour, *patterns):
    return solid(shape, colour, *patterns, rim=(-8, -1))


def gabled(half_width, eaves, ridge):
    return polygon((-half_width, 0), (-half_width, eaves), (0, ridge), (half_width, eaves), (half_width, 0), radius=5)


def gable_roof(half_width, eaves, ridge, colour, thickness=22):
    return solid(bent_line(thickness, (-half_width, eaves), (0, ridge), (half_width, eaves)), colour)


def badge(x, y, radius, *picture):
    """A round sign. Its picture is drawn about (0, 0)."""
    return moved([solid(circle(0, 0, radius), CHINA, rim=(-1, -4)), *picture], x, y)


def awning(left, right, top, bottom, colour, count):
    step = (right - left) / count
    middles = [left + step * (index + 0.5) for index in range(count)]
    cloth = polygon((left + 10, top), (right - 10, top), (right, bottom), (left, bottom), radius=3)
    return solid(cloth | dots(step / 2, *((x, bottom - 2) for x in middles)), CREAM, (columns(step, *middles[::2]), colour))


def shop_window(left, top, right, bottom, *goods):
    pane = pillow(left, top, right, bottom, 9)
    return [solid(pane.buffer(6), CREAM, rim=(-1, -3)), flat(pane, PANE), lit_at_night(pane), clipped(pane, *goods)]


def pennant(x, y, colour):
    return [flat(line(4, (x, y), (x, y - 36)), WALNUT), flat(polygon((x, y - 39), (x + 32, y - 28), (x, y - 17), radius=2), colour)]


def _boards(x, half_width, height):
    way = pillow(x - half_width, -height, x + half_width, height, half_width) & above(0)
    planks = (line(11, (x - half_width - 3, -height * low), (x + half_width + 3, -height * high))
              for low, high in ((0.56, 0.72), (0.44, 0.3)))
    return pale([flat(way, "#A796B8"), [solid(plank, BIRCH) for plank in planks]], 0.2)


def _scaffolding(picture, door_x):
    """Stands on the side away from the door."""
    left, top, right, _ = bounds_of([fill for fill in picture if fill.opacity == 1])
    storeys = 3 if top < -270 else 2
    outer = min(right, 140) - 4 if door_x <= 0 else max(left, -140) + 4
    inner = outer * 0.42
    low, high = sorted((outer, inner))
    frame = [solid(line(5, (outer, -4), (inner, -54)) | line(5, (inner, -58), (outer, -110)), BIRCH),
             solid(union(*(line(8, (x, 6), (x, -56 * storeys - 20)) for x in (outer, inner))), OAK)]
    for storey in range(1, storeys + 1):
        frame.append(solid(pillow(low - 13, -56 * storey - 6, high + 13, -56 * storey + 6, 5), BUTTER))
    bucket = moved(solid(tub(13, 10, -22, radius=3), SKY), (low + high) / 2, -56 * storeys - 6)
    barrier = [solid(pair(line(6, (30, -26), (34, 2))), CREAM),
               solid(slab(48, -32, -14, 5), CREAM, (turned(columns(13, -39, -13, 13, 39), 25, (0, -23)), ORANGE))]
    lanterns = dots(7, (outer, -56 * storeys - 24), (inner, -56 * storeys - 24), (door_x - 38, -19), (door_x + 38, -19))
    return [pale([frame, bucket, moved(barrier, door_x, 18)], 0.14), flat(lanterns, AMBER), lit_at_night(lanterns)]
