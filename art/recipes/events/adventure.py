"""The waypoints of the fellowship adventure: small places on round stones, in the colour of their way."""
from PIL import Image, ImageEnhance

from ..city.props import *
from ..icons.layout import AMBER, AMETHYST, EMERALD, FRONT, GOLD, IVORY, RUBY, SAPPHIRE, icons, upon
from ..icons.signs import disc

STONE_VIEW = Stage(45, 34, size=(224, 224), view=(-1.3, -0.95, 1.3, 1.65), outline=2.5, samples=28, soft=1.35)
SEAL = FRONT.but(size=(96, 96), samples=20)
TOP = 0.16  # where the ground of a place lies
SNOWCAP = SNOW.but('#f2f5fb', glow=0.1)


def bare(paint):
    """The same paint, with just enough glow for snow to melt on it: a place must be known by its colours in winter, too."""
    return paint.but(glow=0.11)


def asleep(picture):
    """Faded, as what still lies ahead."""
    faded = ImageEnhance.Color(picture.convert('RGB')).enhance(0.5)
    faded = Image.blend(faded, Image.new('RGB', faded.size, '#a39a8c'), 0.22).convert('RGBA')
    faded.putalpha(picture.getchannel('A'))
    return faded


def kerb(paint, count):
    """Hewn stones around the foot."""
    for i in range(count):
        for half in range(1 if count > 8 else 3):
            parts = 1 if count > 8 else 3
            a, b = ((math.cos(turn), math.sin(turn)) for turn in (i * math.tau / count, (i + 1) * math.tau / count))
            a, b = (tuple(a[k] + (b[k] - a[k]) * share for k in (0, 1)) for share in ((half + 0.03) / parts, (half + 0.97) / parts))
            plate([(r * x, r * y) for r, (x, y) in ((0.95, a), (1.16, a), (1.16, b), (0.95, b))], -0.3, 0.25, paint, 0.03)


def foot(colour, trim, sides=40):
    with place(turn=0 if sides > 8 else 15):
        lathe(0, 0, -0.28, [(1.06, 0), (1.06, 0.2)], CRAG.but('#8a7a68'), sides, faceted=sides < 9)
        kerb(bare(trim), 24 if sides > 8 else sides)
        lathe(0, 0, -0.04, [(1.06, 0), (1.05, 0.07), (1.0, 0.12)], colour.but(None, rough=0.5, mottle=0.1, bump=0.1, glow=0.11), sides, faceted=sides < 9)
        lathe(0, 0, 0.06, [(0.94, 0), (0.92, 0.08), (0.8, 0.1)], LAWN, sides, faceted=sides < 9)


def peak(x, y, h, r, seed):
    """A crag whose top is white."""
    rnd, n = random.Random(seed), 9
    rows = ((1, 0), (0.78, 0.3), (0.5, 0.6), (0.26, 0.82), (0.05, 1))
    points = [
        (x + r * share * rnd.uniform(0.8, 1.15) * math.cos(i * math.tau / n), y + r * share * rnd.uniform(0.8, 1.15) * math.sin(i * math.tau / n),
         TOP + h * (up + rnd.uniform(-0.05, 0.05) * (0 < up < 1)))
        for share, up in rows for i in range(n)
    ]
    for row in range(4):
        for i in range(n):
            corners = [points[row * n + i], points[row * n + (i + 1) % n], points[(row + 1) * n + (i + 1) % n], points[(row + 1) * n + i]]
            white = row > 2 or row == 2 and rnd.random() < 0.6
            for face in ((0, 1, 2), (0, 2, 3)):
                add([corners[corner] for corner in face], [(0, 1, 2)], SNOWCAP if white else CRAG.but('#b39d88', tint=0.2))


def tent(x, y, cloth, s=1.0):
    with place(x, y, TOP, turn=-45, scale=s):
        for side in (-1, 1):
            sheet(lambda u, v, side=side: (side * (0.34 - 0.34 * v) * (1 + 0.12 * (1 - v) ** 3), 0.3 - u * 0.62, 0.46 * v), cloth if side < 0 else cloth.but(None, glow=0.1), 4, 6, 0.025)
        slab([(-0.3, 0), (0.3, 0), (0, 0.42)], 0.02, INK.but('#5a3320'), 0, y=0.2)
        slab([(-0.32, 0), (-0.1, 0), (-0.02, 0.43)], 0.03, CREAM, 0.004, y=0.24)
        slab([(0.32, 0), (0.14, 0), (0.02, 0.43)], 0.03, CREAM, 0.004, y=0.24)
        tube([(0, 0.34, 0.44, 0.025), (0, -0.36, 0.44, 0.025)], OAK, 8, 1)


