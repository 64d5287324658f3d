"""What rises and shines over buildings while they work: rounds of frames, which `kit.effect` puts in their places."""
import math

import numpy as np
from PIL import Image

from kit import *

DENSITY = 120  # pixels per unit: they are soft


def shown(name, seconds, left, bottom, right, top, pace=8, snows=False):
    """Register a function (moment, x, y) that paints the frames of a round. They reach so far around the place where it shows, in
    units, and x and y are planes with each pixel's distance. It returns colours and how much they cover, all from 0 to 1.
    pace: frames a second; what is soft and slow needs few, and costs as much less.
    snows: what flies there in summer is snow in winter."""
    w, h = (round(side * DENSITY / 2) * 2 for side in (right - left, top - bottom))
    count = round(seconds * pace)
    columns = max(1, round(math.sqrt(count * h / w)))

    def register(paint):
        def sheet():
            page = Image.new('RGBA', (columns * w, math.ceil(count / columns) * h))
            down, across = np.mgrid[:h, :w] + 0.5
            rim = np.clip(np.minimum.reduce([across, w - across, down, h - down]) / 8, 0, 1)  # nothing is cut off
            for i in range(count):
                colour, cover = paint(i / count, left + across / DENSITY, top - down / DENSITY)
                frame = np.dstack([np.broadcast_to(colour, (h, w, 3)), cover * rim])
                image = Image.fromarray((frame.clip(0, 1) * 255).round().astype(np.uint8))
                page.paste(image, (i % columns * w, i // columns * h))
            return page

        anchor = [round(-left * DENSITY), round(top * DENSITY)]
        drawn(f'city/effects/{name}', anchor=anchor, pixelsPerUnit=DENSITY, frames=[columns, count, pace], quality=80)(sheet)
        if snows:
            drawn(f'snow/city/effects/{name}', args=(sheet,), quality=45)(_snow)
        return paint

    return register


def _snow(sheet):
    """What covers an effect in winter."""
    page = sheet()
    white = Image.new('RGBA', page.size, (250, 252, 255))
    white.putalpha(page.getchannel('A'))
    return white


def _ages(moment, count, seed):
    """How old each of so many things is that come one after the other, from 0 to 1, with dice that always fall alike for it."""
    for i in range(count):
        yield (moment + i / count) % 1, np.random.default_rng((seed, i))


def _layered(layers):
    """Colour and cover of paints [(colour, cover)] that lie one over the other, the lowest first."""
    colour, cover = np.zeros(3), 0
    for paint, share in layers:
        below = cover * (1 - share)
        cover = share + below
        part = (share / np.maximum(cover, 1e-4))[..., None]
        colour = np.array(paint) * part + colour * (1 - part)
    return colour, cover


def _disc(x, y, radius, soft=0.012):
    """A round spot, in the middle of the planes."""
    return np.clip((radius - np.hypot(x, y)) / soft + 0.5, 0, 1)


def _halo(x, y, radius):
    return np.clip(1 - np.hypot(x, y) / radius, 0, 1) ** 2


def _cotton(thick, light, shade, most):
    """Colour and cover of something soft in the sun, which comes from the upper left."""
    toward = np.roll(thick, (4, 4), (0, 1))
    lit = np.clip(0.6 + (thick - toward) * 0.8, 0, 1)[..., None]
    return np.array(shade) * (1 - lit) + np.array(light) * lit, most * (1 - np.exp(-1.5 * thick**1.25))


@shown('smoke', 6, -0.12, -0.08, 0.4, 0.76, pace=6)
def smoke(moment, x, y):
    """Grows out of a chimney's mouth and drifts the way the flags blow."""
    thick = 0
    for age, dice in _ages(moment, 18, 3):
        spread = 0.043 + 0.095 * age**0.8
        aside = 0.21 * age**1.5 + dice.uniform(-0.55, 0.55) * spread * min(age * 4, 1)
        away = np.hypot(x - aside, y + 0.025 - 0.68 * age**0.92) / (spread * dice.uniform(0.8, 1.15))
        thick = thick + 0.95 * min(age / 0.05, 1) * (1 - age) ** 1.3 * np.exp(-1.7 * away**2)
    return _cotton(thick, (1, 0.985, 0.95), (0.38, 0.43, 0.6), 0.82)


@shown('steam', 3.5, -0.26, -0.07, 0.34, 0.42, pace=8)
def steam(moment, x, y):
    """Swells out of a kettle, low and wide."""
    thick = 0
    for age, dice in _ages(moment, 15, 5):
        spread = (0.03 + 0.055 * age**0.7) * dice.uniform(0.7, 1.15)
        aside = dice.uniform(-0.08, 0.08) * (0.4 + 0.8 * age) + 0.07 * age**2
        away = np.hypot(x - aside, (y - 0.02 - 0.27 * age**0.8) * 1.1) / spread
        thick = thick + 0.85 * min(age / 0.15, 1) * (1 - age) ** 1.2 * np.exp(-1.7 * away**2)
    return _cotton(thick, (1, 1, 0.99), (0.52, 0.63, 0.76), 0.8)


@shown('fire', 2.4, -0.15, -0.05, 0.15, 0.36, pace=10)
def fire(moment, x, y):
    """Three tongues that lick up in turn."""
    layers = []
    for size, colour in ((1, (0.98, 0.42, 0.1)), (0.68, (1, 0.68, 0.16)), (0.38, (1, 0.93, 0.6))):
        cover = 0
        for i, (place, high) in enumerate(((-0.05, 0.2), (0.052, 0.17), (0, 0.27))):
            wave = math.tau * (moment * (1, 2, 1)[i] + i / 3)
            tall = high * size * (1 + 0.16 * math.sin(wave))
            up = np.clip((y + 0.02) / tall, 0, 1)
            bend = 0.028 * up * np.sin(wave + i - up * 3.5)
            wide = 0.058 * size**0.8 * np.sqrt(np.clip(up * 6 + 0.25, 0, 1)) * (1 - up) ** 0.75
            tongue = np.clip((wide - np.abs(x - place * size**0.5 - bend)) / 0.014 + 0.3, 0, 1) * (y > -0.035) * (up < 1)
            cover = np.maximum(cover, tongue)
        layers.append((colour, 0.92 * cover))
    return _layered(layers)


@shown('blaze', 3.2, -0.3, -0.1, 0.3, 0.72, pace=10)
def blaze(moment, x, y):
    """A fire of twice the size."""
    return fire(moment, x / 2, y / 2)


@shown('embers', 4, -0.16, -0.04, 0.26, 0.62)
def embers(moment, x, y):
    """Few slow sparks over a forge."""
    layers = []
    for age, dice in _ages(moment, 7, 8):
        sway = 0.03 * math.sin(math.tau * (age + dice.uniform()))
        dx, dy = x - dice.uniform(-0.09, 0.09) * (1 + age) - sway - 0.1 * age**1.5, y - 0.56 * age
        strength, cool = min(age / 0.1, 1) * (1 - age) ** 0.6, age**0.8
        layers.append(((1, 0.5 - 0.25 * cool, 0.12), 0.6 * strength * _halo(dx, dy, 0.05)))
        layers.append(((1, 0.85 - 0.4 * cool, 0.4 - 0.25 * cool), strength * _disc(dx, dy, 0.015 - 0.005 * age)))
    return _layered(layers)


def _glint(x, y, size):
    """A star with four thin points."""
    reach = (np.sqrt(np.abs(x)) + np.sqrt(np.abs(y))) ** 2
    return np.clip((size - reach) / (0.25 * size + 0.012), 0, 1)


@shown('sparkles', 3.6, -0.26, -0.22, 0.26, 0.26, pace=6)
def sparkles(moment, x, y):
    """Glints that open and close around a place, one after the other."""
    layers = []
    for i, (age, dice) in enumerate(_ages(moment, 7, 12)):
        open = math.sin(math.pi * min(age / 0.45, 1)) ** 1.5
        if open < 0.02:
            continue
        a, far = i * 2.4, 0.19 * math.sqrt((i + 0.4) / 7)
        dx, dy, size = x - far * math.cos(a), y - far * math.sin(a), dice.uniform(0.055, 0.085) * (0.4 + 0.6 * open)
        layers.append(((1, 0.7, 0.12), 0.55 * open * _halo(dx, dy, size * 0.9)))
        layers.append(((1, 0.74, 0.16), open * _glint(dx, dy, size)))
        layers.append(((1, 0.97, 0.78), open * _glint(dx, dy, size * 0.6)))
    return _layered(layers)


@shown('twinkle', 3, -0.14, -0.14, 0.14, 0.14)
def twinkle(moment, x, y):
    """Lets a white star in the air flare up once."""
    open = math.sin(math.pi * min(moment / 0.6, 1)) ** 1.5
    size = 0.07 + 0.07 * open
    return _layered([((1, 0.93, 0.7), 0.5 * open * _halo(x, y, 0.13)), ((1, 1, 0.97), min(1, 2 * open) * _glint(x, y, size))])


@shown('motes', 4.8, -0.24, -0.08, 0.24, 0.62, pace=7)
def motes(moment, x, y):
    """Small lights that rise in a slow dance."""
    layers = []
    for i, (age, dice) in enumerate(_ages(moment, 8, 15)):
        turn, far = math.tau * (i * 0.618 + age * 0.6), dice.uniform(0.07, 0.16)
        dx, dy = x - far * math.cos(turn), y - 0.52 * age - 0.25 * far * math.sin(turn)
        strength, size = math.sin(math.pi * age) ** 0.8, dice.uniform(0.012, 0.02)
        layers.append(((0.2, 0.8, 0.64), 0.7 * strength * _halo(dx, dy, size * 3.6)))
        layers.append(((0.86, 1, 0.94), strength * _disc(dx, dy, size)))
    return _layered(layers)


def _breath(moment, x, y, colour, heart):
    """Light that swells and ebbs."""
    full = 0.5 - 0.5 * math.cos(math.tau * moment)
    away = np.hypot(x, y) / (0.13 + 0.03 * full)
    around = (0.16 + 0.4 * full) * np.clip(1 - away, 0, 1) ** 1.5
    return _layered([(colour, around), (heart, 0.45 * full * np.exp(-14 * away**2))])


@shown('glimmer', 3.2, -0.17, -0.17, 0.17, 0.17, pace=5)
def glimmer(moment, x, y):
    """On a lantern or a window."""
    return _breath(moment, x, y, (1, 0.74, 0.24), (1, 0.97, 0.8))


@shown('glimmer_mint', 4, -0.17, -0.17, 0.17, 0.17, pace=5)
def glimmer_mint(moment, x, y):
    """On a lantern or a window of elves."""
    return _breath(moment, x, y, (0.34, 0.9, 0.72), (0.9, 1, 0.96))


@shown('jet', 0.8, -0.2, -0.09, 0.2, 0.44, pace=10)
def jet(moment, x, y):
    """Water that springs up and falls around its nozzle."""
    wide = 0.017 + 0.004 * np.sin(math.tau * (moment - 5 * y))
    column = np.clip((wide - np.abs(x)) / 0.014 + 0.4, 0, 1) * np.clip(y / 0.02 + 1, 0, 1) * np.clip((0.33 - y) / 0.03, 0, 1)
    layers = [((0.7, 0.89, 0.98), 0.75 * column)]
    for i in range(9):
        aside, front = 0.15 * math.cos(i * math.tau / 9 + 0.2), 0.075 * math.sin(i * math.tau / 9 + 0.2)
        for k in range(10):
            t = (moment + k + i * 0.37) % 10 / 10
            dx, dy = x - aside * t, y - 0.31 - 0.2 * t + 0.52 * t**2 + front * t
            strength = (0.9 - 0.3 * t) * min(1, 5 - 5 * t)
            layers.append(((0.5, 0.76, 0.92), 0.45 * strength * _disc(dx - 0.005, dy / (1 + 1.3 * t) + 0.005, 0.015, 0.014)))
            layers.append(((0.93, 0.98, 1), strength * _disc(dx, dy / (1 + 1.3 * t), 0.012, 0.014)))
    return _layered(layers)


@shown('ripples', 1.5, -0.25, -0.14, 0.25, 0.14)
def ripples(moment, x, y):
    """Rings that widen on still water."""
    layers = []
    for age in ((moment + i) / 3 for i in range(3)):
        off = (np.hypot(x, 2 * y) - 0.2 * age**0.85) / (0.01 + 0.007 * age)
        strength = min(age / 0.15, 1) * (1 - age) ** 1.1
        layers.append(((0.16, 0.45, 0.62), 0.45 * strength * np.exp(-((off + 1.4) ** 2))))
        layers.append(((0.93, 0.99, 1), 0.8 * strength * np.exp(-(off**2))))
    return _layered(layers)


@shown('bubbles', 3.2, -0.16, -0.05, 0.16, 0.42)
def bubbles(moment, x, y):
    """Out of a cauldron or a flask; they swell as they rise."""
    layers = []
    for i, (age, dice) in enumerate(_ages(moment, 7, 24)):
        size = dice.uniform(0.02, 0.034) * (0.5 + 0.5 * min(age * 2.5, 1)) * (1 + 0.3 * max(0, age - 0.9) * 10)
        dx = x - dice.uniform(-0.085, 0.085) - 0.014 * math.sin(math.tau * (2 * age + i / 3))
        dy = y - 0.34 * age
        strength = min(age / 0.12, 1) * min((1 - age) / 0.1, 1)
        rim = np.exp(-(((np.hypot(dx, dy) - size * 0.85) / 0.008) ** 2))
        layers.append(((0.66, 0.9, 0.98), 0.4 * strength * _disc(dx, dy, size)))
        layers.append(((0.36, 0.68, 0.86), 0.7 * strength * rim))
        layers.append(((1, 1, 1), strength * _disc(dx + size * 0.35, dy - size * 0.35, size * 0.3, 0.01)))
    return _layered(layers)


@shown('petals', 5.2, -0.3, -0.6, 0.42, 0.12, pace=7, snows=True)
def petals(moment, x, y):
    """They let go of a tree, tumble and sail down the way the flags blow."""
    layers = []
    for i, (age, dice) in enumerate(_ages(moment, 7, 27)):
        turn = math.tau * (age + i * 0.3)
        dx = x - dice.uniform(-0.22, 0.12) - 0.24 * age - 0.035 * math.sin(2 * turn)
        dy = y - dice.uniform(-0.02, 0.06) + 0.5 * age - 0.015 * math.cos(2 * turn)
        strength, slim = min(age / 0.1, (1 - age) / 0.15, 1), 0.55 + 0.35 * math.sin(2 * turn)
        along, across = dx * math.cos(turn) + dy * math.sin(turn), dy * math.cos(turn) - dx * math.sin(turn)
        layers.append(((0.85, 0.42, 0.58), strength * _disc(along, across / slim, 0.03)))
        layers.append(((1, 0.76, 0.85), strength * _disc(along + 0.004, across / slim - 0.005, 0.021)))
    return _layered(layers)


def _butterfly(x, y, spread, lean):
    """What its wings cover, and what its body does. spread: how far the wings are open, from 0 to 1."""
    x, y = x * math.cos(lean) + y * math.sin(lean), y * math.cos(lean) - x * math.sin(lean)
    wings = np.zeros(x.shape)
    for side in (-1, 1):
        for out, up, wide, high in ((0.034, 0.018, 0.036, 0.03), (0.024, -0.018, 0.026, 0.022)):
            wing = _disc((x - side * out * spread) / (wide * spread), (y - up - 0.012 * (1 - spread)) / high, 1, 0.4)
            wings = np.maximum(wings, wing)
    return wings, _disc(x / 0.009, y / 0.034, 1, 0.4)


@shown('butterflies', 6, -0.3, -0.2, 0.3, 0.42, pace=9)
def butterflies(moment, x, y):
    """Two that flutter about, one high and one low: side by side they would look like eyes."""
    layers = []
    low, high = ((1, 0.7, 0.2), 0.68, 0, 11, 0.16, 0), ((0.72, 0.86, 1), 0.58, 0.3, 13, 0.12, 0.25)
    for paint, size, start, beats, wide, base in (low, high):
        way = math.tau * (moment + start)
        at = wide * math.sin(way), base + 0.06 * math.sin(2 * way + 0.6) + 0.012 * math.sin(beats * way)
        spread = 0.66 + 0.34 * math.sin(beats * way)
        wings, body = _butterfly((x - at[0]) / size, (y - at[1]) / size, spread, 0.35 * math.cos(way))
        layers += [(paint, wings), ((0.42, 0.27, 0.18), 0.8 * body)]
    return _layered(layers)


@shown('robins', 6, -0.3, -0.2, 0.3, 0.42, pace=9)
def robins(moment, x, y):
    """Two robins that flit about in winter, in place of butterflies."""
    layers = []
    brown, dark, red = (0.47, 0.33, 0.22), (0.3, 0.19, 0.12), (0.93, 0.4, 0.14)
    for size, start, beats, wide, base in ((1, 0, 14, 0.16, 0.02), (0.85, 0.3, 15, 0.12, 0.26)):
        way = math.tau * (moment + start)
        at = wide * math.sin(way), base + 0.05 * math.sin(2 * way + 0.6)
        ahead = math.copysign(max(abs(math.cos(way)), 0.35), math.cos(way))  # slimmer as it turns around
        dx, dy = (x - at[0]) / size / ahead, (y - at[1]) / size
        beat = math.sin(beats * way)
        layers += [
            (dark, _disc((dx + 0.05) / 0.03, (dy - 0.3 * dx - 0.02) / 0.009, 1, 0.4)),  # the tail
            (brown, _disc(dx / 0.042, (dy - 0.2 * dx) / 0.028, 1, 0.3)),
            (brown, _disc((dx - 0.034) / 0.022, (dy - 0.018) / 0.021, 1, 0.3)),  # the head
            (red, _disc((dx - 0.027) / 0.02, (dy + 0.008) / 0.021, 1, 0.3)),
            (dark, _disc((dx + 0.008) / 0.02, (dy - 0.01 - 0.026 * beat) / (0.012 + 0.026 * abs(beat)), 1, 0.3)),  # a wing
        ]
    return _layered(layers)


@shown('breath', 6, -0.14, -0.05, 0.34, 0.72, pace=6)
def breath(moment, x, y):
    """What elves have for smoke: a thread of light that winds up out of a roof's bud, with seeds in it."""
    high = np.clip(y / 0.66, 0, 1)
    faint, drift = np.clip(y / 0.03 + 1, 0, 1) * (1 - high) ** 1.1, 0.15 * high**1.5
    turn = math.tau * (1.5 * high**0.8 - moment)
    away = np.abs(x - drift - (0.01 + 0.06 * high**0.7) * np.sin(turn))
    wide = (0.014 + 0.03 * high) * (1 + 0.45 * np.cos(turn + 0.8))  # a ribbon, seen now from its side and now from its edge
    layers = [
        ((0.16, 0.7, 0.6), 0.5 * faint * np.exp(-((away / wide / 1.7) ** 2))),
        ((0.86, 1, 0.94), 0.9 * faint * np.exp(-((away / wide) ** 2))),
    ]
    for i, (age, dice) in enumerate(_ages(moment, 5, 30)):
        turn = math.tau * (i * 0.618 + age)
        dx, dy = x - 0.17 * age**1.4 - 0.1 * age**0.6 * math.sin(turn), y - 0.62 * age
        strength, size = min(age / 0.1, 1) * (1 - age) ** 0.7, dice.uniform(0.014, 0.02)
        layers.append(((0.16, 0.74, 0.6), 0.6 * strength * _halo(dx, dy, size * 3)))
        layers.append(((1, 0.98, 0.76), strength * _disc(dx, dy, size)))
    return _layered(layers)
