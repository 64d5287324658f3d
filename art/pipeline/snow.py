"""The snow on a model: it lies on what faces up in the very scene that its picture was taken of, and has that scene's light."""
import math
import random
import tempfile

import bpy
import numpy as np
from PIL import Image, ImageDraw, ImageFilter

from kit.paints import SNOW
from kit.people import SKINS
from kit.shapes import bystanders, effects, heap
from kit.yards import Soil

from .develop import cropped, frame, leaves_gaps, places, set_up
from .store import STILL
from .studio import PASSES, aim, clean, pour, render_passes, uncovered

SHRINK = 2  # snow is soft: half of the resolution will do
LIES, GROUND, ICE, MELTS, GROWS = range(5)
SHADE = (70, 88, 140)
LAND_IN_SHADE = 0.57, 0.585, 0.66, 1  # how the game shows the land's snow there
HILLS = np.random.default_rng(4).random((64, 64))
STREETS = 'city/streets/'
COUNTRY = 'city/landscape/'
UNTRODDEN = STREETS, 'city/ground/', COUNTRY
SLOPE = 90  # pixels up from the eaves
ALPHAS = 7  # more would double the file and show no better


def snow_on(recipe):
    """Yields the picture of the snow alone, as `develop` does; none for what is drawn or made of snow."""
    if recipe.stage:
        yield from _snow_on(recipe)
        if leaves_gaps():
            yield from _snow_on(recipe, STILL)  # what moves shakes it off


def _snow_on(recipe, only=None):
    set_up(recipe)
    if any(paint.colour == SNOW.colour for paint, *_ in heap):
        return
    rect, scale = frame(recipe.stage, places())
    corner = [edge / SHRINK if recipe.stage.size else 0 for edge in rect[:2]]  # where a picture without an anchor begins
    rect = [math.floor(edge / SHRINK) for edge in rect[:2]] + [math.ceil(edge / SHRINK) + 1 for edge in rect[2:]]
    scale /= SHRINK
    pour(only)
    _whiten({paint.colour: _kind(paint) for paint, *_ in heap})
    scene = bpy.context.scene
    aim(scene, recipe.stage, rect, scale)
    scene.cycles.samples = 10
    layer = scene.view_layers[0]
    layer.use_pass_normal = layer.use_pass_position = layer.use_pass_material_index = True
    with tempfile.TemporaryDirectory() as folder:
        *photo, normal, place, kind = render_passes(scene, folder, (*PASSES, 'Normal', 'Position', 'IndexMA'))
        light, distance = clean(folder, lambda distance: distance * scale, *photo)
        light = uncovered(light, scale)
    image = _settle(recipe.name, np.asarray(light) / 255, normal[::-1], place[::-1], kind[::-1, :, 0], distance * scale)
    if image.getextrema()[3][1] <= 3:
        return
    image, anchor = cropped(image, rect)
    yield only or '', image, dict(anchor=[at + edge for at, edge in zip(anchor, corner)], share=1 / SHRINK)


def _kind(paint):
    if paint.grain == 'plain' and paint.bump > 0.12:
        return ICE  # only water has ripples
    if isinstance(paint, Soil):
        return GROUND
    if paint.glow > 0.1 or paint.colour in SKINS:
        return MELTS
    return GROWS if paint.sheen else LIES


def _whiten(kinds):
    for material in bpy.data.materials:
        surface = material.node_tree.nodes.get('Principled BSDF')
        for slot, value in dict(Metallic=0, Roughness=0.9, Specular=0.1, Sheen=0).items():
            surface.inputs[slot].default_value = value
        for slot in ('Base Color', 'Emission', 'Normal'):
            for link in list(surface.inputs[slot].links):
                material.node_tree.links.remove(link)
        surface.inputs['Base Color'].default_value = (0.86, 0.88, 0.92, 1)
        surface.inputs['Emission'].default_value = (0, 0, 0, 1)
        material.pass_index = kinds.get(material.name.partition('.')[0], LIES)


def _smoothstep(low, high, value):
    t = np.clip((value - low) / (high - low), 0, 1)
    return t * t * (3 - 2 * t)


