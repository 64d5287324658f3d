"""Buildings that belong together: each set has its own paving, its own colours and something that they all tell about."""
from . import humans
from .props import *

SPRAY = WATER.but('#b5ecf8', glow=0.2)
POOL = WATER.but('#37b4cf', glow=0.12)
SILVER = STEEL.but('#dfe9f2', metal=0.35, rough=0.3, glow=0.08)
CORAL = RED.but('#f0795c')
FROG = FOLIAGE.but('#7cc042', tint=0, mottle=0.06, edge=0.1)
SEASTONE = FLAGSTONE.but('#a9c6bd')
SKY, MEADOW, SUNSET = PLASTER.but('#a8d8ec', glow=0.15), PLASTER.but('#9cc05a', glow=0.15), PLASTER.but('#f4a45c', glow=0.15)


def companion(key, cells):
    return sprite(f'city/buildings/A_All_{key}_1', cells=(cells, cells), quality=84)


def shell(x, y, size=0.12, paint=CORAL, turn=-45):
    with at(x, y, turn, size):
        for i in range(7):
            a = math.radians(-66 + 22 * i)
            tube([(0, 0.1, 0.1, 0.1), (0.55 * math.sin(a), 0.2, 0.35 + 0.5 * math.cos(a), 0.2), (math.sin(a), 0, 0.2 + math.cos(a), 0.08)], paint, 8, 3)


def arc(a, b, high, paint=SPRAY, radius=0.018):
    """A jet of water from a to b."""
    a, b = V(a), V(b)
    jet = [a, a.lerp(b, 0.35) + V((0, 0, high)), a.lerp(b, 0.75) + V((0, 0, high * 0.6)), b]
    tube(jet, paint, 6, 4, radius)
    drops(jet, radius * 1.35, b.x * 3.7 + b.y * 2.3)


def reeds(x, y, count=5, h=0.5):
    for i in range(count):
        dx, dy, top = 0.05 * math.cos(i * 2.4), 0.05 * math.sin(i * 2.4), h * (0.75 + 0.08 * (i * 3 % 4))
        tube([(x + dx, y + dy, FLOOR, 0.012), (x + dx * 2.2, y + dy * 2.2, FLOOR + top, 0.009)], JADE, 6, 1)
        if i % 2 == 0:
            tube([(x + dx * 2.2, y + dy * 2.2, FLOOR + top - 0.02, 0.024), (x + dx * 2.4, y + dy * 2.4, FLOOR + top + 0.1, 0.022)], OAK, 8, 1)


def pond(r, stones=18, paint=POOL):
    lathe(0, 0, 0, [(r, 0), (r, 0.025)], paint, 36)
    for i, (x, y) in enumerate(around(stones, r + 0.03)):
        rock(x, y, 0, r * (0.14 + 0.03 * (i % 3)), SEASTONE)


def lily(x, y, z=0.03, r=0.1, flower=None):
    outline = [(x + r * math.cos(a), y + r * math.sin(a)) for a in (math.radians(20 + 22 * i) for i in range(15))]
    plate([(x, y), *outline], z, 0.012, FOLIAGE.but('#4f9f48'), 0.004)
    if flower:
        for px, py in around(6, r * 0.35):
            ball(x + px, y + py, z + 0.04, r * 0.24, flower, 1.4, 8)
        ball(x, y, z + 0.07, r * 0.2, YELLOW, 1, 8)


@companion('LaughingFountain', 2)
def laughing_fountain():
    humans.ground(2, 2)
    paving(0.16, 0.16, 1.68, 1.68, FLOOR, SEASTONE, 0.17, lambda x, y: math.hypot(x - 1, y - 1) < 0.92)
    stone = MARBLE.but('#efe2c6', tint=0)
    with at(1, 1):
        basin(0.74, 0.2, MARBLE, POOL)
        ring(0.71, 0.025, GILT, 0.2)
        with place(0, 0, 0.62, turn=-45):
            lathe(0, 0, -0.55, [(0.3, 0), (0.24, 0.12), (0.3, 0.26)], MASONRY, 20)
            with place(scale=(1.08, 0.95, 1)):
                ball(0, 0, 0, 0.42, stone, seg=32)
            for s in (-1, 1):
                ball(s * 0.2, 0.29, -0.02, 0.13, stone.but('#f4cdb0'), 0.9, 16)
                tube([(s * 0.09, 0.385, 0.1), (s * 0.16, 0.385, 0.165), (s * 0.24, 0.335, 0.1)], INK, 8, 5, 0.022)
                tube([(s * 0.07, 0.36, 0.23), (s * 0.17, 0.35, 0.27), (s * 0.27, 0.29, 0.22)], MASONRY, 8, 5, 0.024)
                ball(s * 0.44, 0, 0.02, 0.09, stone, 1.3, 14)
            ball(0, 0.41, 0.04, 0.075, stone, 1, 14)
            with place(0, 0.27, -0.17, scale=(1.15, 0.6, 0.85)):
                ball(0, 0.06, 0, 0.2, INK.but('#7a2f2a'), 1, 20)
            tube([(-0.24, 0.3, -0.07), (-0.12, 0.385, -0.085), (0.12, 0.385, -0.085), (0.24, 0.3, -0.07)], CREAM, 8, 4, 0.032)
            ball(0, 0.31, -0.25, 0.1, CORAL, 0.6, 16)
            lathe(0, 0, 0.34, [(0.3, 0), (0.32, 0.05), (0.28, 0.09)], GILT, 24)
            for x, y in around(9, 0.29, 0.2):
                ball(x, y, 0.47, 0.045, CORAL, 1, 10)
            for a in (-35, -8, 188, 215, 250, 290):
                x, y = math.cos(math.radians(a)), math.sin(math.radians(a))
                arc((x * 0.08, y * 0.08, 0.42), (x * 0.62, y * 0.62, -0.42), 0.5, radius=0.024)
                wavelet(x * 0.62, y * 0.62, -0.46, 0.1, x)
    for x, y in ((0.24, 1.76), (1.76, 0.24), (1.74, 1.74)):
        shell(x, y, 0.13)
    bush(0.22, 0.24, r=0.12, flowers=CORAL)


