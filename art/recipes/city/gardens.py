"""Sights that are bought or grown late: a fountain that grants wishes, a garden of wonders and flowers that sing mana."""
from ..people.clay import Brushed, Clay
from . import elves, humans
from .guests import VERDIGRIS
from .props import *

CARVED = Brushed('#0000a3', rough=0.6, glow=0.12)
HUM = glass('#5fb4ff', 0.55)
HUMMING = Paint('#5a7fe0', rough=0.45, mottle=0.08, tint=0.1, edge=0.7, glow=0.12)
SPRAY = WATER.but('#b5ecf8', glow=0.2)


def sight(base, cells):
    return building(base, (cells, cells), tiers=1)


def coin(r):
    """Upright, showing its star towards +y."""
    with place(tip=90):
        lathe(0, 0, 0, [(r, 0), (r, r * 0.2)], GILT, 32, 0.008)
        ring(r * 0.9, r * 0.07, GILT.but('#e9a52c'), r * 0.2)
    with place(0, r * 0.18, 0):
        slab(star(r * 0.66), r * 0.1, GILT.but('#ffdf80', glow=0.25), 0.01)


@sight('A_Humans_Monument1', 2)
def wishing_fountain(tier):
    """A hand out of the water gives the coin back, one time in ten."""
    humans.ground(2, 2)
    paving(0.14, 0.14, 1.72, 1.72, FLOOR, FLAGSTONE, 0.17, lambda x, y: abs(x - 1) + abs(y - 1) < 1.3)
    with at(1, 1):
        for r, z in ((0.84, 0), (0.76, 0.06)):
            lathe(0, 0, z, [(r, 0), (r, 0.06)], MASONRY, 8, 0.012)
        lathe(0, 0, 0.12, [(0.7, 0), (0.7, 0.16), (0.6, 0.16), (0.6, 0.03)], MARBLE, 8, 0.012)
        lathe(0, 0, 0.12, [(0.61, 0), (0.61, 0.11)], glass('#49b8d8', 0.25), 8)
        for i in range(14):
            a, q = i * 2.4, 0.3 + 0.25 * (i * 0.618 % 1)
            lathe(q * math.cos(a), q * math.sin(a), 0.235, [(0.045, 0), (0.045, 0.012)], GILT, 10)
        with place(0, 0, 0.16, turn=-45, scale=1.45):
            hand = Clay((-0.5, -0.4, -0.05), (0.55, 0.5, 1.45), 0.03)
            hand.roll([(0, 0, -0.1, 0.17), (0, 0, 0.28, 0.14)], 0.08).lump((0, 0, 0.56), (0.25, 0.12, 0.26), 0.12)
            for x, tall, spread in ((-0.2, 0.98, -0.1), (-0.075, 1.14, -0.04), (0.055, 1.16, 0.02), (0.18, 1.05, 0.08)):
                hand.roll([(x, 0, 0.66, 0.075), (x + spread * 0.6, 0, 0.86, 0.068), (x + spread, 0.07, tall, 0.058)], 0.035)
            hand.roll([(0.2, 0.02, 0.44, 0.09), (0.36, 0.12, 0.6, 0.075), (0.27, 0.24, 0.74, 0.06)], 0.05)
            hand.fire('#f3e4c6', CARVED)
            lathe(0, 0, 0.06, [(0.19, 0), (0.22, 0.05), (0.2, 0.1)], GILT, 24)
            with place(0.03, 0.15, 0.84, lean=8):
                coin(0.23)
                effect('sparkles', 0, 0.05, 0.08)
        for i, (x, y) in enumerate(around(8, 1, 0.4)):
            a, b = V((x * 0.62, y * 0.62, 0.27)), V((x * 0.26, y * 0.26, 0.26))
            jet = [a, a.lerp(b, 0.3) + V((0, 0, 0.34)), a.lerp(b, 0.72) + V((0, 0, 0.24)), b]
            tube(jet, SPRAY, 6, 4, 0.018)
            drops(jet, 0.024, i * 0.381)
            wavelet(*b.xy, 0.235, 0.1, i * 0.381)
        sparkles(0, 0, 1.15, 0.36, 4, glass('#fff4c0', 1))
    for x, y, flowers in ((0.2, 1.78, YELLOW), (1.78, 0.2, BLUE), (1.78, 1.78, YELLOW)):
        bush(x, y, r=0.11, flowers=flowers)


