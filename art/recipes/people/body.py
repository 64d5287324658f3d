"""The figure below the head, down to the hips: trunk, garments, arms and hands."""
from ..icons.layout import build
from .hats import *


def _folds(x, y, z):
    """Cloth pulled from the armpits to the belt, and gathered under it."""
    pulled = np.sin(9 * (z + 0.75 * abs(x)) + 1.3 * np.sin(x * 5)) * np.exp(-(((abs(x) - 0.85) / 0.4) ** 2))
    gathered = np.sin(np.arctan2(y, x) * 15 + np.sin(z * 2)) * np.exp(-(((z + 3.55) / 0.35) ** 2))
    return 0.034 * pulled * np.clip(-2.05 - z, 0, 0.4) / 0.4 * (z > -3.8) + 0.022 * gathered


class Body:
    def __init__(self, skin, shoulders, girth, with_arms):
        self.skin, self.shoulders, self.girth, self.with_arms = skin, shoulders, girth, with_arms
        self.trunk = clay = Clay((-2.2, -1.7, -5.5), (2.2, 1.8, -0.8), 0.036)
        clay.lump((0, -0.08, -2.3), (1.05 * shoulders, 0.8, 0.98))
        for s in SIDES:
            clay.roll([(0, -0.18, -1.55, 0.38), (s * 1.02 * shoulders, -0.12, -1.88, 0.4)], 0.2)
        clay.lump((0, 0.3 * (girth - 1), -3.35), (0.95 * girth, 0.78 * girth, 1), 0.3)
        clay.lump((0, -0.05, -5), (1.2 + 0.4 * girth - 0.3, 1, 1.4), 0.3)
        for x, y in around(1, 14):
            clay.roll([(x * 0.75 * girth, y * 0.6 * girth, -3.8, 0.1), (x * (0.85 + 0.4 * girth), y * 0.98, -5.4, 0.2)], 0.08)

        self.smooth = clay.layer(0)
        clay.crease(_folds)

    def wear(self, colour, thick=0, region=None, trim=None, surface=CLOTH):
        garment = (self.smooth if surface is METAL else self.trunk).layer(thick, region).fire(colour, surface)
        if trim:
            self.trunk.layer(thick + 0.035, lambda x, y, z: abs(region(x, y, z) + 0.04) - 0.075).fire(
                trim, METAL if trim == GOLDEN else CLOTH
            )
        return garment

    def coat(self, colour, trim=GOLDEN, gap=0.3, hem=-6):
        self.wear(
            colour, 0.08, lambda x, y, z: np.maximum(np.minimum(gap + 0.16 * abs(z + 3.1) - abs(x), y + 0.3), hem - z), trim
        )

    def neckline(self, trim=GOLDEN, depth=0.55):
        def edge(x, y, z):
            return (np.hypot(x / 0.62, (z + 1.3) / depth) - 1) * 0.5

        self.trunk.layer(0.015, edge).fire(self.skin, FLESH, 0)
        self.trunk.layer(0.06, lambda x, y, z: abs(edge(x, y, z)) - 0.06).fire(trim, METAL if trim == GOLDEN else CLOTH)

    def mantle(self, colour, trim=GOLDEN, stone=RUBY):
        cape = self.trunk.layer(0.14)
        for s in SIDES:
            cape.lump((s * 1.12 * self.shoulders, -0.1, -2.05), (0.68, 0.68, 0.68), 0.2)

        def hem(x, y, z):
            return np.maximum(-1.85 - 0.62 * np.tanh(abs(x) * 1.6) - z, z + 1.15)

        cape.layer(0, hem).fire(colour)
        cape.layer(0.035, lambda x, y, z: np.maximum(abs(hem(x, y, z) + 0.04) - 0.07, z + 1.5)).fire(
            trim, METAL if trim == GOLDEN else CLOTH
        )
        jewel(0, float(cape.front(0, -1.8)) + 0.05, -1.8, 0.14, stone)

    def apron(self, colour):
        def shape(x, y, z):
            bib = np.maximum(abs(x) - 0.62 - 0.3 * np.clip(-3 - z, 0, 1), z + 2.25)
            return np.maximum(np.minimum(bib, abs(abs(x) - 0.55) - 0.1), -0.4 - y)

        apron = self.wear(colour, 0.07, shape)
        for s in SIDES:
            ball(s * 0.52, float(apron.front(s * 0.52, -2.36)), -2.36, 0.1, GOLD)

    def cuirass(self, metal=STEELY, stone=RUBY):
        plate = self.wear(metal, 0.13, lambda x, y, z: np.maximum(-3.55 + 0.2 * abs(x) - z, z + 1.42), GOLDEN, METAL)
        jewel(0, float(plate.front(0, -2.35)), -2.35, 0.19, stone)
        for s in SIDES:
            for k in (1, 0):
                with place(
                    s * (1.15 * self.shoulders + 0.2 * k), -0.1, -1.85 - 0.32 * k, lean=s * (28 + 20 * k), scale=1 - 0.12 * k
                ):
                    lathe(0, 0, 0, [(0.68, 0), (0.58, 0.32), (0.3, 0.54), (0, 0.6)], GOLD.but(metal, glow=0.03), smooth=4)
                    hoop(0.68, 0.06, GOLD)

    def belt(self, colour='#5e3519'):
        belt = self.wear(colour, 0.17, lambda x, y, z: abs(z + 3.8) - 0.18)
        y = float(belt.front(0, -3.8))
        box(-0.27, y - 0.08, -4.04, 0.54, 0.14, 0.48, GOLD, 0.05)
        box(-0.15, y, -3.92, 0.3, 0.075, 0.24, felt(colour))

    def strap(self, colour='#7b4423'):
        self.wear(colour, 0.15, lambda x, y, z: np.maximum(abs(x * 0.85 + (z + 2.6) * 0.6) - 0.14, -3.8 - z))

    def collar(self, colour, fur=False):
        clay = Clay((-1.8, -1.4, -2.6), (1.8, 1.5, -0.6), 0.03)
        if fur:
            for x, y in around(1, 26) + around(0.72, 18):
                clay.roll(
                    [
                        (x * 0.7, y * 0.55 - 0.1, -1.3 - 0.14 * y, 0.2),
                        (x * 1.15, y * 0.9 - 0.05, -1.55 - 0.28 * y + random.uniform(-0.1, 0.1), 0.09),
                    ]
                )
        else:
            for k in (0, 1):
                clay.roll(
                    [(x, y - 0.12, -1.3 - 0.16 * k - 0.22 * y, 0.14) for x, y in around(0.5 + 0.12 * k, 13, 180, 359)], 0.03
                )
        clay.fire(colour)

    def cloak(self, colour):
        sheet(
            lambda u, v: (
                (2 * u - 1) * (1.15 + 1.1 * v**0.7) * self.shoulders,
                -0.45 - 0.65 * math.sin(u * math.pi) + 0.14 * v * math.sin(u * 28),
                -1.6 - 3.9 * v,
            ),
            felt(colour),
            48,
            8,
            0.06,
        )

    def arm(self, s, pose, sleeve, cuff=None, holds=None, size=1.7, wide=False, rolled=False, gauntlet=None):
        """pose: 'grip' closes the fist round what it holds, 'offer' carries it on the palm; 'wave' and 'hip' hold nothing."""
        pose = pose if self.with_arms else 'hip'
        w = self.shoulders
        shoulder = np.array((s * 1.12 * w, -0.1, -1.95))
        elbow, wrist = (
            np.array((s * (x + w - 1), y, z))
            for x, y, z in dict(
                grip=((1.6, 0.05, -3.15), (2.05, 0.75, -2.85)),
                offer=((1.5, 0.1, -3.15), (1.75, 1, -3.15)),
                wave=((1.75, 0.15, -2.85), (2.15, 0.55, -1.95)),
                hip=((2, -0.15, -2.95), (1.45 + self.girth - w, 0.35, -3.65)),
            )[pose]
        )
        low, high = np.minimum.reduce([shoulder, elbow, wrist]) - 0.9, np.maximum.reduce([shoulder, elbow, wrist]) + 0.9
        end = elbow + (wrist - elbow) * (0.15 if rolled else 0.8)
        radius = 0.46 if wide else 0.34 if rolled else 0.28
        cloth = Clay(low, high, 0.034).roll([(*shoulder, 0.43), (*elbow, 0.34)]).roll([(*elbow, 0.34), (*end, radius - 0.04)])
        along = (wrist - elbow) / np.linalg.norm(wrist - elbow)

        def wrinkles(x, y, z):
            run = sum((g - e) * a for g, e, a in zip((x, y, z), elbow, along))
            return 0.045 * np.sin(run * 15 + x * 5 + y * 4) * np.exp(-((run / 0.55) ** 2))

        cloth.crease(wrinkles)

        def past_end(x, y, z):
            beyond = sum((g - e) * a for g, e, a in zip((x, y, z), end, along))
            return beyond, np.sqrt(sum((g - e) ** 2 for g, e in zip((x, y, z), end)))

        if not rolled:
            cloth.cut(lambda *p: np.minimum(past_end(*p)[0] - 0.1, 0.7 - past_end(*p)[1]))
        cloth.fire(sleeve)
        across = np.cross(along, (0.1, 0.9, 0.3))
        across /= np.linalg.norm(across)
        tube(
            [
                (*(end + along * 0.08 + across * a + np.cross(along, across) * b), 0.1)
                for a, b in around(radius - 0.05, 14, sweep=385)
            ],
            GOLD if cuff == GOLDEN else felt(cuff or sleeve),
            steps=2,
        )
        flesh = Clay(np.minimum(elbow, wrist) - 1.1, np.maximum(elbow, wrist) + 1.1, 0.026).roll(
            [(*end, 0.27 if rolled else 0.2), (*wrist, 0.19)]
        )
        grasp = _hand(flesh, s, pose, wrist)
        if gauntlet:
            flesh.fire(gauntlet, METAL)
            self._cuff(wrist, end - along * 0.35, gauntlet)
        else:
            flesh.fire(self.skin, FLESH, 0.012)
        if holds and pose != 'hip':
            with place(*grasp, lean=s * 5, scale=size):
                build(holds)


    def _cuff(self, wrist, end, metal):
        """Plates that widen from the hand over the sleeve."""
        for k in (0, 1):
            a, b = wrist + (end - wrist) * 0.42 * k, wrist + (end - wrist) * (0.5 + 0.5 * k)
            low, high = np.minimum(a, b) - 0.8, np.maximum(a, b) + 0.8
            Clay(low, high, 0.026).roll([(*a, 0.25 + 0.08 * k), (*b, 0.36 + 0.08 * k)]).fire(metal, METAL)


