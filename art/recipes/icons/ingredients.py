"""What the witch puts into her cauldron."""
from .objects import *

MOON, ICE, RUST = enamel('#bcd6ff', 0.3), enamel('#8fdcf5', 0.2), Paint('#c8682c', 'felt', rough=1, mottle=0.2, tint=0.25)
GLASS = Paint('#cfe6ee', rough=0.1, mottle=0.02, bump=0, tint=0, edge=0.6)


def moon_flower():
    for ring, (count, reach, paint) in enumerate(((7, 1, MOON), (6, 0.66, IVORY.but(glow=0.3)))):
        for x, z in around(reach, count, ring * 26):
            leaf([(0, 0.1 * ring, 0), (x * 0.6, 0.18 + 0.1 * ring, z * 0.6), (x, 0.05 + 0.1 * ring, z)], 0.6 * reach, paint,
                 side=(z, 0, -x), out=(0, 1, 0), thick=0.05)
    ball(0, 0.32, 0, 0.2, GOLD.but(glow=0.3))


def toadstool(cap=RUBY):
    lathe(0, 0, 0, [(0.26, -0.9), (0.2, -0.3), (0.17, 0.15)], IVORY, smooth=4)
    lathe(0, 0, 0, [(0.2, 0.1), (0.82, -0.02), (0.72, 0.4), (0.32, 0.72), (0, 0.8)], cap, smooth=5)
    for x, z, r in ((-0.3, 0.36, 0.14), (0.22, 0.5, 0.11), (0.05, 0.16, 0.12), (0.5, 0.2, 0.1), (-0.56, 0.12, 0.08)):
        ball(x, math.sqrt(max(0, 0.66 - x * x)) * (1 - z * 0.55), z, r, IVORY, 0.9)


def toadstools():
    fitted((toadstool, AMBER), 0.46, -0.28, 1.25, -0.3, lean=16)
    fitted(toadstool, -0.24, 0.06, 1.8, 0.2, lean=-7)


def ember_root():
    bark, ember = LEATHER.but('#6b3a26'), AMBER.but('#ff7a1c', glow=0.9)
    tube([(0.1, 0, 1, 0.12), (0, 0.1, 0.5, 0.3), (-0.05, 0.1, 0, 0.34), (0.1, 0, -0.5, 0.2), (-0.1, 0, -1.05, 0.03)], bark, 14)
    for path in (
        [(-0.1, 0.1, 0.1, 0.16), (-0.5, 0.2, -0.05, 0.12), (-0.85, 0.1, -0.45, 0.03)],
        [(0.1, 0.1, -0.05, 0.15), (0.5, 0.2, -0.25, 0.1), (0.72, 0.1, -0.7, 0.02)],
        [(0.1, 0, 0.4, 0.12), (0.48, 0.1, 0.35, 0.08), (0.8, 0, 0.08, 0.02)],
    ):
        tube(path, bark, 12)
    for path in ([(-0.12, 0.42), (-0.02, 0.16), (-0.14, -0.12), (0.02, -0.42)], [(0.12, 0.62), (0.2, 0.36), (0.1, 0.2)]):
        stroke(path, 0.05, ember, 0.4)
    for x, z, r in ((0.02, 1.12, 0.3), (-0.24, 1, 0.2), (0.3, 1.02, 0.18)):
        lathe(x, 0.1, z - 0.2, [(r * 0.6, 0), (r, r * 0.8), (r * 0.5, r * 1.8), (0, r * 2.9)], ember, smooth=4)


def dragon_scales():
    outline = smooth(mirrored([(0, -1), (0.55, -0.45), (0.72, 0.25), (0.4, 0.8), (0, 0.9)]))
    for x, z, y, lean, paint in ((-0.5, 0.15, 0, -20, JADE), (0.5, 0.1, 0.2, 20, EMERALD), (0, -0.2, 0.45, 0, TEAL.but('#18b394', rough=0.25))):
        with place(x, y, z, lean=lean):
            rimmed(outline, paint, GOLD, 0.86)
            stroke([(0, 0.55), (0, -0.6)], 0.045, GOLD, 0.07)


def star_salt():
    with standing(0, 14):
        lathe(0, 0, 0, [(0.4, -0.9), (0.78, -0.55), (0.92, -0.05), (0.86, 0), (0, -0.1)], AMETHYST, smooth=3)
        hoop(0.9, 0.07, GOLD, -0.02)
        ball(0, 0, -0.06, 0.8, IVORY.but(glow=0.25), 0.42)
    for x, z, size, lean in ((-0.42, 0.42, 0.3, -14), (0.36, 0.5, 0.36, 18), (-0.02, 0.86, 0.28, 5), (0.02, 0.32, 0.24, 30)):
        with place(x, 0.75, z, scale=size, lean=lean):
            star(PALE_GOLD.but(glow=0.5))


def feather(paint, tip):
    path = [(0, 0, -0.75), (0.06, 0.05, 0), (0, 0, 1.1)]
    leaf(path, 0.72, paint, side=(1, 0, 0), out=(0, 1, 0), thick=0.05, blunt=0.5)
    for z in (0.15, 0.48, 0.8):
        stroke([(-0.26 + z * 0.1, z + 0.1), (0.03, z - 0.06), (0.3 - z * 0.1, z + 0.1)], 0.05, tip, 0.1)
    tube([(0, 0.12, -1.25, 0.05), (0.05, 0.14, 0, 0.055), (0, 0.1, 1, 0.02)], IVORY, 8)


def owl_feathers():
    fitted((feather, LEATHER.but('#b98a58'), LEATHER.but('#5e3a22')), 0.22, 0, 1.9, -0.1, lean=34)
    fitted((feather, CREAM, LEATHER.but('#9a6a40')), -0.2, 0, 1.95, 0.15, lean=-24)


