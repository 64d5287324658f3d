"""The chest of a season's days, in the pieces that the game moves."""
from ..icons.goods import *

CHEST = FRONT.but(elevation=18, outline=2.5, samples=24)
CEDAR, VELVET = PLANK.but('#7a4fb0', tint=0.2, mottle=0.22, bump=0.35), enamel('#5a2f8f')
TRIM = GOLD.but('#f0b23c', glow=0.02, metal=0.55, mottle=0.08, bump=0.08)
BANDS = (-1.08, -0.36, 0.36, 1.08)


def vault(r, left, right, low, high, paint, thick=0.05):
    """A strip of the lid, bent from front to back between two angles."""

    def surface(u, v):
        turn = math.radians(low + (high - low) * v)
        return left + (right - left) * u, r * 0.8 * math.cos(turn), 0.06 + r * 0.98 * math.sin(turn)

    sheet(surface, paint, 3, 8, thick)


def bulging(low, high, share):
    """Narrower at its foot or at its top."""
    return warped(lambda p: V((p.x * (low + (high - low) * max(0, p.z) ** share), p.y, p.z)))


def lid():
    with bulging(1, 0.92, 2):
        for low in range(0, 176, 20):
            vault(1, -1.46, 1.46, low + 1, low + 19, CEDAR, 0.07)
        for x in BANDS:
            vault(1.05, x - 0.09, x + 0.09, 0, 180, TRIM, 0.08)
            for turn in (14, 52, 88):
                ball(x, 0.88 * math.cos(math.radians(turn)), 0.06 + 1.07 * math.sin(math.radians(turn)), 0.045, PALE_GOLD, 1, 12)
        for x in (-1.52, 1.36):
            vault(1.07, x, x + 0.16, 0, 180, TRIM, 0.1)
    box(-1.56, -0.85, -0.06, 3.12, 1.78, 0.17, TRIM, 0.05)
    with place(0, 0.86, 0.5, tip=-38, scale=0.92):
        for i in range(5):
            with place(lean=72 * i):
                leaf([(0, 0, 0.06), (0, 0.13, 0.24), (0, 0.05, 0.47)], 0.36, CREAM.but('#e3cbfa'), side=(1, 0, 0), out=(0, 1, 0), thick=0.05, blunt=0.7)
                stroke([(0, 0.1), (0, 0.26)], 0.025, enamel('#8a4fd0'), 0.13)
        ball(0, 0.1, 0, 0.11, PALE_GOLD, 1, 16)


def body():
    with bulging(0.92, 1, 1):
        for row in range(4):
            x = (-1.42, -0.5 + 0.14 * (row % 2), 0.46 - 0.1 * (row % 2), 1.42)
            for side in range(3):
                box(x[side] + 0.008, 0.6, 0.06 + row * 0.35, x[side + 1] - x[side] - 0.016, 0.2, 0.34, CEDAR, 0.03)
        for x in BANDS:
            box(x - 0.09, 0.74, 0.02, 0.18, 0.1, 1.44, TRIM, 0.03)
            ball(x, 0.85, 0.3, 0.045, PALE_GOLD, 1, 12)
        for x in (-1.52, 1.3):
            box(x, 0.6, 0, 0.22, 0.27, 1.47, TRIM, 0.05)
            for z in (0.25, 0.75, 1.2):
                ball(x + 0.11, 0.88, z, 0.05, PALE_GOLD, 1, 12)
        box(-1.52, 0.7, 0, 3.04, 0.17, 0.14, TRIM, 0.04)


def treasure():
    box(-1.36, -0.5, -0.3, 2.72, 0.5, 0.5, VELVET, 0.03)
    for i in range(34):
        x = -1.2 + 2.4 * (i * 0.618 % 1)
        with place(x, 0.1 + 0.3 * (i % 3), 0.02 + 0.3 * (1 - (x / 1.4) ** 2) * (i * 0.37 % 1), tip=50 - i * 23 % 70, lean=i * 47 % 80 - 40):
            lathe(0, 0, 0, [(0.15, 0), (0.15, 0.05)], GOLD if i % 4 else PALE_GOLD, 20, bevel=0.01)
    for x, paint in ((-0.7, RUBY), (0.1, SAPPHIRE), (0.75, EMERALD)):
        ball(x, 0.8, 0.22, 0.13, paint, 1, 8)


def padlock():
    slab([(0.85 * x, 0.85 * z) for x, z in around(1, 28, 0, 360)], 0.5, GOLD, 0.12)
    ball(0, 0.52, 0.12, 0.17, INK, 1, 16)
    slab([(-0.08, 0.1), (0.08, 0.1), (0.15, -0.36), (-0.15, -0.36)], 0.06, INK, 0, y=0.5)


def bow():
    tube([(-0.5, 0, -0.6), (-0.5, 0, 0.1), (0, 0, 0.62), (0.5, 0, 0.1), (0.5, 0, -0.6)], SILVER, 16, 8, 0.15)


for name, model, size, view in (
    ('lid', lid, (486, 218), (-1.62, -0.33, 1.62, 1.12)), ('body', body, (474, 231), (-1.58, -0.3, 1.58, 1.24)),
    ('inside', treasure, (429, 142), (-1.43, -0.2, 1.43, 0.75)),
):
    sprite(f'events/season/chest_{name}', CHEST.but(size=size, view=view), sheet='chest', quality=88)(model)
for name, model in dict(lock=padlock, lock_bow=bow).items():
    sprite(f'events/season/{name}', CHEST.but(elevation=5, size=(92, 92) if name == 'lock' else (68, 60), fill=0.96), sheet='chest', quality=88)(model)
