"""A head of radius 1 around the origin, looking at the camera: sculpted, then painted like a figurine."""
import math
from dataclasses import dataclass

from .clay import *

SIDES = (-1, 1)


@dataclass(frozen=True)
class Face:
    skin: str = '#f3bd92'
    hair: str = '#7a4020'
    iris: str = '#7a4a1e'
    elf: bool = False
    jaw: float = 1
    cheeks: float = 1
    nose: float = 1
    eyes: float = 1  # how wide open
    lashes: bool = False
    brows: float = 1  # how bushy
    frown: float = 0  # below 0 the brows are kind or worried
    quizzical: float = 0  # lifts one brow and one corner of the mouth
    smile: float = 1
    laugh: float = 0  # how far the mouth is open
    lips: str = None
    old: bool = False
    freckles: bool = False
    gaze: tuple = (0, 0)  # to the right and up; 1 is the corner of the eye


def head(face):
    """Returns the clay of the bare head, for beards and hoods to follow."""
    clay = Clay((-1.9, -1.2, -1.75), (1.9, 1.5, 1.3), 0.024)
    clay.lump((0, -0.05, 0.14), (0.92, 0.95, 0.95))
    clay.lump((0, 0.16, -0.4), (0.68 * face.jaw, 0.69, 0.6), 0.25)
    clay.lump((0, 0.5, -0.84), (0.24 * face.jaw**3, 0.25, 0.2), 0.22)
    for s in SIDES:
        clay.lump((s * 0.42, 0.5, -0.34), 0.27 * face.cheeks, 0.16)
        clay.lump((s * 0.4, 1.09, 0.04), (0.3, 0.25, 0.22), 0.2, carve=True)
    clay.roll([(0, -0.12, -0.6, 0.34 * face.jaw**2), (0, -0.16, -1.7, 0.35 * face.jaw**2)], 0.08)
    bare = clay.layer(0)
    n = face.nose
    clay.roll([(0, 0.8, 0.02, 0.05 * n), (0, 0.86 + 0.1 * n, -0.24, 0.095 * n)], 0.1)
    for s in SIDES:
        clay.lump((s * 0.095 * n, 0.84 + 0.04 * n, -0.28), 0.065 * n, 0.05)
        _ear(clay, s, face.elf)
    clay.fire(lambda points: _complexion(face, points), FLESH, 0.006)
    for s in SIDES:
        _eye(clay, face, s)
    _mouth(clay, face)
    return bare


def _ear(clay, s, pointed):
    if pointed:
        for low in (0, 1):
            clay.roll(
                [(s * 0.85, 0.05, 0.04 - 0.26 * low, 0.1), (s * 1.2, 0, 0.2 - 0.27 * low, 0.085), (s * 1.66, -0.14, 0.5, 0.025)],
                0.12,
            )
        clay.roll([(s * 0.9, -0.08, -0.08, 0.13), (s * 1.2, -0.08, 0.07, 0.11), (s * 1.55, -0.14, 0.39, 0.03)], 0.05)
        clay.roll([(s * 1, 0.19, -0.06, 0.09), (s * 1.36, 0.06, 0.21, 0.03)], 0.05, carve=True)
    else:
        clay.lump((s * 0.95, 0.02, -0.12), (0.18, 0.12, 0.24), 0.05)
        clay.lump((s * 1, 0.14, -0.12), (0.085, 0.08, 0.13), 0.05, carve=True)


def _complexion(face, points):
    def near(centre, radius):
        return np.exp(-((np.column_stack([np.abs(points[:, 0]), points[:, 1:]]) - centre) ** 2).sum(1) / radius**2)

    skin = rgb(face.skin)
    flush = (
        0.8 * near((0.54, 0.72, -0.33), 0.24)
        + 0.6 * near((0, 1.08, -0.25), 0.17)
        + 0.6 * near((1.5 if face.elf else 1.1, 0, 0.1), 0.35)
    )
    colours = blend(skin, skin * (1, 0.48, 0.5), flush)
    colours = blend(colours, skin * (0.74, 0.52, 0.5), 0.6 * near((0.38, 0.8, 0.18), 0.2))
    if face.freckles:
        for x, z in ((0.26, -0.26), (0.36, -0.31), (0.45, -0.25), (0.53, -0.33), (0.42, -0.39)):
            spot = np.exp(-((np.abs(points[:, 0]) - x) ** 2 + (points[:, 2] - z) ** 2) / 0.022**2)
            colours = blend(colours, skin * (0.6, 0.32, 0.2), spot)
    return colours


def _patch(clay, xs, top, bottom, colour, surface, bulge=0):
    """Paints the area between two lines, on a skin of its own that is finer than the clay."""
    rows, t = 36, np.linspace(0, 1, 36)[None, :]
    x, z = np.repeat(xs[:, None], rows, 1), top[:, None] * (1 - t) + bottom[:, None] * t
    y = clay.front(x, z) + 0.008 + bulge * np.sin(t * np.pi) * (top - bottom)[:, None]
    faces = [
        (i * rows + j, i * rows + j + 1, (i + 1) * rows + j + 1, (i + 1) * rows + j)
        for i in range(len(xs) - 1)
        for j in range(rows - 1)
    ]
    painted(np.stack([x, y, z], 2).reshape(-1, 3), faces, colour(x, z, t + 0 * x).reshape(-1, 3), surface)


