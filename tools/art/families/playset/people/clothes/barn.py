"""What the keeper of the lost-property barn wears."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=SEA, cuffs=BUTTER, trousers=PLUM, shoes=CORAL)
def patchwork_cardigan(shirt):
    upper, lower = shirt.level(0.36), shirt.level(0.68)
    yield shirt.cloth((above(upper) & right_of(FRONT) | below(lower) & left_of(FRONT), CORAL),
                      (below(upper) & above(lower) & left_of(FRONT), BUTTER), (below(lower) & right_of(FRONT), LILAC),
                      (columns(13, FRONT), CREAM))
    yield shirt.buttons(PLUM)
    yield shirt.collar(CREAM)
