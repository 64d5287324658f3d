"""The five merchants who can be hired: at their stall with their best piece, and on the road with all the rest."""
from dataclasses import replace
from functools import partial

from ..icons.goods import bag, gems, ingots, magic_dust, marble, planks, scrolls, silk
from ..icons.products import basket, cheese, keg
from .troops import *


def clad(garment, coat, belt, charm, body):
    """charm: what hangs from the stick of somebody on the road."""
    body.wear(garment)
    coat(body)
    body.belt(belt)
    if charm:
        body.strap('#7b4423')
        body.arm(-1, 'grip', garment, GOLDEN, (walking_stick, charm), 1.5)
        body.arm(1, 'hip', garment, GOLDEN)
    else:
        body.arm(-1, 'hip', garment, GOLDEN)
        body.arm(1, 'offer', garment, GOLDEN)


def on_palm(model, size, shoulders):
    """Lays it on the right hand of a figure that offers something."""
    before = {key: len(part[0]) for key, part in heap.items()}
    fitted(model, 2.2 + shoulders - 1, 0, size, 0.9)
    fresh = [(part[0], before.get(key, 0)) for key, part in heap.items() if len(part[0]) > before.get(key, 0)]
    drop = min(vertex[2] for vertices, start in fresh for vertex in vertices[start:]) + 2.98
    for vertices, start in fresh:
        vertices[start:] = [(x, y, z - drop) for x, y, z in vertices[start:]]


def walking_stick(charm):
    haft(-1.9, 1.75, 0.075, BARK)
    tube([(0, 0, 1.7, 0.07), (0.12, 0, 2.0, 0.06), (0.42, 0, 2.02, 0.05), (0.5, 0, 1.8, 0.045)], BARK)
    ball(0.5, 0, 1.66, 0.13, charm)


def pack(cloth, blanket):
    """A rucksack that is taller than its owner, behind him."""
    sack = Clay((-2.4, -3.2, -4.6), (2.4, -0.2, 1.6), 0.05)
    sack.lump((0, -1.7, -2.6), (1.95, 1.0, 1.9), 0.2).lump((0, -1.7, -0.4), (1.6, 0.95, 1.25), 0.4)
    sack.crease(lambda x, y, z: 0.03 * np.sin(x * 6 + z * 2) * np.clip(-z, 0, 1))
    sack.fire(cloth)
    for z, colour in ((0.75, blanket), (1.3, '#f3e4c0')):
        roll = Clay((-2.3, -2.6, z - 0.6), (2.3, -0.6, z + 0.6), 0.04).roll([(-1.7, -1.6, z, 0.34), (1.7, -1.6, z, 0.34)], 0.05)
        roll.fire(colour)
        for s in SIDES:
            with place(s * 1.0, -1.6, z, lean=90):
                hoop(0.36, 0.06, LEATHER)
            with place(s * 1.7, -1.6, z, lean=90):
                hoop(0.22, 0.05, felt('#fff3d6'))


