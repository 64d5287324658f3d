"""The day of the spring play: its stage on the meadow, the guests before it, and the prize."""
from dataclasses import replace

import bpy

from ..icons.spire import open_chest
from ..people import guests
from .knoll import curtain, stripes
from .meadow import *

FLOOR_AT, WIDE, DEEP, TOP = 0.42, 2.05, 0.95, 2.62  # of the stage
CARD = Paint('#6fb04a', rough=0.8, mottle=0.05, tint=0)


def guest(number, x, y, z=0, turn=0, tall=0.9):
    """turn: 0 looks at you, 180 away from you."""
    person, is_gowned = guests.GUESTS[number]
    size = tall / 8.8
    with place(x, y, z + 6.25 * size, turn=turn, scale=size):
        guests.standing(replace(person, turn=0), is_gowned, 0, 0.72)


def scenery():
    """Night over the hills, sawn out of boards and painted."""
    box(-WIDE + 0.1, -DEEP, FLOOR_AT, 2 * WIDE - 0.2, 0.06, TOP - FLOOR_AT, SAPPHIRE.but('#3a62c8', glow=0.16), 0)
    for x, z, size in (
        (-1.3, 2.1, 0.12), (-0.75, 2.3, 0.08), (-0.2, 2.05, 0.1), (0.3, 2.32, 0.08), (1.35, 2.25, 0.09), (1.5, 1.75, 0.07), (-1.55, 1.65, 0.07),
    ):
        with place(x, -DEEP + 0.1, z, scale=size):
            star(PALE_GOLD)
    with place(0.85, -DEEP + 0.12, 2.0):
        slab(around(0.26, 24), 0.05, PALE_GOLD.but(glow=0.4))
    for y, low, high, waves, paint in ((-0.74, 0.75, 0.22, 2.2, CARD.but('#3f8f78')), (-0.56, 0.5, 0.16, 3.1, CARD)):
        line = [(x, FLOOR_AT + low + high * math.sin(x * waves + y * 9)) for x in np.linspace(-WIDE + 0.15, WIDE - 0.15, 40)]
        slab([*line, (WIDE - 0.15, FLOOR_AT), (-WIDE + 0.15, FLOOR_AT)], 0.05, paint, y=y)


def pelmet():
    """Red cloth in swags with a golden hem."""
    for i in range(7):

        def swag(u, v, low=0):
            return -WIDE + (i + u) * 2 * WIDE / 7, DEEP + 0.07 + 0.05 * math.sin(v * 3), TOP + 0.04 - (0.2 + 0.2 * math.sin(u * math.pi)) * v - low

        sheet(swag, RED, 12, 6, 0.04)
        tube([(*swag(u, 1), 0.028) for u in np.linspace(0, 1, 9)], GOLD, 8, 1)
        ball(*swag(0, 1, 0.03), 0.05, GOLD)


def stage():
    for i in range(21):
        box(-WIDE + i * 2 * WIDE / 21, -DEEP, FLOOR_AT - 0.08, 2 * WIDE / 21 - 0.012, 2 * DEEP, 0.08, PLANK, 0.01)
    stripes((-WIDE, DEEP - 0.02), (WIDE, DEEP - 0.02), 0, FLOOR_AT - 0.06, (0, 1))
    box(-WIDE - 0.04, DEEP - 0.02, FLOOR_AT - 0.09, 2 * WIDE + 0.08, 0.08, 0.1, GOLD, 0.02)
    for i in range(3):
        box(-0.45, DEEP + 0.04, 0, 0.9, 0.5 - 0.15 * i, 0.12 * (i + 1), OAK, 0.02)
    scenery()
    for side in (-1, 1):
        stripes((side * WIDE, -DEEP), (side * WIDE, DEEP), 0, TOP, (side, 0))
        with place(side * (WIDE - 1.56), 0, FLOOR_AT - 1.55 * 1.56, scale=1.56):
            curtain(side)
    for x in (-WIDE, WIDE):
        for y in (-DEEP, DEEP):
            tube([(x, y, 0, 0.085), (x, y, TOP + 0.1, 0.075)], CREAM, 14, 1)
        for i in range(9):
            lathe(x, DEEP, 0.2 + i * 0.28, [(0.092, 0), (0.092, 0.12)], RED, 14)
    pelmet()
    for i in range(18):
        a, b = i * math.tau / 18, (i + 1) * math.tau / 18

        def roof(u, v):
            reach = 2.5 * (1 - v) ** 1.3 + 0.03
            x, y = (math.cos(a) * (1 - u) + math.cos(b) * u, math.sin(a) * (1 - u) + math.sin(b) * u)
            return x * reach, y * reach * 0.6, TOP + 1.25 * v

        sheet(roof, CREAM if i % 2 else RED, 4, 14, 0.03)
        sheet(lambda u, v: (*roof(u, 0)[:2], TOP + 0.02 - (0.1 + 0.09 * math.sin(u * math.pi)) * v), RED if i % 2 else CREAM, 6, 2, 0.03)
    ball(0, 0, TOP + 1.28, 0.1, GOLD)
    for side in (-1, 1):
        mast = side * 3.3, DEEP + 0.3
        tube([(*mast, 0, 0.05), (*mast, 2.1, 0.04)], CREAM, 10, 1)
        ball(*mast, 2.14, 0.08, GOLD)
        with place(scale=1.6):
            bunting((side * 2.3 / 1.6, 1 / 1.6, TOP / 1.6), (mast[0] / 1.6, mast[1] / 1.6, 2.05 / 1.6), RED, YELLOW, BLUE)
    with place(0, 1.58, TOP + 0.04, scale=0.26):
        egg(GOLD, RUBY, IVORY, RUBY)
    guest(4, -0.62, 0.3, FLOOR_AT, -14, 1.42)
    guest(5, 0.55, 0.35, FLOOR_AT, 16, 1.42)
    footlights()


