"""Where things stand, and the basic shapes that everything is carved from."""
import contextlib
import copy
import itertools
import math
import random

from mathutils import Matrix, Vector as V

_matrix = [Matrix.Identity(4)]
_warps = []


class Heap(dict):
    """(paint, bevel, segments, soft) -> vertices, faces, grain coordinates. Whoever asks gets what `add` filled last."""

    def __getitem__(self, key):
        return super().__getitem__((_in_motion(key[0]), *key[1:]))


heap = Heap()
yards = []  # those that wait for what will stand on them
bystanders = []  # where little people stand, and how tall they are
effects = []  # what the game lets rise and shine while the building works, and where: (name, place)
# How far a building's round has come, how many frames that has, whether what we make moves, and whether it must not.
work = dict(moment=0, frames=0, moves=None, rests=False)


def clear_stage(moment=0):
    """Forget all parts and placements, also those that a failed recipe left behind."""
    heap.clear()
    yards.clear()
    bystanders.clear()
    effects.clear()
    work.update(moment=moment, frames=0, moves=None, rests=False)
    del _matrix[1:], _warps[:]


@contextlib.contextmanager
def place(x=0, y=0, z=0, turn=0, lean=0, tip=0, scale=1, swap=False):
    """Everything made inside stands at (x, y, z), turned about z, leaned to the right, tipped towards you.
    scale may be a number or (sx, sy, sz). swap exchanges x and y (a mirror: a roof along x becomes one along y)."""
    s = scale if isinstance(scale, (tuple, list)) else (scale,) * 3
    m = (
        Matrix.Translation((x, y, z))
        @ Matrix.Rotation(math.radians(turn), 4, 'Z')
        @ Matrix.Rotation(math.radians(lean), 4, 'Y')
        @ Matrix.Rotation(math.radians(-tip), 4, 'X')
        @ Matrix.Diagonal((*s, 1))
    )
    if swap:
        m = m @ Matrix(((0, 1, 0, 0), (1, 0, 0, 0), (0, 0, 1, 0), (0, 0, 0, 1)))
    _matrix.append(_matrix[-1] @ m)
    yield
    _matrix.pop()


@contextlib.contextmanager
def moving(frames=16, shade=False, **pose):
    """Everything made inside moves while the building works. pose: where `place` puts it at this `moment`. A round has eight frames
    a second, and ends as it began. shade: it stays so near its place that its shadow may lie still."""
    outer = work['moves']
    if not work['rests']:
        moves = outer if outer == 'new' else 'in its shade' if shade else 'far'
        work.update(moves=moves, frames=max(frames, work['frames']))
    with place(**pose):
        yield
    work['moves'] = outer


@contextlib.contextmanager
def appearing(frames=16):
    """Everything made inside is there only while the building works. Gives how far the round has come, from 0 to 1."""
    outer, dice = work['moves'], random.getstate()
    work.update(moves='new', frames=max(frames, work['frames']))
    yield work['moment']
    work['moves'] = outer
    random.setstate(dice)  # so that everything else looks as it does without it


@contextlib.contextmanager
def resting(really=True):
    """What is made inside stands still, though it could move: it saves pictures. What is `appearing` goes on."""
    outer = work['rests']
    work['rests'] = really or outer
    yield
    work['rests'] = outer


def turning(frames=16, **by):
    """As `moving`, so far in a round: lean=90 turns the four sails of a mill."""
    return moving(frames, **{way: far * moment() for way, far in by.items()})


def swinging(frames=24, start=0, **by):
    """As `moving`, to and fro: so far to either side of where it is made. start: where in the round it begins, from 0 to 1.
    scale=0.3 lets it grow and shrink by that share."""
    now = math.sin(math.tau * (moment() + start)) - math.sin(math.tau * start)
    return moving(frames, True, **{way: far * now + (way == 'scale') for way, far in by.items()})


def moment():
    """How far the round of what moves has come, from 0 to 1."""
    return 0 if work['rests'] else work['moment']


def effect(name, x=0, y=0, z=0):
    """The game shows the picture of that name in city/effects there while the building works."""
    effects.append((name, _stand((x, y, z))))


def _stand(p):
    """Where a point stands on the stage."""
    q = _matrix[-1] @ V(p)
    for bend in reversed(_warps):
        q = bend(q)
    return q


def position():
    """Where things made now would stand, for `back_at`."""
    return _matrix[-1]


@contextlib.contextmanager
def back_at(matrix):
    """Everything made inside stands where `position` was taken, whatever the placing around it."""
    _matrix.append(matrix)
    yield
    _matrix.pop()


@contextlib.contextmanager
def warped(bend):
    """Bend everything made inside: bend(Vector) -> Vector, in stage coordinates. For crooked, hand-cut charm."""
    _warps.append(bend)
    yield
    _warps.pop()


def crooked(cx, cy, swell=0.05, lean=0):
    """A bend for warped(): walls widen as they rise, the top leans a little."""
    return lambda p: V((cx + (p.x - cx) * (1 + swell * p.z) + lean * p.z**2, cy + (p.y - cy) * (1 + swell * p.z), p.z))


