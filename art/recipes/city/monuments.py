"""Second and third looks of the culture buildings that a city has many of."""
from . import elves, humans
from .culture import culture
from .props import *

BRONZE = COPPER.but('#6fae96', metal=0.2, rough=0.5)


def _jet(a, b, high, paint=WATER.but('#b5ecf8', glow=0.2), radius=0.018, start=None):
    a, b = V(a), V(b)
    jet = [a, a.lerp(b, 0.35) + V((0, 0, high)), a.lerp(b, 0.75) + V((0, 0, high * 0.6)), b]
    tube(jet, paint, 6, 4, radius)
    drops(jet, min(radius * 1.35, 0.044), a.x * 3.7 + a.y * 2.3 if start is None else start)


@culture('A_Humans_Statue', 1, '_b')
def victory_column():
    humans.ground(1, 1)
    with at(0.5, 0.5):
        lathe(0, 0, 0, [(0.3, 0), (0.3, 0.06)], MASONRY, 8, 0.01)
        lathe(0, 0, 0.06, [(0.22, 0), (0.22, 0.06)], MASONRY, 8, 0.01)
        with place(z=0.12):
            column(0.95, 0.085, MARBLE)
        ball(0, 0, 1.14, 0.08, GILT)
        with place(0, 0, 1.2, turn=-45):
            for s in (-1, 1):
                leaf([(0, 0, 0.02), (s * 0.16, 0, 0.2), (s * 0.3, 0, 0.22)], 0.15, GILT, (0, 0, 1), 0.1, out=(0, 1, 0))
            tube([(0, 0, 0, 0.05), (0, 0, 0.14, 0.06), (0, 0.05, 0.22, 0.03)], GILT, 8)
            effect('sparkles', 0, 0.05, 0.12)
    for x, y in ((0.2, 0.5), (0.5, 0.84), (0.8, 0.5)):
        bush(x, y, r=0.075, flowers=YELLOW)


@culture('A_Humans_Statue', 1, '_c')
def stone_lion():
    humans.ground(1, 1)
    stone = MASONRY.but('#cdbb9c', tint=0)
    with at(0.48, 0.52, -45):
        box(-0.36, -0.2, 0, 0.72, 0.4, 0.26, MASONRY)
        with place(z=0.26):
            with place(0.1, 0, 0.14, scale=(1.7, 1, 1)):
                ball(0, 0, 0, 0.14, stone)
            tube([(-0.1, 0, 0.1, 0.13), (-0.19, 0, 0.3, 0.12)], stone)
            for i, (x, z) in enumerate(around(9, 0.13)):
                ball(-0.2 + x * 0.4, 0.02 + x * 0.9, 0.36 + z, 0.06, GILT, seg=8)
            ball(-0.22, 0.05, 0.36, 0.125, stone)
            ball(-0.25, 0.16, 0.33, 0.06, stone, 0.8, 10)
            for s in (-1, 1):
                ball(-0.23 + s * 0.045, 0.16, 0.39, 0.016, INK, seg=6)
                tube([(-0.12 + s * 0.08, 0.08, 0.05, 0.05), (-0.14 + s * 0.09, 0.22, 0.035, 0.045)], stone)
            tube([(0.32, 0, 0.12), (0.42, 0.06, 0.05), (0.33, 0.16, 0.05)], stone, radius=0.022)
            ball(0.31, 0.17, 0.06, 0.045, GILT, seg=8)
    for x, y in ((0.2, 0.2), (0.84, 0.78)):
        bush(x, y, r=0.08, flowers=ROSE)
    effect('butterflies', 0.84, 0.78, 0.12)


@culture('A_Humans_Fountain', 2, '_b')
def fish_fountain():
    humans.ground(2, 2)
    with at(1, 1):
        for r, z in ((0.82, 0), (0.74, 0.05)):
            lathe(0, 0, z, [(r, 0), (r, 0.05)], FLAGSTONE, 8, 0.012)
        with place(z=0.1):
            lathe(0, 0, 0, [(0.62, 0), (0.62, 0.16), (0.54, 0.16), (0.54, 0.05)], MASONRY, 8, 0.01)
            lathe(0, 0, 0, [(0.55, 0), (0.55, 0.11)], WATER, 8)
            rock(0, 0, 0.08, 0.22, CRAG)
            tube(
                [
                    (0.05, -0.05, 0.2, 0.05),
                    (-0.1, 0.1, 0.36, 0.13),
                    (0.04, -0.04, 0.62, 0.14),
                    (0.14, -0.14, 0.85, 0.07),
                    (0.05, -0.05, 0.98, 0.03),
                ],
                BRONZE,
            )
            for s in (-1, 1):
                leaf(
                    [(0.06, -0.06, 0.95), (0.06 + s * 0.1, -0.06 + s * 0.1, 1.08), (0.05 + s * 0.2, -0.05 + s * 0.2, 1.1)],
                    0.14,
                    BRONZE,
                    (0, 0, 1),
                )
            for x, y in around(8, 1, 0.4):
                _jet((x * 0.5, y * 0.5, 0.15), (x * 0.14, y * 0.14, 0.12), 0.32)
                wavelet(x * 0.42, y * 0.42, 0.115, 0.08, x * 2)
    for x, y in ((0.24, 1.76), (1.76, 0.24), (1.76, 1.76)):
        with at(x, y):
            lathe(0, 0, 0, [(0.07, 0), (0.11, 0.14)], CLAY, 12)
        bush(x, y, FLOOR + 0.1, r=0.1, flowers=VIOLET)


