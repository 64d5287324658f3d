"""More that stands at street corners, so that no statue is met at every one, and a second look for the armories."""
from ..people.clay import Brushed, Clay
from . import elves, humans
from .guests import VERDIGRIS
from .props import *

CAST = Brushed('#0000a4', rough=0.5, metal=0.25, glow=0.06)
HEDGE = FOLIAGE.but('#5d9440', grain='felt', mottle=0.3, bump=0.8)


def corner(base, look):
    """They have one level, and no frame."""
    return building(base, (1, 1), tiers=1, look=look)


@corner('A_Humans_Statue', '_d')
def street_clock(tier):
    humans.ground(1, 1)
    with at(0.48, 0.48):
        lathe(
            0,
            0,
            0,
            [(0.2, 0), (0.2, 0.08), (0.12, 0.12), (0.07, 0.22), (0.05, 0.3), (0.05, 0.95), (0.1, 1.0)],
            VERDIGRIS,
            12,
            0.008,
        )
        with place(z=1.2):
            box(-0.19, -0.19, -0.2, 0.38, 0.38, 0.4, VERDIGRIS, 0.04)
            for turn in (0, -90):
                with place(turn=turn), place(0, 0.19, 0), place(tip=90):
                    lathe(0, 0, 0, [(0.155, 0), (0.155, 0.025)], CREAM.but(glow=0.4), 20)
                    ring(0.155, 0.02, GILT, 0.02)
                with place(turn=turn), place(0, 0.225, 0):
                    beam((0, 0, 0), (0, 0, 0.1), 0.022, INK, 0.012)
                    beam((0, 0, 0), (0.07, 0, -0.02), 0.022, INK, 0.012)
            hip_roof(-0.19, -0.19, 0.2, 0.38, 0.38, 0.26, SLATE, 0.05, tile=0.1)
        for s in (-1, 1):
            with place(turn=-45):
                tube([(0, 0, 0.86), (s * 0.16, 0, 0.88), (s * 0.24, 0, 0.8)], VERDIGRIS, 6, 3, 0.014)
                lantern(s * 0.24, 0, 0.6, 0.8)
                effect('glimmer', s * 0.24, 0, 0.68)
    bush(0.78, 0.76, r=0.07, flowers=YELLOW)


@corner('A_Humans_Statue', '_e')
def bronze_horse(tier):
    humans.ground(1, 1)
    with at(0.48, 0.5, -40):
        box(-0.36, -0.2, 0, 0.72, 0.4, 0.1, MASONRY, 0.015)
        box(-0.3, -0.15, 0.1, 0.6, 0.3, 0.26, MASONRY, 0.02, 0.02)
        with place(0, 0.152, 0.14):
            box(-0.14, 0, 0, 0.28, 0.015, 0.14, GILT, 0.005)
            effect('sparkles', 0, 0, 0.07)
        with place(-0.02, 0, 0.35, scale=0.72):
            horse = Clay((-0.6, -0.25, -0.05), (0.7, 0.25, 1.3), 0.028)
            horse.roll([(-0.26, 0, 0.46, 0.16), (0, 0, 0.58, 0.135), (0.2, 0, 0.74, 0.14)], 0.08)
            horse.roll([(0.22, 0, 0.8, 0.11), (0.34, 0, 0.98, 0.085), (0.36, 0, 1.1, 0.075)], 0.07).roll(
                [(0.36, 0, 1.12, 0.075), (0.54, 0, 1.02, 0.05)], 0.04
            )
            for s in (-1, 1):
                horse.roll([(-0.28, s * 0.08, 0.42, 0.1), (-0.16, s * 0.09, 0.22, 0.05), (-0.28, s * 0.09, 0.02, 0.05)], 0.05)
                horse.roll(
                    [
                        (0.24, s * 0.08, 0.66, 0.075),
                        (0.44, s * 0.09, 0.68 + 0.05 * s, 0.045),
                        (0.42, s * 0.09, 0.48 + 0.05 * s, 0.045),
                    ],
                    0.04,
                )
                horse.lump((0.33, s * 0.045, 1.2), (0.025, 0.02, 0.05), 0.03)
            horse.roll([(-0.4, 0, 0.56, 0.05), (-0.54, 0, 0.46, 0.06), (-0.52, 0, 0.2, 0.025)], 0.04)
            horse.roll([(0.3, 0, 1.16, 0.04), (0.2, 0, 1.0, 0.05), (0.12, 0, 0.86, 0.03)], 0.03)
            horse.fire('#6fae96', CAST)
    for x, y in ((0.2, 0.78), (0.82, 0.72)):
        bush(x, y, r=0.07, flowers=RED)


