"""Fine addresses: villas, terraces, a college, a market hall and a champion's workshop."""
import contextlib

from . import elves, humans
from .guests import VERDIGRIS
from .props import *
from .visitors import big_top

WHITEWASH = PLASTER.but('#fbf3e2', glow=0.22)
REDBRICK = STONE.but('#b8583f', glow=0.03)
SEABLUE = BLUE.but('#2f7fc0')
HONEY = TEAL.but('#e0a236')
FERN = TEAL.but('#5fae52')
LOTUS = Paint('#f7b8cf', rough=0.5, mottle=0.08, tint=0.08, edge=0.6, glow=0.1)


def address(base, cells, tiers=1):
    return building(base, (cells, cells), tiers=tiers)


@address('R_Humans_Villa1', 2)
def guild_house(tier):
    """A gable of steps, and a sign for every trade behind it."""
    humans.ground(2, 2)
    x, y, w, d, h = 0.3, 0.28, 1.12, 1.12, 1.72
    stones(x - 0.05, y - 0.05, FLOOR, w + 0.1, d + 0.1, 0.2, MASONRY)
    box(x, y, FLOOR, w, d, h, REDBRICK, 0.012)
    top = FLOOR + h
    block = Block(x, y, FLOOR, w, d, h)
    gable_roof(x, y, top, w, d, 0.98, SLATE.but('#4c8f86'), 'y', 0.03, wall=REDBRICK, tile=0.15)
    steps = [
        (w / 2 + 0.06, -0.04),
        (w / 2 + 0.06, 0.2),
        (0.46, 0.2),
        (0.46, 0.46),
        (0.32, 0.46),
        (0.32, 0.72),
        (0.18, 0.72),
        (0.18, 1.0),
        (0.09, 1.0),
        (0.09, 1.16),
    ]
    with place(x + w / 2, y + d, top):
        slab(steps + [(-a, b) for a, b in steps[::-1]], 0.14, REDBRICK, 0.012, -0.04)
        for a, b in ((w / 2 - 0.02, 0.2), (0.39, 0.46), (0.25, 0.72), (0.135, 1.0), (0, 1.16)):
            for s in (-1, 1) if a else (1,):
                box(s * a - 0.1, -0.07, b, 0.2, 0.2, 0.06, CREAM, 0.012)
        with place(0, 0.1, 0.5, tip=90):
            lathe(0, 0, 0, [(0.15, 0), (0.15, 0.03)], GLOW, 20)
            ring(0.16, 0.03, CREAM, 0.03)
        ball(0, 0.03, 1.3, 0.075, GILT)
    for face, length in ((block.left, w), (block.right, d)):
        with face():
            for z in (0.62, 1.18, h - 0.05):
                box(-0.02, -0.02, z, length + 0.04, 0.08, 0.06, CREAM, 0.012)
            for k, z in enumerate((0.24, 0.76, 1.32)):
                for i in range(3):
                    middle = length * (i + 0.5) / 3
                    if face == block.left and k == 0 and i == 1:
                        door(middle, 0, 0.3, 0.5, SEABLUE.but(grain='wood'), CREAM, steps=1, step_paint=MASONRY)
                    else:
                        window(middle, z, 0.15, 0.27, frame=CREAM, arched=True)
            for i, paint in enumerate((BLUE, YELLOW)) if face == block.left else ():
                banner(length * (0.33 + 0.34 * i), 1.14, 0.13, 0.42, paint, out=0.08)
    # The signs of the guilds hang over the street on one long arm.
    for i, (z, emblem) in enumerate(((1.55, 'wheel'), (1.0, 'boot'))):
        with place(x + w, y + d * 0.78, FLOOR + z):
            rod((0, 0, 0), (0.44, 0, 0), 0.022, IRON)
            with place(0.28, 0, 0, turn=-45), swinging(24, start=i / 2, lean=14), place(z=-0.17):
                rod((0, 0, 0.02), (0, 0, 0.17), 0.008, IRON)
                with place(tip=90):
                    lathe(0, 0, -0.02, [(0.14, 0), (0.14, 0.03)], (RED, GREEN)[i], 20)
                    ring(0.14, 0.018, GILT, 0)
                slab(star(0.09, 4 + i), 0.03, GILT, 0.005)
    barrel(1.62, 1.5, FLOOR, 0.11, 0.27)
    humans.person(1.35, 1.72, BLUE)
    humans.person(0.5, 1.78, YELLOW, RED)
    humans.lamp(0.2, 1.66)
    bush(1.74, 0.6, r=0.11, flowers=RED)


@address('R_Elves_Villa1', 2)
def nest_house(tier):
    """The guild lives in one tree, each trade in a nest of its own."""
    elves.ground(2, 2)
    living_wood(0.98, 0.98, FLOOR, 2.1, 0.13, bark=BARK, roots=6, strands=4, twist=1.6)
    for i, (turn, z, r) in enumerate(((52, 0.62, 0.36), (-52, 1.06, 0.33), (14, 1.58, 0.3), (150, 1.5, 0.26))):
        a = math.radians(turn + 45)
        x, y = 0.98 + 0.48 * math.cos(a), 0.98 + 0.48 * math.sin(a)
        tube(
            [
                (0.98, 0.98, z + 0.62 + r, 0.07),
                ((x + 0.98) / 2, (y + 0.98) / 2, z + 0.86 + r, 0.055),
                (x, y, z + 0.66 + r, 0.035),
            ],
            BARK,
            8,
        )
        with place(x, y, z):
            weave = (PALEWOOD, PALEWOOD.but('#d9a45c'))
            for k in range(9):
                t0, t1 = k / 9, (k + 1) / 9
                q = [r * (0.5 + 0.5 * math.sin(0.35 + t * 2.35)) * 1.06 for t in (t0, t1)]
                lathe(
                    0,
                    0,
                    0,
                    [(q[0], t0 * r * 2.1), (max(q) + 0.016, (t0 + t1) / 2 * r * 2.1), (q[1], t1 * r * 2.1)],
                    weave[k % 2],
                    26,
                )
            leaf_dome(0, 0, r * 1.75, r * 1.08, r * 1.25, (TEAL.but('#c96a4e'), TEAL, HONEY, FERN)[i], 8, 2, GOLDLEAF, 0.1)
            with place(turn=-45 if i != 3 else -80), place(0, r * 1.0, r * 0.5):
                slab(arch(0.25, 0.34), 0.05, GOLDLEAF, 0.008, -0.02)
                slab(arch(0.18, 0.28), 0.066, GLOW, 0, -0.02)
    effect('breath', 1.23, 1.4, 2.95)
    for i in range(13):
        a, z = math.radians(95 - i * 21), 0.12 + i * 0.085
        r = 0.3
        box(0.98 + r * math.cos(a) - 0.07, 0.98 + r * math.sin(a) - 0.07, z, 0.16, 0.16, 0.035, PALEWOOD, 0.01)
    for dx, dy, z, r in ((-0.12, -0.12, 2.5, 0.36), (-0.38, 0.1, 2.3, 0.26), (0.1, -0.38, 2.3, 0.26)):
        tuft(0.98 + dx, 0.98 + dy, z, r, FOLIAGE.but('#7da648'), 0.1)
    mushroom(1.72, 1.0, 1.1)
    elves.person(1.25, 1.72, ROSE)
    bush(0.4, 1.74, r=0.11, paint=JADE, flowers=YELLOW)


