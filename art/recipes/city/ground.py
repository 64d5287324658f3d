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


# The country around a map of 50 by 50 cells, as the game shows it: how far beyond the map's corners, in cells.
MAP_SIDE, BESIDE, ABOVE = 50, 25.2, 31


def _country(width):
    """The size of a small picture of the whole country, and each pixel's grid coordinates."""
    across, down = 2 * (MAP_SIDE + BESIDE), 2 * (MAP_SIDE + ABOVE)
    size = (width, round(width * down / across / 2))
    v, u = np.mgrid[: size[1], : size[0]] + 0.5
    difference, total = (u / size[0] - 0.5) * across, v / size[1] * down - ABOVE
    return size, (total + difference) / 2, (total - difference) / 2


def patches():
    """Meadows, moss and dry ground, which keep the tiled grass from looking tiled."""
    size, x, y = _country(360)
    rng = np.random.default_rng(7)
    wide, fine = _noise(rng, size, 34)[..., 0], _noise(rng, size, 9)[..., 0]
    kind = np.clip((wide + 0.35 * fine) * 0.6, -1, 1)[..., None]
    colour = np.where(kind > 0, (186, 186, 92), (52, 100, 78))
    alpha = np.abs(kind[..., 0]) ** 1.4 * 105
    return Image.fromarray(np.dstack([colour, alpha]).astype(np.uint8))


def haze():
    """The far country behind the cliffs fades into the morning air."""
    size, x, y = _country(200)
    far = np.maximum(-x, 0) + np.maximum(-y, 0)
    alpha = np.clip((far - 9) / 30, 0, 1) ** 0.8 * 205
    return Image.fromarray(np.dstack([np.full(size[::-1], v) for v in (206, 226, 226)] + [alpha]).astype(np.uint8))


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
    pixels = np.array(felt(size, (126, 160, 78), (150, 181, 96), 0.03, 45, 10), float)
    pixels[..., :3] *= 1 + 0.016 * np.clip(np.sin(x * math.pi) * np.sin(y * math.pi) * 25, -1, 1)[..., None]
    pixels[..., 3] = np.clip(_inside(x, y, PLOT) + 1.5, 0, 1) * 255
    return Image.fromarray(pixels.astype(np.uint8))


def turf():
    """A round of grass with a frayed rim, on which buildings stand in windows."""
    size = 640, 320
    pixels = np.array(felt(size, (122, 158, 76), (152, 184, 98), 0.05, 60, 16), float)
    y, x = np.mgrid[: size[1], : size[0]] + 0.5
    rng = np.random.default_rng(3)
    reach = np.hypot(x * 2 / size[0] - 1, y * 2 / size[1] - 1) + 0.012 * _noise(rng, size, 9)[..., 0] + 0.012 * _noise(rng, size, 2)[..., 0]
    pixels[..., 3] = np.clip((0.97 - reach) / 0.1, 0, 1) * 255
    return Image.fromarray(pixels.astype(np.uint8))


