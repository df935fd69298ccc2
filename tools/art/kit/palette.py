"""The game's colours, and the rule that gives each its shade and its light."""

INK = "#3B2545"  # There is no black,
CREAM = "#FFF1D8"  # and cream stands for white.
CHINA = "#FFFBF0"
TINTABLE = "#FFFFFF"  # For shapes that get their colour in play, which multiplies the drawn one.

CORAL = "#E8665C"
ORANGE = "#F2864E"
BUTTER = "#F9CF63"
LEAF = "#78B873"
SEA = "#3F9C99"
SKY = "#6FA8D0"
PLUM = "#7A5BA0"
ROSE = "#E8738A"

CHERRY = "#E8574F"
AMBER = "#F2A35C"
PINK = "#F49DB0"
LILAC = "#A98BCB"
MINT = "#7CC4B8"
PINE = "#5E9F6B"

OAK = "#C98652"
WALNUT = "#A9653F"
BIRCH = "#E5B07A"
COCOA = "#7C4C3A"
CRUST = "#DE9A55"
DOUGH = "#F9DDA4"
SAND = "#F3D08A"
STEEL = "#B9C3D6"
SLATE = "#5A5678"
GLASS = "#C9E8EE"

LAMPLIGHT = "#FFE08A"
BULB = "#FFF6D0"

_SHADE_FACTOR = "#DDBFD6"
_SUNLIGHT = "#FFF4D6"


def mix(colour, other, amount):
    """The colour that lies `amount` (0 to 1) of the way to the other."""
    return _colour(a + (b - a) * amount for a, b in zip(_channels(colour), _channels(other)))


def multiply(colour, other):
    return _colour(a * b / 255 for a, b in zip(_channels(colour), _channels(other)))


def shade(colour, steps=1.0):
    """The colour in shadow: mauve, never grey. Two steps are for hollows and seams."""
    if steps > 1:
        return shade(shade(colour), steps - 1)
    return multiply(colour, mix(TINTABLE, _SHADE_FACTOR, steps))


def behind(colour):
    """The colour of a part that lies further back, such as a far leg."""
    return shade(colour, 0.6)


def light(colour, amount=0.35):
    return mix(colour, _SUNLIGHT, amount)


def _channels(colour):
    return [int(colour[start:start + 2], 16) for start in (1, 3, 5)]


def _colour(channels):
    return "#" + "".join(f"{round(channel):02X}" for channel in channels)