def fire(x, y):
    for dx, dy in around(7, 0.13):
        rock(x + dx, y + dy, TOP, 0.05, CRAG)
    for r, h, paint in ((0.085, 0.3, FIRE), (0.05, 0.2, GLOW.but('#ffe27a', glow=1.6))):
        lathe(x + (r < 0.06) * 0.05, y + (r < 0.06) * 0.05, TOP, [(r * 0.7, 0), (r, h * 0.3), (r * 0.5, h * 0.65), (0, h)], paint, 10, smooth=2)


def camp():
    peak(-0.36, -0.32, 1.38, 0.6, 4)
    peak(0.3, -0.5, 0.86, 0.42, 7)
    peak(-0.62, 0.22, 0.7, 0.32, 9)
    cloth = RED.but('#f08a2c')
    tent(0.1, 0.4, cloth, 1.15)
    with place(0.1, 0.4, TOP, turn=-45, scale=1.15):
        tube([(0, 0.3, 0.455), (0, -0.32, 0.455)], bare(cloth), 8, 1, 0.02)  # a seam that keeps snow off all cloth of its colour
    fire(0.62, 0.28)
    fir_tree(0.68, -0.2, TOP, 0.34, bare(PINE), tiers=3)


def shrine():
    for x, y, s, paint in ((-0.55, -0.4, 0.82, PINE), (0.0, -0.68, 0.72, PINE.but('#3f9055')), (-0.72, 0.16, 0.55, PINE.but('#3f9055')), (0.56, -0.55, 0.5, PINE)):
        fir_tree(x, y, TOP, s, bare(paint), tiers=4)
    marble = bare(WHITESTONE)
    lathe(0.14, 0.14, TOP, [(0.5, 0), (0.5, 0.05), (0.42, 0.05), (0.42, 0.1)], marble, 28)
    for x, y in around(6, 0.33, 0.3):
        lathe(0.14 + x, 0.14 + y, TOP + 0.1, [(0.055, 0), (0.04, 0.06), (0.04, 0.42), (0.06, 0.47)], marble, 10)
    lathe(0.14, 0.14, TOP + 0.1, [(0.1, 0), (0.07, 0.16)], marble, 12)
    ball(0.14, 0.14, TOP + 0.35, 0.12, MINT.but(None, glow=1.2))
    leaf_dome(0.14, 0.14, TOP + 0.56, 0.48, 0.42, bare(TEAL), petals=8, layers=1)
    bush(0.62, 0.42, TOP, 0.1, flowers=CREAM)


def bridge():
    """Across a pond, with a boat before it."""
    lathe(0, 0, 0.13, [(0.84, 0), (0.82, 0.035)], WATER.but('#3fb2de', glow=0.12), 40)
    for i, (x, y) in enumerate(around(15, 0.84)):
        rock(x, y, 0.12, 0.09 + 0.03 * (i % 3), CRAG.but('#c3b39b'))
    rise = lambda t: 0.2 + 0.4 * math.sin(math.pi * t)
    with place(turn=0):
        for i in range(14):
            t = (i + 0.5) / 14
            with place(-0.95 + 1.9 * t, -0.1, rise(t), lean=-math.degrees(math.atan(0.4 * math.pi * math.cos(math.pi * t) / 1.9))):
                box(-0.062, -0.24, 0, 0.124, 0.48, 0.05, bare(BOARD), 0.01)
        for y in (-0.34, 0.14):
            tube([(-0.95 + 1.9 * t, y, rise(t) + 0.24, 0.03) for t in (0, 0.25, 0.5, 0.75, 1)], OAK, 8, 3)
            for t in (0.02, 0.26, 0.5, 0.74, 0.98):
                rod((-0.95 + 1.9 * t, y, rise(t) - 0.04), (-0.95 + 1.9 * t, y, rise(t) + 0.3), 0.035, OAK)
    for x, y, s in ((-0.5, -0.62, 0.5), (0.4, -0.72, 0.36)):
        round_tree(x, y, TOP, s, seed=3)
    for x, y in ((0.3, 0.56), (-0.3, 0.62)):
        lathe(x, y, 0.165, [(0.1, 0), (0.09, 0.015)], JADE, 12)
        ball(x, y, 0.2, 0.04, ROSE, 0.8, 8)


