"""Paints the tiles of the world map and what grows on their edges: green where it is scouted, in ink on paper elsewhere.

    python3 art/worldmap/tiles.py [FOLDER]      # by default into content/bundles"""
import json
import random
import sys
from pathlib import Path

import brush
import land
from brush import ROOT, Image, ImageDraw, ImageFilter, Layer, ink, noise, np, save, sprite

SCALE = 140  # pixels per unit
WIDTH, HEIGHT = 3.0, 2.9
SHEET = 2048

TREES = {'oak': ['tree_oak_0', 'tree_oak_1', 'tree_oak_2'], 'fir': ['tree_fir_0', 'tree_fir_1', 'tree_fir_2'],
         'poplar': ['tree_poplar'], 'blossom': ['tree_blossom'], 'gold': ['tree_gold'], 'apple': ['tree_apple'],
         'rock': ['rock_0', 'rock_1', 'rock_2'], 'bush': ['bush_0', 'bush_1', 'bush_2'], 'flowers': ['flowers_0', 'flowers_1']}

# The map has so many broadleaf trees that green ones would outshine its towns in winter.
brush.white_with_frost |= {'tree_oak_0', 'tree_oak_1', 'tree_oak_2', 'tree_poplar'}

# Where a good is made, and what grows around it.
GOODS = {
    'marble': ('G_Humans_Marble_1', 'rock rock bush rock'), 'steel': ('G_Humans_Steel_1', 'fir rock fir rock'),
    'planks': ('G_Humans_Planks_1', 'fir fir fir fir'), 'crystal': ('G_Humans_Crystal_1', 'fir rock bush flowers'),
    'scrolls': ('G_Humans_Scrolls_1', 'poplar poplar bush poplar'), 'silk': ('G_Humans_Silk_1', 'apple flowers bush apple'),
    'elixir': ('G_Humans_Elixir_1', 'bush flowers oak flowers'), 'gems': ('G_Humans_Gems_1', 'rock gold rock bush'),
    'magic_dust': ('G_Humans_MagicDust_1', 'blossom flowers blossom bush'),
}

# The looks of a gold mine. The game deals them out over the map.
MINES = {'': 'B_All_DwarfMine_1', '_b': 'cave', '_c': 'B_All_DwarfMine_2'}

# From a hamlet to a town, in the order of the chapters. Back to front: sprite, x, y, size.
CITIES = {
    'Humans': [
        [('Z_Humans_WorkerHut_1', -0.34, 0.2, 0.3), ('R_Humans_Residential_1', 0.34, 0.1, 0.34), ('H_Humans_Townhall_1', 0, -0.22, 0.2)],
        [('R_Humans_Residential_2', -0.45, 0.26, 0.3), ('Z_Humans_WorkerHut_2', 0.42, 0.3, 0.26), ('H_Humans_Townhall_1', 0, 0, 0.25),
         ('R_Humans_Residential_1', -0.42, -0.36, 0.3), ('R_Humans_Residential_2_b', 0.42, -0.34, 0.28)],
        [('R_Humans_Residential_2', -0.55, 0.3, 0.28), ('P_Humans_Workshop_2', 0.5, 0.34, 0.2), ('H_Humans_Townhall_2', 0, 0.06, 0.27),
         ('R_Humans_Residential_2_b', -0.56, -0.22, 0.28), ('R_Humans_Residential_2_c', 0.56, -0.2, 0.28),
         ('A_Humans_Garden_1', 0, -0.52, 0.16)],
        [('R_Humans_Residential_3', -0.58, 0.36, 0.26), ('M_Humans_Barracks_2', 0.55, 0.38, 0.17), ('H_Humans_Townhall_3', 0, 0.14, 0.27),
         ('R_Humans_Residential_3_b', -0.68, -0.1, 0.26), ('R_Humans_Residential_3_c', 0.68, -0.08, 0.26),
         ('Y_Humans_Trader_2', -0.3, -0.46, 0.17), ('A_Humans_Fountain_2', 0.32, -0.48, 0.22)],
        [('D_Humans_MagicAcademy_3', -0.52, 0.42, 0.19), ('M_Humans_Barracks_3', 0.55, 0.42, 0.18), ('H_Humans_Townhall_3', 0, 0.14, 0.31),
         ('R_Humans_Residential_3_b', -0.74, -0.04, 0.26), ('R_Humans_Residential_3_c', 0.74, -0.02, 0.26),
         ('R_Humans_Residential_3', -0.45, -0.4, 0.27), ('R_Humans_Residential_3', 0.46, -0.4, 0.27), ('A_Humans_Fountain_3', 0, -0.56, 0.24)],
    ],
}
CITIES['Elves'] = [
    [(name.replace('Humans', 'Elves').replace('Garden', 'Grove').replace('Fountain', 'Moonwell'), *place) for name, *place in city]
    for city in CITIES['Humans']
]

