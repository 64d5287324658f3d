"""Paints map pictures out of the city's sprites: on grass, or as an ink drawing on paper."""
import json
import xml.etree.ElementTree as ET
from functools import cache
from pathlib import Path

import numpy as np
from PIL import Image, ImageChops, ImageDraw, ImageFilter

ROOT = Path(__file__).parents[2]
SPRITES = ROOT / 'content/sprites'
INK = (86, 52, 24)
SNOW = np.array([(252, 251, 249), (196, 211, 238)], 'f4')  # in the sun and in the shade
FROST = np.array([(134, 182, 184), (238, 251, 249)], 'f4')  # on leaves, in the shade and in the sun
ACROSS, DOWN = 0.516, 0.258  # from one cell of the city to the next, in its units


winter = False  # whether snow lies on everything
white_with_frost = {'tree_blossom', 'tree_gold', 'tree_apple'}  # the trees whose leaves are white with frost in winter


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
            image = frost(image)
        image = Image.alpha_composite(image, layer)
    if 'rect' in entry:
        x, y, width, height = entry['rect']
        image = image.crop((x, y, x + width, y + height))
    return image, entry.get('anchor', (0, 0)), entry.get('pixelsPerUnit', 100), entry.get('cells', (1, 1))


def frost(image):
    """The picture of a tree with frost on its leaves. Its trunk keeps its colours: it is brown, or nearly grey."""
    pixels = np.asarray(image).astype('f4')
    red, green, blue = (pixels[..., band] for band in range(3))
    light = np.clip((0.3 * red + 0.6 * green + 0.1 * blue - 40) / 120, 0, 1)[..., None]
    is_brown = np.maximum(green, blue) / (red + 1) < 0.7
    is_grey = np.ptp(pixels[..., :3], 2) < 0.3 * pixels[..., :3].max(2)
    leaves = np.where(is_brown | is_grey, 0, 0.92)[..., None]
    white = FROST[0] + (FROST[1] - FROST[0]) * light ** 0.7
    return Image.fromarray(np.dstack([pixels[..., :3] * (1 - leaves) + white * leaves, pixels[..., 3]]).astype('u1'))


def scaled(image, factor):
    return image.resize([max(1, round(side * factor)) for side in image.size], Image.Resampling.LANCZOS)


def pen(image, factor, fine=4):
    """The picture at that size, drawn with a pen. Its colours say how much ink there is: black is bare paper, and white is all ink."""
    width, height = (max(1, round(side * factor)) for side in image.size)
    margin = 2 * fine
    large = Image.new('RGBA', (width * fine + 2 * margin, height * fine + 2 * margin))
    large.paste(image.resize((width * fine, height * fine), Image.Resampling.LANCZOS), (margin, margin))
    cover = blurred(large.getchannel('A').filter(ImageFilter.MedianFilter(7)), 1.6)
    # The filters remove tiles and leaves. Lines remain where one wall or roof ends and the next begins.
    flat = Image.alpha_composite(Image.new('RGBA', large.size, (230, 230, 230)), large).convert('RGB')
    flat = flat.filter(ImageFilter.MedianFilter(7)).filter(ImageFilter.MedianFilter(9))
    flat = np.dstack([blurred(band, 1.2) for band in flat.split()])
    lines = np.clip((np.max([steepness(flat[..., band]) for band in range(3)], 0) - 0.04) * 30, 0, 1)
    lines *= np.clip((blurred(grey(lines), 5) - 0.08) * 14, 0, 1)  # removes single specks
    shade = np.clip((0.62 - flat @ np.array([0.35, 0.5, 0.15], 'f4')) * 0.66, 0, 1)
    outline = np.clip((steepness(cover) - 0.09) * 12, 0, 1)
    ink = grey(np.maximum(np.maximum(thick(lines, 3) * 0.85, shade) * (cover > 0.5), thick(outline, 5) * (cover > 0.2)))
    drawing = Image.merge('RGBA', (ink, ink, ink, large.getchannel('A')))
    inner = (margin, margin, large.width - margin, large.height - margin)
    return drawing.crop(inner).resize((width, height), Image.Resampling.BOX)


def grey(values):
    return Image.fromarray((values * 255).astype('u1'))


def thick(lines, width):
    return np.asarray(grey(lines).filter(ImageFilter.MaxFilter(width))).astype('f4') / 255


def blurred(band, width):
    return np.asarray(band.filter(ImageFilter.GaussianBlur(width))).astype('f4') / 255


def steepness(values):
    down, across = np.gradient(values)
    return np.hypot(down, across)


class Layer:
    """A transparent picture in units, with y upwards and the origin in its middle."""

    scaled = staticmethod(scaled)

    def __init__(self, width, height, scale):
        self.scale, self.size = scale, (round(width * scale), round(height * scale))
        self.image = Image.new('RGBA', self.size)

    def stamp(self, name, x, y, size=1.0, flip=False):
        """Puts a city sprite so that the middle of its plot lies at that point."""
        image, middle, density = rooted(name)
        factor = self.scale * size / density
        image = self.scaled(image, factor)
        if flip:
            image = image.transpose(Image.Transpose.FLIP_LEFT_RIGHT)
        across = image.width - middle[0] * factor if flip else middle[0] * factor
        spot = Image.new('RGBA', self.size)
        spot.paste(image, (round(self.size[0] / 2 + x * self.scale - across),
                           round(self.size[1] / 2 - y * self.scale - middle[1] * factor)))
        self.image = Image.alpha_composite(self.image, spot)


class Drawing(Layer):
    """A layer whose pictures are drawn with a pen."""

    scaled = staticmethod(pen)


def rooted(name):
    """A picture whose plot has a worn rim, the pixel in the plot's middle, and the picture's pixels per unit."""
    image, anchor, density, (columns, rows) = sprite(name)
    middle = (anchor[0] + ACROSS * (columns - rows) / 2 * density, anchor[1] + DOWN * (columns + rows) / 2 * density)
    if columns * rows > 1:
        image = wear_off(image, middle, density, columns, rows)
    return image, middle, density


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


def save(image, path, quality=86):
    path.parent.mkdir(parents=True, exist_ok=True)
    image.save(path, quality=quality, alpha_quality=90, method=6)


__all__ = [
    'INK', 'ROOT', 'SNOW', 'SPRITES', 'Drawing', 'Image', 'ImageChops', 'ImageDraw', 'ImageFilter', 'Layer', 'drifts', 'noise', 'np',
    'save', 'sprite', 'winter_plants',
]
