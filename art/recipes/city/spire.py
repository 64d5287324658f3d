"""The spire: its tower at the edge of the city, and the isles that climb around it."""
import numpy as np
from PIL import Image, ImageColor, ImageFilter

from pipeline import store

from ..people.clay import Brushed, Clay, blend, rgb
from .casement import casement
from .monuments import *

PUFF = Paint('#f6f4fa', rough=1, glow=0.42, mottle=0.02, tint=0.01, bump=0.05)
VAPOUR = Brushed('#000020', rough=0.95, glow=0.12)
DIMMED, ASLEEP = glass('#3a4468', 0.02), glass('#6a7aa8', 0.1)


def stonework(r, h, paint, pane, count, bands, roof):
    """A stretch of tower that stands on the origin, with lit windows that look at the viewer."""
    tower(0, 0, 0, r, h, paint, 0.3 * r**0.5, 0.42 * r**0.5, 0.02, crown=False)
    for i in range(bands):
        z = h * (i + 1) / bands
        lathe(0, 0, z - 0.14 * r, [(r, -0.2 * r), (r * 1.2, 0), (r * 1.2, 0.09 * r), (r, 0.09 * r)], MARBLE, 40, 0.01)
        if roof:
            leaf_skirt(0, 0, z - 0.1 * r, r * 0.95, r * 1.28, 0.3 * r, roof)
    for i in range(count):
        with place(turn=-45 + (-34, 30, 0)[i % 3]), place(0, r * 1.06, h * (i + 0.35) / count):
            window(0, 0, r * 0.3, r * 0.52, pane, GILT, arched=True)


def city_spire(pane, gem):
    with at(1.5, 1.5):
        lonely_spire(pane, gem)
    stepping_stones([(2.4, 2.9), (2.6, 3.2), (2.75, 3.5)])


def lonely_spire(pane, gem):
    with place():
        for x, y in around(9, 1.15):
            rock(x, y, -0.1, 0.42, CRAG)
        lathe(0, 0, 0, [(1.25, 0), (1.05, 0.3), (0.95, 0.34)], CRAG, 11, 0.03, faceted=True)
        with place(z=0.3):
            stonework(0.74, 2.5, MASONRY, pane, 6, 1, BLUE)
        with place(z=2.8):
            stonework(0.56, 2.1, MASONRY.but('#e6d4b4'), pane, 5, 1, BLUE)
        with place(z=4.9):
            stonework(0.4, 1.3, WHITESTONE, pane, 3, 1, None)
            cone_roof(0, 0, 1.3, 0.52, 1.25, BLUE)
            with place(z=2.5):
                crystals(0.55, gem, 3)
        with place(turn=-45), place(0, 0.78, 0.3):
            door(0, 0, 0.5, 0.72, RED, GILT)
        for turn, z in ((-45, 1.5), (135, 3.3)):
            with place(turn=turn, z=z), place(0.95, 0, 0):
                lathe(0, 0, -0.5, [(0.05, 0), (0.24, 0.34), (0.34, 0.5)], CRAG, 8, 0.02, faceted=True)
                lathe(0, 0, 0, [(0.34, 0), (0.3, 0.05)], LAWN, 12)
                bush(0, 0, 0.04, 0.14, JADE)


sprite('spire/city_asleep', cells=(3, 3), args=(DIMMED, ASLEEP), quality=84)(city_spire)
sprite('spire/city_lit', cells=(3, 3), shadow=None, args=(GLOW.but(glow=1.3), glass('#8ff0ff', 1.3)), quality=84)(city_spire)



def bank_of_cloud():
    """Hides the tower, several at different heights, until research has found the way."""
    with place(1.5, 1.5, 0, turn=-45):
        for i in range(26):
            x = (i / 25 - 0.5) * 3.4
            room = 1 - (x / 2.1) ** 2
            for _ in range(2):
                r = (0.2 + 0.42 * room) * random.uniform(0.75, 1.1)
                ball(x, random.uniform(-0.3, 0.5), random.uniform(0, 0.75) * room + 0.2, r, PUFF.but('#dfe6f4', glow=0.1), 0.86, 20)


sprite('spire/city_cloud', cells=(3, 3), shadow=None, quality=84)(bank_of_cloud)

WIDE, HIGH = 11.2, 25.088
VIEW = Stage(45, 30, size=(2560, 5734), view=(-WIDE / 2, 0, WIDE / 2, HIGH), samples=8, soft=1.3)
ACROSS, UP, NEARER = VIEW.axes()


