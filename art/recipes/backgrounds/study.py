"""The scholar's table that the tree of research lies on, seen from her chair."""
import math

from kit import *
from PIL import Image, ImageChops, ImageOps
from recipes.icons.catalogue import clock, coins, magnifier, open_book, quill, scrolls
from recipes.icons.layout import GOLD, LEATHER, PAPER, SILVER, around
from recipes.icons.objects import hourglass, orb

TABLE = Stage(0, 64, size=(2560, 1440), view=(-8, -4.5, 8, 4.5), samples=16, sun=(-0.55, -0.1, 0.8), soft=1.1)
DESK, MAT = PLANK.but('#8a5530', tint=0.12), Paint('#1f4a4c', rough=0.75, mottle=0.12, bump=0.12, tint=0.04)
COVERS = ('#8c2c38', '#2c4c94', '#2f7a48', '#5a3a8c', '#a8702c', '#1c7a78')
TOOLING = GOLD.but('#a88440', glow=0, metal=0.2)
CANDLES = (-7.4, 1.7, 1.0), (7.4, -3.4, 0.8)
FLAME = GOLD.but('#ffb040', glow=3)


def tome(x, y, z, colour, turn=0, w=1.5, d=1.05, h=0.3):
    with place(x, y, z, turn=turn):
        box(-w / 2 + 0.05, -d / 2 + 0.05, 0.04, w - 0.12, d - 0.1, h - 0.08, PAPER)
        for level in (0, h - 0.06):
            box(-w / 2, -d / 2, level, w, d, 0.06, Paint(colour, rough=0.5, mottle=0.08), 0.02)
        tube([(-w / 2, -d / 2, h / 2, h / 2), (-w / 2, d / 2, h / 2, h / 2)], Paint(colour, rough=0.5, mottle=0.08), 12, 1)
        for s in (-1, 1):
            box(w / 2 - 0.2, s * (d / 2 - 0.1) - 0.1, h - 0.02, 0.2, 0.2, 0.04, GOLD, 0.01)
        lathe(0.05, 0, h - 0.02, [(0.2, 0), (0.2, 0.04), (0, 0.06)], GOLD, 20)


def flat(model, x, y, size=1, turn=0, z=0.1):
    with place(x, y, z, turn=turn), place(tip=-90, scale=size):
        model()


def candle(x, y, h=0.9):
    lathe(x, y, 0, [(0.5, 0), (0.52, 0.08), (0.2, 0.14), (0.16, 0.3), (0.3, 0.36), (0.28, 0.42)], GOLD, 28, smooth=2)
    lathe(x, y, 0.4, [(0.17, 0), (0.16, h), (0.1, h + 0.04)], CREAM, 18)
    lathe(x, y, h + 0.42, [(0.03, 0), (0.1, 0.14), (0.05, 0.34), (0, 0.5)], FLAME, 14, smooth=3)


def star_chart():
    """Gold tooling on the leather: orbits, and constellations between them."""
    for r in (1.35, 2.1, 2.8):
        tube([(x, y * 0.98, 0.12, 0.016) for x, y in around(r, 48, sweep=368)], TOOLING, 5, 1)
    for i in range(32):
        a = i * math.tau / 32
        r = 2.95 if i % 4 else 3.08
        tube([(2.82 * math.sin(a), 2.77 * math.cos(a), 0.12, 0.014), (r * math.sin(a), r * 0.98 * math.cos(a), 0.12, 0.014)], TOOLING, 4, 1)
    for points in (
        [(-6.2, -2.4), (-5.4, -1.7), (-4.6, -2.1), (-4.1, -1.1), (-4.9, -0.5), (-5.4, -1.7)],
        [(4.3, -2.3), (5, -1.5), (5.9, -1.8), (6.4, -0.8), (5.6, 0.1), (5, -1.5)],
        [(-6, 1.2), (-5.1, 0.8), (-4.3, 1.5), (-4.6, 2.4)],
        [(4.2, 1.6), (5.2, 1.1), (5.8, 1.9), (6.4, 1.4)],
        [(-1.4, -0.9), (-0.4, -1.2), (0.3, -0.4), (1.2, -0.7), (0.9, 0.5), (-0.2, 0.9), (0.3, -0.4)],
    ):
        for a, b in zip(points, points[1:]):
            tube([(*a, 0.11, 0.012), (*b, 0.11, 0.012)], TOOLING, 4, 1)
        for x, y in points:
            ball(x, y, 0.11, 0.06, TOOLING.but('#d8b060', glow=0.2), 0.5, 8)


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

    for i, (dx, turn) in enumerate(((0, 8), (0.1, -6), (-0.1, 15))):
        tome(-7.1 + dx, 4.1, i * 0.3, COVERS[i], turn)
    tome(-5.2, 4.9, 0, COVERS[4], -12)
    for spot in CANDLES:
        candle(*spot)
    flat(quill, -3.5, 4.65, 0.9, 30)
    lathe(-2.6, 4.5, 0, [(0.36, 0), (0.4, 0.1), (0.34, 0.34), (0.18, 0.42), (0.2, 0.52)], SILVER, 24, smooth=2)
    lathe(-2.6, 4.5, 0.5, [(0.17, 0), (0, 0.01)], INK, 16)
    flat(open_book, 0.4, 4.8, 1.15, -5)
    flat(magnifier, 2.9, 4.65, 0.75, 20)
    flat(coins, 4.4, 4.6, 0.5, 0)
    with place(7.2, 3.9, 0, scale=0.9):
        with place(z=0.9):
            hourglass()
    flat(scrolls, 7.2, 0.8, 0.85, 40)
    tome(7.3, -1.6, 0, COVERS[5], 80)
    tome(7.35, -1.5, 0.3, COVERS[0], 96, 1.3, 0.95)
    with place(-7.4, -0.6, 0.9, scale=0.75):
        orb()
    flat(clock, -7.3, -2.9, 0.6, 0)
    for x, turn in ((-4.4, 4), (3.2, -6)):
        with place(x, -4.1, 0.18, turn=turn):
            tube([(-1.5, 0, 0, 0.17), (1.5, 0, 0, 0.17)], PAPER, 14, 1)
            tube([(-0.1, 0, 0, 0.19), (0.1, 0, 0, 0.19)], LEATHER.but('#8c2c38'), 14, 1)
