"""Manufactories of marble, steel, planks and crystal."""
from . import humans
from .props import *
from .trades import SITE, trade, works, yard


@trade('G_{}_Marble', SITE, SLATE.but('#6f93b8'), TEAL.but('#5cb8c4'))
def marble(people, roof, tier):
    yard(people, tier, SAND.but('#cdb48a'))
    for i in range(4):
        for j in range(4):
            for level in range(max(0, 2 + tier - max(i, j) - (i * j > 1))):
                box(
                    0.22 + i * 0.36 + random.uniform(0, 0.03),
                    0.25 + j * 0.42,
                    FLOOR + level * 0.3,
                    0.35,
                    0.41,
                    0.295,
                    MARBLE,
                    0.025,
                )
    for x, y, z in ((0.4, 0.42, 0.6 + 0.3 * tier), (0.36, 0.85, 0.3 + 0.3 * tier), (0.78, 0.4, 0.3 + 0.3 * tier)):
        rock(x, y, z, 0.3, CRAG)
    bush(0.5, 0.62, 0.72 + 0.3 * tier, 0.12, people.LEAVES)
    ladder((0.9, 1.5 + 0.2 * tier, FLOOR), (0.76, 1.1, 0.35 + 0.3 * tier))
    works(people, 1.8, 0.3, 0.9, 0.95, tier, roof)
    with at(0.5, 2.3, -15):
        crane(0.85 + 0.25 * tier, 0.6, people.WOOD, MARBLE, hoisting=True)
    with at(1.2, 2.6):
        block_pile(MARBLE, 2, 0.22)
    for i in range(tier + 1):
        with at(2.55, 2.55 - i * 0.33):
            column(0.4 + 0.25 * i if tier < 3 else 0.95)
    if tier == 3:
        box(2.41, 1.4, 1.01, 0.28, 1.3, 0.11, MARBLE)
    if tier > 1:
        with at(1.75, 2.15):
            pedestal(0.2, 0.28, MARBLE)
            with place(z=0.28, turn=-35, scale=0.7):
                effigy(MARBLE)
    people.person(2.1, 2.62, BLUE)


def _furnace(people, r, h):
    if people is humans:
        tower(0, 0, 0, r, h * 0.5, BRICK, 0.13, 0.2, 0.08)
        tower(0, 0, h * 0.5, r * 0.62, h * 0.5, BRICK, 0.13, 0.2, 0.2)
    else:
        lathe(
            0,
            0,
            0,
            [(r, 0), (r * 1.12, h * 0.2), (r * 0.8, h * 0.48), (r * 0.42, h * 0.75), (r * 0.62, h + 0.1)],
            WHITESTONE,
            smooth=4,
        )
        leaf_skirt(0, 0, h * 0.48, r * 0.55, r * 0.95, h * 0.16, COPPER)
    lathe(0, 0, h + 0.1, [(r * 0.5, 0), (r * 0.45, 0.02)], FIRE)
    heap_of(EMBERS, r * 0.42, 3, h + 0.11)
    effect('fire', 0, 0, h + 0.12)
    effect('embers', 0, 0, h + 0.3)
    with place(turn=-15), place(0, r * 1.03, 0.06):
        slab(arch(r * 1.05, r * 1.2), 0.13, IRON if people is humans else COPPER, y=-0.05)
        slab(arch(r * 0.8, r * 1.02), 0.14, FIRE, y=-0.05)


def _bellows(people, size):
    """They blow towards +x, from a trestle, and breathe while the building works."""
    half = [(0, 0.035), (-0.12, 0.06), (-0.3, 0.17), (-0.46, 0.18), (-0.55, 0.1)]
    with place(scale=size):
        for x in (-0.42, -0.16):
            box(x, -0.1, 0, 0.07, 0.2, 0.17, people.WOOD)
        rod((-0.04, 0, 0.22), (0.14, 0, 0.2), 0.035, BRASS)
        for i in range(6):
            outline = half if i in (0, 5) else [(x * 0.93 - 0.02, y * 0.9) for x, y in half]
            with place(z=0.17 + 0.012 * i, lean=6 * i), swinging(start=0.25, lean=1.7 * i) if i else place():
                paint = BOARD if i in (0, 5) else RED.but('#a8452f')
                plate(outline + [(x, -y) for x, y in outline[::-1]], 0, 0.045, paint, 0.015)
                if i == 5:
                    rod((-0.5, 0, 0.05), (-0.66, 0, 0.05), 0.03, people.WOOD)


