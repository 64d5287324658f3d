"""Barracks, armory, trader and academy."""
from . import elves, humans
from .props import *
from .trades import trade


def _target(x, y):
    with at(x, y, -20):
        for dx, dy in ((-0.14, 0.05), (0.14, 0.05), (0, -0.2)):
            beam((dx, dy, 0), (0, -0.02, 0.48), 0.035, OAK)
        with place(0, 0.04, 0.36, tip=78):
            for i, paint in enumerate((THATCH, CREAM, RED, CREAM, RED)):
                lathe(0, 0, 0, [(0.21 - i * 0.04, 0), (0.21 - i * 0.04, 0.04 + i * 0.004)], paint, 20)


def _soldier(people, x, y):
    figurine(x, y, FLOOR, 0.42, people.CLOTH, BLADE if people is humans else GILT, elf=people is elves, pose=('grip', 'chest'))
    with at(x, y, -45):
        rod((0.12, 0.06, 0), (0.12, 0.06, 0.62), 0.012, OAK)
        lathe(0.12, 0.06, 0.6, [(0.01, 0), (0.03, 0.04), (0, 0.14)], BLADE, 6)
        with place(-0.08, 0.1, 0.19, scale=0.24):
            shield(BLUE if people is humans else GREEN)


def _arms(paint):
    for s in (-1, 1):
        with place(-s * 0.48, 0.01 * s, -0.55, lean=s * 40, scale=1.55):
            sword()
    with place(0, 0.06, 0, scale=0.85):
        shield(paint)