def heron(paint):
    """One unit high, looking along +y."""
    for s in (-1, 1):
        tube([(s * 0.05, 0, 0, 0.016), (s * 0.05, -0.03, 0.2, 0.014), (s * 0.05, 0, 0.42, 0.022)], GILT, 8, 2)
    tube([(0, -0.34, 0.42, 0.01), (0, -0.12, 0.48, 0.1), (0, 0.08, 0.53, 0.13), (0, 0.2, 0.6, 0.06)], paint, 14)
    for s in (-1, 1):
        leaf([(s * 0.11, 0.12, 0.58), (s * 0.14, -0.1, 0.5), (s * 0.08, -0.36, 0.38)], 0.2, paint, (0, 0, 1), 0.1, out=(s, 0, 0))
    tube([(0, 0.15, 0.57, 0.07), (0, 0.3, 0.68, 0.042), (0, 0.16, 0.82, 0.036), (0, 0.24, 0.95, 0.045)], paint, 12)
    ball(0, 0.27, 0.97, 0.06, paint, 1, 14)
    tube([(0, 0.31, 0.97, 0.03), (0, 0.52, 0.9, 0.004)], GILT, 8, 1)
    tube([(0, 0.24, 1.01, 0.018), (0, 0.06, 1.0, 0.004)], INK, 6, 1)
    for s in (-1, 1):
        ball(s * 0.05, 0.3, 0.985, 0.012, INK, seg=6)


@companion('SilverPool', 2)
def silver_pool():
    humans.ground(2, 2)
    paving(0.16, 0.16, 1.68, 1.68, FLOOR, SEASTONE, 0.17, lambda x, y: abs(x - 1) + abs(y - 1) < 1.25)
    coin = SILVER.but('#f2f6fa', glow=0.25)
    with at(1, 1):
        for r, z in ((0.82, 0), (0.74, 0.06)):
            lathe(0, 0, z, [(r, 0), (r, 0.06)], MARBLE, 8, 0.012)
        lathe(0, 0, 0.12, [(0.68, 0), (0.68, 0.12), (0.58, 0.12), (0.58, 0.04)], SILVER, 8, 0.012)
        lathe(0, 0, 0.12, [(0.6, 0), (0.6, 0.085)], WATER.but('#a9dcf0', glow=0.35), 8)
        for i in range(22):
            r, a = 0.5 * math.sqrt((i + 0.5) / 22), i * 2.4
            if r > 0.2:
                lathe(r * math.cos(a), r * math.sin(a), 0.205, [(0.045, 0), (0.045, 0.012)], (coin, GILT)[i % 4 == 0], 12)
        lathe(0, 0, 0.14, [(0.22, 0), (0.15, 0.1), (0.13, 0.24), (0.2, 0.32), (0.2, 0.36)], MARBLE, 20, smooth=2)
        with place(0, 0, 0.5, turn=32, scale=1.25):
            heron(SILVER)
            with place(0, 0.56, 0.82, tip=90):
                lathe(0, 0, -0.01, [(0.085, 0), (0.085, 0.025)], GILT, 18)
    for x, y in ((0.62, 1.55), (1.56, 0.62)):
        sparkles(x, y, 0.35, 0.1, 3, glass('#f4fbff', 1))
    effect('ripples', 1.27, 1.27, 0.26)
    effect('ripples', 0.84, 1.35, 0.26)
    with place(1, 1, 0.56, turn=32, scale=1.25):
        effect('sparkles', 0, 0.56, 0.82)
    for x, y in ((0.28, 1.72), (1.72, 0.28), (1.72, 1.72)):
        with at(x, y):
            pedestal(0.1, 0.2, MARBLE)
            ball(0, 0, 0.28, 0.1, SILVER)


