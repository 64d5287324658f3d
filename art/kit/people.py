"""Little people of wood and cloth."""
import math
import random

from .paints import *
from .shapes import *

SKIN = Paint('#f0bc92', rough=0.55, mottle=0.03, bump=0.02, tint=0)
HAIR = Paint('#8a4a22', 'wood', rough=0.6, mottle=0.2, bump=0.3)
BOOTS = Paint('#4d2a1a', rough=0.6, mottle=0.05)
SKINS = ('#f0bc92', '#f6cda8', '#d99a6a', '#a86c48', '#e8ae84')
HAIRS = ('#8a4a22', '#4d2a1a', '#c8752e', '#d8a848', '#33241f', '#a8a09a')

# Elbow and hand of the right arm; the left one mirrors it.
ARMS = dict(
    rest=((0.28, -0.02, 0.58), (0.25, 0.1, 0.42)),
    hip=((0.38, -0.06, 0.6), (0.2, 0.1, 0.5)),
    wave=((0.34, 0.04, 0.7), (0.42, 0.1, 0.98)),
    offer=((0.27, 0.1, 0.54), (0.15, 0.31, 0.6)),
    grip=((0.3, 0, 0.56), (0.29, 0.16, 0.56)),
    chest=((0.28, 0.1, 0.55), (0.07, 0.22, 0.6)),
)
POSES = (('rest', 'hip'), ('wave', 'rest'), ('offer', 'rest'), ('chest', 'hip'), ('hip', 'rest'), ('offer', 'chest'))


def figurine(x, y, z=0.05, s=0.34, robe=RED, hair=None, skin=None, hat=None, elf=False, turn=45, pose=None):
    """Somebody who looks towards you. pose: names from ARMS for the right and the left arm.

    Hair, skin, build and pose that aren't given differ from place to place. What a hand holds goes to `hand_at(pose, side)`.
    """
    chance = random.Random(f'{x:.2f} {y:.2f} {robe.colour}')
    right, left = pose or chance.choice(POSES)
    skin = skin or SKIN.but(chance.choice(SKINS))
    hair = hair or HAIR.but(chance.choice(HAIRS))
    tall, broad = chance.uniform(0.94, 1.08), chance.uniform(0.92, 1.12) * (0.92 if elf else 1)
    with place(x, y, z, turn=chance.uniform(-12, 12) - turn, scale=(s * broad, s * broad, s * tall)):
        bystanders.append((position() @ V((0, 0, 0)), position().to_scale().z * 1.25))
        gown = chance.random() < 0.5
        for side in (1, -1) if not gown else ():
            leg(side, (side * 0.1, 0.02, 0.05))
        garment(robe, 0.02 if gown else 0.2)
        for side, name in ((1, right), (-1, left)):
            arm(side, ARMS[name], robe, skin)
        with place(0, 0, 0.98, turn=chance.uniform(-22, 22), lean=chance.uniform(-7, 7)):
            head(hair, skin, elf, hat, chance.choice(('short', 'long', 'bun') if gown or elf else ('short', 'short', 'beard')))


def hand_at(name, side=1):
    """Where the hand of a pose is, in the measures of a figure that is 1.2 high."""
    x, y, z = ARMS[name][1]
    return side * x, y, z


def leg(side, foot):
    x, y, z = foot
    tube([(side * 0.09, 0, 0.42, 0.075), (x, y, z + 0.06, 0.06)], BOOTS.but('#6b4a34'), 8, 1)
    with place(x, y + 0.035, z, turn=-side * 12, scale=(0.85, 1.35, 0.75)):
        ball(0, 0, 0, 0.08, BOOTS, seg=10)