@corner('A_Humans_Statue', '_f')
def topiary_swan(tier):
    humans.ground(1, 1)
    with at(0.48, 0.5, -32):
        box(-0.32, -0.24, 0, 0.64, 0.48, 0.24, BOARD, 0.02, -0.02)
        for x in (-0.33, 0.27):
            box(x, -0.26, -0.01, 0.06, 0.52, 0.27, OAK, 0.012)
        with place(z=0.24):
            for x, z, r in ((-0.12, 0.17, 0.2), (0.06, 0.16, 0.19), (-0.3, 0.28, 0.1)):
                tuft(x, 0, z, r, HEDGE, 0.065, 0.95)
            for x, z, r in ((0.22, 0.26, 0.095), (0.28, 0.4, 0.08), (0.23, 0.54, 0.075), (0.25, 0.68, 0.07), (0.34, 0.74, 0.08)):
                tuft(x, 0, z, r, HEDGE, 0.05, 1)
            tube([(0.4, 0, 0.74, 0.04), (0.52, 0, 0.7, 0.008)], CLAY.but('#f08a2c'), 8, 1)
            for s in (-1, 1):
                ball(0.36, s * 0.065, 0.78, 0.018, INK, 1, 6)
            for i in range(9):
                ball(-0.28 + 0.07 * i, 0.2, 0.02 + 0.02 * (i % 2), 0.04, (ROSE, CREAM)[i % 2], 1, 8)
            effect('butterflies', 0, 0.2, 0.15)


@corner('A_Humans_Statue', '_g')
def old_globe(tier):
    humans.ground(1, 1)
    with at(0.5, 0.5):
        lathe(0, 0, 0, [(0.28, 0), (0.28, 0.07), (0.2, 0.07), (0.2, 0.14)], MASONRY, 8, 0.01)
        for x, y in around(3, 0.15, 0.5):
            tube([(x, y, 0.14, 0.03), (x * 0.5, y * 0.5, 0.32, 0.022), (x * 1.3, y * 1.3, 0.5, 0.022)], OAK, 8)
        with place(0, 0, 0.7, turn=-45):
            with place(lean=22), turning(32, turn=360), place(lean=-22):
                # The globe glows just enough for snow to melt on it, also where it stands still, as in a building's window.
                ball(0, 0, 0, 0.25, BLUE.but('#3f86bd', sheen=0, rough=0.4, glow=0.11), 1, 28)
                for a, b, r in (
                    (0.5, 0.3, 0.13),
                    (1.3, -0.1, 0.11),
                    (0.9, -0.6, 0.08),
                    (2.2, 0.4, 0.12),
                    (1.7, 0.7, 0.07),
                    (-0.1, -0.3, 0.1),
                    (3.6, 0.1, 0.12),
                    (4.5, -0.4, 0.1),
                    (5.3, 0.45, 0.12),
                    (2.9, -0.3, 0.09),
                ):
                    o = V((math.cos(a) * math.cos(b), math.sin(a) * math.cos(b), math.sin(b)))
                    ball(*(o * 0.172), r, GREEN.but('#8fb552', sheen=0, glow=0.11), 1, 14)
            with place(lean=22), place(tip=90):
                ring(0.3, 0.022, GILT)
            with place(lean=22):
                ball(0, 0, 0.3, 0.035, GILT, 1, 8)
            lathe(0, 0, -0.02, [(0.32, 0), (0.36, 0), (0.36, 0.035), (0.32, 0.035)], OAK, 28, 0.005, caps=False)
    bush(0.8, 0.74, r=0.07, flowers=BLUE)


