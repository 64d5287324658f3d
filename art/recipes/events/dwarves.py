"""Those who trade at the dwarves' board: broad heads, big noses and beards of every cut."""
from dataclasses import replace

from recipes.icons.arms import pickaxe
from recipes.people.sittings import *

DWARF = PORTRAIT.but(size=(224, 224), samples=20)


def dwarf(hat, length, whiskers=1.2, locks=curls):
    def crown(face, bare):
        dye(locks(sideburns(scalp())), face)
        beard(bare, face, length)
        moustache(face, whiskers, 0.6)
        hat()

    return crown


def clad(coat, trim):
    def dress(body):
        body.wear(coat)
        body.collar(trim, fur=True)
        body.belt()

    return dress


def miner():
    helm(metal=STEELY)


BROAD = dict(jaw=1.2, cheeks=1.25, nose=1.75, eyes=0.88, brows=1.9)
TRADERS = [
    Person(face, crown, dress, 1.3, 1.5, tilt, turn, (1.12, 1, 0.9))
    for face, crown, dress, tilt, turn in (
        (Face('#eeb088', '#c8501e', '#3f8a48', laugh=0.9, gaze=(0.3, 0.1), **BROAD), dwarf(miner, 0.7), clad('#2f62b5', '#d8c4a0'), -4, -16),
        (Face('#d89a70', '#3a2620', '#6a3a18', frown=0.5, gaze=(-0.3, 0), **BROAD), dwarf(lambda: helm('#d0303a'), 1), clad('#8f1d2b', '#5a4030'), 3, 8),
        (Face('#f3c4a0', '#e8e0d4', '#4a86c0', old=True, frown=-0.5, gaze=(0, -0.3), **BROAD), dwarf(spectacles, 1.35), clad('#5a3a80', '#f0e0c0'), 5, -8),
        (Face('#f0b48c', '#e8a838', '#3f73b0', laugh=0.6, quizzical=1, **BROAD), dwarf(lambda: cap('#2f8050'), 0.5, 1.5), clad('#2f8050', '#e8b040'), -6, -22),
        (Face('#c08058', '#7a3a1e', '#d89a20', smile=0.8, gaze=(0.5, 0.2), **BROAD), dwarf(lambda: tiara(RUBY, 7), 0.9, 1.3, mane), clad('#c89030', '#fbf0d2'), 2, 4),
    )
]
for number, person in enumerate(TRADERS):
    sprite(f'events/dwarvengame/trader_{number}', DWARF, args=(person,), sheet='traders', quality=84)(sitting)


def inviting(body):
    TRADERS[0].dress(body)
    body.arm(-1, 'wave', '#2f62b5', '#d8c4a0')
    body.arm(1, 'grip', '#2f62b5', '#d8c4a0', pickaxe, 1.1)


sprite('questgivers/dwarves_trader_body', HALF_FIGURE, args=(replace(TRADERS[0], dress=inviting), True))(sitting)
