"""The soldiers of the two guest companies: mercenaries from everywhere, and the champions of the woodland."""
from .players import *
from .troops import *


def tusks(bare):
    for s in SIDES:
        tube([(s * 0.24, 0.84, -0.66, 0.075), (s * 0.31, 0.96, -0.5, 0.06), (s * 0.32, 0.96, -0.34, 0.01)], IVORY)


tusky = on_face(lambda face, bare: tusks(bare))


def horns():
    headband(LEATHER, AMBER, 0.6, 0.09)
    for s in SIDES:
        tube(
            [(s * 0.55, 0.1, 0.85, 0.22), (s * 1.0, 0.15, 1.08, 0.19), (s * 1.34, 0.15, 1.42, 0.11), (s * 1.22, 0.15, 1.8, 0.02)],
            IVORY,
            14,
        )
        with place(s * 0.88, 0.13, 1.02, lean=s * 62):
            hoop(0.2, 0.05, GOLD)


def bellflower(petals, stalk=FOLIAGE):
    """A blossom, worn upside down."""
    with place(0, -0.05, 0.62, tip=-10, lean=7):
        leaf_dome(0, 0, 0, 1.12, 0.95, petals, 7, 1, rib=None, curl=0.28, finial=stalk)
        for a, b in around(0.3, 5):
            leaf([(a * 0.2, b * 0.2, 1.02), (a, b, 0.98), (a * 2, b * 2, 0.74)], 0.3, stalk, (-b, a, 0))


def acorn_cup():
    with place(0, -0.06, 0.6, tip=-10, lean=-6):
        cup = domed(1.14, 0.8)
        cup.crease(lambda x, y, z: 0.035 * np.sin(np.arctan2(y, x) * 14 + z * 11) * np.sin(np.arctan2(y, x) * 14 - z * 11))
        cup.layer(0, lambda x, y, z: -z + 0 * x).fire('#a8702e')
        hoop(1.14, 0.1, felt('#8a5424'))
        tube([(0, 0, 0.75, 0.12), (0.05, 0, 1.05, 0.08), (0.25, 0, 1.3, 0.1)], BARK)
        leaf(
            [(0.05, 0.1, 0.95), (-0.4, 0.25, 1.15), (-0.85, 0.3, 0.95)],
            0.42,
            FOLIAGE,
            side=(0.2, 0.5, 1),
            out=(0, 1, 0.2),
            thick=0.04,
        )


def toadstool(colour):
    with place(0, -0.08, 0.5, tip=-8, lean=4):
        lathe(
            0, 0, 0, [(1.0, 0.08), (1.5, -0.02), (1.62, 0.12), (1.42, 0.62), (0.85, 1.02), (0, 1.16)], felt(colour), 48, smooth=5
        )
        for a, up, r in (
            (0, 0.5, 0.2),
            (-48, 0.42, 0.16),
            (42, 0.66, 0.15),
            (-24, 0.9, 0.14),
            (72, 0.4, 0.17),
            (14, 1.03, 0.12),
            (-85, 0.62, 0.15),
        ):
            reach = 1.54 * math.sqrt(max(0, 1 - (up / 1.18) ** 2.2))
            ball(reach * math.sin(math.radians(a)), reach * math.cos(math.radians(a)), up, r, felt('#fff3d6'), 0.8)


def sunflower(petals):
    """A ruff of petals round the face."""
    for row, (count, reach) in enumerate(((15, 0.72), (15, 0.55))):
        for i in range(count):
            a = (i + row * 0.5) * math.tau / count
            x, z = math.sin(a), math.cos(a)
            leaf(
                [
                    (x * 1.0, -0.1 + 0.12 * row, z * 1.05 + 0.12),
                    (x * 1.3, 0.02 + 0.12 * row, z * 1.35 + 0.12),
                    (x * (1 + reach), -0.12 + 0.1 * row, z * (1.05 + reach) + 0.12),
                ],
                0.44,
                petals[row],
                side=(z, 0, -x),
                out=(0, 1, 0),
                thick=0.04,
            )