def frog(throat=0, paint=FROG, start=0):
    """Half a unit high, singing along +y. start: when in the round it begins, up to 0.5."""
    with place(0, 0, 0.17, tip=-18, scale=(1, 1.1, 1)):
        ball(0, 0, 0, 0.19, paint, 0.9, 20)
    for s in (-1, 1):
        tube([(s * 0.12, -0.08, 0.1, 0.07), (s * 0.26, 0.02, 0.12, 0.06), (s * 0.2, 0.16, 0.025, 0.03)], paint, 10)
        tube([(s * 0.1, 0.12, 0.14, 0.04), (s * 0.12, 0.22, 0.02, 0.025)], paint, 8, 1)
        ball(s * 0.1, 0.08, 0.45, 0.068, paint, 1, 14)
        ball(s * 0.105, 0.125, 0.465, 0.045, CREAM.but(glow=0.2), 1, 12)
        ball(s * 0.105, 0.16, 0.47, 0.024, INK, 1, 8)
    with place(0, 0.08, 0.32, scale=(1.25, 1, 0.85)):
        ball(0, 0, 0.02, 0.15, paint, 1, 20)
    with place(0, 0.17, 0.3, scale=(1.3, 0.7, 0.8)):
        ball(0, 0, 0, 0.09, INK.but('#8f2f36'), 1, 16)
    if throat:
        # Never smaller than at rest: it is dark behind it.
        swell = 0.022 * math.sin(math.tau * 1.33 * throat) + 0.035 * max(0, math.sin(math.tau * (moment() - start))) ** 1.5
        with moving(20, True):
            ball(0, 0.18 + swell, 0.2, 0.1 * throat + swell, FROG.but('#dfe98c'), 1, 16)


@companion('FrogBasin', 2)
def frog_basin():
    humans.ground(2, 2)
    with at(0.98, 0.98):
        pond(0.74, 20)
        for x, y, r, flower in ((0.45, 0.42, 0.13, ROSE), (-0.15, 0.55, 0.1, None), (0.58, -0.08, 0.1, None), (-0.56, 0.12, 0.11, CORAL)):
            lily(x, y, 0.028, r, flower)
        for x, y, h, turn, scale, throat, paint, start in (
            (-0.42, 0.2, 0.1, -24, 1.05, 1, FROG, 0),
            (-0.1, -0.1, 0.26, -45, 1.3, 1.25, FROG.but('#4fae78'), 0.5),
            (0.22, -0.42, 0.1, -66, 1.05, 0.9, FROG.but('#b4c83a'), 0.2),
        ):
            rock(x, y, 0, 0.36 if h > 0.2 else 0.28, CRAG)
            with place(x, y, h, turn=turn, scale=scale):
                frog(throat, paint, start)
        lily(0.3, 0.22, 0.028, 0.17)
        with place(0.3, 0.22, 0.03, turn=-50, scale=0.55):
            frog(0, FROG.but('#e0a83a'))
    effect('ripples', 1.02, 1.37, 0.04)
    reeds(1.76, 0.34, 7, 0.7)
    reeds(0.3, 1.74, 7, 0.62)


def boat(length=1.5, paint=BLUE, trim=CREAM):
    """Lies along x, its keel on the ground."""

    def side(s):
        def hull(u, v):
            x = (u - 0.5) * length
            bow = max(0, 1 - abs(u * 2 - 1) ** 2.6)
            return x * (1 + 0.08 * v), s * (0.04 + 0.3 * bow * math.sin(0.35 + v * 1.15)), 0.03 + 0.3 * v + 0.17 * abs(u * 2 - 1) ** 2.4 * v

        return hull

    for s in (-1, 1):
        hull = side(s)
        for i in range(4):
            sheet(lambda u, v: hull(u, (i + v * 1.05) / 4), paint if i < 3 else trim, 22, 3, 0.035)
        tube([hull(i / 12, 1.03) for i in range(13)], OAK, 8, 2, 0.022)
    for x in (-0.3, 0.32):
        box(x * length, -0.27, 0.24, 0.13, 0.54, 0.03, PALEWOOD, 0.008)


