"""Soft forms for figures: lumps that melt into each other, kept as distances on a grid and then skinned."""
import copy

import bpy
import numpy as np
from kit import *
from kit.shapes import heap

FAR = 0.6


class Brushed(Paint):
    """A surface whose colour is painted on its vertices, in the place of their grain coordinates."""

    def _material(self, rgb):
        material = bpy.data.materials.new('brushed')
        material.use_nodes = True
        tree = material.node_tree
        colour, surface = tree.nodes.new('ShaderNodeAttribute'), tree.nodes['Principled BSDF']
        colour.attribute_name = 'grain'
        for name in ('Base Color', 'Emission'):
            tree.links.new(colour.outputs['Vector'], surface.inputs[name])
        for name, value in (
            ('Roughness', self.rough),
            ('Metallic', self.metal),
            ('Specular', 0.25),
            ('Emission Strength', self.glow),
        ):
            surface.inputs[name].default_value = value
        material.cycles.sample_as_light = False
        return material


CLOTH = Brushed('#000001', rough=0.75, glow=0.04)
FLESH = Brushed('#000002', rough=0.52, glow=0.13)
GLOSS = Brushed('#000003', rough=0.42, glow=0.02)
METAL = Brushed('#000004', rough=0.3, metal=0.5, glow=0.06)
BRIGHT = Brushed('#000005', rough=0.6, glow=0.4)


def rgb(colour):
    return np.array(linear(colour))


def blend(under, over, share):
    return under + (over - under) * np.clip(share, 0, 1)[..., None]


def painted(points, faces, colours, surface):
    add(points.tolist(), faces, surface, soft=True)
    heap[surface, 0, 2, True][2][-len(points) :] = colours.tolist()


def _melted(a, b, soft):
    return np.minimum(a, b) - np.maximum(soft - np.abs(a - b), 0) ** 2 / (4 * soft)


class Clay:
    """A block of space from `low` to `high`. `soft` is always the width over which two forms melt together."""

    def __init__(self, low, high, step):
        self.low, self.step = np.array(low), step
        self.axes = [np.arange(a, b, step, dtype=np.float32) for a, b in zip(low, high)]
        self.field = np.full([len(axis) for axis in self.axes], FAR, np.float32)

    def _near(self, low, high):
        window = tuple(slice(*np.searchsorted(axis, (a, b))) for axis, a, b in zip(self.axes, low, high))
        return window, np.ix_(*(axis[part] for axis, part in zip(self.axes, window)))

    def _press(self, window, distance, soft, carve):
        here = self.field[window]
        self.field[window] = -_melted(-here, distance, soft) if carve else _melted(here, distance, soft)
        return self

    def lump(self, centre, radii, soft=0.1, carve=False):
        centre, radii = np.array(centre), np.broadcast_to(radii, 3)
        window, grid = self._near(centre - radii - soft - 0.4, centre + radii + soft + 0.4)
        first, second = (
            np.sqrt(sum(((g - c) / r**power) ** 2 for g, c, r in zip(grid, centre, radii)) + 1e-9) for power in (1, 2)
        )
        return self._press(window, first * (first - 1) / second, soft, carve)

    def roll(self, points, soft=0.05, carve=False, steps=4):
        """A rolled strand through points (x, y, z, radius)."""
        line = np.array(curve(points, steps) if len(points) > 2 else points, np.float32)
        room = line[:, 3].max() + soft + 0.2
        window, grid = self._near(line[:, :3].min(0) - room, line[:, :3].max(0) + room)
        distance = FAR * 2
        for a, b in zip(line, line[1:]):
            along, offsets = b - a, [g - c for g, c in zip(grid, a)]
            t = np.clip(sum(o * d for o, d in zip(offsets, along)) / (along[:3] @ along[:3] + 1e-9), 0, 1)
            distance = np.minimum(distance, np.sqrt(sum((o - t * d) ** 2 for o, d in zip(offsets, along))) - a[3] - t * along[3])
        return self._press(window, distance, soft, carve)

    def layer(self, thick, region=None):
        """A copy grown by `thick`, cut to where region(x, y, z) is negative: a garment, a beard, a helmet."""
        other = copy.copy(self)
        other.field = self.field - thick
        return other.cut(region) if region else other

    def cut(self, region):
        self.field = -_melted(-self.field, -region(*np.ix_(*self.axes)), self.step * 2).astype(np.float32)
        return self

    def crease(self, depth):
        """Raises and lowers the surface by depth(x, y, z), like folds in cloth."""
        self.field += depth(*np.ix_(*self.axes)).astype(np.float32)
        return self

    def front(self, x, z):
        """The y of the surface that faces the camera, for numbers or arrays."""

        def column(i, k):
            values = self.field[i, :, k]
            j = values.shape[-1] - 1 - np.argmax(values[..., ::-1] < 0, axis=-1)
            j = np.minimum(j, values.shape[-1] - 2)
            inside, outside = self.field[i, j, k], self.field[i, j + 1, k]
            return j + inside / (inside - outside - 1e-9)

        (i, u), (k, v) = (np.divmod((np.asarray(p) - start) / self.step, 1) for p, start in ((x, self.low[0]), (z, self.low[2])))
        i, k = i.astype(int), k.astype(int)
        return self.low[1] + self.step * sum(
            column(i + a, k + b) * (u if a else 1 - u) * (v if b else 1 - v) for a in (0, 1) for b in (0, 1)
        )

    def fire(self, colour, surface=CLOTH, wash=0.034):
        """Adds the form to the stage. colour may be a function of the points; wash darkens creases and lightens ridges."""
        points, faces, bend = self._skin()
        colours = colour(points) if callable(colour) else rgb(colour)
        shade = np.clip((bend - 2) * wash, -0.5, 0.2)[:, None]
        painted(points, faces, np.clip(colours * 0.86, 1e-4, 1) ** (1 - shade * 0.6) * (1 + shade * 0.5), surface)
        return self

    def _skin(self):
        """One vertex in each cell that the surface crosses, one face across each grid edge that it cuts."""
        field = np.pad(self.field, 2, constant_values=FAR)
        unit, rings, crossings = np.eye(3, dtype=int), [], []
        for axis in range(3):
            start = np.argwhere(np.diff(field < 0, axis=axis))
            a, b = field[tuple(start.T)], field[tuple((start + unit[axis]).T)]
            u, v = unit[axis - 1], unit[axis - 2]
            rings.append(np.stack([np.ravel_multi_index((start - back).T, field.shape) for back in (0, u, u + v, v)], 1))
            crossings.append(start + unit[axis] * (a / (a - b))[:, None])
        cells, faces = np.unique(np.concatenate(rings), return_inverse=True)
        faces, crossings = faces.reshape(-1, 4), np.concatenate(crossings)

        def averaged(per_face):
            return np.bincount(faces.ravel(), np.repeat(per_face, 4)) / np.bincount(faces.ravel())

        points = np.stack([averaged(crossings[:, axis]) for axis in range(3)], 1)
        points = np.stack([averaged(points[faces, axis].mean(1)) for axis in range(3)], 1)
        flat = field.ravel()
        bend = sum(
            flat.take(cells + s * stride // field.itemsize, mode='clip') - flat[cells]
            for stride in field.strides
            for s in (-1, 1)
        )
        for _ in range(3):
            bend = averaged(bend[faces].mean(1))
        return self.low + (points - 2) * self.step, faces.tolist(), bend / self.step**2
