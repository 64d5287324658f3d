"""Paints the map of the fellowship adventure and the pictures of its places, from sprites there are.

    python3 art/adventure/adventure.py [FOLDER]      # by default into content/sprites/adventure"""
import math
import random
import sys
from pathlib import Path

sys.path.append(str(Path(__file__).resolve().parents[1] / 'worldmap'))
import brush  # noqa: E402
from brush import ROOT, SNOW, SPRITES, Image, ImageChops, ImageDraw, ImageFilter, Layer, drifts, noise, np, save, winter_plants  # noqa: E402

TARGET = Path(sys.argv[1]) if len(sys.argv) > 1 else ROOT / 'content/sprites/adventure'
WIDTH, HEIGHT, SCALE = 28.8, 16.2, 100

# As in the scene FellowshipAdventure.
PLACES = {
    'start': (-7.0, 0.1), 'orange_1': (-4.9, 2.5), 'green_1': (-4.6, 0.1), 'blue_1': (-4.9, -2.4),
    'circle_1': (-2.6, 1.4), 'hexagon_1': (-2.6, -1.2), 'orange_2': (-0.4, 2.7), 'green_2': (-0.2, 0.2), 'blue_2': (-0.4, -2.5),
    'circle_2': (2.0, 1.5), 'hexagon_2': (2.0, -1.2), 'orange_3': (4.2, 2.5), 'green_3': (4.3, 0.1), 'blue_3': (4.2, -2.4),
    'stage_finish': (6.7, 0.1),
}
ROADS = [('start', f'{way}_1') for way in ('orange', 'green', 'blue')] + [(f'{way}_3', 'stage_finish') for way in ('orange', 'green', 'blue')]
for step in (1, 2):
    ROADS += [(f'{way}_{step}', f'{way}_{step + 1}') for way in ('orange', 'green', 'blue')]
    for switch, ways in (('circle', ('orange', 'green')), ('hexagon', ('green', 'blue'))):
        ROADS += [(f'{way}_{step}', f'{switch}_{step}') for way in ways] + [(f'{switch}_{step}', f'{way}_{step + 1}') for way in ways]

# Centre, radii and colour of each kind of land, which decides what grows there.
LANDS = {
    'mountains': ((-2.5, 6.0), (9.0, 3.0), (150, 156, 128)),
    'lake': ((-3.0, -5.4), (5.4, 1.9), None),
    'swamp': ((8.2, -4.6), (6.2, 3.4), (92, 138, 128)),
    'clouds': ((10.6, 4.6), (4.8, 2.9), None),
    'camp': ((-10.0, 0.2), (3.4, 2.6), (176, 204, 96)),
}
# Between the roads: crags along the upper way, woods along the middle one, ponds along the lower one.
PONDS = ((-0.25, -1.25, 0.95, 0.42), (-4.75, -1.25, 0.42, 0.3), (4.42, -1.28, 0.46, 0.32))
BELTS = ((1.0, 'tree_fir_0 tree_fir_1 tree_fir_2 rock_0 rock_1 rock_2 rock_2 tree_fir_0'), (-0.75, 'tree_oak_0 tree_oak_1 tree_oak_2 tree_apple tree_fir_1 bush_1 tree_gold'),
         (-9, 'tree_poplar bush_2 flowers_0 tree_blossom flowers_1 bush_0 rock_0'))
SIGHTS = {
    'A_Humans_Statue_1': (-0.25, 1.55, 0.5), 'Z_Humans_WorkerHut_1': (-1.55, 0.62, 0.36), 'Z_Elves_WorkerHut_1': (3.1, 0.62, 0.36),
}
GROWTH = {
    'mountains': 'tree_fir_0 tree_fir_1 tree_fir_2 rock_0 rock_1 rock_2', 'swamp': 'tree_blossom mushrooms stump bush_1 mushrooms tree_fir_2',
    'camp': 'bush_0 flowers_0 tree_oak_1', None: 'tree_oak_0 tree_oak_1 tree_oak_2 tree_apple bush_0 tree_poplar tree_oak_0 tree_gold',
}

