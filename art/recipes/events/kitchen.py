"""The great kitchen, in which a merge board stands. It is fullest where no panel covers it: left and right of the board, above the prizes
and at the ends of the table. While the game loads, all of it is seen."""
import random

import bpy
from PIL import Image, ImageChops, ImageFilter
from pipeline import store

from ..backgrounds.witchkitchen import books, cast_light
from ..city.common import EMBERS, FIRE
from ..city.props import log
from .merge import *

KITCHEN = Stage(0, 12, size=(2560, 1440), view=(-8, -0.4, 8, 8.6), samples=18, sun=(-0.5, 0.75, 0.62), soft=1.1)
WALL, RACK, TABLE = -1, 0.1, 0.48  # the depth of the wall and of what hangs from the ceiling, and the height of the table
LIME, BEAM, WORN = PLASTER.but('#eac48c'), TIMBER.but('#7c4a2a'), PLANK.but('#b5773f')
BRICKS, SOOT, TILE = STONE.but('#c47a55', tint=0.2), Paint('#3a1c14', rough=1), Paint('#efe3c6', rough=0.25, mottle=0.05, tint=0.05, bump=0.03)
MORTAR, TWINE = STONE.but('#dcc09a', tint=0.1), THATCH.but('#d9b878')
TIN, DELFT = STEEL.but('#f0c9a0', metal=0.5, rough=0.35), enamel('#5f8fb8')
FUR, BROWN = Paint('#e0903c', 'felt', rough=1, mottle=0.1), Paint('#a85a22', 'felt', rough=1)
WINDOW = -4.2, 2.25, 1.36, 3.05  # the middle, the sill's height, the width and the height


def masonry():
    x, z, w, h = WINDOW
    left, right, top = x - w / 2, x + w / 2, z + h
    for a, b, low, high in ((-9, left, -1, 9.5), (right, 9, -1, 9.5), (left, right, -1, z), (left, right, top, 9.5)):
        box(a, WALL - 0.7, low, b - a, 0.7, high - low, LIME, 0)
    bow = [(a + x, b + z) for a, b in arch(w, h, 0) if b > h / 2]
    for side in (-1, 1):
        corner = [(a, b) for a, b in bow if (a - x) * side >= 0]
        slab([*corner, (x + side * w / 2, top + 0.01)], 0.7, LIME, 0, WALL - 0.7)
    for a in (-2.9, 0, 3.1):
        box(a - 0.14, WALL, 1.9, 0.28, 0.14, 7, BEAM, 0.03)
    box(-9, WALL, 6.3, 18, 0.17, 0.26, BEAM, 0.03)


def tiles():
    box(-5.2, WALL, 0.4, 15, 0.045, 1.5, LIME.but('#cdb994'), 0)
    for i in range(36):
        for row in range(4):
            x, z = -5.2 + i * 0.41, 0.42 + row * 0.37
            box(x, WALL + 0.03, z, 0.395, 0.03, 0.355, TILE, 0.012)
            if row == 2:
                with place(x + 0.2, WALL + 0.06, z + 0.18, scale=0.13):
                    slab(spiked(4, 1, 0.42), 0.05, DELFT, 0)
    box(-5.2, WALL, 1.9, 15, 0.12, 0.1, BEAM, 0.02)


def casement():
    x, z, w, h = WINDOW
    inner, outer = (arch(w + wide, h + wide / 2, 0) for wide in (-0.02, 0.24))

    def frame(u, v):
        i = min(int(v * (len(inner) - 1) + 0.5), len(inner) - 1)
        (a, b), (c, d) = inner[i], outer[i]
        return x + a + (c - a) * u, WALL + 0.04, z + b + (d - b) * u

    sheet(frame, WORN, 1, len(inner) - 1, 0.16)
    box(x - 0.03, WALL - 0.3, z, 0.06, 0.08, h, WORN, 0.01)
    for share in (0.36, 0.68):
        box(x - w / 2, WALL - 0.3, z + h * share, w, 0.07, 0.05, WORN, 0.01)
    box(x - w / 2 - 0.18, WALL - 0.3, z - 0.13, w + 0.36, 0.86, 0.13, WORN, 0.03)