@sight('A_Elves_Monument1', 2)
def wishing_seed(tier):
    """A dandelion as high as a house. One breath, one wish."""
    elves.ground(2, 2)
    down = CREAM.but('#fffdf4', glow=0.35)
    with at(0.98, 0.98):
        lathe(0, 0, 0, [(0.74, 0), (0.74, 0.05)], ELFPAVING, 32, 0.012)
        basin(0.6, 0.24, WHITESTONE, glass('#7fdccb', 0.45))
        ring(0.57, 0.022, GOLDLEAF, 0.25)
        top = V((0.05, 0.05, 1.72))
        tube([(0, 0, 0.1, 0.055), (-0.07, 0.02, 0.6, 0.045), (0.06, 0, 1.2, 0.038), (*top, 0.035)], JADE, 10)
        for i, (x, y) in enumerate(around(7, 1, 0.2)):
            o = V((x, y, 0))
            leaf(
                [o * 0.05 + V((0, 0, 0.14)), o * 0.3 + V((0, 0, 0.36 + 0.05 * (i % 2))), o * 0.56 + V((0, 0, 0.24))],
                0.22,
                JADE,
                rib=GOLDLEAF,
            )
        ball(*top, 0.11, GOLDLEAF, 1, 16)
        count = 150
        for i in range(count):
            h = 1 - 2 * (i + 0.5) / count
            a = i * 2.399963
            o = V((math.sqrt(1 - h * h) * math.cos(a), math.sqrt(1 - h * h) * math.sin(a), h))
            if o.x + o.y + o.z * 0.8 < -0.55 or (o.x - o.y > 0.75 and o.z > 0.1 and i % 2):
                continue
            tip = top + o * 0.5
            tube([top + o * 0.1, tip], down, 4, 1, 0.007)
            _parachute(tip, o, 0.075, down)
        for i, (x, y, z) in enumerate(((0.62, -0.5, 0.5), (0.82, -0.28, 0.1), (0.5, -0.78, 0.82), (0.95, -0.75, 0.42))):
            tip = top + V((x, y, z))
            o = V((0.5, -0.4, 0.75)).normalized()
            with swinging(24, i * 0.27, x=0.05, y=-0.05, z=0.08):
                tube([tip - o * 0.2, tip], down, 4, 1, 0.009)
                ball(*(tip - o * 0.2), 0.022, GOLDLEAF, 1.4, 8)
                _parachute(tip, o, 0.15, down)
    elves.person(0.62, 1.78, ROSE)
    for x, y, flowers in ((1.76, 0.36, VIOLET), (1.7, 1.7, CREAM)):
        bush(x, y, r=0.11, paint=JADE, flowers=flowers)


def _parachute(tip, along, size, paint):
    side = along.cross(V((0.3, 0.2, 1))).normalized()
    other = along.cross(side)
    for k in range(5):
        o = side * math.cos(k * math.tau / 5) + other * math.sin(k * math.tau / 5)
        tube([tip, tip + o * size + along * size * 0.55], paint, 4, 1, 0.011)


def _trailing(x, y, z, length, dx, dy, flowers=None):
    """Plants that hang over an edge."""
    tuft(x, y, z + 0.03, 0.12, FOLIAGE.but('#6a9a44'), 0.08, 0.7)
    for k in range(3):
        low = length * (0.6 + 0.2 * (k * 2 % 3))
        across = (k - 1) * 0.09
        a = V((x + dx * 0.09 + dy * across, y + dy * 0.09 + dx * across, z))
        for i in range(round(low / 0.08)):
            ball(
                a.x + dx * 0.02,
                a.y + dy * 0.02,
                z - 0.05 - i * 0.08,
                0.058 - 0.012 * i * 0.08 / low,
                FOLIAGE.but('#6a9a44', tint=0.25),
                1,
                7,
            )
            if flowers and i % 2 == k % 2:
                ball(a.x + dx * 0.075, a.y + dy * 0.075, z - 0.05 - i * 0.08, 0.032, flowers, 1, 7)


