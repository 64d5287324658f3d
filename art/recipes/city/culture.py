"""Culture buildings. Each keeps its heart and is framed more richly with every tier."""
from . import elves, humans
from .props import *


def human_frame(size, tier):
    """Banners at the second tier; at the third, gilded columns with garlands along the back."""
    near, far, h = 0.17, size - 0.17, 0.75 + 0.3 * size
    if tier == 2:
        for x, y in ((near, far), (far, near)):
            standard(x, y, BLUE, h * 0.8)
    if tier == 3:
        steps = [near + (far - near) * i / size for i in range(size + 1)]
        posts = [(near, step) for step in steps[:0:-1]] + [(step, near) for step in steps]
        for x, y in posts:
            with at(x, y):
                column(h, 0.045 + 0.01 * size)
                ball(0, 0, h + 0.07, 0.08, GILT)
        for a, b in zip(posts, posts[1:]):
            beam((*a, h), (*b, h), 0.08, MARBLE)
            bunting((*a, h - 0.06), (*b, h - 0.06), RED, YELLOW, BLUE)
        for x, y in (posts[0], posts[-1]):
            with resting():
                flag(x, y, h + 0.1, 0.3 + 0.08 * size, RED, 0.2 + 0.05 * size)


def elven_frame(size, tier):
    """Glowing crystals at the second tier; at the third, golden trees hung with lanterns behind them."""
    near, far, h = 0.24, size - 0.24, 0.7 + 0.38 * size
    if tier >= 2:
        for x, y in ((near + 0.1, far), (far, near + 0.1)):
            with at(x, y):
                crystals(0.22 + 0.13 * size, MINT)
                effect('glimmer_mint', 0, 0, 0.12 + 0.07 * size)
    if tier == 3:
        for x, y in ((near, size * 0.6), (size * 0.6, near)):
            living_wood(x, y, FLOOR, h, 0.03 + 0.015 * size, bark=SILVERBARK)
            tuft(x, y, h + 0.1, 0.12 + 0.09 * size, AUTUMN, 0.1)
            lantern(x + 0.12, y + 0.12, h - 0.35, 1, MINT, GOLDLEAF, 0.15)
        sparkles(size / 2, size / 2, h * 0.7, size * 0.35, 2 * size, glass('#fff0b0', 1))


def culture(base, size, look=''):
    frame = human_frame if 'Humans' in base else elven_frame

    def register(heart):
        building(base, (size, size), heart, frame, size, look=look)(framed)
        return heart

    return register


def framed(heart, frame, size, tier):
    heart()
    frame(size, tier)


@culture('A_Humans_Statue', 1)
def statue():
    humans.ground(1, 1)
    with at(0.48, 0.48):
        pedestal(0.27, 0.42, MASONRY)
    with at(0.48, 0.48, -30, 0.8, 0.48):
        effigy(GILT.but('#e6ad38', metal=0.45))
        with place(0.26, 0.09, 0.58, scale=0.65):
            sword()
            effect('sparkles', 0, 0, 0.8)
        with place(-0.15, 0.15, 0.42, scale=0.4):
            shield(RED)
    for x, y in ((0.24, 0.78), (0.78, 0.26), (0.77, 0.77)):
        bush(x, y, r=0.08, flowers=RED)


@culture('A_Humans_Fountain', 2)
def fountain():
    humans.ground(2, 2)
    paving(0.16, 0.16, 1.68, 1.68, FLOOR, FLAGSTONE, 0.17, lambda x, y: math.hypot(x - 1, y - 1) < 0.9)
    spray = WATER.but('#b5ecf8', glow=0.2)
    with at(1, 1):
        basin(0.68, 0.2, MASONRY)
        for z, r in ((0.1, 0.38), (0.52, 0.22)):
            lathe(0, 0, z, [(0.13, 0), (0.06, 0.14), (0.07, 0.28), (r, 0.4), (r, 0.44)], MARBLE, 24)
            lathe(0, 0, z + 0.44, [(r - 0.04, 0), (r - 0.04, 0.005)], WATER, 24)
            for i, (x, y) in enumerate(around(8, 1, z)):
                jet = [(x * q, y * q, z + k) for q, k in ((r - 0.03, 0.45), (r + 0.07, 0.4), (r + 0.12, 0.2), (r + 0.13, 0.06))]
                tube(jet, spray, 6, 3, 0.016)
                drops(jet, start=i * 0.381)
                if z < 0.2:
                    wavelet(*jet[-1], 0.09, i * 0.381)
        lathe(0, 0, 0.95, [(0.07, 0), (0.03, 0.1), (0.06, 0.16), (0.015, 0.24)], GILT, 14, smooth=2)
        with place(z=1.3, turn=-45):
            slab(star(0.17), 0.05, GILT, 0.02, -0.025)
    for x, y, flowers in ((0.28, 0.28, RED), (0.28, 1.72, YELLOW), (1.72, 0.28, ROSE), (1.72, 1.72, RED)):
        bush(x, y, r=0.12, flowers=flowers)