def cat():
    """It looks out of the window."""
    x, z = WINDOW[0] - 0.3, WINDOW[1]
    with place(x, WALL + 0.16, z, scale=1.12):
        lathe(0, 0, 0, [(0.27, 0), (0.33, 0.14), (0.28, 0.4), (0.17, 0.62), (0, 0.72)], FUR, 28, smooth=4)
        with place(0.03, 0, 0.8, scale=(1.1, 1, 0.95)):
            ball(0, 0, 0, 0.2, FUR)
        for side in (-1, 1):
            with place(0.03 + side * 0.13, 0, 0.9, lean=side * 14):
                lathe(0, 0, 0, [(0.085, 0), (0.05, 0.12), (0, 0.2)], FUR, 12, smooth=2)
        for low, r in ((0.28, 0.315), (0.42, 0.275), (0.55, 0.215)):
            back = np.linspace(-1.1, 1.1, 9)
            tube([(r * math.sin(a), r * math.cos(a), low - 0.05 * math.cos(a), 0.022 * math.cos(a * 0.9) + 0.004) for a in back], BROWN, 6, 2)
        tail = [
            (0.2, 0.2, 0.06, 0.07), (0.37, 0.34, -0.08, 0.07), (0.4, 0.4, -0.32, 0.068), (0.32, 0.4, -0.52, 0.064), (0.41, 0.4, -0.68, 0.058),
            (0.54, 0.4, -0.62, 0.045),
        ]
        tube(tail, FUR, 14, 6)
        line = curve([V(p) for p in tail], 6)
        for i in range(9, len(line) - 2, 4):
            tube([(*p[:3], p[3] + 0.004) for p in line[i : i + 2]], BROWN, 14, 2)
        ball(*line[-1], FUR)


def herb_pot(x, z):
    with place(x, WALL + 0.12, z, scale=0.26):
        lathe(0, 0, 0, [(0.55, 0), (0.72, 0.8), (0.84, 0.8), (0.84, 1.08), (0.7, 1.08)], CLAY.but('#c8643a'), 28, 0.03)
        for i in range(34):
            a, out = i * 2.4, 0.25 + 0.75 * (i % 7) / 6
            dx, dy, up = math.cos(a) * out, math.sin(a) * out, 2.35 - out * 0.9 + 0.2 * (i % 3)
            leaf([(dx * 0.3, dy * 0.3, 1), (dx * 0.8, dy * 0.8, up * 0.8), (dx * 1.25, dy * 1.25, up)], 0.46, FOLIAGE.but('#6ea83c'), thick=0.04)


def blaze(x):
    """Logs, and tongues of flame with lighter ones before them."""
    for dx, y, turn in ((-0.1, -0.1, 12), (0.24, 0.05, -14), (0.05, 0.2, 4)):
        with place(x + dx, y, 0.42, turn=turn):
            log((-0.42, 0, 0), (0.42, 0, 0), 0.1)
    for i in range(16):
        ball(x + 0.5 * math.sin(i * 2.4), -0.1 + 0.3 * math.cos(i * 1.7), 0.34, 0.09, EMBERS, 0.7, 10)
    for dx, y, tall, sway in (
        (-0.5, -0.35, 0.62, -0.1), (-0.24, -0.4, 0.98, 0.12), (0.08, -0.45, 1.12, -0.1), (0.36, -0.4, 0.86, 0.1), (0.56, -0.3, 0.52, 0.08),
        (-0.36, -0.1, 0.46, 0.06), (0.24, -0.12, 0.52, -0.06), (-0.05, -0.1, 0.62, 0.05),
    ):
        for size, colour, glow in ((1, '#f0621a', 0.75), (0.7, '#ffa02a', 0.85), (0.42, '#ffe08a', 1)):
            r, high = 0.17 * size, tall * size
            line = [(0, 0, 0.6 * r), (-sway * 0.5, 0.16, r), (sway * 0.3, 0.45, 0.72 * r), (-sway * 0.2, 0.75, 0.34 * r), (sway * 1.2, 1, 0.004)]
            tube([(x + dx + a * size, y + 0.42 * (1 - size), 0.4 + b * high, c) for a, b, c in line], FIRE.but(colour, glow=glow), 16, 7)