@address('R_Humans_Villa2', 2)
def merchants_palace(tier):
    """Arcades, balconies and a dome of gold that ships steer by."""
    humans.ground(2, 2)
    marble = MARBLE.but('#f6ead0', glow=0.08)
    x, y, w, z = 0.26, 0.26, 1.36, FLOOR
    box(x - 0.08, y - 0.08, z, w + 0.16, w + 0.16, 0.12, MASONRY, 0.02)
    z += 0.12
    for level, (h, inset) in enumerate(((0.72, 0), (0.66, 0.05), (0.5, 0.22))):
        x0, y0, size = x + inset, y + inset, w - 2 * inset
        box(x0, y0, z, size, size, h, marble, 0.015)
        block = Block(x0, y0, z, size, size, h)
        for face in (block.left, block.right):
            with face():
                count = (4, 4, 3)[level]
                for i in range(count):
                    middle = size * (i + 0.5) / count
                    if level == 0:
                        slab([(middle + a, b) for a, b in arch(0.26, 0.6, 0)], 0.03, GLOW.but('#e89a48', glow=0.45), 0)
                        rod((middle - size / count / 2, 0.05, 0), (middle - size / count / 2, 0.05, 0.5), 0.04, CREAM)
                    else:
                        window(middle, 0.16, 0.15, 0.3, frame=GILT, arched=True)
                if level == 0:
                    rod((size, 0.05, 0), (size, 0.05, 0.5), 0.04, CREAM)
                if level == 1:
                    for i in range(9):
                        rod((size * (i + 0.5) / 9, 0.13, 0), (size * (i + 0.5) / 9, 0.13, 0.13), 0.018, CREAM)
                    box(0, 0, -0.03, size, 0.18, 0.04, marble, 0.01)
                    box(0, 0.11, 0.12, size, 0.05, 0.03, GILT, 0.008)
        z += h
        box(x0 - 0.06, y0 - 0.06, z - 0.01, size + 0.12, size + 0.12, 0.07, CREAM if level < 2 else GILT, 0.015)
        z += 0.05
    middle = x + w / 2
    with place(middle, middle, z):
        lathe(
            0,
            0,
            0,
            [(0.42, 0), (0.42, 0.14), (0.46, 0.17), (0.54, 0.32), (0.5, 0.5), (0.3, 0.68), (0.1, 0.84), (0.05, 1.0), (0, 1.02)],
            GILT.but('#f5b93a'),
            32,
            smooth=3,
        )
        for px, py in around(12, 1, 0.13):
            tube(
                [(px * q, py * q, h) for q, h in ((0.47, 0.17), (0.55, 0.33), (0.51, 0.5), (0.31, 0.68), (0.11, 0.84))],
                COPPER,
                6,
                3,
                0.014,
            )
        rod((0, 0, 1.0), (0, 0, 1.22), 0.018, GILT)
        with place(0, 0, 1.22, turn=-45, scale=0.34), swinging(32, turn=28):  # a ship for a weathercock
            slab([(-0.5, 0.16), (-0.34, 0), (0.34, 0), (0.55, 0.2)], 0.08, GILT, 0.02)
            slab([(-0.03, 0.16), (0.03, 0.16), (0.03, 0.9), (-0.03, 0.9)], 0.06, GILT, 0)
            slab([(0.06, 0.26), (0.42, 0.3), (0.06, 0.85)], 0.05, CREAM, 0)
            slab([(-0.06, 0.26), (-0.36, 0.3), (-0.06, 0.72)], 0.05, RED, 0)
    for px, py in ((x + 0.1, x + w - 0.1), (x + w - 0.1, x + 0.1), (x + w - 0.1, x + w - 0.1)):
        with place(px, py, FLOOR + 1.62):
            lathe(0, 0, 0, [(0.08, 0), (0.11, 0.08), (0.08, 0.18), (0, 0.3)], GILT, 14, smooth=2)
    with place(middle + 0.02, x + w, FLOOR + 0.12):
        awning(0.5, 0.36, 0.66, VIOLET)
        box(-0.2, 0.02, -0.09, 0.4, 0.36, 0.08, RED, 0.008)
    crate(1.3, 1.72, FLOOR, 0.18)
    with at(0.5, 1.82):
        heap_of(GILT, 0.08, 7)
    humans.person(0.78, 1.84, VIOLET, RED)
    bush(1.82, 1.0, r=0.1, flowers=ROSE)
    bush(1.82, 0.45, r=0.1, flowers=ROSE)


