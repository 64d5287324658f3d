"""The seat of each people. Both are modelled a quarter smaller than they stand, which makes every part grander."""
from . import elves, humans
from .props import *

GRANDEUR = 1.25


def _fountain(paint):
    basin(0.48, 0.16, paint)
    lathe(0, 0, 0, [(0.12, 0), (0.06, 0.2), (0.06, 0.36), (0.24, 0.46), (0.24, 0.49)], paint, 20)
    lathe(0, 0, 0.49, [(0.2, 0), (0.2, 0.005)], WATER, 16)
    lathe(0, 0, 0.49, [(0.05, 0), (0.025, 0.05), (0.035, 0.1), (0.015, 0.13)], GILT, 12)
    for x, y in around(5, 0.225, 0.3):
        ball(x, y, 0.5, 0.03, GILT, 1, 10)
    effect('jet', 0, 0, 0.6)
    effect('ripples', 0.2, 0.2, 0.13)


@building('H_Humans_Townhall', (6, 7))
def human_townhall(tier):
    humans.ground(6, 7)
    with place(scale=GRANDEUR, z=FLOOR * (1 - GRANDEUR)):
        _human_halls(tier)
        paving(
            0.3,
            3.0,
            4.3,
            2.42,
            FLOOR,
            FLAGSTONE,
            0.24,
            lambda x, y: math.hypot(x - 2.4, y - 4.25) < (0.95 + 0.12 * tier)
            or abs(x - 2.4) < 0.45
            or (abs(y - 4.25) < 0.3 and x > 2),
        )
        with at(2.4, 4.3):
            if tier == 1:
                basin(0.3, 0.28, MASONRY)
                with place(z=-FLOOR):
                    humans.shed(-0.26, -0.16, 0.52, 0.32, 0.75, CLAY)
            else:
                _fountain(MASONRY if tier == 2 else MARBLE)
        for x in (1.8, 3.0):
            humans.lamp(x, 5.2) if tier < 3 else standard(x, 5.2, RED)
        flower_bed(0.45, 4.95, 1.05, 0.32, RED, YELLOW, CREAM)
        flower_bed(3.35, 4.95, 1.05, 0.32, ROSE, CREAM, VIOLET)
        round_tree(0.62, 4.3, FLOOR, 1, fruit=RED)
        with at(4.1, 3.7, -90):
            bench()
        for x, y, robe, hat in ((1.75, 3.85, BLUE, RED), (3.15, 4.5, YELLOW, None), (2.45, 5.1, GREEN, THATCH))[: tier + 1]:
            humans.person(x, y, robe, hat)
        if tier < 3:
            fence([(0.2, 3.4), (0.2, 5.42), (1.6, 5.42)])
            fence([(3.2, 5.42), (4.62, 5.42), (4.62, 4.7)])
        else:
            humans.rampart((0.25, 5.4), (1.55, 5.4), 0.18)
            humans.rampart((3.25, 5.4), (4.55, 5.4), 0.18)


def _human_halls(tier):
    if tier == 1:
        fir_tree(0.5, 2.75, FLOOR, 1.0)
        fir_tree(4.2, 0.6, FLOOR, 1.3)
    else:
        with resting():
            humans.turret(4.0, 0.8, 0.45, 1.3 + 0.45 * tier, SLATE, pennant=RED)
    if tier == 3:
        with resting():
            humans.turret(0.62, 1.85, 0.36, 2.3, SLATE, pennant=BLUE)
    humans.house(0.85, 0.95, 3.0, 1.65, 'st', CLAY, entrance=None, pitch=0.75, hip=tier > 1)
    if tier > 1:
        effects.pop()  # the smoke of a chimney that the keep hides
    if tier == 1:
        humans.house(1.85, 1.9, 1.1, 1.1, 'st', CLAY, 'y', None, smoke=False)
        humans.house(3.85, 1.45, 0.62, 1.0, 'p', THATCH, entrance=None, smoke=False)
        with at(2.35, 1.78, z=2.6):
            lathe(0, 0, 0.35, [(0.12, 0), (0.08, 0.06), (0.07, 0.16), (0, 0.2)], BRASS, 14)
            with appearing():  # the mayor is in
                flag(0, 0, 1.05, 0.62, RED, 0.5)
            for x, y in around(4, 0.22, math.pi / 4):
                beam((x, y, 0), (x, y, 0.62), 0.06, TIMBER)
            hip_roof(-0.17, -0.17, 0.62, 0.34, 0.34, 0.42, SLATE, 0.1, tile=0.12)
        crate(3.95, 2.7, FLOOR)
        barrel(4.4, 2.75, FLOOR)
    else:
        humans.keep(1.88, 2.0, 1.04, 2.1 + 0.2 * tier, SLATE, pennant=RED, clock=True)
        humans.house(3.4, 1.9, 1.05, 1.3, 't' if tier == 2 else 'st', CLAY, 'y', None, smoke=False)
    if tier == 3:
        humans.house(0.4, 1.9, 1.05, 1.3, 'st', CLAY, 'y', None, smoke=False)
        for x in (1.82, 2.98):
            humans.turret(x, 3.05, 0.17, 1.35, SLATE)
    else:
        bush(1.1, 2.9, r=0.18, flowers=RED)
        bush(1.5, 2.9, r=0.15, flowers=YELLOW)
    with place(2.4, 3.06, FLOOR):
        door(0, 0.14, 0.5, 0.68, RED.but(grain='wood'), steps=2, step_paint=MASONRY)
        banner(0, 1.5, 0.32, 0.55, BLUE if tier == 1 else RED, out=0.1)


