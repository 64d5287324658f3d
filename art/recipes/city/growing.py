"""Buildings that grow in five stages: a house to which every generation adds a floor, and a tortoise with a garden on his back."""
import numpy as np

from ..people.clay import Brushed, Clay, rgb
from . import humans
from .companions import lettuce
from .props import *

HIDE = Brushed('#0000a1', rough=0.7, glow=0.05)


def growing(key, cells):
    def register(build):
        for stage in range(1, 6):
            sprite(f'city/buildings/A_All_{key}_{stage}', cells=(cells, cells), args=(stage,), quality=84)(build)
        return build

    return register


# Each generation had its own idea of a wall; the roof is always the newest.
FLOORS = (
    (0, 0, 0),
    (0.04, -0.03, 3),
    (-0.07, 0.03, -6),
    (0.07, 0.04, 4),
    (-0.04, -0.04, -7),
)
ROOFS = (THATCH, CLAY, SLATE, CLAY.but('#5f9a48'), CLAY.but('#8a55b8'))


def one_floor(level, w, d, h):
    """Around its own middle."""
    block = Block(-w / 2, -d / 2, 0, w, d, h)
    if level < 2:
        return humans._storey(block, 'st'[level], level, LIMEWASH, RED, 0.2 if level == 0 else None)
    wall_paint, trim, shutters = (
        (LIMEWASH.but('#f09a86', glow=0.12), CREAM, TEAL.but('#3a9a8c')),
        (PLANK.but('#5fa9cf', glow=0.08), CREAM, None),
        (LIMEWASH.but('#f7cf5c', glow=0.12), OAK, RED),
    )[level - 2]
    if level == 3:
        for i in range(6):
            box(-w / 2, -d / 2, i * h / 6, w, d, h / 6 - 0.006, wall_paint, 0.016)
    else:
        box(-w / 2, -d / 2, 0, w, d, h, wall_paint, 0.03)
    for x, y in ((-w / 2, d / 2), (w / 2, d / 2), (w / 2, -d / 2)):
        beam((x, y, 0), (x, y, h), 0.09, trim)
    for face, length, count in ((block.left, w, 2 if level != 3 else 3), (block.right, d, 2)):
        with face():
            for i in range(count):
                flowers = (YELLOW, None, BLUE)[level - 2] if face == block.left else None
                window((i + 0.5) * length / count, 0.2, 0.15, 0.26, frame=trim, shutters=shutters, flowers=flowers, arched=level == 3)
    return block


