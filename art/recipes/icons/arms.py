"""Weapons and tools, upright, held at the origin. People carry the same ones."""
from .layout import *


def haft(low, high, r=0.07, paint=BARK):
    stroke([(0, low), (0, high)], r, paint, steps=1)


def blade(half, paint=SILVER):
    """A ridged blade from its right edge [(x, z), ...]."""
    for side in (-1, 1):
        for (x0, z0), (x1, z1) in zip(half, half[1:]):
            add(
                [(0, 0.07, z0), (side * x0, 0, z0), (0, -0.07, z0), (0, 0.07, z1), (side * x1, 0, z1), (0, -0.07, z1)],
                [(0, 1, 4, 3), (1, 2, 5, 4), (0, 2, 5, 3), (0, 1, 2), (3, 4, 5)],
                paint.but(tint=0),
            )


def sword(grip=RUBY):
    blade([(0.16, 0.25), (0.19, 1.45), (0.001, 1.8)])
    stroke([(-0.42, 0.33), (0, 0.24), (0.42, 0.33)], 0.085, GOLD)
    haft(-0.22, 0.2, 0.08, grip)
    ball(0, 0, -0.3, 0.13, GOLD)


def hammer():
    with place(turn=14):
        haft(-0.45, 1.2, 0.1)
        haft(-0.45, -0.05, 0.125, RED)
        box(-0.55, -0.23, 0.85, 1.1, 0.46, 0.5, SILVER, 0.08)
        box(-0.15, -0.26, 0.82, 0.3, 0.52, 0.56, GOLD, 0.03)


def axe(both=False):
    haft(-0.5, 1.5, 0.08)
    for side in (1, -1) if both else (1,):
        edge = [(0.05, 1.3), (0.3, 1.34)] + smooth([(0.58, 1.6), (0.78, 1.12), (0.58, 0.64)]) + [(0.3, 0.92), (0.05, 0.96)]
        slab([(side * x, z) for x, z in edge], 0.12, SILVER, 0.05, y=-0.06)
    box(-0.12, -0.11, 0.92, 0.24, 0.22, 0.42, GOLD, 0.03)


def spear():
    haft(-0.9, 1.3, 0.06)
    blade([(0.05, 1.25), (0.24, 1.5), (0.001, 2.1)])
    ball(0, 0, 1.24, 0.12, GOLD)


def mace():
    haft(-0.4, 1, 0.08)
    ball(0, 0, 1.1, 0.34, SILVER)
    for angle in range(-120, 121, 60):
        with place(0, 0.05, 1.1, lean=angle):
            lathe(0, 0, 0.28, [(0.12, 0), (0, 0.26)], GOLD, 10)


def bow(wood=BARK):
    limb = [(-0.3, 1.12, 0.04), (-0.33, 0.95, 0.055), (-0.05, 0.55, 0.08), (0, 0, 0.09)]
    tube([(x, 0, z, r) for x, z, r in limb + [(x, -z, r) for x, z, r in limb[-2::-1]]], wood)
    stroke([(-0.35, 0.95), (-0.35, -0.95)], 0.022, IVORY)
    haft(-0.16, 0.16, 0.11, GOLD)


def drawn_bow():
    bow()
    with place(0, 0.13, 0, lean=90):
        haft(-0.7, 0.6, 0.04, OAK)
        blade([(0.17, 0.5), (0.001, 0.92)])
        slab(mirrored([(0, -0.35), (0.17, -0.55), (0.17, -0.85), (0, -0.7)]), 0.05, RUBY)


def staff(stone=SAPPHIRE, wood=BARK):
    haft(-0.9, 1.05, 0.065, wood)
    stroke([(x, 1.38 + z) for x, z in around(0.34, 9, 50, 270)], 0.065, GOLD)
    ball(0, 0, 1.38, 0.23, stone.but(glow=0.45))


def wand():
    haft(-0.5, 0.8, 0.07, AMETHYST)
    with place(0, 0.05, 1, scale=0.55):
        faceted(spiked(5, 1, 0.52), 0.36, GOLD)


def shovel():
    haft(-0.5, 1)
    stroke([(-0.22, -0.55), (0.22, -0.55)], 0.08, BARK)
    slab(mirrored([(0.38, 0.8)] + smooth([(0.4, 1.2), (0.27, 1.52), (0, 1.72)])), 0.1, SILVER, 0.04)


def pickaxe():
    haft(-0.5, 1.25, 0.085)
    tube([(-0.85, 0, 0.85, 0.02), (-0.45, 0, 1.1, 0.11), (0, 0, 1.18, 0.16), (0.45, 0, 1.1, 0.11), (0.85, 0, 0.85, 0.02)], SILVER)


def saw():
    teeth = [(0.3 - 0.008 * i + 0.09 * (i % 2), 0.2 + i * 0.085) for i in range(17)]
    slab([(-0.2, 1.56), (-0.2, 0.2)] + teeth, 0.05, SILVER, 0.01)
    stroke([(-0.14, 0.25), (-0.18, -0.15), (0.05, -0.28), (0.28, -0.12), (0.26, 0.25), (-0.14, 0.25)], 0.085, RED, y=0.04)


def helmet(plume=RUBY):
    with standing(34, 8):
        lathe(0, 0, 0, [(0.78, -0.75), (0.74, -0.3), (0.76, 0.2), (0.55, 0.68), (0, 0.92)], SILVER, 36, smooth=4)
        hoop(0.77, 0.075, GOLD, 0.18)
        tube([(x, y, -0.08, 0.1) for x, y in around(0.7, 7, -55, 110)], INK)
        stroke([(0, 0.2), (0, -0.68)], 0.085, GOLD, y=0.79)
        tube(
            [(0, 0.15, 0.85, 0.1), (0, 0, 1.2, 0.24), (0.1, -0.55, 1.3, 0.3), (0.3, -1.1, 0.85, 0.2), (0.4, -1.25, 0.3, 0.03)],
            plume,
            14,
        )
