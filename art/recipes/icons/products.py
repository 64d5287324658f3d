"""What workshops and manufactories make, and what waits in the inventory."""
from .catalogue import *

CRUST = Paint('#d98c3a', rough=0.55, mottle=0.1, tint=0.05, glow=0.04)


def tankard():
    with standing(0, 16):
        barrel(0, 0, 0, 0.55, 1.1, OAK, SILVER)
        stroke([(0.45, 0.88), (0.88, 0.85), (0.9, 0.35), (0.45, 0.24)], 0.09, BARK)
        for x, y in around(0.32, 7) + [(0, 0)]:
            ball(x, y, 1.26 - math.hypot(x, y) * 0.4, 0.22, IVORY)
        ball(-0.22, 0.46, 0.94, 0.11, IVORY, 1.8)


def keg():
    with standing():
        barrel(0, 0, 0, 0.55, 1.3, OAK)


def beverages():
    fitted(keg, -0.35, 0.15, 1.8, -0.6)
    fitted(tankard, 0.45, -0.35, 1.25, 0.5)


def loaf(length=1.7):
    with place(scale=(length, 1, 0.9)):
        ball(0, 0, 0, 0.5, CRUST)
    for x in (-0.24, 0, 0.24):
        depth = math.sqrt(0.25 - x * x) - 0.035
        tube(
            [
                (
                    x * length + a * 0.1,
                    depth * math.cos(0.5 + a * 0.6),
                    0.9 * depth * math.sin(0.5 + a * 0.6),
                    0.075 - 0.06 * abs(a),
                )
                for a in (-1, 0, 1)
            ],
            PAPER,
        )


def bread():
    fitted((loaf, 2.8), 0.1, 0.3, 1.9, -0.5, -42)
    fitted((loaf, 1.15), -0.5, -0.35, 1.05, 0.1)
    fitted(loaf, 0.35, -0.5, 1.3, 0.6, -8)


def toolbox():
    for model, x, lean in ((saw, -0.45, -20), (pickaxe, 0.05, 2), (hammer, 0.5, 24)):
        fitted(model, x, 0.35, 1.3, 0, lean)
    with place(z=-0.85), standing(16, 16):
        box(-0.95, -0.4, 0, 1.9, 0.8, 0.7, BLUE.but(grain='wood'), 0.04)
        for x in (-0.98, 0.8):
            box(x, -0.43, -0.02, 0.18, 0.86, 0.75, GOLD, 0.03)
        box(-0.16, 0.4, 0.32, 0.32, 0.06, 0.3, GOLD, 0.04)


def fruit(paint, stalk=EMERALD):
    for x, y in around(0.12, 7):
        ball(x, y, 0, 0.34, paint, 1.05)
    tube([(0, 0, 0.25, 0.06), (0.06, 0, 0.52, 0.04)], stalk)


def basket():
    fitted((loaf, 2.6), -0.4, 0.3, 1.1, -0.1, 55)
    for x, y, z, paint in (
        (0.45, 0, 0.1, AMBER),
        (0, 0.1, 0.12, EMERALD),
        (-0.42, 0.35, -0.08, RUBY),
        (0.08, 0.45, -0.12, GOLD),
        (0.5, 0.35, -0.12, RUBY),
    ):
        with place(x, y, z, scale=0.62):
            fruit(paint, BARK)
    with place(z=-0.85), standing(0, 16):
        for row in range(6):
            r = 0.62 + 0.05 * row
            tube(
                [
                    (x * (r + 0.035 * (-1) ** (i + row)), y * (r + 0.035 * (-1) ** (i + row)), row * 0.125)
                    for i, (x, y) in enumerate(around(1, 21, sweep=359.9))
                ],
                OAK,
                radius=0.08,
                steps=3,
            )
        stroke([(x, 0.6 + z * 1.35) for x, z in around(0.88, 9, -90, 180)], 0.065, OAK, -0.2)