@growing('FamilyHouse', 2)
def family_house(stage):
    humans.ground(2, 2)
    path(0.42, 1.38, 0.5, 0.46)
    x, y, w, d, z = 0.36, 0.34, 1.12, 0.98, FLOOR
    for level, (dx, dy, turn) in enumerate(FLOORS[:stage]):
        h = 0.6 if level else 0.74
        with place(x + w / 2 + dx, y + d / 2 + dy, z, turn=turn):
            if level:
                box(-w / 2 - 0.07, -d / 2 - 0.07, -0.03, w + 0.14, d + 0.14, 0.07, OAK, 0.012)
            one_floor(level, w, d, h)
            if level == stage - 1:
                ridge, rise = 'xyxyx'[level], d * 0.8
                gable_roof(-w / 2, -d / 2, h, w, d, rise, ROOFS[level], ridge, 0.13, wall=BOARD, tile=0.15)
                with place(-w / 2, -d / 2, h):
                    if ridge == 'x' and level:
                        humans._dormer(w / 2, d, ROOFS[level], LIMEWASH)
                    chimney(0.14, 0.44, rise * 0.3, rise * 0.7 + 0.12, 0.18, MASONRY)
        z += h + 0.03
    if stage == 2:
        ladder((1.8, 0.8, FLOOR), (1.58, 0.8, 0.9))
    if stage >= 3:
        # The washing of three generations, on a line to the fence.
        lathe(1.86, 1.5, FLOOR, [(0.035, 0), (0.025, 1.3)], OAK, 8)
        a, b = V((1.58, 0.5, 1.86)), V((1.86, 1.5, 1.34))
        rod(a, b, 0.01, CREAM)
        for i, paint in enumerate((RED, CREAM, BLUE, YELLOW, ROSE)[:stage]):
            p, q = a.lerp(b, 0.16 + 0.16 * i), a.lerp(b, 0.28 + 0.16 * i)
            sheet(lambda u, v: (*(p.lerp(q, u)).xy, p.lerp(q, u).z - (0.2 + 0.05 * (i % 2)) * v + 0.012 * math.sin(u * 9)), paint, 5, 4, 0.014)
    if stage >= 4:
        # A crane hoists what the fourth floor ordered.
        beam((0.34, 1.3, 2.42), (0.3, 1.76, 2.46), 0.06, OAK)
        rod((0.3, 1.72, 2.44), (0.3, 1.72, 1.5), 0.011, CREAM)
        crate(0.2, 1.62, 1.28, 0.2)
    if stage == 5:
        with resting():
            flag(0.92, 0.82, z + 0.72, 0.45, RED, 0.42)
    family = (
        (0.66, 1.72, 0.38, BLUE, None),
        (1.02, 1.7, 0.38, RED, '#c8752e'),
        (1.3, 1.78, 0.27, YELLOW, None),
        (1.52, 1.62, 0.34, VIOLET, '#d8d2ca'),
        (1.74, 1.76, 0.22, GREEN, None),
    )
    for px, py, size, robe, hair in family[:stage]:
        figurine(px, py, FLOOR, size, robe, hair=HAIR.but(hair) if hair else None)
    fence([(0.15, 1.3), (0.15, 1.85), (0.36, 1.85)], CREAM, 0.22)
    bush(0.3, 1.62, r=0.1, flowers=(None, RED, YELLOW, ROSE, VIOLET)[stage - 1])
    if stage == 1:
        with at(1.6, 1.3, -60):
            log_pile(2, 0.3, 0.06)
        box(1.1, 1.48, FLOOR, 0.6, 0.3, 0.04, EARTH)
        for i in range(3):
            ball(1.2 + i * 0.2, 1.62, 0.14, 0.07, CLAY.but('#f08a2c'), 0.8, 12)


def scute(point, t, p, dt, dp, paint, inset, low, high):
    """A plate of the shell around the polar angles t and p. point(t, p, height) gives a place on it."""
    corners = [(-1, -0.5), (-1, 0.5), (0, 1), (1, 0.5), (1, -0.5), (0, -1)]
    v = [point(t + a * dt * inset, p + b * dp * inset, q) for q in (low, high) for a, b in corners]
    add(v, [tuple(range(6)), tuple(range(6, 12))] + [(i, (i + 1) % 6, 6 + (i + 1) % 6, 6 + i) for i in range(6)], paint, 0.012)


