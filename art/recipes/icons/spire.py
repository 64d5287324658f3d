"""What lies and stands on the points of the spire."""
from ..city.monuments import *
from ..city.spire import lonely_spire
from .goods import GOLD, SILVER, chest, standing
from .layout import *

SPIRIT, LEGEND = Paint('#58e8d8', rough=0.15, glow=0.55, mottle=0.05, bump=0), enamel('#e8a018', 0.12)
PALE_WOOD, DARK_WOOD = OAK.but('#e0b070'), OAK.but('#7a4a30')


def open_chest(wood=OAK, metal=GOLD, treasure=PALE_GOLD):
    lid = [(x * 0.55, z * 0.48) for x, z in around_half()]
    with standing():
        box(-0.8, -0.55, 0, 1.6, 1.1, 0.68, wood, 0.04)
        box(-0.8, 0.5, 0.56, 1.6, 0.09, 0.14, metal)
        box(-0.18, 0.55, 0.34, 0.36, 0.1, 0.34, metal, 0.05)
        for i in range(38):
            x, y = random.uniform(-0.6, 0.6), random.uniform(-0.35, 0.4)
            with place(x, y, 0.66 + 0.24 * (1 - abs(x)) * random.uniform(0.5, 1), turn=random.uniform(0, 180), lean=random.uniform(-40, 40)):
                lathe(0, 0, 0, [(0.13, 0), (0.13, 0.04)], treasure.but(None, glow=0.3), 14)
        with place(0, -0.55, 0.7, tip=-62), place(0, 0.55, 0), place(turn=90):
            slab(lid, 1.6, wood, 0.03, y=-0.8)
            for y in (-0.83, 0.61):
                slab([(x * 1.08, z * 1.08) for x, z in lid], 0.22, metal, 0.03, y=y)


def around_half():
    return [(math.cos(i * math.pi / 10), math.sin(i * math.pi / 10)) for i in range(11)]


def spire_gate(stone, roof, light, is_grand=False):
    with place(turn=-14):
        h = 1.5 if is_grand else 1.2
        for s in (-1, 1):
            tower(s * 0.78, 0, 0, 0.26, h, stone, 0.15, 0.2)
            cone_roof(s * 0.78, 0, h + 0.08, 0.34, 0.62, roof)
        slab(arch(1.2, h * 0.92), 0.34, stone, 0.03, y=-0.17)
        slab(arch(0.96, h * 0.8), 0.08, PLANK.but('#8a4a24'), 0.01, y=0.15)
        for x in (-0.3, 0, 0.3):
            box(x - 0.02, 0.22, 0.04, 0.04, 0.03, h * 0.6, IRON, 0.005)
        box(-0.46, 0.21, h * 0.2, 0.92, 0.05, 0.07, BRASS, 0.01)
        box(-0.46, 0.21, h * 0.46, 0.92, 0.05, 0.07, BRASS, 0.01)
        with place(0, 0.1, h * 0.86):
            crystals(0.6 if is_grand else 0.4, light, 4)
        for s in (-1, 1):
            lantern(s * 0.78, 0.36, h * 0.42, 1.3, GLOW, GILT, 0)
        if is_grand:
            for s in (-1, 1):
                with place(s * 0.78, 0.3, h * 0.9):
                    banner(0, 0, 0.26, 0.62, roof, out=0.01)


def orb():
    ball(0, 0, 0, 0.8, SPIRIT, 1, 30)
    for i, turn in enumerate((20, -35)):
        with place(lean=turn, tip=62):
            ring(1.02 - 0.06 * i, 0.05, GOLD, 0)
    for x, z, r in ((-0.85, 0.75, 0.13), (0.9, 0.6, 0.1), (0.7, -0.85, 0.12)):
        ball(x, 0.3, z, r, SPIRIT)


def gem(stone, metal):
    with place(z=0.15):
        crystals(1.7, stone, 5)
    lathe(0, 0, -0.1, [(0.62, 0), (0.72, 0.1), (0.5, 0.26), (0.44, 0.34)], metal, 24, 0.02)


def little_spire():
    with place(turn=45):
        lonely_spire(GLOW, glass('#8ff0ff', 0.8))


CHESTS = dict(
    chest_small=(PALE_WOOD, SILVER), chest_medium=(OAK, GOLD), chest_boss=(DARK_WOOD, GOLD),
    mysterychest_rare=(SAPPHIRE, SILVER), mysterychest_epic=(AMETHYST, GOLD), mysterychest_legendary=(LEGEND, PALE_GOLD),
)
MIDDLE = LARGE.but(size=(200, 200), samples=20)

icons('pieces', 'spire/pieces/', {name: (chest, *look) for name, look in CHESTS.items()}, MIDDLE)
icons('pieces', 'spire/pieces/', {f'{name}_open': (open_chest, *look) for name, look in CHESTS.items()}, MIDDLE)
icons('pieces', 'spire/pieces/', dict(
    gate=(spire_gate, MASONRY, BLUE, glass('#62cdf5', 0.5)),
    gate_final_1=(spire_gate, MASONRY.but('#e8d0a0'), RED, glass('#ffc95c', 0.8), True),
    gate_final_2=(spire_gate, WHITESTONE.but('#d8c0e8'), VIOLET, glass('#c58bff', 0.8), True),
), LARGE.but(size=(300, 300), samples=20))
icons('pieces', 'spire/pieces/', dict(
    orb=orb,
    crystal_locked=(gem, Paint('#7c86a4', rough=0.3), IRON),
    crystal_available=(gem, glass('#58c8f0', 0.5), SILVER),
    crystal_reached=(gem, glass('#ffb83a', 0.6), GOLD),
), LARGE.but(size=(160, 160), samples=24))
icons('pieces', 'spire/pieces/', dict(spire_icon=little_spire), LARGE.but(size=(160, 160), elevation=12, samples=24))
