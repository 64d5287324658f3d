"""The provinces that the player explores: a road through eight clearings, past the workshops of the province's good."""
import random
from functools import partial

from kit import place, shapes
from kit import recipe as register
from PIL import Image

from ..city import humans
from ..city.cliffs import tussock
from ..city.props import *
from ..events.adventure import TOP, fire, tent
from .diorama import Diorama, Hour
from .land import *

EYE, TARGET, LENS = (0, 25, 18), (0, -1.2, 0), 34

# Where encounters lie, from the lower left to the upper right. `on_screen` says where that is in the picture.
CLEARINGS = ((-12, 6.2), (-9.6, -0.6), (-4.6, 3.6), (-3.6, -4.6), (1.4, 0.4), (4.2, 6), (6.6, -3.4), (11.4, 1.6))
ROAD = np.array(curve([(-20, 9), *CLEARINGS, (20, -1)], 14))

DAY = Hour((-0.62, 0.5, 0.6), '#ffeccc', 4, 0.78, ('#fff0d0', '#b5e0f5', '#6cb8ee'), '#c4dcec', (0.1, -0.1), 0.16)

# The good's name in its workshop, the colour of its land, and what grows there.
GOODS = dict(
    marble=('Marble', '#b9c27a', 'tree_poplar tree_oak_1 rock_2 rock_1 bush_0'),
    steel=('Steel', '#a9a56a', 'tree_fir_0 tree_fir_2 rock_2 rock_0 bush_0'),
    planks=('Planks', '#7fae48', 'tree_fir_0 tree_fir_1 tree_fir_2 tree_oak_0 stump'),
    crystal=('Crystal', '#8cc096', 'tree_fir_1 tree_fir_2 rock_1 bush_2 flowers_1'),
    scrolls=('Scrolls', '#b4cc62', 'tree_poplar tree_poplar tree_oak_2 bush_1 flowers_0'),
    silk=('Silk', '#96c452', 'tree_apple tree_oak_1 tree_oak_0 bush_1 flowers_1'),
    elixir=('Elixir', '#84bc5c', 'tree_oak_0 tree_blossom bush_2 mushrooms flowers_0'),
    magic_dust=('MagicDust', '#a4c47e', 'tree_blossom tree_blossom tree_fir_2 mushrooms flowers_1'),
    gems=('Gems', '#c4bc60', 'tree_gold tree_gold rock_2 rock_1 bush_0'),
)

# As the city's seasons have it.
IN_WINTER = dict(
    tree_oak_1='tree_bare_0', tree_oak_2='tree_bare_1', tree_apple='tree_bare_0', tree_blossom='tree_fir_0', tree_gold='tree_bare_2',
    tree_poplar='tree_fir_1', flowers_0='drift_0', flowers_1='drift_1', mushrooms='drift_0',
)


def on_screen(x, y):
    """The place of a point of the ground on a screen of 1920 by 1080, from its middle, with y upwards."""
    eye, target = np.array(EYE, float), np.array(TARGET, float)
    ahead = (target - eye) / np.linalg.norm(target - eye)
    up = np.array((0, 0, 1)) - ahead * ahead[2]
    way = np.array((x, y, 0.0)) - eye
    return [round(way @ side / (way @ ahead) * LENS / 36 * 1920) for side in (np.array((1.0, 0, 0)), up / np.linalg.norm(up))]


def rise(x, y):
    return 0.3 * swell(x, y, 4, 3) * step(0.8, 3, from_path(x, y)) + step(-13, -34, y) * (3.5 + 2.5 * swell(x, y, 7, 4))


def from_path(x, y):
    distance = np.full(np.shape(x), 99.0)
    for (px, py), (dx, dy) in zip(ROAD, np.diff(ROAD, axis=0)):
        share = np.clip(((x - px) * dx + (y - py) * dy) / (dx * dx + dy * dy), 0, 1)
        distance = np.minimum(distance, np.hypot(x - px - share * dx, y - py - share * dy))
    return distance


def from_clearings(x, y):
    return np.min([np.hypot(x - cx, (y - cy) * 1.2) for cx, cy in CLEARINGS], axis=0)


def meadow(tint, is_winter):
    x, y = np.meshgrid(np.linspace(-46, 46, 420), np.linspace(-60, -16, 160), indexing='ij')
    plane(x, y, rise(x, y), _colours(x, y, tint, is_winter), Brushed('#000006', rough=1))
    x, y = np.meshgrid(np.linspace(-26, 26, 900), np.linspace(-16.2, 18, 640), indexing='ij')
    plane(x, y, rise(x, y) + 0.004, _colours(x, y, tint, is_winter), Brushed('#000006', rough=1))


