"""Specks that particle effects are made of. Their pivot is their middle, and the effect gives most of them their colour."""

from kit import *


@drawing
def speck_puff():
    yield solid(rounded(union(circle(0, -10, 24), circle(-20, 6, 20), circle(20, 5, 21), circle(1, 14, 19)), 3), TINTABLE)


@drawing
def speck_dot():
    yield flat(circle(0, 0, 9), TINTABLE)


@drawing
def speck_sparkle():
    hollows = dots(29, (-30, -30), (30, -30), (-30, 30), (30, 30))
    yield flat(scaled(rounded(circle(0, 0, 27) - hollows, 1.6), 0.9, 1.15), TINTABLE)


@drawing
def speck_heart():
    yield solid(heart(0, 0, 22), TINTABLE, rim=(-2, -5))


@drawing
def speck_note():
    flag = taper(8, 5, (5, -24), (15, -18), (20, -7))
    yield solid(rounded(union(ellipse(-5, 16, 13, 10, -20), line(6, (4.5, 14), (4.5, -25)), flag), 1.5), TINTABLE, rim=(-1, -4))


@drawing
def speck_notes():
    heads = union(ellipse(-19, 19, 11, 8.5, -20), ellipse(11, 13, 11, 8.5, -20))
    stems = union(line(6, (-11.5, 17), (-11.5, -18)), line(6, (18.5, 11), (18.5, -24)))
    yield solid(rounded(union(heads, stems, line(9, (-10, -17), (17, -23))), 1.5), TINTABLE, rim=(-1, -3))


@drawing
def speck_bubble():
    ball = circle(0, 0, 20)
    yield flat(ball, GLASS, 0.8)
    yield flat(ball - moved(ball, -2, -5), SKY, 0.7)
    yield flat(line(4.5, (-13, -3), (-10, -10), (-3, -13)), CHINA)


@drawing
def speck_crumb():
    yield solid(polygon((-10, -4), (-1, -11), (10, -5), (8, 8), (-6, 9), radius=3), TINTABLE, rim=(-1, -3))