def tortoise(r, high, garden):
    """Looks along +y. r: half the width of the shell; garden: how far its lawn reaches down, from 0 to 1."""
    long, foot = r * 1.18, r * 0.3

    def point(t, p, q=1.0):
        return q * r * math.sin(t) * math.cos(p), q * long * math.sin(t) * math.sin(p), foot + high * (1 - (1 - math.cos(t)) ** 1.15) * q

    dark, mid, light = (Paint(c, 'stone', rough=0.6, mottle=0.1, tint=0.12, bump=0.2, edge=0.3) for c in ('#5c4326', '#96753a', '#c6a252'))
    ring_ = [(long * math.sin(t) / long, t) for t in (i * math.pi / 24 for i in range(13))]
    with place(scale=(1, 1.18, 1)):
        lathe(0, 0, foot, [(r * 0.86, -r * 0.06)] + [(r * 0.985 * s, high * 0.985 * (1 - (1 - math.cos(t)) ** 1.15)) for s, t in ring_[::-1]], dark, 40)
    for t, count, dt, shift in ((0.62, 6, 0.3, 0), (1.1, 10, 0.27, 0.5)):
        if t + dt < garden:
            continue
        for i in range(count):
            p = (i + shift) * math.tau / count
            for paint, inset, low, top in ((mid, 0.9, 0.96, 1.025), (light, 0.55, 1.0, 1.05)):
                scute(point, t, p, dt, math.pi / count, paint, inset, low, top)
    count = 22
    for i in range(count):
        p0, p1 = ((i + e) * math.tau / count for e in (0.04, 0.96))
        v = [(q * r * math.cos(p), q * long * math.sin(p), foot + z * r) for q, z in ((0.93, 0.1), (1.1, -0.05), (1.08, -0.1), (0.92, -0.04)) for p in (p0, p1)]
        add(v, [(0, 1, 3, 2), (2, 3, 5, 4), (4, 5, 7, 6), (6, 7, 1, 0), (0, 2, 4, 6), (1, 3, 5, 7)], light if i % 2 else mid, 0.014)

    skin, belly = rgb('#a9b95a'), rgb('#dcd892')
    clay, face = Clay((-1.6, -1.9, -0.1), (1.6, 1.6, 0.9), 0.045), Clay((-0.6, 0.3, -0.1), (0.6, 2.1, 1.4), 0.045)
    face.roll([(0, 0.75, 0.34, 0.3), (0, 1.1, 0.46, 0.24), (0, 1.3, 0.74, 0.22)], 0.12)
    face.lump((0, 1.42, 0.92), (0.35, 0.38, 0.31), 0.12).lump((0, 1.66, 0.82), (0.26, 0.22, 0.19), 0.12)
    for s in (-1, 1):
        face.lump((s * 0.2, 1.55, 0.76), 0.14, 0.12)
        clay.roll([(s * 0.62, 0.72, 0.4, 0.27), (s * 0.86, 0.98, 0.2, 0.23), (s * 0.88, 1.04, 0.02, 0.22)], 0.1)
        clay.roll([(s * 0.6, -0.75, 0.4, 0.27), (s * 0.86, -0.95, 0.2, 0.24), (s * 0.88, -0.95, 0.02, 0.23)], 0.1)
        for k in (-1, 0, 1):
            clay.lump((s * 0.88 + k * 0.13, 1.24, 0.03), 0.075, 0.05)
    clay.roll([(0, -1.0, 0.3, 0.16), (0, -1.34, 0.16, 0.07), (0, -1.5, 0.14, 0.02)], 0.08)
    clay.cut(lambda x, y, z: -z + 0 * x + 0 * y)

    def shade(points):
        share = np.clip((0.62 - points[:, 2]) * 2.2, 0, 1) * (points[:, 1] > 0.95)
        spots = 0.5 + 0.5 * np.sin(points[:, 0] * 17) * np.sin(points[:, 1] * 15 + 1) * np.sin(points[:, 2] * 16)
        return (skin * (1 - share[:, None]) + belly * share[:, None]) * (0.86 + 0.28 * spots[:, None] ** 3)

    with place(scale=r):
        clay.fire(shade, HIDE, 0.03)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                ball(s * 0.88 + k * 0.13, 1.3, 0.05, 0.045, CREAM, 1, 8)
    with place(scale=r), swaying(0, 0.85, 0.4, 24, tip=4.5):
        face.fire(shade, HIDE, 0.03)
        for s in (-1, 1):
            ball(s * 0.24, 1.6, 1.03, 0.112, CREAM.but(glow=0.25), 1.1, 16)
            ball(s * 0.27, 1.665, 1.03, 0.07, INK, 1.15, 14)
            ball(s * 0.275, 1.715, 1.065, 0.024, CREAM.but(glow=0.8), 1, 8)
            tube([(s * 0.12, 1.66, 1.2), (s * 0.25, 1.62, 1.21), (s * 0.37, 1.5, 1.11)], TIMBER, 8, 3, 0.026)
        smile = [(x, float(face.front(x, 0.71 + 2.2 * x * x)) + 0.004, 0.71 + 2.2 * x * x) for x in (-0.22, -0.15, -0.07, 0, 0.07, 0.15, 0.22)]
        tube(smile, TIMBER, 8, 3, 0.02)
        for x in (-0.06, 0.06):
            ball(x, float(face.front(x, 0.88)), 0.88, 0.016, TIMBER, 1, 6)
    if garden:
        top = garden * 0.98
        with place(scale=(1, 1.18, 1)):
            lathe(
                0,
                0,
                foot,
                [(r * 1.065 * math.sin(t), high * 1.065 * (1 - (1 - math.cos(t)) ** 1.15)) for t in (top * (1 - i / 8) for i in range(9))],
                LAWN.but('#8fb94a', mottle=0.25, bump=0.8),
                40,
                caps=False,
            )
        for i in range(round(34 * garden * r)):
            t, p = top * (0.97 + 0.03 * (i % 2)), i * math.tau / round(34 * garden * r)
            ball(*point(t, p, 1.05), r * (0.055 + 0.02 * (i % 3)), FOLIAGE.but('#7fae42', tint=0.2), 0.8, 10)
    return lambda x, y: foot + high * 1.06 * (1 - (1 - math.sqrt(max(0, 1 - (x / r) ** 2 - (y / long) ** 2))) ** 1.15)


