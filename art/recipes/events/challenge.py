"""The square where the challenge's prizes are handed out."""
from recipes.backgrounds.arena import tent as pavilion
from recipes.city.props import VIOLET, YELLOW, bunting
from recipes.events.merge import *
from recipes.events.panorama import air


def onlooker(i, x):
    """Somebody behind the wall, who cheers, waves or holds a flag."""
    robe = (RED, BLUE, YELLOW, TEAL, VIOLET, CREAM)[(i * 5 + i // 3) % 6]
    z = -0.3 + 0.1 * math.sin(i * 2.3)
    figurine(x, -1.4 - 0.4 * (i % 2), z + 0.3 * (i % 2), 1.12, robe, hat=(None, None, THATCH, None, RED)[i % 5], turn=0, pose=('wave', ('rest', 'wave')[i % 3 == 0]))
    if i % 4 == 1:
        with place(x + 0.47, -1.2, z + 1.06):
            tube([(0, 0, 0, 0.022), (0, 0, 0.6, 0.018)], OAK, 6, 1)
            sheet(lambda u, v: (0.02 + u * 0.4, 0.03 * math.sin(u * 6), 0.58 - v * 0.27 * (1 - 0.5 * u)), (BLUE, RED, YELLOW)[i % 3], 8, 3, 0.014)


def square():
    for x, r, colour in ((-6.3, 1.15, '#c8323a'), (-3.2, 0.95, '#2f62b5'), (3.3, 1.0, '#18a394'), (6.2, 1.2, '#c8323a')):
        with place(x, -4.2, 0.25):
            pavilion((colour, '#fff3d6'), r, 1.0, 2.3)()
    for i in range(26):
        x = -7.2 + i * 0.575 + 0.12 * math.sin(i * 5)
        if abs(x) > 0.5:
            onlooker(i, x)
    stones(-9, -0.9, -1, 18, 0.4, 1.68, STONE.but('#d0bfa2'), 0.36, 0.72)
    box(-9, -0.95, 0.66, 18, 0.5, 0.1, STONE.but('#e2d4b8'), 0.03)
    for x, paint in ((-6.7, BLUE), (-4.35, RED), (-1.95, BLUE), (1.95, BLUE), (4.35, RED), (6.7, BLUE)):
        tube([(x, -0.35, 0, 0.05), (x, -0.35, 2.35, 0.04)], OAK, 10, 1)
        ball(x, -0.35, 2.42, 0.08, GOLD)
        with place(x, -0.33, 0, scale=1.7):
            banner(0, 1.3, 0.34, 0.62, paint)
    poles = (-9, -6.7, -4.35, -1.95, 1.95, 4.35, 6.7, 9)
    for a, b in zip(poles, poles[1:]):
        bunting((a, -0.35, 2.3), (b, -0.35, 2.3), RED, YELLOW, BLUE)
    box(-9, -0.5, -1, 18, 7, 1, Paint('#dcc094', 'stone', mottle=0.06), 0)
    for i in range(30):  # petals and paper scraps that the crowd has thrown
        box(random.uniform(-7, 7), random.uniform(0.9, 4.4), 0, 0.09, 0.09, 0.012, (RED, YELLOW, BLUE, ROSE)[i % 4], 0)
    plate([(a * 2.7, 0.45 + b * 1.05) for a, b in around(1, 48)], 0, 0.05, RED, 0.01)
    for x, height, paint in ((-1.32, 0.42, SILVER), (0, 0.66, GOLD), (1.32, 0.26, COPPER)):
        box(x - 0.64, 0, 0.04, 1.28, 0.9, height, CREAM, 0.04)
        box(x - 0.68, -0.04, height - 0.04, 1.36, 0.98, 0.11, RED, 0.02)
        fitted((goblet, paint), x, height + (0.72 if x else 0.85), 1.25 if x else 1.5, 0.5)


AIR = air(('#7cbcec', '#b8def4', '#f4ecd0'), '#fff4d8')
SQUARE = Stage(0, 10, size=(1440, 370), view=(-7.2, -0.98, 7.2, 2.72), samples=14, sun=(-0.5, 0.75, 0.6), soft=1)
sprite('events/challenge/square', SQUARE, args=(square,), finish=AIR, quality=82)(build)
sprite('events/challenge/podium', SQUARE.but(size=(1040, 642), view=(-2.3, -0.95, 4.1, 3)), args=(square,), finish=AIR, quality=82)(build)
icons('signs', 'events/challenge/', {'button': (upon, laurel, medal, 1.25, 0.05)}, THING)