@address('R_Elves_Villa2', 2)
def lotus_palace(tier):
    """It opens in the morning and closes when the merchant has gone to bed."""
    elves.ground(2, 2)
    with at(0.96, 0.96):
        lathe(0, 0, 0, [(0.82, 0), (0.82, 0.05), (0.7, 0.05), (0.7, 0.11)], ELFSTONE, 40, 0.012)
        lathe(0, 0, 0.1, [(0.58, 0), (0.5, 0.2), (0.43, 0.75), (0.46, 1.15), (0.6, 1.42)], WHITESTONE, 36, smooth=3)
        for turn in (-98, -45, 8):
            for z, wide, tall in ((0.2, 0.24, 0.42), (0.8, 0.18, 0.36)):
                with place(turn=turn), place(0, (0.53, 0.45)[z > 0.5], z):
                    if turn == -45 and z < 0.5:
                        door(0, 0, 0.3, 0.5, VIOLET.but(grain='wood'), GOLDLEAF, steps=1, step_paint=ELFSTONE)
                    else:
                        window(0, 0, wide * 0.8, tall, MINT, GOLDLEAF, arched=True)
        for z, r in ((0.72, 0.455), (1.3, 0.52)):
            with place(z=z):
                ring(r, 0.028, GOLDLEAF)
        for layer, (count, inner, reach, low, high, paint) in enumerate(
            (
                (9, 0.5, 1.02, 1.32, 1.72, LOTUS.but('#e98fb4')),
                (9, 0.45, 0.8, 1.42, 2.08, LOTUS),
                (7, 0.36, 0.55, 1.5, 2.3, LOTUS.but('#fde0ea')),
            )
        ):
            # The innermost leaves fold a little and open again.
            folded = (1 - math.cos(math.tau * moment())) / 2 if layer == 2 else 0
            reach, high = reach * (1 - 0.3 * folded), high + 0.06 * folded
            with moving(24, shade=True) if layer == 2 else place():
                for i in range(count):
                    a = (i + 0.5 * layer) * math.tau / count
                    o = V((math.cos(a), math.sin(a), 0))
                    leaf(
                        [
                            o * inner + V((0, 0, low)),
                            o * (inner + reach) / 2 * 1.18 + V((0, 0, (low + high) / 2 - 0.05)),
                            o * reach + V((0, 0, high)),
                        ],
                        lambda v: math.tau * reach / count * 1.12 * (0.6 + 0.4 * math.sin(v * math.pi)) * pointed(v, 0.5, 2.2),
                        paint,
                        (-o.y, o.x, 0),
                        0.32,
                        0.03,
                        GOLDLEAF if layer < 2 else None,
                        out=o,
                    )
        with place(z=1.5):
            leaf_dome(0, 0, 0.28, 0.34, 0.72, GOLDLEAF, 8, 1, CREAM, 0.04)
            lathe(0, 0, 0, [(0.34, 0), (0.32, 0.34)], GLOW, 20)
        effect('breath', 0, 0, 2.92)
    for x, y in ((1.72, 0.5), (0.5, 1.72)):
        with at(x, y):
            lathe(0, 0, 0, [(0.17, 0), (0.17, 0.02)], glass('#58c8f0', 0.3), 18)
            for px, py in around(5, 0.08):
                ball(px, py, 0.05, 0.05, LOTUS, 0.9, 8)
    elves.person(1.76, 1.25, VIOLET)


def _parasol(x, y, z, r, paint, h=0.42):
    rod((x, y, z), (x, y, z + h), 0.016, OAK)
    with place(x, y, z + h - 0.08), turning(18, turn=72):
        big_top(r, 0, 0, 0.15, paint.but(tint=0), CREAM, count=10, open_side=range(10))


def _deckchair(x, y, z, turn, paint):
    with place(x, y, z, turn=turn, scale=0.8):
        sheet(lambda u, v: ((u - 0.5) * 0.17, 0.2 - 0.36 * v, 0.07 + 0.28 * max(0, v - 0.4) ** 1.1), paint, 2, 8, 0.016)
        for s in (-1, 1):
            beam((s * 0.1, 0.2, 0), (s * 0.1, -0.14, 0.26), 0.022, OAK)
            beam((s * 0.1, -0.12, 0), (s * 0.1, 0.06, 0.14), 0.022, OAK)


@address('A_Humans_Terrace', 2, 3)
def sunny_terrace(tier):
    """White cubes, each with the roof of the one below for a terrace."""
    humans.ground(2, 2)
    cubes = ((0.28, 0.28, 1.4, 1.4, 0.66), (0.28, 0.28, 1.4, 0.85, 0.62), (0.28, 0.28, 0.72, 0.85, 0.58))[:tier]
    z = FLOOR
    for level, (x, y, w, d, h) in enumerate(cubes):
        box(x, y, z, w, d, h, WHITEWASH, 0.05)
        block = Block(x, y, z, w, d, h)
        for face, length in ((block.left, w), (block.right, d)):
            with face():
                count = max(1, round(length / 0.46))
                for i in range(count):
                    middle = length * (i + 0.5) / count
                    if face == block.left and i == 0:
                        door(middle, 0.02, 0.26, 0.46, SEABLUE.but(grain='wood'), SEABLUE, steps=0)
                    else:
                        window(middle, 0.2, 0.16, 0.24, frame=CREAM, shutters=SEABLUE, flowers=ROSE if i % 2 else None)
        z += h
        box(x - 0.03, y - 0.03, z - 0.02, w + 0.06, d + 0.06, 0.05, WHITEWASH, 0.02)
        box(x + 0.06, y + 0.06, z + 0.025, w - 0.12, d - 0.12, 0.015, PLANK.but('#d9a066'), 0)
        z += 0.035
    x, y, w, d, _ = cubes[-1]
    # The topmost roof belongs to the pergola.
    for px in (x + 0.1, x + w - 0.1):
        for py in (y + 0.1, y + min(d, 0.75) - 0.08):
            rod((px, py, z), (px, py, z + 0.48), 0.028, WHITEWASH)
    for i in range(6):
        py = y + 0.06 + i * (min(d, 0.75) - 0.1) / 5
        box(x + 0.02, py, z + 0.47, w - 0.04, 0.035, 0.035, PALEWOOD, 0.006)
    for i in range(round(w * 9)):
        px, py = x + 0.1 + (w - 0.2) * (i * 0.618 % 1), y + 0.12 + (min(d, 0.75) - 0.22) * ((i * 0.7549 + 0.3) % 1)
        tuft(px, py, z + 0.53, 0.13, JADE, 0.07, 0.55)
        for k in range(4):
            ball(
                px + 0.1 * math.cos(k * 1.6 + i),
                py + 0.1 * math.sin(k * 1.6 + i),
                z + 0.59,
                0.036,
                (ROSE, VIOLET.but('#c05ad0'))[i % 2],
                0.9,
                7,
            )
    if tier == 1:
        _parasol(1.28, 1.36, FLOOR + 0.7, 0.25, RED)
        _deckchair(0.92, 1.38, FLOOR + 0.7, -45, BLUE)
    if tier >= 2:
        deck = FLOOR + 0.7
        _parasol(1.38, 1.38, deck, 0.26, RED)
        _deckchair(0.6, 1.42, deck, -45, YELLOW)
        box(0.84, 1.26, deck, 0.32, 0.3, 0.05, WHITEWASH, 0.015)
        box(0.87, 1.29, deck + 0.02, 0.26, 0.24, 0.035, glass('#39c0dc', 0.35), 0)
    if tier == 3:
        _parasol(1.3, 0.66, FLOOR + 1.35, 0.24, YELLOW)
        _deckchair(1.5, 0.9, FLOOR + 1.35, -80, RED)
    with at(1.78, 1.2):
        lathe(0, 0, 0, [(0.07, 0), (0.1, 0.16)], CLAY, 12)
        tuft(0, 0, 0.26, 0.13, JADE, 0.07)
    with at(0.5, 1.84):
        lathe(0, 0, 0, [(0.06, 0), (0.09, 0.14)], CLAY, 12)
        bush(0, 0, 0.12, 0.09, flowers=RED)
    effect('butterflies', x + w, y + min(d, 0.75), z + 0.5)
    humans.person(1.2, 1.84, YELLOW)


