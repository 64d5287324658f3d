"""Peg figures and portrait busts."""
import math

from .paints import *
from .shapes import *


SKIN = Paint('#f8c79c', rough=0.55, mottle=0.03, bump=0.02, tint=0)
HAIR = Paint('#8a4a22', 'wood', rough=0.6, mottle=0.2, bump=0.3)


def figurine(x, y, z=0.05, s=0.34, robe=RED, hair=HAIR, skin=SKIN, hat=None, elf=False, turn=45):
    """A little turned peg figure looking towards you."""
    with place(x, y, z, turn=-turn, scale=s):
        lathe(0, 0, 0, [(0.30, 0), (0.31, 0.06), (0.22, 0.45), (0.15, 0.72), (0.10, 0.80)], robe, 18)
        lathe(0, 0, 0.34, [(0.245, 0), (0.275, 0.03), (0.235, 0.08)], BRASS, 18)
        for q in (-1, 1):
            tube([(q * 0.15, 0, 0.68, 0.07), (q * 0.27, 0.06, 0.48, 0.065), (q * 0.20, 0.20, 0.38, 0.05)], robe, 8, 3)
        ball(0, 0, 0.98, 0.22, skin)
        for q in (-1, 1):
            ball(q * 0.075, 0.19, 1.0, 0.03, INK, 1.2, 8)
            if elf:
                slab([(q * 0.18, 0.94), (q * 0.42, 1.12), (q * 0.20, 1.05)], 0.04, skin, 0.01, y=0)
        ball(0, 0.22, 0.95, 0.03, skin, 1, 8)
        ball(0, -0.035, 1.03, 0.232, hair, 1, 16) if not hat else None
        if hat:
            lathe(0, -0.02, 1.06, [(0.32, 0), (0.33, 0.03), (0.22, 0.05), (0.16, 0.22), (0.05, 0.42), (0, 0.46)], hat, 18)


