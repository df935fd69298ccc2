"""All heads are one size, with the pivot at the neck, so that every face and haircut fits everyone."""

from kit import *

HEAD = blob((2, -128), (49, -114), (72, -74), (72, -31), (42, 2), (2, 10), (-39, 2), (-70, -29), (-72, -72), (-47, -113))

# The face looks a little to the right.
EYES = ((-1, -18), (1, 40))  # The side, and its x.
EYE_Y = -48
NOSE = (14, -30)
MOUTH = (13, -13)

# An expression is a frame, in the order of the game's FaceExpressionEnum.
NEUTRAL, BLINK, HAPPY, SURPRISED, SLEEPY, SICK, ANGRY = range(7)
EXPRESSIONS = 7

GLINT = "#FFFFFF"
EYE_WHITE = "#FFFDF6"