@address('A_Elves_Terrace', 2, 3)
def leaf_terrace(tier):
    """Decks on the boughs of a sunflower, each nearer the sun."""
    elves.ground(2, 2)
    high = 1.0 + 0.52 * tier
    stem = [(0.9, 0.9, FLOOR), (0.82, 0.98, high * 0.35), (0.98, 0.84, high * 0.7), (0.95, 0.95, high)]
    tube([(*p, 0.13 - 0.02 * i) for i, p in enumerate(stem)], FERN.but('#6f9f48'), 12)
    decks = ((1.28, 0.72, 0.55, 0.4), (0.68, 1.3, 1.02, 0.38), (1.25, 0.78, 1.52, 0.34))[:tier]
    for i, (x, y, z, r) in enumerate(decks):
        tube(
            [(0.9, 0.9, z - 0.4, 0.07), ((x + 0.9) / 2, (y + 0.9) / 2, z - 0.16, 0.055), (x, y, z - 0.02, 0.05)],
            FERN.but('#6f9f48'),
            8,
        )
        lathe(x, y, z - 0.04, [(r * 0.7, -0.05), (r * 1.02, 0), (r * 1.02, 0.05)], PALEWOOD, 28, 0.012)
        for k in range(10):
            a = k * math.tau / 10
            o = V((math.cos(a), math.sin(a), 0))
            leaf(
                [V((x, y, z - 0.07)) + o * r * 0.5, V((x, y, z - 0.06)) + o * r * 1.0, V((x, y, z - 0.15)) + o * r * 1.32],
                r * 0.72,
                JADE,
                rib=GOLDLEAF,
                droop=0.25,
            )
        for px, py in around(16, r * 0.96):
            if px + py > -r * 0.5:
                rod((x + px, y + py, z), (x + px, y + py, z + 0.14), 0.012, WHITESTONE)
        with place(x, y, z):
            ring(r * 0.96, 0.018, GOLDLEAF, 0.15)
        _deckchair(x + 0.08, y + 0.06, z + 0.01, -45 + 50 * i, (ROSE, BLUE, YELLOW)[i])
        with place(x, y, z):
            lathe(-r * 0.4, -r * 0.4, 0, [(0.06, 0), (0.05, 0.16), (0.11, 0.2)], PALEWOOD, 10)
    with place(0.95, 0.95, high, turn=-45), place(0, 0.1, 0.1, tip=38):
        r = 0.36 + 0.05 * tier
        seeds = BARK.but('#7a4a2a', glow=0.11)  # just enough for snow to melt on the flower
        for k in range(2):
            for i in range(15):
                a = (i + 0.5 * k) * math.tau / 15
                o = V((math.cos(a), math.sin(a), 0))
                leaf(
                    [o * r * 0.8, o * (r * 1.25) + V((0, 0, 0.06 - 0.03 * k)), o * (r * 1.72 - 0.06 * k) + V((0, 0, 0.02))],
                    r * 0.42,
                    (SUN, SUN.but('#f59a2c'))[k],
                    (-o.y, o.x, 0),
                    0.2,
                    0.02,
                )
        lathe(0, 0, -0.06, [(r * 0.6, -0.04), (r * 0.95, 0), (r * 0.9, 0.1), (r * 0.5, 0.16), (0, 0.17)], seeds, 30)
        for i in range(48):
            q, a = r * 0.86 * math.sqrt((i + 0.5) / 48), i * 2.399963
            ball(q * math.cos(a), q * math.sin(a), 0.1 - 0.1 * (q / r) ** 3, r * 0.075, seeds.but('#a8662c', tint=0.25), 0.8, 6)
        effect('butterflies', r * 1.8, 0, 0.1)  # beside the petals, where they are seen
    elves.pod(0.52, 0.5, 0.27, 0.5, HONEY, entrance=False)
    for x, y, robe in ((1.66, 1.3, VIOLET), (1.2, 1.76, CREAM)):
        elves.person(x, y, robe)
    bush(1.78, 0.5, r=0.11, paint=JADE, flowers=YELLOW)


SUN = Paint('#ffc42e', rough=0.5, mottle=0.08, tint=0.1, edge=0.5, glow=0.11)


def _fruit(x, y, z, paint, count=7, r=0.05):
    for i in range(count):
        a, q = i * 2.4, 0.11 * math.sqrt(i / count)
        ball(x + q * math.cos(a), y + q * math.sin(a), z + 0.07 * (1 - i / count), r, paint, 1, 8)


def _stalls(people, r, count, paints):
    """A ring of tables that leaves the side you see open enough to look in."""
    for i, (x, y) in enumerate(around(count, r, 0.26)):
        turn = math.degrees(math.atan2(y, x)) - 90
        with place(x, y, 0, turn=turn):
            table(0.42, 0.22, 0.2, BOARD if people is humans else PALEWOOD)
            _fruit(-0.09, 0, 0.23, paints[i % len(paints)])
            _fruit(0.1, 0, 0.23, paints[(i + 2) % len(paints)])


