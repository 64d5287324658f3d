"""Further looks of the residences, so that a street is more than one house repeated."""
from . import elves, humans
from .props import *

SHINGLE, ROSETILE, STRAW = CLAY.but('#b4713f'), CLAY.but('#d9805f'), THATCH.but('#cf9a4c')
VERDANT = SLATE.but('#3f8f7c')
FERN, PLUM, HONEY = TEAL.but('#4fb070'), TEAL.but('#b06a8e'), TEAL.but('#d9a53c')


def _skeps(x, y):
    """Beehives of straw on a plank."""
    with at(x, y):
        box(-0.34, -0.1, 0.1, 0.68, 0.2, 0.04, PLANK)
        for i in range(3):
            lathe(-0.22 + i * 0.22, 0, 0.14, [(0.085, 0), (0.09, 0.07), (0.05, 0.15), (0, 0.18)], STRAW, 12, smooth=2)


def _washing(a, b):
    for x, y in (a, b):
        rod((x, y, FLOOR), (x, y, 0.52), 0.02, OAK)
    bunting((*a, 0.5), (*b, 0.5), CREAM, BLUE, CREAM, ROSE)


def _well(x, y):
    with at(x, y):
        lathe(0, 0, 0, [(0.17, 0), (0.17, 0.2), (0.12, 0.2), (0.12, 0.08)], MASONRY, 16)
        for s in (-1, 1):
            rod((s * 0.15, 0, 0.15), (s * 0.15, 0, 0.5), 0.022, OAK)
    gable_roof(x - 0.2, y - 0.14, 0.54, 0.4, 0.28, 0.16, SHINGLE, 'x', 0.04, wall=BOARD, tile=0.1)


def human_cottage(look):
    humans.ground(2, 2)
    if look == 'b':
        humans.house(0.34, 0.28, 1.0, 1.2, 't', STRAW, 'y', 0.2, pitch=0.95)
        path(0.42, 1.55, 0.4, 0.34)
        _skeps(1.25, 1.74)
        bush(1.66, 0.9, flowers=ROSE)
        barrel(1.52, 1.3, FLOOR, 0.11, 0.26, fill=WATER)
    elif look == 'c':
        humans.house(0.26, 0.42, 1.05, 0.9, 'p', SHINGLE, 'x', 0.2)
        path(0.34, 1.42, 0.42, 0.45)
        round_tree(1.62, 0.62, FLOOR, 0.62, fruit=RED)
        with at(1.4, 1.6, 20):
            cart()
    elif look == 'd':
        humans.house(0.26, 0.3, 1.4, 0.85, 's', THATCH, 'x', 0.5, pitch=0.95)
        path(0.78, 1.26, 0.4, 0.6)
        _washing((1.3, 1.72), (1.8, 1.3))
        flower_bed(0.2, 1.45, 0.45, 0.3, ROSE, YELLOW)
    else:
        humans.house(0.3, 0.3, 0.95, 0.95, 't', ROSETILE, 'y', 0.7, pitch=0.9)
        path(0.72, 1.36, 0.42, 0.5)
        _well(1.56, 1.42)
        bush(0.35, 1.6, flowers=YELLOW)
        fence([(1.42, 0.25), (1.85, 0.25), (1.85, 0.95)], PLANK, 0.22)


