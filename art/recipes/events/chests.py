"""The chests that events sell, each shape worth more than the one before, and how they look once they are open."""
import contextlib
import random

import numpy as np
from PIL import Image, ImageFilter

from ..icons.catalogue import *
from ..icons.spire import open_chest

WICKER = THATCH.but('#d8a458', tint=0.1)
LIGHT = GOLD.but('#ffc844', glow=0.9, metal=0)
OPENED = FRONT.but(size=(512, 512), view=(-1.5, -0.72, 1.5, 2.28), outline=4, samples=24)


def lid(back, height, is_open, lean=72):
    """What is made inside turns on a hinge."""
    stack = contextlib.ExitStack()
    if is_open:
        stack.enter_context(place(0, back, height, tip=-lean))
        stack.enter_context(place(0, -back, -height))
    return stack


def light(w, d, z):
    """Fills a chest to its rim."""
    box(-w / 2, -d / 2, z - 0.1, w, d, 0.12, LIGHT, 0.04)
    for i in range(26):
        x, y = random.uniform(-0.42, 0.42), random.uniform(-0.4, 0.4)
        with place(x * w, y * d, z + 0.16 * (1 - 2 * abs(x)), turn=random.uniform(0, 180), lean=random.uniform(-40, 40)):
            lathe(0, 0, 0, [(0.13, 0), (0.13, 0.04)], LIGHT, 14)


def hamper(cloth, metal, is_open=False):
    with standing(26, 22):
        for i in range(6):
            grow = 0.02 * i
            box(-0.78 - grow, -0.52 - grow, i * 0.13, 1.56 + 2 * grow, 1.04 + 2 * grow, 0.115, WICKER, 0.05)
        if is_open:
            light(1.44, 0.92, 0.78)
        with lid(-0.66, 0.8, is_open):
            box(-0.94, -0.68, 0.76, 1.88, 1.36, 0.16, cloth, 0.07)
            box(-0.78, -0.52, 0.88, 1.56, 1.04, 0.12, cloth, 0.06)
            for x in (-0.5, 0.36):
                box(x, -0.71, 0.72, 0.16, 1.42, 0.3, LEATHER, 0.03)
        for x in (-0.5, 0.36):
            box(x, 0.62, 0.1, 0.16, 0.08, 0.7 - 0.06 * is_open, LEATHER, 0.02)
            box(x - 0.04, 0.69, 0.42, 0.24, 0.06, 0.2, metal, 0.02)


def trunk(wood, metal, is_open=False):
    with standing(26, 22):
        for i in range(3):
            box(-0.88, -0.56, i * 0.25, 1.76, 1.12, 0.24, OAK, 0.03)
        if is_open:
            light(1.6, 0.96, 0.75)
        with lid(-0.6, 0.76, is_open):
            box(-0.94, -0.62, 0.76, 1.88, 1.24, 0.34, wood, 0.06)
            for x in (-0.96, 0.76):
                box(x, -0.65, 0.74, 0.2, 1.3, 0.4, metal, 0.03)
        for x in (-0.96, 0.76):
            box(x, -0.65, -0.02, 0.2, 1.3, 0.2, metal, 0.03)
        box(-0.2, 0.58, 0.5, 0.4, 0.12, 0.42 - 0.2 * is_open, metal, 0.05)
        ball(0, 0.7, 0.62 if is_open else 0.68, 0.07, INK)


def casket(face, metal, is_open=False):
    """Six-sided, on feet, under a dome with a jewel."""
    with standing(0, 16), place(scale=0.84 if is_open else 1):
        for x, y in around(0.72, 6, 30):
            ball(x, y, 0, 0.15, metal)
        lathe(0, 0, 0.08, [(0.74, 0), (0.92, 0.56), (0.98, 0.62)], face, 6, 0.04)
        if is_open:
            lathe(0, 0, 0.62, [(0.86, 0), (0.86, 0.12)], LIGHT, 6, 0.02)
        with lid(-0.84, 0.72, is_open, 104):
            if is_open:
                lathe(0, 0, 0.63, [(0.86, 0), (0.9, 0.05)], face, 6, 0.03)
            lathe(0, 0, 0.66, [(1.04, 0), (1.04, 0.13)], metal, 6, 0.04)
            lathe(0, 0, 0.79, [(0.96, 0), (0.78, 0.3), (0.4, 0.52), (0.16, 0.58)], face, 6, 0.03)
            for x, y in around(1, 6, 30):
                tube([(x * 0.95, y * 0.95, 0.8), (x * 0.76, y * 0.76, 1.1), (x * 0.2, y * 0.2, 1.36)], metal, 8, 3, 0.05)
            lathe(0, 0, 1.34, [(0.2, 0), (0.12, 0.1), (0.2, 0.16)], metal, 16)
            ball(0, 0, 1.62, 0.17, RUBY.but(glow=0.3))
        for x, y in around(1, 6, 30):
            tube([(x * 0.78, y * 0.78, 0.1), (x * 0.97, y * 0.97, 0.7)], metal, 8, 1, 0.06)
        with place(0, 0.92, 0.42, scale=0.2):
            star(PALE_GOLD)


def crowned_chest(wood, metal):
    """Bears its riches on the lid, which hides them once it is open."""
    chest(wood, metal)
    with standing():
        with place(turn=90):
            slab([(x * 0.6, 0.7 + z * 0.53) for x, z in around(1, 11, -90, 180)], 0.34, metal, 0.03, y=-0.17)
        for x in (-0.42, 0.42):
            ball(x, 0.4, 1.02, 0.13, RUBY.but(glow=0.3))
        with place(0, 0, 1.28, scale=0.5):
            crown(RUBY)


def lit_chest(wood, metal, is_open=True):
    open_chest(wood, metal, LIGHT)
    with standing():
        light(1.44, 0.96, 0.7)


def shining(image):
    """A finish: light that streams up out of the chest, and makes everything around it glow."""
    size = image.width
    y, x = np.mgrid[0:size, 0:size] / size
    up = np.clip((0.56 - y) / 0.5, 0, 1)  # from the rim to the top
    beam = np.exp(-(((x - 0.5) / (0.2 + 0.2 * up)) ** 4)) * (y < 0.56) * (1 - up) ** 1.1
    halo = np.exp(-(((x - 0.5) / 0.3) ** 2 + ((y - 0.5) / 0.15) ** 2))
    share = np.clip(0.4 * beam + 0.55 * halo, 0, 0.85)
    share = np.asarray(Image.fromarray((share * 255).astype(np.uint8)).filter(ImageFilter.GaussianBlur(size * 0.02)))
    rays = Image.new('RGBA', image.size, (255, 232, 150))
    rays.putalpha(Image.fromarray(share))
    return Image.alpha_composite(image, rays)


CHESTS = hamper, trunk, chest, casket, crowned_chest


def opened(folder, models, sheet='opened'):
    """The same things with their lids up, {name: model}. They are shown large, so they have a sheet of their own."""
    for name, model in models.items():
        sprite(f'{folder}{name}_open', OPENED, args=(model,), finish=shining, sheet=sheet, quality=84)(build)


def chests(folder, *looks, shapes=CHESTS, sheet='things'):
    """Looks are pairs of a colour and a metal."""
    small = FRONT.but(size=(160, 160), samples=20)
    icons(sheet, folder, {f'chest_{i}': (shape, *look) for i, (shape, look) in enumerate(zip(shapes, looks))}, small)
    lit = {chest: lit_chest, crowned_chest: lit_chest}
    opened(folder, {f'chest_{i}': (lit.get(shape, shape), *look, True) for i, (shape, look) in enumerate(zip(shapes, looks))})
