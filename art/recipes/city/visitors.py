"""What comes to town for some days: a fair, a festival, a caravan and a well that grants wishes until it is full."""
from ..people.clay import Brushed, Clay, rgb
from . import elves, humans
from .guests import flame
from .props import *

HIDE = Brushed('#0000a2', rough=0.7, glow=0.06)
SILK = RED.but('#d9578f')
NIGHT = BLUE.but('#3a4fa8')
LANTERNS = [glass(colour, 0.75) for colour in ('#ff8a4a', '#ffd25a', '#f56a8a', '#ffb14a')]


def visitor(base, cells, tiers=1):
    return building(base, (cells, cells), tiers=tiers)


def big_top(r, low, high, rise, *paints, count=16, open_side=None):
    """A round tent of striped cloth around the origin: walls from low to high, then a roof that hangs a little."""
    for i in range(count):
        paint = paints[i % len(paints)]

        def spot(u, radius, z):
            a = (i + u) * math.tau / count
            return radius * math.cos(a), radius * math.sin(a), z

        if open_side is None or i not in open_side:
            sheet(lambda u, v: spot(u, r * (1.06 - 0.06 * v), low + (high - low) * v), paint, 2, 2, 0.02)
        sheet(lambda u, v: spot(u, (r * 1.1) * (1 - v) ** 1.0 + 0.02, high + rise * v**1.35), paint, 2, 10, 0.022)
        sheet(
            lambda u, v: spot(u, r * 1.11, high + 0.02 - (0.06 + 0.07 * math.sin(u * math.pi)) * v),
            paints[(i + 1) % len(paints)],
            5,
            1,
            0.02,
        )


def gondola(paint, roof):
    """Hangs from the origin."""
    rod((0, 0, 0), (0, 0, -0.1), 0.012, GILT)
    lathe(0, 0, -0.17, [(0.15, 0), (0.08, 0.06), (0, 0.09)], roof, 10)
    for x, y in around(4, 0.1, 0.8):
        rod((x, y, -0.3), (x, y, -0.16), 0.008, GILT)
    lathe(0, 0, -0.4, [(0.07, 0), (0.125, 0.06), (0.125, 0.14)], paint, 12)
    ball(0, 0.02, -0.22, 0.045, SKIN, 1, 8)


@visitor('A_Humans_Fair', 3, 2)
def human_fair(tier):
    """The wheel can be seen from every street."""
    humans.ground(3, 3)
    r = 0.72 + 0.22 * tier
    z = r + 0.45
    with at(1.15, 1.15, -45):
        box(-0.75, -0.38, 0, 1.5, 0.76, 0.1, BOARD, 0.015)
        for s in (-1, 1):
            for x in (-0.6, 0.6):
                beam((x, s * 0.32, 0), (0, s * 0.22, z), 0.09, CREAM if s > 0 else OAK)
            with place(0, s * 0.13, z), place(tip=90):
                ring(r, 0.035, RED)
                ring(r * 0.62, 0.022, GILT)
        with place(0, 0.13, z, tip=90), turning(18, turn=72):
            for x, y in around(10, r):
                rod((0, 0, 0), (x, y, 0), 0.028, CREAM.but(tint=0, mottle=0))
        with place(0, 0.26, z, tip=90):
            lathe(0, 0, 0, [(0.17, 0), (0.12, 0.06)], GILT, 16)
            with turning(18, turn=72):
                plate(star(0.15, 10, 0.5), 0.05, 0.02, RED, 0)
        # They hang upright while the wheel turns. Every second one is alike, so a round ends as it began.
        for i, (x, dz) in enumerate(around(10, r, math.pi / 10 - math.tau / 5 * moment())):
            with moving(18):
                rod((x, -0.14, z + dz), (x, 0.14, z + dz), 0.022, GILT)
                with place(x, 0, z + dz):
                    gondola(*(paint.but(tint=0) for paint in ((BLUE, YELLOW), (GREEN, RED))[i % 2]))
                ball(x, 0.16, z + dz, 0.035, GLOW, 1, 8)
    with at(0.72, 2.38, 0, 0.82):
        big_top(0.46, 0, 0.42, 0.5, BLUE, CREAM, count=14, open_side=(3, 4))
        with resting():
            flag(0, 0, 0.9, 0.28, YELLOW, 0.25)
    if tier == 2:
        with at(2.3, 0.62, 0, 0.82):
            big_top(0.46, 0, 0.42, 0.5, YELLOW, RED, count=14, open_side=(1, 2))
            with resting():
                flag(0, 0, 0.9, 0.28, BLUE, 0.25)
    with at(2.25, 1.95, -30):
        table(0.72, 0.3, 0.24, BOARD)
        for x in (-0.34, 0.34):
            rod((x, -0.13, 0), (x, -0.13, 0.62), 0.02, OAK)
        with place(0, -0.16, 0):
            awning(0.84, 0.42, 0.66, GREEN)
        for i in range(5):
            ball(-0.26 + i * 0.13, 0, 0.28, 0.055, (RED, YELLOW)[i % 2], 1, 8)
    for x, y, robe in ((1.5, 2.5, ROSE), (1.95, 2.55, GREEN), (2.62, 2.55, BLUE), (1.3, 2.1, YELLOW))[: 2 + tier]:
        humans.person(x, y, robe)


