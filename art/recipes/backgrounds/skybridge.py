"""A rope bridge from cliff to cliff, high above the clouds."""
import random
from dataclasses import replace

from kit import *
from PIL import Image

from .arena import NOON
from .diorama import Diorama
from .land import *
from .valley import cloud, other_cloud

EYE, TARGET, LENS = (-1.5, 13, 3.2), (0, 0, 0.1), 27
MORNING = replace(NOON, sky=('#a4d8f4', '#74bcee', '#4a96dc'), halo=(0.2, 0.1))
ENDS = 6.4


def hang(x):
    return 1.5 * (x / ENDS) ** 2 - 1.1


def bridge():
    random.seed(9)
    for i in range(-18, 19):
        x = i * 0.35
        with place(x, 0, hang(x), turn=random.uniform(-3, 3), lean=-math.degrees(math.atan(hang(x + 0.5) - hang(x - 0.5)))):
            box(-0.15, -0.72, -0.05, 0.3, 1.44, 0.1, PLANK, 0.02)
        if i % 3 == 0:
            for y in (-0.7, 0.7):
                tube([(x, y, hang(x)), (x, y * 1.08, hang(x) + 0.95)], TIMBER, 6, 1, 0.035)
    for y, lift, thick in ((-0.68, 0, 0.05), (0.68, 0, 0.05), (-0.75, 0.95, 0.06), (0.75, 0.95, 0.06)):
        tube([(x, y, hang(x) + lift) for x in np.linspace(-ENDS, ENDS, 15)], Paint('#c99a5c', 'wood', rough=0.9), 8, 2, thick)
    for x in (-ENDS, ENDS):
        for y in (-0.75, 0.75):
            lathe(x, y, hang(x) - 0.4, [(0.17, 0), (0.14, 1.6), (0.2, 1.66), (0, 1.9)], TIMBER, 10)
    for x, robe in ((-1.5, RED), (-0.6, BLUE)):
        with place(x, 0, hang(x) + 0.05, turn=70):
            figurine(0, 0, 0, 0.8, robe, hat=THATCH)


def cliff():
    random.seed(3)
    for i in range(26):
        x, y = random.uniform(-2.2, 2.2), random.uniform(-2.2, 2.2)
        rock(x, y, -random.uniform(0.6, 5), random.uniform(0.9, 1.7), STONE)
    for i in range(9):
        x, y = random.uniform(-1.9, 1.9), random.uniform(-1.9, 1.9)
        rock(x, y, -0.5, 1.1, GRASS)


@drawn('adventure/cloudsandbridge_1', quality=82)
def strip():
    random.seed(6)
    scene = Diorama(EYE, TARGET, LENS, MORNING)
    for side in (-1, 1):
        scene.put(cliff, side * (ENDS + 2), -0.2, hang(ENDS) - 0.1, 1)
        scene.put('scenery/tree_fir_1', side * (ENDS + 1.4), -1.9, hang(ENDS) + 0.2, 1.8)
        scene.put('scenery/tree_oak_0', side * (ENDS + 2.6), -0.8, hang(ENDS) + 0.2, 1.7)
    scene.put(bridge, 0, 0, 0, 1, -45)
    far = ((-26, -38, -13, 3.2), (-6, -44, -15, 3.6), (16, -40, -14, 3.4), (32, -46, -11, 3))
    for x, y, z, size in (*far, (-9, -14, -5, 1.4), (1, -17, -5.4, 1.7), (10, -13, -5, 1.3), (-4, -6, -4.6, 0.8), (5, -5, -4.9, 0.9)):
        scene.put(random.choice((cloud, other_cloud)), x, y, z, size)
    width, height = 1920, 576
    return scene.photograph().crop((0, 300, width, 300 + height)).resize((1200, 360), Image.Resampling.LANCZOS)