# What stands on the north-western, the northern and the north-eastern edge of a cell. Back to front, from left to right.
GREEN = {
    'blank': ('', '', ''),
    'lake': ('pond tree_oak_1 bush_0 rock_0 tree_oak_0', 'pond bush_1 tree_fir_2 tree_apple bush_0', 'pond tree_oak_2 rock_1 tree_fir_0 bush_1'),
    'path': ('A_Elves_Signpost_1_c', 'A_Evt_Wishing_Well_1', 'A_Humans_Statue_1_h'),
    'rocks1': ('rock_2 rock_0 bush_0', 'rock_1 rock_2 tree_fir_2', 'rock_0 rock_2 rock_1'),
    'rocks2': ('tree_fir_0 rock_2 rock_1', 'rock_2 rock_1 rock_0', 'rock_1 bush_1 rock_2'),
    'unique': ('Z_Humans_WorkerHut_1', 'stump mushrooms stump', 'Z_Elves_WorkerHut_1'),
    'woods1': ('tree_oak_0 tree_oak_2 tree_oak_1 bush_1 tree_oak_0', 'tree_oak_2 tree_oak_0 tree_apple tree_oak_1', 'tree_oak_1 tree_oak_0 tree_oak_2 bush_0'),
    'woods2': ('tree_fir_0 tree_fir_1 tree_fir_2 tree_fir_0 tree_fir_2', 'tree_fir_1 tree_fir_0 tree_fir_0 tree_fir_2',
               'tree_fir_2 tree_fir_0 tree_fir_1 tree_fir_0 tree_fir_1'),
    'woods3': ('tree_oak_1 tree_fir_1 tree_oak_0 tree_fir_2', 'tree_apple bush_0 tree_apple flowers_0 tree_apple', 'tree_poplar tree_poplar bush_2 tree_poplar'),
}
PAPER = {'blank': ('', '', ''), 'plains': ('grass', 'grass', 'grass'), 'rocks': ('rock_1 rock_0', 'rock_2', 'rock_0 rock_1'),
         'tree': ('tree_fir_2', 'tree_oak_1', 'tree_fir_0')}

# The pools of a pond on each of these edges: middle and radii, in pixels.
PONDS = (((-11, 2, 23, 10), (14, -4, 20, 9)), ((0, 0, 31, 13),), ((-14, -4, 19, 9), (9, 3, 25, 10)))


def shade(things):
    """What the things darken of the ground, down to the right of them."""
    cover = things.getchannel('A').filter(ImageFilter.GaussianBlur(3))
    shadow = Image.new('RGBA', things.size, (62, 84, 140, 0) if brush.winter else (46, 74, 26, 0))
    shadow.putalpha(cover.transform(cover.size, Image.Transform.AFFINE, (1, 0, -5, 0, 1, -4)).point(lambda a: a * 0.42))
    return shadow


def plant(layer, kinds, seed):
    """Sets plants around the middle of a cell, the farthest first."""
    chance = random.Random(seed)
    places = [(side * chance.uniform(0.5, 0.66), y + chance.uniform(-0.04, 0.04)) for side, y in ((-1, 0.3), (1, 0.26), (-1, 0.06), (1, -0.16))]
    for (x, y), kind in sorted(zip(places, kinds.split()), key=lambda entry: -entry[0][1]):
        size = 0.2 if kind in ('flowers', 'bush') else 0.27
        layer.stamp(f'city/scenery/{chance.choice(TREES[kind])}', x, y, size * chance.uniform(0.9, 1.1), chance.random() < 0.5)


def good_things(good, seed=None):
    """Where a good is made; with what grows around it if there is a seed."""
    building, plants = GOODS[good]
    layer = Layer(WIDTH, HEIGHT, SCALE)
    if seed:
        plant(layer, plants, seed)
    layer.stamp(f'city/buildings/{building}', 0, 0.02, 0.44)
    return layer.image


def city_things(race, level):
    layer = Layer(WIDTH, HEIGHT, SCALE)
    for name, x, y, size in CITIES[race][level]:
        layer.stamp(f'city/buildings/{name}', x * 0.92, y * 0.85, size * (1.08, 1.0, 0.98, 0.92, 0.84)[level])
    return layer.image