@address('A_Humans_GrandMarket', 3, 3)
def market_hall(tier):
    """One great round roof, and under it everything there is."""
    humans.ground(3, 3)
    roof = THATCH.but('#e08a32', grain='plain', rough=0.6, mottle=0.1, edge=0.35)
    goods = (RED, YELLOW, GREEN, CLAY.but('#f08a2c'), VIOLET)
    r = 0.98 + 0.06 * tier
    with at(1.42, 1.42):
        lathe(0, 0, 0, [(r + 0.18, 0), (r + 0.18, 0.06), (r + 0.06, 0.06), (r + 0.06, 0.12)], MASONRY, 8, 0.015)
        with place(z=0.12):
            _stalls(humans, r - 0.22, 8, goods)
            if tier > 1:
                lathe(0, 0, 0, [(0.34, 0), (0.34, 0.9)], REDBRICK, 8, 0.012)
            for x, y in around(8, r, math.pi / 8):
                with place(x, y, 0):
                    if tier == 1:
                        beam((0, 0, 0), (0, 0, 0.82), 0.1, OAK)
                    else:
                        column(0.82, 0.06, CREAM)
            lathe(0, 0, 0.8, [(r + 0.08, 0), (r + 0.08, 0.09)], OAK if tier == 1 else CREAM, 8, 0.012)
            cone_roof(0, 0, 0.84, r + 0.28, 0.62 + 0.05 * tier, roof, 0.1, 0.17)
            top = 1.25 + 0.04 * tier
            if tier > 1:
                # A drum of windows carries a second roof.
                q = 0.46 + 0.04 * tier
                lathe(0, 0, top - 0.22, [(q, 0), (q, 0.5)], LIMEWASH, 8, 0.01)
                for i in range(8):
                    with place(turn=i * 45 - 22.5), place(0, q * 0.925, top - 0.02):
                        window(0, 0, 0.17, 0.2, frame=OAK)
                cone_roof(0, 0, top + 0.26, q + 0.2, 0.52, roof, 0.1, 0.15)
                top += 0.78
            if tier == 3:
                lathe(0, 0, top - 0.2, [(0.17, 0), (0.17, 0.34)], LIMEWASH, 8, 0.01)
                cone_roof(0, 0, top + 0.12, 0.3, 0.36, VERDIGRIS, 0.1, 0.12)
                with resting():
                    flag(0, 0, top + 0.45, 0.42, RED, 0.4)
            elif tier == 1:
                with resting():
                    flag(0, 0, top + 0.22, 0.42, RED, 0.36)
    # The horn of plenty.
    with at(2.5, 2.45, -45, 0.72 + 0.16 * tier):
        pedestal(0.2, 0.16, MASONRY)
        tube(
            [(0.1, 0, 0.2, 0.13), (-0.08, 0, 0.3, 0.1), (-0.22, 0, 0.46, 0.06), (-0.16, 0, 0.58, 0.02)],
            GILT if tier == 3 else PLANK,
            12,
        )
        for i, paint in enumerate(goods):
            ball(0.2 + 0.07 * (i % 3), 0.04 * (i - 2), 0.17 + 0.05 * (i % 2), 0.06, paint, 1, 10)
        for i, paint in enumerate(goods):
            with appearing(30) as now:  # fruit tumbles out of the horn and vanishes on the ground
                way = (now + i / 5) % 1
                high = 0.25 + 0.42 * way - 0.64 * way**2
                size = 0.068 * min(1, 0.4 + 5 * way, 8 * (1 - way)) + 1e-3
                ball(0.14 + 0.58 * way, 0.3 * (i * 0.618 % 1 - 0.4) * way, high, size, paint, 1, 10)
    for x, y, robe in ((1.75, 2.68, BLUE), (2.7, 1.7, GREEN), (0.62, 2.62, ROSE), (2.62, 0.7, YELLOW))[: 1 + tier]:
        humans.person(x, y, robe)
    if tier > 1:
        crate(1.2, 2.72, FLOOR, 0.2)
        barrel(2.78, 1.25, FLOOR, 0.1, 0.25)


@address('A_Elves_GrandMarket', 3, 3)
def parasol_market(tier):
    """Stalls in the shade of flowers that were planted for it."""
    elves.ground(3, 3)
    goods = (ROSE, YELLOW, TEAL, VIOLET, CREAM)
    shades = (
        (1.02, 1.02, 1.35, 0.86, TEAL.but('#2f9fb5')),
        (2.2, 0.85, 0.95, 0.62, HONEY),
        (0.8, 2.2, 0.88, 0.6, TEAL.but('#d97a9a')),
        (2.28, 2.05, 0.72, 0.5, FERN),
        (1.55, 0.42, 1.9, 0.55, TEAL.but('#8f72c8')),
    )
    for i, (x, y, h, r, paint) in enumerate(shades[: (2, 4, 5)[tier - 1]]):
        h += 0.1 * tier
        tube([(x, y, FLOOR, 0.07), (x + 0.07, y - 0.04, h * 0.5, 0.05), (x, y, h + 0.06, 0.04)], SILVERBARK, 10)
        lathe(x, y, h, [(r * 1.0, 0), (r * 0.8, 0.09), (0, 0.2)], paint, 28, smooth=2)
        count = 12
        for k in range(count):
            a = k * math.tau / count + i
            o = V((math.cos(a), math.sin(a), 0))
            at_ = V((x, y, h))
            leaf(
                [
                    at_ + V((0, 0, 0.25)),
                    at_ + o * r * 0.55 + V((0, 0, 0.2)),
                    at_ + o * r * 0.98 + V((0, 0, 0.03)),
                    at_ + o * r * 1.2 + V((0, 0, 0.05)),
                ],
                lambda v: math.tau * r / count * (0.35 + 0.85 * v) * pointed(v, 0.7, 2.4),
                paint,
                (-o.y, o.x, 0),
                0.2,
                0.024,
                GOLDLEAF,
            )
        knob(x, y, h + 0.2, GOLDLEAF, 0.8)
        if i % 2 == 0:
            lantern(x + r * 0.75, y + r * 0.35, h - 0.34, 0.9, MINT, GOLDLEAF, 0.16)
            effect('glimmer_mint', x + r * 0.75, y + r * 0.35, h - 0.26)
            if not i:
                effect('butterflies', x, y + r * 0.8, h + 0.12)
        with at(x + 0.12, y + 0.28, -45 if i % 2 else 0):
            table(min(0.75, r * 1.1), 0.26, 0.22, PALEWOOD)
            _fruit(-0.17, 0, 0.25, goods[i % 5])
            _fruit(0.02, 0, 0.25, goods[(i + 1) % 5])
            _fruit(0.19, 0, 0.25, goods[(i + 3) % 5])
    with at(1.62, 1.72):
        lathe(0, 0, 0, [(0.34, 0), (0.34, 0.03)], ELFPAVING, 20)
        with place(scale=0.75 + 0.12 * tier, turn=-45):
            lathe(0, 0, 0, [(0.16, 0), (0.26, 0.2), (0.3, 0.24)], PALEWOOD, 16, 0.01)
            for i, paint in enumerate((*goods, RED, GREEN)):
                ball(0.15 * math.cos(i * 2.4), 0.15 * math.sin(i * 2.4), 0.28 + 0.03 * (i % 3), 0.1, paint, 1, 10)
            ball(0, 0, 0.38, 0.12, GOLDLEAF, 1, 12)
    for x, y, robe in ((2.62, 2.62, VIOLET), (1.7, 2.6, CREAM), (2.72, 1.4, ROSE), (1.3, 2.75, BLUE))[: 1 + tier]:
        elves.person(x, y, robe)