# Colours of roads, from their rim to their middle. Of banks and water, from which depth on each colour shows: the bank ends and the
# water begins at 0. And what else differs between summer and winter.
SUMMER = dict(
    road=((190, 158, 98), (222, 190, 128), (234, 208, 150)), blades=((70, 112, 44), (214, 232, 140)), shade=(38, 62, 36), chasm=(126, 112, 92),
    water=((-27, (150, 150, 76)), (-24, (206, 176, 116)), (-20, (234, 210, 150)), (-7, (204, 172, 114)), (0, (150, 218, 214)), (17, (104, 194, 214)),
           (46, (72, 166, 208)), (100, (54, 142, 196))),
    foam=(238, 252, 250), ripples=((255, 255, 255), (30, 100, 160)), reeds=((74, 112, 44), (128, 160, 62), (112, 68, 36)),
    stones=((168, 154, 134), (204, 192, 170)),
)
WINTER = dict(
    road=((176, 168, 172), (206, 192, 178), (218, 206, 194)), blades=((150, 160, 176), (255, 255, 255)), shade=(92, 112, 160), chasm=(168, 172, 186),
    water=((-27, (206, 218, 238)), (-22, (244, 247, 252)), (-4, (172, 194, 224)), (0, (214, 232, 245)), (17, (196, 220, 240)), (46, (182, 211, 235)),
           (100, (170, 203, 230))),
    foam=(250, 252, 255), ripples=((255, 255, 255), (134, 172, 206)),
    stones=((150, 156, 172), (232, 236, 246)),
)


def pixel(x, y):
    return (x + WIDTH / 2) * SCALE, (HEIGHT / 2 - y) * SCALE


def distance(land, x, y, rough=0.0):
    """Below 1 inside."""
    (middle_x, middle_y), (across, down), _ = LANDS[land]
    return np.hypot((x - middle_x) / across, (y - middle_y) / down) + rough


def spread(cover, colour, ground):
    cover = np.clip(cover, 0, 1)[..., None]
    return ground * (1 - cover) + np.array(colour, 'f4') * cover


def depths(x, y, clouds, banks):
    """How far each pixel lies from the nearest shore, in pixels: above 0 in the water. Ponds are shallow, so there it counts twice."""
    def inwards(shore):
        return (1 - shore) / np.maximum(np.hypot(*np.gradient(shore)), 1e-5)

    lake = inwards(distance('lake', x, y, clouds * 0.16))
    ponds = [2 * inwards(np.hypot((x - middle_x) / wide, (y - middle_y) / high) + banks) for middle_x, middle_y, wide, high in PONDS]
    return np.max([lake, *ponds], 0)


def flood(ground, depth, paints, blown):
    """Banks and water in steps, sharp at the shore and softer in the deep. No edge is straight."""
    ragged = noise(depth.shape[::-1], 51, (60, 130, 260))
    for level, colour in paints['water']:
        sway = ragged * (3 if level < 1 else 2 + level * 0.16)
        ground = spread((depth - level + sway) / (1.6 if level < 1 else 1 + level * 0.13), colour, ground)
    for level, thick, gaps in ((5, 1.5, 1), (13, 1.1, 0.2)):  # waves that run out
        line = 1 - np.abs(depth - level + ragged * 3) / thick
        ground = spread(line * np.clip((blown + gaps) * 6, 0, 1) * 0.9, paints['foam'], ground)
    if brush.winter:
        ground = spread(np.clip((blown - 0.12) * 9, 0, 1) * (depth > 3) * 0.8, (240, 245, 252), ground)
    return ground


