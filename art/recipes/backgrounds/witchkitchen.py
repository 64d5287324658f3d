"""The witch's kitchen: the academy's cellar for humans, a hollow tree for elves, in each phase of the cauldron."""
import math
import random

from kit import *
from PIL import Image, ImageChops, ImageDraw, ImageFilter
from recipes.city.common import BLADE, COPPER, FIRE, GILT, MASONRY, MINT, OAK, PALEWOOD, SMOKE, VIOLET, WHITESTONE, glass
from recipes.city.props import crystals, log, mushroom, table

ROOM = Stage(0, 6, size=(1600, 830), view=(-4, -0.78, 4, 3.37), samples=14, sun=(-0.5, 0.72, 0.5), soft=1.3)
BREW = glass('#8fe04a', 0.7)
NIGHT, DUSK = glass('#3a5fa8', 0.45), glass('#ffc47a', 0.8)
POTIONS = [glass(colour, 0.35) for colour in ('#e0486a', '#4ab0e8', '#f0b040', '#8a5ae0', '#4ac878', '#f07a3a')]
COVERS = [RED, BLUE, VIOLET, RED.but('#3f9a6a'), RED.but('#d08a30'), BLUE.but('#2a8a96')]


def kettle(metal, rim, is_lit):
    lathe(0, 0.25, 0.62, [(0.3, 0), (0.78, 0.12), (1.0, 0.5), (0.94, 0.88), (0.78, 1.02), (0.84, 1.1)], metal, 40, smooth=5)
    with place(0, 0.25, 1.71):
        tube([(0.84 * math.cos(a), 0.84 * math.sin(a), 0, 0.075) for a in [i * math.tau / 24 for i in range(26)]], rim, 10, 2)
    for a in (0.5, 1.57, 2.64):
        x, y = 0.66 * math.cos(a), 0.25 + 0.66 * math.sin(a)
        tube([(x, y, 0.86, 0.1), (x * 1.12, y + 0.06, 0.5, 0.085), (x * 1.22, y + 0.08, 0.2, 0.07)], metal, 10)
    for s in (-1, 1):
        tube([(s * 0.93, 0.4, 1.5, 0.05), (s * 1.16, 0.42, 1.44, 0.05), (s * 1.14, 0.42, 1.2, 0.05), (s * 0.98, 0.4, 1.14, 0.05)], rim, 8)
    if is_lit:
        ball(0, 0.25, 1.7, 0.78, BREW, 0.16)
        for x, y, r in ((-0.36, 0.5, 0.17), (0.1, 0.62, 0.22), (0.42, 0.42, 0.14), (-0.08, 0.4, 0.12), (0.26, 0.2, 0.18), (-0.5, 0.2, 0.12)):
            ball(x, y, 1.8, r, BREW)
        for x, z, r in ((-0.3, 2.12, 0.07), (0.2, 2.3, 0.09), (0.05, 2.62, 0.055), (-0.16, 2.45, 0.05), (0.34, 2.05, 0.05)):
            ball(x, 0.4, z, r, BREW)
    else:
        lathe(0, 0.25, 1.7, [(0.9, 0), (0.86, 0.09), (0.4, 0.24), (0, 0.28)], OAK, 32, smooth=3)
        ball(0, 0.25, 2.03, 0.1, rim)


FLAMES = (  # x, y, height, and how far the tip leans
    (-0.62, 0.32, 0.46, -0.1), (-0.4, 0.52, 0.66, 0.09), (-0.14, 0.6, 0.8, -0.08), (0.12, 0.58, 0.72, 0.1), (0.38, 0.5, 0.6, -0.1),
    (0.6, 0.34, 0.44, 0.09), (-0.26, 0.7, 0.4, 0.06), (0.26, 0.7, 0.44, -0.05), (0, 0.74, 0.32, 0.05),
)


def fire(flame, is_lit):
    for x, turn in ((-0.42, 18), (0.4, -16), (0, 84)):
        with place(x, 0.35, 0.12, turn=turn):
            log((-0.45, 0, 0), (0.45, 0, 0), 0.1)
    for x, y, h, sway in FLAMES if is_lit else ():
        for size, glow, colour in ((1, 1, flame), (0.66, 1.7, flame.but('#ffd04a') if flame == FIRE else flame.but('#c8ffe4')), (0.36, 2.6, CREAM)):
            r, top, bend = 0.17 * size, 0.14 + h * size, sway * size
            line = [(x, 0.14, 0.5 * r), (x - bend * 0.4, 0.14 + h * 0.2 * size, r), (x + bend * 0.5, 0.14 + h * 0.55 * size, 0.6 * r), (x + bend * 1.6, top, 0.01)]
            tube([(px, y + 0.16 * (1 - size), pz, pr) for px, pz, pr in line], flame.but(colour.colour, glow=glow), 14, 6)