@visitor('A_Elves_Fair', 3, 2)
def elven_fair(tier):
    """Swings that turn under a blossom."""
    elves.ground(3, 3)
    high = 1.35 + 0.3 * tier
    r = 0.7 + 0.12 * tier
    with at(1.35, 1.35):
        lathe(0, 0, 0, [(0.62, 0), (0.62, 0.07), (0.5, 0.07), (0.5, 0.13)], WHITESTONE, 36, 0.012)
        living_wood(0, 0, 0.1, high, 0.1, bark=SILVERBARK, roots=5)
        lathe(0, 0, 0.45, [(0.2, 0), (0.26, 0.06), (0.26, 0.3), (0.2, 0.36)], SILK, 10, 0.01)
        leaf_dome(0, 0, high, r, 0.55, SILK, 12, 2, GOLDLEAF, 0.2)
        lathe(0, 0, high - 0.04, [(r * 0.95, 0), (r * 0.95, 0.05)], GOLDLEAF, 30)
        seat = (r * 0.93 + 0.1, 0, high - 0.86)  # they hang straight, as they do when it stands still
        for i in range(12):
            with turning(14 + 2 * tier, turn=60), place(turn=30 * i):  # every second one is alike, so a round ends as it began
                a, b = V((r * 0.93, 0, high)), V(seat)
                for s in (-0.055, 0.055):
                    rod(a + V((0, s, 0)), b + V((0, s, 0)), 0.008, GOLDLEAF)
                ball(*b, 0.09, (TEAL, YELLOW)[i % 2].but(tint=0), 0.5, 10)
                figurine(*b, 0.24, (YELLOW, BLUE)[i % 2].but(tint=0), elf=True, turn=0)
    with at(0.62, 2.5):
        big_top(0.32, 0, 0.36, 0.42, TEAL, CREAM, count=12, open_side=(2, 3))
        ball(0, 0, 0.82, 0.05, GOLDLEAF)
    if tier == 2:
        with at(2.5, 0.62):
            big_top(0.32, 0, 0.36, 0.42, VIOLET, CREAM, count=12, open_side=(1, 2))
            ball(0, 0, 0.82, 0.05, GOLDLEAF)
    mushroom(2.62, 1.9, 1.3, VIOLET)
    elves.lamp(2.3, 2.05)
    for x, y, robe in ((1.75, 2.6, YELLOW), (2.3, 2.5, TEAL), (1.3, 2.72, ROSE)):
        elves.person(x, y, robe)


def paper_lantern(x, y, z, r, paint, tail=True):
    """Its middle is at the given place."""
    with place(x, y, z):
        lathe(
            0,
            0,
            0,
            [(r * 0.45, -r * 0.85), (r * 0.9, -r * 0.5), (r, 0), (r * 0.9, r * 0.5), (r * 0.45, r * 0.85)],
            paint,
            14,
            smooth=2,
        )
        for h in (-0.9, 0.84):
            lathe(0, 0, r * h, [(r * 0.5, 0), (r * 0.5, r * 0.14)], GILT, 12)
        if tail:
            rod((0, 0, -r * 0.9), (0, 0, -r * 1.6), r * 0.12, RED)


