"""Bins, and the popper that bursts."""

from kit import *

from ._joinery import OPENING_FRAMES, lifting_lid


@drawing
def waste_basket():
    yield flat(ellipse(0, -88, 45, 11), shade(SEA, 2))
    yield solid(rounded(dots(13, (-18, -94), (-6, -99), (-12, -86)), 2), CREAM)
    yield waste_basket_front()


@drawing
def waste_basket_front():
    mesh = union(*(line(4, (x, -80), (x + side * 40, 0)) for x in range(-84, 85, 24) for side in (-1, 1)))
    yield solid(tub(44, 33, -84, radius=9), SEA, (mesh, light(SEA, 0.3)))
    yield solid(line(11, (-44, -86), (0, -80), (44, -86)) | slab(35, -11, 0, 5), shade(SEA, 0.4), rim=(-1, -3))


@drawing
def wheelie_bin():
    yield flat(slab(54, -164, -80, 6), shade(PINE, 2))
    yield wheelie_bin_front()


@drawing
def wheelie_bin_front():
    yield solid(pair(pillow(40, -40, 60, 0, 9)), SLATE)
    yield solid(tub(59, 46, -154, -8, 11), PINE)
    yield solid(slab(63, -157, -139, 7), shade(PINE, 0.4), rim=(-2, -4))
    yield shine(PINE, (-41, -122), (-37, -84), width=7)
    yield flat(circle(0, -78, 27), CREAM)
    yield flat(leaf((-12, -66), (14, -93), 23), LEAF)
    yield flat(line(3.2, (-14, -63), (4, -82)), PINE)


@drawing(frames=OPENING_FRAMES)
def wheelie_bin_lid(frame):
    return lifting_lid(67, -157, 70, BUTTER, frame, 20)


@drawing
def party_popper():
    cone = polygon((-21, -52), (21, -52), (0, 6), radius=5)
    stripes = turned(rows(8, -42, -25, -9), -22, about=(0, -25))
    streamers = [flat(line(4.5, (-8, -52), (-15, -63), (-9, -70), (-16, -78)), SEA),
                 flat(line(4.5, (8, -52), (15, -61), (12, -70), (20, -75)), CORAL), flat(star(1, -72, 7), BUTTER)]
    yield grounded(turned([streamers, solid(cone, PLUM, (stripes, BUTTER)), solid(ellipse(0, -52, 23, 8), PINK)], 24))
