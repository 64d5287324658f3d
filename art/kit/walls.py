"""Walls, towers and their openings."""
import math
import random

from .paints import *
from .shapes import *


class Block:
    """A box of walls that knows its two visible faces."""

    def __init__(self, x, y, z, w, d, h):
        self.x, self.y, self.z, self.w, self.d, self.h, self.top = x, y, z, w, d, h, z + h

    def left(self):
        """The sunny face (towards the lower left): x = 0..w along it."""
        return place(self.x, self.y + self.d, self.z)

    def right(self):
        """The shaded face (towards the lower right): x = 0..d along it."""
        return place(self.x + self.w, self.y + self.d, self.z, turn=-90)


def wall(x, y, z, w, d, h, paint=PLASTER, frame=None, plinth=0, plinth_paint=STONE, bays=None, braces=True, bevel=0.03):
    """A storey: plaster or stone, on request with a timber frame and a stone foot. Returns its Block."""
    b = Block(x, y, z, w, d, h)
    box(x, y, z, w, d, h, paint, bevel)
    if plinth:
        stones(x - 0.05, y - 0.05, z, w + 0.10, d + 0.10, plinth, plinth_paint)
    if frame:
        for face, length in ((b.left, w), (b.right, d)):
            with face():
                timber_frame(length, h, plinth, frame, bays and bays[0 if face == b.left else 1], braces)
    return b


def timber_frame(length, h, foot=0, paint=TIMBER, bays=None, braces=True, t=0.085):
    """Posts, rails and braces on a wall of the given length."""
    bays = bays or max(2, round(length / 0.62))
    step = (length - t) / bays
    for i in range(bays + 1):
        box(i * step, -0.03, foot, t, 0.07, h - foot, paint, 0.012)
    for z in (foot, h - t):
        box(-0.01, -0.03, z, length + 0.02, 0.08, t, paint, 0.012)
    if braces:
        for i in (0, bays - 1):
            s = 1 if i == 0 else -1
            x0 = t / 2 + (i if i == 0 else i + 1) * step
            beam((x0, 0.01, foot + (h - foot) * 0.48), (x0 + s * step * 0.92, 0.01, foot + t / 2), t * 0.8, paint, 0.05)


def stones(x, y, z, w, d, h, paint=STONE, course=0.15, size=0.26):
    """A wall of single stones (only the seen faces are laid)."""
    g = 0.02
    box(x + g, y + g, z, w - 2 * g, d - 2 * g, h - 0.01, paint.but(None, edge=0), 0)
    rows = max(1, round(h / course))
    for face, length in ((Block(x, y, z, w, d, h).left, w), (Block(x, y, z, w, d, h).right, d)):
        with face():
            for r in range(rows):
                n = max(1, round(length / size))
                cuts = (
                    [0]
                    + [(i + (0.25 if r % 2 else -0.25) + random.uniform(-0.12, 0.12)) * length / n for i in range(1, n)]
                    + [length]
                )
                for a, b in zip(cuts, cuts[1:]):
                    out = random.uniform(0, 0.018)
                    box(a + 0.006, -0.06, r * h / rows + 0.004, b - a - 0.012, 0.06 + out, h / rows - 0.008, paint, 0.016)
    box(x - 0.012, y - 0.012, z + h - 0.035, w + 0.024, d + 0.024, 0.04, paint, 0.015)


def tower(x, y, z, r, h, paint=STONE, course=0.17, size=0.26, flare=0.05, crown=True):
    """A round tower of single stones, a little wider at its foot and crown."""
    radius = lambda t: r * (1 + flare * (1 - t) ** 2 * 2)
    lathe(x, y, z, [(radius(i / 6) - 0.025, h * i / 6) for i in range(7)], paint.but(None, edge=0), 28)
    rows = round(h / course)
    for k in range(rows):
        rr, n = radius((k + 0.5) / rows), max(8, round(math.tau * r / size))
        for i in range(n):
            a0, a1 = ((i + 0.5 * (k % 2) + e) * math.tau / n for e in (0.03, 0.97))
            if math.cos(a0) + math.sin(a0) < -0.6:
                continue
            out = random.uniform(0, 0.015)
            v = []
            for q in (rr - 0.06, rr + out):
                for zz in (k * h / rows + 0.006, (k + 1) * h / rows - 0.006):
                    v += [(x + q * math.cos(a), y + q * math.sin(a), z + zz) for a in (a0, (a0 + a1) / 2, a1)]
            add(
                v,
                [
                    (0, 1, 4, 3),
                    (1, 2, 5, 4),
                    (6, 7, 10, 9),
                    (7, 8, 11, 10),
                    (0, 1, 7, 6),
                    (1, 2, 8, 7),
                    (3, 4, 10, 9),
                    (4, 5, 11, 10),
                    (0, 3, 9, 6),
                    (2, 5, 11, 8),
                ],
                paint,
                0.014,
            )
    if crown:
        lathe(x, y, z + h, [(r, -0.06), (r + 0.09, 0.02), (r + 0.09, 0.10), (r - 0.05, 0.10)], paint, 28)


