"""Inhabitants on their way. The anchor is the ground between their feet."""
from .props import *

FRAMES = 6
TURNS = dict(n=-90, s=90, e=0, w=180)  # north is the lower right of the screen, east the lower left


def straw_hat():
    lathe(0, -0.02, 1.2, [(0.36, -0.02), (0.35, 0.01), (0.2, 0.05), (0.16, 0.17), (0, 0.2)], THATCH, 18)


def basket():
    ball(0, -0.24, 1.2, 0.11, HAIR.but('#c9642a'), seg=10)
    lathe(0, 0.32, 0.42, [(0.13, 0), (0.19, 0.18)], PALEWOOD, 12)
    for x, y in around(3, 0.08):
        ball(x, 0.32 + y, 0.63, 0.075, RED, seg=8)


def helmet():
    lathe(0, -0.01, 1.16, [(0.3, 0), (0.24, 0.04), (0.2, 0.16), (0, 0.27)], BLADE, 16)
    rod((0.3, 0.12, 0.2), (0.3, 0.05, 1.55), 0.025, OAK)
    lathe(0.3, 0.05, 1.52, [(0.02, 0), (0.07, 0.07), (0, 0.28)], BLADE, 6)


def pack():
    lathe(0, -0.02, 1.19, [(0.25, 0), (0.27, 0.07), (0.15, 0.16), (0, 0.18)], RED, 14)
    ball(0, -0.3, 0.72, 0.23, CREAM.but('#dcb87e'), 1.15, 12)


def garland():
    for i, (x, y) in enumerate(around(9, 0.22)):
        ball(x, y - 0.02, 1.23, 0.055, ROSE if i % 2 else CREAM, seg=8)


def bow():
    lathe(0, -0.04, 1.18, [(0.25, 0), (0.17, 0.14), (0, 0.36)], GREEN, 14)
    tube([(-0.25, -0.22, 0.3), (-0.12, -0.34, 0.7), (0.25, -0.24, 1.15)], GOLDLEAF, 6, 4, 0.03)


def staff():
    rod((0.3, 0.14, 0.1), (0.3, 0.1, 1.35), 0.025, BARK)
    ball(0.3, 0.1, 1.42, 0.1, MINT, seg=10)


def leaf_cloak():
    leaf([(0, -0.14, 0.9), (0, -0.27, 0.6), (0, -0.36, 0.2)], 0.55, GOLDLEAF, (1, 0, 0), 0.6, out=(0, -1, 0))


def walker(robe, hair, outfit, elf, turn, frame):
    swing = math.sin(frame * math.tau / FRAMES)
    lift = math.cos(frame * math.tau / FRAMES)
    with place(turn=turn, scale=0.4):
        for s in (-1, 1):
            foot = (s * 0.1, s * swing * 0.2, 0.05 + 0.08 * max(0, s * lift))
            rod((s * 0.09, 0, 0.4), foot, 0.06, OAK)
            ball(foot[0], foot[1] + 0.04, foot[2], 0.085, DARKWOOD, 0.7, 10)
        with place(z=0.035 * abs(lift), lean=3 * lift):
            lathe(0, 0, 0.24, [(0.26, 0), (0.25, 0.06), (0.18, 0.32), (0.17, 0.52), (0.08, 0.64)], robe, 18)
            lathe(0, 0, 0.5, [(0.205, 0), (0.19, 0.07)], GILT if elf else DARKWOOD, 18)
            for s in (-1, 1):
                hand = (s * 0.27, -s * swing * 0.2, 0.48)
                tube([(s * 0.16, 0, 0.78, 0.07), (*hand, 0.055)], robe, 8, 1)
                ball(*hand, 0.065, SKIN, seg=8)
                ball(s * 0.08, 0.195, 1.07, 0.03, INK, 1.2, 8)
                if elf:
                    slab([(s * 0.18, 1), (s * 0.42, 1.18), (s * 0.2, 1.12)], 0.04, SKIN, 0.01)
            ball(0, 0, 1.06, 0.22, SKIN)
            ball(0, 0.22, 1.02, 0.032, SKIN, seg=8)
            ball(0, -0.045, 1.1, 0.228, HAIR.but(hair), seg=16)
            if elf:
                ball(0, -0.14, 0.92, 0.17, HAIR.but(hair), 1.5, 12)
            outfit()


PEOPLES = dict(
    humans=((BLUE, '#8a4a22', straw_hat), (YELLOW, '#c9642a', basket), (RED, '#4d2a1a', helmet), (GREEN, '#4d2a1a', pack)),
    elves=((CREAM, '#d9672e', garland), (GREEN, '#f2c04a', bow), (VIOLET, '#f1eadc', staff), (TEAL, '#f2c04a', leaf_cloak)),
)
for race, folk in PEOPLES.items():
    for number, look in enumerate(folk):
        for direction, angle in TURNS.items():
            for step in range(FRAMES):
                sprite(
                    f'city/walkers/{race}_{number}_{direction}_{step}',
                    args=(*look, race == 'elves', angle, step),
                    shadow='under',
                    sheet='sheet',
                    quality=92,
                )(walker)
