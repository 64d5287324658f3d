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
        half = [(0, -.12), (.26, .04), (.46, .26), (.5, .5), (.4, 1)]
    elif shape == 'square':
        half = [(.46, 0), (.48, 1)]
    else:
        half = [(.17, -.02), (.36, .08), (.47, .25), (.48, 1)]
    pts = [(x * w, s * length) for x, s in half] + [(-x * w, s * length) for x, s in reversed(half) if x]
    n = len(pts)
    lift = lambda s: thick * (1.15 - .9 * s / length)       # the lower end rides on the row below
    v = [at + across * x + up * s + out * lift(s) for x, s in pts] + [at + across * x + up * s + out * (lift(s) + thick) for x, s in pts]
    add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], paint, bevel, 1)


def tiled(left, right, paint, tile=.17, shape='round', thick=.028, bevel=.009):
    """Cover a slope with single tiles. left(t), right(t): its edges from the eave (t=0) to the ridge (t=1)."""
    left_, right_ = (lambda t: V(left(t))), (lambda t: V(right(t)))
    mid = lambda t: (left_(t) + right_(t)) / 2
    length = sum((mid((i + 1) / 12) - mid(i / 12)).length for i in range(12))
    rows = max(2, round(length / (tile * .92)))
    sheet(lambda u, v: left_(v).lerp(right_(v), u), paint, 1, 10, .03)
    for r in range(rows):
        t = r / rows
        a, b = left_(t), right_(t)
        t2 = min(1, t + 1 / rows)
        up = (mid(t2) - mid(t)).normalized()
        across = (b - a).normalized()
        n = max(1, round((b - a).length / tile))
        w = (b - a).length / n
        shift = .5 if r % 2 and n > 1 else 0
        for i in range(n + (1 if shift else 0)):
            x0, x1 = max(0, i - shift), min(n, i + 1 - shift)
            _tile(a + across * w * (x0 + x1) / 2 - up * random.uniform(0, .012), across, up, paint,
                  w * (x1 - x0) * .98, length / rows * (1.25 if t2 < 1 else 1), thick, shape, bevel)


def _eaves(half, over, h, flare):
    """The roof's section: t -> (distance from the ridge, height), swung outwards at the eave."""
    a, c = V((half + over, -.05)), V((0, h))
    b = (a + c) / 2 - V((.55, .45)).normalized() * flare * h
    return lambda t: a * (1 - t) ** 2 + b * 2 * t * (1 - t) + c * t * t


def gable_roof(x, y, z, w, d, h, paint=CLAY, along='x', over=.16, flare=.16, trim=TIMBER, wall=PLASTER, tile=.17, shape='round', ridge=None):
    """A roof over the walls x..x+w, y..y+d with its top edge at z; the ridge runs along x or y. It closes the gable too."""
    with place(x, y, z, swap=along == 'y'):
        if along == 'y':
            w, d = d, w
        cut, mid = _eaves(d / 2, over, h, flare), d / 2
        front = lambda t: (mid + cut(t).x, cut(t).y)
        tiled(lambda t: (-over, *front(t)), lambda t: (w + over, *front(t)), paint, tile, shape)
        sheet(lambda u, v: (-over + u * (w + 2 * over), mid - cut(v).x, cut(v).y), paint, 1, 8, .05)
        # gable wall, verge boards, ridge
        line = [cut(i / 10) for i in range(11)]
        half = [(p.x, p.y - .03) for p in line if p.x < d / 2 - .01]
        shape_ = [(mid + .5 * d, -.02)] + [(mid + a, b) for a, b in half] + [(mid - a, b) for a, b in reversed(half[:-1])] + [(mid - .5 * d, -.02)]
        for gx in (0, w - .04):
            v = [(gx, a, b) for a, b in shape_] + [(gx + .04, a, b) for a, b in shape_]
            n = len(shape_)
            add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], wall)
        for s in (1, -1):
            sheet(lambda u, v: (w + over, mid + s * cut(v).x, cut(v).y - .085 + u * .12), trim, 2, 14, .06)
        cap, n = ridge or paint, max(3, round((w + 2 * over) / .2))
        step = (w + 2 * over) / n
        for i in range(n):
            a = -over + i * step
            tube([(a - .01, mid, h + .005, .062), (a + step * .96, mid, h + .005, .052)], cap, 10, 1)
        ball(w + over + .02, mid, h + .03, .075, BRASS, 1)


