"""Where guests train: mercenaries in a camp of striped tents, fairies in an arena of hedges and blossoms."""
from . import elves, humans
from .guests import PALEPETAL, PETAL, SUNPETAL, fairy, flame, tulip_house
from .props import *

ORCSKIN = SKIN.but('#8ab550')
STRAW = THATCH.but('#ecc468')


def _opening(w, h, y):
    """The dark inside of a tent between two tied-back flaps."""
    slab(arch(w, h, 0.9), 0.05, DARKWOOD, 0, y - 0.03)
    for s in (-1, 1):
        tube(
            [(s * 0.03, y + 0.05, h, 0.02), (s * w * 0.42, y + 0.06, h * 0.5, 0.045), (s * w * 0.5, y + 0.05, 0, 0.07)], YELLOW, 8
        )


def marquee(r, wall, rise, cloth, other, storeys=1, pennant=GREEN):
    """A round tent that opens towards +y; each further storey is a smaller one on its roof."""
    count = round(r * 9) * 2
    lathe(0, 0, 0, [(r * 0.97, 0), (r * 0.95, wall)], DARKWOOD, 24)
    for i in range(count):
        paint = (cloth, other)[i % 2]

        def spot(u, reach, z):
            a = (i + u) * math.tau / count
            return reach * math.cos(a), reach * math.sin(a), z

        sheet(lambda u, v: spot(u, r * (1 + 0.04 * math.sin(u * math.pi)), wall * v), paint, 4, 2)
        sheet(lambda u, v: spot(u, r * 1.2 * (1 - v) ** 1.35 + 0.02, wall + rise * v), paint, 3, 9)
        sheet(
            lambda u, v: spot(u, r * 1.21, wall + 0.01 - v * (0.05 + 0.07 * math.sin(u * math.pi))), (other, cloth)[i % 2], 5, 2
        )
    with place(0, 0, wall):
        ring(r * 1.2, 0.022, GILT)
    _opening(r * 0.75, min(wall * 0.95, 0.6), r * 1.02)
    if storeys > 1:
        with place(z=wall + rise * 0.42):
            marquee(r * 0.5, wall * 0.5, rise * 0.8, cloth, other, storeys - 1, pennant)
    else:
        knob(0, 0, wall + rise - 0.04, GILT, 0.8)
        flag(0, 0, wall + rise + 0.1, 0.5, pennant, 0.5)


def ridge_tent(w, length, h, cloth, other=CREAM):
    """Two slopes over a ridge pole; it opens towards +y."""
    count = round(length / 0.15) | 1
    for s in (-1, 1):
        for i in range(count):
            sheet(
                lambda u, v: (
                    s * w / 2 * (v - 0.13 * math.sin(v * math.pi)),
                    ((i + u) / count - 0.5) * length,
                    h * (1 - v) + 0.01,
                ),
                (cloth, other)[i % 2],
                2,
                8,
            )
        for y in (-length / 2 - 0.02, length / 2 + 0.03):
            rod((s * w * 0.46, y, 0), (-s * w * 0.1, y, h * 1.2), 0.022, OAK)
        for y in (-length * 0.3, length * 0.3):
            rod((s * w * 0.48, y, 0.06), (s * (w * 0.5 + 0.14), y, 0), 0.01, CREAM)
    slab([(-w * 0.4, 0), (w * 0.4, 0), (0, h * 0.92)], 0.03, DARKWOOD, 0, length / 2 - 0.08)
    rod((0, -length / 2 - 0.1, h), (0, length / 2 + 0.1, h), 0.025, OAK)