@sight('A_Humans_Monument2', 3)
def hanging_gardens(tier):
    """Four storeys of garden, one upon the other."""
    humans.ground(3, 3)
    brick = STONE.but('#d8a878', glow=0.04)
    x0, y0, z, step, wide = 0.3, 0.3, FLOOR, 0.52, 2.2
    for level in range(4):
        size = wide - 0.52 * level
        stones(x0, y0, z, size, size, step, brick, 0.13, 0.24)
        block = Block(x0, y0, z, size, size, step)
        for face in (block.left, block.right):
            with face():
                for i in range(3 - level if level < 3 else 1):
                    middle = size * (i + 0.5) / max(1, 3 - level)
                    if face == block.left and abs(middle - size / 2) < 0.2 and level < 3:
                        continue
                    slab([(middle + a, b) for a, b in arch(0.26, 0.36, 0)], 0.03, MARBLE, 0.008)
                    slab([(middle + a, b) for a, b in arch(0.19, 0.31, 0)], 0.045, GLOW.but('#f0a94a', glow=0.5), 0)
        top = z + step
        count = round(size / 0.36)
        flowers = (ROSE, YELLOW, VIOLET, RED)
        for i in range(count):
            along = size * (i + 0.5) / count
            if abs(along - size / 2) > 0.2 or level == 3:
                _trailing(x0 + along, y0 + size - 0.06, top, 0.24 + 0.08 * (i % 2), 0, 1, flowers[(i + level) % 4])
            _trailing(x0 + size - 0.06, y0 + along, top, 0.24 + 0.08 * (i % 3), 1, 0, flowers[(i + level + 2) % 4])
        if level < 3:
            middle = x0 + size / 2
            sheet(
                lambda u, v: (
                    middle - 0.15 + 0.3 * u,
                    y0 + size + 0.03 + 0.05 * math.sin(v * 1.6),
                    top + 0.03 - (step + 0.02) * v,
                ),
                SPRAY,
                6,
                6,
                0.025,
            )
            for k in range(3):
                x, y = middle - 0.09 + 0.09 * k, y0 + size + 0.05
                drops([(x, y, top + 0.02), (x, y + 0.05, top - step * 0.5), (x, y + 0.05, top - step)], 0.026, k * 0.618, 2)
            box(middle - 0.16, y0 + size - 0.3, top - 0.01, 0.32, 0.32, 0.035, WATER, 0)
        x0, y0, z = x0 + 0.12, y0 + 0.12, top
    for px, py, pz, size, paint in (
        (1.98, 0.5, FLOOR + step * 1, 0.62, BLOSSOM),
        (0.55, 1.95, FLOOR + step * 1, 0.6, AUTUMN),
        (1.5, 0.62, FLOOR + step * 2, 0.55, FOLIAGE),
    ):
        round_tree(px, py, pz, size, paint)
    with place(0.98, 0.98, z):
        for px, py in around(6, 0.26, 0.3):
            rod((px, py, 0), (px, py, 0.4), 0.03, MARBLE)
        lathe(0, 0, 0.4, [(0.35, 0), (0.35, 0.04), (0.3, 0.12), (0.2, 0.25), (0, 0.34)], VERDIGRIS, 20)
        knob(0, 0, 0.72, GILT, 0.8)
    with at(1.4, 2.62):
        lathe(0, 0, 0, [(0.34, 0), (0.34, 0.1), (0.27, 0.1), (0.27, 0.04)], brick, 20, 0.01)
        lathe(0, 0, 0, [(0.28, 0), (0.28, 0.07)], WATER, 20)
        for i in range(2):
            wavelet(0, -0.06, 0.075, 0.18, i / 2)
    effect('butterflies', 2.3, 2.3, 0.6)
    humans.person(2.1, 2.7, BLUE)
    humans.person(0.7, 2.72, ROSE)


