"""Everything that stands in the valley, and the views of it that the game shows."""
import random

from PIL import Image

from ..city import elves, humans
from ..city.common import AUTUMN, BLOSSOM, CRAG, MASONRY, YELLOW
from .diorama import Diorama, Hour
from .land import *

ROCKS = [CRAG.but(colour, tint=0.12) for colour in ('#a59888', '#b5a692', '#968b7e', '#ab9a84')]


def waterfall(x, y, half, height):
    """It leaps from the edge at (x, y) towards +y, breaks on a ledge and ends in foam. It is made to be seen from afar."""
    foam = Paint('#e6f4f6', glow=0.18, bump=0, tint=0.05)

    def course(v):
        return (y + 0.1 + 0.55 * min(v, 0.5) ** 0.6 + 0.9 * max(0, v - 0.45) ** 0.7, height * (1.01 - 1.01 * v**1.7))

    sheet(
        lambda u, v: (x + (2 * u - 1) * half * (0.86 + 0.2 * math.sin(v * 7) * 0.3 + 0.22 * v), *course(v)),
        WATER.but('#7cc0d0', glow=0.06),
        12,
        20,
        0.16,
    )
    for _ in range(75):
        u, start, long = random.uniform(-1, 1), random.uniform(-0.05, 0.75), random.uniform(0.15, 0.4)
        steps = [max(0, min(1, start + long * k / 4)) for k in range(5)]
        line = [
            (x + u * half * (0.9 + 0.24 * v), course(v)[0] + 0.09, course(v)[1], w)
            for v, w in zip(steps, (0.01, 0.045, 0.06, 0.04, 0.01))
        ]
        tube(line, random.choice((foam, foam.but('#b9e0ea'))), 6, 2)
    for _ in range(46):
        a, far = random.uniform(0, math.pi), random.uniform(0.1, 1)
        ball(
            x + math.cos(a) * half * 1.25 * far,
            y + 1.35 + math.sin(a) * 0.9 * far,
            0.02,
            random.uniform(0.1, 0.3) * (1.15 - far * 0.6),
            foam,
            0.8,
            10,
        )
    for s in (-1, 1):
        for k in range(4):
            rock(x + s * (half + 0.35 + 0.1 * k), y + 0.5 + 0.45 * k, 0, 0.75 - 0.13 * k, random.choice(ROCKS))


def water(is_winter):
    if is_winter:
        ice()
    else:
        box(-14, CLIFF, -1, 28, 80, 1, Paint('#2aa4c8', rough=0.1, mottle=0.03, bump=0.12, tint=0, glow=0.08), 0)
    box(-5, -60, 4, 10, 60 + CLIFF - 3, 1.35, WATER, 0)
    box(-1.2, CLIFF - 3, 4, 4, 2.1, 1.35, WATER, 0)
    with place(0.8, CLIFF - 1.3, scale=(1, 2.7, 1)):
        waterfall(0, 0, 1.75, 5.35)


def ice():
    """Snow has blown over it, and left it bare in places."""
    x, y = np.meshgrid(np.linspace(-14, 14, 160), np.linspace(CLIFF, 56, 460), indexing='ij')
    bare = step(-0.1, 0.35, swell(x, y, 1.7, 21) + 0.3 * swell(x * 2, y, 0.5, 22))
    colours = blend(rgb('#d3deee'), rgb('#7fb4d2'), bare)
    plane(x, y, np.zeros_like(x), colours, Brushed('#000008', rough=0.25))


