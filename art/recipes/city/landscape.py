"""The country around a city whose map is 50 by 50 cells: cliffs behind it, a river that falls from them, a lake and old stones.

It is one model in the map's own coordinates, photographed in windows. What is transparent shows the tiled ground.
"""
import numpy as np
from kit.shapes import heap
from PIL import Image

from .cliffs import HEIGHT, cliff
from .props import *
from .rocks import ROCKS
from .waters import rapids, water, waterfall

WINDOW = 1250, 750
JOINT = 12  # pixels that a window shares with its neighbour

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


def _along(line, step):
    """Points at even steps."""
    smooth = curve([V((*p, 0, 0)[:3]) for p in line], 24)
    walked, due = 0, 0
    for p, q in zip(smooth, smooth[1:]):
        walked += (q - p).xy.length
        if walked >= due:
            due += step
            yield p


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
    bed = curve([V(p) for p in RIVER], 14)
    cliff(CLIFF, FALL, lambda x, y: any(math.hypot(p.x - x, p.y - y) < p.z + 0.2 for p in bed))
    waterfall(*FALL, 1.3, HEIGHT)
    water(RIVER, falls=True)
    water(POOL)
    water(SPRING, falls=True)
    crossing()
    old_stones()
    watchtower()
    boat()
    rapids(*FALL, 1.3, HEIGHT)
    if window:
        _drop_outside(window)


def _drop_outside(window):
    """Forgets what lies far from the window, which would take most of the time. Pieces whose tones differ stay, because the tones
    depend on how many pieces there are. Only among leaves nobody sees that."""
    left, top, right, bottom = np.array(window) / (CELL / 2) + (-4, -4, 1, 9)
    for key, (vertices, faces, grains) in list(heap.items()):
        if key[0].tint and not key[0].sheen:  # neither leaf nor reed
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
    (wide, high), scale = WINDOW, CELL / 2
    spots = [(p.x, p.y, far, h) for p in _along(CLIFF, 0.5) for h, far in ((0, 0), (0, 2.5), (HEIGHT, 0), (HEIGHT, 1.5))]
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
    scale = CELL / 2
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
        args=(window,),
        finish=joined,
        samples=12,
        quality=80,
    )(country)
