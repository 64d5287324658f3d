"""The scholar's table that the tree of research lies on, seen from her chair."""
import math
import random

import numpy as np
from kit import *
from PIL import Image, ImageChops, ImageOps
from recipes.icons.catalogue import clock, coins, crown, heart, magnifier, quill, scrolls, star, sun
from recipes.icons.layout import GOLD, LEATHER, PAPER, around, spiked
from recipes.icons.objects import hourglass, orb

TABLE = Stage(0, 64, size=(2560, 1440), view=(-8, -4.5, 8, 4.5), samples=16, sun=(-0.55, -0.1, 0.8), soft=1.1)
OAKEN, GROOVE = PLANK.but('#a87a4a'), Paint('#0f2a2c', rough=0.9, mottle=0, bump=0)
DESK, MAT = PLANK.but('#8a5530', tint=0.12), Paint('#1f4a4c', rough=0.75, mottle=0.12, bump=0.12, tint=0.04)
COVERS = ('#8c2c38', '#2c4c94', '#2f7a48', '#5a3a8c', '#a8702c', '#1c7a78')
TOOLING = GOLD.but('#a88440', glow=0, metal=0.2)
CANDLES = (-4.55, 4.15, 0.8), (7.4, -3.4, 0.8)
FLAME = GOLD.but('#ffb040', glow=1.6)
GLAZE = Paint('#a03038', rough=0.25, mottle=0.1, bump=0)


def words(x, y, z, width, tall, paint):
    """A line of writing that nobody can read, from x on."""
    end = x + width
    while x < end - tall:
        long = min(random.choice((1.2, 1.9, 2.8, 3.6)) * tall, end - x)
        beam((x, y, z), (x + long, y, z), tall * 0.42, paint, 0.016, 0)
        for k in range(int(long / tall / 0.75)):  # ascenders
            if random.random() < 0.4:
                beam((x + k * tall * 0.75, y, z), (x + k * tall * 0.75, y - tall * 0.62, z), tall * 0.2, paint, 0.016, 0)
        x += long + tall * 0.7


def tome(x, y, z, colour, turn=0, w=1.5, d=1.05, h=0.3, emblem=star):
    """It lies with its spine to the left, so its title runs down the cover."""
    leather = Paint(colour, rough=0.5, mottle=0.1, bump=0.08)
    with place(x, y, z, turn=turn):
        for i in range(5):
            box(-w / 2 + 0.05, -d / 2 + 0.05, 0.05 + i * (h - 0.1) / 5, w - 0.11 - 0.01 * (i % 2), d - 0.1, (h - 0.1) / 5 - 0.006, PAPER, 0)
        for level in (0, h - 0.06):
            box(-w / 2, -d / 2, level, w, d, 0.06, leather, 0.02)
        tube([(-w / 2, -d / 2, h / 2, h / 2), (-w / 2, d / 2, h / 2, h / 2)], leather, 12, 1)
        for k in (-0.3, 0, 0.3):  # bands on the spine
            tube([(-w / 2 - h * 0.53 * math.sin(a), k * d, h / 2 + h * 0.53 * math.cos(a)) for a in np.linspace(-0.3, 2.8, 8)], GOLD, 6, 1, 0.018)
        for inset, thick in ((0.1, 0.014), (0.15, 0.007)):
            left, right, low, high = -w / 2 + inset, w / 2 - inset, -d / 2 + inset, d / 2 - inset
            tube([(left, low, h), (right, low, h), (right, high, h), (left, high, h), (left, low, h)], GOLD, 5, 1, thick)
        for sx, sy in ((1, 1), (1, -1)):
            cx, cy = w / 2 + 0.012, sy * (d / 2 + 0.012)
            plate([(cx, cy), (cx - 0.27, cy), (cx - 0.2, cy - sy * 0.07), (cx - 0.07, cy - sy * 0.2), (cx, cy - sy * 0.27)], h - 0.02, 0.04, GOLD, 0.008)
            ball(cx - 0.07, cy - sy * 0.07, h + 0.02, 0.022, GOLD, 0.6, 8)
        with place(0.08, -0.07 * d, h), place(tip=-90, scale=0.24 * d):
            emblem()
        words(-0.34, d * 0.3, h + 0.012, 0.84, 0.085, GOLD)