def flask(x, y, z, paint, s=1.0, kind=0):
    shapes = (
        [(0.1, 0), (0.13, 0.04), (0.13, 0.2), (0.05, 0.3), (0.05, 0.38)],
        [(0.04, 0), (0.16, 0.1), (0.16, 0.18), (0.05, 0.3), (0.05, 0.4)],
        [(0.12, 0), (0.12, 0.28), (0.09, 0.32), (0.1, 0.34)],
    )
    with place(x, y, z, scale=s):
        lathe(0, 0, 0, shapes[kind % 3], paint, 18, smooth=3)
        lathe(0, 0, shapes[kind % 3][-1][1] - 0.02, [(0.05, 0), (0.06, 0.08)], PALEWOOD, 10, bevel=0.01)


def books(x, y, z, count, lean=0):
    for i in range(count):
        h = 0.34 + 0.05 * ((i * 7) % 4)
        with place(x + i * 0.105, y, z, lean=lean if i == count - 1 else 0):
            box(0, 0, 0, 0.09, 0.3, h, COVERS[(i + count) % len(COVERS)], 0.012)
            box(0.005, 0.28, h * 0.72, 0.08, 0.03, 0.04, GILT, 0.005)


def shelf(x, z, w, board):
    box(x, -0.98, z - 0.09, w, 0.5, 0.09, board, 0.02)
    for side in (x + 0.18, x + w - 0.24):
        beam((side, -0.9, z - 0.42), (side, -0.56, z - 0.08), 0.07, board)


def shelves(board):
    for row, z in enumerate((1.08, 1.86, 2.64)):
        shelf(-3.85, z, 2.05, board)
        books(-3.72 if row % 2 else -2.72, -0.85, z, 5 + row % 2, lean=12)
        for i in range(4):
            flask((-2.95 if row % 2 else -3.68) + i * 0.27, -0.66, z, POTIONS[(i + row * 2) % 6], 0.95 + 0.12 * ((i + row) % 3), i + row)


def open_book(s=1.0):
    with place(scale=s):
        for side in (-1, 1):
            sheet(lambda u, v, side=side: (side * u * 0.62, v * 0.78 - 0.39, 0.1 * math.sin(min(u * 2.6, 1.57)) + 0.02), CREAM, 6, 3, 0.05)
            for line in range(5):
                box(side * 0.33 - 0.2, -0.28 + line * 0.13, 0.125, 0.4, 0.03, 0.006, OAK, 0)
        box(-0.68, -0.44, -0.03, 1.36, 0.88, 0.04, RED, 0.015)


def cat(x, y, z, fur, sleeps):
    with place(x, y, z, scale=1.15):
        if sleeps:
            lathe(0, 0, 0, [(0.26, 0), (0.33, 0.09), (0.25, 0.2), (0, 0.25)], fur, 20, smooth=4)
            tube([(0.3, 0.05, 0.08, 0.05), (0.2, 0.3, 0.06, 0.05), (-0.06, 0.36, 0.06, 0.04)], fur, 8)
        else:
            lathe(0, 0, 0, [(0.2, 0), (0.22, 0.12), (0.12, 0.4), (0, 0.46)], fur, 20, smooth=4)
            tube([(0.16, 0, 0.06, 0.045), (0.4, 0.05, 0.1, 0.045), (0.44, 0, 0.36, 0.03)], fur, 8)
        hx, hz = (-0.2, 0.17) if sleeps else (0, 0.5)
        ball(hx, 0.14, hz, 0.14, fur, 0.9)
        for s in (-1, 1):
            lathe(hx + s * 0.08, 0.12, hz + 0.09, [(0.05, 0), (0, 0.12)], fur, 8)
            if not sleeps:
                ball(s * 0.05, 0.265, hz + 0.02, 0.022, GILT)


def night_sky():
    moon = CREAM.but('#fff0c0', glow=0.9, bump=0)
    outer = [(0.2 * math.cos(a), 0.2 * math.sin(a)) for a in [0.6 + i * 4.1 / 14 for i in range(15)]]
    inner = [(0.1 + 0.17 * math.cos(a), 0.05 + 0.17 * math.sin(a)) for a in [4.3 - i * 3.5 / 14 for i in range(15)]]
    with place(-0.2, 0.05, 0.95):
        slab(outer + inner, 0.02, moon, 0)
    for x, z in ((0.24, 1.1), (0.34, 0.72), (-0.36, 0.5), (0.14, 0.4), (-0.1, 0.24)):
        ball(x, 0.06, z, 0.02, moon, seg=8)