def oven_of_bricks():
    """In the corner on the left, with its fire burning."""
    x, wide, high, front = -6.7, 1.9, 1.42, 0.45
    mouth = arch(wide, high, 0, 10)
    box(-9, WALL, -1, 3.75, 2.9, 1.2, BRICKS.but(tint=0.05), 0.03)
    for i in range(8):  # the hearth
        box(-8.9 + i * 0.46, front - 0.1, 0.2, 0.45, 1.35, 0.12, MORTAR, 0.03)
    for row in range(14):
        z = 0.32 + row * 0.215
        for i in range(9):
            a = -8.95 + i * 0.46 - 0.23 * (row % 2)
            b = min(a + 0.445, -5.3)
            reach = max([u for u, v in mouth if v >= z - 0.32] or [0]) + 0.16
            if z < 0.32 + high + 0.12 and reach > 0.16:
                a, b = (max(a, x + reach), b) if (a + b) / 2 > x else (a, min(b, x - reach))
            if b - a > 0.06:
                box(a, WALL, z, b - a, front - WALL + random.uniform(0, 0.03), 0.2, BRICKS, 0.02)
    for i in range(15):  # the stones of its arch
        a = math.pi * (i + 0.5) / 15
        with place(x - (wide / 2 + 0.13) * math.cos(a), 0, 0.32 + high - wide / 2 + (wide / 2 + 0.13) * math.sin(a), lean=math.degrees(a) - 90):
            box(-0.105, front - 0.3, -0.15, 0.21, 0.42, 0.32, MORTAR, 0.025)
    for side in (-1, 1):
        for z in (0.32, 0.56):
            box(x + side * (wide / 2 + 0.13) - 0.16, front - 0.3, z, 0.32, 0.42, 0.225, MORTAR, 0.025)
    box(-8, WALL + 0.05, 0.3, 2.6, 0.1, 1.9, SOOT, 0)
    blaze(x + 0.3)
    for dx, y, size in ((-0.6, 0.25, 0.62), (-0.1, 0.55, 0.68)):
        laid((loaf, 1.5), x + dx, y, 0.32, size)
    lamp = bpy.data.objects.new('fire', bpy.data.lights.new('fire', 'POINT'))
    lamp.data.energy, lamp.data.color, lamp.data.shadow_soft_size = 34, linear('#ff9a40'), 0.3
    lamp.location = x, -0.2, 1.0
    bpy.context.scene.collection.objects.link(lamp)
    box(-9, WALL, 3.3, 3.85, 1.75, 0.3, BEAM, 0.04)
    box(-9.2, WALL, 3.6, 3.8, 0.85, 6, LIME.but('#f8e4bc'), 0.05, 0.24)


def hung(x, top, long, model, *args):
    """Hangs a model, built downwards from the origin, on a hook."""
    with place(x, RACK, top):
        tube([(0, 0, 0.06, 0.018), (0.05, 0, 0.0, 0.018), (0, 0, -0.08, 0.018)], IRON, 6)
        with place(0, 0.04, -0.06):
            model(long, *args)


def pan(long, r, deep=0.16):
    """Its inside looks at you."""
    metal = COPPER.but('#f0905c', metal=0.6, rough=0.3, mottle=0.08)
    tube([(0, 0, -0.05, 0.035), (0, 0.02, -long * 0.5, 0.04), (0, 0, -long, 0.05)], IRON.but('#6b5a55'), 10, 3)
    with facing(0, 0, -long - r * 0.95):
        outside = [(0, -deep), (r * 0.8, -deep), (r * 0.95, -deep * 0.4), (r, 0.02)]
        inside = [(r * 0.95, 0.02), (r * 0.88, -deep * 0.35), (r * 0.74, -deep * 0.75), (0, -deep * 0.75)]
        lathe(0, 0, 0, outside + inside, metal, 48)
        hoop(r * 0.98, 0.022, TIN, 0.02)
    with place(0, -deep * 0.6, -long - r * 0.95):
        stroke(around(r * 0.58, 7, -75, 70), 0.014, COPPER.but('#ffd0a8', glow=0.35))


