"""Roofs of tiles and of leaves."""
import math
import random

from .paints import *
from .shapes import *


def _tile(at, across, up, paint, w, length, thick, shape, bevel):
    """One tile: its lower end lies at `at`, it runs up the slope."""
    out = across.cross(up).normalized()
    out = -out if out.z < 0 else out
    if shape == 'leaf':
        half = [(0, -0.12), (0.26, 0.04), (0.46, 0.26), (0.5, 0.5), (0.4, 1)]
    elif shape == 'square':
        half = [(0.46, 0), (0.48, 1)]
    else:
        half = [(0.17, -0.02), (0.36, 0.08), (0.47, 0.25), (0.48, 1)]
    pts = [(x * w, s * length) for x, s in half] + [(-x * w, s * length) for x, s in reversed(half) if x]
    n = len(pts)
    lift = lambda s: thick * (1.15 - 0.9 * s / length)  # the lower end rides on the row below
    v = [at + across * x + up * s + out * lift(s) for x, s in pts] + [
        at + across * x + up * s + out * (lift(s) + thick) for x, s in pts
    ]
    add(
        v,
        [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)],
        paint,
        bevel,
        1,
    )


def tiled(left, right, paint, tile=0.17, shape='round', thick=0.028, bevel=0.009):
    """Cover a slope with single tiles. left(t), right(t): its edges from the eave (t=0) to the ridge (t=1)."""
    left_, right_ = (lambda t: V(left(t))), (lambda t: V(right(t)))
    mid = lambda t: (left_(t) + right_(t)) / 2
    length = sum((mid((i + 1) / 12) - mid(i / 12)).length for i in range(12))
    rows = max(2, round(length / (tile * 0.92)))
    sheet(lambda u, v: left_(v).lerp(right_(v), u), paint, 1, 10, 0.03)
    for r in range(rows):
        t = r / rows
        a, b = left_(t), right_(t)
        t2 = min(1, t + 1 / rows)
        up = (mid(t2) - mid(t)).normalized()
        across = (b - a).normalized()
        n = max(1, round((b - a).length / tile))
        w = (b - a).length / n
        shift = 0.5 if r % 2 and n > 1 else 0
        for i in range(n + (1 if shift else 0)):
            x0, x1 = max(0, i - shift), min(n, i + 1 - shift)
            _tile(
                a + across * w * (x0 + x1) / 2 - up * random.uniform(0, 0.012),
                across,
                up,
                paint,
                w * (x1 - x0) * 0.98,
                length / rows * (1.25 if t2 < 1 else 1),
                thick,
                shape,
                bevel,
            )


def _eaves(half, over, h, flare):
    """The roof's section: t -> (distance from the ridge, height), swung outwards at the eave."""
    a, c = V((half + over, -0.05)), V((0, h))
    b = (a + c) / 2 - V((0.55, 0.45)).normalized() * flare * h
    return lambda t: a * (1 - t) ** 2 + b * 2 * t * (1 - t) + c * t * t


def gable_roof(
    x,
    y,
    z,
    w,
    d,
    h,
    paint=CLAY,
    along='x',
    over=0.16,
    flare=0.16,
    trim=TIMBER,
    wall=PLASTER,
    tile=0.17,
    shape='round',
    ridge=None,
):
    """A roof over the walls x..x+w, y..y+d with its top edge at z; the ridge runs along x or y. It closes the gable too."""
    with place(x, y, z, swap=along == 'y'):
        if along == 'y':
            w, d = d, w
        cut, mid = _eaves(d / 2, over, h, flare), d / 2
        front = lambda t: (mid + cut(t).x, cut(t).y)
        tiled(lambda t: (-over, *front(t)), lambda t: (w + over, *front(t)), paint, tile, shape)
        sheet(lambda u, v: (-over + u * (w + 2 * over), mid - cut(v).x, cut(v).y), paint, 1, 8, 0.05)
        # gable wall, verge boards, ridge
        line = [cut(i / 10) for i in range(11)]
        half = [(p.x, p.y - 0.03) for p in line if p.x < d / 2 - 0.01]
        shape_ = (
            [(mid + 0.5 * d, -0.02)]
            + [(mid + a, b) for a, b in half]
            + [(mid - a, b) for a, b in reversed(half[:-1])]
            + [(mid - 0.5 * d, -0.02)]
        )
        for gx in (0, w - 0.04):
            v = [(gx, a, b) for a, b in shape_] + [(gx + 0.04, a, b) for a, b in shape_]
            n = len(shape_)
            add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], wall)
        for s in (1, -1):
            sheet(lambda u, v: (w + over, mid + s * cut(v).x, cut(v).y - 0.085 + u * 0.12), trim, 2, 14, 0.06)
        cap, n = ridge or paint, max(3, round((w + 2 * over) / 0.2))
        step = (w + 2 * over) / n
        for i in range(n):
            a = -over + i * step
            tube([(a - 0.01, mid, h + 0.005, 0.062), (a + step * 0.96, mid, h + 0.005, 0.052)], cap, 10, 1)
        ball(w + over + 0.02, mid, h + 0.03, 0.075, BRASS, 1)


