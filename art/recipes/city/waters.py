"""Streams, lakes and a waterfall."""
import numpy as np

from .cliffs import tussock
from .props import *
from .rocks import boulder

SHALLOW = WATER.but('#74aaa2', bump=0.15, rough=0.4, film=True)
DEEP = WATER.but('#4d8f98', bump=0.3, rough=0.35, mottle=0.2, film=True)
FALLING = WATER.but('#6fb7c6', rough=0.7, glow=0.04, mottle=0.08, bump=0.2, tint=0)
PALE = WATER.but('#b4dfe6', rough=0.5, bump=0.16, mottle=0.05, tint=0, glow=0.06, film=True)
GLINT = WATER.but('#86bfc6', bump=0.13, rough=0.4, mottle=0.05, tint=0)
WHITE = WATER.but('#eaf5f6', bump=0.2, rough=0.7, mottle=0.04, tint=0, glow=0.1, film=True)


def _net(line, edges, z):
    """Points across a stream. edges: how far each is from the middle, as a share of half the width, and how many cells beyond."""
    for i, p in enumerate(line):
        ahead = (line[min(i + 1, len(line) - 1)] - line[max(i - 1, 0)]).xy.normalized()
        half = p.z * (1 + 0.07 * math.sin(i * 0.9) + 0.05 * math.sin(i * 0.37))
        for share, beyond in edges:
            far = half * share + beyond * (1 if share > 0 else -1)
            yield p.x - ahead.y * far, p.y + ahead.x * far, z


def water(line, falls=False):
    """A stream or a lake through points (x, y, half its width). It dries up at its ends, unless the first is where it falls."""
    smooth = curve([V(p) for p in line], 14)
    ends = len(smooth) - 1
    dry = [min(1, 1 if falls else i / 3, (ends - i) / 3) for i in range(len(smooth))]
    beds = (
        (SAND.but('#a59a68'), 0.004, [(1, 0.42, 0), (1, 0.24, 0.6), (1, 0.05, 1), (0.5, 0, 1)]),
        (SAND.but('#8a8460'), 0.008, [(1, 0.13, 0), (1, 0.08, 0.9), (1, 0, 1), (0.5, 0, 1)]),
        (SHALLOW, 0.012, [(1, 0.03, 0), (1, -0.02, 1), (0.8, 0, 1), (0.5, 0, 1)]),
        (DEEP, 0.016, [(0.86, 0, 0), (0.74, 0, 0.55), (0.6, 0, 1), (0.3, 0, 1)]),
    )
    for paint, z, half in beds:
        across = [(-share, beyond, cover) for share, beyond, cover in half] + half[::-1]
        points = list(_net(smooth, [edge[:2] for edge in across], z))
        lay_loosely(points, [cover * k for k in dry for *_, cover in across], len(across), paint)
    _ripple(smooth, dry)
    _border(smooth)


def _ripple(line, dry):
    """Thin curved strokes of light that drift with the stream, two or three together."""
    for i in range(2, len(line) - 2):
        p, ahead = line[i], (line[i + 1] - line[i - 1]).xy.normalized()
        step = (line[i + 1] - line[i]).xy.length
        for _ in range(round(dry[i] * p.z * step * 1.1 + random.random())):
            far, long, bend = random.uniform(-0.8, 0.8) * p.z, random.uniform(0.2, 0.6), random.uniform(-0.16, 0.16)
            for k in range(random.choice((1, 2, 2, 3))):
                start, share = random.uniform(-0.12, 0.12), random.uniform(0.4, 1) if k else 1
                spots = []
                for a, b in ((-1, 0), (-0.5, 1), (0, 1.3), (0.5, 1), (1, 0), (0.5, -1), (0, -1.3), (-0.5, -1)):
                    along, across = start + a * long * share / 2, far + 0.075 * k + 0.008 * b + bend * long * (1 - a * a)
                    spots.append((p.x + ahead.x * along - ahead.y * across, p.y + ahead.y * along + ahead.x * across, 0.022))
                add(spots, [tuple(range(8))], GLINT)


def _border(line):
    """Stones, reeds and grass along the banks."""
    for i, p in enumerate(line):
        ahead = (line[min(i + 1, len(line) - 1)] - line[max(i - 1, 0)]).xy.normalized()
        for side in (-1, 1):

            def beside(out):
                far = side * (p.z + out)
                along = random.uniform(-0.3, 0.3)
                return p.x - ahead.y * far + ahead.x * along, p.y + ahead.x * far + ahead.y * along

            if i % 2 == 0 and random.random() < 0.5:
                size = random.uniform(0.12, 0.34)
                for share in (1, random.uniform(0.3, 0.6), random.uniform(0.3, 0.5))[: random.choice((1, 2, 3))]:
                    x, y = beside(random.uniform(-0.05, 0.2))
                    boulder(x, y, 0, size * share)
            elif i % 2 == 0 and random.random() < 0.5:
                reeds(*beside(random.uniform(-0.1, 0.08)))
            for _ in range(3):
                x, y = beside(random.uniform(0.2, 0.6))
                tussock(x, y, 0, random.uniform(0.08, 0.17))


def reeds(x, y):
    for _ in range(9):
        dx, dy, h = random.gauss(0, 0.13), random.gauss(0, 0.13), random.uniform(0.3, 0.62)
        tube([(x + dx, y + dy, 0, 0.024), (x + dx * 1.5, y + dy * 1.5, h, 0.006)], FOLIAGE.but('#8fa550'), 5, 1)
        if random.random() < 0.35:
            ball(x + dx * 1.4, y + dy * 1.4, h * 0.9, 0.035, BARK, 2.3, 7)


