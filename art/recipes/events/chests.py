"""The chests that events sell, each shape worth more than the one before."""
from ..icons.catalogue import *
from ..icons.spire import open_chest

WICKER = THATCH.but('#d8a458', tint=0.1)


def hamper(cloth, metal):
    with standing(26, 22):
        for i in range(6):
            grow = 0.02 * i
            box(-0.78 - grow, -0.52 - grow, i * 0.13, 1.56 + 2 * grow, 1.04 + 2 * grow, 0.115, WICKER, 0.05)
        box(-0.94, -0.68, 0.76, 1.88, 1.36, 0.16, cloth, 0.07)
        box(-0.78, -0.52, 0.88, 1.56, 1.04, 0.12, cloth, 0.06)
        for x in (-0.5, 0.36):
            box(x, -0.71, 0.72, 0.16, 1.42, 0.3, LEATHER, 0.03)
            box(x, 0.62, 0.1, 0.16, 0.08, 0.7, LEATHER, 0.02)
            box(x - 0.04, 0.69, 0.42, 0.24, 0.06, 0.2, metal, 0.02)


def trunk(wood, metal):
    with standing(26, 22):
        for i in range(3):
            box(-0.88, -0.56, i * 0.25, 1.76, 1.12, 0.24, OAK, 0.03)
        box(-0.94, -0.62, 0.76, 1.88, 1.24, 0.34, wood, 0.06)
        for x in (-0.96, 0.76):
            box(x, -0.65, -0.02, 0.2, 1.3, 0.2, metal, 0.03)
            box(x, -0.65, 0.74, 0.2, 1.3, 0.4, metal, 0.03)
        box(-0.2, 0.58, 0.5, 0.4, 0.12, 0.42, metal, 0.05)
        ball(0, 0.7, 0.68, 0.07, INK)


def casket(face, metal):
    """Six-sided, on feet, under a dome with a jewel."""
    with standing(0, 16):
        for x, y in around(0.72, 6, 30):
            ball(x, y, 0, 0.15, metal)
        lathe(0, 0, 0.08, [(0.74, 0), (0.92, 0.56), (0.98, 0.62)], face, 6, 0.04)
        lathe(0, 0, 0.66, [(1.04, 0), (1.04, 0.13)], metal, 6, 0.04)
        lathe(0, 0, 0.79, [(0.96, 0), (0.78, 0.3), (0.4, 0.52), (0.16, 0.58)], face, 6, 0.03)
        for x, y in around(1, 6, 30):
            tube([(x * 0.78, y * 0.78, 0.1), (x * 0.97, y * 0.97, 0.7)], metal, 8, 1, 0.06)
            tube([(x * 0.95, y * 0.95, 0.8), (x * 0.76, y * 0.76, 1.1), (x * 0.2, y * 0.2, 1.36)], metal, 8, 3, 0.05)
        lathe(0, 0, 1.34, [(0.2, 0), (0.12, 0.1), (0.2, 0.16)], metal, 16)
        ball(0, 0, 1.62, 0.17, RUBY.but(glow=0.3))
        with place(0, 0.92, 0.42, scale=0.2):
            star(PALE_GOLD)


CHESTS = hamper, trunk, chest, casket, open_chest


def chests(folder, *looks, shapes=CHESTS, sheet='things'):
    """Looks are pairs of a colour and a metal."""
    small = FRONT.but(size=(160, 160), samples=20)
    icons(sheet, folder, {f'chest_{i}': (shape, *look) for i, (shape, look) in enumerate(zip(shapes, looks))}, small)
