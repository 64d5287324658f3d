"""The pieces of the merge boards: each on a token whose rim and beads tell its rank."""
from recipes.icons.products import *

PIECE, THING = FRONT.but(size=(144, 144), samples=24), FRONT.but(size=(192, 192), outline=3, samples=24)
RIMS = OAK, COPPER, SILVER, GOLD, JADE, AMETHYST


def ranked(token, face, rank, model):
    """The higher the rank, the finer the rim and the larger what stands on the token."""
    fitted((token, face, RIMS[rank - 1]), y=-0.5)
    fitted(model, 0, 0.14, 1.1 + 0.09 * rank, 0.35)
    for i in range(rank):
        ball((i - (rank - 1) / 2) * 0.24, 1.1, -0.76, 0.105, PALE_GOLD)
    if rank == len(RIMS):
        sparkle(0.62, 0.66, 0.36, 1.2)


def chain(theme, token, name, face, models):
    icons(
        'pieces', f'events/{theme}/', {f'{name}_{i}': (ranked, token, face, i, model) for i, model in enumerate(models, 1)}, PIECE
    )


def pebbles(vein=None):
    with standing(10, 20):
        for i, (x, y, r) in enumerate(((0, 0, 0.6), (-0.55, 0.3, 0.36), (0.5, 0.4, 0.3))):
            rock(x, y, 0, r, STONE.but('#9a93a8'))
            if vein:
                ball(x + 0.1, y + r * 0.75, r * 0.5, r * 0.36, vein)


def lump():
    with standing(15, 20):
        rock(0, 0, 0, 0.6, STONE.but('#8a7f86'))
        for x, y, z in ((-0.3, 0.48, 0.35), (0.2, 0.52, 0.5), (0.38, 0.4, 0.18), (0, 0.5, 0.1)):
            ball(x, y, z, 0.13, COPPER)


def anvil():
    with standing(20, 16):
        box(-0.5, -0.35, 0, 1, 0.7, 0.18, IRON.but('#6a6f86'), 0.03)
        box(-0.28, -0.22, 0.18, 0.56, 0.44, 0.35, IRON.but('#5d6278'), 0.04)
        box(-0.62, -0.3, 0.53, 1.24, 0.6, 0.3, IRON.but('#7d839c'), 0.05)
        tube([(0.6, 0, 0.68, 0.14), (1.05, 0, 0.74, 0.02)], IRON.but('#7d839c'))


def dice():
    for x, z, y, lean, paint in ((-0.42, 0.1, 0, -14, RUBY), (0.45, -0.25, 0.4, 18, IVORY)):
        with place(x, y, z, lean=lean), standing(30, 24):
            box(-0.42, -0.42, -0.42, 0.84, 0.84, 0.84, paint, 0.1)
            dot = IVORY if paint is RUBY else RUBY
            for a, c in ((-0.2, -0.2), (0.2, 0.2), (0, 0)):
                ball(a, 0.42, c, 0.09, dot)
                ball(0.42, a, c, 0.09, dot)
            ball(0, 0, 0.42, 0.1, dot)


def pawn(paint=JADE):
    with standing(0, 12):
        lathe(0, 0, 0, [(0.6, 0), (0.6, 0.16), (0.3, 0.4), (0.2, 1), (0.36, 1.1), (0.2, 1.18)], paint, smooth=3)
        ball(0, 0, 1.45, 0.36, paint)


def horn():
    tube([(-0.95, 0, 0.5, 0.07), (-0.6, 0, -0.25, 0.16), (0.1, 0, -0.4, 0.27), (0.75, 0, 0.25, 0.42)], IVORY.but('#f0dcb0'), 20)
    for x, z, r in ((-0.62, -0.22, 0.19), (0.12, -0.4, 0.3)):
        ball(x, 0, z, r, GOLD)


def jug():
    with standing(0, 14):
        lathe(0, 0, 0, [(0.35, 0), (0.62, 0.35), (0.5, 0.9), (0.3, 1.15), (0.4, 1.35)], enamel('#4a8ad0'), smooth=4)
        stroke([(0.45, 1.15), (0.95, 0.95), (0.62, 0.4)], 0.08, enamel('#3a70b0'))
        ball(0, 0, 1.3, 0.32, RUBY, 0.3)