def _drift(place, size):
    """Gentle ups and downs over the stage, from 0 to 1, about that far apart."""
    x, y = ((place[..., axis] + place[..., 2] * lean) / size for axis, lean in ((0, 0.7), (1, 1.1)))
    column, row = np.floor(x).astype(int), np.floor(y).astype(int)
    across, down = _smoothstep(0, 1, x - column), _smoothstep(0, 1, y - row)
    far, near = (
        HILLS[r % 64, column % 64] * (1 - across) + HILLS[r % 64, (column + 1) % 64] * across for r in (row, row + 1)
    )
    return far * (1 - down) + near * down


def _beside(plane, dy, dx):
    """For each pixel, the value of the one that lies so much further down and right."""
    return np.roll(plane, (-dy, -dx), (0, 1))


def _spread(values, joins, rounds, pick, step):
    """Lets values run over each surface, from pixel to pixel."""
    for _ in range(rounds):
        for to, joined in joins.items():
            values = np.where(joined, pick(values, _beside(values, *to) + step * math.hypot(*to)), values)
    return values


def _slid(lies, normal, distance, share):
    """Where it has slid off the eaves: further up on a long slope than on a short one."""
    brink = np.zeros(lies.shape, bool)
    for down in (2, 4):
        brink |= lies & ~_beside(lies, down, 0) & (_beside(distance, down, 0) - distance > 2)
    facing = np.dstack([_soft(normal[..., axis], 2.5) for axis in range(3)])
    joins = {
        to: lies
        & _beside(lies, *to)
        & (np.abs(_beside(distance, *to) - distance) < 4)
        & (np.abs(_beside(facing, *to) - facing).sum(2) < 0.09)
        for to in ((dy, dx) for dy in (-1, 0, 1) for dx in (-1, 0, 1) if dy or dx)
    }
    away = _spread(np.where(brink, 0.0, SLOPE), joins, SLOPE, np.minimum, 1)
    length = _spread(np.where(lies, away, 0), joins, SLOPE // 2, np.maximum, 0)
    weight = np.maximum(_soft(lies.astype(float), 4), 0.01)
    return away < np.minimum(_soft(length * lies, 4) / weight * share, 24)


def _soft(plane, radius):
    """A Gaussian blur."""
    reach = range(-math.ceil(radius * 2), math.ceil(radius * 2) + 1)
    weights = [math.exp(-((step / radius) ** 2) / 2) for step in reach]
    for axis in (0, 1):
        wide = np.pad(plane, [(len(reach) // 2, len(reach) // 2) if axis == each else (0, 0) for each in (0, 1)], 'edge')
        shifted = (np.take(wide, range(start, start + plane.shape[axis]), axis) for start in range(len(reach)))
        plane = sum(part * weight for part, weight in zip(shifted, weights)) / sum(weights)
    return plane


def _filtered(cover, *filters):
    mask = Image.fromarray((cover * 255).astype(np.uint8))
    for each in filters:
        mask = mask.filter(each)
    return np.asarray(mask) / 255


def _closed(cover, distance):
    """Without the gaps between tiles and leaves; what stands before it, such as a post, stays free."""
    around = _soft(distance * cover, 2.5) / np.maximum(_soft(cover, 2.5), 1e-3)
    closed = _filtered(cover, ImageFilter.MaxFilter(5), ImageFilter.MinFilter(5))
    return np.where(around - distance < 6, closed, cover)


def _broad(cover):
    """Without ledges and sills."""
    return _filtered(cover, ImageFilter.MinFilter(5), ImageFilter.MaxFilter(5))


def _filled(cover):
    """Where it lies thickly, and what it surrounds there."""
    page = Image.fromarray(np.pad(np.where(cover > 0.3, 255, 0), 2).astype(np.uint8))
    page = page.filter(ImageFilter.MinFilter(3)).filter(ImageFilter.MaxFilter(3))
    ImageDraw.floodfill(page, (0, 0), 1)
    return np.asarray(page)[2:-2, 2:-2] != 1


def _people(place):
    """Where somebody stands, who shakes it off."""
    found = np.zeros(place.shape[:2], bool)
    for foot, height in bystanders:
        away = np.hypot(place[..., 0] - foot.x, place[..., 1] + foot.y)
        found |= (away < height * 0.4) & (place[..., 2] > foot.z + 0.03) & (place[..., 2] < foot.z + height)
    return found


def _heated(place):
    """Where a fire burns, and what hangs over it."""
    found = np.zeros(place.shape[:2], bool)
    for name, foot in effects:
        if name in ('fire', 'blaze'):
            found |= (np.hypot(place[..., 0] - foot.x, place[..., 1] + foot.y) < 0.3) & (place[..., 2] > foot.z - 0.1)
    return found


def _is_stirred():
    """Whether a building's water runs or ripples while it works, which it could not do under ice."""
    runs = any(_kind(paint) == ICE and paint.moves == 'new' for paint, *_ in heap)
    return runs or any(name == 'ripples' for name, _ in effects)


def _settle(name, light, normal, place, kind, distance):
    alpha = light[..., 3]
    # The passes fade with the outline.
    up, place = (layer / np.maximum(alpha, 0.01)[..., None] for layer in (normal, place))
    up = up[..., 2]
    slope = _soft(up * alpha, 2.5) / np.maximum(_soft(alpha, 2.5), 0.05)
    cover = _smoothstep(0.26, 0.42, up) * alpha
    cover = np.where(slope > 0.3, _closed(cover, distance), cover)
    height = place[..., 2]
    # It slides off the lower part of a slope, where the roof shows.
    lies = _broad(cover) > 0.3
    waves = _drift(place, 0.13)
    steep = 1 - _smoothstep(0.8, 0.95, _soft(up * cover, 3) / np.maximum(_soft(cover, 3), 0.05))
    slid = _slid(lies, normal, distance, 0.16 + 0.4 * waves) & (height > 0.1)
    stays = cover * _smoothstep(0.35, 0.65, 1 - _soft(slid * steep, 2))
    cover = np.where(_filled(stays), cover, stays)
    if name.startswith(COUNTRY):  # it hangs over the edge of a cliff with the turf
        cover = np.where((kind == GROUND) & (height > 1) & (alpha > 0.9), 1, cover)
    trodden = ((kind == GROUND) | (height < 0.13)) & (not name.startswith(UNTRODDEN))
    swept = (height > 0.001) & (height < 0.045) & (kind != GROWS) & name.startswith(STREETS)  # all but verges and joints
    patches = 0.85 * _smoothstep(0.4, 0.65, _drift(place, 0.4))
    ice = 0.58 + 0.34 * _smoothstep(0.4, 0.75, _drift(place, 1.1))
    flows = (kind == ICE) & (name.startswith(COUNTRY) or _is_stirred())
    free = (kind == MELTS) | _people(place) | _heated(place) | swept | flows
    cover = cover * np.select([free, kind == ICE, trodden], [0, ice, patches], 1)
    # The game cuts it to the outline, so it reaches a little beyond, or the model's own colour would show there as a thread.
    cover = np.minimum(_soft(cover, 0.6) / np.maximum(_soft(alpha, 0.6), 1e-3), 1)
    if name.startswith(COUNTRY):
        # On earth it goes over into the land's snow. Where the earth thins out, its height and kind are missing, which are then 0.
        earth = ((kind == GROUND) & (height < 0.05)) | (height == 0)
        sunny = _smoothstep(0.7, 0.9, light[..., :3].mean(2))[..., None]
        cover = np.where(earth, cover * alpha, cover)
        light = np.where(earth[..., None], light * sunny + np.array(LAND_IN_SHADE) * (1 - sunny), light)
    # Its thickness throws a little shade below it.
    shade = _soft(np.roll(cover, (2, 1), (0, 1)), 0.8) * (1 - cover) * alpha * 0.5
    total = cover + shade * (1 - cover)
    share = (cover / np.maximum(total, 1e-3))[..., None]
    lit = cover * alpha
    white = np.dstack([_soft(light[..., i] * lit, 1.2) for i in range(3)]) / np.maximum(_soft(lit, 1.2), 1e-3)[..., None]
    colour = white * share + np.array(SHADE) / 255 * (1 - share)
    total = np.round(total * ALPHAS) / ALPHAS
    return Image.fromarray((np.dstack([colour, total]).clip(0, 1) * 255).astype(np.uint8))