def winged(paint, rim, dress):
    """dress, on somebody who can fly."""

    def put_on(body):
        for s in SIDES:
            for path, wide in (
                ([(s * 0.3, -0.9, -2.3), (s * 1.35, -1.2, -1.0), (s * 1.75, -1.25, 0.85)], 1.35),
                ([(s * 0.3, -0.95, -2.5), (s * 1.6, -1.2, -3.1), (s * 2.5, -1.25, -4.0)], 1.35),
            ):
                leaf(
                    path,
                    wide,
                    paint,
                    side=(path[2][2] - path[0][2], 0, path[0][0] - path[2][0]),
                    out=(0, 1, 0),
                    droop=0.1,
                    rib=rim,
                    thick=0.04,
                    steps=6,
                )
        dress(body)

    return put_on


def club():
    """A root with thorns."""
    tube([(0, 0, -0.5, 0.09), (0.02, 0, 0.4, 0.1), (-0.04, 0, 1.0, 0.22), (0.02, 0, 1.45, 0.3), (0, 0, 1.7, 0.16)], BARK)
    for a, z in ((-80, 1.1), (70, 1.2), (-60, 1.5), (55, 1.55), (0, 1.35)):
        with place(0, 0, z, lean=a):
            lathe(0, 0.12 * (a == 0), 0.2, [(0.09, 0), (0, 0.25)], GOLD, 10)
    leaf([(0, 0.1, 0.8), (-0.3, 0.2, 0.95), (-0.6, 0.2, 0.8)], 0.3, FOLIAGE, side=(0, 0.3, 1), out=(0, 1, 0))


GOSSAMER, SUNWING, ROSEWING = enamel('#c4ecf6', 0.3), enamel('#ffe2a0', 0.25), enamel('#f8c4e4', 0.28)
ROUGH = dict(eyes=0.86, brows=1.5)

