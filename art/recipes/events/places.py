"""The places where the boards of events lie. Most of what stands there is at the sides and above, where the board leaves room."""
import random

from PIL import Image

from ..backgrounds.diorama import Diorama, Hour
from ..backgrounds.land import *
from ..backgrounds.provinces import on_the_meadow
from ..backgrounds.valley import GLADE

SAND, ROCK = Paint('#e0b06a', 'stone', rough=0.9, mottle=0.07, tint=0.08, bump=0.2, edge=0.4), '#c98d4a'


def pyramid():
    for i in range(14):
        s = 3 - i * 0.2
        box(-s, -s, i * 0.26, 2 * s, 2 * s, 0.28, SAND, 0.03)
        if i in (3, 8):
            for x in np.arange(-s + 0.2, s, 0.42):
                box(x, s - 0.02, i * 0.26 + 0.04, 0.2, 0.05, 0.18, Paint('#2fa0a4'), 0.01)
    box(-0.3, -0.3, 3.64, 0.6, 0.6, 0.7, BRASS, 0.02, 0.29)


def obelisk():
    box(-0.4, -0.4, 0, 0.8, 0.8, 0.3, SAND, 0.04)
    box(-0.26, -0.26, 0.3, 0.52, 0.52, 3, SAND, 0.03, 0.08)
    box(-0.18, -0.18, 3.3, 0.36, 0.36, 0.4, BRASS, 0.02, 0.17)
    for i in range(5):
        ball(0, 0.25 - i * 0.015, 0.8 + i * 0.5, 0.09, Paint('#2f7ec0'), 1, 10)


def column():
    lathe(0, 0, 0, [(0.42, 0), (0.42, 0.2), (0.3, 0.26), (0.27, 1.5), (0.24, 1.9)], SAND, 16, 0.02)
    for i in range(4):
        lathe(0, 0, 0.5 + i * 0.34, [(0.305, 0), (0.305, 0.05)], Paint('#c8523a'), 16)


def palm():
    bend = random.uniform(-0.5, 0.5)
    trunk = curve([(0, 0, 0), (bend * 0.3, 0, 1.2), (bend, 0, 2.3)], 6)
    tube([(*p, 0.14 - 0.05 * i / len(trunk)) for i, p in enumerate(trunk)], BARK, 10, 1)
    for i in range(11):
        a = i * math.tau / 11 + random.uniform(-0.2, 0.2)
        out = random.uniform(1, 1.35)
        x, y = math.cos(a), math.sin(a)
        leaf(
            [(bend, 0, 2.3), (bend + x * out * 0.5, y * out * 0.5, 2.62), (bend + x * out, y * out, 2.1 - 0.2 * (i % 2))],
            0.4, FOLIAGE.but('#6fae3e' if i % 2 else '#4f9440'), thick=0.03,
        )
    for i in range(3):
        ball(bend + 0.1 * math.cos(i * 2), 0.1 * math.sin(i * 2), 2.2, 0.09, CLAY, 1, 8)


def tent():
    for i in range(8):
        a, b = i * math.tau / 8, (i + 1) * math.tau / 8
        sheet(
            lambda u, v: ((math.cos(a) * (1 - u) + math.cos(b) * u) * (1.2 - v * 1.1), (math.sin(a) * (1 - u) + math.sin(b) * u) * (1.2 - v * 1.1), v * 1.6 - 0.12 * math.sin(v * 3)),
            RED if i % 2 else CREAM, 4, 8,
        )
    flag(0, 0, 1.5, 0.7, BLUE, 0.5)


def dune_height(x, y):
    return 0.25 * swell(x, y, 3, 2) + step(-14, -60, y) * (4 + 3 * swell(x, y, 11, 4))


def forest_height(x, y):
    return 0.2 * swell(x, y, 3, 3) + step(-10, -50, y) * (3 + 2 * swell(x, y, 9, 5))


def land(rise, low, high, other):
    x, y = np.meshgrid(np.linspace(-1, 1, 360), np.linspace(-1, 0.5, 360), indexing='ij')
    x, y = np.sinh(x * 3) * 12, np.sinh(y * 3) * 12
    colours = blend(rgb(low), rgb(high), 0.5 + 0.7 * swell(x, y, 1.6, 5))
    colours = blend(colours, rgb(other), 0.7 * swell(x, y, 4, 6))
    n = len(x)
    faces = [(i * n + j, i * n + j + 1, (i + 1) * n + j + 1, (i + 1) * n + j) for i in range(n - 1) for j in range(n - 1)]
    painted(np.stack([x, y, rise(x, y)], 2).reshape(-1, 3), faces, colours.reshape(-1, 3), Brushed('#000008', rough=1))