@trade('G_{}_Steel', SITE, SLATE.but('#5b6478'), TEAL.but('#d9702e'))
def steel(people, roof, tier):
    yard(people, tier, SAND.but('#a8906e'))
    works(people, 0.26, 0.35, 0.95, 1.45, tier, roof, 'y')
    r = 0.36 + 0.05 * tier
    if tier == 3:
        chimney(1.3, 0.22, FLOOR, 2.2, 0.26, BRICK if people is humans else WHITESTONE)
    with at(2.08, 0.92):
        _furnace(people, r, 0.8 + 0.35 * tier)
        with place(turn=40), place(0, r * 0.95, turn=-90):
            _bellows(people, 0.8 + 0.1 * tier)
        with place(turn=-15):
            box(-0.13, r, 0, 0.26, 0.8, 0.09, IRON)
            box(-0.07, r, 0.04, 0.14, 0.78, 0.06, FIRE)
            with place(0, r + 0.92, 0):
                basin(0.25, 0.17, IRON, FIRE)
    for x, y in ((1.55, 2.55), (0.95, 2.6), (1.3, 2.15))[:tier]:
        for row in range(3):
            for i in range(3 - row):
                box(x - 0.24 + i * 0.16 + row * 0.08, y - 0.16, FLOOR + row * 0.09, 0.155, 0.34, 0.09, BLADE, 0.012, 0.022)
    with at(0.42, 2.3):
        heap_of(INK.but('#44424c', rough=0.7), 0.24)
    if tier > 1:
        with at(2.62, 1.7, -70):
            anvil()
    people.person(2.1, 2.62, RED)


@trade('G_{}_Planks', SITE, THATCH.but('#cf9550'), TEAL.but('#b98442'))
def planks(people, roof, tier):
    yard(people, tier)
    works(people, 0.3, 0.28, 1.45, 0.9, tier, roof)
    if tier == 1:
        fir_tree(2.4, 0.6, FLOOR, 1.2)
    else:
        people.shed(2.0, 0.3, 0.68, 0.85, 0.7 + 0.15 * tier, roof, 'y')
        with at(2.33, 0.8):
            log_pile(4, 0.9)
    with at(1.55, 1.85):
        table(1.9, 0.4, 0.26)
        with swinging(start=0.25, x=0.11):
            log((-0.95, 0, 0.39), (-0.12, 0, 0.39), 0.14)
        for y in (-0.12, 0.04):
            box(0.1, y, 0.26, 0.85, 0.1, 0.06, PALEWOOD)
        r = 0.36 + 0.07 * tier
        with place(0.12, -0.02, 0.36), turning(24, lean=80):
            teeth = [(a, q) for i in range(18) for a, q in ((i * math.tau / 18, r), (i * math.tau / 18 + 0.03, r * 0.84))]
            slab([(q * math.cos(a), q * math.sin(a)) for a, q in teeth], 0.03, BLADE.but('#dbe8f5', glow=0.35), 0.006)
            rod((0, -0.05, 0), (0, 0.07, 0), 0.08, GILT)
    with at(0.62, 2.5, -90):
        log_pile(2 + tier // 2, 0.75, 0.08)
    with at(2.35, 2.55):
        plank_stack(1 + tier)
    if tier == 3:
        with at(2.68, 1.5, -90):
            plank_stack(5, 0.55)
        with at(0.3, 1.5, 20):
            crane(1.3, 0.6, people.WOOD, PALEWOOD)
    lathe(1.75, 2.15, FLOOR, [(0.24, 0), (0.1, 0.07), (0, 0.09)], THATCH.but('#f3d692'), 14)
    people.person(1.45, 2.5, RED)


@trade('G_{}_Crystal', SITE, SLATE.but('#3f5fa8'), TEAL.but('#4d6fc6'))
def crystal(people, roof, tier):
    ice = glass('#62cdf5', 0.22).but(tint=0.3)
    yard(people, tier)
    works(people, 0.28, 1.05, 0.95, 1.05, tier, roof)
    if tier == 3:
        people.turret(0.7, 0.55, 0.26, 1.9, roof)
    with at(2.05, 1.1):
        lathe(0, 0, 0, [(0.78, 0), (0.78, 0.06), (0.66, 0.06), (0.66, 0.12)], people.ROCK, 12, 0.015)
        heap_of(CRAG.but('#7f8aa6'), 0.5, 14, 0.08)
        with place(z=0.2):
            crystals(0.85 + 0.38 * tier, ice, 4 + tier)
        for level in range(tier - 1):
            with place(z=1.15 + 0.4 * level), turning(24, turn=360 - 720 * level), place(lean=12 - 26 * level):
                ring(0.52 - 0.1 * level, 0.025, GILT)
        if tier == 1:
            with appearing(32) as now:  # splinters circle around the crystal
                for i, (x, y) in enumerate(around(5, 0.56, -math.tau * now / 5)):
                    with place(x, y, 0.5):
                        shard(0.34, ice)
    sparkles(2.05, 1.1, 0.7 + 0.2 * tier, 0.62, 2 + tier, glass('#e6faff', 1), growing=tier > 1)
    for x, y, h in ((2.55, 2.5, 0.5), (1.0, 2.6, 0.38), (2.1, 2.62, 0.3))[:tier]:
        with at(x, y):
            crystals(h, ice, 4)
    with at(1.8, 2.25):
        table()
        for x in (-0.15, 0.12):
            ball(x, 0, 0.33, 0.09, ice)
    people.person(1.45, 2.55, BLUE)