def spoon(long, r, bowl=COPPER):
    tube([(0, 0, 0, 0.028), (0, 0, -long, 0.032)], WORN, 8, 1)
    with facing(0, 0.02, -long - r * 0.8):
        lathe(0, 0, 0, [(0, -0.08), (r * 0.7, -0.05), (r, 0.03), (r * 0.92, 0.04), (r * 0.6, -0.02), (0, -0.04)], bowl, 28)


def bunch(long, paint, flowers=None):
    for i in range(13):
        s = (i - 6) / 6
        leaf([(s * 0.03, 0.05 * (i % 2), -0.1), (s * 0.16, 0.1 * (i % 3), -long * 0.5), (s * 0.3, 0.06, -long * (1 - 0.2 * abs(s)))], 0.13,
             paint, side=(1, 0, 0), out=(0, 1, 0), thick=0.02)
        if flowers:
            with place(s * 0.29, 0.08, -long * (1 - 0.2 * abs(s)) + 0.1 * (i % 2), lean=180 - s * 18):
                lathe(0, 0, 0, [(0.03, -0.06), (0.06, 0.02), (0.055, 0.1), (0, 0.22)], flowers, 10, smooth=2)
    hoop(0.06, 0.035, TWINE, -0.16)


def plait(long, paint, size):
    """Garlic or onions."""
    count = round(long / size / 0.85)
    for i in range(count):
        for side in (-1, 1):
            with place(side * size * 0.62, 0.1, -0.16 - (i + 0.5 * (side > 0)) * size * 0.85, lean=side * 24):
                outline = (0, -0.5), (0.42, -0.38), (0.5, 0), (0.18, 0.4), (0.08, 0.6)
                lathe(0, 0, 0, [(size * a, size * b) for a, b in outline], paint, 18, smooth=3)
    tube([(0, 0.05, 0, 0.03), (0, 0.05, -long * 0.8, 0.04)], TWINE, 8, 1)


def chillies(long):
    for i in range(22):
        a, z = i * 2.4, -0.1 - (long - 0.3) * i / 22
        with place(0.09 * math.cos(a), 0.05 + 0.05 * math.sin(a), z, lean=180 - 42 * math.cos(a), tip=10 * math.sin(a)):
            lathe(0, 0, 0, [(0.03, 0), (0.055, 0.06), (0.045, 0.2), (0, 0.36)], RUBY.but('#c8281e' if i % 3 else '#e0501e'), 10, smooth=2)


def jar(paint, lid):
    """Preserves below a tied cloth."""
    with standing(0, 4):
        lathe(0, 0, 0, [(0.5, 0), (0.58, 0.12), (0.58, 0.95), (0.42, 1.12)], paint, 28, smooth=3)
        lathe(0, 0, 1.08, [(0.66, -0.2), (0.52, 0.02), (0.42, 0.1), (0, 0.14)], lid, 28, 0.02)
        hoop(0.5, 0.04, TWINE, 1.02)
        box(-0.3, 0.5, 0.32, 0.6, 0.1, 0.42, CREAM, 0.03)
        ball(0, 0.6, 0.53, 0.12, paint, 1, 14)


def bottle(paint):
    lathe(0, 0, 0, [(0.3, 0), (0.36, 0.1), (0.36, 0.95), (0.13, 1.35), (0.12, 1.7)], paint, 24, smooth=3)
    lathe(0, 0, 1.66, [(0.13, 0), (0.15, 0.2)], WORN, 12, 0.02)


