"""Who queues for the spring play: townsfolk who came as animals."""
from .players import *
from .standing import *

QUEUE = PORTRAIT.but(size=(150, 250), view=(-3.15, -6.9, 3.15, 3.6), samples=24)


def hooded(fur, lining, wild=None):
    """A costume's hood; wild(clay) roughens it before it is dyed."""

    def opening(x, y, z):
        return np.minimum((1 - np.hypot(x / 0.82, (z + 0.12) / 0.93)) * 0.9, y + 0.2)

    clay = Clay((-2.2, -2.2, -2), (2.2, 2, 2.2), 0.034).lump((0, -0.08, 0.1), (1.2, 1.2, 1.24))
    clay.lump((0, -0.1, -1.2), (1.05, 0.95, 0.4), 0.3)
    if wild:
        wild(clay)
    clay.layer(0, opening).fire(fur)
    clay.layer(0.04, lambda x, y, z: np.maximum(abs(opening(x, y, z) + 0.03) - 0.06, -0.05 - y)).fire(lining)


def buttons(up=58, apart=20):
    """The eyes of the animal, above those of its wearer."""
    for s in SIDES:
        ball(*on_skull(s * apart, up, 0, 0.27)[:3], 0.1, INK)


def long_ears(fur, lining, droop=0):
    """droop: how far the left one has fallen."""
    for s, fallen in ((1, 0), (-1, droop)):
        tip = (s * (0.75 + 0.9 * fallen), 0.05 + 0.4 * fallen, 2.75 - 1.3 * fallen)
        middle = (s * 0.62, 0, 1.95 - 0.1 * fallen)
        ear = Clay((-2.3, -0.9, 0.8), (2.3, 1.4, 3.3), 0.034).roll([(s * 0.42, -0.05, 1.1, 0.2), (*middle, 0.29), (*tip, 0.12)], 0.05)
        ear.fire(fur)
        inner = [(s * 0.46, 0.13, 1.25, 0.1), (middle[0], 0.19, middle[2], 0.15), (tip[0] * 0.97, tip[1] + 0.08, tip[2] - 0.12, 0.06)]
        Clay((-2.3, -0.9, 0.8), (2.3, 1.4, 3.3), 0.034).roll(inner, 0.05).fire(lining)


def hare(fur, lining='#f0a0b8', droop=0):
    hooded(fur, '#fbeee0')
    long_ears(fur, lining, droop)


def lamb(wool='#fff6e6', face='#5a4640'):
    def curly(clay):
        for e in range(-30, 90, 20):
            for a in range(0, 360, round(21 / max(math.cos(math.radians(e)), 0.3))):
                if e > 58 or math.cos(math.radians(a)) < 0.35:
                    clay.lump(on_skull(a, e, 0, 0.22)[:3], 0.27, 0.04)

    hooded(wool, face, curly)
    for s in SIDES:
        ear = Clay((-2.2, -0.6, -0.4), (2.2, 0.8, 1.4), 0.034)
        ear.roll([(s * 1.1, 0.15, 0.75, 0.14), (s * 1.55, 0.2, 0.55, 0.2), (s * 1.8, 0.22, 0.3, 0.08)], 0.05).fire(face)


def chick(down='#ffd23e'):
    hooded(down, '#fff0b0')
    buttons(62, 22)
    beak = Clay((-0.8, 0.2, 0.6), (0.8, 2, 1.8), 0.026)
    beak.roll([(-0.22, 0.86, 1.06, 0.13), (0, 1.28, 1.0, 0.05), (0.22, 0.86, 1.06, 0.13)], 0.12).fire('#f58a22')
    tuft = Clay((-1, -1, 0.9), (1, 0.8, 2.3), 0.03)
    for x in (-0.35, 0, 0.3):
        tuft.roll([(x * 0.4, -0.1, 1.25, 0.13), (x * 0.8, -0.12, 1.65, 0.11), (x * 1.5 + 0.12, -0.05, 1.95, 0.02)], 0.03)
    tuft.fire(down)


def hedgehog(back='#8a5a3a', snout='#f0c898'):
    def spiny(clay):
        for e in range(-22, 90, 16):
            for a in range(0, 360, round(19 / max(math.cos(math.radians(e)), 0.3))):
                if e > 70 or math.cos(math.radians(a)) < 0.45:
                    clay.roll([on_skull(a, e, 0.17, 0.1), on_skull(a, min(e + 10, 90), 0.015, 0.72)], 0.03)

    hooded(back, snout, spiny)
    with place(0, 0.98, 0.98, tip=-18):
        ball(0, 0, 0, 0.26, felt(snout), 0.8)
        ball(0, 0.26, 0.05, 0.13, INK)
    buttons(66, 26)


def fox(fur='#e0702c'):
    hooded(fur, '#fff3e2')
    buttons(60, 24)
    for s in SIDES:
        ear = Clay((-1.9, -0.7, 0.6), (1.9, 0.8, 2.4), 0.03)
        ear.roll([(s * 0.62, -0.05, 0.95, 0.34), (s * 0.95, -0.05, 1.95, 0.05)], 0.05).fire(fur)
        ear = Clay((-1.9, -0.7, 0.6), (1.9, 0.8, 2.4), 0.03)
        ear.roll([(s * 0.66, 0.22, 1.1, 0.17), (s * 0.92, 0.06, 1.78, 0.03)], 0.05).fire('#fff3e2')
    ball(*on_skull(0, 44, 0, 0.3)[:3], 0.13, INK)


