"""Manufactories of scrolls, silk, elixir, magic dust and gems."""
from . import humans
from .props import *
from .trades import SITE, trade, works, yard


def _scroll(length, r):
    """Rolled up, along x."""
    rod((-length / 2, 0, 0), (length / 2, 0, 0), r, LIMEWASH)
    rod((-length / 2 - r, 0, 0), (length / 2 + r, 0, 0), r * 0.36, OAK)
    for s in (-1, 1):
        ball(s * (length / 2 + r), 0, 0, r * 0.55, GILT, seg=10)


@trade('G_{}_Scrolls', SITE, CLAY.but('#b03a48'), TEAL.but('#d9a83a'))
def scrolls(people, roof, tier):
    yard(people, tier)
    works(people, 0.3, 0.28, 1.3, 0.95, tier, roof)
    if tier == 3:
        people.turret(1.9, 0.5, 0.24, 1.7, roof)
    h = 0.7 + 0.17 * tier
    with at(0.95, 1.72):
        for x in (-0.5, 0.5):
            beam((x, 0, 0), (x, 0, h), 0.08, people.WOOD)
        with place(z=h):
            _scroll(0.85, 0.13)
        line = curve([(0.13, h), (0.16, h * 0.6), (0.3, h * 0.25), (0.6, 0.06), (0.88, 0.05)], 5)
        sheet(lambda u, v: ((u - 0.5) * 0.8, *line[round(v * 20)]), LIMEWASH, 1, 20)
        for i in range(2, 15, 2):
            rod(
                (-0.28, line[i].x + 0.012, line[i].y + 0.012),
                (0.28 - 0.08 * (i % 3), line[i].x + 0.012, line[i].y + 0.012),
                0.014,
                OAK,
            )
        lathe(0.18, line[16].x, 0.075, [(0.09, 0), (0.08, 0.025)], RED, 12)
        with place(0, 0.92, 0.09):
            _scroll(0.82, 0.08)
    with at(2.3, 1.3, scale=0.7 + 0.17 * tier):
        lathe(0, 0, 0, [(0.25, 0), (0.3, 0.12), (0.24, 0.3), (0.12, 0.36), (0.15, 0.44)], glass('#2c3f9a', 0.05), 20, smooth=2)
        ring(0.14, 0.03, GILT, 0.43)
        with place(z=0.4, turn=-45), swinging(lean=7), swinging(start=0.75, z=0.03), place(z=-0.4, turn=45):
            leaf(
                [(0, 0, 0.4), (0.05, -0.05, 0.8), (0.14, -0.14, 1.2), (0.32, -0.32, 1.55)],
                0.38,
                CREAM.but(glow=0.2),
                (1, -1, 0),
                rib=GILT,
                blunt=0.9,
                out=(1, 1, 0),
            )
    for row in range(tier + 1):
        for i in range(tier + 1 - row):
            with at(2.25, 2.62 - 0.13 * i - 0.065 * row, z=0.125 + 0.11 * row):
                _scroll(0.5, 0.062)
                rod((-0.03, 0, 0), (0.03, 0, 0), 0.068, RED)
    people.person(1.7, 2.3, RED)


def _billow(i, v):
    """How far the wind blows a cloth aside, that far below its rod."""
    wave = math.tau * moment()
    return v * (0.03 * (math.sin(i + v * 3 - wave) - math.sin(i + v * 3)) - 0.06 * (1 - math.cos(wave)))