def wild(scene, rise, count, kinds, low, high, middle=9, near=14):
    """Strews what grows, thinly in the middle; kinds are names of scenery or functions."""
    for _ in range(count):
        x, y = random.uniform(-44, 44), random.uniform(-52, near)
        if not scene.sees(x, y, 3) or (abs(x) < middle + 0.12 * -y and random.random() < 0.9):
            continue
        kind = random.choice(kinds)
        scene.put(kind if callable(kind) else 'scenery/' + kind, x, y, float(rise(x, y)) - 0.05, random.uniform(low, high), random.uniform(-60, 60))


def excavation():
    random.seed('dig')
    scene = Diorama((0, 26, 11), (0, -8, 4.4), 33, Hour((-0.66, 0.5, 0.5), '#ffe2b0', 4.4, 0.74, ('#ffe6b4', '#f8cf9c', '#86c4dc', '#4f9fd0'), '#f2d2a4', (0.12, 0.02), 0.25))
    land(dune_height, '#e2b571', '#f4d79c', '#cf9a58')
    scene.settle()
    for model, x, y, scale, turn in (
        (pyramid, -15, -16, 2.1, 20), (pyramid, 17, -21, 2.5, -24), (pyramid, 1, -44, 2.6, 10), (obelisk, -8.6, -7, 1.7, 10),
        (obelisk, 8.6, -7, 1.7, -10), (tent, -13, 4, 1.7, 0), (tent, 14.4, 2, 1.8, 30), (tent, 17.5, 7, 1.5, 0),
    ):
        reach = 3.6 * scale * (model is pyramid)
        foot = min(float(dune_height(np.array(x + dx), np.array(y + dy))) for dx in (-reach, reach) for dy in (-reach, reach))
        scene.put(model, x, y, foot - 0.1, scale, turn)
    for i in range(7):
        scene.put(column, -5.4 + i * 1.8, -10.5, -0.1, 1.5 - 0.5 * (i in (2, 5)), 0)
    wild(scene, dune_height, 420, [palm, palm, 'rock_1', 'rock_2', 'bush_0', 'rock_0'], 0.9, 1.5)
    return scene.photograph()


def misty_forest():
    random.seed('mist')
    scene = Diorama((0, 26, 10), (0, -8, 4.2), 33, Hour((-0.6, 0.5, 0.6), '#c8f4ea', 3.2, 0.62, ('#c4ece4', '#86bcc4', '#4f7f98', '#33566f'), '#a9d8d4', (0.5, 0.12), 0.5))
    land(forest_height, '#4f7448', '#6d8f50', '#3c5f4a')
    scene.settle()
    trees = ['tree_fir_0', 'tree_fir_1', 'tree_fir_2', 'tree_fir_1', 'tree_oak_2']
    wild(scene, forest_height, 1500, trees, 1.5, 2.8, 10, 8)
    wild(scene, forest_height, 700, ['mushrooms', 'bush_2', 'stump', 'rock_2', 'flowers_1', 'mushrooms'], 1.1, 1.9, 8, 16)
    for x, y in ((-12, 6), (12, 6), (-9, -4), (9.6, -4), (-16, 0), (16, 1)):
        scene.put(lambda: lamp_post(0, 0, 0, 1.1), x, y, float(forest_height(np.array(x), np.array(y))), 2, 0)
    return misted(scene.photograph())


def misted(picture):
    """Banks of mist, thick between the trees and thin above them."""
    v, u = np.mgrid[0 : 9 : picture.height * 1j, 0 : 16 : picture.width * 1j]
    banks = sum(swell(u + i, v * 2.6 + i * 3, 1.1 / (i + 1), 20 + i) / (i + 1) for i in range(4))
    share = np.clip(0.42 + 0.5 * banks, 0, 0.88) * step(2.2, 4.2, v)
    pixels = np.asarray(picture) / 255
    return Image.fromarray(np.uint8(255 * (pixels + (np.array([0.83, 0.95, 0.93]) - pixels) * share[..., None])))


def garden_height(x, y):
    return 0.15 * swell(x, y, 4, 6) + step(-16, -50, y) * (3 + 2 * swell(x, y, 10, 5))


def hedge():
    for i in range(9):
        bush(i * 0.34 - 1.36, 0, 0, 0.3)