def cheese():
    with standing(0, 25):
        plate([(0, 0)] + around(0.8, 20, 55, 300), 0, 0.5, enamel('#ffd050'), 0.06)


def flour():
    sack(0, 0, 0, 0.6, CREAM.but('#ead6a8'))


def winter_stores():
    fitted(keg, 0.42, 0.3, 1.5, -0.8)
    fitted(flour, -0.48, 0.1, 1.45, -0.3)
    fitted((fruit, AMBER), -0.35, -0.55, 0.85, 0.6)
    fitted(cheese, 0.48, -0.58, 0.95, 0.6)


def open_crate():
    with standing(20, 14):
        for i in range(3):
            box(-0.85, -0.55, i * 0.27, 1.7, 1.1, 0.25, OAK.but('#eab468'), 0.03)
        for x in (-0.88, 0.7):
            box(x, 0.4, -0.02, 0.18, 0.19, 0.85, OAK, 0.03)
        box(0.7, -0.58, -0.02, 0.18, 0.19, 0.85, OAK, 0.03)


def crate_of(good):
    fitted(good, -0.4, 0.2, 1.1, 0.25)
    fitted(good, 0.38, 0.17, 1.1, 0.4)
    fitted(open_crate, 0, -0.5, 2, 0.35)


def cart():
    with standing(14, 10):
        for i in range(2):
            box(-0.9, -0.45, i * 0.24, 1.8, 0.9, 0.22, OAK, 0.03)
        tube([(-0.8, 0.4, 0.05), (-1.35, 0.4, 0.2)], BARK, radius=0.055)
        for x in (-0.5, 0.5):
            with facing(x, 0.54, -0.1):
                hoop(0.36, 0.06, TIMBER)
                ball(0, 0, 0, 0.1, GOLD)
                for a, b in around(0.34, 8):
                    tube([(0, 0, 0), (a, b, 0)], RED, radius=0.03)


def cartload(good):
    for x, z, y in ((0.18, 0.44, -0.1), (-0.25, 0.1, 0.35), (0.6, 0.08, 0.35)):
        fitted(good, x, z, 0.9, y)
    fitted(cart, 0, -0.48, 2.2, 0.4)


def ship():
    with place(scale=(2.3, 1, 1)), warped(lambda p: V((p.x, p.y, p.z + 0.22 * p.x**2))):
        for i in range(4):
            lathe(0, 0, i * 0.13, [(0.27 + 0.05 * i, 0), (0.34 + 0.05 * i, 0.13)], RED if i == 3 else OAK, 32, 0.01)
    for i, x in enumerate((-0.85, -0.42, 0, 0.42, 0.85)):
        ball(x, 0.25, 0, 0.25, WATER, 0.55)
    haft(0.3, 2.05, 0.04)
    for i in range(5):
        sheet(
            lambda u, v: (
                ((i + u) / 5 - 0.5) * (1.45 - 0.3 * v) + 0.12 * math.sin(v * 3),
                0.05 + 0.12 * math.sin(v * 3),
                0.85 + v,
            ),
            SAPPHIRE if i % 2 else IVORY,
            2,
            8,
        )
    slab([(0, 2.08), (0.45, 2), (0, 1.9)], 0.03, RUBY)


def shipment(good):
    ship()
    for x, z, y in ((-0.5, 0.82, 0.2), (0.5, 0.82, 0.2), (0, 0.8, 0.4)):
        fitted(good, x, z, 0.72, y)


WORKSHOP = beverages, (crossed, shovel, hammer), bread, toolbox, basket, winter_stores
icons(
    'products',
    'ui/production/ui_illustration_goods_',
    {
        'money': coins,
        **{f'supplies_{i}': model for i, model in enumerate(WORKSHOP)},
        **{
            f'{name}_{i}': (load, good)
            for name, good in GOODS.items()
            for i, load in enumerate((build, crate_of, cartload, shipment))
        },
    },
    LARGE,
)