@building('H_Elves_Townhall', (6, 6))
def elf_townhall(tier):
    elves.ground(6, 6)
    with place(scale=GRANDEUR, z=FLOOR * (1 - GRANDEUR)):
        if tier == 1:
            elves.great_tree(0.95, 3.1, 1.55, 0.9)
        else:
            elves.great_tree(1.35, 1.35, 1.75 + 0.3 * tier, 1.0 + 0.17 * tier)
        for r, z in ((1.3, 0), (1.18, 0.06)):
            lathe(2.35, 2.3, FLOOR + z, [(r, 0), (r, 0.06)], ELFPAVING, 48, 0.015)
        eaves = elves.pod(2.35, 2.3, 0.85, 1.15, levels=tier, z=FLOOR + 0.12)
        effect('breath', 2.35, 2.3, eaves + 0.85 * 0.68 ** (tier - 1) * 1.75)
        if tier == 1:
            elves.pod(3.75, 1.2, 0.45, 0.85, entrance=False)
        else:
            elves.hall(3.0, 0.95, 1.35, 0.95, 0.95 if tier == 2 else 1.4, entrance=False)
            elves.hall(0.55, 2.5, 0.95, 1.35, 0.95 if tier == 2 else 1.4, along='y')
        if tier == 3:
            with resting():
                elves.turret(3.95, 2.35, 0.27, 2.2, GOLDLEAF, pennant=TEAL)
                elves.turret(1.65, 3.85, 0.22, 1.5, GOLDLEAF, pennant=TEAL)
        paving(2.18, 3.55, 0.66, 1.1, FLOOR, ELFPAVING, 0.22)
        elves.gateway(2.51, 4.45, 0.8, 0.95)
        with at(3.8, 3.75):
            basin(0.62, 0.1, ELFSTONE)
            for x, y in around(4, 0.38, 0.4):
                lathe(x, y, 0.08, [(0.09, 0), (0.09, 0.012)], FOLIAGE, 10)
                ball(x, y, 0.11, 0.04, ROSE, seg=8)
            if tier > 1:
                crystals(0.3 * tier, MINT, 5)
                top = 0.5 + 0.05 * tier
                for i, (x, y) in enumerate(around(6, 0.42, 0.1)):
                    spout = [(0, 0, top), (x * 0.35, y * 0.35, top + 0.12), (x * 0.8, y * 0.8, top * 0.7), (x, y, 0.09)]
                    drops(spout, 0.02, i * 0.381, 3)
                    wavelet(x, y, 0.085, 0.1, i * 0.381)
            else:
                effect('ripples', 0.1, 0.1, 0.09)
                effect('motes', 0, 0, 0.1)
        flower_bed(0.6, 4.2, 1.2, 0.28, ROSE, CREAM, VIOLET)
        for x, y, flowers in ((4.35, 2.9, CREAM), (3.2, 4.4, ROSE), (4.35, 0.55, YELLOW)):
            bush(x, y, r=0.17, paint=JADE, flowers=flowers)
        elves.lamp(3.05, 3.7)
        for x, y, robe in ((2.45, 3.9, CREAM), (3.0, 4.05, VIOLET), (2.0, 4.2, YELLOW))[:tier]:
            elves.person(x, y, robe)
