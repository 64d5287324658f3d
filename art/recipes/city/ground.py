"""The ground: felt that repeats without a seam, and the plots of five by five cells that a city grows by."""
import numpy as np
from PIL import Image, ImageDraw

from .props import *

CELL_PIXELS, PLOT = 186, 5
DENSITY = round(180 * CELL_PIXELS / CELL, 3)  # a whole number of pixels per cell, so that tiles meet exactly


def _noise(rng, size, grain):
    """Periodic, and foreshortened like the ground."""
    fy, fx = np.meshgrid(np.fft.fftfreq(size[1]) / 2, np.fft.fftfreq(size[0]), indexing='ij')
    field = np.fft.ifft2(np.fft.fft2(rng.normal(size=fx.shape)) * np.exp(-(fx**2 + fy**2) * (grain * math.pi) ** 2)).real
    return (field / field.std())[..., None]


def felt(size, dark, light, patches, tufts, flowers):
    rng = np.random.default_rng(random.getrandbits(32))
    mix = (
        0.5
        + patches * _noise(rng, size, 110)
        + 0.07 * _noise(rng, size, 22)
        + 0.08 * _noise(rng, size, 4)
        + 0.1 * _noise(rng, size, 1.3)
    )
    dark, light = np.array(dark), np.array(light)
    image = Image.fromarray(np.clip(dark + (light - dark) * mix, 0, 255).astype(np.uint8)).convert('RGBA')
    for i in range(tufts + flowers):
        mark = _tuft(dark, light) if i < tufts else _flower()
        x, y = random.randrange(size[0]), random.randrange(size[1])
        for dx in (0, -size[0]):
            for dy in (0, -size[1]):
                image.paste(mark.convert('RGB'), (x + dx, y + dy), mark)
    return image


def _tuft(dark, light):
    mark = Image.new('RGBA', (96, 72))
    pen = ImageDraw.Draw(mark)
    pen.ellipse((28, 50, 84, 68), (*(dark * 0.82).astype(int), 150))
    for lean in (-26, 24, -9, 8):
        top = (46 + lean + random.uniform(-5, 5), 14 + abs(lean) * 0.7 + random.uniform(-8, 8))
        pen.polygon(
            [(40 + lean * 0.3, 60), top, (52 + lean * 0.3, 60)], (*(light * (1.08 if lean < 0 else 0.97)).astype(int), 255)
        )
    side = random.randint(4, 7)
    return mark.resize((side * 4, side * 3), Image.Resampling.LANCZOS)


def _flower():
    mark = Image.new('RGBA', (48, 40))
    pen = ImageDraw.Draw(mark)
    colour = random.choice(('#fbf0d2', '#fbf0d2', '#f7d45a', '#f3a9b8'))
    for x, y in around(5, 11):
        pen.ellipse((16 + x, 13 + y * 0.7, 32 + x, 26 + y * 0.7), colour)
    pen.ellipse((19, 15, 29, 24), '#e9a52c')
    return mark.resize((10, 8), Image.Resampling.LANCZOS)


def _diamond(cells):
    """The size of a square of cells with a pixel to spare, and each pixel's grid coordinates."""
    size = (cells * CELL_PIXELS + 4, cells * CELL_PIXELS // 2 + 4)
    down, across = np.mgrid[: size[1], : size[0]] + 0.5
    across, down = (across - size[0] / 2) / CELL_PIXELS, (down - 2) * 2 / CELL_PIXELS
    return size, down + across, down - across


def _inside(x, y, cells):
    """Pixels from the nearest side of the square."""
    return np.minimum(np.minimum(x, cells - x), np.minimum(y, cells - y)) * CELL_PIXELS / math.sqrt(5)


def plot():
    """Mown lawn that can be built on; every second cell is a shade lighter."""
    size, x, y = _diamond(PLOT)
    pixels = np.array(felt(size, (122, 165, 64), (148, 187, 82), 0.03, 45, 10), float)
    pixels[..., :3] *= 1 + 0.016 * np.clip(np.sin(x * math.pi) * np.sin(y * math.pi) * 25, -1, 1)[..., None]
    pixels[..., 3] = np.clip(_inside(x, y, PLOT) + 1.5, 0, 1) * 255
    return Image.fromarray(pixels.astype(np.uint8))


def cell():
    """A white cell with a firm rim, to be tinted."""
    size, x, y = _diamond(1)
    depth = _inside(x, y, 1)
    image = Image.new('RGBA', size, 'white')
    image.putalpha(Image.fromarray((np.clip(depth - 1, 0, 1) * (255 - 140 * np.clip(depth - 4, 0, 1))).astype(np.uint8)))
    return image


def expansion():
    """A plot that can be bought: staked out and roped."""
    corners = [V(p) for p in ((0.2, 0.2), (4.8, 0.2), (4.8, 4.8), (0.2, 4.8))]
    for a, b in zip(corners, corners[1:] + corners[:1]):
        for i in range(5):
            p, q = a.lerp(b, i / 5), a.lerp(b, (i + 1) / 5)
            lathe(*p, 0, [(0.045, 0), (0.05, 0.34), (0, 0.38)], PALEWOOD, 8)
            tube([(*p, 0.28), (*(p + q) / 2, 0.19), (*q, 0.28)], CREAM, 6, 4, 0.014)
        flag(*a, 0, 0.75, YELLOW, 0.34, OAK)


def signboard():
    with at(0.5, 0.5, -45, z=0):
        for x in (-0.3, 0.3):
            beam((x, -0.04, 0), (x, -0.04, 0.95), 0.07, OAK)
        for i in range(3):
            box(-0.42, 0, 0.36 + i * 0.18, 0.84, 0.05, 0.175, BOARD, 0.012)
        box(-0.19, 0.05, 0.575, 0.38, 0.03, 0.11, GILT, 0.012)
        box(-0.055, 0.05, 0.44, 0.11, 0.034, 0.38, GILT, 0.012)
    bush(0.25, 0.75, 0, 0.11, flowers=YELLOW)


TILE = (8 * CELL_PIXELS, 4 * CELL_PIXELS)
drawn('city/ground/grass', (TILE, (108, 153, 58), (140, 180, 76), 0.13, 420, 70), anchor=[0, 0], pixelsPerUnit=DENSITY)(felt)
drawn('city/ground/forest', (TILE, (74, 124, 52), (108, 154, 64), 0.15, 620, 30), anchor=[0, 0], pixelsPerUnit=DENSITY)(felt)
drawn('city/ground/plot', anchor=[PLOT * CELL_PIXELS // 2 + 2, 2], pixelsPerUnit=DENSITY, cells=[PLOT, PLOT])(plot)
drawn('city/ground/cell', anchor=[CELL_PIXELS // 2 + 2, 2], pixelsPerUnit=DENSITY, cells=[1, 1], quality=100)(cell)
sprite('city/ground/expansion', cells=(PLOT, PLOT), shadow='under')(expansion)
sprite('city/ground/expansion_sign', cells=(1, 1), shadow='under')(signboard)
