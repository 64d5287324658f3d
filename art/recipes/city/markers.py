"""What floats over the city: bubbles, sparkles, dust and leaves. All are drawn four times too large and then shrunk."""
import math

import numpy as np
from PIL import Image, ImageDraw, ImageFilter

from kit import *

FINE = 4
OUTLINE = '#32190b'


def _mask(size, draw):
    mask = Image.new('L', (size[0] * FINE, size[1] * FINE))
    draw(ImageDraw.Draw(mask), lambda *numbers: [n * FINE for n in numbers])
    return mask


def _lay(image, mask, top, bottom=None, strength=1):
    """Fills the mask with a colour, or with a fade from its top to its bottom."""
    _, first, _, last = mask.getbbox()
    share = np.clip((np.arange(mask.height) - first) / (last - first), 0, 1)[:, None, None]
    upper, lower = (np.array(Image.new('RGB', (1, 1), colour), float) for colour in (top, bottom or top))
    layer = Image.fromarray(np.repeat(upper + (lower - upper) * share, mask.width, 1).astype(np.uint8))
    layer.putalpha(mask.point(lambda value: value * strength))
    image.alpha_composite(layer)


def _sheet(size):
    return Image.new('RGBA', (size[0] * FINE, size[1] * FINE))


def _shrunk(image):
    return image.resize((image.width // FINE, image.height // FINE), Image.Resampling.LANCZOS)


def bubble(radius, face):
    """A brass ring around a face, with a tip that points at the roof."""
    size = (140, 160)

    def shape(inset, tip, down=0):
        def draw(pen, at):
            box = at(inset, inset + down, 139 - inset, 139 - inset + down)
            pen.rounded_rectangle(box, max(radius - inset, 6) * FINE, 255)
            if tip:
                pen.polygon(at(44 + inset, 124 + down, 96 - inset, 124 + down, 70, 163 - inset * 1.7 + down), 255)

        return _mask(size, draw)

    image = _sheet(size)
    _lay(image, shape(5, True, 3).filter(ImageFilter.GaussianBlur(2 * FINE)), OUTLINE, strength=0.45)
    _lay(image, shape(4, True), OUTLINE)
    _lay(image, shape(8, True), '#ffe694', '#c98a26')
    _lay(image, shape(15, False), '#8a5416')
    _lay(image, shape(17, False), *face)
    return _shrunk(image)


def idle():
    """Three sleepy letters."""
    size = (110, 110)
    image = _sheet(size)
    for x, y, side in ((12, 76, 19), (36, 46, 25), (66, 13, 31)):
        stroke = [(x, y), (x + side, y), (x, y + side), (x + side, y + side)]
        for width, colours in ((side * 0.24 + 8, (OUTLINE,)), (side * 0.24 + 1, ('#ffffff', '#a9dcff'))):

            def draw(pen, at):
                for a, b in zip(stroke, stroke[1:]):
                    pen.line(at(*a, *b), 255, round(width * FINE))
                for px, py in stroke:
                    pen.ellipse(at(px - width / 2, py - width / 2, px + width / 2, py + width / 2), 255)

            _lay(image, _mask(size, draw), *colours)
    return _shrunk(image)


def sparkle():
    size = (64, 64)
    turns = [i * math.tau / 64 for i in range(64)]
    star = [n for a in turns for n in (32 + 30 * math.cos(a) ** 5, 32 + 30 * math.sin(a) ** 5)]
    image = _sheet(size)
    halo = _mask(size, lambda pen, at: pen.ellipse(at(19, 19, 45, 45), 255)).filter(ImageFilter.GaussianBlur(6 * FINE))
    _lay(image, halo, '#ffd95c')
    _lay(image, _mask(size, lambda pen, at: pen.polygon(at(*star), 255)), '#fffdf0')
    return _shrunk(image)


def puff():
    size = (96, 96)
    image = _sheet(size)
    for x, y, r in ((50, 36, 24), (28, 52, 20), (69, 54, 20), (47, 61, 23)):
        ball = _mask(size, lambda pen, at: pen.ellipse(at(x - r, y - r, x + r, y + r), 255))
        _lay(image, ball.filter(ImageFilter.GaussianBlur(1.5 * FINE)), '#fdf3da', '#d9c096')
    return _shrunk(image)


def drifting_leaf(*colours):
    size = (40, 24)
    upper = [(2 + i * 3, 12 - 9 * math.sin(math.pi * (i / 12) ** 0.8)) for i in range(13)]
    outline = [n for x, y in upper + [(x, 24 - y) for x, y in reversed(upper)] for n in (x, y)]
    image = _sheet(size)
    _lay(image, _mask(size, lambda pen, at: pen.polygon(at(*outline), 255)), *colours)
    return _shrunk(image)


def silhouette():
    """Stands for a building whose picture is missing."""
    size = (200, 200)
    house = (100, 18, 132, 48, 132, 30, 154, 30, 154, 69, 190, 104, 166, 104, 166, 184, 118, 184, 118, 126, 82, 126, 82, 184)
    image = _sheet(size)
    _lay(image, _mask(size, lambda pen, at: pen.polygon(at(*house, 34, 184, 34, 104, 10, 104), 255)), '#8a6238', strength=0.55)
    return _shrunk(image)


def _marker(name, draw, *args, **options):
    drawn(f'city/markers/{name}', args, sheet='sheet', quality=95, pixelsPerUnit=180, **options)(draw)


for _name, _radius in (('bubble', 70), ('sign', 30)):
    _marker(_name, bubble, _radius, ('#fffaea', '#f3dca8'), anchor=[70, 70])
    _marker(f'{_name}_red', bubble, _radius, ('#e85a58', '#a8242f'), anchor=[70, 70])
_marker('idle', idle)
_marker('sparkle', sparkle)
_marker('puff', puff)
_marker('leaf', drifting_leaf, '#f7cf55', '#dd8a2a')
_marker('petal', drifting_leaf, '#fff0f2', '#f3a9b8')
_marker('building_silhouette', silhouette)
