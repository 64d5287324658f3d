"""The rooms in which the merge boards stand. Their middle is quiet, since the board covers it."""
from recipes.events.merge import *

ROOM = Stage(0, 4, size=(2560, 1440), view=(-8, -0.6, 8, 8.4), samples=14, sun=(-0.5, 0.75, 0.6), soft=0.9)


def shelf(x, z, width, goods, size=0.9):
    box(x - width / 2, -0.5, z - 0.14, width, 0.9, 0.14, PLANK.but('#9a6234'), 0.03)
    for i, model in enumerate(goods):
        fitted(model, x + (i + 0.5 - len(goods) / 2) * width / len(goods), z + size * 0.46, size, 0)


def dwarven_hall():
    rock_wall = STONE.but('#6d6478', tint=0.1)
    stones(-9, -2, -1, 18, 1, 10, rock_wall, 0.7, 1.3)
    for x in (-5, 5):
        slab([(x + a, b) for a, b in arch(4.6, 6.6)], 0.4, STONE.but('#8d8398'), 0.08, -1.1)
        slab([(x + a, b) for a, b in arch(3.7, 6.1)], 0.1, Paint('#2c2238'), 0.02, -0.72)
    for x in (-7.6, -2.35, 2.35, 7.6):
        lathe(x, -0.5, -1, [(0.75, 0), (0.75, 0.9), (0.5, 1.1), (0.46, 7.4), (0.8, 7.9), (0.85, 8.4)], STONE.but('#a094a8'), 8, 0.04)
        with place(x, 0.1, 4.6):
            lantern(0, 0.1, 0, 4.2)
    for x, paint in ((0, RUBY.but('#a82436')), (-5, SAPPHIRE.but('#2a4c94')), (5, SAPPHIRE.but('#2a4c94'))):
        with place(x, -0.5, 0, scale=3.4):
            banner(0, 2.2 if x else 2.35, 0.5, 0.9, RED if not x else BLUE, tail=0)
    shelf(-5, 1.9, 3.2, [gems, (keg), tankard])
    shelf(5, 1.9, 3.2, [helmet, (ingots, PALE_GOLD), anvil])
    box(-9, 0.4, -1, 18, 1.5, 0.9, PLANK.but('#7a4626'), 0.05)
    fitted((chest, OAK), -6.4, 0.55, 1.6, 1.2)
    fitted(coins, -5.1, 0.2, 0.9, 1.4)


sprite('events/dwarvengame/backdrop', ROOM, args=(dwarven_hall,), quality=80)(build)
