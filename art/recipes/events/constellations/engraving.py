"""Draws with light on a dark sky, as an engraver would: lines that swell and taper, fur and feathers made of small strokes.

Places are in the game's units from the middle of the picture, x to the right and y upwards. A list of points stands for the soft
line through them. An array is a line that is already finely divided.
"""
import math
import random

import numpy as np
from PIL import Image, ImageDraw, ImageFilter

from kit.recipe import drawn

WIDTH, HEIGHT = 1000, 520
FINE = 3  # drawn pixels per unit
DENSITY = 4 / 3  # pixels of the finished picture per unit
SUN, MOON = (-0.5, 0.62, 0.6), (0.71, -0.65, 0.29)  # where light comes from, and its weak reflection from below


def soft(points, closed=False, step=3):
    """The line through these points, divided into steps of the same length."""
    p = np.array(points, float)
    p = np.concatenate([p[-1:], p, p[:2]] if closed else [2 * p[:1] - p[1:2], p, 2 * p[-1:] - p[-2:-1]])
    knots = np.concatenate([[0], np.cumsum(np.sqrt(np.hypot(*np.diff(p, axis=0).T)) + 1e-3)])
    pieces = []
    for i in range(len(p) - 3):
        k, t = knots[i : i + 4], np.linspace(knots[i + 1], knots[i + 2], 14, endpoint=False)[:, None]

        def mix(u, v, a, b):
            return ((k[b] - t) * u + (t - k[a]) * v) / (k[b] - k[a])

        first, middle, last = (mix(p[i + j], p[i + j + 1], j, j + 1) for j in range(3))
        pieces.append(mix(mix(first, middle, 0, 2), mix(middle, last, 1, 3), 1, 2))
    line = np.concatenate([*pieces, p[-2:-1]])
    way = np.concatenate([[0], np.cumsum(np.hypot(*np.diff(line, axis=0).T))])
    stops = np.linspace(0, way[-1], max(int(way[-1] / step), 2) + 1)
    return np.stack([np.interp(stops, way, axis) for axis in line.T], 1)


def across(line):
    """The unit vectors to the left of a line."""
    x, y = np.gradient(line, axis=0).T
    return np.stack([-y, x], 1) / np.maximum(np.hypot(x, y), 1e-6)[:, None]


def outwards(outline):
    """The unit vectors that lead out of a closed line."""
    x, y = outline.T
    return across(outline) * -np.sign((x * np.roll(y, -1) - y * np.roll(x, -1)).sum())


def weight(outline):
    """How heavy an outline is drawn: more where it turns away from the light."""
    return 0.95 - 0.45 * outwards(outline) @ (-0.49, 0.87)


class Flow:
    """The way in which fur lies: everywhere much like the nearest of some guiding lines."""

    def __init__(self, *guides):
        lines = [soft(guide, step=12) for guide in guides]
        self.places = np.concatenate(lines)
        x, y = np.concatenate([np.gradient(line, axis=0) for line in lines]).T
        self.ways = np.stack([x, y], 1) / np.hypot(x, y)[:, None]

    def at(self, place):
        near = 1 / (((self.places - place) ** 2).sum(1) + 60) ** 1.5
        way = near @ self.ways
        return way / max(math.hypot(*way), 1e-6)

    def hair(self, place, length, bend=0.0):
        """A line along the flow. bend: how far it turns away from the flow until its end, in radians."""
        line = [np.array(place, float)]
        for i in range(7):
            x, y = self.at(line[-1]) * length / 7
            c, s = math.cos(bend * i / 6), math.sin(bend * i / 6)
            line.append(line[-1] + (x * c - y * s, x * s + y * c))
        return np.array(line)


