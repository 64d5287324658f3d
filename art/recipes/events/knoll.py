"""The knoll on which the guests of the spring play queue, and their theatre."""
from pipeline import store

from .meadow import *

WIDE, DEEP, HIGH = 6.2, 3.0, 1.0


def _height(x, y):
    """A flat top that falls away to all sides."""
    rim = (abs(x) / WIDE) ** 2.6 + (abs(y) / DEEP) ** 2.4
    return HIGH * max(0, 1 - rim) ** 0.6 + 0.06 * math.sin(x * 1.7) * math.cos(y * 2)


def _path(x):
    """From the back, where the theatre stands, to the front on the left."""
    t = min(max((3.4 - x) / 7.6, 0), 1)
    return 2.1 * t * t * (3 - 2 * t) - 1 + 0.1 * math.sin(x * 1.5)


def knoll():
    lawn = GRASS.but('#8fce4e', bump=0.3, mottle=0.08)

    def surface(u, v):
        a, r = u * math.tau, v
        x, y = WIDE * r * math.cos(a), DEEP * r * math.sin(a)
        return x, y, _height(x, y)

    sheet(surface, lawn, 72, 22)
    for i in range(26):
        x = -4.6 + i * 0.36
        y = _path(x)
        plate([(x + 0.24 * math.cos(t), y + 0.15 * math.sin(t)) for t in (k * math.tau / 9 for k in range(9))], _height(x, y) - 0.02, 0.05, FLAGSTONE, 0.015)
    for i in range(40):
        a, r = random.uniform(0, math.tau), random.uniform(0.62, 0.93)
        x, y = WIDE * r * math.cos(a), DEEP * r * math.sin(a)
        with place(0, 0, _height(x, y) - 0.03):
            if i % 3:
                lathe(x, y, 0, [(0.025, 0), (0.01, 0.16)], FOLIAGE, 6)
                ball(x, y, 0.19, 0.055, (RED, YELLOW, ROSE, CREAM)[i % 4], seg=10)
            else:
                bush(x, y, 0, random.uniform(0.13, 0.24), FOLIAGE.but('#7fc043'), (None, ROSE, CREAM)[i % 3])


def fading(image):
    """It grows out of the meadow."""
    pixels = np.array(Image.blend(image, Image.merge('RGBA', [*Image.new('RGB', image.size, '#eef6dc').split(), image.getchannel('A')]), 0.16))
    down = np.linspace(0, 1, image.height)[:, None]
    pixels[..., 3] = pixels[..., 3] * np.clip((1 - down) / 0.42, 0, 1) ** 1.3
    return Image.fromarray(pixels)


KNOLL = Stage(0, 17, size=(1440, 400), view=(-6.4, -1.1, 6.4, 2.455), samples=14, soft=1.3)
sprite('events/theater_easter/knoll', KNOLL, finish=fading, quality=82)(knoll)


def theatre():
    """As it is without the season's snow."""
    return store.load_shipped('city/buildings/A_Humans_Theatre_1')[0]


drawn('events/theater_easter/theatre', quality=84)(theatre)