@culture('A_Humans_Fountain', 2, '_c')
def cascade():
    humans.ground(2, 2)
    spray = WATER.but('#b5ecf8', glow=0.2)
    for i in range(4):
        h, d = 0.86 - 0.22 * i, 0.3
        stones(0.4, 0.28 + i * d, FLOOR, 1.2, d, h, MASONRY, 0.15)
        box(0.6, 0.3 + i * d, FLOOR + h, 0.8, d - 0.02, 0.02, WATER, 0)
        sheet(lambda u, v: (0.62 + 0.76 * u, 0.28 + (i + 1) * d + 0.02 + 0.02 * v, FLOOR + h + 0.02 - 0.23 * v), spray, 8, 3)
        for k in range(5):
            x, y, z = 0.7 + 0.15 * k, 0.28 + (i + 1) * d, FLOOR + h + 0.025
            over = [(x, y - 0.16, z), (x, y - 0.01, z), (x, y + 0.035, z - 0.05), (x, y + 0.05, z - 0.2)]
            drops(over, 0.024, i * 0.3 + k * 0.618, 1)
    box(0.3, 1.48, FLOOR, 1.4, 0.4, 0.12, MASONRY)
    box(0.38, 1.5, FLOOR + 0.1, 1.24, 0.3, 0.03, WATER, 0)
    for x in (0.36, 1.64):
        with at(x, 0.4):
            column(1.15, 0.07)
            ball(0, 0, 1.22, 0.09, GILT)
        bush(x, 1.2, r=0.13, flowers=RED if x < 1 else YELLOW)
    beam((0.36, 0.4, 1.18), (1.64, 0.4, 1.18), 0.1, MARBLE)


def _hedge(x, y, w, d, h=0.24):
    box(x, y, FLOOR, w, d, h, FOLIAGE.but(grain='felt', mottle=0.3, bump=0.8), 0.045)


@culture('A_Humans_Garden', 3, '_b')
def maze():
    humans.ground(3, 3)
    path(0.35, 0.35, 2.3, 2.3)
    for inset in (0.22, 0.68):
        far, gap = 3 - inset, 0.42
        _hedge(inset, inset, far - inset, 0.14)
        _hedge(inset, inset, 0.14, far - inset)
        _hedge(inset, far - 0.14, 1.5 - gap / 2 - inset, 0.14)
        _hedge(1.5 + gap / 2, far - 0.14, far - 1.5 - gap / 2, 0.14)
        _hedge(far - 0.14, inset, 0.14, far - inset)
    for x, y in ((0.3, 0.3), (2.7, 0.3), (0.3, 2.7), (2.7, 2.7)):
        with at(x, y):
            for z, r in ((0.24, 0.13), (0.5, 0.1), (0.7, 0.07)):
                ball(0, 0, z + r, r, FOLIAGE, seg=14)
    with at(1.5, 1.45):
        pedestal(0.26, 0.4, MARBLE)
        lathe(0, 0, 0.4, [(0.12, 0), (0.09, 0.7), (0, 0.85)], MARBLE, 4)
        ball(0, 0, 1.28, 0.07, GILT)
    flower_bed(1.05, 1.95, 0.9, 0.2, ROSE, CREAM)
    humans.person(1.5, 2.68, VIOLET)
    humans.person(2.05, 1.6, YELLOW)
    effect('butterflies', 1.5, 2.05, 0.3)
    effect('butterflies', 2.3, 0.6, 0.55)


