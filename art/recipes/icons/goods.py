"""The nine goods, and the coins, stones and containers that many icons share."""
import random

from .arms import hammer, saw
from .layout import *
from .signs import *


def coin(x, y, z, r=0.42, t=0.12, paint=GOLD.but('#f8b01c', glow=0.05)):
    lathe(x, y, z, [(r, 0), (r, t), (r * 0.8, t), (r * 0.8, t * 0.72), (0, t * 0.72)], paint, 32, 0.018)


def coins():
    with standing(0):
        for x, y, count in ((-0.3, -0.3, 8), (0.48, -0.1, 4)):
            for i in range(count):
                coin(x + 0.025 * (i % 3), y, i * 0.135)
    with place(-0.02, 0.75, 0.12, tip=78, turn=14):
        coin(0, 0, -0.05, 0.52, 0.13)
        plate(spiked(5, 0.32, 0.16), 0.02, 0.07, PALE_GOLD, 0.02)


def brilliant(shades=('#1f74e6', '#3f9cf8', '#1558c4', '#62bcff', '#a8e0ff')):
    paints = [enamel(shade, 0.22) for shade in shades]
    table, girdle = [(x, y, 0.46) for x, y in around(0.48, 8, 22.5)], [(x, y, 0.1) for x, y in around(0.82, 8)]
    with standing(8, 12):
        for i in range(8):
            j = (i + 1) % 8
            facets = (girdle[i], girdle[j], table[i]), (table[i], table[j], girdle[j]), (girdle[i], girdle[j], (0, 0, -0.85))
            for k, facet in enumerate(facets):
                add([*facet, (0, 0, 0)], [(0, 1, 2), (0, 1, 3), (1, 2, 3), (0, 2, 3)], paints[(i * (k + 1) + k) % 4])
        add(table, [tuple(range(8))], paints[4])


def diamond():
    brilliant()
    sparkle(-0.42, 0.3, 0.3)


def shard(paint, r=0.3, h=1.4):
    lathe(0, 0, 0, [(r * 0.65, 0), (r, h * 0.72), (0, h)], paint, 6, 0.02)


def crystals(paint=enamel('#5fd8ee', 0.18)):
    with standing(10, 12):
        for x, y, lean, r, h in (
            (0, 0, 4, 0.36, 1.8),
            (-0.2, 0.1, -32, 0.27, 1.25),
            (0.22, 0.1, 34, 0.28, 1.35),
            (0, 0.4, -8, 0.2, 0.75),
        ):
            with place(x, y, 0, lean=lean):
                shard(paint, r, h)
        for x, y in ((-0.35, 0.25), (0.35, 0.3), (0, 0.5)):
            rock(x, y, -0.1, 0.32, STONE.but('#8d8aa0'))


def gems():
    fitted((brilliant, ('#1f9e48', '#3cc462', '#157a38', '#70e08a', '#b0f5b8')), -0.5, 0.42, 1.1, -0.6, -22)
    fitted((brilliant, ('#8a3cd8', '#a860f0', '#6a28b0', '#c48cff', '#e2c4ff')), 0.55, 0.36, 1.05, -0.6, 24)
    fitted((brilliant, ('#d81c38', '#f5404e', '#a8102c', '#ff7078', '#ffb0b0')), 0, -0.25, 1.5, 0.3)


def marble():
    stone = Paint('#f6f1e8', 'stone', rough=0.2, mottle=0.1, bump=0.02, tint=0.03)
    with standing():
        box(-0.72, -0.55, 0, 1.44, 1.1, 0.42, stone, 0.05)
        for vein in ([(-0.6, 0.36), (-0.3, 0.24), (-0.15, 0.05)], [(0.15, 0.38), (0.32, 0.2), (0.6, 0.12)]):
            stroke(vein, 0.016, stone.but('#8f96a8'), y=0.55)
        lathe(0, 0, 0.42, [(0.5, 0), (0.52, 0.08), (0.4, 0.17)], stone, 32, 0.01)
        plate(spiked(12, 0.4, 0.33), 0.56, 0.66, stone.but('#e6e4e6'))
        box(-0.5, -0.42, 1.3, 1, 0.84, 0.14, stone, 0.03)
        for x in (-0.46, 0.46):
            tube([(x, -0.42, 1.2, 0.17), (x, 0.44, 1.2, 0.17)], stone, 16, 1)