DEEP = {SAPPHIRE: '#27509c', EMERALD: '#2f7a48', RUBY: '#8f1d3b', AMETHYST: '#5a2c98', JADE: '#127068'}


def charm(model, paint=SAPPHIRE):
    upon((rimmed, around(1, 8, 22.5), paint.but(DEEP[paint], glow=0)), model, 1.4)


def tent():
    seams = [-1, -0.62, -0.26, 0.26, 0.62, 1]
    for i, (left, right) in enumerate(zip(seams, seams[1:])):
        slab([(0, 1), (right, -0.8), (left, -0.8)], 0.2, (RUBY, IVORY, TIMBER.but('#4a2a17'))[min(i, 4 - i)], 0.02, y=-0.1 * (i == 2))
    stroke([(-1, -0.82), (-0.26, -0.82)], 0.08, GOLD, 0.1, 1)
    stroke([(0.26, -0.82), (1, -0.82)], 0.08, GOLD, 0.1, 1)
    ball(0, 0.1, 1, 0.17, GOLD)


def target():
    for i, paint in enumerate((OAK, IVORY, RUBY, IVORY, RUBY)):
        slab(around(1 - 0.2 * i, 32), 0.12, paint, 0.02, y=0.06 * i)


def magic(*look):
    fitted((leaning, (staff, *look)), size=2.1)
    for x, z, r in ((-0.5, 0.5, 0.46), (0.55, -0.5, 0.36), (-0.02, 0.92, 0.22)):
        sparkle(x, z, r, 0.1, PALE_GOLD.but(glow=0.6))


INSTANTS = {
    'tr_amt': (charm, hourglass),
    'rf_spl': (charm, supplies, EMERALD),
    'rf_cn': (charm, coins, RUBY),
    'exp_map': (charm, (badged, plot, (plus, GOLD), 0.85)),
    'kp_aw': (charm, knowledge, AMETHYST),
    'rs': (charm, rune, JADE),
    'rf_grr': (charm, swirl, JADE),
    'rev_sqd': (charm, heart, EMERALD),
    'videoads': (charm, (badged, heart, (upon, disc, play), 1.1), AMETHYST),
    **{
        f'unit_{kind}{camp}': (badged, (charm, model, paint), emblem, 0.96) if emblem else (charm, model, paint)
        for camp, paint, emblem in (('', RUBY, None), ('_mercenarycamp', EMERALD, tent), ('_traininggrounds', AMETHYST, target))
        for kind, model in dict(
            lm=(leaning, sword), lr=(leaning, drawn_bow, -40), ma=magic, hm=helmet, hr=(crossed, spear, spear)
        ).items()
    },
}
icons('instants', 'ui/icons/ui_icon_res_ins_', INSTANTS)
icons(
    'items',
    'ui/items/ui_icon_instantitem_',
    {f'{name}_humans' if name.count('_') == 1 and name.startswith('unit') else name: model for name, model in INSTANTS.items()},
    LARGE,
)
icons(
    'elves',
    'ui/items/ui_icon_instantitem_unit_',
    {
        f'{kind}_elves': (charm, model, JADE)
        for kind, model in dict(
            lm=(leaning, (sword, JADE)),
            lr=(leaning, drawn_bow, -40),
            ma=(magic, AMETHYST, SILVERBARK),
            hm=(helmet, JADE),
            hr=(crossed, spear, spear),
        ).items()
    },
    LARGE,
)
icons(
    'rewards',
    'ui/rewards/ui_reward_',
    {
        'clustersize': (boosted, helmet),
        'map_expansion': (badged, plot, plus, 0.85),
        'scout': (badged, chart, spyglass, 1.3),
        'tournament': goblet,
    },
    LARGE,
)
icons(
    'kits',
    'ui/kits/',
    {
        'tome_trade': (book, RUBY.but('#96283a'), scales),
        'tome_wisdom': (book, AMETHYST.but('#54389a'), sun),
        'tome_beauty': (book, EMERALD.but('#2f7a4c'), (heart, ROSE)),
    },
    LARGE,
)