def climb(points):
    """Where the points lie, from the bottom to the top, in units of the picture: a winding road, evenly divided."""
    y = np.linspace(1.9, HIGH - 2.9, 4000)
    x = -3.7 * np.cos((y - y[0]) / (y[-1] - y[0]) * 5 * math.pi)
    way = np.concatenate(([0], np.cumsum(np.hypot(np.diff(x), np.diff(y)))))
    shares = np.linspace(0, way[-1], points)
    return list(zip(np.interp(shares, way, x), np.interp(shares, way, y)))


# Where chests wait: on the side that the road leaves free.
NOOKS = ((4.3, 4.1), (-4.3, 8.2), (4.3, 12.4), (-4.3, 16.5))


def pinned(x, y, nearer=0):
    """Stands at that place of the picture."""
    return place(*(ACROSS * x + UP * y + NEARER * nearer))


def isle(r, soil, rocks, leaves=None):
    """leaves: of the plants that hang over its edge, among roots."""
    with warped(lambda p: p + V((0.06 * math.sin(p.z * 5 + p.x * 3), 0.06 * math.cos(p.z * 4 + p.y * 3), 0))):
        lathe(0, 0, 0, [(r * 0.1, -r * 1.25), (r * 0.42, -r * 0.8), (r * 0.86, -r * 0.3), (r, -0.08), (r * 0.98, 0)], rocks, 13, 0.03, faceted=True)
    lathe(0, 0, -0.02, [(r * 1.02, 0), (r * 1.0, 0.05), (r * 0.9, 0.075)], soil, 26)
    lathe(0, 0, 0.04, [(r * 0.6, 0), (r * 0.57, 0.06)], FLAGSTONE, 20, 0.01)
    for a in (-64, -38, -6, 25, 52, 74) if leaves else ():
        side, fall = a + random.uniform(-7, 7), r * random.uniform(0.5, 1)
        with place(turn=-45 + side):
            if random.random() < 0.45:
                bend = random.uniform(-0.16, 0.16)
                tube([(0, r * 0.9, -0.16, 0.05), (bend, r * 0.88, -fall * 0.45, 0.04), (-bend, r * 0.66, -fall * 0.85, 0.026), (bend, r * 0.6, -fall * 1.15, 0.008)], BARK, 7, 4)
            else:
                for k in range(max(2, round(fall / 0.13))):
                    bush(random.uniform(-0.03, 0.03), r * (1 - 0.02 * k), 0.02 - 0.13 * k, 0.1 - 0.007 * k, leaves)


def cloud(size, top, under):
    """Heaped up on a flat bottom, which lies in shade."""
    clay = Clay((-2.3 * size, -1.1 * size, -0.5 * size), (2.3 * size, 1.1 * size, 1.25 * size), 0.045 * size)
    for i in range(15):
        far = random.uniform(-1, 1)
        r = size * (0.62 - 0.36 * abs(far)) * random.uniform(0.7, 1.1)
        clay.lump((far * size * 1.5, random.uniform(-0.4, 0.4) * size, r * random.uniform(0.1, 0.75)), (r * 1.05, r * 0.9, r * 0.82), 0.07 * size)
    clay.cut(lambda x, y, z: -0.24 * size - z + 0 * x + 0 * y)
    clay.fire(lambda p: blend(rgb(under) + 0 * p, rgb(top) + 0 * p, (p[:, 2] / size + 0.22) / 0.7), VAPOUR, 0.01)


def afloat(x, y, nearer, size, colours):
    with pinned(x, y, nearer), place(turn=-45):
        cloud(size, *colours)