def _in_motion(paint):
    """What moves has a paint of its own."""
    if work['moves']:
        paint = copy.copy(paint)
        paint.moves = work['moves']
    return paint


def add(verts, faces, paint, bevel=0, segments=2, grain=None, soft=False):
    """The one door through which all geometry goes. soft: shade folds up to 70 degrees as one round surface."""
    paint = _in_motion(paint)
    vs, fs, gs = heap.setdefault((paint, bevel, segments, soft), ([], [], []))
    base = len(vs)
    shift = V((random.random() * 9, random.random() * 9, random.random() * 9))
    for i, p in enumerate(verts):
        q = _stand(p) + shift * 0.00005  # faces of two parts in the very same plane would render black
        vs.append((q.x, -q.y, q.z))  # Blender is right-handed, the grid is not
        gs.append(V(grain[i] if grain else p) + shift)
    fs.extend([base + i for i in f] for f in faces)


def box(x, y, z, w, d, h, paint, bevel=0.02, taper=0):
    """A rounded block; taper shrinks its top on every side."""
    v = [
        (x + (i * w + (1 - 2 * i) * taper * k), y + (j * d + (1 - 2 * j) * taper * k), z + k * h)
        for k in (0, 1)
        for j in (0, 1)
        for i in (0, 1)
    ]
    order = sorted(range(3), key=lambda a: -(w, d, h)[a])
    add(
        v,
        [(0, 2, 3, 1), (4, 5, 7, 6), (0, 1, 5, 4), (2, 6, 7, 3), (0, 4, 6, 2), (1, 3, 7, 5)],
        paint,
        bevel,
        grain=[[p[a] for a in order] for p in v],
    )


def beam(a, b, thick, paint, depth=None, bevel=0.012):
    """A squared beam from point a to point b."""
    a, b = V(a), V(b)
    along = (b - a).normalized()
    side = along.cross(V((0, 1, 0)) if abs(along.y) < 0.9 else V((1, 0, 0))).normalized() * thick / 2
    out = along.cross(side).normalized() * (depth or thick) / 2
    v = [p + side * i + out * j for p in (a, b) for i, j in ((-1, -1), (1, -1), (1, 1), (-1, 1))]
    length = (b - a).length
    g = [(k * length, i * thick, j * thick) for k in (0, 1) for i, j in ((0, 0), (1, 0), (1, 1), (0, 1))]
    add(v, [(0, 1, 2, 3), (4, 5, 6, 7), (0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)], paint, bevel, grain=g)


def slab(outline, thick, paint, bevel=0.012, y=0):
    """An outline [(x, z), ...] cut from a board of the given thickness, its back at y, facing you."""
    n = len(outline)
    v = [(x, y, z) for x, z in outline] + [(x, y + thick, z) for x, z in outline]
    add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], paint, bevel)


def plate(outline, z, thick, paint, bevel=0.012):
    """An outline [(x, y), ...] lying flat at height z."""
    n = len(outline)
    v = [(a, b, z) for a, b in outline] + [(a, b, z + thick) for a, b in outline]
    add(v, [tuple(range(n)), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i) for i in range(n)], paint, bevel)


def lathe(x, y, z, profile, paint, seg=28, bevel=0, smooth=0, caps=True, faceted=False):
    """A turned piece: profile [(radius, height), ...] from the bottom up; smooth = steps of a soft line through it."""
    if smooth:
        profile = [(max(0, p.x), p.y) for p in curve(profile, smooth)]
    v, f, rings = [], [], []
    for r, h in profile:
        if r < 1e-5:
            rings.append([len(v)])
            v.append((x, y, z + h))
        else:
            rings.append(list(range(len(v), len(v) + seg)))
            v += [(x + r * math.cos(a * math.tau / seg), y + r * math.sin(a * math.tau / seg), z + h) for a in range(seg)]
    for lo, hi in zip(rings, rings[1:]):
        for i in range(seg):
            j = (i + 1) % seg
            if len(lo) > 1 and len(hi) > 1:
                f.append((lo[i], lo[j], hi[j], hi[i]))
            elif len(hi) > 1:
                f.append((lo[0], hi[j], hi[i]))
            elif len(lo) > 1:
                f.append((lo[i], lo[j], hi[0]))
    f += [tuple(r) for r in (rings[0], rings[-1]) if caps and len(r) > 1]
    if faceted:
        v, f = [v[i] for face in f for i in face], _renumbered(f)
    add(v, f, paint, bevel, soft=bool(smooth))


def _renumbered(faces):
    """Faces that share no corners: each is shaded flat and tinted on its own."""
    numbers = itertools.count()
    return [[next(numbers) for _ in face] for face in faces]


def ball(x, y, z, r, paint, squash=1, seg=22):
    n = 12
    lathe(
        x,
        y,
        z,
        [(r * math.sin(math.pi * i / n) if 0 < i < n else 0, -r * squash * math.cos(math.pi * i / n)) for i in range(n + 1)],
        paint,
        seg,
    )


