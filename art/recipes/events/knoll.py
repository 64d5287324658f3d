"""The knoll on which the guests of the spring play queue, and the booth of their puppets."""
from ..city.scenery import blooms
from ..people.standing import grounded
from .meadow import *

WIDE, DEEP, BACK = 6.5, 4.2, 3.2  # from the middle to the foot


def _height(x, y):
    """A flat top that runs out into the meadow on all sides."""
    away = ((abs(x) / WIDE) ** 2.6 + (abs(y) / (DEEP if y > 0 else BACK)) ** 2.4) ** 0.4
    return 1 - float(step(0.45, 1, away)) + 0.05 * math.sin(x * 1.7) * math.cos(y * 2)


def _path(x):
    """From the back, where the theatre stands, to the front on the left."""
    t = min(max((3.4 - x) / 7.6, 0), 1)
    return 2.1 * t * t * (3 - 2 * t) - 1 + 0.1 * math.sin(x * 1.5)


def knoll():
    def spot(u, v):
        x, y = v * math.cos(u * math.tau), v * math.sin(u * math.tau)
        x, y = WIDE * x, (DEEP if y > 0 else BACK) * y
        return x, y, _height(x, y)

    sheet(spot, Paint('#7fb646', 'felt', rough=1, mottle=0.04, bump=0.1, tint=0), 72, 28)
    for i in range(26):
        x = -4.6 + i * 0.36
        y = _path(x)
        plate([(x + 0.24 * math.cos(t), y + 0.15 * math.sin(t)) for t in (k * math.tau / 9 for k in range(9))], _height(x, y) - 0.02, 0.05, FLAGSTONE, 0.015)
    for i in range(190):
        x, y, z = spot(random.random(), random.uniform(0.1, 0.9))
        if abs(y - _path(x)) > 0.35:
            with place(x, y, z - 0.02, scale=0.7):
                if i % 7:
                    blades()
                else:
                    blooms(*((CREAM, YELLOW), (ROSE, VIOLET))[i % 2])


def fading(image):
    """It grows out of the meadow: only its very foot lets that through."""
    pixels = np.array(image)
    above = np.cumsum(pixels[::-1, :, 3] > 0, 0)[::-1]
    pixels[..., 3] = pixels[..., 3] * np.clip((above - 24) / 30, 0, 1)
    return Image.fromarray(pixels)


KNOLL = Stage(0, 17, size=(1620, 540), view=(-7.2, -2.345, 7.2, 2.455), samples=14, soft=1.3)
sprite('events/theater_easter/knoll', KNOLL, finish=fading, quality=82)(knoll)


def stripes(a, b, low, high, out):
    """Cloth in soft folds from a to b, red and cream."""
    count = round(math.dist(a, b) / 0.24) | 1
    for i in range(count):

        def fold(u, v):
            share, swell = (i + u) / count, 0.05 * math.sin(math.pi * u)
            return a[0] + (b[0] - a[0]) * share + out[0] * swell, a[1] + (b[1] - a[1]) * share + out[1] * swell, low + (high - low) * v

        sheet(fold, CREAM if i % 2 else RED, 6, 8, 0.03)


def curtain(side):
    """Gathered at the side, with a golden tie."""
    sheet(
        lambda u, v: (side * (0.98 - u * (0.5 - 0.34 * math.sin(math.pi * min(v * 0.75, 1)))), 0.6 + 0.035 * math.sin(u * 22), 2.95 - 1.4 * v),
        RED.but('#a8202c'), 24, 14, 0.03,
    )
    ball(side * 0.88, 0.64, 1.92, 0.09, GOLD, 0.7)


def puppet_booth():
    """A head higher than those who queue for it, and turned to them."""
    with place(turn=24):
        for x, y, out in ((-1, 1, (-1, 0)), (1, 1, (1, 0))):
            stripes((x, -0.65), (x, 0.65), 0, 3, out)
        stripes((-1, 0.65), (1, 0.65), 0, 1.5, (0, 1))
        box(-0.98, -0.5, 1.4, 1.96, 0.06, 1.6, SAPPHIRE.but('#3a62c8', glow=0.16), 0)
        for x, z, size in ((-0.04, 2.5, 0.13), (0.1, 2.1, 0.08), (-0.75, 2.45, 0.1), (0.72, 2.62, 0.09)):
            with place(x, -0.38, z, scale=size):
                star(PALE_GOLD)
        for x, robe, hat, turn in ((-0.42, JADE, GOLD, 40), (0.42, ROSE, BLUE, 24)):
            figurine(x, 0.3, 1.36, 0.88, robe, hat=hat, turn=turn, pose=('wave', 'hip'))
        for side in (-1, 1):
            curtain(side)
            tube([(side * 1.02, 0.68, 0, 0.06), (side * 1.02, 0.68, 3, 0.06)], GOLD, 12, 1)
        box(-1.12, 0.52, 1.46, 2.24, 0.34, 0.1, OAK, 0.03)
        with place(0, 0.68):
            awning(1.96, 0.07, 3.08, BLUE)
        for i in range(14):
            a, b = i * math.tau / 14, (i + 1) * math.tau / 14

            def cone(u, v):
                reach = 1.5 * (1 - v) ** 1.35 + 0.03
                x, y = (math.cos(a) * (1 - u) + math.cos(b) * u, math.sin(a) * (1 - u) + math.sin(b) * u)
                return x * reach, y * reach * 0.76, 3.02 + 1.2 * v

            sheet(cone, CREAM if i % 2 else RED, 4, 14, 0.03)
        ball(0, 0, 4.26, 0.12, GOLD)
        flag(0, 0, 4.2, 0.62, BLUE, 0.6)


BOOTH = Stage(0, 8, size=(440, 440), view=(-2.65, -0.32, 2.65, 4.98), samples=24, outline=2, soft=1.2)
sprite('events/theater_easter/theatre', BOOTH, finish=grounded, quality=84)(puppet_booth)
