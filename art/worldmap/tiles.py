"""Paints the tiles of the world map and what grows on their edges: green where it is scouted, in ink on paper elsewhere.

    python3 art/worldmap/tiles.py [FOLDER]      # by default into content/bundles"""
import json
import random
import sys
from pathlib import Path

import brush
from brush import ROOT, SNOW, Image, ImageDraw, ImageFilter, Layer, drifts, ink, noise, np, save, sprite

SCALE = 140  # pixels per unit
RADIUS, HALF_HEIGHT = 1.15, 1.0
WIDTH, HEIGHT = 3.0, 2.9
SHEET = 2048

GRASS = np.array([(170, 207, 92), (128, 176, 66)], 'f4')  # in the sun and in the shade
TREES = {'oak': ['tree_oak_0', 'tree_oak_1', 'tree_oak_2'], 'fir': ['tree_fir_0', 'tree_fir_1', 'tree_fir_2'],
         'poplar': ['tree_poplar'], 'blossom': ['tree_blossom'], 'gold': ['tree_gold'], 'apple': ['tree_apple'],
         'rock': ['rock_0', 'rock_1', 'rock_2'], 'bush': ['bush_0', 'bush_1', 'bush_2'], 'flowers': ['flowers_0', 'flowers_1']}

# What a good is made of, and the land that it comes from.
GOODS = {
    'marble': ('G_Humans_Marble_1', 'rock rock rock bush fir', None),
    'steel': ('G_Humans_Steel_1', 'fir rock fir rock bush', (150, 148, 96)),
    'planks': ('G_Humans_Planks_1', 'fir fir fir fir oak', (112, 164, 70)),
    'crystal': ('G_Humans_Crystal_1', 'fir rock bush fir flowers', (140, 192, 120)),
    'scrolls': ('G_Humans_Scrolls_1', 'poplar poplar bush flowers poplar', (176, 202, 96)),
    'silk': ('G_Humans_Silk_1', 'apple oak flowers bush apple', None),
    'elixir': ('G_Humans_Elixir_1', 'bush flowers oak flowers blossom', (138, 196, 96)),
    'gems': ('G_Humans_Gems_1', 'rock rock gold rock bush', (182, 186, 92)),
    'magic_dust': ('G_Humans_MagicDust_1', 'blossom blossom flowers blossom bush', (160, 190, 110)),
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

GREEN = {
    'blank': '', 'lake': 'pond', 'path': 'bush_1 flowers_0', 'rocks1': 'rock_1 bush_0', 'rocks2': 'rock_0 rock_2', 'unique': 'mushrooms stump',
    'woods1': 'tree_oak_0 tree_oak_2 bush_1', 'woods2': 'tree_fir_0 tree_fir_2 tree_fir_1', 'woods3': 'tree_oak_1 tree_fir_1 tree_blossom',
}
PAPER = {'blank': '', 'plains': 'grass', 'rocks': 'rock_1 rock_0', 'tree': 'tree_fir_0 tree_oak_0'}


def inside_hexagon(size):
    """How far each pixel lies inside a cell, in units; negative outside."""
    down, across = np.mgrid[0 : size[1], 0 : size[0]]
    x, y = np.abs(across - size[0] / 2) / SCALE, np.abs(down - size[1] / 2) / SCALE
    return np.minimum(HALF_HEIGHT - y, (RADIUS - x) * 0.866 - (y - 0) * 0.5 + 0)


def ground(size, seed, tint):
    """Grass that runs out like water colour a little beyond the cell, where the neighbour's begins."""
    clouds, grain = noise(size, seed), noise(size, seed + 1, (40, 80, 160))
    depth = inside_hexagon(size)
    alpha = np.clip((depth + 0.2 + 0.09 * clouds) / 0.12, 0, 1)
    light = np.clip(drifts(size, seed + 2) if brush.winter else 0.5 + clouds * 0.55, 0, 1)[..., None]
    sunny, shaded = SNOW if brush.winter else GRASS
    colour = shaded * (1 - light) + sunny * light
    if tint and not brush.winter:
        share = (np.clip((depth - 0.12) / 0.5, 0, 1) * 0.75)[..., None]
        colour = colour * (1 - share) + np.array(tint, 'f4') * (0.92 + 0.16 * light) * share
    colour = colour * (1 + (0.015 if brush.winter else 0.045) * grain[..., None])
    return Image.fromarray(np.dstack([np.clip(colour, 0, 255), alpha * 255]).astype('u1'))


def shade(things):
    """What the things darken of the ground, down to the right of them."""
    cover = things.getchannel('A').filter(ImageFilter.GaussianBlur(3))
    shadow = Image.new('RGBA', things.size, (62, 84, 140, 0) if brush.winter else (46, 74, 26, 0))
    shadow.putalpha(cover.transform(cover.size, Image.Transform.AFFINE, (1, 0, -5, 0, 1, -4)).point(lambda a: a * 0.42))
    return shadow


def plant(layer, kinds, seed, keep_off):
    """Scatters plants around the middle of a cell, the farthest first."""
    chance, places = random.Random(seed), []
    for _ in range(4000):
        if len(places) == len(kinds):
            break
        x, y = chance.uniform(-0.98, 0.98), chance.uniform(-0.8, 0.62)
        if abs(x) * 0.866 + abs(y) * 0.5 > 0.86 or (x / keep_off[0]) ** 2 + ((y - keep_off[2]) / keep_off[1]) ** 2 < 1:
            continue
        if all((x - other[0]) ** 2 + 2 * (y - other[1]) ** 2 > 0.05 for other in places):
            places.append((x, y))
    for (x, y), kind in sorted(zip(places, kinds), key=lambda entry: -entry[0][1]):
        size = 0.26 if 'flowers' in kind or 'bush' in kind else 0.34
        layer.stamp(f'city/scenery/{chance.choice(TREES[kind])}', x, y, size * chance.uniform(0.85, 1.1), chance.random() < 0.5)


def good_things(good, seed):
    building, plants, _ = GOODS[good]
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, (plants.split() * 2)[:8], seed, (0.62, 0.46, 0.0))
    layer.stamp(f'city/buildings/{building}', 0, 0.02, 0.42)
    return layer.image


