"""The five kinds of soldier that each people's barracks trains, and the icons that show people."""
from functools import partial

from PIL import Image, ImageDraw, ImageOps

from .sittings import *

CARD = PORTRAIT.but(size=(256, 256), view=(-3.5, -4.4, 3.6, 2.7))
BADGE = PORTRAIT.but(size=(128, 128), view=(-1.85, -1.9, 1.95, 1.9))


def kitted(tunic, weapon, size, armour=None, guard=None, mantle=None):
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
        body.arm(-1, 'hip', tunic, GOLDEN)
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


STERN = dict(frown=0.7, smile=0.4, eyes=0.88)
LADY, ELF_LADY = {**WOMAN, 'frown': 0.4, 'eyes': 0.98, 'lips': '#c04848'}, {
    **ELF_WOMAN,
    'frown': 0.4,
    'eyes': 0.98,
    'lips': '#c05058',
}

TROOPS = dict(
    hb_lm=Person(
        Face(hair='#b8541e', jaw=1.1, nose=1.2, brows=1.5, **STERN),
        topped(fringe, (headband, RED, None, 0.62, 0.1), 0.45),
        kitted('#a8622e', axe, 1.55, guard=(disc, RUBY, SILVER)),
        1.15,
        1.05,
    ),
    hb_lr=Person(
        Face(hair='#5a3018', iris='#48883c', **LADY),
        topped(side_locks, (hood, '#2f7040', '#c89a50')),
        kitted('#2f7040', bow, 2),
        0.9,
        0.86,
    ),
    hb_ma=Person(
        Face(hair='#c8c4c0', iris='#4a86c0', old=True, nose=1.3, brows=1.6, **STERN),
        topped(mane, (pointed_hat, '#2f5cb0', '#e8b040', 1.45), 0.9),
        kitted('#2f5cb0', long_staff, 1.6, mantle='#24468c'),
    ),
    hb_hm=Person(
        Face('#c98a5c', '#33211c', jaw=1.12, brows=1.3, **STERN),
        topped(sideburns, (helm, '#2f62b5')),
        kitted('#2f5cb0', sword, 2, (STEELY, SAPPHIRE), shield),
        1.2,
        1.1,
    ),
    hb_hr=Person(
        Face(hair='#d09830', iris='#3f73b0', jaw=1.1, nose=1.3, **STERN),
        topped(sideburns, (helm, None, None, '#8a8f9c'), 0.1),
        kitted('#b02832', crossbow, 1.9, ('#8a8f9c', RUBY)),
        1.15,
        1.2,
    ),
    eb_lm=Person(
        Face(hair='#c8481e', iris='#149080', **ELF_LADY),
        topped(lambda clay: braid(bun(parted(clay)), -1), (headband, GOLD, JADE, 0.64)),
        kitted('#18948a', (sword, JADE), 1.8),
        0.88,
        0.82,
    ),
    eb_lr=Person(
        Face(hair='#3a2a24', iris='#58a030', **ELF, **STERN),
        topped(lambda clay: mane(fringe(clay), 1.3), (wreath, FOLIAGE)),
        kitted('#5a9436', (bow, SILVERBARK), 2.1),
        0.95,
        0.88,
    ),
    eb_ma=Person(
        Face('#c8906a', '#c8c4d8', '#9448d8', **ELF_LADY),
        topped(long_hair, (tiara, AMETHYST, 3)),
        kitted('#7048b0', (long_staff, AMETHYST, SILVERBARK), 1.6, mantle='#4a3080'),
        0.86,
        0.82,
    ),
    eb_hm=Person(
        Face(hair='#5a3018', iris='#149080', **ELF, **STERN),
        topped(sideburns, (helm, None, IVORY, '#48b0a0')),
        kitted('#0d5049', spear, 2.2, ('#48b0a0', AMBER), (shield, JADE)),
        1.12,
    ),
    eb_hr=Person(
        Face('#b8805a', '#3f7a40', '#d89a20', **ELF, **STERN),
        topped(lambda clay: mane(fringe(clay)), (antlers, BARK)),
        kitted('#7b4423', crossbow, 1.9, ('#b07c48', JADE)),
        1.12,
    ),
)