def human_townhouse(tier, look):
    humans.ground(2, 2)
    if tier == 2 and look == 'd':
        humans.house(0.95, 0.32, 0.8, 0.78, 't', ROSETILE, 'x', None, smoke=False, pitch=0.85)
        humans.house(0.26, 0.3, 0.78, 1.25, 't', ROSETILE, 'y', 0.5, pitch=0.95)
        path(0.44, 1.6, 0.42, 0.3)
        table_x, table_y = 1.35, 1.5
        with at(table_x, table_y, -45):
            table(0.5, 0.26, 0.24)
            with place(0, 0.3):
                bench()
        bush(1.72, 1.25, flowers=RED)
    elif tier == 2:
        humans.house(0.26, 0.42, 1.1, 1.0, 't', SHINGLE, 'x', 0.2, dormers=1, pitch=0.9)
        round_tree(1.66, 0.5, FLOOR, 0.78)
        path(0.36, 1.5, 0.42, 0.4)
        flower_bed(0.9, 1.55, 0.5, 0.26, ROSE, CREAM)
        fence([(1.55, 1.2), (1.86, 1.2), (1.86, 1.86), (1.55, 1.86)], CREAM, 0.22)
    elif look == 'd':
        humans.house(0.92, 0.28, 0.78, 1.0, 'st', SHINGLE, 'y', None, pitch=0.95)
        humans.house(0.24, 0.42, 0.74, 1.1, 'st', ROSETILE, 'y', 0.5, smoke=False, pitch=1.05)
        path(0.4, 1.56, 0.42, 0.34)
        with at(1.3, 1.32, z=FLOOR):
            awning(0.6, 0.3, 0.62, GREEN)
        crate(1.1, 1.5, FLOOR, 0.2)
        humans.lamp(1.78, 1.78)
    else:
        humans.house(0.3, 0.3, 1.25, 1.12, 'st', CLAY.but('#c4553d'), 'x', 0.5, hip=True, pitch=0.95)
        round_tree(1.72, 1.2, FLOOR, 0.55)
        path(0.72, 1.5, 0.42, 0.4)
        for x in (0.42, 1.35):
            bush(x, 1.68, r=0.12, flowers=YELLOW)


def elf_cottage(look):
    elves.ground(2, 2)
    if look == 'b':
        elves.hall(0.35, 0.4, 1.15, 0.75, 0.68, FERN, 'x', PALEWOOD)
        effect('breath', 0.27, 0.78, 1.75)
        mushroom(1.6, 1.5, 1.2)
        stepping_stones([(0.95, 1.45), (1.05, 1.7)])
        flower_bed(0.3, 1.45, 0.4, 0.25, VIOLET, CREAM)
    elif look == 'c':
        elves.pod(0.8, 0.85, 0.42, 0.7, HONEY, walls=PALEWOOD)
        elves.pod(1.45, 0.75, 0.26, 0.45, HONEY, walls=PALEWOOD, entrance=False)
        effect('breath', 0.8, 0.85, 1.9)
        bush(1.55, 1.5, paint=JADE, flowers=YELLOW)
        stepping_stones([(0.95, 1.5), (1.05, 1.72)])
    elif look == 'd':
        living_wood(0.85, 0.8, FLOOR, 0.75, 0.16, roots=6, strands=4)
        elves.pod(0.85, 0.8, 0.44, 0.5, FERN, walls=PALEWOOD, z=0.72, entrance=False)
        effect('breath', 0.85, 0.8, 2.4)
        ladder((1.1, 1.6, FLOOR), (0.92, 1.2, 0.78))
        mushroom(1.6, 0.9, 1.1)
        mushroom(0.35, 1.5, 0.8, YELLOW)
    else:
        lathe(0.9, 0.85, FLOOR, [(0.46, 0), (0.38, 0.15), (0.36, 0.55), (0.42, 0.8)], CREAM, 28, smooth=3)
        with place(0.9, 0.85, FLOOR, turn=-10), place(0, 0.37, 0):
            door(0, 0.02, 0.3, 0.52, PALEWOOD, GOLDLEAF, steps=1, step_paint=ELFSTONE)
        for turn in (-75, 45):
            with place(0.9, 0.85, FLOOR, turn=turn), place(0, 0.36, 0):
                window(0, 0.3, 0.16, 0.24, MINT, BARK, arched=True)
        lathe(0.9, 0.85, 0.8, [(0.4, 0), (0.78, 0.02), (0.72, 0.22), (0.45, 0.46), (0, 0.58)], RED.but('#cf5a4a'), 32, smooth=4)
        for i, (dx, dy) in enumerate(around(7, 0.5, 0.4)):
            ball(0.9 + dx, 0.85 + dy, 1.22, 0.08, CREAM, 0.5, 10)
        ball(0.98, 0.95, 1.36, 0.08, CREAM, 0.5, 10)
        effect('breath', 0.9, 0.85, 1.42)
        bush(1.6, 1.5, paint=JADE, flowers=CREAM)


