"""What shows the right steps of a puzzle."""

from kit import *


@drawing
def step_star():
    yield solid(circle(0, 0, 30), CREAM), flat(star(0, 0, 19), shade(CREAM, 1.5))


@drawing
def step_star_lit():
    yield typed("Glow", solid(star(0, 0, 21), BUTTER))