def bridge():
    def deck(x):
        return 0.55 + 1.05 * math.cos(x / 3.6 * math.pi / 2)

    for i in range(24):
        x = -3.6 + i * 0.3
        with place(x + 0.15, 4, deck(x + 0.15), lean=math.degrees(math.atan((deck(x) - deck(x + 0.3)) / 0.3))):
            box(-0.17, -0.62, -0.42, 0.34, 1.24, 0.42, MASONRY, 0.03)
            for y in (-0.68, 0.54):
                box(-0.16, y, 0, 0.32, 0.14, 0.22 + 0.08 * (i % 2), MASONRY, 0.03)
    for s, people in ((-1, humans), (1, elves)):
        stones(s * 2.7 - 0.4, 3.25, -0.3, 0.8, 1.5, 1.45, MASONRY, 0.22, 0.36)
        with place(s * 2.7, 4.6, 1.1, scale=1.3):
            people.lamp(0, 0)
        flag(s * 2.7, 3.4, 1.1, 1.7, RED if s < 0 else TEAL, 0.9)
    for x, people, robe in ((-0.45, humans, RED), (0.35, elves, TEAL)):
        with place(x, 4.2, deck(x), scale=1.5):
            people.person(0, 0, robe, turn=-x * 80, z=0)


def boat():
    with place(turn=-60):
        with place(scale=(2.4, 1, 1)):
            lathe(0, 0, -0.05, [(0.2, 0), (0.34, 0.14), (0.38, 0.3), (0.33, 0.3), (0.28, 0.14)], PLANK)
        tube([(0, 0, 0), (0, 0, 1.9)], TIMBER, radius=0.03)
        for i in range(5):
            sheet(
                lambda u, v: ((v - 0.5) * (1.3 - 0.13 * (i + u)), 0.05 + 0.25 * math.sin((i + u) * 0.63), 0.55 + (i + u) * 0.23),
                RED if i % 2 else CREAM,
                3,
                4,
            )
        flag(0, 0, 1.7, 0.4, BLUE)
        figurine(-0.5, 0, 0.1, 0.45, BLUE, hat=THATCH)


def cloud():
    clay = Clay((-6, -3, -1), (6, 3, 4), 0.09)
    for _ in range(34):
        x = random.uniform(-4.2, 4.2)
        room = 1 - abs(x) / 5.2
        clay.lump(
            (x, random.uniform(-1, 1) * room, random.uniform(0, 1.9) * room**1.5), 0.3 + random.uniform(0.3, 0.9) * room, 0.34
        )
    with place(turn=-45):
        clay.cut(lambda x, y, z: -0.25 - z).fire('#f6f4fa', Brushed('#000007', rough=1, glow=0.52), 0)


def other_cloud():
    cloud()


def balloon():
    profile = curve([(0.2, 0.7), (0.62, 1.3), (1, 2.1), (0.75, 2.85), (0, 3.1)], 5)
    for i in range(12):

        def gore(u, v):
            (r, z), a = profile[round(v * 20)], (i + u) * math.tau / 12
            r *= 1 + 0.05 * math.sin(u * math.pi)
            return r * math.cos(a), r * math.sin(a), z

        sheet(gore, RED if i % 2 else CREAM, 4, 20)
        tube([(0.2 * math.cos(i), 0.2 * math.sin(i), z) for z in (0.2, 0.75)], TIMBER, radius=0.008)
    barrel(0, 0, 0, 0.25, 0.3)


def golden_giant():
    elves.great_tree(0, 0, 2.4, 1.7, AUTUMN)


def blossom_giant():
    elves.great_tree(0, 0, 2, 1.5, BLOSSOM)


def blades():
    for _ in range(26):
        x, y, a = random.gauss(0, 0.25), random.gauss(0, 0.25), random.uniform(0, 6)
        tube(
            [
                (x, y, -0.05, 0.022),
                (x + 0.02 * math.cos(a), y + 0.02 * math.sin(a), 0.07, 0.018),
                (x + 0.07 * math.cos(a), y + 0.07 * math.sin(a), 0.15, 0.003),
            ],
            FOLIAGE.but('#8fbc48'),
            5,
            2,
        )


def sheep():
    for i in range(22):
        ball(0.12 * math.sin(i * 2.4), 0.08 * math.cos(i * 1.7), 0.2 + 0.06 * math.sin(i * 3.7), 0.08, CREAM, seg=8)
    ball(0.22, 0.04, 0.27, 0.07, DARKWOOD)
    for x in (-0.1, 0.1):
        tube([(x, 0.04, 0), (x, 0.04, 0.15)], DARKWOOD, radius=0.022)


def crag():
    rock(0, 0, -0.3, 1, STONE.but('#b0a28e'))