def _colours(x, y, tint, is_winter):
    grass = blend(rgb('#6ea338'), rgb('#9cbe48'), 0.5 + 0.6 * swell(x, y, 2.2, 5))
    grass *= (1 + 0.07 * swell(x, y, 0.5, 15) + 0.07 * swell(x, y, 0.12, 16))[..., None]
    colours = blend(grass, rgb(tint), 0.35 + 0.4 * swell(x, y, 5, 6))
    rim = 0.25 * swell(x, y, 0.8, 7) + 0.09 * swell(x, y, 0.16, 9)
    middle = from_path(x, y)
    way, room = middle + rim, from_clearings(x, y) + rim
    # Carts leave two ruts, with a strip between them where few have stepped.
    ruts = step(0.17, 0.03, np.abs(middle + 0.05 * swell(x, y, 1.1, 11) - 0.36))
    if is_winter:
        colours = snowy(x, y, np.maximum(step(0.95, 0.7, way) * 0.3, step(1.8, 1.5, room) * 0.34))
        return blend(colours, rgb('#8f7350'), ruts * 0.7)
    worn = np.maximum(step(0.8, 0.66, way), step(1.75, 1.55, room))
    colours = blend(colours, rgb('#dcc088') * (1 + 0.05 * swell(x, y, 0.2, 13))[..., None], worn)
    return blend(colours, rgb('#b48f58'), ruts * 0.6)


def bloom(petals):
    for x, y in around(5, 0.045):
        ball(x, y, 0.1, 0.033, petals, 0.6, 6)
    ball(0, 0, 0.115, 0.026, GOLDLEAF, seg=6)


def grow_grass(scene):
    """Blades and flowers, as thickly as in the city. None grow where carts and people have worn the ground."""
    tufts = [partial(tussock, 0, 0, 0, tall) for tall in (0.15, 0.18, 0.21, 0.24)]
    flowers = [partial(bloom, petals) for petals in (CREAM, CREAM, YELLOW, ROSE)]
    spots = np.array([(random.uniform(-30, 30), random.uniform(-30, 15)) for _ in range(9500)])
    for (x, y), way, room, lush in zip(spots, from_path(*spots.T), from_clearings(*spots.T), swell(*spots.T, 1.2, 14)):
        if way > 0.85 and room > 1.75 and scene.sees(x, y, 1):
            kinds = flowers if random.random() < 0.12 + 0.25 * lush else tufts
            scene.put(random.choice(kinds), x, y, float(rise(x, y)), 1, random.uniform(-40, 40))


def roadblock():
    for y in (-0.3, 0.3):
        for x in (-0.55, 0, 0.55):
            for lean in (-0.16, 0.16):
                beam((x - lean, y - 0.16, 0), (x + lean, y + 0.16, 0.5), 0.05, OAK)
        beam((-0.75, y, 0.27), (0.75, y, 0.27), 0.07, BARK)
    standard(0.85, 0, RED)


def lookout():
    for x in (-0.3, 0.3):
        for y in (-0.3, 0.3):
            beam((x * 1.3, y * 1.3, 0), (x, y, 1.15), 0.08, OAK)
    box(-0.42, -0.42, 1.1, 0.84, 0.84, 0.07, BOARD)
    ladder((0.2, 0.85, 0), (0.2, 0.42, 1.15))
    humans.person(0, 0.1, RED, IRON, z=1.17)
    with place(-0.3, -0.3, 1.1 - FLOOR):
        humans.shed(0, 0, 0.6, 0.6, 0.62, RED)


def stranded_cart():
    with place(0, 0, 0.12, lean=24):
        cart()
    for x, y in ((0.5, 0.3), (0.62, 0.02), (-0.5, 0.36)):
        crate(x, y, 0)
    barrel(0.25, 0.5, 0)


def robbers_fire():
    with place(z=-TOP * 1.7, scale=1.7):
        fire(0, 0)
    for turn in (10, 100, 215):
        with place(turn=turn), place(0, 0.5, 0.07):
            log((-0.26, 0, 0), (0.26, 0, 0), 0.075)
    humans.person(-0.5, -0.42, GREEN, OAK, z=0)
    humans.person(0.6, -0.36, VIOLET, None, z=0)