@culture('A_Humans_Garden', 3)
def garden():
    humans.ground(3, 3)
    path(1.3, 1.3, 0.42, 1.56)
    path(1.72, 1.3, 1.14, 0.42)
    with at(1.0, 1.0):
        lathe(0, 0, 0, [(0.66, 0), (0.66, 0.1)], MASONRY, 8, 0.015)
        for x, y in around(6, 0.52, 0.26):
            with place(x, y, 0.1):
                column(0.75, 0.05, CREAM)
        cone_roof(0, 0, 0.88, 0.72, 0.72, SLATE.but('#3f9a8c'), tile=0.14)
    humans.person(1.1, 1.1, ROSE, z=0.16)
    round_tree(2.3, 0.62, FLOOR, 1.1, BLOSSOM)
    for x, y, w, d, colours in ((0.3, 1.95, 0.85, 0.7, (RED, ROSE)), (1.9, 1.9, 0.78, 0.78, (YELLOW, VIOLET, CREAM))):
        flower_bed(x, y, w, d, *colours)
        box(x - 0.06, y + d, FLOOR, w + 0.12, 0.1, 0.14, FOLIAGE.but(grain='felt', mottle=0.3, bump=0.8), 0.04)
        box(x + w, y, FLOOR, 0.1, d, 0.14, FOLIAGE.but(grain='felt', mottle=0.3, bump=0.8), 0.04)
    with at(2.29, 2.29):
        pedestal(0.1, 0.3, MARBLE)
        ball(0, 0, 0.38, 0.09, GILT)
    for i in range(11):
        a = math.pi * i / 10
        bush(
            1.51 + 0.3 * math.cos(a),
            2.72,
            0.05 + 0.72 * math.sin(a) ** 0.6 if 0 < i < 10 else 0.1,
            0.085,
            flowers=RED if i % 2 else None,
        )
    with at(2.3, 1.2):
        bench()
    effect('petals', 2.5, 0.82, 0.75)
    effect('butterflies', 0.8, 2.4, 0.2)
    effect('butterflies', 2.4, 2.3, 0.3)


def _mask(paint, smile):
    with place(scale=(1, 0.3, 1.2)):
        ball(0, 0, 0, 0.17, paint)
    for x in (-0.065, 0.065):
        ball(x, 0.04, 0.05, 0.03, INK, seg=8)
    tube([(-0.08, 0.045, -0.08 + smile), (0, 0.05, -0.08 - smile), (0.08, 0.045, -0.08 + smile)], INK, 6, 4, 0.016)