@companion('BoatmansGarden', 3)
def boatmans_garden():
    humans.ground(3, 3)
    humans.shed(0.35, 0.3, 0.95, 0.8, 0.78, SLATE.but('#3a93b8'), 'x')
    with at(0.62, 0.62):
        barrel(0, 0, 0, 0.12, 0.3)
    crate(0.82, 0.55, FLOOR, 0.26)
    with at(1.02, 0.94, -40):
        heap_of(THATCH.but('#c9b078'), 0.13, 8)
    # A jetty that leads to a sea of flowers.
    for i in range(11):
        box(0.42 + 0.01 * (i % 2), 1.28 + i * 0.135, 0.2, 0.52, 0.125, 0.045, PALEWOOD, 0.008)
    for y in (1.3, 1.98, 2.72):
        for x in (0.42, 0.94):
            lathe(x, y, FLOOR, [(0.045, 0), (0.04, 0.38)], OAK, 8)
    humans.person(0.68, 2.5, BLUE, YELLOW, 30, 0.245)
    tube([(0.8, 2.62, 0.46, 0.012), (1.05, 2.85, 0.95, 0.008)], OAK, 6, 1)
    rod((1.05, 2.85, 0.95), (1.12, 2.86, 0.2), 0.004, CREAM)
    with at(1.9, 1.72, -32, z=FLOOR):
        boat(1.75, BLUE.but('#3f86c4'))
        for i in range(46):
            u, v = (i * 0.618) % 1, (i * 0.381) % 1
            x, y = (u - 0.5) * 1.2, (v - 0.5) * 0.38 * (1 - (2 * u - 1) ** 2)
            ball(x, y, 0.32, 0.075, FOLIAGE, 0.8, 8)
            ball(x, y, 0.38 + 0.05 * (i % 3), 0.04, (CORAL, YELLOW, ROSE, CREAM, VIOLET)[i % 5], 0.9, 8)
        tube([(0.12, 0, 0.1, 0.035), (0.12, 0, 1.75, 0.022)], OAK, 8, 1)
        wind = 1 + 0.5 * math.sin(math.tau * moment())
        with moving(shade=True):
            sheet(
                lambda u, v: (
                    0.12 + (0.72 - 0.66 * v) * u,
                    0.13 * wind * math.sin(u * 3) * (1 - v * 0.6),
                    0.66 + 0.98 * v + 0.05 * u * (1 - v),
                ),
                CREAM,
                12,
                10,
                0.016,
            )
            sheet(lambda u, v: (0.12 - 0.42 * u * (1 - v), 0.08 * wind * math.sin(u * 3), 0.66 + 0.86 * v), CORAL, 8, 8, 0.016)
        flag(0.12, 0, 1.72, 0.12, CORAL, 0.2)
        effect('butterflies', -0.2, 0.2, 0.6)
    for i in range(16):
        a = i * 2.4
        x, y = 1.95 + (0.55 + 0.25 * (i % 2)) * math.cos(a), 1.85 + (0.4 + 0.2 * (i % 3)) * math.sin(a)
        bush(x, y, FLOOR - 0.04, 0.06, JADE.but('#5aa9b0'), SKY if i % 2 else CREAM)
    round_tree(2.45, 0.55, FLOOR, 0.85, BLOSSOM)
    with at(2.62, 2.55, -45, 0.7):
        tube([(0, 0, 0.1, 0.035), (0, 0, 0.62, 0.03)], IRON, 8, 1)
        tube([(-0.26, 0, 0.3, 0.008), (-0.17, 0, 0.1, 0.035), (0, 0, 0.03, 0.04), (0.17, 0, 0.1, 0.035), (0.26, 0, 0.3, 0.008)], IRON, 8)
        rod((-0.15, 0, 0.52), (0.15, 0, 0.52), 0.025, OAK)
        with place(0, 0, 0.68, tip=90):
            ring(0.07, 0.018, IRON)
    lantern(0.94, 2.72, 0.44)
    shell(2.78, 1.9, 0.1)
    shell(1.5, 2.78, 0.09, CREAM)


def picture(w, h, scene=0, frame=GILT):
    """A framed painting, its foot at z = 0, facing +y."""
    t = 0.045
    box(-w / 2 - t, -0.03, -t, w + 2 * t, 0.05, h + 2 * t, frame, 0.014)
    with place(0, 0.015, 0):
        back = (SKY, SUNSET, PLASTER.but('#f5e3b8', glow=0.2), PLASTER.but('#39407c', glow=0.2))[scene % 4]
        box(-w / 2, 0, 0, w, 0.012, h, back, 0)
        with place(0, 0.012, 0):
            if scene % 4 == 0:
                slab([(-w / 2, 0), (w / 2, 0), (w / 2, h * 0.3), (w * 0.1, h * 0.5), (-w * 0.2, h * 0.28), (-w / 2, h * 0.4)], 0.008, MEADOW, 0)
                with place(w * 0.25, 0, h * 0.76, tip=90):
                    lathe(0, 0, 0, [(h * 0.11, 0), (h * 0.11, 0.012)], YELLOW, 16)
            elif scene % 4 == 1:
                slab([(-w / 2, 0), (w / 2, 0), (w / 2, h * 0.38), (-w / 2, h * 0.38)], 0.008, WATER.but('#3568a8'), 0)
                slab([(-w * 0.18, h * 0.3), (w * 0.2, h * 0.3), (w * 0.02, h * 0.82)], 0.012, CREAM, 0)
            elif scene % 4 == 2:
                slab([(w * 0.32 * math.cos(a), h * 0.52 + h * 0.3 * math.sin(a)) for a in (i * math.tau / 14 for i in range(14))], 0.01, CORAL, 0)
                slab([(-w * 0.36, 0), (w * 0.36, 0), (w * 0.2, h * 0.26), (-w * 0.2, h * 0.26)], 0.014, VIOLET, 0)
            else:
                for i in range(5):
                    with place((0.3 * math.cos(i * 2.4)) * w, 0, h * (0.3 + 0.13 * i)):
                        slab(star(h * 0.1), 0.01, YELLOW.but(glow=0.6), 0)