def campfire(size, burns=False):
    """With a kettle that hangs over it. burns: it has flames, for a picture in which nothing moves."""
    lathe(0, 0, 0, [(0.24 * size, 0), (0.2 * size, 0.025)], INK.but('#4a3a34'), 16)
    for i, (x, y) in enumerate(around(9, 0.27 * size)):
        rock(x, y, 0, 0.075 * size, CRAG.but(('#a59888', '#8f877e')[i % 2]))
    for x, y in around(5, 0.17 * size, 0.4):
        rod((x, y, 0.02), (-x * 0.1, -y * 0.1, 0.17 * size), 0.035 * size, BARK.but('#8a5a34'))
    flame(0, 0, 0.04, 1.35 * size) if burns else heap_of(EMBERS, 0.17 * size, 3, 0.02)
    top = 0.62 * size
    for x, y in around(3, 0.32 * size, 0.25):
        rod((x, y, 0), (-x * 0.12, -y * 0.12, top), 0.018, OAK)
    rod((0, 0, top - 0.05), (0, 0, top - 0.12), 0.008, IRON)
    lathe(0, 0, 0.34 * size, [(0.05, 0), (0.12, 0.04), (0.13, 0.11), (0.1, 0.16), (0.12, 0.18)], IRON, 16)
    effect('fire', 0.08, 0.08, 0.06)
    effect('embers', 0, 0, 0.3)
    effect('steam', 0, 0, 0.34 * size + 0.18)


def battleaxe():
    """One unit long, head up."""
    rod((0, 0, 0), (0, 0, 0.98), 0.028, OAK)
    for s in (-1, 1):
        slab([(0, 0.7), (s * 0.19, 0.58), (s * 0.23, 0.77), (s * 0.19, 0.96), (0, 0.84)], 0.05, BLADE, 0.015, -0.025)


def pike():
    rod((0, 0, 0), (0, 0, 1.1), 0.022, OAK)
    lathe(0, 0, 1.08, [(0.012, 0), (0.055, 0.07), (0, 0.26)], BLADE, 6)


def rack(*arms):
    """Arms lean side by side against a rail."""
    w = 0.17 * len(arms)
    for x in (-w / 2 - 0.04, w / 2 + 0.04):
        beam((x, 0, 0), (x, 0, 0.46), 0.055, OAK)
    beam((-w / 2 - 0.1, 0, 0.42), (w / 2 + 0.1, 0, 0.42), 0.05, OAK)
    for i, arm in enumerate(arms):
        with place((i + 0.5) * 0.17 - w / 2, 0.15, 0, tip=-14, scale=0.72):
            arm()


def dummy(x, y, turn, jacket, hat=None):
    """A straw man to hit, with a pot or a blossom for a hat."""
    with at(x, y, turn):
        rod((0, 0, 0), (0, 0, 0.4), 0.035, OAK)
        rod((-0.27, 0, 0.43), (0.27, 0, 0.43), 0.03, OAK)
        lathe(0, 0, 0.2, [(0.09, 0), (0.15, 0.09), (0.13, 0.24), (0.07, 0.33)], jacket, 14, smooth=2)
        lathe(0, 0, 0.29, [(0.152, 0), (0.158, 0.02), (0.15, 0.05)], OAK, 14)
        for s in (-1, 1):
            tube([(s * 0.08, 0, 0.44, 0.06), (s * 0.22, 0, 0.43, 0.05)], jacket, 8, 1)
            tube([(s * 0.22, 0, 0.43, 0.03), (s * 0.32, 0, 0.42, 0.055)], STRAW, 8, 1)
        ball(0, 0, 0.62, 0.105, STRAW)
        for s in (-1, 1):
            ball(s * 0.04, 0.1, 0.64, 0.015, INK, 1.2, 6)
        if hat:
            with place(0, 0, 0.65, scale=0.14):
                leaf_dome(0, 0, 0, 1, 0.8, hat, 6, 1, finial=JADE)
        else:
            lathe(0, 0, 0.66, [(0.115, 0), (0.12, 0.02), (0.09, 0.11), (0, 0.13)], IRON, 14)


def mercenary(x, y, robe, arm, orc=False, hat=None):
    figurine(
        x,
        y,
        FLOOR,
        0.46 if orc else 0.41,
        robe,
        skin=ORCSKIN if orc else None,
        hair=INK if orc else None,
        hat=hat,
        pose=('grip', 'hip'),
    )
    with at(x, y, -45), place(0.13, 0.08, 0, scale=0.6):
        arm()