def dish(rim):
    """It stands on its edge, against the wall."""
    with place(tip=-12), facing():
        lathe(0, 0, 0, [(0, 0), (0.6, 0), (1, 0.14), (1, 0.2), (0.62, 0.07), (0, 0.07)], IVORY.but('#fbf3e0'), 40)
        hoop(0.86, 0.05, rim, 0.16)
        plate(spiked(6, 0.4, 0.2), 0.07, 0.03, rim, 0)


def mug(paint):
    """It hangs by its handle."""
    with place(0.02, 0, -0.3, lean=-62):
        lathe(0, 0, -0.2, [(0.13, 0), (0.17, 0.05), (0.18, 0.36), (0.155, 0.36), (0.14, 0.07), (0, 0.06)], paint, 28, 0.008)
        tube([(0.15, 0, 0.08, 0.026), (0.3, 0, 0.06, 0.026), (0.3, 0, -0.1, 0.026), (0.15, 0, -0.12, 0.026)], paint, 8)


PRESERVES = [enamel(colour) for colour in ('#c8323a', '#f0a030', '#7a3a80', '#7fa83a', '#e0703a')]
LIDS = [Paint(colour, rough=0.9, mottle=0.05) for colour in ('#f4ead0', '#5f8fb8', '#d0584c')]


def pantry():
    """Shelves on the right: full, but in rows."""
    rows = (
        (2.3, 0.6, [
            ((jar, PRESERVES[i % 5], LIDS[i % 3]) if i % 4 < 3 else jug, 0.66 + 0.08 * (i * 2 % 3 == 0)) for i in range(8)
        ]),
        (3.42, 0.6, [
            (cheese, 0.66), ((bottle, enamel('#5f8a3c')), 0.86), ((bottle, enamel('#b8502c')), 0.74), ((loaf, 1.5), 0.66), (flour, 0.7), (jug, 0.7),
            (pie, 0.66), (keg, 0.8),
        ]),
        (4.52, 0.78, [((dish, DELFT), 0.74), ((dish, RUBY.but('#c8503c')), 0.74), ((dish, DELFT), 0.74), (keg, 0.8), (jug, 0.72), (flour, 0.7)]),
    )
    for z, apart, goods in rows:
        box(3.55, WALL, z - 0.12, 5.4, 0.72, 0.12, WORN, 0.025)
        for i, (model, size) in enumerate(goods):
            laid(model, 3.98 + i * apart, WALL + 0.38, z, size)
        for x in (3.7, 5.25, 7):
            beam((x, WALL + 0.05, z - 0.48), (x, WALL + 0.58, z - 0.1), 0.09, WORN)
    for i, colour in enumerate(('#5f8fb8', '#fbf3e0', '#d0584c', '#fbf3e0', '#5f8fb8')):
        with place(4 + i * 0.47, WALL + 0.62, 2.2):
            tube([(0, 0, 0.04, 0.016), (0, 0, -0.1, 0.016)], IRON, 6, 1)
            mug(enamel(colour))


def dough():
    """What is being made: a sheet of dough with a rolling pin on it, and flour all around."""
    x, y = 5.15, 0.45
    for i in range(26):
        a, out = i * 2.4, 0.35 + 0.6 * (i % 9) / 8
        with place(x + math.cos(a) * out * 1.05, y + math.sin(a) * out * 1.1, TABLE):
            lathe(0, 0, 0, [(0.16 - 0.11 * (i % 3 > 0), 0), (0.04, 0.01), (0, 0.012)], CREAM.but('#f2dfb8'), 12)
    turns = np.linspace(0, math.tau, 40, False)
    rim = [(x + (0.58 + 0.04 * math.sin(a * 3)) * math.cos(a), y + (0.72 + 0.05 * math.cos(a * 2)) * math.sin(a)) for a in turns]
    plate(rim, TABLE, 0.07, Paint('#f6dca4', rough=0.7, mottle=0.05), 0.03)
    for dx, dy, turn in ((0.72, 0.75, 10), (0.42, 1.05, 40), (-0.86, 0.6, 0)):
        with place(x + dx, y + dy, TABLE, turn=turn):
            plate(spiked(5, 0.17, 0.09), 0, 0.06, Paint('#f6dca4', rough=0.7, mottle=0.05), 0.02)
    with place(x + 0.05, y + 0.05, TABLE + 0.21, turn=-16):
        tube([(-0.45, 0, 0, 0.13), (0.45, 0, 0, 0.13)], WORN.but('#d99a58'), 20, 1)
        for side in (-1, 1):
            tube([(side * 0.45, 0, 0, 0.05), (side * 0.56, 0, 0, 0.04), (side * 0.74, 0, 0, 0.065), (side * 0.8, 0, 0, 0.03)], WORN, 12)