def line(clay, points, colour, lift=0.005, steps=4):
    """A raised line on the clay's front through points (x, z, radius)."""
    paint = Paint(colour, rough=0.7, mottle=0, bump=0, tint=0)
    tube([(x, float(clay.front(x, z)) + lift, z, r) for x, z, r in points], paint, 8, steps)


def _darker(colour, shares):
    return '#' + ''.join(f'{int(int(colour[i:i + 2], 16) * share):02x}' for i, share in zip((1, 3, 5), shares))


def _eye(clay, face, s):
    u = np.linspace(0, 1, 48)
    xs, slant = s * (0.19 + 0.43 * u), (0.085 if face.elf or face.lashes else 0.02) * u - 0.07
    top = slant + 0.225 * face.eyes * np.maximum(np.sin(np.pi * u ** (0.92 + face.frown * -0.15)), 0) ** 0.62
    bottom = slant - (0.1 - 0.025 * face.smile) * face.eyes * np.maximum(np.sin(np.pi * u**1.15), 0) ** 0.7
    cx, cz, size = s * 0.385 - 0.03 + 0.075 * face.gaze[0], 0.025 + 0.05 * face.gaze[1], 0.095 + 0.04 * face.eyes

    def colour(x, z, down):
        r, iris = np.hypot(x - cx, (z - cz) * 0.92) / size, rgb(face.iris)
        ring = blend(iris * 0.4, iris * 1.5 + 0.02, (cz - z) / size * 0.7 + 0.45)
        ring = blend(blend(ring, iris * 0.12, (r - 0.78) * 6), rgb('#160d0c'), (0.52 - r) * 14)
        eye = blend(ring, rgb('#f4eee6'), (r - 1) * 16) * (0.5 + 0.5 * np.clip(down * 3, 0, 1))[..., None]
        return blend(eye, np.full(3, 1.5), (0.036 - np.hypot(x - cx + 0.048, z - cz - 0.042)) * 120)

    _patch(clay, xs, top, bottom, colour, BRIGHT, 0.07)
    weight, crease = 1.35 if face.lashes else 0.9, _darker(face.skin, (0.82, 0.68, 0.62))
    lid = [(xs[i], top[i] + 0.006, weight * (0.009 + 0.016 * math.sin(u[i] * 2.3))) for i in (0, 2, 6, 14, 24, 34, 41, 45, 47)]
    line(clay, lid, '#2e1a14', steps=2)
    if face.lashes:
        line(clay, [(xs[40], top[40], 0.028), (s * 0.63, top[44] + 0.005, 0.022), (s * 0.7, top[44] + 0.06, 0.003)], '#2e1a14')
    line(clay, [(xs[i], bottom[i], 0.007) for i in (2, 12, 24, 36, 46)], crease)
    if face.old:
        for dz in (0.05, -0.05):
            line(clay, [(s * 0.65, -0.05 + dz * 0.4, 0.008), (s * 0.74, -0.05 + dz * 1.4, 0.003)], crease, 0)
    b, lift = face.brows, 0.03 + 0.2 * face.eyes + 0.12 + s * 0.04 * face.quizzical
    line(
        clay,
        [
            (s * 0.15, lift - 0.02 - 0.08 * face.frown, 0.02 * b),
            (s * 0.22, lift + 0.005 - 0.065 * face.frown, 0.04 * b),
            (s * 0.45, lift + 0.06, 0.037 * b),
            (s * 0.67, lift - 0.04 + 0.04 * face.frown, 0.008 * b),
        ],
        _darker(face.hair, (0.95,) * 3 if face.old else (0.68, 0.6, 0.55)),
        0.012,
    )


def _mouth(clay, face):
    u = np.linspace(-1, 1, 41)
    xs, arc = u * (0.2 + 0.05 * face.smile + 0.04 * face.laugh), np.maximum(1 - u * u, 0)
    top = -0.56 + 0.085 * face.smile * u * u + 0.03 * face.quizzical * u
    bottom = top - 0.19 * face.laugh * arc**0.7
    lips = rgb(face.lips) if face.lips else rgb(face.skin) * (0.92, 0.6, 0.58)
    _patch(clay, xs * 0.92, bottom + 0.004, bottom - 0.07 * arc**1.3, lambda x, z, t: lips + 0 * t[..., None], FLESH, 0.3)
    if face.lips:
        bow = 0.045 * arc - 0.016 * np.exp(-u * u * 50)
        _patch(clay, xs * 0.92, top + bow, top, lambda x, z, t: lips * 0.8 + 0 * t[..., None], FLESH, 0.2)
    if face.laugh:

        def inside(x, z, down):
            throat = blend(rgb('#4a1216'), rgb('#d8585c'), (down - 0.68 - x * x * 9) * 12)
            return blend(throat, rgb('#fff8ee'), (0.062 - down * (top - bottom)[:, None]) * 150)

        _patch(clay, xs, top, bottom, inside, FLESH, 0.03)
    dark = _darker(face.lips or face.skin, (0.55, 0.32, 0.3))
    line(clay, [(xs[i], top[i], 0.013 - 0.004 * abs(u[i])) for i in range(0, 41, 5)], dark)
    for i, s in ((0, -1), (40, 1)):
        line(
            clay,
            [
                (xs[i] - s * 0.025, top[i] + 0.035, 0.003),
                (xs[i] + s * 0.008, top[i] + 0.008, 0.009),
                (xs[i] + s * 0.02, top[i] - 0.03, 0.003),
            ],
            _darker(face.skin, (0.8, 0.6, 0.55)),
            0,
        )
