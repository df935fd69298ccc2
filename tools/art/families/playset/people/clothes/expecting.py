"""For somebody who expects a baby."""

from kit import *

from .._outfit import *
from .._tailor import outfit


@outfit(top=LILAC, sleeve_length=SHORT, cuffs=CREAM, trousers=DENIM, shoes=BUTTER)
def maternity_top(shirt):
    radius = (shirt.body.hip - shirt.body.neck) * 0.32
    x, y = FRONT + radius * 0.42, shirt.hem - radius * 0.92
    yield shirt.cloth()
    yield shirt.collar(CREAM)
    yield solid(circle(x, y, radius), light(LILAC, 0.15), rim=(-4, -7))
    yield flat(heart(x + 4, y - 2, radius * 0.36), CREAM)