def mixing_bowl():
    x, y = -4.52, 0.3
    lathe(x, y, TABLE, [(0.26, 0), (0.28, 0.04), (0.5, 0.34), (0.54, 0.48), (0.5, 0.48), (0.44, 0.3), (0, 0.28)], IVORY.but('#f4ead4'), 40, smooth=3)
    lathe(x, y, TABLE + 0.37, [(0.515, 0), (0.535, 0.045)], DELFT, 40)
    ball(x, y, TABLE + 0.4, 0.46, Paint('#f8e2a8', rough=0.6), 0.3)
    with place(x + 0.08, y, TABLE + 0.36, lean=54):
        tube([(0, 0, 0, 0.045), (0, 0, 0.85, 0.035)], WORN, 10, 1)
    for dx, dy in ((0.72, 0.35), (0.6, 0.68), (-0.62, 0.62)):
        with place(x + dx, y + dy, TABLE + 0.11, scale=(1, 1, 1.2)):
            ball(0, 0, 0, 0.11, Paint('#f0cfa4', rough=0.5, mottle=0.03))


def menu():
    """A slate with the dish of the day. Like the small shelf beside it, it hangs where the board covers it."""
    chalk = CREAM.but('#dfe0d2', mottle=0.3, glow=0.1)
    box(-2.35, WALL, 2.75, 1.8, 0.1, 2.2, WORN, 0.04)
    box(-2.22, WALL + 0.05, 2.88, 1.54, 0.08, 1.94, Paint('#44524c', rough=0.9, mottle=0.2), 0.01)
    with place(-1.45, WALL + 0.13):
        stroke([(-0.5, 4.1), (-0.36, 3.86), (0.36, 3.86), (0.5, 4.1), (-0.5, 4.1)], 0.02, chalk, steps=1)
        stroke([(a, b + 4.1) for a, b in around(0.46, 9, -90, 180)], 0.02, chalk)
        for x in (-0.18, 0, 0.18):
            stroke([(x, 4.24), (x + 0.04, 4.34), (x, 4.42)], 0.016, chalk)
        for z, a, b in ((3.6, -0.5, 0.46), (3.38, -0.5, 0.2), (3.16, -0.5, 0.36)):
            stroke([(a, z), ((a + b) / 2, z + 0.03), (b, z)], 0.02, chalk)


def cookbooks():
    box(0.65, WALL, 2.92, 1.9, 0.55, 0.1, WORN, 0.025)
    with place(0.78, WALL + 0.05, 3.02, scale=1.45):
        books(0, 0, 0, 5, 10)
    laid(scales, 2.16, WALL + 0.3, 3.02, 0.6)
    box(0.7, WALL, 4.86, 1.8, 0.12, 0.14, WORN, 0.025)
    with place(0, WALL + 0.18 - RACK):
        for i, (long, r, paint) in enumerate(((0.62, 0.13, WORN), (0.5, 0.17, COPPER), (0.66, 0.12, WORN), (0.54, 0.15, TIN))):
            hung(0.92 + i * 0.45, 4.84, long, spoon, r, paint)


