"""The five kinds of soldier that each people's barracks trains, and the icons that show people."""
from functools import partial

from PIL import Image, ImageDraw, ImageOps

from .sittings import *

CARD = PORTRAIT.but(size=(256, 256), view=(-3.5, -4.4, 3.6, 2.7))
BADGE = PORTRAIT.but(size=(128, 128), view=(-1.85, -1.9, 1.95, 1.9))


def kitted(tunic, weapon, size, armour=None, guard=None, mantle=None, other=('hip',)):
    """other: the pose of the left arm, and what it holds."""

    def dress(body):
        body.wear(tunic)
        if armour:
            body.cuirass(*armour)
        elif mantle:
            body.mantle(mantle)
        else:
            body.strap()
            body.collar('#7b4423')
        body.belt()
        body.arm(1, 'grip', tunic, GOLDEN, weapon, size, wide=bool(mantle))
        body.arm(-1, other[0], tunic, GOLDEN, *other[1:], wide=bool(mantle))
        if guard and body.with_arms:
            with place(-1.55, 1.3, -3.15, turn=14, scale=1.2):
                build(guard)
                with place(0, 0.06, 0, scale=0.5):
                    star()

    return dress


def topped(hair, hat=None, whiskers=None):
    def crown(face, bare):
        dye(hair(scalp()), face)
        if whiskers:
            beard(bare, face, whiskers)
            moustache(face)
        if hat:
            build(hat)

    return crown


def long_hair(clay):
    return tresses(mane(parted(clay)))


def side_locks(clay):
    return tresses(parted(clay), 2.1)


def crossbow():
    haft(-0.5, 1.3, 0.11, TIMBER)
    with place(0, 0.1, 1.15, lean=-90, scale=0.6):
        bow(SILVER)
    blade([(0.12, 1.25), (0.001, 1.65)])


def kettle_hat(metal=STEELY):
    with place(0, -0.05, 0.6, tip=-10, lean=5):
        lathe(0, 0, -0.1, [(1.5, 0), (1.52, 0.05), (1.02, 0.28), (0.96, 0.6), (0.62, 0.88), (0, 0.97)], GOLD.but(metal, glow=0.03), 40, smooth=4)
        hoop(1.5, 0.05, GOLD, -0.07)
        hoop(1.03, 0.06, GOLD, 0.2)


def thorns():
    wreath(FOLIAGE.but('#4a6a2c'))
    for a in range(-100, 101, 25):
        x, y, z = on_skull(a, 44 - abs(a) * 0.12, 0, 0.2)[:3]
        tube([(x, y, z, 0.07), (x * 1.3, y * 1.3, z + 0.3, 0.01)], BARK, 8, 1)


def swept(clay):
    """Short and thick, brushed up and back from the forehead."""
    for a in range(-60, 61, 15):
        clay.roll([on_skull(a, 40, 0.07), on_skull(a * 0.9, 62, 0.2, 0.16), on_skull(a * 0.6, 88, 0.17, 0.12), on_skull(180 + a, 60, 0.1)], 0.03)
    return sideburns(clay)


LADY, ELF_LADY = {**WOMAN, 'eyes': 0.9, 'lips': '#b84c48'}, {**ELF_WOMAN, 'eyes': 0.9, 'lips': '#b85058'}

