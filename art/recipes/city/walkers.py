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
    swing, lift = (wave(frame * math.tau / FRAMES) for wave in (math.sin, math.cos))
    hair, skin = HAIR.but(hair), SKIN.but(SKINS[len(robe.colour + outfit.__name__) % 3])
    holds = HANDS.get(outfit, {})
    with place(turn=turn, scale=0.4):
        for side in (1, -1):
            leg(side, (side * 0.1, side * swing * 0.2, 0.05 + 0.08 * max(0, side * lift)))
        with place(z=0.035 * abs(lift), lean=3 * lift):
            garment(robe, 0.24, GILT if elf else BOOTS)
            for side in (1, -1):
                ahead = -side * swing * 0.2
                free = (0.27, ahead * 0.4 - 0.03, 0.58), (0.26, ahead + 0.06, 0.44)
                arm(side, holds.get(side, free), robe, skin)
            with place(0, 0, 1.02):
                head(hair, skin, elf, style='long' if elf else 'short')
            outfit()


HANDS = {
    basket: {side: ((0.27, 0.1, 0.55), (0.16, 0.3, 0.5)) for side in (1, -1)},
    helmet: {1: ((0.3, 0, 0.58), (0.3, 0.1, 0.56))},
    staff: {1: ((0.3, 0, 0.6), (0.3, 0.12, 0.7))},
}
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
