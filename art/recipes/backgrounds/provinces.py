"""The provinces that the player explores: a road through eight clearings, past the workshops of the province's good."""
import random

from kit import place, shapes
from kit import recipe as register
from PIL import Image

from ..city.common import FLOOR
from .diorama import Diorama, Hour
from .land import *

EYE, TARGET, LENS = (0, 25, 18), (0, -1.2, 0), 34

# Where encounters lie, from the lower left to the upper right. `on_screen` says where that is in the picture.
CLEARINGS = ((-12, 6.2), (-9.6, -0.6), (-4.6, 3.6), (-3.6, -4.6), (1.4, 0.4), (4.2, 6), (6.6, -3.4), (11.4, 1.6))
ROAD = np.array(curve([(-20, 9), *CLEARINGS, (20, -1)], 32))

DAY = Hour((-0.62, 0.5, 0.6), '#ffeccc', 4, 0.78, ('#fff0d0', '#b5e0f5', '#6cb8ee'), '#c4dcec', (0.1, -0.1), 0.16)

# The good's name in its workshop, the colour of its land, and what grows there.
GOODS = dict(
    marble=('Marble', '#b9c27a', 'tree_poplar tree_oak_1 rock_2 rock_1 bush_0'),
    steel=('Steel', '#a9a56a', 'tree_fir_0 tree_fir_2 rock_2 rock_0 bush_0'),
    planks=('Planks', '#7fae48', 'tree_fir_0 tree_fir_1 tree_fir_2 tree_oak_0 stump'),
    crystal=('Crystal', '#8cc096', 'tree_fir_1 tree_fir_2 rock_1 bush_2 flowers_1'),
    scrolls=('Scrolls', '#b4cc62', 'tree_poplar tree_poplar tree_oak_2 bush_1 flowers_0'),
    silk=('Silk', '#96c452', 'tree_apple tree_oak_1 tree_oak_0 bush_1 flowers_1'),
    elixir=('Elixir', '#84bc5c', 'tree_oak_0 tree_blossom bush_2 mushrooms flowers_0'),
    magic_dust=('MagicDust', '#a4c47e', 'tree_blossom tree_blossom tree_fir_2 mushrooms flowers_1'),
    gems=('Gems', '#c4bc60', 'tree_gold tree_gold rock_2 rock_1 bush_0'),
)


def on_screen(x, y):
    """The place of a point of the ground on a screen of 1920 by 1080, from its middle, with y upwards."""
    eye, target = np.array(EYE, float), np.array(TARGET, float)
    ahead = (target - eye) / np.linalg.norm(target - eye)
    up = np.array((0, 0, 1)) - ahead * ahead[2]
    way = np.array((x, y, 0.0)) - eye
    return [round(way @ side / (way @ ahead) * LENS / 36 * 1920) for side in (np.array((1.0, 0, 0)), up / np.linalg.norm(up))]


def rise(x, y):
    return 0.3 * swell(x, y, 4, 3) * step(0.8, 3, from_path(x, y)) + step(-13, -34, y) * (3.5 + 2.5 * swell(x, y, 7, 4))


def from_path(x, y):
    distance = np.full(np.shape(x), 99.0)
    for px, py in ROAD:
        distance = np.minimum(distance, np.hypot(x - px, y - py))
    return distance


def from_clearings(x, y):
    return np.min([np.hypot(x - cx, (y - cy) * 1.2) for cx, cy in CLEARINGS], axis=0)


def meadow(tint, is_winter):
    x, y = np.meshgrid(np.linspace(-46, 46, 420), np.linspace(-60, 24, 420), indexing='ij')
    grass = blend(rgb('#6ea338'), rgb('#9cbe48'), 0.5 + 0.6 * swell(x, y, 2.2, 5))
    colours = blend(grass, rgb(tint), 0.35 + 0.4 * swell(x, y, 5, 6))
    rim = 0.25 * swell(x, y, 0.8, 7)
    way, room = from_path(x, y) + rim, from_clearings(x, y) + rim
    worn = np.maximum(step(0.85, 0.45, way), step(1.9, 1.3, room))
    colours = blend(colours, rgb('#dcc088'), worn)
    if is_winter:
        # Two ruts run along the road, and many feet have been in the clearings.
        ruts = step(0.17, 0.05, np.abs(way - 0.32))
        colours = snowy(x, y, np.maximum(step(1, 0.6, way) * (0.55 + 0.35 * ruts), step(1.9, 1.2, room) * 0.4))
    plane(x, y, rise(x, y), colours, Brushed('#000006', rough=1))


def on_the_meadow(name):
    """A building without its yard."""
    recipe = register.RECIPES[f'city/buildings/{name}']

    def build():
        with place(-recipe.cells[0] / 2, -recipe.cells[1] / 2):
            recipe.build(*recipe.args)
        shapes.yards.clear()

    return build


def province(good, is_mirrored, is_winter):
    label, tint, plants = GOODS[good]
    random.seed(good)
    scene = Diorama(EYE, TARGET, LENS, DAY)
    meadow(tint, is_winter)
    scene.settle()
    works = ((f'G_Humans_{label}_3', 0.6, -11.2, 1.5), (f'G_Elves_{label}_3', -13.4, -7.4, 1.25), (f'G_Humans_{label}_2', 13.2, -7.2, 1.25))
    for name, x, y, scale in works:
        scene.put(on_the_meadow(name), x, y, float(rise(x, y)) - FLOOR * scale, scale, random.uniform(-12, 12))
    kinds = plants.split()
    for _ in range(3200):
        x, y = random.uniform(-34, 34), random.uniform(-42, 15)
        kind = random.choice(kinds)
        is_low = 'tree' not in kind
        room = min(float(from_path(x, y)) - (0.9 if is_low else 1.7), float(from_clearings(x, y)) - (2.1 if is_low else 2.9))
        if room < 0 or any(math.hypot(x - bx, y - by) < 3.4 * scale for _, bx, by, scale in works) or not scene.sees(x, y, 3):
            continue
        if random.random() > 0.2 + 0.45 * float(step(11, 17, abs(x) + max(0, -y) * 0.7)) + 0.3 * float(swell(x, y, 3, 8)):
            continue
        scene.put('scenery/' + kind, x, y, float(rise(x, y)), random.uniform(0.9, 1.35) * (1.3 if 'tree' in kind else 1), random.uniform(-40, 40))
    if is_winter:
        scene.snow()
    picture = scene.photograph().resize((1280, 720) if is_winter else (1600, 900))
    return picture.transpose(Image.Transpose.FLIP_LEFT_RIGHT) if is_mirrored else picture


for number, name in enumerate(GOODS):
    drawn(f'province/province_{name}', args=(name, number % 2 == 1, False), quality=80)(province)
    drawn(f'snow/province/province_{name}', args=(name, number % 2 == 1, True), quality=60)(province)
