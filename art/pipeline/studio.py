"""Light, camera and Cycles: turns the heap of parts into a photograph."""
import math
import os
import tempfile

import bmesh
import bpy
import numpy as np
from mathutils import Vector as V
from PIL import Image, ImageChops

from kit.paints import linear
from kit.shapes import heap
from kit.yards import lay_yards

from .denoise import denoise
from .store import STILL, MOVING

PASSES = ('Image', 'Denoising Albedo', 'Denoising Normal', 'Denoising Depth')


def _flip(v):
    """Blender is right-handed, the stage is not."""
    return V((v[0], -v[1], v[2]))


def _sun(name, towards, strength, colour, angle):
    light = bpy.data.lights.new(name, 'SUN')
    light.energy, light.angle, light.color = strength, math.radians(angle), linear(colour)
    o = bpy.data.objects.new(name, light)
    o.rotation_euler = _flip(towards).to_track_quat('Z', 'Y').to_euler()
    bpy.context.scene.collection.objects.link(o)
    return o


def _sky(nt, strength):
    """A painted dome: warm ground, bright horizon, cool zenith. It gives metal and glass something to mirror."""
    link = nt.links.new
    where, split, height, ramp = (nt.nodes.new('ShaderNode' + n) for n in ('TexCoord', 'SeparateXYZ', 'MapRange', 'ValToRGB'))
    height.inputs['From Min'].default_value = -1
    link(where.outputs['Generated'], split.inputs[0])
    link(split.outputs['Z'], height.inputs['Value'])
    link(height.outputs[0], ramp.inputs[0])
    stops = ramp.color_ramp.elements
    for at, colour in ((0.25, '#8f7a5c'), (0.47, '#c9b898'), (0.56, '#fffaf0'), (0.70, '#cfe0ff')):
        stop = stops[0] if at == 0.25 else stops.new(at)
        stop.position, stop.color = at, (*linear(colour), 1)
    stops[-1].color = (*linear('#a9c8fa'), 1)
    link(ramp.outputs[0], nt.nodes['Background'].inputs[0])
    nt.nodes['Background'].inputs[1].default_value = strength


def open_studio(stage):
    """An empty, lit scene. A recipe may add Blender objects of its own to it."""
    bpy.ops.wm.read_factory_settings(use_empty=True)
    scene = bpy.context.scene
    _sun('sun', stage.sun, 3.3, '#ffe9c4', 7)
    _sun('fill', (0.75, 0.35, 0.45), stage.soft, '#ccd2ff', 60)
    scene.world = bpy.data.worlds.new('sky')
    scene.world.use_nodes = True
    scene.world.cycles.sampling_method = 'NONE'  # the sky is smooth: light samples are better spent on the sun
    _sky(scene.world.node_tree, 0.78)
    scene.camera = bpy.data.objects.new('camera', bpy.data.cameras.new('camera'))
    scene.collection.objects.link(scene.camera)
    scene.render.engine, scene.render.film_transparent, scene.render.dither_intensity = 'CYCLES', True, 0
    cycles = scene.cycles
    cycles.samples, cycles.use_denoising, cycles.use_adaptive_sampling = stage.samples, False, False
    cycles.max_bounces, cycles.diffuse_bounces, cycles.glossy_bounces = 2, 1, 1
    cycles.sample_clamp_indirect, cycles.caustics_reflective, cycles.filter_width = 1.5, False, 1.3
    scene.render.use_persistent_data = True
    scene.view_settings.view_transform = 'Standard'
    scene.view_settings.look = 'Medium High Contrast'
    scene.view_settings.exposure = -0.38
    scene.render.image_settings.color_mode = 'RGBA'


