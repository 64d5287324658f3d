"""The field where tournaments are held: tents and banners on both sides, and the barrier that the riders pass."""
import random

from kit import *
from kit import shapes
from PIL import Image

from ..city.props import BOARD, OAK, awning
from .diorama import Diorama, Hour
from .land import *
from .valley import blades

EYE, TARGET, LENS = (0, 25, 7.5), (0, -1.5, 2.3), 33

NOON = Hour((-0.62, 0.5, 0.6), '#ffeccc', 4, 0.8, ('#fff0d0', '#b5e0f5', '#6cb8ee'), '#cfe2ee', (0.1, -0.1), 0.16)
EVENING = Hour((-0.7, 0.3, 0.4), '#ffc08a', 3.6, 0.7, ('#ffd9a0', '#c078b4', '#8660c0', '#6248b0'), '#d8a8c8', (0.08, 0.24), 0.3)

# Each is a pair of cloths, the second mostly cream.
CLOTHS = dict(
    noon=(('#c8323a', '#fff3d6'), ('#2f62b5', '#fff3d6'), ('#efb534', '#c8323a')),
    evening=(('#7a3cc4', '#fff3d6'), ('#efb534', '#fff3d6'), ('#9448d8', '#efb534')),
)

ROBES = ('#cc4f40', '#4a78b8', '#e6b04a', '#8a62b8', '#56a070', '#f0e2c0', '#d98aa0', '#62a8b4', '#a9ba62', '#e88e70', '#b6bccb')
CHEERS = [pose.split() for pose in ('rest hip', 'wave rest', 'chest chest', 'wave wave', 'hip rest', 'rest wave', 'offer offer')]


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


def stand(x, y, turn, colour):
    """Steps for spectators, with an awning. Returns the places on them, as (x, y, z)."""
    places = []
    with place(x, y, turn=turn):
        for row in range(3):
            box(-3.2, -0.95 * (row + 1), 0, 6.4, 0.95, 0.35 + 0.6 * row, BOARD, 0.03)
            places += [position() @ V((0.76 * i - 2.7, -0.95 * row - 0.45, 0.35 + 0.6 * row)) for i in range(8)]
        for side in (-3.25, 3.25):
            beam((side, -1.3, 0), (side, -1.3, 4.05), 0.12, OAK)
            beam((side, -2.95, 0), (side, -2.95, 4.4), 0.12, OAK)
            flag(side, -1.3, 3.95, 0.9, cloth(colour), 0.6)
        with place(0, -3.1, scale=(3.3, 2.1, 3.3)):
            awning(2.05, 0.95, 1.35, cloth(colour))
    return places


def spectator(number):
    """Somebody in the crowd. Every sixth waves a flag."""

    def build():
        has_flag = number % 6 == 0
        pose = ('wave', 'hip') if has_flag else CHEERS[number % len(CHEERS)]
        hat = THATCH if number % 7 == 3 else None
        with place(-number):
            figurine(number, 0, 0, 0.96, cloth(ROBES[number % len(ROBES)]), hat=hat, elf=number % 5 == 4, pose=pose)
        if has_flag:
            with place(turn=-45, scale=0.96):
                x, y, z = position() @ V(hand_at('wave'))
            flag(x, y, z - 0.2, 0.85, cloth(ROBES[number % 4]), 0.5, OAK)

    return build


def barrier(colours):
    def build():
        for i in range(28):
            box(i - 14, -0.06, 0, 1, 0.12, 0.5, cloth(colours[i % 2]), 0.02)
            box(i - 14.06, -0.1, 0, 0.12, 0.2, 0.64, TIMBER, 0.02)
        box(-14.1, -0.12, 0.5, 28.2, 0.24, 0.1, TIMBER, 0.03)

    return build