class Sheet:
    """What is drawn so far: the ink, and the bodies to which it belongs."""

    def __init__(self, seed):
        self.size = WIDTH * FINE, HEIGHT * FINE
        self.ink, self.body = Image.new('L', self.size), Image.new('L', self.size)
        self.pen, self.brush = ImageDraw.Draw(self.ink), ImageDraw.Draw(self.body)
        self.chance = random.Random(seed)

    def corners(self, line):
        return [((x + WIDTH / 2) * FINE, (HEIGHT / 2 - y) * FINE) for x, y in line]

    def press(self, line):
        """The unevenness of a hand that presses the pen."""
        knots = max(3, len(line) // 22)
        weights = [self.chance.uniform(0.7, 1.25) for _ in range(knots + 1)]
        return np.interp(np.linspace(0, knots, len(line)), range(knots + 1), weights)

    def stroke(self, line, width, tone=1.0, start=0.0, end=0.0, press=1):
        """start, end: the share of the width with which the line begins and ends."""
        line = line if isinstance(line, np.ndarray) else soft(line)
        t = np.linspace(0, 2, len(line))
        rise = np.sin(np.minimum(np.minimum(t, 2 - t), 1) * math.pi / 2) ** 0.8
        least = np.where(t < 1, start, end)
        half = width / 2 * (least + (1 - least) * rise) * press
        aside = across(line) * half[:, None]
        left, right = self.corners(line + aside), self.corners(line - aside)
        fill = round(255 * tone)
        if width < 2.2:
            self.pen.polygon(left + right[::-1], fill)
            return
        for i in range(len(line) - 1):
            self.pen.polygon([left[i], left[i + 1], right[i + 1], right[i]], fill)
        for (x, y), r in zip(self.corners(line), half * FINE):
            self.pen.ellipse((x - r, y - r, x + r, y + r), fill)

    def blot(self, points, tone=1.0):
        self.pen.polygon(self.corners(soft(points, closed=True, step=1.5)), round(255 * tone))

    def clear(self, outline):
        """Begins a body with this outline: it hides what is drawn behind it."""
        self.pen.polygon(self.corners(outline), 0)
        self.brush.polygon(self.corners(outline), 255)

    def contour(self, outline, width, tone=1.0):
        """Draws a closed line."""
        press = self.press(outline)
        press[-8:] = np.linspace(press[-8], press[0], 8)
        self.stroke(outline, width, tone, 1, 1, press * weight(outline))

    def tufts(self, outline, flow, length, spacing=8, width=1.9, tone=0.95):
        """Tufts that peel off a closed line and make it shaggy. length: a function of x and y; no tufts grow where it is 0."""
        out, at, gap = outwards(outline), 0.0, math.hypot(*(outline[1] - outline[0]))
        while at < len(outline):
            i = int(at)
            at += spacing / gap * self.chance.uniform(0.6, 1.5)
            long = length(*outline[i]) * self.chance.uniform(0.6, 1.25)
            if long < 3:
                continue
            way = 1 if (outline[(i + 2) % len(outline)] - outline[i - 2]) @ flow.at(outline[i]) > 0 else -1
            count = max(4, int(long / gap))
            which = (i + way * np.arange(-count // 3, count)) % len(outline)
            t = np.linspace(-0.33, 1, len(which))
            away = np.where(t < 0, -0.5 * t * t, np.maximum(t, 0) ** 1.6 * self.chance.uniform(0.5, 1.4)) * long * 0.2
            line = outline[which] + out[which] * away[:, None]
            self.stroke(line, width * self.chance.uniform(0.7, 1.15), tone * self.chance.uniform(0.7, 1), 0.1)

    def fur(self, outline, flow, muscles=(), spacing=9, length=18, tone=0.6, hairs=3, size=lambda x, y: 1):
        """Fills a body with small tufts, close together where light falls on it.

        muscles  closed lines within the body and how far they stand out
        hairs    in a tuft
        size     a function of x and y by which the tufts grow or shrink
        """
        lit, reflected, inside = self._light(outline, muscles)

        def pixel(place):
            return int(np.clip(HEIGHT / 2 - place[1], 0, HEIGHT - 1)), int(np.clip(place[0] + WIDTH / 2, 0, WIDTH - 1))

        (left, bottom), (right, top) = outline.min(0), outline.max(0)
        grid = [(x, y) for y in np.arange(top, bottom, -spacing) for x in np.arange(left, right, spacing)]
        self.chance.shuffle(grid)
        for x, y in grid:
            root = x + self.chance.uniform(-0.5, 0.5) * spacing, y + self.chance.uniform(-0.5, 0.5) * spacing
            light = np.clip((lit[pixel(root)] - 0.42) / 0.58, 0, 1) ** 1.6
            light = max(light, 0.45 * np.clip(reflected[pixel(root)] * 1.6 - 0.5, 0, 1))
            if not inside[pixel(root)] or self.chance.random() * 0.9 > light + 0.04:
                continue
            scale = size(*root)
            long = length * scale * self.chance.uniform(0.7, 1.3) * (0.7 + 0.4 * light)
            spine = flow.hair(root, long, self.chance.uniform(-0.1, 0.1))
            if not inside[pixel(spine[-1])]:
                continue
            narrowing = 1 - np.linspace(0, 1, len(spine))[:, None] ** 1.3
            for k in range(hairs):
                aside = (k - (hairs - 1) / 2) * 2.6 * min(scale, 1.2) * self.chance.uniform(0.7, 1.2)
                hair = (spine + across(spine) * aside * narrowing)[: len(spine) - self.chance.randint(0, 2)]
                self.stroke(hair, 0.75 + 0.4 * light, tone * (0.45 + 0.6 * light), 0.35)

    def _light(self, outline, muscles):
        """For each unit of the picture: the light on a rounded body, the reflected light, and whether the body is there."""
        body = filled(outline)
        height = sum(blurred(body, radius) * size for radius, size in ((5, 10), (12, 16), (26, 26), (50, 34)))
        for muscle, size in muscles:
            shape = filled(soft(muscle, closed=True))
            height += size * (0.35 * blurred(shape, 9) + 0.65 * blurred(shape, 20))
        down, right = np.gradient(height)
        facing = np.stack([-right, down, np.full_like(down, 0.75)], 2)
        facing /= np.sqrt((facing**2).sum(2))[..., None]
        return np.clip(facing @ SUN, 0, 1), np.clip(facing @ MOON, 0, 1), np.asarray(body) > 127

    def shining(self):
        """The finished picture: ink with a faint shine around it, and bodies of thin light that is densest at their rims."""
        size = 2 * round(WIDTH * DENSITY / 2), round(HEIGHT * DENSITY)
        ink, body = (page.resize(size, Image.Resampling.LANCZOS) for page in (self.ink, self.body))
        line, solid = np.asarray(ink) / 255, np.asarray(body) / 255
        around = blurred(body, 16 * DENSITY)
        shine = blurred(ink, 3 * DENSITY) * 0.5 + blurred(ink, 12 * DENSITY) * 0.55
        veil = solid * (0.09 + 0.3 * (1 - around)) + (1 - solid) * 0.1 * around
        white = np.clip(line * 1.1 + shine * 0.5, 0, 1)[..., None]
        colour = np.array((92, 140, 255)) * (1 - white) + np.array((232, 240, 255)) * white
        opacity = np.clip(line * 0.92 + shine * 0.55 + veil, 0, 0.96)
        opacity = np.round(opacity * 63) / 63  # with more steps, the file weighs a third more
        return Image.fromarray(np.dstack([colour, opacity * 255]).astype(np.uint8), 'RGBA')


def filled(outline):
    """A picture with one pixel per unit that is white within the outline."""
    shape = Image.new('L', (WIDTH, HEIGHT))
    ImageDraw.Draw(shape).polygon([(x + WIDTH / 2, HEIGHT / 2 - y) for x, y in outline], 255)
    return shape


def blurred(picture, radius):
    return np.asarray(picture.filter(ImageFilter.GaussianBlur(radius)), float) / 255


def half(figure, side):
    picture = figure().shining()
    middle = picture.width // 2
    return picture.crop((0, 0, middle, picture.height) if side == 'left' else (middle, 0, picture.width, picture.height))


def constellation(figure):
    """Registers the two halves of a picture. `content/settings/events` has the places of its stars."""
    for side in ('left', 'right'):
        drawn(f'events/theater_zodiac/{figure.__name__}_{side}', args=(figure, side), quality=60)(half)
