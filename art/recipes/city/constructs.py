"""The constructs' gate and works: brass, blue light and cogwheels."""
from . import humans
from .props import *

BRONZE = BRASS.but('#d89a3f', metal=0.3, rough=0.35, glow=0.06)
RIVETED = STEEL.but('#7f93a8', metal=0.3, rough=0.4, glow=0.05)
SPARK = glass('#57c8ff', 0.9)
VEIL = [glass(shade, 0.35) for shade in ('#1d4f9e', '#2a6cc0', '#3f8fdc', '#7cc4f2')]
DECK = FLAGSTONE.but('#b3a791')
ROOFING = COPPER.but('#4fa08c', metal=0.1, rough=0.5)


def construct(x, y, paint=BRONZE, turn=-45, size=1.0, z=FLOOR):
    """One of them, a head taller than a person, with a single eye."""
    with at(x, y, turn, size, z):
        for s in (-1, 1):
            tube([(s * 0.08, 0, 0.02, 0.035), (s * 0.07, 0, 0.2, 0.03)], RIVETED, 8, 1)
            box(s * 0.08 - 0.05, -0.05, 0, 0.1, 0.14, 0.05, paint, 0.015)
            ball(s * 0.19, 0, 0.42, 0.06, RIVETED, seg=10)
            tube([(s * 0.2, 0, 0.41, 0.03), (s * 0.25, 0.06, 0.28, 0.03), (s * 0.22, 0.14, 0.22, 0.04)], paint, 8, 2)
        lathe(0, 0, 0.18, [(0.1, 0), (0.17, 0.1), (0.17, 0.24), (0.09, 0.31)], paint, 14, 0.01)
        with place(0, 0.17, 0.33):
            cog(0.07, GILT, 6)
        box(-0.1, -0.09, 0.5, 0.2, 0.18, 0.15, RIVETED, 0.03)
        ball(0, 0.09, 0.575, 0.05, SPARK, seg=12)
        rod((0, 0, 0.64), (0, 0, 0.73), 0.012, GILT)
        ball(0, 0, 0.74, 0.025, SPARK, seg=8)


def pipe(points, radius=0.055):
    tube(points, BRONZE, 12, 4, radius)
    for x, y, z in (points[0], points[-1]):
        lathe(x, y, z - 0.03, [(radius * 1.5, 0), (radius * 1.5, 0.06)], RIVETED, 12)


def dial(r):
    """Upright, facing +y."""
    with place(tip=90):
        lathe(0, 0, -0.05, [(r, 0), (r, 0.06), (r * 0.86, 0.06), (r * 0.86, 0.03), (0, 0.03)], CREAM, 24, 0.005)
        ring(r, 0.03, GILT)
    rod((0, 0.02, 0), (r * 0.3, 0.02, r * 0.6), 0.014, RED)


@building('B_Gr9_Portal', (4, 4))
def gate(tier):
    """A great wheel stands upright; whoever steps through it arrives in parts, and is put together."""
    humans.ground(4, 4)
    radius = 1.12 + 0.1 * tier
    with at(1.75, 1.75, -45):
        lathe(0, 0, 0, [(1.62, 0), (1.62, 0.09), (1.42, 0.09), (1.42, 0.18)], DECK, 8, 0.015)
        for s in (-1, 1):
            box(s * 1.1 - 0.24, -0.27, 0.18, 0.48, 0.54, 0.7, BRICK, 0.03, -0.04)
            box(s * 1.1 - 0.28, -0.31, 0.84, 0.56, 0.62, 0.1, RIVETED, 0.02)
        with place(z=0.3 + radius):
            with place(tip=90):
                ring(radius, 0.13, BRONZE)
                ring(radius - 0.15, 0.035, GILT)
                for i, paint in enumerate(VEIL):
                    r = (radius - 0.14) * (1 - 0.25 * i)
                    lathe(0, 0, -0.02, [(r, 0), (r, 0.02 + 0.01 * i)], paint, 40)
                sparkles(0, 0, 0.05, radius * 0.7, 14, SPARK)
                effect('motes', 0, 0.3, 0.1)
            for i in range(12):
                with place(lean=i * 30), place(z=radius + 0.13):
                    box(-0.12, -0.1, 0, 0.24, 0.2, 0.17, BRONZE if i % 2 else RIVETED, 0.02)
            for i, (x, z) in enumerate(around(6, radius, math.pi / 6)):
                ball(x, 0.13, z, 0.06, SPARK, seg=12)
        for s, r in ((-1, 0.34), (1, 0.26)):
            with place(s * 1.15, 0.36, 0.62):
                with turning(10, lean=72 * s):
                    cog(r + 0.03 * tier, GILT if s < 0 else RIVETED, 10)
        if tier > 1:
            for s in (-1, 1):
                pipe([(s * 1.3, -0.1, 0.9), (s * 1.55, -0.1, 1.5), (s * 1.3, -0.1, 2.0 + 0.2 * tier)])
                smoke(s * 1.3, -0.1, 2.1 + 0.2 * tier)
        if tier == 3:
            with place(0, 0.1, 0.6 + 2 * radius):
                dial(0.3)
            for s in (-1, 1):
                with place(s * 1.72, -0.25, 0):
                    tower(0, 0, 0, 0.26, 1.5, BRICK, 0.14, 0.2, crown=False)
                    lathe(0, 0, 1.5, [(0.34, 0), (0.34, 0.08), (0.28, 0.08), (0.25, 0.25), (0.1, 0.42), (0, 0.45)], ROOFING, 18, 0.01, 2)
                    ball(0, 0, 2.0, 0.08, SPARK, seg=12)
    if tier > 1:
        for x, y in ((0.4, 3.55), (3.55, 0.4)):
            with at(x, y):
                pedestal(0.17, 0.3, DECK)
                shard(0.55 + 0.12 * tier, SPARK)
    construct(2.55, 3.3)
    if tier > 1:
        construct(3.4, 2.5, COPPER, -80)
    if tier == 3:
        construct(1.5, 3.55, RIVETED, -20)
    with at(3.45, 3.4):
        crate(-0.15, -0.15, 0, 0.28)