def candle(x, y, z, h=0.2):
    lathe(x, y, z, [(0.05, 0), (0.045, h)], CREAM, 10)
    lathe(x, y, z + h, [(0.012, 0), (0.035, 0.05), (0, 0.14)], FIRE, 10, smooth=3)


def herbs(x, z, paint):
    tube([(x, -0.5, z + 0.55, 0.012), (x, -0.5, z + 0.25, 0.012)], PALEWOOD, 6, 1)
    for i in range(5):
        s = i - 2
        leaf([(x, -0.5, z + 0.25), (x + s * 0.07, -0.46, z), (x + s * 0.11, -0.44, z - 0.28)], 0.13, paint, side=(1, 0, 0), out=(0, 1, 0))


def worktop(board, phase):
    with place(2.75, -0.35, 0.0, scale=(2.9, 2.2, 3.6)):
        table(0.62, 0.3, 0.26, board)
    top = 0.96
    candle(2.0, -0.5, top, 0.3)
    candle(2.14, -0.42, top, 0.2)
    if phase == 'studying':
        with place(2.75, -0.2, top + 0.12, tip=24):
            open_book(0.78)
        for i in range(3):
            with place(3.62, -0.4, top + i * 0.12, turn=i * 14 - 8):
                box(-0.24, -0.17, 0, 0.48, 0.34, 0.11, COVERS[i * 2], 0.015)
    else:
        flask(2.55, -0.3, top, POTIONS[3], 1.35, 1)
        flask(2.9, -0.36, top, POTIONS[2], 1.2, 0)
        lathe(3.32, -0.3, top, [(0.1, 0), (0.2, 0.06), (0.22, 0.22), (0.18, 0.22), (0, 0.1)], MASONRY, 20)
        beam((3.3, -0.3, top + 0.12), (3.5, -0.3, top + 0.44), 0.06, PALEWOOD)


def human_room(phase, is_lit):
    wall_stone = MASONRY.but('#b39a7c')
    stones(-4.8, -1.5, -0.4, 9.6, 0.5, 5.2, wall_stone, 0.3, 0.52)
    for x in (-4.15, -1.72, 1.6, 4.0):
        box(x, -1.02, -0.2, 0.22, 0.2, 4.6, OAK, 0.03)
    box(-4.8, -1.02, 3.2, 9.6, 0.34, 0.26, OAK, 0.04)
    for i in range(16):
        box(-4.8 + i * 0.6, -1.2, -0.3, 0.592, 10, 0.3, PLANK.but('#a06a3a'), 0.01)
    slab(arch(2.9, 3.0, 0.1), 0.2, MASONRY.but('#d8c2a0'), 0.04, y=-1.02)
    slab(arch(2.35, 2.68, 0.1), 0.06, INK.but('#5a3020' if is_lit else '#3a2a2c'), 0, y=-0.84)
    shelves(OAK)
    worktop(PLANK, phase)
    with place(2.78, -0.98, 1.6):
        window(0, 0, 1.0, 1.35, DUSK if phase == 'studying' else NIGHT, TIMBER, arched=True)
        if phase != 'studying':
            night_sky()
    for i, x in enumerate((-1.3, -1.02, 1.18, 1.42)):
        herbs(x, 2.72 - 0.06 * (i % 2), (FOLIAGE, PINE, FOLIAGE.but('#b0a040'), FOLIAGE)[i])
    lantern(3.72, -0.5, 2.46, 2.3, GLOW, BRASS, 0.4)
    barrel(-3.4, 0.1, 0, 0.34, 0.8, PLANK)
    sack(-2.62, 0.3, 0, 0.36)
    for x, s in ((-1.98, 1.5), (-1.76, 1.05)):
        mushroom(x, 0.5, s)
    with place(1.72, -0.6, 0, lean=8):
        beam((0, 0, 0.5), (0, 0, 2.1), 0.06, PALEWOOD)
        lathe(0, 0, 0, [(0.24, 0), (0.2, 0.3), (0.06, 0.62)], THATCH, 14, smooth=2)