COMPANIES = dict(
    mc_lm=Person(
        Face(
            '#d99a6a',
            '#33211c',
            '#3f8a48',
            laugh=0.9,
            quizzical=0.7,
            freckles=True,
            gaze=(0.5, 0.15),
            lips='#a84838',
            **{**LASS, 'jaw': 1.02, 'brows': 1.1}
        ),
        styled(lambda clay: braid(mane(parted(clay, -14), 1.2), -1), scarred, (kerchief, '#d0403a', '#ffe0a0'), earrings),
        kitted('#e8a030', (sword, SAPPHIRE), 1.55, guard=(disc, EMERALD, COPPER)),
        1,
        0.95,
        -6,
        turn=-18,
    ),
    mc_lr=Person(
        Face('#8a5a3c', '#1c1414', '#5a3418', jaw=1.02, nose=1.4, smile=1, quizzical=0.9, gaze=(-0.5, 0.1), **ROUGH),
        styled(None, whiskered(1.3, 1.6), goatee, earrings, (turban, '#1c9a9a', RUBY, AMBER)),
        kitted('#8a3c8c', bow, 2),
        0.98,
        0.92,
        5,
        turn=8,
        head=(0.96, 1, 1.04),
    ),
    mc_ma=Person(
        Face(
            '#a9c46a',
            '#e8e0d0',
            '#e0901c',
            elf=True,
            nose=1.6,
            old=True,
            laugh=0.8,
            frown=-0.5,
            gaze=(0.4, 0.3),
            eyes=0.95,
            brows=1.6,
        ),
        styled(lambda clay: braid(braid(parted(clay), 1), -1), tusky, horns),
        kitted('#c8562a', (long_staff, AMBER), 1.6, mantle='#7a3a8c', other=('wave',)),
        0.95,
        1.05,
        -7,
        turn=-12,
    ),
    mc_hm=Person(
        Face(
            '#7aa844',
            '#2c2420',
            '#d89a20',
            elf=True,
            jaw=1.25,
            cheeks=1.15,
            nose=1.6,
            smile=1,
            frown=-0.1,
            quizzical=0.6,
            gaze=(0.3, 0.1),
            eyes=0.82,
            brows=1.8,
        ),
        styled(bun, tusky, earrings),
        kitted('#b83a30', (axe, True), 1.25, ('#a07a5c', AMBER)),
        1.38,
        1.3,
        3,
        turn=-8,
        head=(1.1, 1, 0.98),
    ),
    mc_hr=Person(
        Face('#f0b08c', '#e07a28', '#3f73b0', jaw=1.15, cheeks=1.25, nose=1.8, laugh=0.9, gaze=(-0.4, 0.1), **ROUGH),
        styled(sideburns, bearded(1.3, 1.3, 0.6), goggles),
        kitted('#2f7a4a', crossbow, 1.9, ('#d08a4c', EMERALD)),
        1.25,
        1.35,
        -4,
        turn=4,
        head=(1.1, 1, 0.96),
    ),
    tg_lm=Person(
        Face('#f6cba8', '#7a3a9c', '#18a394', lips='#d85878', laugh=0.9, freckles=True, gaze=(0.5, 0.2), **SPRITE),
        styled(lambda clay: mane(bangs(clay), 1.1, 0.06), (bellflower, ROSE)),
        winged(GOSSAMER, GOLD, kitted('#e0609a', (sword, JADE), 1.7, guard=(disc, AMBER, GOLD))),
        0.84,
        0.8,
        -7,
        turn=-18,
    ),
    tg_lr=Person(
        Face('#b87a50', '#5a2c18', '#88b030', smile=1, quizzical=0.9, freckles=True, gaze=(-0.5, 0.1), eyes=0.95, **ELF),
        styled(lambda clay: curls(sideburns(clay), -20, 25), acorn_cup),
        winged(SUNWING, COPPER, kitted('#8a9a34', (bow, SILVERBARK), 2)),
        0.88,
        0.84,
        6,
        turn=10,
        head=(1, 1, 1),
    ),
    tg_ma=Person(
        Face('#6a4434', '#f8b8d8', '#b060e8', lips='#b04878', smile=1, frown=-0.4, gaze=(0.3, 0.4), **SPRITE),
        styled(lambda clay: tresses(mane(parted(clay, 10), 2.2, 0.16), 2.2, 0.12), (wreath, FOLIAGE, SUNWING)),
        winged(ROSEWING, GOLD, kitted('#3a9ab0', wand, 1.7, mantle='#2a6a94', other=('wave',))),
        0.84,
        0.82,
        -6,
        turn=-16,
        head=(0.95, 1, 1.04),
    ),
    tg_hm=Person(
        Face(
            '#b08a5c',
            '#6a9a3c',
            '#3a8a48',
            elf=True,
            jaw=1.2,
            cheeks=1.2,
            nose=1.9,
            old=True,
            smile=1,
            frown=-0.3,
            gaze=(0.3, 0),
            eyes=0.85,
            brows=2,
        ),
        styled(sideburns, bearded(0.9, 1.4), (toadstool, '#d0342c')),
        kitted('#5a4a2c', club, 1.8, ('#8a6a44', EMERALD)),
        1.32,
        1.3,
        3,
        turn=-4,
        head=(1.08, 1, 0.96),
    ),
    tg_hr=Person(
        Face(
            '#8a5a3c',
            '#4a2418',
            '#e0a020',
            frown=0.3,
            smile=1,
            quizzical=0.8,
            gaze=(0.5, 0.1),
            lips='#a04038',
            **{**SPRITE, 'brows': 1.1}
        ),
        styled(fringe, (sunflower, (AMBER, enamel('#ffc838')))),
        kitted('#4a8a3c', crossbow, 1.9, ('#d8a83c', JADE)),
        1.1,
        1,
        -4,
        turn=-12,
    ),
)

portrayed('companies', COMPANIES)
for company, colour in (('mc', '#f8a878'), ('tg', '#f8c4e0')):
    decorated('companies', {name: soldier for name, soldier in COMPANIES.items() if name.startswith(company)}, colour)