def watchtower(x, y, h, cloth):
    with at(x, y):
        for sx in (-1, 1):
            for sy in (-1, 1):
                beam((sx * 0.33, sy * 0.33, 0), (sx * 0.24, sy * 0.24, h), 0.075, OAK)
                rod((sx * 0.24, sy * 0.24, h), (sx * 0.24, sy * 0.24, h + 0.52), 0.025, OAK)
        for k in range(int(h / 0.55)):
            z, q = 0.5 * k + 0.08, 0.31 - 0.04 * k
            beam((-q, q, z), (q, q, z + 0.42), 0.045, OAK)
            beam((q, q, z), (q, -q, z + 0.42), 0.045, OAK)
        box(-0.34, -0.34, h, 0.68, 0.68, 0.07, PLANK)
        for i in range(5):
            box(-0.34 + 0.14 * i, 0.29, h + 0.06, 0.12, 0.05, 0.21, BOARD, 0.01)
            box(0.29, -0.34 + 0.14 * i, h + 0.06, 0.05, 0.12, 0.21, BOARD, 0.01)
        for i in range(12):
            sheet(
                lambda u, v: (
                    0.46 * (1 - v) ** 1.2 * math.cos((i + u) * math.tau / 12),
                    0.46 * (1 - v) ** 1.2 * math.sin((i + u) * math.tau / 12),
                    h + 0.5 + 0.42 * v,
                ),
                (cloth, CREAM)[i % 2],
                2,
                6,
            )
        ladder((0.15, 0.62, 0), (0.12, 0.36, h + 0.05))
        flag(0, 0, h + 0.9, 0.35, cloth, 0.36)


@building('M_Orcs_Barracks', (4, 4))
def mercenary_camp(tier):
    """The more they are paid, the more tent they carry about."""
    humans.ground(4, 4, SAND if tier > 1 else None)
    if tier == 1:
        lathe(2.35, 2.45, FLOOR, [(1.05, 0), (1.05, 0.004)], EARTH.but('#a58c5c', tint=0), 40)
    else:
        for a, b in (((0.22, 0.22), (3.75, 0.22)), ((0.22, 0.22), (0.22, 3.75))):
            humans.palisade(a, b, 0.4 + 0.12 * tier)
    with at((1.2, 1.3, 1.45)[tier - 1], (1.2, 1.3, 1.45)[tier - 1], -45), resting():
        marquee(
            (0.62, 0.82, 0.98)[tier - 1],
            (0.42, 0.56, 0.7)[tier - 1],
            (0.72, 0.95, 1.0)[tier - 1],
            RED,
            YELLOW,
            (1, 1, 2)[tier - 1],
        )
    with at(3.15, 1.05, 12), resting():
        if tier < 3:
            ridge_tent(0.82, 0.95, 0.62, GREEN)
        else:
            marquee(0.46, 0.4, 0.6, GREEN, CREAM, pennant=RED)
    if tier == 2:
        with at(0.95, 3.15, -84):
            ridge_tent(0.78, 0.9, 0.6, GREEN)
    if tier == 3:
        with resting():
            watchtower(0.72, 3.2, 1.3, GREEN)
    with at(2.55, 2.6):
        campfire(0.95 + 0.08 * tier)
    for x, y, turn in ((2.1, 3.05, 40), (3.0, 2.95, -45), (2.0, 2.35, 100))[:tier]:
        with at(x, y, turn):
            log((-0.24, 0, 0.08), (0.24, 0, 0.08), 0.075)
    with at(*((0.85, 2.4), (3.4, 2.15), (3.4, 2.15))[tier - 1], (-75, -60, -60)[tier - 1]):
        rack(*(battleaxe, pike, sword, battleaxe, pike)[: 2 + tier])
    beside = (2.1, 2.4, 2.72)[tier - 1], (1.25, 1.42, 1.66)[tier - 1]
    for x, y in (beside, beside[::-1])[: 1 + (tier > 1)]:
        standard(x, y, GREEN, 0.9 + 0.13 * tier)
    dummy(1.5, 3.45, -50, RED.but('#a8622e'))
    if tier > 1:
        barrel(2.5, 0.6, FLOOR)
        crate(0.4, 2.1, FLOOR, 0.28)
    if tier == 3:
        bunting((1.05, 3.2, 1.4), (1.66, 2.72, 1.4), RED, YELLOW, GREEN)
        with at(2.25, 3.65, -45):
            box(-0.17, -0.1, 0, 0.34, 0.22, 0.15, OAK)
            for px in (-0.13, 0.1):
                box(px, -0.11, 0, 0.035, 0.24, 0.16, GILT, 0.006)
            heap_of(GILT, 0.11, 10, 0.13)
    for x, y, robe, arm, orc, hat in (
        (3.1, 2.45, YELLOW, battleaxe, True, None),
        (1.95, 2.75, BLUE, pike, False, RED),
        (2.75, 3.4, RED, sword, False, None),
        (1.2, 3.0, VIOLET, battleaxe, True, None),
        (1.85, 3.3, GREEN, pike, False, None),
        (2.75, 1.75, YELLOW, pike, False, GREEN),
    )[: 2 * tier]:
        mercenary(x, y, robe, arm, orc, hat)