def islet(x, y, z, r, seed=1):
    """A floating piece of land whose lawn lies at the given height."""
    dice = random.Random(seed)
    profile = [(0.02, -1.35), (0.3, -0.95), (0.62, -0.5), (0.95, -0.16), (1, -0.04)]
    verts, faces, n = [], [], 11
    for q, h in profile:
        verts += [
            (
                x + r * q * dice.uniform(0.82, 1.12) * math.cos(i * math.tau / n),
                y + r * q * dice.uniform(0.82, 1.12) * math.sin(i * math.tau / n),
                z + r * h * dice.uniform(0.9, 1.1),
            )
            for i in range(n)
        ]
    for k in range(len(profile) - 1):
        faces += [(k * n + i, k * n + (i + 1) % n, (k + 1) * n + (i + 1) % n, (k + 1) * n + i) for i in range(n)]
    add(verts, faces, CRAG.but('#b5a896'), r * 0.06)
    lathe(
        x,
        y,
        z - r * 0.08,
        [(r * 0.98, 0), (r * 1.02, r * 0.05), (r * 0.9, r * 0.14), (0, r * 0.17)],
        LAWN.but('#8fb552', bump=0.6, mottle=0.2),
        18,
    )
    for i, (dx, dy) in enumerate(around(9, r * 0.98, seed)):
        tuft(x + dx, y + dy, z, r * 0.13, JADE, 0.07, 0.8)


@sight('A_Elves_Monument2', 3)
def floating_garden(tier):
    """Nobody planted it, and nobody can say what it stands on."""
    elves.ground(3, 3)
    islands = ((1.15, 1.15, 1.75, 0.72), (2.35, 0.95, 1.15, 0.46), (0.78, 2.3, 1.0, 0.42))
    for seed, (x, y, z, r) in enumerate(islands, 3):
        islet(x, y, z, r, seed)
    round_tree(1.0, 1.0, 1.82, 1.15, BLOSSOM, SILVERBARK)
    elves.pod(2.33, 0.93, 0.22, 0.34, TEAL, z=1.2, entrance=False)
    round_tree(0.72, 2.24, 1.05, 0.62, AUTUMN, SILVERBARK, 4)
    elves.person(1.55, 1.35, YELLOW, z=1.84)
    # Roots hold them to the ground, and water falls back to where it rose.
    for a, b in (
        ((1.0, 1.35, 0.95), (0.72, 1.3, FLOOR)),
        ((1.45, 0.95, 1.0), (1.75, 0.6, FLOOR)),
        ((2.4, 1.0, 0.62), (2.55, 1.3, FLOOR)),
        ((0.8, 2.3, 0.5), (0.5, 2.5, FLOOR)),
    ):
        a, b = V(a), V(b)
        tube(
            [
                (*a, 0.045),
                (*(a.lerp(b, 0.4) + V((0.08, -0.06, 0))), 0.035),
                (*(a.lerp(b, 0.75) - V((0.06, 0.02, 0))), 0.045),
                (*b, 0.08),
            ],
            BARK,
            8,
        )
    for x, y, z, w in ((1.62, 1.62, 1.72, 0.2), (2.62, 1.25, 1.12, 0.11)):

        def fall(u, v):
            out = 0.05 * min(1, 4 * v)
            return x + (u - 0.5) * w + out, y - (u - 0.5) * w + out, z + 0.03 - (z - 0.02) * v**1.2

        sheet(fall, SPRAY, 6, 12, 0.022)
        for k in range(3):  # in a round, each drop only takes the next one's place: it would jump if it fell all the way
            drops([fall(0.2 + 0.3 * k, v / 5) for v in range(6)], 0.024, k * 0.381, 3, 1 / 3, length=0.07)
    for x, y, r, stones, size in ((1.72, 1.75, 0.62, 16, 1), (2.67, 1.2, 0.19, 9, 0.65)):
        with at(x, y):
            lathe(0, 0, 0, [(r, 0), (r, 0.02)], glass('#58c8f0', 0.3), 30)
            for i, (dx, dy) in enumerate(around(stones, r + 0.03)):
                rock(dx, dy, 0, (0.085 + 0.02 * (i % 3)) * size, ELFSTONE)
            for dx, dy in around(6, 0.21 * r):
                ball(dx, dy, 0.08 * r, 0.12 * r, SPRAY, 0.7, 8)
            for i in range(2):
                wavelet(0, 0, 0.025, 0.68 * r, i / 2)
    effect('petals', 1.4, 1.2, 2.5)
    for x, y in ((2.62, 2.2), (1.6, 2.72)):
        with at(x, y):
            crystals(0.36, MINT, 4)
    elves.person(2.3, 2.55, VIOLET)
    bush(0.4, 0.6, r=0.15, paint=JADE, flowers=ROSE)
    bush(2.7, 0.35, r=0.13, paint=JADE, flowers=CREAM)


