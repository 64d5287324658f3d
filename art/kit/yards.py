"""Yards: how a building stands in the land. Earth is trodden bare around what stands there and fades into the game's grass."""
import math
import random

import numpy as np
from mathutils import Vector as V
from PIL import Image, ImageDraw, ImageFilter

from .paints import Paint
from .shapes import add, back_at, heap, position, tube, yards

LEVEL = 0.06  # everything in a yard stands at this height
MAP, SQUARES = 32, 16  # per cell: pixels of the map of what stands there, and squares of the ground
TRODDEN = Paint('#a58c5c', 'felt', rough=1, mottle=0.12, bump=0.3)
BLADES = Paint('#9dbb5e', rough=1, mottle=0.05, tint=0.2, bump=0)


class Soil(Paint):
    """Ground whose grain coordinates are (x, y, how much of it there is). It thins out, but throws back light as a whole. Only a
    `film` lets light through to what lies below."""

    film = False

    def __init__(self, paint):
        self.__dict__.update(paint.__dict__, edge=0, tint=0, thins_out=True)

    def _material(self, rgb):
        material = super()._material(rgb)
        tree = material.node_tree

        def node(kind, *inputs, **settings):
            made = tree.nodes.new(f'ShaderNode{kind}')
            for name, value in settings.items():
                setattr(made, name, value)
            for slot, value in zip(made.inputs, inputs):
                if isinstance(value, (int, float)):
                    slot.default_value = value
                elif value:
                    tree.links.new(value, slot)
            return made.outputs

        where = node('Attribute', attribute_name='grain')['Vector']
        fray = node('TexNoise', where)
        fray['Fac'].node.inputs['Scale'].default_value = 13
        amount = node('Math', fray['Fac'], 0.8, node('SeparateXYZ', where)['Z'], operation='MULTIPLY_ADD')[0]
        cover = node('MapRange', amount, 0.7, 1.05, interpolation_type='SMOOTHSTEP')[0]
        share = cover if self.film else node('Math', cover, node('LightPath')['Is Diffuse Ray'], operation='MAXIMUM')[0]
        surface = node('MixShader', share, node('BsdfTransparent')[0], tree.nodes['Principled BSDF'].outputs[0])[0]
        tree.links.new(surface, tree.nodes['Material Output'].inputs['Surface'])
        return material


def pad(w, d, soil=None, blades=BLADES):
    """The yard of a building on w by d cells; all that stands in it stands at LEVEL.

    soil    covers it up to its fringe, like the sand of a drill ground; without it there is grass, trodden bare around things
    blades  the tufts of grass along the edges
    """
    yards.append((position(), w, d, soil, blades, {key: (len(part[0]), len(part[1])) for key, part in heap.items()}))


def lay_yards():
    """Lays the ground of the yards, which depends on what was built on them. Whoever takes the heap of parts calls it first."""
    while yards:
        spot, w, d, soil, blades, before = yards.pop(0)
        plan = _plan(spot.inverted(), w, d, before)
        with back_at(spot):
            cover = _cover(plan, w, d, soil)
            strew(lambda x, y: _at(cover, x, y), 0, 0, w, d, soil or TRODDEN, LEVEL)
            _grow(cover, plan, w, d, blades)


def _plan(inverse, w, d, before):
    """The yard from above, white where something touches the ground."""
    plan = Image.new('L', (round(w * MAP), round(d * MAP)))
    pen = ImageDraw.Draw(plan)
    for key, (vertices, faces, _) in heap.items():
        known, drawn = before.get(key, (0, 0))
        if len(vertices) == known:
            continue
        points = np.array(vertices[known:]) * (1, -1, 1) @ np.array(inverse.to_3x3()).T + np.array(inverse.translation)
        low = points[:, 2] < LEVEL + 0.12
        for face in faces[drawn:]:
            corners = [i - known for i in face]
            if low[corners].all():
                pen.polygon([tuple(points[i, :2] * MAP) for i in corners], 255)
    return plan


def _at(plan, x, y):
    return plan[min(int(y * MAP), len(plan) - 1), min(int(x * MAP), len(plan[0]) - 1)]


def _soft(plan, cells):
    return np.asarray(plan.filter(ImageFilter.GaussianBlur(cells * MAP))) / 255


def _cover(plan, w, d, soil):
    y, x = (np.mgrid[: plan.height, : plan.width] + 0.5) / MAP
    rim = np.minimum(np.minimum(x, w - x), np.minimum(y, d - y))
    cover = np.clip(_soft(plan, 0.08) * 1.5 + _soft(plan, 0.22) * 1.1, 0, 1) * 0.9
    if soil:
        cover = np.maximum(cover, np.clip(rim / 0.3, 0, 1))
    return cover * np.clip(rim / 0.14, 0, 1)


def strew(share, left, top, width, depth, soil, level=0):
    """Loose ground on a rectangle. share(x, y) says how much of it there is, from 0 to 1; between them it frays."""
    columns, rows = round(width * SQUARES), round(depth * SQUARES)
    spots = [(left + i * width / columns, top + j * depth / rows) for j in range(rows + 1) for i in range(columns + 1)]
    covers = [float(share(*spot)) for spot in spots]
    lay_loosely([(*spot, level * min(1, cover * 3)) for spot, cover in zip(spots, covers)], covers, columns + 1, soil)


def lay_loosely(points, covers, rank, soil, grains=None):
    """A net of points, `rank` of them in a row, each with how much ground there is. It thins out along its grain: `grains` has an
    (x, y) for each point, by default where it lies."""
    soil, shift = Soil(soil), random.random() * 9
    corners = [k for k in range(len(points) - rank) if (k + 1) % rank]
    add(points, [(k, k + 1, k + rank + 1, k + rank) for k in corners], soil, soft=True)
    spots = zip(grains or points, covers)
    heap[soil, 0, 2, True][2][-len(points) :] = [(x + shift, y + shift, cover) for (x, y, *_), cover in spots]


def _grow(cover, plan, w, d, blades):
    free = _soft(plan, 0.04)
    for _ in range(round(w * d * 40)):
        x, y = random.uniform(0.08, w - 0.08), random.uniform(0.08, d - 0.08)
        bare = _at(cover, x, y)
        if _at(free, x, y) > 0.1 or random.random() > (0.5 if 0.05 < bare < 0.75 else 0.08):
            continue
        for i in range(4):
            lean, tall = i * 1.57 + random.random(), random.uniform(0.05, 0.1)
            dx, dy, foot = 0.035 * math.cos(lean), 0.035 * math.sin(lean), LEVEL * min(1, bare * 3)
            tube([(x + dx * 0.2, y + dy * 0.2, foot, 0.014), (x + dx, y + dy, foot + tall, 0.002)], blades, 4, 1)
