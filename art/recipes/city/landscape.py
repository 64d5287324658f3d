"""The country around a city whose map is 50 by 50 cells: cliffs behind it, a river that falls from them, a lake and old stones.

It is one model in the map's own coordinates, photographed in windows. What is transparent shows the tiled ground.
"""
import numpy as np
from kit.shapes import heap
from PIL import Image

from .props import *

DENSITY = 0.4  # of the city's other pictures: the country is never looked at closely
WINDOW = 750, 450
JOINT = 8  # pixels that a window shares with its neighbour
HEIGHT = 3.1

CLIFF = [
    (-13, 78),
    (-8, 62),
    (-10, 50),
    (-7, 38),
    (-8.5, 26),
    (-6.5, 14),
    (-8, 3),
    (-6, -6),
    (4, -8.5),
    (15, -6.5),
    (26, -8),
    (34, -8),
]
CLIFF += [(42, -6.8), (52, -9), (62, -7), (76, -12)]
FALL = 30, -8
RIVER = [
    (29.2, -8.6, 2.4),
    (33, -4.4, 1.5),
    (39, -3.8, 1.1),
    (47, -4.4, 1.2),
    (53, -2.4, 1.3),
    (56.5, 4, 1.3),
    (55, 12, 1.2),
    (57.5, 20, 1.4),
]
RIVER += [(61, 27, 3.2), (63, 33, 4.4), (61, 40, 2.6), (58, 46, 1.4), (60, 54, 1.4), (66, 62, 1.7), (70, 72, 1.8)]
# The heights are flat ground too, on which the woods stand. The river there ends where the screen shows the edge above the fall.
SPRING = [(26.1, -11.6, 1.25), (26, -14, 1.1), (28.1, -17.9, 0.9), (26.1, -23.9, 1), (29.1, -30.9, 0.8), (27.1, -39.9, 0.8)]
POOL = [(24, 57.5, 0.6), (27, 58.5, 2.2), (31, 57.5, 2.9), (35, 59.5, 2.0), (37.5, 59, 0.6)]
ROCKS = [CRAG.but(colour, tint=0.12) for colour in ('#a59888', '#b5a692', '#968b7e', '#ab9a84')]
TURF = GRASS.but('#7d9c56', tint=0, sheen=0)
SHALLOW = WATER.but('#74aaa2', bump=0.15, rough=0.4)
DEEP = WATER.but('#4d8f98', bump=0.3, rough=0.35, mottle=0.2)


def _along(line, step):
    """Points at even steps, each with the direction to its right."""
    smooth = curve([V((*p, 0, 0)[:3]) for p in line], 24)
    walked, due = 0, 0
    for p, q in zip(smooth, smooth[1:]):
        ahead = (q - p).xy
        walked += ahead.length
        if walked >= due:
            due += step
            yield p, V((-ahead.y, ahead.x)).normalized()


def cliffs():
    """Three courses of boulders, each a little behind the one below, with turf on top."""
    for course in range(3):
        for p, side in _along(CLIFF, (1.15, 1.0, 1.1)[course]):
            out, bulge = -side, 0.5 * math.sin(p.x * 0.9 + p.y * 0.7) + 0.3 * math.sin(p.x * 0.31 - p.y * 0.43)
            ahead = (1.15, 0.6, 0.05)[course] + bulge + random.uniform(-0.25, 0.25)
            wide, deep, high = random.uniform(1.1, 2.0), random.uniform(1.2, 1.7), HEIGHT / 3 * random.uniform(0.95, 1.25)
            turn = math.degrees(math.atan2(side.y, side.x)) + 90 + random.uniform(-16, 16)
            if abs(p.x - FALL[0]) < 1.7 and p.y < 0:
                if course == 2:
                    continue
                ahead -= 0.7
            if course == 0 and random.random() < 0.2:
                continue
            with place(p.x + out.x * ahead, p.y + out.y * ahead, HEIGHT / 3 * course, turn=turn, lean=random.uniform(-5, 5)):
                box(-wide / 2, -deep / 2, 0, wide, deep, high, random.choice(ROCKS), 0.2, 0.06)
            if random.random() < 0.1:
                bush(p.x + out.x * (ahead + 0.5), p.y + out.y * (ahead + 0.5), HEIGHT / 3 * course, random.uniform(0.18, 0.3))
    for p, side in _along(CLIFF, 1.7):
        far = random.uniform(1.9, 2.8)
        if not (abs(p.x - FALL[0]) < 2.5 and p.y < 0):
            rock(p.x - side.x * far, p.y - side.y * far, 0, random.uniform(0.2, 0.55), random.choice(ROCKS))
            if random.random() < 0.5:
                bush(p.x, p.y, HEIGHT * 0.98, random.uniform(0.25, 0.5), FOLIAGE.but(random.choice(('#5f953c', '#4f8a44'))))
    rows = [(p, -out) for p, out in _along(CLIFF, 0.3)]
    points = [
        (p.x - out.x * (k * 0.6 - 0.75), p.y - out.y * (k * 0.6 - 0.75), HEIGHT + 0.06) for p, out in rows for k in range(5)
    ]
    opening = [max(0, min(1, (abs(p.x - FALL[0]) - 1.1) / 0.5)) if p.y < 0 else 1 for p, _ in rows]
    lay_loosely(points, [(0.8, 1, 1, 0.45, 0)[k] * grown for grown in opening for k in range(5)], 5, TURF)