def blossom_target(x, y, turn, petals, size=1):
    """A flower as tall as its archers, with rings to aim at in its middle."""
    with at(x, y, turn, size):
        tube([(0, -0.06, 0, 0.04), (0.04, -0.08, 0.25, 0.035), (0, -0.03, 0.5, 0.03)], JADE, 8)
        for s in (-1, 1):
            leaf([(0, -0.05, 0.03), (s * 0.16, 0, 0.16), (s * 0.3, 0.06, 0.12)], 0.14, JADE)
        with place(0, 0, 0.55, tip=78):
            for i in range(12):
                o = V((math.cos(i * math.tau / 12), math.sin(i * math.tau / 12), 0))
                leaf([o * 0.17, o * 0.26 + V((0, 0, 0.03)), o * 0.37], 0.14, petals, (-o.y, o.x, 0))
            for i, paint in enumerate((CREAM, RED, CREAM, RED)):
                lathe(0, 0, 0, [(0.22 - i * 0.05, 0), (0.22 - i * 0.05, 0.04 + i * 0.004)], paint, 20)
        for dx, dz in ((0.05, 0.03), (-0.08, -0.05)):
            rod((dx, 0.04, 0.55 + dz), (dx * 1.5, 0.3, 0.63 + dz), 0.01, OAK)
            for s in (-1, 1):
                slab([(dx * 1.5, 0.6 + dz), (dx * 1.5 + s * 0.035, 0.62 + dz), (dx * 1.5, 0.66 + dz)], 0.05, YELLOW, 0, 0.26)


