"""What the stages of the star night and of the lantern carnival show beside their chests."""
from ..icons.spire import open_chest
from .festivals import *


# The lanterns hang from their top.
def paper_lantern(paint):
    ribs = [(0.06, -0.86), (0.42, -0.74), (0.72, -0.42), (0.82, 0), (0.72, 0.42), (0.42, 0.74), (0.06, 0.86)]
    lathe(0, 0, 0, ribs, paint, 40, smooth=4)
    for i in range(12):
        a = i * math.tau / 12
        tube([(0.99 * r * math.cos(a), 0.99 * r * math.sin(a), z, 0.022) for r, z in ribs[1:-1]], paint.but(edge=0.8, glow=0), 6, 3)
    for z, s in ((0.78, 1), (-0.86, 1)):
        lathe(0, 0, z, [(0.36, 0), (0.38, 0.05), (0.3, 0.13)], GOLD, 24)
    tube([(0, 0, 0.9, 0.04), (0, 0, 1.2, 0.04)], GOLD)
    for i in range(7):
        x = (i - 3) * 0.05
        tube([(x * 0.4, 0, -0.86, 0.03), (x * 1.5, 0.03, -1.3, 0.03)], RUBY, 6)


def motley(u, v):
    return (RUBY, AMBER)[(u + v) % 2]


def jester():
    """A hare that lives by tumbling, in motley from its cap to its shoes."""
    fur, light = enamel('#f0d8b0'), enamel('#fff6e8', 0.05)
    for row in range(5):
        for side in (-1, 1):
            with place(side * 0.02):
                z = -0.72 + row * 0.15
                ball(side * 0.2, 0, z, 0.36 - 0.05 * abs(row - 1.5), motley(row, side > 0))
    ball(0, 0.06, 0.32, 0.46, fur)
    ball(0, 0.36, 0.2, 0.21, light, 0.8)
    ball(0, 0.56, 0.27, 0.07, ROSE)
    eyes(0.42, 0.42, 0.19, 0.09)
    for i in range(9):
        a = i * math.tau / 9
        with place(0.38 * math.cos(a), 0.1 + 0.34 * math.sin(a), -0.08):
            ball(0, 0, 0, 0.14, motley(i, 0) if i < 8 else IVORY, 0.6)
    for side, paint in ((-1, RUBY), (1, AMBER)):
        tube([(side * 0.12, 0, 0.62, 0.3), (side * 0.42, 0, 1.0, 0.2), (side * 0.78, 0.05, 0.98, 0.1), (side * 0.92, 0.08, 0.72, 0.04)], paint)
        ball(side * 0.93, 0.1, 0.66, 0.1, GOLD)
        tube([(side * 0.36, 0.1, -0.2, 0.12), (side * 0.68, 0.14, 0.02, 0.1), (side * 0.9, 0.16, 0.22, 0.09)], motley(0, side < 0))
        ball(side * 0.95, 0.18, 0.28, 0.13, fur)
        tube([(side * 0.2, 0.05, -0.86, 0.13), (side * 0.34, 0.12, -1.12, 0.12)], motley(0, side > 0))
        tube([(side * 0.32, 0.12, -1.18, 0.13), (side * 0.58, 0.3, -1.16, 0.1), (side * 0.7, 0.36, -1.0, 0.04)], motley(0, side < 0))
    tube([(0, 0, 0.7, 0.28), (0, -0.05, 1.15, 0.16), (0.06, -0.05, 1.45, 0.05)], SAPPHIRE)
    ball(0.07, -0.05, 1.52, 0.1, GOLD)


def prize_under(sign, treasure, face):
    fitted((disc, face), size=2.1, y=-1.2)
    fitted(treasure, 0, -0.36, 1.3)
    fitted(sign, 0, 0.44, 1, 0.9)


icons('things', 'events/carnival_xx/', {'jester': jester}, HERO.but(size=(192, 192)))
icons('things', 'events/carnival_xx/', {
    f'lantern_{i}': (paper_lantern, enamel(colour, 0.5)) for i, colour in enumerate(('#ff8a5a', '#ffc04a', '#ff6a98', '#5ad0c0'))
}, SMALL)

NIGHT, DUSK = enamel('#2c3f94'), enamel('#b8402c')
for folder, sign, face, looks in (
    ('events/theater_zodiac/', star, NIGHT, (('#4a6ac0', SILVER), ('#3f73b0', SILVER), ('#5a3a98', GOLD), ('#24408c', PALE_GOLD), ('#3a2c78', GOLD))),
    ('events/carnival_xx/', (paper_lantern, enamel('#ff8a5a', 0.5)), DUSK, (('#d8843a', COPPER), ('#b8502c', GOLD), ('#2a8a80', GOLD), ('#a82c48', PALE_GOLD), ('#8c2430', GOLD))),
):
    looks = [(enamel(colour), metal) for colour, metal in looks]
    chests(folder, *looks, sheet='chests')
    icons('chests', folder, {'tokens': (upon, (disc, face), sign, 1.3)}, FRONT.but(size=(160, 160), samples=20))
    icons('chests', folder, {'banner': (prize_under, sign, (open_chest, *looks[4]), face)}, FRONT.but(size=(192, 192), samples=20))
icons('chests', 'events/theater_zodiac/', {'sign': star}, FRONT.but(size=(160, 160), samples=20))