def city_things(race, level, seed):
    layer = Layer(WIDTH, HEIGHT, SCALE)
    if level < 4:
        plant(layer, ['oak' if race == 'Humans' else 'blossom', 'fir', 'bush', 'flowers', 'oak'], seed, (0.82, 0.62, 0))
    for name, x, y, size in CITIES[race][level]:
        layer.stamp(f'city/buildings/{name}', x * 0.92, y * 0.85, size * (1.08, 1.0, 0.98, 0.92, 0.84)[level])
    return layer.image


def empty_things():
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, ['flowers', 'bush', 'oak', 'flowers', 'bush'], 5, (0.4, 0.3, 0))
    layer.stamp('city/ground/expansion_sign', 0.0, -0.05, 0.5)
    return layer.image


def mine_things(is_full):
    layer = Layer(WIDTH, HEIGHT, SCALE)
    plant(layer, ['rock', 'gold', 'rock', 'bush', 'rock', 'gold'], 8, (0.6, 0.42, 0))
    for x, y, size in ((-0.2, 0.26, 0.62), (0.26, 0.22, 0.66), (0.02, 0.12, 0.8)):
        layer.stamp('city/scenery/rock_2', x, y, size)
    pen, middle = ImageDraw.Draw(layer.image), (layer.size[0] / 2, layer.size[1] / 2 + 4)

    def oval(x, y, width, height, fill):
        pen.ellipse([middle[0] + (x - width) * SCALE, middle[1] - (y + height) * SCALE,
                     middle[0] + (x + width) * SCALE, middle[1] - (y - height) * SCALE], fill)

    oval(0, 0.06, 0.17, 0.2, (94, 62, 36, 255))
    oval(0, 0.03, 0.13, 0.17, (38, 24, 18, 255))
    pen.rectangle([middle[0] - 0.19 * SCALE, middle[1] + 0.12 * SCALE, middle[0] + 0.19 * SCALE, middle[1] + 0.2 * SCALE], (0, 0, 0, 0))
    if is_full:
        chance = random.Random(3)
        nuggets = sorted(((chance.gauss(0, 0.17), chance.gauss(-0.17, 0.045)) for _ in range(46)), key=lambda at: -at[1])
        for x, y in nuggets:
            size = chance.uniform(0.035, 0.055)
            oval(x, y, size * 1.1, size, (170, 108, 20, 255))
            oval(x, y + 0.008, size, size * 0.85, (250, 200, 58, 255))
            oval(x - 0.01, y + 0.02, size * 0.4, size * 0.3, (255, 242, 170, 255))
    return layer.image


def pond(layer, chance):
    """Still water between a few stones, frozen in winter."""
    pen, (across, down) = ImageDraw.Draw(layer.image), (side / 2 for side in layer.size)
    water = ((228, 238, 250), (204, 222, 244), (242, 247, 253)) if brush.winter else ((120, 170, 120), (84, 172, 196), (138, 206, 220))
    for colour, wide, high, lift in zip(water, (44, 40, 24), (21, 18, 6), (0, 0, 6)):
        bumps = [(1 + 0.09 * np.sin(3 * a + 1), a) for a in np.linspace(0, 2 * np.pi, 40)]
        pen.polygon([(across + wide * r * np.cos(a), down - lift + high * r * np.sin(a)) for r, a in bumps], (*colour, 255))
    for x, y in ((-0.3, 0.04), (-0.2, -0.12), (0.27, -0.08)):
        layer.stamp(f'city/scenery/rock_{chance.randrange(2)}', x, y, 0.16)