def table():
    for i in range(5):
        box(-5.15, WALL + i * 0.57, TABLE - 0.16, 15, 0.565, 0.16, WORN.but('#c48a50', tint=0.06), 0.02)
    box(-5.05, WALL, -1.5, 15, 2.7, 1.82, WORN.but('#8a5630'), 0.02)
    for i in range(7):
        x = -4.95 + i * 2.08
        box(x, 1.66, -0.9, 2.02, 0.1, 1.16, WORN.but('#a86c3a'), 0.03)
        ball(x + 1.01, 1.8, -0.02, 0.07, BRASS)


def peel():
    """The baker's long shovel, leaning on the oven."""
    with place(-5.2, 1.1, -1.5, lean=-2, tip=-8):
        tube([(0, 0, 0, 0.05), (0, 0, 2.9, 0.045)], WORN, 10, 1)
        slab([(a, 2.85 + b) for a, b in arch(0.52, 0.95, 0)], 0.06, WORN.but('#e0ac6c'), 0.02, -0.03)


def great_kitchen():
    masonry()
    tiles()
    casement()
    cat()
    herb_pot(-3.78, WINDOW[1])
    oven_of_bricks()
    pantry()
    menu()
    cookbooks()
    table()
    peel()
    mixing_bowl()
    dough()
    laid(basket, 7.55, 0.1, TABLE, 0.95)
    box(-9, -0.6, 8.5, 18, 0.9, 0.8, BEAM, 0.04)
    tube([(-8.4, RACK, 7.3, 0.045), (-5.0, RACK, 7.3, 0.045)], IRON, 10, 1)
    for x in (-7.9, -5.15):
        tube([(x, RACK, 7.3, 0.03), (x, RACK, 8.6, 0.03)], IRON, 8, 1)
    hung(-7.5, 7.24, 0.62, pan, 0.46)
    hung(-6.58, 7.24, 0.5, pan, 0.37)
    hung(-5.84, 7.24, 0.42, pan, 0.28)
    hung(-5.3, 7.24, 0.9, spoon, 0.17)
    hung(-4.65, 8.46, 0.85, bunch, FOLIAGE.but('#6f9a4a'))
    hung(-4.05, 8.46, 0.78, bunch, FOLIAGE.but('#8fa87a'), enamel('#9a7ad0'))
    hung(-3.4, 8.46, 0.85, plait, IVORY.but('#f6ecd8'), 0.26)
    hung(3.25, 8.46, 0.85, chillies)
    hung(3.85, 8.46, 0.85, plait, enamel('#c87a30'), 0.28)
    hung(4.5, 8.46, 0.8, bunch, FOLIAGE.but('#6f9a4a'))


def town(image, folder=''):
    """What is seen through the window."""
    x, z, w, h = WINDOW
    unit = image.width / 16
    view = Image.open(store.SPRITES / folder / 'backgrounds/race_humans.webp').convert('RGB')
    wide, (across, down) = round(w * unit * 1.1), view.size
    view = view.resize((wide, round(wide * 2.28)), Image.LANCZOS, (0.394 * across, 0, 0.641 * across, down))
    view = view.filter(ImageFilter.GaussianBlur(unit / 110))
    picture = Image.new('RGB', image.size)
    picture.paste(Image.blend(view, Image.new('RGB', view.size, '#fff4dc'), 0.22), (round((x + 8) * unit - wide / 2), round((8.3 - z - h) * unit)))
    return picture


def daylight(image):
    picture = town(image)
    picture.paste(image, mask=image.getchannel('A'))
    return cast_light(picture, 1.3 * image.width / 16, 7.6 * image.width / 16, 1.2 * image.width / 16, (255, 150, 60), 0.3)


def winter(image):
    """The same window with snow on the roofs, and nothing around it."""
    picture = town(image, 'snow')
    picture.putalpha(ImageChops.invert(image.getchannel('A')))
    return picture


sprite('events/kitchen/backdrop', KITCHEN, finish=daylight, quality=80)(great_kitchen)
sprite('snow/events/kitchen/backdrop', KITCHEN.but(samples=6), finish=winter, quality=70)(great_kitchen)