@trade('G_{}_Silk', SITE, CLAY.but('#d9668f'), TEAL.but('#e87fa6'))
def silk(people, roof, tier):
    dyes = [paint.but(rough=0.35) for paint in (RED.but('#e23f7e'), YELLOW, BLUE.but('#35b0d8'), VIOLET)]
    yard(people, tier)
    works(people, 1.6, 0.28, 1.1, 1.0, tier, roof)
    round_tree(0.72, 0.7, FLOOR, 1 + 0.2 * tier, people.LEAVES, fruit=CREAM)
    for rack in range(1 + tier // 3):
        h, y = 0.85 + 0.13 * tier - 0.4 * rack, 1.65 + 0.55 * rack
        for x in (0.25, 1.6):
            beam((x, y, FLOOR), (x, y, h + 0.05), 0.06, people.WOOD)
            knob(x, y, h + 0.04, GILT, 0.5)
        rod((0.25, y, h), (1.6, y, h), 0.025, people.WOOD)
        count = 3 + tier // 2
        for i in range(count):
            with moving(shade=True):
                sheet(
                    lambda u, v: (
                        0.33 + (i + u * 0.86) * 1.22 / count,
                        y + 0.035 + 0.16 * v * v + 0.035 * v * math.sin(u * 7 + i + v * 5) + _billow(i, v),
                        h + 0.025 - v * (h - 0.2),
                    ),
                    dyes[(i + 2 * rack) % 4],
                    8,
                    10,
                    0.015,
                )
    with at(2.35, 1.95, scale=0.8 + 0.15 * tier):
        for z in (0, 0.55):
            lathe(0, 0, z, [(0.29, 0), (0.29, 0.06)], PALEWOOD, bevel=0.015)
        lathe(0, 0, 0.56, [(0.05, 0), (0.05, 0.12)], OAK, 10)
        for i in range(9):
            ring(0.19, 0.034, dyes[0], 0.09 + i * 0.054)
        tube([(0, 0.22, 0.3), (-0.1, 0.35, 0.1), (-0.3, 0.4, 0.02), (-0.4, 0.25, 0.02)], dyes[0], 6, 4, 0.018)
    for i in range(tier):
        with at(1.95 - 0.48 * i, 2.6):
            basin(0.21, 0.2, BOARD, dyes[(2, 3, 0)[i]])
    people.person(2.5, 2.62, VIOLET)


def _flask(r, liquid, neck=1):
    body = [(r * math.sin(a), r - r * math.cos(a)) for a in (math.radians(25 + 10 * i) for i in range(15))]
    clear = glass('#d5f1ee', 0.15)
    lathe(0, 0, 0, body[:10], liquid)
    lathe(0, 0, 0, body[9:] + [(r * 0.25, r * (2 + neck * 0.6)), (r * 0.34, r * (2.08 + neck * 0.6))], clear)
    lathe(0, 0, r * (2.08 + neck * 0.6), [(r * 0.2, 0), (r * 0.25, r * 0.25)], PLANK, 12)
    with place(z=r * 2.1):
        ring(r * 0.27, r * 0.05, GILT)


@trade('G_{}_Elixir', SITE, SLATE.but('#2f9474'), TEAL)
def elixir(people, roof, tier):
    green, red, blue = glass('#52d63a'), glass('#ee3f6c'), glass('#3f8cf0')
    yard(people, tier)
    works(people, 0.28, 0.3, 0.95, 1.35, tier, roof, 'y')
    r = 0.33 + 0.08 * tier
    with at(2.08, 1.0):
        lathe(0, 0, 0, [(r * 0.7, 0), (r * 0.5, 0.2)], FIRE, 10)
        ring(r * 0.8, 0.04, COPPER, 0.36)
        for x, y in around(5, r, 0.2):
            tube([(x, y, 0), (x * 1.05, y * 1.05, 0.2), (x * 0.8, y * 0.8, 0.36)], COPPER, 8, 3, 0.04)
        with place(z=0.2):
            _flask(r, green)
            effect('bubbles')
        effect('glimmer', r * 0.5, r * 0.5, 0.1)
        with place(z=0.2 + r * 2.9):  # it bubbles out of a pipe in the cork
            lathe(0, 0, 0, [(0.025, 0), (0.025, 0.07), (0.045, 0.1)], COPPER, 12)
            for z in (0.02, 0.1):
                ring(0.04, 0.012, COPPER, z)
    for i in range(3):
        with appearing(20) as now:
            up = (i + now + 0.5) % 3 - 0.5  # each takes the next one's place, and the last begins anew
            size = (0.05 + 0.015 * up) * min(1, 1.01 + 2 * up, 5.01 - 2 * up)
            ball(2.125 - 0.045 * math.cos(math.pi * up), 1.0 - 0.05 * up, 0.45 + r * 2.9 + 0.17 * up, size, green, seg=12)
    if tier > 1:
        coil = [(2.5 + 0.14 * math.cos(i * 1.2), 1.95 + 0.14 * math.sin(i * 1.2), 1.05 - i * 0.03) for i in range(20)]
        tube([(2.12, 1.05, 0.2 + r * 2.35), (2.45, 1.5, 0.2 + r * 2.3)] + coil, COPPER, 8, 3, 0.028)
    barrel(2.5, 1.95, FLOOR, 0.2, 0.36, BOARD, COPPER, green)
    effect('steam', 2.5, 1.95, FLOOR + 0.34)
    for x, y, size, liquid in ((1.65, 2.15, 0.2, red), (2.2, 2.55, 0.15, blue), (1.25, 2.55, 0.15, glass('#f5b52e')))[:tier]:
        with at(x, y):
            _flask(size + 0.02 * tier, liquid)
    flower_bed(0.3, 2.1, 0.6, 0.55, VIOLET, CREAM)
    people.person(1.2, 2.05, GREEN, GREEN)


def _dust_mill(roof, h):
    lathe(0, 0, 0, [(0.5, 0), (0.36, h)], LIMEWASH, 24)
    tower(0, 0, 0, 0.48, 0.3, MASONRY, crown=False)
    with place(0, 0.48, 0):
        door(0, 0.06, 0.3, 0.52, steps=1)
    cone_roof(0, 0, h, 0.48, 0.65, roof, tile=0.14)
    with place(z=h - 0.05, turn=-50), place(0, 0.52, 0):
        rod((0, -0.3, 0), (0, 0.08, 0), 0.06, GILT)
        for i in range(4):
            with turning(lean=90), place(lean=i * 90 + 35):
                beam((0, 0, 0), (0, 0, h * 0.6), 0.05, OAK)
                sheet(lambda u, v: (0.02 + u * 0.24, 0.02 - u * 0.04, 0.18 + v * (h * 0.6 - 0.2)), VIOLET.but('#b98af0'), 1, 1)
                with place(0.14, 0.03, h * 0.42):
                    slab(star(0.09), 0.012, GILT, 0)


def _dust_flower(roof, h):
    tube([(0, 0, 0, 0.13), (-0.1, -0.05, h * 0.45, 0.08), (-0.08, -0.08, h * 0.85, 0.06), (0, 0, h + 0.1, 0.08)], JADE)
    for turn in (20, -110, -40):
        with place(turn=turn):
            leaf([(0, 0, 0.05), (0, 0.2, 0.45), (0, 0.45, 0.55), (0, 0.62, 0.4)], 0.32, JADE, (1, 0, 0), rib=GOLDLEAF)
    with place(z=h + 0.1, turn=-45), place(tip=48):
        for i in range(16):
            with place(turn=i * 22.5, z=0.05 * (i % 2), scale=h * (0.44 - 0.1 * (i % 2))), swinging(start=0.75, tip=-9):
                leaf(
                    [(0, 0.05, 0), (0, 0.45, 0.16), (0, 0.85, 0.24), (0, 1.12, 0.14)],
                    0.5,
                    roof.but('#c79af5') if i % 2 else roof,
                    (1, 0, 0),
                    -0.3,
                    0.04,
                    blunt=0.8,
                )
        ball(0, 0, 0.12, 0.16, GLOW, 0.7)
        effect('motes', 0, 0, 0.2)


@trade('G_{}_MagicDust', SITE, SLATE.but('#7450b8'), TEAL.but('#8f5fd6'))
def magic_dust(people, roof, tier):
    dust = Paint('#d36df0', 'felt', glow=0.35, mottle=0.2, bump=0.4)
    yard(people, tier)
    works(people, 0.28, 0.75, 0.9, 0.95, tier, roof)
    with at(2.05, 0.85):
        (_dust_mill if people is humans else _dust_flower)(roof, 1.1 + 0.25 * tier)
    with at(1.75, 2.1, scale=0.75 + 0.13 * tier):
        lathe(0, 0, 0, [(0.26, 0), (0.2, 0.07), (0.36, 0.22), (0.42, 0.4), (0.36, 0.4)], people.ROCK, smooth=2)
        ring(0.4, 0.03, GILT, 0.4)
        lathe(0, 0, 0.38, [(0.37, 0), (0.18, 0.13), (0, 0.26)], dust, smooth=2)
        tube([(-0.05, 0.05, 0.4, 0.08), (-0.32, 0.2, 0.85, 0.045)], GILT, steps=1)
        effect('sparkles', 0, 0, 0.6)
    sparkles(1.75, 2.1, 0.65, 0.42, 3 + tier, GLOW.but('#ffe9a0', glow=1.2))
    for x, y in ((2.55, 2.1), (2.5, 2.55), (0.5, 2.5), (0.85, 2.58))[: tier + 1]:
        lathe(x, y, FLOOR, [(0.12, 0), (0.16, 0.08), (0.13, 0.2), (0.16, 0.24)], CREAM.but('#e2c898'), 16, smooth=2)
        lathe(x, y, FLOOR + 0.24, [(0.14, 0), (0, 0.13)], dust, 14)
    people.person(1.2, 2.55, VIOLET, VIOLET)


def _gem(r, paint):
    lathe(0, 0, 0, [(0, 0), (r, r * 1.25), (r * 0.62, r * 1.65)], paint.but(tint=0.55, glow=0.35), 8, faceted=True)


@trade('G_{}_Gems', SITE, CLAY.but('#e39a2d'), TEAL.but('#cf4450'))
def gems(people, roof, tier):
    jewels = glass('#e8234a', 0.2), glass('#22c070', 0.2), glass('#3f7cf0', 0.2)
    yard(people, tier, SAND)
    with at(0, 0, scale=(1, 1, 1.15 + 0.25 * tier)):
        for x, y, size in ((0.9, 0.9, 0.72), (0.6, 1.4, 0.42), (1.35, 1.3, 0.42), (1.35, 0.6, 0.45)):
            rock(x, y, 0, size, CRAG)
        rock(0.8, 0.8, 0.45, 0.45, CRAG)
    for i, (x, y, z) in enumerate(((0.85, 0.85, 1), (0.52, 1.5, 0.4), (1.4, 1.35, 0.4), (1.25, 0.85, 0.62))):
        with at(x, y, z=z * (0.9 + 0.2 * tier)):
            crystals(0.38 + 0.06 * tier, jewels[i % 3], 3)
    with at(0.95, 1.62):
        slab(arch(0.62, 0.68, 0), 0.3, people.WOOD, y=-0.25)
        slab(arch(0.46, 0.58, 0), 0.3, INK.but(rough=1), y=-0.24)
        lantern(0.4, 0.1, 0.36, 1, people.LIGHT)
        for i in range(7):
            box(-0.2, 0.1 + i * 0.16, 0, 0.4, 0.06, 0.025, OAK, 0.005)
        for x in (-0.13, 0.13):
            beam((x, 0, 0.04), (x, 1.16, 0.04), 0.03, BLADE)
        with swinging(y=0.09), place(0, 0.7, 0.03, turn=-90, scale=0.9):
            cart(IRON.but('#7c8594') if people is humans else PALEWOOD, rolling=-44)
            heap_of(jewels[0], 0.19, 9, 0.28)
    works(people, 1.88, 0.3, 0.85, 0.9, tier, roof)
    with at(2.15, 2.1):
        pedestal(0.28, 0.28, people.ROCK)
        with place(z=0.26, turn=-45):
            with place(z=0.08, tip=-20):
                _gem(0.2 + 0.07 * tier, jewels[0])
                effect('sparkles', 0, 0, 0.25 + 0.1 * tier)
            for x, y in around(4, 0.2, 0.8):
                tube([(x * 0.5, y * 0.5, 0, 0.035), (x, y, 0.1, 0.03), (x * 1.1, y * 1.1, 0.22, 0.012)], GILT, 6)
    sparkles(2.15, 2.1, 0.6, 0.42, 3, glass('#fff4e0', 1))
    for i, (x, y) in enumerate(((2.62, 2.6), (1.7, 2.62))[: tier - 1]):
        with at(x, y):
            crystals(0.36, jewels[i + 1], 3)
    people.person(1.42, 2.45, BLUE, YELLOW)