BANDIT = Person(
    Face('#dca078', '#2c2420', jaw=1.2, nose=1.5, brows=1.9, frown=1.1, eyes=0.7, smile=0.3, quizzical=1),
    topped(sideburns, (hood, '#4a4048', '#7b4423'), 0.15),
    kitted('#5a4a44', mace, 1.7),
    1.25,
    1.3,
)

GRIM = dict(frown=1.0, eyes=0.74, smile=0.25, quizzical=0.8)

OUTLAWS = dict(
    mob_cutpurse=Person(
        Face('#e0a880', '#7a3a1a', jaw=0.95, nose=1.3, brows=1.4, **GRIM),
        topped(fringe, (headband, RUBY, None, 0.62, 0.1), 0.1),
        kitted('#5c4a6a', (sword, AMETHYST), 1.5, guard=(disc, AMETHYST, SILVER)),
        0.95,
        0.92,
    ),
    mob_poacher=Person(
        Face('#d8a078', '#3a2418', '#8a6a28', **{**WOMAN, **GRIM, 'lips': '#a04038'}),
        topped(side_locks, (hood, '#6a5a34', '#3c3424')),
        kitted('#6a5a34', bow, 2),
        0.9,
        0.86,
    ),
    mob_witch=Person(
        Face('#b8c08a', '#5a5a60', '#c8b020', old=True, **{**WOMAN, **GRIM, 'nose': 1.9, 'lips': '#705060'}),
        topped(mane, (pointed_hat, '#3a2c4a', '#6a9a3a', 1.45)),
        kitted('#3a2c4a', (long_staff, JADE), 1.6, mantle='#2c2238'),
    ),
    mob_breaker=Person(
        Face('#c08a64', '#2c2420', jaw=1.25, nose=1.5, brows=1.8, **GRIM),
        topped(sideburns, (helm, None, None, '#7a5a44'), 0.2),
        kitted('#6a2c28', crossbow, 1.9, ('#7a5a44', RUBY)),
        1.25,
        1.3,
    ),
)

for sheet, soldiers in (('units', {**TROOPS, 'mob_tghm': BANDIT}), ('outlaws', OUTLAWS)):
    for name, soldier in soldiers.items():
        sprite(f'ui/units/ui_units_{name}', BADGE.but(size=(256, 256)), args=(soldier,), sheet=sheet)(sitting)
        sprite(f'ui/units/ui_units_{name}_big', CARD, args=(soldier, True), sheet=sheet)(sitting)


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


def stranger(count=1):
    for x, y in ((0, 0),) if count == 1 else ((-1, -1.6), (1, -1.6), (0, 0)):
        with place(x, y, -0.3 * (count > 1) - y * 0.3, scale=1 if count == 1 else 0.75):
            clay = (
                Clay((-2, -1.2, -3.6), (2, 1.3, 1.3), 0.05)
                .lump((0, 0, 0), (0.92, 0.92, 1.05))
                .lump((0, 0, -2.4), (1.65, 0.9, 1.3), 0.35)
            )
            clay.fire('#b89868' if y == 0 else '#8a6238')
    if count == 1:
        with place(0, 0.95, 0, scale=0.6):
            question()


sprite('ui/portraits/ui_portrait_id_unknown', BADGE.but(size=(256, 256)))(stranger)
sprite('ui/portraits/ui_portrait_id_group', BADGE.but(size=(256, 256)), args=(3,))(stranger)
sprite(
    'ui/portraits/ui_portrait_id_default_portrait_reward',
    BADGE.but(size=(256, 256)),
    args=(KING,),
    finish=partial(in_medallion, '#58a0f0'),
)(sitting)
for name, soldier in TROOPS.items():
    sprite(
        f'ui/icons/ui_icon_res_{name}',
        BADGE,
        args=(soldier,),
        sheet='troops',
        finish=partial(in_medallion, '#a5f0d4' if soldier.face.elf else '#ffd890'),
    )(sitting)
for race in ('humans', 'elves'):
    sprite(f'ui/ui_illustration_builder_cropped_{race}', CARD.but(size=(384, 384)), args=(CAST[f'{race}_worker'], True))(sitting)
