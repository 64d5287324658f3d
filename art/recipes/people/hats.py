"""What people wear on their heads."""
from ..icons.layout import GOLD, JADE, RUBY, around, hoop
from .hair import *

GOLDEN, STEELY = '#ffc93a', '#b4c6de'


def _block(step=0.03):
    return Clay((-2, -2, -2), (2.1, 2, 2.9), step)


def felt(colour):
    return Paint(colour, rough=0.8, mottle=0.04, bump=0.05, tint=0)


def jewel(x, y, z, r, paint):
    with place(x, y, z, scale=(1, 0.55, 1.25)):
        ball(0, 0, 0, r * 1.35, GOLD)
        ball(0, r * 0.9, 0, r, paint.but(glow=0.3))


def feather(x, y, z, paint, s=1):
    with place(x, y, z, scale=(s, abs(s), abs(s))):
        leaf(
            [(0, 0, 0), (0.3, -0.05, 0.4), (0.5, -0.2, 0.8), (0.9, -0.4, 0.95)],
            0.42,
            paint,
            side=(1, 0.3, -0.6),
            out=(0, 1, 0),
            rib=GOLD,
            thick=0.04,
        )


def pointed_hat(colour, band, brim=1.6, height=1.7):
    with place(0, -0.12, 0.72, tip=-15, lean=-7):
        sheet(
            lambda u, v: (
                math.sin(u * math.tau) * (0.7 + (brim - 0.7) * v),
                math.cos(u * math.tau) * (0.7 + (brim - 0.7) * v),
                0.11 * v * v * math.sin(u * math.tau * 3 + 1),
            ),
            felt(colour),
            48,
            5,
            0.07,
        )
        cone = _block().roll(
            [
                (0, 0, -0.1, 0.93),
                (0, -0.03, height * 0.42, 0.56),
                (0.15, -0.05, height * 0.8, 0.28),
                (0.6, 0, height * 0.94, 0.14),
                (0.95, 0.05, height * 0.7, 0.04),
            ]
        )
        cone.layer(0, lambda x, y, z: -z).fire(colour)
        cone.layer(0.04, lambda x, y, z: abs(z - 0.17) - 0.13).fire(band)
        jewel(0, 0.93, 0.19, 0.13, JADE)


def beret(colour, band, plume=None):
    with place(0, -0.08, 0.74, tip=-12, lean=6):
        clay = _block().lump((0.1, 0, 0.32), (1.12, 1.05, 0.36))
        for x, y in around(0.85, 11):
            clay.roll(
                [(x * 0.9, y * 0.9, 0.1, 0.16), (x * 1.15 + 0.1, y * 1.08, 0.32, 0.22), (x * 0.3, y * 0.3, 0.52, 0.16)], 0.07
            )
        clay.fire(colour)
        hoop(0.9, 0.11, felt(band), 0.03)
        if plume:
            feather(-0.6, 0.8, 0.1, plume, -0.75)
            jewel(-0.58, 0.82, 0.1, 0.1, RUBY)


def cap(colour):
    with place(0, -0.05, 0.66, tip=-12, lean=-8):
        _block().lump((0, 0, 0.2), (1.04, 1.08, 0.55)).cut(lambda x, y, z: -z).lump(
            (0, 0.85, 0.06), (0.72, 0.6, 0.07), 0.05
        ).lump((0, 0, 0.77), 0.1, 0.02).fire(colour)


def headband(paint, stone=None, z=0.6, thick=0.05):
    with place(0, -0.06, z, tip=6):
        hoop(1.0, thick, paint)
        if stone:
            jewel(0, 1.03, -0.02, 0.09, stone)


def wreath(paint, flowers=None):
    for a in range(-100, 101, 20):
        s = math.copysign(1, a)
        for up in (-6, 14):
            leaf(
                [on_skull(a + s * k * 12, 42 - abs(a) * 0.12 + up * k / 2, 0, 0.22 + 0.04 * k)[:3] for k in range(3)],
                0.22,
                paint,
                side=(0, 0, 1),
                out=on_skull(a, 30, 0)[:3],
                thick=0.03,
            )
    for a in (-52, 8, 58) if flowers else ():
        with place(*on_skull(a, 40, 0, 0.34)[:3], turn=-a * 0.6):
            for x, z in around(0.12, 5):
                ball(x, 0, z, 0.095, flowers)
            ball(0, 0.07, 0, 0.07, GOLD)


