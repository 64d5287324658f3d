"""What is shuffled: pots with secret buds in a garden, and parcels in a snowed-in post office."""
import numpy as np
from PIL import ImageChops

from ..icons.products import *
from .blossoms import blossom as flower

THINGS = FRONT.but(size=(176, 176), outline=2.5)
POT, PINK, LILAC = CLAY.but('#d9703c'), enamel('#f57fb0'), enamel('#a878e8')


def pot(paint, band):
    lathe(0, 0, -1, [(0.46, 0), (0.62, 0.62), (0.72, 0.62), (0.74, 0.86), (0.62, 0.86), (0.58, 0.74)], paint, 40, 0.02)
    hoop(0.56, 0.06, band, -0.66)
    lathe(0, 0, -0.3, [(0.58, 0), (0.5, 0.08), (0, 0.1)], EARTH, 24)


def foliage(count=4, reach=0.85, z=-0.2):
    for x, y in around(reach, count, 45):
        leaf([(0, 0, z), (x * 0.6, y * 0.6, z + 0.5), (x, y, z + 0.42)], 0.36, EMERALD, thick=0.05)


def bud(paint, band, petal):
    with standing(10, 12):
        pot(paint, band)
        foliage()
        tube([(0, 0, -0.25, 0.09), (0, 0, 0.25, 0.07)], EMERALD, 10)
        lathe(0, 0, 0.12, [(0.1, 0), (0.44, 0.3), (0.4, 0.62), (0.12, 0.98), (0, 1.06)], petal, 30, smooth=3)
        for x, y in around(0.34, 5):
            leaf([(x * 0.3, y * 0.3, 0.14), (x * 1.35, y * 1.35, 0.42), (x * 1.0, y * 1.0, 0.8)], 0.34, EMERALD.but('#6cc238'), thick=0.04)


def bloom():
    with standing(10, 12):
        pot(POT, GOLD)
        foliage()
        tube([(0, 0, -0.25, 0.09), (0, 0, 0.4, 0.07)], EMERALD, 10)
    with place(0, 0.5, 0.42, scale=0.62):
        blossom()


def blossom():
    flower(('#d8306c', '#f57fb0', '#ffdbe8'), 0.4)


def dew():
    upon((disc, enamel('#58c8f0'), GOLD), drop, 1.2)


def seeds():
    for x, z, lean in ((-0.42, -0.2, -24), (0.4, -0.28, 22), (0, 0.42, 0)):
        with place(x, 0.2 * (z > 0), z, lean=lean, scale=0.62):
            lathe(0, 0, -0.8, [(0.1, 0), (0.52, 0.5), (0.5, 1), (0.4, 1.1)], LEATHER.but('#c88a3c'), 24, smooth=3)
            lathe(0, 0, 0.2, [(0.62, 0), (0.5, 0.32), (0.1, 0.5), (0.08, 0.72)], BARK.but('#7a4a26'), 24, smooth=2)


def parcel(paper, ribbon, x=1, y=1, z=1):
    with place(scale=(x, y, z)):
        gift(paper, ribbon)


def tin():
    with standing(0, 18):
        lathe(0, 0, -0.9, [(0.82, 0), (0.82, 1.2)], JADE, 40, 0.04)
        lathe(0, 0, 0.3, [(0.9, 0), (0.9, 0.3)], IVORY, 40, 0.06)
        hoop(0.84, 0.08, GOLD, -0.7)
        for s in (-1, 1):
            tube([(0, 0, 0.6), (s * 0.3, 0, 1.0), (s * 0.6, 0, 0.88), (s * 0.4, 0, 0.64), (0, 0, 0.6)], RUBY, radius=0.09)


def opened():
    with standing(30, 26):
        box(-0.7, -0.7, -0.4, 1.4, 1.4, 0.9, LEATHER.but('#d3a063'), 0.04)
        box(-0.58, -0.58, 0.46, 1.16, 1.16, 0.06, DARKWOOD, 0)
        for i in range(7):
            ball(0.4 * math.cos(i * 2.4), 0.4 * math.sin(i * 2.4), 0.5, 0.2, IVORY, 0.7, 12)
        for s, swap in ((-1, 0), (1, 0), (-1, 1), (1, 1)):
            with place(swap=bool(swap)):
                slab([(-0.68, 0), (0.68, 0), (0.56, 0.5), (-0.56, 0.5)], 0.06, LEATHER.but('#bd8648'), 0.02, y=s * 0.72)


def letter():
    envelope()
    with place(0, 0.4, 0.16, scale=0.4):
        heart(RUBY)


def stamp():
    edge = [(x * 0.78, z * 0.95) for x, z in ((-1, -1), (1, -1), (1, 1), (-1, 1))]
    with place(lean=-8):
        slab(edge, 0.12, IVORY, 0.03)
        for s in (-1, 1):
            for i in range(7):
                ball(s * 0.78, 0.06, i * 0.3 - 0.9, 0.1, IVORY, 1, 10)
            for i in range(6):
                ball(i * 0.3 - 0.75, 0.06, s * 0.95, 0.1, IVORY, 1, 10)
        slab([(x * 0.78, z * 0.8) for x, z in edge], 0.05, RUBY, 0.02, y=0.1)
        with place(0, 0.2, 0, scale=0.46):
            crown()


def bow():
    for s in (-1, 1):
        tube([(0, 0, 0, 0.1), (s * 0.5, 0, 0.55, 0.22), (s * 0.95, 0, 0.3, 0.24), (s * 0.6, 0, -0.1, 0.2), (0, 0, 0, 0.1)], RUBY, 14, 6)
        slab([(s * 0.05, 0), (s * 0.35, -0.05), (s * 0.72, -0.95), (s * 0.5, -0.85), (s * 0.3, -1)], 0.1, RUBY.but('#b51f30'), 0.04)
    ball(0, 0.1, 0.02, 0.22, GOLD)