MERCHANTS = dict(
    spices=(
        Person(
            Face('#a4683f', '#241a1a', '#5a3418', lips='#b04438', laugh=0.9, gaze=(0.5, 0.1), **WOMAN),
            topped(side_locks, (hood, '#d8562c', '#f2b840')),
            None,
            0.9,
            0.95,
            -4,
            turn=-20,
        ),
        ('#f2b840', lambda body: body.coat('#b8324a', gap=0.45), '#127a70'),
        magic_dust,
        RUBY,
        ('#b8324a', '#f2a030'),
        ((bag, 1.3, 1.35, 1.95), (basket, 1.3, -1.5, 1.95)),
    ),
    silk=(
        Person(
            Face('#f2c8a4', '#6a58a8', '#3a8ad0', smile=0.9, quizzical=0.8, gaze=(-0.4, 0), **ELF),
            topped(lambda clay: mane(parted(clay, -20), 1.9), (beret, '#e0709a', '#f2b840', IVORY)),
            None,
            0.95,
            0.86,
            5,
            turn=6,
            head=(0.95, 1, 1.05),
        ),
        ('#f4efe0', lambda body: body.mantle('#4a7ac8', stone=ROSE), '#7a4a78'),
        silk,
        ROSE,
        ('#5a8ad0', '#e0709a'),
        ((silk, 1.3, 1.2, 1.95), (silk, 1.3, -1.4, 1.95)),
    ),
    steel=(
        Person(
            Face('#eab088', '#c8601e', '#3f73b0', jaw=1.15, cheeks=1.15, nose=1.6, eyes=0.85, brows=1.7, laugh=0.7, gaze=(0.3, 0.2)),
            topped(sideburns, (headband, GOLD, SAPPHIRE, 0.62, 0.09), 1.1),
            None,
            1.2,
            1.4,
            -3,
            turn=-14,
            head=(1.08, 1, 0.95),
        ),
        ('#5a7a9c', lambda body: body.apron('#7b4423'), '#3a2418'),
        ingots,
        SAPPHIRE,
        ('#7b5a3a', '#5a7a9c'),
        ((ingots, 1.3, 1.3, 1.95), (keg, 1.3, -1.35, 1.95)),
    ),
    scrolls=(
        Person(
            Face('#f0bc98', '#d8d2ca', '#4a8a58', lips='#c86060', old=True, smile=1, gaze=(0.4, 0), **{**WOMAN, 'cheeks': 1.15, 'nose': 1.2, 'jaw': 1}),
            lambda face, bare: (dye(bun(parted(scalp())), face), spectacles(), pointed_hat('#2f7a5a', '#f2b840', 1.45, 1.2)),
            None,
            0.94,
            1.15,
            4,
            turn=-4,
            head=(1.05, 1, 0.96),
        ),
        ('#7a4a78', lambda body: body.coat('#2f7a5a', gap=0.4), '#c8562a'),
        scrolls,
        JADE,
        ('#2f7a5a', '#c8562a'),
        ((scrolls, 1.3, 1.25, 1.95), (cheese, 1.1, -1.5, 1.95)),
    ),
    gems=(
        Person(
            Face('#c8906a', '#f0d890', '#18a394', lips='#b85058', smile=0.9, gaze=(-0.5, 0.2), **ELF_WOMAN),
            lambda face, bare: (dye(braid(mane(parted(scalp(), -18, 4), 1.4), 1), face), tiara(AMETHYST, 3), earrings()),
            None,
            0.88,
            0.84,
            -5,
            turn=10,
        ),
        ('#18948a', lambda body: (body.neckline(), body.coat('#5a3a98', gap=0.5, hem=-4.4)), '#e8b040'),
        gems,
        AMETHYST,
        ('#5a3a98', '#18a394'),
        ((gems, 1.3, 1.25, 1.95), (planks, 1.3, -1.3, 1.95)),
    ),
)


WHOLESALER = Person(
    Face('#d99a6a', '#8a8088', '#5a3418', jaw=1.12, cheeks=1.25, nose=1.5, eyes=0.9, brows=1.6, laugh=1, gaze=(0.5, 0.1)),
    topped(lambda clay: curls(sideburns(clay)), (cap, '#2f62b5'), 0.2),
    None,
    1.15,
    1.5,
    -4,
    turn=-24,
    head=(1.08, 1, 0.96),
)


def merchant(person, clothes, ware, charm, bundle, load, road):
    if road:
        for model, size, x, z in load:
            fitted(model, x, z, size, -1.6)
        with place(lean=4):
            pack(*bundle)
    else:
        on_palm(ware, 1.75, person.shoulders)
    dress = partial(clad, *clothes, charm if road else None)
    sitting(replace(person, dress=dress, turn=-person.turn - 10 if road else person.turn), True)


def wholesaler():
    merchant(WHOLESALER, ('#f3e4c0', lambda body: body.apron('#2f62b5'), '#7b4423'), keg, None, None, None, False)


for name, (person, *rest) in MERCHANTS.items():
    for picture, road in (('idle', False), ('away', True)):
        sprite(f'ui/merchants/{name}_{picture}', HALF_FIGURE, args=(person, *rest, road), quality=84)(merchant)
sprite('ui/merchants/wholesaler', HALF_FIGURE, quality=84)(wholesaler)
