"""The people who speak to the player."""
from typing import Callable

from .outfits import *


@dataclass(frozen=True)
class Person:
    face: Face
    crown: Callable  # (face, bare head)
    dress: Callable  # (body)
    shoulders: float = 1
    girth: float = 1
    tilt: float = 4
    turn: float = -13
    head: tuple = (1, 1, 1)  # how broad, deep and long


WOMAN = dict(jaw=0.92, cheeks=0.92, nose=0.72, lashes=True, brows=0.65, eyes=1.08)
ELF = dict(elf=True, jaw=0.93, cheeks=0.85, nose=0.8, brows=0.8)
ELF_WOMAN = {**WOMAN, 'elf': True, 'jaw': 0.89, 'cheeks': 0.85, 'nose': 0.65}

CAST = dict(
    humans_general=Person(
        Face('#eab088', '#8a4a22', '#3f73b0', jaw=1.14, nose=1.45, eyes=0.8, brows=1.7, frown=0.7, smile=0.6, gaze=(0.5, 0.1)),
        human_general_head,
        human_general,
        1.2,
        1.12,
        -2,
        turn=-24,
        head=(1.05, 1, 1),
    ),
    humans_mentor=Person(
        Face('#f3bd98', '#d8d2ca', '#4a86c0', nose=1.5, cheeks=1.1, eyes=0.85, brows=1.9, frown=-0.5, old=True, gaze=(0, -0.35)),
        human_mentor_head,
        human_mentor,
        1,
        1.1,
        turn=-8,
        head=(0.96, 1, 1.06),
    ),
    humans_trader=Person(
        Face(
            '#c98a5c',
            '#33211c',
            '#5a3418',
            jaw=1.12,
            cheeks=1.22,
            nose=1.35,
            eyes=0.88,
            brows=1.3,
            quizzical=1,
            laugh=0.8,
            gaze=(0.6, 0),
        ),
        human_trader_head,
        human_trader,
        1.1,
        1.38,
        -5,
        turn=-26,
        head=(1.07, 1, 0.97),
    ),
    humans_worker=Person(
        Face(
            '#f3b98c',
            '#c8601e',
            '#3f8a48',
            jaw=1.05,
            cheeks=1.08,
            nose=1.15,
            laugh=1,
            freckles=True,
            frown=-0.2,
            gaze=(-0.2, 0.3),
        ),
        human_worker_head,
        human_worker,
        1.1,
        1.05,
        turn=-4,
        head=(1.05, 1, 0.96),
    ),
    humans_witch=Person(
        Face('#f6c8a4', '#b8381e', '#48a040', lips='#b83048', quizzical=1, gaze=(-0.65, 0), **{**WOMAN, 'eyes': 0.95}),
        human_witch_head,
        human_witch,
        0.86,
        0.82,
        5,
        turn=12,
        head=(0.95, 1, 1.04),
    ),
    elves_general=Person(
        Face(
            '#c8906a', '#c8c4d8', '#d89a20', lips='#a04840', frown=0.6, smile=0.5, gaze=(0.4, 0.2), **{**ELF_WOMAN, 'eyes': 0.9}
        ),
        elf_general_head,
        elf_general,
        0.95,
        0.86,
        -3,
        turn=-30,
        head=(0.97, 1, 1.04),
    ),
    elves_mentor=Person(
        Face('#f2c8a4', '#c4ccdc', '#3a8ad0', eyes=0.8, frown=-0.3, smile=0.8, old=True, gaze=(0.1, -0.3), **ELF),
        elf_mentor_head,
        elf_mentor,
        0.95,
        0.9,
        turn=-10,
        head=(0.93, 1, 1.09),
    ),
    elves_trader=Person(
        Face('#f6c59c', '#e09a30', '#149080', lips='#d85858', laugh=0.6, quizzical=0.5, gaze=(-0.5, 0.1), **ELF_WOMAN),
        elf_trader_head,
        elf_trader,
        0.86,
        0.82,
        -6,
        turn=8,
    ),
    elves_worker=Person(
        Face('#eeb888', '#8a4a22', '#58a030', eyes=1.08, laugh=0.9, freckles=True, gaze=(0.5, 0.4), **ELF),
        elf_worker_head,
        elf_worker,
        0.94,
        0.9,
        -5,
        turn=-20,
        head=(1.02, 1, 0.97),
    ),
    elves_witch=Person(
        Face(
            '#ecc4b0',
            '#7048b0',
            '#18a8a0',
            lips='#a83878',
            smile=0.8,
            quizzical=-0.6,
            gaze=(-0.3, 0.4),
            **{**ELF_WOMAN, 'eyes': 0.92}
        ),
        elf_witch_head,
        elf_witch,
        0.85,
        0.8,
        6,
        turn=6,
        head=(0.94, 1, 1.05),
    ),
    humans_bard_female=Person(
        Face('#a86a44', '#2c1c1a', '#6a3a18', lips='#a03838', laugh=0.8, gaze=(0.4, 0.35), **WOMAN),
        bard_head,
        bard,
        0.88,
        0.86,
        -6,
        turn=-22,
    ),
    humans_storyteller=Person(
        Face(
            '#f0bc98',
            '#b8b4b8',
            '#6a8a48',
            lips='#c86060',
            old=True,
            frown=-0.5,
            gaze=(0.3, -0.3),
            **{**WOMAN, 'cheeks': 1.15, 'nose': 1.05, 'eyes': 0.88, 'jaw': 1}
        ),
        storyteller_head,
        storyteller,
        0.92,
        1.15,
        turn=-16,
        head=(1.06, 1, 0.96),
    ),
    tournaments_herald=Person(
        Face('#f3bd92', '#e0a838', '#3f73b0', laugh=1, quizzical=0.6, gaze=(0, 0.45)),
        herald_head,
        herald,
        turn=-2,
        head=(0.97, 1, 1.03),
    ),
    wonkywalter=Person(
        Face('#f0b48c', '#d0702a', '#6a4ac0', nose=1.6, brows=1.5, eyes=1.05, quizzical=1, laugh=0.9, gaze=(-0.6, 0.4)),
        walter_head,
        walter,
        0.9,
        0.88,
        9,
        turn=4,
        head=(0.94, 1, 1.08),
    ),
)

KING = Person(
    Face('#eeb48a', '#6a3a1e', '#3f73b0', jaw=1.06, nose=1.3, eyes=0.84, brows=1.5, smile=0.9, quizzical=0.5, gaze=(0.5, 0.1)),
    king_head,
    lambda body: ruler(body, '#b02832', True),
    1.1,
    tilt=-4,
    turn=-24,
)
QUEEN = Person(
    Face('#f6cba8', '#2a3450', '#149080', lips='#c05058', smile=0.9, gaze=(-0.5, 0.15), **{**ELF_WOMAN, 'eyes': 0.92}),
    queen_head,
    lambda body: ruler(body, '#18948a', False),
    0.88,
    turn=6,
)