FOLK = {
    s: [
        lambda people=people, robe=robe, hat=hat: people.person(0, 0, robe, hat, z=0)
        for robe, hat in ((RED, None), (BLUE, THATCH if s < 0 else None), (YELLOW, None))
    ]
    for s, people in ((-1, humans), (1, elves))
}
WOODS = {
    -1: 'tree_oak_0 tree_oak_1 tree_oak_2 tree_apple tree_poplar tree_fir_0',
    1: 'tree_gold tree_blossom tree_oak_2 tree_oak_0 tree_fir_2',
}
BARE_WOODS = {-1: 'tree_oak_0 tree_bare_0 tree_bare_1 tree_fir_1 tree_fir_2 tree_fir_0', 1: 'tree_bare_2 tree_fir_1 tree_oak_2 tree_fir_0 tree_fir_2'}
UNDERGROWTH = 'bush_0 bush_1 bush_2 flowers_0 flowers_1 flowers_0 flowers_1 rock_0'


def spots(scene, count, xs, ys, clearance):
    """Random free places on dry land that the camera sees."""
    x, y = (np.array([random.uniform(*span) for _ in range(count)]) for span in (xs, ys))
    free = (from_river(x, y) > 0.7) & (from_road(x, y) > 0.5 + clearance)
    for site in SITES:
        free &= np.hypot(x - site[1], y - site[2]) > reach(site) + clearance
    return [spot for spot in zip(x[free], y[free], height(x, y)[free]) if scene.sees(*spot[:2])]


def plant(scene, is_winter):
    def grow(names, spot, low, high):
        scene.put('scenery/' + random.choice(names.split()), *spot, random.uniform(low, high), random.uniform(-25, 25))

    for x, y, z in spots(scene, 1500, (-48, 48), (CLIFF + 2, 14), 0.6):
        wild = abs(x) > 25 or y < -12
        if 8.5 < abs(x) < 17 and y > -8:
            continue
        if random.random() < (0.8 if wild else 0.3 if y < 3 else 0.03):
            grow((BARE_WOODS if is_winter else WOODS)[math.copysign(1, x)], (x, y, z), *((1.3, 2.1) if wild else (0.9, 1.3)))
    for x, y, z in spots(scene, 6500, (-110, 110), (-125, CLIFF - 2), 0):
        if swell(x, y, 7, 11) > -0.15 and z < 17:
            grow('tree_fir_0 tree_fir_1 tree_fir_2 tree_oak_2' + ' tree_gold' * (x > 8 and not is_winter), (x, y, z), 1.4, 2.4)
    if is_winter:
        for spot in spots(scene, 420, (-30, 30), (-14, 26), 0.1):
            grow('bush_0 bush_1 rock_0', spot, 0.9, 1.6)
    else:
        sow(scene, grow)
    across = np.linspace(CLIFF - 3, CLIFF + 3, 40)
    for x in np.arange(-50, 50, 0.7):
        levels = height(np.full(40, x), across)
        for y, z in zip(across, levels) if from_river(x, CLIFF) > 0.7 else ():
            if levels[-1] + 0.2 < z < levels[0] - 0.2 and random.random() < 0.35:
                scene.put(crag, x, y, z - 0.5, (0.95, 0.95, random.uniform(1, 1.7)), random.uniform(0, 360))
    for _ in range(2200):
        x, y = random.uniform(-10, 10), random.uniform(CLIFF, 26)
        if 0 < from_river(x, y) < 0.45:
            scene.put(crag, x, y, 0.15, random.uniform(0.15, 0.5), random.uniform(0, 360))


def sow(scene, grow):
    for spot in spots(scene, 1100, (-30, 30), (-14, 26), 0.1):
        grow(UNDERGROWTH, spot, 0.9, 1.6)
    for spot in spots(scene, 2600, (-28, 28), (-6, 26), 0.1):
        scene.put(blades, *spot, random.uniform(0.8, 1.3), random.uniform(0, 360))
    for spot in spots(scene, 9, (-20, -14), (6.5, 11), 0.1):
        scene.put(sheep, *spot, 1.3, random.uniform(-70, 70))
    for spot in spots(scene, 14, (9, 22), (5, 16), 0.1):
        grow('mushrooms', spot, 1.3, 2.2)


