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


def pond():
    shore = [
        V((1.5, 1.5)) + V(p) * (1.15 + 0.14 * math.sin(i * 0.55) + 0.1 * math.sin(i * 0.82)) for i, p in enumerate(around(34, 1))
    ]
    for x, y, r in ((1.5, 1.5, 0.98), *((1.5 + (p.x - 1.5) * 0.62, 1.5 + (p.y - 1.5) * 0.62, 0.47) for p in shore)):
        lathe(x, y, 0, [(r, 0), (r, 0.02 + random.random() * 0.001)], WATER, 24)
    for p in shore:
        rock(*p, 0, random.uniform(0.11, 0.19), CRAG.but('#b5a996'))
    for x, y, r in ((1.2, 1.9, 0.14), (1.5, 2.1, 0.1), (2.0, 1.2, 0.13), (1.0, 1.2, 0.1)):
        lathe(x, y, 0.02, [(r, 0), (r, 0.012)], FOLIAGE, 12)
        ball(x, y, 0.05, r * 0.38, ROSE, 0.7, 8)
    for i in range(9):
        x, y, h = 1.55 + 0.09 * i + random.uniform(-0.06, 0.06), random.uniform(0.55, 0.8), random.uniform(0.3, 0.5)
        lathe(x, y, 0, [(0.02, 0), (0.01, h)], FOLIAGE, 6)
        ball(x, y, h, 0.03, BARK, 2.2, 8)
    bush(0.45, 0.8, 0, 0.22, flowers=YELLOW)


def kerb(along_x):
    """Field stones along one side of a cell, to edge the lawn."""
    for i in range(5):
        along, across = 0.1 + i * 0.2 + random.uniform(-0.02, 0.02), random.uniform(-0.015, 0.015)
        x, y = (along, across) if along_x else (across, along)
        ball(x, y, 0.01, random.uniform(0.06, 0.095), CRAG.but(random.choice(('#cdbf9f', '#bdb094', '#d8cbab'))), 0.6, 8)


sprite('city/scenery/pond', cells=(3, 3), sheet='extras', quality=90)(pond)
for i in range(3):
    for axis in 'xy':
        sprite(f'city/scenery/kerb_{axis}_{i}', args=(axis == 'x',), cells=(1, 1), sheet='extras', quality=90)(kerb)