def elf_townhouse(tier, look):
    elves.ground(2, 2)
    stepping_stones([(1.02, 1.62), (1.1, 1.78)])
    if tier == 2 and look == 'd':
        elves.hall(0.3, 0.3, 0.95, 1.15, 0.92, HONEY, 'y')
        elves.pod(1.5, 0.65, 0.27, 0.62, HONEY, entrance=False)
        effect('breath', 0.78, 0.22, 2.15)
        bush(1.6, 1.4, paint=JADE, flowers=ROSE)
    elif tier == 2:
        elves.great_tree(1.25, 0.55, 0.95, 0.5, JADE)
        elves.pod(0.75, 1.05, 0.44, 0.9, PLUM)
        effect('breath', 0.75, 1.05, 2.1)
        mushroom(1.6, 1.45, 0.9)
    elif look == 'd':
        elves.hall(0.3, 0.42, 0.95, 1.0, 1.4, PLUM, 'y')
        elves.turret(1.5, 0.62, 0.24, 1.7, HONEY)
        effect('breath', 1.5, 0.62, 2.78)
        elves.lamp(1.55, 1.55)
    else:
        elves.pod(1.4, 0.62, 0.36, 1.0, HONEY, levels=2, entrance=False)
        elves.pod(0.72, 1.0, 0.44, 1.25, HONEY)
        effect('breath', 1.4, 0.62, 2.78)
        tube([(0.8, 0.9, 0.95, 0.05), (1.1, 0.75, 1.08, 0.05), (1.35, 0.65, 0.95, 0.05)], BARK, 10)
        elves.lamp(1.6, 1.5)
    bush(0.38, 1.58, r=0.12, paint=JADE, flowers=ROSE)


for folk, cottage, townhouse in (('Humans', human_cottage, human_townhouse), ('Elves', elf_cottage, elf_townhouse)):
    sheet = f'homes.{folk.lower()}'
    for look in 'bcde':
        sprite(f'city/buildings/R_{folk}_Residential_1_{look}', cells=(2, 2), args=(look,), sheet=sheet, quality=84)(cottage)
    for size, look in ((2, 'd'), (2, 'e'), (3, 'd'), (3, 'e')):
        name = f'city/buildings/R_{folk}_Residential_{size}_{look}'
        sprite(name, cells=(2, 2), args=(size, look), sheet=sheet, quality=84)(townhouse)


def human_manor(tier):
    """A hipped roof over a porch; later a tall house with an oriel, as narrow as its plot was dear."""
    humans.ground(2, 2)
    wine = CLAY.but('#a8433c')
    if tier == 2:
        humans.house(0.34, 0.28, 1.15, 0.95, 'st', wine, hip=True, entrance=0.5, pitch=0.85)
        for x in (0.5, 1.34):
            rod((x, 1.62, FLOOR), (x, 1.62, 0.66), 0.035, CREAM)
        tiled(lambda t: (0.4, 1.72 - 0.5 * t, 0.66 + 0.22 * t), lambda t: (1.44, 1.72 - 0.5 * t, 0.66 + 0.22 * t), wine, 0.15)
        path(0.72, 1.66, 0.42, 0.2)
        for x, flowers in ((0.36, ROSE), (1.52, YELLOW)):
            bush(x, 1.7, r=0.11, flowers=flowers)
        round_tree(1.74, 0.9, FLOOR, 0.55)
    else:
        humans.house(0.32, 0.28, 1.0, 1.12, 'stt', wine, 'y', 0.25, pitch=0.85)
        with place(1.4, 1.05, 0.95):
            lathe(0, 0, -0.1, [(0.1, -0.24), (0.28, 0), (0.28, 0.62)], LIMEWASH, 8, 0.01)
            for turn in (-22, -67, -112):
                with place(turn=turn), place(0, 0.262, 0.1):
                    window(0, 0, 0.13, 0.28, frame=OAK)
            cone_roof(0, 0, 0.5, 0.38, 0.5, VERDANT, tile=0.13)
        humans.lamp(0.22, 1.78)
        path(0.34, 1.54, 0.42, 0.34)
        with at(1.42, 1.62):
            table(0.36, 0.36, 0.22)
            rod((0, 0, 0.2), (0, 0, 0.62), 0.016, OAK)
            cone_roof(0, 0, 0.56, 0.32, 0.14, RED, tile=0.2, finial=CREAM)
        bush(1.78, 0.7, r=0.11, flowers=ROSE)