def easel(scene=0, w=0.36, h=0.3):
    for s in (-1, 1):
        rod((s * 0.17, 0.08, 0), (s * 0.04, 0, 0.72), 0.016, PALEWOOD)
    rod((0, -0.2, 0), (0, -0.02, 0.7), 0.016, PALEWOOD)
    box(-w / 2 - 0.03, 0.03, 0.25, w + 0.06, 0.07, 0.03, OAK, 0.006)
    with place(0, 0.08, 0.31, tip=-8):
        picture(w, h, scene, PALEWOOD)


def pots(x, y, *paints):
    for i, paint in enumerate(paints):
        px, py = x + 0.17 * math.cos(i * 2.1), y + 0.17 * math.sin(i * 2.1)
        with at(px, py):
            lathe(0, 0, 0, [(0.055, 0), (0.065, 0.12), (0.055, 0.12), (0.055, 0.1)], SILVER, 12)
            lathe(0, 0, 0.08, [(0.055, 0), (0.055, 0.035)], paint, 12)


def splashes(spots):
    for i, (x, y, paint) in enumerate(spots):
        for j in range(4):
            r = (0.1, 0.05, 0.035, 0.025)[j]
            lathe(x + 0.15 * math.sin(j * 2 + i) * (j > 0), y + 0.15 * math.cos(j * 2 + i) * (j > 0), FLOOR + 0.025, [(r, 0), (r * 0.8, 0.012)], paint, 12)


def palette(r):
    """A painter's palette that hangs flat against a wall."""
    slab([(r * (1 + 0.12 * math.cos(a * 2)) * math.cos(a), r * 0.78 * math.sin(a)) for a in (i * math.tau / 20 for i in range(20))], 0.04, PALEWOOD, 0.012)
    for i, paint in enumerate((RED, YELLOW, GREEN, BLUE, VIOLET)):
        a = math.radians(20 + 52 * i)
        ball(r * 0.62 * math.cos(a), 0.045, r * 0.5 * math.sin(a), r * 0.17, paint, 1, 10)


@companion('BlueStudio', 2)
def blue_studio():
    humans.ground(2, 2, SAND)
    path(0.3, 1.38, 1.5, 0.46)
    blue = LIMEWASH.but('#8fc4e8')
    humans.house(0.26, 0.26, 1.3, 1.05, 'tt', SLATE.but('#2f62c0'), 'x', 0.9, dormers=1, plaster=blue, flowers=YELLOW, smoke=False)
    with place(0.62, 1.38, 1.16):
        palette(0.2)
    with at(0.72, 1.62, -50):
        easel(1, 0.38, 0.32)
    with swaying(1.12, 1.7, FLOOR, lean=5, turn=12):
        humans.person(1.12, 1.7, BLUE, CREAM, 120)
    pots(1.6, 1.62, BLUE, SKY, CREAM)
    splashes(((0.42, 1.7, BLUE), (1.35, 1.5, SKY)))
    bush(1.75, 0.5, r=0.14, paint=JADE, flowers=SKY)
    bush(1.75, 0.95, r=0.11, paint=JADE, flowers=BLUE)


@companion('RedStudio', 2)
def red_studio():
    humans.ground(2, 2, SAND)
    path(0.95, 0.95, 0.9, 0.9)
    red = LIMEWASH.but('#ee8f78')
    humans.house(0.26, 0.24, 0.95, 1.35, 'pt', CLAY.but('#c8323a'), 'y', None, plaster=red, flowers=CREAM, smoke=True)
    with at(1.42, 0.6):
        # The painter's glass tower.
        stones(-0.3, -0.34, 0, 0.62, 0.62, 0.5, BRICK, 0.12, 0.2)
        box(-0.26, -0.3, 0.5, 0.54, 0.54, 0.92, glass('#ffe2b0', 0.55), 0.01)
        for x in (-0.29, -0.02, 0.25):
            for y in (-0.33, -0.06, 0.21):
                if x == 0.25 or y == 0.21:
                    beam((x + 0.03, y + 0.03, 0.48), (x + 0.03, y + 0.03, 1.45), 0.06, CREAM)
        for z in (0.52, 0.97, 1.43):
            box(-0.3, -0.34, z - 0.03, 0.62, 0.62, 0.06, CREAM, 0.01)
    hip_roof(1.12, 0.26, 1.52, 0.62, 0.62, 0.62, CLAY.but('#c8323a'), 0.1, tile=0.13)
    with at(1.3, 1.35, -10):
        easel(2, 0.36, 0.42)
    humans.person(1.62, 1.62, RED, RED, 150)
    pots(0.95, 1.72, RED, CORAL, YELLOW)
    splashes(((1.25, 1.75, RED), (1.75, 1.2, CORAL), (0.5, 1.75, YELLOW)))
    with place(0.72, 1.62, 1.1):
        palette(0.19)


