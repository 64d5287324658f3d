"""How an icon is registered and composed. Every model faces the camera; `fitted` brings it to any place and size."""
import contextlib
import math

import numpy as np
from kit import *
from kit.shapes import heap
from kit.yards import lay_yards
from mathutils import Vector as V

FRONT = Stage(0, 5, size=(128, 128), fill=0.93, outline=2, samples=32, sun=(-0.56, 0.62, 0.64), soft=1.25)
LARGE = FRONT.but(size=(256, 256), outline=3, samples=24)

GOLD = BRASS.but('#ffc93a', metal=0.4, rough=0.3, glow=0.1, edge=0.6)
PALE_GOLD = GOLD.but('#ffe28a')
SILVER = STEEL.but('#bcd0e8', metal=0.5, rough=0.3, edge=0.7)
COPPER = GOLD.but('#d9803c')
PAPER = CREAM.but('#f8e6b6', tint=0)
LEATHER = Paint('#a8622e', rough=0.55, mottle=0.06, tint=0.03)
OAK = PLANK.but('#d9984e', tint=0.1)


def enamel(colour, glow=0.06):
    return Paint(colour, rough=0.25, glow=glow, mottle=0.03, bump=0, tint=0, edge=0.55)


RUBY, SAPPHIRE, EMERALD, AMETHYST = enamel('#d92c3c'), enamel('#2f7de0'), enamel('#58b52a'), enamel('#9448d8')
JADE, AMBER, IVORY, ROSE = enamel('#1cb5a2'), enamel('#f58a22'), enamel('#fff3d6'), enamel('#f0609a')


def icons(sheet, prefix, table, stage=FRONT):
    """Registers {'name alias alias': model}; a model is a function, or a tuple of a function and its arguments."""
    for names, model in table.items():
        name, *aliases = [prefix + name for name in names.split()]
        sprite(name, stage, args=(model,), sheet=sheet, quality=88, aliases=aliases)(build)


def build(model):
    function, *args = model if isinstance(model, tuple) else (model,)
    function(*args)


def fitted(model, x=0, z=0, size=2, y=0, lean=0):
    """Builds the model with its middle at (x, y, z) and `size` as its longer side. Not for use inside `place`."""
    before = {key: len(part[0]) for key, part in heap.items()}
    with place(lean=lean):
        build(model)
        lay_yards()
    fresh = [(part[0], before.get(key, 0)) for key, part in heap.items() if len(part[0]) > before.get(key, 0)]
    points = np.concatenate([vertices[start:] for vertices, start in fresh])
    low, high = points.min(axis=0), points.max(axis=0)
    scale = size / (high - low)[::2].max()
    for vertices, start in fresh:
        vertices[start:] = map(tuple, (np.array(vertices[start:]) - (low + high) / 2) * scale + (x, -y, z))


def laid(model, x, y, z, size):
    """As `fitted`, but it stands on something at that height."""
    before = {key: len(part[0]) for key, part in heap.items()}
    fitted(model, x, 0, size, y)
    fresh = [(part[0], before.get(key, 0)) for key, part in heap.items() if len(part[0]) > before.get(key, 0)]
    foot = min(vertex[2] for vertices, start in fresh for vertex in vertices[start:])
    for vertices, start in fresh:
        vertices[start:] = [(a, b, c - foot + z) for a, b, c in vertices[start:]]


def badged(model, badge, size=1.0):
    fitted(model, -0.1, 0.1, 1.9)
    fitted(badge, 1.05 - size / 2, size / 2 - 1, size, 1.3)


def upon(back, model, size=1.25, z=0):
    fitted(back, y=-0.35)
    fitted(model, 0, z, size, 0.45)


def crossed(left, right):
    fitted(left, y=-0.15, lean=-42)
    fitted(right, y=0.15, lean=42)


def leaning(model, angle=40):
    fitted(model, lean=angle)


@contextlib.contextmanager
def standing(turn=24, tip=20):
    """For things that stand on a table: seen from above and from the right."""
    with place(tip=tip), place(turn=turn):
        yield


def facing(x=0, y=0, z=0, **options):
    """Turned pieces made inside point their axis at the camera."""
    return place(x, y, z, tip=90, **options)


def around(r, count, start=0, sweep=360):
    """(x, z) on a circle, clockwise from the top."""
    angles = [math.radians(start + sweep * i / (count if sweep == 360 else count - 1)) for i in range(count)]
    return [(r * math.sin(a), r * math.cos(a)) for a in angles]


def mirrored(half):
    """An outline from its right half."""
    return half + [(-x, z) for x, z in reversed(half) if x]


def smooth(points, steps=4):
    return [tuple(p) for p in curve(points, steps)]


def spiked(points, outer, inner):
    return [p for pair in zip(around(outer, points), around(inner, points, 180 / points)) for p in pair]


def stroke(points, radius, paint, y=0, steps=5):
    """A round line through points (x, z), with round ends."""
    tube([(x, y, z, radius) for x, z in points], paint, 14, steps)
    for x, z in (points[0], points[-1]):
        ball(x, y, z, radius, paint, seg=14)


def hoop(r, thick, paint, z=0):
    """A ring that lies flat."""
    tube([(a, b, z, thick) for a, b in around(r, 25, sweep=375)], paint, 10, 2)


def faceted(outline, height, paint, y=0):
    """An outline (x, z) drawn up to a point in its middle, like a cut star."""
    n = len(outline)
    corners = [(x, y, z) for x, z in outline] + [(0, y + height, 0), (0, y - 0.05, 0)]
    for i in range(n):
        add([corners[k] for k in (i, (i + 1) % n, n, n + 1)], [(0, 1, 2), (0, 1, 3), (0, 2, 3), (1, 2, 3)], paint)


def rimmed(outline, face, rim=GOLD, inner=0.84):
    slab(outline, 0.16, rim, 0.05, y=-0.16)
    slab([(x * inner, z * inner) for x, z in outline], 0.05, face, 0.025, y=-0.02)