def flower_bed(paint):
    def build():
        for i in range(5):
            for j in range(3):
                x, y = i * 0.42 - 0.84 + 0.1 * (j % 2), j * 0.4 - 0.4
                tube([(x, y, 0), (x, y, 0.34)], FOLIAGE, 6, 1, 0.03)
                ball(x, y, 0.42, 0.13, paint, 0.8, 10)
                ball(x + 0.06, y + 0.1, 0.14, 0.12, FOLIAGE, 0.6, 8)

    return build


def garden():
    random.seed('garden')
    scene = Diorama((0, 26, 11), (0, -8, 4), 33, GLADE)
    land(garden_height, '#86b84c', '#a8cf62', '#cfd88a')
    scene.settle()
    for name, x, y, scale in (
        ('A_Elves_Moonwell_1', 0, -12, 2.6), ('A_Elves_Observatory_1', -16, -12, 2.1), ('R_Elves_Residential_3', 16, -11, 2.1),
        ('R_Elves_Residential_2', -9, -19, 2), ('R_Elves_Residential_3', 9, -20, 2),
    ):
        scene.put(on_the_meadow(name), x, y, float(garden_height(np.array(x), np.array(y))) - 0.3, scale, 0)
    beds = [flower_bed(Paint(colour, rough=0.5)) for colour in ('#f0609a', '#ffd23a', '#a878e8', '#ffffff', '#f5763a')]
    for row, y in enumerate((-5, -1.5, 2, 5.5, 9)):
        for i, x in enumerate((-17, -13.6, -10.2, 10.2, 13.6, 17)):
            scene.put(beds[(row + i) % 5], x, y, float(garden_height(np.array(x), np.array(y))), 1.7, 0)
        for x in (-7.4, 7.4):
            scene.put(hedge, x, y - 1.4, 0, 1.2, 90 * (x > 0))
    wild(scene, garden_height, 900, ['tree_blossom', 'tree_blossom', 'tree_oak_2', 'tree_gold', 'bush_1', 'flowers_0'], 1.4, 2.3, 17, -6)
    return scene.photograph()


def snow_drift():
    clay = Clay((-2.4, -1.8, -0.5), (2.4, 1.8, 1.1), 0.08)
    for _ in range(9):
        clay.lump((random.uniform(-1.3, 1.3), random.uniform(-0.7, 0.7), 0), (random.uniform(0.5, 0.9), 0.6, random.uniform(0.3, 0.55)), 0.3)
    clay.fire('#f4f8ff', Brushed('#000009', rough=1, glow=0.12), 0)


def post_office():
    random.seed('post')
    hour = Hour((-0.7, 0.5, 0.42), '#ffc9a0', 3.4, 0.5, ('#ffd0b0', '#d8a0c0', '#7c7cc4', '#3c4a90'), '#b8b4e0', (0.12, 0.15), 0.7, night=True)
    scene = Diorama((0, 26, 10), (0, -8, 4), 33, hour)
    land(forest_height, '#dfe8f8', '#f8fbff', '#c8d6f0')
    scene.settle()
    for name, x, y, scale, turn in (
        ('Y_Humans_Trader_3', -11.5, -6, 2, 12), ('R_Humans_Residential_3', 12, -6.5, 2, -14), ('H_Humans_Townhall_2', 1, -24, 2.2, 0),
        ('R_Humans_Residential_2', -17, -13, 1.9, 0), ('R_Humans_Residential_3', 17.5, -14, 1.9, 0), ('P_Humans_Workshop_2', 18, -1, 1.8, -20),
        ('R_Humans_Residential_2', -18, 0, 1.8, 15),
    ):
        scene.put(on_the_meadow(name), x, y, float(forest_height(np.array(x), np.array(y))) - 0.25, scale, turn)
    for x, y in ((-8, 1), (8, 1), (-12, 7), (12, 7), (-6.5, -9), (6.5, -9)):
        scene.put(lambda: lamp_post(0, 0, 0, 1.1), x, y, 0, 2.1, 0)
    for _ in range(150):
        x, y = random.uniform(-26, 26), random.uniform(-30, 12)
        if scene.sees(x, y, 4):
            scene.put(snow_drift, x, y, float(forest_height(np.array(x), np.array(y))) - 0.25, random.uniform(0.5, 1.3), random.uniform(0, 360))
    wild(scene, forest_height, 900, ['tree_fir_0', 'tree_fir_1', 'tree_fir_2'], 1.5, 2.6, 19, 4)
    scene.snow()
    return scene.photograph()


for name, picture in dict(
    tile_amuni=excavation, tile_mistyforest=misty_forest, shuffle_garden=garden, shuffle_postal=post_office,
).items():
    drawn(f'events/{name}/backdrop', quality=80)(picture)
