"""How humans build: timber frames on stone, steep tiled roofs, warm windows. `elves` offers the same first six functions."""
import math

from .common import *

NAME = 'Humans'
WOOD, ROCK, LIGHT, CLOTH, LEAVES, PAVING = OAK, MASONRY, GLOW, RED, FOLIAGE, FLAGSTONE


def ground(w, d, soil=None):
    pad(w, d, soil)


def dwelling(x, y, w, d, tier, roof, along='x'):
    """A trade's house, as fine as its tier."""
    return house(x, y, w, d, ('p', 't', 'st')[tier - 1], roof, along, dormers=int(tier > 1 and along == 'x'))


def turret(x, y, r, h, roof, z=FLOOR, pennant=None, paint=MASONRY):
    """A round tower; without a roof it gets battlements."""
    tower(x, y, z, r, h, paint)
    for level in range(max(1, int(h / 0.8))):
        with place(x, y, z + h - 0.55 - level * 0.8, turn=-20 - 50 * (level % 2)), place(0, r + 0.01, 0):
            window(0, 0, min(0.18, r * 0.5), 0.3, arched=True)
    if roof:
        cone_roof(x, y, z + h + 0.1, r + 0.15, r * 1.7 + 0.3, roof, tile=0.15)
    else:
        count = round(r * 20)
        for i in range(count):
            with place(x, y, z + h + 0.09, turn=i * 360 / count):
                box(-0.1, r - 0.03, 0, 0.2, 0.12, 0.16, paint)
    if pennant:
        flag(x, y, z + h + (r * 1.7 + 0.45 if roof else 0.1), 0.45 if roof else 0.8, pennant)


def shed(x, y, w, d, h, roof, along='x'):
    """A roof on four posts."""
    for px in (x, x + w):
        for py in (y, y + d):
            beam((px, py, FLOOR), (px, py, h), 0.09, OAK)
        beam((px, y, h - 0.04), (px, y + d, h - 0.04), 0.08, OAK)
    beam((x, y + d, h - 0.04), (x + w, y + d, h - 0.04), 0.08, OAK)
    for px, s in ((x, 1), (x + w, -1)):
        beam((px, y + d, h - 0.3), (px + s * 0.24, y + d, h - 0.05), 0.06, OAK)
    gable_roof(x, y, h, w, d, (d if along == 'x' else w) * 0.55, roof, along, 0.1, wall=BOARD, tile=0.15)


def person(x, y, robe=BLUE, hat=None, turn=45, z=FLOOR):
    figurine(x, y, z, 0.38, robe, hat=hat, turn=turn)


def lamp(x, y):
    lamp_post(x, y, FLOOR, 0.62)


def house(
    x,
    y,
    w,
    d,
    floors='t',
    roof=CLAY,
    along='x',
    entrance=0.5,
    dormers=0,
    hip=False,
    smoke=True,
    pitch=0.78,
    plaster=LIMEWASH,
    flowers=RED,
    z=FLOOR,
):
    """floors, from the ground up: s for stone, t for timber frame, p for planks. entrance: how far along the sunny wall
    the door is, or None. Returns the height of the eaves."""
    with warped(crooked(x + w / 2, y + d / 2, 0.03)):
        for level, kind in enumerate(floors):
            if level:
                x, y, w, d = x - 0.04, y - 0.04, w + 0.08, d + 0.08
            storey = _storey(
                Block(x, y, z, w, d, 0.68 if level else 0.84), kind, level, plaster, flowers, None if level else entrance
            )
            z = storey.top
        rise = (min(w, d) if hip else d if along == 'x' else w) * pitch
        if hip:
            hip_roof(x, y, z, w, d, rise, roof, 0.12, tile=0.15)
        else:
            gable_roof(
                x,
                y,
                z,
                w,
                d,
                rise,
                roof,
                along,
                0.11,
                wall=BOARD if kind == 'p' else plaster,
                tile=0.15,
                shape='square' if roof.grain == 'wood' else 'round',
            )
            with storey.right() if along == 'x' else storey.left():
                _gable(d if along == 'x' else w, storey.h, rise)
        for i in range(dormers):
            with place(x, y, z, swap=along == 'y'):
                length, depth = (w, d) if along == 'x' else (d, w)
                _dormer(length * (i + 1) / (dormers + 1), depth, roof, plaster)
        if smoke:
            spot = (x + w * 0.12, y + d * 0.52) if along == 'x' else (x + w * 0.55, y + d * 0.15)
            chimney(*spot, z + rise * 0.3, rise * 0.7 + 0.12, 0.2, MASONRY)
    return z