@growing('Tortoise', 3)
def bramble(stage):
    humans.ground(3, 3)
    r, high, garden = ((0.46, 0.44, 0), (0.59, 0.55, 0.5), (0.71, 0.66, 0.78), (0.81, 0.74, 0.92), (0.89, 0.8, 1.02))[stage - 1]
    middle = (1.5, 1.35) if stage < 3 else (1.5, 1.28)
    with at(*middle, 8 if stage < 3 else 5, z=FLOOR - 0.01):
        ground = tortoise(r, high, garden)

        def on(x, y, turn=0, scale=1.0):
            return place(x, y, ground(x, y) - 0.03, turn=turn, scale=scale)

        def grown(x, y, plant, *rest, **more):
            with on(x, y):
                plant(0, 0, *rest, **more)

        if stage == 1:
            with on(0, -0.02):
                tube([(0, 0, 0, 0.014), (0.01, 0, 0.16, 0.01)], JADE, 8, 1)
                for s in (-1, 1):
                    leaf([(0.01, 0, 0.15), (s * 0.08, 0, 0.22), (s * 0.15, 0, 0.2)], 0.09, FOLIAGE.but('#8ecb4a'))
        if stage == 2:
            for x, y, size, flowers in ((0.12, 0.16, 0.1, RED), (-0.16, -0.02, 0.12, YELLOW), (0.1, -0.22, 0.11, ROSE)):
                grown(x, y, bush, 0, size, FOLIAGE, flowers)
            with on(0.24, 0.02, scale=0.9):
                lathe(0, 0, 0, [(0.045, 0), (0.03, 0.16)], CREAM, 10)
                lathe(0, 0, 0.14, [(0.12, 0), (0.1, 0.05), (0, 0.1)], RED, 14, smooth=2)
        if stage == 3:
            grown(-0.1, -0.22, round_tree, 0, 0.78, JADE)
            for x, y, size, flowers in ((0.3, 0.16, 0.11, RED), (0.02, 0.4, 0.12, YELLOW), (0.36, -0.2, 0.11, ROSE), (-0.3, 0.26, 0.12, VIOLET)):
                grown(x, y, bush, 0, size, FOLIAGE, flowers)
        if stage == 4:
            grown(-0.28, -0.5, round_tree, 0, 0.85, BLOSSOM)
            grown(0.42, -0.42, round_tree, 0, 0.6, AUTUMN, BARK, 4)
            with on(0.08, 0.16, 0, 0.62):
                lathe(0, 0, -0.1, [(0.6, 0), (0.6, 0.16)], MASONRY, 8, 0.015)
                for x, y in around(6, 0.46, 0.26):
                    with place(x, y, 0.05):
                        column(0.68, 0.05, CREAM)
                cone_roof(0, 0, 0.76, 0.66, 0.66, SLATE.but('#3f9a8c'), tile=0.14)
            for x, y, size, flowers in ((0.52, 0.1, 0.1, RED), (0.1, 0.68, 0.12, YELLOW), (-0.42, 0.34, 0.12, ROSE), (0.5, 0.42, 0.1, VIOLET)):
                grown(x, y, bush, 0, size, FOLIAGE, flowers)
        if stage == 5:
            grown(-0.42, -0.56, round_tree, 0, 1.05, BLOSSOM)
            grown(0.52, -0.55, round_tree, 0, 0.72, AUTUMN, BARK, 4)
            with on(0.02, -0.02, -6, 0.62), place(-0.62, -0.6, -0.16):
                humans.house(0, 0, 1.15, 1.0, 't', CLAY, entrance=0.7, z=0)
            for i in range(5):
                with on(0.16 + 0.1 * math.sin(i), 0.5 + 0.13 * i):
                    lathe(0, 0, 0.01, [(0.075, 0), (0.06, 0.04)], FLAGSTONE, 9)
            for x, y, size, flowers in ((0.62, 0.08, 0.11, RED), (-0.25, 0.72, 0.13, YELLOW), (-0.62, 0.16, 0.13, ROSE), (0.5, 0.52, 0.12, VIOLET), (0.7, -0.2, 0.1, CREAM)):
                grown(x, y, bush, 0, size, FOLIAGE, flowers)
            with on(0.36, 0.74, scale=0.8):
                lamp_post(0, 0, 0, 0.5)
            with on(-0.02, 0.78):
                figurine(0, 0, 0.01, 0.27, BLUE, hat=YELLOW)
    # His dinner and his friends.
    for i, (x, y) in enumerate(((0.5, 2.62), (0.86, 2.72), (0.3, 2.3), (1.2, 2.78), (0.26, 1.9))[:stage]):
        lettuce(x, y, 0.13)
    if stage == 1:
        egg = CREAM.but('#f6ecd0')
        with at(1.95, 2.3):
            lathe(0, 0, 0, [(0.05, 0), (0.14, 0.05), (0.18, 0.15), (0.165, 0.15), (0.12, 0.07), (0, 0.05)], egg, 14)
            for i, (x, y) in enumerate(around(7, 0.165)):
                with place(x, y, 0.13, turn=math.degrees(-math.atan2(x, y))):
                    slab([(-0.075, 0), (0.075, 0), (0.01 * (i % 3), 0.09)], 0.014, egg, 0)
            with place(0.4, -0.1, 0.02, lean=24):
                lathe(0, 0, 0, [(0.15, 0), (0.12, 0.08), (0, 0.13)], egg, 9)
        humans.person(2.25, 1.35, RED, YELLOW, 80)
        fence([(0.22, 0.22), (2.78, 0.22)], CREAM, 0.24)
        fence([(0.22, 0.22), (0.22, 1.5)], CREAM, 0.24)
        round_tree(2.5, 0.56, FLOOR, 0.75)
        bush(0.5, 0.6, r=0.15, flowers=YELLOW)
        flower_bed(0.36, 0.9, 0.3, 0.7, RED, YELLOW, CREAM)
    if stage == 2:
        fence([(0.22, 0.22), (2.78, 0.22)], CREAM, 0.24)
        round_tree(2.55, 0.55, FLOOR, 0.8)
        humans.person(2.5, 1.6, GREEN, None, 80)
        bush(0.45, 0.55, r=0.16, flowers=ROSE)
        with at(2.35, 2.45):
            lathe(0, 0, 0, [(0.26, 0), (0.26, 0.02)], WATER)
            for i, (x, y) in enumerate(around(11, 0.28)):
                rock(x, y, 0, 0.08 + 0.01 * (i % 3), CRAG)
    if stage >= 3:
        with at(2.6, 2.5, -45, 0.8 if stage < 5 else 1):
            pedestal(0.12, 0.2, MASONRY)
            ball(0, 0, 0.28, 0.09, GILT)
        bush(2.72, 0.5 + 0.1 * stage, r=0.12, flowers=RED)
        humans.person(1.95, 2.75, (ROSE, GREEN, VIOLET)[stage - 3], None, 150)