def folio(x, y, turn):
    """A great book that lies open: a sky on its left page, and learned words on its right one."""
    brown, red = Paint('#6b4a30', mottle=0, bump=0), Paint('#b03a34', mottle=0, bump=0)
    with place(x, y, 0, turn=turn):
        box(-1.5, -0.92, 0, 3, 1.84, 0.07, LEATHER.but('#6a2c38'), 0.03)

        def page(u, side):
            return 0.1 + 0.17 * math.sin(min(u * 2.4, 2.2)) * (1 - 0.5 * u)

        for side in (-1, 1):
            for k in range(3):
                sheet(lambda u, v: (side * (0.01 + u * (1.4 - 0.02 * k)), v * 1.68 - 0.84, page(u, side) - 0.03 * k), PAPER, 12, 2, 0.024)
        for row in range(10):
            indent = 0.3 if row < 2 else 0
            words(0.2 + indent, -0.62 + row * 0.135, 0.275 - 0.002 * row, 1.0 - indent - 0.35 * (row == 9), 0.072, brown)
        plate([(0.2, -0.72), (0.42, -0.72), (0.42, -0.45), (0.2, -0.45)], 0.262, 0.01, red, 0)
        with place(0.31, -0.58, 0.275), place(tip=-90, scale=0.09):
            star(GOLD)
        with place(-0.74, -0.1, 0.268):
            for r in (0.2, 0.34, 0.5):
                tube([(a, b, 0, 0.009) for a, b in around(r, 36, sweep=370)], brown, 5, 1)
            for r, a in ((0.2, 40), (0.34, 150), (0.34, 290), (0.5, 80), (0.5, 220)):
                px, py = around(r, 1, a)[0]
                ball(px, py, 0, 0.036, red if r > 0.4 else brown, 0.3, 10)
            with place(tip=-90, scale=0.1):
                sun(12, GOLD)
        words(-1.2, 0.62, 0.262, 0.92, 0.07, brown)
        sheet(lambda u, v: (0.06 + 0.05 * u + 0.05 * math.sin(v * 3), 0.8 + 0.42 * v, 0.2 - 0.14 * v), RED, 2, 8, 0.012)


def ink_pot(x, y):
    """Glass, two thirds full, with its stopper beside it."""
    clear, ink = Paint('#b4d4d8', rough=0.05, mottle=0, bump=0, glow=0.06), Paint('#1c2450', rough=0.06, mottle=0.04, bump=0)
    lathe(x, y, 0, [(0.4, 0), (0.45, 0.05), (0.45, 0.24), (0.42, 0.28)], ink, 8, 0.03)
    lathe(x, y, 0.28, [(0.42, 0), (0.36, 0.1), (0.2, 0.16), (0.18, 0.24)], clear, 8, 0.02)
    lathe(x, y, 0.5, [(0.18, 0), (0.24, 0.02), (0.24, 0.07), (0.15, 0.08), (0.14, 0.03), (0, 0.03)], clear, 24)
    lathe(x, y, 0.535, [(0.14, 0), (0, 0.005)], ink, 20)
    for a in (215, 235):
        px, py = around(0.41, 1, a)[0]
        tube([(x + px, y - py, 0.1, 0.016), (x + px * 0.96, y - py * 0.96, 0.27, 0.012)], CREAM.but(glow=0.5), 6, 1)
    lathe(x + 0.62, y + 0.12, 0, [(0.13, 0), (0.16, 0.16), (0.2, 0.18), (0.2, 0.24)], OAKEN, 16, 0.01)


def flat(model, x, y, size=1, turn=0, z=0.1):
    with place(x, y, z, turn=turn), place(tip=-90, scale=size):
        model()


def candle(x, y, h=0.9):
    lathe(x, y, 0, [(0.5, 0), (0.52, 0.08), (0.2, 0.14), (0.16, 0.3), (0.3, 0.36), (0.28, 0.42)], GLAZE, 28, smooth=2)
    lathe(x, y, 0.4, [(0.17, 0), (0.16, h), (0.1, h + 0.04)], CREAM, 18)
    lathe(x, y, h + 0.42, [(0.03, 0), (0.1, 0.14), (0.05, 0.34), (0, 0.5)], FLAME, 14, smooth=3)


def engraved(points, wide):
    """A groove in the leather, dark on the side of the light, with gold in it."""
    tube([(x - 0.014, y - 0.016, 0.08) for x, y in points], GROOVE, 5, 1, wide * 1.25)
    tube([(x, y, 0.09) for x, y in points], TOOLING, 5, 1, wide)


def spot(x, y, size):
    plate([(x + a * size, y + b * size) for a, b in spiked(5 if size > 0.09 else 4, 1, 0.42)], 0.082, 0.018, TOOLING.but('#d8b060', glow=0.15), 0)