@building('B_Gr9_Production1', (3, 3))
def works(tier):
    """They make their own spare parts, and now and then a cousin."""
    humans.ground(3, 3, SAND.but('#b5a084'))
    h = 0.75 + 0.2 * tier
    box(0.3, 0.3, FLOOR, 1.5, 1.7, 0.14, DECK)
    wall(0.36, 0.36, FLOOR + 0.14, 1.38, 1.58, h, BRICK, RIVETED, bays=(3, 3), braces=False)
    with place(1.05, 1.15, FLOOR + 0.14 + h):
        half, length = 0.78, 1.74
        with place(0, -length / 2, 0):
            sheet(lambda u, v: (half * math.cos(math.pi * u), length * v, 0.62 * math.sin(math.pi * u)), ROOFING, 16, 6, 0.05)
        for v in (0, 0.5, 1):
            tube([(half * 1.02 * math.cos(a), length * (v - 0.5), 0.64 * math.sin(a)) for a in (math.pi * i / 12 for i in range(13))], GILT, 8, 1, 0.035)
        slab([(0.74 * math.cos(math.pi * i / 14), 0.58 * math.sin(math.pi * i / 14)) for i in range(15)], 0.04, BRICK, 0, y=length / 2 - 0.08)
        with place(0, length / 2 + 0.02, 0.26):
            dial(0.2)
    with place(1.05, 1.98, FLOOR + 0.14):
        door(0, 0, 0.5, 0.66, RIVETED, BRONZE)
    with place(1.78, 1.15, FLOOR + 0.62, turn=-90):
        with turning(lean=60):
            cog(0.36 + 0.04 * tier, GILT, 12)
        with place(0.5 + 0.03 * tier, 0, 0.26), turning(lean=-90):
            cog(0.2, COPPER)
    for i in range(tier):
        x, y, top = 0.5, 0.6 + 0.48 * i, 1.75 + 0.3 * tier - 0.18 * i
        lathe(x, y, FLOOR, [(0.13, 0), (0.1, top), (0.15, top), (0.15, top + 0.08)], BRONZE if i % 2 else BRICK, 14, 0.01)
        smoke(x, y, top + FLOOR + 0.12)
    with at(2.45, 0.75):
        lathe(0, 0, 0, [(0.34, 0), (0.34, 0.1), (0.28, 0.1), (0.28, 0.55 + 0.15 * tier), (0, 0.8 + 0.15 * tier)], BRONZE, 20, 0.012)
        for z in (0.2, 0.45):
            ring(0.285, 0.02, RIVETED, z)
        effect('steam', 0, 0, 0.8 + 0.15 * tier)
    pipe([(2.2, 0.75, 0.5), (2.0, 0.75, 0.62), (1.8, 0.75, 0.62)], 0.045)
    box(1.2, 2.42, FLOOR, 1.45, 0.28, 0.16, RIVETED, 0.015)
    for i in range(2 + tier):
        with at(1.34 + 0.27 * i, 2.57, 0, z=FLOOR + 0.26):
            cog(0.1, (GILT, COPPER, BLADE)[i % 3])
    construct(2.35, 1.9, size=0.9)
    if tier > 1:
        construct(0.6, 2.65, COPPER, -10, 0.9)
        with at(2.75, 1.35):
            shard(0.5, SPARK)
    if tier == 3:
        with at(2.7, 2.2):
            lamp_post(0, 0, 0, 0.9, SPARK, BRONZE)