def footlights():
    """They light the players from the edge of the stage, which lies in the shade of its roof."""
    for i in range(9):
        with place((i - 4) * 0.44, DEEP - 0.08, FLOOR_AT):
            lathe(0, 0, 0, [(0.07, 0), (0.08, 0.07)], GOLD, 12)
            ball(0, -0.01, 0.09, 0.055, GLOW)
    for x in (-1, 1):
        light = bpy.data.objects.new('footlight', bpy.data.lights.new('footlight', 'POINT'))
        light.data.energy, light.data.color, light.data.shadow_soft_size = 260, linear('#ffdca0'), 0.5
        light.location = x, -DEEP - 0.5, TOP - 0.5
        bpy.context.scene.collection.objects.link(light)


def prize():
    """A chest full of gold on a cushion."""
    lathe(0, 0, 0, [(0.95, 0), (0.95, 0.12), (0.74, 0.2), (0.7, 0.72), (0.86, 0.8), (0.9, 0.92)], CREAM, 28, 0.02)
    for r, z in ((0.95, 0.1), (0.9, 0.86)):
        lathe(0, 0, z, [(r, 0), (r + 0.03, 0.03), (r, 0.06)], GOLD, 28)
    with place(0, 0.76, 0.46, scale=0.24):
        star()
    lathe(0, 0, 0.9, [(0.84, 0), (0.92, 0.08), (0.84, 0.17)], RED, 28, smooth=3)
    with place(0, 0, 1.04, scale=0.72, tip=-20, turn=0):
        open_chest(AMETHYST, GOLD)
    with place(0, 0.1, 1.98, lean=-8, scale=0.4):
        crown(RUBY)
    for i, (x, y) in enumerate(((-0.66, 0.42), (0.7, 0.36), (0.28, 0.66))):
        with place(x, y, 1.22, lean=18 - 20 * i, scale=0.2):
            egg(*((ROSE, IVORY, AMBER), (JADE, AMBER, IVORY), (SAPPHIRE, IVORY, IVORY))[i])


def play():
    random.seed('play')
    scene = Meadow((0, 35, 8.8), (0, -8, 3.5), 32.5)
    stepping_stones([(-1.9 + 0.7 * math.sin(i * 0.33) + 0.1 * (-1) ** i, 0.4 + i * 0.85) for i in range(30)])
    scene.settle()
    scene.stand(stage, -1.9, -4, 2.2, -50)
    scene.stand(prize, 4.5, 0, 1.6, -45)
    for i, (x, y) in enumerate(((-6.6, -1.2), (-5.4, 0), (-4.3, -0.9), (-3.5, 0.3), (-0.6, 0.2), (0.4, -0.8))):
        scene.stand(lambda i=i: guest((3, 0, 7, 6, 8, 2)[i], 0, 0, 0, 180), x, y, 2.1, -45 - 4 * x - 8)
    scene.stand('buildings/H_Humans_Townhall_3', -41, -78, 3, -15)
    for kind, x, y, scale in (
        ('blossom', -11.5, -1, 2.9), ('oak_1', -9.4, -7, 3), ('blossom', -14.5, -7, 3.2), ('blossom', 9, -5, 3), ('oak_0', 12.5, -1.5, 3),
        ('blossom', 13.8, -8, 3.4), ('oak_1', 6.6, -10, 2.8), ('blossom', 10.4, 4.4, 2.3),
    ):
        scene.stand(f'scenery/tree_{kind}', x, y, scale)
    for x, y, scale in ((-9.2, 13, 1.2), (8.9, 12.4, 1.1), (8, 1, 1)):
        scene.stand(eggs_in_the_grass, x, y, scale, -45)
    scene.grow(26)
    scene.drift((-112, 40, 4), (-52, 56, 3), (38, 46, 3.4), (88, 58, 3.4), (124, 38, 4.6))
    scene.put(balloon, -11.5, -24, 13, 1.2)
    return scene.photograph()


drawn('events/theater_easter/play', quality=82)(play)