def elf_manor(tier, look):
    elves.ground(2, 2)
    if look == 'b' and tier == 2:
        # A long house in the lee of a willow.
        elves.hall(0.26, 0.62, 1.3, 0.86, 0.88, TEAL.but('#7cb83e'), 'x')
        effect('breath', 0.18, 1.05, 2.05)
        round_tree(1.62, 0.42, FLOOR, 1.05, JADE, SILVERBARK)
        stepping_stones([(0.92, 1.66), (1.0, 1.84)])
        flower_bed(0.28, 1.62, 0.42, 0.22, ROSE, YELLOW)
    elif look == 'b':
        # Rooms on a stair around an old tree.
        elves.great_tree(0.82, 0.82, 1.75, 0.72, JADE.but('#5fae5a'))
        for x, y, z, r, h in ((1.28, 0.62, 0.0, 0.36, 0.82), (0.6, 1.3, 0.42, 0.33, 0.62), (1.22, 1.2, 1.02, 0.27, 0.46)):
            if z:
                lathe(x, y, z - 0.12, [(0.1, -0.18), (r * 1.25, 0.1), (r * 1.25, 0.16)], BARK, 20, 0.01)
                tube([(0.82, 0.82, z - 0.3, 0.09), (x, y, z - 0.1, 0.07)], BARK, 8, 1)
            elves.pod(x, y, r, h, TEAL.but('#7cb83e'), z=FLOOR + z, entrance=z == 0)
        effect('breath', 1.22, 1.2, 2.45)
        ladder((1.3, 1.78, FLOOR), (0.92, 1.42, 0.56))
        mushroom(1.74, 1.36, 1.0, YELLOW)
    elif tier == 2:
        # A narrow house under a hood, and a bathing pool.
        elves.pod(0.72, 0.78, 0.4, 0.72, TEAL.but('#8a72c4'), levels=2)
        effect('breath', 0.72, 0.78, 2.35)
        effect('ripples', 1.42, 1.32, 0.08)
        with at(1.42, 1.32):
            lathe(0, 0, 0, [(0.3, 0), (0.3, 0.02)], glass('#58c8f0', 0.3), 20)
            for i, (x, y) in enumerate(around(11, 0.33)):
                rock(x, y, 0, 0.07 + 0.015 * (i % 3), ELFSTONE)
        round_tree(1.58, 0.5, FLOOR, 0.62, BLOSSOM, SILVERBARK)
    else:
        # Two towers hold a hall between them.
        violet = TEAL.but('#8a72c4')
        elves.hall(0.5, 0.55, 0.95, 0.78, 1.3, violet, 'x')
        elves.turret(0.38, 1.38, 0.21, 1.5, TEAL.but('#e9a7b8'))
        effect('breath', 0.38, 1.38, 2.5)
        elves.turret(1.58, 0.5, 0.25, 2.05, violet, pennant=TEAL)
        stepping_stones([(1.05, 1.5), (1.12, 1.78)])
        elves.lamp(1.66, 1.5)
    bush(0.32, 1.72, r=0.1, paint=JADE, flowers=CREAM)


for size in (2, 3):
    sprite(f'city/buildings/R_Humans_Residential_{size}_c', cells=(2, 2), args=(size,), quality=84)(human_manor)
    for look in 'bc':
        sprite(f'city/buildings/R_Elves_Residential_{size}_{look}', cells=(2, 2), args=(size, look), quality=84)(elf_manor)
