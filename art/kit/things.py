"""The small things that stand around a building."""
import math
import random

from .paints import *
from .shapes import *
from .walls import Block


def paving(x, y, w, d, z=0.05, paint=COBBLE, size=0.2, keep=None):
    """Single flat stones laid in a rough grid. keep(x, y) -> bool leaves places out."""
    nx, ny = max(1, round(w / size)), max(1, round(d / size))
    sx, sy = w / nx, d / ny
    for j in range(ny):
        for i in range(nx):
            cx, cy = x + (i + 0.5) * sx, y + (j + 0.5) * sy
            if keep and not keep(cx, cy):
                continue
            g = 0.008
            box(x + i * sx + g, y + j * sy + g, z - 0.02, sx - 2 * g, sy - 2 * g, 0.035 + random.uniform(0, 0.014), paint, 0.016)


def fence(points, paint=PLANK, h=0.26, step=0.2, z=0.05):
    """A picket fence along points [(x, y), ...]."""
    for (ax, ay), (bx, by) in zip(points, points[1:]):
        n = max(1, round(math.hypot(bx - ax, by - ay) / step))
        for i in range(n + 1):
            px, py = ax + (bx - ax) * i / n, ay + (by - ay) * i / n
            lathe(px, py, z, [(0.032, 0), (0.032, h - 0.05), (0.02, h - 0.02), (0, h + 0.01)], paint, 8)
        for hh in (0.32, 0.7):
            beam((ax, ay, z + h * hh), (bx, by, z + h * hh), 0.035, paint, 0.03, 0.006)


def crate(x, y, z, s=0.3, paint=PLANK, frame=TIMBER):
    box(x, y, z, s, s, s, paint, 0.012)
    t = s * 0.17
    for b, length in ((Block(x, y, z, s, s, s).left, s), (Block(x, y, z, s, s, s).right, s)):
        with b():
            for a in (0, s - t):
                box(a, -0.01, 0, t, 0.03, s, frame, 0.008)
                box(0, -0.01, a, s, 0.034, t, frame, 0.008)
            beam((t * 0.6, 0.005, t * 0.6), (s - t * 0.6, 0.005, s - t * 0.6), t * 0.9, frame, 0.03, 0.006)
    for a in (0, s - t):
        box(x + a, y - 0.01, z + s - 0.01, t, s + 0.02, 0.03, frame, 0.008)
        box(x - 0.01, y + a, z + s - 0.01, s + 0.02, t, 0.034, frame, 0.008)


def barrel(x, y, z, r=0.13, h=0.32, paint=PLANK, hoop=IRON, fill=None):
    n = 12
    for i in range(n):
        a, b = (i + 0.04) * math.tau / n, (i + 0.96) * math.tau / n
        rows = [(r * (0.82 + 0.18 * math.sin(math.pi * t)), h * t) for t in (0, 0.25, 0.5, 0.75, 1)]
        v = [(x + q * k * math.cos(c), y + q * k * math.sin(c), z + hh) for q, hh in rows for k in (1, 0.8) for c in (a, b)]
        f = [(0, 1, 3, 2), (16, 17, 19, 18)]
        for j in range(4):
            o = j * 4
            f += [(o, o + 1, o + 5, o + 4), (o + 2, o + 3, o + 7, o + 6), (o, o + 2, o + 6, o + 4), (o + 1, o + 3, o + 7, o + 5)]
        add(v, f, paint, 0.006)
    for t in (0.16, 0.84):
        q = r * (0.83 + 0.18 * math.sin(math.pi * t))
        lathe(x, y, z + h * t - 0.018, [(q, 0), (q + 0.014, 0), (q + 0.014, 0.036), (q, 0.036)], hoop, 24)
    lathe(x, y, z + h * 0.9, [(r * 0.8, -0.02), (r * 0.8, 0), (0, 0.0)], fill or paint, 20)


def sack(x, y, z, s=0.16, paint=CREAM, tie=RED):
    lathe(
        x,
        y,
        z,
        [
            (s * 0.7, 0),
            (s, s * 0.35),
            (s * 0.9, s * 1.0),
            (s * 0.35, s * 1.45),
            (s * 0.30, s * 1.55),
            (s * 0.52, s * 1.9),
            (s * 0.3, s * 1.84),
            (0, s * 1.8),
        ],
        paint,
        32,
        smooth=4,
    )
    lathe(x, y, z + s * 1.42, [(s * 0.30, 0), (s * 0.42, s * 0.07), (s * 0.30, s * 0.14)], tie, 32, smooth=3)