@corner('A_Humans_Statue', '_h')
def mill_pump(tier):
    """Every street has its pump, and this one its cat."""
    humans.ground(1, 1)
    box(0.26, 0.5, FLOOR, 0.62, 0.32, 0.2, MASONRY, 0.03)
    box(0.31, 0.55, FLOOR + 0.16, 0.52, 0.22, 0.05, WATER.but('#6fc6dc'), 0.004)
    with at(0.5, 0.34):
        box(-0.12, -0.12, 0, 0.24, 0.24, 0.74, BLUE.but('#4478a8', grain='wood', sheen=0), 0.015)
        box(-0.15, -0.15, 0.72, 0.3, 0.3, 0.05, CREAM, 0.012)
        lathe(0, 0, 0.77, [(0.13, 0), (0.08, 0.1), (0, 0.16)], GILT, 14, smooth=2)
        tube([(0, 0.12, 0.5), (0, 0.26, 0.52), (0, 0.28, 0.42)], IRON, 8, 3, 0.028)
        tube([(0, 0.28, 0.42), (0, 0.29, 0.16)], WATER.but('#b5ecf8', glow=0.2), 8, 1, 0.022)
        drops([(0, 0.28, 0.42), (0, 0.285, 0.3), (0, 0.29, 0.16)], 0.03)
        wavelet(0, 0.32, 0.215, 0.1)
        tube([(0.12, 0, 0.6), (0.24, 0, 0.66), (0.3, 0, 0.4)], IRON, 8, 3, 0.02)
        ball(0.3, 0, 0.38, 0.03, OAK, 1, 8)
    cat = CLAY.but('#e09a4a')
    with at(0.8, 0.68, -45, 0.5, FLOOR + 0.2):
        tube([(0, -0.06, 0.05, 0.1), (0, -0.02, 0.16, 0.09), (0, 0.02, 0.27, 0.06)], cat, 10)
        ball(0, 0.05, 0.34, 0.085, cat, 0.9, 12)
        for s in (-1, 1):
            lathe(s * 0.05, 0.04, 0.39, [(0.035, 0), (0, 0.07)], cat, 5)
        with swaying(0.06, -0.12, 0.04, 16, turn=16):
            tube([(0.06, -0.12, 0.04), (0.2, -0.08, 0.04), (0.22, 0.04, 0.06)], cat, 8, 3, 0.025)
    with at(0.22, 0.82):
        lathe(0, 0, 0, [(0.06, 0), (0.085, 0.13), (0.07, 0.13)], BOARD, 12)


@corner('A_Elves_Signpost', '_d')
def wind_harp(tier):
    elves.ground(1, 1)
    with at(0.48, 0.48, -45):
        lathe(0, 0, 0, [(0.26, 0), (0.22, 0.1)], WHITESTONE, 10, 0.01)
        frame = [
            (-0.2, 0, 0.08, 0.05),
            (-0.3, 0, 0.62, 0.04),
            (-0.22, 0, 1.16, 0.032),
            (0.0, 0, 1.1, 0.032),
            (0.2, 0, 0.92, 0.035),
            (0.3, 0, 1.04, 0.03),
            (0.26, 0, 1.16, 0.012),
        ]
        tube(frame, GOLDLEAF, 10)
        tube([(-0.2, 0, 0.08, 0.06), (0.0, 0, 0.34, 0.065), (0.22, 0, 0.92, 0.045)], SILVERBARK, 10)
        for i in range(7):
            t = i / 6
            low = V((-0.15 + 0.32 * t, 0, 0.16 + 0.64 * t**1.2))
            rod(low, (low.x, 0, 1.12 - 0.17 * t), 0.008, MINT)
    sparkles(0.48, 0.48, 0.7, 0.28, 3, glass('#e6faff', 1))
    effect('motes', 0.5, 0.5, 0.5)
    bush(0.76, 0.72, r=0.08, paint=JADE, flowers=YELLOW)


@corner('A_Elves_Signpost', '_e')
def snail_lamp(tier):
    elves.ground(1, 1)
    body, shell = CREAM.but('#e9cf9c'), TEAL.but('#d97a9a')
    with at(0.46, 0.54, -30):
        tube(
            [(-0.4, 0, 0.03, 0.03), (-0.15, 0, 0.08, 0.1), (0.16, 0, 0.09, 0.1), (0.32, 0, 0.2, 0.085), (0.37, 0, 0.36, 0.075)],
            body,
            12,
        )
        for s in (-1, 1):
            tube([(0.38, s * 0.03, 0.4), (0.43, s * 0.08, 0.56)], body, 6, 1, 0.016)
            ball(0.43, s * 0.08, 0.57, 0.03, GLOW, 1, 8)
        with place(-0.08, 0, 0.4):
            spiral = [
                (
                    0.3 * (1 - t / 22) * math.cos(t * 0.62 - 1.6),
                    0,
                    0.3 * (1 - t / 22) * math.sin(t * 0.62 - 1.6),
                    0.13 * (1 - t / 24),
                )
                for t in range(21)
            ]
            tube(spiral, shell, 12, 3)
            for s in (-1, 1):
                ball(0, s * 0.1, 0, 0.07, GOLDLEAF, 1, 12)
        lantern(-0.08, 0, 0.76, 1.1, MINT, GOLDLEAF)
        effect('glimmer_mint', -0.08, 0, 0.86)
    mushroom(0.78, 0.72, 0.7, VIOLET)