def hip_roof(x, y, z, w, d, h, paint=CLAY, over=.14, flare=.14, tile=.17, shape='round', ridge=None, finial=BRASS):
    """A roof that slopes on all four sides: a pyramid over a square, with a short ridge over a rectangle."""
    cx, cy, half = x + w / 2, y + d / 2, min(w, d) / 2
    rx, ry = max(0, w / 2 - half), max(0, d / 2 - half)
    cut = _eaves(half, over, h, flare)
    corner = lambda sx, sy: lambda t: (cx + sx * (rx + cut(t).x), cy + sy * (ry + cut(t).x), z + cut(t).y)
    tiled(corner(-1, 1), corner(1, 1), paint, tile, shape)
    tiled(corner(1, 1), corner(1, -1), paint, tile, shape)
    for a, b in (((1, -1), (-1, -1)), ((-1, -1), (-1, 1))):
        p, q = corner(*a), corner(*b)
        sheet(lambda u, v: V(p(v)).lerp(V(q(v)), u), paint, 1, 8, .05)
    for s in ((-1, 1), (1, 1), (1, -1)):
        pts = [corner(*s)(i / 9) for i in range(10)]
        for a, b in zip(pts, pts[1:]):
            a, b = V(a), V(b)
            tube([(*(a + V((0, 0, .035))), .05), (*(b + V((0, 0, .03))), .042)], ridge or paint, 8, 1)
    if rx or ry:
        tube([(cx - rx, cy - ry, z + h + .02, .055), (cx + rx, cy + ry, z + h + .02, .055)], ridge or paint, 8, 1)
    for s in ((-1, 1) if rx or ry else (0,)):
        knob(cx + s * rx, cy + s * ry, z + h, finial)


def cone_roof(x, y, z, r, h, paint=SLATE, flare=.16, tile=.17, shape='round', finial=BRASS):
    """A pointed round roof of single tiles."""
    cut = _eaves(r, 0, h, flare)
    lathe(x, y, z, [(cut(i / 12).x if i < 12 else 0, cut(i / 12).y) for i in range(13)], paint, 32)
    length = math.hypot(r, h)
    rows = round(length / (tile * .9))
    for k in range(rows):
        t, t2 = k / rows, (k + 1) / rows
        radius, n = cut(t).x, max(5, round(math.tau * cut(t).x / tile))
        for i in range(n):
            a = (i + .5 * (k % 2)) * math.tau / n
            out = V((math.cos(a), math.sin(a), 0))
            if out.x + out.y < -.5:
                continue                                        # never seen
            at = V((x, y, z)) + out * radius + V((0, 0, cut(t).y))
            up = (out * (cut(t2).x - cut(t).x) + V((0, 0, cut(t2).y - cut(t).y)))
            _tile(at, V((-out.y, out.x, 0)), up.normalized(), paint, math.tau * radius / n * 1.02, up.length * 1.25, .026, shape, .008)
    lathe(x, y, z, [(cut(.84).x + .045, cut(.84).y - .02), (cut(.94).x + .04, cut(.94).y), (.03, h + .02), (0, h + .02)], paint, 20)
    knob(x, y, z + h - .04, finial)


def knob(x, y, z, paint=BRASS, s=1):
    """A turned knob with a point."""
    lathe(x, y, z, [(.05 * s, 0), (.03 * s, .05 * s), (.075 * s, .12 * s), (.05 * s, .18 * s), (.015 * s, .24 * s), (0, .38 * s)], paint, 16)