def view(eye, target, lens, hour, trees=(), is_winter=False):
    """trees: (name, x, y, scale) that frame the picture."""
    random.seed('valley')
    scene = Diorama(eye, target, lens, hour)
    ground(is_winter)
    water(is_winter)
    bridge()
    scene.settle()
    for name, x, y, scale, turn in SITES:
        if scene.sees(x, y, 7):
            scene.put('buildings/' + name, x, y, height(x, y), scale, turn)
    giants = (golden_giant, 21, -17, 2.7), (blossom_giant, 28, -5, 2), (blossom_giant, 14, -27, 2.2), (golden_giant, 32, -20, 2.4)
    if is_winter:
        giants = tuple((golden_giant, *where) for _, *where in giants)
        trees = tuple(('tree_fir_2' if 'blossom' in name else name, *where) for name, *where in trees)
    for model, x, y, scale in giants + tuple(('scenery/' + name, *where) for name, *where in trees):
        scene.put(model, x, y, height(x, y), scale)
    for x, y in np.concatenate(ROADS)[4::9]:
        scene.put(
            random.choice(FOLK[math.copysign(1, x)]), x + random.uniform(-0.2, 0.2), y, height(x, y), 1.4, random.uniform(-50, 50)
        )
    plant(scene, is_winter)
    if is_winter:
        scene.snow()
    else:
        scene.put(boat, 1.6, 9, 0, 0.9)
    scene.put(balloon, -30, -34, 17.5, 1.35)
    sky = [
        (x * 46 + random.uniform(-12, 12), random.uniform(-215, -170), random.uniform(45, 58), random.uniform(3, 5.5))
        for x in range(-5, 6)
        if x
    ]
    for i, (*spot, scale) in enumerate(sky):
        scene.put((cloud, other_cloud)[i % 2], *spot, scale).visible_shadow = False
    return scene.photograph()


def snowed_in(*arguments):
    return view(*arguments, is_winter=True).resize((1600, 900), Image.Resampling.LANCZOS)


MORNING = Hour((-0.72, 0.46, 0.52), '#ffe9c0', 4.2, 0.72, ('#fff0d0', '#b5e0f5', '#6cb8ee', '#3f8fdc'), '#b4d4ee', (0.12, 0.02))
GLADE = Hour((-0.7, 0.4, 0.56), '#fff2cc', 4, 0.76, ('#fff4d4', '#c8f0dc', '#7cd0dc', '#48a4d4'), '#b4e2dc', (0.1, 0.05), 0.3)
EVENING = Hour((-0.72, 0.6, 0.36), '#ffc488', 5, 0.56, ('#ffd490', '#f8a888', '#b888b8', '#5860b0'), '#e0b0c0', (0.1, 0.25), 0.45)
NIGHT = Hour(
    (-0.6, 0.45, 0.66),
    '#a4c0ff',
    2.8,
    0.27,
    ('#6a8ccc', '#34509c', '#1c2a68', '#121a48'),
    '#4868b8',
    (0.1, 0.02),
    0.9,
    night=True,
)

VIEWS = dict(
    login=((0, 35, 6.8), (0, -8, 6), 34, MORNING, (('tree_oak_0', -10.2, 18, 2.9), ('tree_blossom', 10.2, 18, 3.1))),
    race_humans=((-7.5, 25, 6), (-13, -8, 5.7), 37, MORNING),
    race_elves=((8, 25, 6), (13.5, -8, 5.8), 37, GLADE),
    city_loading=((3.5, 25, 4.2), (-4, -8, 4.8), 32, EVENING),
    module_switch=((-3.5, 25, 4.2), (4.5, -8, 5.6), 31, NIGHT),
)
for name, arguments in VIEWS.items():
    drawn(f'backgrounds/{name}', args=arguments, quality=84)(view)
    drawn(f'snow/backgrounds/{name}', args=arguments, quality=65)(snowed_in)