def plinth():
    """What the great prizes of events stand on: a drum of wood and brass with a lawn on top, whose radius is 2."""
    lathe(0, 0, -0.62, [(2.12, 0), (2.12, 0.1), (2.02, 0.16)], OAK, 64, 0.02)
    lathe(0, 0, -0.46, [(1.98, 0), (1.98, 0.34)], BOARD, 64)
    for x, y in around(28, 1.99):
        if x + y > -0.6:
            with place(x, y, -0.47, turn=math.degrees(math.atan2(-x, y))):
                box(-0.035, -0.03, 0, 0.07, 0.07, 0.34, OAK, 0.012)
    for z, r in ((-0.47, 2.03), (-0.12, 2.05)):
        with place(z=z):
            ring(r, 0.045, GILT)
    for x, y in around(14, 2.02, 0.11):
        with place(x, y, -0.29, turn=math.degrees(math.atan2(-x, y))):
            slab([(a, b) for a, b in star(0.1)], 0.04, GILT, 0.01)
    lathe(0, 0, -0.12, [(2.02, 0), (2.02, 0.07), (1.96, 0.12)], LAWN, 64, 0.02)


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
drawn('city/ground/grass', (TILE, (112, 148, 72), (142, 173, 90), 0.13, 420, 70), anchor=[0, 0], pixelsPerUnit=DENSITY)(felt)
drawn('city/ground/forest', (TILE, (80, 122, 66), (112, 149, 78), 0.15, 620, 30), anchor=[0, 0], pixelsPerUnit=DENSITY)(felt)
drawn('city/ground/plot', anchor=[PLOT * CELL_PIXELS // 2 + 2, 2], pixelsPerUnit=DENSITY, cells=[PLOT, PLOT])(plot)
drawn('city/ground/cell', anchor=[CELL_PIXELS // 2 + 2, 2], pixelsPerUnit=DENSITY, cells=[1, 1], quality=100)(cell)
drawn('city/ground/turf')(turf)
sprite('city/ground/plinth', shadow=None, cell=CELL * 1.2, samples=32)(plinth)
sprite('city/ground/expansion', cells=(PLOT, PLOT), shadow='under')(expansion)
sprite('city/ground/expansion_sign', cells=(1, 1), shadow='under')(signboard)
drawn('city/ground/patches', quality=70)(patches)
drawn('city/ground/haze', quality=70)(haze)


def new_land(gift):
    """A piece of country lifted out of the ground, for the cards that offer it."""
    for z, grow, paint in ((-0.75, -0.25, EARTH.but('#8a6440')), (-0.4, 0, EARTH), (-0.1, 0.03, LAWN)):
        box(-grow, -grow, z, 5 + 2 * grow, 5 + 2 * grow, 0.36 if z < -0.1 else 0.16, paint, 0.09)
    fence([(0.3, 4.7), (0.3, 0.3), (4.7, 0.3)], PLANK, 0.45, 0.35)
    gift()


def _treasure():
    with at(2.4, 2.4):
        crystals(2.3, glass('#58b8f4', 0.35), 8)
    for x, y, size in ((3.7, 3.2, 0.9), (1.3, 3.7, 0.7)):
        with at(x, y):
            crystals(size, glass('#8fd4ff', 0.35), 5)
    sparkles(2.6, 2.6, 1.8, 1.2, 6, GLOW.but('#fff6d0', glow=1))
    round_tree(0.95, 1.1, FLOOR, 1.6, BLOSSOM)


def _surveyed():
    stakes = [(1.2, 1.2), (3.9, 1.2), (3.9, 3.9), (1.2, 3.9)]
    for a, b in zip(stakes, stakes[1:] + stakes[:1]):
        rod((*a, FLOOR), (*a, 0.75), 0.06, PALEWOOD)
        rod((*a, 0.6), (*b, 0.6), 0.02, CREAM)
        flag(*a, 0.6, 0.8, RED, 0.5)
    with at(2.5, 2.4, scale=2):
        block_pile(MASONRY, 3, 0.26)
    with at(3.2, 3.2, -30, 1.9):
        plank_stack(3, 0.7)
    with place(scale=2.1):
        figurine(0.85, 1.75, 0.03, 0.42, BLUE, hat=THATCH, pose=('wave', 'hip'))


def _conquered():
    with at(1.9, 1.8, scale=1.9):
        lathe(0, 0, 0, [(0.62, 0), (0.58, 0.5), (0, 1.15)], CREAM, 8)
        for i in range(4):
            with place(turn=i * 90 + 22):
                slab([(-0.12, 0), (0.12, 0), (0, 0.5)], 0.02, RED, y=0.58)
    for x, y, paint in ((3.9, 1.2, RED), (1.2, 3.9, BLUE)):
        standard(x, y, paint, 2.2)
    with at(3.5, 3.5, -45, 1.3, 0.75):
        shield(RED)
        for s in (-1, 1):
            with place(-s * 0.4, -0.05, -0.1, lean=s * 38, scale=0.9):
                sword()


for kind, gift in dict(premium=_treasure, reward=_surveyed, victory=_conquered).items():
    sprite(f'city/ground/tileset_{kind}', args=(gift,), shadow=None, cell=CELL * 0.36, samples=24)(new_land)
