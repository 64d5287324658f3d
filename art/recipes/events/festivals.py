"""What belongs to the events' windows: their heroes, goals and coins, and the leagues' crests."""
from .chests import casket, chests, crowned_chest, hamper, trunk
from .panorama import *
from .reef import SHELL, starfish

HERO = FRONT.but(size=(256, 256), outline=3, samples=20)
SMALL = FRONT.but(size=(128, 128), samples=20)
BLACK = enamel('#20242e')
GREENSKIN, BELLY = enamel('#7cc850', 0.08), enamel('#f4efb0', 0.08)
PEARL = enamel('#f4dce8', 0.05)


def eyes(y, z, apart, size=0.1, white=IVORY):
    for x in (-apart, apart):
        ball(x, y, z, size, white)
        ball(x, y + size * 0.62, z, size * 0.62, BLACK)
        ball(x - size * 0.2, y + size * 1.15, z + size * 0.25, size * 0.16, IVORY)


# The turtle looks to the right. Its flippers are pictures of their own, hinged at their roots.
def turtle():
    skin, plate_paint = enamel('#5fb87a'), enamel('#c07a3a')
    with place(scale=(1.35, 0.8, 0.72)):
        ball(-0.1, 0, 0, 0.62, plate_paint)
        for i, (x, z) in enumerate(((-0.5, 0.2), (-0.18, 0.36), (0.18, 0.28), (-0.34, -0.12), (0.02, -0.02))):
            ball(x, 0.4, z, 0.17, plate_paint.but(('#e0a050', '#d89048')[i % 2]), 0.95)
    ball(-0.1, 0.1, -0.26, 0.5, BELLY, 0.34)
    tube([(0.62, 0, 0, 0.19), (0.95, 0, 0.18, 0.17)], skin)
    ball(1.08, 0.02, 0.3, 0.3, skin, 0.92)
    ball(1.16, 0.25, 0.38, 0.1, IVORY)
    ball(1.19, 0.33, 0.38, 0.06, BLACK)
    stroke([(1.12, 0.14), (1.24, 0.1), (1.34, 0.18)], 0.022, BLACK, 0.27)
    tube([(-0.86, 0, -0.05, 0.12), (-1.16, 0, -0.12, 0.02)], skin)


def flipper(length):
    sheet(
        lambda u, v: ((u - 0.5) * (0.3 + 0.5 * math.sin(v * 2.6)) - 0.5 * v * v, 0.03 * math.sin(u * 9), -v * length),
        enamel('#4fa86c'), 8, 10, 0.14,
    )


def half_shell(up):
    for i in range(11):
        a = (i - 5) * 0.26
        path = [(0, 0, 0)] + [(math.sin(a) * r * 1.2, 0.5 * math.sin(r * 2.2), up * math.cos(a) * r * (0.62 if up > 0 else 0.4)) for r in (0.4, 0.8, 1.1)]
        tube([(x, y, z, 0.09 + 0.1 * k / 3) for k, (x, y, z) in enumerate(path)], SHELL.but(('#f0a8d0', '#d888c0')[i % 2]), 10, 3)


def pearl():
    ball(0, 0, 0, 1, PEARL)


# The frog is what the sorcerers turned their pupil into.
def frog():
    with place(z=-0.55):
        ball(0, 0, 0.35, 0.62, GREENSKIN, 0.82)
        ball(0, 0.18, 0.26, 0.5, BELLY, 0.82)
        ball(0, 0.06, 0.98, 0.52, GREENSKIN, 0.78)
        eyes(0.36, 1.3, 0.28, 0.17)
        stroke([(-0.3, 0.93), (-0.12, 0.84), (0.12, 0.84), (0.3, 0.93)], 0.028, BLACK, 0.5)
        for s in (-1, 1):
            tube([(s * 0.5, 0, 0.3, 0.2), (s * 0.82, 0.1, 0.25, 0.17), (s * 0.6, 0.3, -0.1, 0.1), (s * 0.92, 0.42, -0.14, 0.09)], GREENSKIN)
            tube([(s * 0.42, 0.25, 0.5, 0.1), (s * 0.46, 0.46, 0.1, 0.07), (s * 0.56, 0.56, -0.08, 0.08)], GREENSKIN)
        lathe(0, 0, 1.36, [(0.62, 0), (0.66, 0.05), (0.4, 0.1), (0.3, 0.45), (0.12, 0.85), (0, 1.02)], AMETHYST, 24, smooth=3)
        lathe(0, 0, 1.45, [(0.43, 0), (0.4, 0.13)], GOLD, 24)
        with place(0, 0.38, 1.78, scale=0.13):
            star()


def gate():
    for i in range(16):
        a = i * math.tau / 16
        with place(1.0 * math.cos(a), 0, 1.0 * math.sin(a), lean=-math.degrees(a)):
            box(-0.17, -0.2, -0.19, 0.34, 0.4, 0.38, STONE.but('#a098c0'), 0.05)
    for i in range(4):
        a = i * math.tau / 4 + 0.785
        ball(1.0 * math.cos(a), 0.24, 1.0 * math.sin(a), 0.13, enamel('#8ff0e0', 0.9))