@culture('A_Humans_Garden', 3, '_c')
def pond_garden():
    humans.ground(3, 3)
    with at(1.5, 1.45):
        shore = [V((x, y)) * (1.02 + 0.12 * math.sin(3 * i * 0.3)) for i, (x, y) in enumerate(around(21, 1))]
        plate([(p.x, p.y) for p in shore], 0, 0.015, WATER, 0)
        for i, p in enumerate(shore):
            rock(p.x, p.y, 0, 0.1 + 0.03 * (i % 3), CRAG)
        for x, y, r in ((-0.4, 0.5, 0.13), (-0.2, 0.65, 0.09), (0.55, -0.35, 0.11)):
            lathe(x, y, 0.015, [(r, 0), (r, 0.012)], FOLIAGE, 12)
            ball(x, y, 0.05, r * 0.4, ROSE, 0.7, 8)
    red = RED.but('#b8443a', grain='wood')
    for i in range(9):
        t = i / 8
        box(0.42 + 2.0 * t, 1.3, FLOOR + 0.05 + 0.4 * math.sin(t * math.pi), 0.26, 0.42, 0.045, BOARD, 0.01)
    for y in (1.3, 1.72):
        arch_line = [(0.5 + 2.1 * i / 8, y, 0.35 + 0.42 * math.sin(i / 8 * math.pi)) for i in range(9)]
        tube(arch_line, red, radius=0.03)
        for x, _, z in arch_line[::2]:
            beam((x, y, z - 0.26), (x, y, z + 0.04), 0.05, red)
    round_tree(0.55, 0.6, FLOOR, 1.25, BLOSSOM)
    round_tree(2.6, 0.45, FLOOR, 0.85, FOLIAGE.but('#7fae38'))
    humans.lamp(2.68, 2.6)
    bush(0.35, 2.6, r=0.15, flowers=VIOLET)
    humans.person(1.5, 1.5, BLUE, z=0.5)
    effect('ripples', 1.66, 1.94, 0.08)
    effect('petals', 0.85, 0.9, 0.85)


@culture('A_Elves_Signpost', 1, '_b')
def moon_lantern():
    elves.ground(1, 1)
    with at(0.5, 0.5, -45):
        lathe(0, 0, 0, [(0.2, 0), (0.16, 0.08)], WHITESTONE, 8, 0.01)
        arc = [math.radians(-70 + 16 * i) for i in range(17)]
        tube(
            [(0.3 * math.cos(a), 0, 0.62 + 0.38 * math.sin(a), 0.035 * (1.2 - abs(i - 8) / 9)) for i, a in enumerate(arc)],
            GOLDLEAF,
            8,
            2,
        )
        tube([(0, 0, 0.08, 0.05), (0.04, 0, 0.26, 0.035)], GOLDLEAF, 8)
        with swaying(0.02, 0, 1.05, lean=8):
            lantern(0.02, 0, 0.48, 1.5, MINT, GOLDLEAF, 0.16)
    for x, y, flowers in ((0.22, 0.7, VIOLET), (0.75, 0.3, CREAM)):
        bush(x, y, r=0.09, paint=JADE, flowers=flowers)


@culture('A_Elves_Signpost', 1, '_c')
def rune_stone():
    elves.ground(1, 1)
    with at(0.48, 0.48, -45, z=0):
        slab(
            [(-0.24, 0), (0.24, 0), (0.2, 0.6), (0.06, 0.98), (-0.12, 0.9), (-0.22, 0.5)], 0.17, CRAG.but('#b9b7a6'), 0.04, -0.08
        )
        for x, z, r in ((0, 0.68, 0.09), (-0.03, 0.42, 0.07), (0.04, 0.22, 0.055)):
            with place(x, 0.085, z):
                slab(star(r, 4, 0.35), 0.02, MINT, 0)
                effect('glimmer_mint')
        tube([(0.24, 0.05, 0.05), (0.1, 0.12, 0.3), (-0.2, 0.1, 0.5), (-0.05, 0.08, 0.85)], JADE, radius=0.025)
    for x, y in ((0.25, 0.62), (0.68, 0.72), (0.8, 0.35)):
        mushroom(x, y, 0.8, VIOLET)


@culture('A_Elves_Moonwell', 2, '_b')
def stone_ring():
    elves.ground(2, 2)
    with at(1, 1):
        lathe(0, 0, 0, [(0.5, 0), (0.5, 0.03)], glass('#58c8f0', 0.45), 28)
        ring(0.52, 0.05, SILVERBARK, 0.02)
        for i, (x, y) in enumerate(around(7, 0.78, 0.2)):
            h = 0.55 + 0.13 * (i * 3 % 4)
            with place(x, y, 0, turn=i * 51):
                box(-0.09, -0.07, 0, 0.18, 0.14, h, CRAG.but('#c2bfae'), 0.035, 0.02)
                ball(0, 0, h + 0.07, 0.055, MINT, seg=10)
        with place(z=0.62), swinging(20, z=0.05), turning(20, turn=60):
            shard(0.42, glass('#9fe8ff', 0.6))
    sparkles(1, 1, 0.5, 0.35, 5, glass('#e6faff', 1))
    effect('ripples', 1, 1, 0.1)