def decoration(kind, seed, width=1.0, height=1.0):
    layer, chance = Layer(width, height, SCALE), random.Random(seed)
    if kind == 'pond':
        pond(layer, chance)
    elif kind == 'grass':
        pen = ImageDraw.Draw(layer.image)
        for _ in range(5):
            x, y = chance.uniform(0.2, 0.8) * layer.size[0], layer.size[1] / 2 + chance.uniform(-0.12, 0.2) * SCALE
            for lean in (-5, 0, 5):
                pen.line([x + lean * 0.5, y, x + lean * 1.2, y - 9], (86, 110, 60, 255), 2)
    else:
        names = kind.split()
        places = [(-0.26 + 0.52 * i / max(len(names) - 1, 1) + chance.uniform(-0.05, 0.05), chance.uniform(-0.2, 0.0)) for i in range(len(names))]
        chance.shuffle(names)
        for name, (x, y) in sorted(zip(names, places), key=lambda entry: -entry[1][1]):
            layer.stamp(f'city/scenery/{name}', x, y, chance.uniform(0.27, 0.35), chance.random() < 0.5)
    return layer.image


def green(things, seed, tint=None):
    return Image.alpha_composite(Image.alpha_composite(ground(things.size, seed, tint), shade(things)), things)


def tiles():
    for number, (good, (_, _, tint)) in enumerate(GOODS.items()):
        things = good_things(good, 40 + number)
        yield f'{good}_scouted', green(things, 10 + number, tint)
        yield f'{good}_unscouted', ink(things)
    for race in CITIES:
        for level in range(5):
            things = city_things(race, level, 70 + level)
            yield f'{race.lower()}_size{level}_scouted', green(things, 30 + level, (196, 190, 120) if level > 1 else None)
            yield f'{race.lower()}_size{level}_unscouted', ink(things)
    things = empty_things()
    yield 'empty_scouted', green(things, 50)
    yield 'empty_unscouted', ink(things, 0.8)
    yield 'goldmine_uncollected', green(mine_things(True), 51, (190, 180, 100))
    yield 'goldmine_collected', green(mine_things(False), 51, (190, 180, 100))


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
        for name, kind in kinds.items():
            for number, side in enumerate(('northwest', 'north', 'northeast')):
                things = decoration(kind, hash_of(name) + number)
                if style == 'paper':
                    things = ink(things, 0.75)
                elif kind != 'pond':  # water throws no shade
                    things = Image.alpha_composite(shade(things), things)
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
                         'anchor': [round(value) for value in anchor], 'pixelsPerUnit': SCALE}
        x, tallest = x + picture.width + 2, max(tallest, picture.height)
    snow = folder.parents[1] / 'snow' / folder.relative_to(folder.parents[1])
    for number, (sheet, cover) in enumerate(zip(sheets, covers)):
        used = (0, 0, SHEET, sheet.getbbox()[3])
        save(sheet.crop(used), folder / f'sheet{number}.webp')
        save(cover.crop(used), snow / f'sheet{number}.webp', 76)
    lines = ',\n'.join(f'  {json.dumps(name)}: {json.dumps(entry)}' for name, entry in sorted(rename(entries).items()))
    (folder / 'sprites.json').write_text(f'{{\n{lines}\n}}\n')


def paper(size=512):
    """Old parchment that can be laid out without seams."""
    chance = np.random.default_rng(11)
    waves = np.fft.fft2(chance.normal(size=(size, size)))
    down, across = np.meshgrid(np.fft.fftfreq(size), np.fft.fftfreq(size), indexing='ij')

    def clouds(width, stretch=1.0):
        values = np.fft.ifft2(waves * np.exp(-((down * stretch) ** 2 + across**2) * width**2)).real
        return values / values.std()

    light = 1 + 0.02 * clouds(120) + 0.012 * clouds(26) + 0.006 * clouds(4, 3) + 0.006 * clouds(2)
    return Image.fromarray(np.clip(np.array([240, 221, 176]) * light[..., None], 0, 255).astype('u1'))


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
    pack(tiles(), target / 'worldmap_tiles/sprites/worldmap/tiles', with_chapters, in_winter(tiles()))
    pack(borders(), target / 'worldmap_tile_borders/sprites/worldmap/borders', snowy=in_winter(borders()))
    save(paper(), target.parent / 'sprites/worldmap/paper.webp', 80)
    bars = target / 'worldmap_progress_difficulty/sprites/worldmap/difficulty'
    for name, picture in difficulty_bars():
        save(picture, bars / f'{name}.webp')
    bar = {'pixelsPerUnit': 200, 'border': [25, 20, 25, 20]}
    (bars / 'sprites.json').write_text(json.dumps({f'{number}': bar for number in range(1, 6)}) + '\n')
    save(marker('ui/skin/round_red', 'ui/icons/ui_icon_battle', (200, 60, 52, 255)), target.parent / 'sprites/worldmap/encounter_open.webp')
    save(marker('ui/skin/round_green', 'ui/skin/sign_check', (120, 176, 56, 255)), target.parent / 'sprites/worldmap/encounter_solved.webp')