@visitor('A_Humans_Festival', 2)
def human_festival(tier):
    """A tree of lanterns, as high as the carpenters dared."""
    humans.ground(2, 2)
    with at(0.98, 0.98):
        for r, z in ((0.62, 0), (0.5, 0.1)):
            lathe(0, 0, z, [(r, 0), (r, 0.1)], BOARD if z else MASONRY, 8, 0.012)
        lathe(0, 0, 0.2, [(0.07, 0), (0.05, 2.3)], RED, 12)
        number = 0
        for r, z, count in ((0.78, 1.12, 11), (0.54, 1.68, 8), (0.3, 2.2, 5)):
            with place(z=z):
                ring(r, 0.03, GILT)
                for x, y in around(4, r, 0.4):
                    rod((x, y, 0), (0, 0, 0.34), 0.014, GILT)
                for i, (x, y) in enumerate(around(count, r, 0.3)):
                    number += 1
                    with resting(z > 1.2), swaying(x, y, 0, start=i * 0.381, lean=9):
                        rod((x, y, -0.06), (x, y, 0), 0.01, GILT)
                        paper_lantern(x, y, -0.2, 0.13 + 0.02 * (i % 2), LANTERNS[number % 4])
        with place(z=2.62, turn=-45):
            slab(star(0.2), 0.06, GOLDLEAF.but(glow=0.5), 0.02, -0.03)
            effect('sparkles')
        for turn in (0, -90):
            with place(turn=turn), place(0, 0.5, 0.22):
                slab(star(0.14), 0.02, GILT, 0)
    for x, y, robe, turn in ((0.5, 1.75, BLUE, 80), (1.75, 0.55, GREEN, 10), (1.62, 1.62, YELLOW, 200)):
        humans.person(x, y, robe, None, turn)
    with at(1.15, 1.78, -45):
        lathe(0, 0, 0.04, [(0.12, 0), (0.14, 0.09), (0.12, 0.18)], RED, 16)
        lathe(0, 0, 0.215, [(0.125, 0), (0, 0.012)], CREAM, 16)


@visitor('A_Elves_Festival', 2)
def elven_festival(tier):
    """Sky lanterns that tug at their ribbons."""
    elves.ground(2, 2)
    with at(1, 1):
        lathe(0, 0, 0, [(0.72, 0), (0.72, 0.02)], glass('#3f7fc8', 0.3), 36)
        for i, (x, y) in enumerate(around(18, 0.75)):
            rock(x, y, 0, 0.085 + 0.02 * (i % 3), ELFSTONE)
        for i, (x, y) in enumerate(around(6, 0.5, 0.5)):
            for px, py in around(6, 0.07):
                ball(x + px, y + py, 0.045, 0.045, ROSE if i % 2 else CREAM, 0.9, 8)
            flame(x, y, 0.05, 0.45)
            effect('glimmer', x, y, 0.12)
    colours = [glass(colour, 0.62) for colour in ('#ffb3cf', '#ffd98a', '#a8f0d8', '#c9b2ff', '#ffc2a0')]
    for i, (x, y, z, size) in enumerate(
        (
            (0.95, 0.95, 2.0, 1.25),
            (0.42, 1.3, 1.3, 0.95),
            (1.42, 0.5, 1.42, 1.0),
            (1.45, 1.3, 0.98, 0.82),
            (0.55, 0.45, 1.72, 0.85),
        )
    ):
        tug = i * 0.381
        with resting(i > 2), place(x, y, z), swinging(20, tug, z=0.05, lean=4), place(lean=4 * (i % 3 - 1), scale=size):
            lathe(0, 0, 0, [(0.13, 0), (0.24, 0.2), (0.29, 0.42), (0.22, 0.6), (0, 0.68)], colours[i], 12, smooth=2)
            for px, py in around(6, 0.285, 0.3):
                tube(
                    [
                        (px * 0.47, py * 0.47, 0),
                        (px * 0.9, py * 0.9, 0.2),
                        (px * 1.04, py * 1.04, 0.42),
                        (px * 0.78, py * 0.78, 0.6),
                        (0, 0, 0.69),
                    ],
                    GOLDLEAF,
                    5,
                    3,
                    0.009,
                )
            lathe(0, 0, -0.03, [(0.14, 0), (0.14, 0.05)], GOLDLEAF, 12)
            flame(0, 0, -0.08, 0.8)
        with resting(i > 2), moving(20):
            up = 0.05 * (math.sin(math.tau * (moment() + tug)) - math.sin(math.tau * tug))
            foot = (1 + (x - 1) * 0.9, 1 + (y - 1) * 0.9, FLOOR)
            tube([(x, y, z + up), (x + 0.09 - up, y - 0.05 + up, z * 0.6), foot], CREAM, 5, 4, 0.009)
    for x, y, robe in ((0.62, 1.82, VIOLET), (1.84, 0.75, ROSE)):
        elves.person(x, y, robe)
    bush(1.78, 1.74, r=0.11, paint=JADE, flowers=YELLOW)