def empty_things():
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, 'oak bush flowers bush', 5)
    layer.stamp('city/ground/expansion_sign', 0.0, -0.05, 0.5)
    return layer.image


def mine_things(look, is_full):
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, 'rock gold rock bush', 8)
    if MINES[look] == 'cave':
        dig_cave(layer)
    else:
        layer.stamp(f'city/buildings/{MINES[look]}', 0, 0.06, 0.4)
    if is_full:
        chance = random.Random(3)
        nuggets = sorted(((chance.gauss(0.04, 0.12), chance.gauss(-0.21, 0.035)) for _ in range(36)), key=lambda at: -at[1])
        for x, y in nuggets:
            size = chance.uniform(0.035, 0.055)
            oval(layer, x, y, size * 1.1, size, (170, 108, 20, 255))
            oval(layer, x, y + 0.008, size, size * 0.85, (250, 200, 58, 255))
            oval(layer, x - 0.01, y + 0.02, size * 0.4, size * 0.3, (255, 242, 170, 255))
    return layer.image


def oval(layer, x, y, width, height, fill):
    across, down = layer.size[0] / 2, layer.size[1] / 2 + 4
    ImageDraw.Draw(layer.image).ellipse([across + (x - width) * SCALE, down - (y + height) * SCALE,
                                         across + (x + width) * SCALE, down - (y - height) * SCALE], fill)