def _hand(clay, s, pose, wrist):
    """Returns where a held thing goes."""

    def at(x, y, z, *radius):
        return (wrist[0] + s * x, wrist[1] + y, wrist[2] + z, *radius)

    if pose == 'grip':
        clay.lump(at(0.12, 0.18, 0.08), (0.22, 0.27, 0.32), 0.12)
        for i in range(4):
            z = 0.32 - i * 0.17
            clay.roll([at(0.2, 0.32, z, 0.1), at(0.02, 0.58, z, 0.1), at(-0.24, 0.5, z, 0.085)], 0.02)
        clay.roll([at(0, 0.05, 0.2, 0.13), at(-0.26, 0.2, 0.38, 0.1), at(-0.2, 0.44, 0.47, 0.085)], 0.04)
        return at(-0.08, 0.35, 0.05)
    if pose == 'offer':
        clay.lump(at(0.15, 0.28, 0), (0.32, 0.32, 0.15), 0.12)
        for i in range(4):
            x, y = math.sin(0.05 + i * 0.42), math.cos(0.05 + i * 0.42)
            clay.roll(
                [
                    at(0.15 + x * 0.25, 0.28 + y * 0.25, 0, 0.095),
                    at(0.15 + x * 0.52, 0.28 + y * 0.52, 0.02, 0.085),
                    at(0.15 + x * 0.66, 0.28 + y * 0.66, 0.16, 0.07),
                ],
                0.02,
            )
        clay.roll([at(0, 0.2, 0, 0.12), at(-0.28, 0.38, 0.06, 0.09), at(-0.34, 0.52, 0.2, 0.075)], 0.04)
        return at(0.2, 0.4, 0.75)
    if pose == 'wave':
        clay.lump(at(0.06, 0.08, 0.3), (0.29, 0.14, 0.3), 0.12)
        for i in range(4):
            x = -0.13 + i * 0.14
            clay.roll([at(x, 0.08, 0.48, 0.088), at(x * 1.7 + 0.05, 0.14, 0.98 - 0.07 * abs(i - 1.2), 0.075)], 0.02)
        clay.roll([at(-0.1, 0.1, 0.2, 0.11), at(-0.44, 0.2, 0.48, 0.078)], 0.04)
    else:
        clay.lump(at(-0.14, 0.12, -0.1), (0.26, 0.22, 0.24), 0.1)
        for i in range(4):
            clay.roll([at(-0.2, 0.26, 0.05 - i * 0.12, 0.09), at(-0.48, 0.36, -0.06 - i * 0.12, 0.075)], 0.02)
    return wrist