def garment(robe, hem=0.2, belt=BRASS):
    """A tunic or gown that falls in folds from the belt."""
    rows, around = 9, 30
    flare = 0.09 + 0.06 * (hem < 0.1)

    def cloth(u, v):
        a, z = u * math.tau, 0.84 - (0.84 - hem) * v
        fall = max(0, (0.52 - z) / (0.52 - hem))
        waist = 0.2 - 0.03 * math.exp(-(((z - 0.52) / 0.08) ** 2)) if z < 0.72 else 0.2 - 0.9 * (z - 0.72)
        r = (waist + flare * fall**0.8) * (1 + 0.12 * fall * math.cos(a * 7 + 1) + 0.05 * fall * math.cos(a * 4))
        return r * 1.06 * math.cos(a), r * 0.92 * math.sin(a), z + 0.015 * fall * math.cos(a * 7)

    sheet(cloth, robe, around, rows, 0.02)
    lathe(0, 0, 0.49, [(0.188, 0), (0.205, 0.02), (0.205, 0.05), (0.188, 0.07)], belt, 18)
    ball(0, 0.185, 0.525, 0.04, BRASS, 0.9, 8)
    lathe(0, 0, 0.8, [(0.13, 0), (0.12, 0.05), (0.08, 0.07)], robe.but(mottle=0.1), 14)


def arm(side, bend, sleeve, skin):
    elbow, hand = (V((side * p[0], *p[1:])) for p in bend)
    shoulder, along = V((side * 0.17, 0, 0.74)), (hand - elbow).normalized()
    wrist = hand - along * 0.05
    tube([(*shoulder, 0.082), (*elbow, 0.07), (*wrist, 0.075)], sleeve, 9, 3)
    tube([(*(wrist - along * 0.02), 0.04), (*hand, 0.045)], skin, 8, 1)
    ball(*(hand + along * 0.03), 0.058, skin, 0.9, 10)
    thumb = V((-side * 0.05, 0.02, 0.035))
    tube([(*hand, 0.025), (*(hand + along * 0.045 + thumb), 0.018)], skin, 6, 1)


def head(hair, skin, elf=False, hat=None, style='short'):
    """Around its own middle."""
    with place(scale=(0.98, 1, 1.06)):
        ball(0, 0, 0, 0.21, skin)
        ball(0, 0.05, -0.08, 0.155, skin, 0.9)
    rosy = skin.but(
        '#' + ''.join(f'{round(int(skin.colour[i : i + 2], 16) * k):02x}' for i, k in ((1, 0.99), (3, 0.86), (5, 0.84)))
    )
    for side in (1, -1):
        ball(side * 0.075, 0.19, 0.02, 0.027, INK, 1.35, 8)
        tube([(side * 0.04, 0.2, 0.085, 0.009), (side * 0.115, 0.18, 0.08, 0.009)], hair, 5, 1)
        ball(side * 0.115, 0.155, -0.055, 0.04, rosy, 0.8, 8)
        if elf:
            slab([(side * 0.18, -0.04), (side * 0.4, 0.14), (side * 0.19, 0.07)], 0.04, skin, 0.01)
        else:
            ball(side * 0.205, 0, -0.02, 0.042, skin, 1.2, 8)
    ball(0, 0.225, -0.03, 0.034, rosy, 1, 8)
    if hat:
        with place(0, -0.05, 0.12, tip=-12):
            lathe(0, 0, 0, [(0.29, 0), (0.3, 0.03), (0.21, 0.05), (0.16, 0.2), (0.05, 0.36), (0, 0.39)], hat, 18)
    with place(0, -0.045, 0.065, tip=-20):
        lathe(0, 0, -0.02, [(0.225, 0), (0.232, 0.06), (0.2, 0.14), (0.12, 0.2), (0, 0.22)], hair, 18) if not hat else None
        lathe(0, -0.05, -0.17, [(0.15, 0), (0.19, 0.06), (0.2, 0.17)], hair, 16)
    if style == 'long':
        tube([(0, -0.12, 0, 0.17), (0, -0.19, -0.2, 0.15), (0, -0.2, -0.42, 0.05)], hair, 10, 3)
    elif style == 'bun' and not hat:
        ball(0, -0.17, 0.2, 0.095, hair, seg=12)
    elif style == 'beard':
        tube([(0, 0.1, -0.1, 0.135), (0, 0.15, -0.2, 0.1), (0, 0.17, -0.3, 0.02)], hair, 10, 3)