TROOPS = dict(
    hb_lm=Person(
        Face('#eaa880', '#a8502a', '#5a7a3c', jaw=1.08, cheeks=1.25, nose=1.7, eyes=0.86, brows=1.4, frown=-0.6, smile=0.5, gaze=(-0.5, 0.1)),
        topped(sideburns, kettle_hat, 0.1),
        kitted('#a8622e', axe, 1.55, guard=(disc, RUBY, SILVER)),
        1.08,
        1.3,
        5,
        turn=4,
        head=(1.08, 1, 0.95),
    ),
    hb_lr=Person(
        Face('#c98a5c', '#33211c', '#48883c', frown=0.3, quizzical=0.9, gaze=(0.6, 0.05), **LADY),
        topped(lambda clay: braid(mane(parted(clay, -20), 1), -1), (beret, '#2f7040', '#7b4423', RUBY)),
        kitted('#2f7040', bow, 2),
        0.92,
        0.88,
        -4,
        turn=-28,
        head=(0.97, 1, 1.03),
    ),
    hb_ma=Person(
        Face('#f0b894', '#a8a098', '#4a86c0', nose=1.6, old=True, eyes=1, brows=1.9, quizzical=1, laugh=0.6, gaze=(-0.3, 0.4)),
        topped(lambda clay: curls(sideburns(clay), -35, 25), (pointed_hat, '#3a5a9c', '#d8843a', 1.3, 1.1), 0.55),
        kitted('#3a5a9c', long_staff, 1.6, mantle='#2a4070', other=('wave',)),
        0.95,
        0.95,
        8,
        turn=2,
        head=(0.96, 1, 1.05),
    ),
    hb_hm=Person(
        Face('#e0a078', '#c8c0b4', '#3f73b0', jaw=1.2, nose=1.5, eyes=0.76, brows=1.8, frown=0.6, smile=0.3, old=True, gaze=(0.4, 0)),
        lambda face, bare: (dye(sideburns(scalp()), face), moustache(face, 1.5, -0.6), helm('#2f62b5')),
        kitted('#2f5cb0', sword, 2, (STEELY, SAPPHIRE), shield),
        1.32,
        1.2,
        -2,
        turn=-26,
        head=(1.08, 1, 1),
    ),
    hb_hr=Person(
        Face('#a86c48', '#241a1a', '#6a3a18', jaw=1.1, nose=1.35, eyes=0.68, brows=1.6, frown=0.2, smile=0.9, quizzical=0.8, gaze=(0.5, -0.1)),
        topped(mane, (hood, '#a02c34', '#e8b040'), 0.25),
        kitted('#b02832', crossbow, 1.9, ('#8a8f9c', RUBY)),
        1.15,
        1.1,
        4,
        turn=-10,
    ),
    eb_lm=Person(
        Face('#f2c4a0', '#d8562a', '#149080', laugh=0.9, freckles=True, gaze=(0.5, 0.3), **ELF_LADY),
        topped(lambda clay: braid(bun(parted(clay, 20)), -1), (headband, GOLD, JADE, 0.64)),
        kitted('#18948a', (sword, JADE), 1.8),
        0.86,
        0.8,
        -7,
        turn=-20,
    ),
    eb_lr=Person(
        Face('#e8b48c', '#6a4a24', '#58a030', eyes=0.92, frown=-0.9, smile=0.3, gaze=(-0.4, -0.1), **ELF),
        topped(lambda clay: mane(fringe(clay), 1.3), (hood, '#5a9436', '#e8d890')),
        kitted('#5a9436', (bow, SILVERBARK), 2.1),
        0.92,
        0.86,
        7,
        turn=8,
        head=(0.95, 1, 1.05),
    ),
    eb_ma=Person(
        Face('#8a5a44', '#e4e0f0', '#a060e0', laugh=1, smile=0.6, frown=-0.3, gaze=(0.2, 0.5), **ELF_LADY),
        topped(long_hair, (tiara, AMETHYST, 3)),
        kitted('#7048b0', (long_staff, AMETHYST, SILVERBARK), 1.6, mantle='#4a3080', other=('wave',)),
        0.86,
        0.84,
        -8,
        turn=-14,
        head=(0.96, 1, 1.05),
    ),
    eb_hm=Person(
        Face('#c8986c', '#5a7a3c', '#d89a20', jaw=1.15, nose=1.4, eyes=0.74, brows=2, frown=0.4, smile=0.4, old=True, elf=True, gaze=(-0.3, 0)),
        topped(lambda clay: mane(sideburns(clay), 1.4), (antlers, BARK), 0.8),
        kitted('#3a5a34', spear, 2.2, ('#a07a4c', JADE), (shield, JADE)),
        1.32,
        1.2,
        3,
        turn=4,
        head=(1.06, 1, 1.03),
    ),
    eb_hr=Person(
        Face('#e4a884', '#a82c48', '#88b030', eyes=0.82, nose=1, jaw=1, brows=1.3, frown=0.6, smile=1, quizzical=1, elf=True, gaze=(0.6, 0.1)),
        topped(swept, thorns),
        kitted('#6a3a44', crossbow, 1.9, ('#6a8a5c', RUBY)),
        1.1,
        0.95,
        -5,
        turn=-26,
    ),
)

