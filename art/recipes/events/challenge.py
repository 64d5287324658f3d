"""The square where the challenge's prizes are handed out."""
from recipes.events.merge import *


def square():
    wall(-9, -2, -1, 18, 1, 8, PLASTER.but('#bfe0ee', mottle=0.03))
    for x, r, paint in ((-6.5, 2.6, '#a8cc9a'), (-1.8, 2.2, '#9cc58e'), (2.6, 2.8, '#a8cc9a'), (7, 2.3, '#9cc58e')):
        slab([(x + a, max(1, b * 0.55 + 1.1)) for a, b in around(r, 24, -90, 180)], 0.08, PLASTER.but(paint), 0.02, -0.97)
    stones(-9, -0.9, -1, 18, 0.5, 2.4, STONE.but('#d0bfa2'), 0.42, 0.8)
    for x, paint in ((-6.4, BLUE), (-3.6, RED), (3.6, RED), (6.4, BLUE)):
        with place(x, -0.2, 0, scale=2.2):
            banner(0, 1.42, 0.5, 0.72, paint)
    box(-9, -0.3, -1, 18, 3, 0.7, Paint('#d8b98a', 'stone'), 0.04)
    for x, height, paint in ((-1.5, 0.7, SILVER), (0, 1.15, GOLD), (1.5, 0.45, COPPER)):
        box(x - 0.74, 0, -0.3, 1.48, 1.3, height, CREAM, 0.05)
        box(x - 0.78, -0.04, height - 0.38, 1.56, 1.38, 0.12, RED, 0.02)
        fitted((goblet, paint), x, height + 0.42 if x else height + 0.55, 1.2 if x else 1.5, 0.7)
    for x, model, size in ((-4.9, toolbox, 1.3), (-6.6, bread, 1.1), (4.9, (orb, AMETHYST), 1.1), (6.5, open_book, 1.2), (-3.3, medal, 1.0), (3.3, medal, 1.0)):
        fitted(model, x, -0.3 + size * 0.42, size, 1)


SQUARE = Stage(0, 4, size=(1440, 370), view=(-7.2, -0.95, 7.2, 2.75), samples=14, sun=(-0.5, 0.75, 0.6), soft=1)
sprite('events/challenge/square', SQUARE, args=(square,), quality=82)(build)
sprite('events/challenge/podium', SQUARE.but(size=(1040, 642), view=(-1.9, -0.95, 4.5, 3)), args=(square,), quality=82)(build)
icons('signs', 'events/challenge/', {'button': (upon, laurel, medal, 1.25, 0.05)}, THING)
