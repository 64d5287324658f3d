"""What winter brings: the snow that is drawn over the ground's pictures, and what stands and lies in it."""
import numpy as np
from PIL import Image, ImageDraw, ImageFilter

from .ground import CELL_PIXELS, DENSITY, PLOT, TILE, _country, _diamond, _inside, _noise
from .props import *

SHADED, SUNNY, LEVEL = np.array((178, 196, 230)), np.array((250, 250, 250)), 0.8


def _lit(rng, size, waves, grains):
    """Drifts in the light from the upper left."""
    height = sum(strength * _noise(rng, size, grain)[..., 0] for grain, strength in waves)
    slope = height - np.roll(height, (-4, -6), (0, 1))
    light = np.clip(LEVEL + slope + grains * _noise(rng, size, 1.2)[..., 0], 0, 1)[..., None]
    return SHADED + (SUNNY - SHADED) * light


def drifts(size, waves):
    """Like the felt that it covers, it repeats without a seam."""
    return Image.fromarray(_lit(np.random.default_rng(5), size, waves, 0.02).astype(np.uint8))


def hollows():
    """Where the wind has bared or heaped it."""
    size, x, y = _country(360)
    wide = _noise(np.random.default_rng(7), size, 34)
    return Image.fromarray(np.where(wide > 0, (236, 240, 250), (150, 172, 212)).astype(np.uint8))


def plot():
    """Raked smooth, with the cells just showing."""
    size, x, y = _diamond(PLOT)
    pixels = _lit(np.random.default_rng(9), size, ((70, 1.3), (26, 0.16)), 0.012)
    level = SHADED + (SUNNY - SHADED) * LEVEL
    pixels = level + (pixels - level) * np.clip(_inside(x, y, PLOT) / 70, 0, 1)[..., None]  # so that plots join
    pixels *= 1 - 0.014 * (np.clip(np.sin(x * math.pi) * np.sin(y * math.pi) * 25, -1, 1) * 0.5 + 0.5)[..., None]
    return Image.fromarray(np.clip(pixels, 0, 255).astype(np.uint8))


drawn('snow/city/ground/grass', (TILE, ((96, 1.7), (36, 0.3))), quality=80)(drifts)
drawn('snow/city/ground/forest', (TILE, ((70, 2.2), (24, 0.3))), quality=70)(drifts)
drawn('snow/city/ground/patches', quality=70)(hollows)
drawn('snow/city/ground/plot', quality=82)(plot)


def bare_tree(size, bark):
    """Boughs that fork twice."""
    with place(0.5, 0.5, scale=size):
        living_wood(0, 0, 0, 0.5, 0.036, bark=bark)
        for i in range(7):
            a, rise = i * 2.4 + random.uniform(-0.2, 0.2), random.uniform(0.85, 1.2)
            reach = 0.42 - 0.25 * (rise - 0.85)
            tip = V((math.cos(a) * reach, math.sin(a) * reach, rise))
            elbow = V((tip.x * 0.55, tip.y * 0.55, 0.42 + (rise - 0.42) * 0.5))
            tube([(0, 0, 0.4, 0.036), (*elbow, 0.026), (*tip, 0.009)], bark, 7, 4)
            for side in (-1.1, -0.4, 0.5, 1.2):
                start = elbow.lerp(tip, random.uniform(0, 0.5))
                twig = start + V((math.cos(a + side) * 0.2, math.sin(a + side) * 0.2, random.uniform(0.08, 0.22)))
                tube([(*start, 0.018), (*twig, 0.006)], bark, 6, 2)


def drift(size):
    """Snow that the wind has heaped up, longer than wide."""
    with place(0.5, 0.5, turn=random.choice((-20, 15, 40)), scale=(size, size * 0.55, size)):
        for x, r in ((-0.3, 0.2), (0, 0.3), (0.28, 0.18)):
            lathe(x, random.uniform(-0.08, 0.08), 0, [(r * 1.5, 0), (r * 1.1, r * 0.36), (r * 0.5, r * 0.7), (0, r * 0.8)], SNOW, 20, smooth=3)


def snowman():
    with place(0.5, 0.5, turn=-45):
        for z, r in ((0.15, 0.19), (0.4, 0.14), (0.6, 0.1)):
            ball(0, 0, z, r, SNOW, 0.95)
        lathe(0, 0, 0.68, [(0.12, 0), (0.12, 0.02), (0.075, 0.025), (0.07, 0.13), (0, 0.135)], INK, 16)
        rod((0, 0.09, 0.6), (0.01, 0.22, 0.585), 0.018, Paint('#f08a2c'))
        for x, z in ((-0.035, 0.635), (0.035, 0.635), (0, 0.44), (0, 0.36)):
            ball(x, 0.09 if z > 0.5 else 0.135, z, 0.014, INK, seg=8)
        lathe(0, 0, 0.49, [(0.1, 0), (0.12, 0.02), (0.1, 0.045)], RED, 16)
        for side in (-1, 1):
            tube([(side * 0.12, 0, 0.43, 0.012), (side * 0.27, 0.03, 0.54, 0.009), (side * 0.33, 0.04, 0.62, 0.005)], BARK, 5, 2)


for name, recipe in dict(
    tree_bare_0=(bare_tree, 1.15, BARK), tree_bare_1=(bare_tree, 1.35, BARK.but('#8a6244')),
    tree_bare_2=(bare_tree, 1.0, SILVERBARK), drift_0=(drift, 0.75), drift_1=(drift, 1.05), snowman=(snowman,),
).items():
    sprite(f'city/scenery/{name}', args=recipe[1:], cells=(1, 1), sheet='winter', quality=90)(recipe[0])


def tracks(stride, print_size, wanderer):
    """Prints from one end of a row of cells to the other, pressed into the snow."""
    size = 3 * CELL_PIXELS, 3 * CELL_PIXELS // 2
    shadow = Image.new('L', size)
    pen = ImageDraw.Draw(shadow)
    for step in range(int(size[0] / stride)):
        x = step * stride
        y = size[1] * (0.8 - 0.6 * x / size[0]) + 16 * math.sin(x / 70 + wanderer)
        for along, across in ((0, 0), (stride * 0.3, -7)) if step % 2 else ((0, 5), (stride * 0.3, -3)):
            px, py = x + along, y + across
            pen.ellipse((px - print_size, py - print_size * 0.6, px + print_size, py + print_size * 0.6), 255)
    fade = np.clip(np.minimum(np.arange(size[0]), size[0] - np.arange(size[0])) / 90, 0, 1)
    soft = np.asarray(shadow.filter(ImageFilter.GaussianBlur(1))) / 255 * fade
    rim = np.roll(soft, (2, 2), (0, 1)) * (1 - soft)
    colour = np.where(rim[..., None] > soft[..., None], (255, 255, 255), (132, 152, 200))
    return Image.fromarray(np.dstack([colour, np.maximum(soft * 0.75, rim * 0.8) * 255]).astype(np.uint8))


for number, recipe in enumerate(((34, 5, 0), (26, 3.4, 2))):
    drawn(f'city/scenery/tracks_{number}', recipe, sheet='winter', quality=90, pixelsPerUnit=DENSITY, anchor=[279, 139])(tracks)
