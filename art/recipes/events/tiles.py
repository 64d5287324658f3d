"""Two boards of hidden things: an excavation in the desert, and a forest in the mist."""
import functools
import random

from PIL import Image, ImageColor, ImageDraw, ImageFilter

from ..icons.objects import *
from ..people.clay import Brushed, Clay
from .covers import CELL, SIZE, Cover, hidden
from .chests import LIGHT, lid, light, lit_chest, opened

FAR = 2 * SIZE / CELL - 1
TOP = Stage(0, 66, size=(SIZE, SIZE), view=(-1, -FAR, FAR, 1), samples=24, soft=1.3, shadow='under', sun=(-0.52, -0.46, 0.78))
SAND, OCHRE = Paint('#e8bf78', 'felt', rough=1, mottle=0.06, tint=0, bump=0.25), Paint('#c58a45', 'stone', tint=0.08)
SANDSTONE = Paint('#d9a862', 'stone', rough=0.85, mottle=0.08, tint=0.06, bump=0.25, edge=0.5)
MOSS, MIST = Paint('#47704a', 'felt', rough=1, mottle=0.2, tint=0.08, bump=0.5), Brushed('#00000a', rough=1, glow=0.12)
SPIRIT = enamel('#b9f5dc', 0.5)
TORCH = enamel('#ffd98a', 0.7)


def pebbles():
    for x, y, s in ((-0.5, 0.5, 0.11), (-0.3, 0.62, 0.07), (0.55, -0.4, 0.09)):
        rock(x, y, 0.3, s, SANDSTONE.but('#b98a58'))


def crag():
    """Rocks that the wind has laid bare, with a tuft of dry grass."""
    for x, y, size in ((-0.12, -0.05, 0.42), (0.42, 0.18, 0.27), (-0.42, 0.42, 0.2), (0.28, -0.45, 0.16)):
        rock(x, y, 0.2, size, SANDSTONE.but('#96968e'))
    for x, y in around(0.16, 9):
        leaf([(0.1 + x * 0.2, 0.55, 0.3), (0.1 + x, 0.55 + y * 0.6, 0.6), (0.1 + x * 1.7, 0.55 + y * 1.1, 0.5)], 0.05, Paint('#b7b25a'), thick=0.02)


def bones():
    for i in range(5):
        r = 0.42 - 0.045 * i
        tube([(-r, 0.42 - 0.24 * i, 0.22, 0.05), (-r * 0.8, 0.42 - 0.24 * i, 0.5, 0.055), (0, 0.42 - 0.24 * i, 0.6, 0.06), (r * 0.8, 0.42 - 0.24 * i, 0.5, 0.055), (r, 0.42 - 0.24 * i, 0.22, 0.05)], IVORY.but('#f4e3bd'), 10, 4)
    tube([(0, 0.66, 0.5, 0.08), (0, 0, 0.62, 0.09), (0.08, -0.75, 0.4, 0.05)], IVORY.but('#efdcb2'), 10, 4)


def agave(paint=Paint('#6d9c62', mottle=0.1), count=13, size=1.0):
    for i in range(count):
        a, reach = i * 2.4, size * (0.3 + 0.035 * i)
        x, y = math.cos(a), math.sin(a)
        leaf([(0, 0, 0.3), (x * reach * 0.6, y * reach * 0.6, 0.62), (x * reach * 1.25, y * reach * 1.25, 0.42)], 0.2 * size, paint, droop=-0.3, thick=0.03)


def column_stump():
    """What is left of a pillar."""
    with place(-0.05, 0.02, 0.2, lean=7):
        lathe(0, 0, 0, [(0.56, 0), (0.56, 0.14), (0.44, 0.18)], SANDSTONE, 32)
        for x, y in around(0.36, 12):
            lathe(x, y, 0.14, [(0.1, 0), (0.1, 0.42)], SANDSTONE.but('#fbeccb'), 10)
        lathe(0, 0, 0.14, [(0.38, 0), (0.38, 0.4)], SANDSTONE.but('#dcd3c0'), 24)
    for x, y, s in ((0.62, 0.45, 0.14), (-0.62, 0.58, 0.1), (0.55, -0.6, 0.1)):
        rock(x, y, 0.22, s, SANDSTONE)


