"""The pet shop's marks."""

from kit import *


def paw(x, y, radius):
    toes = union(*(ellipse(*polar(0, 22, 88, turn), 21, 27, turn) for turn in (-54, -19, 19, 54)))
    return moved(scaled(toes | blob((0, -8), (40, 22), (48, 58), (0, 62), (-48, 58), (-40, 22)), radius / 100), x, y)


def bone(x, y, half_length, turn=0):
    knob = half_length * 0.3
    ends = dots(knob, *((side * (half_length - knob), up * knob * 0.72) for side in (-1, 1) for up in (-1, 1)))
    return moved(turned(ends | line(knob * 1.7, (-half_length + knob, 0), (half_length - knob, 0)), turn), x, y)


def little_fish(x, y, half_length):
    body = ellipse(20, 0, 80, 50) | polygon((-40, 0), (-104, -52), (-104, 52), radius=9)
    return moved(scaled(body, half_length / 100), x, y)


def eye(x, y, radius):
    return [flat(ellipse(x, y, radius * 0.8, radius), INK), flat(circle(x + radius * 0.25, y - radius * 0.35, radius * 0.33), CHINA)]
