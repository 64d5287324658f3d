"""What the guest peoples build: dwarfs in rock and copper, fairies among flowers."""
from . import elves, humans
from .props import *

BASALT = STONE.but('#8b8794', glow=0.03)
RUDDY = STONE.but('#b07f5c')
VERDIGRIS = COPPER.but('#5fb09a', metal=0.15, rough=0.5)
ORE = glass('#ff9a3c', 0.55)
DEW = glass('#dff4ff', 0.5)
PETAL = Paint('#ef6fae', rough=0.5, mottle=0.1, tint=0.1, edge=0.5, glow=0.1)
PALEPETAL = PETAL.but('#f9c3dc')
SUNPETAL = PETAL.but('#ffc765')


def flame(x, y, z, size=1):
    for i, (dx, dy) in enumerate(around(4, 0.05 * size)):
        paint = FIRE.but(('#ff7a1e', '#ffb52e')[i % 2])
        lathe(
            x + dx, y + dy, z, [(0.06 * size, 0), (0.08 * size, 0.08 * size), (0, (0.24 + 0.05 * i) * size)], paint, 8, smooth=2
        )


def cliff(*lumps):
    """Weathered rock, from lumps (x, y, height of the foot, size)."""
    for i, (x, y, z, size) in enumerate(lumps):
        rock(x, y, z, size, BASALT.but(('#8b8794', '#9a93a0', '#7d7a8a')[i % 3]))


def dwarf(paint, beard, axe=True):
    """One unit high and nearly as broad, looking along +y."""
    for s in (-1, 1):
        box(s * 0.14 - 0.11, -0.1, 0, 0.22, 0.32, 0.16, IRON, 0.04)
        tube([(s * 0.24, 0, 0.6, 0.1), (s * 0.36, 0.06, 0.45, 0.09), (s * 0.2, 0.22, 0.4, 0.08)], paint, 10)
    lathe(0, 0, 0.12, [(0.27, 0), (0.31, 0.2), (0.28, 0.45), (0.14, 0.56)], paint, 18)
    lathe(0, 0, 0.34, [(0.31, 0), (0.325, 0.02), (0.325, 0.07), (0.31, 0.09)], GILT, 18)
    ball(0, 0.03, 0.76, 0.17, paint.but(glow=0.1))
    ball(0, 0.2, 0.76, 0.05, paint.but(glow=0.1), 1, 10)
    slab([(-0.16, 0.74), (0.16, 0.74), (0.14, 0.48), (0, 0.24), (-0.14, 0.48)], 0.09, beard, 0.03, 0.17)
    lathe(0, 0, 0.82, [(0.2, 0), (0.2, 0.04), (0.15, 0.13), (0, 0.24)], GILT, 16)
    if axe:
        rod((0.33, 0.24, 0), (0.33, 0.24, 1.02), 0.03, OAK)
        for s in (-1, 1):
            with place(0.33, 0.22, 0.88):
                slab([(0, -0.07), (s * 0.2, -0.17), (s * 0.23, 0), (s * 0.2, 0.17), (0, 0.07)], 0.05, BLADE, 0.014)


def rails(a, b):
    a, b = V(a), V(b)
    side = V((-(b - a).y, (b - a).x)).normalized() * 0.12
    count = round((b - a).length / 0.14)
    for i in range(count + 1):
        p = a.lerp(b, i / count)
        beam((*(p - side * 1.6), FLOOR + 0.015), (*(p + side * 1.6), FLOOR + 0.015), 0.055, OAK, 0.03, 0.005)
    for s in (-1, 1):
        beam((*(a + side * s), FLOOR + 0.05), (*(b + side * s), FLOOR + 0.05), 0.03, IRON, 0.03, 0.004)


def minecart(load=ORE, size=1):
    with place(scale=size):
        box(-0.2, -0.15, 0.09, 0.4, 0.3, 0.23, IRON, 0.012, -0.04)
        for x in (-0.24, 0.2):
            box(x, -0.2, 0.3, 0.04, 0.4, 0.035, COPPER, 0.008)
        for y in (-0.16, 0.13):
            for x in (-0.12, 0.12):
                with place(x, y, 0.07):
                    wheel(0.07, COPPER, 4)
        heap_of(load, 0.17, 9, 0.28)