BANDIT = Person(
    Face('#dca078', '#2c2420', jaw=1.2, nose=1.5, brows=1.9, frown=1.1, eyes=0.7, smile=0.3, quizzical=1, gaze=(-0.4, 0)),
    topped(sideburns, (hood, '#4a4048', '#7b4423'), 0.15),
    kitted('#5a4a44', mace, 1.7),
    1.25,
    1.3,
    3,
    turn=6,
    head=(1.08, 1, 0.98),
)

GRIM = dict(frown=1.0, eyes=0.74, smile=0.25, quizzical=0.8)

OUTLAWS = dict(
    mob_cutpurse=Person(
        Face('#e0a880', '#7a3a1a', jaw=0.95, nose=1.3, brows=1.4, gaze=(0.6, 0), **GRIM),
        topped(fringe, (headband, RUBY, None, 0.62, 0.1), 0.1),
        kitted('#5c4a6a', (sword, AMETHYST), 1.5, guard=(disc, AMETHYST, SILVER)),
        0.95,
        0.92,
        7,
        turn=-28,
    ),
    mob_poacher=Person(
        Face('#d8a078', '#3a2418', '#8a6a28', gaze=(-0.6, 0), **{**WOMAN, **GRIM, 'lips': '#a04038'}),
        topped(side_locks, (hood, '#6a5a34', '#3c3424')),
        kitted('#6a5a34', bow, 2),
        0.9,
        0.86,
        -5,
        turn=12,
    ),
    mob_witch=Person(
        Face('#b8c08a', '#5a5a60', '#c8b020', old=True, laugh=0.6, gaze=(0.5, 0.1), **{**WOMAN, **GRIM, 'nose': 1.9, 'lips': '#705060'}),
        topped(mane, (pointed_hat, '#3a2c4a', '#6a9a3a', 1.45, 1.1)),
        kitted('#3a2c4a', (long_staff, JADE), 1.6, mantle='#2c2238', other=('wave',)),
        0.9,
        0.95,
        8,
        turn=-24,
    ),
    mob_breaker=Person(
        Face('#c08a64', '#2c2420', jaw=1.25, nose=1.5, brows=1.8, gaze=(0.3, 0.1), **GRIM),
        topped(sideburns, (helm, None, None, '#7a5a44'), 0.2),
        kitted('#6a2c28', crossbow, 1.9, ('#7a5a44', RUBY)),
        1.3,
        1.3,
        -3,
        turn=-4,
        head=(1.08, 1, 1),
    ),
)


def portrayed(sheet, soldiers):
    for name, soldier in soldiers.items():
        sprite(f'ui/units/ui_units_{name}', BADGE.but(size=(256, 256)), args=(soldier,), sheet=sheet)(sitting)
        sprite(f'ui/units/ui_units_{name}_big', CARD, args=(soldier, True), sheet=sheet)(sitting)


portrayed('units', {**TROOPS, 'mob_tghm': BANDIT})
portrayed('outlaws', OUTLAWS)


def likeness(person):
    """Head and shoulders as a small turned bust, whole on all sides."""
    with place(turn=-10, lean=person.tilt):
        person.crown(person.face, head(person.face))


def bust_of(person, colour):
    likeness(person)
    shoulders = Clay((-1.8, -1.2, -2.4), (1.8, 1.2, -0.8), 0.04).lump((0, -0.1, -2.1), (1.35, 0.8, 1))
    shoulders.cut(lambda x, y, z: -2.15 - z).fire(colour)


def couple(man, woman, colours):
    fitted((bust_of, man, colours[0]), -0.42, 0.18, 1.7, -0.5)
    fitted((bust_of, woman, colours[1]), 0.42, -0.18, 1.6, 0.5)


def builder(person, colour):
    fitted((bust_of, person, colour), -0.2, 0, 2)
    fitted(hammer, 0.62, -0.42, 1.15, 1, 24)


def short_hair(clay):
    return mane(parted(clay, 15, 4), 1)


HUMANS = Person(Face(laugh=0.7), topped(fringe), None), Person(
    Face(hair='#e0a030', iris='#3f73b0', lips='#c04848', **WOMAN), topped(short_hair), None
)
ELVES = (
    Person(Face(hair='#c4ccdc', iris='#3a8ad0', laugh=0.7, **ELF), topped(fringe), None),
    Person(Face(hair='#c8481e', iris='#149080', lips='#c05058', **ELF_WOMAN), topped(short_hair), None),
)
ORC = Person(
    Face('#84b048', '#2c2420', '#d89a20', elf=True, jaw=1.22, nose=1.5, brows=1.8, frown=1, eyes=0.75, smile=0.2),
    lambda face, bare: tusked(face),
    None,
)