def curve(points, steps=6):
    """A smooth line through the points (each any number of values)."""
    p, out = [V(q) for q in points], []
    p = [p[0] * 2 - p[1]] + p + [p[-1] * 2 - p[-2]]
    for i in range(1, len(p) - 2):
        for k in range(steps):
            t = k / steps
            out.append(
                0.5
                * (
                    2 * p[i]
                    + (p[i + 1] - p[i - 1]) * t
                    + (2 * p[i - 1] - 5 * p[i] + 4 * p[i + 1] - p[i + 2]) * t * t
                    + (3 * p[i] - p[i - 1] - 3 * p[i + 1] + p[i + 2]) * t**3
                )
            )
    return out + [p[-2]]


def tube(points, paint, seg=10, steps=5, radius=None):
    """A branch, root, rope or handle through points [(x, y, z, radius), ...] (or [(x, y, z)] with one radius)."""
    line = curve([(*p, radius) if radius else p for p in points], steps)
    v, f, g, side, run = [], [], [], V((0.3, 1, 0.2)), 0
    for i, p in enumerate(line):
        here, along = V(p[:3]), V((line[min(i + 1, len(line) - 1)] - line[max(i - 1, 0)])[:3]).normalized()
        side = (side - along * side.dot(along)).normalized()
        up = along.cross(side)
        run += (here - V(line[max(0, i - 1)][:3])).length
        for a in range(seg):
            c, s = math.cos(a * math.tau / seg), math.sin(a * math.tau / seg)
            v.append(here + (side * c + up * s) * max(p[3], 0.001))
            g.append((run, c * 0.1, s * 0.1))
        if i:
            k = len(v) - 2 * seg
            f += [(k + a, k + (a + 1) % seg, k + seg + (a + 1) % seg, k + seg + a) for a in range(seg)]
    add(v, f + [tuple(range(seg)), tuple(range(len(v) - seg, len(v)))], paint, grain=g, soft=True)


def sheet(surface, paint, across=8, along=10, thick=0.02):
    """A bent board or cloth: surface(u, v) -> point for u, v in 0..1, with a thickness."""
    grid = [[V(surface(i / across, j / along)) for i in range(across + 1)] for j in range(along + 1)]
    top, under = [], []
    for j in range(along + 1):
        k = min(max(j, 1), along - 1) if along > 2 else j  # pinched ends borrow their neighbour's normal
        for i in range(across + 1):
            du = grid[k][min(i + 1, across)] - grid[k][max(i - 1, 0)]
            dv = grid[min(k + 1, along)][i] - grid[max(k - 1, 0)][i]
            n = du.cross(dv)
            n = n.normalized() if n.length > 1e-9 else V((0, 0, 1))
            top.append(grid[j][i] + n * thick / 2)
            under.append(grid[j][i] - n * thick / 2)
    w, size = across + 1, (across + 1) * (along + 1)
    f = [(j * w + i, j * w + i + 1, (j + 1) * w + i + 1, (j + 1) * w + i) for j in range(along) for i in range(across)]
    f += [tuple(size + i for i in q) for q in f]
    rim = (
        [i for i in range(w)]
        + [j * w + across for j in range(1, along + 1)]
        + [along * w + i for i in range(across - 1, -1, -1)]
        + [j * w for j in range(along - 1, 0, -1)]
    )
    f += [(a, b, size + b, size + a) for a, b in zip(rim, rim[1:] + rim[:1])]
    add(top + under, f, paint, soft=True)


def leaf(path, width, paint, side=None, droop=0.35, thick=0.02, rib=None, blunt=0.45, steps=4, out=(0, 0, 1)):
    """A carved leaf along path (stem to tip). width: a number, or a function of 0..1 for an own outline.
    side: the direction across it. droop: how far its edges bend away from out. rib: a paint for the midrib."""
    line = curve([V(p) for p in path], steps)
    last = len(line) - 1
    peak = (blunt / (blunt + 0.62)) ** blunt * (0.62 / (blunt + 0.62)) ** 0.62
    wide = width if callable(width) else lambda v: width * max(v, 0) ** blunt * max(1 - v, 0) ** 0.62 / peak

    def surface(u, v):
        i = min(int(v * last + 0.5), last)
        along = (line[min(i + 1, last)] - line[max(i - 1, 0)]).normalized()
        across = V(side).normalized() if side else along.cross(V((0, 0, 1))).normalized()
        n = across.cross(along)
        n = -n if n.dot(V(out)) < 0 else n
        half, s = wide(v) / 2 + thick * 0.25, u * 2 - 1
        return line[i] + across * s * half - n * droop * half * s * s

    sheet(surface, paint, 8, last, thick)
    if rib:
        lift = [p + V(out) * thick * 0.6 for p in line]
        tube([(*p, thick * (0.9 - 0.5 * i / last)) for i, p in enumerate(lift)], rib, seg=6, steps=1)


def pointed(v, start=0.55, power=1.7):
    """An outline that runs straight and closes to a point."""
    return 1 if v < start else max(0, 1 - ((v - start) / (1 - start)) ** power)