def strew_shores(ground, depth, paints):
    """Ripples on the water, and stones and in summer reeds along it, drawn at twice the size."""
    chance, size = random.Random(23), depth.shape[::-1]
    picture = Image.new('RGBA', (2 * size[0], 2 * size[1]))
    pen, reeds = ImageDraw.Draw(picture), []
    for _ in range(90000):
        across, down = chance.randrange(size[0]), chance.randrange(size[1])
        deep, left, top = depth[down, across], 2 * across, 2 * down
        if deep > 16 and chance.random() < 0.06:
            long, colour = chance.uniform(12, 34), chance.choice(paints['ripples'])
            if brush.winter:
                pen.line((left, top, left + long * chance.uniform(-1, 2), top + long * chance.uniform(-0.4, 0.4)), (*colour, 120), 2)
            else:
                pen.arc((left - long, top - long * 0.22, left + long, top + long * 0.22), chance.uniform(190, 215), chance.uniform(320, 350), (*colour, 84), 3)
        elif -19 < deep < 2 and chance.random() < 0.2:
            side = chance.uniform(3, 9)
            dark, light = paints['stones']
            pen.ellipse((left - side, top - side * 0.6, left + side + 2, top + side * 0.75 + 2), (*shade(dark, 0.75), 255))
            pen.ellipse((left - side, top - side * 0.6, left + side, top + side * 0.6), (*dark, 255))
            pen.ellipse((left - side * 0.8, top - side * 0.55, left + side * 0.4, top + side * 0.15), (*light, 255))
        elif not brush.winter and -6 < deep < 8 and chance.random() < 0.09:
            reeds.append((top, left))
    for top, left in sorted(reeds):
        for _ in range(chance.randrange(5, 10)):
            foot, lean, tall = left + chance.uniform(-14, 14), chance.uniform(-9, 9), chance.uniform(26, 54)
            pen.line((foot, top, foot + lean * 0.3, top - tall * 0.6, foot + lean, top - tall), (*chance.choice(paints['reeds'][:2]), 255), 4)
            if chance.random() < 0.25:
                pen.line((foot + lean * 0.8, top - tall * 0.8, foot + lean, top - tall - 8), (*paints['reeds'][2], 255), 8)
    pixels = np.asarray(picture.resize(size, Image.Resampling.LANCZOS)).astype('f4')
    cover = pixels[..., 3:] / 255
    return ground * (1 - cover) + pixels[..., :3] * cover


def road_cover(size):
    lines = Image.new('L', size)
    draw = ImageDraw.Draw(lines)
    for start, end in ROADS:
        (x0, y0), (x1, y1) = PLACES[start], PLACES[end]
        bend = 0.22 * math.copysign(1, y1 + y0) if start[0] == end[0] else 0
        points = [pixel(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + bend * math.sin(math.pi * t)) for t in np.linspace(0, 1, 25)]
        draw.line(points, fill=255, width=28 if start[0] == end[0] else 20, joint='curve')
        for x, y in (points[0], points[-1]):
            draw.ellipse((x - 50, y - 34, x + 50, y + 34), fill=255)
    return np.asarray(lines.filter(ImageFilter.GaussianBlur(7))).astype('f4') / 255


def paint_map():
    size = (round(WIDTH * SCALE), round(HEIGHT * SCALE))
    clouds, fine = noise(size, 7), noise(size, 11, (40, 90, 180))
    down, across = np.mgrid[0:size[1], 0:size[0]].astype('f4')
    x, y = across / SCALE - WIDTH / 2, HEIGHT / 2 - down / SCALE
    paints = WINTER if brush.winter else SUMMER
    if brush.winter:
        ground = spread(drifts(size, 12, (24, 42, 72)), SNOW[0], np.full((size[1], size[0], 3), SNOW[1], 'f4'))
    else:
        ground = spread(clouds * 0.5 + 0.5, (170, 207, 92), np.full((size[1], size[0], 3), (138, 184, 70), 'f4'))
        ragged = noise(size, 61, (40, 90, 190, 400))
        for land, (_, _, colour) in LANDS.items():
            if colour:
                ground = spread((1.12 - distance(land, x, y, clouds * 0.22) + ragged * 0.12) * 5, colour, ground)
    roads, depth = road_cover(size), depths(x, y, clouds, noise(size, 31, (36, 70, 140)) * 0.3)
    worn = roads + noise(size, 47, (90, 200, 420)) * 0.2
    for level, colour in zip((0.4, 0.6, 0.86), paints['road']):
        ground = spread((worn - level) * 9, colour, ground)
    ground = flood(ground, depth, paints, noise(size, 43, (14, 30, 60, 120)))
    ground = sow(ground, roads, depth, x, y, paints['blades'])
    ground = strew_shores(ground, depth, paints)
    edge = distance('clouds', x, y, clouds * 0.12)
    for depth, colour in ((1.12, paints['chasm']), (1.0, (150, 196, 232)), (0.8, (196, 222, 244))):
        ground = spread((depth - edge) * (110 if depth > 1 else 7), colour, ground)
    ground *= (1 + fine * 0.035)[..., None]
    layer = Layer(WIDTH, HEIGHT, SCALE)
    layer.image = Image.fromarray(np.clip(ground, 0, 255).astype('u1')).convert('RGBA')
    plant(layer, roads, x, y, paints['shade'])
    float_clouds(layer)
    hang_bridge(ImageDraw.Draw(layer.image), pixel(6.3, 4.5), pixel(14.4, 5.4), 70, 1)
    return layer.image.convert('RGB')


