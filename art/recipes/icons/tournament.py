"""The chests that a fellowship wins in a tournament: locked, within reach and opened, plain ones and those for the best."""
from .goods import chest, coin, coins
from .layout import *
from .objects import padlock

PLAIN, BONUS = (OAK, GOLD), (AMETHYST.but('#7a3cc4'), PALE_GOLD)
DULL = (OAK.but('#b39a78', tint=0.04), SILVER.but('#b8b4ac'))
DULL_BONUS = (AMETHYST.but('#8d7ca6', glow=0), SILVER.but('#b8b4ac'))


def opened(wood, metal):
    lid = [(x * 0.55, z * 0.48) for x, z in around(1, 11, -90, 180)]
    with standing():
        box(-0.8, -0.55, 0, 1.6, 1.1, 0.72, wood, 0.04)
        for x in (-0.84, 0.62):
            box(x, -0.58, 0, 0.22, 1.16, 0.75, metal, 0.03)
        box(-0.8, 0.5, 0.6, 1.6, 0.09, 0.14, metal)
        box(-0.18, 0.55, 0.36, 0.36, 0.1, 0.34, metal, 0.05)
        with place(0, -0.52, 0.78, tip=-62):
            with place(0, 0.5, 0, turn=90):
                slab(lid, 1.6, wood, 0.03, y=-0.8)
                for y in (-0.83, 0.61):
                    slab([(x * 1.08, z * 1.08) for x, z in lid], 0.22, metal, 0.03, y=y)
        shine = GOLD.but('#ffd24a', glow=0.35)
        for i, (x, y) in enumerate(((-0.5, 0.1), (-0.15, 0.25), (0.25, 0.15), (0.52, 0.22), (-0.3, -0.15), (0.1, -0.1), (0.45, -0.15))):
            with place(x, y, 0.72 + 0.05 * (i % 3), tip=18 * (i % 3 - 1), lean=14 * (i % 4 - 1)):
                coin(0, 0, 0, 0.24, 0.08, shine)


def locked(wood, metal):
    fitted((chest, wood, metal), 0, 0.06, 1.95)
    fitted(padlock, 0.58, -0.56, 0.84, 1.3)


def treasure():
    fitted((opened, *BONUS), -0.62, 0.3, 1.35, -0.8)
    fitted((opened, *PLAIN), 0.62, 0.22, 1.3, -0.5)
    fitted((opened, *PLAIN), 0, -0.22, 1.45, 0.5)
    fitted(coins, -0.86, -0.6, 0.6, 1)
    fitted(coins, 0.9, -0.62, 0.55, 1)


icons(
    'chests',
    'ui/tournament/chest_',
    {
        'active': (chest, *PLAIN),
        'done': (opened, *PLAIN),
        'locked': (locked, *DULL),
        'active_bonus': (chest, *BONUS),
        'done_bonus': (opened, *BONUS),
        'locked_bonus': (locked, *DULL_BONUS),
        'treasure': treasure,
    },
    FRONT.but(size=(176, 176)),
)


def table():
    """The chests stand on it, before the crowd. It goes on beyond both edges of the picture."""
    box(-8, -0.58, -0.1, 16, 1.3, 0.08, DARKWOOD, 0)
    for i in range(3):
        for x in range(-12, 8, 4):
            box(x + i % 2, -0.6 + i * 0.45, -0.1, 3.99, 0.445, 0.1, OAK.but('#c98a4c'), 0.02)
    sheet(lambda u, v: (u * 16 - 8, 0.7 + 0.035 * math.sin(u * 150) * v, -0.09 - 1.2 * v), RUBY.but('#b02a38', rough=0.8, glow=0), 420, 4, 0.02)
    for i in range(20):

        def swag(u, v):
            x = (i + u) * 0.8 - 8
            return x, 0.75 + 0.03 * math.sin(math.pi * u), -0.08 - (0.1 + 0.2 * math.sin(math.pi * u)) * v

        sheet(swag, CREAM, 12, 3, 0.02)
        tube([(*swag(u, 1), 0.022) for u in np.linspace(0, 1, 9)], GOLD, 8, 1)


sprite('ui/tournament/table', FRONT.but(elevation=22, size=(1440, 160), view=(-7.2, -1.1, 7.2, 0.5), outline=0, samples=20), quality=84)(table)