def trumpet(path, size, stem=JADE, flower=HUMMING, light=HUM):
    """A flower like a horn, which opens where the path ends."""
    points = [V(p) for p in path]
    tube([(*p, 0.05 * size * (1 - 0.45 * i / len(points))) for i, p in enumerate(points)], stem, 9)
    out = (points[-1] - points[-2]).normalized()
    turn, tip = math.degrees(math.atan2(-out.x, out.y)), math.degrees(math.acos(max(-1, min(1, out.z))))
    with place(*points[-1], turn=turn), place(tip=tip, scale=size):
        lathe(0, 0, 0, [(0.05, -0.03), (0.07, 0.12), (0.1, 0.26), (0.17, 0.38), (0.2, 0.4)], flower, 20, smooth=3, caps=False)
        for i, (x, y) in enumerate(around(6, 1, 0.3)):
            o = V((x, y, 0))
            petal = flower.but(edge=0.9) if i % 2 else flower
            leaf(
                [o * 0.1 + V((0, 0, 0.3)), o * 0.24 + V((0, 0, 0.45)), o * 0.38 + V((0, 0, 0.44)), o * 0.46 + V((0, 0, 0.34))],
                lambda v: 0.3 * (0.5 + 0.5 * math.sin(v * math.pi)) * pointed(v, 0.6, 2.4),
                petal,
                (-y, x, 0),
                0.25,
                0.022,
                light,
            )
        lathe(0, 0, 0.37, [(0.14, 0), (0, -0.06)], light, 16)
        for x, y in around(3, 0.05):
            rod((x, y, 0.32), (x * 1.6, y * 1.6, 0.56), 0.012, GOLDLEAF)
            ball(x * 1.6, y * 1.6, 0.57, 0.03, GLOW, 1, 8)