def elven_room(phase, is_lit):
    box(-4.8, -1.6, -0.4, 9.6, 0.5, 5.2, WHITESTONE.but('#dfe3cc'), 0.02)
    for x, lean in ((-4.1, 0.5), (-1.75, -0.3), (1.72, 0.3), (4.0, -0.5)):
        living_wood(x, -0.85, -0.1, 4.3, 0.17, lean, SILVERBARK)
    for a, b in ((-3.8, -2.0), (-1.8, 1.8), (2.0, 3.7)):
        middle = (a + b) / 2
        arc = ((a, 2.55), ((a + middle) / 2, 3.13), (middle, 3.3), ((b + middle) / 2, 3.13), (b, 2.55))
        tube([(x, -0.82, z, 0.09) for x, z in arc], SILVERBARK, 9)
        for i in range(6):
            x = a + (b - a) * (i + 0.5) / 6
            z = 3.3 - 0.7 * abs((x - middle) / (b - a)) ** 1.6 * 2.4
            leaf([(x, -0.7, z), (x + 0.05, -0.55, z - 0.14), (x + 0.02, -0.5, z - 0.4)], 0.3, TEAL, side=(1, 0, 0), out=(0, 1, 0), rib=GOLDLEAF)
    for i in range(16):
        box(-4.8 + i * 0.6, -1.2, -0.3, 0.592, 10, 0.3, SILVERBARK.but('#b9a98c'), 0.01)
    slab([(1.48 * math.cos(a), 1.4 + 1.48 * math.sin(a)) for a in [i * math.tau / 40 for i in range(40)]], 0.16, GILT, 0.03, y=-1.12)
    slab([(1.32 * math.cos(a), 1.4 + 1.32 * math.sin(a)) for a in [i * math.tau / 40 for i in range(40)]], 0.04,
         INK.but('#1f5a52' if is_lit else '#28404a'), 0, y=-0.95)
    shelves(SILVERBARK)
    worktop(SILVERBARK, phase)
    with place(2.8, -1.08, 1.5):
        window(0, 0, 1.05, 1.4, DUSK if phase == 'studying' else NIGHT, GOLDLEAF, arched=True)
        if phase != 'studying':
            night_sky()
    for i, x in enumerate((-1.32, 1.36)):
        herbs(x, 2.5, (FOLIAGE.but('#f3a3bd'), PINE)[i])
    lantern(3.62, -0.5, 2.4, 2.3, MINT, GILT, 0.45)
    with place(-3.2, 0.2, 0, scale=1.7):
        crystals(0.5, glass('#8ad8f0', 0.5))
    for x, y, s in ((-2.5, 0.35, 1.9), (-2.2, 0.55, 1.2), (-1.9, 0.4, 1.5)):
        mushroom(x, y, s, MINT)


def cast_light(image, x, y, radius, colour, strength):
    glow = Image.new('L', image.size)
    ImageDraw.Draw(glow).ellipse((x - radius, y - radius * 0.8, x + radius, y + radius * 0.8), fill=round(255 * strength))
    glow = glow.filter(ImageFilter.GaussianBlur(radius * 0.45))
    light = Image.merge('RGB', [glow.point(lambda v, part=part: v * part // 255) for part in colour])
    return ImageChops.screen(image, light)


def finished(phase, is_elven):
    tint = dict(idle=(0.56, 0.62, 0.86), brewing=(0.8, 0.74, 0.78), studying=(0.98, 0.9, 0.8))[phase]

    def finish(picture):
        image = Image.merge('RGB', [band.point(lambda v, part=part: v * part) for band, part in zip(picture.convert('RGB').split(), tint)])
        width, height = image.size
        if phase == 'brewing':
            image = cast_light(image, width * 0.5, height * 0.36, width * 0.13, (120, 220, 70), 0.42)
            image = cast_light(image, width * 0.5, height * 0.73, width * 0.14, (60, 200, 170) if is_elven else (255, 130, 40), 0.6)
        for x, y in ((0.755, 0.52), (0.965, 0.2)):
            image = cast_light(image, width * x, height * y, width * 0.07, (255, 190, 90), 0.42)
        return image.convert('RGBA')

    return finish


def room(people, phase):
    random.seed(people)
    is_lit, is_elven = phase == 'brewing', people == 'elves'
    (elven_room if is_elven else human_room)(phase, is_lit)
    fire(MINT.but(glow=1.3) if is_elven else FIRE, is_lit)
    kettle(COPPER.but('#c97a48') if is_elven else IRON.but('#43445e', metal=0.3), GILT if is_elven else BLADE, is_lit)
    fur = SMOKE.but('#f2ead8') if is_elven else INK.but('#3a3040', rough=0.7)
    if phase == 'idle':
        cat(-0.34, 0.3, 1.88, fur, True)
    else:
        cat(-1.35, 0.9, 0, fur, False)


for people in ('humans', 'elves'):
    for phase in ('idle', 'brewing', 'studying'):
        sprite(f'cauldron/{people}_{phase}', ROOM, args=(people, phase), finish=finished(phase, people == 'elves'), quality=82)(room)