def carrot():
    with place(lean=38):
        lathe(0, 0, 0, [(0, -1.1), (0.14, -0.75), (0.32, 0), (0.3, 0.28), (0.1, 0.4)], AMBER.but('#f47a1e'), smooth=3)
        for x, lean in ((-0.16, -26), (0, 0), (0.16, 26)):
            with place(x * 0.5, 0, 0.35, lean=lean):
                lathe(0, 0, 0, [(0.04, 0), (0.13, 0.35), (0, 0.72)], EMERALD, 12, smooth=3)


def mushrooms():
    for x, z, y, s in ((-0.25, 0, 0, 1), (0.55, -0.35, 0.4, 0.62)):
        with place(x, y, z, scale=s), standing(0, 10):
            lathe(0, 0, 0, [(0.3, -0.5), (0.22, 0), (0.2, 0.3)], IVORY, smooth=3)
            lathe(0, 0, 0.2, [(0.72, 0), (0.66, 0.3), (0.35, 0.6), (0, 0.68)], RUBY, smooth=3)
            for a, b in around(0.42, 5, 130, 110):
                ball(a, -b, 0.62, 0.1, IVORY)


def pie():
    with standing(0, 40):
        lathe(0, 0, 0, [(0.75, 0), (1, 0.35), (0.9, 0.42), (0, 0.42)], CRUST, 36)
        lathe(0, 0, 0.4, [(0.82, 0), (0.6, 0.12), (0, 0.16)], RUBY.but('#c0283c'), 36)
        for i in (-0.5, 0, 0.5):
            reach = math.sqrt(0.72 - i * i)
            tube([(i, -reach, 0.5), (i, 0, 0.62), (i, reach, 0.5)], CRUST.but('#f0b060'), radius=0.09)
            tube([(-reach, i, 0.5), (0, i, 0.62), (reach, i, 0.5)], CRUST.but('#f0b060'), radius=0.09)
        hoop(0.92, 0.12, CRUST.but('#e8a04c'), 0.42)


def pretzel():
    dough = CRUST.but('#b8662a')
    stroke(
        [(0.5, -0.62), (0.05, -0.1), (-0.5, 0.6), (-0.95, 0.3), (-0.8, -0.35), (0, -0.8), (0.8, -0.35), (0.95, 0.3), (0.5, 0.6),
         (-0.05, -0.1), (-0.5, -0.62)], 0.17, dough,
    )
    for x, z in ((-0.85, 0.1), (0.8, 0.25), (0, -0.78), (0.45, -0.62), (-0.5, 0.58)):
        ball(x, 0.17, z, 0.05, IVORY)


def cake():
    with standing(0, 20):
        for z, r, h, paint in ((0, 0.85, 0.42, ROSE.but('#ffb0cc')), (0.42, 0.6, 0.4, IVORY), (0.82, 0.35, 0.32, ROSE.but('#ffb0cc'))):
            lathe(0, 0, z, [(r, 0), (r, h), (0, h)], paint, 36, 0.04)
            for x, y in around(r, 16):
                ball(x, y, z + h, 0.09, IVORY if paint is not IVORY else ROSE)
        ball(0, 0, 1.28, 0.17, RUBY)


def jam():
    with standing(0, 14):
        lathe(0, 0, 0, [(0.5, 0), (0.6, 0.15), (0.6, 0.8), (0.45, 0.95)], RUBY, smooth=3)
        lathe(0, 0, 0.92, [(0.62, -0.12), (0.52, 0.1), (0, 0.16)], SAPPHIRE.but('#5a9ae8'), 24, 0.04)
        plate(around(0.34, 16), 0.2, 0.02, IVORY)
    with place(0, 0.62, 0.3, scale=0.26):
        heart(IVORY)


def platter():
    with standing(0, 14):
        lathe(0, 0, 0, [(0.7, 0), (1.1, 0.1), (1.1, 0.16), (0, 0.16)], GOLD, 40)
        lathe(0, 0, 0.16, [(0.88, 0), (0.84, 0.3), (0.55, 0.66), (0, 0.8)], SILVER, 40, smooth=3)
        ball(0, 0, 1.06, 0.14, GOLD)