def palm(x, y, h, size=1, lean=0.15):
    with at(x, y, scale=size):
        line = [(lean * (t / 4) ** 2 * h, 0, h * t / 4) for t in range(5)]
        tube([(*p, 0.075 - 0.008 * i) for i, p in enumerate(line)], BARK.but('#a9794a'), 9)
        for i in range(5):
            p = curve(line, 4)[2 + i * 3]
            lathe(p.x, p.y, p.z, [(0.07, 0), (0.085, 0.05)], BARK, 9)
        top = V(line[-1])
        for i, (dx, dy) in enumerate(around(9, 1, 0.3)):
            o = V((dx, dy, 0))
            leaf(
                [
                    top,
                    top + o * 0.3 + V((0, 0, 0.18)),
                    top + o * 0.62 + V((0, 0, 0.05 - 0.06 * (i % 2))),
                    top + o * 0.8 - V((0, 0, 0.24)),
                ],
                0.22,
                FOLIAGE.but('#6b9a42'),
                rib=GOLDLEAF if i % 3 == 0 else None,
                droop=0.5,
            )
        for dx, dy in around(3, 0.07):
            ball(*(top + V((dx, dy, -0.06))), 0.06, CLAY.but('#b06a2c'), 1, 8)


def camel(start=0):
    """Looks along +x, its hump about one unit high, and nods."""
    clay = Clay((-0.75, -0.34, -0.06), (1.2, 0.34, 1.4), 0.035)
    clay.lump((0, 0, 0.64), (0.45, 0.2, 0.21)).lump((-0.03, 0, 0.86), (0.2, 0.14, 0.2), 0.14)
    neck = Clay((0, -0.34, 0.3), (1.2, 0.34, 1.4), 0.035)
    neck.roll([(0.34, 0, 0.62, 0.15), (0.6, 0, 0.66, 0.1), (0.72, 0, 0.92, 0.08), (0.76, 0, 1.12, 0.08)], 0.1)
    neck.roll([(0.75, 0, 1.14, 0.1), (0.98, 0, 1.07, 0.07)], 0.06).lump((1.02, 0, 1.04), (0.07, 0.075, 0.06), 0.04)
    for s in (-1, 1):
        neck.lump((0.72, s * 0.1, 1.24), (0.03, 0.03, 0.06), 0.03)
        for x, step in ((0.28, 0.06), (-0.32, -0.05)):
            clay.roll(
                [(x, s * 0.12, 0.56, 0.1), (x + step * s, s * 0.12, 0.3, 0.05), (x + step * s * 1.6, s * 0.12, 0.03, 0.07)], 0.06
            )
    clay.roll([(-0.42, 0, 0.7, 0.035), (-0.52, 0, 0.5, 0.025), (-0.5, 0, 0.4, 0.04)], 0.03)
    clay.cut(lambda x, y, z: -z + 0 * x + 0 * y)
    clay.fire('#dca561', HIDE)
    with swaying(0.36, 0, 0.62, 24, start, lean=5):
        neck.fire('#dca561', HIDE)
        for s in (-1, 1):
            ball(0.86, s * 0.085, 1.16, 0.022, INK, 1.2, 8)
    for width, reach, paint in ((0.54, 1.95, GILT), (0.48, 1.9, RED)):
        grow = 0.012 * (paint is RED)
        sheet(
            lambda u, v: (
                -0.03 + (u - 0.5) * width,
                (0.225 + grow) * math.sin((v - 0.5) * reach * 1.6) * 1.08,
                0.66 + (0.41 + grow) * math.cos((v - 0.5) * reach * 1.6),
            ),
            paint,
            6,
            16,
            0.02,
        )