def thunder_honey():
    with standing(0, 10):
        lathe(0, 0, 0, [(0.6, -0.9), (0.82, -0.6), (0.84, 0.2), (0.6, 0.5)], AMBER.but('#ffa51e', glow=0.3), smooth=4)
        lathe(0, 0, 0.46, [(0.62, 0), (0.72, 0.08), (0.7, 0.3), (0.5, 0.36)], CREAM.but('#e8d2a0'), bevel=0.03)
        hoop(0.64, 0.05, RUBY, 0.48)
    with place(0, 0.9, -0.2, scale=0.62):
        bolt(GOLD.but('#fff2a0', glow=0.7))


def frost_berries():
    for x, z, y, r in ((-0.42, -0.2, 0, 0.42), (0.44, -0.12, 0, 0.4), (0, -0.52, 0.3, 0.44), (0.04, 0.14, 0.2, 0.4)):
        ball(x, y, z, r, ICE.but(tint=0.06))
        sparkle(x - 0.12, z + 0.16, 0.15, y + 0.42)
    for s in (-1, 1):
        leaf([(0, 0, 0.45), (s * 0.4, 0.15, 0.75), (s * 0.95, 0.1, 0.6)], 0.5, JADE, side=(-s * 0.4, 0, 1), out=(0, 1, 0), thick=0.05)
    stroke([(0, 0.4), (0.04, 0.75), (0.16, 1)], 0.06, LEATHER)


def gold_leaf():
    with place(lean=24):
        leaf([(0, 0, -0.7), (0.05, 0.2, 0.2), (-0.05, 0.05, 1.15)], 1.35, GOLD.but(glow=0.25), side=(1, 0, 0), out=(0, 1, 0), thick=0.07)
        stroke([(0.02, -1.2), (0, -0.6), (0.04, 0.1), (-0.02, 0.85)], 0.06, COPPER, 0.24)
        for z in (-0.25, 0.15, 0.5):
            for s in (-1, 1):
                stroke([(0, z), (s * 0.36 * (1 - z * 0.4), z + 0.3)], 0.035, COPPER, 0.22)


def rust_moss():
    with standing(12, 14):
        lathe(0, 0, 0, [(0.7, -0.8), (0.95, -0.5), (0.8, 0.05), (0.4, 0.3), (0, 0.35)], STONE.but('#8f8a94'), smooth=4, faceted=True)
    for i, (x, z) in enumerate(((-0.5, 0.1), (0, 0.36), (0.5, 0.12), (-0.24, 0.24), (0.28, 0.3), (-0.72, -0.22), (0.74, -0.2), (0.05, 0.08))):
        ball(x, 0.35 + 0.25 * (i % 2), z, 0.3 - 0.02 * i, RUST.but('#d97a2e' if i % 2 else '#b6542a'), 0.85, 14)
    for x, z in ((-0.34, 0.72), (0.12, 0.9), (0.46, 0.62)):
        stroke([(x * 0.8, z - 0.45), (x, z)], 0.035, RUST, 0.5)
        ball(x, 0.5, z, 0.09, GOLD)


def cobweb():
    silk, frame = IVORY.but(glow=0.35), LEATHER.but('#8a5a34')
    spokes = around(1, 8, 22)
    for x, z in spokes:
        stroke([(0, 0), (x, z)], 0.028, silk, 0.05, 1)
    for r in (0.3, 0.55, 0.8):
        ring = [(x * r, z * r) for x, z in spokes]
        for (ax, az), (bx, bz) in zip(ring, ring[1:] + ring[:1]):
            stroke([(ax, az), ((ax + bx) * 0.44, (az + bz) * 0.44), (bx, bz)], 0.026, silk, 0.07, 3)
    with facing():
        hoop(1.02, 0.09, frame)
    ball(0.3, 0.25, -0.26, 0.17, AMETHYST)
    ball(0.42, 0.3, -0.1, 0.1, AMETHYST)
    for s in (-1, 1):
        for k in range(3):
            stroke([(0.3, -0.26), (0.3 + s * 0.26, -0.2 + k * 0.1 - 0.08), (0.3 + s * 0.34, -0.5 + k * 0.17)], 0.022, AMETHYST, 0.25, 2)


def bottled_fog():
    with standing(0, 8):
        lathe(0, 0, 0, [(0.5, -0.95), (0.78, -0.7), (0.8, -0.1), (0.3, 0.4), (0.26, 0.75)], GLASS.but('#9fc3d8', glow=0.15), smooth=5)
        lathe(0, 0, 0.7, [(0.32, 0), (0.32, 0.12), (0.24, 0.14), (0.26, 0.42)], PLANK, bevel=0.03)
        hoop(0.31, 0.06, GOLD, 0.62)
    for x, z, r in ((-0.32, -0.5, 0.24), (0.1, -0.62, 0.28), (0.4, -0.36, 0.2), (-0.08, -0.24, 0.24), (0.22, -0.02, 0.14)):
        ball(x, 0.62, z, r, IVORY.but('#eef4ff', glow=0.35), 0.8)


icons(
    'ingredients',
    'cauldron/ui_icon_',
    {
        'moonpetals': moon_flower,
        'toadstools': toadstools,
        'emberroot': ember_root,
        'dragonscales': dragon_scales,
        'starsalt': star_salt,
        'owlfeathers': owl_feathers,
        'thunderhoney': thunder_honey,
        'frostberries': frost_berries,
        'goldleaf': gold_leaf,
        'rustmoss': rust_moss,
        'cobwebs': cobweb,
        'bottledfog': bottled_fog,
    },
)