@corner('A_Elves_Signpost', '_f')
def bluebell_arch(tier):
    elves.ground(1, 1)
    with at(0.48, 0.5, -45):
        for s in (-1, 1):
            tube(
                [(s * 0.3, 0, 0, 0.045), (s * 0.36, 0, 0.5, 0.035), (s * 0.2, 0, 0.92, 0.028), (-s * 0.04, 0, 1.02, 0.02)],
                JADE,
                9,
            )
            leaf([(s * 0.3, 0.02, 0.04), (s * 0.46, 0.08, 0.3), (s * 0.5, 0.1, 0.56)], 0.14, JADE, (0, 1, 0.2))
        for x, z, r in ((0, 0.98, 0.13), (-0.2, 0.88, 0.1), (0.2, 0.88, 0.1), (-0.33, 0.62, 0.08), (0.33, 0.62, 0.08)):
            rod((x, 0.02, z), (x, 0.05, z - 0.08), 0.01, JADE)
            with swaying(x, 0.05, z - 0.08, start=x, lean=13), place(x, 0.05, z - 0.08 - r * 2):
                lathe(
                    0,
                    0,
                    0,
                    [(r * 1.1, 0), (r * 0.8, r * 0.5), (r * 0.7, r * 1.3), (0, r * 2.1)],
                    BLUE.but('#7a86e8', glow=0.1),
                    12,
                    smooth=2,
                )
                ball(0, 0, 0.01, r * 0.42, GLOW, 1, 8)
    stepping_stones([(0.42, 0.42), (0.55, 0.55), (0.72, 0.72)])


@corner('A_Elves_Signpost', '_g')
def owl_stump(tier):
    elves.ground(1, 1)
    with at(0.46, 0.5, -45):
        lathe(0, 0, 0, [(0.27, 0), (0.2, 0.1), (0.17, 0.36), (0.2, 0.48)], SILVERBARK, 14, smooth=2)
        lathe(0, 0, 0.47, [(0.18, 0), (0, 0.015)], PALEWOOD, 16)
        for x, y in around(5, 1, 0.5):
            tube([(x * 0.18, y * 0.18, 0.12, 0.05), (x * 0.34, y * 0.34, 0.0, 0.025)], SILVERBARK, 7, 1)
        with place(z=0.48):
            owl = BARK.but('#c79058')
            with place(scale=(1, 0.9, 1.25)):
                ball(0, 0, 0.19, 0.19, owl, 1, 22)
            with place(0, 0.06, 0.22, scale=(0.8, 0.75, 1.15)):
                ball(0, 0.02, 0, 0.17, CREAM, 1, 18)
            for s in (-1, 1):
                leaf(
                    [(s * 0.17, 0, 0.36), (s * 0.22, 0.02, 0.2), (s * 0.14, 0, 0.02)],
                    0.17,
                    owl.but('#9c6a3c'),
                    (0, 1, 0),
                    out=(s, 0, 0),
                )
            with swinging(24, turn=32):
                ball(0, 0, 0.47, 0.165, owl, 0.92, 22)
                for s in (-1, 1):
                    with place(s * 0.072, 0.125, 0.5), place(tip=80):
                        lathe(0, 0, 0, [(0.075, 0), (0.07, 0.025)], CREAM, 16)
                        lathe(0, 0, 0.02, [(0.05, 0), (0.045, 0.02)], GOLDLEAF.but(glow=0.4), 14)
                        ball(0, 0, 0.035, 0.026, INK, 0.7, 10)
                    lathe(s * 0.11, 0, 0.58, [(0.045, 0), (0, 0.12)], owl, 6)
                tube([(0, 0.17, 0.46, 0.025), (0, 0.2, 0.41, 0.004)], GOLDLEAF, 6, 1)
        with place(0.2, 0.2, 0.0):
            box(-0.11, -0.07, 0, 0.22, 0.16, 0.05, RED, 0.008)
            box(-0.09, -0.06, 0.05, 0.2, 0.15, 0.045, BLUE, 0.008)
    bush(0.2, 0.8, r=0.07, paint=JADE, flowers=ROSE)


