"""How elves build: white stone held by living wood, roofs of leaves, mint light. `humans` offers the same first six functions."""
import math

from .common import *

NAME = 'Elves'
WOOD, ROCK, LIGHT, CLOTH, LEAVES, PAVING = BARK, WHITESTONE, MINT, TEAL, JADE, ELFPAVING


def ground(w, d, soil=None):
    pad(w, d, soil)


def dwelling(x, y, w, d, tier, roof, along='x'):
    """A trade's house, as fine as its tier: round on a square site, otherwise a hall."""
    walls = PALEWOOD if tier == 1 else WHITESTONE
    if abs(w - d) < 0.25:
        return pod(x + w / 2, y + d / 2, min(w, d) * 0.48, (0.75, 1, 0.9)[tier - 1], roof, 1 + tier // 3, walls)
    return hall(x, y, w, d, (0.72, 0.92, 1.4)[tier - 1], roof, along, walls)


def turret(x, y, r, h, roof, z=FLOOR, pennant=None):
    """A slender tower in a spiral of vine, ending in a bud; without a roof, in a lookout."""
    profile = [(r * 1.3, 0), (r * 1.02, h * 0.15), (r * 0.88, h * 0.5), (r * 0.92, h * 0.85), (r * 1.15, h)]
    lathe(x, y, z, profile, WHITESTONE, smooth=3)
    line = curve(profile, 3)
    tube(
        [
            (x + (q + 0.01) * math.cos(2.2 - k / h * 7), y + (q + 0.01) * math.sin(2.2 - k / h * 7), z + k, 0.05 - 0.025 * k / h)
            for q, k in line
        ],
        BARK,
        8,
        4,
    )
    with place(x, y, z + h):
        ring(r * 1.17, 0.04, GOLDLEAF)
    for level in range(max(1, int(h / 0.9))):
        with place(x, y, z + h - 0.58 - level * 0.75, turn=-60 + 45 * (level % 2)), place(0, r * 0.92, 0):
            window(0, 0, min(0.16, r * 0.5), 0.32, MINT, GOLDLEAF, arched=True)
    if roof:
        leaf_dome(x, y, z + h, r * 1.3, r * 2.3, roof, 8, curl=0.1)
    else:
        balustrade(x, y, z + h, r * 1.15)
    if pennant:
        flag(x, y, z + h + (r * 2.3 + 0.2 if roof else 0), 0.55 if roof else 0.8, pennant)


def shed(x, y, w, d, h, roof, along='x'):
    """A roof of leaves on four saplings."""
    for px in (x, x + w):
        for py in (y, y + d):
            living_wood(px, py, FLOOR, h, 0.04, roots=3)
    leaf_roof(x, y, h, w, d, (d if along == 'x' else w) * 0.5, roof, along, wall=PALEWOOD)


def person(x, y, robe=TEAL, hat=None, turn=45, z=FLOOR):
    figurine(x, y, z, 0.4, robe, hat=hat, elf=True, turn=turn)


def lamp(x, y):
    with at(x, y, 45):
        tube([(0, 0, 0, 0.04), (0, 0.03, 0.3, 0.025), (0, 0, 0.65, 0.02), (0, -0.1, 0.8, 0.016), (0, -0.2, 0.72, 0.01)], BARK, 8)
        lantern(0, -0.2, 0.48, 1, MINT, GOLDLEAF)


def pod(x, y, r, h, roof=TEAL, levels=1, walls=WHITESTONE, z=FLOOR, entrance=True):
    """A round house; each further level is narrower and rises from a collar of leaves. Returns the height of the eaves."""
    for level in range(levels):
        lathe(x, y, z, [(r * 1.14, 0), (r * 1.03, 0.1), (r, h * 0.4), (r, h * 0.75), (r * 1.08, h)], walls, 36)
        count = max(5, round(r * 11))
        for i in range(count):
            turn = -8 + ((i * 360 / count + 180) % 360 - 180)
            if not -160 < turn < 70:
                continue
            with place(x, y, z, turn=turn), place(0, r, 0):
                if i == 0 and level == 0 and entrance:
                    door(0, 0.07, 0.3, min(0.58, h - 0.2), roof.but(grain='wood'), GOLDLEAF, steps=1, step_paint=ELFSTONE)
                else:
                    window(0, h * 0.3, min(0.18, r * 0.4), min(0.5, h * 0.4), MINT, BARK, arched=True)
            with place(x, y, z, turn=turn - 180 / count):
                tube(
                    [
                        (0, r * 1.14 + 0.12, -0.02, 0.02),
                        (0, r * 1.12, 0.06, 0.055),
                        (0.03, r + 0.02, h * 0.35, 0.045),
                        (-0.02, r + 0.01, h * 0.7, 0.04),
                        (0.02, r * 1.1, h, 0.035),
                    ],
                    BARK,
                    8,
                    3,
                )
        z += h
        if level < levels - 1:
            leaf_skirt(x, y, z - 0.04, r * 0.7, r * 1.24, r * 0.55, roof)
            z, r, h = z + r * 0.4, r * 0.68, h * 0.72
    leaf_dome(x, y, z, r * 1.24, r * 1.55, roof, 8 if r < 0.7 else 12, curl=0.13)
    return z


def hall(x, y, w, d, h, roof=TEAL, along='x', walls=WHITESTONE, z=FLOOR, entrance=True):
    """A long house. Returns the height of the eaves."""
    block = wall(x, y, z, w, d, h, walls, bevel=0.08)
    box(x - 0.04, y - 0.04, z, w + 0.08, d + 0.08, 0.1, ELFSTONE, 0.03)
    for face, length in ((block.left, w), (block.right, d)):
        count = max(1, round(length / 0.52))
        with face():
            for i in range(count):
                middle = 0.06 + (i + 0.5) * (length - 0.12) / count
                if entrance and face == block.left and i == count // 2:
                    door(middle, 0.07, 0.3, 0.55, roof.but(grain='wood'), GOLDLEAF, steps=1, step_paint=ELFSTONE)
                else:
                    window(middle, 0.24, 0.17, 0.36, MINT, BARK, arched=True)
                if h > 1.25:
                    window(middle, 0.9, 0.15, h - 1.12, MINT, BARK, arched=True)
            if h > 1.25:
                rod((0, 0.01, 0.76), (length, 0.01, 0.76), 0.03, GOLDLEAF)
    for px, py in ((x, y + d), (x + w, y + d), (x + w, y)):
        living_wood(px, py, z, h, 0.048)
    span = d if along == 'x' else w
    leaf_roof(x, y, block.top, w, d, span * 0.72, roof, along, wall=walls)
    with block.right() if along == 'x' else block.left(), place(span / 2, 0, h + span * 0.26, tip=90):
        lathe(0, 0, 0, [(span * 0.12, 0), (span * 0.12, 0.02)], MINT)
        ring(span * 0.12, 0.025, GOLDLEAF, 0.02)
    return block.top


def balustrade(x, y, z, r):
    with place(x, y, z):
        for px, py in around(round(r * 30), r):
            rod((px, py, 0), (px, py, 0.18), 0.018, WHITESTONE)
        ring(r, 0.025, GOLDLEAF, 0.19)


def great_tree(x, y, h, spread, leaves=AUTUMN, bark=SILVERBARK, z=FLOOR):
    """An old tree: a twisted trunk of height h, boughs, and a crown about `spread` in radius, hung with lanterns."""
    girth = spread * 0.17
    living_wood(x, y, z, h, girth, bark=bark, roots=6, strands=4, twist=1.3)
    scale = min(0.17, 0.08 + spread * 0.05)
    for i, (dx, dy) in enumerate(around(6, spread * 0.64, 0.3)):
        top = z + h + spread * (0.16 + 0.1 * (i % 2))
        tube(
            [
                (x, y, z + h * 0.72, girth * 0.8),
                (x + dx * 0.45, y + dy * 0.45, z + h * 0.95, girth * 0.5),
                (x + dx, y + dy, top, girth * 0.3),
            ],
            bark,
        )
        tuft(x + dx, y + dy, top, spread * (0.38 + 0.03 * (i % 3)), leaves, scale, 0.78)
        if dx + dy > -0.1:
            lantern(x + dx * 1.2, y + dy * 1.2, top - spread * 0.3 - 0.34, 1, MINT, GOLDLEAF, 0.25)
    for dx, dy in around(3, spread * 0.27, 0.9):
        tuft(x + dx, y + dy, z + h + spread * 0.6, spread * 0.43, leaves, scale, 0.8)


def gateway(x, y, w, h, turn=0):
    """Two saplings that meet in a pointed arch."""
    with at(x, y, turn):
        for s in (-1, 1):
            lathe(s * w / 2, 0, 0, [(0.11, 0), (0.09, 0.16), (0.11, 0.2)], WHITESTONE, 12)
            tube(
                [
                    (s * w / 2, 0, 0, 0.07),
                    (s * w * 0.54, 0, h * 0.45, 0.055),
                    (s * w * 0.3, 0, h * 0.8, 0.045),
                    (0, s * 0.03, h, 0.035),
                    (-s * w * 0.14, 0, h * 1.15, 0.01),
                ],
                BARK,
            )
            tuft(s * w * 0.42, 0, h * 0.72, 0.11, JADE, 0.08)
        lantern(0, 0, h - 0.38, 1, MINT, GOLDLEAF, 0.15)


def rampart(a, b, h):
    """A white wall from a to b whose top swings between budded posts."""
    length = math.dist(a, b)
    count = max(1, round(length / 0.7))
    with at(*a, math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))):
        top = [(length * i / (count * 8), h - 0.16 * math.sin(math.pi * (i % 8) / 8)) for i in range(count * 8 + 1)]
        slab([(length, 0), (0, 0)] + top, 0.12, WHITESTONE, y=-0.06)
        tube([(x, 0, z) for x, z in top], GOLDLEAF, 8, 1, 0.035)
        for x, _ in top[::8]:
            lathe(x, 0, 0, [(0.11, 0), (0.09, 0.1), (0.09, h), (0.12, h + 0.04)], WHITESTONE, 12)
            lathe(x, 0, h + 0.04, [(0.06, 0), (0.1, 0.07), (0.05, 0.17), (0, 0.26)], TEAL, 12, smooth=2)


def palisade(a, b, h):
    """A hedge."""
    count = round(math.dist(a, b) / 0.24)
    for i in range(count + 1):
        tuft(*V(a).lerp(V(b), i / count), FLOOR + h * 0.32, 0.16, JADE, 0.1, h * 2.6)