def toadstools():
    for x, y, s in ((-0.2, 0.1, 1.5), (0.35, 0.3, 1.05), (0.12, -0.42, 0.85), (-0.55, 0.5, 0.7)):
        lathe(x, y, 0.2, [(0.09 * s, 0), (0.07 * s, 0.3 * s)], IVORY, 12)
        ball(x, y, 0.2 + 0.3 * s, 0.25 * s, enamel('#d8485a'), 0.55, 24)
        for a, b in around(0.13 * s, 5, 20):
            ball(x + a, y + b, 0.2 + 0.415 * s, 0.035 * s, IVORY, 0.6, 10)


def fern():
    agave(FOLIAGE.but('#3f8f5a'), 15, 0.85)


def fallen_log():
    with place(0, 0.05, 0.34, turn=24):
        tube([(-0.82, 0, 0, 0.24), (0.1, 0.04, 0.04, 0.22), (0.8, 0, 0, 0.2)], BARK, 18, 5)
        tube([(0.1, 0, 0.1, 0.09), (0.3, 0.38, 0.16, 0.06)], BARK, 10, 2)
        for x in (-0.83, 0.81):
            tube([(x - 0.01, 0, 0, 0.18), (x + 0.01, 0, 0, 0.18)], PALE_GOLD.but('#e9c284', metal=0, glow=0), 18, 1)
        for x, y in ((-0.4, 0.05), (-0.1, -0.06), (0.45, 0.04)):
            ball(x, y, 0.2, 0.13, MOSS.but('#7fae52'), 0.5, 14)


def lights():
    """Flowers that glow in the mist."""
    for i in range(7):
        x, y = 0.2 * math.sqrt(i) * 1.2 * math.cos(i * 2.4), 0.2 * math.sqrt(i) * 1.2 * math.sin(i * 2.4)
        for a, b in around(0.1, 5, i * 20):
            ball(x + a, y + b, 0.52, 0.075, enamel('#8fe0ff', 0.4) if i % 2 else enamel('#c6a2ff', 0.35), 0.5, 12)
        ball(x, y, 0.56, 0.055, TORCH, 1, 10)


def carved_block():
    with place(0, 0.1, 0.2, scale=0.98):
        box(-0.92, -0.96, 0, 1.84, 1.92, 0.5, SANDSTONE, 0.1)
        box(-0.72, -0.76, 0.45, 1.44, 1.52, 0.14, SANDSTONE.but('#e6bd7c'), 0.06)
        with place(0, 0, 0.6, tip=-90):
            with place(scale=0.52):
                sun(8, SANDSTONE.but('#2f9488'))


def boulders():
    for x, y, s in ((-0.74, 0.94, 0.2), (-0.2, 1.0, 0.2), (0.46, 1.0, 0.2), (0.94, 0.88, 0.24), (0.98, -0.12, 0.2)):
        ball(x, y, 0.2, s, MOSS.but('#6f9f4c'), 0.6, 18)
    for x, y, s in (
        (-0.14, -0.02, 0.74), (0.62, -0.42, 0.46), (-0.62, -0.56, 0.28), (0.2, -0.7, 0.28), (-0.54, 0.64, 0.4), (0.58, 0.5, 0.52),
        (0.08, 0.84, 0.32),
    ):
        rock(x, y, 0.2, s, STONE.but('#a9a8a2'))
    for x, y, s in ((-0.24, 0.96, 1.0), (-0.06, 1.06, 0.7)):
        lathe(x, y, 0.2, [(0.05 * s, 0), (0.05 * s, 0.24 * s)], IVORY, 10)
        ball(x, y, 0.2 + 0.26 * s, 0.15 * s, enamel('#6fe6d2', 0.35), 0.6, 14)