@sight('A_Humans_ManaGarden', 3)
def mana_aviary(tier):
    """A birdcage for flowers that sing."""
    humans.ground(3, 3)
    iron = VERDIGRIS.but('#3f8f86')
    path(1.25, 2.3, 0.5, 0.5)
    with at(1.4, 1.4):
        lathe(0, 0, 0, [(1.14, 0), (1.14, 0.2), (1.0, 0.2)], MASONRY, 16, 0.015)
        lathe(0, 0, 0.1, [(1.02, 0), (1.02, 0.1)], EARTH, 24)
        for x, y, h, size, dx, dy in (
            (0, 0, 1.35, 1.5, 0.25, 0.25),
            (0.5, -0.4, 0.8, 1.15, 0.3, -0.08),
            (-0.4, 0.5, 0.85, 1.15, -0.08, 0.3),
            (0.45, 0.45, 0.48, 1.0, 0.2, 0.2),
            (-0.55, -0.3, 0.8, 1.0, -0.2, 0.1),
        ):
            trumpet(
                [(x, y, 0.15), (x - dx * 0.4, y - dy * 0.4, 0.15 + h * 0.5), (x, y, 0.15 + h * 0.9), (x + dx, y + dy, 0.15 + h)],
                size,
            )
        for i in range(20):
            a, q = i * 2.4, 0.9 * math.sqrt((i + 0.5) / 20)
            ball(q * math.cos(a), q * math.sin(a), 0.23, 0.1, FOLIAGE, 0.8, 8)
            ball(q * math.cos(a) + 0.04, q * math.sin(a) + 0.04, 0.32, 0.035, HUM, 0.9, 7)
        ribs = 16
        for i, (x, y) in enumerate(around(ribs, 1, 0.2)):
            tube(
                [
                    (x * 1.06, y * 1.06, 0.18),
                    (x * 1.1, y * 1.1, 0.85),
                    (x * 0.98, y * 0.98, 1.45),
                    (x * 0.58, y * 0.58, 1.98),
                    (0, 0, 2.2),
                ],
                iron,
                6,
                4,
                0.02,
            )
        for r, z in ((1.1, 0.85), (0.98, 1.45)):
            ring(r, 0.03, GILT, z)
        lathe(0, 0, 2.16, [(0.2, 0), (0.14, 0.1), (0.06, 0.16), (0.06, 0.3), (0, 0.34)], GILT, 16)
        with place(0, 0, 2.62, tip=90):
            ring(0.12, 0.028, GILT)
        with place(turn=0), place(0, 1.08, 0.1):
            slab(arch(0.58, 0.95, 0), 0.05, GILT, 0.012, -0.02)
            slab(arch(0.42, 0.82, 0), 0.065, HUM.but(glow=0.25), 0, -0.02)
    sparkles(1.4, 1.4, 1.2, 0.9, 5, glass('#bfe6ff', 1))
    for x, y, z in ((1.7, 1.7, 1.8), (2.2, 1.0, 1.1), (1.0, 2.2, 1.1)):
        effect('motes', x, y, z)
    for x, y, flowers in ((2.65, 1.9, BLUE), (2.65, 0.5, CREAM), (0.45, 2.65, BLUE)):
        bush(x, y, r=0.14, flowers=flowers)
    humans.person(2.1, 2.62, VIOLET)
    humans.lamp(2.75, 2.3)


@sight('A_Elves_ManaGarden', 3)
def mana_choir(tier):
    """Three horns that lean together, and a pool that listens."""
    elves.ground(3, 3)
    with at(1.55, 1.55):
        lathe(0, 0, 0, [(0.74, 0), (0.74, 0.05)], ELFPAVING, 32, 0.012)
        basin(0.56, 0.2, WHITESTONE, HUM)
        ring(0.53, 0.022, GOLDLEAF, 0.21)
        sparkles(0, 0, 0.45, 0.32, 6, glass('#d9f0ff', 1))
        effect('ripples', 0.05, 0.05, 0.18)
    plum = HUMMING.but('#7a62d8')
    for path, size, paint in (
        ([(0.8, 0.8, FLOOR), (0.5, 0.5, 0.9), (0.52, 0.52, 1.65), (0.8, 0.8, 2.0)], 1.9, HUMMING),
        ([(1.5, 0.55, FLOOR), (1.75, 0.32, 0.6), (2.0, 0.3, 1.05), (2.3, 0.42, 1.3)], 1.5, plum),
        ([(0.55, 1.5, FLOOR), (0.32, 1.75, 0.5), (0.3, 2.0, 0.85), (0.42, 2.28, 1.06)], 1.4, HUMMING.but('#3f9fd0')),
    ):
        trumpet(path, size, flower=paint)
        effect('motes', *(V(path[-1]) + V((0.2, 0.2, 0.25))))
        x, y, _ = path[0]
        for dx, dy in around(5, 1, x):
            o = V((dx, dy, 0))
            leaf([V((x, y, 0.08)), V((x, y, 0.34)) + o * 0.22, V((x, y, 0.2)) + o * 0.48], 0.24, JADE, rib=GOLDLEAF)
    for x, y, turn in ((2.35, 1.9, 120), (1.85, 2.4, 150)):
        elves.person(x, y, CREAM if x > 2 else VIOLET, None, turn)
    for x, y, flowers in ((2.7, 2.6, BLUE), (1.5, 2.78, VIOLET), (2.78, 1.5, CREAM)):
        bush(x, y, r=0.11, paint=JADE, flowers=flowers)
    mushroom(0.4, 1.5, 1.1, BLUE)