def mailcart():
    fitted(cart, 0, -0.2, 2)


def blossom_tree():
    with standing(45, 10):
        round_tree(0, 0, 0, 2.2)


icons(
    'things',
    'events/shuffle_garden/',
    dict(
        hidden_0=(bud, POT, GOLD, PINK), hidden_1=(bud, enamel('#4f8fd8'), IVORY, AMBER), hidden_2=(bud, IVORY, ROSE, LILAC),
        hidden_3=(bud, enamel('#3fae9c'), GOLD, enamel('#fff0a0')), opened=bloom, blossom=blossom, tokens=dew, seeds=seeds,
        banner=(badged, (bud, POT, GOLD, PINK), blossom, 0.9),
    ),
    THINGS,
)
icons(
    'things',
    'events/shuffle_postal/',
    dict(
        hidden_0=(parcel, RUBY, GOLD), hidden_1=(parcel, SAPPHIRE, IVORY, 0.85, 0.85, 1.25), hidden_2=tin,
        opened=opened, letter=letter, tokens=stamp, ribbons=bow,
        banner=(badged, (parcel, RUBY, GOLD), letter, 1.1),
    ),
    THINGS,
)


def lowered(picture):
    """What is flat stands as near to the lower edge as to the others, or it would hover over its board."""
    left, _, _, bottom = picture.getbbox()
    return ImageChops.offset(picture, 0, picture.height - bottom - left)


flat = parcel, LEATHER.but('#c99658'), RUBY, 1.2, 1.1, 0.8
sprite('events/shuffle_postal/hidden_3', THINGS, args=(flat,), sheet='things', quality=88, finish=lowered)(build)


# A shelf for nine packages, whose places are in client units / 100 from its middle.
SHELF = FRONT.but(elevation=10, size=(1148, 1019), view=(-4.25, -3.9, 4.25, 3.65), outline=4, samples=16, soft=1.3)
BOARDS = 1.37, -0.77, -2.91
CORNICE = 3.17  # the lower edge of the mail's


def shelf(wood, back, dressed, top=3.02, cornice=None):
    for i in range(14):
        box(-3.62 + i * 0.518, -0.62, -3.3, 0.508, 0.08, top + 3.28, back, 0.015)
    for s in (-1, 1):
        box(s * 3.62 - 0.13, -0.6, -3.62, 0.26, 1.06, top + 3.7, wood, 0.05)
    for z in BOARDS:
        box(-3.6, -0.58, z - 0.17, 7.2, 1.12, 0.17, wood, 0.04)
        for s in (-1, 1):
            slab([(s * 3.48, z - 0.17), (s * 3.48, z - 0.62), (s * 3.05, z - 0.17)], 0.12, wood, 0.02, y=0.3)
    box(-3.9, -0.66, top, 7.8, 1.2, 0.2, cornice or wood, 0.05)
    dressed()


def in_bloom():
    """Climbing plants at both sides, and a garland under the cornice."""
    for s in (-1, 1):
        line = [(s * (3.62 + 0.16 * math.sin(z * 2.1 + s)), 0.52, z) for z in np.linspace(-3.5, 3.1, 14)]
        tube(line, BARK, 7, 3, 0.035)
        for i, (x, y, z) in enumerate(line * 2):
            bush(x + random.uniform(-0.16, 0.16), y, z + random.uniform(-0.2, 0.2), random.uniform(0.13, 0.21), FOLIAGE.but(('#6fae4a', '#4f9648')[i % 2]))
            if i % 3 == 0:
                with place(x + random.uniform(-0.2, 0.2), y + 0.22, z, scale=0.13):
                    for a, b in around(0.7, 5):
                        ball(a, 0, b, 0.55, (PINK, IVORY, LILAC)[i % 9 // 3], 1, 12)
                    ball(0, 0.4, 0, 0.42, GOLD, 1, 12)
    for i in range(25):
        x = (i / 24 - 0.5) * 7.3
        bush(x, 0.5, 2.95 - 0.3 * abs(math.sin(i * math.pi / 8)), 0.15, FOLIAGE.but('#5fa048'))


def sorted_mail():
    """A rack with a compartment for each parcel, and a brass frame for its name. The parcels end below the cornice."""
    for x in (-1.15, 1.15):
        box(x - 0.06, -0.56, -3.1, 0.12, 0.94, CORNICE + 3.13, OAK, 0.03)
    for x in (-2.3, 2.3):
        box(x - 0.42, 0.5, CORNICE + 0.05, 0.84, 0.06, 0.12, GOLD, 0.02)
    fitted(letter, 0, CORNICE + 0.23, 0.58, 0.75)


sprite('events/shuffle_garden/stand', SHELF, args=(PLANK.but('#f0e2c4', tint=0.04), PLANK.but('#9dbb94', tint=0.08), in_bloom, 3.02, PLANK.but('#a8743c')), quality=84)(shelf)
sprite('events/shuffle_postal/stand', SHELF, args=(OAK.but('#b8743c'), PLANK.but('#6d4429', tint=0.08), sorted_mail, CORNICE), quality=84)(shelf)
for name, figure in dict(shuffle_garden=blossom_tree, shuffle_postal=mailcart).items():
    icons('figure', f'events/{name}/', dict(figure=figure), FRONT.but(size=(400, 400), outline=3))