@companion('PigmentMill', 2)
def pigment_mill():
    humans.ground(2, 2, SAND)
    with at(0.86, 0.86):
        tower(0, 0, 0, 0.48, 0.62, MASONRY, crown=False)
        lathe(0, 0, 0.6, [(0.47, 0), (0.45, 0.3), (0.39, 0.95)], LIMEWASH, 30)
        for turn in (-8, -82):
            with place(turn=turn), place(0, 0.42, 0.95):
                window(0, 0, 0.15, 0.25, arched=True)
        with place(turn=8), place(0, 0.5, 0):
            door(0, 0.02, 0.3, 0.52, GREEN, steps=1, step_paint=MASONRY)
        cone_roof(0, 0, 1.52, 0.52, 0.62, VIOLET.but('#7a55c4', mottle=0.1, tint=0.2), tile=0.14)
        for i, paint in enumerate((RED, YELLOW, BLUE, GREEN, VIOLET, CORAL)):
            a = i * math.tau / 6 + 0.3
            sheet(lambda u, v: ((0.48 - 0.05 * v) * math.cos(a + 0.22 * u), (0.48 - 0.05 * v) * math.sin(a + 0.22 * u), 1.5 - (0.35 + 0.12 * (i % 3)) * v * (1 - 0.4 * abs(u * 2 - 1))), paint, 6, 6, 0.02)
        with place(0, 0, 1.62, turn=-38), place(0, 0.6, 0):
            rod((0, -0.35, 0), (0, 0.1, 0), 0.05, OAK)
            ball(0, 0.1, 0, 0.075, GILT)
            for i in range(4):
                with turning(lean=90), place(0, 0.05, 0, lean=90 * i + 24):
                    beam((0, 0, 0), (0, 0, 1.0), 0.045, OAK)
                    for k, paint in enumerate((GREEN, YELLOW, RED, BLUE)):
                        paint = paint.but(tint=0)
                        sheet(lambda u, v: (0.03 + 0.24 * u, 0.02 + 0.06 * u, 0.22 + 0.185 * (k + v)), paint, 6, 2, 0.018)
                    for k in range(5):
                        rod((0, 0.03, 0.22 + 0.185 * k), (0.27, 0.09, 0.22 + 0.185 * k), 0.01, CREAM)
    for i, (x, y, paint) in enumerate(((1.62, 0.55, RED), (1.68, 0.98, YELLOW), (1.62, 1.42, BLUE), (1.2, 1.68, VIOLET), (0.76, 1.72, GREEN))):
        with at(x, y):
            lathe(0, 0, 0, [(0.19, 0), (0.13, 0.1), (0.05, 0.23), (0, 0.26)], paint.but(mottle=0.2, rough=1, bump=0.5), 18, smooth=2)
    sack(0.32, 1.66, FLOOR, 0.15, CREAM, RED)
    sack(0.48, 1.78, FLOOR, 0.12, CREAM, BLUE)
    humans.person(1.66, 1.76, CORAL, YELLOW)


@companion('FramersShop', 2)
def framers_shop():
    humans.ground(2, 2, SAND)
    path(0.3, 1.4, 1.5, 0.45)
    humans.house(0.34, 0.28, 1.3, 1.02, 'st', CLAY.but('#3f9a80'), 'x', None, dormers=1, flowers=None)
    # The whole front is a picture: a golden frame with the door in it.
    with place(0.98, 1.36, FLOOR):
        for x in (-0.62, 0.5):
            box(x, 0, 0, 0.12, 0.12, 1.02, GILT, 0.03)
        box(-0.62, 0, 0.92, 1.24, 0.12, 0.13, GILT, 0.03)
        for x in (-0.56, 0.56):
            ball(x, 0.1, 0.99, 0.09, GILT)
        ball(0, 0.1, 1.02, 0.1, CORAL)
        door(-0.12, 0.02, 0.34, 0.6, BLUE, steps=0)
        window(0.32, 0.3, 0.18, 0.3, arched=True)
        window(-0.44, 0.3, 0.12, 0.3, arched=True)
    for x, y, turn, w, h, scene in ((0.32, 1.72, -30, 0.26, 0.36, 0), (0.72, 1.78, -38, 0.34, 0.24, 3), (1.72, 1.2, -75, 0.42, 0.5, 1)):
        with at(x, y, turn), place(0, 0, 0.05, tip=-10):
            picture(w, h, scene, (GILT, OAK, GILT)[scene % 3])
    for i in range(4):
        with at(1.72 + 0.035 * i, 0.72, -90), place(0, 0, 0.02, tip=-14):
            for dx, dz, w, h in ((-0.2, 0, 0.4, 0.05), (-0.2, 0.4, 0.4, 0.05), (-0.2, 0, 0.05, 0.45), (0.15, 0, 0.05, 0.45)):
                box(dx, 0, dz, w, 0.03, h, (GILT, OAK, CORAL, PALEWOOD)[i], 0.008)
    with at(1.4, 1.68, -20):
        table(0.42, 0.22, 0.22)
        box(-0.15, -0.08, 0.23, 0.3, 0.16, 0.02, GILT, 0.005)
    humans.person(1.62, 1.78, GREEN, None, 80)