def banner(x, z, w=0.3, h=0.7, paint=RED, trim=BRASS, emblem=CREAM, out=0.05, tail=0.9):
    """A hanging cloth with a swallow tail, on a wall, its pole at height z. Large ones need the tail drawn in from 0 on."""
    with place(x, out, z):
        tube([(-w * 0.62, 0, 0, 0.018), (w * 0.62, 0, 0, 0.018)], trim, 8, 1)
        for s in (-1, 1):
            ball(s * w * 0.64, 0, 0, 0.032, trim, 1, 10)
        sheet(
            lambda u, v: (
                (u - 0.5) * w,
                0.015 + 0.018 * math.sin(u * 7 + v * 3) * v,
                -v * h * (1 - 0.20 * (1 - abs(2 * u - 1)) * (v > tail)),
            ),
            paint,
            10,
            12,
            0.016,
        )
        if emblem:
            s = w * 0.30
            slab(
                [(0, -h * 0.42 + s), (s * 0.8, -h * 0.42), (0, -h * 0.42 - s), (-s * 0.8, -h * 0.42)],
                0.012,
                emblem,
                0.004,
                y=0.036,
            )
        for s in (-1, 1):
            sheet(
                lambda u, v: (
                    s * w * 0.44 + (u - 0.5) * w * 0.07,
                    0.028 + 0.018 * math.sin((0.5 + s * 0.44) * 7 + v * 3) * v,
                    -v * h * 0.96,
                ),
                trim.but('#f0bd4a', metal=0, rough=0.6),
                1,
                10,
                0.014,
            )


def flag(x, y, z, h=0.9, paint=RED, length=0.42, pole=BRASS):
    """A flag on a pole, blown to the right; it waves while the building works."""
    tube([(x, y, z, 0.022), (x, y, z + h, 0.016)], pole, 8, 1)
    ball(x, y, z + h + 0.02, 0.035, pole, 1, 10)
    wave = math.tau * moment()
    with moving():
        sheet(
            lambda u, v: (
                x + 0.02 + u * length * 0.72,
                y - u * length * 0.72 + 0.04 * _flutter(u, wave),
                z + h - 0.05 - v * length * 0.5 * (1 - u * 0.9) - 0.1 * u * length + 0.02 * _flutter(u, wave),
            ),
            paint,
            12,
            4,
            0.014,
        )


def _flutter(u, wave):
    """How far cloth bends aside, that far from its pole."""
    return math.sin(u * 7 - wave) + (1 - u) * math.sin(wave)


def lantern(x, y, z, s=1, glass=GLOW, metal=BRASS, hang=0):
    """A glowing lantern; hang: length of its chain."""
    with place(x, y, z, scale=s):
        lathe(0, 0, 0, [(0.05, 0), (0.07, 0.02), (0.055, 0.035)], metal, 8)
        lathe(0, 0, 0.03, [(0.045, 0), (0.06, 0.06), (0.045, 0.13), (0, 0.135)], glass, 12)
        lathe(0, 0, 0.155, [(0.075, 0), (0.05, 0.03), (0.02, 0.07), (0, 0.09)], metal, 8)
        if hang:
            tube([(0, 0, 0.22, 0.009), (0, 0, 0.22 + hang, 0.009)], metal, 6, 1)


def lamp_post(x, y, z=0.05, h=0.75, glass=GLOW, metal=IRON):
    lathe(x, y, z, [(0.06, 0), (0.05, 0.05), (0.022, 0.09), (0.018, h)], metal, 10)
    lantern(x, y, z + h, 1.15, glass, metal)


def rock(x, y, z, s=0.25, paint=STONE):
    rnd = random.Random(x * 31 + y * 17)
    v, f, n = [], [], 7
    for k, (r, h) in enumerate(((1, 0), (0.95, 0.45), (0.55, 0.85))):
        v += [
            (
                x + s * r * rnd.uniform(0.8, 1.1) * math.cos(i * math.tau / n),
                y + s * r * rnd.uniform(0.8, 1.1) * math.sin(i * math.tau / n),
                z + s * h * rnd.uniform(0.85, 1.1),
            )
            for i in range(n)
        ]
    for k in (0, n):
        f += [(k + i, k + (i + 1) % n, k + n + (i + 1) % n, k + n + i) for i in range(n)]
    add(v, f + [tuple(range(n)), tuple(range(2 * n, 3 * n))], paint, s * 0.09)