def water(line, falls=False):
    """A stream or a lake through points (x, y, half its width). It dries up at its ends, unless the first is where it falls."""
    smooth = curve([V(p) for p in line], 14)
    shares = (-1.35, -1.12, -0.9, -0.5, 0, 0.5, 0.9, 1.12, 1.35)
    nets = {bed: [] for bed in ('shore', 'shallow', 'deep')}
    for i, p in enumerate(smooth):
        ahead = (smooth[min(i + 1, len(smooth) - 1)] - smooth[max(i - 1, 0)]).xy.normalized()
        side, half = V((-ahead.y, ahead.x)), p.z * (1 + 0.07 * math.sin(i * 0.9) + 0.05 * math.sin(i * 0.37))
        for name, reach, z in (('shore', half + 0.55, 0.004), ('shallow', half, 0.012), ('deep', half * 0.72, 0.016)):
            nets[name] += [(p.x + side.x * s * reach, p.y + side.y * s * reach, z) for s in shares]
        if i % 2 == 0:
            for s in (-1, 1):
                far = half * random.uniform(1, 1.16) + 0.05
                x, y = p.x + side.x * s * far + random.uniform(-0.2, 0.2), p.y + side.y * s * far + random.uniform(-0.2, 0.2)
                if random.random() < 0.62:
                    rock(x, y, -0.03, random.uniform(0.13, 0.36), random.choice(ROCKS))
                elif random.random() < 0.55:
                    reeds(x, y)
    fade = (0, 0.35, 0.9, 1, 1, 1, 0.9, 0.35, 0)
    ends = len(smooth) - 1
    for name, paint in (
        ('shore', SAND.but('#a59a68')),
        ('shallow', SHALLOW),
        ('deep', DEEP),
    ):
        covers = [k * min(1, 1 if falls else i / 3, (ends - i) / 3) for i in range(len(smooth)) for k in fade]
        lay_loosely(nets[name], covers, len(shares), paint)


def reeds(x, y):
    for _ in range(9):
        dx, dy, h = random.gauss(0, 0.13), random.gauss(0, 0.13), random.uniform(0.3, 0.62)
        tube([(x + dx, y + dy, 0, 0.024), (x + dx * 1.5, y + dy * 1.5, h, 0.006)], FOLIAGE.but('#8fa550'), 5, 1)
        if random.random() < 0.35:
            ball(x + dx * 1.4, y + dy * 1.4, h * 0.9, 0.035, BARK, 2.3, 7)


def waterfall(x, y, half, height):
    """It leaps from the edge at (x, y) towards +y, breaks on a ledge and ends in foam."""
    foam = Paint('#e6f4f6', glow=0.18, bump=0, tint=0.05)

    def course(v):
        return (y + 0.1 + 0.55 * min(v, 0.5) ** 0.6 + 0.9 * max(0, v - 0.45) ** 0.7, height * (1.01 - 1.01 * v**1.7))

    sheet(
        lambda u, v: (x + (2 * u - 1) * half * (0.86 + 0.2 * math.sin(v * 7) * 0.3 + 0.22 * v), *course(v)),
        WATER.but('#7cc0d0', glow=0.06),
        12,
        20,
        0.16,
    )
    for _ in range(75):
        u, start, long = random.uniform(-1, 1), random.uniform(-0.05, 0.75), random.uniform(0.15, 0.4)
        steps = [max(0, min(1, start + long * k / 4)) for k in range(5)]
        line = [
            (x + u * half * (0.9 + 0.24 * v), course(v)[0] + 0.09, course(v)[1], w)
            for v, w in zip(steps, (0.01, 0.045, 0.06, 0.04, 0.01))
        ]
        tube(line, random.choice((foam, foam.but('#b9e0ea'))), 6, 2)
    for _ in range(46):
        a, far = random.uniform(0, math.pi), random.uniform(0.1, 1)
        ball(
            x + math.cos(a) * half * 1.25 * far,
            y + 1.35 + math.sin(a) * 0.9 * far,
            0.02,
            random.uniform(0.1, 0.3) * (1.15 - far * 0.6),
            foam,
            0.8,
            10,
        )
    for s in (-1, 1):
        for k in range(4):
            rock(x + s * (half + 0.35 + 0.1 * k), y + 0.5 + 0.45 * k, 0, 0.75 - 0.13 * k, random.choice(ROCKS))