@address('A_Humans_College', 4, 3)
def college(tier):
    """Two towers that disagree, and a chessboard to settle it."""
    humans.ground(4, 4)
    brick, cream = REDBRICK.but('#c4654a'), CREAM
    roof = VERDIGRIS.but('#58ab92')
    low = 0.95 + 0.25 * tier
    # The hall between them stands on an arch.
    x, y, w, d = 0.95, 0.55, 1.9, 1.05
    h = 0.95 if tier == 1 else 1.35
    box(x, y, FLOOR, w, d, h, brick, 0.012)
    block = Block(x, y, FLOOR, w, d, h)
    with block.left():
        slab([(w / 2 + a, b) for a, b in arch(0.8, 0.86, 0)], 0.06, cream, 0.012, -0.02)
        slab([(w / 2 + a, b) for a, b in arch(0.62, 0.76, 0)], 0.075, INK.but('#5a3a2c'), 0, -0.02)
        for s in (-1, 1):
            with place(w / 2 + s * 0.3, 0.04, 0, turn=-s * 55):
                box(min(0, -s * 0.3), 0, 0, 0.3, 0.05, 0.56, SEABLUE.but(grain='wood'), 0.01)
        for i in (0, 1, 2, 3, 4) if tier > 1 else ():
            window(w * (i + 0.5) / 5, 0.95, 0.17, 0.26, frame=cream, arched=True)
        for i in (0, 4):
            window(w * (i + 0.5) / 5, 0.28, 0.17, 0.32, frame=cream, arched=True)
        box(0, -0.02, h - 0.08, w, 0.08, 0.08, cream, 0.012)
    gable_roof(x, y, FLOOR + h, w, d, 0.62, roof, 'x', 0.08, wall=brick, tile=0.16)
    if tier == 3:
        with place(x + w / 2, y + d / 2, FLOOR + h + 0.5):
            lathe(0, 0, 0, [(0.27, 0), (0.27, 0.32)], cream, 8, 0.01)
            ribbed_dome(0.34, 0.36, GILT, 0.32)
    # Either: square, with steps. Or: round, with a dome.
    top = low + 0.62
    stones(0.3, 0.42, FLOOR, 0.86, 0.86, top, MASONRY, 0.17, 0.28)
    tower_block = Block(0.3, 0.42, FLOOR, 0.86, 0.86, top)
    for face in (tower_block.left, tower_block.right):
        with face():
            for z in (0.5, 1.15, 1.8)[:tier]:
                window(0.43, z, 0.2, 0.36, frame=OAK, arched=True)
    hip_roof(0.3, 0.42, FLOOR + top, 0.86, 0.86, 0.85, SLATE.but('#c8862e'), 0.12, tile=0.16)
    with place(3.05, 1.05, FLOOR):
        r = 0.52
        lathe(
            0,
            0,
            0,
            [(r + 0.06, 0), (r + 0.06, 0.16), (r, 0.18), (r, top - 0.12), (r + 0.07, top - 0.08), (r + 0.07, top)],
            brick,
            32,
            0.01,
        )
        for z in (0.76, 1.36)[: max(1, tier - 1)]:
            ring(r + 0.005, 0.03, cream, z)
        for turn in (-100, -50, 0):
            for z in (0.3, 0.88, 1.5)[: max(2, tier)]:
                with place(turn=turn), place(0, r - 0.01, z):
                    window(0, 0, 0.17, 0.34, frame=cream, arched=True)
        with place(z=top):
            ribbed_dome(r + 0.04, 0.62, roof, 0)
    # The board.
    size, cells = 0.25, 6
    with at(1.3, 2.12):
        box(-0.07, -0.07, -0.02, size * cells + 0.14, size * cells + 0.14, 0.05, MASONRY, 0.012)
        for i in range(cells):
            for j in range(cells):
                box(i * size, j * size, 0.02, size, size, 0.022, (CREAM, INK.but('#4a5568', rough=0.7))[(i + j) % 2], 0.004)
        men = (
            (0, 1, 'k', 1),
            (1, 3, 'p', 1),
            (3, 1, 'p', 1),
            (4, 4, 'k', 0),
            (2, 4, 'p', 0),
            (5, 2, 'r', 0),
            (4, 0, 'r', 1),
            (1, 5, 'p', 0),
        )[: 2 + 2 * tier]
        for number, (i, j, kind, white) in enumerate(men):
            paint = MARBLE.but('#fff3da', glow=0.1) if white else REDBRICK.but('#b03a35', grain='plain')
            with contextlib.ExitStack() as move:
                if number in (1, 3):
                    away = _moved(number / 12)
                    move.enter_context(moving(32, x=away * size, z=0.2 * away * (1 - away)))
                move.enter_context(place((i + 0.5) * size, (j + 0.5) * size, 0.04))
                if kind == 'r':
                    lathe(0, 0, 0, [(0.1, 0), (0.075, 0.06), (0.07, 0.26), (0.1, 0.3), (0.1, 0.38), (0.06, 0.38)], paint, 16)
                else:
                    tall = 0.5 if kind == 'k' else 0.28
                    lathe(
                        0,
                        0,
                        0,
                        [(0.1, 0), (0.085, 0.05), (0.045, tall * 0.45), (0.05, tall * 0.7), (0.08, tall * 0.78)],
                        paint,
                        16,
                    )
                    ball(0, 0, tall * 0.92, 0.07, paint, 1, 12)
                    if kind == 'k':
                        ball(0, 0, tall * 1.1, 0.035, GILT, 1, 8)
    humans.person(1.0, 2.6, BLUE, BLUE, 10)
    humans.person(3.1, 2.85, RED, RED, 110)
    if tier > 1:
        humans.person(2.2, 3.75, YELLOW, None, 180)
        humans.lamp(3.6, 2.2)
    with at(0.6, 3.2):
        bench()
    round_tree(0.55, 2.2, FLOOR, 0.85 + 0.1 * tier)
    bush(3.6, 3.5, r=0.15, flowers=YELLOW)


def _moved(start):
    """How far a piece has come to its next square: it goes, waits for an answer and takes its move back."""
    now = (moment() - start) % 1
    there, back = (min(max((now - since) / 0.16, 0), 1) for since in (0, 0.5))
    return there * there * (3 - 2 * there) - back * back * (3 - 2 * back)