def arch(w, h, point=0.35, steps=6):
    """The outline of an arched opening standing on z = 0, centred on x = 0; point 0 is round, 1 sharp."""
    rise = w / 2 * (1 + point)
    side = [
        (
            w / 2 * (math.cos(i / steps * math.pi / 2) ** (1 - point * 0.35)),
            h - rise + rise * math.sin(i / steps * math.pi / 2) ** (1 + point * 0.3),
        )
        for i in range(steps)
    ]
    return [(w / 2, 0)] + side + [(0, h)] + [(-a, b) for a, b in reversed(side)] + [(-w / 2, 0)]


def window(x, z, w=0.30, h=0.40, glass=GLOW, frame=TIMBER, shutters=None, flowers=None, arched=False):
    """A lit window centred at x with its sill at z, on a wall."""
    with place(x, 0, z):
        t = 0.05
        if arched:
            slab([(a * (w + 2 * t) / w, b * (h + t) / h - 0.01) for a, b in arch(w, h)], 0.05, frame, y=-0.02)
            slab(arch(w, h), 0.05, glass, 0.0, y=-0.01)
            box(-0.012, 0.02, 0, 0.024, 0.035, h * 0.97, frame, 0.006)
        else:
            box(-w / 2 - t, -0.03, -t, w + 2 * t, 0.07, h + 2 * t, frame, 0.012)
            box(-w / 2, -0.02, 0, w, 0.068, h, glass, 0.004)
            box(-0.014, 0.02, 0, 0.028, 0.04, h, frame, 0.006)
            box(-w / 2, 0.02, h * 0.52, w, 0.04, 0.026, frame, 0.006)
        box(-w / 2 - t * 1.5, -0.02, -t - 0.02, w + 3 * t, 0.12, 0.045, frame, 0.012)
        if shutters:
            for s in (-1, 1):
                box(s * (w / 2 + t + w * 0.25) - w * 0.22, -0.02, -0.02, w * 0.44, 0.065, h + 0.04, shutters, 0.014)
        if flowers:
            box(-w / 2 - 0.02, 0.03, -0.10, w + 0.04, 0.13, 0.10, PLANK, 0.014)
            for i in range(7):
                ball(
                    -w / 2 + 0.02 + i * w / 6.6,
                    0.10 + 0.03 * (i % 2),
                    0.02 + 0.02 * (i % 3),
                    0.045,
                    FOLIAGE if i % 2 else flowers,
                    1,
                    8,
                )


def door(x, z=0, w=0.38, h=0.62, paint=PLANK, frame=TIMBER, arched=True, steps=2, step_paint=STONE):
    """A plank door centred at x, with iron bands, a knob and steps."""
    with place(x, 0, z):
        out = arch(w, h, 0.1) if arched else [(w / 2, 0), (w / 2, h), (-w / 2, h), (-w / 2, 0)]
        slab([(a * (w + 0.14) / w, b * (h + 0.08) / h) for a, b in out], 0.08, frame, 0.016, y=-0.02)
        edge = [p for p in out if p[0] >= 0 and p[1] > 0]

        def top(a):  # height of the opening at distance a from its middle
            for (x1, z1), (x0, z0) in zip(edge, edge[1:]):
                if x0 <= abs(a) <= x1:
                    return z1 + (z0 - z1) * (x1 - abs(a)) / max(1e-6, x1 - x0)
            return edge[0][1]

        for i in range(4):
            a0, a1 = -w / 2 + i * w / 4 + 0.004, -w / 2 + (i + 1) * w / 4 - 0.004
            slab([(a0, 0), (a1, 0), (a1, top(a1)), ((a0 + a1) / 2, top((a0 + a1) / 2)), (a0, top(a0))], 0.085, paint, 0.008)
        for b in (0.2, 0.62):
            box(-w / 2 + 0.01, 0.02, h * b, w * 0.8, 0.078, 0.035, IRON, 0.006)
        ball(w * 0.3, 0.11, h * 0.45, 0.028, BRASS, 1, 10)
        for i in range(steps):
            box(
                -w / 2 - 0.07 - 0.03 * i,
                -0.02,
                -0.0 - 0.07 * (i + 1),
                w + 0.14 + 0.06 * i,
                0.16 + 0.12 * i,
                0.07,
                step_paint,
                0.016,
            )


def chimney(x, y, z, h=0.7, w=0.26, paint=STONE, pot=CLAY):
    stones(x, y, z, w, w, h, paint, 0.13, 0.16)
    box(x - 0.04, y - 0.04, z + h, w + 0.08, w + 0.08, 0.07, paint, 0.016)
    lathe(
        x + w / 2,
        y + w / 2,
        z + h + 0.07,
        [(0.075, 0), (0.06, 0.12), (0.08, 0.14), (0.08, 0.17), (0.05, 0.17), (0.04, 0.08)],
        pot,
        14,
    )
    effect('smoke', x + w / 2, y + w / 2, z + h + 0.24)
