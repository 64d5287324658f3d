"""The enchanted forest through which the sorcerers fly."""
from recipes.city import cliffs, props
from recipes.city.casement import casement
from recipes.city.rocks import add_body, block, cut
from recipes.city.scenery import blooms

from .panorama import *

MOSS = Paint('#4d8a5c', 'felt', rough=1, mottle=0.14, bump=0.3, tint=0)
LEAVES = [FOLIAGE.but(c) for c in ('#7a58c0', '#4a78c8', '#b060b8', '#3f9a9a')]
GLEAM = enamel('#a5f0d4', 1.6)


def toadstool(size, cap):
    lathe(0, 0, -0.1, [(0.2 * size, 0), (0.13 * size, 0.5 * size), (0.12 * size, 1.05 * size)], IVORY, 16, smooth=3)
    lathe(0, 0, 0.85 * size, [(0.1 * size, 0.12 * size), (0.62 * size, 0), (0.58 * size, 0.2 * size), (0.3 * size, 0.46 * size), (0, 0.52 * size)], cap, 22, smooth=3)
    for i in range(9):
        a, r = i * 2.4, 0.14 + 0.045 * i
        ball(r * size * math.cos(a), r * size * math.sin(a), (1.36 - r * 0.5) * size, 0.06 * size, IVORY, seg=8)


def crooked_tower(height, roof):
    with place(lean=5):
        tower(0, 0, 0, 0.62, height, STONE.but('#8f88a8'), 0.28, 0.4, 0.04, crown=False)
        cone_roof(0, 0, height, 0.86, 1.7, roof)
        for i in range(3):
            with place(0.05, 0.6, 0.6 + i * height / 3.2, scale=1.7):
                casement(0.26, 0.36, '#fff0a8', '#f0912c', TIMBER, STONE.but('#a9a2c0'))


def islet():
    """A floating piece of the wood, on which a chest stands or the frog sits."""
    for i in range(11):
        a, far = i * 2.4, (0, 0.36, 0.52)[(i > 0) + (i > 4)]
        size = 0.62 - 0.32 * far
        body = block(-size, -size, -2.3 * size, 2 * size, 2 * size, 2.3 * size)
        for k in range(14):
            turn, steep = k * 2.4 + i, (0.12, 0.5, 1.1)[k % 3]
            out = V((math.cos(turn), math.sin(turn), -steep))
            body = cut(body, V((out.x, out.y, -0.75 * (k % 3))) * size * random.uniform(0.72, 0.9), out.normalized())
        with place(far * math.cos(a), 0.77 * far * math.sin(a)):
            add_body(body, STONE.but(random.choice(('#9a92b4', '#a59dbd', '#8f88a8')), glow=0.06), 0.03)
    with place(scale=(1, 0.77, 1)):
        lathe(0, 0, -0.05, [(0.9, -0.06), (1.0, 0.0), (1.0, 0.09), (0.7, 0.13), (0, 0.14)], MOSS.but('#5f9a58'), 40, smooth=3)
    for i in range(70):
        a = i * 2.4
        x, y, low = math.cos(a), 0.77 * math.sin(a), 0.08 + 0.2 * abs(math.sin(a * 3.5)) ** 2
        paint = GRASS.but(('#5f9a58', '#6aa258', '#568f56')[i % 3], tint=0, bump=0, glow=0.1)
        cliffs.blade((x, y, 0.05), (x * 1.03, y * 1.03, -low), 0.24, paint)
    for i in range(40):
        a, r = i * 2.4, random.uniform(0.72, 0.94)
        with place(r * math.cos(a), 0.77 * r * math.sin(a), 0.06, turn=45):
            cliffs.tussock(0, 0, 0, random.uniform(0.1, 0.18))
    for x, y, cap in ((-0.8, 0.25, RED), (0.82, 0.16, BLUE), (0.7, 0.34, BLUE)):
        with place(z=0.05):
            mushroom(x, y, 1.1, cap)
    for x, z, size, lean in ((0.3, -0.72, 0.5, 160), (-0.38, -0.6, 0.36, 200)):
        with place(x, 0.35, z, lean=lean):
            props.crystals(size, enamel('#8ff0e0', 0.4), 4)