@companion('OpenAirGallery', 3)
def open_air_gallery():
    humans.ground(3, 3, SAND)
    path(0.42, 0.42, 2.35, 2.35)
    h = 1.05
    for swap in (False, True):
        with place(swap=swap):
            stones(0.3, 0.24, FLOOR, 2.4, 0.16, 0.2, MASONRY, 0.1)
            box(0.32, 0.26, 0.26, 2.36, 0.12, h, LIMEWASH.but('#f8e8c4'), 0.02)
            for i in range(5):
                x = 0.3 + i * 0.6
                if i:
                    beam((x, 0.32, FLOOR), (x, 0.32, h + 0.42), 0.1, OAK)
            # An awning in case that it rains.
            for i in range(12):
                sheet(
                    lambda u, v: (0.3 + (i + u) * 0.2, 0.22 + 0.48 * v, h + 0.46 - 0.17 * v * v - 0.03 * math.sin(u * math.pi) * (v > 0.9)),
                    CREAM if i % 2 else (BLUE if swap else RED),
                    4,
                    6,
                    0.018,
                )
    for i, x in enumerate((0.98, 1.58, 2.22)):
        with place(x, 0.42, 0.46):
            picture((0.34, 0.42, 0.36)[i], (0.5, 0.36, 0.52)[i], i)
    for i, y in enumerate((0.98, 1.6, 2.22)):
        with place(0.42, y, 0.46, turn=-90):
            picture((0.4, 0.34, 0.42)[i], (0.38, 0.52, 0.4)[i], (3, 2, 0)[i], OAK if i == 1 else GILT)
    with at(1.6, 1.6):
        pedestal(0.26, 0.34, MARBLE)
        with place(0, 0, 0.34, turn=-45):
            for i, (paint, r) in enumerate(((BLUE, 0.17), (YELLOW, 0.13), (RED, 0.1))):
                with place((0, 0.05, -0.04)[i], 0, (0.17, 0.45, 0.66)[i], lean=(0, 14, -12)[i]), turning(24, turn=90):
                    box(-r, -r, -r, 2 * r, 2 * r, 2 * r, paint, 0.03) if i == 1 else ball(0, 0, 0, r, paint)
    with at(2.35, 1.45, -60):
        easel(1, 0.4, 0.34)
    with at(1.35, 2.4, -25):
        easel(3, 0.34, 0.42)
    for x, y, robe, hat, turn in ((1.2, 1.05, VIOLET, None, 190), (2.62, 1.85, GREEN, YELLOW, 130), (1.0, 2.5, RED, RED, 130), (2.1, 2.35, CREAM, BLUE, 45), (2.3, 2.28, ROSE, None, 60)):
        humans.person(x, y, robe, hat, turn)
    splashes(((1.7, 2.62, VIOLET), (2.7, 1.2, CORAL)))
    with at(2.62, 2.62):
        lathe(0, 0, 0, [(0.1, 0), (0.15, 0.2)], BLUE, 14)
    bush(2.62, 2.62, FLOOR + 0.14, 0.14, flowers=YELLOW)


@companion('SnailFountain', 2)
def snail_fountain():
    humans.ground(2, 2)
    stone, whorl = MARBLE.but('#e6d8b8', tint=0), MARBLE.but('#d8a878', tint=0.02)
    with at(1, 1):
        lathe(0, 0, 0, [(0.8, 0), (0.8, 0.06)], SEASTONE, 10, 0.012)
        with place(z=0.06):
            basin(0.7, 0.17, MASONRY, POOL)
        for x, y in ((0.42, 0.3), (-0.36, 0.4), (0.46, -0.3)):
            lily(x, y, 0.2, 0.08, ROSE)
        rock(0, 0, 0.1, 0.36, CRAG)
        with place(0, 0, 0.38, turn=-38):
            # The body lies along x and looks to the left of the picture.
            tube([(0.5, 0, 0.01, 0.02), (0.2, 0, 0.06, 0.12), (-0.25, 0, 0.08, 0.14), (-0.46, 0, 0.2, 0.12), (-0.52, 0, 0.42, 0.105)], stone, 16)
            ball(-0.54, 0.01, 0.47, 0.12, stone, 1, 18)
            for s in (-1, 1):
                tube([(-0.54, s * 0.06, 0.54, 0.03), (-0.62, s * 0.12, 0.78, 0.018)], stone, 8, 1)
                ball(-0.62, s * 0.12, 0.8, 0.042, stone, 1, 10)
                ball(-0.645, s * 0.12 + 0.02, 0.81, 0.02, INK, 1, 8)
            tube([(-0.63, 0.08, 0.44), (-0.58, 0.125, 0.42), (-0.5, 0.135, 0.45)], INK, 6, 4, 0.012)
            spiral = []
            for i in range(34):
                a, q = i * 0.42, 0.37 * math.exp(-i * 0.068)
                spiral.append((0.12 - q * math.cos(a), 0.012 * i, 0.5 + q * math.sin(a), q * 0.47 + 0.012))
            tube(spiral, whorl, 18, 2)
            for x in (-0.42, 0.62):
                arc((0.12, -0.05, 1.02), (x, -0.15, -0.2), 0.3, radius=0.024)
            lathe(0.12, -0.05, 0.98, [(0.07, 0), (0.1, 0.05), (0.03, 0.1), (0.02, 0.16)], GILT, 14)
    for x, y, flowers in ((0.24, 1.74, ROSE), (1.76, 0.24, YELLOW), (0.22, 0.24, None)):
        bush(x, y, r=0.13, paint=JADE, flowers=flowers)
    mushroom(1.72, 1.68, 1.1)
    lettuce(1.5, 1.82, 0.1)


