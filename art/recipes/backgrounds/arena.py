"""The field where tournaments are held: tents and banners on both sides, and the barrier that the riders pass."""
import random

from kit import *
from kit import shapes
from PIL import Image

from .diorama import Diorama, Hour
from .land import *

EYE, TARGET, LENS = (0, 25, 7.5), (0, -1.5, 2.3), 33

NOON = Hour((-0.62, 0.5, 0.6), '#ffeccc', 4, 0.8, ('#fff0d0', '#b5e0f5', '#6cb8ee'), '#cfe2ee', (0.1, -0.1), 0.16)
EVENING = Hour((-0.7, 0.3, 0.4), '#ffc08a', 3.6, 0.7, ('#ffd9a0', '#e79ab8', '#7a5ac0'), '#d8a8c8', (0.5, 0.05), 0.3)

# Each is a pair of cloths, the second mostly cream.
CLOTHS = dict(
    noon=(('#c8323a', '#fff3d6'), ('#2f62b5', '#fff3d6'), ('#efb534', '#c8323a')),
    evening=(('#7a3cc4', '#fff3d6'), ('#efb534', '#fff3d6'), ('#9448d8', '#efb534')),
)


def cloth(colour):
    return CREAM.but(colour, rough=0.8, tint=0.02)


def tent(colours, r=1.1, wall=1.0, top=2.4):
    def build():
        n = 16
        ring = lambda radius, z: [(x, y, z) for x, y in zip(radius * np.cos(np.arange(n) * math.tau / n), radius * np.sin(np.arange(n) * math.tau / n))]
        low, eaves, brim = ring(r, 0), ring(r * 1.04, wall), ring(r * 1.16, wall - 0.06)
        for i in range(n):
            j, paint = (i + 1) % n, cloth(colours[i % 2])
            add([low[i], low[j], eaves[j], eaves[i], (0, 0, 0.5)], [(0, 1, 2, 3), (0, 1, 4), (1, 2, 4), (2, 3, 4), (3, 0, 4)], paint)
            add([brim[i], brim[j], (0, 0, top), (0, 0, wall - 0.1)], [(0, 1, 2), (0, 1, 3), (1, 2, 3), (2, 0, 3)], paint)
        ball(0, 0, top, 0.09, BRASS)
        flag(0, 0, top, 0.9, cloth(colours[0]), 0.7)

    return build


def mast(colour):
    def build():
        flag(0, 0, 0, 3.4, cloth(colour), 1.1)

    return build


def watchers(seed):
    def build():
        chance = random.Random(seed)
        robes = ['#c8323a', '#2f62b5', '#18a394', '#efb534', '#9448d8']
        chance.shuffle(robes)
        for i, robe in enumerate(robes):
            pose = chance.choice((('wave', 'rest'), ('rest', 'hip'), ('wave', 'wave')))
            figurine(i * 0.55 - 1.1, 0, 0, 0.62, cloth(robe), pose=pose)

    return build


def barrier(colours):
    def build():
        for i in range(16):
            box(i - 8, -0.06, 0, 1, 0.12, 0.72, cloth(colours[i % 2]), 0.02)
            box(i - 8.06, -0.1, 0, 0.12, 0.2, 0.86, TIMBER, 0.02)
        box(-8.1, -0.12, 0.72, 16.2, 0.24, 0.1, TIMBER, 0.03)

    return build


def ground(is_winter):
    x, y = np.meshgrid(np.linspace(-60, 60, 300), np.linspace(-90, 24, 300), indexing='ij')
    grass = blend(rgb('#6ea338'), rgb('#9cbe48'), 0.5 + 0.6 * swell(x, y, 2.2, 5))
    field = step(4.6, 3.6, np.abs(y - 4) + 0.4 * swell(x, y, 0.9, 7))
    colours = snowy(x, y, field * 0.6) if is_winter else blend(grass, rgb('#dcc088'), field * 0.9)
    height = 0.1 * swell(x, y, 4, 3) + step(-16, -50, y) * (5 + 3 * swell(x, y, 9, 4))
    plane(x, y, height, colours, Brushed('#000006', rough=1))


def field(hour, colours, is_winter=False):
    random.seed(4)
    scene = Diorama(EYE, TARGET, LENS, hour)
    ground(is_winter)
    scene.settle()
    crowds = [watchers(seed) for seed in range(3)]
    scene.put(barrier(colours[0]), 0, 3.6, 0, 1.15, -45)
    for i, (x, y, size) in enumerate(
        ((-13.4, -1, 1.7), (-9.6, -3.6, 1.5), (-6, -2.2, 1.25), (-2.6, -5, 1.3), (2.4, -5.2, 1.35), (5.8, -2.4, 1.3), (9.8, -3.4, 1.6), (13.6, -0.8, 1.7),
         (-16.4, -5, 1.5), (16.6, -5, 1.5), (-6.6, -8.4, 1.3), (7, -8.6, 1.3))
    ):
        scene.put(tent(colours[i % 3]), x, y, 0, size)
    for i, x in enumerate((-15.6, -11.6, -7.8, -4.2, 4.2, 7.8, 11.6, 15.6)):
        scene.put(mast(colours[i % 3][0]), x, 0.6, 0, 1.1)
    for i, x in enumerate((-10.4, -7, -3.4, 0, 3.4, 6.8, 10.2)):
        scene.put(crowds[i % 3], x, -0.2 + random.uniform(-0.3, 0.3), 0, 1.1)
    for _ in range(260):
        x, y = random.uniform(-40, 40), random.uniform(-48, -11)
        scene.put('scenery/' + random.choice(('tree_oak_0', 'tree_oak_1', 'tree_fir_0', 'tree_poplar')), x, y, float(step(-16, -50, y)) * 5, random.uniform(1.2, 1.8), random.uniform(-40, 40))
    if is_winter:
        scene.snow()
    return scene.photograph()


def grained(picture):
    """A little noise, without which an even sky is saved in steps and blocks."""
    noise = np.random.default_rng(2).normal(0, 2.2, (picture.height, picture.width, 1))
    return Image.fromarray(np.clip(np.asarray(picture) + noise, 0, 255).astype(np.uint8))


def arena(hour, colours, is_winter=False):
    return field(hour, colours, is_winter).crop((0, 300, 1920, 860)).resize((1440, 420), Image.Resampling.LANCZOS)


def snowed_in(hour, colours):
    return grained(field(hour, colours, True))


for name, light in (('arena', (NOON, CLOTHS['noon'])), ('arena_bonus', (EVENING, CLOTHS['evening']))):
    drawn(f'ui/tournament/{name}', args=light, quality=82)(arena)
    drawn(f'snow/ui/tournament/{name}', args=(*light, True), quality=65)(arena)
drawn('backgrounds/battle', args=(EVENING, CLOTHS['evening']), quality=82)(field)
drawn('snow/backgrounds/battle', args=(EVENING, CLOTHS['evening']), quality=90)(snowed_in)