def waterfall(x, y, half, height):
    """It comes from the edge at (x, y), leaps towards +y and ends in foam."""
    across, phase, run, before = 40, random.random() * 9, 0, None
    body, grains, pale, white = [], [], [], []
    for v in [k / 8 - 0.625 for k in range(5)] + [k / 34 for k in range(35)]:
        out, z = _fallen(v, height)
        run += math.hypot(out - before[0], z - before[1]) if before else 0
        before, v = (out, z), max(v, 0)
        for i in range(across + 1):
            u = 2 * i / across - 1
            bent = u + 0.13 * math.sin(u * 4.1 + phase)
            folds = math.sin(bent * 8 + phase + 0.8 * v) + 0.8 * math.sin(bent * 14.3 - phase + 1.3 * v)
            folds += 0.5 * math.sin(bent * 29 + v)
            ragged = 0.025 * math.sin(v * 11 + 2 * (u > 0)) + 0.012 * math.sin(v * 37 + 3 * (u > 0))
            wide = half * (1 - 0.06 * min(1, v * 4) + 0.16 * v + ragged)
            relief = 0.055 * folds * min(1, v * 5) - 0.22 * u * u * min(1, v * 3)
            body.append((x + u * wide, y + out + relief, z))
            grains.append((u * wide * 0.75, run * 0.055))  # long streaks, as the water falls
            streaks = 0.075 * folds * min(1, v * 4)
            pale.append((0.42 + 0.2 * v + streaks) * (out > -0.36))
            white.append((0.04 + 0.26 * min(1, v * 7) + 0.27 * v + streaks) * (out > -0.36))
    rank = across + 1
    add(body, [(k, k + 1, k + rank + 1, k + rank) for k in range(len(body) - rank) if (k + 1) % rank], FALLING, soft=True)
    for lift, covers, paint in ((0.02, pale, PALE), (0.04, white, WHITE)):
        before_it = [(px, py + lift, pz + lift * (pz > height * 0.95)) for px, py, pz in body]
        lay_loosely(before_it, covers, rank, paint, [(across + lift * 99, along) for across, along in grains])
    _brink(x, y, half, height)
    _foam(x, y + _fallen(1, height)[0], half * 1.12)


def _fallen(v, height):
    """How far out and how high a waterfall is. It bends over the edge at v = 0 and ends at 1."""
    top = height + 0.13
    return (v * 1.2, top) if v < 0 else (0.62 * v**0.55 + 0.25 * v, top - top * v**1.55)


def _brink(x, y, half, height):
    """The last of the stream on the heights, where the cliff's top would hide it. It widens and bends over the edge."""
    across = (-1, 0), (-0.9, 0.55), (-0.78, 1), (0, 1), (0.78, 1), (0.9, 0.55), (1, 0)
    shallow = (-1.02, 1.05, 1), (-0.7, 1.25, 1), (-0.25, 1.25, 0.5), (0.05, 1.25, 0)
    deep = (-1.02, 0.8, 1), (-0.95, 0.82, 1), (-0.5, 1, 1), (-0.25, 1, 0.6), (0.08, 1, 0)
    for paint, lift, rows in ((SHALLOW, 0.135, shallow), (DEEP, 0.145, deep)):
        points = [(x + half * wide * share, y + back, height + lift) for back, wide, _ in rows for share, _ in across]
        grains = [(0.75 * across, 0.1 * along) for across, along, _ in points]  # long streaks, as it flows
        lay_loosely(points, [cover * there for *_, cover in rows for _, there in across], len(across), paint, grains)


def rapids(x, y, half, height):
    """Strokes of light where the stream quickens above the waterfall. They hide the seam in the water."""
    for _ in range(18):
        left, start, long = x + half * random.uniform(-0.7, 0.7), y + random.uniform(-1.5, -0.7), random.uniform(0.35, 0.8)
        corners = (0, 0), (-0.011, long / 2), (0, long), (0.011, long / 2)
        add([(left + across, start + along, height + 0.15) for across, along in corners], [(0, 1, 2, 3)], GLINT)


def _foam(x, y, half):
    """Where the water falls in: it boils up along the line of the fall and spreads out in flakes."""
    rng = np.random.default_rng(3)
    humps = [
        (rng.uniform(-1, 1), rng.uniform(0, 0.55) ** 1.3, rng.uniform(0.08, 0.2), rng.uniform(0.05, 0.17)) for _ in range(80)
    ]
    rings, spokes = 36, 60
    boil, froth, flakes, thin, grains = [], [], [], [], []
    for j in range(rings + 1):
        for i in range(spokes + 1):
            a, far = math.pi * i / spokes, j / rings
            u, w = math.cos(a) * far * 1.18, math.sin(a) * far
            low = w * 0.75 - 0.12
            z = max(h * math.exp(-(((u - k) * half / r) ** 2 + ((low - b) / r) ** 2)) for k, b, r, h in humps)
            boil.append((x + u * half, y + low, 0.02 + z * (1 - far**4)))
            froth.append(min(0.85, 0.2 + z * 5) * (1 - far**3))
            flakes.append((x + u * half * 1.12, y + w * 2.1 - 0.1, 0.026))
            grains.append((u * half * 0.9 + 5, w * 0.55))
            thin.append(0.85 * (1 - far**1.3))
    lay_loosely(flakes, thin, spokes + 1, WHITE.but('#cfe8ec'), grains)
    lay_loosely(boil, froth, spokes + 1, WHITE)
    for _ in range(30):
        u, w = random.uniform(-1, 1), random.uniform(0, 0.5)
        ball(x + u * half, y + w, random.uniform(0.08, 0.42) * (1 - w), random.uniform(0.01, 0.024), WHITE, seg=6)