def rug(w, d, paint, trim=GILT):
    box(-w / 2, -d / 2, 0, w, d, 0.018, trim, 0)
    box(-w / 2 + 0.05, -d / 2 + 0.04, 0, w - 0.1, d - 0.08, 0.026, paint, 0)
    plate([(0, d * 0.3), (w * 0.3, 0), (0, -d * 0.3), (-w * 0.3, 0)], 0.024, 0.01, CREAM, 0)


@visitor('A_Humans_Caravan', 3)
def human_caravan(tier):
    """Two camels, a tent and a palm that travels with them."""
    humans.ground(3, 3, SAND.but('#dcb877'))
    canvas = (RED.but('#e2703a'), CREAM)
    with at(0.95, 0.95):
        count = 11
        for i in range(count):

            def cloth(u, v):
                x = -0.72 + (i + u) * 1.44 / count
                side = (v - 0.5) * 2
                return (
                    x,
                    side * 0.78,
                    0.95
                    - 0.82 * abs(side) ** 0.8
                    - 0.1 * math.sin(math.pi * min(1, abs(side)))
                    + 0.07 * math.cos((x / 0.72) * math.pi) * (1 - abs(side)),
                )

            sheet(cloth, canvas[i % 2], 2, 22, 0.022)
        with place(0.7, 0, 0, turn=-90):
            slab([(-0.66, 0), (0.66, 0), (0.3, 0.38), (0, 0.84), (-0.3, 0.38)], 0.02, canvas[0].but('#b8482a'), 0)
            slab([(-0.24, 0), (0.24, 0), (0, 0.62)], 0.035, INK.but('#4a2a2a'), 0)
        for x in (-0.72, 0.72):
            rod((x, 0, 0), (x, 0, 1.08), 0.028, OAK)
            ball(x, 0, 1.1, 0.045, GILT)
    palm(0.42, 1.95, 1.25, 1.0, 0.12)
    palm(2.05, 0.4, 1.0, 0.85, -0.1)
    with at(1.62, 2.12, -32, 1.02, z=FLOOR - 0.01):
        camel()
        for s in (-1, 1):
            rod((-0.3, s * 0.27, 0.6), (0.22, s * 0.27, 0.6), 0.085, BLUE if s > 0 else YELLOW)
            for x in (-0.3, 0.2):
                rod((x, s * 0.27, 0.6), (x + 0.02, s * 0.27, 0.6), 0.09, CREAM)
    with at(2.35, 1.2, -62, 0.78, z=FLOOR - 0.01):
        camel(0.4)
    with at(0.85, 2.55, -20):
        rug(0.6, 0.42, BLUE)
        lathe(-0.1, 0, 0.02, [(0.05, 0), (0.09, 0.08), (0.04, 0.16), (0.055, 0.2)], COPPER, 12, smooth=2)
        heap_of(YELLOW, 0.07, 6, 0.02)
        effect('steam', -0.1, 0, 0.22)
    humans.person(2.35, 2.35, BLUE, CREAM)
    humans.person(1.25, 2.72, GREEN, RED)
    sack(2.62, 1.95, FLOOR, 0.11)
    crate(2.5, 2.62, FLOOR, 0.22)