def leaf_dome(x, y, z, r, h, paint=TEAL, petals=10, layers=2, rib=GOLDLEAF, curl=.16, finial=GOLDLEAF):
    """A round roof of great leaves; every second one lies over its neighbours, all tips turn up."""
    lathe(x, y, z, [(r * .90, .02), (r * .80, h * .30), (r * .45, h * .68), (0, h * .9)], paint, 28, smooth=3)
    for k in range(layers):
        f = 1 - .42 * k
        for i in range(petals):
            a = (i + .5 * k) * math.tau / petals + math.pi / 4
            o, over = V((math.cos(a), math.sin(a), 0)), .035 * (i % 2) + .07 * k
            if o.x + o.y < -1.1:
                continue
            spot = lambda q, hh: V((x, y, z)) + o * (q + over) + V((0, 0, hh + over * .7))
            path = [spot(.01, h), spot(r * .36 * f, h * (1 - .13 * f)), spot(r * .78 * f, h * (1 - .50 * f)),
                    spot(r * 1.02 * f, h * (1 - .90 * f)), spot(r * (1.02 * f + curl), h * (1 - 1.0 * f) + .02)]
            if k:
                path = path[:3] + [spot(r * (f + .10), h * (1 - .74 * f) - .05)]
            radii = [math.hypot(p.x - x, p.y - y) for p in curve(path, 5)]
            wide = lambda v: math.tau * min(radii[int(v * (len(radii) - 1) + .5)], r * f) / petals * (1.30 if i % 2 == 0 else 1.12) * pointed(v, .60)
            leaf(path, wide, paint, side=(-o.y, o.x, 0), droop=math.pi / petals * .62, rib=rib, thick=.024, steps=5)
    lathe(x, y, z + h + .02, [(.075, 0), (.05, .06), (.09, .15), (.06, .25), (0, .46)], finial, 16, smooth=3)


def leaf_roof(x, y, z, w, d, h, paint=TEAL, along='x', over=.22, leaves=5, rib=GOLDLEAF, wall=ELFSTONE):
    """A long roof: a ridge bough with great leaves hanging to both sides, and a curled prow at the end."""
    with place(x, y, z, swap=along == 'y'):
        if along == 'y':
            w, d = d, w
        mid, cut = d / 2, _eaves(d / 2, over, h, .10)
        for s in (1, -1):
            sheet(lambda u, v: (-.05 + u * (w + .1), mid + s * cut(.12 + .88 * v).x, cut(.12 + .88 * v).y - .03), paint, 1, 8, .04)
        line = [cut(i / 8) for i in range(9)]
        outline = [(mid + p.x, p.y - .04) for p in line if p.x < d / 2] + [(mid - p.x, p.y - .04) for p in reversed(line[:-1]) if p.x < d / 2]
        v = [(w - .05, a, max(b, -.02)) for a, b in outline] + [(w, a, max(b, -.02)) for a, b in outline]
        n = len(outline)
        add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], wall)
        step = (w + over * 1.2) / leaves
        for k in (0, 1):                                        # a lower row, and one over its gaps
            for i in range(leaves + 1 - k):
                cx = -over * .5 + (i + .5 * k) * step
                for s in (1, -1):
                    spot = lambda t: (cx + (1 - t) * .05, mid + s * cut(t).x, cut(t).y + .02 + .045 * k)
                    tip = (cx + .08, mid + s * (cut(0).x + .13 - .02 * k), cut(0).y + .03 + .05 * k)
                    leaf([spot(1), spot(.72), spot(.40), spot(.12), tip], lambda v: step * (1.18 - .12 * k) * pointed(v, .52, 1.5), paint, side=(1, 0, 0), droop=.16, rib=rib, thick=.026, steps=5)
        tube([(-over * .8, mid, h + .02, .05), (w * .5, mid, h + .05, .075), (w + over * .6, mid, h + .10, .06),
              (w + over * 1.5, mid, h + .26, .035), (w + over * 1.1, mid, h + .38, .012)], rib, 10)