@trade('M_{}_Barracks', (4, 4), CLAY.but('#b8392f'), TEAL.but('#1f8a78'))
def barracks(people, roof, tier):
    people.ground(4, 4, SAND if people is humans else None)
    if people is elves:
        lathe(2.3, 2.55, FLOOR, [(1.05, 0), (1.05, 0.008)], SAND.but('#dcc596'), 40)
    people.dwelling(1.3, 0.35, 1.85, 1.1, tier, roof)
    with resting():
        if people is humans and tier > 1:
            humans.keep(0.3, 0.4, 0.9, 0.6 + 0.45 * tier, roof if tier == 3 else None, pennant=RED)
        else:
            people.turret(0.72, 0.8, 0.28 + 0.04 * tier, 0.9 + 0.4 * tier, roof if tier == 3 else None, pennant=people.CLOTH)
    enclose = people.palisade if tier == 1 else people.rampart
    for a, b in (((0.3, 1.4), (0.3, 3.68)), ((3.68, 0.4), (3.68, 3.68)), ((0.3, 3.68), (1.4, 3.68)), ((2.5, 3.68), (3.68, 3.68))):
        enclose(a, b, 0.42 if tier < 3 else 0.5)
    if tier == 3:
        for x, y in ((3.52, 0.6), (0.48, 3.5)):
            people.turret(x, y, 0.26, 1.15, roof)
    for x in (1.5, 2.4):
        standard(x, 3.72, people.CLOTH, 0.9 + 0.08 * tier)
    for x in (0.75, 1.25):
        _target(x, 2.1 - 0.3 * (x > 1))
    with at(2.25, 1.62, z=1 + 0.3 * (tier // 3), scale=0.55):
        _arms(people.CLOTH)
    for i in range(2 * tier):
        x, y = 1.85 + 0.45 * (i % 3), 2.25 + 0.5 * (i // 3)
        with swaying(x, y, 0, 16, turn=20), swinging(16, 0.75, z=0.02):  # they drill in step
            _soldier(people, x, y)


def _grindstone(paint):
    for y in (-0.09, 0.09):
        for x in (-0.2, 0.2):
            beam((x, y, 0), (0, y, 0.32), 0.05, paint)
    box(-0.17, -0.07, 0.04, 0.34, 0.14, 0.09, paint)
    with place(z=0.3), moving(30, shade=True, lean=360 * moment()):
        with place(tip=90):
            lathe(0, 0, -0.055, [(0.2, 0), (0.21, 0.02), (0.21, 0.09), (0.2, 0.11)], CRAG.but('#c9baa2'), 24)
        beam((0, 0.14, 0), (0.15, 0.14, 0), 0.045, IRON)
        rod((0.15, 0.13, 0), (0.15, 0.25, 0), 0.03, RED)
    effect('embers', 0, 0.06, 0.5)


@trade('O_{}_Armory', (3, 3), SLATE.but('#66789c'), TEAL.but('#3a6fa8'))
def armory(people, roof, tier):
    people.ground(3, 3, SAND if people is humans else None)
    path(0.3, 1.85, 2.4, 0.85, people.PAVING)
    if people is humans:
        eaves = humans.house(0.35, 0.3, 1.45, 1.35, ('s', 's', 'st')[tier - 1], roof, 'y', 0.1, 2, smoke=False)
    else:
        eaves = elves.dwelling(0.38, 0.3, 1.3, 1.58, tier, roof, 'y') - 0.05
    with at(1.06, 1.84 if people is humans else 2.0, z=eaves + 0.35, scale=0.68 + 0.06 * tier):
        _arms(people.CLOTH)
    if tier > 1:
        people.turret(2.3, 0.68, 0.36, 0.5 + 0.45 * tier, None, pennant=people.CLOTH)
    else:
        crate(2.1, 0.5, FLOOR, 0.36)
        barrel(2.5, 1.05, FLOOR)
        with at(1.08, 2.42, -45):
            _grindstone(people.WOOD)
    with at(2.5, 1.75, -90):
        effect('sparkles', 0, 0.14, 0.42)
        for x in (-0.4, 0.4):
            beam((x, 0, 0), (x, 0, 0.45), 0.06, people.WOOD)
        beam((-0.44, 0, 0.4), (0.44, 0, 0.4), 0.05, people.WOOD)
        for i in range(4):
            with place(-0.27 + i * 0.18, 0.14, 0, tip=-14, scale=0.7):
                sword()
    for i in range(tier):
        with at(0.5 + 0.4 * i, 2.6, z=0.27), place(tip=-14, scale=0.42):
            shield((RED, BLUE, GREEN)[i])
    _soldier(people, 2.0, 2.4)
    if tier == 3:
        _soldier(people, 2.5, 2.55)


def _stall(people, x, y, turn, cloth, wares):
    with at(x, y, turn):
        for px in (-0.38, 0.38):
            beam((px, -0.25, 0), (px, -0.25, 0.88), 0.045, people.WOOD)
            beam((px, 0.2, 0), (px, 0.2, 0.72), 0.045, people.WOOD)
        with place(0, -0.3, 0):
            awning(0.88, 0.55, 0.92, cloth)
        box(-0.38, 0.12, 0, 0.76, 0.3, 0.24, BOARD)
        for i in range(12):
            ball(-0.31 + 0.125 * (i % 6), 0.22 + 0.12 * (i // 6), 0.28, 0.058, wares[i % 6 // 2], seg=10)


@trade('Y_{}_Trader', (3, 3), CLAY.but('#e07f30'), TEAL)
def trader(people, roof, tier):
    people.ground(3, 3)
    path(0.25, 1.3, 2.5, 1.45, people.PAVING)
    if tier == 1:
        lathe(0.9, 0.85, FLOOR, [(0.55, 0), (0.5, 0.55)], CREAM, 12)
        for i in range(12):
            sheet(
                lambda u, v: (
                    0.9 + 0.64 * (1 - v) ** 1.4 * math.cos((i + u) * math.tau / 12),
                    0.85 + 0.64 * (1 - v) ** 1.4 * math.sin((i + u) * math.tau / 12),
                    0.58 + 0.75 * v,
                ),
                CREAM if i % 2 else people.CLOTH,
                2,
                6,
            )
        with resting():
            flag(0.9, 0.85, 1.3, 0.35, YELLOW)
        with at(0.9, 0.85, -15), place(0, 0.5, 0):
            slab(arch(0.36, 0.48, 0.8), 0.06, DARKWOOD)
    else:
        people.dwelling(0.3, 0.28, 1.4, 0.92, tier, roof)
    _stall(people, 2.3, 0.85, 0, people.CLOTH, (YELLOW, RED, GREEN))
    if tier > 1:
        _stall(people, 0.55, 2.2, -90, BLUE if people is humans else VIOLET, (CREAM, CLAY, TEAL))
    else:
        with at(0.7, 2.2):
            cart()
            sack(0, 0, 0.25, 0.13)
    with at(1.85, 2.0, -45, 0.6 + 0.13 * tier):
        lathe(0, 0, 0.03, [(0.68, 0), (0.68, 0.02)], GILT)
        lathe(0, 0, 0.03, [(0.63, 0), (0.63, 0.03)], BLUE)
        pedestal(0.22, 0.2, people.ROCK)
        rod((0, 0, 0.2), (0, 0, 1.1), 0.035, GILT)
        knob(0, 0, 1.08, GILT, 0.7)
        with swaying(0, 0, 1, 24, lean=7):
            tube([(-0.5, 0, 0.95), (-0.25, 0, 1.04), (0, 0, 1), (0.25, 0, 1.09), (0.5, 0, 1.05)], GILT, radius=0.03)
        for x, z, load in ((-0.5, 0.45, GILT), (0.5, 0.55, RED)):
            with swinging(z=-0.12 * x):
                lathe(x, 0, z, [(0.06, 0), (0.17, 0.04), (0.21, 0.1)], GILT, 16)
                ball(x, 0, z + 0.12, 0.11, load, 0.8)
                for dx, dy in around(3, 0.19):
                    rod((x + dx, dy, z + 0.1), (x, 0, z + 0.5), 0.009, GILT)
    crate(2.42, 2.35, FLOOR, 0.28, BOARD, OAK)
    sack(2.2, 2.62, FLOOR, 0.11)
    if tier == 3:
        barrel(2.62, 1.75, FLOOR)
        people.lamp(0.3, 2.72)
        bunting((1.75, 1.3, 1.4), (0.3, 2.72, 0.85), RED, YELLOW, BLUE)
    for x, y, robe in ((1.3, 2.5, YELLOW), (2.35, 1.55, GREEN), (1.25, 1.75, VIOLET))[:tier]:
        people.person(x, y, robe)


def _orrery(r, paint):
    ball(0, 0, 0, r * 0.5, paint)
    for turn, lean in ((0, 20), (70, 62), (-50, -55)):
        with place(turn=turn, lean=lean):
            with turning(23, lean=180):
                ring(r, 0.022, GILT)
            ball(0, r, 0, r * 0.13, CREAM, seg=10)


@trade('D_{}_MagicAcademy', (4, 4), SLATE.but('#6a58b0'), TEAL.but('#8272cc'))
def academy(people, roof, tier):
    aether = glass('#6fd0ff', 0.8)
    wings = SLATE.but('#4f86b8') if people is humans else TEAL
    people.ground(4, 4)
    people.turret(1.2, 1.2, 0.52, 1.25 + 0.4 * tier, roof)
    people.dwelling(1.7, 0.55, 1.7, 1.1, max(2, tier), wings)
    if tier > 1:
        people.dwelling(0.45, 1.75, 1.05, 1.5, 2, wings, 'y')
        people.turret(0.6, 3.35, 0.24, 0.5 + 0.35 * tier, roof)
    else:
        round_tree(0.8, 2.7, FLOOR, 1.15, BLOSSOM.but('#b9a0ee'))
    if tier == 3:
        with resting():
            people.turret(3.45, 1.7, 0.24, 1.5, roof, pennant=YELLOW)
    with at(2.7, 2.8):
        lathe(0, 0, 0, [(0.9, 0), (0.9, 0.04)], people.ROCK, 40, 0.012)
        lathe(0, 0, 0, [(0.76, 0), (0.76, 0.05)], roof.but(tint=0), 40)
        plate(star(0.72, 8, 0.45), 0.05, 0.008, GILT, 0)
        pedestal(0.22, 0.4, people.ROCK)
        with place(z=0.72 + 0.09 * tier):
            _orrery(0.26 + 0.08 * tier, aether)
            effect('motes', 0, 0, 0.1)
        for x, y in around(2 + 2 * (tier > 1), 0.82, -math.pi / 4):
            with place(x, y, 0.04):
                shard(0.3, aether)
    sparkles(2.7, 2.8, 0.9, 0.6, 2 + tier, GLOW.but('#ffe9a0', glow=1.2))
    for i, cover in enumerate((RED, BLUE, GREEN)):
        with at(1.3, 3.55, 20 * i, z=FLOOR + 0.09 * i):
            box(-0.17, -0.12, 0.015, 0.34, 0.24, 0.06, CREAM, 0)
            for z in (0, 0.07):
                box(-0.19, -0.14, z, 0.38, 0.28, 0.02, cover, 0.006)
    people.person(1.8, 3.45, VIOLET, VIOLET)
    bush(3.6, 3.6, paint=people.LEAVES, flowers=VIOLET)