def _dimmed(paint, share):
    """The paint of a light that shines with this share of its strength, from 0 to 1. At 0 it is as dark as a cave."""
    colour = [round(a + (b - a) * share) for a, b in zip(*(bytes.fromhex(each.colour[1:]) for each in (INK, paint)))]
    return paint.but(f'#{bytes(colour).hex()}', glow=paint.glow * share) if share else INK


@building('B_All_DwarfPortal', (4, 4))
def dwarf_portal(tier):
    """A gate as high as the mountain it leads into."""
    humans.ground(4, 4)
    high = 1.45 + 0.3 * tier
    ajar = 0.5 - 0.5 * math.cos(math.tau * moment())
    cliff(
        (0.95, 1.15, 0, 0.95),
        (2.0, 0.9, 0, 1.05),
        (3.1, 1.05, 0, 0.85),
        (1.45, 0.8, 0.55, 0.85),
        (2.5, 0.75, 0.5, 0.8),
        (1.95, 0.75, 0.5 + 0.3 * tier, 0.75),
        (1.3, 0.95, 0.35 + 0.25 * tier, 0.5),
        (3.45, 0.75, 0, 0.5),
    )
    for x, y, z in ((0.55, 0.75, 0.75), (3.35, 0.75, 0.62), (2.75, 0.5, 1.1)):
        fir_tree(x, y, z, 0.42, tiers=3)
    with at(1.95, 1.75):
        # The front is one slab of hewn stone, with a crown of steps.
        crown = [(1.1, 0), (1.02, high * 0.72), (0.8, high * 0.72), (0.74, high * 0.88), (0.42, high * 0.88), (0.36, high)]
        slab(crown + [(-x, z) for x, z in crown[::-1]], 0.42, BASALT.but('#a7a1ae'), 0.03, -0.1)
        slab([(x * 0.86, z * 0.93) for x, z in crown] + [(-x * 0.86, z * 0.93) for x, z in crown[::-1]], 0.47, BASALT, 0.02, -0.1)
        door_high = high * 0.64
        half = [(0.5, 0), (0.5, door_high * 0.72), (0.27, door_high)]
        outline = half + [(-x, z) for x, z in half[::-1]]
        slab([(x * 1.22, z * 1.1) for x, z in outline], 0.56, GILT if tier > 1 else COPPER, 0.02, -0.1)
        gold = FIRE.but('#ffb13d', glow=1.1)
        with moving(40, True) if tier < 3 else place():
            slab(outline, 0.585, gold if tier == 3 else _dimmed(gold, ajar), 0, -0.1)
        for s in (-1, 1):
            sill = 0.18  # just above the steps, over which they swing
            leafs = [(0.02, sill), (0.47, sill), (0.47, door_high * 0.7), (0.26, door_high * 0.95), (0.02, door_high * 0.95)]
            leaves = moving(40, True, turn=-s * 42 * ajar) if tier < 3 else place(turn=-s * 52)
            with place(s * 0.5, 0.49), leaves, place(-s * 0.5):
                slab([(s * x, z) for x, z in leafs], 0.07, VERDIGRIS, 0.012)
                for z in (0.2, 0.5):
                    box(min(s * 0.04, s * 0.45), 0.05, door_high * z, 0.41, 0.045, 0.06, GILT, 0.01)
                ball(s * 0.1, 0.1, door_high * 0.38, 0.05, GILT, 1, 10)
        with place(0, 0.4, high * 0.8, scale=0.5 + 0.05 * tier):
            slab([(-0.3, -0.1), (0.3, -0.1), (0.42, 0.06), (0.3, 0.22), (-0.3, 0.22), (-0.42, 0.06)], 0.1, GILT, 0.02)
            box(-0.05, 0, -0.42, 0.1, 0.09, 0.4, GILT, 0.015)
        for s in (-1, 1) if tier == 3 else ():
            with place(s * 0.92, 0.1, high * 0.72):
                lathe(0, 0, 0, [(0.13, 0), (0.19, 0.13), (0.19, 0.17)], COPPER, 8, 0.01)
                heap_of(EMBERS, 0.16, 3, 0.16)
                effect('fire', min(0, s) * 0.06, -min(0, s) * 0.06, 0.2)  # a step hides half of the left bowl
    for i in range(3):
        box(1.25 - 0.1 * i, 2.2, FLOOR, 1.4 + 0.2 * i, 0.2 + 0.17 * i, 0.17 - 0.055 * i, BASALT.but('#b4adb6'), 0.02)
    path(1.45, 2.78, 1.0, 1.0, BASALT.but('#b9b0ae'))
    for x in (0.72, 3.18):
        with at(x, 2.42):
            box(-0.3, -0.3, 0, 0.6, 0.6, 0.26, BASALT.but('#a7a1ae'), 0.03)
            with place(z=0.26, scale=0.72 + 0.18 * tier):
                if tier == 1:
                    rock(0, 0, 0, 0.32, BASALT.but('#b5adb9'))
                else:
                    dwarf(BASALT.but('#b5adb9') if tier == 2 else COPPER, CREAM)
    for x in (1.15, 2.75) if tier > 1 else ():
        with at(x, 3.3):
            lathe(0, 0, 0, [(0.13, 0), (0.07, 0.1), (0.07, 0.3), (0.17, 0.42), (0.17, 0.47)], COPPER, 8, 0.01)
            heap_of(EMBERS, 0.14, 3, 0.46)
            effect('fire', 0, 0, 0.46)
    for x, y, robe in ((2.25, 3.35, RED), (1.7, 3.0, BLUE))[: (tier + 1) // 2]:
        with at(x, y, -45, 0.42):
            dwarf(robe, CLAY.but('#e07a34'), False)
    heap = (3.45, 3.35, 0.2) if tier < 3 else (3.4, 3.4, 0.27)
    with at(heap[0], heap[1]):
        heap_of(ORE.but('#e9a04c', glow=0.15), heap[2])
        effect('sparkles', 0, 0, 0.15)


@building('B_All_DwarfMine', (3, 3))
def dwarf_mine(tier):
    """The taller the wheel, the deeper the shaft."""
    humans.ground(3, 3, SAND.but('#b39a78'))
    cliff(
        (0.72, 0.72, 0, 0.75), (1.25, 0.5, 0, 0.5), (0.5, 1.2, 0, 0.45), (0.75, 0.6, 0.42, 0.6 + 0.05 * tier), (0.3, 0.4, 0, 0.45)
    )
    for x, y, z in ((0.95, 0.95, 0.75), (0.45, 1.3, 0.4), (1.3, 0.62, 0.42))[:tier]:
        with at(x, y, z=z):
            crystals(0.3, ORE, 4)
    # The adit, propped with timber.
    with at(0.82, 1.38):
        slab(arch(0.62, 0.72, 0), 0.16, INK, 0, -0.12)
        for s in (-1, 1):
            beam((s * 0.34, 0.05, 0), (s * 0.29, 0.05, 0.74), 0.11, OAK)
        beam((-0.46, 0.05, 0.76), (0.46, 0.05, 0.76), 0.13, OAK)
        lantern(0, 0.12, 0.46, 1, GLOW, COPPER, 0.06)
        effect('glimmer', 0, 0.12, 0.55)
    rails((0.82, 1.4), (0.95, 2.85))
    with at(0.9, 2.2, 85):
        minecart()
    # The winding tower.
    tall = 0.95 + 0.5 * tier
    hauled, radius = 0.21 * (1 - math.cos(math.tau * moment())), 0.34 + 0.05 * tier
    with at(2.05, 1.02):
        lathe(0, 0, 0, [(0.36, 0), (0.36, 0.16), (0.27, 0.16), (0.27, 0.06)], RUDDY, 12, 0.01)
        lathe(0, 0, 0, [(0.27, 0.07), (0, 0.08)], INK.but(glow=0.11), 12)  # so that no snow closes it
        for sx in (-1, 1):
            for sy in (-1, 1):
                beam((sx * 0.5, sy * 0.5, 0), (sx * 0.13, sy * 0.13, tall), 0.09, OAK)
        for k in range(1, 1 + tier):
            z = tall * k / (tier + 1)
            q = 0.5 - 0.37 * z / tall
            for a, b in (((-q, q), (q, q)), ((q, q), (q, -q)), ((q, -q), (-q, -q)), ((-q, -q), (-q, q))):
                beam((*a, z), (*b, z), 0.06, OAK)
        box(-0.24, -0.24, tall - 0.02, 0.48, 0.48, 0.07, OAK)
        with place(0, 0.02, tall + 0.34, turn=-45):
            with moving(48, True, lean=math.degrees(hauled / radius)):
                wheel(radius, COPPER, 8)
            for s in (-1, 1):
                beam((0, s * 0.09, -0.34), (0, s * 0.09, 0.04), 0.07, OAK)
        rod((0, 0, 0.1), (0, 0, tall + 0.3), 0.014, CREAM)
        with appearing(48), place(z=-0.3 + hauled):
            lathe(0, 0, 0, [(0.1, 0), (0.14, 0.2)], IRON, 14)
            heap_of(ORE, 0.12, 7, 0.17)
    if tier == 1:
        with at(2.3, 2.3, 20):
            table(0.6, 0.3)
            heap_of(ORE, 0.13, 7, 0.24)
    else:
        # The winch house, its roof of beaten copper.
        box(1.75, 1.95, FLOOR, 0.85, 0.72, 0.5, RUDDY, 0.03)
        with place(1.75, 1.95 + 0.72, FLOOR):
            door(0.26, 0.04, 0.3, 0.42, VERDIGRIS, OAK, steps=0)
            window(0.62, 0.18, 0.16, 0.18, frame=OAK)
        gable_roof(1.75, 1.95, FLOOR + 0.5, 0.85, 0.72, 0.42, VERDIGRIS, 'x', 0.1, wall=BOARD, tile=0.16, shape='square')
        rod((2.1, 2.1, 0.9), (2.05, 1.05, tall + 0.5), 0.012, CREAM)
    if tier == 3:
        chimney(2.35, 2.0, FLOOR + 0.5, 0.85, 0.2, RUDDY, COPPER)
        smoke(2.45, 2.1, 1.62)
        with at(1.28, 2.62, 95):
            minecart(GILT.but(glow=0.2), 0.9)
    with at(0.36, 2.55):
        heap_of(ORE.but('#d98a4a', glow=0.1), 0.16 + 0.03 * tier)
    for x, y, turn, robe in ((1.32, 2.15, -45, RED), (0.45, 2.05, -60, BLUE))[:tier]:
        with at(x, y, turn, 0.4):
            dwarf(robe, CLAY.but('#e07a34'))


def blossom_petal(a, inner, outer, wide, paint, lift=0.0, curl=0.16):
    """A petal in the upright plane y = 0, growing outwards at the angle a."""
    o, side = V((math.cos(a), 0, math.sin(a))), (-math.sin(a), 0, math.cos(a))
    path = [
        o * inner + V((0, lift, 0)),
        o * (inner + outer) / 2 + V((0, lift + curl * 0.6, 0)),
        o * outer + V((0, lift + curl * 0.1, 0)),
    ]
    leaf(
        path,
        lambda v: wide * (0.45 + 0.55 * math.sin(min(1, v * 1.25) * math.pi / 2)) * pointed(v, 0.62, 2.6),
        paint,
        side,
        0.22,
        0.03,
        out=(0, 1, 0),
    )


@building('B_All_FairyPortal', (4, 4))
def fairy_portal(tier):
    """A flower as tall as a house, and the evening of another country in its middle."""
    elves.ground(4, 4)
    r = 0.62 + 0.08 * tier
    z = r + 0.62 + 0.1 * tier
    with at(1.75, 1.75, -45):
        for s in (-1, 1):
            tube(
                [
                    (s * 0.7, -0.1, 0, 0.12),
                    (s * 1.05, -0.14, 0.4, 0.085),
                    (s * (r + 0.12), -0.1, z, 0.06),
                    (s * 0.4, -0.1, z + r + 0.1, 0.04),
                ],
                JADE,
                10,
            )
            leaf([(s * 0.8, 0.05, 0.12), (s * 1.25, 0.25, 0.5), (s * 1.6, 0.3, 0.32)], 0.42, JADE, rib=GOLDLEAF)
        with place(0, -0.06, z, tip=-9):
            for layer in range(tier):
                count, paint = (11, 9, 10)[layer], (PETAL, PALEPETAL, SUNPETAL)[layer]
                far = r + (0.62, 0.4, 0.22)[layer] + 0.07 * tier
                for i in range(count):
                    a = math.tau * (i + 0.5 * layer) / count + math.pi / 2
                    blossom_petal(a, r * 0.86, far, math.tau * r / count * 1.55, paint, 0.03 + 0.06 * layer)
            with place(0, 0.06, 0, tip=90):
                lathe(0, 0, 0, [(r, 0), (r * 0.9, 0.04), (0, 0.06)], glass('#8b6fe8', 0.55), 36)
                for i, (share, colour) in enumerate(((0.78, '#b58cf5'), (0.56, '#f0a8e8'), (0.34, '#ffe2b0'))):
                    with place(r * 0.05 * i, 0, 0.04 + 0.02 * i):
                        lathe(0, 0, 0, [(r * share, 0), (0, 0.03)], glass(colour, 0.75 + 0.1 * i), 30)
            for i in range(40):
                a = i * math.tau / 40
                ball(r * math.cos(a), 0.12, r * math.sin(a), 0.055, SUNPETAL if i % 2 else GOLDLEAF, 1, 8)
            sparkles(0, 0.3, 0.1, r * 0.7, 2 + tier, GLOW.but('#fff4c8', glow=1.3))
            effect('motes', 0, 0.2, -0.3)
            effect('sparkles', 0, 0.2, 0.1)
        for i in range(4):
            lathe(0, 0.45 + 0.2 * i, 0, [(0.62 + 0.05 * i, 0), (0.6 + 0.05 * i, 0.26 - 0.065 * i)], ELFPAVING, 24, 0.015)
    stepping_stones([(2.85, 2.85), (3.15, 3.1), (3.5, 3.6)])
    for i, (x, y) in enumerate(((3.05, 1.75), (1.75, 3.05), (3.4, 1.1), (1.1, 3.4))[: 2 * (tier - 1)]):
        h = 0.95 - 0.22 * (i // 2)
        with at(x, y, -45):
            s = 1 if i % 2 == 0 else -1
            tube([(0, 0, 0, 0.045), (s * 0.12, 0, h * 0.7, 0.03), (0, 0, h, 0.022), (-s * 0.2, 0.05, h - 0.08, 0.015)], JADE, 8)
            with place(-s * 0.2, 0.05, h - 0.34):
                lathe(0, 0, 0, [(0.17, 0), (0.12, 0.1), (0.08, 0.22), (0, 0.27)], PETAL if i < 2 else VIOLET, 10, smooth=2)
                ball(0, 0, 0.01, 0.07, GLOW, 1, 10)
    for x, y, flowers in ((0.5, 2.55, ROSE), (2.55, 0.5, VIOLET), (3.62, 2.6, CREAM), (2.5, 3.65, YELLOW)):
        bush(x, y, r=0.15, paint=JADE, flowers=flowers)
    mushroom(0.62, 3.2, 1.3, VIOLET)
    mushroom(3.3, 0.55, 1.5, ROSE)
    fairy(2.35, 2.9, 0.85, TEAL)
    if tier > 1:
        fairy(3.0, 2.1, 1.3, YELLOW)


def fairy(x, y, z, robe, size=0.27):
    """In flight."""
    with place(x, y, z, turn=-45):
        for s in (-1, 1):
            for rise, long in ((0.17, 0.26), (0.02, 0.18)):
                leaf(
                    [(0, -0.03, 0.15), (s * long * 0.6, -0.06, 0.17 + rise * 0.6), (s * long, -0.07, 0.14 + rise)],
                    0.13,
                    DEW,
                    (0, 0, 1),
                    0.05,
                    0.012,
                    out=(0, 1, 0),
                )
    figurine(x, y, z, size, robe, elf=True)


def tulip_house(x, y, h, size, paint, lit=True):
    """A blossom with a door, on a stem."""
    with at(x, y, -45):
        tube([(0, 0, 0, 0.055 * size), (0.04, 0, h * 0.5, 0.045 * size), (0, 0, h, 0.06 * size)], JADE, 8)
        for s in (-1, 1):
            leaf(
                [(0, 0, 0.03), (s * 0.2 * size, 0.04, h * 0.42), (s * 0.3 * size, 0.06, h * 0.75)],
                0.17 * size,
                JADE,
                (0.5, -0.5, 0.1),
                0.2,
            )
        with place(z=h, scale=size):
            lathe(0, 0, 0, [(0.08, 0), (0.25, 0.1), (0.29, 0.27), (0.24, 0.42)], paint, 22, smooth=3)
            for i in range(6):
                a = i * math.tau / 6 + 0.5
                o = V((math.cos(a), math.sin(a), 0))
                leaf(
                    [o * 0.16 + V((0, 0, 0.04)), o * 0.3 + V((0, 0, 0.25)), o * 0.2 + V((0, 0, 0.56))],
                    0.34,
                    paint.but(edge=0.7),
                    (-o.y, o.x, 0),
                    0.3,
                    0.025,
                    out=o,
                )
            if lit:
                with place(0, 0.3, 0.08):
                    slab(arch(0.16, 0.24), 0.03, GOLDLEAF, 0.004)
                    slab(arch(0.12, 0.2), 0.045, GLOW, 0)


@building('B_All_FairyGarden', (3, 3))
def fairy_garden(tier):
    """The can is the gardeners' only tool, and takes twelve of them."""
    elves.ground(3, 3)
    can = VERDIGRIS.but('#3fa7b8', glow=0.06)
    big = 1.02 + 0.12 * tier
    with at(1.1, 1.25, -45, big):
        lathe(0, 0, 0, [(0.5, 0), (0.52, 0.04), (0.46, 0.66), (0.49, 0.7), (0.49, 0.74), (0.4, 0.74), (0.4, 0.6)], can, 32, 0.012)
        lathe(0, 0, 0.6, [(0.41, 0), (0, 0.02)], DEW, 24)
        for z in (0.1, 0.56):
            lathe(0, 0, z, [(0.5, 0), (0.525, 0.015), (0.525, 0.045), (0.5, 0.06)], GILT, 32)
        tube([(0.42, 0, 0.2, 0.11), (0.72, 0, 0.42, 0.075), (0.98, 0, 0.86, 0.055)], can, 14)
        with place(1.0, 0, 0.9, lean=48):
            lathe(0, 0, 0, [(0.05, 0), (0.17, 0.13), (0.17, 0.16)], GILT, 18)
            for x, y in around(5, 0.1):
                lathe(x, y, 0.16, [(0.028, 0), (0.028, 0.003)], OAK.but(glow=0.11), 10)  # so that no snow closes them
        for i in range(5):
            x = 1.768 / big + 0.08 * (i - 2)  # on the bush
            y = 0.566 / big + 0.05 * (i % 2)
            shower = [(1.13, 0.03 * (i - 2), 1.02), (0.6 * 1.13 + 0.4 * x, 0.3 * y, 1.06), (x, 0.8 * y, 0.7), (x, y, 0.12)]
            drops(shower, 0.013, i * 0.206, 3, 2 / 3, 0.06)
        tube([(-0.44, 0, 0.14), (-0.82, 0, 0.3), (-0.78, 0, 0.74), (-0.4, 0, 0.68)], GILT, 12, 5, 0.045)
        tube([(-0.36, 0, 0.72), (-0.2, 0, 1.08), (0.2, 0, 1.08), (0.36, 0, 0.72)], GILT, 12, 5, 0.04)
        with place(0, 0.47, 0.36):
            slab(star(0.16, 6, 0.5), 0.04, PALEPETAL, 0.01)
            ball(0, 0.04, 0, 0.05, YELLOW, 1, 10)
    for x, y, h, size, paint in (
        (2.25, 1.0, 0.7, 1.15, PETAL),
        (0.75, 2.4, 0.45, 0.95, SUNPETAL),
        (2.6, 1.75, 0.4, 0.85, PETAL.but('#b074e0')),
        (0.42, 1.55, 0.95, 1.0, PETAL.but('#b074e0')),
        (1.85, 0.5, 1.15, 1.1, SUNPETAL),
    )[: 2 * tier - 1]:
        tulip_house(x, y, h + 0.1 * tier, size, paint)
    # Dew lies on great leaves.
    for x, y, turn, size in ((1.75, 2.3, -45, 1), (2.35, 2.45, -10, 0.8), (1.35, 2.7, -80, 0.7)):
        with at(x, y, turn, size):
            leaf([(-0.42, 0, 0.03), (0, 0, 0.12), (0.42, 0, 0.04)], 0.46, JADE, droop=-0.3, rib=GOLDLEAF)
            for dx, dy, r in ((0.02, 0.02, 0.085), (-0.17, -0.05, 0.055), (0.18, 0.06, 0.05))[: 1 + tier]:
                ball(dx, dy, 0.14 + r * 0.7, r, DEW, 1, 14)
    effect('motes', 1.75, 2.3, 0.2)
    fairy(1.75, 1.75, 0.95 + 0.1 * tier, ROSE)
    if tier > 1:
        fairy(0.9, 2.0, 1.45, YELLOW)
    if tier == 3:
        fairy(2.35, 1.6, 1.75, TEAL)
        sparkles(1.5, 1.5, 1.5, 0.7, 6, GLOW.but('#fff4c8', glow=1.2))
    mushroom(2.72, 2.6, 0.9)
    bush(2.75, 0.4, r=0.13, paint=JADE, flowers=VIOLET)
