"""What the Amuni build on sand: steps, gold and turquoise, and water wherever there is shade for it."""
from . import humans
from .props import *
from .visitors import palm

SANDSTONE = STONE.but('#e2bd78', mottle=0.07, glow=0.05)
PALESTONE = STONE.but('#f3dfb2', mottle=0.05, glow=0.05)
TURQUOISE = TEAL.but('#27b3b0', glow=0.06)
DUNES = SAND.but('#dcb877')
POOL = glass('#3fc3d8', 0.3)
SUN = glass('#ffd45a', 0.9)


def steps(size, count, high, paint=SANDSTONE):
    """A stepped pyramid around the origin. Gives the height of its top."""
    for i in range(count):
        half = size * (1 - i / (count + 0.9))
        box(-half, -half, i * high, 2 * half, 2 * half, high, paint if i % 2 == 0 else PALESTONE, 0.02)
        if i % 2:
            for s in (-1, 1):
                box(-half - 0.012, s * half - 0.012, i * high + high * 0.62, 2 * half + 0.024, 0.024, high * 0.2, TURQUOISE, 0)
                box(s * half - 0.012, -half - 0.012, i * high + high * 0.62, 0.024, 2 * half + 0.024, high * 0.2, TURQUOISE, 0)
    return count * high


def obelisk(high):
    box(-0.13, -0.13, 0, 0.26, 0.26, 0.12, PALESTONE, 0.015)
    box(-0.085, -0.085, 0.12, 0.17, 0.17, high, SANDSTONE, 0.01, -0.025)
    lathe(0, 0, 0.12 + high, [(0.085, 0), (0, 0.14)], GILT, 4, faceted=True)


def cat(paint=INK):
    """Sits, and has seen it all before. Looks along +y."""
    lathe(0, -0.04, 0, [(0.12, 0), (0.13, 0.08), (0.075, 0.27), (0.06, 0.3)], paint, 16, smooth=2)
    ball(0, 0.02, 0.36, 0.085, paint)
    for s in (-1, 1):
        lathe(s * 0.05, 0.01, 0.41, [(0.03, 0), (0, 0.075)], paint, 8)
        rod((s * 0.04, 0.08, 0), (s * 0.035, 0.06, 0.24), 0.025, paint)
    ring(0.07, 0.014, GILT, 0.28)
    tube([(0.1, -0.08, 0.03, 0.025), (0.2, 0, 0.03, 0.022), (0.17, 0.12, 0.03, 0.015)], paint, 8)


def reeds(x, y, count=6):
    for i, (dx, dy) in enumerate(around(count, 0.08)):
        rod((x + dx, y + dy, FLOOR), (x + dx * 1.8, y + dy * 1.8, 0.34 + 0.04 * (i % 3)), 0.01, FOLIAGE)
        ball(x + dx * 1.8, y + dy * 1.8, 0.37 + 0.04 * (i % 3), 0.03, GOLDLEAF, 1, 8)


def pond(x, y, w, d):
    box(x, y, FLOOR, w, d, 0.07, PALESTONE, 0.02)
    box(x + 0.08, y + 0.08, FLOOR + 0.03, w - 0.16, d - 0.16, 0.05, POOL, 0)
    effect('ripples', x + w / 2, y + d / 2, FLOOR + 0.08)


def sunny_gate(width, high):
    """Upright, facing +y, with the sun over it."""
    for s in (-1, 1):
        box(s * width - 0.16, -0.16, 0, 0.32, 0.32, high, SANDSTONE, 0.02, -0.03)
        box(s * width - 0.17, -0.17, high * 0.7, 0.34, 0.34, 0.07, TURQUOISE, 0)
    box(-width - 0.26, -0.2, high, 2 * width + 0.52, 0.4, 0.16, PALESTONE, 0.02, 0.04)
    slab([(-width + 0.1, 0), (width - 0.1, 0), (width - 0.12, high), (0.12 - width, high)], 0.05, SUN, 0, -0.02)
    with place(0, 0.2, high + 0.12), place(tip=90):
        plate(star(0.26, 12, 0.62), -0.03, 0.06, GILT, 0)
        lathe(0, 0, -0.05, [(0.13, 0), (0.13, 0.1)], SUN, 20)
        effect('glimmer', 0, 0, 0.05)
    effect('sparkles', 0, 0.1, high * 0.5)


def small_portal(tier):
    """A doorway in the desert, with nobody behind it."""
    humans.ground(3, 3, DUNES)
    with at(1.2, 1.2, -45):
        box(-0.95, -0.5, 0, 1.9, 1.1, 0.12, PALESTONE, 0.02)
        with place(0, 0, 0.12):
            sunny_gate(0.52, 1.15)
    with at(0.6, 2.35, -45):
        obelisk(0.85)
    with at(2.35, 0.6, -45):
        obelisk(0.85)
    pond(1.9, 1.95, 0.75, 0.6)
    effects.pop()  # the pond's ripples: they would lie on the reeds
    reeds(2.6, 2.65)
    palm(0.5, 0.5, 1.3, 1.0, 0.1)
    with at(1.35, 2.5, -45, 0.8):
        cat()


