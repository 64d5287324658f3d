"""A landscape of many copies of a few models, photographed in perspective, with sky, haze and glow painted in."""
import math
from dataclasses import dataclass

import bpy
import numpy as np
from kit import STAGES, linear, place
from kit import recipe as register
from kit.shapes import clear_stage
from mathutils import Vector
from PIL import Image, ImageColor, ImageFilter
from pipeline.studio import expose, open_studio, pour

SIZE, SAMPLES = (1920, 1080), 10
SNOW = 0.74, 0.78, 0.87, 1


@dataclass(frozen=True)
class Hour:
    sun: tuple
    sunlight: str
    strength: float
    ambient: float
    sky: tuple  # colours from the horizon up
    haze: str
    halo: tuple  # where the sky is brightest, in shares of the picture
    bloom: float = 0.22
    night: bool = False


class Diorama:
    def __init__(self, eye, target, lens, hour, samples=SAMPLES, size=SIZE):
        self.eye, self.target, self.lens, self.hour, self.size, self.models = Vector(eye), Vector(target), lens, hour, size, {}
        clear_stage()
        open_studio(STAGES['city'].but(sun=hour.sun, samples=samples, soft=hour.ambient * 1.2))
        bpy.data.lights['fill'].color = linear(hour.haze)
        sun = bpy.data.lights['sun']
        sun.energy, sun.color = hour.strength, linear(hour.sunlight)
        bpy.context.scene.world.node_tree.nodes['Background'].inputs[1].default_value = hour.ambient

    def sees(self, x, y, margin=4):
        ahead, offset = (self.target - self.eye).xy.normalized(), Vector((x, y)) - self.eye.xy
        return abs(offset.cross(ahead)) < offset.dot(ahead) * 19 / self.lens + margin

    def put(self, model, x, y, z, scale=1, turn=0):
        """model: the name of a city sprite, or a function. Models have no backs, so each is turned to the camera first.

        City sprites are looked up by name, so a change to one reaches a background only with --force."""
        if model not in self.models:
            self.models[model] = self._carve(model)
        copy = bpy.data.objects.new('copy', None)
        copy.instance_type, copy.instance_collection = 'COLLECTION', self.models[model]
        facing = math.atan2(self.eye.y - y, self.eye.x - x) - math.pi / 4 + math.radians(turn)
        copy.location, copy.scale, copy.rotation_euler = (x, -y, z), np.broadcast_to(scale, 3), (0, 0, -facing)
        bpy.context.scene.collection.objects.link(copy)
        return copy

    def settle(self):
        """Leaves what was built with the kit standing where it is. Call it before the next `put`."""
        pour()
        clear_stage()

    def _carve(self, model):
        stage = bpy.context.scene.collection
        before = set(stage.objects)
        if callable(model):
            model()
        else:
            recipe = register.RECIPES['city/' + model]
            with place(-recipe.cells[0] / 2, -recipe.cells[1] / 2):
                recipe.build(*recipe.args)
        self.settle()
        parts = bpy.data.collections.new('model')
        for part in set(stage.objects) - before:
            stage.objects.unlink(part)
            parts.objects.link(part)
        return parts

    def snow(self):
        """Lets it snow on all models but flames: thickly on what is flat, thinly on what is steep. Land has painted snow of its own."""
        for material in bpy.data.materials:
            if not material.name.startswith('brushed') and _shine(material).default_value < 1.2:
                _cover(material.node_tree)

    def photograph(self):
        scene, mirror = bpy.context.scene, Vector((1, -1, 1))
        scene.camera.location = self.eye * mirror
        scene.camera.rotation_euler = ((self.eye - self.target) * mirror).to_track_quat('Z', 'Y').to_euler()
        scene.camera.data.lens, scene.camera.data.clip_end = self.lens, 900
        if self.hour.night:
            _light_the_lamps()
        scene.render.resolution_x, scene.render.resolution_y = self.size
        image, distance = expose(lambda distance: np.log(np.maximum(distance, 0.1)) * 300)
        return self._finished(np.asarray(image) / 255, distance[..., None])

    def _finished(self, pixels, distance):
        hour, focus = self.hour, (self.target - self.eye).length
        v, u = np.mgrid[0 : 1 : self.size[1] * 1j, 0 : 1 : self.size[0] * 1j]
        horizon = 0.5 + math.tan(math.asin((self.target - self.eye).normalized().z)) * self.lens / 36 * 16 / 9
        stops = np.array([_colour(c) for c in hour.sky])
        sky = np.stack(
            [np.interp((horizon - v) / max(horizon, 0.3), np.linspace(0.15, 1, len(stops)), band) for band in stops.T], 2
        )
        if hour.night:
            twinkle = np.random.default_rng(1).random(v.shape) ** 5000 * np.clip((horizon - v) * 5, 0, 1)
            sky += _blurred(np.repeat(twinkle[..., None], 3, 2), 0.9) * 5
        halo = np.exp(-np.hypot((u - hour.halo[0]) * 1.78, v - hour.halo[1]) * 2.6)[..., None] * _colour(hour.sunlight)
        haze = 0.72 * (1 - np.exp(-np.maximum(distance - focus * 0.95, 0) / 120))
        haze *= np.clip(1.15 - (horizon - v) * 2.6, 0.3, 1)[..., None]
        land, cover = pixels[..., :3] * (1 - haze) + _colour(hour.haze) * haze, pixels[..., 3:]
        picture = land * cover + sky * (1 - cover)
        picture = 1 - (1 - picture) * (1 - halo * (0.85 - 0.6 * cover * (1 - haze)))
        near = _blurred(np.repeat(np.clip(1.9 - distance / focus * 4, 0, 1) * cover, 3, 2), 4)
        picture += (_blurred(picture, 3) - picture) * np.minimum(1, near * 1.5)
        picture = 1 - (1 - picture) * (1 - hour.bloom * _blurred(np.clip(picture * 3.3 - 2.3, 0, 1), 16))
        corners = np.hypot(u - 0.5, (v - 0.42) * 0.9)[..., None] ** 2.6 * np.clip(v * 1.5, 0.15, 1)[..., None]
        return _image(picture * (1 - corners * (0.95, 0.85, 0.62)))