def path(x):
    """The y of the path's middle."""
    return 0.4 + 0.9 * math.sin(x * 0.42) + 0.3 * math.sin(x * 1.1)


def on_ground(x, y, **how):
    """As `place`, on the surface of the ground."""
    return place(x, y, level(x, y) + 0.15, **how)


def flagstones():
    for i in range(150):
        x = -15 + i // 2 * 0.4
        y = path(x) + (0.42, -0.42)[i % 2] + 0.1 * math.sin(i * 5.3)
        spot = [(x + 0.25 * math.cos(t) + 0.2 * (i % 2), y + 0.36 * math.sin(t)) for t in np.linspace(0, 6, 8) + i]
        plate(spot, level(x, y) + 0.12, 0.08, STONE.but('#8f88a8'), 0.03)


def grass(chance):
    """Blades and flowers, as the city's grass has them. The path stays free."""
    for i in range(1200):
        x, y = chance.uniform(-14, 14), chance.uniform(-6.4, 3.3)
        if abs(y - path(x)) > 0.95:
            with on_ground(x, y, turn=45):
                if i % 13:
                    cliffs.tussock(0, 0, 0, chance.uniform(0.12, 0.25))
                else:
                    blooms(*((CREAM, YELLOW), (ROSE, VIOLET))[i % 2])


def glowing_path():
    ridge(-10, -0.7, Paint('#5d5a9c', rough=1, glow=0.22, tint=0.02), 4, 3.2, 2.2)
    ground(MOSS)
    flagstones()
    chance = random.Random(11)
    for i in range(17):
        x, y = -14 + i * 1.75 + chance.uniform(-0.4, 0.4), chance.uniform(-6.3, -4.8)
        round_tree(x, y, level(x, y), chance.uniform(2.7, 3.9), LEAVES[i * 3 % 4].but(tint=0.04), BARK.but('#5a4668'), i)
    for x, h, roof in ((-12.6, 3.4, AMETHYST), (0.8, 4.2, SLATE), (9.7, 3.1, AMETHYST)):
        with on_ground(x, -3.8):
            crooked_tower(h, SLATE.but('#6a48a8') if roof is AMETHYST else roof)
    for i in range(15):
        x = -13 + i * 1.85 + chance.uniform(-0.4, 0.4)
        with on_ground(x, chance.uniform(-3, -1.4), turn=chance.uniform(-20, 20)):
            (
                lambda: toadstool(chance.uniform(0.9, 1.6), (RUBY, AMETHYST, SAPPHIRE)[i % 3]),
                lambda: props.crystals(1.3, enamel(('#8ff0e0', '#d090ff')[i % 2], 0.5)),
                lambda: lamp_post(0, 0, 0, 1.9, GLEAM),
            )[i % 3]()
    for i in range(30):
        x = chance.uniform(-13, 13)
        y = chance.uniform(path(x) + 1, 3.2)
        with on_ground(x, y):
            if i % 3:
                bush(0, 0, 0, chance.uniform(0.2, 0.34), LEAVES[i % 4].but('#4f9a6a'), (ROSE, IVORY)[i % 2] if i % 2 else None)
            else:
                mushroom(0, 0, 2.2, (RED, BLUE)[i % 2])
    grass(chance)
    laid(cauldron, -2.8, -1.9, level(-2.8, -1.9) + 0.15, 1)
    for i, (x, z) in enumerate(((-11.6, 6.4), (-6.1, 6.6), (4.6, 6.5), (12, 6.3))):
        fitted((book, (SAPPHIRE, RUBY, JADE)[i % 3]), x, z, 0.5, -1, (12, -16, 20, -8)[i])


sprite(
    'events/scroll_sorcerers/panorama',
    LONG.but(elevation=12, view=(-13.5, -1, 13.5, 8)),
    args=(glowing_path,),
    finish=air(('#3a2f78', '#6a4fa8', '#c080b0', '#e8a890'), '#ffd8c8', 0.12),
    quality=80,
)(build)
sprite('events/scroll_sorcerers/islet', FRONT.but(elevation=16, size=(288, 216), fill=0.98, outline=0), quality=88)(islet)