LEVELS = (
    dict(
        sky=('#cdeffb', '#8ed5f8', '#5db3f0', '#3a8fe2'), soil=LAWN.but('#8cb452'), rocks=CRAG.but('#b49a84'),
        stone=MASONRY.but('#f2dfba', bump=0.05, mottle=0.06), pane=GLOW, roof=TEAL, radius=1.75, leaves=(JADE, FOLIAGE, BLOSSOM),
        light=('#fff0a8', '#f0912c'), gem=glass('#62cdf5', 0.4), cloth=(RED, YELLOW), haze=0, clouds=('#dbe4f2', '#8fb2e4'),
    ),
    dict(
        sky=('#ffd9a0', '#f08a8c', '#6a4a9c'), soil=LAWN.but('#c89a4c'), rocks=CRAG.but('#b08c94'),
        stone=MASONRY.but('#f0c4a0', bump=0.05, mottle=0.06), pane=GLOW, light=('#ffe9a0', '#f07a3c'), roof=VIOLET, radius=1.5,
        leaves=(AUTUMN, FOLIAGE.but('#d8603c'), BLOSSOM), gem=glass('#c58bff', 0.6), cloth=(TEAL, YELLOW), haze=0, clouds=('#eed4c8', '#b480b6'),
    ),
    dict(
        sky=('#8a9ce0', '#3a4a94', '#141c48'), soil=LAWN.but('#c8d4e4'), rocks=CRAG.but('#7c88ac'), stone=WHITESTONE.but('#b8c4ec'),
        pane=MINT.but(glow=1.2), roof=BLUE, radius=1.25, leaves=(FOLIAGE.but('#5ab0b8'), FOLIAGE.but('#8ad0d8'), FOLIAGE.but('#7a8ae0')),
        light=('#d8fff2', '#3fb8b0'), gem=glass('#7fecd0', 0.9), cloth=(VIOLET, TEAL), haze=1, clouds=('#98a8de', '#4c5eb2'),
    ),
)