@culture('A_Humans_Theatre', 4)
def theatre():
    humans.ground(4, 4)
    path(0.3, 2.0, 3.4, 1.7)
    humans.house(0.85, 0.3, 2.3, 0.8, 'st', CLAY, entrance=None, smoke=False, pitch=0.9)
    for x in (0.62, 3.38):
        with resting():
            humans.turret(x, 1.25, 0.32, 1.55, SLATE, pennant=YELLOW)
    for i in range(12):
        box(0.92 + i * 0.18, 1.1, FLOOR, 0.175, 1.05, 0.28, BOARD, 0.01)
    box(0.95, 1.16, 0.34, 2.1, 0.05, 1.1, BLUE.but(glow=0.25))
    for i in range(6):
        with place(1.35 + i * 0.28, 1.21, 0.6 + 0.16 * (i % 3)):
            slab(star(0.07), 0.012, GLOW, 0)
    drawn_in = 0.12 * (1 - math.cos(math.tau * moment()))
    for s in (-1, 1):
        beam((2 + s * 1.02, 1.62, 0.3), (2 + s * 1.02, 1.62, 1.5), 0.11, GILT)
        with moving(20, True):
            sheet(
                lambda u, v: (
                    2 + s * (1 - u * (0.22 + drawn_in * v + 0.6 * (1 - v) ** 2.2)),
                    1.6 + 0.035 * math.sin(u * 25),
                    1.48 - v * 1.13,
                ),
                RED,
                32,
                10,
            )
    box(0.9, 1.1, 1.45, 2.2, 0.6, 0.12, OAK)
    with place(2, 1.62, 1.55):
        slab([(1.1 * math.cos(i * math.pi / 16), 0.55 * math.sin(i * math.pi / 16)) for i in range(17)], 0.08, RED)
        tube([(1.1 * math.cos(i * math.pi / 8), 0.06, 0.55 * math.sin(i * math.pi / 8)) for i in range(9)], GILT, radius=0.04)
        for s, paint in ((-1, GILT), (1, LIMEWASH)):
            with place(s * 0.2, 0.12, 0.25, lean=s * 16):
                _mask(paint, -s * 0.025)
    with swaying(1.75, 1.9, 0.34, lean=9, turn=14):
        humans.person(1.75, 1.9, YELLOW, RED, 10, 0.34)
    with swaying(2.4, 1.92, 0.34, start=0.4, lean=7, turn=20):
        humans.person(2.4, 1.92, ROSE, None, 20, 0.34)
    for row in range(3):
        for side in (1.25, 2.75):
            with at(side, 2.6 + 0.42 * row):
                table(1.05, 0.16, 0.14, BOARD)
    for x, row, robe in ((1.0, 0, BLUE), (1.5, 1, GREEN), (2.5, 0, CREAM), (3.0, 1, RED), (2.6, 2, VIOLET), (1.1, 2, YELLOW)):
        humans.person(x, 2.6 + 0.42 * row, robe, None, 180, 0.12)
    for x in (0.3, 3.7):
        humans.lamp(x, 3.6)
        effect('glimmer', x, 3.6, 0.8)
        bunting((x, 3.6, 0.85), (0.62 if x < 1 else 3.38, 1.55, 1.5), RED, YELLOW, BLUE)


@culture('A_Elves_Signpost', 1)
def signpost():
    elves.ground(1, 1)
    living_wood(0.48, 0.48, FLOOR, 1.1, 0.05, bark=SILVERBARK)
    tuft(0.48, 0.48, 1.22, 0.17, AUTUMN, 0.09)
    for z, turn, paint in ((0.9, -45, TEAL), (0.7, 150, GOLDLEAF), (0.52, -20, ROSE)):
        with at(0.54, 0.54, turn, z=z):
            slab([(-0.1, -0.06), (0.22, -0.075), (0.38, 0), (0.22, 0.075), (-0.1, 0.06)], 0.04, paint, y=-0.02)
    lantern(0.3, 0.68, 0.82, 0.9, MINT, GOLDLEAF, 0.12)
    effect('glimmer_mint', 0.3, 0.68, 0.9)
    mushroom(0.74, 0.62, 0.8)
    bush(0.3, 0.72, r=0.08, paint=JADE, flowers=CREAM)


@culture('A_Elves_Moonwell', 2)
def moonwell():
    elves.ground(2, 2)
    with at(1, 1):
        lathe(0, 0, 0, [(0.74, 0), (0.74, 0.06)], ELFSTONE, 32, 0.015)
        basin(0.56, 0.26, WHITESTONE, glass('#58c8f0', 0.55))
        ring(0.53, 0.025, GOLDLEAF, 0.27)
    with at(1, 1, -45):
        for s in (-1, 1):
            tube(
                [
                    (s * 0.62, 0, 0, 0.08),
                    (s * 0.66, 0, 0.5, 0.055),
                    (s * 0.55, 0, 1.05, 0.045),
                    (s * 0.2, 0, 1.45, 0.03),
                    (s * 0.1, 0, 1.65, 0.01),
                ],
                SILVERBARK,
            )
            tuft(s * 0.62, 0, 0.85, 0.13, JADE, 0.08)
        with place(z=0.92), swinging(20, lean=6, z=0.035), place(lean=-25):
            arc = [math.radians(50 + 13 * i) for i in range(21)]
            slab(
                [(0.34 * math.cos(a), 0.34 * math.sin(a)) for a in arc]
                + [(0.13 + 0.27 * math.cos(a), 0.27 * math.sin(a)) for a in arc[-4:2:-1]],
                0.07,
                GLOW.but('#fff0b0', glow=0.6),
            )
    sparkles(1, 1, 0.45, 0.33, 4, glass('#e6faff', 1))
    effect('ripples', 1.12, 1.12, 0.27)
    for x, y in ((0.35, 1.62), (1.62, 0.38), (1.6, 1.6)):
        bush(x, y, r=0.11, paint=JADE, flowers=VIOLET)