def dig_cave(layer):
    """A hole in the rocks, propped up with beams."""
    for x, y, size in ((-0.24, 0.14, 0.6), (0.28, 0.1, 0.64), (0.02, 0.02, 0.86)):
        layer.stamp('city/scenery/rock_2', x, y, size)
    fine = 4
    hole = Image.new('RGBA', (60 * fine, 60 * fine))
    pen = ImageDraw.Draw(hole)

    def fill(colour, *points):
        pen.polygon([(x * fine, y * fine) for x, y in points], colour)

    fill((34, 22, 18), (14, 16), (46, 16), (50, 58), (10, 58))
    fill((74, 48, 30), (20, 58), (40, 58), (34, 40), (26, 40))
    for left, colour, lit in ((8, (168, 110, 62), (206, 148, 92)), (44, (130, 82, 46), (168, 110, 62))):
        fill(colour, (left + 2, 12), (left + 8, 12), (left + 8, 58), (left, 58))
        fill(lit, (left + 2, 12), (left + 4, 12), (left + 2, 58), (left, 58))
    fill((150, 94, 52), (3, 8), (57, 6), (57, 15), (3, 17))
    fill((214, 158, 100), (3, 8), (57, 6), (57, 9), (3, 11))
    hole = hole.resize((46, 46), Image.Resampling.LANCZOS)
    layer.image.alpha_composite(hole, (layer.size[0] // 2 - 20, layer.size[1] // 2 - 39))


def pond(size, x, y, side):
    """Still water, frozen in winter. It has another outline on each side of a cell."""
    down, across = np.mgrid[0:size[1], 0:size[0]]
    across, down = across - size[0] / 2 - x * SCALE, down - size[1] / 2 + y * SCALE
    reach = np.full(across.shape, 9.0)
    for middle_x, middle_y, wide, high in PONDS[side]:
        reach = np.minimum(reach, np.hypot((across - middle_x) / wide, (down - middle_y) / high))
    reach += noise(size, side + 3, (4, 8)) * 0.14
    paints = land.WINTER if brush.winter else land.SUMMER
    pixels = land.mix(np.zeros((*reach.shape, 3), 'f4') + paints['bank'], paints['water'][0], (1 - reach) * 12)
    pixels = land.mix(pixels, paints['water'][1], (0.75 - reach) * 3)
    return Image.fromarray(np.dstack([pixels, np.clip((1.2 - reach) * 9, 0, 1) * 255]).astype('u1'))


def decoration(kind, side, seed):
    """Things on an edge, around the place where land is kept free for them."""
    layer, chance, (x, y) = Layer(1.4, 1.2, SCALE), random.Random(seed), land.slot(list(land.SLOTS)[side])
    names = kind.split()
    if kind == 'grass':
        pen = ImageDraw.Draw(layer.image)
        for _ in range(2):
            across, down = (0.5 + chance.uniform(-0.15, 0.15)) * layer.size[0] + x * SCALE, layer.size[1] / 2 - (y + chance.uniform(-0.1, 0.1)) * SCALE
            for lean in (-4, 0, 4):
                pen.line([across + lean * 0.5, down, across + lean * 1.2, down - 7], (86, 110, 60, 255), 1)
        return layer.image
    if names[:1] == ['pond']:
        # The plants on the near shore hide that the water lies over the tops of the trees below.
        layer.image = pond(layer.size, x, y + 0.05, side)
        for name, (dx, dy) in zip(names[1:], ((-0.26, 0.02), (0.26, -0.02), (-0.16, -0.11), (0.1, -0.12))):
            layer.stamp(f'city/scenery/{name}', x + dx, y + dy, 0.2)
    elif names and names[0][1] == '_':
        layer.stamp(f'city/buildings/{kind}', x, y, 0.3 if kind.startswith(('A_Elves', 'A_Humans')) else 0.22)
    else:
        places = [(-0.22 + 0.44 * i / max(len(names) - 1, 1) + chance.uniform(-0.03, 0.03), (0.07, -0.07, 0.02)[i % 3]) for i in range(len(names))]
        for name, (dx, dy) in sorted(zip(names, places), key=lambda entry: -entry[1][1]):
            layer.stamp(f'city/scenery/{name}', x + dx, y + dy, chance.uniform(0.21, 0.26), chance.random() < 0.5)
    return layer.image


def green(things):
    return Image.alpha_composite(shade(things), things)


def tiles(shape):
    yield from land.pieces(shape)
    for number, good in enumerate(GOODS):
        yield f'{good}_scouted', green(good_things(good, 40 + number))
        yield f'{good}_unscouted', drawn(good_things(good))
    for race in CITIES:
        for level in range(5):
            things = city_things(race, level)
            yield f'{race.lower()}_size{level}_scouted', green(things)
            yield f'{race.lower()}_size{level}_unscouted', drawn(things)
    things = empty_things()
    yield 'empty_scouted', green(things)
    yield 'empty_unscouted', drawn(things)
    for look in MINES:
        yield f'goldmine_uncollected{look}', green(mine_things(look, True))
        yield f'goldmine_collected{look}', green(mine_things(look, False))


def drawn(things, strength=1.0):
    """The things in ink. They hide the land behind them."""
    sheet = Image.new('RGBA', things.size, land.PAPER)
    sheet.putalpha(things.getchannel('A').point(lambda cover: cover * 9 // 10))
    return Image.alpha_composite(sheet, ink(things, strength))


def with_chapters(entries):
    """Names a city's picture for each chapter that its player may have reached."""
    cities = {name: entry for name, entry in entries.items() if '_size' in name}
    others = {name: entry for name, entry in entries.items() if name not in cities}
    for chapter in range(1, 22):
        size = sum(chapter > last for last in (2, 5, 9, 14))
        for race in CITIES:
            for state in ('scouted', 'unscouted'):
                others[f'{race.lower()}_city_{chapter}_{state}'] = cities[f'{race.lower()}_size{size}_{state}']
    return others


def borders():
    for style, kinds in (('green', GREEN), ('paper', PAPER)):
        for name, sides in kinds.items():
            for number, (side, kind) in enumerate(zip(land.SLOTS, sides)):
                things = decoration(kind, number, hash_of(name) + number)
                if style == 'paper':
                    things = drawn(things, 0.45)
                else:
                    things = green(things)
                yield f'{name}_{side}_{style}', things


def hash_of(name):
    return sum(ord(letter) * (place + 7) for place, letter in enumerate(name))


def in_winter(pictures):
    """The same pictures by name, with snow on whatever isn't drawn in ink."""
    brush.winter = True
    snowy = {name: picture for name, picture in pictures if not name.endswith(('_unscouted', '_paper'))}
    brush.winter = False
    return snowy


def pack(pictures, folder, rename=lambda entries: entries, snowy=()):
    """Puts the pictures, without their empty rims, on sheets, each anchored on its middle, and what covers them in winter on others."""
    entries, sheets, covers = {}, [], []
    cut = []
    for name, picture in pictures:
        box = picture.getchannel('A').point(lambda a: 255 * (a > 6)).getbbox() or (0, 0, 2, 2)
        cover = snowy[name].crop(box) if name in snowy else Image.new('RGBA', (1, 1))
        cover.putalpha(cover.getchannel('A').point(lambda a: 255 * (a > 0)))
        cut.append((name, picture.crop(box), (picture.width / 2 - box[0], picture.height / 2 - box[1]), cover))
    cut.sort(key=lambda entry: -entry[1].height)
    x = y = tallest = 0
    for name, picture, anchor, cover in cut:
        if x + picture.width > SHEET:
            x, y, tallest = 0, y + tallest + 2, 0
        if not sheets or y + picture.height > SHEET:
            sheets.append(Image.new('RGBA', (SHEET, SHEET)))
            covers.append(Image.new('RGBA', (SHEET, SHEET)))
            x = y = tallest = 0
        sheets[-1].paste(picture, (x, y))
        covers[-1].paste(cover, (x, y))
        entries[name] = {'file': f'sheet{len(sheets) - 1}.webp', 'rect': [x, y, *picture.size],
                         'anchor': [round(value) for value in anchor], 'pixelsPerUnit': land.SCALE if name.startswith('land_') else SCALE}
        x, tallest = x + picture.width + 2, max(tallest, picture.height)
    snow = folder.parents[1] / 'snow' / folder.relative_to(folder.parents[1])
    for number, (sheet, cover) in enumerate(zip(sheets, covers)):
        used = (0, 0, SHEET, sheet.getbbox()[3])
        save(sheet.crop(used), folder / f'sheet{number}.webp')
        save(cover.crop(used), snow / f'sheet{number}.webp', 76)
    lines = ',\n'.join(f'  {json.dumps(name)}: {json.dumps(entry)}' for name, entry in sorted(rename(entries).items()))
    (folder / 'sprites.json').write_text(f'{{\n{lines}\n}}\n')


def difficulty_bars():
    """The fill of a progress bar, from an easy green to an angry red. It is sliced, so its border goes with it."""
    image, *_ = sprite('ui/skin/bar_green')
    pixels = np.asarray(image).astype('f4')
    light = pixels[..., :3].mean(2, keepdims=True) / pixels[..., :3][pixels[..., 3] > 250].mean()
    for number, colour in enumerate(((122, 200, 56), (200, 204, 50), (245, 178, 40), (240, 120, 44), (226, 66, 58))):
        yield f'{number + 1}', Image.fromarray(np.dstack([np.clip(light * colour, 0, 255), pixels[..., 3]]).astype('u1'))


def marker(button, sign, ground):
    """A round sign on a pin, whose point lies in the middle of the picture's foot."""
    picture = Image.new('RGBA', (200, 240))
    shadow = Image.new('RGBA', picture.size)
    ImageDraw.Draw(shadow).ellipse((62, 208, 138, 228), (40, 24, 8, 150))
    picture.alpha_composite(shadow.filter(ImageFilter.GaussianBlur(4)))
    pin = Image.new('RGBA', (800, 960))
    for points, colour in (((248, 600), (552, 600), (400, 880)), (74, 42, 23)), (((280, 600), (520, 600), (400, 832)), ground):
        ImageDraw.Draw(pin).polygon(points, colour)
    picture.alpha_composite(pin.resize(picture.size, Image.Resampling.LANCZOS))
    picture.alpha_composite(sprite(button)[0].resize((176, 176), Image.Resampling.LANCZOS), (12, 4))
    picture.alpha_composite(sprite(sign)[0].resize((108, 108), Image.Resampling.LANCZOS), (46, 34))
    return picture


if __name__ == '__main__':
    target = Path(sys.argv[1]) if len(sys.argv) > 1 else ROOT / 'content/bundles'
    shape = land.Land()
    pack(tiles(shape), target / 'worldmap_tiles/sprites/worldmap/tiles', with_chapters, in_winter(tiles(shape)))
    pack(borders(), target / 'worldmap_tile_borders/sprites/worldmap/borders', snowy=in_winter(borders()))
    save(land.draw(shape), target.parent / 'sprites/worldmap/paper.webp', 80)
    save(land.shore(), target.parent / 'sprites/worldmap/shore.webp')
    bars = target / 'worldmap_progress_difficulty/sprites/worldmap/difficulty'
    for name, picture in difficulty_bars():
        save(picture, bars / f'{name}.webp')
    bar = {'pixelsPerUnit': 200, 'border': [25, 20, 25, 20]}
    (bars / 'sprites.json').write_text(json.dumps({f'{number}': bar for number in range(1, 6)}) + '\n')
    save(marker('ui/skin/round_red', 'ui/icons/ui_icon_battle', (200, 60, 52, 255)), target.parent / 'sprites/worldmap/encounter_open.webp')
    save(marker('ui/skin/round_green', 'ui/skin/sign_check', (120, 176, 56, 255)), target.parent / 'sprites/worldmap/encounter_solved.webp')
