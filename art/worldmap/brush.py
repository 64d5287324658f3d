"""Paints map pictures out of the city's sprites: on grass, or as an ink drawing on paper."""
import json
import xml.etree.ElementTree as ET
from functools import cache
from pathlib import Path

import numpy as np
from PIL import Image, ImageChops, ImageDraw, ImageFilter, ImageOps

ROOT = Path(__file__).parents[2]
SPRITES = ROOT / 'content/sprites'
INK = (86, 52, 24)
SNOW = np.array([(252, 251, 249), (196, 211, 238)], 'f4')  # in the sun and in the shade
ACROSS, DOWN = 0.516, 0.258  # from one cell of the city to the next, in its units


winter = False  # whether snow lies on everything
white_with_frost = {'tree_blossom', 'tree_gold', 'tree_apple'}  # the trees whose leaves are grey with frost in winter


def sprite(name):
    """The picture, the pixel of its plot's upper corner, its pixels per unit, and how many cells it covers."""
    return _load(name, winter)


@cache
def _load(name, is_snowy):
    folder, leaf = name.rsplit('/', 1)
    entry = next(entries[leaf] for entries in map(json.loads, map(Path.read_text, (SPRITES / folder).glob('*.json'))) if leaf in entries)
    file = entry.get('file', f'{leaf}.webp')
    image, snow = Image.open(SPRITES / folder / file).convert('RGBA'), SPRITES / 'snow' / folder / file
    if is_snowy and snow.exists():
        layer = Image.open(snow).convert('RGBA').resize(image.size, Image.Resampling.BICUBIC)
        layer.putalpha(ImageChops.multiply(layer.getchannel('A'), image.getchannel('A')))
        if leaf in white_with_frost:
            frosted = ImageOps.colorize(image.convert('L'), '#3d4658', '#eef2fa').convert('RGBA')
            frosted.putalpha(image.getchannel('A'))
            image = Image.blend(image, frosted, 0.8)
        image = Image.alpha_composite(image, layer)
    if 'rect' in entry:
        x, y, width, height = entry['rect']
        image = image.crop((x, y, x + width, y + height))
    return image, entry.get('anchor', (0, 0)), entry.get('pixelsPerUnit', 100), entry.get('cells', (1, 1))


class Layer:
    """A transparent picture in units, with y upwards and the origin in its middle."""

    def __init__(self, width, height, scale):
        self.scale, self.size = scale, (round(width * scale), round(height * scale))
        self.image = Image.new('RGBA', self.size)

    def stamp(self, name, x, y, size=1.0, flip=False):
        """Puts a city sprite so that the middle of its plot lies at that point. The plot's rim is worn off."""
        image, anchor, density, (columns, rows) = sprite(name)
        factor = self.scale * size / density
        middle = (anchor[0] + ACROSS * (columns - rows) / 2 * density, anchor[1] + DOWN * (columns + rows) / 2 * density)
        if columns * rows > 1:
            image = wear_off(image, middle, density, columns, rows)
        image = image.resize([max(1, round(side * factor)) for side in image.size], Image.Resampling.LANCZOS)
        if flip:
            image = image.transpose(Image.Transpose.FLIP_LEFT_RIGHT)
        across = image.width - middle[0] * factor if flip else middle[0] * factor
        spot = Image.new('RGBA', self.size)
        spot.paste(image, (round(self.size[0] / 2 + x * self.scale - across),
                           round(self.size[1] / 2 - y * self.scale - middle[1] * factor)))
        self.image = Image.alpha_composite(self.image, spot)


def wear_off(image, middle, density, columns, rows, width=0.32):
    """Fades the lower rim of the plot, so that it grows out of the land."""
    down, across = np.mgrid[0:image.height, 0:image.width]
    down, across = (down - middle[1]) / density / DOWN, (across - middle[0]) / density / ACROSS
    inside = np.minimum(columns / 2 - (down + across) / 2, rows / 2 - (down - across) / 2)
    fade = np.where(down > 0, np.clip((inside - 0.08) / width, 0, 1), 1)
    pixels = np.array(image)
    pixels[..., 3] = pixels[..., 3] * fade
    return Image.fromarray(pixels)


def noise(size, seed, octaves=(6, 12, 24, 48)):
    """Smooth clouds around 0, about -1 to 1."""
    chance, total = np.random.default_rng(seed), np.zeros((size[1], size[0]))
    for octave, cells in enumerate(octaves):
        grid = Image.fromarray(chance.random((cells, cells)).astype('f4') * 2 - 1)
        total += np.asarray(grid.resize(size, Image.Resampling.BICUBIC)) / (1 + octave * 0.8)
    return total / 1.6


def drifts(size, seed, octaves=(4, 7, 12)):
    """How much sun falls on low waves of snow."""
    down, across = np.gradient(noise(size, seed, octaves))
    return 0.72 + 26 * (across * 0.5 + down)


@cache
def winter_plants():
    """What grows in the city in place of a kind of plant."""
    seasons = ET.parse(ROOT / 'content/settings/configurationobjects/seasons.xml')
    plants = seasons.find('.//Item[@season-name="winter"]/SeasonAsset.plants')
    return {plant.get('key'): plant.get('value') for plant in plants}


def ink(image, strength=1.0):
    """The outlines and shades of a picture in brown ink."""
    pixels = np.asarray(image.filter(ImageFilter.GaussianBlur(0.7))).astype('f4') / 255
    cover = pixels[..., 3]
    light = (pixels[..., :3] @ np.array([0.35, 0.5, 0.15])) * cover + (1 - cover)

    def steepness(values):
        down, across = np.gradient(values)
        return np.hypot(down, across)

    edges = np.max([steepness(pixels[..., band] * cover + (1 - cover)) for band in range(3)], 0)
    line = np.clip(edges * 5 - 0.3, 0, 0.8) * (cover > 0.5) + np.clip(steepness(cover) * 2.4, 0, 0.9)
    wash = cover * (0.03 + 0.6 * np.clip(0.66 - light, 0, 1))
    alpha = np.clip(np.maximum(line, wash) * 0.85 * strength, 0, 1)
    result = np.empty((*alpha.shape, 4), 'u1')
    result[..., :3], result[..., 3] = INK, alpha * 255
    return Image.fromarray(result)


def save(image, path, quality=86):
    path.parent.mkdir(parents=True, exist_ok=True)
    image.save(path, quality=quality, alpha_quality=90, method=6)


__all__ = [
    'INK', 'ROOT', 'SNOW', 'SPRITES', 'Image', 'ImageChops', 'ImageDraw', 'ImageFilter', 'Layer', 'drifts', 'ink', 'noise', 'np', 'save', 'sprite',
    'winter_plants',
]