def bust(
    robe=BLUE,
    skin=SKIN,
    hair=HAIR,
    elf=False,
    brow=None,
    eyes=INK,
    collar=CREAM,
    trim=BRASS,
    beard=None,
    smile=0.06,
    slim=1.0,
    lids=34,
    nose=0.135,
):
    """A portrait bust: head of radius 1 around (0, 0, 0), shoulders below. Hats and hair are added by the sprite.
    lids: how far the eyelids are closed, in degrees. slim: width of the head."""
    blush = skin.but('#f3a98a')
    with place(scale=(1, 0.72, 1)):
        lathe(0, -0.1, -2.75, [(1.70, 0), (1.72, 0.5), (1.56, 1.05), (1.10, 1.36), (0.62, 1.55), (0.45, 1.7)], robe, 48, smooth=4)
        lathe(0, -0.1, -1.38, [(0.74, -0.04), (0.84, 0.07), (0.70, 0.24), (0.52, 0.26)], collar, 40, smooth=3)
    lathe(0, -0.08, -1.6, [(0.38, 0), (0.34, 0.5), (0.42, 0.9)], skin, 24)
    jaw = lambda p: V((p.x * slim * (1 - 0.13 * max(0, -p.z) ** 2), p.y, p.z))
    with warped(jaw):
        ball(0, 0, 0, 1, skin, 1.08, 56)
    with place(0, 0.99, -0.15, scale=(1, 0.9, 0.9)):
        ball(0, 0, 0, nose, skin.but('#eea47c'), 1, 22)
    for s in (-1, 1):
        with place(s * 0.35 * slim, 0.83, 0.08, turn=-s * 20, scale=(1, 0.62, 1.12)):
            ball(0, 0.02, 0, 0.205, CREAM.but('#fff8ea', rough=0.2, bump=0, mottle=0), 1, 26)
            ball(-s * 0.012, 0.105, -0.01, 0.145, eyes, 1, 24)
            ball(-0.045, 0.238, 0.055, 0.036, CREAM.but('#ffffff', glow=0.8, bump=0), 1, 12)
            with place(0, 0.02, 0, tip=26):  # lid: a cap of the eyeball, and its lash line
                cap = [(0.222 * math.sin(math.radians(a)), 0.222 * math.cos(math.radians(a))) for a in range(lids + 12, 0, -6)]
                lathe(0, 0, 0, cap + [(0, 0.222)], skin.but('#e9a67e'), 28, smooth=1)
                lathe(
                    0,
                    0,
                    0,
                    [
                        (cap[0][0] - 0.01, cap[0][1] - 0.012),
                        (cap[0][0] + 0.012, cap[0][1] - 0.006),
                        (cap[0][0], cap[0][1] + 0.016),
                    ],
                    HAIR.but('#4a2718'),
                    28,
                )
        tube(
            [(s * 0.16 * slim, 0.96, 0.47, 0.034), (s * 0.36 * slim, 0.92, 0.52, 0.055), (s * 0.61 * slim, 0.77, 0.37, 0.020)],
            brow or hair,
            8,
            4,
        )
        with place(s * 0.60 * slim, 0.735, -0.24, turn=-s * 39, scale=(1, 0.14, 0.75)):
            ball(0, 0, 0, 0.15, blush, 1, 26)
        if elf:
            with place(s * 0.90 * slim, -0.02, 0.0, turn=s * 24):
                leaf(
                    [(0, 0, -0.18), (s * 0.22, 0, 0.04), (s * 0.52, -0.06, 0.30), (s * 0.84, -0.16, 0.52)],
                    0.44,
                    skin,
                    side=(-s * 0.5, 0, 0.85),
                    droop=-0.3,
                    thick=0.07,
                    blunt=0.5,
                    out=(0, 1, 0),
                    steps=6,
                )
        else:
            ball(s * 0.98 * slim, -0.02, -0.02, 0.19, skin, 1.25, 18)
            ball(s * 1.01 * slim, 0.09, -0.02, 0.10, blush, 1.3, 12)
    tube(
        [
            (-0.19, 0.935, -0.45, 0.010),
            (-0.09, 0.95, -0.45 - smile, 0.026),
            (0.09, 0.95, -0.45 - smile, 0.026),
            (0.19, 0.935, -0.45, 0.010),
        ],
        blush.but('#9c3f2d'),
        8,
        4,
    )
    if beard:
        for layer, (count, drop) in enumerate(((11, 1.0), (8, 0.62))):
            for i in range(count):
                a = math.radians((-84 + 168 * (i + 0.5) / count) * (1 - 0.25 * layer))
                sx, cy, f = math.sin(a), math.cos(a), 1 - 0.35 * abs(math.sin(a))
                top, out = -0.10 - 0.36 * cy, 0.07 * layer + 0.025 * (i % 2)
                leaf(
                    [
                        (sx * 0.90 * slim, cy * 0.88, top),
                        (sx * (1.03 + out) * slim, cy * (1.02 + out), top - 0.24 * f),
                        (sx * 0.90, cy * (1.12 + out), top - 0.70 * drop * f),
                        (sx * 0.62, cy * (1.08 + out), top - 1.15 * drop * f - 0.06),
                        (sx * 0.46, cy * (1.0 + out), top - 1.45 * drop * f - 0.08),
                    ],
                    0.50,
                    beard,
                    side=(cy, -sx, 0),
                    droop=0.42,
                    thick=0.06,
                    blunt=0.34,
                    out=(sx, cy, 0),
                    steps=6,
                )
        for s in (-1, 1):
            leaf(
                [
                    (s * -0.02, 1.10, -0.33),
                    (s * 0.24, 1.16, -0.35),
                    (s * 0.52, 1.05, -0.47),
                    (s * 0.78, 0.88, -0.46),
                    (s * 0.90, 0.80, -0.33),
                ],
                0.29,
                beard,
                side=(0, 0.2, 1),
                droop=0.4,
                thick=0.08,
                out=(0, 1, 0),
                steps=6,
            )


def locks(angles, top, length, paint, width=0.5, r=1.04, curl=0.1, wave=0):
    """Carved strands of hair around the head: angles in degrees from the face (0) to the right (90) and left (-90)."""
    for i, deg in enumerate(angles):
        a = math.radians(deg)
        sx, cy = math.sin(a), math.cos(a)
        p = lambda q, z, w=0: (sx * q + cy * w, cy * q - sx * w, z)
        leaf(
            [
                p(0.35, top),
                p(r * 0.92, top - 0.30, wave),
                p(r * 1.04, top - 0.45 - length * 0.4, -wave),
                p(r * 1.0, top - 0.45 - length * 0.8, wave),
                p(r * (1 + curl), top - 0.45 - length),
            ],
            width,
            paint,
            side=(cy, -sx, 0),
            droop=0.4,
            thick=0.05,
            blunt=0.35,
            out=(sx, cy, 0.3),
            steps=6,
        )