def camp():
    with place(z=-TOP):
        tent(0, 0, YELLOW, 1.7)
    standard(0.75, -0.1, YELLOW)
    barrel(-0.7, 0.2, 0)


def stockade():
    with place(z=-FLOOR):
        humans.palisade((-0.9, 0), (-0.25, 0), 0.62)
        humans.palisade((0.25, 0), (0.9, 0), 0.62)
    for x in (-0.22, 0.22):
        beam((x, 0, 0), (x, 0, 0.95), 0.09, OAK)
    beam((-0.34, 0, 0.9), (0.34, 0, 0.9), 0.08, OAK)
    with place(0, 0.06, 0.74):
        with place(scale=0.4):
            shield(RED)


def ruin():
    for x, y, h in ((-0.6, 0, 1.1), (-0.1, -0.35, 0.8), (0.45, -0.1, 1.2), (0.7, 0.4, 0.35)):
        with place(x, y, 0):
            column(h, 0.1, MASONRY)
    with place(0, 0.5, 0.11, turn=30, lean=90):
        column(0.7, 0.1, MASONRY)


def captains_tent():
    with place(z=-TOP):
        tent(-0.2, 0, RED, 2.1)
    standard(0.8, 0.1, RED)
    standard(-1.0, 0.2, RED)
    block_pile(BOARD, 2, 0.2)


# What waits beside each clearing, and where.
POSTS = [
    (post, x + 1.45 * side, y - 0.75)
    for (x, y), (post, side) in zip(
        CLEARINGS,
        ((roadblock, 1), (robbers_fire, 1), (stranded_cart, 1), (lookout, 1), (camp, -1), (ruin, 1), (stockade, 1), (captains_tent, -1)),
    )
]


def on_the_meadow(name):
    """A building without its yard."""
    recipe = register.RECIPES[f'city/buildings/{name}']

    def build():
        with place(-recipe.cells[0] / 2, -recipe.cells[1] / 2):
            recipe.build(*recipe.args)
        shapes.yards.clear()

    return build


def province(good, is_mirrored, is_winter):
    label, tint, plants = GOODS[good]
    random.seed(good)
    scene = Diorama(EYE, TARGET, LENS, DAY, samples=7)
    meadow(tint, is_winter)
    scene.settle()
    works = ((f'G_Humans_{label}_3', 0.6, -11.2, 1.5), (f'G_Elves_{label}_3', -13.4, -7.4, 1.25), (f'G_Humans_{label}_2', 13.2, -7.2, 1.25))
    for name, x, y, scale in works:
        scene.put(on_the_meadow(name), x, y, float(rise(x, y)) - FLOOR * scale, scale, random.uniform(-12, 12))
    for post, x, y in POSTS:
        scene.put(post, x, y, float(rise(x, y)), 1.35)
    kinds = plants.split()
    if is_winter:
        kinds = [IN_WINTER.get(kind, kind) for kind in kinds] + ['tree_fir_0', 'tree_fir_1']
    spots = np.array([(random.uniform(-34, 34), random.uniform(-42, 15)) for _ in range(3200)])
    for (x, y), way, room in zip(spots, from_path(*spots.T), from_clearings(*spots.T)):
        kind = random.choice(kinds)
        is_low = 'tree' not in kind
        if way < (0.9 if is_low else 1.7) or room < (2.1 if is_low else 2.9) or not scene.sees(x, y, 3):
            continue
        if any(math.hypot(x - bx, y - by) < 3.4 * scale for _, bx, by, scale in works):
            continue
        if any(abs(x - px) < 1.9 and -1.2 < y - py < (2 if is_low else 4.2) for _, px, py in POSTS):
            continue
        if random.random() > 0.2 + 0.45 * float(step(11, 17, abs(x) + max(0, -y) * 0.7)) + 0.3 * float(swell(x, y, 3, 8)):
            continue
        scene.put('scenery/' + kind, x, y, float(rise(x, y)), random.uniform(0.9, 1.35) * (1.3 if 'tree' in kind else 1), random.uniform(-40, 40))
    if is_winter:
        scene.snow()
    else:
        grow_grass(scene)
    picture = scene.photograph()
    return picture.transpose(Image.Transpose.FLIP_LEFT_RIGHT) if is_mirrored else picture


for number, name in enumerate(GOODS):
    drawn(f'province/province_{name}', args=(name, number % 2 == 1, False), quality=80)(province)
    drawn(f'snow/province/province_{name}', args=(name, number % 2 == 1, True), quality=76)(province)
