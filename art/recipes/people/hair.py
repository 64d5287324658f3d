"""Hair and beards, rolled strand by strand onto the head."""
import random

from .face import *


def on_skull(around, up, radius, out=0):
    """A point of a strand: degrees from the nose to the right, and from the ears upwards."""
    a, e, r = math.radians(around), math.radians(up), 0.97 + out
    return r * math.sin(a) * math.cos(e) * 0.97, r * math.cos(a) * math.cos(e) - 0.05, 0.14 + r * math.sin(e), radius


def scalp():
    clay = Clay((-1.8, -1.7, -3.6), (1.8, 1.5, 1.8), 0.028)
    clay.lump((0, -0.1, 0.16), (0.99, 1, 1.02))
    return clay.cut(lambda x, y, z: np.minimum(0.78 - z - 0.45 * x * x, np.maximum(y + 0.1, -0.6 - z)))


def parted(clay, at=0, drop=0):
    """Two waves that frame the forehead, from a parting `at` degrees."""
    for s in SIDES:
        for k in range(4):
            clay.roll(
                [
                    on_skull(at + s * 2, 43 + k * 13, 0.07),
                    on_skull(at * 0.6 + s * (27 + k * 12), 40 + k * 9 - drop, 0.15, 0.07),
                    on_skull(s * (58 + k * 11), 22 + k * 6 - drop / 2, 0.15, 0.06),
                    on_skull(s * (76 + k * 11), -4 + k * 6, 0.05),
                ],
                0.03,
            )
    return clay


def fringe(clay, sweep=1):
    """Tousled locks thrown to one side."""
    for k, a in enumerate(range(-56, 57, 19)):
        clay.roll(
            [
                on_skull(a * 0.6 - sweep * 30, 74, 0.14),
                on_skull(a - sweep * 12, 50, 0.17, 0.1),
                on_skull(a + sweep * 4, 35, 0.11, 0.09),
                on_skull(a + sweep * 17, 25 + 5 * (k % 2) - abs(a) * 0.12, 0.02, 0.06),
            ],
            0.025,
        )
    return sideburns(clay)


def sideburns(clay):
    for s in SIDES:
        for a, end in ((74, -18), (92, 2), (112, -28)):
            clay.roll(
                [on_skull(s * a, 42, 0.13), on_skull(s * (a + 3), 18, 0.13, 0.02), on_skull(s * (a - 2), end, 0.035, -0.03)], 0.03
            )
    return clay


def mane(clay, length=2.2, wave=0.08):
    """Hangs down behind the ears."""
    for a in range(112, 249, 15):
        x, y, *_ = on_skull(a, 0, 0)
        fall, phase = length * random.uniform(0.9, 1.05), random.uniform(0, 1.2)
        clay.roll(
            [on_skull(a, 45, 0.14), on_skull(a, 5, 0.19, 0.02)]
            + [
                (x * (1.02 + 0.05 * i) + math.copysign(wave, x) * math.sin(i * 2.2 + phase), y - 0.06 * i, -fall * i / 4, r)
                for i, r in ((1, 0.2), (2, 0.21), (3, 0.17), (4, 0.03))
            ],
            0.03,
        )
    return clay


def tresses(clay, length=2.3, wave=0.06):
    """Fall in front of the ears and over the shoulders."""
    for s in SIDES:
        for k in (0, 1):
            clay.roll(
                [
                    on_skull(s * 70, 25, 0.1),
                    (s * (0.9 + 0.03 * k), 0.36 - 0.1 * k, -0.3, 0.1),
                    (s * (0.8 + 0.16 * k - wave), 0.42, -1, 0.13),
                    (s * (0.8 + 0.2 * k + wave), 0.72, -length * 0.72, 0.13),
                    (s * (0.68 + 0.24 * k), 0.95, -length + 0.25 * k, 0.02),
                ],
                0.03,
            )
    return clay


def braid(clay, s):
    line = curve([(s * 0.62, -0.4, -0.4), (s * 0.85, 0.1, -1.1), (s * 0.85, 0.85, -1.8), (s * 0.75, 1.05, -2.5)], 3)
    for i, (a, b) in enumerate(zip(line, line[1:])):
        side = 0.1 * (-1) ** i
        clay.roll(
            [(a.x + side, a.y, a.z + 0.08, 0.16 - 0.005 * i), (b.x - side * 0.3, b.y + 0.05, b.z - 0.05, 0.12 - 0.004 * i)], 0.02
        )
    clay.roll([(*line[-1], 0.07), (s * 0.74, 1.08, -2.8, 0.15), (s * 0.82, 1.08, -3.15, 0.02)])
    ball(s * 0.75, 1.07, -2.58, 0.14, BRASS, 0.6)
    return clay


def bun(clay):
    clay.lump((0, -0.3, 1.25), 0.33, 0.05)
    for a in range(0, 360, 45):
        x, y = math.sin(math.radians(a)), math.cos(math.radians(a))
        clay.roll(
            [(x * 0.2, y * 0.2 - 0.3, 1.02, 0.1), (x * 0.32 + y * 0.1, y * 0.32 - 0.3, 1.3, 0.13), (0, -0.3, 1.52, 0.08)], 0.02
        )
    return clay


def curls(clay, low=-35, high=25):
    for a in range(72, 289, 18):
        for e in range(low, high, 19):
            if e > 5 or 100 < a < 260:
                *centre, r = on_skull(a + random.uniform(-5, 5), e + random.uniform(-5, 5), random.uniform(0.17, 0.22), 0.07)
                clay.lump(centre, r, 0.03)
    return clay


def beard(bare, face, length=0.3):
    def region(x, y, z):
        mouth = 1 - np.hypot(x / 0.36, (z + 0.58) / (0.17 + 0.12 * face.laugh))
        return np.maximum(np.maximum(z + 0.56 - 0.62 * x * x, mouth * 0.2), np.maximum(0.08 - y, -1.15 - z))

    bare.layer(0.06, region).fire(face.hair, GLOSS)
    clay = Clay((-1.3, -0.3, -3.2), (1.3, 1.6, 0.2), 0.026)
    for a in range(-84, 85, 14):
        x, y = math.sin(math.radians(a)), math.cos(math.radians(a))
        root = -0.25 - (0.66 + 0.08 * face.laugh) * y
        end = -1.05 - length * (0.25 + 0.75 * y**3) * random.uniform(0.9, 1.1)
        clay.roll(
            [
                (x * 0.76 * face.jaw, 0.15 + y * 0.56, root, 0.08),
                (x * 0.72 * face.jaw, 0.25 + y * 0.58, root * 0.6 + end * 0.4, 0.15 + 0.04 * length),
                (x * 0.42, 0.5 + y * (0.32 + 0.2 * length), end, 0.03),
            ],
            0.04,
        )
    clay.fire(face.hair, GLOSS)


def moustache(face, size=1, curl=0):
    clay = Clay((-1.1, 0.4, -1.1), (1.1, 1.4, 0.1), 0.018)
    for s in SIDES:
        for k in (0, 1):
            clay.roll(
                [
                    (s * 0.04, 0.96, -0.41, 0.045),
                    (s * 0.2 * size, 0.95, -0.43 - 0.05 * k, 0.075 * size),
                    (s * 0.4 * size, 0.86, -0.49 - 0.05 * k, 0.055 * size),
                    (s * (0.56 - 0.06 * k) * size, 0.78, -0.56 + curl * 0.22 - 0.06 * k, 0.012),
                ],
                0.02,
            )
    clay.fire(face.hair, GLOSS)