def star_chart():
    """Gold tooling on the leather: orbits with their planets, the hours, and the constellations between them."""
    for r, wide in ((1.3, 0.011), (1.36, 0.006), (2.1, 0.011), (2.72, 0.008), (3.02, 0.013)):
        engraved([(x, y * 0.98) for x, y in around(r, 72, sweep=365)], wide)
    for i in range(96):
        a, long = i * math.tau / 96, 0.2 if i % 8 == 0 else 0.12 if i % 4 == 0 else 0.06
        engraved([(r * math.sin(a), r * 0.98 * math.cos(a)) for r in (2.74, 2.74 + long)], 0.006)
    for r, a, size in ((1.33, 205, 0.1), (2.1, 62, 0.15), (2.1, 300, 0.11), (3.02, 130, 0.13), (3.02, 245, 0.1)):
        x, y = around(r, 1, a)[0]
        lathe(x, y * 0.98, 0.08, [(size, 0), (size, 0.014), (size * 0.8, 0.03), (0, 0.034)], TOOLING.but('#c89c50', glow=0.1), 20)
    for points in (
        [(-6.2, -2.4), (-5.4, -1.7), (-4.6, -2.1), (-4.1, -1.1), (-4.9, -0.5), (-5.4, -1.7)],
        [(4.3, -2.3), (5, -1.5), (5.9, -1.8), (6.4, -0.8), (5.6, 0.1), (5, -1.5)],
        [(-6, 1.2), (-5.1, 0.8), (-4.3, 1.5), (-4.6, 2.4)],
        [(4.2, 1.6), (5.2, 1.1), (5.8, 1.9), (6.4, 1.4)],
        [(-1.4, -0.9), (-0.4, -1.2), (0.3, -0.4), (1.2, -0.7), (0.9, 0.5), (-0.2, 0.9), (0.3, -0.4)],
    ):
        for a, b in zip(points, points[1:]):
            engraved([a, b], 0.008)
        for i, (x, y) in enumerate(points):
            spot(x, y, 0.14 if i % 3 == 1 else 0.085)
    for _ in range(90):
        spot(random.uniform(-6.6, 6.6), random.uniform(-3.2, 3.3), random.uniform(0.018, 0.04))
    for i in range(9):  # the moon's month along the lower edge
        x, wax = (i - 4) * 0.62, (i - 4) / 4
        engraved([(x + a * 0.13, 3.42 + b * 0.13) for a, b in around(1, 20, sweep=378)], 0.006)
        rim = [(x + 0.12 * math.sin(t), 3.42 + 0.12 * math.cos(t)) for t in np.linspace(0, math.pi, 12)]
        inner = [(x + 0.12 * (2 * abs(wax) - 1) * math.sin(t), 3.42 + 0.12 * math.cos(t)) for t in np.linspace(math.pi, 0, 12)]
        side = -1 if wax > 0 else 1
        plate([(x + (px - x) * side, py) for px, py in rim + inner], 0.082, 0.014, TOOLING.but('#d8b060'), 0)


def lamplit(image):
    """Candlelight on the table, and a quiet middle where the tree is read."""
    image, unit = image.convert('RGB'), image.width / 16
    edge = ImageOps.invert(Image.radial_gradient('L')).resize(image.size)
    dim = edge.point(lambda v: 255 - round(v * 0.18))
    image = ImageChops.multiply(image, Image.merge('RGB', [dim.point(lambda v, k=k: round(v * k)) for k in (0.95, 0.88, 0.84)]))
    for x, y, height in CANDLES:
        size = round(unit * 6.4)
        light = ImageOps.invert(Image.radial_gradient('L')).resize((size, size)).point(lambda v: round((max(v - 76, 0) / 179) ** 2 * 130))
        glow, z = Image.new('L', image.size), height + 0.65
        corner = (x + 8) * unit - size / 2, 4.5 * unit + (y * 0.9 - z * 0.44) * unit - size / 2
        glow.paste(light, tuple(map(round, corner)))
        image = ImageChops.screen(image, Image.merge('RGB', [glow.point(lambda v, k=k: round(v * k)) for k in (1, 0.66, 0.3)]))
    return image


@sprite('techtree/table', TABLE, finish=lamplit, quality=80)
def table():
    for i in range(9):
        box(-9, -5.6 + i * 1.25, -0.3, 18, 1.22, 0.3, DESK, 0.03)
    box(-7.1, -3.35, -0.02, 14.2, 7.45, 0.1, MAT, 0.06)
    for inset in (0.18, 0.3):
        x, top, bottom = 7.1 - inset, inset - 3.35, 4.1 - inset
        tube([(-x, top, 0.1), (x, top, 0.1), (x, bottom, 0.1), (-x, bottom, 0.1), (-x, top, 0.1)], TOOLING, 5, 1, 0.02)
    with place(y=0.3):
        star_chart()

    for i, (dx, turn, emblem) in enumerate(((0, 8, star), (0.1, -6, heart), (-0.1, 15, crown))):
        tome(-7.1 + dx, 4.1, i * 0.3, COVERS[i], turn, emblem=emblem)
    for spot in CANDLES:
        candle(*spot)
    flat(quill, -3.2, 4.8, 0.85, 30)
    ink_pot(-2.2, 4.6)
    folio(0.6, 4.78, -5)
    flat(magnifier, 3.1, 4.5, 0.7, 20)
    flat(coins, 4.4, 4.6, 0.5, 0)
    flat(hourglass, 7.2, 3.8, 0.72, -32, 0.5)
    flat(scrolls, 7.2, 0.8, 0.85, 40)
    tome(7.3, -1.6, 0, COVERS[5], 80, emblem=sun)
    tome(7.35, -1.5, 0.3, COVERS[0], 96, 1.3, 0.95)
    with place(-7.4, -0.6, 0.9, scale=0.75):
        orb()
    flat(clock, -7.3, -2.9, 0.6, 0, 0.16)
    for x, turn in ((-4.4, 4), (3.2, -6)):
        with place(x, -4.1, 0.18, turn=turn):
            tube([(-1.5, 0, 0, 0.17), (1.5, 0, 0, 0.17)], PAPER, 14, 1)
            tube([(-0.1, 0, 0, 0.19), (0.1, 0, 0, 0.19)], LEATHER.but('#8c2c38'), 14, 1)