def oven():
    with standing(0, 10):
        lathe(0, 0, 0, [(0.95, 0), (1, 0.5), (0.8, 1.05), (0.3, 1.35), (0.26, 1.75)], CLAY.but('#e08a58', tint=0.03), 30, smooth=3)
        hoop(0.28, 0.08, CLAY, 1.75)
    slab(mirrored([(0.46, 0.05), (0.44, 0.45), (0.25, 0.68)]), 0.16, STONE, 0.05, 0.92)
    slab(mirrored([(0.34, 0.08), (0.33, 0.42), (0.18, 0.57)]), 0.18, GLOW.but('#ff8a20', glow=0.9), 0.02, 0.95)
    with place(0, 1.2, 0.2, scale=0.4):
        loaf(1.4)


def chefs_hat():
    with standing(0, 8):
        lathe(0, 0, 0, [(0.55, 0), (0.52, 0.55)], IVORY, 30, 0.03)
        for x, y in [*around(0.42, 7), (0, 0)]:
            ball(x, y, 0.85 + (x == y == 0) * 0.15, 0.42, IVORY)
        lathe(0, 0, 0.02, [(0.57, 0), (0.56, 0.16)], RUBY, 30, 0.02)


def bin_with(lid, wood, metal):
    """The lid is shut, or lifted to let something in."""
    with standing(0, 16):
        barrel(0, 0, 0, 0.55, 1.2, wood, metal, DARKWOOD.but('#2a1810') if lid else None)
    with place(*((0.42, 0, 1.72) if lid else (0, 0, 1.2)), lean=32 if lid else 0), standing(0, 16):
        lathe(0, 0, 0, [(0.6, 0), (0.6, 0.12), (0.2, 0.2)], wood, 30, 0.02)
        ball(0, 0, 0.28, 0.13, metal)


def spice():
    fitted((bag, AMBER.but('#d86a2a')), 0, 0, 1.9)
    fitted((star, PALE_GOLD), 0, -0.3, 0.8, 1)


chain('dwarvengame', hexagon, 'gem', enamel('#34406e'), [pebbles, crystals, (brilliant, ('#1f9e48', '#3cc462', '#157a38', '#70e08a', '#b0f5b8')), diamond, gems, (crown, SAPPHIRE)])
chain('dwarvengame', hexagon, 'forge', enamel('#7a2f2a'), [lump, (ingots, COPPER), (leaning, hammer), anvil, (leaning, (axe, True)), (helmet, RUBY)])
chain('dwarvengame', hexagon, 'luck', enamel('#2c6a5a'), [(pawn, AMBER), dice, (rune, JADE), horn, tankard, (goblet, GOLD)])
chain('kitchen', disc, 'bakery', enamel('#ffe2a8'), [flour, (loaf, 1.5), pretzel, bread, pie, cake])
chain('kitchen', disc, 'garden', enamel('#cfeaa8'), [sprout, carrot, mushrooms, basket, cauldron, platter])
chain('kitchen', disc, 'cellar', enamel('#f6c4cc'), [(fruit, RUBY), jam, jug, tankard, keg, (goblet, SILVER)])

icons(
    'things',
    'events/dwarvengame/',
    {
        'mine': (cartload, crystals),
        'smithy': toolbox,
        'tavern': beverages,
        'supplies': (chest, AMETHYST.but('#6a4a9a'), GOLD),
        'bin_shut': (bin_with, False, OAK, IRON),
        'bin_open': (bin_with, True, OAK, IRON),
        'currency': (upon, (disc, RUBY.but('#8f3a2a')), (crossed, hammer, axe), 1.35),
        'card': card,
        'payback': (goblet, GOLD),
        'banner': (upon, (shield, RUBY), (crossed, hammer, (axe, True)), 1.5),
        'waiting': (upon, (disc, STONE.but('#7a6a5a')), hourglass, 1.25),
    },
    THING,
)
icons(
    'things',
    'events/kitchen/',
    {
        'oven': oven,
        'market': basket,
        'larder': winter_stores,
        'supplies': (gift, AMBER, RUBY),
        'bin_shut': (bin_with, False, TEAL, BRASS),
        'bin_open': (bin_with, True, TEAL, BRASS),
        'currency': (upon, (disc, AMBER), (leaning, (fruit, RUBY)), 1.1),
        'spice': spice,
        'payback': chefs_hat,
        'banner': (badged, chefs_hat, pie, 1.15),
        'waiting': (upon, (disc, enamel('#e8c890')), hourglass, 1.25),
    },
    THING,
)