@corner('A_Elves_Signpost', '_h')
def star_catcher(tier):
    elves.ground(1, 1)
    with at(0.48, 0.48):
        lathe(0, 0, 0, [(0.3, 0), (0.3, 0.04), (0.12, 0.1), (0.06, 0.3), (0.055, 0.7), (0.12, 0.78)], ELFSTONE, 16, smooth=2)
        with place(z=1.0):
            ring(0.25, 0.018, GOLDLEAF)
            for turn in (0, 180):
                with turning(24, turn=180), place(turn=turn, lean=60):
                    ring(0.25, 0.018, GOLDLEAF.but(tint=0))
            effect('glimmer_mint')
            with place(turn=-45):
                slab(star(0.17), 0.06, GLOW.but('#fff0a0', glow=0.9), 0.02, -0.03)
    for x, y in ((0.24, 0.74), (0.76, 0.3)):
        with at(x, y):
            crystals(0.22, MINT, 3)


def _rack(people, x, y, turn, count):
    with at(x, y, turn):
        for s in (-1, 1):
            beam((s * 0.42, 0, 0), (s * 0.42, 0, 0.5), 0.06, people.WOOD)
        beam((-0.46, 0, 0.44), (0.46, 0, 0.44), 0.05, people.WOOD)
        for i in range(count):
            px = -0.34 + 0.68 * i / (count - 1)
            rod((px, 0.16, 0), (px, 0.0, 0.98), 0.018, PALEWOOD)
            with place(px, -0.02, 0.96):
                slab([(-0.045, 0), (0.045, 0), (0, 0.16)], 0.02, BLADE, 0.006)


@building('O_Humans_Armory', (3, 3), look='_b')
def helmet_tower(tier):
    """A bastion under a helmet that would fit the mountain."""
    humans.ground(3, 3, SAND)
    path(0.3, 1.95, 2.3, 0.75)
    wide, high = 1.25, 0.62 + 0.36 * tier
    humans.keep(0.4, 0.4, wide, high, None)
    with place(0.4, 0.4 + wide, FLOOR):
        door(wide / 2, 0.02, 0.4, 0.56, RED.but(grain='wood'), OAK, steps=1, step_paint=MASONRY)
        for x in (0.2, wide - 0.2) if tier > 1 else ():
            banner(x, high - 0.06, 0.2, 0.5, RED)
    iron = BLADE.but('#9fb4cc', glow=0.06)
    with place(0.4 + wide / 2, 0.4 + wide / 2, FLOOR + high + 0.08, turn=-8, scale=0.95 + 0.07 * tier):
        lathe(
            0,
            0,
            0,
            [(0.6, 0), (0.62, 0.05), (0.54, 0.08), (0.55, 0.36), (0.46, 0.66), (0.26, 0.86), (0, 0.94)],
            iron,
            32,
            smooth=2,
        )
        for z, r in ((0.05, 0.6), (0.4, 0.55)):
            lathe(0, 0, z, [(r, 0), (r + 0.03, 0.015), (r + 0.03, 0.06), (r, 0.075)], GILT, 32)
        for i in range(9):
            a = math.radians(90 - 48 + i * 12)
            if i != 4:
                box(0.555 * math.cos(a) - 0.028, 0.555 * math.sin(a) - 0.02, 0.16, 0.056, 0.05, 0.2, INK, 0.01)
        slab([(-0.04, 0.06), (0.04, 0.06), (0.06, 0.62), (-0.06, 0.62)], 0.1, GILT, 0.012, 0.5)
        if tier > 1:
            sway = 0.06 * math.sin(math.tau * moment())
            crest = (0, 0, 0.9, 0.04), (0, -0.02, 1.1, 0.1), (1, -0.3, 1.16, 0.13), (2, -0.56, 0.9, 0.09), (3, -0.66, 0.6, 0.02)
            with moving(24, shade=True) if tier == 2 else place():
                tube([(x * sway, *rest) for x, *rest in crest], RED, 12)
        else:
            knob(0, 0, 0.9, GILT, 1.1)
        effect('sparkles', 0.1, 0.4, 0.6)
    _rack(humans, 2.42, 1.1, -90, 3 + tier)
    if tier == 3:
        humans.turret(2.45, 0.45, 0.26, 1.15, None, pennant=RED)
    with at(2.2, 2.35, -5, 0.9):
        for s in (-1, 1):
            with place(s * 0.17, 0, 0.18, turn=90):
                wheel(0.18)
        tube([(0, -0.3, 0.2, 0.1), (0, 0.1, 0.3, 0.09), (0, 0.36, 0.38, 0.085)], VERDIGRIS if tier < 3 else GILT, 14)
    for i, (x, y) in enumerate(((1.62, 2.62), (1.45, 2.62), (1.54, 2.48))):
        ball(x, y, 0.14, 0.08, IRON, 1, 12)
    humans.person(0.7, 2.5, RED, STEEL)
    if tier > 1:
        humans.person(1.1, 2.75, RED, STEEL)