@culture('A_Elves_Grove', 3)
def grove():
    elves.ground(3, 3)
    elves.great_tree(1.15, 1.15, 1.35, 0.95, BLOSSOM)
    round_tree(2.4, 0.7, FLOOR, 0.9, AUTUMN, SILVERBARK)
    round_tree(0.62, 2.3, FLOOR, 0.8, JADE, SILVERBARK, 3)
    with at(2.1, 2.05):
        lathe(0, 0, 0, [(0.52, 0), (0.52, 0.02)], WATER)
        for i, (x, y) in enumerate(around(15, 0.55)):
            rock(x, y, 0, 0.09 + 0.02 * (i % 3), ELFSTONE)
        for x, y in around(3, 0.26):
            lathe(x, y, 0.02, [(0.1, 0), (0.1, 0.012)], FOLIAGE, 10)
            ball(x, y, 0.06, 0.045, ROSE, seg=8)
    stepping_stones([(1.25, 1.85), (1.2, 2.3), (1.4, 2.72)])
    mushroom(2.62, 1.4, 1.2)
    mushroom(0.9, 2.68)
    elves.person(1.62, 1.55, CREAM)
    effect('petals', 1.7, 1.3, 1.5)
    effect('petals', 1.2, 1.9, 1.35)
    effect('ripples', 2.1, 2.05, 0.08)
    effect('butterflies', 0.95, 2.55, 0.5)


@culture('A_Elves_Observatory', 4)
def observatory():
    night = TEAL.but('#3558b8')
    elves.ground(4, 4)
    elves.pod(3.05, 1.0, 0.5, 0.9, night, entrance=False)
    with at(1.6, 1.6):
        lathe(0, 0, 0, [(1.2, 0), (1.2, 0.08), (1.08, 0.08), (1.08, 0.16)], ELFSTONE, 48, 0.015)
        lathe(0, 0, 0.16, [(0.92, 0), (0.8, 0.3), (0.78, 1.1), (1.05, 1.36), (1.05, 1.42)], WHITESTONE, 40)
        for turn in (20, -22, -64, -106):
            with place(turn=turn), place(0, 0.81, 0.16):
                if turn == -22:
                    door(0, 0.04, 0.36, 0.7, night, GOLDLEAF, steps=0)
                else:
                    window(0, 0.4, 0.2, 0.5, MINT, BARK, arched=True)
            with place(turn=turn - 21):
                tube([(0, 1.08, 0.14, 0.05), (0, 0.86, 0.45, 0.06), (0, 0.82, 1.15, 0.05), (0, 1.05, 1.5, 0.04)], BARK)
        elves.balustrade(0, 0, 1.58, 1.0)
        with place(z=1.58):
            lathe(
                0,
                0,
                0,
                [(0.76, 0)] + [(0.76 * math.cos(i * math.pi / 20), 0.2 + 0.76 * math.sin(i * math.pi / 20)) for i in range(11)],
                night,
                40,
            )
            ring(0.77, 0.035, GILT, 0.2)
            for i in range(26):
                with place(z=0.2, turn=i * 137.5), place(tip=20 + i * 2.4), place(z=0.755):
                    plate(star(0.07), 0, 0.015, GLOW, 0)
            with place(z=0.3, turn=-105), moving(24, tip=52 + 9 * math.sin(math.tau * moment())):
                lathe(0, 0, 0.4, [(0.16, 0), (0.16, 0.55), (0.2, 0.55), (0.2, 0.95), (0.25, 0.95), (0.25, 1.2)], GILT, bevel=0.01)
                lathe(0, 0, 1.6, [(0.21, 0), (0, 0.06)], glass('#8fe4ff', 0.5))
    stepping_stones([(2.05, 2.85), (2.1, 3.25), (2.3, 3.7)])
    with at(3.1, 2.85):
        lathe(0, 0, 0, [(0.52, 0), (0.52, 0.05)], night, 32)
        ring(0.52, 0.035, ELFSTONE, 0.04)
        plate(star(0.46, 8, 0.35), 0.05, 0.01, GILT, 0)
        shard(0.55, MINT)
        effect('glimmer_mint', 0, 0, 0.3)
    round_tree(0.7, 3.15, FLOOR, 1, BLOSSOM.but('#b9a0ee'), SILVERBARK)
    elves.lamp(1.65, 3.5)
    elves.person(2.6, 3.4, BLUE, BLUE)
    bush(3.5, 1.9, paint=JADE, flowers=CREAM)
