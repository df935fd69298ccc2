"""The shadow that is drawn apart, under things and people that rest on a floor."""

from kit import *


@drawing
def contact_shadow():
    """One world unit wide, to be scaled."""
    yield flat(ellipse(0, 0, 45, 5.6), INK, 0.16)