def forelock(clay):
    """What hair a hood leaves free."""
    for a in range(-40, 41, 16):
        clay.roll([on_skull(a * 0.4 - 8, 48, 0.07), on_skull(a * 0.9, 37, 0.09, 0.02), on_skull(a * 1.25 + 6, 21 - abs(a) * 0.1, 0.02, 0.02)], 0.02)
    return clay


def festive(tunic, trim, right='hip', left='hip'):
    def dress(body):
        body.wear(tunic)
        body.collar(trim)
        body.belt()
        body.arm(1, right, tunic, trim)
        body.arm(-1, left, tunic, trim)

    return dress


def masked(costume, whiskers=None):
    def crown(face, bare):
        dye(forelock(Clay((-1.2, 0, 0), (1.2, 1.3, 1.2), 0.024)), face)
        if whiskers:
            beard(bare, face, whiskers)
            moustache(face, 1.1)
        build(costume)

    return crown


CHILD, BIG = dict(shoulders=0.84, girth=0.9), (1.2, 1.12, 1.18)
GIRL = {**WOMAN, 'eyes': 1.12, 'laugh': 0.7}
GUESTS = (
    (Person(Face('#f3bd92', '#c8752e', '#4a86c0', laugh=1, freckles=True, gaze=(0.5, 0.2)), masked(chick),
            festive('#3f9a6a', '#ffd23e', 'wave'), tilt=-6, turn=-30, head=BIG, **CHILD), False),
    (Person(Face('#f6c8a4', '#8a4a22', '#5a8a3c', lips='#d06a68', gaze=(0.3, 0), **GIRL), masked((hare, '#b07a4c')),
            festive('#3a72c8', '#fff3d6', 'hip', 'wave'), tilt=5, turn=-16, head=BIG, **CHILD), True),
    (Person(Face('#8a5636', '#241a1a', '#4a2c18', laugh=0.6, smile=1, gaze=(0.6, 0.1)), masked(lamb),
            festive('#e8a030', '#fff3d6'), tilt=-3, turn=-40, head=BIG, **CHILD), False),
    (Person(Face('#eeb088', '#6a4630', '#6a4a1e', jaw=1.1, cheeks=1.3, nose=1.5, smile=0.9, brows=1.4, gaze=(0.4, 0)), masked(hedgehog, 0.25),
            festive('#8a3c34', '#e8c890'), 1.12, 1.32, 4, turn=-34, head=(1.12, 1.05, 1.02)), False),
    (Person(Face('#a86c48', '#241a1a', '#5a3418', lips='#b04a48', gaze=(0.2, 0.3), **GIRL), masked((hare, '#f4ece2', '#f0a0b8', 1)),
            festive('#e0608c', '#fff3d6', 'wave'), tilt=-7, turn=-12, head=BIG, **CHILD), True),
    (Person(Face('#f0c09a', '#d8a848', '#3f8ac0', quizzical=0.8, smile=1, gaze=(0.7, 0)), masked(fox),
            festive('#2f8f88', '#fff3e2', 'hip', 'wave'), tilt=3, turn=-42, head=BIG, **CHILD), False),
    (Person(Face('#f4cda6', '#e0b050', '#1a9a84', elf=True, lips='#d06070', gaze=(0.4, 0.2), **GIRL), masked((lamb, '#fbe8d8', '#b07a5a')),
            festive('#8a5ac0', '#f4dce8'), tilt=6, turn=-26, head=BIG, **CHILD), True),
    (Person(Face('#d99a6a', '#33241f', '#4a6a2c', jaw=1.08, nose=1.3, laugh=0.7, brows=1.3, gaze=(0.5, 0.2)), masked((hare, '#8a7a6c', '#e0a898', 0.6), 0.1),
            festive('#c8502c', '#f2d890', 'wave'), 1.08, 1.05, -5, turn=-24, head=(1.06, 1, 1.04)), False),
    (Person(Face('#f6cda8', '#a8502a', '#48883c', lips='#d0605c', freckles=True, gaze=(0.5, 0), **GIRL), masked((chick, '#ffe06a')),
            festive('#f0f0e0', '#f58a22', 'hip', 'wave'), tilt=-4, turn=-36, head=BIG, **CHILD), True),
    (Person(Face('#c98a5c', '#33211c', '#6a4a1e', laugh=1, smile=1, gaze=(0.3, 0.3)), masked((hedgehog, '#5a4640', '#e0b48a')),
            festive('#4a68b8', '#e8c890'), tilt=7, turn=-14, head=BIG, **CHILD), False),
)


def waiting(person, is_gowned):
    back_light()
    standing(person, is_gowned, -34, 0.72)


for i, guest in enumerate(GUESTS):
    sprite(f'events/theater_easter/guest_{i}', QUEUE, args=guest, finish=grounded, sheet='guests', quality=88)(waiting)