def pour(only=None):
    """Turn the heap of parts into a few Blender objects. only: STILL hides what moves, MOVING shows that alone, as far as nothing
    stands before it. What was poured for its last moment stays, but for what moves."""
    lay_yards()
    materials, standing = {}, only == MOVING and bpy.data.objects.get('part0')
    for o in [o for o in bpy.data.objects if standing and o.type == 'MESH' and not o.is_holdout]:
        bpy.data.objects.remove(o)
    for i, ((paint, bevel, segments, soft), (vs, fs, gs)) in enumerate(heap.items()):
        if paint.moves == 'new' and only != MOVING or paint.moves == 'far' and only == STILL or standing and not paint.moves:
            continue
        mesh = bpy.data.meshes.new(f'part{i}')
        mesh.from_pydata(vs, [], fs)
        bm = bmesh.new()
        bm.from_mesh(mesh)
        bmesh.ops.recalc_face_normals(bm, faces=bm.faces)
        bm.to_mesh(mesh)
        bm.free()
        grain = mesh.attributes.new('grain', 'FLOAT_VECTOR', 'POINT')
        grain.data.foreach_set('vector', [c for g in gs for c in g])
        mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
        mesh.use_auto_smooth, mesh.auto_smooth_angle = True, math.radians(70 if soft else 42)
        if paint not in materials:
            materials[paint] = paint.materials()
        for m in materials[paint]:
            mesh.materials.append(m)
        o = bpy.data.objects.new(mesh.name, mesh)
        bpy.context.scene.collection.objects.link(o)
        o.visible_camera = only != STILL or not paint.moves
        o.is_holdout = only == MOVING and not paint.moves
        if bevel:
            b = o.modifiers.new('edge', 'BEVEL')
            b.width, b.segments, b.limit_method, b.angle_limit, b.material = bevel, segments, 'ANGLE', math.radians(42), 1
            b.harden_normals = segments > 1


def aim(scene, stage, rect, scale):
    left, top, right, bottom = rect
    across, up, to_camera = stage.axes()
    middle = across * ((left + right) / 2 / scale) - up * ((top + bottom) / 2 / scale)
    camera = scene.camera
    camera.data.type, camera.data.clip_end = 'ORTHO', 400
    camera.data.ortho_scale = max(right - left, bottom - top) / scale
    camera.location = _flip(middle + to_camera * 100)
    camera.rotation_euler = _flip(to_camera).to_track_quat('Z', 'Y').to_euler()
    scene.render.resolution_x, scene.render.resolution_y = right - left, bottom - top


def render_passes(scene, folder, passes=PASSES):
    """Yields each pass, bottom row first."""
    scene.view_layers[0].cycles.denoising_store_passes = True
    scene.use_nodes = True
    tree = scene.node_tree
    files = tree.nodes.new('CompositorNodeOutputFile')
    files.base_path = folder
    files.format.file_format, files.format.color_mode, files.format.exr_codec = 'OPEN_EXR', 'RGBA', 'NONE'
    files.format.color_depth = '32'
    files.file_slots.clear()
    for name in passes:
        tree.links.new(tree.nodes['Render Layers'].outputs[name], files.file_slots.new(name))
    bpy.ops.render.render()
    for name in passes:
        image = bpy.data.images.load(os.path.join(folder, f'{name}{scene.frame_current:04d}.exr'))
        pixels = np.empty(len(image.pixels), np.float32)
        image.pixels.foreach_get(pixels)
        yield pixels.reshape(image.size[1], image.size[0], 4)


def clean(folder, depth_in_pixels, colour, albedo, normal, depth):
    """The first four passes as an RGBA image without grain, top row first, and the distance of each pixel."""
    scene = bpy.context.scene
    cover = np.maximum(colour[..., 3], 1e-4)
    distance = depth[..., 0] / cover
    smooth = denoise(colour, albedo[..., :3], normal[..., :3], depth_in_pixels(distance) * cover)
    image = bpy.data.images.new('clean', smooth.shape[1], smooth.shape[0], alpha=True, float_buffer=True)
    image.pixels.foreach_set(smooth.ravel())
    path = os.path.join(folder, 'clean.png')
    image.save_render(path, scene=scene)
    return Image.open(path).convert('RGBA'), distance[::-1]


def expose(depth_in_pixels):
    """Renders the scene as it stands. Returns the RGBA image and the distance of each pixel, top row first."""
    with tempfile.TemporaryDirectory() as folder:
        return clean(folder, depth_in_pixels, *render_passes(bpy.context.scene, folder))


def photograph(stage, rect, scale, only=None):
    """The heap as an RGBA image. rect: pixels from the stage's origin, y down. scale: pixels per stage unit. only: see `pour`."""
    pour(only)
    aim(bpy.context.scene, stage, rect, scale)
    return uncovered(_exposed(scale), scale)


def uncovered(image, scale):
    """The image of the scene as it stands, but for black spots below what moves. That lets no light at all fall where it stands, but
    uncovers it: it must look as if only the sun did not reach it."""
    unseen = [o for o in bpy.data.objects if o.type == 'MESH' and not o.visible_camera]
    if not unseen:
        return image
    for o in (bpy.data.objects['sun'], *unseen):
        o.hide_render = True
    return ImageChops.lighter(image, _exposed(scale))


def _exposed(scale):
    return expose(lambda distance: distance * scale)[0]
