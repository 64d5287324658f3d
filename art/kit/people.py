"""Peg figures."""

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