def ingots(paint=SILVER.but('#8faed2')):
    with standing(30, 24):
        for x, z in ((-0.4, 0), (0.4, 0), (0, 0.38)):
            box(x - 0.38, -0.66, z, 0.76, 1.32, 0.38, paint, 0.05, 0.09)


def planks():
    with standing(38, 24):
        for layer in range(3):
            for i in range(2):
                box(-0.9 + random.uniform(-0.1, 0.1), i * 0.47 - 0.46, layer * 0.23, 1.8, 0.44, 0.2, OAK, 0.03)
        for x in (-0.45, 0.45):
            box(x - 0.06, -0.49, -0.02, 0.12, 0.98, 0.71, LEATHER.but('#7b4423'), 0.03)


def rolled(ribbon=RUBY):
    lathe(0, 0, 0, [(0.12, -0.85), (0.25, -0.9), (0.23, 0), (0.25, 0.9), (0.17, 0.9), (0.16, 0.7)], PAPER, 24)
    lathe(0, 0, 0.7, [(0.09, 0), (0.09, 0.26)], PAPER.but('#d8b878'), 12)
    lathe(0, 0, -0.11, [(0.255, 0), (0.255, 0.22)], ribbon, 24)


def scrolls():
    for x, y, z, lean, ribbon in ((-0.25, 0, 0.25, 28, SAPPHIRE), (0.3, 0, -0.2, 66, EMERALD), (0, 0.4, 0, 46, RUBY)):
        with place(x, y, z, lean=lean, tip=24):
            rolled(ribbon)


def silk():
    cloth = Paint('#e0409a', rough=0.32, mottle=0.03, bump=0, tint=0, sheen=0.6)
    with standing(28, 22):
        tube([(-0.7, 0, 0.5, 0.38), (0.7, 0, 0.5, 0.38)], cloth, 28, 1)
        tube([(-0.92, 0, 0.5, 0.11), (0.92, 0, 0.5, 0.11)], OAK, 14, 1)
        for left, right, paint, out in ((-0.7, 0.7, cloth, 0), (-0.6, -0.5, GOLD, 0.02), (0.5, 0.6, GOLD, 0.02)):

            def drape(u, v):
                x = left + (right - left) * u
                return x, 0.38 + out + v * v * 0.5 + 0.07 * v * math.sin(x * 9), 0.55 - v * 0.95 + 0.2 * v**3

            sheet(drape, paint, 20, 10)


def flask(liquid=enamel('#48d040', 0.25)):
    glass = enamel('#cdeef5', 0.12)
    with standing(0, 12):
        lathe(0, 0, 0, [(0.35, -0.72), (0.66, -0.42), (0.74, 0), (0.66, 0.3)], liquid, 36, smooth=4)
        lathe(0, 0, 0, [(0.66, 0.3), (0.45, 0.56), (0.24, 0.74), (0.22, 1.05)], glass, 36, smooth=4)
        hoop(0.25, 0.075, GOLD, 1.02)
        lathe(0, 0, 1, [(0.17, 0), (0.22, 0.32)], BARK, 16, 0.03)
    for x, z, r in ((0.2, -0.3, 0.09), (0.36, -0.08, 0.06), (0.05, -0.05, 0.05)):
        ball(x, 0.7, z, r, glass)
    stroke([(-0.45, 0.05), (-0.47, -0.18), (-0.38, -0.38)], 0.045, IVORY.but(glow=0.6), y=0.62)