def gather(scene, places):
    """Fills most places on the stands. Behind the barrier people stand in loose groups, half turned to each other."""
    chance = random.Random(7)
    folk = [spectator(number) for number in range(44)]
    chance.shuffle(folk)
    spots = [(*spot, chance.uniform(-24, 24)) for spot in places if chance.random() < 0.85]
    x = -13.5
    while x < 13.5:
        is_before_stand = abs(x) > 7
        members = chance.choice((1, 2, 2, 3, 3, 4, 5))
        y = chance.choice((2.6, 2.3, 1.9) if is_before_stand else (2.6, 2.2, 1.4, 0.4))
        for i in range(members):
            side = np.sign(i - (members - 1) / 2)
            spots.append((x, y + chance.uniform(-0.4, 0.4), 0, side * chance.uniform(0, 60) + chance.uniform(-12, 12)))
            x += chance.uniform(0.4, 0.6)
        x += chance.uniform(0.3, 1.6) if is_before_stand else chance.uniform(-0.3, 0.7)
    for i, (x, y, z, turn) in enumerate(spots):
        is_child = chance.random() < 0.2
        size = chance.uniform(0.62, 0.75) if is_child else chance.uniform(0.92, 1.08)
        scene.put(folk[i % len(folk)], x + chance.uniform(-0.1, 0.1), y, z, size, turn)


def footprints(x, y):
    """How deep those who crossed the field have pressed in each point of a grid, from 0 to 1."""
    chance = random.Random(3)
    depth = np.zeros_like(x)
    for _ in range(34):
        spot = np.array([chance.uniform(-14, 14), chance.uniform(3.8, 11.5)])
        heading = chance.choice((0, math.pi)) + chance.gauss(0, 0.5)
        for pace in range(chance.randrange(12, 40)):
            heading += chance.gauss(0, 0.09)
            ahead = np.array([math.cos(heading), math.sin(heading)])
            aside = np.array([-math.sin(heading), math.cos(heading)])
            spot += 0.4 * ahead
            foot = spot + aside * (0.1 if pace % 2 else -0.1)
            near = tuple(slice(*np.searchsorted(axis, (at - 0.2, at + 0.2))) for axis, at in zip((x[:, 0], y[0]), foot))
            offset = np.stack([x[near], y[near]], 2) - foot
            depth[near] = np.maximum(depth[near], step(1.25, 0.7, np.hypot(offset @ ahead / 0.15, offset @ aside / 0.08)))
    return depth


def ground(is_winter):
    """The net of points is fine near the camera, for footprints, ruts and a frayed lawn."""
    x, y = np.meshgrid(
        np.concatenate([np.linspace(-60, -14, 60, False), np.linspace(-14, 14, 1120, False), np.linspace(14, 60, 60)]),
        np.concatenate([np.linspace(-90, -5, 170, False), np.linspace(-5, 12, 420, False), np.linspace(12, 24, 9)]),
        indexing='ij',
    )
    fine = swell(x, y, 0.13, 8) + swell(x, y, 0.3, 9)
    field = step(4.3, 3.7, np.abs(y - 4) + 0.4 * swell(x, y, 0.9, 7) + 0.16 * fine)
    ruts = sum(np.exp(-(((y - lane - 0.5 * np.sin(x / 5 + lane)) / 0.07) ** 2)) for lane in (5.2, 5.82, 6.7, 7.32))
    pressed = np.maximum(footprints(x, y), 0.8 * ruts * step(-0.6, 0.2, swell(x, y, 1.1, 10)))
    height = 0.1 * swell(x, y, 4, 3) + step(-16, -50, y) * (5 + 3 * swell(x, y, 9, 4)) + 0.003 * fine
    if is_winter:
        colours = snowy(x, y, field * 0.6)
        height += 0.2 * step(7.8, 9, y) * step(0, 1, swell(x / 1.7, y, 0.6, 12))
    else:
        grass = blend(rgb('#7c9c40'), rgb('#a2ba54'), 0.5 + 0.5 * swell(x, y, 2.2, 5) + 0.12 * fine)
        sand = blend(rgb('#cfae7c'), rgb('#dcc08e'), 0.5 + 0.5 * swell(x, y, 1.3, 6) + 0.06 * fine)
        colours = blend(grass, sand, field)
        pressed *= field
    colours = blend(colours, colours * (0.62, 0.62, 0.68), pressed * 0.85)
    plane(x, y, height - 0.04 * pressed, colours, Brushed('#000006', rough=1))