@culture('A_Elves_Moonwell', 2, '_c')
def spring():
    elves.ground(2, 2)
    for i, (x, y, r) in enumerate(((0.55, 0.6, 0.42), (0.95, 0.45, 0.36), (0.45, 1.0, 0.3), (0.7, 0.62, 0.3))):
        rock(x, y, FLOOR + 0.32 * (i == 3), r, CRAG.but('#bdb6a2'))
    with at(1.2, 1.25):
        lathe(0, 0, 0, [(0.52, 0), (0.52, 0.03)], WATER, 24)
        for i, (x, y) in enumerate(around(13, 0.54)):
            rock(x, y, 0, 0.09 + 0.02 * (i % 3), ELFSTONE)
    for i in range(5):
        _jet((0.78 + 0.05 * i, 0.82 - 0.05 * i, 0.5), (1.0 + 0.06 * i, 1.06 - 0.05 * i, 0.06), 0.06, radius=0.04, start=i * 0.3)
    living_wood(0.5, 0.5, FLOOR + 0.3, 0.75, 0.05, bark=SILVERBARK)
    tuft(0.5, 0.5, 1.28, 0.34, AUTUMN, 0.1)
    tuft(0.78, 0.4, 1.1, 0.22, AUTUMN, 0.1)
    for x, y in ((1.72, 0.7), (0.6, 1.7)):
        bush(x, y, r=0.12, paint=JADE, flowers=ROSE)
    for i, (x, y) in enumerate(((1.07, 1.2), (1.2, 1.07), (1.3, 1.0))):
        wavelet(x, y, 0.1, 0.13, i * 0.381)


@culture('A_Elves_Grove', 3, '_b')
def birch_circle():
    elves.ground(3, 3)
    with at(1.5, 1.5):
        lathe(0, 0, 0, [(0.72, 0), (0.72, 0.05)], ELFPAVING, 36, 0.012)
        plate(star(0.6, 6, 0.5), 0.05, 0.012, GOLDLEAF, 0)
        pedestal(0.2, 0.36, WHITESTONE)
        ball(0, 0, 0.52, 0.15, MINT)
        effect('glimmer_mint', 0, 0, 0.52)
        effect('motes', 0, 0, 0.6)
    for i, (x, y) in enumerate(around(7, 1.13, 0.3)):
        h = 0.9 + 0.2 * (i % 3)
        living_wood(1.5 + x, 1.5 + y, FLOOR, h, 0.04, bark=SILVERBARK)
        tuft(1.5 + x, 1.5 + y, h + 0.22, 0.3, (JADE, AUTUMN, FOLIAGE.but('#9cbb4a'))[i % 3], 0.1, 1.25)
    elves.person(1.2, 2.1, VIOLET)
    elves.person(2.0, 1.75, CREAM)


@culture('A_Elves_Grove', 3, '_c')
def toadstool_garden():
    elves.ground(3, 3)
    for x, y, size, cap in (
        (1.0, 0.95, 6.2, RED.but('#c8503c')),
        (2.2, 0.75, 4.2, VIOLET),
        (0.6, 2.0, 3.4, YELLOW),
        (2.45, 1.6, 2.2, RED),
    ):
        mushroom(x, y, size, cap)
    with at(1.6, 2.0):
        lathe(0, 0, 0, [(0.1, 0), (0.06, 0.2), (0.26, 0.24), (0.26, 0.28)], PALEWOOD, 16)
        for x, y in around(3, 0.42, 0.4):
            lathe(x, y, 0, [(0.1, 0), (0.12, 0.12)], (ROSE, TEAL, GOLDLEAF)[round(x * 9) % 3], 12)
        for x, y in around(2, 0.12):
            lathe(x, y, 0.28, [(0.03, 0), (0.045, 0.05)], CREAM, 10)
        effect('steam', 0.12, 0, 0.3)
    elves.lamp(2.6, 2.5)
    with at(2.6, 2.5, 45):
        effect('glimmer_mint', 0, -0.2, 0.56)
    stepping_stones([(1.1, 2.3), (1.0, 2.6), (1.1, 2.85)])
    elves.person(1.1, 1.85, GREEN)
    elves.person(2.1, 2.25, BLUE)