def _storey(block, kind, level, plaster, flowers, entrance):
    x, y, z, w, d, h = block.x, block.y, block.z, block.w, block.d, block.h
    bays = [max(1, round(length / 0.58)) for length in (w, d)]
    if kind == 's':
        stones(x, y, z, w, d, h, MASONRY, 0.17)
    elif kind == 't':
        wall(x, y, z, w, d, h, plaster, None, 0 if level else 0.17, MASONRY, bevel=0.01)
    else:
        for i in range(7):
            box(x, y, z + i * h / 7, w, d, h / 7 - 0.006, BOARD, 0.018)
        for px, py in ((x, y + d), (x + w, y + d), (x + w, y)):
            beam((px, py, z), (px, py, z + h), 0.1, OAK)
    for face, length, count, doorway in ((block.left, w, bays[0], entrance), (block.right, d, bays[1], None)):
        with face():
            if kind == 't':
                timber_frame(length, h, 0 if level else 0.17, OAK, count, False, 0.06)
            for i in range(count):
                middle = 0.04 + (i + 0.5) * (length - 0.08) / count
                if doorway is not None and i == min(count - 1, int(doorway * count)):
                    door(middle, 0.07, 0.32, 0.56, steps=1, step_paint=MASONRY)
                else:
                    window(
                        middle,
                        0.22 if level else 0.34,
                        0.16,
                        0.25,
                        frame=OAK,
                        arched=kind == 's',
                        flowers=flowers if kind == 't' and face == block.left else None,
                    )
                if level:
                    box(i * length / count + 0.02, -0.06, -0.09, 0.07, 0.11, 0.1, OAK)
    return block


def _gable(width, foot, rise):
    if rise > 0.6:
        window(width / 2, foot + 0.14, 0.16, 0.22, arched=True)
    box(width / 2 - 0.03, -0.02, foot + (0.42 if rise > 0.6 else 0), 0.06, 0.05, rise - (0.5 if rise > 0.6 else 0.08), OAK)


def _dormer(x, depth, roof, plaster):
    block = wall(x - 0.17, depth * 0.55, 0.08, 0.34, depth * 0.42, 0.34, plaster)
    with block.left():
        window(0.17, 0.1, 0.15, 0.18)
    gable_roof(block.x, block.y, block.top, 0.34, block.d, 0.24, roof, 'y', 0.06, wall=plaster, tile=0.12)


def keep(x, y, w, h, roof, z=FLOOR, pennant=None, clock=False):
    """A square tower: under a roof with a timber top, or with battlements."""
    stones(x, y, z, w, w, h, MASONRY, 0.18, 0.3)
    block = Block(x, y, z, w, w, h)
    for face in (block.left, block.right):
        with face():
            if clock:
                _clock(w / 2, h - w * 0.42, w * 0.3)
            else:
                window(w / 2, h - 0.55, 0.17, 0.3, arched=True)
    if roof:
        house(
            x - 0.06,
            y - 0.06,
            w + 0.12,
            w + 0.12,
            't',
            roof,
            entrance=None,
            hip=True,
            smoke=False,
            pitch=1.15,
            z=z + h,
            flowers=None,
        )
    else:
        box(x - 0.07, y - 0.07, z + h, w + 0.14, w + 0.14, 0.1, MASONRY)
        corners = [(x, y), (x + w, y), (x + w, y + w), (x, y + w)]
        for a, b in zip(corners, corners[1:] + corners[:1]):
            _merlons(a, b, z + h + 0.1)
    if pennant:
        flag(x + w / 2, y + w / 2, z + h + (0.95 + (w + 0.12) * 1.15 if roof else 0.1), 0.55 if roof else 0.9, pennant, 0.5)


def _clock(x, z, r):
    with place(x, 0.01, z, tip=90):
        lathe(0, 0, 0, [(r, 0), (r, 0.04)], CREAM.but(glow=0.25))
        ring(r, 0.03, BRASS, 0.04)
        for px, py in around(12, r * 0.76):
            ball(px, py, 0.04, 0.016, INK, seg=6)
    for dx, dz in ((0, 0.7), (0.45, -0.2)):
        beam((x, 0.07, z), (x + dx * r, 0.07, z + dz * r), 0.03, INK, 0.02)


def _merlons(a, b, z):
    count = max(2, round(math.dist(a, b) / 0.3))
    for i in range(count + 1):
        x, y = V(a).lerp(V(b), i / count)
        box(x - 0.085, y - 0.085, z, 0.17, 0.17, 0.15, MASONRY)


def rampart(a, b, h):
    """A wall with battlements from a to b, along x or y."""
    stones(a[0] - 0.09, a[1] - 0.09, FLOOR, b[0] - a[0] + 0.18, b[1] - a[1] + 0.18, h, MASONRY, 0.17)
    _merlons(a, b, FLOOR + h)


def palisade(a, b, h):
    count = round(math.dist(a, b) / 0.125)
    for i in range(count + 1):
        top = h + 0.04 * math.sin(i * 2.7)
        lathe(*V(a).lerp(V(b), i / count), FLOOR, [(0.062, 0), (0.062, top - 0.12), (0, top)], PLANK, 8)