def straw():
    for _ in range(9):
        x, y, a = random.gauss(0, 0.14), random.gauss(0, 0.14), random.uniform(0, 6)
        tube([(x, y, 0.02), (x + 0.16 * math.cos(a), y + 0.16 * math.sin(a), 0.03)], THATCH, 4, 1, 0.009)


def pebble():
    rock(0, 0, -0.02, 0.07)


def scatter(scene, models, count, low, high, smallest, largest):
    """Lets them lie or grow between y = low and y = high."""
    for _ in range(count):
        x, y = random.uniform(-13, 13), random.uniform(low, high)
        size = random.uniform(smallest, largest)
        scene.put(random.choice(models), x, y, 0.1 * float(swell(x, y, 4, 3)), size, random.uniform(0, 360))


def field(hour, colours, is_winter=False):
    random.seed(4)
    scene = Diorama(EYE, TARGET, LENS, hour, samples=14)
    ground(is_winter)
    places = stand(-10.6, -0.6, 14, colours[0][0]) + stand(10.6, -0.6, -14, colours[1][0])
    scene.settle()
    scene.put(barrier(colours[0]), 0, 3.6, 0, 1.15, -45)
    for i, (x, y, size) in enumerate(
        ((-8, -5.6, 1.5), (-5.3, -2.6, 1.25), (0.1, -4, 1.4), (-3.2, -5.6, 1.3), (5.4, -2.8, 1.3), (8.4, -5.8, 1.5),
         (3.4, -5.8, 1.35), (13.6, -7.2, 1.6), (-13.4, -7.4, 1.6))
    ):
        scene.put(tent(colours[i % 3]), x, y, 0, size)
    for i, x in enumerate((-12.9, -1.6, 1.7)):
        scene.put(mast(colours[i % 3][0]), x, 0.6, 0, 1.1)
    for _ in range(260):
        x, y = random.uniform(-40, 40), random.uniform(-48, -11)
        scene.put('scenery/' + random.choice(('tree_oak_0', 'tree_oak_1', 'tree_fir_0', 'tree_poplar')), x, y, float(step(-16, -50, y)) * 5, random.uniform(1.2, 1.8), random.uniform(-40, 40))
    scatter(scene, [pebble], 70, 3.9, 8, 0.5, 1.6)
    scatter(scene, [straw], 45, 3.9, 8, 0.8, 1.3)
    if is_winter:
        scene.snow()
    else:
        scatter(scene, [blades], 160, 7.5, 8.5, 0.5, 0.9)
        scatter(scene, [blades], 260, 8, 11.8, 0.5, 0.8)
        scatter(scene, [blades], 200, -4, 0.4, 0.6, 1)
        scatter(scene, ['scenery/flowers_0', 'scenery/flowers_1'], 70, 8.4, 11.6, 0.45, 0.7)
    gather(scene, places)  # after the snow, which would lie on their faces
    return scene.photograph()


def battle(*arguments):
    """The whole field, with a little noise in the sky. Without that, an even sky is saved in steps and blocks."""
    picture = field(*arguments)
    noise = np.random.default_rng(2).normal(0, 2.2, (picture.height, picture.width, 1))
    noise *= np.linspace(5, -12, picture.height).clip(0, 1)[:, None, None]
    return Image.fromarray(np.clip(np.asarray(picture) + noise, 0, 255).astype(np.uint8))


def arena(*arguments):
    return field(*arguments).crop((0, 300, 1920, 860)).resize((1440, 420), Image.Resampling.LANCZOS)


for name, light in (('arena', (NOON, CLOTHS['noon'])), ('arena_bonus', (EVENING, CLOTHS['evening']))):
    drawn(f'ui/tournament/{name}', args=light, quality=82)(arena)
    drawn(f'snow/ui/tournament/{name}', args=(*light, True), quality=65)(arena)
drawn('backgrounds/battle', args=(EVENING, CLOTHS['evening']), quality=80)(battle)
drawn('snow/backgrounds/battle', args=(EVENING, CLOTHS['evening'], True), quality=84)(battle)