def dressed(r, h, look):
    """Windows, cloths and climbing plants on the side of the tower that is seen."""
    chance = random.Random(4)
    for i in range(15):
        with place(turn=-45 + (-34, 30, 0)[i % 3]), place(0, r * 1.06, h * (i + 0.35) / 15):
            casement(r * 0.3, r * 0.52, *look['light'], GILT, look['stone'])
        with place(turn=-45 + (24, -26, 30)[i % 3]), place(0, r * 1.02, h * (i + 0.62) / 15):
            if i % 2:
                banner(0, 0.1, r * 0.34, r * 0.8, look['cloth'][i // 2 % 2], GILT)
            else:
                lantern(0, 0.14, 0.5, r * 0.55, look['pane'], GILT, 0)
    for i in range(24):
        turn, z = chance.uniform(-70, 70), h * (i + chance.uniform(0, 1)) / 24
        for k in range(6):
            with place(turn=-45 + turn + chance.uniform(-5, 5)), place(0, r * 0.97, z - k * 0.17):
                bush(0, 0, 0, r * chance.uniform(0.07, 0.13), look['leaves'][i % 2])


def spire_map(number):
    look = LEVELS[number]
    random.seed(number + 3)
    is_top = number == len(LEVELS) - 1
    height = (HIGH + 3) / 0.866 - (5.4 if is_top else 0)
    with pinned(0, -1.5, -20):  # so far that its top, too, is behind the isles
        stonework(look['radius'], height, look['stone'], None, 0, 5, look['roof'])
        dressed(look['radius'], height, look)
        if is_top:
            cone_roof(0, 0, height, look['radius'] * 1.35, 2.6, BLUE)
    road = climb(19 if is_top else 20)
    for i, (x, y) in enumerate(road):
        with pinned(x, y):
            is_gate = i % 5 == 4
            r = 1.14 if is_gate or i == len(road) - 1 else 1.03
            isle(r, look['soil'], look['rocks'], look['leaves'][i % 2])
            for k, (px, py) in enumerate(around(7, r * 0.78, 2.6 + i)):
                if px + py > 0.35 * r:
                    continue
                kind = (i * 3 + k) % 5
                if kind < 2:
                    bush(px, py, 0.05, random.uniform(0.12, 0.2), look['leaves'][kind])
                elif kind == 2:
                    with place(px, py, 0.03):
                        crystals(random.uniform(0.25, 0.42), look['gem'], 3)
                elif kind == 3:
                    rock(px, py, 0.03, 0.16, look['rocks'])
                elif px + py < -0.3:
                    fir_tree(px, py, 0.04, 0.5, look['leaves'][0]) if i % 2 else round_tree(px, py, 0.04, 0.42, look['leaves'][2])
        if i:
            (ax, ay), (bx, by) = road[i - 1], (x, y)
            count = max(2, round(math.dist((ax, ay), (bx, by)) / 0.3) - 5)
            for k in range(count):
                t = 0.5 + ((k + 0.5) / count - 0.5) * 0.36
                with pinned(ax + (bx - ax) * t, ay + (by - ay) * t - 0.1 * math.sin(t * math.pi)):
                    lathe(0, 0, -0.12, [(0.1, 0), (0.17, 0.07), (0.17, 0.13)], FLAGSTONE, 8, 0.015, faceted=True)
    for x, y in NOOKS:
        with pinned(x, y):
            isle(0.66, look['soil'], look['rocks'], look['leaves'][0])
            with place(-0.35, -0.35, 0.03):
                crystals(0.4, look['gem'], 4)
    for k in range(16):
        y = HIGH * (k + 0.5) / 16
        afloat(random.choice((-1, 1)) * random.uniform(2.2, 5.6), y, -24, random.uniform(0.7, 1.5), look['clouds'])
    for k in range(12):
        afloat(-6 + k * 1.1, random.uniform(-0.5, 0.1), 5, 1.1, look['clouds'])
    if not is_top:
        for k in range(12):
            afloat(-6 + k * 1.1, HIGH + random.uniform(-0.35, 0.2), -9, 1.2, look['clouds'])


def fluted(h, r, paint):
    """A column large enough to be looked at."""
    for z, wide, high in ((0, 1.5, 0.1), (0.1, 1.32, 0.09), (h - 0.2, 1.34, 0.08), (h - 0.12, 1.6, 0.12)):
        lathe(0, 0, z, [(r * wide, 0), (r * wide, high)], paint, 28, 0.02)
    grooves = [(r * (1 - 0.13 * abs(math.sin(a * 7)) ** 0.7), a) for a in np.linspace(0, math.tau, 140, endpoint=False)]
    plate([(q * math.cos(a), q * math.sin(a)) for q, a in grooves], 0.18, h - 0.38, paint, 0)
    for z in (0.22, h - 0.34):
        lathe(0, 0, z, [(r * 1.03, 0), (r * 1.12, 0.05), (r * 1.03, 0.1)], GILT, 28)


def carpet():
    """Round, with a sun in its middle, petals about it and a fringe."""
    def circle(r, z, paint, count=72):
        plate([(r * math.cos(a), r * math.sin(a)) for a in np.linspace(0, math.tau, count, endpoint=False)], z, 0.012, paint, 0)

    blue, violet, gold, rose = (Paint(c, rough=0.95, mottle=0.05, bump=0.1, tint=0) for c in ('#3c4c9c', '#6a3f98', '#e0b050', '#c86a94'))
    for i in range(110):
        a = i * math.tau / 110
        beam((4.28 * math.cos(a), 4.28 * math.sin(a), 0.03), (4.5 * math.cos(a), 4.5 * math.sin(a), 0.03), 0.07, gold, 0.02, 0)
    for k, (r, paint) in enumerate(((4.3, violet), (3.98, gold), (3.88, blue), (2.5, gold), (2.4, violet), (1.3, gold), (1.2, rose))):
        circle(r, 0.022 + 0.006 * k, paint)
    for count, inner, outer, wide, paint in ((18, 2.62, 3.74, 0.34, rose), (18, 2.8, 3.5, 0.16, gold), (12, 1.42, 2.28, 0.27, blue)):
        for i in range(count):
            with place(turn=i * 360 / count):
                line = [(wide * math.sin(math.pi * t), inner + (outer - inner) * t) for t in np.linspace(0, 1, 9)]
                plate(line + [(-x, y) for x, y in line[-2:0:-1]], 0.07 + 0.014 * (wide < 0.2), 0.014, paint, 0)
    plate(star(1.05, 12, 0.55), 0.07, 0.014, gold, 0)


def drape(a, b, cloth):
    """Cloth that hangs in folds from one column to the next."""
    a, b = V(a), V(b)

    def folds(u, v):
        sag = 0.62 * math.sin(math.pi * u) * (0.35 + 0.65 * v) + 0.5 * v
        p = a.lerp(b, u)
        return p.x * (1 - 0.012 * math.sin(v * 19)), p.y * (1 - 0.012 * math.sin(v * 19)), p.z - sag

    sheet(folds, cloth, 22, 20, 0.03)
    tube([folds(u, 1) for u in np.linspace(0, 1, 20)], GILT, 8, 1, 0.035)


def hall():
    """Where spirits listen: a round floor among the clouds, with a colonnade behind it."""
    random.seed(5)
    lathe(0, 0, -0.5, [(5.2, -0.6), (6.6, 0), (6.6, 0.24), (6.35, 0.24), (6.35, 0.5)], MARBLE, 64, 0.02)
    plate(star(5.6, 16, 0.7), 0, 0.02, GILT, 0)
    carpet()
    turns = [math.pi * (1.08 + 0.84 * i / 8) for i in range(9)]
    for i, a in enumerate(turns):
        with place(5.7 * math.cos(a), 5.7 * math.sin(a)):
            fluted(3.6, 0.32, MARBLE)
            with place(z=3.62):
                crystals(0.8, glass('#8ff0ff', 0.9), 3)
        if i % 2:
            with place(4.9 * math.cos(a), 4.9 * math.sin(a)):
                lathe(0, 0, 0, [(0.24, 0), (0.2, 0.1), (0.07, 0.2), (0.05, 0.9)], GILT, 16, 0.01)
                lantern(0, 0, 0.9, 3.2, GLOW, GILT, 0)
    for i, (a, b) in enumerate(zip(turns, turns[1:])):
        ends = [(5.7 * math.cos(t), 5.7 * math.sin(t), 3.4) for t in (a, b)]
        beam(*ends, 0.36, MARBLE)
        beam(*[(x * 0.97, y * 0.97, 3.4) for x, y, _ in ends], 0.09, GILT)
        drape(*[(x * 0.97, y * 0.97, 3.22) for x, y, _ in ends], (VIOLET, BLUE)[i % 2])
        middle = (a + b) / 2
        with place(5.75 * math.cos(middle), 5.75 * math.sin(middle)):
            lathe(0, 0, 0, [(0.2, 0), (0.34, 0.3), (0.38, 0.34), (0.3, 0.34)], GILT, 20, 0.01, smooth=2)
            round_tree(0, 0, 0.2, 0.85, (BLOSSOM, FOLIAGE.but('#c87ab8'))[i % 2])
    for k in range(9):
        for y, z, size in ((random.uniform(-9, -7), random.uniform(-2.4, -0.6), 1.5), (7.6, -2.35, 0.95)):
            with place(-9 + k * 2.25, y, z):
                cloud(size, *LEVELS[1]['clouds'])


def skied(number):
    def finish(image):
        look, (width, height) = LEVELS[number], image.size
        v = np.mgrid[0 : 1 : height * 1j, 0 : 1 : width * 1j][0]
        stops = np.array([ImageColor.getrgb(colour) for colour in look['sky']], float)
        sky = np.stack([np.interp(1 - v, np.linspace(0, 1, len(stops)), band) for band in stops.T], 2)
        chance = np.random.default_rng(number)
        if look['haze']:
            stars = Image.fromarray((chance.random((height, width)) ** 4000 * 255).astype(np.uint8))
            glow = np.asarray(stars.filter(ImageFilter.GaussianBlur(1)), float) * 5
            sky += (glow * np.clip(1.2 - v, 0, 1))[..., None]
        y, x = np.mgrid[0 : 1 : height // 8 * 1j, 0 : 1 : width // 8 * 1j]
        veil = np.zeros(y.shape, np.float32)
        for _ in range(60):
            cx, cy, r = chance.uniform(0, 1), chance.uniform(0, 1), chance.uniform(0.05, 0.2)
            veil += np.exp(-(((x - cx) / r) ** 2 + ((y - cy) / (r * 0.12)) ** 2))
        veil = np.asarray(Image.fromarray(veil).resize(image.size, Image.Resampling.BICUBIC))
        sky += (255 - sky) * (np.clip(veil, 0, 1) * (0.16 if look['haze'] else 0.34))[..., None]
        back = Image.fromarray(np.clip(sky, 0, 255).astype(np.uint8)).convert('RGBA')
        back.alpha_composite(image)
        return back

    return finish


for number in range(len(LEVELS)):
    sprite(f'spire/map_{number + 1}', VIEW, args=(number,), finish=skied(number), quality=74, pixelsPerUnit=round(2560 / WIDE, 3))(spire_map)

HALL = Stage(0, 9, size=(2560, 1440), view=(-7.2, -2.6, 7.2, 5.5), samples=16, soft=1.3)
sprite('spire/hall', HALL, finish=skied(1), quality=78)(hall)


def half_of_map(number, half):
    """The lower or the upper half of a level, for the side panel."""
    image, _ = store.load_shipped(f'spire/map_{number}')
    small = image.resize((360, 806), Image.Resampling.LANCZOS)
    return small.crop((0, 403 * (1 - half), 360, 403 * (2 - half)))


for number in range(len(LEVELS)):
    for half in (0, 1):
        drawn(f'spire/mini_{number + 1}_{half}', args=(number + 1, half), quality=80)(half_of_map)