def tablet():
    with place(turn=14, lean=-6):
        slab(mirrored([(0, 1.05), (0.5, 1), (0.78, 0.72), (0.8, -0.9), (0.72, -1)]), 0.34, SANDSTONE, 0.06)
        with place(0, 0.32, 0.48, scale=0.42):
            sun(8)
        for i, (a, b) in enumerate(((-0.5, 0.1), (0.25, 0.5), (-0.5, -0.2), (0, 0.5), (-0.5, 0.35))):
            stroke([(a, -0.12 - i // 2 * 0.28), (b, -0.12 - i // 2 * 0.28)], 0.055, SAPPHIRE, 0.34)


def spirit():
    clay = Clay((-1.1, -1.1, -1.3), (1.1, 1.1, 1.5), 0.05)
    clay.lump((0, 0, 0.25), 0.72, 0.1).lump((0, 0, -0.35), (0.62, 0.55, 0.55), 0.3)
    clay.roll([(0.1, 0, 0.8, 0.2), (0.3, 0, 1.1, 0.11), (0.12, 0, 1.3, 0.04)], 0.2)
    for s in (-1, 1):
        clay.roll([(s * 0.5, 0.1, -0.1, 0.16), (s * 0.9, 0.2, 0.1, 0.1)], 0.12)
        clay.lump((s * 0.3, 0, -0.85), (0.24, 0.3, 0.3), 0.15)
    clay.fire('#c4f7e0', Brushed('#00000d', rough=0.6, glow=0.3))
    for s in (-1, 1):
        ball(s * 0.26, 0.68, 0.28, 0.1, INK, 1.35, 14)
        ball(s * 0.23, 0.77, 0.33, 0.035, IVORY, 1, 10)
        ball(s * 0.45, 0.58, 0.06, 0.1, ROSE, 0.6, 12)
    stroke([(-0.1, 0.06), (0, 0), (0.1, 0.06)], 0.03, INK, 0.72)


def urn(is_open=False):
    with standing(0, 12):
        if is_open:
            lathe(0, 0, 0.76, [(0.4, 0), (0.36, 0.12), (0, 0.16)], LIGHT, 24)
        lathe(0, 0, -1, [(0.34, 0), (0.72, 0.7), (0.74, 1.1), (0.4, 1.6), (0.36, 1.75), (0.5, 1.85), (0.3, 1.8)], CLAY.but('#cf6f3c'), 40, smooth=4)
        for z, r in ((-0.42, 0.66), (0.3, 0.71), (0.62, 0.42)):
            hoop(r, 0.045, GOLD, z)
        for s in (-1, 1):
            stroke([(s * 0.42, 0.68), (s * 0.86, 0.62), (s * 0.74, 0.1)], 0.08, CLAY.but('#b3562c'))
        for i in range(5):
            with place(turn=i * 30 - 60):
                with place(0, 0.73, -0.05, scale=0.16):
                    star(SAPPHIRE)


def coffer(is_open=False):
    with standing(24, 26):
        box(-0.62, -0.95, -0.5, 1.24, 1.9, 0.66, GOLD, 0.07)
        for y in (-0.6, -0.2, 0.2, 0.6):
            box(-0.66, y - 0.07, -0.42, 1.32, 0.14, 0.5, enamel('#1cb5a2'), 0.02)
        if is_open:
            light(0.98, 1.6, 0.16)
        with lid(-0.95, 0.12, is_open):
            box(-0.68, -0.95, 0.1, 1.36, 1.9, 0.14, SAPPHIRE, 0.07)
            box(-0.62, -0.95, 0.22, 1.24, 1.9, 0.3, GOLD, 0.07, 0.2)
            ball(0, 0.35, 0.56, 0.26, PALE_GOLD, 0.5)
            ball(0, 0.35, 0.66, 0.13, RUBY, 0.7)


def lamp(glass=TORCH):
    with standing(0, 10):
        lathe(0, 0, -0.95, [(0.58, 0), (0.62, 0.12), (0.5, 0.2)], GOLD, 24)
        lathe(0, 0, -0.75, [(0.42, 0), (0.52, 0.5), (0.4, 1.02)], glass, 24, smooth=2)
        for x, y in around(0.5, 6, 30):
            tube([(x, y, -0.76), (x * 1.12, y * 1.12, -0.25), (x * 0.9, y * 0.9, 0.28)], GOLD, 8, 3, 0.04)
        lathe(0, 0, 0.27, [(0.62, 0), (0.4, 0.28), (0.14, 0.4), (0.12, 0.5)], GOLD, 24)
        with place(0, 0, 0.9, tip=90):
            hoop(0.2, 0.05, GOLD)


def horn():
    with place(lean=-14):
        stroke([(-0.95, 0.55), (-0.6, 0.0), (0, -0.3), (0.55, 0), (0.75, 0.5)], 0.13, IVORY)
        tube([(-0.95, 0, 0.62, 0.07), (-0.55, 0, -0.05, 0.14), (0, 0, -0.32, 0.24), (0.5, 0, -0.02, 0.36), (0.8, 0, 0.62, 0.52)], IVORY.but('#f2dcae'), 20, 6)
        for x, z, r in ((-0.62, 0.06, 0.16), (0.05, -0.31, 0.29)):
            ball(x, 0, z, r, GOLD, 1, 20)
        with place(0.82, 0.05, 0.68, tip=70, lean=14):
            hoop(0.5, 0.07, GOLD)


def whirl():
    flask(JADE)
    with place(0.55, 0.8, -0.42, scale=0.55):
        swirl(IVORY.but('#e4fff4', glow=0.5))


def satchel(is_open=False):
    with place(turn=16, lean=-4, tip=24 if is_open else 0):
        box(-0.8, -0.3, -0.8, 1.6, 0.6, 1.2, LEATHER, 0.16)
        if is_open:
            light(1.36, 0.4, 0.42)
        with place(0, -0.2, 0.42 if is_open else 0, scale=(1, 1, -1 if is_open else 1)):
            flap = [(-0.84, 0.5), (0.84, 0.5), (0.84, -0.1), (0.3, -0.38), (-0.3, -0.38), (-0.84, -0.1)]
            slab(flap, 0.12, LEATHER.but('#8a4a24'), 0.05, y=-0.2 if is_open else 0.48)
        if not is_open:
            stroke([(-0.7, 0.4), (-0.5, 1.0), (0.5, 1.0), (0.7, 0.4)], 0.08, LEATHER.but('#8a4a24'))
            with facing(0, 0.42, -0.3):
                coin(0, 0, 0, 0.17, 0.08)


def pouch(is_open=False):
    with place(tip=20 if is_open else 0):
        bag(enamel('#6d58a8'))
        if is_open:
            lathe(0, 0, 1.44, [(0.42, 0), (0.36, 0.12), (0, 0.16)], LIGHT, 24)


def keepsake(is_open=False):
    (lit_chest if is_open else chest)(enamel('#2f9488'), SILVER)
    with place(0.15, 0.95, 0.62, scale=0.32):
        heart(ROSE)


def token(face, rim, emblem):
    upon((disc, face, rim), emblem, 1.25)


def watching_sun():
    fitted((sun, 14, GOLD), y=-0.3)
    fitted(eye, 0, 0, 1.35, 0.4)


def dig():
    with standing(40, 24):
        for i in range(5):
            s = 1.05 - i * 0.2
            box(-s, -s, i * 0.24 - 0.6, 2 * s, 2 * s, 0.25, SANDSTONE, 0.03)
        box(-0.16, -0.16, 0.58, 0.32, 0.32, 0.2, GOLD, 0.02, 0.12)
    with place(0.5, 1.4, -0.1, lean=32, scale=0.72):
        shovel()


def lost_in_mist():
    fitted(lamp, 0, 0.1, 1.9)
    clay = Clay((-1.5, 0.3, -1.4), (1.5, 1.7, 0.2), 0.05)
    for x, z, r in ((-0.85, -0.8, 0.34), (-0.4, -0.72, 0.3), (0, -0.85, 0.34), (0.45, -0.7, 0.36), (0.9, -0.85, 0.3)):
        clay.lump((x, 0.95, z), (r, 0.3, r * 0.85), 0.2)
    clay.fire('#e6f7f4', MIST)


def ground(low, high, speck, seed):
    """Trodden earth that repeats itself without a seam."""
    random.seed(seed)
    size = 512
    x, y = np.meshgrid(np.arange(size) / size * math.tau, np.arange(size) / size * math.tau)
    waves = [(random.randint(-7, 7), random.randint(-7, 7), random.uniform(0, 6)) for _ in range(22)]
    share = 0.5 + sum(np.sin(x * a + y * b + c) / (2 + math.hypot(a, b)) for a, b, c in waves) / 3
    colours = [np.array(ImageColor.getrgb(colour), float) for colour in (low, high)]
    picture = Image.fromarray(np.uint8(colours[0] + (colours[1] - colours[0]) * np.clip(share, 0, 1)[..., None]))
    wide = Image.new('RGB', (size * 3, size * 3))
    for i in range(9):
        wide.paste(picture, (i % 3 * size, i // 3 * size))
    pen = ImageDraw.Draw(wide, 'RGBA')
    for _ in range(90):
        u, v, r = random.uniform(0, size), random.uniform(0, size), random.uniform(2, 7)
        tone = (*ImageColor.getrgb(speck), random.randint(60, 130))
        for i in range(9):
            cx, cy = u + i % 3 * size, v + i // 3 * size
            pen.ellipse((cx - r, cy - r * 0.7 + 2, cx + r, cy + r * 0.7 + 2), (0, 0, 0, 50))
            pen.ellipse((cx - r, cy - r * 0.7, cx + r, cy + r * 0.7), tone)
    return wide.crop((size, size, 2 * size, 2 * size))


drawn('events/tile_amuni/ground', args=('#a8743c', '#cf9c5e', '#e6c28c', 1), quality=80)(ground)
drawn('events/tile_mistyforest/ground', args=('#3d6138', '#6a8f48', '#a6bb6c', 2), quality=80)(ground)

def rim():
    """Frames a tile that a tool would clear."""
    size = 640
    picture, glow = (Image.new('RGBA', (size, size), (255, 196, 60, 0)) for _ in range(2))
    ImageDraw.Draw(glow).rounded_rectangle((30, 30, size - 30, size - 30), 74, outline=(255, 196, 60, 200), width=40)
    pen = ImageDraw.Draw(picture)
    pen.rounded_rectangle((22, 22, size - 22, size - 22), 80, outline=(122, 67, 29, 255), width=40)
    pen.rounded_rectangle((29, 29, size - 29, size - 29), 74, outline=(255, 232, 130, 255), width=26)
    return Image.alpha_composite(glow.filter(ImageFilter.GaussianBlur(18)), picture).resize((160, 160), Image.LANCZOS)


drawn('events/tile_rim', quality=90)(rim)

MIST_TONES, SAND_TONES = ('#2c7380', '#7fbfc2', '#c9e8e1', '#fbfffb'), ('#b06a30', '#dd9f58', '#f0c681', '#ffe9b0')
# Puffs across the border of a cell, the same in each cover of mist, so that any two covers join.
UPPER, LOWER = (0.03, 0.25, 0.17), (-0.07, 0.78, 0.17)
LEVEL_MIST = UPPER, (0.24, 0.18, 0.15), (0.48, 0.26, 0.16), (0.68, 0.28, 0.1), (0.84, 0.24, 0.1)
LOW_MIST = LOWER, (0.13, 0.86, 0.13), (0.34, 0.98, 0.14), (0.56, 1, 0.13), (0.75, 0.9, 0.14)


def lying(model):
    with place(0, 0, -0.2):
        model()


def cover(theme, name, *how, find=None):
    name, options = f'events/tile_{theme}/{name}', dict(sheet='tiles', quality=88)
    if find:
        sprite(name, TOP, args=(find,), finish=functools.partial(hidden, *how), **options)(lying)
    else:
        drawn(name, args=how, **options)(hidden)


cover(
    'mistyforest', 'clearable_1', MIST_TONES, Cover.mist, (UPPER, (0.22, 0.24, 0.1), (0.82, 0.29, 0.12), (0.52, 0.3, 0.27, 1.8)),
    (LOWER, (0.27, 0.72, 0.17), (0.46, 0.84, 0.14), (0.62, 0.9, 0.12), (0.77, 0.84, 0.13)),
)
cover(
    'mistyforest', 'clearable_2', MIST_TONES, Cover.mist, LEVEL_MIST,
    (LOWER, (0.13, 0.84, 0.11), (0.74, 0.8, 0.13), (0.3, 0.78, 0.13), (0.48, 0.76, 0.2), (0.64, 0.82, 0.1)),
)
for i, find in enumerate((toadstools, fern, fallen_log, lights)):
    cover('mistyforest', f'clearable_{i + 3}', MIST_TONES, Cover.mist, LEVEL_MIST, LOW_MIST, find=find)
cover('amuni', 'clearable_1', SAND_TONES, Cover.dune, (0.09, 0, 0.03), (0.58, 0, 0.08, 2), find=pebbles)
cover('amuni', 'clearable_2', SAND_TONES, Cover.dune, (0.09, 0, 0.05, 3), (0.58, 0, 0.09, 5))
for i, find in enumerate((crag, agave, bones, column_stump)):
    cover('amuni', f'clearable_{i + 3}', SAND_TONES, Cover.dune, (0.09, 0, 0.02), (0.58, 0.2), find=find)
# The player can never clear the stones. So they stand free, and look right among covered cells and among cleared ones.
for theme, stones in (('mistyforest', boulders), ('amuni', carved_block)):
    sprite(f'events/tile_{theme}/blocked', TOP, args=(stones,), sheet='tiles', quality=88)(lying)

THINGS = FRONT.but(size=(176, 176), outline=2.5)
icons(
    'things',
    'events/tile_amuni/',
    dict(
        knowledge=tablet, urn=urn, trunk=(chest, OAK.but('#a86a3c'), GOLD), coffer=coffer, power=watching_sun, banner=dig,
        tokens=(token, enamel('#f0a02a'), GOLD, (sun, 8, PALE_GOLD)),
    ),
    THINGS,
)
icons(
    'things',
    'events/tile_mistyforest/',
    dict(
        spirit=spirit, satchel=satchel, lantern=lamp, keepsake=keepsake, horn=horn, whirl=whirl, banner=lost_in_mist,
        pouch=pouch, tokens=(token, JADE, SILVER, (swirl, IVORY)),
    ),
    THINGS,
)
opened('events/tile_amuni/', dict(urn=(fitted, (urn, True), 0, 0.2, 1.5), trunk=(lit_chest, OAK.but('#a86a3c'), GOLD), coffer=(fitted, (coffer, True), 0, 0.72, 2.4)))
opened('events/tile_mistyforest/', dict(satchel=(fitted, (satchel, True), 0, 0.6, 2), pouch=(fitted, (pouch, True), 0, 0.2, 1.5), keepsake=(keepsake, True)))


def lesson(tool, cleared, cover, floor, mark=None):
    """A few tiles from above, with what the tool does to them."""
    with standing(0, 50):
        for i in range(3):
            for j in range(3):
                x, y = i * 0.78 - 1.17, j * 0.78 - 1.17
                if (i, j) in cleared:
                    box(x, y, 0, 0.74, 0.74, 0.06, GOLD.but('#ffe27a', glow=0.25), 0.05)
                    box(x + 0.06, y + 0.06, 0.03, 0.62, 0.62, 0.06, floor, 0.04)
                else:
                    box(x, y, 0, 0.74, 0.74, 0.24, cover, 0.1)
                if mark and (i, j) in mark:
                    ball(x + 0.37, y + 0.37, 0.3, 0.17, enamel('#5fd0ff', 0.5))
    fitted(tool, 0.5, 0.62, 1.25, 2)


MIDDLE, COLUMN, ALL = {(1, 1)}, {(1, 0), (1, 1), (1, 2)}, {(i, j) for i in range(3) for j in range(3)}
for theme, tools, cover, floor in (
    ('tile_amuni', (shovel, pickaxe, flask), SAND, OCHRE),
    ('tile_mistyforest', (lamp, horn, whirl), enamel('#cfe9e6', 0.1), MOSS),
):
    icons(
        'help',
        f'events/{theme}/help_',
        {name: (lesson, tool, cells, cover, floor) for name, tool, cells in zip(('single', 'column', 'adjacent'), tools, (MIDDLE, COLUMN, ALL))},
        THINGS.but(size=(240, 200)),
    )
icons(
    'help', 'events/tile_amuni/help_', dict(reveal=(lesson, watching_sun, set(), SAND, OCHRE, {(0, 0), (2, 1), (0, 2)})),
    THINGS.but(size=(240, 200)),
)
