"""The game's name in gold under the arms of its two peoples."""
from ..icons.objects import *
from ..people.clay import Brushed, Clay, blend, rgb
from ..people.sittings import back_light

THICK, THIN = 0.115, 0.07


def stem(x, low=0, high=1):
    return [(x, low, THICK * 1.1), (x, (low + high) / 2, THICK * 0.9), (x, high, THICK * 1.1)]


def serif(x, z):
    return [(x - 0.19, z, 0.035), (x, z, 0.075), (x + 0.19, z, 0.035)]


def bar(z, length, flick):
    return [(0, z, THIN), (length * 0.7, z, THIN * 0.9), (length, z + flick * 0.2, THIN * 1.1), (length + 0.03, z + flick, 0.035)]


# The width of each letter, and its strokes through points (x, z, radius).
LETTERS = dict(
    T=(
        0.72,
        [
            stem(0.42),
            serif(0.42, -0.03),
            [(-0.1, 0.8, 0.03), (-0.04, 0.98, THIN), (0.42, 1.02, THIN), (0.88, 1.02, THIN), (0.98, 1.12, 0.03)],
        ],
    ),
    E=(
        0.66,
        [
            stem(0.08),
            bar(1.02, 0.54, -0.17),
            bar(0.53, 0.42, 0.02),
            bar(-0.02, 0.58, 0.19),
            serif(0.05, 1.03),
            serif(0.05, -0.03),
        ],
    ),
    S=(
        0.64,
        [
            [
                (0.56, 0.76, 0.035),
                (0.52, 0.96, THIN),
                (0.26, 1.03, THIN),
                (0.05, 0.8, THICK * 0.85),
                (0.3, 0.52, THICK),
                (0.57, 0.24, THICK * 0.95),
                (0.32, -0.03, THIN),
                (0.04, 0.05, THIN),
                (0, 0.27, 0.035),
            ]
        ],
    ),
    A=(
        0.9,
        [
            [(0.06, 0, THIN), (0.42, 1.02, THIN)],
            [(0.44, 1.02, THICK * 0.8), (0.8, 0, THICK * 1.1)],
            [(0.2, 0.33, 0.055), (0.66, 0.33, 0.055)],
            serif(0.07, -0.03),
            serif(0.8, -0.03),
        ],
    ),
    R=(
        0.62,
        [
            stem(0.12),
            serif(0.12, -0.03),
            [(-0.07, 1.03, 0.035), (0.36, 1.02, THIN), (0.6, 0.78, THICK), (0.42, 0.52, THIN), (0.15, 0.49, 0.055)],
            [(0.36, 0.48, THIN), (0.6, 0.16, THICK), (0.85, -0.14, THICK * 0.8), (1.25, -0.24, 0.025)],
        ],
    ),
    Y=(
        0.84,
        [
            [(0.1, 1, THICK), (0.44, 0.46, THICK * 0.9)],
            [(0.8, 1, THIN), (0.46, 0.46, THIN)],
            stem(0.45, 0.05, 0.42),
            serif(0.45, 0),
            serif(0.12, 1.03),
            serif(0.78, 1.03),
        ],
    ),
)


def lettering():
    face, backing = (Clay((-4.1, -0.4, -0.7), (4.1, 0.4, 1.7), 0.016) for _ in range(2))
    left = -3.3
    for i, letter in enumerate('TESSARY'):
        width, strokes = LETTERS[letter]
        size = 1.34 if i == 0 else 1
        for points in strokes:
            line = [(left + x * size, 0, z * size - 0.1 * (i == 0), r * size) for x, z, r in points]
            face.roll(line, 0.05)
            backing.roll([(x, y, z - 0.02, r + 0.085) for x, y, z, r in line], 0.1)
        left += width * size + (0.03 if i == 0 else 0.25)
    with warped(arched):
        with place(y=0.3):
            face.fire(
                lambda points: blend(rgb('#ffb020'), rgb('#ffe878'), points[:, 2]),
                Brushed('#000008', rough=0.3, metal=0.25, glow=0.28),
                0.004,
            )
        with place(y=0.2, scale=(1, 0.4, 1)):
            backing.fire('#4a2210', wash=0)


def arched(p):
    return V((p.x, p.y, p.z - 0.028 * p.x**2))


def ribbon():
    with warped(arched):
        sheet(lambda u, v: (u * 7.7 - 3.85, 0, v * 1.65 - 0.36), RED.but('#b82434', mottle=0.02), 40, 1, 0.08)
        for z in (-0.34, 1.27):
            tube([(x * 0.385, 0.05, z) for x in range(-10, 11)], GOLD, radius=0.04)
        for s in (-1, 1):
            slab(
                [(s * 3.3, -0.62), (s * 4.7, -0.62), (s * 4.3, 0.1), (s * 4.7, 0.85), (s * 3.3, 0.85)],
                0.08,
                RED.but('#8f1d2b', mottle=0.02),
                y=-0.3,
            )


def golden_tree():
    with standing(45, 10):
        living_wood(0, 0, 0, 0.9, 0.09, bark=SILVERBARK)
        for x, y, z, r in ((0.25, -0.25, 1.05, 0.3), (-0.25, 0.25, 1.05, 0.3), (0, 0, 1.42, 0.36), (0.12, 0.12, 1.05, 0.28)):
            tuft(x, y, z, r, GOLDLEAF, 0.14)


def arms_of_both():
    outline = [(0, 1), (0.4, 0.84)] + smooth([(0.85, 0.8), (0.82, 0), (0.52, -0.62), (0, -1.02)])
    slab(mirrored(outline), 0.16, GOLD, 0.05, y=-0.16)
    for s, paint in ((-1, SAPPHIRE), (1, JADE)):
        slab([(s * (x * 0.86 + 0.015), z * 0.88) for x, z in outline], 0.04, paint, y=-0.02)
    fitted((keep, CLAY), -0.36, 0.12, 0.98, 0.2)
    fitted(golden_tree, 0.37, 0.12, 0.9, 0.2)


@sprite('ui/logo', FRONT.but(size=(1024, 600), outline=4, fill=0.97, samples=20), quality=90)
def logo():
    back_light()
    fitted(arms_of_both, 0, 2.55, 3.4, -1)
    for s in (-1, 1):
        for k in range(5):
            a = math.radians(8 + k * 15)
            reach = 3.3 - k * 0.3
            leaf(
                [
                    (s * 0.8, -1.3 - k * 0.05, 1.2),
                    (s * (0.6 + reach * 0.5 * math.cos(a)), -1.3 - k * 0.05, 1.1 + reach * 0.5 * math.sin(a)),
                    (s * (0.4 + reach * math.cos(a)), -1.3 - k * 0.05, 1.35 + reach * math.sin(a)),
                ],
                0.62,
                GOLDLEAF if k % 2 else TEAL,
                side=(-s * math.sin(a), 0, math.cos(a)),
                out=(0, 1, 0),
                rib=GOLD,
                thick=0.04,
                steps=8,
            )
    ribbon()
    lettering()


sprite('ui/emblem', LARGE)(arms_of_both)