def elephant(hide='#a79fb8'):
    """Looks along +x, its back about one unit high."""
    clay = Clay((-0.8, -0.62, -0.06), (1.4, 0.62, 1.5), 0.04)
    clay.lump((0, 0, 0.78), (0.52, 0.34, 0.33)).lump((0.52, 0, 0.98), (0.25, 0.24, 0.26), 0.14)
    clay.roll(
        [(0.68, 0, 0.92, 0.14), (0.9, 0, 0.62, 0.095), (0.96, 0, 0.34, 0.07), (1.12, 0, 0.24, 0.055), (1.2, 0, 0.36, 0.05)], 0.08
    )
    for s in (-1, 1):
        for x in (0.32, -0.32):
            clay.roll([(x, s * 0.18, 0.6, 0.16), (x, s * 0.19, 0.02, 0.14)], 0.1)
    clay.roll([(-0.48, 0, 0.86, 0.04), (-0.6, 0, 0.6, 0.025), (-0.58, 0, 0.48, 0.035)], 0.03)
    clay.cut(lambda x, y, z: -z + 0 * x + 0 * y)
    clay.fire(hide, HIDE)
    for s in (-1, 1):
        ear = Clay((0, s * 0.36 - 0.2, 0.5), (0.8, s * 0.36 + 0.2, 1.4), 0.04)
        ear.lump((0.4, s * 0.36, 0.94), (0.2, 0.05, 0.27), 0.05)
        flaps = -11 * s * (1 - math.cos(math.tau * moment()))
        with place(0.58, s * 0.34, 0.94), moving(24, turn=flaps), place(-0.58, -s * 0.34, -0.94):
            ear.fire(hide, HIDE, 0)
    for s in (-1, 1):
        ball(0.72, s * 0.155, 1.04, 0.026, INK, 1.2, 8)
        tube([(0.7, s * 0.12, 0.8, 0.04), (0.88, s * 0.17, 0.7, 0.032), (1.02, s * 0.17, 0.8, 0.008)], CREAM, 8)


@visitor('A_Elves_Caravan', 3)
def elven_caravan(tier):
    """The shop walks on four legs, and its bells are heard a day before."""
    elves.ground(3, 3, SAND.but('#d9bf86'))
    with at(1.3, 1.5, -33, 1.22, z=FLOOR - 0.01):
        elephant()
        for width, reach, paint in ((0.66, 1.5, GOLDLEAF), (0.58, 1.42, SILK)):
            grow = 0.015 * (paint is SILK)
            sheet(
                lambda u, v: (
                    -0.04 + (u - 0.5) * width,
                    (0.37 + grow) * math.sin((v - 0.5) * reach * 2),
                    0.76 + (0.375 + grow) * math.cos((v - 0.5) * reach * 2),
                ),
                paint,
                6,
                18,
                0.02,
            )
        with place(-0.04, 0, 1.1):
            box(-0.28, -0.24, 0, 0.56, 0.48, 0.07, PALEWOOD, 0.015)
            for x in (-0.25, 0.25):
                for y in (-0.21, 0.21):
                    rod((x, y, 0.05), (x, y, 0.56), 0.018, GOLDLEAF)
                rod((x, -0.21, 0.22), (x, 0.21, 0.22), 0.014, GOLDLEAF)
            rod((-0.25, 0.21, 0.22), (0.25, 0.21, 0.22), 0.014, GOLDLEAF)
            leaf_dome(0, 0, 0.52, 0.36, 0.34, TEAL, 8, 2, GOLDLEAF, 0.12)
        figurine(0, 0, 1.16, 0.3, YELLOW, elf=True, turn=12)
        with place(0.62, 0, 1.2, lean=24):
            lathe(0, 0, 0, [(0.14, 0), (0.1, 0.035)], GOLDLEAF, 14)
            ball(0, 0, 0.05, 0.045, SILK, 1, 10)
    palm(0.5, 0.55, 1.35, 1.0, 0.12)
    palm(2.5, 0.55, 0.95, 0.85, -0.12)
    with at(2.45, 1.62, -45):
        rug(0.7, 0.44, VIOLET, GOLDLEAF)
        for x, paint in ((-0.2, TEAL), (0, COPPER), (0.2, ROSE)):
            lathe(x, 0, 0.02, [(0.05, 0), (0.08, 0.08), (0.035, 0.17), (0.055, 0.21)], paint, 12, smooth=2)
    with at(0.62, 2.35):
        lathe(0, 0, 0, [(0.36, 0), (0.36, 0.02)], glass('#58c8f0', 0.3), 24)
        for i, (x, y) in enumerate(around(11, 0.39)):
            rock(x, y, 0, 0.08 + 0.015 * (i % 3), ELFSTONE)
    elves.person(1.95, 2.45, TEAL, GOLDLEAF)
    elves.person(2.75, 2.2, BLUE)
    sack(2.3, 2.68, FLOOR, 0.1, ROSE)
    crate(1.15, 2.62, FLOOR, 0.22, PALEWOOD, BARK)


