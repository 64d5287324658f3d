"""The stage of the spring play: a meadow with a path on which the guests wait."""
from .festivals import *

GRASS = Paint('#8ec84a', 'felt', rough=1, mottle=0.12, bump=0.3, tint=0)
STAGE = LONG.but(size=(1920, 1080), view=(-8, -0.7, 8, 8.3))


def spring_meadow():
    ridge(-14, 0, GRASS.but('#a8d0a0', glow=0.16), 6, 3.4, 3, 11)
    ridge(-9, -0.9, GRASS.but('#98cc68', glow=0.06), 8, 2.6, 2.6, 11)
    ground(GRASS, 0.9)
    chance = random.Random(5)
    for i, (x, y) in enumerate(((-7.4, -5), (-5.6, -6.4), (-3.9, -7.2), (4.2, -7), (5.9, -6), (7.5, -4.6), (-7.9, -1.6), (8, -1.4))):
        round_tree(x, y, 0.1, 3.3 + 0.3 * (i % 3), FOLIAGE.but(('#f6a8c4', '#f8c8d8', '#a8d860')[i % 3], tint=0.06), BARK, i)
    for i in range(34):
        x, y = chance.uniform(-8, 8), chance.uniform(-3, 2.4)
        with place(x, y, -0.2 + 0.1 * (y < 0)):
            if i % 3:
                bush(0, 0, 0, chance.uniform(0.12, 0.24), FOLIAGE.but('#7abf42'), (ROSE, IVORY, YOLK)[i % 3])
            else:
                with place(0, 0, 0.16, lean=chance.uniform(-24, 24), scale=chance.uniform(0.2, 0.34)):
                    egg(*(((ROSE, IVORY, AMBER), (SAPPHIRE, IVORY, IVORY), (AMBER, RUBY, IVORY), (JADE, IVORY, AMBER))[i // 3 % 4]))
    for x in (-6.4, 6.4):
        fence([(x - 1.2, -2.2), (x + 1.2, -2.2)], IVORY, 0.8, 0.4, 0)
    fitted(basket_of_eggs, -6.6, 0.7, 1.3, 0.2)
    fitted(basket_of_eggs, 6.8, 0.6, 1.1, 0.4)


YOLK = enamel('#ffd84a', 0.1)
sprite('events/theater_easter/backdrop', STAGE, args=(spring_meadow,), finish=air(('#6ab8f0', '#a8dcf8', '#fdf0d0', '#fdf0d0'), '#fffbe8', 0.1), quality=80)(build)