@building('O_Elves_Armory', (3, 3), look='_b')
def bow_hall(tier):
    """The bow is strung on feast days, by forty archers."""
    elves.ground(3, 3)
    elves.pod(1.0, 1.0, 0.56 + 0.03 * tier, 0.85, TEAL.but('#4b5fb8'), 1 + (tier > 1))
    high = 1.25 + 0.35 * tier
    with at(2.15, 1.35, -45):
        lathe(0, 0, 0, [(0.34, 0), (0.34, 0.08), (0.24, 0.08), (0.24, 0.16)], WHITESTONE, 12, 0.012)
        mid = 0.2 + high * 0.5
        line = [
            (0.32, 0.0),
            (0.12, 0.1),
            (-0.2, 0.3),
            (-0.3, 0.46),
            (-0.24, 0.5),
            (-0.3, 0.54),
            (-0.2, 0.7),
            (0.12, 0.9),
            (0.32, 1.0),
        ]
        tube(
            [(x * high * 0.62, 0, 0.16 + z * high, 0.05 * (1.5 - abs(z - 0.5) * 2)) for x, z in line],
            GOLDLEAF if tier == 3 else BARK,
            12,
        )
        pull = 0.06 * high * (1 - math.cos(math.tau * moment()))
        with moving(24, shade=True):
            tube([(0.19 * high, 0, 0.2), (0.19 * high + pull, 0, mid), (0.19 * high, 0, 0.14 + high)], CREAM, 6, 1, 0.01)
        rod((-0.42 * high, 0.02, mid), (0.2 * high, 0.02, mid), 0.024, PALEWOOD)
        with place(-0.42 * high, 0.0, mid, lean=-90):
            slab([(-0.08, 0), (0.08, 0), (0, 0.2)], 0.035, BLADE, 0.01)
        with moving(24, shade=True, x=pull):  # the shaft grows with it: a whole arrow would take four times the room
            for s in (-1, 1):
                with place(0.16 * high, 0.01, mid):
                    slab([(0, 0), (0.14, 0), (0.2, s * 0.08), (0.05, s * 0.08)], 0.02, RED, 0.004)
            if pull:
                rod((0.2 * high - pull, 0.02, mid), (0.2 * high, 0.02, mid), 0.024, PALEWOOD)
    _rack(elves, 0.9, 2.35, 0, 3 + tier)
    for i in range(tier):
        with at(1.75 + 0.36 * i, 2.6 - 0.3 * i, -45):
            beam((-0.12, 0, 0), (0, 0, 0.42), 0.04, BARK)
            beam((0.12, 0, 0), (0, 0, 0.42), 0.04, BARK)
            with place(0, 0.04, 0.36, tip=80):
                for r, paint in ((0.19, CREAM), (0.14, RED), (0.085, CREAM), (0.04, GILT)):
                    lathe(0, 0, 0.03 * (0.2 - r), [(r, 0), (r, 0.03)], paint, 20)
    elves.person(1.45, 2.35, GREEN, GREEN)
    bush(2.72, 0.4, r=0.13, paint=JADE, flowers=CREAM)
    elves.lamp(0.3, 1.75)
