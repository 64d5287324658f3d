"""Trees, bushes and living wood."""
import math
import random

from .paints import *
from .roofs import cone_roof
from .shapes import *


def tuft(x, y, z, r, paint=FOLIAGE, scale=0.11, squash=0.9):
    """A round head of foliage, covered in carved leaf scales."""
    ball(x, y, z, r * 0.93, paint.but(None, tint=0), squash)
    n = int(4 * math.pi * r * r / (scale * scale * 0.62))
    for i in range(n):
        h = 1 - 2 * (i + 0.5) / n
        a = i * 2.399963
        o = V((math.sqrt(1 - h * h) * math.cos(a), math.sqrt(1 - h * h) * math.sin(a), h))
        if o.x + o.y + o.z * 0.8 < -0.45:
            continue
        up = V((0, 0, 1)) - o * o.z
        up = up.normalized() if up.length > 0.05 else V((1, 0, 0))
        k = scale * random.uniform(0.9, 1.2)
        tilt = (up - o * 0.45).normalized()
        at = V((x, y, z)) + V((o.x, o.y, o.z * squash)) * r - tilt * k * 0.6 + o * 0.015
        side = o.cross(up).normalized()
        pts = [(0, -0.15), (0.36, 0.18), (0.46, 0.5), (0.3, 1), (-0.3, 1), (-0.46, 0.5), (-0.36, 0.18)]
        v = [at + side * a_ * k + tilt * b_ * k * 1.15 + o * t for t in (0, 0.018) for a_, b_ in pts]
        m = len(pts)
        add(
            v,
            [tuple(range(m)), tuple(range(m, 2 * m))] + [(i_, (i_ + 1) % m, m + (i_ + 1) % m, m + i_) for i_ in range(m)],
            paint,
            0.006,
            1,
        )


def round_tree(x, y, z=0, s=1, paint=FOLIAGE, bark=BARK, seed=1, fruit=None):
    """A broadleaf tree: a short bent trunk and a few round heads."""
    rnd = random.Random(seed)
    with place(x, y, z, scale=s, turn=rnd.uniform(-20, 20)):
        tube([(0, 0, -0.02, 0.11), (0.01, 0, 0.12, 0.07), (0.03, 0.01, 0.4, 0.055), (0.02, 0, 0.7, 0.03)], bark, 10)
        for a in range(4):
            tube(
                [
                    (0, 0, 0.08, 0.035),
                    (0.09 * math.cos(a * 1.6), 0.09 * math.sin(a * 1.6), 0.02, 0.028),
                    (0.16 * math.cos(a * 1.6), 0.16 * math.sin(a * 1.6), -0.02, 0.01),
                ],
                bark,
                6,
                3,
            )
        for dx, dy, h, r in (
            (0.20, -0.16, 0.70, 0.25),
            (-0.20, 0.16, 0.66, 0.27),
            (0.10, 0.16, 0.62, 0.24),
            (-0.02, -0.02, 0.96, 0.30),
        ):
            tuft(dx, dy, h + rnd.uniform(-0.03, 0.03), r * rnd.uniform(0.94, 1.06), paint)
        if fruit:
            for i in range(9):
                a, h = i * 2.4, 0.55 + 0.06 * i
                ball(0.30 * math.cos(a) + 0.1, 0.30 * math.sin(a) + 0.1, h, 0.042, fruit, 1, 10)


def fir_tree(x, y, z=0, s=1, paint=PINE, bark=BARK, tiers=4):
    """A conifer: stacked skirts of felt scales."""
    with place(x, y, z, scale=s):
        lathe(0, 0, -0.02, [(0.09, 0), (0.06, 0.1), (0.05, 0.35)], bark, 10)
        for k in range(tiers):
            f = 1 - k / (tiers + 0.6)
            cone_roof(0, 0, 0.20 + k * 0.27, 0.40 * f + 0.03, 0.50 * f + 0.12, paint, 0.10, 0.12, 'leaf', paint)


def bush(x, y, z=0.05, r=0.14, paint=FOLIAGE, flowers=None):
    """A low round shrub, with flowers on the side you see."""
    tuft(x, y, z + r * 0.6, r, paint, 0.08)
    if flowers:
        for i in range(9):
            o = V((math.cos(i * 2.4) * 0.8 + 0.35, math.sin(i * 2.4) * 0.8 + 0.35, 0.25 + 0.14 * (i % 6))).normalized() * r * 1.04
            ball(x + o.x, y + o.y, z + r * 0.6 + o.z * 0.9, 0.036, flowers, 1, 10)


def living_wood(x, y, z, h, r=0.09, lean=0, bark=BARK, roots=4, strands=3, twist=1.0):
    """A trunk of twisted strands that can carry a roof."""
    for k in range(strands):
        p0 = k * math.tau / strands
        pts = []
        for i in range(7):
            t = i / 6
            a = p0 + t * twist * math.pi
            q = r * (0.75 + 0.8 * (1 - t) ** 3)
            pts.append((x + lean * t * t + q * math.cos(a), y + q * math.sin(a), z + t * h, r * (0.85 - 0.3 * t)))
        tube(pts, bark, 9, 3)
    for k in range(roots):
        a = k * math.tau / roots + 0.4
        tube(
            [
                (x + r * math.cos(a), y + r * math.sin(a), z + 0.18, r * 0.6),
                (x + 2.1 * r * math.cos(a), y + 2.1 * r * math.sin(a), z + 0.05, r * 0.5),
                (x + 3.4 * r * math.cos(a + 0.2), y + 3.4 * r * math.sin(a + 0.2), z - 0.02, r * 0.15),
            ],
            bark,
            7,
            3,
        )
