"""What is over the globe."""

from ..intro import world
from ._globe import *


@map_drawing
def halo():
    """Pale rings around the globe. Its pivot is the globe's top."""
    for near, far, opacity in ((-200, 110, 0.42), (110, 230, 0.28), (230, 370, 0.16), (370, 520, 0.07)):
        yield flat((circle(0, 960, 960 + far) - circle(0, 960, 960 + near)) & above(900), "#FFFFFF", opacity)


@map_drawing
def cloud():
    return scaled(world.cloud(), 0.8)
