"""Photographs new land beside the city for the picture of its offer: run it with `blender -b --factory-startup -P art/marketing/land.py`."""
import random
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.insert(0, str(ART))

from PIL import Image
from recipes.backgrounds.land import Brushed, blend, np, plane, rgb, step, swell
from recipes.backgrounds.provinces import on_the_meadow
from recipes.backgrounds.valley import MORNING, Diorama, cloud
from recipes.city import homes, scenery, townhalls  # recipes that the scene asks for by name
from recipes.city.ground import expansion, signboard
from recipes.city.props import *

SIZE = 1088, 547  # the window shows it 816 units wide, and the trader covers its left third
PLOT = 2.3, -2.6  # the middle of the land for sale


def height(x, y):
    return step(-14, -60, y) * (5 + 3 * swell(x, y, 10, 4)) + 0.12 * swell(x, y, 3, 6) * step(4, 7, np.hypot(x - PLOT[0], y - PLOT[1]))


def meadow():
    x, y = np.meshgrid(np.sinh(np.linspace(-3, 3, 400)) * 8, np.sinh(np.linspace(-3.2, 1.6, 400)) * 8, indexing='ij')
    colours = blend(rgb('#7fae45'), rgb('#a6c95a'), 0.5 + 0.6 * swell(x, y, 1.8, 5))
    path = step(1.1, 0.6, np.abs(x + 3.6 + 0.9 * np.sin(y * 0.3)) + 0.25 * swell(x, y, 0.7, 8))
    plane(x, y, height(x, y), blend(colours, rgb('#d8bc84'), 0.9 * path), Brushed('#000006', rough=1))


def plot():
    """Staked out and roped. Somebody is already measuring it, and the first planks have come."""
    with place(-2.5, -2.5):
        box(0.2, 0.2, -0.1, 4.6, 4.6, 0.16, GRASS.but('#a8d464', sheen=0), 0.04)
        expansion()
        with at(2.9, 2.9):
            signboard()
        for x, y, robe, pose in ((1.5, 3.6, RED, ('offer', 'hip')), (3.9, 1.9, BLUE, ('wave', 'rest'))):
            figurine(x, y, FLOOR, 0.62, robe, pose=pose)
        with at(1.3, 1.3, scale=1.5):
            plank_stack()
        with at(3.9, 0.9, 45, 1.4):
            log_pile()


def main(size=(1920, 1080), samples=20):
    random.seed('land')
    scene = Diorama((0, 14, 6.8), (0, -4, 1.55), 34, MORNING, samples, size)
    meadow()
    scene.settle()
    x, y = PLOT
    scene.put(plot, x, y, 0.02, 1.42)
    for name, dx, dy, scale, turn in (
        ('R_Humans_Residential_3', -6.6, -7, 1.5, 14), ('R_Humans_Residential_2', -9.6, -4.4, 1.5, 20), ('R_Humans_Residential_3_b', 6.4, -11, 1.5, -10),
        ('H_Humans_Townhall_3', -1.4, -16, 1.2, 0), ('R_Humans_Residential_2', 10.4, -7, 1.5, -16), ('R_Humans_Residential_2_b', 10.5, -16, 1.6, 0),
        ('R_Humans_Residential_3', -10, -15, 1.6, 0),
    ):
        scene.put(on_the_meadow(name), dx, dy, float(height(np.array(dx), np.array(dy))) - 0.2, scale, turn)
    for _ in range(420):
        dx, dy = random.uniform(-34, 34), random.uniform(-46, 6)
        if scene.sees(dx, dy, 2) and np.hypot(dx - x, dy - y) > 5 and (dy < -22 or abs(dx) > 10 + 0.2 * -dy):
            kind = random.choice(('tree_oak_0', 'tree_oak_1', 'tree_oak_2', 'tree_fir_0', 'tree_fir_1', 'tree_poplar', 'bush_0'))
            scene.put('scenery/' + kind, dx, dy, float(height(np.array(dx), np.array(dy))) - 0.05, random.uniform(1.3, 1.9), random.uniform(-60, 60))
    for _ in range(260):
        dx, dy = random.uniform(-12, 14), random.uniform(-14, 9)
        if scene.sees(dx, dy, 1) and np.hypot(dx - x, dy - y) > 5.4 and abs(dx + 3.6) > 1.6:
            scene.put('scenery/' + random.choice(('flowers_0', 'flowers_1', 'bush_1', 'flowers_0', 'rock_0')), dx, dy, 0, random.uniform(0.7, 1.1))
    for dx, z, scale in ((-60, 50, 3.4), (40, 62, 3.6)):
        scene.put(cloud, dx, -200, z, scale).visible_shadow = False
    picture = scene.photograph()
    tall = round(picture.width * SIZE[1] / SIZE[0])
    top = (picture.height - tall) // 2
    return picture.crop((0, top, picture.width, top + tall))


if __name__ == '__main__':
    main().resize(SIZE, Image.LANCZOS).save(ART.parent / 'content/bundles/pictures/land.webp', quality=80, method=6)
