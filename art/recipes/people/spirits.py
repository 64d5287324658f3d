"""Who keeps the points of the spire: spirits that rise from small clouds."""
from .troops import *

AIRY = dict(eyes=1.1, brows=0.7, smile=0.8)
STURDY = dict(frown=0.8, smile=0.4, eyes=0.85, brows=1.5)

SPIRITS = dict(
    small_unit_1=Person(
        Face('#b4dcf0', '#f4f8ff', '#2f7de0', lips='#7898d0', gaze=(0.4, 0.2), **{**ELF_WOMAN, **AIRY}),
        topped(long_hair, (wreath, FOLIAGE, IVORY)),
        kitted('#5aa0d8', (long_staff, SAPPHIRE, SILVERBARK), 1.5, mantle='#d8ecf8'),
        0.84,
        0.8,
        6,
    ),
    small_unit_2=Person(
        Face('#e8875a', '#ffc040', '#a82818', jaw=0.95, nose=1.2, laugh=1, quizzical=0.8, gaze=(-0.4, 0.1)),
        topped(fringe, (antlers, IVORY)),
        kitted('#8a2c24', (sword, RUBY), 1.5, guard=(disc, RUBY, GOLD)),
        0.9,
        0.94,
        -6,
        turn=10,
    ),
    small_unit_3=Person(
        Face('#a4c878', '#e8e4d0', '#6a4a1e', nose=1.8, cheeks=1.2, brows=1.7, old=True, frown=-0.4, gaze=(0, -0.2)),
        topped(mane, (pointed_hat, '#4a7a34', '#e8b040', 1.3), 0.7),
        kitted('#7a5a34', axe, 1.4),
        1,
        1.3,
        head=(1.08, 1, 0.95),
    ),
    small_unit_4=Person(
        Face('#c0acec', '#e8ecff', '#f0b020', elf=True, cheeks=0.9, nose=0.8, freckles=True, gaze=(0.5, 0.4), **AIRY),
        topped(short_hair, (headband, SILVER, AMETHYST, 0.62)),
        kitted('#5a4aa8', (bow, SILVERBARK), 2),
        0.86,
        0.84,
        4,
        turn=-20,
    ),
    small_unit_5=Person(
        Face('#f4b8c8', '#a83a78', '#18a394', lips='#c0487c', freckles=True, laugh=0.9, gaze=(-0.3, 0.2), **{**WOMAN, 'cheeks': 1.2, 'eyes': 1.1}),
        topped(lambda clay: curls(parted(clay, -12), -45, 30), (wreath, FOLIAGE.but('#3f9a6a'), ROSE.but('#ffe070'))),
        kitted('#1c8a7c', wand, 1.7, mantle='#f2c860'),
        0.94,
        1.22,
        -7,
        turn=4,
        head=(1.06, 1, 0.96),
    ),
    medium_unit_1=Person(
        Face('#c0b8ac', '#8a8478', '#48b0a0', jaw=1.25, nose=1.5, cheeks=1.1, **STURDY),
        topped(sideburns, (helm, None, None, '#8f8a80'), 0.6),
        kitted('#6a6458', mace, 1.8, ('#a8a090', JADE), (shield, JADE)),
        1.3,
        1.3,
        turn=-4,
    ),
    medium_unit_2=Person(
        Face('#8eb2ee', '#f0f2ff', '#ffd040', nose=1.4, old=True, brows=1.8, quizzical=0.6, gaze=(0.3, 0.2)),
        topped(mane, (pointed_hat, '#24408c', '#ffd060', 1.5, 2), 1.1),
        kitted('#24408c', (long_staff, AMBER), 1.7, mantle='#182c64'),
        1,
        1,
        5,
        turn=12,
    ),
    medium_unit_3=Person(
        Face('#7cc8a0', '#c84a24', '#ffd040', lips='#3a7858', frown=0.6, gaze=(-0.5, 0), **ELF_WOMAN),
        topped(side_locks, (antlers, BARK)),
        kitted('#3a6a3c', spear, 2.2, guard=(disc, EMERALD, GOLD)),
        0.95,
        0.88,
        -5,
    ),
    medium_unit_4=Person(
        Face('#f4a878', '#ffb030', '#c82818', jaw=1.1, nose=1.2, gaze=(0.5, 0), **STURDY),
        topped(fringe, (helm, '#ff6a24', None, '#c8503c'), 0.25),
        kitted('#a82c1c', (sword, AMBER), 2.1, ('#d8803c', RUBY), shield),
        1.2,
        1.08,
        turn=-24,
    ),
    boss_unit_1=Person(
        Face('#86a0e4', '#ffffff', '#ffe070', jaw=1.25, nose=1.6, cheeks=1.05, **{**STURDY, 'brows': 2}),
        topped(mane, (helm, None, IVORY, '#f0c048'), 1.2),
        kitted('#2c3c8c', (sword, SAPPHIRE), 2.4, ('#f0c048', SAPPHIRE), (shield, SAPPHIRE)),
        1.4,
        1.25,
        head=(1.06, 1, 1.02),
    ),
    boss_unit_2=Person(
        Face('#b494e4', '#28204c', '#58e0d0', lips='#6a2c8c', frown=0.5, quizzical=0.5, gaze=(0.2, -0.1), **ELF_WOMAN),
        topped(long_hair, (tiara, JADE, 7)),
        kitted('#3c2470', (long_staff, JADE, SILVERBARK), 1.9, mantle='#1c1440'),
        1,
        0.88,
        3,
        turn=8,
    ),
)

for name, spirit in SPIRITS.items():
    sprite(f'spire/guards/{name}_portrait', PORTRAIT.but(size=(288, 288)), args=(spirit,))(sitting)
    sprite(f'spire/guards/{name}_body', HALF_FIGURE.but(size=(448, 512), samples=20), args=(spirit, True))(sitting)
