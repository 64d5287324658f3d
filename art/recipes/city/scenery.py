"""What grows and lies around the city. Each stands in the middle of one cell."""
from .props import *


def broadleaf(size, leaves, bark, fruit=None):
    living_wood(0, 0, 0, 0.62 * size, 0.045 * size, bark=bark)
    heads = [(x, y, random.uniform(0.72, 0.86), random.uniform(0.22, 0.28)) for x, y in around(5, 0.25, random.random())]
    for x, y, z, r in heads + [(0.08, -0.05, 1.1, 0.27), (-0.1, 0.08, 1.04, 0.24)]:
        tuft(x * size, y * size, z * size, r * size, leaves, 0.115)
        for dx, dy in around(3, r * 0.85, z * 20) if fruit else ():
            ball((x + dx) * size, (y + dy) * size, (z + r * 0.55) * size, 0.045, fruit, seg=10)


def poplar(leaves):
    rod((0, 0, 0), (0, 0, 0.6), 0.055, SILVERBARK)
    tuft(0, 0, 0.85, 0.3, leaves, 0.11, 1.6)
    tuft(0.02, 0, 1.3, 0.2, leaves, 0.1, 1.7)


def fir(size, paint, tiers):
    fir_tree(0, 0, 0, size, paint, tiers=tiers)


def shrubs(paint, flowers):
    for x, y, r in ((-0.05, -0.08, 0.22), (0.2, 0.05, 0.15), (-0.12, 0.2, 0.14)):
        bush(x, y, 0, r, paint, flowers)


def boulders(size):
    for x, y, r in ((-0.08, -0.05, 0.3), (0.24, 0.04, 0.18), (0, 0.28, 0.13)):
        rock(x * size, y * size, 0, r * size, CRAG.but('#b5a996'))
    bush(0.22 * size, -0.22 * size, 0, 0.11)


def blooms(*colours):
    for i in range(11):
        x, y, h = 0.1 * math.sqrt(i) * math.cos(i * 2.4), 0.1 * math.sqrt(i) * math.sin(i * 2.4), random.uniform(0.08, 0.15)
        lathe(x, y, 0, [(0.04, 0), (0.01, h)], FOLIAGE, 6)
        for dx, dy in around(5, 0.028):
            ball(x + dx, y + dy, h, 0.021, colours[i % len(colours)], 0.6, 6)
        ball(x, y, h + 0.01, 0.016, GOLDLEAF, seg=6)


def toadstools():
    for x, y, size in ((-0.05, -0.05, 1.4), (0.18, 0.02, 0.9), (-0.02, 0.2, 0.7)):
        mushroom(x, y, size)


def stump():
    lathe(-0.15, 0.1, 0, [(0.2, 0), (0.14, 0.06), (0.13, 0.18)], BARK, 12)
    lathe(-0.15, 0.1, 0.18, [(0.11, 0), (0.11, 0.006)], PALEWOOD, 12)
    log((-0.1, -0.2, 0.09), (0.4, -0.05, 0.09), 0.09)
    mushroom(0.12, 0.2, 0.6)


def centred(build, *args):
    with place(0.5, 0.5):
        build(*args)


SCENERY = dict(
    tree_oak_0=(broadleaf, 1.35, FOLIAGE, BARK),
    tree_oak_1=(broadleaf, 1.1, FOLIAGE.but('#74ab38'), BARK),
    tree_oak_2=(broadleaf, 1.55, FOLIAGE.but('#4c9238'), BARK),
    tree_apple=(broadleaf, 1.1, FOLIAGE.but('#7fae38'), BARK, RED),
    tree_blossom=(broadleaf, 1.15, BLOSSOM, BARK),
    tree_gold=(broadleaf, 1.3, AUTUMN, SILVERBARK),
    tree_poplar=(poplar, FOLIAGE.but('#8fb83e')),
    tree_fir_0=(fir, 1.2, PINE, 4),
    tree_fir_1=(fir, 1.3, PINE.but('#2b7548'), 5),
    tree_fir_2=(fir, 0.95, PINE.but('#3f9055'), 3),
    bush_0=(shrubs, FOLIAGE, None),
    bush_1=(shrubs, FOLIAGE, RED),
    bush_2=(shrubs, JADE, CREAM),
    rock_0=(boulders, 0.8),
    rock_1=(boulders, 1.1),
    rock_2=(boulders, 1.45),
    flowers_0=(blooms, CREAM, YELLOW),
    flowers_1=(blooms, ROSE, VIOLET),
    mushrooms=(toadstools,),
    stump=(stump,),
)
for name, recipe in SCENERY.items():
    sprite(f'city/scenery/{name}', args=recipe, cells=(1, 1), sheet='sheet', quality=90)(centred)


def kerb(along_x):
    """A ragged verge along one side of a cell, where the mown lawn meets the wild grass."""
    for i in range(13):
        along, across = random.uniform(0, 1), random.gauss(0, 0.07)
        x, y = (along, across) if along_x else (across, along)
        if i == 0 and random.random() < 0.5:
            rock(x, y, 0, random.uniform(0.06, 0.11), CRAG.but('#b5a996'))
        elif i == 1 and random.random() < 0.6:
            bush(x, y, 0, random.uniform(0.07, 0.12), flowers=random.choice((None, CREAM, YELLOW)))
        else:
            for dx, dy in around(4, 0.045, i):
                blade = GRASS.but(random.choice(('#8fae58', '#7d9f4e', '#9cb45c')))
                tube([(x + dx * 0.3, y + dy * 0.3, 0, 0.018), (x + dx, y + dy, random.uniform(0.07, 0.14), 0.003)], blade, 4, 1)


for i in range(4):
    for axis in 'xy':
        sprite(f'city/scenery/kerb_{axis}_{i}', args=(axis == 'x',), cells=(1, 1), sheet='extras', quality=90)(kerb)