def hedge_ring(r, low, high, gap, flowers):
    """Clipped hedges round the origin, `high` behind and `low` in front, with a way in that is `gap` degrees wide."""
    count = round(math.tau * r / 0.23)
    for i in range(count):
        turn = (i + 0.5) * 360 / count - 180  # 0 is towards the viewer
        if abs(turn) < gap / 2:
            continue
        a = math.radians(turn + 45)
        x, y = r * math.cos(a), r * math.sin(a)
        h = low + (high - low) * min(1, max(0, (abs(turn) - 60) / 50))
        tuft(x, y, h * 0.45, 0.165, JADE, 0.1, h * 3)
        for k in range(3) if i % 2 else ():
            ball(
                x * (0.93 if abs(turn) > 90 else 1.07) + 0.05 * (k - 1),
                y * (0.93 if abs(turn) > 90 else 1.07) - 0.05 * (k - 1),
                h * (0.35 + 0.25 * k),
                0.055,
                flowers[(i // 2 + k) % len(flowers)],
                0.9,
                8,
            )


def flower_gate(x, y, w, h, petals):
    """Two stems that meet under one great blossom."""
    with at(x, y, -45):
        for s in (-1, 1):
            tube(
                [(s * w / 2, 0, 0, 0.07), (s * w * 0.56, 0, h * 0.5, 0.055), (s * w * 0.3, 0, h * 0.88, 0.045), (0, 0, h, 0.04)],
                BARK,
            )
            for k in range(5):
                z = h * (0.12 + 0.17 * k)
                ball(s * w * (0.53 if k < 3 else 0.44 - 0.1 * (k - 3)), 0.07, z, 0.055, (ROSE, SUNPETAL)[k % 2], 0.9, 8)
                leaf(
                    [(s * w * 0.5, 0.03, z - 0.05), (s * (w * 0.5 + 0.1), 0.05, z), (s * (w * 0.5 + 0.2), 0.06, z - 0.03)],
                    0.1,
                    JADE,
                )
        with place(0, 0.07, h, tip=80):
            for i in range(8):
                o = V((math.cos(i * math.tau / 8), math.sin(i * math.tau / 8), 0))
                leaf([o * 0.04, o * 0.15 + V((0, 0, 0.05)), o * 0.27], 0.17, petals, (-o.y, o.x, 0))
            ball(0, 0, 0.05, 0.075, GILT, 0.7)


@building('M_Fairies_Barracks', (4, 4))
def training_grounds(tier):
    """The hedge grows with the fame of those who train behind it."""
    elves.ground(4, 4)
    with at(2, 2):
        lathe(0, 0, 0, [(1.5, 0), (1.5, 0.008)], SAND.but('#dcc596'), 48)
        hedge_ring(1.62, 0.24, 0.42 + 0.2 * tier, 62, (ROSE, CREAM, SUNPETAL))
    if tier > 1:
        roof = PETAL.but(tint=0.14)
        elves.pod(0.98, 0.98, (0.5, 0.5, 0.62)[tier - 1], (0, 0.85, 0.95)[tier - 1], roof, tier - 1)
        for x, y in ((3.3, 0.72), (0.72, 3.3)):
            with resting():
                elves.turret(x, y, 0.2 + 0.03 * tier, 0.35 + 0.37 * tier, roof, pennant=VIOLET if tier == 3 else None)
    else:
        tulip_house(0.85, 0.85, 0.75, 1.25, PETAL)
        tulip_house(1.45, 0.6, 0.6, 0.9, SUNPETAL)
    flower_gate(3.14, 3.14, 0.95, 0.85 + 0.12 * tier, (PALEPETAL, SUNPETAL, PETAL)[tier - 1])
    for x, y, turn, petals in ((2.35, 1.0, -22, SUNPETAL), (1.0, 2.35, -68, VIOLET)):
        blossom_target(x, y, turn, petals, 1.1)
    for x, y, turn in ((2.95, 1.55, -20), (1.55, 2.95, -60))[: 1 + (tier > 1)]:
        dummy(x, y, turn, (VIOLET, TEAL)[x < 2], PETAL)
    for x, y in ((3.7, 2.55), (2.55, 3.7))[: 2 * (tier > 1)]:
        standard(x, y, VIOLET, 0.85 + 0.1 * tier)
    for x, y, robe in ((1.95, 2.7, TEAL), (2.7, 2.0, YELLOW), (2.35, 3.0, ROSE), (3.05, 2.35, GREEN))[: 1 + tier]:
        figurine(x, y, FLOOR, 0.38, robe, elf=True, pose=('grip', 'chest'))
        with at(x, y, -45), place(0.11, 0.08, 0.2):
            tube(
                [(0, 0, -0.17, 0.008), (0.07, 0, -0.09, 0.014), (0.09, 0, 0, 0.018), (0.07, 0, 0.09, 0.014), (0, 0, 0.17, 0.008)],
                GILT,
                8,
            )
    for x, y, z, robe in ((2.2, 1.7, 0.8, ROSE), (2.9, 1.2, 1.2, YELLOW), (1.2, 2.9, 1.3, TEAL))[:tier]:
        fairy(x, y, z, robe, 0.3)
    effect('motes', 2, 2, 0.1)
    if tier == 3:
        sparkles(1.0, 1.0, 2.5, 0.6, 6, GLOW.but('#fff4c8', glow=1.2))
    mushroom(3.72, 3.35, 1.1, VIOLET)
    mushroom(3.45, 3.72, 0.8, ROSE)