def great_portal(tier):
    """The sand was kept waiting until the steps were dry. Now it leads straight to the river."""
    humans.ground(4, 4, DUNES)
    with at(1.62, 1.62):
        top = steps(1.4, 4 + (tier == 3), 0.3)
        with place(0, 0, top, turn=-45):
            box(-0.24, -0.24, 0, 0.48, 0.48, 0.26, PALESTONE, 0.015)
            lathe(0, 0, 0.26, [(0.36, 0), (0, 0.36)], GILT, 4, faceted=True)
    with at(2.55, 2.55, -45):
        sunny_gate(0.48, 1.0)
    for x, y in ((0.75, 3.4), (3.4, 0.75)):
        with at(x, y, -45):
            obelisk(0.9 + 0.15 * tier)
    pond(0.95, 3.05, 1.1, 0.6)
    pond(3.05, 0.95, 0.6, 1.1)
    for x, y in ((2.35, 3.55), (3.55, 2.35)):
        with at(x, y, -45):
            box(-0.17, -0.17, 0, 0.34, 0.34, 0.2, SANDSTONE, 0.02)
            with place(z=0.2):
                cat(INK if tier == 2 else GILT)
    palm(0.4, 0.45, 1.6, 1.0, 0.1)
    reeds(2.15, 3.75)
    humans.person(3.25, 3.3, CREAM, TURQUOISE)


building('B_All_AmuniPortal', (3, 3), tiers=1)(small_portal)
for level in (2, 3):
    sprite(f'city/buildings/B_All_AmuniPortal_{level}', cells=(4, 4), args=(level,), quality=84)(great_portal)


@building('B_All_AmuniPress', (3, 3), tiers=2)
def press(tier):
    """Red crystals go in as they were dug, and come out by weight."""
    humans.ground(3, 3, DUNES)
    red = glass('#e0483c', 0.35)
    box(0.3, 0.3, FLOOR, 1.7, 1.5, 0.12, PALESTONE, 0.02)
    box(0.4, 0.4, FLOOR + 0.12, 1.5, 1.3, 0.72, SANDSTONE, 0.025, -0.04)
    box(0.42, 0.42, FLOOR + 0.84, 1.46, 1.26, 0.1, TURQUOISE, 0.01)
    box(0.5, 0.5, FLOOR + 0.94, 1.3, 1.1, 0.1, PALESTONE, 0.02)
    if tier == 2:
        with at(1.15, 1.05, z=FLOOR + 1.04):
            steps(0.5, 2, 0.24)
            with place(z=0.48):
                shard(0.5, red)
    with place(1.15, 1.74, FLOOR + 0.12):
        door(0, 0, 0.42, 0.6, OAK, GILT)
    with at(2.3, 2.05):
        lathe(0, 0, 0, [(0.48, 0), (0.48, 0.16), (0.36, 0.16), (0.36, 0.09), (0, 0.09)], PALESTONE, 24, 0.015)
        with swinging(48, turn=30), place(0.12, 0.1, 0.34, turn=30), place(tip=90):
            lathe(0, 0, -0.07, [(0.25, 0), (0.25, 0.14)], SANDSTONE, 20, 0.015)
        rod((0, 0, 0.1), (0, 0, 0.62), 0.035, OAK)
        with swinging(48, turn=30):
            rod((-0.1, -0.08, 0.34), (0.62, 0.5, 0.34), 0.028, OAK)
        crystals(0.22, red, 5)
        effect('sparkles', 0, 0, 0.25)
    for x, y, size in ((0.62, 2.5, 0.42), (1.1, 2.68, 0.28), (2.62, 0.75, 0.4))[: 1 + tier]:
        with at(x, y):
            crystals(size, red, 5)
    palm(2.45, 0.5, 1.2, 0.85, -0.1)
    humans.person(1.65, 2.62, TURQUOISE, CREAM)


@building('B_All_AmuniOasis', (2, 2), tiers=2)
def oasis(tier):
    """Whoever has been there tells ten others."""
    humans.ground(2, 2, DUNES)
    with at(0.98, 0.98):
        lathe(0, 0, 0, [(0.62, 0), (0.62, 0.07), (0.54, 0.07), (0.54, 0.03), (0, 0.03)], PALESTONE, 12, 0.015)
        lathe(0, 0, 0.03, [(0.54, 0), (0, 0.015)], POOL, 28)
        effect('ripples', *((-0.12, -0.12), (0.18, -0.26))[tier - 1], 0.05)  # where no reeds hide the water
        if tier == 2:
            with place(turn=-45):
                lathe(0, 0, 0.03, [(0.2, 0), (0.2, 0.1), (0.1, 0.16), (0.1, 0.42), (0.22, 0.52)], SANDSTONE, 16, 0.01)
                with place(z=0.5):
                    cat(GILT)
            for i, (x, y) in enumerate(around(6, 1, 0.2)):
                drops([(x * 0.2, y * 0.2, 0.54), (x * 0.3, y * 0.3, 0.52), (x * 0.38, y * 0.38, 0.06)], 0.022, i * 0.381)
    palm(0.42, 0.42, 1.25, 0.9, 0.1)
    palm(1.6, 0.5, 0.95, 0.75, -0.1)
    if tier == 2:
        palm(0.45, 1.6, 0.8, 0.7, 0.12)
    for x, y in ((1.55, 1.3), (1.25, 1.62)):
        reeds(x, y)
    with at(1.7, 1.72, -45, 0.7):
        cat()