def tusked(face):
    dye(bun(scalp()), face)
    for s in SIDES:
        tube([(s * 0.24, 0.84, -0.66, 0.08), (s * 0.32, 0.95, -0.5, 0.065), (s * 0.33, 0.95, -0.3, 0.01)], IVORY)


icons(
    'people',
    'ui/icons/ui_icon_res_',
    {
        'population_humans population': (couple, *HUMANS, ('#2f62b5', '#c8323a')),
        'population_elves': (couple, *ELVES, ('#18a394', '#efb534')),
        'builder_humans builder worker-humans': (builder, CAST['humans_worker'], '#9a5a2c'),
        'builder_elves worker-elves': (builder, CAST['elves_worker'], '#6aa53c'),
        'orcs': (bust_of, ORC, '#7b4423'),
    },
)
icons(
    'people',
    'ui/icons/ui_icon_',
    {
        f'worker_video_ads_{race}': (badged, (likeness, CAST[f'{race}_worker']), (upon, (disc, AMETHYST), play, 1))
        for race in ('humans', 'elves')
    },
)


def in_medallion(colour, image):
    """Sets a portrait on a coloured ground in a brass ring."""
    size = image.width * 4

    def circle(inset):
        mask = Image.new('L', (size, size))
        ImageDraw.Draw(mask).ellipse((size * inset, size * inset, size * (1 - inset), size * (1 - inset)), 255)
        return mask.reduce(4)

    medallion, light = Image.new('RGBA', image.size, '#40241600'), Image.linear_gradient('L').resize(image.size)
    ground = ImageOps.colorize(light, colour, '#32190b').convert('RGBA')
    for inset, layer in (
        (0.02, '#402416'),
        (0.036, ImageOps.colorize(light, '#ffe890', '#c88420')),
        (0.085, '#402416'),
        (0.097, Image.alpha_composite(ground, image)),
    ):
        medallion.paste(layer, mask=circle(inset))
    return medallion


def cloaked(colour, trim):
    """Somebody whose face the hood keeps to itself."""
    body = Body('#33211c', 1, 1.05, False)
    body.wear(colour)
    body.mantle(colour, trim)
    ball(0, 0.05, 0, 0.92, Paint('#2a1a22', rough=0.9, mottle=0, bump=0, tint=0))
    with place(tip=-3):
        hood(colour, trim)


def stranger():
    back_light()
    with place(turn=-8):
        cloaked('#5a5a8c', '#e8b040')
    fitted(question, 0, -0.08, 1, 1.2)


def company():
    back_light()
    for person, x, y, z, colour in ((ELVES[1], -0.95, -1.6, 0.42, '#2f7a6a'), (HUMANS[0], 0.95, -1.4, 0.5, '#a83c44'), (HUMANS[1], 0, 0, -0.62, '#3f64a8')):
        with place(x, y, z, scale=0.72):
            bust_of(person, colour)


sprite('ui/portraits/ui_portrait_id_unknown', BADGE.but(size=(256, 256)))(stranger)
sprite('ui/portraits/ui_portrait_id_group', BADGE.but(size=(256, 256)))(company)
sprite(
    'ui/portraits/ui_portrait_id_default_portrait_reward',
    BADGE.but(size=(256, 256)),
    args=(KING,),
    finish=partial(in_medallion, '#58a0f0'),
)(sitting)


def decorated(sheet, soldiers, colour):
    for name, soldier in soldiers.items():
        sprite(f'ui/icons/ui_icon_res_{name}', BADGE, args=(soldier,), sheet=sheet, finish=partial(in_medallion, colour))(sitting)


for elf, colour in ((False, '#ffd890'), (True, '#a5f0d4')):
    decorated('troops', {name: soldier for name, soldier in TROOPS.items() if soldier.face.elf == elf}, colour)
for race in ('humans', 'elves'):
    sprite(f'ui/ui_illustration_builder_cropped_{race}', CARD.but(size=(384, 384)), args=(CAST[f'{race}_worker'], True))(sitting)