def ribbed_dome(r, h, paint, z):
    """A ribbed dome with a lantern."""
    profile = [(r * math.cos(i * math.pi / 16), z + h * math.sin(i * math.pi / 16)) for i in range(8)] + [(0.04, z + h)]
    lathe(0, 0, 0, profile, paint, 28)
    for x, y in around(10, 1, 0.16):
        tube([(x * q, y * q, b) for q, b in profile[::2]], GILT, 6, 3, 0.018)
    lathe(0, 0, z + h - 0.03, [(0.09, 0), (0.09, 0.14), (0.12, 0.16), (0, 0.3)], GILT, 14)


@address('A_Elves_College', 4, 3)
def elven_college(tier):
    """Two old trees that lean on each other in an argument. One of them blossoms."""
    elves.ground(4, 4)
    high = 1.25 + 0.28 * tier
    for s, foot, top, bark, leaves in (
        (1, (0.95, 2.1), (1.55, 1.15), SILVERBARK, BLOSSOM.but('#f6b9cf')),
        (-1, (2.1, 0.95), (1.3, 1.5), BARK.but('#8f6240'), JADE.but('#3f8f7a')),
    ):
        a, b = V((*foot, FLOOR)), V((*top, high + 0.4))
        for k in range(3):
            o = V((0.11 * math.cos(k * 2.1), 0.11 * math.sin(k * 2.1), 0))
            tube(
                [(*(a + o * 1.9), 0.15), (*(a.lerp(b, 0.35) + o), 0.13), (*(a.lerp(b, 0.7) - o * 0.8), 0.11), (*b, 0.07)],
                bark,
                10,
            )
        crown = V((2 * top[0] - 1.42, 2 * top[1] - 1.33, 0))
        spread = 0.62 + 0.09 * tier
        for i, (dx, dy) in enumerate(around(5, spread * 0.62, 0.4)):
            tuft(crown.x + dx, crown.y + dy, high + 0.55 + 0.1 * (i % 2), spread * 0.5, leaves, 0.13, 0.8)
        tuft(crown.x, crown.y, high + 0.55 + spread * 0.45, spread * 0.6, leaves, 0.13, 0.8)
    # Rooms hang in the boughs, and a bridge joins what they think.
    rooms = ((0.85, 2.62, 0.0, 0.46, 0.85, TEAL.but('#b5688e')), (2.75, 0.85, 0.0, 0.46, 0.85, TEAL.but('#2f9080')))
    for i, (x, y, z, r, h, roof) in enumerate(rooms):
        elves.pod(x, y, r, h, roof, min(2, tier), z=FLOOR + z)
    if tier > 1:
        deck = 1.02
        line = [
            V((0.85, 2.62, deck)).lerp(V((2.75, 0.85, deck)), i / 12) + V((0.32, 0.32, 0.16 * math.sin(math.pi * i / 12)))
            for i in range(13)
        ]
        for a, b in zip(line, line[1:]):
            beam(a, b, 0.24, PALEWOOD, 0.045)
        for off in (0.12, -0.12):
            side = V((off * 0.7, off * 0.7, 0.2))
            tube([p + side for p in line], GOLDLEAF, 7, 2, 0.018)
            for p in line[::2]:
                rod(p + V((side.x, side.y, 0)), p + side, 0.014, WHITESTONE)
        elves.person(*(line[6].xy), CREAM, z=line[6].z + 0.03)
    # A floor of two halves: day and night.
    with at(2.35, 2.35):
        r = 0.86
        lathe(0, 0, 0, [(r + 0.08, 0), (r + 0.08, 0.05)], WHITESTONE, 44, 0.012)
        half = [(r * math.cos(a), r * math.sin(a)) for a in (math.radians(-45 + 12 * i) for i in range(16))]
        with place(z=0.05):
            plate(half, 0, 0.012, GOLDLEAF.but('#f6c95a'), 0)
            plate([(-x, -y) for x, y in half], 0, 0.012, BLUE.but('#3b57a8'), 0)
            d = math.sqrt(0.5) * r / 2
            for s, paint, spot in (
                (1, GOLDLEAF.but('#f6c95a'), BLUE.but('#3b57a8')),
                (-1, BLUE.but('#3b57a8'), GOLDLEAF.but('#f6c95a')),
            ):
                lathe(s * d, -s * d, 0.012, [(r / 2, 0), (r / 2, 0.008)], paint, 32)
                with place(s * d, -s * d, 0.02):
                    plate(star(0.16, 8, 0.5), 0, 0.012, spot, 0)
        with place(z=0.05):
            pedestal(0.13, 0.26, WHITESTONE)
            with place(0, 0, 0.26, turn=-45):
                for s in (-1, 1):
                    sheet(
                        lambda u, v: (s * 0.24 * u, 0.1 - 0.22 * v, 0.05 + 0.08 * v + 0.05 * math.sin(u * 2.4)), CREAM, 8, 4, 0.02
                    )
                effect('sparkles', 0, 0, 0.15)
    for x, y, robe, turn in ((1.62, 2.95, ROSE, -20), (2.95, 1.7, TEAL, 120), (3.3, 2.9, BLUE, 100))[:tier]:
        elves.person(x, y, robe, None, turn)
    stepping_stones([(2.95, 2.95), (3.25, 3.25), (3.6, 3.6)])
    elves.lamp(3.72, 1.9)
    bush(2.4, 3.62, r=0.14, paint=JADE, flowers=ROSE)
    bush(0.45, 0.7, r=0.15, paint=JADE, flowers=CREAM)
    effect('petals', 2.0, 1.2, high + 0.3)
    with at(3.72, 1.9, 45):
        effect('glimmer_mint', 0, -0.2, 0.56)