@visitor('A_Evt_Wishing_Well', 2)
def wishing_well(tier):
    """Deep enough for four days of wishes; then the coins look over the rim."""
    humans.ground(2, 2)
    roof = SLATE.but('#7a55b8')
    paving(0.2, 0.2, 1.6, 1.6, FLOOR, FLAGSTONE, 0.17, lambda x, y: math.hypot(x - 1, y - 1) < 0.86)
    with at(0.96, 0.96):
        tower(0, 0, 0, 0.52, 0.42, MASONRY, 0.115, 0.2, 0.06, crown=False)
        lathe(0, 0, 0.4, [(0.5, 0), (0.6, 0.04), (0.6, 0.12), (0.47, 0.12), (0.47, 0)], MASONRY, 28, 0.012, caps=False)
        lathe(0, 0, 0.47, [(0.48, 0), (0, 0.015)], glass('#7fecd0', 0.8), 28)
        coin = GILT.but('#ffc83e', glow=0.11)  # just enough for snow to melt on it
        for i in range(16):
            a, q = i * 2.4, 0.42 * math.sqrt((i + 0.5) / 16)
            with place(q * math.cos(a), q * math.sin(a), 0.53, lean=14 * math.sin(i * 3), tip=12 * math.cos(i * 5)):
                lathe(0, 0, 0, [(0.07, 0), (0.07, 0.022)], coin, 12)
        with place(turn=-45):
            for s in (-1, 1):
                beam((s * 0.54, 0, 0.3), (s * 0.54, 0, 1.55), 0.11, OAK)
                beam((s * 0.54, 0, 1.2), (s * 0.26, 0, 1.54), 0.06, OAK)
            rod((-0.56, 0, 1.08), (0.62, 0, 1.08), 0.05, PALEWOOD)
            for k in range(5):
                with place(-0.1 + 0.05 * k, 0, 1.08, lean=90):
                    ring(0.055, 0.018, CREAM)
            rod((0.62, 0, 1.08), (0.62, 0.16, 0.98), 0.022, IRON)
            rod((0.62, 0.16, 0.98), (0.76, 0.16, 0.98), 0.026, OAK)
            with swaying(0, 0.05, 1.08, lean=8):
                rod((0, 0.05, 1.08), (0, 0.05, 0.86), 0.012, CREAM)
                with place(0, 0.05, 0.66):
                    barrel(0, 0, 0, 0.1, 0.19, BOARD, GILT, GILT)
        cone_roof(0, 0, 1.52, 0.72, 0.85, roof, 0.2, 0.15, finial=GILT)
        with place(0, 0, 2.54, turn=-45):
            slab(star(0.17), 0.05, GOLDLEAF.but(glow=0.45), 0.02, -0.025)
    with swinging(20, 0.2, z=0.05):
        sparkles(0.96, 0.96, 0.72, 0.4, 5, glass('#fff4c0', 1))
    effect('sparkles', 1.2, 1.2, 0.6)
    for x, y, size in ((1.62, 1.3, 0.13), (1.2, 1.68, 0.1)):
        with at(x, y):
            for i in range(9):
                a, q = i * 2.4, size * math.sqrt(i / 9) * 1.2
                with place(q * math.cos(a), q * math.sin(a), 0.05 * (1 - i / 9), tip=20 * math.sin(i)):
                    lathe(0, 0, 0, [(0.055, 0), (0.055, 0.02)], GILT, 12)
    humans.person(0.5, 1.72, ROSE, None, 100)
    bush(1.74, 0.5, r=0.12, flowers=VIOLET)
