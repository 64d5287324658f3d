"""Paints the tiles of the world map and what grows on their edges: green where it is scouted, in ink on paper elsewhere.

    python3 art/worldmap/tiles.py [FOLDER]      # by default into content/bundles"""
import json
import math
import random
import sys
from pathlib import Path

import brush
import land
from brush import ROOT, Drawing, Image, ImageDraw, ImageFilter, Layer, np, save, sprite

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
# The game chooses at random each time it opens the map, so landmarks belong into `land.py` instead.
GREEN = {
    'blank': ('', '', ''),
    'lake': ('bush_0 tree_oak_1 bush_2', 'bush_1 bush_0', 'rock_0 bush_2 tree_apple'),
    'path': ('bush_2 flowers_0', 'tree_apple bush_0', 'bush_1 rock_1'),
    'rocks1': ('rock_2 rock_0 bush_0', 'rock_1 rock_2 tree_fir_2', 'rock_0 rock_2 rock_1'),
    'rocks2': ('tree_fir_0 rock_2 rock_1', 'rock_2 rock_1 rock_0', 'rock_1 bush_1 rock_2'),
    'unique': ('tree_fir_2 bush_0', 'stump bush_1', 'tree_oak_1 rock_0'),
    'woods1': ('tree_oak_0 tree_oak_2 tree_oak_1 bush_1', 'tree_oak_2 tree_oak_0 tree_oak_1',
               'tree_oak_1 tree_oak_0 tree_oak_2 bush_0'),
    'woods2': ('tree_fir_0 tree_fir_1 tree_fir_2 tree_fir_0', 'tree_fir_1 tree_fir_0 tree_fir_2',
               'tree_fir_2 tree_fir_0 tree_fir_1 tree_fir_0'),
    'woods3': ('tree_oak_1 tree_fir_1 tree_oak_0 tree_fir_2', 'tree_apple bush_0 tree_apple', 'tree_poplar bush_2 tree_poplar'),
}
PAPER = {'blank': ('', '', ''), 'plains': ('grass', 'grass', 'grass'), 'rocks': ('rock_1 rock_0', 'rock_2', 'rock_0 rock_1'),
         'tree': ('tree_fir_2', 'tree_oak_1', 'tree_fir_0')}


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


def good_things(good, seed=None, kind=Layer):
    """Where a good is made; with what grows around it if there is a seed."""
    building, plants = GOODS[good]
    layer = kind(WIDTH, HEIGHT, SCALE)
    if seed:
        plant(layer, plants, seed)
    layer.stamp(f'city/buildings/{building}', 0, 0.02, 0.44)
    return layer.image


def city_things(race, level, kind=Layer):
    layer = kind(WIDTH, HEIGHT, SCALE)
    for name, x, y, size in CITIES[race][level]:
        layer.stamp(f'city/buildings/{name}', x * 0.92, y * 0.85, size * (1.08, 1.0, 0.98, 0.92, 0.84)[level])
    return layer.image


def empty_things(kind=Layer):
    layer = kind(WIDTH, HEIGHT, SCALE)
    plant(layer, 'oak bush flowers bush', 5)
    layer.stamp('city/ground/expansion_sign', 0.0, -0.05, 0.5)
    return layer.image


def mine_things(is_full):
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, 'rock gold rock bush', 8)
    layer.stamp('city/buildings/B_All_DwarfMine_1', 0, 0.06, 0.4)
    if is_full:
        layer.image.alpha_composite(gold_heap())
    return layer.image


def gold_heap():
    """A heap of rocks in the colours of gold, without snow."""
    was_winter = brush.winter
    brush.winter = False
    layer, chance = Layer(WIDTH, HEIGHT, SCALE), random.Random(3)
    for rise, reach, count in ((0, 0.21, 17), (0.045, 0.13, 10), (0.09, 0.05, 4)):
        lumps = [(reach * math.sqrt((i + 0.5) / count), 2.4 * i) for i in range(count)]
        for x, y in sorted(((far * math.cos(turn), far * math.sin(turn) * 0.42) for far, turn in lumps), key=lambda at: -at[1]):
            rock = f'city/scenery/{chance.choice(TREES["rock"])}'
            layer.stamp(rock, 0.05 + x, y + rise - 0.22, chance.uniform(0.13, 0.18), chance.random() < 0.5)
    brush.winter = was_winter
    pixels = np.asarray(layer.image).astype('f4')
    light = pixels[..., :3].mean(2)
    tones = (126, 66, 12), (226, 146, 24), (255, 204, 62), (255, 246, 190)  # from the darkest to the lightest
    gold = [np.interp(light, (50, 130, 190, 235), band) for band in zip(*tones)]
    return Image.fromarray(np.dstack([*gold, pixels[..., 3]]).astype('u1'))


def decoration(names, side, seed, kind=Layer):
    """Things on an edge, around the place where land is kept free for them."""
    layer, chance, (x, y) = kind(1.4, 1.2, SCALE), random.Random(seed), land.slot(list(land.SLOTS)[side])
    if names == ['grass']:
        pen = ImageDraw.Draw(layer.image)
        for _ in range(2):
            across, down = (0.5 + chance.uniform(-0.15, 0.15)) * layer.size[0] + x * SCALE, layer.size[1] / 2 - (y + chance.uniform(-0.1, 0.1)) * SCALE
            for lean in (-4, 0, 4):
                pen.line([across + lean * 0.5, down, across + lean * 1.2, down - 7], (200, 200, 200, 255), 1)
        return layer.image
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
        yield f'{good}_unscouted', drawn(good_things(good, kind=Drawing))
    for race in CITIES:
        for level in range(5):
            yield f'{race.lower()}_size{level}_scouted', green(city_things(race, level))
            yield f'{race.lower()}_size{level}_unscouted', drawn(city_things(race, level, Drawing))
    yield 'empty_scouted', green(empty_things())
    yield 'empty_unscouted', drawn(empty_things(Drawing))
    yield 'goldmine_uncollected', green(mine_things(True))
    yield 'goldmine_collected', green(mine_things(False))


def drawn(things, strength=1):
    """A drawing in ink on paper, which hides the land behind it."""
    pixels = np.asarray(things).astype('f4') / 255
    lines = pixels[..., 0] * strength
    colours = land.mix(np.zeros((*lines.shape, 3), 'f4') + land.PAPER, land.INK, lines)
    return Image.fromarray(np.dstack([colours, pixels[..., 3] * (230 + 25 * lines)]).astype('u1'))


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
                things = kind.split(), number, hash_of(name) + number
                picture = drawn(decoration(*things, Drawing), 0.5) if style == 'paper' else green(decoration(*things))
                yield f'{name}_{side}_{style}', picture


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
    save(land.bare(), target.parent / 'sprites/worldmap/bare.webp')
    bars = target / 'worldmap_progress_difficulty/sprites/worldmap/difficulty'
    for name, picture in difficulty_bars():
        save(picture, bars / f'{name}.webp')
    bar = {'pixelsPerUnit': 200, 'border': [25, 20, 25, 20]}
    (bars / 'sprites.json').write_text(json.dumps({f'{number}': bar for number in range(1, 6)}) + '\n')
    save(marker('ui/skin/round_red', 'ui/icons/ui_icon_battle', (200, 60, 52, 255)), target.parent / 'sprites/worldmap/encounter_open.webp')
    save(marker('ui/skin/round_green', 'ui/skin/sign_check', (120, 176, 56, 255)), target.parent / 'sprites/worldmap/encounter_solved.webp')