def brink():
    """Where the river bends over the edge and becomes the waterfall."""
    bend = ((-0.2, 0.14, 1), (0.05, 0.16, 1), (0.25, 0.16, 1), (0.42, 0.05, 0.8), (0.55, -0.13, 0.4), (0.63, -0.35, 0))
    for half, back, lift, paint in ((1.25, -0.9, 0, SHALLOW), (0.95, -1.7, 0.01, DEEP)):
        rows = [(back, 0.12, 0), *bend]
        points = [(FALL[0] + k * half / 3, FALL[1] + y + lift, HEIGHT + z + lift) for y, z, _ in rows for k in range(-3, 4)]
        lay_loosely(points, [cover * (1, 1, 1, 0.4)[abs(k)] for *_, cover in rows for k in range(-3, 4)], 7, paint)


def crossing():
    """A wooden footbridge over the river, and the path that leads to it."""
    with place(55.2, 11.2, 0, turn=-4):
        for i in range(19):
            t = i / 18
            box(-2.3 + 4.6 * t, -0.42, 0.05 + 0.55 * math.sin(t * math.pi), 0.23, 0.84, 0.07, BOARD, 0.012)
        for side in (-0.42, 0.42):
            rail = [(-2.3 + 4.7 * i / 8, side, 0.48 + 0.55 * math.sin(i / 8 * math.pi)) for i in range(9)]
            tube(rail, OAK, radius=0.045)
            for x, _, z in rail:
                beam((x, side, z - 0.42), (x, side, z + 0.05), 0.08, OAK)


def old_stones():
    """A ring of standing stones that nobody remembers."""
    with place(10, 60):
        strew(lambda x, y: max(0, min(1, (3 - math.hypot(x, y)) / 1.2)) * 0.75, -3, -3, 6, 6, SAND.but('#a3985f'))
        for i, (x, y) in enumerate(around(11, 2.3)):
            if i in (3, 8):
                with place(x, y, 0.1, turn=i * 33):
                    box(-0.6, -0.2, 0, 1.2, 0.42, 0.3, ROCKS[1], 0.09)
                continue
            with place(x, y, 0, turn=i * 33 + 90, lean=random.uniform(-6, 6)):
                box(-0.27, -0.17, 0, 0.54, 0.34, random.uniform(1.1, 1.7), random.choice(ROCKS), 0.1, 0.04)
        for i in (0, 5):
            a, b = around(11, 2.3)[i], around(11, 2.3)[i + 1]
            with place((a[0] + b[0]) / 2, (a[1] + b[1]) / 2, 1.3, turn=math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))):
                box(-0.95, -0.2, 0, 1.9, 0.4, 0.3, ROCKS[0], 0.08)
        box(-0.5, -0.35, 0, 1, 0.7, 0.38, ROCKS[1], 0.08)


def watchtower():
    """A ruin on the heights."""
    with place(-17.5, 13, 0):
        for i in range(26):
            a = i * math.tau / 26
            top = 2.6 + 0.9 * math.sin(a + 2.2) + random.uniform(-0.2, 0.2)
            with place(math.cos(a) * 1.05, math.sin(a) * 1.05, 0, turn=math.degrees(a)):
                for k in range(int(top / 0.34)):
                    box(-0.16, -0.14, k * 0.34, 0.32, 0.28, 0.33, MASONRY.but('#b5a58a', tint=0.2), 0.04)
        for x, y, r in ((1.5, 0.9, 0.35), (1.1, 1.6, 0.28), (0.2, 1.7, 0.4), (1.9, -0.2, 0.25)):
            rock(x, y, 0, r, ROCKS[1])
        bush(0.9, 0.9, 0, 0.4)
        bush(-0.5, 1.2, 0, 0.3)