def hip_roof(x, y, z, w, d, h, paint=CLAY, over=0.14, flare=0.14, tile=0.17, shape='round', ridge=None, finial=BRASS):
    """A roof that slopes on all four sides: a pyramid over a square, with a short ridge over a rectangle."""
    cx, cy, half = x + w / 2, y + d / 2, min(w, d) / 2
    rx, ry = max(0, w / 2 - half), max(0, d / 2 - half)
    cut = _eaves(half, over, h, flare)
    corner = lambda sx, sy: lambda t: (cx + sx * (rx + cut(t).x), cy + sy * (ry + cut(t).x), z + cut(t).y)
    tiled(corner(-1, 1), corner(1, 1), paint, tile, shape)
    tiled(corner(1, 1), corner(1, -1), paint, tile, shape)
    for a, b in (((1, -1), (-1, -1)), ((-1, -1), (-1, 1))):
        p, q = corner(*a), corner(*b)
        sheet(lambda u, v: V(p(v)).lerp(V(q(v)), u), paint, 1, 8, 0.05)
    for s in ((-1, 1), (1, 1), (1, -1)):
        pts = [corner(*s)(i / 9) for i in range(10)]
        for a, b in zip(pts, pts[1:]):
            a, b = V(a), V(b)
            tube([(*(a + V((0, 0, 0.035))), 0.05), (*(b + V((0, 0, 0.03))), 0.042)], ridge or paint, 8, 1)
    if rx or ry:
        tube([(cx - rx, cy - ry, z + h + 0.02, 0.055), (cx + rx, cy + ry, z + h + 0.02, 0.055)], ridge or paint, 8, 1)
    for s in (-1, 1) if rx or ry else (0,):
        knob(cx + s * rx, cy + s * ry, z + h, finial)


def cone_roof(x, y, z, r, h, paint=SLATE, flare=0.16, tile=0.17, shape='round', finial=BRASS):
    """A pointed round roof of single tiles."""
    cut = _eaves(r, 0, h, flare)
    lathe(x, y, z, [(cut(i / 12).x if i < 12 else 0, cut(i / 12).y) for i in range(13)], paint, 32)
    length = math.hypot(r, h)
    rows = round(length / (tile * 0.9))
    for k in range(rows):
        t, t2 = k / rows, (k + 1) / rows
        radius, n = cut(t).x, max(5, round(math.tau * cut(t).x / tile))
        for i in range(n):
            a = (i + 0.5 * (k % 2)) * math.tau / n
            out = V((math.cos(a), math.sin(a), 0))
            if out.x + out.y < -0.5:
                continue  # never seen
            at = V((x, y, z)) + out * radius + V((0, 0, cut(t).y))
            up = out * (cut(t2).x - cut(t).x) + V((0, 0, cut(t2).y - cut(t).y))
            _tile(
                at,
                V((-out.y, out.x, 0)),
                up.normalized(),
                paint,
                math.tau * radius / n * 1.02,
                up.length * 1.25,
                0.026,
                shape,
                0.008,
            )
    lathe(
        x,
        y,
        z,
        [(cut(0.84).x + 0.045, cut(0.84).y - 0.02), (cut(0.94).x + 0.04, cut(0.94).y), (0.03, h + 0.02), (0, h + 0.02)],
        paint,
        20,
    )
    knob(x, y, z + h - 0.04, finial)


def knob(x, y, z, paint=BRASS, s=1):
    """A turned knob with a point."""
    lathe(
        x,
        y,
        z,
        [(0.05 * s, 0), (0.03 * s, 0.05 * s), (0.075 * s, 0.12 * s), (0.05 * s, 0.18 * s), (0.015 * s, 0.24 * s), (0, 0.38 * s)],
        paint,
        16,
    )


