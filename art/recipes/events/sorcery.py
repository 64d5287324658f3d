"""The enchanted forest through which the sorcerers fly."""
from recipes.city import props
from recipes.city.casement import casement

from .panorama import *

MOSS = Paint('#4d8a5c', 'felt', rough=1, mottle=0.14, bump=0.3, tint=0)
LEAVES = [FOLIAGE.but(c) for c in ('#7a58c0', '#4a78c8', '#b060b8', '#3f9a9a')]
GLEAM = enamel('#a5f0d4', 1.6)


def toadstool(size, cap):
    lathe(0, 0, -0.1, [(0.2 * size, 0), (0.13 * size, 0.5 * size), (0.12 * size, 1.05 * size)], IVORY, 16, smooth=3)
    lathe(0, 0, 0.85 * size, [(0.1 * size, 0.12 * size), (0.62 * size, 0), (0.58 * size, 0.2 * size), (0.3 * size, 0.46 * size), (0, 0.52 * size)], cap, 22, smooth=3)
    for i in range(9):
        a, r = i * 2.4, 0.14 + 0.045 * i
        ball(r * size * math.cos(a), r * size * math.sin(a), (1.36 - r * 0.5) * size, 0.06 * size, IVORY, seg=8)


def crooked_tower(height, roof):
    with place(lean=5):
        tower(0, 0, 0, 0.62, height, STONE.but('#8f88a8'), 0.28, 0.4, 0.04, crown=False)
        cone_roof(0, 0, height, 0.86, 1.7, roof)
        for i in range(3):
            with place(0.05, 0.6, 0.6 + i * height / 3.2, scale=1.7):
                casement(0.26, 0.36, '#fff0a8', '#f0912c', TIMBER, STONE.but('#a9a2c0'))


def glowing_path():
    ridge(-10, -0.7, Paint('#5d5a9c', rough=1, glow=0.22, tint=0.02), 4, 3.2, 2.2)
    ground(MOSS)
    chance = random.Random(11)
    for i in range(17):
        round_tree(-14 + i * 1.75 + chance.uniform(-0.4, 0.4), chance.uniform(-7.5, -5), 0, chance.uniform(3, 4.4), LEAVES[i * 3 % 4].but(tint=0.04), BARK.but('#5a4668'), i)
    for x, h, roof in ((-9.4, 3.4, AMETHYST), (0.8, 4.2, SLATE), (9.7, 3.1, AMETHYST)):
        with place(x, -3.8, -0.25):
            crooked_tower(h, SLATE.but('#6a48a8') if roof is AMETHYST else roof)
    for i in range(15):
        x = -13 + i * 1.85 + chance.uniform(-0.4, 0.4)
        with place(x, chance.uniform(-3, -1), 0.05, turn=chance.uniform(-20, 20)):
            (
                lambda: toadstool(chance.uniform(0.9, 1.6), (RUBY, AMETHYST, SAPPHIRE)[i % 3]),
                lambda: props.crystals(1.3, enamel(('#8ff0e0', '#d090ff')[i % 2], 0.5)),
                lambda: lamp_post(0, 0, 0, 1.9, GLEAM),
            )[i % 3]()
    for i in range(30):
        x, y = chance.uniform(-13, 13), chance.uniform(0.2, 2.4)
        with place(x, y, -0.25):
            if i % 3:
                bush(0, 0, 0, chance.uniform(0.2, 0.34), LEAVES[i % 4].but('#4f9a6a'), (ROSE, IVORY)[i % 2] if i % 2 else None)
            else:
                mushroom(0, 0, 2.2, (RED, BLUE)[i % 2])
    fitted(cauldron, -4.6, 0.55, 1.1, 0.2)
    for i, (x, z) in enumerate(((-11.6, 6.7), (-6.1, 7.1), (4.6, 6.8), (12, 6.6))):
        fitted((book, (SAPPHIRE, RUBY, JADE)[i % 3]), x, z, 0.5, -1, (12, -16, 20, -8)[i])


sprite(
    'events/scroll_sorcerers/panorama',
    LONG,
    args=(glowing_path,),
    finish=air(('#3a2f78', '#6a4fa8', '#c080b0', '#e8a890'), '#ffd8c8', 0.12),
    quality=80,
)(build)