def antlers(paint):
    for s in SIDES:
        tube(
            [(s * 0.5, 0.2, 0.9, 0.1), (s * 0.85, 0.2, 1.3, 0.085), (s * 1.3, 0.1, 1.55, 0.06), (s * 1.45, 0.1, 1.95, 0.015)],
            paint,
        )
        tube([(s * 0.8, 0.2, 1.25, 0.07), (s * 0.72, 0.25, 1.55, 0.05), (s * 0.8, 0.25, 1.85, 0.012)], paint)
        tube([(s * 1.15, 0.14, 1.48, 0.055), (s * 1.5, 0.2, 1.42, 0.04), (s * 1.72, 0.2, 1.55, 0.012)], paint)


def tiara(stone, points=5):
    with place(0, -0.08, 0.8, tip=-6):
        hoop(0.88, 0.07, GOLD)
        for i in range(points):
            a = (i - (points - 1) / 2) * 30
            with place(turn=a), place(0, 0.88, 0, tip=10):
                h = 0.7 - abs(a) * 0.005
                slab([(-0.24, 0), (0.24, 0), (0.12, h * 0.55), (0, h), (-0.12, h * 0.55)], 0.06, GOLD, 0.02)
                jewel(0, 0.06, 0.2, 0.07, stone)


def helm(plume=None, wings=None, metal=STEELY):
    def opening(x, y, z):
        return np.minimum(0.56 - z - 0.12 * np.exp(-x * x * 30), np.maximum(y - 0.42, -0.62 - z))

    dome = (
        _block()
        .lump((0, -0.05, 0.2), (1.08, 1.1, 1.12))
        .roll([(0, 0.75, 0.9, 0.07), (0, 0, 1.3, 0.09), (0, -0.8, 0.9, 0.07)], 0.12)
    )
    dome.layer(0, opening).fire(metal, METAL)
    dome.layer(0.04, lambda x, y, z: abs(opening(x, y, z) + 0.04) - 0.075).fire(GOLDEN, METAL)
    if plume:
        tail = _block()
        for k in range(5):
            tail.roll(
                [
                    (0, 0.1, 1.3, 0.09),
                    (-0.05 * k, 0.15 - 0.12 * k, 1.72 - 0.03 * k, 0.17),
                    (-0.5 - 0.08 * k, -0.3 - 0.1 * k, 1.75 - 0.1 * k, 0.18),
                    (-1.05 - 0.06 * k, -0.6, 1.4 - 0.22 * k, 0.03),
                ],
                0.03,
            )
        tail.fire(plume)
    for s in SIDES if wings else ():
        for k in range(3):
            leaf(
                [(s * 0.98, 0.3, 0.55), (s * (1.2 + 0.08 * k), 0.2, 1 - 0.15 * k), (s * (1.2 + 0.25 * k), 0, 1.65 - 0.3 * k)],
                0.34,
                wings,
                side=(1, 0, -s * 0.4),
                out=(0, 1, 0),
                thick=0.05,
            )


def hood(colour, trim):
    def opening(x, y, z):
        return np.minimum((1 - np.hypot(x / 0.92, (z + 0.12) / 1.08)) * 0.9, y + 0.2)

    clay = _block().lump((0, -0.08, 0.08), (1.2, 1.2, 1.28)).roll([(0, 0.3, 1, 0.3), (0, 0.55, 1.25, 0.1)], 0.3)
    clay.lump((0, -0.1, -1.2), (1.05, 0.95, 0.4), 0.3)
    clay.layer(0, opening).fire(colour)
    clay.layer(0.03, lambda x, y, z: np.maximum(abs(opening(x, y, z) + 0.03) - 0.055, -0.05 - y)).fire(trim)


def spectacles():
    for s in SIDES:
        with place(s * 0.38, 1.0, -0.02, turn=-s * 8, tip=90):
            hoop(0.27, 0.022, GOLD)
        tube([(s * 0.65, 0.96, 0.02), (s * 0.9, 0.5, 0.08), (s * 0.95, 0.1, 0.08)], GOLD, radius=0.02)
    tube([(-0.12, 1.03, 0.02), (0, 1.06, 0.07), (0.12, 1.03, 0.02)], GOLD, radius=0.022)


def earrings(paint=GOLD):
    for s in SIDES:
        with place(s * 0.98, 0.1, -0.48, tip=90, turn=s * 20):
            hoop(0.14, 0.03, paint)