@building('P_Humans_Premium_Workshop', (2, 2), tiers=1)
def champions_workshop(tier):
    """Teeth of glass for a roof, and the hammer that won."""
    humans.ground(2, 2)
    x, y, w, d, h = 0.28, 0.3, 1.4, 1.1, 0.92
    stones(x - 0.04, y - 0.04, FLOOR, w + 0.08, d + 0.08, 0.2, MASONRY)
    box(x, y, FLOOR, w, d, h, REDBRICK, 0.012)
    block = Block(x, y, FLOOR, w, d, h)
    with block.left():
        slab([(0.4 + a, b) for a, b in arch(0.56, 0.74, 0)], 0.05, CREAM, 0.01)
        slab([(0.4 + a, b) for a, b in arch(0.44, 0.66, 0)], 0.065, GLOW.but('#ffae4a', glow=0.7), 0)
        for i in range(2):
            window(0.92 + 0.3 * i, 0.3, 0.19, 0.38, frame=CREAM)
    with block.right():
        for i in range(3):
            window(d * (i + 0.5) / 3, 0.3, 0.19, 0.38, frame=CREAM)
    top = FLOOR + h
    teeth = 3
    step = w / teeth
    for i in range(teeth):
        x0 = x + i * step
        with place(x0, y + d, top):
            slab([(0, 0), (step, 0), (0.05, 0.5)], d, VERDIGRIS.but('#4f9f8f'), 0.012, -d)
        tiled(
            lambda t: (x0 + step * (1.04 - 0.93 * t), y + d + 0.07, top + 0.02 + 0.5 * t),
            lambda t: (x0 + step * (1.04 - 0.93 * t), y - 0.05, top + 0.02 + 0.5 * t),
            VERDIGRIS.but('#4f9f8f'),
            0.17,
            'square',
        )
        for k in range(3):
            a, b = y + 0.12 + k * (d - 0.1) / 3, (d - 0.1) / 3 - 0.14
            for grow, paint in ((0.035, GILT), (0, GLOW.but('#cdeeff', glow=0.6))):
                sheet(
                    lambda u, v: (
                        x0 + step * (0.86 - grow - 0.5 * v * (1 + grow)) + 0.05,
                        a - grow + (b + 2 * grow) * u,
                        top + 0.15 - grow + 0.27 * v * (1 + 4 * grow),
                    ),
                    paint,
                    1,
                    1,
                    0.05 + 0.03 * (grow == 0),
                )
        box(x0 - 0.01, y - 0.05, top + 0.47, 0.1, d + 0.13, 0.06, GILT, 0.015)
    chimney(x + w - 0.28, y + 0.1, top + 0.1, 1.05, 0.24, REDBRICK, CLAY)
    with at(1.6, 1.66, -45):
        lathe(0, 0, 0, [(0.24, 0), (0.24, 0.08), (0.17, 0.08), (0.17, 0.2)], MARBLE, 8, 0.012)
        with place(0, 0, 0.18, lean=12, scale=1.05):
            golden_hammer()
        effect('sparkles', 0.15, 0, 0.95)
    humans.person(0.72, 1.78, RED, YELLOW)
    barrel(0.3, 1.62, FLOOR, 0.1, 0.25)


def golden_hammer():
    rod((0, 0, 0), (0, 0, 0.74), 0.045, OAK)
    box(-0.25, -0.1, 0.66, 0.5, 0.2, 0.24, GILT, 0.035)
    box(-0.07, -0.115, 0.64, 0.14, 0.23, 0.28, RED, 0.015)


@building('P_Elves_Premium_Workshop', (2, 2), tiers=1)
def acorn_workshop(tier):
    """An acorn large enough for a champion, his tools and his cup."""
    elves.ground(2, 2)
    shell, cap = PLANK.but('#d9a24a', rough=0.4, edge=0.4), BARK.but('#8a5a34')
    with at(0.9, 0.9):
        lathe(0, 0, 0, [(0.42, 0), (0.6, 0.18), (0.68, 0.55), (0.66, 0.95), (0.6, 1.12)], shell, 40, smooth=4)
        for i in range(9):
            with place(turn=-150 + i * 28):
                tube(
                    [(0, 0.43, 0.02), (0, 0.61, 0.18), (0, 0.69, 0.55), (0, 0.67, 0.95), (0, 0.6, 1.14)],
                    shell.but('#b57a2e'),
                    6,
                    3,
                    0.022,
                )
        cone_roof(0, 0, 1.04, 0.8, 0.72, cap, -0.22, 0.13, 'leaf', BARK)
        tube([(0, 0, 1.7, 0.09), (0.03, -0.02, 1.9, 0.07), (0.14, -0.12, 2.08, 0.06)], BARK, 10)
        nod = 0.05 * math.sin(math.tau * moment())
        with moving(24, True):
            leaf([(0.1, -0.08, 2.0), (0.4, -0.3, 2.16 + nod / 2), (0.72, -0.5, 2.0 + nod * 2)], 0.34, JADE, rib=GOLDLEAF)
            leaf([(0.05, 0.0, 1.95), (-0.2, 0.3, 2.12 - nod / 2), (-0.42, 0.56, 1.98 - nod * 2)], 0.3, FERN, rib=GOLDLEAF)
        with place(turn=-20), place(0, 0.62, 0.06):
            door(0, 0, 0.42, 0.66, TEAL.but(grain='wood'), GOLDLEAF, steps=1, step_paint=ELFSTONE)
        for turn in (-75, -112, 32):
            with place(turn=turn), place(0, 0.68, 0.62), place(tip=90):
                lathe(0, 0, 0, [(0.12, 0), (0.12, 0.02)], MINT, 18)
                ring(0.13, 0.025, GOLDLEAF, 0.02)
        with place(turn=70), place(0, 0.6, 0.9):
            tube([(0, 0, 0, 0.08), (0, 0.22, 0.08, 0.075), (0, 0.28, 0.5, 0.06), (0, 0.26, 0.62, 0.08)], COPPER, 12)
            smoke(0, 0.26, 0.62)
    with at(1.72, 1.18, -45):
        lathe(0, 0, 0, [(0.22, 0), (0.22, 0.07), (0.15, 0.07), (0.15, 0.2)], WHITESTONE, 8, 0.012)
        with place(z=0.2):
            lathe(
                0,
                0,
                0,
                [
                    (0.12, 0),
                    (0.1, 0.04),
                    (0.035, 0.08),
                    (0.035, 0.18),
                    (0.13, 0.26),
                    (0.2, 0.42),
                    (0.21, 0.56),
                    (0.17, 0.56),
                    (0.15, 0.4),
                ],
                GILT,
                24,
                smooth=2,
                caps=False,
            )
            lathe(0, 0, 0.48, [(0.17, 0), (0, 0.01)], GLOW, 16)
            for s in (-1, 1):
                tube([(s * 0.18, 0, 0.5), (s * 0.34, 0, 0.48), (s * 0.3, 0, 0.3), (s * 0.13, 0, 0.26)], GILT, 8, 4, 0.025)
    with at(0.62, 1.72, -20):
        table(0.5, 0.2, 0.22, PALEWOOD)
        with place(-0.12, 0, 0.24, lean=90, scale=0.28):
            hammer()
    elves.person(1.1, 1.8, GREEN)
    with at(0.3, 1.72, 40):
        log_pile(2, 0.3, 0.06)