def lettuce(x, y, r, paint=FOLIAGE.but('#8ecb4a', tint=0.16, edge=0.7), bites=0):
    with at(x, y):
        ball(0, 0, r * 0.55, r * 0.6, paint.but('#cfe88a'), 1, 14)
        for ring_, (count, out, high) in enumerate(((6, 0.75, 0.95), (8, 1.25, 0.7))):
            for i in range(count - bites * ring_ * 2):
                a = i * math.tau / count + ring_ * 0.4
                c, s = math.cos(a), math.sin(a)
                leaf(
                    [(c * r * 0.2, s * r * 0.2, 0.01), (c * r * out * 0.8, s * r * out * 0.8, r * high * 0.55), (c * r * out, s * r * out, r * high)],
                    r * 1.05,
                    paint,
                    (-s, c, 0),
                    -0.3,
                    r * 0.07,
                    blunt=0.7,
                    steps=3,
                )


@companion('LettucePatch', 3)
def lettuce_patch():
    humans.ground(3, 3)
    for row in range(4):
        y = 0.62 + row * 0.52
        box(0.36, y - 0.17, FLOOR, 1.95, 0.34, 0.05, EARTH.but('#7d5835'), 0.03)
        for i in range(5):
            x = 0.56 + i * 0.385
            if (row, i) in ((3, 3), (2, 4)):
                with at(x, y, z=0.1):
                    lathe(0, 0, 0, [(0.05, 0), (0.03, 0.06)], CREAM.but('#d8e8a0'), 10)
            else:
                lettuce(x, y, (0.135, 0.15, 0.14)[(row + i) % 3], bites=int((row, i) in ((3, 2), (3, 4), (1, 4))))
    fence([(0.2, 2.6), (0.2, 0.25), (2.75, 0.25), (2.75, 1.35)], CREAM, 0.26)
    fence([(0.2, 2.68), (1.5, 2.68)], CREAM, 0.26)
    effect('butterflies', 1.2, 1.5, 0.3)
    effect('butterflies', 2.0, 1.9, 0.3)
    with at(1.35, 0.36, -40):
        # The scarecrow has given up on birds and watches for tortoises.
        rod((0, 0, 0), (0, 0, 1.1), 0.025, OAK)
        rod((-0.34, 0, 0.78), (0.34, 0, 0.78), 0.022, OAK)
        lathe(0, 0, 0.4, [(0.17, 0), (0.13, 0.25), (0.1, 0.42), (0.04, 0.44)], BLUE, 14)
        for s in (-1, 1):
            tube([(s * 0.08, 0, 0.78, 0.075), (s * 0.28, 0, 0.76, 0.07)], BLUE, 10, 1)
            ball(s * 0.35, 0, 0.77, 0.05, THATCH, 0.8, 8)
            ball(s * 0.05, 0.12, 1.0, 0.02, INK, 1, 8)
        ball(0, 0, 0.98, 0.135, THATCH.but('#ecd08a'), 1, 16)
        lathe(0, 0, 1.05, [(0.25, 0), (0.24, 0.02), (0.12, 0.05), (0.09, 0.2), (0, 0.23)], OAK, 18)
        tube([(-0.06, 0.125, 0.94), (0, 0.135, 0.92), (0.06, 0.125, 0.94)], INK, 6, 3, 0.01)
        tube([(0.14, 0, 1.3, 0.02), (0.2, 0, 1.31, 0.045), (0.29, 0, 1.3, 0.015)], INK, 8, 2)
        ball(0.14, 0, 1.36, 0.035, INK, 1, 8)
    with at(2.42, 2.02, -60):
        cart()
        for i in range(6):
            ball(-0.17 + 0.07 * i, 0.06 * (i % 3 - 1), 0.36, 0.09, FOLIAGE.but('#8ecb4a'), 0.9, 10)
    humans.person(2.35, 2.5, GREEN, YELLOW, 80)
    with at(2.5, 0.62):
        barrel(0, 0, 0, 0.15, 0.36, fill=WATER)
    bush(2.5, 1.05, r=0.12, flowers=YELLOW)
    # Broad footprints lead out through the open corner.
    for i, (x, y) in enumerate(((1.72, 2.42), (1.9, 2.62), (2.02, 2.5), (2.18, 2.74), (1.62, 2.62))):
        lathe(x, y, FLOOR + 0.004, [(0.065, 0), (0.05, 0.006)], EARTH.but('#6f4c2c'), 10)