def crossing():
    """A signpost with a board for either way."""
    rod((0, 0, TOP), (0, 0, 1.4), 0.07, OAK)
    ball(0, 0, 1.44, 0.11, bare(GOLD))
    for z, side, paint in ((1.0, 1, AMETHYST), (0.62, -1, GOLD)):
        with place(0.06, 0.06, z, turn=-45):
            slab([(side * x, y) for x, y in ((-0.62, -0.15), (0.55, -0.15), (0.86, 0.02), (0.55, 0.19), (-0.62, 0.19))][::side], 0.1, bare(paint), 0.03)
    for x, y, s in ((0.5, 0.2, 0.13), (-0.3, 0.55, 0.17), (-0.4, -0.4, 0.2)):
        rock(x, y, TOP, s, CRAG)
    bush(0.35, -0.45, TOP, 0.16, flowers=ROSE)
    bush(0.3, 0.5, TOP, 0.1, flowers=YELLOW)


def waypoint(model, *base):
    if base:
        foot(*base)
    model()


def step_below():
    """The broad step on which a crossing stands; the game sets it lower than the crossing."""
    with place(scale=(1.1, 1.1, 1)):
        lathe(0, 0, -0.28, [(1.06, 0), (1.06, 0.22)], MASONRY, 40)
        kerb(MASONRY, 18)


def goal():
    """A cairn with the flag to reach."""
    for x, y, z, s in ((0, 0, 0, 0.5), (-0.42, 0.2, 0, 0.3), (0.4, 0.1, 0, 0.32), (0.05, 0.42, 0, 0.3), (-0.1, -0.1, 0.3, 0.34)):
        rock(x, y, z, s, CRAG.but('#c0b09a'))
    rod((0, 0, 0.2), (0, 0, 2.3), 0.065, OAK)
    ball(0, 0, 2.36, 0.12, GOLD)
    with place(0, 0, 0, turn=-45):
        sheet(lambda u, v: (0.05 + 1.25 * u, 0.12 * math.sin(u * 6) * u, 2.2 - 0.85 * v - 0.1 * u - (0.22 * u if 0.3 < v < 0.7 else 0) * 0), RED, 14, 8, 0.04)
        slab([(0.4, 1.66), (0.62, 1.42), (0.84, 1.62), (0.62, 1.98)], 0.05, GOLD, 0.01, y=0.08)
    bush(0.5, 0.4, 0, 0.15, flowers=CREAM)


def picture(name, *model, stage=STONE_VIEW, finish=None):
    sprite(f'adventure/markers/{name}', stage, args=model, sheet='markers', quality=88, finish=finish)(waypoint)


STATES = dict(locked=(CRAG, asleep), active=(IVORY, None), solved=(GOLD, None))
WAYS = dict(orange=(camp, AMBER), green=(shrine, EMERALD), blue=(bridge, SAPPHIRE), switch_circle=(crossing, AMETHYST), switch_hexagon=(crossing, AMETHYST, 6))
for way, (model, colour, *sides) in WAYS.items():
    for state, (trim, finish) in STATES.items():
        picture(f'{way}_{state}', model, colour, trim, *sides, finish=finish)
picture('switch_active_pin', step_below)
picture('switch_locked_pin', step_below, finish=asleep)
picture('flag', goal, stage=STONE_VIEW.but(view=None, fill=0.94))

TICK = [(-1, 0.05), (-0.6, 0.42), (-0.25, 0), (0.65, 1), (1.05, 0.62), (-0.25, -0.85)]
CROSS = [(0, 0.3), (0.6, 0.9), (0.9, 0.6), (0.3, 0), (0.9, -0.6), (0.6, -0.9), (0, -0.3), (-0.6, -0.9), (-0.9, -0.6), (-0.3, 0), (-0.9, 0.6), (-0.6, 0.9)]
SEALS = dict(orange_checkmark=(AMBER, TICK), green_checkmark=(EMERALD, TICK), blue_checkmark=(SAPPHIRE, TICK), switch_checkmark=(AMETHYST, TICK), x=(RUBY, CROSS))
icons('markers', 'adventure/markers/ui_icon_', {name: (upon, (disc, colour), (slab, sign, 0.3, IVORY, 0.08)) for name, (colour, sign) in SEALS.items()}, SEAL)