def boat():
    with place(62.8, 33.5, 0, turn=25, scale=1.5):
        with place(scale=(2.4, 1, 1)):
            lathe(0, 0, -0.03, [(0.2, 0), (0.32, 0.12), (0.36, 0.26), (0.31, 0.26), (0.26, 0.12), (0, 0.1)], PLANK)
        figurine(0.2, 0, 0.12, 0.42, BLUE, hat=THATCH)
        rod((-0.2, 0.1, 0.5), (-0.9, 0.5, 0.9), 0.014, OAK)


def country(window=None):
    random.seed('country')  # so that the windows fit together
    cliffs()
    waterfall(*FALL, 1.35, HEIGHT)
    water(RIVER, falls=True)
    water(POOL)
    water(SPRING, falls=True)
    crossing()
    old_stones()
    watchtower()
    boat()
    brink()
    if window:
        _drop_leaves_outside(window)


def _drop_leaves_outside(window):
    """Leaves take most of the time. All else stays, since the tones of stone and water depend on what else is made of them."""
    left, top, right, bottom = np.array(window) / (CELL * DENSITY / 2) + (-4, -4, 1, 9)
    for key, (vertices, faces, grains) in list(heap.items()):
        if not key[0].sheen:  # neither leaf nor reed
            continue
        x, y, z = np.array(vertices).T * ((1,), (-1,), (1,))
        across, down = x - y, (x + y) / 2 - z * 1.2247
        inside = (left < across) & (across < right) & (top < down) & (down < bottom)
        faces = [face for face in faces if inside[list(face)].any()]
        used = sorted({i for face in faces for i in face})
        number = {i: k for k, i in enumerate(used)}
        if used:
            heap[key] = [vertices[i] for i in used], [[number[i] for i in face] for face in faces], [grains[i] for i in used]
        else:
            del heap[key]


def windows():
    """Those in which there is something to see: (left, top, right, bottom) in pixels from the map's back corner."""
    (wide, high), scale = WINDOW, CELL * DENSITY / 2
    spots = [(p.x, p.y, far, h) for p, _ in _along(CLIFF, 0.5) for h in (0, HEIGHT + 0.8) for far in (0, 1.5)]
    spots += [(*p[:2], p[2] + 0.7, 0) for line in (RIVER, POOL, SPRING) for p in curve([V(p) for p in line], 8)]
    spots += [(10, 60, 3, 0), (10, 60, 3, 1.6), (-17.5, 13, 2, 0), (-17.5, 13, 1, 3.5)]
    seen = set()
    for x, y, far, h in spots:
        for dx, dy in around(8, far):
            left, down = (x + dx - y - dy) * scale, (x + dx + y + dy) * scale / 2 - h * scale * 1.2247
            seen.add((math.floor(left / wide), math.floor(down / high)))
    return [(i * wide, j * high, (i + 1) * wide + JOINT, (j + 1) * high + JOINT) for i, j in sorted(seen) if _on_land(i, j)]


def _on_land(column, row):
    """The country ends a little beyond the map's corners."""
    scale = CELL * DENSITY / 2
    edge, top, foot = 75 * scale, -31 * scale / 2, 131 * scale / 2
    return (
        -edge < (column + 1) * WINDOW[0] and column * WINDOW[0] < edge and top < (row + 1) * WINDOW[1] and row * WINDOW[1] < foot
    )


def joined(image):
    """In what two neighbours share, each lets so much of the ground through that both together look like one picture."""
    pixels = np.array(image)
    rising = [np.clip((np.arange(side) + 0.5) / JOINT, 0, 1) for side in pixels.shape[:2]]
    share = np.outer(*(up * up[::-1] for up in rising))
    through = np.maximum(1 - pixels[..., 3] / 255, 0.004) ** share
    pixels[..., 3] = np.where(share < 1, np.round(255 * (1 - through)), pixels[..., 3])
    return Image.fromarray(pixels)


for number, window in enumerate(windows()):
    sprite(
        f'city/landscape/{number}',
        cells=(200, 200),
        shadow='under',
        rect=window,
        cell=CELL * DENSITY,
        args=(window,),
        finish=joined,
        samples=10,
        quality=80,
    )(country)
