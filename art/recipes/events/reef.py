"""The sea floor of the diving event, and what swims there."""
from .panorama import *

SAND = Paint('#f0d8a0', rough=0.9, mottle=0.08, bump=0.2, tint=0)
CORALS = [enamel(c, 0.12) for c in ('#f0587a', '#f5923a', '#b45be0', '#ffd04a', '#3fd0b8')]
KELP = Paint('#3f9a5a', rough=0.5, tint=0.15, glow=0.05)
SHELL = enamel('#e8a0c8', 0.08)


def branching(paint, height, seed):
    chance = random.Random(seed)

    def grow(x, z, angle, length, radius, depth):
        tip = (x + math.sin(angle) * length, z + math.cos(angle) * length)
        tube([(x, 0, z, radius), (*(tip[0], chance.uniform(-0.06, 0.06), tip[1]), radius * 0.72)], paint, 8, 2)
        ball(tip[0], 0, tip[1], radius * 0.9, paint, seg=10)
        if depth:
            for turn in (-0.5, 0.1, 0.55):
                grow(*tip, angle + turn * chance.uniform(0.7, 1.3), length * 0.72, radius * 0.7, depth - 1)

    grow(0, -0.1, 0, height * 0.36, height * 0.08, 3)


def pipes(paint, count=5):
    for i in range(count):
        x, h = (i - count / 2) * 0.24, 0.7 + 0.35 * math.sin(i * 2.2 + 1)
        lathe(x, 0.12 * (i % 2), -0.1, [(0.1, 0), (0.13, h), (0.16, h + 0.05), (0.1, h + 0.04), (0.07, h - 0.1)], paint, 14, smooth=3)


def brain(paint):
    ball(0, 0, 0.1, 0.5, paint, 0.75)
    for i in range(46):
        h, a = 1 - i / 46, i * 2.4
        r = math.sqrt(1 - h * h)
        ball(0.48 * r * math.cos(a), 0.48 * r * math.sin(a), 0.1 + 0.36 * h, 0.075, paint, seg=8)


def kelp(height, seed):
    chance = random.Random(seed)
    for i in range(5):
        x, sway = (i - 2) * 0.22, chance.uniform(0, 6)
        path = [(x + 0.16 * math.sin(sway + k * 1.1) * k / 3, 0.1 * (i % 3), height * chance.uniform(0.9, 1) * k / 6) for k in range(7)]
        leaf(path, 0.22, KELP.but(chance.choice(('#3f9a5a', '#5aae4a', '#2f8a6a'))), side=(1, 0.3, 0), rib=None)


def starfish(paint):
    for i in range(5):
        a = i * math.tau / 5 + 0.3
        tube([(0, 0, 0, 0.1), (0.3 * math.cos(a), 0.05, 0.3 * math.sin(a), 0.03)], paint, 8, 3)


def ruin(height):
    stone = MARBLE.but('#9fc4c8')
    for x in (-0.9, 0.9):
        lathe(x, 0, -0.2, [(0.34, 0), (0.34, 0.25), (0.24, 0.35), (0.21, height), (0.34, height + 0.15), (0.34, height + 0.32)], stone, 12, 0.02)
    slab([(a, b + height) for a, b in ((-1.35, 0.1), (1.25, 0.1), (1.1, 0.52), (-1.3, 0.46))], 0.6, stone, 0.05, y=-0.3)


def fish(paint, stripe=IVORY):
    with place(scale=(1.35, 0.5, 0.9)):
        ball(0, 0, 0, 0.4, paint)
        ball(0.12, 0, 0, 0.385, stripe, 1.02)
        ball(0.2, 0, 0, 0.37, paint, 1.04)
    sheet(lambda u, v: (-0.45 - 0.34 * v, 0, (u - 0.5) * (0.2 + 0.62 * v)), paint, 6, 5, 0.05)
    sheet(lambda u, v: (0.12 - 0.36 * u, 0, 0.3 + 0.24 * v * (1 - u * 0.6)), paint, 6, 4, 0.05)
    ball(0.36, 0.17, 0.07, 0.075, IVORY)
    ball(0.38, 0.225, 0.07, 0.045, enamel('#20242e'))


def sea_floor():
    ridge(-9, 0.2, Paint('#3f9cc0', rough=1, glow=0.25, tint=0.02), 3, 2.2, 2.0)
    ridge(-6, -0.2, Paint('#3287aa', rough=1, glow=0.14, tint=0.03), 5, 1.5, 1.9)
    ground(SAND)
    chance = random.Random(7)
    for x, height in ((-11, 2.6), (-3.4, 3.4), (6.2, 2.8)):
        with place(x, -3.6, 0.3, turn=chance.uniform(-12, 12)):
            ruin(height)
    for i in range(30):
        x = -13.3 + i * 0.92 + chance.uniform(-0.25, 0.25)
        y = chance.uniform(-3, -0.6)
        paint = CORALS[i * 3 % 5]
        with place(x, y, 0.1, turn=chance.uniform(-30, 30), scale=chance.uniform(0.8, 1.25)):
            (lambda: branching(paint, 1.5, i), lambda: pipes(paint), lambda: brain(paint), lambda: kelp(2.4, i))[i * 7 % 4]()
    for i in range(16):
        with place(-13 + i * 1.75, -5, 0, scale=1.25):
            kelp(chance.uniform(2.6, 4.6), i + 50)
    for i in range(24):
        x, y = chance.uniform(-13, 13), chance.uniform(0.6, 2.4)
        with place(x, y, -0.2, scale=0.8, turn=chance.uniform(-40, 40)):
            (lambda: rock(0, 0, 0, 0.3, STONE.but('#9db4bc')), lambda: starfish(CORALS[i % 5]), lambda: branching(CORALS[i % 5], 0.7, i))[i % 3]()
    fitted((chest, OAK), -6.6, 0.55, 1.1, 0.4)
    fitted(coins, -5.5, 0.2, 0.7, 1.0)
    for i, (x, z) in enumerate(((-9.5, 6.4), (-8.6, 6.9), (-1.2, 7.1), (4.1, 6.5), (4.9, 7), (10.4, 6.2))):
        fitted((fish, CORALS[i % 5]), x, z, 0.62, -1)


sprite(
    'events/scroll_aquatic/panorama',
    LONG,
    args=(sea_floor,),
    finish=air(('#8fe6ee', '#3fb4d8', '#2b86bc', '#2a78a4'), '#e8ffff', 0.35),
    quality=80,
)(build)
