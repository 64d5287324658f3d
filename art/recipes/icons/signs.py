"""Symbols: arrows, marks, plates to put them on."""
from .layout import *


def disc(face=SAPPHIRE, rim=GOLD):
    with facing():
        lathe(0, 0, 0, [(0.9, -0.15), (0.9, 0), (0.5, 0.05), (0, 0.06)], face, 48)
        hoop(0.9, 0.11, rim)


def star(paint=GOLD):
    faceted(spiked(5, 1, 0.52), 0.36, paint)


def sparkle(x=0, z=0, r=1, y=0.9, paint=IVORY.but(glow=0.6)):
    with place(x, y, z, scale=r):
        faceted(spiked(4, 1, 0.3), 0.15, paint)


def sun(rays=12, paint=GOLD):
    faceted(spiked(rays, 1, 0.68), 0.16, paint)


def arrow(paint=EMERALD, angle=0):
    with place(lean=angle):
        rimmed(mirrored([(0, 1), (0.9, 0), (0.4, 0), (0.4, -0.85)]), paint, IVORY, 0.8)


def plus(paint=EMERALD):
    slab(mirrored([(0.3, 1), (0.3, 0.3), (1, 0.3), (1, -0.3), (0.3, -0.3), (0.3, -1)]), 0.35, paint, 0.12)


def minus():
    box(-1, 0, -0.3, 2, 0.35, 0.6, RUBY, 0.12)


def cross():
    with place(lean=45):
        plus(RUBY)


def tick():
    slab([(-1, 0.05), (-0.6, 0.42), (-0.25, 0), (0.65, 1), (1.05, 0.62), (-0.25, -0.85)], 0.35, EMERALD, 0.11)


def question(paint=IVORY):
    stroke([(-0.42, 0.48), (-0.25, 0.8), (0.15, 0.86), (0.44, 0.55), (0.28, 0.18), (0.02, -0.04), (0, -0.26)], 0.17, paint)
    ball(0, 0, -0.78, 0.21, paint)


def exclamation(paint=IVORY):
    lathe(0, 0, 0, [(0, -0.32), (0.12, -0.24), (0.23, 0.7), (0.17, 0.92), (0, 0.98)], paint, smooth=3)
    ball(0, 0, -0.7, 0.21, paint)


def letter_i():
    stroke([(0, 0.15), (0, -0.75)], 0.2, IVORY)
    ball(0, 0, 0.74, 0.24, IVORY)


def warning():
    corners = [(cx + x, cz + z) for i, (cx, cz) in enumerate(around(0.85, 3)) for x, z in around(0.24, 6, i * 120 - 60, 120)]
    rimmed(corners, enamel('#ffcb38'), RUBY, 0.78)
    with place(0, 0.1, 0.1, scale=0.52):
        exclamation(enamel('#4a2a17'))


def forbidden():
    with facing():
        hoop(0.85, 0.16, RUBY)
    stroke([(-0.58, 0.58), (0.58, -0.58)], 0.15, RUBY)


def cycle(paint=EMERALD):
    for angle in (0, 180):
        with place(lean=angle):
            slab(
                around(0.9, 12, -75, 115)
                + [around(1.16, 1, 40)[0], around(0.72, 1, 88)[0], around(0.28, 1, 40)[0]]
                + around(0.54, 12, 40, -115),
                0.25,
                paint,
                0.06,
            )


def heart(paint=RUBY):
    slab(mirrored(smooth([(0, 0.5), (0.35, 0.85), (0.82, 0.72), (0.95, 0.2), (0.55, -0.42), (0, -0.9)])), 0.4, paint, 0.14)


def bolt(paint=GOLD):
    slab([(0.45, 1), (-0.2, 1), (-0.6, -0.15), (-0.1, -0.15), (-0.35, -1.05), (0.65, 0.25), (0.12, 0.25)], 0.25, paint, 0.07)


def note(paint=GOLD, count=1):
    for i in range(count):
        with place(i * 0.9, 0, i * 0.2 - 0.7, lean=-20):
            ball(0, 0, 0, 0.36, paint, 0.75)
        stroke([(0.27 + i * 0.9, i * 0.2 - 0.65), (0.27 + i * 0.9, 0.8 + i * 0.2)], 0.085, paint)
    stroke([(0.27, 0.78), (1.17, 0.98)] if count > 1 else [(0.27, 0.8), (0.5, 0.5), (0.8, 0.3), (0.78, -0.05)], 0.14, paint)


def gear(paint=SILVER):
    teeth = [around(r, 1, i * 45 + a)[0] for i in range(8) for a, r in ((-14, 0.74), (-9, 1), (9, 1), (14, 0.74))]
    with place(turn=12):
        slab(teeth, 0.3, paint, 0.05, y=-0.3)
        with facing():
            hoop(0.36, 0.11, GOLD)
            lathe(0, 0, 0, [(0.36, 0), (0.36, 0.02)], DARKWOOD)


def shield(face=SAPPHIRE, rim=GOLD):
    rimmed(mirrored([(0, 1), (0.4, 0.84)] + smooth([(0.85, 0.8), (0.82, 0), (0.52, -0.62), (0, -1.02)])), face, rim)


def hexagon(face=EMERALD, rim=GOLD):
    rimmed(around(1, 6), face, rim)


def speech():
    rimmed([(x, z * 0.78) for x, z in around(1, 28, 232, 332)] + [(-0.8, -1)], IVORY, SAPPHIRE, 0.88)
    for x in (-0.42, 0, 0.42):
        ball(x, 0.05, 0, 0.13, SAPPHIRE)


def play():
    slab(around(1, 3, 90), 0.3, IVORY, 0.1)


def pin(paint=RUBY):
    lathe(0, 0, 0, [(0, -1), (0.3, -0.4), (0.6, 0.25), (0.5, 0.72), (0, 0.95)], paint, smooth=5)
    ball(0, 0.48, 0.32, 0.24, IVORY)


def waves(paint=SAPPHIRE):
    ball(0, 0, 0, 0.2, paint)
    for r in (0.55, 1, 1.45):
        stroke(around(r, 7, -45, 90), 0.13, paint)


def swirl(paint=AMETHYST):
    disc(paint.but(glow=0), SILVER)
    for arm in range(3):
        line = [around(0.08 + 0.1 * i, 1, arm * 120 + i * 36)[0] for i in range(8)]
        tube([(x, 0.08, z, 0.03 + 0.07 * math.sin(i * 0.42)) for i, (x, z) in enumerate(line)], IVORY.but('#e6d0ff', glow=0.4))


def laurel(paint=EMERALD):
    for side in (-1, 1):
        for i in range(6):
            with place(lean=side * (165 - i * 26)), place(z=0.85):
                for spread in (-0.24, 0.26):
                    leaf(
                        [(0, 0, 0), (-side * 0.25, 0.06, spread * 0.5), (-side * 0.5, 0.12, spread - 0.1)],
                        0.24,
                        paint,
                        side=(side * spread, 0, 0.5),
                        out=(0, 1, 0),
                    )