def leaf_dome(x, y, z, r, h, paint=TEAL, petals=10, layers=2, rib=GOLDLEAF, curl=0.16, finial=GOLDLEAF):
    """A round roof of great leaves; every second one lies over its neighbours, all tips turn up."""
    lathe(x, y, z, [(r * 0.90, 0.02), (r * 0.80, h * 0.30), (r * 0.45, h * 0.68), (0, h * 0.9)], paint, 28, smooth=3)
    for k in range(layers):
        f = 1 - 0.42 * k
        for i in range(petals):
            a = (i + 0.5 * k) * math.tau / petals + math.pi / 4
            o, over = V((math.cos(a), math.sin(a), 0)), 0.035 * (i % 2) + 0.07 * k
            if o.x + o.y < -1.1:
                continue
            spot = lambda q, hh: V((x, y, z)) + o * (q + over) + V((0, 0, hh + over * 0.7))
            path = [
                spot(0.01, h),
                spot(r * 0.36 * f, h * (1 - 0.13 * f)),
                spot(r * 0.78 * f, h * (1 - 0.50 * f)),
                spot(r * 1.02 * f, h * (1 - 0.90 * f)),
                spot(r * (1.02 * f + curl), h * (1 - 1.0 * f) + 0.02),
            ]
            if k:
                path = path[:3] + [spot(r * (f + 0.10), h * (1 - 0.74 * f) - 0.05)]
            radii = [math.hypot(p.x - x, p.y - y) for p in curve(path, 5)]
            wide = (
                lambda v: math.tau
                * min(radii[int(v * (len(radii) - 1) + 0.5)], r * f)
                / petals
                * (1.30 if i % 2 == 0 else 1.12)
                * pointed(v, 0.60)
            )
            leaf(path, wide, paint, side=(-o.y, o.x, 0), droop=math.pi / petals * 0.62, rib=rib, thick=0.024, steps=5)
    lathe(x, y, z + h + 0.02, [(0.075, 0), (0.05, 0.06), (0.09, 0.15), (0.06, 0.25), (0, 0.46)], finial, 16, smooth=3)


def leaf_roof(x, y, z, w, d, h, paint=TEAL, along='x', over=0.16, leaves=None, rib=GOLDLEAF, wall=ELFSTONE):
    """A long roof like an upturned boat: rows of great leaves hang from a ridge bough that curls up at both ends."""
    with place(x, y, z, swap=along == 'y'):
        if along == 'y':
            w, d = d, w
        mid = d / 2

        def spot(at, t, side, lift=0):
            """t runs from the ridge (0) to the eave (1)."""
            sweep = 0.22 * h * (2 * at / w - 1) ** 2 * (1 - t)
            return (
                at,
                mid + side * ((mid + 0.05) * (1.35 * t - 0.35 * t * t) + lift * 0.8),
                h * (1 - 0.62 * t - 0.38 * t * t) + sweep + lift * 0.6,
            )

        for side in (1, -1):
            sheet(lambda u, v: spot(-0.04 + u * (w + 0.1), v, side), paint, 8, 8, 0.04)
        gable = [spot(w, i / 8, 1, -0.03) for i in range(8, 0, -1)] + [spot(w, i / 8, -1, -0.03) for i in range(9)]
        with place(w, 0, 0, turn=90):
            slab([(b, c) for _, b, c in gable], 0.05, wall, 0)
        count = leaves or max(3, round(w / 0.34))
        step, rows = (w + over * 0.4) / count, max(2, round(math.hypot(h, mid) / 0.4))
        for row in range(rows):
            start, end = max(0, (row - 0.55) / rows), (row + 1) / rows
            for i in range(count + 1 - row % 2):
                at = -over * 0.2 + (i + 0.5 * (row % 2)) * step
                for side in (1, -1):
                    path = [
                        spot(at, start + (end - start) * t, side, lift)
                        for t, lift in ((0, 0.02), (0.4, 0.06), (0.78, 0.09), (1.05, 0.16))
                    ]
                    leaf(
                        path,
                        lambda v: step * 1.04 * pointed(v, 0.5, 1.9),
                        paint,
                        (1, 0, 0),
                        0.22,
                        0.02,
                        rib,
                        steps=3,
                        out=(0, side, 1),
                    )
        top = h * 1.22
        prow = (
            (0, top + 0.03, 0.055),
            (over * 1.1, top + 0.16, 0.04),
            (over * 1.2, top + 0.30, 0.025),
            (over * 0.5, top + 0.35, 0.01),
        )
        tube(
            [(-a, mid, b, r) for a, b, r in prow[::-1]]
            + [(w * t, mid, spot(w * t, 0, 1)[2] + 0.04, 0.06) for t in (0.25, 0.5, 0.75)]
            + [(w + a, mid, b, r) for a, b, r in prow],
            rib,
            8,
            4,
        )


def leaf_skirt(x, y, z, inner, outer, h, paint=TEAL, rib=GOLDLEAF):
    """A collar of leaves around a round wall, falling from the radius `inner` at z + h to `outer` at z."""
    lathe(x, y, z, [(outer * 0.88, 0.02), (inner * 0.9, h)], paint, 20)
    count = max(8, 2 * round(outer * 9))
    for i in range(count):
        with place(x, y, z + 0.025 * (i % 2), turn=i * 360 / count):
            path = [
                (0, inner + (outer - inner) * t, h * k + 0.02) for t, k in ((-0.1, 1.05), (0.45, 0.62), (0.9, 0.12), (1.3, 0.02))
            ]
            leaf(
                path,
                lambda v: outer * 6.6 / count * (0.7 + 0.5 * v) * pointed(v, 0.5),
                paint,
                (1, 0, 0),
                0.25,
                0.02,
                rib,
                steps=3,
            )