def vortex():
    for arm in range(5):
        line = [around(0.08 + 0.085 * i, 1, arm * 72 + i * 26)[0] for i in range(11)]
        paint = enamel(('#8ff0e0', '#c080ff')[arm % 2], 0.9)
        tube([(x, 0.02 * i, z, 0.05 + 0.1 * math.sin(i * 0.3)) for i, (x, z) in enumerate(line)], paint)


def egg(paint, *stripes):
    lathe(0, 0, 0, [(0, -1), (0.45, -0.86), (0.72, -0.4), (0.74, 0), (0.58, 0.5), (0.3, 0.88), (0, 1)], paint, smooth=5)
    for i, stripe in enumerate(stripes):
        z = (-0.35, 0.1, 0.5)[i]
        r = (0.75, 0.74, 0.6)[i]
        for k in range(22):
            a = k * math.tau / 22
            ball(r * math.cos(a), r * math.sin(a), z + 0.07 * (-1) ** k, 0.085, stripe, seg=8)


def basket_of_eggs():
    with place(z=-0.5):
        lathe(0, 0, 0, [(0.62, 0), (0.9, 0.55), (0.96, 0.62), (0.84, 0.6), (0.6, 0.2)], THATCH, 26, 0.02)
        tube([(0.92 * math.cos(a), 0, 0.55 + 1.1 * math.sin(a), 0.07) for a in np.linspace(0, math.pi, 11)], THATCH)
        for x, y, paint, dots in ((-0.42, 0.1, ROSE, IVORY), (0.05, 0.25, JADE, AMBER), (0.46, 0.05, SAPPHIRE, IVORY), (0.2, -0.2, AMBER, RUBY)):
            with place(x, y, 0.7, lean=x * 30, scale=0.36):
                egg(paint, dots, dots)


def crest(metal, face, rank):
    fitted((laurel, metal), z=-0.04, size=2.0, y=-0.3)
    fitted((shield, face, metal), z=0.02, size=1.35)
    fitted((star, IVORY), z=0.05, size=0.66, y=0.3)
    if rank < 2:
        fitted((crown, face), z=0.82, size=0.72, y=0.4)


def streamer(metal, cloth):
    box(-0.62, -0.04, 0.95, 1.24, 0.1, 0.1, metal, 0.03)
    for s in (-1, 1):
        ball(s * 0.66, 0, 1, 0.1, metal)
    sheet(lambda u, v: ((u - 0.5) * 1.05, 0.06 * math.sin(v * 7 + u * 2), 0.95 - v * (1.6 + 0.34 * abs(2 * u - 1))), cloth, 10, 12, 0.05)
    with place(0, 0.12, 0.25, scale=0.3):
        star(metal)


def roundel(metal, face):
    disc(face, metal)
    fitted((star, metal), size=0.95, y=0.25)


LEAGUES = (
    (SILVER.but('#c8f4ff', glow=0.2), enamel('#4ac8f0', 0.2)), (GOLD, RUBY), (SILVER, SAPPHIRE), (GOLD.but('#d08a4a'), EMERALD), (GOLD.but('#b0683c'), enamel('#a87a58')),
)
for rank, (metal, face) in enumerate(LEAGUES):
    icons('leagues', 'events/leagues/', {
        f'decoration_{rank}': (crest, metal, face, rank), f'banner_{rank}': (streamer, metal, face), f'circle_{rank}': (roundel, metal, face),
    }, FRONT.but(size=(160, 160), samples=20))

icons('things', 'events/scroll_aquatic/', {
    'turtle': turtle, 'flipper': (flipper, 1.3), 'fin': (flipper, 0.8), 'shell_top': (half_shell, 1), 'shell_bottom': (half_shell, -1),
}, HERO)
icons('things', 'events/scroll_aquatic/', {
    'pearl': pearl, 'tokens': (upon, (disc, JADE, GOLD), (starfish, AMBER), 1.2),
}, SMALL.but(size=(160, 160)))
chests('events/scroll_aquatic/', (enamel('#3fa8a0'), SILVER), (enamel('#3f73d0'), GOLD), (enamel('#d05a8a'), PALE_GOLD), shapes=(hamper, chest, casket))
icons('things', 'events/scroll_sorcerers/', {'frog': frog, 'gate': gate, 'vortex': vortex}, HERO)
icons('things', 'events/scroll_sorcerers/', {
    'stardust': (upon, (disc, AMETHYST, SILVER), star, 1.2), 'tokens': (upon, (disc, enamel('#4a3a8a'), GOLD), (rune, JADE), 1.2),
}, SMALL.but(size=(160, 160)))
chests('events/scroll_sorcerers/', (enamel('#6a8a4a'), COPPER), (enamel('#6a48b0'), SILVER), (enamel('#3a3f8a'), GOLD), shapes=(trunk, casket, crowned_chest))
icons('things', 'events/theater_easter/', {
    'egg': (egg, ROSE, IVORY, AMBER, IVORY), 'tokens': (upon, (disc, EMERALD, GOLD), (egg, AMBER, IVORY, RUBY), 1.3), 'banner': basket_of_eggs,
}, SMALL.but(size=(160, 160)))
chests(
    'events/theater_easter/', (enamel('#8ac850'), PALE_GOLD), (enamel('#f0a0b8'), GOLD), (enamel('#58b8e8'), GOLD), (enamel('#f0c040'), SILVER),
    (enamel('#b070d8'), GOLD),
)