def magic_dust():
    dust = Paint('#ff9be6', 'felt', glow=0.35, mottle=0.2, bump=0.6)
    with standing(0):
        lathe(0, 0, 0, [(0.45, 0), (0.78, 0.25), (0.76, 0.65), (0.55, 0.95), (0.68, 1.12)], BLUE.but('#6a38b8'), smooth=4)
        hoop(0.66, 0.1, BLUE.but('#9468e0'), 1.12)
        hoop(0.58, 0.05, GOLD, 0.93)
        lathe(0, 0, 1.1, [(0.62, 0), (0.34, 0.26), (0, 0.5)], dust, smooth=3)
    for x, z, r in ((-0.5, 1.55, 0.26), (0.52, 1.62, 0.2)):
        sparkle(x, z, r)
    sparkle(0, 0.25, 0.3, 1, GOLD)


def bag(paint=LEATHER.but('#c98d4e')):
    def gathered(p):
        fold = 1 + 0.09 * math.sin(math.atan2(p.y, p.x) * 8) * min(1, max(0, p.z - 0.3)) ** 2
        return V((p.x * fold, p.y * fold, p.z))

    with warped(gathered):
        lathe(
            0, 0, 0, [(0.4, 0), (0.76, 0.2), (0.74, 0.7), (0.3, 1.15), (0.3, 1.28), (0.52, 1.58), (0, 1.5)], paint, 64, smooth=4
        )
    hoop(0.31, 0.07, RED, 1.2)
    with place(0, 0.78, 0.5, scale=0.3):
        star()


def supplies():
    with standing():
        crate(-0.55, -0.55, 0, 1.1, OAK.but('#f2bf72'), OAK.but('#c9833c'))
        box(-0.38, -0.38, 1.08, 0.76, 0.76, 0.04, DARKWOOD, 0)
    with place(-0.15, 0.5, 0.9, lean=-22, scale=0.66):
        hammer()
    with place(0.25, 0.4, 0.7, lean=24, scale=0.72):
        saw()


def chest(wood=OAK, metal=GOLD):
    lid = [(x * 0.55, 0.7 + z * 0.48) for x, z in around(1, 11, -90, 180)]
    with standing():
        box(-0.8, -0.55, 0, 1.6, 1.1, 0.68, wood, 0.04)
        with place(turn=90):
            slab(lid, 1.6, wood, 0.03, y=-0.8)
            for y in (-0.83, 0.61):
                slab([(-0.59, -0.02)] + [(x * 1.08, z + 0.04) for x, z in lid] + [(0.59, -0.02)], 0.22, metal, 0.03, y=y)
                slab([(-0.42, 0.12)] + [(x * 0.76, z * 0.88) for x, z in lid] + [(0.42, 0.12)], 0.24, wood, 0.01, y=y - 0.01)
        box(-0.8, 0.5, 0.62, 1.6, 0.09, 0.12, metal)
        box(-0.18, 0.55, 0.4, 0.36, 0.1, 0.44, metal, 0.05)
        ball(0, 0.64, 0.6, 0.07, INK)


def gift(paper=RUBY, ribbon=GOLD):
    with standing(30):
        box(-0.62, -0.62, 0, 1.24, 1.24, 0.9, paper, 0.04)
        box(-0.7, -0.7, 0.85, 1.4, 1.4, 0.28, paper, 0.05)
        for swap in (False, True):
            with place(swap=swap):
                box(-0.14, -0.64, 0, 0.28, 1.28, 0.9, ribbon)
                box(-0.14, -0.72, 0.83, 0.28, 1.44, 0.32, ribbon)
        for s in (-1, 1):
            tube([(0, 0, 1.15), (s * 0.3, 0, 1.58), (s * 0.6, 0, 1.45), (s * 0.4, 0, 1.22), (0, 0, 1.15)], ribbon, radius=0.1)


GOODS = dict(
    marble=marble,
    steel=ingots,
    planks=planks,
    crystal=crystals,
    scrolls=scrolls,
    silk=silk,
    elixir=flask,
    magic_dust=magic_dust,
    gems=gems,
)
