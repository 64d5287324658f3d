"""Photographs the bazaar for the picture of its offer: run it with `blender -b --factory-startup -P art/marketing/bazaar.py`."""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.insert(0, str(ART))

import bpy
from recipes.backgrounds.valley import Diorama, Hour, cloud, plane, rgb, swell
from recipes.city import homes, townhalls  # recipes of buildings, which the scene asks for by name
from recipes.city.visitors import LANTERNS, paper_lantern
from recipes.events.knoll import *
from recipes.icons.catalogue import *
from recipes.icons.goods import *
from recipes.icons.spire import open_chest
from recipes.people import merchants
from recipes.people.guests import festive
from recipes.people.sittings import figure
from recipes.people.standing import HEROES, standing

SIZE = 1088, 547  # the window shows it 816 units wide
AFTERNOON = Hour((-0.5, 0.66, 0.62), '#ffd8a4', 4.4, 0.7, ('#ffe2b0', '#f8c8a0', '#a8b8dc', '#6a90d0'), '#f0cfae', (0.3, 0.1), 0.34)
COUNTER, DEEP = 0.95, 1.1
SPICES = '#d8402c', '#f2b030', '#e8782a', '#8a5ac0', '#5a9a3c'


def awning(wide, cloth):
    """Striped cloth over a stall, with scallops along its front."""
    count = round(wide / 0.36) | 1
    for i in range(count):
        paint = CREAM if i % 2 else cloth

        def roof(u, v):
            return (i + u - count / 2) * wide / count, -1.1 + 2.6 * v, 3.35 - 0.6 * v**1.25 - 0.05 * math.sin(math.pi * u)

        sheet(roof, paint, 6, 10, 0.03)
        sheet(lambda u, v: (*roof(u, 1)[:2], roof(u, 1)[2] - (0.2 + 0.13 * math.sin(u * math.pi)) * v), paint, 8, 2, 0.03)


def stall(wide, cloth, drape, wares, is_lit=True):
    """wares: (model, x, y, size) for what lies on the counter."""
    for x in (-wide / 2 + 0.12, wide / 2 - 0.12):
        tube([(x, 1.3, 0, 0.07), (x, 1.3, 2.62, 0.06)], OAK, 12, 1)
        tube([(x, -1, 0, 0.07), (x, -1, 3.2, 0.06)], OAK, 12, 1)
        if is_lit:
            lantern(x * 0.95, 1.45, 1.95, 1.7, GLOW, BRASS, 0.1)
    awning(wide, cloth)
    sheet(lambda u, v: ((u - 0.5) * (wide - 0.3), -1 + 0.06 * math.sin(u * 40), 3 - 3 * v), drape.but('#b8685a'), 60, 3, 0.03)
    box(-wide / 2 + 0.2, 0.1, 0, wide - 0.4, DEEP, COUNTER, PLANK, 0.03)
    sheet(
        lambda u, v: ((u - 0.5) * (wide - 0.5), DEEP + 0.13 + 0.03 * math.sin(u * 34) * v, COUNTER + 0.02 - (0.6 + 0.12 * abs((u * 7) % 1 - 0.5)) * v),
        drape, 84, 5, 0.03,
    )
    sheet(lambda u, v: ((u - 0.5) * (wide - 0.5), DEEP + 0.17, COUNTER - 0.06 - 0.08 * v), GOLD, 30, 1, 0.02)
    box(-wide / 2 + 0.16, 0.06, COUNTER, wide - 0.32, DEEP + 0.1, 0.05, OAK, 0.02)
    if is_lit:
        lamp = bpy.data.objects.new('lamp', bpy.data.lights.new('lamp', 'POINT'))
        lamp.data.energy, lamp.data.color, lamp.data.shadow_soft_size = 150, linear('#ffd8a0'), 0.5
        lamp.location = 0, -2, 2.1
        bpy.context.scene.collection.objects.link(lamp)
    for model, x, y, size in wares:
        laid(model, x, y, COUNTER + 0.04, size)


def spice(colour):
    lathe(0, 0, 0, [(0.6, 0), (0.85, 0.45), (0.9, 0.5)], THATCH, 24, 0.02)
    lathe(0, 0, 0.44, [(0.84, 0), (0.45, 0.36), (0, 0.66)], Paint(colour, 'felt', rough=1, mottle=0.1, bump=0.3), 24, smooth=2)


def dealer(name):
    person, clothes, *_ = merchants.MERCHANTS[name]
    figure(merchants.replace(person, dress=merchants.partial(merchants.clad, *clothes, None)), True)


def upright(model):
    """Icons lean towards the camera."""
    with place(tip=-20):
        build(model)