def _cover(tree):
    def node(kind, *inputs, **settings):
        made = tree.nodes.new(f'ShaderNode{kind}')
        for name, value in settings.items():
            setattr(made, name, value)
        for slot, value in zip(made.inputs, inputs):
            if isinstance(value, (int, float, tuple)):
                slot.default_value = value
            else:
                tree.links.new(value, slot)
        return made.outputs

    place = node('NewGeometry')
    drifts = node('TexNoise', place['Position'])
    drifts['Fac'].node.inputs['Scale'].default_value = 2.2
    upward = node('SeparateXYZ', place['Normal'])['Z']
    depth = node('Math', drifts['Fac'], 0.5, upward, operation='MULTIPLY_ADD')[0]
    cover = node('MapRange', depth, 0.72, 0.86, interpolation_type='SMOOTHSTEP')[0]
    white = node('BsdfDiffuse', SNOW)[0]
    for link in list(tree.nodes['Material Output'].inputs['Surface'].links):
        tree.links.new(node('MixShader', cover, link.from_socket, white)[0], tree.nodes['Material Output'].inputs['Surface'])


def _shine(material):
    return material.node_tree.nodes['Principled BSDF'].inputs['Emission Strength']


def _light_the_lamps():
    for material in bpy.data.materials:
        glow = _shine(material)
        glow.default_value *= 2.6 if glow.default_value > 0.4 and not material.name.startswith('brushed') else 0.3


def _colour(text):
    return np.array(ImageColor.getrgb(text)) / 255


def _image(pixels):
    return Image.fromarray((np.clip(pixels, 0, 1) * 255 + 0.5).astype(np.uint8))


def _blurred(pixels, radius):
    return np.asarray(_image(pixels).filter(ImageFilter.GaussianBlur(radius))) / 255