def paint_winter_map():
    brush.winter = True
    picture = paint_map()
    brush.winter = False
    return picture.resize((2304, 1296), Image.Resampling.LANCZOS)


def plant(layer, roads, x, y, shade):
    chance, things = random.Random(5), []
    keep_free = np.asarray(Image.fromarray((roads * 255).astype('u1')).filter(ImageFilter.GaussianBlur(16))) > 26
    for attempt in range(9600):
        within = attempt >= 2600
        wide, high = (6.6, 2.9) if within else (WIDTH / 2, HEIGHT / 2)
        at_x, at_y = chance.uniform(-wide, wide), chance.uniform(-high, high)
        if not within and abs(at_x) < 6.6 and abs(at_y) < 2.9:
            continue
        across, down = (int(value) for value in pixel(at_x, at_y))
        if keep_free[min(down, keep_free.shape[0] - 1), min(across, keep_free.shape[1] - 1)]:
            continue
        if min(distance('lake', at_x, at_y), distance('clouds', at_x, at_y)) < 1.22 or distance('camp', at_x, at_y) < 0.62:
            continue
        if any(abs(at_x - x) < 0.8 and -1.2 < at_y - y < 0.55 for x, y in PLACES.values()):
            continue
        if any(math.hypot((at_x - x) / (wide + 0.1), (at_y - y) / (high + 0.1)) < 1.05 for x, y, wide, high in PONDS):
            continue
        if any(math.hypot(at_x - x, (at_y - y) * 1.6) < 0.75 for x, y, _ in SIGHTS.values()):
            continue
        outside = math.hypot(at_x / 9.5, at_y / 4.6)
        if any(math.hypot(at_x - other[0], (at_y - other[1]) * 1.7) < (0.3 if within else 0.62) for other in things):
            continue
        # What stands below a road must not hide it.
        reach = roads[max(0, down - (62 if within else 110)):down, across].max(initial=0)
        if within:
            name = chance.choice(next(growth for lowest, growth in BELTS if at_y > lowest).split())
            things.append((at_x, at_y, f'city/scenery/{name}', chance.uniform(0.5, 0.62) * (0.62 if reach > 0.4 else 1), chance.random() < 0.5))
            continue
        if reach > 0.4 or chance.random() > 0.12 + 0.75 * min(1, max(0, outside - 0.55) * 2):
            continue
        land = next((land for land in ('mountains', 'swamp', 'camp') if distance(land, at_x, at_y) < 1), None)
        name = chance.choice(GROWTH[land].split())
        grown = 2.3 if land == 'mountains' and name.startswith('rock') else 1
        things.append((at_x, at_y, f'city/scenery/{name}', grown * chance.uniform(0.72, 0.95), chance.random() < 0.5))
    buildings = 'city/buildings/'
    things += [
        (-9.5, 1.0, buildings + 'Z_Humans_WorkerHut_1', 0.55, False), (-11.2, 0.5, buildings + 'Y_Humans_Trader_1', 0.42, False),
        (-10.2, -1.0, buildings + 'Z_Elves_WorkerHut_1', 0.55, False), (-8.7, -0.9, buildings + 'A_Humans_Fountain_1', 0.5, False),
        (8.6, 0.6, buildings + 'W_All_Beacon_2', 0.44, False), (5.9, -5.4, buildings + 'G_Elves_MagicDust_2', 0.42, False),
        (9.8, -3.4, buildings + 'G_Elves_Elixir_2', 0.42, False), (0.6, 5.2, buildings + 'G_Humans_Steel_2', 0.42, False),
        (-6.4, 5.0, buildings + 'G_Humans_Marble_2', 0.42, False), (2.6, -5.2, buildings + 'G_Humans_Planks_2', 0.42, False),
    ]
    things += [(at_x, at_y, buildings + name, grown, False) for name, (at_x, at_y, grown) in SIGHTS.items()]
    (middle_x, middle_y), (wide, high), _ = LANDS['clouds']
    for turn in np.linspace(0, math.tau, 90, False):  # crags along the chasm
        far = chance.uniform(1.04, 1.14)
        rock = f'city/scenery/rock_{chance.randrange(3)}'
        things.append((middle_x + wide * far * math.cos(turn), middle_y + high * far * math.sin(turn), rock, chance.uniform(1, 2), chance.random() < 0.5))
    things = [thing for thing in things if not any(math.hypot((thing[0] - x) / wide, (thing[1] - y) / high) < 1.45 for x, y, wide, high in PONDS)]
    for at_x, at_y, name, grown, flip in sorted(things, key=lambda thing: -thing[1]):
        if 'scenery' in name:
            name = in_winter(name) if brush.winter else name
            left, top = (round(side) for side in pixel(at_x + 0.1 * grown, at_y - 0.02))
            cast = soft_ellipse(round(76 * grown), round(30 * grown)).point(lambda cover: cover * 100 // 255)
            layer.image.paste((*shade, 255), (left - cast.width // 2 + 4, top - cast.height // 2), cast)
        layer.stamp(name, at_x, at_y, grown, flip)


def in_winter(plant):
    leaf = plant.rpartition('/')[2]
    return 'city/scenery/' + ('drift_1' if leaf == 'mushrooms' else winter_plants().get(leaf, leaf))


def soft_ellipse(width, height):
    image = Image.new('L', (4 * width, 4 * height))
    ImageDraw.Draw(image).ellipse((0.7 * width, 0.7 * height, 3.3 * width, 3.3 * height), fill=255)
    return image.filter(ImageFilter.GaussianBlur(0.3 * height)).resize((width, height), Image.Resampling.LANCZOS)


def sow(ground, roads, depth, x, y, colours):
    """Blades of grass where it grows, and pebbles on the roads, drawn at twice the size."""
    chance = random.Random(17)
    size = ground.shape[1], ground.shape[0]
    blades = {-1: Image.new('L', (2 * size[0], 2 * size[1])), 1: Image.new('L', (2 * size[0], 2 * size[1]))}
    pens = {tone: ImageDraw.Draw(image) for tone, image in blades.items()}
    for _ in range(26000):
        across, down = chance.randrange(size[0]), chance.randrange(size[1])
        at_x, at_y = x[down, across], y[down, across]
        if depth[down, across] > -26 or distance('clouds', at_x, at_y) < 1.25:
            continue
        tone, left, top = chance.choice((-1, 1)), 2 * across, 2 * down
        if roads[down, across] > 0.75:
            side = chance.uniform(2, 6)
            pens[tone].ellipse((left, top, left + 1.5 * side, top + side), fill=chance.randrange(60, 130))
        elif roads[down, across] < 0.42:
            for lean in (-7, -1, 6)[:chance.choice((2, 3))]:
                pens[tone].line((left + lean / 3, top, left + lean, top - chance.uniform(9, 17)), fill=chance.randrange(70, 170), width=3)
    for tone, colour in zip((-1, 1), colours):
        cover = np.asarray(blades[tone].resize(size, Image.Resampling.LANCZOS)).astype('f4') / 255
        ground = spread(cover * 0.75, colour, ground)
    return ground


def float_clouds(layer):
    chance = random.Random(3)
    for _ in range(46):
        turn, reach = chance.uniform(0, math.tau), chance.uniform(0.2, 1.05)
        (middle_x, middle_y), (across, down), _ = LANDS['clouds']
        centre = pixel(middle_x + across * reach * math.cos(turn), middle_y + down * reach * math.sin(turn))
        cloud = Image.new('L', layer.size)
        draw = ImageDraw.Draw(cloud)
        for part in range(5):
            size = chance.uniform(26, 62)
            spot = centre[0] + (part - 2) * 38, centre[1] + chance.uniform(-12, 12)
            draw.ellipse((spot[0] - size, spot[1] - size * 0.7, spot[0] + size, spot[1] + size * 0.7), fill=250)
        cloud = cloud.filter(ImageFilter.GaussianBlur(2.5))
        layer.image.paste((150, 176, 214, 255), mask=ImageChops.offset(cloud, 0, 14).point(lambda cover: cover // 3))
        layer.image.paste((250, 252, 255, 255), mask=cloud)


def hang_bridge(draw, start, end, sag, size):
    chance, planks = random.Random(9), round(math.dist(start, end) / 15 / size)
    points = [(start[0] + (end[0] - start[0]) * t, start[1] + (end[1] - start[1]) * t + sag * 4 * t * (1 - t))
              for t in (plank / planks for plank in range(planks + 1))]
    for x, y in points:
        draw.rectangle((x - 7 * size, y - 14 * size, x + 5 * size, y + 18 * size), fill=(84, 50, 26))
        draw.rectangle((x - 6 * size, y - 14 * size, x + 4 * size, y + 14 * size), fill=shade((186, 130, 74), chance.uniform(0.86, 1.1)))
    for side in (-16, 16):
        draw.line([(x, y + (side - 14) * size) for x, y in points], fill=(96, 62, 34), width=round(4 * size))
        for x, y in points[::4]:
            draw.line((x, y + (side - 16) * size, x, y + side * size), fill=(110, 72, 40), width=round(4 * size))


def paint_pit():
    """Lies over the whole map, at a third of its density."""
    size = (960, 540)
    down, across = np.mgrid[0:size[1], 0:size[0]].astype('f4')
    rough = noise(size, 21, (8, 16, 32)) * 0.05
    reach = np.hypot((across - 480) / 330, (down - 270) / 190) + rough
    pixels = np.zeros((size[1], size[0], 4), 'f4')
    pixels[..., :3] = (44, 30, 66)
    pixels[..., 3] = np.clip(0.86 - 0.16 * reach, 0.42, 0.62)
    for depth, colour in ((1.0, (122, 100, 104)), (0.94, (84, 66, 84)), (0.88, (38, 22, 66)), (0.6, (16, 8, 36))):
        cover = np.clip((depth - reach) * (30 if depth > 0.9 else 6), 0, 1)[..., None]
        pixels[..., :3] = pixels[..., :3] * (1 - cover) + np.array(colour, 'f4') * cover
        pixels[..., 3:] = np.maximum(pixels[..., 3:], cover)
    pixels[..., 3] *= 255
    return Image.fromarray(np.clip(pixels, 0, 255).astype('u1'))


def paint_swirl():
    size = 512
    down, across = np.mgrid[0:size, 0:size].astype('f4') - size / 2
    reach, turn = np.hypot(across, down) / (size / 2), np.arctan2(down, across)
    arms = 0.5 + 0.5 * np.cos(3 * turn + 9 * np.sqrt(np.maximum(reach, 0.002)))
    light = np.clip(arms ** 2.2 * np.clip(1.05 - reach, 0, 1) * 1.5 + np.clip(0.22 - reach, 0, 1) * 5, 0, 1)
    pixels = np.zeros((size, size, 4), 'f4')
    pixels[..., 0], pixels[..., 1], pixels[..., 2] = 150 + 105 * light, 90 + 140 * light ** 2, 255
    pixels[..., 3] = 235 * light * np.clip((1 - reach) * 4, 0, 1)
    return Image.fromarray(pixels.astype('u1'))


def shade(colour, factor):
    return tuple(int(min(255, part * factor)) for part in colour)


def places(size, folder=SPRITES):
    """A strip of each land that there is a picture of, for the window of a waypoint."""
    def view(name, left, top, width):
        picture = Image.open(folder / f'{name}.webp').convert('RGB')
        share = picture.width / Image.open(SPRITES / f'{name}.webp').width
        return picture.resize(size, Image.LANCZOS, [side * share for side in (left, top, left + width, top + width * 0.3)])

    swamp = view('province/province_magic_dust', 60, 30, 900)
    yield 'camp_1', view('backgrounds/race_humans', 60, 640, 1300)
    yield 'lake_1', view('backgrounds/city_loading', 620, 700, 1100)
    yield 'mountains_1', view('backgrounds/race_humans', 0, 168, 800)
    yield 'magicswamp_1', Image.merge('RGB', [
        band.point(lambda value, tint=tint: int(value * tint[0] + tint[1])) for band, tint in zip(swamp.split(), ((0.62, 10), (0.62, 30), (0.72, 56)))
    ])


if __name__ == '__main__':
    save(paint_pit(), TARGET / 'pit.webp', 80)
    save(paint_swirl(), TARGET / 'swirl.webp', 80)
    save(paint_map(), TARGET / 'map.webp', 82)
    for place, strip in places((1200, 360)):
        save(strip, TARGET / f'{place}.webp', 82)
    covers = TARGET.parent / 'snow' / TARGET.name
    save(paint_winter_map(), covers / 'map.webp', 65)
    for place, strip in places((800, 240), SPRITES / 'snow'):
        save(strip, covers / f'{place}.webp', 65)