def treasures():
    stall(5, TEAL.but('#1f9fa8'), RED, (
        ((upright, (open_chest, AMETHYST, GOLD)), 0.45, 0.6, 1.35), ((crown, RUBY), 1.55, 0.75, 0.6), (orb, -1.05, 0.75, 0.5),
    ))


def spices():
    stall(4.2, RED, BLUE, [((spice, colour), -1.4 + 0.7 * i, 0.7, 0.62) for i, colour in enumerate(SPICES)])


def cloths():
    stall(4.2, BLUE.but('#8a55cf'), YELLOW, ((silk, -1.2, 0.7, 0.9), (magic_dust, 0, 0.7, 0.6), (scrolls, 1.1, 0.7, 0.7)))


def fruits():
    stall(3.8, THATCH.but('#f0982c', grain='plain'), GREEN, [((spice, colour), -1.2 + 0.8 * i, 0.7, 0.7) for i, colour in enumerate(SPICES[:4])], False)


def customer():
    person = merchants.replace(HEROES['player_figure'], turn=10, dress=festive('#3a72c8', '#f2b840', 'wave'))
    with place(z=6.25 * 0.25, scale=0.25):
        standing(person, False, 0, 0.72)


def lanterns():
    """A string of them over the lane."""
    line = [(x, 0, 0.05 * x * x - 1) for x in np.linspace(-11, 11, 21)]
    tube([(*p, 0.02) for p in line], DARKWOOD, 6, 2)
    for i, (x, y, z) in enumerate(line[5:-5]):
        paper_lantern(x, y, z - 0.32, 0.25, LANTERNS[i % len(LANTERNS)])


def lane():
    x, y = np.meshgrid(np.linspace(-30, 30, 200), np.linspace(-50, 12, 200), indexing='ij')
    colours = np.broadcast_to(rgb('#b99a6c'), (*x.shape, 3)) * (1 + 0.08 * swell(x, y, 1.5, 3))[..., None]
    plane(x, y, 0 * x, colours, merchants.CLOTH)
    paving(-8, -16, 17, 20, 0.02, COBBLE.but('#c8ac80'), 0.55)


def bazaar():
    random.seed('bazaar')
    scene = Diorama((0, 10.5, 2.5), (0, -5, 2.2), 34, AFTERNOON, 24)
    lane()
    scene.settle()
    for model, x, y, turn in (
        (treasures, 1.8, 0, -4), (cloths, 6.4, -2.6, -24), (spices, -4.6, -1.6, 22), (fruits, -3.4, -7, 24), (fruits, 4.6, -8, -16), (fruits, 4.6, -13, -20),
    ):
        scene.put(model, x, y, 0, 1, turn - 45)
    for name, x, y, turn in (('spices', 1.1, -0.35, -4), ('silk', -4.2, -2.2, 20), ('gems', 5.9, -3.1, -20)):
        scene.put(lambda name=name: dealer(name), x, y, 2.05, 0.25, turn - 45)
    scene.put(customer, -0.1, 1.75, 0, 1, -45 - 140)
    for name, x, y, scale, turn in (
        ('R_Humans_Residential_3', -8.4, -12, 3, 20), ('R_Humans_Residential_2', 9.4, -13, 3, -20), ('H_Humans_Townhall_3', -3, -46, 3.6, 0),
        ('R_Humans_Residential_3', 9, -22, 3, -10), ('R_Humans_Residential_2', -9, -21, 3, 10),
    ):
        scene.put(f'buildings/{name}', x, y, 0, scale, turn)
    for y, z in ((-2.5, 4.6), (-8, 5), (-14, 5.4)):
        scene.put(lanterns, 0, y, z, 1, -45)
    for i, (x, y) in enumerate(((-1.9, -5.2), (-1.5, -8), (-2.9, -11), (-1.2, -14))):
        scene.put(lambda i=i: figurine(0, 0, 0, 1.45, (ROSE, BLUE, YELLOW, GREEN)[i], turn=0), x, y, 0, 1, -45 + 40 * (i % 3 - 1))
    for x, z, scale in ((-60, 50, 3.4), (40, 62, 3.6)):
        scene.put(cloud, x, -200, z, scale).visible_shadow = False
    return scene.photograph()


def main():
    picture = bazaar()
    height = round(picture.width * SIZE[1] / SIZE[0])
    top = (picture.height - height) // 2
    picture.crop((0, top, picture.width, top + height)).resize(SIZE, Image.LANCZOS).save(
        ART.parent / 'content/bundles/pictures/bazaar.webp', quality=80, method=6
    )


if __name__ == '__main__':
    main()
